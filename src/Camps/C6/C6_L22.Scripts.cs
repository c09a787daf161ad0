namespace Kestova.Camps;

/// <summary>Each page wants two cards, in any order. When both have come, their two lines are told, and the next page opens.</summary>
public class C6_L22_V5 : CardDragPart
{
    /// <summary>For each right drop its line, which is told with the other one of its page.</summary>
    public Clip?[] rightAudio = [];
    public string[] rightText = [];

    /// <summary>Said once, with the first page.</summary>
    public string opening = "";

    [NotStored] public int page = -1;

    int drops;

    public override IEnumerable<string> Lacks()
    {
        var pages = Node.Child("panel")?.Children.Count ?? 0;
        if (pages < (problems.Length + 1) / 2) yield return "\"panel\" with a page for every two questions";
        if (rightAudio.Length < problems.Length) yield return "a clip in rightAudio for each question";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void OnStart()
    {
        Buttons(false);
        Player.ShowDescText("");
        base.OnStart();
    }

    public override void UpdatePanel(Node[] cardList, Card[] cards, CardDragItemType dtype) => Equip<DragItem, FreeDragSlot>(cardList, cards, dtype);

    protected override void OnFrame() => Shared.Beckon(() => dragItemList.FirstOrDefault(card => card.Shown));

    public override void StartQuiz()
    {
        base.StartQuiz();
        if (opening != "") Say(opening);
    }

    protected override void TellQuestion()
    {
        if (questionNum % 2 != 0) return;
        Node["panel"].Children.ShowOnly(++page);
        foreach (var card in dragItemList)
        {
            card.Show();
            card.Get<CardItem>()?.GotoInitPos();
        }
    }

    // Quick hands bring the second card before the first one has scored.
    public override Steps ClickedRight(Node t)
    {
        var drop = drops++;
        t.Child("right")?.Show();
        if (drop % 2 != 0)
            for (var line = drop - 1; line <= drop; line++) yield return Narrate(rightText.ElementAtOrDefault(line), rightAudio[line]);
        Run(CorrectAnswer());
    }
}

public class C6_L22_V7 : WordShipPart;
