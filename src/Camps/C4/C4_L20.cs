namespace Kestova.Camps;

/// <summary>The bell rings, and Fox runs. He brings his football to music and his drum to PE.</summary>
public sealed class C4_L20 : Lesson
{
    const string Bell = "tune@bell:E6:0.16 C6:0.16 E6:0.16 C6:0.16 E6:0.16 C6:0.5";

    public override (string Title, string Emoji) Cover => ("The bell rings", "🔔");

    public override Place[] Places =>
    [
        Place.SchoolYard,
        Place.Classroom,
        Place.Street,
        Place.SchoolYard,
        Place.Library,
        Place.Playground,
        Place.Classroom,
        Place.SchoolYard,
    ];

    public override string[] Hosts => ["owl", "owl", "jun", "pip", "rabbit", "fox", "mouse", "owl"];

    public override Word[] Words =>
    [
        new("music", "music lesson", "We have music on Monday. La, la, la!", "We sing and play the violin. What do we have?"),
        new("art", "art lesson", "I like art. I can paint all day.", "We paint a big picture. What do we have?"),
        new("PE", "PE lesson", "We have PE on Tuesday. We run and jump.", "We run, jump and play football. What do we have?"),
        new("maths", "maths lesson", "I like maths. One and two is three!", "One and two is three. What do we have?"),
        new("Chinese", "Chinese lesson", "We read and write Chinese.", "We speak it at home, too. What do we have?"),
        new("English", "English lesson", "We have English on Friday. Hello!", "A, B, C! Hello! What do we have?"),
    ];

    public override Phrase[] Phrases => ["We have music on Monday.", "I like art."];

    public override Phrase[] Tale => ["The bell rings, and Fox runs.", "He brings his football to music and his drum to PE."];

    static Node Ringing(float x, float y, float size, float at = .2f) => Swinging(x, y, size, at).Sounds(Bell, at);

    static Node Swinging(float x, float y, float size, float at)
    {
        var bell = Figure("🔔", x, y, size);
        for (var i = 0; i < 8; i++) bell.Turns(i == 7 ? 0 : i % 2 == 0 ? 22 : -22, at + i * .17f, .16f);
        return bell;
    }

    public Node V1() => Story(
        ([("owl", "There's the bell! Come in, please! We have music."), ("fox", "I'm late! I'm late!")],
            Page(Place.SchoolYard,
                Ringing(0, 290, 300),
                Friend("rabbit", -420).Walks(1150, 2.4f),
                Friend("fox", -1250, holds: "🎒").Moves(1250, Ground, 5.4f, 2.6f).Sounds("fx:whoosh", 5.6f),
                Friend("owl", 560, Pose.Wave))),
        ([("owl", "Take your violins and your drums!"), ("fox", "Here is my drum. Oh! It's my football!")],
            Page(Place.Classroom,
                Friend("owl", -700, Pose.Point),
                Friend("rabbit", -250, Pose.PlayTheViolin),
                Friend("mouse", 110, size: 1.2f, holds: "🎺"),
                Friend("fox", 580, holds: "🎒").Gets("⚽", 4.2f))),
        ([("rabbit", "You can't play music with a ball!"), ("fox", "Yes, I can! Boom, boom, boom!")],
            Page(Place.Classroom,
                Friend("rabbit", -560, Pose.Ears),
                Friend("fox", 420, Pose.Stand, 1.1f).Does(Pose.Cheer, 2.6f),
                Bouncing(60, 3.3f),
                Big("🎵", -190, 260, 170).Comes(3.7f),
                Big("🎶", 90, 330, 190).Comes(4.4f))),
        ([("bear", "Now we have PE. Fox, we need your ball!"), ("fox", "My ball? I only have my drum.")],
            Page(Place.Playground,
                Ringing(-60, 330, 220),
                Friend("bear", -520, Pose.Wave, 1.1f).Does(Pose.Point, 1.6f),
                Friend("fox", 1150).Walks(400, .6f).Gets("🥁", 3.4f),
                Friend("mouse", 760, size: 1.2f))),
        ([("bear", "Good! You play the drum, and we'll all run!"), ("mouse", "Left, right, left, right! I like PE with music!")],
            Page(Place.Playground,
                Friend("bear", -1200, Pose.Run).Moves(1250, Ground, 1.2f, 4),
                Friend("mouse", -1300, Pose.Run, 1.3f).Moves(700, Ground, 2.4f, 3.4f),
                Friend("rabbit", -1500, Pose.Run).Moves(380, Ground, 2.8f, 3.2f),
                Friend("fox", 0, Pose.Drum, 1.1f).Sounds("fx:drumroll", 1.8f).Sounds("fx:drumroll", 4.4f))),
        ([("pip", "There's the bell again. It's time for lunch! What do you have, Fox?"), ("fox", "Oh no! I have a paintbrush in my lunchbox!")],
            Page(Place.SchoolYard,
                Ringing(0, 330, 220),
                Friend("pip", -480, holds: "🥪"),
                Friend("fox", 330, Pose.Think, 1.1f).Gets("🖌️", 5),
                Big("🍱", 680, -250, 200))));

