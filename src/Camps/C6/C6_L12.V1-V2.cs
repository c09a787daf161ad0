/*
 * Builds two exercises about finding the way in a street. Half, Strip, Ahead and Zebra draw a road
 * in perspective, while Corner, InTheRow and AtTheEnd turn a house into a spot that can be chosen,
 * together with the pieces for when it is found. V1 puts three such spots on each of its seven
 * pages, and the answer to a question is the name of one. V2 takes its answers from four direction
 * cards, and matches questions, views, cards and Mouse's walks by their position in several
 * arrays, so these have to change together.
 */
using static Kestova.Camps.CloseUps;
using static Kestova.Camps.Houses;

namespace Kestova.Camps;

// One street leads away from the child, so that Mouse's left is the child's left.
public sealed partial class C6_L12
{
    // How far it reaches to both sides at that height.
    static float Half(float y) => 70 - y * .65f;

    // A piece of it, from one part of its width to another: -1 is its left side, and 1 its right one.
    static string Strip(float x, float left, float right, float top, float bottom) =>
        $"M {Point(x + left * Half(top), -top)} L {Point(x + right * Half(top), -top)} L {Point(x + right * Half(bottom), -bottom)} L {Point(x + left * Half(bottom), -bottom)} Z";

    /// <summary>
    /// The pavement is a strip 1.25 times as wide as the road and comes first, so that the road
    /// lies on it. The dashes get longer on the way down (25, 45, 70, 100), and so do the gaps (35,
    /// 50, 70), which gives the street its depth.
    /// </summary>
    static Node Ahead(float x = 0) => AsOne(
    [
        Cut(Strip(x, -1.25f, 1.25f, 0, -560), 0, "#E3E9F1"), Cut(Strip(x, -1, 1, 0, -560), 0, "#8D97AB"),
        .. new[] { (-25, -50), (-85, -130), (-180, -250), (-320, -420) }.Select(line => Cut(Strip(x, -.03f, .03f, line.Item1, line.Item2), 0, "#FFFFFFC0")),
    ]);

    /// <summary>
    /// The outer stripes end at 3 * .29 + .09 = .96 of the half width, just inside the road, which
    /// ends at 1. Where Ahead is on the same page, both need the same x.
    /// </summary>
    static Node Zebra(float x, float top, float bottom) => AsOne(Enumerable.Range(-3, 7).Select(i => Cut(Strip(x, i * .29f - .09f, i * .29f + .09f, top, bottom), 0, Color.White)));

    // A house on the left corner, or on the right one.
    static Node Corner(string name, int side, string kind, Mood mood, params IReadOnlyList<IPiece?> found) =>
        Spot(name, side * 640, 70, 600, 560, MainStreet.Corner(side, kind, mood), [MainStreet.Corner(side, kind, mood), .. found]).Nearer(1.13f, -60);

    // One in a row of houses.
    static Node InTheRow(string name, string kind, float x, params IReadOnlyList<IPiece?> found) =>
        Spot(name, x, 10, 480, 460, MainStreet.House(kind, x, 510, Mood.Evening), [MainStreet.House(kind, x, 510, Mood.Evening), .. found]).Nearer(1.35f, -70);

    // And one where the street ends.
    static Node AtTheEnd(string name, Node house, params IReadOnlyList<IPiece?> found) => Spot(name, 0, 100, 260, 270, house, [house.Copy(), .. found]);

    static Node Mouse(float x, Pose pose, float size = 1, float y = -430, Sprite? holds = null) => Friend("mouse", x, pose, size, y, holds);

    // It comes from the door of the bakery to her nose.
    static Node Smell() => AsOne(new[] { 50f, -20, -90 }.Select((y, i) => Stroke($"M {Point(-430, -y)} Q {Point(-390, -y - 34)} {Point(-350, -y)} T {Point(-270, -y)} T {Point(-190, -y)}", 18, "#FFAA4D").Moves(60, 0, .2f + i * .2f, 1.5f)));

