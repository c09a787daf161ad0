/*
 * Two reading turns are built here, with two components that watch them while they run. V5 pairs
 * the words with riddles and shows a picture page for each; OnlyTheRightWord sits on those pages
 * and hides the other words while a consequence is to be seen. V6 lays the letters of three words
 * over drawings of the things themselves, and OnceSpelled keeps one figure in each drawing out of
 * sight until the word is complete. Both components find their quiz or letters through the node
 * tree, so it matters where their nodes are hung.
 */
using static Kestova.Lessons.HappensWithWords;

namespace Kestova.Camps;

// Whoever reads a name sets things going; and words are written on whatever is long enough.
public sealed partial class C1_L23
{
    // The words stand at the right edge.
    static readonly (string Line, Func<Node> Page)[] riddles =
    [
        // The wind takes it, with all who hold on to it.
        ("It keeps my nose dry. Which word is it?", () => View(Wet(Place.Garden), 1.4f, 200, 0, Until(
            AsOne(Pic(Umbrella, -150, 140, 1100).Floating(), Friend("fox", -300, Pose.Stand, 1.6f, -850).Feels(Feeling.Happy).Looks(4, 8)),
            AsOne(Pic(Umbrella, 60, 270, 700).Floating(), Friend("fox", -50, Pose.Cheer, 1, -420).Feels(Feeling.Surprised)).At(-260, -170).Moves(-260, -60, .1f, 1).Wobbles(7, .2f, .4f)))),
        ("Zebra drives it. Read its name.", () => View(Place.Hills, Mood.Evening, 1.3f, 200, 0, Until(
            Van(-230, 1150).At(-230, -40),
            AsOne(Van(0, 1150), Snail(60, 310, .5f).Bobs(0, 60, .2f, .3f)).At(-230, -40).Bobs(0, 60, .1f, .25f).Bobs(0, 60, .7f, .25f).Sounds("tune@tuba:F4:0.14 F4:0.25", .1f), Pic("💨", 430, -250, 260).Comes(.3f)))),
        // Somebody has been in it.
        ("I drink it. Which word is it?", () => View(Place.Kitchen, 1.6f, 200, 0, Until(
            Friend("fox", -560, Pose.Mouth, 1.8f, -860).Feels(Feeling.Yummy),
            Friend("fox", -560, Pose.Head, 1.8f, -860).Feels(Feeling.Surprised).Looks(8, 8), Pic("🐟", 110, -60, 330).Moves(80, 350, .1f, .5f).Turns(-40, .1f, .5f), Drops(-170, 200, 240, .3f), Drops(400, 230, 240, .4f)),
            Pic("glass of water", 110, -90, 820).Floating())),
        // His reflection would rather dance.
        ("That's me! Which word is it?", () => View(Place.Bedroom, Mood.Night, 1.4f, 200, 0,
            Oval(120, 70, 680, 860, "#DDF1FF", "#A9D3F2").Edged(44, "#FFC94D"), Until(
            AsOne(Friend("fox", 120, Pose.Stand, .95f, -220).Feels(Feeling.Proud), Friend("fox", -560, Pose.Stand, 1.5f, -740).Feels(Feeling.Proud)),
            Friend("fox", 120, Pose.Dance, .95f, -220).Feels(Feeling.Laughs), Friend("fox", -560, Pose.Head, 1.5f, -740).Feels(Feeling.Surprised).Looks(8, 4)))),
        ("Down, up, down! What is this?", () => View(Place.Playground, 1.5f, 200, 0, Until(
            AsOne(HangingYoYo().Bobs(0, 130, .3f, .5f).Bobs(0, 130, 1.3f, .5f), Friend("mouse", -700, Pose.Stand, 1.1f, -430).Feels(Feeling.Surprised).Looks(8, 8)),
            AsOne(HangingYoYo(), Friend("mouse", -190, Pose.Cheer, .8f, 110).Feels(Feeling.Laughs)).Bobs(0, 70, .1f, .4f).Bobs(0, 70, 1, .4f)))),
        // Her rider is the snail.
        ("She's black and white. Which word is it?", () => View(Place.Desert, 1.4f, 200, 0, Until(
            Friend(zebra, -230, Pose.Stand, 2, -460),
            AsOne(Friend(zebra, 0, Pose.Run, 1.55f, -400), Snail(100, 0, .6f)).At(-60, 0).Moves(-400, 0, .1f, 3), Pic("💨", 420, -290, 380).Comes(.2f), Pic("💨", 120, -330, 260).Comes(.8f)))),
    ];

