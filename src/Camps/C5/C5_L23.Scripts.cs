namespace Kestova.Camps;

public class C5_L23_V6 : LookThenDragAll;

/// <summary>The right thing turns into something else.</summary>
public class C5_L23_V8 : LookThenTap
{
    public Node[] rightAnswersItems = [];

    /// <summary>Eats what is found, as far as it is a meal.</summary>
    public Actor? eater;
    public Sprite?[] meals = [];

    protected override Steps ClickRightItem(int itemIdx)
    {
        Open(false);
        quizItemsList[itemIdx].Hide();
        rightAnswersItems[itemIdx].Show();
        if (eater is not null && meals.ElementAtOrDefault(itemIdx) is { } meal) (eater.Pose, eater.Holds, eater.Feeling) = (Pose.Eat, meal, Feeling.Yummy);
        return GoOn(.5f);
    }
}