    /// <summary>
    /// The second text of a question must be the name of a spot in its page. The other two spots
    /// are wrong choices and get no extra pieces; those after the house in the right spot are what
    /// its discovery brings.
    /// </summary>
    public Node V1()
    {
        const Mood day = Mood.Day, evening = Mood.Evening, night = Mood.Night;
        // All but waves are needed twice: as the Mouse who stands in the page, and in Gone inside
        // the right spot, where another Mouse takes over. Calling Back or Mouse again in Gone
        // would make a new node, which isn't the one on the page.
        Node waits = Back(-390, 1.45f, -450), sniffs = Back(0), waves = Mouse(0, Pose.Wave), walks = Mouse(-770, Pose.Walk, 1.1f).FacingRight(),
            looks = Mouse(0, Pose.Eyes), asks = Back(-330, 1.05f), hurries = Mouse(0, Pose.Run, 1);
        static Node Station() => House("station", 0, 302, 0);
        static Node Small(string kind, Mood mood) => MainStreet.House(kind, 0, 260, mood, -15);
        // The places have to bear out the sentences: the park is between two houses because the
        // spots stand at -400, 140 and 680, and the hospital is the last on the right because its
        // 670 comes after -860, -350 and 160.
        return By(new C6_L12_V1(), () => AskOnPages(Place.Hills, "mouse",
            new("Where is the station? Go straight ahead to the end!", "station", MainStreet.Crossing(day,
                Corner("shop", -1, MainStreet.Bakery, day), Corner("post office", 1, MainStreet.PostOffice, day),
                Spot("station", 0, 130, 440, 440, House("station", 0, 530, -125), House("station", 0, 530, -125), Gone(waits),
                    Pic("🚂", 0, 60, 130).Floating().Moves(100, -210, .1f, 1.2f).Grows(4.5f, .1f, 1.2f), Mouse(-390, Pose.Cheer, 1.2f)),
                waits), "That's where the trains are."),
            new("The first house on the left smells of bread.", "shop", MainStreet.Crossing(day,
                AtTheEnd("bank", Small(MainStreet.Bank, day)), Corner("post office", 1, MainStreet.PostOffice, day),
                Corner("shop", -1, MainStreet.Bakery, day, Gone(sniffs), Smell(), Friend("👨🏻‍🍳", -330, Pose.Wave, .95f, -430), Mouse(60, Pose.Carry, 1, holds: "🥖")), sniffs), "Warm bread for me, please!"),
            new("What is opposite the shop?", "post office", MainStreet.Crossing(day,
                AtTheEnd("cinema", Small(MainStreet.Cinema, day)), Corner("shop", -1, MainStreet.Bakery, day),
                Corner("post office", 1, MainStreet.PostOffice, day, Friend("bear", 420, Pose.Hold, 1.05f, -430, "✉️", "peaked-cap"),
                    Pic("✉️", 560, 60, 170).Moves(200, 400, .1f, 1.2f), Pic("✉️", 560, 60, 170).Moves(760, 420, .5f, 1.2f)), waves), "Hello, Mr Postman!"),
            new("Go on! It's between two houses, and it's green.", "park", View(Place.Hills, evening, 1.2f, 0, 30,
                [
                    .. MainStreet.Across(evening), InTheRow("first house", MainStreet.Bakery, -400), InTheRow("second house", MainStreet.Clocks, 680),
                    InTheRow("park", MainStreet.Park, 140, Gone(walks), Friend("🦆", 230, Pose.Wave, .85f, -400), Mouse(-170, Pose.Bow, 1.1f).FacingRight()), walks,
                ]), "Quack! A duck says hello."),
            new("Look across the street from the park.", "bank", MainStreet.Crossing(evening,
                AtTheEnd("cinema", Small(MainStreet.Cinema, evening)), Corner("park", -1, MainStreet.Park, evening),
                Corner("bank", 1, MainStreet.Bank, evening, Gone(looks), Mouse(0, Pose.Shrug),
                    AsOne(Enumerable.Range(0, 5).Select(i => Pic("🪙", 650, -130, 150).Moves(850 - i * 140, -330 + i % 2 * 60, .1f + i * .2f, .7f).Turns(360, .1f + i * .2f, .7f)))),
                looks), "Coins, but no cheese."),
            new("It's the last one on the right.", "hospital", View(Place.Hills, evening, 1.2f, 0, 30,
                [
                    .. MainStreet.Across(evening), MainStreet.House(MainStreet.Cottage, -860, 510, evening), InTheRow("cinema", MainStreet.Cinema, -350), InTheRow("post office", MainStreet.PostOffice, 160),
                    InTheRow("hospital", MainStreet.Hospital, 670, Gone(asks), Friend("👩🏻‍⚕️", 470, Pose.Beckon, 1.05f, -430), Mouse(70, Pose.Dance, 1.1f)), asks,
                ]), "No, thank you. I feel fine."),
            new("I have no time for films today. What am I walking past?", "cinema", MainStreet.Crossing(night,
                AtTheEnd("station", Station().Lit("#A6ADDC")), Corner("hospital", 1, MainStreet.Hospital, night),
                Corner("cinema", -1, MainStreet.Cinema, night, Gone(hurries),
                    AsOne(Box(-640, 60, 580, 680, 16, "#FFE37A", "#FFC73F"), Box(-640, 60, 530, 630, 8, "#4A2F8F", "#2B1B5C"), Oval(-640, 130, 420, 420, "#FFF3C4"), Pic("🐈", -640, 20, 500)).Comes(.1f),
                    Mouse(60, Pose.Head).Feels(Feeling.Scared)), hurries), "A giant cat is looking at me!")));
    }

