/*
 * Build makes the bubble hidden, and its owner then places it with setTooltipPosition before
 * ShowTooltip. The origin yields one unit vector, Side, from which pivot, tip and distance follow,
 * so it has to be set before Build.
 */
namespace Kestova.App;

/// <summary>A yellow bubble that points at something.</summary>
public sealed class Tooltip : Component
{
    /// <summary>The side of the target on which it sits.</summary>
    public enum Origin { Top, Bottom, Left, Right }

    public Label description = null!;
    public Vector2 offset;

    /// <summary>Plays "Transition" when it shows.</summary>
    public Animator? animator;
    public Origin origin;

    public Origin CurOrigin
    {
        get => origin;
        set => origin = value;
    }

    Vector2 Side => origin switch
    {
        Origin.Top => Vector2.UnitY,
        Origin.Bottom => -Vector2.UnitY,
        Origin.Left => -Vector2.UnitX,
        _ => Vector2.UnitX,
    };

    public Node Build(string name, string text)
    {
        var side = Side;
        description = new Label(text, 36) { AutoSize = false };
        animator = new Animator { Motions = [new() { Name = "Transition", Length = .3f, Tracks = [Track.Of("", Moves.Scale, (0, .3f), (.2f, 1.08f), (.3f, 1))] }] };
        // Keeps the bubble 26 units off its target, on top of an offset set before. Each call adds
        // it again, so build a tooltip once.
        offset += side * 26;
        // The edge that faces the target. For Right, (.5, .5) - (.5, 0) gives (0, .5), the middle
        // of the left edge.
        var edge = new Vector2(.5f, .5f) - side / 2;
        var padding = new Vector2(34, 20);
        // A square turned by 45 degrees, half of which juts out as the arrow. It hangs on the text
        // node, inside the padding, so it is moved out by that much: (-34, 0) for Right.
        var tip = new Node("tip") { Anchor = edge, Position = -side * padding, Size = new(34, 34), Angle = 45, With = { new Shape { Color = Color.Yellow, Radius = 6 } } };
        return new(name)
        {
            Pivot = edge,
            Touchable = false,
            Active = false,
            With =
            {
                new Shape { Color = Color.Yellow, Radius = 36 },
                this,
                animator,
                new Row { FitWidth = true, FitHeight = true, Padding = padding },
                new Node("text") { With = { tip, description, new FitText { MaxWidth = 520 } } },
            },
        };
    }

    public void setDesciption(Label newDescription) => description = newDescription;

    /// <summary>Beside something of this size, whose middle stands there as seen from the middle of the tooltip's parent.</summary>
    public void setTooltipPosition(float x, float y, float width, float height) =>
        Node.Position = new Vector2(x, y) + Side * new Vector2(width, height) / 2 + offset;

    public void ShowTooltip()
    {
        Node.Show();
        (Node.Zoom, Node.Rotation) = (1, Vector3.Zero);
        PlayAnimation();
    }

    public void HideTooltip() => Node.Hide();

    public void PlayAnimation() => animator?.Play("Transition");
}
