/*
 * Paints the pictures for the journey to Africa and builds page pieces from them. PaintAfrica runs
 * when the module loads and hands each picture's name and drawing steps to Sprite.Paint or
 * WholeStage.Paint. The drawing steps share small helpers: Into stretches a picture into a box,
 * Trees stands trees on the ground, Limb draws arms and legs, and Plain lays out a grassland. Some
 * pictures are made of others by name, as the plains are of the acacia and the baobab. The Node
 * methods at the end, such as Savanna and Falls, put the finished pictures on pages.
 */
using System.Globalization;

namespace Kestova.Camps;

// Where Owl flew: golden grass under flat trees, a waterfall as wide as a town, and a gorilla who sits there like a rock.
public sealed partial class C8_L14
{
    /// <summary>
    /// A picture is painted and later asked for by the same text, so both sides must go through
    /// these constants. Fur is no picture but the colour that Dyed gets for the monkey pictures.
    /// </summary>
    const string Grassland = "golden grassland", Rocks = "red rocks in the grass", Lake = "lake in the grass", Green = "grassland after the rain",
        Acacia = "acacia tree", Baobab = "baobab", Thunder = "smoke that thunders", Cataract = "wide waterfall", FromAbove = "Africa from above", Toes = "toes with a comb",
        Asleep = "gorilla asleep", Back = "gorilla from behind",
        Lays = "gorilla with an arm out", Sleeper = "lion asleep", Legs = "legs of a giraffe", Bends = "giraffe bends her neck",
        NearGiraffe = "giraffe sits", Startled = "giraffe gasps", Shades = "gorilla with a leaf over him", Reaches = "hand of a gorilla", Runner = "ostrich chick", Fur = "#5C6478";

