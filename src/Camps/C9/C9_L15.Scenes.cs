/*
 * Holds a lesson about landscape words, places in a picture and comparisons, told through a
 * painting that a goat eats. V1 to V9 each build and return the node tree of one activity: a
 * story, card games, sentence building, mending a picture, a picture that grows line by line, a
 * song and a spelling quiz. Small painters such as Sky, Hill and Lake make new nodes on each call,
 * in canvas measures, and the story lays them on Canvas in varying sets. Paint registers the
 * sprites that Meadow, Front and Back name, and V2, V3 and V9 show them by those names. Many
 * activities rest on lists or keys that must agree, so texts, answers and pictures have to be
 * changed together.
 */
using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>Whatever Pip paints becomes real: the snow, the lake, and the goat that eats the whole picture.</summary>
public sealed class C9_L15 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Pip's big picture", "🖼️");

    /// <summary>
    /// Nine entries in the order of V1 to V9. The second is Museum, the place V2 is built in, and
    /// the sixth is Night, as in V6; moving an activity means moving its entry here and in Hosts.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Hills,
        Place.Museum,
        Place.Mountains,
        Place.Hills,
        Place.Hills,
        Place.Night,
        Place.Mountains,
        Place.Library,
        Place.River,
    ];

    /// <summary>
    /// Runs in step with Places. The seventh entry is the goat, which is also the singer V7 hands
    /// to Song.
    /// </summary>
    public override string[] Hosts => ["pip", "pip", "panda", "pip", "owl", "jun", Goat, "owl", "fox"];

    /// <summary>
    /// Goat is an emoji that serves as picture, speaker and card key alike. The other three are
    /// sprite names that mean something only because Paint registers them, so use the constants and
    /// not the bare text.
    /// </summary>
    const string Goat = "🐐", Meadow = "meadow with flowers", Front = "trees at the front", Back = "trees at the back";

#pragma warning disable CA2255
    [ModuleInitializer]
