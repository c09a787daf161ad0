/*
 * Builds a lesson about superlatives out of scene nodes, in four activities: V1 tells a picture
 * story, V2 lets animals speak about their homes, V3 asks for missing words, and V4 is a quiz
 * about finding the record among three things. Paint runs when the assembly loads and registers
 * five drawings under constant names, which Words and V1 then use as pictures. The texts in Words
 * tie the activities together: V3 gives its answers in the same strings, and V4 names its tappable
 * spots after them. Small helpers such as Mountain, River and Crack draw for both Paint and V4.
 * Scene positions have y growing upward, while the path strings have y growing downward.
 */
namespace Kestova.Camps;

/// <summary>Bear visits all records of the Earth. Wherever he arrives, Snail is there already.</summary>
public sealed partial class C9_L22 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The Earth's records", "🏔️");

    public override Place[] Places =>
    [
        Place.Library,
        Place.Mountains,
        Place.Classroom,
        Place.Space,
        Place.Theatre,
        Place.ShipDeck,
        Place.Kitchen,
        Place.Hills,
        Place.Mountains,
    ];

    /// <summary>
    /// Nine names, as many as Places has entries, so adding to or dropping from one list alone
    /// leaves the two uneven.
    /// </summary>
    public override string[] Hosts => ["bear", "owl", "rabbit", "robot", "zarir", "bear", "rabbit", "bear", "fox"];

    /// <summary>
    /// The first text of each word is also used as a key: V4 looks for a spot of exactly this name,
    /// and V3 repeats it as an answer, so a change of wording must be made in all three. The order
    /// counts too. V4 takes the last word, "the Earth", first and the other five after it, and its
    /// groups of three are laid out to match.
    /// </summary>
    public override Word[] Words =>
    [
        new("the highest", Highest, Question: "Three mountains. From the top of this one you can look down on the other two."),
        new("the longest", Longest, Question: "Three rivers, and this one needs the biggest map."),
        new("the deepest", Deepest, Question: "Three divers, and this one can't see any light."),
        new("the coldest", Coldest, Question: "Three thermometers, and this one needs a scarf."),
        new("the driest", Driest, Question: "Three fields, and this one is dreaming of rain."),
        new("the Earth", Earth, Question: "It has one moon, a lot of water, and your bed."),
    ];

    public override Phrase[] Phrases => ["Which mountain is the highest?", ("Everest is the highest mountain.", "🏔️")];

    public override Phrase[] Tale =>
    [
        "Bear looks for the highest mountain, the deepest ocean and the longest river.",
        "He finds the longest queue, at the ice-cream shop.",
    ];

    /// <summary>
    /// The first five are names under which Paint registers a drawing, so they only have to be
    /// distinct and used unchanged by whoever shows the picture. Earth is different: it is an emoji
    /// that serves as a picture by itself, and so Paint has no entry for it.
    /// </summary>
    const string
        Highest = "highest of three mountains",
        Longest = "longest of three rivers",
        Deepest = "deepest of three holes",
        Coldest = "coldest of three thermometers",
        Driest = "driest of three fields",
        Earth = "🌏";

#pragma warning disable CA2255
    /// <summary>
    /// The runtime calls this once, before other code of the module is used, so the drawings are
    /// registered before any lesson asks for them by name. It has to stay static, without
    /// parameters or result, and at least internal. The suppressed warning is the one that advises
    /// against module initializers in libraries.
    /// </summary>
    [ModuleInitializer]
