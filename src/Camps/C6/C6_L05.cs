using System.Runtime.CompilerServices;
using static Kestova.Camps.Snapshots;

namespace Kestova.Camps;

/// <summary>Bear's feet are too big for all the shoes in town, until Mouse finds two empty boxes.</summary>
public sealed class C6_L05 : Lesson
{
    public override (string Title, string Emoji) Cover => ("New shoes", "👟");

    public override Place[] Places =>
    [
        Place.Shop, Place.SchoolYard, Place.UnderSea, Place.Hills, Place.Room, Place.Bedroom, Place.LivingRoom, Place.Shop,
    ];

    public override string[] Hosts => ["bear", "jun", "panda", "fox", "rabbit", "mouse", "pip", "bear"];

    public override Word[] Words =>
    [
        new("trainers", "👟", "I run and jump in my trainers.", "Which ones go to PE with you?"),
        new("sandals", "sandals", "My toes like sandals. They can see the sun!", "It's hot, and your toes want some air."),
        new("slippers", "slippers", "Slippers are soft, and they stay at home.", "Your feet are tired, and you are at home."),
        new("size", "shoe size", "These shoes are too small for Bear. He needs size fifty!", "\"Thirty-two,\" says the boy. What does he tell us?"),
        new("try on", "trying on", "Can I try them on and walk a bit?", "Are they too big? What do you do before you buy them?"),
    ];

    public override Phrase[] Phrases => ["These shoes are too small.", ("Can I try them on?", "trainers")];

    public override Phrase[] Tale => ["Bear needs new shoes, but his feet are very big.", "He leaves the shop in two boxes, and he likes them."];

