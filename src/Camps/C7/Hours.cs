/*
 * Builds a clock face from a pizza and paints what it needs. Pizza stacks plate, board, slices,
 * olives and the hands from Hands, in this order, and asks for its slices through a picture name
 * that carries the quarters and the cut. Paint, which the runtime calls before other code of the
 * assembly, ties those names to painters, and Slice draws a single quarter for the clock and for
 * the servings on plates.
 */
namespace Kestova.Camps;

/// <summary>A clock made of a pizza: a carrot and a cucumber are its hands, olives its numbers, and some of its quarters may be gone.</summary>
static class Hours
{
    /// <summary>
    /// Servings of one, two and four quarters, filled clockwise from twelve; two make the right
    /// half.
    /// </summary>
    public const string Quarter = "slice on a plate", HalfPizza = "two slices on a plate", WholePizza = "pizza on a plate";

    /// <summary>Its quarters are numbered as they are eaten, from twelve o'clock on: "0123" is a whole pizza.</summary>
    public static Node Pizza(float x, float y, float size, string quarters = "0123", bool olives = true, int hour = -1, int minute = -1, bool isCut = false)
    {
        // The plate is wider than the size asked for: at 400 it takes 456, so leave room for it.
        // The digits choose the quarters: "12" leaves what lies between three and nine o'clock.
        var pizza = Group("pizza", x, y, size, size,
            Pill("plate", 0, 0, size * 1.14f, size * 1.14f, "#E6B98A"),
            Pill("board", 0, 0, size * 1.08f, size * 1.08f, "#F3D3AA"),
            Pic($"pizza clock/{quarters}/{(isCut ? 1 : 0)}", 0, 0, size));
        // Sine for x and cosine for y start at twelve and go clockwise, 30 degrees a step: at size
        // 400, i = 3 lies at 160, 0. All twelve come even where quarters are gone, so the time can
        // still be read.
        if (olives)
            for (var i = 0; i < 12; i++) pizza.Add(Pic("olive",
                size * .4f * MathF.Sin(i * MathF.PI / 6),
                size * .4f * MathF.Cos(i * MathF.PI / 6),
                size * .1f));
        // Added last, to lie on top of the olives. A hand whose value is -1 is left out.
        foreach (var hand in Hands(size, hour, minute)) pizza.Add(hand);
        return pizza;
    }

    /// <summary>A short, fat carrot for the hour, and a long, thin cucumber for the minutes.</summary>
    public static IEnumerable<Node> Hands(float size, int hour, int minute)
    {
        // Clockwise is negative. At 15:30 the carrot stands at -(3 * 30 + 15) = -105 and the
        // cucumber at -180. Without minutes, Max turns the -1 into 0, or the carrot would be half
        // a degree off.
        if (hour >= 0) yield return Hand("carrot", size * .42f, 1.75f, -(hour % 12 * 30 + Math.Max(0, minute) / 2f));
        if (minute >= 0) yield return Hand("cucumber", size * .5f, 1, -minute * 6);

        // The pivot is near the foot, where the painted hands end, so they turn around the clock's
        // middle. Thick widens without lengthening. The name plus " hand" must be a picture from
        // Paint.
        static Node Hand(string name, float length, float thick, float angle) => new(name)
        {
            Size = new(length, length),
            Pivot = new(.5f, .04f),
            Angle = angle,
            Scale = new(thick, 1),
            With = { new Picture($"{name} hand") { Touchable = false } },
        };
    }

