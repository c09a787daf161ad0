/*
 * Paints places in the open, from the sky to what stands nearest. Sky comes first because it sets
 * the light and marks the scene as outside. Far pieces follow, then Meadow or Land lays the ground
 * over them and notes whether puddles lie there. Here varies a place by town, while Tree and Wild
 * vary it by region.
 */
namespace Kestova.Engine;

// Meadows, woods and waters.
sealed partial class Painter
{
    void Lea()
    {
        Sky();
        Meadow(Wild);
        // The two lists of x belong together: town 1 has its big tree at 900 and its small one at
        // -690, so they stay at opposite ends.
        if (!Snows) Trees(Tree, (Here(-900, 900, 880, -880), Horizon - 12, 400), (Here(890, -690, -910, 700), Horizon, 240));
        Border();
        Flowers((-870, -500), (-700, -520), (790, -500), (905, -530));
    }

    void Hills()
    {
        Sky();
        Piece("far mountains", 0, Horizon + 40, 1920, Here(false, true));
        Meadow(Wild);
        Trees(Snows ? Here("fir", "birch", "oak") : Tree, (-850, Horizon - 24, 400), (-640, Horizon, 230), (870, Horizon - 14, 360));
        Plant(Snows ? "bush" : "roses", 700, Horizon - 6, 190);
    }

    void Farm()
    {
        Sky();
        Meadow(Wild);
        if (!Snows) Piece("wheat", 150, Horizon - 8, 800);
        Plant("barn", 700, Horizon - 22, 520);
        Trees(Here("linden", "fruit tree", "birch"), (-840, Horizon, 360));
        Piece("fence", -690, Horizon - 34, 620);
        Flowers((-900, -300), (-560, -268), (930, -300));
    }

    void Forest()
    {
        Sky();
        Piece("wood", 0, Horizon - 30, 1920, Here(false, true));
        Land(Color.Grass, lawn: Wild);
        // Trees turns every second one, so listing left and right by turns makes the right-hand
        // trees the turned ones.
        Trees(Here("fir", "birch", "linden"), (-640, Horizon, 420), (640, Horizon, 420), (-850, Horizon - 40, 620), (850, Horizon - 40, 620));
        Plant("bush", -480, Horizon - 4, 190);
        Plant("bush", 470, Horizon - 4, 170, true);
        Pics("🍄🍄", -560, Horizon - 60, 80, 90);
        Pic("🪵", 560, Horizon - 80, 130);
    }

    void Mountains()
    {
        Sky();
        Piece("mountains", 0, Horizon - 60, 2100, Here(false, true, true));
        Meadow(Wild);
        Trees(Here("fir", "birch"), (-860, Horizon - 20, 440), (-650, Horizon, 280), (680, Horizon, 270), (870, Horizon - 20, 420));
        Flowers((-520, Horizon - 30), (540, Horizon - 26));
    }

    void CampSite()
    {
        Sky();
        Piece("far mountains", 0, Horizon + 60, 1920, Here(false, true));
        Piece("wood", 0, Horizon - 50, 1920, height: 380);
        if (!Snows) Piece(Here("", "lake"), 0, Horizon - 14, 760);
        Land(Color.Grass);
        Trees(Here("fir", "birch", "oak"), (-880, Horizon, 520), (880, Horizon, 500));
        if (Has(Furnishing.Tent))
        {
            Plant("orange tent", -610, Horizon - 62, 470);
            Plant("blue tent", 620, Horizon - 52, 470);
        }
        // Only what belongs to the fire may follow this return; anything else would vanish with
        // it.
        if (!Has(Furnishing.Fire)) return;
        if (IsNight || IsEvening) Glow(330, Horizon - 10, 620, "#FFB04890");
        Shining(() => Pic("🔥", 330, Horizon - 66, 130));
        // Lean -8 falls from -268 to -284 and lean 8 rises between the same heights, so the logs
        // cross at -276, in front of the flame.
        foreach (var lean in new[] { -8, 8 }) Stroke($"M270 {Horizon - 76 - lean} L390 {Horizon - 76 + lean}", DarkWood, 20);
    }

    void Castle()
    {
        Sky();
        Piece("countryside", 0, Horizon - 60, 1920);
        Piece(Here("castle", "golden castle"), 0, Horizon - 12, 1760);
        Land(Color.Grass);
        if (!Snows) Piece("path", 0, -540, 900, height: 342);
    }
}
