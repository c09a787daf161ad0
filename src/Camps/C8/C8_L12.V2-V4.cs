/*
 * Builds three playable scenes about inventions in three times: long ago, Grandma's time and
 * today. Each scene method starts from tables of tuples, fills a part with questions and cards
 * made from them, and then builds pages and buttons from the same tables. Two things hold the
 * scenes together: names, which must be spelled alike in table, answer, card and child node, and
 * order, because questions, pages and marks are matched by their place in the row. The static
 * helpers keep no state and make new nodes with each call, so a page can be composed freely from
 * them.
 */
namespace Kestova.Camps;

// Whoever used a thing is there with it: long ago, in Grandma's time, and today.
public sealed partial class C8_L12
{
    /// <summary>
    /// Shared by Young, which adds the round glasses, and by the page where she sleeps, which calls
    /// Friend with it directly and so shows her without them.
    /// </summary>
    const string Girl = "👧🏻";

    /// <summary>
    /// The fill is clear, so only the border of 18 shows and the page stays visible inside it. The
    /// page helpers put it last in their list, after the things on the page, so that a big picture
    /// at the edge doesn't come after the frame.
    /// </summary>
    static Node Frame(Color color) => Box(0, 0, World.Width, World.Height, 0, Color.Clear).Edged(18, color);

    // Long ago hangs in a golden frame, Grandma's time is a photo with a white edge, and today is seen on a phone.
    static Node Old(Backdrop place, params IEnumerable<IPiece?> there) => Page(place, [.. there, Frame("#C9963B")]);

    /// <summary>
    /// HerRoom doesn't go through here, because it needs its own wall, and repeats the colour of
    /// this frame. Change both together, or Grandma's pages no longer look like one set.
    /// </summary>
    static Node Then(Backdrop place, params IEnumerable<IPiece?> there) => Page(place, [.. there, Frame("#FFFDF5")]);

    /// <summary>
    /// The list may be given as single pieces or as one collection: the garden page in V2 hands
    /// over a bracketed list, because its three sunbeams are spread into it.
    /// </summary>
    static Node Today(Backdrop place, params IEnumerable<IPiece?> there) => Page(place, [.. there, Frame("#24305E")]);

    // Grandma as a girl.
    static Node Young(float x, Pose pose, float size = 1.15f, float y = Ground, Sprite? holds = null) => Friend(Girl, x, pose, size, y, holds).Behind(Pic("round glasses", 0, 0, 0), .1f, .75f);

    // Its cord hangs down between them, in curls.
    static Node Curls(Vector2 from, Vector2 to, float sag = 90, int curls = 22) => Cord("#C93A44", 10, Enumerable.Range(0, curls * 10 + 1).Select(i =>
    {
        // Ten points make one curl, and share runs from 0 to 1 along the cord. With 22 curls there
        // are 221 points: at i = 110 share is .5 and turn is 11 whole turns, so the point lies 17
        // to the right of the middle and the full sag of 90 below it. At both ends the sag is 0,
        // but the circle still moves the point 17 to the right of from and to. There must be at
        // least one curl, since share divides by their number.
        var (share, turn) = (i / (curls * 10f), i * MathF.Tau / 10);
        return Vector2.Lerp(from, to, share) + 17 * new Vector2(MathF.Cos(turn), MathF.Sin(turn)) - new Vector2(0, sag * MathF.Sin(MathF.PI * share));
    }));

    // The whole receiver at somebody's cheek.
    static Node OnThePhone(Node who)
    {
        // Place and size of the receiver are shares of the figure's height, so it stays at the
        // cheek whatever size the friend has: for a height of 500 it is moved by 95 and is 140
        // big.
        var tall = who.Height;
        // Other pictures are given to Behind with zeros for place and size. This one brings its
        // own, and AsOne wraps it so that they count inside the group while Behind places the
        // group as a whole.
        return who.Behind(AsOne(Pic(Receiver, .19f * tall, 0, .28f * tall).Mirrored()), .1f, .5f);
    }

    // Her room had circles on the wall.
    static IEnumerable<Node> Circles() =>
        InRows(18, 6, 340, 250, 0, 250).SelectMany((at, i) => new[] { Pill("ring", at.X, at.Y, 210, 210, i % 2 == 0 ? "#E5705A" : "#8FB573"), Pill("dot", at.X, at.Y, 110, 110, "#FFF1D0") });

    /// <summary>
    /// The order is the order of the layers: the orange wall goes over the living room, the circles
    /// over the wall, then whoever is there, and the white frame last. The wall is 1960 wide, a
    /// little more than the page, so no strip of the living room shows at its sides.
    /// </summary>
    static Node HerRoom(params IEnumerable<IPiece?> there) => Page(Place.LivingRoom,
    [
        Flat("wall", 0, 180, 1960, 760, "#F6B45E", 0),
        .. Circles(),
        .. there,
        Frame("#FFFDF5"),
    ]).Bare();

    // High above every ground.
    static Node InSpace(params IEnumerable<IPiece?> there) => View(Place.Space, 1.9f, 0, -470, there);

    /// <summary>
    /// Two arcs, from left to right and back again, close the ellipse with radii 640 and 250 around
    /// (0, -40). A single arc can't do it: where start and end are the same point, nothing is
    /// drawn.
    /// </summary>
    static Node Ring() => Stroke("M -640 -40 A 640 250 0 1 0 640 -40 A 640 250 0 1 0 -640 -40", 8, "#9FE3FF90");