    // Signs hang over the road, and she stands under them.
    public Node V2()
    {
        (string Line, string Answer, Node Seen)[] asked =
        [
            ("Turn towards the cake shop, Mouse!", "left", MainStreet.Crossing(Mood.Day, MainStreet.Corner(-1, MainStreet.Cakes), MainStreet.Corner(1, MainStreet.Bank))),
            ("The bridge is in front of her. Over the river!", "straight ahead", View(Place.Hills, 1.2f, 0, 30,
                [
                    Flat("water", 0, -60, 2400, 300, "#5FB4F5", 0), .. MainStreet.Across(),
                    Cut("M -110 -110 L 110 -110 L 330 225 L -330 225 Z", 8, "#C08552", "#A56B3D"), AsOne(Enumerable.Range(0, 7).Select(i => Flat("plank", 0, 85 - i * 46, 250 + i * 62, 8, "#8A5A3C", 4))),
                    AsOne(Stroke("M -110 -180 L -340 110", 24, "#8A5A3C"), Stroke("M 110 -180 L 340 110", 24, "#8A5A3C")),
                    // There are bridges to both sides, too.
                    Pic("scenery/stone bridge", -690, -80, 540), Pic("scenery/stone bridge", 690, -80, 540),
                    Pic("🐟", -400, -30, 170).Bobs(0, 120, .5f),
                ])),
            ("Walk on the sunny side!", "right", MainStreet.Crossing(Mood.Day, MainStreet.Corner(-1, MainStreet.Cakes), MainStreet.Corner(1, MainStreet.Park),
                Cut("M -1000 -400 L -310 -300 L -60 -110 L -30 -70 L -420 560 L -1000 560 Z", 0, "#2C3A7A48"), Pic("soft light", 560, 120, 1300), Pic("☀️", 800, 350, 290), Pic("🌻", 420, -60, 330))),
            ("Wrong street, Mouse! Go back!", "turn round", MainStreet.Crossing(Mood.Evening, MainStreet.Corner(-1, MainStreet.Cottage, Mood.Evening), MainStreet.Corner(1, MainStreet.Bank, Mood.Evening), Pic("🐈", 420, -250, 210))),
            ("\"It's on the [right],\" says the baker. There is flour on his finger.", "right", View(Place.Hills, 1.2f, 0, 30,
                [.. MainStreet.Across(), MainStreet.House(MainStreet.Cottage, -700, 530), MainStreet.House(MainStreet.Bakery, -150, 530),
                    MainStreet.House(MainStreet.Clocks, 400, 530), MainStreet.House(MainStreet.Cakes, 950, 530), Friend("👨🏻‍🍳", -560, Pose.Point, .72f, -410).FacingRight()])),
            ("It's five to three! Turn towards the shop with the clock.", "left", MainStreet.Crossing(Mood.Day, MainStreet.Corner(-1, MainStreet.Clocks), MainStreet.Corner(1, MainStreet.Cinema))),
            ("Don't turn! Follow your whiskers to the big red door.", "straight ahead", MainStreet.Crossing(Mood.Evening, MainStreet.Corner(-1, MainStreet.PostOffice, Mood.Evening), MainStreet.Corner(1, MainStreet.Hospital, Mood.Evening),
                SideDoor(-1), SideDoor(1), RedDoor())),
            ("She's at the zoo, and the lion is smiling. Wrong way!", "turn round", View(Place.Zoo, Mood.Night, 1.3f, 0, 100, [.. MainStreet.Across(Mood.Night), Friend("🐧", -600, Pose.Wave, .82f, -330).FacingRight(), Friend("🦁", 600, Pose.Wave, .82f, -330).Feels(Feeling.Happy)])),
        ];
        // The side doors are red too, so it's the size that tells them from the big one: 184 by
        // 280 here, against 250 by 350 in RedDoor, which Sized brings to 225 by 315.
        static Node SideDoor(int side) => AsOne(Box(side * 640, -72, 220, 300, 16, Color.White), Box(side * 640, -76, 184, 280, 12, Color.Red, Color.Red.Darker(.2f)), Oval(side * 640 - 62, -90, 26, 26, Color.Yellow));
        // It fills the end of the street.
        static Node RedDoor() => AsOne(
            Cut("M -330 -330 L 0 -500 L 330 -330 Z", 12, "#B5533C", "#8E3D2C"), Box(0, 115, 600, 440, 12, "#FFE9C9", "#EBCFA2"), Box(-125, 70, 290, 370, 20, Color.White),
            Box(-125, 66, 250, 350, 16, Color.Red, Color.Red.Darker(.2f)), Oval(-215, 40, 34, 34, Color.Yellow),
            Box(170, 160, 150, 170, 10, "#FFF0A8", "#FFC65C").Edged(12, Color.White), Pic("🧀", -125, 160, 130)).Sized(.9f).At(0, -60);
        // The Mouse who waits and those who leave share these values, so that a walk starts where
        // she stood. They have to be constants, because a static local function such as Walks
        // can't use the variables around it.
        const float x = 0, y = -410, size = 1.3f;
        (string Name, Sprite Picture, float X)[] ways = [("left", "⬅️", -429), ("straight ahead", "⬆️", -143), ("turn round", "↩️", 143), ("right", "➡️", 429)];
        // A way's name is its key: it becomes the identifier of a card, and an answer in asked has
        // to match one of the four names exactly.
        var part = new C6_L12_V2
        {
            cards = [.. ways.Select(w => new Card { _identifier = w.Name, _sprite = w.Picture })],
            problems = [.. asked.Select(a => Ask(a.Line, a.Answer))],
        };
        // Made in the order of ways, like the cards above, so that one index means the same way in
        // both lists. The cards are 282 wide and stand 286 apart, which leaves 4 between
        // neighbours.
        part.cardTransList = [.. ways.Select(w =>
        {
            var card = CardNode(w.Name, 282, 150, w.X, 430);
            card["face"]["Image"].Fill(24).At(0, 20);
            return card.With(Text(w.Name, 37, 0, -48, 276, weight: 800));
        })];
        var waits = Back(x, size, y);
        // She goes where the answer sends her.
        static Node Walks() => Mouse(x, Pose.Walk, size, y);
        // One walk for each way, in the order of ways, because Zip pairs them by position.
        // Straight ahead she rises to -130 and shrinks to half, as if going far away; to turn
        // round she stands, runs from .6 on and grows to 1.15, as if coming nearer.
        Node[] goes =
        [
            Walks().Moves(-420, y, .1f, 1.6f), Walks().FacingRight().Moves(0, -130, .1f, 2).Grows(.5f, .1f, 2),
            Mouse(x, Pose.Stand, size, y).FacingRight().Does(Pose.Run, .6f).Grows(1.15f, .6f, 1.2f), Walks().FacingRight().Moves(420, y, .1f, 1.6f),
        ];
        // And there somebody meets her.
        Node[] meets =
        [
            Friend("panda", -770, Pose.Hold, 1, y, "🍰"), Pic("🦆", 380, 0, 250).Comes(.5f),
            Friend("pip", 770, Pose.Wave, 1, y), Friend("snail", 640, size: 1.2f, y: y), Friend("owl", 780, Pose.Hold, 1, y, "⏰"),
            Friend("fox", -770, Pose.Wave, 1, y), Pic("🧀", -112, 84, 120).Moves(180, -140, 1.6f, .4f), Pic("❤️", 620, 300, 180).Comes(.8f),
        ];
        // The eight in meets follow the order of asked: the third, Pip at 770, belongs to the
        // sunny side on the right. Copies are made, 32 in all, so that no two walks share a node.
        goes = [.. goes.Select(mouse => Group("way", 0, 0, 0, 0, Group("met", 0, 0, 0, 0, [new TurnsWithQuestions(), .. meets.Select(met => Later(met.Copy()))]), mouse))];
        // The walks must be wrapped before this loop, since the same groups go into the changes
        // and into the scene. Zip stops at the shorter list without an error, so a fifth way
        // without a walk would get no change.
        foreach (var (way, mice) in ways.Zip(goes)) part.Changes(way.Name, new() { Waits = waits, Does = Later(mice), Stays = false });
        // The views in seen follow the order of asked, as the visitors in met do, and both groups
        // have a TurnsWithQuestions to keep them in step.
        return On(Place.Street, Scene(part, [Group("seen", 0, 0, World.Width, World.Height, [new TurnsWithQuestions(), .. asked.Select(a => Later(a.Seen))]), Box(0, 500, 2000, 30, 0, "#D8DEE8", "#8E9AAF"), .. part.cardTransList, waits, .. goes]));
    }
}
