namespace Kestova.Camps;

/// <summary>Friends tell something, page by page, and whoever speaks moves the mouth.</summary>
public class C12_L07_V1 : IntroPart;

/// <summary>
/// After a story things find their places in a museum. An answer names a thing and its place, "coin,glass box", or only what is to be touched: " ,cassette".
/// </summary>
public class C12_L07_V03 : GladDragPart
{
    const string Touched = " ";

    /// <summary>The story; its pages are the part's first children, and "museum" follows them.</summary>
    public string[] contentList = [];
    public Clip?[] clipList = [];

    public override IEnumerable<string> Lacks()
    {
        if (Node.Children.Count < contentList.Length || Node.Child("museum") is null) yield return "a page for each line, and a \"museum\"";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override Steps Init()
    {
        for (var i = 0; i < contentList.Length; i++)
        {
            if (i > 0) Node[i - 1].Hide();
            Node[i].Show();
            yield return Narrate(contentList[i], clipList[i]);
        }
        Node[contentList.Length - 1].Hide();
        Node["museum"].Show();
        StartQuiz();
    }

    public void OnCardClick1(Node card)
    {
        if (!canClick || dragname != Touched || card.Name != dropname) return;
        Run(ClickedRight(card));
        After(2, () => card["right"].Hide());
    }
}

/// <summary>The right card flies into the picture, where something old becomes new.</summary>
public class ReplacePart : CardQuizPart
{
    const float Flight = 1;

    /// <summary>The picture at first, and after each right answer.</summary>
    public Node[] bgImg = [];

    /// <summary>Where each question's card flies to.</summary>
    public Node[] targetObj = [];

    public override IEnumerable<string> Lacks()
    {
        if (bgImg.Length <= problems.Length || targetObj.Length < problems.Length) yield return "a picture and a place for each answer";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override Steps ClickedRight(Node t)
    {
        Close();
        var (mine, card) = (Round, t.Get<CardIdentifier>()!);
        t["right"].Show();
        Player.PlayRightClickClip();
        yield return t.MoveTo(targetObj[questionNum], Flight);
        t.Hide();
        bgImg.ShowOnly(questionNum + 1);
        yield return Narrate(card._rightdescription, card._rightaudio);
        if (mine == Round) Run(CorrectAnswer());
    }

    // The hint, and then the question once more.
    public override Steps ClickWrong(Node t)
    {
        canClick = false;
        var mine = Round;
        ShowWrongSign2(t["wrong"]);
        yield return .5f;
        yield return Narrate(Current!._wrongDescription, Current._wrongAudio);
        if (mine != Round) yield break;
        canClick = true;
        Narrate(Current._questionText, Current._questionAudio);
    }
}

/// <summary>Each question has its own picture and its own words.</summary>
public class C12_L07_V5 : CardQuizPart
{
    /// <summary>A picture and a row of words for each question.</summary>
    public Node? IntroPanel, ButtonPanel;

    public override IEnumerable<string> Lacks()
    {
        if (IntroPanel?.Children.Count != problems.Length || ButtonPanel?.Children.Count != problems.Length) yield return "a picture and words for each question";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void TellQuestion()
    {
        IntroPanel!.Children.ShowOnly(questionNum);
        ButtonPanel!.Children.ShowOnly(questionNum);
        Narrate(Current!._questionText, Current._questionAudio);
    }

    public override Steps ClickedRight(Node t)
    {
        Close();
        var mine = Round;
        t["right"].Show();
        yield return Narrate(Current!._extraQuestion, Current._extraAudio);
        if (mine == Round) Run(CorrectAnswer());
    }

    // Nothing is scored.
    public override Steps CorrectAnswer()
    {
        var mine = Round;
        yield return .3f;
        if (mine == Round) NextQuestion();
    }
}

/// <summary>What is found gets a sign, "new", and keeps it.</summary>
public class C12_L07_V6 : CardQuizPart
{
    protected override string[] Signs => ["right", "wrong", "new"];

