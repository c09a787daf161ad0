/*
 * Describes a lesson on superlatives, told around a sports day: its cover, its words, and its
 * parts, each a method that returns a tree of nodes. V1, V2, V4 and V5 go page by page through
 * spoken or sung lines, while V3, V6, V7 and V9 fill part objects with questions, answers and
 * clips. Hidden pages hang in the same scene as the part that shows them. Many lists belong
 * together by index, so a new entry in one needs its match in the others. Paint registers two
 * drawn sprites that the pages then use by name.
 */
using static Kestova.Lessons.SentenceStages;

namespace Kestova.Camps;

/// <summary>Record Day in the jungle: all medals are gone when the sloth has lifted his first foot, all but one.</summary>
public sealed partial class C9_L23 : Lesson
{
    public override (string Title, string Emoji) Cover => ("It's not me!", "🏆");

    /// <summary>
    /// One entry for each part, in order: the third is the jungle of V3, the sixth the playground
    /// of V6, the seventh the museum of V7, the same places that these methods pass to On. A change
    /// here wants the same change there.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Jungle,
        Place.Zoo,
        Place.Jungle,
        Place.Forest,
        Place.Circus,
        Place.Playground,
        Place.Museum,
        Place.Classroom,
        Place.Jungle,
    ];

    /// <summary>
    /// In step with Places: the fifth, "mouse", sings V5, the sixth, "zarir", has dropped his boxes
    /// in V6, and the seventh, "mouse", has eaten the words in V7.
    /// </summary>
    public override string[] Hosts => ["zarir", "owl", "owl", "owl", "mouse", "zarir", "mouse", "jun", "mouse"];

    /// <summary>
    /// A picture is an emoji or the name of a painted sprite. Tortoise is such a name and depends
    /// on Paint; the whale stands here without the waves of AtSea.
    /// </summary>
    public override Word[] Words =>
    [
        new("the fastest", Cheetah),
        new("the tallest", Giraffe),
        new("the biggest", Whale),
        new("the strongest", Elephant),
        new("the slowest", Sloth),
        new("the oldest", Tortoise),
        new("the best", "🥇"),
        new("the worst", "👎"),
    ];

    /// <summary>
    /// The question is word for word the first one of the quiz in V3, and the reply there opens
    /// with the same answer.
    /// </summary>
    public override Phrase[] Phrases => [("Who is the fastest animal on land?", "🏆"), ("It's the cheetah.", "🐆")];

    /// <summary>
    /// The plot of V1 in two sentences; if the ending changes there, it has to change here too.
    /// </summary>
    public override Phrase[] Tale => ["On Record Day Sloth is last in everything.", "When the others go home, he gets a medal: the slowest of all!"];

    /// <summary>
    /// The emoji serve twice: as pictures, and as the speaker of a line, with a mood added where
    /// needed, as in "{Sloth} happy". AtSea is only the name of a painted picture, so where the
    /// whale talks in the quiz, Whale is given as the voice.
    /// </summary>
    const string Sloth = "🦥", Cheetah = "🐆", Giraffe = "🦒", Elephant = "🐘", Whale = "🐋", AtSea = "whale in the waves";

    // Turtles of the sea are flatter, and have no feet.
    internal const string Tortoise = "high-shell-tortoise";

    /// <summary>
    /// A module initializer runs before any static field or method of its module is used, so both
    /// sprites are registered by the time winners or Words mention them. It has to stay static,
    /// without parameters and without a result, or it no longer compiles.
    /// </summary>
    [System.Runtime.CompilerServices.ModuleInitializer]
    internal static void Paint()
    {
        // The swell comes after the whale and so lies over his belly; the two travel as one
        // picture wherever AtSea is used.
        Sprite.Paint(AtSea, () => [Pic(Whale, 0, 20, 590), Near("swell", 0, -190, 600)]);
        // Later shapes cover earlier ones: legs, tail and neck go under the shell, and the head
        // comes last. For the legs i / 2 is a whole number, 0 for the first two and 1 for the
        // others, so the lighter pair stands 15 lower, at -180 instead of -165, and looks nearer.
        // Each plate is two ovals: one of 150 gives a dark rim of 150 by 126 and a light middle of
        // 117 by 93, set 4 higher.
        Sprite.Paint(Tortoise, () =>
        [
            .. new[] { (-60f, "#93AA4E"), (215, "#93AA4E"), (-130, "#B4CB6C"), (140, "#B4CB6C") }.Select((leg, i) => AsOne(Box(leg.Item1, -165 - i / 2 * 15, 104, 150, 44, leg.Item2, "#84994A"), Oval(leg.Item1 - 10, -232 - i / 2 * 15, 124, 54, leg.Item2, "#84994A"))),
            Stroke("M 262 96 Q 292 110 296 140", 34, "#A9C060", "#84994A"),
            Stroke("M -140 90 Q -200 70 -212 0", 96, "#B4CB6C", "#93AA4E"),
            Cut("M -196 110 C -210 -70 -110 -210 45 -210 C 205 -210 290 -70 276 110 Q 40 160 -196 110 Z", 20, "#D2863A", "#94501C"),
            .. new[] { (40f, 105f, 150f), (-90, 20, 120), (170, 20, 120), (40, -30, 120) }.SelectMany(plate => new[] { Oval(plate.Item1, plate.Item2, plate.Item3, plate.Item3 * .84f, "#8A5630", "#6E4022"), Oval(plate.Item1, plate.Item2 + 4, plate.Item3 * .78f, plate.Item3 * .62f, "#DDA25F", "#BE7F43") }),
            Stroke("M -186 108 Q 40 158 266 108", 44, "#E7BD7C", "#C8925A"),
            Oval(-190, 60, 228, 212, "#C3D97C", "#9DB455"),
            C9_L21.Smile(-202, 56, 1.04f),
        ]);
    }

    // His face without the branch from which he always hangs.
    static Node SlothHead(float x, float y, float size) => Group("head", x, y, size, size, new Mask { Radius = size / 2 }, Pic(Sloth, .68f * size, .02f * size, size * 2.65f));

    // The track comes out of the jungle towards the child; "far" stands at its beginning.
    static Node Stadium(Mood hour, IEnumerable<Node> far, params IEnumerable<IPiece?> with) => Page(Place.Jungle, hour,
    [
        Cut("M -420 190 L 420 190 L 1700 620 L -1700 620 Z", 10, "#F0A06C", "#D06A3A"),
        AsOne(Enumerable.Range(-2, 5).Select(lane => Cut($"M {lane * 168 - 4} 190 L {lane * 168 + 4} 190 L {lane * 680 + 16} 620 L {lane * 680 - 16} 620 Z", 4, Color.White))),
        .. far,
        .. with,
    ]);

    /// <summary>
    /// Two rows of 24 tiles: i / 2 is the column and i % 2 the row, so x runs from -940 to 946 in
    /// steps of 82. The colour goes by the sum of column and row: tile 0 is dark, 1 and 2 are
    /// white, 3 is dark again, which gives the chequered pattern.
    /// </summary>
    static Node FinishLine() => AsOne(Enumerable.Range(0, 48).Select(i => Flat("square", -940 + i / 2 * 82, i % 2 * -32 - 232, 82, 32, (i / 2 + i) % 2 == 0 ? "#2E2A3A" : Color.White, 0)));

    // Between the trees, above everybody's heads.
    static Node Banner() => AsOne(
        Cord("#8A5A3C", 10, new(-960, 500), new(-400, 400)), Cord("#8A5A3C", 10, new(960, 500), new(640, 400)),
        Box(120, 360, 1060, 150, 34, "#F2647A", "#D13C5C"),
        Text("RECORD DAY", 104, 120, 360, 1020, color: Color.White, weight: 800));

    // The sloth hangs from the branch of a tree at the edge, as high as he is large.
    static Node Branch(float size, float to = 200, float y = Ground) => Limb(y + 318 * size, to);

    /// <summary>A thick trunk with bark and leaves, and a branch that reaches far over the path.</summary>
    static Node Limb(float y, float to) => AsOne(
        Cut("M -330 -640 L 96 -640 C 40 -380 70 -120 52 120 C 46 330 90 480 190 640 L -330 640 Z", 12, "#B07A50", "#6F4630").At(-900, 0),
        AsOne(new[] { (-50, 16), (4, -14), (34, 10) }.Select((bark, i) => Stroke($"M {bark.Item1} {-560 + i * 90} C {bark.Item1 + bark.Item2 * 2} -200 {bark.Item1 - bark.Item2 * 2} 100 {bark.Item1 + bark.Item2 * 3} {460 + i * 40}", 11, "#8A5A3C").At(-900, 0))),
        Cut($"M -900 {-y - 70:0} C -700 {-y - 26:0} {to - 400:0} {-y - 34:0} {to:0} {-y - 10:0} L {to:0} {-y + 12:0} C {to - 400:0} {-y + 18:0} -700 {-y + 34:0} -900 {-y + 110:0} Z", 8, "#BC8659", "#80543A"),
        // Leaves at its foot and along it, and creepers.
        AsOne(new[] { -760f, -430, to - 160 }.Select((x, i) => Stroke($"M {x:0} {-y:0} C {x + 20:0} {-y + 80:0} {x - 24:0} {-y + 130:0} {x + 8:0} {-y + 190 + i * 40:0}", 9, "#5E9E43"))),
        AsOne(new[] { (-850f, 70f, 330f), (-700, 40, 230), (to - 20, 24, 190), ((to - 700) / 2, 34, 150) }.Select(leaf => Pic("🌿", leaf.Item1, y + leaf.Item2, leaf.Item3))),
        Pic("scenery/bough", -760, 470, 560));

    /// <summary>
    /// Wherever the sloth hangs from a Branch, both get the same size and the same y, for the
    /// branch is put at y + 318 * size: with 1.75 and -430 that is about 126. Change one without
    /// the other, and he hangs in the air. The first number after the size says how far the branch
    /// reaches, and must lie to the right of his x. In a Stadium the first list is drawn before the
    /// rest, so small figures at the start of the track stay behind the large ones.
    /// </summary>
    public Node V1() => Story(
        ([("zarir", "Welcome to Record Day! Who is the fastest? Who is the strongest?")],
            Stadium(Mood.Day,
                [Friend(Giraffe, 330, size: .95f, y: -190), Friend(Elephant, 40, size: .7f, y: -200), Friend(Cheetah, 590, size: .55f, y: -215)],
                Banner(), Friend("zarir", -520, Pose.Shout, 1.55f, -560), Near("ferns", 820, -470, 520))),
        ([(Cheetah, "I'm the fastest animal on land!")],
            Stadium(Mood.Day, [],
                Pic("💨", -640, -190, 480),
                Friend("mouse", -640, Pose.Fall, 1.2f, -250).Feels(Feeling.Surprised),
                Friend(Cheetah, 1400, Pose.Jump, 1.9f, -560).Moves(260, -560, .1f, .6f))),
        ([(Giraffe, "I'm the tallest. Please hang my medal up here.")],
            View(Place.Jungle, 1.35f, 0, -60,
                Friend(Giraffe, 230, size: 2.5f, y: -900),
                Friend("zarir", -400, Pose.Climb, 1.15f, -470),
                Pic("🏅", -250, 130, 190))),
        ([(Elephant, "And I'm the strongest. Play on, Mouse!")],
            Stadium(Mood.Day, [],
                Friend("mouse", 40, Pose.PlayThePiano, 1.15f, 90),
                Friend(Elephant, 0, size: 1.9f, y: -480),
                Friend("owl", 730, Pose.Ears, 1.1f, -430).Feels(Feeling.Surprised))),
        ([(Sloth, "Good … morning. Am … I … late?")],
            Stadium(Mood.Day, [Friend("fox", 330, Pose.SitOnTheGround, .8f, -250).Feels(Feeling.Bored), Friend(Cheetah, 680, Pose.Sleep, .9f, -260)],
                Branch(1.75f, 60, -430), Friend(Sloth, -330, size: 1.75f, y: -430), Clock(12, 0, 560, 260, 330))),
        ([("zarir", "Ready, steady, go!")],
            Stadium(Mood.Day, [Friend(Giraffe, 200, size: .9f, y: -190), Friend(Cheetah, -60, size: .5f, y: -190), Pic("💨", 70, -290, 420), Pic("💨", 340, -290, 380)],
                Branch(1.5f, -20, -430), Friend(Sloth, -440, size: 1.5f, y: -430).Turns(8, 1, 2), Friend("zarir", 700, Pose.Cheer, 1.5f, -560))),
        ([("mouse", "The others are in the shower, Sloth."), ($"{Sloth} happy", "I can … see … the line!")],
            Stadium(Mood.Evening, [FinishLine(), Pic("elephant sprays", 690, 10, 620), Friend("fox", 290, Pose.Wash, .7f, -215), Pic("💦", 380, 240, 260)],
                Friend("mouse", 20, Pose.Point, 1.1f, -400),
                Branch(1.6f, -60, -430), Friend(Sloth, -470, size: 1.6f, y: -430).Moves(-420, -430, .4f, 5))),
        ([($"{Sloth} happy", "It's the best day … of my life.")],
            View(Place.Jungle, Mood.Evening, 1.6f, 100, 60,
                Branch(2.7f, 900, -620), Friend(Sloth, 60, size: 2.7f, y: -620), Pic("🦋", 900, 420, 300).Moves(-150, 90, .2f, 1.4f))),
        ([("zarir tired", "Good night! All the medals are gone.")],
            Stadium(Mood.Night, [],
                Pic("🌕", 40, 290, 360),
                Branch(1.3f, 30, -330), Friend(Sloth, -330, size: 1.3f, y: -330),
                Friend("zarir", 480, Pose.Carry, 1.6f, -560, "📦"))),
        ([("mouse surprised", "Stop! There's one medal left. \"The slowest mammal of all\"!")],
            View(Place.Jungle, Mood.Night, 1.5f, 0, 60,
                Friend("zarir", 620, Pose.Head, 1.3f, -480).Feels(Feeling.Surprised),
                Friend("mouse", -260, Pose.Hold, 1.9f, -330, "🏅"),
                Pic("open-box", -260, -400, 700))),
        ([("fox happy", "It's Sloth! Nobody can beat him!")],
            Stadium(Mood.Night, [Pic("scenery/fairy lights", 0, 380, 1920).Shining(), Friend(Elephant, 640, Pose.Cheer, .9f, -260), Friend(Giraffe, -700, size: 1, y: -260)],
                Friend("fox", -420, Pose.Cheer, 1.15f, -430),
                Friend("bear", 430, Pose.Cheer, 1.1f, -430),
                Hanging(0, 1.5f, -200),
                Pic("🏅", -20, 10, 200))),
        ([($"{Sloth} proud", "Thank … you … all …"), ("snail", "Good morning! Am I too early?")],
            Stadium(Mood.Day, [],
                Branch(1.5f, 240, -400), Friend(Sloth, -160, size: 1.5f, y: -400),
                Pic("🏅", -160, -170, 160),
                Friend("fox", 360, Pose.SitOnTheGround, 1.15f, -430).Feels(Feeling.Asleep),
                Friend("mouse", 740, Pose.SitOnTheGround, 1.3f, -430).Feels(Feeling.Asleep),
                Friend("snail", -640, size: 1.2f, y: -430))));

    /// <summary>
    /// Each page has three lines that climb from plain word to comparative to superlative, and a
    /// new thing arrives for each step. The delays are fixed numbers that don't look at the clips,
    /// so a longer line may want later ones. On the first page the elephant falls from 3.9 to 4.4
    /// seconds, and the boat begins to sink at 4.3, just before he has landed. The animals are
    /// children of the boat and go down with it, behind the wave that is drawn last.
    /// </summary>
    public Node V2() => By(new C9_L23_V2(), () => Story(
        ([("owl", "The cat is big."), ("owl", "The tiger is bigger."), ("owl surprised", "And the elephant? Sorry, he's the biggest!")],
            // They all want to go by boat, and it goes down with the last one.
            Page(Place.OpenSea,
                Landscape(Place.Sea, 1.2f, 0, 60),
                Group("boat", 60, 0, 0, 0,
                    Pic("scenery/rowing boat", 0, -200, 1200).Floating(),
                    Pic("🐈", -380, 10, 300),
                    Pic("🐅", -60, 90, 480).Comes(1.6f),
                    Pic("🐘", 330, 1150, 760).Moves(330, 200, 3.9f, .5f),
                    Pic("scenery/rowing boat front", 0, -200, 1200).Floating()).Moves(60, -130, 4.3f, .5f),
                Friend("owl", -760, Pose.Fly, .85f, -150).Floating(),
                Flat("wave", 0, -480, 1960, 300, "#4FB4E8", 0))),
        ([("mouse", "My cheese is old."), ("mouse", "Fox's cheese is older."), ("mouse surprised", "Bear's cheese is the oldest. It can walk!")],
            Page(Place.Kitchen,
                Friend("mouse", -700, Pose.Nose, 1.6f),
                Table(-130, Ground, 760, 190),
                Pic("🧀", -330, -50, 330),
                Pic(Dyed("🧀", "#D8C45A"), 60, -50, 330).Comes(1.6f),
                Pic("🪰", 60, 190, 120).Comes(2),
                // The same size, but three flies, and shoes.
                Walking(Pic(Dyed("🧀", "#9DB34F"), 500, -150, 330)).Comes(3.4f).Moves(760, -150, 4.6f, 3),
                AsOne(SideBySide(3, 130).Select((x, i) => Pic("🪰", 560 + x, 110 + i % 2 * 70, 110).Comes(3.6f).Moves(800 + x, 110 + i % 2 * 70, 4.6f, 3))))),
        ([("fox proud", "I'm fast."), ("fox", "The dog is faster."), ("fox surprised", "The cheetah is … where is she?")],
            Page(Place.Park,
                Friend("fox", -420, Pose.Run, 1.15f),
                Pic("🐕", -1200, -180, 380).Moves(230, -180, 1.2f, 1),
                Pic("🐆", -1300, -120, 460).Moves(1400, -120, 3.4f, .5f),
                Pic("💨", 620, -180, 330).Comes(4))),
        ([("jun", "My joke is bad."), ("jun", "Dad's joke is worse."), ("jun laughs", "Grandpa's joke is the worst!")],
            Page(Place.LivingRoom,
                // Mei is bored, then she holds her ears, and in the end she lies on the floor.
                Friend("jun", -700, Pose.Hold, 1, holds: "rubber-duck"),
                Friend("dad", -310, Pose.Stand, 1).Does(Pose.Explain, 2),
                Friend("grandpa", 80, Pose.Stand, 1).OnFace(Oval(0, 0, 1, 1, "#FF5A5A", "#C81E2E"), .1f, .17f).Does(Pose.Cheer, 4),
                Pic("🐟", -310, 420, 300).Comes(2).Wobbles(14, 2.6f),
                Friend("mei", 570, Pose.Stand, 1).Feels(Feeling.Bored).Does(Pose.Ears, 2).Feels(Feeling.Worried, 2).Does(Pose.Lie, 4.4f).Feels(Feeling.Laughs, 4.4f))),
        ([("mum", "My soup is good."), ("mum", "Grandma's soup is better."), ("mum shy", "And the best soup is the one that Dad makes!")],
            Page(Place.Kitchen,
                Friend("dad", 560, Pose.Cook, 1.05f),
                // The better it is, the more hearts rise from it.
                Pic("❤️", -620, 330, 130).Comes(2.2f).Bobs(0, 50, 2.4f), AsOne(SideBySide(4, 130).Select((x, i) => Pic("❤️", 420 + x, 330 + i % 2 * 70, 150).Comes(4.4f + i * .15f).Bobs(0, 50, 4.8f + i * .1f))),
                Friend("grandma", -620, Pose.Hold, 1.05f, holds: "soup"),
                Friend("mum", 0, Pose.Hold, 1.1f, holds: "soup").Looks(8, 0, 4),
                // Mouse tastes all three: fine, happy, flying.
                Friend("mouse", -315, Pose.Hold, .8f, -430, "🥄").Does(Pose.Cheer, 2.2f).Does(Pose.Fly, 4.4f).Moves(-315, 90, 4.4f, .8f)))));

    /// <summary>
    /// The shoes are children of the cheese, so they appear and walk along with it. At 185 below
    /// its middle they stick out under a picture of 330, whose lower edge lies at 165.
    /// </summary>
    static Node Walking(Node cheese) => cheese.With(Pic("👟", -70, -185, 120), Pic("👟", 70, -185, 120));

    // The whale lies in the lagoon behind the others, and only the smallest are larger than they should be.
    static readonly (string Name, Sprite Picture, float X, float Y, float Size)[] winners =
    [
        ("cheetah", Cheetah, -270, -180, 340),
        ("giraffe", Giraffe, -640, 20, 800),
        ("blue whale", AtSea, 130, 80, 1300),
        ("elephant", Elephant, 660, -90, 540),
        ("sloth", Sloth, 610, 320, 330),
        ("tortoise", Tortoise, 70, -215, 310),
        ("mouse", "🐁", 350, -240, 280),
    ];

    // The sea reaches to the grass on which the others stand.
    static Node Lagoon() => AsOne(Landscape(Place.Sea, 1.2f, 0, 60), Pic("scenery/bough", 720, 260, 760), Oval(0, -520, 2600, 640, "#A6DE6C", "#5FB84A"));

    // The whale, who comes first, lies in the water, and all others stand on its shore.
    static IEnumerable<Node> Waves(IEnumerable<Node> all) => [all.First(), Near("swell", 120, -190, 1250), Oval(0, -560, 2600, 640, "#A6DE6C", "#5FB84A"), .. all.Skip(1)];

    /// <summary>
    /// The lagoon lies under all that is passed in. V3 uses this for two of its pages, and once
    /// more behind them all.
    /// </summary>
    static Node Winners(params IEnumerable<IPiece?> with) => Page(Place.Sea, [Lagoon(), .. with]);

    /// <summary>
    /// The list told must have exactly ten pages, as many as the constant Told in C9_L23_V3. The
    /// part leads on by itself below that index and stops at it; with an eleventh page here, that
    /// one would stay and the quiz would not be reached. Only the first page may have two lines,
    /// and Lacks insists that it does: for the others the part shows just the first.
    /// </summary>
    public Node V3()
    {
        (string[] Lines, Node Page)[] told =
        [
            (["Here are seven winners.", "Look at them closely. There are questions later!"],
                Winners(All())),
            (["The cheetah's tail is her steering wheel."],
                Page(Place.Desert, AsOne(Pic("🛞", -390, 215, 250).Turns(180, .2f, 2), Pic(Cheetah, -60, -80, 760).Mirrored()).Moves(220, 0, .2f, 2.4f))),
            (["The giraffe bows before she drinks."],
                Page(new Backdrop(Place.Meadow), Pic("water-hole", -420, -260, 620), Friend(Giraffe, 130, Pose.Bow, 1.5f, -390))),
            (["The whale's tongue weighs more than Bear's car."],
                Page(Place.UnderSea, Pic(Whale, -420, 170, 800),
                    // The side with the tongue is down.
                    Cut("M 0 -90 L 110 160 L -110 160 Z", 20, "#FFC93C", "#E59A2E").At(260, -200),
                    Stroke("M -460 90 L 460 -90", 44, "#8A5A3C").At(260, -100),
                    Cut("M -170 60 C -200 -90 -60 -110 0 -60 C 60 -110 200 -90 170 60 Z", 30, "#FF9DB0", "#E5677B").At(-40, -80),
                    Pic("🚗", 590, 110, 330).Bobs(0, 40, .4f))),
            (["The elephant carries trees before breakfast."],
                Page(Place.Forest, Pic(Elephant, 100, -60, 820), Pic("🌳", -380, 60, 460).Turns(70, .4f, 1.2f))),
            (["The sloth has a garden in his fur."],
                Page(Place.Forest,
                    Limb(250, 460),
                    Pic(Sloth, 0, -20, 760),
                    Pic("🌱", -110, 110, 150).Comes(.8f),
                    Pic("🌷", 90, 130, 150).Comes(1.2f),
                    Pic("🦋", 300, 260, 150).Comes(1.6f))),
            (["The tortoise remembers the first cars."],
                Page(Place.Street, Pic(Tortoise, -260, -120, 640), Pic(C9_L17.OldCar, 460, -160, 440), Pic("💭", 60, 220, 260))),
            (["Mouse won a medal for the quietest sneeze."], Page(Place.Library, Friend("mouse", 0, Pose.Sneeze, 2.3f), Pic("🏅", 20, -30, 230))),
            (["They're all wearing their medals."], Winners([.. All(), .. Medals()])),
            (["And now they're hiding them!"],
                View(Place.Jungle, Mood.Evening, 1.3f, 0, 50,
                    Friend(Giraffe, -560, size: 1.5f, y: -480), Friend(Elephant, 60, size: 1.5f, y: -400), Friend(Cheetah, 660, size: 1.3f, y: -400),
                    Pic("🏅", 60, 300, 200).Moves(60, -130, .6f, .8f),
                    AsOne(new[] { -620, -60, 560 }.Select(x => Near("bush", x, -380, 760))))),
        ];
        // This is a part of its own inside the outer one. ShowContent stops once it is on the
        // stage, and the quiz calls FinishPart after its last answer.
        var quiz = Quiz();
        // Starts empty. ShowContent clears it before each page and puts a copy of the page in, so
        // nothing that should last belongs here.
        var part = new C9_L23_V3 { s_parent = new Node("pages").Fill() };
        // The lines of a page are joined into one clip. On the first page ShowContent changes to
        // the second line after half the clip plus 1.5 seconds, then waits for the other half:
        // with a clip of 6 seconds the line changes at 4.5, and the next page comes at 7.5. The
        // quiz needs neither text nor sound, because ShowContent ends before it reads them.
        part.data =
        [
            .. told.Select(t => new C9_L23_V3_data { s_obj = Later(t.Page), txt = t.Lines, sound = [Spoken(string.Join(' ', t.Lines))] }),
            new() { s_obj = Later(quiz) },
        ];
        // The winners in the background are the same picture as the first page, so the stage isn't
        // empty during the half second before its copy comes. The pages themselves stay hidden in
        // the scene as models; what is seen are copies of them.
        return On(Place.Jungle, Scene(part, [Winners(All()), part.s_parent, .. part.data.Select(d => d.s_obj)]));

        // Sorting by size does two things: the small ones come later and stand in front, and the
        // whale, with 1300 the largest, comes first, as Waves requires. Waves puts water and grass
        // over him and the other six on top. If another winner became larger, that one would lie
        // in the water. Each call makes new pictures, so several pages can have their own.
        static IEnumerable<Node> All() => Waves(winners.OrderByDescending(w => w.Size).Select(w => Pic(w.Picture, w.X, w.Y, w.Size).Floating()));

        // A medal hangs a little right of and below the middle of its picture, and measures .28 of
        // it, held between 70 and 150. The cheetah with 340 gets about 95, at -250 and -231; the
        // whale would get 364 and is held to 150.
        static IEnumerable<Node> Medals() => winners.Select(w => Pic("🏅", w.X + w.Size * .06f, w.Y - w.Size * .15f, Math.Clamp(w.Size * .28f, 70, 150)));
    }

    /// <summary>
    /// The order of asked rules the whole quiz: the lists of who comes near, the backdrops and the
    /// pages in Records are all read by the number of the question. An Answer must be spelt like a
    /// Name in winners, because the tap is compared with it as text. The same winner may answer
    /// twice, as the sloth, the giraffe and the cheetah do.
    /// </summary>
    static Node Quiz()
    {
        (string Line, string Answer, string Then)[] asked =
        [
            ("Who is the fastest animal on land?", "cheetah", "It's the cheetah. She's already home."),
            ("Who is the tallest of them all?", "giraffe", "Yes, she can see tomorrow's weather."),
            ("Who is the biggest animal on Earth?", "blue whale", "Right. He needs the sea for a bath."),
            ("Who is the strongest on four legs?", "elephant", "Yes, and he's holding your bus."),
            ("Who is the slowest mammal?", "sloth", "He's saying yes. Wait for it!"),
            ("Who is the oldest?", "tortoise", "A hundred and ninety candles, please!"),
            ("Who is the smallest?", "mouse", "Yes, but she has the longest whiskers."),
            ("Who has green fur in the rain?", "sloth", "Plants grow on him."),
            ("Whose neck is the longest?", "giraffe", "And her scarf costs the most."),
            ("Whose tail helps her to turn quickly?", "cheetah", "Left, right, gone!"),
        ];
        // Three come near for each question, and all stand where they stood.
        (float Y, float Size)[] large = [(-70, 620), (70, 1000), (40, 1150), (-20, 760), (130, 620), (-120, 620), (-230, 290)];
        // Indexes into winners, one string for each question, and each must hold the right answer:
        // the second, "3,6,1", offers elephant, mouse and giraffe, and 1 is the giraffe who is
        // asked for. The whale, 2, stands only in the third string, since that question alone
        // keeps the lagoon as its backdrop.
        string[] near = ["0,5,1", "3,6,1", "6,2,0", "5,3,1", "4,0,3", "0,3,5", "4,6,5", "4,3,6", "3,1,0", "4,3,0"];
        // items and itemObjs are matched by index, and both need "reset" as the eighth, after the
        // seven pictures. The nodes are named "1" to "7" because buttonCallBack turns the name
        // into a number and takes one off: a tap on "5" gives 4, which picks the sloth's clip in
        // errAudio and the mark above him. The switch gives a voice to those whose picture is a
        // painted sprite, and to the mouse. X is 0 here, as AFewAtATime is told the places.
        var part = new C9_L23_V3_S11
        {
            problems = [.. asked.Select(a => Ask(a.Line, a.Answer))],
            answer_text = [.. asked.Select(a => a.Then)],
            ansAudio = Spoken(asked.Select(a => a.Then)),
            errAudio = [.. winners.Select(w => Spoken(C9_L23_V3_S11.NotMe, w.Name switch { "mouse" => "mouse", "blue whale" => Whale, "tortoise" => "🐢", _ => w.Picture.Name }))],
            items = [.. winners.Select(w => new TapItem { _identifier = w.Name, sprites = [w.Picture] }), new() { _identifier = "reset" }],
            itemObjs =
            [
                .. winners.Select((w, i) => Winner($"{i + 1}", (w.Name, w.Picture, 0, large[i].Y, large[i].Size))),
                Ear("reset"),
            ],
        };
        // The same nodes in the order of drawing, largest first. The result starts with the whale,
        // his swell and the grass, and goes on with the six others from giraffe to mouse.
        // part.itemObjs keeps its own order, on which the numbers in near rely.
        Node[] there = [.. Waves(part.itemObjs.SkipLast(1).Zip(large).OrderByDescending(w => w.Second.Size).Select(w => w.First))];
        // The order makes the layers. The whale, his water and the shore are the first three of
        // there and lie under the backdrops, so a backdrop hides them; for the third question it
        // is empty, and the lagoon comes through. The other winners stand before the backdrops.
        // Records is last, to cover them all: ShowsRecord opens the page with the question's
        // number while the right one speaks, before that number is raised.
        return Scene(part, [Lagoon(), new AFewAtATime { things = part.itemObjs[..^1], now = near, from = -600, step = 600 },
            .. there[..3],
            // Only the whale needs the sea; the others are asked for where they won.
            WithEachQuestion(new Backdrop?[] { new(Place.Desert, Mood.Evening), new(Place.Hills), null, new(Place.Street), new(Place.Jungle), new(Place.Park, Mood.Evening), new(Place.Kitchen), new(Place.Jungle, Mood.Rain), new(Place.Snow), new(Place.Desert, Mood.Night) }
                .Select(place => place is null ? AsOne() : Landscape(place, 1.3f, 0, 60))),
            .. there[3..], part.itemObjs[^1], Records()]);

        // Speaks shows "image (1)" for as long as a line is heard, for right and wrong answers
        // alike, and then hides it.
        static Node Winner(string number, (string Name, Sprite Picture, float X, float Y, float Size) who)
        {
            // The sloth alone brings a branch, .36 of his size above his middle, about 223 for
            // 620. It is 3400 long so that it crosses the whole stage wherever he hangs: at x =
            // 600 it still begins at -1100. Seven tufts of leaves follow it 400 apart, in sizes of
            // 150, 180 and 210.
            var waits = Named("Image",
                AsOne(
                    who.Name == "sloth" ? AsOne(Box(0, who.Size * .36f, 3400, 44, 20, "#BC8659", "#80543A"),
                        AsOne(SideBySide(7, 400).Select((x, i) => Pic("🌿", x + 90, who.Size * .36f + 24, 150 + i % 3 * 30)))) : null,
                    Pic(who.Picture, 0, 0, who.Size)));
            // The clear shape makes the whole box answer to taps. It is 560 wide, less than the
            // step of 600 between neighbours, so that two boxes don't overlap; the height follows
            // the picture but stops at 760, which cuts down whale and giraffe. The shake swings by
            // 8 to either side and is over after .7 seconds. ShowsRecord sits inside the mark, and
            // finds the name of the speaker and the quiz above it.
            return Group(number, who.X, who.Y, 560, Math.Min(who.Size, 760),
                new Shape { Color = Color.Clear },
                // Whoever speaks shakes his head.
                Later("image (1)",
                    Group("speaks", 0, 0, 0, 0, new Instead { of = waits }, Pic(who.Picture, 0, 0, who.Size).Floating().Turns(-8, 0, .12f).Turns(8, .12f, .2f).Turns(-8, .34f, .2f).Turns(0, .56f, .14f), new ShowsRecord())),
                waits);
        }
    }

    // With each answer its record is seen from near.
    static Node Records() => new Node("near")
    {
        Touchable = false,
        With =
        {
            new[]
            {
                View(Place.Forest, Mood.Evening, 1.2f, 0, 20, Pic("🏠", -420, -20, 640), Friend(Cheetah, 330, Pose.Sleep, 1.5f, -410), Pic("💤", 640, 130, 260)),
                View(Place.Hills, 1.1f, 0, 20, Pic(Giraffe, 200, -60, 1150), Pic("🌦️", 560, 330, 400), Friend("mouse", -560, Pose.PointUp, 1, -410)),
                View(Place.Sea, 1.2f, 0, 40, Pic(Whale, 60, 60, 1250), Near("swell", 0, -330, 1900), Pic("🦆", -700, -130, 260)),
                View(Place.Street, 1.2f, 0, 20, Friend(Elephant, 60, Pose.Stand, 1.6f, -410), Pic("🚌", 60, 330, 640).Bobs(0, 60, .2f)),
                View(Place.Jungle, 1.3f, 0, 40, Branch(1.9f, 560, -380), Friend(Sloth, 60, size: 1.9f, y: -380), Pic("🐌", -600, -220, 380).Moves(700, -220, .2f, 3)),
                View(Place.Party, 1.3f, 0, 40, Pic(Tortoise, -330, -100, 760), Pic("🎂", 480, -80, 640),
                    // More than anybody can count.
                    AsOne(InRows(36, 12, 36, 30, 480, 105).Select((at, i) => AsOne(Box(at.X, at.Y, 16, 100, 6, i % 2 == 0 ? "#5FB0F2" : "#FF8FB0"), Oval(at.X, at.Y + 66, 20, 36, "#FFE27A", "#FF8A3C"))))),
                View(Place.Kitchen, 1.6f, 0, 60, Pic("🐁", 60, -60, 860), Pic("🧀", -640, -220, 330)),
                View(Place.Jungle, Mood.Rain, 1.3f, 0, 40, Branch(1.8f, 560, -360), Friend(Dyed(Sloth, "#9ED08A"), 60, size: 1.8f, y: -360), Pic("🌱", -100, 60, 230).Comes(.1f), Pic("🌷", 200, 90, 230).Comes(.4f)),
                View(Place.Snow, 1.2f, 0, 20, Pic(Giraffe, 200, -20, 1100), C9_L04.Scarf(58, 14, new(60, -110), new(-160, -520), new(-600, -300)),
                    AsOne(Enumerable.Range(0, 5).Select(i => C9_L04.Scarf(52, 4, new(18, 50 - i * 42), new(105, 20 - i * 42), new(192, 50 - i * 42))))),
                View(Place.Desert, 1.2f, 0, 20, Pic(Cheetah, 600, -80, 760).Moves(-1120, -80, .1f, .7f), Pic("💨", -330, -130, 560).Comes(.5f),
                    Pic("💨", 330, -190, 420).Comes(.3f), Friend("fox", 640, Pose.Shrug, 1, -410).Feels(Feeling.Surprised)),
            }.Select(Later),
        },
    }.Fill();

    /// <summary>
    /// On the page of the seven days one sun comes every .4 seconds, the last at 2.4, while the
    /// sloth climbs down from .3 to 3.7. On the page by the sea he leaves the branch at 2.3, and
    /// the swimmer sets out at 2.4, so that he is never seen twice.
    /// </summary>
    public Node V4()
    {
        // The first page must contain a node named "speaking": C9_L23_V4 asks for it in Lacks, and
        // on each frame shows it only while the voice is playing. The later pages don't need one,
        // because the part looks at it only in section 0.
        var scene = By(new C9_L23_V4(), () => Story(
            ([(Sloth, "I get up at noon."), (Sloth, "That's the best time.")],
                View(Place.Forest, 1.3f, 0, 50,
                    Branch(1.9f, 900, -430), Friend(Sloth, -160, size: 1.9f, y: -430),
                    Cord("#8A5A3C", 10, new(690, 170), new(690, 90)), Clock(12, 0, 690, -40, 300),
                    Later("speaking", Says("Yaaawn …", 330, 330, 460)))),
            ([(Sloth, "Breakfast is one leaf."), (Sloth, "It's ready at supper time.")],
                View(Place.Forest, Mood.Evening, 1.3f, 0, 50,
                    Branch(1.8f, 60, -400), Friend(Sloth, -260, size: 1.8f, y: -400),
                    Table(520, -420, 640, 250), Oval(520, -165, 400, 80, Color.White, "#D5DDEE"), Pic("🍃", 520, -100, 260))),
            // The tree is seen from near, and seven days pass. Mouse knows why.
            ([(Sloth, "I come down once a week."), (Sloth, "Then I forget why.")],
                View(Place.Forest, 1.2f, 0, 40,
                    Cut("M -190 -640 L 130 -640 C 90 -300 110 100 230 420 L -300 420 C -180 100 -170 -300 -190 -640 Z", 12, "#B07A50", "#7A4E33"),
                    Friend(Sloth, 30, size: 1.5f, y: 30).Moves(30, -330, .3f, 3.4f),
                    AsOne(Enumerable.Range(0, 7).Select(day => Pic("☀️", -880 + day * 95, 290, 130).Comes(day * .4f))),
                    Friend("mouse", 620, Pose.Hold, 1.6f, -430, "🧻"))),
            ([(Sloth, "I'm the slowest in the trees,"), (Sloth, "but I'm a good swimmer!")],
                Page(Place.Sea,
                    // He hangs there at first.
                    Branch(1, -300, -60), Friend(Sloth, -520, size: 1, y: -60).Leaves(2.3f),
                    Flat("water", 0, -290, 1960, 600, "#5CC4F0", 0),
                    Friend("fox", -60, Pose.Swim, 1.2f, -230).Feels(Feeling.Surprised),
                    // On his back, and much faster than Fox.
                    Group("swimmer", -1200, -250, 0, 0, SlothHead(0, 70, 260), Near("swell", 0, -60, 620)).Moves(560, -250, 2.4f, 1.6f))),
            ([(Sloth, "In the evening I want to go home."), (Sloth, "Oh! I never left.")],
                View(Place.Jungle, Mood.Evening, 1.3f, 0, 50,
                    Branch(1.7f, 700, -400), Pic("🏠", 420, 330, 420),
                    Friend(Sloth, -140, size: 1.7f, y: -400),
                    Pic("🎒", -250, -190, 250))),
            ([(Sloth, "Good night!"), (Sloth, "That was the fastest day of the week.")],
                View(Place.Forest, Mood.Night, 1.3f, 0, 50,
                    Pic("🌕", 700, 300, 330),
                    AsOne(Pic("scenery/wooden bed", 0, -170, 900),
                        SlothHead(-275, -85, 230),
                        Oval(70, -80, 420, 190, "#7FB8FF", "#5C9AE8"), Duvet(110, -160, 560, 190, "#7FB8FF")).Sized(1.45f).At(0, 60),
                    Pic("💤", 130, 260, 300)))));
        return scene;
    }

    // Each record is sung where it was won, and the last verse belongs to the night.
    public Node V5() => Song("mouse",
        ("The fastest of all? Oh no, not me!",
            View(Place.Desert, Mood.Evening, 1.2f, 0, 40,
                Friend("mouse", -330, Pose.RideAHorse, 1.7f, -420, "🐌"),
                Pic("💨", 160, -190, 420).Comes(.9f),
                Friend(Cheetah, -1500, Pose.Run, 1.5f, -400).FacingRight().Moves(560, -400, .3f, .6f))),
        ("The tallest of all? Look up and see!",
            View(Place.Street, Mood.Night, 1.2f, 0, 40,
                Pic("🌙", -430, 380, 240),
                Friend(Giraffe, 230, size: 2, y: -640),
                Friend("mouse", -560, Pose.PointUp, 1.2f, -420))),
        ("The slowest of all? Wait … wait … wait …",
            View(Place.Jungle, Mood.Rain, 1.3f, 0, 40,
                Branch(2, 860, -430), Friend(Sloth, 330, size: 2, y: -430).Turns(8, .3f, 3),
                Pic("🕸️", 460, 130, 300),
                Friend("mouse", -560, Pose.Shelter, 1.4f, -430).Feels(Feeling.Bored))),
        ("You are the best, and the party's late!",
            View(Place.Jungle, Mood.Night, 1.2f, 0, 40,
                Pic("scenery/fairy lights", 0, 400, 1920).Shining(),
                Friend("fox", -380, Pose.Dance, 1.1f, -400),
                Friend("bear", 700, Pose.Dance, 1.1f, -400),
                Hanging(200, 1.5f, -330),
                Friend("mouse", -740, Pose.Drum, 1.2f, -430))));

    // From two ropes.
    static Node Hanging(float x, float size, float y) => AsOne(
        AsOne(new[] { -127, 127 }.Select(side => Cord("#8A5A3C", 12, new(x + side * size, y + 317 * size), new(x + side * size, 560)))),
        Friend(Sloth, x, size: size, y: y));

    /// <summary>
    /// Fifteen things fill the 5 by 3 places that C9_L23_V6_2 allows, and the five questions want
    /// three each, so that each thing is wanted exactly once. That matters: what is found can't be
    /// tapped again, and a question that wanted it a second time could not be finished. The answers
    /// are split at the comma and not trimmed, so a space after a comma would spoil the name.
    /// </summary>
    public Node V6()
    {
        (string Name, Sprite Picture, string Right, string Wrong)[] things =
        [
            ("snail", "🐌", "I won?", "I'm resting."), ("popcorn", "🍿", "Pop!", "Crunch, no."), ("giraffe", Giraffe, "Up here!", "Wrong floor!"),
            ("penguin", "🐧", "Fish, please!", "Brr, no."), ("cup", "🏆", "Shine!", "Not for you yet."),
            ("whale", Whale, "Splash!", "Too dry here."), ("flowers", "💐", "Achoo!", "We need water."), ("sloth", Sloth, "Yes …", "No …"),
            ("ice cream", "🍦", "Lick!", "I'm melting!"), ("cheetah", Cheetah, "Here I am!", "Too slow!"),
            ("apple", "🍎", "Crisp!", "Not me, says the worm."),
            ("elephant", Elephant, "Toot!", "Mind your toes!"),
            ("octopus", "🐙", "Eight times yes!", "Eight times no."),
            ("medal", "🏅", "Ding!", "Clink, no."), ("tortoise", Tortoise, "Coming!", "Not this year!"),
        ];
        (string Line, string Answers)[] asked =
        [
            ("Find the fastest, the tallest and the strongest!", "cheetah,giraffe,elephant"),
            ("What does the winner get?", "cup,medal,flowers"),
            ("Who was in the swimming race?", "whale,penguin,octopus"),
            ("What can we eat between two races?", "ice cream,popcorn,apple"),
            ("Three are very slow. Who comes home last?", "sloth,tortoise,snail"),
        ];
        // items and itemObjs both follow things, and the index also decides the place: UpdatePanel
        // counts five to a row, beginning with the lowest. The sloth, number 7, gets column 2 of
        // row 1. The names given here are the ones that the lists of answers must use.
        var quiz = new C9_L23_V6_2
        {
            problems = [.. asked.Select(a => Ask(a.Line, a.Answers))],
            items = [.. things.Select(t => new TapItem
            {
                _identifier = t.Name, sprites = [t.Picture],
                right_answer = t.Right, right_clip = Spoken(t.Right, t.Picture.Name),
                wrong_answer = t.Wrong, wrong_clip = Spoken(t.Wrong, t.Picture.Name),
            })],
            itemObjs = [.. things.Select(t => Thing(t.Picture, t.Name))],
        };
        // Each thing that is found meets Zarir.
        Node[] near =
        [
            .. new[]
            {
                View(Place.Garden, Mood.Day, 1.3f, FinishLine(), Friend("zarir", -600, Pose.Clap, 1.2f, -410), Pic("🐌", 0, -130, 700).Moves(200, -130, .1f, 1.5f)),
                View(Place.Party, Mood.Day, 1.3f, Friend("zarir", 0, Pose.Cheer, 1.5f, -330), Pic("🍿", 0, -230, 640).Wobbles(8, .1f)),
                View(Place.Zoo, Mood.Day, 1.3f, Friend(Giraffe, 260, size: 2.1f, y: -760), Friend("zarir", -560, Pose.UseATelescope, 1.2f, -430).Mirrored()),
                View(Place.Snow, Mood.Day, 1.3f, Friend("zarir", -460, Pose.Hold, 1.3f, -410, holds: "🐟"), Pic("🐧", 330, -60, 760).Wobbles(8, .1f)),
                View(Place.Museum, Mood.Day, 1.3f, Friend("zarir", 0, Pose.Cheer, 1, 30), Pic("🏆", 0, -130, 660)),
                View(Place.Sea, Mood.Day, 1.3f, Friend("zarir", 60, Pose.Cheer, .85f, 130).Floating(), Pic(Whale, 60, -130, 1000),
                    Oval(60, -640, 2600, 420, "#5CC4F0", "#3F9FE0"), Pic("scenery/swell", 0, -430, 1900), Pic("💦", -560, 130, 420).Comes(.1f)),
                View(Place.Meadow, Mood.Day, 1.3f, Friend("zarir", -330, Pose.Sneeze, 1.5f, -410), Pic("💐", 330, -60, 700).Moves(480, -60, .3f, .2f)),
                View(Place.Jungle, Mood.Day, 1.3f, Branch(1.8f, 760, -360), Friend(Sloth, 260, size: 1.8f, y: -360), Friend("zarir", -480, Pose.SitOnTheGround, 1.4f, -410).Feels(Feeling.Asleep)),
                View(Place.Beach, Mood.Day, 1.3f, Friend("zarir", -360, Pose.Eat, 1.4f, -410, holds: "🍦").Feels(Feeling.Yummy), Pic("🍦", 200, 0, 820)),
                View(Place.Desert, Mood.Day, 1.3f, Friend("zarir", -480, Pose.Fall, 1.3f, -330).Feels(Feeling.Surprised), Pic("💨", -60, -230, 330), Friend(Cheetah, 1500, Pose.Jump, 1.6f, -430).Moves(420, -430, .1f, .3f)),
                View(Place.Farm, Mood.Day, 1.3f, Friend("zarir", -460, Pose.Eat, 1.4f, -410, holds: "🍎").Feels(Feeling.Surprised), Pic("🍎", 260, -80, 700), Pic("🐛", 260, 290, 260).Comes(.2f)),
                View(Place.River, Mood.Day, 1.3f, Friend("zarir", -640, Pose.Ears, 1.3f, -410), Pic("elephant sprays", 330, 10, 900), Pic("🎶", -130, 330, 330).Comes(.1f)),
                View(Place.UnderSea, Mood.Day, 1.3f, Friend("zarir", -560, Pose.Clap, 1.3f, -410), Pic("🐙", 260, -80, 740), AsOne(SideBySide(8, 130).Select((x, n) => Pic("👍", 260 + x, 380, 130).Comes(.1f + n * .08f)))),
                View(Place.Theatre, Mood.Day, 1.3f, Friend("zarir", 0, Pose.Cheer, 1.8f, -410), Pic("🏅", 0, -160, 480).Wobbles(10, .1f)),
                View(Place.Hills, Mood.Day, 1.3f, Friend("zarir", 150, Pose.SitOnTheGround, 1.15f, -150).Feels(Feeling.Bored), Pic(Tortoise, 60, -130, 800)),
            }.Select(Later),
        ];
        // The views are matched by index, so near has to keep the order of things; Zip stops at
        // the shorter list, and a missing view would go unnoticed. Brings sits in "right", which
        // CorrectAnswer shows while the thing speaks and hides afterwards. It is added to the
        // model, before the part copies it.
        foreach (var (thing, page) in quiz.itemObjs.Zip(near)) thing["right"].Add(new Brings { what = page });
        // UpdatePanel uses .15 to .85 of the width and .08 to .48 of the height. In a box of 2014
        // by 1700 with its middle at 225 and 400, that is about -480 to 930 across and -314 to 366
        // upwards, with cells of 282 by 227. Move or resize the box, and Shelf has to follow.
        var grid = Scene(quiz, quiz.itemObjs);
        // Its rows lie in the lower half of its box, which is therefore higher than the stage.
        (grid.AnchorMin, grid.AnchorMax, grid.Position, grid.Size) = (new(.5f), new(.5f), new(225, 400), new(2014, 1700));
        // One constant for the text and the clip, so that what is read is also what is heard.
        const string line = "My boxes fell down, and everything is mixed up!";
        // The part takes s_obj by position: first the mess, which stays for the line and one
        // second more, then the questions. In the second, the shelf comes before the grid, so that
        // the things stand in front of its boards.
        var part = new C9_L23_V6
        {
            s_parent = new Node("screen").Fill(),
            s_obj = [Later(Mess()), Later(new Node("questions") { With = { Shelf(), grid } }.Fill())],
            txt = line,
            sound = Spoken(line, "zarir sad"),
        };
        // The views hang here beside the screen and not in the cells of the grid, and come last,
        // so that they can cover shelf and things together.
        return On(Place.Playground, Scene(part, [Friend("zarir", -790, Pose.Head, .95f), part.s_parent, .. part.s_obj, .. near]));

        // What is found looks as it did before, so that nobody sees which are left.
        static Node Thing(Sprite picture, string name)
        {
            // Two equal pictures in the same spot: the first stands still until the thing is
            // found, the second bobs in its place afterwards. The first has to be called "Image",
            // for buttonCallBack takes a thing whose "Image" is inactive as already found and
            // ignores the tap.
            var (waits, found) = (Named("Image", Pic(picture, 0, -10, 190)), Later(Pic(picture, 0, -10, 190).Bobs(0, 26, .5f, .2f)));
            // The negative size is taken off the cell that UpdatePanel gives it through the
            // anchors: 282 by 227 becomes about 260 by 207, which leaves a gap between neighbours.
            // "right" and the wrong sign must be children here, since Lacks asks for "right" and
            // "wrong".
            return Group(name, 0, 0, -22, -20,
                new Shape { Color = Color.Clear },
                Later(Group("right", 0, 0, 262, 200, new Sparkling(), new ComesAlive { Waits = waits, Does = found })),
                waits,
                found,
                WrongSign(120));
        }

        // The boards lie at -308, -81 and 146, 227 apart, which is the height of a row in the
        // grid; its rows begin at -314, -87 and 140, so each row of things stands on a board. The
        // back has its middle at 225, as the grid does.
        static Node Shelf() => AsOne([
            Flat("leg", -430, -350, 60, 130, "#8A5F3C", 12), Flat("leg", 860, -350, 60, 130, "#8A5F3C", 12),
            Flat("back", 225, 26, 1440, 700, "#F3D9B1", 24),
            .. Enumerable.Range(0, 3).Select(i => Flat("board", 225, -308 + i * 227, 1460, 26, "#A9704A", 8)),
        ]);

        // The first nine things fall one after the other, .1 seconds apart, and land on three
        // heights in turn. Number 4 starts at x = 100 above the stage, leaves at .6 and lies at
        // 80, -150 by 1.2. The last one is down after 1.6 seconds.
        Node Mess() => Group("mess", 200, 0, 0, 0,
        [
            Pic("open-box", -200, -220, 380).Turns(-70, .1f, .4f),
            Pic("📦", 330, -230, 330),
            .. things.Take(9).Select((t, i) => Pic(t.Picture, -420 + i * 130, 620, 170).Moves(-460 + i * 135, -60 - i % 3 * 90, .2f + i * .1f, .6f)),
        ]);
    }

    /// <summary>
    /// Page 0 introduces the book, and pages 1 to 6 each ask for one word; each of the six words is
    /// right exactly once. A tap counts as right when its number equals num. "then" holds what is
    /// seen once the word is there, laid over the first picture.
    /// </summary>
    public Node V7()
    {
        // Must be three lines: Introduce pairs them with three pauses, and Zip would drop a fourth
        // from the text. They share a clip and get a third of it each, plus 1, plus 1 and minus
        // 1.5 seconds. With 6 seconds they show at 0, 3 and 6, and the page ends at 6.5.
        string[] lines = ["Here's the book of winners.", "I ate a few words.", "Can you put them back?"];
        // The order sets the numbers of the words, and with them the places on the page and num.
        // An Answer that is not in here would give -1, and its question could not be solved.
        string[] choice = ["strongest", "fastest", "oldest", "slowest", "best", "tallest"];
        // The words lie before their shoes.
        static Node Record(Backdrop place, params IEnumerable<IPiece?> there) => AboveWords(place, Group("higher", 0, 30, 0, 0, there));
        // What is seen tells the word, and with it comes what happened next.
        (string Line, string Answer, Node Waits, Node Then)[] asked =
        [
            ("The cheetah is the … on land.", "fastest",
                Record(new(Place.Desert), Friend("fox", -580, Pose.Drive, 1), Pic("💨", -80, -160, 360), Friend(Cheetah, 460, Pose.Jump, 1.3f).FacingRight()),
                Record(new(Place.Desert), Friend(Cheetah, 330, Pose.Sit, 1.4f).Feels(Feeling.Worried), Friend("👮🏻", -330, Pose.Refuse, 1.1f))),
            ("The sloth is the … mammal, and he's proud of it.", "slowest",
                Record(new(Place.Forest), Limb(165, 700), Friend(Sloth, 60, size: 1.45f, y: -295), Pic("🕸️", 220, -5, 220), Pic("🐌", -430, 262, 230).Moves(480, 262, .2f, 5)),
                Record(new(Place.Forest, Mood.Night), Limb(165, 700), Friend(Sloth, 60, size: 1.45f, y: -295), Pic("🏅", 60, -65, 210), Pic("🌕", 560, 130, 260))),
            ("Nobody looks down on the giraffe. She's the …", "tallest",
                Record(new(Place.Street, Mood.Evening), Friend(Giraffe, 160, size: 1.45f), Friend("🐎", -430, size: .7f), Friend("🐐", 660, size: .6f)),
                Record(new(Place.Street, Mood.Snow), Friend(Giraffe, 160, size: 1.45f), Pic("🧣", 110, 30, 250), Pic("🧣", 130, -60, 260), Friend("grandma", -460, Pose.Cheer, .9f))),
            ("The tortoise was a baby before Grandpa's grandpa. He's the …", "oldest",
                Record(new(Place.Party), Friend("grandpa", -560, Pose.Clap, 1), Pic(Tortoise, 0, -100, 620), Pic("🎂", 600, -140, 420)),
                Record(new(Place.Party), Pic(Tortoise, -560, -170, 480), Pic("🎂", 60, -20, 680), Pic("🔥", 60, 270, 330).Bobs(0, 30, .1f), Friend("mouse", 660, Pose.Hold, 1.3f, holds: "hose", wears: "fire-helmet"))),
            ("The elephant opened the jam. He's the …", "strongest",
                Record(new(Place.Kitchen), Friend("bear", -560, Pose.SitOnTheGround, 1.15f).Feels(Feeling.Tired), Friend(Elephant, 230, size: 1.5f), Pic("jam", -170, -150, 230)).Bare(),
                Record(new(Place.Kitchen), Friend("bear", -620, Pose.Eat, .9f, holds: "🍞"), Friend(Elephant, 230, Pose.Cheer, 1.06f), Pic("scenery/fridge", 99, 212, 300).Bobs(0, 30, .1f)).Bare()),
            ("Everybody wants the cake with the star. It's the …", "best",
                Record(new(Place.Garden), Friend("fox", -360, Pose.Beg, .95f), Friend("bear", 400, Pose.Beg, .95f), Pic("🧁", -740, -230, 240), Pic("🎂", 20, -130, 440), Pic("⭐", 20, 150, 170), Pic("🍰", 780, -220, 250)),
                Record(new(Place.Garden, Mood.Evening), Friend("fox", -560, Pose.Head, .95f).Feels(Feeling.Surprised),
                    Friend("bear", 600, Pose.Head, .95f).Feels(Feeling.Surprised), Friend("mouse", 0, Pose.SitOnTheGround, 1.7f).Round(.9f).Feels(Feeling.Yummy),
                    Pic("⭐", 0, 350, 170))),
        ];
        // Two of each, as Reply picks by page: the first clip for pages 1, 4 and 6, the second for
        // 2, 3 and 5. Another page gets no reply at all until that table knows it.
        string[] right = ["Mmm, yes!", "The book says thank you."], wrong = ["That one tastes strange.", "No, I ate a different one."];
        // The book is moved 190 to the right to make room for the mouse, and is 1700 wide; the
        // positions of the words on each page are worked out from these two numbers.
        var part = new C9_L23_V7
        {
            s_parent = Group("book", 190, 0, 1700, 1080),
            m_words = choice,
            right_sound = Spoken(right),
            wrong_sound = Spoken(wrong),
            m_Btn = Later(C9_L22.WordChoice("txt")),
        };
        // "seen" and the sentence's box are set back by 190, which undoes the shift of the book,
        // so that they sit in the middle of the stage. The six places repeat the sum in Across:
        // the middle of word i is .095 + .8 * (i + .5) / 6 of the width, so the first lies at
        // about -575 and the last at 558. If Across, the width or the number of words changes,
        // this line has to change too.
        part.data =
        [
            new()
            {
                // The opening has no num, for nothing is asked on it; its lines go into a single
                // clip, which Introduce divides.
                s_obj = Later(Group("opening", 0, 0, 0, 0,
                    Pic("📖", -60, -20, 660),
                    Pic("crumbs", 60, -270, 330),
                    Pic("🕳️", -190, 60, 130),
                    Pic("🕳️", 80, 20, 130))),
                txt = lines,
                sound = [Spoken(string.Join(' ', lines))],
            },
            .. asked.Select(a => new C9_L23_V7_data
            {
                s_obj = Later(AsOne(
                    Group("seen", -190, 0, World.Width, World.Height, a.Waits, Later(new Node("then") { With = { new WaitsForWord(), a.Then } }.Fill())),
                    // Here the words will come.
                    AsOne(Enumerable.Range(0, 6).Select(i => Flat("place", (.095f + .8f * (i + .5f) / 6 - .5f) * 1700, -280, 212, 100, "#FFFDF5", 34).With(Text(choice[i], 42, 0, 0, 210, 90, "#4A5268", weight: 800)))),
                    Box(-190, -430, 1500, 112, 40, "#FFFDF5", "#FFF0D2"),
                    // It ends before the player's buttons.
                    Text(a.Line, OneSize([a.Line], 1280, 62), -280, -430, 1290, weight: 800).With(new WaitsForWord()))),
                // The sentence is written there already.
                txt = [""],
                sound = [Spoken(a.Line)],
                num = Array.IndexOf(choice, a.Answer),
            }),
        ];
        // The button and the pages are hidden models and have to be in the scene with the part.
        // The mouse comes first, and so stays behind the book.
        return On(Place.Museum, Scene(part, [Friend("mouse", -770, Pose.Eat, 1.35f), part.s_parent, part.m_Btn, .. part.data.Select(d => d.s_obj)]));
    }

    /// <summary>
    /// Square brackets mark the words that are to be typed; the rest of the sentence is given. Five
    /// sentences have one gap and three have two, as in "strong, [stronger], the [strongest]", the
    /// only one that asks for a comparative. Several of the pieces within Then start outside the
    /// picture, such as the fox at -1200 or the bus at 900, and need their Moves to come into view.
    /// </summary>
    public Node V9() => TypedScenes.Of(new C9_L23_V9(), new C_Btn_Sel_C9_L23_V9(), Place.Jungle, Grows.Cake, "Type the words that are missing!",
        ("big, bigger, the [biggest]",
            Page(Place.Zoo, Pic("🐈", -640, -240, 300), Pic("🐅", -200, -140, 520), Pic(Elephant, 480, 0, 900), TypedScenes.Then(Pic("🐦", 560, 430, 260).Comes(.1f), Pic("💦", -60, 300, 330).Comes(.4f)))),
        ("good, better, the [best]",
            Page(Place.Kitchen, Pic("🧁", -600, -200, 320), Pic("🍰", -120, -160, 440), Pic("🎂", 480, -60, 680), TypedScenes.Then(Friend("mouse", 480, Pose.Cheer, .9f, 130).Comes(.1f))).Bare()),
        ("bad, worse, the [worst]",
            Page(Place.Bedroom, Pic("👟", -600, -230, 320), Pic("old-boot", -60, -190, 430), Pic("🗑️", 520, -100, 620),
                TypedScenes.Then(new[] { 330, 540, 740 }.Select((x, i) => Pic("🪰", x, 330 + i % 2 * 70, 190).Comes(.1f + i * .2f).Wobbles(30, .8f))))),
        ("The [fastest] animal on [land]",
            Page(Place.Desert, Pic(Cheetah, 0, -60, 900), TypedScenes.Then(Friend("fox", -1200, Pose.Run, 1).Moves(-620, Ground, .1f, .8f), Pic("💨", 620, -60, 420).Comes(.2f)))),
        ("Nobody is taller than the giraffe. She's the [tallest].",
            Page(Place.Zoo, Pic(Giraffe, 120, -60, 900), Friend("mouse", -560, Pose.PointUp, 1.1f), TypedScenes.Then(Pic("🌦️", 480, 330, 420).Comes(.1f), Pic("🐦", -160, 330, 260).Comes(.4f)))),
        ("The [slowest] mammal of [all]",
            Page(Place.Forest, Limb(330, 520), Pic(Sloth, 0, 20, 860), TypedScenes.Then(Pic("🐌", -1100, -270, 420).Moves(900, -270, .1f, 2.4f), Pic("🏅", 100, -60, 260).Comes(.3f)))),
        ("Nobody is older than the tortoise. He's the [oldest].",
            Page(Place.Garden, Pic(Tortoise, -60, -100, 860), TypedScenes.Then(Pic("🎂", 130, 700, 330).Moves(30, 150, .1f, .5f)))),
        ("strong, [stronger], the [strongest]",
            Page(Place.Farm, Pic("🐎", -520, -150, 560), Pic(Elephant, 300, -160, 640), TypedScenes.Then(Pic("🚌", 300, 900, 460).Moves(330, 175, .1f, .5f)))));
}
