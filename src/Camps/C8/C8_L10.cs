using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>What goes into Fox's machine today comes out as yesterday. Then Bear finds out how a cake can be eaten twice.</summary>
public sealed partial class C8_L10 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The time machine", "⏳");

    public override Place[] Places =>
    [
        Place.Garden,
        Place.Park,
        Place.Beach,
        Place.Hills,
        Place.River,
        Place.SchoolYard,
        Place.Hospital,
        Place.Meadow,
    ];

    public override string[] Hosts => ["fox", "mei", "dad", "owl", "fox", "pip", "owl", "fox"];

    public override Word[] Words =>
    [
        new("swam", Swam),
        new("rode", Rode),
        new("drew", Drew),
        new("threw", Threw),
        new("caught", Caught),
        new("flew", Flew),
        new("fell", Fell),
        new("drove", Drove),
    ];

    public override Phrase[] Phrases => ["Did you swim yesterday?", "Yes, I swam in the lake."];

    public override Phrase[] Tale => ["Fox built a time machine out of a box.", "\"I swim\" went in, and \"I swam\" came out, all wet."];

    const string Swam = "fox swam with his hat on", Flew = "owl flew",
        Sandwich = "a sandwich flew", Whale = "a whale caught a hat", Rake = "a rake";

    static readonly Sprite
        Rode = Doing("jun", Pose.RideABike),
        Drew = Doing("mei", Pose.Draw),
        Threw = Doing("panda", Pose.Throw),
        Caught = Doing("bear", Pose.Catch),
        Fell = Doing("zarir", Pose.Fall, "banana-skin"),
        Drove = Doing("dad", Pose.Drive);

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Swam, () => [Friend("fox", 20, Pose.Swim, .84f, -210, wears: "👒")]);
        Sprite.Paint(Flew, () =>
        [
            Friend("owl", 0, Pose.Jump, .95f, -190),
            Pic("☁️", -60, -190, 430),
            Pic("☁️", 190, -220, 260),
        ]);
        Sprite.Paint(Sandwich, () =>
        [
            Pic("☁️", -110, -190, 330),
            Pic("🥪", 70, -10, 400).Turned(14),
            Pic("🪽", 0, 150, 270),
            Flat("wind", -220, 70, 110, 20, "#9ADCFF", 10),
            Flat("wind", -220, 10, 150, 20, "#9ADCFF", 10),
            Flat("wind", -220, -50, 110, 20, "#9ADCFF", 10),
        ]);
        Sprite.Paint(Whale, () =>
        [
            Pic("🐳", 0, -70, 500),
            Pic("👒", 40, 200, 230).Turned(12),
        ]);
        Sprite.Paint(Rake, () =>
        [
            Flat("stick", 60, 0, 470, 46, "#F2A24B", 20),
            Flat("head", -190, 0, 40, 260, "#8C97AB", 16),
            .. Enumerable.Range(0, 5).Select(i => Flat("tooth", -235, -104 + i * 52, 90, 20, "#8C97AB", 10)),
        ]);
    }

    // A box with a clock and two doors; cakes make it rounder.
    static Node Machine(float full = 0) => Group("machine", 0, -45, 0, 0,
        Flat("left door", -330 - full * 60, -40, 70, 470, "#C98E5C", 10),
        Flat("right door", 330 + full * 60, -40, 70, 470, "#C98E5C", 10),
        Flat("box", 0, 0, 600 + full * 150, 600, "#5B6CB8", 40 + full * 220),
        Flat("lid", 0, 285, 640 + full * 60, 50, "#3F4F96", 20),
        Flat("stripe", 0, -190, 520, 26, "#FFC93C", 13),
        Clock(10, 10, 0, 60, 300),
        Pic("➡️", 0, -190, 110));

    // Whoever is on the way in passes behind the box, and comes out at its other side.
    static Node AtMachine(IEnumerable<IPiece?> behind, params IEnumerable<IPiece?> before) => Page(Place.Garden, [.. behind, Machine(), .. before]);

    // Near enough to see who comes out.
    static Node AtItsDoor(IEnumerable<IPiece?> behind, params IEnumerable<IPiece?> before) => View(new(Place.Garden), 1.5f, 260, 60,
        Group("there", -480, 40, 0, 0, [.. behind, Machine(), .. before]).Sized(1.25f));

    public Node V1() => Story(
        ([("fox proud", "My time machine! Today goes in, and yesterday comes out.")],
            AtMachine([], Friend("fox", -640, Pose.Point, 1.15f).Feels(Feeling.Proud), Friend("mei", 600, Pose.Clap, 1.15f))),
        ([("mei", "I swim.")],
            AtMachine([Friend("mei", -700, Pose.Run, 1.15f, wears: "🥽").Walks(-120, .9f)],
                Friend("fox", 640, Pose.Listen, 1.15f),
                Pic("🫧", 0, 330, 150).Comes(2.2f),
                Pic("🫧", 170, 400, 110).Comes(2.5f),
                Pic("🫧", -170, 390, 120).Comes(2.8f))),
        ([("fox", "Did you swim yesterday?"), ("mei happy", "Yes, I swam in the lake!")],
            AtMachine([Friend("mei", 60, Pose.Run, 1.15f).Walks(580, .2f).Does(Pose.Cheer, 1.7f)],
                Friend("fox", -640, Pose.Think, 1.15f),
                Pic("🐟", 580, 290, 170).Comes(1.9f),
                Pic("💦", 790, 80, 170).Comes(1.9f),
                Pic("puddle", 590, -345, 330).Comes(1.9f))),
        ([("jun", "I rode up a mountain. Who is this?")],
            AtItsDoor([Friend("jun", 0, Pose.RideABike, 1.05f).FacingRight().Walks(800, .2f), Pic("🐐", -150, -190, 380).Moves(440, -190, .5f, 1)])),
        ([("panda", "I threw it very far. Look out!")],
            AtItsDoor([],
                Friend("panda", 640, Pose.Ears, 1.1f).Feels(Feeling.Scared),
                Pic("⚽", 300, 900, 190).Moves(420, -270, 1.6f, .7f),
                Pic("❄️", 330, 950, 120).Moves(430, -180, 1.6f, .7f))),
        ([("rabbit", "I flew my kite. Then it flew me!")],
            AtMachine([],
                Pic("🪁", 730, 380, 280).Moves(700, 350, .3f, 1).Moves(740, 390, 1.4f, 1),
                Cord("#FFFFFF", 8, new(600, 170), new(680, 300)),
                Friend("rabbit", 540, Pose.Jump, .95f, -210).Feels(Feeling.Surprised),
                Friend("fox", -640, Pose.PointUp, 1.15f))),
        ([("bear happy", "I eat a cake.")],
            AtMachine([Friend("bear", -720, Pose.Hold, 1.1f, holds: "🎂").Walks(-330, .6f)], Friend("fox", 640, Pose.Clap, 1.15f))),
        ([("bear sad", "I ate it. It's gone!")],
            AtItsDoor([],
                Friend("bear", 640, Pose.Hold, 1.05f, holds: "🍽️").Feels(Feeling.Sad),
                Pic("crumbs", 420, -320, 140))),
        ([("fox", "Go in at the other door. Backwards!")],
            AtMachine([], Together("fox", Pose.Whisper, "bear", 530, 1.05f), Friend("mei", -640, Pose.Listen, 1.15f))),
        ([("bear surprised", "I ate a … I eat a cake!")],
            AtMachine([],
                Friend("bear", -600, Pose.Hold, 1.1f, holds: "🍽️").Feels(Feeling.Surprised).Gets("🎂", 1.2f).Feels(Feeling.Happy, 1.4f),
                Friend("fox", 560, Pose.Stand, 1.1f).Feels(Feeling.Surprised),
                Friend("mei", 800, Pose.Stand, 1).Feels(Feeling.Surprised))),
        ([("panda", "Me next!"), ("rabbit", "No, me!"), ("jun", "And me!")],
            Page(Place.Garden,
                Machine(1).Grows(1.06f, .5f, 2),
                Friend("panda", 480, Pose.Hold, 1, holds: "🍽️").FacingRight(),
                Friend("rabbit", 660, Pose.Hold, 1, holds: "🍽️").FacingRight(),
                Friend("jun", 840, Pose.Hold, 1, holds: "🍽️").FacingRight(),
                Friend("bear", -720, Pose.Eat, 1.05f, holds: "🍰"))),
        ([("fox", "I think yesterday is full.")],
            Page(Place.Garden,
            [
                Flat("plank", -560, -270, 420, 60, "#5B6CB8", 20).Turned(-18),
                Flat("door", 620, -240, 80, 400, "#C98E5C", 10).Turned(62),
                Friend("fox", 0, Pose.Shoulders, .95f, -190).Feels(Feeling.Surprised).OnFace(Pic("clock 10:10", 0, 0, 0), -.47f, .58f),
                .. InRows(9, 5, 250, 190, 0, -180).Select((at, i) => Pic(i % 2 == 0 ? "🎂" : "🍰", at.X, at.Y, 270)),
                Friend("bear", 780, Pose.Cheer, .95f),
            ])));

    public Node V2() => TellAndAsk(
    [
        Taught("swam", "Fox swam with his hat on.", "His ears were wet, and his hat was dry."),
        Taught("rode", "Jun rode to school and back.", "Two wheels, one bell, no petrol."),
        Taught("drew", "I drew a cat, and it looked like Dad.", "\"That isn't my nose!\" said Dad. What did I do?"),
        Taught("threw", "Panda threw the ball over the house.", "It went up over the roof! What did Panda do?"),
        Taught("caught", "Bear caught it with his hat.", "It came down, and it didn't touch the ground."),
        Taught("fell", "Zarir fell over a banana.", "Ouch! Who put that there?"),
    ],
    [
        Page(Place.River, Friend("fox", 65, Pose.Swim, .95f, -200, wears: "👒"), Pic("🐟", 900, -130, 150).Moves(330, -130, .1f, 1.5f)),
        Page(Place.SchoolYard, Friend("jun", -600, Pose.RideABike, .85f).FacingRight().Walks(60)),
        Page(Place.Classroom, Friend("mei", 230, Pose.Point, .8f), Panel("drawing", -90, -110, 340, 400, "#FFFDF5", Pic("🐱", 0, 0, 280), Pic("🥸", 0, -20, 190))),
        Page(Place.Garden, Pic("🏠", 210, -100, 470), Friend("panda", -140, Pose.Throw, .62f), Pic("⚽", -40, -40, 100).Moves(60, 120, .2f, 1.1f)),
        Page(Place.Park, Friend("bear", 65, Pose.Cheer, .68f), Pic("⚽", 65, 500, 130).Moves(65, 205, .2f, .8f), Pic("👒", 65, 130, 230).Turned(180)),
        Page(Place.Kitchen, Pic("banana-skin", -130, -310, 150), Friend("zarir", 100, Pose.Fall, .85f), Pic("💫", 280, 60, 130).Comes(.8f))
    ],
    [
        // What came next.
        View(Place.Sea, 1.3f, Mood.Evening, Friend("fox", 0, Pose.Swim, 1.3f, -190, wears: "👒").Feels(Feeling.Surprised), Pic("🦀", -640, -300, 230).Moves(-230, -300, .3f, 1.2f)),
        View(Place.Hills, 1.3f, Mood.Evening, Friend("jun", 0, Pose.RideABike, 1.15f, -400).FacingRight().Feels(Feeling.Laughs).Bobs(0, 60, .3f).Bobs(0, 60, 1)),
        View(Place.LivingRoom, 1.3f, Mood.Evening, Panel("drawing", -150, -50, 430, 500, "#FFFDF5", Pic("🐱", 0, 0, 360), Pic("🥸", 0, -20, 240)), Friend("dad", 230, Pose.Nose, 1, -400).Feels(Feeling.Surprised)),
        View(Place.Street, 1.3f, Mood.Day, Friend("panda", 0, Pose.Throw, 1.15f, -400).Feels(Feeling.Effort), Pic("⚽", 230, 300, 230).Floating().Moves(900, 700, .2f, .6f), Pic("💥", 330, 330, 300).Floating().Comes(.8f)),
        View(Place.Park, 1.3f, Mood.Evening, Friend("bear", 0, Pose.Hold, 1.15f, -400).Feels(Feeling.Proud), Pic("👒", 0, -120, 330).Turned(180), Pic("⚽", 0, 20, 190).Floating().Bobs(0, 200, .3f)),
        View(Place.Street, 1.3f, Mood.Day, Friend("zarir", 60, Pose.Fall, 1.1f, -400).Feels(Feeling.Surprised), Pic("banana-skin", -290, -290, 280), Friend("🐒", 640, Pose.Laugh, 1, -400).Moves(400, -400, .3f, .8f)),
    ]);

    // Dad's long way home.
    public Node V3()
    {
        const float x = -200;
        return AskOnPages(Place.Beach, "dad",
            ToRead("I took the car. All night long I [drove].", "flew, fell", "I drove to the moon. Well, to Moon Street.",
                Page(new Backdrop(Place.Street, Mood.Night), Pic("🌕", 180, 300, 330), Friend("dad", x - 260, Pose.Drive, 1)),
                Plank(x + 420, -180, 30, 330), Panel("sign", x + 420, 20, 470, 150, "#FFFDF5", Text("Moon Street", 78, 0, 0, 450, weight: 800))),
            ToRead("Whoosh! Something [flew] past me.", "rode, caught", "A sandwich flew past my nose.",
                Page(Place.Beach, Friend("dad", x - 260, Pose.Ears, 1.05f).Feels(Feeling.Surprised)),
                Pic(Sandwich, 330, 60, 560).Moves(x + 230, 130, .1f, 1.2f)),
            ToRead("The wind took my hat. Up it went, and down it [fell].", "drove, flew", "Then my hat fell into the sea.",
                View(new(Place.Beach), 1.25f, 0, 60, Friend("dad", x - 260, Pose.Head, 1.1f).Feels(Feeling.Sad)),
                Pic("👒", x + 130, 360, 300).Moves(x + 300, 60, .1f, 1).Turned(-16).Floating(), Pic("💦", x + 300, 210, 260).Comes(1.1f)),
            ToRead("My hat was in the sea. Guess who [caught] it!", "rode, fell", "A whale caught my hat.",
                Page(Place.Sea, Friend("dad", x - 480, Pose.Beg, .95f).FacingRight().Feels(Feeling.Sad), Pic("🫧", x + 160, -40, 170), Pic("🫧", x + 330, -70, 110)),
                Pic(Whale, x + 220, 110, 660).Floating().Hops(high: 60), Pic("💦", x - 60, -20, 200).Comes(.4f), Pic("💦", x + 480, -20, 200).Mirrored().Comes(.4f)),
            ToRead("There was no bus in the desert. So guess what I [rode]!", "caught, drove", "So I rode home on a camel.",
                new(Place.Desert, Mood.Evening), 1, AsOne(Pic("🌵", x - 480, -60, 560), Friend("dad", x + 100, Pose.Shrug, 1.15f)),
                Pic("🌵", x - 480, -60, 560), Friend("dad", x + 260, Pose.RideAHorse, 1.2f, holds: "🐫").Walks(x + 60, .1f)));
    }

    public Node V5() => Song("fox,mei",
        ("Did you swim? Yes, I swam in the lake!",
            Page(Place.River,
                Friend("fox", -460, Pose.Sing, 1.15f),
                Friend("mei", 260, Pose.Swim, 1.15f, -300),
                Pic("🦆", 700, -190, 260),
                Pic("🚩", 770, 0, 190))),
        ("Did you ride? Yes, I rode on a rake!",
            Page(Place.River,
                Friend("mei", -560, Pose.Sing, 1.15f),
                Friend("fox", 260, Pose.RideAHorse, 1.25f, Ground - 120, holds: Rake).Walks(60, .3f))),
        ("Did you fly? Yes, I flew from a tree!",
            Page(Place.Forest,
            [
                Pic("🌳", 520, 90, 860),
                Friend("mei", -560, Pose.Sing, 1.15f),
                Friend("fox", 420, Pose.Jump, .95f, -30).Moves(60, -200, .8f, 1.6f),
                .. InRows(6, 3, 330, 260, 60, 150).Select((at, i) => Pic("🍃", at.X, at.Y, 120).Moves(at.X - 60, at.Y - 300, .8f + i * .1f, 2.5f)),
            ])),
        ("Did you fall? Yes … and a bear caught me!",
            Page(Place.Forest,
                Friend("bear", 0, Pose.Hold, 1.35f, holds: Doing("fox", Pose.SitOnTheGround)),
                Friend("mei", -600, Pose.Cheer, 1.15f),
                Friend("owl", 600, Pose.Clap, 1.15f))));

    public Node V6() => SpellThem(
        (Taught("swam", "Swam!", "I did it in the sea."), "i"),
        (Taught("threw", "Threw!", "I did it with a ball."), "o"),
        (new("fell", Doing("zarir", Pose.Fall, "🧊"), "Fell!", "I did it on the ice."), "a")).AndThere(
            Page(Place.Sea, Friend("fox", -330, Pose.Swim, 1.15f, -230), Friend("🦈", 430, Pose.Swim, 1.15f, -230, wears: "👒")),
            Page(Place.Street, Friend("panda", -480, Pose.Mouth, 1.2f).Feels(Feeling.Surprised), Pic("🏠", 360, 10, 860), Pic("💥", 330, 80, 360).Comes(.7f), Pic("🎾", -300, 100, 170).Moves(330, 80, .1f, .6f)),
            Page(Place.Snow, Oval(0, -340, 1700, 130, "#DDF3FF", "#A9DAF2"), Friend("zarir", -420, Pose.Fall, 1.1f), Friend("🐧", 160, Pose.Laugh, 1), Friend("🐧", 560, Pose.Laugh, .8f)));

    static Node Clinic(params IEnumerable<IPiece?> with) => Page(Place.Hospital, with);

    // What Zarir tells is seen as it was.
    public Node V7() => TalkInPictures(
        Page(Place.Forest, Pic("🌳", -330, 20, 1150), Pic("🪺", -330, 110, 420), Pic("🐦", -420, 260, 190), Pic("🐤", -330, 280, 170), Pic("🦜", -230, 260, 190), Friend("zarir", 480, Pose.SitOnTheGround, 1.2f).Feels(Feeling.Sad)),
        ("owl surprised", "Zarir! Did you fall?", Clinic(
            Friend("owl", -420, Pose.Ask, 1.25f).FacingRight(), Friend("zarir", 330, Pose.SitOnTheGround, 1.3f).Feels(Feeling.Sad).OnFace(Pic("🩹", 0, 0, 0), -.3f, .35f))),
        ("zarir proud", "No! I flew.", Page(Place.Mountains,
            Friend("zarir", -160, Pose.Fly, 1.15f, -250).Feels(Feeling.Proud), Pic("☁️", -560, -380, 760), Pic("☁️", 560, -250, 700), Pic("🐦", 620, 260, 230).Moves(460, 290, .2f, 2))),
        ("owl", "Really? And what did you do then?", Clinic(
            Friend("owl", -240, Pose.Write, 1.4f), Friend("zarir", 480, Pose.Shrug, 1.15f))),
        ("zarir shy", "Then I stopped.", Page(Place.Forest,
            Pic("🌳", 220, 100, 1050), Friend("zarir", 220, Pose.Cheer, 1.2f, -250).Turned(8).Feels(Feeling.Surprised).Meant(), Pic("💫", 220, 430, 260).Wobbles(20, .2f), Pic("🍃", -280, 300, 170).Moves(-420, -300, .2f, 2))),
        ("owl", "Did anybody catch you?", View(new(Place.Hospital), 1.5f, 100, 60,
            Friend("owl", 0, Pose.Think, 1.5f))),
        ("zarir sad", "Yes, three birds. They threw me out again.", Page(Place.Forest,
            Pic("🌳", -330, -60, 1500), Pic("🪺", -330, 40, 620), Pic("🐦", -480, 250, 250).Hops(.3f), Pic("🐤", -330, 270, 220).Hops(.5f), Pic("🦜", -170, 250, 250).Hops(.7f),
            Friend("zarir", 60, Pose.Fall, 1.1f, 100).Moves(520, -160, .2f, 1.4f).Meant())));
}
