/*
 * Makes the artist's things for the lesson: small helpers that build nodes for splashes, tins and
 * frames, and PaintTools, which stores pictures under names when the module is loaded. Other
 * members ask for those pictures by name, and some of them build on others, as the framed cat does
 * on the crowned one. Two names, "cut from paper" and "in pencil", take the name of another
 * picture after a slash and redraw that one in their own manner.
 */
namespace Kestova.Camps;

// What an artist has: tins, splashes, golden frames, and drawings that are only lines.
public sealed partial class C3_L11
{
    /// <summary>Paint that has flown somewhere.</summary>
    static Node Splat(Color colour, float x, float y, float size) => Pic("splat", x, y, size).Turned(x * 7 + y * 3).Lit(colour);

    /// <summary>
    /// Two pictures in the same spot. Only the paint is lit with the colour, so the metal stays
    /// grey.
    /// </summary>
    static Node Tin(Color colour, float x, float y, float size) => AsOne(Pic("tin", x, y, size), Pic("paint in the tin", x, y, size).Lit(colour));

    /// <summary>A picture in a golden frame, seen as through a window: what is in it counts from its middle.</summary>
    static Node Golden(float x, float y, float width, float height, params IEnumerable<IPiece?> picture) => Group("golden", x, y, 0, 0,
        Group("inside", 0, 0, width, height, [new Mask { Radius = 10 }, .. picture]),
        Rim(width + 84, height + 84, 16, "#B9781F"),
        Rim(width + 56, height + 56, 30, "#FFD257"),
        Rim(width + 4, height + 4, 8, "#C98A2A"));

    /// <summary>
    /// Only a border round a clear middle, so what lies below still shows. Golden stacks three: for
    /// a picture 560 wide they are 644, 616 and 564 wide.
    /// </summary>
    static Node Rim(float width, float height, float thick, Color colour) =>
        Group("rim", 0, 0, width, height, new Shape { Color = Color.Clear, Border = thick, BorderColor = colour, Radius = 26, Touchable = false });

