/*
 * Paints pictures of hills, woven baskets, a bed, a tree and other scenery, and hands them to
 * Sprite under the names by which scenes ask for them. Woven things are built up from one piece of
 * straw: On finds a point on a flattened ring, Strand draws the piece there, and Weave, Braid and
 * Disc repeat it in rows and rings. What is painted later lies on top, so the order of calls
 * matters in nearly every painter. Clips, shifts and layers are taken back with Restore where
 * later shapes must be free of them. Some painters draw other sprites by name and depend on those
 * names.
 */
namespace Kestova.Camps;

/// <summary>
/// A hill of the landscape, "hill" and "snowy hill", and woven baskets in several colours, each in pieces that lie upon each other: "red basket inside", whoever is in it, "red basket", "red basket lid";
/// "red basket turned" stands on its opening. "cat holds in a basket" has its tail in there, and "high bed" has room below it.
/// </summary>
static class HillsAndBaskets
{
    /// <summary>
    /// Measures of a basket on a canvas of 512: the x of its middle, the y of its opening and half
    /// its width there, then the y of its foot and half the width there. Rim and Narrow are equal
    /// by number alone; one is a height on the canvas, the other a width.
    /// </summary>
    const float Middle = 256, Rim = 176, Wide = 226, Foot = 436, Narrow = 176;

    /// <summary>
    /// Every entry gives four pictures, whose names begin with this name. The cloth's colour is
    /// used for the standing basket alone.
    /// </summary>
    static readonly (string Name, Color Straw, Color Cloth)[] baskets =
    [
        ("red", "#E9B36B", "#F2606B"),
        ("blue", "#F3DDB8", "#4E9DEB"),
        ("green", "#C98A52", "#4DB876"),
        ("yellow", "#B9795A", "#FFC94A"),
    ];

