/*
 * Paints the tree house at each step of its building, and gives scenes the nodes that show it.
 * PaintTheHouse registers the sprites when the module loads; PaintInTree adds tree and ladder
 * around PaintHouse, which draws the parts by their number. The roof and the wall are also painted
 * alone, with the same methods, so a change to either shows in the house too. House then picks a
 * sprite from stages and stands it on the ground.
 */
namespace Kestova.Camps;

// The house grows in its tree: ladder, floor, wall, door, window, roof.
public sealed partial class C2_L20
{
    const int Ready = 6;

    // That one is seen from near, without its tree.
    const string WithoutLadder = "house without ladder", WithoutRoof = "house without roof", ByNight = "house by night", Roof = "tiled roof", Wall = "wall of bricks";

    // As blue as the one in the house.
    static Sprite Door => Dyed("🚪", "#5FB0FF");

    /// <summary>
    /// The index is the number of parts built: 0 is the bare tree, 1 adds the ladder, 2 the floor,
    /// and 6 is the finished house.
    /// </summary>
    static readonly Sprite[] stages = [.. Enumerable.Range(0, Ready + 1).Select(i => (Sprite)$"tree house {i}")];

    [ModuleInitializer]
    internal static void PaintTheHouse()
    {
        foreach (var (parts, stage) in stages.Index()) Sprite.Paint(stage.Name, 1024, canvas => PaintInTree(canvas, parts, hasLadder: parts > 0));
        Sprite.Paint(WithoutLadder, 1024, canvas => PaintInTree(canvas, Ready, hasLadder: false));
        Sprite.Paint(ByNight, 1024, canvas => PaintInTree(canvas, Ready, hasLadder: false, isLit: true));
        Sprite.Paint(Roof, 512, canvas =>
        {
            // The shift counts in the units of the house, because the scale is set first: x = 214
            // becomes (214 - 190) * .8 = 19.2 and x = 806 becomes 492.8, so the roof lies in the
            // middle of 512.
            canvas.Scale(512 / 640f);
            canvas.Translate(-190, 30);
            PaintRoof(canvas);
        });
        Sprite.Paint(Wall, 512, canvas =>
        {
            canvas.Scale(512 / 500f);
            canvas.Translate(-260, -265);
            PaintWall(canvas);
        });
        Sprite.Paint(WithoutRoof, 1024, canvas =>
        {
            canvas.Scale(1024 / 720f);
            canvas.Translate(-150, -130);
            PaintHouse(canvas, Ready - 1, isLit: false);
        });
    }

    static void PaintInTree(SKCanvas canvas, int parts, bool hasLadder, bool isLit = false)
    {
        Drawn.PutAround(canvas, Tree, 512, 512, 1024);
        PaintHouse(canvas, parts, isLit);
        // It leans against the edge of the floor.
        if (hasLadder)
        {
            Drawn.Line(canvas, "M 775 600 L 790 975 M 865 600 L 880 975", "#E0A468", 20);
            // The rails lean 15 to the right over 375 down, which is 1 in 25, and the rungs follow
            // them: at y = 900 a rung starts at 775 + 12 = 787.
            for (var y = 640; y < 960; y += 52) Drawn.Line(canvas, $"M {775 + (y - 600) / 25} {y} h 90", "#F0C08C", 17);
        }
    }

    static void PaintHouse(SKCanvas canvas, int parts, bool isLit)
    {
        if (parts > 2) PaintWall(canvas);
        if (parts > 3)
        {
            Drawn.Fill(canvas, "M 312 640 V 480 Q 312 436 376 436 Q 440 436 440 480 V 640 Z", "#5FB0FF", "#2F7FDD");
            Drawn.Line(canvas, "M 416 548 v .1", Color.Yellow, 20);
        }
        if (parts > 4)
        {
            Drawn.Fill(canvas, "M 510 440 H 700 V 590 H 510 Z", Color.White, "#E8E4F2");
            Drawn.Fill(canvas, "M 526 456 H 598 V 574 H 526 Z M 612 456 H 684 V 574 H 612 Z", isLit ? "#FFF6B8" : "#BDE9FF", isLit ? "#FFC94E" : "#7FC4F5");
        }
        if (parts > 5) PaintRoof(canvas);
        // Second to be built but last to be painted, since its upper edge at 632 has to cover the
        // feet of wall and door, which end at 642 and 640.
        if (parts > 1) Drawn.Fill(canvas, "M 170 632 H 880 V 676 H 170 Z", "#D9985B", "#9A6238");
    }

    static void PaintWall(SKCanvas canvas) => Drawn.Within(canvas, "M 276 390 H 744 V 642 H 276 Z", () =>
    {
        canvas.DrawColor((Color)"#FFE6CF");
        for (var row = 0; row < 6; row++)
            for (var x = 200 + row % 2 * 47; x < 744; x += 94) Drawn.Fill(canvas, $"M {x + 4} {394 + row * 42} h 86 v 34 h -86 Z", "#FF9A66", "#E9703F");
    });

    // Its tiles lie in rows, each over the next one.
    static void PaintRoof(SKCanvas canvas) => Drawn.Within(canvas, "M 510 150 L 806 404 Q 812 420 794 420 H 226 Q 208 420 214 404 Z", () =>
    {
        // From the lowest row up, so that the upper tiles cover the lower ones. A tile is 50 + 22
        // = 72 high and the rows are 48 apart, so it hangs 24 over the next row.
        for (var row = 5; row >= 0; row--)
            for (var x = 170 + row % 2 * 32; x < 860; x += 64) Drawn.Fill(canvas, $"M {x} {130 + row * 48} h 64 v 50 a 32 22 0 0 1 -64 0 Z", "#FF8473", "#D8403F");
    });

    static Node House(int parts, float x = 0, float size = 1000) => House(stages[parts], x, size);

    static Node House(Sprite look, float x, float size = 1000) => Pic(look, x, Ground + size * .45f, size);

    // Only leaves are behind it.
    static Node AmongLeaves(Mood hour, params IEnumerable<IPiece?> with) => View(Place.Hills, hour, 1.3f, 0, -160,
    [
        Pic(Tree, 0, 150, 2700).Lit(hour == Mood.Evening ? "#FFD0B0" : Color.White),
        .. with,
    ]);

    // He strikes, and it sounds.
    static Node Hammers(Node who, float from)
    {
        foreach (var at in new[] { from, from + .6f, from + 1.2f }) who.Turns(-9, at, .15f).Turns(0, at + .2f, .15f).Sounds("fx:bounce", at + .15f);
        return who;
    }
}