    static Node Bouncing(float x, float at)
    {
        var ball = Figure("⚽", x, -270, 170);
        for (var i = 0; i < 3; i++) ball.Moves(x, 30, at + i * .7f, .32f).Moves(x, -270, at + .34f + i * .7f, .32f).Sounds("fx:bounce", at + .64f + i * .7f);
        return ball;
    }

    public Node V2() => TellAndAsk(Words.Asking(
        ("music", "Rabbit plays, and we all sing. What do we have?"),
        ("art", "My hands are red, blue and green. What do we have?"),
        ("PE", "We run three times round the tree. What do we have?"),
        ("maths", "Five cats have twenty legs. What do we have?"),
        ("Chinese", "Mum, Dad and Grandpa speak it, too. What do we have?"),
        ("English", "Hello, what's your name? What do we have?")), Telling.Photos).ToldOn(
            Taken(Friend("rabbit", -90, Pose.PlayTheViolin, .75f), Friend("mouse", 230, Pose.Sing, .9f), Figure("🎵", 70, 90, 110).Comes(.6f)),
            Taken(Friend("panda", 130, Pose.Paint, .8f)),
            Taken(Friend("bear", -110, Pose.Jump, .62f), Friend("fox", 220, Pose.Run, .72f)),
            Taken(Board("1+2=3"), Friend("owl", 250, Pose.Point, .62f)),
            Taken(Board("中文"), Friend("mei", 250, Pose.Point, .62f)),
            Taken(Board("ABC"), Friend("jun", 250, Pose.Wave, .62f)));

    static Node Taken(params Node[] scene) => Page(Place.Classroom, scene).Bare().Calm();

    static Node Board(string text) => Group("board", -20, -30, 0, 0,
        Flat("wood", 0, 0, 420, 300, "#B97B4B", 20),
        Flat("green", 0, 0, 380, 260, "#2F7A5A", 12),
        Pic($"chalk: {text}", 0, 0, 360));

    // The door is closed, and that has its reason.
    public Node V3() => Dialogue(
        ("jun worried runs at -480", "Run, Mei! The bell is ringing!", "🔔 at 0 330 size .5, mei eats 🍦"),
        ("mei happy eats 🍦", "What do we have now?", "jun runs, 🔔 turns 24"),
        ("jun worried runs", "Maths! And then we have PE!", "mei eats 🍦, 🔔 turns -24"),
        ("mei happy kneels at 330", "I like art.", "chalk sun at -200 -300 size .8, jun surprised at 80, 🔔 turns 0"),
        ("jun effort pulls at mei", "We have art on Wednesday. Come on!", "mei stands surprised, 🔔 goes"),
        ("mei surprised points left at 560", "Look! The door is closed.", "sleeping-cat at 0 -265 size .6, jun surprised at -480, chalk sun goes"),
        ("jun surprised thinks", "Why is nobody here?", "mei laughs"),
        ("mei happy 🍦 at 200", "It's Sunday, Jun! On Sunday we have ice cream.", "jun yummy eats 🍦 at -240, sleeping-cat goes"))
        .Behind(Pic("🏫", 0, 60, 820));

