namespace Kestova.App;

/// <summary>A row of equal things that a finger moves and that always comes to rest on one of them.</summary>
public abstract class SnapStrip : Component, IPress, IDrag, IScroll
{
    Tween? going;
    float speed;

    /// <summary>How many places the strip goes on for each unit of the finger's way.</summary>
    protected abstract Vector2 Way { get; }

    /// <summary>The number of things on the strip.</summary>
    protected abstract int Length { get; }

    /// <summary>Where it stands now; whole numbers are the things themselves.</summary>
    public float Place { get; private set; }

    /// <summary>The thing on which it rests, or will when it has come to rest.</summary>
    public int Target { get; private set; }

    /// <summary>Off: the finger doesn't move it.</summary>
    public bool Interactable = true;

    protected abstract void Arrange();

    /// <summary>The strip sets out for another thing, and has reached it.</summary>
    protected virtual void Begin(int from, int to) { }

    protected virtual void Reach() { }

    /// <summary>Where the strip goes when a finger leaves it here.</summary>
    protected abstract int Choose(float now, float speed);

    protected void GoTo(int target, float seconds)
    {
        going?.Stop();
        target = Math.Clamp(target, 0, Math.Max(0, Length - 1));
        if (target != Target)
        {
            var from = Target;
            Target = target;
            Begin(from, target);
        }
        going = Count(Place, Target, seconds, Move).Ease(Ease.Out).Then(Reach);
    }

    protected void JumpTo(int target)
    {
        going?.Stop();
        Target = Math.Clamp(target, 0, Math.Max(0, Length - 1));
        Move(Target);
    }

    void Move(float place)
    {
        Place = place;
        World.Touch();
        Arrange();
    }

    public void OnPress(Pointer pointer) => speed = 0;

    public void OnDragBegin(Pointer pointer)
    {
        going?.Stop();
        Reach();
    }

    public void OnDrag(Pointer pointer)
    {
        if (!Interactable) return;
        var way = Vector2.Dot(pointer.Delta, Way);
        speed = speed * .5f + way * .5f;
        Move(Math.Clamp(Place + way, -.4f, Length - .6f));
    }

    public void OnDragEnd(Pointer pointer) => GoTo(Interactable ? Choose(Place, speed) : Target, .3f);

    public void OnScroll(Pointer pointer, Vector2 wheel)
    {
        if (Interactable) GoTo(Target - Math.Sign(wheel.Y), .2f);
    }

    // A finger that rests has no speed left.
    protected override void OnFrame() => speed *= .8f;

    protected override void OnHidden()
    {
        going?.Stop();
        if (Place != Target) Move(Target);
    }
}