    /// <summary>
    /// The yo-yo comes after the cord and covers its lower end: the cord stops at y 0, inside a
    /// picture of size 620 around -60. Each call builds new nodes, which the riddle needs, as it
    /// uses one for the question and another for what follows.
    /// </summary>
    static Node HangingYoYo() => AsOne(Cord(Color.White, 16, new(-170, 900), new(-170, 0)), Pic(YoYo, -170, -60, 620).Floating());

    /// <summary>
    /// The list of pages has seven entries for six riddles, since the first riddle stands in it
    /// twice: once plain at index 0, then again inside Later at index 1. Page() is called anew for
    /// each entry, so these two share no nodes.
    /// </summary>
    public Node V5()
    {
        // Zip goes by position and stops at the shorter list, so the riddles have to stand in the
        // order of Words. The with expression puts the question on a copy of the word.
        var scene = ChooseTheWord([.. Words.Zip(riddles, (word, riddle) => word with { Question = riddle.Line })]);
        scene["fox"].Destroy();
        scene["card"].Opacity = 0;
        // The first picture is there before the first question.
        var pages = AsOne([new TurnsWithQuestions(), .. riddles.Take(1).Concat(riddles).Select((riddle, i) => i == 0 ? riddle.Page() : Later(riddle.Page()))]);
        // The nodes of the words come from the quiz part, which ChooseTheWord has put on the
        // scene.
        var words = scene.Get<CardQuizPart>()!.cardTransList;
        foreach (var (i, word) in words.Index())
        {
            // The words stand in a column, 190 apart from the top down: the first at y 200, the
            // second at 10, the third at -180.
            word.Position = new(715, 200 - i * 190);
            // Every word gets a TellsOn of its own, yet they all point to the one pages node,
            // which therefore has to be built before this loop.
            word["right"].Add(new TellsOn { pictures = pages });
        }
        // OnlyTheRightWord has to sit on pages: it searches upwards for the CardQuizPart and
        // downwards for the consequences, and pages lies between the two.
        return scene.Lying(pages.With(new OnlyTheRightWord()));
    }

    // Each word is written on the thing itself.
    public Node V6()
    {
        // The order van, fox, box counts: the drawings below are matched to the panels by
        // position, and scene[2] is taken for the box.
        var scene = TapTheLetter([Taught("van"), new("fox", "🦊", "", ""), new("box", "📦", "", "")], wholeWord: true);
        // Only the first word may be copied.
        foreach (var question in scene.Get<QuizPart>()!.problems.Skip(1)) question._questionText = "Spell the word …";
        Node[] things = [LettersOnTheVan(), LettersOnTheTail(), LettersOnTheBox()];
        // Wheels and feet are seen above them.
        scene["letters"].Position = new(190, -268);
        // Zip ends with the third drawing, so children of the scene after the first three panels
        // are left alone.
        foreach (var (panel, thing) in scene.Children.Zip(things))
        {
            panel["back"].Destroy();
            // This child is picked by its index and not by name, so it has to go before the
            // drawing is added; afterwards index 0 would be the drawing.
            panel.Children[0].Destroy();
            // At index 0 the drawing lies behind the gaps and letters. The Skip(1) for the box
            // further down counts on this, as it leaves the drawing in place and lowers only the
            // rest.
            panel.Add(thing.At(-190, -205), 0);
            // The last two digits, C8, are the opacity, 200 of 255, so the drawing still shimmers
            // through the gaps.
            foreach (var gap in panel.Children.Where(c => c.Name == "gap")) gap.Get<Shape>()!.Color = "#FFFFFFC8";
        }
        // Above the box there is room for whoever is in it.
        foreach (var letter in scene[2].Children.Skip(1)) letter.Position -= new Vector2(0, 230);
        return scene;
    }