    /// <summary>
    /// The hands have to be painted upright, tip at the top, because angle 0 means twelve.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint("olive", 128, canvas =>
        {
            Drawn.Line(canvas, "M 64 64 l .1 0", "#3E5A2A", 116);
            Drawn.Line(canvas, "M 62 60 l .1 0", "#6E8F3F", 96);
            Drawn.Line(canvas, "M 64 64 l .1 0", "#E5484D", 40);
        });
        Sprite.Paint("carrot hand", 512, canvas =>
        {
            Drawn.Line(canvas, "M 228 470 Q 226 200 256 30 Q 286 200 284 470 Z", "#FFFFFF", 74);
            Drawn.Line(canvas, "M 228 470 Q 226 200 256 30 Q 286 200 284 470 Z", "#8C3B10", 46);
            Drawn.Fill(canvas, "M 216 470 Q 214 200 256 10 Q 298 200 296 470 Q 256 500 216 470 Z", "#FFA24A", "#F0762A");
            Drawn.Line(canvas, "M 226 380 H 256 M 262 290 H 286 M 236 200 H 258", "#D95F1C", 11);
            Drawn.Fill(canvas, "M 256 470 Q 196 452 190 500 Q 256 520 322 500 Q 316 452 256 470 Z", "#7CCB52", "#4B9E3A");
        });
        Sprite.Paint("cucumber hand", 512, canvas =>
        {
            Drawn.Line(canvas, "M 256 470 V 40", "#FFFFFF", 92);
            Drawn.Line(canvas, "M 256 470 V 40", "#1F6B3A", 70);
            Drawn.Line(canvas, "M 256 470 V 40", "#3FAE55", 54);
            Drawn.Line(canvas, "M 246 460 V 46", "#8FDB78", 12);
            Drawn.Line(canvas, "M 268 440 v -30 M 268 350 v -30 M 268 260 v -30 M 268 170 v -30 M 268 90 v -20", "#2C8A45", 9);
        });
        Sprite.Paint("pizza clock", 512, (canvas, about) =>
        {
            // '2' - '0' is 2, the quarter from six to nine. A bare name gives a whole pizza
            // without gaps.
            foreach (var quarter in about.FirstOrDefault() ?? "0123") Slice(canvas, quarter - '0', about.ElementAtOrDefault(1) == "1" ? 9 : 0);
        });
        foreach (var (name, slices) in new[] { (Quarter, 1), (HalfPizza, 2), (WholePizza, 4) }) Sprite.Paint(name, 512, canvas =>
        {
            Drawn.Line(canvas, "M 256 256 l .1 0", "#C9D5E4", 500);
            Drawn.Line(canvas, "M 256 252 l .1 0", "#FFFFFF", 486);
            Drawn.Line(canvas, "M 256 256 l .1 0", "#EAF0F8", 380);
            // Only after the plate, which keeps its size. The pizza's radius shrinks from 244 to
            // about 205, well within the plate's 243.
            canvas.Scale(.84f, .84f, 256, 256);
            for (var i = 0; i < slices; i++) Slice(canvas, i, 0);
        });
    }

    static void Slice(SKCanvas canvas, int number, float apart)
    {
        canvas.Save();
        // Turning comes before moving, so each slice slides outwards along its own middle. The
        // other way round, all would move to the upper right. Save and Restore keep one slice's
        // turn from adding to the next.
        canvas.RotateDegrees(number * 90, 256, 256);
        canvas.Translate(apart, -apart);
        Drawn.Fill(canvas, "M 256 256 V 12 A 244 244 0 0 1 500 256 Z", "#E9A552", "#C97B30");
        Drawn.Fill(canvas, "M 256 256 V 44 A 212 212 0 0 1 468 256 Z", "#FFDF7A", "#FFC44A");
        foreach (var (x, y, size) in new[] { (310f, 110f, 54f), (400, 190, 54), (300, 206, 46) })
        {
            Drawn.Line(canvas, FormattableString.Invariant($"M {x} {y} l .1 0"), "#C93A34", size);
            Drawn.Line(canvas, FormattableString.Invariant($"M {x - 3} {y - 3} l .1 0"), "#F0645A", size - 12);
        }
        Drawn.Line(canvas, "M 350 140 l 12 10 M 350 226 l 14 -6 M 276 150 l 4 14", "#4B9E3A", 12);
        canvas.Restore();
    }
}
