namespace Kestova.Camps;

/// <summary>
/// Buttons 0 and 1 are yes and no; the others are things. Where several things are right, each has its own line, and is gone when it is found;
/// then the question's second line asks for the next one.
/// </summary>
public class C7_L10_V2 : PagedQuiz
{
    public Node[] btnsList = [];

    /// <summary>On which page each thing lies.</summary>
    public int[] askedOn = [];

    /// <summary>What each button says where several are right.</summary>
    public string[] rightAnswerContents = [], wrongAnswerContents = [];
    public Clip?[] rightAnswerClips = [], wrongAnswerClips = [];

    /// <summary>So many right things of the present question are found.</summary>
    [NotStored] public int questionSubIdx;

    bool HasSeveral => Current!._answer.Contains(',');

    public override IEnumerable<string> Lacks()
    {
        if (new[] { rightAnswerContents.Length, rightAnswerClips.Length, wrongAnswerContents.Length, wrongAnswerClips.Length }.Any(n => n < btnsList.Length))
            yield return "a right and a wrong line for each button";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void OnStart() => Run(isTutorial ? StartTutorial() : Init());

    public override Steps EndTutorial() => Init();

    protected override void Offer() => Buttons(true);

    public override void Next()
    {
        if (partType != Type.quiz) base.Next();
    }

    protected override void TellQuestion()
    {
        questionSubIdx = 0;
        (isStart, canClick) = (OnlyTells, !OnlyTells);
        foreach (var (i, button) in btnsList.Index())
        {
            button.Child("right")?.Hide();
            button.Child("wrong")?.Hide();
            // What is found already stays away, and so do the things of another page.
            button.Active = canClick && !IsFound(button) && (HasSeveral ? askedOn[i] == questionNum : i < 2);
        }
        itemsList.ShowOnly(questionNum);
        AskNow();
    }

    static bool IsFound(Node button) => button.Get<Button>() is { Enabled: false };

    public void ClickItem(int itemIdx)
    {
        if (canClick) Run(CheckMultiAnswer(itemIdx) ? ClickRightItem(itemIdx) : ClickWrongItem(itemIdx));
    }

    bool CheckMultiAnswer(int itemIdx) => Current!._answer.Split(',').Select(int.Parse).Contains(itemIdx);

    Steps ClickRightItem(int itemIdx)
    {
        Close();
        var (mine, button) = (Round, btnsList[itemIdx]);
        itemsList[questionNum].Get<Animator>()?.Node.Wake();
        button.Child("right")?.Show();
        if (!HasSeveral)
        {
            if (Current?._extraAudio is not null) yield return Narrate(Current._extraQuestion ?? "", Current._extraAudio);
            yield return .5f;
            if (mine == Round) NextQuestion();
            yield break;
        }
        if (button.Get<Picture>() is { } picture) picture.Enabled = false;
        button.Get<Button>()!.Enabled = false;
        yield return Narrate(rightAnswerContents[itemIdx], rightAnswerClips[itemIdx]);
        yield return .25f;
        if (mine != Round) yield break;
        if (++questionSubIdx < Current!._answer.Split(',').Length && !string.IsNullOrEmpty(Current._extraQuestion))
        {
            Narrate(Current._extraQuestion, Current._extraAudio);
            canClick = true;
        }
        else NextQuestion();
    }

    Steps ClickWrongItem(int itemIdx)
    {
        var (mine, button) = (Round, btnsList[itemIdx]);
        canClick = false;
        _audioSource.Stop();
        button.Child("wrong")?.Show();
        if (HasSeveral)
        {
            yield return Narrate(wrongAnswerContents[itemIdx], wrongAnswerClips[itemIdx]);
            yield return .1f;
        }
        else if (Current?._wrongAudio is not null)
        {
            yield return Narrate(Current._wrongDescription ?? "", Current._wrongAudio);
            yield return .1f;
        }
        button.Child("wrong")?.Hide();
        if (mine != Round) yield break;
        canClick = true;
        AskNow();
    }
}
