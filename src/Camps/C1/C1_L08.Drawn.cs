/*
 * Paints pictures for a washing day with SkiaSharp and registers each under a name, so that scenes
 * can use them like any other sprite. PaintTheWashingDay does the registering, while Splash,
 * Bubble and Around draw the shapes that several pictures share. The small methods at the end wrap
 * the finished pictures, or plain ovals and boxes, in nodes. A picture is found only by its name,
 * so painting and use must go through the same constant or the same naming method.
 */
namespace Kestova.Camps;

// Mud, foam, light, and frames through which one looks.
public sealed partial class C1_L08
{
    /// <summary>
    /// These are keys as much as descriptions: Sprite.Paint stores a picture under the text and Pic
    /// asks for it by the same text. Two equal texts would claim one name.
    /// </summary>
    const string Mud = "splash of mud on a washing day", MudOnTheFront = "mud on somebody's front", Foam = "heap of foam", Glow = "glow of a lamp",
        OutOfTheMachine = "looking out of the washing machine", MachineAtRest = "washing machine at rest", TorchAtRest = "torch without rays",
        EmptyMachine = "washing machine with nothing in it", DryShower = "shower without water";

    internal const string OutOfTheTV = "looking out of the TV";

    /// <summary>
    /// The runtime calls a module initializer by itself before other code of the module is used, so
    /// the names are known before a scene asks for them. For that the method must stay static,
    /// without parameters and without a result.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintTheWashingDay()
    {
        // At size 1 the splash with its drops reaches about 231 from its centre, so in the middle
        // of 512 it just fits.
        Sprite.Paint(Mud, 512, canvas => Splash(canvas, 256, 256, 1));
        Sprite.Paint(MudOnTheFront, 512, canvas =>
        {
            Splash(canvas, 196, 230, .36f);
            Splash(canvas, 318, 330, .3f);
        });
        Sprite.Paint(Foam, 1024, canvas =>
        {
            // The bubbles are scattered by arithmetic, not by chance, so the foam looks the same
            // each time. As 389 and 884 share no factor, no two of the 46 get the same x: they run
            // 70, 459, 848, 353 and so on.
            for (var i = 0; i < 46; i++)
            {
                // They are higher in the middle, and the last ones lie in front.
                var (x, share) = (70 + i * 389 % 884, i / 45f);
                // Half a sine wave over the width: close to 0 at the edges and 1 in the middle,
                // where x is 512.
                var rise = MathF.Sin((x - 40) / 944f * MathF.PI);
                // y grows downwards here, so taking the rise away lifts a bubble. The lift shrinks
                // as share grows: the first bubble lies at about 405, and the last at 660 with no
                // lift at all.
                Bubble(canvas, x, 420 + share * 240 - rise * 150 * (1 - share), 62 + i * 37 % 48);
            }
        });
        // Each pass has its own `cloth`, so a painter keeps the right one even if it runs after
        // the loop.
        foreach (var cloth in clothes) Sprite.Paint(Dirty(cloth.Picture), 1024, canvas =>
        {
            // The cloth gets a layer to itself, so the mud is later measured against the cloth
            // alone and not against what was on the canvas before.
            canvas.SaveLayer();
            Drawn.Put(canvas, cloth.Picture, 0, 0, 1024);
            // SrcATop keeps the mud only where the cloth already has colour, so no splash hangs
            // over its edge.
            using var onIt = new SKPaint { BlendMode = SKBlendMode.SrcATop };
            canvas.SaveLayer(onIt);
            foreach (var (x, y, size) in new[] { (390f, 400f, .6f), (640, 650, .5f), (420, 780, .36f), (650, 330, .3f) }) Splash(canvas, x, y, size);
            // The first Restore lays the mud on the cloth, the second lays the muddy cloth on the
            // canvas. Each answers one SaveLayer.
            canvas.Restore();
            canvas.Restore();
        });
        Sprite.Paint(Glow, 256, canvas =>
        {
            // The gradient reaches its last colour 128 from the centre, at the middle of each
            // side. The corners are farther away, and Clamp gives them that same colour.
            using var light = new SKPaint { Shader = SKShader.CreateRadialGradient(new(128, 128), 128, [(Color)"#FFF0B0C8", (Color)"#FFE08A60", (Color)"#FFD98000"], [0, .45f, 1], SKShaderTileMode.Clamp) };
            canvas.DrawPaint(light);
        });
        Sprite.Paint(TorchAtRest, 512, canvas =>
        {
            // Clipping affects only what is drawn after it, so the three rays must be cut out
            // before the torch is put on.
            foreach (var ray in new SKRect[] { new(0, 190, 123, 250), new(60, 50, 158, 155), new(195, 20, 245, 124) }) canvas.ClipRect(ray, SKClipOperation.Difference);
            Drawn.Put(canvas, "🔦", 0, 0, 512);
        });
        foreach (var (thing, screen) in new[] { (TV, new SKRect(111, 150, 350, 340)), ("💻", new SKRect(80, 46, 435, 305)), (Radio, new SKRect(275, 212, 442, 332)) })
            Sprite.Paint(BlackScreen(thing), 512, canvas =>
            {
                Drawn.Put(canvas, thing, 0, 0, 512);
                using var black = new SKPaint { IsAntialias = true, Color = (Color)"#0C0F1E" };
                canvas.DrawRoundRect(screen, 16, 16, black);
                // Invariant writes numbers with a point. Under a culture with a decimal comma the
                // path could be misread.
                Drawn.Line(canvas, FormattableString.Invariant($"M {screen.Left + 30} {screen.Top + 66} L {screen.Left + 66} {screen.Top + 30}"), "#5A6488", 12);
            });
        Sprite.Paint(DryShower, 512, canvas => Drawn.Torn(canvas, "🚿", "M 0 130 L 382 512 H 0 Z"));
        Sprite.Paint(EmptyMachine, 1024, canvas =>
        {
            Drawn.Put(canvas, "washing-machine", 0, 0, 1024);
            // An SVG arc can't return to its own start, so each disc is two half circles round
            // (512, 603). For radius 244 they run from x 268 to 756 and back. The larger disc
            // comes first and stays visible as a ring 48 wide.
            foreach (var (radius, light, shade) in new (float, Color, Color)[] { (244, "#5B6786", "#8C99B8"), (196, "#39435F", "#56627F") })
                Drawn.Fill(canvas, FormattableString.Invariant($"M {512 - radius} 603 a {radius} {radius} 0 1 0 {2 * radius} 0 a {radius} {radius} 0 1 0 {-2 * radius} 0 Z"), light, shade);
            Drawn.Line(canvas, "M 340 520 Q 372 440 444 408", "#FFFFFFB0", 32);
        });
        Sprite.Paint(MachineAtRest, 1024, RestingMachine);
        Sprite.Paint(OutOfTheTV, 1024, canvas => Around(canvas, new SKRoundRect(new(92, 112, 932, 900), 110, 150), "#4A4F6C", "#23263A"));
        // The radii are half the width and half the height, 344 and 572, so this opening is a full
        // ellipse. It is higher than the canvas, from -60 to 1084, and therefore the frame closes
        // in mainly from the sides and corners.
        Sprite.Paint(OutOfTheMachine, 1024, canvas => Around(canvas, new SKRoundRect(new(168, -60, 856, 1084), 344, 572), "#F4F8FC", "#A9BCD2"));
    }

