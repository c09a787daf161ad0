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
        for (var i = 0; i < amount; i++)
        {
            UIAnimation.PositionX(Node, i % 2 == 0 ? x - force : x + force, seconds).Play();
            yield return seconds;
        }
        UIAnimation.PositionX(Node, x, seconds).Play();
    }

    Steps StartPulse(Vector2 scale, int amount, float force, float seconds)
    {
        for (var i = 0; i < amount; i++)
            foreach (var size in new[] { scale * force, scale })
            {
                UIAnimation.ScaleX(Node, size.X, seconds).Play();
                UIAnimation.ScaleY(Node, size.Y, seconds).Play();
                yield return seconds;
            }
    }

    Steps StartTwist(int amount, float force, float seconds)
    {
        for (var i = 0; i <= amount; i++)
        {
            UIAnimation.RotationZ(Node, i % 2 == 0 ? -force : force, seconds).Play();
            yield return seconds;
        }
        UIAnimation.RotationZ(Node, 0, seconds).Play();
    }
}

/// <summary>Lets a node shake its head where something is still missing.</summary>
sealed class Shaken : UIComponentBase;
