/*
 * Registers pictures that are composed in code, either from shapes and emoji or by recolouring
 * another picture with blend layers. Paint hands Sprite.Paint a name and a lambda for each, and
 * pictures use one another through those names, with what follows a slash arriving in the lambda
 * as about. Coloured does the recolouring for several of them. Canvas lambdas work on a square of
 * 512 with y growing downwards, while the lists of pieces are painted from first to last, so later
 * pieces cover earlier ones.
 */
namespace Kestova.Camps;

public sealed partial class C9_L02
{
    /// <summary>
    /// Each name is both the key for Sprite.Paint and, converted to Sprite, the way to draw the
    /// picture: SilverFish is painted once and drawn again inside LooksOut and "golden fish".
    /// </summary>
    const string SilverFish = "fish as grey as a spoon", LooksOut = "silver fish in the waves", Peacock = "🐾🦚", Eye = "peacock's eye", Golden = "golden things", Silver = "silver things", Pattern = "patterned-cloth", Fur = "a cat and her comb",
        LeafInsect = "leaf with legs", StageLight = "light from above", InPattern = "chameleon in a pattern", AllColours = "chameleon in all colours";

    static readonly string Glint = Dyed("✨", "#FFFFFF");

    /// <summary>The chameleon's pictures have a twig. Without it he sits on whatever there is.</summary>
    static string OffHisTwig(string look, Color? colour = null) => colour is null ? $"off his twig/{look}" : $"in one colour/{colour}/{look}";

