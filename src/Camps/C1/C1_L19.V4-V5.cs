/*
 * Builds two quizzes in which thing q answers question q: balloons to pop and painted letters to
 * rub out. V4 and V5 line up questions and touchable nodes in the same order and put the ones
 * nobody asks for at the end, where no question number reaches them. A right tap makes the script
 * show one child of the thing, and the ComesAlive pieces on it do the rest: they put the old
 * picture away and bring what was hidden. Whatever has to outlast the tap therefore hangs outside
 * the node that the script switches off again.
 */
using static Kestova.Lessons.ClayLetters;

namespace Kestova.Camps;

// Balloons carry a boat, and washed windows show who lives there.
public sealed partial class C1_L19
{
    public Node V4()
    {
        var part = new C1_L19_V4 { startupAnimationType = 1, pin = Pin() };
        // The letters' order and that of their presents.
        int[] order = [1, 4, 0, 3, 2];
        // Questions 0 to 4 ask for B, E, A, D, C, and questions 5 to 9 for their presents
        // backwards: C, D, A, E, B. itemsList must repeat exactly this row, since ClickItem
        // compares the two numbers.
        part.problems =
        [
            .. order.Select(i => Ask($"Pop the letter {letters[i].Letter}!")),
            .. order.Reverse().Select(i => Ask($"{letters[i].Letter} is for {letters[i].Word}. Let the {letters[i].Word} out!")),
        ];
        // Nobody asks for the last two, so no letter is ever alone in the air.
        part.itemsList = [.. order.Concat(order.Reverse()).Select((letter, q) => Balloon(q, letter)), Spare(10, Color.Yellow, Written("F")), Spare(11, present, Pic("🌷", 0, 5, 160))];
        // The spare balloons get 10 and 11. There are ten questions, 0 to 9, so a tap on them
        // always ends in ClickWrong.
        foreach (var (i, balloon) in part.itemsList.Index()) balloon.Calls(part.ClickItem, i);
        // With each balloon less the boat comes down: from the moon into the river.
        (Place Where, Mood Hour, float Y)[] down =
        [
            (Place.Space, Mood.Night, -300), (Place.Space, Mood.Night, -160), (Place.Mountains, Mood.Day, -260), (Place.Snow, Mood.Day, -160), (Place.Forest, Mood.Day, -200),
            (Place.Farm, Mood.Day, -130), (Place.Hills, Mood.Evening, -100), (Place.Street, Mood.Evening, -60), (Place.Park, Mood.Evening, 0), (Place.River, Mood.Evening, 140),
        ];
        // One landscape for each of the ten questions; a new question needs a new entry in down.
        // The sideways shift is 0 and 60 in turn.
        var below = WithEachQuestion(down.Select((at, q) => Landscape(new(at.Where, at.Hour), 1.7f, q % 2 * 60, at.Y)));
        below.Lowered = true;
        // The balloons must be the first child, because OnStart brings in Node[0]; they wait at
        // 1100 for their entrance from above. Within the group the order is from back to front, so
        // what falls lands between the boat and its front. From question 5 the presents hang
        // there, and the second spare balloon takes over from the first.
        return On(Place.Space, Scene(part,
            Group("balloons", 0, 1100, World.Width, World.Height,
            [
                Near("rowing boat", 0, -420, 1720),
                .. part.itemsList.Take(5),
                new Node("presents") { With = { new TurnsWithQuestions { First = 5 }, Later(AsOne(part.itemsList[5..10])) } },
                new Node("spare") { With = { new TurnsWithQuestions { Each = 5 }, part.itemsList[10], Later(part.itemsList[11]) } },
                Near("rowing boat front", 0, -420, 1720),
            ]),
            below,
            part.pin));
    }

    /// <summary>
    /// Shared by the whole second round, the spare balloon included, so only the picture inside
    /// tells them apart.
    /// </summary>
    static readonly Color present = "#4FCFC0";

    // Six hang side by side, and the third is the spare one.
    static (float X, float Y) Hangs(int place) => (-600 + place * 245, 315);

