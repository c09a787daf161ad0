/*
 * Registers pictures that are painted in code, and builds nodes from them: a jacket that loses
 * buttons as its wearer fills up, a surfboard, two animals in three postures each, and a globe.
 * Sew and PaintGlobes are module initializers, so the names exist before other code here asks for
 * one. A name may carry values after slashes, which its painter gets as texts: Panda adds his
 * fullness to the jacket, Globe(Vector2, string) a place and a continent. Coasts and Bent turn a
 * flat map into degrees once, and Turned then turns them for each globe. Nodes count y upwards,
 * paths and canvases downwards.
 */
using System.Globalization;

namespace Kestova.Camps;

public sealed partial class C9_L21
{
    // Panda's jacket has four gold buttons, and loses one after the other. Two animals get faces like all the others.
    const string Bison = "merry-bison", Llama = "merry-llama", Surfboard = "surfboard", Jacket = "red jacket", Koala = "koala as it is";

    internal static readonly string RedTent = Dyed("scenery/orange tent", "#E8434F");

    static readonly Color red = "#E5705A", darkRed = "#B93A2C", gold = "#FFD257";

    [ModuleInitializer]
    internal static void Sew()
    {
        // What is worn over a jumper is 240 wide there, around 0, -195.
        Sprite.Paint(Jacket, 512, (canvas, about) =>
        {
            // A whole per cent, so "red jacket/35" gives .35. The bare name stands for 0, and a
            // text that isn't a whole number throws.
            var full = about.Length > 0 ? int.Parse(about[0]) / 100f : 0;
            // After these three steps 0, -195 is in the middle, and x from -120 to 120 and y from
            // -315 to -75 are seen. Each works inside the one before, so their order counts.
            canvas.Translate(256, 256);
            canvas.Scale(512 / 240f);
            canvas.Translate(0, 195);
            const float top = -246, bottom = -80;
            // It covers his jumper, as long as he isn't larger than this picture.
            if (full < TooFull)
            {
                using var body = SKPath.ParseSvgPathData("M -58 -300 C -84 -276 -97 -236 -105 -192 C -114 -128 -74 -98 0 -98 C 74 -98 114 -128 105 -192 C 97 -236 84 -276 58 -300 Z");
                using var tummy = SKPath.ParseSvgPathData(Ring(0, -166, 88 + 66 * full, 70 + 78 * full));
                // Joined to one outline, so that no edge runs across the body where the tummy
                // begins.
                using var whole = body.Op(tummy, SKPathOp.Union);
                Clay.Fill(canvas, whole, red, red.Darker(.12f));
            }
            var buttons = Buttons(full);
            // With no button left a pale gap takes the place of the seam. Otherwise the seam ends
            // at -102, and a little lower the fuller he is.
            if (buttons == 0) Drawn.Fill(canvas, $"M 0 {top} C -92 -200 -92 -120 0 {bottom} C 92 -120 92 -200 0 {top} Z", "#FFFBF2", "#E9DFD6");
            else Drawn.Line(canvas, $"M 0 {top} V {bottom - 22 + full * 30}", darkRed, 5);
            // They sit at -212, -182, -152 and -122, counted from the collar, so the lowest one
            // goes first.
            for (var i = 0; i < buttons; i++)
                Drawn.Fill(canvas, Ring(14, top + 34 + i * 30, 10, 10), gold, "#E0A02E");
            foreach (var side in new[] { -1, 1 })
            {
                Drawn.Fill(canvas, $"M {side * 4} -226 L {side * 30} -268 L {side * 74} -262 L {side * 56} -216 L {side * 38} -222 Z", "#D2503D", darkRed);
                Drawn.Line(canvas, $"M {side * 50} -142 L {side * 82} -150", darkRed, 8);
            }
        });
        Sprite.Paint(Surfboard, 512, () => Group("", 0, 0, 460, 460, Group("", 0, 0, 0, 0,
            Oval(0, 0, 180, 490, "#FFB04A", "#F2734A"), Box(0, 0, 16, 470, 8, "#FFF6E0"), Box(0, 90, 165, 26, 8, "#3FA9E0"), Box(0, -90, 165, 26, 8, "#3FA9E0")).Turned(28)));
        Sprite.Paint(Bison, 512, () => Group("", 0, 0, 600, 600, Pic("🦬", 0, 0, 600), BisonHead(-192, 0)));
        // The head is 130 lower than in the standing picture, and six ovals of mane lie around the
        // place it left, over the picture and under the new head.
        Sprite.Paint(Grazing(Bison), 512, () => Group("", 0, 0, 600, 600,
        [
            Pic("🦬", 0, 0, 600),
            .. new[] { (-90f, 20f, 170f), (-255, 20, 140), (-105, 105, 150), (-240, 95, 140), (-165, 130, 140), (-175, 40, 210) }.Select(mane => Oval(mane.Item1, mane.Item2, mane.Item3, mane.Item3 * .9f, "#7D554C", "#5F3F39")),
            BisonHead(-205, -130),
        ]));
        // The masked group ends at -40 - 200 = -240, which cuts the legs off, and the folded ones
        // lie on that edge. Its picture is at -40 - 60 = -100, so the head comes down by the same
        // 100, and both have to move together.
        Sprite.Paint(Lying(Bison), 512, () => Group("", 0, 0, 600, 600,
            Group("without legs", 0, -40, 600, 400, new Mask(), Pic("🦬", 0, -60, 600)),
            Oval(170, -238, 190, 70, "#7A4C41", "#5A3530"), Oval(-70, -240, 190, 70, "#8A5A4C", "#6B443B"),
            BisonHead(-192, -100)));
        Sprite.Paint(Llama, 512, () => Group("", 0, 0, 600, 600, Pic("🦙", 0, 0, 600), LlamaHead(-194, 170)));
        // Both masked pictures are moved back by as much as their groups are moved, -161 + 161 and
        // 225 - 225, so they show pieces of one picture at 0, 0. The neck's path counts downwards,
        // so it ends at -190, -150 for nodes, under the head.
        Sprite.Paint(Grazing(Llama), 512, () => Group("", 0, 0, 600, 600,
            Stroke("M -80 85 C -120 90 -150 110 -190 150", 120, "#EEE2F8", "#DCCBF0"),
            Group("without neck", 0, -161, 600, 278, new Mask(), Pic("🦙", 0, 161, 600)),
            Group("tail", 225, 0, 100, 100, new Mask(), Pic("🦙", -225, 0, 600)),
            LlamaHead(-205, -160)));
        // The picture's middle is at 30 - 140 = -110, so the head comes down from 170 to 60.
        Sprite.Paint(Lying(Llama), 512, () => Group("", 0, 0, 600, 600,
            Group("without legs", 0, 30, 600, 530, new Mask(), Pic("🦙", 0, -140, 600)),
            Oval(130, -240, 200, 64, "#FFE9EC", "#E9C3CE"), Oval(-90, -244, 170, 60, "#FFE9EC", "#E9C3CE"),
            LlamaHead(-194, 60)));
    }

