/*
 * Answers taps in the packing game: a right tap marks the thing, switches off its button and
 * speaks before the next question, while a wrong tap only marks it and waits half a second.
 */
namespace Kestova.Camps;

/// <summary>Each thing is tapped once, and up to two lines answer. Nothing is counted.</summary>
public class C5_L15_V7 : LookThenTap
{
    protected override Steps ClickRightItem(int itemIdx)
    {
        // The round can change while the lines are spoken. Keeping its value lets the last step
        // skip NextQuestion if this tap belongs to an earlier round.
        var mine = Round;
        Open(false);
        Gladden(itemIdx);
        btnsList[itemIdx].Child("right")?.Show();
        btnsList[itemIdx].Get<Button>()!.Interactable = false;
        yield return Run(Reply());
        if (Current?._wrongAudio is not null) yield return Narrate(Current._wrongDescription ?? "", Current._wrongAudio);
        yield return .25f;
        if (mine == Round) NextQuestion();
    }

    protected override Steps ClickWrongItem(int itemIdx) => Holding(Refuse(itemIdx));

    protected Steps Refuse(int itemIdx)
    {
        MarkWrong(itemIdx);
        yield return .5f;
    }
}
