/*
 * Builds two letter games that share one table, letters, with a letter, word, picture and colour
 * for each index from 0 to 4. In V4 balloons are popped, and Balloon makes each one together with
 * what falls from it into the boat. In V5 coloured letters are rubbed off windows, and a room with
 * somebody in it appears behind each. Both games build problems and itemsList from the same
 * sequence, so that question q belongs to item q. House, Window and PlaceOf keep the street of V5
 * lined up.
 */
using static Kestova.Camps.ClayLetters;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Balloons carry a boat, and washed windows show who lives there.
public sealed partial class C1_L19
{
    public Node V4()
    {
        var part = new C1_L19_V4 { startupAnimationType = 1, pin = Pin() };
        // The letters' order and that of their presents.
        int[] order = [1, 4, 0, 3, 2];
        // The second half runs the order backwards, so the ten questions use letters 1, 4, 0, 3,
        // 2, 2, 3, 0, 4, 1. The balloons below must follow the same sequence.
        part.problems =
        [
            .. order.Select(i => Ask($"Pop the letter {letters[i].Letter}!")),
            .. order.Reverse().Select(i => Ask($"{letters[i].Letter} is for {letters[i].Word}. Pop the {letters[i].Word}!")),
        ];
        // The position q is both the number of the question and what ClickItem gets.
        part.itemsList = [.. order.Concat(order.Reverse()).Select((letter, q) => Balloon(q, letter).Calls(part.ClickItem, q))];
        // With each balloon less the boat comes down, until it lies in the river.
        var below = WithEachQuestion(part.problems.Select((_, q) => Landscape(new(Place.River, q < 5 ? Mood.Day : Mood.Evening), 1.7f, q % 2 * 60, -375 + q * 56)));
        below.Lowered = true;
        // The balloons stand between the back of the boat and its front, so whatever falls out of
        // them lands inside. The riverbank's y climbs by 56 a question, from -375 to 129.
        return On(Place.River, Scene(part,
            Group("balloons", 0, 1100, World.Width, World.Height,
                [Near("rowing boat", 0, -345, 1240), .. part.itemsList, Friend("🐁", 520, Pose.Wave, .6f, -245), Near("rowing boat front", 0, -345, 1240)]),
            below,
            part.pin));
    }

    // What is in it falls into the boat: a letter, or its present, which lands on the letter's head.
    static Node Balloon(int q, int letter)
    {
        var look = letters[letter];
        var isLetter = q < 5;
        // Multiplying by 3 and taking the rest of 5 scatters the columns: questions 0 to 4 get 0,
        // 3, 1, 4, 2, so the letters are at x = -600, 360, -280, 680 and 40. Presents use the same
        // columns 80 further left and hang higher.
        var (x, y) = (-680 + q * 3 % 5 * 320 + (isLetter ? 80 : 0), isLetter ? 120 : 330);
        // The seat depends on the letter and not on the question, so a present comes down where
        // its letter already is. Seats run from -360 to 360.
        var seat = -360 + letter * 180;
        var skin = AsOne(
            Cord("#FFFFFFB0", 4, new(0, -110), new(seat - x, -170 - y)),
            Balloons.Full(isLetter ? look.Colour : "#4FCFC0", 0, 0, 205));
        var inside = isLetter ? Text(look.Letter, 120, 0, 5, 160, 180, Color.White, weight: 800) : Pic(look.Picture, 0, 5, 128);
        // Positions inside the group are relative to the balloon, hence the subtraction of x and
        // y. A letter ends at -138 in the boat and its present at 74, above it, wherever the
        // balloon hung.
        var falls = Later(isLetter
            ? Clay($"{look.Letter}/cheers/glad", 0, -150, 350).Moves(seat - x, -138 - y, .1f, .5f).Sounds("fx:bounce", .6f).Floating()
            : Pic(Whole(look.Picture), 0, 0, 150).Moves(seat - x, 74 - y, .1f, .5f).Sounds("fx:bounce", .6f).Floating());
        falls.Touchable = false;
        // The burst refers to skin, inside and falls directly, so these have to be the very nodes
        // placed in this group.
        return Group($"balloon {q}", x, y, 205, 255, new Shape { Color = Color.Clear },
            Named("Normal", AsOne(skin)),
            Named("Number", AsOne(inside)),
            falls,
            Later("Touch", Pic("💥", 0, 0, 230, new ComesAlive { Waits = skin, Does = falls }, new ComesAlive { Waits = inside })));
    }

