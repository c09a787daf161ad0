/*
 * Paints street scenes from back to front, so that what comes later covers the edges and feet of
 * what came before. The public methods lay out a scene and pass its parts to the private ones,
 * which build on the drawing tools inherited from Relief. Glass and ShopWindow also note each pane
 * they paint in one shared list. Scenes with panes end with Shine, which does nothing by day but,
 * when lit, wipes the canvas and paints only the noted panes again. So a lit scene must first be
 * drawn in full, in the same canvas coordinates. No pane is placed with Between, so lit and unlit
 * pictures with equal arguments match.
 */
using SkiaSharp;

namespace Kestova.Drawings;

/// <summary>Houses seen from the street, their feet on the picture's lower edge. Those who paint them "lit" get only what shines from their windows.</summary>
sealed class Houses(int seed, bool snowy = false, bool lit = false) : Relief(seed)
{
    /// <summary>
    /// House takes the style modulo the length of each list, so a list may grow or shrink but must
    /// not be empty. One entry of the shutters, "#F4F0E8", is also compared in Window: change it in
    /// both places.
    /// </summary>
    static readonly string[] doors = ["#4E9A84", "#D7645C", "#5B83C4", "#E09A3E", "#7B62A8", "#4C8FB0", "#5D9C6B"], shutters = ["#5FA08E", "#4F86B8", "#F4F0E8", "#7D6BB0", "#5D9C6B", "#D9705F", "#4F97A8"];

    /// <summary>
    /// Not readonly, because BrickRow and WhiteRow put their own colours here. Those stay for
    /// whatever this object paints afterwards.
    /// </summary>
    string[] walls = ["#FBDDAF", "#C9E0F0", "#F8C8C0", "#E2D5F0", "#D3E8C6", "#FCE6A9", "#F6CFA6"];
    string[] roofs = ["#E08A63", "#CF7362", "#DB7F5C", "#8C97C2", "#D9775F", "#E4936A", "#C96F62"];

    /// <summary>
    /// Filled while a scene is painted and read by Shine. Nothing empties it, so Shine sees the
    /// panes of all scenes this object has painted so far.
    /// </summary>
    readonly List<(SKRect Area, string Curtain, float Radius)> panes = [];

    /// <summary>A row of old houses, and pale roofs of the town behind them.</summary>
    /// <param name="first">The kind of the first house.</param>
    /// <param name="step">How the kinds follow each other: with 3, all houses have the same roof.</param>
    public void Row(SKCanvas canvas, float width, float height, int first = 0, int step = 1)
    {
        // Comes first, since the houses have to cover the lower part of the far roofs.
        FarRoofs(canvas, width, height);
        var (i, before) = (first, 0f);
        // The first house starts 40 left of the picture, so the row seems to come from outside.
        // The loop's own step moves only the kind; x moves on at the end of the body by the width
        // just painted.
        for (var x = -40f; x < width; i += step)
        {
            // Sizes follow from the kind alone: 214 to 303 wide and 250 to 439 high. Kind 1 gives
            // 214 + 37 = 251 and 250 + 83 = 333; kind 3 gives 214 + 111 % 90 = 235 and 250 + 249 %
            // 190 = 309.
            var (wide, high) = (214 + i * 37 % 90, 250 + i * 83 % 190);
            House(canvas, x, height, wide, high, i);
            // Whoever is taller keeps the sun from the house at the right.
            if (before > high)
                using (var shade = Fade(x, 0, x + 52, 0, Violet.WithAlpha(90), Violet.WithAlpha(0))) canvas.DrawRect(x, height - high + 10, 52, high, shade);
            (x, before) = (x + wide, high);
        }
        // What stands in the street should be stronger than the street itself.
        using (var haze = new SKPaint { BlendMode = SKBlendMode.SrcATop, Color = SKColor.Parse("#E3F1FF").WithAlpha(42) }) canvas.DrawRect(0, 0, width, height, haze);
        // The haze above blends with SrcATop, so it tints only what is painted and leaves an empty
        // sky empty. Shine has to follow it, or the haze would dull the glowing panes too.
        Shine(canvas);
    }

    /// <summary>Gables of brick, one beside the other.</summary>
    public void BrickRow(SKCanvas canvas, float width, float height)
    {
        (walls, roofs) = (["#E9A988", "#F6D2A4", "#DB8F78", "#FBE3BE", "#CF8272"], ["#6F8CB8", "#7E9BC4", "#62809F"]);
        // Kinds 1, 4, 7 and so on all leave 1 when divided by 3, so each house is a gable and,
        // with three roof colours, takes the second one. The five walls still change: 1, 4, 2, 0,
        // 3.
        Row(canvas, width, height, 1, 3);
    }

    /// <summary>White and yellow houses, as they stand by the sea.</summary>
    public void WhiteRow(SKCanvas canvas, float width, float height)
    {
        (walls, roofs) = (["#FFF8EA", "#FFE6A0", "#FFFDF6", "#BFE6DC", "#FFEBDD"], ["#4FA3A0", "#E58A62", "#5B9FC0"]);
        // Kinds 5, 7, 9 go through all three roof forms: dormer, gable, plain with ivy. All are
        // odd, so the doors stand at the left.
        Row(canvas, width, height, 5, 2);
    }