    static string Grazing(string animal) => $"{animal} grazes";

    static string Lying(string animal) => $"{animal} lies";

    /// <summary>
    /// Parts are placed around the head's own middle, so a posture only says where the head goes.
    /// They lie from back to front: ears and horns, skull, muzzle, curls, face.
    /// </summary>
    static Node BisonHead(float x, float y) => Group("head", x, y, 0, 0,
    [
        .. new[] { -1, 1 }.SelectMany(side => new[]
        {
            Oval(side * 112, 34, 84, 46, "#8A5A4C", "#6B443B"),
            Cut($"M {side * 46} -60 Q {side * 112} -84 {side * 104} -160 Q {side * 158} -70 {side * 70} -28 Z", 8, "#FFDDA8", "#EDA868").At(0, 40),
        }),
        Oval(0, 0, 220, 205, "#9A6656", "#7A4C41"),
        Oval(-4, -52, 130, 84, "#D3A593", "#B98574"),
        .. new[] { (-66f, 78f, 96f), (66, 78, 96), (0, 100, 130) }.Select(hair => Oval(hair.Item1, hair.Item2, hair.Item3, hair.Item3 * .8f, "#6B433D", "#4A2C2A")),
        Smile(-4, -6, 1),
    ]);

    static Node LlamaHead(float x, float y) => Group("head", x, y, 0, 0,
    [
        .. new[] { -1, 1 }.SelectMany(side => new[] { Oval(side * 52, 92, 40, 104, "#FBF6FF", "#E3D3F5").Turned(side * 14), Oval(side * 52, 88, 18, 66, "#FFC2CC").Turned(side * 14) }),
        Oval(0, 6, 190, 180, "#FBF6FF", "#DCCBF0"),
        Oval(-4, -10, 146, 128, "#FFD2A0", "#F3AE74"),
        Oval(-4, -38, 84, 58, "#FFEBD3", "#F5D2B0"),
        .. new[] { (-44f, 62f, 66f), (44, 62, 66), (0, 74, 84) }.Select(hair => Oval(hair.Item1, hair.Item2, hair.Item3, hair.Item3 * .8f, "#FFFFFF", "#E6D8F6")),
        Smile(-4, 0, .74f),
    ]);

