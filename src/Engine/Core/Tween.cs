namespace Kestova.Engine;

/// <summary>How a tween's progress is bent; each takes and gives 0 to 1.</summary>
public static class Ease
{
    public static float Linear(float p) => p;
    public static float In(float p) => p * p * p;
    public static float Out(float p) => 1 - In(1 - p);
    public static float InOut(float p) => p < .5f ? 4 * In(p) : 1 - 4 * In(1 - p);

    /// <summary>Shoots a little over its end and comes back.</summary>
    public static float Back(float p) => 1 + 2.7f * In(p - 1) + 1.7f * (p - 1) * (p - 1);

    public static float Bounce(float p) => 1 - MathF.Abs(MathF.Cos(p * p * 3.5f * MathF.PI)) * (1 - p);
}

/// <summary>
/// A change over time. Linear unless told otherwise; its start value is taken when it starts; it goes on while its target is hidden and dies silently with it.
/// </summary>
public sealed class Tween
{
    readonly Node owner;
    readonly Func<bool> alive;
    readonly Func<Action<float>> begin;
    readonly float seconds;
    Action<float>? apply;
    Action<float>? progress;
    Action? done;
    Func<float, float> ease = Engine.Ease.Linear;
    float delay;
    double elapsed;
    int rounds = 1;
    bool backAndForth;

    internal Tween(Node owner, Func<bool> alive, float seconds, Func<Action<float>> begin) => (this.owner, this.alive, this.seconds, this.begin) = (owner, alive, seconds, begin);

    public bool IsOver { get; private set; }
    public bool Paused { get; set; }

    public Tween Ease(Func<float, float> ease)
    {
        this.ease = ease;
        return this;
    }

    public Tween Delay(float seconds)
    {
        delay = seconds;
        return this;
    }

    /// <summary>Hears the progress, 0 to 1; 1 comes before the end is told.</summary>
    public Tween Each(Action<float> progress)
    {
        this.progress += progress;
        return this;
    }

    public Tween Then(Action done)
    {
        this.done += done;
        return this;
    }

    /// <summary>Plays it again and again, for ever unless a number is given.</summary>
    public Tween Loop(bool backAndForth = false, int rounds = int.MaxValue)
    {
        (this.rounds, this.backAndForth) = (rounds, backAndForth);
        return this;
    }

    public void Stop() => IsOver = true;

    internal void Advance()
    {
        if (!alive()) Stop();
        if (IsOver || Paused || owner.Waits) return;
        try
        {
            Play();
        }
        catch (Exception e)
        {
            Stop();
            Log.Error($"tween: {e.Message}", e);
        }
    }

    void Play()
    {
        elapsed += World.Tick;
        var at = elapsed - delay + World.Tick / 100;
        if (at < 0) return;
        apply ??= begin();
        var round = seconds <= 0 ? rounds : Math.Min((int)(at / seconds), rounds);
        var p = round >= rounds ? 1 : (float)(at / seconds - round);
        if (backAndForth && (round >= rounds ? rounds - 1 : round) % 2 == 1) p = 1 - p;
        apply(ease(p));
        progress?.Invoke(p);
        if (round < rounds || IsOver) return;
        Stop();
        if (alive()) done?.Invoke();
    }
}

public sealed partial class Node
{
    Tween Change(float seconds, Func<Action<float>> begin) => World.Current.Add(new Tween(this, () => !Destroyed, seconds, begin));

    Tween Change(float seconds, Func<Vector2> from, Vector2 to, Action<Vector2> set) => Change(seconds, () =>
    {
        var start = from();
        return p => set(Vector2.Lerp(start, to, p));
    });

    /// <summary>Moves its <see cref="Position"/>.</summary>
    public Tween MoveTo(Vector2 position, float seconds) => Change(seconds, () => Position, position, v => Position = v);

    public Tween MoveLocalTo(Vector2 position, float seconds) => Change(seconds, () => LocalPosition, position, v => LocalPosition = v);

    public Tween MoveWorldTo(Vector2 position, float seconds) => Change(seconds, () => WorldPosition, position, v => WorldPosition = v);

    /// <summary>Moves onto another node and follows it to the end.</summary>
    public Tween MoveTo(Node target, float seconds)
    {
        var last = target.Destroyed ? WorldPosition : target.WorldPosition;
        return Change(seconds, () =>
        {
            var start = WorldPosition;
            return p =>
            {
                if (!target.Destroyed) last = target.WorldPosition;
                WorldPosition = Vector2.Lerp(start, last, p);
            };
        });
    }

    public Tween ScaleTo(float scale, float seconds) => ScaleTo(new Vector2(scale, scale), seconds);

    public Tween ScaleTo(Vector2 scale, float seconds) => Change(seconds, () => Scale, scale, v => Scale = v);

    public Tween SizeTo(Vector2 size, float seconds) => Change(seconds, () => Size, size, v => Size = v);

    /// <summary>Turns it about z to this angle.</summary>
    public Tween TurnTo(float angle, float seconds) => TurnTo(Rotation with { Z = angle }, seconds);

    public Tween TurnTo(Vector3 rotation, float seconds) => Change(seconds, () =>
    {
        var start = Rotation;
        return p => Rotation = Vector3.Lerp(start, rotation, p);
    });

    /// <summary>Grows in the picture only; see <see cref="Swell"/>.</summary>
    public Tween SwellTo(float swell, float seconds) => Change(seconds, () =>
    {
        var start = Swell;
        return p => Swell = start + (swell - start) * p;
    });

    /// <summary>Turns to and fro and stands still again, as somebody who shakes the head.</summary>
    public Tween Shake(float degrees, float seconds, int times = 2) =>
        Change(seconds, () => p => Sway = degrees * (1 - p) * MathF.Sin(p * times * 2 * MathF.PI));

    public Tween FadeTo(float opacity, float seconds) => Change(seconds, () =>
    {
        var start = Opacity;
        return p => Opacity = start + (opacity - start) * p;
    });
}
