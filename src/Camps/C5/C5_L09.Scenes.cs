/*
 * Builds a beach lesson as eight activity screens, V1 to V8, each described as a tree of placed
 * and timed figures. Paint registers two drawings by name when the module loads, and the V methods
 * then ask for them by name beside emoji and other sprites. V1 to V3 tell stories with figures
 * placed by hand; V4 and V6 run on the shared word list, whose order matters, while V5, V7 and V8
 * bring their own items. Nothing is remembered between calls, so timing and position live wholly
 * in the numbers given to the figures.
 */
using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>A big sandcastle, a bigger wave, and what it leaves behind.</summary>
public sealed class C5_L09 : Lesson
{
    public override (string Title, string Emoji) Cover => ("A day at the beach", "🏖️");

    /// <summary>
    /// Eight places stand against the eight V methods in order: the first, second and fifth agree
    /// with the places that V1, V2 and V5 name themselves. Adding or dropping an entry shifts those
    /// after it, so keep the two in step.
    /// </summary>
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

    /// <summary>
    /// The hosts aren't the whole cast: rabbit and bear play V3, and a crab speaks in V1.
    /// </summary>
    public override string[] Hosts => ["pip", "mouse", "fox", "panda"];

    /// <summary>
    /// Paint registers the drawing under this name and the scenes look it up through the same
    /// constant, so a new name carries through, even into V3's scripts. The taught word is a
    /// different string, plain "wave".
    /// </summary>
    const string Wave = "curling wave";

#pragma warning disable CA2255
    /// <summary>
    /// The runtime calls this by itself before other code in the module is first used, so both
    /// sprites are registered before a scene can ask for them. It must stay static, without
    /// parameters or result. The warning is silenced for the attribute alone.
    /// </summary>
    [ModuleInitializer]
#pragma warning restore CA2255
    internal static void Paint()
    {
        // The closed path is the body, and the strokes and foam must follow it to lie on top. Path
        // text counts y downwards while shapes count it upwards: the flat foot at 240 in the path
        // is where the last four ovals lie, at about -240.
        Sprite.Paint(Wave, 512, () => Group("", 0, 0, 600, 600,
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
            Oval(210, -236, 130, 64, Color.White, "#DDF4FF")));
        // Order is depth: the disc covers the inner ends of the arms, and the eyes and mouth must
        // follow the disc or be hidden. The first Select makes five identical pieces and ignores
        // its index; the second hands piece and index to Arm, which turns them apart.
        Sprite.Paint("starfish", 512, () => Group("", 0, 0, 600, 600,
        [
            .. Enumerable.Range(0, 5).Select(i => Box(0, 115, 130, 280, 65, "#FF9A5C", "#F0703A")).Select(Arm),
            Oval(0, 0, 190, 190, "#FF9A5C", "#F88448"),
            .. Enumerable.Range(0, 5).Select(i => Oval(0, 130, 34, 34, "#FFD2B0")).Select(Arm),
            Oval(-34, 12, 30, 38, Color.Ink),
            Oval(34, 12, 30, 38, Color.Ink),
            Stroke("M -28 28 Q 0 56 28 28", 10, "#7A2B22"),
        ]));

        // The piece sits off centre, at y 115 or 130, in a group at 0, 0, so turning the group
        // swings it round the middle. Five steps of 72 fill the circle: 0, 72, 144, 216 and 288
        // degrees. Another number of arms needs another step.
        static Node Arm(Node piece, int i) => Group("arm", 0, 0, 0, 0, piece).Turned(i * 72);
    }

    /// <summary>
    /// V4 uses this list as it stands, and V6 swaps in five new sentences by position, so a word
    /// added, removed or moved here needs the same change there.
    /// </summary>
    static readonly Word[] words =
    [
        new("beach", "🏖️", "The beach has warm sand.", "Where can you walk without shoes?"),
        new("wave", Wave, "The wave comes out of the sea.", "It runs to your feet and runs away."),
        new("sandcastle", "sandcastle", "We build a sandcastle.", "Two friends, one bucket and a lot of sand!"),
        new("sun cream", "sun cream", "Sun cream is good for your skin.", "Fox's nose is red. What did he forget?"),
        new("swimsuit", "🩱", "Pip swims in her swimsuit.", "Pip can't swim in her dress. What does she need?"),
    ];