    static Node Written(string letter) => Text(letter, 160, 0, 5, 210, 220, Color.White, weight: 800);

    /// <summary>
    /// Hangs at place 2, which Balloon leaves free. "Touch" is empty because this balloon is never
    /// the right one.
    /// </summary>
    static Node Spare(int number, Color colour, Node inside) => Group($"balloon {number}", Hangs(2).X, Hangs(2).Y, 235, 270, new Shape { Color = Color.Clear },
        Named("Normal", AsOne(Balloons.Full(colour, 0, 0, 240))), Named("Number", AsOne(inside)), Later("Touch", AsOne()));

    // What is in it falls into the boat: a letter, or its present, which lands on the letter's head.
    static Node Balloon(int q, int letter)
    {
        var look = letters[letter];
        var isLetter = q < 5;
        // Mixes the places, so the answers don't simply run from left to right: q = 0 to 4 gives
        // 0, 3, 1, 4, 2, and 5 to 9 the same again. The next line skips the spare one's place,
        // which makes it 0, 4, 1, 5, 3.
        var place = q * 3 % 5;
        var (x, y) = Hangs(place < 2 ? place : place + 1);
        // A C that touches the D is read as an O.
        var seat = -550 + letter * 275;
        var skin = Balloons.Full(isLetter ? look.Colour : present, 0, 0, 240);
        var inside = isLetter ? Written(look.Letter) : Pic(look.Picture, 0, 5, 160);
        // Goals count from the balloon's middle, hence the minus x and y. For B, q = 0: x = -600
        // and seat = -275, so it moves 325 to the right. The seat depends on the letter and not on
        // q, so the present finds its owner. The bounce sounds at .6, when the fall is over (.1 +
        // .5).
        var falls = Later(isLetter
            ? Clay($"{look.Letter}/cheers/glad", 0, -200, 420).Moves(seat - x, -170 - y, .1f, .5f).Sounds("fx:bounce", .6f)
            : Pic(Whole(look.Picture), 0, 0, 200).Moves(seat - x, 75 - y, .1f, .5f).Sounds("fx:bounce", .6f));
        // It stays in the boat in front of other things and must let their taps through.
        falls.Touchable = false;
        // ClickRight turns "Touch" off and "Normal" and "Number" on again after half a second. The
        // balloon stays burst because skin and inside were put away within those two, and the fall
        // goes on because it is no child of "Touch".
        return Group($"balloon {q}", x, y, 235, 270, new Shape { Color = Color.Clear },
            Named("Normal", AsOne(skin)),
            Named("Number", AsOne(inside)),
            falls,
            Later("Touch", Pic("💥", 0, 0, 300, new ComesAlive { Waits = skin, Does = falls }, new ComesAlive { Waits = inside })));
    }

