/*
 * Draws the pictures of the hat story by code: jars of jam, an insect, hats and a soft light.
 * Paint runs once when the module loads and registers each picture under the name by which scenes
 * ask for it. Insect, UpsideDown and Jar do the drawing on canvases of 512, where y grows
 * downwards. Jar and UpsideDown each give a whole picture and a front part in the same
 * coordinates, so that a figure laid between the two seems to sit inside.
 */
namespace Kestova.Camps;

public sealed partial class C2_L04
{
    [ModuleInitializer]
    internal static void Paint()
    {
        // An open jar. What falls into it lies between the two pictures.
        Sprite.Paint("jam", 512, canvas => Jar(canvas, "🍓", "#F04A72"));
        Sprite.Paint("jam before the hat", 512, canvas => Jar(canvas, "🍓", "#F04A72", isWhole: false));
        // Each round of foreach has its own fruit and color, so every painter keeps the pair it
        // was made with.
        foreach (var (fruit, color) in new[] { ("🍊", "#FF9B3D"), ("🫐", "#6F7BE8") }) Sprite.Paint($"jam {fruit}", 512, canvas => Jar(canvas, fruit, color));
        // The painter draws nothing, so a picture of this name adds no marks where it is worn or
        // placed.
        Sprite.Paint(NoCrown, 8, _ => { });
        Sprite.Paint("little insect", 512, canvas => Insect(canvas, isAwake: true));
        Sprite.Paint("sleeping insect", 512, canvas => Insect(canvas, isAwake: false));
        // Who is in the hat lies between its two pictures, too.
        Sprite.Paint("hat upside down", 512, canvas => UpsideDown(canvas, isWhole: true));
        Sprite.Paint("warm light", 256, canvas =>
        {
            // Alpha falls from 190 in the middle to 70 at 45 percent of the radius and 0 at its
            // end. Clamp carries that last, clear colour into the corners, so the square's edges
            // don't show.
            using var light = new SKPaint { Shader = SKShader.CreateRadialGradient(new(128, 128), 128, [new(255, 206, 110, 190), new(255, 190, 90, 70), new(255, 180, 80, 0)], [0, .45f, 1], SKShaderTileMode.Clamp) };
            canvas.DrawRect(0, 0, 256, 256, light);
        });
        // The roof of the snowy cottage, to lay over the open one.
        Sprite.Paint("snowy roof", 640, canvas =>
        {
            // The clip must come before the painting: only the top 330 of the cottage's 640 rows
            // get through.
            canvas.ClipRect(SKRect.Create(0, 0, 640, 330));
            ((Sprite)"scenery/cottage snow").Paint(canvas, SKRect.Create(40, 0, 560, 640));
        });
        Sprite.Paint("hat full of jam", 512, canvas =>
        {
            Drawn.Put(canvas, TheHat, 0, 0, 512);
            // Painted after the hat, so that the jam runs down over it in tongues of unequal
            // length.
            Drawn.Fill(canvas, "M 104 130 Q 96 52 160 50 Q 256 26 352 50 Q 416 52 410 130 V 236 Q 408 268 386 266 Q 364 264 364 232 V 186 Q 362 158 340 160 Q 318 162 318 196 V 318 Q 316 350 292 350 Q 268 350 268 318 V 212 Q 266 182 244 182 Q 222 184 222 212 V 246 Q 220 276 198 276 Q 174 276 174 244 V 178 Q 172 154 152 156 Q 134 160 134 190 Q 132 214 118 212 Q 104 208 104 180 Z", "#FF6F93", "#D9254F");
            Drawn.Line(canvas, "M 150 88 Q 200 68 262 68", "#FFFFFFA0", 15);
            Drawn.Line(canvas, "M 290 220 V 306", "#FFFFFF70", 11);
        });
        Sprite.Paint("hat before the king", 512, canvas => UpsideDown(canvas, isWhole: false));
        for (var i = 0; i < 5; i++)
        {
            var color = Strong[i];
            // Brings each channel from 0..255 to 0..3.2: 255 becomes 3.2, and 80 becomes 1.
            Coats.Dye($"tall hat {i}", "🎩", new Vector3(color.R, color.G, color.B) / 255 * 3.2f, .12f);
        }
    }

    static void Insect(SKCanvas canvas, bool isAwake)
    {
        // A circle made of two half arcs, because an SVG arc that ends where it starts draws
        // nothing. Ball(256, 322, 168) runs from x = 88 to 424 and back.
        static string Ball(float x, float y, float radius) => $"M {x - radius} {y} a {radius} {radius} 0 1 1 {radius * 2} 0 a {radius} {radius} 0 1 1 {-radius * 2} 0 Z";
        foreach (var side in new[] { -1, 1 })
        {
            // Legs and feelers start inside the outline of body and head, which are filled later
            // and cover the ends.
            foreach (var y in new[] { 290, 355, 420 }) Drawn.Line(canvas, $"M {256 + side * 120} {y} q {side * 50} -10 {side * 78} 26", "#4A3B57", 22);
            Drawn.Line(canvas, $"M {256 + side * 44} 110 Q {256 + side * 56} 50 {256 + side * 100} 44", "#4A3B57", 13);
            Drawn.Fill(canvas, Ball(256 + side * 106, 46, 20), "#FF8FA3", "#E83360");
        }
        Drawn.Fill(canvas, Ball(256, 322, 168), "#FF6A5E", "#D9213F");
        Drawn.Line(canvas, "M 256 250 V 484", "#8E1430", 9);
        foreach (var side in new[] { -1, 1 })
            foreach (var (x, y, radius) in new[] { (104, 300, 27), (62, 374, 30), (120, 392, 20), (52, 446, 18) })
                Drawn.Fill(canvas, Ball(256 + side * x, y, radius), "#4A3B57", "#2E2440");
        Drawn.Fill(canvas, "M 134 190 C 134 60 378 60 378 190 C 378 300 134 300 134 190 Z", "#5C4B6E", "#372B48");
        foreach (var side in new[] { -1, 1 })
        {
            var eye = 256 + side * 50;
            if (isAwake)
            {
                Drawn.Fill(canvas, Ball(eye, 176, 36), "#FFFFFF", "#EEF3FF");
                // The pupil moves 6 towards the middle on either side: 212 in the eye at 206, and
                // 300 in the eye at 306.
                Drawn.Fill(canvas, Ball(eye - side * 6, 180, 20), "#2B2140", "#1B1429");
                Drawn.Fill(canvas, Ball(eye - side * 6 + 7, 172, 7), "#FFFFFF", "#FFFFFF");
            }
            else Drawn.Line(canvas, $"M {eye - 28} 176 q 28 26 56 0", "#FFFFFF", 10);
            Drawn.Fill(canvas, Ball(256 + side * 84, 220, 17), "#FF8FA3", "#F2708C");
        }
        Drawn.Line(canvas, "M 228 222 Q 256 250 284 222", "#FFFFFF", 10);
    }

