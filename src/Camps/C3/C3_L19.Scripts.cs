namespace Kestova.Camps;

/// <summary>Things where they stand, perhaps with an opening before them and a line between them and the questions. A question names its thing's number.</summary>
public class C3_L19_V2 : ToldTaps
{
    public Node[] itemsList = [];

    /// <summary>The marks of the things, unless these have their own.</summary>
    public Node[] itemsRightList = [];

    public Node? wrongSign;

    /// <summary>The first section is about no thing; the last one isn't, either.</summary>
    public bool hasIntro, hasIntermediateIntro = true;

    public bool itemHasRight = true;

    /// <summary>One for the opening, one for the things.</summary>
    public Node? introPanel, mainPanel;

    /// <summary>What happens while a line is told, while a question is asked, and when a thing is found.</summary>
    public Node[] told = [], asked = [], found = [];

    protected override int Questions => problems.Length;

    int Item => hasIntro ? sectionNo - 1 : sectionNo;

    Node? Mark(int item) => itemHasRight ? itemsList.ElementAtOrDefault(item)?.Child("right") : itemsRightList.ElementAtOrDefault(item);

    public override Steps Init()
    {
        yield return 1.5f;
        BeginSection();
    }

    public void DisplayContent(int index)
    {
        Act((isQuizState ? asked : told).ElementAtOrDefault(index));
        Open(isQuizState);
        if (isQuizState) Narrate(problems[index]._questionText, problems[index]._questionAudio);
        else Narrate(contentList[index], clipList.ElementAtOrDefault(index));
    }

    // While one thing is seen from near, the others are out of reach.
    void Open(bool open)
    {
        foreach (var thing in itemsList)
            if (thing.Get<Button>() is { } button) button.Interactable = open;
    }

    void Act(Node? moment)
    {
        foreach (var other in told.Concat(asked).Concat(found).Where(m => m != moment)) other.Hide();
        moment?.Show();
    }

    protected override void AskQuestion() => DisplayContent(quizNo);

    protected override void HideMarks() => InitItems();

    public void InitItems()
    {
        for (var i = 0; i < itemsList.Length; i++) Mark(i)?.Hide();
    }

    protected override void BeginSection()
    {
        if (introPanel is not null && mainPanel is not null) (introPanel.Active, mainPanel.Active) = (Item < 0, Item >= 0);
        // Things come when they are told.
        foreach (var (i, thing) in itemsList.Index()) thing.Active = i <= Item;
        if (!hasIntermediateIntro || sectionNo < SectionCount - 1) Mark(Item)?.Show();
        DisplayContent(sectionNo);
        isStart = true;
    }

    public void ClickItem(int itemIdx)
    {
        if (!canClick) return;
        if (itemIdx != int.Parse(problems[quizNo]._answer))
        {
            Run(ShowWrongSign(itemIdx));
            return;
        }
        canClick = false;
        Act(found.ElementAtOrDefault(itemIdx));
        Mark(itemIdx)?.Show();
        Open(false);
        Run(NextQuiz(itemIdx));
    }

    public Steps NextQuiz(int itemIdx)
    {
        yield return Narrate(null, clipRight);
        yield return .5f;
        Mark(itemIdx)?.Hide();
        Act(null);
        // All things come into view again.
        yield return .6f;
        quizNo++;
        NextQuestion();
    }

    public Steps ShowWrongSign(int itemIdx)
    {
        Player.PlayWrongClickClip();
        var sign = itemsList[itemIdx].Child("wrong");
        sign?.Show();
        yield return 1;
        sign?.Hide();
    }
}

/// <summary>Every question stands between the same two lines. After a mistake all three are heard again.</summary>
public class C3_L19_V5 : CardQuizPart
{
    /// <summary>A picture for each question.</summary>
    public Node[] itemsList = [];

    public string firstText = "", lastText = "";
    public Clip? firstClip, lastClip;

    /// <summary>One sees these pages while the lines of the first question are heard for the first time.</summary>
    public Node[] opening = [];

    /// <summary>For cards without one.</summary>
    public Node? wrongSign;

    protected override void TellQuestion()
    {
        canClick = false;
        itemsList.ShowOnly(questionNum);
        Begin(PlayDescription(true));
    }

    public Steps PlayDescription(bool isFirst)
    {
        var mine = Round;
        (string?, Clip?)[] lines = [(firstText, firstClip), (Current!._questionText, Current._questionAudio), (lastText, lastClip)];
        foreach (var (i, (line, clip)) in lines.Index())
        {
            opening.ShowOnly(isFirst && questionNum == 0 ? i : -1);
            yield return Narrate(line, clip);
            yield return .1f;
            if (mine != Round) yield break;
        }
        if (isFirst) canClick = true;
    }

    public override Steps ClickedRight(Node t)
    {
        Close();
        t["right"].Show();
        yield return Narrate(Current!._extraQuestion, Current._extraAudio);
        yield return .3f;
        t["right"].Hide();
        NextQuestion();
    }

    public override Steps ClickWrong(Node t)
    {
        canClick = false;
        ShowWrongSign(t.Child("wrong") ?? wrongSign);
        Begin(Explain());
        yield return Wait.Frame;
    }

    Steps Explain()
    {
        var mine = Round;
        yield return .5f;
        canClick = true;
        yield return Narrate(Current!._wrongDescription, Current._wrongAudio);
        yield return .1f;
        if (mine == Round) Begin(PlayDescription(false));
    }

    public override void ShowWrongSign(Node? wrongSign)
    {
        Player.PlayWrongClickClip();
        wrongSign.Pulse();
    }
}

/// <summary>Each time its node shows, the next of these pages lies over everything, until it goes.</summary>
public sealed class TurnsThePage : Component
{
    public Node[] Pages = [];

    int next;

    protected override void OnShown() => Pages.ShowOnly(next++ % Pages.Length);

    protected override void OnHidden() => Pages.ShowOnly(-1);
}

/// <summary>Where it shows, the line that was told last is over.</summary>
public sealed class Hushed : Component
{
    protected override void OnShown() => GameManager.instance.ShowDescText(null);
}

/// <summary>Of its node's hours the one shows that fits the answers given so far in a closing quiz.</summary>
public sealed class TimePasses : Component
{
    const int Answers = 10;

    protected override void OnShown()
    {
        var answered = Node.Above<Part>()!.Node.Below<Growing>()!.Answers;
        Node.Children.ShowOnly(Math.Min(answered * Node.Children.Count / Answers, Node.Children.Count - 1));
    }
}
