/*
 * Paints the dark deep-sea scene from back to front: water, hazy pillars and small jellyfish, a
 * darkening of the edges, the ground, two glowing reefs, and last the near animals and drifting
 * sparks. What is painted before the darkening is dimmed by it, and what comes later keeps its
 * full brightness. Shine supplies the light around reefs, jellyfish, lamps and sparks. Jelly and
 * the sparks use random numbers, so changing the order or number of their draws can change the
 * picture.
 */
using SkiaSharp;

namespace Kestova.Drawings;

// Far below, where whoever lives there brings its own light.
sealed partial class Depths
{
    public void DeepSea(SKCanvas canvas)
    {
        SKColor sun = SKColor.Parse("#A9C4FF"), haze = SKColor.Parse("#4A5CC4");
        Water(canvas, new("#17175A", "#242879", "#34409C", "#4A62C2", "#5F7CD6", "#86A6F0"), sun, 960, .16f, .1f);
        // This glow has to come before the pillars, which then stand dark against it.
        Shine(canvas, 960, 560, 900, haze.WithAlpha(190));
        Away(canvas, haze, .6f, 2.4f, () =>
        {
            foreach (var (x, size) in new[] { (240f, 1f), (560, .55f), (1330, .6f), (1690, 1.05f) }) Stand(canvas, Pillar(), x, 720, 460, 760, size);
        });
        // Each of these gets a haze layer of its own, weaker than that of the pillars (.3 against
        // .6), so they seem nearer.
        foreach (var (x, y, size, color) in new[] { (560f, 250f, 74f, "#8FE3FF"), (1330, 170, 62, "#FFB3F0"), (1180, 330, 40, "#B9A8FF"), (760, 120, 44, "#B9A8FF") }) Away(canvas, haze, .3f, .8f, () => Jelly(canvas, x, y, size, color));
        // It is darkest at the edges.
        using (var dark = new SKPaint { Shader = SKShader.CreateRadialGradient(new(Width / 2, 520), 1150, [SKColors.Transparent, SKColor.Parse("#14124A").WithAlpha(150)], [.45f, 1], SKShaderTileMode.Clamp) }) canvas.DrawPaint(dark);
        Ground(canvas, new("#1D1E62", "#333A8E", "#5666BE", "#8EA2E6", "#D0DEFF"), SKColor.Parse("#A8F0FF"), .14f);
        // Corals are rooted a little inside the rock: the tree starts at 170 on a rock of height
        // 210, so no gap shows beneath it. At scale 1.1 the image is 792 wide around x = 150, so
        // it runs past the left edge of the picture.
        Stand(canvas, new Clay { IsOutside = true }.Rock(new(-60, 0, 0), 330, 210, "#4F4DA8", "#8C8CF0").Rock(new(130, 0, 50), 220, 100, "#4F4DA8", "#8C8CF0")
            .Branches(new(-120, 170, 0), 280, "#FF5FB8", 3, .5f).Pipes(new(40, 120, 40), 170, "#35D6E8", .45f).Anemone(new(-60, 130, 130), 120, "#9B6BFF", "#E8FFB0", .5f).Brain(new(150, 40, 110), 110, "#4FE0A8", .35f).Grass(new(262, 0, 120), 110, "#5FF0D0", .4f), 150, 930, 720, 620, 1.1f);
        Stand(canvas, new Clay { IsOutside = true }.Rock(new(60, 0, 0), 330, 190, "#4F4DA8", "#8C8CF0").Rock(new(-120, 0, 50), 220, 90, "#4F4DA8", "#8C8CF0")
            .Fan(new(90, 150, -20), 270, "#4FA8FF", .5f).Branches(new(-90, 60, 30), 190, "#FFA14F", 6, .5f).Pipes(new(120, 90, 110), 150, "#C86BFF", .45f).Brain(new(-60, 20, 130), 100, "#FF6F9F", .35f).Grass(new(-262, 0, 120), 100, "#5FF0D0", .4f), 1780, 930, 720, 620, 1.1f);
        // Light that the corals cast around them. The colours repeat those of the corals above,
        // the first four for the left reef and the last four for the right, so a coral that
        // changes colour needs its glow changed too.
        foreach (var (x, y, color) in new[] { (40f, 560f, "#FF5FB8"), (230, 700, "#35D6E8"), (80, 780, "#9B6BFF"), (320, 870, "#4FE0A8"), (1850, 600, "#4FA8FF"), (1680, 740, "#FFA14F"), (1900, 800, "#C86BFF"), (1710, 880, "#FF6F9F") }) Shine(canvas, x, y, 210, SKColor.Parse(color).WithAlpha(100));
        foreach (var (x, y, size, color) in new[] { (330f, 230f, 150f, "#FF9BE8"), (1640, 290, 170, "#7FE6FF") }) Jelly(canvas, x, y, size, color);
        foreach (var (x, y, size, left) in new[] { (180f, 470f, 60f, false), (1460, 520, 50, true), (1790, 110, 46, true) }) Lantern(canvas, x, y, size, left);
        for (var i = 0; i < 90; i++)
        {
            // Even sparks go left and odd ones right. The power below 1 pushes them outwards and
            // keeps the middle clear: a draw of .5 becomes .73, which puts the spark at about x =
            // 257 or 1663.
            var x = Width / 2 + (i % 2 * 2 - 1) * Width / 2 * MathF.Pow(chance.NextSingle(), .45f);
            var (y, size) = (Between(40, 1060), Between(1.5f, 5));
            Shine(canvas, x, y, size * 5, SKColor.Parse(i % 3 == 0 ? "#FFD9F6" : "#A8F4FF").WithAlpha(150));
            using var dot = Ink(SKColors.White.WithAlpha(220));
            canvas.DrawCircle(x, y, size * .4f, dot);
        }
    }

