namespace Kestova.Camps;

/// <summary>Shows things one after the other, each for its own time. How much of it stays is up to each kind.</summary>
public abstract class InTurn : Effect
{
    protected abstract Node[] Things { get; }
    protected abstract float[] Times { get; }

    protected virtual bool Again => false;

    /// <summary>Has the last thing a time of its own, too?</summary>
    protected virtual bool LastWaits => false;

    protected override void OnStart()
    {
        Things.ShowOnly(-1);
        Begin(Progress());
    }

    Steps Progress()
    {
        do
        {
            for (var k = 0; k < Things.Length; k++)
            {
                Turn(k);
                if (LastWaits || k < Things.Length - 1) yield return Times[k];
            }
            Over();
        }
        while (Again && Things.Length > 1);
    }

    /// <summary>Thing k has its turn.</summary>
    protected abstract void Turn(int k);

    protected virtual void Over() { }
}

/// <summary>The same with the names that most scenes know.</summary>
public abstract class TakesTurns : InTurn
{
    public Node[] s_objs = [];
    public float[] t_intervals = [];
    public bool Loop;

    protected override Node[] Things => s_objs;
    protected override float[] Times => t_intervals;
    protected override bool Again => Loop;
}

/// <summary>The last thing stays, in a loop until the second one shows again.</summary>
public abstract class LastMeetsFirst : TakesTurns
{
    protected override void Turn(int k)
    {
        if (k == 0) s_objs[0].Show();
        else s_objs.ShowOnly(k);
    }
}

public sealed class FlowSence_C9_L07 : LastMeetsFirst;
public sealed class ActiveData_C9_L09 : LastMeetsFirst;

/// <summary>In a loop there is no last thing; else it stays.</summary>
public sealed class LoopObject : TakesTurns
{
    protected override bool LastWaits => Loop;

    protected override void Turn(int k) => s_objs.ShowOnly(k);
}

/// <summary>Four things blink round and round.</summary>
public sealed class JActiveObject : Effect
{
    public Node[] s_objs = [];

    protected override void OnStart() => Begin(Blink());

    Steps Blink()
    {
        for (var step = 0; ; step++)
        {
            if (step > 0) s_objs[(step - 1) % 4].Hide();
            s_objs[step % 4].Show();
            yield return .2f;
        }
    }
}
