/*
 * Paints the eight planets and some other round things as named pictures with faces, each on a
 * canvas of 600. PaintPlanets runs at module load and registers them; Ball and Ringed add the
 * body, its marks and a ring, and Face comes last on every one. Saturn in her dress is built on
 * the finished Saturn picture and repeats the front of her ring.
 */
namespace Kestova.Camps;

// Eight planets with faces: each has a mood of its own.
public sealed partial class C10_L13
{
    /// <summary>
    /// These are the names the pictures are registered under, and Saturn's is also used to draw
    /// Dressed.
    /// </summary>
    const string Mercury = "Mercury", Venus = "Venus", Earth = "Earth", Mars = "Mars", Jupiter = "Jupiter", Saturn = "Saturn", Uranus = "Uranus", Neptune = "Neptune", Dressed = "Saturn in her dress", Sun = "sun with a face";

    // Eyes and mouths as they lie on a picture of 600.
    const string Open = "M 215 282 v 30 M 385 282 v 30", Shut = "M 178 300 q 36 34 72 0 M 350 300 q 36 34 72 0", Proud = "M 178 312 q 36 -40 72 0 M 350 312 q 36 -40 72 0",
        Laughs = "M 232 362 Q 300 386 368 362 Q 360 446 300 446 Q 240 446 232 362 Z", Shouts = "M 206 350 Q 300 330 394 350 Q 400 490 300 490 Q 200 490 206 350 Z", Yawns = "M 272 384 a 28 34 0 1 0 56 0 a 28 34 0 1 0 -56 0 Z",
        Smiles = "M 256 376 q 44 38 88 0", Shivers = "M 236 396 q 16 -24 32 0 t 32 0 t 32 0 t 32 0";

    [ModuleInitializer]
    internal static void PaintPlanets()
    {
        // A stroke only .1 long leaves a dot as wide as the stroke, here craters of 84, 60 and 74.
        Ball(Mercury, "#E6E9F0", "#858EA2", Open, Laughs, ("M 150 170 v .1 M 470 210 v .1", "#A9B0C0", 84), ("M 330 110 v .1 M 120 420 v .1", "#9BA3B5", 60), ("M 440 470 v .1 M 250 520 v .1", "#8E97AA", 74));
        Ball(Venus, "#FFE391", "#D98F2B", Shut, Yawns, ("M 0 150 Q 150 90 300 150 T 600 130", "#FFF6D8", 54), ("M 0 232 Q 180 190 330 236 T 600 214", "#F6CE72", 30), ("M 0 520 Q 160 450 320 510 T 600 480", "#FFEFC0", 62));
        Sprite.Paint(Earth, 600, canvas =>
        {
            Drawn.Put(canvas, "🌍", 0, 0, 600);
            Face(canvas, Open, Laughs);
        });
        Ball(Mars, "#FF9A6B", "#C03A28", Open, Smiles, ("M 220 22 Q 300 60 380 22", "#FFF1E8", 60), ("M 40 190 Q 140 160 230 196 M 400 170 Q 480 140 560 190", "#E4633F", 44), ("M 90 470 Q 200 520 330 500 M 420 480 h 60", "#B5392A", 44));
        // Marks are laid down in the order given, so the small light spot has to follow the red
        // one it lies on.
        Ball(Jupiter, "#FFE0B6", "#DE9254", Open, Shouts, ("M 0 96 H 600 M 0 560 H 600", "#D9813F", 50), ("M 0 178 H 600", "#FFF3E0", 48), ("M 0 236 H 600", "#E9A469", 34),
            ("M 0 520 H 600", "#FFF3E0", 40), ("M 452 448 h 50", "#E8452F", 78), ("M 460 448 h 34", "#FF7A5C", 40));
        // At .68 the ball's radius of 290 shrinks to about 197, and the ring, reaching 260, sticks
        // out some 63 on each side.
        Ringed(Saturn, "#FFD08A", "#D9803C", .68f, "#F7C64B", 70, -18, Proud, Smiles, ("M 0 150 H 600", "#FFE6B8", 44), ("M 0 220 H 600 M 0 520 H 600", "#EFA860", 34));
        // Who has a face needn't be a planet.
        foreach (var (name, picture, eyes, mouth) in new[]
        {
            (Sun, "☀️", Open, Smiles), ("moon with a face", "🌕", Shut, Yawns), ("star with a face", "⭐", Open, Smiles), ("ball with a face", "⚽", Open, Laughs),
            ("orange with a face", "🍊", Proud, Smiles), ("button with a face", "yellow button", Open, Laughs), ("biscuit with a face", "🍪", Open, Shouts),
        })
        {
            // Each turn of the loop has its own name, picture, eyes and mouth, so a lambda that
            // runs later still paints the right face.
            Sprite.Paint(name, 600, canvas =>
            {
                Drawn.Put(canvas, picture, 0, 0, 600);
                Face(canvas, eyes, mouth);
            });
        }

        // Her ring is the belt.
        Sprite.Paint(Dressed, 600, canvas =>
        {
            // Shrinking towards a point near the top makes room below: the hem at 716 lands at
            // about 585, inside the picture.
            canvas.Scale(.8f, .8f, 300, 60);
            Drawn.Put(canvas, Saturn, 0, 0, 600);
            Drawn.Fill(canvas, "M 112 400 Q 320 400 486 280 Q 540 470 640 640 Q 590 690 530 650 Q 470 710 400 664 Q 330 716 260 668 Q 190 710 130 654 Q 70 690 10 640 Q 90 520 112 400 Z", "#FF8FC0", "#D93C86");
            // Invariant keeps a point in the numbers whatever the system's language, as a comma
            // would spoil the path.
            foreach (var (x, y) in new[] { (190f, 500f), (320, 470), (440, 420), (130, 600), (260, 590), (400, 560), (520, 560) }) Drawn.Line(canvas, FormattableString.Invariant($"M {x} {y} v .1"), Color.White, 34);
            // The dress has covered the front of the ring, so it is drawn again. Colour, width and
            // turn must be those of Saturn above, or the belt won't meet the rest.
            HalfRing(canvas, InFront, "#F7C64B", 70, -18);
        });
        // Turned by 82, the ring stands almost upright.
        Ringed(Uranus, "#CFF5FC", "#55AECE", .74f, "#9CCBE6", 26, 82, Shut, Yawns, ("M 60 170 H 420", "#F2FDFF", 40), ("M 200 510 H 560", "#A9E2F0", 40));
        Ball(Neptune, "#6C92FF", "#1A3A9E", Open, Shivers, ("M 110 170 H 350 M 330 214 H 500", "#DCE8FF", 26), ("M 90 480 H 260", "#A9C4FF", 24), ("M 430 470 h 50", "#17338C", 70));
    }

