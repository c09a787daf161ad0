/*
 * Looks a sign up by its name, parses its SVG path anew at each drawing, and paints it in one
 * colour, centred in the node's box and scaled to the shorter side.
 */
using SkiaSharp;

namespace Kestova.Engine;

/// <summary>A sign in one colour, drawn as lines in a box of 24 × 24.</summary>
public class Icon : Visual
{
    /// <summary>
    /// Coordinates run from 0 to 24 with y pointing down, so "up" has its tip at 8 and its ends at
    /// 14.5. Solid ones are filled as well as stroked.
    /// </summary>
    static readonly Dictionary<string, (string Path, bool Solid)> signs = new()
    {
        ["next"] = ("M8 5.5 L18.5 12 L8 18.5 Z", true),
        ["back"] = ("M16 5.5 L5.5 12 L16 18.5 Z", true),
        ["pause"] = ("M8 6 V18 M16 6 V18", false),
        ["stop"] = ("M7 7 H17 V17 H7 Z", true),
        ["refresh"] = ("M18.5 12 A6.5 6.5 0 1 1 15.5 6.5 M15 2.8 L16 7 L11.8 7.8", false),
        ["check"] = ("M5 12.5 L10 17.5 L19 7", false),
        ["close"] = ("M6.5 6.5 L17.5 17.5 M17.5 6.5 L6.5 17.5", false),
        ["plus"] = ("M12 5 V19 M5 12 H19", false),
        ["minus"] = ("M5 12 H19", false),
        ["menu"] = ("M5 7 H19 M5 12 H19 M5 17 H19", false),
        ["left"] = ("M14.5 5.5 L8 12 L14.5 18.5", false),
        ["right"] = ("M9.5 5.5 L16 12 L9.5 18.5", false),
        ["up"] = ("M5.5 14.5 L12 8 L18.5 14.5", false),
        ["down"] = ("M5.5 9.5 L12 16 L18.5 9.5", false),
        ["eye"] = ("M3 12 Q12 3.5 21 12 Q12 20.5 3 12 M12 9.2 A2.8 2.8 0 1 0 12 14.8 A2.8 2.8 0 1 0 12 9.2", false),
        ["eye off"] = ("M3 12 Q12 3.5 21 12 Q12 20.5 3 12 M5 19.5 L19 4.5", false),
        ["full"] = ("M5 9.5 V5 H9.5 M14.5 5 H19 V9.5 M19 14.5 V19 H14.5 M9.5 19 H5 V14.5", false),
        ["speaker"] = ("M4.5 9.5 H8 L12.5 5.5 V18.5 L8 14.5 H4.5 Z M16 9 Q18.3 12 16 15", false),
    };

    public Icon() { }

    public Icon(string name) => Name = name;

    public string Name { get; set => Look(ref field, value); } = "";

    protected internal override void Draw(SKCanvas canvas, SKRect box, float opacity)
    {
        // An unknown name, like the empty one it starts with, draws nothing and throws nothing.
        if (!signs.TryGetValue(Name, out var sign)) return;
        using var path = SKPath.ParseSvgPathData(sign.Path);
        // The outline of a solid sign adds 1 on each side and rounds its corners: "stop", from 7
        // to 17, covers 6 to 18.
        using var paint = new SKPaint
        {
            IsAntialias = true,
            Color = Color.Fade(opacity),
            Style = sign.Solid ? SKPaintStyle.StrokeAndFill : SKPaintStyle.Stroke,
            StrokeWidth = sign.Solid ? 2 : 2.8f,
            StrokeCap = SKStrokeCap.Round,
            StrokeJoin = SKStrokeJoin.Round,
        };
        // A box of 48 × 96 gives 2: the sign takes 48 × 48, and a line of 2.8 becomes 5.6 thick.
        var scale = Math.Min(box.Width, box.Height) / 24;
        canvas.Save();
        // Moved before scaling, so the offset is in the box's units, hence 12 * scale for half a
        // sign.
        canvas.Translate(box.MidX - 12 * scale, box.MidY - 12 * scale);
        canvas.Scale(scale);
        canvas.DrawPath(path, paint);
        canvas.Restore();
    }
}
