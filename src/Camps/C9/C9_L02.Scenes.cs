/*
 * Builds the nine parts of a lesson about what animals wear, V1 to V9, each returning the tree of
 * nodes for its stage. V1, V2 and V3 assemble their scenes by hand and fill a script object with
 * the texts, clips and nodes it drives; V6 puts two small scripts on its pages, and the rest pass
 * words, pictures and sentences to shared builders. Scripts and animators find nodes by name or by
 * position among the children, so names such as "BG", "normal" or "fan" and the order of children
 * are part of the contract. Fan, Shown, Blinking, Easel and Cloth make pieces for these scenes.
 */
using System.Runtime.CompilerServices;
using static Kestova.Camps.Tints;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Animals show what they wear. The chameleon wins, if only somebody could find him.</summary>
public sealed class C9_L02 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The peacock's tail", "🦚");

    /// <summary>
    /// Nine entries for nine parts, in the order V1 to V9: the third, Zoo, is where V3 plays, and
    /// the sixth, Beach, is the place of V6's pages. Moving a part means moving its entry here and
    /// in Hosts.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Theatre,
        Place.Jungle,
        Place.Zoo,
        Place.Museum,
        Place.Garden,
        Place.Beach,
        Place.Circus,
        Place.Classroom,
        Place.Circus,
    ];

    /// <summary>
    /// Runs parallel to Places. The seventh entry, pip, is also the singer that V7 names for its
    /// song.
    /// </summary>
    public override string[] Hosts => ["owl", "mei", "owl", "owl", "rabbit", "fox", "pip", "mei", "zarir"];

    /// <summary>
    /// Keys that Paint registers and that V4, V8 and V9 use as pictures. A constant keeps both ends
    /// spelled alike.
    /// </summary>
    const string Golden = "golden things", Silver = "silver things", Pattern = "patterned-cloth";

    /// <summary>
    /// Runs when the module is loaded, before a part can be built, so the parts may use these names
    /// without any set-up call.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // The crown comes first in the list, so the cup and the bell stand in front of its lower
        // edge.
        Sprite.Paint(Golden, () => [Pic("👑", 0, 130, 330), Pic("🏆", -150, -130, 310), Pic("🔔", 150, -130, 290)]);
        Sprite.Paint(Silver, () => [Pic("🍴", -120, 70, 400), Pic("🥄", 140, 90, 390), Pic("🔩", 20, -180, 230)]);
    }

    // Seven feathers that open behind whoever shows himself.
    static Node Fan(Color colour, Sprite eye, float size = 100) => Group("fan", 100, -250, 0, 0, Enumerable.Range(0, 7).Select(i => new Node($"{i}")
    {
        Pivot = new(.5f, 0),
        Size = new(180, 600),
        With = { Oval(0, 0, 180, 600, colour.Lighter(i % 2 * .2f + .1f), colour.Darker(.1f)), Pic(eye, 0, 195, size) },
    }));

    /// <summary>
    /// The fan goes in first and therefore lies behind everything else. Without a fan, null is
    /// passed and takes no place. The name given here is the first step of the path by which the
    /// animator in V1 finds the feathers.
    /// </summary>
    static Node Shown(string name, Node? fan, params IEnumerable<IPiece?> with) => Named(name,
        Group("", 0, 0, World.Width, World.Height, [fan, .. with]));

    /// <summary>
    /// Frames and pages are two lists of seven that belong together by position: while frame 3 is
    /// spoken, child "3" is on the stage. A new animal needs an entry in both, and the range of
    /// pages in the "spread" motion has to grow with them.
    /// </summary>
    public Node V1()
    {
        (string Who, string[] Lines)[] frames =
        [
            ("owl", ["Welcome to the colour show!", "Tonight nobody needs a costume!"]),
            ("🐟", ["My fish scales are silver.", "They shine like a hundred little spoons."]),
            ("🐅", ["My fur has a black pattern.", "No other tiger wears the same one!"]),
            ("🐸", ["My skin is green and wet.", "Don't hold me, or I … oops!"]),
            ("🐞", ["Red wings with black dots.", "Small, but very smart!"]),
            ("🦚", ["Wait until you see my tail!", "It has more than a hundred golden eyes."]),
            ("🦎", ["I can do better.", "One, two, three …", "Where am I?"]),
        ];
        // All lines of a frame become one clip, and the script gives each line an equal share of
        // its length: a clip of 6 seconds with three lines changes the text every 2 seconds. Lines
        // of very different length would therefore drift away from the voice.
        var part = new C9_L02_V1
        {
            frames = [.. frames.Select(f => new FrameModel { contentList = f.Lines, clipList = [Spoken(string.Join(' ', f.Lines), f.Who)] })],
        };
        // Times within a page are matched by hand. On page "3" the owl with the frog leaves at
        // 2.6, just when the empty-handed owl and the loose frog appear, and the frog's first leap
        // of .5 ends at 3.1, where the second begins. Shift one of these and the frog is doubled
        // or missing for a moment.
        Node[] pages =
        [
            Shown("0", null, Friend("owl", 0, Pose.Bow, 1.3f).Does(Pose.Cheer, 2), Pic("🌳", -880, -60, 620), Pic("🌳", 880, -60, 620)),
            Shown("1",
                Fan("#C3D0DE", "🥄", 130),
                Pic("goldfish-bowl", 100, -150, 420),
                Pic("🐟", 100, -130, 230).Moves(100, 190, .6f, .5f).Moves(100, -130, 1.1f, .5f),
                Friend("pip", -620, Pose.Clap)),
            Shown("2", Fan("#FF9A3D", "⚫", 70), Pic("🐅", 100, -90, 540), Friend("mei", -620, Pose.TakeAPhoto)),
            Shown("3",
                Fan("#57C568", "💧"),
                Friend("owl", 100, Pose.Hold, 1.2f, holds: "🐸").Leaves(2.6f),
                Friend("owl", 100, Pose.Cheer, 1.2f).Feels(Feeling.Surprised).Appears(2.6f),
                Pic("🐸", 60, -60, 260).Comes(2.6f).Moves(-250, 240, 2.6f, .5f).Moves(-600, -230, 3.1f, .6f)),
            Shown("4",
                Fan(Color.Red, "⚫", 90),
                Pic("🐞", 1100, 400, 380).Moves(100, -90, .2f, 1.1f),
                Friend("fox", -620, Pose.UseATelescope).FacingRight()),
            Shown("5",
                Fan("#1FA7A0", "🧿", 130),
                Pic("🦚", 100, -130, 520),
                Friend("bear", -660, Pose.Clap),
                Friend("pip", 760, Pose.Clap).Feels(Feeling.Surprised)),
            Shown("6", Fan("#A6D84B", "🍃"), Pic("🦎", 100, -100, 480), Friend("fox", -680, Pose.Think), Friend("owl", 760, Pose.Eyes, .95f)),
        ];
        // Only the first page is visible at the start. "closing" must come straight after the
        // pages, because the script looks for it at child number frames.Length, here 7, and shows
        // it with the third line of the last frame. It brings its own theatre, as the script
        // switches the outer backdrop off meanwhile.
        return On(Place.Theatre, Scene(part,
        [
            .. pages.Select((page, i) => i == 0 ? page : Later(page)),
            Later("closing", Page(Place.Theatre,
                Blinking(-570, 190),
                Friend("fox", -330, Pose.UseATelescope, 1.05f),
                Friend("owl", 230, Pose.Crawl, 1),
                Friend("pip", 640, Pose.Think))),
            new Animator
            {
                First = "-",
                Motions =
                [
                    new()
                    {
                        // The script plays this name for every frame after the first. One motion
                        // turns the feathers of all six fans, as page "0" has none: feather 0 goes
                        // to -81 degrees, feather 3 stays upright and feather 6 goes to 81. The
                        // pivot at each feather's lower end makes them open like a fan.
                        Name = "spread",
                        Length = 1.6f,
                        Tracks =
                        [
                            .. from page in Enumerable.Range(1, 6)
                               from feather in Enumerable.Range(0, 7)
                               select Track.Of($"{page}/fan/{feather}", Moves.Turn, (0, 0), (1.3f, (feather - 3) * 27)),
                        ],
                    },
                ],
            },
        ]));
    }

    // Two eyes, and nobody around them.
    static Node Blinking(float x, float y)
    {
        // This inner group lies at the origin of the outer one, so that the blink squeezes both
        // eyes about their own middle, wherever the outer group is placed. On each side the pupil
        // follows the white and so covers it.
        var eyes = Group("eyes", 0, 0, 0, 0, new[] { -55, 55 }.SelectMany(side => new[]
        {
            Oval(side, 0, 84, 92, "#FFF6C9"),
            Oval(side, 0, 34, 44, Color.Ink),
        }));
        // The track's "eyes" is the inner group, seen from the outer one that carries the
        // animator. The eyes stay open until 1.8, are shut at 1.95 and open again at 2.1, and the
        // loop starts anew after 2.4. A height of .06 leaves a thin line where 0 would leave
        // nothing.
        return Group("eyes", x, y, 0, 0, eyes, new Animator
        {
            Motions = [new() { Length = 2.4f, Loop = true, Tracks = [Track.Of("eyes", Moves.ScaleY, (0, 1), (1.8f, 1), (1.95f, .06f), (2.1f, 1))] }],
        });
    }

    /// <summary>
    /// Each sentence sits beside the page that shows it, so the two can't get out of step when one
    /// is added or moved. Within a page the order of pieces decides what hides what: the sand comes
    /// after the snake and covers it until it rises.
    /// </summary>
    public Node V2()
    {
        (string Line, Node Page)[] pages =
        [
            ("This leaf has legs. It's an insect!",
                Page(Place.Jungle, Friend("mei", -480, Pose.Kneel, 1.2f), Group("insect", 250, -230, 300, 200,
                    [
                        .. SideBySide(6, 42).Select((x, i) => Flat("leg", x, -60, 12, 90, "#4F8A3B", 6).Turned(i < 3 ? -14 : 14)),
                        Pic("🍃", 0, 30, 270),
                    ]).Moves(820,
                    -230,
                    1.6f,
                    3))),
            ("White fur on white snow. I can only see a nose!",
                Page(Place.Snow,
                    Oval(110, 190, 150, 150, Color.White),
                    Oval(550, 190, 150, 150, Color.White),
                    Oval(330, -60, 700, 620, Color.White, "#EAF3FC"),
                    Oval(330, 20, 120, 90, Color.Ink),
                    Eye(200, 130),
                    Eye(460, 130),
                    Friend("mei", -500, Pose.TakeAPhoto, 1.2f))),
            ("What does this snake look like? Like sand with eyes!",
                Page(Place.Desert,
                    Pic("🐍", 330, -420, 480).Moves(330, -150, 1.8f, 1.4f),
                    Oval(330, -430, 900, 300, "#F2CF8E", "#E0B068"),
                    Friend("mei", -480, Pose.SitOnTheGround, 1.2f).Feels(Feeling.Surprised))),
            ("Is it a piece of wood? No, it's Owl!",
                Page(Place.Forest,
                    Pic("🪵", 330, -250, 460),
                    Friend("owl", 330, Pose.Stand, 1, -190).Feels(Feeling.Asleep).Feels(Feeling.Surprised, 2),
                    Friend("mei", -460, Pose.PointUp, 1.2f))),
            ("The octopus was brown. Now it's red!",
                Page(Place.UnderSea,
                    Friend("mei", -430, Pose.Swim, 1.15f, -60),
                    Pic("🐙", 380, -60, 560),
                    Pic(Painted("🐙", "#9A6A4B"), 380, -60, 520).Leaves(1.6f))),
            ("Fox, get up! Your log has teeth!",
                Page(Place.River,
                    Pic("🐊", 330, -230, 640),
                    Friend("fox", 380, Pose.Sit, 1.05f, -170).Does(Pose.Run, 1.8f).Feels(Feeling.Scared, 1.8f).Moves(1200, -260, 1.9f, 1.5f),
                    Friend("mei", -560, Pose.Shout, 1.15f))),
            ("And who is sitting on my camera?",
                Page(Place.Forest, Friend("mei", -60, Pose.TakeAPhoto, 1.45f, -420), Pic(Painted("🦎", "#FF8FB8"), 0, 120, 210))),
        ];
        var part = new C9_L02_V2();
        // The sentences go to the script and the pages go to the scene below, both taken from the
        // same list and in the same order.
        Tell(part, [.. pages.Select(p => p.Line)]);
        // The cover is a curtain of 28 leaves in four rows of seven, with every second row 90
        // further right: row 1 begins at -930 + 90 = -840. Leaves left of the middle fly left and
        // the others right, starting at .5 and taking 1 second, so they are gone at 1.5, just when
        // the script hides "BG". Change one of these times and the other must follow.
        var leaves = Group("", 0, 0, World.Width, World.Height,
        [
            new Backdrop(Place.Jungle),
            Friend("mei", 0, Pose.TakeAPhoto, 1.2f),
            .. from row in Enumerable.Range(0, 4)
               from column in Enumerable.Range(0, 7)
               let x = (column - 3) * 310 + row % 2 * 90
               select Pic("🌿", x, 420 - row * 270, 470).Turned(row * 40 + column * 25).Moves(x < 0 ? x - 1300 : x + 1300, 420 - row * 270, .5f, 1),
        ]);
        // The cover is the last child and so lies over the sections, which stay hidden until the
        // script begins them. The script finds it by the name "BG" and reports it as lacking
        // otherwise.
        return Scene(part, [.. pages.Select(p => Later(p.Page)), Named("BG", leaves)]);
    }

    /// <summary>
    /// For the white animal in the snow: at first only the nose can be seen, as the sentence says,
    /// and after 2 seconds the eyes give it away.
    /// </summary>
    static Node Eye(float x, float y) => Oval(x, y, 56, 70, Color.Ink).Comes(2);

    /// <summary>
    /// One list feeds both the cards and their nodes, so card and node share a position. The name
    /// ties the rest together: it is the card's identifier, the node's name and the answer given to
    /// Ask, and must be spelled alike in all three.
    /// </summary>
    public Node V3()
    {
        (string Name, Sprite Picture, string Right, string Wrong)[] animals =
        [
            ("peacock", "🦚", "Yes, and now you may clap.", "I never hide. Everybody must see me!"),
            ("chameleon", "🦎", "Oh no! How did you find me?", "You can see me? Then it's not my turn."),
            ("tiger", "🐅", "Roar! Nice to meet you.", "Not me. I was washing my fur."),
            ("fish", "🐟", "Blub! I have silver scales and a grey tail.", "I can't come. I have no legs!"),
            ("frog", "🐸", "Ribbit! Thank you.", "Wrong card, but I like your finger."),
            ("ladybird", "🐞", "You have good eyes!", "I'm too small for that."),
        ];
        // Starts empty. The script writes the answer here after a right click, with a capital
        // first letter, so "peacock" appears as "Peacock", and empties it before the next
        // question.
        var name = Text("", 96, 200, 408, 760, weight: 800);
        // The script switches the faces of a card by name: "init" is the shadow at the start,
        // "normal" the coloured side, and "highlight" a yellow plate. That plate is 394 by 314
        // behind a card of 370 by 290, which leaves a rim of 12 on every side. The chameleon alone
        // has neither a _sprite nor an "Image", since his face is a stack of six coloured
        // pictures, as many as there are questions.
        var part = new C9_L02_V3
        {
            answerText = name.Get<Label>(),
            cards =
            [
                .. animals.Select(a => new Card
                {
                    _identifier = a.Name,
                    _sprite = a.Name == "chameleon" ? null : a.Picture,
                    _rightdescription = a.Right,
                    _rightaudio = Spoken(a.Right, a.Picture.Name),
                    _wrongdescription = a.Wrong,
                    _wrongaudio = Spoken(a.Wrong, a.Picture.Name),
                }),
            ],
            cardTransList =
            [
                .. animals.Zip(InRows(6, 3, 400, 312, 200, 25), (a, at) => Group(a.Name, at.X, at.Y, 370, 290,
                    Later("highlight", Group("", 0, 0, 394, 314, new Shape { Color = Color.Yellow, Radius = 60 })),
                    Named("normal",
                        Group("", 0, 0, 370, 290,
                            new Shape { Color = Color.White, Radius = 50, Shadow = 12 },
                            a.Name == "chameleon" ? Changing() : Named("Image", Pic(a.Picture, 0, 0, 260)))),
                    Later("init", Group("", 0, 0, 370, 290, new Shape { Color = "#DCE6D2", Radius = 50 }, ShadowOf(a.Picture, 250))),
                    WrongSign(190))),
            ],
            problems =
            [
                Ask("Who opens his tail like a fan?", "peacock"),
                Ask("Who never closes his eyes, even in bed?", "fish"),
                Ask("Whose fur has orange and black stripes?", "tiger"),
                Ask("Whose skin must never get dry?", "frog"),
                Ask("Whose wings are red with black dots?", "ladybird"),
                Ask("What does his skin look like now? First it was green, then yellow!", "chameleon"),
            ],
        };
        // These are the same node objects that the script holds in cardTransList, so hiding or
        // showing a card there changes what is on the stage. The label comes last to stay in
        // front.
        return On(Place.Zoo, Scene(part, [Host(), .. part.cardTransList, name]));

        // With every question he has another colour.
        static Node Changing() => Group("colours", 0, 0, 0, 0,
        [
            new TurnsWithQuestions(),
            .. new[]
            {
                "#57C568",
                "#3DBE9B",
                "#6FD25A",
                "#B5D93A",
                "#FFC93C",
                "#FF7FA8",
            }.Select((c, i) => i == 0 ? Pic(Painted("🦎", c), 0, 0, 260) : Later(Pic(Painted("🦎", c), 0, 0, 260))),
        ]);
    }

    /// <summary>
    /// Each entry holds the word, its picture, a sentence that uses the word and a question that
    /// the word answers. No question contains its own answer. The same seven words open the list of
    /// cards in V9.
    /// </summary>
    public Node V4() => TellAndAsk(
    [
        new("peacock", "🦚", "The peacock pulls a long tail behind him.", "Who needs a lot of room when he turns round?"),
        new("chameleon", "🦎", "The chameleon looks up and down at the same time.", "Whose two eyes look two ways?"),
        new("fur", "fur", "Bear's fur keeps him warm in winter.", "What does Bear wear, even in bed?"),
        new("fish scales", "fish-scales", "Fish scales lie like tiles on a roof.", "What covers a fish from head to tail?"),
        new("golden", Golden, "The king's bell is golden.", "What colour shines like the sun?"),
        new("silver", Silver, "This spoon is silver.", "What colour shines like the moon?"),
        new("pattern", Pattern, "Dots and stripes make a pattern.", "Stripes, dots, squares: what does Grandma knit into a scarf?"),
    ]);

    /// <summary>
    /// Five animals that are not among the words of V4, V8 or V9, so they can be exchanged without
    /// touching those lists. Each has a sentence about what it wears or looks like, and then a
    /// question that only describes it.
    /// </summary>
    public Node V5() => ShadowsAndQuestions(
    [
        new("butterfly", "🦋", "The butterfly has a pattern on its wings.", "Who was a caterpillar in spring?"),
        new("swan", "🦢", "This swan was once a grey baby.", "Who has the longest white neck?"),
        new("parrot", "🦜", "The parrot wears all his colours at once.", "Who says hello, hello, hello?"),
        new("crab", "🦀", "The crab has a hard red coat.", "Who never walks forward?"),
        new("bee", "🐝", "The bee's yellow coat is made of fur.", "Who makes our honey?"),
    ]);

    // The sheet on Fox's easel, which is large enough for all to see.
    static Node Easel(params IEnumerable<IPiece?> painted) => Group("easel", 360, 60, 0, 0,
        Flat("leg", -170, -280, 26, 300, "#A9704A", 10).Turned(-9),
        Flat("leg", 170, -280, 26, 300, "#A9704A", 10).Turned(9),
        Flat("board", 0, 0, 660, 520, "#C98E5C", 20),
        Flat("sheet", 0, 0, 610, 470, Color.White, 10),
        Group("painted", 0, 0, 0, 0, painted),
        Pic("🖌️", -310, -60, 130));

    /// <summary>
    /// Makes new nodes at every call, and V6 needs two sets: one that starts hidden and is shown
    /// piece by piece, and one that is complete from the beginning of the next page. The pieces
    /// come in the order in which pip names them, first the scales, then the tail; the twelve
    /// scales lie in rows of four over the body.
    /// </summary>
    static Node[] GoldenFish() =>
    [
        Group("scales", 0, 0, 0, 0,
        [
            Oval(-40, 0, 360, 210, "#FFD54A", "#F0A52A"),
            .. InRows(12, 4, 62, 56, -20, 0).Select(at => Oval(at.X, at.Y, 58, 50, "#FFE98A", "#F3B93A")),
        ]),
        Group("tail", 190, 0, 0, 0, Oval(20, 50, 130, 80, Color.Red).Turned(35), Oval(20, -50, 130, 80, Color.Red).Turned(-35)),
        Group("eye", -160, 35, 0, 0, Oval(0, 0, 56, 60, Color.White), Oval(-6, 0, 28, 34, Color.Ink)),
    ];

    /// <summary>
    /// The six pages are one chain: the sheet is empty, gets the fish, gets a chameleon on the
    /// fish's nose, then him alone in changing colours, and at last nothing but his eyes. A change
    /// to the painting on one page usually has to be carried on to the next.
    /// </summary>
    public Node V6()
    {
        // Kept in a variable because the very same nodes must be both on the easel and in the
        // script's obj; a second call would give the script pieces that nobody sees.
        var fish = GoldenFish();
        // All three lie on the same spot, since the script shows just one at a time and none at
        // the end. That leaves the sheet bare for the last page, where only the eyes blink.
        Node[] colours = [Pic("🦎", 0, 0, 400), Pic(Painted("🦎", "#FFC93C"), 0, 0, 380), Pic(Painted("🦎", "#E5484D"), 0, 0, 380)];
        // The scripts' intervals have one entry for each thing they show. The chameleon's three
        // add up to 1 + 1 + 1 = 3, which is also the time at which Fox is surprised.
        return Story(
            ([("pip", "I can see a strange fish!")],
                Page(Place.Beach,
                    Friend("pip", -60, Pose.UseATelescope, 1.2f).FacingRight(),
                    Pic("🐟", 780, -120, 260).Moves(660, 60, .8f, .7f).Moves(520, -140, 1.5f, .7f),
                    Friend("fox", -700, Pose.Paint, 1.05f))),
            ([("fox", "What does its skin look like?")],
                Page(Place.Beach,
                    Easel(),
                    Friend("fox", -200, Pose.Point, 1.2f).FacingRight(),
                    Friend("pip", -680, Pose.UseATelescope, 1))),
            ([("pip happy", "It has golden scales and a red tail.")],
                Page(Place.Beach,
                    Easel([.. fish.Select(Later), new C9_L02_V6_S1 { obj = fish, intervals = [1, 1, .5f] }]),
                    Friend("fox", -200, Pose.Point, 1.2f).FacingRight(),
                    Friend("pip", -680, Pose.PointUp, 1))),
            ([("fox", "And what's that on its nose?")],
                Page(Place.Beach,
                    Easel([.. GoldenFish(), Pic(Painted("🦎", "#3D9BFF"), -235, 0, 170).Comes(.7f)]),
                    Friend("fox", -200, Pose.Point, 1.2f).FacingRight(),
                    Friend("pip", -680, Pose.UseATelescope, 1))),
            ([("pip surprised", "That's a chameleon! Paint him, quick!")],
                Page(Place.Beach,
                    Easel([.. colours.Select(Later), new C9_L02_V6_S2 { obj = colours, intervals = [1, 1, 1] }]),
                    Friend("fox", -200, Pose.Point, 1.2f).FacingRight().Feels(Feeling.Surprised, 3),
                    Friend("pip", -680, Pose.Jump, 1))),
            ([("fox proud", "Finished! This is the chameleon.")],
                Page(Place.Beach,
                    Easel(Blinking(60, 40)),
                    Friend("fox", -240, Pose.Point, 1.2f).FacingRight(),
                    Friend("pip", -680, Pose.Clap, 1),
                    Friend("bear", 830, Pose.Clap, .9f))));
    }

    /// <summary>
    /// Hangs high above the stage at 560 until V7 lets it down. The folds are a lighter and a
    /// darker strip made from the cloth's own colour, so any colour will do.
    /// </summary>
    static Node Cloth(float x, Color colour) => Group("cloth", x, 560, 0, 0,
        Flat("cloth", 0, 0, 210, 400, colour, 16),
        Flat("fold", -50, 0, 26, 400, colour.Lighter(.3f), 8),
        Flat("fold", 55, 0, 26, 400, colour.Darker(.12f), 8),
        Flat("hem", 0, -190, 230, 40, colour.Darker(.2f), 16));

    /// <summary>
    /// Every line of the song has its page. The cloths are in the order in which the first line
    /// names the colours, and cloth i starts at .3 + .7 × i and falls for .6, so one has landed at
    /// .9 before the next starts at 1.0. The target is a position and not a distance, which is why
    /// x is repeated in Moves; with another x the cloth would slide sideways.
    /// </summary>
    public Node V7() => Song("pip",
        ("Golden, silver, green and blue!",
            Page(Place.Circus,
            [
                .. new[] { "#FFC93C", "#C3D0DE", "#57C568", "#3D9BFF" }.Select((c, i) => Cloth(-120 + i * 250, c).Moves(-120 + i * 250, 150, .3f + i * .7f, .6f)),
                Friend("pip", -560, Pose.Sing, 1.2f),
            ])),
        ("Fur and fish scales, feathers, too!",
            Page(Place.Circus, Friend("bear", -460, Pose.Dance, 1.1f), Pic("goldfish-bowl", 60, -190, 360), Friend("pip", 520, Pose.Dance, 1.2f))),
        ("Open your tail and turn around!",
            Page(Place.Circus, Pic("🦚", 120, -60, 640).Turns(360, 1.6f, 1.4f), Friend("pip", -600, Pose.Dance, 1.1f))),
        ("Where's the chameleon? Not a sound!",
            Page(Place.Circus,
                Blinking(330, 250),
                Pic("🪑", -420, -230, 280),
                Pic("🪑", 100, -230, 280),
                Friend("fox", -640, Pose.Crawl, 1.1f),
                Friend("pip", 330, Pose.Mouth, 1.05f),
                Friend("bear", 700, Pose.Kneel, 1))));

    /// <summary>
    /// The letters after each entry don't occur in its word: there is no a or o in "silver", and no
    /// o or i in "pattern". Keep to that when a word changes.
    /// </summary>
    public Node V8() => SpellThem(
        (new("fur", "fur", "Fur is warm and soft.", "A cat wears it, and you stroke it."), "ao"),
        (new("silver", Silver, "Silver looks like moonlight.", "It's the colour of forks and coins."), "ao"),
        (new("golden", Golden, "Golden things are for kings.", "It's the colour of a crown."), "ai"),
        (new("pattern", Pattern, "I see a pattern on your socks!", "Dot, stripe, dot, stripe. What's that?"), "oi"));

    /// <summary>
    /// Ten cards and ten riddles. The answer after each riddle must equal the first text of a card,
    /// letter for letter, as with "fish scales", whose picture is spelled "fish-scales". The
    /// riddles of the frog and the ladybird recall what happens in V1, so they depend on its pages.
    /// </summary>
    public Node V9() => ClosingCards(Staging.Theatre, Grows.Cake,
        [
            ("peacock", "🦚"),
            ("chameleon", "🦎"),
            ("fur", "fur"),
            ("fish scales", "fish-scales"),
            ("golden", Golden),
            ("silver", Silver),
            ("pattern", Pattern),
            ("tiger", "🐅"),
            ("frog", "🐸"),
            ("ladybird", "🐞"),
        ],
        ("He shows a hundred eyes, but he sees with two.", "peacock"),
        ("He lost at hide and seek only once.", "chameleon"),
        ("You stroke it on a cat, not on a fish.", "fur"),
        ("They cover a salmon, and they're hard and thin.", "fish scales"),
        ("The winner's cup is this colour.", "golden"),
        ("Forks and spoons are often this colour.", "silver"),
        ("Mei draws dot, line, dot, line, dot. What is it?", "pattern"),
        ("This cat wears stripes and loves to swim.", "tiger"),
        ("It slipped out of Owl's hands.", "frog"),
        ("It landed on the stage with six tiny legs.", "ladybird"));
}
