using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>Fox's day hangs on the wall, card by card, until the wind comes. Now he has his bath in his coat.</summary>
public sealed partial class C7_L20 : Lesson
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

    public override Phrase[] Phrases => [("I wash my hands before dinner.", "doing/jun/Wash"), ("What do you do after school?", "🎒")];

    public override Phrase[] Tale => ["Fox does everything in the wrong order.",  "He gets dressed, and after that he has a bath!"];

    const string
        Before = "fox before his bath", After = "fox after his bath", Bath = "bear in the bath", Asleep = "panda asleep over his book",
        Pyjamas = "pyjamas", Hands = "hands with foam", Goodbye = "grandma waves goodbye";

    static readonly Sprite wakeUp = Doing("mouse", Pose.WakeUp);

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint("mud on a nose", 256, () => Group("", 0, 0, 260, 260, Mud(-60, 30), Mud(50, 60), Mud(20, -50)));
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

    // The golden half is meant.
    static Node Washed(bool isBefore) => Group("", 0, 0, 580, 580,
        Flat("ground", 0, 0, 580, 580, "#FFF6E3", 60),
        Flat("before", -146, 0, 270, 540, isBefore ? "#FFC93C" : "#E4E9F2", 40), Flat("after", 146, 0, 270, 540, isBefore ? "#E4E9F2" : "#FFC93C", 40),
        Pic("🦊", -146, 60, 250), Pic("mud on a nose", -146, 40, 170), Pic("🦊", 146, 60, 250), Pic("✨", 220, 190, 110), Pic("🛁", 0, -170, 230));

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
                Friend("fox", -120, Pose.WakeUp, .85f, -100).Floating().Does(Pose.Head, 2.6f).Feels(Feeling.Surprised, 2.6f),
                Pic("💨", 640, 60, 220).Comes(1.9f),
            ])),
        ([("fox", "\"Fall asleep.\" All right.")],
            Page(Place.Bedroom,
                Card("🛏️", 640, 130, 360),
                Friend("fox", -200, Pose.SleepInBed, 1.3f))),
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
                Table(480, Ground, 520, 240),
                Group("toast", 480, 40, 0, 0,
                    Pic("toast", 0, 0, 300).Floating(),
                    Pill("foam", 0, 60, 190, 76, "#A8F0C0"),
                    Pill("foam", -50, 18, 92, 66, "#A8F0C0")))),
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

    public Node V5() => Song("fox", "raindrops",
        ("I wake up in the morning, and I jump out of bed,",
            Page(Place.Bedroom, Pic("🛏️", 420, -160, 560), Friend("fox", -120, Pose.Jump, 1.25f), Pic("🌞", -640, 280, 240))),
        ("Before I put my socks on, I stand on my head!",
            Page(Place.Bedroom,
                Upright(Friend("fox", 0, Pose.Sleep, 1.15f).Wears(Clothes.Barefoot).Feels(Feeling.Happy)),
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
                Habits.InTheBath("fox", 0, -260, 1.15f, Feeling.Sings),
                Pic("🍵", 640, -240, 200))),
        ("And then I fall asleep, with my bear on my knee.",
            Page(
                new Backdrop(Place.Bedroom, Mood.Night),
                Friend("fox", -60, Pose.SleepInBed, 1.35f),
                Pic("🧸", -330, 192, 240))));

    // Whoever lies there is turned until he stands on his head.
    static Node Upright(Node who) => Group("upside down", who.Position.X, 0, 0, 0, who.At(0, 0)).Turned(90);

    public Node V7()
    {
        (string Name, Sprite Picture)[] deeds =
        [
            ("do his homework", "📝"),
            ("have a bath", "🛁"),
            ("get dressed", "👕"),
            ("read a story", "📖"),
            ("eat breakfast", "🥣"),
            ("walk the dog", "🐕"),
            ("pack his bag", "🎒"),
            ("put on pyjamas", Pyjamas),
            ("play football", "⚽"),
        ];
        (string Line, string[] Answer, Node Page)[] asked =
        [
            ("What does he do before school?", ["get dressed", "eat breakfast", "pack his bag"],
                Page(new Backdrop(Place.Street),
                    Pic("🌞", -500, 390, 230).Floating(),
                    Pic("🚌", -60, 20, 640),
                    Friend("jun", -640, Pose.Run, 1.1f).FacingRight())),
            ("What does he do after school?", ["do his homework", "play football", "walk the dog"],
                Page(Place.Garden, Friend("jun", -560, Pose.Throw, 1.2f, holds: "🎒").FacingRight(), Friend("🐕", -60, Pose.Cheer, 1.1f))),
            ("What does he do before he falls asleep?", ["have a bath", "put on pyjamas", "read a story"],
                Page(new Backdrop(Place.Bedroom, Mood.Night), Pic("🛏️", -60, -120, 560), Friend("jun", -600, Pose.Mouth, 1.2f).Feels(Feeling.Tired))),
        ];
        const string opening = "My brother does nine things every day. When does he do them?";
        const float size = 296;
        var part = new C7_L20_V7 { initStr = opening, clip = Spoken(opening) };
        part.cards = [.. deeds.Select(d => new Card { _identifier = d.Name, _sprite = d.Picture })];
        part.cardTransList =
            [.. deeds.Select((d, i) => CardNode(d.Name, size, size * .94f, i % 2 == 0 ? 480 : 790, 330 - i / 2 % 3 * 292))];
        part.problems = [.. asked.Select(a => Ask(a.Line, string.Join(',', a.Answer)))];
        part.data = [.. asked.Select(a => new C7_L20_V7_Data { q_trans = [.. part.cardTransList.Where(c => a.Answer.Contains(c.Name))] })];
        var photos = AllOver([.. asked.Select(a => a.Page)]);
        part.img = photos["photos"];
        // Jun does what is found, and Fox does it, too: in his hat and coat.
        static Node Both(Place place, Mood hour, Pose pose, Sprite? holds = null) => View(new(place, hour), 1.3f, 100, 40, Friend("jun", -660, pose, 1.15f, -400, holds), Wrapped(-140, pose, 1.1f, holds, -400).Feels(Feeling.Proud));
        Node[] done =
        [
            Both(Place.Room, Mood.Day, Pose.Write),
            View(new(Place.Bathroom), 1.3f, 100, 40, Friend("jun", -560, Pose.Cheer, .95f, -260).Wears(Clothes.Bathing).Floating(), Wrapped(-200, Pose.Shoulders, .9f, y: -260).Floating(), Pic("🛁", -370, -170, 900), Pic("🫧", -760, 230, 260).Floating()),
            Both(Place.Bedroom, Mood.Day, Pose.Hold, "👕"),
            Both(Place.Bedroom, Mood.Night, Pose.Read),
            Both(Place.Kitchen, Mood.Day, Pose.Eat, "🥣"),
            View(new(Place.Park), 1.3f, 100, 40, Friend("jun", -700, Pose.Walk, 1.1f, -400).FacingRight(), Friend("🐕", -330, Pose.Run, 1.1f, -400).FacingRight(), Wrapped(120, Pose.Run, 1.05f, y: -400).FacingRight().Feels(Feeling.Scared)),
            Both(Place.Room, Mood.Day, Pose.Hold, "🎒"),
            View(new(Place.Bedroom, Mood.Night), 1.3f, 100, 40, Friend("jun", -660, Pose.WakeUp, 1.15f, -400).Wears(Clothes.Pyjamas), Wrapped(-140, Pose.WakeUp, 1.1f, y: -400)),
            Both(Place.Garden, Mood.Day, Pose.Kick, "⚽"),
        ];
        Node[] seen = [.. done.Select(page => Later(AsOne(Photo(page, 0, 0, World.Width)).Leaves(3)))];
        foreach (var (card, page) in part.cardTransList.Zip(seen)) card["right"].Add(new ComesAlive { Does = page });
        var acted = AsOne(seen);
        acted.Touchable = false;
        return On(Place.Street, Scene(part, [photos, acted, FewAtOnce.Of(part.cardTransList, atOnce: 6), .. part.cardTransList]));
    }

    /// <summary>Pages that take turns with the questions, behind the cards.</summary>
    static Node AllOver(IReadOnlyList<Node> pages) => Group("frame", 0, 0, 0, 0, Group("photos", 0, 0, World.Width, World.Height, pages.Select((page, i) => i == 0 ? page : Later(page))));

    static Node Mud(float x, float y) => Pill("mud", x, y, 110, 84, "#4B3220");
}
