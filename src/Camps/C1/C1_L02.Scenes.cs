namespace Kestova.Camps;

/// <summary>One to five, girls and boys.</summary>
public sealed class C1_L02 : Lesson
{
    public override (string Title, string Emoji) Cover => ("One to five", "🔢");

    static readonly string[] numbers = ["One", "Two", "Three", "Four", "Five"];

    static readonly Sprite[] things = ["🚌", "🦆", "⭐", "🐟", "🌸"];

    // Where they are at home.
    static readonly Place[] homes = [Place.Street, Place.River, Place.Space, Place.UnderSea, Place.Garden];

    public Node V1()
    {
        var part = new C1_L02_V1();
        Tell(part, "One. One bus!", "One, two. Two ducks!", "One, two, three. Three stars!", "One, two, three, four. Four fish!", "One, two, three, four, five. Five flowers!", "Bye-bye!");
        Node Wall(string name, float x) => Group(name, x, 0, 1800, 700, things.Select((thing, i) => NumberCard(thing, i)));
        var scene = Scene(part,
        [
            new Backdrop(Place.Hills),
            Wall("opening", -2200),
            .. things.Select((thing, i) => Many(thing, i + 1, homes[i])),
            Group("wave", 0, 0, 1800, 700, Friend("fox", -450, Pose.Wave), Friend("pip", 450, Pose.Wave), Big("👋", 0, 150, 300)),
            Wall("end", 0),
        ]);
        foreach (var child in scene.Children) child.Hide();
        return scene;
    }

    /// <summary>A card with a number and as many things, in its place in a row of five.</summary>
    static Node NumberCard(Sprite thing, int i) => Panel("card", (i - 2) * 360, 85, 330, 640, Color.White, new Springy(),
        Text($"{i + 1}", 270, 0, 165, 310, 300, Balloons.Colours[i], weight: 800),
        Group("things", 0, -145, 300, 300, dice[i].At.Select(at => Pic(thing, at.X * .36f, at.Y * .36f, dice[i].Size * .4f))));

    /// <summary>They come one after the other, as the narrator counts.</summary>
    static Node Many(Sprite picture, int count, Place home)
    {
        Node[] all = [.. Enumerable.Range(0, count).Select(i => OneMore(picture, i, count))];
        for (var i = 0; i < count; i++) all[i].Add(new DelayAfterChildActive { m_PeriodTime = i * .6f });
        return Group($"{count} {picture.Name}", 0, 0, World.Width, World.Height, [new Backdrop(home), .. all]);
    }

    /// <summary>One more in a row, and its number covers the one before: it always says how many there are.</summary>
    static Node OneMore(Sprite picture, int i, int most, Place? place = null)
    {
        var size = Math.Min(480, 1750f / most);
        return Group("counted", 0, 0, World.Width, World.Height,
            place is { } here ? new Backdrop(here) : null,
            Pill("number", 0, 345, 250, 250, Color.White, new Springy(), Text($"{i + 1}", 200, 0, 0, 250, 250, Balloons.Colours[i], weight: 800)),
            Big(picture, SideBySide(most, size).ElementAt(i), -40, size * .92f));
    }

    public Node V2()
    {
        var part = new C1_L02_V2();
        Tell(part, "This is number one. Write one.", "This is number two. Write two.", "This is number three. Write three.", "This is number four. Write four.", "This is number five. Write five.");
        string[] praises = ["One bus!", "Two ducks!", "Three stars!", "Four fish!", "Five flowers!"];
        // As many things as the number says are glad when it is written.
        var scene = Scene(part, things.Select((thing, i) =>
        {
            // A bus and ducks stand on the ground.
            Node[] all = [.. dice[i].At.Select(at => Pic(thing, at.X + (i == 1 ? 20 : 0), at.Y - (i < 2 ? 190 : 0), dice[i].Size))];
            return Page(Place.Playground, Host(), OnPaper(-165, 90, 720, 790, ToWrite($"{i + 1}", praises[i], all)), Group("things", 575, 90, 700, 700, all));
        }));
        part.mouseDraw = scene.Add(Canvas(Color.Orange, 16)).Get<MouseDraw>();
        return scene;
    }

