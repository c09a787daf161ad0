/*
 * Sets word riddles over full-size pictures. V7 gives the words of riddles to ChooseTheWord,
 * changes some of the choices, moves the words down and lays one page per riddle into the scene.
 * The Page functions run only at that last step, where HoldUp adds three animals to each page. The
 * order of riddles ties it together, since both the changed choices and the animals are picked by
 * position.
 */
namespace Kestova.Camps;

// What is it? A page for each word.
public sealed partial class C2_L11
{
    /// <summary>
    /// Each page is a function and not a node, because V7 uses the first page twice and needs a
    /// separate tree each time. Adding or moving an entry shifts the numbers used in V7 and HoldUp:
    /// "twelve" is entry 1 here but question 2 in HoldUp, where 0 is the picture before the first
    /// question.
    /// </summary>
    static readonly (Word Word, Func<Node> Page)[] riddles =
    [
        (Taught("octopus", "", "It can hold eight ice creams."), () => View(Place.Kelp, 1.2f, 0, 0, WithIceCreams(0, 60, .95f, .2f))),
        (new("twelve", Numbers.Picture(12), "", "Ten and two. Which word is it?"), () => View(Place.Snow, 1.3f, 0, -100,
        [
            Pic("scenery/rowing boat", -330, -60, 1150).Floating(),
            .. InRows(10, 5, 180, 180).Select((at, i) => Pic(Doing("🐧", i % 3 == 0 ? Pose.Laugh : Pose.Stand), at.X - 330, at.Y + 205, 250)),
            Pic("scenery/rowing boat front", -330, -60, 1150).Floating(),
            Stretched("scenery/sea", 0, -330, 2000, 440),
            Friend("🐧", 440, Pose.Jump, .85f, -60), Friend("🐧", 760, Pose.Cheer, .85f, -130),
        ])),
        (Taught("crab", "", "Snip, snap! Who is it?"), () => View(Place.UnderSea, 1.7f, 200, 100,
            Friend(TheCrab, -60, Pose.Cheer, 1.8f, -150),
            Friend("🐠", 700, Pose.Fall, .9f, -60))),
        (new("twenty", Numbers.Picture(20), "", "Ten fish and ten fish. How many?"), () => View(Place.Kelp, 1.2f, 0, 0, [.. School("🐟", -480), .. School("🐠", 480)])),
        (Taught("heavy", "", "<by=bear>I can't carry it! It's so …"), () => View(Place.Hills, Mood.Evening, 1.4f, 0, 60,
            Friend("bear", 0, Pose.Crawl, 1, -120).Feels(Feeling.Effort).Trembles(),
            Pic("🪨", 70, 320, 400).Wobbles(4, .3f).Wobbles(4, 1.1f),
            Friend("mouse", -650, Pose.Head, 1, -120).FacingRight())),
        (new("eleven", Numbers.Picture(11), "", "Ten toes and one nose. How many?"), () => View(Place.Bathroom, 1.5f, 0, 0,
            Friend("jun", 0, Pose.Cheer, 1.5f, -430).Wears(Clothes.Bathing).Feels(Feeling.Laughs).OnFace(Pic("🔴", 0, 0, 0), .12f, .2f),
            Box(0, -420, 2000, 560, 90, "#8FDDF7", "#4FB4E8"),
            // He has laid them on the edge.
            Sole(-1).At(-370, 60).Sized(.95f), Sole(1).At(370, 60).Sized(.95f), Box(0, -160, 2000, 70, 35, "#FFFFFF", "#D5E3F2")).Bare()),
    ];

    /// <summary>
    /// Ten fish in rows of five. Odd indexes sit 60 higher, so 1 and 3 rise in one row and 5, 7 and
    /// 9 in the other, and the rows don't look ruled.
    /// </summary>
    static IEnumerable<Node> School(Sprite fish, float x) => InRows(10, 5, 184, 250).Select((at, i) => Pic(fish, at.X + x, at.Y + 130 + i % 2 * 60, 185));

    /// <summary>Somebody's knees and feet look out of the bath.</summary>
    static Node Soles(float x, float y) => AsOne(AsOne(new[] { -62f, 62 }.Select(knee => Oval(knee, 10, 120, 210, "#FFE3CC", "#F7BC9A"))), Sole(-1).At(-125, 0).Sized(.5f), Sole(1).At(125, 0).Sized(.5f)).At(x, y);

    // Under his left or right foot, the large toe inside.
    static Node Sole(int side) => AsOne(
    [
        Oval(0, 0, 290, 430, "#FFDCC0", "#F4B08C"),
        .. new[] { 112f, 84, 76, 70, 62 }.Select((toe, i) => Oval(side * (i * 63 - 118), 226 - MathF.Pow(i - 1.8f, 2) * 20, toe, toe * 1.15f, "#FFE3CC", "#F7BC9A")),
    ]).At(side * 520, -10);

    // Behind each word stands somebody who lives there and holds it.
    static Node HoldUp(int question) => AsOne(SideBySide(3, 470).Select((x, i) =>
        Pic(Doing(question switch { 2 => "🦭", 5 => "🐸", 6 => "🦆", _ => "🐢" }, Pose.Stand), x, -235, 270).Bobs(0, 30, .3f + i * .2f)));

    public Node V7()
    {
        var scene = ChooseTheWord([.. riddles.Select(r => r.Word)]);
        // Numbers wait beside numbers, and animals beside animals.
        var cards = scene.Get<CardQuizPart>()!.cards;
        // Each number is an index into riddles. Replace leaves the text as it is when the old word
        // isn't among the choices, so after a change of riddles a swap can stop working without
        // any error.
        foreach (var (i, word, other) in new[] { (1, "crab", "eleven"), (2, "heavy", "octopus"), (3, "heavy", "twelve"), (5, "octopus", "twenty") }) cards[i]._description = cards[i]._description!.Replace(word, other);
        scene[Hosts[2]].Destroy();
        scene["card"].Opacity = 0;
        // The same SideBySide(3, 470) places the animals in HoldUp, so change both together or the
        // words slip out of their hands.
        foreach (var (word, x) in scene.Get<CardQuizPart>()!.cardTransList.Zip(SideBySide(3, 470))) word.Position = new(x, -340);
        // The first picture is there before the first question.
        return scene.Lying(AsOne([new TurnsWithQuestions(), .. riddles.Take(1).Concat(riddles).Select((r, i) => AsOne(r.Page(), HoldUp(i)))
            .Select((page, i) => i == 0 ? page : Later(page))]));
    }
}
