/*
 * Paints six pictures in code and registers them with Sprite.Paint under the names in the
 * constants, so that scenes can ask for them like any other picture. PaintVegetables runs by
 * itself when the module loads, and PaintPotato and Ball do the shaded parts. Each picture is
 * built from back to front, so the order of the drawing calls decides what covers what.
 */
namespace Kestova.Camps;

// What the soup is made of, as it looks in the garden, and who washes the pot.
public sealed partial class C2_L14
{
    /// <summary>
    /// These are the keys under which the pictures are registered and later looked up. Using the
    /// constant in both places keeps the two spellings the same.
    /// </summary>
    const string Corn = "corn cob", Potato = "brown potato", Sorry = "sorry onion", Legs = "legs in the pot", Steamy = "steamy glasses", SnowHouse = "snow house";

    /// <summary>
    /// The runtime calls this once, before other code of the module runs, so no scene has to ask
    /// for it. For that it must stay static, without parameters or result, and be internal or
    /// public.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintVegetables()
    {
        Sprite.Paint(Corn, 768, canvas =>
        {
            // The shapes are laid out on a 512 square, and 512 * 1.5 fills the 768 canvas.
            canvas.Scale(1.5f);
            canvas.RotateDegrees(14, 256, 300);
            // These leaves go first, so the corn lies over them; the leaves painted after the loop
            // cover its lower end.
            Drawn.Fill(canvas, "M 176 420 Q 60 330 40 150 Q 130 190 200 300 Z M 336 420 Q 452 330 472 150 Q 382 190 312 300 Z", "#8BD45A", "#3E9A3C");
            for (var row = 0; row < 17; row++)
            {
                var y = 36 + row * 23f;
                // Half the cob's width at this height, taken from an ellipse round y 270: about 47
                // in row 0, where y is 36, and 104 near row 10. Past y 532 the root would be of a
                // negative number and give NaN, so at most 22 rows fit with this spacing.
                var half = 104 * MathF.Sqrt(1 - MathF.Pow((y - 270) / 262, 2));
                // The middle ones lie before those at the sides.
                foreach (var column in Enumerable.Range(-4, 9).Select(i => i + row % 2 * .5f).Where(i => MathF.Abs(i) < 3.8f).OrderByDescending(MathF.Abs))
                    Ball(canvas, 256 + half * MathF.Sin(column * .4f), y, 8 + half * .19f * MathF.Cos(column * .4f), 16, "#FFF08A", "#FFC928", "#E08A00");
            }
            Drawn.Fill(canvas, "M 256 486 Q 120 470 100 270 Q 190 330 250 486 Z M 256 486 Q 392 470 412 270 Q 322 330 262 486 Z", "#A5E36C", "#4FAE46");
            Drawn.Fill(canvas, "M 256 492 Q 176 430 256 300 Q 336 430 256 492 Z", "#B7EC7E", "#5CB94C");
            Drawn.Line(canvas, "M 256 340 V 470 M 132 320 Q 190 380 236 470 M 380 320 Q 322 380 276 470", "#3E9A3C70", 5);
        });
        Sprite.Paint(Potato, 512, PaintPotato);
        Sprite.Paint(Sorry, 512, () => Group("", 0, 0, 500, 500,
            Pic(Onion, 0, 0, 480),
            Scenic.Oval(-60, -30, 34, 50, Color.Ink),
            Scenic.Oval(60, -30, 34, 50, Color.Ink),
            Scenic.Stroke("M -34 104 Q 0 70 34 104", 13, Color.Ink),
            Scenic.Oval(84, -84, 26, 40, "#8CCBFF", "#58A8F0")));
        // Its front hides his head and his jumper.
        Sprite.Paint(Legs, 1024, canvas =>
        {
            canvas.Scale(1.2f, 1.2f, 512, 1024);
            Drawn.Put(canvas, ThePot, 212, 424, 600);
            // The pot is already painted, and the bear shows only inside this outline, which ends
            // in a curve along the rim. So the front of the pot stays free though he is painted
            // later.
            Drawn.Within(canvas, "M 0 250 H 1024 V 604 H 712 A 200 54 0 0 1 312 604 H 0 Z", () =>
            {
                // Turns the bear upside down but not the outline, which was set before. His point
                // 512, 420 lands at 512, 604, level with the rim.
                canvas.RotateDegrees(180, 512, 512);
                Drawn.PutAround(canvas, Doing("bear", Pose.Jump), 512, 420, 960);
            });
        });
        Sprite.Paint(Steamy, 512, canvas =>
        {
            foreach (var x in new[] { 128, 384 }) Ball(canvas, x, 256, 104, 104, "#FFFFFFF5", "#F1F5FFE8", "#C9D6EEDD");
            Drawn.Put(canvas, "round glasses", 0, 0, 512);
        });
        Sprite.Paint(SnowHouse, 768, canvas =>
        {
            const string dome = "M 30 640 V 430 A 330 330 0 0 1 690 430 V 640 Z";
            Drawn.Fill(canvas, dome, "#FFFFFF", "#C3DDF6");
            // The lines between the blocks run past the house on both sides, and the dome's
            // outline cuts them off.
            Drawn.Within(canvas, dome, () => Drawn.Line(canvas, "M 0 210 Q 360 260 768 210 M 0 330 Q 360 390 768 330 M 0 460 Q 360 520 768 460 M 240 230 V 100 M 470 230 V 100 M 140 350 V 220 M 360 370 V 240 M 590 350 V 220 M 90 480 V 350 M 640 480 V 350 M 60 640 V 480", "#9CC3EA", 9));
            Drawn.Fill(canvas, "M 190 652 V 500 A 170 170 0 0 1 530 500 V 652 Z", "#FFFFFF", "#B4D3F2");
            // Lies over the lighter arch with the same middle, x 360, and so leaves a frame 55
            // wide at each side.
            Drawn.Fill(canvas, "M 245 652 V 510 A 115 115 0 0 1 475 510 V 652 Z", "#3E6CA8", "#1D3A66");
        });
    }