    // She stands in an open carriage behind the engine.
    static Node ToTheSea(float x, Node girl, Mood hour = Mood.Day, Node? too = null) => Then(new(Place.Beach, hour), Box(0, -322, 1920, 20, 4, "#7C89A8"), AsOne(
        Pic("☁️", x - 440, 190, 170), Pic("☁️", x - 370, 320, 260), Box(x + 10, -215, 130, 26, 8, "#4A5675"), Pic(SteamTrain, x - 280, -60, 560),
        girl.At(x + 260, -190).Floating().Meant(), too,
        Box(x + 260, -170, 480, 210, 20, "#E5484D", "#B8323A"), Box(x + 260, -70, 510, 30, 12, "#FFC93C"), Pic("🛞", x + 120, -260, 130), Pic("🛞", x + 400, -260, 130)).Moves(-60, 0, 0, 2));

    /// <summary>
    /// Twelve things are told, four for each time, then five of them are asked for, and then a quiz
    /// compares the times. The name in the table is the key for all of it: "radio" is the card's
    /// identifier, the answer to a question and the key in Found. Rename it in one place only, and
    /// the question has no card or the found page is lost.
    /// </summary>
    public Node V2()
    {
        (string Name, string Line, Node Page)[] things =
        [
            ("candle", "Long ago people had candles.", Old(new(Place.Library, Mood.Night), Friend("owl", -360, Pose.Read, 1.15f, wears: "nightcap"), Glowing("🕯️", 300, 10, 740, 1.5f))),
            ("violin", "For music they sang and played.", Old(new(Place.Castle), Friend("fox", -320, Pose.PlayTheViolin, 1.15f, wears: "🎩"), Friend("rabbit", 360, Pose.Sing, 1.1f, wears: "👒"))),
            ("bell", "A man with a bell told people the news.", Old(new(Place.Castle), Friend("dad", -280, Pose.Hold, .95f, holds: "🔔").Feels(Feeling.Laughs), Friend("mouse", 240, Pose.Listen, 1.1f), Friend("rabbit", 620, Pose.Ears, 1, wears: "👒"))),
            ("horse", "They travelled by horse, and it was slow.", Old(new(Place.Hills), Friend("bear", 290, Pose.RideAHorse, 1.1f, wears: "🎩").Feels(Feeling.Surprised), Friend("snail", -400, Pose.Run, 1.5f).Walks(-620, .2f))),
            ("lamp", "I had a lamp next to my bed.", HerRoom(Friend(Girl, -300, Pose.SleepInBed, 1.1f), Pic("lamp", 470, -10, 680))),
            ("newspaper", "Dad read the newspaper, and we waited.", HerRoom(Friend("👨🏻", -240, Pose.Hold, 1.1f, holds: "📰"), Young(430, Pose.Think, 1.05f))),
            ("radio", "My music came from a big radio.", HerRoom(Young(-360, Pose.Dance, 1.25f), Pic("📻", 330, 40, 900).Wobbles(3, .2f))),
            ("steam train", "We took the steam train to the sea.", ToTheSea(0, Young(0, Pose.Cheer, 1.05f))),
            ("sun lamp", "Today our garden lamps run on sunshine.", Today(new(Place.Garden), [.. new[] { -40, 0, 40 }.Select(y => Cord("#FFD33C", 16, new(560, 330 + y), new(280, 300 + y * .7f))), Pic(SunLampByDay, 160, 10, 760), Pic("☀️", 660, 330, 330), Friend("pip", -420, Pose.PointUp, 1.25f)])),
            ("headphones", "The music is in your ears.", Today(new(Place.Street), Friend("mei", 0, Pose.Dance, 1.2f).Behind(Pic(Headphones, 0, 0, 0), 0, 1.2f), Pic("🎶", 420, 230, 260))),
            ("computer", "A satellite sends the news to your computer.", Today(new(Place.Hills, Mood.Night), Friend("jun", -520, Pose.Clap, 1.15f), Pic(Computer, 180, -130, 620), Pic(Satellite, 560, 300, 380), Pic("📰", 500, 230, 130).Grows(1.8f, .2f, 1.5f).Moves(190, -50, .2f, 1.5f))),
            ("plane", "You have breakfast here and dinner in Africa.", Today(new(Place.Kitchen), Friend("pip", -440, Pose.Eat, 1.3f, holds: "🥐"), Africa())),
        ];
        // Asked for once and kept, so that line and page of a thing come from the same set of
        // nodes. It holds the five names that are the answers below. For the other seven,
        // GetValueOrDefault gives an empty pair, so their line is null, and TryGetValue leaves
        // their audio null.
        var found = Found();
        // Lines, clips, cards and card pictures are made from the same table in the same order, so
        // one index means one thing in all four lists. A new thing belongs in the table, not in
        // one of the lists. The questions are matched by name instead and may stand in any order.
        var part = new C8_L12_V2
        {
            contentList = [.. things.Select(t => t.Line)],
            clipList = Spoken(things.Select(t => t.Line)),
            cards = [.. things.Select(t => new Card { _identifier = t.Name, _rightdescription = found.GetValueOrDefault(t.Name).Line, _rightaudio = found.TryGetValue(t.Name, out var said) ? Spoken(said.Line) : null })],
            cardTransList = [.. things.Select(t => AskedPages.Print(t.Name, t.Page, "face"))],
            problems =
            [
                Ask("It was as big as a cupboard, and it sang.", "radio").Reply("Which one is it?"),
                Ask("I had a black nose after the trip.", "steam train"),
                Ask("It needs hay.", "horse"),
                Ask("Don't sleep next to it. It's a small fire!", "candle"),
                Ask("At noon it drinks sunshine, and in the evening it shines.", "sun lamp"),
            ],
        };
        // A thing with a found page gets a node with two children, and their order matters:
        // FirstTold shows child 0 while sectionNo is below the number of lines, and child 1 from
        // then on. With twelve lines, sections 0 to 11 show the told page and 12 shows what came
        // of it. Things without a found page go into the album as they are. FirstTold looks for
        // the part above itself with each frame, so the album has to hang below this part.
        var grid = AskedPages.Album(part, things.Select(t => found.TryGetValue(t.Name, out var then) ? new Node("told or found") { With = { new FirstTold(), t.Page, Later(then.Page) } }.Fill() : t.Page));
        // Made after the album, because the quiz is given the album to stand in its place. The
        // wrapped node is kept in nextquiz, so that the part and the scene below hold the same
        // one.
        part.nextquiz = Later(TheSameToday(grid));
        // The quiz must be in the scene as well as in nextquiz: the field only refers to it. The
        // album goes under the part here, which is what FirstTold needs to find it.
        return On(Place.Museum, Scene(part, grid, part.nextquiz));
    }

