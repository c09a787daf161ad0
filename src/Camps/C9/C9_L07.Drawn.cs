/*
 * Paints the waterhole and mud pictures, and builds the nodes that put visitors into them.
 * PaintPools registers a painter for each picture name; the painters share Pool for the sunken
 * ground, Bank for what stands before it and Around for the rings. The node helpers further down
 * ask for those pictures by the same names, so a name must be registered before a page shows it.
 * Painters count y downwards from the top of the picture, while the node helpers count it upwards.
 */
using static Kestova.Lessons.Pages;

namespace Kestova.Camps;

// The waterhole, the mud, and who is in them.
public sealed partial class C9_L07
{
    /// <summary>
    /// Each name is both the key a painter is registered under and what a page asks for. Drinks
    /// also compares with LowWater to choose how far the pool lies from the elephant.
    /// </summary>
    const string WaterHole = "pool in the savanna", LowWater = "low water", Empty = "empty waterhole", Mud = "mud hole", Ring = "ring in the water", MudRing = "ring in the mud";

    static readonly Color MudTop = "#8A684F", MudFoot = "#644634";

    /// <summary>
    /// The runtime calls this before other code of the module runs, so the names are known by the
    /// time a page is built. For that it has to stay static, without parameters or result, and at
    /// least internal.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintPools()
    {
        // All are drawn on 1024 by 1024, and painted smaller, since nobody waits for them.
        static void Add(string name, int side, Action<SKCanvas> draw) => Sprite.Paint(name, side, canvas =>
        {
            // With side 768 the factor is .75, so a point at 512 lands on 384, the middle.
            canvas.Scale(side / 1024f);
            draw(canvas);
        });
        const int side = 768;
        Add(WaterHole, side, canvas =>
        {
            Drawn.Put(canvas, "scenery/reeds", 120, 130, 270);
            Drawn.Put(canvas, "scenery/reeds", 690, 120, 250);
            // Painted after the reeds, so that the pool covers their feet.
            Pool(canvas, 34, 1, "#9BE0FA", "#2F8FD8");
            Bank(canvas);
        });
        Add(LowWater, side, canvas =>
        {
            Pool(canvas, 62, .8f, "#9BE0FA", "#2F8FD8");
            Bank(canvas);
        });
        Add(Empty, side, canvas =>
        {
            Pool(canvas, 80, .74f, "#D9AE68", "#B98642", isDry: true);
            // Pool has restored the canvas by now, so these cracks are neither sunk nor shrunk:
            // they are placed by eye on the floor where it ends up.
            Drawn.Line(canvas, "M 250 560 L 370 590 L 470 545 L 600 590 L 740 550 M 370 590 L 400 650 M 600 590 L 620 655 M 470 545 L 440 500", "#7A5228", 9);
            Bank(canvas);
        });
        Add(Mud, side, canvas =>
        {
            // It splashes, so its edge is never the same.
            foreach (var (x, y, wide) in new[] { (70, 420, 60), (960, 400, 50), (40, 660, 76), (975, 650, 60), (500, 335, 44) }) Oval(x, y, wide, wide * .5f, MudFoot);
            Pool(canvas, 16, 1, MudTop, MudFoot, "M 30 540 C 10 470 90 430 150 420 C 190 370 330 384 380 360 C 470 322 600 356 660 352 C 760 330 850 372 880 412 C 980 420 1030 490 990 560 C 1000 630 900 660 850 660 C 780 710 660 690 600 700 C 500 728 400 690 330 700 C 230 712 190 660 150 650 C 70 650 20 600 30 540 Z");
            using var sky = new SKPaint { IsAntialias = true, Color = SKColors.White.WithAlpha(46), MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 16) };
            // DrawOval takes radii, so 170 is 340 across here, whereas Oval below halves its
            // widths first.
            foreach (var (x, y, wide) in new[] { (300, 440, 170), (720, 430, 190), (520, 600, 230) }) canvas.DrawOval(x, y, wide, wide * .13f, sky);
            foreach (var (x, y, wide) in new[] { (210, 520, 74), (390, 470, 50), (640, 640, 90), (800, 500, 64), (330, 630, 54) })
            {
                // A bubble is three ovals: a dark rim, a lighter top raised by 5, and a gleam up
                // to the left. At a width of 90 they are 90, 75.6 and 27 wide.
                Oval(x, y, wide, wide * .5f, "#5A3D2B");
                Oval(x, y - 5, wide * .84f, wide * .4f, "#A37C5F");
                Oval(x - wide * .14f, y - 10, wide * .3f, wide * .12f, "#FFFFFFB0");
            }
            Bank(canvas);

            void Oval(float x, float y, float wide, float high, Color colour)
            {
                using var paint = new SKPaint { IsAntialias = true, Color = colour };
                canvas.DrawOval(x, y, wide / 2, high / 2, paint);
            }
        });
        Add(Ring, 512, canvas => Around(canvas, "#1F5FA8", "#E8FAFF"));
        Add(MudRing, 512, canvas => Around(canvas, "#38251A", "#C9A588"));
        // Wet mud shines. In one place it has run down, and shows who he is: "in mud/🦏".
        Sprite.Paint("in mud", 768, (canvas, about) =>
        {
            Sprite who = string.Join('/', about);
            // Each colour becomes a brown by its brightness: white turns into about 199, 133, 92.
            // The last row leaves alpha alone, so the outline stays as it was.
            using var mud = SKColorFilter.CreateColorMatrix([.22f, .46f, .1f, 0, 0, .14f, .31f, .07f, 0, 0, .1f, .21f, .05f, 0, 0, 0, 0, 0, 1, 0]);
            using var paint = new SKPaint { ColorFilter = mud };
            // The layer gathers the whole picture, and the filter works on it once, at Restore.
            canvas.SaveLayer(paint);
            Drawn.Put(canvas, who, 0, 0, 768);
            canvas.Restore();
            // Moves the clean patch to fit the picture, in units of 768, since Add and its scaling
            // aren't used here. The first part decides, so whatever follows "doing/" shares one
            // place.
            var (x, y) = about[0] switch { "🦛" => (80, 45), Rhino => (65, 30), "hippo laughs" => (-20, -100), Warthog => (110, 90), "doing" => (-170, -190), _ => (0, 0) };
            using var clean = SKPath.ParseSvgPathData("M 420 248 C 450 202 540 210 555 262 C 570 315 540 330 537 375 C 525 405 502 390 501 352 C 480 338 465 390 450 375 C 428 338 398 300 420 248 Z");
            clean.Offset(x, y);
            // The second painting has the same place and size as the first, so the clean patch
            // fits the muddy rest without a seam.
            canvas.ClipPath(clean, antialias: true);
            Drawn.Put(canvas, who, 0, 0, 768);
        });
    }

    const string Shore = "M 22 520 C 30 420 170 372 340 356 C 520 318 740 330 860 372 C 980 410 1020 470 1000 540 C 980 650 800 690 640 694 C 470 722 240 712 120 656 C 40 620 16 580 22 520 Z";

    /// <summary>Sunk into the ground: at the far side one sees how deep.</summary>
    static void Pool(SKCanvas canvas, float down, float share, Color top, Color foot, string edge = Shore, bool isDry = false)
    {
        using var shore = SKPath.ParseSvgPathData(edge);
        // The stroke straddles the edge; its inner half is covered by the earth, and the outer
        // half stays as damp ground.
        using var damp = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 44, Color = (Color)"#8A5A2C66", MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 13) };
        using var earth = new SKPaint { IsAntialias = true, Shader = SKShader.CreateLinearGradient(new(0, 320), new(0, 700), [(Color)"#6A4223", (Color)"#8E5F34", (Color)"#B08049"], SKShaderTileMode.Clamp) };
        using var lies = new SKPaint { IsAntialias = true, Shader = SKShader.CreateLinearGradient(new(0, 340), new(0, 700), [top, top.Mix(foot, .6f), foot], SKShaderTileMode.Clamp) };
        using var shade = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 34, Color = foot.Darker(.35f).Fade(.7f), MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 12) };
        canvas.DrawPath(shore, damp);
        canvas.Save();
        canvas.ClipPath(shore, antialias: true);
        canvas.DrawPath(shore, earth);
        canvas.Translate(0, down);
        // Points are shrunk towards (512, 520) first, then lowered. With 62 and .8 the far edge
        // goes from y 356 to about 451, and the earth between shows as the bank; the near edge
        // goes from 694 to about 721, beyond the hole, and is cut off by the first clip.
        canvas.Scale(share, share, 512, 520);
        canvas.Save();
        // The same path now means the lowered surface. Both clips hold together, so the shade
        // stays inside the water and the water inside the hole.
        canvas.ClipPath(shore, antialias: true);
        canvas.DrawPath(shore, lies);
        canvas.DrawPath(shore, shade);
        // Drops the inner clip but keeps the lowering, so that the gleams lie on the surface.
        canvas.Restore();
        if (!isDry) foreach (var gleam in new[] { "M 210 470 Q 320 448 430 462", "M 560 520 Q 690 496 810 512", "M 300 590 Q 380 576 470 588" }) Drawn.Line(canvas, gleam, "#FFFFFF8C", 10);
        canvas.Restore();
    }

    // What grows at the near side hangs over the edge.
    static void Bank(SKCanvas canvas)
    {
        foreach (var (x, y, wide) in new[] { (20, 560, 170), (240, 640, 130), (560, 630, 150), (860, 520, 160) }) Drawn.Put(canvas, "scenery/dune grass", x, y, wide);
        Drawn.Put(canvas, "🪨", 880, 590, 130);
        Drawn.Put(canvas, "🪨", 130, 610, 100);
    }

    /// <summary>Where whoever stands in it comes out, and what goes out from there.</summary>
    static void Around(SKCanvas canvas, Color shade, Color light)
    {
        void Line(string way, Color colour, float width, float soft)
        {
            using var path = SKPath.ParseSvgPathData(way);
            using var paint = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeCap = SKStrokeCap.Round, StrokeWidth = width, Color = colour, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, soft) };
            canvas.DrawPath(path, paint);
        }
        // The dark line runs above the light one, which makes the ring look raised. The lines
        // trace the near side and leave the far side open.
        Line("M 112 484 Q 134 514 230 516 H 794 Q 890 514 912 484", shade.Fade(.55f), 24, 10);
        Line("M 120 508 Q 160 532 250 534 H 774 Q 864 532 904 508", light.Fade(.75f), 8, 2);
        Line("M 90 546 Q 160 576 290 580 M 540 584 H 740 Q 870 578 936 546", light.Fade(.5f), 8, 2);
    }

    /// <summary>Stands in the water or the mud as deep as that: what is below this height isn't seen.</summary>
    static Node Bathes(string ring, float x, float y, float wide, params IEnumerable<IPiece?> who)
    {
        // So wide it is where it stands in it; heads and tails may reach further.
        var (all, round) = (AsOne(who), wide * .11f);
        // Two windows on the same animals: one 1900 wide that begins a little higher, for heads
        // and tails, and one as wide as the bath, with rounded corners, that reaches down to y. At
        // a width of 400 the first begins 44 above y. The copy is made before the original is
        // placed in its window.
        return AsOne(Seen(all.Copy(), y + round, 1900, 0), Seen(all, y, wide, round), Pic(ring, x, y - wide * .006f, wide * 1.2f));

        // The window is 900 high and placed by its middle, hence 450 above its lower edge. What is
        // inside is shifted back by as much, so it appears where it stood.
        Node Seen(Node all, float from, float wide, float round) => Group("bath", x, from + 450, wide, 900, new Mask { Radius = round }, all.At(-x, -from - 450));
    }

    /// <summary>With his trunk in the water.</summary>
    static Node Drinks(float x, float side, float water, string pool = WaterHole, float feet = Ground) => AsOne(
        Pic(pool, x + side * .19f + water * (pool == LowWater ? .38f : .47f), feet - 10, water).Floating(),
        Pic("elephant drinks", x, feet + side * .408f, side).Mirrored(),
        Pic(Ring, x + side * .25f, feet + 12, side * .16f));

    /// <summary>Each line has a picture of its own.</summary>
    static Node LineByLine(params IReadOnlyList<(string Line, Node Page)> told) =>
        new Node("pictures") { With = { new TurnsWithLines { lines = [.. told.Select(t => t.Line)] }, told.Select((t, i) => i == 0 ? t.Page : Later(t.Page)) } }.Fill();

    /// <summary>
    /// Text and pictures come from one list, so they agree in number and order: lines "A" and "B"
    /// are told as "A | B", with two pages.
    /// </summary>
    static C9_L07_V1_Data InPictures(string who, params IReadOnlyList<(string Line, Node Page)> told) => Told<C9_L07_V1_Data>(who, string.Join(" | ", told.Select(t => t.Line)), LineByLine(told));
}
