namespace Kestova.Camps;

public class IntrodataJ15 : IntrodataJ;

public class Intro_C6_L11 : LitStepByStep<IntrodataJ>;

public class Intro_C6_L14 : LitStepByStep<IntrodataJ>;

public class Intro_C6_L15_V3 : LitStepByStep<IntrodataJ15>;

/// <summary>The same with steps that are passed over, and with one size for all letters.</summary>
public class Intro_C6_L09 : LitStepByStep<IntrodataJ>
{
    /// <summary>Unless it is 0, nothing lights up before the child asks for a step again.</summary>
    public int repeatNum;

    protected override bool LightsUp => base.LightsUp && repeatNum == 0;

    protected override bool IsSkipped => Step.asNum == 2;

    protected override void OnStart()
    {
        var size = IsTablet ? 40 : World.Screen.Height > 992 ? 30 : 24;
        foreach (var label in Node.AllBelow<Label>()) (label.AutoSize, label.Weight, label.FontSize) = (false, 800, size);
        base.OnStart();
    }

    public override void Refresh()
    {
        repeatNum = 0;
        base.Refresh();
    }
}
