namespace Kestova.Camps;

/// <summary>A wrong card stays here for a while, crossed out, and is at home again then. The place has a child with a "wrong" sign for each card.</summary>
public class DragSlot_Modified : DragSlot
{
    const float Shown = 3;

    protected override void Refuse(CardDragPart part, CardItem item)
    {
        if (Node.Child(item.Node.Name) is { } look) Run(returnInitPos(item, look));
        base.Refuse(part, item);
    }

    static Steps returnInitPos(CardItem item, Node look)
    {
        item.Node.Hide();
        look.Show();
        look["wrong"].Show();
        yield return Shown;
        look["wrong"].Hide();
        look.Hide();
        item.PutBack();
        item.Node.Show();
    }
}

public class DragSlot_Modified1 : DragSlot_Modified;

/// <summary>Cards find their place, where they are seen until something is asked. After a mistake that is the same question.</summary>
public abstract class TimedReturns : CardDragPart
{
    protected TimedReturns() => dragMode = ITemDragDropMode.SlotMultiItem;

    public override IEnumerable<string> Lacks() =>
        base.Lacks().Concat(slotItemList.Without([.. dragItemList.Select(item => item.Name)]));

    protected override void TellQuestion()
    {
        foreach (var look in slotItemList.SelectMany(slot => dragItemList.Select(item => slot[item.Name]))) look.Hide();
        // Something is added to the list with each question.
        Node.Child("list")?.Child(questionNum)?.Show();
        base.TellQuestion();
    }

    public override Steps ClickedRight(Node t)
    {
        Close();
        Player.PlayRightClickClip();
        var card = dragItems.First(c => c._identifier == dragname);
        yield return .5f;
        if (card._rightaudio is not null) yield return Narrate(card._rightdescription, card._rightaudio);
        Run(CorrectAnswer());
    }

    public override Steps ClickWrong(Node t)
    {
        var mine = Round;
        canClick = false;
        Player.PlayWrongClickClip();
        yield return .5f;
        yield return Narrate(Current!._wrongDescription, Current._wrongAudio);
        if (mine == Round) AskAgain();
    }

    protected virtual void AskAgain() => Ask(questionNum);
}
