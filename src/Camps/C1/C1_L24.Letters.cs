/*
 * Builds a sing-along of the alphabet, V3, and a hide and seek on eight pages, V7. V3 makes a film
 * and a board of buttons from the same Singer helper and the same places, and gives both to one
 * TotalAlphabetPart. While the film runs, RowInFront reads from the letters' Active flags how far
 * the song is, and puts the current row on the wagon. V7 uses local helpers that set a letter on
 * the ground with its thing on its head.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// All twenty-six sing in a choir, each line somewhere else, and play hide and seek on the sand.
public sealed partial class C1_L24
{
    /// <summary>
    /// Eight letters stand in the top row, from -560 to 840, and nine in each of the two below,
    /// from -824 to 824. Step adds one before it divides by 9, so new rows start at 8 and 17, the
    /// same indexes from which the board's planks get their height.
    /// </summary>
    static readonly Vector2[] places = [.. Enumerable.Range(0, 26).Select(i => new Vector2(i < 8 ? -560 + i * 200 : -824 + (i - 8) % 9 * 206, Step(i) + 93))];

    /// <summary>The height on which a letter of the choir stands.</summary>
    static float Step(int letter) => 330 - (letter + 1) / 9 * 200;

    public Node V3()
    {
        var film = new Node("film") { With = { new Backdrop(Place.Theatre) } }.Fill();
        Node[] stages = [.. new Backdrop[] { new(Place.Theatre), new(Place.Station, Mood.Evening), new(Place.Mountains, Mood.Snow), new(Place.Beach) }.Select((place, i) => film.Add(i == 0 ? Landscape(place) : Later(Landscape(place, 1.2f, 0, 60))))];
        // A wagon with a step is their stage.
        film.Add(Box(-300, -130, 1230, 290, 24, "#D9A06B", "#A8703F"));
        // The step's top is at 8 + 17 = 25. RowInFront puts the upper letters at 185, and a
        // picture of 235 at 1.42 times its size reaches about 167 below that, to 18, so step and
        // positions have to move together.
        film.Add(Box(-300, 8, 1260, 34, 14, "#F0C28E", "#C98E5C"));
        film.Add(AsOne(new[] { -780f, -560, -40, 180 }.Select(x => AsOne(Pill("wheel", x, -345, 110, 110, Color.Ink), Pill("hub", x, -345, 44, 44, "#D8DEE8")))));
        film.Add(Box(-300, -290, 1320, 56, 16, "#F0C28E", "#B97F4E"));
        // Who isn't sung yet is asleep.
        Node[] sleepers = [.. places.Select((_, i) => film.Add(Later(Group("asleep", 0, 0, 0, 0, Walker((char)('A' + i), 0, 207, -12, asleep: true)))))];
        Node[] letters = [.. places.Select((_, i) => film.Add(Singer(i, new Springy())))];
        // She does something else with each line.
        var tune = Melody.Named("schoolbell");
        // Each pose is due one phrase after the one before, and the first after a whole phrase of
        // cheering. With an introduction of 2 and phrases of 4 she dances at 6, claps at 10,
        // points up at 14 and waves at 18.
        film.Add(new[] { Pose.Dance, Pose.Clap, Pose.PointUp, Pose.Wave }.Index().Aggregate(Friend("mei", 690, Pose.Cheer, 1.05f), (mei, line) => mei.Does(line.Item, tune.Introduction + (line.Index + 1) * tune.PhraseLength)));
        film.Add(new Dancing { beat = tune.Beat });
        film.Add(new AlphabetFilm { letters = letters });
        film.Add(new RowInFront { letters = letters, sleepers = sleepers, stages = stages });
        // Who is touched comes down to the front, and shows its thing.
        Node[] inFront = [.. alphabet.Select((a, i) => Later(Group("in front", 0, -205, 0, 0, new PopUp(), Walker((char)('A' + i), 0, 265, 0), Pic(a.Picture, 310, -40, 270).Floating())))];
        // The button's "Hi" child refers to its figure by index, so inFront has to be built before
        // the buttons. The figures are children of the board and not of the buttons, and so all of
        // them appear at the same place in front.
        Node[] buttons = [.. places.Select((_, i) => Singer(i, new Button()).With(Later("Hi", Group("", 0, 0, 0, 0, new Brings { what = inFront[i] }))))];
        var part = new TotalAlphabetPart
        {
            _vpImg = film,
            _introPanel = Later(new Node("board") { With = { Spotlight(0, 560), new[] { 0, 8, 17 }.Select(i => Plank(0, Step(i) - 16, 1960, 32)), buttons, Friend("mei", -400, Pose.Wave, .66f, -400).FacingRight(), inFront } }.Fill()),
            a_btns = [.. buttons.Select(b => b.Get<Button>()!)],
            a_audios = Spoken(alphabet.Select((a, i) => $"{(char)('A' + i)}! {a.Word}!")),
        };
        return On(Place.Theatre, Scene(part, new StageFilm { picture = film, sound = AlphabetFilm.Music }, film, part._introPanel));
    }

    static Node Singer(int i, IPiece does) => Group($"{(char)('A' + i)}", places[i].X, places[i].Y, 180, 172,
        new Shape { Color = Color.Clear },
        does,
        Pic($"walking letter {(char)('A' + i)}", 0, 0, 235).Floating());

    // They play hide and seek, near and far, each with its thing on its head. Who is found plays with it.
    public Node V7()
    {
        // Walker takes size * .73 off the y it is given, so adding it here leaves the feet at
        // Feet(size): -250 for a size of 290, -362 for 430.
        static Node Stands(char letter, float x, float size) => Walker(letter, x, size, Feet(size) + size * .73f);
        static Node OnItsHead(Sprite thing, float x, float size) => Pic(thing, x, Feet(size) + size * 1.64f, size * .5f).Floating();
        // Without plays the letter and its thing look the same when found. With plays the letter
        // jumps twice and the thing on its head is left out, so plays has to bring it again, as
        // the S does with its sun.
        static Node Has(char letter, float x, float size, Sprite thing, params IEnumerable<IPiece?> plays) =>
            Spot($"{letter}", x, Feet(size) + size * .9f, size, size * 1.7f, AsOne(Stands(letter, x, size), OnItsHead(thing, x, size)),
                plays.Any() ? [Stands(letter, x, size).Bobs(0, 60, .2f).Bobs(0, 60, 1), .. plays] : [Stands(letter, x, size), OnItsHead(thing, x, size)]);
        return AskOnPages(Place.Beach, "mei",
            new("S is for sun. Where is the S?", "S", View(Place.Beach, 1.2f, Mood.Day,
                Has('F', -600, 430, "🐟"), Has('S', 0, 310, "☀️", Pic("☀️", 0, 350, 330).Floating().Turns(90, .1f, 1.5f)), Has('K', 600, 360, "🪁"))),
            new("U is for umbrella. Where is the U?", "U", View(Place.Park, 1.5f, Mood.Rain,
                Has('U', -560, 340, "☂️", Pic("☂️", -560, 330, 560).Floating(), AsOne(new[] { -880f, -240 }.Select(x => Pic("💧", x, 130, 110).Floating().Moves(x, -300, .1f, .7f)))),
                Has('A', 0, 290, "🍎"), Has('W', 590, 440, "🫗"))),
            new("A is for apple. Find the A.", "A", View(Place.Farm, 1.3f, Mood.Day,
                Has('B', -660, 290, "⚽"), Has('S', -130, 430, "one sock"), Has('A', 530, 350, "🍎", Pic("🍎", 530, 370, 300).Floating().Wobbles(10, .2f).Wobbles(10, 1)))),
            new("B is for ball. Find the B.", "B", View(Place.Playground, 1.7f, Mood.Day,
                Has('F', -600, 380, "🐟"), Has('B', -60, 290, "⚽", Pic("⚽", -60, 270, 260).Floating().Bobs(0, 110, .1f, .35f).Bobs(0, 110, .8f, .35f)), Has('T', 560, 440, "🚂"))),
            new("K is for kite. Find the K.", "K", View(Place.Hills, 1.2f, Mood.Evening,
                Has('K', -600, 300, "🪁", Cord(Color.White, 8, new(-455, -30), new(-330, 300)), Pic("🪁", -330, 340, 330).Floating().Wobbles(12, .2f).Wobbles(12, 1)),
                Has('U', 20, 430, "☂️"), Has('D', 620, 330, "🐶"))),
            new("And who is asleep? Z! Wake him up.", "Z", View(Place.Beach, 1.5f, Mood.Day,
                Has('A', -660, 310, "🍎"),
                Spot("Z", 0, -190, 620, 460, Asleep(0, -170, 400), Walker('Z', 0, 470, -40).Bobs(0, 90, .2f).Bobs(0, 90, 1), Pic("nightcap", 320, -280, 260).Comes(.1f)),
                Has('B', 650, 360, "⚽"))),
            new("What letter is it? F! Touch it.", "F", View(Place.Sea, 1.3f, Mood.Evening,
                Has('W', -610, 400, "🫗"), Has('S', -50, 330, "☀️"), Has('F', 540, 360, "🐟", Pic("🐟", 540, 395, 290).Floating().Wobbles(14, .1f).Wobbles(14, .7f), Pic("💦", 800, 330, 190).Floating()),
                InTheWater(-210))),
            new("W is for water. Where is the W?", "W", View(Place.Garden, 1.6f, Mood.Day,
                Has('K', -640, 430, "🪁"),
                Has('W', 0, 320, "🫗", Pic("🫗", 0, 330, 280).Floating(), Pic("💦", -230, 200, 230).Floating().Comes(.3f), Pic("💦", 230, 200, 230).Floating().Mirrored().Comes(.5f)),
                Has('F', 610, 370, "🐟"))));
    }

    // Who is large stands near.
    static float Feet(float size) => -250 - (size - 290) * .8f;
}

/// <summary>Only the letters of the line that is sung stand on the wagon, the first of them on top. Each wakes up when it is sung.</summary>
public sealed class RowInFront : Component
{
    const int Row = 7;

    public Node[] letters = [], sleepers = [], stages = [];

    protected override void OnFrame()
    {
        // Taking one off keeps a full row until the next letter wakes: 7 active give 6 / 7 = 0, 8
        // give 1, and 22 give 3. This needs the letters to become active in the order of the
        // array.
        var row = Math.Max(0, letters.Count(letter => letter.Active) - 1) / Row;
        stages.ShowOnly(row);
        foreach (var (i, letter) in letters.Index())
        {
            var isHere = i / Row == row;
            // Of 26 letters the last row has 26 - 21 = 5, the others 7. The odd one goes on top,
            // so 4 stand over 3, or 3 over 2.
            int column = i % Row, all = Math.Min(Row, letters.Length - row * Row), onTop = (all + 1) / 2;
            // Both halves are centred on -300: four on top reach from -742.5 to 142.5, three below
            // from -595 to -5.
            letter.Position = column < onTop ? new(-300 + (column - (onTop - 1) / 2f) * 295, 185) : new(-300 + (column - onTop - (all - onTop - 1) / 2f) * 295, -102);
            letter.Scale = new(1.42f);
            // Letters of other rows are made transparent and not inactive, because the row is
            // counted from Active.
            letter.Opacity = isHere ? 1 : 0;
            sleepers[i].Position = letter.Position;
            sleepers[i].Active = isHere && !letter.Active;
        }
    }
}