    public Node V5()
    {
        var part = new C1_L19_V5();
        // Each letter appears twice in two different colours, so the child has to listen for both
        // the colour and the letter.
        Color blue = Color.Blue.Lighter(.35f), red = "#FF7A85", yellow = Color.Yellow;
        // Behind each letter somebody lives with what it is for.
        (int Letter, string Name, Color Colour, Node Behind)[] paint =
        [
            (1, "blue", blue, Friend("bear", 0, Pose.Hold, .5f, -150, "⚽").Feels(Feeling.Happy)),
            (0, "red", red, AsOne(Pic("🍎", -10, -20, 210), Friend("🐛", 30, Pose.Wave, .36f, 30))),
            (3, "yellow", yellow, Friend("🐕", 0, Pose.Laugh, .62f, -125)),
            (2, "blue", blue, AsOne(Friend("🐈", 0, Pose.Sleep, .5f, -105), Pic("💤", 70, 70, 80))),
            (4, "red", red, Pic("🐣", 0, -15, 220)),
            (0, "yellow", yellow, Friend("mouse", 0, Pose.Eat, .62f, -130, "🍎")),
            (2, "red", red, Friend("🐈", 0, Pose.Wave, .66f, -125).Feels(Feeling.Happy)),
            (4, "blue", blue, AsOne(Pic("🥚", 0, -45, 150), Friend("🐔", 0, Pose.Sit, .5f, -20))),
            (1, "yellow", yellow, Pic("⚽", 0, -20, 190).Bobs(0, 60, .2f).Bobs(0, 60, 1)),
            (3, "red", red, AsOne(Friend("🐕", 0, Pose.Sit, .5f, -70), Near("long bath front", 0, -80, 260))),
        ];
        part.problems = [.. paint.Select(c => Ask($"Rub out the {c.Name} {letters[c.Letter].Letter}."))];
        // The rooms must exist before the letters, whose foam refers to rooms[q]. The mask cuts
        // off whatever reaches past the window pane.
        Node[] rooms = [.. paint.Select((p, q) => Later(Group("room", PlaceOf(q).X, PlaceOf(q).Y, Pane, Pane, new Mask { Radius = 14 },
            Box(0, 0, Pane, Pane, 0, "#FFF0C0", "#FFB468"),
            p.Behind)))];
        part.itemsList = [.. paint.Select((p, q) =>
        {
            // The tilt goes through -12, -4, 4 and 12 degrees and then starts over.
            var letter = Text(letters[p.Letter].Letter, 230, 0, 0, 260, 280, p.Colour, weight: 800).Turned(q * 5 % 4 * 8 - 12);
            return Group($"letter {q}", PlaceOf(q).X, PlaceOf(q).Y, 280, 280, new Shape { Color = Color.Clear },
                letter,
                Later(Pic("🫧", 0, 0, 280, new Springy(), new ComesAlive { Waits = letter, Does = rooms[q] }))).Calls(part.ClickItem, q);
        })];
        part.eraser = Sponge.Wet();
        // The animator is read from the sponge, so the sponge has to be made first.
        part.animator = part.eraser.Get<Animator>();
        var opening = Group("opening", 0, 40, 1200, 700, Photo(ThePainter(), 0, 0, 1240));
        opening.Zoom = .1f;
        // The order sets the depth: houses, windows, rooms, letters, and the sponge over them all.
        return On(Place.Street, Scene(part, opening,
            Later(Group("game", 0, 0, World.Width, World.Height,
            [
                Pic("🌕", 560, 440, 150).Floating(),
                .. SideBySide(5, 350).Select((x, i) => House(x, i)),
                .. paint.Select((_, q) => Window(PlaceOf(q))),
                .. rooms,
                .. part.itemsList,
                part.eraser,
                part.wrongSign = WrongSign(170),
            ])))).In(Mood.Night);

        static Vector2 PlaceOf(int q)
        {
            // 7 and 10 share no factor, so the ten questions fill the ten windows once each.
            // Question 1 gives 7, which is row 1, column 2, and question 3 gives 1, which is row
            // 0, column 1.
            var (row, column) = Math.DivRem(q * 7 % 10, 5);
            // Odd columns sit 34 lower, just as the eaves in House do. Change both together, and
            // keep the 350 equal to the spacing of the houses.
            return new(-700 + column * 350, 190 - row * 350 - column % 2 * 34);
        }
    }

    /// <summary>
    /// Rooms and window frames are both measured from this, so that a room fills its window
    /// exactly.
    /// </summary>
    const float Pane = 252;

    // They stand wall to wall, each in its own colour.
    static Node House(float x, int i)
    {
        // There are five colours, so i has to stay between 0 and 4.
        Color wall = new Color[] { "#C9648E", "#5C7FD6", "#E08A5B", "#4FA69B", "#9A6FD0" }[i];
        var eaves = 372 - i % 2 * 34;
        // The chimney comes first and is partly hidden by the roof. The wall is 1120 high and
        // centred 560 below the eaves, so its top meets them, and its width of 352 overlaps the
        // next house by 2 and leaves no gap.
        return AsOne(
            Box(x + 96, eaves + 80, 50, 130, 8, wall.Darker(.35f)),
            Cut("M -186 0 H 186 L 0 -150 Z", 16, "#6B4A78", "#46305E").At(x, eaves),
            Box(x, eaves - 560, 352, 1120, 6, wall.Darker(.08f), wall.Darker(.4f)),
            Box(x, eaves, 372, 30, 12, "#FFE6C8", "#C9A08C"));
    }

    static Node Window(Vector2 at) => AsOne(
        Box(at.X, at.Y, Pane + 30, Pane + 30, 22, "#FFF3DC", "#D9BFA8"),
        Box(at.X, at.Y, Pane, Pane, 14, "#3B4490", "#232A62"),
        Box(at.X, at.Y - 150, Pane + 56, 30, 12, "#FFE3C2", "#C99E86"));

    // Nobody has asked him to.
    static Node ThePainter() => View(new(Place.Street, Mood.Evening), 1.5f, 0, 0,
        Near("cottage", 260, 60, 1500),
        Text("A", 300, 120, 130, 300, 320, "#FF7A85", weight: 800).Turned(-10),
        Friend("zarir", -380, Pose.Paint, 1.7f, -620).FacingRight().Feels(Feeling.Laughs));
}
