/*
 * Paints pieces of clothing as sprites, each from a name whose parts give the outline, the
 * pattern, the colour and, when there is a fourth part, a hole. One painter is registered as the
 * module loads. It looks up the outline, clips to it, fills it with cloth and adds folds and a
 * shaded rim; the hole and the bands come later, outside the clip. The helpers share one canvas,
 * so each has to leave its position and its saved states as it found them.
 */
namespace Kestova.Camps;

/// <summary>
/// Clothes of any cloth: "sewn/cape/stripes/#E5484D". With "hole" behind it there is one in the middle. A friend wears the cloth of "worn shirt" and "worn dress"
/// as the front of its own clothes, and "cloth" is a piece for a patch.
/// </summary>
static class Costumes
{
    /// <summary>
    /// Outlines, folds and bands are written for a square of 600 with its middle at 300, mostly as
    /// plain numbers. Changing this alone moves the ends of the pattern loops and the size of the
    /// hole, but not the shapes.
    /// </summary>
    const int Size = 600;

    /// <summary>So wide is a hole, as a share of the picture.</summary>
    public const float Hole = .29f;

    /// <summary>
    /// The first part of a name must be one of these keys, for the lookup throws on any other.
    /// Bands, straps and spikes are placed by hand to fit these curves, so a changed outline may
    /// need them moved too.
    /// </summary>
    static readonly Dictionary<string, string> shapes = new()
    {
        ["cape"] = "M 232 52 Q 300 84 368 52 C 420 140 520 360 574 530 Q 530 572 470 540 Q 420 582 360 546 Q 300 588 240 546 Q 180 582 130 540 Q 70 572 26 530 C 80 360 180 140 232 52 Z",
        ["dress"] = "M 215 48 Q 300 100 385 48 L 436 68 C 486 90 516 140 524 208 L 452 232 L 424 186 L 434 300 C 456 390 510 470 556 544 Q 490 584 424 552 Q 362 586 300 556 Q 238 586 176 552 Q 110 584 44 544 C 90 470 144 390 166 300 L 176 186 L 148 232 L 76 208 C 84 140 114 90 164 68 Z",
        ["apron"] = "M 206 92 Q 300 110 394 92 L 410 236 C 480 250 536 290 548 356 L 534 530 Q 300 586 66 530 L 52 356 C 64 290 120 250 190 236 Z",
        ["trousers"] = "M 116 60 Q 300 84 484 60 C 504 200 516 390 530 546 Q 430 572 342 552 L 304 408 L 258 552 Q 170 572 70 546 C 84 390 96 200 116 60 Z",
        ["one leg"] = "M 116 60 Q 300 84 484 60 C 500 170 480 270 336 300 L 304 408 L 258 552 Q 170 572 70 546 C 84 390 96 200 116 60 Z",
        ["shirt"] = "M 206 54 Q 300 120 394 54 L 470 82 L 584 226 L 486 292 L 444 238 L 448 552 Q 300 580 152 552 L 156 238 L 114 292 L 16 226 L 130 82 Z",
        ["pants"] = "M 60 130 Q 300 160 540 130 L 566 330 Q 470 350 396 458 L 330 474 Q 300 450 270 474 L 204 458 Q 130 350 34 330 Z",
        ["tail"] = "M 34 430 C 24 200 180 130 316 172 C 420 206 466 216 490 140 L 442 132 L 560 26 L 596 186 L 558 170 C 566 350 440 452 316 420 C 230 396 200 410 184 480 Q 110 556 34 430 Z",
        ["blanket"] = "M 56 104 Q 300 70 544 104 C 566 250 562 400 546 520 Q 300 560 54 520 C 38 400 34 250 56 104 Z",
        ["cloth"] = "M 40 60 Q 300 34 560 60 Q 580 300 560 550 Q 300 572 40 550 Q 20 300 40 60 Z",
        // It lies on the shoulders of whoever stands before it, and one corner trails.
        ["worn cape"] = "M 196 92 Q 300 56 404 92 C 500 124 548 232 552 360 C 554 448 566 500 592 548 Q 554 584 508 558 Q 452 590 398 560 Q 344 590 290 562 Q 232 594 176 566 Q 110 600 58 580 Q 10 588 4 566 C 44 536 56 450 54 360 C 54 232 100 124 196 92 Z",
        // What is seen of a body between its arms.
        ["worn shirt"] = "M 170 47 C 100 97 67 197 47 307 C 20 457 120 532 300 532 C 480 532 580 457 553 307 C 533 197 500 97 430 47 Z",
        ["worn dress"] = "M 160 47 C 70 112 52 212 50 312 C 40 397 10 452 -10 507 Q -35 567 25 577 Q 300 607 575 577 Q 635 567 610 507 C 590 452 560 397 550 312 C 548 212 530 112 440 47 Z",
    };