    static void Ball(string name, Color light, Color dark, string eyes, string mouth, params (string Way, Color Colour, float Width)[] marks) =>
        Sprite.Paint(name, 600, canvas => Ball(canvas, light, dark, eyes, mouth, marks));

    /// <summary>
    /// Back half, ball, front half: this order makes the ring go round the planet. Save and Restore
    /// keep the shrinking to the ball alone.
    /// </summary>
    static void Ringed(string name, Color light, Color dark, float size, Color ring, float wide, float turned, string eyes, string mouth, params (string Way, Color Colour, float Width)[] marks) => Sprite.Paint(name, 600, canvas =>
    {
        HalfRing(canvas, "M 40 300 A 260 70 0 0 1 560 300", ring, wide, turned);
        canvas.Save();
        canvas.Scale(size, size, 300, 300);
        Ball(canvas, light, dark, eyes, mouth, marks);
        canvas.Restore();
        HalfRing(canvas, InFront, ring, wide, turned);
    });

    /// <summary>
    /// Has the same ends as the back half, but its sweep of 0 takes it along the bottom.
    /// </summary>
    const string InFront = "M 40 300 A 260 70 0 0 0 560 300";

    /// <summary>
    /// Three strokes on one path give the ring its edges: 70 becomes 70, 56 and 14, with 7 of the
    /// dark one showing on each side.
    /// </summary>
    static void HalfRing(SKCanvas canvas, string way, Color ring, float wide, float turned)
    {
        canvas.Save();
        canvas.RotateDegrees(turned, 300, 300);
        Drawn.Line(canvas, way, ring.Darker(.18f), wide);
        Drawn.Line(canvas, way, ring, wide * .8f);
        Drawn.Line(canvas, way, ring.Lighter(.5f), wide * .2f);
        canvas.Restore();
    }

    static void Ball(SKCanvas canvas, Color light, Color dark, string eyes, string mouth, (string Way, Color Colour, float Width)[] marks)
    {
        // Two half circles, since one arc can't return to its own start. Radius 290 leaves a
        // margin of 10.
        using var round = SKPath.ParseSvgPathData("M 10 300 A 290 290 0 1 1 590 300 A 290 290 0 1 1 10 300 Z");
        canvas.Save();
        // Lets marks run from 0 to 600 and still end at the planet's edge.
        canvas.ClipPath(round, antialias: true);
        using (var body = new SKPaint { Shader = SKShader.CreateRadialGradient(new(210, 170), 470, [light, dark], SKShaderTileMode.Clamp) }) canvas.DrawPaint(body);
        foreach (var (way, colour, width) in marks) Drawn.Line(canvas, way, colour, width);
        // Comes after the marks, so they darken too. Nothing shows up to .62 of 430, about 267
        // from the light.
        using (var shade = new SKPaint { Shader = SKShader.CreateRadialGradient(new(220, 190), 430, [SKColors.Transparent, SKColors.Transparent, SKColors.Black.WithAlpha(80)], [0, .62f, 1], SKShaderTileMode.Clamp) }) canvas.DrawPaint(shade);
        canvas.Restore();
        using (var gleam = new SKPaint { IsAntialias = true, Color = SKColors.White.WithAlpha(110), MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 12) }) canvas.DrawOval(170, 120, 66, 34, gleam);
        Face(canvas, eyes, mouth);
    }

    static void Face(SKCanvas canvas, string eyes, string mouth)
    {
        Color ink = "#2B1B3A";
        Drawn.Line(canvas, "M 140 366 v .1 M 460 366 v .1", "#FF7E9A90", 66);
        Drawn.Line(canvas, eyes, ink, eyes == Open ? 52 : 18);
        if (eyes == Open) Drawn.Line(canvas, "M 224 278 v .1 M 394 278 v .1", Color.White, 20);
        // The last letter decides: a path closed with Z is an open mouth to be filled, any other
        // is just a line. A new mouth must keep to this.
        if (!mouth.EndsWith('Z'))
        {
            Drawn.Line(canvas, mouth, ink, 16);
            return;
        }
        Drawn.Fill(canvas, mouth, "#8E2440", "#B33A4E");
        // The shouting mouth reaches down to 490, so its tongue lies lower, at 456 and not at 424.
        // A yawn has no room for one.
        if (mouth != Yawns) Drawn.Line(canvas, mouth == Shouts ? "M 262 456 h 76" : "M 276 424 h 48", "#FF8FA6", 30);
    }
}