    static void UpsideDown(SKCanvas canvas, bool isWhole)
    {
        using var opening = SKPath.ParseSvgPathData("M 104 136 A 152 50 0 0 0 408 136 A 152 50 0 0 0 104 136 Z");
        // The opening reaches from y = 86 to 186, but the body begins at 150 and would cover its
        // lower part. Cutting it out of all that follows lets the figure behind show through.
        if (!isWhole) canvas.ClipPath(opening, SKClipOperation.Difference, antialias: true);
        Drawn.Fill(canvas, "M 116 150 H 396 L 376 440 Q 256 500 136 440 Z", "#55496B", "#2B2338");
        Drawn.Fill(canvas, "M 117 170 H 395 L 390 262 Q 256 310 122 262 Z", "#F2547A", "#C4304F");
        // The whole brim is a full ellipse. The front part returns along the lower edge of the
        // opening instead, which leaves out the far half.
        Drawn.Fill(canvas, $"M 16 140 A 240 84 0 0 0 496 140 {(isWhole ? "A 240 84 0 0 0 16 140" : "L 408 136 A 152 50 0 0 1 104 136")} Z", "#6B5D85", "#43385A");
        if (isWhole) Drawn.Fill(canvas, "M 104 136 A 152 50 0 0 0 408 136 A 152 50 0 0 0 104 136 Z", "#120C1C", "#2E2440");
    }

    // Of glass, and so full that it runs over.
    static void Jar(SKCanvas canvas, Sprite fruit, Color color, bool isWhole = true)
    {
        // The far rim and the surface of the jam belong behind whatever falls in, so the front
        // picture goes without them.
        if (isWhole)
        {
            Drawn.Fill(canvas, "M 106 96 A 150 40 0 0 1 406 96 A 150 40 0 0 1 106 96 Z", "#DDF1FA", "#F4FBFF");
            Drawn.Fill(canvas, "M 122 106 A 134 30 0 0 1 390 106 A 134 30 0 0 1 122 106 Z", color.Lighter(.3f), color);
            Drawn.Line(canvas, "M 106 96 A 150 40 0 0 1 406 96", "#C9E6F5", 16);
        }
        Drawn.Fill(canvas, "M 106 96 A 150 40 0 0 0 406 96 Q 412 128 440 150 V 440 Q 440 492 388 492 H 124 Q 72 492 72 440 V 150 Q 100 128 106 96 Z", "#E4F5FD", "#B5DBEE");
        Drawn.Fill(canvas, "M 122 112 A 134 32 0 0 0 390 112 Q 396 142 422 162 V 432 Q 422 470 380 470 H 132 Q 90 470 90 432 V 162 Q 116 142 122 112 Z", color, color.Darker(.28f));
        // A line of length 1 drawn 34 to 54 wide makes a blot, a darker piece in the jam.
        foreach (var (x, y, size) in new[] { (128, 228, 44), (392, 300, 50), (130, 420, 54), (386, 428, 40), (196, 190, 34) })
            Drawn.Line(canvas, $"M {x} {y} h 1", color.Darker(.3f) with { A = 120 }, size);
        Drawn.Fill(canvas, "M 256 236 A 94 94 0 0 1 256 424 A 94 94 0 0 1 256 236 Z", "#FFFDF4", "#FFEFD2");
        // Centred on the label at (256, 330). Half the diagonal of 132 is about 93, so the fruit
        // just fits in the circle of radius 94.
        fruit.Paint(canvas, SKRect.Create(190, 264, 132, 132));
        Drawn.Line(canvas, "M 106 96 A 150 40 0 0 0 406 96", "#E9F8FF", 22);
        Drawn.Fill(canvas,
            "M 286 122 Q 350 118 398 94 Q 412 108 404 140 V 196 Q 402 216 386 216 Q 370 214 370 196 V 166 Q 362 150 350 166 V 242 Q 348 264 330 264 Q 312 262 312 242 V 170 Q 306 152 290 152 Q 276 138 286 122 Z",
            color.Lighter(.16f), color.Darker(.06f));
        Drawn.Line(canvas, "M 326 186 V 232", "#FFFFFFA0", 9);
        Drawn.Line(canvas, "M 108 186 V 400", "#FFFFFFB0", 20);
        Drawn.Line(canvas, "M 108 434 V 438", "#FFFFFFB0", 20);
        Drawn.Line(canvas, "M 410 250 V 420", "#FFFFFF60", 10);
    }
}
