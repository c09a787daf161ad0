/*
 * Draws a red bus from vector shapes, seats passengers behind its windows, and registers the
 * pictures of the words about getting on and off. Paint runs when the module loads and gives
 * Sprite a painter under each name; Bus then asks for its pictures by those names. Body paints on
 * a canvas whose y counts down, while the nodes that Bus lays over it count y up, so a height of
 * 85 in Bus is -85 in Body. Windows, door and wheels have their numbers in both methods and must
 * be changed together.
 */
namespace Kestova.Camps;

/// <summary>The number five, and what its passengers learn: "get on", "get off", "then", "last".</summary>
static class RedBus
{
    public const string Driver = "🐶";

    /// <summary>
    /// The side of Body's square canvas and also the size at which Bus shows it, so one unit there
    /// is one unit in the bus's group. The mirror ends 644 to the right of the middle, and half of
    /// 1300 leaves 650 for it.
    /// </summary>
    const int Long = 1300;

    /// <summary>It stands on the ground and looks to the right, where its door is. Up to three look out of its windows: <see cref="Passenger"/>.</summary>
    public static Node Bus(float x, float size = 1, params IReadOnlyList<Node?> inside)
    {
        // The middle is lifted by 290 because the tyres end there: Body puts the wheels at 205
        // with a radius of 85. At size .5 the middle is 145 above the ground and the tyres still
        // touch it. The children keep unscaled places, since the scale is set on the whole group.
        // A window without an entry in inside shows its empty seat, and a fourth entry is ignored.
        var bus = Group("bus", x, Ground + 290 * size, 1240, 580,
        [
            Pic("number five", 0, 0, Long),
            .. Enumerable.Range(0, 3).Select(i => Group("window", -455 + i * 285, 85, 256, 216,
                new Mask { Radius = 36 },
                new Shape { Color = "#FFF4D6", Bottom = "#FFDF9E" },
                Flat("seat", 0, -100, 190, 90, "#3D7BD9", 30),
                inside.ElementAtOrDefault(i),
                Pic("glint", 0, 0, 256))),
            Pic("5️⃣", 402, 268, 130),
        ]);
        bus.Scale = new(size);
        return bus;
    }

    /// <summary>Somebody at a window, seen from the chest up.</summary>
    public static Node Passenger(string who, Pose pose = Pose.Stand, Feeling feeling = Feeling.None) =>
        Role.Of(who).HasFace ? Friend(who, 0, pose, .62f / MathF.Max(.8f, Role.Of(who).Size), -270).Feels(feeling) : Pic(who, 0, -20, 190);

    public static Node Asleep(this Node who)
    {
        // Changes the node that it gets and hands back the same one, so the call can end a chain.
        // Where Get finds no Actor this throws.
        who.Get<Actor>()!.IsAsleep = true;
        return who;
    }

