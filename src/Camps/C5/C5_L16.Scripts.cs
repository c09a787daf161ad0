/*
 * Paints the two pictures the lesson needs as sprites, and defines how its choosing game answers a
 * wrong tap. The painting runs when the module loads, so the names "pram" and "rattle" are known
 * before a lesson asks for them. A wrong tap closes the game, marks the card, tells what that
 * thing is for, and then opens the game again, unless the round has changed meanwhile.
 */
using static Kestova.Lessons.Drawn;

namespace Kestova.Camps;

/// <summary>What babies need and no emoji shows: "pram" and "rattle".</summary>
static class BabyThings
{
    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint("pram", 512, canvas =>
        {
            Line(canvas, "M 96 232 L 44 150", "#8FA0BF", 18);
            Line(canvas, "M 52 150 H 16", "#6B4632", 30);
            // The struts come before the body, which hides their upper ends.
            Line(canvas, "M 150 356 L 356 432 M 362 356 L 156 432", "#8FA0BF", 14);
            // The hood is open towards whoever pushes.
            Fill(canvas, "M 274 232 L 274 56 Q 452 64 470 232 Z", "#FF9CC0", "#E8608F");
            Line(canvas, "M 276 228 L 340 76 M 278 228 L 424 134", "#FFC9DC", 9);
            Fill(canvas, "M 72 226 H 472 Q 470 376 330 376 H 206 Q 82 372 72 226 Z", "#FF8FB8", "#D94F83");
            Line(canvas, "M 74 232 H 470", "#FFE3EE", 26);
            Fill(canvas, "M 272 330 C 236 306 220 284 238 268 Q 258 256 272 278 Q 286 256 306 268 C 324 284 308 306 272 330 Z", "#FFFFFF", "#FFE3EE");
            // Wheels sit where the struts end. Radius 46 plus half the stroke reaches down to 492,
            // inside the 512 canvas.
            foreach (var x in new[] { 156f, 358f })
            {
                using var tyre = new SKPaint { IsAntialias = true, Color = (Color)"#3F4A6B", Style = SKPaintStyle.Stroke, StrokeWidth = 20 };
                using var hub = new SKPaint { IsAntialias = true, Color = (Color)"#FFD23F" };
                canvas.DrawCircle(x, 436, 46, tyre);
                canvas.DrawCircle(x, 436, 17, hub);
            }
        });
        Sprite.Paint("rattle", 512, canvas =>
        {
            // Turns what is drawn after it, so the rattle below is laid out upright.
            canvas.RotateDegrees(32, 256, 256);
            using var ring = new SKPaint { IsAntialias = true, Color = (Color)"#5CC8C0", Style = SKPaintStyle.Stroke, StrokeWidth = 34 };
            canvas.DrawCircle(256, 436, 46, ring);
            Line(canvas, "M 256 250 V 384", "#FFE9A8", 40);
            Line(canvas, "M 248 262 V 376", "#FFF8DF", 9);
            using var ball = new SKPaint { IsAntialias = true };
            // The light sits up and left of the ball's middle at (256, 160), which makes it look
            // round.
            ball.Shader = SKShader.CreateRadialGradient(new(220, 110), 250, [(Color)"#9AD8FF", (Color)"#4FA3FF", (Color)"#2C72D6"], [0, .5f, 1], SKShaderTileMode.Clamp);
            canvas.DrawCircle(256, 160, 132, ball);
            Line(canvas, "M 126 166 Q 256 222 386 166", "#FFD23F", 34);
            foreach (var (x, y) in new[] { (190f, 96f), (256, 72), (322, 96), (200, 250), (256, 262), (312, 250) })
            {
                using var dot = new SKPaint { IsAntialias = true, Color = Color.White };
                canvas.DrawCircle(x, y, 14, dot);
            }
        });
    }
}

/// <summary>A wrong thing tells what it is for.</summary>
public class C5_L16_V3 : LookThenTap
{
    /// <summary>
    /// Both arrays are read with the same card index, so they need equal length and order.
    /// </summary>
    public string[] clickWrongContents = [];
    public Clip?[] clickWrongClips = [];

    protected override Steps ClickWrongItem(int itemIdx)
    {
        // Telling takes time; this remembers which round the tap belonged to.
        var mine = Round;
        Open(false);
        yield return Run(Tell(itemIdx));
        // Opening or asking now would disturb the new round.
        if (mine != Round) yield break;
        // The next tap is heard from the moment on in which it is asked again, and not before.
        Open(true);
        if (needRepeatQuizQuestion) AskNow();
    }

    Steps Tell(int itemIdx)
    {
        MarkWrong(itemIdx);
        yield return .5f;
        yield return Narrate(clickWrongContents[itemIdx], clickWrongClips[itemIdx]);
    }
}