    /// <summary>A village round its church, so far away that it stands on a hill.</summary>
    public void Village(SKCanvas canvas, float width, float height)
    {
        const float size = .3f;
        // The canvas shrinks, so lengths of the picture are divided by the same size: a width of
        // 1200 puts the middle at 2000. The scale is still in force when Shine paints the panes
        // again, which it needs, and it stays on the canvas after the method returns.
        canvas.Scale(size);
        var (middle, foot) = (width / size / 2, height / size - 30);
        // Offset from the middle, width, height, height above the foot line, and style. The two
        // houses highest on the hill come first, so that nearer ones may cover them.
        foreach (var (x, wide, high, up, style) in new[] { (-700, 230, 220, 90, 0), (330, 240, 230, 100, 4), (-470, 250, 240, 30, 1), (-240, 230, 200, 10, 5), (190, 230, 210, 20, 7), (430, 260, 220, 0, 3) })
            House(canvas, middle + x, foot - up, wide, high, style);
        var tower = middle - 10;
        using (var wall = Way($"M{tower - 70} {foot} V{foot - 520} H{tower + 70} V{foot} Z")) Plaster(canvas, wall, "#FFF6E4");
        // The spire starts 10 below the upper edge of the tower wall, so no gap shows between
        // them. It comes after the wall for the same reason.
        using (var spire = Way($"M{tower - 92} {foot - 510} L{tower} {foot - 860} L{tower + 92} {foot - 510} Z")) Tiles(canvas, spire, snowy ? "#F4F8FF" : "#5F9FB8");
        RoundWindow(canvas, tower, foot - 430, 34);
        Window(canvas, tower, foot - 230, 46, 96, null, blooms: false);
        Door(canvas, tower, foot, 62, 116, doors[1]);
        List<Ball> bushes = [];
        // Bushes stand 34 apart with radii of at least 26, so neighbours overlap and form a closed
        // hedge along the foot line.
        for (var x = -780f; x < 790; x += 34) bushes.Add(new(middle + x, foot + 4, Between(-6, 6), Between(26, 46)));
        Greenery(canvas, bushes, snowy ? Plants.Snow : Plants.Leaf, 2600, 16);
        Shine(canvas);
    }

    /// <summary>A school with two storeys of classrooms, and a door below its sign and clock. Sign and clock come from the app.</summary>
    public void School(SKCanvas canvas, float width, float height, string wall = "#FFDDA6", string roof = "#E08A63")
    {
        var middle = width / 2;
        var (left, top) = (middle - 560, height - 400);
        using (var wing = Way($"M{left} {height} V{top - 4} H{left + 1120} V{height} Z")) Plaster(canvas, wing, wall);
        Block(canvas, left, height - 204, 1120, 12, "#FFF3E0", 4, 4);
        HippedRoof(canvas, left, top, 1120, 104, roof, dormer: false);
        foreach (var x in new[] { -470, -340, -210, 210, 340, 470 })
            foreach (var y in new[] { 62, 236 })
            {
                // Flowers go only to the upper row, and there only to the windows at -340 and 340:
                // the other offsets leave a rest when divided by 4.
                Window(canvas, middle + x, height - y, 88, 112, null, blooms: y > 100 && x % 4 == 0);
                // The added 560 keeps the kind positive, as Crafts uses it for an index; the
                // smallest is -470 + 62 + 560 = 152. By night the step is left out, since Shine
                // would wipe the paper away.
                if (!lit) Crafts(canvas, middle + x, height - y - 34, x + y + 560);
            }
        // From here on the hall is painted over the finished wing. Its shade falls on the windows
        // at the right as well, because they are already there.
        var hall = middle - 130;
        // The hall stands out, and keeps the sun from the wall at its right.
        using (var shade = Fade(hall + 260, 0, hall + 330, 0, Violet.WithAlpha(95), Violet.WithAlpha(0))) canvas.DrawRect(hall + 260, top + 8, 70, 392, shade);
        using (var front = Way($"M{hall} {height} V{height - 500} L{middle} {height - 600} L{hall + 260} {height - 500} V{height} Z")) Plaster(canvas, front, "#FFF0D6");
        RakedRoof(canvas, hall, height - 500, 260, 104, roof);
        Block(canvas, middle - 116, height - 312, 232, 68, "#FFFAF0", 14, 7);
        using (var arch = Way($"M{middle - 92} {height} V{height - 176} Q{middle} {height - 262} {middle + 92} {height - 176} V{height} Z")) Form(canvas, arch, "#FFF8EC", 7);
        foreach (var side in new[] { -1, 1 })
        {
            // Two leaves of 74 with a gap of 4 between them: from -76 to -2 and from 2 to 76
            // around the middle. Panes and panels sit 13 inside each leaf, so they must follow it.
            Block(canvas, middle + (side < 0 ? -76 : 2), height - 178, 74, 178, "#5C94D8", 6, 7);
            Glass(canvas, SKRect.Create(middle + (side < 0 ? -63 : 15), height - 164, 48, 74), "#FFFFFF", 8);
            Block(canvas, middle + (side < 0 ? -63 : 15), height - 78, 48, 44, "#74A9E6", 5, 5);
            Ball(canvas, middle + side * 9, height - 84, 5.5f, "#FFD46B");
        }
        Block(canvas, middle - 112, height - 13, 224, 13, "#D8D0DC", 4, 5);
        Block(canvas, middle - 98, height - 25, 196, 13, "#E6DFE6", 4, 5);
        Ivy(canvas, left + 8, height, 310, 1);
        Shine(canvas);
    }

