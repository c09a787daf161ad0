using static Kestova.Lessons.Drawn;

namespace Kestova.Camps;

/// <summary>The bike that the friends ride, in pieces: "bike frame", "bike wheel", "broken wheel", "bike seat" and whatever else belongs to it.</summary>
static class Bike
{
    // It is measured as the one on which they sit, whose wheels stand on 0.
    const float Wide = 480, Middle = 180;

    static readonly Vector2 hub = new(150, 78);

    /// <summary>Where the parts sit, counted from its middle; a bike is 1 wide.</summary>
    public static readonly IReadOnlyDictionary<string, (Sprite Picture, float X, float Y, float Size)> Parts = new Dictionary<string, (Sprite, float, float, float)>
    {
        ["back wheel"] = ("bike wheel", -hub.X / Wide, (hub.Y - Middle) / Wide, .385f),
        ["wheel"] = ("bike wheel", hub.X / Wide, (hub.Y - Middle) / Wide, .385f),
        ["seat"] = ("bike seat", -.095f, .035f, .23f),
        ["bell"] = ("🔔", .2f, .2f, .13f),
        ["basket"] = ("🧺", .345f, .13f, .25f),
    };

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint("bike frame", 512, canvas =>
        {
            canvas.Translate(256, 256);
            canvas.Scale(512 / Wide);
            const string red = "#F0415F", white = "#E9F0FA";
            Line(canvas, "M 106 -20 L 98 -74", white, 13);
            Line(canvas, "M -150 102 L -4 106 M -150 102 L -40 14", red, 16);
            Line(canvas, "M 106 -20 L 150 102 M -38 10 L 104 -18", red, 20);
            Line(canvas, "M -4 106 L -44 -10 M -4 106 L 100 4", red, 22);
            Line(canvas, "M 94 -76 L 126 -70", "#4A4766", 19);
            Line(canvas, "M -4 106 m -20 0 a 20 20 0 1 0 40 0 a 20 20 0 1 0 -40 0", "#FFC93C", 12);
            Line(canvas, "M -4 106 L 14 136", white, 10);
            Line(canvas, "M -4 138 H 32", "#4A4766", 13);
        });
        Sprite.Paint("bike wheel", 512, canvas => Wheel(canvas, "M 256 256 m -212 0 a 212 212 0 1 0 424 0 a 212 212 0 1 0 -424 0", 8));
        // Bent, and half of its spokes are gone.
        Sprite.Paint("broken wheel", 512, canvas =>
        {
            Wheel(canvas, "M 62 190 Q 132 54 280 52 Q 400 56 450 168 L 372 246 L 466 312 Q 430 452 270 462 Q 102 458 54 318 L 128 262 Z", 3);
            Line(canvas, "M 256 256 L 300 340 L 276 372 M 256 256 L 160 330 L 178 356", "#DCE4F2", 16);
        });
        Sprite.Paint("bike seat", 512, canvas =>
        {
            Line(canvas, "M 236 250 V 430", "#E9F0FA", 44);
            Fill(canvas, "M 40 170 Q 60 90 180 112 Q 300 150 430 146 Q 500 150 486 196 Q 468 232 380 226 Q 300 226 250 286 Q 150 330 78 276 Q 36 234 40 170 Z", "#6A6590", "#3C3858");
        });
    }

    static void Wheel(SKCanvas canvas, string tyre, int spokes)
    {
        for (var i = 0; i < spokes; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 8);
            Line(canvas, FormattableString.Invariant($"M 256 256 L {256 + cos * 185} {256 + sin * 185}"), "#DCE4F2", 16);
        }
        Line(canvas, tyre, "#4A4080", 62);
        using (new SKAutoCanvasRestore(canvas))
        {
            canvas.Scale(.8f, .8f, 256, 256);
            Line(canvas, tyre, "#E9F0FA", 22);
        }
        Fill(canvas, "M 218 256 A 38 38 0 0 1 294 256 A 38 38 0 0 1 218 256 Z", "#FFD76A", "#F2A52E");
    }

    /// <summary>The bike with these parts, or with all of them.</summary>
    public static Node Built(float x, float y, float size, params string[] parts) => Group("bike", x, y, size, size,
        [Pic("bike frame", 0, 0, size), .. Parts.Where(p => parts.Length == 0 || parts.Contains(p.Key)).Select(p => PartOf(p.Key, size))]);

    public static Node PartOf(string name, float size) => Named(name, Pic(Parts[name].Picture, Parts[name].X * size, Parts[name].Y * size, Parts[name].Size * size));

    /// <summary>Somebody rides it to the right. All of it goes with them but a front wheel, a bell or a basket that isn't named.</summary>
    public static Node Ridden(string who, float x, float y, float size, params string[] parts)
    {
        bool Has(string part) => parts.Length == 0 || parts.Contains(part);
        var unit = size / Wide;
        var rider = Friend(who, 0, Pose.RideABike, 1, -Middle * unit).FacingRight();
        // Its measures are those of friends, who are 500 tall.
        rider.Size *= unit * 500 / rider.Height;
        rider.Get<Actor>()!.IsCarried = true;
        return Group("ride", x, y, size, size,
            // Where the front wheel would be, only the fork is seen.
            Has("wheel") ? null : new CutAway { Form = "M 58 102 A 92 92 0 0 1 242 102 A 92 92 0 0 1 58 102 Z M 138 108 L 162 100 L 132 14 L 108 22 Z", Unit = unit },
            rider,
            Has("bell") ? PartOf("bell", size) : null,
            Has("basket") ? PartOf("basket", size) : null);
    }
}
