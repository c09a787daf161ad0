using System.Runtime.CompilerServices;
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
        Sprite.Paint(Bitten, 512, canvas => Drawn.Bitten(canvas, "🗺️", (300, 84, 62), (380, 110, 66), (440, 170, 60)));
        Sprite.Paint(Team, () => [Pic(Ox, 0, -70, 540), Pic(Rat, -84, 172, 200)]);
    }

    public Node V1() => By(new C12_L23_V1(), () => Story(
        ([("owl proud", "Twelve years need twelve names! Who crosses the river first?")],
            View(Place.River, 1.2f, Mood.Evening, [King(-780, Pose.Point, 1.1f, -400), .. Runners(215, 236, 345)])),
        ([("🐱", "Wake me up early, please. We're friends!"), (Rat, "Of course.")],
            View(Place.Bedroom, 1.8f, Mood.Evening, Friend(Cat, -330, Pose.Hold, 1.6f, -420, "⏰"), Pic(Rat, 430, -110, 680))),
        ([(Rat, "Sweet dreams!")],
            // He takes the alarm clock with him.
            View(Place.Bedroom, 1.7f, Mood.Night, Friend(Cat, -330, Pose.SleepInBed, 1.4f, -400), AsOne(Pic(Rat, 360, -190, 480).Mirrored(), Pic("⏰", 310, 70, 230).Floating()).Moves(200, 0, .8f, 2.5f)).Bare(Furnishing.Bed)),
        ([("owl", "Ready, steady, go!")],
            Swim([.. new[] { "🐖", "🐅", "🐎", "🐕" }.Select((who, i) => Pic(who, -690 + i * 440, 20 + i % 2 * 60, 640).Mirrored().Floating().Bobs(20, 60, .1f + i * .1f, .4f).Bobs(40, 50, 1.1f + i * .1f, .4f))])),
        ([(Ox, "I'm slow, but I never stop.")],
            Swim(Pic("🐎", 640, 0, 250).Mirrored().Floating(), Pic("🐅", 400, -10, 230).Mirrored().Floating(), Pic(Ox, -330, 50, 1050).Mirrored().Floating().Moves(-230, 50, .3f, 4))),
        ([(Rat, "What beautiful ears you have! May I sit between them?")],
            View(Place.River, 2, Mood.Day, Pic(Ox, 360, 0, 1080), Pic(Rat, -480, -110, 680).Mirrored())),
        ([(Ox, "We're nearly there. Can you see the finish?")],
            Swim(Finish(730, -40, 330), Pic(Team, -330, 60, 1000).Mirrored().Floating().Moves(-160, 60, .3f, 3))),
        ([(Rat, "Yes, and thank you for the taxi!")],
            View(Place.River, 1.6f, Mood.Day, Finish(560, -400, 700), Pic(Ox, -430, -40, 860).Mirrored(), Pic(Rat, -290, 390, 330).Floating().Mirrored().Moves(160, 400, .3f, .6f).Moves(560, -250, .9f, .6f))),
        ([("owl", "Who came first? The rat! And the ox is second.")],
            View(Place.Castle, 1.4f, Mood.Evening, new Confetti(),
                King(-660, Pose.Cheer, 1.25f, -400),
                Box(10, -320, 600, 150, 20, "#FFD76A", "#F2A93B"), Box(600, -270, 520, 250, 20, "#FFD76A", "#F2A93B"),
                Text("2", 120, 10, -320, 200, weight: 800), Text("1", 150, 600, -270, 200, weight: 800),
                Pic(Ox, 10, 30, 640).Floating(), Pic(Rat, 600, 50, 460).Floating())),
        ([(Dragon, "I'm fifth. A village needed rain on the way.")],
            View(Place.Hills, 1.4f, Mood.Rain, Near("cottage", -690, -110, 640), Near("pink cottage", -280, -150, 560), Pic("🌧️", -460, 330, 520).Floating(), Pic(Dragon, 460, 330, 860).Moves(430, 30, .2f, 1.2f))),
        ([("🐷 yummy", "I'm twelfth. Is there a prize for the longest lunch?")],
            View(Place.Meadow, 1.8f, Mood.Evening, [Friend(Pig, -130, Pose.Eat, 1.8f, -430, "🍜"), .. Enumerable.Range(0, 7).Select(i => Pic("plain-bowl", 560 + i % 2 * 24, -300 + i * 80, 330).Floating())])),
        ([("🐱 happy", "Good morning! When do we start?")],
            // The moon is up, and everybody has gone.
            View(Place.River, 1.5f, Mood.Night, Pic("🌕", -700, 260, 330).Floating(), Finish(500, -400, 700), Friend(Cat, -230, Pose.WakeUp, 1.55f, -400))),
        ([("owl", "The cat didn't get a year, and she's angry to this day."), ("owl", "That's why no cat says good morning to a rat.")],
            View(Place.Castle, 1.6f, Mood.Day,
                King(-740, Pose.Mouth, 1.1f, -400),
                Friend(Cat, -130, Pose.Run, 1.5f, -410).FacingRight().Feels(Feeling.Angry).Moves(260, -410, 4.4f, 2.5f),
                Pic(Rat, 500, -210, 430).Mirrored().Moves(790, -210, 4.2f, 2))))).SpeakingAnimals();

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
                View(Place.Park, 1.6f, Mood.Day,
                    Box(0, -395, 1960, 50, 0, Color.White),
                    Friend("fox", -620, Pose.Toes, 1.45f, -400),
                    Friend("bear", 0, Pose.Eat, 1.45f, -400, Bitten),
                    Friend("rabbit", 620, Pose.Listen, 1.3f, -400).Sounds("fx:knock", 8))),
            ([
                ("rabbit", "He was taller than the teacher."),
                ("rabbit", "He wore a long coat, and something was humming under it."),
                ("rabbit scared", "He came nearer and nearer!"),
            ],
                View(Place.Park, 1.9f, Mood.Evening,
                    Oval(160, -400, 1100, 70, "#3A2F5A50"), Stranger(160, 1.1f), Friend("owl", -640, Pose.Mouth, 1.1f, -400).Looks(8, 6).Trembles(), Friend("mouse", 720, Pose.Eyes, 1, -400).Trembles())),
            ([
                ("rabbit", "The race began, and the stranger didn't run."),
                ("rabbit surprised", "He rolled! The wind opened his coat, and there stood Zarir on a scooter."),
                ("fox angry", "Cheat! Cheat! Boo!"),
            ],
                View(Place.Park, 1.5f, Mood.Evening,
                    Stranger(-420, 1.15f).Moves(-60, -400, .3f, 4).Leaves(4.3f), Pic(Cheat, -60, -10, 900).Floating().Appears(4.3f).Moves(60, 0, 4.3f, 2),
                    Friend("fox", 690, Pose.Shout, 1.25f, -400).Feels(Feeling.Angry),
                    Pic("🍃", -700, -120, 170).Floating().Moves(330, -250, .2f, 4))),
            ([
                ("rabbit", "Zarir stopped, very red."),
                ("rabbit", "He carried the scooter back and started again, on his own two feet."),
                ("rabbit happy", "Then everybody began to cheer, and only one old crow booed."),
            ],
                View(Place.Park, 1.4f, Mood.Day,
                    Friend("panda", 250, Pose.Cheer, 1, -330), Friend("mei", 550, Pose.Cheer, 1, -330), Friend("owl", 820, Pose.Cheer, 1, -330),
                    Pic("🛴", -190, -230, 400).Moves(-1200, -230, 2.4f, 1.6f),
                    Friend("zarir", -560, Pose.Head, 1.4f, -410).Feels(Feeling.Shy).Does(Pose.Run, 3.4f).Walks(-230, 4),
                    Pic("🐦‍⬛", 300, 330, 230).Floating().Comes(8))));

    // In a coat that reaches the ground, nearly: there are wheels below it.
    static Node Stranger(float x, float size, float y = -400) => Group("stranger", x, y, 0, 0,
        Oval(-130, 34, 74, 74, "#2B3350").Edged(14, "#5C8FE8"), Oval(130, 34, 74, 74, "#2B3350").Edged(14, "#5C8FE8"),
        Friend("zarir", 0, Pose.Stand, .95f, 170, wears: "top hat").Dressed(shirt: "#5A74C8").Looks(0),
        Cut("M -110 -390 Q 0 -340 110 -390 L 210 -50 Q 0 -20 -210 -50 Z", 20, "#6C86D6", "#4460B0"), Stroke("M 0 -350 V -50", 8, "#344A8C"),
        Oval(30, 290, 28, 28, "#FFD76A"), Oval(30, 210, 28, 28, "#FFD76A"), Oval(30, 130, 28, 28, "#FFD76A")).Sized(size);

    // It shines over the garden like a second moon.
    static Node Wheels(int shines, params IEnumerable<IPiece?> with) => View(Place.Garden, 1.4f, Mood.Night, [Pic("soft light", 440, 70, 1700).Floating(), Wheel(shines, 900).At(440, 60), .. with]);

    public Node V3() => TrueOrFalse(new C12_L23_V3(), Place.Garden, "grandpa",
        ("There are twelve zodiac years.", true, "Right, one for each animal.", "Count the animals on the wheel.",
            View(Place.Garden, 1.4f, Mood.Night, Pic("soft light", -200, 40, 1600).Floating(), Wheel(4, 860).At(-200, 40)), View(Place.Garden, 1.4f, Mood.Day, [.. Runners(-210, 205, 250)])),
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
                View(Place.Garden, 1.6f, Mood.Evening, Friend("mei", -360, Pose.Hold, 1.5f, -400, "📅"), Friend("grandpa", 460, Pose.Water, 1.4f, -400))),
            ([("grandpa", "It's a year with an animal's name. There are twelve of them.")], Wheels(0, Friend("grandpa", -520, Pose.PointUp, 1.4f, -400))),
            ([("mei surprised", "Do they bite?")], View(Place.Jungle, 1.6f, Mood.Day, Friend("mei", -430, Pose.Mouth, 1.4f, -400).FacingRight(), Friend("🐅", 330, Pose.Sit, 1.9f, -410))),
            ([("grandpa laughs", "Only the Year of the Tiger, a little.")], Wheels(2, Friend("grandpa", -520, Pose.Laugh, 1.4f, -400))),
            ([("mei", "And after twelve years?")], Wheels(11, Friend("mei", -520, Pose.PointUp, 1.45f, -400))),
            ([("grandpa", "Then the rat comes again, and he's never late.")],
                Wheels(0, Friend("grandpa", -600, Pose.Point, 1.35f, -400), Pic(Rat, -170, -260, 330))),
            ([("mei", "Which one is yours?")],
                View(Place.LivingRoom, 1.8f, Mood.Evening, Friend("mei", -400, Pose.Ask, 1.5f, -400), Friend("grandpa", 360, Pose.Think, 1.5f, -400))),
            ([("grandpa proud", "I was born in the Year of the Dragon!")],
                View(Place.Mountains, 1.5f, Mood.Evening, Friend("🐉", 330, Pose.Cheer, 1.9f, -410), Friend("grandpa", -430, Pose.Cheer, 1.4f, -400))),
            ([("mei", "That's why you like hot soup.")],
                View(Place.Kitchen, 1.7f, Mood.Evening, Friend("mei", -470, Pose.Laugh, 1.4f, -400), Friend("grandpa", 260, Pose.Eat, 1.5f, -400, "soup").Feels(Feeling.Spicy))),
            ([("grandpa", "And why your grandma takes me with her to light the oven.")],
                Page(Place.Kitchen,
                    // Out of his mouth and into the oven.
                    Friend("grandpa", -560, Pose.Shout, 1.25f).FacingRight(),
                    Pic("oven", 190, -130, 560),
                    AsOne(Enumerable.Range(0, 5).Select(i => Pic("🔥", -370 + i * 105, 10 - i * 34, 110 + i * 34).Turned(-90).Floating().Comes(.8f + i * .12f))),
                    Friend("grandma", 690, Pose.Clap, 1.2f))),
            ([("mei", "Who was born with the rabbit?")], Wheels(3, Friend("mei", -520, Pose.Point, 1.45f, -400))),
            ([("grandpa", "Your teacher. Have you seen her run for the bus?")],
                Page(Place.Street, Friend("owl", -560, Pose.Run, 1.25f).Walks(0, .5f), Pic("🚌", 640, -60, 620))),
            ([("mei happy", "And Jun is a dog! He always finds my biscuits.")],
                Page(Place.Street,
                    Friend("jun", -360, Pose.Nose, 1.3f),
                    Pic("🐕", 60, -190, 340),
                    Pic("🍪", 340, -240, 200),
                    Friend("mei", 680, Pose.Laugh, 1.1f))),
            ([("grandpa", "The zodiac is an old story. You decide who you are.")],
                View(Place.Garden, 1.8f, Mood.Evening, Friend("grandpa", -300, Pose.Kneel, 1.55f, -400), Friend("mei", 330, Pose.Listen, 1.45f, -400))),
            ([("mei", "Then I'll be a dragon on Mondays.")], View(Place.Hills, 1.4f, Mood.Day, Friend("mei", -420, Pose.Cheer, 1.4f, -400), Friend("🐉", 330, Pose.Cheer, 1.7f, -400))),
            ([("grandpa", "And on Sundays?")], View(Place.Garden, 2, Mood.Evening, Friend("grandpa", -40, Pose.Ask, 1.8f, -440))),
            ([("mei happy", "A pig, with breakfast in bed!")],
                View(Place.Bedroom, 1.6f, Mood.Day, Friend("mei", -300, Pose.SleepInBed, 1.35f, -400).Feels(Feeling.Happy), Friend("🐖", 560, Pose.Hold, 1.5f, -400, "🥞")).Bare(Furnishing.Bed)));

    public Node V5()
    {
        (string Name, Sprite Picture)[] cards =
        [
            ("rat", PictureOf("rat")), ("ox", PictureOf("ox")), ("tiger", "🐅"), ("rabbit", "🐇"), ("dragon", Dragon), ("snake", "🐍"), ("horse", "🐎"),
            ("goat", "🐐"), ("monkey", "🐒"), ("cockerel", "🐓"), ("dog", "🐕"), ("pig", "🐖"), ("cat", "sleeping-cat"),
        ];
        // What they stand on: a podium, logs, sandcastles, a hedge.
        (Color Light, Color Dark, float Round) gold = ("#FFD76A", "#F2A93B", 26), logs = ("#B97B4B", "#7A4A2B", 110), sand = ("#FBE7B2", "#DDB974", 60), hedge = ("#8FD06A", "#4F9A4A", 80);
        var race = LookFirst.ThenBring(new C12_L23_V5(), Place.Castle,
            [
                ("owl", "The rat jumped off the ox's back, so he was first.",
                    View(Place.River, 1.6f, Mood.Day, Finish(420, -400, 760), Pic(Ox, -460, -30, 860).Mirrored(), Pic(Rat, -330, 400, 330).Floating().Mirrored().Moves(60, 300, .2f, .5f).Moves(420, -220, .7f, .4f), Number("1", 420, 30))),
                ("owl", "The ox came second, and the tiger was third, wet and proud.",
                    View(Place.Castle, 1.5f, Mood.Evening, Pic(Ox, -420, -70, 760).Mirrored(), Number("2", -420), Pic("🐅", 430, -90, 720).Trembles(), Pic("💦", 840, 130, 260).Floating(), Number("3", 430))),
                ("owl", "The rabbit was fourth, the dragon fifth.",
                    View(Place.Mountains, 1.4f, Mood.Rain, Pic("🐇", -430, 30, 520).Floating(), Number("4", -430), Box(-430, -250, 800, 170, 85, "#A9703F", "#7A4A2B"), Flat("water", 0, -460, 1980, 360, "#58B6EE", 0), Pic(Dragon, 430, 10, 700).Floating(), Number("5", 430))),
                ("owl", "The snake rode on the horse's foot: sixth and seventh!",
                    View(Place.Hills, 1.8f, Mood.Day, Pic("🐎", 230, 10, 1000), Number("7", 760), Pic("🐍", -90, -270, 360), Number("6", -400, -130))),
                ("owl", "Then a boat with a goat, a monkey and a cockerel!",
                    View(Place.Sea, 1.3f, Mood.Evening, Number("8", -430).Comes(1.2f), Number("9", 0).Comes(1.9f), Number("10", 430).Comes(2.6f), Group("boat", 0, -90, 0, 0,
                        Pic("🐐", -430, 170, 560).Floating(), Pic("🐒", 0, 180, 520).Floating(), Pic("🐓", 430, 170, 500).Floating(),
                        Cut("M -760 0 H 760 Q 640 230 0 240 Q -640 230 -760 0 Z", 24, "#D9A066", "#8A5A3C").At(0, 10)).Wobbles(2, .3f, .5f), Flat("water", 0, -470, 1980, 420, "#3F6FC2", 0))),
                ("owl", "The dog played in the water, so he was eleventh.",
                    View(Place.Beach, 1.7f, Mood.Day, Pic("🌊", -600, -130, 620).Floating(), Pic("🐕", 0, -30, 860).Bobs(0, 90, .2f).Bobs(0, 90, .9f), Pic("🌊", 620, -170, 560).Floating(), Number("11", 560))),
                ("owl", "The pig had lunch. Twelfth! And the cat had dreams.",
                    View(Place.Park, 1.7f, Mood.Night, Friend(Pig, -430, Pose.Eat, 1.5f, -400, "🍜"), Number("12", 0), Pic("sleeping-cat", 430, -110, 760), Pic("💤", 700, 260, 260).Floating())),
            ],
            [.. cards.Select(c => (c.Name, (Sprite?)c.Picture))],
            Stand(new(Place.Castle), gold, "Who came first, second and third?", "A king's welcome for three wet heroes!", ("rat", "1"), ("ox", "2"), ("tiger", "3")),
            Stand(new(Place.River, Mood.Evening), logs, "And now four, five and six!", "Nobody saw the snake until the end.", ("rabbit", "4"), ("dragon", "5"), ("snake", "6")),
            Stand(new(Place.Beach), sand, "Seven, eight and nine, please!", "The goat rowed, and the monkey sang.", ("horse", "7"), ("goat", "8"), ("monkey", "9")),
            Stand(new(Place.Park, Mood.Evening), hedge, "Who were the last three?", "Last, and still in the calendar!", ("cockerel", "10"), ("dog", "11"), ("pig", "12")),
            Stand(new(Place.Farm), gold, "Who was where? A pillow, a boat and a horse's foot!",
                "Shh! One of them is still asleep.",
                ("cat", "cushion"),
                ("cockerel", "🛶"),
                ("snake", "🐎")),
            Stand(new(Place.Hills, Mood.Night), gold, "And who had a cloud, a lunch box and an ox's ear?",
                "Now my list is complete.",
                ("rat", Ox),
                ("dragon", "☁️"),
                ("pig", "lunch-box")));
        // The animals wait large before their places.
        const float row = -270, larger = 1.35f;
        foreach (var waiting in race.Children.Select(picture => picture.Child("cards")).OfType<Node>()) (waiting.Zoom, waiting.Position) = (larger, new(170, row * (1 - larger)));
        return race;

        static Node Number(string number, float x, float y = 400) => AsOne(Oval(x, y, 190, 190, "#FFD76A", "#F2A93B"), Text(number, 120, x, y, 190, weight: 800));

        // Three places, each with its number or with what belongs to the animal. Every three stand somewhere else.
        Lacking Stand(Backdrop where, (Color Light, Color Dark, float Round) block, string line, string reply, params (string Animal, string Mark)[] places) => new(Landscape(where, 1.4f, 0, 60), King(-740, Pose.Point, 1.05f, -400))
        {
            Asks = ("owl", line),
            Row = -270,
            Others = [cards.Select(c => c.Name).Except(places.Select(p => p.Animal)).ElementAt(places[0].Animal.Length)],
            Answers =
            [
                .. places.Select((p, i) => new Lack(p.Animal, LookFirst.Goal(p.Animal, -260 + i * 480, 130, 460, 480,
                    char.IsDigit(p.Mark[0]) ? Group("stand", 0, 0, 0, 0, Oval(0, -372, 560, 70, "#1B2B4B30"), Box(0, -217 - i * 15, 470, 304 - i * 30, block.Round, block.Light, block.Dark), Oval(0, -78 - i * 30, 440, 70, block.Light.Lighter(.35f), block.Light), Text(p.Mark, 130, 0, -168 - i * 15, 300, weight: 800)) : Pic(p.Mark, 0, -190, 430),
                    Group("there", 0, 0, 0, 0, Pic(cards.First(c => c.Name == p.Animal).Picture, 0, p.Mark switch { "🛶" => -90, "☁️" => 50, "🐎" => -270, _ => char.IsDigit(p.Mark[0]) ? 92 - i * 30 : 90 }, char.IsDigit(p.Mark[0]) ? 400 : 320), char.IsDigit(p.Mark[0]) ? Pic("🏅", -40, 20 - i * 30, 130) : AsOne(), new Springy())), i == 2 ? [("owl", reply)] : [])),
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
                View(Place.Farm, 1.7f, Mood.Evening, Pic(Ox, 430, 0, 980), Pic(Rat, -600, -110, 640).Mirrored(), Pic("💐", -210, -130, 440))),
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
            ("She's been [angry] since that morning.", Page(new Backdrop(Place.Kitchen, Mood.Evening), Until(Friend(Cat, 0, Pose.Stand, 1.7f), Friend(Cat, 0, Pose.Shoulders, 1.8f).Feels(Feeling.Angry), Pic("⛈️", 0, 440, 330).Floating().Comes(.1f)))),
            ("He said that he was her [friend].", Page(new Backdrop(Place.Garden, Mood.Evening), Until(AsOne(Friend(Cat, -300, Pose.Think, 1.6f), Pic(Rat, 400, -140, 460)), Friend(Cat, -300, Pose.Beckon, 1.6f).Feels(Feeling.Happy), Pic(Rat, 130, -140, 460), Pic("💛", 60, 330, 260).Floating().Comes(.2f)))),
            ("Twelve animals got a [year], but she got none.", Page(Place.Castle, Wheel(4, 860).At(-260, 40), Until(Friend(Cat, 560, Pose.Beg, 1.4f), Friend(Cat, 560, Pose.Cry, 1.4f)))),
            ("\"He's a [cheat]!\" said the cat.", Page(new Backdrop(Place.Street, Mood.Night), Friend(Cat, -360, Pose.Point, 1.5f).Feels(Feeling.Angry), Until(Pic(Rat, 330, -130, 460), Pic(Rat, 330, -130, 460).Moves(640, -130, .1f, 1.2f), Pic("👞", 330, 130, 260).Floating().Moves(640, 130, .1f, 1.2f), Pic("💨", 130, -100, 300).Floating().Comes(.3f)))),
            ("She didn't come last. She didn't come to the [race].", Page(new Backdrop(Place.River, Mood.Evening), Finish(390, -330, 440), Until(AsOne(Oval(-200, -300, 620, 120, "#F6E2A8", "#E2C27A"), Box(-200, -170, 30, 240, 8, "#B97B4B"), Box(-200, 0, 330, 170, 24, "#FFF1C9", "#F2D79A"), Text("Cat", 120, -200, 0, 320, weight: 800)), Pic("sleeping-cat", -200, 30, 760), Pic("💤", 130, 260, 260).Floating()))),
            ("Now Mouse is the [first] one who has asked her.",
                Home(Until(AsOne(Friend("mouse", -260, Pose.Ask, 1.9f), Friend(Cat, 320, Pose.SitOnTheGround, 1.5f)), Friend("mouse", -260, Pose.Cheer, 1.9f), Friend(Cat, 320, Pose.Cheer, 1.5f), Pic("❤️", 30, 360, 260).Floating().Comes(.2f)))),
        ]);
        return scene.After(
            ([("🐱 sad", "Nobody has ever asked me."), ("🐱", "I was only a little tired.")],
                Home(Fireplace(560), Friend(Cat, -260, Pose.SitOnTheGround, 1.45f))),
            ([("🐱", "The rat promised to wake me.")],
                View(Place.Bedroom, 1.6f, Mood.Day, Friend(Cat, -400, Pose.Point, 1.5f, -400), Pic("clock 9:00", 400, 60, 640))),
            ([("🐱 angry", "He woke everybody else!")],
                // All of them jump out of one long bed.
                View(Place.Bedroom, 1.4f, Mood.Evening,
                [
                    Box(-260, -150, 1360, 330, 40, "#D9A06C", "#A9704A"),
                    .. new[] { "🐖", "🐇", "🐅", "🐕", "🐎" }.Select((who, i) => Pic(who, -780 + i * 260, 20 + i % 2 * 90, 400).Mirrored().Floating().Bobs(0, 110, .1f + i * .12f, .4f).Bobs(0, 110, 1.3f + i * .12f, .4f)),
                    Duvet(-260, -270, 1320, 270, "#7FB8FF"),
                    Pic(Rat, 690, -170, 500), Pic("⏰", 640, 170, 300).Floating().Trembles(),
                ]).Bare(Furnishing.Bed)),
            ([("mouse scared", "Is that why you run after me?"), ("mouse", "I'm not a rat!")],
                Home(Friend("mouse", -160, Pose.Whisper, 1.8f), Pic("armchair", -160, -190, 460), Friend(Cat, 500, Pose.Mouth, 1.25f))),
            (
                [("🐱 surprised", "You aren't?"), ("🐱 happy", "Then please come out. I've been running after the wrong family.")],
                Home(Friend(Cat, 260, Pose.Bow, 1.35f), Friend("mouse", -360, Pose.Clap, 1.7f)))).SpeakingAnimals();

        static Node Home(params IEnumerable<IPiece?> with) => Page(new Backdrop(Place.LivingRoom, Mood.Night), with);

        static Node Fireplace(float x) => AsOne(
            Pic("soft light", x, -100, 1500).Floating(),
            Box(x, -130, 560, 540, 24, "#D98B6A", "#A85A44"), Box(x, 160, 640, 70, 20, "#FFE9D0", "#E0B78E"), Box(x, -180, 380, 430, 90, "#3A2430", "#24161F"),
            Pic("🪵", x, -330, 230).Floating(), Pic("🔥", x, -210, 290).Floating().Bobs(0, 12, .2f).Bobs(0, 12, 1));
    }

    public Node V9() => new C12_L23_V9().Closes(Place.River, Grows.Cake,
    [
        ("Who came [first]? The one with the smallest feet!", Page(new Backdrop(Place.Castle, Mood.Evening), Box(0, -290, 640, 240, 26, "#FFD76A", "#F2A93B"), Text("1", 170, 0, -290, 200, weight: 800), Until(Pic("❓", 0, 120, 430).Floating(), Pic(Rat, 0, 100, 560).Floating(), Pic("🏅", -10, 20, 200).Floating().Comes(.3f)))),
        ("The rat [jumped] off the ox's back at the last moment.", View(Place.River, 1.5f, Mood.Evening, Finish(370, -330, 440), Until(Pic(Team, -400, 0, 820).Mirrored(), Pic(Ox, -400, -70, 700).Mirrored(), Pic(Rat, -290, 330, 280).Mirrored().Floating().Moves(60, 380, .1f, .3f).Moves(370, -200, .4f, .4f)))),
        ("Which year were you [born] in? The Year of the Dog!", Page(new Backdrop(Place.Garden, Mood.Night), Until(Wheel(10, 900).At(0, 30), Friend("jun", -360, Pose.Cheer, 1.35f), Friend("🐕", 260, Pose.Cheer, 1.5f), Pic("🎂", 700, -230, 330).Comes(.2f)))),
        ("Rabbit, Ox and Rat are standing on the starting [line].", View(Place.Park, 1.7f, Mood.Day, Until(AsOne(), Box(-190, -355, 1500, 90, 8, Color.White)), Pic("🐇", -660, -150, 470), Pic(Ox, -230, -100, 560), Pic(Rat, 160, -190, 390), Friend("owl", 500, Pose.Shout, 1, -385))),
        ("The crowd began to [cheer], and Snail smiled.", View(Place.Street, 1.4f, Mood.Evening,
            AsOne(new[] { "panda", "fox", "mei" }.Select((who, i) => Until(Friend(who, -130 + i * 300, Pose.Stand, 1.15f, -370), Friend(who, -130 + i * 300, i == 1 ? Pose.Jump : Pose.Cheer, 1.15f, -370)))), Until(Friend("snail", -620, Pose.Stand, 1.8f, -385), Friend("snail", -620, Pose.Cheer, 1.8f, -385)))),
        ("Please don't [boo] at him. He's sorry, and he's started again.", View(Place.Park, 1.5f, Mood.Day, Until(AsOne(Friend("fox", -640, Pose.Shout, 1.25f, -385).Feels(Feeling.Angry), Friend("rabbit", 430, Pose.Shout, 1.2f, -385).Feels(Feeling.Angry), Friend("zarir", -110, Pose.Head, 1.35f, -385).Feels(Feeling.Shy)), Friend("fox", -640, Pose.Clap, 1.25f, -385), Friend("rabbit", 430, Pose.Clap, 1.2f, -385), Friend("zarir", -110, Pose.Run, 1.4f, -385)))),
        ("A scooter under a coat? What a [cheat]!", View(Place.Park, 1.7f, Mood.Evening, Until(Stranger(-100, 1.15f, -370), Pic(Cheat, -160, 0, 960), Friend("fox", 420, Pose.Point, 1.15f, -385).Feels(Feeling.Angry)))),
        ("The [ox] swam with a friend on his head.", Swim(Until(Pic(Team, -160, -160, 820).Mirrored().Floating(), Pic(Team, -160, 30, 820).Mirrored().Floating().Moves(0, 30, .1f, 3)))),
        ("Every [zodiac] year has its own animal.", Page(new Backdrop(Place.Castle, Mood.Night), Until(Wheel(0, 900).At(0, 30), Wheel(4, 900).At(-360, 30), Pic(Dragon, 420, 40, 760).Floating().Comes(.1f)))),
        ("It has scales, it flies, and it came fifth: the [dragon].", View(Place.Hills, 1.4f, Mood.Evening, Until(AsOne(Pic("☁️", 0, 130, 760).Floating(), Pic("❓", 0, 130, 300).Floating()), Pic("☁️", -560, 300, 430).Floating(), Pic(Dragon, 0, 360, 860).Floating().Moves(0, 0, .1f, .7f), Text("5", 260, 560, 130, 300, color: Color.Red, weight: 800).Comes(.7f)))),
    ]).Ends("mouse", "A cake for everybody! But who comes first?")
    .Farewell(
        ([("🐱 happy", "Good morning! Is that a cake?")],
            View(Place.River, 1.8f, Mood.Evening, Friend(Cat, -330, Pose.WakeUp, 1.6f, -400), Pic("🎂", 430, -90, 760))),
        ([("mouse happy", "Yes, and today you came first!")],
            View(Place.River, 1.5f, Mood.Night, new Confetti(), Box(60, -330, 640, 200, 26, "#FFD76A", "#F2A93B"), Text("1", 150, 60, -330, 200, weight: 800), Friend(Cat, 60, Pose.Eat, 1.2f, -230, "🍰").Floating(),
                Friend("mouse", -560, Pose.Cheer, 1.6f, -400), Pic(Rat, 690, -170, 500))))
    .SpeakingAnimals();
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
