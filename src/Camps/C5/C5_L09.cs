using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>A big sandcastle, a bigger wave, and what it leaves behind.</summary>
public sealed class C5_L09 : Lesson
{
    public override (string Title, string Emoji) Cover => ("A day at the beach", "🏖️");

    public override Place[] Places =>
    [
        Place.Beach,
        Place.Sea,
        Place.ShipDeck,
        Place.Island,
        Place.Beach,
        Place.Sea,
        Place.Beach,
        Place.Beach,
    ];

    public override string[] Hosts => ["pip", "mouse", "fox", "panda"];

    public override Word[] Words =>
    [
        new("beach", "🏖️", "The beach has warm sand.", "Where can you walk without shoes?"),
        new("wave", Wave, "The wave comes out of the sea.", "It runs to your feet and runs away."),
        new("sandcastle", "sandcastle", "We build a sandcastle.", "Two friends, one bucket and a lot of sand!"),
        new("sun cream", "sun cream", "Sun cream is good for your skin.", "Fox's nose is red. What did he forget?"),
        new("swimsuit", "🩱", "Pip swims in her swimsuit.", "Pip can't swim in her dress. What does she need?"),
    ];

    public override Phrase[] Phrases => ["Let's build a sandcastle!", ("Pip has a shell.", "🐚")];

    public override Phrase[] Tale => ["The friends build a big sandcastle.", "A wave takes it away and leaves a beautiful shell at their feet."];