    /// <summary>
    /// Two half ellipses, since SVG leaves out an arc that ends where it starts. Ring(14, -212, 10,
    /// 10) starts at 4, goes 20 to the right and 20 back.
    /// </summary>
    static string Ring(float x, float y, float wide, float high) => $"M {x - wide} {y} a {wide} {high} 0 1 0 {2 * wide} 0 a {wide} {high} 0 1 0 {-2 * wide} 0 Z";

    // Large eyes, red cheeks, two nostrils and a mouth.
    internal static Node Smile(float x, float y, float size) => Group("face", x, y, 0, 0,
    [
        .. new[] { -1, 1 }.SelectMany(side => new[]
        {
            Oval(side * 46, 22, 42, 56, "#3A2430", "#1F1218"), Oval(side * 46 - 7, 34, 16, 18, Color.White), Oval(side * 46 + 8, 10, 8, 9, Color.White),
            Oval(side * 82, -24, 38, 28, "#FF8FA0"), Oval(side * 14, -34, 9, 12, "#4A2C2A"),
        }),
        Stroke("M -26 60 Q 0 84 26 60", 8, "#4A2C2A"),
    ]).Sized(size);

    /// <summary>
    /// Each limit already belongs to the lower number: .1 gives 3, .35 gives 2, and .7 gives none.
    /// </summary>
    static int Buttons(float full) => full switch { < .1f => 4, < .3f => 3, < .5f => 2, < .7f => 1, _ => 0 };

    /// <summary>
    /// At .5 the tummy would reach 88 + 33 = 121 to each side, and the picture ends at 120. Panda
    /// uses the same limit for his trousers.
    /// </summary>
    const float TooFull = .5f;

    // The more he has eaten, the rounder he gets. Whose trousers have the jacket's colour has no wool on, and they are hardly seen by then.
    static Node Panda(float x, Pose pose, float full, float size = 1.1f, Sprite? holds = null, float y = Ground) =>
        Friend("panda", x, pose, size, y, holds).Dressed(shirt: red, trousers: full < TooFull ? (Color?)null : red, front: $"{Jacket}/{full * 100:0}").Round(full);

    /// <summary>Off it jumps from his tummy, and lands there.</summary>
    static Node Button(float x, float y, float toX, float toY) => Oval(x, y, 60, 60, "#FFE59A", "#E8A92F").Moves((x + toX) / 2, MathF.Max(y, toY) + 160, .5f, .4f).Moves(toX, toY, .9f, .4f);

    // The world is a ball, and each continent has its colour on it.
    /// <summary>The globe with this place in its middle, in degrees to the east and to the north. Where a continent is named, all others are pale.</summary>
    static Sprite Globe(Vector2 middle, string only = "") => $"globe/{middle.X}/{middle.Y}/{only}";

    /// <summary>A small one that shows a continent.</summary>
    internal static Sprite Land(string continent) => $"small {Globe(lives[continent], continent)}";

    /// <summary>Where the animals of each continent live.</summary>
    static readonly Dictionary<string, Vector2> lives = new()
    {
        ["Asia"] = new(92, 42),
        ["Africa"] = new(20, 6),
        ["Europe"] = new(18, 50),
        ["North America"] = new(-100, 45),
        ["South America"] = new(-60, -14),
        ["Australia"] = new(134, -25),
        ["Antarctica"] = new(60, -82),
    };

