namespace Kestova.Camps;

/// <summary>The right thing turns into something else.</summary>
public class C5_L23_V8 : C5_L02_V3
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
