namespace Kestova.Camps;

/// <summary>
/// Gaps are filled one after the other. Child q is puzzle q: "drag" holds its cards, "slot" its gaps in their order, and both are called by their words.
/// Every mistake lets the ship lie lower, until it is lost.
/// </summary>
public class C8_L21_V7 : Part, ISpelling
{
    /// <summary>The present puzzle, and how many of its gaps are filled.</summary>
    public int quizNo, slotNo;

    /// <summary>Each of its children shows it a little lower.</summary>
    public Node? ship;
    public int shipNo;

    /// <summary>So many mistakes sink it.</summary>
    public int freePassPoint = 5;

    public Clip? wrongClip;

    /// <summary>Closes each puzzle.</summary>
    public Clip?[] rightClips = [];

    public string[] tutorialTexts = [];
    public Clip?[] tutorialClips = [];

    Node Gaps => Node[quizNo]["slot"];

    public override IEnumerable<string> Lacks()
    {
        if (ship is null || ship.Children.Count <= freePassPoint) yield return "a ship that looks different after each mistake";
        if (Node.Child("gameover") is null) yield return "\"gameover\"";
        for (var q = 0; q < rightClips.Length; q++)
            if (Node.Child(q)?.Child("drag") is null || Node[q].Child("slot") is null) yield return $"\"drag\" and \"slot\" in puzzle {q + 1}";
    }

    protected override void OnStart() => Begin(StartTutorial());

    public virtual Steps StartTutorial()
    {
        yield return Run(Narrate(tutorialTexts, tutorialClips));
        Begin(EndTutorial());
    }

    public virtual Steps EndTutorial()
    {
        Player.ShowDescText("");
        SetQuiz(0);
        yield break;
    }

    public void SetQuiz(int newQuizNo)
    {
        if (newQuizNo == rightClips.Length)
        {
            FinishPart();
            return;
        }
        Node[quizNo].Hide();
        (quizNo, slotNo) = (newQuizNo, 0);
        Node[quizNo].Show();
        SetDragSlotItems();
    }

    public void SetDragSlotItems()
    {
        foreach (var card in Node[quizNo]["drag"].Children) card.Need<DragItem>();
        foreach (var gap in Gaps.Children) gap.Need<C8_L21_V7_slot>();
    }

    /// <summary>Is this the next card, and the next gap?</summary>
    public bool Wants(Node card, Node place) => Gaps.Child(slotNo) is { } next && card.Name == next.Name && place.Name == next.Name;

    public void OnDropped(Node card, Node gap)
    {
        // While a puzzle is closed, and when the ship is lost, nothing counts.
        if (slotNo == Gaps.Children.Count || freePassPoint == 0) return;
        Run(Wants(card, gap) ? OnDroppedRight(card, gap) : OnDroppedWrong(card));
    }

    public Steps OnDroppedRight(Node card, Node gap)
    {
        card.Hide();
        gap.Child("right")?.Show();
        if (++slotNo < Gaps.Children.Count)
        {
            Player.PlayRightClickClip();
            yield break;
        }
        yield return Narrate(null, rightClips[quizNo]);
        SetQuiz(quizNo + 1);
    }

    public Steps OnDroppedWrong(Node card)
    {
        ship!.Children.ShowOnly(++shipNo);
        if (--freePassPoint == 0)
        {
            Node["gameover"].Show();
            yield break;
        }
        card.Child("wrong").Pulse();
        yield return Narrate(null, wrongClip);
    }
}

public class C8_L21_V7_slot : DropPlace<DragItem>
{
    public DropStrEvent dropEvent { get; set; } = [];

    /// <summary>What was dropped last.</summary>
    [NotStored] public DragItem? dragItem;

    public override void OnDrop(DragItem item)
    {
        dragItem = item;
        Node.Above<C8_L21_V7>()?.OnDropped(item.Node, Node);
    }
}
