/*
 * Paints rivers, shores, the open sea and what lies beneath it. The scenes above water begin with
 * Sky and put the shore, deck or bank over the water, which hides its lower edge. Sunken and
 * DeepSea need no sky: one picture fills everything.
 */
namespace Kestova.Engine;

// By the water, on it and under it.
sealed partial class Painter
{
    void River()
    {
        Sky();
        Meadow();
        // A given height stretches the wood to 300, and Show then leaves out the bright rim.
        if (Here(true, false)) Piece("wood", 0, Horizon + 20, 1920, height: 300);
        Land(Color.Grass, Horizon - 84);
        Piece("river", 0, Horizon - 128, 1920);
        Piece("bridge", -620, Horizon - 118, 660);
        Trees(Tree, (850, Horizon, 380));
        Piece("reeds", 890, Horizon - 150, 170);
    }

    void Beach()
    {
        Sky();
        // The outer edge lies 2 beyond the picture's: 560 wide puts the middle at 682. Of these
        // four, only the cliffs on the right are turned, so the land falls towards the sea each
        // time.
        var (coast, width, side, hasHuts) = Here(("coast", 560f, 1, false), ("cliffs", 700, -1, false), ("coast", 560, 1, true), ("cliffs", 700, 1, true));
        // Cliffs fall to the right, and the coast to the left.
        Piece(coast, side * (962 - width / 2), -42, width, side > 0 == (coast == "cliffs"));
        if (coast == "cliffs") Piece("lighthouse", side * 640, 122, 90);
        Water(-40);
        Piece("beach", 0, -540, 1920);
        if (hasHuts) Piece("beach huts", -700, Horizon - 100, 520);
        else Trees("palm", (-800, Horizon - 90, 520));
        Trees("palm", (860, Horizon - 90, 330));
    }

    void Island()
    {
        Sky();
        Water(-40);
        // Only the palms change sides; the island stays as it is.
        var side = Here(1, -1);
        Piece("island", 0, -540, 1920);
        Trees("palm", (side * -560, Horizon - 40, 520), (side * -360, Horizon - 20, 340), (side * 600, Horizon - 50, 460));
    }

    /// <summary>Open water from the horizon down.</summary>
    void Water(float top)
    {
        // The surface must lie 500 above the picture's foot. From ShipDeck, 0 leaves the lowest 40
        // bare, which the deck covers.
        Piece(Here("sea", "green sea"), 0, top - 500, 1920);
        if (IsEvening && !Rains && !Snows) Shining(() => Piece("sunlight", 422, top - 250, 460));
    }

    void ShipDeck()
    {
        Sky();
        Water(0);
        Piece("sails", 620, Horizon, 620);
        Piece("deck", 0, -540, 1920);
        Pic("🛟", -720, Horizon - 20, 170);
        Pic("⚓", 860, Horizon - 70, 170);
        Pic("🪣", -880, Horizon - 70, 130);
    }

    void Sunken(string piece)
    {
        light = IsNight ? "#647FD8" : Color.White;
        Piece(piece, 0, -540, 1920);
    }

    /// <summary>The sun doesn't reach it, whatever the hour.</summary>
    void DeepSea() => Piece("deep sea", 0, -540, 1920);
}
