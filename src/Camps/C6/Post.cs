/*
 * Builds a post office from nodes and paints the sprites that go with it. Office sets two filled
 * shelves before the caller's pieces and spaces them by the zoom: at .5 they are 345 from its
 * middle instead of 690. Desk, OnScales and the two people are separate, and the caller places
 * them. Paint registers the sprites by name, and some are put together from others by their names.
 * Nodes count from the middle with y upwards, canvas drawings from the upper left corner with y
 * downwards; numbers can't be carried from one to the other.
 */
namespace Kestova.Camps;

/// <summary>A post office with its counter, and what is seen there: "envelope to Auntie", "parcel on scales", "queue", "postmark" …</summary>
static class Post
{
    /// <summary>
    /// Envelope, Postcard and Scales, like Send and Queue below, are also the names under which
    /// Paint registers its pictures.
    /// </summary>
    public const string Envelope = "envelope to Auntie", Stamp = "stamp 🌷", Postcard = "postcard with a bus", Scales = "parcel on scales";
    public const string Send = "send a letter", Queue = "queue", Postbox = "📮";

    public const string Postman = "👨🏻", Clerk = "👩🏻‍🦰";

    /// <summary>
    /// The colours are those of TheClerk as well, so a new uniform has to be changed in both; only
    /// the cap is his own.
    /// </summary>
    public static Node ThePostman(float x, Pose pose, float size = 1, Sprite? holds = null) =>
        Friend(Postman, x, pose, size, holds: holds, wears: "peaked-cap").Dressed("#3DA66B", "#2F4B80");

    /// <summary>The post office from near or far: letters and parcels wait on its shelves.</summary>
    public static Node Office(float zoom, float x, params IEnumerable<IPiece?> with) => View(Place.Shop, zoom, x, 40,
    [
        .. new[] { -690f, 690 }.Select(at => Group("shelves", x + at * zoom, 40, 0, 0,
            [Shelf(3, 0, -190, 480, 125), .. Kit.InRows(9, 3, 145, 125, 0, 10).Select((box, i) => Pic((i + (int)at) % 3 == 0 ? "✉️" : i % 4 == 0 ? "🎁" : "📦", box.X, box.Y, 92))]).Sized(zoom)),
        .. with,
    ]).Bare(Furnishing.Shelf);

    public static Node TheClerk(float x, Pose pose, float size = 1, float y = -430, Sprite? holds = null) => Friend(Clerk, x, pose, size, y, holds).Dressed("#3DA66B", "#2F4B80");

    /// <summary>The counter from the left edge or from there on. Whoever works here stands behind it.</summary>
    public static Node Desk(float left, float top) => AsOne(
        Box(left + 1000, top - 300, 2000, 600, 0, "#57B37C", "#3F9664"),
        AsOne(Enumerable.Range(0, 5).Select(i => left + 210 + i * 395).SelectMany(x => new[]
        {
            Box(x, top - 190, 350, 270, 26, "#3F9664", "#4FAA74"), Box(x, top - 194, 330, 250, 20, "#62BF88", "#4AA46F"), Oval(x, top - 190, 130, 130, "#FFD55E", "#F5B53A"), Pic("✉️", x, top - 190, 92),
        })),
        Plank(left + 990, top, 2030, 50, "#FFE9C2"));

    /// <summary>Scales that stand there, and what lies on them.</summary>
    public static Node OnScales(Sprite? what, string reading, float x, float foot, float size = 420) => AsOne(
        Kit.Scales(reading, x, foot + size * .27f, size), what is null ? null : Pic(what, x, foot + size * .82f, size * .7f));

