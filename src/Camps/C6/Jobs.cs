/*
 * Builds walls and a police car as nodes, and registers pictures of workplaces and of what work
 * leaves behind. Paint runs by itself as a module initializer and hands Sprite.Paint a drawing
 * function for each name. Pictures made only of other sprites go through Put; the rest are drawn
 * from paths on a canvas of 512, where y counts downwards and later strokes cover earlier ones.
 * Wall depends on one of these pictures, the tile of bricks.
 */
namespace Kestova.Camps;

/// <summary>
/// People at work and what they leave behind: "job", "waiter", "half a house", "garage", "a wet helmet", "a soupy bow tie", "an oily towel", "lunch on a wall".
/// </summary>
static class Jobs
{
    public const string Firefighter = "👩🏼‍🚒", Officer = "👮🏾‍♀️", Mechanic = "👨🏻‍🔧", Builder = "👷🏼", Waiter = "🤵🏽‍♂️", Brick = "brick";

    /// <summary>
    /// Wall asks for the tile by this name and Paint registers it under the same one.
    /// </summary>
    const string Bricks = "four rows of bricks";

    /// <summary>A closed wall: so many pieces across and up, each of four rows. It may be built piece by piece.</summary>
    public static Node Wall(float x, float foot, int across, int up, float size = 230, float? at = null) => AsOne(Enumerable.Range(0, across * up).Select(i =>
    {
        // The remainder gives the column and the whole quotient the row, so pieces run from left
        // to right and from the foot up. With three across and size 230 the columns lie at -230, 0
        // and 230 from x. The 2 added to the size lets neighbours overlap, so that no seam shows.
        var piece = Pic(Bricks, x + (i % across - (across - 1) / 2f) * size, foot + size * (i / across + .5f), size + 2);
        // Without a start the wall simply stands there. With a start of 1, piece 0 comes at 1 and
        // piece 5 at 1.6.
        return at is { } begins ? piece.Comes(begins + i * .12f) : piece;
    }));

