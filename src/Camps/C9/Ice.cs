/*
 * Registers two pictures of ice when the module loads, and draws both in the same way. Block has
 * Round turn a list of corners into SVG path text, then paints inside that form: first the ice,
 * then the shaded sides, the snow and the edges. Each layer covers the ones before it, so their
 * order decides what is seen. Points are in the sprite's 1024 units, with y growing downwards.
 */
namespace Kestova.Camps;

/// <summary>"ice-mountain" stands on its foot, "whole iceberg" swims: less than a third of it is above the water.</summary>
static class Ice
{
#pragma warning disable CA2255
    [ModuleInitializer]
#pragma warning restore CA2255
    internal static void Paint()
    {
        // The shaded sides share corners with the outline, such as (780, 320), but run past it
        // elsewhere, down to y = 1000 where the outline ends at 975. A moved outline corner has to
        // be moved in them too.
        Sprite.Paint("ice-mountain", 1024, canvas => Block(canvas, 70,
            [(60, 975), (190, 640), (270, 470), (380, 540), (450, 270), (540, 70), (640, 250), (690, 390), (780, 320), (870, 560), (975, 975)],
            [(540, 60), (560, 330), (500, 560), (560, 1000), (980, 1000), (870, 540), (780, 320), (690, 390)],
            [(270, 460), (300, 640), (230, 800), (290, 1000), (430, 1000), (380, 760), (400, 540)],
            [(780, 300), (760, 560), (820, 760), (780, 1000), (1000, 1000), (880, 540)]));
        Sprite.Paint("whole iceberg", 1024, canvas => Block(canvas, 60,
            [(240, 330), (330, 200), (400, 215), (500, 34), (600, 150), (670, 130), (780, 330), (900, 420), (940, 600), (850, 800), (690, 880), (540, 1000), (370, 900), (190, 830), (80, 620), (130, 420)],
            [(500, 20), (530, 200), (480, 360), (560, 560), (500, 780), (560, 1010), (1000, 1000), (1000, 300), (670, 130), (600, 150)],
            [(130, 400), (260, 560), (210, 730), (380, 920), (200, 1000), (0, 800), (0, 500)],
            [(780, 320), (740, 560), (800, 720), (690, 900), (1000, 900), (1000, 400)]));
    }

    // Soft all round, with a darker side where the light doesn't reach.
    static void Block(SKCanvas canvas, float round, (float X, float Y)[] outline, params (float X, float Y)[][] shaded)
    {
        var form = Round(outline, round);
        Drawn.Within(canvas, form, () =>
        {
            using var ice = new SKPaint { Shader = SKShader.CreateLinearGradient(new(380, 40), new(640, 1024), [SKColors.White, (Color)"#F0FAFF", (Color)"#CDEBFB", (Color)"#93CDF0"], [0, .35f, .7f, 1], SKShaderTileMode.Clamp) };
            // DrawPaint has no shape of its own and fills all that the clip lets through.
            canvas.DrawPaint(ice);
            foreach (var side in shaded)
            {
                using var path = SKPath.ParseSvgPathData(Round(side, 30));
                using var shade = new SKPaint { IsAntialias = true, Shader = SKShader.CreateLinearGradient(new(0, 60), new(0, 1024), [(Color)"#B9E2F8A0", (Color)"#64AEE4A0"], SKShaderTileMode.Clamp), MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 7) };
                canvas.DrawPath(path, shade);
                Stroke(Round(side, 30), SKColors.White.WithAlpha(120), 12, 6);
            }
            // Clamp keeps the full white above y = 130 and none below 420.
            using var snow = new SKPaint { Shader = SKShader.CreateLinearGradient(new(0, 130), new(0, 420), [SKColors.White.WithAlpha(220), SKColors.White.WithAlpha(0)], SKShaderTileMode.Clamp) };
            canvas.DrawPaint(snow);
            Stroke(form, ((Color)"#3C8AD0").Fade(.35f), 46, 22);
            // Moves the white line inside the blue one at the left and top. Whatever is drawn
            // after this in here is shifted as well.
            canvas.Translate(14, 16);
            Stroke(form, SKColors.White.WithAlpha(210), 18, 7);
        });

        void Stroke(string way, SKColor colour, float width, float blur)
        {
            using var path = SKPath.ParseSvgPathData(way);
            using var pen = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = width, Color = colour, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur) };
            canvas.DrawPath(path, pen);
        }
    }

    // No corner is sharp.
    static string Round((float X, float Y)[] points, float radius) => string.Concat(points.Select((point, i) =>
    {
        var at = new Vector2(point.X, point.Y);
        Vector2 Towards((float X, float Y) other)
        {
            var way = new Vector2(other.X, other.Y) - at;
            // At most half an edge, so the curves of two neighbours never overlap. With radius 70,
            // the edge from (780, 320) to (690, 390) is about 114 long: 70 / 114 is over .5, and
            // both curves meet at (735, 355).
            return at + way * MathF.Min(.5f, radius / way.Length());
        }
        var (from, to) = (Towards(points[(i + points.Length - 1) % points.Length]), Towards(points[(i + 1) % points.Length]));
        // Invariant, since a decimal comma would spoil the path data.
        return FormattableString.Invariant($"{(i == 0 ? "M" : "L")} {from.X} {from.Y} Q {at.X} {at.Y} {to.X} {to.Y} ");
    })) + "Z";
}
