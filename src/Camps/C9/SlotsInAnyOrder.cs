namespace Kestova.Camps;

/// <summary>Something is said first; then the cards go to their places in whatever order the child likes.</summary>
public class BasketHoldingPart : CardDragPart
{
    /// <summary>What is said before, with a clip for each line.</summary>
    public string[] contentList = [];
    public Clip?[] clipList = [];

    public override void UpdatePanel(Node[] cardList, Card[] cards, CardDragItemType dtype) => Equip<DragItem, AnyOrderSlot>(cardList, cards, dtype);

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
