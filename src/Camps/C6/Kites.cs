/*
 * Draws two kites from one pattern and registers them by name when the module is loaded. Kite lays
 * tail, bows, rim and sheet over one another and puts what the caller passes on top.
 */
namespace Kestova.Camps;

/// <summary>A kite out of an old newspaper, and one of gold.</summary>
static class Kites
{
    public const string Paper = "paper kite", Golden = "golden kite";

    [ModuleInitializer]
    internal static void Paint()
    {
        // Paths count y downwards, but ovals, texts and pictures count it upwards: the tail runs
        // down to 240, and its bows sit at -170 and -212. The rim is the same diamond, only
        // larger, so that an edge shows around the sheet.
        static Node Kite(Color color, Color bottom, Color rim, Color bows, params IEnumerable<Node> on) => Group("", 0, 0, 500, 500,
        [
            Stroke("M 0 130 Q 90 170 40 205 T 110 240", 10, rim), Oval(66, -170, 54, 30, bows), Oval(56, -212, 54, 30, bows),
            Cut("M 0 -245 L 170 -70 L 0 150 L -170 -70 Z", 16, rim), Cut("M 0 -220 L 148 -70 L 0 126 L -148 -70 Z", 8, color, bottom), .. on,
        ]);
        // The pairs are height and width: lines shrink from 200 to 60 as the kite narrows.
        Sprite.Paint(Paper, 512, () => Kite("#F4F0E6", "#DDD6C6", "#B9B0A0", "#DDD6C6",
            [Text("NEWS", 54, 0, 100, 200, weight: 800), .. new[] { (60, 200), (34, 190), (8, 140), (-18, 100), (-44, 60) }.Select(line => Flat("line", 0, line.Item1, line.Item2, 8, "#9C9486", 4))]));
        Sprite.Paint(Golden, 512, () => Kite("#FFE37A", "#F2A93A", "#D98A1F", "#E5484D", Pic("🐲", 0, 60, 190), Pic("💎", 0, -60, 70)));
    }
}
