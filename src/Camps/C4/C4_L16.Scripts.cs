namespace Kestova.Camps;

public class C4_L16_V2 : InstructedTaps
{
    public string tap_str = "";
    public Clip? tap_clip;

    protected override (string, Clip?) Guide => (tap_str, tap_clip);
    protected override bool Cuts => false;
}

/// <summary>Whoever was not believed keeps still, so that one can look again.</summary>
public class C4_L16_V3 : C4_L18_V4
{
    public override Steps CheckResult(bool isCorrect)
    {
        var result = base.CheckResult(isCorrect);
        if (!isCorrect) this.LookAt(isAnswered: false);
        return result;
    }
}

/// <summary>Each page is a small talk about the place in its line. Then the child scratches the places, and they are gone.</summary>
public class C4_L16_V4 : IntroNextTapPart
{
    const string relief = "Ahhh! That feels good!";

    /// <summary>Who is itchy on each page.</summary>
    public string[] told = [];

    bool isTalking;

    // A page with a clip of its own is only written along with it.
    public override void PlayContent(int order)
    {
        if (isTalking = order <= introSectionCount) Begin(PContent(order));
        else base.PlayContent(order);
    }

    Steps PContent(int order)
    {
        var clip = clipList.ElementAtOrDefault(order);
        var itchy = told.ElementAtOrDefault(order) ?? "bear";
        if (clip is not null) Narrate(null, clip, cut: false);
        foreach (var (who, line, seconds) in new[]
        {
            (itchy, "I am itchy!", 2f),
            ("fox", "Where?", 2),
            (itchy, contentList[order], 3),
            ("fox", "Okay", 1),
            (itchy, relief, 2),
        })
        {
            if (clip is null) Say(line, who);
            else Player.ShowDescText(line);
            yield return seconds;
        }
        isTalking = false;
    }

    // Between two lines nobody speaks, but the talk isn't over.
    protected override void OnFrame()
    {
        if (!isTalking) base.OnFrame();
    }

    public override Steps ClickRight(Node t)
    {
        yield return Run(MarkRight(t, cut: false));
        t.Hide();
        yield return Say(relief, "bear");
        CorrectAnswer();
    }
}

/// <summary>Whatever the child does, they stay so: somebody sits on that arm.</summary>
public sealed class KeepsPose : Component
{
    public Pose Pose;

    protected override void OnFrame() => Node.Get<Actor>()!.Pose = Pose;
}

/// <summary>Whoever sits on another place of the same page flies away, too.</summary>
public sealed class ScaresOthers : Component
{
    protected override void OnShown()
    {
        var spot = Node.Parent!.Parent!;
        foreach (var other in spot.Parent!.Children.Where(other => other != spot)) other.Child("waits")?.Hide();
    }
}