    // What has come of those that are asked for.
    static Dictionary<string, (string Line, Node Page)> Found() => new()
    {
        ["radio"] = ("The cat wants it louder!", HerRoom(AsOne(Pic("📻", 0, -60, 720), Friend("🐈", 30, Pose.Laugh, 1, 72).Meant()).Trembles(), Friend("👨🏻", -660, Pose.Ears, 1), Young(660, Pose.Dance, 1))),
        ["steam train"] = ("Hello! Are you a penguin, too?", Then(new(Place.Beach), Young(-330, Pose.Wave, 1.4f).OnFace(Pic(Soot, 0, 0, 0), .2f, .95f), Friend("🐧", 420, Pose.Wave, 1.3f))),
        ["horse"] = ("More hay, please!", Old(new(Place.Farm), Friend("🐎", -360, Pose.Laugh, 1.05f), Pic("haystack", 130, -190, 420), Friend("bear", 620, Pose.Carry, 1.1f, holds: "🌾").Feels(Feeling.Effort))),
        ["candle"] = ("<by=owl>Not me, Bear! The candle!", Old(new(Place.Library, Mood.Night), Friend("owl", -330, Pose.Head, 1.2f, wears: "nightcap").Feels(Feeling.Surprised), Pic("💦", -470, 390, 230).Comes(.2f), Pic("💦", 60, 310, 300).Comes(.2f), Pic("🕯️", 120, -120, 450), Friend("bear", 560, Pose.Hold, 1.15f, holds: "🪣"))),
        ["sun lamp"] = ("A party for everybody!", Today(new(Place.Garden, Mood.Night), Glow(0, 60), Pic(SunLamp, 0, 10, 780).Shining(), Friend("pip", -520, Pose.Dance, 1.25f), Friend("🐈", 520, Pose.Cheer, 1.3f), Pic("🦋", 250, 270, 180))),
    };

    // On the right side of a page: the plane has brought her there.
    static Node Africa() => Group("Africa", 480, 0, 960, 1080,
    [
        new Mask(),
        new Node("place") { Size = new(World.Width, World.Height), With = { new Backdrop(Place.Desert) } },
        Pic("🦒", 290, 0, 660), Friend("pip", -290, Pose.Eat, 1.1f, holds: "🍗"), Table(20, Ground, 330, 150), Pic("🍲", 20, -110, 240), Pic("✈️", -260, 360, 290),
        Box(-480, 0, 24, 1080, 0, Color.White),
    ]);

