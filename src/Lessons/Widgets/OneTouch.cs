namespace Kestova.Lessons;

/// <summary>Small fingers tap twice. A second tap on the same spot, right after one that was answered, does nothing.</summary>
public sealed class OneTouch : Component, ITouchGuard
{
    const float Hasty = .4f, Spot = 60;

    bool ITouchGuard.Lets(Pointer pointer, Node touched) =>
        World.LastTap is not var (at, time) || World.Time - time >= Hasty || Vector2.Distance(at, pointer.Position) > Spot || IsMeant(touched);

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