    static readonly SKColor white = new(255, 255, 255), ink = new(43, 27, 74);

    [ModuleInitializer]
    internal static void Paint() => Sprite.Paint("sewn", Size, (canvas, about) =>
    {
        using var shape = SKPath.ParseSvgPathData(shapes[about[0]]);
        var colour = SKColor.Parse(about[2]);
        // Spikes and straps go on first, so that the cloth painted over them hides their feet and
        // ends.
        if (about[0] == "tail") Spikes(canvas);
        if (about[0] == "apron") Straps(canvas);
        // Tear erases with Clear. In a layer of its own the cloth loses its middle without taking
        // away what the canvas holds beneath.
        canvas.SaveLayer();
        canvas.Save();
        canvas.ClipPath(shape, antialias: true);
        // The worn cape ignores the pattern, yet its name still needs that part, since the colour
        // is read from the third place.
        if (about[0] == "worn cape") Drape(canvas, colour);
        else Weave(canvas, about[1], colour);
        Fold(canvas, about[0]);
        Round(canvas, shape);
        // Ends the clip but not the layer; the second Restore lays the finished cloth on the
        // canvas.
        canvas.Restore();
        if (about.Length > 3) Tear(canvas);
        canvas.Restore();
        switch (about[0])
        {
            case "cape": Band(canvas, "M 226 56 Q 300 92 374 56", 34, "#FFC93C"); break;
            case "pants": Band(canvas, "M 66 142 Q 300 172 534 142", 30, "#FFFFFF"); break;
            case "trousers" or "one leg": Band(canvas, "M 116 74 Q 300 98 484 74", 34, "#8A5A3C"); break;
            // The belt runs across the middle, at about y 296 to 309. Drawn after the hole it
            // would bridge the gap, so only a whole dress wears it.
            case "dress" when about.Length == 3: Band(canvas, "M 170 296 Q 300 322 430 296", 22, "#FFC93C"); break;
        }
    });

    static void Weave(SKCanvas canvas, string pattern, SKColor colour)
    {
        using SKPaint dye = new() { Color = colour, IsAntialias = true }, black = new() { Color = new(43, 47, 69), IsAntialias = true }, blue = new() { Color = SKColor.Parse("#3D9BFF"), IsAntialias = true };
        // A pattern that fits no case below throws nothing: the cloth just stays white.
        canvas.DrawColor(pattern == "plain" ? colour : white);
        switch (pattern)
        {
            case "stripes": Rows(100, 50); break;
            case "thin": for (var x = 12; x < Size; x += 48) canvas.DrawRect(x, -40, 11, 700, dye); break;
            // Four stripes, at 37, 187, 337 and 487. The last ends at 563, which leaves 37 free on
            // both sides.
            case "thick": for (var x = 37; x < Size; x += 150) canvas.DrawRect(x, -40, 76, 700, dye); break;
            case "tiger":
                canvas.DrawColor(SKColor.Parse("#FF9A3D"));
                Rows(100, 40);
                break;
            case "dots": Dots(150, 42, dye); break;
            case "blackdots":
                canvas.DrawColor(colour);
                Dots(150, 42, black);
                break;
            case "bigdots": Dots(200, 78, dye); break;
            case "smalldots": Dots(80, 17, dye); break;
            case "bee":
                // Two bands of 75 fill the step of 150, from -50 down to 700, so no white shows
                // between them.
                for (var y = -50; y < Size; y += 150)
                {
                    canvas.DrawRect(-40, y, 700, 75, dye);
                    canvas.DrawRect(-40, y + 75, 700, 75, black);
                }
                break;
            case "squares":
                // Cells are shifted by half their size so that one lies in the very middle: x = y
                // = 3 covers 250 to 350, and as 3 + 3 is even, it is dyed.
                for (var y = 0; y < 7; y++)
                    for (var x = 0; x < 7; x++)
                        if ((x + y) % 2 == 0) canvas.DrawRect(x * 100 - 50, y * 100 - 50, 100, 100, dye);
                break;
            case "both":
                Rows(150, 46);
                Dots(150, 34, blue);
                break;
        }

        void Rows(int step, int high)
        {
            for (var y = 0; y < Size; y += step) canvas.DrawRect(-40, y, 700, high, dye);
        }

        void Dots(int step, float radius, SKPaint paint)
        {
            // The far edge counts here: a step of 150 gives 5 by 5 dots, those at 0 and 600 cut by
            // the border.
            for (var y = 0; y <= Size; y += step)
                for (var x = 0; x <= Size; x += step) canvas.DrawCircle(x, y, radius, paint);
        }
    }

