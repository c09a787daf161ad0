/*
 * Gives a doctor's scenes their picture names, a patient on crutches, and X-rays that Sprite draws
 * by name. Paint runs when the module loads and registers each picture under its full name. An
 * X-ray begins with Plate, which lays the dark film, then come the body's outline and what is
 * inside it, lightest on top; Bone keeps the bones in one colour. OnCrutches is separate from this
 * and joins a friend and two nodes from Crutch into one group.
 */
namespace Kestova.Camps;

/// <summary>What a doctor sees: "X-ray" of a foot in a sock, "X-ray of teddy", who has a key in him, "X-ray of dog", "arm" and "penguin", and a "button".</summary>
static class FirstAid
{
    public const string Doctor = "👩🏻‍⚕️", Nurse = "👨🏻‍⚕️", Degrees = "🌡️", Plaster = "🩹";
    /// <summary>
    /// XRay is the foot alone. The other X-rays are registered under names written out in Paint, so
    /// changing this constant doesn't change theirs.
    /// </summary>
    public const string XRay = "X-ray", Crutches = "🩼", Tablet = "💊", Medicine = "medicine-bottle", Cast = "plaster-cast";

    /// <summary>
    /// Asks Doing again on each read.
    /// </summary>
    public static Sprite Rest => Doing("bear", Pose.SleepInBed);

    /// <summary>Walks on two legs of wood. One foot is white.</summary>
    public static Node OnCrutches(string who, float x, float size = 1) => Group(who, x, 0, 0, 0, Crutch(-150, size, 36),
        Friend(who, 0, Pose.Shoulders, size).Dressed(otherShoe: Color.White).Feels(Feeling.Happy),
        Crutch(150, size, 54));

