namespace Kestova.Lessons;

/// <summary>A camp-test question whose marks go again when it is answered.</summary>
public abstract class TestMarkPart : TestPart
{
    /// <summary>Takes the question's marks away.</summary>
    public abstract Steps ResetQuestion(float _delay);

    protected void Succeed()
    {
        Run(ResetQuestion(tapDelay));
        Run(NextStep(true, correctDelay));
    }

    /// <summary>The same after a line about the answer.</summary>
    protected Steps Succeed(string[] lines, Clip?[] clips, int index)
    {
        yield return Run(Comment(lines, clips, index));
        Succeed();
    }

    protected static void Release(Node? card)
    {
        card?.Child("right")?.Hide();
        if (card?.Get<Button>() is { } button) button.Interactable = true;
    }
}

/// <summary>One tap decides.</summary>
public abstract class TestOnePickPart : TestMarkPart
{
    /// <summary>The right card that was tapped last.</summary>
    [NotStored] public Node? firstObj;

    protected void Pick(Node card, bool isRight)
    {
        if (!IsOpen) return;
        if (!isRight)
        {
            Run(ClickedWrong(card));
            return;
        }
        firstObj = card;
        Run(ClickedRight(card));
        Solved();
    }

    /// <summary>The right card was tapped and is marked.</summary>
    protected virtual void Solved() => Succeed();

    public override Steps ResetQuestion(float _delay)
    {
        yield return _delay;
        Release(firstObj);
    }
}

/// <summary>The first card answers the first question, the second card the second one, and so on.</summary>
public class TestOneTapPart : TestOnePickPart
{
    public Node[] CardList = [];

    public override IEnumerable<string> Lacks()
    {
        if (CardList.Length < contentList.Length) yield return "a card in CardList for each question";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public virtual void OnCardClick(int index) => Pick(CardList[index], index == sectionNo);
}

/// <summary>For each question the name of its card.</summary>
public class TestOneTapPart2 : TestOnePickPart
{
    public string[] _Answers = [];

    public override IEnumerable<string> Lacks()
    {
        if (_Answers.Length < contentList.Length) yield return "an answer to each question";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public virtual void OnCardClick(Node t) => Pick(t, t.Name == _Answers.ElementAtOrDefault(sectionNo));
}

/// <summary>The same, with a line after the right answer.</summary>
public class TestOneTapPart3 : TestOneTapPart2
{
    public string[] contentList2 = [];
    public Clip?[] clipList2 = [];

    protected override void Solved()
    {
        Close();
        Run(DisplayContent2(sectionNo));
    }

    public virtual Steps DisplayContent2(int index) => Succeed(contentList2, clipList2, index);
}

/// <summary>Several taps are one answer, "cat,dog", and one wrong tap spoils it.</summary>
public abstract class TestPicksPart(int picks) : TestMarkPart
{
    public string[] m_Answer = [];
    public Node[] CardList = [];

    /// <summary>The right cards so far, and which picks are made.</summary>
    [NotStored] public Node?[] selectedObj = new Node?[picks];
    [NotStored] public bool[] isAnswer = new bool[picks];

    /// <summary>Do the cards have to be tapped in the order of the answer?</summary>
    protected virtual bool IsInOrder => true;

    public override IEnumerable<string> Lacks()
    {
        if (m_Answer.Length < contentList.Length) yield return "an answer to each question";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected void Pick(string name, Node card)
    {
        if (!IsOpen || selectedObj.Contains(card)) return;
        var wanted = m_Answer.ElementAtOrDefault(sectionNo)?.Split(',') ?? [];
        var pick = Array.IndexOf(isAnswer, false);
        if (IsInOrder ? wanted.ElementAtOrDefault(pick) != name : !wanted.Contains(name))
        {
            Run(ResetQuestion(0));
            Run(ClickedWrong(card));
            return;
        }
        isAnswer[pick] = true;
        selectedObj[pick] = card;
        Picked(pick, card);
        // An answer may name fewer cards than there are picks.
        if (pick + 1 == Math.Min(isAnswer.Length, wanted.Length)) Solved();
    }

    /// <summary>This card, counted from 0, was tapped rightly.</summary>
    protected virtual void Picked(int pick, Node card)
    {
        Run(ClickedRight(card));
        if (card.Get<Button>() is { } button) button.Interactable = false;
    }

    protected virtual void Solved() => Succeed();

    public override Steps ResetQuestion(float _delay)
    {
        yield return _delay;
        foreach (var card in selectedObj) Release(card);
        Array.Clear(selectedObj);
        Array.Clear(isAnswer);
    }
}

/// <summary>Two cards in any order. Cards are called by their places in the list: "0,2".</summary>
public class TestTwoTapPart() : TestPicksPart(2)
{
    protected override bool IsInOrder => false;

    public Node? firstObj => selectedObj[0];
    public Node? secondObj => selectedObj[1];
    public bool isfirstAnswer => isAnswer[0];

    public virtual void OnCardClick(int index) => Pick($"{index}", CardList[index]);
}

/// <summary>Three cards in order, called by their places in the list.</summary>
public class TestThreeTapPart() : TestPicksPart(3)
{
    public Node? firstObj => selectedObj[0];
    public Node? secondObj => selectedObj[1];
    public Node? thirdObj => selectedObj[2];
    public bool isfirstAnswer => isAnswer[0];
    public bool issecondAnswer => isAnswer[1];
    public bool isthirdAnswer => isAnswer[2];

    public virtual void OnCardClick(int index) => Pick($"{index}", CardList[index]);
}

/// <summary>Cards in order, called by their names.</summary>
public abstract class TestNamesPart(int picks) : TestPicksPart(picks)
{
    public virtual void OnCardClick(Node t) => Pick(t.Name, t);
}

public class TestTwoTapPart2() : TestNamesPart(2);
public class TestFourTapPart() : TestNamesPart(4);
public class TestFiveTapPart() : TestNamesPart(5);
public class TestSixTapPart() : TestNamesPart(6);
