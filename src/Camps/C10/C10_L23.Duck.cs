using static Kestova.Camps.AskedCards;
using static Kestova.Camps.Worktops;

namespace Kestova.Camps;

// The duck travels from the factory to a child, and it is on every ship.
public sealed partial class C10_L23
{
    public Node V6()
    {
        // At each place the duck looks out.
        Node[] things =
        [
            Stop("factory", PictureOf("factory"), -690, 190, 520, Pic(Duck, -690, 0, 170).Moves(-640, -60, .2f, .8f).Leaves(1.2f)),
            Stop("lorry", "🚚", -690, -225, 360, Pic(Duck, -640, -55, 170).Leaves(3)),
            Stop("crane", "crane", -230, 160, 520, Pic(Duck, -40, -20, 160).Moves(-150, -60, .3f, .8f).Leaves(1.2f)),
            Stop("container", PictureOf("container"), -230, -225, 330, Pic(Duck, -230, -65, 170).Leaves(3)),
            Stop("ship", "🚢", 280, 20, 560, Pic(Duck, 120, 85, 170).Leaves(3)),
            Stop("shop", "🏪", 770, 220, 380, Pic(Duck, 640, 100, 160).Leaves(3)),
            Playing("child", 780, -190, 280, 400, Friend("🧒🏻", 780, Pose.Wave, .85f, -390), Friend("🧒🏻", 780, Pose.Hold, .85f, -390, holds: Duck).Feels(Feeling.Happy)),
        ];
        var part = new C10_L23_V6
        {
            problems =
            [
                Ask("Where is the toy made, and what takes it away?", "factory,lorry"),
                Ask("The crane lifts a steel box. First the crane!", "crane,container"),
                Ask("From the ship to the shop!", "ship,shop"),
                Ask("Out of the shop and into whose arms?", "shop,child"),
                Ask("The duck's whole journey: made, loaded, over the sea!", "factory,container,ship"),
            ],
            cards = [.. things.Select(t => new Card { _identifier = t.Name })],
            cardTransList = things,
        };
        return On(Place.Sea, Scene(part,
        [
            Scenic.Box(0, -200, 2040, 760, 0, "#5BB8F0", "#3A96DC"),
            Scenic.Box(-530, -240, 920, 680, 60, "#D9DFEA", "#AEB9CB"),
            Scenic.Box(840, -240, 420, 680, 60, "#F4D58A", "#DDB564"),
            Scenic.Box(-530, -345, 900, 120, 0, "#6B7286"),
            .. SideBySide(5, 190).Select(x => Scenic.Box(-530 + x, -345, 90, 12, 6, Color.White)),
            .. things,
        ])).Calm();

        static Node Stop(string name, Sprite place, float x, float y, float size, Node duck) =>
            Playing(name, x, y, size * .8f, size * .8f, Pic(place, x, y, size), Pic(place, x, y, size), duck);
    }

