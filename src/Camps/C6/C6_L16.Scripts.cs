namespace Kestova.Camps;

/// <summary>
/// The right card stands in its place for a moment. "slot" shows for each place, by its name, what might be there:
/// who is right leaves only the card's namesake.
/// </summary>
public class ShowSlotItemDragPart : CardDragPart
{
    const float Stands = 3;

    public Node? slot;

    public override IEnumerable<string> Lacks()
    {
        foreach (var place in problems.Select(q => q._answer.Split(',')[^1]).Distinct())
            if (slot?.Child(place) is null) yield return $"\"{place}\" in slot";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override Steps ClickedRight(Node t)
    {
        var (item, name) = (t.Child(dragname), dragname);
        foreach (var other in slot![dropname].Children)
            if (other.Name != name) other.Hide();
        item?.Show();
        Run(CorrectAnswer());
        yield return Stands;
        item?.Hide();
    }
}

/// <summary>
/// Words that cross each other. A numbered button chooses one and tells its clue; then letters are dragged into its cells.
/// Question k names a letter and its cell, "a,c3", and selectedNumber the questions that make up each word.
/// The bank of letters is made anew after each right one.
/// </summary>
public class WordPuzzle : CardDragPart
{
    /// <summary>Where the letters come, and what they are copied from.</summary>
    public Node? DragParentTrans;
    public Node[] DragItemTranStore = [];

    /// <summary>The button that was touched last.</summary>
    [NotStored] public Node? temp;

    public new Node[] Buttons = [];
    public Card[] ButtonCards = [];

    // For each word: what marks it, its questions' numbers with commas between, and its clue.
    public Node[] highlightTrans = [];
    public string[] selectedNumber = [];
    public Clip?[] ProblemAudio = [];
    public string[] ProbelmDescription = [];

    /// <summary>The chosen word.</summary>
    public int selectedOrderNum;

    /// <summary>So many letters are right, and with so many the part ends.</summary>
    public int lettercount, wordMaxCount;

    public override IEnumerable<string> Lacks()
    {
        if (DragParentTrans is null || DragItemTranStore.Length < dragItems.Length) yield return "DragParentTrans, and a template for each of dragItems";
        if (new[]
        {
            highlightTrans.Length, selectedNumber.Length, ProblemAudio.Length, ProbelmDescription.Length, Buttons.Length,
        }.Min() < ButtonCards.Length) yield return "a button, a mark, a clue and its letters for each word";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void OnStart()
    {
        base.OnStart();
        UpdatePanel(Buttons, ButtonCards);
        copyItem();
    }

    public override void UpdatePanel(Node[] cardList, Card[] cards, CardDragItemType dtype) => Equip<DragItem, PuzzleSlot>(cardList, cards, dtype);

    protected virtual void UpdatePanel(Node[] cardList, Card[] cards)
    {
        cardList.Equip(cards);
        foreach (var button in cardList) button.Calls(buttonCallBack);
    }

    public void copyItem()
    {
        foreach (var letter in dragItemList) letter.Hide();
        dragItemList = [.. DragItemTranStore.Select(template => template.Copy(DragParentTrans!))];
        foreach (var letter in dragItemList) letter.Show();
        UpdatePanel(dragItemList, dragItems, CardDragItemType.Drag);
    }

    public virtual void buttonCallBack(Node t)
    {
        temp?.Child("right")?.Hide();
        temp = t;
        t["right"].Show();
        selectedOrderNum = int.Parse(t.Get<CardIdentifier>()!._identifier);
        highlightTrans.ShowOnly(selectedOrderNum);
        Narrate(ProbelmDescription[selectedOrderNum], ProblemAudio[selectedOrderNum]);
    }

    bool IsWhole(int word) => selectedNumber[word].Split(',').All(k => slotItemList[int.Parse(k)].Get<PuzzleSlot>()!.IsFull);

    protected override bool? IsRight(Node choice) => Array.IndexOf(Buttons, choice) is >= 0 and var word ? !IsWhole(word) && IsWhole(selectedOrderNum) : null;

    /// <summary>Does the chosen word have this letter there?</summary>
    public bool Fits(string letter, string cell) =>
        selectedNumber[selectedOrderNum].Split(',').Any(k => problems[int.Parse(k)]._answer == $"{letter},{cell}");

    public override Steps ClickedRight(Node t)
    {
        t.Child("right")?.Show();
        return Count();
    }

    public override Steps ClickedRight(Node dragt, Node dropt) => Count();

    Steps Count()
    {
        lettercount++;
        yield return 1;
        copyItem();
        if (lettercount >= wordMaxCount) FinishPart();
    }
}

/// <summary>A cell of a <see cref="WordPuzzle"/>. A letter that is there already isn't counted again.</summary>
public class PuzzleSlot : CardSlot
{
    internal bool IsFull { get; private set; }

    public override void OnDrop(CardItem item)
    {
        if (!IsFull) base.OnDrop(item);
    }

    protected override bool IsRight(CardDragPart part, string card, string slot) => !IsFull && part is WordPuzzle puzzle && puzzle.Fits(card, slot);

    protected override void Take(CardDragPart part, CardItem item)
    {
        IsFull = true;
        base.Take(part, item);
    }
}

public class C6_L16_V4 : HeldCards;

/// <summary>Once a button is pressed there is no way back, only on or once more.</summary>
public class C6_L16_V6 : ScreenSlots
{
    static void Forward() => Player.ControlNextPanel(false, true, true);

    public override void Next()
    {
        base.Next();
        Forward();
    }

    public override void Previous()
    {
        base.Previous();
        Forward();
    }

    public override void Refresh()
    {
        base.Refresh();
        if (partType != Type.quiz) Forward();
    }
}

public class C6_L16_V3 : TutorCards
{
    protected override int revertNum => 9;
}
