namespace Kestova.Lessons;

/// <summary>
/// Looks at a stage as a parent would who watches from the sofa, and says what makes them wince. It knows nothing of lessons: the app's own screens are
/// looked at with the same eyes.
/// </summary>
public static partial class Eyes
{
    /// <summary>Smaller letters can't be read from a sofa; the stage is 1080 high.</summary>
    const float SmallestLetters = 24;

    /// <summary>What is narrower can't be hit by a small finger.</summary>
    const float Finger = 64;

    /// <summary>Something wrong, in words for the author. As long as nothing moves it stays equal to itself.</summary>
    public readonly record struct Flaw(Node Node, string What, Vector2 Place = default, bool IsOfFingers = false, PageFlaw? OfPage = null, bool IsTaste = false)
    {
        public override string ToString() => $"{Node.Path}: {What}";
    }

    public static IEnumerable<Flaw> Look(World world)
    {
        var sight = Sight.Of(world);
        return ReadTexts(sight).Concat(ReachThings(sight));
    }

    /// <summary>A number for what shows where; the same as long as nothing comes, goes, writes or moves on.</summary>
    public static int Glance(World world)
    {
        var all = new HashCode();
        Glance(world.Root, ref all);
        return all.ToHashCode();
    }

    static void Glance(Node node, ref HashCode all)
    {
        all.Add(node);
        all.Add(Near(node.Position));
        all.Add(MathF.Round(node.Scale.X * 20));
        // A card that turns over is narrow for a moment.
        all.Add(Vector3.Round(node.Rotation / 5));
        all.Add(node.Opacity < .5f);
        if (node.Get<Label>() is { } label) all.Add(label.Text);
        foreach (var child in node.Children)
            if (child.Active) Glance(child, ref all);
    }

    // Things pass each other all the time: where they meet is part of what is wrong.
    static Vector2 Near(Vector2 place) => new(MathF.Round(place.X / 12), MathF.Round(place.Y / 12));

    static string Short(string text) => text.Length < 30 ? text : text[..27].TrimEnd() + "…";

    // Names what hides something by the nearest thing that an author has named.
    static string NameOf(Node node) => node.Name.Length > 0 || node.Parent is null ? $"\"{node.Path}\"" : NameOf(node.Parent);

    internal static bool IsIn(this Node? node, Node above)
    {
        for (; node is not null; node = node.Parent)
            if (node == above) return true;
        return false;
    }
}
