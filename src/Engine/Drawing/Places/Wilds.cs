namespace Kestova.Engine;

// Far away: in the jungle, the desert, a cave and on the moon.
sealed partial class Painter
{
    void Jungle()
    {
        Sky();
        Piece("jungle", 0, Horizon - 16, 1920);
        Piece("jungle floor", 0, -540, 1920, height: 350);
        Puddles();
        Trees("palm", (-660, Horizon - 10, 460), (670, Horizon - 10, 460));
        foreach (var side in new[] { -1, 1 }) Piece("jungle leaves", side * 728, -542, 466, side > 0);
    }

    void Desert()
    {
        Sky();
        Piece("dunes", 0, -540, 1920);
        foreach (var (x, y, width) in new[] { (-790, Horizon - 30, 250), (-560, Horizon - 14, 130), (820, Horizon - 24, 200) }) Plant("cactus", x, y, width, x > 0);
    }

    void Cave()
    {
        View(new(-380, -240, 380, 290), 0, () => Piece("countryside", 0, Horizon - 60, 1300));
        light = IsNight ? "#A9A6D6" : Color.White;
        Piece("cave", 0, -540, 1920);
        Shining(() => Piece("crystals", 0, Horizon - 90, 1920));
    }

    void Space()
    {
        Piece("space", 0, -540, 1920);
        if (Has(Furnishing.Planets)) Piece("planets", 0, 60, 1920);
    }
}