    // A school without its front wall. Everybody is bored, until the bell on the roof rings for the right lesson.
    public Node V4()
    {
        const string line = "Listen! Which lesson is it? Then the bell rings.";
        const float size = .43f;
        static Node Board(string text, float x = 90) => Group("board", x, 165, 230, 130,
            Flat("wood", 0, 0, 236, 140, "#B97B4B", 14),
            Flat("green", 0, 0, 214, 118, "#2F7A5A", 8),
            Pic($"chalk: {text}", 0, 0, 200));
        (string Lesson, Node[] Waits, Node[] Found)[] rooms =
        [
            ("music",
                [Bored("rabbit", -120), Pic("🎻", 0, 55, 110), Pic("🥁", 130, 55, 120)],
                [
                    Friend("rabbit", -110, Pose.PlayTheViolin, size, 0),
                    Friend("mouse", 110, Pose.Drum, .5f, 0),
                    Figure("🎵", -10, 200, 90).Comes(.2f),
                    Figure("🎶", 170, 220, 100).Comes(.6f),
                ]),
            ("art",
                [Bored("panda", -110), Pic("🎨", 70, 50, 130), Pic("🖌️", 160, 60, 110)],
                [Friend("panda", -60, Pose.Paint, size, 0), Pic("🌈", 160, 180, 130).Comes(.4f)]),
            ("PE",
                [Bored("bear", -100), Pic("⚽", 100, 50, 100)],
                [Friend("bear", -100, Pose.Jump, size, 0), Pic("⚽", 100, 50, 100).Bobs(0, 150, .1f).Bobs(0, 150, .8f)]),
            ("maths", [Board("1+2=?"), Bored("owl", -120)], [Board("1+2=3"), Friend("owl", -120, Pose.Cheer, size, 0)]),
            ("Chinese", [Board("中"), Bored("mei", -120)], [Board("中文"), Friend("mei", -120, Pose.Cheer, size, 0)]),
            ("English", [Board("AB"), Bored("jun", -120)], [Board("ABC"), Friend("jun", -120, Pose.Wave, size, 0)]),
        ];
        const float middle = 200, wide = 466, high = 310;
        var bell = Pic("🔔", middle, 425, 150);
        var spots = rooms.Zip(InRows(6, 3, wide, high, middle, -25), (room, at) =>
        {
            Node Inside(Node[] what) => Group("inside", at.X, at.Y + 24 - high / 2, 0, 0, what);
            var spot = Spot(room.Lesson, at.X, at.Y, wide - 24, high - 20, Inside(room.Waits), Inside(room.Found));
            spot["right"].Add(Group("bell", -at.X, -at.Y, 0, 0, new Instead { of = bell }, Swinging(middle, 425, 150, .6f)));
            return spot;
        }).ToArray();
        return new C4_L20_V4 { initStr = line, initClip = Spoken(line), rightClip = Bell }.LooksFor(Place.SchoolYard,
            [Host(), OpenHouse.Roof(middle, 320, 3 * wide + 90, 110), OpenHouse.Rooms(3, 2, middle, -25, 3 * wide, 2 * high), bell],
            spots,
            ("It's Monday. Violins and drums, please!", "music"),
            ("It's Tuesday. Put on your sports shoes!", "PE"),
            ("It's Wednesday. Who has the yellow paint?", "art"),
            ("It's Thursday. Let's count to a hundred!", "maths"),
            ("It's Friday. Now we speak as we do at home!", "Chinese"),
            ("And at eleven o'clock we say: good morning!", "English"));

        static Node Bored(string who, float x) => Friend(who, x, Pose.Stand, size, 0).Feels(Feeling.Bored);
    }

    // Six doors in the corridor, and everybody looks for a lesson.
    public Node V5()
    {
        const string line = "Everybody likes something. Which door is it?";
        (string Lesson, string Colour, string Who, Clip Sound)[] doors =
        [
            ("maths", "#8CC8FF", "bear", Spoken("One, two, three!", "owl")),
            ("PE", "#A9DE8B", "panda", "fx:bounce"),
            ("English", "#FFD08A", "owl", Spoken("A, B, C!", "jun")),
            ("art", "#FFB5D0", "mei", "fx:splash"),
            ("Chinese", "#FFA79B", "pip", "fx:pop"),
            ("music", "#C9ABF8", "grandpa", "tune@bell:E5:0.3 G5:0.3 C6:0.6"),
        ];
        static float X(int i) => (i - 2.5f) * 296;
        var scene = new C4_L20_V5 { initStr = line, initAudio = Spoken(line) }.Around(
            [
                .. MousePlaces.EmptyRoom("#E4F4EC"),
                .. doors.SelectMany((d, i) => new[]
                {
                    Flat("frame", X(i), 225, 282, 466, "#A9704A", 26),
                    Flat("door", X(i), 220, 254, 452, d.Colour, 18),
                    Flat("handle", X(i) + 96, 70, 30, 30, "#FFF3C4", 15),
                }),
            ],
            [.. doors.Select((d, i) => (d.Lesson, (Sprite)$"{d.Lesson} sign", X(i), 300f, 190f))],
            ("Bear likes running and football.", "PE"),
            ("Panda likes his red and yellow paints.", "art"),
            ("Owl likes numbers. Two, four, six, eight!", "maths"),
            ("Mei likes singing.", "music"),
            ("Pip likes A, B and C.", "English"),
            ("Grandpa can write it from top to bottom.", "Chinese"));
        // They can't wait.
        Pose[] likes = [Pose.Jump, Pose.Cheer, Pose.Think, Pose.Sing, Pose.Read, Pose.Wave];
        foreach (var (i, d) in doors.Index()) scene.Add(Friend(d.Who, X(i), likes[i], .8f));
        // The right door stays open, and one sees and hears what they do behind it.
        return scene.Surprised([.. doors.Select((d, i) => (d.Lesson, Group("room", 0, -80, 254, 452,
            new Instead { of = scene.Get<CardQuizPart>()!.cardTransList[i].Children.First(c => c.Name == $"{d.Lesson} sign") },
            new Mask { Radius = 18 },
            Flat("light", 0, 0, 254, 452, "#FFF3C9", 0),
            Flat("floor", 0, -200, 254, 120, "#E2A56C", 0),
            Pic($"{d.Lesson} lesson", 14, 60, 236),
            Flat("leaf", -116, 0, 28, 452, d.Colour, 0)).Sounds(d.Sound, .1f)))]);
    }

