/*
 * Swaps a rightly tapped item for its partner at the same index; the drag quiz adds nothing to its
 * base.
 */
namespace Kestova.Camps;

public class C5_L23_V6 : LookThenDragAll;

/// <summary>The right thing turns into something else.</summary>
public class C5_L23_V8 : LookThenTap
{
    public Node[] rightAnswersItems = [];

    protected override Steps ClickRightItem(int itemIdx)
    {
        Open(false);
        quizItemsList[itemIdx].Hide();
        rightAnswersItems[itemIdx].Show();
        return GoOn(.5f);
    }
}
