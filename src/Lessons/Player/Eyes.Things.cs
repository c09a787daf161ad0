namespace Kestova.Lessons;

// Things to touch: does a small finger find them?
public static partial class Eyes
{
    const int Grid = 7;

    /// <summary>Does it do something when it is touched?</summary>
    internal static bool IsTouched(this Node node) =>
        node.Components.Any(c => c.Enabled && c is IClick or IDrag && c is not (ScrollView or Button { Interactable: false } or InputField { Interactable: false }));

    /// <summary>The places where a finger reaches this thing and sees what it touches, the middle first; and what lies over the others.</summary>
    internal static (List<Vector2> Free, int Missed, string By) Reach(Sight sight, Node node)
    {
        var (free, missed, by) = (new List<Vector2>(), 0, "");
        foreach (var cell in cells)
        {
            var at = node.FromHere(node.Corner + node.Extent * cell);
            var isOut = at.X < 0 || at.Y < 0 || at.X >= World.Width || at.Y >= World.Height;
            var over = default(Node);
            var found = false;
            foreach (var thing in sight.Under(at))
            {
                if (Handler(thing.Node) == node)
                {
                    found = true;
                    // What lets touches through may hide it all the same.
                    if (over is null && sight.At(at) is { } top && top.Order > thing.Order && !top.Node.IsIn(node)) over = top.Node;
                    break;
                }
                over ??= thing.Node;
            }
            if (!found && !isOut) continue;
            if (over is null && !isOut)
            {
                free.Add(at);
                continue;
            }
            missed++;
            by = isOut ? "the edge of the stage" : NameOf(over!);
        }
        return (free, missed, by);
    }

    static readonly Vector2[] cells = [.. Enumerable.Range(0, Grid * Grid)
        .Select(i => new Vector2(i % Grid + .5f, i / Grid + .5f) / Grid).OrderBy(c => Vector2.Distance(c, new(.5f, .5f)))];

    /// <summary>What is there to be touched and lies wholly under something else.</summary>
    public static IEnumerable<string> Covered(World world)
    {
        var sight = Sight.Of(world);
        return from node in world.Root.Tree()
               where node.Shown && node.IsTouched() && node.Extent is { X: > 1, Y: > 1 }
               let reach = Reach(sight, node)
               where reach.Free.Count == 0 && reach.By.Length > 0
               select $"{NameOf(node)} is covered by {reach.By}";
    }

    static Node? Handler(Node? node)
    {
        while (node is not null && !node.IsTouched()) node = node.Parent;
        return node;
    }

    static IEnumerable<Flaw> ReachThings(Sight sight)
    {
        foreach (var node in sight.Things.Select(t => Handler(t.Node)).OfType<Node>().Distinct())
        {
            var (free, missed, by) = Reach(sight, node);
            // What can't be seen at all waits for its time, and a card that turns over is narrow only for a moment.
            if (free.Count == 0 || node.Rotation.Y != 0) continue;
            var (across, up) = ((node.FromHere(node.Corner with { X = node.Corner.X + node.Width }) - node.FromHere(node.Corner)).Length(),
                (node.FromHere(node.Corner with { Y = node.Corner.Y + node.Height }) - node.FromHere(node.Corner)).Length());
            if (Math.Min(across, up) < Finger) yield return new(node, $"{Math.Min(across, up):0} is too small for a small finger, which needs {Finger}");
            else if (missed > free.Count) yield return new(node, $"most of it is hidden by {by}, and a finger misses it", Near(node.Middle), IsOfFingers: true);
        }
    }
}
