namespace Kestova.App;

/// <summary>A piece of the app's screens, with three ways to ask for attention.</summary>
public abstract class UIComponentBase : Component
{
    Routine? shakeRoutine, pulseRoutine, twistRoutine;

    /// <summary>Left and right around <paramref name="origX"/>, as when one shakes the head.</summary>
    public void Shake(float origX, int shakeAmount, float shakeForce, float shakeAnimDuration) =>
        Restart(ref shakeRoutine, StartShake(origX, shakeAmount, shakeForce, shakeAnimDuration));

    /// <summary>Larger and back, as a heart beats.</summary>
    public void Pulse(Vector2 origScale, int pulseAmount, float pulseForce, float pulseAnimDuration) =>
        Restart(ref pulseRoutine, StartPulse(origScale, pulseAmount, pulseForce, pulseAnimDuration / 2));

    public void Twist(int twistAmount, float twistForce, float twistAnimDuration) =>
        Restart(ref twistRoutine, StartTwist(twistAmount, twistForce, twistAnimDuration));

    void Restart(ref Routine? running, Steps steps)
    {
        running?.Stop();
        running = Run(steps);
    }

    Steps StartShake(float x, int amount, float force, float seconds)
    {
        for (var i = 0; i < amount; i++) yield return Animate(UIAnimation.Type.PositionX, i % 2 == 0 ? x - force : x + force, seconds);
        Animate(UIAnimation.Type.PositionX, x, seconds);
    }

    Steps StartPulse(Vector2 scale, int amount, float force, float seconds)
    {
        for (var i = 0; i < amount; i++)
            foreach (var size in new[] { scale * force, scale })
            {
                Animate(UIAnimation.Type.ScaleX, size.X, seconds);
                yield return Animate(UIAnimation.Type.ScaleY, size.Y, seconds);
            }
    }

    Steps StartTwist(int amount, float force, float seconds)
    {
        for (var i = 0; i <= amount; i++) yield return Animate(UIAnimation.Type.RotationZ, i % 2 == 0 ? -force : force, seconds);
        Animate(UIAnimation.Type.RotationZ, 0, seconds);
    }

    float Animate(UIAnimation.Type type, float to, float seconds)
    {
        UIAnimation.Create(Node, type, to, seconds).Play();
        return seconds;
    }
}
