using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Kestova.Camps;

/// <summary>
/// What stands in a museum: "museum", "guide", "knight", "stonelion", "round shield", "dragon shield", "big feet", "not a chair", "woolly coat";
/// and anybody in stone: "stone/fox/Stand".
/// </summary>
static class Exhibits
{
    public const string Guide = "👱🏻‍♀️", Mammoth = "🦣", Lion = "stonelion", Knight = "knight", Statue = "statue", Shield = "🛡️", Museum = "museum";

    /// <summary>She leads with her flag.</summary>
    public static Node Leader(float x, Pose pose = Pose.Hold, float size = 1, float y = Ground) =>
        Friend(Guide, x, pose, size, y, pose == Pose.Hold ? "🚩" : null).Dressed("#3D5AA8", "#2E3F6E");

    public static Node Block(float x, float y = Ground, float width = 330, float height = 150) =>
        Group("block", x, y + height / 2, width, height,
            new Shape { Color = "#E3E6EE", Bottom = "#B4BACB", Radius = 16, Touchable = false },
            Flat("edge", 0, height / 2 - 14, width + 40, 40, "#F2F4F9", 12));

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint("stone", 512, (canvas, who) =>
        {
            // Grey, and a little lighter than life.
            using var stone = new SKPaint
            {
                ColorFilter = SKColorFilter.CreateColorMatrix(
            [
                .28f, .42f, .12f, 0, .19f, .28f, .42f, .12f, 0, .2f, .28f, .42f, .12f, 0, .24f, 0, 0, 0, 1, 0,
            ])
            };
            canvas.SaveLayer(stone);
            Doing(who[0], Enum.Parse<Pose>(who.ElementAtOrDefault(1) ?? "Stand"), who.ElementAtOrDefault(2)).Paint(canvas, SKRect.Create(0, 0, 512, 512));
            canvas.Restore();
        });
        Sprite.Paint(Museum, 512, canvas =>
        {
            Drawn.PutAround(canvas, "🏛️", 256, 256, 500);
        });
        Sprite.Paint("guide", 512,
            rest => rest != "" ? null : Group("guide", 0, 0, 512, 512,
                Friend("mei", 40, size: .5f, y: -240),
                Friend("jun", 130, size: .5f, y: -240),
                Friend("fox", 215, size: .5f, y: -240),
                Leader(-110, size: .76f, y: -250)));
        // The lion without its block and its bird.
        Sprite.Paint(Lion, 512, canvas =>
        {
            canvas.ClipRect(SKRect.Create(0, 132, 512, 372));
            ((Sprite)Statue).Paint(canvas, SKRect.Create(-90, 0, 692, 692));
            Drawn.Fill(canvas, "M 214 142 A 42 16 0 0 1 298 142 A 42 16 0 0 1 214 142 Z", "#E4DFE7", "#DAD5DF");
        });
        Sprite.Paint(Knight, 512, canvas =>
        {
            Drawn.Line(canvas, "M 258 92 Q 300 10 372 50", "#E5484D", 34);
            foreach (var x in new[] { 206f, 306 }) Drawn.Line(canvas, FormattableString.Invariant($"M {x} 380 V 470"), "#8794AD", 62);
            foreach (var x in new[] { 190f, 322 }) Drawn.Line(canvas, FormattableString.Invariant($"M {x - 10} 488 H {x + 14}"), "#6F7C96", 34);
            Drawn.Line(canvas, "M 156 284 Q 96 320 120 392", "#A5B1C7", 54);
            Drawn.Line(canvas, "M 356 284 Q 416 320 392 392", "#8794AD", 54);
            Drawn.Fill(canvas, "M 150 250 Q 256 214 362 250 Q 372 330 336 404 H 176 Q 140 330 150 250 Z", "#D4DCE9", "#8E9BB4");
            Drawn.Line(canvas, "M 256 250 V 392 M 184 330 H 328", "#7986A0", 9);
            Drawn.Fill(canvas, "M 156 200 Q 150 70 256 66 Q 362 70 356 200 Q 340 246 256 250 Q 172 246 156 200 Z", "#E6ECF5", "#98A5BD");
            Drawn.Line(canvas, "M 190 158 H 322", "#27324C", 26);
            // Somebody looks out.
            foreach (var x in new[] { 226, 286 }) Drawn.Line(canvas, $"M {x} 158 V 159", "#FFFFFF", 14);
            foreach (var x in new[] { 216, 256, 296 }) Drawn.Line(canvas, $"M {x} 196 V 216", "#7986A0", 9);
        });
        Sprite.Paint("not a chair", 512, canvas =>
        {
            Drawn.Fill(canvas, "M 6 256 A 250 250 0 0 1 506 256 A 250 250 0 0 1 6 256 Z", "#FFFFFF", "#EDF1F7");
            Drawn.PutAround(canvas, "🪑", 256, 256, 330);
            Drawn.Line(canvas, "M 28 256 A 228 228 0 0 1 484 256 A 228 228 0 0 1 28 256 Z M 96 96 L 416 416", "#E5484D", 44);
        });
        Sprite.Paint("round shield", 512, canvas =>
        {
            Disc(canvas, "#C9D3E2", "#8390AA", "#5C83D6", "#3B5DB0");
            Drawn.PutAround(canvas, "⭐", 256, 256, 220);
        });
        Sprite.Paint("dragon shield", 512, canvas =>
        {
            Disc(canvas, "#8A5A3C", "#6B4128", "#D9A06B", "#B97B4B");
            Drawn.PutAround(canvas, "🐲", 256, 256, 280);
        });
        Sprite.Paint("woolly coat", 512, canvas =>
        {
            Drawn.Line(canvas, "M 256 60 V 40 Q 256 16 280 16 Q 306 18 300 44", "#8FA3BF", 16);
            Drawn.Fill(canvas, "M 150 90 Q 256 40 362 90 L 470 330 L 392 360 L 366 300 L 392 480 H 120 L 146 300 L 120 360 L 42 330 Z", "#8A5A3C", "#5E3A26");
            // Long hair everywhere.
            for (var row = 0; row < 6; row++)
                for (var x = 150 - row * 4; x < 370 + row * 4; x += 36) Drawn.Line(canvas, $"M {x} {120 + row * 60} q {(x + row) % 3 * 8 - 8} 26 4 52", row % 2 == 0 ? "#A9704A" : "#744730", 15);
        });
        Sprite.Paint("big feet", 512, canvas =>
        {
            Drawn.Fill(canvas, "M 10 270 Q 0 60 170 40 Q 330 0 430 90 Q 540 220 480 380 Q 420 520 230 500 Q 20 490 10 270 Z", "#C4B09A", "#9A8670");
            foreach (var (x, y) in new[] { (160f, 390f), (320, 280), (190, 140) })
            {
                Drawn.Fill(canvas,
                    FormattableString.Invariant($"M {x - 70} {y} A 70 62 0 0 1 {x + 70} {y} A 70 62 0 0 1 {x - 70} {y} Z"),
                    "#75624E",
                    "#8A7660");
                foreach (var toe in new[] { -46f, 0, 46 }) Drawn.Line(canvas,
                    FormattableString.Invariant($"M {x + toe} {y - 68 + MathF.Abs(toe) * .3f} V {y - 66 + MathF.Abs(toe) * .3f}"),
                    "#6B4628",
                    34);
            }
        });
    }

    static void Disc(SKCanvas canvas, Color rim, Color rimBelow, Color field, Color fieldBelow)
    {
        Drawn.Fill(canvas, "M 16 256 A 240 240 0 0 1 496 256 A 240 240 0 0 1 16 256 Z", rim, rimBelow);
        Drawn.Fill(canvas, "M 66 256 A 190 190 0 0 1 446 256 A 190 190 0 0 1 66 256 Z", field, fieldBelow);
    }
}
