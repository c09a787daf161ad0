namespace Kestova.Camps;

/// <summary>After a wrong tap the question comes again, as long as it forgives.</summary>
public class C5_L08_V8 : C5_L02_V3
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
