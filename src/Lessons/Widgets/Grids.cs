namespace Kestova.Lessons;

/// <summary>Gives a grid cells of such a size that its columns and rows fill it.</summary>
public abstract class GridFitter : Component
{
    /// <summary>Columns and rows.</summary>
    public int xVal, yVal;

    protected override void OnStart()
    {
        if (xVal == 0 || yVal == 0 || Node.Get<Grid>() is not { } grid) return;
        var count = new Vector2(xVal, yVal);
        grid.Columns = xVal;
        grid.Cell = Shaped((Node.Extent - grid.Spacing * (count - Vector2.One) - 2 * grid.Padding) / count);
    }

    protected abstract Vector2 Shaped(Vector2 cell);
}

public sealed class GridLayoutCtrl : GridFitter
{
    /// <summary>Lets go of the items once they have their places, so that they can be dragged away.</summary>
    public bool needDisableGridLayout;

    protected override Vector2 Shaped(Vector2 cell) => cell;

    protected override void OnStart()
    {
        base.OnStart();
        if (needDisableGridLayout && xVal != 0 && yVal != 0 && Node.Get<Grid>() is { } grid) After(.1f, () => grid.Enabled = false);
    }
}

/// <summary>The same with square cells.</summary>
public sealed class GridLayoutSquare : GridFitter
{
    protected override Vector2 Shaped(Vector2 cell) => new(Math.Min(cell.X, cell.Y));
}

/// <summary>Keeps the player's buttons away while it is shown.</summary>
public class HideControlNextPanel : Component
{
    protected override void OnFrame() => GameManager.instance.ControlNextPanel(false, false, false);
}

/// <summary>The children change places whenever they are shown, so that nobody learns the places in place of the answers.</summary>
public sealed class Shuffled : Component
{
    protected override void OnShown()
    {
        Node[] order = [.. Node.Children];
        World.Random.Shuffle(order);
        foreach (var child in order) child.ToFront();
    }
}
