using static Kestova.Engine.Make;

namespace Kestova.App;

/// <summary>A yellow bubble that points at something.</summary>
public sealed class Tooltip : Component
{
    /// <summary>The side of the target on which it sits.</summary>
    public enum Origin { Top, Bottom, Left, Right }

    public Label description = null!;
    public Vector2 offset;
    public Origin origin;

    Vector2 Side => origin switch
    {
        Origin.Top => Vector2.UnitY,
        Origin.Bottom => -Vector2.UnitY,
        Origin.Left => -Vector2.UnitX,
        _ => Vector2.UnitX,
    };

    public static Node Build(Tooltip tooltip, string name, string text)
    {
        var side = tooltip.Side;
        tooltip.description = new Label(text, 36) { AutoSize = false };
        tooltip.offset += side * 26;
        var edge = new Vector2(.5f, .5f) - side / 2;
        var padding = new Vector2(34, 20);
        var tip = new Node("tip") { Anchor = edge, Position = -side * padding, Size = new(34, 34), Angle = 45, With = { new Shape { Color = Color.Yellow, Radius = 6 } } };
        return new(name)
        {
            Pivot = edge,
            Touchable = false,
            Active = false,
            With =
            {
                new Shape { Color = Color.Yellow, Radius = 36 },
                tooltip,
                new Row { FitWidth = true, FitHeight = true, Padding = padding },
                new Node("text") { With = { tip, tooltip.description, new FitText { MaxWidth = 520 } } },
            },
        };
    }

    internal void ShowAt(Node target)
    {
        if (Node.Parent is not { } parent) return;
        Node.Position = parent.FromWorld(target.Middle) - parent.Corner - parent.Extent / 2 + Side * target.Extent / 2 + offset;
        Node.Restart();
    }

    protected override void OnShown()
    {
        Node.Zoom = .3f;
        Node.ScaleTo(1, .3f).Ease(Ease.Back);
    }
}
