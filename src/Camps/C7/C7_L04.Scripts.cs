namespace Kestova.Camps;

/// <summary>Find all that a question asks for. What was found stays marked, and can't be found again.</summary>
public class C7_L04_V7 : LookThenTap
{
    [NotStored] public int rightAnswerCount;

    protected override bool KeepsMarks => true;

    protected override void ShowQuizItem()
    {
        rightAnswerCount = 0;
        base.ShowQuizItem();
    }

    // Nothing is there to be looked at first.
    protected override void ShowIntroItem() { }

    protected override Steps ClickRightItem(int itemIdx)
    {
        btnsList[itemIdx]["right"].Show();
        btnsList[itemIdx].Get<Button>()!.Enabled = false;
        if (++rightAnswerCount < Current!._answer.Split(',').Length) yield break;
        var mine = Round;
        Open(false);
        if (!string.IsNullOrEmpty(Current._extraQuestion)) yield return Narrate(Current._extraQuestion, Current._extraAudio);
        if (mine == Round) NextQuestion();
    }
}

/// <summary>What is said about each wrong answer to one question.</summary>
public sealed class BtnInfo
{
    public string[] btnContents = [];
    public Clip?[] btnClips = [];
}

/// <summary>Every wrong answer to every question has a reply of its own, and the child needn't wait until it is over.</summary>
public class C7_L04_V8 : LookThenTap
{
    public BtnInfo[] btnInfos = [];

    public override IEnumerable<string> Lacks()
    {
        if (btnInfos.Length < problems.Length - intersectionNo
            || btnInfos.Any(b => b.btnContents.Length < Answers.Length || b.btnClips.Length < Answers.Length))
            yield return "an entry in btnInfos for each question, with a reply to each answer";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override Steps ClickWrongItem(int itemIdx)
    {
        var mine = Round;
        MarkWrong(itemIdx);
        if (Explains)
        {
            yield return Narrate(btnInfos[QuizNum].btnContents[itemIdx], btnInfos[QuizNum].btnClips[itemIdx]);
            yield return .1f;
        }
        // It may have been answered meanwhile.
        if (partType == Type.quiz && mine == Round && canClick) WrongAnswer();
    }
}
