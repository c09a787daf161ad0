/*
 * Draws a clown from ovals and path outlines, and gives the results to Sprite.Paint under names.
 * Two tables, head and clothes, hold a name, a box and a drawing routine for each piece, with
 * coordinates on a sheet 512 wide. Paint goes through both and makes a full sheet and a close-up
 * of each piece, then adds the small head, the bare body and a dashed frame. Because the sheets
 * share one set of coordinates, they fit when laid over each other, so moving a piece means
 * changing both its routine and its box.
 */
using System.Runtime.CompilerServices;
using SkiaSharp;
using static Kestova.Engine.Make;
using static Kestova.Lessons.Kit;

namespace Kestova.Lessons;

/// <summary>
/// A clown in pieces. "clown's nose" is a whole sheet with nothing but the nose, so that sheets over each other make a clown; "piece: nose" is the nose alone, as large as it can be.
/// "clown's head" has all of the head.
/// </summary>
public static class Clown
{
    // Where each piece is on its sheet of 512.
    static readonly (string Name, SKRect Box, Action<SKCanvas> Draw)[] head =
    [
        ("face", new(86, 100, 426, 470), c => Drawn.Fill(c, "M 256 106 Q 420 106 420 290 Q 420 464 256 464 Q 92 464 92 290 Q 92 106 256 106 Z", "#FFE9D6", "#F7C8A8")),
        ("eyes", new(146, 160, 366, 300), c =>
        {
            // The two eyes stand 60 to each side of the middle, 256.
            foreach (var x in new[] { 196f, 316 })
            {
                Ball(c, x, 236, 44, 58, "#FFFFFF", "#DDE6F2");
                // Both pupils move 8 inwards, to 204 and 308.
                Ball(c, x + (x < 256 ? 8 : -8), 246, 20, 28, "#4A5B8C", "#1F2A4A");
                // The glints are not mirrored: at 198 and 302 each is 6 left of its pupil, so that
                // the light comes from one side.
                Ball(c, x + (x < 256 ? 2 : -14), 236, 7, 9, Color.White, Color.White);
            }
        }),
        ("nose", new(206, 262, 306, 362), c =>
        {
            Ball(c, 256, 312, 44, 44, "#FF7A7A", "#D92F3F");
            // Two equal colours make the gradient flat, which leaves a plain, half-clear shine.
            Ball(c, 242, 296, 11, 9, Color.White.Fade(.7f), Color.White.Fade(.7f));
        }),
        ("mouth", new(150, 348, 362, 452), c =>
        {
            Drawn.Fill(c, "M 156 366 Q 256 420 356 366 Q 350 446 256 446 Q 162 446 156 366 Z", "#F2505E", "#C62B45");
            // The teeth have to follow the lips, since they lie on them.
            Drawn.Fill(c, "M 190 392 Q 256 420 322 392 Q 306 414 256 416 Q 206 414 190 392 Z", "#FFFFFF", "#EDF2F8");
        }),
        ("ears", new(34, 210, 478, 350), c =>
        {
            foreach (var side in new[] { -1, 1 })
            {
                // The middles are at 78 and 434, so each ear overlaps the edge of the face, which
                // is painted earlier.
                Ball(c, 256 + side * 178, 284, 38, 54, "#FFDCC2", "#F0B593");
                Ball(c, 256 + side * 184, 284, 18, 30, "#F0A98A", "#E3937A");
            }
        }),
        ("hair", new(16, 20, 496, 270), c =>
        {
            // Seven locks on the left return on the right at 512 - x, such as 60 and 452, and two
            // stand in the middle. The size is a radius.
            foreach (var (x, y, size) in new[]
            {
                (60f, 214f, 46f), (42, 158, 44), (76, 108, 50), (122, 148, 40), (130, 76, 50), (190, 52, 46), (186, 108, 38), (256, 42, 48), (256, 98, 36),
                (452, 214, 46), (470, 158, 44), (436, 108, 50), (390, 148, 40), (382, 76, 50), (322, 52, 46), (326, 108, 38),
            })
            {
                Ball(c, x, y, size, size, "#FF9A3D", "#E0522A");
                // A curl takes the long way round its circle, clockwise from the left to below the
                // middle. For a size of 50 it starts 22.5 to the left, has a radius of 21 and ends
                // 20 below. Invariant keeps the decimal point that path data needs.
                Drawn.Line(c, FormattableString.Invariant($"M {x - size * .45f} {y} A {size * .42f} {size * .42f} 0 1 1 {x} {y + size * .4f}"), "#FFC27A", 6);
            }
        }),
        ("moustache", new(156, 330, 356, 394), c => Drawn.Fill(c, "M 256 350 Q 216 328 186 352 Q 172 362 152 350 Q 162 392 206 390 Q 240 388 256 368 Q 272 388 306 390 Q 350 392 360 350 Q 340 362 326 352 Q 296 328 256 350 Z", "#4A3B52", "#241A2E")),
    ];

