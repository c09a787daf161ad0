/*
 * Holds the lesson's fixed data (cover, places, hosts, words, phrases) and the activities V1 to
 * V6, each of which builds and returns a tree of nodes. Paint registers the lesson's own pictures
 * by name when the module loads, and pages later ask for them through the same constants. Penguin,
 * SchoolBus and Shower draw figures that recur; V7 and V8 use the penguin too. Positions count
 * from the middle of the stage or group, with y growing upwards. Texts, pictures and answers are
 * paired by position or by exact spelling, so they have to be changed together.
 */
namespace Kestova.Camps;

/// <summary>Sixteen friends go to the zoo and seventeen come home, since Fox sleeps under his seat and a penguin has found his cap.</summary>
public sealed partial class C8_L04 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Our school trip", "🚌");

    /// <summary>
    /// One place for each of V1 to V8, in that order: the fourth is the zoo of V4, the seventh the
    /// classroom of V7. The activities name their places again when they draw, so a change here
    /// does not move their pages; V2, with the street here, passes Place.Park itself.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Bus,
        Place.Street,
        Place.Park,
        Place.Zoo,
        Place.Bus,
        Place.Kitchen,
        Place.Classroom,
        Place.Street,
    ];

    /// <summary>
    /// Goes by position like Places and must stay as long: rabbit is second as in V2, panda fifth
    /// as the singer of V5, grandma sixth as the first to speak in V6, and fox last as in V8. A
    /// host may come twice, as Mei does.
    /// </summary>
    public override string[] Hosts => ["owl", "rabbit", "mei", "jun", "panda", "grandma", "mei", "fox"];

    /// <summary>
    /// Each word pairs a spelling with a sprite, which is either a name registered in Paint or one
    /// of the Doing sprites below. V3 passes six of these spellings to Taught and V2 sets six in
    /// square brackets. V3 has no "took photos" and V2 no "ate", but between them all seven are
    /// practised, so respelling a word here means looking at both.
    /// </summary>
    public override Word[] Words =>
    [
        new("went", Went),
        new("saw", Saw),
        new("ate", Ate),
        new("drank", Drank),
        new("had a picnic", Picnic),
        new("took photos", Photos),
        new("came home", Home),
    ];

    /// <summary>
    /// A phrase may be bare text or text with a sprite; both forms convert to Phrase, so they can
    /// share a list.
    /// </summary>
    public override Phrase[] Phrases => ["We went to the zoo.", ("What did you see?", "👀"), ("I saw a panda.", "🐼")];

    /// <summary>
    /// The penguin is left out of this count: sixteen less Fox makes fifteen. In V1 Owl still
    /// reaches sixteen on the way home, because the penguin stands in for Fox, and seventeen once
    /// Fox wakes up.
    /// </summary>
    public override Phrase[] Tale => ["Sixteen friends went to the zoo, and fifteen came home.", "Where was Fox?", "He was on the bus all day, asleep!"];

    /// <summary>
    /// These are keys: Paint registers a picture under each one except Guest's companion Cap, which
    /// is dyed, and pages find them by the same text. Went has a second job, as V7 prints it on a
    /// button and uses it as an answer, so it must read as good English and match in both uses.
    /// </summary>
    const string Cap = "red cap", Went = "went by bus", Picnic = "picnic for two", Home = "Pip at her door", Guest = "penguin in the fridge", SmallGlass = "very small glass";

    /// <summary>
    /// One friend in one pose is enough for these four, so Doing gives the sprite directly. The
    /// words that need a setting or a second figure (went, had a picnic, came home) take a painted
    /// picture instead.
    /// </summary>
    static readonly Sprite
        Saw = Doing("jun", Pose.UseATelescope),
        Ate = Doing("bear", Pose.Eat),
        Drank = Doing("rabbit", Pose.Drink),
        Photos = Doing("panda", Pose.TakeAPhoto);

    /// <summary>
    /// The runtime calls a module initializer once, before other code in the module is used, so the
    /// names are registered by the time a page asks for them. For that the method must stay static,
    /// without parameters, returning void and at least internal. The pictures are handed over as
    /// functions and mention only constants of this class, so nothing here depends on the static
    /// sprites above being set.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // Makes the red cap from the ordinary one. Guest below and Penguin draw it by this name,
        // and V1 puts it on Fox, so one change of colour here reaches them all.
        Coats.Dye(Cap, "🧢", new(1, .25f, .25f), .12f);
        // Placed 170 above the middle and only 290 in size. V2 puts it in Bear's hands for the
        // question and swaps it for the bucket after the answer.
        Sprite.Paint(SmallGlass, () => [Pic("🥛", 0, 170, 290)]);
        // Drawn from back to front: the road, its white line, then the bus. The road covers y -250
        // to -130 and the bus reaches down to -220, so it stands on the road and not above it. The
        // puff at 235 trails behind, to the right.
        Sprite.Paint(Went, () =>
        [
            Flat("road", 0, -190, 590, 120, "#8C97AB", 40),
            Flat("line", 0, -190, 420, 14, Color.White, 7),
            Pic("🚌", -40, 10, 460),
            Pic("💨", 235, -100, 130),
        ]);
        // The cloth comes first so that the friends are drawn over it. Both get y -110, just above
        // the cloth's middle at -120, and sit at -165 and 165, so moving the cloth means moving
        // both.
        Sprite.Paint(Picnic, () =>
        [
            Pic("picnic", 0, -120, 560),
            Friend("mei", -165, Pose.SitOnTheGround, .8f, -110),
            Friend("panda", 165, Pose.SitOnTheGround, .75f, -110),
        ]);
        // The house is on the left here and Pip on the right, so she runs without being turned. V7
        // has them the other way round and needs FacingRight.
        Sprite.Paint(Home, () =>
        [
            Pic("🏠", -90, 60, 470),
            Friend("pip", 160, Pose.Run, .95f, -290),
        ]);
        // Back to front again. The inside is 50 smaller than the fridge each way, a wall of 25.
        // The shelf's top is at 137, and cheese and milk both end at 140, so they stand on it. The
        // penguin reaches up to 95, below the shelf, but the cap reaches 150 and must come after
        // the shelf to lie over it. The open door starts at 170, 10 beyond the fridge's right
        // edge.
        Sprite.Paint(Guest, () =>
        [
            Flat("fridge", -40, 0, 400, 590, "#A9C6E2", 44),
            Flat("inside", -40, 0, 350, 540, "#F3FAFF", 30),
            Pill("shelf", -40, 130, 330, 14, "#BCD6EC"),
            Pic("🧀", -120, 190, 100),
            Pic("🥛", 0, 195, 110),
            Pic("🐧", -40, -70, 330),
            Pic(Cap, -46, 70, 160),
            Flat("door", 225, 0, 110, 590, "#C3D8EE", 30),
        ]);
    }

    /// <summary>
    /// The cap is placed in fractions of size, so it fits at any scale: at 500 it sits at (-10,
    /// 190) and is 210 wide. Both pictures are in one group, so Moves carries the cap along.
    /// Without a cap the second child is null.
    /// </summary>
    static Node Penguin(float x, float y, float size, bool hasCap = true) => Group("penguin", x, y, size, size,
        Pic("🐧", 0, 0, size),
        hasCap ? Pic(Cap, -size * .02f, size * .38f, size * .42f) : null);

    // The school's own bus, with whoever looks out of its windows.
    static Node SchoolBus(float x, params IReadOnlyList<string> friends) => Group("bus", x, -80, 1150, 560,
    [
        Flat("body", 0, 10, 1150, 420, "#FFC23D", 80),
        Flat("stripe", 0, -95, 1150, 36, "#2F5D8C", 0),
        .. friends.SelectMany((who, i) => new[]
        {
            Flat("window", -455 + i * 182, 80, 162, 180, "#DDF3FF", 34),
            Pic(Role.Friends[who].Head, -455 + i * 182, 68, 150),
        }),
        .. new[] { -350f, 350 }.SelectMany(at => new[] { Pill("tyre", at, -205, 170, 170, "#3B3F55"), Pill("wheel", at, -205, 80, 80, "#DCE7F5") }),
    ]);

    /// <summary>
    /// Scenes play in order, each with its spoken lines and one page; a speaker may carry a mood,
    /// as in "mei happy". The cap carries the hidden plot: on Fox at first, dropped beside the bus
    /// in the second scene, then on a penguin from the picnic on. SchoolBus has room for six heads:
    /// windows stand at -455 + i * 182, so the sixth is at 455, while a seventh at 637 would lie
    /// outside a body that ends at 575.
    /// </summary>
    public Node V1() => Story(
        ([("owl", "… fourteen, fifteen, sixteen. Off we go!")],
            Page(Place.Street,
                SchoolBus(330, "mei", "jun", "bear", "panda", "rabbit", "pip"),
                Friend("owl", -790, Pose.PointUp, 1.05f),
                Friend("fox", -440, Pose.Stand).Feels(Feeling.Tired).OnFace(Pic(Cap, 0, 0, 0), -.46f, .52f))),
        ([("mei happy", "We went to the zoo by bus.")],
            Page(Place.Hills,
                SchoolBus(-300, "owl", "jun", "bear", "panda", "rabbit", "mei").Rocks(4).Walks(200, .2f),
                Pic(Cap, 200, 210, 170).Moves(-620, -290, 1, 1.2f))),
        ([("panda", "I saw a panda! He saw me, too.")],
            Page(Place.Zoo,
                Flat("frame", 370, -60, 560, 720, "#E0A24D", 280),
                Flat("glass", 370, -60, 500, 660, "#D8F1FF", 250),
                Friend("panda", 370, Pose.Jump, 1.05f, -300).Does(Pose.Wave, 1.4f),
                Friend("panda", -330, Pose.Jump, 1.15f).Does(Pose.Wave, 1.4f))),
        ([("jun", "I ate my noodles, and so did he.")],
            Page(Place.Zoo,
                Friend("jun", -430, Pose.Hold, 1.2f, holds: "🍜").Feels(Feeling.Surprised),
                Friend("🐵", 430, Pose.Pull, 1.15f).AtIt().Feels(Feeling.Yummy),
                new Node("noodle")
                {
                    With = { new Line
                {
                    // The noodle hangs from Jun's side to the monkey's, lowest at (0, -60). The
                    // friends stand at -430 and 430 and the ends at -350 and 350, so if either
                    // friend moves, the end on that side must follow.
                    Points = [new(-350, 32), new(-180, -40), new(0, -60), new(180, -40), new(350, 10)],
                    Thickness = 20,
                    Color = "#F2B640",
                    Touchable = false,
                } }
                })),
        ([("rabbit", "We had a picnic next to the penguins.")],
            Page(Place.Zoo,
                Pic("🐧", -240, 10, 330), Pic("🐧", 270, 10, 330),
                Penguin(15, 10, 350),
                Pic("bow-tie", 17, -32, 105),
                Pic("picnic", 15, -310, 560),
                Friend("rabbit", -560, Pose.Drink, 1.2f),
                Friend("bear", 600, Pose.Eat, 1.1f))),
        ([("panda", "I took photos of everybody. Smile!")],
            Page(Place.Zoo,
                Friend("panda", -680, Pose.TakeAPhoto, 1.15f),
                Friend("bear", -200, Pose.Wave),
                Friend("mei", 60, Pose.Cheer),
                Penguin(290, -215, 270),
                Friend("rabbit", 520, Pose.Cheer),
                Friend("jun", 770, Pose.Wave))),
        ([("owl", "… fifteen, sixteen. Very good!")],
            Page(Place.Street, Mood.Evening,
                SchoolBus(380, "mei", "jun", "bear", "panda", "rabbit", "pip"),
                Friend("owl", -760, Pose.Clap, 1.1f),
                Penguin(-900, -210, 270).Moves(-380, -210, .2f, 2.4f))),
        ([("rabbit", "Fox, you're so cold today. And why do you smell of fish?")],
            Page(Place.Bus,
                Friend("rabbit", -260, Pose.Think, 1.3f).Feels(Feeling.Worried),
                Penguin(240, -130, 440),
                Pic("🐟", 470, -250, 170))),
        ([("mum happy", "You're home! Now, Fox, what did you see?"), ("🐧", "Kraak!")],
            Page(Place.LivingRoom,
                Friend("mum", -420, Pose.OpenADoor, 1.1f),
                Penguin(900, -170, 350).Moves(260, -170, .3f, 1.6f))),
        ([("fox tired", "Good morning! When do we get to the zoo?")],
            Page(Place.Bus,
                Friend("fox", 180, Pose.Crawl, 1.2f).Feels(Feeling.Tired).Does(Pose.WakeUp, 1.6f),
                Friend("owl", -760, Pose.Stand, 1.1f).Feels(Feeling.Surprised),
                Friend("rabbit", -430, Pose.Stand, 1.1f).Feels(Feeling.Surprised),
                Penguin(620, -170, 350))),
        ([("owl surprised", "Sixteen went, and seventeen came home!")],
            Page(Place.Bus,
                Friend("owl", -560, Pose.Head, 1.2f).Feels(Feeling.Surprised),
                Penguin(100, -165, 350).Moves(215, -165, .4f, .5f),
                Friend("fox", 440, Pose.Hug, 1.2f).Feels(Feeling.Happy))));

    /// <summary>
    /// Each ToRead gives a sentence with the answer in square brackets, the wrong choices parted by
    /// commas, a reply, a backdrop and a zoom. Then comes one node for the picture at the question,
    /// and after it any number for the picture that follows. That is why several figures in the
    /// first picture are wrapped in AsOne: unwrapped, the second would count as part of the next
    /// picture. The street lamp is given in both, as it has to be there before and after.
    /// </summary>
    public Node V2()
    {
        // Two questions are set in the park, one by day and one in the evening, and each call
        // makes its own Backdrop. Within V2 the bare name Park means this function; the place is
        // always written Place.Park.
        static Backdrop Park(Mood hour = Mood.Day) => new(Place.Park, hour);
        return AskOnPages(Place.Park, "rabbit",
            ToRead("It was too far to walk. So we [went] by bus.", "saw, took", "We sang all the way.", new(Place.Street), 1.2f,
                AsOne(Pic("🚌", 150, -90, 760), Friend("pip", -560, Pose.Wave, 1.2f, Feet)),
                Group("inside", 0, 0, World.Width, World.Height,
                    Page(Place.Bus, Friend("pip", -600, Pose.Sing, 1.3f, Feet), Friend("mei", -200, Pose.Sing, 1.25f, Feet), Friend("jun", 200, Pose.Sing, 1.25f, Feet)))),
            ToRead("Something was singing on the lamp post. Jun [saw] it first.", "ate, drank", "It was a bird, and it saw Jun.", Park(), 1.3f,
                AsOne(Pic("scenery/street lamp", 200, 0, 900), Friend("jun", -430, Pose.Listen, 1.25f, Feet)), Pic("scenery/street lamp", 200, 0, 900),
                Friend("jun", -500, Pose.UseATelescope, 1.25f, Feet).FacingRight(), Pic("🐦", 200, 430, 230).Comes(.2f)),
            ToRead("We were hungry, and we had a basket. So we [had a picnic].", "took photos, came home", "Then it rained into our lemonade.", new(Place.Meadow), 1.4f,
                AsOne(Friend("mei", -430, Pose.Hold, 1.25f, Feet, "🧺"), Friend("mouse", 100, Pose.Beg, 1.2f, Feet)),
                Pic("picnic", -200, -290, 620), Friend("mouse", -600, Pose.SitOnTheGround, 1.2f, Feet), Friend("mei", 200, Pose.SitOnTheGround, 1.05f, Feet), Pic("🌧️", -200, 260, 420).Comes(.5f)),
            ToRead("Everything was so beautiful! Panda [took photos].", "drank, had a picnic", "Ninety of his hundred photos show his thumb.", Park(Mood.Evening), 1.5f,
                Friend("panda", -230, Pose.Cheer, 1.35f, Feet), Friend("panda", -230, Pose.TakeAPhoto, 1.35f, Feet), Pic("💥", 170, 130, 230).Comes(.2f)),
            ToRead("Bear's glass was too small. So he [drank] from a bucket.", "ate, took", "It was the flowers' water. Sorry, flowers!", new(Place.Garden), 1.3f,
                Friend("bear", -230, Pose.Hold, 1.3f, Feet, SmallGlass).Feels(Feeling.Tired), Friend("bear", -330, Pose.Drink, 1.3f, Feet, "🪣"), Pic("🥀", 200, -230, 400).Comes(.3f)),
            ToRead("In the evening we were tired. We [came home] with muddy shoes.", "saw, drank", "And Mum had just cleaned the floor!", new(Place.LivingRoom, Mood.Evening), 1.2f,
                Friend("mum", -230, Pose.Sweep, 1.2f, Feet), Friend("mum", 220, Pose.Head, 1.1f, Feet).Feels(Feeling.Surprised), Oval(-430, -390, 560, 90, "#9A6845", "#6E4630"), Friend("pip", -430, Pose.Run, 1.25f, Feet).FacingRight()));
    }

    /// <summary>
    /// Three lists of six, matched by position: the sentence with its reply, its picture, and the
    /// end of its little story. Adding or moving a word means doing so in all three. On the first
    /// page the road is one path stroked twice, 84 wide in grey and 8 wide in white, so path and
    /// offset must change together. Bear's sandwiches get 2.4 - i * .7, that is 2.4, 1.7 and 1.0
    /// from the bottom up, so the top one goes first.
    /// </summary>
    public Node V3() => TellAndAsk(
    [
        Taught("went", "The bus went up the hill.", "Off it went! Bye-bye, school!"),
        Taught("saw", "Jun saw a bird in a very tall tree.", "It was far away, but he saw it."),
        Taught("ate", "Bear ate two sandwiches.", "He ate it all. Now he's as round as a ball!"),
        Taught("drank", "Rabbit drank something orange.", "She drank it all. Now her nose is orange, too."),
        Taught("had a picnic", "Panda and I had a picnic.", "They had it on the grass, and the ants came, too."),
        Taught("came home", "Pip came home at four.", "She came in and said, \"Mum! I'm back!\""),
    ],
    [
        Page(Place.Hills, Oval(200, -400, 1200, 560, "#9BDB72", "#5FAE4A"), Stroke("M 560 260 C 330 60 190 -40 -20 -60", 84, "#9AA6B8").At(100, -200),
            Stroke("M 560 260 C 330 60 190 -40 -20 -60", 8, "#FFFFFF").At(100, -200), Pic("🚌", 620, -180, 360).Moves(180, -30, .1f, 1.4f)),
        Page(Place.Forest, Pic("🌳", 240, -80, 560), Pic("🐦", 240, 40, 130).Hops(high: 30), Friend("jun", -90, Pose.UseATelescope, .68f).FacingRight()),
        Page(Place.Park,
            [Friend("bear", 150, Pose.Eat, .8f), .. Enumerable.Range(0, 3).Select(i => Pic("🥪", -130, -270 + i * 90, 130).Leaves(2.4f - i * .7f))]),
        Page(Place.Park, Friend("rabbit", 60, Pose.Drink, .95f)),
        Page(Place.Park,
            Pic("picnic", 65, -240, 430),
            Friend("mei", -130, Pose.SitOnTheGround, .62f),
            Friend("panda", 270, Pose.SitOnTheGround, .58f),
            Pic("🐜", -400, -330, 70).Moves(50, -300, .2f, 1.6f)),
        Page(Place.Street, Mood.Evening, Pic("scenery/cottage", 190, Ground + 350, 720).Floating(), Pic("clock 4:00", -250, 110, 170), Friend("pip", -600, Pose.Run, .66f).Moves(-120, Ground, .1f, 1.2f))
    ],
    [
        // The end of each little story.
        View(Place.Hills, Mood.Day, 1.3f, Pic("🏫", 660, 60, 660), Friend("mouse", 540, Pose.Wave, .8f, -300), Friend("fox", 790, Pose.Wave, .75f, -300), Pic("🚌", -40, -110, 640).Moves(-420, -110, .2f, 1.4f), Pic("💨", 60, -230, 230).Comes(.8f)),
        View(Place.Forest, Mood.Evening, 1.3f, Friend("jun", -60, Pose.UseATelescope, 1.2f, -400).FacingRight().Feels(Feeling.Surprised), Pic("🐦", 700, 400, 260).Moves(0, 290, .3f, .8f)),
        View(Place.Park, Mood.Evening, 1.3f, Friend("bear", 0, Pose.Lie, 1.2f, -310).Round(1).Feels(Feeling.Content), AsOne(Box(0, 0, 300, 200, 34, "#4B5FA8", "#2F3D78"), Box(0, 4, 252, 152, 20, "#FFF6E4", "#E6D7BC"), Box(30, 4, 12, 152, 4, "#4B5FA8")).At(-330, -290).Turned(-12).Wobbles(8, .3f)),
        View(Place.Kitchen, Mood.Day, 1.3f, Friend("rabbit", 0, Pose.Drink, 1.15f, -400).Feels(Feeling.Surprised).OnFace(Pic("🟠", 0, 0, 0), .1f, .22f), Pic("🥕", 290, -200, 330).Wobbles(12, .4f)),
        View(Place.Park, Mood.Day, 1.3f, Pic("picnic", 0, -250, 620), Friend("panda", 0, Pose.Jump, .85f, -70).Feels(Feeling.Scared).Bobs(0, 110, .3f),
            AsOne(Enumerable.Range(0, 6).Select(i => Pic("🐜", -330 + i * 130, -350 - i % 2 * 50, 130).Moves(-230 + i * 130, -350 - i % 2 * 50, .2f, 1.6f)))),
        View(Place.LivingRoom, Mood.Evening, 1.3f, Friend("pip", -190, Pose.Hug, 1.35f, -400).Feels(Feeling.Happy).Moves(-110, -400, .2f, .5f), Friend("mum", 170, Pose.Hug, 1, -400).Feels(Feeling.Happy)),
    ]);

    /// <summary>
    /// Sixteen things, each with a name, a line, a picture and a second picture or null, followed
    /// by eight questions of clue, answer and hint. An answer must be spelled exactly like one of
    /// the names. The eight things asked about are just the eight that have a second picture; the
    /// rest have null. So a new question about the giraffe, say, calls for a second picture in its
    /// row to keep to that.
    /// </summary>
    public Node V4() => AskedPages.Of(new C8_L04_V4(), Place.Zoo,
        ("What did we see, eat and drink? Look!", Page(Place.Zoo, Friend("jun", -500, Pose.PointUp, 1.2f), Friend("mei", 0, Pose.Explain, 1.2f), Friend("bear", 520, Pose.Cheer, 1.1f))),
        [
            ("lion", "We saw a lion. He was asleep.",
                Page(Place.Zoo, Friend("🐾🦁", 0, Pose.Sleep, 1.4f), Pic("💤", 420, 180, 240)),
                View(Place.Zoo, 1.3f, 0, 60, Friend("🐾🦁", 160, Pose.Sleep, 1.6f, -400), Friend("mei", -640, Pose.Hush, 1.05f))),
            ("elephant", "We saw an elephant in the shower.",
                Page(Place.Zoo, Pic("elephant sprays", 60, -40, 820), Shower(), Pic("🧼", -640, -270, 260)),
                Page(Place.Zoo, Pic("elephant sprays", 60, -40, 760), Shower(), Friend("mei", -660, Pose.Laugh, 1))),
            ("giraffe", "The giraffe saw us first.", Page(Place.Zoo, Pic("🦒", 300, 30, 860), Friend("mei", -460, Pose.Wave, .9f)), null),
            ("monkey", "The monkey took Mei's hat!",
                Page(Place.Jungle, Friend("🐒", 300, Pose.Laugh, 1.1f, wears: "👒"), Friend("mei", -380, Pose.Head, 1.15f).Feels(Feeling.Surprised)),
                Page(Place.Jungle, Friend("🐒", 0, Pose.Dance, 1.25f, wears: "👒"))),
            ("penguin", "We saw lots of penguins in a row.",
                Page(Place.Zoo, SideBySide(6, 300).Select(x => Pic("🐧", x, -150, 390))),
                Page(Place.Restaurant, SideBySide(3, 520).Select((x, i) => AsOne(Pic("🐧", x, -110, 470), Pic("bow-tie", x, -150, 130), Pic("🍽️", x + 170, 30, 200)).Bobs(0, 40, i * .2f)))),
            ("crocodile", "I saw the crocodile's teeth. All of them!", Page(Place.River, Friend("🐊", 200, Pose.Laugh, 1.5f), Friend("jun", -640, Pose.Shoulders, .85f).Feels(Feeling.Scared)), null),
            ("parrot", "The parrot said good morning at three o'clock.",
                Page(Place.Jungle, Friend("🦜", -200, Pose.Wave, 1.3f), Pic("clock 3:00", 460, 130, 420)),
                Page(Place.Jungle, Friend("🦜", -300, Pose.Laugh, 1.3f), Says("Good morning, Jun!", 330, 200, 760).Loud().Comes(.3f))),
            ("zebra", "We saw a zebra in pyjamas. Or was it his skin?", Page(Place.Zoo, Box(200, -70, 34, 550, 10, "#C98E5C", "#8E5430"), Cord(Color.White, 8, new(200, 180), new(500, 150), new(980, 190)), Friend("🦓", -260, Pose.Stand, 1.3f), Pic("pyjamas", 500, -70, 480).Floating()), null),
            ("ice cream", "Pip ate ice cream with her whole face.",
                Page(Place.Park, Friend("pip", 0, Pose.Eat, 1.35f, holds: "🍦")),
                View(Place.Park, 1.4f, 0, 60, Friend("pip", 0, Pose.Shrug, 1.6f, -520).Feels(Feeling.Yummy).OnFace(Pic("🍦", 0, 0, 0), .15f, .5f).Meant())),
            ("noodles", "I ate noodles with a monkey.", Page(Place.Park, Friend("jun", -300, Pose.Eat, 1.15f, holds: "🍜"), Friend("🐒", 360, Pose.Eat, 1.1f, holds: "🍜")), null),
            ("sandwich", "Bear ate a sandwich as big as a pillow.", Page(Place.Park, Friend("bear", 0, Pose.Hold, 1.25f).Feels(Feeling.Yummy), Pic("🥪", 0, -130, 430).Floating()), null),
            ("banana", "Nobody ate the banana. Or did they?",
                Page(Place.Zoo, Pic("🍌", -260, -190, 330), Friend("🐒", 360, Pose.Shrug, 1.1f)),
                Page(Place.Jungle, Friend("🐒", 260, Pose.Laugh, 1.1f), Pic("banana-skin", -300, -230, 330).Moves(-300, -230, 0, 1))),
            ("tea", "Owl drank tea on the bus. Splash!",
                View(Place.Bus, 1.6f, 0, 60, Friend("owl", 0, Pose.Drink, 1.9f, -640, "🍵")),
                Page(Place.Bus, Friend("owl", 0, Pose.Shrug, 1.3f).Feels(Feeling.Surprised).Bobs(0, 90, .1f, .2f), Pic("🍵", 330, 60, 230).Turns(140, .1f, .4f), Pic("💦", 60, -60, 330).Comes(.3f))),
            ("water", "The elephant drank all our water.", Page(Place.Zoo, Pic("🐘", 330, -40, 760), Pic("🪣", 50, -250, 270), Friend("jun", -560, Pose.Shrug, 1.15f).Feels(Feeling.Sad), Friend("mei", -250, Pose.Head, 1).Feels(Feeling.Surprised)), null),
            ("milk", "Mouse drank milk.", View(Place.Park, 1.6f, 0, 60, Friend("mouse", 0, Pose.Drink, 2.3f, -640, "🥛")), null),
            ("juice", "Rabbit drank apple juice.", View(Place.Park, 1.6f, 0, 60, Friend("rabbit", -60, Pose.Drink, 1.75f, -640, "🧃"), Pic("🍎", 560, -230, 360)), null),
        ],
        ("It was in the shower, and it was still thirsty.", "elephant", "It's grey and heavy."),
        ("We wanted to say hello, but it snored.", "lion", "It's a very big cat."),
        ("Brr! It was cold, and it was sweet. What was it?", "ice cream", "Lick it quickly in the sun."),
        ("They were all in black and white, like waiters.", "penguin", "They can swim."),
        ("It was yellow and empty, and it lay on the grass. What was it?", "banana", "Monkeys love it."),
        ("The bus went over a stone, and her dress was wet. / What did she drink?", "tea", "It was in a cup."),
        ("\"Hey, that's my hat!\" said Mei. Who took it?", "monkey", "It likes to climb."),
        ("It can say my name, but it isn't my friend yet.", "parrot", "It has feathers."));

    /// <summary>
    /// Pole, arm, head and nine drops. The drops run from x -30 to 234, inside the head's -65 to
    /// 265, and i * 37 % 90 scatters their heights the same way each time: 0, 37, 74, 21 and so on,
    /// taken off 290. They have an AsOne of their own so that Bobs moves the water and leaves the
    /// pipes still. Both elephant pages keep the elephant at x 60 to stand under it.
    /// </summary>
    static Node Shower() => AsOne(
        Box(560, 60, 30, 900, 10, "#B9C4D8", "#8796B5"), Box(330, 490, 490, 30, 10, "#B9C4D8", "#8796B5"), Oval(100, 455, 330, 90, "#DCE5F2", "#8796B5"),
        AsOne(Enumerable.Range(0, 9).Select(i => Box(-30 + i * 33, 290 - i * 37 % 90, 12, 130, 6, "#8CCBF4C0"))).Bobs(0, -60, .1f, .3f));

    /// <summary>
    /// One page for each line of the song. Panda plays the guitar on all four, so the bus on the
    /// first page has Fox at a window in his place. On the second page the view behind the glass is
    /// 740 by 600 in a window of 720 by 560, so its edges stay hidden, and the giraffe slides from
    /// 560 to 30 measured from the window's middle, not the stage's.
    /// </summary>
    public Node V5() => Song("panda",
        ("We went to the zoo on a yellow bus!",
            Page(Place.Hills,
                SchoolBus(120, "mei", "jun", "bear", "fox", "rabbit", "pip").Rocks(3),
                Friend("panda", -720, Pose.PlayTheGuitar, 1.1f))),
        ("We saw a giraffe, and it looked at us.",
            Page(Place.Bus,
                Window(470, 110, 720, 560, "#6D7A93", Box(0, 0, 740, 600, 0, "#BFE6FF", "#E9F7E0"), Pic("🦒", 560, -130, 760).Moves(30, -130, .2f, 1.4f)),
                Friend("panda", -560, Pose.PlayTheGuitar, 1.15f),
                Friend("pip", 20, Pose.Cheer, 1.15f).Feels(Feeling.Surprised))),
        ("We ate and we drank in the warm, green grass.",
            Page(Place.Meadow,
                Friend("panda", -720, Pose.PlayTheGuitar, 1.05f),
                Friend("bear", -330, Pose.Eat, .95f, holds: "🥪"),
                Friend("rabbit", 270, Pose.Drink, .95f, holds: "🧃"),
                Pic("picnic", -30, -290, 400),
                Pic("🐐", 740, -160, 380),
                Pic("📖", 540, -180, 150).Grows(.3f, .6f, 2.4f))),
        ("We came home late, with the whole big class!",
            Page(Place.Street, Mood.Night,
                Pic("🏠", 640, 10, 700),
                Friend("panda", -770, Pose.PlayTheGuitar, .95f),
                Friend("mei", -450, Pose.Wave, .85f),
                Friend("jun", -190, Pose.Wave, .85f),
                Friend("pip", 60, Pose.Wave, .9f),
                Penguin(280, -215, 270))));

    /// <summary>
    /// The first argument is a page of its own; after it each row gives a speaker with an optional
    /// mood, a line and the view that goes with it. Guest is the painted fridge, shown here at 900.
    /// At the table the penguin comes before Table in the list, so the table is drawn in front of
    /// him, and the food comes last to lie on top. The bow-tie in the phone scene is a separate
    /// picture set 60 below the penguin's middle, so it must be moved and resized along with him.
    /// </summary>
    public Node V6() => TalkInPictures(
        Page(Place.Zoo, Friend("fox", -330, Pose.Cheer, 1.2f), Penguin(220, -130, 430), Pic("🐧", 620, -130, 430)),
        ("grandma surprised", "A penguin! What did you do at the zoo?", View(Place.Kitchen, 1.3f, 200, 60, Friend("grandma", -480, Pose.Shoulders, 1.25f, -440).Feels(Feeling.Surprised), Pic(Guest, 300, 0, 900))),
        ("fox sad", "I went there, but I only saw the bus.", View(Place.Bus, 1.4f, 0, 60, Friend("fox", -60, Pose.Sleep, 1.6f, -290), Pic("💤", 480, 260, 300))),
        ("grandma", "Did you eat anything?", View(Place.Kitchen, 1.5f, -200, Friend("grandma", -400, Pose.Hold, 1.4f, -500, "🥪"), Friend("fox", 400, Pose.Beg, 1.45f, -480).Feels(Feeling.Hungry))),
        ("fox laughs", "No, but he did!", View(Place.Kitchen, 1.3f, 100, 60, Penguin(-40, 20, 720), Table(-40, -520, 1400, 270), Pic("🥪", -60, -140, 330), Pic("🐟", -480, -165, 280), Pic("🧃", 420, -140, 250).Turned(80))),
        ("grandma", "Hello, is that the zoo? We have your waiter.", View(Place.Kitchen, 1.4f, 200, Friend("grandma", -420, Pose.Phone, 1.35f, -480), Penguin(360, -130, 600), Pic("bow-tie", 350, -190, 170), Table(720, -440, 380, 270), Pic("☕", 720, -90, 200))),
        ("fox happy", "Come on, my friend. Now I can see the zoo!", Page(Place.Street, Friend("fox", -160, Pose.Run, 1.25f).FacingRight(), Penguin(-620, -150, 400), Pic("🚌", 560, -60, 660))));
}
