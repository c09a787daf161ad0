namespace Kestova.Camps;

/// <summary>Lies on a panel. When that shows, somebody puts on what was spelled before it.</summary>
public sealed class PutsOn : Component
{
    public Node? Who;
    public Sprite? Hat;

    protected override void OnShown()
    {
        if (Who?.Get<Actor>() is not { } friend) return;
        friend.Wears = Hat;
        friend.Cheer();
    }
}

/// <summary>Lies on a balloon's mark: who is found flies up and away, and leaves its string.</summary>
public sealed class FliesAway : Component
{
    public Node? Cord;

    protected override void OnShown()
    {
        var balloon = Node.Parent!;
        balloon.MoveTo(balloon.Position + new Vector2(60, 1300), 2.2f).Ease(Ease.In).Delay(.9f);
        Cord?.FadeTo(0, .3f).Delay(.9f);
    }
}

/// <summary>When everything hangs on the line, those who wore it come back and dance.</summary>
public class C2_L17_V7 : IntroDragPart
{
    public Node? dancers;
    public string danceStr = "";
    public Clip? danceClip;

    public override void NextQuestion()
    {
        if (answerNum < answerTypeList.Length || dancers is null or { Active: true })
        {
            base.NextQuestion();
            return;
        }
        dancers.Show();
        Narrate(danceStr, danceClip);
        After(3.5f, base.NextQuestion);
    }
}

/// <summary>Party things: what is found stays marked.</summary>
public class C2_L17_V8 : TickingQuiz
{
    public string startStr = "";
    public Clip? startClip;

    protected override (string, Clip?) Instruction => (startStr, startClip);
}