    /// <summary>What children cut out of paper and glued to their window.</summary>
    void Crafts(SKCanvas canvas, float x, float y, int kind)
    {
        string[] colors = ["#F2647A", "#FFC93C", "#57C568", "#5AA9F0", "#B58CF5"];
        for (var i = 0; i < 3; i++)
        {
            // The middle figure hangs 16 lower or higher than its neighbours. Steps of 2 through
            // five colours never repeat within three figures: kind 152 starts at 76 % 5 = 1 and
            // takes colours 1, 3 and 0.
            var (at, up, color) = (x - 24 + i * 24, y + (i + kind) % 2 * 16, colors[(kind / 2 + i * 2) % colors.Length]);
            if (kind % 4 == 0) new Plants(1).Blossom5(canvas, at, up, 8, SKColor.Parse(color));
            else Ball(canvas, at, up, 8, color);
        }
    }

    /// <summary>A wide house without doors and windows: those are the lesson's own.</summary>
    public void Front(SKCanvas canvas, float width, float height)
    {
        var (left, wide, top) = (70, width - 140, height - 690);
        // The wall reaches 6 above the eaves line, where the roof covers it, so no sky shows
        // between them.
        using (var wall = Way($"M{left} {height} V{top - 6} H{left + wide} V{height} Z")) Plaster(canvas, wall, "#FBE3BE");
        HippedRoof(canvas, left, top, wide, 150, "#DB7560", dormer: false);
        Ivy(canvas, left + 6, height, 560, 1);
    }

    /// <summary>A shop: below its sign and awning a large window with shelves behind it, and a door with glass.</summary>
    public void ShopFront(SKCanvas canvas, float width, float height, string wall = "#FFE4B8", string wood = "#8FC3A4", string cloth = "#F0685F")
    {
        var (left, wide) = (40, width - 80);
        var top = height - 420;
        using (var front = Way($"M{left} {height} V{top} H{left + wide} V{height} Z")) Plaster(canvas, front, wall);
        // Shade under the awning. Painted before the window and the door, it darkens only the
        // wall.
        using (var shade = Fade(0, top + 90, 0, top + 180, Violet.WithAlpha(110), Violet.WithAlpha(0))) canvas.DrawRect(left, top + 90, wide, 90, shade);
        // The shares fit together: with a width of 900, wide is 820, the timber ends at 638.6 and
        // the frame of the door begins at 638.8. Change one of them and the others have to follow.
        Timber(canvas, left, height - 112, wide * .73f, 90, wood);
        ShopWindow(canvas, SKRect.Create(left + 26, height - 290, wide * .64f, 190));
        GlassDoor(canvas, left + wide * .84f, height, wide * .2f, 262, wood);
        foreach (var x in new[] { left - 4, left + wide - 18 }) Block(canvas, x, top, 22, 420, wood, 4, 5);
        // As wide as the shop: a smaller sign would sit like a hat on those who stand below it.
        Block(canvas, left - 14, top - 78, wide + 28, 84, "#FFF4E0", 12, 9);
        using (var rim = Line(Tones(cloth).At(.5f), 5)) canvas.DrawRoundRect(left, top - 66, wide, 60, 8, 8, rim);
        Awning(canvas, left - 14, top + 2, wide + 28, 122, cloth);
        // Upper and lower corners are given the same x, so this snow lies flat on the sign instead
        // of following a slope.
        if (snowy) Snowcap(canvas, left - 14, left - 14, left + wide + 14, left + wide + 14, top - 74, top - 80);
        Shine(canvas);
    }

    void Timber(SKCanvas canvas, float x, float y, float width, float height, string wood)
    {
        Block(canvas, x, y, width, height, wood, 4, 5);
        // Panels of 78 with gaps of 14. On 598.6 of timber they start at 30, 122 and so on up to
        // 490, six in all, the last ending at 568. Block wants its colour as text, so the tone is
        // turned back into a string.
        for (var at = x + 30; at < x + width - 70; at += 92) Block(canvas, at, y + 16, 78, height - 32, Tones(wood).At(.66f).ToString(), 6, 5);
    }

    void ShopWindow(SKCanvas canvas, SKRect area)
    {
        Block(canvas, area.Left - 10, area.Top - 10, area.Width + 20, area.Height + 20, "#FFF8EA", 12, 5);
        // The word "shop" stands where a curtain's colour would be. Shine looks for it and paints
        // the shelves again instead of curtains.
        panes.Add((area, "shop", 8));
        Interior(canvas, area);
        Block(canvas, area.Left - 18, area.Bottom + 6, area.Width + 36, 12, "#FFF4E0", 5, 4);
    }