    // The photos are gone: what did the same long ago, and what does it today?
    static Node TheSameToday(Node photos)
    {
        // Moves the pictures of the questions to the left, because the buttons stand at 755 and
        // are 320 wide, so they begin at 595. The king at x + 380 stands at 180, well clear of
        // them. The pages that follow an answer don't use it and have the whole width.
        const float x = -200;
        (string Line, string Answer, string[] Offered, Node Seen, string Right, string Wrong, Node Then)[] asked =
        [
            ("Long ago a bell told the news. And today?", Computer, ["🔔", Computer, "✈️"], Old(new(Place.Castle, Mood.Evening), Friend("dad", x - 260, Pose.Hold, .95f, holds: "🔔").Feels(Feeling.Laughs), Friend("🤴", x + 380, Pose.Ears, .9f)), "Ping! The king has a cold.", "Today! What tells you the news?",
                Today(new(Place.Room), Pic(Computer, 240, -20, 880), Group("screen", 252, 168, 610, 430, [new Mask { Radius = 20 }, Friend("🤴", 0, Pose.Sneeze, .85f, -480).Meant()]), Friend("mei", -560, Pose.Eyes, 1.15f).Feels(Feeling.Surprised))),
            ("I took the train to the sea. And today?", "✈️", ["✈️", SteamTrain, "🐎"], ToTheSea(x + 60, Young(0, Pose.Wave, 1), Mood.Evening), "That was quick, and my nose is clean!", "Today! How do we travel?",
                Today(new(Place.Beach), Pic(Jet, -420, -90, 1300).Moves(-260, -90, .1f, 1.5f), Friend("grandma", 600, Pose.Cheer, 1.2f))),
            ("Long ago Owl had a candle. And today?", SunLamp, ["🕯️", "✈️", SunLamp], Old(new(Place.Garden, Mood.Night), Friend("owl", x - 260, Pose.Read, 1.1f, wears: "nightcap"), Pic("🕯️", x + 300, -110, 470)), "Now everybody reads!", "Today! What shines at night?",
                Today(new(Place.Garden, Mood.Night), Glow(0, 60), Pic(SunLamp, 0, 10, 780).Shining(), Friend("owl", -600, Pose.Read, 1.1f), Friend("bear", 330, Pose.Read, 1), Friend("mouse", 690, Pose.Read, .95f))),
            ("Long ago Fox played the violin. And today?", "🎧", ["🎧", "🔔", "🎻"], Old(new(Place.Bedroom, Mood.Night), Friend("fox", x - 260, Pose.PlayTheViolin, 1.1f, wears: "🎩"), Friend("rabbit", x + 330, Pose.Ears, 1).Feels(Feeling.Angry)), "Shh! Now Rabbit can sleep.", "Today! Where does music come from?",
                Today(new(Place.Bedroom, Mood.Night), Friend("fox", -420, Pose.Dance, 1.2f).Behind(Pic(Headphones, 0, 0, 0), 0, 1.2f), Friend("rabbit", 360, Pose.SleepInBed, 1.1f))),
            ("Today we fly to Africa. And long ago?", "🐎", ["✈️", "🐎", "🚗"], Today(new(Place.Mountains), Pic(Jet, x + 40, 20, 1420), Friend("bear", x - 330, Pose.Hold, 1, -420, "🧳")), "Dinner was last week!", "Long ago! How did people travel?",
                Old(new(Place.Desert), Friend("bear", -360, Pose.RideAHorse, 1.05f, wears: "🎩").Feels(Feeling.Tired), Table(210, Ground, 300, 170), Pic("🍽️", 210, -150, 220), Pic("🦒", 600, 0, 720))),
        ];
        // The quiz has to exist before its buttons, since each of them calls its OnButtonClick.
        // Its five problems are in the order of the table, and the question number picks buttons
        // by that order.
        var part = new C8_L12_V2_quiz { problems = [.. asked.Select(a => AskAndReply(a.Line, a.Answer, a.Right, a.Wrong))] };
        // One group for each question, with three panels in it at heights 250, -45 and -340. They
        // are 285 high and 295 apart, which leaves a gap of 10. Each panel is named by the very
        // string it offers, the same that stands as the answer: in the last question "🐎" is
        // offered second and is the answer. An answer that isn't among the three offered leaves
        // the question without a right button.
        Node[] cards = [.. asked.Select(a => AsOne(a.Offered.Select((thing, i) =>
            Panel(thing, 755, 250 - 295 * i, 320, 285, Color.White, RightMark(320, 285), Pic(thing, 0, 0, 240), WrongSign(180)).Calls(part.OnButtonClick))))];
        // UpdateQuestion looks for "ButtonPanel" by name and shows the child with the number of
        // the question, so the groups must be its direct children, in the order of the problems.
        // The marks are gathered from all groups, question by question: five times three makes 15,
        // against five pages of what came next. A panel without a child "right", or anything else
        // put straight into a group of buttons, would upset that list.
        return Scene(part,
            Group("nobody talks first", 0, 0, 0, 0),
            new Instead { of = photos },
            Later(new Node("QuizPanel") { With = { asked.Select(a => Later(a.Seen)) } }.Fill()),
            Later(Group("ButtonPanel", 0, 0, 0, 0, cards)),
            new Node("what came next") { With = { new SeenWithReply { Marks = [.. cards.SelectMany(three => three.Children).Select(card => card["right"])] }, asked.Select(a => Later(a.Then)) } }.Fill(),
            Later("EndFrame", Old(new(Place.Desert, Mood.Evening), Friend("🐎", -470, Pose.Sleep, 1), Friend("bear", 170, Pose.Eat, 1.15f, holds: "🍉"), Pic("🦒", 640, 0, 720))));
    }

