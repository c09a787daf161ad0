/*
 * Paints the lesson's scarves, snake, glasses and sleeping or waking lights and registers each
 * under a name when the module loads. The scarves go through Knitted, which lays wool along an SVG
 * path, while Asleep and Awake put two matching faces on the same light. Glass builds a magnifying
 * glass whose content is cut to a circle of .88 of its size, so one of 400 shows 352 across.
 */
namespace Kestova.Camps;

// Grandma's wool, and stars that sleep and wake up.
public sealed partial class C4_L19
{
    const string BigHat = "big hat for a penguin", EndlessScarf = "scarf across the snow", RoundFox = "scarf round and round", ScarfedGiraffe = "giraffe in her scarf", LongScarf = "long soft scarf", ShortScarf = "short soft scarf",
        HangingLong = "long scarf on a line", HangingShort = "short scarf on a line", NeckScarf = "scarf round a neck", SleepingStar = "sleeping star",
        Star = "star that is awake", SleepingPlanet = "sleeping planet", Planet = "planet that is awake", SnakeScarf = "snake round a tree", SnakesHead = "snake's head";

    [ModuleInitializer]
    internal static void Paint()
    {
        // Two names: cards with the same picture count as the same.
        Sprite.Paint(BigHat, 512, () => Group("", 0, 0, 512, 512, Pic("🎩", 0, 0, 512)));
        // The path runs from -40 to 1064, past both edges of the canvas, so neither end of the
        // scarf shows.
        Sprite.Paint(EndlessScarf, 1024, canvas => Knitted(canvas, "M -40 560 C 120 430 260 700 430 580 S 700 430 1064 610", 90));
        Sprite.Paint(RoundFox, 768, canvas =>
        {
            // Rows are drawn from the lowest up, so each lies over the one below it: they are 96
            // apart and 108 wide and overlap by 12. Odd rows reach 20 further out on both sides.
            // Invariant formatting keeps the numbers readable for the path parser in any culture.
            for (var i = 5; i >= 0; i--) Knitted(canvas, FormattableString.Invariant($"M {120 - i % 2 * 20} {130 + i * 96} Q 384 {230 + i * 96} {648 + i % 2 * 20} {130 + i * 96}"), 108);
        });
        Sprite.Paint(ScarfedGiraffe, 1024, canvas =>
        {
            Drawn.Put(canvas, "giraffe laughs", 0, 0, 1024);
            for (var i = 4; i >= 0; i--) Knitted(canvas, FormattableString.Invariant($"M {352 + i * 8} {440 + i * 44} q 74 40 148 {-4 - i}"), 50);
            Knitted(canvas, "M 372 470 Q 290 600 330 720", 56);
        });
        // Long and short share the width of 62, so only the length tells them apart: 14 to 498
        // against 160 to 352.
        Sprite.Paint(LongScarf, 512, canvas => Knitted(canvas, "M 14 300 C 90 190 150 380 250 270 S 410 190 498 290", 62));
        Sprite.Paint(ShortScarf, 512, canvas => Knitted(canvas, "M 160 280 Q 256 220 352 280", 62));
        Sprite.Paint(HangingLong, 512, canvas => Knitted(canvas, "M 256 14 C 190 170 322 330 256 498", 74));
        Sprite.Paint(HangingShort, 512, canvas => Knitted(canvas, "M 256 14 Q 240 90 256 160", 74));
        Sprite.Paint(NeckScarf, 512, canvas =>
        {
            // The hanging end goes first, so that the ring round the neck covers its top.
            Knitted(canvas, "M 330 280 V 430", 74);
            Knitted(canvas, "M 70 200 Q 256 330 442 200", 84);
        });
        // It lies round a fir tree like a garland.
        Sprite.Paint(SnakeScarf, 1024, canvas =>
        {
            // Three separate arcs, with nothing drawn where the snake would be behind the tree.
            // The same path drawn 76 wide and then 56 leaves a dark edge of 10 on each side.
            const string way = "M 470 170 Q 540 220 620 210 M 360 360 Q 520 470 700 380 M 290 580 Q 520 710 790 590";
            Drawn.Line(canvas, way, "#2F9E62", 76);
            Drawn.Line(canvas, way, "#5CCB72", 56);
            Drawn.PutAround(canvas, "snake gasps", 640, 140, 10);
        });
        Sprite.Paint(SnakesHead, 256, canvas =>
        {
            // The tongue goes first, so that the head covers its root.
            Drawn.Line(canvas, "M 60 160 H 20 M 20 160 L 4 146 M 20 160 L 4 174", "#E5484D", 8);
            Drawn.Fill(canvas, "M 40 150 Q 40 60 140 60 Q 230 64 230 140 Q 226 216 130 214 Q 50 210 40 150 Z", "#6FD98A", "#2F9E62");
            Drawn.Line(canvas, "M 110 112 v 12", "#2B1720", 26);
            Drawn.Line(canvas, "M 70 168 Q 100 190 140 176", "#1F6B40", 8);
        });
        // Everybody is large there.
        foreach (var (name, who) in new[] { ("caterpillar", "🐛"), ("chick", "🐥"), ("snail", "🐌") })
            Sprite.Paint($"{name} through a glass", 512, () => Group("", 0, 0, 512, 512, Glass(-50, 50, 400, Oval(0, -170, 500, 220, "#8FDB78", "#4FA862"), Pic(who, 0, -25, 230).Floating())));
        // A light needs the same y here and in Awake, or its face would jump when one picture
        // takes the place of the other.
        Asleep(SleepingStar, "⭐", 270);
        Awake(Star, "⭐", 270);
        Asleep(SleepingPlanet, "🪐", 256);
        Awake(Planet, "🪐", 256);
    }

