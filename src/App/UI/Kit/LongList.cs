using static Kestova.Engine.Make;

namespace Kestova.App;

/// <summary>A row of a <see cref="LongList{T}"/>. It is filled anew whenever it comes in at the other end.</summary>
public abstract class ListCell<T> : Component
{
    public abstract Node Build(float width, float height);

    public abstract void SetData(T data);
}

/// <summary>A list of any length: only the rows in sight exist.</summary>
/// <param name="rowHeight">With the room below the row.</param>
public sealed class LongList<T>(float rowHeight, Func<ListCell<T>> newCell) : Component
{
    const float Gap = 16;

    readonly ScrollView scroll = new() { Content = new("content") };
    readonly List<ListCell<T>> cells = [];
    int[] shown = [];
    IReadOnlyList<T> items = [];
    Node whenEmpty = null!;

    Node Content => scroll.Content!;

    public Node Build(string name, float x, float y, float width, float height, Sprite picture, string empty)
    {
        scroll.Moved.Add(_ => ShowRows());
        whenEmpty = Group("none", 0, 0, width, height, Pic(picture, 0, 60, 220), Text(empty, 44, 0, -110, width - 80, 130, Color.SoftInk));
        whenEmpty.Hide();
        return Group(name, x, y, width, height, new Shape { Color = Color.Clear }, this, new Mask { Radius = 30 }, scroll, Content, whenEmpty);
    }

    /// <summary>Shows these from the first one on.</summary>
    public void Fill(IReadOnlyList<T> items)
    {
        this.items = items;
        Content.Size = new(Node.Width, items.Count * rowHeight);
        while (cells.Count < items.Count && cells.Count * rowHeight < Node.Height + rowHeight) cells.Add(NewCell());
        shown = [.. cells.Select(_ => -1)];
        whenEmpty.Active = items.Count == 0;
        scroll.ToTop();
        ShowRows();
    }

    ListCell<T> NewCell()
    {
        var cell = newCell();
        var row = cell.Build(Node.Width, rowHeight - Gap);
        row.Anchor = new(.5f, 1);
        Content.Add(row);
        return cell;
    }

    // The rows take turns, so a scroll fills only those that come in.
    void ShowRows()
    {
        var above = (1 - scroll.Position.Y) * Math.Max(0, Content.Height - Node.Height);
        var first = Math.Clamp((int)(above / rowHeight), 0, Math.Max(0, items.Count - cells.Count));
        for (var i = first; i < first + cells.Count; i++)
        {
            var cell = cells[i % cells.Count];
            cell.Node.Active = i < items.Count;
            if (i >= items.Count || shown[i % cells.Count] == i) continue;
            shown[i % cells.Count] = i;
            cell.Node.Position = new(0, -(i * rowHeight) - (rowHeight - Gap) / 2);
            cell.SetData(items[i]);
        }
    }
}
