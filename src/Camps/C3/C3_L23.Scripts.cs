namespace Kestova.Camps;

/// <summary>Four things on each sheet; the one that is told is marked.</summary>
public class C3_L23_V2 : GroupedItems
{
    protected override int PerPanel => 4;

    protected override void ShowItem(Node group, int item)
    {
        foreach (var (i, thing) in group.Children.Index()) thing["right"].Active = i == item;
    }
}

/// <summary>The line of each question comes in pieces, in letters as large as the scene has them.</summary>
public class C3_L23_V5 : C3_L17_V5
{
    protected override void SizeLetters() { }
}

/// <summary>Places to tap in the right order: place i answers question i. Somebody may walk there.</summary>
public class C3_L23_V7 : QuizPart
{
    public Node[] itemsList = [];
    public Clip? clipRight;
    public Node? walker;

    /// <summary>How it looks at each place, when somebody has come there.</summary>
    public Node[] views = [];

    public override IEnumerable<string> Lacks() => base.Lacks().Concat(itemsList.Without("right", "wrong"));

    public void ClickItem(int itemIdx)
    {
        if (!canClick) return;
        if (itemIdx == questionNum) Run(ClickRightItem(itemsList[itemIdx]));
        else ShowWrongSign(itemsList[itemIdx]["wrong"]);
    }

    Steps ClickRightItem(Node item)
    {
        Close();
        var mine = Round;
        item["right"].Show();
        walker?.MoveTo(item, 1);
        var view = views.ElementAtOrDefault(questionNum);
        if (view is not null)
        {
            yield return 1;
            view.Show();
        }
        yield return Narrate(null, clipRight);
        if (view is not null)
        {
            yield return 1.5f;
            view.Hide();
        }
        item["right"].Hide();
        if (mine == Round) NextQuestion();
    }
}