    static void PaintPotato(SKCanvas canvas)
    {
        using var skin = SKPath.ParseSvgPathData("M 56 318 C 20 210 90 130 190 120 C 260 112 300 70 380 96 C 480 130 510 250 456 340 C 410 420 320 404 250 426 C 160 450 82 410 56 318 Z");
        // Has to come before the painting: the ball below is larger than the potato, and this cuts
        // it, the spots and the marks to the skin.
        canvas.ClipPath(skin, antialias: true);
        Ball(canvas, 256, 256, 310, 280, "#E9BE7C", "#C48D4C", "#8A5A2C");
        foreach (var (x, y, size) in new[] { (150, 240, 8), (250, 170, 6), (310, 250, 9), (420, 190, 7), (220, 350, 8), (370, 350, 6), (110, 330, 6), (390, 270, 5), (330, 140, 6) })
            Ball(canvas, x, y, size, size * .8f, "#8A5A2C", "#8A5A2C", "#8A5A2C");
        Drawn.Line(canvas, "M 160 190 q 22 20 46 2 M 340 200 q 20 20 44 4 M 250 310 q 22 20 48 2 M 400 310 q 16 14 34 0", "#7A4A22", 10);
    }

    /// <summary>
    /// Here wide and tall are radii, not full sizes. The light sits up and to the left, and for a
    /// round ball the dark colour is reached just at the far edge: with radius 104 the light is 52
    /// from the middle, and 52 + 104 is the 156 of the gradient. Three equal colours give a flat
    /// spot.
    /// </summary>
    static void Ball(SKCanvas canvas, float x, float y, float wide, float tall, Color light, Color middle, Color dark)
    {
        using var paint = new SKPaint
        {
            IsAntialias = true,
            Shader = SKShader.CreateRadialGradient(new(x - wide * .3f, y - tall * .4f), MathF.Max(wide, tall) * 1.5f, [light, middle, dark], [0, .5f, 1], SKShaderTileMode.Clamp),
        };
        canvas.DrawOval(x, y, wide, tall, paint);
    }
}