    // The painter has been everywhere. Behind each washed window somebody has what the letter is for.
    public Node V5()
    {
        var part = new C1_L19_V5();
        Color blue = Color.Blue.Lighter(.35f), red = "#FF7A85", yellow = Color.Yellow;
        (int Letter, string Name, Color Colour, Node? Behind)[] paint =
        [
            (1, "blue", blue, Friend("bear", 0, Pose.Hold, .72f, -240, Ball).Feels(Feeling.Happy)),
            (0, "red", red, AsOne(Pic(Apple, -10, -50, 340), Friend("🐛", 30, Pose.Wave, .55f, 40))),
            (3, "yellow", yellow, Friend("🐕", 0, Pose.Laugh, 1.05f, -220)),
            (2, "blue", blue, AsOne(Friend("🐈", 0, Pose.Sleep, .85f, -170), Pic("💤", 110, 110, 130))),
            (4, "red", red, Pic("🐣", 0, -30, 370)),
            (0, "yellow", yellow, Friend("mouse", 0, Pose.Eat, .95f, -250, Apple)),
            (2, "red", red, Friend("🐈", 0, Pose.Wave, 1.1f, -210).Feels(Feeling.Happy)),
            (4, "blue", blue, AsOne(Pic(TheEgg, 0, -90, 260), Friend("🐔", 0, Pose.Sit, .8f, -40))),
            (1, "yellow", yellow, Pic(Ball, 0, 0, 300).Turns(300, 0, 3)),
            (3, "red", red, AsOne(Friend("🐕", 0, Pose.Sit, .9f, -150), Near("long bath front", 0, -160, 440))),
            // Nobody asks for these: they have the letter of one, and the colour of another.
            (1, "red", red, null), (3, "blue", blue, null), (4, "yellow", yellow, null), (2, "blue", blue, null), (1, "red", red, null),
        ];
        // The first ten entries of paint are the answers in the order asked. The first page has a
        // blue B, a red A and a red B, so neither colour nor letter alone is enough. Name is what
        // is said and Colour what is seen; change them together.
        part.problems = [.. paint.Take(10).Select(c => Ask($"Rub out the {c.Name} {letters[c.Letter].Letter}."))];
        Node[] rooms = [.. paint.Select((p, q) => Later(Group("room", PlaceOf(q).X, PlaceOf(q).Y, Pane, Pane, new Mask { Radius = Corner(q) },
            Box(0, 0, Pane, Pane, 0, "#FFF0C0", "#FFB468"),
            p.Behind)))];
        // At last somebody has given him paper.
        var painter = Later(Friend("zarir", -600, Pose.Paint, 1.35f, -560).FacingRight().Feels(Feeling.Laughs));
        part.itemsList = [.. paint.Select((p, q) =>
        {
            // Tilts by -12, -4, 4 and 12 degrees in turn, as q * 5 % 4 runs through 0, 1, 2, 3.
            var letter = Text(letters[p.Letter].Letter, 380, 0, 0, 440, 560, p.Colour, weight: 800).Turned(q * 5 % 4 * 8 - 12);
            // Must be the second child, since ClickItem shows item[1]. It puts the letter away and
            // lights the room, which lies outside the item because the item is hidden a second
            // later.
            var foam = Later(Pic("🫧", 0, 0, 430, new Springy(), new ComesAlive { Waits = letter, Does = rooms[q] }));
            if (q == 9) foam.Add(new ComesAlive { Does = painter });
            return Group($"letter {q}", PlaceOf(q).X, PlaceOf(q).Y, Pane, Pane, new Shape { Color = Color.Clear }, letter, foam).Calls(part.ClickItem, q);
        })];
        // He stands where the last letter was that nobody asks for.
        painter.With(new Instead { of = part.itemsList[^1] });
        part.eraser = Sponge.Wet();
        part.animator = part.eraser.Get<Animator>();
        var opening = Group("opening", 0, 40, 1200, 700, Photo(ThePainter(), 0, 0, 1240));
        // Starts at a tenth of its size, so that OnStart can let it grow to 1.
        opening.Zoom = .1f;
        // The order counts: Corner makes round windows for pages 2 and 4, the ship and the rocket.
        Node[] walls = [House(), Bus(), Ship(), Train(), Rocket()];
        Node[] pages = [.. walls.Select((wall, page) =>
        {
            // Two asked for and one spare: page 3 has 6, 7 and 13.
            int[] here = [2 * page, 2 * page + 1, 10 + page];
            // From back to front: the dark windows, over them the lit rooms, and on top the
            // letters to be rubbed out.
            return AsOne([wall, .. here.Select(Window), .. here.Select(q => rooms[q]), .. here.Select(q => part.itemsList[q]), page == 4 ? painter : null]);
        })];
        // OnStart hides the first child and shows the second, so opening and game must keep their
        // places. Rooms names the page for each question, two to a page.
        return On(Place.Street, Scene(part, opening,
            Later(Group("game", 0, 0, World.Width, World.Height,
                new Node("walls") { With = { new AsksInRooms { Rooms = [0, 0, 1, 1, 2, 2, 3, 3, 4, 4] }, pages } }.Fill(),
                part.eraser,
                part.wrongSign = WrongSign(170))))).In(Mood.Night);

        static Vector2 PlaceOf(int q)
        {
            var (page, number) = q < 10 ? (q / 2, q % 2) : (q - 10, 2);
            // The middles are -580, 0 and 580. Each page starts one place further: q = 2 is in the
            // middle, 3 on the right, 11 on the left. The three on a page never meet, as their
            // numbers are 0, 1 and 2.
            return new((page + number) % 3 * 580 - 580, 50);
        }

        // Half a pane as radius makes a circle.
        static float Corner(int q) => (q < 10 ? q / 2 : q - 10) is 2 or 4 ? Pane / 2 : 40;

        // The frame is 25 wider on each side, and so is its radius; thus it runs evenly around
        // round panes too.
        static Node Window(int q) => AsOne(
            Box(PlaceOf(q).X, 50, Pane + 50, Pane + 50, Corner(q) + 25, "#FFF3DC", "#D9BFA8"),
            Box(PlaceOf(q).X, 50, Pane, Pane, Corner(q), "#3B4490", "#232A62"));
    }

