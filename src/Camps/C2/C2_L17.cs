namespace Kestova.Camps;

/// <summary>Owl puts on whatever is spelled, and has a moment to be admired.</summary>
public class C2_L17_V6 : SerialInputQuizPart
{
    public Node? owl;
    public Sprite[] clothes = [];

    public override Steps CorrectAnswer()
    {
        Close();
        var mine = Round;
        if (owl?.Get<Actor>() is { } friend)
        {
            friend.Wears = clothes[questionNum];
            friend.Cheer();
        }
        yield return 1.5f;
        if (mine == Round) yield return Run(base.CorrectAnswer());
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
