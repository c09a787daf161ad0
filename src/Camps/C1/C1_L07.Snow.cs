/*
 * Builds a guessing chain of seven snowy pages for C1_L07_V3, in which each line names the toy now
 * in the open and, until the last, asks about the next one. V3 keeps each line beside its page,
 * then gives the lines to Tell and the pages to Scene in the same order. The part turns to page n
 * + 1 as soon as line n is told, so a picture answers the question asked before it. The helpers
 * place the hiding toys and hold no state.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// It snows, and the toys hide, indoors and outdoors. Who is named next already looks out from somewhere.
public sealed partial class C1_L07
{
    /// <summary>
    /// On the last page six toys ride in two rows of three: i % 3 is the column, 250 apart, and i /
    /// 3 the row, 70 further right and 160 lower. Toy 4 so sits at (70, 170). They share one group
    /// with the sledge, so all slide in together.
    /// </summary>
    public Node V3()
    {
        (string Line, Node Page)[] pages =
        [
            ("It's the robot! Who is behind the sofa?", View(new(Place.LivingRoom, Mood.Snow), 1.3f, 60, 0,
                PeepsOver("🧸", 470, 190, 400),
                Furniture("sofa", 470, -260, 1.5f, "#8FC7FF"),
                Friend("robot", -420, Pose.Jump, 1.25f, -380).Feels(Feeling.Happy),
                Pic("📦", -430, -260, 620))),
            ("It's the teddy! Who is behind the tree?", View(new(Place.LivingRoom, Mood.Snow | Mood.Evening), 1.6f, -200, 60,
                PeepsOut("🪆", 330, -40, 330, 640),
                Pic("🎄", 540, 20, 1000),
                Pic("🧸", -420, -60, 760).Wobbles(6, .3f).Wobbles(6, 1),
                Furniture("sofa", -420, -560, 2, "#8FC7FF"))),
            ("It's the doll! What's in the basket?", View(new(Place.LivingRoom, Mood.Snow | Mood.Night), 1.8f, 300, 200,
                Pic("🎄", -360, 190, 1750).Floating(),
                Pic("soft light", -330, 60, 1300).Floating(),
                Pic("🪆", -330, 20, 620).Floating().Wobbles(7, .3f).Wobbles(7, 1),
                Basket(480, -190, 640))),
            ("It's the train! What's in that green tree?", View(new(Place.Forest, Mood.Snow), 1.2f, 0, 0,
                Pic("🌲", 500, 40, 980),
                Pic("🪁", 620, 130, 330).Turned(24).Floating().Wobbles(12, 1.6f).Wobbles(12, 2.2f),
                Pic("🌲", 460, 20, 900).Floating(),
                Group("train", 300, -230, 0, 0,
                    Friend("🐦", 100, Pose.Sit, .7f, 130),
                    Pic("🚂", 0, 0, 560),
                    Pic("☁️", -90, 340, 220)).Moves(-380, -230, 0, 2))),
            ("It's the kite! What's in the bag?", View(new(Place.Hills, Mood.Snow), 1.3f, 0, -60,
                Pic("🪁", -300, -100, 700).Floating().Moves(-300, 150, 0, 1.4f).Wobbles(8, 1.5f, .5f),
                Pic("⛄", 560, -130, 780),
                Pic("🎒", 300, -180, 430).Bobs(0, 70, 1.6f).Bobs(0, 70, 2.3f).Turned(-6))),
            ("It's the yo-yo! What's in the present?", View(new(Place.Garden, Mood.Snow | Mood.Evening), 1.5f, -260, 40,
                Pic("⛄", -420, 60, 1150),
                Group("yo-yo", -40, 130, 0, 0, Cord("#E8475B", 9, new(0, 0), new(-40, 190)), Pic("🪀", 0, 0, 420).Floating()).Bobs(0, -290, .3f, .5f).Bobs(0, -290, 1.5f, .5f),
                Pic("🎁", 560, -190, 560).Wobbles(8, 1.6f).Wobbles(8, 2.3f))),
            ("It's the puzzle! Now all toys are here.", View(new(Place.Hills, Mood.Snow | Mood.Night), 1.2f, 0, 20,
                Pic("🌕", 560, 330, 230),
                Group("sledge", 1100, -200, 0, 0,
                    AsOne(toys.Take(6).Select((toy, i) => Pic(toy.Picture, i % 3 * 250 - 250 + i / 3 * 70, 330 - i / 3 * 160, 300).Floating())),
                    Pic("🧩", -40, 60, 420).Floating(),
                    Pic("🛷", 0, -90, 900)).Moves(260, -200, 0, 1.6f),
                Friend("fox", 300, Pose.Pull, 1.15f, -400).Moves(-560, -400, 0, 1.6f))),
        ];
        // The part picks a page by its index among the first SectionCount children, so there must
        // be as many pages as lines.
        var part = new C1_L07_V3();
        // Even lines are fox's and odd ones pip's, so fox has the first word and, with seven
        // lines, also the last.
        Tell(part, [.. pages.Select((p, i) => (i % 2 == 0 ? "fox" : "pip", p.Line))]);
        return Scene(part, pages.Select(p => p.Page));
    }

    /// <summary>
    /// The toy starts half its size below y and rises to y: with y 190 and size 400 it goes from
    /// -10 to 190. List it before the furniture that hides it.
    /// </summary>
    static Node PeepsOver(Sprite toy, float x, float y, float size) => Pic(toy, x, y - size * .5f, size).Floating().Moves(x, y, 1.2f, .5f).Wobbles(9, 2);

    /// <summary>
    /// It starts half of to on the right of x and ends .3 of to on the left: with both at 330 it
    /// goes from 495 to 231, out from behind a tree at 540.
    /// </summary>
    static Node PeepsOut(Sprite toy, float x, float y, float to, float size) => Pic(toy, x + to * .5f, y, size * .8f).Moves(x - to * .3f, y, 1.2f, .6f).Turned(10);

    // It steams in there.
    static Node Basket(float x, float y, float size) => AsOne(
        Pic("☁️", x - 40, y + size * .62f, size * .3f).Comes(1.3f).Moves(x - 80, y + size * .8f, 1.4f, 2),
        Pic("🚂", x, y + size * .2f, size * .6f).Floating().Bobs(0, 30, 1.4f),
        Pic("🧺", x, y, size));
}