    /// <summary>Shelves with jars and boxes, in the warm light of the shop.</summary>
    void Interior(SKCanvas canvas, SKRect area)
    {
        using var round = new SKRoundRect(area, 8);
        canvas.Save();
        // Wares, boards and light may run over the rounded corners; the clip cuts them off until
        // Restore.
        canvas.ClipRoundRect(round, antialias: true);
        using (var back = Fade(0, area.Top, 0, area.Bottom, SKColor.Parse("#FFE7B0"), SKColor.Parse("#F6C98C"))) canvas.DrawRect(area, back);
        string[] wares = ["#F2A7A0", "#9CCB9B", "#F3CF7A", "#A9B8E4", "#E9A772", "#C3A6DA"];
        foreach (var board in new[] { area.Top + 66, area.Top + 118 })
        {
            // Counting starts from the height of the board, so the two shelves differ, though only
            // in heights and colours: they lie 52 apart, a multiple of 13, and so the widths
            // repeat. It needs a board at zero or below the canvas's top, since a negative i would
            // give a negative index.
            for (var (x, i) = (area.Left + 12, (int)board); x < area.Right - 24; i++)
            {
                // Made from i and not with Between, so that Shine, calling this a second time,
                // shows the same wares. Widths run from 16 to 28, heights from 22 to 38; the last
                // piece may pass the right edge by a little and is clipped.
                var (wide, high) = (16 + i * 7 % 13, 22 + i * 11 % 17);
                Block(canvas, x, board - high, wide, high, Ramp.Mix(SKColor.Parse(wares[i % wares.Length]), SKColor.Parse("#FFE0A8"), .35f).ToString(), i % 2 == 0 ? 7 : 3, 4);
                x += wide + 7;
            }
            Block(canvas, area.Left, board, area.Width, 7, "#D9A068", 2, 3);
        }
        using (var light = new SKPaint { Shader = SKShader.CreateRadialGradient(new(area.MidX, area.Top), area.Width * .6f, [SKColor.Parse("#FFF6D0").WithAlpha(200), SKColor.Parse("#FFF6D0").WithAlpha(0)], SKShaderTileMode.Clamp) }) canvas.DrawRect(area, light);
        using (var gleam = Ink(SKColors.White.WithAlpha(70), 1))
        using (var beam = Way($"M{area.Left + 30} {area.Bottom} L{area.Left + 150} {area.Top} h50 L{area.Left + 80} {area.Bottom} Z M{area.Left + 100} {area.Bottom} L{area.Left + 220} {area.Top} h16 L{area.Left + 116} {area.Bottom} Z")) canvas.DrawPath(beam, gleam);
        canvas.Restore();
    }

    /// <summary>
    /// Here x is the middle of the door and foot its lower edge. The pane goes through Glass, so it
    /// shines at night like the others.
    /// </summary>
    void GlassDoor(SKCanvas canvas, float x, float foot, float width, float height, string wood)
    {
        Block(canvas, x - width / 2 - 8, foot - height - 8, width + 16, height + 8, "#FFF8EA", 10, 5);
        Block(canvas, x - width / 2, foot - height, width, height, Tones(wood).At(.3f).ToString(), 8, 8);
        Glass(canvas, new(x - width / 2 + 15, foot - height + 18, x + width / 2 - 15, foot - 104), "#FFF0D8", 8);
        Block(canvas, x - width / 2 + 15, foot - 88, width - 30, 58, wood, 6, 6);
        Ball(canvas, x - width / 2 + 9, foot - 112, 7, "#FFD46B");
        Block(canvas, x - width / 2 - 16, foot - 14, width + 32, 14, "#D8D0DC", 4, 5);
    }

    void FarRoofs(SKCanvas canvas, float width, float height)
    {
        Ramp air = new("#A9BFE2", "#BFD3EE", "#D6E5F7");
        for (var i = 0; i < 16; i++)
        {
            // A new roof begins every 127 and is 110 to 170 wide, so some overlap and others leave
            // a gap of up to 17. The last one begins at 1885, which bounds how wide a picture they
            // fill.
            var (x, wide, high) = (i * 127f - 20, Between(110, 170), height * Between(.42f, .66f));
            using (var wall = Ink(air.At(.75f))) canvas.DrawRect(x, height - high, wide, high, wall);
            using (var roof = Ink(air.At(snowy ? 1 : .25f)))
            using (var shape = Way($"M{x - 10} {height - high} L{x + wide / 2} {height - high - wide * .42f} L{x + wide + 10} {height - high} Z")) canvas.DrawPath(shape, roof);
            using var window = Ink(air.At(.2f));
            // Drawn without Glass, so these windows are not among the panes and stay dark when the
            // picture is lit.
            for (var k = 0; k < 3; k++) canvas.DrawRoundRect(x + wide * (.16f + k * .26f), height - high + 18, wide * .13f, 24, 4, 4, window);
        }
    }

    /// <summary>
    /// The style decides everything: its rest by 3 gives the roof (0 plain with ivy, 1 gable, 2
    /// dormer), its rest by 2 the side of door and chimney, and the list lengths give the colours.
    /// It must not be negative, or the indexes would be too.
    /// </summary>
    void House(SKCanvas canvas, float x, float foot, float width, float height, int style)
    {
        var (wall, roof, top) = (walls[style % walls.Length], roofs[style % roofs.Length], foot - height);
        var isGable = style % 3 == 1;
        var slope = width * (isGable ? .52f : .36f);
        // Painted before wall and roof, because its lower end has to vanish behind them; only what
        // rises above the roof remains visible.
        Chimney(canvas, x + width * (style % 2 == 0 ? .74f : .2f), top - slope * (isGable ? .42f : .8f), isGable ? slope * .5f : slope * .7f);
        // A gable is one piece with its wall, up to the peak. Under a hipped roof the wall goes 6
        // above the eaves, so that no gap opens below the tiles.
        using var front = isGable ? Way($"M{x} {foot} V{top} L{x + width / 2} {top - slope} L{x + width} {top} V{foot} Z") : Way($"M{x} {foot} V{top - 6} H{x + width} V{foot} Z");
        Plaster(canvas, front, wall);
        if (isGable) RakedRoof(canvas, x, top, width, slope, roof);
        else HippedRoof(canvas, x, top, width, slope, roof, dormer: style % 3 == 2);
        // Fractions are cut off: a house of 251 by 333 has 2 columns and 2 rows. The columns share
        // 88 percent of the width, here 110 each, and lie evenly around the middle.
        var (columns, rows) = ((int)(width / 104), (int)((height - 44) / 100));
        var step = width * .88f / columns;
        // Even styles have the door in the last column, odd ones in the first. It takes the place
        // of a window in the lowest row.
        var door = style % 2 == 0 ? columns - 1 : 0;
        for (var row = 0; row < rows; row++)
            for (var column = 0; column < columns; column++)
            {
                var at = x + width / 2 + (column - (columns - 1) / 2f) * step;
                if (row == rows - 1 && column == door) Door(canvas, at, foot, 58, 112, doors[style % doors.Length]);
                else Window(canvas, at, top + 104 + row * (height - 156) / (rows - 1), 50, 78, shutters[style % shutters.Length], blooms: (row + column + style) % 2 == 0);
            }
        if (isGable) RoundWindow(canvas, x + width / 2, top - slope * .36f, width * .075f);
        // Even styles grow it at the left and odd ones at the right, each time at the corner away
        // from the door, and always inwards.
        if (style % 3 == 0) Ivy(canvas, style % 2 == 0 ? x + 6 : x + width - 6, foot, height * .8f, style % 2 == 0 ? 1 : -1);
    }