    // Stripes go up and down over its folds, which grow wider towards the ground.
    static void Drape(SKCanvas canvas, SKColor colour)
    {
        using SKPaint dye = new() { Color = colour, IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 46 }, shade = Soft(ink.WithAlpha(70), 24, 11), light = Soft(white.WithAlpha(120), 14, 8);
        canvas.DrawColor(white);
        for (var y = 80; y < Size + 60; y += 92)
        {
            using var stripe = SKPath.ParseSvgPathData("M " + string.Join(" L ", Enumerable.Range(0, 81).Select(i =>
            {
                var x = i * 8 - 20;
                // Each stripe hangs lowest in the middle: for y = 80 it is at 116 where x is 300,
                // and some 44 higher at the sides, give or take the ripple. A ripple is 63 wide at
                // y = 80 and 113 at y = 632.
                return Point(x, y + 26 - 44 * MathF.Pow((x - 300) / 300f, 2) + 10 * MathF.Cos((x - 300) * MathF.Tau / (56 + y * .09f)));
            })));
            canvas.DrawPath(stripe, dye);
        }
        for (var fold = -4; fold <= 4; fold++)
        {
            using var way = SKPath.ParseSvgPathData($"M {300 + fold * 34} 84 C {300 + fold * 56} 200 {300 + fold * 60} 400 {300 + fold * 66} 600");
            canvas.DrawPath(way, shade);
            canvas.Translate(26, 0);
            canvas.DrawPath(way, light);
            canvas.Translate(-26, 0);
        }
    }

    // Cloth hangs down from a neck or from a belt.
    static void Fold(SKCanvas canvas, string shape)
    {
        // The worn cape already has its folds from Drape.
        if (shape is "tail" or "cloth" || shape.StartsWith("worn", StringComparison.Ordinal)) return;
        using SKPaint shade = Soft(ink.WithAlpha(46), 26, 12), light = Soft(white.WithAlpha(90), 16, 9);
        foreach (var side in new[] { -2f, -1, 0, 1, 2 })
        {
            // They fan out: the leftmost goes from 244 to 100, the middle one from 300 to 308.
            var (top, foot) = (300 + side * 28, 300 + side * 104);
            // These are floats, and a decimal comma from the user's culture would be read as a
            // separator in the path.
            using var fold = SKPath.ParseSvgPathData(string.Create(System.Globalization.CultureInfo.InvariantCulture, $"M {top} 90 C {top} 250 {foot} 380 {foot + 8} 590"));
            canvas.DrawPath(fold, shade);
            canvas.Translate(22, 0);
            canvas.DrawPath(fold, light);
            canvas.Translate(-22, 0);
        }
    }

