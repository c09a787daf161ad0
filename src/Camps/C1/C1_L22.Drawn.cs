/*
 * Paints three sock pictures as the assembly loads and builds the two settings that need more than
 * one layer: a figure standing in a sock, and the queen's hall. InASock puts the inside of the
 * sock first, then the figure in a masked group, then the open front, so that the wool covers the
 * lower body. It divides by the role's own size, so figures of different sizes fill the same sock.
 * InTheHall lays its pieces over Hall on one page.
 */
namespace Kestova.Camps;

// The queen's hall at all hours, and the sock that somebody sleeps in.
public sealed partial class C1_L22
{
    /// <summary>
    /// Each name is both the key under which Knit paints and the one by which Pic finds the
    /// picture, so the two must stay the same.
    /// </summary>
    const string sock = "knitted sock", openSock = "knitted sock from before", inTheSock = "inside of a knitted sock";

    /// <summary>
    /// The runtime calls a module initializer before other code of the module runs, so the pictures
    /// have their names before a page asks for them.
    /// </summary>
    [ModuleInitializer]
    internal static void Knit()
    {
        // A tail, not a whole path: it goes on from x 655 and comes back to x 245, where Z closes
        // it. Whatever opening is put before it must run from 245 to 655.
        const string sole = "L 655 560 C 655 640 700 668 775 696 C 905 744 985 800 975 884 C 965 972 890 985 780 982 L 480 962 C 330 944 240 864 245 700 Z";
        Sprite.Paint(inTheSock, 1024, canvas =>
        {
            Drawn.Fill(canvas, "M 237 150 A 213 68 0 0 1 663 150 A 213 68 0 0 1 237 150 Z", "#8BE39A", "#5CC873");
            Drawn.Fill(canvas, "M 262 152 A 188 50 0 0 1 638 152 V 250 H 262 Z", "#1F6B34", "#12451F");
        });
        // This arc bows downwards, from y 150 to 212 in the middle, and leaves the dark inside
        // visible above the front edge.
        Sprite.Paint(openSock, 1024, canvas => Wool(canvas, $"M 245 150 A 205 62 0 0 0 655 150 {sole}"));
        Sprite.Paint(sock, 1024, canvas => Wool(canvas, $"M 245 110 Q 450 84 655 110 {sole}"));
    }

    static void Wool(SKCanvas canvas, string outline)
    {
        using var whole = SKPath.ParseSvgPathData(outline);
        canvas.Save();
        // Toe, heel, stripes and stitches are all drawn beyond the outline, and only this clip
        // trims them to the sock.
        canvas.ClipPath(whole, antialias: true);
        Drawn.Fill(canvas, outline, "#6BDB7C", "#43B257");
        Drawn.Fill(canvas, "M 770 620 C 700 740 690 860 740 1010 H 1024 V 620 Z M 200 640 C 330 660 420 760 430 1010 H 200 Z", "#55ACFF", "#2F86EA");
        foreach (var y in new[] { 250, 340 }) Drawn.Line(canvas, $"M 220 {y} Q 450 {y + 70} 680 {y}", "#FFD95A", 42);
        // Stitches, row upon row.
        using var stitch = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 7, StrokeCap = SKStrokeCap.Round, Color = ((SKColor)(Color)"#0E4A2A").WithAlpha(38) };
        // Rows run from y 90 to 90 + 35 * 26 = 1000, and each has 23 zigzags of 34, which reach
        // from x 230 to 1012.
        using var stitches = SKPath.ParseSvgPathData(string.Join(" ", Enumerable.Range(0, 36).Select(row => $"M 230 {90 + row * 26} {string.Concat(Enumerable.Repeat("l 17 17 l 17 -17 ", 23))}")));
        canvas.DrawPath(stitches, stitch);
        // It is round: light from the left, and shade along the right and below.
        using var light = new SKPaint
        {
            Shader = SKShader.CreateLinearGradient(new(245, 0), new(655, 0),
            [SKColors.White.WithAlpha(0), SKColors.White.WithAlpha(80), SKColors.White.WithAlpha(0), ((SKColor)(Color)"#0B3A5A").WithAlpha(70)], [0, .25f, .5f, 1],
            SKShaderTileMode.Clamp)
        };
        canvas.DrawRect(0, 0, 1024, 690, light);
        canvas.Restore();
    }

    /// <summary>Somebody stands in a sock and looks out of it. Its toe is on this ground.</summary>
    static Node InASock(string who, float x, float ground, float size, Pose pose = Pose.Stand, Feeling feels = Feeling.Asleep, Sprite? wears = null) => AsOne(
        Pic(inTheSock, x, ground + 385 * size, 800 * size),
        // Nobody's tail hangs out.
        Group("in it", x - 48 * size, ground + 950 * size, 430 * size, 680 * size, new Mask(),
            Friend(who, 0, pose, size / Role.Of(who).Size, -605 * size, wears: wears).Feels(feels).Meant()),
        Pic(openSock, x, ground + 385 * size, 800 * size));

    /// <summary>The queen's hall: sun in its coloured windows, or candles.</summary>
    static Node Hall(Mood hour, float zoom = 1, float x = 0, float y = 0)
    {
        // The casts in the first arm make the switch yield colours, so the strings in the others
        // convert.
        var (stone, glass) = hour switch
        {
            Mood.Evening => ((Color)"#FFD3B0", (Color)"#FFB98A"),
            Mood.Night => ("#8C84D6", "#7F8CF0"),
            _ => ("#FFF6E8", Color.White),
        };
        return Group("hall", x, y, 0, 0,
            Stretched("scenery/castle hall", 0, 0, 1960, 1103).Lit(stone),
            AsOne(SideBySide(3, 640).Select(at => Near("castle window", at, 170, 640).Lit(glass))),
            AsOne(SideBySide(2, 640).Select(at => hour == Mood.Day
                ? Near(at < 0 ? "red banner" : "blue banner", at, 270, 380)
                : AsOne(Pic("soft light", at, 250, 760), Near("candles", at, 200, 330))))).Sized(zoom);
    }

    static Node InTheHall(Mood hour, params IEnumerable<IPiece?> with) => InTheHall(hour, 1, 0, 0, with);

    /// <summary>The same from nearer.</summary>
    static Node InTheHall(Mood hour, float zoom, float x, float y, params IEnumerable<IPiece?> with) => Page(Place.Paper, [Hall(hour, zoom, x, y), .. with]);
}
