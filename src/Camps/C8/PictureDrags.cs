namespace Kestova.Camps;

/// <summary>Every question has a picture, and begins with all cards at home and an empty place. What has come there shows as the place's child of that name.</summary>
public abstract class PictureDrags : CardDragPart
{
    public Picture? question_img;
    public Sprite[] img_sprite = [];

    protected PictureDrags() => dragMode = ITemDragDropMode.ReturntoOriginalPos;

    /// <summary>Are questions written as well as heard?</summary>
    protected virtual bool IsWritten => false;

    public override IEnumerable<string> Lacks()
    {
        if (question_img is not null && img_sprite.Length < problems.Length) yield return "a picture in img_sprite for each question";
        if (slotItemList.Length == 0) yield return "a place";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override void NextQuestion()
    {
        base.NextQuestion();
        if (Current is not null)
        {
            foreach (var card in dragItemList) card.Get<DragItem>()!.ReturnInit();
            foreach (var old in slotItemList.SelectMany(slot => slot.Children)) old.Hide();
            ShowPictures();
        }
        if (!IsWritten) Player.ShowDescText("");
    }

    protected virtual void ShowPictures() => question_img?.Sprite = img_sprite[questionNum];

    /// <summary>The card lies in its place from now on, and no other one counts.</summary>
    protected void Fill(Node card)
    {
        Close();
        card.Hide();
        slotItemList[0].Child(card.Name)?.Show();
    }
}
