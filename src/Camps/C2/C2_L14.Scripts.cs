namespace Kestova.Camps;

/// <summary>Plants for the garden. The herb has a choice of two holes, and grows on where it is put.</summary>
public class C2_L14_V2 : GladDragPart
{
    const int Herb = 2;

    public Node? weedTransform, weedTarget1, weedTarget2;

    // An answer may name two holes.
    public override void UpdatePanel(Node[] cardList, Card[] cards, CardDragItemType dtype) => Equip<DragItem, DragSlot>(cardList, cards, dtype);

    protected override void SplitAnswer()
    {
        base.SplitAnswer();
        weedTarget1!.Active = weedTarget2!.Active = questionNum == Herb;
        if (questionNum != Herb) weedTransform!.Active = questionNum > Herb;
        // Who goes back gets the plant once more.
        Array.Find(dragItemList, item => item.Name == dragname)?.Show();
    }

    public override Steps ClickedRight(Node t)
    {
        if (questionNum == Herb) weedTransform!.WorldPosition = t["right"].WorldPosition;
        return base.ClickedRight(t);
    }
}

/// <summary>What a demonstration carries, and where to.</summary>
public class C2_L14_V4_Item
{
    public Node? fObj, sObj;
}

/// <summary>Cooking: a hand shows the first ingredients one by one, and the child puts the others into the pot.</summary>
public class C2_L14_V4 : GladDragPart
{
    public C2_L14_V4_Item[] items = [];

    /// <summary>What the hand points at first.</summary>
    public Node? cookTrans;

    Routine? showing;

    bool IsShown => questionNum <= items.Length;

    public override Steps StartTutorial()
    {
        Buttons(false);
        yield return Wait.Frame;
        if (questionNum != 0) yield break;
        yield return Narrate(Current?._questionText, Current?._questionAudio);
        yield return cursorObj!.MoveTo(cookTrans!, 1.5f);
        StartQuiz();
    }

    // Every question begins here, whichever way it was reached.
    protected override void SplitAnswer()
    {
        Clear();
        if (Current is null) return;
        Buttons(false);
        if (!IsShown)
        {
            base.SplitAnswer();
            Array.Find(dragItemList, item => item.Name == dragname)?.Show();
            return;
        }
        canClick = false;
        showing = Run(TutorialMove(items[questionNum - 1]));
    }

    // The hand comes back from what it carried.
    void Clear()
    {
        showing?.Stop();
        cursorObj!.MoveUnder(Node, keepPlace: true);
        cursorObj.Hide();
        if (clone_fObj.Alive()) clone_fObj.Destroy();
        foreach (var (i, item) in items.Index()) Mark(item, i + 1 < questionNum);
    }

    // There is more on the table of what is in the pot already.
    static void Mark(C2_L14_V4_Item itm, bool isIn)
    {
        itm.fObj!.Show();
        if (itm.sObj!.Child(itm.fObj.Name) is { } boiling) boiling.Active = isIn;
    }

    public Steps TutorialMove(C2_L14_V4_Item itm)
    {
        cursorObj!.Show();
        yield return .5f;
        yield return Run(cursorObj.Demonstrate(itm.fObj!, itm.sObj!, dragMode is ITemDragDropMode.Disable or ITemDragDropMode.SlotItemShow, copy => clone_fObj = copy, 1.5f, 1.5f));
        yield return Run(TutorialEnd(itm));
    }

    public Steps TutorialEnd(C2_L14_V4_Item itm)
    {
        Buttons(true);
        cursorObj!.Hide();
        clone_fObj!.Hide();
        itm.sObj!.Child(itm.fObj!.Name)?.Show();
        yield return 1;
        Mark(itm, true);
    }

    public override void PreviousQuestion()
    {
        if (questionNum <= 1)
        {
            Player.RepeatPart();
            return;
        }
        Ask(questionNum - 1);
        SplitAnswer();
    }

    public override void Refresh()
    {
        Ask(questionNum);
        SplitAnswer();
    }
}

/// <summary>Everybody who waits says a number and a letter, and gets soup there.</summary>
public class C2_L14_V7 : TwoTapPart
{
    const int Highest = 20;

    /// <summary>Who waits; the first one is served. Each home is seen from afar, then from near.</summary>
    public Node? people;

    /// <summary>What happens with the soup, home by home.</summary>
    public Node? soups;

    public Clip? hereyouare;

    /// <summary>One for each question.</summary>
    public Clip?[] thanks = [];

    public string alphabet = "ABCDEFGHIJKLMNOPQRSTUVWXYZ";

    /// <summary>For each home, the numbers and then the letters that hang there.</summary>
    public string[] choices = [];

    public Vector2[] plates = [];

    /// <summary>Where the number hangs while its letter is looked for.</summary>
    public Node? ticket;

    Tween? way;

    Node[] Waiting => [.. people!.Children.Where(home => home.Alive())];

    protected override int CardsNeeded => Highest + alphabet.Length;

    protected override void OnCreated()
    {
        base.OnCreated();
        for (var i = 0; i < cards.Length; i++) cards[i]._identifier = i < Highest ? $"{i + 1}" : $"{alphabet[i - Highest]}";
        Look(0);
    }

    // First there are numbers, then letters.
    void Look(int view)
    {
        way?.Stop();
        var waiting = Waiting;
        foreach (var (i, home) in waiting.Index()) home.Active = i == 0;
        waiting.FirstOrDefault()?.Children.ShowOnly(view);
        soups!.Children.ShowOnly(-1);
        string[] shown = waiting.Length == 0 ? [] : choices[^waiting.Length].Split(' ')[(view * plates.Length)..][..plates.Length];
        foreach (var (card, node) in cards.Zip(cardTransList))
        {
            var place = Array.IndexOf(shown, card._identifier);
            node.Active = place >= 0;
            // Letters hang higher, so nobody who taps twice finds one by chance.
            node.Position = place < 0 ? new(0, -World.Height) : plates[place] + new Vector2(0, view * 300);
        }
    }

    protected override void Find(CardIdentifier card)
    {
        var (isNumber, from) = (!isfirstAnswer, card.Node.Position);
        base.Find(card);
        if (!isNumber) return;
        Look(1);
        card.Node.Show();
        card.Node.Position = from;
        way = card.Node.MoveTo(ticket!, .4f);
    }

    public override void ResetQuestion()
    {
        base.ResetQuestion();
        Look(0);
    }

    public override Steps CorrectAnswer()
    {
        Close();
        var mine = Round;
        soups!.Children.ShowOnly(questionNum);
        foreach (var card in cardTransList) card.Hide();
        yield return Narrate("Here you are.", hereyouare);
        if (mine == Round) yield return Narrate("Thank you!", thanks[questionNum]);
        if (mine != Round) yield break;
        Waiting[0].Destroy();
        Run(base.CorrectAnswer());
    }
}
