namespace Kestova.Camps;

/// <summary>Something is said first; then the cards go to their places in whatever order the child likes.</summary>
public class BasketHoldingPart : CardDragPart
{
    /// <summary>What is said before, with a clip for each line.</summary>
    public string[] contentList = [];
    public Clip?[] clipList = [];

    public override void UpdatePanel(Node[] cardList, Card[] cards, CardDragItemType dtype) => Equip<DragItem, FreeDragSlot>(cardList, cards, dtype);

    public override Steps Init()
    {
        yield return Run(Narrate(contentList, clipList));
        StartQuiz();
    }

    // Questions that say nothing don't silence a reply.
    protected override void TellQuestion()
    {
        if (Current?._questionAudio is not null) base.TellQuestion();
    }
}

public class C9_L16_V8_modify : BasketHoldingPart;

/// <summary>
/// Every slot keeps a copy of its card, and its own line answers; the card goes home. A slot's number, 0 to 7, is its card's description.
/// </summary>
public class C9_L18_V8 : CardDragPart
{
    /// <summary>1 for each slot that is filled.</summary>
    [NotStored] public int[] issel = new int[8];

    /// <summary>The slot that was filled last.</summary>
    [NotStored] public int sel;

    public override void UpdatePanel(Node[] cardList, Card[] cards, CardDragItemType dtype) => Equip<DragItem, FreeDragSlot>(cardList, cards, dtype);

    protected override void TellQuestion()
    {
        if (Current?._questionAudio is not null) base.TellQuestion();
    }

    public override Steps ClickedRight(Node dragt, Node dropt)
    {
        if (!int.TryParse(dropt.Get<CardIdentifier>()?._description, out var slot) || slot < 0 || slot >= issel.Length || issel[slot] == 1) yield break;
        (issel[slot], sel) = (1, slot);
        Log.Info($"{slot}");
        Run(setview(dragt, dropt));
        Run(CorrectAnswer());
        yield return 1;
    }

    public Steps setview(Node dragt, Node dropt)
    {
        var copy = dragt.Copy(dropt);
        copy.Fill();
        copy.Touchable = false;
        // What was copied on its way is no longer in anybody's hand.
        copy.Opacity = 1;
        // Both halves become one thing.
        dropt.Parent?.Child("whole")?.Show();
        var slot = dropt.Get<CardIdentifier>()!;
        yield return Narrate(slot._rightdescription, slot._rightaudio);
        NextQuestion();
    }

    public override Steps CorrectAnswer()
    {
        Pass();
        yield return .5f;
        _score += 100;
        if (partType == Type.quiz) Player.Counter?.Show(_score);
    }
}

public class C9_L19_V3 : C9_L18_V8;
