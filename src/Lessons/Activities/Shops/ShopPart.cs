/*
 * Plays a shop scene that brings on one customer at a time and meets a clicked card or a dropped
 * good with a pose and a spoken line. OnStart hands out the cards, TellQuestion brings on the
 * customer at questionNum, and every answer then goes through React. Clicks arrive by OnCardClick;
 * a good that a slot takes arrives by ShopSlot.Take, which runs ClickedRight. Poses are children
 * switched by name, so the scene, Lacks and the reactions must agree on the spelling.
 */
namespace Kestova.Lessons;

/// <summary>
/// A shop with a customer for each question: child i of the part, with the children "checking" and "person", whose own children are how the customer looks.
/// The child answers with a card or brings the goods; nothing is scored, and the buttons lead on.
/// </summary>
public class ShopPart : CardDragPart
{
    /// <summary>What the child can say. The card "yes" pleases.</summary>
    public Card[] cards = [];
    public Node[] cardTransList = [];

    public Node? original;

    /// <summary>What is said at the very beginning, and what the pointer shows then.</summary>
    public string orignalStr = "";
    public Clip? originalClip;
    public Node? originalTrans;

    public Clip? ThankYou;

    Node? Customer => Node.Child(questionNum);

    public override IEnumerable<string> Lacks()
    {
        // Customers and problems are paired by index, and TellQuestion counts on a child for each
        // problem. If child 1 is missing altogether, it is reported six times: once for "checking"
        // and once for each of the five poses.
        for (var i = 0; i < problems.Length; i++)
        {
            if (Node.Child(i)?.Child("checking") is null) yield return $"\"checking\" for customer {i}";
            foreach (var pose in new[] { "normal", "right", "dislike", "false", "thank" })
                if (Node.Child(i)?.Child("person")?.Child(pose) is null) yield return $"\"{pose}\" for the person of customer {i}";
        }
        if (partType == Type.quiz) yield return "another type than quiz, which only scores lead through";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void OnStart()
    {
        UpdatePanel(cardTransList, cards, true);
        base.OnStart();
    }

    public override void UpdatePanel(Node[] cardList, Card[] cards, CardDragItemType dtype) => Equip<DragItem, ShopSlot>(cardList, cards, dtype);

    public virtual void UpdatePanel(Node[] cardList, Card[] cards, bool isAddClick) => cardList.Equip(cards, isAddClick ? OnCardClick : null);

    public override Steps StartTutorial() => StartOriginal();

    public Steps StartOriginal()
    {
        yield return 1;
        yield return Narrate(orignalStr, originalClip);
        if (cursorObj is not null && originalTrans is not null)
        {
            cursorObj.Show();
            // The mark shows only when the pointer has arrived. The wait below must outlast the
            // move, or the hiding would come before the showing and the mark would stay.
            cursorObj.MoveTo(originalTrans, 1).Then(() => originalTrans.Child("clicked")?.Show());
            yield return 1.5f;
            originalTrans.Child("clicked")?.Hide();
        }
        Run(base.StartTutorial());
    }

    public override Steps EndTutorial()
    {
        yield return 1;
        if (isTutorial)
        {
            clone_fObj?.Destroy();
            firstObj?.Child("right")?.Show();
            firstObj?.Show();
            yield return Narrate("Thank You.", ThankYou);
        }
        Run(Init());
    }

    protected override void TellQuestion()
    {
        for (var i = 0; i < problems.Length; i++) Node.Child(i)!.Active = i == questionNum;
        // OnCardClick hides this, so a customer who is asked again needs it back.
        Customer?.Child("checking")?.Show();
        showNormalObject();
        base.TellQuestion();
    }

    public override void Leaf(int by)
    {
        Buttons(false);
        if (by == 0) Ask(questionNum);
        else base.Leaf(by);
    }

    public void hideChildOject()
    {
        foreach (var pose in Customer?.Child("person")?.Children ?? []) pose.Hide();
    }

    public void showNormalObject() => Look("normal");

    void Look(string pose)
    {
        hideChildOject();
        Customer?.Child("person")?.Child(pose)?.Show();
    }

    // Whoever comes next doesn't hear of it.
    Steps React(string pose, string? line, Clip? clip, bool leadsOn)
    {
        // Narrating takes time, and Round may have changed by its end; then the buttons are left
        // alone.
        var mine = Round;
        Look(pose);
        yield return Narrate(line ?? "", clip);
        if (leadsOn && mine == Round) Buttons(true);
    }

    public virtual void OnCardClick(CardIdentifier card)
    {
        if (!canClick) return;
        Customer?.Child("checking")?.Hide();
        Run(card._identifier == "yes" ? like(card) : dislike(card));
    }

    public Steps like(CardIdentifier card) => React("right", card._rightdescription, card._rightaudio, false);

    /// <summary>
    /// No iterator itself: the panel is set at the call, while the steps of React begin only when
    /// they are run.
    /// </summary>
    public Steps dislike(CardIdentifier card)
    {
        Player.ControlNextPanel(true, true, false);
        return React("dislike", card._wrongdescription, card._wrongaudio, true);
    }

    public override Steps ClickedRight(Node t) => React("thank", "Thank you.", t.Get<CardIdentifier>()?._rightaudio, true);

    public override Steps ClickWrong(Node t) => React("false", Current?._wrongDescription, Current?._wrongAudio, false);
}

/// <summary>The slot of a <see cref="ShopPart"/>.</summary>
public class ShopSlot : DragSlot
{
    /// <summary>
    /// The slot passes on its own node, so the clip of the thanks comes from the CardIdentifier on
    /// the slot, not from the dropped item.
    /// </summary>
    protected override void Take(CardDragPart part, CardItem item)
    {
        if (dragMode == ITemDragDropMode.Disable) item.Node.FillSlot(Node);
        Run(part.ClickedRight(Node));
    }
}
