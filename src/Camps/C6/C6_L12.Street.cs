using static Kestova.Camps.Houses;
using static Kestova.Camps.Ways;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// One street leads away from the child, so that Mouse's left is the child's left.
public sealed partial class C6_L12
{
    // How far it reaches to both sides at that height.
    static float Half(float y) => 70 - y * .65f;

    // A piece of it, from one part of its width to another: -1 is its left side, and 1 its right one.
    static string Strip(float x, float left, float right, float top, float bottom) =>
        $"M {Point(x + left * Half(top), -top)} L {Point(x + right * Half(top), -top)} L {Point(x + right * Half(bottom), -bottom)} L {Point(x + left * Half(bottom), -bottom)} Z";

    static Node Ahead(float x = 0) => AsOne(
    [
        Cut(Strip(x, -1.25f, 1.25f, 0, -560), 0, "#E3E9F1"), Cut(Strip(x, -1, 1, 0, -560), 0, "#8D97AB"),
        .. new[] { (-25, -50), (-85, -130), (-180, -250), (-320, -420) }.Select(line => Cut(Strip(x, -.03f, .03f, line.Item1, line.Item2), 0, "#FFFFFFC0")),
    ]);

    static Node Zebra(float x, float top, float bottom) => AsOne(Enumerable.Range(-3, 7).Select(i => Cut(Strip(x, i * .29f - .09f, i * .29f + .09f, top, bottom), 0, Color.White)));

    static Node Along(float x, params IEnumerable<IPiece?> with) => View(new(Place.Hills), 1.2f, x * .3f, 30, [Ahead(x), .. with]);

    static Node Asked(string name, Sprite picture, float x, float size, float y, params IReadOnlyList<IPiece?> found) =>
        Spot(name, x, y + size * .47f, size * .95f, size * .95f, House(picture, x, size, y), [House(picture, x, size, y), .. found]);

    static Node Mouse(float x, Pose pose, float size = 1, float y = -430, Sprite? holds = null) => Friend("mouse", x, pose, size, y, holds);

    static Node Green(float x, float size) => AsOne(Near("linden", x - size * .2f, -330 + size * .45f, size), Pic("bench", x + size * .2f, -330 + size * .12f, size * .45f).Floating());