    /// <summary>
    /// The runtime calls this once, before other code of the assembly is reached, so nobody has to
    /// register the pictures first.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        static Node Written(string line, float x, float y, float letters) => Text(line, letters, x, y, 420, color: "#4A5A85", weight: 800);
        // Its stamp is still missing.
        Sprite.Paint(Envelope, 512, () => Group("", 0, 0, 500, 500,
            Box(0, 0, 488, 320, 28, "#FFF6E0", "#FFE3B0"), Written("Auntie Hen", -50, 40, 52), Written("7 Red Street", -50, -22, 44), Written("London", -50, -84, 52),
            Box(164, 74, 92, 102, 6, "#E0B98A"), Box(164, 74, 78, 88, 4, "#FFF3DC")));
        Sprite.Paint("lines to Auntie", 512, () => Group("", 0, 0, 500, 500, Written("Dear Auntie,", 0, 110, 72), Written("this is for you!", 0, 10, 60), Written("Love, Pip", 0, -90, 72)));
        Sprite.Paint(Postcard, 512, canvas =>
        {
            // From back to front: card, sky, water, bridge, bus. The wheels reach down to 320 and
            // so stand on the roadway, which goes from 300 to 334.
            Drawn.Fill(canvas, "M 20 80 H 492 V 432 H 20 Z", "#FFFFFF", "#F0F4FA");
            Drawn.Fill(canvas, "M 44 104 H 468 V 408 H 44 Z", "#9CD8FF", "#E4F6FF");
            Drawn.Fill(canvas, "M 44 330 H 468 V 408 H 44 Z", "#4FA9F0", "#3B8BD6");
            Drawn.Fill(canvas, "M 44 300 H 468 V 334 H 44 Z M 90 330 H 130 V 408 H 90 Z M 380 330 H 420 V 408 H 380 Z", "#C9A27A", "#A98259");
            Drawn.Fill(canvas, "M 130 180 H 380 Q 396 180 396 196 V 296 H 114 V 196 Q 114 180 130 180 Z", "#F0525A", "#CF3441");
            // Windows of 50 with gaps of 14: the first begins 20 after the bus does, the last ends
            // at 376, 20 before its end at 396.
            foreach (var x in new[] { 134, 198, 262, 326 }) Drawn.Fill(canvas, $"M {x} 198 H {x + 50} V 240 H {x} Z", "#E9F8FF", "#BFE5FA");
            // A wheel is two half circles, since an arc that ends where it starts isn't drawn at
            // all. For 160 the path goes from 136 to 184 and back.
            foreach (var x in new[] { 160, 340 }) Drawn.Fill(canvas,
                $"M {x - 24} 296 A 24 24 0 0 1 {x + 24} 296 A 24 24 0 0 1 {x - 24} 296 Z", "#3B4560", "#2E3445");
        });
        // Has its own measures and doesn't use OnScales, so a change there doesn't show here.
        Sprite.Paint(Scales, 512, _ => Group("", 0, 0, 512, 512, Kit.Scales("3 kg", 0, -110, 540), Pic("📦", 0, 145, 250)));
        Sprite.Paint(Send, 512, canvas =>
        {
            Drawn.Put(canvas, Postbox, 130, 60, 440);
            Drawn.Put(canvas, "✉️", 6, 60, 210);
            // The line ends inside the arrowhead, which is drawn after it and hides the end.
            Drawn.Line(canvas, "M 120 280 Q 170 330 240 290", "#57C568", 26);
            Drawn.Fill(canvas, "M 222 244 L 290 270 L 244 330 Z", "#57C568", "#57C568");
        });
        Sprite.Paint(Queue, 512, canvas =>
        {
            Drawn.Fill(canvas, "M 10 400 H 502 V 420 H 10 Z", "#C08552", "#A56B3D");
            // At 130 with a size of 270 their squares end at 400, just where the ground begins.
            // They are 146 apart and overlap, the later one in front.
            Drawn.Put(canvas, "🐻", -24, 130, 270);
            Drawn.Put(canvas, "🦊", 122, 130, 270);
            Drawn.Put(canvas, "🐰", 268, 130, 270);
        });
        // She dresses piece by piece.
        Sprite.Paint("aunt's face", 512, canvas => Drawn.Put(canvas, "🐔", 40, 70, 430));
        // Each piece is drawn where it belongs in the whole picture, not in the middle of its own,
        // so that all fit when laid over each other unmoved.
        Sprite.Paint("aunt's hat", 512, canvas =>
        {
            Drawn.Fill(canvas, "M 132 146 Q 130 62 211 62 Q 292 62 290 146 Z", "#F0525A", "#CF3441");
            Drawn.Fill(canvas, "M 92 146 Q 211 108 330 146 Q 330 176 211 176 Q 92 176 92 146 Z", "#F0525A", "#B92B38");
        });
        Sprite.Paint("aunt's glasses", 512, canvas =>
        {
            // The lenses go from 136 to 208 and from 222 to 294; the bridge below fills just the
            // gap between them.
            foreach (var x in new[] { 172, 258 }) Drawn.Line(canvas, $"M {x - 36} 210 A 36 36 0 0 1 {x + 36} 210 A 36 36 0 0 1 {x - 36} 210 Z", "#5B4BB5", 10);
            Drawn.Line(canvas, "M 208 206 H 222", "#5B4BB5", 10);
        });
        Sprite.Paint("aunt's bag", 512, canvas => Drawn.Put(canvas, "👜", 330, 330, 170));
        Sprite.Paint("aunt in a red hat", 512, canvas =>
        {
            // These words complete the names registered above. The face has to be first, or it
            // would cover what she wears.
            foreach (var piece in new[] { "face", "hat", "glasses", "bag" }) Drawn.Put(canvas, $"aunt's {piece}", 0, 0, 512);
        });
        // Bottle, neck and cork overlap, so no gap shows between them; the letter comes after the
        // glass to be seen. All are turned together at the end.
        Sprite.Paint("letter in a bottle", 512, () => Group("", 0, 0, 500, 500,
            Box(-50, 0, 350, 210, 80, "#8FE0B4", "#5CC28C"), Box(150, 0, 130, 90, 20, "#8FE0B4", "#5CC28C"), Box(222, 0, 50, 76, 14, "#C98E5C"),
            Box(-50, 0, 230, 120, 16, "#FFF6E0", "#F2DDB0"), Oval(-50, 0, 62, 62, "#E5484D"), Box(-60, 66, 250, 22, 11, "#FFFFFFB0")).Turned(-18));
        // Both have room for a word below.
        Sprite.Paint("wide stamp", 1024, () => Group("", 0, 0, 1000, 1000,
            AsOne(Kit.SideBySide(16, 62).SelectMany(x => new[] { -300, 300 }.Select(y => Oval(x, y, 46, 46, Color.White)))),
            AsOne(Kit.SideBySide(10, 62).SelectMany(y => new[] { -468, 468 }.Select(x => Oval(x, y, 46, 46, Color.White)))),
            Box(0, 0, 936, 600, 10, Color.White), Box(0, 75, 860, 400, 10, "#BFE6FF", "#E6F6FF")));
        // The back lies 36 further right and 14 higher than the front, and so shows as a rim
        // there.
        Sprite.Paint("birthday card", 1024, () => Group("", 0, 0, 1000, 1000,
            Flat("back", 26, 14, 940, 690, "#E9A9BC", 30), Flat("front", -10, 0, 940, 690, "#FFF3F6", 30), Box(-10, 110, 860, 400, 24, "#FFD9E4", "#FFEFD0")));
        Sprite.Paint("bitten birthday card", 1024, canvas =>
        {
            // The finished card is drawn by its name at full size, so changes to it show here,
            // too.
            Drawn.Put(canvas, "birthday card", 0, 0, 1024);
            Drawn.Put(canvas, "🎂", 310, 200, 380);
            Drawn.Put(canvas, "🎈", 50, 250, 250);
            // Clear wipes out what is already there, down to transparent, whatever the paint's
            // colour. So the circles must come last: they take card, cake and balloon alike where
            // they touch them.
            using var gone = new SKPaint { BlendMode = SKBlendMode.Clear, IsAntialias = true };
            foreach (var (x, y) in new[] { (1000, 160), (900, 130), (800, 170), (760, 270), (800, 370), (900, 420), (1000, 430), (900, 280), (1000, 290) }) canvas.DrawCircle(x, y, 80, gone);
        });
        Sprite.Paint("jar lid", 512, () => Group("", 0, 0, 500, 500, Box(0, -110, 460, 110, 34, "#F2647A", "#D14560"), Oval(0, -60, 440, 110, "#F98A9B", "#F2647A")));
        // Gives "leaning parcels 0" to "leaning parcels 5". At 0 the tower is straight; at 4 its
        // three parcels are at -68, 0 and 68 and turned by 0, -16 and -32. Another number of steps
        // needs another value in the test for the fallen ones, too.
        for (var mistakes = 0; mistakes < 6; mistakes++)
        {
            // The loop has a single variable for all rounds; a painter that runs after the loop
            // would find 6 in it. This copy belongs to its own round.
            var leans = mistakes;
            // With the sixth they all lie there.
            Sprite.Paint($"leaning parcels {leans}", 512, () => Group("", 0, 0, 500, 500, leans == 5
                ? [Pic("📦", -150, -150, 190).Turned(20), Pic("📦", 150, -150, 190).Turned(-30), Pic("🎁", 0, -160, 170).Turned(70), Pic("💫", 0, 40, 200)]
                : Enumerable.Range(0, 3).Select(i => Pic(i == 1 ? "🎁" : "📦", (i - 1) * leans * 17, -160 + i * 140, 190 - i * 12).Turned(i * leans * -4))));
        }
        Sprite.Paint("postmark", 512, canvas =>
        {
            // Two rings about 256, 256 with radii of 196 and 136, each made of two half circles
            // like the wheels of the bus.
            Drawn.Line(canvas,
                "M 60 256 A 196 196 0 0 1 452 256 A 196 196 0 0 1 60 256 Z M 120 256 A 136 136 0 0 1 392 256 A 136 136 0 0 1 120 256 Z",
                "#2E3445", 22);
            // The lines lie 36 above and below the middle and are as long as the outer ring is
            // wide, so they end within its thick stroke.
            Drawn.Line(canvas, "M 60 220 H 452 M 60 292 H 452", "#2E3445", 16);
        });
        Sprite.Paint("fox with a crown", 512, canvas =>
        {
            Drawn.Put(canvas, "stamp 🦊", 0, 0, 512);
            // 166 and half of 180 make 256: the crown sits in the middle, and over the stamp
            // because it comes second.
            Drawn.Put(canvas, "👑", 166, 40, 180);
        });
    }
}