    /// <summary>
    /// Made for the first globe and kept for the others, so the coasts are read and bent once.
    /// </summary>
    static readonly Lazy<(string Name, Vector2[][] Coasts)[]> lands = new(() =>
    {
        var map = MapOf(0, 0, 2000, [.. lives.Keys]);
        return [.. lives.Keys.Select(name => (name, Coasts(map, map[name])))];
    });

    /// <summary>
    /// The painters need three texts. "globe/92/42/" gives "92", "42" and an empty one, so the last
    /// slash has to stay when no continent is named.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintGlobes()
    {
        Sprite.Paint("globe", 1024, Globe);
        Sprite.Paint("small globe", 512, (canvas, about) =>
        {
            // Globe draws for 1024 pixels. It also reads this scale when it thins out the coasts:
            // 6 pixels are 6 / .5 = 12 units here.
            canvas.Scale(.5f);
            Globe(canvas, about);
        });
    }

    static void Globe(SKCanvas canvas, string[] about)
    {
        var middle = new Vector2(float.Parse(about[0], CultureInfo.InvariantCulture), float.Parse(about[1], CultureInfo.InvariantCulture));
        const float radius = 500;
        canvas.Translate(512, 512);
        using var ball = SKPath.ParseSvgPathData(Ring(0, 0, radius, radius));
        using var paint = new SKPaint { IsAntialias = true, Shader = SKShader.CreateRadialGradient(new(-170, -190), 830, [new(0xFF8FDBFF), new(0xFF4FAEF0), new(0xFF2467BF)], SKShaderTileMode.Clamp) };
        canvas.DrawPath(ball, paint);
        using var shore = new SKPaint { IsAntialias = true, Style = SKPaintStyle.StrokeAndFill, StrokeJoin = SKStrokeJoin.Round };
        foreach (var (name, coasts) in lands.Value)
        {
            // Even-odd makes a ring within another one a hole, whichever way round it runs.
            using var drawn = new SKPathBuilder { FillType = SKPathFillType.EvenOdd };
            // A coast with no point in front is left out. On the others, points at the back are
            // pushed out to the rim, so that the land ends there: .3, .4 with Z below 0 becomes
            // .6, .8, and then 300, -400 on the canvas.
            foreach (var coast in coasts.Select(coast => coast.Select(at => Turned(at, middle)).ToArray()).Where(coast => coast.Any(at => at.Z > 0)))
                drawn.AddPoly([.. Plain(coast.Select(at => at.Z < 0 ? Vector2.Normalize(new(at.X, at.Y)) : new(at.X, at.Y)).Select(at => new SKPoint(at.X * radius, -at.Y * radius)), 6 / canvas.TotalMatrix.ScaleX)]);
            using var land = drawn.Detach();
            if (land.IsEmpty) continue;
            var colour = about[2] == "" || about[2] == name ? ColourOf(name) : "#B9DDC9";
            // Foam round it, a steep coast, and a soft edge.
            foreach (var (edge, wide, down) in new[] { (new SKColor(0x50FFFFFF), 30, 0), (colour.Darker(.35f), 9, 9), (colour, 9, 0) })
            {
                (shore.Color, shore.StrokeWidth) = (edge, wide);
                // Moved back after each pass, or the next ones would slip down too. The dark pass
                // lies 9 lower, so the last one leaves its lower side to be seen.
                canvas.Translate(0, down);
                canvas.DrawPath(land, shore);
                canvas.Translate(0, -down);
            }
            Clay.Fill(canvas, land, colour, colour.Darker(.1f), hasRim: false, isWood: false);
        }
        // Light and shadow go over sea and land alike: white fades out until .35, nothing is added
        // until .6, and dark blue grows towards the rim.
        paint.Shader = SKShader.CreateRadialGradient(new(-120, -140), 700, [new(0x40FFFFFF), new(0x00FFFFFF), new(0x00102A60), new(0x70102A60)], [0, .35f, .6f, 1], SKShaderTileMode.Clamp);
        canvas.DrawPath(ball, paint);
        // Shores are up to 30 wide, and half of that reaches over the rim, so the cut comes last.
        Drawn.CutRound(canvas, SKRect.Create(-radius, -radius, 2 * radius, 2 * radius));
    }

