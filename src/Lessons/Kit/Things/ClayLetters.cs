/*
 * Paints letters, numbers and short words as figures with limbs and a face. The painter registered
 * in Paint gets the parts of the name after "clay letter/": the first is the text, the rest choose
 * deed, mood, gaze and colour. A text found in the forms table uses measures set by hand; for
 * others Traced works out a Form from the strokes. Draw then treats both alike. Forms and deeds
 * are measured in a square of 512 with y growing downwards, in which letters stand on 342.
 */
using System.Runtime.CompilerServices;
using SkiaSharp;
using static Kestova.Engine.Make;

namespace Kestova.Lessons;

/// <summary>
/// Letters as large as friends, with arms, legs and a face: "clay letter/A", "clay letter/B/waves/glad/left". First comes what it does, then how it is, then where it looks.
/// Whatever can be traced may live, in any colour: "clay letter/20/cheers/glad/#FF0000".
/// </summary>
public static class ClayLetters
{
    /// <param name="Way">The letter as it is written.</param>
    /// <param name="Eyes">The middle between them.</param>
    /// <param name="Arms">Where they begin: left, right, and how high.</param>
    sealed record Form(Color Colour, string Way, Vector2 Eyes, float Apart, Vector2? Mouth, Vector3 Arms, float LeftLeg, float RightLeg, float Thick = 68);

    /// <summary>
    /// The ways run from about 78 down to 342. Where Mouth is null the letter has no stroke on
    /// which a mouth could lie, and Draw leaves it out.
    /// </summary>
    static readonly Dictionary<string, Form> forms = new()
    {
        ["A"] = new(Color.Red, "M 142 342 L 256 78 L 370 342 M 190 262 H 322", new(256, 146), 66, new(256, 256), new(186, 326, 236), 150, 362),
        ["B"] = new(Color.Blue, "M 168 78 V 342 M 168 78 H 262 A 64 64 0 0 1 262 206 H 168 M 262 206 H 276 A 68 68 0 0 1 276 342 H 168", new(238, 84), 70, new(236, 202), new(156, 330, 236), 190, 286),
        ["C"] = new(Color.Orange, "M 358 134 A 132 132 0 1 0 358 286", new(250, 86), 70, null, new(130, 330, 296), 210, 296),
        ["D"] = new(Color.Green, "M 168 78 V 342 H 216 A 132 132 0 0 0 216 78 H 168", new(228, 86), 70, null, new(156, 346, 226), 196, 276),
        ["E"] = new(Color.Purple, "M 340 78 H 172 V 342 H 340 M 172 206 H 316", new(256, 84), 70, new(246, 202), new(160, 316, 224), 196, 306),
        ["F"] = new(Color.Blue, "M 344 78 H 172 V 342 M 172 206 H 316", new(256, 84), 70, new(246, 202), new(160, 316, 224), 146, 202),
        ["G"] = new(Color.Purple, "M 358 134 A 132 132 0 1 0 382 220 H 286", new(250, 86), 70, null, new(130, 366, 270), 210, 296),
        ["H"] = new("#B9744A", "M 160 78 V 342 M 352 78 V 342 M 160 206 H 352", new(256, 112), 190, new(256, 204), new(150, 362, 236), 160, 352),
        ["I"] = new(Color.Orange, "M 256 78 V 342 M 186 78 H 326 M 186 342 H 326", new(256, 84), 70, new(256, 160), new(244, 268, 236), 206, 306),
        ["J"] = new(Color.Green, "M 214 78 H 356 M 310 78 V 262 A 76 76 0 0 1 158 262", new(286, 84), 70, new(310, 160), new(164, 326, 236), 196, 276),
    };

    // Where the hands are, seen from the shoulders, and the feet, seen from where the legs begin.
    static readonly Dictionary<string, (Vector2 LeftHand, Vector2 RightHand, Vector2 LeftFoot, Vector2 RightFoot)> deeds = new()
    {
        ["stands"] = (new(-66, 66), new(66, 66), new(-6, 108), new(6, 108)),
        ["waves"] = (new(-66, 66), new(84, -110), new(-6, 108), new(6, 108)),
        ["cheers"] = (new(-76, -120), new(76, -120), new(-16, 106), new(16, 106)),
        ["carries"] = (new(-50, -212), new(50, -212), new(-6, 108), new(6, 108)),
        ["runs"] = (new(-80, 20), new(84, -40), new(-70, 74), new(56, 96)),
        ["sits"] = (new(-70, 60), new(70, 60), new(-24, 56), new(24, 56)),
        ["hangs"] = (new(-20, -212), new(20, -212), new(-14, 112), new(4, 116)),
    };