    public Node V7()
    {
        return By(new C10_L23_V7(), () => Kit.AskOnPages(Place.River, Captain,
            new("It's a big orange box, and a house could stand in it.", "container", Page(Place.Sea,
            [
                .. Quay(),
                Spot("parcel", -620, -230, 330, 300, Pic("📦", -620, -230, 320)),
                Spot("container", 130, -60, 960, 460, Container("#F08A3C", 130, -100, 960), OpenContainer("#F08A3C", 130, -100, 960), Furniture("sofa", 40, -200, .9f), Friend("bear", 40, Pose.Sit, .62f, -255).Meant(), Pic(Duck, 400, -180, 230)),
                Spot("suitcase", 800, -230, 260, 300, Pic("🧳", 800, -230, 300)),
            ]), "Some people even live in one."),
            new("Chimneys, machines, and a bell at four o'clock!", "factory", Page(Place.Street,
                Spot("tent", -640, -190, 420, 360, Pic("⛺", -640, -190, 420)),
                Spot("factory", 60, 30, 740, 740, Pic("🏭", 60, 20, 780), Pic("🏭", 60, 20, 780), AsOne(SideBySide(4, 210).Select((x, i) => Pic(Duck, 60, -300, 200).Moves(60 + x * 1.6f, -300, .1f + i * .1f, 1)))),
                Spot("lighthouse", 760, 0, 320, 640, Pic("lighthouse", 760, 0, 660))),
                "Everybody out!"),
            new("Ships sleep here, and cranes never do.", "port", Page(new Backdrop(Place.Sea, Mood.Night),
            [
                Spot("hut", -660, -105, 380, 420, Pic("🏠", -660, -105, 420)),
                Spot("port", 230, 30, 1200, 760, AsOne(Pic("crane", -60, 90, 760), Pic("🚢", 520, -90, 620)), Pic("crane", -60, 90, 760).Wobbles(3, .1f, .4f), Pic("🚢", 520, -90, 620), Pic("💤", 520, 330, 260).Comes(.2f)),
                .. Quay(),
            ]), "A port is a bedroom for ships."),
            AtWorktop(Place.Shop, Mood.Day, "#6FA8E8", "Everything that we buy and sell has one name.", "goods", "And the duck is very good.",
                Customer("fox", Pose.Think), AsOne(Customer("fox", Pose.Cheer), There(Goods, 330), Pic(Duck, 330, 250, 220).Comes(.1f)), ("sea", "🌊"), ("goods", Goods), ("captain", Captain)),
            new("We make it here, and they buy it there. What do we do?", "export", Page(Place.Sea,
                Trade(-1, "export", Mood.Day, [Duck, Duck, Duck], Friend("pip", 0, Pose.Wave, 1), Friend(Frog, 0, Pose.Beckon, .5f)),
                Trade(1, "import", Mood.Day, ["🍌", "🍌"], Friend("mouse", 0, Pose.Beckon, 1.1f), Friend("🐵", 0, Pose.Wave, .5f))),
                "Out they go! Write to us, little ducks!"),
            new("Bananas don't grow here. What must we do?", "import", Page(Place.Sea,
                Trade(-1, "export", Mood.Evening, [Duck, Duck], Friend("fox", 0, Pose.Wave, .9f), Friend("🐧", 0, Pose.Cheer, .45f)),
                Trade(1, "import", Mood.Evening, ["🍌", "🍌", "🍌"], Friend("bear", 0, Pose.Beg, .9f), Friend("🐵", 0, Pose.Wave, .5f))),
                "In they come! Yellow is coming!"),
            AtWorktop(Place.Classroom, Mood.Day, "#D9A06B", "I need a rubber, a ruler and a pencil.", "stationery", "And a little idea.",
                Customer("owl", Pose.Think), AsOne(Customer("owl", Pose.Write), Pic("💡", -330, 330, 230).Comes(.2f)), ("clothes", "👕"), ("furniture", "🛋️"), ("stationery", Stationery))));
    }

