using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>One to five, girls and boys.</summary>
public sealed class C1_L02 : Lesson
{
    public override (string Title, string Emoji) Cover => ("One to five", "🔢");

    public override string[] Hosts => ["fox", "pip", "fox", "pip", "fox", "pip", "fox", "fox"];

    // Those who look out of one window of a bus.
    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint("one boy", 512, () => Crowd(("jun", 0, 0, 1.25f)));
        Sprite.Paint("two boys", 512, () => Crowd(("jun", -115, 0, .86f), ("👦🏽", 115, 0, .86f)));
        Sprite.Paint("three girls", 512, () => Crowd(("👧🏽", 0, 175, .8f), ("mei", -115, 0, .8f), ("👧🏿", 115, 0, .8f)));
        Sprite.Paint("four girls", 512, () => Crowd(("👧🏽", -115, 180, .8f), ("👧🏼", 115, 180, .8f), ("mei", -115, 0, .8f), ("👧🏿", 115, 0, .8f)));
        Sprite.Paint("two dogs", 512, () => Crowd(("🐶", -115, 0, .86f), ("🐶", 115, 0, .86f)));
        // Two and two, each pair on water of its own.
        Sprite.Paint("four ducks", 512, () => Group("", 0, 0, 500, 500, new[] { 125, -125 }.SelectMany(y => new[]
        {
            Pic("🦆", -118, y, 285),
            Pic("🦆", 125, y, 285),
            Flat("water", 0, y - 102, 500, 44, "#3D9BE0", 25),
        })));
    }

    static Node Crowd(params (string Who, float X, float Up, float Size)[] all) => Group("", 0, 0, 500, 500,
        all.Select((one, i) => Friend(one.Who, one.X, i % 2 == 0 ? Pose.Wave : Pose.Stand, one.Size, -250 - 200 * one.Size + one.Up)));

    static readonly string[] numbers = ["One", "Two", "Three", "Four", "Five"];

    static readonly Sprite[] things = ["🚌", "🦆", "⭐", "🐟", "🌸"];

    // Where they are at home.
    static readonly Place[] homes = [Place.Street, Place.River, Place.Space, Place.UnderSea, Place.Garden];

    public Node V1()
    {
        var part = new C1_L02_V1();
        Tell(part,
            "One. One bus!", "One, two. Two ducks!", "One, two, three. Three stars!", "One, two, three, four. Four fish!",
            "One, two, three, four, five. Five flowers!", "Bye-bye!");
        Node Wall(string name, float x) => Group(name, x, 0, 1800, 700, things.Select((thing, i) => NumberCard(thing, i)));
        var scene = Scene(part,
        [
            new Backdrop(Place.Hills),
            Wall("opening", -2200),
            .. things.Select((thing, i) => Many(thing, i + 1, homes[i])),
            Page(Place.Street, BackOfBus()),
            Page(Place.Street, BackOfBus().Moves(0, 20, 0, .5f).Grows(.62f, 0, .5f)),
        ]);
        foreach (var child in scene.Children) child.Hide();
        return scene;
    }

    // Fox and Pip look out of the last window.
    static Node BackOfBus() => Group("bus", 0, 0, 900, 860,
    [
        .. new[] { -270, 270 }.Select(x => Flat("wheel", x, -330, 130, 150, "#2F3A55", 40)),
        Panel("back", 0, 30, 860, 740, "#F4636A"),
        Flat("roof", 0, 372, 760, 40, "#D9404B", 20),
        Group("window", 0, 110, 720, 400,
            new Shape { Color = "#DDF3FF", Bottom = "#A9DCF7", Radius = 60 },
            new Mask { Radius = 60 },
            Friend("fox", -170, Pose.Wave, .92f, -370),
            Friend("pip", 190, Pose.Wave, 1.1f, -370)),
        .. new[] { -350, 350 }.Select(x => Pill("light", x, -180, 90, 90, Color.Yellow)),
        Flat("plate", 0, -190, 330, 100, Color.White, 22),
        Text("1 2 3 4 5", 62, 0, -190, 320, 90, weight: 800),
        Flat("bumper", 0, -305, 900, 56, "#56637F", 28),
    ]);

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
        Tell(part,
            "This is number one. Write one.", "This is number two. Write two.", "This is number three. Write three.",
            "This is number four. Write four.", "This is number five. Write five.");
        string[] praises = ["One bus!", "Two ducks!", "Three stars!", "Four fish!", "Five flowers!"];
        // As many things as the number says are glad when it is written.
        var scene = Scene(part, things.Select((thing, i) =>
        {
            // A bus and ducks stand on the ground.
            Node[] all = [.. dice[i].At.Select(at => Pic(thing, at.X + (i == 1 ? 20 : 0), at.Y - (i < 2 ? 190 : 0), dice[i].Size))];
            return Page(Place.Playground,
            [
                .. PipWrites($"{i + 1}", i),
                OnPaper(-165, 90, 720, 790, ToWrite($"{i + 1}", praises[i], all)),
                Group("things", 575, 90, 700, 700, all),
            ]);
        }));
        part.mouseDraw = scene.Add(Canvas(Color.Orange, 16)).Get<MouseDraw>();
        return On(Place.Playground, scene);
    }

    // Hers always turns out crooked, and so she looks over at the child's.
    static IEnumerable<Node> PipWrites(string number, int i)
    {
        Node written = Text(number, 210, 0, 0, 230, 260, Balloons.Colours[(i + 2) % 6], weight: 800);
        (written.Angle, written.Scale) = (i % 2 == 0 ? -28 : 34, new(i % 2 == 0 ? -1.25f : 1.3f, .8f));
        var sheet = Panel("her sheet", -742, 190, 260, 270, Color.White, written).Comes(3.4f);
        sheet.Angle = i % 2 == 0 ? 7 : -7;
        return
        [
            sheet,
            Friend("pip", -742, Pose.Write, .95f)
                .Does(Pose.Cheer, 3.4f).Feels(Feeling.Proud, 3.4f)
                .Does(Pose.Think, 6).Feels(Feeling.Surprised, 6).Looks(8, -3, 6),
        ];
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
        (Sprite Thing, string Name, int Count, Place Place)[] pairs =
        [
            ("🐈", "cats", 2, Place.LivingRoom),
            ("🐇", "rabbits", 3, Place.Meadow),
            ("🍌", "bananas", 5, Place.Beach),
            ("🚗", "cars", 4, Place.Hills),
        ];
        Tell(part, [.. pairs.SelectMany(p => new[] { $"How many {p.Name}? Draw a line for each.", $"{numbers[p.Count - 1]} {p.Name}!" })]);
        var scene = Scene(part, pairs.Select(p => Page(p.Place,
        [
            .. StandFor(p.Count),
            Later(Panel("answer", 705, 90, 390, 700,
                Color.White,
                new PopUp(),
                Text($"{p.Count}", 440, 0, 0, 370, 680, Balloons.Colours[p.Count - 1], weight: 800))),
            Group("things", -215, 90, 1400, 700, OnPapers(p.Thing, p.Count)),
        ])));
        part.mouseDraw = scene.Add(Canvas(Color.Blue, 12)).Get<MouseDraw>();
        return On(Place.Hills, scene);
    }

    static float Wide(int count) => Math.Min(430, 1400f / count);

    // They stand on a table, and the papers hang down from it.
    static Line[] StandFor(int count)
    {
        var half = Wide(count) * count / 2 + 30;
        return LongTable(-215 - half, -215 + half, 236 - Wide(count) * .41f);
    }

    /// <summary>Below each thing hangs a paper for its line.</summary>
    static IEnumerable<Node> OnPapers(Sprite thing, int count)
    {
        var size = Wide(count);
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
        Tell(part,
            "One flower for the bee.", "Two flowers for the bee.", "Three flowers for the bee.", "Four flowers for the bee.",
            "Five flowers for the bee.", "The bee is happy.", "Good night, little bee!");
        // All in one meadow, so these pages have no landscape of their own.
        static Node Garden(int flowers) => new Node("page")
        {
            With =
            {
                Group("bed", 0, -220, 2100, 130, new Shape { Color = "#B9835A", Bottom = "#8F6040", Radius = 65 }),
                Enumerable.Range(0, 5).Select(i => i < flowers ? Big("🌻", -700 + i * 350, -20, 370) : Figure("🌱", -700 + i * 350, -110, 190)),
            },
        }.Fill();

        var scene = Scene(part, new Backdrop(Place.Meadow), Garden(1), Garden(2), Garden(3), Garden(4), Garden(5), Garden(5),
            Page(Place.Night, Figure("🌻", 0, -60, 620)),
            Page(Place.Night, Figure("🌻", 0, -60, 620), Big("💤", 330, 330, 200)));
        scene[0].LocalPosition = new(2050, 0);

        var bee = Big("🐝", 0, 60, 250);
        part.flyAnimator = new Animator { First = "0" };
        static float FlowerOf(int section) => section > 4 ? 0 : -700 + section * 350;
        for (var i = 0; i < 7; i++)
        {
            var (from, to) = (i == 0 ? -1100 : FlowerOf(i - 1), FlowerOf(i));
            // She gets rounder with every flower. After five she can't fly straight, turns a somersault, and at last lies on her back in a flower.
            part.flyAnimator.Motions.Add(new()
            {
                Name = $"{i}",
                Length = 1.8f,
                Tracks =
                [
                    Track.Of("🐝", Moves.X, (0, from), (1, to)),
                    i switch
                    {
                        5 => Track.Of("🐝", Moves.Y, (0, 230), (.2f, 390), (.4f, 200), (.6f, 400), (.8f, 210), (1, 260)),
                        6 => Track.Of("🐝", Moves.Y, (0, 230), (.5f, 390), (1, -5)),
                        _ => Track.Of("🐝", Moves.Y, (0, 230), (.5f, 360), (1, 230)),
                    },
                    i switch
                    {
                        5 => Track.Of("🐝", Moves.Turn, (0, 0), (1, 0), (1.7f, 360)),
                        6 => Track.Of("🐝", Moves.Turn, (0, 0), (.6f, 0), (1, 172)),
                        _ => Track.Of("🐝", Moves.Turn, (0, 0), (.3f, 12), (1, 0)),
                    },
                    Track.Of("🐝",
                        Moves.ScaleX,
                        (0, 1 + .08f * Math.Min(i, 5)),
                        (1, 1 + .08f * Math.Min(i, 5)),
                        (1.3f, 1 + .08f * Math.Min(i + 1, 5))),
                    // The bee of the picture looks to the left.
                    Track.Of("🐝", Moves.Flip, (0, to >= from ? 180 : 0)),
                    .. new[] { "pillow", "blanket" }.Select(bed => Track.Of(bed, Moves.Opacity,
                        (0, 0), (i == 6 ? 1.1f : 0, 0), (i == 6 ? 1.4f : .1f, i == 6 ? 1 : 0))),
                ],
            });
        }
        // A petal is her blanket.
        var pillow = Group("pillow", 0, -10, 330, 150, new Shape { Color = "#FFFDF5", Bottom = "#F3E3C4", Radius = 75, Touchable = false });
        var blanket = Group("blanket", 0, -78, 270, 104, new Shape { Color = "#FFD84A", Bottom = "#F2A52A", Radius = 52, Touchable = false });
        pillow.Opacity = blanket.Opacity = 0;
        part.flyObj = scene.Add(Later(new Node("flight") { With = { pillow, bee, blanket, part.flyAnimator } }.Fill()));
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
            .. Enumerable.Range(0, 5).Select(Falling),
            .. Enumerable.Range(0, 5).Select(Flying),
            Group("three friends", 0, -50, 1800, 640, Counted("mei", 0, 380), Counted("jun", -520, 380), Counted("👦🏽", 520, 380)),
            Group("girls", 0, -140, 1800, 640, Enumerable.Range(0, 3).Select(i => Counted(girls[i], -780 + i * 260))),
            Group("boys", 0, -140, 1800, 640, Enumerable.Range(0, 4).Select(i => Counted(boys[i], i * 260))),
            Group("all", 0, -120, 1800, 640, Enumerable.Range(0, 6).Select(i => Counted(i < 5 ? girls[i] : boys[0], -750 + i * 300, 260))),
        ]);
        foreach (var child in scene.Children) child.Hide();
        return scene;
    }

    // An apple falls from the tree, and Fox jumps aside.
    static Node Falling(int i)
    {
        var x = -760 + i * 300;
        return Group("counted", 0, 0, World.Width, World.Height,
            i == 0 ? new Backdrop(Place.Forest) : null,
            i == 0 ? Group("tree", 0, 500, 0, 0,
                SideBySide(9, 220).Select((at, n) => Pill("leaves", at, n % 2 * 26, 330, 210, n % 2 == 0 ? "#6CC24A" : "#7FD05A"))) : null,
            NumberOf(i),
            Pic("🍎", x, 400, 230)
                .Moves(x, Ground + 105, .1f, .45f).Sounds("fx:bounce", .5f)
                .Moves(x, Ground + 160, .55f, .15f).Moves(x, Ground + 105, .7f, .15f),
            Friend("fox", x, Pose.Jump, .85f).Feels(Feeling.Surprised).Moves(x + 320, Ground, .1f, .5f).Does(Pose.Stand, .7f).OnlyLast());
    }

    // A star flies up from Pip's hand, and stays in the sky.
    static Node Flying(int i)
    {
        var x = -360 + i * 270;
        return Group("counted", 0, 0, World.Width, World.Height,
            i == 0 ? new Backdrop(Place.Night) : null,
            NumberOf(i),
            Pic("⭐", -720, -60, 250).Grows(.3f, 0, .01f).Moves(x, i % 2 * 90, .1f, .7f).Grows(1, .1f, .7f).Turns(360, .1f, .7f).Sounds("fx:star", .7f),
            Friend("pip", -760, Pose.Throw, 1.1f, holds: "⭐").Feels(Feeling.Happy).Does(Pose.PointUp, .9f).OnlyLast());
    }

    static Node NumberOf(int i) =>
        Pill("number", 0, 345, 230, 230, Color.White, new Springy(), Text($"{i + 1}", 190, 0, 0, 230, 230, Balloons.Colours[i], weight: 800));

    /// <summary>A girl or a boy, with a light behind for the counting.</summary>
    static Node Counted(string who, float x, float size = 230) => Group(who, x, 0, size, size * 1.6f,
        new Shape { Color = Color.Clear },
        new Springy(),
        Later(Pill("light", 0, -size * .05f, size + 16, size * 1.6f + 16, Color.Yellow)),
        Friend(who, 0, size: size / 330, y: -size * .78f));

    static readonly string[] girls = ["mei", "👧🏽", "👧🏿", "👧🏻", "👧🏼"], boys = ["jun", "👦🏽", "👦🏿", "👦🏻"];

    public Node V6()
    {
        var part = new C1_L02_V6();
        Tell(part,
        [
            "Pop the balloon with the number one.",
            .. numbers[1..].Select(n => $"Pop all the balloons with the number {n.ToLowerInvariant()}."),
        ]);
        int[] written = [2, 2, 1, 4, 4, 4, 4, 3, 3, 3, 5, 5, 5, 5, 5];
        part._parent = Group("balloons", 0, 90, 1800, 760, written.Select((number, i) =>
        {
            // Eight above and seven below, the numbers mixed.
            var (row, column) = Math.DivRem(i * 4 % 15, 8);
            return Balloons.Balloon(Balloons.Colours[i % 6],
                -760 + column * 217 + row * 108, 170 - row * 300, part.ClickBalloon, i, $"{number}", 180);
        }));
        part.insides = things;
        return Scene(part,
            new Backdrop(Place.Party),
            Friend("fox", -830, Pose.PointUp, .48f),
            Friend("pip", 830, Pose.Clap, .55f),
            part._parent,
            part.pin = Pin());
    }

    public Node V7() => On(Place.Garden, new C1_L02_V7().Picture(Place.Hills,
        [
            Pic("🌳", -320, 170, 520),
            Pic("🌴", 800, 150, 470),
            Flat("vegetable bed", 20, -130, 500, 70, "#A8784E", 35),
            Scenic.Oval(510, -100, 420, 110, "#8FD8FF", "#4FA9EC"),
        ],
        ("🍇", "Paint the grapes purple.", -400, 190, 150),
        ("🍎", "Paint the apple red.", -240, 260, 150),
        ("🍌", "Paint the banana yellow.", 800, 240, 170),
        ("🍆", "Paint the aubergine purple.", 20, -70, 160),
        ("🐳", "Paint the whale blue.", 500, -40, 240),
        ("🐸", "Paint the frog green.", 760, -80, 160),
        ("🍓", "Paint the strawberry red.", 180, -75, 150),
        ("🥕", "Paint the carrot orange.", -140, -70, 160)));

    public Node V8()
    {
        var part = new C1_L02_V8();
        var windows = StageFor(
            [.. new[] { "one boy", "two boys", "three girls", "four girls", "four ducks", "two dogs" }.Select(who => (who, (Sprite)who))],
            Staging.Bus)
            .Calls(part.ClickItem);
        part.problems =
        [
            Ask("Quack, quack! Where are the four ducks?"),
            Ask("Woof, woof! Where are the two dogs?"),
            Ask("One, two, three! Three girls!"),
            Ask("One more girl! Now there are four."),
            Ask("Two boys say hello. Find them!"),
            Ask("Only one boy! Where is he?"),
            Ask("How many? Four! Find two windows."),
            Ask("Girls, girls! Touch both windows."),
            Ask("Two and two! Which windows?"),
            Ask("And where are all the boys?"),
        ];
        return On(Place.Street, WithCounter(Scene(part,
        [
            .. windows.Cards,
            windows.Scenery,
            Friend("fox", -730, Pose.Point, wears: "peaked-cap"),
            part.wrongSign = WrongSign(180),
        ]), part, Grows.House));
    }
}