    public override Steps ClickedRight(Node t)
    {
        Close();
        var (mine, card) = (Round, t.Get<CardIdentifier>()!);
        t["right"].Show();
        Player.PlayRightClickClip();
        yield return 1;
        t["right"].Hide();
        t["new"].Show();
        t.Shine();
        yield return Narrate(card._rightdescription, card._rightaudio);
        if (mine == Round) Run(CorrectAnswer());
    }
}

/// <summary>Two cards belong together, and any of them may be the first: then the other one is asked for. What is said about a pair stands with its question: "lamp,bulb".</summary>
public class XTwoTapPart : CardQuizPart
{
    public bool isfirstAnswer;

    /// <summary>The second card of the last pair.</summary>
    public Node? secondObj;

    /// <summary>How many pairs are found.</summary>
    public int solvedCount;

    /// <summary>What each pair does while it is told about.</summary>
    public Node[] obj = [];

    /// <summary>Said before the first tap.</summary>
    public string opening = "";

    protected override Steps? BeforeQuestions() => Open();

    Steps Open()
    {
        yield return Say(opening);
    }

    // The child asks, not the part.
    public override void NextQuestion()
    {
        canClick = solvedCount < problems.Length;
        if (!canClick) FinishPart();
    }

    public override void OnCardClick(CardIdentifier card)
    {
        if (!canClick || isfirstAnswer && card.Node == firstObj) return;
        currentCard = card;
        if (!isfirstAnswer)
        {
            var pairOfIt = Array.FindIndex(problems, p => p._answer.Names(card._identifier));
            if (pairOfIt < 0)
            {
                Run(ClickWrong(card.Node));
                return;
            }
            (isfirstAnswer, firstObj, questionNum) = (true, card.Node, pairOfIt);
            card.Node["right"].Show();
            Player.PlayRightClickClip();
            if (Current is { } pair) Narrate(pair._questionText, pair._questionAudio);
            return;
        }
        isfirstAnswer = false;
        if (Current?._answer.Names(card._identifier) == true)
        {
            secondObj = card.Node;
            Run(ClickedRight(card.Node));
            return;
        }
        firstObj!["right"].Hide();
        Run(ClickWrong(card.Node));
    }

    public override Steps ClickedRight(Node t)
    {
        canClick = false;
        t["right"].Show();
        Player.PlayRightClickClip();
        yield return 1;
        obj.ShowOnly(questionNum);
        yield return Narrate(Current!._extraQuestion, Current._extraAudio);
        yield return .6f;
        obj.ShowOnly(-1);
        firstObj!.Hide();
        t.Hide();
        solvedCount++;
        NextQuestion();
    }

    public override Steps ClickWrong(Node t)
    {
        ShowWrongSign2(t["wrong"]);
        Player.PlayWrongClickClip();
        yield break;
    }
}

/// <summary>When the first half of the pairs is found, what lies below it is seen for a moment. Then the others come.</summary>
public sealed class HalfAfterHalf : Component
{
    public Node[] Halves = [];

    protected override void OnShown() => Run(Turn());

    Steps Turn()
    {
        for (var pairs = Node.Get<XTwoTapPart>()!; pairs.solvedCount < pairs.problems.Length / 2;) yield return Wait.Frame;
        yield return 2.5f;
        Halves.ShowOnly(1);
    }
}

/// <summary>The right card jumps up, falls into a basket and looks out of it.</summary>
public class ColliderCardpart : CardQuizPart
{
    const float Rise = .7f, Fall = .3f;

    /// <summary>So high it jumps.</summary>
    public Node? top;

    public override IEnumerable<string> Lacks()
    {
        if (top is null) yield return "top";
        foreach (var card in cards)
            if (Node.Child("basket")?.Child(0)?.Child(card._identifier) is null) yield return $"\"{card._identifier}\" in the first child of its \"basket\"";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override Steps ClickedRight(Node t)
    {
        Close();
        var (mine, card, basket) = (Round, t.Get<CardIdentifier>()!, Node["basket"]);
        Player.PlayRightClickClip();
        yield return t.MoveTo(top!, Rise);
        t.ScaleTo(.5f, Fall);
        yield return t.MoveTo(basket, Fall);
        t.Hide();
        basket[0][card._identifier].Show();
        basket.Shine();
        yield return Narrate(card._rightdescription, card._rightaudio);
        if (mine == Round) Run(CorrectAnswer());
    }
}

/// <summary>The right word goes into its sentence.</summary>
public class C12_L07_V9 : ClosingSheet;
