namespace Kestova.Camps;

/// <summary>Goes through the cells of "grid", each of which lights up its "bg" while it is told. Then <see cref="nextquiz"/> takes their place.</summary>
public class C8_L22_V4 : IntroPart
{
    public Node? nextquiz;

    public override IEnumerable<string> Lacks()
    {
        if (nextquiz is null) yield return "nextquiz";
        if (Node.Child("grid") is { } grid && grid.Children.Count < contentList.Length) yield return "a cell in \"grid\" for each line";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void OnStart()
    {
        var size = IsTablet ? 48 : World.Screen.Height > 992 ? 32 : 28;
        foreach (var label in Node.Child("grid")?.AllBelow<Label>() ?? []) (label.AutoSize, label.FontSize) = (false, size);
        base.OnStart();
    }

    protected override Node? Section => Node.Child("grid")?.Child(sectionNo)?.Child("bg");

    protected override Action Asks => () =>
    {
        Node.Child("grid")?.Hide();
        nextquiz!.Show();
    };
}

/// <summary>Each card belongs into the place that is called like it. The part ends after so many right ones.</summary>
public class C8_L22_V4_quiz : CardDragPart
{
    public int problemCount = 16;

    public C8_L22_V4_quiz() => dragMode = ITemDragDropMode.ReturnDragDropTrans;

    public override void UpdatePanel(Node[] cardList, Card[] cards, CardDragItemType dtype) => Equip<DragItem, C8_L22_V4_slot>(cardList, cards, dtype);

    // Any card may be the next one.
    public override void NextQuestion()
    {
        Player.ShowDescText("");
        canClick = true;
    }

    public override Steps ClickedRight(Node dragt, Node dropt)
    {
        // What is found can't be found again.
        if (dropt.Child("right") is { Active: true }) yield break;
        dropt.Child("right")?.Show();
        if (--problemCount == 0)
        {
            // The last one is seen before the part ends.
            yield return 1;
            FinishPart();
        }
    }

    public override Steps ClickWrong(Node t)
    {
        var sign = t.Child("wrong");
        sign?.Show();
        yield return Narrate(null, t.Get<CardIdentifier>()?._wrongaudio);
        sign?.Hide();
    }
}

public class C8_L22_V4_slot : CardSlot
{
    protected override bool IsRight(CardDragPart part, string card, string slot) => card == Node.Name;
}

public class C8_L22_V6 : GapTale;

public class C8_L22_V8 : PicturedDrags;
