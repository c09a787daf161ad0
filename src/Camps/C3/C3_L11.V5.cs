/*
 * Teaches five words with Rabbit's painting lesson, then has each one read again out in the world,
 * where the right answer changes the scene. V5 keeps all of it in one table of words: the teaching
 * pages and lists follow the table's order, while questions and waiting scenes follow the order in
 * asked. The part, the word cards and the scene share the same nodes, so these are made once and
 * passed on. The page methods come as a teaching page for each word and a pair of scenes, one that
 * waits and one that answers.
 */
namespace Kestova.Camps;

// Rabbit learns to paint. Then all of it is out in the world, and comes alive when it has its word.
public sealed partial class C3_L11
{
    public Node V5()
    {
        (string Word, string Told, string Asked, Node Page, Node Waits, Node Does)[] words =
        [
            ("paper", "Paper. I draw on paper.", "It's paper! Can you read it?", ACarrotOnPaper(), APaperOnTheBeach(), ItFlies()),
            ("picture", "Picture. The picture is on the wall.", "It's a picture! Can you read it?", ItHangs(), AtNight(), TheCatComesOut()),
            ("brush", "Brush. I paint with a brush.", "It's a brush! Can you read it?", ItTurnsOrange(), InTheRain(), ARainbow()),
            ("artist", "Artist. She is an artist.", "She is an artist! Can you read it?", SheLooksAtRabbit(), AMonkeyInThePark(), HeIsAKing()),
            ("pencil", "Pencil. I draw with a pencil.", "It's a pencil! Can you read it?", SheDrawsHerself(), AHungrySquirrel(), ANut()),
        ];
        // Positions in words: brush, paper, pencil, artist, picture. The problems, the waiting
        // scenes and the choice of cards all go through this one list, so a question, its picture
        // and its answer stay together.
        int[] asked = [2, 0, 4, 3, 1];
        // Both are made ahead because two owners need the same object: the part writes the
        // question's picture and word into them, and the groups "seen" and "found" at the end show
        // them.
        var (picture, found) = (new Picture { Touchable = false }, Text("", 92, 0, 0, 430, 120, Color.White, weight: 800));
        // The lists made straight from words keep its order, and spriteIndexList and problems
        // follow asked. Pencil and brush are shown by an emoji, the other three by PictureOf with
        // the word as its key.
        var part = new C3_L11_V5
        {
            contentList = [.. words.Select(w => w.Told)],
            clipList = Spoken(words.Select(w => w.Told)),
            spriteList = [.. words.Select(w => w.Word == "pencil" ? "✏️" : w.Word == "brush" ? "🖌️" : PictureOf(w.Word))],
            spriteIndexList = asked,
            items = [.. words.Select(w => new TapItem { _identifier = w.Word })],
            problems = [.. asked.Select(i => Ask(words[i].Asked, words[i].Word))],
            questionImg = picture,
            putText = found.Get<Label>(),
            itemObjs = [.. words.Select(w => ItemNode(w.Word, 440, 150, 0, -435))],
        };
        // The same size as the label in found, so a word looks alike on its card and up in the
        // box.
        foreach (var item in part.itemObjs) item["text"].Get<Label>()!.FontSize = 92;
        // Built once, since the cards refer to these nodes and the scene has to hold the same
        // ones.
        Node[] does = [.. words.Select(w => Later(w.Does))];
        // Cards and scenes are paired by position. Both come from words in its own order, so
        // "paper" gets ItFlies; sorting just one of them would give answers the wrong scene.
        foreach (var (item, act) in part.itemObjs.Zip(does)) item["right"].Add(new ComesAlive { Does = act, Stays = false });
        // The brush is asked first, so InTheRain is the first waiting scene and ARainbow its
        // answer. The cards are made in one spot, and three at a time are dealt to the places 490
        // apart. After the fifth question TheCatComesOut stands there once more, built anew,
        // because "picture" is asked last and its own answer scene does not stay. The teaching
        // pages come after all these and cover them.
        return On(Place.Hills, Scene(part,
        [
            WithEachQuestion(asked.Select(i => words[i].Waits)),
            AsOne([new AFewAtATime { things = part.itemObjs, now = AFewAtATime.WithOthers(part.itemObjs, asked.Select(i => words[i].Word)), places = [new(-560, -435), new(-70, -435), new(420, -435)] }, .. part.itemObjs]),
            AsOne(new TurnsWithQuestions { First = words.Length }, Later(TheCatComesOut())),
            .. does,
            AsOne([new PagesOfWords(), .. words.Select(w => w.Page)]),
            Group("top", -340, 462, 430, 104,
                Flat("what", 0, 0, 430, 104, Color.Blue).Says("What is it?"),
                Later(Flat("who", 0, 0, 430, 104, Color.Orange).Says("Who is it?"))),
            Box(210, 462, 630, 124, 26, "#D9A441", "#B87F22").Shaded(10),
            Group("seen", -30, 462, 112, 112, picture),
            Group("found", 270, 462, 0, 0, found),
        ]));
    }