    public Node V1()
    {
        Node waits = Mouse(0, Pose.Hold, holds: "🗺️"), sniffs = Mouse(0, Pose.Nose), waves = Mouse(0, Pose.Wave), walks = Mouse(-640, Pose.Walk, 1.2f).FacingRight(), looks = Mouse(0, Pose.Eyes), asks = Mouse(-480, Pose.Think, 1.4f), hurries = Mouse(0, Pose.Run, 1);
        static Node Gone(Node who) => new() { With = { new Instead { of = who } } };
        return By(new C6_L12_V1(), () => AskOnPages(Place.Hills, "mouse",
            new("Where is the station? Go straight ahead to the end!", "station", Along(0,
                Asked("station", "station", 0, 330, -10, Gone(waits), Pic("🚂", 0, 60, 110).Floating().Moves(0, -170, .1f, 1.2f).Grows(4.5f, .1f, 1.2f), Mouse(-290, Pose.Jump, .9f)),
                Asked("shop", Shop, -640, 520, -330), Asked("post office", PostOffice, 640, 520, -330), waits), "That's where the trains are."),
            new("The first house on the left smells of bread.", "shop", Along(60,
                Asked("bank", Bank, -290, 300, -70),
                Asked("post office", PostOffice, 690, 500, -330),
                Asked("shop", Shop, -580, 600, -340, Gone(sniffs), Friend("👨🏻‍🍳", -230, Pose.Wave, .75f, -430), Mouse(130, Pose.Carry, 1, holds: "🥖")), sniffs), "One small roll, please!"),
            new("What is opposite the shop?", "post office", View(new(Place.Hills, Mood.Evening), 1.2f, 0, 30, Ahead(-40),
                Asked("cinema", Cinema, 300, 290, -60),
                Asked("shop", Shop, -700, 540, -330),
                Asked("post office", PostOffice, 590, 600, -340, Gone(waves), Friend("bear", 330, Pose.Hold, .85f, -430, "✉️", "peaked-cap"), Mouse(-40, Pose.Cheer),
                    Pic("✉️", 590, 100, 130).Floating().Moves(200, 400, .1f, 1.2f), Pic("✉️", 590, 100, 130).Floating().Moves(460, 440, .5f, 1.2f)), waves), "Hello, Mr Postman!"),
            new("Go on! It's on the right, between two houses, and it's green.", "park", Street(
                [
                    walks,
                    Asked("first house", "🏠", -170, 470, -330),
                    Spot("park", 290, -90, 420, 520, Green(290, 560), Gone(walks), Green(290, 560), Friend("🦆", 160, Pose.Wave, .8f, -430), Mouse(-560, Pose.Bow, 1.1f).FacingRight()),
                    Asked("second house", "🏡", 750, 450, -330),
                ]), "Quack! A duck says hello."),
            new("Look across the street from the park.", "bank", Along(-60,
                Asked("cinema", Cinema, -330, 270, -60),
                Spot("park", 650, -90, 460, 520, Green(650, 600)),
                Asked("bank", Bank, -670, 560, -340, Gone(looks), Mouse(-60, Pose.Shrug), AsOne(Enumerable.Range(0, 4).Select(i => Pic("🪙", -560, -200, 130).Floating().Moves(-330 + i * 150, -300 + i % 2 * 60, .1f + i * .2f, .7f).Turns(360, .1f + i * .2f, .7f)))), looks), "Coins, but no cheese."),
            new("It's the last one on the right.", "hospital", Along(-330,
                asks,
                Asked("hospital", Hospital, -90, 300, 10, Gone(asks), Friend("👩🏻‍⚕️", 20, Pose.Beckon, .9f, -430), Mouse(-480, Pose.Dance, 1.4f)),
                Asked("post office", PostOffice, 270, 400, -150), Asked("second house", "🏡", 720, 500, -340)), "No, thank you. I feel fine."),
            new("Mouse has no time for films today. What does she walk past?", "cinema", View(new(Place.Hills, Mood.Night), 1.2f, 0, 30, Ahead(60),
                Asked("station", "station", 60, 260, -10),
                Asked("hospital", Hospital, 700, 520, -330),
                Asked("cinema", Cinema, -560, 620, -340, Gone(hurries), Pic("🐱", -560, 160, 360).Floating().Moves(-560, 350, .1f, .5f), House(Cinema, -560, 620, -340), Mouse(60, Pose.Head).Feels(Feeling.Scared)), hurries), "A giant cat is looking at me!")));
    }