    // So many things, as the dots of a die.
    static readonly (float Size, Vector2[] At)[] dice =
    [
        (560, [new(0, 0)]),
        (340, [new(-165, 0), new(165, 0)]),
        (310, [new(0, 160), new(-210, -160), new(210, -160)]),
        (310, [new(-210, 160), new(210, 160), new(-210, -160), new(210, -160)]),
        (270, [new(-270, 180), new(270, 180), new(0, 0), new(-270, -180), new(270, -180)]),
    ];

    public Node V3()
    {
        var part = new C1_L02_V3();
        (Sprite Thing, string Name, int Count, Place Place)[] pairs = [("🐱", "cats", 2, Place.LivingRoom), ("🐰", "rabbits", 3, Place.Meadow), ("🍌", "bananas", 5, Place.Beach), ("🚗", "cars", 4, Place.Hills)];
        Tell(part, [.. pairs.SelectMany(p => new[] { $"How many {p.Name}? Draw a line for each.", $"{numbers[p.Count - 1]} {p.Name}!" })]);
        var scene = Scene(part, pairs.Select(p => Page(p.Place,
            Later(Panel("answer", 705, 90, 390, 700, Color.White, new PopUp(), Text($"{p.Count}", 440, 0, 0, 370, 680, Balloons.Colours[p.Count - 1], weight: 800))),
            Group("things", -215, 90, 1400, 700, OnPapers(p.Thing, p.Count)))));
        part.mouseDraw = scene.Add(Canvas(Color.Blue, 12)).Get<MouseDraw>();
        return scene;
    }

    /// <summary>Below each thing lies a paper for its line.</summary>
    static IEnumerable<Node> OnPapers(Sprite thing, int count)
    {
        var size = Math.Min(430, 1400f / count);
        foreach (var x in SideBySide(count, size))
        {
            var picture = Pic(thing, x, 140, size * .95f);
            yield return picture;
            yield return OnPaper(x, -215, size * .75f, 260, ToMark(picture));
        }
    }

    public Node V4()
    {
        var part = new C1_L02_V4();
        Tell(part, "One flower for the bee.", "Two flowers for the bee.", "Three flowers for the bee.", "Four flowers for the bee.", "Five flowers for the bee.", "The bee is happy.", "Good night, little bee!");
        // All in one meadow, so these pages have no landscape of their own.
        static Node Garden(int flowers, params IEnumerable<IPiece?> with) => new Node("page")
        {
            With =
            {
                Group("bed", 0, -220, 2100, 130, new Shape { Color = "#B9835A", Bottom = "#8F6040", Radius = 65 }),
                Enumerable.Range(0, 5).Select(i => i < flowers ? Big("🌻", -700 + i * 350, -20, 370) : Figure("🌱", -700 + i * 350, -110, 190)),
                with,
            },
        }.Fill();

        var scene = Scene(part, new Backdrop(Place.Meadow), Garden(1), Garden(2), Garden(3), Garden(4), Garden(5), Garden(5, Big("💛", -260, 330, 170), Big("💛", 260, 330, 170)),
            Page(Place.Night, Figure("🌻", 0, -60, 440)),
            Page(Place.Night, Figure("🌻", 0, -60, 440), Big("💤", 260, 300, 220)));
        scene[0].LocalPosition = new(2050, 0);

        var bee = Big("🐝", 0, 60, 270);
        part.flyAnimator = new Animator { First = "0" };
        static float FlowerOf(int section) => section > 4 ? 0 : -700 + section * 350;
        for (var i = 0; i < 7; i++)
        {
            var (from, to) = (i == 0 ? -1100 : FlowerOf(i - 1), FlowerOf(i));
            part.flyAnimator.Motions.Add(new()
            {
                Name = $"{i}",
                Length = 1.4f,
                Tracks =
                [
                    Track.Of("🐝", Moves.X, (0, from), (1, to)),
                    Track.Of("🐝", Moves.Y, (0, 230), (.5f, 360), (1, 230)),
                    Track.Of("🐝", Moves.Turn, (0, 0), (.3f, 12), (1, 0)),
                    // The bee of the picture looks to the left.
                    Track.Of("🐝", Moves.Flip, (0, to >= from ? 180 : 0)),
                ],
            });
        }
        part.flyObj = scene.Add(Later(new Node("flight") { With = { bee, part.flyAnimator } }.Fill()));
        return scene;
    }