    [ModuleInitializer]
    internal static void PaintTools()
    {
        Sprite.Paint("splat", 512, canvas =>
        {
            // Round arms of different lengths, and a drop before some of them.
            using var blot = new SKPathBuilder();
            blot.AddCircle(256, 256, 132);
            // Angle, distance from the middle and radius of each circle. Distance plus radius must
            // stay under 256, or the blot is cut off at the edge; the furthest here is 230 + 19 =
            // 249.
            foreach (var (turn, reach, thick) in new[] { (10, 150, 52), (62, 138, 64), (118, 168, 42), (168, 140, 60), (222, 160, 46), (275, 142, 62), (322, 172, 40), (118, 226, 22), (322, 230, 19), (222, 216, 17) })
            {
                // SinCos gives the sine first, so y comes before x.
                var (y, x) = MathF.SinCos(turn * MathF.PI / 180);
                blot.AddCircle(256 + x * reach, 256 + y * reach, thick);
            }
            using var form = blot.Detach();
            using var paint = new SKPaint { IsAntialias = true, Shader = SKShader.CreateLinearGradient(new(0, 60), new(0, 460), [SKColors.White, (Color)"#D9D9E2"], SKShaderTileMode.Clamp) };
            canvas.DrawPath(form, paint);
        });
        Sprite.Paint("tin", 512, canvas =>
        {
            Drawn.Fill(canvas, "M 96 150 V 420 Q 96 480 256 480 Q 416 480 416 420 V 150 Z", "#E9EEF8", "#9DA9C4");
            Drawn.Fill(canvas, "M 130 180 V 455 Q 150 464 178 470 V 180 Z", "#FFFFFF", "#D5DDEE");
            Drawn.Fill(canvas, "M 84 140 A 172 58 0 0 1 428 140 A 172 58 0 0 1 84 140 Z", "#FFFFFF", "#8F9BB8");
        });
        Sprite.Paint("paint in the tin", 512, canvas =>
        {
            Drawn.Fill(canvas, "M 100 140 A 156 46 0 0 1 412 140 A 156 46 0 0 1 100 140 Z", "#D6D6E0", "#FFFFFF");
            Drawn.Fill(canvas, "M 236 178 Q 330 186 404 150 L 410 250 Q 396 280 382 250 V 214 Q 366 196 352 216 V 330 Q 332 366 312 330 V 240 Q 294 218 276 238 V 272 Q 256 300 238 270 Z", "#FFFFFF", "#DCDCE6");
            Drawn.Fill(canvas, "M 96 300 Q 256 360 416 300 V 396 Q 256 456 96 396 Z", "#FFFFFF", "#D2D2DE");
        });
        // Shared by the cheese and the hole in the paper, so that the one fits exactly into the
        // other.
        const string wedge = "M 60 250 Q 60 225 84 214 L 330 92 Q 400 96 440 150 Q 460 180 458 214 V 390 Q 456 414 432 414 H 86 Q 62 414 60 390 Z";
        Sprite.Paint("yellow cheese", 512, canvas =>
        {
            Drawn.Fill(canvas, wedge, "#FFE46B", "#FFB933");
            Drawn.Line(canvas, "M 64 250 H 456", "#E8942A", 9);
            Drawn.Line(canvas, wedge, "#E8942A", 11);
            foreach (var (x, y, size) in new[] { (140f, 330f, 34f), (250, 300, 24), (350, 345, 42), (262, 378, 20), (320, 178, 26) })
            {
                using var hole = new SKPaint { IsAntialias = true, Color = (Color)"#E8942A" };
                canvas.DrawOval(x, y, size, size * .9f, hole);
            }
        });
        Sprite.Paint("paper with a hole", 512, canvas =>
        {
            Drawn.Without(canvas, wedge, () => Drawn.Fill(canvas, "M 12 60 L 500 48 L 504 452 L 8 462 Z", "#FFFFFF", "#E4E8F4"));
            Drawn.Line(canvas, wedge, "#FFC93C", 7);
        });
        Sprite.Paint("artist at work", () => [Artist(110, Pose.Paint, .72f, -270)]);
        Sprite.Paint("white paper", 512, canvas =>
        {
            // The shadow belongs to the whole layer. Given to the fills one by one, it would also
            // fall from the curled corner onto the sheet.
            using var shadow = new SKPaint { ImageFilter = SKImageFilter.CreateDropShadow(0, 8, 10, 10, (Color)"#5A406080") };
            canvas.SaveLayer(shadow);
            Drawn.Fill(canvas, "M 96 40 L 420 56 L 412 390 Q 380 400 340 478 L 84 462 Z", "#FFFFFF", "#E9EDF8");
            Drawn.Fill(canvas, "M 412 390 Q 372 386 330 392 Q 346 430 340 478 Q 372 410 412 390 Z", "#FFFFFF", "#B9C2DA");
            canvas.Restore();
        });
        Sprite.Paint("cut from paper", 512, (canvas, about) =>
        {
            // SrcIn keeps the shape of what is drawn and makes it white. This layer lies inside
            // the shadow's layer and is closed first; the other way round, the shadow would turn
            // white too. "cut from paper/doing/pip/Cheer" comes here with "doing/pip/Cheer" in
            // pieces, which are joined again.
            using var white = new SKPaint { ColorFilter = SKColorFilter.CreateBlendMode(SKColors.White, SKBlendMode.SrcIn) };
            using var shadow = new SKPaint { ImageFilter = SKImageFilter.CreateDropShadow(0, 8, 8, 8, (Color)"#3A305070") };
            canvas.SaveLayer(shadow);
            canvas.SaveLayer(white);
            ((Sprite)string.Join('/', about)).Paint(canvas, new(0, 0, 512, 512));
            canvas.Restore();
            canvas.Restore();
        });
        Sprite.Paint("cat with a crown", () => [Friend("🐈", -20, Pose.Sit, 1.6f, -290, wears: "king's crown").Feels(Feeling.Proud)]);
        Sprite.Paint("cat in a frame", () => [Golden(0, 0, 420, 380, Scenic.Box(0, 0, 440, 400, 0, "#FFD9E6", "#FFB8A8"), Pic("cat with a crown", 0, -10, 400))]);
        // She hasn't finished.
        Sprite.Paint("half a cat", 512, canvas =>
        {
            canvas.ClipRect(new(0, 0, 512, 300));
            ((Sprite)"cat sits").Paint(canvas, new(0, 0, 512, 512));
        });
        // Only its lines: "in pencil/cat sits".
        Sprite.Paint("in pencil", 512, (canvas, about) =>
        {
            const int side = 512;
            using var seen = new SKBitmap(new SKImageInfo(side, side, SKColorType.Rgba8888, SKAlphaType.Premul));
            using (var on = new SKCanvas(seen))
            {
                // On white, the outer edge of a dark figure is a jump in brightness too, and so
                // becomes a line.
                on.Clear(SKColors.White);
                ((Sprite)string.Join('/', about)).Paint(on, new(0, 0, side, side));
            }
            var colours = seen.Pixels;
            // Brightness from 0 for black to 2550 for white, with green counting most.
            int Light(int x, int y) => colours[y * side + x] is var c ? c.Red * 3 + c.Green * 6 + c.Blue : 0;
            var lines = new SKColor[side * side];
            // Two pixels are left out at the sides because the step looks two pixels each way.
            // They stay transparent.
            for (var y = 2; y < side - 2; y++)
                for (var x = 2; x < side - 2; x++)
                {
                    var step = Math.Abs(Light(x + 2, y) - Light(x - 2, y)) + Math.Abs(Light(x, y + 2) - Light(x, y - 2));
                    // A step up to 130 leaves no line, which keeps soft shading out. A step of 330
                    // gives an opacity of 84, and from about 690 it stays at 235. The clamp also
                    // keeps the cast to byte in range.
                    lines[y * side + x] = new(74, 70, 96, (byte)Math.Clamp((step - 130) * .42f, 0, 235));
                }
            using var drawing = new SKBitmap(new SKImageInfo(side, side, SKColorType.Rgba8888, SKAlphaType.Unpremul)) { Pixels = lines };
            canvas.DrawBitmap(drawing, 0, 0, SKSamplingOptions.Default);
        });
    }
}
