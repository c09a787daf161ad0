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

/// <summary>One thing joins the other.</summary>
public sealed class C9_L02_V6_S1 : InTurn
{
    public Node[] obj = [];
    public float[] intervals = [];

    protected override Node[] Things => obj;
    protected override float[] Times => intervals;
    protected override bool LastWaits => true;

    protected override void Turn(int k) => obj[k].Show();
}

/// <summary>One thing takes the place of the other, and in the end there is none.</summary>
public sealed class C9_L02_V6_S2 : InTurn
{
    public Node[] obj = [];
    public float[] intervals = [];

    protected override Node[] Things => obj;
    protected override float[] Times => intervals;
    protected override bool LastWaits => true;

    protected override void Turn(int k) => obj.ShowOnly(k);
    protected override void Over() => obj.ShowOnly(-1);
}

/// <summary>Only one thing shows at a time. In a loop the last one is passed over.</summary>
public sealed class C9_L05_V5_S1 : TakesTurns
{
    protected override void Turn(int k) => s_objs.ShowOnly(k);
}

/// <summary>The last two things stay together.</summary>
public sealed class C9_L05_V8_S1 : TakesTurns
{
    protected override void Turn(int k)
    {
        s_objs[k].Show();
        if (k > 0 && k < s_objs.Length - 1) s_objs[k - 1].Hide();
    }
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

public sealed class C9_L06_V3_S1 : LastMeetsFirst;
public sealed class FlowSence_C9_L07 : LastMeetsFirst;
public sealed class ActiveData_C9_L09 : LastMeetsFirst;

/// <summary>In a loop there is no last thing; else it stays.</summary>
public sealed class LoopObject : TakesTurns
{
    protected override bool LastWaits => Loop;

    protected override void Turn(int k) => s_objs.ShowOnly(k);
}

/// <summary>The last thing stays for good, and in a loop the others take turns beside it.</summary>
public class C9_L14_V2_S : TakesTurns
{
    protected override void Turn(int k)
    {
        if (k > 0) s_objs[k - 1].Hide();
        s_objs[k].Show();
    }
}

/// <summary>The same, and the last thing has a time of its own.</summary>
public sealed class C9_L14_V2_S_run : C9_L14_V2_S
{
    protected override bool LastWaits => true;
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
