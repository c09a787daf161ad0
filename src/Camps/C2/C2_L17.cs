namespace Kestova.Camps;

/// <summary>Whatever is found at night does something, and with the last thing it is day.</summary>
public class C2_L17_V5 : ScratchPart
{
    public override Steps ClickedRight(Node t)
    {
        t["right"].Show();
        if (questionNum == problems.Length - 1)
        {
            Node.Get<Backdrop>()!.Mood = Mood.Day;
            scratch?.FadeTo(0, .5f);
        }
        return base.ClickedRight(t);
    }

    public override void NextQuestion()
    {
        foreach (var thing in cardTransList) thing["right"].Hide();
        base.NextQuestion();
    }
}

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

/// <summary>When nobody is a shadow any more, all of them dance.</summary>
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