    /// <summary>
    /// Six things belong to three doors, two to each. The texts in Door must be exactly the names
    /// of the doors below, because answers, the things inside the doors and the pages behind them
    /// are found by comparing these strings. Each row also brings a room for every door, so that
    /// with each question all three doors have somebody new behind them.
    /// </summary>
    public Node V3()
    {
        // Behind the right door somebody waits for it. The others do something else each time.
        (string Name, Sprite Picture, string Line, string Door, string Reply, Node Then, Node LongAgo, Node HerTime, Node Today)[] things =
        [
            ("feather", "feather-pen", "People wrote letters with it, next to a candle. Which door?", "long ago", "<by=owl>Long ago, a goose gave it to me.",
                Old(new(Place.Castle), Friend("owl", -330, Pose.Hold, 1.25f, holds: "🪶", wears: "🎩").Feels(Feeling.Proud), Friend("🪿", 400, Pose.Stand, 1.3f).Feels(Feeling.Angry)),
                Behind(new(Place.Library, Mood.Night), Waits("owl", Pose.Hold, "✉️", "nightcap", .92f), Pic("🕯️", 125, -180, 240)),
                Hers(Pose.Hold, holds: "🍉"),
                Behind(new(Place.Street), Waits("pip", Pose.TakeAPhoto, "📱"))),
            ("record", Record, "It went round and sang, and people danced.", "Grandma's time", "In my time it went round and round.",
                HerRoom(AsOne(Pic(Record, 0, 0, 740), Friend("🐈", 0, Pose.Jump, .9f, -170).Meant()).At(260, 30).Turns(-200, .1f, 2.4f), Young(-460, Pose.Dance, 1.25f)),
                Behind(new(Place.Castle), Waits("🤴", Pose.Wave, size: .76f)),
                Hers(Pose.Dance),
                Behind(new(Place.Room), Waits("jun", Pose.Hold, Computer))),
            ("watch", StepWatch, "It counts your steps, and tells your phone.", "today", "Nine thousand today! Sit down, please.",
                Today(new(Place.Park), Friend("fox", -240, Pose.SitOnTheGround, 1.35f).Feels(Feeling.Tired), Pic(StepWatch, 420, -40, 640).Trembles()),
                Behind(new(Place.Hills), Waits("bear", Pose.Cheer, wears: "🎩", size: .8f)),
                Hers(Pose.Hold, holds: "🧸"),
                Behind(new(Place.Park), Waits("fox", Pose.Hold, "📱"))),
            ("camera", PictureOf("camera"), "People sat still for it, next to a candle.", "long ago", "Long ago, you sat still for five minutes!",
                Old(new(Place.Garden), Pic(OldCamera, -380, -30, 640).Mirrored(), Friend("bear", 260, Pose.SitOnTheGround, 1.2f, wears: "🎩").OnFace(Pic("🪰", 0, 0, 0), .1f, .3f)),
                Behind(new(Place.Library, Mood.Night), Waits("bear", Pose.SitOnTheGround, wears: "🎩", size: .82f), Pic("🕯️", 120, -180, 240)),
                Hers(Pose.Read),
                Behind(new(Place.Street), Waits("mei", Pose.Dance).Behind(Pic(Headphones, 0, 0, 0), 0, 1.2f))),
            ("television", OldTelevision, "Everybody watched it in the evening. The cat, too!", "Grandma's time", "In my time it was black and white.",
                HerRoom(Pic(OldTelevision, 40, -20, 760), Young(-600, Pose.SitOnTheGround, 1.05f), Friend("panda", 640, Pose.Clap, 1.05f)),
                Behind(new(Place.Castle), Waits("dad", Pose.Hold, "🔔", size: .76f)),
                Hers(Pose.SitOnTheGround, -60, with: Friend("🐈", 115, Pose.Sit, .5f, -290)),
                Behind(new(Place.Airport), Waits("pip", Pose.Hold, "🧳"))),
            ("robot", FloorRobot, "Tell your phone, and it cleans the floor.", "today", "<by=robot>Today I ate a sock.",
                Today(new(Place.Room), [.. new[] { -140, -60, 10 }.Select((x, i) => Oval(x, -340 + i % 2 * 30, 70, 34, "#8A7F78")), Pic(FloorRobot, 430, -170, 620).Moves(330, -170, .2f, 2), Friend("jun", -460, Pose.PointUp, 1.2f).Feels(Feeling.Surprised)]),
                Behind(new(Place.Castle), Waits("fox", Pose.PlayTheViolin, wears: "🎩", size: .8f)),
                Hers(Pose.Hold, holds: "⚽"),
                Behind(new(Place.Room), Waits("jun", Pose.Hold, "📱"), Pic("🧦", 120, -260, 110))),
        ];
        (string Name, Color Colour, IEnumerable<Node> Rooms)[] doors =
        [
            ("long ago", "#A9704A", things.Select(t => t.LongAgo)),
            ("Grandma's time", "#E5705A", things.Select(t => t.HerTime)),
            ("today", "#3D9BFF", things.Select(t => t.Today)),
        ];
        // The answer is the card and its place, joined by a comma, as in "feather,long ago". Both
        // halves must be the names that the card and the door get below.
        var part = new C8_L12_V3_quiz { problems = [.. things.Select(t => Ask(t.Line, $"{t.Name},{t.Door}").Reply(t.Reply))] };
        // All cards lie at the same spot, left of the doors, so only one may be there at once.
        // Each is named like its thing, and ClickedRight uses that name to find the picture inside
        // the door.
        var cards = CardsToDrag(part, [.. things.Select(t => (t.Name, t.Picture))], 540, _ => new(-650, -90), atOnce: 1);
        // Needs the cards to be made already, since it goes through the part's list of them. It is
        // the holder around the card that is changed, not the card, so each card must have a
        // parent.
        foreach (var thing in part.dragItemList) thing.Parent!.AsThing();
        // The doors stand at -95, 330 and 755. A frame is 390 wide and the step is 425, so 35 stay
        // free between them, and the first begins at -290, which leaves the left side to the card.
        // The rooms are in the order of the questions. Each door gets hidden pictures only for its
        // own things: "long ago" has "feather" and "camera", and ClickedRight shows the one called
        // like the card. The child "right" has nothing in it, and TellQuestion hides it with each
        // new question.
        PlacesFor(part, [.. doors.Select((d, i) => Group(d.Name, i * 425 - 95, 0, 360, 660,
        [
            Flat("frame", 0, 0, 390, 690, Color.White, 24),
            WithEachQuestion(d.Rooms),
            // The door stands wide open.
            Cut("M -180 -330 L -226 -352 L -226 358 L -180 330 Z", 8, d.Colour),
            Panel("sign", 0, 358, 370, 84, "#FFF6E0", Text(d.Name, 43, 0, 0, 340, 80, weight: 800)),
            Later("right", AsOne()),
            .. things.Where(t => t.Door == d.Name).Select(t => Later(t.Name, AsOne(new PopUp(), Pic(t.Picture, 0, -60, 330)))),
        ]))]);
        // The places must be made before this, because the marks are taken out of them. For each
        // thing the door with its name is found, and in it the child called like the thing: for
        // "watch" that is "watch" inside "today". Marks and pages thus run side by side in the
        // order of the table. A Door that no place is called by makes First throw while the scene
        // is built. FinishPart shows "all three" by name.
        return Scene(part, new Backdrop(Place.Room) { Without = Furnishing.All | Furnishing.Window }, Group("doors", 0, 0, 0, 0, part.slotItemList), cards,
            new Node("behind the door") { With = { new PagesOfMarks { Marks = [.. things.Select(t => part.slotItemList.First(slot => slot.Name == t.Door)[t.Name])] }, things.Select(t => Later(t.Then)) } }.Fill(),
            Later("all three", Page(Place.Museum, Mood.Evening, Friend("owl", -600, Pose.Dance, 1.1f, wears: "nightcap"), Young(0, Pose.Dance, 1.2f), Friend("jun", 600, Pose.Dance, 1.15f))));

        // The mask is as big as the door, 360 by 660. The place behind it is 1173 wide, which is
        // 16 to 9 at that height, so it isn't squeezed: its middle shows, and about 406 on each
        // side are cut off.
        static Node Behind(Backdrop place, params IEnumerable<IPiece?> there) =>
            Group("room", 0, 0, 360, 660, [new Mask { Radius = 14 }, new Node("place") { Size = new(1173, 660), With = { place } }, .. there]);

        // A small copy of HerRoom without the frame. The wall is 400 wide, more than the door, so
        // its sides are cut by the mask. Whoever is with her comes last, in front of her, and may
        // be null. She stands at -290 like everybody in Waits, so the floor is level from door to
        // door.
        static Node Hers(Pose pose, float x = -20, Sprite? holds = null, Node? with = null) =>
            Behind(new(Place.LivingRoom), [Flat("wall", 0, 130, 400, 520, "#F6B45E", 0), .. Circles(), Young(x, pose, .92f, -290, holds), with]);

        // The callers pass a smaller size than .95 for those with a hat or nightcap, for the king
        // and for dad, since all stand on the same floor and share the same low door.
        static Node Waits(string who, Pose pose, string? holds = null, string? wears = null, float size = .95f) => Friend(who, -15, pose, size, -290, holds, wears);
    }