    static Node Rabbit(float x, Pose pose, float size, float y, Sprite? holds = null) => Friend("rabbit", x, pose, size, y, holds);

    /// <summary>
    /// The easel's legs share the sheet's x and come before it, as on the other easel pages.
    /// </summary>
    static Node ACarrotOnPaper() => View(Place.Garden, 1.4f, 200, 60,
        Legs(200, -300),
        Sheet(200, 30, 1000, 680, Pic("in pencil/🥕", 0, 0, 620)),
        Rabbit(-570, Pose.Hold, 1.25f, -430, "✏️").FacingRight());

    static Node ItHangs() => View(Place.LivingRoom, 1.4f, -200, 60,
        Golden(210, 80, 660, 560, Box(0, 0, 700, 600, 0, "#FFD9E6", "#FFB8A8"), Pic("cat with a crown", 0, -20, 540)),
        Rabbit(-470, Pose.Point, 1.25f, -430).FacingRight()).Bare();

    /// <summary>
    /// Pencil carrot and orange carrot have the same place and size and change over at .8, which
    /// looks like one carrot taking on colour.
    /// </summary>
    static Node ItTurnsOrange() => View(Place.Garden, Mood.Evening, 1.5f, -200, 40,
        Legs(-250, -300),
        Sheet(-250, 30, 1000, 680, Pic("in pencil/🥕", 0, 0, 620).Leaves(.8f), Pic("🥕", 0, 0, 620).Appears(.8f)),
        Tin("#FF9A3D", 800, -300, 270),
        Rabbit(520, Pose.Hold, 1.25f, -430, "🖌️").Feels(Feeling.Hungry));

    static Node SheLooksAtRabbit() => View(Place.Classroom, 1.4f, 100, 60,
        Artist(330, Pose.Paint, 1.08f, -430).AtIt(),
        Rabbit(-560, Pose.Head, 1.15f, -430).Feels(Feeling.Proud)).Bare();

    static Node SheDrawsHerself() => View(Place.Garden, 1.5f, 300, 40,
        Legs(330, -300),
        Sheet(330, 30, 840, 700, Pic("in pencil/doing/rabbit/Wave", 0, 0, 660)),
        Rabbit(-430, Pose.Hold, 1.3f, -440, "✏️").FacingRight().Feels(Feeling.Happy));

    static Node InTheRain() => View(Place.Hills, Mood.Rain, 1.3f, 0, 60,
        Rabbit(-300, Pose.Hold, 1.1f, -345, "🖌️").FacingRight().Feels(Feeling.Sad),
        Tin(Color.Red, 130, -230, 260), Tin(Color.Yellow, 400, -230, 260), Tin(Color.Blue, 670, -230, 260));

    /// <summary>
    /// Keeps the backdrop's numbers and Rabbit's place and size from InTheRain, so that only the
    /// weather, his mood and the brush seem to change.
    /// </summary>
    static Node ARainbow() => View(Place.Hills, 1.3f, 0, 60,
        Rainbow(100, -120, 560).Comes(.2f),
        Rabbit(-300, Pose.Cheer, 1.1f, -345),
        Pic("🖌️", 130, 60, 400).Moves(600, -60, .1f, .8f));