    // Four lessons, and this time Fox brings the right thing to each of them: he plays, kicks, paints and measures with it.
    public Node V6()
    {
        (string Thing, Sprite Picture, Pose Does, string Asked, string Reply, Node[] Lesson, Node[] Then)[] days =
        [
            ("drum", "🥁", Pose.Drum, "It's Monday, and we have music. What do I need?", "Boom, boom, boom! Now that's music!",
                [Friend("rabbit", 640, Pose.PlayTheViolin)],
                [Figure("🎵", -170, 260, 170, new Springy()), Figure("🎶", 130, 310, 190, new Springy())]),
            ("ball", "⚽", Pose.Kick, "It's Tuesday. We have PE! What do I need?", "I have the ball! Who wants to play?",
                [Friend("bear", 680, Pose.Jump, .9f)],
                [Friend("mouse", 1150, Pose.Run, 1.2f).Moves(330, Ground, .4f, 1.4f)]),
            ("paintbrush", "🖌️", Pose.Paint, "On Wednesday we have art. What do I need?", "I can paint a rainbow! I like art.",
                [Friend("panda", 640, Pose.Paint)],
                [Flat("sheet", -252, 50, 236, 280, Color.White, 10), Pic("🌈", -252, 50, 210, new Springy())]),
            ("ruler", "📏", Pose.Point, "It's Thursday, and we have maths. How long is my tail?", "My tail is very long! I like maths.",
                [
                    Flat("wood", 510, 210, 620, 330, "#B97B4B", 30), Flat("board", 510, 210, 570, 280, "#2F7A5A", 16),
                    Pic("chalk: 1+2=3", 510, 210, 520), Friend("owl", 730, Pose.Point, .85f),
                ],
                [Pic("📏", -765, -150, 270).Turned(42)]),
        ];
        var types = Enum.GetValues<Item.ItemType>();
        var part = new C4_L20_V6
        {
            introSectionCount = 1,
            answerTypeList = [.. days.Select((_, i) => types[i + 1])],
            r_strs = [.. days.Select(d => d.Reply)],
        };
        part.r_clips = Spoken(part.r_strs, "fox");
        Tell(part,
        [
            ("fox", "A football in music, and a drum in PE! I'm so silly."),
            ("fox", "This week I want to do it right. Can you help me?"),
            .. days.Select(d => ("fox", d.Asked)),
        ]);
        part.cards = [.. days.Select((d, i) => LooseThings.Loose(d.Thing, d.Picture, 230).Add(new Item { itemType = types[i + 1] }))];
        // In another order than the days.
        int[] order = [2, 0, 3, 1];
        part.itemTranforms = [.. part.cards.Select((c, i) => c.Node.Stands((order[i] - 1.5f) * 205 + 50, -240))];
        part.target_objs = [.. days.Select((d, i) =>
        {
            var fox = Friend("fox", -600, Pose.Think, 1.1f);
            return Later(Group(d.Thing, 0, 0, 0, 0,
            [
                .. d.Lesson,
                fox,
                Group("hands", -600, -60, 420, 560, new Shape { Color = Color.Clear }).With(new Slot { acceptedItemType = types[i + 1] }),
                Later("then", AsOne(
                [
                    new Instead { of = part.cards[i].Node },
                    new Instead { of = fox },
                    Friend("fox", -600, d.Does, 1.1f).Feels(Feeling.Happy),
                    .. d.Then,
                ])),
            ]));
        })];
        return On(Place.Playground, Scene(part,
            Page(Place.SchoolYard,
                Friend("fox", 0, Pose.Shoulders, 1.2f),
                Friend("rabbit", -560, Pose.PlayTheViolin),
                Big("⚽", -300, -250, 170),
                Friend("bear", 580, Pose.Jump, .9f),
                Big("🥁", 310, -240, 190)),
            Page(Place.SchoolYard,
            [
                Friend("fox", -500, Pose.Cheer, 1.2f),
                .. days.Select((d, i) => Figure(d.Picture, 60, -130, 170).Moves(-120 + i * 260, 250 - i % 2 * 90, 1 + i * .4f, .6f)),
                Big("🎒", 60, -130, 430),
            ]),
            Later(Group("excercise", 0, 0, World.Width, World.Height, [.. part.target_objs, .. part.itemTranforms]))));
    }

