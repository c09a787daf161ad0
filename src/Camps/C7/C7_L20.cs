using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>Fox's day hangs on the wall, card by card, until the wind comes. Now he has his bath in his coat.</summary>
public sealed class C7_L20 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Before and after", "🛁");

    public override Place[] Places =>
    [
        Place.Bedroom,
        Place.LivingRoom,
        Place.Bedroom,
        Place.Farm,
        Place.Bathroom,
        Place.SchoolYard,
        Place.Street,
        Place.Bathroom,
    ];

    public override string[] Hosts => ["fox", "owl", "mouse", "panda", "fox", "rabbit", "mei", "bear"];

    public override Word[] Words =>
    [
        new("before", Before, "Fox is dirty before the bath.", "Fox has mud on his nose. The bath comes later. Which word is it?"),
        new("after", After, "He is clean after the bath.", "The bath is over, and Fox shines."),
        new("wake up", wakeUp, "Mouse wakes up when the sun tickles her nose.", "Good morning! Open your eyes. What do you do?"),
        new("fall asleep", Asleep, "Panda falls asleep on page two.", "The book gets heavy, and your eyes get small."),
        new("have a bath", Bath, "Bear has a bath with nine ducks.", "Warm water up to your chin, and a duck on your knee!"),
    ];

    public override Phrase[] Phrases => ["I wash my hands before dinner.", "What do you do after school?"];

    public override Phrase[] Tale => ["Fox does everything in the wrong order.",  "He gets dressed, and after that he has a bath!"];

    const string
        Before = "fox before his bath", After = "fox after his bath", Bath = "bear in the bath", Asleep = "panda asleep over his book",
        Pyjamas = "pyjamas", Hands = "hands with foam", Goodbye = "grandma waves goodbye";

    static readonly Sprite wakeUp = Doing("mouse", Pose.WakeUp);

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Before, 512, () => Washed(isBefore: true));
        Sprite.Paint(After, 512, () => Washed(isBefore: false));
        Sprite.Paint(Bath, 512, () => Group("", 0, 0, 560, 560,
            Friend("bear", 0, Pose.Cheer, .95f, -270),
            Pic("🛁", 0, -90, 560),
            Pic("rubber-duck", 150, 40, 120)));
        Sprite.Paint(Asleep,
            512,
            () => Group("", 0, 0, 560, 560, Friend("panda", 0, Pose.Read, 1.05f, -270).Feels(Feeling.Asleep), Pic("💤", 190, 200, 140)));
        Sprite.Paint(Hands, 512, () => Group("", 0, 0, 520, 520,
            Pic("👐🏻", 0, -40, 440),
            Pic("🫧", -130, 130, 200),
            Pic("🧼", 60, -60, 210),
            Pic("🫧", 150, 130, 160)));
        Sprite.Paint(Goodbye,
            512,
            () => Group("", 0, 0, 560, 560, Friend("mei", -120, Pose.Wave, .95f, -260), Friend("grandma", 140, Pose.Wave, .85f, -260)));
    }

    // Before: mud, and a bath to come. After: the bath is over, and he shines.
    static Node Washed(bool isBefore) => Group("", 0, 0, 580, 580,
    [
        Flat("ground", 0, 0, 580, 580, isBefore ? "#E8C9A6" : "#BFE9FF", 70),
        Pic("🦊", isBefore ? -70 : 70, 80, 390),
        .. (isBefore ? new[] { (-150, 100, 90), (20, 40, 74), (-60, 185, 66), (-100, -10, 60), (60, 140, 50) } : []).Select(mud =>
            Pill("mud", mud.Item1, mud.Item2, mud.Item3, mud.Item3 * .8f, "#6B4632")),
        .. (isBefore ? [] : new[] { (-190, 190, 130), (225, 210, 110), (240, -40, 90) }).Select(star => Pic("✨", star.Item1, star.Item2, star.Item3)),
        Pic("🛁", isBefore ? 140 : -140, -160, 250),
        Group("then", isBefore ? -70 : 70, -190, 130, 110, new Form("M0 34 H54 V6 L100 50 L54 94 V66 H0 Z", Color.Ink) { Touchable = false }),
    ]);

    static Node Card(Sprite picture, float x, float y, float size = 210) =>
        Panel("card", x, y, size, size * 1.1f, Color.White, Pic(picture, 0, 0, size * .8f));

    static readonly Sprite[] day = ["⏰", "🛁", "👕", "🍞", "🪥", "🎒", "🍽️", "🛏️"];

    // Dressed for the street, wherever he is.
    static Node Wrapped(float x, Pose pose, float size = 1.2f, Sprite? holds = null, float y = Ground) =>
        Friend("fox", x, pose, size, y, holds, wears: "🎩").Dressed("#8A5A3C", "#5B4636", shoes: "#3B4A66");

    public Node V1() => Story(
        ([("fox happy", "Good morning, cards! What comes first?")],
            Page(Place.Bedroom,
            [
                .. day.Select((thing, i) => Card(thing, -720 + i * 205, 300, 180)
                    .Moves(-600 + i * 3 % 8 * 190, -190, 2 + i * .12f, .8f)
                    .Turns(i * 37 % 60 - 30, 2 + i * .12f, .8f)),
                Friend("fox", -120, Pose.WakeUp, 1.05f).Does(Pose.Head, 2.6f).Feels(Feeling.Surprised, 2.6f),
                Pic("💨", 640, 60, 220).Comes(1.9f),
            ])),
        ([("fox", "\"Fall asleep.\" All right.")],
            Page(Place.Bedroom,
                Card("🛏️", 420, 110, 400),
                Friend("fox", -330, Pose.Think, 1.2f).Does(Pose.Sleep, 1.6f),
                Pic("💤", -60, 120, 190).Comes(2.2f))),
        ([("fox happy", "That was quick! \"Get dressed.\"")],
            Page(Place.Bedroom,
                Card("👕", 520, 110, 380),
                Friend("fox", -200, Pose.Cheer, 1.25f).Leaves(1.9f),
                Wrapped(-200, Pose.Cheer, 1.25f).Appears(1.9f),
                Pic("🧣", -200, -50, 210).Comes(2.2f))),
        ([("fox", "\"Have a bath.\" Why is my coat so heavy?")],
            Page(Place.Bathroom,
                Wrapped(0, Pose.Shoulders, 1.15f, y: -320).Feels(Feeling.Surprised),
                Pic("🛁", 0, -170, 760),
                Pic("rubber-duck", 230, 20, 150),
                Pic("💦", -330, 60, 190),
                Card("🛁", 700, 200, 280))),
        ([("pip surprised", "Fox! You get dressed after your bath, not before it!"), ("fox", "But the cards say so!")],
            Page(Place.Bathroom,
                Friend("pip", -520, Pose.Point, 1.3f),
                Wrapped(250, Pose.Hold, 1.2f, "🛁"),
                Pic("puddle", 250, -400, 420),
                Pic("💧", 60, -60, 90),
                Pic("💧", 470, -110, 90))),
        ([("fox", "\"Brush your teeth.\" And now toast."), ("fox surprised", "Mmm … mint.")],
            Page(Place.Kitchen,
                Wrapped(-120, Pose.BrushTeeth, 1.2f).Does(Pose.Eat, 2.6f),
                Group("toast", 440, -60, 0, 0,
                    Pic("toast", 0, 0, 360),
                    Pill("foam", 0, 70, 230, 90, "#A8F0C0"),
                    Pill("foam", -60, 20, 110, 80, "#A8F0C0")))),
        ([("fox", "Good night, everybody!")],
            Page(Place.Classroom,
            [
                Friend("owl", -700, Pose.Point, 1.05f).Feels(Feeling.Surprised),
                Friend("mei", -330, Pose.Stand, 1.05f).Feels(Feeling.Surprised),
                .. SideBySide(3, 230).Select((x, i) => Pic("puddle", 560 + x, -350, 190).Comes(2.4f - i * .7f)),
                Wrapped(850, Pose.Wave, 1.15f).Walks(180, .2f),
            ])),
        ([("owl", "Where is your book?"), ("fox proud", "I pack my bag after school.")],
            Page(Place.Classroom,
                Friend("owl", -430, Pose.Hold, 1.25f, holds: "📖"),
                Wrapped(380, Pose.Shoulders),
                Pic("🎒", 720, -230, 260))),
        ([("mei", "First you wake up. After that … Come, let's sort them!")],
            Page(Place.Classroom,
            [
                .. day.Select((thing, i) => Card(thing,
                    MathF.Sin(i * MathF.Tau / 8) * 400,
                    70 + MathF.Cos(i * MathF.Tau / 8) * 270,
                    160).Comes(.3f + i * .4f)),
                Friend("mei", -720, Pose.Point, 1.1f),
                Wrapped(730, Pose.Think, 1.1f),
            ])),
        ([("fox", "I wash my hands before dinner. Am I right?"), ("mei happy", "Yes!")],
            Page(Place.Kitchen,
                Friend("fox", -260, Pose.Wash, 1.2f),
                Pic("🫧", -420, 210, 150),
                Friend("mei", 460, Pose.Hold, 1.2f, holds: "🍝"))),
        ([("fox tired", "After dinner a bath, after the bath a story …")],
            Page(new Backdrop(Place.Bedroom, Mood.Night),
                Friend("fox", 0, Pose.SleepInBed, 1.35f),
                Pic("📖", 330, -290, 190),
                Pic("🌙", -640, 290, 200))),
        ([("fox happy", "After the last card comes the first one: \"Wake up!\"")],
            Page(new Backdrop(Place.Street, Mood.Night),
                Clock(12, 0, -620, 230, 300),
                Friend("fox", 0, Pose.Drum, 1.3f),
                Window("bear", 520, 230, .8f),
                Window("rabbit", 760, -40, 1.6f),
                Window("panda", -640, -130, 2.4f))));

    // A light goes on, and somebody looks out.
    static Node Window(string who, float x, float y, float at) => Panel("window", x, y, 230, 250, "#FFE58A",
        Pic(Role.Of(who).Head, 0, -20, 170),
        Flat("sill", 0, -120, 270, 30, "#8A5A3C", 10)).Comes(at);

    public Node V2() => TellAndAsk(Words, Telling.Book);

    public Node V3() => NameThem(
    [
        Words[2] with { Sentence = "Open one eye, then the other." },
        Words[3] with { Sentence = "The pillow knows all your dreams." },
        Words[4] with { Sentence = "Don't forget behind your ears." },
        Words[0] with { Sentence = "The race begins in a minute." },
        Words[1] with { Sentence = "The race is over. Who has a medal?" },
    ], tells: true);

    public Node V4() => TapTheCard(
    [
        Words[3] with { Question = "Count the sheep: one, two, thr…" },
        Words[4] with { Question = "You go in grey and come out pink." },
        Words[2] with { Question = "Cock-a-doodle-doo! What do we all do?" },
        Words[1] with { Question = "First the rain, then the rainbow. When does it come?" },
        Words[0] with { Question = "Put on your boots, then go out. When do you put them on?" },
    ], at: Staging.WashingLine).Replies(
        "The hens fall asleep when it's dark.",
        "Pigs have a bath in mud.",
        "The farmer must wake up at five.",
        "After the rain there are puddles.",
        "Close the gate before the goats see it!");

    public Node V5() => Song("fox", "raindrops",
        ("I wake up in the morning, and I jump out of bed,",
            Page(Place.Bedroom, Pic("🛏️", 420, -160, 560), Friend("fox", -120, Pose.Jump, 1.25f), Pic("🌞", -640, 280, 240))),
        ("Before I put my socks on, I stand on my head!",
            Page(Place.Bedroom,
                Upright(Friend("fox", 0, Pose.Sleep, 1.15f).Feels(Feeling.Happy)),
                Pic("🧦", -380, -290, 190),
                Friend("mouse", 560, Pose.Laugh, 1.4f))),
        ("I wash my hands before dinner, and before I say hello,",
            Page(Place.Kitchen,
                Together("fox", Pose.ShakeHands, "bear", 0, 1.25f),
                Pic("💧", -20, -160, 90),
                Pic("💧", 50, -220, 70),
                Pic("🫧", -60, 60, 130))),
        ("What do you do after school? I play in the snow!",
            Page(Place.Snow, Friend("fox", -200, Pose.Ski, 1.3f), Pic("💨", 330, -150, 240), Pic("⛄", 680, -180, 330))),
        ("I have a bath with bubbles after tea,",
            Page(Place.Bathroom,
                Friend("fox", 0, Pose.Sing, 1.2f, -250),
                Pic("🛁", 0, -170, 740),
                Pic("🫧", -330, 130, 230),
                Pic("🫧", 340, 210, 200),
                Pic("🍵", 640, -240, 200))),
        ("And then I fall asleep, with my bear on my knee.",
            Page(
                new Backdrop(Place.Bedroom, Mood.Night),
                Friend("fox", -60, Pose.SleepInBed, 1.35f),
                Pic("🧸", -330, 192, 240))));

    // Whoever lies there is turned until he stands on his head.
    static Node Upright(Node who) => Group("upside down", who.Position.X, 0, 0, 0, who.At(0, 0)).Turned(90);

    public Node V6() => Dialogue(
        ("rabbit jumps", "What do you do after school, Panda?", "panda thinks"),
        ("panda eats 🍪", "I have a snack.", "rabbit listens"),
        ("rabbit jumps", "And after that?", "panda thinks"),
        ("panda lies", "After that I have a rest. Eating is hard work.", "rabbit surprised"),
        ("rabbit worried shoulders", "And before dinner?", "panda sitontheground hungry"),
        ("panda hungry useatelescope", "Before dinner I look for the cake.", "🍰 at 0 250 size .6"),
        ("rabbit surprised hold 📝", "Panda, when do you do your homework?", "🍰 goes, panda think"),
        ("panda tired sleep", "After … tomorrow.", "rabbit surprised hold 📝"),
        ("rabbit pointup", "Come! Homework first, snack after.", "panda write, 🍰 comes"));

    public Node V7()
    {
        (string Name, Sprite Picture)[] deeds =
        [
            ("do his homework", Doing("jun", Pose.Write)),
            ("have a bath", "🛁"),
            ("get dressed", "👕"),
            ("read a story", Doing("jun", Pose.Read)),
            ("eat breakfast", "🥣"),
            ("play football", Doing("jun", Pose.Kick)),
            ("pack his bag", "🎒"),
            ("put on pyjamas", Pyjamas),
            ("walk the dog", "🐕"),
        ];
        (string Line, string[] Answer, Node Page)[] asked =
        [
            ("What does he do before school?", ["get dressed", "eat breakfast", "pack his bag"],
                Page(new Backdrop(Place.Street),
                    Pic("🌞", -600, 60, 260),
                    Pic("🚌", 500, -40, 800),
                    Friend("jun", -260, Pose.Run, 1.3f).FacingRight())),
            ("What does he do after school?", ["do his homework", "play football", "walk the dog"],
                Page(Place.Garden, Friend("jun", 200, Pose.Throw, 1.35f, holds: "🎒"), Pic("🎒", -560, -260, 360), Pic("🐕", 650, -220, 330))),
            ("What does he do before he falls asleep?", ["have a bath", "put on pyjamas", "read a story"],
                Page(new Backdrop(Place.Bedroom, Mood.Night), Pic("🌙", -560, 220, 330), Friend("jun", 100, Pose.Mouth, 1.4f).Feels(Feeling.Tired))),
        ];
        const string opening = "My brother does nine things every day. When does he do them?";
        const float size = 216;
        var part = new C7_L20_V7 { initStr = opening, clip = Spoken(opening) };
        part.cards = [.. deeds.Select(d => new Card { _identifier = d.Name, _sprite = d.Picture })];
        part.cardTransList =
            [.. deeds.Zip(InRows(9, 3, size + 22, size + 16, 566, 50)).Select(d => CardNode(d.First.Name, size, size, d.Second.X, d.Second.Y))];
        part.problems = [.. asked.Select(a => Ask(a.Line, string.Join(',', a.Answer)))];
        part.data = [.. asked.Select(a => new C7_L20_V7_Data { q_trans = [.. part.cardTransList.Where(c => a.Answer.Contains(c.Name))] })];
        var photos = PhotoQuiz.Photos([.. asked.Select(a => a.Page)], -330, 50, 1000);
        part.img = photos["photos"];
        return On(Place.Street, Scene(part, [photos, .. part.cardTransList]));
    }

    public Node V8()
    {
        (string Name, Sprite Picture)[] deeds =
        [
            ("wash hands", Hands),
            ("have a bath", PictureOf("have a bath")),
            ("wake up", PictureOf("wake up")),
            ("fall asleep", PictureOf("fall asleep")),
            ("get dressed", "👕"),
            ("brush teeth", "🪥"),
            ("put on boots", "rubber-boots"),
            ("say goodbye", Goodbye),
        ];
        (string Line, string Answer, string Right, string Wrong, Node Page)[] asked =
        [
            ("What must he do before dinner?", "wash hands",
                "Yes, he washes his hands before dinner.", "Look at his hands! He washes them first.",
                Page(Place.Kitchen,
                    Friend("bear", -120, Pose.Cheer, 1.45f).Feels(Feeling.Hungry),
                    Mud(-330, 290),
                    Mud(95, 290),
                    Pic("🍝", 520, -200, 360))),
            ("It's seven. What does she do now?", "wake up",
                "Right, she wakes up before the sun.", "Rrring! She wakes up.",
                Page(Place.Bedroom, Friend("pip", -200, Pose.SleepInBed, 1.7f), Pic("⏰", 600, 60, 400))),
            ("What does he do after the football match?", "have a bath",
                "Yes, and the water is brown after it.", "He is dirty from head to foot. He has a bath.",
                Page(Place.Street,
                    Friend("fox", 0, Pose.Stand, 1.5f).Dressed("#6B4632", "#6B4632", shoes: "#4B3220").Feels(Feeling.Happy),
                    Mud(-120, 230),
                    Mud(110, 120),
                    Mud(30, 330),
                    Pic("⚽", 470, -230, 280))),
            ("What does he do after the first page?", "fall asleep",
                "Yes. Good night, Panda!", "Look at his eyes. He falls asleep.",
                Page(
                    new Backdrop(Place.Bedroom, Mood.Night),
                    Friend("panda", -160, Pose.Sit, 1.3f).Feels(Feeling.Tired),
                    Pic("📖", 440, -220, 360),
                    Pic("🌙", 640, 260, 260))),
            ("She wears pyjamas. What must she do before school?", "get dressed",
                "Right! It's too cold for pyjamas.", "Not in pyjamas, Mouse! She gets dressed.",
                Page(Place.Snow, Friend("mouse", 0, Pose.OpenADoor, 2.1f).Dressed("#9CC8FF", "#9CC8FF"), Pic("❄️", 600, 230, 260))),
            ("What does he do after the chocolate?", "brush teeth",
                "Yes, and now they shine.", "His teeth are brown. He brushes them.",
                Page(Place.Party, Friend("zarir", -160, Pose.Laugh, 1.5f), Pic("🍫", 460, -20, 460), Pic("brown-tooth", -680, 190, 290))),
            ("What must she do before she jumps in?", "put on boots",
                "Splash! Dry feet and a happy rabbit.", "Her socks get wet! She puts on her boots.",
                Page(new Backdrop(Place.Park, Mood.Rain), Friend("rabbit", -280, Pose.Think, 1.5f).FacingRight(), Pic("puddle", 430, -260, 700))),
            ("What does she do before she leaves?", "say goodbye",
                "Bye-bye, Grandma!", "She can't just go. She says goodbye.",
                Page(Place.LivingRoom, Friend("mei", 420, Pose.OpenADoor, 1.35f).FacingRight(), Friend("grandma", -420, Pose.Wave, 1.35f))),
            ("And before he eats?", "wash hands",
                "Of course. Kittens are sweet, but not clean.", "First the kitten, then the soap. He washes his hands.",
                Page(Place.Kitchen, Friend("jun", -200, Pose.Hold, 1.45f, holds: "🐈"), Pic("🍲", 480, -180, 420))),
            ("What does she do after a long, long day?", "fall asleep",
                "Yes. Two steps are a lot for a snail.", "She's so tired! She falls asleep.",
                Page(
                    new Backdrop(Place.Meadow, Mood.Night),
                    Pic("pillow", 0, -230, 760),
                    Friend("snail", 0, size: 2.6f, y: -200),
                    Pic("⭐", 560, 300, 190))),
        ];
        var part = new C7_L20_V8
        {
            problems = [.. asked.Select(a => Ask(a.Line, a.Answer))],
            data = [.. asked.Select(a => new C7_L20_V8_Data
            {
                rightStr = a.Right,
                rightClip = Spoken(a.Right),
                wrongStr = a.Wrong,
                wrongClip = Spoken(a.Wrong),
            })],
        };
        var photos = PhotoQuiz.Photos([.. asked.Select(a => a.Page)], -20, 40, 900);
        part.img = photos["photos"];
        var bubble = new Shape { Color = "#F4FCFF", Bottom = "#C6EAFF", Radius = 84, Border = 8, BorderColor = "#8FD3FF" };
        return WithCounter(
            On(Place.Bathroom,
                Scene(part, [photos, .. PhotoQuiz.Cards(part, deeds, bubble, beside: 2)])),
            part, Grows.Ship);
    }

    static Node Mud(float x, float y) => Pill("mud", x, y, 110, 84, "#4B3220");
}
