using static Kestova.Lessons.Kit;

namespace Kestova.Lessons;

/// <summary>Walks along a wall of shadows: three of them are seen from close by, and their pictures stand on a board below them.</summary>
public sealed class InThrees : Component
{
    const int AtOnce = 3;

    // In each lesson the right one stands elsewhere at first.
    readonly int turn = Lesson.Number.Lesson;

    Node? board;
    Vector2[] places = [];

    Node Homes => Node["homes"];

    /// <summary>Shadows that nobody asks for. They come when fewer than three are left, so that the last one has to be chosen, too.</summary>
    IReadOnlyList<Node> Besides => Node.Child("besides")?.Children ?? [];

    /// <summary>Goes on to the shadow that is looked for now, or steps back when all are found.</summary>
    public void Look(Node stage, int found)
    {
        var wall = Node["shadows"];
        var shadows = wall.Children;
        if (wall.Get<Row>() is { } inRow)
        {
            inRow.Arrange();
            wall.Remove(inRow);
        }
        if (places.Length == 0) places = [.. shadows.Select(shadow => shadow.Position)];
        foreach (var (shadow, place) in shadows.Zip(places)) shadow.Position = place;
        if (found >= shadows.Count)
        {
            board?.Hide();
            Homes.Hide();
            Node.Child("besides")?.Hide();
            foreach (var shadow in shadows) shadow.Opacity = 1;
            Outlook.Whole.Of(stage);
            return;
        }
        Node[] all = [.. shadows, .. Besides];
        var next = Math.Min(found, Math.Max(0, all.Length - AtOnce));
        Node[] seen = [.. all.Skip(next).Take(AtOnce)];
        // Whoever would be cut by the edge comes back when all are found.
        foreach (var shadow in all) shadow.Opacity = seen.Contains(shadow) ? 1 : 0;
        var size = seen[0].Width;
        var zoom = 465 / Math.Clamp(size, 250, 310);
        var first = Math.Min(next, places.Length - seen.Length);
        var middle = Outlook.At(new((places[first].X + places[first + seen.Length - 1].X) / 2, wall.Position.Y + size * .66f - 540 / zoom), zoom).Middle;
        foreach (var (i, shadow) in Among(seen[0], turn + next, seen[1..]).Index()) shadow.Position = places[first + i];
        // Above the subtitle.
        var y = middle.Y - 350 / zoom;
        if (Homes.Get<Row>() is { } row) Homes.Remove(row);
        (Homes.Position, Homes.Scale) = (new(middle.X, y + size * .4f), new(.86f));
        var types = seen.Select(shadow => shadow.Get<Slot>()!.acceptedItemType).ToArray();
        Node[] open = [.. Homes.Children.Where(home => home.Children.Any(card => card.Get<Item>() is { } item && types.Contains(item.itemType)))];
        foreach (var home in Homes.Children) home.Active = open.Contains(home);
        foreach (var (home, x) in open.Zip(SideBySide(open.Length, size * 1.3f))) home.Position = new(x, 0);
        board ??= Node.Add(Scenic.Plank(0, 0, 1920, 26), Homes.Index);
        board.Position = new(middle.X, y);
        board.Show();
        Homes.Show();
        Outlook.At(middle, zoom).Of(stage);
    }

    /// <summary>Whoever is found steps out of the shadow towards the child. Nothing stands in the way until the next one is looked for.</summary>
    public void StepsOut(Node found)
    {
        board?.Hide();
        Homes.Hide();
        var shadow = found.Parent!.Children[0];
        // Somebody else may have come instead.
        if (!found.Active) shadow.Hide();
        else
        {
            shadow.MoveTo(shadow.Position + new Vector2(30, -14), .4f);
            shadow.Get<Picture>()!.Color = Color.Black.Fade(.3f);
            // Whoever jumps for joy keeps his head below the upper edge.
            found.MoveTo(found.Position - new Vector2(0, found.Height * .15f), .4f);
        }
    }
}