    /// <summary>
    /// The closed eyes span 176 to 228 and 284 to 336. Their middles, 202 and 310, are where Awake
    /// puts the open ones.
    /// </summary>
    static void Asleep(string name, string light, int y) => Sprite.Paint(name, 512, canvas =>
    {
        Drawn.Put(canvas, light, 0, 0, 512);
        Drawn.Line(canvas, $"M 176 {y} q 26 28 52 0 M 284 {y} q 26 28 52 0", "#7A3E12", 14);
        Drawn.Line(canvas, $"M 244 {y + 50} q 12 10 24 0", "#7A3E12", 12);
    });

    static void Awake(string name, string light, int y) => Sprite.Paint(name, 512, canvas =>
    {
        Drawn.Put(canvas, light, 0, 0, 512);
        Drawn.Line(canvas, $"M 202 {y - 16} v 20 M 310 {y - 16} v 20", "#4A2410", 34);
        // A line only .1 long serves as a dot as wide as its stroke.
        Drawn.Line(canvas, $"M 208 {y - 18} v .1 M 316 {y - 18} v .1", "#FFFFFF", 12);
        Drawn.Fill(canvas, $"M 206 {y + 36} Q 256 {y + 56} 306 {y + 36} Q 300 {y + 92} 256 {y + 92} Q 212 {y + 92} 206 {y + 36} Z", "#B33A4E", "#8E2440");
        Drawn.Line(canvas, $"M 160 {y + 36} v .1 M 352 {y + 36} v .1", "#FF9DB0A0", 44);
    });

    // Soft, with stripes across.
    internal static void Knitted(SKCanvas canvas, string way, float wide)
    {
        // The path has to be valid SVG data, as Skia returns null for text it can't parse.
        using var path = SKPath.ParseSvgPathData(way);
        // At a width of 100 the first pass leaves a dark edge of 6 on each side of the second, and
        // the third lays the stripes over that.
        foreach (var (color, share, dashes) in new[] { ("#B52A3A", 1f, false), ("#F4626A", .88f, false), ("#FFE9C9", .88f, true) })
        {
            using var paint = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = wide * share, Color = (Color)color, StrokeCap = SKStrokeCap.Butt };
            // At a width of 100 a stripe is 34 long and the gap 90. The shift of 20 starts inside
            // a stripe, so the first one is only 14 long.
            if (dashes) paint.PathEffect = SKPathEffect.CreateDash([wide * .34f, wide * .9f], wide * .2f);
            canvas.DrawPath(path, paint);
        }
        using var soft = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = wide * .24f, Color = SKColors.White.WithAlpha(70), MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, wide * .1f) };
        // The gleam lies a fifth of the width above the middle. The canvas is moved back
        // afterwards, or the next row of a scarf with several would be painted too high.
        canvas.Translate(0, -wide * .2f);
        canvas.DrawPath(path, soft);
        canvas.Translate(0, wide * .2f);
    }

    static Node Within(float outer, Node doll) => doll.At(0, Dolls.Within(outer));

    /// <summary>What is tiny is large in it.</summary>
    static Node Glass(float x, float y, float size, params IEnumerable<IPiece?> seen) => Group("glass", x, y, 0, 0,
        Stroke($"M {size * .34f:0} {size * .34f:0} L {size * .62f:0} {size * .62f:0}", size * .13f, "#B97B4B", "#8A5A3C"),
        Oval(0, 0, size, size, "#8FA3C8", "#5B7099"),
        Group("seen", 0, 0, size * .88f, size * .88f, new Shape { Color = "#F4FBFF", Bottom = "#CDEBFA", Radius = size * .44f }, new Mask { Radius = size * .44f }, AsOne(seen)),
        Stroke($"M {-size * .34f:0} {-size * .12f:0} Q {-size * .28f:0} {-size * .3f:0} {-size * .1f:0} {-size * .35f:0}", size * .04f, "#FFFFFF"));
}