    public Node V2()
    {
        static Node Seen(Backdrop place, params IEnumerable<IPiece?> with) => View(place, 1.2f, 0, 30, with);
        (string Line, string Answer, Node Seen)[] asked =
        [
            ("\"Go straight ahead and turn left!\" Mouse is at the corner now.", "left", Seen(new(Place.Hills),
                Ahead(), Flat("corner", 0, -60, 2000, 190, "#8D97AB", 0),
                House(Shop, -480, 420, 35), House(Bank, 480, 420, 35))),
            ("The bridge is right in front of her. Over the river!", "straight ahead", Seen(new(Place.Hills),
                Ahead(), Flat("water", 0, -90, 2000, 240, "#5FB4F5", 0),
                Cut(Strip(0, -1.5f, 1.5f, 60, -240), 0, "#C08552"), AsOne(Enumerable.Range(0, 6).Select(i => Cut(Strip(0, -1.5f, 1.5f, 40 - i * 50, 34 - i * 50), 0, "#8A5A3C"))),
                Pic("🐟", -520, -90, 190).Floating().Bobs(0, 130, .5f))),
            ("Walk on the sunny side!", "right", Seen(new(Place.Hills),
                Ahead(), Near("linden", -420, 60, 620), Box(-490, 0, 1000, 1100, 0, "#2F3F6B70"),
                Pic("☀️", 480, 260, 330).Floating(), Pic("🌻", 430, -60, 380).Floating())),
            ("Oh! This road ends at a wall.", "turn round", Seen(new(Place.Hills),
                Ahead(), AsOne(InRows(28, 7, 284, 176, 0, 110).Select(at => Pic("🧱", at.X, at.Y, 330).Floating())), Friend("🐈", 330, Pose.Sit, .8f, 430).Floating())),
            ("\"It's on the right,\" says the baker. There is flour on his finger.", "right", Seen(new(Place.Shop),
                Friend("👨🏻‍🍳", 60, Pose.Point, .8f, -400).FacingRight(), Pic("🥖", 500, 60, 330).Floating())),
            ("It's five to three! Turn to the arm with the watch.", "left", Seen(new(Place.Street),
                Box(-430, -330, 150, 520, 60, "#F7C8A8"), Box(430, -330, 150, 520, 60, "#F7C8A8"), Pic("🤚🏻", -430, 60, 400).Floating(), Pic("✋🏻", 430, 60, 400).Floating(), Pic("⌚", -430, -190, 260).Floating())),
            ("Don't turn! Follow your whiskers to the big red door.", "straight ahead", Seen(new(Place.Hills, Mood.Evening),
                Ahead(), House("🏠", -520, 360, -60), Box(0, 150, 560, 420, 20, "#FFE9C9", "#EBCFA2"), Cut("M -330 -340 L 0 -520 L 330 -340 Z", 12, "#B5533C"), Box(0, 100, 210, 310, 20, Color.Red, Color.Red.Darker(.15f)), Oval(66, 90, 30, 30, Color.Yellow), Pic("🧀", 0, 100, 110).Floating())),
            ("She is at the zoo, and the lion smiles. Wrong way!", "turn round", Seen(new(Place.Zoo), Friend("🦁", 130, Pose.Wave, 1.1f, -400).Feels(Feeling.Happy))),
        ];
        const float x = -330, y = -440;
        Node[] mouse = [.. new (Pose Pose, Feeling Feeling)[]
        {
            (Pose.Think, Feeling.None), (Pose.PointUp, Feeling.None), (Pose.Eyes, Feeling.Happy), (Pose.Head, Feeling.Surprised), (Pose.Listen, Feeling.None), (Pose.Beg, Feeling.Worried), (Pose.Nose, Feeling.Hungry), (Pose.Ears, Feeling.Scared),
        }.Select(m => Mouse(x, m.Pose, 1.1f, y).Feels(m.Feeling))];
        (string Name, Sprite Picture, float X, float Y)[] ways = [("left", "⬅️", -790, -40), ("straight ahead", "⬆️", 0, 410), ("right", "➡️", 790, -40), ("turn round", "↩️", 130, -255)];
        var part = new C6_L12_V2
        {
            cards = [.. ways.Select(w => new Card { _identifier = w.Name, _sprite = w.Picture })],
            problems = [.. asked.Select(a => Ask(a.Line, a.Answer))],
        };
        part.cardTransList = [.. ways.Select(w =>
        {
            var card = CardNode(w.Name, 310, 210, w.X, w.Y);
            card["face"]["Image"].Fill(30).At(0, 26);
            return card.With(Text(w.Name, 42, 0, -72, 300, weight: 800));
        })];
        var waits = Group("mouse", 0, 0, 0, 0, [new TurnsWithQuestions(), .. mouse.Select(Later)]);
        // She goes where the answer sends her.
        static Node Runs() => Mouse(x, Pose.Run, 1.1f, y);
        Node[] goes =
        [
            Runs().Moves(-1300, y, .1f, 1.1f), Runs().FacingRight().Moves(0, -60, .1f, 1.3f).Grows(.3f, .1f, 1.3f), Runs().FacingRight().Moves(1300, y, .1f, 1.3f),
            Mouse(x, Pose.Stand, 1.1f, y).Turns(360, .1f, .8f).Does(Pose.Run, .9f).Moves(x, -1300, .9f, .8f).Grows(1.6f, .9f, .8f),
        ];
        foreach (var (way, mice) in ways.Zip(goes)) part.Changes(way.Name, new() { Waits = waits, Does = Later(mice), Stays = false });
        return On(Place.Street, Scene(part, [Group("seen", 0, 0, World.Width, World.Height, [new TurnsWithQuestions(), .. asked.Select(a => Later(a.Seen))]), waits, .. part.cardTransList, .. goes]));
    }

