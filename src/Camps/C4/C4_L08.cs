/*
 * Holds the words, hosts and scenes of a lesson about ages in one family, and paints the pictures
 * that are special to it. The scenes V1 to V8 are separate node trees put together from shared
 * helpers such as Granny, Grandfather and Cake. Pictures are found by name: Paint registers them
 * when the module loads, and scenes ask for the same strings later, so a name must be changed at
 * both ends. Most movement is given as start times and lengths, and steps that belong together
 * agree only through those numbers. V7 is the exception: there a component looks at the running
 * game in every frame.
 */
using static Kestova.Camps.YesNoPictures;

namespace Kestova.Camps;

/// <summary>Great-grandma is ninety-four today, and her cake is full of candles.</summary>
public sealed partial class C4_L08 : Lesson
{
    public override (string Title, string Emoji) Cover => ("How old is Grandma?", "👵");

    /// <summary>
    /// Eight entries, as many as Hosts has and as there are scenes from V1 to V8. Keep the three in
    /// step when a scene is added or taken away.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Party,
        Place.LivingRoom,
        Place.Garden,
        Place.LivingRoom,
        Place.Garden,
        Place.Party,
        Place.Garden,
        Place.Room,
    ];

    public override string[] Hosts => ["mei", "jun", "grandpa", "mei", "jun", "mei", "jun", "mei"];

    /// <summary>
    /// The second value names a picture, and for these five it is one that Paint registers. The
    /// same five words stand in brackets in the sentences of V5, so a new word here needs both a
    /// picture and a question there.
    /// </summary>
    public override Word[] Words =>
    [
        new("young", "the young one"),
        new("old", "the old one"),
        new("year", wholeYear),
        new("great-grandma", "whole great-grandma"),
        new("great-grandpa", "whole great-grandpa"),
    ];

    public override Phrase[] Phrases => ["How old is Grandpa?", ("He is seventy-one.", "👴🏻")];

    public override Phrase[] Tale => ["Great-grandma is ninety-four today.", "The whole family helps with the candles, but she blows them all out alone."];

    /// <summary>
    /// The floor for the people in V3 and V4. Heights grow upwards, so OneWheel adds to it to lift
    /// the wheel and its rider.
    /// </summary>
    const float Foot = -430;

    /// <summary>
    /// Serves as the figure that Friend draws and also as the speaker in the dialogues, so the one
    /// who talks is the one who is seen.
    /// </summary>
    const string granny = "👵🏻";

    /// <summary>
    /// The straw hat is passed on here and not by the callers, so she has it in every scene and can
    /// be told from Grandma. What she holds is optional.
    /// </summary>
    static Node Granny(float x, Pose pose = Pose.Stand, float size = 1, float y = Ground, Sprite? holds = null) =>
        Friend(granny, x, pose, size, y, holds, "👒");

    /// <summary>
    /// He has his tall hat for the same reason. Nothing can be put in his hands through this
    /// method; a picture that needs more, like his ride in V8, calls Friend itself.
    /// </summary>
    static Node Grandfather(float x, Pose pose = Pose.Stand, float size = 1, float y = Ground) => Friend("👴🏻", x, pose, size, y, wears: "🎩");

    /// <summary>A table with all her ninety-four candles.</summary>
    /// <param name="blown">Then they go out.</param>
    static Node Cake(float x, float blown = -1, float size = 640)
    {
        // Used for the table and for the cake on it, so the cake stays on top if the table gets
        // higher.
        const float high = 150;
        // In the painted cake the lowest point is at about 930 of 1024, which is .41 of the size
        // below the middle. Lifting the middle by .42 of the size therefore sets it just on the
        // table, at any size. Each call makes a new node.
        Node Look(string name) => Pic(name, 0, Ground + high + size * .42f, size).Floating();
        // A negative time, the default, gives one cake that keeps burning. From 0 on there are two
        // pictures in the same place: the one in the wind leaves at that moment and the one with
        // smoke appears, so there is no gap between them. The parts are built around 0, and only
        // the group carries x.
        return Group("cake", x, 0, 0, 0,
        [
            Table(0, Ground, size * 1.1f, high, "#FF9CC0"),
            .. blown < 0 ? [Look("ninety-four candles")] : new[] { Look("ninety-four in the wind").Leaves(blown), Look("ninety-four blown out").Appears(blown) },
        ]);
    }

    /// <summary>
    /// A constant, because Words, V5, V6, V8 and Paint all need exactly this name. Paint sets the
    /// twelve months in rows of four: number 5, counted from 0, comes in column 1 of row 1, at x
    /// -171 + 114 = -57 and y 80 - 122 = -42.
    /// </summary>
    const string wholeYear = "year in twelve pictures";

    /// <summary>What the months look like, from January on.</summary>
    static readonly Sprite[] months = ["⛄", "❄️", "🌱", "🌧️", "🌷", "🍓", "🌞", "🏖️", "🍎", "🍂", "☂️", "🎄"];

    /// <summary>
    /// Meant for the two who hold candles beside the burning cake in V1. The glasses get zeros for
    /// place and size; the numbers after them say where they go.
    /// </summary>
    static Node Shaded(Node who) => who.Behind(Pic("🕶️", 0, 0, 0), 0, .8f);

    /// <summary>
    /// The page with the wind hangs together by its times. Five strokes appear from .5 to .9, each
    /// 90 lower than the one before, and the cake goes out at 3.2. Jun, who leans by -16, turns
    /// back by 16 at 3.3, the wind leaves at 3.4, and he cheers at 3.6. If the cake goes out later,
    /// all of these must wait too. On the last page the trumpet comes at 2.4, before Mei covers her
    /// ears and the cat jumps at 2.8.
    /// </summary>
    public Node V1() => Story(
        ([("mei", "Today is Great-grandma's birthday!"), ("jun", "How old is she?")],
            View(Place.Party, 1.4f, 100, 40,
                Friend("mei", -600, Pose.Cheer, 1.25f, -410),
                Friend("jun", -120, size: 1.25f, y: -410).Does(Pose.Think, 2),
                Granny(1300, size: 1.3f, y: -420).Walks(520, 1.6f).Does(Pose.Wave, 3.6f))),
        ([(granny, "I am ninety-four years old."), ("jun", "Ninety-four! I'm only eight.")],
            View(Place.Party, 1.4f, -200, 40, Granny(-380, Pose.Wave, 1.25f, -410).Wearing(94), Friend("jun", 440, Pose.Cheer, 1.25f, -430).Wearing(8))),
        // It is as bright as the sun.
        ([("dad", "That's a lot of candles! We must all help."), ("mum", "Ninety-two, ninety-three, ninety-four!")],
            Page(Place.Kitchen,
                Shaded(Friend("dad", -660, Pose.Hold, 1.1f, holds: "🕯️")),
                Shaded(Friend("mum", 660, Pose.Hold, 1.1f, holds: "🕯️")),
                Cake(0, size: 800)).Bare(Furnishing.Table)),
        ([("mei", "Can you blow them all out, Great-grandma?"), ("grandpa", "We can help you. One, two, three …")],
            Page(Place.Party, Mood.Evening,
                // Ninety-four flames light up the room.
                Pic("soft light", 0, 60, 2300).Lit("#FFD27A"),
                Cake(-140, size: 760),
                Granny(-730, Pose.Think, 1.15f),
                Friend("mei", 400, Pose.Point, .95f),
                Friend("grandpa", 1300, size: 1.05f).Walks(740, 2))),
        // Even Jun's jumper is nearly blown away.
        ([(granny, "Wait, wait! Pffffff!"), ("jun", "Wow! All of them!")],
            View(Place.Party, Mood.Evening, 1.5f, 200, 40,
            [
                Cake(130, blown: 3.2f, size: 820),
                Granny(-620, Pose.Ask, 1.35f, -430).FacingRight().Feels(Feeling.Sings),
                .. Enumerable.Range(0, 5).Select(i => Stroke($"M 0 0 Q 260 {-60 + i * 30} 560 0 T 1100 {i * 20 - 40}", 16, "#FFFFFFB0").At(-400, 330 - i * 90).Appears(.5f + i * .1f).Leaves(3.4f)),
                Pic("💨", -330, 190, 330).Mirrored().Comes(.5f).Leaves(3.4f).Sounds("fx:whoosh", .5f),
                Friend("jun", 780, Pose.Stand, .95f, -400).Turned(-16).Feels(Feeling.Surprised).Trembles(.6f).Trembles(2).Turns(16, 3.3f, .3f).Does(Pose.Cheer, 3.6f),
            ])),
        ([("mei", "Great-grandma, how do you do that?"), (granny, "I play the trumpet. Every day!")],
            View(Place.LivingRoom, 1.3f, -200, 40,
                Granny(130, size: 1.2f, y: -400).Gets("🎺", 2.4f),
                Friend("mei", -600, Pose.Think, 1.1f, -430).Does(Pose.Ears, 2.8f),
                Friend("🐈", 730, Pose.Sit, 1, -420).Does(Pose.Jump, 2.8f),
                Big("🎶", 520, 300, 230).Comes(3))));

    // The family album.
    public Node V2() => PhotoWall("jun", Place.LivingRoom,
        [
            new("Mum", Doing("mum", Pose.Jump), "Mum is forty-three, and she's jumping on the bed.", "Who is forty-three, and can nearly fly?"),
            new("Dad", Doing("dad", Pose.Ears), "Dad is forty-five. He has one grey hair!", "Forty-five, and one hair is grey! Who is it?"),
            new("Grandma", Doing("grandma", Pose.Dance), "Grandma is sixty-nine, and she dances every day.", "Sixty-nine! And her feet never stop."),
            new("Grandpa", Doing("grandpa", Pose.Run), "Grandpa is seventy-one. He is very fast.", "He is seventy-one, and the bus can't catch him."),
        ],
        (View(new(Place.Bedroom) { Without = Furnishing.Bed }, 1.4f, 0, 60,
            Box(0, -60, 900, 640, 90, "#C98A55", "#8F5A36"),
            Pic("pillow", -190, 30, 430), Pic("pillow", 190, 30, 430),
            Friend("mum", 0, Pose.Jump, .85f, -200).Wearing(43).Meant(),
            Duvet(0, -340, 980, 330, "#4FA3FF"),
            Pic("🪶", -560, 260, 150).Moves(-640, -100, .3f, 3), Pic("🪶", 560, 330, 130).Moves(620, 0, .5f, 3)),
            "Crack! Forty-three, and now the bed is broken.", View(new(Place.Bedroom) { Without = Furnishing.Bed }, 1.4f, 0, 60,
                Box(-430, -180, 620, 330, 60, "#C98A55", "#8F5A36").Turned(24), Box(430, -180, 620, 330, 60, "#C98A55", "#8F5A36").Turned(-24),
                Friend("mum", -60, Pose.SitOnTheGround, 1.5f, -440).Feels(Feeling.Surprised),
                AsOne(new[] { -760f, -560, 560, 760 }.Select((x, i) => Pic("🪶", x, 500, 170).Moves(x + 60, 130 - i % 2 * 160, .2f, 2))))),
        (View(Place.Bathroom, 1.5f, 200, 60,
            GreyHair(Friend("dad", 0, Pose.Ears, 1.1f, -430).Wearing(45))),
            "He has a hat now. Where's the grey hair?", View(Place.Street, 1.5f, 200, 60,
                Friend("dad", 0, Pose.Shrug, 1, -440, wears: "🎩").Wearing(45).Feels(Feeling.Happy))),
        (View(Place.Beach, Mood.Evening, 1.4f, 100, 60,
            Friend("grandma", 0, Pose.Dance, 1.35f, -420).Wearing(69),
            Friend("🐈", -620, Pose.Jump, 1, -420), Friend("🐕", 640, Pose.Jump, 1, -420)),
            "It's night, and Grandma is still dancing!", View(Place.Beach, Mood.Night, 1.4f, 100, 60,
                Friend("grandma", 0, Pose.Dance, 1.35f, -420).Wearing(69), Friend("🐈", -620, Pose.Lie, 1, -420).Feels(Feeling.Asleep),
                Friend("🐕", 640, Pose.Lie, 1, -420).Feels(Feeling.Asleep), Pic("💤", -560, 0, 190).Comes(.4f))),
        (View(Place.Street, 1.3f, -200, 60,
            Pic("🚌", -560, -110, 700), Pic("💨", -60, -250, 260),
            Friend("grandpa", 400, Pose.Run, 1.5f, -430).FacingRight().Wearing(71)),
            "The bus is tired, and Grandpa is pushing it!", View(Place.Street, Mood.Evening, 1.3f, -200, 60,
                AsOne(Pic("🚌", -240, -110, 760), Friend("grandpa", 380, Pose.Push, 1.2f, -430).AtIt().Wearing(71)).Moves(-130, 0, .3f, 2))));

    /// <summary>
    /// Shared by V2 and V8, so the hair sits in the same place on Dad's head both times. The
    /// picture itself gets zeros, and its place on the face comes from the two numbers after it.
    /// </summary>
    static Node GreyHair(Node dad) => dad.Feels(Feeling.Surprised).OnFace(Pic("grey hair", 0, 0, 0), -.82f, .7f);

    // His bike is as young as he is.
    public Node V3()
    {
        // The foot can be given, because OneWheel has to seat him above the floor; everywhere else
        // he stands at Foot.
        static Node Grandpa(float x, Pose pose, float size = 1.3f, float foot = Foot) => Friend("grandpa", x, pose, size, foot);
        static Node Mei(float x, Pose pose, float size = 1.15f) => Friend("mei", x, pose, size, Foot);
        // Every lift and size is multiplied by the one size, so the rider stays on the saddle
        // however big he is drawn. With 1.15 the wheel is 379.5 wide with its middle at -430 +
        // 178.25 = -251.75, and Grandpa is placed at -326.5. AsOne lets the two be handled as a
        // single node.
        static Node OneWheel(float x, float size) => AsOne(Pic("half a bike", x, Foot + 155 * size, 330 * size), Grandpa(x, Pose.Sit, 1.1f * size, Foot + 90 * size));
        // The first view stands apart from the talk; after it each turn has a speaker, a line and
        // a picture. The bike is whole until Grandpa tells its age. From there on he is drawn with
        // OneWheel, and the wheel that rolls away starts to move and to turn at the same .5 and
        // for the same 2.
        return TalkInPictures(
            View(Place.Circus, 1.3f, 0, 60, OneWheel(0, 1.15f), Mei(-600, Pose.Clap), Pic("⚽", -260, 380, 130), Pic("⚽", 0, 460, 130), Pic("⚽", 260, 380, 130)),
            ("mei", "How old are you, Grandpa?", View(Place.Garden, 1.3f, 0, 40, Mei(-360, Pose.Ask, 1.3f), Grandpa(340, Pose.Stand))),
            ("grandpa proud", "I'm seventy-one years old. That's still young!", View(Place.Garden, 1.7f, -200, 40, Grandpa(0, Pose.Cheer, 1.45f, -480).Wearing(71))),
            ("mei laughs", "Can you ride a bike?", View(Place.Street, 1.3f, 200, 40, Mei(-460, Pose.Laugh, 1.3f), Pic("🚲", 260, -200, 620))),
            ("grandpa happy", "Of course! Look, the bus can't catch me!",
                View(Place.Street, 1.2f, -100, 40, Pic("🚌", -480, -110, 760).Mirrored(), Pic("💨", 20, -230, 230), Grandpa(430, Pose.RideABike, 1.05f).FacingRight())),
            ("mei", "And how old is your bike?", View(Place.Park, 1.5f, 0, 40, Mei(-480, Pose.Run, 1.25f).FacingRight(), Grandpa(330, Pose.RideABike, 1.1f).FacingRight())),
            // Something rolls away.
            ("grandpa proud", "It's sixty. It's old, but it's strong!", View(Place.Hills, 1.3f, 200, 40, OneWheel(-100, 1.1f), Pic("loose wheel", 160, -290, 300).Moves(760, -290, .5f, 2).Turns(-720, .5f, 2))),
            ("mei surprised", "Grandpa! Now it has only one wheel!", View(Place.Hills, 1.6f, -200, 40, Mei(-480, Pose.Point, 1.35f), Pic("loose wheel", 330, -130, 600).Wobbles(8, .4f).Wobbles(8, 1.1f))),
            ("grandpa laughs", "One wheel is enough for me!", View(Place.Hills, Mood.Evening, 1.4f, 0, 40, OneWheel(100, 1.2f), Mei(-560, Pose.Laugh))));
    }

    // First each of them is seen where it likes best to be.
    public Node V4()
    {
        (string Line, Node Page)[] family =
        [
            ("This is Great-grandma. She is ninety-four.", View(Place.Theatre, 1.4f, 0, 40, Granny(-60, Pose.PlayTheTrumpet, 1.35f, Foot).Wearing(94), Friend("🐈", 620, Pose.Cheer, 1.1f, Foot))),
            ("This is Grandma. She is sixty-nine.", View(Place.Snow, 1.4f, 200, 40, Friend("grandma", 100, Pose.Skate, 1.35f, Foot).Wearing(69), Friend("🐧", -600, Pose.Stand, 1.1f, Foot))),
            ("This is Grandpa. He is seventy-one.", View(Place.Hills, Mood.Evening, 1.4f, -200, 40, Friend("grandpa", 0, Pose.RideABike, 1.2f, Foot).Wearing(71))),
            ("And this is my brother Jun. He is only eight.", View(Place.Playground, 1.5f, 100, 40, Friend("mei", -520, Pose.Point, 1.3f, Foot), Friend("jun", 240, Pose.Jump, 1.3f, Foot).Wearing(8))),
        ];
        // One and the same part has to go to Tell and to YesOrNo, since it carries the
        // introduction as well as the statements.
        var part = new C4_L08_V4();
        // Lines and pages are taken from the same array, so the first line belongs to the first
        // page and so on. Somebody new in the family needs just one more entry there. Mei says all
        // the lines.
        Tell(part, [.. family.Select(f => ("mei", f.Line))]);
        // Each statement has a picture, the sentence, whether it is true, and what is said
        // afterwards. After a false one that is the correction: "seventeen" is answered with
        // seventy-one.
        var scene = YesOrNo(part,
            family.Select(f => f.Page),
            ("👵🏻", "Grandma is sixty-nine.", true, "She is sixty-nine."),
            ("👴🏻", "Grandpa is seventeen.", false, "He is seventy-one."),
            ("👦🏻", "Jun is eighty.", false, "He is only eight."),
            ("👒", "Great-grandma is ninety-four.", true, "She is ninety-four."),
            ("💃🏻", "Grandma is young.", false, "She is old, but she can dance!"));
        // Five pages for the five statements, in the same order; swap two statements and their
        // pages must be swapped too. Each has the look that goes with the sentence first and then
        // what comes of it, between which the part switches with LookAt. For "Grandpa is
        // seventeen" he first has a school bag and a cap, then the cap flies off. Where something
        // flies off, the second look shows the person without it and the thing as a picture of its
        // own.
        return scene.OnPages(
            Turning(Place.Kitchen, 1.4f, 0, Friend("grandma", -200, Pose.Wave, 1.35f, Foot, wears: "🧢").Wearing(69),
                Friend("grandma", -200, Pose.Dance, 1.35f, Foot).Wearing(69), Pic("🎶", 160, 330, 230).Comes(.2f)),
            // He goes to school.
            Turning(Place.SchoolYard, 1.4f, 200, Friend("grandpa", -200, Pose.Hold, 1.25f, Foot, "🎒", "🧢").Dressed("#FFFFFF", "#23437F").Wearing(71),
                Friend("grandpa", -200, Pose.Shrug, 1.25f, Foot).Dressed("#FFFFFF", "#23437F").Wearing(71).Feels(Feeling.Shy), Pic("🧢", -200, 330, 260).Moves(-620, 300, .1f, .5f).Moves(-640, -340, .6f, .5f).Turns(400, .1f, 1)),
            Turning(Place.LivingRoom, 1.4f, 0, Friend("jun", -200, Pose.Stand, 1.4f, Foot).OnFace(Pic("false-beard", 0, 0, 100), .3f, .95f).Wearing(8),
                Friend("jun", -200, Pose.Jump, 1.4f, Foot).Wearing(8).Feels(Feeling.Laughs), Pic("false-beard", 160, 130, 330).Floating().Moves(260, -330, .1f, .7f).Turns(200, .1f, .7f)),
            Turning(Place.Party, 1.4f, -200, Granny(-200, Pose.Hold, 1.25f, Foot, "🧸").Wearing(94),
                Granny(-360, Pose.Cheer, 1.2f, Foot).Wearing(94), Pic("ninety-four candles", 200, -170, 520)),
            Turning(Place.Beach, 1.4f, 200, Friend("grandma", -200, Pose.Hold, 1.35f, Foot, "🍭"),
                Friend("grandma", -200, Pose.Dance, 1.35f, Foot), Friend("🐈", -650, Pose.Jump, .9f, Foot), Pic("🎶", 160, 330, 230).Comes(.2f)));
    }

    // A word is read, and whoever it calls comes.
    public Node V5()
    {
        // Made before the pages for the same reason as the props in V8: each stands on its page
        // and is named again by an Instead. Only the hat and the stick are in the node called
        // bench. The bench itself is a picture of its own on the page, so it stays when they go,
        // and Great-grandpa has something to sit on.
        Node jokes = Friend("grandpa", -560, Pose.Explain, 1.35f, -430), bench = AsOne(Pic("🎩", -250, -100, 260), Pic("walking-stick", 60, -230, 400)),
            tooth = Friend("mei", -260, Pose.Mouth, 1.6f, -560).Feels(Feeling.Worried), calendar = AsOne(Friend("mei", -700, Pose.Think, 1.25f, -420), Pic(wholeYear, -60, 20, 720)), birds = Birds(Pose.Sleep);
        // In each question the answer is written four times: in brackets in the sentence, as the
        // second value, as the first value of Boards and among its three choices. All four must be
        // the same text. What follows the choices is shown when it is found, and the last sentence
        // belongs to that picture.
        return AskOnPages(Place.Garden, "mei",
            new("Grandpa isn't young. He's [old]!", "old", View(Place.LivingRoom, 1.4f, 200, 40,
            [
                jokes,
                .. Boards("old", ["young", "old", "cold"],
                    new Instead { of = jokes }, Friend("grandpa", -620, Pose.Laugh, 1.35f, -430), Friend("🦕", 110, Pose.Cheer, 1.2f, -430)),
            ]), "Grandpa is old, and his jokes are old, too."),
            new("He's ninety-six, and here are his hat and his stick. He's my [great-grandpa]!", "great-grandpa", View(Place.Garden, Mood.Evening, 1.3f, -200, 40,
            [
                Pic("bench", -250, -250, 800), bench,
                .. Boards("great-grandpa", ["great-grandma", "grandpa", "great-grandpa"],
                    new Instead { of = bench }, Grandfather(-250, Pose.Sit, 1.15f, -450).Feels(Feeling.Asleep), Friend("🐈", 30, Pose.Sleep, .5f, -250), Pic("💤", 60, 280, 230).Comes(.5f)),
            ]), "Shh! Great-grandpa is ninety-six, and he's tired."),
            new("<by=mei>When's my birthday? Look through the whole [year]!", "year", View(Place.Room, 1.3f, 200, 40,
            [
                calendar,
                .. Boards("year", ["year", "week", "day"],
                    new Instead { of = calendar }, Friend("mei", -720, Pose.Clap, 1.25f, -420), CalendarPage("August", "", -60, -20, 660), Pic("🎂", -60, -130, 300).Grows(1.5f, .2f, .6f), new Confetti()),
            ]), "A year has twelve months and one birthday."),
            new("<by=mei>My tooth is wobbly. That's because I'm [young].", "young", View(Place.Bathroom, 1.5f, 200, 60,
            [
                tooth,
                .. Boards("young", ["old", "hungry", "young"],
                    new Instead { of = tooth }, Friend("mei", -260, Pose.Hold, 1.6f, -560, "🦷").Feels(Feeling.Laughs)),
            ]), "<by=mei>I'm young, and I have all my teeth. Nearly!"),
            new("She's ninety-four, and she plays the trumpet. She's my [great-grandma]!", "great-grandma", View(Place.Garden, 1.3f, 0, 60,
            [
                birds,
                .. Boards("great-grandma", ["great-grandpa", "great-grandma", "grandma"],
                    new Instead { of = birds }, Birds(Pose.Cheer), Granny(-220, Pose.PlayTheTrumpet, 1.2f, -410), Pic("🎶", 130, 360, 230).Comes(.4f)),
            ]), "Great-grandma is playing the trumpet for the birds."));

        // Both birds are one node, so a single Instead can name them. As the places are fixed
        // here, the cheering birds come exactly where the sleeping ones were.
        static Node Birds(Pose pose) => AsOne(Friend("red bird", -720, pose, 1.1f, -400), Friend("🐦", 290, pose, 1.1f, -400));
    }

    // They are guests of honour: each gets a name, and something comes of it.
    public Node V6() => MissingWords.Ask(new NamedHere(), Place.Party,
        new("She is Grandma's mum. Who is she?", "great-grandma", "great-grandpa, grandma", "Great-grandma is Grandma's mum.", new(Place.LivingRoom), found => found
            // Her little girl still gets a lollipop.
            ? [Granny(-420, Pose.Clap, 1.08f), Friend("grandma", 200, Pose.Eat, 1.08f, holds: "🍭"), Pic("❤️", -110, 190, 190).Comes(.3f)]
            : [Granny(-420, Pose.Wave, 1.08f), Friend("grandma", 200, Pose.Point, 1.08f)]),
        new("Who is only one year old?", "baby", "mum, dad", "Look! The baby can dance.", new(Place.Party), found =>
        [
            Friend("dad", -620, found ? Pose.Clap : Pose.Stand, 1.15f), Friend("mum", 330, found ? Pose.Clap : Pose.Stand, 1.15f), Friend("👶🏻", -140, found ? Pose.Dance : Pose.SitOnTheGround, .95f, -390),
        ]),
        // One of the months has something in it.
        new("It has twelve months. What is it?", "year", "week, birthday", "A year has twelve months.", new(Place.Meadow), found => found
            ? [Pic(wholeYear, -130, -20, 700), Pic("🎂", 60, -60, 160).Floating().Grows(2.6f, .2f, .6f), Friend("jun", -720, Pose.Cheer, 1.15f)]
            : [.. new Sprite[] { "spring tree", "🌳", "autumn tree", "winter tree" }.Select((tree, i) => Pic(tree, -400 + i * 260, -90, 520)), Friend("jun", -720, Pose.Think, 1.15f)]),
        new("They are hot, and they're on a cake. What are they?", "candles", "cherries, presents", "Three candles? Great-grandma needs ninety-four!", new(Place.Party, Mood.Evening), found => found
            ? [Pic("soft light", 0, 60, 1900).Lit("#FFD27A"), Cake(0, size: 760), Granny(-660, Pose.Cheer, 1.15f)]
            : [Friend("jun", -620, Pose.Think, 1.2f), Pic("🎂", 0, -60, 640)]),
        new("He is Grandma's dad. Who is he?", "great-grandpa", "grandpa, great-grandma", "Great-grandpa is Grandma's dad.", new(Place.Garden), found => found
            ? [Grandfather(-420, Pose.Dance, .98f), Friend("grandma", 200, Pose.Dance, 1.05f)]
            : [Grandfather(-420, Pose.Wave, .98f), Friend("grandma", 200, Pose.Point, 1.08f)]));

    // Every balloon brings Jun one more hat, and meanwhile it gets night.
    public Node V7()
    {
        // Puts the component and the looks into one node, since the component chooses among the
        // children of the node it sits on. It is used twice, for Great-grandma and for the sky,
        // and so both change at the same balloon.
        static Node Changing(params IEnumerable<Node> looks) => AsOne([new GoesOnWithPops(), .. looks]);
        // Kept in a variable because its player is needed further down, once the game has been
        // built.
        var part = new C4_L08_V7();
        // This has to come first: the steps below reach for the node of landed hats and for the
        // player, and both belong to the game that is made here.
        var game = BalloonGame.Play<C4_L08_V7_enemy, C4_L08_V7_bullet>(part, Place.Garden, "jun", ["🎩", "👒", "🧢", "👑"], "🎾",
            Changing(new[] { Pose.PlayTheTrumpet, Pose.Dance, Pose.Laugh }.Select(does => Granny(750, does, .72f, -330))));
        var hats = game["landed"];
        // Stacks the hats above the player, swaying a little from side to side. The first is at
        // -10, 190, the second at 10, 232, the third at -10, 274 and the fourth at 10, 316. The
        // places count from the player, as the hats are added to him next and then go wherever he
        // goes.
        foreach (var (i, hat) in hats.Children.Index()) hat.Position = new(i % 2 * 20 - 10, 190 + i * 42);
        part.player!.Add(hats);
        // The three skies are added last but made the second child of the game, after its first
        // and before the rest. Each is the same garden at another hour.
        game.Add(Changing(new[] { Mood.Day, Mood.Evening, Mood.Night }.Select(hour => Landscape(new(Place.Garden, hour), 1.5f, 0, 70)))).Index = 1;
        return game;
    }

    /// <summary>Shows its next child after every third balloon.</summary>
    public sealed class GoesOnWithPops : Component
    {
        /// <summary>
        /// Runs in every frame and reads the state of the game afresh, so nothing has to tell it
        /// about a popped balloon. It looks for the game above its own node and does nothing while
        /// there is none.
        /// </summary>
        protected override void OnFrame()
        {
            // Whole-number division gives the steps: 0 to 2 show the first child, 3 to 5 the
            // second and 6 to 8 the third. With nine balloons the index could reach 9, and 9 / 3 =
            // 3 would be past the last of three looks, so Min holds it at 2.
            if (Node.Above<NumberGame>() is { } game) Node.Children.ShowOnly(Math.Min(game.aimidx / 3, Node.Children.Count - 1));
        }
    }

    /// <summary>
    /// The runtime calls this by itself before other code of the module is used, so the names are
    /// known when the first scene asks for them. For that it has to stay static, without parameters
    /// and no less than internal.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // One picture, and the light falls on the one who is meant.
        static Node Both(bool isOld)
        {
            // Both groups are made anew on each call, because one of them is dimmed below and must
            // not stay so in the other picture.
            Node[] old = [Pic("walking-stick", -206, -100, 230), Pic(Doing("grandpa", Pose.Stand), -118, 10, 440)];
            Node[] young = [Pic(Doing("mei", Pose.Stand), 128, -30, 360)];
            // The one who is not meant fades to .3, so for "old" it is Mei.
            foreach (var other in isOld ? young : old) other.Opacity = .3f;
            // The light comes first in the list and so lies behind the people. Its x, -118 or 128,
            // is that of the person it falls on, and has to move along with them.
            return Group("", 0, 0, 512, 512, [Oval(isOld ? -118 : 128, -10, 270, 500, "#FFE27A", "#FFF6D0"), .. old, .. young]);
        }
        Sprite.Paint("the old one", 512, () => Both(true));
        Sprite.Paint("the young one", 512, () => Both(false));
        // At .72 and with the feet at -240 the whole figure fits the picture, whose lower edge is
        // at -256.
        Sprite.Paint("whole great-grandma", 512, () => Group("", 0, 0, 512, 512, Granny(0, Pose.Wave, .72f, -240)));
        Sprite.Paint("whole great-grandpa", 512, () => Group("", 0, 0, 512, 512, Grandfather(0, Pose.Wave, .72f, -240)));
        // A little picture for each of its months.
        Sprite.Paint(wholeYear, 512, () => Group("", 0, 0, 512, 512,
        [
            Box(0, -10, 490, 470, 50, "#FFFFFF", "#E4EAF6"), Box(0, 190, 490, 90, 40, "#3D8BFF", "#2A6AD6"),
            .. new[] { -140, 140 }.Select(x => Box(x, 230, 26, 70, 13, "#C3CCDB")),
            .. months.Select((month, i) => Pic(month, -171 + i % 4 * 114, 80 - i / 4 * 122, 100)),
        ]));
        // Drawn from the lower edge upwards, so the root is at the bottom and the curl at the top.
        Sprite.Paint("grey hair", 512, canvas => Drawn.Line(canvas, "M 256 500 Q 130 330 270 210 T 330 20", "#D5DCE8", 44));
        Sprite.Paint("white moustache", 256, canvas => Drawn.Fill(canvas, "M 128 110 Q 60 70 10 150 Q 70 175 128 140 Q 186 175 246 150 Q 196 70 128 110 Z", "#FFFFFF", "#E3E8F2"));
        // One drawing for three states: 0 gives upright flames, 30 bends them, and null leaves
        // only smoke. Cake and candles are in the same places each time, so Cake can change one
        // for another without a jump. The size must stay 1024, as Candles counts with 512 as its
        // middle.
        Sprite.Paint("ninety-four candles", 1024, canvas => Candles(canvas, 0));
        Sprite.Paint("ninety-four in the wind", 1024, canvas => Candles(canvas, 30));
        Sprite.Paint("ninety-four blown out", 1024, canvas => Candles(canvas, null));
        // The post and the saddle come before the wheel, so that the tyre and the spokes lie over
        // the post. It ends at 330, just short of the hub at 340.
        Sprite.Paint("half a bike", 512, canvas =>
        {
            Drawn.Line(canvas, "M 256 330 V 60", "#E23D6B", 26);
            Drawn.Line(canvas, "M 176 56 H 336", "#3B3F55", 44);
            Wheel(canvas, 256, 340, 150);
        });
        // The largest round radius that fits: half the tyre's width is added outside, 230 + 23 =
        // 253, and the edge is at 256.
        Sprite.Paint("loose wheel", 512, canvas => Wheel(canvas, 256, 256, 230));
    }

    // Twelve and twelve on the top, thirty round the middle, and forty round the foot.
    static void Candles(SKCanvas canvas, int? wind)
    {
        // Five colours taken in turn with i % 5, beginning with red again on every tier.
        Color[] wax = [Color.Red, Color.Blue, Color.Yellow, Color.Green, Color.Purple];
        // They are round, and each stands on the next.
        (float Width, float Rim, float Foot, Color Icing, int Candles)[] tiers = [(400, 354, 550, "#FFC2DA", 24), (660, 550, 746, "#FFE39A", 30), (940, 746, 874, "#FF9CC0", 40)];
        // From the bottom up, so that each tier covers part of the white top of the one below. Its
        // foot is the rim of the next, 550 and 746. Reverse leaves the array as it is, and the
        // candles can go through it from the top later.
        foreach (var (width, rim, foot, icing, _) in tiers.Reverse())
        {
            // For the top tier, 400 wide, this gives 312 and 712 for the sides, 200 for half the
            // width and 24 for half the depth of its oval.
            var (left, right, wide, deep) = (512 - width / 2, 512 + width / 2, width / 2, width * .06f);
            // The side goes down on the left, along the front curve and up on the right; its
            // straight upper edge is hidden by the oval drawn later. Invariant is needed for all
            // these paths, because a decimal comma from the user's language would break the
            // numbers.
            Drawn.Fill(canvas, FormattableString.Invariant($"M {left} {rim} V {foot} A {wide} {deep} 0 0 0 {right} {foot} V {rim} Z"), icing, icing.Darker(.14f));
            // Cream runs down.
            for (var x = left + 22; x < right; x += 44) Drawn.Line(canvas, FormattableString.Invariant($"M {x} {Front(x)} v {14 + x * .37f % 40}"), "#FFFDF6", 36);
            // Two half arcs make the full oval of the top. It comes after the cream, so it covers
            // the upper ends of the drips and they seem to start at the edge.
            Drawn.Fill(canvas, FormattableString.Invariant($"M {left} {rim} A {wide} {deep} 0 1 0 {right} {rim} A {wide} {deep} 0 1 0 {left} {rim} Z"), "#FFFFFF", "#FFF3E0");

            // The height of the front edge at x: the rim itself at the sides and rim + deep in the
            // middle. It needs x between left and right, or the root would be of a negative
            // number; the loop keeps to that. The first drip on the top tier, at 334, starts at
            // about 365 and is 14 + 3.58 long, the remainder by 40 keeping all of them between 14
            // and 54.
            float Front(float x) => rim + deep * MathF.Sqrt(1 - MathF.Pow((x - 512) / wide, 2));
        }
        // Only begun when the whole cake is painted, since the candles of a lower tier stand in
        // front of the side of the one above. Going from top to bottom puts the nearer ones over
        // the others.
        foreach (var (width, rim, _, _, candles) in tiers)
            for (var i = 0; i < candles; i++)
            {
                // Every other one stands further back.
                var along = (i + .5f) / candles * 2 - 1;
                // The half step in along keeps the first and the last candle off the very edge.
                // The first of 24 has -.958, which gives x 333.75 and a foot about 6 below the
                // rim. The factors .052 and .03 are both under the .06 used for the depth of the
                // oval, so every candle stands on the cake.
                var (x, foot) = (512 + along * (width / 2 - 14), rim + width * (i % 2 == 0 ? .052f : .03f) * MathF.Sqrt(1 - along * along));
                Drawn.Line(canvas, FormattableString.Invariant($"M {x} {foot} V {foot - 66}"), wax[i % 5], 11);
                // This matches 0 too, so only null means blown out. With 0 the flame goes straight
                // up by 13; with 30 it starts 9 further right and leans 30 over while rising only
                // 4.
                if (wind is { } bent) Drawn.Line(canvas, FormattableString.Invariant($"M {x + bent * .3f} {foot - 80} l {bent} {(bent > 0 ? -4 : -13)}"), i % 2 == 0 ? "#FFB02E" : "#FFD23F", 17);
                else Drawn.Line(canvas, FormattableString.Invariant($"M {x} {foot - 76} q 9 -12 0 -24"), "#B9C2D6", 5);
            }
    }

    /// <summary>
    /// Draws around the given middle, so that it serves for the wheel on the bike as well as for
    /// the loose one.
    /// </summary>
    static void Wheel(SKCanvas canvas, float x, float y, float radius)
    {
        // The stroke lies half inside and half outside the radius, so the tyre reaches from .9 to
        // 1.1 of it. The paint holds native memory, which using gives back at the end.
        using var tyre = new SKPaint { IsAntialias = true, Color = (Color)"#43335F", Style = SKPaintStyle.Stroke, StrokeWidth = radius * .2f };
        canvas.DrawCircle(x, y, radius, tyre);
        // Each line goes right across, so six of them, 30 degrees apart, make twelve spokes.
        for (var i = 0; i < 6; i++)
        {
            // Without Save and Restore each turn would be added to the ones before, and whatever
            // is drawn next would be turned as well.
            canvas.Save();
            canvas.RotateDegrees(i * 30, x, y);
            // Ends at .9 of the radius, where the inner edge of the tyre begins.
            Drawn.Line(canvas, FormattableString.Invariant($"M {x - radius * .9f} {y} H {x + radius * .9f}"), "#B9C2D6", 6);
            canvas.Restore();
        }
    }
}
