namespace Kestova.Camps;

/// <summary>Rabbit has a new home and forgets which door is hers. She knocks at them all and meets her neighbours.</summary>
public sealed class C4_L22 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Knock, knock!", "🚪");

    public override Place[] Places =>
    [
        Place.Street,
        Place.Paper,
        Place.Paper,
        Place.Street,
        Place.LivingRoom,
        Place.Garden,
        Place.Paper,
        Place.Street,
    ];

    public override string[] Hosts => ["rabbit", "rabbit", "rabbit", "snail", "rabbit", "rabbit", "rabbit", "bear"];

    public override Word[] Words =>
    [
        new("knock", "knock", "I knock at the door: knock, knock!", "The door is closed. What do I do with my hand?"),
        new("neighbour", "neighbour", "My neighbour lives next door.", "He lives next door, and he waves to me. Who is he?"),
        new("lift", "open lift", "The lift goes up and down.", "I press a button, and up it goes. What is it?"),
        new("upstairs", "upstairs", "Rabbit is upstairs.", "Rabbit is in the room under the roof. Where is she?"),
        new("downstairs", "downstairs", "Now Rabbit is downstairs.", "Rabbit goes down, and there is a room above her. Where is she?"),
    ];

    public override Phrase[] Phrases => ["Who lives upstairs?", "Knock four times."];

    public override Phrase[] Tale => ["Rabbit has a new home and forgets which door is hers.", "She knocks at them all and meets her neighbours."];

    static Node Hall(Color wall, params IEnumerable<IPiece?> with) => new Node("page") { With = { Doors.Hall(wall), with } }.Fill();

    // Somebody opens a door after so many seconds.
    static Node[] Opens(string colour, float x, float at) =>
    [
        Doors.Opened(colour, x),
        Doors.Door(colour, x).Leaves(at).Sounds("fx:knock", .1f).Sounds("fx:knock", .35f),
    ];

    public Node V1() => Story(
        ([("rabbit", "Look, Snail! This is my new home."), ("snail", "What a big house! Which door is yours?")],
            Page(Place.Street, Big("🏢", 420, 30, 760), Friend("rabbit", -1150, holds: "📦").Walks(-480), Friend("snail", -140, size: 1.2f))),
        ([("rabbit", "I don't know! I think it's upstairs. Let's take the lift."), ("snail", "I'll take the stairs. See you tomorrow!")],
            Hall("#DDEBFF",
            [
                Pic("open lift", 480, 70, 600),
                .. Enumerable.Range(0, 6).Select(i => Flat("step",
                    -960 + (6 - i) * 55,
                    -205 + i * 58,
                    (6 - i) * 110,
                    62, i % 2 == 0 ? "#C98E5C" : "#B97B4B", 8)),
                Friend("rabbit", 130, holds: "📦").Walks(480, 2.6f),
                Friend("snail", -190, size: 1.2f).Moves(-260, Ground, 5, 3),
            ])),
        ([("rabbit", "Knock, knock! Is this my door?"), ("bear", "No! I'm in the bath!")],
            Hall("#FFE9D2",
            [
                Doors.Door("pink", -760),
                .. Opens("blue", 330, 2.7f),
                Friend("bear", 330, Pose.Stand, .95f, holds: "🧽").Comes(2.7f),
                Big("🫧", 130, 170, 170).Comes(3.1f),
                Big("🫧", 560, 50, 200).Comes(3.5f),
                Friend("rabbit", 40, Pose.Knock).AtIt().FacingRight().Moves(-430, Ground, 2.4f, .6f).Does(Pose.Think, 3),
            ])),
        ([("rabbit", "Knock, knock! Is this my door?"), ("owl", "No! It's daytime, and I want to sleep.")],
            Hall("#E6DEFF",
            [
                Doors.Door("pink", -760),
                .. Opens("green", 330, 2.7f),
                Friend("owl", 330, Pose.Think).Comes(2.7f),
                Big("💤", 530, 290, 170).Comes(3.2f),
                Friend("rabbit", 40, Pose.Knock).AtIt().FacingRight().Moves(-430, Ground, 2.4f, .6f).Does(Pose.Think, 3),
            ])),
        ([("rabbit", "Now downstairs! Knock, knock!"), ("robot", "Hello, neighbour! Do you want to dance? Beep!")],
            Hall("#D8F3E2",
            [
                Doors.Door("pink", -760),
                .. Opens("orange", 330, 2.7f),
                Friend("robot", 330, Pose.Wave).Comes(2.7f).Does(Pose.Cheer, 4.6f),
                Big("🎵", 560, 260, 170).Comes(4.8f),
                Friend("rabbit", 40, Pose.Knock).AtIt().FacingRight().Moves(-430, Ground, 2.4f, .6f).Does(Pose.Cheer, 5),
            ])),
        ([("snail", "Rabbit! Here is your door. There is a carrot on it!"), ("rabbit", "Oh, Snail! You are slow, but you are clever.")],
            Hall("#FFF1C9",
                Doors.Door("yellow", 120),
                Pic("🥕", 120, 250, 130),
                Friend("snail", -160, size: 1.2f),
                Friend("rabbit", 1150, holds: "📦").Walks(470, 1).Does(Pose.Cheer, 4.2f),
                Friend("bear", -650, Pose.Wave),
                Friend("owl", 800, Pose.Wave, .85f))));

    // A house without its front: the same colours are upstairs and downstairs. Who lives there looks out for a moment.
    public Node V2()
    {
        const string look = "What a colourful house! Who is at home?";
        (string Name, string Colour, Sprite Who, string Line)[] doors =
        [
            ("red upstairs", "red", "🦊", "Touch the red door upstairs."),
            ("green upstairs", "green", "🐸", "Where is the green door?"),
            ("blue upstairs", "blue", "🐭", "Touch the blue door upstairs."),
            ("blue downstairs", "blue", "🐻", "Touch the blue door downstairs."),
            ("yellow downstairs", "yellow", "🦁", "Touch the yellow door."),
            ("red downstairs", "red", "🐼", "Now the red door downstairs."),
        ];
        int[] order = [0, 3, 1, 5, 4, 2];
        var part = new C4_L22_V2
        {
            quizStr = look,
            quizClip = Spoken(look),
            introSectionCount = 2,
            answerList = [.. order.Select(i => doors[i].Name)],
            rightAudio = "fx:right",
        };
        Tell(part,
        [
            "This is the red door. Fox lives here.",
            "Who lives upstairs, behind the blue door? A mouse!",
            "The yellow door is downstairs. Who lives there? Roar!",
            .. order.Select(i => doors[i].Line),
        ]);
        static float X(int i) => -330 + i % 3 * 330;
        static float Y(int i) => i < 3 ? 205 : -165;
        static IPiece[] House(Pose rabbit) =>
        [
            new Backdrop(Place.Street),
            Flat("back", 0, 20, 1180, 740, "#FFF3E0", 20),
            Flat("roof", 0, 420, 1320, 90, "#E8685A", 40),
            Flat("upper floor", 0, 22, 1180, 36, "#C98E5C", 0),
            Flat("floor", 0, -348, 1180, 36, "#C98E5C", 0),
            Friend("rabbit", -790, rabbit, .9f),
        ];
        Node Entrance((string Name, string Colour, Sprite Who, string Line) d, int i) => Group(d.Name, X(i), Y(i), 240, 330,
            new Shape { Color = Color.Clear }, Pic($"{d.Colour} door", 0, 0, 330),
            Later("right",
                Group("", 0, 0, 240, 330,
                    new Sparkling(),
                    new PopUp(),
                    Pic($"open {d.Colour} door", 0, 0, 330),
                    Pic(d.Who, 12, -30, 165))), WrongSign(180));
        // Before the first question the whole house is looked at.
        part.announcer = Later(Group("outside", 0, 0, World.Width, World.Height,
        [
            .. House(Pose.Cheer),
            .. doors.Select((d, i) => Pic($"{d.Colour} door", X(i), Y(i), 330)),
        ]));
        return On(Place.Paper, Scene(part,
            Hall("#FFE9D2",
            [
                Doors.Door("pink", -760),
                .. Opens("red", 200, 2.4f),
                Friend("fox", 200, Pose.Wave).Comes(2.4f),
                Friend("rabbit", -520, Pose.Point),
            ]),
            Hall("#DDEBFF",
            [
                Doors.Door("pink", -760),
                .. Opens("blue", 200, 2.4f),
                Friend("mouse", 200, Pose.Wave, 1.2f).Comes(2.4f),
                Friend("rabbit", -520, Pose.Point),
                Big("⬆️", 620, 200, 200),
            ]),
            Hall("#D8F3E2",
            [
                Doors.Door("pink", -760),
                .. Opens("yellow", 200, 3),
                Friend("🦁", 200, Pose.Cheer).Comes(3),
                Friend("rabbit", -520, Pose.Think),
                Big("⬇️", 620, 200, 200),
            ]),
            Later(Group("house", 0, 0, World.Width, World.Height, [.. House(Pose.Point), .. doors.Select(Entrance)])),
            part.announcer));
    }

    // Visitors stand before the door, and only their shadow is to be seen. Photos of all neighbours hang on the wall.
    public Node V3()
    {
        (string Name, Sprite Picture, string Voice, string Line)[] visitors =
        [
            ("bear", "🐻", "bear", "Knock, knock! Do you have some honey for me?"),
            ("mouse", "🐭", "mouse", "Knock, knock! I'm very small, and I like cheese."),
            ("frog", "🐸", "zarir", "Knock, knock! I'm green. Can I swim in your bath?"),
            ("panda", "🐼", "panda", "Knock, knock! I'm black and white, and I'm so tired."),
            ("dog", "🐶", "jun", "Knock, knock! Woof! Is my ball in your room?"),
            ("fox", "🦊", "fox", "Knock, knock! I'm orange, and I have a soft tail."),
        ];
        int[] order = [1, 0, 4, 2, 5, 3];
        var part = new C4_L22_V3 { data = [.. order.Select(i => new C4_L22_V3_Data
        {
            interval = Spoken(visitors[i].Line, visitors[i].Voice).Length,
            extra_str = "Who is it?",
        })] };
        part.objs = [.. order.Select(i => Later(Group("visitor", -290, 70, 0, 0, new PopUp(), ShadowOf(visitors[i].Picture, 250))))];
        string[] colours = ["#FFC93C", "#FF9CC0", "#58BFFF", "#8FD468", "#B58CF5", "#7FD8D0"];
        // Rabbit opens the door, and there they are.
        part.visitors = [.. order.Select(i => Later(Group("open", -290, 70, 0, 0,
            Pic("open green door", 0, 0, 600),
            Friend(visitors[i].Name is "frog" or "dog" ? visitors[i].Picture.Name : visitors[i].Name, 25, Pose.Wave, .8f, -290))))];
        float X(int i) => 170 + i % 3 * 290;
        float Y(int i) => i < 3 ? 310 : 20;
        var scene = part.Around(
        [
            .. Doors.Hall("#FFEBD9"),
            Friend("rabbit", -720, Pose.Think),
            Pic("green door", -290, 70, 600),
            Flat("window", -290, 75, 270, 330, "#CFEBFF", 30),
            .. part.objs,
            .. part.visitors,
            .. visitors.SelectMany((_, i) => new[]
            {
                Flat("frame", X(i), Y(i), 272, 284, i % 2 == 0 ? "#C98E5C" : "#E2B04A", 26),
                Flat("photo", X(i), Y(i), 236, 248, ((Color)colours[i]).Lighter(.55f), 14),
            }),
        ], [.. visitors.Select((v, i) => (v.Name, v.Picture, X(i), Y(i), 210f))]);
        part.problems = [.. order.Select(i => new Question
        {
            _questionText = visitors[i].Line,
            _questionAudio = Spoken(visitors[i].Line, visitors[i].Voice),
            _extraAudio = Spoken("Who is it?"),
            _answer = visitors[i].Name,
        })];
        return On(Place.Paper, scene);
    }

    public Node V4() => TellAndAsk(Words.Asking(
        ("knock", "I have no key. What do I do?"),
        ("neighbour", "I can hear him sing through the wall. Who is it?"),
        ("lift", "Doors open, doors close, and up we go!"),
        ("upstairs", "Rabbit looks down on all the trees. Where is she?"),
        ("downstairs", "Rabbit goes down, and there is a room above her. Where is she?")), Telling.Photos).ToldOn(
            Taken(
                Pic("blue door", 200, -110, 480),
                Friend("rabbit", -40, Pose.Knock, .8f).AtIt().FacingRight().Sounds("fx:knock", .3f).Sounds("fx:knock", .6f)),
            Taken(Pic("neighbour", 220, -110, 470), Pic("blue door", -150, -110, 470), Friend("rabbit", -110, Pose.Wave, .7f)),
            Taken(Pic("open lift", 70, -80, 500), Friend("owl", 70, Pose.Wave, .62f, -310), Pic("⬆️", 310, 30, 110), Pic("⬇️", 310, -100, 110)),
            Taken(Floors(), Friend("rabbit", 60, Pose.Jump, .36f, -82)),
            Taken(Floors(), Friend("rabbit", 60, Pose.Dance, .36f, -312)));

    static Node Taken(params Node[] scene) => Page(Place.Street, scene).Calm();

    // One room over the other.
    static Node Floors() => Group("house", 70, -105, 0, 0,
        OpenHouse.Rooms(1, 2, 0, 0, 520, 460),
        Pic("🛏️", 150, 75, 150),
        Pic("🛋️", 150, -155, 150),
        Pic("🪟", -170, 140, 90));

    // A lamp hangs from the ceiling, and there is somebody above it.
    public Node V5() => Dialogue(
        ("bear tired openadoor at -560",
            "Who is knocking? It's six o'clock!",
            "hanging lamp at 0 320 size 1.6, rabbit happy points at 150 left, clock 6:00 at 560 40 size 1.2"),
        ("rabbit happy waves at 560", "Good morning, neighbour! I live above you.", "bear tired, clock 6:00 goes"),
        ("bear worried pointup", "Boom, boom, boom! Is that you upstairs?", "hanging lamp turns 16"),
        ("rabbit happy jumps", "Yes! I hop every morning, like this!", "hanging lamp turns -12, bear surprised"),
        ("bear laughs", "But you're so light! I can hear an elephant.", "hanging lamp turns 0, rabbit happy"),
        ("rabbit surprised listens", "Shh! Now I'm not hopping.", "hanging lamp turns 32, white dust at -560 130 size 1.7, bear scared head"),
        ("bear scared", "Then who lives up there?", "hanging lamp turns -24, white dust goes, rabbit scared pointup"),
        ("🐘 comes at 0 1200", "Sorry! I'm your neighbour, too.",
            "hanging lamp goes, hole in the ceiling at 60 190 size 3, 💐 at -190 -90 size .7, bear happy surprised, rabbit laughs"))
        .Speaks("🐘", with: "grandpa");

    public Node V6() => TapAndSee(Words, Then.FallsIn).Asks(new[] { 2, 4, 0, 3, 1 }.Select(i => ($"{FindTheWord(Words[i].Text)}.", Words[i].Text)));

    // Behind one of the doors is her own home.
    public Node V7()
    {
        (int Knocks, int Door, Sprite Who, string Voice, string Line, string Reply)[] asked =
        [
            (3, 5, "🐻", "bear", "Where is my home? Knock three times on door five.", "I'm in the bath! Splash!"),
            (2, 2, "🤖", "robot", "That's not my home. Knock twice on door two.", "Beep! Come in and dance!"),
            (4, 7, "head of an owl", "owl", "Now knock four times on door seven.", "Shh! I'm sleeping."),
            (1, 4, "🐘", "grandpa", "Knock once on door four.", "Hello! My flat is too small."),
            (2, 3, "🐒", "jun", "Knock twice on door three.", "Do you want a banana?"),
            (5, 8, "👻", "zarir", "Knock five times on door eight.", "Boo! It's only me, Zarir!"),
            (4, 6, "🐧", "mouse", "Knock four times on door six.", "Brr! I live in the fridge."),
            (3, 1, "🎂", "rabbit", "Only one door is closed! Knock three times on door one.", "This is my home! And here is a cake for us all."),
        ];
        string[] number = ["red", "orange", "green", "blue", "purple", "yellow", "pink", "white"];
        var part = new C4_L22_V7
        {
            questions = [.. asked.Select(a => new Question
            {
                _questionText = a.Line,
                _questionAudio = Spoken(a.Line),
                _extraQuestion = a.Reply,
                _extraAudio = Spoken(a.Reply, a.Voice),
            })],
            data = [.. asked.Select(a => new C4_L22_V7_Data { count_num = a.Knocks, answer_num = a.Door })],
            openSprite = "open door", cursorTexture = "🤚🏻", cursorTexture_1 = "✊🏻", hotSpot = new(75, 30), f_1 = "flag up",
            knock_clip = "fx:knock", right_clip = "fx:right",
        };
        Node Entrance(int i)
        {
            var who = asked.FirstOrDefault(a => a.Door == i + 1).Who;
            return Group($"{i + 1}", -700 + i % 4 * 330, i < 4 ? -165 : 205, 250, 330,
                new Shape { Color = Color.Clear },
                Named("img", Pic($"{number[i]} door", 0, 0, 330)),
                Named("txt", Pill("", 0, 84, 92, 92, Color.White, Text($"{i + 1}", 64, 0, 0, 88, 92, weight: 800))),
                who is null ? null : Later("inside", AsOne(new PopUp(), Pic(who, 12, -20, 185))),
                Later("count",
                    AsOne(
                        new PopUp(),
                        Pill("drop", 92, 120, 104, 104,
                            Color.Yellow,
                            Text("1", 72, 0, 0, 96, 104, weight: 800)))), WrongSign(180)).Calls(part.onClickBtn);
        }

        var flag = Pic("flag down", 668, 60, 640);
        part.flag = flag.Get<Picture>();
        return On(Place.Street, Scene(part,
        [
            Flat("back", -205, 20, 1400, 740, "#FFF3E0", 20),
            Flat("roof", -205, 425, 1470, 90, "#E8685A", 40),
            Flat("upper floor", -205, 22, 1400, 36, "#C98E5C", 0),
            Flat("floor", -205, -348, 1400, 36, "#C98E5C", 0),
            flag,
            Friend("rabbit", 805, Pose.Point, .8f),
            .. Enumerable.Range(0, 8).Select(Entrance),
        ]));
    }

    // The house at night, seen from the front: with every right answer somebody comes to the party.
    public Node V8()
    {
        const string line = "Welcome to my party, neighbours! Who knows the answer?";
        const float up = 84, down = -206, size = .45f;
        static Node Shaft() => Group("shaft", 60, 60, 0, 0, Flat("shaft", 0, 0, 320, 560, "#B9C9E2", 10), Flat("rope", 0, 60, 8, 430, "#5C6A85", 0));
        static Node Tub() => Pic("🛁", 420, up + 100, 250);
        var quiz = new C4_L22_V8 { initStr = line, initClip = Spoken(line) }.LooksFor(Place.Street,
            [
                new Backdrop(Place.Street, Mood.Night),
                Host(),
                OpenHouse.Roof(60, 395, 1170, 110),
                OpenHouse.Rooms(3, 2, 60, 60, 1080, 580),
                Shaft(),
            ],
            [
                Playing("upstairs", -300, 205, 340, 280,
                    AsOne(Pic("🛏️", -300, up + 75, 210), Pic("🪟", -390, up + 180, 90)),
                    Pic("🛏️", -300, up + 75, 210), Friend("rabbit", -290, Pose.Jump, size, up + 70).Bobs(0, 30, .1f)),
                Playing("downstairs", -300, -85, 340, 280,
                    AsOne(Pic("🛋️", -350, down + 60, 190), Pic("🌷", -190, down + 55, 120)),
                    Pic("🛋️", -350, down + 60, 190), Friend("rabbit", -300, Pose.Dance, size, down), Pic("🌷", -190, down + 55, 120).Wobbles(16, .1f)),
                Playing("lift", 60, 60, 320, 560,
                    Pic("open lift", 60, -90, 270),
                    Group("car", 60, -90, 0, 0, Pic("open lift", 0, 0, 270), Friend("owl", 0, Pose.Wave, .36f, -125)).Moves(60, 195, .3f, 1.2f)),
                Playing("bath", 420, 205, 340, 280,
                    Tub(),
                    Friend("bear", 410, Pose.Cheer, .4f, up + 30),
                    Tub(),
                    Pic("🫧", 530, up + 200, 90).Comes(.3f)),
                Playing("knock", 370, -85, 220, 280,
                    Pic("blue door", 370, down + 125, 250),
                    Pic("open blue door", 370, down + 125, 250),
                    Pic("🦊", 378, down + 100, 120).Comes(.5f),
                    Pic("✊🏻", 440, down + 130, 100).Bobs(-40, 0, .1f, .15f).Leaves(.5f)),
                Playing("carrot", 540, -70, 170, 200, Pic("🥕", 540, -70, 200), Pic("🥕", 540, -70, 200).Turns(360, .1f, .7f)),
                Playing("neighbour", 790, -120, 300, 440,
                    Pic("neighbour", 790, -130, 430),
                    Pic("neighbour", 790, -130, 430), Pic("🥚", 700, 90, 110).Comes(.2f), Pic("🥚", 800, 130, 110).Comes(.4f)),
                Playing("snail", -220, -290, 260, 130,
                    Friend("snail", -240, size: .6f),
                    Friend("snail", -240, size: .6f).Moves(-130, Ground, .1f, 2), Pic("🎈", -180, -130, 130).Comes(.2f)),
            ],
            ("The door is closed, and the bell is broken. What now?", "knock"),
            ("It's a little room, and it goes up and down.", "lift"),
            ("He lives next door, and he waves to us. Who is he?", "neighbour"),
            ("Bear is wet up to his ears. Where is he?", "bath"),
            ("Rabbit can nearly touch the roof. Where is she?", "upstairs"),
            ("Rabbit smells the flowers, and there is a room above her.", "downstairs"),
            ("Who needs a whole day for ten stairs?", "snail"),
            ("It's orange. It shows Rabbit her door.", "carrot"),
            ("Once, twice, three times! Ouch, my hand!", "knock"),
            ("He has a lot of eggs for our cake. Thank you!", "neighbour"));

        return Closing(quiz, Grows.House).Ends("rabbit", "Come in! Upstairs there is cake, and downstairs we dance.");
    }
}
