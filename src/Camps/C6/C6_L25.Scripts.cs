namespace Kestova.Camps;

/// <summary>What is dropped rightly shows in the question's picture: card n brings its child n.</summary>
public class C6_L25_V3 : TestTwoTriesDragPart
{
    public override void LoadQuestion(int index)
    {
        foreach (var card in dragItemList)
        {
            card.Show();
            card.Get<DragItem>()?.GotoInitPos();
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
    }

    public virtual void ShowGroup(int index) => _groupParent?.Children.ShowOnly(index);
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
