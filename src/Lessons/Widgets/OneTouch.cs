namespace Kestova.Lessons;

/// <summary>
/// Small fingers tap twice. A second tap on the same spot, right after one that was answered, does nothing. Neither does one that was meant for
/// the question before.
/// </summary>
public sealed class OneTouch : Component, ITouchGuard
{
    const float Hasty = .4f, Spot = 60;

    (Vector2 At, double Time) last = (default, double.MinValue);

    bool ITouchGuard.Lets(Pointer pointer, Node touched)
    {
        var before = last;
        last = (pointer.Position, World.Time);
        var player = GameManager.instance;
        var isLate = player.Asking.Changed > before.Time && player.Turned <= before.Time && IsAgain(before);
        return !isLate && (World.LastTap is not { } tap || !IsAgain(tap)) || IsMeant(touched);

        bool IsAgain((Vector2 At, double Time) tap) => World.Time - tap.Time < Hasty && Vector2.Distance(tap.At, pointer.Position) <= Spot;
    }

    // What can be dragged is taken up at once, and "egg" has two g's.
    static bool IsMeant(Node touched)
    {
        for (var thing = touched; thing is not null; thing = thing.Parent)
        {
            if (thing.Get<IDrag>() is not null) return true;
            if (thing.Get<IClick>() is not null) return thing.Above<ILetterTaps>()?.Wants(thing) == true;
        }
        return true;
    }
}