    /// <summary>Warm plaster with a stone foot, darker under the eaves and towards the right.</summary>
    void Plaster(SKCanvas canvas, SKPath front, string color)
    {
        var (tones, box) = (Tones(color), front.Bounds);
        using (var body = Fade(box.Left, 0, box.Right, 0, tones.At(.78f), tones.At(.56f), tones.At(.5f), tones.At(.3f))) canvas.DrawPath(front, body);
        Daub(canvas, front, tones, 70, 46, 30);
        canvas.Save();
        // The clip keeps bricks and foot stones inside the wall, whatever its outline, a gable's
        // slopes included.
        canvas.ClipPath(front, antialias: true);
        // Here and there the bricks look out.
        for (var patch = 0; patch < 3; patch++)
        {
            var (x, y) = (Between(box.Left + 14, box.Right - 50), Between(box.Top + box.Height * .3f, box.Bottom - 70));
            for (var i = 0; i < 6; i++)
            {
                using var brick = Ink(Ramp.Mix(tones.At(.35f), SKColor.Parse("#D98A6A"), .45f).WithAlpha(150));
                // Three rows of two bricks, the middle row moved by 9: brick 3 lies at 28, 9. The
                // patch is at most 44 wide, which is why its x stays 50 away from the right edge.
                canvas.DrawRoundRect(x + i % 2 * 19 + i / 2 % 2 * 9, y + i / 2 * 9, 16, 7, 2.5f, 2.5f, brick);
            }
        }
        // Two rows of stones, the lower one moved by half a stone. They start 12 outside the wall
        // so that the moved row leaves no hole at the left beyond 5; the clip takes the rest.
        for (var x = box.Left - 12; x < box.Right; x += 34)
            for (var row = 0; row < 2; row++)
                Block(canvas, x + row * 17, box.Bottom - 28 + row * 14, 33, 13, Ramp.Mix(tones.At(.3f), SKColor.Parse("#B9B2C6"), Between(.5f, .75f)).ToString(), 4, 3);
        canvas.Restore();
    }

    void Chimney(SKCanvas canvas, float x, float top, float height)
    {
        // The given top is a point on the shaft, not its end: the shaft rises 22 above it, the cap
        // 30 and the pots 44.
        Block(canvas, x - 15, top - 22, 30, height + 22, "#C98371", 3, 5);
        for (var y = top - 8; y < top + height; y += 11)
        {
            using var joint = Ink(Violet.WithAlpha(50));
            canvas.DrawRect(x - 15, y, 30, 1.5f, joint);
        }
        Block(canvas, x - 20, top - 30, 40, 11, "#E0C9BC", 4, 4);
        foreach (var pot in new[] { -9, 7 }) Block(canvas, x + pot - 5, top - 44, 12, 16, "#D98A62", 3, 4);
        // After the cap and the pots, since the snow lies on the one and around the feet of the
        // others.
        if (snowy) Block(canvas, x - 21, top - 40, 42, 14, "#F4F8FF", 7, 5);
    }

    void HippedRoof(SKCanvas canvas, float x, float y, float width, float height, string color, bool dormer)
    {
        const float over = 20;
        // Here y is the line of the eaves and the height goes up from it. The ridge is shorter
        // than the house by 22 percent at each end: 251 of wall leaves about 141 of ridge.
        var inward = width * .22f;
        // What the eaves shade.
        using (var shade = Fade(0, y, 0, y + 44, Violet.WithAlpha(95), Violet.WithAlpha(0))) canvas.DrawRect(x, y, width, 44, shade);
        using var shape = Way($"M{x - over} {y + 4} L{x + inward} {y - height} H{x + width - inward} L{x + width + over} {y + 4} Z");
        Tiles(canvas, shape, color);
        // Covers the lower ends of the tiles, as the next block covers their cut at the ridge;
        // both must come after Tiles.
        Block(canvas, x - over - 3, y - 1, width + over * 2 + 6, 11, "#F3E4D6", 5, 4);
        Block(canvas, x + inward - 8, y - height - 5, width - inward * 2 + 16, 10, color, 5, 4);
        if (dormer) Dormer(canvas, x + width / 2, y - 8, width * .2f, color);
        if (snowy) Snowcap(canvas, x - over + 10, x + inward, x + width - inward, x + width + over - 10, y - 4, y - height);
    }

