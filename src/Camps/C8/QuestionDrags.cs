namespace Kestova.Camps;

/// <summary>Each question wants one thing in one place. It may be answered while it is asked, and its second line is the reply.</summary>
public abstract class QuestionDrags : CardDragPart
{
    protected QuestionDrags() => dragMode = ITemDragDropMode.ReturnDragDropTrans;

    public override Steps ExtraQuestion()
    {
        yield return Wait.Frame;
    }
}
