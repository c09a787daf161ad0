/*
 * Builds the page about pictures from three cards: what can be done to a picture (tint, fill,
 * opacity, mask, stretching), lines and shapes, and a sheet to paint on. The first two are only
 * looked at. In the third, PaintCard makes one Sheet that Brush, the clear button and Smile share:
 * the pots set the brush's colour, and Brush turns pointer positions into pixels of the sheet and
 * joins them with strokes.
 */
using static Kestova.Engine.Make;

namespace Kestova.Desktop;

static partial class Gallery
{
    static Node Pictures() => Page(PictureCard(), LineCard(), PaintCard());

    static Node PictureCard()
    {
        var card = Card("图片 · Pictures", -620, 560);
        card.Add(Text("染色", 34, -195, 250, 120, color: Color.SoftInk));
        card.Add(Text("长出来", 34, -195, 90, 130, color: Color.SoftInk));
        card.Add(Text("淡出", 34, -195, -70, 120, color: Color.SoftInk));
        card.Add(Text("剪圆", 34, -195, -260, 120, color: Color.SoftInk));
        Color[] tints = [Color.White, "#9BE8FF", "#FFD84D"];
        FillFrom[] ways = [FillFrom.Left, FillFrom.Bottom, FillFrom.Clockwise];
        // One column for each turn, at x -70, 60 and 190, with one picture in each of the three
        // rows. The arrays above need three entries each.
        for (var i = 0; i < 3; i++)
        {
            var x = -70 + i * 130;
            card.Add(Pic("🐑", x, 250, 120)).Get<Picture>()!.Color = tints[i];
            var cake = card.Add(Pic("🍪", x, 90, 120)).Get<Picture>()!;
            cake.FillFrom = ways[i];
            cake.Filled = .7f;
            // Gives 1, .65 and .3 from left to right.
            card.Add(Pic("🐙", x, -70, 120)).Opacity = 1 - i * .35f;
        }
        // Radius 95 is half of 190, so the mask is a circle. The whale is 200 wide and off the
        // middle, so part of it is cut away.
        card.Add(new Node("window") { Position = new(-20, -260), Size = new(190, 190), With = { new Shape { Oval = true, Color = Color.Sky }, new Mask { Radius = 95 }, Pic("🐳", 30, -35, 200) } });
        // Without KeepAspect the picture is stretched to the node's 130 by 190.
        card.Add(new Node("wide") { Position = new(160, -260), Size = new(130, 190), With = { new Picture("🦒") { KeepAspect = false } } });
        return card;
    }

    static Node LineCard()
    {
        // Ten corners, 36 degrees apart, beginning at the top. Even ones lie 100 from the middle
        // and odd ones 45, so i = 0 gives the tip (0, 100) and i = 1 an inner corner at 126
        // degrees. That makes five tips.
        var star = Enumerable.Range(0, 10).Select(i => Around(i * 36 + 90, i % 2 == 0 ? 100 : 45)).ToList();
        // x runs from -220 to 220 in steps of 10. The last angle is 44 * .42 = 18.48 radians, a
        // little less than three full waves.
        var wave = Enumerable.Range(0, 45).Select(i => new Vector2(i * 10 - 220, MathF.Sin(i * .42f) * 34)).ToList();
        return Card("线条 · Lines", 0, 560,
            Drawn(-130, 215, new Line { Points = star, Closed = true, Thickness = 14, Color = Color.Orange }),
            Drawn(130, 215, new Line { Points = star, Solid = true, Color = Color.Yellow }),
            Drawn(0, 45, new Line { Points = wave, Thickness = 16, Color = Color.Blue }),
            Drawn(0, -60, new Line { Points = [new(-220, 0), new(220, 0)], Dashed = true, Thickness = 14, Color = Color.Green }),
            new Node("box") { Position = new(-150, -230), Size = new(150, 170), With = { new Shape { Color = Color.Red, Bottom = Color.Orange, Radius = 40 } } },
            new Node("oval") { Position = new(10, -230), Size = new(130, 170), With = { new Shape { Color = Color.Sky, Oval = true, Border = 12, BorderColor = Color.Blue } } },
            new Node("block") { Position = new(160, -230), Size = new(130, 170), With = { new Shape { Color = Color.Green, Radius = 40, Lip = 18, Shadow = 12 } } });

        // Takes degrees, counted from the right; MathF wants radians.
        static Vector2 Around(float angle, float radius) => new(MathF.Cos(angle * MathF.PI / 180) * radius, MathF.Sin(angle * MathF.PI / 180) * radius);

        // The node only gives the place; the points of the line are counted from there, so the
        // same star can be drawn twice.
        static Node Drawn(float x, float y, Line line) => new("line") { Position = new(x, y), With = { line } };
    }

