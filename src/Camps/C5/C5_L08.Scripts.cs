namespace Kestova.Camps;

/// <summary>Thing n belongs to place n. Otherwise, if <see cref="isOneVSOne"/> is off, the things have their turns in order, and each answer names a place.</summary>
public class C5_L08_V7 : LookThenDrag
{
    public bool isOneVSOne = true;

    protected override (int Item, int Slot) Wanted => int.Parse(Current!._answer) is var number && isOneVSOne ? (number, number) : (QuizNum, number);

    protected override bool HasNumberedPlaces => true;

    // Here the places are called by the things.
    protected override Node? Filled => slotItemsList.ElementAtOrDefault(Wanted.Item);
}

/// <summary>After a wrong tap the question comes again, as long as it forgives.</summary>
public class C5_L08_V8 : LookThenTap
{
    protected override Steps ClickWrongItem(int itemIdx)
    {
        var mine = Round;
        Open(false);
        if (wrongSign is not null) MarkWrong(itemIdx);
        yield return .5f;
        if (mine != Round) yield break;
        Open(true);
        WrongAnswer();
    }

    public override void WrongAnswer()
    {
        var mine = Round;
        base.WrongAnswer();
        if (wrongMaxCount > 0 && mine == Round) AskNow();
    }
}
