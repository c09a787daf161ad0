/*
 * Holds the data of the lesson about the lost chick, the small helpers its scenes share, and three
 * of its activities: the picture story V1, the comparisons V2 and the hide-and-seek V6. The
 * constants and helpers are used by the other activities of the class too, so a change to one
 * shows in many pictures. V6 is the only one here that works in steps: it prepares a part, builds
 * the river around it, and then puts the part's own nodes into the river.
 */
namespace Kestova.Camps;

/// <summary>A chick comes out of its egg, and there is no mum.</summary>
public sealed partial class C3_L03 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Where's my mum?", "🐣");

    /// <summary>
    /// Eight places stand beside eight hosts, so an entry added to one array needs its partner in
    /// the other.
    /// </summary>
    public override Place[] Places => [Place.Farm, Place.Meadow, Place.Farm, Place.Garden, Place.Forest, Place.Hills, Place.Farm, Place.Meadow];

    /// <summary>
    /// The position counts: Bear is seventh and leads V7, Grandma is eighth and asks in V8.
    /// </summary>
    public override string[] Hosts => ["pip", "mum", "pip", "owl", "mouse", "fox", "bear", "grandma"];

    /// <summary>
    /// These are pictures, while the constants in small letters further down are names. Lamb and
    /// lamb differ only in the first letter: Lamb is the sheep's picture, which also serves for the
    /// grown mother, and lamb is the word.
    /// </summary>
    const string Nest = "🪺", TheChick = "🐥", Lamb = "🐑";

    /// <summary>
    /// Calf, kitten and puppy have faces here that differ from the grown 🐄, 🐈 and 🐕. Scenes that
    /// need a young one in a pose therefore draw the grown animal in a small size.
    /// </summary>
    public override Word[] Words =>
    [
        new("nest", Nest),
        new("chick", TheChick),
        new("lamb", Lamb),
        new("calf", "🐮"),
        new("kitten", "🐱"),
        new("puppy", "🐶"),
    ];

    public override Phrase[] Phrases => ["Where is my mum?", ("Here she is!", "🐔"), "I can see a nest."];

    public override Phrase[] Tale => ["A chick comes out of its egg, and there is no mum.", "Is it the cow?", "Is it the cat?", "Cluck, cluck, here she comes!"];

    /// <summary>
    /// They serve both as the word to be answered and as the name of a picture, as in Pic(calf,
    /// ...), so they must be spelled exactly as in Words.
    /// </summary>
    const string calf = "calf", kitten = "kitten", puppy = "puppy", lamb = "lamb";



    // No, it's somebody else: the head is shaken.
    static Node SaysNo(Node who, float at) => who.Turns(5, at, .25f).Turns(-5, at + .25f, .3f).Turns(5, at + .55f, .3f).Turns(0, at + .85f, .25f);

    /// <summary>
    /// Without a y she stands on Ground. Views that come nearer or set her on something give their
    /// own, like 225 on the hen's back in V2.
    /// </summary>
    static Node Chick(float x, Pose does, float size, float y = Ground) => Friend(TheChick, x, does, size, y);

    // She looks for it, too, and passes by far away.
    static Node MumFarAway(float x, float y) => Friend("🐔", x, Pose.Stand, .55f, y - 80).FacingRight().Floating().Moves(x + 150, y - 80, .3f, 4);

    /// <summary>
    /// Mostly listed after a figure, so that the tufts cover its feet.
    /// </summary>
    static Node Grass(float x, float y, float width) => Pic("tufts", x, y, width);

    /// <summary>
    /// Five groups of two pages, and each page has a speaker, a line and a picture. The egg is gone
    /// at 1.2, the moment the hatched chick comes and the pop sounds, so these three times change
    /// together. The Speaks calls at the end lend voices to animals, and each must name its speaker
    /// just as the pages do. The hen needs none, because her line is given to "grandma" directly.
    /// </summary>
    public Node V1() => PictureForEachLine.Story(
        [
            (TheChick, "Knock, knock! Hello! Here I am!", View(Place.Farm, 1.6f, -300, 0,
                Pic("hay", 0, -190, 1150),
                Pic("🥚", 0, 0, 520).Wobbles(12, .3f).Leaves(1.2f),
                Pic("🐣", 0, 20, 620).Floating().Comes(1.2f).Sounds("fx:pop", 1.2f),
                Friend("🐌", 680, Pose.Stand, .9f, -330).Feels(Feeling.Surprised))),
            (TheChick, "Oh! Where is my mum?", Page(Place.Farm,
                MumFarAway(180, -130),
                Chick(-330, Pose.Think, 1.2f).Feels(Feeling.Worried),
                Grass(-330, -345, 620),
                Near("wildflowers", 780, -390, 900))),
        ],
        [
            (TheChick, "Are you my mum?", View(Place.Meadow, 1.5f, 300, 60,
                Friend("🐄", 360, Pose.Stand, 2.2f, -760).Looks(-8, 8),
                Chick(-480, Pose.Wave, .8f),
                Grass(-480, -345, 560))),
            ("🐄", "Moo! No, I'm a cow. My baby is a calf.", View(Place.Meadow, 1.2f, -100, 40,
                MumFarAway(-330, -60),
                Friend("🐄", 460, Pose.Sit, 1.45f, -370),
                Pic(calf, -20, -180, 380),
                Chick(-560, Pose.Think, 1).Feels(Feeling.Worried),
                Grass(-560, -345, 560))),
        ],
        [
            (TheChick, "Are you my mum?", View(Place.LivingRoom, 1.5f, 300, 0,
                Friend("🐈", 330, Pose.Sit, 2.5f, -620),
                Pic("📚", -430, -230, 470).Floating(),
                Chick(-535, Pose.Wave, .8f, -70)).Bare()),
            ("🐈", "Meow! No, I'm a cat. My baby is a kitten.", View(Place.LivingRoom, 1.3f, -250, 40,
                Friend("🐈", 430, Pose.Lie, 2, -370),
                Pic(kitten, -130, -170, 420),
                Pic("🧶", -620, -240, 330),
                Chick(-620, Pose.Laugh, .7f, -165)).Bare()),
        ],
        [
            (TheChick, "Are you my mum? You are yellow, too!", View(Place.Hills, Mood.Evening, 1.6f, 100, 60,
                Friend("pip", 300, Pose.Stand, 1.7f, -620).Feels(Feeling.Surprised).Looks(-8, 4),
                Chick(-330, Pose.Cheer, 1.5f, -360))),
            ("pip", "No, little chick. I'm Pip. Listen! Who is that?", View(Place.Hills, Mood.Evening, 1.2f, -150, 0,
                Friend("🐔", 560, Pose.Stand, 1.1f, -290).Bobs(0, 50, 2).Bobs(0, 50, 3),
                Near("bush", 560, -240, 560),
                Says("Cluck, cluck!", 560, 270, 560).Comes(2),
                Friend("pip", -560, Pose.Listen, 1.2f, -400),
                Chick(-160, Pose.Think, .8f))),
        ],
        [
            ("grandma", "Cluck, cluck! Where is my little chick?", View(Place.Farm, Mood.Evening, 1.5f, -200, 60,
                Friend("🐔", 230, Pose.Stand, 2.4f, -450).FacingRight().Wobbles(5, .5f).Wobbles(5, 1.6f),
                Chick(-480, Pose.Jump, .8f),
                Grass(-480, -345, 560))),
            (TheChick, "Mum! Here I am!", View(Place.Farm, Mood.Night, 1.3f, 100, 40,
                Pic("soft light", 0, 0, 1300),
                Friend("🐔", 230, Pose.Cheer, 2.1f, -430),
                Chick(-190, Pose.Laugh, 1.05f),
                Pic("💛", -190, 200, 170).Comes(.6f),
                Grass(0, -350, 1000))),
        ]).Speaks(TheChick, with: "mouse").Speaks("🐄", with: "bear").Speaks("🐈", with: "rabbit");

    // The little ones do as their mothers do.
    public Node V2() => Story(
        ("The cow is big. Her calf is small.", View(Place.River, 1.3f, 0, 60,
            Friend("🐄", 250, Pose.Jump, 1.15f, -330),
            Friend("🐄", -480, Pose.Jump, .45f, -330))),
        // Her back is the warmest place in the snow.
        ("The sheep is big. Her lamb is small.", View(Place.Snow, 1.4f, 200, 60,
            Friend(Lamb, -60, Pose.Stand, 1.65f, -400).FacingRight(),
            Friend(Lamb, -290, Pose.Sit, .55f, 40).FacingRight(),
            Pic("snowdrift", -60, -350, 1100))),
        ("The cat is big. Her kitten is small.", View(Place.Bedroom, Mood.Night, 1.5f, -200, 0,
            Pic("soft light", 0, -60, 1500),
            Friend("🐈", -200, Pose.Sleep, 2.4f, -350).FacingRight(),
            Friend("🐈", 480, Pose.Sleep, 1, -365),
            Pic("💤", -60, 270, 230),
            Pic("💤", 560, -60, 110)).Bare()),
        ("The dog is big. Her puppy is small.", View(Place.Beach, 1.3f, 100, 40,
            Friend("🐕", 60, Pose.Laugh, 2.1f, -400),
            Friend("🐕", -130, Pose.Laugh, .75f, -410))),
        ("The hen is big. Her chick is small.", View(Place.Farm, Mood.Evening, 1.5f, -250, 60,
            Friend("🐔", -260, Pose.Sit, 2.2f, -430),
            Chick(-275, Pose.Cheer, .42f, 225),
            Grass(-260, -350, 1100))),
        ("I can see a nest. There are little birds in it.", View(Place.Forest, 1.4f, 200, -160,
            Near("crown", 0, 60, 2100),
            Pic(Nest, 0, -130, 820).Floating(),
            Group("in the nest", 0, 90, 460, 420, new Mask { Radius = 90 },
                Pic("🐦", -95, -90, 230).Bobs(0, 50, 1.5f),
                Pic("🐦", 95, -90, 230).Bobs(0, 50, 1.9f)),
            Friend("🐦", 1200, Pose.Fly, .7f, 200).Moves(660, 80, .3f, 1.2f))));

    // Their mothers call one after the other, and each asks for her own.
    static readonly (string Mother, Sprite Picture, string Line, string Baby)[] mothers =
    [
        ("sheep", Lamb, "Baa! Where is my lamb?", lamb),
        ("dog", "🐕", "Woof! Where is my puppy?", puppy),
        ("hen", "🐔", "Cluck! Where is my chick?", "chick"),
        ("cow", "🐄", "Moo! Where is my calf?", calf),
        ("cat", "🐈", "Meow! Where is my kitten?", kitten),
    ];

    // They play hide-and-seek by the river until it gets late.
    public Node V6()
    {
        // The mothers on the left belong to the part, those on the right are the table of this
        // class. Each mother gets a group of her own, wrapped in Later, and the part keeps hold of
        // the very nodes that are added to the river below. Comes lets her walk from -1400 to -620
        // between .1 and 1.1.
        var part = new C3_L03_V6
        {
            mothers = [.. mothers.Select(m => Later(Group("mother", 0, 0, 0, 0, Comes(m.Mother, m.Picture))))],
            meeting = Later(Group("meeting", 0, 0, 0, 0, new ComesNear { Zoom = 1.4f })),
        };
        // Seven animals hide, but only five are asked for: frog and rabbit have no mother in the
        // table and can only be wrong. Each has a line for being right and one for being wrong.
        // Placed finds them by name, so a new animal needs an entry in both lists.
        var river = By(part, () => AskThem(Place.River,
        [
            ("calf", calf, "Moo! Here I am, Mum!", "No! I'm a calf. Moo!"),
            ("kitten", kitten, "Meow! Here I am, Mum!", "No! I'm a kitten. Meow!"),
            ("lamb", lamb, "Baa! Here I am, Mum!", "No! I'm a lamb. Baa!"),
            ("puppy", puppy, "Woof! Here I am, Mum!", "No! I'm a puppy. Woof!"),
            ("chick", PictureOf("chick"), "Cheep! Here I am, Mum!", "No! I'm a chick. Cheep!"),
            ("frog", "🐸", "Hello!", "No! I'm a frog. Croak!"),
            ("rabbit", "🐇", "Hello!", "No! I'm a rabbit. Hop, hop!"),
        ])).Placed(
            ("calf", 110, -190, 330),
            ("kitten", 250, 225, 270),
            ("lamb", -130, -35, 250),
            ("puppy", 610, -225, 300),
            ("chick", 600, 235, 200),
            ("frog", 350, -45, 200),
            ("rabbit", -430, -230, 300));
        // Made from the same table in the same order as part.mothers, so problem i is the question
        // of mother i: 0 is the sheep, who asks for her lamb. Sorting or filtering only one of
        // them would give the questions to the wrong mothers.
        part.problems = [.. mothers.Select(m => m.Mother.Asks(m.Line, m.Baby))];
        // The ground on which all lie. The y of the path grows downwards, so the branch runs at a
        // height of 40 to 95 from the oak to the left. Kitten and chick, at 225 and 235, are
        // placed above it, and the nest at 600, 130 is right under the chick.
        river.Lying(AsOne(
            Landscape(new(Place.River, Mood.Evening), 1.3f, -100, 60),
            Near("oak", 900, 260, 1500),
            Stroke("M 960 -40 Q 600 -70 130 -95", 60, "#9A6A4C", "#6E4434"),
            Pic(Nest, 600, 130, 270)));
        // Added after the animals, so the grass lies in front of the puppy at 610.
        river.Add(Grass(610, -360, 560));
        // The part's meeting node goes in here, with its ComesNear. Its place lies between the
        // mothers, who stop at -620, and the middle of the picture.
        river.Add(Group("meeting place", -330, -120, 0, 0, part.meeting));
        // All five are added at once, in the order of the table.
        foreach (var mother in part.mothers) river.Add(mother);
        return river;

        // The cow's head is so high that she has to be smaller to be seen from near.
        static Node Comes(string name, Sprite picture) => Friend(picture.Name, -1400, Pose.Stand, name == "cow" ? 1.35f : 1.7f, -470).FacingRight().Moves(-620, -470, .1f, 1);
    }
}
