using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>Jun's kite waits for Dad all day, at his window and on the seventh chair. In the end it flies on his snores.</summary>
public sealed class C7_L23 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Is Dad busy?", "💻");

    public override Place[] Places =>
    [
        Place.Room,
        Place.LivingRoom,
        Place.Street,
        Place.Hills,
        Place.Hills,
        Place.Hospital,
        Place.Garden,
        Place.Street,
    ];

    public override string[] Hosts => ["jun", "grandma", "jun", "mei", "jun", "rabbit", "mouse", "panda"];

    public override Word[] Words =>
    [
        new("busy", Busy, "Not now! I have two hands and ten jobs.", "Mum cooks, types and rocks the baby. She's very …"),
        new("free", Free, "Nothing to do, and all day for it.", "No school, no homework, only clouds! Are you busy? No, I'm …"),
        new("meeting", Meeting, "Everybody talks, and somebody counts the biscuits.", "Ten chairs, one long table: what is this?"),
        new("repair", Repair, "Two screws are left. Is that all right?", "My bike has only one wheel. What must we do?"),
        new("on the phone", Phones, "Shh, she's talking to Grandma.", "\"Hello? Who's there?\" Where is Mum?"),
    ];

    public override Phrase[] Phrases => ["Dad is busy from nine to five.", "Are you free at six?"];

    public override Phrase[] Tale => ["Jun wants to fly his kite, but everybody is busy.", "At six they are all free, but now there is no wind."];

    const string
        Kite = "🪁",
        Phones = "mum on the phone",
        Busy = "dad and his papers",
        Free = "panda in his hammock",
        Meeting = "five at a round table",
        Repair = "grandpa's radio",
        Frogs = "seven frogs in a meeting", BakerHead = "👨🏻‍🍳";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Busy, 512, () => Group("", 0, 0, 640, 640,
            Friend("dad", 70, Pose.Type, .8f, -300),
            Pic("📄", -220, 200, 130).Turned(20),
            Pic("📄", 220, 230, 120).Turned(-25),
            Pic("📄", -40, 270, 100).Turned(8)));
        Sprite.Paint(Free, 512, () => Group("", 0, 0, 560, 560, Pic("hammock", 0, -20, 560), Pic("🐼", -70, 20, 230), Pic("🥤", 150, 20, 110)));
        Sprite.Paint(Meeting, 512, () => Round("👩🏻", "👨🏻", "👵🏻", "👴🏻", "👧🏻"));
        Sprite.Paint(Frogs, 512, () => Round([.. Enumerable.Repeat("🐸", 7)]));
        Sprite.Paint(Repair,
            512,
            () => Group("", 0, 0, 560, 560, Friend("grandpa", -90, Pose.Stand, .9f, -280), Pic("📻", 130, -130, 260), Pic("🔧", 90, 60, 210)));
        Sprite.Paint(Phones, 512, () => Group("", 0, 0, 560, 560, Friend("mum", 0, Pose.Phone, 1.1f, -400)));
    }

    // So many heads round a table.
    static Node Round(params IReadOnlyList<string> heads) => Group("", 0, 0, 560, 560,
    [
        Pill("table", 0, -10, 330, 230, "#C98E5C"),
        Pill("top", 0, 4, 310, 200, "#E0A878"),
        Pic("📄", 0, 10, 90),
        .. heads.Select((head, i) => Pic(head,
            MathF.Sin(i * MathF.Tau / heads.Count) * 195,
            MathF.Cos(i * MathF.Tau / heads.Count) * 165,
            heads.Count > 5 ? 130 : 170)),
    ]);

    static Node Wind(float x, float y) => Pic("💨", x, y, 190);

    static readonly (string Name, Sprite Picture)[] doings =
    [
        ("sleeping", Doing("dad", Pose.SleepInBed)),
        ("driving", Doing("dad", Pose.Drive)),
        ("working", Doing("dad", Pose.Type)),
    ];

    public Node V1()
    {
        // What is said to somebody who thinks that he sleeps, drives or works.
        (string Line, string Answer, string Sleeping, string Driving, string Working, Node Page)[] hours =
        [
            ("It's five in the morning, and the street is dark.", "sleeping",
                "Yes. Rrr … pff.", "At five? The car is asleep, too.", "No, the office is still shut.",
                Page(new Backdrop(Place.Street, Mood.Night), Clock(5, 0, 0, 40, 700))),
            ("It's twenty past eight. Jun sings behind him.", "driving",
                "With his hands on a wheel? Never!", "Yes. Left at the corner, please.", "Not yet. He starts at nine.",
                Page(Place.Street, Clock(8, 20, -420, 40, 680), Friend("jun", 420, Pose.Sing, 1.4f))),
            ("It's eleven. There are six cups on the table.", "working",
                "He would like to! But the boss is looking.", "A meeting has no wheels.", "Yes, and the meeting is long.",
                Page(Place.Room,
                [
                    Clock(11, 0, -560, 120, 680),
                    Table(330, Ground, 1100, 330),
                    .. SideBySide(6, 170).Select(x => Pic("☕", 330 + x, 60, 170)),
                ])),
            ("It's three. Where is his tie?", "working",
                "Not with that noise!", "There's no printer in his car.", "Right. He wants to repair the printer.",
                Page(Place.Room, Clock(3, 0, -480, 40, 680), Pic("🖨️", 380, -60, 560), Pic("👔", 380, 210, 260))),
            ("It's half past five. Red light, green light!", "driving",
                "Wake up, it's green!", "Yes, he's coming home.", "His desk is empty now.",
                Page(Place.Street, Clock(5, 30, -420, 40, 680), TrafficLight("red", 420, Ground, 720))),
            ("It's midnight. The kite is next to his bed.", "sleeping",
                "Yes, and he flies in his dreams.", "In pyjamas? I don't think so.", "No. Even the printer is asleep.",
                Page(new Backdrop(Place.Bedroom, Mood.Night), Clock(12, 0, -420, 40, 680), Pic(Kite, 420, -40, 560))),
        ];
        const float x = -320, y = 70, width = 1130;
        var part = new C7_L23_V1
        {
            rightAudio = "fx:right",
            data = [.. hours.Select(h => Replies.Of<C7_L23_V1_Data>(doings.Select(d => d.Name), [h.Sleeping, h.Driving, h.Working]))],
            objs =
            [
                Seen("sleeping", Page(new Backdrop(Place.Bedroom, Mood.Night), Friend("dad", 0, Pose.SleepInBed, 1.5f), Pic(Kite, 620, -120, 330))),
                Seen("driving", Page(Place.Street, Friend("dad", 0, Pose.Drive, 1.1f), Pic(Kite, 560, 230, 300))),
                Seen("working", Page(Place.Room, Friend("dad", 60, Pose.Type, 1.15f), Pic("📄", -560, 230, 230), Pic("📄", 600, 280, 200))),
            ],
        };
        return ToldThenTapped.Of(part, Place.Hills,
            [
                ("jun happy", "Dad, are you free? I want to fly my kite!",
                    Page(Place.Bedroom,
                        Friend("dad", 330, Pose.SleepInBed, 1.15f),
                        Friend("jun", -420, Pose.Hold, 1.2f, holds: Kite),
                        Wind(-700, 260))),
                ("dad tired", "Jun … it's six o'clock …",
                    Page(Place.Bedroom, Clock(6, 0, -480, 180, 420), Friend("dad", 260, Pose.SleepInBed, 1.25f))),
                ("dad", "Now I'm driving you to school!",
                    Page(Place.Street,
                        Group("car", 520, 0, 0, 0,
                            Friend("dad", 0, Pose.Drive, 1.05f),
                            Pic("👦🏻", 170, -60, 150),
                            Pic(Kite, 420, 200, 300)).Moves(-240, 0, .2f, 5))),
                ("mum", "Dad is busy from nine to five, Jun.",
                    Page(Place.Kitchen,
                        Friend("mum", -480, Pose.Point, 1.1f),
                        Clock(9, 0, -60, 200, 310),
                        Clock(5, 0, 300, 200, 310),
                        Friend("jun", 660, Pose.Hold, 1.1f, holds: Kite).Feels(Feeling.Sad))),
                ("dad worried", "Eighty letters before lunch!",
                    Page(Place.Room,
                    [
                        Panel("window", -560, 150, 480, 480, "#9AD8FF", Pic(Kite, 0, 0, 330)),
                        Friend("dad", 240, Pose.Type, 1.2f),
                        .. SideBySide(4, 210).Select((x, i) => Pic("✉️", 300 + x, 330 - i % 2 * 60, 130).Moves(300 + x * 1.3f, 360 - i % 2 * 110, .2f, 3)),
                    ])),
                ("dad", "Sorry, I have a meeting.",
                    Page(Place.Room,
                        Friend("👩🏻‍🦰", -560, Pose.Stand, .9f, -220),
                        Friend("👨🏻‍🦱", -280, Pose.Stand, .9f, -220),
                        Friend("dad", 0, Pose.Shoulders, .9f, -220),
                        Friend("👩🏻‍🦱", 280, Pose.Stand, .9f, -220),
                        Pic(Kite, 580, 60, 400),
                        Table(0, Ground, 1500, 270))),
                ("dad happy", "Yes … no … with cheese, please!",
                    Page(Place.Room, Friend("dad", -60, Pose.Eat, 1.25f, holds: "📱"), Pic("🥪", 380, 160, 330), Pic("🎵", 620, 270, 130))),
                ("dad scared", "Who can repair this printer? Heeelp!",
                    Page(Place.Room,
                        Pic("🖨️", 330, -120, 560),
                        Friend("dad", -120, Pose.Pull, 1.2f).AtIt().FacingRight(),
                        Flat("tie", 90, -30, 230, 46, "#3D9BFF", 12))),
                ("jun", "Are you free at six?",
                    Page(Place.Hills, Friend("jun", 0, Pose.Phone, 1.3f), Pic(Kite, 430, 120, 380), Clock(5, 0, -520, 210, 280))),
                ("dad happy", "At six I'm as free as a bird!",
                    Page(Place.Street,
                        Friend("dad", -120, Pose.Jump, 1.25f),
                        Flat("half a tie", -120, -40, 50, 70, "#3D9BFF", 8),
                        Pic("🐦", 380, 260, 190).Moves(620, 380, .2f, 3))),
            ],
            [
                PhotoQuiz.Photos([.. hours.Select(h => h.Page)], x, y, width, new TurnsWithPractice()),
                .. part.objs,
                .. doings.Select((d, i) => ToldThenTapped.Card(d.Name, d.Picture, 650, 292 - i * 248, 420, 232)),
            ],
            [.. hours.Select(h => (h.Line, h.Answer))]);

        static Node Seen(string name, Node page) => Group($"dad {name}", x, y, width, width * .5625f, Later("right", Photo(page, 0, 0, width)));
    }

    public Node V2() => NameThem(Words, tells: true);

    public Node V3()
    {
        (string Name, string Who, string Voice, Pose Pose, Sprite? Holds)[] windows =
        [
            ("busy Mum", "mum", "mum", Pose.Phone, null),
            ("free Panda", "panda", "panda", Pose.Sleep, null),
            ("busy Mei", "mei", "mei", Pose.Write, null),
            ("free Snail", "snail", "snail", Pose.Stand, null),
            ("free Grandma", "grandma", "grandma", Pose.Wave, null),
            ("busy Grandpa", "grandpa", "grandpa", Pose.Hold, "🔧"),
            ("free Fox", "fox", "fox", Pose.Mouth, null),
            ("busy baker", BakerHead, "dad", Pose.Carry, "🥖"),
        ];
        const string ask = "Who can come and play?";
        const string busy = "Yes, I'm busy. Come back later!", notBusy = "Busy? Me? No!";
        const string free = "Yes, I'm free. Let's play!", notFree = "Sorry, I'm not free now.";
        const float width = 400, height = 350;
        var part = new C7_L23_V3
        {
            askStr = ask,
            askClip = Spoken(ask, "jun"),
            r_busy_str = busy,
            w_busy_str = notBusy,
            r_free_str = free,
            w_free_str = notFree,
        };
        Node[] people = [.. windows.Zip(InRows(windows.Length, 4, width + 50, height + 30, 0, 34)).Select(w => Window(
            w.First.Name, w.First.Who, w.First.Voice, w.First.Pose, w.First.Holds, w.Second))];
        part.data = [.. windows.Zip(people, (w, person) => new C7_L23_V3_Data
        {
            id = person,
            busy_clip = Spoken(w.Name.StartsWith("busy", StringComparison.Ordinal) ? busy : notBusy, w.Voice),
            free_clip = Spoken(w.Name.StartsWith("free", StringComparison.Ordinal) ? free : notFree, w.Voice),
        })];
        return ToldThenTapped.Of(part, Place.Street,
            [
                ("jun", "This side of the street is full of noise.",
                    Page(Place.Street,
                        Friend("mum", -640, Pose.Phone, 1.05f),
                        Friend("grandpa", -300, Pose.Hold, 1.05f, holds: "🔧"),
                        Pic("📻", -80, -230, 230),
                        Friend("mei", 260, Pose.Write, 1.05f),
                        Friend(BakerHead, 680, Pose.Run, 1.05f),
                        Pic("💥", -80, 0, 130).Comes(1))),
                ("jun", "That side is very quiet.",
                    Page(Place.Street,
                        Pic(Free, -560, -70, 560),
                        Friend("fox", -60, Pose.Mouth, 1.05f).Feels(Feeling.Tired),
                        Friend("snail", 270, size: 1.3f),
                        Pic("🌞", 270, 290, 190),
                        Friend("grandma", 680, Pose.Sit, 1, -240),
                        Pic("🪑", 680, -250, 250))),
                ("jun", "Look in the windows. Who is busy?",
                    Page(Place.Street,
                        Friend("jun", -480, Pose.PointUp, 1.25f),
                        Pic(Kite, -200, 220, 260),
                        Panel("window", 420, 60, 620, 560, "#FFF1B8", Friend("panda", 0, Pose.Wave, 1, -270)))),
            ],
            people,
            ("Find three people who are busy.", "busy"),
            ("Now find three who are free.", "free"));

        // The frame of a window, and who is seen in it.
        static Node Window(string name, string who, string voice, Pose pose, Sprite? holds, Vector2 at)
        {
            var friend = Friend(who, 0, pose, who is "snail" ? .9f : who is "mei" or "fox" or "panda" ? .58f : .47f, -height / 2 + 20, holds);
            friend.Get<Actor>()!.Voice = voice;
            return Group(name, at.X, at.Y, width, height,
                new Shape { Color = "#FFF6D6", Bottom = "#FFE6A8", Radius = 30, Border = 14, BorderColor = "#A9704A", Shadow = 10 },
                RightMark(width, height),
                friend,
                WrongSign(200));
        }
    }

    public Node V4()
    {
        (string Name, Sprite Picture)[] family = [("Mum", "👩🏻"), ("Grandma", "👵🏻"), ("Grandpa", "👴🏻"), ("Mei", "👧🏻"), ("Dad", "👨🏻"), ("kite", Kite)];
        return ToldThenTapped.Of(new C7_L23_V4 { rightAudio = "fx:right" }, Place.Hills,
            [
                ("mum", "I'm on the phone till three!",
                    Page(Place.LivingRoom,
                        Friend("jun", -430, Pose.Hold, 1.15f, holds: Kite),
                        Friend("mum", 380, Pose.Phone, 1.15f),
                        Clock(3, 0, 0, 280, 250))),
                ("grandpa", "I must repair the clock.",
                    Page(Place.LivingRoom,
                        Friend("jun", -560, Pose.Think, 1.1f),
                        Pic("cuckoo-clock", 0, 90, 480),
                        Pic("🐦", 0, 120, 150).Moves(300, 330, 1, .8f),
                        Friend("grandpa", 480, Pose.Catch, 1.1f))),
                ("grandma", "I have a meeting.",
                    Page(Place.Kitchen,
                    [
                        .. SideBySide(5, 330).Select((x, i) => Friend(
                            i == 2 ? "grandma" : i % 2 == 0 ? "👵🏻" : "👩🏻‍🦳", x, i == 2 ? Pose.Cheer : Pose.Clap, .85f, -210)),
                        Table(0, Ground, 1500, 270),
                        Pic("🎂", 0, 30, 250),
                    ])),
                ("mei", "I practise from four to five.",
                    Page(Place.LivingRoom,
                        Friend("jun", -480, Pose.Ears, 1.15f),
                        Friend("mei", 330, Pose.PlayTheViolin, 1.2f),
                        Clock(4, 0, -60, 290, 250))),
                ("jun sad", "The wind is free, and nobody else is.",
                    Page(Place.Hills,
                        Friend("jun", -120, Pose.Pull, 1.25f).AtIt().FacingRight(),
                        Pic(Kite, 420, 210, 360).Moves(470, 260, .2f, 2),
                        Wind(-600, 280),
                        Wind(-420, 120))),
                ("mum happy", "Six o'clock! We're free!",
                    Page(Place.Hills,
                        Clock(6, 0, -660, 290, 250),
                        Friend("mei", 300, Pose.Run, 1).Walks(-560, .2f),
                        Friend("mum", 560, Pose.Run, 1).Walks(-240, .2f),
                        Friend("grandpa", 860, Pose.Run, 1).Walks(90, .2f),
                        Friend("dad", 1200, Pose.Run, 1).Walks(460, .2f))),
                ("jun surprised", "Where is the wind?",
                    Page(Place.Hills, Friend("jun", -200, Pose.Shoulders, 1.25f), Pic(Kite, 260, -250, 330).Turned(70), Pic("🌳", 650, 30, 560))),
                ("dad tired", "What a day. I'll just rest a …",
                    Page(Place.Hills, Friend("dad", 60, Pose.Sit, 1.2f).Does(Pose.Lie, 1.5f), Pic("💤", 330, 120, 190).Comes(2.2f))),
                ("mei", "Shh! Don't wake him!",
                    Page(Place.Hills,
                        Friend("mei", -640, Pose.Mouth, 1.1f),
                        Friend("dad", 60, Pose.Lie, 1.25f),
                        Wind(60, -20).Moves(60, 130, .4f, 1),
                        Pic(Kite, 100, 160, 300).Moves(160, 330, .6f, 2),
                        Friend("jun", 680, Pose.PointUp, 1.1f))),
            ],
            // Who is found holds a kite, too.
            [.. family.Zip(
                InRows(6, 3, 430, 370, 0, 60),
                (f, at) => Findable(f.Name, f.Picture, at.X, at.Y, 310, Later("sel", Pic(f.Name == "kite" ? "☁️" : Kite, 150, 110, 130))))],
            ("Who talks till three?", "Mum"),
            ("Who catches a wooden bird?", "Grandpa"),
            ("Whose meeting smells of cake?", "Grandma"),
            ("Who plays the same song for an hour?", "Mei"),
            ("Who makes the wind?", "Dad"),
            ("What flies over the hill in the end?", "kite"));
    }

    public Node V5() => Song("jun", "hopscotch",
        ("Are you free at six, at six, at six?",
            Page(Place.Hills,
                Friend("jun", -420, Pose.Hold, 1.2f, holds: Kite),
                Clock(6, 0, 120, 230, 330),
                Friend("grandpa", 560, Pose.Think, 1.1f))),
        ("No, I have a radio and a chair to fix!",
            Page(Place.LivingRoom,
                Pic("📻", -480, -200, 330),
                Friend("grandpa", -60, Pose.Hold, 1.2f, holds: "🔧"),
                Pic("broken-chair", 460, -160, 420))),
        ("Are you free at seven? Come and play!",
            Page(Place.Street, Friend("jun", 420, Pose.Run, 1.25f).Walks(-280, .2f), Clock(7, 0, 480, 250, 300))),
        ("No, I'm on the phone for the rest of the day!",
            Page(Place.LivingRoom, Friend("mum", 0, Pose.Phone, 1.25f), Pic("📞", -480, 60, 290), Pic("📱", 480, 60, 290))),
        ("Busy, busy, busy as a bee in a tree!",
            Page(Place.Hills, Pic("🌳", 300, 20, 760), Pic("🐝", -200, 130, 330), Pic("👜", -190, -70, 130), Friend("jun", -640, Pose.Point, 1.05f))),
        ("The bee goes home, and at last we are free!",
            Page(Place.Hills,
                Pic("🐝", 560, 330, 170).Moves(800, 380, .5f, 3),
                Friend("jun", -520, Pose.Dance, 1.15f),
                Friend("mum", -180, Pose.Dance, 1.1f),
                Friend("grandpa", 200, Pose.Dance, 1.1f),
                Friend("mei", 560, Pose.Dance, 1.1f))));

    public Node V6() => Dialogue(
        ("rabbit jumps", "Doctor Owl, are you free?", "owl write"),
        ("owl write", "I'm busy from nine to twelve. What's the matter?", "rabbit ears"),
        ("rabbit worried ears", "It's my ear. I can't hear!", "owl write"),
        ("owl surprised", "But you can hear me now.", "rabbit phone"),
        ("rabbit phone", "Yes, because I'm on the phone with you.", "owl phone"),
        ("owl surprised eyes at rabbit", "There's a carrot in it!", "🥕 at -516 214 size .28, rabbit ears"),
        ("rabbit happy eat 🥕", "My snack! Are you free for lunch?", "🥕 goes, owl at 420 laughs"));

    public Node V7() => TapTheCard(Words, at: Staging.WashingLine).Replies(
        "Bees are busy in spring.",
        "On Sunday the postman is free.",
        "The ants are having a meeting about our cake.",
        "Dad can repair everything but the printer.",
        "Mouse is on the phone with the moon.");

    public Node V8()
    {
        string[] cards = ["busy", "free", "in a meeting", "on the phone", "repair", "asleep"];
        (string Line, string Answer, string Reply, Node Page)[] asked =
        [
            ("They have no time.", "busy", "Busy as bees!",
                Page(Place.Meadow, [Pic("beehive", 0, -40, 700), .. InRows(6, 3, 560, 330, 0, 60).Select(at => Pic("🐝", at.X, at.Y, 230))])),
            ("\"Hello? Hello?\" Where is she?", "on the phone", "She's on the phone with Aunt Lily.",
                Page(Place.LivingRoom, Friend("mum", 0, Pose.Phone, 1.5f))),
            ("Can she come at six?", "free", "Yes, she's free till Friday.",
                Page(Place.Beach, Pic("⛱️", -380, 60, 620), Friend("snail", 160, size: 2.8f), Pic("🥤", 620, -230, 230))),
            ("What must he do?", "repair", "He must repair it before lunch.",
                Page(Place.Street, Pic("🚗", 120, -90, 900), Pic("smoke", -330, 240, 420), Friend("grandpa", -560, Pose.Kneel, 1.3f))),
            ("Where are they?", "in a meeting", "They're in a meeting about flies.",
                Page(Place.River, Pic(Frogs, 0, 0, 1000))),
            ("Shh! Why doesn't he answer?", "asleep", "He's asleep, and the wind is good.",
                Page(Place.Hills, Friend("dad", 0, Pose.Lie, 1.6f), Pic(Kite, 330, 250, 380))),
            ("Can he play chess?", "busy", "No, he's busy till nine.",
                Page(Place.Kitchen,
                [
                    Friend(BakerHead, 0, Pose.Head, 1.35f),
                    .. InRows(6, 2, 1150, 260, 0, 0).Select(at => Pic("frying-pan", at.X, at.Y, 330)),
                ])),
            ("Jun takes a spanner.", "repair", "He can repair him. Beep, thank you!",
                Page(Place.Room, Friend("robot", 260, Pose.Shoulders, 1.5f).Feels(Feeling.Sad), Friend("jun", -420, Pose.Hold, 1.4f, holds: "🔧"))),
            ("What a lovely day!", "free", "He's free from morning to evening.",
                Page(Place.Garden, Pic(Free, 120, -20, 900), CalendarPage("May", "", -600, 150, 480))),
            ("Where is Fox? Bear is waiting.", "on the phone", "He's on the phone with the pizza shop.",
                Page(Place.Street,
                    Panel("box", 260, 0, 560, 900, Color.Red, Flat("glass", 0, 30, 430, 700, "#CFEFFF", 20), Friend("fox", 0, Pose.Phone, 1, -330)),
                    Friend("bear", -480, Pose.Think, 1.4f))),
        ];
        const float x = 90, y = 72, width = 930;
        var part = new C7_L23_V8 { dragMode = ITemDragDropMode.SlotItemShowAndReturn };
        part.problems = [.. asked.Select((a, i) => Ask(a.Line, $"{a.Answer},picture {i + 1}"))];
        part.dragItems = [.. cards.Select(c => new Card { _identifier = c })];
        part.dragItemList = [.. cards.Select(c => DragCard(c, 340, 112, longest: 8))];
        part.slotItems = [.. asked.Select((a, i) => new Card
        {
            _identifier = $"picture {i + 1}",
            _rightdescription = a.Reply,
            _rightaudio = Spoken(a.Reply),
        })];
        // The word may be dropped anywhere on its picture, or on the gap below.
        part.slotItemList = [.. asked.Select((a, i) => Group($"picture {i + 1}",
            x, y - 62, width, width * .5625f + 124,
            new Shape { Color = Color.Clear },
            Flat("gap", 0, -268, 420, 104, "#FFE9A8", 40),
            Group("face", 0, 0, 0, 0),
            Later("right", Flat("word", 0, -268, 420, 104, "#CDEFC0", 40).With(new Springy(), Text(a.Answer, 62, 0, 0, 400, 104, weight: 800)))))];
        part.targetObjs = [.. asked.Select((a, i) => Later(Group($"question {i + 1}", 0, 0, 0, 0,
            Panel("frame", x, y, width + 28, width * .5625f + 28, Color.White, Photo(a.Page, 0, 0, width)),
            part.slotItemList[i])))];
        return WithCounter(On(Place.Street, Scene(part,
        [
            .. part.targetObjs,
            .. part.dragItemList.Zip(InRows(cards.Length, 1, 0, 124, 762, 30), (card, at) => Home(card, at.X, at.Y)),
        ])), part, Grows.House);
    }
}
