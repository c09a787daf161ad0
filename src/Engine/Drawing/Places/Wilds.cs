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
        // Date palms: cactuses grow on the other side of the ocean.
        Trees("palm", (-800, Horizon - 26, 430), (-610, Horizon - 12, 250), (840, Horizon - 22, 360));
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
