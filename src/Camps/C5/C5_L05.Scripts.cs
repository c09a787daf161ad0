namespace Kestova.Camps;

/// <summary>Cards lie with their backs up, and a question asks for two that belong together: "0,3". Where nothing is counted, all lie open for a moment first.</summary>
public class C5_L05_V7 : QuizPart
{
    const float LooksFor = 5;

    /// <summary>The first of the two cards; -1 while there is none.</summary>
    [NotStored] public int selectedIdx = -1;

    /// <summary>Each has the children "front", which lies on top, and "back" with the picture.</summary>
    public Node[] itemsList = [];

    /// <summary>What is heard when each of them opens.</summary>
    public string[] words = [];
    public Clip?[] voices = [];

    float Look => words.Length > 0 ? 1.1f : .5f;

    public Node? wrongSign_1, wrongSign_2, coverObj;

    /// <summary>From question <c>quizIdxListForPanel[i]</c> on panel i shows.</summary>
    public List<Node> quizPanelList = [];
    public List<int> quizIdxListForPanel = [];

    public override IEnumerable<string> Lacks() => base.Lacks().Concat(itemsList.Without("front", "back"));

    protected override IEnumerable<Node> Choices => itemsList;

    protected override bool IsAnswer(Node choice) => Current?._answer.Split(',').Contains($"{Array.IndexOf(itemsList, choice)}") == true && Array.IndexOf(itemsList, choice) != selectedIdx;

    protected override void OnStart() => Run(partType == Type.quiz ? Init() : InitGame());

    protected Steps InitGame()
    {
        canClick = false;
        foreach (var card in itemsList) Flip(card, isOpen: true);
        yield return LooksFor;
        coverObj?.Hide();
        StartQuiz();
    }

    public override Steps Init()
    {
        PlaceCounter();
        yield return 1.5f;
        Buttons(false);
        coverObj?.Hide();
        StartQuiz();
    }

    static void Flip(Node card, bool isOpen)
    {
        card["front"].Active = !isOpen;
        card["back"].Active = isOpen;
    }

    protected override void TellQuestion()
    {
        InitCard();
        if (quizIdxListForPanel.LastIndexOf(questionNum) is >= 0 and var panel) quizPanelList.ShowOnly(panel);
        Narrate(Current?._questionText ?? "", Current?._questionAudio);
    }

    void InitCard()
    {
        selectedIdx = -1;
        foreach (var card in itemsList) Flip(card, isOpen: false);
    }

    public void ClickItem(int itemIdx)
    {
        // The same card again makes no pair.
        if (!canClick || itemIdx == selectedIdx) return;
        Flip(itemsList[itemIdx], isOpen: true);
        if (itemIdx < words.Length) Narrate(words[itemIdx], voices[itemIdx]);
        if (selectedIdx < 0) selectedIdx = itemIdx;
        else Run(Current!._answer == $"{selectedIdx},{itemIdx}" || Current._answer == $"{itemIdx},{selectedIdx}" ? ClickRightItem(itemIdx) : ClickWrongItem(itemIdx));
    }

    Steps ClickRightItem(int itemIdx)
    {
        canClick = false;
        yield return Look;
        if (Current?._extraAudio is not null)
        {
            yield return Narrate(Current._extraQuestion ?? "", Current._extraAudio);
            yield return .1f;
        }
        itemsList[selectedIdx].Hide();
        itemsList[itemIdx].Hide();
        if (partType == Type.quiz)
        {
            yield return Run(CorrectAnswer());
            yield break;
        }
        yield return .5f;
        NextQuestion();
    }

    Steps ClickWrongItem(int itemIdx)
    {
        canClick = false;
        wrongSign_1!.WorldPosition = itemsList[selectedIdx].WorldPosition;
        wrongSign_2!.WorldPosition = itemsList[itemIdx].WorldPosition;
        ShowWrongSignWithSoundOption(wrongSign_1, true);
        ShowWrongSignWithSoundOption(wrongSign_2, false);
        yield return Look;
        if (Current?._wrongAudio is not null)
        {
            yield return Narrate(Current._wrongDescription ?? "", Current._wrongAudio);
            yield return .1f;
        }
        canClick = true;
        InitCard();
        if (partType == Type.quiz) WrongAnswer();
    }

    protected virtual void ShowWrongSignWithSoundOption(Node wrongSign, bool needWrongSound)
    {
        wrongSign.Pulse();
        if (needWrongSound) Player.PlayWrongClickClip();
    }
}

/// <summary>What a pair does, as soon as both cards lie open and are asked for.</summary>
public sealed class PairPlays : Component
{
    public int question;
    public Node[] pair = [], all = [];
    public Node? plays;

    protected override void OnFrame()
    {
        // The last one stays.
        var quiz = Node.Above<QuizPart>()!;
        plays!.Active = Math.Min(quiz.questionNum, quiz.problems.Length - 1) == question && all.All(card => card["back"].Active == pair.Contains(card));
    }
}