    /// <summary>A police car with large windows, and whoever drives it behind them.</summary>
    public static Node PoliceCar(string? who, float x, float y, float size = 1) => Group("police car", x, y, 0, 0,
        Box(-20, 325, 110, 70, 30, "#FF6B6B", "#D92F3F"),
        Cut("M -330 0 Q -290 -300 -190 -300 L 170 -300 Q 260 -300 330 0 Z", 40, "#3B4253", "#262C3A"),
        Group("pane", -10, 145, 460, 250, [new Mask { Radius = 50 }, Box(0, 0, 480, 260, 0, "#DDF3FF", "#A9D8F2"), who is null ? null : Friend(who, 0, Pose.Wave, .62f, -275).Feels(Feeling.Happy)]),
        Box(0, -70, 860, 230, 90, "#F4F6FB", "#C3CBDC"), Box(0, -70, 860, 60, 0, "#3F7FE0", "#2F62BD"),
        Oval(-400, -30, 60, 80, "#FFF3B0", "#FFD84D"),
        AsOne(new[] { -250, 250 }.SelectMany(at => new[] { Oval(at, -170, 190, 190, "#3B4253", "#262C3A"), Oval(at, -170, 90, 90, "#E4EAF2", "#A9B4C9") }))).Sized(size);

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint("job", 512, canvas =>
        {
            Drawn.Fill(canvas, "M 20 60 H 492 V 116 H 20 Z", "#D9A06B", "#C08552");
            // Hats are 186 wide but only 171 apart, so neighbours overlap by 15.
            foreach (var (hat, x) in new[] { ("fire-helmet", 0f), ("cooks-hat", 171), ("peaked-cap", 342) })
            {
                // The peg is at the middle of its hat, x - 8 + 93. It is drawn first and ends at
                // 170, below the hat's upper edge at 150, so that the hat hides its end.
                Drawn.Line(canvas, FormattableString.Invariant($"M {x + 85} 88 V 170"), "#8A5A3C", 16);
                ((Sprite)hat).Paint(canvas, SKRect.Create(x - 8, 150, 186, 250));
            }
        });
        Put("waiter", (Waiter, 0, 0, 512), ("🍽️", 270, 280, 232));
        Put("a wet helmet", ("fire-helmet", 56, 60, 400), ("💧", 20, 330, 130), ("💦", 350, 300, 150), ("💧", 230, 400, 100));
        Put("a soupy bow tie", ("bow-tie", 26, 20, 460), ("soup", 150, 260, 240));
        Put("lunch on a wall", ("🧱", 0, 200, 300), ("🧱", 212, 200, 300), ("🥪", 126, 10, 260));
        Sprite.Paint(Bricks, 512, canvas =>
        {
            // This ground stays visible as mortar: bricks keep 8 free on every side, which makes
            // joints of 16.
            Drawn.Fill(canvas, "M 0 0 H 512 V 512 H 0 Z", "#F3D6C4", "#F3D6C4");
            // Odd rows start at -128, because the minus binds before the remainder: -3 % 2 is -1.
            // They are cut in half at both edges, and the halves meet when Wall sets tiles side by
            // side.
            for (var row = 0; row < 4; row++)
                for (var x = -row % 2 * 128; x < 512; x += 256)
                {
                    Drawn.Fill(canvas, FormattableString.Invariant($"M {x + 8} {row * 128 + 8} h 240 v 112 h -240 Z"), "#FF8A60", "#E5603E");
                    Drawn.Line(canvas, FormattableString.Invariant($"M {x + 26} {row * 128 + 26} h 204"), "#FFB08C", 12);
                }
        });
        Sprite.Paint("half a house", 512, canvas =>
        {
            Drawn.Fill(canvas, "M 70 250 L 130 250 V 210 H 200 V 260 H 300 V 190 H 372 V 240 H 442 V 480 H 70 Z", "#F08A64", "#D9633F");
            // Every other row is shifted by 30. The numbers are integers, so plain interpolation
            // is enough here.
            for (var row = 0; row < 5; row++)
                for (var x = 74 + row % 2 * 30; x < 430; x += 62) Drawn.Line(canvas, $"M {x} {284 + row * 42} h 44", "#FFC9A8", 8);
            // Door and windows follow the marks of the bricks, so that they cover them.
            Drawn.Fill(canvas, "M 216 350 H 300 V 480 H 216 Z", "#7A4A2C", "#5B3620");
            Drawn.Fill(canvas, "M 108 330 H 176 V 400 H 108 Z", "#DDF3FF", "#BFE5FA");
            Drawn.Fill(canvas, "M 340 330 H 408 V 400 H 340 Z", "#DDF3FF", "#BFE5FA");
        });
        Sprite.Paint("garage", 512, canvas =>
        {
            Drawn.Fill(canvas, "M 16 180 L 256 60 L 496 180 V 480 H 16 Z", "#8FB4E8", "#5C83C9");
            Drawn.Fill(canvas, "M 60 210 H 452 V 480 H 60 Z", "#4A5570", "#2E3750");
            ((Sprite)"🚗").Paint(canvas, SKRect.Create(96, 190, 320, 320));
            ((Sprite)"🔧").Paint(canvas, SKRect.Create(206, 92, 100, 100));
        });
        Sprite.Paint(Brick, 512, canvas =>
        {
            // Top, side and front share the corner at 400 200; whoever moves it must change all
            // three paths.
            Drawn.Fill(canvas, "M 30 200 L 130 120 H 490 L 400 200 Z", "#FF9C7A", "#F58560");
            Drawn.Fill(canvas, "M 400 200 L 490 120 V 300 L 400 390 Z", "#C9482F", "#A93A25");
            Drawn.Fill(canvas, "M 30 200 H 400 V 390 H 30 Z", "#EE6A48", "#D9543A");
            // The holes are 68 wide but only 30 high, so that they seem to lie flat on the top.
            foreach (var x in new[] { 150f, 255, 360 }) Drawn.Fill(canvas, FormattableString.Invariant($"M {x - 34} 160 A 34 15 0 0 1 {x + 34} 160 A 34 15 0 0 1 {x - 34} 160 Z"), "#A93A25", "#8E2F1E");
        });
        Sprite.Paint("smear of oil", 512, canvas =>
        {
            // A stroke of length 1 is as wide as its spot is large; the four spots run together
            // into one smear.
            foreach (var (x, y, size) in new[] { (250f, 250f, 330f), (370, 190, 150), (130, 330, 130), (340, 370, 110) })
                Drawn.Line(canvas, FormattableString.Invariant($"M {x} {y} h 1"), "#2E3445", size);
            Drawn.Line(canvas, "M 180 180 Q 220 150 270 150", "#7D889F", 30);
        });
        Sprite.Paint("an oily towel", 512, canvas =>
        {
            // It hangs over a rail.
            Drawn.Line(canvas, "M 10 62 H 502", "#B9C4D8", 26);
            // Drawn over the rail, whose ends stay visible on both sides.
            Drawn.Fill(canvas, "M 52 56 Q 256 36 460 56 L 470 440 Q 256 462 42 440 Z", "#9CE0FF", "#5DB9EC");
            Drawn.Line(canvas, "M 52 100 Q 256 80 460 100 M 46 392 Q 256 414 466 392", "#FFFFFF", 26);
            // The fringe starts at 446, above the lowest part of the hem, so that it grows out of
            // the cloth. Steps of 30.5 need the invariant culture.
            for (var i = 0; i < 14; i++) Drawn.Line(canvas, FormattableString.Invariant($"M {58 + i * 30.5f} 446 V 486"), "#5DB9EC", 10);
            // The side turns the thumb: 1 points it right and -1 left, so the two prints mirror
            // each other.
            foreach (var (x, side) in new[] { (160f, 1f), (350, -1) })
            {
                var palm = FormattableString.Invariant($"M {x - 44} 300 A 44 50 0 0 1 {x + 44} 300 A 44 50 0 0 1 {x - 44} 300 Z");
                Drawn.Fill(canvas, palm, "#3A4160", "#23283F");
                // Fingers fan out, as the tip lies 1.5 times as far from the middle as the root.
                // Outer ones are shorter: at -34 the tip is at 204.4, at -11 at 190.6.
                foreach (var finger in new[] { -34f, -11, 12, 34 })
                    Drawn.Line(canvas, FormattableString.Invariant($"M {x + finger} 262 L {x + finger * 1.5f} {184 + MathF.Abs(finger) * .6f}"), "#2E3445", 22);
                Drawn.Line(canvas, FormattableString.Invariant($"M {x + side * 38} 306 L {x + side * 76} 262"), "#2E3445", 24);
            }
        });
    }

    /// <summary>
    /// Places are upper left corners, and things are squares. Later things lie in front, so the
    /// order of the arguments matters.
    /// </summary>
    static void Put(string name, params (Sprite Thing, float X, float Y, float Size)[] things) => Sprite.Paint(name, 512, canvas =>
    {
        foreach (var (thing, x, y, size) in things) thing.Paint(canvas, SKRect.Create(x, y, size, size));
    });
}