    /// <summary>
    /// Needs the clip of the outline, which cuts off the outer half of both strokes. The light is
    /// shifted right and down, so it shows inside the upper left edge and slips out of sight at the
    /// lower right, where the shade stays.
    /// </summary>
    static void Round(SKCanvas canvas, SKPath shape)
    {
        using SKPaint shade = Soft(ink.WithAlpha(105), 46, 16), light = Soft(white.WithAlpha(120), 20, 8);
        canvas.DrawPath(shape, shade);
        canvas.Translate(12, 14);
        canvas.DrawPath(shape, light);
        canvas.Translate(-12, -14);
    }

    /// <summary>
    /// The caller disposes of the paint. Its blur spreads the stroke beyond the given width.
    /// </summary>
    static SKPaint Soft(SKColor color, float wide, float blur) =>
        new() { Color = color, IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = wide, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur) };

    // Its edge is ragged, and threads hang out.
    static void Tear(SKCanvas canvas)
    {
        // Must be even, because every other point is pushed outwards and the last one, 59, has to
        // differ from point 0.
        const int teeth = 60;
        using var edge = SKPath.ParseSvgPathData("M " + string.Join(" L ", Enumerable.Range(0, teeth).Select(i =>
        {
            var turn = i * MathF.Tau / teeth;
            var (sin, cos) = MathF.SinCos(turn);
            // The radius is about 87, half of 600 * .29, and varies between some 75 and 94. Whole
            // multiples of the turn let the waves meet where the edge closes.
            var far = Size * Hole / 2 * (.96f + .05f * MathF.Sin(3 * turn) + .04f * MathF.Sin(7 * turn + 1) + (i % 2 == 0 ? .03f : 0));
            return Point(300 + cos * far, 300 + sin * far);
        })) + " Z");
        using SKPaint nothing = new() { BlendMode = SKBlendMode.Clear, IsAntialias = true }, thread = new() { Color = ink.WithAlpha(120), IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 6, StrokeJoin = SKStrokeJoin.Round };
        canvas.DrawPath(edge, nothing);
        // Drawn after the clearing, which would otherwise eat the inner half of the thread.
        canvas.DrawPath(edge, thread);
    }

    static void Band(SKCanvas canvas, string path, float wide, string colour)
    {
        using var band = SKPath.ParseSvgPathData(path);
        using SKPaint cloth = new() { Color = SKColor.Parse(colour), IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = wide, StrokeCap = SKStrokeCap.Round }, light = Soft(white.WithAlpha(150), wide * .2f, 3);
        canvas.DrawPath(band, cloth);
        // Moves the thin light into the upper half of the band, by 6.8 for a width of 34.
        canvas.Translate(0, -wide * .2f);
        canvas.DrawPath(band, light);
        canvas.Translate(0, wide * .2f);
    }

    static void Straps(SKCanvas canvas)
    {
        // The curve only rises to about y 18, though its control points lie at -10, so the loop
        // stays inside the picture.
        Band(canvas, "M 214 104 C 210 -10 390 -10 386 104", 22, "#FFFFFF");
        Band(canvas, "M 60 350 Q 20 360 8 400", 20, "#E6ECF5");
        Band(canvas, "M 540 350 Q 580 360 592 400", 20, "#E6ECF5");
    }

    static void Spikes(SKCanvas canvas)
    {
        using SKPaint yellow = new() { Color = SKColor.Parse("#FFC93C"), IsAntialias = true, StrokeJoin = SKStrokeJoin.Round, Style = SKPaintStyle.StrokeAndFill, StrokeWidth = 14 };
        foreach (var (x, y, turn) in new[] { (70f, 260f, -50f), (160f, 176f, -24f), (270f, 160f, 6f), (380f, 192f, 16f) })
        {
            canvas.Save();
            // Moving before turning lets each spike lean about its own foot.
            canvas.Translate(x, y);
            canvas.RotateDegrees(turn);
            using var spike = SKPath.ParseSvgPathData("M -40 20 L 0 -70 L 40 20 Z");
            canvas.DrawPath(spike, yellow);
            canvas.Restore();
        }
    }
}
