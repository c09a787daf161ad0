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

/// <summary>Who did what? Both are pictures, and the card closes the sentence.</summary>
public class C8_L05_V8 : PictureDrags
{
    public Clip?[] right_clip = [];
    public string[] right_desc = [];
    public Picture? question_sbuject, question_verb;
    public Sprite[] subject_sprite = [], verb_sprite = [];

    public override IEnumerable<string> Lacks()
    {
        if (right_clip.Length < problems.Length || right_desc.Length < problems.Length) yield return "a reply for each question";
        if (question_sbuject is not null && (question_verb is null || subject_sprite.Length < problems.Length || verb_sprite.Length < problems.Length))
            yield return "pictures of who did what for each question";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void ShowPictures()
    {
        base.ShowPictures();
        question_sbuject?.Sprite = subject_sprite[questionNum];
        question_verb?.Sprite = verb_sprite[questionNum];
    }

    public override Steps ClickedRight(Node t)
    {
        Fill(t);
        var mine = Round;
        yield return Narrate(right_desc[questionNum], right_clip[questionNum]);
        if (mine == Round) Run(CorrectAnswer());
    }
}

/// <summary>A word closes the sentence, says itself, and the next question follows.</summary>
public class C8_L07_V5 : PictureDrags
{
    protected override bool IsWritten => true;

    public override Steps ClickedRight(Node t)
    {
        Fill(t);
        Narrate(t.Get<CardIdentifier>()?._rightdescription, t.Get<CardIdentifier>()?._rightaudio);
        Run(CorrectAnswer());
        yield return 1;
    }
}

/// <summary>A word says itself, and then what it has to do with the question.</summary>
public class C8_L07_V8 : PictureDrags
{
    public Clip?[] right_clip = [];
    public Picture? question_txt;
    public Sprite[] txt_sprite = [];

    public override IEnumerable<string> Lacks()
    {
        if (right_clip.Length < problems.Length) yield return "a reply for each question";
        if (question_txt is not null && txt_sprite.Length < problems.Length) yield return "a second picture for each question";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void OnStart()
    {
        base.OnStart();
        var size = (IsTablet ? 36 : World.Screen.Height > 992 ? 28 : 24) * World.Width / Canvas;
        foreach (var card in dragItemList) card.Below<Label>()?.FontSize = size;
    }

    // These sizes are counted on a narrower stage.
    const float Canvas = 812;

    protected override void ShowPictures()
    {
        base.ShowPictures();
        question_txt?.Sprite = txt_sprite[questionNum];
    }

    public override Steps ClickedRight(Node t)
    {
        Fill(t);
        var mine = Round;
        yield return Narrate(t.Get<CardIdentifier>()?._rightdescription, t.Get<CardIdentifier>()?._rightaudio);
        if (mine != Round) yield break;
        Player.ShowDescText("");
        yield return Narrate(null, right_clip[questionNum]);
        if (mine == Round) Run(CorrectAnswer());
    }
}