    void Dormer(SKCanvas canvas, float x, float y, float width, string color)
    {
        var half = width / 2;
        using (var front = Way($"M{x - half} {y} V{y - width * .7f} L{x} {y - width * 1.15f} L{x + half} {y - width * .7f} V{y} Z"))
        {
            Cast(canvas, front, 7);
            Form(canvas, front, "#F7E8D8", 5);
        }
        // Drawn with Glass, so the little window is noted among the panes and shines at night.
        Glass(canvas, SKRect.Create(x - half * .55f, y - width * .66f, half * 1.1f, width * .5f), "#FFFFFF");
        using var edge = Way($"M{x - half - 8} {y - width * .62f} L{x} {y - width * 1.2f} L{x + half + 8} {y - width * .62f}");
        // A wide dark stroke and a narrow bright one on the same path make the edge look round.
        // With snow both take the snow's colour instead of the roof's.
        using (var rim = Line(Tones(snowy ? "#F4F8FF" : color).At(.35f), 11)) canvas.DrawPath(edge, rim);
        using (var shine = Line(Tones(snowy ? "#F4F8FF" : color).At(.7f), 5)) canvas.DrawPath(edge, shine);
    }

    /// <summary>A roof whose gable looks at the street: one sees its edges.</summary>
    void RakedRoof(SKCanvas canvas, float x, float y, float width, float height, string color)
    {
        using var edge = Way($"M{x - 20} {y + 14} L{x + width / 2} {y - height - 4} L{x + width + 20} {y + 14}");
        using (var shade = Line(Violet.WithAlpha(80), 20, 7))
        {
            canvas.Save();
            canvas.Translate(3, 16);
            canvas.DrawPath(edge, shade);
            canvas.Restore();
        }
        var tones = Tones(color);
        // Lies under the tiles and fills what shows between their rounded corners.
        using (var rim = Line(tones.At(.3f), 24)) canvas.DrawPath(edge, rim);
        // Round tiles cover both edges, each over the one below.
        var length = MathF.Sqrt(width * width / 4 + height * height) + 16;
        foreach (var side in new[] { 1, -1 })
            for (var at = 0f; at < length; at += 19)
            {
                // Runs from 0 at the foot to almost 1 at the ridge, so the tiles are painted
                // upwards. A gable 251 wide and 130.5 high has edges of about 197, which gives 11
                // tiles on each.
                var share = at / length;
                canvas.Save();
                canvas.Translate(x + width / 2 + side * (width / 2 + 18) * (1 - share), y + 12 - (height + 14) * share);
                // Turns the x axis up along the slope on both sides; the sign is changed because y
                // grows downwards on the canvas. For the same gable that is about -45 degrees at
                // the left and -135 at the right. Each tile is 27 long in steps of 19, so 8 are
                // covered by the next.
                canvas.RotateRadians(MathF.Atan2(height + 14, -side * (width / 2 + 18)) * -1);
                // The right edge gets .43 and the left .57, as the light comes from the left;
                // Between makes the tiles a little uneven.
                Block(canvas, -11, -11, 27, 22, tones.At(.5f - side * .07f + Between(-.05f, .05f)).ToString(), 7, 6);
                canvas.Restore();
            }
        if (!snowy) return;
        using var snow = Way($"M{x - 18} {y + 4} L{x + width / 2} {y - height - 13} L{x + width + 18} {y + 4}");
        using (var white = Line(Plants.Snow.At(.6f), 20)) canvas.DrawPath(snow, white);
        // The brighter, narrower stroke moves up and to the left, leaving the wider one visible
        // below as its shaded side. The second Translate must undo this one exactly, as there is
        // no Save here and all later drawing would shift.
        canvas.Translate(-2, -3);
        using (var bright = Line(Plants.Snow.At(1), 13)) canvas.DrawPath(snow, bright);
        canvas.Translate(2, 3);
    }

    /// <summary>Rows of round tiles; each row lies over the one below.</summary>
    void Tiles(SKCanvas canvas, SKPath roof, string color, float size = 17)
    {
        var (tones, box) = (Tones(color), roof.Bounds);
        canvas.Save();
        canvas.ClipPath(roof, antialias: true);
        using (var under = Ink(tones.At(.1f))) canvas.DrawRect(box, under);
        // Goes upwards, so that each row covers the upper part of the one before it. The lowest
        // tips end at the roof's edge, as a tile hangs .8 of its size below y. Odd rows begin half
        // a tile further left.
        for (var (y, row) = (box.Bottom - size * .8f, 0); y > box.Top - size; y -= size * .72f, row++)
            for (var x = box.Left - row % 2 * size / 2; x < box.Right; x += size)
            {
                // Darker by up to .22 towards the right and brighter by up to .1 towards the top.
                // The middle of the roof gets .56 - .11 + .05 = .5, give or take .1.
                var light = .56f - (x - box.Left) / box.Width * .22f + (box.Bottom - y) / box.Height * .1f + Between(-.1f, .1f);
                // Each tile stays .7 away from its neighbours' edges, so the dark colour painted
                // below shows as a joint of 1.4.
                using var tile = Way($"M{x + .7f} {y - size * .5f} H{x + size - .7f} V{y + size * .45f} Q{x + size / 2} {y + size * 1.15f} {x + .7f} {y + size * .45f} Z");
                using var ink = Fade(0, y - size * .4f, 0, y + size * .8f, tones.At(light - .24f), tones.At(light), tones.At(light + .16f));
                canvas.DrawPath(tile, ink);
            }
        canvas.Restore();
    }

