/*
 * Builds the nine scenes, V1 to V9, of a picture lesson on problems and good advice, from a story
 * to a spelling game. Paint runs once when the module loads and registers named pictures, which
 * the scenes then ask for by the same constants, some through the close-up names that Near makes.
 * V4 and V8 share the words table, and their sentences must follow its order. V5 and V9 also
 * create a part, fill it with texts, sounds and nodes, and leave the running of the scene to it.
 */
using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Owl gives good advice all day long, and at night she can't sleep.</summary>
public sealed class C11_L11 : Lesson
{
    public override (string Title, string Emoji) Cover => ("What should I do?", "🤔");

    /// <summary>
    /// The order follows V1 to V9: Bedroom is third, where V3 plays, Classroom fifth for V5, Island
    /// sixth for V6 and Garden seventh for V7. Those scenes name their place again themselves, so a
    /// place changed here has to be changed there too.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Forest,
        Place.Beach,
        Place.Bedroom,
        Place.Forest,
        Place.Classroom,
        Place.Island,
        Place.Garden,
        Place.Library,
        Place.Forest,
    ];

    /// <summary>
    /// Nine names in the order of Places. The seventh is the fox, who sings in V7, and the ninth is
    /// the owl, who has the last word in V9.
    /// </summary>
    public override string[] Hosts => ["owl", "bear", "mum", "rabbit", "owl", "panda", "fox", "mei", "owl"];

    /// <summary>
    /// Paint registers a picture under each of these strings, and the scenes find it by the same
    /// text. Use the constants on both sides, so that a changed name still meets its picture.
    /// </summary>
    const string Problem = "Bear in the honey pot", Advice = "Owl whispers", Homesick = "Panda on his suitcase", Nightmare = "broccoli at night",
        Hiccups = "hopping Fox", Sunburn = "red Dad", Sorry = "flower for Rabbit", Cream = "white cream", Cup = "broken cup";

    /// <summary>
    /// The runtime calls this by itself before other code of the module runs, so the names are
    /// known when a scene asks for them. For that it must stay static, without parameters or
    /// result, and visible in the whole module. Each picture is handed over as a lambda that makes
    /// new nodes whenever it is called.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // InPot gives the pot a size of 0 and leaves its place and size to OnFace. The same two
        // numbers serve the bear at .92 here and at 1.15 in V3.
        Sprite.Paint(Problem, () => [InPot("bear", 0, .92f, -290, Pose.Head)]);
        Sprite.Paint(Advice, () => [Together("owl", Pose.Whisper, "rabbit", 0, .98f, -290)]);
        // The house is a child of the photo, so its 0, 0 is the middle of the panel, and turning
        // the panel by -10 turns the house with it.
        Sprite.Paint(Homesick, () =>
        [
            Pic("🧳", 0, -190, 260),
            Friend("panda", 0, Pose.Sit, .82f, -190).Feels(Feeling.Cries),
            Panel("photo", 190, -60, 190, 190, Color.White, Pic("🏠", 0, 0, 150)).Turned(-10),
        ]);
        // Later pieces lie over earlier ones, so the white of the eyes has to come before the ink,
        // or the pupils would vanish. The pupils sit 6 lower than the whites (184 against 190) and
        // 4 nearer the middle, so the broccoli stares down at the fox.
        Sprite.Paint(Nightmare, () =>
        [
            Oval(0, 140, 580, 310, "#4B4F7A", "#32365C"),
            Pic("🥦", 0, 160, 300),
            Oval(-42, 190, 44, 54, Color.White),
            Oval(42, 190, 44, 54, Color.White),
            Oval(-38, 184, 20, 28, Color.Ink),
            Oval(38, 184, 20, 28, Color.Ink),
            Friend("fox", 0, Pose.SleepInBed, .82f, -280).Feels(Feeling.Scared),
        ]);
        Sprite.Paint(Hiccups, () =>
        [
            Friend("fox", -40, Pose.Jump, .88f, -280).Feels(Feeling.Surprised),
            Text("hic!", 120, 190, 215, 240, color: Color.Orange, weight: 800),
        ]);
        // Red lays three ovals on the face. The red one ends in 66, an opacity of 102 of 255 or 40
        // percent, so the face shows through, and the two paler ones come after it to leave the
        // marks of the glasses.
        Sprite.Paint(Sunburn, () => [Red(Friend("dad", 0, Pose.Shoulders, .84f, -290)), Pic("☀️", 215, 215, 160)]);
        Sprite.Paint(Sorry, () =>
        [
            Friend("rabbit", -160, Pose.Stand, .86f, -280),
            Pic("🌹", 10, -20, 170),
            Friend("zarir", 170, Pose.Bow, .9f, -280),
        ]);
        // On small cards faces tell more than feet.
        (string Name, float X, float Y, float Size)[] near =
        [
            (Problem, 0, -170, 920),
            (Advice, 0, -110, 760),
            (Homesick, -70, -130, 900),
            (Hiccups, -40, -70, 740),
            (Sunburn, -30, -180, 900),
            (Sorry, 0, -60, 740),
        ];
        // Paints a close-up of each listed picture by showing the picture itself larger and
        // shifted under a mask with round corners. Problem, for instance, is drawn at 920 and
        // moved down by 170, which brings the upper part into view. The loop variables are new in
        // each round, so each lambda keeps its own row. Nightmare, Cream and Cup have no row and
        // so no close-up name.
        foreach (var (name, x, y, size) in near)
            Sprite.Paint(Near(name), () => [new Mask { Radius = 40 }, Pic(name, x, y, size)]);
        // The blobs end in E8, an opacity of 232 of 255 or about 91 percent, so a little of Dad
        // still shows through when V2 lays them over him.
        Sprite.Paint(Cream, () =>
        [
            Oval(0, 290, 190, 60, "#FFFFFFE8"),
            Oval(-74, 120, 64, 50, "#FFFFFFE8"),
            Oval(74, 120, 64, 50, "#FFFFFFE8"),
            Oval(-90, -40, 210, 170, "#FFFFFFE8"),
            Oval(100, -60, 190, 200, "#FFFFFFE8"),
            Oval(0, -200, 250, 140, "#FFFFFFE8"),
        ]);
        // The puddle comes first so that the cup and the shards lie on it. In the paths M starts,
        // L draws a line and Z closes the shape, which gives one shard with four corners and one
        // with three.
        Sprite.Paint(Cup, () =>
        [
            Oval(0, -220, 500, 90, "#B98057"),
            Pic("☕", -90, 10, 450).Turned(40),
            Cut("M 90 -150 L 150 -30 L 210 -90 L 250 -190 Z", 14, "#C9D3EA", "#96A5C6"),
            Cut("M 40 40 L 110 90 L 130 0 Z", 14, "#C9D3EA", "#96A5C6"),
        ]);
    }

    /// <summary>
    /// Paint and the words table both get the close-up name here, so the two can't drift apart.
    /// "Owl whispers" becomes "Owl whispers from near".
    /// </summary>
    static string Near(string name) => $"{name} from near";

    // The head is in the pot, and the honey is gone.
    static Node InPot(string who, float x, float size = 1.2f, float y = Ground, Pose pose = Pose.Head) =>
        Friend(who, x, pose, size, y).OnFace(Pic("🍯", 0, 0, 0), -.05f, 1.08f);

    // Too long in the sun, with glasses on.
    static Node Red(Node dad) => dad.OnFace(Group("sunburn", 0, 0, 0, 0,
        Oval(0, 0, 190, 190, "#E5303066"),
        Oval(-38, 16, 70, 62, "#FFE9DC90"),
        Oval(38, 16, 70, 62, "#FFE9DC90")), .08f, 1);

    static Node Wood(params IEnumerable<IPiece?> with) => Page(Place.Forest, with);

    /// <summary>
    /// The same forest as Wood, only in the night mood. V1 uses it for the three pages on which Owl
    /// can't sleep, and goes back to Wood when Mouse asks about the daytime.
    /// </summary>
    static Node Night(params IEnumerable<IPiece?> with) => Page(new Backdrop(Place.Forest, Mood.Night), with);

    /// <summary>
    /// Each entry pairs what is said with a page of its own. Pages share no nodes, so whoever stays
    /// in the story, such as the owl or the cake, must be placed again on the next page. On the
    /// dancing page the sun starts at -500, below the friends, and moves up to 380, which leads
    /// from the night pages to the day page after it.
    /// </summary>
    public Node V1() => Story(
        ([("owl", "Have you got a problem? Good advice, free!")],
            Wood(
                Friend("owl", -360, Pose.Wave, 1.35f),
                Flat("post", 320, -200, 40, 330, "#8A5A3C", 10),
                Panel("sign", 320, 90, 700, 260, "#FFF3D6",
                    Text("Good advice", 90, 0, 45, 640, weight: 800),
                    Text("free!", 80, 0, -60, 640, color: Color.Orange, weight: 800)))),
        ([("fox surprised", "I've got … hic! … hiccups. What should I do?")],
            Wood(
                Friend("fox", -60, Pose.Jump, 1.4f),
                Text("hic!", 130, 300, 260, 300, color: Color.Orange, weight: 800).Comes(.6f),
                Friend("owl", 620, Pose.Listen, 1.15f))),
        ([("owl", "You should drink some water. Slowly!")],
            Wood(Friend("owl", -420, Pose.Hold, 1.25f, holds: "jug"), Friend("fox", 260, Pose.Drink, 1.4f))),
        ([("panda cries", "I'm homesick, Owl.")],
            Wood(
                Pic("🧳", 0, -250, 330),
                Friend("panda", 0, Pose.Sit, 1.15f, -250),
                Panel("photo", 360, 60, 300, 300, Color.White, Pic("🏠", 0, 0, 240)).Turned(-8),
                Friend("owl", -600, Pose.Stand, 1.15f).Feels(Feeling.Worried))),
        ([("owl", "You should call your mum and tell her everything.")],
            Wood(
                Friend("owl", -480, Pose.Point, 1.2f),
                Friend("panda", 60, Pose.Phone, 1.25f).Feels(Feeling.Happy),
                Group("mum", 600, 180, 0, 0, Oval(0, 0, 400, 360, Color.White, "#DCE6F2"), Pic("🐼", 0, 10, 250)).Comes(1))),
        ([("mei angry", "Jun sat on my cake! I shouted at him.")],
            Wood(Friend("mei", -420, Pose.Point, 1.3f), Pic("🎂", 260, -290, 330), Friend("jun", 260, Pose.Sit, 1.15f, -250).Feels(Feeling.Shy))),
        ([("owl friendly", "You shouldn't shout at your brother. Eat it together.")],
            Wood(
                Friend("owl", -600, Pose.Hold, 1.1f, holds: "fork"),
                Friend("mei", -60, Pose.Eat, 1.2f, holds: "🍰"),
                Friend("jun", 420, Pose.Eat, 1.2f, holds: "🍰"),
                Pic("🎂", 760, -250, 260))),
        ([("owl surprised", "A good day! … But now I can't sleep.")],
            Night(Pic("🌙", 620, 330, 230), Pic("🪺", 0, -190, 760), Friend("owl", 0, Pose.Sit, 1.2f, -170))),
        ([("panda happy", "You should drink warm milk!")],
            Night(
                Pic("🪺", 380, -210, 600),
                Friend("owl", 380, Pose.Sit, 1.05f, -190).Feels(Feeling.Tired),
                Friend("panda", -260, Pose.Hold, 1.3f, holds: "🥛"))),
        ([("rabbit happy", "No, you should dance till you're tired!")],
            Night(
                Pic("☀️", 200, -500, 330).Moves(200, 380, .8f, 2.4f),
                Friend("rabbit", 0, Pose.Dance, 1.2f),
                Friend("owl", -400, Pose.Dance, 1.1f),
                Friend("panda", 400, Pose.Dance, 1.05f),
                Friend("mouse", 720, Pose.Dance, 1.15f),
                Friend("fox", -740, Pose.Dance, 1))),
        ([("mouse tired", "Owl … don't owls sleep in the daytime?")],
            Wood(Friend("mouse", -260, Pose.Think, 1.6f), Friend("owl", 380, Pose.Head, 1.3f).Feels(Feeling.Surprised), Pic("☀️", 700, 360, 220))),
        ([("owl content", "Oh! That's the best advice of all.")],
            Wood(
                Pic("☀️", 700, 360, 230),
                Pic("🪺", 0, 60, 560),
                Friend("owl", 0, Pose.Sit, .85f, 70).Feels(Feeling.Asleep),
                Friend("fox", -600, Pose.Lie, .9f),
                Friend("panda", -120, Pose.Lie, .85f),
                Friend("rabbit", 330, Pose.Lie, .9f),
                Friend("mouse", 720, Pose.Lie, 1))));

    public Node V2()
    {
        // Each line holds the speaker with pose and feeling, the words, and the stage directions,
        // parted by commas. Dad is placed at 160 by the directions of the first line, before he
        // speaks. Cream is put at 160 too, so it lands on him.
        var talk = Dialogue(
            ("bear surprised at -420", "Dad, you're as red as a tomato!", "⛱️ at 780 -60 size 2, dad at 160 happy"),
            ("dad nose worried", "Ouch! Is that a sunburn?", "bear"),
            ("bear", "You shouldn't sleep in the sun. Take this!", "bear 🧴, dad sad"),
            ("dad shoulders effort", "And my back? I can't reach it.", "bear 🧴"),
            ("bear happy cheer", "No problem!", $"{Cream} at 160 -30 size 2.2, dad surprised"),
            ("mum comes at 620 useatelescope", "Have you seen my husband, Mr Snowman?", $"{Cream}, ⛱️ goes, dad shoulders, bear laughs"));
        // The talk has to exist first, since Dad is looked up in it by name. The returned node
        // isn't used: the line counts on Red changing the Dad who already stands in the scene.
        Red(talk["dad"]);
        return talk;
    }

    public Node V3()
    {
        // The mood is a parameter because the two nightmare pages play at night and the next two
        // by day, in the same bedroom.
        static Node Room(Mood mood, params IEnumerable<IPiece?> with) => Page(new Backdrop(Place.Bedroom, mood), with);
        // First come the four pages to look at, then the pictures to tap, then the questions as
        // clue, key and reply. Each key must be spelled as in the list of pictures. "sunburn" is
        // there but answers none of the three questions, so a wrong choice is left even for the
        // last one.
        return LookFirst.ThenTap(Place.Bedroom, Staging.WashingLine,
            [
                ("jun scared", "I had a nightmare! A broccoli ate me!",
                    Room(Mood.Night, Friend("jun", -300, Pose.WakeUp, 1.35f), Oval(400, 130, 760, 560, "#4B4F7A"), Pic("🥦", 400, 120, 460))),
                ("mum friendly", "Tell me about it, and it gets smaller.",
                    Room(Mood.Night, Together("mum", Pose.Hug, "jun", -260, 1.2f), Pic("🥦", 460, 60, 560).Grows(.25f, .4f, 2.6f))),
                ("zarir shy", "I took Rabbit's carrot. I must apologise.",
                    Room(Mood.Day, Friend("zarir", -200, Pose.Hold, 1.4f, holds: "🥕"), Friend("rabbit", 480, Pose.Think, 1.25f).Looks(8))),
                ("bear", "Mmpf! I've got a problem.", Room(Mood.Day, InPot("bear", 0, 1.15f), Pic("🐝", 420, 240, 160).Moves(200, 330, .3f, 2))),
            ],
            [("nightmare", Nightmare), ("apologise", Sorry), ("problem", Problem), ("sunburn", Sunburn)],
            ("It came at night, and it was green and huge.", "nightmare", "And in the morning Jun ate it."),
            ("Zarir says: I'm sorry, Rabbit. What's he doing?", "apologise", "Yes. And he brings a new carrot."),
            ("The honey was good, but now it's dark. What has Bear got?", "problem", "Pull! One, two, three, plop!"));
    }

    /// <summary>
    /// Words joins sentences to these rows by position, so a row moved or added here means the same
    /// change in V4 and V8. Nightmare stands without Near because Paint makes no close-up of it.
    /// </summary>
    static readonly (string Name, Sprite Picture)[] words =
    [
        ("problem", Near(Problem)),
        ("advice", Near(Advice)),
        ("homesick", Near(Homesick)),
        ("nightmare", Nightmare),
        ("hiccups", Near(Hiccups)),
        ("sunburn", Near(Sunburn)),
        ("apologise", Near(Sorry)),
    ];

    /// <summary>
    /// Zip stops at the shorter side without an error: with six sentences the seventh word,
    /// "apologise", would silently be missing. V4 and V8 both pass seven.
    /// </summary>
    static Word[] Words(params string[] said) => [.. words.Zip(said, (w, line) => new Word(w.Name, w.Picture, line, ""))];

    /// <summary>
    /// The sentences stand in the order of the words table, and each contains its word: the third
    /// row is "homesick", and so the third sentence is about Panda in the rain.
    /// </summary>
    public Node V4() => NameThem(Words(
        "Every problem is smaller after breakfast.",
        "Grandma's advice is always warm.",
        "Panda is homesick when it rains.",
        "A nightmare can't open doors.",
        "Mouse's hiccups sound like a whistle.",
        "A sunburn needs shade and cream.",
        "It's never too late to apologise."), tells: true);

    /// <summary>
    /// Rows come in twos, the problem at an even index and the advice after it. StartAutoPart
    /// relies on this: it leaves row 0 standing while row 1 is spoken, then hides both. An odd row
    /// at the end would never be hidden by that loop. The cards below keep the same order, so
    /// toothache and dentist belong to rows 0 and 1.
    /// </summary>
    public Node V5()
    {
        (string Who, string Line, Node Shows)[] told =
        [
            ("fox sad", "I've got toothache.", Friend("fox", 0, Pose.Mouth, .98f, -275)),
            ("owl", "You should see a dentist.", Pic("dentists-mirror", 0, 0, 400)),
            ("rabbit tired", "I'm always tired.", Friend("rabbit", 0, Pose.Stand, 1.05f, -275).Feels(Feeling.Tired)),
            ("owl", "You should go to bed earlier.", Pic("🛏️", 0, 0, 430)),
            ("panda effort", "I'm too hot.", Friend("panda", 0, Pose.Stand, .95f, -275).Feels(Feeling.Effort).OnFace(Pic("🧣", 0, 0, 0), .6f, .75f)),
            ("owl", "You should take off your scarf.", Pic("🧣", 0, 0, 400)),
            ("mouse effort", "I can't open it.",
                AsOne(Pic("🫙", -110, -80, 330), Friend("mouse", 120, Pose.Pull, 1.15f, -260).AtIt())),
            ("owl", "You should ask Bear.", Pic("🐻", 0, 0, 380)),
            ("jun worried", "I broke Mum's cup. What should I do now?", Pic(Cup, 0, 0, 430)),
            ("owl", "You should tell her at once.", Friend("mum", 0, Pose.Stand, .85f, -275)),
        ];
        (string Name, Sprite Picture)[] cards =
        [
            ("toothache", Doing("fox", Pose.Mouth)), ("dentist", "dentists-mirror"),
            ("tired", "🥱"), ("bed", "🛏️"),
            ("too hot", "🥵"), ("scarf", "🧣"),
            ("closed jar", "🫙"), ("Bear", "🐻"),
            ("broken cup", Cup), ("Mum", Doing("mum", Pose.Stand)),
        ];
        // One size for the card, its sides and the grid. With the 30 added below, cards stand 300
        // apart across and 340 down, which leaves a gap of 30 both ways.
        const float width = 270, height = 310;
        // Lines, clips and panels all come from told, so index i means the same row in the three
        // lists. Problems go to x -150 and advice to 520. At a width of 600 they end at 150 and
        // begin at 220, so the two fit side by side. Chunk makes five pairs of the ten cards, and
        // an odd number of cards would fail at pair[1]. Pairs refer to cards by name, so names
        // must be unique.
        var part = new C11_L11_V5
        {
            contentList = [.. told.Select(t => t.Line)],
            clipList = [.. told.Select(t => Spoken(t.Line, t.Who))],
            m_MaskList = [.. told.Select((t, i) => Later(Panel("said",
                i % 2 == 0 ? -150 : 520, 60, 600, 640, i % 2 == 0 ? "#FFE3E0" : "#DFF5D8",
                new PopUp(),
                t.Shows)))],
            imageCardList = [.. cards.Select(c => new Card { _identifier = c.Name, _sprite = c.Picture, _audio = Spoken($"{c.Name}.") })],
            cardMachtings = [.. cards.Chunk(2).Select(pair => new MatchPair { match1 = pair[0].Name, match2 = pair[1].Name })],
        };
        // This can't stand in the initializer above, because the click handler belongs to part,
        // which must exist first. Once the cards come up, LookAround shows their faces for 4,
        // covers them again and only then sets _isStarted.
        part.cardImageItems = [.. InRows(10, 5, width + 30, height + 30, 0, 90).Select((at, i) =>
            Group($"card {i}", at.X, at.Y, width, height, [.. Sides(width, height), WrongSign(180)]).Calls(part.OnCardClick))];
        // The panels are children of this group, so Next clears the owl and whatever panel is open
        // by hiding one node.
        part.m_InitPart = Group("told", 0, 0, World.Width, World.Height, [Friend("owl", -730, Pose.Point, 1.05f), .. part.m_MaskList]);
        // The cards must not be active during the introduction: Next and Refresh return at once
        // while m_CardPartB is active, and it is Next that shows it.
        part.m_CardPartB = Later(Group("cards", 0, 0, World.Width, World.Height, part.cardImageItems));
        return On(Place.Classroom, Scene(part, part.m_InitPart, part.m_CardPartB));
    }

    /// <summary>
    /// Five pictures with place and size, then five questions as clue, key and reply. Each picture
    /// is the answer once, but the questions don't follow the order from left to right, so position
    /// gives nothing away.
    /// </summary>
    public Node V6() => Asking.Where(new(Place.Island),
        [Friend("pip", -770, Pose.UseATelescope, .95f)],
        [
            ("hiccups", Hiccups, -450, -110, 400),
            ("homesick", Homesick, -140, -110, 400),
            ("sunburn", Sunburn, 130, -110, 400),
            ("apologise", Sorry, 440, -120, 370),
            ("advice", Advice, 775, -130, 340),
        ],
        ("Hic! It comes again and again. Hic!", "hiccups", "Hold your breath and count to ten!"),
        ("He's on holiday, but he thinks of his own bed.", "homesick", "A letter from home helps."),
        ("He forgot his hat, and the sun didn't.", "sunburn", "You shouldn't leave it at home again."),
        ("Owl has lots of it, and she gives it to everybody.", "advice", "And it costs nothing."),
        ("\"I'm sorry, it was my fault.\"", "apologise", "That needs a brave heart."));

    public Node V7()
    {
        // Size, width and colour are fixed here, so a hiccup looks the same in the first and the
        // fifth line of the song and only its place changes.
        static Node Hic(float x, float y) => Text("Hic!", 130, x, y, 320, color: Color.Orange, weight: 800);
        static Node Garden(params IEnumerable<IPiece?> with) => Page(Place.Garden, with);
        // Eight lines, each with its own page, rhyming two by two: nose and toes, hop and stop.
        // Where all stand on their toes, the three friends share y -310, so their feet stay level
        // though the bear is drawn smaller.
        return Song("fox",
            ("Hic! I've got the hiccups, hic!", Garden(Friend("fox", 0, Pose.Jump, 1.25f), Hic(-380, 260), Hic(400, 200))),
            ("Tell me, Doctor, tell me, quick!", Garden(Friend("fox", -260, Pose.Run, 1.35f), Friend("👩🏻‍⚕️", 420, Pose.Listen, 1.15f))),
            ("Drink some water, hold your nose,",
                Garden(
                    Friend("fox", 0, Pose.Nose, 1.25f),
                    Friend("owl", -560, Pose.Hold, 1.15f, holds: "glass"),
                    Friend("panda", 560, Pose.Nose, 1.05f))),
            ("stand up high upon your toes!",
                Garden(
                    Friend("fox", 0, Pose.PointUp, 1.2f, -310),
                    Friend("rabbit", -480, Pose.PointUp, 1.2f, -310),
                    Friend("bear", 500, Pose.PointUp, 1.05f, -310))),
            ("Hic! It's no good, I still hop,",
                Garden(Friend("fox", -60, Pose.Jump, 1.25f).Feels(Feeling.Sad), Hic(340, 260), Pic("💦", 420, -260, 200))),
            ("tell me, please, when will it stop?",
                Garden(Friend("fox", 0, Pose.Kneel, 1.25f), Friend("owl", -540, Pose.Shoulders, 1.15f), Friend("panda", 560, Pose.Shoulders, 1.05f))),
            ("Boo! says Mouse behind the door.",
                Garden(
                    Pic("🚪", 360, -20, 680),
                    Friend("mouse", 40, Pose.Cheer, 1.6f).Feels(Feeling.Shouts),
                    Friend("fox", -500, Pose.Fall, 1.2f).Feels(Feeling.Scared))),
            ("Oh! I haven't got them any more!",
                Garden(Together("fox", Pose.Hug, "mouse", 0, 1.4f), Friend("owl", -620, Pose.Clap, 1.1f), Friend("panda", 640, Pose.Clap, 1))));
    }

    public Node V8()
    {
        // Kept in a variable because it is used twice, for the words and for the replies. The
        // order is that of the words table, so the fifth line has to be the one with the hiccups.
        string[] said =
        [
            "My problem: I'm outside, and my key is inside.", "Three friends gave me four pieces of advice.", "I'm homesick for my pillow.",
            "Open your eyes, and the nightmare is over.",
            "Excuse my hic! … my hiccups!",
            "With a sunburn your nose is a traffic light.",
            "I apologise. I ate your sandwich.",
        ];
        return ReadTheCard(Words(said), Staging.Gallery).Replies(said);
    }

    /// <summary>
    /// The order of the rows matters to C11_L11_V9, which brings in its visitors at question 0 and
    /// question 6, counted from zero. The fox with water in his ears therefore follows "water", and
    /// the broccoli who wants one too follows "hug". Moving these rows, or putting others before
    /// them, spoils both jokes.
    /// </summary>
    public Node V9()
    {
        (string Word, Sprite Picture, string Line)[] asked =
        [
            ("water", "💧", "I've got hiccups. I should drink some …"),
            ("hat", "👒", "The sun is strong. You should wear a …"),
            ("home", "🏠", "Panda is homesick. Where does he want to be?"),
            ("milk", "🥛", "Before you sleep, drink a cup of warm …"),
            ("sorry", Sorry, "I stepped on your foot. What should I say?"),
            ("phone", "☎️", "You miss Grandma, and she lives far away. Use the …"),
            ("hug", Doing("mum", Pose.Hug, with: "jun"), "Jun had a nightmare. Mum opens her arms and gives him a …"),
            ("help", Problem, "Bear's head is stuck, and he's alone. He should shout for …"),
            ("sleep", Doing("owl", Pose.SleepInBed), "You're tired, and it's late. Go to bed and …"),
            ("advice", Advice, "\"You should\" and \"you shouldn't\": what does Owl give us?"),
        ];
        // The texts are set before the sounds, because the next statement reads them back from
        // part. So what is spoken and what is shown are the same words.
        var part = new C11_L11_V9 { firstText = "It's running into my ears!", secondText = "Have you got one for me, too?" };
        (part.firstAudio, part.secondAudio) = (Spoken(part.firstText, "fox"), Spoken(part.secondText, "🥦"));
        // The game is built around this part, so the lines below can go on changing part and
        // scene. They have to come after it, since they use the letters found in
        // part.cardTransList.
        var scene = By(part, () => TapTheLetter([.. asked.Select(a => new Word(a.Word, a.Picture, "", ""))], wholeWord: true));
        // The answer is the word cut into letters with commas between: "hat" becomes "h,a,t", and
        // "sleep" becomes "s,l,e,e,p" with its double letter kept.
        part.problems = [.. asked.Select(a => Ask(a.Line, string.Join(',', a.Word.ToCharArray())))];
        // The letters glow like lanterns.
        foreach (var letter in part.cardTransList)
        {
            // Each letter must carry a Shape. Without one the next statement would fail on null.
            var glass = letter.Get<Shape>()!;
            (glass.Color, glass.Bottom, glass.Radius, glass.Border, glass.BorderColor) = ("#FFE7A0", "#FFB949", 56, 6, "#E5484D");
        }
        // Both visitors use the same panel in the same place, which works because they come at
        // different questions. ShowExtraData shows the visitor, hides the part's own panel while
        // the line is spoken, then swaps them back. It goes on to the next question only if Round
        // hasn't changed meanwhile.
        Node Visitor(params IEnumerable<Node> who) => Later(Panel("visitor", 190, 205, 1400, 390, "#FFF3D6", who));
        // The fox stands on his head. His y of 180 lies just under the panel's upper edge at 195,
        // and turned by 180 he reaches down from there, towards the tilted glass and the splash.
        scene.Add(part.firstObje = Visitor(
            Friend("fox", 0, Pose.Stand, .62f, 180).Turned(-180),
            Pic("glass", 190, -60, 190).Turned(40),
            Pic("💦", 60, -130, 130)));
        // At 350 the broccoli leaves 20 free above and below in a panel 390 high. As in the
        // nightmare picture, the whites come before the pupils, which sit 10 lower, so it looks
        // down.
        scene.Add(part.secondObje = Visitor(
            Pic("🥦", 0, 0, 350),
            Oval(-45, 50, 46, 56, Color.White),
            Oval(45, 50, 46, 56, Color.White),
            Oval(-45, 40, 22, 30, Color.Ink),
            Oval(45, 40, 22, 30, Color.Ink)));
        // The night mood, the lantern colours of the letters and Owl's slip from good morning to
        // good night belong together, so change them together.
        return WithCounter(scene.In(Mood.Night), part, Grows.Tree).Ends("owl", "Good morning, everybody. I mean, good night!");
    }
}