    /// <summary>
    /// The body is 1200 wide and begins at x -370, so its middle is 230, from which bumper and
    /// wheels are measured. Its path runs down to 400 from y 390, which puts the lower edge at -10,
    /// the height of the wheels' centres. The window frame comes last and covers the rim of the
    /// masked zebra.
    /// </summary>
    static Node LettersOnTheVan() => AsOne(
    [
        Landscape(new(Place.Street, Mood.Evening), 1.2f, 0, 60),
        Friend("🐌", 520, Pose.Cheer, .4f, 375).With(new OnceSpelled()),
        // Its nose is at the left.
        Cut("M 0 400 V 260 Q 10 200 70 180 L 150 50 Q 180 0 240 0 H 1140 Q 1200 0 1200 60 V 400 Z", 14, "#FFFFFF", "#DCCBF2").At(-370, 390),
        Box(230, 10, 1200, 60, 20, "#9B7BE0", "#7F5FC8"),
        Box(-350, 110, 60, 90, 30, "#FFD84A", "#FFB52E"),
        Box(818, 110, 40, 90, 20, "#FF6F7D", "#E0455A"),
        .. SideBySide(2, 740).SelectMany(x => new[] { Oval(230 + x, -10, 200, 200, "#5B2E6B", "#3E1D4A"), Oval(230 + x, -10, 90, 90, "#E9DDFA", "#B9A3DB") }),
        Group("window", -50, 215, 260, 250, new Shape { Color = "#FFE9B0", Bottom = "#F6B979", Radius = 50, Touchable = false }, new Mask { Radius = 50 }, Friend(zebra, 0, Pose.Stand, .85f, -290)),
        Box(-50, 215, 276, 266, 58, Color.Clear).Edged(18, "#7F5FC8"),
    ]);

    /// <summary>
    /// Tail and white tip are both placed at (-120, -90), so their paths share one set of
    /// coordinates and meet at the point 1060 -230. Moving one means moving the other by as much.
    /// </summary>
    static Node LettersOnTheTail() => AsOne(
        Landscape(Place.Forest, 1.3f, 0, 60),
        Friend("mouse", 560, Pose.Cheer, .4f, 325).With(new OnceSpelled()),
        Friend("fox", 1, Pose.Stand, 1.2f).At(-270, -330).Feels(Feeling.Proud),
        Cut("M 0 0 C 40 -330 250 -420 560 -420 C 850 -420 960 -360 1060 -230 C 960 -160 850 -130 620 -140 C 420 -150 300 -60 200 60 Z", 20, "#FF9A45", "#E06A22").At(-120, -90),
        Cut("M 830 -404 Q 960 -360 1060 -230 Q 970 -165 820 -136 Q 900 -270 830 -404 Z", 14, "#FFFFFF", "#F3E3DA").At(-120, -90));

    // She has been waiting in it.
    static Node LettersOnTheBox() => AsOne(
        Landscape(new(Place.LivingRoom, Mood.Night), 1.3f, 0, 60),
        Box(395, 150, 800, 60, 10, "#A8703F", "#8E5A30"),
        Friend(zebra, 395, Pose.Cheer, 1.4f, -180).Floating().With(new OnceSpelled()),
        Cut("M 0 0 L -130 60 L -60 130 L 60 40 Z", 10, "#FFDDAF", "#EDBB80").At(0, 145),
        Cut("M 0 0 L 130 60 L 60 130 L -60 40 Z", 10, "#FFDDAF", "#EDBB80").At(790, 145),
        Box(395, -20, 820, 330, 14, "#F6CC96", "#DFA469"),
        Box(395, 126, 820, 40, 12, "#FFE0B4", "#F3C68F"));
}

/// <summary>Beside what a word does, no other is seen.</summary>
public sealed class OnlyTheRightWord : Component
{
    /// <summary>
    /// The opacity of every word is set anew each time, so the hidden ones come back by themselves
    /// when the consequence is gone.
    /// </summary>
    protected override void OnFrame()
    {
        var quiz = Node.Above<CardQuizPart>()!;
        var isFound = Node.AllBelow<Consequence>(hidden: false).Any();
        // A word is hidden only if something is found and its label differs from the answer. The
        // index is held at the last problem, because questionNum may run past the end: with six
        // problems, 6 becomes 5.
        foreach (var word in quiz.cardTransList) word.Opacity = isFound && word.Below<Label>()!.Text != quiz.problems[Math.Min(quiz.questionNum, quiz.problems.Length - 1)]._answer ? 0 : 1;
    }
}

/// <summary>Comes when all letters of its panel's word are there.</summary>
public sealed class OnceSpelled : Component
{
    /// <summary>
    /// Looking at once when shown keeps the figure from being seen before the first frame has
    /// checked the letters.
    /// </summary>
    protected override void OnShown() => Look();

    protected override void OnFrame() => Look();

    /// <summary>
    /// The parent is the drawing and its parent the panel, so the component has to be on a direct
    /// child of the drawing. With two of three "answer" letters active the opacity is 0, with all
    /// three it is 1. If no child's name starts with "answer", All is true and the figure shows.
    /// </summary>
    void Look() => Node.Opacity = Node.Parent!.Parent!.Children.Where(c => c.Name.StartsWith("answer", StringComparison.Ordinal)).All(letter => letter.Active) ? 1 : 0;
}