    /// <summary>
    /// x is meant for size 1 and is scaled here, so the crutches keep their place beside a smaller
    /// or larger friend.
    /// </summary>
    static Node Crutch(float x, float size, float angle)
    {
        // The middle lies half the picture's size above the ground, so before it is turned its
        // lower edge rests there. At size .5 that is 95 up for a picture of 190, and an x of -150
        // becomes -75.
        var crutch = Pic(Crutches, x * size, Ground + 190 * size, 380 * size);
        crutch.Angle = angle;
        return crutch;
    }

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(XRay, 512, canvas =>
        {
            Plate(canvas);
            // From the side: the leg, the heel, and a big toe that looks out of the sock.
            Drawn.Fill(canvas, "M 130 44 H 268 V 250 Q 290 310 392 326 Q 470 340 466 392 Q 462 424 420 424 H 172 Q 104 424 106 364 Q 108 320 134 280 Z", "#8DB2DC", "#7BA2D0");
            // Lies over the leg and is a little wider, so skin shows only above 110 and at the
            // toe, beyond the jagged edge near 372.
            Drawn.Fill(canvas, "M 122 110 H 276 V 250 Q 296 304 372 320 L 356 350 L 376 372 L 352 396 L 372 432 H 172 Q 96 432 98 364 Q 100 320 126 280 Z", "#5B82B6", "#466A9A");
            foreach (var y in new[] { 128, 154 }) Drawn.Line(canvas, $"M 130 {y} H 268", "#8DB2DC", 12);
            // Short paths with a great width make the lumps of heel and ankle, long thin ones the
            // shafts. The last two lie in the bare toe. One 30f is enough to make all the widths
            // floats.
            foreach (var (way, width) in new[] { ("M 178 60 V 268", 30f), ("M 228 60 V 262", 18), ("M 166 370 L 176 366", 74), ("M 222 316 L 232 322", 56), ("M 262 346 L 340 368", 20), ("M 256 372 L 338 390", 18), ("M 372 374 L 392 378", 24), ("M 424 384 L 428 385", 30) }) Bone(canvas, way, width);
        });
        Sprite.Paint("X-ray of arm", 512, canvas =>
        {
            Plate(canvas);
            Drawn.Line(canvas, "M 130 110 L 300 300 L 170 420", "#5B82B6", 110);
            Bone(canvas, "M 130 110 L 206 194", 34);
            // Starts 26 further right and 20 lower than the piece before it ends: this gap is the
            // break, and the burst at (220, 204) sits in its middle.
            Bone(canvas, "M 232 214 L 296 292", 34);
            // Moves both ends by the same amount right and down, which gives two thin bones side
            // by side.
            foreach (var shift in new[] { -14, 16 }) Bone(canvas, $"M {290 + shift} {318 + shift} L {180 + shift} {410 + shift}", 18);
            Drawn.PutAround(canvas, "💥", 220, 204, 90);
        });
        Sprite.Paint("X-ray of penguin", 512, canvas =>
        {
            Plate(canvas);
            Drawn.Fill(canvas, "M 256 56 Q 350 60 348 160 Q 420 240 396 370 Q 370 460 256 460 Q 142 460 116 370 Q 92 240 164 160 Q 162 60 256 56 Z", "#6F96C8", "#50739F");
            foreach (var x in new[] { 220, 292 }) Drawn.Line(canvas, $"M {x} 140 V 142", "#E9F4FF", 28);
            Drawn.Fill(canvas, "M 236 176 H 276 L 256 206 Z", "#E9F4FF", "#C9DCEF");
            Drawn.PutAround(canvas, "🐟", 256, 330, 210);
        });
        Sprite.Paint("X-ray of teddy", 512, canvas =>
        {
            Plate(canvas);
            // Stops at the left of the head, (160, 180); the piece added in the next line leads
            // back to the start and closes the outline.
            const string bear = "M 256 60 Q 360 70 352 180 Q 350 220 330 240 Q 420 300 400 400 Q 380 470 256 470 Q 132 470 112 400 Q 92 300 182 240 Q 162 220 160 180";
            Drawn.Fill(canvas, bear + " Q 152 70 256 60 Z", "#6F96C8", "#50739F");
            // Each path is one unit long, so the third number, its width, sets the size of the
            // lump. They must come before the key, which two of them would otherwise cover in
            // part.
            foreach (var (x, y, size) in new[] { (180f, 100f, 70f), (332, 100, 70), (220, 330, 74), (300, 300, 86), (250, 400, 82), (330, 390, 62), (180, 390, 62) })
                Drawn.Line(canvas, FormattableString.Invariant($"M {x} {y} V {y + 1}"), "#D6E8F8", size);
            ((Sprite)"🗝️").Paint(canvas, SKRect.Create(176, 270, 160, 160));
            foreach (var x in new[] { 216, 296 }) Drawn.Line(canvas, $"M {x} 160 V 162", "#E9F4FF", 26);
        });
        Sprite.Paint("button", 512, canvas =>
        {
            Drawn.Fill(canvas, "M 26 256 A 230 230 0 0 1 486 256 A 230 230 0 0 1 26 256 Z", "#FF8A8A", "#E05858");
            // The two colours run from dark to light, against the light to dark of the rim, so the
            // middle looks hollow.
            Drawn.Fill(canvas, "M 86 256 A 170 170 0 0 1 426 256 A 170 170 0 0 1 86 256 Z", "#E05858", "#FF7A7A");
            // The four holes lie 56 to each side of the middle, 256, and are as wide as that.
            foreach (var (x, y) in new[] { (200, 200), (312, 200), (200, 312), (312, 312) }) Drawn.Line(canvas, $"M {x} {y} V {y + 1}", "#8E2F3B", 56);
        });
        Sprite.Paint("X-ray of dog", 512, canvas =>
        {
            Plate(canvas);
            Drawn.Fill(canvas,
                "M 90 200 Q 100 120 180 120 Q 230 120 240 180 H 400 Q 450 190 440 290 V 430 H 390 V 340 H 220 V 430 H 170 V 290 Q 90 290 90 200 Z",
                "#6F96C8",
                "#50739F");
            ((Sprite)"🦴").Paint(canvas, SKRect.Create(236, 180, 170, 170));
            Drawn.Line(canvas, "M 150 180 V 182", "#E9F4FF", 24);
        });
    }

    /// <summary>
    /// Fills nearly the whole square, so it has to be painted before anything else. The frame shows
    /// 18 wide on all sides, from 22 to 40 on the left.
    /// </summary>
    static void Plate(SKCanvas canvas)
    {
        Drawn.Fill(canvas, "M 60 16 H 452 Q 490 16 490 54 V 458 Q 490 496 452 496 H 60 Q 22 496 22 458 V 54 Q 22 16 60 16 Z", "#8FA3BF", "#6D819E");
        Drawn.Fill(canvas, "M 70 34 H 442 Q 472 34 472 64 V 448 Q 472 478 442 478 H 70 Q 40 478 40 448 V 64 Q 40 34 70 34 Z", "#2A4068", "#16233D");
    }

    /// <summary>
    /// Only path and width vary.
    /// </summary>
    static void Bone(SKCanvas canvas, string way, float width) => Drawn.Line(canvas, way, "#F2F8FF", width);
}
