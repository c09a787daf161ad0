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

/// <summary>Three clocks hang near: one that is asked for, and two others. Whoever was found sings on the bough when the next two come.</summary>
public sealed class ThreeAwake : Component
{
    const float Looks = 1.2f;

    // Bear stands between the second and the third.
    static readonly float[] places = [-710, -200, 735];

    public Node[] Singers = [];

    int next = -1;

    protected override void OnFrame()
    {
        if (Node.Above<C7_L04_V7>() is not { questionNum: >= 0 } part || part.questionNum >= part.problems.Length) return;
        int[] wanted = [.. part.problems[part.questionNum]._answer.Split(',').Select(int.Parse)];
        if (wanted.FirstOrDefault(clock => !IsFound(part, clock), -1) is not (>= 0 and var first) || first == next) return;
        var another = wanted.Contains(next);
        next = first;
        part.Run(Bring(part, wanted, another ? Looks : 0));
    }

    static bool IsFound(C7_L04_V7 part, int clock) => part.btnsList[clock]["right"].Active;

    Steps Bring(C7_L04_V7 part, int[] wanted, float after)
    {
        if (after > 0) yield return after;
        int[] others = [.. Enumerable.Range(0, part.btnsList.Length).Where(clock => !wanted.Contains(clock) && !IsFound(part, clock))];
        int[] near = [next, .. others.Skip(next % (others.Length - 1)).Take(2)];
        foreach (var (i, clock) in part.btnsList.Index())
        {
            if (i < Singers.Length) Singers[i].Active = IsFound(part, i);
            clock.Active = near.Contains(i);
            if (Array.IndexOf(near, i) is >= 0 and var at) (clock.Position, clock.Scale) = (new(places[(at + next) % 3], -50), new(1.25f));
        }
    }
}

/// <summary>While this traveller waits, three trains stand on the other side. The fourth has left.</summary>
public sealed class Beside : Component
{
    public float X;

    protected override void OnShown()
    {
        foreach (var (i, train) in Node.Above<C7_L04_V8>()!.btnsList.Index()) train.Position = train.Position with { X = X + i * 350 };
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
