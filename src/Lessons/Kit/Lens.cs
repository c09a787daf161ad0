using static Kestova.Engine.Make;
using static Kestova.Lessons.Kit;

namespace Kestova.Lessons;

/// <summary>Shows from close by what a child has found, for scripts that know when.</summary>
public static class Lens
{
    // The subtitle takes the lower edge.
    const float Above = 90;

    /// <param name="up">So far above the thing is what should be seen.</param>
    public static Node Of(float zoom, float up = 0) => Later(Group("lens", 0, 0, 0, 0, AsOne(new ComesNear { Zoom = zoom, Up = up })));

    /// <summary>Shows a stage so large, and moves it there.</summary>
    internal static void Look(Node stage, float zoom, Vector2 at)
    {
        stage.ScaleTo(zoom, .6f).Ease(Ease.InOut);
        stage.MoveTo(at, .6f).Ease(Ease.InOut);
    }

    /// <summary>So near that something is large, should it be small.</summary>
    /// <param name="does">What comes of it is seen as well, as far as that goes.</param>
    internal static Outlook Large(Node stage, Node thing, Node? does = null)
    {
        // So is who looks out of it.
        var (middle, half) = thing.AllBelow<Actor>().Select(friend => Area.OfHead(stage, friend)).Concat(Way(stage, does)).Aggregate(Area.Of(stage, thing), Area.Around);
        // It may leap for joy.
        var wanted = Outlook.At(middle + new Vector2(0, 10), Math.Clamp(Math.Min(280 / Math.Max(1, half.Y), 500 / Math.Max(1, half.X)), 1, 1.9f));
        return Uncut(stage, wanted, new(middle, half));
    }

    /// <summary>So near that all these things fill the stage between its labels.</summary>
    internal static Outlook Filled(Node stage, IReadOnlyList<Node> things)
    {
        const float label = 418, subtitle = -369, widest = 930, nearest = 1.4f;
        Area[] seen =
        [
            .. things.SelectMany(thing => thing.AllBelow<Visual>(hidden: false)).Where(piece => piece.Node.Width < World.Width && piece is not Shape { Color.A: 0 }).Select(piece => Area.Of(stage, piece.Node)),
            .. things.SelectMany(thing => thing.AllBelow<Actor>(hidden: false)).Select(friend => Area.OfHead(stage, friend)),
        ];
        if (seen.Length == 0) return Outlook.Whole;
        var (middle, half) = seen.Aggregate(Area.Around);
        var zoom = Math.Clamp(Math.Min(widest / half.X, (label - subtitle) / 2 / half.Y), 1, nearest);
        return Outlook.At(middle - new Vector2(0, (label + subtitle) / 2 / zoom), zoom);
    }

    // What lies behind a frame isn't larger than that.
    static IEnumerable<Area> Way(Node stage, Node? does) =>
        from piece in does?.AllBelow<Visual>().Select(v => v.Node) ?? []
        where piece.Above<Mask>() is null
        let goes = piece.Above<Acts>()?.Node
        let area = Area.Of(stage, piece)
        from at in new[] { default, goes is null ? default : goes.LastPlace() - goes.Position }
        select area with { Middle = area.Middle + at };

    /// <summary>So near to a thing, and above the subtitle.</summary>
    internal static Outlook NearTo(Node stage, Node thing, float zoom, float up = 0)
    {
        var wanted = Outlook.At(stage.FromWorld(thing.FromHere(default)) + new Vector2(0, up - Above / zoom), zoom);
        return Uncut(stage, wanted, Area.Of(stage, thing));
    }

    // Further away, or aside, where heads would be cut, or words that aren't on cards.
    static Outlook Uncut(Node stage, Outlook wanted, Area thing)
    {
        (Area Head, Area Whole)[] friends = [.. stage.AllBelow<Actor>(hidden: false).Select(friend => (Area.OfHead(stage, friend), Area.Of(stage, friend.Node)))];
        Area[] words = [.. stage.AllBelow<Label>(hidden: false).Where(label => !IsOnCard(label.Node)).SelectMany(label => Area.OfText(stage, label))];
        return Views().MinBy(view => friends.Sum(f => view.IsHeadless(f.Head, f.Whole) ? 1 : Math.Max(0, view.Cut(f.Head) - Outlook.SomeHair)) + 9 * words.Sum(view.Cut) + 2 * Math.Max(0, wanted.Shown(thing) - view.Shown(thing))
            + .3f * (wanted.Zoom - view.Zoom) + Vector2.Distance(view.Middle, wanted.Middle) / 4000);

        IEnumerable<Outlook> Views()
        {
            const int most = 4;
            for (var nearer = wanted.Zoom; nearer >= 1; nearer -= .1f)
                for (var x = -most; x <= most; x++)
                    for (var y = -most; y <= most; y++) yield return Outlook.At(wanted.Middle + new Vector2(x * 80, y * 50), nearer);
        }
    }

    static bool IsOnCard(Node? node) => node is not null && (node.Name == "face" || IsOnCard(node.Parent));

    /// <summary>The whole picture comes near to a thing until the lens is hidden.</summary>
    public static void At(this Node? lens, Node what)
    {
        if (lens is null) return;
        lens.Position = what.Position;
        lens.Show();
    }

    public static Steps LooksAt(this Node? lens, Node what, float seconds)
    {
        lens.At(what);
        yield return seconds;
        lens?.Hide();
    }
}