    static Node APaperOnTheBeach() => View(Place.Beach, 1.4f, 200, 40,
        Friend("🐁", -430, Pose.Sit, 1.7f, -340).Looks(8),
        Pic(PictureOf("paper"), 230, -90, 640));

    /// <summary>
    /// The two cuts share the edge from (225, 105) to (780, -285), the fold of the paper plane. The
    /// mouse is in the same node, so she travels along when it flies in from beyond the left side.
    /// </summary>
    static Node ItFlies() => View(Place.Beach, 1.4f, 200, 40,
        AsOne(Cut("M 0 0 L 780 -285 L 225 105 Z", 0, "#FFFFFF", "#E3E9F6"), Cut("M 225 105 L 780 -285 L 330 225 Z", 0, "#D3DBEC", "#B4C0DA"), Friend("🐁", 290, Pose.Cheer, 1.6f, 20).Floating()).At(-1100, -200).Moves(-330, -60, .1f, 1.1f));

    static Node AHungrySquirrel() => View(Place.Forest, Mood.Evening, 1.5f, -200, 40,
        Friend("🐿️", 330, Pose.Hold, 1.6f, -345, "✏️").Feels(Feeling.Hungry),
        Sheet(-380, 0, 640, 560)).Bare();

    /// <summary>
    /// The sheet lies where it lay in AHungrySquirrel. The real nut appears at .7 exactly over the
    /// drawn one and moves off at .8, so it seems to come out of the paper.
    /// </summary>
    static Node ANut() => View(Place.Forest, Mood.Evening, 1.5f, -200, 40,
        Sheet(-380, 0, 640, 560, Pic("in pencil/🌰", 0, 0, 480)),
        Pic("🌰", -380, 0, 480).Appears(.7f).Moves(200, -200, .8f, .5f).Floating(),
        Friend("🐿️", 560, Pose.Hold, 1.7f, -400, "✏️").Feels(Feeling.Happy)).Bare();

    static Node AMonkeyInThePark() => View(Place.Park, 1.4f, 0, 60,
        Artist(330, Pose.Paint, .95f, -345).AtIt(),
        Friend("🐒", -480, Pose.Sit, 1.25f, -345));

    static Node HeIsAKing() => View(Place.Park, 1.6f, 200, 40,
        Artist(-765, Pose.Hold, .85f, -400, "🖌️").FacingRight(),
        Legs(-140, -300),
        Sheet(-140, 30, 860, 700, Box(0, 0, 860, 660, 8, "#E6DAFF", "#B9A2EE"), Friend("🐒", 0, Pose.Sit, 1.2f, -300, wears: "king's crown").Feels(Feeling.Proud)),
        Friend("🐒", 620, Pose.Laugh, 1.4f, -410));

    static Node AtNight() => View(Place.LivingRoom, Mood.Night, 1.5f, 200, 40,
        Golden(-130, 60, 700, 560, Box(0, 0, 740, 600, 0, "#FFD9E6", "#FFB8A8"), Pic("cat with a crown", 0, -20, 540)),
        Friend("mouse", 560, Pose.Hold, .95f, -345, "🧀")).Bare();

    /// <summary>
    /// The cat starts at the frame's own x and lands at .8, before she cheers at .9. The canvas
    /// behind her keeps only a pencil cat, so that she has plainly left it.
    /// </summary>
    static Node TheCatComesOut() => View(Place.LivingRoom, Mood.Night, 1.5f, 200, 40,
        Golden(-330, 60, 700, 560, Box(0, 0, 740, 600, 0, "#FFD9E6", "#FFB8A8"), Pic("in pencil/🐈", 0, -20, 500)),
        Friend("🐈", -330, Pose.Jump, 1.4f, -180, wears: "king's crown").Moves(230, -400, .2f, .6f).Does(Pose.Cheer, .9f),
        Friend("mouse", 730, Pose.Eyes, .95f, -400).Feels(Feeling.Scared)).Bare();
}
