using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>The last show of the camp: everybody does one thing well, and Snail's dance takes until next week.</summary>
public sealed class C9_L24 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Slowly, quickly, quietly", "🐌");

    public override Place[] Places =>
    [
        Place.Theatre,
        Place.Circus,
        Place.Beach,
        Place.Sea,
        Place.Playground,
        Place.Party,
        Place.Zoo,
        Place.Theatre,
        Place.Night,
    ];

    public override string[] Hosts => ["owl", "zarir", "panda", "pip", "rabbit", "mouse", "mei", "owl", "bear"];

    public override Word[] Words =>
    [
        new("slowly", Slowly, "Honey runs slowly from the spoon.", "One leaf takes him all day. How does the sloth eat?"),
        new("quickly", Quickly, "Eat quickly, or the ice cream will run away!", "How do you run when the bus is coming?"),
        new("quietly", Quietly, "The baby is asleep, so Dad walks quietly.", "How do we talk in the library?"),
        new("loudly", Loudly, "Bear snores loudly, and the lamp shakes.", "How does a drum speak?"),
        new("carefully", Carefully, "Grandpa cuts the roses carefully.", "How do you hold a very thin glass?"),
        new("happily", Happily, "The dog jumps happily when Jun comes home.", "Everybody smiles. How do they go home after the party?"),
        new("beautifully", Beautifully, "Mei writes her name beautifully.", "The bird sings, and nobody wants to go home. How does it sing?"),
        new("badly", Badly, "Zarir cooks badly, so he phones the pizza man.", "The cake is black. How did he bake it?"),
    ];

    public override Phrase[] Phrases => ["The snail moves slowly.", "Who sings beautifully?"];

    public override Phrase[] Tale => ["In the last show everybody does one thing well.", "Snail's dance is so slow that people come back next week to see the end."];

    const string Lion = "🦁", Bird = "🐦", Slowly = "snail crawls", Loudly = "lion at the microphone", Carefully = "panda with eggs",
        Beautifully = "bird sings", Badly = "fox and violin", Opens = "rose in the morning",
        Chews = "tortoise with lettuce",
        Stuck = "fox under his umbrella",
        Flies = "owl before the moon",
        Calls = "rooster wakes pip",
        Runs = "hare in a hurry";

    static readonly Sprite Quickly = Doing("rabbit", Pose.Run), Quietly = Doing("mouse", Pose.Mouth), Happily = Doing("pip", Pose.Jump);

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Slowly, () =>
        [
            Pill("trail", 90, -205, 420, 40, "#BFE9F7"),
            Pic("🐌", -20, 0, 480),
            Pic("🕐", 210, 210, 150),
        ]);
        Sprite.Paint(Loudly, () =>
        [
            Pic(Doing(Lion, Pose.Shout), 60, 0, 580),
            Pic("🎤", -190, -40, 210),
        ]);
        Sprite.Paint(Carefully, () =>
        [
            Pic(Doing("panda", Pose.Carry, "🧺"), 0, -70, 450),
            .. Enumerable.Range(0, 4).Select(i => Pic("🥚", i % 2 * 16 - 8, 40 + i * 72, 100)),
        ]);
        Sprite.Paint(Beautifully, () =>
        [
            Pic(Bird, -30, -50, 440),
            Pic("🎵", -210, 190, 150),
            Pic("🎶", 180, 200, 170),
        ]);
        Sprite.Paint(Opens, () =>
        [
            Pic("☀️", 160, 170, 280),
            Pic("🌹", -80, -50, 480),
            Pic("✨", -200, 200, 140),
        ]);
        Sprite.Paint(Runs, () => [Pic("💨", 200, -140, 190), Pic("🐇", -50, 0, 470)]);
        Sprite.Paint(Chews, () => [Pic("🐢", -60, -20, 460), Pic("🥬", 200, -120, 190)]);
        Sprite.Paint(Stuck, () => [Pic(Doing("fox", Pose.Head), 0, -90, 420), Pic("☂️", 0, 110, 370)]);
        Sprite.Paint(Flies, () =>
        [
            Flat("night", 0, 0, 590, 590, "#26356B", 90),
            Pill("moon", 90, 90, 330, 330, "#FFE9A8"),
            Pic("🦉", -30, -20, 370),
        ]);
        Sprite.Paint(Calls, () => [Pic("🐓", -110, 40, 400), Pic(Doing("pip", Pose.Ears), 160, -110, 330)]);
        Sprite.Paint(Badly, () =>
        [
            Pic(Doing("fox", Pose.PlayTheViolin), -60, 0, 540),
            Pic("🙉", 215, -170, 190),
        ]);
    }

    static Node Stage(params IEnumerable<IPiece?> with) => Page(Place.Theatre, with);

    // Heads from behind, before the stage.
    static IEnumerable<Node> Audience(Pose pose, float size = .62f) =>
        new[] { "fox", "mouse", "bear", "rabbit", "panda", "mei" }.Select((who, i) => Friend(who, -780 + i * 312, pose, size, -400));

    public Node V1() => Story(
        ([("owl", "Welcome to our last show! Everybody does one thing well.")],
            Stage(Friend("owl", 0, Pose.Bow, 1.25f), Pic("spotlight", -560, 200, 300), Pic("💐", 420, -250, 260))),
        ([(Lion, "I sing loudly! LA!")],
            Stage(
                Friend(Lion, 60, Pose.Shout, 1.3f),
                Pic("🎤", -160, -40, 190),
                Pic("curtains", 420, 120, 560).Moves(1400, 330, 1, .9f),
                Friend("owl", 640, Pose.Ears, .95f))),
        ([("mouse", "And I sing quietly.")],
            Stage([Friend("mouse", 0, Pose.Mouth, 1.3f, -200), Pic("📍", 420, 200, 120).Moves(420, -120, .8f, .6f), .. Audience(Pose.Listen)])),
        ([("panda worried", "I walk carefully. Please don't clap!")],
            Stage(
            [
                Friend("panda", -120, Pose.Carry, 1.15f, holds: "🧺"),
                .. Enumerable.Range(0, 5).Select(i => Pic("🥚", -180 + i % 2 * 18, -30 + i * 74, 110).Moves(-420 + i * 130, -320, 2.4f + i * .05f,
                    .5f).Leaves(2.95f)),
                .. Enumerable.Range(0, 5).Select(i => Pic("🍳", -420 + i * 130, -300, 150).Comes(2.95f)),
                Friend("fox", 560, Pose.Clap, 1.1f),
            ])),
        ([("rabbit", "I dance quickly! That was it.")],
            Stage(
                Friend("rabbit", -700, Pose.Dance, 1.2f).Moves(1300, Ground, .3f, .8f),
                Pic("💨", 60, -180, 420).Comes(.8f),
                Pic("✨", 330, 40, 190).Comes(1),
                Friend("owl", 620, Pose.Shoulders, 1))),
        ([("fox happy", "I play badly. But I play happily!")],
            Page(new Backdrop(Place.Theatre),
                Friend("fox", -60, Pose.PlayTheViolin, 1.3f),
                Pic("🙉", 430, -200, 260),
                Friend("bear", 740, Pose.Ears, 1.05f))),
        ([(Bird, "Who sings beautifully? I do!")],
            Stage([Friend(Bird, 0, size: .9f, y: -20), Pic("🎵", -230, 200, 150), Pic("🎶", 240, 230, 170), .. Audience(Pose.Clap)])),
        ([("snail", "I dance, too. The snail moves slowly.")],
            Stage(Friend("snail", 0, size: 2.4f).Turns(6, .5f, 4), Pic("spotlight", -600, 220, 300), Friend("owl", 680, Pose.Think, 1))),
        ([("bear tired", "Is she still lifting it?")],
            Stage(
                Friend("snail", 60, size: 1.5f, y: -160),
                Clock(10, 30, 620, 250, 280),
                Friend("bear", -620, Pose.Sit, 1, -400),
                Friend("fox", -220, Pose.Sleep, .8f, -400),
                Friend("mouse", 420, Pose.Sleep, 1, -400))),
        ([("owl", "It's midnight. The dance goes on next week!")],
            Stage(
                Friend("snail", 60, size: 1.5f, y: -160),
                Clock(12, 0, 620, 250, 280),
                Friend("owl", -420, Pose.Mouth, 1.1f),
                Friend("fox", 420, Pose.Run, .85f, -390).Walks(1300, .6f),
                Friend("bear", 760, Pose.Run, .85f, -390).Walks(1500, .3f))),
        ([("pip surprised", "Quickly, sit down! She's turning round!")],
            Stage(
            [
                Friend("snail", 60, size: 1.5f, y: -150),
                Friend("pip", -900, Pose.Run, 1.1f).Walks(-420, .1f),
                .. Audience(Pose.Stand, .55f).Skip(2),
            ])),
        ([("snail proud", "Thank you! And now the second part …")],
            Stage(
            [
                Friend("snail", 0, size: 1.7f, y: -120),
                .. new[] { "fox", "mouse", "bear", "rabbit", "panda" }.Select((who, i) => Friend(who, -740 + i * 370, Pose.Hold, .7f, -400, "pillow")),
            ])));

    public Node V2() => TellAndAsk(Words, Telling.Photos).ToldOn(
        Page(Place.Kitchen, Pic("🥄", 150, 90, 260), Pill("honey", 70, 20, 40, 90, "#F2A93B").Moves(70, -130, .2f, 2.6f), Pic("🍯", 70, -220, 260)),
        Page(Place.Beach, Friend("bear", 60, Pose.Eat, .72f, holds: "🍦").Feels(Feeling.Surprised), Pic("☀️", 310, 60, 150)),
        Page(new Backdrop(Place.Bedroom, Mood.Night), Friend("dad", -80, Pose.Walk, .66f), Pic("👶🏻", 260, -170, 200), Pic("💤", 320, 10, 110)),
        Page(new Backdrop(Place.Bedroom, Mood.Night),
            Friend("bear", 30, Pose.SleepInBed, .72f), Pic("lamp", 320, -60, 210).Wobbles(14, .2f).Wobbles(14, .9f), Pic("💤", -130, 60, 150)),
        Page(Place.Garden, Friend("grandpa", -60, Pose.Hold, .7f, holds: "✂️"), Pic("🌹", 240, -190, 300)),
        Page(Place.Garden, Friend("jun", 230, Pose.Cheer, .66f), Pic("🐕", -60, -220, 260).Moves(-40, 0, .4f, .5f)),
        Page(Place.Classroom, Friend("mei", -60, Pose.Write, .7f), Pic("✨", 250, 40, 170).Comes(.6f)),
        Page(Place.Kitchen, Friend("zarir", 20, Pose.Cook, .7f), Pic("💨", 260, 60, 240).Comes(.3f), Pic("🍕", 330, -220, 170).Comes(1.2f)));

    /// <summary>A day at the beach: each word brings what it tells about.</summary>
    public Node V3() => ReadTheCard(
    [
        (Words[1] with { Sentence = "A wave comes quickly. My sandwich!" },
            Seen(-230, -120, 300, Pic("🥪", -360, -250, 130).Moves(-150, -90, .9f, .7f).Leaves(2), Pic("🌊", 60, -60, 330).Moves(-330, -190, .2f, .7f).Moves(-60, -50, .9f, .7f).Leaves(2))),
        (Words[0] with { Sentence = "The crab walks slowly, and sideways." }, Pic("🦀", 120, -280, 190).Moves(420, -280, .2f, 4)),
        (Words[4] with { Sentence = "I carry the last bucket carefully." }, Friend("jun", -330, Pose.Hold, .62f, holds: "🪣")),
        (Words[3] with { Sentence = "A seagull laughs loudly at my hat." }, Seen(800, -110, 260, Pic("👒", 830, -240, 170), Pic("🕊️", 780, 0, 230).Wobbles(14, .3f).Wobbles(14, 1))),
        (Words[5] with { Sentence = "The fish jump happily in the evening." },
            Seen(320, -60, 260, Pic("🐟", 230, -60, 140).Bobs(0, 110, .2f).Bobs(0, 110, 1), Pic("🐠", 410, -60, 130).Bobs(0, 110, .5f).Bobs(0, 110, 1.3f))),
        (Words[7] with { Sentence = "I swim badly, but I float very well." }, Seen(20, -70, 230, Friend("fox", 20, Pose.Cheer, .4f, -130), Pic("🛟", 20, -90, 210))),
        (Words[2] with { Sentence = "The sand sings quietly under my feet." }, Friend("mouse", 620, Pose.Listen, .8f)),
        (Words[6] with { Sentence = "The sun goes to bed beautifully." }, Pill("sun", -170, 100, 150, 150, "#FF9F45").Moves(-170, 25, .3f, 4)),
    ]).In(Mood.Evening);

    // Several pieces that are touched as one.
    static Node Seen(float x, float y, float size, params IEnumerable<Node> pieces) => Group("seen", x, y, size, size, AsOne(pieces).At(-x, -y));

    public Node V4() => TapOnBoard(new C9_L24_V4(), "🐥", 2, 5,
    [
        "ly",
        "quick",
        "slow",
        "quiet",
        "loud",
        "bad",
        "careful",
        "beautiful",
        "happi",
        "happy",
    ],
        (["quick", "ly"], Quickly, "Quickly! Rabbit was here."),
        (["slow", "ly"], Slowly, "Slowly! There's no hurry."),
        (["quiet", "ly"], Quietly, "Quietly! Did you hear that? No? Good."),
        (["loud", "ly"], Loudly, "Loudly! My hat!"),
        (["bad", "ly"], Badly, "Badly! Give him a drum."),
        (["careful", "ly"], Carefully, "Carefully! Nobody claps now."),
        (["beautiful", "ly"], Beautifully, "Beautifully! Ah!"),
        (["happi", "ly"], Happily, "Happily! The y turns into an i."));

    public Node V5()
    {
        (string Name, string Line, Sprite Picture)[] things =
        [
            ("quick", "The hare is quick.", Runs),
            ("quickly", "She eats quickly, too.", Doing("rabbit", Pose.Eat, "🥕")),
            ("slowly", "The tortoise chews slowly.", Chews),
            ("badly", "This umbrella closes badly.", Stuck),
            ("quiet", "The night is quiet.", "🌃"),
            ("quietly", "The owl flies quietly.", Flies),
            ("loud", "The tractor is loud.", "🚜"),
            ("loudly", "The cockerel crows loudly.", Calls),
            ("careful", "The doctor is careful.", "👩🏻‍⚕️"),
            ("carefully", "She looks carefully into Bear's ear.", Doing("👩🏻‍⚕️", Pose.Whisper, with: "bear")),
            ("beautiful", "The rose is beautiful.", "🌹"),
            ("beautifully", "It opens beautifully in the morning.", Opens),
        ];
        const string doctor = "👩🏻‍⚕️";
        // What is told happens before the cards; they come when all are asked for.
        Node[] told =
        [
            Page(Place.Park, Pic("💨", 120, -180, 330).Comes(.8f), Pic("🐇", 1300, -150, 480).Moves(-360, -150, .2f, .9f)),
            Page(Place.Park, [Pic("🐇", 160, -80, 540), .. Enumerable.Range(0, 5).Select(i => Pic("🥕", -240 - i * 130, -240, 170).Leaves(.5f + i * .25f))]),
            Page(Place.Garden, Pic("🐢", 160, -90, 580), Pic("🥬", -330, -200, 280).Grows(.6f, .5f, 4)),
            Page(Place.Street, Friend("fox", 0, Pose.Head, 1.1f), Pic("☂️", 0, 170, 540).Wobbles(14, .3f).Wobbles(14, 1.1f)),
            Page(new Backdrop(Place.Street, Mood.Night), Pic("🌕", 420, 300, 260), Pic("sleeping-cat", -60, -200, 420)),
            Page(new Backdrop(Place.Forest, Mood.Night), Friend("owl", -780, Pose.Fly, 1.05f, -260).Moves(520, -200, .2f, 3.4f), Friend("mouse", 60, Pose.Sleep, 1.2f)),
            Page(Place.Farm, Pic("🚜", 160, -100, 700).Wobbles(3, .2f).Wobbles(3, .8f).Wobbles(3, 1.4f), Friend("rabbit", -560, Pose.Ears, 1.2f)),
            Page(Place.Farm, Pic("🐓", -200, -80, 640).Wobbles(9, .3f).Wobbles(9, 1), Friend("pip", 500, Pose.Ears, 1.3f)),
            Page(Place.Hospital, Friend(doctor, -260, Pose.Hold, 1.2f, holds: "🩺"), Friend("bear", 360, Pose.Ears, 1.1f).Feels(Feeling.Worried)),
            Page(Place.Hospital, Together(doctor, Pose.Whisper, "bear", 0, 1.2f)),
            Page(Place.Garden, Pic("🌹", 0, -60, 700)),
            Page(Place.Garden, Pic("☀️", -560, 60, 280).Moves(-560, 330, .2f, 2.4f), Pic("🌹", 0, -100, 460).Grows(1.5f, .3f, 2.6f), Pic("✨", 330, 230, 260).Comes(2.4f)),
        ];
        var part = new C9_L24_V5
        {
            row = 3,
            column = 4,
            words = [.. things.Select(t => t.Line)],
            sound = Spoken(things.Select(t => t.Line)),
            cursor = Later(Finger()),
        };
        part.obj = [.. things.Select((t, i) =>
        {
            var wrong = WrongSign(120);
            // The last row must not touch the line below.
            return Group(t.Name, 200, 40, 500, 560,
                new Node("card")
                {
                    With =
                    {
                        new Shape { Color = "#DDF1FF", Bottom = "#E4F7D8", Radius = 50, Shadow = 12 },
                        new Node("Image") { With = { new Picture(t.Picture) { Touchable = false } } }.Fill(22),
                    },
                }.Raised(34, 10),
                new Button(),
                new C_Btn_Sel { idx = i, x_Obj = wrong },
                wrong);
        })];
        return On(Place.Playground,
            Scene(part, [.. part.obj.Select((thing, i) => i == 0 ? thing : Later(thing)), part.cursor, Friend("rabbit", -845, Pose.Point, .55f),
                new Node("told") { With = { new ShowsTold(), told.Select(Later) } }.Fill()]));
    }

    public Node V6() => Song("mouse",
        ("Slowly, slowly, lift your toe!",
            Page(Place.Party, Friend("mouse", -560, Pose.Toes, 1.6f), Friend("snail", 0, size: 1.8f), Friend("panda", 560, Pose.Toes, 1.05f))),
        ("Quickly, quickly, off we go!",
            Page(Place.Party, Friend("rabbit", -560, Pose.Run, 1.15f), Friend("fox", 0, Pose.Run, 1.1f), Friend("pip", 560, Pose.Run, 1.2f))),
        ("Quietly, quietly, tap your nose!",
            Page(Place.Party, Friend("mouse", -560, Pose.Nose, 1.6f), Friend("bear", 0, Pose.Nose, 1.05f), Friend("owl", 560, Pose.Nose, 1.15f))),
        ("Loudly, loudly, down it goes!",
            Page(Place.Party,
                Friend(Lion, -520, Pose.Shout, 1.15f),
                Friend("fox", 200, Pose.PlayTheViolin, 1.1f),
                Group("curtain", 200, 950, 0, 0,
                    [
                        Flat("cloth", 0, 0, 720, 760, "#C73B4E", 20),
                        .. SideBySide(6, 120).Select(x => Flat("fold", x, 0, 34, 760, "#A92C40", 17)),
                        Flat("edge", 0, -370, 740, 40, "#F2B640", 14),
                    ]).Moves(200, 40, 1.4f, .5f))));

    public Node V7()
    {
        (string Line, string Before, string Answer, string Then, Node Page, Node Comes)[] asked =
        [
            ("Everybody is asleep, and Dad doesn't make a sound.", "He walks", "quietly", "He walks quietly. Then he steps on Jun's robot: beep!",
                Page(new Backdrop(Place.Bedroom, Mood.Night), Friend("dad", -260, Pose.Hold, 1.15f, holds: "👞"), Pic("🤖", 420, -230, 260)),
                Pic("💥", 420, -80, 230)),
            ("The firefighters hear the bell.", "They dress", "quickly", "They get dressed quickly. One has two left boots.",
                Page(Place.Street, Friend("👨🏻‍🚒", -260, Pose.Run, 1.3f), Friend("👩🏻‍🚒", 300, Pose.Run, 1.3f), Pic("🔔", 0, 330, 300)),
                Pic("🚒", -1200, -180, 620).Moves(-420, -180, .1f, .8f)),
            ("One wrong line, and Grandma's flower is gone!", "She paints", "carefully", "She paints carefully. The bee wants to land on it.",
                Page(Place.Garden, Friend("grandma", 160, Pose.Paint, 1.4f), Pic("🐝", -560, 260, 220)),
                Pic("🌷", 560, -170, 330)),
            ("It's June, and the sloth is on page two.", "He reads", "slowly", "He reads slowly. The book is about last winter.",
                Page(Place.Forest, Pic("🦥", -160, 0, 760), Pic("📖", 330, -160, 420)),
                Pic("⛄", -640, -160, 380)),
            ("Bear gets a honey cake.", "He smiles", "happily", "He smiles happily, and his ears smile, too.",
                Page(Place.Kitchen, Friend("bear", 0, Pose.Hold, 1.45f, holds: "🎂").Feels(Feeling.Happy)),
                AsOne(Pic("💛", -330, 200, 200), Pic("💛", 330, 240, 200))),
            ("The train goes through a tunnel.", "It whistles", "loudly", "It whistles loudly. All the bats wake up.",
                Page(Place.Mountains, Pic("tunnel", 300, -40, 900), Pic("🚂", -260, -140, 520), Pic("🦇", 500, 300, 220)),
                AsOne(Pic("🦇", 300, -60, 200).Moves(60, 360, .1f, 1), Pic("🦇", 300, -60, 200).Moves(760, 160, .1f, 1), Pic("💨", -420, 160, 260))),
        ];
        string[] cards = ["happily", "quietly", "loudly", "carefully", "quickly", "slowly"];
        var gap = Group("picture", 0, 0, 1060, 560, new Shape { Color = Color.Clear });
        var text = Text($"{asked[0].Before} …", 66, 190, -90, 900, weight: 800).With(new WaitsForWord());
        var part = new C9_L24_V7
        {
            dragMode = ITemDragDropMode.ReturnDragDropTrans,
            problems = [.. asked.Select(a => Ask(a.Line, $"{a.Answer},picture"))],
            txt = [.. asked.Select(a => a.Then)],
            sound = Spoken(asked.Select(a => a.Then)),
            txt_pro = [.. asked.Select(a => $"{a.Before} …")],
            s_obj = [.. asked.Select(a => Later(Picture(a.Page, a.Comes)))],
            dragItems = [.. cards.Select(c => new Card { _identifier = c })],
            dragItemList = [.. cards.Select(c => DragCard(c, 236, 116, longest: 9))],
            s_parent = Group("shown", 0, 0, 0, 0, Picture(asked[0].Page.Copy(), asked[0].Comes.Copy())),
            _problem = text.Get<Label>(),
        };
        PlacesFor(part, gap.At(190, 140));
        return On(Place.Zoo, Scene(part,
        [
            Host(),
            part.s_parent,
            Flat("paper", 190, -90, 940, 116, Color.White.Fade(.92f), 40),
            text,
            gap,
            Named("answer", AsOne([new GivesAnswer(), .. part.dragItemList.Select((card, i) => Home(card, 172 + (i - 2.5f) * 250, -245))])),
            .. part.s_obj,
        ]));

        static Node Picture(Node page, Node comes) => Panel("picture", 190, 212, 840, 484, Color.White, new Springy(),
            Photo(page.With(Later(AsOne(new WaitsForWord(), comes))), 0, 0, 812));
    }

    public Node V8()
    {
        (string Name, string Wrong, Node Looks, Node Performs)[] who =
        [
            ("snail", "Not so fast!", Friend("snail", 0, size: 1, y: -190),
                AsOne(Friend("snail", 0, size: 1, y: -190).Turns(-9, .2f, 2.5f), Pic("spotlight", -20, 330, 200))),
            ("mouse", "Shh, not me.", Friend("mouse", 0, Pose.Hold, 1.2f, -190, "🧀"),
                AsOne(Friend("mouse", 0, Pose.Mouth, 1.2f, -190), Pic("crumbs", 0, -170, 130))),
            (Lion, "NO!", Friend(Lion, 0, Pose.Stand, .85f, -190),
                AsOne(Friend(Lion, 0, Pose.Shout, .95f, -190), Pic("🎤", -130, 0, 130))),
            ("fox", "I wish it was me!", Friend("fox", 0, Pose.Hold, .85f, -190, "🎻"),
                AsOne(Friend("fox", 0, Pose.PlayTheViolin, .95f, -190), Pic("💥", 120, 260, 170).Comes(.4f))),
            (Bird, "I'm drinking tea for my voice.", Friend(Bird, 0, size: .65f, y: -190),
                AsOne(Friend(Bird, 0, size: .8f, y: -190), Pic("🎶", 90, 240, 170).Comes(.2f), Pic("🎵", -110, 180, 130).Comes(.7f))),
        ];
        (string Line, string Who, string Then)[] asked =
        [
            ("Who moves slowly across the stage?", "snail", "I'm nearly in the middle."),
            ("Who sings so beautifully?", Bird, "Thank you. That was only my name."),
            ("Who says good night loudly?", Lion, "GOOD NIGHT! Oh, sorry. Is the baby awake?"),
            ("Who plays badly, and practises every day?", "fox", "Today only two windows broke."),
            ("Who eats cheese so quietly that nobody wakes up?", "mouse", "What cheese?"),
            ("Who bows slowly and gets up next week?", "snail", "My back is long."),
        ];
        var part = new C9_L24_V8
        {
            problems = [.. asked.Select(a => Ask(a.Line, a.Who))],
            cards = [.. who.Select(w => new C9_L24_V8_Card
            {
                identifier = w.Name,
                wrongAnswerText = w.Wrong,
                wrongAnswerAudio = Spoken(w.Wrong, w.Name),
                answerList = [.. asked.Index().Where(a => a.Item.Who == w.Name).Select(a => new CardAnswer
                {
                    questionNum = a.Index,
                    answerText = a.Item.Then,
                    answerAudio = Spoken(a.Item.Then, w.Name),
                })],
            })],
            cardTransList = [.. who.Zip(SideBySide(5, 300), (w, x) => Playing(w.Name, 165 + x, -60, 290, 460, AsOne(w.Looks).At(165 + x, -60), w.Performs.At(165 + x, -60)))],
        };
        return On(Place.Theatre, Scene(part, [Friend("owl", -790, Pose.Point, .85f), .. part.cardTransList]));
    }

    public Node V9() => TypedScenes.Of(new C9_L24_V9(), new C_Btn_Sel_C9_L24_V9(), Place.Night, Grows.Rocket, "One word wants to be longer each time. Type it!",
        ("slow, slowly · quick, [quickly]", Page(Place.Park, Pic("🐌", -520, -200, 420), Friend("rabbit", 360, Pose.Run, 1.4f))),
        ("The snail is slow. She moves [slowly].", Page(Place.Garden, Pic("🐌", 0, -120, 760))),
        ("Be quiet! The baby is asleep. Talk [quietly].",
            Page(new Backdrop(Place.Bedroom, Mood.Night), Friend("👶🏻", -120, Pose.SleepInBed, 1.6f), Friend("mouse", 600, Pose.Mouth, 1.8f))),
        ("The lion is loud. He roars [loudly].", Page(Place.Theatre, Friend(Lion, 0, Pose.Shout, 1.5f))),
        ("Be careful with the eggs! Carry them [carefully].",
            Page(Place.Farm, Friend("panda", -60, Pose.Carry, 1.4f, holds: "🥚"), Pic("🐔", 620, -200, 360))),
        ("The bird's song is beautiful. It sings [beautifully].", Page(Place.Forest, Pic(Beautifully, 0, 0, 900))),
        ("Fox is a bad violin player, but a happy one. He plays [badly], but [happily].",
            Page(Place.Theatre, Friend("fox", -120, Pose.PlayTheViolin, 1.5f), Pic("🙉", 560, -160, 360))),
        ("Good night! The [snail] moves [slowly] off the stage.", Page(Place.Theatre, Pic("🐌", 420, -160, 620), Pic("🌙", -520, 260, 300))));
}

static class Edges
{
    /// <summary>Fills its box but for a margin, and more of it below.</summary>
    public static Node Raised(this Node node, float by, float margin)
    {
        node.Fill(margin);
        (node.Position, node.Size) = (new(0, by), new(-2 * margin, -2 * by - 2 * margin));
        return node;
    }
}
