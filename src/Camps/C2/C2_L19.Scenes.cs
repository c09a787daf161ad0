/*
 * Defines a whole lesson about small animals: its cover, the place and host of its eight parts,
 * and the methods V1 to V8 that build them. The parts are a story, a picture to look into closely,
 * a finding game, a film, a question game, tracing, riddles and hide and seek. Each method
 * describes its scene as data, with lines, pictures and timed movements, and passes it to a shared
 * builder. Static helpers such as Spider, Grass and Coat supply figures that appear more than
 * once. Answers refer to things by name, so those names must agree within a part.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Pip looks for breakfast in the grass and finds friends.</summary>
public sealed class C2_L19 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Little friends in the grass", "🐞");

    /// <summary>
    /// Eight entries for V1 to V8, in that order: the fourth is the forest, where the film in V4
    /// plays. A part that moves has to take its place and its host along.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Meadow,
        Place.Garden,
        Place.Garden,
        Place.Forest,
        Place.Garden,
        Place.Classroom,
        Place.Forest,
        Place.Garden,
    ];

    /// <summary>
    /// Runs parallel to Places, one host for each part. The fourth is the fox, who acts in the
    /// film, and the fifth the bear, who stands in V5.
    /// </summary>
    public override string[] Hosts => ["pip", "snail", "mouse", "fox", "bear", "owl", "rabbit", "pip"];

    /// <summary>High grass before everything else.</summary>
    static IEnumerable<Node> Grass(int from = 0, int to = 13) =>
        Enumerable.Range(from, to - from).Select(i => Pic("🌿", -900 + i * 150, -330 - i % 2 * 22, 210));

    /// <summary>
    /// A box is placed by its middle, so adding half of its 1000 puts the lower end at y. In Spider
    /// that end lies a fifth of the size above the middle: 86 for a spider of 430. The thread
    /// belongs to the group and therefore travels with the spider.
    /// </summary>
    static Node Thread(float x, float y) => Box(x, y + 500, 7, 1000, 3, "#FFFFFFC0");

    /// <summary>The spider on its thread, which reaches up to the sky.</summary>
    static Node Spider(float x, float y, float size) => Group("spider", x, y, size, size, Thread(0, size * .2f), Pic("🕷️", 0, 0, size));

    // What stands on end when somebody is frightened.
    static Node Feathers() => Group("feathers", 0, 0, 200, 200,
        Enumerable.Range(0, 7).Select(i => Cut("M -13 0 L 0 -92 L 13 0 Z", 6, "#FFD84A", "#FFB52E").At((i - 3) * 25, -MathF.Abs(i - 3) * 9)
            .Turned((3 - i) * 13)));

    /// <summary>
    /// Each page pairs its spoken lines with a picture. Movements meet by sharing a time: on the
    /// fifth page the flying leaf leaves at 3.6, just when Pip gets his, and on the fourth the
    /// feathers go at 3.4 as the handshake starts. Grass excludes its upper bound, so Grass(0, 5)
    /// with Grass(9) leaves out 5 to 8 and opens a gap from x = -300 to 450 for the caterpillar. It
    /// is listed last to cover the others' feet. The three animals that speak under an emoji get
    /// their voices from Speaks at the end.
    /// </summary>
    public Node V1() => Story(
        ([("pip hungry", "Good morning! I'm hungry."), ("pip", "Is my breakfast in the grass?")],
            Page(Place.Meadow,
            [
                Friend("pip", -1150, size: 1.1f).Feels(Feeling.Hungry).Walks(-120).Does(Pose.Eyes, 3.2f),
                Pic("🦋", 500, 240, 170).Moves(760, 330, .5f, 1.4f).Moves(420, 120, 2, 1.4f).Moves(-60, 190, 3.5f, 1.4f),
                .. Grass(),
            ])),
        ([("pip hungry", "It's a caterpillar! Are you my breakfast?"), ("🐛", "No! I'm your friend!")],
            Page(Place.Meadow,
            [
                Friend("pip", -420, Pose.Point, 1.1f).Feels(Feeling.Hungry).Does(Pose.Bow, 3.4f).Feels(Feeling.Shy, 3.4f),
                // It gets up and shakes its head.
                Pic("🐛", 330, -110, 420).Comes(.4f).Moves(330, -30, 2.8f, .3f).Turns(-38, 2.8f, .3f).Turns(-12, 3.3f, .25f).Turns(-38, 3.6f, .25f)
                    .Turns(0, 4, .3f),
                .. Grass(0, 5),
                .. Grass(9),
            ])),
        ([("pip surprised", "And you? You are yellow, like me."), ("🐝", "I'm a bee. Hello, my friend! Bzz!")],
            Page(Place.Garden,
                Friend("pip", -420, Pose.Wave, 1.1f).Does(Pose.Fly, 3.4f),
                Pic("🌷", 560, -170, 380),
                Pic("🐝", 560, 20, 190).Moves(560, 190, .2f, .6f).Grows(1.9f, .3f, .8f).Moves(180, 260, 1, .7f).Moves(60, 40, 1.8f, .7f)
                    .Moves(330, 110, 2.6f, .6f).Wobbles(10, 3.4f))),
        ([("🕷️", "Do you like spiders?"), ("pip shy", "Well … yes, I do! You have a nice face.")],
            Page(Place.Forest,
                // It holds out one of its eight legs, and Pip shakes it.
                Friend("pip", -330, Pose.Hold, 1.2f).Feels(Feeling.Scared).Feels(Feeling.Happy, 3.4f).Does(Pose.ShakeHands, 3.4f)
                    .OnFace(Feathers().Comes(.9f).Leaves(3.4f), -.42f, .6f),
                Spider(200, 800, 430).Moves(200, 30, .2f, 1.4f).Sounds("fx:whoosh", .2f),
                Stroke("M 0 0 Q -110 -60 -262 70", 20, "#3A3346").At(120, 0).Comes(2.6f).Wobbles(9, 3.4f).Wobbles(9, 4).Wobbles(9, 4.6f))),
        ([("pip hungry", "So many friends! But what do I eat?"), ("🐛", "I have a leaf for you!")],
            Page(Place.Meadow,
            [
                Friend("pip", -200, Pose.Think, 1.1f).Feels(Feeling.Hungry).Gets("🍃", 3.6f).Feels(Feeling.Surprised, 3.6f),
                Pic("🐛", 330, -150, 340).Moves(120, -150, 2.6f, .8f),
                Pic("🍃", 250, 40, 190).Comes(2.6f).Moves(-110, -40, 2.8f, .7f).Leaves(3.6f),
                Pic("🐝", 460, 220, 230).Bobs(0, 60, .6f).Bobs(0, 60, 2),
                Pic("🦋", -640, 170, 250).Bobs(60, 40, 1).Bobs(60, 40, 2.4f),
                Spider(780, 60, 240),
                .. Grass(0, 3),
                .. Grass(11),
            ])),
        ([("pip yummy", "Leaves for breakfast! Yum, yum!")],
            Page(Place.Meadow,
                new Confetti(),
                Friend("pip", 0, Pose.Eat, 1.2f, holds: "🍃").Feels(Feeling.Yummy),
                Pic("🐛", -400, -170, 340).Bobs(0, 50, .5f).Bobs(0, 50, 1.3f),
                Pic("🐝", 420, 90, 230).Loops(at: .6f),
                Pic("🦋", -540, 190, 250).Loops(at: 1.2f),
                Spider(720, 40, 260).Bobs(0, 90, 1).Bobs(0, 90, 2),
                Big("🥬", 270, -250, 180))))
        .Speaks("🐛", with: "mouse").Speaks("🐝", with: "jun").Speaks("🕷️", with: "zarir");

    // Everybody hides until the picture comes near.
    static Node Shy(Node who, float x, float y) => who.With(new ComesOut { By = new(x, y) });

    /// <summary>
    /// Order is what hides the animals: a shy one is listed directly before the thing that covers
    /// it, as the caterpillar before its leaf. Shy takes an offset, not a target: the caterpillar
    /// at (-330, -240) comes out by (130, 20) to (-200, -220). The steps below end with the point
    /// to look at and the enlargement, so moving an animal means changing its cover and its step
    /// too. The butterfly, for example, comes down from 420 to 250, and its step looks at 290.
    /// </summary>
    public Node V2() => LookCloser(Place.Garden,
        [
            Friend("snail", -780, size: 1.1f),
            Shy(Spider(600, 220, 140), -310, -190),
            Pic("🌳", 640, 30, 720),
            Shy(Pic("🐛", -330, -240, 150), 130, 20),
            Pic("🍃", -345, -245, 230),
            Shy(Pic("🐝", 130, -90, 120), 95, 130),
            Pic("🌻", 130, -170, 330),
            Shy(Pic("🦋", -120, 420, 170), 0, -170),
            Pic("☁️", -120, 430, 330),
            Pic("🍃", -560, -310, 120),
        ],
        ("snail", "Hello! My friends are very small. Come closer!", -780, -220, 1.6f),
        ("snail", "It's a caterpillar. It's long and green.", -280, -240, 2.8f),
        ("snail", "It's a bee! The bee likes flowers.", 170, -40, 2.4f),
        ("snail", "Do you like spiders? This one is in the tree.", 390, 30, 2.2f),
        ("snail happy", "Look up! It's a butterfly!", -120, 290, 2.4f),
        ("snail hungry", "And this is a leaf. It's for me!", -620, -280, 2.4f));

    public Node V3()
    {
        // Shown as text and spoken as a clip, so one constant keeps the two alike.
        const string line = "Here are my little friends. Find them!";
        // The game is passed as a function, so it is built when StagedIn calls it and not
        // beforehand. The replies follow the order of the six things, not that of the questions:
        // the first reply is the caterpillar's, though the first question asks for the bee. A new
        // thing needs its reply at the same position.
        return StagedIn(Staging.Photos, () => FindSeveral(new C2_L19_V3 { intStr = line, initAudio = Spoken(line) },
            [
                ("caterpillar", "🐛"),
                ("leaf", "🍃"),
                ("bee", "🐝"),
                ("snail", "🐌"),
                ("spider", "🕷️"),
                ("butterfly", "🦋"),
            ],
            ("Who says bzz, bzz?", "bee"),
            ("Who has eight legs?", "spider"),
            ("Who is long and green?", "caterpillar"),
            ("It isn't an animal. What is it?", "leaf"),
            ("Who has a house on its back?", "snail"),
            ("Who flies and has red wings?", "butterfly")))
            .Replies("It's a caterpillar!", "It's a leaf!", "It's a bee!", "It's a snail!", "It's a spider!", "It's a butterfly!");
    }

    /// <summary>
    /// Shared by three pages of the film, so the twig doesn't jump when the page changes. The
    /// coat's upper tip is at 70 + 230 = 300, close under the twig's 330.
    /// </summary>
    static Node Twig() => Group("twig", 260, 330, 0, 0, Pic("branch", 60, 40, 760));

    // It hangs from the twig, as long as a caterpillar.
    static Node Coat() => Group("coat", 260, 70, 260, 460,
        Cut("M 0 -230 Q 130 -130 96 40 Q 70 200 0 230 Q -70 200 -96 40 Q -130 -130 0 -230 Z", 14, "#EBD3AE", "#CFAE82"),
        Stroke("M -92 -90 Q 0 -50 92 -90 M -104 -10 Q 0 40 104 -10 M -92 80 Q 0 130 92 80", 12, "#7A4A2A"));

    /// <summary>
    /// The caterpillar's sizes are multiples of its first size, not of the last one: 1.5, 2 and 2.6
    /// at seconds 3, 4 and 5, each as a leaf disappears. It is moved up at the same times, because
    /// it grows from its middle and would otherwise sink into the ground. At night it climbs to
    /// (260, 70), which is also the middle of Coat. The coat comes at 3 and the caterpillar leaves
    /// at 3.2, so the spot is not empty in between. On the last two pages the dark oval must follow
    /// Coat, or the coat would cover the hole.
    /// </summary>
    public Node V4() => Film(
        ([("fox happy", "Hello, caterpillar! Do you like leaves?"), ("mouse", "Yes, I do! I eat and eat and eat.")],
            Page(Place.Forest,
                Friend("fox", -620, Pose.Wave).Feels(Feeling.Surprised, 4),
                // With each leaf it gets longer and thicker.
                Pic("🐛", 60, -240, 230).Grows(1.5f, 3, .3f).Moves(100, -195, 3, .3f).Grows(2, 4, .3f).Moves(170, -150, 4, .3f).Grows(2.6f, 5, .3f)
                    .Moves(240, -90, 5, .3f),
                Pic("🍃", 260, -230, 170).Leaves(3).Sounds("fx:pop", 3),
                Pic("🍃", 450, -230, 170).Leaves(4).Sounds("fx:pop", 4),
                Pic("🍃", 640, -230, 170).Leaves(5).Sounds("fx:pop", 5))),
        ([("mouse tired", "Now I'm big, and I'm so tired. Good night, Fox!"), ("fox", "Good night, little friend.")],
            Page(new Backdrop(Place.Forest, Mood.Night),
                Friend("fox", -560, Pose.Think).Does(Pose.Wave, 4.4f),
                Twig(),
                Pic("🐛", 260, -130, 430).Moves(260, 70, .6f, 1).Turns(-90, .6f, 1).Leaves(3.2f),
                Coat().Comes(3).Wobbles(7, 3.6f).Wobbles(4, 4.4f),
                Big("💤", 520, 200, 200).Comes(4.4f))),
        ([("fox surprised", "Good morning! Where is the caterpillar?")],
            Page(Place.Forest,
                Twig(),
                Coat(),
                // The coat is empty.
                Oval(250, 90, 120, 190, "#4A2B18", "#6B4126"),
                Friend("fox", -560, Pose.Think, 1.1f).Walks(30).Does(Pose.Eyes, 1.9f).Looks(8, -4, 2))),
        ([("mouse happy", "Here I am, Fox! I'm a butterfly now!"), ("fox surprised", "Wow! You can fly!")],
            Page(Place.Forest,
                Twig(),
                Coat(),
                Oval(250, 90, 120, 190, "#4A2B18", "#6B4126"),
                Friend("fox", -560, Pose.Clap).Does(Pose.Fly, 3.4f),
                Pic("🦋", 260, 80, 150).Moves(100, 200, .2f, 1).Grows(2.8f, .2f, 1.2f).Moves(560, 260, 1.4f, 1.1f).Moves(-60, 250, 2.7f, 1.3f),
                Pic("✨", 560, 330, 160).Comes(2).Leaves(3))));

    /// <summary>
    /// The first list gives each animal its name, its picture and two replies, one for being meant
    /// and one for not being meant. The questions and the ShowsOff calls find the animals by that
    /// name. The question about flying fits two of them, so its answer joins both names with a
    /// comma.
    /// </summary>
    public Node V5() => AskThem(Place.Garden,
    [
        ("bee", "🐝", "Bzz! Yes, it's me!", "No, I'm a bee. Bzz!"),
        ("spider", "🕷️", "Yes, it's me! Hello!", "No, I'm a spider."),
        ("caterpillar", "🐛", "Yes, it's me! Yum, yum!", "No, I'm a caterpillar."),
        ("butterfly", "🦋", "Yes, it's me! Look at me!", "No, I'm a butterfly."),
    ],
        ("Knock, knock! Are you the spider?", "spider"),
        ("Where is the bee?", "bee"),
        ("I have a leaf for the caterpillar.", "caterpillar"),
        ("Who can fly?", "bee,butterfly"),
        ("Now find the butterfly.", "butterfly"))
        .ShowsOff("bee", 0, new(150, 60), new(0, 130), new(-150, 60))
        .ShowsOff("spider", 0, new(-130, 60), new(130, 60), new(-70, 20))
        .ShowsOff("caterpillar", -62, new(0, 90), new(0, 110), new(0, 90))
        .ShowsOff("butterfly", 0, new(0, 50), new(90, -40), new(-90, -40))
        .Lying(Friend("bear", -670, Pose.Think, .7f));

    /// <summary>
    /// The first string is what gets traced, the rest is the word that goes with it. Three single
    /// letters come before a whole word, and "bee" is used twice: for its first letter and then in
    /// full.
    /// </summary>
    public Node V6() => Tracing(
        ("b", new("bee", "🐝", "b, b, bee.", "")),
        ("l", new("leaf", "🍃", "l, l, leaf.", "")),
        ("s", new("spider", "🕷️", "s, s, spider.", "")),
        ("bee", new("bee", "🐝", "It's a bee! Well done!", "")));

    /// <summary>
    /// Takes the finished riddle scene and changes it in place: the card disappears, a leaf is put
    /// in its stead, and the shadows learn to move. Children are found by the names given to the
    /// riddles, so a renamed animal has to be renamed in the loop as well.
    /// </summary>
    public Node V7()
    {
        // Three clues for each animal, and the last is always the question itself.
        var scene = Riddles(
            (new("bee", "🐝", "It's a bee!", ""), ["I can fly.", "I'm yellow and black.", "Who am I?"]),
            (new("caterpillar", "🐛", "It's a caterpillar!", ""), ["I'm long and green.", "I eat leaves.", "Who am I?"]),
            (new("spider", "🕷️", "It's a spider!", ""), ["I don't have wings.", "I have eight legs.", "Who am I?"]),
            (new("butterfly", "🦋", "It's a butterfly!", ""), ["I sleep, and then I can fly.", "I like flowers.", "Who am I?"]));
        // The sun shines through a large leaf, and somebody sits behind it.
        var card = scene["QuizPanel"].Get<Shape>()!;
        (card.Color, card.Shadow) = (Color.Clear, 0);
        // The card was made clear just before, otherwise it would hide this leaf. Stem, blade and
        // veins are drawn in this order, so the blade covers the lower end of the stem and the
        // veins lie on the blade. They share the group's origin and can be moved together by its
        // (130, 205).
        scene.Lying(Group("leaf", 130, 205, 0, 0,
            Stroke("M 380 -190 Q 470 -230 500 -330", 30, "#57A845"),
            Cut("M -420 190 Q -440 -90 -180 -200 Q 100 -320 420 -210 Q 440 90 180 200 Q -100 310 -420 190 Z", 20, "#D3F7A4", "#8FDB6B"),
            Stroke("M -400 180 Q 0 60 400 -195 M -170 110 Q -190 0 -150 -110 M 60 20 Q 60 -100 110 -200 M -60 70 Q 60 130 170 120", 9, "#7CC95C")));
        // Who speaks moves, even as a shadow.
        Node Shadow(string who) => scene["QuizPanel"][who][0];
        // The whole number 3 becomes a float like its neighbours. Rounds start 1.4 apart, which
        // leaves room for the longest movement of 1.15.
        foreach (var at in new[] { .2f, 1.6f, 3 })
        {
            // One dart to the left and, .4 later, one to the right, with the height unchanged.
            Shadow("bee").Bobs(-70, 0, at, .2f).Bobs(70, 0, at + .4f, .2f);
            // It rises while it tilts to -14, and the second turn sets it straight again. In the
            // first round it tilts from .2 to .5 and is level at .8.
            Shadow("caterpillar").Bobs(0, 40, at, .3f).Turns(-14, at, .3f).Turns(0, at + .3f, .3f);
            // A single slow movement up and down, as on a thread.
            Shadow("spider").Bobs(0, 50, at, .4f);
            // The sizes are absolute, so ending on 1 restores the full size for the next round.
            // The last step of the first round ends at 1.35, before 1.6.
            Shadow("butterfly").Grows(.75f, at, .25f).Grows(1, at + .3f, .25f).Grows(.75f, at + .6f, .25f).Grows(1, at + .9f, .25f);
        }
        // The calls above worked on this same node, even Lying, whose result was not kept.
        return scene;
    }

    /// <summary>
    /// Each hider gives its name, the middle and size of its area, and then two figures: one that
    /// waits and one that moves. The ten questions use the eight names, the bee and the caterpillar
    /// twice, with other words each time. The tree is passed separately from the hiders and is
    /// never an answer.
    /// </summary>
    public Node V8()
    {
        // Also the source of the spoken clip, so a new wording changes both.
        const string line = "Hide and seek! Where are my friends?";
        // These helpers are functions, not variables, because movements are added to the node
        // itself. Were one bee used for both states, the waiting one would fly its loop too.
        static Node Bee() => Pic("🐝", -560, 210, 210);
        // The place is repeated as the area in Playing, here (-130, 240), so both have to change
        // together. The same goes for the other figures.
        static Node Butterfly() => Pic("🦋", -130, 240, 240);
        // When found, it rears up to -50 degrees and is level again at 1.2 seconds, .9 + .3.
        static Node Caterpillar() => Pic("🐛", -640, -150, 270);
        // When found, it falls in two stages, from .1 to .6 and on to 1.1, while one turn of 200
        // degrees spans both.
        static Node Leaf() => Pic("🍃", 840, 60, 200);
        // Found, it only sways on the spot, at .1 and again at .8.
        static Node Flower() => Pic("🌷", 190, -160, 300);
        // Gives no height of its own, unlike the pictures above. The area around Pip is set by
        // hand at y = -230 and must be checked when his size changes.
        static Node Pip() => Friend("pip", 740, size: .72f);
        return Closing(new C2_L19_V8 { start_str = line, start_clip = Spoken(line) }.LooksFor(Place.Garden,
            [Pic("🌳", 520, 70, 820)],
            [
                Playing("bee", -560, 210, 220, 200, Bee(), Bee().Loops()),
                Playing("butterfly", -130, 240, 240, 220, Butterfly(), Butterfly().Bobs(-90, 60, .1f).Bobs(90, 60, .8f)),
                Playing("spider", 330, 190, 220, 220, Spider(330, 190, 220), Spider(330, 190, 220).Bobs(0, -150, .1f, .5f)),
                Playing("leaf", 840, 60, 200, 200, Leaf(), Leaf().Moves(690, -60, .1f, .5f).Moves(820, -180, .6f, .5f).Turns(200, .1f, 1)),
                Playing("caterpillar", -640, -150, 270, 230,
                    Caterpillar(),
                    Caterpillar().Turns(-50, .1f, .3f).Bobs(0, 60, .1f).Turns(0, .9f, .3f)),
                Playing("snail", -230, -200, 260, 250,
                    Friend("snail", -230, size: .9f),
                    // It hides in its house.
                    Friend("snail", -230, size: .9f).Grows(.62f, .1f, .3f).Grows(1, 1.3f, .3f)),
                Playing("flower", 190, -160, 220, 300, Flower(), Flower().Wobbles(16, .1f).Wobbles(16, .8f)),
                Playing("pip", 740, -230, 230, 240, Pip(), Pip().Does(Pose.Jump, .1f).Feels(Feeling.Happy)),
            ],
            ("It's yellow and black, like a little tiger.", "bee"),
            ("It eats, and it eats, and it eats.", "caterpillar"),
            ("Do you like spiders? Say hello!", "spider"),
            ("It's green, and it can't say hello.", "leaf"),
            ("Good morning! Now I have big red wings!", "butterfly"),
            ("My house is on my back. Who am I?", "snail"),
            ("Peep! I'm so hungry! Who am I?", "pip"),
            ("It can fly, and it sings: Bzz!", "bee"),
            ("It's pink, and it smells so good.", "flower"),
            ("It's long, and it has many little feet.", "caterpillar")));
    }
}
