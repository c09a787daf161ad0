namespace Kestova.Camps;

/// <summary>With the right thing its question's "answer" shows, and a line follows.</summary>
public class C11_L25_V1 : TestOneTapPart3
{
    protected override void Solved()
    {
        if (isRelated) ShowAnswer(sectionNo);
        base.Solved();
    }

    public virtual void ShowAnswer(int index) => _relatedParent!.Children.Select(question => question["answer"]).ShowOnly(index);
}

/// <summary>A question and then its answer: each fills a place, and the second one is followed by a line.</summary>
public class C11_L25_V10 : TestTwoTapPart
{
    /// <summary>The two places of each question: "rect" shows which one is next, "right" what lies there.</summary>
    public Node[] _firstInput = [], _secondInput = [];

    /// <summary>For each question the cards with questions, and those with answers, which come when the first one is found.</summary>
    public Node[] _firstCards = [], _secondCards = [];

    public string[] contentList2 = [];
    public Clip?[] clipList2 = [];

    protected override bool IsInOrder => true;

    public override IEnumerable<string> Lacks()
    {
        if (Math.Min(_firstInput.Length, _secondInput.Length) < contentList.Length) yield return "two places for each question";
        foreach (var lack in base.Lacks().Concat(_firstInput.Concat(_secondInput).Without("rect", "right"))) yield return lack;
    }

    public override void LoadQuestion(int index)
    {
        base.LoadQuestion(index);
        // Also when a test is looked at once more.
        this.SceneAfter(index)?.Hide();
        foreach (var place in new[] { _firstInput[index], _secondInput[index] }) place["right"].Hide();
        _firstInput[index]["rect"].Show();
        _secondInput[index]["rect"].Hide();
        Offer(index, answers: false);
    }

    void Offer(int index, bool answers) => new[] { _firstCards.ElementAtOrDefault(index), _secondCards.ElementAtOrDefault(index) }.ShowOnly(answers ? 1 : 0);

    protected override void Picked(int pick, Node card)
    {
        var place = (pick == 0 ? _firstInput : _secondInput)[sectionNo];
        place["right"].Show();
        place["rect"].Hide();
        if (pick == 0)
        {
            _secondInput[sectionNo]["rect"].Show();
            Offer(sectionNo, answers: true);
        }
        card.Get<Button>()?.Interactable = false;
    }

    protected override void Solved()
    {
        Close();
        Run(DisplayContent2(sectionNo));
    }

    public virtual Steps DisplayContent2(int index)
    {
        var scene = this.SceneAfter(index);
        scene?.Show();
        yield return Run(Comment(contentList2, clipList2, index));
        if (scene is not null) yield return .8f;
        Succeed();
    }
}

/// <summary>Several things in their order. Each fills the next place, and the last one is followed by a line.</summary>
public abstract class PlacesInOrder(int picks) : TestNamesPart(picks)
{
    /// <summary>The first place of each question, the second one, and so on; "right" shows what lies there.</summary>
    public Node[] _Input1 = [], _Input2 = [], _Input3 = [], _Input4 = [], _Input5 = [];

    public string[] contentList2 = [];
    public Clip?[] clipList2 = [];

    Node[] Places(int pick) => pick switch { 0 => _Input1, 1 => _Input2, 2 => _Input3, 3 => _Input4, _ => _Input5 };

    public override IEnumerable<string> Lacks()
    {
        if (Enumerable.Range(0, isAnswer.Length).Any(pick => Places(pick).Length < contentList.Length))
            yield return $"{isAnswer.Length} places for each question";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override void LoadQuestion(int index)
    {
        for (var pick = 0; pick < isAnswer.Length; pick++) Places(pick)[index]["right"].Hide();
        foreach (var card in CardList) card.Show();
        this.SceneAfter(index)?.Hide();
        base.LoadQuestion(index);
    }

    protected override void Picked(int pick, Node card)
    {
        base.Picked(pick, card);
        Places(pick)[sectionNo]["right"].Show();
        card.Hide();
    }

    protected override void Solved()
    {
        Close();
        Run(DisplayContent2(sectionNo));
    }

    public virtual Steps DisplayContent2(int index)
    {
        var scene = this.SceneAfter(index);
        scene?.Show();
        yield return Run(Comment(contentList2, clipList2, index));
        if (scene is not null) yield return .8f;
        Succeed();
    }
}

public class C11_L25_V11_4() : PlacesInOrder(4);
public class C11_L25_V11_5() : PlacesInOrder(5);

static class ScenesAfterAnswers
{
    /// <summary>What a question's right answer leads to is its child "then"; not every question has one.</summary>
    public static Node? SceneAfter(this TestPart part, int index) => part._relatedParent?.Children.ElementAtOrDefault(index)?.Child("then");
}

/// <summary>Of the things that are brought to their places only the one that is asked for lies there.</summary>
public sealed class OneThingAtATime : Component
{
    int shown = -1;

    protected override void OnFrame()
    {
        if (Node.Get<TestDragPart>() is not { } part) return;
        foreach (var (i, card) in part.cards.Index())
        {
            if (i != part.sectionNo) card.Node.Hide();
            else if (i != shown) card.Node.Show();
        }
        shown = part.sectionNo;
    }
}
