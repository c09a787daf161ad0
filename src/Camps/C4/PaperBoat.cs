namespace Kestova.Camps;

/// <summary>
/// Shapes cut out of paper, "paper triangle", "paper square", "paper oval", "paper diamond", "paper cube", "paper line" and "paper corner", and the "paper boat" that is made of them.
/// </summary>
static class PaperBoat
{
    const string Square = "M4 4 H96 V96 H4 Z", Left = "M4 4 H96 V96 Z", Right = "M4 4 H96 L4 96 Z", Sail = "M4 4 L96 96 H4 Z", SmallSail = "M96 4 V96 H4 Z",
        Diamond = "M50 4 L96 50 L50 96 L4 50 Z", Oval = "M50 20 A44 30 0 1 0 50 80 A44 30 0 1 0 50 20 Z", Mast = "M46 0 H54 V100 H46 Z";

    /// <summary>From the middle of a boat that is 600 high.</summary>
    static readonly (string Path, Color Color, float X, float Y, float Size)[] pieces =
    [
        (Mast, "#A9704A", 4, 40, 340), (Sail, Color.Green, 134, 50, 250), (SmallSail, Color.Yellow, -84, 10, 170),
        (Left, Color.Red, -195, -190, 130), (Square, Color.Blue, -65, -190, 130), (Square, Color.Orange, 65, -190, 130), (Right, Color.Red, 195, -190, 130),
        (Diamond, "#4DC4C0", 4, 240, 96), (Oval, Color.White, -65, -190, 70), (Oval, Color.White, 65, -190, 70),
    ];

    /// <summary>The pieces lie about, and from that second on they fly together.</summary>
    public static Node Building(float x, float y, float size, float at) => Group("boat", x, y, size, size, pieces.Select((p, i) =>
    {
        var place = new Vector2(p.X, p.Y) * size / 600;
        var from = new Vector2((i % 5 - 2) * .25f, i / 5 * -.44f + .26f) * size;
        var piece = Group("piece", from.X, from.Y, p.Size * size / 600, p.Size * size / 600, new Form(p.Path, p.Color.Lighter(.15f)) { Bottom = p.Color.Darker(.06f) });
        piece.Angle = i * 47 % 60 - 30;
        return piece.Moves(place.X, place.Y, at + i * .18f, .5f).Turns(0, at + i * .18f, .5f).Sounds("fx:pop", at + i * .18f + .4f);
    }));

    /// <summary>Where a shape has its corners, from its middle, in a picture of that size.</summary>
    public static Vector2[] Corners(string shape, float size) => [.. (shape switch
    {
        "triangle" => new[] { (50f, 12f), (92, 86), (8, 86) },
        "square" => [(14, 14), (86, 14), (86, 86), (14, 86)],
        "diamond" => [(50, 6), (86, 50), (50, 94), (14, 50)],
        _ => [],
    }).Select(c => new Vector2(c.Item1 - 50, 50 - c.Item2) * size / 100)];

    /// <summary>A shape whose corners light up one by one, from that second on.</summary>
    public static Node Counted(string shape, float x, float y, float size, float at) => Group(shape, x, y, size, size,
        [Big($"paper {shape}", 0, 0, size),
            .. Corners(shape, size).Select((corner, i) => Pill("corner", corner.X, corner.Y, size * .15f, size * .15f, Color.Red,
                Text($"{i + 1}", size * .1f, 0, 0, size * .15f, color: Color.White, weight: 800)).Comes(at + i * .55f).Sounds("fx:pop", at + i * .55f))]);

    [ModuleInitializer]
    internal static void Paint()
    {
        foreach (var shape in new[] { "triangle", "square", "diamond", "oval", "circle" }) Sprite.Paint($"paper {shape}", 512, canvas => Cut(canvas, FormOf(shape).Path, FormOf(shape).Color, 0, 0, 512));
        // A square is all there, and a ring shows the corner that is meant.
        Sprite.Paint("paper corner", 512, canvas =>
        {
            Drawn.Fill(canvas, "M 20 190 H 340 V 500 H 20 Z", "#7FB8FF", "#4F8DF0");
            Drawn.Fill(canvas, "M 226 190 H 340 V 304 Z", "#FFD35C", "#FFB02E");
            using var ring = new SKPaint { IsAntialias = true, Color = Color.Red, Style = SKPaintStyle.Stroke, StrokeWidth = 30 };
            canvas.DrawCircle(318, 212, 128, ring);
        });
        Sprite.Paint("paper line", 512, canvas =>
        {
            Drawn.Line(canvas, "M 36 452 L 386 160", "#2F7FD6", 26);
            ((Sprite)"✏️").Paint(canvas, SKRect.Create(330, 10, 180, 180));
        });
        Sprite.Paint("paper cube", 512, canvas =>
        {
            Drawn.Fill(canvas, "M 256 24 L 470 136 L 256 250 L 42 136 Z", "#FFD98A", "#FFC65C");
            Drawn.Fill(canvas, "M 42 136 L 256 250 V 490 L 42 372 Z", "#FFAE4A", "#F2942E");
            Drawn.Fill(canvas, "M 470 136 L 256 250 V 490 L 470 372 Z", "#EE8A34", "#D9701F");
            Drawn.Line(canvas, "M 42 136 L 256 250 L 470 136 M 256 250 V 490", "#FFF0CC", 9);
        });
        Sprite.Paint("paper boat", 600, canvas =>
        {
            foreach (var p in pieces) Cut(canvas, p.Path, p.Color, 300 + p.X - p.Size / 2, 300 - p.Y - p.Size / 2, p.Size);
        });
    }

    static void Cut(SKCanvas canvas, string outline, Color color, float left, float top, float size)
    {
        canvas.Save();
        canvas.Translate(left, top);
        canvas.Scale(size / 100);
        Drawn.Line(canvas, outline, color, 4);
        Drawn.Fill(canvas, outline, color.Lighter(.18f), color.Darker(.06f));
        canvas.Restore();
    }
}
