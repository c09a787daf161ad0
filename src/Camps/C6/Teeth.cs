/*
 * Draws teeth with faces, a crocodile's open mouth and a few pictures that go with them, and gives
 * scenes the means to place them. Paint runs when the module is loaded and ties a drawing routine
 * to each picture name. What follows the name after a slash, as in "jaws/7", reaches the routine
 * as looks. Root is the shared geometry: PaintJaws sets its teeth by it, and its points fit the
 * node from Jaws too, so the numbers in Root, Jaws and PaintJaws must change together.
 */
namespace Kestova.Camps;

/// <summary>Teeth with faces, "tooth/white/happy" or "tooth/brown/angry", and a large mouth to walk into.</summary>
static class Teeth
{
    public const string Crocodile = "crocodile", Tail = "tail of a crocodile", Dentist = "dentist", Healthy = "healthy", ChocolateEgg = "chocolate egg";

    /// <summary>
    /// The order matters, since the painter reads the colour from looks[0] and the face from
    /// looks[1]. A face it doesn't know gets open eyes and the drooping mouth of "angry", but no
    /// brows.
    /// </summary>
    public static Sprite Tooth(bool isWhite, string face) => $"tooth/{(isWhite ? "white" : "brown")}/{face}";

    /// <summary>Crocodile's mouth, wide open, with all its sixty teeth. Its tongue ends 250 below its middle.</summary>
    public static Node Jaws(float x, float y, float size = 1, int brown = -1)
    {
        // The picture is 1240 high with its centre at 620, while PaintJaws measures from level
        // 680. Lifting it by 60 brings that level to the node's origin, where Root measures from.
        // With brown at -1 no tooth matches, and all stay white.
        var jaws = Group("jaws", x, y, 1100, 640, Pic($"jaws/{brown}", 0, 60, 1240));
        jaws.Zoom = size;
        return jaws;
    }