    /// <summary>
    /// Adds .46 of the size to Ground so that the foot stays near the ground at any size: 190 is
    /// placed 87.4 above it, 600 is placed 276 above. This is worked out once, so a castle that
    /// grows later must be moved up too, as in V1.
    /// </summary>
    static Node Castle(float x, float size) => Figure("sandcastle", x, Ground + size * .46f, size);

    static Node Cream(float x, float y, float size, float at) => Oval(x, y, size, size * .7f, Color.White, "#E8F1FA").Comes(at);

    /// <summary>
    /// A motion ends with its start and its length. On page five the wave rolls in from .2 to 1.4,
    /// the castle leaves at 1.3 under its cover, and the wave draws back from 1.8 to 3.4, with the
    /// shell showing from 2.2. That page opens with castle and wave where page four left them, the
    /// wave at 820, -60. On page three the castle grows and rises over the same span, which keeps
    /// its foot down.
    /// </summary>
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

    /// <summary>
    /// Each line ends with the spot to look at, so moving a figure means moving its line's numbers
    /// too. The swimsuit hangs at 0, 30 in a group at 760, -70, which gives the 760, -40 below. The
    /// last number is the closeness, from 2.1 for the beach, 420 wide, to 2.7 for the sun cream,
    /// 190 wide.
    /// </summary>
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

    /// <summary>
    /// Stage directions are plain text, so the compiler won't catch a misspelt name or pose. The
    /// wave grows from .5 to 2 over the first six lines, staying near 800 until it jumps to 400,
    /// and is sent off to -1500 once the bear is wet.
    /// </summary>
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

    /// <summary>
    /// TapAndSee is passed as a function, so the cards are built only when StagedIn calls it.
    /// </summary>
    public Node V4() => StagedIn(Staging.Picnic, () => TapAndSee(words, Then.TurnsOver));

    /// <summary>
    /// The shell isn't in the word list, so these items are written out here, with the unused
    /// sentence left empty. The wide oval of sand is laid under them and reaches from y -690 to 30.
    /// </summary>
    public Node V5() => FindAll(
    [
        new("sandcastle", "sandcastle", "", "Let's build sandcastles! Find them all."),
        new("shell", "🐚", "", "Pip has one shell. Find all the shells."),
        new("swimsuit", "🩱", "", "Let's go swimming! Find all the swimsuits."),
        new("sun cream", "sun cream", "", "It's hot! Find all the sun cream."),
    ], Place.Beach, onTheGround: true)
        .Lying(Oval(0, -330, 2700, 720, "#FFEFC8", "#F3D08C"));

    /// <summary>
    /// Sentences are matched to the words by position: the bigger door belongs to the sandcastle,
    /// third in both lists.
    /// </summary>
    public Node V6() => NameThem(words.Retold(
        "Ouch! The sand is hot today.",
        "Jump, or your feet get wet!",
        "Mouse needs a bigger door.",
        "A little on your ears, too, Rabbit.",
        "It's pink, and it's Pip's."), tells: true);

    public Node V7() => Spell(new("shell", "🐚", "", ""), "a");

    /// <summary>
    /// Clues name their answer by the first string of a pair, not by its picture, so it is "wave"
    /// and not the sprite's name. Ten clues share eight cards: four words are asked twice, shell
    /// and crab once, and umbrella and bucket are there only as wrong choices.
    /// </summary>
    public Node V8() => ClosingCards(Staging.WashingLine, Grows.Sandcastle,
        [
            ("wave", Wave), ("sandcastle", "sandcastle"), ("umbrella", "⛱️"), ("swimsuit", "🩱"),
            ("shell", "🐚"), ("sun cream", "sun cream"), ("bucket", "🪣"), ("crab", "🦀"),
        ],
        ("It has towers, and it's made of sand.", "sandcastle"),
        ("It's in a bottle, and it goes on your nose.", "sun cream"),
        ("Pip is in the sea. What is she wearing?", "swimsuit"),
        ("Whoosh! It wants to kiss your feet.", "wave"),
        ("Pip has a shell. Can you hear the sea?", "shell"),
        ("It comes, takes our castle, and goes.", "wave"),
        ("Snip, snap! Who walks sideways?", "crab"),
        ("Let's build one for Mouse! She is the queen.", "sandcastle"),
        ("First rub it in, and then play in the sun.", "sun cream"),
        ("It's wet after swimming. Hang it up!", "swimsuit"));
}