    // Two places near Mouse, and two far away. On the hill behind them a town grows.
    public Node V8()
    {
        const float street = -170;
        (string Name, Sprite Mark, float X, float Y, float Size, float MarkX, float MarkY, float MarkSize)[] spots =
        [
            ("bench", "bench", street - 480, -180, 310, -860, -290, 210), ("clock", "clock-tower", street + 480, -180, 310, 545, -150, 360),
            ("tree", "🌳", street - 250, 70, 200, -590, 90, 260), ("fountain", "⛲", street + 250, 70, 200, 270, 60, 210),
        ];
        (string Name, Sprite Picture)[] houses =
        [
            ("bank", Bank), ("cinema", Cinema), ("hospital", Hospital), ("post office", PostOffice), ("shop", Shop), ("station", "station"),
        ];
        var fresh = Group("fresh houses", 0, 0, 0, 0);
        Node House(int i) => Group(houses[i].Name, 710 + i % 2 * 166, 220 - i / 2 * 190, 162, 162,
            new Shape { Color = Color.Clear }, new Node("picture") { With = { new Picture(houses[i].Picture) { Touchable = false } } }.Fill(), WrongSign(120));
        var part = new C6_L12_V8
        {
            DragParentTrans = fresh,
            DragItemTranStore = [.. houses.Select((_, i) => Later(House(i)))],
            dragItemList = [.. houses.Select((_, i) => House(i))],
        };
        part.dragItems = [.. houses.Select(h => new Card { _identifier = h.Name })];
        PlacesFor(part,
        [.. spots.Select(s => Group(s.Name, s.X, s.Y, s.Size, s.Size,
            new Shape { Color = Color.White.Fade(.6f), Radius = 40, Border = 8, BorderColor = Color.White }))]);
        part.problems =
        [
            Ask("The shop is near Mouse, on the left.", "shop,bench"), Ask("The cinema is far away, next to the tree.", "cinema,tree"),
            Ask("Put the bank opposite the bench.", "bank,clock"), Ask("The hospital is far, on the right.", "hospital,fountain"),
            Ask("The station is opposite the fountain.", "station,tree"),
            Ask("Go straight ahead! The post office is at the far end, on the right.", "post office,fountain"),
            Ask("Mouse can read the clock from here. The bank is beside it.", "bank,clock"),
            Ask("A film, please, but near, and somewhere to sit!", "cinema,bench"),
            Ask("The hospital isn't on the right, and it isn't near.", "hospital,tree"),
            Ask("Mouse needs bread. \"It's on the right, very near!\" says Owl.", "shop,clock"),
        ];
        IEnumerable<Node> Town(float x, float y, float step, int columns) => part.problems.Zip(InRows(10, columns, step, step, x, y), (problem, at) =>
            Pic(houses.First(h => problem._answer.StartsWith(h.Name)).Picture, at.X, at.Y, step - 6).Floating());
        return WithCounter(
            On(Place.Hills,
                Scene(part,
                [
                    Group("scenery", 0, 0, World.Width, World.Height, Landscape(new(Place.Hills), 1.2f, 0, 30), Oval(street, 110, 1500, 400, "#B7E3A0", "#8FCF7C"), Ahead(street)),
                    .. Town(street, 0, 104, 10).Select((house, i) => Named($"house {i}", house.At(house.Position.X, 138 + 200 * MathF.Sqrt(1 - MathF.Pow((house.Position.X - street) / 750, 2)))).With(answer: i + 1)),
                    .. spots.Select(s => Pic(s.Mark, s.MarkX, s.MarkY, s.MarkSize).Floating()),
                    .. part.slotItemList,
                    Mouse(street, Pose.Wave, .85f),
                    Panel("shelf", 793, 30, 344, 600, "#FFF6E0"),
                    .. part.DragItemTranStore,
                    .. part.dragItemList,
                    fresh,
                ])),
            part,
            View(new(Place.Hills, Mood.Evening), 1.2f, 0, 30,
            [
                Oval(0, 60, 1900, 440, "#C9A6A0", "#9C8A7A"), Ahead(), .. Town(0, 130, 250, 5),
                Friend("fox", -760, Pose.Cheer, .95f, -430), Friend("panda", 760, Pose.Cheer, .95f, -430), Friend("snail", 330, size: .7f, y: -430), Mouse(0, Pose.Dance, 1.05f),
            ])).Ends("mouse", "What a nice town! And I know the way.");
    }
}
