namespace Kestova.Lessons;

/// <summary>
/// Something that moves by itself. It does one thing at a time: what begins anew ends what was going on, so switching it off and on
/// never doubles its speed.
/// </summary>
public abstract class Effect : Component
{
    int run;
    Tween? tween;

    /// <summary>These steps, until others begin, whoever runs them.</summary>
    protected Steps Only(Steps steps)
    {
        var mine = ++run;
        while (mine == run && steps.MoveNext()) yield return steps.Current;
    }

    protected void Begin(Steps steps)
    {
        tween?.Stop();
        Run(Only(steps));
    }

    /// <summary>Lets this tween take over from the one before.</summary>
    protected Tween Play(Tween next)
    {
        tween?.Stop();
        return tween = next;
    }

    protected void Halt()
    {
        run++;
        tween?.Stop();
    }
}