#pragma warning restore CA2255
    internal static void Paint()
    {
        // The drawing is passed as a lambda, so Paint itself builds no nodes here. The flower is
        // chosen by i % 3 and the shift by the row: flower 4 is a tulip (4 % 3 = 1) in row 1 (4 /
        // 3 = 1) and moves 15 to the right, while rows 0 and 2 move 15 to the left.
        Sprite.Paint(Meadow, 512, () => Group("", 0, 0, 600, 600,
        [
            Flat("sky", 0, 0, 590, 500, "#BDE8FF", 50),
            Flat("grass", 0, -60, 590, 380, "#7FD368", 50),
            .. InRows(9, 3, 180, 105, 0, -65).Select((at, i) => Pic(
                i % 3 == 0 ? "🌼" : i % 3 == 1 ? "🌷" : "🌸", at.X + i / 3 % 2 * 30 - 15, at.Y, 130)),
        ]));
        // Both sprites show the same three trees, and only the glow says which one is meant. It
        // comes just before its tree in the list, so the tree is drawn over it; the null in the
        // other slot keeps one list for both cases.
        Sprite.Paint(Front, 512, () => Trees(isFront: true));
        Sprite.Paint(Back, 512, () => Trees(isFront: false));
    }

    // A painting of three trees. The near one or the far one glows.
    static Node Trees(bool isFront) => Group("", 0, 0, 600, 600,
        Flat("frame", 0, 0, 600, 540, "#B9804E", 30),
        Flat("sky", 0, 0, 540, 480, "#CDEEFF", 12),
        Flat("grass", 0, -130, 540, 220, "#8BD46A", 12),
        isFront ? null : Pill("glow", 150, 70, 190, 190, "#FFE27ACC"),
        Pic("🌲", 150, 60, 130),
        Pic("🌲", 10, -10, 210),
        isFront ? Pill("glow", -140, -60, 330, 330, "#FFE27ACC") : null,
        Pic("🌲", -140, -70, 330));

    // What Pip has painted so far, in the measures of her canvas.

    static Node[] Sky() => [Flat("sky", 0, 100, 1000, 460, "#BDE8FF", 0), Flat("grass", 0, -190, 1000, 260, "#8BD46A", 0)];

    /// <summary>
    /// Each painter returns a collection even for a single piece, so that pages can spread them one
    /// after another. The order of spreading is the order of drawing.
    /// </summary>
    static Node[] Mountain() => [Pic("🏔️", -230, 60, 400)];

    /// <summary>
    /// Reaches from -280 up to 20, while the grass ends at -60, so the top 80 stand out against the
    /// sky.
    /// </summary>
    static Node[] Hill() => [Pill("hill", 190, -130, 520, 300, "#6CC257")];

    /// <summary>
    /// Covers x from -115 to 315 and the hill x from -70 to 450, at overlapping heights, so the
    /// lake has to be spread after the hill or it would vanish behind it in part.
    /// </summary>
    static Node[] Lake() => [Pill("lake", 100, -165, 430, 130, "#4FB3F6"), Pill("light", 60, -150, 190, 18, "#BFE7FF")];

    static Node[] Falls() => [Pic("waterfall", -60, 10, 200)];

    /// <summary>
    /// An open form is a line and not a filled shape; Edge is its thickness.
    /// </summary>
    static Node[] Trail() => [Group("path", -240, -170, 200, 200,
        new Form("M10 100 C60 80 0 50 60 0", "#C99A6B") { Edge = 16, Open = true, Touchable = false })];

    /// <summary>
    /// Lays out ten flowers first and cuts the list afterwards, so those that are left keep their
    /// places. With left = 7, flowers 7, 8 and 9 are gone and the others haven't moved. The first
    /// row of five is shifted by -30 and the second by +30, so the rows don't stand exactly above
    /// each other.
    /// </summary>
    static IEnumerable<Node> Flowers(int left) => InRows(10, 5, 180, 70, 0, -215)
        .Select((at, i) => Pic(i % 2 == 0 ? "🌼" : "🌷", at.X + i / 5 * 60 - 30, at.Y, 84)).Take(left);

    /// <summary>A canvas as large as a door, on its legs.</summary>
    static Node Canvas(float x, params IEnumerable<Node> painted) => Group("canvas", x, 70, 1000, 640,
        Flat("leg", -330, -330, 34, 300, "#A9704A", 10).Turned(-8),
        Flat("leg", 330, -330, 34, 300, "#A9704A", 10).Turned(8),
        Panel("frame", 0, 0, 1000, 640, "#C98E5C"),
        Group("paper", 0, 0, 940, 580, [new Mask { Radius = 16 }, Flat("white", 0, 0, 940, 580, Color.White, 0), .. painted]));

    /// <summary>
    /// From back to front: the waterfall lies over the mountain's edge, the lake over the hill, and
    /// the flowers over everything. A smaller number shows a meadow that has been nibbled at.
    /// </summary>
    static IEnumerable<Node> Whole(int flowers = 10) => [.. Sky(), .. Mountain(), .. Hill(), .. Falls(), .. Lake(), .. Trail(), .. Flowers(flowers)];

    /// <summary>
    /// The canvas tells the story: pieces are added page by page up to Whole(), then Whole(7), then
    /// a few pieces without sky or grass, then the mountain alone, then bare paper. In the
    /// movements the last two numbers are start and length in time, and they have to fit each
    /// other: the fish rises from 1 to 1.6 and dives from 1.7, and the first flower reaches the
    /// goat at 1.1 and leaves at 1.2. Board i of the fence comes at .6 + i * .3 and leaves two
    /// later, so all four stand together from 1.5 to 2.6.
    /// </summary>
    public Node V1() => Story(
        ([("pip happy", "Today I'm painting the whole valley!")],
            Page(Place.Hills, Canvas(180, Sky()), Friend("pip", -560, Pose.Draw, 1.25f).FacingRight())),
        ([("pip", "At the back there's a mountain. It's higher than the hill.")],
            Page(Place.Hills,
            [
                Canvas(60, [.. Sky(), .. Mountain(), .. Hill()]),
                Pic("🪑", -640, -230, 300),
                Friend("pip", -640, Pose.Draw, 1, -140).FacingRight(),
                Friend("fox", 780, size: 1).Feels(Feeling.Surprised, 3),
                .. Enumerable.Range(0, 9).Select(i => Pic("❄️", -100 + i * 30, 260, 70).Moves(690 + i * 24, -20 - i % 3 * 50, 1.6f + i * .2f, 1.2f)),
            ])),
        ([("fox surprised", "Brr! Your picture is real!")],
            Page(Place.Hills,
                Canvas(-160, [.. Sky(), .. Mountain(), .. Hill()]),
                Friend("fox", 640, Pose.Shoulders, 1.2f).Feels(Feeling.Surprised).OnFace(Pic("❄️", 0, 0, 0), -.62f, .5f),
                Pic("❄️", 480, -300, 110),
                Pic("❄️", 820, -310, 120))),
        ([("pip", "And now a lake!")],
            Page(Place.Hills,
                Canvas(200, [.. Sky(), .. Mountain(), .. Hill(), .. Lake()]),
                Friend("pip", -560, Pose.Draw, 1.25f).FacingRight(),
                Pill("water", 300, -320, 300, 70, "#4FB3F6").Grows(2.6f, .8f, 2),
                Pic("🐟", 300, -110, 150).Moves(620, 260, 1, .6f).Turns(-90, 1, .6f).Moves(760, -290, 1.7f, .6f))),
        ([("panda happy", "Splash! It's warmer than my bath!")],
            Page(Place.Hills,
                Canvas(0, [.. Sky(), .. Mountain(), .. Hill(), .. Lake()]),
                Friend("panda", 120, Pose.Swim, 1.05f, -130),
                Pic("💦", 330, 0, 170).Comes(.6f),
                Pic("💦", -130, -10, 150).Comes(.9f),
                Friend("pip", -700, Pose.Clap, 1.1f))),
        ([("pip happy", "A waterfall, a path, and a meadow with a hundred flowers!")],
            Page(Place.Hills,
                Canvas(180, Whole()),
                Friend("pip", -560, Pose.Cheer, 1.25f),
                Pic("🦋", 300, -100, 130).Moves(820, 330, 1, 2),
                Pic("🦋", 60, -120, 120).Moves(-330, 360, 1.6f, 2),
                Pic("🦋", 420, -130, 110).Moves(840, 60, 2.2f, 2))),
        ([("rabbit", "It's so quiet. Paint somebody, Pip!"), ("pip", "A goat! Goats are nice.")],
            Page(Place.Hills,
                Canvas(0, Whole()),
                Friend("rabbit", 740, Pose.Point, 1.1f),
                Friend("pip", -720, Pose.Draw, 1.1f).FacingRight(),
                Pic(Goat, 40, -60, 330).Comes(3.6f))),
        ([(Goat, "Meh! Is this salad free?")],
            Page(Place.Hills,
                Canvas(0, Whole(7)),
                Pic(Goat, -60, -90, 480).Turns(-14, .6f, .3f).Turns(0, 1.2f, .3f).Turns(-14, 1.8f, .3f),
                Pic("🌼", 230, -130, 130).Moves(-170, -60, .6f, .5f).Leaves(1.2f),
                Pic("🌷", 330, -150, 130).Moves(-170, -60, 1.6f, .5f).Leaves(2.2f))),
        ([("pip scared", "Stop! That's my meadow!")],
            Page(Place.Hills,
                Canvas(180, [.. Mountain(), .. Falls(), .. Lake()]),
                Pic(Goat, 300, -60, 420),
                Friend("pip", -500, Pose.Shout, 1.25f).Feels(Feeling.Scared))),
        ([("fox", "Quick, paint a fence!")],
            Page(Place.Hills,
            [
                Canvas(60, Mountain()),
                Pic(Goat, 160, -60, 400),
                .. SideBySide(4, 130).Select((x, i) => Flat("board", x - 160, -60, 60, 260, "#C98E5C", 14).Comes(.6f + i * .3f).Leaves(2.6f + i * .3f)),
                Friend("pip", -640, Pose.Draw, 1.1f).FacingRight(),
                Friend("fox", 780, Pose.Point, 1.1f),
            ])),
        ([("pip sad", "No path, no lake, no mountain. Only a goat on white paper.")],
            Page(Place.Hills,
                Canvas(180),
                Pic(Goat, 180, 10, 480).Grows(1.08f, 3.4f, .2f).Grows(1, 3.7f, .2f),
                Friend("pip", -540, Pose.Stand, 1.25f).Feels(Feeling.Sad))),
        ([("owl happy", "Beautiful! What's its name?"), ("pip proud", "\"Goat in the Snow.\"")],
            Page(Place.Museum,
                Canvas(0),
                Pic(Goat, 0, 70, 460),
                Pic("🥇", 420, 330, 220).Comes(3.4f),
                Friend("owl", -730, Pose.Clap, 1.1f),
                Friend("pip", 740, Pose.Bow, 1.15f).Feels(Feeling.Proud))));

    /// <summary>
    /// A card is a key, a picture, the reply when it's right and the reply when it's wrong. Each
    /// clue below names its answer by the key and not by the picture: the meadow clue says
    /// "meadow", though the card shows the sprite called Meadow. A key changed in one place must be
    /// changed in the other. The clues come in a different order from the cards, so the position
    /// gives nothing away.
    /// </summary>
    public Node V2() => RepliedCards.Of(new question(), Place.Museum, Staging.Photos,
        [
            new("valley", "valley", "Yes. The cows sleep well down there.", "No, that lies deep between mountains."),
            new("lake", "lake", "Right. You can row across it.", "Too wet for that!"),
            new("waterfall", "waterfall", "Yes, and it never gets tired.", "Careful, it's louder than my question."),
            new("meadow", Meadow, "That's right. Bzzz!", "The bees say no."),
            new("path", "path", "Yes. Follow the boots!", "That one only takes you home."),
        ],
        ("The river jumps off a rock.", "waterfall"),
        ("The mountains are high, and the sun comes late here.", "valley"),
        ("Bees love it more than a car park.", "meadow"),
        ("A boat lies on it, and there are no waves.", "lake"),
        ("It's narrower than a road, and only feet can use it.", "path"));

    /// <summary>
    /// The first five are the words of V2, now in sentences of their own. The last two are phrases,
    /// and their pictures differ only in which tree glows.
    /// </summary>
    public Node V3() => ReadTheCard(
    [
        new("valley", "valley", "Down in the valley, somebody is cooking soup.", ""),
        new("lake", "lake", "The lake was so still that I saw two pandas.", ""),
        new("waterfall", "waterfall", "Under the waterfall I don't need a comb.", ""),
        new("meadow", Meadow, "I lay on the meadow, and a bee lay on me.", ""),
        new("path", "path", "This path is longer than my breath!", ""),
        new("at the front", Front, "The tree at the front is big.", ""),
        new("at the back", Back, "The tree at the back looks like broccoli.", ""),
    ]);

    // All that the questions are about.
    static Node Painting() => Group("painting", 0, 0, World.Width, World.Height,
        Flat("sky", 0, 170, 1920, 760, "#BDE8FF", 0),
        Flat("grass", 0, -300, 1920, 500, "#8BD46A", 0),
        Pic("🏔️", -420, 130, 800),
        Pic("waterfall", 120, 130, 420),
        Pic("🚩", 420, 150, 280),
        Pill("hill", 620, -140, 860, 480, "#6CC257"),
        Pic("🏡", 740, 120, 300),
        Group("path", 470, -220, 500, 500, new Form("M5 100 C90 90 10 50 70 12", "#C99A6B") { Edge = 16, Open = true, Touchable = false }),
        Pic(Goat, -330, -230, 640));

    /// <summary>
    /// An answer is three indices, one into each list of sentence pieces. The lake question has 0,
    /// 0, 2 and so gives "The lake is behind the hill."; the soup question has 3, 1, 4 and gives
    /// "The path goes to the house." The same indices make the spoken answer, so text and sound
    /// can't drift apart. Painting() is called anew for each question, which gives each its own
    /// framed copy.
    /// </summary>
    public Node V4()
    {
        (string Question, int First, int Second, int Third)[] asked =
        [
            ("Where is the lake? You can only see a flag on a boat.", 0, 0, 2),
            ("What is at the back of the picture and falls down all day?", 4, 0, 1),
            ("Who is so near that you can count his teeth?", 1, 0, 0),
            ("What has snow on top, and the hill hasn't?", 2, 0, 3),
            ("How do we get to our soup?", 3, 1, 4),
        ];
        // The numbers in asked point into these lists. Putting in a piece anywhere but at the end
        // shifts the meaning of the answers after it, and an index beyond the end throws while the
        // data is being built.
        string[] first = ["The lake", "The goat", "The mountain", "The path", "The waterfall"], second = ["is", "goes"];
        string[] third = ["at the front", "at the back", "behind the hill", "higher than the hill", "to the house"];
        var part = new C9_L15_V4
        {
            m_btn = Sentences.WordModel(54),
            s_parent = Group("sentence", 0, 0, World.Width, World.Height),
            data =
            [
                .. asked.Select(a => new C9_L15_V4_Data
                {
                    s_obj = Sentences.Framed(Painting(), -165, 100, 750),
                    question = a.Question,
                    text = first,
                    text1 = second,
                    text2 = third,
                    answer = [a.First, a.Second, a.Third],
                    sound = Spoken(a.Question),
                    audio = Spoken($"{first[a.First]} {second[a.Second]} {third[a.Third]}."),
                }),
            ],
        };
        // The word button and the framed paintings hang nowhere in the sentence group, so they are
        // handed to the scene here. The Select takes in a new question's painting by itself.
        return On(Place.Hills, Scene(part, Host(), part.s_parent, Pages.Models([part.m_btn, .. part.data.Select(d => d.s_obj)])));
    }

    /// <summary>
    /// The forms are drawn 100 units high and width / height * 100 wide, which keeps the units
    /// square. For 380 by 440 the ratio is about .864, so the mountain is M0 100 L43 0 L86 100 Z.
    /// The snow cap starts 28 down, where the slopes have reached 36 and 64 hundredths of the
    /// width, so its corners lie on the edges: 31 and 55 here. Rounding to whole numbers also keeps
    /// a decimal comma out of the path.
    /// </summary>
    static Node Peak(float x, float y, float width, float height) => Group("peak", x, y, width, height,
        new Form($"M0 100 L{width / height * 50:0} 0 L{width / height * 100:0} 100 Z", "#8A93AE") { Touchable = false },
        new Form(
            $"M{width / height * 36:0} 28 L{width / height * 50:0} 0 L{width / height * 64:0} 28 L{width / height * 50:0} 20 Z",
            Color.White)
        { Touchable = false });

    public Node V5()
    {
        // Each problem ends in "thing,place". The thing must be spelled as in Named and in Lays
        // below, and the place as in PlaceFor, since these words are all that ties a request to
        // its picture.
        var part = new C9_L15_V5
        {
            problems =
            [
                Ask("Something with horns belongs at the front. It says sorry.", "goat,grass"),
                Ask("People need a roof in the valley.", "house,valley"),
                Ask("Two friends want to row.", "boat,lake"),
                Ask("Close the hole in the sky with something white!", "cloud,sky"),
                Ask("Who wants to walk to the waterfall?", "boots,path"),
            ],
        };
        part.contentList =
        [
            "The goat was here again. Let's mend the picture!",
            "At the front the grass is empty.",
            "In the valley there was a village.",
            "The lake looks lonely.",
            "And at the back the sky has a hole.",
        ];
        // Made from the finished list, so sound and line have the same index. It has to come after
        // contentList is set.
        part.clipList = Spoken(part.contentList);
        // A place has a name, a position and size, what is drawn there from the start, and the
        // thing that belongs in it. The list is empty where the big picture already shows the
        // spot. Positions are those of the stage, while the picture's own pieces are shifted by
        // its (120, 40): the lake at (290, -130) appears at (410, -90), close to its place at
        // (400, -95). Moving the picture means moving these too.
        Node[] places =
        [
            LooseThings.PlaceFor("valley", -165, 30, 230, 200, [], Named("house", Pic("🏡", 0, 0, 220))),
            LooseThings.PlaceFor("lake", 400, -95, 420, 150, [], Named("boat", Pic("🛶", 0, 30, 250))),
            LooseThings.PlaceFor("sky", 160, 310, 260, 170,
                [Pill("hole", 0, 0, 200, 110, "#B9804E"), Pill("bite", -80, 36, 80, 70, "#B9804E"), Pill("bite", 80, -30, 90, 70, "#B9804E")],
                Named("cloud", Pic("☁️", 0, 0, 270))),
            LooseThings.PlaceFor("path", 120, -75, 150, 190,
                [Group("trail", 0, -20, 150, 230, new Form("M5 100 C60 70 0 40 45 0", "#C99A6B") { Edge = 16, Open = true, Touchable = false })],
                Named("boots", Pic("🥾", 0, -10, 140))),
            LooseThings.PlaceFor("grass", -240, -220, 380, 190, [], Named("goat", Pic(Goat, 0, 50, 300))),
        ];
        // The things lie in a column at x = 845, beyond the frame, whose right edge is at 120 +
        // 605 = 725. Thing and position pair up by index, and the heights are shuffled: the goat,
        // which is asked for first, lies in the middle at 35 and not at the top.
        return On(Place.Hills, Scene(part,
        [
            Host(),
            Later(Named("Panel", AsOne(Group("whole", 120, 40, 1210, 790,
                Panel("frame", 0, 0, 1210, 790, "#C98E5C"),
                Group("paper", 0, 0, 1150, 730,
                    new Mask { Radius = 16 },
                    Flat("sky", 0, 160, 1150, 430, "#BDE8FF", 0),
                    Flat("grass", 0, -210, 1150, 330, "#8BD46A", 0),
                    Peak(-480, 80, 420, 400),
                    Peak(-80, 100, 380, 440),
                    Pill("floor", -285, -95, 330, 130, "#8BD46A"),
                    Pic("waterfall", 150, 30, 250),
                    Pill("lake", 290, -130, 470, 150, "#4FB3F6")),
                Later(Named("mark",
                    Group("", 0, 0, 1230, 810,
                        new Shape { Color = Color.Clear, Radius = 50, Border = 18, BorderColor = Color.Yellow, Touchable = false }))))))),
            Named("Main", AsOne(places)),
            .. part.Lays([("goat", Goat), ("house", "🏡"), ("boat", "🛶"), ("cloud", "☁️"), ("boots", "🥾")], 150,
                [new(845, 35), new(845, 330), new(845, -110), new(845, 180), new(845, -255)], places),
        ]));
    }

    public Node V6()
    {
        // Eight lines for the eight layers below, in the same order: the fourth, about the sun,
        // goes with the rooster. A new line needs a layer at the same place in the list.
        var part = new C9_L15_V6
        {
            textList =
            [
                "It's dark in my valley.",
                "At the back I put a long, sleepy mountain.",
                "A path climbs up to its nose.",
                "Now the sun comes up behind it!",
                "The lake wakes up and turns blue.",
                "Cows walk onto the meadow for breakfast.",
                "The waterfall brushes the mountain's teeth.",
                "And at the front there's me, with paint on my ears!",
            ],
        };
        // Reads textList, so it must follow the initializer; each sound then has its line's index.
        part.audioList = Spoken(part.textList);
        // Made before the layers because the rooster's layer refers to it: its Follows brings in
        // the day. The sun starts at (250, -60), within the sleeping mountain's outline, and
        // climbs to 330, so it seems to rise from behind the mountain.
        var day = Later(Group("day", 0, 0, World.Width, World.Height,
            new FadesIn(),
            new Node("meadow") { With = { new Backdrop(Place.Meadow) } }.Fill(),
            Pic("☀️", 250, -60, 380).Moves(330, 330, .3f, 3)));
        // Each layer adds only what is new and counts on the earlier ones: the path climbs the
        // mountain of the second layer, and the white teeth at (60, -86) lie across the foot of
        // the waterfall at (60, 10). All start hidden through Later.
        part.s_parent = Group("picture", 0, 0, World.Width, World.Height,
        [
            .. new[]
            {
                Layer(Pic("👀", -845, -200, 120)),
                Layer(Sleeper(), Brush(-500, 200)),
                Layer(
                    Group("path", -95, -190, 300, 380, new Form("M0 100 C70 80 0 50 62 0", "#C99A6B") { Edge = 10, Open = true, Touchable = false }),
                    Brush(-100, -100)),
                Layer(Pic("🐓", -850, -240, 240), Brush(300, 300)).With(new Follows { then = day }),
                Layer(Pill("lake", 560, -250, 620, 150, "#4FB3F6", new PopUp()), Pic("🦆", 620, -190, 150).Comes(1), Brush(500, -150)),
                Layer(Pic("🐄", 1200, -210, 250).Moves(180, -260, .2f, 2.2f), Pic("🐄", 1500, -160, 210).Moves(-240, -230, .2f, 2.6f)),
                Layer(Pic("waterfall", 60, 10, 230), Flat("teeth", 60, -86, 170, 34, Color.White, 10).Comes(1), Brush(60, 60)),
                Layer(
                    Friend("jun", -640, Pose.Cheer, 1.35f),
                    Pill("paint", -760, 40, 54, 54, Color.Blue),
                    Pill("paint", -520, 60, 44, 44, Color.Red)),
            }.Select(Later),
        ]);
        // The day comes before the picture, so the bright meadow covers the night but stays behind
        // what has been painted.
        return On(Place.Night, Scene(part, day, part.s_parent));

        // As large as the stage and centred on it, so positions inside a layer are stage
        // positions.
        static Node Layer(params IEnumerable<Node> with) => Group("layer", 0, 0, World.Width, World.Height, with);

        // A mountain that lies on its back and sleeps.
        static Node Sleeper() => Group("mountain", 0, 20, 1500, 500,
            new PopUp(),
            new Form(
                "M2 100 C30 60 60 20 100 30 C120 34 126 8 148 10 C168 12 166 40 186 44 C220 50 262 70 298 100 Z",
                "#7C8FB5")
            { Bottom = "#5F7199", Touchable = false },
            Flat("eye", -30, 60, 70, 12, Color.Ink, 6),
            Flat("eye", 170, 40, 70, 12, Color.Ink, 6),
            Pill("mouth", 60, -100, 190, 60, "#3B4A66"));

        // Strokes across the point (x, y) and disappears: Brush(-500, 200) starts at (-660, 260),
        // is at (-300, 140) after 1, back at (-540, 240) after 1.6, and leaves at 1.8. Pass the
        // middle of what is being painted.
        static Node Brush(float x, float y) => Pic("🖌️", x - 160, y + 60, 200).Moves(x + 200, y - 60, 0, 1).Moves(x - 40, y + 40, 1, .6f).Leaves(1.8f);
    }

    /// <summary>
    /// Each line of the song has a page that acts it out. In the second, daisies 0 to 2 leave at 1,
    /// 1.7 and 2.4 while the two tulips stay, for he's eating still. In the last, the cake arrives
    /// at 1.3 and is gone at 1.4, before its plate at 2.6.
    /// </summary>
    public Node V7() => Song(Goat,
        ("Down in the valley, up on the hill,",
            Page(Place.Mountains,
                Friend("fox", -560, Pose.Climb, .9f),
                Friend("bear", -120, Pose.Climb, .9f),
                Pic(Goat, 420, -90, 480))),
        ("The goat is eating, he's eating still!",
            Page(Place.Meadow,
            [
                Pic(Goat, 60, -80, 560),
                .. SideBySide(5, 190).Select((x, i) => i < 3 ? Pic("🌼", x - 420, -280, 150).Leaves(1 + i * .7f) : Pic("🌷", x + 330, -280, 150)),
            ])),
        ("Over the meadow, along the lake,",
            Page(Place.River,
                Friend("rabbit", -900, Pose.Run, 1).Walks(-420, 0),
                Friend("pip", -500, Pose.Run, 1).Walks(0, 0),
                Pic(Goat, 100, -130, 400).Moves(560, -130, 0, 2.4f))),
        ("He ate my picture, he ate my cake!",
            Page(Place.Meadow,
                Pic(Goat, 220, -70, 560),
                Pic("🍰", -60, -130, 230).Moves(60, -30, .8f, .5f).Leaves(1.4f),
                Pic("🍽️", -120, -270, 200).Leaves(2.6f),
                Friend("pip", -560, Pose.Head, 1.2f).Feels(Feeling.Surprised))));

    /// <summary>
    /// Works by keys as V2 does, with a fifth entry that names a character for the card. It needn't
    /// be what the picture shows: the mountain has the bear, and the bee has Pip.
    /// </summary>
    public Node V8() => RepliedCards.Of(new quiz(), Place.Library, Staging.Book,
        [
            new("mountain", "🏔️", "It's higher than all the hills.", "I'm far away. I can't hear you.", "bear"),
            new("duck", "🦆", "Quack! Come in, it's lovely.", "My feet are wet. Guess again!", "🦆"),
            new("snail", "🐌", "I like the view.", "I'm still walking.", "snail"),
            // These two stand on the front page's edge.
            new("goat", Goat, "Hello! Your picture tastes good.", "Meh! I'm too near for that.", Goat),
            new("bee", "🐝", "Honey on Friday!", "No time, I'm working.", "pip"),
        ],
        ("Who is at the front and breathes on the glass?", "goat"),
        ("Who is at the back and wears a white hat?", "mountain"),
        ("Who lives on the lake?", "duck"),
        ("Who buys nothing on the meadow, but takes something sweet?", "bee"),
        ("Who started on the path yesterday and is still there?", "snail"));

    /// <summary>
    /// Word, picture and clue stand in one row, so they can be reordered freely. The clues for
    /// front and back break off at the end, and the spelled word completes them.
    /// </summary>
    public Node V9()
    {
        (string Word, Sprite Picture, string Line)[] words =
        [
            ("lake", "lake", "Ducks land on it."),
            ("path", "path", "It's smaller than a road."),
            ("hill", "place Hills", "It's lower than a mountain."),
            ("goat", Goat, "It ate the picture."),
            ("meadow", Meadow, "Flowers and bees share it."),
            ("valley", "valley", "It lies between two mountains."),
            ("front", Front, "The near things are at the …"),
            ("back", Back, "The far things are at the …"),
            ("mountain", "🏔️", "It wears snow like a hat."),
            ("waterfall", "waterfall", "The water goes down with a roar."),
        ];
        // Cards and questions come from the same array and therefore match by index. The letters
        // are joined in order with repeats kept: "waterfall" becomes w,a,t,e,r,f,a,l,l.
        var scene = TapTheLetter([.. words.Select(w => new Word(w.Word, w.Picture, "", ""))], wholeWord: true)
            .Asks(words.Select(w => (w.Line, string.Join(',', w.Word.ToCharArray()))));
        // The counter is tied to the QuizPart on the scene node itself, so the scene must come
        // from TapTheLetter before it is wrapped.
        return WithCounter(scene, scene.Get<QuizPart>()!, Grows.Ship);
    }
}