    /// <summary>Snow that lies on a slope and hangs over at its foot.</summary>
    void Snowcap(SKCanvas canvas, float left, float topLeft, float topRight, float right, float low, float high)
    {
        // The outline goes up the left side, over the ridge and down the right; the loop then
        // closes the lower edge from right to left. Invariant formatting is needed because path
        // data wants a point in its numbers, whatever the culture.
        var (x, edge) = (right, new System.Text.StringBuilder(FormattableString.Invariant($"M{left} {low} L{topLeft - 8} {high - 8} Q{topLeft} {high - 15} {topLeft + 12} {high - 15} H{topRight - 12} Q{topRight} {high - 15} {topRight + 8} {high - 8} L{right} {low}")));
        while (x > left + 1)
        {
            // Each lobe takes 20 to 42, but never passes the left corner: from 30 to the right of
            // it, a step of 42 ends at the corner itself and ends the loop.
            var next = Math.Max(left, x - Between(20, 42));
            // A curve reaches only halfway to its control point, so a lobe hangs about 4 to 10
            // below the line, less where its ends are raised.
            edge.Append(FormattableString.Invariant($" Q{(x + next) / 2} {low + Between(8, 20)} {next} {low - Between(0, 3)}"));
            x = next;
        }
        using var snow = SKPath.ParseSvgPathData(edge.Append('Z').ToString());
        using (var white = Fade(left, high, right, low, Plants.Snow.At(1), Plants.Snow.At(.8f), Plants.Snow.At(.5f))) canvas.DrawPath(snow, white);
        Edge(canvas, snow, Plants.Snow, 10);
    }

    /// <summary>A window with shutters and a sill, perhaps with flowers on it.</summary>
    void Window(SKCanvas canvas, float x, float foot, float width, float height, string? shutter, bool blooms)
    {
        var (left, top) = (x - width / 2, foot - height);
        foreach (var side in shutter is null ? [] : new[] { -1, 1 })
        {
            // Shutters are 20 wide and stand 1 beside the opening: at a width of 50 the right one
            // covers 26 to 46 from the middle. The frame, painted next, laps 2 over each.
            var wing = x + side * (width / 2 + 11) - 10;
            using (var shape = Rounded(wing, top, 20, height, 3)) Cast(canvas, shape, 4, .25f);
            Block(canvas, wing, top, 20, height, shutter!, 3, 3.5f);
            for (var y = top + 7; y < foot - 6; y += 7)
            {
                using var slat = Line(Tones(shutter!).At(.12f).WithAlpha(120), 1.6f);
                canvas.DrawLine(wing + 4, y, wing + 16, y, slat);
            }
        }
        Block(canvas, left - 3, top - 3, width + 6, height + 4, "#FFFBF2", 6, 3);
        // Only the pale shutters get pink curtains, recognised by the exact text of their colour.
        Glass(canvas, new(left + 4, top + 4, left + width - 4, foot - 3), shutter == "#F4F0E8" ? "#FFD9E0" : "#FFFFFF");
        using (var sill = Rounded(left - 10, foot - 2, width + 20, 9, 4)) Cast(canvas, sill, 7, .28f);
        Block(canvas, left - 10, foot - 2, width + 20, 9, "#FFF6E8", 4, 4);
        // Snow takes the place of flowers, so a snowy house has none, whatever blooms says.
        if (snowy) Block(canvas, left - 9, foot - 9, width + 18, 11, "#F4F8FF", 5, 4);
        else if (blooms) FlowerBox(canvas, x, foot + 4, width + 8);
    }

    void FlowerBox(SKCanvas canvas, float x, float y, float width)
    {
        Block(canvas, x - width / 2, y - 8, width, 15, "#C97F5E", 4, 4);
        List<Ball> balls = [];
        // One ball every 8, both ends counted: a box 58 wide gets 8 of them.
        for (var at = -width / 2; at <= width / 2; at += 8) balls.Add(new(x + at, y - 10 + Between(-4, 4), 0, Between(6, 9)));
        Greenery(canvas, balls, Plants.Leaf, 260, 5, (int)x % 3 == 0 ? ["#FFFFFF", "#F2647A", "#FFC0D0"] : ["#FF8FA8", "#F2647A", "#FFE08A"]);
    }

    void RoundWindow(SKCanvas canvas, float x, float y, float radius)
    {
        Ball(canvas, x, y, radius + 5, "#FFF6E8");
        // Half the side as corner radius turns the square pane into a circle. The radius is noted
        // with the pane, so it is round at night too.
        Glass(canvas, new(x - radius, y - radius, x + radius, y + radius), "#FFFFFF", radius);
    }