    /// <summary>
    /// Used when painting, and needed again to ask for the picture, so the wording stands in one
    /// place.
    /// </summary>
    static string BlackScreen(string thing) => $"black screen of {thing}";

    static string Dirty(Sprite cloth) => $"mud on {cloth.Name}";

    /// <summary>
    /// Draws round its own zero point and lets the canvas do the moving and scaling. Save and
    /// Restore keep that from reaching the next splash, which would otherwise be shifted and shrunk
    /// twice.
    /// </summary>
    static void Splash(SKCanvas canvas, float x, float y, float size)
    {
        canvas.Save();
        canvas.Translate(x, y);
        canvas.Scale(size);
        using var form = SKPath.ParseSvgPathData("M -150 -40 Q -170 -150 -60 -140 Q -10 -230 60 -150 Q 170 -170 160 -60 Q 230 10 150 70 Q 150 190 60 150 Q 40 230 -10 160 Q -120 190 -130 90 Q -230 40 -150 -40 Z");
        Clay.Fill(canvas, form, "#9A6A45", "#6B432A", isWood: false);
        Drawn.Line(canvas, "M -96 -60 Q -80 -100 -40 -98", "#C89A70", 18);
        // Each drop is a circle of radius 26 made of two arcs, starting at its left edge: the
        // first runs from x -226 to -174.
        foreach (var (dropX, dropY) in new[] { (-200f, -150f), (205, -150), (190, 170), (-170, 190) })
            Drawn.Fill(canvas, FormattableString.Invariant($"M {dropX - 26} {dropY} a 26 26 0 1 0 52 0 a 26 26 0 1 0 -52 0 Z"), "#8A5C3A", "#6B432A");
        canvas.Restore();
    }