    // The whole figure: its head is smaller, and ends at 214.
    static readonly (string Name, SKRect Box, Action<SKCanvas> Draw)[] clothes =
    [
        ("shirt", new(112, 206, 400, 366), c =>
        {
            Drawn.Fill(c, "M 206 212 H 306 Q 330 214 352 236 L 398 290 L 362 322 L 330 290 V 362 H 182 V 290 L 150 322 L 114 290 L 160 236 Q 182 214 206 212 Z", "#FFE066", "#F7B42C");
            foreach (var (x, y) in new[] { (214f, 258f), (298, 268), (226, 326), (286, 336), (160, 282), (352, 282) }) Ball(c, x, y, 12, 12, "#FF7FA8", "#E8558A");
        }),
        ("trousers", new(172, 346, 340, 474), c =>
        {
            Drawn.Fill(c, "M 180 350 H 332 L 340 466 H 270 L 256 398 L 242 466 H 172 Z", "#6FB8FF", "#2F7FD6");
            foreach (var x in new[] { 196, 226, 286, 316 }) Drawn.Line(c, $"M {x} 360 V 456", "#D6ECFF", 7);
        }),
        ("red shoe", new(108, 452, 248, 508), c => Shoe(c, -1, "#FF7A7A", "#D92F3F")),
        ("green shoe", new(264, 452, 404, 508), c => Shoe(c, 1, "#8FE08A", "#3FA65C")),
        ("bow tie", new(196, 196, 316, 256), c =>
        {
            Drawn.Fill(c, "M 256 226 L 200 198 V 254 Z M 256 226 L 312 198 V 254 Z", "#C39BFF", "#7D55E0");
            // The knot comes last and covers the tips where the two wings meet.
            Ball(c, 256, 226, 13, 13, "#A67BF5", "#6A42CC");
        }),
        ("hat", new(212, 0, 300, 62), c =>
        {
            Drawn.Fill(c, "M 230 4 H 282 L 286 48 H 226 Z", "#5CCB72", "#2F9A55");
            Drawn.Line(c, "M 218 50 H 294", "#2F9A55", 14);
            Drawn.Line(c, "M 230 34 H 282", "#FFC93C", 9);
        }),
        ("balloon", new(390, 60, 500, 300), c =>
        {
            Drawn.Line(c, "M 444 186 Q 470 240 404 292", "#8FA0BC", 5);
            Ball(c, 444, 122, 50, 62, "#FF8FB8", "#E0457E");
            Ball(c, 426, 96, 11, 15, Color.White.Fade(.7f), Color.White.Fade(.7f));
        }),
    ];

