using System.Globalization;
using static Kestova.Engine.Make;

namespace Kestova.Lessons;

/// <summary>The pieces of which scenery is made. Nobody can touch them.</summary>
public static class Scenic
{
    /// <summary>What can stand side by side, in this order.</summary>
    public static readonly Color[] Pastels = ["#FFE3E6", "#DDF1FF", "#FFF1C9", "#DFF5D3", "#EBE1FF"],
        Strong = [Color.Red, Color.Blue, Color.Yellow, Color.Green, Color.Purple];

    public static Node Box(float x, float y, float width, float height, float radius, Color color, Color? bottom = null) =>
        Group("", x, y, width, height, new Shape { Color = color, Bottom = bottom, Radius = radius, Touchable = false }, new Surface { Material = Material.Clay });

    public static Node Oval(float x, float y, float width, float height, Color color, Color? bottom = null) =>
        Group("", x, y, width, height, new Shape { Color = color, Bottom = bottom, Oval = true, Touchable = false }, Grounds.OnOval(width, height, color));

    /// <summary>A board of wood.</summary>
    public static Node Plank(float x, float y, float width, float height, Color? dyed = null) =>
        Group("", x, y, width, height, new Shape { Color = dyed ?? "#E8B98A", Radius = 14, Touchable = false }, new Surface { Kind = -1 });

    /// <summary>Striped cloth over a stall: its middle, how far down it hangs from y, and how wide it is.</summary>
    public static IEnumerable<Node> Awning(float x, float y, float width, int stripes, Color color) =>
    [
        .. Kit.SideBySide(stripes, width / stripes).Select((side, i) => (X: x + side, Color: i % 2 == 0 ? color : Color.White)).SelectMany(s => new[]
        {
            Box(s.X, y - 51, width / stripes + 1, 128, 48, s.Color, s.Color.Darker(.1f)),
            Box(s.X, y - 18, width / stripes + 1, 60, 0, s.Color),
        }),
        Box(x, y, width + 14, 16, 8, color.Darker(.12f)),
    ];

    /// <summary>A ground or a wall: a picture that fills this area, whatever its own form.</summary>
    public static Node Stretched(Sprite picture, float x, float y, float width, float height) =>
        Group("", x, y, width, height, new Picture(picture) { KeepAspect = false, Touchable = false });

    /// <summary>Any form: an SVG path, seen from its own place, with a soft edge.</summary>
    public static Node Cut(string path, float edge, Color color, Color? bottom = null) =>
        new() { Pivot = new(0, 1), With = { new Form(path, color) { Bottom = bottom ?? color, Edge = edge, Touchable = false }, new Surface { Material = Material.Clay } } };

    /// <summary>A path of which only the line is seen.</summary>
    public static Node Stroke(string path, float thickness, Color color, Color? bottom = null)
    {
        var line = Cut(path, thickness, color, bottom);
        line.Get<Form>()!.Open = true;
        return line;
    }

    /// <summary>Light on something round, along its upper left rim: that far out from its middle.</summary>
    public static Node Gleam(Vector2 size, float share, float thickness)
    {
        var radius = size / 2 * share;
        string Rim(float degrees) => Point(MathF.Cos(degrees * MathF.PI / 180) * radius.X, -MathF.Sin(degrees * MathF.PI / 180) * radius.Y);
        return Stroke($"M {Rim(118)} A {Point(radius.X, radius.Y)} 0 0 0 {Rim(158)}", thickness, "#FFFFFFD9");
    }

    public static string Point(float x, float y) => string.Create(CultureInfo.InvariantCulture, $"{x:0.#} {y:0.#}");

    public static Node Cord(Color color, float thickness, params IEnumerable<Vector2> points) =>
        Group("", 0, 0, 0, 0, new Line { Points = [.. points], Thickness = thickness, Color = color, Touchable = false });

    public static Node Turned(this Node piece, float degrees)
    {
        piece.Angle = degrees;
        return piece;
    }

    public static Node Sized(this Node piece, float size)
    {
        piece.Zoom = size;
        return piece;
    }

    /// <summary>Looks the other way.</summary>
    public static Node Mirrored(this Node piece)
    {
        piece.Scale = new(-1, 1);
        return piece;
    }

    public static Node Edged(this Node piece, float thickness, Color color)
    {
        var shape = piece.Get<Shape>()!;
        (shape.Border, shape.BorderColor) = (thickness, color);
        return piece;
    }

    public static Node Shaded(this Node piece, float depth)
    {
        piece.Get<Shape>()!.Shadow = depth;
        return piece;
    }

    /// <summary>The box that these pieces fill together.</summary>
    public static (Vector2 From, Vector2 To) Bounds(IEnumerable<Node> pieces)
    {
        var corners = pieces.SelectMany(piece => piece.Get<Form>() is { } form
            ? form.Path.Split(' ').Where(word => !char.IsLetter(word[0])).Select(number => float.Parse(number, CultureInfo.InvariantCulture)).Chunk(2)
                .Select(at => piece.Position + new Vector2(at[0], -at[1]))
            : [piece.Position - piece.Size / 2, piece.Position + piece.Size / 2]).ToArray();
        return (corners.Aggregate(Vector2.Min), corners.Aggregate(Vector2.Max));
    }
}
