namespace Kestova.Camps;

/// <summary>Each page wants two cards, in any order. When both have come, their two lines are told, and the next page opens.</summary>
public class C6_L22_V5 : CardDragPart
{
    /// <summary>For each right drop its line, which is told with the other one of its page.</summary>
    public Clip?[] rightAudio = [];
    public string[] rightText = [];

    /// <summary>What each page asks for.</summary>
    public string[] asks = [];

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

    protected override void TellQuestion()
    {
        if (questionNum % 2 != 0) return;
        Node["panel"].Children.ShowOnly(++page);
        foreach (var card in dragItemList)
        {
            card.Show();
            card.Get<CardItem>()?.GotoInitPos();
        }
        if (page < asks.Length) Say(asks[page]);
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

public class C6_L22_V7 : SpelledPages;

/// <summary>After some questions one more line is said: it has the clips behind those of the first ten questions.</summary>
public class C6_L22_V3 : FreshCards
{
    public Node? dragPanel, parentObj;

    /// <summary>The lines, in their order.</summary>
    public string[] txts = [];
    [NotStored] public int txtno;

    static readonly int[] after = [4, 6, 8, 10, 11];
    const int FirstClip = 10;

    protected override (Node?, Node?)[] Panels => [(dragPanel, parentObj)];

    // Each question is the sentence in its picture.
    protected override void TellQuestion()
    {
        base.TellQuestion();
        Player.ControlDescPanel(false);
    }

    // Of the cards for each of three places one lies there: the right one, or one of those that are dealt now.
    protected override bool IsDealt(int card)
    {
        var right = Array.FindIndex(dragItems, item => item._identifier == problems[questionNum]._answer.Split(',')[0]);
        if (card % 3 == right % 3) return card == right;
        // In the middle is another verb beside a verb, and another noun beside a noun.
        var dealt = card % 3 != 1 ? questionNum % 2 : right % 3 == 0 ? 1 : 0;
        return card / 3 == dealt;
    }

    protected override Steps More(int question)
    {
        var line = Array.IndexOf(after, question);
        if (line >= 0 && txtno < txts.Length) yield return Narrate(txts[txtno++], rightAudio[FirstClip + line]);
    }
}

/// <summary>The first four cards give way to four others with question <see cref="switchNum"/>.</summary>
public class C6_L22_V8 : FreshCards
{
    const int First = 4;

    public int switchNum;
    public Node? dragPanel1, dragPanel2, parentObj1, parentObj2;

    protected override (Node?, Node?)[] Panels => [(dragPanel1, parentObj1), (dragPanel2, parentObj2)];

    protected override bool IsDealt(int card) => card < First == questionNum < switchNum;

    protected override void Scores() => Player.Counter?.Show(_score += 100);
}
