/*
 * Paints the African landscapes, trees and animals once, each under a name, and offers scene
 * builders that put those pictures on pages. PaintAfrica hands a drawing callback per name to
 * Sprite.Paint or WholeStage.Paint; the grassy ones go through Plain, which lays mountains and
 * tinted grass before the scene's own details. Into, Trees, Limb and Ape do the drawing on the
 * canvas. Savanna and Falls work on the other side, with nodes, and find a landscape again by its
 * name. On the canvas y grows downward, while the nodes' y grows upward.
 */
using System.Globalization;
using System.Runtime.CompilerServices;
using SkiaSharp;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Where Owl flew: golden grass under flat trees, a waterfall as wide as a town, and a gorilla who sits there like a rock.
public sealed partial class C8_L14
{
    const string Grassland = "golden grassland", Rocks = "red rocks in the grass", Lake = "lake in the grass", Green = "grassland after the rain",
        Acacia = "acacia tree", Baobab = "baobab", Thunder = "smoke that thunders", FromAbove = "Africa from above", Toes = "toes with a comb", Asleep = "gorilla asleep", Fur = "#5C6478";

    /// <summary>
    /// The runtime calls this once when the module loads, before other code in it runs, so the
    /// names are known before a page asks for them. It has to stay static, without parameters, and
    /// at least internal.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintAfrica()
    {
        Sprite.Paint(Acacia, 768, canvas =>
        {
            Drawn.Line(canvas, "M 390 760 Q 410 560 376 440 Q 320 330 200 240", "#8A5B3E", 36);
            Drawn.Line(canvas, "M 392 560 Q 420 400 560 250 M 380 440 Q 396 330 384 230", "#9C6A48", 26);
            // The crowns come after the branches to cover their ends. x and y are a crown's
            // centre, and Into wants its top left corner: the first, 640 by 150 at (384, 190),
            // starts at (64, 115).
            foreach (var (x, y, wide, tall) in new[] { (384f, 190f, 640f, 150f), (190, 236, 350, 110), (580, 238, 360, 116), (400, 146, 460, 120) }) Into(canvas, "scenery/crown", x - wide / 2, y - tall / 2, wide, tall);
        });
        Sprite.Paint(Baobab, 768, canvas =>
        {
            foreach (var (way, thick) in new[] { ("M 350 330 Q 300 230 170 200", 60f), ("M 384 330 Q 390 220 370 130", 64), ("M 420 330 Q 480 230 600 210", 60), ("M 384 700 L 384 360", 210), ("M 300 716 L 250 736", 60), ("M 470 716 L 520 736", 60) }) Drawn.Tube(canvas, way, "#B98A72", thick);
            foreach (var (x, y, wide) in new[] { (150f, 180f, 230f), (370, 110, 260), (610, 190, 240), (270, 150, 170), (490, 150, 180) }) Into(canvas, "scenery/crown", x - wide / 2, y - wide * .3f, wide, wide * .6f);
        });
        Plain(Grassland, Gold, 120, canvas => Trees(canvas, Acacia, (-840, 150, 420), (-480, 120, 150), (330, 116, 130), (800, 160, 520)));
        Plain(Rocks, [.75f, .6f, 0, 0, .06f, .3f, .5f, 0, 0, 0, .2f, .2f, .12f, 0, 0, 0, 0, 0, 1, 0], -900, canvas =>
        {
            using var red = Toned([1.05f, .1f, 0, 0, .06f, 0, .78f, 0, 0, 0, 0, 0, .58f, 0, 0, 0, 0, 0, 1, 0]);
            // Whatever is drawn until Restore is tinted as one layer, so the rocks turn red and
            // the baobabs after it keep their own colours.
            canvas.SaveLayer(red);
            foreach (var (x, foot, wide) in new[] { (610f, 20f, 300f), (470, 100, 360), (790, 110, 470), (620, 150, 330), (-330, 130, 150) }) Into(canvas, "🪨", x - wide / 2, foot - wide * .8f, wide, wide);
            canvas.Restore();
            Trees(canvas, Baobab, (-760, 190, 560), (120, 116, 150));
        });
        Plain(Lake, Gold, -420, canvas =>
        {
            // The shades run from y 40 to 170 because the oval below, 105 give or take 62, reaches
            // from 43 to 167. Move the lake and the gradient has to move with it.
            using var water = new SKPaint { IsAntialias = true, Shader = SKShader.CreateLinearGradient(new(0, 40), new(0, 170), [(Color)"#BDEBFF", (Color)"#4FA9E4"], SKShaderTileMode.Clamp) };
            canvas.DrawOval(120, 105, 760, 62, water);
            foreach (var (x, foot, size) in new[] { (-470f, 120f, 110f), (-370, 140, 130), (-260, 122, 105), (560, 130, 120), (660, 146, 135) }) Drawn.Put(canvas, "🦩", x - size / 2, foot - size, size);
            Trees(canvas, Acacia, (-850, 190, 460), (860, 120, 260));
        });
        Plain(Green, null, 500, canvas =>
        {
            Trees(canvas, Baobab, (830, 180, 500));
            Trees(canvas, Acacia, (-830, 150, 380), (-500, 118, 170));
            foreach (var (x, foot, size) in new[] { (-620f, 210f, 90f), (-420, 330, 120), (-130, 190, 80), (330, 220, 90), (560, 360, 120) }) Drawn.Put(canvas, "🌼", x - size / 2, foot - size, size);
        });
        WholeStage.Paint(Thunder, canvas =>
        {
            using var water = new SKPaint { Shader = SKShader.CreateLinearGradient(new(0, -390), new(0, 330), [(Color)"#5BB4EC", (Color)"#A9DFFB", (Color)"#F2FBFF"], SKShaderTileMode.Clamp) };
            canvas.DrawRect(-960, -390, 1920, 960, water);
            // No two streams fall alike.
            var chance = new Random(4);
            for (var i = 0; i < 240; i++)
            {
                // The seed is fixed, so the streams fall the same on every run. One more or one
                // fewer call to Next shifts all streams after it. The upper bound is left out:
                // widths go from 3 to 16.
                var (x, from, wide) = (chance.Next(-980, 980), chance.Next(-390, 60), chance.Next(3, 17));
                using var stream = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeCap = SKStrokeCap.Round, StrokeWidth = wide, Color = ((SKColor)(Color)(i % 3 == 0 ? "#3D9ADB" : "#FFFFFF")).WithAlpha((byte)chance.Next(50, 150)), MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, wide * .35f) };
                canvas.DrawLine(x, from, x + chance.Next(-8, 8), from + chance.Next(180, 620), stream);
            }
            foreach (var (x, y, wide) in new[] { (-560f, 40f, 330f), (-690, -130, 420), (590, -20, 300), (730, -110, 440) }) Into(canvas, "🪨", x - wide / 2, y, wide, wide * 1.2f);
            for (var i = 0; i < 17; i++)
            {
                // The product is taken before the remainder, so widths stay between 210 and 339:
                // bush 1 is 299 wide, bush 2 is 258. All are wider than the step of 122, which
                // leaves no gap along the top of the falls.
                var wide = 210 + i * 89 % 130;
                Into(canvas, "scenery/bush", -1060 + i * 122, -370 - wide * .62f + i * 37 % 24, wide, wide);
            }
            foreach (var (i, color) in new[] { "#FF6B6B", "#FFA94D", "#FFE066", "#69DB7C", "#4DABF7", "#9775FA" }.Index())
            {
                // Each band is 30 thick but its radius shrinks by only 27, so neighbours overlap
                // by 3 and no water shows between the colours.
                using var bow = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 30, Color = ((SKColor)(Color)color).WithAlpha(120), MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 8) };
                canvas.DrawOval(0, 420, 820 - i * 27, 600 - i * 27, bow);
            }
        });
        Sprite.Paint(FromAbove, 1024, canvas =>
        {
            // Sand in the north, trees around the Congo, and grass in the south and the east.
            var land = MapOf(0, 0, 100, "Africa")["Africa"];
            using var lands = SKPath.ParseSvgPathData(land.Get<Form>()!.Path);
            // Joins overlapping outlines into one, so that foam and rim follow the coast and not
            // edges inside it.
            using var coast = lands.Simplify();
            const float size = 980;
            // Centres the map across 1024 and leaves 22 above and below its 980. It comes before
            // Scale, so these are pixels; after it, the land is 100 units high.
            canvas.Translate((1024 - size * land.Size.X / land.Size.Y) / 2, 22);
            using var foam = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeJoin = SKStrokeJoin.Round, StrokeWidth = 3, Color = SKColors.White.WithAlpha(200), MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, .5f) };
            canvas.Scale(size / 100);
            canvas.DrawPath(coast, foam);
            // The foam had to be drawn before this, since its outer half lies in the sea. The rim
            // comes after it, so only its inner half is seen.
            canvas.ClipPath(coast, antialias: true);
            using var golden = Toned(Gold);
            canvas.SaveLayer(golden);
            Into(canvas, "scenery/lawn from above", 0, 0, 100, 100);
            canvas.Restore();
            // The sand is solid down to .7 of 44, about y 31, and is gone at 44, where the
            // rectangle ends, so no edge shows.
            using var sand = new SKPaint { Shader = SKShader.CreateLinearGradient(new(0, 0), new(0, 44), [(Color)"#FFDF9E", (Color)"#F8CE85", ((SKColor)(Color)"#F8CE85").WithAlpha(0)], [0, .7f, 1], SKShaderTileMode.Clamp) };
            canvas.DrawRect(0, 0, 100, 44, sand);
            var chance = new Random(7);
            for (var i = 0; i < 170; i++)
            {
                // The square root spreads the trees evenly over the oval. Without it they would
                // crowd in the middle: a draw of .25 gives half the radius, and that half holds a
                // quarter of the area.
                var (turn, out_, wide) = (chance.NextSingle() * MathF.Tau, MathF.Sqrt(chance.NextSingle()), 4.5f + chance.NextSingle() * 3);
                Into(canvas, "scenery/crown", 37 + MathF.Cos(turn) * out_ * 13 - wide / 2, 51 + MathF.Sin(turn) * out_ * 10 - wide / 2, wide, wide * .8f);
            }
            using var rim = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 2.4f, Color = ((SKColor)(Color)"#9A6A2E").WithAlpha(110), MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, .8f) };
            canvas.DrawPath(coast, rim);
        });
        Sprite.Paint(Gorilla, 768, canvas => Ape(canvas, false));
        Sprite.Paint(Toes, 768, canvas =>
        {
            Limb(canvas, "M 570 640 Q 470 660 370 500", 140, "#656D84");
            Drawn.Put(canvas, "🪮", 40, 140, 260);
            // Drawn after the comb, so the foot covers part of it and the toes that follow lie on
            // top.
            Limb(canvas, "M 350 480 L 335 370", 160, "#C3B4C4");
            foreach (var (x, y, radius) in new[] { (250f, 320f, 46f), (294, 268, 36), (346, 250, 34), (394, 262, 31), (432, 294, 28) }) Drawn.Fill(canvas, Drawn.Circle(x, y, radius), "#DCCFDB", "#A99AAE");
        });
        Sprite.Paint(Asleep, 768, canvas =>
        {
            canvas.ClipRect(new(0, 0, 610, 768));
            Drawn.Put(canvas, Dyed("monkey sleeps", Fur), 0, 0, 768);
        });
        Sprite.Paint(Drums, 768, canvas => Ape(canvas, true));
    }

    /// <summary>
    /// Four rows make red, green, blue and alpha, and the fifth number in each is added at the end.
    /// Pure green becomes red .74, green .68 and blue .3, which is dry grass; alpha stays as it
    /// was.
    /// </summary>
    static readonly float[] Gold = [.55f, .72f, 0, 0, .02f, .28f, .68f, 0, 0, 0, .1f, .3f, .15f, 0, 0, 0, 0, 0, 1, 0];

    /// <summary>
    /// Without a tone the paint has no filter, and the layer keeps its own colours. The caller
    /// disposes of the paint.
    /// </summary>
    static SKPaint Toned(float[]? tone) => new() { ColorFilter = tone is null ? null : SKColorFilter.CreateColorMatrix(tone) };

    // Grass up to the mountains, in a colour of its own.
    static void Plain(string name, float[]? tone, float mountains, Action<SKCanvas> with) => WholeStage.Paint(name, canvas =>
    {
        using var toned = Toned(tone);
        Into(canvas, "scenery/far mountains", mountains, -330, 1100, 240);
        // The countryside starts at -150 and covers the feet of the mountains, which end at -90.
        // The lawn starts at 120, 60 before the countryside ends, so no seam opens.
        foreach (var (piece, top, height) in new[] { ("countryside", -150f, 330f), ("lawn", 120, 440) })
        {
            canvas.SaveLayer(toned);
            Into(canvas, $"scenery/{piece}", -960, top, 1920, height);
            canvas.Restore();
        }
        with(canvas);
    });

    /// <summary>
    /// X is the middle of a tree and Foot its lower edge. (-840, 150, 420) puts the corner at
    /// (-1050, -270), partly outside the stage on purpose of the numbers alone.
    /// </summary>
    static void Trees(SKCanvas canvas, string tree, params (float X, float Foot, float Size)[] stand)
    {
        foreach (var (x, foot, size) in stand) Drawn.Put(canvas, tree, x - size / 2, foot - size, size);
    }

    // His mane is as round below as it is above.
    static Node Dozing(float x, float size, float y) => AsOne(Friend(Lion, x, Pose.Sleep, size, y),
        AsOne(new[] { -108, 108, -36, 36 }.Select(i => Oval(x + ((x < 0 ? 88 : -88) + i) * size, y + (Math.Abs(i) * .25f - 77) * size, 104 * size, 84 * size, "#C9602F", "#A5472A"))));

    // Monkey's face on shoulders as broad as a door, and no tail.
    static void Ape(SKCanvas canvas, bool drums)
    {
        const float side = 768;
        // Draws one piece of the sitting monkey, stretched. The piece is given in fractions of the
        // picture, and x and y say where the whole picture's corner would land. The clip is set
        // after Translate and Scale, so it is measured on the picture itself.
        void Part(SKRect from, float x, float y, float wide, float tall)
        {
            canvas.Save();
            canvas.Translate(x * side, y * side);
            canvas.Scale(wide, tall);
            canvas.ClipRect(new(from.Left * side, from.Top * side, from.Right * side, from.Bottom * side), antialias: true);
            Drawn.Put(canvas, Dyed("monkey sits", Fur), 0, 0, side);
            canvas.Restore();
        }
        Part(new(0, .66f, .66f, 1), .5f - .48f * 1.75f, .96f - .957f * 1.6f, 1.75f, 1.6f);
        foreach (var at in new[] { -1, 1 })
        {
            // Mirrors an arm or a foot: only words with a plus are distances from the middle, so
            // +110 becomes 274 on the left and 494 on the right. They must be whole numbers with
            // single spaces between words.
            string Way(string way) => string.Join(' ', way.Split(' ').Select((word, i) => !char.IsAsciiLetter(word[0]) && word[0] is '+' ? $"{384 + at * int.Parse(word, CultureInfo.InvariantCulture)}" : word));
            Limb(canvas, Way(drums ? "M +110 430 C +240 440 +290 590 +190 610 L +80 590" : "M +110 430 C +205 440 +250 560 +225 660"), 116, "#656D84");
            Limb(canvas, Way(drums ? "M +50 560 L +64 575" : "M +200 704 L +245 704"), drums ? 96 : 80, "#A4ABC6");
        }
        // The head comes last to hide the tops of the arms. It ends at .514 of the height and the
        // body starts at about .485, so they overlap.
        Part(new(.2f, .2f, .75f, .645f), .5f - .48f * 1.2f, -.26f, 1.2f, 1.2f);
    }

    static void Limb(SKCanvas canvas, string way, float thick, Color color) => Drawn.Tube(canvas, way, color, thick);

    /// <summary>
    /// Put takes a single size, so the picture is drawn 100 by 100 and the canvas is stretched to
    /// the wanted width and height. Save and Restore keep that stretch away from what the caller
    /// draws next.
    /// </summary>
    static void Into(SKCanvas canvas, Sprite picture, float x, float y, float width, float height)
    {
        canvas.Save();
        canvas.Translate(x, y);
        canvas.Scale(width / 100, height / 100);
        Drawn.Put(canvas, picture, 0, 0, 100);
        canvas.Restore();
    }

    // Which way it is there.
    static Node Signpost(string side, float x, float size = 380) => AsOne(Plank(x, -210, 44, 380), Pic(To(side), x, 60, size).Floating());

    /// <summary>
    /// The land must be a name painted with WholeStage.Paint. Land and front grass get the same
    /// light; the pieces between them get none here, so a caller lights them if needed.
    /// </summary>
    static Node Savanna(string land, Mood mood, params IEnumerable<IPiece?> there) => Page(new Backdrop(Place.Beach, mood),
    [
        WholeStage.Of(land).Lit(Light(mood)),
        .. there,
        .. new[] { -1, 1 }.Select(side => Named("grass", Pic("scenery/dune grass", side * 800, -430, 420).Lit(Light(mood))).Sized(1)),
    ]);

    static Color Light(Mood hour) => hour switch { Mood.Evening => "#FFC6CE", Mood.Night => "#8E96EE", Mood.Rain => "#C3CFDB", _ => Color.White };
    static Node Falls(params IEnumerable<IPiece?> there) => Page(Place.River,
    [
        WholeStage.Of(Thunder), .. there,
        .. SideBySide(6, 380).Select((x, i) => Near("cloud", x, -260 + i % 2 * 40, 560)),
        Flat("wave", 0, -440, 2400, 300, "#4FA9EA", 0),
        Near("jungle leaves", -728, 0, 1080), Near("jungle leaves", 728, 0, 1080).Mirrored(),
    ]);
}
