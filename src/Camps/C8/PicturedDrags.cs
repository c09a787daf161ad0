namespace Kestova.Camps;

/// <summary>
/// A sentence with a gap is heard, and pictures show whom it is about and what happens. The child drags a word, or a friend, into the gap.
/// Each place has a hidden child called like every card that may be right there.
/// </summary>
public abstract class PicturedDrags : CardDragPart
{
    /// <summary>Said after each question's answer.</summary>
    public Clip?[] right_clip = [];

    /// <summary>What each question shows: a picture, somebody, and a deed.</summary>
    public Picture? question_img, question_sbuject, question_verb;
    public Sprite?[] img_sprite = [], subject_sprite = [], verb_sprite = [];

    protected PicturedDrags() => dragMode = ITemDragDropMode.ReturnDragDropTrans;

    /// <summary>The card's child that marks it.</summary>
    protected virtual string RightMark => "right";

    /// <summary>Is the question said again after a mistake?</summary>
    protected virtual bool SaysAgain => false;

    /// <summary>Several questions may share pictures and a reply.</summary>
    protected virtual int Shown => questionNum;

    public override IEnumerable<string> Lacks()
    {
        if (right_clip.Length <= LastShown) yield return "a reply in right_clip for each question";
        foreach (var (picture, sprites) in new[] { (question_img, img_sprite), (question_sbuject, subject_sprite), (question_verb, verb_sprite) })
            if (picture is not null && sprites.Length <= LastShown) yield return $"a picture for each question on \"{picture.Node.Name}\"";
        foreach (var lack in dragItemList.Without(RightMark).Concat(base.Lacks())) yield return lack;
    }

    protected virtual int LastShown => problems.Length - 1;

    // "couldn't" must not be right with "could".
    public override void UpdatePanel(Node[] cardList, Card[] cards, CardDragItemType dtype) => Equip<DragItem, MotionDragSlot>(cardList, cards, dtype);

    protected override void OnStart()
    {
        // The sentence is only heard, or it would stand there twice.
        if (!SaysAgain)
            foreach (var question in problems) question._questionText = null;
        base.OnStart();
    }

    protected override void TellQuestion()
    {
        ClearTable();
        question_img?.Sprite = img_sprite[Shown];
        question_sbuject?.Sprite = subject_sprite[Shown];
        question_verb?.Sprite = verb_sprite[Shown];
        base.TellQuestion();
        if (!SaysAgain) Player.ShowDescText("");
    }

    protected void ClearTable()
    {
        foreach (var card in dragItemList)
        {
            card.Show();
            card.Get<CardItem>()?.GotoInitPos();
            card.Child(RightMark)?.Hide();
        }
        foreach (var place in slotItemList) place.Children.ShowOnly(-1);
    }

    public override Steps ClickedRight(Node dragt, Node dropt)
    {
        // Another card mustn't count while this one is praised.
        Close();
        var mine = Round;
        Lay(dragt, dropt);
        yield return Narrate(null, right_clip[Shown]);
        if (mine == Round) Run(CorrectAnswer());
        yield return 1;
    }

    protected void Lay(Node card, Node place)
    {
        card.Child(RightMark)?.Show();
        place.Child(card.Name)?.Show();
    }

    public override Steps CurrentQuestion()
    {
        var mine = Round;
        if (SaysAgain) yield return Run(base.CurrentQuestion());
        else yield return Wait.Frame;
        if (mine == Round) canClick = true;
    }
}
