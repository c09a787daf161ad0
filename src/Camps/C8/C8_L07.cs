/*
 * Retells the fable of the ant and the cricket with a warm ending, to teach five past tenses and
 * one adjective. Paint registers the drawings under the names held in the constants, and pages and
 * word list then ask for them by those names. Ant, Cricket, InBed, Hammock and the other small
 * helpers build on shared friends, so a figure looks the same wherever it appears. V2 tells a year
 * and then asks for missing words, V3 teaches each word with two pictures, and V4 shows twelve
 * scenes and asks about eight of them by key. Nothing here keeps state between calls, but several
 * lists are matched by position.
 */
namespace Kestova.Camps;

/// <summary>The friends play the ant and the cricket. The ant's house is so quiet without him that he gets soup, a blanket and a stage.</summary>
public sealed partial class C8_L07 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The ant and the cricket", "🐜");

    /// <summary>
    /// Eight entries, as many as in Hosts, so a change in one list calls for a look at the other.
    /// Farm and Snow each occur twice, so a place does not identify its entry; only the index does.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Theatre,
        Place.Hills,
        Place.Farm,
        Place.Room,
        Place.Kitchen,
        Place.Farm,
        Place.Snow,
        Place.Snow,
    ];

    public override string[] Hosts => ["owl", "owl", "mei", "owl", "mum", "fox", "pip", "mouse"];

    /// <summary>
    /// Each word is paired with the name of the picture that Paint registers for it. The same six
    /// stand in the same order in V3, and each is the gap of one sentence in V2. "busy" and
    /// "hungry" are absent because they only serve as other choices there.
    /// </summary>
    public override Word[] Words =>
    [
        new("worked", Worked),
        new("sang", Sang),
        new("slept", Slept),
        new("gave", Gave),
        new("said", Said),
        new("lazy", Lazy),
    ];

    public override Phrase[] Phrases => ["The ant worked all summer.", "The cricket sang all day."];

    public override Phrase[] Tale =>
    [
        "All summer the ant carried corn, and the cricket sang.",
        "In winter he was hungry.",
        "\"Come in,\" said the ant, \"and sing for us.\"",
    ];

    /// <summary>
    /// These texts are the keys by which drawings are found: Paint registers under them, and calls
    /// such as Ant(..., Soup) hand them over where a Sprite is expected. Being const, they are
    /// usable in a module initializer whatever the order of static fields. Two equal texts would
    /// mean one name for two drawings.
    /// </summary>
    const string
        Feelers = "feelers",
        Worked = "the ant worked",
        Sang = "the cricket sang",
        Slept = "the cricket slept",
        Gave = "the ant gave",
        Said = "Owl said",
        Lazy = "lazy Bear",
        Grains = "heap of grains",
        Grain = "one grain of corn",
        Soup = "corn soup",
        Earth = "two handfuls of earth",
        Stripes = "stripes of a bee",
        Spots = "spots of a ladybird";

    /// <summary>
    /// The runtime calls this once, before other code of the module runs, so the names are
    /// registered before a page can ask for them. It has to stay static, without parameters or
    /// result, and not private. The drawings are handed over as lambdas; only names and sizes are
    /// worked out here directly.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // One recipe gives both feelers, with side as the sign: -1 puts the stalk at -110 turned
        // by 24 and its tip at -172, and 1 gives 110, -24 and 172. A change to one number
        // therefore keeps them symmetrical. Ant and Cricket both use this drawing.
        Sprite.Paint(Feelers, 512, () => Group("", 0, 0, 600, 600, new[] { -1f, 1 }.SelectMany(side => new[]
        {
            Pill("feeler", side * 110, -90, 30, 300, "#8A5A44").Turned(-side * 24),
            Pill("tip", side * 172, 60, 96, 96, "#FF9A3D"),
        })));
        // Nineteen in the lowest row, one on top, and ten that have rolled away: two hundred.
        Sprite.Paint(Grains, 768, () => Group("", 0, 0, 600, 600, Enumerable.Range(1, 19).SelectMany(row => SideBySide(row, 29).Select((x, i) => Scenic.Oval(x, 262 - row * 27, 38, 36, (row + i) % 3 == 0 ? "#FFE27A" : "#FFD04A", "#E8A21E")))
            .Concat(Enumerable.Range(0, 10).Select(i => Scenic.Oval(-270 + i * 60, -276, 38, 34, "#FFE27A", "#E8A21E")))));
        // Paths count y downwards while pieces count it upwards. The point of the grain, at 260 in
        // the path, is thus at the bottom, and the pale oval at y -205 covers just that end. The
        // second oval, at y 120, is a shine on the upper left. The outline mirrors itself around x
        // 0, so change its numbers in pairs.
        Sprite.Paint(Grain, 512, () => Group("", 0, 0, 600, 600,
            Cut("M 0 260 C -90 200 -250 -10 -240 -130 C -220 -270 -90 -285 0 -262 C 90 -285 220 -270 240 -130 C 250 -10 90 200 0 260 Z", 60, "#FFD84A", "#F2A51E"),
            Scenic.Oval(0, -205, 110, 90, "#FFF6D2", "#FFE7A0"),
            Scenic.Oval(-110, 120, 90, 130, "#FFF0A8").Turned(-24)));
        // Yellow to the brim, with grains on top.
        Sprite.Paint(Soup, 512, () => Group("", 0, 0, 600, 600,
            Pic("soup", 0, 0, 600),
            Scenic.Oval(1, -35, 430, 188, "#FFE05A", "#F9BE2C"),
            AsOne(new[] { (-130f, -30f), (-60, -75), (20, -20), (95, -70), (145, -25), (-25, 15), (75, 15) }.Select(at => Scenic.Oval(at.Item1, at.Item2, 58, 42, "#FFF4A6", "#F0A21C")))));
        // The third number of each lump is its width, and the height is .8 of it: 250 gives 250 by
        // 200. The lumps are listed from the bottom up, so the small one at y 130 comes last and
        // lies on top of the heap.
        Sprite.Paint(Earth, 512, () => Group("", 0, 0, 600, 600, new[] { (-150f, -60f, 250f), (150, -60, 250), (-60, 20, 250), (90, 40, 230), (10, 130, 190) }.Select(lump =>
            Scenic.Oval(lump.Item1, lump.Item2, lump.Item3, lump.Item3 * .8f, "#9A6540", "#5A3620"))));
        // Only the three bands are drawn, with no body beneath them. They are 34 high and 80
        // apart, which leaves 46 open between two of them for whatever the drawing is laid upon.
        Sprite.Paint(Stripes, 256, () => Group("", 0, 0, 300, 300, new[] { -80, 0, 80 }.Select(y => Pill("stripe", 0, y, 270, 34, "#3B2A33"))));
        // Width and height are both 58, which makes a round dot of a pill. Four dots stand at the
        // corners, 80 to the side and 70 up or down, and the fifth in the middle.
        Sprite.Paint(Spots, 256, () => Group("", 0, 0, 300, 300, new[] { (-80f, 70f), (80, 70), (0, 0), (-80, -70), (80, -70) }.Select(at => Pill("spot", at.Item1, at.Item2, 58, 58, "#3B2A33"))));
        // What one needs for it.
        foreach (var (word, thing) in new (string, Sprite)[] { ("worked", "spade"), ("sang", "🎤"), ("slept", "pillow"), ("gave", "🎁"), ("said", "💬"), ("lazy", "hammock"), ("busy", "🧹"), ("hungry", "🍽️") })
            Sprite.Paint(Needed(word).Name, 512, () => Group("", 0, 0, 600, 600, Pic(thing, 0, 75, 440), Panel("word", 0, -215, 420, 140, Color.White, Text(word, 104, 0, 0, 400, weight: 800))));
        // From here on come the pictures for the six entries of Words. They are small pictures,
        // not pages: the figures are scaled to about 1 or less and stand at -290 or near it, not
        // at the default Ground.
        Sprite.Paint(Worked, () => [Ant(0, Pose.Carry, 1.02f, "🌽", -290)]);
        // The y is named because holds comes before it in Cricket's parameters; left out, it stays
        // null and his hands are empty.
        Sprite.Paint(Sang, () => [Cricket(0, Pose.Sing, .88f, y: -290)]);
        // With x 0 the test x < 0 in InBed fails, so the pillow goes to his left: at -152 * .95 =
        // -144.4, and 56 * .95 = 53.2 above his y. All its measures are multiplied by size, so it
        // stays under his head when he is drawn larger or smaller.
        Sprite.Paint(Slept, () => [InBed(0, .95f, -230)]);
        // The bowl is already in the cricket's hands and the ant only points, because the word is
        // a past tense: the giving is over.
        Sprite.Paint(Gave, () =>
        [
            Cricket(-150, Pose.Hold, .8f, Soup, -290),
            Ant(155, Pose.Point, .95f, y: -290),
        ]);
        // Owl stands left of the balloon because the tail made by Speaks leans to the left. Here
        // its tip is at 90 - .42 * 350 = -57, on the way to Owl at -110.
        Sprite.Paint(Said, () =>
        [
            Friend("owl", -110, Pose.Explain, .95f, -290),
            Speaks("Thank you!", 90, 215, 350),
        ]);
        // A size of 600 is the scale at which Hammock is composed, so size / 600 is 1 here. V3
        // asks for 560 and 900, which gives about .93 and 1.5 for the cloth and Bear together.
        Sprite.Paint(Lazy, () => [Hammock(0, 0, 600, Feeling.Asleep)]);
    }

    /// <summary>
    /// The tail comes first, so that the oval covers its blunt end and only the tip sticks out. It
    /// points down and to the left, so the speaker belongs on that side. y is negated since paths
    /// count downwards, and the numbers are written invariantly because a decimal comma would spoil
    /// the path. The 40, 50 and 150 do not grow with width: a wide balloon has a comparatively
    /// short tail.
    /// </summary>
    static Node Speaks(string words, float x, float y, float width) => AsOne(
        Cut(FormattableString.Invariant($"M {x - width * .3f} {-y + 40} L {x - width * .42f} {-y + 150} L {x - width * .08f} {-y + 50} Z"), 8, Color.White, Color.White),
        Scenic.Oval(x, y, width, width * .5f, Color.White, "#E6EEF8"),
        Text(words, width * .155f, x, y, width, weight: 800));

    /// <summary>
    /// The ant is Pip in brown with feelers behind the head, in whatever pose. Mind the order of
    /// parameters: here holds comes before y, while Friend takes y before holds, so a call that
    /// sets y by position must pass something for holds, if only null. The feelers' own place and
    /// size are given as zeros; adjust them by the two numbers passed to Behind.
    /// </summary>
    static Node Ant(float x, Pose pose = Pose.Stand, float size = 1.3f, Sprite? holds = null, float y = Ground) =>
        Friend("pip", x, pose, size, y, holds).Dressed("#9A5A44").Behind(Pic(Feelers, 0, 0, 0), -.63f, .6f);

    // Who lies has the feelers in the pillow.
    static Node Cricket(float x, Pose pose = Pose.Stand, float size = 1.15f, Sprite? holds = null, float y = Ground)
    {
        // The feelers depend on the pose given here, not on the feeling: asleep in the pumpkin he
        // has Pose.Stand and keeps them. A pose that he takes later through Does changes nothing
        // about them. Another lying pose would have to join this test.
        var fox = Friend("fox", x, pose, size, y, holds).Dressed("#6CCB5F", "#3F8B45");
        return pose is Pose.Lie or Pose.SleepInBed ? fox : fox.Behind(Pic(Feelers, 0, 0, 0), -.6f, .55f);
    }

    /// <summary>His head lies deep in a thick pillow.</summary>
    static Node InBed(float x, float size, float y = Ground) => AsOne(
        Cricket(x, Pose.SleepInBed, size, y: y).Feels(Feeling.Asleep),
        Box(x + (x < 0 ? 152 : -152) * size, y + 56 * size, 290 * size, 76 * size, 38 * size, "#FFFFFF", "#D5E2F4"));

    /// <summary>He lies on the ground, and a leaf is his blanket.</summary>
    static Node Leaf(float x, float size, float y = Ground) => Pic("🍁", x + 140 * size, y + 100 * size, 430 * size).Turned(80);

    /// <summary>Bear lies in its cloth up to his tummy.</summary>
    static Node Hammock(float x, float y, float size, Feeling feels)
    {
        // The cloth lies between two curves that share their ends; rim bends the upper one, and
        // the lower one stays the same. In the middle the upper edge is at rim / 2 - 25, counted
        // downwards: 10, 75 and 135 for the three calls, with the bottom at 200. Each cloth leaves
        // a stripe of the one before it visible, so the smallest rim must be drawn first. All
        // three come after Bear and cover him from below.
        static Node Cloth(int rim, Color color) => Cut(FormattableString.Invariant($"M -235 -50 Q 0 {rim} 235 -50 Q 0 450 -235 -50 Z"), 6, color, color.Darker(.08f));
        return Group("hammock", x, y, 0, 0,
            Pic("hammock", 0, 0, 600).Floating(),
            Friend("bear", 12, Pose.Lie, .5f, 20).AtIt().Feels(feels).Meant(),
            Cloth(70, "#3F86DE"), Cloth(200, "#F4F7FF"), Cloth(320, "#FFC247")).Sized(size / 600);
    }

    /// <summary>Feet in ice.</summary>
    static Node Frozen(float x, float foot) => AsOne(
        Flat("ice", x, foot + 55, 340, 150, "#8FD0F8C8", 36),
        Flat("gleam", x - 120, foot + 65, 22, 90, "#FFFFFFD0", 11),
        Pic("❄️", x + 105, foot + 60, 90));

    // The tale is played on a stage: a painted landscape hangs behind everybody, and Owl reads in front of it.
    static Node Stage(Backdrop painted, params IEnumerable<IPiece?> with) => Page(Place.Theatre,
    [
        Group("backcloth", 0, 90, 1440, 720, new Mask { Radius = 24 }, Landscape(painted, .8f, 0, 40)),
        .. with,
    ]);

    // The ant's house, from its left corner on: snow lies on its roof. What is wider would be taken for a floor.
    static Node House(float left) => AsOne([
        Box(left + 740, 0, 1480, 1100, 0, "#F7D3C6", "#DDA9A6"), Box(left + 22, 0, 60, 1100, 0, "#FFF6E4", "#E8D2AE"),
        Box(left + 700, 440, 1480, 150, 30, "#D94A4A", "#A92F3D"), Box(left + 690, 520, 1490, 110, 50, "#FFFFFF", "#DCEBFA"),
        .. Enumerable.Range(0, 7).Select(i => Scenic.Oval(left + i * 230, 468, 210, 70 + i % 2 * 30, "#FFFFFF", "#E6F0FB"))]);

    // It lies as high as this before everybody, down to the stage's edge.
    static Node DeepSnow(float y) => Cut(FormattableString.Invariant($"M -1100 {-y + 40} Q -800 {-y - 50} -420 {-y - 10} Q -60 {-y + 40} 300 {-y + 10} Q 700 {-y - 30} 1100 {-y + 50} L 1100 700 L -1100 700 Z"), 40, "#FFFFFF", "#CFE0F5");

    /// <summary>
    /// This is a property with a body, so Friend is called again at each reading and not once for
    /// the class.
    /// </summary>
    static Node Reader => Friend("owl", -800, Pose.Read, .95f, -420);

    /// <summary>
    /// Twelve flakes, 112 apart from -620 to 612, drift 20 to the right on their way down. i % 4 *
    /// .4 gives 0, .4, .8 and 1.2 and then begins again, so they do not come down as one row. The
    /// sequence is lazy: going through it twice makes the flakes twice.
    /// </summary>
    static IEnumerable<Node> Snow() => Enumerable.Range(0, 12).Select(i => Pic("❄️", -620 + i * 112, 460, 70).Moves(-600 + i * 112, -290, i % 4 * .4f, 2.6f));

    /// <summary>
    /// Each line of the year is kept beside its page, so the two cannot slip apart when a line is
    /// moved. Within a page the later pieces lie in front: the pumpkin follows the cricket and
    /// hides his body, so he seems to sit inside it. Pages with a spread need the square brackets,
    /// as .. is only allowed in a collection.
    /// </summary>
    public Node V2()
    {
        (string Line, Node Page)[] year =
        [
            ("In spring the cricket sang for the flowers. They opened.",
                Page(Place.Hills,
                [
                    Cricket(-420, Pose.Sing, 1.25f),
                    .. Enumerable.Range(0, 5).Select(i => Pic("🌷", 20 + i * 180, -210, 250).Comes(.4f + i * .5f)),
                ])),
            ("In summer he worked, too. He carried one grain of corn!",
                Page(Place.Farm, Cricket(-500, Pose.Carry, 1.25f, Grain).Feels(Feeling.Tired).Walks(-160, .2f), Ant(480, Pose.Carry, 1.3f, "🌽").Feels(Feeling.Surprised))),
            ("\"Well done,\" said the ant, and gave him a medal.",
                Page(Place.Farm,
                    Cricket(330, Pose.Cheer, 1.25f).Feels(Feeling.Proud),
                    Pic("🥇", 330, -110, 230).Comes(1.4f),
                    Ant(-330, Pose.Clap, 1.4f))),
            ("In autumn he slept in a pumpkin.",
                Page(
                    new Backdrop(Place.Hills, Mood.Evening),
                    Cricket(60, Pose.Stand, 1.05f, y: -240).Feels(Feeling.Asleep),
                    Pic("🎃", 60, -170, 620),
                    Pic("💤", 360, 230, 190).Comes(.4f),
                    Pic("🎃", -560, -250, 300),
                    Pic("🎃", 700, -260, 260))),
            ("In winter he was never cold again.",
                Page(Place.LivingRoom,
                [
                    InBed(0, 1.1f),
                    Ant(-640, Pose.Hold, 1.1f, Soup),
                    .. SideBySide(2, 210).Select(x => Ant(740 + x, Pose.Hush, .8f)),
                ])),
        ];
        // The gap is the word in brackets, the next string names two other words, then come the
        // scene and what becomes of it. The other words must not fit the gap: "slept" would make
        // sense in "for five minutes", so that sentence has "gave, said". Paint makes a Needed
        // picture for each of the eight words used here; a new word has to be added to its list
        // too.
        Sentence[] asked =
        [
            new("The cricket [sang] to the tulips.",
                "worked, slept",
                Page(Place.Hills, Cricket(-260, Pose.Bow, .95f), Pic("🌷", 260, -150, 400).Rocks(12), Pic("🌷", 600, -150, 400).Rocks(-12)),
                Page(Place.Hills, [Cricket(-420, Pose.PlayTheGuitar, 1.15f), .. SideBySide(3, 290).Select((x, i) => Pic("🌷", 230 + x, -90, 540).Rocks(i % 2 * 24 - 12))])),
            new("He [worked] for five minutes.", "gave, said",
                Page(Place.Farm, Cricket(-260, Pose.Carry, 1.1f, Grain).Feels(Feeling.Tired), Pic("⏱️", 330, -110, 440)),
                Page(Place.Farm, Cricket(-160, Pose.Carry, 1.15f, Grain).Feels(Feeling.Effort).Does(Pose.Fall, 2), Pic("💦", 60, 230, 170).Comes(.3f), Ant(560, Pose.Shrug, 1.2f).Feels(Feeling.Surprised))),
            new("The ant [gave] him a medal.", "slept, said",
                Page(Place.Farm, Ant(-300, Pose.Clap, 1.05f), Cricket(260, Pose.Cheer, .95f).Feels(Feeling.Proud), Pic("🥇", 260, -150, 250)),
                Page(Place.Farm, Ant(-800, Pose.Laugh, 1), Cricket(-210, Pose.Fall, 1.1f).Feels(Feeling.Surprised), Pic("🥇", 300, -30, 800))),
            new("He [slept] until the first snow.",
                "gave, said",
                Page(Place.Hills, Mood.Night, Cricket(0, Pose.Stand, .82f, y: -260).Feels(Feeling.Asleep), Pic("🎃", 0, -200, 480), Pic("💤", 300, 130, 190), Pic("❄️", -560, 130, 170), Pic("❄️", 660, 20, 150)),
                Page(Place.Snow, Mood.Snow, Cricket(0, Pose.Shoulders, 1.1f, y: -200).Feels(Feeling.Scared).Meant(), Pic("🎃", 0, -170, 640), Pic("snowdrift", 0, -400, 1100), Friend("🐧", 620, Pose.Wave, .9f))),
            new("\"Come in,\" [said] the ant.", "slept, gave", Page(Place.Snow, Mood.Night | Mood.Snow, House(-60), Pic("scenery/open door", 190, 0, 720), Ant(170, Pose.Beckon, 1.15f).Shining(), Cricket(-420, Pose.Shoulders, 1.1f).FacingRight()),
                Page(Place.LivingRoom, Pic("armchair", -60, -130, 680), Cricket(-60, Pose.Eat, 1.05f, Soup, -270).Wears(Clothes.Scarf).Feels(Feeling.Yummy), Ant(-600, Pose.Clap, 1.2f), Ant(500, Pose.Dance, .9f))),
            new("Nobody was [lazy] but Bear.", "busy, hungry", Page(Place.Farm, Friend("bear", -60, Pose.SitOnTheGround, 1.25f).Feels(Feeling.Asleep), Ant(1, Pose.Dig, 1.05f).At(-560, Ground), Cricket(440, Pose.Sweep, .95f)),
                // Who works has to carry him as well.
                Page(Place.Farm, Mood.Evening, [.. SideBySide(3, 330).Select((x, i) => Ant(x - 60, Pose.Cheer, 1).Feels(Feeling.Effort)), Friend("bear", -60, Pose.Lie, 1.15f, 130).Feels(Feeling.Asleep).Turned(-22).Meant().Bobs(0, 30, .2f).Bobs(0, 30, 1)])),
        ];
        // Texts and clips are taken from the same arrays in the same order, so number n of one
        // list belongs to number n of the other. The answers are 0 to 5, each sentence being its
        // own, and they follow the length of asked when a sentence is added.
        var part = new C8_L07_V2
        {
            contentList = [.. year.Select(y => y.Line)],
            clipList = Spoken(year.Select(y => y.Line)),
            correctAnswerList = [.. Enumerable.Range(0, asked.Length)],
            correctTextList = [.. asked.Select(a => a.Whole)],
            correctClipList = Spoken(asked.Select(a => a.Whole)),
        };
        // The pages of the year travel apart from their lines, which are already in part. Both
        // come from year, so neither may be filtered or sorted alone.
        return GapTales.Of(part, Place.Hills, [.. year.Select(y => y.Page)], asked);
    }

    /// <summary>
    /// The first three lists run in step: the third entry of each is about "slept". A new word
    /// therefore needs a Taught, a Page and a View at the same index. The second sentence of each
    /// Taught leaves out the word itself, since it would give the answer away. Pip plays the ant,
    /// so the cricket in "my bed" is lying in hers, and she is angry in the View. The two pictures
    /// under besides show none of the six words.
    /// </summary>
    public Node V3() => TellAndAsk(
    [
        Taught("worked", "The ant worked from six to six.", "Her hands were tired in the evening."),
        Taught("sang", "The cricket sang in the shower.", "It was wet and very loud. What did the cricket do?"),
        Taught("slept", "<by=pip>The cricket slept in my bed.", "<by=pip>Hey, that's my pillow!"),
        Taught("gave", "The ant gave him her soup.", "Now his hands are warm, and hers are empty."),
        Taught("said", "\"Thank you,\" said Owl.", "\"Thank you!\" That's what she …"),
        Taught("lazy", "Bear is lazy even in his dreams.", "He wants to get up, but not this week."),
    ],
    [
        Page(Place.Farm, Ant(-90, Pose.Carry, .82f, "🌽").Feels(Feeling.Tired), Pic("🌽", 150, -240, 190), Pic("🌽", 260, -240, 190), Pic("🌽", 205, -120, 190)),
        Page(Place.Bathroom, Cricket(60, Pose.Sing, .72f), Pic("🚿", -145, 125, 200).Mirrored(), Pic("🫧", 300, -100, 130).Comes(.4f), Pic("🫧", -190, -180, 150).Comes(.8f)),
        Page(Place.Bedroom, InBed(65, .85f)),
        Page(Place.Snow, Cricket(-110, Pose.Hold, .72f, Soup).Feels(Feeling.Happy), Ant(230, Pose.Clap, .88f)),
        Page(Place.Library, Friend("owl", -70, Pose.Explain, .8f), Speaks("Thank you!", 200, 60, 330)),
        Page(Place.Garden, Hammock(65, -95, 560, Feeling.Asleep))
    ],
    [
        View(Place.Farm, Mood.Evening, 1.3f, Ant(0, Pose.Carry, 1.4f, "🌽", -400).Feels(Feeling.Effort), Pic("🌽", -330, -230, 330), Pic("🌽", 330, 900, 330).Moves(330, -230, .3f, .6f)),
        View(Place.Bathroom, Mood.Evening, 1.3f, Cricket(0, Pose.Sing, 1.2f, null, -400), Pic("🚿", -350, 290, 330).Mirrored(), Pic("🫧", 280, -60, 260).Moves(330, 500, .2f, 2)),
        View(Place.Bedroom, Mood.Night, 1.3f, InBed(0, 1.15f, -400), Ant(-700, Pose.Point, 1.3f, null, -400).FacingRight().Feels(Feeling.Angry)).Bare(),
        View(Place.LivingRoom, Mood.Snow, 1.3f, Ant(-230, Pose.Shrug, 1.4f, null, -400), Cricket(230, Pose.Hold, 1.2f, Soup, -400).Feels(Feeling.Happy)),
        View(Place.Forest, Mood.Evening, 1.3f, Friend("owl", -240, Pose.Explain, 1.35f, -400).Feels(Feeling.Laughs), Speaks("Thank you!", 150, 250, 440).Comes(.2f)),
        View(Place.Garden, Mood.Evening, 1.3f, Hammock(0, -20, 900, Feeling.Bored), Pic("⏰", 620, -280, 280).Wobbles(18, .3f).Wobbles(18, .9f)),
    ], besides:
    [
        View(Place.Park, Mood.Day, 1.3f, Friend("jun", 0, Pose.RideABike, 1.2f, -400)),
        View(Place.Party, Mood.Day, 1.3f, Friend("panda", 0, Pose.Drum, 1.15f, -400)),
    ]);

    /// <summary>
    /// The arms end at 120 to either side and 190 down, which is y -190 for the pieces, so the
    /// hands at y -200 cover their ends and must come after them. Each hand is 130 wide and 62 from
    /// the middle, so the palms just meet. The hands are one group and bob together, twice; face
    /// and arms keep still.
    /// </summary>
    static Node ClappingMoon() => AsOne(Pic("🌝", 0, 150, 560),
        Stroke("M -230 -90 Q -330 40 -120 190", 54, "#F9C846"), Stroke("M 230 -90 Q 330 40 120 190", 54, "#F9C846"),
        AsOne(Scenic.Oval(-62, -200, 130, 150, "#FFDF70", "#F5B53A").Turned(14), Scenic.Oval(62, -200, 130, 150, "#FFDF70", "#F5B53A").Turned(-14)).Bobs(0, 26, .2f, .2f).Bobs(0, 26, .8f, .2f));

    // The year is told once more, a scene for each line. What is found then goes on.
    public Node V4() => AskedPages.Of(new C8_L07_V4(), Place.Room,
        ("Do you remember the story? Here are its pictures.", Close(Place.LivingRoom, Mood.Evening, Friend("owl", 0, Pose.Read, 1.4f, Feet))),
        [
            ("ant", "The ant was small and strong.", Close(Place.Hills, Ant(0, Pose.Cheer, 1.05f, y: Feet).Feels(Feeling.Effort), Pic("🪨", 0, 290, 600).Bobs(0, 40, .2f).Bobs(0, 40, .9f)), null),
            ("corn", "She had two hundred grains of corn.",
                Close(Place.Farm, Pic(Grains, 250, -60, 900), Ant(-520, Pose.Cheer, 1.4f, y: Feet).Feels(Feeling.Proud)),
                Close(Place.LivingRoom, Ant(0, Pose.Cheer, 1.25f, y: -190).Floating().Meant(), Pic(Grains, 0, -210, 950))),
            ("guitar", "The cricket gave his guitar a name.",
                Close(Place.Meadow, Cricket(-230, Pose.PlayTheGuitar, 1.3f, y: Feet), Speaks("Susan!", 360, 240, 520)),
                Close(Place.Meadow, Mood.Evening, Pic("🎸", 130, 0, 840).Floating().Wobbles(6, .2f).Wobbles(6, 1), Cricket(-430, Pose.Clap, 1.2f, y: Feet).FacingRight())),
            ("sun", "It was hot, and she worked.", Close(Place.Farm, Pic("☀️", 430, 230, 520).Grows(1.2f, .2f, 1), Ant(-230, Pose.Carry, 1.6f, "🌽", Feet).Feels(Feeling.Tired), Pic("💦", 60, 260, 200).Comes(.6f)), null),
            ("leaf", "He slept under it.",
                Close(Place.Forest, Mood.Evening, Cricket(0, Pose.Lie, 1.25f, y: Feet).Feels(Feeling.Asleep), Leaf(0, 1.25f, Feet), Pic("💤", -430, 130, 260).Comes(.3f)),
                Close(Place.Forest, Mood.Evening, Cricket(0, Pose.Lie, 1.25f, y: Feet).Feels(Feeling.Asleep), Leaf(0, 1.25f, Feet).Moves(1300, 500, 2.4f, 1.2f), Pic("💤", -430, 130, 260))),
            ("wind", "\"That's mine!\" said the wind.",
                Close(Place.Hills, Mood.Evening, Pic("blowing-cloud", -400, 150, 760).Wobbles(6, .2f), Cricket(400, Pose.Shoulders, 1.2f, y: Feet).Feels(Feeling.Surprised), Pic("🍁", 160, 60, 240).Moves(900, 330, .4f, 1)),
                Close(Place.Hills, Mood.Evening, Pic("blowing-cloud", -60, 130, 900).Floating().Bobs(0, 50, .2f), Pic("🍁", 360, -230, 300).Turns(300, .1f, 1.6f), Pic("🎵", -430, -190, 260).Wobbles(14, .2f))),
            ("snow", "It was cold, and he sang no more.",
                Close(Place.Snow, Mood.Snow, Cricket(0, Pose.Shoulders, 1.4f, y: Feet).Feels(Feeling.Sad), Pic("snowdrift", 0, -430, 900)),
                Close(Place.Snow, Mood.Night | Mood.Snow, House(250), Window(610, 60, 330, 290, "#FFF6E4", Ant(0, Pose.Stand, .8f, y: -300).Meant()), Pic("snowdrift", 610, -105, 390).Floating(), Friend("owl", 60, Pose.Stand, 1.2f, Feet - 60).Feels(Feeling.Surprised),
                    Pic("snowdrift", 60, 105, 290), Cricket(-300, Pose.Shoulders, 1.25f, y: Feet - 60).Feels(Feeling.Sad), DeepSnow(-330))),
            ("door", "He knocked, and his feet were cold.",
                Close(Place.Snow, Mood.Night, House(0), Pic("🚪", 270, -30, 800).Wobbles(2, .3f, .1f).Wobbles(2, .9f, .1f), Cricket(-230, Pose.Point, 1.2f, y: Feet).FacingRight().Feels(Feeling.Worried), Frozen(-230, Feet)),
                Close(Place.Snow, Mood.Night, House(0), Pic("scenery/open door", 260, -30, 800), Ant(220, Pose.Wave, 1.2f, y: Feet), Cricket(-230, Pose.Cheer, 1.1f, y: Feet), Frozen(-230, Feet))),
            ("soup", "It was corn soup, of course.",
                Close(Place.Kitchen, Mood.Night, TableEdge(-250), Pic(Soup, -60, -10, 820), Pic("🌽", 560, -190, 330)),
                Close(Place.Kitchen, Mood.Night, Cricket(-230, Pose.Eat, 1.3f, "🥄", Feet).Feels(Feeling.Yummy), TableEdge(-300), Pic(Soup, 190, -80, 600))),
            ("blanket", "The ants gave him a warm blanket.",
                Close(Place.Bedroom, Mood.Night, InBed(0, 1.2f, Feet), Ant(-720, Pose.Wave, .9f, y: Feet), Ant(720, Pose.Hush, .9f, y: Feet)).Bare(), null),
            ("stove", "The fire sang, too.",
                Close(Place.LivingRoom, Mood.Night, Box(0, -60, 760, 720, 50, "#6A7186", "#3F4455"), Box(0, -90, 560, 500, 40, "#2B2338"), AsOne(Pic("🔥", 0, -110, 460), Scenic.Oval(-55, -140, 40, 56, "#3B2A33"), Scenic.Oval(55, -140, 40, 56, "#3B2A33"), Scenic.Oval(0, -235, 86, 100, "#8E2B22", "#5E1A1A")).Bobs(0, 40, .2f).Bobs(0, 40, .8f), Pic("🎶", 300, 330, 260).Comes(.3f),
                    Ant(-640, Pose.Dance, 1.1f, y: Feet), Cricket(560, Pose.Dance, .95f, y: Feet)), null),
            ("moon", "The moon looked in and clapped.",
                Close(Place.Bedroom, Mood.Night, Box(0, 90, 900, 800, 24, "#24305E", "#3A4A8C").Edged(40, "#B9713F"), Glow(0, 150, 850), ClappingMoon(),
                    Box(0, -330, 1040, 70, 20, "#C98E5C", "#9A6242"), Cricket(-700, Pose.PlayTheGuitar, 1.2f, y: Feet), Ant(700, Pose.Dance, 1.3f, y: Feet)).Bare(),
                null),
        ],
        ("It was red, and he slept under it.", "leaf", "It fell from a tree."),
        ("She had two hundred of them, all yellow.", "corn", "It grows in a field."),
        ("It fell from the sky, and Owl had a white hat.", "snow", "It's cold."),
        ("It was hot and yellow, and it was in a bowl.", "soup", "You need a spoon."),
        ("It has strings. He called it Susan.", "guitar", "You play it."),
        ("It took his hat, his leaf and his song.", "wind", "You can't see it."),
        ("Knock, knock! \"Who's there?\"", "door", "You open it."),
        ("It was soft, and his cold feet were under it.", "blanket", "It lay on his bed."))
        .RightReplies("Shh! He's asleep under his leaf.", "So much corn! Now she lives on top of it.", "It was a cold hat: it was snow.", "It was corn soup, and he had four bowls.",
            "His guitar was as big as he was.", "The wind never gave them back.", "The ant opened the door. \"Come in!\"", "A warm blanket, at last! Good night.");
}