    /// <summary>Where a front tooth grows, seen from the middle of the jaws: 0 to 14 are above, the others below.</summary>
    public static Vector2 Root(int tooth, float inside = 1)
    {
        // Column 0 to 14 becomes -7 to 7, and 7.6 keeps x within ±0.92, so the cube root below
        // never reaches zero and the outermost teeth keep some height.
        var x = (tooth % 15 - 7) / 7.6f;
        // Solves |x|³ + |y|³ = 1 for y, the same rounded outline that Lips draws.
        var y = 250 * MathF.Cbrt(1 - MathF.Pow(MathF.Abs(x), 3)) * inside;
        // Here y points upwards. Tooth 7 gives (0, 230) and tooth 22, right below it, (0, -270);
        // the mouth's centre is 20 below the origin.
        return new(x * 490 * inside, tooth < 15 ? y - 20 : -y - 20);
    }

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint("tooth", 512, (canvas, looks) =>
        {
            Tinted(canvas, "🦷", new(16, 16, 496, 496), looks[0] == "brown" ? "#B98552" : Color.White);
            const string ink = "#4A2F3A";
            // The side mirrors the brows, so that both slope down towards the nose.
            foreach (var (x, side) in new[] { (196, 1), (316, -1) })
            {
                if (looks[1] == "asleep") Drawn.Line(canvas, $"M {x - 26} 196 Q {x} 220 {x + 26} 196", ink, 13);
                else Drawn.Fill(canvas, $"M {x - 17} 200 A 17 24 0 0 1 {x + 17} 200 A 17 24 0 0 1 {x - 17} 200 Z", ink, ink);
                if (looks[1] == "angry") Drawn.Line(canvas, $"M {x - side * 34} 148 L {x + side * 22} 168", ink, 13);
            }
            // On the canvas y grows downwards: a control point at 312 pulls the mouth into a
            // smile, one at 246 into a frown.
            Drawn.Line(canvas,
                looks[1] switch { "happy" => "M 206 256 Q 256 312 306 256", "singing" => "M 226 268 a 30 26 0 1 0 60 0 a 30 26 0 1 0 -60 0", "asleep" => "M 240 268 H 272", _ => "M 212 286 Q 256 246 300 286" },
                ink, 14);
        });
        Sprite.Paint("jaws", 1240, (canvas, looks) => PaintJaws(canvas, int.Parse(looks[0])));
        // The looks are a colour, then "above" or anything else. From above the tooth runs from 8
        // to 94, otherwise from 120 up to 34.
        Sprite.Paint("pointed tooth", 128, (canvas, looks) => Pointed(canvas, 64, looks[1] == "above" ? 8 : 120, looks[1] == "above" ? 86 : -86, looks[0]));
        // It lies to the right of whatever hides the rest of him.
        Sprite.Paint(Tail, 512, canvas =>
        {
            for (var i = 0; i < 6; i++) Drawn.Fill(canvas,
                FormattableString.Invariant($"M {30 + i * 66} {216 + i * i * 4} L {62 + i * 66} {150 + i * i * 6} L {96 + i * 66} {222 + i * i * 4} Z"),
                "#3F9A4A", "#3F9A4A");
            // Painted after the spikes, to cover their bases.
            Drawn.Fill(canvas, "M 0 200 Q 240 190 380 290 Q 450 340 500 300 Q 512 400 400 400 Q 300 400 230 376 Q 120 350 0 372 Z", "#8FD468", "#4FA552");
        });
        Sprite.Paint(ChocolateEgg, 512, canvas =>
        {
            Tinted(canvas, "🥚", new(10, 10, 502, 502), "#9A5B33");
            Drawn.Line(canvas, "M 116 300 L 176 250 L 236 300 L 296 250 L 356 300 L 404 258", "#FFD76A", 20);
        });
        Sprite.Paint(Dentist, 512, canvas =>
        {
            Doing("👩🏻‍⚕️", Pose.Hold, "🦷").Paint(canvas, new(0, 0, 470, 512));
            ((Sprite)"dentists-mirror").Paint(canvas, new(300, 40, 512, 252));
        });
        Sprite.Paint(Healthy, 512, canvas =>
        {
            ((Sprite)"💚").Paint(canvas, new(0, 0, 512, 512));
            ((Sprite)"🍎").Paint(canvas, new(70, 110, 260, 300));
            ((Sprite)"🥕").Paint(canvas, new(256, 96, 446, 286));
            ((Sprite)"🥦").Paint(canvas, new(156, 250, 356, 450));
        });
    }

    static void PaintJaws(SKCanvas canvas, int brown)
    {
        const float middle = 620, level = 680;
        static void Ball(SKCanvas canvas, float x, float y, float width, float height, string light, string dark)
        {
            using var paint = new SKPaint
            {
                IsAntialias = true,
                Shader = SKShader.CreateRadialGradient(new(x - width * .12f, y - height * .22f), MathF.Max(width, height) * .62f, [SKColor.Parse(light), SKColor.Parse(dark)], SKShaderTileMode.Clamp),
            };
            canvas.DrawRoundRect(SKRect.Create(x - width / 2, y - height / 2, width, height), MathF.Min(width, height) * .48f, MathF.Min(width, height) * .48f, paint);
        }
        // Knobs run over his head, and his cheeks are as pink as ever.
        for (var i = -3; i <= 3; i++) Ball(canvas, middle + i * 66, level - 330 + i * i * 5, 74, 84, "#5FBE5A", "#2F8A3C");
        Ball(canvas, middle, level, 1130, 660, "#7FD268", "#2F8A3C");
        foreach (var side in new[] { -1, 1 })
        {
            Ball(canvas, middle + side * 236, level - 292, 270, 236, "#8FDB6C", "#37913F");
            Ball(canvas, middle + side * 232, level - 300, 184, 184, "#FFFFFF", "#E3E6D2");
            Ball(canvas, middle + side * 222, level - 296, 96, 118, "#3A3A5C", "#15152B");
            // The 16 isn't multiplied by side, so the glint is on the left in both eyes, as if
            // from one light.
            Ball(canvas, middle + side * 222 - 16, level - 326, 34, 38, "#FFFFFF", "#FFFFFF");
            Ball(canvas, middle + side * 62, level - 278, 46, 30, "#2E7A38", "#1F5C2A");
        }

        // The lips, and inside them throat, tongue and four rows of fifteen teeth.
        static string Lips(float inside) => "M " + string.Join(" L ", Enumerable.Range(0, 120).Select(i =>
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 120);
            // Stretches the circle towards its corners: r equals inside along the axes and about
            // 1.12 times that at 45 degrees.
            var r = inside / MathF.Cbrt(MathF.Pow(MathF.Abs(cos), 3) + MathF.Pow(MathF.Abs(sin), 3));
            // Invariant formatting keeps a decimal comma out of the path, where it would separate
            // two numbers.
            return FormattableString.Invariant($"{middle + cos * r * 490} {level + 20 + sin * r * 250}");
        })) + " Z";
        Drawn.Fill(canvas, Lips(1.03f), "#FF93A5", "#D9566F");
        using var inner = SKPath.ParseSvgPathData(Lips(.93f));
        // The clip trims throat and tongue to the opening, and leaves a rim of lip between .93 and
        // 1.03. It is lifted before the teeth, which reach over that rim.
        canvas.Save();
        canvas.ClipPath(inner, antialias: true);
        Ball(canvas, middle, level + 20, 1100, 640, "#5A1327", "#B23A52");
        Ball(canvas, middle, level + 190, 700, 250, "#FFA3B1", "#E8667F");
        Drawn.Line(canvas, FormattableString.Invariant($"M {middle} {level + 96} V {level + 250}"), "#E8667F", 12);
        canvas.Restore();
        // The smaller, darker row further in comes first, so that the front row overlaps it. Only
        // the front row can have a brown tooth.
        foreach (var (inside, size, color) in new[] { (.78f, 58f, "#E4DCC6"), (1, 86, "#FFFFFF") })
            for (var i = 0; i < 30; i++)
            {
                var root = Root(i, inside);
                Pointed(canvas, middle + root.X, level - root.Y, i < 15 ? size : -size, inside == 1 && i == brown ? "#A9713F" : color);
            }
    }

    // Its root is above, or below when it is less than nothing long.
    static void Pointed(SKCanvas canvas, float x, float root, float length, string color)
    {
        // Only the width needs the absolute length. The sign stays in the path, where it turns tip
        // and curves round together.
        var half = MathF.Abs(length) * .36f;
        Drawn.Fill(canvas,
            FormattableString.Invariant($"M {x - half} {root} Q {x - half * .8f} {root + length * .7f} {x} {root + length} Q {x + half * .8f} {root + length * .7f} {x + half} {root} Q {x} {root - length * .16f} {x - half} {root} Z"),
            color, ((Color)color).Darker(.14f));
    }

    static void Tinted(SKCanvas canvas, Sprite what, SKRect place, Color color)
    {
        // Modulate multiplies the colours: white changes nothing, and brown darkens while the
        // shading remains. The filter takes effect when Restore lays the finished layer down.
        using var paint = new SKPaint { ColorFilter = SKColorFilter.CreateBlendMode(color, SKBlendMode.Modulate) };
        canvas.SaveLayer(paint);
        what.Paint(canvas, place);
        canvas.Restore();
    }
}