    /// <summary>
    /// The runtime calls this once, before other code of the module is used, so nobody has to call
    /// it. It must stay static and without parameters.
    /// </summary>
    [ModuleInitializer]
    public static void Paint()
    {
        foreach (var (name, box, draw) in head.Concat(clothes))
        {
            Sprite.Paint($"clown's {name}", 1024, canvas =>
            {
                // The pieces are drawn in units of 512, so a sheet of 1024 needs them doubled.
                canvas.Scale(2);
                draw(canvas);
            });
            Sprite.Paint($"piece: {name}", 256, canvas =>
            {
                // The longer side of the box fills 248 of 256, which leaves 4 at each end. The
                // nose, 100 by 100, grows 2.48 times.
                var scale = 248 / Math.Max(box.Width, box.Height);
                // Read these steps from the last to the first: the middle of the box goes to zero,
                // is scaled there, and then goes to the middle of the picture. In another order
                // the piece would land off centre.
                canvas.Translate(128, 128);
                canvas.Scale(scale);
                canvas.Translate(-box.MidX, -box.MidY);
                draw(canvas);
            });
        }
        // Where the paper belongs.
        Sprite.Paint("place for paper", 512, canvas =>
        {
            // Each turn adds one dash to each of the four sides: 22 long, with 18 between them,
            // from 24 to 486.
            for (var i = 0; i < 12; i++) Drawn.Line(canvas, $"M {24 + i * 40} 10 H {46 + i * 40} M {24 + i * 40} 502 H {46 + i * 40} M 10 {24 + i * 40} V {46 + i * 40} M 502 {24 + i * 40} V {46 + i * 40}", "#F6FAF4", 8);
        });
        Sprite.Paint("clown's head", 1024, canvas =>
        {
            canvas.Scale(2);
            Head(canvas);
        });
        Sprite.Paint("clown's body", 1024, canvas =>
        {
            canvas.Scale(2);
            Body(canvas);
        });
    }

    // As it sits on the body.
    static void Head(SKCanvas canvas)
    {
        canvas.Save();
        // What is at 256 stays at 256 after scaling by .39, and the chin at 464 comes down to
        // about 207, where the shirt begins.
        canvas.Translate(256 - 256 * .39f, 26);
        canvas.Scale(.39f);
        // The order of the table is the order of painting: hair goes over face and ears, and the
        // moustache over nose and mouth.
        foreach (var piece in head) piece.Draw(canvas);
        canvas.Restore();
    }

    static void Body(SKCanvas canvas)
    {
        // Arms and legs come first, so that the trunk hides where they begin.
        Drawn.Line(canvas, "M 200 240 L 130 300 M 312 240 L 392 300", "#F7C8A8", 30);
        Drawn.Line(canvas, "M 222 350 V 478 M 290 350 V 478", "#F7C8A8", 32);
        Drawn.Fill(canvas, "M 206 206 H 306 Q 326 210 324 260 L 318 372 H 194 L 188 260 Q 186 210 206 206 Z", "#FFE9D6", "#F7C8A8");
    }

    /// <summary>
    /// The outline is that of the right shoe, measured from the middle. A side of -1 mirrors it, so
    /// that its heel at 12 lies at 244 instead of 268.
    /// </summary>
    static void Shoe(SKCanvas canvas, int side, Color top, Color bottom)
    {
        canvas.Save();
        canvas.Translate(256, 0);
        canvas.Scale(side, 1);
        Drawn.Fill(canvas, "M 12 458 H 66 Q 76 470 104 470 Q 146 474 146 504 H 12 Q 6 480 12 458 Z", top, bottom);
        Drawn.Line(canvas, "M 44 468 H 62 M 50 480 H 70", Color.White, 6);
        canvas.Restore();
    }

    /// <summary>
    /// Width and height are radii, as DrawOval takes them: the nose with 44 is 88 across.
    /// </summary>
    static void Ball(SKCanvas canvas, float x, float y, float width, float height, Color top, Color bottom)
    {
        // The light sits up and to the left of the middle, and the gradient reaches 1.5 heights
        // from there. For the nose that is a centre near (247, 297) and a radius of 66.
        using var paint = new SKPaint { IsAntialias = true, Shader = SKShader.CreateRadialGradient(new(x - width * .2f, y - height * .35f), height * 1.5f, [top, bottom], SKShaderTileMode.Clamp) };
        canvas.DrawOval(x, y, width, height, paint);
    }
}