    /// <summary>
    /// Twenty inventions are told, and eight are asked for. An answer must be the name of an
    /// invention in the long list. Each of the eight has a second page there, to which its reply
    /// belongs: "Smile, fly!" needs the fox with the fly on its nose. Where there is no second
    /// page, null stands in its place.
    /// </summary>
    public Node V4()
    {
        // What is found goes on, and somebody says something about it.
        (string Line, string Answer, string Hint, string Reply)[] asked =
        [
            ("You sat on it, and you ran at the same time!", "bike", "It has two wheels.", "No pedals, and no brakes!"),
            ("Which invention sees the weather from up there?", "satellite", "It flies round the earth.", "Rain! Take an umbrella."),
            ("Don't laugh, don't move! Now it's only a click.", "camera", "It makes pictures.", "Smile, fly!"),
            ("It was as big as a classroom, and it did sums.", "computer", "It has a keyboard now.", "One and one is two. Well done!"),
            ("You only needed your ears: at one o'clock it rang once.", "clock", "Tick-tock!", "One o'clock! Time for lunch."),
            ("Are you lost? Its needle points north.", "compass", "There's an N on it.", "But the penguin lives in the south!"),
            ("You write on it, you fold it, and it flies.", "paper", "It's white and thin.", "Look, a paper plane!"),
            ("Before you had them, the flower was a yellow cloud.", "glasses", "They sit on your nose.", "Oh! It's a flower."),
        ];
        // The opening line says twenty, and C8_L12_V4 hands on the numbers 0 to 19 once each, so
        // an invention more or less means changing both. The replies come from the same table as
        // the questions, in the same order, so the third reply goes with the third question. In
        // the candle page each height is -330 + .46 times the size: 620, 460 and 320 give about
        // -45, -118 and -183, so the candles get shorter but stand on one line. In the second
        // glasses page cloud and flower share place, size and the time .5, so one takes over from
        // the other.
        var scene = AskedPages.Of(new C8_L12_V4(), Place.Museum,
            ("Who needs inventions? Here are twenty.", Page(Place.Laboratory, Friend("robot", -300, Pose.Explain, 1.25f), Friend("pip", 360, Pose.Clap, 1.3f))),
            [
                ("paper", "Paper comes from China.", Page(Place.Mountains, Pic("great-wall", 560, -40, 900).Floating(), Panel("paper", 160, -20, 480, 640, "#FFFDF5", Pic("🐉", 0, 0, 400)), Friend("mei", -330, Pose.Cheer, 1.2f)),
                    Page(Place.Classroom, Friend("jun", -480, Pose.Point, 1.15f).FacingRight(), AsOne(
                        Cut("M 480 -200 L -60 40 L -50 230 Z", 6, "#A9BBD9"), Cut("M 480 -200 L 30 90 L 300 250 Z", 6, "#FFFFFF", "#E4ECF8"), Cut("M 480 -200 L -420 -50 L -60 40 Z", 6, "#FFFFFF", "#F2F6FD")).Moves(240, 60, .1f, 1.6f))),
                ("kite", "The first kites flew in China, too.", Page(Place.Hills, Pic("🪁", 330, 170, 620).Rocks(8), Friend("panda", -430, Pose.PointUp, 1.2f), Cord(Color.White, 6, new(-215, 350), new(20, 150), new(300, 190))), null),
                ("compass", "A compass always knows where north is.", Page(Place.Snow, Friend("bear", -380, Pose.Think, 1.15f), Pic(Compass, 360, 0, 620)),
                    Page(Place.Snow, Friend("penguin", 0, Pose.Hold, 1.45f, holds: Compass))),
                ("toothbrush", "Long ago toothbrushes had pig's hair.", Page(Place.Bathroom, Friend("🐖", -360, Pose.Shrug, 1.25f).Feels(Feeling.Shy), Pic("🪥", 380, 0, 700)), null),
                ("wheel", "The first wheels were very heavy.", Page(Place.Desert, Pic("🛞", 40, 30, 800).Turns(200, .1f, 2),
                    Friend("bear", 600, Pose.Push, 1.15f).AtIt().Feels(Feeling.Effort)), null),
                ("candle", "A candle is a clock, too. It gets shorter!", Page(Place.Room, Mood.Night, Glow(-430, 60, 700), AsOne(new[] { 620, 460, 320 }.Select((size, i) => Pic("🕯️", -430 + i * 400, -330 + size * .46f, size)))), null),
                ("clock", "The first clocks had no hands.", Page(Place.Street, BellTower(10), Friend("owl", -540, Pose.Listen, 1.15f)),
                    Page(Place.Street, BellTower(16), Says("One!", -190, 330, 270).Loud(), Friend("owl", -540, Pose.Count, 1.15f))),
                ("glasses", "The first glasses fell off your nose.", Page(Place.Kitchen, Friend("owl", -430, Pose.Shrug, 1.25f).Feels(Feeling.Surprised), Table(330, Ground, 760, 150), Pic(Soup, 330, 0, 640),
                    Pic("round glasses", 330, 110, 460).Turned(12), Oval(330, 4, 500, 56, "#F08A3C", "#E5702A"), Pic("💦", 90, 200, 170), Pic("💦", 570, 200, 170).Mirrored()),
                    // Until they are on his nose there is only a cloud.
                    Page(Place.Garden, Pic(YellowCloud, 420, -30, 700).Leaves(.5f), Pic("🌻", 420, -30, 700).Comes(.5f), Friend("owl", -330, Pose.Shrug, 1.25f).OnFace(Pic("round glasses", 0, 0, 0).Comes(.3f), -.1f, .8f))),
                ("steam train", "A steam train drinks water and eats coal.", Page(Place.Station, Pic(SteamTrain, 240, -10, 980).Wobbles(2, .2f, .1f), Pic("🪣", -430, -220, 280), Friend("mouse", -680, Pose.Hold, 1.1f, holds: "🪨")), null),
                ("camera", "For a photo you had to sit still for minutes.", Page(Place.Room, Pic(OldCamera, -360, -30, 640).Mirrored(), Friend("fox", 400, Pose.SitOnTheGround, 1.15f).Feels(Feeling.Bored)),
                    Page(Place.Room, Pic(OldCamera, -360, -30, 640).Mirrored(), Friend("fox", 400, Pose.SitOnTheGround, 1.3f).Feels(Feeling.Worried).OnFace(Pic("🪰", 0, 0, 0), .1f, .3f))),
                ("telephone", "The first word on the telephone was a name.", Page(Place.LivingRoom, Pic(Telephone, 380, -60, 660).Wobbles(3, .2f, .1f).Wobbles(3, .9f, .1f), Friend("fox", -380, Pose.Listen, 1.25f)), null),
                ("lamp", "A lamp turns night into day.", Page(Place.Bedroom, Mood.Night, Glow(260, 100, 1300), Pic("lamp", 260, -40, 720), Friend("🐓", -400, Pose.Shout, 1.15f)), null),
                ("bike", "The first bikes had no pedals.", Page(Place.Park, Pic(OldBike, 160, -105, 780), Friend("jun", -560, Pose.Shrug, 1.15f).FacingRight()),
                    // Down the hill, and into the pond
                    Page(Place.Hills, Oval(480, -350, 940, 260, "#8CD0F5", "#6DB6E6"), AsOne(Pic(OldBike, 0, -110, 620).Mirrored(), Friend("jun", -30, Pose.Run, 1.1f, -250).FacingRight()).At(-180, 0).Moves(470, -90, .1f, .9f),
                        Cut("M 10 350 A 470 130 0 0 0 950 350 Q 840 320 720 350 T 480 350 T 240 350 T 10 350 Z", 4, "#6DB6E6", "#4C9BD6"), Pic("💦", 850, -190, 200).Mirrored().Comes(.9f))),
                ("car", "The first cars were as slow as a bike.", Page(Place.Street, Pic("🚗", -330, -100, 700).Mirrored().Moves(-230, -100, .1f, 3), Friend("jun", 430, Pose.RideABike, 1.05f).FacingRight().Feels(Feeling.Laughs).Walks(530, .1f)),
                    Page(Place.Street, Pic("🚗", 330, -100, 700).Moves(60, -100, .2f, 3), Friend("snail", -560, Pose.Laugh, 1.2f))),
                ("plane", "The first plane flew for twelve seconds.", Page(Place.Beach, Oval(-170, -400, 760, 46, "#5A4A3050"), AsOne([Pic(OldPlane, -170, 90, 1120),
                    .. new[] { -630, 290 }.Select(x => AsOne(Box(0, 0, 40, 330, 20, "#A9704A", "#8F5C38"), Pill("hub", 0, 0, 70, 70, "#E5484D")).At(x, 90).Turns(1100, .1f, 2.4f)),
                    Friend("fox", -170, Pose.Lie, .95f, -122).Feels(Feeling.Happy).Meant()]).Turned(4).Moves(0, 40, .1f, 2), Friend("rabbit", 700, Pose.Hold, .9f, holds: "⏱️"), Sign("12", 700, 330)), null),
                ("radio", "A radio catches music from the air.", Page(Place.Meadow, Pic("📻", 0, -120, 620), Pic("🎵", -430, 260, 230).Moves(-100, 60, .2f, 1.2f), Pic("🎶", 460, 330, 250).Moves(130, 70, .6f, 1.2f), Friend("🐾🐸", -560, Pose.Dance, 1.1f)), null),
                ("television", "The first television pictures were very small.", Page(Place.LivingRoom, Pic(OldTelevision, 330, -40, 760), Friend("owl", -360, Pose.Eyes, 1.25f).FacingRight()), null),
                ("computer", "The first computer filled a whole room.", Page(Place.Laboratory, [.. Racks(), Friend("mouse", 0, Pose.Shrug, 1.2f)]).Bare(),
                    Page(Place.Laboratory, [.. Racks(), Panel("sum", 0, 240, 640, 200, "#24406B", Text("1 + 1 = 2", 120, 0, 0, 620, color: "#7CFFB2", weight: 800)), Friend("mouse", 0, Pose.Clap, .9f)]).Bare()),
                ("satellite", "The first satellite said: beep, beep!", InSpace(Planet("Earth", 480, -520, 1100), Pic(Satellite, -260, 40, 900).Shining().Moves(-160, 70, .1f, 2), Says("Beep!", 470, 300, 400)),
                    InSpace(Planet("Earth", 330, -330, 1000), Pic(Satellite, -330, 130, 760).Shining().Moves(-260, 160, .1f, 2), Pic("🌧️", 420, 60, 460).Comes(.4f))),
                ("robot", "And this invention is me!", Page(Place.Laboratory, Friend("robot", 0, Pose.Dance, 1.35f)), null),
            ],
            [.. asked.Select(a => (a.Line, a.Answer, a.Hint))])
            .RightReplies(asked.Select(a => a.Reply));
        // Added by hand once the scene is built, under the same name that the quiz in V2 uses for
        // its last page. Bike and robot are one group, so a single move carries both and the robot
        // stays on the saddle.
        scene.Add(Later("EndFrame", Page(Place.Park, AsOne(Pic(OldBike, 0, -110, 720).Mirrored(), Friend("robot", -30, Pose.Run, 1.1f, -230).FacingRight()).At(-300, 0).Moves(160, 0, .1f, 2), Friend("pip", 680, Pose.Cheer, 1.2f))));
        return scene;
    }

