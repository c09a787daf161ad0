namespace Kestova.Camps;

/// <summary>What is dropped rightly shows in the question's picture: card n brings its child n. The dishes of two orders are there at a time.</summary>
public class C6_L25_V3 : TestTwoTriesDragPart
{
    public override void LoadQuestion(int index)
    {
        var orders = dragItemList.Length / trueMaxCount;
        for (var i = 0; i < dragItemList.Length; i++)
        {
            dragItemList[i].Active = (i - index + orders) % orders < 2;
            dragItemList[i].Get<DragItem>()?.GotoInitPos();
        }
        base.LoadQuestion(index);
    }

    public override Steps ClickedRight(Node dragt, Node dropt)
    {
        _relatedParent![sectionNo][int.Parse(dragt.Name)].Show();
        if (_isRightSound) Player.PlayRightClickClip();
        return base.ClickedRight(dragt, dropt);
    }
}

/// <summary>A line follows when everybody has what they need.</summary>
public class C6_L25_V11 : TestTwoTriesDragPart
{
    public string[] contentList2 = [];
    public Clip?[] clipList2 = [];

    protected override Steps Solved()
    {
        LeadOn();
        yield return Run(Comment(contentList2, clipList2, sectionNo));
        Run(NextStep(true, correctDelay));
    }
}

/// <summary>The cards change: group g serves the questions up to number g of _spilits.</summary>
public class C6_L25_V8 : TestOneTapPart2
{
    public Node? _groupParent;
    public int[] _spilits = [];

    public override IEnumerable<string> Lacks()
    {
        if (_groupParent?.Children.Count is not { } groups || groups < _spilits.Length) yield return "_groupParent with a group for each of _spilits";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override void LoadQuestion(int index)
    {
        var group = Array.FindIndex(_spilits, last => last >= index);
        if (group >= 0) ShowGroup(group);
        base.LoadQuestion(index);
        if (group >= 0) ShowThree(_groupParent![group], index - (group == 0 ? 0 : _spilits[group - 1] + 1), index);
    }

    // The right answer and two others stand side by side.
    static void ShowThree(Node group, int right, int question)
    {
        var cards = group.Children;
        foreach (var card in cards) card.Hide();
        foreach (var (i, card) in Among(cards[right], question, cards[(right + 2) % cards.Count], cards[(right + 4) % cards.Count]).Index())
        {
            card.Position = card.Position with { X = (i - 1) * 625 };
            card.Show();
        }
    }

    public virtual void ShowGroup(int index) => _groupParent?.Children.ShowOnly(index);
}

/// <summary>Of a telephone list only the number that is asked for is there, and another one. Each call has a place of its own.</summary>
public sealed class TwoNumbers : Component
{
    public Node[] Rows = [];
    public Node? Places;

    int shown = -1;

    protected override void OnFrame()
    {
        var asked = Node.Above<TestPart>()?._relatedParent?.Children.FirstOrDefault(call => call.Active)?.Index ?? 0;
        if (asked == shown) return;
        shown = asked;
        Places?.Children.ShowOnly(asked);
        foreach (var row in Rows) row.Hide();
        var other = (asked + 1) % Rows.Length;
        Rows[asked].Position = new(0, asked % 2 == 0 ? 185 : -185);
        Rows[other].Position = new(0, asked % 2 == 0 ? -185 : 185);
        Rows[asked].Show();
        Rows[other].Show();
    }
}

/// <summary>First a card of the first set, then one of the second. Cards are called by numbers, and those of the second set begin with spilitindex.</summary>
public class C6_L25_V13 : TestTwoTapPart2
{
    public int spilitindex = 5;

    public override void OnCardClick(Node t)
    {
        if (int.Parse(t.Name) >= spilitindex == isAnswer[0]) base.OnCardClick(t);
    }
}
