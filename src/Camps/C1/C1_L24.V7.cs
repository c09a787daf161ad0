/*
 * Asks for letters hidden among others, and lays out the lines of letters for the alphabet song.
 * V7 builds its pages mostly through the local Has, while RowInFront and LineInFront are
 * components that V3 attaches to the song film and to the board. Both take arrays in the order of
 * the alphabet, cut them into lines of seven and work out the places anew in each frame.
 * RowInFront finds its line from how many letters are active, LineInFront from the letter whose
 * "Hi" node is active.
 */
namespace Kestova.Camps;

// Letters play hide and seek on the sand.
public sealed partial class C1_L24
{
    // They play hide and seek, near and far, each with its thing on its head. Who is found goes off with it.
    public Node V7()
    {
        // Walker takes the middle of a letter and subtracts .73 of its size to find the foot.
        // Adding the same .73 here makes foot the ground line, so the two factors must change
        // together.
        static Node Stands(char letter, float x, float size, float foot) => Walker(letter, x, size, foot + size * .73f);
        static Node Has(char letter, float x, float size, Sprite thing, float? foot = null, params IEnumerable<IPiece?> plays)
        {
            // Without a foot the size decides: 290 stands at -250 and 400 at -338. The sea page
            // passes -270, the top of its plank (-300 plus half of 60).
            var ground = foot ?? StandsAt(size);
            // A function and not a value, because without plays the Spot takes two of these
            // pictures, and each has to be a node of its own.
            Node Waits() => AsOne(Stands(letter, x, size, ground), Pic(thing, x, ground + size * 1.64f, size * .5f));
            // The name is the letter itself and has to equal the page's answer. Size 300 on ground
            // -258 gives a middle of 12 and a height of 510, so the Spot reaches from -243 to 267,
            // up into the thing on the head.
            return Spot($"{letter}", x, ground + size * .9f, size, size * 1.7f, Waits(), plays.Any() ? plays : [Waits()]);
        }
        return AskOnPages(Place.Beach, "mei",
            new("S is for sun. Where is the S?", "S", View(Place.Beach, Mood.Day, 1.2f,
                Pic("🪨", -620, -270, 420), Has('F', -620, 260, "🐟", -142), Has('K', 640, 400, "🪁"),
                Has('S', 0, 300, "☀️", plays: [
                    Pic("☀️", 0, 350, 330).Grows(1.2f, .1f, .6f).Turns(60, .1f, 1.5f),
                    Box(0, -300, 620, 110, 30, "#FF8FA3", "#E0607C"), Box(0, -300, 620, 36, 0, "#FFFFFF", "#F3E3EA"),
                    AsOne(Stands('S', 0, 300, 0), Pic("🕶️", 0, 355, 250)).At(0, -300).Wobbles(5, .2f)]))),
            new("U is for umbrella. Where is the U?", "U", View(Place.Park, Mood.Day, 1.5f,
                Has('A', 60, 270, "🍎"), Has('W', 610, 430, "🫗"),
                Has('U', -660, 300, "☂️", plays: AsOne(Pic("☂️", 170, 370, 460), Stands('U', 0, 300, 0)).At(-720, -250).Moves(-720, -70, .1f, 1).Wobbles(6, .3f, .4f)))),
            new("A is for apple. Find the A.", "A", View(Place.Farm, Mood.Day, 1.3f,
                Has('B', -680, 280, "⚽"), Has('S', -200, 420, "one sock"),
                Has('A', 500, 340, "🍎", plays: [
                    Stands('A', 500, 340, StandsAt(340)).Bobs(0, 60, .3f).Bobs(0, 60, 1),
                    .. new[] { (500f, 310f, 250f), (190, -230, 230), (830, -250, 260), (720, -350, 210), (300, -350, 190) }.Select((apple, i) =>
                        Pic("🍎", apple.Item1, 640, apple.Item3).Moves(apple.Item1, apple.Item2, .1f + i * .15f, .4f))]))),
            new("B is for ball. Find the B.", "B", View(Place.Playground, Mood.Day, 1.7f,
                Has('F', -640, 340, "🐟"), Has('T', 620, 420, Train),
                Has('B', -30, 270, "⚽", plays: AsOne(Pic("⚽", 0, 180, 380), Stands('B', 0, 220, 322)).At(-30, -330).Bobs(70, 0, .1f, .4f).Wobbles(6, .1f, .4f)))),
            new("K is for kite. Find the K.", "K", View(Place.Hills, Mood.Evening, 1.2f,
                Has('U', 90, 420, "☂️"), Has('D', 660, 300, "🐶"),
                Has('K', -600, 300, "🪁", plays: AsOne(Cord(Color.White, 8, new(185, 175), new(330, 380)), Pic("🪁", 350, 400, 380), Stands('K', 0, 300, 0)).At(-660, -250).Moves(-640, -90, .1f, 1).Wobbles(8, .2f, .4f)))),
            new("And who is asleep? Z! Wake him up.", "Z", View(Place.Beach, Mood.Day, 1.5f,
                // He sleeps, too, so one has to know the letter.
                Spot("A", -650, -190, 460, 400, AsOne(AsOne(Walker('A', 0, 330, 0)).At(-650, -190).Turned(90), Pic("💤", -470, 80, 170))),
                Spot("Z", 0, -190, 620, 460, Asleep(0, -170, 400), Walker('Z', 0, 470, -40).Bobs(0, 90, .2f).Bobs(0, 90, 1), Pic("nightcap", 320, -280, 260).Comes(.1f)),
                Has('B', 650, 360, "⚽"))),
            new("F, f, fish! What letter is it?", "F", View(Place.Sea, Mood.Evening, 1.3f,
                InTheWater(-180),
                Plank(-330, -300, 1300, 60), AsOne(new[] { -860f, -330, 200 }.Select(x => Box(x, -420, 44, 190, 8, "#A8734A", "#7A4E30"))),
                Has('W', -700, 330, "🫗", -270), Has('S', -270, 260, "☀️", -270),
                Has('F', 130, 300, "🐟", -270, AsOne(Pic("🐟", 0, 0, 560), Stands('F', 20, 230, 150)).At(560, -330).Moves(560, -70, .1f, .5f).Wobbles(8, .3f, .4f), Pic("💦", 290, -240, 250).Comes(.3f), Pic("💦", 850, -240, 250).Mirrored().Comes(.3f)))),
            new("W is for water. Where is the W?", "W", View(Place.Garden, Mood.Day, 1.6f,
                Has('K', -660, 410, "🪁"), Has('F', 680, 300, "🐟"),
                Has('W', 30, 310, "🫗", plays: [
                    Near("long bath", 30, -250, 640),
                    Stands('W', 30, 310, -250).Wobbles(6, .2f).Wobbles(6, 1),
                    Near("long bath front", 30, -250, 640),
                    Pic("🫗", 30, 370, 300).Wobbles(10, .3f),
                    Pic("💦", -300, 60, 220).Comes(.3f), Pic("💦", 350, 60, 220).Mirrored().Comes(.5f)]))));
    }