    /// <summary>
    /// Registers one painter for all such names when the module loads, so no combination has to be
    /// listed beforehand.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint() => Sprite.Paint("clay letter", 768, (canvas, about) =>
    {
        // The picture is 768 wide and the measures are for 512, and 512 * 1.5 = 768.
        canvas.Scale(1.5f);
        var letter = forms.GetValueOrDefault(about[0]) ?? Traced(about[0]);
        // The record is copied by "with", so the shared entry in forms keeps its own colour. Each
        // part up to the colour needs at least one character, because its first one is read.
        if (about.FirstOrDefault(a => a[0] == '#') is { } colour) letter = letter with { Colour = colour };
        Draw(canvas, letter, about.FirstOrDefault(deeds.ContainsKey) ?? "stands", about);
    });

    /// <summary>It stands on y.</summary>
    public static Node Clay(string how, float x, float y, float size) => Pic($"clay letter/{how}", x, y + .445f * size, size);

    // The letter as a child traces it, as high or as wide as the others, with eyes on top, or one on each of its two tops.
    static Form Traced(string text)
    {
        // There must be at least one point in the strokes: Aggregate without a start value throws
        // on an empty sequence.
        var strokes = Letters.Strokes(text);
        Vector2 low = strokes.SelectMany(s => s).Aggregate(Vector2.Min), high = strokes.SelectMany(s => s).Aggregate(Vector2.Max);
        // The smaller scale wins, so that the text fits both 264 in height (78 to 342) and 330 in
        // width. A letter 100 high and 50 wide gets min(2.64, 6.6) = 2.64. Max(1, ...) keeps a
        // straight stroke, which has no width or no height, from a division by zero.
        var scale = Math.Min(264 / Math.Max(1, high.Y - low.Y), 330 / Math.Max(1, high.X - low.X));
        // Strokes have y growing upwards, the painting downwards, so y is turned over: the lowest
        // point lands on 342, and the middle of the width on 256.
        Vector2[][] lines = [.. strokes.Select(s => s.Select(p => new Vector2(256 + (p.X - (low.X + high.X) / 2) * scale, 342 - (p.Y - low.Y) * scale)).ToArray())];
        Vector2[] points = [.. lines.SelectMany(s => s)];
        var top = points.Min(p => p.Y);
        // Points near the upper edge tell where the eyes may sit, those near the ground where the
        // legs begin, those around half the height where the arms begin. Tops and feet hold at
        // least the highest and the lowest point, so Min and Max find something there.
        float[] tops = [.. points.Where(p => p.Y < top + 24).Select(p => p.X)], feet = [.. points.Where(p => p.Y > 318).Select(p => p.X)], middle = [.. points.Where(p => Math.Abs(p.Y - (top + 342) / 2) < 30).Select(p => p.X)];
        var (left, right) = (tops.Min(), tops.Max());
        // A word stays readable: it is thinner, and its eyes are above it.
        var isWord = text.Length > 1 && text.All(char.IsLetter);
        // So is a stem that tells a d from an a, or an h from an n.
        var eyes = new Vector2((left + right) / 2, isWord || text is "b" or "d" or "h" or "k" ? top - 34 : top + 6);
        // Between the tops of a U there is nothing on which eyes could sit.
        var apart = isWord || tops.Any(x => Math.Abs(x - eyes.X) < 30) ? 70 : right - left;
        // Takes the highest traced point that lies at least 70 below the top and nearly under the
        // eyes, so the mouth sits on a stroke and not in a hole. The cast to a nullable makes
        // "none found" null; without it the mouth would land at (0, 0).
        var mouth = points.Where(p => !isWord && Math.Abs(p.X - eyes.X) < 40 && p.Y > top + 70).OrderBy(p => p.Y).Select(p => (Vector2?)p).FirstOrDefault();
        // Half the distance between the legs, and at least 28, so that a letter on one stem still
        // gets two legs apart. Feet from 200 to 220 give legs at 210 - 28 = 182 and 210 + 28 =
        // 238.
        var hip = Math.Max(56, feet.Max() - feet.Min()) / 2;
        // Numbers are written with a point whatever the language of the device, since a decimal
        // comma would spoil the path. The line is 30 times the scale but at most 68: at 2.64 it
        // would be 79, so it stays at 68.
        return new(Color.Orange, string.Join(" ", lines.Select(line => "M " + string.Join(" L ", line.Select(p => FormattableString.Invariant($"{p.X:0.#} {p.Y:0.#}"))))),
            eyes, apart, mouth, new(middle.Min() - 10, middle.Max() + 10, (top + 342) / 2 + 20), (feet.Min() + feet.Max()) / 2 - hip, (feet.Min() + feet.Max()) / 2 + hip, Math.Min(68, (isWord ? 20 : 30) * scale));
    }

    static void Draw(SKCanvas canvas, Form letter, string does, string[] how)
    {
        // Needs a key of deeds; Paint sees to that by falling back to "stands". Limbs are painted
        // first, so that the body hides where they begin, and the face last, on top.
        var (leftHand, rightHand, leftFoot, rightFoot) = deeds[does];
        var limb = letter.Colour.Darker(.28f);
        Leg(new(letter.LeftLeg, 344), leftFoot, -1);
        Leg(new(letter.RightLeg, 344), rightFoot, 1);
        Arm(new(letter.Arms.X, letter.Arms.Z), leftHand, -1);
        Arm(new(letter.Arms.Y, letter.Arms.Z), rightHand, 1);
        Inflated(canvas, letter.Way, letter.Colour, letter.Thick);
        Face();

        void Leg(Vector2 hip, Vector2 foot, int side)
        {
            var end = hip + foot;
            Drawn.Line(canvas, FormattableString.Invariant($"M {hip.X} {hip.Y} L {end.X} {end.Y}"), limb, 26);
            Ball(canvas, end + new Vector2(side * 10, 8), new(40, 25), "#FFFFFF", "#C9CFE4");
        }

        void Arm(Vector2 shoulder, Vector2 hand, int side)
        {
            var end = shoulder + hand;
            // This is the control point of the curve, not a point on it: it pulls the arm outwards
            // and a little down. For the left arm of a standing A, shoulder (186, 236) and hand
            // (-66, 66) give (186 - 33 - 34, 236 + 33 + 14) = (119, 283).
            var elbow = shoulder + hand / 2 + new Vector2(side * 34, 14);
            Drawn.Line(canvas, FormattableString.Invariant($"M {shoulder.X} {shoulder.Y} Q {elbow.X} {elbow.Y} {end.X} {end.Y}"), limb, 24);
            Ball(canvas, end, new(25, 25), "#FFFFFF", "#C9CFE4");
        }

        void Face()
        {
            // The words are compared as whole parts of the name. Without "up" or "down" the pupils
            // sit 2 lower than the middle.
            var look = new Vector2(how.Contains("left") ? -9 : how.Contains("right") ? 9 : 0, how.Contains("up") ? -9 : how.Contains("down") ? 9 : 2);
            foreach (var side in new[] { -1, 1 })
            {
                var eye = letter.Eyes + new Vector2(side * letter.Apart / 2, 0);
                // Both moods close the eyes: a lid in the letter's colour, with an arc that bends
                // up for "glad" and down for "asleep". The white and the pupils are then skipped.
                if (how.Contains("glad") || how.Contains("asleep"))
                {
                    Ball(canvas, eye, new(34, 34), letter.Colour.Lighter(.22f), letter.Colour);
                    Drawn.Line(canvas, FormattableString.Invariant($"M {eye.X - 18} {eye.Y + 4} q 18 {(how.Contains("glad") ? -26 : 20)} 36 0"), Color.Ink, 9);
                    continue;
                }
                Ball(canvas, eye, new(34, 36), "#FFFFFF", "#DCE2F2");
                Ball(canvas, eye + look, new(20, 23), "#3B3566", "#17142E");
                Ball(canvas, eye + look + new Vector2(-7, -9), new(7, 7), "#FFFFFF", "#FFFFFF");
            }
            if (letter.Mouth is not { } mouth) return;
            if (how.Contains("glad")) Drawn.Fill(canvas, FormattableString.Invariant($"M {mouth.X - 26} {mouth.Y - 8} H {mouth.X + 26} Q {mouth.X + 20} {mouth.Y + 28} {mouth.X} {mouth.Y + 28} Q {mouth.X - 20} {mouth.Y + 28} {mouth.X - 26} {mouth.Y - 8} Z"), "#7A2448", "#B8405E");
            else Drawn.Line(canvas, FormattableString.Invariant($"M {mouth.X - 22} {mouth.Y} q 22 22 44 0"), "#4A2348", 9);
        }
    }

    // A thick line with light along it, as a balloon has it.
    static void Inflated(SKCanvas canvas, string way, Color colour, float width)
    {
        using var path = SKPath.ParseSvgPathData(way);
        using var pen = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeCap = SKStrokeCap.Round, StrokeJoin = SKStrokeJoin.Round };
        // Painted from wide and dark to narrow and light, each layer shifted further up and to the
        // left, as if light fell from there. With a width of 68 the strokes are 68, 56, 38, 16 and
        // 6 wide. The order matters, since each covers the middle of the one before.
        foreach (var (share, up, light) in new[]
        {
            (1f, 0f, colour.Darker(.2f)), (.82f, .06f, colour), (.56f, .12f, colour.Lighter(.16f)), (.24f, .2f, colour.Lighter(.42f)), (.09f, .24f, Color.White.Fade(.75f)),
        })
        {
            canvas.Save();
            canvas.Translate(-up * width, -up * width);
            (pen.Color, pen.StrokeWidth) = (light, width * share);
            // The widest layer stays sharp and gives the letter its outline; the others are
            // blurred so that no steps show.
            pen.MaskFilter = up == 0 ? null : SKMaskFilter.CreateBlur(SKBlurStyle.Normal, width * .07f);
            canvas.DrawPath(path, pen);
            canvas.Restore();
        }
    }

    /// <summary>
    /// The bright point of the gradient lies up and to the left of the middle, which matches the
    /// light on the letter and makes a flat oval look round.
    /// </summary>
    static void Ball(SKCanvas canvas, Vector2 at, Vector2 radius, Color light, Color dark)
    {
        using var paint = new SKPaint
        {
            IsAntialias = true,
            Shader = SKShader.CreateRadialGradient(new(at.X - radius.X * .3f, at.Y - radius.Y * .4f), radius.X * 1.5f, [light, dark], SKShaderTileMode.Clamp),
        };
        canvas.DrawOval(at.X, at.Y, radius.X, radius.Y, paint);
    }
}