    // Nobody sees a bay of a few pixels, and each corner takes its time.
    static IEnumerable<SKPoint> Plain(IEnumerable<SKPoint> coast, float bay)
    {
        // Distance counts from the last point kept, not the last one seen, so small steps add up.
        // With a bay of 6, points at 0, 4, 8 and 12 on a line leave 0 and 8.
        SKPoint? last = null;
        foreach (var point in coast)
        {
            if (last is { } before && SKPoint.Distance(before, point) < bay) continue;
            last = point;
            yield return point;
        }
    }

    // Flat maps are "Equal Earth" ones, from the south pole up to 83.6 degrees. This bends one back.
    static Vector2[][] Coasts(Node map, Node land)
    {
        // In units of the projection, whose y is -1.3174 at the south pole and about 1.3053 at the
        // map's upper edge. Another crop of the map needs other numbers.
        const float high = 2.6227f, middle = -.006f;
        // Rings have to look like M1 2L3 4Z, with one space between two numbers and no curves, or
        // the parsing throws.
        var form = land.Get<Form>()!.Path;
        return [.. form.Split('Z', StringSplitOptions.RemoveEmptyEntries).Select(ring => ring[1..].Split('L').Select(point =>
        {
            var at = point.Split(' ').Select(number => float.Parse(number, CultureInfo.InvariantCulture)).ToArray();
            // Both numbers are hundredths of the land's height, from its left and upper edge. In a
            // land 200 high, 50 and 25 mean 100 to the right and 50 down. The map's own size
            // cancels out.
            return Bent((land.Position.X - land.Width / 2 + at[0] * land.Height / 100) * high / map.Height, (land.Position.Y + land.Height / 2 - at[1] * land.Height / 100) * high / map.Height + middle);
        }).ToArray())];
    }

    /// <summary>
    /// The projection makes y from a helper angle t, and there is no direct way back, so Newton's
    /// method looks for t. On the equator t is 0 and slope is a, so x = 1 gives 3 * 1.340264 / (2 *
    /// 1.732) = 1.1607, or 66.5 degrees east.
    /// </summary>
    static Vector2 Bent(float x, float y)
    {
        const float a = 1.340264f, b = -.081106f, c = .000893f, d = .003796f;
        float t = y / a, slope = a;
        for (var i = 0; i < 6; i++)
        {
            var (t2, t6) = (t * t, MathF.Pow(t, 6));
            // The derivative of the polynomial below. It outlives the loop because x is stretched
            // by the same term.
            slope = 9 * d * t2 * t6 + 7 * c * t6 + 3 * b * t2 + a;
            t -= (t * (d * t2 * t6 + c * t6 + b * t2 + a) - y) / slope;
        }
        // Rounding can bring the sine above 1 near a pole, where Asin would give NaN.
        var north = MathF.Asin(Math.Clamp(2 * MathF.Sin(t) / MathF.Sqrt(3), -1, 1));
        return new Vector2(x * 3 * slope / (2 * MathF.Sqrt(3) * MathF.Cos(t)), north) * 180 / MathF.PI;
    }

    /// <summary>Where a place is on a globe of radius 1 that shows another one in its middle. Below 0 it's on the far side.</summary>
    static Vector3 Turned(Vector2 place, Vector2 middle)
    {
        // The middle itself gives 0, 0, 1. Seen from 0, 0, a place 90 degrees east gives 1, 0, 0,
        // which is on the rim, and one at 180 has Z = -1.
        var ((sinEast, cosEast), (sinNorth, cosNorth), (sin, cos)) = (MathF.SinCos((place.X - middle.X) * MathF.PI / 180), MathF.SinCos(place.Y * MathF.PI / 180), MathF.SinCos(middle.Y * MathF.PI / 180));
        return new(cosNorth * sinEast, cos * sinNorth - sin * cosNorth * cosEast, sin * sinNorth + cos * cosNorth * cosEast);
    }
}