    // Who is large stands near.
    static float StandsAt(float size) => -250 - (size - 290) * .8f;
}

/// <summary>Only the letters of the line that is sung stand on the wagon, the first of them on top. Each wakes up when it is sung.</summary>
public sealed class RowInFront : Component
{
    const int Row = 7;

    /// <summary>
    /// letters and sleepers share their index, and stages needs one entry for each line: 26 letters
    /// make four lines, the last with five.
    /// </summary>
    public Node[] letters = [], sleepers = [], stages = [];

    double began;

    /// <summary>
    /// Sleepers count from this moment: number i may show once .8 + .1 * i has passed, so i = 3
    /// comes after 1.1.
    /// </summary>
    protected override void OnShown() => began = World.Time;

    protected override void OnFrame()
    {
        // Seven active letters give (7 - 1) / 7 = 0, and the eighth gives 1 and brings the next
        // line. This works only while letters that were sung stay active.
        var row = Math.Max(0, letters.Count(letter => letter.Active) - 1) / Row;
        stages.ShowOnly(row);
        foreach (var (i, letter) in letters.Index())
        {
            var isHere = i / Row == row;
            // The larger half goes on top: seven letters split into 4 and 3, the last five into 3
            // and 2. Each half is centred on -300, so four of them stand from -742.5 to 142.5.
            int column = i % Row, all = Math.Min(Row, letters.Length - row * Row), onTop = (all + 1) / 2;
            letter.Position = column < onTop ? new(-300 + (column - (onTop - 1) / 2f) * 295, 185) : new(-300 + (column - onTop - (all - onTop - 1) / 2f) * 295, -102);
            letter.Scale = new(1.42f);
            // Other lines are hidden by opacity, since switching them off would change the count
            // of active letters that chose the line.
            letter.Opacity = isHere ? 1 : 0;
            sleepers[i].Position = letter.Position;
            // They come one after the other, so that the stage is there at once.
            sleepers[i].Active = isHere && !letter.Active && World.Time > began + .8 + .1 * i;
        }
    }
}