    // What the words look like: x, y and size of each picture, from the upper left corner.
    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint("number five", Long, Body);
        // As wide as a window, and laid over the passenger as its last child, so the colours must
        // stay see-through.
        Sprite.Paint("glint", 256, canvas => Drawn.Fill(canvas, "M 150 0 H 205 L 90 256 H 35 Z M 222 0 H 240 L 125 256 H 107 Z", "#FFFFFF55", "#FFFFFF14"));
        // He looks out of the warm bus, or has left it with a jump.
        Sprite.Paint("get on", () => [Door(90, "#FFF6DC", "#FFD98A"), Friend("🐧", 90, Pose.Wave, 1.2f, -265), InHere.Turned(180).At(-200, 0)]);
        Sprite.Paint("get off", () => [Door(-150, "#8A3040", "#5B2030"), Friend("🐧", 70, Pose.Jump, 1.1f, -290), OutHere.At(205, -210)]);
        // The same with anybody, for small cards.
        static Node Somebody(Pose does, float x, float y) => Pic(Kit.Silhouette(Doing("jun", does), "#3A4A86"), x, y, 560).Floating();
        Sprite.Paint("somebody gets on", () => [Scenic.Box(60, 0, 460, 590, 50, "#F0525A", "#CF3441"), Scenic.Box(60, 0, 380, 520, 30, "#FFF6DC", "#FFD98A"), Somebody(Pose.Wave, 70, -10), InHere.Turned(180).Sized(1.3f).At(-180, -170)]);
        Sprite.Paint("somebody gets off", () => [Scenic.Box(-170, 0, 270, 590, 50, "#F0525A", "#CF3441"), Scenic.Box(-170, 0, 190, 520, 30, "#8A3040", "#5B2030"), Somebody(Pose.Jump, 60, 20), OutHere.Sized(1.3f).At(190, -190)]);
        Sprite.Paint("then", 512, canvas =>
        {
            ((Sprite)"🦆").Paint(canvas, SKRect.Create(-20, 170, 270, 270));
            ((Sprite)"🦆").Paint(canvas, SKRect.Create(262, 170, 270, 270));
            // The curve ends at 392, 140, and that point is given again for the head, because
            // Arrow doesn't read it from the path.
            Arrow(canvas, "M 100 150 Q 250 30 392 140", 392, 140, 60, "#3D9BFF");
        });
        Sprite.Paint("last", 512, canvas =>
        {
            ((Sprite)"🦆").Paint(canvas, SKRect.Create(4, 60, 250, 250));
            ((Sprite)"🦆").Paint(canvas, SKRect.Create(150, 140, 250, 250));
            ((Sprite)"🦆").Paint(canvas, SKRect.Create(301, 251, 190, 190));
            // The ring's centre is 396, 346, the middle of the third duck: 301 + 95 and 251 + 95.
            // With half its stroke it reaches 510 of 512.
            Drawn.Line(canvas, "M 292 346 A 104 104 0 0 1 500 346 A 104 104 0 0 1 292 346 Z", "#FF8A3D", 20);
        });
    }

    // The whole bus but its windows, from the middle of its group; y counts down.
    static void Body(SKCanvas canvas)
    {
        const string body = "M -604 -150 Q -604 -246 -510 -246 H 500 Q 586 -246 602 -130 L 618 60 V 150 Q 618 206 566 206 H -556 Q -604 206 -604 158 Z";
        canvas.Translate(Long / 2, Long / 2);
        Soft("M -620 262 H 620 V 292 H -620 Z", "#1B255050", 12);
        canvas.Save();
        // Until Restore nothing is painted outside the body, so the stripes can be plain bands
        // that run past its round corners, and blurred shading doesn't spill. The ground shadow,
        // the wheels, the step and the mirror reach beyond the outline and must stay outside this
        // stretch.
        using (var outline = SKPath.ParseSvgPathData(body)) canvas.ClipPath(outline, antialias: true);
        Drawn.Fill(canvas, body, "#FF8878", "#E8394B");
        Drawn.Fill(canvas, "M -620 -250 H 620 V -196 H -620 Z", "#FFFFFF", "#FFF0D2");
        Soft("M -620 -196 H 620 V -180 H -620 Z", "#7A122660", 7);
        Soft("M -600 32 H 620 V 52 H -600 Z", "#FFFFFF80", 10);
        Drawn.Fill(canvas, "M -620 74 H 620 V 96 H -620 Z", "#FFF3D6", "#F3D6A4");
        Soft("M -620 176 H 620 V 230 H -620 Z", "#6A0F2A90", 16);
        Soft("M -620 -250 H -588 V 210 H -620 Z", "#6A0F2A70", 14);
        // These discs lie around the body's lower edge at 206, so the clip leaves their upper
        // halves as arches. A radius of 106 shows about 21 of dark around a wheel of 85.
        foreach (var x in wheels) Disc(x, 206, 106, "#4A1226", "#2A0A1C");
        canvas.Restore();
        foreach (var x in wheels)
        {
            Disc(x, 205, 85, "#565F7E", "#1F2640");
            Disc(x, 205, 52, "#F4F8FF", "#A9B6D2");
            Disc(x, 205, 38, "#C3CEE4", "#E9F0FC");
            Disc(x, 205, 15, "#FF7168", "#C7283E");
        }
        // Frames for the windows of Bus, with the same three middles: 274 by 234 around 256 by 216
        // leaves 9 on each side.
        foreach (var x in new[] { -455, -170, 115 }) Box(x - 137, -202, 274, 234, 44, "#8F1C34", "#E8535A");
        // The door is open, and it is warm inside.
        Box(266, -212, 272, 414, 34, "#8F1C34", "#B3243C");
        // Its middle is 278 + 124 = 402, the x at which Bus hangs the number.
        Box(278, -200, 248, 400, 26, "#FFF0C4", "#FFCE7A");
        Soft("M 278 -200 H 526 V -170 H 278 Z", "#B3682E70", 12);
        Box(432, -20, 84, 150, 24, "#5E9BF2", "#2C62BE");
        Box(400, 76, 116, 60, 24, "#74ACF8", "#3670CC");
        Drawn.Line(canvas, "M 322 -200 V 176", "#F59A2E", 13);
        Drawn.Line(canvas, "M 319 -196 V 172", "#FFD08A", 4);
        Box(270, 160, 264, 26, 10, "#D98A2E", "#B8691E");
        Box(258, 184, 288, 30, 13, "#FFE06A", "#F0A528");
        // The driver's window, the mirror and the lamps.
        Drawn.Fill(canvas, "M 552 -182 H 574 Q 588 -170 592 -120 L 606 40 H 552 Z", "#8F1C34", "#B3243C");
        Drawn.Fill(canvas, "M 560 -172 H 572 Q 580 -160 584 -116 L 596 30 H 560 Z", "#F2FCFF", "#9ED6F2");
        Drawn.Line(canvas, "M 590 -176 Q 626 -186 630 -150", "#3B4560", 10);
        Box(614, -154, 30, 76, 13, "#56607F", "#262D48");
        Disc(594, 128, 27, "#FFFFFF", "#FFD75E");
        Disc(-596, 120, 16, "#FFB199", "#FF4A3D");
        Box(540, 188, 92, 28, 14, "#E9F0FC", "#97A5C4");

        // Here x and y are the upper left corner. The radius may be at most half of the shorter
        // side, or the straight parts turn negative and the path folds over itself; 28 high with a
        // radius of 14 just gives round ends. Invariant keeps a decimal comma out of the path.
        void Box(float x, float y, float width, float height, float radius, Color top, Color bottom) => Drawn.Fill(canvas, FormattableString.Invariant(
            $"M {x + radius} {y} h {width - 2 * radius} q {radius} 0 {radius} {radius} v {height - 2 * radius} q 0 {radius} {-radius} {radius} h {2 * radius - width} q {-radius} 0 {-radius} {-radius} v {2 * radius - height} q 0 {-radius} {radius} {-radius} Z"), top, bottom);
        // Two half circles, because an SVG arc that ends where it starts draws nothing.
        void Disc(float x, float y, float radius, Color top, Color bottom) => Drawn.Fill(canvas, FormattableString.Invariant(
            $"M {x - radius} {y} a {radius} {radius} 0 0 1 {2 * radius} 0 a {radius} {radius} 0 0 1 {-2 * radius} 0 Z"), top, bottom);
        void Soft(string form, Color color, float blur)
        {
            using var path = SKPath.ParseSvgPathData(form);
            using var paint = new SKPaint { Color = color, IsAntialias = true, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur) };
            canvas.DrawPath(path, paint);
        }
    }

    /// <summary>
    /// The x of each wheel from the bus's middle, read once for the arches under the clip and again
    /// for the wheels over them.
    /// </summary>
    static readonly int[] wheels = [-390, 210];

    /// <summary>One gets on with the green arrow, and off with the orange one.</summary>
    public static Node InHere => Arrow("#3DB65C", 0);

    public static Node OutHere => Arrow("#FF8A3D", 145);

    /// <summary>
    /// Unturned, the tip looks left, so the pictures for getting on turn it by 180 to point at a
    /// door on its right. InHere and OutHere build a new arrow at each reading.
    /// </summary>
    static Node Arrow(Color color, float angle) => AsOne(Scenic.Box(25, 0, 180, 44, 22, color), Stroke("M -20 -70 L -90 0 L -20 70", 44, color)).Turned(angle);

    static Node Door(float x, Color inside, Color below) => AsOne(Scenic.Box(x, 10, 350, 570, 40, "#F0525A", "#CF3441"), Scenic.Box(x, 15, 280, 500, 26, inside, below), Scenic.Box(x, -262, 400, 44, 20, "#FFC93C", "#F2A93B"));

    /// <param name="turn">Where its tip looks: 0 is right, 90 down.</param>
    static void Arrow(SKCanvas canvas, string way, float x, float y, float turn, Color color)
    {
        Drawn.Line(canvas, way, color, 26);
        canvas.Save();
        // Moved first and turned second, so that the head turns around the end of the line and not
        // around the canvas's corner. Its tip lies 52 beyond that point.
        canvas.Translate(x, y);
        canvas.RotateDegrees(turn);
        Drawn.Fill(canvas, "M -20 -46 L 52 0 L -20 46 Z", color, color);
        canvas.Restore();
    }
}
