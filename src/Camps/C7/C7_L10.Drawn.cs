/*
 * Registers the lesson's own sprites when the module loads and builds the larger props from them.
 * Other code asks for these sprites by name, as OpenBag does for the rucksack's front and
 * InTheTent for the cloth, so a name must be changed in both places. Cloth paints three pieces of
 * tent with one light and one way of sewing. BagGrows works on the parent of its node, which in V2
 * is the open rucksack.
 */
namespace Kestova.Camps;

// What this lesson paints itself: the bag that eats everything, and a tent from inside.
public sealed partial class C7_L10
{
    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Bag, () => [Pic(Lies("sleeping-bag"), 0, 40, 500), Pic("🐻", 130, -90, 230)]);
        // Back to front: the hindmost tent stands higher (110) and is smaller (330), the fire
        // comes last.
        Sprite.Paint(Camp, () => [Pic("⛺", 0, 110, 330), Pic("⛺", -150, 10, 350), Pic("⛺", 150, 10, 350), Pic("campfire", 0, -130, 270)]);
        // The darker fold is 180 wide, a third of the 540 of land, so the sheet looks folded in
        // three.
        Sprite.Paint(Way, () =>
        [
            Flat("sheet", 0, 0, 590, 450, "#FFF4D2", 20), Flat("land", 0, 0, 540, 400, "#BFE3A0", 10), Flat("fold", 0, 0, 180, 400, "#A9D68B", 0),
            Oval(-150, 80, 190, 120, "#8FD3F5", "#5AB4E6"), Stroke("M -230 -150 C -60 -190 -120 -20 20 -30 C 130 -40 90 90 190 70", 16, "#B9763B"),
            Pic("🌲", 20, 110, 120), Pic("🌲", 90, 130, 120), Pic("🌲", 130, -110, 120), Pic("⛺", 200, 100, 130),
        ]);
        // What lies over whoever sleeps in it.
        Sprite.Paint("quilt", 512, canvas => Drawn.Part(canvas, Lies("sleeping-bag"), "M 0 0 H 305 V 512 H 0 Z"));
        // What is below them is the river's.
        Sprite.Paint("boat in the river", 512, canvas => Drawn.Part(canvas, "⛵", "M 0 0 H 512 V 418 H 0 Z"));
        // A canoe's waterline is higher in its picture than the sailing boat's, 326 of 512 against
        // 418. Boat's callers choose their heights to suit these cuts.
        Sprite.Paint("canoe in the river", 512, canvas => Drawn.Part(canvas, "🛶", "M 0 0 H 512 V 326 H 0 Z"));
        // Open, it ends below its handle.
        Sprite.Paint("front of the rucksack", 512, canvas => Drawn.Part(canvas, Rucksack, "M 0 178 H 512 V 512 H 0 Z"));
        // The outline runs 90 beyond the 1024 canvas on all sides, which keeps its thick hem out
        // of sight.
        Cloth("cloth of the tent", "M -90 -90 H 1114 V 1114 H -90 Z");
        // Two closed halves in one path. The gap between them widens from 80 at the top (560 to
        // 640) to 480 at the bottom (400 to 880).
        Cloth("door of the tent", "M -90 -90 H 560 Q 500 500 400 1114 H -90 Z M 1114 -90 H 640 Q 760 500 880 1114 H 1114 Z");
        Cloth("tent in the light", "M 20 1010 Q 70 20 512 20 Q 954 20 1004 1010 Q 512 1030 20 1010 Z");

        static void Cloth(string name, string form) => Sprite.Paint(name, 1024, canvas =>
        {
            using var edge = SKPath.ParseSvgPathData(form);
            // The clip must come before any drawing, since it confines what follows. It also
            // halves the hem: of 26, the inner 13 stay.
            canvas.ClipPath(edge, antialias: true);
            using var lit = new SKPaint { Shader = SKShader.CreateRadialGradient(new(610, 430), 720, [(Color)"#FFF3C4", (Color)"#FFD07A", (Color)"#EE9546", (Color)"#A04A30"], [0, .35f, .7f, 1], SKShaderTileMode.Clamp) };
            canvas.DrawPaint(lit);
            // The feet mirror each other about 512, as 360 and 664 do, 152 to either side.
            foreach (var foot in new[] { -420, 60, 360, 664, 964, 1444 })
            {
                // Foot 60 gives a bend at 512 - 452 × .75 = 173. Path data needs a plain point and
                // minus sign, hence the invariant culture.
                using var seam = SKPath.ParseSvgPathData(FormattableString.Invariant($"M 512 -60 Q {512 + (foot - 512) * .75f} 260 {foot} 1024"));
                Sew(seam, 9);
            }
            Sew(edge, 26);

            void Sew(SKPath seam, float width)
            {
                using var fold = new SKPaint { Style = SKPaintStyle.Stroke, StrokeWidth = width + 25, Color = (Color)"#A8481E50", ImageFilter = SKImageFilter.CreateBlur(14, 14) };
                using var band = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = width, Color = (Color)"#D9772F" };
                using var stitches = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 2, Color = (Color)"#FFE6B0", PathEffect = SKPathEffect.CreateDash([9, 7], 0) };
                // The order matters: blurred shadow, then the band over it, then the thin stitches
                // on top.
                foreach (var paint in new[] { fold, band, stitches }) canvas.DrawPath(seam, paint);
            }
        });
    }

    // Open, with whatever looks out of it.
    static Node OpenBag(float x, float size, params IEnumerable<Node> inside) => Group("rucksack", x, Ground, 0, 0,
    [
        Cut("M -158 0 C -170 -170 -90 -210 0 -210 C 90 -210 170 -170 158 0 Z", 20, "#C21F63", "#7E1245").At(0, 318),
        Oval(0, 318, 336, 84, "#5A0E33", "#3B0822"),
        .. inside,
        Pic("front of the rucksack", 0, 230, 500),
        Stroke("M -166 0 Q 0 62 166 0", 20, "#FFD24A", "#F2A62C").At(0, 322),
    ]).Sized(size / 500);

    // A torch in both hands, and what it shines on.
    static Node Lights(string who, float x, float size, float far = 950) => Group("light", x, 0, 0, 0,
        Friend(who, 0, Pose.Hold, size, holds: Lies(Torch)).Mirrored(),
        Torchlight(50 * size, Ground + 195 * size, far));

    // Light falls on the cloth from outside; blankets lie on the ground.
    static Node InTheTent(params IEnumerable<IPiece?> with) => Page(Place.CampSite, Mood.Night,
    [
        Stretched("cloth of the tent", 0, 0, 1920, 1080).Shining(),
        .. new (float Down, Color Wool)[] { (0, "#7A62C9"), (44, "#F6DFA8"), (62, "#7A62C9"), (92, "#F6DFA8"), (104, "#6650B4") }.Select(stripe => Oval(0, -560 - stripe.Down, 2500, 620, stripe.Wool)),
        .. with,
    ]);

    /// <summary>
    /// The shadow is cut from the mouse holding a spoon, the very pose in which V7 later shows the
    /// real one. Change both together.
    /// </summary>
    static Node Monster(float x, float y, float size) => Pic(Silhouette(Doing("mouse", Pose.Hold, "🥄"), "#5B2414C8"), x, y, size);
}

/// <summary>Grows with all that falls into it.</summary>
public sealed class BagGrows : Component
{
    /// <summary>
    /// The scale is read at the moment of showing, so growth multiplies: two things make 1.07 ×
    /// 1.07, about 1.14. The node must already have a parent.
    /// </summary>
    protected override void OnShown() => Node.Parent!.ScaleTo(Node.Parent.Scale.X * 1.07f, .5f).Ease(Ease.Back);
}
