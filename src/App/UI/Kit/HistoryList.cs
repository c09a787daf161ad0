/*
 * Shows rows of comment, time and figure in a scrolling column, or a note if there are none. Build
 * comes first, as it creates the content node; Fill may then be called repeatedly and replaces all
 * rows.
 */
using static Kestova.Engine.Make;

namespace Kestova.App;

/// <summary>What happened when, the newest first: a comment, its time and a figure in each row.</summary>
public sealed class HistoryList : Component
{
    readonly ScrollView scroll = new();
    string empty = "";

    public Node Build(string name, float x, float y, float width, float height, string whenEmpty)
    {
        empty = whenEmpty;
        scroll.Content = Ui.Scrolled(width, new Column { FitHeight = true, Spacing = new(0, 16) });
        return Group(name, x, y, width, height, new Shape { Color = Color.Clear }, this, new Mask { Radius = 30 }, scroll, scroll.Content);
    }

    public void Fill(IEnumerable<(string Comment, string Time, string Figure)> rows)
    {
        var content = scroll.Content!;
        content.DestroyChildren();
        // Times are compared as text, character by character, so they need a fixed width with the
        // largest unit first: "9:30" would stand before "10:05", but "09:30" stands after it. A
        // figure with a leading minus gets the softer colour.
        foreach (var (comment, time, figure) in rows.OrderByDescending(r => r.Time, StringComparer.Ordinal))
            content.Add(Pill("row", 0, 0, content.Width, 110, Color.Mist,
                Text(RichText.Escape(comment), 38, -content.Width * .12f, 20, content.Width * .66f, 54, align: Align.Left),
                Text(RichText.Escape(time), 28, -content.Width * .12f, -26, content.Width * .66f, 40, Color.SoftInk, Align.Left),
                Text(figure, 46, content.Width * .35f, 0, content.Width * .22f, color: figure.StartsWith('-') ? Color.SoftInk : Color.Orange, align: Align.Right)));
        if (content.Children.Count == 0) content.Add(Group("none", 0, 0, content.Width, 560, Pic("🌟", 0, 30, 220), Text(empty, 44, 0, -140, content.Width, color: Color.SoftInk)));
        scroll.ToTop();
    }
}
