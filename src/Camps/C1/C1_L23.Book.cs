/*
 * Builds two scenes from the lesson's words: a picture book whose pages ask for a word, and three
 * things with words spelled on them. V5 takes the scene that ChooseTheWord returns, rearranges its
 * cards and adds a book with the pictures from riddles. V6 does the like with TapTheLetter,
 * replacing part of each panel by a thing from one of the LettersOn methods. OnceSpelled links
 * back to V6: it sits on a friend inside the thing and watches the letters of the surrounding
 * panel.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// In the evening there is a book to read; and words are written on whatever is long enough.
public sealed partial class C1_L23
{
    /// <summary>
    /// A page is a function, so a call builds fresh nodes; V5 needs that, as it uses the umbrella
    /// page twice. Keep the order of Words, because V5 pairs the two by position and doesn't
    /// compare Word.
    /// </summary>
    static readonly (string Word, string Line, Func<Node> Page)[] riddles =
    [
        ("umbrella", "It keeps my nose dry. Which word?", () => View(Wet(Place.Garden), 1.4f, 0, 0,
            Pic("☂️", 40, 120, 1150).Floating(),
            Friend("fox", -120, Pose.Stand, 1.7f, -900).Feels(Feeling.Happy).Looks(4, 8))),
        ("van", "Zebra drives it. Read its name.", () => View(new(Place.Hills, Mood.Evening), 1.3f, 0, 0, Van(0, 1250).At(0, -20))),
        ("water", "I drink it. Where is its name?", () => View(new(Place.Kitchen), 1.6f, 0, 0,
            Friend("fox", -330, Pose.Mouth, 1.9f, -900).Feels(Feeling.Yummy),
            Pic("glass of water", 380, -60, 850).Floating())),
        ("fox", "That's me! Which word is it?", () => Page(Place.Bedroom,
            Box(0, 0, 1100, 1000, 500, "#DDF1FF", "#A9D3F2").Edged(50, "#FFC94D"),
            Friend("fox", 0, Pose.Stand, 1.6f, -680).Feels(Feeling.Proud))),
        ("yo-yo", "Down, up, down! What is this?", () => View(new(Place.Hills), 1.5f, 0, 0,
            Cord(Color.White, 16, new(0, 600), new(0, 0)),
            Pic("🪀", 0, -90, 800).Floating().Bobs(0, 130, .3f, .5f).Bobs(0, 130, 1.3f, .5f),
            Friend("mouse", 620, Pose.Head, 1.1f, -500).Feels(Feeling.Surprised))),
        ("zebra", "She's black and white. Read!", () => View(new(Place.Desert), 1.4f, 0, 0, Friend(zebra, 0, Pose.Stand, 2.1f, -480))),
    ];

    public Node V5()
    {
        var scene = ChooseTheWord([.. Words.Zip(riddles, (word, riddle) => word with { Question = riddle.Line })]).In(Mood.Night);
        scene["fox"].Destroy();
        scene["card"].Opacity = 0;
        foreach (var (word, at) in scene.Get<CardQuizPart>()!.cardTransList.Zip(InRows(3, 1, 0, 210, 690, 30))) (word.Position, word.Scale) = (at, new(1.1f));
        // Six riddles give seven photos: the umbrella is at index 0 and again at index 1, where
        // Later holds it back like the rest.
        return scene.Lying(AsOne(
        [
            // A picture book: its words stand at the edge of each page.
            Box(0, 40, 1900, 880, 50, "#B0557A", "#8A3A60"),
            Box(0, 50, 1850, 830, 34, "#FFFDF2", "#F3E6CB"),
            // The first picture is there before the first question.
            Group("pictures", -225, 50, 0, 0, [new TurnsWithQuestions(), .. riddles.Take(1).Concat(riddles).Select((r, i) => Photo(r.Page(), 0, 0, 1370)).Select((photo, i) => i == 0 ? photo : Later(photo))]),
        ]));
    }

    // Each word is written on the thing itself.
    public Node V6()
    {
        var scene = TapTheLetter([Taught("van"), new("fox", "🦊", "", ""), new("box", "📦", "", "")], wholeWord: true);
        // Same order as the words above, since the loop pairs panels and things by position.
        Node[] things = [LettersOnTheVan(), LettersOnTheTail(), LettersOnTheBox()];
        // Wheels and feet are seen above them.
        scene["letters"].Position = new(190, -268);
        foreach (var (panel, thing) in scene.Children.Zip(things))
        {
            panel["back"].Destroy();
            // Looked up after "back" is destroyed; with the two lines swapped, another node could
            // go.
            panel.Children[0].Destroy();
            // Index 0 puts the thing before the panel's other children, so that the gaps come
            // after it.
            panel.Add(thing.At(-190, -205), 0);
            foreach (var gap in panel.Children.Where(c => c.Name == "gap")) gap.Get<Shape>()!.Color = "#FFFFFFC8";
        }
        return scene;
    }

    /// <summary>
    /// An outline is placed by its own origin, a Box by its middle: the stripe at 230, 1200 wide,
    /// begins at 230 - 600 = -370, just where the body is put. Move one and the other must follow.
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
    /// Both outlines share one offset and touch at 1060, -230, so the white tip fits only while
    /// they move together.
    /// </summary>
    static Node LettersOnTheTail() => AsOne(
        Landscape(new(Place.Forest), 1.3f, 0, 60),
        Friend("mouse", 560, Pose.Cheer, .4f, 325).With(new OnceSpelled()),
        Friend("fox", 1, Pose.Stand, 1.2f).At(-270, -330).Feels(Feeling.Proud),
        Cut("M 0 0 C 40 -330 250 -420 560 -420 C 850 -420 960 -360 1060 -230 C 960 -160 850 -130 620 -140 C 420 -150 300 -60 200 60 Z", 20, "#FF9A45", "#E06A22").At(-120, -90),
        Cut("M 830 -404 Q 960 -360 1060 -230 Q 970 -165 820 -136 Q 900 -270 830 -404 Z", 14, "#FFFFFF", "#F3E3DA").At(-120, -90));

    /// <summary>
    /// The flaps come before the front, which covers their hinges: it runs from -55 to 845, and
    /// they start 15 inside, at -40 and 830.
    /// </summary>
    static Node LettersOnTheBox() => AsOne(
        Landscape(new(Place.LivingRoom, Mood.Night), 1.3f, 0, 0),
        Friend(zebra, 390, Pose.Cheer, .55f, 240).With(new OnceSpelled()),
        Cut("M 0 0 L -150 -70 L -230 40 L -60 120 Z", 10, "#F3CD9C", "#DDA86F").At(-40, 310),
        Cut("M 0 0 L 150 -70 L 230 40 L 60 120 Z", 10, "#F3CD9C", "#DDA86F").At(830, 310),
        Cut("M 0 0 H 900 L 880 470 H 20 Z", 14, "#EBC08C", "#CF955C").At(-55, 318));
}

/// <summary>Comes when all letters of its panel's word are there.</summary>
public sealed class OnceSpelled : Component
{
    protected override void OnShown() => Look();

    protected override void OnFrame() => Look();

    /// <summary>
    /// Two steps up is the panel, so this must sit on a direct child of the thing. Two of three
    /// letters active gives 0, three give 1, and it falls back if one is lost. With no "answer"
    /// child, All is true and the node shows.
    /// </summary>
    void Look() => Node.Opacity = Node.Parent!.Parent!.Children.Where(c => c.Name.StartsWith("answer", StringComparison.Ordinal)).All(letter => letter.Active) ? 1 : 0;
}