    // How old it is, or how long it took.
    static Node Sign(string number, float x, float y) => Panel("sign", x, y, 110 + number.Length * 70, 160, Color.White, Text(number, 130, 0, 0, 100 + number.Length * 70, weight: 800));

    // Its face has hours, but nothing that points at them.
    static Node BellTower(float swing) => AsOne([
        Box(260, -20, 560, 700, 12, "#EBD3A6", "#CDA871"), Cut("M -80 -310 L 600 -310 L 260 -520 Z", 16, "#E5705A", "#B84A3C"),
        Box(260, 160, 380, 290, 60, "#5A4A50", "#3B3038"), Pic("🔔", 260, 160, 290).Rocks(swing),
        Pill("face", 260, -170, 330, 330, "#8F5C38"), Pill("white", 260, -170, 290, 290, "#FFFDF5"),
        .. Enumerable.Range(0, 12).Select(hour => Pill("hour", 260 + 118 * MathF.Sin(hour * MathF.Tau / 12), -170 + 118 * MathF.Cos(hour * MathF.Tau / 12), 24, 24, "#4E3830")),
    ]);

    /// <summary>
    /// Six racks, 316 wide and 330 apart, so 14 stay free between them, and together they are wider
    /// than the page. Even and odd ones differ in the left lamp and the upper strip, which keeps
    /// the row from looking like a pattern of copies. The nodes are made while the row is read, so
    /// each of the two computer pages calls this for itself and gets its own 36 pieces.
    /// </summary>
    static IEnumerable<Node> Racks() => SideBySide(6, 330).SelectMany((x, i) => new[]
    {
        Box(x, 60, 316, 860, 14, "#7C89A8", "#4A5675"),
        Pill("lamp", x - 70, 260, 90, 90, i % 2 == 0 ? "#FFE98A" : "#FF8A8A"), Pill("lamp", x + 70, 260, 90, 90, "#FFE98A"),
        Box(x, 60, 250, 60, 10, i % 2 == 0 ? "#7CFFB2" : "#FFC93C", "#3FA97A"),
        Box(x, -40, 250, 60, 10, "#24406B", "#16294A"),
        Box(x, -140, 250, 60, 10, "#FF8A8A", "#B8323A"),
    });
}
