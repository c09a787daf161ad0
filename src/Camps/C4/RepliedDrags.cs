namespace Kestova.Camps;

// Things that are brought to somebody, who says something to that before the next question comes.

public abstract class RepliedDrag : IntroDragSecondPart
{
    // Who is quick waits for the reply: until the next question nothing counts, neither as right nor as wrong.
    public override bool isCorrectItem(Item.ItemType t) => isCanClick && base.isCorrectItem(t);

    public override Steps ClickWrong(Node t) => isCanClick ? base.ClickWrong(t) : Nothing();

    /// <summary>It lies in its place: what belongs to that, the child "then" of the question's object, comes up.</summary>
    protected void Praise()
    {
        Close();
        Array.Find(cards, card => card.itemType == answerTypeList[answerNum])?.Node.ThrowStars();
        target_objs.ElementAtOrDefault(sectionNo - introSectionCount - 1)?.Child("then")?.Show();
    }

    static Steps Nothing()
    {
        yield break;
    }
}

/// <summary>What is said when this thing has been brought.</summary>
public class ContentList_C4_L19_V6
{
    public string description = "";
    public Clip? audio;
    public Item.ItemType identifier;
}
