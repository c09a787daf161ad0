using System.Runtime.CompilerServices;
using static Kestova.Camps.OwnAnswersScenes;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Pip forgets her speech and sees her friends instead. Everybody gets a certificate, and the last one is for the child.</summary>
public sealed class C12_L24 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Goodbye and see you soon!", "🎓");

    public override Place[] Places =>
    [
        Place.Party,
        Place.LivingRoom,
        Place.Meadow,
        Place.Classroom,
        Place.Party,
        Place.Garden,
        Place.Station,
        Place.Classroom,
        Place.Meadow,
    ];

    public override string[] Hosts => ["pip", "fox", "mei", "owl", "panda", "mei", "pip", "owl", "mouse"];

    public override Word[] Words =>
    [
        new("certificate", Certificate),
        new("remember", Remember),
        new("memory", Memory),
        new("speech", Speech),
        new("hug", Hug),
        new("keep in touch", KeepInTouch),
        new("success", Success),
    ];

    public override Phrase[] Phrases => ["I've learnt so much!", "Do you remember when Fox dived?", ("What are you going to do next?", "certificate")];

    public override Phrase[] Tale => ["Pip has learnt a long speech for the last party.", "She looks at all her friends and forgets it, and they tell it together."];

    const string Certificate = "paper with a gold star",
    Remember = "mei and her photo",
    Memory = "photo in a frame",
    Speech = "pip behind a microphone",
    Hug = "bear and fox in each other's arms",
        KeepInTouch = "two houses and a letter", Success = "snail on the top step", SnakeCake = "cake with a snake", Visit = "pip at the door",
        News = "duck on page one", Dive = "fox on the high board", Tea = "dog who brings tea";

    static readonly string[] friends = ["fox", "bear", "mouse", "rabbit", "panda", "owl"];

    // Everybody is there, from one side to the other.
    static IEnumerable<Node> Everybody(Pose pose, Pose other, float gap = 0) =>
        new[]
        {
            "panda",
            "mei",
            "fox",
            "owl",
            "bear",
            "jun",
            "rabbit",
            "mouse",
        }.Select((who, i) => Friend(who, -805 + i * (230 - gap / 4) + (i > 3 ? gap * 1.75f : 0), i % 2 == 0 ? pose : other, gap > 0 ? .7f : .82f));

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Certificate, () =>
        [
            Box(0, 20, 580, 440, 24, "#FFFDF2", "#F6E8C6").Edged(14, "#F2B33B"),
            Box(0, 130, 340, 26, 13, "#5C8FD8"),
            Box(0, 70, 420, 18, 9, "#C6CFDF"),
            Box(0, 30, 380, 18, 9, "#C6CFDF"),
            Pic("🎗️", 0, -170, 210),
            Pic("⭐", 0, -90, 190),
        ]);
        Sprite.Paint(Dive, () => [Pic("diving-board", 0, -20, 590), Friend("fox", -60, Pose.Knees, .62f, 60)]);
        Sprite.Paint(Memory, () =>
        [
            Box(0, 0, 580, 580, 30, "#F2B33B", "#D98F2B"),
            Box(0, 0, 480, 480, 16, "#BFE6FF"),
            Pic(Dive, 0, 0, 460),
        ]);
        Sprite.Paint(Remember, () =>
        [
            Friend("mei", -160, Pose.Hold, 1.15f, -295, holds: "🖼️"),
            Oval(130, 125, 340, 330, Color.White).Edged(8, "#B9C6DC"),
            Oval(0, -70, 50, 44, Color.White).Edged(6, "#B9C6DC"),
            Pic(Dive, 130, 125, 250),
        ]);
        Sprite.Paint(Speech, () => [Friend("pip", 0, Pose.Cheer, 1.15f, -280), Pic("🎤", 0, -170, 250)]);
        Sprite.Paint(Hug, () => [Together("fox", Pose.Hug, "bear", 0, .95f, -290), Pic("❤️", 0, 240, 110)]);
        Sprite.Paint(KeepInTouch, () =>
        [
            Pic("🏠", -150, -140, 310),
            Pic("🏡", 150, -140, 310),
            Pic("💌", -135, 150, 270),
            Pic("📞", 145, 150, 250),
        ]);
        Sprite.Paint(Success, () =>
        [
            Box(-190, -230, 190, 110, 10, "#8FC8F5"),
            Box(0, -180, 190, 210, 10, "#6FB0EA"),
            Box(190, -155, 190, 260, 10, "#4F98DC"),
            Pic("🐌", 150, 120, 290),
            Pic("🌟", -60, 190, 170),
        ]);
        Sprite.Paint(Visit, () =>
        [
            Pic("🚪", -130, 20, 560),
            Friend("pip", 110, Pose.Wave, 1.05f, -290),
            Pic("🧳", 240, -200, 170),
        ]);
        Sprite.Paint(SnakeCake, () => [Pic("🎂", 0, -80, 460), Pic("🐍", 30, 150, 250)]);
        Sprite.Paint(News, () => [Pic("📰", 0, -30, 560), Pic("🦆", 90, 60, 300)]);
        Sprite.Paint(Tea, () => [Friend("🐶", -40, Pose.Hold, 1.15f, -290, holds: "🍵")]);
    }

    static Node Party(params IEnumerable<IPiece?> with) => Page(Place.Party, with);

    // Her paper is longer than she is, and it rolls on over the floor.
    static Node Paper(float x) => Group("paper", x, -190, 0, 0,
        Box(0, 110, 260, 700, 14, "#FFFDF2", "#F6E8C6").Edged(6, "#D9C28F"),
        Group("lines", 0, 0, 0, 0, Enumerable.Range(0, 10).Select(i => Box(i % 3 == 2 ? -30 : 0, 410 - i * 62, i % 3 == 2 ? 130 : 190, 16, 8, "#B9C6DC"))),
        Cut("M -130 215 L 560 215 L 640 275 L -90 275 Z", 8, "#FFFDF2", "#F6E8C6"),
        Oval(610, -240, 110, 110, "#F6E8C6", "#D9C28F"),
        Oval(610, -240, 56, 56, "#FFFDF2", "#E8D5A8"));

    public Node V1() => By(new C12_L24_V1(), () => Film(
        ([("pip happy", "Dear friends, I've learnt a speech."), ("pip", "It's long."), ("pip proud", "Very long!")],
            Party(Friend("pip", -330, Pose.Wave, 1.45f), Pic("🎤", -330, -170, 220), Paper(120))),
        ([("pip worried", "It begins with … with …"), ("pip scared", "I've forgotten it!")],
            Party(Friend("pip", -330, Pose.Head, 1.45f), Pic("🎤", -330, -170, 220), Pic("📜", 100, -220, 300).Moves(1200, -220, 2.4f, 2.5f))),
        ([("pip surprised", "But I can see you all.")],
            Party(Everybody(Pose.Wave, Pose.Clap))),
        ([("pip happy", "Fox!"), ("pip happy", "We dived together.")],
            Party(Pill("light", 260, 20, 900, 900, "#FFF3A066"), Friend("fox", 260, Pose.Dive, 1.4f), Friend("pip", -560, Pose.Point, 1.15f))),
        ([("pip happy", "Bear, you shared.")],
            Party(
                Pill("light", 260, 20, 900, 900, "#FFF3A066"),
                Friend("bear", 260, Pose.Hold, 1.4f, holds: "🍰"),
                Friend("pip", -560, Pose.Point, 1.15f))),
        ([("pip happy", "Mouse, you've done everything!")],
            Party(
                Pill("light", 260, 20, 900, 900, "#FFF3A066"),
                Friend("mouse", 260, Pose.Hold, 1.9f, holds: "🚩"),
                Friend("pip", -560, Pose.Point, 1.15f))),
        ([("pip", "Snail …"), ("pip laughs", "… is coming.")],
            Party(Pic("🚪", 600, 0, 700), Friend("snail", 560, size: 1.2f).Walks(430, 1), Friend("pip", -420, Pose.Point, 1.3f))),
        ([("pip cries", "I've learnt so much!"), ("pip happy", "From you.")],
            Party([.. Everybody(Pose.Listen, Pose.Stand, gap: 240), Friend("pip", 0, Pose.Wave, 1.35f)])),
        ([("pip proud", "That was my speech.")],
            Party(
            [
                .. Everybody(Pose.Cheer, Pose.Clap, gap: 330),
                Together("zarir", Pose.Hug, "pip", 0, .95f),
                Box(-805, -190, 170, 54, 12, "#FFFDF2", "#F6E8C6").Turned(12),
                Box(-805, -110, 170, 54, 12, "#FFFDF2", "#F6E8C6").Turned(-10),
                new Confetti(),
            ]))));

    public Node V2()
    {
        var part = new C12_L24_V2_Card();
        return On(Place.LivingRoom, Scene(part,
        [
            .. part.Lays(Staging.Photos,
                [
                    ("the duck", News),
                    ("the snake cake", SnakeCake),
                    ("the giraffe", "🦒"),
                    ("the rocket", "🚀"),
                    ("the diving board", Dive),
                    ("the rescue dog", Tea),
                ],
                ("Do you remember the news in the school cupboard?", "the duck", "It's on page one for ever."),
                ("Which memory had six candles and no legs?", "the snake cake", "The best birthday snake in the world!"),
                ("Do you remember when Fox dived? Find the place!", "the diving board", "And then he dived twenty more times."),
                ("Who came from Africa with a very long scarf?", "the giraffe", "Has anybody seen my hat?"),
                ("It left on a Friday, and it was smaller than a fridge.", "the rocket", "Mouse has brought us a stone."),
                ("He was behind us all the time.", "the rescue dog", "I can still taste that tea.")),
            Host(),
        ])).WhenFound(
            ("the duck", Pic("🦆", 60, -40, 110).Bobs(0, 50, .2f)),
            ("the snake cake", Pic("🎉", 60, 60, 100).Comes(.2f)),
            ("the giraffe", Pic("👒", 60, 60, 90).Wobbles(14, .2f)),
            ("the rocket", Pic("🪨", 60, -60, 80).Comes(.2f)),
            ("the diving board", Pic("💦", 50, -50, 110).Comes(.2f)),
            ("the rescue dog", Pic("🍵", 60, -50, 90).Comes(.2f))).After(new C12_L24_V2(),
            ([("fox happy", "Look, here are our memories!")], Opened(Pic("open-box", 330, -150, 520), Pic("✨", 330, 160, 230))),
            ([("fox laughs", "Quack!"), ("fox", "Our duck!")], Opened(Shot(News))),
            ([("fox", "And a cake that said \"sss\".")], Opened(Shot(SnakeCake))),
            ([("fox surprised", "Mouse has been to the moon.")], Opened(Shot("🚀"))),
            ([("fox", "Who ate all our hats?"), ("fox laughs", "Mmm! Our giraffe.")], Opened(Shot("🦒"))),
            ([("fox", "Woof. Tea?"), ("fox worried", "We were so lost!")], Opened(Shot(Tea))),
            ([("fox", "And this?"), ("fox shy", "That's me. I'm on the high board, trembling.")], Opened(Shot(Dive))),
            ([("fox proud", "But then I dived!")],
                Page(Place.Sea, Friend("fox", 0, Pose.Dive, 1.6f).Moves(80, -500, 1.2f, 1), Pic("🌊", 80, -260, 460).Comes(1.9f))));

        static Node Opened(params IEnumerable<IPiece?> with) => Page(Place.LivingRoom, [Friend("fox", -460, Pose.Point, 1.3f), .. with]);

        static Node Shot(Sprite picture) => Group("photo", 300, 80, 0, 0,
            Box(0, -20, 660, 700, 20, Color.White, "#EEF2F8").Edged(6, "#D5DDEA"),
            Box(0, 30, 590, 530, 12, "#DDF1FF"),
            Pic(picture, 0, 30, 500)).Turned(4);
    }

    public Node V3() => Song("mei,jun",
        ("We have crossed the deepest sea,",
            Dusk(Pic("sailing-ship", 300, 60, 700), Friend("mei", -480, Pose.Sing, 1.25f), Friend("jun", -780, Pose.Sing, 1.1f))),
        ("had a snake and cups of tea.", Dusk(Pic(SnakeCake, 240, -20, 600), Friend("jun", -420, Pose.Sing, 1.3f), Pic("🍵", 700, -230, 230))),
        ("Do you remember? Yes, we do!", Dusk(Everybody(Pose.Clap, Pose.Sing))),
        ("I have trembled, I have flown,", Dusk(Pic(Dive, 380, 40, 760), Friend("fox", -380, Pose.Sing, 1.35f))),
        ("no one has to go alone.", Dusk(Friend("mouse", -160, Pose.Sing, 1.8f), Together("fox", Pose.Hug, "bear", 460, .95f))),
        ("I'll remember dancing with you!", Dusk(Everybody(Pose.Dance, Pose.Clap))),
        ("If the road is long and wide,", Dusk(Friend("pip", -260, Pose.Sing, 1.4f), Pic("path", 420, -160, 560))),
        ("take a sandwich and my pride.", Dusk(Friend("bear", -160, Pose.Hold, 1.4f, holds: "🥪"), Friend("panda", 480, Pose.Clap, 1.1f))),
        ("Keep in touch, and see you soon,",
            Dusk(
                Together("fox", Pose.Hug, "bear", -460, .95f),
                Together("mei", Pose.Hug, "panda", 60, .95f),
                Together("mouse", Pose.Hug, "owl", 540, 1))),
        ("under the very same moon.", Page(new Backdrop(Place.Meadow, Mood.Night), Pic("🌕", 300, 250, 380), Friend("snail", -260, size: 1.7f))));

    static Node Dusk(params IEnumerable<IPiece?> with) => Page(new Backdrop(Place.Meadow, Mood.Evening), with);

    public Node V4() => LookFirst.ThenBring(new C12_L24_V4(), Place.Classroom, [],
        [
            ("for the bravest knees", null),
            ("for sharing the last slice", null),
            ("for the longest race", null),
            ("for everything, quietly", null),
            ("for being a sledge", null),
            ("for losing with a smile", null),
            ("for asking why", null),
            ("for landing in the cake", null),
            ("for never giving up", null),
        ],
        Given("Who gets which? Read them, and look!", "Thank you! I'll hang it over my bed.",
            ("fox", "for the bravest knees"),
            ("bear", "for sharing the last slice"),
            ("snail", "for the longest race"),
            ("mouse", "for everything, quietly")),
        Given("Four more! Every friend has one.", "A success, big or small!",
            ("panda", "for being a sledge"), ("zarir", "for losing with a smile"), ("pip", "for asking why"), ("rabbit", "for landing in the cake")),
        new Lacking(Friend("owl", -660, Pose.Point, 1.05f, -150), Friend("mei", 790, Pose.Clap, .9f, -150))
        {
            Asks = ("owl happy", "One is left. It's for somebody who came to every lesson: you!"),
            Answers =
            [
                new("for never giving up", LookFirst.Goal("you", 80, 130, 760, 560,
                    Group("frame", 0, 0, 0, 0, Box(0, 0, 740, 540, 40, "#FFE9A8").Edged(16, "#F2B33B"), Text("You!", 190, 0, 0, 600, weight: 800)),
                    Group("given", 0, 0, 0, 0,
                        Panel("certificate", 0, 0, 780, 580, "#FFFDF2", new Springy(),
                            Box(0, 0, 740, 540, 30, "#FFFDF2", "#F6E8C6").Edged(16, "#F2B33B"),
                            Text("You did it!", 130, 0, 150, 660, color: "#E5484D", weight: 800),
                            Text("for never giving up", 62, 0, 36, 640, weight: 800),
                            Pic("🎗️", 0, -190, 190),
                            Pic("⭐", 0, -125, 190)),
                        new Confetti())),
                    ("owl proud", "You did it! We're all so proud of you.")),
            ],
        }).After(new C12_L24_V4_Video(),
            ([("owl proud", "Everybody gets a certificate today."), ("owl", "Sit down!")], School(Pic(Certificate, 360, -80, 480))),
            ([("owl surprised", "Not there. That's the cake, Bear.")], School(Pic("🎂", 380, -240, 330), Friend("bear", 380, Pose.Sit, 1.05f, -170))),
            ([("owl tired", "I've been writing them all night."), ("owl", "Then the wind came.")],
                School(Pic("🌙", 240, 260, 220), Pic("🪟", 520, 180, 460), Pic("🌬️", 520, 160, 230).Comes(2))),
            ([("owl scared", "Whoosh! Now they're mixed up.")],
                School(InRows(6, 3, 300, 260, 340, 80).Select((at, i) => Pic(Certificate, at.X, at.Y, 220)
                    .Moves(at.X + 60, at.Y + 90 - i * 30, .3f, 1.2f).Turns(i * 30 - 70, .3f, 1.2f)))),
            ([("owl worried", "Please help me.")], School(Friend("snail", 420, size: 1.4f))));

    static Node School(params IEnumerable<IPiece?> with) => Page(Place.Classroom, [Friend("owl", -440, Pose.Point, 1.3f), .. with]);

    // Four friends wait, and everybody is glad about the right paper.
    static Lacking Given(string line, string reply, params (string Who, string Why)[] given) => new(Friend("owl", -830, Pose.Point, .7f, -150))
    {
        Asks = ("owl", line),
        Answers =
        [
            .. given.Select((g, i) =>
            {
                var waits = Friend(g.Who, 0, Pose.Stand, g.Who is "mouse" or "snail" ? 1.1f : .8f, -230);
                return new Lack(g.Why, LookFirst.Goal(g.Who, -480 + i * 400, 80, 360, 520, waits, Group("glad", 0, 0, 0, 0,
                    new Instead { of = waits },
                    Friend(g.Who, 0, Pose.Cheer, g.Who is "mouse" or "snail" ? 1.1f : .8f, -230).Feels(Feeling.Proud),
                    Pic(Certificate, 0, -110, 190))), i == given.Length - 1 ? [(given[1].Who, reply)] : []);
            }),
        ],
    };

    public Node V5() => LookFirst.ThenTap(new(), Place.Party, [], [Friend("panda", -800, Pose.Point, .95f)],
        [
            Findable("speech", PictureOf("speech"), -420, -130, 400),
            Findable("hug", PictureOf("hug"), 30, -120, 430),
            Findable("memory", PictureOf("memory"), -230, 240, 270),
            Findable("certificate", PictureOf("certificate"), 200, 250, 290),
            Findable("success", PictureOf("success"), 600, -60, 470),
        ],
        "pip".Asks("I'm shaking behind a microphone. My speech is in my other pocket!", "speech").Reply("Found it! No, that's a biscuit."),
        "bear".Asks("We're holding each other so tightly that nobody can see where Fox ends.", "hug").Reply("Five more minutes, please."),
        "panda".Asks("I'm a memory of last summer, and I'm hanging on the wall.", "memory").Reply("You can almost hear the splash."),
        "owl".Asks("I'm a certificate, and I have a gold star. Please don't fold me!", "certificate").Reply("Careful, the star is still warm."),
        "snail".Asks("I've reached the top step. It took me a year, but what a success!",
            "success").Reply("And the view is wonderful!")).In(Mood.Night);

    public Node V6()
    {
        (string Who, string Line, Node Page)[] plans =
        [
            ("mei", "What are you going to do next?",
                Page(Place.Garden,
                [
                    Friend("mei", -560, Pose.Hold, 1.25f, holds: "🎤"),
                    .. friends.Take(4).Select((f, i) => Friend(f, -120 + i * 280, Pose.Think, .9f)),
                ])),
            ("fox happy",
                "I've learnt so much! I'm going to dive from a very small bridge.",
                Page(Place.River, Friend("fox", -60, Pose.Cheer, 1.4f, wears: "🥽"), Pic("🦆", 600, -240, 240))),
            ("bear proud",
                "I'm going to open a bakery with Panda.",
                Page(Place.Kitchen, Friend("bear", -260, Pose.Cook, 1.3f, wears: "cooks-hat"), Pic("🍞", 420, -200, 320))),
            ("panda hungry", "I'm going to eat there.",
                Page(Place.Kitchen, Friend("panda", -60, Pose.Eat, 1.4f, holds: "🥐"), Pic("crumbs", 330, -320, 200))),
            ("mouse proud",
                "I'm going to visit Amina, and then Mars.",
                Page(Place.Garden, Friend("mouse", -300, Pose.Hold, 2, holds: "🗺️"), Pic("🇰🇪", 280, 220, 230), Pic("Mars", 620, 220, 260))),
            ("rabbit happy", "I'm going to learn the trumpet.",
                Page(Place.Garden, Friend("rabbit", -160, Pose.Shout, 1.35f), Pic("🎺", 160, 60, 300), Friend("jun", 620, Pose.Ears, 1.1f))),
            ("owl cries", "I'm going to miss you all.", Page(Place.Garden, Friend("owl", -120, Pose.Cry, 1.45f), Friend("snail", 560, size: 1.2f))),
        ];
        var part = new C12_L24_V6
        {
            talks = [.. plans.Select(p => Turn((p.Who, p.Line)))],
            problems =
            [
                AskAndReply("Who'll smell of fresh bread?", "bear,panda", "One bakes it, and one makes it disappear."),
                AskAndReply("Who's going to leave the ground?", "fox,mouse", "One for a second, and one for a year."),
                AskAndReply("Who's going to visit Mars, and who'll wave until she's gone?",
                    "mouse,owl", "I've packed you a scarf and a second scarf."),
                AskAndReply("Who'll wake the street with music, and who'll ask for pancakes then?", "rabbit,panda", "He'll clap with his mouth full."),
            ],
        };
        var answers = Choices([.. friends.Select(f => (f, Role.Of(f).Head))], part.OnButtonClick);
        answers.Add(Friend("mei", -680, Pose.Hold, 1.1f, -465, holds: "🎤"));
        answers.Add(Friend("jun", 680, Pose.Clap, 1.1f, -465));
        return On(Place.Garden, Scene(part, [.. plans.Select((p, i) => i == 0 ? p.Page : Later(p.Page)), answers]));
    }

    public Node V7()
    {
        var (scenery, answers) = TalksWithQuestions.Cards(Staging.Signs, ("phone", "📞"), ("letter", "💌"), ("balloon", "🎈"), ("visit", Visit));
        return TalksWithQuestions.Of(new C12_L24_V7 { commonAnswer = true }, Place.Station,
            [
                ([("pip worried", "What are we going to do next? How shall we keep in touch?")],
                    Page(Place.Station, Pic("🧳", -260, -240, 300), Friend("pip", -260, Pose.Sit, 1.3f, -210), Amina.Friend(420, Pose.Think, 1.2f))),
                ([(Amina.Head, "Call me! I'm awake when you're asleep.")],
                    Page(Place.Station, Amina.Friend(-160, Pose.Phone, 1.45f), Pic("🌙", 460, 200, 260))),
                ([("snail proud", "Write letters. I'll carry them.")],
                    Page(Place.Station, Friend("snail", -60, size: 1.9f), Pic("💌", -120, -60, 180))),
                ([("bear happy", "Let's keep in touch by balloon. My head is ready!")],
                    Page(Place.Station, Friend("bear", -120, Pose.PointUp, 1.1f, wears: "⛑️"), Pic("🎈", 420, 230, 360))),
            ],
            scenery,
            answers,
            ("You want to hear her laugh today.", "phone", ["Hello? Yes! She's laughing already.", "Which one has a voice?"]),
            ("You have time, a pen and a good snail.", "letter", ["It'll be there before your next birthday.", "Snail is waiting with her bag."]),
            ("You don't know who'll get it.", "balloon", ["Hello, world! That's how it all began.", "Remember our very first morning!"]),
            ("You need a real hug.", "visit", ["Some things don't fit into an envelope.", "Try to hug a telephone!"])).WithAmina();
    }

    public Node V8() => Of(new C12_L24_V8(), Place.Classroom,
        new("fox", "Do you remember when I dived? How did I feel?", Page(Place.Sea, Pic(Dive, 0, 0, 960)), "nervous",
            "I was so nervous that I trembled. Now I tell everybody!", "Think of my knees!", Words("bored", "nervous")),
        new("owl", "I have learnt, you have learnt … Write the next one! She has …",
            Page(Place.Library, Friend("mei", -60, Pose.Read, 1.6f), Pic("📚", 560, -200, 420)), "learnt",
            "She has learnt, and so have you.", "It's the same word again."),
        new(Amina.Head, "Where are you from? What do you say first?", Page(Place.Hills, Pic("world map", 0, 0, 1000)), "I'm from …",
            "Then we're from the same world.", "It's a little word with an f and an m.", Words("I'm for …", "I'm from …")),
        new("zarir", "Have you ever won against me? One word is still missing: \"Yes, I …\"",
            Page(Place.Classroom, Friend("zarir", 0, Pose.Bow, 1.8f)), "have",
            "I know. I've practised losing.", "Have you? Yes, I …"),
        new("snail", "I've just arrived. Is the lesson over? What do you say?", Page(Place.Classroom,
            Pic("🚪", 460, 0, 800),
            Friend("snail", -160, size: 2.2f)), "Welcome!",
            "Thank you. I've been walking since camp one.", "I've come such a long way!", Words("Too late!", "Welcome!"))).WithAmina();

    public Node V9() => ClosingCards(Staging.Lanterns, Grows.Rocket, Words.Pictured(),
        ("It has your name on it, and nobody can take away what it says.", "certificate"),
        ("You shut your eyes, and it's summer again. What do you do?", "remember"),
        ("It's an old picture, and you can smell the sea in it.", "memory"),
        ("Pip lost hers, and it was the best one of all.", "speech"),
        ("You need four arms for it.", "hug"),
        ("Write, call, wave, come back!", "keep in touch"),
        ("You tried nine times, and the tenth time it worked!", "success"),
        ("\"I've learnt so much!\" Where is it written down, with a ribbon?", "certificate"),
        ("Do you remember when Fox dived? It hangs in a frame.", "memory"),
        ("What are you going to do next? First of all, this: come here, everybody!", "hug"))
        .Replies(
            "Your certificate says: you did it!",
            "I remember you, too.",
            "Splash! There he goes again.",
            "It came from her heart.",
            "Everybody needs a hug, even Snail.",
            "Promise? Promise!",
            "Success tastes best with friends.")
        .Ends("mouse", "Three, two, one! Is everybody here?")
        .Farewell(Goodbye);

    static ((string Who, string Line)[] Lines, Node Page)[] Goodbye =>
    [
        ([("snail sad", "Wait … for … me!")],
            Night(Pic("🚀", 260, 160, 300).Moves(900, 800, .4f, 4), Pic("🌕", -420, 290, 230), Friend("snail", -420, size: 1.5f).Walks(-120))),
        ([("pip happy", "We never fly without a friend!"), ("snail happy", "Just … in … time!")],
            Night(
                Rocket(60, 900, flies: false).Moves(60, 110, .1f, 1.2f),
                Pic("🐌", -700, -240, 270).Moves(Snail.X + 60, Snail.Y + 110, 1.8f, 1).Grows(.41f, 1.8f, 1))),
        ([("owl proud", "And this window is yours, always."), ("pip happy", "Goodbye, and see you soon!")],
            Page(Place.Space, Rocket(-60, 20, flies: true).Moves(60, 90, .3f, 3).Moves(20, 50, 3.4f, 3), new Confetti())),
    ];

    static Node Night(params IEnumerable<IPiece?> with) => Page(new Backdrop(Place.Meadow, Mood.Night), with);

    static readonly Vector2 Snail = new(215, -82);

    // Everybody looks out of a window of their own, and the largest one is the child's.
    static Node Rocket(float x, float y, bool flies)
    {
        string[] aboard = ["panda", "bear", "fox", "pip", "owl", "mouse", "zarir", "rabbit", "jun", "mei", Amina.Head];
        return Group("rocket", x, y, 0, 0,
            flies ? Cut("M -640 -120 Q -780 -90 -880 0 Q -780 90 -640 120 Z", 40, "#FFB43A", "#F2562E") : null,
            Cut("M -420 -190 Q -560 -350 -720 -350 L -640 -150 Z", 20, "#F4636A", "#C93540"),
            Cut("M -420 190 Q -560 350 -720 350 L -640 150 Z", 20, "#F4636A", "#C93540"),
            Cut("M -640 -190 L 500 -200 Q 720 -160 860 0 Q 720 160 500 200 L -640 190 Q -690 0 -640 -190 Z", 30, "#FFFFFF", "#D3DEEC"),
            Cut("M 610 -176 Q 760 -120 860 0 Q 760 120 610 176 Q 650 0 610 -176 Z", 20, "#FF7C7F", "#D9404B"),
            Group("windows", 0, 0, 0, 0, InRows(12, 6, 160, 164, -185, 0).Select((at, i) => Group("window", at.X, at.Y, 0, 0,
                Oval(0, 0, 148, 148, "#FFD97A", "#E9A42C"),
                Oval(0, 0, 124, 124, "#C9EEFF", "#6CC0F4"),
                i < aboard.Length ? Pic(Role.Of(aboard[i]).Head, 0, 0, 112) : flies ? Pic("🐌", 0, 0, 112) : null))),
            Oval(440, 0, 300, 300, "#FFD97A", "#E9A42C"),
            Oval(440, 0, 258, 258, "#FFFDF2", "#FFE9A8"),
            flies ? Text("You!", 110, 440, 0, 250, color: "#E5484D", weight: 800).Comes(1) : null);
    }
}
