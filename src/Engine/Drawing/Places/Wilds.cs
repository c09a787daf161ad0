/*
 * Paints the jungle, the desert, a cave and the ground of a moon. The first two begin with Sky,
 * while the others do without it and let one wide picture fill everything. Random-looking variety
 * comes from Here, and a side of 1 or -1 mirrors where the trees stand.
 */
namespace Kestova.Engine;

// Far away: in the jungle, the desert, a cave and on the moon.
sealed partial class Painter
{
    void Jungle()
    {
        Sky();
        Piece(Here("jungle", "sunny jungle", "blue jungle"), 0, Horizon - 16, 1920);
        var side = Here(1, -1, 1);
        // The height is 640 for all, so the width alone makes a trunk slim or stout.
        foreach (var (x, wide) in Here(new[] { (-520f, 250f), (-120, 180), (610, 300) }, [(-630, 300), (90, 170), (480, 240)], [(-400, 230), (300, 200), (690, 290)])) Piece("jungle giant", side * x, Horizon - 26, wide, height: 640);
        Piece("jungle roof", 0, 30, 1920, side < 0);
        Piece("jungle floor", 0, -540, 1920, height: 350);
        Puddles();
        // Both are widths, and the second may be the larger.
        var (tall, small) = Here((460f, 460f), (560f, 320f), (300f, 560f));
        Trees("palm", (side * -670, Horizon - 12, tall), (side * 670, Horizon - 10, small));
        // At 466 wide around 728 the leaves end at 961, just past the edge.
        foreach (var edge in new[] { -1, 1 }) Piece("jungle leaves", edge * 728, -542, 466, edge > 0);
    }

    void Desert()
    {
        Sky();
        var side = Here(1, -1, 1);
        Piece(Here("dunes", "red dunes", "golden dunes"), 0, -540, 1920);
        // Date palms: cactuses grow on the other side of the ocean.
        Trees("palm", (side * -800, Horizon - 26, 430), (side * -610, Horizon - 12, 250), (side * 840, Horizon - 22, 360));
    }

    void Cave()
    {
        View(new(-380, -240, 380, 290), 0, () => Piece("countryside", 0, Horizon - 60, 1300));
        // Changed only after the view, so that the night tint falls on the cave and not on the
        // land outside.
        light = IsNight ? "#A9A6D6" : Color.White;
        Piece("cave", 0, -540, 1920);
        Shining(() => Piece("crystals", 0, Horizon - 90, 1920));
    }

    void Space()
    {
        Piece(Here("space", "red moon", "blue moon"), 0, -540, 1920);
        if (Has(Furnishing.Planets)) Piece("planets", 0, 60, 1920, Here(false, true));
    }
}
