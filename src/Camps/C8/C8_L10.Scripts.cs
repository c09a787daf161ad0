namespace Kestova.Camps;

/// <summary>Today's word and yesterday's. When both are found, "answers" shows what happened, and it is told.</summary>
public class C8_L10_V8 : TwoTapPart
{
    public override IEnumerable<string> Lacks()
    {
        if (Node.Child("answers")?.Children.Count != problems.Length) yield return "a picture in \"answers\" for each question";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    // The second line is for the answer.
    protected override void TellQuestion() => Narrate(Current!._questionText, Current._questionAudio);

    public override Steps CorrectAnswer()
    {
        var mine = Round;
        Node["answers"].Child(questionNum)?.Show();
        yield return Narrate(Current!._extraQuestion, Current._extraAudio);
        if (mine == Round) Run(base.CorrectAnswer());
    }
}

public class C8_L10_V4() : AskedGrid(-1, 7, 0, 10, 12, 14, 1, 13, 16, 3, 5, 15, 18, 19, 11, 8, 4, 6, 2, 17, 9);