    const string Seller = "👨🏻‍💼";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint("shoe size", 512, () => Group("", 0, 0, 500, 500,
            Pic("👟", -20, 70, 360),
            Flat("ruler", 0, -130, 460, 74, "#FFC93C", 14),
            Group("marks", 0, -112, 0, 0, SideBySide(12, 36).Select((x, i) => Flat("mark", x, 0, 7, i % 3 == 0 ? 38 : 22, "#8A5A3C", 2))),
            Pill("number", 150, 150, 180, 150, Color.Blue, Text("32", 104, 0, 0, 170, color: Color.White, weight: 800))));
        Sprite.Paint("trying on", 512, () => Group("", 0, 0, 640, 640,
            Pic("🪞", 150, -30, 520),
            Pic(Doing("bear", Pose.Wave), -130, -10, 600),
            Pic("👟", -190, -240, 170)));
        Sprite.Paint("lampshade", 512, canvas =>
        {
            Drawn.Fill(canvas, "M 160 110 H 352 L 480 450 Q 256 500 32 450 Z", "#FFD76A", "#F2A93B");
            Drawn.Fill(canvas, "M 58 384 Q 256 430 454 384 L 480 450 Q 256 500 32 450 Z", "#F2647A", "#D9486A");
        });
        Sprite.Paint("two trainers", 512, () => Group("", 0, 0, 500, 500, SideBySide(2, 230).Select(x => Pic("👟", x, 0, 250))));
        Sprite.Paint("eight trainers", 512, () => Group("", 0, 0, 500, 500, InRows(8, 4, 122, 122).Select(at => Pic("👟", at.X, at.Y, 134))));
    }

    // Cardboard fits everybody.
    static Node InBoxes(string who, float x, Pose pose = Pose.Stand, float size = 1, Sprite? holds = null)
    {
        var wide = Role.Of(who).Size * size;
        return Group($"{who} in boxes", x, Ground, 0, 0,
            Friend(who, 0, pose, size, 18, holds),
            Pic("📦", -62 * wide, 56 * wide, 150 * wide),
            Pic("📦", 62 * wide, 56 * wide, 150 * wide));
    }

    static Node[] Pile(float x, int rows, float size)
    {
        Sprite[] shoes = ["👟", "👞", "🥾", "👢", "sandals", "👠"];
        return [.. Enumerable.Range(0, rows).SelectMany(row => SideBySide(rows - row, size * .72f)
            .Select((at, i) => Pic(shoes[(row * 2 + i) % shoes.Length], x + at, Ground + size * (.42f + row * .6f), size)))];
    }

    public Node V1() => Story(
        ([("bear", "Ouch! I need new shoes.")],
            Page(Place.Shop,
                Friend("bear", -700, Pose.Stand).Walks(-180).Does(Pose.SitOnTheGround, 1.4f).Feels(Feeling.Sad, 1.4f),
                Big("old-boot", 420, -170, 400))),
        ([(Seller, "Good morning! What size are you?"), ("bear", "Size? I'm a bear.")],
            Page(Place.Shop, Friend(Seller, -330, Pose.Bow).Does(Pose.Stand, 2), Friend("bear", 360, Pose.Stand).Does(Pose.Think, 2.4f))),
        ([(Seller, "My ruler is too short!")],
            Page(Place.Shop, Big("🦶🏾", -60, -60, 640), Pic("📏", 60, -290, 250), Friend(Seller, 620, Pose.Kneel, 1.1f).Feels(Feeling.Surprised))),
        ([("bear", "These shoes are too small.")],
            Page(Place.Shop,
                Friend("bear", 260, Pose.Pull, 1.2f).AtIt().Feels(Feeling.Effort),
                Pic("🦶🏾", -240, -190, 330),
                Big("👟", -390, -250, 200).Turns(14, .6f, .4f).Turns(-14, 1.2f, .4f).Turns(0, 1.8f, .4f),
                Friend(Seller, 740, Pose.Think))),
        ([("bear", "And those sandals? Can I try them on?")],
            Page(Place.Shop,
                Friend("bear", -420, Pose.Point, 1.1f).Feels(Feeling.Happy),
                Panel("window", 330, 30, 700, 560, "#E5F6FF", Pill("board", 0, -190, 620, 24, "#C98E5C")),
                Big("sandals", 330, 10, 370))),
        ([(Seller, "Careful!")],
            Page(Place.Shop,
                Friend("bear", -100, Pose.Stand, 1.1f).Feels(Feeling.Surprised, .8f),
                Pic("sandals", -100, -290, 260).Leaves(.8f),
                Pic("💥", -100, -270, 420).Comes(.8f).Grows(.3f, 1.3f, .5f),
                Buckle(-520, 300),
                Buckle(-60, 460),
                Buckle(380, 330),
                Buckle(-700, -20),
                Friend(Seller, 720, Pose.Stand).Does(Pose.Kneel, .8f).Feels(Feeling.Scared))),
        ([("rabbit", "Bear! Those are my slippers!")],
            Page(Place.Shop,
                Friend("bear", -300, Pose.Stand, 1.1f).Feels(Feeling.Shy),
                Pic("slippers", -300, -300, 250),
                Friend("rabbit", 1150).Walks(330).Does(Pose.Shout, 2).Feels(Feeling.Angry))),
        ([(Seller, "That's it, Bear. I have no more shoes.")],
            Page(Place.Shop,
                [.. Pile(40, 7, 190), Friend(Seller, 700, Pose.SitOnTheGround).Feels(Feeling.Tired), Friend("bear", -720, Pose.Stand).Feels(Feeling.Sad)])),
        ([("bear", "My feet are too big for this town.")],
            Page(Place.Shop,
                Friend("bear", -200, Pose.SitOnTheGround, 1.1f).Feels(Feeling.Sad),
                Pic("📦", 280, -250, 210),
                Pic("📦", 520, -250, 210),
                Friend("mouse", 1150).Walks(780, 1))),
        ([("mouse", "Put them in there.")],
            Page(Place.Shop,
                Friend("bear", -420, Pose.SitOnTheGround, 1.1f).Feels(Feeling.Surprised, 1.6f),
                Pic("📦", 330, -250, 210).Moves(-60, -250, .6f, 1.6f),
                Pic("📦", 540, -250, 210).Moves(150, -250, .6f, 1.6f),
                Friend("mouse", 780, Pose.Push, 1.5f).AtIt().Moves(390, Ground, .6f, 1.6f))),
        ([("bear", "Not too big, not too small! I love them!")],
            Page(Place.Shop,
                Pic("🪞", -520, -40, 640),
                InBoxes("bear", 40, Pose.Cheer, 1.1f).Turns(9, .3f, .4f).Turns(-9, .9f, .4f).Turns(9, 1.5f, .4f).Turns(-9, 2.1f, .4f).Turns(0, 2.7f, .3f),
                Friend("mouse", 480, Pose.Clap, 1.4f),
                Friend(Seller, 760, Pose.Laugh))),
        ([(Seller, "Boxes! New boxes in all sizes!")],
            Page(Place.Street,
                Friend(Seller, -740, Pose.Shout),
                InBoxes("bear", -420, Pose.Wave, .95f),
                InBoxes("fox", -90, Pose.Cheer, .95f),
                InBoxes("panda", 240, Pose.Wave, .95f),
                InBoxes("pip", 530, Pose.Cheer),
                InBoxes("mouse", 780, Pose.Wave, 1.2f))));

    static Node Buckle(float x, float y) => Group("buckle", -100, -270, 70, 70,
        new Shape { Color = Color.Clear, Radius = 16, Border = 12, BorderColor = "#D9A02B" }).Appears(.8f).Moves(x, y, .8f, .9f).Turns(300, .8f, .9f);

    public Node V2() => TellAndAsk(Words, Telling.Photos).ToldOn(
        Page(Place.SchoolYard, Friend("rabbit", -260, Pose.Run, .95f).Dressed(shoes: "#8C7FD6").Walks(0).Does(Pose.Jump, 1.2f), Pic("👟", 270, -230, 230)),
        Page(Place.Beach, Friend("bear", -60, Pose.Dance, .82f).Dressed(shoes: "#A9683C"), Pic("sandals", 260, -220, 250)),
        Page(Place.LivingRoom, Friend("grandpa", -70, Pose.Sit, .78f).Feels(Feeling.Content), Pic("slippers", 240, -220, 250)),
        Page(Place.Shop, Friend("bear", -90, Pose.SitOnTheGround, .95f).Feels(Feeling.Sad), Pic("shoe size", 250, -210, 270)),
        Page(Place.Shop, Pic("🪞", 260, -90, 460), Friend("bear", -60, Pose.Stand, .82f).Dressed(shoes: "#8C7FD6").Does(Pose.Cheer, 1)));

    public Node V3() => Dialogue(
            ("🐙 comes at -420", "Hello! I'd like some new trainers, please.", "🦀 at 430"),
            ("🦀", "Here are two. They are very fast!", "two trainers at 0 -190"),
            ("🐙 up 60", "Two? I need eight!", "🦀 right"),
            ("🦀 down 60", "Six … seven … eight. Phew!", "two trainers becomes eight trainers size 1.3"),
            ("🐙 down 60", "Thank you! Can I try them on now?"),
            ("🦀 at 620", "Of course. Take your time.", "two trainers at -420 -220 size 1.2, 🐙 up 100, 🌙 at 60 330"),
            ("🐙 down 150", "They are lovely, but I can't swim!", "two trainers at -420 -330, 🌙 becomes 🫧"),
            ("🐙 turns 20", "Hmm. Do you have gloves, too?", "🦀 turns 180, 🌙 goes"))
        .Speaks("🐙", with: "rabbit").Speaks("🦀", with: "zarir");

    // One of the two things that help, and what happens then.
    sealed record Help(string Name, Sprite Picture, string Reply, params Node[] Then);

    // In each place somebody needs something, and two things are right.
    static Node WhatHelps(PromptedCards part, float size, Func<int, Vector2> at, params (string Line, Node Page, Node Needs, Help One, Help Other)[] questions)
    {
        part.problems = [.. questions.Select(q => Ask(q.Line, q.One.Name))];
        (part.rightText, part.rightText_audio) = ([.. questions.Select(q => q.One.Reply)], Spoken(questions.Select(q => q.One.Reply)));
        (part.wrongText, part.wrongText_audio) = ([.. questions.Select(q => q.Other.Reply)], Spoken(questions.Select(q => q.Other.Reply)));
        var cards = questions.SelectMany(q => new[] { q.One, q.Other }.Select(help => (Help: help, Question: q))).ToArray();
        part.cards = [.. cards.Select(c => new Card { _identifier = c.Help.Name, _sprite = c.Help.Picture, _description = c.Question.One.Name })];
        part.cardTransList = [.. cards.Select((c, i) =>
        {
            // Neighbours belong to different places.
            var card = CardNode(c.Help.Name, size, size, at(i * 3 % cards.Length).X, at(i * 3 % cards.Length).Y);
            var then = Later(Group("then", 0, 0, World.Width, World.Height, c.Help.Then));
            c.Question.Page.Add(then);
            card["right"].Add(new Follows { then = then, before = c.Question.Needs });
            return card;
        })];
        foreach (var q in questions) q.Page.Add(q.Needs);
        return Scene(part,
            [
                new Node("places") { With = { new TurnsWithQuestions(), questions.Select((q, i) => i == 0 ? q.Page : Later(q.Page)) } }.Fill(),
                .. part.cardTransList,
            ]);
    }

    // Somebody in the middle of the picture, above the cards.
    static Node Out(string who, float x, Pose pose = Pose.Stand, Sprite? holds = null, Sprite? wears = null) => Friend(who, x, pose, .95f, -170, holds, wears);

    public Node V4() => WhatHelps(new C6_L05_V4(), 178, i => new(SideBySide(8, 204).ElementAt(i), -262),
        ("It's raining, and the road is a river!",
            Page(new Backdrop(Place.Hills, Mood.Rain), Pill("river", 0, -150, 2200, 120, "#6FB9EA")), Out("fox", 0).Feels(Feeling.Sad),
            new("boots", "rubber-boots", "Splash! Your feet stay dry.",
                Out("fox", 0, Pose.Jump).Dressed(shoes: "#FFC93C"),
                Pic("💦", -260, -120, 180),
                Pic("💦", 260, -120, 180)),
            new("umbrella", "☂️", "Good! Now your ears stay dry.", Out("fox", 0, holds: "☂️").Feels(Feeling.Happy))),
        ("The sun is hot, and the sand is warm.", Page(Place.Beach, Big("☀️", 620, 330, 300)), Out("bear", 0, Pose.Jump).Feels(Feeling.Scared),
            new("sandals", PictureOf("sandals"), "Yes, your toes can dance.", Out("bear", 0, Pose.Dance).Dressed(shoes: "#A9683C"), Pic("🎶", 240, 230, 150)),
            new("sun hat", "👒", "Yes! Your nose says thank you.", Out("bear", 0, Pose.Cheer, wears: "👒"))),
        ("There is snow on the hill. What takes you down?", Page(Place.Snow), Out("rabbit", 640, Pose.Think),
            new("skis", "🎿", "Whoosh! Left, right, left!", Out("rabbit", 640, Pose.Ski).Moves(-620, -170, 0, 2.6f)),
            new("sledge", "🛷", "Sit down, hold on, and go!",
                Group("ride", 640, -170, 0, 0, Friend("rabbit", 0, Pose.SitOnTheGround, .95f, 60), Pic("🛷", 0, 40, 330)).Moves(-620, -170, 0, 2.6f))),
        ("The wind pulls at your hair. What loves the wind?",
            Page(Place.River, Pic("💨", -520, 260, 200).Moves(500, 330, 0, 4), Pic("🍃", -640, 60, 120).Moves(700, 200, .4f, 3)), Out("mei", 0).Feels(Feeling.Surprised),
            new("kite", "🪁", "Up it flies, over the clouds.", Out("mei", 0, Pose.PointUp), Big("🪁", 150, 190, 200).Moves(420, 390, 0, 2)),
            new("sailing boat", "⛵", "Off it goes, without a motor.", Out("mei", -200, Pose.Wave), Big("⛵", 160, -20, 330).Moves(640, 10, 0, 2.6f))));

    public Node V5() => NameThem(Words, housed: false).OnceNamed(Cupboards(5, 366, "#E39A63"),
        AsOne(Friend("rabbit", 0, Pose.Run, .5f, -150).Dressed(shoes: "#8C7FD6")),
        AsOne(Friend("bear", 0, Pose.Dance, .42f, -150).Dressed(shoes: "#A9683C"), Pic("☀️", 110, 110, 110)),
        AsOne(Friend("grandpa", 0, Pose.Sit, .42f, -150), Pic("slippers", 0, -115, 120)),
        AsOne(Pic("🦶🏾", -30, 20, 260), Pic("📏", 90, 0, 200).Comes(.2f)),
        AsOne(Pic("🪞", 70, 10, 280), Friend("bear", -60, Pose.Wave, .38f, -150).Dressed(shoes: "#8C7FD6")));

    public Node V6() => ReadTheCard(
    [
        (Taught("sandals", "There is sand in my sandals!"),
            Group("sandals", -420, -265, 250, 190, Pill("sand", 0, -60, 250, 70, "#FFE0A0"), Pic("sandals", 0, 0, 170))),
        (Taught("try on", "Try on this hat! Oh, it's a lampshade."), Friend("fox", -160, Pose.Head, .66f, wears: "lampshade")),
        (Taught("slippers", "Shh! You can't hear my slippers."),
            Group("owl", 110, -200, 230, 300, Friend("owl", 0, Pose.Mouth, .68f, -145), Pic("slippers", 0, -125, 130))),
        (Taught("trainers", "These trainers are too small. My toes say \"Ouch!\""), Friend("jun", 370, Pose.Jump, .66f).Dressed(shoes: "#8C7FD6").Feels(Feeling.Surprised)),
        (Taught("size", "What size is an elephant's shoe?"),
            Group("elephant", 720, -160, 400, 370, Pic("🐘", 0, 10, 390), Pic("👟", -90, -130, 130))),
    ]);

    // The cards lie at the right, two side by side.
    public Node V7() => WhatHelps(new C6_L05_V7(), 184, i => new(630 + i % 2 * 205, 325 - i / 2 * 196),
        ("Grandpa sits in his armchair and yawns.",
            Page(Place.LivingRoom, Pic("armchair", -250, -120, 620)), Friend("grandpa", -250, Pose.Sit, y: -250).Feels(Feeling.Tired),
            new("slippers", "slippers", "Aah! Now his feet can sleep, too.",
                Friend("grandpa", -250, Pose.Sit, y: -250).Feels(Feeling.Happy),
                Pic("slippers", -250, -300, 170)),
            new("teddy", "🧸", "Yes, Teddy sits with him.", Friend("grandpa", -250, Pose.Sit, y: -250).Feels(Feeling.Content), Pic("🧸", -250, -90, 190))),
        ("Waves, sand and a sandcastle!",
            Page(Place.Beach, Pic("🏖️", -640, -180, 360)), Group("hot", 0, 0, 0, 0, Friend("pip", -280, Pose.Think, 1.2f), Pic("🏰", 60, -250, 240)),
            new("swimsuit", "🩱", "Jump in! The water is warm.", Friend("pip", -130, Pose.Swim, 1.2f)),
            new("bucket", "🪣", "Good. The castle needs a tower.", Friend("pip", -330, Pose.Dig, 1.2f), Big("🏰", 60, -110, 480))),
        ("Two teams and a goal!", Page(Place.Playground, Pic("🥅", 200, -150, 420)), Friend("rabbit", -350, Pose.Stand, 1.1f),
            new("trainers", PictureOf("trainers"), "Run, Rabbit, run!", Friend("rabbit", -650, Pose.Run, 1.1f).Dressed(shoes: "#3D9BFF").Walks(100)),
            new("football", "⚽", "Kick it! Goal!", Friend("rabbit", -350, Pose.Kick, 1.1f).AtIt(), Big("⚽", -190, -290, 120).Moves(200, -160, .5f, .7f))),
        ("Balloons, music, and everybody looks smart.", Page(Place.Party), Friend("panda", -250, Pose.Stand, 1.1f).Feels(Feeling.Shy),
            new("bow", "🎀", "How smart you look!", Friend("panda", -250, Pose.Dance, 1.1f), Pic("🎀", -250, -15, 140)),
            new("cake", "🎂", "Yes! Blow out the candles.", Friend("panda", -430, Pose.Cheer, 1.1f), Big("🎂", 30, -160, 360))));

    static readonly string[] clothes = ["These boots", "These gloves", "This hat", "This scarf", "This coat"];
    static readonly string[] rest = ["is", "are", "too big", "too small", "too long"];

    static (string Line, string Answer, string Reply, Node[] Now, Node[] Then)[] Customers =>
    [
        ("Hello? Who lives in there?", "These boots,are,too big", "Mouse can sleep in them.", [Pic("🐭", 40, 190, 330), Pic("rubber-boots", 0, -120, 720)],
            [Pic("💤", 330, 330, 260)]),
        ("Bear looks in the mirror.", "This hat,is,too small", "It fits his thumb.",
            [Pic("🪞", 520, -60, 760), Friend("bear", -150, Pose.Think, 1.05f), Pic("🎩", -150, 325, 110)], [Pic("👍🏾", -530, -40, 300), Pic("🎩", -565, 150, 120)]),
        ("Where does it end?", "This scarf,is,too long", "Follow it. It ends at the garden gate!",
            [
                Pic("🏠", 0, 20, 820),
                Flat("scarf", 0, -120, 900, 80, "#E5484D", 40),
                Flat("end", -500, -230, 80, 300, "#E5484D", 40),
                Pic("🐌", -560, -230, 300),
            ],
            [Flat("more", 560, -120, 400, 80, "#E5484D", 40), Pic("gate", 580, -190, 330)]),
        ("Elephant has cold feet.", "These gloves,are,too small", "They are good for his tusks.",
            [Pic("🐘", 0, -40, 860), Pic("🧤", -240, -330, 130), Pic("🧤", 180, -330, 130)], [Pic("🧤", -290, -165, 150), Pic("🧤", -400, -140, 150)]),
        ("A coat is walking through the shop!", "This coat,is,too big", "Hello, Pip! We can only see your shoes.",
            [Friend("pip", 0, Pose.Stand, 1), Pic("🧥", 0, -30, 590)], [Friend("pip", 0, Pose.Wave, 1, Ground + 235), Pic("🧥", 0, -30, 590)]),
        ("One, two, three, pull!", "These boots,are,too small", "Pop! Panda flies into the hats.",
            [
                Friend("panda", -260, Pose.Pull, 1.1f).AtIt(),
                Pic("👢", -620, -220, 260),
                Friend("fox", 90, Pose.Pull, 1.1f).AtIt(),
                Friend("rabbit", 420, Pose.Pull, 1.1f).AtIt(),
            ],
            [Pic("🎩", 560, 330, 240), Pic("👒", 780, 120, 260), Pic("🧢", 330, 400, 230), Pic("💥", -480, -160, 400)]),
        ("Oh! Why is it so dark?", "This hat,is,too big", "Fox runs into a mirror.", [Friend("fox", -160, Pose.Run, 1.3f), Pic("🎩", -160, 290, 460)],
            [Pic("🪞", 300, -60, 700), Pic("💫", 60, 330, 260)]),
        ("Ping! Ping! Careful!", "This coat,is,too small", "Three buttons, and one is in the soup.",
            [Friend("panda", -200, Pose.Stand, 1.1f).Dressed(shirt: "#C98E5C"), Button(160, 100), Button(330, 300), Button(480, 60)],
            [Pic("🍲", 480, -230, 420), Button(480, -130)]),
        ("Rabbit can't hold her carrot.", "These gloves,are,too big", "Her hands are somewhere in there.",
            [Friend("rabbit", 0, Pose.Stand, 1.4f), Pic("🧤", -270, -190, 380), Pic("🧤", 270, -190, 380), Pic("🥕", 560, -260, 240)],
            [Pic("🐭", 300, 40, 220)]),
        ("The street is very clean today!", "This coat,is,too long", "Thank you for sweeping, Fox!",
            [Flat("coat", 260, -260, 900, 190, "#B5793F", 90), Friend("fox", -200, Pose.Stand, 1.3f).Dressed(shirt: "#B5793F", trousers: "#B5793F")],
            [Pic("✨", 300, -60, 300), Pic("✨", 640, -160, 240)]),
    ];

    public Node V8()
    {
        var customers = Customers;
        const string hello = "Bear has a shop now. But something is wrong with his clothes!";
        var part = new C6_L05_V8 { questionNum = -1, initStr = hello, initAudio = Spoken(hello), problems = [.. customers.Select(c => Ask(c.Line, c.Answer))] };
        (part.rightText, part.rightText_audio) = ([.. customers.Select(c => c.Reply)], Spoken(customers.Select(c => c.Reply)));
        part.cards = [.. clothes.Concat(rest).Select(word => new Card { _identifier = word })];
        part.cardTransList =
        [
            .. clothes.Select((word, i) => WordCard(word, 268, 112, -345 + i * 280, -75)),
            .. rest.Select((word, i) => WordCard(word, 268, 112, -345 + i * 280, -235)),
        ];
        part.picturePanel = Group("customers", 215, 203, 700, 394, customers.Select(c => Later(Snapshot(700, Page(Place.Shop, c.Now), c.Then))));
        var shop = Group("shop", 215, 203, 728, 422, new Shape { Color = Color.White, Radius = 44, Shadow = 12 },
            Snapshot(700, Page(Place.Shop, Friend("bear", 0, Pose.Wave, 1.05f), Pic("🎩", -420, -200, 280), Pic("🧥", 420, -120, 420))));
        // The words hang on two lines.
        Node Line(float y) => Flat("line", 215, y, 1440, 9, "#B98552", 4);
        var scene = Scene(part, [Host(), shop, part.picturePanel, Line(-19), Line(-179), .. part.cardTransList]);
        return WithCounter(On(Place.Shop, Large(scene, 41)), part, Grows.Robot);
    }

    static Node Button(float x, float y) => Pill("button", x, y, 70, 70, "#6B4632",
        Pill("hole", -10, 0, 12, 12, Color.White),
        Pill("hole", 10, 0, 12, 12, Color.White));
}
