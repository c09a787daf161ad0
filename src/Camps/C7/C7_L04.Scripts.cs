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

/// <summary>Up to four clocks hang near, those that are asked for among them. The birds that are awake look on from above.</summary>
public sealed class FourLarge : OnEachQuestion<C7_L04_V7>
{
    const int Four = 4;

    protected override void SetOut(C7_L04_V7 part, int asked)
    {
        int[] wanted = [.. part.problems[asked]._answer.Split(',').Select(int.Parse)];
        var near = part.btnsList.Index().Where(clock => !clock.Item["right"].Active).OrderBy(clock => !wanted.Contains(clock.Index)).Take(Four).Select(clock => clock.Index).Order().ToArray();
        var (step, size) = near.Length < 3 ? (760, 1.4f) : (472, 1.13f);
        int[] above = [.. Enumerable.Range(0, part.btnsList.Length).Except(near).Where(clock => part.btnsList[clock]["right"].Active)];
        foreach (var (i, clock) in part.btnsList.Index()) clock.Active = near.Contains(i) || above.Contains(i);
        foreach (var (i, x) in near.Zip(Kit.SideBySide(near.Length, step))) (part.btnsList[i].Position, part.btnsList[i].Scale) = (new(x, -75), new(size));
        foreach (var (i, x) in above.Zip(Kit.SideBySide(above.Length, 205))) (part.btnsList[i].Position, part.btnsList[i].Scale) = (new(x + 130, 400), new(.48f));
    }
}

/// <summary>While this traveller waits, the clocks hang on the other side.</summary>
public sealed class Beside : Component
{
    public float X;

    protected override void OnShown()
    {
        foreach (var (i, clock) in Node.Above<C7_L04_V8>()!.btnsList.Index()) clock.Position = clock.Position with { X = X + i % 2 * 410 };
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
