using static Kestova.Camps.AskedCards;
using static Kestova.Camps.Worktops;

namespace Kestova.Camps;

// The duck travels from the factory to a child, and it is on every ship.
public sealed partial class C10_L23
{
    public Node V6()
    {
        // Three places at a time, and the duck comes out of each that is found.
        Node[] things =
        [
            Stop("factory", PictureOf("factory"), 40, 720, Pic(Duck, 0, -220, 300).Moves(150, -290, .1f, .8f)),
            Stop("lorry", "🚚", -100, 600, Pic(Duck, 110, 200, 300).Comes(.1f)),
            Stop("crane", "crane", 60, 760, Pic(Duck, 200, -330, 280).Moves(200, -150, .1f, .8f)),
            Stop("container", PictureOf("container"), -130, 600, Pic(Duck, 0, 130, 320).Comes(.1f)),
            Stop("ship", "🚢", 60, 740, Pic(Duck, -170, 110, 280).Comes(.1f)),
            Stop("shop", "🏪", 20, 680, Pic(Duck, 120, -250, 300).Comes(.1f)),
            Playing("child", 0, -60, 560, 700, Friend("🧒🏻", 0, Pose.Beg, 1.35f, -400), Friend("🧒🏻", 0, Pose.Hold, 1.35f, -400, holds: Duck).Feels(Feeling.Happy)),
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
            .. Quay(),
            AsOne(new AFewAtATime { things = things, now = ["0,2,1", "2,5,3", "5,0,4", "4,5,6", "4,0,3"], from = -620, step = 620 }),
            .. things,
        ])).Calm();

        static Node Stop(string name, Sprite place, float y, float size, Node duck) =>
            Playing(name, 0, y, 580, size * .9f, Pic(place, 0, y, size), Pic(place, 0, y, size), duck);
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
                () => [Pic("🚢", -20, -60, 760), Pic("☁️", -300, -210, 560), Pic("☁️", 180, -190, 640)], Pic("lighthouse", 590, 30, 860)),
            ("The ship is home. What holds it?", "rope", "🪢", "Tight!", "mouse",
                () => [Pic("🚢", 380, 0, 860), .. Quay(), Pill("bollard", -300, -280, 150, 180, "#454A60")], AsOne(Scenic.Cord("#D9A06B", 30, new(-300, -230), new(-140, -290), new(60, -180)), Pic(Duck, -300, -110, 260))),
            ("There's a wheel up there. Who turns it?", "captain", Captain, "Aye, aye!", "fox", () => [.. Quay(), Scenic.Plank(400, -220, 90, 380), Pic("ship-wheel #C08552", 400, 60, 720)], Friend(Captain, -150, Pose.Point, 1)),
            ("A hundred steel boxes! What's each one called?", "container", "container", "Stack them up!", null,
                () => [.. Quay(), .. InRows(20, 5, 315, 160, -60, -75).Select((at, i) => Container(i % 3 == 0 ? "#F08A3C" : i % 3 == 1 ? "#4F8FE8" : "#57B04A", at.X, at.Y, 305))], AsOne(Container("#FFC93C", 255, 315, 305), Pic(Duck, 570, 345, 250))),
            ("A long arm lifts them. What is it?", "crane", "crane", "Up, up, up!", "panda",
                () => [.. Quay(), Container("#F08A3C", 450, -310, 430)], AsOne(Pic("crane", 120, 80, 980), Scenic.Cord("#5B6B8C", 8, new(300, -215), new(435, -150), new(580, -215)))),
            ("Where's the island? What do we look at?", "map", "🗺️", "Left at the whale.", null,
                () => [.. Quay(), Friend(Captain, -650, Pose.Hold, 1, holds: "🧭")], AsOne(Pic("🗺️", 230, -20, 900), Pic(Duck, 230, 60, 250))),
            ("What's waving on the mast?", "flag", "🚩", "Hello, wind!", "rabbit", () => [Pic("sailing-ship", 230, -70, 940)], Pic("🚩", 290, 370, 330)),
            ("Where was my present made?", "factory", "🏭", "Round the corner!", "pip", () => [.. Quay(), Pic("🎁", -230, -160, 480)], AsOne(Pic("🏭", 430, 20, 800), Pic(Duck, 60, -270, 280))),
            ("The parcel is open! And what was in it?", "duck", Duck, "Quack! The biggest one for her!", "pip", () => [Pic("open-box", 180, -180, 760)], Pic(Duck, 180, 110, 800)),
        ];
        var book = SentenceBook.Whole;
        var cards = asked.OrderBy(a => a.Answer, StringComparer.Ordinal).ToArray();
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
            cardTransList = [.. cards.Select((a, i) => CardNode(a.Answer, 300, 250, 785, 265 - i % 3 * 275))],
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
            FewAtOnce.Of(part.cardTransList, atOnce: 3),
            .. part.cardTransList,
            Group("slot", 0, 0, 0, 0, Later("spark", Rocket(-440, 330, 1)), Later("missile9", Rocket(-440, 500, 1.6f))),
        ])).In(Mood.Night);

        static Node? Watches(string? who, Pose pose) => who is null ? null : Friend(who, -720, pose, who is "mouse" or "pip" ? 1.4f : 1.15f);

        // It bursts in the free sky at the left.
        static Node Rocket(float x, float size, float larger) => Group("rocket", 0, 0, 0, 0,
            Pic("firework #FFC93C", x, 230, size * .8f).Comes(1),
            Pic(larger > 1 ? Duck : "✨", x, 230, size * .5f).Comes(1.5f),
            Pic("🚀", x, -420, 150 * larger).Moves(x, 230, .05f, .9f).Leaves(1).Turned(45));
    }
}
