namespace Kestova.Lessons;

/// <summary>Small fingers tap twice. A second touch on the same spot, right after the first, does nothing.</summary>
public sealed class OneTouch : Component, ITouchGuard
{
    const float Hasty = .4f, Spot = 60;

    bool ITouchGuard.Lets(Pointer pointer, Node touched) =>
        World.LastTouch is not var (at, lifted, hasDragged) || hasDragged || World.Time - lifted >= Hasty || Vector2.Distance(at, pointer.Position) > Spot || IsMeant(touched);

    // A pen comes back to where a letter began, and "egg" has two g's.
    static bool IsMeant(Node touched) =>
        touched.Get<WritePen>() is not null || touched.Above<Button>()?.Node is { } letter && letter.Above<ILetterTaps>()?.Wants(letter) == true;
}