    public Node V5()
    {
        var part = new C1_L02_V5();
        Tell(part,
            "One apple.", "Two apples.", "Three apples.", "Four apples.", "Five apples.",
            "One star.", "Two stars.", "Three stars.", "Four stars.", "Five stars.",
            "One girl and two boys!", "How many girls are there?", "How many boys are there?", "How many girls and boys?");
        var scene = Scene(part,
        [
            new Backdrop(Place.Playground),
            // The first of each five brings the place for all.
            .. Enumerable.Range(0, 5).Select(i => OneMore("🍎", i, 5, i == 0 ? Place.Forest : null)),
            .. Enumerable.Range(0, 5).Select(i => OneMore("⭐", i, 5, i == 0 ? Place.Night : null)),
            Group("three friends", 0, 70, 1800, 640, Counted(true, 0, 380), Counted(false, -520, 380), Counted(false, 520, 380)),
            Group("girls", 0, 70, 1800, 640, Enumerable.Range(0, 3).Select(i => Counted(true, -780 + i * 260))),
            Group("boys", 0, 70, 1800, 640, Enumerable.Range(0, 4).Select(i => Counted(false, i * 260))),
            Group("all", 0, 70, 1800, 640, Enumerable.Range(0, 6).Select(i => Counted(i < 5, -750 + i * 300, 260))),
        ]);
        foreach (var child in scene.Children) child.Hide();
        return scene;
    }

    /// <summary>A girl or a boy, with a light behind for the counting.</summary>
    static Node Counted(bool girl, float x, float size = 230) => Group(girl ? "girl" : "boy", x, 0, size, size * 1.6f,
        new Shape { Color = Color.Clear },
        new Springy(),
        Later(Pill("light", 0, -size * .05f, size + 16, size * 1.6f + 16, Color.Yellow)),
        Child(girl, 0, size));

    static Node Child(bool girl, float x, float size) => Friend(girl ? "mei" : "jun", x, size: size / 330, y: -size * .78f);

    public Node V6()
    {
        var part = new C1_L02_V6();
        Tell(part, ["Pop the balloon with the number one.", .. numbers[1..].Select(n => $"Pop all the balloons with the number {n.ToLowerInvariant()}.")]);
        int[] written = [2, 2, 1, 4, 4, 4, 4, 3, 3, 3, 5, 5, 5, 5, 5];
        part._parent = Group("balloons", 0, 90, 1800, 760, written.Select((number, i) =>
        {
            // Eight above and seven below, the numbers mixed.
            var (row, column) = Math.DivRem(i * 4 % 15, 8);
            return Balloons.Balloon(Balloons.Colours[i % 6], -760 + column * 217 + row * 108, 170 - row * 300, part.ClickBalloon, i, $"{number}", 180);
        }));
        return Scene(part, new Backdrop(Place.Party), part._parent, part.pin = Pin());
    }

    public Node V7() => On(Place.Garden, new C1_L02_V7().Table(
        ("🍇", "Paint the grapes purple."), ("🍎", "Paint the apple red."), ("🍌", "Paint the banana yellow."), ("🍆", "Paint the aubergine purple."),
        ("🐳", "Paint the whale blue."), ("🐸", "Paint the frog green."), ("🍓", "Paint the strawberry red."), ("🥕", "Paint the carrot orange.")));

    public Node V8()
    {
        var part = new C1_L02_V8();
        (int Count, float Size, Func<float, float, Node> Picture)[] groups =
        [
            (1, 165, Boy), (2, 165, Boy), (3, 165, Girl), (4, 137, Girl), (4, 137, (x, size) => Pic("🦆", x, 0, size)), (2, 240, (x, size) => Pic("🐶", x, 0, size)),
        ];
        static Node Girl(float x, float size) => Child(true, x, size);
        static Node Boy(float x, float size) => Child(false, x, size);
        var scene = Scene(part, groups.Select((group, i) => QuizPicture(-600 + i % 3 * 600, i < 3 ? 240 : -70, 570, 285, part.ClickItem, i,
            SideBySide(group.Count, group.Size).Select(x => group.Picture(x, group.Size * .97f)))));
        scene.Add(part.wrongSign = WrongSign(180));
        part.problems =
        [
            Ask("Find four ducks."), Ask("Find two dogs."), Ask("Find three girls."), Ask("Find four girls."), Ask("Find two boys."),
            Ask("Find one boy."), Ask("Find the two cards with four."), Ask("Find all the girls."), Ask("Find the two cards with two."), Ask("Find all the boys."),
        ];
        return On(Place.Meadow, WithCounter(scene, part));
    }
}