    [ModuleInitializer]
    internal static void Paint()
    {
        // The season is put straight behind "scenery/lawn", so it is either empty or begins with a
        // space, as in " snow". Empty also means summer's path and flowers.
        Sprite.Paint("hill", 1024, canvas => Hill(canvas, "", "linden", "bush"));
        Sprite.Paint("snowy hill", 1024, canvas => Hill(canvas, " snow", "fir snow", "bush snow"));
        foreach (var deed in new[] { "white cat holds", "white cat waves", "cat holds", "cat waves", "black cat holds", "black cat waves" }) Sprite.Paint($"{deed} in a basket", 448, canvas =>
        {
            // Leaves out the lower right corner, where the tail is. This rectangle is left, top,
            // right, bottom, unlike SKRect.Create, which takes width and height.
            canvas.ClipRect(new(310, 300, 448, 448), SKClipOperation.Difference);
            ((Sprite)deed).Paint(canvas, new(0, 0, 448, 448));
        });
        Sprite.Paint("high bed", 620, HighBed);
        Sprite.Paint("old tree", 1536, OldTree);
        Sprite.Paint("nest", 1024, Nest);
        // They are nearer than the friends, and out of focus.
        foreach (var (name, piece, area) in new[] { ("flowers", "wildflowers", SKRect.Create(26, 120, 460, 278)), ("reeds", "reeds", SKRect.Create(76, 30, 360, 443)) }) Sprite.Paint($"{name} before us", 512, canvas =>
        {
            using var blurred = new SKPaint { ImageFilter = SKImageFilter.CreateBlur(6, 6) };
            // The blur belongs to the layer, so it works on the finished piece when Restore lays
            // it down. The areas stay at least 26 away from the canvas's edges, so the soft rim is
            // not cut off.
            canvas.SaveLayer(blurred);
            ((Sprite)$"scenery/{piece}").Paint(canvas, area);
            canvas.Restore();
        });
        Sprite.Paint("lantern light", 256, canvas =>
        {
            Color warm = "#FFDC7A";
            // Clear at 128, half the width, so the light ends before the edges of its square.
            using var light = new SKPaint { Shader = SKShader.CreateRadialGradient(new(128, 128), 128, [warm.Fade(.75f), warm.Fade(.3f), warm.Fade(0)], [0, .5f, 1], SKShaderTileMode.Clamp) };
            canvas.DrawPaint(light);
        });
        Sprite.Paint("flake", 64, canvas =>
        {
            // The disc reaches 20 from the middle, which leaves 12 for the blur to run out.
            using var snow = new SKPaint { Color = SKColors.White.WithAlpha(220), MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 5) };
            canvas.DrawCircle(32, 32, 20, snow);
        });
        foreach (var (name, color) in new (string, Color)[] { ("red", "#FF6B78"), ("blue", "#4E9DEB"), ("green", "#4DB876") }) Sprite.Paint($"{name} balloon", 512, canvas =>
        {
            using var silk = SKPath.ParseSvgPathData("M 256 8 C 400 8 504 112 504 232 C 504 344 380 420 318 500 Q 256 512 194 500 C 132 420 8 344 8 232 C 8 112 112 8 256 8 Z");
            Clay.Fill(canvas, silk, color.Lighter(.12f), color.Darker(.12f));
            // Keeps the stripes, which run down to 512, inside the balloon's round foot.
            canvas.ClipPath(silk, antialias: true);
            using var stripe = new SKPaint { IsAntialias = true, Color = (Color)"#FFF6DC90", Style = SKPaintStyle.Fill };
            // Four distances from the middle line: left bulge, left end at the mouth, right bulge,
            // right end. The first stripe bulges to 256 - 170 = 86 and 256 - 92 = 164 and ends
            // between 214 and 232. The third is its mirror image, and the second is even on both
            // sides.
            foreach (var (wide, narrow, to, mouth) in new[] { (-170, -42, -92, -24), (-30, -9, 30, 9), (92, 24, 170, 42) })
            {
                using var gore = SKPath.ParseSvgPathData(Inv($"M 256 8 C {256 + wide} 60 {256 + wide} 400 {256 + narrow} 512 L {256 + mouth} 512 C {256 + to} 400 {256 + to} 60 256 8 Z"));
                canvas.DrawPath(gore, stripe);
            }
        });
        // Whoever falls into a river throws up so much of it.
        Sprite.Paint("splash", 512, canvas =>
        {
            Drawn.Fill(canvas, "M 40 420 C 70 380 46 330 10 300 C 66 306 96 350 124 380 Q 256 404 388 380 C 416 350 446 306 502 300 C 466 330 442 380 472 420 Z", "#FFFFFF", "#A6E0FF");
            ((Sprite)"scenery/swell").Paint(canvas, SKRect.Create(0, 346, 512, 140));
            // A drop has its tip 1.5 sizes above y and its round end one size below: the first, at
            // 190 with size 13, goes from 170.5 to 203.
            foreach (var (x, y, size) in new[] { (60f, 190f, 13f), (130, 130, 17), (236, 180, 11), (330, 110, 15), (420, 150, 17), (474, 220, 11), (24, 250, 8), (380, 190, 9), (180, 210, 9) })
                Drawn.Fill(canvas, Inv($"M {x} {y - size * 1.5f} Q {x + size * 1.6f} {y + size} {x} {y + size} Q {x - size * 1.6f} {y + size} {x} {y - size * 1.5f} Z"), "#E8F8FF", "#57B7F0");
        });
        Sprite.Paint("box inside", 512, canvas =>
        {
            // Shares its corners with "box" below: 74 and 438 at the back, 40 and 472 in front.
            // Both pictures must therefore be shown at one place and in one size.
            Board(canvas, "M 74 186 L 56 112 H 456 L 438 186 Z", "#F0C48E", "#DDA76C");
            Board(canvas, "M 74 186 H 438 L 472 250 H 40 Z", "#7A4E2C", "#A8703F");
        });
        Sprite.Paint("box", 512, canvas =>
        {
            Board(canvas, "M 40 250 L 74 186 L 22 176 L 4 236 Z", "#F3CB98", "#E0AC72");
            Board(canvas, "M 472 250 L 438 186 L 490 176 L 508 236 Z", "#E6B57D", "#CF9559");
            Board(canvas, "M 40 246 H 472 L 466 472 Q 466 482 456 482 H 56 Q 46 482 46 472 Z", "#E3AF76", "#C98B50");
            using var shade = new SKPaint { IsAntialias = true, Color = (Color)"#4A240A60", MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 8) };
            // The front flap comes after this and covers it down to 312, so just the lower part is
            // seen, as the flap's shadow on the box.
            canvas.DrawRect(SKRect.Create(44, 300, 424, 26), shade);
            Board(canvas, "M 40 246 H 472 L 486 312 H 26 Z", "#F7D3A2", "#E6B67E");
            Drawn.PutAround(canvas, "🐾", 256, 398, 130);
        });
        foreach (var (name, straw, cloth) in baskets)
        {
            Sprite.Paint($"{name} basket inside", 512, canvas =>
            {
                Drawn.Fill(canvas, Ellipse(Rim, Wide), straw.Darker(.55f), straw.Darker(.3f));
                // From 90 to 270 degrees is the far half of the rim. It belongs behind whoever
                // sits inside; the near half is in the basket's own picture.
                Braid(canvas, Rim, Wide, 90, straw.Darker(.1f));
            });
            Sprite.Paint($"{name} basket", 512, canvas =>
            {
                Weave(canvas, Rim, Wide, Foot, Narrow, straw);
                Braid(canvas, Foot, Narrow, -90, straw.Darker(.12f));
                // The cloth has to come before the rim, whose braid hides its upper edge, and
                // after the weave it hangs on.
                Cloth(canvas, cloth);
                Braid(canvas, Rim, Wide, -90, straw);
            });
            // A little higher and 6 wider on each side than the opening, so that it closes over
            // the rim.
            Sprite.Paint($"{name} basket lid", 512, canvas => Disc(canvas, Rim - 8, Wide + 6, straw));
            Sprite.Paint($"{name} basket turned", 512, canvas =>
            {
                // The two half widths change places: the narrow foot is now on top, closed by a
                // disc, and the wide opening is on the ground.
                Weave(canvas, Rim, Narrow, Foot, Wide, straw);
                Disc(canvas, Rim, Narrow, straw);
                Braid(canvas, Foot, Wide, -90, straw);
            });
        }
    }

    // Its foot fades into whatever land it stands on.
    static void Hill(SKCanvas canvas, string season, string tree, string bush)
    {
        // The hill gets a layer of its own, so that the fade at the end works on the hill alone
        // and not on what the canvas already holds. The last Restore belongs to this call.
        canvas.SaveLayer();
        // These trees come before the mound, and their feet lie below its outline, so they seem to
        // stand behind the hill.
        foreach (var (x, y, size) in new[] { (300f, 704f, 96f), (352, 664, 76), (716, 672, 84), (768, 726, 104) }) Stand(tree, x, y, size);
        using var mound = SKPath.ParseSvgPathData("M 0 1010 C 110 970 190 760 372 636 C 452 582 600 572 690 634 C 846 744 900 960 1024 1010 Z");
        canvas.Save();
        // Lawn, way and light all run past the mound and are trimmed by this clip. The Restore
        // after the snow's edge ends it, so the nearer trees can rise above the outline.
        canvas.ClipPath(mound, antialias: true);
        ((Sprite)$"scenery/lawn{season}").Paint(canvas, SKRect.Create(-700, 560, 2600, 466));
        using var way = SKPath.ParseSvgPathData("M 520 580 C 470 640 640 680 600 740 C 560 800 390 800 400 880 C 408 950 470 980 450 1024 H 590 C 600 970 500 930 506 884 C 516 820 680 810 668 734 C 656 670 520 640 548 580 Z");
        using var sand = new SKPaint { IsAntialias = true, Color = season == "" ? (Color)"#F6E2B2" : (Color)"#C6D6F4", MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 3) };
        canvas.DrawPath(way, sand);
        // Light from the upper left, and shade where it turns away.
        using var light = new SKPaint
        {
            Shader = SKShader.CreateRadialGradient(new(400, 620), 640, [(Color)"#FFFBC078", (Color)"#FFFBC000", (Color)"#1F4A9A70"], [0, .45f, 1], SKShaderTileMode.Clamp),
        };
        canvas.DrawPaint(light);
        if (season != "")
        {
            using var blue = new SKPaint { Shader = SKShader.CreateLinearGradient(new(380, 600), new(900, 900), [(Color)"#5F86D010", (Color)"#5F86D0A0"], SKShaderTileMode.Clamp) };
            canvas.DrawPaint(blue);
            // The clip cuts away the outer half of this line; about 7 of its 14 are left as a soft
            // blue inner edge.
            using var edge = new SKPaint { IsAntialias = true, Color = (Color)"#6F93D8", Style = SKPaintStyle.Stroke, StrokeWidth = 14, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 9) };
            canvas.DrawPath(mound, edge);
        }
        canvas.Restore();
        // Nearer trees come after the mound and stand upon it, and the bushes and flowers after
        // them lie in front.
        foreach (var (x, y, size) in new[] { (226f, 850f, 130f), (780, 830, 150), (864, 920, 110) }) Stand(tree, x, y, size);
        foreach (var (x, y, size) in new[] { (300f, 868f, 90f), (690, 850, 100), (170, 944, 120) }) Stand(bush, x, y, size);
        if (season == "") foreach (var (x, y) in new[] { (330f, 760f), (470, 700), (700, 730), (330, 930), (640, 930), (740, 900) }) Stand("flowers", x, y, 62);
        // Goes from 930 to 1004, just short of the mound's end at 1010, so that no hard lower edge
        // is left.
        Drawn.Fade(canvas, 930, 1004);
        canvas.Restore();

        // x is the middle of the piece and y its foot; the height follows from the picture's own
        // proportions. A picture twice as high as wide, with 96 at 300, 704, fills 252 to 348
        // across and 512 to 704 down.
        void Stand(string piece, float x, float y, float wide)
        {
            Sprite picture = $"scenery/{piece}";
            var high = wide * picture.Size.Y / picture.Size.X;
            picture.Paint(canvas, SKRect.Create(x - wide / 2, y - high, wide, high));
        }
    }

    /// <summary>
    /// Two half arcs, because an SVG arc that ends where it begins draws nothing. The height is .2
    /// of the width, the same flatness as in On, so rings and fills fit together.
    /// </summary>
    static string Ellipse(float y, float half) => Inv($"M {Middle - half} {y} A {half} {half * .2f} 0 0 1 {Middle + half} {y} A {half} {half * .2f} 0 0 1 {Middle - half} {y} Z");

    // Where a ring has got to, seen from a little above: 0 is in front.
    static SKPoint On(float y, float half, float degrees) => new(Middle + half * MathF.Sin(degrees * MathF.PI / 180), y + half * .2f * MathF.Cos(degrees * MathF.PI / 180));

    static void Strand(SKCanvas canvas, SKPoint at, float wide, float high, float turn, Color straw)
    {
        // The light comes from the left.
        var color = straw.Darker(Math.Clamp((at.X - 150) / 900, 0, .4f));
        using var paint = new SKPaint
        {
            IsAntialias = true,
            Shader = SKShader.CreateLinearGradient(new(0, -high / 2), new(0, high / 2), [color.Lighter(.3f), color, color.Darker(.3f)], [0, .45f, 1], SKShaderTileMode.Clamp),
        };
        canvas.Save();
        canvas.Translate(at);
        canvas.RotateDegrees(turn);
        canvas.DrawRoundRect(SKRect.Create(-wide / 2, -high / 2, wide, high), high / 2, high / 2, paint);
        canvas.Restore();
    }

    static void Weave(SKCanvas canvas, float top, float upper, float bottom, float lower, Color straw)
    {
        const int rows = 9;
        // Dark ground for the gaps between the strands. Its upper edge follows the front of the
        // opening, not the back, so the inside stays free for the picture behind.
        Drawn.Fill(canvas, Inv($"M {Middle - upper} {top} L {Middle - lower} {bottom} A {lower} {lower * .2f} 0 0 0 {Middle + lower} {bottom} L {Middle + upper} {top} A {upper} {upper * .2f} 0 0 1 {Middle - upper} {top} Z"),
            straw.Darker(.5f), straw.Darker(.6f));
        for (var row = 0; row < rows; row++)
        {
            var (share, high) = ((row + .5f) / rows, (bottom - top) / rows);
            var half = upper + (lower - upper) * share;
            // Odd rows begin 9 degrees later, half a step, so the joints are staggered as in a
            // wall. Even rows have ten strands from -81 to 81, odd ones nine from -72 to 72.
            for (var degrees = row % 2 * 9f - 81; degrees < 86; degrees += 18)
            {
                var front = MathF.Cos(degrees * MathF.PI / 180);
                // The cosine narrows the strands towards the sides, where the basket turns away;
                // the 8 keeps them from vanishing. In front of the top row a strand is about 84
                // wide while the next begins some 70 further on, so they overlap. The height is
                // 1.08 of a row for the same reason.
                Strand(canvas, On(top + (bottom - top) * share, half, degrees), half * .34f * front + 8, high * 1.08f, -11 * MathF.Sin(degrees * MathF.PI / 180), straw);
            }
        }
    }

    // Half a ring, from those degrees on.
    static void Braid(SKCanvas canvas, float y, float half, float from, Color straw)
    {
        // 25 strands, both ends included, since 7.5 goes evenly into 180. From -90 it is the near
        // half and from 90 the far one. The lean changes at 90 degrees, so the two halves slant in
        // opposite ways.
        for (var degrees = from; degrees <= from + 180; degrees += 7.5f) Strand(canvas, On(y, half, degrees), 44, 22, degrees < 90 ? 24 : -24, straw);
    }

    static void Disc(SKCanvas canvas, float y, float half, Color straw)
    {
        // 8 lower than the rings, so that a dark edge is left below as the disc's thickness.
        Drawn.Fill(canvas, Ellipse(y + 8, half), straw.Darker(.3f), straw.Darker(.5f));
        // The step grows as the ring shrinks, which keeps the strands about 26 apart, less than
        // their width of 34. The loop stops above 20, before the steps get too coarse: a ring of
        // 176 is followed by six more, down to 32.
        for (var ring = half; ring > 20; ring -= 24)
            for (var degrees = 180f; degrees > -180; degrees -= 1500 / ring) Strand(canvas, On(y, ring, degrees), 34, 12, 0, straw.Lighter(.08f));
        Braid(canvas, y, half, 90, straw);
        Braid(canvas, y, half, -90, straw);
    }

    // It hangs over the rim in seven scallops.
    static void Cloth(SKCanvas canvas, Color color)
    {
        var hem = string.Concat(Enumerable.Range(0, 7).Select(i =>
        {
            // A scallop spans 26 degrees. Its lowest pull is halfway, at 108 below the rim, and it
            // ends at 56 below: the first goes from 78 over 65 to 52.
            var (low, to) = (On(Rim + 108, Wide * .97f, 78 - i * 26 - 13), On(Rim + 56, Wide * .97f, 78 - (i + 1) * 26));
            return Inv($" Q {low.X} {low.Y} {to.X} {to.Y}");
        }));
        var start = On(Rim + 56, Wide * .97f, 78);
        // Runs along the front of the rim from left to right and then back along the hem. The
        // scallops must therefore go from right to left, or the outline would cross itself.
        using var cloth = SKPath.ParseSvgPathData(Inv($"M {Middle - Wide} {Rim} A {Wide} {Wide * .2f} 0 0 0 {Middle + Wide} {Rim} L {start.X} {start.Y}") + hem + " Z");
        using var shade = new SKPaint { IsAntialias = true, Color = (Color)"#3A1E0A70", MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 6) };
        canvas.Save();
        // Moves the shadow alone. Without the Restore the cloth would be shifted with it.
        canvas.Translate(3, 9);
        canvas.DrawPath(cloth, shade);
        canvas.Restore();
        Clay.Fill(canvas, cloth, color.Lighter(.12f), color.Darker(.08f));
        canvas.Save();
        canvas.ClipPath(cloth, antialias: true);
        using var check = new SKPaint { IsAntialias = true, Color = SKColors.White.WithAlpha(110), StrokeWidth = 13, Style = SKPaintStyle.Stroke };
        // The lines begin above the rim and end below the hem, and the clip trims them to the
        // scallops. Going by degrees, they crowd together towards the sides as on something round.
        for (var degrees = -84f; degrees < 90; degrees += 12) canvas.DrawLine(On(Rim - 10, Wide, degrees), On(Rim + 120, Wide * .95f, degrees), check);
        foreach (var y in new[] { 30, 62, 94 })
        {
            // The same curve as the rim, moved down, so the bands bend with the basket.
            using var band = SKPath.ParseSvgPathData(Inv($"M {Middle - Wide} {Rim + y} A {Wide} {Wide * .2f} 0 0 0 {Middle + Wide} {Rim + y}"));
            canvas.DrawPath(band, check);
        }
        canvas.Restore();
    }

    // Under its lowest branch there is room for somebody.
    static void OldTree(SKCanvas canvas)
    {
        const string wood = "M 560 0 C 575 240 566 420 548 524 C 440 548 260 546 60 592 Q 26 612 60 630 C 280 606 460 622 540 690 C 510 820 430 920 330 985 Q 320 1010 360 1010 H 970 Q 1010 1010 995 985 C 890 920 810 790 775 640 C 745 480 750 240 760 0 Z";
        // 1536 / 1024 = 1.5; the outline is measured on 1024.
        canvas.Scale(1.5f);
        using var outline = SKPath.ParseSvgPathData(wood);
        Clay.Fill(canvas, outline, "#A87A66", "#6A4658", isWood: false);
        canvas.Save();
        canvas.ClipPath(outline, antialias: true);
        // The lines start outside the canvas, at -20, so that they run through its upper edge, and
        // the clip keeps their ends inside the wood.
        foreach (var (way, wide) in new[]
            {
                ("M 610 -20 C 620 260 620 440 590 640 C 570 780 520 900 420 1000", 13f),
                ("M 660 -20 C 650 200 680 380 650 600 C 640 740 600 880 560 1000", 9),
                ("M 712 -20 C 690 200 700 420 720 620 C 750 800 830 920 930 1000", 13),
                ("M 100 612 C 300 576 440 574 560 590", 9),
            }) Drawn.Line(canvas, way, "#5B3A4C90", wide);
        canvas.Restore();
        // Leaves come after the Restore, since they must reach beyond the branch's outline.
        foreach (var (x, y, size) in new[] { (90f, 560f, 190f), (180, 620, 150), (70, 650, 150), (250, 560, 110) }) Drawn.PutAround(canvas, "scenery/crown", x, y, size);
    }

    // A basket that is seen from above.
    static void Nest(SKCanvas canvas)
    {
        Color straw = "#E9B36B";
        // Middle at 512, 515, half as wide as 490 and half as high as 425. That is about .87, the
        // flatness that Ring uses.
        Drawn.Fill(canvas, "M 512 90 A 490 425 0 0 1 512 940 A 490 425 0 0 1 512 90 Z", straw.Darker(.5f), straw.Darker(.35f));
        // Five rings from inside to outside, the inner ones darker: .4 at 350 but .06 at 452. The
        // thick rim then lies over the outer ones, and the lining over the inner edge of the
        // first.
        for (var ring = 350f; ring < 500; ring += 34) Ring(ring, 96, 30, straw.Darker((470 - ring) / 300));
        Ring(462, 92, 58, straw);
        Drawn.Fill(canvas, "M 512 205 A 355 308 0 0 1 512 825 A 355 308 0 0 1 512 205 Z", "#FFB9C4", "#F2808F");

        void Ring(float half, float wide, float high, Color color)
        {
            // Keeps the strands about 52 apart on a ring of whatever size, well under their widths
            // of 96 and 92.
            for (var degrees = 0f; degrees < 360; degrees += 3000 / half)
            {
                var (sin, cos) = MathF.SinCos(degrees * MathF.PI / 180);
                // The angle is the direction of the flattened ring at this point, and 16 more
                // twists the strands like a rope. In front, at 0 degrees, 16 is left; at 90 it is
                // -90 + 16 = -74.
                Strand(canvas, new(512 + half * sin, 515 + half * .87f * cos), wide, high, MathF.Atan2(-.87f * sin, cos) * 180 / MathF.PI + 16, color);
            }
        }
    }

    internal static void Board(SKCanvas canvas, string outline, Color top, Color bottom)
    {
        using var path = SKPath.ParseSvgPathData(outline);
        Clay.Fill(canvas, path, top, bottom, isWood: false);
    }

    // The children's own bed on longer legs, with its pillow on the left. Its teddy is elsewhere, and the quilt's pattern goes on there.
    static void HighBed(SKCanvas canvas)
    {
        // The bed is 460 high. The strip between rail and feet, where the legs are plain, is
        // stretched by longer, so the whole ends at 460 + 130 = 590 on a canvas of 620.
        const float rail = 390, feet = 412, longer = 130;
        // Left, top, right and bottom, in the bed's measures before it is mirrored.
        SKRect teddy = new(290, 155, 384, 270);
        // Mirrors everything about 310, the middle of the canvas, which brings the pillow to the
        // left.
        canvas.Scale(-1, 1, 310, 0);
        Band(0, rail, 0, 1);
        // 22 units of leg become 152, a stretch of about 6.9, and reach from 390 to 542. The feet
        // follow there unstretched.
        Band(rail, feet, rail, (feet - rail + longer) / (feet - rail));
        Band(feet, 460, feet + longer, 1);

        // Shows the bed's rows between from and to, beginning at top. The last Translate brings
        // from to zero, so that the stretch works from the strip's upper edge and does not push it
        // away.
        void Band(float from, float to, float top, float stretch)
        {
            canvas.Save();
            canvas.Translate(0, top);
            canvas.Scale(1, stretch);
            canvas.Translate(0, -from);
            canvas.ClipRect(new(0, from, 620, to));
            canvas.Save();
            // First the bed without the teddy's rectangle. Its Restore must come before the next
            // clip, or nothing would be left to draw in.
            canvas.ClipRect(teddy, SKClipOperation.Difference);
            Bed(0);
            canvas.Restore();
            canvas.ClipRect(teddy);
            // The same bed moved 132 to the right, seen through the teddy's rectangle alone: quilt
            // from further left fills the hole.
            Bed(132);
            canvas.Restore();
        }

        void Bed(float x) => ((Sprite)"scenery/bed").Paint(canvas, SKRect.Create(x, 0, 620, 460));
    }

    /// <summary>
    /// Numbers in SVG paths need a decimal point in every language. The parameter's type lets the
    /// text arrive unformatted; an ordinary string would already have taken the user's comma.
    /// </summary>
    static string Inv(FormattableString text) => FormattableString.Invariant(text);
}

