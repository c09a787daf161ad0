namespace Kestova.Engine;

/// <summary>Gives the shown children of its node their places, whenever something has changed.</summary>
public abstract class Layout : Component
{
    public Vector2 Spacing { get; set => Look(ref field, value); } = new(20, 20);

    /// <summary>Room at the sides, and above and below.</summary>
    public Vector2 Padding { get; set => Look(ref field, value); }

    /// <summary>Takes the size of its content: x, y or both.</summary>
    public bool FitWidth { get; set => Look(ref field, value); }

    public bool FitHeight { get; set => Look(ref field, value); }

    public abstract void Arrange();

    protected Node[] Shown => [.. Node.Children.Where(c => c.Active)];

    protected void Fit(Vector2 content)
    {
        var missing = content + 2 * Padding - Node.Extent;
        // Rounding alone would keep it moving, and the window drawing, for ever.
        if (FitWidth && MathF.Abs(missing.X) > .01f) Node.Size += new Vector2(missing.X, 0);
        if (FitHeight && MathF.Abs(missing.Y) > .01f) Node.Size += new Vector2(0, missing.Y);
    }

    /// <summary>Puts a child's middle at this point, counted from the upper left corner of the content.</summary>
    protected void Put(Node child, float right, float down)
    {
        var middle = Node.Corner + new Vector2(Padding.X + right, Node.Height - Padding.Y - down);
        child.LocalPosition = middle + (child.Pivot - new Vector2(.5f, .5f)) * child.Extent * child.Scale;
    }

    protected static Vector2 Taken(Node child) => child.Extent * Vector2.Abs(child.Scale);
}

/// <summary>Side by side, from left to right.</summary>
public sealed class Row : Layout
{
    public Align Align { get; set => Look(ref field, value); } = Align.Center;

    public override void Arrange()
    {
        var children = Shown;
        var taken = children.Sum(c => Taken(c).X) + Spacing.X * Math.Max(0, children.Length - 1);
        Fit(new(taken, children.Select(c => Taken(c).Y).DefaultIfEmpty().Max()));
        var free = Node.Width - 2 * Padding.X - taken;
        var x = Align switch { Align.Left => 0, Align.Right => free, _ => free / 2 };
        foreach (var child in children)
        {
            var width = Taken(child).X;
            Put(child, x + width / 2, (Node.Height - 2 * Padding.Y) / 2);
            x += width + Spacing.X;
        }
    }
}

/// <summary>One below the other, from the top.</summary>
public sealed class Column : Layout
{
    public Stand Stand { get; set => Look(ref field, value); } = Stand.Top;

    public override void Arrange()
    {
        var children = Shown;
        var taken = children.Sum(c => Taken(c).Y) + Spacing.Y * Math.Max(0, children.Length - 1);
        Fit(new(children.Select(c => Taken(c).X).DefaultIfEmpty().Max(), taken));
        var free = Node.Height - 2 * Padding.Y - taken;
        var y = Stand switch { Stand.Top => 0, Stand.Bottom => free, _ => free / 2 };
        foreach (var child in children)
        {
            var height = Taken(child).Y;
            Put(child, (Node.Width - 2 * Padding.X) / 2, y + height / 2);
            y += height + Spacing.Y;
        }
    }
}

/// <summary>Cells of one size, row after row.</summary>
public sealed class Grid : Layout
{
    public Vector2 Cell { get; set => Look(ref field, value); } = new(200, 200);

    /// <summary>How many stand side by side; 0 is as many as fit.</summary>
    public int Columns { get; set => Look(ref field, value); }

    public Align Align { get; set => Look(ref field, value); } = Align.Center;

    /// <summary>A last line that isn't full stands in the middle.</summary>
    public bool CentersLast { get; set => Look(ref field, value); }

    public override void Arrange()
    {
        var children = Shown;
        var room = Node.Width - 2 * Padding.X;
        var columns = Columns > 0 ? Columns : Math.Max(1, (int)((room + Spacing.X + .5f) / (Cell.X + Spacing.X)));
        var rows = (children.Length + columns - 1) / columns;
        var taken = new Vector2(columns, rows) * (Cell + Spacing) - Spacing;
        Fit(Vector2.Max(taken, Vector2.Zero));
        var free = Node.Width - 2 * Padding.X - taken.X;
        var left = Align switch { Align.Left => 0, Align.Right => free, _ => free / 2 };
        for (var i = 0; i < children.Length; i++)
        {
            var missing = CentersLast && rows > 1 ? Math.Max(0, (i / columns + 1) * columns - children.Length) : 0;
            children[i].Size = Cell;
            Put(children[i], left + (i % columns + missing / 2f) * (Cell.X + Spacing.X) + Cell.X / 2, i / columns * (Cell.Y + Spacing.Y) + Cell.Y / 2);
        }
    }
}

/// <summary>Takes the size of its own text.</summary>
public sealed class FitText : Layout
{
    public float MaxWidth { get; set => Look(ref field, value); } = float.MaxValue;

    public override void Arrange()
    {
        if (Node.Get<Label>() is not { } label) return;
        var size = label.Measure();
        if (size.X > MaxWidth) size = label.Measure(MaxWidth);
        FitWidth = FitHeight = true;
        Fit(size + new Vector2(2, 0));
    }
}
