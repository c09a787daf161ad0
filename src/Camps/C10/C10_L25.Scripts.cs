namespace Kestova.Camps;

/// <summary>A sentence with two gaps, and words of its own for each of them. In the end it is heard as a whole.</summary>
public class C10_L25_V4 : TestTwoTapPart2
{
    /// <summary>The words for the first gap, and for the second.</summary>
    public Node[] _buttonGroup = [];

    /// <summary>The gaps of each question: "rect" marks the one that is asked for, and "right" fills it.</summary>
    public Node[] _firstInput = [], _secondInput = [];

    public string[] contentList2 = [];
    public Clip?[] clipList2 = [];

    Node[] Gaps => [_firstInput[sectionNo], _secondInput[sectionNo]];

    public override IEnumerable<string> Lacks()
    {
        if (_buttonGroup.Length != 2 || _firstInput.Length < contentList.Length || _secondInput.Length < contentList.Length)
            yield return "words for both gaps, and two gaps for each question";
        foreach (var lack in base.Lacks().Concat(_firstInput.Concat(_secondInput).Without("rect", "right"))) yield return lack;
    }

    public override void LoadQuestion(int index)
    {
        base.LoadQuestion(index);
        foreach (var gap in Gaps) gap["right"].Hide();
        Ask(0);
    }

    void Ask(int gap)
    {
        Gaps.Select(g => g["rect"]).ShowOnly(gap);
        _buttonGroup.ShowOnly(gap);
    }

    protected override void Picked(int pick, Node card)
    {
        base.Picked(pick, card);
        Gaps[pick]["right"].Show();
        if (pick == 0) Ask(1);
    }

    protected override void Solved()
    {
        Close();
        LeadOn();
        Run(DisplayContent2(sectionNo));
    }

    public virtual Steps DisplayContent2(int index) => Succeed(contentList2, clipList2, index);
}

/// <summary>A right word marks the question's picture.</summary>
public class C10_L25_V14 : TestInputPart
{
    public override Steps ClickedRight(Node? t)
    {
        if (isRelated) _relatedParent!.Child(sectionNo)?.Child("right")?.Show();
        return base.ClickedRight(t);
    }
}

/// <summary>One tap, and a line about what is seen then.</summary>
public class SeenThenTold : TestOneTapPart3
{
    protected override void Solved()
    {
        LeadOn();
        base.Solved();
    }
}

/// <summary>Three cards of one kind, in any order, and a line about what somebody does with them.</summary>
public class ThreeOfAKind() : TestNamesPart(3)
{
    public string[] contentList2 = [];
    public Clip?[] clipList2 = [];

    protected override bool IsInOrder => false;

    protected override void Solved()
    {
        Close();
        LeadOn();
        Run(Succeed(contentList2, clipList2, sectionNo));
    }
}

/// <summary>Four steps to something, which grows with each of them.</summary>
public class GrowsWithEachStep : TestFourTapPart
{
    /// <summary>For each question what one sees before the first step, after it, and so on.</summary>
    public Node[] made = [];

    public override void LoadQuestion(int index)
    {
        base.LoadQuestion(index);
        made[index].Children.ShowOnly(0);
    }

    protected override void Picked(int pick, Node card)
    {
        base.Picked(pick, card);
        made[sectionNo].Children.ShowOnly(pick + 1);
    }
}
