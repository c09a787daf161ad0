namespace Kestova.Lessons;

/// <summary>
/// Which touches count. Small fingers tap twice: a second tap on the same spot, right after one that was answered, does nothing. Neither does one that was
/// meant for the question before, nor one on what lies under a page.
/// </summary>
public sealed class OneTouch : Component, ITouchGuard
{
    const float Hasty = .4f, Spot = 60;

    (Vector2 At, double Time) last = (default, double.MinValue);

    Reach ITouchGuard.Lets(Pointer pointer, Node touched)
    {
        var before = last;
        last = (pointer.Position, World.Time);
        var player = GameManager.instance;
        if (player.mainPanelTrans is { } stage && IsCovered(touched, stage, pointer.Position)) return Reach.Nothing;
        player.Asking.Touch();
        var isLate = player.Asking.Changed > before.Time && player.Turned <= before.Time && IsAgain(before);
        return isLate || World.LastTap is { } tap && IsAgain(tap) ? SecondTime(touched) : Reach.All;

        bool IsAgain((Vector2 At, double Time) tap) => World.Time - tap.Time < Hasty && Vector2.Distance(tap.At, pointer.Position) <= Spot;
    }

    // What can be dragged is taken up at once, and "egg" has two g's.
    static Reach SecondTime(Node touched)
    {
        for (var thing = touched; thing is not null; thing = thing.Parent)
        {
            if (thing.Get<IDrag>() is not null) return Reach.Drag;
            if (thing.Get<IClick>() is not null) return thing.Above<ILetterTaps>()?.Wants(thing) == true ? Reach.All : Reach.Nothing;
        }
        return Reach.All;
    }

    /// <summary>Is a place painted over it, where the finger is?</summary>
    internal static bool IsCovered(Node touched, Node stage, Vector2 at)
    {
        var thing = touched;
        while (!thing.IsTouched() && thing.Parent is { } parent && parent != stage) thing = parent;
        return stage.AllBelow<Backdrop>(hidden: false).Any(place => place.Node.IsOver(thing) && Shows(place.Node, at));
    }

    static bool Shows(Node? page, Vector2 at)
    {
        if (page?.Holds(page.FromWorld(at)) != true) return false;
        for (; page is not null; page = page.Parent)
            if (page.Opacity < .5f || page.Get<Mask>() is { Enabled: true } && !page.Holds(page.FromWorld(at))) return false;
        return true;
    }
}
