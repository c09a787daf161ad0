using static Kestova.Engine.Make;

namespace Kestova.Lessons;

// Words that are put under what they name, in a scene of its own instead of birds' houses.
public static partial class Kit
{
    /// <summary>
    /// Whatever has got its name does something. It takes the place of the picture and is counted from its middle:
    /// <c>NameThem(words, housed: false).OnceNamed(Cupboards(5, 366, Color.Blue), Pic("🪁", 0, 40, 290), …)</c>
    /// </summary>
    /// <param name="behind">What they all stand on.</param>
    public static Node OnceNamed(this Node named, Node behind, params IReadOnlyList<Node> awake)
    {
        foreach (var (place, comes) in named["places"].Children.Zip(awake))
        {
            var gap = place["gap"];
            var (card, picture) = (gap["card"], gap.Children[^1]);
            (card.Get<Shape>()!.Color, card.Get<Shape>()!.Shadow) = (Color.Clear, 0);
            picture.Zoom = 1.3f;
            picture.Position += new Vector2(0, picture.Height * .075f);
            var wakes = gap.Add(Later(Group("awake", card.Position.X, card.Position.Y, 0, 0, new Springy(), comes)));
            gap.Add(new Occupied { Empty = picture, Full = wakes });
        }
        // Heads stay below the camp's label.
        named["places"].Position = new(0, 150);
        foreach (var layout in named.AllBelow<Layout>()) layout.Arrange();
        return Headroom.Arrange(named).Lying(behind);
    }

    /// <summary>Three pictures have the stage to themselves, and the words lie below them.</summary>
    public static Node ThreeAlone(this Node named)
    {
        var places = named.Larger(1.62f)["places"];
        places.Position = new(0, 45);
        named["cards"].Position = new(0, -268);
        places.Get<Row>()!.Spacing = new(230, 0);
        return named;
    }

    /// <summary>Few pictures have more room: they, and what they become, are so much larger than usual.</summary>
    public static Node Larger(this Node named, float larger)
    {
        // So far below its middle stands whatever has got its name.
        const float foot = 130;
        foreach (var place in named.AllBelow<Occupied>(hidden: true))
        {
            var (picture, awake) = (place.Empty!, place.Full!);
            (picture.Position, picture.Scale) = (picture.Position + new Vector2(0, picture.Height * picture.Scale.Y * (larger - 1) / 2), picture.Scale * larger);
            awake.Position += new Vector2(0, foot * (larger - 1));
            // It springs up by itself, so what it holds grows.
            foreach (var piece in awake.Children) (piece.Scale, piece.Position) = (piece.Scale * larger, piece.Position * larger);
        }
        return named;
    }

    /// <summary>Cupboards for so many names, side by side. What has a name stands on them.</summary>
    public static Node Cupboards(int count, float step, Color color) => Group("cupboards", 0, 0, 0, 0, SideBySide(count, step).Select(x => Group("cupboard", x, 0, 0, 0,
        Flat("box", 0, -130, step - 12, 500, color, 14),
        Flat("drawer", 0, 25, step - 40, 170, color.Darker(.1f), 12),
        Flat("door", 0, -215, step - 40, 290, color.Lighter(.18f), 12),
        Flat("top", 0, 122, step, 28, color.Lighter(.3f), 8))));
}

/// <summary>A place shows one thing while it is empty, and another while something lies in it.</summary>
public sealed class Occupied : Component
{
    public Node? Empty, Full;

    protected override void OnFrame()
    {
        var isFull = Node.Get<Slot>() is { IsOccupied: true } || Node.Children.Any(c => c.Get<DragItem>() is not null);
        if (Empty is not null) Empty.Active = !isFull;
        if (Full is not null) Full.Active = isFull;
    }
}