    const string Wave = "curling wave";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Wave, () =>
        [
            Cut(
                "M -290 240 C -250 40 -190 -220 50 -240 C 200 -250 280 -140 236 -10 C 210 -76 130 -100 84 -50 C 30 10 110 170 295 240 Z",
                14, "#5CCBF7", "#1D79D2"),
            Stroke("M -196 190 C -160 40 -120 -90 20 -120", 20, "#A9E6FC"),
            Stroke("M -110 210 C -90 110 -70 40 0 -10", 18, "#8ADAF8"),
            Stroke("M -226 60 C -170 -120 -80 -226 50 -232 C 190 -240 262 -140 236 -24", 34, Color.White),
            Oval(236, -10, 76, 76, Color.White, "#DDF4FF"),
            Oval(196, -40, 56, 56, Color.White, "#DDF4FF"),
            Oval(252, 50, 40, 40, Color.White, "#DDF4FF"),
            Oval(-200, -236, 120, 64, Color.White, "#DDF4FF"),
            Oval(-90, -246, 130, 70, Color.White, "#DDF4FF"),
            Oval(60, -246, 150, 76, Color.White, "#DDF4FF"),
            Oval(210, -236, 130, 64, Color.White, "#DDF4FF"),
        ]);
        Sprite.Paint("starfish", () =>
        [
            .. Enumerable.Range(0, 5).Select(i => Box(0, 115, 130, 280, 65, "#FF9A5C", "#F0703A")).Select(Arm),
            Oval(0, 0, 190, 190, "#FF9A5C", "#F88448"),
            .. Enumerable.Range(0, 5).Select(i => Oval(0, 130, 34, 34, "#FFD2B0")).Select(Arm),
            Oval(-34, 12, 30, 38, Color.Ink),
            Oval(34, 12, 30, 38, Color.Ink),
            Stroke("M -28 28 Q 0 56 28 28", 10, "#7A2B22"),
        ]);

        static Node Arm(Node piece, int i) => Group("arm", 0, 0, 0, 0, piece).Turned(i * 72);
    }

    static Node Castle(float x, float size) => Figure("sandcastle", x, Ground + size * .46f, size);

    static Node Cream(float x, float y, float size, float at) => Oval(x, y, size, size * .7f, Color.White, "#E8F1FA").Comes(at);

    public Node V1() => Story(
        ([("pip", "Hello, beach! I have my swimsuit."), ("fox", "Wait, Pip! First we need sun cream.")],
            Page(Place.Beach,
                Friend("pip", -1150, holds: "🩱").Walks(-260),
                Friend("fox", 1150, holds: "sun cream").Walks(360, 1.6f),
                Big("☀️", -440, 330, 260))),
        ([("fox", "Panda! You are white!"), ("panda", "Of course. I'm a panda.")],
            Page(Place.Beach,
                Friend("fox", -430, Pose.Laugh),
                Friend("panda", 330, holds: "sun cream", size: 1.1f).Feels(Feeling.Proud),
                Cream(330, 112, 74, .3f),
                Cream(190, 315, 84, .6f),
                Cream(470, 310, 92, .9f),
                Cream(278, -210, 76, 1.2f),
                Cream(384, -160, 70, 1.4f))),
        ([("pip", "Let's build a sandcastle!"), ("mouse", "A big one. I want to live in it!")],
            Page(Place.Beach,
                Friend("pip", -560, Pose.Dig),
                Castle(40, 190).Grows(3, .5f, 3.5f).Moves(40, -95, .5f, 3.5f),
                Friend("mouse", 1150).Walks(620, 1.6f).Does(Pose.Clap, 3.2f))),
        ([("mouse", "I'm the queen of the beach!"), ("fox", "Mouse! A big wave is coming!")],
            Page(Place.Beach,
                Castle(0, 600),
                Friend("mouse", 0, Pose.Cheer, .8f, 92, wears: "👑").Feels(Feeling.Proud),
                Friend("fox", -640, Pose.Shout),
                Big(Wave, 1500, -60, 640).Moves(820, -60, 2, 3))),
        ([("pip", "Oh no! Where is our sandcastle?"), ("mouse", "Where is my bed?")],
            Page(Place.Beach,
                Castle(0, 600).Leaves(1.3f),
                Friend("pip", -700, Pose.Mouth).Feels(Feeling.Surprised),
                Friend("mouse", -400).Does(Pose.Cry, 2.2f).Does(Pose.Think, 5).Feels(Feeling.Surprised, 5),
                Figure("🐚", 120, -250, 190).Comes(2.2f),
                Big(Wave, 820, -60, 640).Moves(-40, -40, .2f, 1.2f).Grows(1.25f, .2f, 1.2f).Moves(1700, -160, 1.8f, 1.6f).Sounds("fx:splash", 1.1f))),
        ([("fox", "Look! Pip has a shell. It's beautiful!"), ("pip", "Hello! Is anybody in there?")],
            Page(Place.Beach,
                Friend("fox", -560, Pose.Point),
                Friend("pip", 130, Pose.Listen, 1.15f),
                Big("🐚", -70, 140, 170),
                Friend("mouse", 640, Pose.Think).Feels(Feeling.Surprised))),
        ([("🦀", "Yes! This is my house."), ("🦀", "Close the door, please!")],
            Page(Place.Beach,
                Friend("pip", -620, Pose.Mouth).Feels(Feeling.Surprised),
                Figure("🐚", 190, -60, 560),
                Friend("🦀", 330, size: .6f, y: -335).Moves(450, -335, .3f, .8f),
                Friend("mouse", 760, Pose.Laugh))))
        .Speaks("🦀", with: "grandpa");

    public Node V2() => LookCloser(Place.Sea,
        [
            Figure("🏖️", -640, -60, 420),
            Castle(-130, 360),
            Figure("sun cream", 170, -250, 190),
            Figure(Wave, 480, 30, 330),
            Named("line", Group("", 760, -70, 0, 0, Pill("post", 0, -100, 18, 370, "#B97B4B"), Figure("🩱", 0, 30, 250))),
        ],
        ("mouse", "This is the beach. The sand is warm.", -640, -60, 2.1f),
        ("mouse", "A wave! It comes, and it goes.", 480, 30, 2.4f),
        ("mouse", "My new sandcastle is small. So am I.", -130, -180, 2.2f),
        ("mouse", "Sun cream for my nose, please!", 170, -250, 2.7f),
        ("mouse", "Whose swimsuit is this? It's too big for me!", 760, -40, 2.3f));

    public Node V3() => Dialogue(
        ("rabbit points right at -420", "Look, Bear! A wave!", $"bear at 260, {Wave} at 800 -150 size .5"),
        ("bear happy cheer right", "Hello! Hello!", $"{Wave} at 800 -130 size .6"),
        ("rabbit surprised eyes left", "Who is there, Bear?", $"{Wave} at 790 -110 size .75"),
        ("bear waves", "Nobody. You say wave, so I wave.", $"{Wave} at 780 -80 size .95"),
        ("rabbit scared jumps at -640", "Not your hand! The wave in the sea!", $"{Wave} at 750 -20 size 1.35, bear surprised"),
        ("bear happy cheer right", "Oh, good! It wants to say hello, too.", $"{Wave} at 400 30 size 2, rabbit scared"),
        ("rabbit laughs at -520", "Now you are wet, Bear.",
            $"{Wave} at -1500 -100 size 2, ☂️ at -500 330 size .9, bear surprised wears starfish, 💧 at 90 60 size .2"),
        ("bear happy claps", "Yes. It was a very friendly wave!", "💧 at 110 -240 size .2"));

    public Node V4() => StagedIn(Staging.Picnic, () => TapAndSee(Words, Then.TurnsOver));

    // Whatever is found has somebody in it, or goes swimming.
    public Node V5()
    {
        static Node Built(float x, float y) => Spot("sandcastle", x, y, 240, 230, Pic("sandcastle", x, y, 230),
            Pic("🐭", x, y + 60, 110).Moves(x, y + 165, .1f, .4f), Pic("sandcastle", x, y, 230));
        static Node Shell(float x, float y) => Spot("shell", x, y, 190, 180, Pic("🐚", x, y, 170),
            Pic("🦀", x, y, 120).Moves(x + 95, y - 30, .1f, .5f), Pic("🐚", x, y, 170));
        static Node Hung(float x) => Spot("swimsuit", x, 235, 190, 220, Pic("🩱", x, 230, 190),
            Pic("🩱", x, 230, 190).Leaves(.1f), Pic("🏊", x, 30, 150).Comes(.1f).Moves(x - 220, 30, .3f, 3));
        static Node Cream(float x, float y) => Spot("sun cream", x, y, 170, 200, Pic("sun cream", x, y, 180),
            Pic("🤍", x, y + 80, 60).Moves(x, y + 170, .1f, .4f).Grows(1.6f, .1f, .4f), Pic("sun cream", x, y, 180));
        Node[] things =
        [
            Hung(-260), Hung(40), Hung(340),
            Built(-620, -110), Built(60, -130), Built(760, -110),
            Shell(-330, -110), Shell(420, -120), Shell(-120, -290),
            Cream(-480, -270), Cream(250, -285), Cream(590, -275),
        ];
        var part = new MultiSelectPart
        {
            itemlist = things,
            items = [.. things.Select(t => new Card { _identifier = t.Name })],
            problems =
            [
                Ask("Mouse is looking for a house. Find all the sandcastles.", "sandcastle"),
                Ask("Knock, knock! Who is at home? Find all the shells.", "shell"),
                Ask("It's hot! Find all the sun cream.", "sun cream"),
                Ask("Let's go swimming! Find all the swimsuits.", "swimsuit"),
            ],
        };
        return On(Place.Beach, Scene(part,
        [
            new Backdrop(Place.Beach),
            HighGround.Sand(-60),
            Flat("post", -430, 150, 22, 430, "#B97B4B", 10),
            Flat("post", 510, 150, 22, 430, "#B97B4B", 10),
            Cord(Color.White, 8, new(-430, 340), new(-200, 322), new(40, 316), new(280, 322), new(510, 340)),
            .. things,
        ]));
    }

    // What somebody dreams of is there as soon as its word has come.
    public Node V6() => Wanted.Words(Place.Beach, [HighGround.Sand(-70)],
        [
            Wanted.By(0, "beach", "panda", .74f, Feeling.Bored, "🏖️", Pose.SitOnTheGround, null, Pic("⛱️", -640, 330, 230).Comes(.1f)),
            Wanted.By(1, "wave", "bear", .7f,
                Feeling.Bored, Wave, Pose.Cheer, null,
                Pic(Wave, -170, -120, 60).Grows(4.2f, .1f, .8f).Moves(-290, -110, .1f, .8f)),
            Wanted.By(2, "sandcastle", "mouse", .9f,
                Feeling.Sad, "sandcastle", Pose.Cheer, null,
                Pic("sandcastle", 0, -95, 250),
                Pic("👑", 0, 180, 110).Comes(.4f)),
            Wanted.By(3, "sun cream", "fox", .76f,
                Feeling.Worried, "sun cream", Pose.Hold, "sun cream",
                Oval(380, 92, 46, 34, Color.White).Comes(.3f)),
            Wanted.By(4, "swimsuit", "pip", .88f, Feeling.Sad, "🩱", Pose.Hold, "🩱", Pic("🛟", 760, 330, 170).Moves(760, -120, .2f, .5f)),
        ],
        ("sun cream", "The sun is hot, and Fox's nose is red.", "A little on his nose! Good."),
        ("sandcastle", "Mouse wants to be a queen.", "Queen Mouse has a house of sand."),
        ("wave", "Bear wants to say hello to the sea.", "Whoosh! It says hello, too."),
        ("swimsuit", "Pip can't swim in her dress.", "Now she's ready. Let's go!"),
        ("beach", "Panda wants to sit in warm sand.", "Ah! No shoes today."));

    public Node V7() => Spell(new("shell", "🐚", "", ""), "a");

    // An afternoon at the sea, with a surprise in everything.
    public Node V8() => Closing(new CardQuizPart().LooksFor(Place.Beach,
        [
            HighGround.Sand(-110, 250),
            Flat("post", -330, 200, 20, 400, "#B97B4B", 10),
            Flat("post", 20, 200, 20, 400, "#B97B4B", 10),
            Cord(Color.White, 8, new(-330, 380), new(-155, 360), new(20, 380)),
            Host(),
        ],
        [
            Playing("wave", 560, 110, 340, 310, Pic(Wave, 560, 100, 330),
                Pic(Wave, 560, 100, 330).Moves(300, 60, .1f, .8f).Moves(560, 100, 1, .8f).Sounds("fx:splash", .6f)),
            Playing("swimsuit", -155, 250, 210, 250, Pic("🩱", -155, 260, 210),
                Friend("pip", -155, Pose.Cheer, .6f, 40),
                Pic("🛟", -155, 110, 190)),
            Playing("sandcastle", 160, -100, 320, 300, Pic("sandcastle", 160, -100, 310),
                Friend("mouse", 160, Pose.Cheer, .62f, -30, wears: "👑").Feels(Feeling.Proud),
                Pic("sandcastle", 160, -100, 310)),
            Playing("umbrella", 780, -110, 300, 330, Pic("⛱️", 780, -90, 330),
                Pic("⛱️", 780, -90, 330),
                Friend("rabbit", 760, Pose.SitOnTheGround, .55f, -270, "🍦").Feels(Feeling.Yummy)),
            Playing("shell", -290, -180, 200, 190, Pic("🐚", -290, -180, 190),
                Pic("🐚", -290, -180, 190).Wobbles(10, .1f),
                Pic("🎵", -230, -60, 90).Moves(-170, 70, .1f, 1.2f),
                Pic("🌊", -340, -60, 90).Moves(-390, 60, .3f, 1.2f)),
            Playing("bucket", -70, -275, 170, 170, Pic("🪣", -70, -275, 160),
                Pic("🐟", -70, -250, 110).Moves(-70, -90, .1f, .4f).Moves(-70, -240, .6f, .3f),
                Pic("🪣", -70, -275, 160)),
            Playing("crab", 420, -170, 200, 160, Pic("🦀", 420, -170, 180),
                Pic("🦀", 420, -170, 180).Moves(560, -170, .1f, .5f).Moves(330, -170, .7f, .8f)),
            Playing("sun cream", 560, -280, 170, 180, Pic("sun cream", 560, -270, 180),
                Friend("fox", 560, Pose.Hold, .56f, -350, "sun cream").Feels(Feeling.Happy),
                Oval(560, -133, 36, 26, Color.White)),
        ],
        ("It has towers, and it's made of sand.", "sandcastle"),
        ("It's in a bottle, and it goes on your nose.", "sun cream"),
        ("Whoosh! It wants to kiss your feet.", "wave"),
        ("Pip wants to swim. What does she put on?", "swimsuit"),
        ("Hold it to your ear! Can you hear the sea?", "shell"),
        ("It gives Rabbit a little shade.", "umbrella"),
        ("Snip, snap! Who walks sideways?", "crab"),
        ("Carry some water. Oh, there is a fish in it!", "bucket"),
        ("Mouse is a queen. Where does she live?", "sandcastle"),
        ("It comes, and it goes, and it comes back.", "wave")), Grows.Sandcastle)
        .Ends("mouse", "That one is big enough for me!");
}