    static void Shine(SKCanvas canvas, float x, float y, float size, SKColor color)
    {
        // Screen can only brighten what lies below. Alpha falls to 36% at .4 of the radius, so 200
        // becomes 72, and reaches 0 at the rim, which leaves no visible edge to the circle.
        using var light = new SKPaint { BlendMode = SKBlendMode.Screen, Shader = SKShader.CreateRadialGradient(new(x, y), size, [color, color.WithAlpha((byte)(color.Alpha * .36f)), color.WithAlpha(0)], [0, .4f, 1], SKShaderTileMode.Clamp) };
        canvas.DrawCircle(x, y, size, light);
    }

    /// <summary>
    /// Three swellings melt into one another over the widths 60 and 40. One flat colour is enough,
    /// as the haze and blur of the caller hide finer detail.
    /// </summary>
    static Clay Pillar() => new Clay { IsInRoom = false }.Add(Skin.Plain("#3A3F9C", 0),
        Body.Puffed(0, 120, 0, 320, 380, 240, 2.4f).With(Body.Puffed(-20, 330, 0, 200, 480, 200, 2.4f), 60).With(Body.Puffed(70, 250, 30, 130, 300, 140, 2.4f), 40).Folded(p => (Noise.Rough(p * .012f) - .5f) * 60, 30));

