using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Owl gives good advice all day long, and at night she can't sleep.</summary>
public sealed class C11_L11 : Lesson
{
    public override (string Title, string Emoji) Cover => ("What should I do?", "🤔");

    public override Place[] Places =>
    [
        Place.Forest,
        Place.Beach,
        Place.Bedroom,
        Place.Hospital,
        Place.Street,
        Place.Island,
        Place.Garden,
        Place.Library,
        Place.Forest,
    ];

    public override string[] Hosts => ["owl", "bear", "mum", "rabbit", "owl", "panda", "fox", "mei", "owl"];

    public override Word[] Words =>
    [
        new("problem", Problem),
        new("advice", Doing("owl", Pose.PointUp)),
        new("homesick", Homesick),
        new("nightmare", Monster),
        new("hiccups", Hiccups),
        new("sunburn", Sunburn),
        new("apologise", Rose),
    ];

    public override Phrase[] Phrases => ["I've got hiccups. What should I do?", "You should drink some water.", "You shouldn't shout at your brother."];

    public override Phrase[] Tale => ["Owl has advice for everyone.", "When Owl can't sleep, all the friends bring their own, and nobody sleeps."];

    const string Problem = "Bear in the honey pot", Homesick = "Panda on his suitcase",
        Hiccups = "hopping Fox", Sunburn = "red Dad", Cream = "white cream", Cup = "broken cup",
        Monster = "green monster", Water = "glass of water", Burn = "sunburn on a face", Hiccup = "hic!", Rose = "Zarir with a rose";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Problem, () => [InPot("bear", 0, .92f, -290, Pose.Head)]);
        Sprite.Paint(Homesick, () =>
        [
            Pic("🧳", 0, -190, 260),
            Friend("panda", 0, Pose.Sit, .82f, -190).Feels(Feeling.Cries),
            Panel("photo", 190, -60, 190, 190, Color.White, Pic("🏠", 0, 0, 150)).Turned(-10),
        ]);
        Sprite.Paint(Monster, () =>
        [
            Pic("🥦", 0, 0, 590),
            Oval(-84, 60, 92, 110, Color.White),
            Oval(84, 60, 92, 110, Color.White),
            Oval(-76, 48, 42, 56, Color.Ink),
            Oval(92, 48, 42, 56, Color.Ink),
            Cut("M -90 0 Q 0 110 90 0 Q 0 40 -90 0 Z", 10, "#7A2438").At(0, -40),
        ]);
        Sprite.Paint(Water, () =>
        [
            Cut("M -170 250 L 170 250 L 130 -250 L -130 -250 Z", 40, "#F4FBFF", "#CFE6F7"),
            Cut("M -142 120 L 142 120 L 114 -226 L -114 -226 Z", 30, "#7CC8F8", "#3F9BE6"),
            Oval(0, 118, 290, 50, "#A9DEFF"),
        ]);
        Sprite.Paint(Hiccups, () =>
        [
            Friend("fox", -40, Pose.Jump, .88f, -280).Feels(Feeling.Surprised),
            Hic(190, 215, 100),
        ]);
        Sprite.Paint(Sunburn, () => [Red(Friend("dad", 0, Pose.Shoulders, .84f, -290)), Pic("☀️", 215, 215, 160)]);
        Sprite.Paint(Rose, () => [Friend("zarir", 0, Pose.Hold, .98f, -290, holds: "🌹").Feels(Feeling.Shy)]);
        // Too long in the sun, with glasses on.
        Sprite.Paint(Burn, () =>
        [
            Oval(0, 0, 440, 430, "#E5303066"),
            Oval(-88, 38, 160, 142, "#FFE9DC90"),
            Oval(88, 38, 160, 142, "#FFE9DC90"),
        ]);
        Sprite.Paint(Hiccup, () => [Text("Hic!", 250, 0, 0, 600, color: Color.Orange, weight: 800)]);
        // So much of it that he looks like a snowman.
        Sprite.Paint(Cream, () =>
        [
            .. Scattered.About(0, -110, 360, 330, 26).Reverse().Select(at => Oval(at.X, at.Y, 130, 118, Color.White, "#D5E4F3")),
            Oval(-78, 128, 70, 56, Color.White, "#E4EEF8"),
            Oval(78, 128, 70, 56, Color.White, "#E4EEF8"),
            Oval(0, 270, 190, 70, Color.White, "#E4EEF8"),
        ]);
        Sprite.Paint(Cup, () =>
        [
            Oval(0, -220, 500, 90, "#B98057"),
            Pic("☕", -90, 10, 450).Turned(40),
            Cut("M 90 -150 L 150 -30 L 210 -90 L 250 -190 Z", 14, "#C9D3EA", "#96A5C6"),
            Cut("M 40 40 L 110 90 L 130 0 Z", 14, "#C9D3EA", "#96A5C6"),
        ]);
    }

    // The head is in the pot, and the honey is gone.
    static Node InPot(string who, float x, float size = 1.2f, float y = Ground, Pose pose = Pose.Head) =>
        Friend(who, x, pose, size, y).OnFace(Pic("🍯", 0, 0, 0), -.05f, 1.08f);

    static Node Red(Node dad) => dad.OnFace(Pic(Burn, 0, 0, 0), .08f, 1);

    static Node Wood(params IEnumerable<IPiece?> with) => Page(Place.Forest, with);

    static Node Wood(Mood mood, params IEnumerable<IPiece?> with) => Page(new Backdrop(Place.Forest, mood), with);

    static Node Hic(float x, float y, float size = 130) => Pic(Hiccup, x, y, size * 2.4f);

    // Owl sits behind her sign all day.
    static Node Stall(float x, float size, Pose pose = Pose.Stand, Feeling feeling = Feeling.None) => Group("stall", x, 0, 0, 0,
        Friend("owl", 0, pose, 1.55f, -360).Feels(feeling),
        Plank(0, -215, 780, 290),
        Text("Good advice", 108, 0, -165, 720, weight: 800),
        Text("free!", 96, 0, -278, 700, color: "#D9482B", weight: 800)).Sized(size);

    public Node V1() => Story(
        ([("owl", "Have you got a problem? Good advice, free!")],
            Wood(Stall(-140, 1, Pose.Wave), Friend("🐿️", 560, Pose.Cheer, .85f))),
        ([("fox surprised", "I've got … hic! … hiccups. What should I do?")],
            Wood(Stall(620, .6f, Pose.Listen).At(620, -10), Friend("fox", -240, Pose.Jump, 1.7f, -400), Hic(220, 330, 170).Comes(.6f))),
        ([("owl", "You should drink some water. Slowly!")],
            Wood(
                Friend("owl", -560, Pose.Hold, 1.2f, -290, holds: "jug"),
                Friend("fox", 230, Pose.Drink, 2, -560, holds: Water),
                Pic("💦", 640, 190, 260).Comes(.8f))),
        ([("panda cries", "I'm homesick, Owl.")],
            Wood(Mood.Evening,
                Stall(-640, .55f, Pose.Stand, Feeling.Worried).At(-640, -20),
                Pic("🧳", 120, -290, 340),
                Friend("panda", 120, Pose.Sit, 1.4f, -310).Feels(Feeling.Cries),
                Panel("photo", 620, 60, 380, 380, Color.White, Pic("🏠", 0, 0, 310)).Turned(-8))),
        ([("owl", "You should call your mum and tell her everything.")],
            Wood(Mood.Evening,
                Friend("panda", -420, Pose.Phone, 1.7f, -430).Feels(Feeling.Happy),
                Photo(Page(Place.Kitchen, Friend("🐼", 0, Pose.Phone, 1.7f, -560).Dressed("#FF8FB8").Feels(Feeling.Happy)), 470, 130, 820).Comes(.8f))),
        ([("mei angry", "Jun sat on my cake! I shouted at him.")],
            Page(Place.LivingRoom,
                Pic("🎂", 260, -240, 470),
                Friend("jun", 260, Pose.Sit, 1.15f, -150).Feels(Feeling.Shy),
                Friend("mei", -440, Pose.Point, 1.75f, -480).Feels(Feeling.Angry))),
        ([("owl friendly", "You shouldn't shout at your brother. Eat it together.")],
            Wood(
                Friend("owl", 0, Pose.Clap, .85f, -220),
                Friend("mei", -400, Pose.Eat, 1.6f, -420, holds: "🍰"),
                Friend("jun", 400, Pose.Eat, 1.6f, -420, holds: "🍰"))),
        ([("owl surprised", "A good day! … But now I can't sleep.")],
            Wood(Mood.Night, Pic("🌕", 300, 150, 720), Pic("🪺", -20, -290, 820), Friend("owl", -20, Pose.Sit, 1.3f, -250))),
        ([("panda happy", "You should drink warm milk!")],
            Wood(Mood.Night,
                Pic("🪺", -470, -60, 480),
                Friend("owl", -470, Pose.Sit, .85f, -40).Feels(Feeling.Tired),
                Friend("panda", 280, Pose.Hold, 1.9f, -500, holds: "🥛"))),
        ([("rabbit happy", "No, you should dance till you're tired!")],
            Wood(Mood.Night,
                Friend("panda", 330, Pose.Dance, .8f, -150),
                Friend("mouse", -20, Pose.Dance, .9f, -130),
                Friend("fox", -430, Pose.Dance, .85f, -170),
                Friend("owl", -700, Pose.Dance, 1.4f, -420).Feels(Feeling.Surprised),
                Friend("rabbit", 620, Pose.Dance, 1.55f, -400))),
        ([("mouse tired", "Owl … don't owls sleep in the daytime?")],
            Wood(Mood.Evening,
                Pic("☀️", 60, -150, 420).Moves(60, 190, .2f, 2.5f),
                Friend("owl", 560, Pose.Head, 1.2f, -300).Feels(Feeling.Surprised),
                Friend("mouse", -360, Pose.Think, 2.6f, -460).Feels(Feeling.Tired))),
        ([("owl content", "Oh! That's the best advice of all.")],
            Wood(
                Pic("scenery/oak", 60, 100, 1250),
                Pic("🪺", 60, 60, 420),
                Friend("owl", 60, Pose.Sit, .75f, 80).Feels(Feeling.Asleep),
                Friend("fox", -560, Pose.Lie, 1.15f, -250),
                Friend("rabbit", 560, Pose.Lie, 1.1f, -230),
                Friend("panda", 10, Pose.Lie, 1.2f, -400),
                Pic("💤", 330, 330, 170))));

    public Node V2()
    {
        var talk = Dialogue(
            ("bear surprised at -480 size 1.25", "Dad, you're as red as a tomato!", "⛱️ at 800 -60 size 2, 🍅 at -130 -250 size .5, dad at 240 happy size 1.25"),
            ("dad nose worried", "Ouch! Is that sunburn?", "bear, 🍅 goes"),
            ("bear", "You shouldn't sleep in the sun. Take this!", "bear 🧴, dad sad"),
            ("dad shoulders effort", "And my back? I can't reach it.", "bear 🧴"),
            ("bear happy cheer", "No problem!", $"{Cream} at 240 30 size 2.7, dad surprised"),
            ("mum comes at 700 useatelescope size 1.1", "Have you seen my husband, Mr Snowman?",
                $"{Cream}, ⛱️ goes, 🥕 at 240 190 size .4, 🎩 at 240 430 size 1, dad shoulders, bear laughs"));
        Red(talk["dad"]);
        return talk;
    }

    public Node V3()
    {
        static Node Room(Mood mood, params IEnumerable<IPiece?> with) => Page(new Backdrop(Place.Bedroom, mood), with);
        return LookFirst.ThenTap(Place.Bedroom,
            [
                ("jun scared", "I had a nightmare! A broccoli ate me!",
                    Room(Mood.Night, Pic(Monster, 260, 130, 980).Grows(1.15f, .2f, 2), Friend("jun", -420, Pose.WakeUp, 1.35f, -400).Feels(Feeling.Scared))),
                ("mum friendly", "Tell me about it, and it gets smaller.",
                    Room(Mood.Night, Pic(Monster, 480, 120, 760).Grows(.25f, .4f, 2.6f).Moves(480, -230, .4f, 2.6f), Together("mum", Pose.Hug, "jun", -260, 1.6f, -440))),
                ("zarir shy", "I took Rabbit's carrot. I must apologise.",
                    Room(Mood.Evening, Friend("rabbit", 480, Pose.Think, .95f, -230).Feels(Feeling.Hungry), Friend("zarir", -260, Pose.Hold, 1.85f, -470, holds: "🥕").Feels(Feeling.Shy))),
                ("bear", "Mmpf! I've got a problem.",
                    Room(Mood.Day,
                        InPot("bear", 60, 1.7f, -480),
                        Pic("🐝", 560, 240, 200).Moves(330, 330, .3f, 2),
                        Pic("🐝", -640, 100, 150).Moves(-260, 230, .6f, 2))),
            ],
            [Friend("mum", -790, Pose.Point, 1.1f, -400)],
            [
                Spot("sunburn", -10, 40, 250, 420,
                    Red(Friend("dad", -10, Pose.Shoulders, .75f, -160)),
                    Red(Friend("dad", -10, Pose.Hold, .75f, -160, holds: "🪭"))),
                Spot("nightmare", 670, 100, 560, 640,
                    AsOne(Pic(Monster, 670, 270, 360).Wobbles(6, .4f).Wobbles(6, 1.6f), Friend("jun", 670, Pose.SleepInBed, .74f, -190).Feels(Feeling.Scared)),
                    Pic("🛏️", 670, -60, 560), Friend("jun", 670, Pose.Eat, .85f, -70, holds: "🥦").Feels(Feeling.Yummy)).Nearer(1.3f),
                Spot("apologise", -400, -90, 480, 480,
                    AsOne(Friend("rabbit", -600, Pose.Stand, .85f, -300).Feels(Feeling.Angry), Friend("zarir", -390, Pose.Bow, .85f, -320), Pic("🌹", -500, -130, 150)),
                    Together("zarir", Pose.Hug, "rabbit", -400, 1, -310), Pic("🥕", -160, -230, 260).Comes(.4f)).Nearer(1.3f),
                Spot("problem", 240, -110, 360, 520,
                    InPot("bear", 240, 1.05f, -350),
                    Friend("bear", 240, Pose.Cheer, 1.05f, -350).Feels(Feeling.Yummy), Pic("🍯", 240, 90, 300).Moves(420, 420, 0, .4f).Turns(200, 0, .7f).Leaves(.9f),
                    Friend("mouse", 560, Pose.Fall, .9f, -350).Feels(Feeling.Laughs).Comes(.3f)).Nearer(1.3f),
            ],
            ("It came at night, and it was green and huge.", "nightmare", "And in the morning Jun ate it."),
            ("Zarir says: I'm sorry, Rabbit. What's he doing?", "apologise", "Yes. And he brings a new carrot."),
            ("The honey was good, but now it's dark. What has Bear got?", "problem", "Pull! One, two, three, plop!"));
    }

    static readonly (string Name, Sprite Picture)[] words =
    [
        ("problem", PictureOf("problem")),
        ("advice", PictureOf("advice")),
        ("homesick", PictureOf("homesick")),
        ("nightmare", PictureOf("nightmare")),
        ("hiccups", PictureOf("hiccups")),
        ("sunburn", PictureOf("sunburn")),
        ("apologise", PictureOf("apologise")),
    ];

    static Word[] Told(params string[] said) => [.. words.Zip(said, (w, line) => new Word(w.Name, w.Picture, line, ""))];

    // In Owl's waiting room everybody who gets the right name is helped.
    public Node V4()
    {
        var scene = NameThem(Told(
            "Every problem is smaller after breakfast.",
            "Grandma's advice is always warm.",
            "Panda is homesick when it rains.",
            "A nightmare can't open doors.",
            "Mouse's hiccups sound like a whistle.",
            "Sunburn needs shade and cream.",
            "It's never too late to apologise."), tells: true, housed: false).OnceNamed(Stands.Stall("#5FBFA8").At(0, -160),
            AsOne(Up("bear", Pose.Eat, .8f, "🥞"), Pic("🍯", 0, 60, 120).Moves(70, 200, .1f, .5f).Turns(160, .1f, .5f).Leaves(.8f)),
            AsOne(Up("grandma", Pose.Hold, .8f, "tea"), Pic("💛", 110, 240, 100).Comes(.5f)),
            AsOne(Up("panda", Pose.Hold, .78f, "🏠"), Pic("💧", -110, 330, 70).Moves(-110, -60, .1f, .8f).Leaves(.9f), Pic("💧", 110, 330, 70).Moves(110, -60, .5f, .8f).Leaves(1.3f)),
            AsOne(Pic(Monster, -70, 50, 290).Wobbles(8, .3f).Wobbles(8, 1), Pic("🚪", 70, 65, 370)),
            AsOne(Up("mouse", Pose.Jump, .95f), Pic("🎵", 110, 260, 110).Comes(.3f), Pic("🎵", -110, 290, 80).Comes(.7f)),
            AsOne(Red(Up("dad", Pose.Hold, .75f, "🧴")), Pic("⛱️", 110, 200, 270).Comes(.3f)),
            Together("zarir", Pose.Hug, "rabbit", 0, .68f, -112));
        (scene["places"].Position, scene["cards"].Position) = (new(0, -10), new(0, -335));
        // Whoever waits is as tall as the others.
        foreach (var place in scene["places"].Children)
        {
            var waits = place["gap"].Get<Occupied>()!.Empty!;
            (waits.Zoom, waits.Position) = (1.75f, new(0, 285));
        }
        return scene;

        static Node Up(string who, Pose pose, float size, Sprite? holds = null) => Stands.Up(who, pose, 0, size, holds);
    }

    public Node V5()
    {
        static Node Over(Place place, Mood mood, params IEnumerable<IPiece?> with) => Page(new Backdrop(place, mood), with);
        (string Who, string Line, Node Shows)[] told =
        [
            ("fox sad", "I've got toothache.",
                Over(Place.Shop, Mood.Day, Friend("fox", -160, Pose.Mouth, 1.9f, -500).Feels(Feeling.Cries), Pic("🍭", 520, -190, 380))),
            ("owl", "You should see a dentist.",
                Over(Place.Hospital, Mood.Day,
                    Friend("owl", -720, Pose.Point, .95f, -260),
                    Friend("fox", 520, Pose.Sit, 1.35f, -260).Feels(Feeling.Surprised),
                    Friend("👩🏻‍⚕️", -110, Pose.Hold, 1.6f, -420, holds: "dentists-mirror"))),
            ("rabbit tired", "I'm always tired.",
                Over(Place.Library, Mood.Night, Friend("rabbit", -160, Pose.Read, 1.8f, -450).Feels(Feeling.Tired), Clock(11, 30, 520, 190, 380))),
            ("owl", "You should go to bed earlier.",
                Over(Place.Bedroom, Mood.Evening,
                    Friend("rabbit", 60, Pose.SleepInBed, 1.45f, -320),
                    Clock(7, 30, 640, 260, 270),
                    Friend("owl", -720, Pose.Whisper, 1.2f, -380))),
            ("panda effort", "I'm too hot.",
                Over(Place.Desert, Mood.Day, Pic("☀️", 560, 260, 420), Friend("panda", -120, Pose.Shoulders, 1.75f, -440).Wears(Clothes.Scarf).Feels(Feeling.Effort))),
            ("owl", "You should take off your scarf.",
                Over(Place.Desert, Mood.Day,
                    Friend("panda", -380, Pose.Cheer, 1.45f, -380).Feels(Feeling.Happy),
                    Friend("🐪", 430, Pose.Stand, 1.5f, -350),
                    Pic("🧣", -200, 160, 280).Moves(350, -10, .3f, .8f),
                    Friend("owl", 840, Pose.Laugh, .85f, -300))),
            ("mouse effort", "I can't open it.",
                Over(Place.Kitchen, Mood.Day, Pic("🫙", -170, 20, 820), Pic("🍪", -170, -120, 260), Friend("mouse", 330, Pose.Pull, 1.9f, -380).AtIt())),
            ("owl", "You should ask Bear.",
                Over(Place.Kitchen, Mood.Day,
                    Friend("bear", -160, Pose.Hold, 1.8f, -460, holds: "🫙"),
                    Pic("🍪", -160, 100, 150).Moves(330, 300, .3f, .6f),
                    Pic("🍪", -160, 100, 150).Moves(560, 160, .5f, .6f),
                    Friend("mouse", 480, Pose.Cheer, 1.3f))),
            ("jun worried", "I broke Mum's cup. What should I do now?",
                Over(Place.LivingRoom, Mood.Day, Friend("jun", -260, Pose.Head, 1.8f, -470).Feels(Feeling.Worried), Pic(Cup, 430, -130, 520))),
            ("owl", "You should tell her at once.",
                Over(Place.LivingRoom, Mood.Day, Together("mum", Pose.Hug, "jun", 100, 1.65f, -440), Pic(Cup, -620, -250, 230), Pic("💛", 520, 230, 190).Comes(.6f))),
        ];
        // Who has a problem lives behind one window, and who helps behind another.
        (string Name, Sprite Picture, Sprite Helped)[] homes =
        [
            ("toothache", Doing("fox", Pose.Mouth), Doing("fox", Pose.Cheer)), ("dentist", "dentists-mirror", Doing("👩🏻‍⚕️", Pose.Cheer)),
            ("tired", Doing("rabbit", Pose.Read), Doing("rabbit", Pose.SleepInBed)), ("bed", "🛏️", "💤"),
            ("too hot", "🥵", Doing("panda", Pose.Cheer)), ("scarf", "🧣", Doing("panda", Pose.Throw, "🧣")),
            ("closed jar", "🫙", Doing("mouse", Pose.Eat, "🍪")), ("Bear", Doing("bear", Pose.Stand), Doing("bear", Pose.Eat, "🍪")),
            ("broken cup", Cup, Doing("jun", Pose.Hold, "☕")), ("Mum", Doing("mum", Pose.Stand), Doing("mum", Pose.Hug, with: "jun")),
        ];
        const float width = 240, height = 290;
        var part = new C11_L11_V5
        {
            contentList = [.. told.Select(t => t.Line)],
            clipList = [.. told.Select(t => Spoken(t.Line, t.Who))],
            m_MaskList = [.. told.Select(t => Later(t.Shows))],
            imageCardList = [.. homes.Select(h => new Card { _identifier = h.Name, _sprite = h.Picture, _audio = Spoken($"{h.Name}.") })],
            cardMachtings = [.. homes.Chunk(2).Select(pair => new MatchPair { match1 = pair[0].Name, match2 = pair[1].Name })],
        };
        Card[] helped = [.. homes.Select(h => new Card { _identifier = h.Name, _sprite = h.Helped })];
        part.cardImageItems = [.. InRows(10, 5, width + 62, height + 56, 0, 95).Select((at, i) =>
            Group($"window {i}", at.X, at.Y, width, height, new Shape { Color = Color.Clear }, new Relieved { helped = helped }, Shutters(), Lit(), WrongSign(180)).Calls(part.OnCardClick))];
        part.m_InitPart = Group("told", 0, 0, World.Width, World.Height, [Friend("owl", -300, Pose.Wave, 1.5f), .. part.m_MaskList]);
        part.m_CardPartB = Later(Group("house", 0, 0, World.Width, World.Height,
        [
            Box(0, 40, 1600, 960, 24, "#8D7CC4", "#6A5AA3"),
            Box(0, 505, 1720, 130, 30, "#C9584F", "#96383F"),
            .. part.cardImageItems.Select(w => Box(w.Position.X, w.Position.Y, width + 26, height + 26, 22, "#332C5C").Edged(16, "#FFF1D8")),
            .. part.cardImageItems,
            .. part.cardImageItems.Select(w => Box(w.Position.X, w.Position.Y - height / 2 - 14, width + 50, 26, 10, "#FFF1D8", "#D9B988")),
            .. new[] { -640, -230, 290, 690 }.Select(x => Pic("scenery/bush", x, -400, 400)),
            Friend("🐈", 30, Pose.Sit, .6f, -430),
        ]));
        return On(Place.Street, Scene(part, part.m_InitPart, part.m_CardPartB)).In(Mood.Night);

        static Node Shutters() => new Node("back")
        {
            With =
            {
                SideBySide(2, width / 2).SelectMany(x => new[]
                {
                    Box(x, 0, width / 2 - 4, height, 12, "#58B59A", "#3B8F7A"),
                    Box(x, 70, width / 2 - 34, 110, 10, "#3B8F7A", "#4AA389"),
                    Box(x, -70, width / 2 - 34, 110, 10, "#3B8F7A", "#4AA389"),
                }),
                Pic("💛", 0, 0, 64),
            },
        }.Fill();

        static Node Lit() => Later(new Node("face")
        {
            With =
            {
                new Shape { Color = "#FFF0B0", Bottom = "#FFCF6B", Radius = 12 },
                new Mask { Radius = 12 },
                new Node("Image") { With = { new Picture { Touchable = false } } }.Fill(-24),
            },
        }.Fill());
    }

    public Node V6() => LookFirst.ThenTap(Place.Island, [],
        [Friend("pip", -840, Pose.UseATelescope, .75f, -170)],
        [
            Spot("homesick", -260, 70, 300, 440,
                AsOne(Pic("🧳", -260, -90, 210), Friend("panda", -260, Pose.Sit, .78f, -90).Feels(Feeling.Cries)),
                Pic("🧳", -260, -90, 210),
                Friend("panda", -260, Pose.Sit, .78f, -90).Feels(Feeling.Happy),
                Pic("bottle-with-letter", -560, 0, 190).Moves(-430, -60, 0, .6f),
                Pic("💌", -110, 250, 170).Comes(.6f)).Nearer(1.4f),
            Spot("advice", 790, 50, 320, 440,
                AsOne(Friend("owl", 830, Pose.Shout, .8f, -160), Friend("🦀", 660, Pose.Stand, .35f, -170)),
                Friend("owl", 830, Pose.PointUp, .8f, -160), Friend("🦀", 660, Pose.Cheer, .35f, -170), Pic("💡", 660, 130, 170).Comes(.3f)).Nearer(1.4f),
            Spot("hiccups", -570, -110, 330, 520,
                AsOne(Friend("fox", -570, Pose.Jump, 1.05f, -380).Feels(Feeling.Surprised).Bobs(0, 60, .3f).Bobs(0, 60, 1.5f), Hic(-420, 240, 100)),
                Friend("fox", -570, Pose.Nose, 1.05f, -400).Feels(Feeling.Effort),
                Pic("1️⃣", -420, 120, 110).Comes(.2f).Leaves(2.5f),
                Pic("5️⃣", -410, 250, 130).Comes(.6f).Leaves(2.5f),
                Pic("🔟", -440, 390, 160).Comes(1).Leaves(2.5f)).Nearer(1.3f),
            Spot("sunburn", 70, -110, 330, 560,
                Red(Friend("dad", 70, Pose.Head, 1.05f, -410)),
                Red(Friend("dad", 70, Pose.Cheer, 1.05f, -410, wears: "👒")),
                Pic("🧴", -130, -320, 170).Comes(.4f)).Nearer(1.25f),
            Spot("apologise", 480, -210, 400, 380,
                AsOne(Friend("rabbit", 600, Pose.Stand, .85f, -410).Feels(Feeling.Sad), Friend("zarir", 390, Pose.Bow, .85f, -410)),
                Together("zarir", Pose.ShakeHands, "rabbit", 490, .85f, -410), Pic("🌹", 490, 90, 170).Comes(.3f)).Nearer(1.4f),
        ],
        ("Hic! It comes again and again. Hic!", "hiccups", "Hold your breath and count to ten!"),
        ("He's on holiday, but he keeps thinking of his own bed.", "homesick", "A letter from home helps."),
        ("He forgot his hat, and the sun didn't.", "sunburn", "You shouldn't leave it at home again."),
        ("Owl has lots of it, and she gives it to everybody.", "advice", "And it costs nothing."),
        ("\"I'm sorry, it was my fault.\"", "apologise", "That needs a brave heart.")).In(Mood.Evening);

    public Node V7()
    {
        static Node Garden(params IEnumerable<IPiece?> with) => Page(Place.Garden, with);
        return Song("fox",
            ("Hic! I've got the hiccups, hic!",
                Garden(Friend("fox", -60, Pose.Jump, 1.8f, -470), Hic(-440, 330, 150), Hic(470, 330, 220))),
            ("Tell me, Doctor, tell me, quick!",
                Garden(Friend("fox", -520, Pose.Run, .95f, -230), Hic(-790, 150, 110), Friend("👩🏻‍⚕️", 330, Pose.Listen, 1.8f, -480))),
            ("Drink some water, hold your nose,",
                Garden(
                    Friend("panda", 700, Pose.Nose, .9f, -230),
                    Friend("fox", 120, Pose.Nose, 1.65f, -430),
                    Friend("owl", -560, Pose.Hold, 1.2f, -330, holds: "jug"),
                    Pic("💦", -230, 160, 260))),
            ("stand up high upon your toes!",
                Garden(
                    Friend("bear", -600, Pose.PointUp, .9f, -170),
                    Friend("mouse", -250, Pose.PointUp, 1.1f, -190),
                    Pic("🪜", 330, 0, 720),
                    Friend("fox", 330, Pose.PointUp, .95f, -110),
                    Friend("rabbit", 760, Pose.PointUp, 1.5f, -420))),
            // One more, and he sits on the cherry tree.
            ("Hic! It's no good, I still hop,",
                Garden(
                    Friend("fox", 300, Pose.Jump, .65f, -100).Moves(730, 90, .3f, .9f).Feels(Feeling.Scared),
                    Hic(430, 330),
                    Friend("owl", 60, Pose.Head, 1.1f, -330).Looks(8, -6).Feels(Feeling.Surprised),
                    Friend("panda", -500, Pose.PointUp, 1.6f, -440).Looks(8, -6))),
            ("tell me, please, when will it stop?",
                Garden(
                    Friend("owl", -620, Pose.Shoulders, .95f, -230),
                    Friend("panda", 620, Pose.Shoulders, .9f, -230),
                    Friend("fox", 0, Pose.Kneel, 1.9f, -420).Feels(Feeling.Cries))),
            ("Boo! says Mouse behind the door.",
                Garden(
                    Friend("fox", -520, Pose.Fall, 1.3f, -250).Feels(Feeling.Scared),
                    Friend("mouse", 250, Pose.Cheer, 2.3f, -420).Feels(Feeling.Shouts),
                    Pic("🚪", 640, -10, 960))),
            ("Oh! I haven't got them any more!",
                Garden(
                    Friend("owl", -640, Pose.Clap, .95f, -230),
                    Friend("panda", 640, Pose.Clap, .9f, -230),
                    Together("fox", Pose.Hug, "mouse", 0, 1.85f, -440))));
    }

    // Old books stand in the library, and whoever lives in one jumps out when its title is read.
    public Node V8()
    {
        (string Word, string Says, Color Cover, Node[] Comes)[] books =
        [
            ("problem", "My problem: I'm outside, and my key is inside.", "#E5706B",
                [Pic("🏠", 90, 160, 320), Friend("bear", -90, Pose.Knock, .6f, 0).FacingRight()]),
            ("advice", "Three friends gave me four pieces of advice.", "#4FA3D9",
                [Friend("owl", -120, Pose.Shout, .58f, 0), Friend("rabbit", 120, Pose.Shout, .58f, 0), Friend("mouse", 0, Pose.Ears, .68f, 0)]),
            ("homesick", "I'm homesick for my pillow.", "#8E7BD1", [Friend("panda", 0, Pose.Hold, .64f, 0, "pillow").Feels(Feeling.Cries)]),
            ("nightmare", "Open your eyes, and the nightmare is over.", "#3E4A86",
                [Pic(Monster, -60, 160, 330).Grows(.35f, .8f, 1.2f), Friend("jun", 100, Pose.WakeUp, .58f, 0)]),
            ("hiccups", "Excuse my hic! … my hiccups!", "#F09A3E", [Friend("fox", -40, Pose.Jump, .62f, 0), Hic(150, 220, 80)]),
            ("sunburn", "With sunburn your nose is a traffic light.", "#E05A7A", [Red(Friend("dad", -70, Pose.Shoulders, .58f, 0)), Pic("🚦", 130, 150, 260)]),
            ("apologise", "I apologise. I ate your sandwich.", "#57B38A",
                [Friend("zarir", -150, Pose.Bow, .54f, 0), Pic("🥪", 10, 50, 110), Friend("bear", 170, Pose.Shoulders, .52f, 0).Feels(Feeling.Sad)]),
        ];
        const float upper = 40, lower = -425;
        Vector2[] at = [new(-130, upper), new(-560, upper), new(300, upper), new(710, lower), new(-290, lower), new(730, upper), new(210, lower)];
        var scene = new CardQuizPart().LooksFor(Place.Library,
            [
                Plank(0, upper - 22, 1980, 44),
                Plank(0, lower - 25, 1980, 50),
                Friend("mei", -730, Pose.Point, .82f, lower),
            ],
            [.. books.Zip(at, (book, place) => Book(book.Word, place, book.Cover, book.Comes))],
            [.. new[] { 1, 4, 0, 3, 6, 2, 5 }.Select(i => ($"{FindTheWord(books[i].Word)}.", books[i].Word))]);
        // After the first one it isn't written there any more.
        foreach (var question in scene.Get<CardQuizPart>()!.problems.Skip(1)) question._questionText = "Find the word …";
        return scene.Replies([.. books.Select(b => b.Says)]);

        static Node Book(string word, Vector2 at, Color cover, Node[] comes) => Spot(word, at.X, at.Y + 140, 380, 280,
            Group("closed", at.X, at.Y, 0, 0,
                Box(8, 132, 370, 256, 14, "#FFF6DF", "#E8D5AC"),
                Box(0, 140, 370, 270, 18, cover.Lighter(.12f), cover.Darker(.12f)),
                Box(-158, 140, 26, 270, 8, cover.Darker(.2f)),
                Text(word, 70, 12, 140, 320, color: Color.White, weight: 800)),
            Group("open", at.X, at.Y, 0, 0,
            [
                Box(0, 36, 390, 76, 18, cover.Lighter(.12f), cover.Darker(.12f)),
                .. comes.Select(c => c.At(c.Position.X, c.Position.Y + 66)),
                Box(0, 36, 360, 66, 12, "#FFF9E8", "#F0DFB8"),
                Text(word, 60, 0, 36, 340, weight: 800),
            ]));
    }

    // Whoever can't sleep comes to Owl's tree house and needs one word.
    public Node V9()
    {
        static Node Wants(Sprite thing) => AsOne(Oval(150, 330, 34, 30, Color.White), Oval(215, 400, 170, 150, Color.White, "#DCE6F2"), Pic(thing, 215, 400, 116));
        static Node Who(string who, Pose pose, Feeling feeling = Feeling.None, Sprite? holds = null, Sprite? wears = null) =>
            Friend(who, 0, pose, who == "dad" ? .72f : .82f, 0, holds, wears).Feels(feeling);
        (string Word, string Line, Node Needs, Node Then)[] asked =
        [
            ("water", "I've got hiccups. I should drink some …",
                AsOne(Who("fox", Pose.Jump, Feeling.Surprised), Hic(-190, 330, 80), Wants("💧")), AsOne(Who("fox", Pose.Drink, holds: Water))),
            ("hat", "The sun is strong. You should wear a …",
                AsOne(Red(Who("dad", Pose.Head)), Wants("👒")), AsOne(Red(Who("dad", Pose.Cheer, wears: "👒")))),
            ("home", "Panda is homesick. Where does he want to be?",
                AsOne(Pic("🧳", 0, 70, 200), Friend("panda", 0, Pose.Sit, .68f, 60).Feels(Feeling.Cries), Wants("🏠")),
                AsOne(Pic("🏠", -40, 190, 400), Friend("panda", 120, Pose.Cheer, .6f, 0))),
            ("milk", "Before you sleep, drink a cup of warm …",
                AsOne(Who("owl", Pose.Stand, Feeling.Surprised), Wants("🥛")), Who("owl", Pose.Hold, Feeling.Asleep, "🥛").WithMoustache()),
            ("sorry", "I stepped on your foot. What should I say?",
                AsOne(Friend("rabbit", 110, Pose.Toes, .75f, 0).Feels(Feeling.Cries), Friend("zarir", -110, Pose.Mouth, .75f, 0).Feels(Feeling.Shy)),
                AsOne(Together("zarir", Pose.Hug, "rabbit", 0, .8f, 0))),
            ("phone", "You miss Grandma, and she lives far away. Use the …",
                AsOne(Who("mei", Pose.Think, Feeling.Sad), Wants("👵🏻")), AsOne(Who("mei", Pose.Phone, Feeling.Laughs), Pic("💛", 190, 370, 120))),
            ("hug", "Jun had a nightmare. Mum opens her arms and gives him a …",
                AsOne(Pic(Monster, -120, 260, 330), Friend("jun", 70, Pose.WakeUp, .75f, 0).Feels(Feeling.Scared)), Together("mum", Pose.Hug, "jun", 0, .82f, 0)),
            ("help", "Bear's head is stuck, and he's alone. He should shout for …",
                InPot("bear", 0, .85f, 0),
                AsOne(Friend("bear", -60, Pose.Cheer, .85f, 0).Feels(Feeling.Yummy), Friend("mouse", 180, Pose.Carry, .8f, 0, "🍯"))),
            ("sleep", "You're tired, and it's late. Go to bed and …",
                AsOne(Who("rabbit", Pose.Stand, Feeling.Tired), Wants("🛏️")), AsOne(Friend("rabbit", 0, Pose.SleepInBed, .62f, 10))),
            ("advice", "\"You should\" and \"you shouldn't\": what does Owl give us?",
                AsOne(Friend("owl", -110, Pose.PointUp, .78f, 0), Friend("mouse", 120, Pose.Think, .85f, 0)),
                AsOne(Friend("owl", -110, Pose.Cheer, .78f, 0), Friend("mouse", 120, Pose.Cheer, .85f, 0), Pic("💡", 40, 440, 130))),
        ];
        var part = new C11_L11_V9 { firstText = "It's running into my ears!", secondText = "Have you got one for me, too?" };
        (part.firstAudio, part.secondAudio) = (Spoken(part.firstText, "fox"), Spoken(part.secondText, "🥦"));
        var scene = By(part, () => TapTheLetter([.. asked.Select(a => new Word(a.Word, Monster, "", ""))], wholeWord: true));
        part.problems = [.. asked.Select(a => Ask(a.Line, string.Join(',', a.Word.ToCharArray())))];
        // The letters glow like lanterns.
        foreach (var letter in part.cardTransList) Glows(letter);
        foreach (var (panel, guest) in scene.Children.ToArray().Zip(asked))
        {
            foreach (var plain in panel.Children.Take(2).ToArray()) plain.Destroy();
            Node[] gaps = [.. panel.Children.Where(c => c.Name == "gap")], letters = [.. panel.Children.Where(c => c.Name.StartsWith("answer", StringComparison.Ordinal))];
            foreach (var gap in gaps) Glows(gap, "#4A5BA0", "#2C376E", "#8FA0E0");
            foreach (var letter in letters) letter.Get<Label>()!.Color = "#FFE27A";
            var then = Later(guest.Then);
            panel.Add(AsOne(
            [
                Cord("#C98E5C", 9, SideBySide(9, 115).Select(x => new Vector2(205 + x, Rope(x)))),
                .. gaps.Select(gap => Cord("#C98E5C", 6, new(gap.Position.X, 90), new(gap.Position.X, Rope(gap.Position.X - 205)))),
            ]), 0);
            panel.Add(Group("guest", -450, -212, 0, 0, guest.Needs, then), 1);
            panel.Add(new BothFound { marks = letters, before = guest.Needs, after = then });
        }
        scene.Add(part.firstObje = Visitor(
            Friend("fox", 0, Pose.Stand, .95f, 470).Turned(-180),
            Pic(Water, 330, 150, 270).Turned(40),
            Pic("💦", 160, 60, 240)));
        scene.Add(part.secondObje = Visitor(Pic(Monster, -150, 230, 500).Wobbles(8, .3f).Wobbles(8, 1.1f), Friend("mum", 330, Pose.Cheer, .72f, -5)));
        scene.Add(AsOne(Box(-505, -220, 34, 400, 10, "#A9704A", "#7F5033"), Box(905, -220, 34, 400, 10, "#A9704A", "#7F5033"), Plank(200, -28, 1480, 46)));

        static Node Visitor(params IEnumerable<Node> who) => Later(Group("visitor", 190, 0, 0, 0, who));

        static float Rope(float x) => 120 + x * x / 4000;

        static void Glows(Node lantern, Color? light = null, Color? foot = null, Color? frame = null)
        {
            var glass = lantern.Get<Shape>()!;
            (glass.Color, glass.Bottom, glass.Radius, glass.Border, glass.BorderColor) = (light ?? "#FFE7A0", foot ?? "#FFB949", 56, 6, frame ?? "#E5484D");
        }

        return WithCounter(scene.In(Mood.Night), part, Grows.Tree).Ends("owl", "Good morning, everybody. I mean, good night!");
    }
}
