/*
 * Builds a lesson about people who work at night: its words and phrases, the pictures painted for
 * them, and four activities, V1, V2, V3 and V7, that each return one finished Node. Paint gives
 * sprites their names as the module loads, and the words and pages ask for them by the same
 * strings. V3 and V7 first write a table and then turn its rows into the parts of a page, so that
 * texts, pictures and answers stay in one order. In V2 each picture is a function of done; for the
 * four questions about a worker, InTheDark first lines up three people at -680, -300 and 80, and
 * afterwards the workplace is seen with Pip in it.
 */
using static Kestova.Camps.StreetClock;

namespace Kestova.Camps;

/// <summary>Pip can't sleep, and one light is on. She helps the baker, and falls into the dough.</summary>
public sealed partial class C7_L21 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Who works at night?", "🌃");

    /// <summary>
    /// Eight places, as many as there are Hosts. V1 opens in the first of them and V2 asks its
    /// questions in the second.
    /// </summary>
    public override Place[] Places => [Place.Bedroom, Place.Market, Place.Street, Place.Park, Place.Night, Place.Street, Place.Paper, Place.Night];

    public override string[] Hosts => ["owl", "pip", "owl", "mei", "owl", "fox", "panda", "bear"];

    /// <summary>
    /// The second value of each word is the name of a sprite, and Paint registers all five under
    /// the same constants. V2 asks for just these five words, in this order, so a word changed here
    /// has to change there too.
    /// </summary>
    public override Word[] Words =>
    [
        new("baker", Baker),
        new("guard", Guard),
        new("lorry driver", Driver),
        new("astronomer", Astronomer),
        new("start work", StartWork),
    ];

    /// <summary>
    /// Both phrases are said word for word in V1, by Pip to the lorry driver and by Owl in the
    /// bakery. The first is also the title on the Cover.
    /// </summary>
    public override Phrase[] Phrases => ["Who works at night?", "The baker starts work at three."];

    public override Phrase[] Tale => ["Pip can't sleep and looks out of the window.", "One light is on in the street, and it smells of warm bread."];

    /// <summary>
    /// A head is a picture and a key at once. Friend draws it, the lines of V1 name their speaker
    /// by it, Speaks at the end of V1 gives it a voice, and Worker compares with GuardHead to find
    /// out who gets the cap and the coat. Two workers with the same head would therefore share
    /// voice and clothes.
    /// </summary>
    const string
        BakerHead = "👨🏻‍🍳", GuardHead = "👩🏻‍🦱", DriverHead = "🧔🏻‍♂️", AstronomerHead = "👩🏻‍🦰",
        Baker = "baker with bread", Guard = "guard with a torch", Driver = "lorry driver", Astronomer = "astronomer", StartWork = "the light goes on",
        BreadPip = "bread like pip", Nurse = "👩🏻‍⚕️", Cap = "peaked-cap";

    /// <summary>
    /// The runtime calls this by itself before other code of the module touches its static members,
    /// so the names are known before a page asks for one. For that it must stay static, without
    /// parameters or result, and reachable within the module. Each picture is handed over as a
    /// lambda, not as a finished node.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // Here y is where the feet are. The square of Bust reaches down to -280, so feet at -430
        // are 150 below its edge, and the upper half of the body fills the picture.
        Sprite.Paint(Baker, 512, () => Bust(Worker(BakerHead, 0, Pose.Hold, .92f, "🥖", -430)));
        // Worker takes the guard's size times .84 to leave room for her cap, so 1.25 becomes 1.05.
        // She needs a larger number than the baker's .92 to look about as big.
        Sprite.Paint(Guard, 512, () => Bust(Worker(GuardHead, 0, Pose.Hold, 1.25f, "🔦", -520)));
        Sprite.Paint(Astronomer, 512, () => Bust(Friend(AstronomerHead, 60, Pose.UseATelescope, 1, -400)));
        Sprite.Paint(Driver, 512, () => Bust(Lorry(290, 1, y: -400)));
        // These two are drawn straight onto the canvas and not built from nodes, as each is just
        // one picture that fills its 256 square.
        Sprite.Paint(TorchInHands, 256, canvas => Drawn.Put(canvas, "🔦", 0, 0, 256));
        Sprite.Paint(NetInHands, 256, canvas => Drawn.Put(canvas, "net", 0, 0, 256));
        // The words "start work" have no worker of their own, so Pip stands for them in a cook's
        // cap, with a clock at three, the hour that the second phrase names.
        Sprite.Paint(StartWork, 512, () => Bust(AsOne(Friend("pip", 70, Pose.Hold, 1, -430, "rolling-pin", "cook's cap"), Clock(3, 0, -180, 150, 200))));
        // One loop paints nine figures of the same size, with their feet at -262 and so still
        // inside the square. The baker and the nurse point, the astronomer looks through her
        // telescope and stands 50 to the right, and the others hold something. The article never
        // changes: the astronomer's picture is called "shape of a astronomer", and it has to be
        // asked for by that name.
        foreach (var who in new[] { "baker", "guard", "astronomer", "nurse", "firefighter", "fisherman", "cleaner", "pilot", "police officer" }) Sprite.Paint($"shape of a {who}",
            512, () => Bust(Crew(who, who == "astronomer" ? 50 : 0, who switch { "baker" or "nurse" => Pose.Point, "astronomer" => Pose.UseATelescope, _ => Pose.Hold }, .82f, -262)));
        // The two drivers come with their vehicles and not alone, scaled down to .54 to fit the
        // same square, and are painted with twice as many pixels to a side as the figures above.
        Sprite.Paint("shape of a lorry driver", 1024, () => Bust(Lorry(0, .54f, y: -190)));
        Sprite.Paint("shape of a taxi driver", 1024, () => Bust(Taxi(0, .54f, -190)));
        // Bread with her face, and with a feather of crust.
        Sprite.Paint(BreadPip, 512, () => Group("", 0, 0, 560, 560,
            Pill("crust", 0, -20, 470, 430, "#B9702E"),
            Pill("bread", 0, -4, 440, 390, "#E3A257"),
            AsOne(new[] { -28, 0, 28 }.Select(lean => Pill("feather", lean * 1.6f, 215 - MathF.Abs(lean), 46, 120, "#D99548").Turned(-lean))),
            Pill("eye", -100, 60, 66, 84, "#4B2E1E"),
            Pill("eye", 100, 60, 66, 84, "#4B2E1E"),
            Cut("M -70 0 Q 0 -46 70 0 Q 30 60 0 66 Q -30 60 -70 0 Z", 10, "#FFB03B", "#E07F1E").At(0, -10),
            Pill("cheek", -150, -40, 70, 50, "#D0803A"),
            Pill("cheek", 150, -40, 70, 50, "#D0803A")));
    }

    // Held in both hands, they are before nobody else.
    const string TorchInHands = "torch in both hands", NetInHands = "net in both hands";

    /// <summary>
    /// The square is 560 wide and has its middle at 0, 0, so whatever is painted through it counts
    /// from -280 to 280 both ways.
    /// </summary>
    static Node Bust(Node who) => Group("", 0, 0, 560, 560, who);

    // The guard's coat is as blue as her cap, which needs some room.
    static Node Worker(string who, float x, Pose pose, float size = 1.1f, Sprite? holds = null, float y = Ground) =>
        who == GuardHead ? Friend(who, x, pose, size * .84f, y, holds, Cap).Dressed("#3D5A98", "#2B3D66") : Friend(who, x, pose, size, y, holds);

    /// <summary>
    /// Only the shoes are changed, so the coat stays as Friend makes it. Mind the order of the last
    /// two parameters: y comes before holds here, as in Friend, but after it in Worker, which is
    /// why callers of Worker write y by name when nothing is held.
    /// </summary>
    static Node AsNurse(float x, Pose pose, float size, float y = Ground, Sprite? holds = null) => Friend(Nurse, x, pose, size, y, holds).Dressed(shoes: "#FFFFFF");

    static Node Telescope(float x) => Worker(AstronomerHead, x, Pose.UseATelescope, 1.15f);

    /// <summary>
    /// The middle is lifted by .45 of the size, so that ovens of different sizes stand on the same
    /// ground: 520 is lifted by 234, and 420 by 189.
    /// </summary>
    static Node Oven(float x, float size = 520) => Pic("oven", x, Ground + size * .45f, size);

    /// <summary>
    /// Twelve scenes, each with its spoken lines and its page. Pieces are layered in the order they
    /// are written, so in the dancing scene the dough comes after Pip and hides her legs, and in
    /// the last street scene each sack comes before whoever sits on it. The clocks carry the plot:
    /// half past two in the bedroom, three at the bakery, where Pip says the hour aloud. Each of
    /// the four heads that speak gets its voice from the Speaks calls at the end.
    /// </summary>
    public Node V1() => Story(
        ([("pip tired", "I can't sleep. Mei? Teddy?")],
            Page(Place.Bedroom, Mood.Night,
                Friend("mei", 420, Pose.SleepInBed, 1.1f),
                Pic("🧸", 40, -240, 230),
                Friend("pip", -400, Pose.SitOnTheGround, 1.25f),
                Clock(2, 30, -640, 270, 250))),
        ([("pip surprised", "The whole street is asleep. No, one light is on!"), ("pip happy", "It smells of warm bread.")],
            OneLight()),
        ([("owl happy", "I'm awake, too. Come with me!")],
            View(Place.Hills, Mood.Night, 1.2f, 0, -120,
                Pic("🌕", 560, 160, 460),
                AsOne(Friend("owl", 0, Pose.Fly, 1.3f, -430), Friend("pip", -430, Pose.Fly, 1, -330)).Moves(160, 60, .2f, 3))),
        ([(GuardHead, "Shh! I guard the museum. The dinosaurs are asleep.")],
            Page(Place.Museum, Mood.Night,
                Friend(Dyed("🦕", "#7FC98A"), 680, Pose.Sleep, .7f, -180),
                Friend("🦕", 480, Pose.Sleep, .9f),
                Pic("💤", 290, 60, 170),
                Torchlight(-60, -20),
                Worker(GuardHead, -120, Pose.Hold, 1.15f, "🔦"),
                Friend("pip", -520, Pose.Mouth, 1.1f),
                Friend("owl", -780, Pose.Stand, 1))),
        ([("pip", "Who works at night?"), (DriverHead, "I do! I bring flour for the bread.")],
            Page(Place.Street, Mood.Night,
                Torchlight(-30, -140, -700), Lorry(900, .9f).Moves(440, -25, .2f, 1.5f),
                Friend("pip", -520, Pose.Wave, 1.2f),
                Friend("owl", -790, Pose.Stand, 1))),
        ([(AstronomerHead, "A new star! It has six legs!"), ("pip", "That's a fly.")],
            Page(Place.Hills, Mood.Night,
                Telescope(300),
                Pic("🪰", -90, 320, 130),
                Friend("pip", -480, Pose.PointUp, 1.25f),
                Friend("owl", 740, Pose.Laugh, 1.05f))),
        ([(BakerHead, "Good morning, Pip!"), ("pip surprised", "Morning? It's three o'clock!")],
            View(Place.Street, Mood.Evening, 1.25f, 0, 50,
                Darkness(.6f), Glow(200, -100, 2300), Near("bakery", 160, 130, 1000), Near("bakery lights", 160, 130, 1000),
                Worker(BakerHead, 470, Pose.Beckon, .98f),
                OnAPost(3, 800, 240, 230),
                Friend("pip", -560, Pose.Stand, 1.3f))),
        ([("owl", "The baker starts work at three."), (BakerHead, "Would you like to help me?")],
            Bakery(
                Oven(-620),
                Friend("owl", -220, Pose.PointUp, 1.1f),
                Worker(BakerHead, 240, Pose.Hold, .98f, "dough"),
                Friend("pip", 680, Pose.Jump, 1.2f))),
        ([("pip happy", "One, two, one, two!")],
            Bakery(
                Oven(-620),
                Friend("pip", 120, Pose.Dance, 1.15f, -190).Moves(120, -300, .4f, 3.5f),
                Pic("dough", 120, -260, 600),
                Worker(BakerHead, 680, Pose.Clap, .96f))),
        ([(BakerHead, "That's a new kind of bread!")],
            Bakery(
                Oven(-620),
                Worker(BakerHead, 0, Pose.Hold, 1, BreadPip).Feels(Feeling.Laughs),
                Friend("pip", 560, Pose.Mouth, 1.35f).Feels(Feeling.Surprised))),
        ([(GuardHead, "Mmm! Night work makes me hungry.")],
            Page(Place.Street, Mood.Evening,
                Sack(-620),
                Worker(BakerHead, -620, Pose.Sit, .8f, "🥖", -330),
                Sack(-220),
                Worker(GuardHead, -220, Pose.Eat, .95f, "🥐", -330),
                Sack(220),
                Worker(DriverHead, 220, Pose.Eat, .95f, "🍞", -330),
                Sack(640),
                Worker(AstronomerHead, 640, Pose.Sit, .95f, "🥯", -330))),
        ([("mei", "Fresh bread? Where is it from, Pip?")],
            Page(Place.Bedroom,
                Friend("mei", -480, Pose.WakeUp, 1.2f),
                Friend("pip", 360, Pose.SleepInBed, 1.3f),
                Pic("🥖", 620, -250, 330))))
        .Speaks(BakerHead, with: "grandpa").Speaks(GuardHead, with: "mum").Speaks(DriverHead, with: "dad").Speaks(AstronomerHead, with: "grandma");

    // All windows are dark but the baker's.
    static Node OneLight() => View(Place.Street, Mood.Evening, 1.25f, 0, 50,
        Darkness(.78f),
        Glow(380, -100, 2300),
        Near("bakery", 380, -50, 1000),
        Near("bakery lights", 380, -50, 1000),
        Friend("pip", -430, Pose.Nose, 1.3f));

    /// <summary>The oven is the only light.</summary>
    static Node Bakery(params IEnumerable<IPiece?> with) => Page(Place.Kitchen, Mood.Night, [Glow(-560, -60, 2200), .. with]);

    /// <summary>
    /// The sack's middle is at -240 and it is 300 high, so its top is at -90. In V1 the workers'
    /// feet are at -330, which seats them in front of it with their legs hanging down.
    /// </summary>
    static Node Sack(float x) => Pic("flour", x, -240, 300);

    // All three stand in the street: the line tells which of them it means.
    static IEnumerable<Node> InTheDark(params string[] three) => [Landscape(new(Place.Street, Mood.Night), 1.25f, 0, 50), .. three.Select((who, i) => Waiting(who, i * 380 - 680, .85f))];

    // Everybody starts work, and Pip is in the way.
    public Node V2() => MissingWords.Ask(new NamedHere(), Place.Market,
        new("White hands, a tall hat and a hot oven: he's a …", "baker", "guard, astronomer", "He's a baker. And I'm in the flour!", new(Place.Kitchen, Mood.Night), done => done
            ? [Worker(BakerHead, -560, Pose.Laugh, .92f), Friend("pip", 160, Pose.Cheer, 1, -170).Meant(), Pic("flour", 160, -150, 480)]
            : InTheDark("guard", "baker", "astronomer")),
        new("She has a torch and a hundred keys. She's a …", "guard", "baker, lorry driver", "<by=owl>Pip! That isn't a slide!", new(Place.Museum, Mood.Night), done => done
            ? [Torchlight(-260, 30), Worker(GuardHead, -560, Pose.Hold, 1.05f, "🔦"), Friend("🦕", 200, Pose.Stand, 1.2f), Friend("pip", 190, Pose.Cheer, .6f, -60).Meant()]
            : InTheDark("baker", "lorry driver", "guard")),
        new("He brings flour to all the towns. He's a …", "lorry driver", "astronomer, guard", "Honk! Honk! Who's on the roof?", new(Place.Street, Mood.Night), done => done
            ? [Torchlight(-440, -220, -600), Lorry(-60, .74f).Trembles(), Friend("pip", 40, Pose.Cheer, .5f, 135).Meant()]
            : InTheDark("lorry driver", "astronomer", "guard")),
        new("She counts the stars, and she never finishes. She's an …", "astronomer", "lorry driver, baker", "What a strange yellow star!", new(Place.Hills, Mood.Night), done => done
            ? [Friend(AstronomerHead, -520, Pose.UseATelescope, 1.05f).FacingRight(),
                Group("seen", 150, 40, 620, 620, new Mask { Radius = 310 }, Box(0, 0, 620, 620, 0, "#1B2357", "#37408A"), Pic("⭐", -190, 180, 130), Friend("pip", 0, Pose.Cheer, 1.3f, -460))]
            : InTheDark("lorry driver", "baker", "astronomer")),
        new("It's three o'clock. Good morning! Now they …", "start work", "go home, fall asleep", "<by=owl>And Pip? She's asleep at last.", new(Place.Kitchen, Mood.Night), done =>
        [
            Worker(BakerHead, -600, done ? Pose.Hush : Pose.Hold, .9f, done ? null : "dough"), Friend("👩🏻‍🍳", -250, done ? Pose.Hush : Pose.Wave, .9f),
            done ? AsOne(Friend("pip", 230, Pose.Sleep, .95f, -70).Meant(), Pic("dough", 230, -220, 560), Pic("💤", 500, 230, 200)) : Clock(3, 0, 230, 70, 520),
        ]));

    /// <summary>
    /// Six short scenes are told, and then five statements are judged. Each statement rests on
    /// something told before: the torch, the tea under the lamp, the roof, the oven at three with
    /// the sun at six, and the cat walking home at night. Change a told scene and its statement
    /// must be checked again. Where the driver is out of his lorry, an empty AsOne() takes his
    /// seat, since Lorry would otherwise put him in it a second time.
    /// </summary>
    public Node V3()
    {
        (string Line, Node Page)[] told =
        [
            ("It's one o'clock. A guard is walking round the museum with her torch.",
                Page(Place.Museum, Mood.Night,
                    Clock(1, 0, -620, 200, 300),
                    Friend("🦕", 560, Pose.Sleep, 1.1f),
                    Friend("pip", 640, Pose.Sit, .7f, -150).Feels(Feeling.Laughs),
                    Torchlight(-60, -30), Crew("guard", -120, Pose.Hold, 1.05f))),
            ("At two the lorry driver drinks tea under a lamp.",
                Page(Place.Street, Mood.Night,
                    OnAPost(2, -660, 250, 250),
                    Lorry(540, .74f, AsOne()),
                    UnderALamp(-60),
                    Friend(DriverHead, -60, Pose.Drink, 1.15f, holds: "☕"))),
            ("The astronomer stands on a roof with her big telescope.",
                View(Place.Hills, Mood.Night, 1.4f, 0, 0,
                    Roof(),
                    Friend(AstronomerHead, 130, Pose.UseATelescope, 1, -250),
                    Pic("🌙", -700, 160, 260),
                    Friend("pip", 640, Pose.PointUp, .8f, -250))),
            ("At three the baker lights his oven.",
                Page(Place.Kitchen, Mood.Night,
                    Clock(3, 0, -660, 230, 250),
                    Oven(-200, 640), Box(-200, -180, 400, 200, 24, "#4B3A5E", "#2E2440"),
                    Pic("🔥", -200, -110, 230).Comes(.8f),
                    Worker(BakerHead, 430, Pose.Hold, .9f, "match"))),
            ("A cat is walking home. Her work is done.",
                View(Place.Street, Mood.Night, 1.5f, 200, 60,
                    Friend("🐈", 660, Pose.Walk, 1.5f, -420).Moves(-130, -420, .2f, 4),
                    Friend("mouse", -640, Pose.Hush, .8f, -330).Feels(Feeling.Scared))),
            ("At six the sun comes up, and the street wakes up.",
                Page(Place.Street, Mood.Evening,
                    Pic("🌞", -560, 60, 400).Moves(-560, 250, .3f, 2),
                    Friend("mei", -150, Pose.WakeUp, 1.1f),
                    Friend("jun", 230, Pose.WakeUp, 1.1f),
                    Friend("pip", 680, Pose.Sleep, .9f))),
        ];
        // These two are made before the table because each is used twice: once on its page and
        // once as the node that Instead replaces. Both uses must be the same object. A second
        // Torchlight with equal numbers would be another node, and the one on the page would stay.
        Node light = Torchlight(-250, 20, 1000), cup = Friend(DriverHead, 180, Pose.Drink, 1.15f, holds: "☕");
        (string Line, bool IsSo, string Yes, string No, Node Page)[] asked =
        [
            ("The guard has a torch.", true, "Right. It's dark between the dinosaurs.", "Then she walks into a dinosaur!",
                View(Place.Museum, Mood.Night, 1.3f, 0, 40,
                    light, Crew("guard", -400, Pose.Hold, 1.05f),
                    Then(new Instead { of = light }, Friend("🦕", 190, Pose.Laugh, 1.3f, -380)))),
            ("The lorry driver drinks tea in his bath.", false, "Is there a lamp over his bath?", "Right, he's standing in the street.",
                Page(Place.Street, Mood.Night, Lorry(-520, .74f, AsOne()), UnderALamp(180), cup,
                    Then(new Instead { of = cup }, Friend(DriverHead, 180, Pose.Laugh, 1.15f), Friend("pip", -480, Pose.Cheer, .75f, 130)))),
            ("The astronomer is under the roof.", false, "She can't see stars from there!", "Right. She's on top of it.",
                View(Place.Hills, Mood.Night, 1.7f, 200, 60, Roof(), Friend(AstronomerHead, -130, Pose.UseATelescope, 1.1f, -250),
                    Then(Pic("⭐", -700, 300, 260).Moves(-560, 60, .1f, 1)))),
            ("The baker is busy before the sun comes up.", true, "Yes, three hours before!", "And who makes our breakfast?",
                Page(Place.Kitchen, Mood.Night, Oven(-560, 700), Crew("baker", 0, Pose.Hold, .98f), Clock(3, 0, 460, 200, 330),
                    Then(SideBySide(3, 210).Select((x, i) => Pic("🍞", -560 + x, 370, 200).Comes(.1f + i * .3f))))),
            ("The cat starts work in the morning.", false, "In the morning she's on the sofa.", "Right. Mice are out at night.",
                View(Place.LivingRoom, 1.3f, 0, 40, Clock(8, 0, 480, 200, 330), Furniture("sofa", -240, -270, 2.3f), Friend("🐈", -240, Pose.Sleep, 1.5f, -130),
                    Then(Friend("mouse", -640, Pose.Dance, .8f, -400).Feels(Feeling.Laughs)))),
        ];
        // Taken from the table's length, so it follows when a scene is added: six scenes give 5.
        var part = new C7_L21_V3 { introSectionCount = told.Length - 1 };
        Tell(part, [.. told.Select(t => t.Line)]);
        // The pages were built with the table, so the Select only hands over nodes that exist
        // already. In asked, Yes is the reply to a child who says yes and No the reply to one who
        // says no, so the praise has to be in the text that agrees with IsSo. "The guard has a
        // torch" is true and has "Right" in Yes; "The astronomer is under the roof" is false and
        // has it in No.
        return YesOrNo(part, Place.Hills, told.Select(t => t.Page), asked);
    }

    // Everybody is asleep at work, since the alarm clock has no hands.
    public Node V7()
    {
        // The snores have a place of their own on the page, since the sleepers are left or right
        // of the clock: 800 for the guard at 540, -400 for the postman at -580. The baker does
        // without this, being in bed, and so does the lorry driver, whose sleeping figure has to
        // sit inside the lorry.
        static Node Asleep(Node who, float snores) => AsOne(who.Feels(Feeling.Asleep), Pic("💤", snores, 230, 190));
        // Asleep and awake he is made here, so both figures wear the same coat and stand on the
        // same spot, and only the pose and the letter differ.
        Node postman(Pose pose, Sprite? holds = null) => Friend("👨🏻‍🦱", -580, pose, 1.15f, Feet, holds).Dressed("#FFC93C", "#3D5A98");
        (string Worker, Place Where, Node Sleeps, Node Works, string Time, string Line, string Reply)[] shifts =
        [
            ("baker", Place.Kitchen, Friend(BakerHead, -550, Pose.SleepInBed, .72f, Feet), AsOne(Oven(-750, 420), Worker(BakerHead, -420, Pose.Hold, 1.1f, "🍞", Feet)),
                "3:00", "The baker is at work at three, before all the birds.", "His oven is hot already."),
            ("guard", Place.Museum, Asleep(Worker(GuardHead, 540, Pose.SitOnTheGround, 1.3f, y: Feet), 800), AsOne(Torchlight(560, 0, 700), Crew("guard", 430, Pose.Hold, 1.2f, Feet).FacingRight()),
                "9:00", "The guard starts at nine.", "Her torch has new batteries."),
            ("lorry driver", Place.Street, AsOne(Lorry(-560, .68f, Friend(DriverHead, 0, Pose.Stand, .74f, -285).Feels(Feeling.Asleep), Feet), Pic("💤", -700, 260, 190)), AsOne(Torchlight(-860, -290, -500), Lorry(-560, .68f, y: Feet), Friend("🐾🦊", -200, Pose.Sit, .6f, Feet - 20)),
                "4:00", "The lorry driver leaves at four.", "No traffic, only foxes."),
            ("astronomer", Place.Hills, Asleep(Friend(AstronomerHead, 540, Pose.SitOnTheGround, 1.3f, Feet), 800), Crew("astronomer", 600, Pose.UseATelescope, 1.25f, Feet),
                "11:00", "The astronomer begins at eleven.", "Now it's really dark."),
            ("postman", Place.Park, Asleep(postman(Pose.SitOnTheGround), -400), AsOne(postman(Pose.Hold, "✉️"), Friend("🐕", -330, Pose.Sit, .9f, Feet - 20)),
                "6:00", "The postman comes at six with the sun.", "He knows every dog by name."),
            ("teacher", Place.Classroom, Asleep(Friend("owl", 580, Pose.Read, 1.35f, Feet), 800), Friend("owl", 580, Pose.PointUp, 1.35f, Feet),
                "7:00", "The teacher opens the classroom at seven.", "Owl likes a quiet hour first."),
            ("cook", Place.Restaurant, Asleep(Friend("👩🏻‍🍳", -580, Pose.SitOnTheGround, 1.15f, Feet), -400), Friend("👩🏻‍🍳", -500, Pose.Cook, 1.1f, Feet),
                "2:00", "The cook comes at two.", "Dinner for eighty people!"),
            ("singer", Place.Theatre, Asleep(Friend("👩🏻‍🎤", 590, Pose.SitOnTheGround, 1.15f, Feet), 770), Friend("👩🏻‍🎤", 560, Pose.Sing, 1.25f, Feet),
                "8:00", "The singer sings at eight o'clock.", "Shh! Everybody is listening."),
        ];
        // The first is the size of a card, the second that of a clock on the wall. The wall clock
        // is drawn from its own size, so dots and face grow along with it.
        const float clock = 264, wall = 540;
        var part = new C7_L21_V7 { dragMode = ITemDragDropMode.SlotMultiItem };
        // The answer joins the card's name and the slot's name with a comma, as in "3:00,baker".
        // Both names are used again below, so the times must differ from each other, and so must
        // the workers. All lists of the part are made from shifts in the same order, and place i
        // means the same worker in each.
        part.problems = [.. shifts.Select(s => Ask(s.Line, $"{s.Time},{s.Worker}"))];
        part.dragItems = [.. shifts.Select(s => new Card { _identifier = s.Time, _sprite = $"clock {s.Time}" })];
        // The card shows the picture "clock 3:00" and is called "3:00", just like its entry in
        // dragItems.
        part.dragItemList = [.. shifts.Select(s => DragCard(s.Time, clock, clock, $"clock {s.Time}"))];
        foreach (var card in part.dragItemList)
        {
            // Each card must have a child called back with a Shape on it, or the next line fails.
            // It is made clear and loses its shadow, so that the round clock alone is seen and not
            // a square card.
            var back = card["back"].Get<Shape>()!;
            (back.Color, back.Shadow) = (Color.Clear, 0);
            // With the back unseen, the picture may take up the whole card.
            card["face"]["Image"].Fill();
        }
        // The slot goes by the worker's name, the second half of the answer. The reply is both
        // written and spoken from the same text, so the two can't drift apart.
        part.slotItems = [.. shifts.Select(s => new Card { _identifier = s.Worker, _rightdescription = s.Reply, _rightaudio = Spoken(s.Reply) })];
        // Whose turn it is is seen there.
        part.p_objs = [.. shifts.Select((s, i) => Group(s.Worker, 0, 0, 0, 0, Later("right", Landscape(new(s.Where, i switch { 4 or 5 => Mood.Evening, 6 => Mood.Day, _ => Mood.Night }), 1.3f, i % 3 * 150 - 150, 50))))];
        // From back to front: the sleeper, the blank clock with its twelve dots, and what comes
        // later. The dots start at the top and go round clockwise: hour 0 is at 0, 184 and hour 3
        // at 184, 0. What comes later is named after the right time. It takes the sleeper away,
        // shows the worker awake, and covers the blank clock with a painted one that is 30 larger
        // and shakes twice.
        part.slotItemList = [.. shifts.Select((s, i) =>
        {
            // Says how far to the side this clock hangs. It depends on the worker's place in the
            // table, so moving a row moves its clock too.
            var hangs = AtWorkNow.Side(i) * 100;
            // The slot itself is at hangs, 90. Taking both away again puts these groups back at
            // the middle of the page, so the figures in the table can be placed in page numbers
            // wherever the clock hangs.
            Node sleeps = Group("asleep", -hangs, -90, 0, 0, s.Sleeps), works = Group("awake", -hangs, -90, 0, 0, s.Works);
            return Group(s.Worker, hangs, 90, wall, wall,
                new Shape { Color = Color.Clear },
                sleeps,
                Oval(0, 0, wall, wall, "#7FB8EC", "#4F8FD0"), Oval(0, 0, wall * .84f, wall * .84f, "#FFFFFF", "#E3EDF7"),
                AsOne(Enumerable.Range(0, 12).Select(hour => MathF.SinCos(hour * MathF.PI / 6)).Select(at => Oval(at.Sin * wall * .34f, at.Cos * wall * .34f, 26, 26, "#9FB6D0"))),
                Later(s.Time, AsOne(new Instead { of = sleeps }, works, Pic($"clock {s.Time}", 0, 0, wall + 30).Wobbles(8, .1f).Wobbles(8, .7f))));
        })];
        // One home for each card, in the order of the cards, because the boards below take them by
        // fours.
        Node[] homes = [.. part.dragItemList.Select(card => Home(card))];
        // They hang on the wall without frames.
        foreach (var home in homes) home.Get<Shape>()!.Enabled = false;
        // Eight shifts make two boards: the first takes rows 0 to 3 before the street, the second
        // rows 4 to 7 before the theatre. The landscapes come first, so that they appear behind
        // the clocks and the cards' homes. A ninth shift would be on no board unless the 2 grows
        // as well.
        part.q_obs = [.. Enumerable.Range(0, 2).Select(board => Later(Page(board == 0 ? Place.Street : Place.Theatre, Mood.Night,
        [
            .. part.p_objs.Skip(board * 4).Take(4),
            .. part.slotItemList.Skip(board * 4).Take(4),
            .. homes.Skip(board * 4).Take(4),
        ])))];
        // AtWorkNow gets the very homes that are on the boards, not copies, so whatever it does to
        // them is seen there.
        return On(Place.Street, Scene(part, [new AtWorkNow { Homes = homes }, .. part.q_obs]));
    }

    /// <summary>
    /// Puts all it is given under the one name "then", so it appears together. An Instead among it
    /// points to a node that is on the page from the start.
    /// </summary>
    static Node Then(params IEnumerable<IPiece?> happens) => Later("then", AsOne(happens));

    /// <summary>
    /// Here x is where somebody stands, and the post is 230 to the left: for 180 it is at -50. The
    /// lamp and its lights are two pictures that fit only at the same place and size, so they must
    /// be moved together.
    /// </summary>
    static Node UnderALamp(float x) => AsOne(Glow(x - 230, 290, 1500), Near("street lamp", x - 230, 20, 800), Near("street lamp lights", x - 230, 20, 800));

    // From close by only the top of the house is seen, and below it the town.
    static Node Roof() => AsOne(
        Near("town lights", -500, -250, 1100), Near("town lights", 560, -270, 1100),
        Box(620, -160, 130, 230, 10, "#B9633F", "#8F4529"), Box(620, -40, 170, 40, 10, "#D9825A"),
        AsOne(Enumerable.Range(0, 4).Reverse().SelectMany(row => SideBySide(19, 118).Select(x => Box(x + row % 2 * 59, -320 - row * 74, 116, 130, 50, row % 2 == 0 ? "#D8607C" : "#C44E6C", "#93304E")))));
}
