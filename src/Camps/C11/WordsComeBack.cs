namespace Kestova.Camps;

/// <summary>Words that have filled a gap come back for the next one, so that the last word is never all that is left.</summary>
public class WordsComeBack : GapQuizPart
{
    protected override void Ask()
    {
        foreach (var word in quizPanel!.AllBelow<DraggableItem>().Where(word => word.isRightDropped))
        {
            word.isRightDropped = false;
            word.Node.Show();
        }
        base.Ask();
    }
}
