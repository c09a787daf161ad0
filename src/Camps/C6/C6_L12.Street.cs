/*
 * Builds three street quizzes about the way through a town and returns each as a finished node. V1
 * asks for a place in a picture of the street, V2 for one of four direction signs, and V8 has
 * houses dragged to empty plots. The small methods before V1 draw perspective strips of road and
 * wrap places and Mouse. V2 and V8 first fill the arrays of their quiz part and only then build
 * the scene, because the scene takes cards and slots out of those arrays. Answers are matched as
 * text to the names of cards and places, and lists of pictures run in the order of the questions,
 * so a new question needs an entry in each list beside it.
 */
using static Kestova.Camps.CloseUps;
using static Kestova.Camps.Houses;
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

    /// <summary>
    /// The pale strip comes first and is a quarter wider, so that it shows as an edge on both sides
    /// of the dark one; the other way round it would cover the road. Heights are scene heights, 0
    /// far off and -560 near, and Strip turns the sign for the path. Half(0) is 70 and Half(-560)
    /// is 434, so the road opens from 140 wide to 868. The dashes grow from 25 to 100 long as they
    /// come nearer, which keeps the perspective.
    /// </summary>
    static Node Ahead(float x = 0) => AsOne(
    [
        Cut(Strip(x, -1.25f, 1.25f, 0, -560), 0, "#E3E9F1"), Cut(Strip(x, -1, 1, 0, -560), 0, "#8D97AB"),
        .. new[] { (-25, -50), (-85, -130), (-180, -250), (-320, -420) }.Select(line => Cut(Strip(x, -.03f, .03f, line.Item1, line.Item2), 0, "#FFFFFFC0")),
    ]);

    /// <summary>
    /// The second number of Range is a count, so i runs from -3 to 3 and gives seven stripes. Their
    /// middles are .29 of the half width apart and each is .18 wide, which leaves gaps of .11. The
    /// outermost edge is 3 * .29 + .09 = .96, just inside the road's 1. Since Strip scales these
    /// parts with the height, the stripes spread towards the child as the road does.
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

    /// <summary>
    /// Hands everything on to Friend by position, so size has to stay before y. Left out, y is
    /// -430, the height at which most of the friends on these pages are placed too, so that they
    /// share one ground. On a road from Ahead at x 0 the half width there is 70 + 430 * .65 =
    /// 349.5, so -330 is still just on its left edge.
    /// </summary>
    static Node Mouse(float x, Pose pose, float size = 1, float y = -430, Sprite? holds = null) => Friend("mouse", x, pose, size, y, holds);

    // It comes from the door of the bakery to her nose.
    static Node Smell() => AsOne(new[] { 50f, -20, -90 }.Select((y, i) => Stroke($"M {Point(-430, -y)} Q {Point(-390, -y - 34)} {Point(-350, -y)} T {Point(-270, -y)} T {Point(-190, -y)}", 18, "#FFAA4D").Moves(60, 0, .2f + i * .2f, 1.5f)));

    /// <summary>
    /// Seven pages, each with a question, the name of the right place, the picture and the words
    /// that follow. The name must equal the one given to AtTheEnd, Corner or InTheRow on the same
    /// page. Only the right place gets extra pieces to show when it is found. Where these bring a
    /// second Mouse, Gone gets the very node that stands on the page, or there would be two of her;
    /// at the post office she just goes on waving, so there is no Gone.
    /// </summary>
    public Node V1()
    {
        // Three pages are by day, three in the evening and the last at night. The hour goes to the
        // crossing or view and again to the houses on it, so a change of hour has to be made in
        // all these places on a page. Station takes no mood, which is why the night page tints it
        // with Lit.
        const Mood day = Mood.Day, evening = Mood.Evening, night = Mood.Night;
        Node waits = Mouse(0, Pose.Hold, holds: "🗺️"), sniffs = AsOne(Smell(), Mouse(0, Pose.Nose)), waves = Mouse(0, Pose.Wave), walks = Mouse(-720, Pose.Walk, 1.15f).FacingRight(), looks = Mouse(0, Pose.Eyes), asks = Mouse(-330, Pose.Think, 1.05f), hurries = Mouse(0, Pose.Run, 1);
        static Node Station() => House("station", 0, 302, 0);
        static Node Small(string kind, Mood mood) => MainStreet.House(kind, 0, 260, mood, -15);
        return By(new C6_L12_V1(), () => AskOnPages(Place.Hills, "mouse",
            new("Where is the station? Go straight ahead to the end!", "station", MainStreet.Crossing(day,
                AtTheEnd("station", Station(), Gone(waits), Pic("🚂", 0, 60, 110).Floating().Moves(60, -210, .1f, 1.2f).Grows(4.5f, .1f, 1.2f), Mouse(-330, Pose.Cheer, .95f)),
                Corner("shop", -1, MainStreet.Bakery, day), Corner("post office", 1, MainStreet.PostOffice, day), waits), "That's where the trains are."),
            new("The first house on the left smells of bread.", "shop", MainStreet.Crossing(day,
                AtTheEnd("bank", Small(MainStreet.Bank, day)), Corner("post office", 1, MainStreet.PostOffice, day),
                Corner("shop", -1, MainStreet.Bakery, day, Gone(sniffs), Friend("👨🏻‍🍳", -330, Pose.Wave, .95f, -430), Mouse(60, Pose.Carry, 1, holds: "🥖")), sniffs), "Warm bread for me, please!"),
            new("What is opposite the shop?", "post office", MainStreet.Crossing(day,
                AtTheEnd("cinema", Small(MainStreet.Cinema, day)), Corner("shop", -1, MainStreet.Bakery, day),
                Corner("post office", 1, MainStreet.PostOffice, day, Friend("bear", 420, Pose.Hold, 1.05f, -430, "✉️", "peaked-cap"),
                    Pic("✉️", 560, 60, 170).Floating().Moves(200, 400, .1f, 1.2f), Pic("✉️", 560, 60, 170).Floating().Moves(760, 420, .5f, 1.2f)), waves), "Hello, Mr Postman!"),
            new("Go on! It's on the right, between two houses, and it's green.", "park", View(new(Place.Hills, evening), 1.2f, 0, 30,
                [
                    .. MainStreet.Across(evening), MainStreet.House(MainStreet.Cakes, -710, 510, evening),
                    InTheRow("first house", MainStreet.Cottage, -200), InTheRow("second house", MainStreet.Clocks, 820),
                    InTheRow("park", MainStreet.Park, 310, Gone(walks), Friend("🦆", 360, Pose.Wave, .85f, -400), Mouse(-40, Pose.Bow, 1.1f).FacingRight()), walks,
                ]), "Quack! A duck says hello."),
            new("Look across the street from the park.", "bank", MainStreet.Crossing(evening,
                AtTheEnd("cinema", Small(MainStreet.Cinema, evening)), Corner("park", 1, MainStreet.Park, evening),
                Corner("bank", -1, MainStreet.Bank, evening, Gone(looks), Mouse(0, Pose.Shrug), AsOne(Enumerable.Range(0, 5).Select(i => Pic("🪙", -650, -130, 150).Floating().Moves(-850 + i * 140, -330 + i % 2 * 60, .1f + i * .2f, .7f).Turns(360, .1f + i * .2f, .7f)))), looks), "Coins, but no cheese."),
            new("It's the last one on the right.", "hospital", View(new(Place.Hills, evening), 1.2f, 0, 30,
                [
                    .. MainStreet.Across(evening), MainStreet.House(MainStreet.Cottage, -765, 510, evening), InTheRow("cinema", MainStreet.Cinema, -255), InTheRow("post office", MainStreet.PostOffice, 255),
                    InTheRow("hospital", MainStreet.Hospital, 765, Gone(asks), Friend("👩🏻‍⚕️", 560, Pose.Beckon, 1.05f, -430), Mouse(160, Pose.Dance, 1.1f)), asks,
                ]), "No, thank you. I feel fine."),
            new("Mouse has no time for films today. What does she walk past?", "cinema", MainStreet.Crossing(night,
                AtTheEnd("station", Station().Lit("#A6ADDC")), Corner("hospital", 1, MainStreet.Hospital, night),
                Corner("cinema", -1, MainStreet.Cinema, night, Gone(hurries),
                    AsOne(Box(-640, 60, 580, 680, 16, "#FFE37A", "#FFC73F"), Box(-640, 60, 530, 630, 8, "#4A2F8F", "#2B1B5C"), Oval(-640, 130, 420, 420, "#FFF3C4"), Pic("🐈", -640, 20, 500).Floating()).Comes(.1f),
                    Mouse(60, Pose.Head).Feels(Feeling.Scared)), hurries), "A giant cat is looking at me!")));
    }

    // Signs hang over the road, and she stands under them.
    public Node V2()
    {
        (string Line, string Answer, Node Seen)[] asked =
        [
            ("\"Go straight ahead and turn left!\" Mouse is at the corner now.", "left", MainStreet.Crossing(Mood.Day, MainStreet.Corner(-1, MainStreet.Cakes), MainStreet.Corner(1, MainStreet.Bank))),
            ("The bridge is right in front of her. Over the river!", "straight ahead", View(new(Place.Hills), 1.2f, 0, 30,
                [
                    Flat("water", 0, -60, 2400, 300, "#5FB4F5", 0), .. MainStreet.Across(),
                    Cut("M -110 -110 L 110 -110 L 330 225 L -330 225 Z", 8, "#C08552", "#A56B3D"), AsOne(Enumerable.Range(0, 7).Select(i => Flat("plank", 0, 85 - i * 46, 250 + i * 62, 8, "#8A5A3C", 4))),
                    AsOne(Stroke("M -110 -180 L -340 110", 24, "#8A5A3C"), Stroke("M 110 -180 L 340 110", 24, "#8A5A3C")),
                    Pic("🐟", -640, -30, 230).Floating().Bobs(0, 150, .5f),
                ])),
            ("Walk on the sunny side!", "right", MainStreet.Crossing(Mood.Day, MainStreet.Corner(-1, MainStreet.Cottage), MainStreet.Corner(1, MainStreet.Park),
                Cut("M -1000 -400 L -310 -300 L -60 -110 L -30 -70 L -420 560 L -1000 560 Z", 0, "#2C3A7A48"), Pic("soft light", 560, 120, 1300).Floating(), Pic("☀️", 800, 350, 290).Floating(), Pic("🌻", 420, -60, 330).Floating())),
            ("Oh! This road ends at a wall.", "turn round", View(new(Place.Hills, Mood.Evening), 1.2f, 0, 30,
                [.. MainStreet.Across(), AsOne(InRows(21, 7, 284, 176, 0, 40).Select(at => Pic("🧱", at.X, at.Y, 330).Floating())), Pic("🐈", 790, 395, 210).Floating()])),
            ("\"It's on the right,\" says the baker. There is flour on his finger.", "right", View(new(Place.Hills), 1.2f, 0, 30,
                [.. MainStreet.Across(), MainStreet.House(MainStreet.Cottage, -700, 530), MainStreet.House(MainStreet.Bakery, -150, 530), MainStreet.House(MainStreet.Clocks, 400, 530), MainStreet.House(MainStreet.Cakes, 950, 530), Friend("👨🏻‍🍳", -560, Pose.Point, .72f, -410).FacingRight()])),
            ("It's five to three! Turn to the shop with the clock.", "left", MainStreet.Crossing(Mood.Day, MainStreet.Corner(-1, MainStreet.Clocks), MainStreet.Corner(1, MainStreet.Cinema))),
            ("Don't turn! Follow your whiskers to the big red door.", "straight ahead", MainStreet.Crossing(Mood.Evening, MainStreet.Corner(-1, MainStreet.PostOffice, Mood.Evening), MainStreet.Corner(1, MainStreet.Hospital, Mood.Evening),
                Box(0, 110, 420, 400, 12, "#FFE9C9", "#EBCFA2"), Cut("M -250 -290 L 0 -450 L 250 -290 Z", 12, "#B5533C"), Box(0, 60, 190, 300, 16, Color.Red, Color.Red.Darker(.15f)), Oval(62, 50, 28, 28, Color.Yellow), Pic("🧀", 0, 170, 120).Floating())),
            ("She is at the zoo, and the lion smiles. Wrong way!", "turn round", View(new(Place.Zoo, Mood.Night), 1.3f, 0, 100, [.. MainStreet.Across(Mood.Night), Friend("🦁", 600, Pose.Wave, .82f, -330).Feels(Feeling.Happy)])),
        ];
        // Constants, because the static function Walks below may not capture ordinary locals. The
        // waiting mice, the walking ones and the friends they meet share this y, so Mouse doesn't
        // jump when one picture takes the place of another. The eight poses that follow are in the
        // order of asked.
        const float x = 0, y = -410, size = 1.2f;
        Node[] mouse = [.. new (Pose Pose, Feeling Feeling)[]
        {
            (Pose.Think, Feeling.None), (Pose.PointUp, Feeling.None), (Pose.Eyes, Feeling.Happy), (Pose.Head, Feeling.Surprised), (Pose.Listen, Feeling.None), (Pose.Beg, Feeling.Worried), (Pose.Nose, Feeling.Hungry), (Pose.Ears, Feeling.Scared),
        }.Select(m => Mouse(x, m.Pose, size, y).Feels(m.Feeling))];
        (string Name, Sprite Picture, float X)[] ways = [("left", "⬅️", -429), ("straight ahead", "⬆️", -143), ("turn round", "↩️", 143), ("right", "➡️", 429)];
        // Cards come from ways and problems from asked, and they meet only through the text: an
        // answer such as "turn round" has to be spelled exactly like the Name in ways. Each of the
        // four ways is right twice; "left", for example, answers the first and the sixth question.
        var part = new C6_L12_V2
        {
            cards = [.. ways.Select(w => new Card { _identifier = w.Name, _sprite = w.Picture })],
            problems = [.. asked.Select(a => Ask(a.Line, a.Answer))],
        };
        // One node for each way, in the same order as cards above, so that sign and card with the
        // same index belong together. The middles are 286 apart and a sign is 274 wide, which
        // leaves 12 between them. Left and right hang on the sides they name, so reordering ways
        // means moving the X values as well.
        part.cardTransList = [.. ways.Select(w =>
        {
            // A sign 196 high at 380 reaches up to 478, just under the bar, whose lower edge is at
            // 485. The arrow is moved up by 24 to make room for the word at -62 below it. The
            // lookup of "face" and then "Image" depends on the names CardNode gives to its
            // children.
            var card = CardNode(w.Name, 274, 196, w.X, 380);
            card["face"]["Image"].Fill(34).At(0, 24);
            return card.With(Text(w.Name, 34, 0, -62, 256, weight: 800));
        })];
        // Holds one mouse for each of the eight questions, in their order. This one node goes both
        // into the scene and into Changes for all four ways; a copy in either place would leave
        // the waiting Mouse that is seen out of the change.
        var waits = Group("mouse", 0, 0, 0, 0, [new TurnsWithQuestions(), .. mouse.Select(Later)]);
        // She goes where the answer sends her.
        static Node Walks() => Mouse(x, Pose.Walk, size, y);
        // The order must be that of ways, left, straight ahead, turn round, right, because Zip
        // below pairs them by position only. Zip also stops at the shorter list without a word, so
        // a way without an entry here would get no walk. Straight ahead shrinks her to half while
        // she climbs to -130, as if she went far off; turning round makes her larger, as if she
        // came nearer.
        Node[] goes =
        [
            Walks().Moves(-420, y, .1f, 1.6f), Walks().FacingRight().Moves(0, -130, .1f, 2).Grows(.5f, .1f, 2),
            Mouse(x, Pose.Stand, size, y).FacingRight().Does(Pose.Run, .6f).Grows(1.15f, .6f, 1.2f), Walks().FacingRight().Moves(420, y, .1f, 1.6f),
        ];
        // And there somebody meets her.
        Node[] meets =
        [
            Friend("panda", -770, Pose.Hold, 1, y, "🍰"), Pic("🦆", 1100, 10, 330).Floating().Moves(480, 10, .4f, 1.4f),
            Friend("pip", 770, Pose.Wave, 1, y), Friend("snail", 640, size: 1.2f, y: y), Friend("owl", 780, Pose.Hold, 1, y, "⏰"),
            Friend("fox", -770, Pose.Wave, 1, y), Pic("🧀", 0, 170, 120).Floating().Moves(180, -140, 1.6f, .4f), Pic("❤️", 620, 300, 180).Floating().Comes(.8f),
        ];
        // Must happen before Changes and the scene take goes, since both need the wrapped groups.
        // Copies give each way a full set of the eight friends, who then turn with the questions.
        // Their places fit the right answer: questions 1 and 6 are "left" and have panda and fox
        // at -770, while 3 and 5 are "right" and have pip at 770 and owl at 780. Group puts the
        // friends before Mouse, so she walks in front.
        goes = [.. goes.Select(mouse => Group("way", 0, 0, 0, 0, Group("met", 0, 0, 0, 0, [new TurnsWithQuestions(), .. meets.Select(met => Later(met.Copy()))]), mouse))];
        foreach (var (way, mice) in ways.Zip(goes)) part.Changes(way.Name, new() { Waits = waits, Does = Later(mice), Stays = false });
        return On(Place.Street, Scene(part, [Group("seen", 0, 0, World.Width, World.Height, [new TurnsWithQuestions(), .. asked.Select(a => Later(a.Seen))]), Box(0, 500, 2000, 30, 0, "#D8DEE8", "#8E9AAF"), .. part.cardTransList, waits, .. goes]));
    }

    // Two plots near Mouse, and two far away.
    public Node V8()
    {
        // The middle of the road, left of the centre because the shelf takes the space from 630 to
        // 940. Plots lie at equal distances from it, the near ones at -740 and 240, the far ones
        // at -520 and 20. The marks beside them have fixed MarkX values and don't follow, so
        // moving the street means moving those by hand. It is a constant so that the static
        // functions below can use it.
        const float street = -250;
        (string Name, Sprite Mark, float X, float Y, float Size, float MarkX, float MarkY, float MarkSize)[] spots =
        [
            ("bench", "bench", street - 490, -50, 410, -760, -290, 330), ("clock", "clock-tower", street + 490, -50, 410, 530, -20, 500),
            ("tree", "🌳", street - 270, 265, 290, -800, 275, 340), ("fountain", "⛲", street + 270, 265, 290, 330, 260, 330),
        ];
        (string Name, Sprite Picture)[] houses =
        [
            ("bank", MainStreet.Front(MainStreet.Bank)), ("cinema", MainStreet.Front(MainStreet.Cinema)), ("hospital", MainStreet.Front(MainStreet.Hospital)),
            ("post office", MainStreet.Front(MainStreet.PostOffice)), ("shop", MainStreet.Front(MainStreet.Bakery)), ("station", "station"),
        ];
        // Empty at first. NextQuestion hides the old cards and copies the templates into this
        // group, so it has to be in the scene, and after the shelf, or the new cards would lie
        // behind it.
        var fresh = Group("fresh houses", 0, 0, 0, 0);
        // Three lie there at a time, so that they are large.
        Node House(int i) => Group(houses[i].Name, 785, 255 - i % 3 * 265, 270, 270,
            new Shape { Color = Color.Clear }, new Node("picture") { With = { new Picture(houses[i].Picture) { Touchable = false } } }.Fill(), WrongSign(120));
        // House gives templates i and i + 3 the same place on the shelf, and IsWanted relies on
        // that order. For the first question the answer is "shop", number 4, in the middle place;
        // the other two places take the cards with card / 3 == 0, so bank, shop and hospital come.
        // For the second, cinema is number 1, and post office and station join it. The first three
        // in dragItemList only fill the shelf until NextQuestion replaces them.
        var part = new C6_L12_V8
        {
            DragParentTrans = fresh,
            DragItemTranStore = [.. houses.Select((_, i) => Later(House(i)))],
            dragItemList = [.. houses.Select((_, i) => i < 3 ? House(i) : Later(House(i)))],
            threeAtOnce = true,
        };
        // Same order as houses, since IsWanted takes the index found here as the number of the
        // template. It looks for the part of the answer before the comma, the house; the part
        // after it is the name of a plot from spots. A misspelled house gives index -1, which fits
        // no place, so three cards would come without the right one.
        part.dragItems = [.. houses.Select(h => new Card { _identifier = h.Name })];
        PlacesFor(part, [.. spots.Select(s => Group(s.Name, s.X, s.Y - s.Size * .4f + 118, s.Size, s.Size, new Shape { Color = Color.Clear }))]);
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
        // The day goes by while the town is built.
        Mood[] hours = [.. part.problems.Select((_, i) => i < 4 ? Mood.Day : i < 7 ? Mood.Evening : Mood.Night)];
        // Called once for each question, so equal hours still get a hillside of their own and the
        // children stay in step with the questions: four by day, three in the evening, three at
        // night. Day has no case of its own and falls to the last one, as would any further mood.
        static Node Hillside(Mood hour) => AsOne(Landscape(new(Place.Hills, hour), 1.2f, 0, 30), hour switch
        {
            Mood.Evening => Oval(street, 40, 1900, 460, "#C9CF6E", "#93A94E"),
            Mood.Night => Oval(street, 40, 1900, 460, "#3F7D68", "#2C5E50"),
            _ => Oval(street, 40, 1900, 460, "#A9E27C", "#6FC455"),
        });
        // Snail is always there before her.
        static Node Snail(float x, float size = 1, float y = -430) => Friend("snail", x, size: size, y: y);
        (string Line, Node Page)[] inside =
        [
            ("Warm bread! But Snail has the biggest one.", View(new(Place.Shop), 1.4f, 0, 40, Mouse(-400, Pose.Hold, 1.3f, holds: "🥐"), Snail(350, 1.3f), Pic("🥖", 330, 60, 560).Floating().Comes(.3f))),
            ("Oh no! It's a film about cats.", Film(new(Place.Hills), Pic("🐈", 0, -20, 520).Floating().Grows(1.25f, .2f, 1.6f)).With(Mouse(-640, Pose.Head, 1.15f).Feels(Feeling.Scared), Snail(640, 1.15f))),
            ("Good night, little coin!", View(new(Place.Room, Mood.Evening), 1.5f, 200, 40, Pic("🛏️", 230, -110, 800), Pic("🪙", 100, -30, 230).Floating(), Mouse(-420, Pose.Hush, 1.3f).FacingRight(), Pic("💤", 260, 230, 200).Floating().Comes(.5f))),
            ("Achoo! Where is the doctor?", View(new(Place.Hospital), 1.4f, -200, 40, Mouse(-300, Pose.Sneeze, 1.5f).FacingRight(), Pic("💨", 150, 0, 330).Floating().Comes(.1f), Friend("👩🏻‍⚕️", 420, Pose.Fall, .9f, -300).Floating().Moves(650, -120, .1f, 1))),
            ("All aboard! Snail is driving today.", View(new(Place.Station, Mood.Evening), 1.4f, 0, 40, Pic("🚂", -160, -60, 900).Floating().Moves(0, -60, .3f, 3), Friend("snail", 70, size: .8f, y: 110).Moves(230, 110, .3f, 3), Mouse(660, Pose.Head, 1.15f).Feels(Feeling.Worried))),
            ("Who wants to go by post? Snail does!", View(new(Place.Shop, Mood.Evening), 1.5f, -200, 40, Pic("📦", 240, -130, 640), Friend("snail", 240, size: 1.2f, y: 90), Mouse(-430, Pose.Wave, 1.3f).FacingRight())),
            ("The bank opens at nine. It's only eight!", MainStreet.Crossing(Mood.Evening, MainStreet.Corner(1, MainStreet.Bank, Mood.Evening), MainStreet.Corner(-1, MainStreet.Cottage, Mood.Evening), Clock(8, 0, 0, 170, 430), Mouse(330, Pose.SitOnTheGround, 1.3f).Feels(Feeling.Bored), Snail(-330, 1.1f))),
            ("Shh! She's asleep, and the film is just starting.", View(new(Place.Theatre, Mood.Night), 1.5f, 200, 40, Mouse(-260, Pose.SitOnTheGround, 1.6f, -450).Feels(Feeling.Asleep), Pic("🍿", 180, -200, 380), Snail(560, 1.2f), Pic("💤", 40, 280, 220).Floating().Comes(.4f))),
            ("A headache? The doctor has a hug for that.", View(new(Place.Hospital, Mood.Night), 1.4f, 0, 40, Together("mouse", Pose.Hug, "👩🏻‍⚕️", 0, 1.3f, -440), Pic("❤️", 400, 260, 230).Floating().Comes(.5f))),
            ("The last bread! Half for Mouse, and half for Snail.", View(new(Place.Shop, Mood.Night), 1.6f, 0, 40, Mouse(-400, Pose.Eat, 1.4f, holds: "🥖").FacingRight(), Snail(330, 1.4f).Feels(Feeling.Yummy), Pic("🥖", 250, -330, 300))),
        ];
        (part.replies, part.replyClips) = ([.. inside.Select(i => i.Line)], Spoken(inside.Select(i => i.Line)));
        // What she has in her hands, or how she feels, tells where she wants to go.
        static Node Wants(Pose pose, Feeling feeling = Feeling.None, Sprite? holds = null) => Mouse(street, pose, 1.05f, -395, holds).Feels(feeling);
        // Ten entries in the order of part.problems: the basket goes with the shop, popcorn with
        // the cinema, the coin with the bank, the sneeze with the hospital. A question put in
        // between needs an entry here and one in inside at the same index, since ClickedRight
        // opens the page with the question's number; hours follows by itself.
        Node[] errands =
        [
            Wants(Pose.Hold, Feeling.Happy, "🧺"), Wants(Pose.Hold, Feeling.Happy, "🍿"), Wants(Pose.Hold, Feeling.Proud, "🪙"), Wants(Pose.Sneeze), Wants(Pose.Hold, Feeling.Happy, "🧳"),
            Wants(Pose.Hold, Feeling.Happy, "✉️"), Wants(Pose.Eyes), Wants(Pose.SitOnTheGround, Feeling.Tired), Wants(Pose.Head, Feeling.Sad), Wants(Pose.Beg, Feeling.Hungry),
        ];
        // The road reaches to the far end.
        static Node Long(float x) => AsOne(
            Cut("M -34 -262 L 34 -262 L 400 560 L -400 560 Z", 0, "#E3E9F1").At(x, 0), Cut("M -24 -262 L 24 -262 L 330 560 L -330 560 Z", 0, "#8D97AB").At(x, 0),
            AsOne(new[] { -1, 1 }.Select(side => Near("street lamp", x + side * 195, 0, 200))),
            AsOne(new[] { (-220, -180), (-130, -70), (0, 90), (190, 320) }.Select(line => Cut($"M -6 {line.Item1} L 6 {line.Item1} L 9 {line.Item2} L -9 {line.Item2} Z", 0, "#FFFFFFC0").At(x, 0))));
        // On each plot a house is missing.
        static Node Plot(float x, float y, float size) => AsOne(
            Cut("M -270 0 L 270 0 L 220 -120 L -220 -120 Z", 16, "#FFF3DC", "#D9B07C"),
            Cut("M -190 -50 L -190 -290 L -235 -290 L 0 -470 L 235 -290 L 190 -290 L 190 -50 Z", 16, "#FFFFFF8C"),
            Stroke("M -190 -50 L -190 -290 L -235 -290 L 0 -470 L 235 -290 L 190 -290 L 190 -50 Z", 14, "#FFFFFF"),
            Box(0, 120, 100, 140, 12, "#FFFFFFB0")).Sized(size / 500).At(x, y - size * .5f);
        // Later pieces lie over earlier ones, which decides the order. Spots are sorted from high
        // to low, so the far plots come before the near ones. The bench is left out there and
        // added after the slots, so that a house put down stands behind it. The pages come last to
        // cover the town, and their group must be called "inside": the part looks it up by that
        // name and passes over it silently if it is missing.
        return WithCounter(
            On(Place.Hills,
                Scene(part,
                [
                    Group("scenery", 0, 0, World.Width, World.Height, Group("hours", 0, 0, World.Width, World.Height, [new TurnsWithQuestions(), .. hours.Select(hour => Later(Hillside(hour)))]), Long(street)),
                    .. spots.OrderByDescending(s => s.Y).SelectMany(s => new[] { s.Mark.Name == "bench" ? null : Pic(s.Mark, s.MarkX, s.MarkY, s.MarkSize).Floating(), Plot(s.X, s.Y, s.Size) }),
                    .. part.slotItemList,
                    Bench(spots[0].MarkX, spots[0].MarkY, .34f),
                    Group("mouse", 0, 0, 0, 0, [new TurnsWithQuestions(), .. errands.Select(Later)]),
                    Panel("shelf", 785, -10, 310, 830, "#FFF6E0"),
                    .. part.DragItemTranStore,
                    .. part.dragItemList,
                    fresh,
                    Named("inside", AsOne(inside.Select(i => Later(i.Page)))),
                ])),
            part,
            MainStreet.Crossing(Mood.Night, new Confetti(), Firework(-190, 390, "#FF8FB0").Comes(.3f), Firework(200, 350, "#7FE0FF").Comes(.9f), Firework(20, 440, "#FFE27A").Comes(1.5f), Houses.House("station", 0, 290, 0), MainStreet.Corner(-1, MainStreet.Bakery, Mood.Night), MainStreet.Corner(1, MainStreet.Cinema, Mood.Night),
                Friend("fox", -640, Pose.Cheer, .95f, -430), Friend("panda", 620, Pose.Cheer, .95f, -430), Friend("snail", 330, size: .7f, y: -430), Mouse(0, Pose.Dance, 1.05f))).Ends("mouse", "What a nice town! And I know the way.");

        // Draws three rings of 14 sparks, 42 in all. The division i / 14 is one of whole numbers
        // and gives the ring 0, 1 or 2, so the radius far is 45, 83 or 121; with fractions the
        // rings would become a spiral. Sparks are .16 of the radius wide and so grow outwards,
        // from about 7 to 19.
        static Node Firework(float x, float y, Color color) => AsOne(Enumerable.Range(0, 42).Select(i =>
        {
            // The angle needs no remainder, because after 14 steps it has gone round once and
            // repeats. Spark 17 thus lies on the same ray as spark 3, one ring further out at 83.
            // SinCos gives the sine first, so the names have to stay in this order.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 14);
            var far = 45 + i / 14 * 38;
            return Oval(x + cos * far, y + sin * far, far * .16f, far * .16f, color).Shining();
        }));
    }
}