    static Node PaintCard()
    {
        // As many pixels as the page below has units, 500 by 520. Whoever changes one should
        // change the other, or strokes are scaled.
        var sheet = new Sheet { PixelWidth = 500, PixelHeight = 520, Background = Color.Clear };
        var brush = new Brush { Sheet = sheet };
        var colors = Group("colors", 0, -325, 500, 90, new Row { Spacing = new(14, 0) });
        foreach (var color in new[] { Color.Red, Color.Orange, Color.Green, Color.Blue })
        {
            var pot = Pill("pot", 0, 0, 84, 84, color, new Button());
            pot.Get<Shape>()!.Lip = 7;
            // Each turn of the loop has its own color, so each pot keeps the one it was made with.
            pot.Get<Button>()!.Clicked.Add(() => brush.Color = color);
            colors.Add(pot);
        }
        // Clears the smile too, which is painted only once, when the card is built.
        colors.Add(RoundButton("clear", "refresh", 0, 0, 84, Color.SoftInk.Lighter(), sheet.Clear));
        var page = Panel("page", 0, 45, 500, 520, Color.White, new Node("sheet") { With = { sheet, brush } }.Fill()).Plain();
        (page.Get<Shape>()!.Border, page.Get<Shape>()!.BorderColor) = (8, Color.DarkPaper);
        Smile(sheet);
        return Card("画画 · Painting", 620, 560, page, colors);
    }

    static void Smile(Sheet sheet)
    {
        // Heights count upwards here: the mouth runs from 200 to 340 degrees, where the sine is
        // negative, and the eyes lie 45 to 65 above the middle.
        var middle = new Vector2(250, 270);
        Arc(middle, 170, 0, 360, Color.Orange);
        Arc(middle, 95, 200, 340, Color.Red);
        foreach (var x in new[] { -60, 60 }) sheet.Stroke(middle + new Vector2(x, 45), middle + new Vector2(x, 65), 26, Color.Ink);

        void Arc(Vector2 around, float radius, int from, int to, Color color)
        {
            // Straight strokes of 5 degrees each: 72 for the face, 28 for the mouth. The span
            // should be a multiple of 5, or the last stroke goes past its end.
            for (var angle = from; angle < to; angle += 5) sheet.Stroke(At(angle), At(angle + 5), 18, color);

            Vector2 At(int angle) => around + new Vector2(MathF.Cos(angle * MathF.PI / 180), MathF.Sin(angle * MathF.PI / 180)) * radius;
        }
    }

    /// <summary>Paints where the finger goes.</summary>
    sealed class Brush : Component, IPress, IDrag
    {
        /// <summary>
        /// Where the last stroke ended, in pixels of the sheet. OnPress sets it anew, so a new line
        /// doesn't begin at the end of the one before.
        /// </summary>
        Vector2 last;

        public required Sheet Sheet;
        public Color Color = Color.Blue;

        public void OnPress(Pointer pointer)
        {
            last = Sheet.Pixel(pointer.Position);
            // From the point to itself, so that a tap without a drag paints too.
            Sheet.Stroke(last, last, 18, Color);
        }

        /// <summary>
        /// Nothing to do, as OnPress has already set the starting point.
        /// </summary>
        public void OnDragBegin(Pointer pointer) { }

        public void OnDrag(Pointer pointer)
        {
            var now = Sheet.Pixel(pointer.Position);
            Sheet.Stroke(last, now, 18, Color);
            // Without this each stroke would start at the point that was pressed, and a curve
            // would become a fan.
            last = now;
        }

        public void OnDragEnd(Pointer pointer) { }
    }
}
