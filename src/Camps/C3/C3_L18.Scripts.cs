namespace Kestova.Camps;

/// <summary>Thing after thing gets its mark, and keeps it.</summary>
public class C3_L18_V3 : IntroPart
{
    public Node[] itemsList = [];

    protected override Node? Section => itemsList.ElementAtOrDefault(sectionNo)?.Child("right");

    public override Steps Init()
    {
        yield return 1.5f;
        BeginSection();
    }

    protected override void EndSection() { }

    public override void Previous()
    {
        if (sectionNo > 0) Section?.Hide();
        base.Previous();
    }
}

/// <summary>Things are told in groups, and then tapped: a question names the number of its thing.</summary>
public abstract class GroupedItems : ToldQuiz
{
    public Node[] itemsList = [];

    /// <summary>Each child of the first is a group, and holds its things.</summary>
    public Node? introPanel, quizPanel, wrongSign;

    public Clip? _rightClickAudioClip;

    protected abstract int PerPanel { get; }

    protected abstract void ShowItem(Node group, int item);

    protected override void ShowQuestion()
    {
        ShowPanel(introPanel, quizPanel);
        if (IsAsking) return;
        var (group, item) = Math.DivRem(questionNum, PerPanel);
        introPanel!.Children.ShowOnly(group);
        ShowItem(introPanel[group], item);
    }

    public void ClickItem(int itemIdx)
    {
        if (!canClick) return;
        if (itemIdx == int.Parse(Current!._answer)) Run(Praise(null, _rightClickAudioClip, itemsList[itemIdx]["right"]));
        else Miss(wrongSign, itemsList[itemIdx]);
    }
}

/// <summary>The things of a group come one after the other. Who goes back sees each alone.</summary>
public class C3_L18_V4 : GroupedItems
{
    public int itemsCountPerPanel = 1;

    protected override int PerPanel => itemsCountPerPanel;

    protected override void ShowItem(Node group, int item)
    {
        foreach (var (i, thing) in group.Children.Index()) thing.Active = i <= item;
    }

    public override void PreviousQuestion()
    {
        base.PreviousQuestion();
        if (!IsAsking) introPanel![questionNum / PerPanel].Children.ShowOnly(questionNum % PerPanel);
    }
}

/// <summary>Pictures are told; then each question has a picture of its own, and the child taps the card that fits it.</summary>
public class C3_L18_V5 : ToldQuiz
{
    public Node? introPanel, quizPanel, wrongSign;
    public Node[] introItemsList = [], quizItemsList = [];
    public Clip? clipRight;

    protected override void ShowQuestion()
    {
        ShowPanel(introPanel, quizPanel);
        introItemsList.ShowOnly(questionNum);
        quizItemsList.ShowOnly(questionNum - intersectionNo);
    }

    public override Steps ClickedRight(Node t) => Praise(null, clipRight, t["right"], quizItemsList[questionNum - intersectionNo]["right"]);

    public override Steps ClickWrong(Node t)
    {
        Miss(wrongSign, t);
        yield return Wait.Frame;
    }
}

/// <summary>What the present question asks for is there, and others that bear its number.</summary>
public sealed class OnlyWhatIsCounted : OnEachQuestion<CounterQuizPart>
{
    protected override void SetOut(CounterQuizPart quiz, int asked)
    {
        foreach (var thing in quiz.itemTransList) thing.Active = thing.Name == quiz.problems[asked]._answer || thing.Name.EndsWith($" {asked}", StringComparison.Ordinal);
    }
}
