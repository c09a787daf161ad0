using System.Runtime.CompilerServices;
using SkiaSharp;
using static Kestova.Camps.C12_L20;
using static Kestova.Camps.OwnAnswersScenes;
using static Kestova.Lessons.HappensWithWords;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>
/// Twelve animals cross the river, and the smallest comes first, on the head of the strongest.
/// The cat comes too late, and only Mouse asks her why.
/// </summary>
public sealed partial class C12_L23 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The great race", "🐉");

    public override Place[] Places =>
    [
        Place.River,
        Place.Park,
        Place.Garden,
        Place.River,
        Place.Castle,
        Place.Farm,
        Place.LivingRoom,
        Place.River,
        Place.River,
    ];

    public override string[] Hosts => ["owl", "rabbit", "grandpa", "zarir", "owl", "mei", "mouse", "pip", "fox"];

    public override Word[] Words =>
    [
        new("zodiac year", "🐲"),
        new("rat", Rat),
        new("ox", Ox),
        new("starting line", "🏁"),
        new("cheer", Cheer),
        new("boo", Boo),
        new("cheat", Cheat),
    ];

    public override Phrase[] Phrases => ["Who came first?", "The rat jumped off the ox's back.", "I was born in the Year of the Dragon."];

    public override Phrase[] Tale => ["Twelve animals race across the river, and each gets a year.", "The cat sleeps too long and is angry to this day."];

    const string Cat = "🐱", Rat = "🐀", Ox = "🐂", Pig = "🐷", Dragon = "🐉";

    const string Cheer = "cheering crowd",
    Boo = "booing crowd",
    Cheat = "scooter under a coat",
    Bitten = "map with a bite in it",
    Log = "rabbit on a log",
    Snake = "snake on a horse's foot",
        Team = "rat on an ox";

    static readonly string[] animals = [Rat, Ox, "🐅", "🐇", Dragon, "🐍", "🐎", "🐐", "🐒", "🐓", "🐕", "🐖"];

    static Node Wheel(int shines, float size)
    {
        Vector2 At(int i, float far) => new(far * MathF.Sin(i * MathF.Tau / 12), far * MathF.Cos(i * MathF.Tau / 12));
        var at = At(shines, .38f * size);
        return Group("wheel", 0, 0, size, size,
        [
            Oval(0, 0, size, size, "#FFD76A", "#F2A93B"),
            Oval(0, 0, size * .94f, size * .94f, "#FFF9E8"),
            Oval(at.X, at.Y, size * .21f, size * .21f, "#FFE27A").Edged(size * .012f, "#E5484D"),
            .. animals.Select((animal, i) => Pic(animal, At(i, .38f * size).X, At(i, .38f * size).Y, size * .19f)),
            // Whose year it is.
            Pic(animals[shines], 0, 0, size * .44f),
        ]);
    }

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Cheer, () =>
        [
                .. new[] { "panda", "fox", "rabbit" }.Select((who, i) => Friend(who, -190 + i * 190, Pose.Cheer, .72f, -110)),
                .. new[] { "mei", "jun" }.Select((who, i) => Friend(who, -100 + i * 200, Pose.Cheer, .8f, -290)),
            ]);
        Sprite.Paint(Boo, () =>
        [
            Friend("fox", -170, Pose.Shout, .95f, -290).Feels(Feeling.Angry),
            Friend("rabbit", 170, Pose.Shout, .95f, -290).Feels(Feeling.Angry),
            Pic("👎", 0, 190, 230),
        ]);
        Sprite.Paint(Cheat, () => [Pic("🧥", -190, 60, 330).Turned(35), Pic("🛴", 30, -90, 480), Friend("zarir", -30, Pose.Hold, 1, -200)]);
        Sprite.Paint(Bitten, 512, canvas =>
        {
            using var gone = new SKPaint { IsAntialias = true, BlendMode = SKBlendMode.Clear };
            canvas.SaveLayer();
            ((Sprite)"🗺️").Paint(canvas, SKRect.Create(0, 0, 512, 512));
            foreach (var (x, y, far) in new[] { (300, 84, 62), (380, 110, 66), (440, 170, 60) }) canvas.DrawCircle(x, y, far, gone);
            canvas.Restore();
        });
        Sprite.Paint(Log, () => [Pic("🪵", 0, -170, 480), Pic("🐇", 0, 60, 380), Pic("🌊", 200, -230, 200)]);
        Sprite.Paint(Snake, () => [Pic("🐎", 0, 40, 560), Pic("🐍", -120, -190, 190)]);
        Sprite.Paint(Team, () => [Pic(Ox, 0, -70, 540), Pic(Rat, -84, 172, 200)]);
    }

    static Node Water(params IEnumerable<IPiece?> with) => Page(Place.River, with);

    public Node V1() => By(new C12_L23_V1(), () => Story(
        ([("owl proud", "Twelve years need twelve names! Who crosses the river first?")],
            View(Place.River, 1.2f, Mood.Day, [King(-780, Pose.Point, 1, -400), .. Runners(215, 236, 345)])),
        ([("🐱", "Wake me up early, please. We're friends!"), (Rat, "Of course.")],
            Page(
                new Backdrop(Place.Bedroom, Mood.Evening),
                Friend(Cat, -330, Pose.Wave, 1.3f),
                Pic(Rat, 330, -180, 360),
                Pic("clock 5:00", 640, 230, 240))),
        ([(Rat, "Sweet dreams!")],
            Page(
                new Backdrop(Place.Bedroom, Mood.Night),
                Pic("sleeping-cat", -300, -150, 460),
                Pic("💤", -60, 120, 190),
                Pic("🚪", 620, 0, 680),
                Pic(Rat, 180, -210, 300).Moves(480, -210, .6f, 2),
                Pic("👞", 300, -60, 110).Moves(600, -60, .6f, 2))),
        ([("owl", "Ready, steady, go!")],
            Swim([.. new[] { "🐖", "🐅", Ox, "🐎", "🐕" }.Select((who, i) => Pic(who, -770 + i * 385, 10 + i % 2 * 50, 560).Mirrored().Floating().Bobs(20, 40, .1f + i * .1f, .5f).Bobs(40, 30, 1.3f + i * .1f, .5f))])),
        ([(Ox, "I'm slow, but I never stop.")],
            Swim(Pic(Ox, -330, -20, 760).Mirrored().Floating().Moves(60, -20, .3f, 4))),
        ([(Rat, "What beautiful ears you have! May I sit between them?")],
            Water(Pic(Ox, 260, -70, 620), Pic(Rat, -420, -190, 400).Mirrored())),
        ([(Ox, "We're nearly there. Can you see the finish?")],
            Swim(Finish(700, -40, 330), Pic(Team, -330, 30, 820).Mirrored().Floating().Moves(0, 30, .3f, 3))),
        ([(Rat, "Yes, and thank you for the taxi!")],
            Water(Finish(600, -390, 520), Pic(Ox, -300, -70, 640).Mirrored(), Pic(Rat, -210, 250, 250).Mirrored().Moves(200, 330, .3f, .6f).Moves(600, -240, .9f, .6f))),
        ([("owl", "Who came first? The rat! And the ox is second.")],
            Page(Place.Castle,
                King(-560, Pose.Write, 1.2f),
                Box(60, -300, 460, 150, 20, "#FFD76A", "#F2A93B"), Box(520, -250, 400, 250, 20, "#FFD76A", "#F2A93B"),
                Text("2", 120, 60, -300, 200, weight: 800), Text("1", 150, 520, -250, 200, weight: 800),
                Pic(Ox, 60, 0, 480).Floating(), Pic(Rat, 520, 20, 330).Floating())),
        ([(Dragon, "I'm fifth. A village needed rain on the way.")],
            Water(Pic(Dragon, 360, 330, 620).Moves(300, 60, .2f, 1.4f), Pic("🌧️", -680, 330, 260), Pic(Log, -420, -130, 430))),
        ([("🐷 yummy", "I'm twelfth. Is there a prize for the longest lunch?")],
            Water(Friend(Pig, -200, Pose.Eat, 1.4f, holds: "🍜"), Pic("🧺", 320, -210, 330), Pic("🍰", 560, -240, 190))),
        ([("🐱 happy", "Good morning! When do we start?")],
            Water([
                Friend(Cat, -420, Pose.WakeUp, 1.3f),
                Cord("#8A5F4B", 8, new(-60, 330), new(930, 330)), .. SideBySide(6, 165).Select(x => Pic("🏅", 430 + x, 250, 190).Floating()),
                Friend(Pig, 680, Pose.Eat, .9f, holds: "🍰"),
            ])),
        ([("owl", "The cat didn't get a year, and she's angry to this day."), ("owl", "That's why no cat says good morning to a rat.")],
            Page(Place.Castle,
                King(-620, Pose.Read, 1.2f),
                Friend(Cat, 20, Pose.Run, 1.2f).Feels(Feeling.Angry).Moves(1500, Ground, 5.2f, 3),
                Pic(Rat, 520, -230, 260).Moves(1500, -230, 4.6f, 2))))).SpeakingAnimals();

    // Two rows, and the second one stands on a bank behind the first.
    static IEnumerable<Node> Runners(float x, float step, float size) =>
    [
        Oval(x, -395 + size * .42f, step * 7.2f, size * 1.5f, "#A6D873", "#7DBB52"),
        .. animals.Skip(6).Select((animal, i) => Pic(animal, x + (i - 2.4f) * step, -395 + size * 1.52f, size * .92f).Floating()),
        .. animals.Take(6).Select((animal, i) => Pic(animal, x + (i - 2.6f) * step, -395 + size / 2, size)),
    ];

    // Over to the other bank. Their legs are seen through the waves.
    static Node Swim(params IEnumerable<IPiece?> with) => Page(Place.Sea,
    [
        Oval(-620, -50, 1500, 190, "#A6D873", "#6FAF4A"), Oval(560, -50, 1700, 230, "#B4E07F", "#79B850"),
        .. new[] { -860, -560, 330, 900 }.Select((x, i) => Pic("scenery/linden", x, 130, 230 + i * 20).Floating()),
        .. with,
        Deep(-110),
    ]);

    // Only heads and backs are seen above it.
    static Node Deep(float top) => AsOne(
        Flat("water", 0, top - 410, 1980, 720, "#58B6EE", 0),
        AsOne(new[] { -880f, 880 }.Select((x, i) => Pic("💦", x, top, 190).Floating().Bobs(0, 60, .1f + i * .15f).Bobs(0, 60, 1.2f + i * .15f))));

    // A banner between two posts.
    static Node Finish(float x, float y, float width) => Group("finish", x, y, 0, 0,
    [
        .. new[] { -.5f, .5f }.Select(side => Box(side * 600, 330, 40, 660, 16, "#FF7A6B", "#C93A3A")),
        Box(0, 560, 700, 230, 16, Color.White, "#E6EBF5"),
        .. Enumerable.Range(0, 28).Select(i => Flat("check", (i % 14 - 6.5f) * 49, i < 14 ? (i % 2 == 0 ? 656 : 636) : i % 2 == 0 ? 484 : 464, 49, 20, "#2B3350", 0)),
        Text("Finish", 130, 0, 560, 600, color: "#D9382F", weight: 800),
    ]).Sized(width / 640);

    public Node V2() => TrueOrFalse(new C12_L23_V2(), Place.Park, "rabbit",
        ("Zarir used a scooter. Is that true or false?", true, "True! But then he ran on his own two feet.", "Look under his coat!",
            View(Place.Park, 1.5f, Mood.Day, Stranger(-160, 1.1f), Friend("rabbit", -700, Pose.Think, 1, -400)),
            View(Place.Park, 1.5f, Mood.Day, Friend("zarir", -130, Pose.Run, 1.2f, -400), Pic("🛴", -560, -200, 380), Pic("🧥", -800, -290, 260))),
        ("Everybody booed in the end. Is that true or false?", false, "False! They cheered. Only the old crow said boo.", "Listen: hooray!",
            View(Place.Park, 1.3f, Mood.Day, Friend("zarir", -160, Pose.Head, 1.1f, -400).Feels(Feeling.Shy), Friend("rabbit", -680, Pose.Listen, 1, -400)),
            View(Place.Park, 1.3f, Mood.Evening, Friend("fox", -740, Pose.Cheer, .95f, -400), Friend("bear", -390, Pose.Cheer, .95f, -400), Friend("zarir", -30, Pose.Cheer, 1, -400), Friend("panda", 320, Pose.Cheer, .95f, -400), Pic("🐦‍⬛", -400, 380, 230).Floating())))
        .After(
            ([
                ("rabbit", "It was quiet on the starting line of the school race."),
                ("rabbit", "Fox was tying his shoes, and Bear was eating the map."),
                ("rabbit worried", "Then somebody came nearer."),
            ],
                Page(Place.Park,
                    Box(0, -340, 1960, 40, 0, Color.White),
                    Friend("fox", -560, Pose.Toes, 1.15f),
                    Friend("bear", -60, Pose.Hold, 1.25f, holds: Bitten).Feels(Feeling.Yummy),
                    Friend("rabbit", 470, Pose.Listen, 1.15f).Sounds("fx:knock", 8))),
            ([
                ("rabbit", "He was taller than the teacher."),
                ("rabbit", "He wore a long coat, and something was humming under it."),
                ("rabbit scared", "He came nearer and nearer!"),
            ],
                Page(Place.Park,
                    Friend("owl", -640, Pose.Mouth, 1).Looks(8, 6), Stranger(240, 1.05f, Ground))),
            ([
                ("rabbit", "The race began, and the stranger didn't run."),
                ("rabbit surprised", "He rolled! The wind opened his coat, and there stood Zarir on a scooter."),
                ("fox angry", "Cheat! Cheat! Boo!"),
            ],
                Page(Place.Park,
                    Stranger(-420, 1.05f, Ground).Moves(-60, Ground, .3f, 4).Leaves(4.3f), Pic(Cheat, -60, 0, 800).Floating().Appears(4.3f).Moves(60, 0, 4.3f, 2),
                    Friend("fox", 700, Pose.Shout, 1.15f).Feels(Feeling.Angry),
                    Pic("🍃", -700, -120, 170).Floating().Moves(330, -250, .2f, 4))),
            ([
                ("rabbit", "Zarir stopped, very red."),
                ("rabbit", "He carried the scooter back and started again, on his own two feet."),
                ("rabbit happy", "Then everybody began to cheer, and only one old crow booed."),
            ],
                Page(Place.Park,
                    Pic("🛴", -190, -210, 300).Moves(-1200, -210, 2.4f, 1.6f),
                    Friend("zarir", -560, Pose.Head, 1.2f).Feels(Feeling.Shy).Does(Pose.Run, 3.4f).Walks(-60, 4),
                    Friend("panda", 250, Pose.Cheer, .85f).Comes(6), Friend("mei", 540, Pose.Cheer, .9f).Comes(6.2f), Friend("owl", 830, Pose.Cheer, .85f).Comes(6.4f),
                    Pic("🐦‍⬛", 300, 330, 230).Floating().Comes(8))));

    // In a coat that reaches the ground, nearly: there are wheels below it.
    static Node Stranger(float x, float size, float y = -400) => Group("stranger", x, y, 0, 0,
        Oval(-130, 34, 74, 74, "#2B3350").Edged(14, "#5C8FE8"), Oval(130, 34, 74, 74, "#2B3350").Edged(14, "#5C8FE8"),
        Friend("zarir", 0, Pose.Stand, .95f, 170, wears: "top hat").Dressed(shirt: "#5A74C8").Looks(0),
        Cut("M -110 -390 Q 0 -340 110 -390 L 210 -50 Q 0 -20 -210 -50 Z", 20, "#6C86D6", "#4460B0"), Stroke("M 0 -350 V -50", 8, "#344A8C"),
        Oval(30, 290, 28, 28, "#FFD76A"), Oval(30, 210, 28, 28, "#FFD76A"), Oval(30, 130, 28, 28, "#FFD76A")).Sized(size);

    static Node Wheels(int shines, params IEnumerable<IPiece?> with) => Page(Place.Garden, [Wheel(shines, 820).At(510, 80), .. with]);

    public Node V3() => TrueOrFalse(new C12_L23_V3(), Place.Garden, "grandpa",
        ("There are twelve zodiac years.", true, "Right, one for each animal.", "Count the animals on the wheel.",
            View(Place.Garden, 1.4f, Mood.Day, Wheel(4, 860).At(-200, 40)), View(Place.Garden, 1.4f, Mood.Day, [.. Runners(-210, 205, 250)])),
        ("Grandpa was born in the Year of the Rat.", false, "No, I'm a dragon, and I love hot soup.", "Think of my hot breath.",
            View(Place.Kitchen, 1.5f, Mood.Day, Friend("grandpa", -500, Pose.Think, 1.2f, -400), Pic(Rat, 100, -180, 430)),
            View(Place.Kitchen, 1.5f, Mood.Day, Friend("grandpa", -500, Pose.Eat, 1.2f, -400, "soup"), Friend("🐉", 120, Pose.Cheer, 1.2f, -400))),
        ("After the pig the rat comes again.", true, "Round and round it goes.", "It's a wheel, and it never stops.",
            View(Place.Garden, 1.6f, Mood.Evening, Pic("🐖", -560, -130, 520), Pic("❓", 120, 0, 330).Floating()),
            View(Place.Garden, 1.6f, Mood.Evening, Pic("🐖", -560, -130, 520), Pic(Rat, -60, -200, 420).Moves(160, -200, .2f, 1))),
        ("Mei wants to be a pig on Mondays.", false, "On Mondays she's a dragon.", "When do you have breakfast in bed?",
            View(Place.Bedroom, 1.5f, Mood.Day, Friend("mei", -480, Pose.Think, 1.25f, -400), Pic("🐖", 130, -170, 460)),
            View(Place.Bedroom, 1.5f, Mood.Day, Friend("🐉", -160, Pose.Cheer, 1.4f, -400), Friend("mei", -640, Pose.Cheer, 1.15f, -400))),
        ("The cat has a year, too.", false, "She was asleep. Shh, don't remind her!", "Who woke up too late?",
            View(Place.LivingRoom, 1.6f, Mood.Day, Friend(Cat, -200, Pose.Hold, 1.3f, -400, "📅")),
            View(Place.LivingRoom, 1.9f, Mood.Night, Pic("sleeping-cat", -200, -90, 860), Pic("💤", 230, 260, 230).Floating())))
        .After(
            ([("mei", "Grandpa, what's a zodiac year?")],
                Page(Place.Garden, Friend("mei", -300, Pose.Hold, 1.35f, holds: "📅"), Friend("grandpa", 420, Pose.Dig, 1.2f))),
            ([("grandpa", "It's a year with an animal's name. There are twelve of them.")], Wheels(0, Friend("grandpa", -420, Pose.Dig, 1.25f))),
            ([("mei surprised", "Do they bite?")], Page(Place.Garden, Friend("mei", -260, Pose.Point, 1.35f).FacingRight(), Friend("🐅", 330, Pose.Sit, 1.5f))),
            ([("grandpa laughs", "Only the Year of the Tiger, a little.")], Wheels(2, Friend("grandpa", -420, Pose.Laugh, 1.3f))),
            ([("mei", "And after twelve years?")], Wheels(11, Friend("mei", -420, Pose.PointUp, 1.35f))),
            ([("grandpa", "Then the rat comes again, and he's never late.")],
                Wheels(0, Friend("grandpa", -460, Pose.Point, 1.25f), Pic(Rat, -60, -260, 200))),
            ([("mei", "Which one is yours?")],
                Page(Place.Museum, Friend("mei", -420, Pose.PointUp, 1.3f), Friend("grandpa", 300, Pose.Think, 1.25f))),
            ([("grandpa proud", "I was born in the Year of the Dragon!")],
                Page(Place.Museum,
                    Friend("grandpa", -360, Pose.Cheer, 1.3f),
                    Panel("picture", 420, 110, 640, 560, "#FFF1C9", Pic(Dragon, 0, 0, 500)))),
            ([("mei", "That's why you like hot soup.")],
                Page(Place.Museum, Friend("mei", -320, Pose.Laugh, 1.35f), Pic("soup", 340, -120, 440), Pic("🔥", 340, -330, 150))),
            ([("grandpa", "And why your grandma takes me with her to light the oven.")],
                Page(Place.Kitchen,
                    // Out of his mouth and into the oven.
                    Friend("grandpa", -560, Pose.Shout, 1.25f).FacingRight(),
                    Pic("oven", 190, -130, 560),
                    AsOne(Enumerable.Range(0, 5).Select(i => Pic("🔥", -370 + i * 105, 10 - i * 34, 110 + i * 34).Turned(-90).Floating().Comes(.8f + i * .12f))),
                    Friend("grandma", 690, Pose.Clap, 1.2f))),
            ([("mei", "Who was born with the rabbit?")], Wheels(3, Friend("mei", -420, Pose.Point, 1.35f))),
            ([("grandpa", "Your teacher. Have you seen her run for the bus?")],
                Page(Place.Street, Friend("owl", -560, Pose.Run, 1.25f).Walks(0, .5f), Pic("🚌", 640, -60, 620))),
            ([("mei happy", "And Jun is a dog! He always finds my biscuits.")],
                Page(Place.Street,
                    Friend("jun", -360, Pose.Nose, 1.3f),
                    Pic("🐕", 60, -190, 340),
                    Pic("🍪", 340, -240, 200),
                    Friend("mei", 680, Pose.Laugh, 1.1f))),
            ([("grandpa", "The zodiac is an old story. You decide who you are.")],
                Page(Place.Garden, Friend("grandpa", -260, Pose.Kneel, 1.3f), Friend("mei", 300, Pose.Listen, 1.25f))),
            ([("mei", "Then I'll be a dragon on Mondays.")], Page(Place.Garden, Friend("mei", -260, Pose.Cheer, 1.4f), Pic(Dragon, 400, 60, 620))),
            ([("grandpa", "And on Sundays?")], Page(Place.Garden, Friend("grandpa", -60, Pose.Bow, 1.4f))),
            ([("mei happy", "A pig, with breakfast in bed!")],
                Page(Place.Bedroom, Pic(Doing("mei", Pose.SleepInBed), -100, -60, 760), Pic("🥞", 520, -160, 300), Pic("🐖", 640, 250, 220))));

    public Node V5()
    {
        (string Name, Sprite Picture)[] cards =
        [
            ("rat", PictureOf("rat")), ("ox", PictureOf("ox")), ("tiger", "🐅"), ("rabbit", "🐇"), ("dragon", Dragon), ("snake", "🐍"), ("horse", "🐎"),
            ("goat", "🐐"), ("monkey", "🐒"), ("cockerel", "🐓"), ("dog", "🐕"), ("pig", "🐖"), ("cat", "sleeping-cat"),
        ];
        var race = LookFirst.ThenBring(new C12_L23_V5(), Place.Castle,
            [
                ("owl", "The rat jumped off the ox's back, so he was first.", Told(Pic(Team, 360, -20, 620), "1")),
                ("owl", "The ox came second, and the tiger was third, wet and proud.", Told(Pic("🐅", 360, -40, 560), "3", Pic("💦", 640, 120, 190))),
                ("owl", "The rabbit was fourth, the dragon fifth.", Told(Pic(Dragon, 480, 40, 560), "5", Pic(Log, 0, -130, 330))),
                ("owl", "The snake hid on the horse's foot. So she was sixth, and the horse came seventh.", Told(Pic(Snake, 360, -20, 640), "6")),
                ("owl", "The goat, the monkey and the cockerel shared a boat. They came in that order.",
                    View(Place.River, 1.3f, Mood.Day, Number("8"), Number("9", 330), Number("10", 640), Group("boat", 300, -60, 0, 0,
                        Pic("🐐", -280, 80, 360).Floating(), Pic("🐒", 0, 90, 340).Floating(), Pic("🐓", 270, 80, 330).Floating(),
                        Cut("M -520 0 H 520 Q 430 190 0 200 Q -430 190 -520 0 Z", 24, "#D9A066", "#8A5A3C").At(0, -20)).Moves(360, -60, .2f, 3), King(-700, Pose.Wave, .95f, -400))),
                ("owl", "The dog played in the water, so he was eleventh.", Told(Pic("🐕", 330, -80, 480), "11", Pic("🌊", 640, -230, 300))),
                ("owl",
                    "The pig had lunch. Twelfth! And the cat had dreams.",
                    Told(Friend(Pig, 160, Pose.Eat, 1.1f, holds: "🍜"), "12", Pic("sleeping-cat", 640, -200, 320))),
            ],
            [.. cards.Select(c => (c.Name, (Sprite?)c.Picture))],
            Stand(new(Place.Castle), "Who came first, second and third?", "A king's welcome for three wet heroes!", ("rat", "1"), ("ox", "2"), ("tiger", "3")),
            Stand(new(Place.River, Mood.Evening), "And now four, five and six!", "Nobody saw the snake until the end.", ("rabbit", "4"), ("dragon", "5"), ("snake", "6")),
            Stand(new(Place.Beach), "Seven, eight and nine, please!", "The goat rowed, and the monkey sang.", ("horse", "7"), ("goat", "8"), ("monkey", "9")),
            Stand(new(Place.Park, Mood.Evening), "Who were the last three?", "Last, and still in the calendar!", ("cockerel", "10"), ("dog", "11"), ("pig", "12")),
            Stand(new(Place.Farm), "Who was where? A pillow, a boat and a horse's foot!",
                "Shh! One of them is still asleep.",
                ("cat", "cushion"),
                ("cockerel", "🛶"),
                ("snake", "🐎")),
            Stand(new(Place.Hills, Mood.Night), "And who had a cloud, a lunch box and an ox's ear?",
                "Now my list is complete.",
                ("rat", Ox),
                ("dragon", "☁️"),
                ("pig", "lunch-box")));
        // The animals wait large before their places.
        const float row = -270, larger = 1.35f;
        foreach (var waiting in race.Children.Select(picture => picture.Child("cards")).OfType<Node>()) (waiting.Zoom, waiting.Position) = (larger, new(170, row * (1 - larger)));
        return race;

        static Node Number(string number, float x = 20) => AsOne(Oval(x, 400, 170, 170, "#FFD76A", "#F2A93B"), Text(number, 110, x, 400, 170, weight: 800));

        Node Told(Node animal, string number, params IEnumerable<IPiece?> more) => Page(Place.Castle,
            [
                King(-620, Pose.Read, 1.15f),
                animal,
                .. more,
                Oval(-230, 250, 200, 200, "#FFD76A", "#F2A93B"),
                Text(number, 130, -230, 250, 190, weight: 800),
            ]);

        // Three places, each with its number or with what belongs to the animal. Every three stand somewhere else.
        Lacking Stand(Backdrop where, string line, string reply, params (string Animal, string Mark)[] places) => new(Landscape(where, 1.4f, 0, 60), King(-740, Pose.Point, 1.05f, -400))
        {
            Asks = ("owl", line),
            Row = -270,
            Others = [cards.Select(c => c.Name).Except(places.Select(p => p.Animal)).ElementAt(places[0].Animal.Length)],
            Answers =
            [
                .. places.Select((p, i) => new Lack(p.Animal, LookFirst.Goal(p.Animal, -260 + i * 480, 130, 460, 480,
                    char.IsDigit(p.Mark[0]) ? Group("stand", 0, 0, 0, 0, Oval(0, -372, 560, 70, "#1B2B4B30"), Box(0, -217 - i * 15, 470, 304 - i * 30, 26, "#FFD76A", "#F2A93B"), Text(p.Mark, 130, 0, -168 - i * 15, 300, weight: 800)) : Group("stand", 0, 0, 0, 0, Oval(0, -372, 560, 70, "#1B2B4B30"), Box(0, -305, 470, 128, 20, "#FFD76A", "#F2A93B"), Pic(p.Mark, 0, -90, 340).Floating()),
                    Group("there", 0, 0, 0, 0, Pic(cards.First(c => c.Name == p.Animal).Picture, 0, 110 - i * 22, 400), new Springy())), i == 2 ? [("owl", reply)] : [])),
            ],
        };
    }

    public Node V6() => WrittenSheets.Of(new C12_L23_V6(), new C_Btn_Sel_C12_L23_V6(), Place.Farm, hints: true,
        ("", ["At the finish the [rat] jumped", "off the [ox]'s back."], Views.Led(Page(Place.River), [Finish(620, -330, 480), Pic(Team, -260, -10, 800).Mirrored()], Finish(620, -330, 480), Pic(Ox, -260, -80, 720).Mirrored(), Pic(Rat, -150, 320, 270).Mirrored().Floating().Moves(280, 380, .1f, .3f).Moves(620, -180, .4f, .4f)), ""),
        ("", ["The rat came [first], and the ox came [second]."],
            Views.Led(Page(Place.Castle), [King(-560, Pose.Think, 1.3f), Pic(Rat, 100, -180, 360), Pic(Ox, 560, -80, 560)],
                King(-560, Pose.Cheer, 1.3f), Box(60, -200, 400, 260, 20, "#FFD76A", "#F2A93B"), Text("1", 130, 60, -140, 200, weight: 800), Pic(Rat, 60, 110, 380).Floating(), Box(500, -260, 440, 200, 20, "#FFD76A", "#F2A93B"), Text("2", 90, 500, -205, 200, weight: 800), Pic(Ox, 500, 60, 460).Floating()),
            ""),
        ("", ["The rat brought [flowers] and said [sorry]."], Views.Led(Page(Place.Farm), [Pic(Rat, -420, -160, 500).Mirrored(), Pic(Ox, 420, -80, 680)], Pic(Rat, -420, -160, 500).Mirrored(), Pic(Ox, 400, -110, 680).Turned(12), Pic("💐", 0, -30, 430).Floating().Comes(.1f), Pic("❤️", 0, 330, 230).Floating().Comes(.5f)), ""),
        ("", ["They aren't winner and [loser].", "They're a [team]."],
            Views.Led(Page(new Backdrop(Place.Hills, Mood.Evening)), [Pic(Rat, -420, -160, 480).Mirrored(), Pic(Ox, 360, -60, 720)], Pic(Team, 0, 0, 900).Wobbles(3, .2f), Pic("🏅", -60, -190, 230).Floating().Comes(.3f)),
            "And the best one on the farm."))
        .After(
            ([(Rat, "I've come to say sorry."), (Ox, "What for?")],
                View(Place.Farm, 1.5f, Mood.Day, Pic(Ox, 420, -30, 860), Pic(Rat, -560, -130, 560).Mirrored(), Pic("💐", -220, -160, 380))),
            ([(Rat, "I sat on your head, and then I jumped off."), (Ox, "I thought that was my hat.")],
                View(Place.River, 1.4f, Mood.Day, Pic(Ox, 260, -110, 696), Pic(Rat, 152, 202, 258).Floating().Moves(-60, 330, 1, .4f).Moves(-360, -220, 1.4f, .5f), Pic("🎩", 150, 230, 260).Floating().Comes(3.5f))),
            ([(Rat, "You aren't angry?"), (Ox, "I was second, and I had company.")],
                View(Place.Meadow, 2, Mood.Rain, Pic(Ox, 330, -90, 1050).Turned(14), Pic(Rat, -560, -130, 600).Mirrored().Turned(-16).Trembles(), Pic("❤️", -330, 330, 260).Comes(2.4f))),
            ([(Rat, "Then we aren't a winner and a loser."), (Ox, "No. We're a team.")],
                View(Place.Hills, 1.4f, Mood.Evening, Pic(Ox, 320, -40, 840), Pic(Rat, -420, -160, 500).Mirrored())),
            ([(Rat, "May I stay up here?")],
                View(Place.Meadow, 1.5f, Mood.Night, Pic("🌕", 560, 260, 330).Floating(), Pic(Team, -60, 10, 900)))).SpeakingAnimals();

    public Node V7()
    {
        var part = new C12_L23_V7();
        var scene = SentenceScenes.Gaps(part, Place.LivingRoom,
        [
            ("Every cat [sleeps] sixteen hours a day.", Home(Until(Friend(Cat, 0, Pose.WakeUp, 1.7f), Pic("sleeping-cat", 0, 60, 900), Pic("💤", 360, 330, 330).Floating().Comes(.2f)))),
            ("The rat never [woke] her up.", Page(Place.Bedroom, Pic("sleeping-cat", -380, -70, 720), Pic("⏰", 60, -240, 270), Until(Pic(Rat, 400, -190, 440).Mirrored(), Pic(Rat, 400, -190, 440).Mirrored().Moves(520, -130, .2f, .25f).Moves(640, -190, .45f, .25f).Moves(760, -130, .8f, .25f).Moves(1300, -190, 1.05f, .8f), Pic("💤", -60, 190, 260).Floating()))),
            ("She's been [angry] since that morning.", Home(Until(Friend(Cat, 0, Pose.Stand, 1.7f), Friend(Cat, 0, Pose.Shoulders, 1.8f).Feels(Feeling.Angry), Pic("⛈️", 0, 440, 330).Floating().Comes(.1f)))),
            ("He said that he was her [friend].", Home(Until(AsOne(Friend(Cat, -300, Pose.Think, 1.6f), Pic(Rat, 400, -140, 460)), Friend(Cat, -300, Pose.Beckon, 1.6f).Feels(Feeling.Happy), Pic(Rat, 130, -140, 460), Pic("💛", 60, 330, 260).Floating().Comes(.2f)))),
            ("Twelve animals got a [year], but she got none.", Page(Place.Castle, Wheel(4, 860).At(-260, 40), Until(Friend(Cat, 560, Pose.Beg, 1.4f), Friend(Cat, 560, Pose.Cry, 1.4f)))),
            ("\"He's a [cheat]!\" said the cat.", Home(Friend(Cat, -360, Pose.Point, 1.5f).Feels(Feeling.Angry), Until(Pic(Rat, 330, -130, 460), Pic(Rat, 330, -130, 460).Moves(640, -130, .1f, 1.2f), Pic("👞", 330, 130, 260).Floating().Moves(640, 130, .1f, 1.2f), Pic("💨", 130, -100, 300).Floating().Comes(.3f)))),
            ("She didn't come last. She didn't come to the [race].", Water(Finish(390, -330, 440), Until(AsOne(Oval(-200, -300, 620, 120, "#F6E2A8", "#E2C27A"), Box(-200, -170, 30, 240, 8, "#B97B4B"), Box(-200, 0, 330, 170, 24, "#FFF1C9", "#F2D79A"), Text("Cat", 120, -200, 0, 320, weight: 800)), Pic("sleeping-cat", -200, 30, 760), Pic("💤", 130, 260, 260).Floating()))),
            ("Now Mouse is the [first] one who has asked her.",
                Home(Until(AsOne(Friend("mouse", -260, Pose.Ask, 1.9f), Friend(Cat, 320, Pose.SitOnTheGround, 1.5f)), Friend("mouse", -260, Pose.Cheer, 1.9f), Friend(Cat, 320, Pose.Cheer, 1.5f), Pic("❤️", 30, 360, 260).Floating().Comes(.2f)))),
        ]);
        return scene.After(
            ([("🐱 sad", "Nobody has ever asked me."), ("🐱", "I was only a little tired.")],
                Home(Fireplace(560), Friend(Cat, -260, Pose.SitOnTheGround, 1.45f))),
            ([("🐱", "The rat promised to wake me."), ("🐱 angry", "He woke everybody else's shoes.")],
                Home(Friend(Cat, -360, Pose.Point, 1.35f), Pic("clock 9:00", 360, 80, 460))),
            ([("mouse scared", "Is that why you run after me?"), ("mouse", "I'm not a rat!")],
                Home(Friend("mouse", -160, Pose.Whisper, 1.8f), Pic("armchair", -160, -190, 460), Friend(Cat, 500, Pose.Mouth, 1.25f))),
            (
                [("🐱 surprised", "You aren't?"), ("🐱 happy", "Then please come out. I've been running after the wrong family.")],
                Home(Friend(Cat, 260, Pose.Bow, 1.35f), Friend("mouse", -360, Pose.Clap, 1.7f)))).SpeakingAnimals();

        static Node Home(params IEnumerable<IPiece?> with) => Page(new Backdrop(Place.LivingRoom, Mood.Night), with);

        static Node Fireplace(float x) => AsOne(
            Oval(x, -100, 1000, 900, "#FFB34730"),
            Box(x, -130, 560, 540, 24, "#D98B6A", "#A85A44"), Box(x, 160, 640, 70, 20, "#FFE9D0", "#E0B78E"), Box(x, -180, 380, 430, 90, "#3A2430", "#24161F"),
            Pic("🪵", x, -330, 230).Floating(), Pic("🔥", x, -210, 290).Floating().Bobs(0, 12, .2f).Bobs(0, 12, 1));
    }

    public Node V9() => new C12_L23_V9().Closes(Place.River, Grows.Cake,
    [
        ("Who came [first]? The one with the smallest feet!", Page(Place.Castle, Box(0, -290, 640, 240, 26, "#FFD76A", "#F2A93B"), Text("1", 170, 0, -290, 200, weight: 800), Until(Pic("❓", 0, 120, 430).Floating(), Pic(Rat, 0, 100, 560).Floating(), Pic("🏅", -10, 20, 200).Floating().Comes(.3f)))),
        ("The rat [jumped] off the ox's back at the last moment.", Water(Finish(370, -330, 440), Until(Pic(Team, -400, 0, 820).Mirrored(), Pic(Ox, -400, -70, 700).Mirrored(), Pic(Rat, -290, 330, 280).Mirrored().Floating().Moves(60, 380, .1f, .3f).Moves(370, -200, .4f, .4f)))),
        ("Which year were you [born] in? The Year of the Dog!", Page(Place.Garden, Until(Wheel(10, 900).At(0, 30), Friend("jun", -360, Pose.Cheer, 1.35f), Friend("🐕", 260, Pose.Cheer, 1.5f), Pic("🎂", 700, -230, 330).Comes(.2f)))),
        ("Twelve pairs of feet stand on the starting [line].", View(Place.Park, 1.3f, Mood.Day, [AsOne(Runners(-190, 210, 240)).At(0, 100), Until(AsOne(), Box(-190, -316, 1340, 44, 8, Color.White), Friend("owl", 510, Pose.Shout, .85f, -300))])),
        ("The crowd began to [cheer], and Snail smiled.", Page(Place.Park, Until(AsOne(Friend("panda", 60, Pose.Stand, 1.1f), Friend("fox", 380, Pose.Stand, 1.1f), Friend("mei", 700, Pose.Stand, 1.1f), Friend("snail", -420, Pose.Stand, 1.7f)), Friend("panda", 60, Pose.Cheer, 1.1f), Friend("fox", 380, Pose.Jump, 1.1f), Friend("mei", 700, Pose.Cheer, 1.1f), Friend("snail", -420, Pose.Cheer, 1.7f)))),
        ("Please don't [boo] at him. He's sorry, and he's started again.", Page(Place.Park, Until(AsOne(Friend("fox", -560, Pose.Shout, 1.2f).Feels(Feeling.Angry), Friend("rabbit", 560, Pose.Shout, 1.2f).Feels(Feeling.Angry), Friend("zarir", 0, Pose.Head, 1.2f).Feels(Feeling.Shy)), Friend("fox", -560, Pose.Clap, 1.2f), Friend("rabbit", 560, Pose.Clap, 1.2f), Friend("zarir", 0, Pose.Run, 1.25f)))),
        ("A scooter under a coat? What a [cheat]!", Page(Place.Park, Until(Stranger(0, 1.1f, Ground), Pic(Cheat, 0, 0, 960), Friend("fox", 680, Pose.Point, 1).Feels(Feeling.Angry)))),
        ("The [ox] swam with a friend on his head.", Swim(Until(Pic(Team, -160, -160, 820).Mirrored().Floating(), Pic(Team, -160, 30, 820).Mirrored().Floating().Moves(0, 30, .1f, 3)))),
        ("Every [zodiac] year has its own animal.", Page(Place.Castle, Until(Wheel(0, 900).At(0, 30), Wheel(4, 900).At(-360, 30), Pic(Dragon, 420, 40, 760).Floating().Comes(.1f)))),
        ("It has scales, it flies, and it came fifth: the [dragon].", Water(Until(AsOne(Pic("☁️", 0, 130, 760).Floating(), Pic("❓", 0, 130, 300).Floating()), Pic("☁️", -560, 300, 430).Floating(), Pic(Dragon, 0, 360, 860).Floating().Moves(0, 0, .1f, .7f), Text("5", 260, 560, 130, 300, color: Color.Red, weight: 800).Comes(.7f)))),
    ]).Ends("mouse", "Everybody gets a slice, and I get two!");
}

static class RaceVoices
{
    /// <summary>The animals of the race borrow voices.</summary>
    public static Node SpeakingAnimals(this Node scene) => scene
        .Speaks("🐱", with: "mei")
        .Speaks("🐀", with: "jun")
        .Speaks("🐂", with: "bear")
        .Speaks("🐉", with: "dad")
        .Speaks("🐷", with: "panda");
}