    /// <summary>
    /// The runtime calls this by itself before other code of the module is used. For that it has to
    /// stay static, without parameters and without a result.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintAfrica()
    {
        Sprite.Paint(Acacia, 768, canvas =>
        {
            // The trunk ends at 760 of 768, almost on the lower edge, because Trees puts that edge
            // on the ground. A shorter trunk would float.
            Drawn.Line(canvas, "M 390 760 Q 410 560 376 440 Q 320 330 200 240", "#8A5B3E", 36);
            Drawn.Line(canvas, "M 392 560 Q 420 400 560 250 M 380 440 Q 396 330 384 230", "#9C6A48", 26);
            // x and y are the middle of each crown, so half its size is taken off: 384 and 640
            // give a crown from 64 to 704. The f in the first entry makes the whole array float.
            foreach (var (x, y, wide, tall) in new[] { (384f, 190f, 640f, 150f), (190, 236, 350, 110), (580, 238, 360, 116), (400, 146, 460, 120) }) Into(canvas, "scenery/crown", x - wide / 2, y - tall / 2, wide, tall);
        });
        Sprite.Paint(Baobab, 768, canvas =>
        {
            // The branches come first, so that the thick trunk covers their lower ends.
            foreach (var (way, thick) in new[] { ("M 350 330 Q 300 230 170 200", 60f), ("M 384 330 Q 390 220 370 130", 64), ("M 420 330 Q 480 230 600 210", 60), ("M 384 700 L 384 360", 210), ("M 300 716 L 250 736", 60), ("M 470 716 L 520 736", 60) }) Drawn.Tube(canvas, way, "#B98A72", thick);
            foreach (var (x, y, wide) in new[] { (150f, 180f, 230f), (370, 110, 260), (610, 190, 240), (270, 150, 170), (490, 150, 180) }) Into(canvas, "scenery/crown", x - wide / 2, y - wide * .3f, wide, wide * .6f);
        });
        Plain(Grassland, Gold, 120, canvas => Trees(canvas, Acacia, (-840, 150, 420), (800, 160, 520)));
        Plain(Rocks, Gold, -900, canvas =>
        {
            // Four rows of five numbers make the new red, green, blue and alpha; the fifth of each
            // row is added. Green falls to .78 and blue to .58 while red rises, and alpha stays,
            // so the stones keep their outline.
            using var red = Toned([1.05f, .1f, 0, 0, .06f, 0, .78f, 0, 0, 0, 0, 0, .58f, 0, 0, 0, 0, 0, 1, 0]);
            canvas.SaveLayer(red);
            // Four fifths of a stone stand above its foot and one fifth below: foot 20 and width
            // 300 give a box from -220 to 80.
            foreach (var (x, foot, wide) in new[] { (610f, 20f, 300f), (470, 100, 360), (790, 110, 470), (620, 150, 330), (-330, 130, 150) }) Into(canvas, "🪨", x - wide / 2, foot - wide * .8f, wide, wide);
            // The layer gets its red here. The baobab comes afterwards and so keeps its own
            // colours.
            canvas.Restore();
            Trees(canvas, Baobab, (-760, 190, 560));
        });
        Plain(Lake, Gold, -420, canvas =>
        {
            // The gradient runs from 40 to 170 because the oval below, 62 up and down from 105,
            // reaches from 43 to 167.
            using var water = new SKPaint { IsAntialias = true, Shader = SKShader.CreateLinearGradient(new(0, 40), new(0, 170), [(Color)"#BDEBFF", (Color)"#4FA9E4"], SKShaderTileMode.Clamp) };
            canvas.DrawOval(120, 105, 760, 62, water);
            foreach (var (x, foot, size) in new[] { (-470f, 120f, 110f), (-370, 140, 130), (-260, 122, 105), (560, 130, 120), (660, 146, 135) }) Drawn.Put(canvas, "🦩", x - size / 2, foot - size, size);
            Trees(canvas, Acacia, (-850, 190, 460), (860, 120, 260));
        });
        // Without a tone Toned gives a paint with no filter, and the grass stays as green as it
        // was painted.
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
            // The fixed seed gives the same waterfall at each painting. The numbers are drawn in a
            // fixed order, so one more call to chance in this loop changes the streams after it.
            for (var i = 0; i < 240; i++)
            {
                // The upper limit is left out by Next, so widths go from 3 to 16. The streams
                // start up to 20 beyond the sides of the stage, which leaves no bare strip there.
                var (x, from, wide) = (chance.Next(-980, 980), chance.Next(-390, 60), chance.Next(3, 17));
                using var stream = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeCap = SKStrokeCap.Round, StrokeWidth = wide, Color = ((SKColor)(Color)(i % 3 == 0 ? "#3D9ADB" : "#FFFFFF")).WithAlpha((byte)chance.Next(50, 150)), MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, wide * .35f) };
                canvas.DrawLine(x, from, x + chance.Next(-8, 8), from + chance.Next(180, 620), stream);
            }
            foreach (var (x, y, wide) in new[] { (-560f, 40f, 330f), (-690, -130, 420), (590, -20, 300), (730, -110, 440) }) Into(canvas, "🪨", x - wide / 2, y, wide, wide * 1.2f);
            for (var i = 0; i < 17; i++)
            {
                // Times and remainder go before plus, so widths lie between 210 and 339 without
                // looking regular: bush 1 gets 299, bush 2 gets 258.
                var wide = 210 + i * 89 % 130;
                // The bushes are 122 apart and at least 210 wide, so they overlap into one hedge.
                // It hides the hard upper edge of the water at -390.
                Into(canvas, "scenery/bush", -1060 + i * 122, -370 - wide * .62f + i * 37 % 24, wide, wide);
            }
            foreach (var (i, color) in new[] { "#FF6B6B", "#FFA94D", "#FFE066", "#69DB7C", "#4DABF7", "#9775FA" }.Index())
            {
                using var bow = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 30, Color = ((SKColor)(Color)color).WithAlpha(120), MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 8) };
                // Each bow is 27 smaller than the one before but 30 thick, so no gap opens between
                // the colours. The middle lies low, at 420, and the red bow reaches up to -180.
                canvas.DrawOval(0, 420, 820 - i * 27, 600 - i * 27, bow);
            }
        });
        Sprite.Paint(Cataract, 768, canvas => Drawn.Within(canvas, Drawn.Circle(384, 384, 370), () =>
        {
            // The box has the stage's shape, 16 to 9, and its middle is at -300 + 684 = 384, the
            // middle of the circle. It ends at 738, above the circle's lowest point at 754, and
            // the clouds cover that rest.
            Into(canvas, Thunder, -300, -30, 1368, 768);
            foreach (var x in new[] { -60, 130, 330, 510 }) Into(canvas, "scenery/cloud", x, 470, 340, 340);
        }));
        Sprite.Paint(FromAbove, 1024, canvas =>
        {
            // Sand in the north, trees around the Congo, and grass in the south and the east.
            var land = MapOf(0, 0, 100, "Africa")["Africa"];
            using var lands = SKPath.ParseSvgPathData(land.Get<Form>()!.Path);
            // Simplify gives the same area without overlapping outlines, so that foam and rim do
            // not follow lines that lie inside the land.
            using var coast = lands.Simplify();
            const float size = 980;
            // This comes before Scale and so counts in pixels. 22 is half of what 980 leaves of
            // 1024, and the width is centred likewise: a land 90 wide and 100 high would start at
            // 71.
            canvas.Translate((1024 - size * land.Size.X / land.Size.Y) / 2, 22);
            using var foam = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeJoin = SKStrokeJoin.Round, StrokeWidth = 3, Color = SKColors.White.WithAlpha(200), MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, .5f) };
            canvas.Scale(size / 100);
            // The foam has to come before the clip, or its outer half would be cut off. The grass
            // then covers the inner half.
            canvas.DrawPath(coast, foam);
            canvas.ClipPath(coast, antialias: true);
            using var golden = Toned(Gold);
            canvas.SaveLayer(golden);
            Into(canvas, "scenery/lawn from above", 0, 0, 100, 100);
            canvas.Restore();
            // The sand is solid down to .7 of 44, about 31, and gone at 44. The last stop is the
            // same colour with alpha 0, so only its strength fades.
            using var sand = new SKPaint { Shader = SKShader.CreateLinearGradient(new(0, 0), new(0, 44), [(Color)"#FFDF9E", (Color)"#F8CE85", ((SKColor)(Color)"#F8CE85").WithAlpha(0)], [0, .7f, 1], SKShaderTileMode.Clamp) };
            canvas.DrawRect(0, 0, 100, 44, sand);
            var chance = new Random(7);
            for (var i = 0; i < 170; i++)
            {
                // The root spreads the crowns evenly over the area. Without it they would crowd in
                // the middle: a draw of .25 becomes .5, and half the radius holds a quarter of the
                // area.
                var (turn, out_, wide) = (chance.NextSingle() * MathF.Tau, MathF.Sqrt(chance.NextSingle()), 4.5f + chance.NextSingle() * 3);
                Into(canvas, "scenery/crown", 37 + MathF.Cos(turn) * out_ * 13 - wide / 2, 51 + MathF.Sin(turn) * out_ * 10 - wide / 2, wide, wide * .8f);
            }
            using var rim = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 2.4f, Color = ((SKColor)(Color)"#9A6A2E").WithAlpha(110), MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, .8f) };
            // The clip still holds, so just the inner half of this line shows, as a shadow along
            // the coast.
            canvas.DrawPath(coast, rim);
        });
        Sprite.Paint(Gorilla, 768, canvas => Ape(canvas, Rests, Rests));
        Sprite.Paint(Drums, 768, canvas => Ape(canvas, Fists, Fists));
        // The first arm given to Ape lies left of the middle and the second one right, so here the
        // right arm is stretched out.
        Sprite.Paint(Lays, 768, canvas => Ape(canvas, Rests, ("M +110 430 Q +230 420 +310 480", "M +318 490 L +330 500", 90)));
        Sprite.Paint(Shades, 768, canvas => Ape(canvas, Rests, ("M +110 430 Q +270 430 +264 240", "M +262 214 L +262 196", 96)));
        Sprite.Paint(Reaches, 768, canvas =>
        {
            Limb(canvas, "M 760 60 Q 560 50 400 260", 150, "#656D84");
            Limb(canvas, "M 380 290 L 350 330", 160, "#A4ABC6");
            foreach (var finger in new[] { "M 330 300 L 262 330", "M 330 350 L 270 398", "M 370 380 L 330 440" }) Limb(canvas, finger, 58, "#A4ABC6");
        });
        Sprite.Paint(Back, 768, canvas =>
        {
            Limb(canvas, "M 150 420 Q 50 560 90 690", 110, "#5C6478");
            Limb(canvas, "M 618 420 Q 718 560 678 690", 110, "#5C6478");
            Drawn.Fill(canvas, "M 110 720 Q 60 420 210 270 Q 380 130 560 270 Q 710 420 660 720 Q 384 770 110 720 Z", "#7B849C", "#4E5568");
            // The small q counts from the point before it, so one tuft serves for every place.
            // Whole numbers need no invariant format here.
            foreach (var (x, y) in new[] { (300, 330), (420, 300), (520, 390), (250, 470), (390, 430), (500, 540), (310, 600), (420, 640) }) Drawn.Line(canvas, $"M {x} {y} q 18 26 40 8", "#5C6478", 10);
        });
        // Whole down to his paws, with closed eyes.
        Sprite.Paint(Sleeper, 768, canvas =>
        {
            // A point p lands at 1.22 p less this shift, so the lion covers -109 to 828 across and
            // -276 to 661 down. The eyes below are given in the lion's own 768 and move along with
            // him.
            canvas.Translate(-109, -276);
            canvas.Scale(1.22f);
            Drawn.Put(canvas, "lion lies", 0, 0, 768);
            using var lid = new SKPaint { IsAntialias = true, Color = (Color)"#F7B948", MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 2) };
            foreach (var (x, y, wide) in new[] { (175f, 551f, 20f), (275, 560, 27) })
            {
                canvas.DrawOval(x, y, wide, 37, lid);
                // The numbers are floats, and a culture with decimal commas would write a path
                // that cannot be read. For x 175 and width 20 the lash goes from 159 to 191.
                Drawn.Line(canvas, FormattableString.Invariant($"M {x - wide * .8f} {y + 4} Q {x} {y + 28} {x + wide * .8f} {y + 4}"), "#2B2233", 9);
            }
        });
        Sprite.Paint(Toes, 768, canvas =>
        {
            Limb(canvas, "M 742 690 Q 560 720 440 590 L 330 430", 170, "#656D84");
            canvas.Save();
            // The comb's box starts at 20, 120 and is 260 wide, so 150, 250 is its middle and it
            // turns on the spot. The foot comes after Restore and lies over it.
            canvas.RotateDegrees(90, 150, 250);
            Drawn.Put(canvas, "🪮", 20, 120, 260);
            canvas.Restore();
            Limb(canvas, "M 330 420 L 270 300", 180, "#C3B4C4");
            foreach (var (x, y, radius) in new[] { (190f, 330f, 52f), (178, 262, 42), (200, 204, 39), (246, 168, 36), (298, 158, 34) }) Drawn.Fill(canvas, Drawn.Circle(x, y, radius), "#DCCFDB", "#A99AAE");
        });
        // Her body is up in the leaves.
        Sprite.Paint(Legs, 768, canvas =>
        {
            // The darker pair comes first and stands 32 higher, which makes it the far pair.
            foreach (var (x, foot, color, spots) in new[] { (250f, 690f, "#DDA02F", "#B9672C"), (500, 690, "#DDA02F", "#B9672C"), (320, 722, "#F7C448", "#D97B33"), (570, 722, "#F7C448", "#D97B33") })
            {
                Limb(canvas, FormattableString.Invariant($"M {x} 0 L {x - 6} 340"), 78, color);
                Limb(canvas, FormattableString.Invariant($"M {x - 6} 340 L {x} {foot - 20}"), 54, color);
                Limb(canvas, FormattableString.Invariant($"M {x - 6} 336 L {x - 6} 350"), 74, color);
                Limb(canvas, FormattableString.Invariant($"M {x - 16} {foot} L {x + 4} {foot}"), 62, "#8A4F45");
                foreach (var (aside, y) in new[] { (-12f, 60f), (14, 120), (-14, 180), (10, 240) }) Drawn.Fill(canvas, Drawn.Circle(x + aside, y, 17), spots, spots);
            }
        });
        // Her neck comes up, and down again.
        Sprite.Paint(Bends, 1024, canvas =>
        {
            Drawn.Tube(canvas, "M 300 500 V 370 Q 300 185 495 185 Q 690 185 690 370 L 720 1010", "#F9C94E", 140);
            foreach (var (x, y, wide) in new[] { (272f, 445f, 30f), (330, 385, 27), (280, 315, 33), (355, 265, 28), (385, 185, 34), (470, 210, 28), (540, 160, 34), (615, 235, 32), (715, 290, 34), (660, 360, 30), (722, 425, 34), (668, 500, 32), (732, 570, 34), (676, 645, 32), (738, 715, 34), (684, 790, 32), (744, 860, 34) })
                Drawn.Fill(canvas, Drawn.Circle(x, y, wide), "#DD8440", "#D27430");
            // What stays is the part below 590 and left of 600, with a round cap of radius 104
            // around 300, 590 that overlaps the end of the neck. This must come before the turn,
            // or the clip would be turned too.
            canvas.ClipPath(SKPath.ParseSvgPathData("M 0 590 H 196 A 104 104 0 0 1 404 590 H 600 V 1024 H 0 Z"), antialias: true);
            // The picture is centred on this point and hangs upside down after the turn: a height
            // y goes to 940 - y, so what was above 350 shows below 590.
            canvas.RotateDegrees(180, 337, 470);
            Drawn.Put(canvas, Startled, 337 - 550, 470 - 550, 1100);
        });
        // Dark down, and legs that are made for running.
        Sprite.Paint(Runner, 768, canvas =>
        {
            foreach (var (way, toes) in new[] { ("M 350 360 L 230 500 L 110 570", "M 110 570 L 70 540 M 110 570 L 66 596"), ("M 410 360 L 530 520 L 470 720", "M 470 720 L 545 724") })
            {
                Limb(canvas, way, 34, "#D98E4A");
                Limb(canvas, toes, 26, "#D98E4A");
            }
            Limb(canvas, "M 350 350 L 290 425", 100, "#A5764C");
            Limb(canvas, "M 410 350 L 466 432", 100, "#A5764C");
            canvas.Save();
            // The chick is kept down to 320, with a belly that sinks to 358 in the middle. Its
            // lower part is cut away, since the long legs are already painted.
            canvas.ClipPath(SKPath.ParseSvgPathData("M 0 0 H 768 V 320 H 510 Q 384 396 270 320 H 0 Z"), antialias: true);
            Drawn.Put(canvas, Dyed("chick jumps", "#A5764C"), 110, -30, 560);
            canvas.Restore();
        });
        Sprite.Paint(Asleep, 768, canvas =>
        {
            canvas.Save();
            // This holds for the dyed monkey alone. The limbs after Restore may reach past 610, up
            // to the foot at 722.
            canvas.ClipRect(new(0, 0, 610, 768));
            Drawn.Put(canvas, Dyed("monkey sleeps", Fur), 0, 0, 768);
            canvas.Restore();
            // One arm lies before him, and one foot looks out.
            Limb(canvas, "M 450 600 Q 420 700 300 712", 86, "#656D84");
            Limb(canvas, "M 272 712 L 240 710", 90, "#A4ABC6");
            Limb(canvas, "M 560 640 Q 620 700 690 690", 92, "#656D84");
            Limb(canvas, "M 716 676 L 722 640", 84, "#A4ABC6");
        });
    }

    /// <summary>
    /// Red takes most of its light from green, which turns grass golden: .3, .7, .2 becomes about
    /// .69, .56, .27. Alpha is left as it is.
    /// </summary>
    static readonly float[] Gold = [.55f, .72f, 0, 0, .02f, .28f, .68f, 0, 0, 0, .1f, .3f, .15f, 0, 0, 0, 0, 0, 1, 0];

    /// <summary>
    /// Whoever calls this owns the paint and must keep it until the layer that uses it is restored.
    /// </summary>
    static SKPaint Toned(float[]? tone) => new() { ColorFilter = tone is null ? null : SKColorFilter.CreateColorMatrix(tone) };

    // Grass up to the mountains, in a colour of its own.
    static void Plain(string name, float[]? tone, float mountains, Action<SKCanvas> with) => WholeStage.Paint(name, canvas =>
    {
        using var toned = Toned(tone);
        // The mountains end at -90 and the countryside begins at -150, so it has to be painted
        // after them to hide their foot. They stay outside the toned layers and keep their colour.
        Into(canvas, "scenery/far mountains", mountains, -330, 1100, 240);
        foreach (var (piece, top, height) in new[] { ("countryside", -150f, 330f), ("lawn", 120, 440) })
        {
            canvas.SaveLayer(toned);
            Into(canvas, $"scenery/{piece}", -960, top, 1920, height);
            canvas.Restore();
        }
        // What stands on the plain is added after the layers are closed, so the tone does not
        // reach it.
        with(canvas);
    });

    static void Trees(SKCanvas canvas, string tree, params (float X, float Foot, float Size)[] stand)
    {
        // Foot is the lower edge: -840, 150, 420 fills -1050 to -630 across and -270 to 150 down.
        // Later trees cover earlier ones.
        foreach (var (x, foot, size) in stand) Drawn.Put(canvas, tree, x - size / 2, foot - size, size);
    }

    // He looks to the middle in his dreams.
    static Node Dozing(float x, float size, float y)
    {
        // Size is a factor and not a width. The lift grows with it, so that y means the same spot
        // of the lion at any size.
        var lion = Pic(Sleeper, x, y + 248 * size, 738 * size);
        return x < 0 ? lion.Mirrored() : lion;
    }

    /// <summary>
    /// The remainders scatter the drops, and no two of the 26 share a place. Drop 5 starts at -805,
    /// 235 and gets -835, 95 as its goal: 30 aside for 140 down, the same slant as the stroke
    /// itself.
    /// </summary>
    static Node Downpour() => AsOne(Enumerable.Range(0, 26).Select(i => Stroke("M 0 0 L -14 64", 13, "#A9DFFB", "#5DB5F2").At(-930 + i * 397 % 1860, 470 - i * 211 % 820).Moves(-960 + i * 397 % 1860, 330 - i * 211 % 820, .1f, 3)));

    // How loud it is.
    static Node Sounds(float x, float y, float far) => AsOne(new[] { -1, 1 }.SelectMany(side => Enumerable.Range(0, 3).Select(i =>
        Stroke($"M 0 {-90 - i * 40} Q {side * (50 + i * 16)} 0 0 {90 + i * 40}", 22, "#FF9A4A").At(x + side * (far + i * 75), y))));

    // An arm, its hand, and how thick that is. What has a plus lies on either side of the middle.
    static readonly (string Arm, string Hand, float Thick) Rests = ("M +110 430 C +205 440 +250 560 +225 660", "M +200 704 L +245 704", 80),
        Fists = ("M +120 440 C +250 440 +310 620 +200 610 Q +130 590 +90 525", "M +58 484 L +72 500", 100);

    /// <summary>
    /// Measured in the monkey picture's own 768, before Part enlarges it.
    /// </summary>
    const string FaceOnly = "M 154 154 H 576 V 420 Q 500 497 369 497 Q 238 497 154 420 Z";

    static void Part(SKCanvas canvas, string outline, float x, float y, float wide, float tall)
    {
        const float side = 768;
        canvas.Save();
        // x and y are shares of the side, while the outline is in the picture's own measure, since
        // the clip is set after the scaling.
        canvas.Translate(x * side, y * side);
        canvas.Scale(wide, tall);
        Drawn.Within(canvas, outline, () => Drawn.Put(canvas, Dyed("monkey sits", Fur), 0, 0, side));
        canvas.Restore();
    }

    // Monkey's face on shoulders as broad as a door, and no tail.
    static void Ape(SKCanvas canvas, params IReadOnlyList<(string Arm, string Hand, float Thick)> arms)
    {
        // Taking .48 times the scale from .5 brings the point at .48 of the picture to the middle,
        // whatever the scale. The face below does the same. Body, arms and face must keep this
        // order, as each covers the one before.
        Part(canvas, "M 0 507 H 507 V 768 H 0 Z", .5f - .48f * 1.75f, .96f - .957f * 1.6f, 1.75f, 1.6f);
        foreach (var (i, (arm, hand, thick)) in arms.Index())
        {
            // The first arm has i 0 and the factor -1, so +110 becomes 274; for the second it
            // becomes 494. Words without a plus pass unchanged. Words need exactly one space
            // between them, as an empty one has no first letter, and a number with a plus must be
            // whole.
            string Way(string way) => string.Join(' ', way.Split(' ').Select(word => word[0] is '+' ? $"{384 + (i * 2 - 1) * int.Parse(word, CultureInfo.InvariantCulture)}" : word));
            Limb(canvas, Way(arm), 116, "#656D84");
            Limb(canvas, Way(hand), thick, "#A4ABC6");
        }
        Part(canvas, FaceOnly, .5f - .48f * 1.2f, -.26f, 1.2f, 1.2f);
    }

    static void Limb(SKCanvas canvas, string way, float thick, Color color) => Drawn.Tube(canvas, way, color, thick);

    static void Into(SKCanvas canvas, Sprite picture, float x, float y, float width, float height)
    {
        canvas.Save();
        canvas.Translate(x, y);
        // Put knows one size only, so it draws at 100 and the canvas stretches that: 640 by 150
        // means 6.4 across and 1.5 down. Proportions are not kept.
        canvas.Scale(width / 100, height / 100);
        Drawn.Put(canvas, picture, 0, 0, 100);
        canvas.Restore();
    }

    // Which way it is there.
    static Node Signpost(string side, float x, float size = 380) => AsOne(Plank(x, -210, 44, 380), Pic(To(side), x, 60, size));

    // Where that is, below the menu.
    static Node Heads(string side) => Pic(To(side), 800, 255, 270);

    // So near that her neck comes up out of the grass. Her face is where this says.
    static Node Close(float x, float y, float size, string mood = NearGiraffe) => Pic(mood, x + .04f * size, y - .14f * size, size);

    /// <summary>
    /// The land comes first, then the guests, and the grass at both sides last. Land and grass get
    /// the same light, but the guests come as they are and need their own.
    /// </summary>
    static Node Savanna(string land, Mood mood, params IEnumerable<IPiece?> there) => Page(Place.Beach, mood,
    [
        WholeStage.Of(land).Lit(Light(mood)),
        .. there,
        .. new[] { -1, 1 }.Select(side => Named("grass", Pic("scenery/dune grass", side * 800, -430, 460).Lit(Light(mood))).Sized(1)),
    ]);

    /// <summary>
    /// A mood that is not listed gets white.
    /// </summary>
    static Color Light(Mood hour) => hour switch { Mood.Evening => "#FFC6CE", Mood.Night => "#8E96EE", Mood.Rain => "#C3CFDB", _ => Color.White };
    static Node Falls(params IEnumerable<IPiece?> there) => Page(Place.River,
    [
        WholeStage.Of(Thunder), .. there,
        .. SideBySide(6, 380).Select((x, i) => Near("cloud", x, -260 + i % 2 * 40, 560)),
        Flat("wave", 0, -440, 2400, 300, "#4FA9EA", 0),
        Near("jungle leaves", -728, 0, 1080), Near("jungle leaves", 728, 0, 1080).Mirrored(),
    ]);
}
