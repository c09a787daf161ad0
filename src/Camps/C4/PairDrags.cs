namespace Kestova.Camps;

// Two cards answer a question, and each lies in its place until both are there: "cat,on,dog,under".

public abstract class PairDrags : TwoDragPart
{
    /// <summary>One of the two cards lies in its place.</summary>
    protected bool HasFirst { get; private set; }

    protected PairDrags() => dragMode = ITemDragDropMode.ReturnDragDropTrans;

    public override void UpdatePanel(Node[] cardList, Card[] cards, CardDragItemType dtype) => Equip<DragItem, PairSlot>(cardList, cards, dtype);

    protected override void SplitAnswer()
    {
        HasFirst = false;
        base.SplitAnswer();
    }

    /// <summary>Who begins with the second card is right as well.</summary>
    internal bool IsOtherPair(string card, string slot) => !HasFirst && qstr is [_, _, var other, var place] && (card, slot) == (other, place);

    public override Steps ClickedRight(Node item, Node slot)
    {
        var name = item.Get<CardIdentifier>()!._identifier;
        if (!HasFirst && qstr[0] != name) qstr = [qstr[2], qstr[3], qstr[0], qstr[1]];
        // Marks of the slot would have taken it away.
        item.Show();
        item.FillSlot(slot);
        slot.ThrowStars();
        if (HasFirst) return Second();
        TakeFirst();
        return First();
    }

    /// <summary>From now on the second pair is wanted.</summary>
    protected void TakeFirst()
    {
        HasFirst = true;
        (tmpDragName, tmpDropName, dragname, dropname) = (qstr[0], qstr[1], qstr[2], qstr[3]);
    }

    // Not by where it was picked up last: that may have been a place.
    public override void ReturnOldPos() => dragItemList.BringBack();

    protected abstract Steps First();

    protected abstract Steps Second();

    protected static Node? Find(Node[] among, string name) => Array.Find(among, n => n.Get<CardIdentifier>()?._identifier == name);
}

public sealed class PairSlot : DragSlot
{
    protected override bool IsRight(CardDragPart part, string card, string slot) =>
        (card, slot) == (part.dragname, part.dropname) || part is PairDrags pairs && pairs.IsOtherPair(card, slot);
}

/// <summary>The first questions are only shown, with a card and its two places: "cat,on,under".</summary>
public class C4_L03_V3 : PairDrags
{
    /// <summary>How many questions are only shown.</summary>
    public int dragNum;

    /// <summary>What is marked now: a card and two places.</summary>
    [NotStored] public Node? fObj, sObj, tObj;

    bool isAsking;

    protected override int OnlyShown => dragNum;

    public override void StartQuiz()
    {
        _score = _clickWrongCount = 0;
        isStart = true;
        questionNum = -1;
        Next();
    }

    public override void Next()
    {
        if (isAsking) base.Next();
        else if (questionNum < dragNum - 1) Show(questionNum + 1);
        else
        {
            Buttons(false);
            Unmark();
            isAsking = true;
            NextQuestion();
        }
    }

    public override void Previous()
    {
        if (isAsking) base.Previous();
        else Show(Math.Max(0, questionNum - 1));
    }

    public override void Refresh()
    {
        if (isAsking) base.Refresh();
        else Show(questionNum);
    }

    void Show(int question)
    {
        Buttons(false);
        Unmark();
        questionNum = question;
        Begin(ShowIntroObjs());
    }

    void Unmark()
    {
        foreach (var marked in new[] { fObj, sObj, tObj }) marked?.Child("right")?.Hide();
    }

    Steps ShowIntroObjs()
    {
        var (question, names) = (problems[questionNum], problems[questionNum]._answer.Split(','));
        Narrate(question._questionText, question._questionAudio);
        (fObj, sObj, tObj) = (Find(dragItemList, names[0]), Find(slotItemList, names[1]), Find(slotItemList, names[2]));
        fObj?.Child("right")?.Show();
        yield return 1.5f;
        sObj?.Child("right")?.Show();
        yield return 1.5f;
        sObj?.Child("right")?.Hide();
        tObj?.Child("right")?.Show();
        yield return Math.Max(0, (question._questionAudio?.Length ?? 0) - 3);
        Buttons(true);
    }

    protected override Steps First()
    {
        Narrate(Current?._questionText, Current?._questionAudio);
        yield return 1;
    }

    protected override Steps Second()
    {
        Close();
        var mine = Round;
        yield return 1;
        if (mine == Round) Run(CorrectAnswer());
    }
}

/// <summary>Each of the two cards brings half of the points. After too many misses the first one is brought for the child, and after one more the next question comes.</summary>
public class C4_L03_V8 : PairDrags
{
    /// <summary>The cards of the first five questions, and those of the others.</summary>
    public Node? drag_1, drag_2;

    /// <summary>The question is over, or will be after the next miss.</summary>
    [NotStored] public bool isgoNext;

    protected override void TellQuestion()
    {
        Sharing.TakeTurns(drag_1, drag_2, questionNum >= 5);
        isgoNext = false;
        base.TellQuestion();
    }

    protected override Steps First()
    {
        Run(CorrectAnswer());
        yield return 1;
    }

    protected override Steps Second()
    {
        Close();
        yield return 1;
        isgoNext = true;
        Run(CorrectAnswer());
    }

    public override Steps CorrectAnswer()
    {
        // The first half may still be counted when the second one comes.
        var (isLast, mine) = (!canClick, Round);
        if (isLast) Pass();
        yield return .5f;
        _score += 50;
        if (partType == Type.quiz)
        {
            Player.Counter?.Show(_score);
            yield return 1.5f;
        }
        yield return 1;
        if (isLast && mine == Round) NextQuestion();
    }

    public override void WrongAnswer()
    {
        if (wrongMaxCount == 0 || _clickWrongCount < wrongMaxCount || isgoNext)
        {
            base.WrongAnswer();
            return;
        }
        _clickWrongCount++;
        isgoNext = true;
        if (HasFirst) return;
        if (Find(dragItemList, qstr[0]) is { } item && Find(slotItemList, qstr[1]) is { } slot) item.FillSlot(slot);
        TakeFirst();
    }
}