    /// <summary>
    /// With its frame a window takes 500 of the 580 between two middles; a pane of 530 or more
    /// would let the frames touch.
    /// </summary>
    const float Pane = 450;

    static Node House() => View(Place.Street, Mood.Evening, 1.5f, 0, 0,
        Box(0, 80, 1860, 1000, 0, "#D9779C", "#A94E7B"),
        AsOne(Awning(0, 400, 1900, 12, "#4FB5A8")),
        AsOne(SideBySide(3, 580).Select(x => AsOne(Box(x, -215, 560, 50, 14, "#FFE6C8", "#C9A08C"), Near("flowers", x, -250, 330)))));

    static Node Bus() => View(Place.Street, 1.5f, 200, 100,
        Box(0, 40, 1880, 800, 110, "#FFD34D", "#F0A62E"),
        Box(0, -255, 1880, 60, 0, "#E5484D", "#B8353D"),
        AsOne(new[] { -580, 580 }.Select(x => AsOne(Oval(x, -350, 320, 320, "#4A4F68", "#2A2D40"), Oval(x, -350, 150, 150, "#E8ECF5", "#AEB6CC")))));

    /// <summary>
    /// The water is drawn after the hull and reaches up to -360, so it covers the hull's lowest 60.
    /// </summary>
    static Node Ship() => View(Place.Sea, 1.4f, 0, 160,
        Cut("M -980 -420 H 980 V 420 H -860 Z", 30, "#F2F6FF", "#AFC0E2"),
        Box(0, 400, 1960, 50, 0, Color.Red, "#B83A50"),
        Box(0, -490, 1960, 260, 0, "#41A9E3"),
        AsOne(SideBySide(3, 660).Select(x => Near("swell", x, -330, 900))));

    static Node Train() => View(Place.Station, 1.4f, 0, 60,
        Box(0, 70, 1960, 760, 30, "#4FB58E", "#2F8467"),
        Box(0, -250, 1960, 36, 0, "#FFD98A", "#D9A64E"),
        AsOne(SideBySide(4, 460).Select(x => AsOne(Oval(x, -360, 220, 220, "#5A5F78", "#33364A"), Oval(x, -360, 90, 90, Color.Red, "#B83A50")))));

    static Node Rocket() => View(Place.Space, Mood.Night, 1.3f, 0, 60,
        Cut("M -560 300 L -900 480 V -480 L -560 -300 Z", 30, Color.Red, "#A8324A"),
        Box(0, 50, 1880, 640, 300, "#F4F7FF", "#A9B8DA"));

    // Nobody has asked him to.
    static Node ThePainter() => View(Place.Street, Mood.Evening, 1.5f, 0, 0,
        Near("cottage", 260, 60, 1500),
        Text("A", 300, 120, 130, 300, 320, "#FF7A85", weight: 800).Turned(-10),
        Friend("zarir", -380, Pose.Paint, 1.7f, -620).FacingRight().Feels(Feeling.Laughs));
}