    public Node V7()
    {
        var said = Words.Saying(
            ("art", "In art, a blue sun is all right."),
            ("PE", "After PE we all have red faces."),
            ("maths", "In maths, one pizza has eight pieces."),
            ("Chinese", "Some Chinese words look like little houses."),
            ("English", "In English we can talk to Pip!"),
            ("music", "In music even the chairs want to dance."));
        return ReadTheCard([.. said.Zip(new[]
        {
            Group("blue sun", 830, -180, 250, 300, Pic("picture of a blue sun", 0, 0, 250)),
            Friend("bear", -380, Pose.Run, .62f),
            Group("pizza", -170, -240, 200, 200, Pic("whole-pizza", 0, 0, 200)),
            Group("blackboard", 70, -170, 240, 300, Pic("Chinese house", 0, 0, 250)),
            Friend("pip", 330, Pose.Wave, .8f),
            Group("chairs", 575, -200, 270, 240, Pic("🪑", -60, -10, 230).Turned(14), Pic("🪑", 62, -10, 230).Turned(-14), Pic("🎵", 0, 120, 90)),
        })],
            // The blackboard of the classroom is too narrow for six words.
            Flat("wood", 195, 250, 1460, 480, "#B97B4B", 24),
            Flat("board", 195, 250, 1410, 430, "#2F7A5A", 14));
    }

    // The classroom gets tidy: whatever was needed today goes home by train.
    public Node V8()
    {
        const string line = "The last bell! All our things go home by train.";
        static Node Thing(string name, Sprite picture, float x, float y, float size) => Spot(name,
            x, y, size, size, Pic(picture, x, y, size),
            Pic(picture, x, y, size).Bobs(0, 70, .1f).Leaves(1));
        var quiz = new C4_L20_V8 { initStr = line, initClip = Spoken(line) }.LooksFor(Place.SchoolYard,
            [
                .. MousePlaces.EmptyRoom("#E4F4EC"),
                Flat("shelf", 610, 75, 690, 34, "#C98E5C", 14),
                Host(),
            ],
            [
                Thing("picture", "picture of a blue sun", -370, 225, 300),
                Thing("Chinese word", "Chinese house", 10, 225, 300),
                Thing("abacus", "🧮", 385, 190, 200),
                Thing("English book", "ABC book", 610, 200, 220),
                Thing("paints", "🎨", 830, 185, 200),
                Thing("violin", "🎻", -390, -120, 250),
                Thing("drum", "🥁", -100, -130, 240),
                Thing("ball", "⚽", 170, -150, 200),
                Thing("shoes", "👟", 440, -130, 240),
                Thing("ruler", "📏", 730, -120, 250),
            ],
            ("Music is over. Boom, boom! Goodbye!", "drum"),
            ("Art is over. Who has red, yellow and blue?", "paints"),
            ("PE is over. It's round, and it's very tired.", "ball"),
            ("A, B, C! We read it in English.", "English book"),
            ("It has four strings, and it sings in music.", "violin"),
            ("In maths it knows how long Fox's tail is.", "ruler"),
            ("In Chinese this word looks like a little house.", "Chinese word"),
            ("Bear needs them in PE. One, two, run!", "shoes"),
            ("In art the sun can be blue!", "picture"),
            ("Click, clack! We count with it in maths.", "abacus"));
        return Closing(quiz, Grows.Train)
            .Ends("owl", "The last bell! Everybody is going home.")
            .Farewell(([("fox scared", "Wait! My drum and I want to go home, too!")], Page(Place.Hills,
                Flat("rail", 0, Ground + 10, 1920, 14, "#7C8DAE", 0),
                Pic("🚂", -560, -160, 420).Moves(-900, -160, .6f, 4),
                Pic("🥁", 470, -150, 190).Moves(170, -150, .6f, 4),
                Friend("fox", 640, Pose.Run).Moves(340, Ground, .6f, 4))));
    }
}