/// <summary>What the friends' way up the hill needs.</summary>
static class WayUpTheHill
{
    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint("footprints", 512, canvas =>
        {
            for (var i = 0; i < 12; i++)
            {
                // They grow smaller far away.
                var (share, side) = (i / 12f, i % 2 * 2 - 1);
                // Goes from 34 for the first print down to about 10.6 for the twelfth.
                var size = 34 * (1 - share * .75f);
                using var print = new SKPaint { IsAntialias = true, Color = (Color)"#7E9FD4B0" };
                // side puts the prints left and right of the way by turns, and the gap shrinks
                // with their size. The power 1.8 makes the steps upwards shorter and shorter: the
                // first print is at 470 and the last near 45.
                canvas.DrawOval(90 + 330 * MathF.Sqrt(share) + side * size * .9f, 470 - 430 * (1 - MathF.Pow(1 - share, 1.8f)), size * .55f, size * .4f, print);
            }
        });
        // Wheels came from there.
        Sprite.Paint("tracks", 1024, canvas =>
        {
            foreach (var (way, wide) in new[] { ("M 0 492 C 300 492 700 520 1024 640", 24f), ("M 0 448 C 340 448 760 470 1024 540", 18) })
            {
                using var rut = SKPath.ParseSvgPathData(way);
                // Dashes and gaps are measured by the line's width, so both ruts have the same
                // tread: 12 and 6 in the near one, 9 and 4.5 in the far one.
                using var pressed = new SKPaint { IsAntialias = true, Color = (Color)"#7C8CD890", Style = SKPaintStyle.Stroke, StrokeWidth = wide, PathEffect = SKPathEffect.CreateDash([wide * .5f, wide * .25f], 0) };
                canvas.DrawPath(rut, pressed);
            }
        });
        // The far side of the stone bridge's arches, and their shade on the ground.
        Sprite.Paint("vaults", 900, canvas =>
        {
            foreach (var middle in new[] { 238.5f, 661.5f })
            {
                using var near = Arch(middle, 150, 158);
                using var far = Arch(middle - 8, 126, 134);
                using var stone = new SKPaint { IsAntialias = true, Shader = SKShader.CreateLinearGradient(new(0, 400), new(0, 676), [(Color)"#5E4270", (Color)"#A8748C"], SKShaderTileMode.Clamp) };
                canvas.Save();
                // Cuts the far arch out of the near one, so that just the inner side between them
                // gets stone. As the far arch is 8 further left, 16 is left of it on the left and
                // 32 on the right.
                canvas.ClipPath(far, SKClipOperation.Difference, antialias: true);
                canvas.DrawPath(near, stone);
                canvas.Restore();
                using var shade = new SKPaint { Color = (Color)"#5E427078", MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 5) };
                // Comes after the Restore, as the ground's shade lies in the opening that was cut
                // out.
                canvas.DrawOval(middle, 672, 150, 20, shade);
            }

            // A half ellipse on two straight sides from 676 to 560. The path is the caller's to
            // dispose.
            static SKPath Arch(float x, float half, float high) => SKPath.ParseSvgPathData(FormattableString.Invariant($"M {x - half} 676 V 560 A {half} {high} 0 0 1 {x + half} 560 V 676 Z"));
        });
        Sprite.Paint("party hat", 256, canvas =>
        {
            using var cone = SKPath.ParseSvgPathData("M 128 24 L 214 226 Q 128 262 42 226 Z");
            Clay.Fill(canvas, cone, "#FF8FB8", "#F0558F");
            canvas.Save();
            canvas.ClipPath(cone, antialias: true);
            // The bands are wider than the cone and trimmed by its clip; they sag 17 in the
            // middle, much like its lower edge.
            foreach (var y in new[] { 90, 150, 210 }) Drawn.Line(canvas, FormattableString.Invariant($"M 20 {y} Q 128 {y + 34} 236 {y}"), "#FFE46B", 16);
            canvas.Restore();
            // The ball reaches above and beside the tip, so it has to come after the Restore.
            Drawn.Fill(canvas, "M 128 0 A 30 30 0 0 1 128 60 A 30 30 0 0 1 128 0 Z", "#8ADCF7", "#3FA2E6");
        });
    }
}
