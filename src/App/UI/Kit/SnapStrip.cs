namespace Kestova.App;

/// <summary>A row of equal things that a finger moves and that always comes to rest on one of them.</summary>
public abstract class SnapStrip : Component, IDrag, IScroll
{
    Tween? going;

    /// <summary>How many places the strip goes on for each unit of the finger's way.</summary>
    protected abstract Vector2 Way { get; }

    /// <summary>The number of things on the strip.</summary>
    protected abstract int Length { get; }

    /// <summary>How long it takes to come to rest, and how.</summary>
    protected virtual float Seconds => .3f;
    protected virtual Func<float, float> Pace => Ease.Out;

    /// <summary>Off: neither finger nor wheel moves it.</summary>
    protected virtual bool Interactable => true;

    /// <summary>Where it stands now; whole numbers are the things themselves.</summary>
    public float Place { get; private set; }

    /// <summary>The thing on which it rests, or will when it has come to rest.</summary>
    public int Target { get; private set; }

    protected abstract void Arrange();

    /// <summary>The strip sets out for another thing, and has reached it.</summary>
    protected virtual void Begin(int from, int to) { }

    protected virtual void Reach() { }

    /// <summary>The thing for a finger that leaves the strip here.</summary>
    protected virtual int Choose() => (int)MathF.Round(Place);

    int Within(int target) => Math.Clamp(target, 0, Math.Max(0, Length - 1));

    protected void GoTo(int target)
    {
        going?.Stop();
        var from = Target;
        Target = Within(target);
        if (Target != from) Begin(from, Target);
        going = Count(Place, Target, Seconds, Move).Ease(Pace).Then(Reach);
    }

    protected void JumpTo(int target)
    {
        going?.Stop();
        Target = Within(target);
        Move(Target);
    }

    void Move(float place)
    {
        Place = place;
        Arrange();
    }

    /// <summary>A finger takes it, and leaves it.</summary>
    public virtual void StartDragging()
    {
        going?.Stop();
        Reach();
    }

    public void StopDragging() => GoTo(Interactable ? Choose() : Target);

    public void OnDragBegin(Pointer pointer) => StartDragging();

    public void OnDrag(Pointer pointer)
    {
        if (Interactable) Move(Math.Clamp(Place + Vector2.Dot(pointer.Delta, Way), -.4f, Math.Max(1, Length) - .6f));
    }

    public void OnDragEnd(Pointer pointer) => StopDragging();

    public void OnScroll(Pointer pointer, Vector2 wheel)
    {
        if (Interactable) GoTo(Target - Math.Sign(wheel.Y));
    }

    protected override void OnHidden()
    {
        going?.Stop();
        if (Place != Target) Move(Target);
    }
}
