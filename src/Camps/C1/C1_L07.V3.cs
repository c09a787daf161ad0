/*
 * Makes the seven pictures and lines of C1_L07_V3, a riddle that runs on from page to page. Each
 * line is written next to its picture, and V3 splits the pairs into the speech for Tell and the
 * nodes for Scene. Once a line is told the part already shows the following page, where the toy
 * just asked about is in plain sight. The next line then begins on a picture that is showing, so a
 * picture has to fit both the question before it and its own line.
 */
namespace Kestova.Camps;

// It snows, and the toys hide, indoors and outdoors. Who is named next already looks out from somewhere.
public sealed partial class C1_L07
{
    /// <summary>
    /// Pieces go from back to front: on page 0 the teddy comes before the sofa, and on page 1 the
    /// doll before the tree. The other way round they would stand in front and give the answer
    /// away. When the toys change order, change three things together: who hides on page n, who is
    /// in the open on page n + 1, and whom that line names.
    /// </summary>
    public Node V3()
    {
        (string Line, Node Page)[] pages =
        [
            ("It's the robot! Who is behind the sofa?", View(Place.Bedroom, Mood.Snow, 1.5f, 440, 0,
                PeepsOver(Teddy, 470, 20, 400),
                Furniture("sofa", 470, -260, 1.5f),
                Friend("robot", -420, Pose.Jump, 1.25f, -380).Feels(Feeling.Happy),
                Pic("📦", -430, -260, 620))),
            ("It's the teddy! Who is behind the tree?", View(Place.Bedroom, Mood.Snow | Mood.Night, 1.8f, 760, 60,
                Pic("soft light", 540, 0, 1300),
                PeepsOut(Doll, 330, -40, 330, 640),
                Pic("🎄", 540, 20, 1000),
                Pic(Teddy, -420, -60, 760).Wobbles(6, .3f).Wobbles(6, 1),
                Furniture("sofa", -420, -560, 2))),
            ("It's the doll! What's in the basket?", View(Place.Bedroom, Mood.Snow | Mood.Night, 1.9f, 800, 200,
                Pic("soft light", -330, 60, 1300),
                Pic("🎄", -360, 190, 1750),
                Pic(Doll, -330, 20, 620).Wobbles(7, .3f).Wobbles(7, 1),
                Basket(480, -190, 640))),
            ("It's the train! What's in that green tree?", View(Place.Forest, Mood.Snow, 1.2f, 0, 0,
                Pic("🌲", 500, 40, 1000),
                Pic(Kite, 530, 170, 400).Turned(24).Wobbles(12, 1.6f).Wobbles(12, 2.2f),
                Pic("☁️", -560, 400, 200).Moves(-640, 480, .2f, 2),
                Friend("🐦", -380, Pose.Sit, .7f, 190),
                Pic(Train, -450, 50, 520).Bobs(0, 40, .3f).Bobs(0, 40, 1),
                Pic("🧺", -430, -170, 680))),
            ("It's the kite! What's in the bag?", View(Place.Forest, Mood.Snow, 1.7f, 300, -100,
                Pic("🌲", -420, -130, 1500),
                Pic(Kite, -360, 60, 720).Wobbles(8, .3f, .5f).Wobbles(8, 1.5f, .5f),
                Pic("⛄", 560, 10, 900),
                Pic("🎒", 300, -190, 450).Bobs(0, 70, 1.6f).Bobs(0, 70, 2.3f))),
            ("It's the yo-yo! What's in the present?", View(Place.Garden, Mood.Snow | Mood.Evening, 1.5f, -260, 40,
                Pic(Kite, 520, 290, 400).Bobs(0, 40, .5f, 1),
                Pic("⛄", -560, -10, 1020),
                Pic(TheYoYo, -130, 140, 430).Bobs(0, 120, .3f, .4f).Bobs(0, 120, 1.3f, .4f),
                Pic("🎒", -130, -190, 560),
                Pic("🎁", 560, -170, 560).Wobbles(8, 1.6f).Wobbles(8, 2.3f))),
            ("It's the puzzle! Now all the toys are here.", View(Place.Hills, Mood.Snow | Mood.Night, 1.2f, 0, 20,
                Glow(0, 60, 1900), Glow(0, 120, 1100),
                Pic(Kite, -330, 310, 400).Wobbles(10, .5f),
                Friend("robot", 330, Pose.Jump, .95f, 30).Floating().Bobs(0, 50, .5f),
                Pic(Doll, -400, -30, 320).Turned(16).Bobs(0, 60, .3f),
                Pic(Puzzle, 0, 230, 480).Bobs(0, 60, .3f).Bobs(0, 60, 1.2f),
                Pic(Teddy, -190, -40, 330).Turned(12).Bobs(0, 50, .7f),
                Pic(Train, 200, -50, 330).Turned(-14).Bobs(0, 50, .4f),
                Pic(TheYoYo, 440, -190, 250),
                Pic("🎁", 0, -240, 500),
                Friend("fox", -760, Pose.Cheer, 1.15f, -430).Feels(Feeling.Laughs).FacingRight(),
                Friend("pip", 770, Pose.Cheer, 1.15f, -430).Feels(Feeling.Laughs), new Confetti())),
        ];
        var part = new C1_L07_V3();
        // The speaker follows from the page's index, so a page put in the middle swaps fox and pip
        // in all lines after it.
        Tell(part, [.. pages.Select((p, i) => (i % 2 == 0 ? "fox" : "pip", p.Line))]);
        // Nothing may come before the pages here, because the part counts them from the first
        // child and shows the one whose index is the section.
        return Scene(part, pages.Select(p => p.Page));
    }

    /// <summary>
    /// Only the height changes: for y 20 and size 400 the toy begins at -180, hidden by the sofa,
    /// and comes up 200 to look over its back.
    /// </summary>
    static Node PeepsOver(Sprite toy, float x, float y, float size) => Pic(toy, x, y - size * .5f, size).Floating().Moves(x, y, 1.2f, .5f).Wobbles(9, 2);

    /// <summary>
    /// It ends still partly covered: with x and to at 330 it goes from 495 to about 370, while the
    /// tree stands at 540. A negative to would bring it out on the other side. The toy is drawn at
    /// .8 of size, so 640 gives 512.
    /// </summary>
    static Node PeepsOut(Sprite toy, float x, float y, float to, float size) => Pic(toy, x + to * .5f, y, size * .8f).Moves(x + to * .12f, y, 1.2f, .6f).Turned(10);

    // It steams in there.
    static Node Basket(float x, float y, float size) => AsOne(
        Pic("☁️", x - 40, y + size * .62f, size * .3f).Comes(1.3f).Moves(x - 80, y + size * .8f, 1.4f, 2),
        Pic(Train, x, y + size * .2f, size * .6f).Bobs(0, 30, 1.4f),
        Pic("🧺", x, y, size));
}
