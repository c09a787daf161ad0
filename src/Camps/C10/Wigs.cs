/*
 * Paints hair from a text of two words, a cut and a colour. Wearing puts that text into a
 * picture's name, and the painter registered at module load splits it again and hands it to Hair.
 * Hair sets up one coordinate system, which its local functions share along with the canvas and
 * the colour. What is painted later covers what came before, so the order of the calls shapes the
 * wig.
 */
namespace Kestova.Camps;

/// <summary>Hair of any cut and colour, for any head: <c>Friend("pip", 0).Wearing("wavy #E5484D")</c>. It hangs where the head is.</summary>
static class Wigs
{
    [ModuleInitializer]
    internal static void Paint() => Sprite.Paint("wig", 512, (canvas, look) => Hair(canvas, look[0].Split(' ')));

    /// <summary>
    /// The text needs a cut, a single space and a colour, because Hair reads both words without a
    /// check.
    /// </summary>
    public static Node Wearing(this Node who, string hair) => who.Behind(Pic($"wig {hair}", 0, 0, 0), 0, 2);

    // It goes round a head in the middle, half as wide as the picture. All strands begin at the parting.
    static void Hair(SKCanvas canvas, string[] look)
    {
        var (cut, colour) = (look[0], (Color)look[1]);
        canvas.Scale(canvas.LocalClipBounds.Width / 600);
        // Comes after the scaling, so that 300 is half of the 600 units at whatever size the
        // picture has. From here on, 0, 0 is the middle and y grows downwards.
        canvas.Translate(300, 300);
        // Painted before the falling strands, which then cover where it begins.
        if (cut == "ponytail") Tail();
        foreach (var side in new[] { -1, 1 })
            switch (cut)
            {
                // Curls go round both sides at once, so they wait until after the loop.
                case "curly": break;
                case "ponytail": Falling(side, side < 0 ? -10 : -40, 0, 1); break;
                case "plaits": Falling(side, 10, 0, 1); Plait(side); break;
                // A cut with an unknown name lands here too, and hangs down to 280 without waves.
                default: Falling(side, cut == "straight" ? 190 : 280, cut == "wavy" ? 24 : 0, 1.15f); break;
            }
        if (cut == "curly") Curls();
        // Light lies across the top.
        using var gleam = new SKPaint { IsAntialias = true, Color = Color.White.Fade(.3f), BlendMode = SKBlendMode.SrcATop, Style = SKPaintStyle.Stroke, StrokeWidth = 20, StrokeCap = SKStrokeCap.Round, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 7) };
        // SrcATop tints only what is already painted. The gleam must therefore follow all the
        // hair, and it leaves the empty ground clear.
        canvas.DrawArc(new(-168, -190, 168, 150), 212, 100, false, gleam);

        void Strand(string path, float width, int i)
        {
            using var way = SKPath.ParseSvgPathData(path);
            Clay.Line(canvas, way, (i % 3) switch { 0 => colour, 1 => colour.Darker(.14f), _ => colour.Lighter(.12f) }, width);
        }

        // Over the head and down beside the face, the outer ones first.
        void Falling(float side, float low, float wave, float fullness)
        {
            const int strands = 11;
            for (var i = 0; i < strands; i++)
            {
                // Runs from 0 for the outermost strand to 1 for the innermost, and Between mixes
                // its two values by it.
                var t = i / (strands - 1f);
                float Between(float outer, float inner) => outer + (inner - outer) * t;
                // The tips end unevenly: i * 7 % 4 * 9 gives 0, 27, 18, 9 and then starts again.
                var (x, tip) = (side * Between(172 * fullness + 6, 126), low - i * 7 % 4 * 9);
                // This first piece ends at -10 or higher; what hangs lower is added below.
                var path = $"M {Point(-24, Between(-200, -104))} C {Point(side * Between(110, 70) - 12, Between(-220, -118))} {Point(x, Between(-150, -90))} {Point(x, Math.Min(tip, -10))}";
                if (tip > 0 && wave == 0) path += $" C {Point(x + side * 8, tip * .4f)} {Point(x + side * 6, tip * .8f)} {Point(x + side * Between(6, -4), tip)}";
                // Starts at -10, where the first piece ended, and makes three waves of 84, down to
                // 242. That is the 242 taken from the tip afterwards, as q counts from where the
                // path stands.
                for (var y = -10; wave > 0 && y < 160; y += 84)
                    path += $" C {Point(x + side * wave * 1.5f, y + 20)} {Point(x + side * wave * 1.5f, y + 36)} {Point(x + side * wave * .5f, y + 50)} S {Point(x - side * wave, y + 70)} {Point(x, y + 84)}";
                if (wave > 0) path += $" q {Point(side * wave, 14)} {Point(side * wave * .6f, tip - 242)}";
                Strand(path, 25, i);
            }
        }

        void Tail()
        {
            for (var i = 0; i < 8; i++) Strand($"M 128 -150 C {Point(190 + i * 12, -240 + i * 9)} {Point(290 - i * 9, -60)} {Point(262 - i * 8, 60)} S {Point(270 - i * 4, 170)} {Point(256 - i * 7, 236 - i * 5 % 3 * 14)}", 27, i);
            // The band hides the point at 128, -150 where all eight strands start.
            Ball(146, -148, 50, 74, "#3D9BFF");
        }

        // One part over the other.
        void Plait(float side)
        {
            // From the lowest link up, so that each lies over the one below it.
            for (var i = 6; i >= 0; i--)
            {
                // Without Save and Restore, every link would be moved and turned from the place of
                // the last one.
                canvas.Save();
                canvas.Translate(side * (178 + i * 4 + i % 2 * 12), i * 39);
                canvas.RotateDegrees(side * (i % 2 == 0 ? -32 : 32));
                Ball(0, 0, 92 - i * 4, 58, i % 2 == 0 ? colour : colour.Lighter(.07f));
                canvas.Restore();
            }
            Ball(side * 202, 292, 44, 18, colour);
            Ball(side * 204, 268, 70, 28, "#FF5F93");
        }

        void Curls()
        {
            // Three rings from the outside in. A negative start reaches below the middle: at -50
            // degrees, the ring of 178 has its first curl at about 114, 114.
            foreach (var (radius, size, step, from) in new[] { (178, 108, 21, -50), (140, 92, 23, 20), (108, 70, 27, 42) })
                for (var angle = from; angle <= 180 - from; angle += step)
                {
                    var (x, y) = (radius * MathF.Cos(angle * MathF.PI / 180), -22 - radius * MathF.Sin(angle * MathF.PI / 180));
                    Ball(x, y, size, size, colour.Darker((178 - radius) * .0008f));
                    // The 1 picks the darker shade in Strand, so the line shows on its ball.
                    Strand($"M {Point(x - size * .2f, y + size * .1f)} C {Point(x - size * .2f, y - size * .28f)} {Point(x + size * .28f, y - size * .22f)} {Point(x + size * .2f, y + size * .1f)} S {Point(x - size * .02f, y + size * .2f)} {Point(x, y)}", 6, 1);
                }
        }

        void Ball(float x, float y, float width, float height, Color paint)
        {
            using var path = new SKPathBuilder();
            path.AddOval(SKRect.Create(x - width / 2, y - height / 2, width, height));
            using var form = path.Detach();
            Clay.Fill(canvas, form, paint.Lighter(.16f), paint.Darker(.14f), isWood: false);
        }
    }
}