    /// <summary>Panes that show the sky, and curtains behind them.</summary>
    void Glass(SKCanvas canvas, SKRect area, string curtain, float radius = 4, bool isLit = false)
    {
        // Only the first painting notes the pane. Shine calls this while it walks through the
        // list, and adding to a list during foreach throws.
        if (!isLit) panes.Add((area, curtain, radius));
        using var round = new SKRoundRect(area, radius);
        var (middle, wide, high) = (area.MidX, area.Width, area.Height);
        canvas.Save();
        canvas.ClipRoundRect(round, antialias: true);
        using (var sky = isLit ? Fade(0, area.Top, 0, area.Bottom, SKColor.Parse("#FFE9A6"), SKColor.Parse("#FFC765")) : Fade(area.Left, area.Top, area.Right, area.Bottom, SKColor.Parse("#6FA3D0"), SKColor.Parse("#9ACBEB"), SKColor.Parse("#D3EEFC")))
            canvas.DrawRect(area, sky);
        foreach (var side in new[] { -1, 1 })
        {
            // One shape serves both curtains, mirrored by side. They almost meet at the top, 8
            // percent from the middle, and are drawn back to 42 percent at about two thirds of the
            // height.
            using var cloth = Way($"M{middle + side * wide / 2} {area.Top} H{middle + side * wide * .08f} Q{middle + side * wide * .12f} {area.Top + high * .5f} {middle + side * wide * .42f} {area.Top + high * .62f} L{middle + side * wide * .36f} {area.Bottom} H{middle + side * wide / 2} Z");
            using var fabric = Ink(isLit ? SKColor.Parse("#FFF4D0").WithAlpha(190) : SKColor.Parse(curtain).WithAlpha((byte)(side < 0 ? 215 : 175)));
            canvas.DrawPath(cloth, fabric);
        }
        if (!isLit)
        {
            using var gleam = Ink(SKColors.White.WithAlpha(80), 1);
            using var beam = Way($"M{area.Left + wide * .1f} {area.Bottom} L{area.Left + wide * .7f} {area.Top} H{area.Left + wide * .95f} L{area.Left + wide * .35f} {area.Bottom} Z");
            canvas.DrawPath(beam, gleam);
            using var depth = Line(Violet.WithAlpha(110), 7, 2.5f);
            canvas.DrawLine(area.Left, area.Top, area.Right, area.Top, depth);
            canvas.DrawLine(area.Left, area.Top, area.Left, area.Bottom, depth);
        }
        // Bars of 3.6 would fill a tiny pane; this spares the lamp beside a door, which is 9 wide.
        if (wide > 20)
            using (var bar = Ink(isLit ? SKColor.Parse("#D98F4E") : SKColor.Parse("#FFFBF2")))
            {
                canvas.DrawRect(middle - 1.8f, area.Top, 3.6f, high, bar);
                canvas.DrawRect(area.Left, area.Top + high * .4f, wide, 3.6f, bar);
            }
        canvas.Restore();
    }

    /// <summary>A door with panels on two steps, under a little roof.</summary>
    void Door(SKCanvas canvas, float x, float foot, float width, float height, string color)
    {
        var (left, top) = (x - width / 2, foot - height);
        // The arch is a half circle that begins .3 of the width below top, so a door 58 wide rises
        // 11.6 above its given height. The frame's radius is 7 larger, which keeps the same border
        // all round.
        using (var frame = Way($"M{left - 7} {foot} V{top + width * .3f} A{width / 2 + 7} {width / 2 + 7} 0 0 1 {left + width + 7} {top + width * .3f} V{foot} Z")) Form(canvas, frame, "#FFF3E2", 5);
        using (var leaf = Way($"M{left} {foot} V{top + width * .3f} A{width / 2} {width / 2} 0 0 1 {left + width} {top + width * .3f} V{foot} Z")) Form(canvas, leaf, color, 6);
        Glass(canvas, new(left + 10, top - 4, left + width - 10, top + 24), "#FFFFFF", 12);
        foreach (var side in new[] { 0, 1 })
            foreach (var (y, high) in new[] { (top + 34, 32f), (top + 72, 26f) }) Block(canvas, left + 7 + side * (width / 2 - 3), y, width / 2 - 12, high, color, 3, 3.5f);
        Ball(canvas, left + width - 8, top + 68, 3.6f, "#FFD46B");
        // The lamp beside the door is a small pane as well; that is how it comes to glow when the
        // picture is lit.
        Glass(canvas, SKRect.Create(left + width + 13, top + 26, 9, 14), "#FFF3C8", 4);
        Block(canvas, left + width + 10, top + 20, 15, 7, "#5A6288", 3, 3);
        Block(canvas, left - 14, foot - 12, width + 28, 12, "#D8D0DC", 3, 4);
        Block(canvas, left - 8, foot - 21, width + 16, 10, "#E6DFE6", 3, 4);
    }

    /// <summary>Ivy that climbs at a corner, thinner the higher it gets.</summary>
    void Ivy(SKCanvas canvas, float x, float foot, float height, int side)
    {
        List<Ball> balls = [];
        for (var up = 0f; up < height; up += 11)
        {
            // Falls from 1 at the foot to 0 at the top. Halfway up the leaves reach at most 21
            // from the corner instead of 38, with radii up to 13 instead of 17.
            var thick = 1 - up / height;
            for (var i = 0; i < 2; i++) balls.Add(new(x + side * Between(-4, 4 + 34 * thick), foot - 10 - up, Between(-5, 5), Between(7, 9 + 8 * thick)));
        }
        Greenery(canvas, balls, snowy ? Plants.Snow : Plants.Leaf, 1100, 8);
    }

    /// <summary>Leaves only the windows, with lamps behind them.</summary>
    void Shine(SKCanvas canvas)
    {
        if (!lit) return;
        // Wipes all that was painted so far, backgrounds by others included, so a lit picture
        // needs a canvas of its own to be laid over the dark one.
        canvas.Clear();
        foreach (var (area, curtain, radius) in panes)
        {
            // The halo comes before its pane, so the pane covers the middle and the glow remains
            // only around it.
            using (var halo = Ink(SKColor.Parse("#FFC867").WithAlpha(90), 9)) canvas.DrawRoundRect(SKRect.Inflate(area, 5, 5), radius + 4, radius + 4, halo);
            if (curtain == "shop") Interior(canvas, area);
            else Glass(canvas, area, curtain, radius, isLit: true);
        }
    }
}