    /// <summary>
    /// The runtime calls this before other code of the module runs, so the names are known before a
    /// scene asks for them.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Eye, () => [Oval(0, 0, 560, 580, "#FFE27A", "#EFA82E"), Oval(0, -20, 360, 380, "#3FA9E8", "#2474C4"), Oval(0, -40, 190, 210, "#173A6B")]);
        Sprite.Paint(Golden, () => [Box(0, -210, 590, 180, 26, "#D9506B", "#9C2A45"), Pic("🏆", -185, 10, 300), Pic("🔔", 185, 10, 280), Pic("👑", 0, -20, 230)]);
        Sprite.Paint(Fur, () => [Pic("cat laughs", -40, -20, 560), Pic("scenery/comb", 190, 130, 230).Turned(30)]);
        Sprite.Paint(Silver, () => [.. new[] { -220, 220 }.Select(leg => Box(leg, -220, 44, 160, 10, "#A9704A", "#8A5A3C")), Box(0, -125, 596, 70, 26, "#C98E5C", "#A9704A"),
            Pic("🍴", -110, 110, 350), Pic("🥄", 30, 110, 340).Mirrored(), Box(-70, -18, 300, 150, 40, "#E3E8F0", "#A3AFC3"), Pic(Dyed("🪙", "#B9C6DA"), 190, -18, 160)]);
        Sprite.Paint("off his twig", 512, (canvas, about) =>
        {
            var all = new SKRect(0, 0, 512, 512);
            ((Sprite)about[0]).Paint(canvas, all);
            // Down there only bark is more red than green. A leaf grows at its end, and a foot is behind it.
            canvas.ClipRect(new(0, 394, 512, 512));
            // The matrix turns colour into alpha: 30 × red − 30 × green − 1.6, held between 0 and
            // 1. Red .55 and green .40 give 2.9, so DstOut erases the pixel; red .3 and green .6
            // fall below 0, so it stays.
            using var bark = new SKPaint { BlendMode = SKBlendMode.DstOut, ColorFilter = SKColorFilter.CreateColorMatrix([0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 30, -30, 0, 0, -1.6f]) };
            canvas.SaveLayer(bark);
            ((Sprite)about[0]).Paint(canvas, all);
            canvas.Restore();
            // Clears by position what the colour test can't decide: the strip left of 150 and a
            // small patch between 264 and 304.
            using var rest = SKPath.ParseSvgPathData("M 0 394 H 150 V 512 H 0 Z M 279 408 H 304 V 435 H 264 Z");
            using var gone = new SKPaint { BlendMode = SKBlendMode.Clear };
            canvas.DrawPath(rest, gone);
        });
        Sprite.Paint(InPattern, 512, canvas =>
        {
            var (all, him) = (new SKRect(0, 0, 512, 512), (Sprite)OffHisTwig(TheChameleon));
            // Over middle grey, hard light gives the pattern's own colour; over darker grey it
            // gets darker. Pattern .8 stays .8 on grey .5 and becomes .7 on grey .25, so his
            // shading survives.
            using var dye = new SKPaint { BlendMode = SKBlendMode.HardLight };
            using var within = new SKPaint { BlendMode = SKBlendMode.DstIn };
            canvas.SaveLayer();
            Coloured(canvas, him, (0, "#808080"), (512, "#808080"));
            canvas.SaveLayer(dye);
            ((Sprite)Pattern).Paint(canvas, new(-130, -130, 642, 642));
            canvas.Restore();
            canvas.SaveLayer(within);
            him.Paint(canvas, all);
            canvas.Restore();
            canvas.Restore();
            // An arc that ends where it began draws nothing, so each ellipse stops .1 short of
            // closing. Their centres are (63, 277) and (148, 288).
            using var eyes = SKPath.ParseSvgPathData("M 63 238 a 24 39 0 1 0 .1 0 Z M 148 246 a 30 42 0 1 0 .1 0 Z");
            canvas.ClipPath(eyes, antialias: true);
            him.Paint(canvas, all);
        });
        Sprite.Paint(AllColours, 512, canvas => Coloured(canvas, OffHisTwig("chameleon laughs"), (90, "#F0364F"), (160, "#FF9A2E"), (225, "#FFD93B"), (290, "#3FC26A"), (360, "#3D9BFF"), (430, "#B26BF0")));
        Sprite.Paint(SilverFish, 512, canvas => Coloured(canvas, "silver fish", (0, "#C9CED6"), (512, "#C9CED6")));
        Sprite.Paint("in one colour", 512, (canvas, about) => Coloured(canvas, OffHisTwig(about[1]), (0, about[0]), (512, about[0])));
        Sprite.Paint(LooksOut, 512, () => Group("", 0, 0, 600, 600, Pic(SilverFish, 0, 20, 560), Near("swell", 0, -190, 600)));
        // As far as it is painted: "golden fish/scales/tail".
        Sprite.Paint("golden fish", 512, (canvas, about) =>
        {
            // Scales reach from 0 to 350 and the tail from 350 to 512. With neither word the clip
            // has no width, and nothing is painted.
            canvas.ClipRect(new(about.Contains("scales") ? 0 : 350, 0, about.Contains("tail") ? 512 : 350, 512));
            Coloured(canvas, SilverFish, (345, "#FFB81F"), (355, "#F0304A"));
        });
        Sprite.Paint(LeafInsect, () =>
        [
            .. new[] { -150, 10, 150 }.SelectMany((x, i) => new[] { -1, 1 }.Select(side =>
                Cord(side < 0 ? "#3E7A35" : "#57A045", 20, new(x, -20), new(x + side * 46 + (i - 1) * 26, -120), new(x + side * 30 + (i - 1) * 50, -236)))),
            Cut("M -290 -20 C -230 -170 60 -190 290 -30 C 90 130 -170 120 -290 -20 Z", 8, "#8ED65A", "#4C9C3E"),
            Cord("#CFF29A", 12, new(-230, 22), new(0, 40), new(262, 32)),
            .. new[] { -120, -20, 80, 170 }.SelectMany(x => new[] { -1, 1 }.Select(side => Cord("#B5E57C", 7, new(x, 34), new(x + 60, 34 + side * (80 - MathF.Abs(x) * .2f))))),
            .. new[] { -262, -196 }.SelectMany(x => new[] { Oval(x, 70, 74, 80, Color.White), Oval(x - 6, 68, 38, 46, Color.Ink) }),
        ]);
    }

    // Keeps its light and its shade, and takes these colours from left to right.
    static void Coloured(SKCanvas canvas, Sprite thing, params (float From, Color Colour)[] colours)
    {
        var all = new SKRect(0, 0, 512, 512);
        using var dye = new SKPaint
        {
            BlendMode = SKBlendMode.Color,
            Shader = SKShader.CreateLinearGradient(new(0, 0), new(512, 0), [.. colours.Select(c => (SKColor)c.Colour)], [.. colours.Select(c => c.From / 512)], SKShaderTileMode.Clamp),
        };
        using var within = new SKPaint { BlendMode = SKBlendMode.DstIn };
        canvas.SaveLayer();
        thing.Paint(canvas, all);
        canvas.DrawRect(all, dye);
        // The dye has filled the whole square, so the thing is drawn once more as a mask, and
        // DstIn keeps colour only where it has alpha. The outer layer protects what was on the
        // canvas before.
        canvas.SaveLayer(within);
        thing.Paint(canvas, all);
        canvas.Restore();
        canvas.Restore();
    }
}