/// <summary>On the board one line of letters dances in front, and all others look on from two galleries. Who is touched grows, and the others make room for its thing.</summary>
public sealed class LineInFront : Component
{
    const int Row = 7;

    const float Left = -945, Wide = 1490;

    public Node[] letters = [], things = [];

    /// <summary>
    /// row keeps its value when nobody is touched, so the line chosen last stays in front.
    /// </summary>
    int touched = -1, row;
    double last;

    /// <summary>
    /// A share of 1 puts everyone in place at once, and the call sets last before a frame measures
    /// from it.
    /// </summary>
    protected override void OnShown() => Place(1);

    protected override void OnFrame()
    {
        touched = Array.FindIndex(letters, letter => letter["Hi"].Active);
        if (touched >= 0) row = touched / Row;
        // share is how much of the remaining way this frame covers: .02 since the last call gives
        // .2. The limit of 1 keeps a long frame from overshooting.
        Place(Math.Min(1, 10 * (float)(World.Time - last)));
    }

    void Place(float share)
    {
        last = World.Time;
        int inLine = Math.Min(Row, letters.Length - row * Row), behind = 0;
        // With room for whoever is large and for the thing.
        var room = touched < 0 ? Wide / inLine : (Wide - 740) / (inLine - 1);
        var x = Left;
        foreach (var (i, letter) in letters.Index())
        {
            // With nobody touched, room is 1490 / 7, about 213, and the size 1.29. With one
            // touched it is 750 / 6 = 125 and the size .76. Five letters would reach 1.8 and are
            // held at 1.3.
            var size = i / Row != row ? .76f : i == touched ? 2.1f : Math.Min(1.3f, room / 165);
            // Two rows of them.
            int others = letters.Length - inLine, above = (others + 1) / 2, isBelow = behind < above ? 0 : 1;
            var to = new Vector2(-870 + (behind - isBelow * above + isBelow * .5f) * 1620f / (above - 1), 335 - isBelow * 170);
            // behind counts only the onlookers, and moves on after it has placed this one. Of 19,
            // ten stand above, 180 apart from -870 to 750, and nine below, half a step to the
            // right.
            if (i / Row != row) behind++;
            else
            {
                var own = i == touched ? 380 : room;
                // 112 * size raises the middle as a letter grows, which keeps its feet on one
                // line. Adding i shifts the sine, so neighbours don't bounce together.
                to = new(x + own / 2, -355 + 112 * size + 22 * MathF.Abs(MathF.Sin((float)World.Time * 3 + i)));
                x += own;
                if (i == touched)
                {
                    // The 380 of the touched letter and the 360 for its thing are the 740 taken
                    // off in room: 6 * 125 + 740 = 1490.
                    things[i].Position = new(x + 175, -175);
                    x += 360;
                }
            }
            letter.Position += (to - letter.Position) * share;
            letter.Scale += (new Vector2(size) - letter.Scale) * share;
            letter.Opacity = i / Row == row ? 1 : .8f;
        }
    }
}