    /// <summary>A jellyfish that glows from inside.</summary>
    void Jelly(SKCanvas canvas, float x, float y, float size, string color)
    {
        var glow = SKColor.Parse(color);
        // Ramp takes its colours as text, so the mixed ones are turned back into text.
        Ramp light = new(Ramp.Mix(glow, SKColor.Parse("#4A3FB8"), .5f).ToString(), color, Ramp.Mix(glow, SKColors.White, .7f).ToString());
        Shine(canvas, x, y, size * 1.9f, glow.WithAlpha(120));
        for (var i = -5; i <= 5; i++)
        {
            var (from, length, sway) = (x + i * size * .075f, size * Between(1.1f, 2), Between(.06f, .16f) * size);
            // The arms start .02 of the size above the rim of the bell, which is painted after
            // them and covers their ends. They reach a little beyond y + length, where the
            // gradient is already clear, so they fade out without a tip.
            using var arm = Way($"M{from} {y + size * .1f} c{sway} {length * .3f} {-sway} {length * .5f} {sway * .5f} {length * .72f} s{-sway} {length * .2f} {sway * .3f} {length * .3f}");
            using var ink = Line(glow, size * (i % 2 == 0 ? .05f : .024f), size * .006f);
            ink.Shader = SKShader.CreateLinearGradient(new(0, y), new(0, y + length), [light.At(.9f), light.At(.5f).WithAlpha(150), glow.WithAlpha(0)], SKShaderTileMode.Clamp);
            canvas.DrawPath(arm, ink);
        }
        // A dome from the left rim to the right, then six waves back along the hem. Their widths,
        // .166 + 4 * .167 + .166, add up to 1, the width of the mouth, so the hem ends where the
        // dome began. Each t mirrors the curve before it, so the waves turn down and up by turns.
        using var bell = Way($"M{x - size * .5f} {y + size * .12f} C{x - size * .56f} {y - size * .62f} {x + size * .56f} {y - size * .62f} {x + size * .5f} {y + size * .12f} q{-size * .08f} {size * .1f} {-size * .166f} 0 t{-size * .167f} 0 t{-size * .167f} 0 t{-size * .167f} 0 t{-size * .167f} 0 t{-size * .166f} 0 Z");
        using (var body = new SKPaint { IsAntialias = true, Shader = SKShader.CreateRadialGradient(new(x - size * .1f, y - size * .12f), size * .64f, [light.At(1), light.At(.62f).WithAlpha(225), light.At(.3f).WithAlpha(205), light.At(.75f).WithAlpha(235)], [0, .42f, .8f, 1], SKShaderTileMode.Clamp) }) canvas.DrawPath(bell, body);
        canvas.Save();
        canvas.ClipPath(bell, antialias: true);
        for (var i = -3; i <= 3; i++)
        {
            using var rib = Line(SKColors.White.WithAlpha(90), size * .022f, size * .008f);
            using var way = Way($"M{x} {y - size * .42f} Q{x + i * size * .17f} {y - size * .3f} {x + i * size * .166f} {y + size * .15f}");
            canvas.DrawPath(way, rib);
        }
        using (var gleam = Ink(SKColors.White.WithAlpha(190), size * .02f)) Oval(canvas, x - size * .2f, y - size * .27f, size * .24f, size * .1f, gleam, -32);
        canvas.Restore();
    }

    /// <summary>A little fish with a lamp before its mouth and lights along its side.</summary>
    static void Lantern(SKCanvas canvas, float x, float y, float size, bool left)
    {
        canvas.Save();
        canvas.Translate(x, y);
        // From here on, 1 unit is the fish's size and it faces right; a negative width mirrors it
        // to the left. Shine is called inside this space too, so its radii are shares of the size.
        canvas.Scale(left ? -size : size, size);
        using (var fins = Fading(-.5f, .5f, [SKColor.Parse("#8C8CF0"), SKColor.Parse("#4646A8")]))
        using (var way = Way($"M-.5 0 L-.95 -.34 Q-.8 0 -.95 .34 Z M-.2 -.3 Q.02 -.62 .3 -.3 Z")) canvas.DrawPath(way, fins);
        Pearl(canvas, 0, 0, 1.25f, .78f, new("#2E2F86", "#4C4FB8", "#7A80E4", "#BCC6FF"));
        Pearl(canvas, .32f, -.1f, .26f, .26f, new("#DDE6FF", "#FFFFFF"));
        using (var eye = Ink(SKColor.Parse("#1D1B4E"))) canvas.DrawCircle(.36f, -.1f, .08f, eye);
        using (var rod = Line(SKColor.Parse("#8C8CF0"), .05f))
        using (var way = Way($"M.2 -.36 Q.45 -.86 .86 -.52")) canvas.DrawPath(way, rod);
        Shine(canvas, .88f, -.46f, 1.3f, SKColor.Parse("#FFE38A").WithAlpha(200));
        Pearl(canvas, .88f, -.46f, .24f, .24f, new("#FFD04F", "#FFF3B0", "#FFFFFF"));
        // Five lights from x = -.42 to .3, in steps of .18.
        for (var i = 0; i < 5; i++)
        {
            Shine(canvas, -.42f + i * .18f, .12f, .16f, SKColor.Parse("#8FF6FF").WithAlpha(200));
            using var dot = Ink(SKColor.Parse("#D9FFFF"));
            canvas.DrawCircle(-.42f + i * .18f, .12f, .035f, dot);
        }
        canvas.Restore();
    }
}
