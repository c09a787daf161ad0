using System.Runtime.CompilerServices;
using static Kestova.Lessons.Stands;

namespace Kestova.Camps;

/// <summary>Fox hurries to the school bus, and a bird has time to build a nest on his head: it's Sunday.</summary>
public sealed class C7_L09 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Hurry up!", "🏃");

    public override Place[] Places =>
    [
        Place.Bedroom,
        Place.Station,
        Place.Airport,
        Place.SchoolYard,
        Place.Street,
        Place.Airport,
        Place.SchoolYard,
        Place.Beach,
    ];

    public override string[] Hosts => ["fox", "mei", "panda", "owl", "snail", "dad", "pip", "fox"];

    public override Word[] Words =>
    [
        new("leave", Leave, "The train to the mountains leaves at nine.", "Wave your hand! Grandpa's train is leaving."),
        new("arrive", Arrive, "After two hours we arrive at Grandma's house.", "At last! Here we are. What do we do?"),
        new("hurry", Hurry, "Mei hurries because the soup is hot and she is hungry.", "You have one minute, and the door is far away!"),
        new("on time", OnTime, "The bus comes at eight, and Snail is there at eight.", "Not early and not late: what is she?"),
        new("miss the bus", Misses, "Rabbit talks and talks, and then she misses the bus.", "The stop is empty, and the bus is at the corner."),
    ];

    public override Phrase[] Phrases => ["Hurry up! You're late.", "The bus leaves at half past seven."];

    public override Phrase[] Tale => ["Fox runs to the bus stop with one shoe and no bag.", "He waits and waits.",  ("It's Sunday!", "hurry")];

    const string Hurry = "fox with toast", OnTime = "snail meets the bus", Misses = "rabbit runs after the bus";
    const string Leave = "train goes out", Arrive = "at grandma's door";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Hurry, () =>
        [
            Friend("fox", 20, Pose.Run, 1.15f, -290),
            Pic("toast", -90, 60, 150),
            Pic("💨", 250, -90, 130),
        ]);
        Sprite.Paint(OnTime, 512, () => Group("", 0, 0, 620, 620,
            Pic("🚌", 60, 70, 480),
            Pic("🚏", -250, -20, 300),
            Pic("🐌", -90, -210, 230)));
        Sprite.Paint(Misses, 512, () => Group("", 0, 0, 620, 620,
            Pic("🚌", -170, 150, 300),
            Pic("💨", 50, 90, 120),
            Friend("rabbit", 150, Pose.Run, 1.05f, -300).Feels(Feeling.Worried)));
        Sprite.Paint(Leave, 512, () => Group("", 0, 0, 620, 620,
            Pic("🚂", -60, 100, 420),
            Flat("platform", 0, -210, 610, 150, "#C9D3E6", 30),
            Pic("👋🏻", -170, -150, 190),
            Pic("👋🏻", 170, -150, 190)));
        Sprite.Paint(Arrive, 512, () => Group("", 0, 0, 640, 640,
            Flat("door", -170, 0, 290, 600, "#8A5A3C", 24),
            Flat("light", -170, 0, 240, 550, "#FFE58A", 16),
            Friend("grandma", -160, Pose.Cheer, .95f, -290),
            Friend("mei", 120, Pose.Wave, 1, -300).Feels(Feeling.Happy),
            Pic("🧳", 260, -220, 170)));
        Sprite.Paint("call-from-bed", 512, () => Group("", 0, 0, 620, 620,
            Flat("frame", 0, 0, 610, 610, Color.White, 90),
            Group("bedroom", 0, 0, 560, 560,
                new Mask { Radius = 70 },
                Flat("wall", 0, 0, 560, 560, "#CFC6F2", 0),
                Flat("pillow", -130, -20, 270, 200, "#FFFFFF", 60),
                Flat("pillow", 150, -20, 250, 200, "#FFFFFF", 60),
                Friend("mum", -120, Pose.Phone, .9f, -330).Feels(Feeling.Happy),
                Friend("jun", 150, Pose.Stand, .8f, -310).Feels(Feeling.Tired),
                Duvet(0, -200, 590, 280, "#FF9DB5"))));
    }

    static Node BusStop(float x) => Pic("🚏", x, Ground + 200, 430);

    static Node Nest(float x, float y, Sprite nest, float size = 230) => Pic(nest, x, y, size);

    public Node V1() => Story(
        ([("fox", "Twenty past seven? Oh no! The bus leaves at half past seven!")],
            Page(Place.Bedroom,
                Friend("fox", -300, Pose.WakeUp, 1.2f).Does(Pose.Head, 1.5f).Feels(Feeling.Scared, 1.5f),
                Clock(7, 20, 260, 260, 300),
                Big("goldfish-bowl", 420, -170, 430),
                Pic("⏰", 440, -190, 170).Turns(14, .3f, .3f).Turns(-14, .8f, .3f).Turns(0, 1.3f, .3f))),
        ([("fox", "Hurry up, Fox!")],
            Page(Place.Bedroom,
                Friend("fox", -200, Pose.Cheer, 1.3f).Feels(Feeling.Surprised).Moves(100, Ground + 90, .2f, .5f).Moves(300, Ground, .7f, .5f),
                // Both legs are in one half, and the other half is empty.
                Group("trousers", -200, -250, 0, 0,
                    Flat("empty", 130, -20, 90, 240, "#6FA8F5", 30).Turns(-28, 0, .1f),
                    Flat("full", 0, -10, 190, 230, "#4F8AE0", 40),
                    Flat("belt", 20, 110, 230, 36, "#8A5A3C", 14)).Moves(100, -160, .2f, .5f).Moves(300, -250, .7f, .5f))),
        ([("fox", "I can do two things at once!")],
            Page(Place.Bathroom,
                Friend("fox", 0, Pose.Cheer, 1.4f).Feels(Feeling.Proud),
                Pic("🪥", -100, 290, 210).Turns(60, 0, .1f),
                Pic("🪮", -10, 60, 150).Turns(90, 0, .1f),
                Pic("🫧", 190, 190, 150),
                Pic("🫧", -260, 130, 110))),
        ([("fox", "Breakfast! Hurry, hurry!")],
            Page(Place.Kitchen,
                Friend("fox", -620, Pose.Run, 1.3f).FacingRight().Walks(330, .2f),
                Pic("toast", -500, 270, 190).Moves(450, 270, .2f, 2.26f),
                Pic("jam", 690, -190, 290).Turns(80, 1.8f, .4f))),
        ([("fox", "Hurry up, Snail! You're late!"), ("snail", "Late for what?")],
            Page(Place.Street,
                Friend("fox", -420, Pose.Shout, 1.15f).FacingRight().Dressed(shoes: "#F0833A", otherShoe: "#F2F6FB"),
                Friend("snail", 330, size: 1.4f).Walks(240, .3f),
                Pic("👟", -800, -270, 160))),
        ([("fox", "Half past seven! I'm on time!")],
            Page(Place.Street,
                BusStop(-520),
                Friend("fox", -40, Pose.Cheer, 1.15f).Feels(Feeling.Proud),
                Clock(7, 30, 480, 230, 330))),
        ([("fox", "The bus is late today.")],
            Page(Place.Street,
                BusStop(-520),
                Friend("fox", -40, Pose.Stand, 1.15f, wears: "🪹").Feels(Feeling.Bored),
                Pic("🐦", 620, 330, 170).Moves(90, 300, .3f, 1.6f),
                Clock(8, 0, 520, 200, 330))),
        ([("bear", "Good morning, Fox! Are you coming to the beach?"), ("fox", "Bear! It's a school day!")],
            Page(Place.Street,
                BusStop(-850),
                Friend("fox", -480, Pose.Stand, 1.1f, wears: "🪹").Feels(Feeling.Angry, 3),
                Friend("bear", 1150, Pose.Hold, 1.1f, holds: "🧺").Walks(330))),
        ([("rabbit", "La, la, the sea!"), ("fox", "Why is nobody hurrying?")],
            Page(Place.Street,
                BusStop(-850),
                Friend("fox", -530, Pose.Shoulders, 1.05f, wears: "🪹").Feels(Feeling.Worried),
                Friend("rabbit", 40, Pose.Dance, 1.15f),
                Pic("🛟", 40, -180, 270),
                Friend("panda", 560, Pose.Hold, 1.1f, holds: "⛱️"))),
        ([("snail", "Fox … I'm here at last … Today is …")],
            Page(Place.Street,
                Friend("fox", -420, Pose.Listen, 1.15f, wears: "🪹").FacingRight(),
                Friend("snail", 640, size: 1.5f).Walks(120, .2f),
                Pic("💧", 40, 60, 80).Comes(2.2f))),
        ([("snail", "… Sunday!"), ("fox", "Sunday?")],
            Page(Place.Street,
                CalendarPage("Sunday", "4", 560, 200, 330),
                Friend("snail", 160, size: 1.5f),
                Friend("fox", -330, Pose.Stand, 1.15f).Does(Pose.SitOnTheGround, 1.4f).Feels(Feeling.Surprised),
                Nest(-330, 330, "🪺").Moves(-330, 190, 1.4f, .3f))),
        ([("panda", "Here is the beach bus! Hurry up, Fox!")],
            Page(Place.Street,
                Pic("🚌", 560, -60, 700),
                Friend("panda", -800, Pose.Shout, 1).FacingRight(),
                Friend("bear", -560, Pose.Push, 1).AtIt().FacingRight().Moves(-440, Ground, 1, 2.5f),
                Group("bench", -190, Ground, 0, 0,
                    Flat("seat", 0, 120, 420, 40, "#C08552", 12),
                    Flat("leg", -160, 50, 30, 130, "#8A5A3C", 8),
                    Flat("leg", 160, 50, 30, 130, "#8A5A3C", 8),
                    Friend("fox", 0, Pose.Sleep, .9f, 140),
                    Pic("🪺", -190, 300, 150)).Moves(-70, Ground, 1, 2.5f))));

    public Node V2() => TellAndAsk(Words, Telling.Photos).ToldOn(
        Page(Place.Station,
            Pic("🚂", 330, -90, 400).Moves(110, -90, .1f, 2),
            Pic("clock 9:00", -150, 50, 180),
            Friend("grandpa", -130, Pose.Wave, .62f)),
        Page(Place.Garden,
            Flat("door", 230, -120, 270, 460, "#8A5A3C", 20),
            Flat("light", 230, -120, 226, 416, "#FFE58A", 14),
            Friend("grandma", 230, Pose.Cheer, .74f).Comes(1),
            Friend("mei", -900, Pose.Wave, .74f).Walks(-50, .1f),
            Pic("🧳", -190, -270, 150).Comes(1.4f)),
        Page(Place.Kitchen,
            Table(260, Ground, 300, 200),
            Pic("🍜", 260, -70, 190),
            Pic("💨", -220, -200, 130).Comes(1.2f),
            Friend("mei", -900, Pose.Run, .85f).FacingRight().Walks(-30, .1f).Feels(Feeling.Hungry)).Bare(),
        Page(Place.Street,
            Pic("🚌", 1100, -70, 430).Moves(190, -70, .1f, 1.5f),
            Pic("🚏", -200, -130, 330),
            Pic("clock 8:00", -60, 60, 150),
            Pic("🐌", -80, -260, 170)),
        Page(Place.Street,
            Pic("🚌", 60, -20, 330).Moves(270, 0, .2f, 1.8f),
            Friend("rabbit", -420, Pose.Run, .85f).FacingRight().Feels(Feeling.Worried).Moves(-70, Ground, .6f, 1.2f)));

    public Node V3() => NameThem(
    [
        Words[0] with { Sentence = "Goodbye, little house!" },
        Words[1] with { Sentence = "Hello, big sea!" },
        Words[2] with { Sentence = "Left shoe, right shoe, go!" },
        Words[3] with { Sentence = "The clock smiles at you." },
        Words[4] with { Sentence = "Now you have time for a walk." },
    ], tells: true, housed: false).OnceNamed(Cupboards(5, 366, "#6FA8D6"),
        AsOne(Pic("🏠", -70, -30, 170), Pic("✈️", -60, 40, 170).Moves(80, 130, .2f, 1)),
        AsOne(Pic("🌊", 80, -30, 190), Up("mei", Pose.Cheer, -40)),
        AsOne(Up("fox", Pose.Run), Pic("👟", -110, -80, 80), Pic("👟", 110, -80, 80)),
        AsOne(Pic("clock 8:00", 0, 10, 230), Alive.Face(0, 40, 150)),
        AsOne(Up("rabbit", Pose.Walk, 20), Pic("🌷", -100, -40, 130)));

    // A town in the morning: who is found goes on with what they do.
    public Node V4() => new CardQuizPart().LooksFor(Place.Hills,
        [
            .. SideBySide(5, 480).Select(x => Scenic.Box(x + 40, 50, 44, 230, 6, "#D9A87C", "#B98058")),
            Scenic.Box(120, 165, 2200, 34, 8, "#E8BE94", "#B98058"),
            Scenic.Box(120, 186, 2200, 10, 4, "#6E7A92"),
            Scenic.Box(120, -75, 2200, 120, 0, "#97A1B5", "#7E889E"),
            Scenic.Box(120, -75, 2200, 10, 4, "#FFFFFF"),
            Host(),
        ],
        [
            Spot("leave", 20, 285, 620, 250,
                AsOne(Pic("🚂", -130, 292, 250), Pic("🚃", 95, 275, 220), Friend("grandpa", 290, Pose.Stand, .4f, 186)),
                Group("train", 0, 0, 0, 0, Pic("🚂", -130, 292, 250), Pic("🚃", 95, 275, 220)).Moves(-1300, 0, .2f, 2.4f).Sounds("fx:whoosh", .2f),
                Friend("grandpa", 290, Pose.Wave, .4f, 186)),
            Spot("miss the bus", 130, 20, 620, 220,
                AsOne(Pic("🚌", -60, 20, 270), Friend("rabbit", 300, Pose.Run, .42f, -80).Feels(Feeling.Worried)),
                Pic("🚌", -60, 20, 270).Moves(-1300, 20, 0, 1.8f),
                Friend("rabbit", 300, Pose.Run, .42f, -80).Feels(Feeling.Worried).Moves(120, -80, 0, .9f)
                    .Does(Pose.SitOnTheGround, 1).Feels(Feeling.Sad, 1)),
            Spot("arrive", 720, -60, 360, 540,
                AsOne(House(false), Friend("mei", 600, Pose.Knock, .55f, -330), Pic("🧳", 530, -300, 110)),
                House(true), Friend("mei", 600, Pose.Cheer, .55f, -330), Pic("🧳", 530, -300, 110)),
            Spot("hurry", -390, -215, 260, 300,
                Friend("fox", -390, Pose.Run, .68f).FacingRight().With(Pic("toast", 95, 60, 90)),
                Friend("fox", -390, Pose.Run, .68f).FacingRight().With(Pic("toast", 95, 60, 90)).Moves(1250, Ground, 0, 1.6f),
                Pic("💨", -420, -250, 190).Leaves(1.2f)),
            Spot("on time", 110, -230, 560, 260,
                AsOne(Pic("🚏", -90, -210, 250), Pic("🐌", 20, -290, 130), Pic("🚌", 240, -230, 280)),
                Pic("🚏", -90, -210, 250),
                Pic("🚌", 240, -230, 280),
                Pic("🐌", 20, -290, 130).Moves(230, -130, .2f, .8f),
                Pic("clock 8:00", 60, -120, 120).Comes(.9f)),
        ],
        ("Grandpa's train says goodbye. What does it do?", "leave"),
        ("Toast in his mouth, one shoe on! What does Fox do?", "hurry"),
        ("Knock, knock! What does Mei do at Grandma's house?", "arrive"),
        ("Wait! Her bus is driving away. What does Rabbit do?", "miss the bus"),
        ("The bus comes at eight, and so does Snail. Is she late? No, she's …", "on time"))
        .Answering("owl",
            ("leave", "Bye-bye! The train is leaving."),
            ("hurry", "Hurry up, Fox! Don't eat and run!"),
            ("arrive", "Mei arrives, and Grandma has cake."),
            ("miss the bus", "She misses the bus every Monday."),
            ("on time", "Snail is on time. She left on Sunday!"));

    // Grandma's, with its door closed or open.
    static Node House(bool isOpen) => AsOne(
        Pic("🏠", 760, -70, 480),
        isOpen ? AsOne(Flat("light", 745, -215, 130, 200, "#FFE58A", 12), Friend("grandma", 745, Pose.Cheer, .42f, -315)) : null);

    // She sings on his schoolbag.
    static Node Ride(float x, float to) => Group("ride", x, 0, 0, 0,
        Friend("fox", 0, Pose.Run, 1.15f).FacingRight(),
        Pic("🎒", -150, -90, 230),
        Friend("snail", -160, size: .8f, y: 10).FacingRight()).Moves(to, 0, .2f, 4);

    public Node V5() => Song("snail", "rag",
        ("Hurry up, hurry up! You're late, late, late!",
            Page(Place.Street, Ride(-620, 420))),
        ("The bus leaves at half past seven, not at half past eight!",
            Page(Place.Street, Pic("🚌", 330, -60, 760), Friend("👨🏻‍✈️", -180, Pose.PointUp, 1.05f), Clock(7, 30, -560, 230, 300))),
        ("One shoe is in the garden, and one is in the hall,",
            Page(Place.Garden,
                Friend("🐶", -420, Pose.Dance, 1.1f).Dressed(shoes: "#3D9BFF"),
                Pic("👟", -420, -300, 210),
                Friend("🐶", 420, Pose.Dance, 1.1f).Dressed("#B58CF5", shoes: "#3D9BFF"),
                Pic("👟", 420, -300, 210))),
        ("My homework is a paper boat, my bag is very small!",
            Page(Place.River,
                Pic("paper boat", 240, -180, 460).Moves(520, -180, .2f, 4),
                Friend("fox", -420, Pose.Hold, 1.15f, holds: "👛").Feels(Feeling.Surprised))),
        ("Hurry up, hurry up! The wheels go round!",
            Page(Place.Street, Pic("🚌", 760, -60, 760).Moves(-420, -60, 0, 4), Friend("snail", 620, size: 1.3f))),
        ("We arrive at the school, and there's nobody around!",
            Page(Place.SchoolYard,
                Sign("HOLIDAYS", 330, Ground, Color.Orange, 620),
                Friend("fox", -330, Pose.Stand, 1.2f).Feels(Feeling.Surprised),
                Friend("snail", -700, size: 1.2f))));

    public Node V6() => Dialogue(
        ("dad carries 🧳", "Hurry up! Our plane leaves at ten!", "clock 6:00 at -810 210"),
        ("mei pointup", "Dad, it's only six o'clock.", "dad runs"),
        ("dad runs at 200", "We must be on time! Where are the tickets?", "mei at -200"),
        ("mei laughs", "In your mouth, Dad.", "dad surprised, 🎟️ at 200 90 size .4"),
        ("dad sitontheground", "Ah. We're first!", "🎟️ goes, 🧳 at 520 -230 size .8"),
        ("mei whispers at dad", "Dad? Where is Mum?"),
        ("dad worried useatelescope", "And where is Jun?"),
        ("mum comes goes",
            "Good morning! We are still in bed. When do you want to leave?", "call-from-bed at 700 90 size 2.1, dad falls, mei laughs"));

    public Node V7()
    {
        var part = new C7_L09_V7 { clipClock = "fx:alarm" };
        part.Then("Quick! Answer before the clock rings.").intermediateClip = Spoken(part.intermediateContent, "pip");
        part.clock = Group("clock", 750, 300, 250, 250,
            new Speaker(),
            Pic("⏰", 0, 0, 270),
            Pill("face", 4, -8, 150, 150, Color.White),
            Group("hand", 4, -8, 0, 0, Flat("hand", 0, 32, 14, 72, Color.Red, 7)),
            Pill("axle", 4, -8, 22, 22, Color.Ink),
            new Animator
            {
                Motions = [new()
            {
                Length = 10,
                Tracks = [Track.Of("hand", Moves.Turn, [.. Enumerable.Range(0, 11).Select(s => ((float)s, s * -36f))])],
            }]
            });
        return LookFirst.ThenTap(part, Place.SchoolYard,
            [
                ("pip", "Today it's really Monday. Fox gets up at seven.",
                    Page(Place.Bedroom, Clock(7, 0, 420, 230, 330), Friend("fox", -200, Pose.WakeUp, 1.2f))),
                ("pip", "At five past seven he washes one ear.",
                    Page(Place.Bathroom,
                        Clock(7, 5, 420, 230, 330),
                        Friend("fox", -200, Pose.Ears, 1.2f),
                        Pic("🫧", -360, 200, 150),
                        Pic("🧼", -330, 40, 130))),
                ("pip", "At a quarter past seven he looks for his other shoe. It's in the fridge!",
                    Page(Place.Kitchen,
                        Friend("fox", -330, Pose.Point, 1.15f).FacingRight().Feels(Feeling.Surprised),
                        Flat("fridge", 300, -40, 430, 660, "#E8F2FB", 40),
                        Flat("inside", 300, -40, 350, 580, "#BFE3FF", 24),
                        Flat("shelf", 300, -60, 350, 18, Color.White, 6),
                        Pic("🥛", 220, 40, 190),
                        Pic("👟", 380, 20, 170),
                        Pic("🧀", 300, -210, 190))),
                ("pip", "At twenty past seven he leaves the house.",
                    Page(Place.Street,
                        Pic("🏠", -480, -10, 700),
                        Clock(7, 20, 40, 300, 260),
                        Friend("fox", -200, Pose.Run, 1.1f).FacingRight().Walks(420, .3f))),
                ("pip", "He runs back. His bag is still on the bed!",
                    Page(Place.Bedroom,
                        Pic("🛏️", 330, -140, 560),
                        Pic("🎒", 330, -40, 240),
                        Friend("fox", -780, Pose.Run, 1.15f).FacingRight().Walks(-120, .2f))),
                ("pip", "The bus leaves at half past seven. He misses it.",
                    Page(Place.Street,
                        BusStop(480),
                        Pic("🚌", -260, -80, 640).Moves(-1100, -80, .6f, 3),
                        Friend("fox", 800, Pose.Run, 1.1f).Walks(240, .4f).Feels(Feeling.Worried))),
                ("zarir", "Jump on!",
                    Page(Place.Street,
                        Friend("zarir", 760, Pose.RideABike, 1.15f).Moves(180, Ground, .1f, 1.6f),
                        Friend("fox", -420, Pose.Jump, 1.1f).FacingRight())),
                ("pip", "They arrive at eight. On time!",
                    Page(Place.SchoolYard,
                        Clock(8, 0, 0, 320, 260),
                        Friend("zarir", -330, Pose.Cheer, 1.1f),
                        Friend("fox", 250, Pose.Cheer, 1.05f),
                        Friend("owl", 680, Pose.Clap, 1.1f))),
            ],
            [FoxsHouse(), Host(), part.clock],
            [
                Spot("ear", -40, 110, 210, 270,
                    Friend("fox", -40, Pose.Stand, .52f, -20),
                    Friend("fox", -40, Pose.Ears, .52f, -20), Pic("🫧", 30, 170, 120).Comes(0), Pic("🫧", -110, 200, 80).Comes(.3f)),
                Spot("bag", -350, 95, 340, 260,
                    AsOne(Pic("🛏️", -350, 75, 310), Pic("🎒", -330, 125, 130)),
                    Pic("🛏️", -350, 75, 310), Pic("🎒", -330, 125, 130).Bobs(0, 90, 0), Pic("🥪", -250, 190, 110).Comes(.3f)),
                Spot("shoe", -370, -185, 250, 310,
                    Cold(Pic("👟", -370, -135, 125)),
                    Cold(
                        Pic("👟", -370, -135, 125).Wobbles(16, 0).Wobbles(16, .6f),
                        Pic("❄️", -300, -70, 70).Comes(.2f),
                        Pic("❄️", -430, -60, 60).Comes(.4f))),
                Spot("school", 370, 190, 400, 330,
                    Pic("🏫", 370, 185, 380),
                    Pic("🏫", 370, 185, 380), Pic("🔔", 370, 385, 110).Wobbles(25, 0).Wobbles(25, .6f).Wobbles(25, 1.2f)),
                Spot("bike", 240, -215, 270, 260,
                    Pic("🚲", 240, -225, 260),
                    Friend("zarir", 240, Pose.RideABike, .62f, -330).Moves(1250, -330, .4f, 1.6f)),
                Spot("bus", 680, -180, 400, 320,
                    Pic("🚌", 680, -180, 390),
                    Pic("🚌", 680, -180, 390).Moves(1400, -180, .2f, 1.6f).Sounds("fx:whoosh", .2f)),
            ],
            Ask("What does he wash?", "ear", "Only this is clean.").Reply("And the other one? Tomorrow!"),
            Ask("It's cold, and it stands next to the milk.", "shoe", "Look in the fridge.").Reply("Brrr! A cold foot."),
            Ask("Why does he run back to his bed?", "bag", "You carry it on your back.").Reply("His sandwich is in it, too."),
            Ask("What leaves without him?", "bus", "It has a driver and lots of seats.").Reply("Bye-bye, bus!"),
            Ask("How does he travel with Zarir?", "bike", "It has two wheels.").Reply("Ding, ding! Faster, Zarir!"),
            Ask("Where do they arrive at eight?", "school", "Owl waits there with chalk.").Reply("The bell is ringing right now."));
    }

    // Its front wall is away: he sleeps above, and his fridge stands below.
    static Node FoxsHouse() => AsOne(
        Scenic.Cut("M -590 -330 L -210 -520 L 170 -330 Z", 6, "#E8694A", "#B9442F"),
        Scenic.Box(-210, -25, 660, 650, 16, "#FFF0D2", "#F4D9A8"),
        Scenic.Box(-210, -25, 660, 24, 0, "#B98452", "#9A6A3E"),
        Scenic.Box(-210, -345, 690, 26, 6, "#B98452", "#9A6A3E"),
        Table(-60, -335, 190, 130),
        Pic("jam", -60, -160, 100));

    static Node Cold(params IEnumerable<IPiece?> inside) => AsOne(
    [
        Scenic.Box(-370, -185, 230, 300, 26, "#E8F2FB", "#C3D6EA"),
        Scenic.Box(-370, -185, 194, 262, 16, "#BFE3FF", "#9CCBF0"),
        Scenic.Box(-370, -200, 194, 12, 4, "#FFFFFF"),
        Pic("🥛", -420, -260, 100),
        Pic("🧀", -325, -265, 95),
        .. inside,
    ]);

    public Node V8() => ClosingCards(Staging.Bus, Grows.Sandcastle,
        [.. Words.Select(w => (w.Text, w.Picture)), ("bus stop", "🚏"), ("alarm clock", "⏰"), ("suitcase", "🧳")],
        ("Where do we wait?", "bus stop"),
        ("Goodbye, we're going now!", "leave"),
        ("Toast in the mouth, shoes in the hand!", "hurry"),
        ("Put it next to your bed, not in the goldfish bowl.", "alarm clock"),
        ("Knock, knock! Grandma, we are here!", "arrive"),
        ("Rabbit runs, but the wheels are faster.", "miss the bus"),
        ("It's half past seven. The bus is here, and so are you.", "on time"),
        ("Fold your swimming trunks and put them in.", "suitcase"),
        ("The ship goes out to sea, and we wave.", "leave"),
        ("Ice cream! And it's nearly water! Run!", "hurry"));
}
