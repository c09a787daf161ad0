using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>The bird club doesn't take bats. So the bat makes a club for all who are different, and in the end the birds stand in line for it.</summary>
public sealed class C9_L03 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Is a bat a bird?", "🦇");

    public override Place[] Places =>
    [
        Place.Forest,
        Place.Classroom,
        Place.Park,
        Place.Street,
        Place.CampSite,
        Place.Library,
        Place.Sea,
        Place.Farm,
        Place.Forest,
    ];

    public override string[] Hosts => ["owl", "owl", "jun", "pip", "owl", "owl", "panda", "bear", "fox"];

    public override Word[] Words =>
    [
        new("mammal", "cow and her calf"),
        new("reptile", "three reptiles"),
        new("lay eggs", "hen on her nest"),
        new("breathe", "Jun's breath"),
        new("different", "one egg with stars"),
    ];

    public override Phrase[] Phrases => ["Is a bat a bird?", "No, it isn't.", ("Are whales fish?", "🐋"), ("No, they aren't.", "🐋")];

    public override Phrase[] Tale => ["The bird club says no to Bat.", "So he starts a club for animals that are different.", "Whale and Penguin are the first to join."];

    // Parents and the speaking practice see the words so.
    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint("cow and her calf", () => [Pic("🐄", 50, 60, 500), Pic("🐄", -150, -150, 260), Pic("🍼", 70, -200, 170).Turned(40)]);
        Sprite.Paint("three reptiles", () => [Pic("🐊", 0, 130, 330), Pic("🐢", -150, -140, 290), Pic("🐍", 150, -130, 290)]);
        Sprite.Paint("hen on her nest", () => [Pic("🪺", 0, -150, 430), Pic("🐔", 0, 80, 400)]);
        Sprite.Paint("Jun's breath", () => [Friend("jun", 90, Pose.Sing, 1.15f, -420), Pic("☁️", -180, 60, 230), Pic("☁️", -60, 20, 110)]);
        Sprite.Paint("one egg with stars", () =>
        [
            Pic("🥚", -150, 140, 270),
            Pic("🥚", 150, 140, 270),
            Pic("🥚", -150, -150, 270),
            Oval(150, -150, 190, 240, "#7FC8FF", "#3D9BFF"),
            Pic("⭐", 130, -110, 80),
            Pic("⭐", 185, -175, 70),
            Pic("⭐", 115, -205, 60),
        ]);
    }

    static Node Evening(params IEnumerable<IPiece?> with) => Page(new Backdrop(Place.Forest, Mood.Evening), with);

    // A club in a tree.
    static Node Tree(float x, string sign, bool isOpen = false, float tilt = 0) => Group("tree", x, 0, 0, 0,
        Flat("trunk", 0, 100, 470, 960, "#8A5A3C", 60),
        Flat("frame", 0, -130, 300, 460, "#5B3A28", 130),
        isOpen ? Flat("light", 0, -140, 250, 420, "#FFE7A0", 110) : Flat("door", 0, -140, 250, 420, "#C98E5C", 110),
        isOpen ? null : Oval(80, -150, 30, 30, "#FFD54A"),
        Flat("board", 0, 200, 450, 130, "#FFF3D6", 24).With(Text(sign, sign.Length < 6 ? 96 : 54, 0, 0, 420, 110, weight: 800)).Turned(tilt));

    static Node Bat(float x, float y, float size = 300) => Pic("🦇", x, y, size);

    public Node V1() => Story(
        ([("🦇", "Good evening! I can fly, so I'm a bird. Can I come in?")],
            Evening(
                Tree(420, "BIRD CLUB"),
                Bat(-700, 300).Moves(-20, -40, .2f, 1.6f))),
        ([("🐓", "One moment. Where are your feathers?")],
            Evening(
                Tree(420, "BIRD CLUB", isOpen: true),
                Pic("🐓", 330, -180, 360).Moves(190, -180, 1, 1),
                Bat(-120, -80, 360),
                Pic("🔍", 60, -60, 170).Comes(1.6f))),
        ([("🦇 shy", "I haven't got any. But I've got soft fur!")],
            Evening(
                Tree(420, "BIRD CLUB", isOpen: true),
                Pic("🐓", 330, -180, 360),
                Bat(-120, -60, 420),
                Friend("pip", -620, Pose.Hold, 1.05f, holds: "🪶"))),
        ([("owl", "Do you lay eggs?")],
            Evening(
                Tree(600, "BIRD CLUB", isOpen: true),
                Friend("owl", 200, Pose.Read, 1.15f),
                Bat(-230, -90, 340),
                Friend("pip", -620, Pose.Hold, 1.05f, holds: "🥚"))),
        ([("🦇 surprised", "Me? No! My babies drink milk.")],
            Evening(
                Tree(600, "BIRD CLUB", isOpen: true),
                Friend("owl", 200, Pose.Think, 1.1f),
                Bat(-230, 0, 400),
                Bat(-420, -190, 170),
                Pic("🍼", -330, -230, 120),
                Bat(0, -230, 170),
                Pic("🍼", 90, -270, 120))),
        ([("🐓", "Then you're a mammal, and this is the bird club.")],
            Evening(
                Tree(420, "BIRD CLUB", isOpen: true),
                Pic("🐓", 420, -180, 330),
                Flat("door", 640, -140, 250, 420, "#C98E5C", 110).Moves(420, -140, 1.4f, 2),
                Bat(-160, -120, 340))),
        ([("🦇 sad", "I'm different. Where's the club for me?")],
            Page(new Backdrop(Place.Forest, Mood.Night),
                Tree(620, "BIRD CLUB"),
                Bat(-160, -230, 330),
                Pic("💧", -150, 500, 80).Moves(-150, -110, 1, .8f).Leaves(1.8f))),
        ([("🦇", "I know! I'll make one!")],
            Page(new Backdrop(Place.Forest, Mood.Night),
                Tree(320, "DIFFERENT CLUB", isOpen: true, tilt: 180),
                Bat(-180, 160, 330),
                Pic("🖌️", 0, 160, 170).Moves(40, 210, .3f, .5f).Moves(0, 150, .8f, .5f).Moves(40, 210, 1.3f, .5f),
                Pic("🔨", -420, -280, 170))),
        ([("🐋", "Can I join? I live in the sea, but I'm not a fish.")],
            Evening(
                Tree(-560, "DIFFERENT CLUB", isOpen: true, tilt: 180),
                Bat(-210, 150, 240),
                Group("bath", 1300, 0, 0, 0,
                    Pic("🐋", 0, 10, 470),
                    Pic("🛁", 0, -170, 560),
                    Pic("🛞", -150, -330, 110),
                    Pic("🛞", 150, -330, 110),
                    Pic("💦", 330, -250, 200)).Moves(330, 0, .1f, 1.8f))),
        ([("🐧", "I'm a bird, and I can't fly. Is that different enough?")],
            Evening(
                Tree(-560, "DIFFERENT CLUB", isOpen: true, tilt: 180),
                Bat(-210, 150, 240),
                Pic("🐧", 60, -150, 400),
                Pic("🎂", 240, -160, 230),
                Pic("🐋", 640, -100, 430),
                Pic("🛁", 640, -210, 480))),
        ([("pip", "Your music is great! Can we come in, too?")],
            Evening(
                Tree(-560, "DIFFERENT CLUB", isOpen: true, tilt: 180),
                Pic("🎶", -300, 90, 170),
                Friend("pip", -190, Pose.Knock, 1.1f),
                Friend("owl", 130, Pose.Dance, 1),
                Pic("🐓", 400, -210, 280),
                Pic("🦚", 620, -200, 290),
                Pic("🦆", 840, -230, 240))),
        ([("🦇 happy", "Everybody is different! Hang up your coats … and yourselves!")],
            Evening(
            [
                Flat("branch", 0, 430, 1900, 60, "#8A5A3C", 30).Turns(2, 1.5f),
                .. new[] { Doing("pip", Pose.Wave), "🦇", "🐧", "🐋", "🐓", Doing("owl", Pose.Wave) }.Select((who, i) =>
                    Pic(who, -770 + i * 305, i == 3 ? 160 : 210, i == 3 ? 480 : 370).Turned(180).Comes(.2f + i * .3f)),
                Pic("🧥", -700, -290, 170),
                Pic("👒", 700, -300, 150),
            ])));

    // What Fox has written, and what is true, drawn on his homework.
    static Node Drawn(params IEnumerable<IPiece?> with) => Later(Group("drawing", 210, 90, 0, 0, with));

    static Node Tick(float at) => Group("tick", 370, 200, 0, 0,
        Flat("short", -42, -14, 30, 90, Color.Green, 15).Turned(42),
        Flat("long", 18, 12, 30, 160, Color.Green, 15).Turned(-38)).Comes(at);

    public Node V2()
    {
        (string Who, string[] Lines, Node Picture)[] units =
        [
            ("owl", ["Fox writes: \"A whale is a fish.\"", "Then why does it come up to breathe?"],
                Drawn(Pic("🐋", 0, -40, 430), Pic("🐟", -310, 130, 130), Pic("🐟", 300, 60, 130), Pic("💦", 20, 240, 170).Comes(3.2f))),
            ("owl", ["\"A bat is a bird with a funny face.\"", "Birds have feathers, Fox. And that's his nice face."],
                Drawn(Pic("🦇", 0, 0, 430), Pic("🐦", -330, 90, 150), Pic("🐤", 330, 90, 150))),
            ("owl", ["\"A snake is a long worm.\"", "It has bones and scales. It's a reptile!"],
                Drawn(Pic("🐍", -130, 0, 400), Pic("🪱", 250, -20, 260))),
            ("owl", ["\"Dolphins lay eggs in the sand.\"", "No, their babies drink milk."],
                Drawn(Pic("🐬", 0, 80, 380), Pic("🥚", -160, -190, 130), Pic("🥚", 0, -190, 130), Pic("🍼", 240, -160, 170).Comes(2.6f))),
            ("owl", ["\"A spider is an insect.\"", "Count the legs again. There are eight!"],
                Drawn(Pic("🕷️", -60, 0, 460), Pic("🐜", 330, -150, 170))),
            ("owl", ["\"A penguin is a mammal in a suit.\"", "It lays eggs, and the suit is made of feathers."],
                Drawn(Pic("🐧", -40, 0, 440), Pic("🥚", 260, -170, 150).Comes(2.8f), Pic("🪶", 290, 60, 170).Comes(3.8f))),
            ("owl", ["\"All birds can fly.\"", "Read that to the penguin, slowly."],
                Drawn(Pic("🐧", 0, 190, 270).Turned(70).Moves(0, -140, 1.2f, .5f), Pic("🐦", -310, 140, 170), Pic("🦅", 310, 150, 190))),
            ("fox", ["Whales and bats are mammals, like me."],
                Drawn(Pic("🐋", -260, -30, 290), Pic("🦇", 20, -20, 250), Pic("🦊", 260, -50, 230), Tick(1.8f))),
            ("fox proud", ["Snakes, turtles and crocodiles are reptiles."],
                Drawn(Pic("🐍", -260, -30, 270), Pic("🐢", 20, -50, 270), Pic("🐊", 280, -50, 270), Tick(2))),
            ("fox happy", ["Birds lay eggs, and no two birds are the same."],
                Drawn(Pic("🦚", -260, -20, 300), Pic("🪺", 10, -90, 250), Pic("🦩", 260, -20, 310), Tick(2))),
            ("owl", ["Everything is right now! But who's asleep in your bag?"],
                Drawn(Pic("🎒", 0, -20, 440), Pic("🦇", 0, 160, 190).Turned(180).Comes(2), Pic("💤", 150, 250, 110).Comes(2.4f))),
        ];
        var part = new C9_L03_V2
        {
            contentUnits =
            [
                .. units.Select(u => new ContentUnit
                {
                    sentenceList = u.Lines,
                    clipList = [Spoken(string.Join(' ', u.Lines), u.Who)],
                    showTrans = [u.Picture],
                }),
            ],
        };
        var cross = Later("wrong", Group("", 210, 90, 0, 0,
            Flat("stroke", 0, 0, 50, 620, Color.Red, 25).Turned(50),
            Flat("stroke", 0, 0, 50, 620, Color.Red, 25).Turned(-50)));
        return On(Place.Classroom, Scene(part,
        [
            Panel("homework", 210, 90, 1000, 650, "#FFFDF5", Enumerable.Range(0, 6).Select(i => Flat("line", 0, 240 - i * 96, 940, 5, "#CFE2F5", 2))),
            .. units.Select(u => u.Picture),
            Group("content", 0, 0, 0, 0, cross),
            Friend("owl", -640, Pose.Point, 1.1f),
            Friend("fox", 850, Pose.Write, .8f),
        ]));
    }

    public Node V3()
    {
        (string[] Told, string Question, string Answer, Node Seen)[] asked =
        [
            (["Bats sleep all day and fly all night."], "Are bats birds?", "No, they aren't.",
                Page(new Backdrop(Place.Forest, Mood.Night), Pic("🌕", 0, 330, 260), Pic("🦇", -400, 130, 560), Pic("🦇", 400, 0, 640))),
            (["This whale needs fresh air.", "Here comes the fountain!"], "Is it a fish?", "No, it isn't.",
                Page(Place.Sea, Pic("💦", 60, 330, 360).Comes(2.2f), Pic("🐋", 0, -110, 820))),
            (["A crocodile is lying in the sun.", "Its skin is dry and hard."], "Is it a reptile?", "Yes, it is.",
                Page(Place.River, Pic("☀️", 600, 330, 330), Pic("🐊", 0, -130, 820))),
            (["The ducks are sitting on their eggs."], "Are they birds?", "Yes, they are.",
                Page(Place.Farm, Pic("🪺", -400, -270, 520), Pic("🦆", -400, 30, 560), Pic("🪺", 400, -270, 520), Pic("🦆", 400, 30, 560))),
            (["Pip is cleaning her feathers."], "Is she a mammal?", "No, she isn't.",
                Page(Place.Bathroom, Friend("pip", 0, Pose.Wash, 1.9f, -520), Pic("🫧", 520, 120, 330), Pic("🫧", -520, 220, 260))),
            (["Bear drank milk when he was a baby."], "Is he a mammal?", "Yes, he is.",
                Page(Place.Bedroom, Friend("bear", 0, Pose.Drink, 1.5f, -520, "🍼"))),
            (["These spiders need four pairs of shoes."], "Are they insects?", "No, they aren't.",
                Page(Place.Room, [Pic("🕷️", -400, 110, 640), Pic("🕷️", 420, 110, 640), .. SideBySide(8, 220).Select(x => Pic("👟", x, -400, 210))])),
            (["Fox is wearing a swimming cap."], "Is he a fish now?", "No, he isn't.",
                Page(Place.Beach, Friend("fox", 0, Pose.Cheer, 1.5f, -520).OnFace(Cap(), -.36f, .92f))),
        ];
        var part = new C9_L03_V3
        {
            _twoStateList =
            [
                .. asked.Select((a, i) =>
                {
                    string[] lines = [.. a.Told, a.Question], words = a.Answer.Split(' ');
                    return new TwoStateCopy
                    {
                        Index = i,
                        Content = a.Told,
                        Delay = [.. a.Told.Select(line => (float)line.Length / lines.Sum(l => l.Length))],
                        ContentClip = Spoken(string.Join(' ', lines)),
                        QuestionDescription = a.Question,
                        CorrectAnswer1 = words[0],
                        CorrectAnswer2 = words[1],
                        CorrectAnswer3 = words[2],
                    };
                }),
            ],
            questionTransList = [.. asked.Select(a => Later(Photo(a.Seen, 195, 160, 880)))],
        };
        Node Words(string name, params string[] words) => Later(name, Group("", 195, -228, 0, 0, words.Zip(SideBySide(words.Length, 312), (word, x) =>
            Panel(word, x, 0, 290, 150, Color.White, Text(word, 72, 0, 0, 270, 140, weight: 800), WrongSign(110)).Calls(part.OnButtonClick))));
        return On(Place.Park, Scene(part,
            Host(),
            Group("Questions", 0, 0, 0, 0, [Flat("frame", 195, 160, 916, 531, Color.White, 40), .. part.questionTransList]),
            Words("Common", "Yes,", "No,"),
            Words("Select1", "he", "she", "it", "they"),
            Words("Select2", "is.", "are.", "isn't.", "aren't.")));
    }

    static Node Cap() => Group("cap", 0, 0, 100, 100,
        new Node("rubber") { With = { new Form("M8 62 Q10 12 50 12 Q90 12 92 62 Z", "#3D9BFF") { Bottom = "#2467B8", Touchable = false } } }.Fill());

    public Node V4()
    {
        (string Name, Sprite Picture, string Line, string Reply)[] parade =
        [
            ("penguin", "🐧", "Which bird wears no shoes on the ice?", "It's me! My feet are never cold."),
            ("turtle", "🐢", "Which reptile carries its own house?", "Knock, knock! I'm always at home."),
            ("crocodile", "🐊", "Which reptile needs a very long toothbrush?", "And a lot of toothpaste!"),
            ("bat", "🦇", "Which mammal sleeps upside down?", "Good night! Or is it good morning?"),
            ("cat", "🐈", "Which mammal washes with its tongue?", "Soap is for dogs."),
            ("hen", "🐔", "Who lays an egg for your breakfast?", "Here you are. It's still warm."),
        ];
        const float lasts = 20;
        Node bat = Pic("🦇", -480, 60, 430), penguin = Pic("🐧", 40, -130, 430), pip = Friend("pip", 560, Pose.Jump, 1.15f);
        ContentGroup Says(Node who, string voice, params string[] lines) => new()
        {
            Content = lines,
            Delay = [.. lines.Select(l => (float)l.Length / lines.Sum(x => x.Length))],
            ContentClip = Spoken(string.Join(' ', lines), voice),
            PlayingObject = who,
        };
        var part = new C9_L03_V4
        {
            isTutorial = true,
            _twoStateList =
            [
                Says(bat, "🦇", "Welcome to our parade!", "Everybody is different today."),
                Says(penguin, "🐧", "Left, right, left, right!"),
                Says(pip, "pip", "So many animals! Help me to find them."),
            ],
            answerList = [.. parade.Select(p => p.Name)],
            genderNumList = [.. parade.Select((_, i) => i)],
            rightString = [.. parade.Select(p => p.Reply)],
            rightAudio = [.. parade.Select(p => Spoken(p.Reply, p.Picture.Name))],
        };
        Tell(part, [.. parade.Select(p => p.Line)]);
        int[] order = [4, 1, 5, 0, 3, 2];
        return On(Place.Street, Scene(part,
            Group("Content", 0, 0, 0, 0, Bunting(), bat, penguin, pip),
            Later("Question", AsOne(
            [
                Bunting(),
                .. parade.Select((p, i) =>
                {
                    var end = Group("end", -1250, -130, 0, 0);
                    var walker = Tappable(p.Name, p.Picture, 1250, -130, 330, part.buttonCallBack,
                        Later(Group("held", 0, 0, 350, 350,
                            new Shape { Color = Color.Clear, Oval = true, Border = 14, BorderColor = Color.Yellow, Touchable = false })),
                        new C9_L03_V4_Move { target = end, time1 = lasts, p_time = order[i] * lasts / 6 },
                        new C9_L03_V4_MouseDown());
                    return Group("way", 0, 0, 0, 0, end, walker);
                }),
                // They pass behind her.
                Named("ZapAndAbby", Friend("pip", -760, Pose.Listen, 1.2f)),
                Later("ZapAndAbby2", Friend("pip", -760, Pose.PointUp, 1.2f)),
            ]))));
    }

    static Node Bunting() => Group("bunting", 0, 0, 0, 0, Enumerable.Range(0, 13).Select(i =>
        Pic("🎈", -900 + i * 150, 330 + i % 2 * 50, 120)));

    public Node V5() => Song("owl",
        ("Is a bat a bird? No, it isn't, no!",
            Page(new Backdrop(Place.CampSite, Mood.Night),
                Friend("owl", -560, Pose.Sing, 1.2f),
                Pic("🦇", 260, 60, 520).Turns(14, .5f, .4f).Turns(-14, 1, .5f).Turns(14, 1.6f, .5f).Turns(0, 2.2f, .4f))),
        ("It hangs by its feet with its head down low!",
            Page(new Backdrop(Place.CampSite, Mood.Night),
                Flat("branch", 260, 400, 1300, 50, "#8A5A3C", 25),
                Pic("🦇", 260, 180, 460).Turned(180),
                Friend("owl", -560, Pose.PointUp, 1.15f))),
        ("Are whales fish? No, they aren't, no!",
            Page(new Backdrop(Place.Sea, Mood.Night),
                Pic("🐋", 250, -90, 620),
                Pic("💦", 290, 300, 300).Comes(1),
                Pic("⛵", -560, -150, 330),
                Friend("owl", -560, Pose.Sing, .8f, -130))),
        ("They breathe like you and me. Ready, steady, blow!",
            Page(new Backdrop(Place.CampSite, Mood.Night),
                Friend("fox", -560, Pose.Sing, 1.1f),
                Pic("☁️", -300, 40, 130).Comes(2.6f),
                Friend("owl", 0, Pose.Sing, 1.1f),
                Pic("☁️", 210, 60, 130).Comes(2.6f),
                Friend("jun", 520, Pose.Sing, 1.1f),
                Pic("☁️", 760, 60, 130).Comes(2.6f))));

    public Node V6()
    {
        // In the pictures one sees what the hints say.
        (string Line, Sprite About, string Answer, string Hint, Node Seen)[] asked =
        [
            ("What is a dolphin?", "🐬", "mammal", "It breathes air, and its baby drinks milk.",
                Page(Place.Sea, Pic("🐬", -200, 40, 680).Bobs(0, 170, .6f, .5f), Pic("🐬", 480, -170, 330), Pic("🍼", 300, -120, 170))),
            ("What is a snake?", "🐍", "reptile", "It lies in the sun to get warm.",
                Page(Place.Desert, Pic("☀️", 640, 330, 340), Pic("🪨", 0, -260, 760), Pic("🐍", 0, 140, 600).Wobbles(5, .6f, .4f))),
            ("What is a penguin?", "🐧", "bird", "Look closely: those are feathers.",
                Page(Place.Snow, Pic("🐧", 0, -60, 820), Pic("🪶", 520, 420, 260).Moves(440, -260, .4f, 3))),
            ("What is a shark?", "🦈", "fish", "It breathes under water, all day long.",
                Page(Place.UnderSea, Pic("🫧", -520, 120, 260).Moves(-520, 440, .5f, 3), Pic("🦈", 900, 0, 800).Moves(60, 0, .1f, 1.6f))),
            ("What is an ant?", "🐜", "insect", "It has six legs. You can count them.",
                Page(Place.Meadow, Pic("🐜", 900, -60, 860).Moves(0, -60, .1f, 1.4f))),
            ("And what are you?", "🪞", "mammal", "You have hair, and you drank milk once.",
                Page(Place.Bathroom, Pic("🪞", 0, 0, 960), Pic("🥛", 620, -180, 360))),
        ];
        (string Name, Sprite Picture, Color Colour)[] books =
        [
            ("bird", "🐦", "#7FC8FF"),
            ("insect", "🐞", "#FF9C9C"),
            ("mammal", "🐄", "#FFD98A"),
            ("reptile", "🦎", "#A8E08A"),
            ("fish", "🐠", "#BBA6F5"),
        ];
        var part = new C9_L03_V6
        {
            answerList = [.. asked.Select(a => a.Answer)],
            genderNumList = [.. asked.Select((_, i) => i)],
            rightString = "That's right!",
            rightAudio = Spoken("That's right!"),
            wrongString = [.. asked.Select(a => a.Hint)],
            wrongAudio = Spoken(asked.Select(a => a.Hint)),
        };
        Tell(part, [.. asked.Select(a => a.Line)]);
        return On(Place.Library, Scene(part,
            Host(Pose.Read),
            Group("Content", 0, 0, 0, 0, Flat("frame", 195, 190, 796, 463, Color.White, 40), Group("about", 0, 0, 0, 0,
                [new TurnsWithSteps(), .. asked.Select(a => Photo(a.Seen, 195, 190, 760)).Select((seen, i) => i == 0 ? seen : Later(seen))])),
            // What was answered goes home into its book.
            Group("at home", 0, 0, 0, 0, [new TurnsWithSteps(), .. asked.Select((_, i) => i == 0 ? AsOne() : Later(
                Pic(asked[i - 1].About, 195, 185, 330).Moves(
                    195 + (Array.FindIndex(books, b => b.Name == asked[i - 1].Answer) - 2) * 262,
                    -180, 0, .8f).Grows(.1f, 0, .8f).Leaves(.8f)))]),
            Later("Question", AsOne(books.Zip(SideBySide(5, 262), (b, x) => Panel(b.Name, 195 + x, -205, 242, 250, b.Colour,
                Pressed(242, 250),
                Flat("back", -104, 0, 20, 240, b.Colour.Darker(.2f), 8),
                Pic(b.Picture, 8, 32, 150),
                Text(b.Name, 52, 8, -84, 210, weight: 800)).Calls(part.buttonCallBack))))));
    }

    public Node V7()
    {
        const string praise = "Yes! You know them well.";
        var part = new C9_L03_V7 { rightString = praise, rightAudio = Spoken(praise) };
        (string Name, Node Home, string Line, Node[] Does)[] animals =
        [
            At("turtle", "🐢", 20, -190, 250, "It has a shell, and it hides its eggs in the sand.",
                it => it.Moves(-180, -200, .1f, 1.4f), Pic("🥚", 40, -240, 90).Comes(.5f), Pic("🥚", 130, -240, 90).Comes(1)),
            At("whale", "🐋", 500, -20, 340, "It breathes through a hole in the top of its head.",
                it => it.Bobs(0, 50, .1f, .5f), Pic("💦", 545, 230, 210).Comes(.5f)),
            At("penguin", "🐧", 790, -110, 250, "It uses its wings to swim.",
                it => it.Turns(-80, .1f, .4f).Moves(650, -100, .1f, .6f).Moves(900, -60, .9f, 1)),
            At("bat", "🦇", -290, 130, 250, "It finds its way in the dark with its ears.",
                it => it.Turned(180).Turns(0, .1f, .4f).Moves(60, 330, .2f, .8f).Moves(-290, 130, 1.3f, .8f), Pic("🎵", -130, 250, 110).Comes(.2f)),
            At("bee", "🐝", 250, -130, 170, "It has six legs, and it dances for its sisters.",
                it => it.Moves(330, -40, .1f, .4f).Moves(250, 40, .5f, .4f).Moves(170, -40, .9f, .4f).Moves(250, -130, 1.3f, .4f), Pic("🐝", 120, 110, 110).Comes(.5f), Pic("🐝", 370, 90, 110).Comes(.8f)),
        ];
        part.answerList = [.. animals.Select(a => a.Name)];
        Tell(part, [.. animals.Select(a => a.Line)]);
        return On(Place.Sea, Scene(part,
        [
            // A tree for the bat, sand with a flower, and ice.
            Pic("🌳", -290, 90, 620),
            Oval(90, -290, 620, 170, "#F9E0A2", "#E8C070"),
            Pic("🌺", 250, -240, 160),
            Box(790, -270, 310, 110, 30, Color.White, "#BFE3F7"),
            Host(),
            .. animals.Select(a => a.Home),
            Group("does", 0, 0, 0, 0, [new TurnsWithSteps(), .. animals.Prepend((Name: "", Home: AsOne(), Line: "", Does: [])).SkipLast(1).Select((a, i) =>
                i == 0 ? AsOne() : Later(AsOne([new Instead { of = a.Home["looks"] }, .. a.Does])))]),
        ]));

        // Where it is at home, and what it does there when it has been found.
        (string, Node, string, Node[]) At(string name, Sprite picture, float x, float y, float size, string line, Func<Node, Node> does, params Node[] with) =>
            (name,
                Group(name, x, y, size, size, new Shape { Color = Color.Clear }, Pressed(size, size),
                    Group("looks", 0, 0, 0, 0, Pic(picture, 0, 0, size).Turned(name == "bat" ? 180 : 0))).Calls(part.buttonCallBack),
                line,
                [does(Pic(picture, x, y, size)), .. with]);
    }

    // Says no more than that it was tapped.
    static Node Pressed(float width, float height) => Later("clicked", Group("", 0, 0, width + 16, height + 16,
        new Shape { Color = Color.Clear, Radius = 50, Border = 12, BorderColor = Color.Blue, Touchable = false }));

    public Node V8() => new CardQuizPart().LooksFor(Place.Farm,
        [
            Host(),
            Pic("🪨", 690, -225, 330),
            Flat("post", -60, -10, 34, 280, "#A9704A", 10),
            Flat("shelf", -60, 130, 430, 30, "#C98E5C", 12),
            Pic("🪺", -360, -220, 260),
        ],
        [
            Spot("mammal", 330, 10, 400, 300,
                AsOne(Pic("🐄", 370, 50, 330), Pic("🐄", 200, -50, 170)),
                Pic("🐄", 370, 50, 330),
                Pic("🐄", 200, -50, 170).Moves(300, -60, .1f, .6f),
                Pic("🥛", 190, 140, 130).Comes(.6f),
                Pic("💕", 290, 220, 110).Comes(.9f)),
            Spot("reptile", 690, -150, 300, 230,
                Pic("🦎", 690, -130, 220),
                Pic("☀️", 780, 220, 230).Comes(.1f),
                Pic("🦎", 690, -130, 220).Turns(90, .2f, .5f),
                Pic("💤", 820, -40, 100).Comes(.9f)),
            Spot("lay eggs", -360, -110, 260, 280,
                Pic("🐔", -360, -100, 240),
                Pic("🐔", -360, -100, 240).Bobs(0, 90, .1f),
                Pic("🥚", -360, -180, 100).Comes(.3f).Moves(-230, -280, .5f, .4f)),
            Spot("breathe", 210, -230, 380, 170,
                Friend("jun", 210, Pose.Sleep, .62f, -300),
                Friend("jun", 210, Pose.Sleep, .62f, -300),
                Pic("☁️", 30, -130, 80).Comes(.1f).Moves(-40, -20, .3f, .8f),
                Pic("☁️", 50, -150, 100).Comes(.9f).Moves(10, -50, 1.1f, .8f)),
            Spot("different", -60, 230, 430, 190,
                AsOne(Eggs(false)),
                Eggs(true)),
        ],
        ("A calf drinks milk, so what is it?", "mammal"),
        ("Three are the same. What is the fourth one?", "different"),
        ("You do it all day, even when you're asleep.", "breathe"),
        ("What does a hen do in her nest?", "lay eggs"),
        ("Its blood is cold, and it loves warm stones. What is it?", "reptile"));

    // Three are the same. Out of the fourth one comes somebody else, too.
    static IEnumerable<Node> Eggs(bool hatched) => SideBySide(4, 100).Select((x, i) => (X: x - 60, i)).Select(e =>
        e.i != 2 ? Pic(hatched ? "🐣" : "🥚", e.X, 200, 115)
        : hatched ? Pic("🦖", e.X, 230, 170).Comes(.2f).Bobs(0, 60, .6f)
        : Group("egg", e.X, 200, 0, 0, Oval(0, 0, 84, 108, "#7FC8FF", "#3D9BFF"), Pic("⭐", -10, 18, 40), Pic("⭐", 14, -20, 36)));

    public Node V9() => SentenceGrids.Of(new C9_L03_V9(), Place.Forest, Grows.House,
        ("Bats have soft fur.",
            Page(new Backdrop(Place.Forest, Mood.Evening), Pic("🦇", 330, 40, 620), Friend("panda", -330, Pose.Point, 1.5f, -520).FacingRight())),
        ("Are whales fish?",
            Page(Place.UnderSea,
                Oval(420, 0, 1300, 1200, "#5D8FC7", "#3B6AA0"),
                Oval(250, 60, 330, 330, Color.White),
                Oval(210, 50, 170, 190, Color.Ink),
                Friend("fox", -560, Pose.Swim, 1.3f, -200))),
        ("No, they aren't.",
            Page(Place.Sea,
                Pic("🐋", 0, -40, 800).Turns(10, .3f, .5f).Turns(-10, .9f, .6f).Turns(10, 1.6f, .6f).Turns(0, 2.3f, .5f),
                Pic("🌊", -640, -260, 560),
                Pic("🌊", 640, -260, 560))),
        ("Whales breathe air.",
            Page(Place.Sea, Pic("💦", 60, 190, 400), Friend("mouse", 60, Pose.Cheer, .75f, 110), Pic("🐋", 0, -220, 720))),
        ("Snakes are reptiles.",
            Page(Place.LivingRoom, Pic("📻", 260, -190, 620), Pic("🐍", 260, 190, 480), Friend("bear", -500, Pose.Listen, 1.4f, -520))),
        ("Most reptiles lay eggs.",
            Page(Place.Beach, [Pic("🐢", -330, -60, 700), .. InRows(6, 3, 200, 210, 480, -170).Select(at => Pic("🥚", at.X, at.Y, 190))])),
        ("That cow is a mammal.",
            Page(Place.Farm, Pic("🐄", 230, 20, 820), Pic("🐄", 120, -270, 400), Friend("bear", -600, Pose.Hold, 1.35f, -520, "🥛"))),
        ("Every friend is different.",
            Page(new Backdrop(Place.Forest, Mood.Evening),
                Tree(0, "CLUB", isOpen: true),
                Pic("🐋", -620, -120, 520),
                Pic("🦇", -330, 250, 300),
                Friend("fox", -250, Pose.Wave, 1.05f, -480),
                Friend("pip", 300, Pose.Wave, 1.1f, -480),
                Pic("🐧", 620, -230, 440))));
}
