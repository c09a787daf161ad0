namespace Kestova.Camps;

// What a treasure hunt needs, and Grandpa's old sandwich, which has learned to walk.
public sealed partial class C3_L23
{
    const string Map = "old map", Footprints = "footprints";

    /// <summary>It is so old that it has eyes and shoes.</summary>
    static Node OldLunch(float x, float y, float size) => Group("old lunch", x, y, 0, 0,
        Pic("👟", -.2f * size, -.42f * size, .34f * size),
        Pic("👟", .2f * size, -.42f * size, .34f * size),
        Pic("🥪", 0, 0, size).Floating().Lit("#B8F08A"),
        Pic("👀", -.04f * size, .36f * size, .42f * size));

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Map, 768, () => Group("", 0, 0, 500, 500, OldMap(0, 0, .35f)));
        // The blue stone lies on top.
        Sprite.Paint(Treasure, 512, () => Group("", 0, 0, 500, 500,
            Lies(Coin, -170, -130, 190), Lies(Coin, 170, -130, 190), Lies("👑", -80, -30, 230), Lies("💍", 110, -20, 190).Turned(16),
            Lies(Coin, -75, -145, 200), Lies(Coin, 75, -150, 200), Lies("💎", 10, 115, 260)));
        // They get smaller on their way.
        Sprite.Paint(Footprints, 768, () => Group("", 0, 0, 500, 500, Enumerable.Range(0, 6).Select(i =>
        {
            var size = 1 - i * .12f;
            return Group("", -190 + i * 74, (i % 2 == 0 ? -50 : 25) + i * 12, 0, 0,
                Oval(-38 * size, 0, 66 * size, 50 * size, "#B98550", "#A06E3C"),
                Oval(16 * size, 0, 90 * size, 68 * size, "#B98550", "#A06E3C"),
                AsOne(new[] { -30, -15, 0, 15, 30 }.Select((toe, k) => Oval((70 - Math.Abs(toe) * .3f) * size, toe * size, (20 + k * 3) * size, 15 * size, "#B98550", "#A06E3C"))));
        })));
    }
}