#pragma warning restore CA2255
    internal static void Paint()
    {
        // The red flag marks the answer in all five drawings. Here the summits are at -50, 30 and
        // 190, since every Mountain has its foot at -250, and the clouds at about 0 leave only the
        // tallest one clearly above them. It comes last of the three so that it stands in front of
        // its neighbours.
        Sprite.Paint(Highest, 512, () => Group("", 0, 0, 600, 600,
            Flat("sky", 0, 0, 590, 590, "#CBEBFF", 60),
            Mountain(-190, 200),
            Mountain(200, 280),
            Mountain(10, 440),
            Pic("☁️", -130, 10, 290), Pic("☁️", 170, -20, 310),
            Pic("🚩", 30, 215, 130)));
        // The rivers share their left edge at -270, so their lengths of 150, 280 and 520 can be
        // compared at a glance. The longest ends at 250, and the flag at 235 stands just above
        // that end.
        Sprite.Paint(Longest, 512, () => Group("", 0, 0, 600, 600,
            Flat("grass", 0, 0, 590, 590, "#A6DC86", 60),
            River(160, 150),
            River(0, 280),
            River(-170, 520),
            Pic("🚩", 235, -110, 140)));
        // The sea's lower edge is at 115 and each hole begins at 150, so they overlap and the
        // water looks joined. The holes end at 20, -90 and -250. Each diver is placed 50 to 60
        // above the bottom of his own hole, so a new depth needs a new diver position as well.
        Sprite.Paint(Deepest, 512, () => Group("", 0, 0, 600, 600,
            Flat("ground", 0, 0, 590, 590, "#C9996B", 60).Earthen(),
            Flat("sea", 0, 205, 590, 180, "#5CC4F0", 60),
            Hole(-190, 130),
            Hole(0, 240),
            Hole(190, 400),
            // A diver looks out of each.
            Pic("🤿", -190, 70, 130).Floating(), Pic("🤿", 0, -35, 130).Floating(), Pic("🤿", 190, -190, 130).Floating(),
            Pic("🚩", 205, 225, 130)));
        // The thermometers differ only in their degrees, 30, 12 and -20, and have the same height
        // and level, so the reading is the one thing to compare. Scarf, snowflake and flag gather
        // around the last.
        Sprite.Paint(Coldest, 512, () => Group("", 0, 0, 600, 600,
            Flat("wall", 0, 0, 590, 590, "#E8F4FF", 60),
            Thermometer(30, -190, 0, 480),
            Thermometer(12, 0, 0, 480),
            Thermometer(-20, 190, 0, 480),
            Pic("🧣", 190, -30, 170).Floating(), Pic("❄️", 95, -200, 120),
            Pic("🚩", 235, 200, 140)));
        // Three bands of 180 lie 200 apart, which leaves a gap of 20 between them. Their plants
        // get fewer and smaller from the top down, until the lowest has only cracks. Its third
        // place, at 205, belongs to the flag.
        Sprite.Paint(Driest, 512, () => Group("", 0, 0, 600, 600,
            Flat("wet", 0, 200, 590, 180, "#7CCB6A", 50),
            Flat("green", 0, 0, 590, 180, "#C6D36A", 50),
            Flat("dry", 0, -200, 590, 180, "#E9C48C", 50),
            Pic("🌳", -170, 220, 190),
            Pic("🌷", 20, 200, 130),
            Pic("💧", 190, 210, 110),
            Pic("🌱", -120, 10, 130),
            Pic("🌾", 110, 10, 140),
            Crack(-170),
            Crack(10),
            Pic("🚩", 205, -170, 140)));
    }

    /// <summary>
    /// The centre is raised by half the height, so every mountain stands on -250 whatever its size:
    /// a height of 440 gives a centre of -30 and a top of 190. The picture is drawn a little larger
    /// than its box and shifted up slightly.
    /// </summary>
    static Node Mountain(float x, float height) => Group("mountain", x, -250 + height / 2, height * 1.2f, height, Pic("🏔️", 0, height * .02f, height * 1.22f));

    // Sand lies along its water.
    static Node River(float y, float length)
    {
        // One point every 12 units, with a sine wave of 26 up and down; a full wave takes about 15
        // points, or 180 units. The cast drops the remainder, so a length of 150 gives 13 points
        // from -75 to 69 and the last one falls a little short of the full length.
        Vector2[] bends = [.. Enumerable.Range(0, (int)(length / 12) + 1).Select(i => new Vector2(-length / 2 + i * 12, MathF.Sin(i * .42f) * 26))];
        // The same bends are drawn three times, from wide to narrow, because later cords lie on
        // top: sand, then water, then a light streak. Reversing the order would hide the narrow
        // ones. Half the length is added to -270 to keep the left end fixed.
        return Group("river", -270 + length / 2, y, length, 70, Cord("#F3E2AE", 60, bends), Cord("#3F9FE8", 40, bends), Cord("#7CC8F7", 12, bends));
    }

    // The top of the Earth, and the clouds are far below it.
    static Node Summit(float x, float y, float size = 1700) => AsOne(
    [
        Box(0, 0, 2100, 1200, 0, "#6DB9F2", "#E4F5FF"),
        Pic("🏔️", -760, -330, 420), Pic("🏔️", 800, -350, 360),
        Pic("🏔️", x + size * .3f, y - size * .25f, size * .5f), Pic("🏔️", x + size * .075f, y - size * .333f, size),
        .. SideBySide(6, 400).Select((at, i) => Pic("☁️", at, -470 - i % 2 * 40, 620)),
    ]);

    /// <summary>
    /// The upper edge stays at 150 and only the bottom moves: a depth of 400 puts the centre at -50
    /// and the bottom at -250.
    /// </summary>
    static Node Hole(float x, float deep) => Flat("hole", x, 150 - deep / 2, 120, deep, "#2F7FC4", 50);

    /// <summary>
    /// The points are relative to the centre of the crack. The line comes back to (-10, 20) on its
    /// way, which makes a single stroke look branched. It is not touchable, so it takes no taps
    /// from what lies under it.
    /// </summary>
    static Node Crack(float x) => Group("crack", x, -200, 140, 150, new Line
    {
        Points = [new(-50, 60), new(-10, 20), new(-40, -20), new(10, -60), new(-10, 20), new(50, 40)],
        Thickness = 9,
        Color = "#A9784A",
        Touchable = false,
    });

    /// <summary>A tap with a long icicle.</summary>
    static Node Frozen(float x, float y, float size) => AsOne(Box(x - size * .36f, (y - 400) / 2 - 20, size * .13f, y + 400, 16, "#B4C2D6", "#7D8DA8"),
        Pic("tap", x, y, size), Box(x - size * .06f, y + size * .33f, size * .46f, size * .15f, size * .07f, "#D3DCE9", "#93A3BE"),
        ShapeOf("triangle", x + size * .29f, y - size * .33f, size * .34f, "#BFE9FF").Turned(180));

    /// <summary>
    /// Mind the order of the numbers: Friend takes the size before y, while this helper takes y
    /// before the size. The mask has no place or size of its own here, because it is attached to
    /// the friend.
    /// </summary>
    static Node Diver(string who, float x, float y, float size) => Friend(who, x, Pose.Fly, size, y).Behind(Pic("🤿", 0, 0, 0), .02f, .8f);


    /// <summary>
    /// Each page pairs its spoken lines with the picture shown for them, and the order of the
    /// arguments is the order of the story. Snail waits at each of the five records Bear travels
    /// to, is left out of the homecoming and the queue, and returns at its head. Her absence there
    /// keeps the surprise, so don't add her to those pages.
    /// </summary>
    public Node V1() => Story(
        ([("bear", "A book of records! I want to see them all.")],
            Page(Place.Library,
                Friend("bear", -260, Pose.Read, 1.25f),
                Friend("owl", 480, Pose.Hold, 1.15f, holds: "🏆"))),
        ([("bear", "Which mountain is the highest?"), ("owl", "Everest, in Asia. Take a scarf!")],
            Page(Place.Library,
                Friend("bear", -480, Pose.Point, 1.15f),
                Pic(Highest, 60, 60, 560),
                Friend("owl", 620, Pose.Hold, 1.15f, holds: "🧣"))),
        ([("bear tired", "I'm on the highest mountain on Earth! Can anybody hear me?"), ("snail friendly", "Yes, Bear. Don't shout!")],
            View(Place.Mountains, Mood.Snow, 1.35f, 0, -60,
                Summit(-160, -20),
                Friend("bear", -160, Pose.Shout, .95f, -45),
                Snail(285, -190, 1, Pose.Wave))),
        ([("bear surprised", "The Pacific is the biggest ocean. It's the deepest one, too!"), ("snail happy", "Hello, Bear! Nice and dark here.")],
            View(Place.DeepSea, 1.4f, 0, 40,
                Diver("bear", -460, -300, 1.1f),
                Lantern(560, 230, 800),
                Snail(420, -330, .8f, Pose.Wave))),
        ([("bear tired", "The Nile is the longest river. Are we there yet?"), ("snail friendly", "Not yet. I can wait.")],
            View(Place.River, 1.5f, 0, 120,
                Friend("bear", 0, Pose.Row, 1.35f, -330).OnFace(Pic("false-beard", 0, 0, 0), .3f, .8f).Walks(100, .3f),
                Friend("🐊", 690, Pose.Sleep, .9f, -400),
                Snail(690, -150, .6f, Pose.Sit).Meant())),
        ([("bear worried", "Antarctica is the coldest place. My honey is a stone!"), ("snail happy", "I've got my scarf.")],
            C9_L21.Icy(Mood.Snow,
                Friend("bear", -460, Pose.Shoulders, 1.25f).Trembles(.2f).Trembles(1.5f),
                Pic("🧊", 60, -180, 400), Pic("🍯", 60, -160, 230),
                Snail(590, Ground, 1.1f, Pose.Hold, "🧣"))),
        ([("bear tired", "And this desert is one of the driest. Even my umbrella is thirsty!"), ("snail friendly", "Sit down, Bear. I've made lemonade.")],
            View(Place.Desert, 1.3f, 0, 40,
                Pic("☀️", 0, 330, 330),
                Friend("bear", -460, Pose.Hold, 1.2f, holds: "☂️").Feels(Feeling.Tired),
                Pic("⛱️", 560, -60, 640), Snail(430, -340, .9f, Pose.Drink, "lemonade"))),
        ([("bear happy", "Home again! I've been all round the world, and now I want an ice cream.")],
            Page(Place.Street,
                Pic(Earth, 420, 120, 460).Turns(30, .2f, 3),
                Friend("bear", -240, Pose.Cheer, 1.2f),
                Pic("🧳", -560, -240, 250))),
        ([("bear surprised", "What's this long line for?"), ("fox", "It's the queue for ice cream!")],
            Queue(Place.Street, "bear", "fox", "👩🏻‍🍳", "mouse", "👮🏻")),
        ([("bear worried", "Round the corner, over the bridge, up the hill …")],
            LongestQueue(Friend("bear", -720, Pose.Run, .85f, -400).Walks(-560, .2f))),
        ([("owl proud", "The longest queue on Earth! That's a new record."), ("snail happy", "And guess who is first!")],
            View(Place.Park, 1.3f, 0, 60,
            [
                .. Enumerable.Range(0, 4).Select(i => Friend(Waiting[(i + 2) % Waiting.Length], -840 + i * 190, size: .62f + i * .05f)),
                Snail(60, Ground, 1.05f, Pose.Cheer),
                Friend("owl", 560, Pose.Write, 1.25f),
            ])),
        ([("👨🏻‍🍳", "You're customer number one thousand. Here's the tallest ice cream on Earth!")],
            View(Place.Park, Mood.Evening, 1.4f, 0, 40,
            [
                // Snail has been up there for a while.
                Scoops(-190, -20, 5, 210), Snail(-190, 410, .42f, Pose.Cheer).Meant(), Friend("👨🏻‍🍳", -560, Pose.Point, 1, -400).FacingRight(), Cone(-190, -190, 230),
                Friend("bear", 260, Pose.Cheer, 1.25f, -400).Gets("🍨", 3.6f),
                Friend("mouse", 700, Pose.Cheer, 1.4f, -400).Gets("🍨", 4),
            ])));

    /// <summary>
    /// The path has y growing downward, so the negative values are the wide mouth at the top and
    /// the positive ones the rounded tip. With a width of 230 the mouth is about 126 above the
    /// given point and the tip about 195 below it. The waffle strokes are moved by the same x and y
    /// and must stay together with the shape.
    /// </summary>
    static Node Cone(float x, float y, float wide) => AsOne(
        Scenic.Cut($"M {-wide / 2} {-wide * .55f} L {wide / 2} {-wide * .55f} L {wide * .07f} {wide * .75f} Q 0 {wide * .85f} {-wide * .07f} {wide * .75f} Z", 14, "#F2BE78", "#D18F4B").At(x, y),
        Stroke($"M {-wide * .3f} {-wide * .5f} L {wide * .16f} {wide * .35f} M {wide * .05f} {-wide * .5f} L {wide * .24f} {-wide * .1f} M {wide * .3f} {-wide * .5f} L {-wide * .16f} {wide * .35f} M {-wide * .05f} {-wide * .5f} L {-wide * .24f} {-wide * .1f}", 7, "#B9793A").At(x, y));

    /// <summary>Round and soft: each one melts a little over the one below.</summary>
    static Node Scoops(float x, float y, int count, float size) => AsOne(Enumerable.Range(0, count).Select(i =>
    {
        // The colours start again when there are more scoops than entries in Balls.
        var colour = Balls[i % Balls.Length];
        // Scoops are stacked from the bottom up, each 0.44 of the size above the last though it is
        // 0.8 tall, so every one covers the top of the one below. They lean 9 to the left and 9 to
        // the right in turn. Five drips hang along the lower half, the second and fourth a little
        // lower. In the story the fifth scoop has its centre near 350, which is why Snail stands
        // at 410.
        return Group("scoop", x + i % 2 * 18 - 9, y + i * size * .44f, size, size,
            Scenic.Oval(0, size * .1f, size * .86f, size * .8f, colour.Lighter(.35f), colour.Darker(.1f)),
            AsOne(new[] { -.36f, -.2f, 0, .2f, .36f }.Select((at, drip) => Scenic.Oval(at * size, size * (drip % 2 * -.07f - .17f), size * .26f, size * .24f, colour, colour.Darker(.14f)))),
            Scenic.Oval(-size * .18f, size * .28f, size * .2f, size * .13f, "#FFFFFFB0"));
    }));

    /// <summary>
    /// Who stands in the queues. Readers take the index modulo the length, so the list may grow or
    /// shrink but must not be empty.
    /// </summary>
    static readonly string[] Waiting = ["fox", "mouse", "👮🏻", "panda", "grandma", "🐶", "rabbit", "👩🏻‍🍳", "jun"];
    static readonly Color[] Balls = ["#FFB7C9", "#FFF3D6", "#A9744B", "#B6E8A0", "#FFD23F"];

    /// <summary>
    /// Spreads people evenly from one end to the other, both ends included. LongestQueue joins five
    /// of these, 32 people in all, and raises the size from .13 on the far hill to .4 in front, so
    /// that the line seems to come nearer.
    /// </summary>
    static IEnumerable<Node> Line(Vector2 from, Vector2 to, float size, int people) => Enumerable.Range(0, people).Select(i =>
    {
        // Dividing by people - 1 puts the last one exactly on the end point. A single person would
        // mean 0 divided by 0, which is not a number, so that case is placed at the start instead.
        var at = Vector2.Lerp(from, to, people == 1 ? 0 : i / (people - 1f));
        // Adding the number of people shifts where the list begins, so queues of different length
        // start with different friends: twelve people begin with the panda, ten with the mouse.
        // After nine the faces repeat.
        return Friend(Waiting[(i + people) % Waiting.Length], at.X, size: size, y: at.Y).Meant();
    });

    // One line without a gap: round a bend, over the river and up the hill.
    static Node LongestQueue(Node bear) => View(Place.Hills, 1.35f, 0, 110,
    [
        Scenic.Oval(150, -150, 1900, 760, "#B5E39A", "#74C05E"),
        Cord("#5CC4F0", 70, new(-1000, -150), new(-300, -175), new(300, -150), new(1000, -185)),
        Cord("#F6E0AE", 64, new(-620, -320), new(300, -325), new(620, -290), new(700, -160), new(560, -40), new(-420, 0), new(-520, 80), new(-380, 140), new(230, 170)),
        Box(695, -160, 130, 130, 16, "#D9A26C", "#A9704A"),
        .. Line(new(230, 170), new(-380, 140), .13f, 12), .. Line(new(-520, 80), new(-420, 0), .17f, 2), .. Line(new(-300, -5), new(560, -40), .21f, 10), .. Line(new(690, -180), new(620, -290), .3f, 2), .. Line(new(480, -318), new(-260, -330), .4f, 6),
        bear,
    ]);

    /// <summary>
    /// Places go from left to right, 320 apart from -620, so five names end at 660. Bear thinks,
    /// and the others just stand.
    /// </summary>
    static Node Queue(Place place, params string[] who) => Page(place, who.Select((w, i) =>
        Friend(w, -620 + i * 320, w == "bear" ? Pose.Think : Pose.Stand, 1.05f).FacingRight()));

    /// <summary>
    /// Each animal speaks about its own home. The texts, the speakers and the pages are three
    /// parallel lists that are matched by position only.
    /// </summary>
    public Node V2()
    {
        // The first line is the owl's, then come three for each animal in the order of who. The
        // index arithmetic below relies on this, so the count must stay 1 + 3 × 4 = 13.
        string[] lines =
        [
            "The Earth is full of records. Let's ask the animals that live there!",
            "This is the highest mountain on Earth.", "I fly over it every spring.", "No, I don't stop for photos!",
            "This is the deepest place in the sea.", "The sun never visits us.", "So I bring my own light.",
            "I live in the longest river on Earth.", "I wanted to see the other end.", "But then it was lunchtime.",
            "We have the coldest winter.", "Antarctica is the driest continent, too!", "All our water is ice.",
        ];
        string[] who = ["🪿", "🐡", "crocodile", "🐧"];
        // One page for the owl and then one for each entry of who, in the same order.
        Node[] pages =
        [
            Page(Place.Library, Friend("owl", -260, Pose.Wave, 1.3f), Pic("globe", 380, -60, 620).Turns(14, .3f, 1.4f)),
            View(Place.Mountains, Mood.Snow, 1.5f, 0, 60,
                Summit(-330, -20),
                Snail(-330, -45, 1.2f, Pose.Wave),
                Friend("🪿", 1100, Pose.Fly, 1, -170).Moves(430, -170, .2f, 1.2f),
                Pic("📸", -60, 60, 260).Comes(4)),
            View(Place.DeepSea, 1.4f, 0, 40,
                Lantern(60, 60, 1500),
                Snail(-640, -330, .6f, Pose.Read).Comes(4)),
            View(Place.River, 1.5f, 0, 60, Friend("🐊", 60, Pose.Stand, 2, -430).Floating(), Flat("water", 0, -430, 2000, 440, "#3F9FE0C0", 0),
                Pic("🍽️", -590, -230, 330).Comes(4), Snail(-590, -170, .5f, Pose.Stand).Feels(Feeling.Scared).Comes(5)),
            C9_L21.Icy(Mood.Snow,
                Friend("🐧", 30, Pose.Stand, 1.5f, -400),
                Frozen(-560, 60, 400),
                Pic(C9_L21.RedTent, 640, -150, 560),
                Snail(640, -330, .5f, Pose.Wave).Comes(4)),
        ];
        var part = new C9_L22_V2
        {
            contentList = lines,
            clipList =
            [
                Spoken(lines[0], "owl"),
                .. who.SelectMany((w, i) => new[] { Spoken(lines[1 + 3 * i], w), Spoken($"{lines[2 + 3 * i]} {lines[3 + 3 * i]}", w) }),
            ],
        };
        return Scene(part, pages);
    }

    /// <summary>Whatever three things there are, Snail has found the record.</summary>
    public Node V3() => MissingWords.Ask(new NamedHere(), Place.Mountains,
        new("Only one mountain is above the clouds. Which one is it?", "the highest", "the longest, the deepest, the Earth", "<by=snail>Hello! Did you take the stairs?", new(Place.Mountains), found =>
        [
            Pic("🏔️", -620, -110, 420), Pic("🏔️", -60, -20, 860).Floating(), Pic("🏔️", 480, -110, 420),
            Pic("☁️", -620, 50, 430), Pic("☁️", 480, 60, 460), Pic("☁️", -60, -130, 560),
            found ? Snail(-125, 270, .5f, Pose.Wave).Meant() : null,
        ]),
        new("Giraffe is cold. Which scarf does she need?", "the longest", "the coldest, the highest, the driest", "Snail came with it. She likes the view.", new(Place.Snow), found => found
            ? [Pic("giraffe laughs", -160, 30, 950), Scarf(-60, -60, 900, "#F2647A").Turned(-8), Snail(330, -80, .62f, Pose.Cheer).Meant()]
            : [Pic("giraffe stands", -480, 30, 950), Plank(230, 330, 900, 30), Scarf(-60, 190, 250, "#5CA6F2").Turned(90), Scarf(180, 130, 380, "#8CCB6A").Turned(90), Scarf(430, -20, 680, "#F2647A").Turned(90)]),
        new("You can only see Fox's ears. Which hole is he in?", "the deepest", "the driest, the longest, the highest", "Snail was down there first.", new(Place.Garden), found =>
        [
            InHole(-720, "mouse", 90, Pose.Wave, 1.1f),
            InHole(-220, "panda", 260, Pose.Wave),
            found ? InHole(290, "fox", 130, Pose.Cheer) : InHole(290, "fox", 520, Pose.Stand),
            found ? Snail(290, 190, .5f, Pose.Hold, "💎").Meant() : null,
        ]),
        new("Penguin wants a bath. Which bath makes him happy?", "the coldest", "the driest, the Earth, the deepest", "Snail is in the bath, too. She has a scarf.", new(Place.Bathroom) { Without = Furnishing.Bath }, found =>
        [
            Pic("🛁", -520, -170, 430), Pic("blowing-cloud", -520, 130, 230),
            Pic("🛁", -60, -170, 430), Pic("🫧", -60, 110, 260),
            found ? Friend("🐧", 380, Pose.Cheer, .9f, -160) : Pic("🧊", 400, 0, 260),
            found ? Snail(560, -20, .45f, Pose.Hold, "🧣").Floating().Meant() : Pic("❄️", 400, 230, 170), Pic("🛁", 400, -170, 480),
        ]),
        new("It's raining. Bear is wet, and Fox is very wet. What about Snail?", "the driest", "the highest, the coldest, the longest", "She was at home all the time!", new(Place.Street, Mood.Rain), found =>
        [
            Friend("bear", -560, Pose.Shoulders, 1.1f), Pic("💧", -400, 180, 110), Pic("💧", -700, 60, 90),
            Friend("fox", -110, Pose.Head, 1.1f).Feels(Feeling.Sad), Pic("💧", 60, 200, 130), Pic("💧", -260, 130, 120), Pic("💧", 40, -60, 110),
            Snail(380, Ground, found ? 1.3f : 1, found ? Pose.Laugh : Pose.Stand), Pic("☂️", 400, found ? 190 : 110, 420),
        ]),
        new("From the moon it looks like a blue ball. What is it?", "the Earth", "the sun, the moon, the sea", "And who is waving there? Snail!", new(Place.Space), found => found
            ? [Pic(Earth, -60, -20, 620).Turns(20, .1f, 2), Snail(-60, 270, .6f, Pose.Wave).Meant()]
            : [Friend("bear", -480, Pose.UseATelescope, 1.2f).FacingRight(), Pic(Earth, 260, 130, 430)]));

    /// <summary>
    /// One stripe for each full 90 of length: a scarf of 900 gets ten stripes, one of 250 gets two.
    /// Each stripe is as high as the wool, a lighter shade of its colour.
    /// </summary>
    static Node Scarf(float x, float y, float length, Color colour) => Group("scarf", x, y, length, 90,
        [Flat("wool", 0, 0, length, 86, colour, 20), .. SideBySide((int)(length / 90), 90).Select(at => Flat("stripe", at, 0, 24, 86, colour.Lighter(.4f), 4))]);

    // So much of somebody is below the grass.
    static Node InHole(float x, string who, float deep, Pose pose, float size = 1) => AsOne(Pic("🕳️", x, -195, 460).Floating(),
        Group("out", x, 205, 480, 800, new Mask(), Friend(who, 0, pose, size, -400 - deep).Floating().Meant()), Pic("rim of a hole", x, -195, 460));

    /// <summary>Of three things one is a record, and it does something when it is found.</summary>
    public Node V4()
    {
        // One group for each question, starting with the Earth and then following the order of
        // Words. In each group one spot bears the text of a word, and the other two have names
        // that no word uses. The extra nodes at the end of an entry belong to its found picture,
        // and their positions are those of the page, not relative to the spot.
        Node[][] threes =
        [
            [
                Spot("the Earth", PictureOf("the Earth"), 160, 130, 360, earth => earth.Turns(360, .1f, 3), Pic("🛏️", 160, 130, 160).Comes(.5f)),
                Spot("small planet", "Mars", -290, 130, 360),
                Spot("yellow planet", "🪐", 640, 130, 400),
            ],
            [
                Peak("low mountain", -360, 340),
                Peak("other mountain", 130, 430),
                Peak("the highest", 640, 600, Friend("mouse", 590, Pose.Cheer, .55f, 245)),
            ],
            [
                Water("short river", 300, 380),
                Water("other river", 70, 720),
                Water("the longest", -190, 1260, Pic("⛵", -310, -130, 220).Moves(800, -130, .1f, 3)),
            ],
            [
                Under("upper diver", "mouse", -350, 130, .75f),
                Under("the deepest", "fox", 150, -500, .62f,
                    Pic("soft light", 430, -230, 620), Pic("🐙", 430, -230, 240)),
                Under("middle diver", "panda", 640, 0, .62f),
            ],
            [
                Degrees("the coldest", -20, 190, Pic("🧣", 110, 150, 180), Pic("🐧", 430, -230, 260).Comes(.4f)),
                Degrees("warm thermometer", 28, -290),
                Degrees("mild thermometer", 12, 670),
            ],
            [
                Field("wet field", -270, "#7CCB6A", "🌷", "💧"),
                Field("green field", 195, "#C6D36A", "🌾", "🌱"),
                Field("the driest", 660, "#E9C48C", null, null,
                    Friend("🐪", 640, Pose.Sleep, .9f, -400), Thinks("🌧️", 640, 180, 470).Comes(.1f)),
            ],
        ];
        // Cards and spots come from the same flattened list, so equal indexes mean the same thing,
        // and a card is identified by the name of its node. The last word goes first to make the
        // questions follow the groups: Earth, highest, longest, deepest, coldest, driest.
        var part = new CardQuizPart
        {
            cards = [.. threes.SelectMany(t => t).Select(t => new Card { _identifier = t.Name })],
            cardTransList = [.. threes.SelectMany(t => t)],
            problems = [.. Words.TakeLast(1).Concat(Words.SkipLast(1)).Select(w => Ask(w.Question, w.Text))],
        };
        // One page for each group, in the order of the questions. On the meadow the coast runs
        // diagonally to fit the rivers: they all start at -380 and end at 0, 340 and 880, where
        // sand or sea begins. Changing the length or height of a river means moving the coast too.
        Node[] places =
        [
            Page(Place.Space, threes[0]),
            Page(Place.Mountains, Mood.Snow, [.. threes[1], Pic("☁️", -360, 0, 400), Pic("☁️", 130, 90, 430), Pic("☁️", 640, -40, 420)]),
            Page(Place.Meadow, [Flat("grass", 0, 0, 2000, 1100, "#A6DC86", 0),
                // All come from the mountains, and find the sea.
                Scenic.Cut("M -40 -560 L 1000 -560 L 1000 560 L 930 260 L 350 -70 L 10 -300 Z", 40, "#F3E2AE"), Scenic.Cut("M 10 -560 L 1000 -560 L 1000 560 L 980 250 L 400 -75 L 60 -310 Z", 40, "#6CC4F4", "#2F8FDC"),
                Pic("🐳", 640, 320, 260), .. threes[2], Pic("🏔️", -440, 330, 260), Pic("🏔️", -470, 110, 300), Pic("🏔️", -440, -140, 280), Pic("🌳", 130, -350, 170), Pic("🏡", -160, -350, 170)]),
            Page(Place.UnderSea, [Box(0, -130, 2000, 900, 0, "#0B2A5500", "#061634F0"), .. threes[3]]),
            Page(Place.Snow, Mood.Snow, threes[4]),
            View(Place.Hills, 1.3f, 0, 90, threes[5]),
        ];
        return On(Place.Space, Scene(part, new Node("places") { With = { new TurnsWithQuestions(), places.Select(Later) } }.Fill(), Host(Pose.Stand)));

        // Peak and the helpers after it all work alike: they give Spot a plain picture, and a
        // second list for when it is found, which repeats the picture and adds the extras.
        static Node Peak(string name, float x, float height, params IEnumerable<Node> found)
        {
            // A function and not a variable, so the plain and the found picture each get a
            // mountain of their own. Its foot is at -310 here, lower than in the small drawing.
            Node Rock() => Mountain(x, height).At(x, -310 + height / 2);
            // The area to tap is only 0.7 of the height wide, though the picture is 1.2. The two
            // taller mountains overlap as pictures, from 280 to 388, but their areas end at about
            // 280 and begin at 430, so a tap can't mean both.
            return Spot(name, x, -310 + height / 2, height * .7f, height, Rock(), [Rock(), .. found]);
        }

        static Node Water(string name, float y, float length, params IEnumerable<Node> found)
        {
            Node Bends()
            {
                // The river is made shorter by the same 1.8 that enlarges it next, so it ends up
                // with the requested length but with wider water and bigger bends. For 1260 it is
                // built at 700. The new centre puts the left end at -380.
                var river = River(y, length / 1.8f).At(length / 2 - 380, y);
                river.Scale = new(1.8f);
                return river;
            }
            // An area 190 high is easier to hit than the river's own 126, and still clear of its
            // neighbours, since the rivers lie at least 230 apart.
            return Spot(name, length / 2 - 380, y, length, 190, Bends(), [Bends(), .. found]);
        }

        // Here y is where the diver's figure begins, so the area is centred 190 higher and covers
        // 380 up from it. Unlike in the other helpers, the extras come before the diver, so the
        // soft light lies behind him and doesn't cover him.
        static Node Under(string name, string who, float x, float y, float size, params IEnumerable<Node> found) =>
            Spot(name, x, y + 190, 330, 380, Diver(who, x, y, size), [.. found, Diver(who, x, y, size)]);

        static Node Degrees(string name, int degrees, float x, params IEnumerable<Node> found)
        {
            // The thermometer is 680 tall around 30, so its foot is at -310, inside the mound of
            // snow that reaches from -365 to -275. The snow is listed first and stays behind it.
            Node Stands() => AsOne(Pill("snow", x, -320, 330, 90, Color.White), Thermometer(degrees, x, 30, 680));
            return Spot(name, x, 30, 260, 700, Stands(), [Stands(), .. found]);
        }

        // It runs from our feet to the hills, and its plants grow smaller on the way.
        static Node Field(string name, float x, Color colour, Sprite? plant, Sprite? other, params IEnumerable<Node> found)
        {
            // Gives the far end of a line that starts at x in front, by drawing it towards 195,
            // the x of the middle field, until 42 percent of the distance is left. So 195 stays
            // where it is, and 660 becomes about 390.
            static float Far(float x) => 195 + (x - 195) * .42f;
            // Without a plant the field gets five cracks, which shrink towards the hills; with one
            // it gets three furrows and nine plants. The plants stand in three rows of three, and
            // the whole-number division i / 3 gives the row: from far to near they grow from 80 to
            // 170 and spread wider. Numbers 3 and 7 show the other plant. Both kinds slide along
            // the slant between the far and the near middle of the field.
            Node Ground() => AsOne(
            [
                Scenic.Cut($"M {x - 222} 415 L {x + 222} 415 L {Far(x + 222)} -40 L {Far(x - 222)} -40 Z", 16, colour, colour.Darker(.18f)),
                plant is null ? null : AsOne(new[] { -110, 0, 110 }.Select(row => Stroke($"M {x + row} 405 L {Far(x + row)} -30", 14, colour.Darker(.28f)))),
                .. plant is null
                    ? new[] { (-90f, -330f, 1.3f), (100, -300, 1.2f), (0, -210, 1), (-60, -120, .8f), (30, -50, .6f) }.Select(at => Crack(0).At(Far(x) + (x - Far(x)) * (-at.Item2 / 400) + at.Item1, at.Item2).Sized(at.Item3))
                    : Enumerable.Range(0, 9).Select(i => Pic(i % 4 == 3 ? other : plant, Far(x) + (x - Far(x)) * (i / 3 * .36f + .12f) + (i % 3 - 1) * (60 + i / 3 * 34), 20 - i / 3 * 150, 80 + i / 3 * 45)),
            ]);
            // A slanting field has no single middle, so the area is centred halfway between its
            // near and far ends: 525 for the field at 660.
            return Spot(name, (x + Far(x)) / 2, -190, 400, 460, Ground(), [Ground(), .. found]);
        }
    }

    /// <summary>A button with a written word, as scripts copy it.</summary>
    internal static Node WordChoice(string text)
    {
        // Both marks are made before the group because they are needed twice: the selection script
        // keeps references to them, and the group holds the same nodes as children. Making new
        // ones in either place would let the script work on marks that are not on the card. The
        // yellow ring is not touchable, so it doesn't catch taps meant for the button.
        var (right, wrong) = (Later(new Node("right")
        {
            With = { new Shape { Color = Color.Clear, Radius = 34, Border = 10, BorderColor = Color.Yellow, Touchable = false }, new GivesWord() },
        }.Fill()), WrongSign(70));
        // The order of the children is the order of drawing: the card lies at the bottom, then the
        // word, and the two marks come last so that nothing covers them.
        return Group("word", 0, 0, 230, 100,
            Flat("card", 0, 0, 0, 0, Color.White, 34).Fill(6),
            new Button(),
            new C_Btn_Sel { r_Obj = right, x_Obj = wrong },
            Named(text, new Node { With = { new Label("", 50) { Weight = 800, Touchable = false } } }.Fill(10)),
            new Shape { Color = Color.Clear },
            right,
            wrong);
    }
}