    /// <summary>One of two pictures: a ship between those who are at home, on the near quay, and a far island. When it is found it goes where it should.</summary>
    static Node Trade(float side, string name, Mood hour, IReadOnlyList<Sprite> goods, Node home, Node abroad)
    {
        var isOut = name == "export";
        return Spot(name, side * 480, 0, 940, 1000, Seen(0), Seen(isOut ? 260 : -190));

        Node Seen(float goes) => Group("frame", side * 474, 25, 916, 740,
            new Shape { Color = Color.White, Radius = 60, Shadow = 14 },
            Group("bay", 0, 0, 880, 704,
                new Mask { Radius = 46 },
                Landscape(new(Place.Sea, hour)),
                Flat("water", 0, -250, 1100, 640, "#4FB1EC", 0),
                Scenic.Oval(320, 15, 330, 100, "#8BD46A", "#5FAE48"),
                abroad.Copy().At(320, 25),
                Pic($"shape arrow {(isOut ? "#57C568" : "#FF9F4A")}", 20, 220, 230).Turned(isOut ? 0 : 180),
                Freighter(130, -130, .56f, isOut, goods).Moves(130 + goes, -130, .1f, 1.8f),
                Scenic.Box(-300, -400, 330, 220, 30, "#C9D2E0", "#9AA7BD"),
                home.Copy().At(-300, -300)));
    }

    public Node V8()
    {
        // It gets light after the fifth question.
        static Node Night(int question, params IEnumerable<IPiece?> with) => Page(new Backdrop(Place.Sea, question < 5 ? Mood.Night : Mood.Evening), with);
        // Each picture without what is asked for, and with it.
        (string Line, string Answer, Sprite Picture, string Then, string? Who, Func<IPiece?[]> Seen, Node Comes)[] asked =
        [
            ("It's foggy. What shows ships the way at night?", "lighthouse", "lighthouse", "Blink!", "bear",
                () => [Pic("🚢", -330, -60, 700), Pic("☁️", -640, -210, 560), Pic("☁️", -60, -190, 640)], Pic("lighthouse", 520, 30, 780)),
            ("The ship is home. What holds it?", "rope", "🪢", "Tight!", "mouse",
                () => [Pic("🚢", 260, 0, 860), .. Quay(), Pill("bollard", -420, -280, 150, 180, "#454A60")], AsOne(Scenic.Cord("#D9A06B", 30, new(-420, -230), new(-260, -290), new(-60, -180)), Pic(Duck, -420, -110, 260))),
            ("There's a wheel up there. Who turns it?", "captain", Captain, "Aye, aye!", "fox", () => [.. Quay(), Scenic.Plank(200, -220, 90, 380), Pic("ship-wheel #C08552", 200, 60, 680)], Friend(Captain, -330, Pose.Point, .95f)),
            ("A hundred steel boxes! What's each one called?", "container", "container", "Stack them up!", null,
                () => [.. Quay(), .. InRows(20, 5, 335, 160, 0, -75).Select((at, i) => Container(i % 3 == 0 ? "#F08A3C" : i % 3 == 1 ? "#4F8FE8" : "#57B04A", at.X, at.Y, 325))], AsOne(Container("#FFC93C", 0, 325, 325), Pic(Duck, 335, 345, 230))),
            ("A long arm lifts them. What is it?", "crane", "crane", "Up, up, up!", "panda",
                () => [.. Quay(), Container("#F08A3C", 200, -310, 430)], Pic("crane", -160, 80, 980)),
            ("Where's the island? What do we look at?", "map", "🗺️", "Left at the whale.", null,
                () => [.. Quay(), Friend(Captain, -360, Pose.Hold, 1.1f, holds: "🧭")], AsOne(Pic("🗺️", 300, -20, 820), Pic(Duck, 300, 60, 220))),
            ("What's waving on the mast?", "flag", "🚩", "Hello, wind!", "rabbit", () => [Pic("sailing-ship", 0, -90, 900)], Pic("🚩", 60, 330, 330)),
            ("Where was my present made?", "factory", "🏭", "Round the corner!", "pip", () => [.. Quay(), Pic("🎁", -420, -120, 560)], AsOne(Pic("🏭", 380, 20, 780), Pic(Duck, 30, -230, 260))),
            ("The parcel is open! And what was in it?", "duck", Duck, "Quack! The biggest one for her!", "pip", () => [Pic("open-box", 0, -180, 700)], Pic(Duck, 0, 90, 780)),
        ];
        var book = new SentenceBook(-70);
        var cards = asked.OrderBy(a => a.Answer, StringComparer.Ordinal).ToArray();
        var row = SideBySide(4, 340).ToArray();
        var part = new C10_L23_V8
        {
            problems = [.. asked.Select(a => Ask(a.Line, a.Answer))],
            cards = [.. cards.Select(a => new Card
            {
                _identifier = a.Answer,
                _sprite = a.Picture,
                _rightdescription = a.Then,
                _rightaudio = Spoken(a.Then),
            })],
            cardTransList = [.. cards.Select((a, i) => CardNode(a.Answer, 310, 260, row[i % 4], -218))],
        };
        return On(Place.Sea, Scene(part,
        [
            Group("scenes", 0, 0, 0, 0, asked.Select((a, i) =>
            {
                var (before, after) = (book.Picture(Night(i, [.. a.Seen(), Watches(a.Who, Pose.Think)])), Later(book.Picture(Night(i, [.. a.Seen(), a.Comes, Watches(a.Who, Pose.Cheer)]))));
                part.Changes(a.Answer, new() { Waits = before, Does = after });
                return Group("scene", 0, 0, 0, 0, before, after);
            })
                .Append(Group("end", 0, 0, 0, 0,
                    Friend("fox", -460, Pose.Clap, 1.15f),
                    Pic(Duck, 0, -90, 620),
                    Friend("mei", 500, Pose.Cheer, 1.15f),
                    Pic("firework #FFC93C", 0, 380, 330),
                    Pic("firework #FF8FB8", 560, 330, 330),
                    Pic("firework #7FD8F5", -520, 330, 330)))
                .Select((scene, i) => i == 0 ? scene : Later(scene))),
            FewAtOnce.Of(part.cardTransList),
            .. part.cardTransList,
            Group("slot", 0, 0, 0, 0, Later("spark", Rocket(-700, 330, 1)), Later("missile9", Rocket(-560, 500, 1.6f))),
        ])).In(Mood.Night);

        static Node? Watches(string? who, Pose pose) => who is null ? null : Friend(who, 1080, pose, who is "mouse" or "pip" ? 1.7f : 1.4f);

        // It bursts in the free sky at the left.
        static Node Rocket(float x, float size, float larger) => Group("rocket", 0, 0, 0, 0,
            Pic("firework #FFC93C", x, 230, size * .8f).Comes(1),
            Pic(larger > 1 ? Duck : "✨", x, 230, size * .5f).Comes(1.5f),
            Pic("🚀", x, -420, 150 * larger).Moves(x, 230, .05f, .9f).Leaves(1).Turned(45));
    }
}
