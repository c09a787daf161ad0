namespace Kestova.Camps;

/// <summary>Several activities, one after the other. The player's buttons reach the present one.</summary>
public class C8_L06_V2 : Part
{
    public int sectionNo;

    public override int Present => sectionNo;

    public Part[] _parts = [];

    public override IEnumerable<string> Lacks()
    {
        if (_parts.Length == 0) yield return "_parts";
    }

    public override void Previous() => _parts.ElementAtOrDefault(sectionNo)?.Previous();

    public override void Next() => _parts.ElementAtOrDefault(sectionNo)?.Next();

    public override void Refresh() => _parts.ElementAtOrDefault(sectionNo)?.Refresh();

    public void NextSection() => sectionNo++;
}

/// <summary>A talk with questions, which hands over to what follows.</summary>
public class C8_L06_V2_part1 : IntroNextSelectPart
{
    public Node? nextpart;
    public C8_L06_V2? parentPart;

    public override void FinishPart()
    {
        if (nextpart is null)
        {
            EndPart();
            return;
        }
        Node.Hide();
        nextpart.Show();
        parentPart?.NextSection();
    }
}

/// <summary>Two cards answer, each in its own place: "the ladybird#flew away,who#what". Nothing is scored.</summary>
public class C8_L06_V2_part2 : C8_L05_V8
{
    /// <summary>One of the two lies in its place.</summary>
    [NotStored] public bool onePassed;

    protected override bool IsWritten => true;

    public C8_L06_V2_part2() => dragMode = ITemDragDropMode.SlotMultiItem;

    public override void UpdatePanel(Node[] cardList, Card[] cards, CardDragItemType dtype) => Equip<DragItem, C8_L06_V2_DragSlot>(cardList, cards, dtype);

    public override void NextQuestion()
    {
        onePassed = false;
        base.NextQuestion();
    }

    public override Steps ClickedRight(Node t)
    {
        if (!onePassed)
        {
            onePassed = true;
            yield break;
        }
        Close();
        var mine = Round;
        yield return Narrate(right_desc[questionNum], right_clip[questionNum]);
        if (mine == Round) NextQuestion();
    }

    public override void FinishPart() => EndPart();
}

/// <summary>Takes the card that the question pairs with it.</summary>
public class C8_L06_V2_DragSlot : DragSlot
{
    protected override bool IsRight(CardDragPart part, string card, string slot) => part.dragname.Split('#').Zip(part.dropname.Split('#')).Contains((card, slot));
}

/// <summary>
/// Scene by scene a card is dragged into a sentence. "intro" holds the scenes, "intro", and what marks the open place, "slot";
/// the place itself has a child for each question that shows its answer.
/// </summary>
public class C8_L06_V5 : CardDragPart
{
    /// <summary>For each question what is said when it is answered.</summary>
    public Data[] correctData = [];

    Node Scenes => Node["intro"]["intro"];

    public override IEnumerable<string> Lacks()
    {
        if (correctData.Length < problems.Length) yield return "a reply in correctData for each question";
        foreach (var name in new[] { "intro", "slot" })
            if ((Node.Child("intro")?.Child(name)?.Children.Count ?? 0) < problems.Length) yield return $"a child of \"intro\" / \"{name}\" for each question";
        foreach (var lack in base.Lacks().Concat(dragItemList.Without("wrong"))) yield return lack;
    }

    public override Steps Init()
    {
        yield return Wait.Frame;
        StartQuiz();
    }

    protected override void TellQuestion()
    {
        Buttons(false);
        Scenes.Children.ShowOnly(questionNum);
        Begin(PlayContent());
    }

    public virtual Steps PlayContent()
    {
        yield return Narrate(Current!._questionText, Current._questionAudio);
    }

    public void SetQuestionNum(int quizNum)
    {
        Ask(Math.Max(0, quizNum));
        SplitAnswer();
    }

    public override void Next() => SetQuestionNum(questionNum + 1);

    public override void Previous() => SetQuestionNum(questionNum - 1);

    public override void Refresh()
    {
        if (canClick) Begin(PlayContent());
    }

    public override Steps ClickedRight(Node t)
    {
        Close();
        t.Child(questionNum)?.Show();
        Begin(CorrectAnswer());
        yield return 1;
    }

    // Nothing is scored: the next scene follows.
    public override Steps CorrectAnswer()
    {
        var mine = Round;
        yield return .5f;
        var reply = correctData[questionNum];
        yield return Narrate(reply.txt.FirstOrDefault(), reply.sound.FirstOrDefault());
        if (mine != Round) yield break;
        // The last sentence stays.
        if (questionNum + 1 < problems.Length) slotItemList[0].Child(questionNum)?.Hide();
        Node["intro"]["slot"].Child(questionNum)?.Hide();
        Next();
    }

    public override Steps ClickWrong(Node t)
    {
        var mine = Round;
        t["wrong"].Show();
        yield return Narrate(Current!._wrongDescription, Current._wrongAudio);
        t["wrong"].Hide();
        if (mine == Round) Begin(PlayContent());
    }
}

public class C8_L06_V4() : AskedGrid(-1, 2, 4, 7, 8, 0, 3, 1, 9, 6, 5, 11, 10);

/// <summary>Whoever is caught is seen in the house, and something is told of it: "rooms" has a page for each.</summary>
public class C8_L06_V7 : NetGame
{
    public Node? rooms;
    public string[] told = [];

    public override Steps SetCatchItem(int index)
    {
        if (index > 0)
        {
            var room = rooms![index - 1];
            room.Show();
            yield return Narrate(told[index - 1], Spoken(told[index - 1]));
            // The last page stays.
            if (index < items.Length) room.Hide();
        }
        Begin(base.SetCatchItem(index));
    }
}

/// <summary>Whoever is named now is there, and the two who come next. Beside the last but one sits somebody who is never named.</summary>
public sealed class LeafGuests : Component
{
    const int Seen = 3;

    public NetGame? Part;
    public Node? Twin;

    int shown = -1;

    protected override void OnFrame()
    {
        if (shown == Part!.catchIndex) return;
        shown = Part.catchIndex;
        foreach (var (i, item) in Part.items.Index())
            if (i >= shown) item._item!.Active = i < shown + Seen;
        Twin!.Active = shown == Part.items.Length - 2;
    }
}