    static void Bubble(SKCanvas canvas, float x, float y, float radius)
    {
        // The light sits up and to the left, half a radius from the centre. The far edge is thus
        // 1.5 radii from it, beyond the gradient's 1.4, and takes the last colour.
        using var ball = new SKPaint
        {
            IsAntialias = true,
            Shader = SKShader.CreateRadialGradient(new(x - radius * .3f, y - radius * .4f), radius * 1.4f, [SKColors.White, (Color)"#F2F9FF", (Color)"#B9D9F2"], [0, .6f, 1], SKShaderTileMode.Clamp),
        };
        canvas.DrawCircle(x, y, radius, ball);
    }

    // Everything but the opening, with a rim that shines.
    static void Around(SKCanvas canvas, SKRoundRect opening, Color frame, Color rim)
    {
        canvas.Save();
        canvas.ClipRoundRect(opening, SKClipOperation.Difference, antialias: true);
        // Clear obeys the clip, so the frame fills everything but the opening, which stays
        // see-through.
        canvas.Clear(frame);
        // The clip has to go before the rim is drawn. The line of 44 lies half on each side of the
        // edge, and its inner 22 would be lost.
        canvas.Restore();
        foreach (var (colour, width) in new[] { (rim, 44f), (frame.Lighter(.3f), 10f) })
        {
            using var line = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = width, Color = colour };
            canvas.DrawRoundRect(opening, line);
        }
    }

    /// <summary>Mud on the face and on the jumper stays there, whatever is done.</summary>
    static Node Muddy(Node who) => who.Dressed(front: MudOnTheFront).Behind(Pic(Mud, 0, 0, 0), -.22f, .24f);

    static Node MudAt(float x, float y, float size) => Pic(Mud, x, y, size);

    static Node FoamAt(float x, float y, float size) => Pic(Foam, x, y, size).Floating();

    internal static Node GlowAt(float x, float y, float size) => Pic(Glow, x, y, size);

    internal static Node Darkness(Color colour) => Box(0, 0, 1960, 1120, 0, colour);

    /// <summary>All that one sees of somebody in the dark.</summary>
    internal static Node Eyes(float x, float y, float size) => AsOne(SideBySide(2, 130 * size).Select(side => AsOne(
        Oval(x + side, y, 104 * size, 122 * size, Color.White),
        Oval(x + side + 12 * size, y, 56 * size, 74 * size, "#1B1E33"),
        Oval(x + side + 22 * size, y + 18 * size, 20 * size, 22 * size, Color.White))));

    /// <summary>
    /// The parts sit round the group's zero point, so Sized and Turned act on the print as a whole.
    /// The pad lies below the three toes.
    /// </summary>
    static Node Pawprint(float x, float y, float size, float angle = 0) => Group("pawprint", x, y, 0, 0,
        Oval(0, -14, 58, 46, "#7A5233"), Oval(-28, 22, 20, 26, "#7A5233"), Oval(0, 34, 20, 26, "#7A5233"), Oval(28, 22, 20, 26, "#7A5233")).Sized(size).Turned(angle);
}
