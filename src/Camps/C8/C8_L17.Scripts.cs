namespace Kestova.Camps;

public class C8_L17_V6 : GapTale;

/// <summary>With each question the bears wait elsewhere.</summary>
public class C8_L17_V8 : PicturedDrags
{
    /// <summary>For each question: where its bears are, one after the other, and then what they are brought to.</summary>
    public Vector2[] places = [];

    protected override void TellQuestion()
    {
        Node[] pieces = [.. dragItemList.Select(bear => bear.Parent!), .. slotItemList];
        foreach (var (i, piece) in pieces.Index()) piece.Position = places[Shown * pieces.Length + i];
        // What happens there fills the stage.
        foreach (var page in slotItemList[0].Children) page.Position = -slotItemList[0].Position;
        base.TellQuestion();
    }
}

/// <summary>Its marks go when the answer counts.</summary>
public class C8_L17_V4_quiz : ChangingCards
{
    protected override void Selected(Node? mark) => mark?.Hide();
}
