namespace Kestova.Lessons;

/// <summary>What is said about one answer, line by line.</summary>
public sealed class Reply
{
    public string[] lines = [];
    public Clip?[] clips = [];
}

/// <summary>
/// Told sections, and then pictures that lack something. The cards have their turns in a fixed order, and each goes into the place that it touches;
/// when its picture lacks nothing more, the next one comes.
/// </summary>
public class TouchDragPart : IntroDragPart
{
    /// <summary>One for each answer. There may be none.</summary>
    public Reply[] replies = [];

    /// <summary>A card whose turn hasn't come stays where it is. Otherwise every card can be lifted, and the drop decides.</summary>
    public bool isStrict = true;

    protected override int LastSection => introSectionCount - 1;

    public override IEnumerable<string> Lacks()
    {
        foreach (var type in answerTypeList.Except(Node.AllBelow<Item>().Select(card => card.itemType))) yield return $"a card of type {type}, which has its turn";
        if (isTutorial && (cursorObj is null || firstObj is null || secondObj is null)) yield return "cursorObj, firstObj and secondObj for its demonstration";
        if (!clipList.Suits(contentList)) yield return "a clip for each line of contentList";
    }

    protected override void OnStart()
    {
        if (IsAsking) ApplyExcercisePanel();
        else base.OnStart();
    }

    public override void Leaf(int by)
    {
        if (IsAsking)
        {
            AskAgain();
            return;
        }
        if (by == 0)
        {
            base.Leaf(by);
            return;
        }
        Buttons(false);
        Section?.Hide();
        sectionNo = Math.Max(0, sectionNo + by);
        if (IsAsking) ApplyExcercisePanel();
        else if (sectionNo == 0 && Node.Child("fScreen") is not null) Player.RepeatPart();
        else BeginSection();
    }

    public override void ApplyExcercisePanel()
    {
        isStart = false;
        Section?.Show();
        if (contentList.ElementAtOrDefault(sectionNo) is { Length: > 0 }) PlayContent(sectionNo);
        isCanClick = !isTutorial;
        if (isTutorial) Run(StartTutorial());
    }

    // The demonstration is for the first picture only.
    public override Steps EndTutorial()
    {
        yield return TutorialSeconds;
        Node.Child("excercise")?.Touchable = true;
        clone_fObj?.Destroy();
        firstObj?.Show();
        (isTutorial, isCanClick) = (false, true);
    }

    public override void CorrectAnswer()
    {
        isCanClick = false;
        if (isGlad) Player.PlayRightClickClip();
        Run(Answered(answerNum++));
    }

    Steps Answered(int answer)
    {
        Run(ComesNear());
        yield return Run(correctPlay(answer));
        if (answerNum >= answerTypeList.Length)
        {
            FinishPart();
            yield break;
        }
        isCanClick = true;
        if (LacksMore) yield break;
        Section?.Hide();
        sectionNo++;
        ApplyExcercisePanel();
    }

    // When nothing is missing any more, the cards go, and what happens fills the stage.
    Steps ComesNear()
    {
        yield return Wait.Frame;
        if (Section?.Child("cards") is not { } cards || answerNum < answerTypeList.Length && LacksMore) yield break;
        cards.Touchable = false;
        cards.FadeTo(0, .4f);
        Lens.Filled(Section, [.. Section.Children.Where(piece => piece != cards)]).Of(Section);
    }

    /// <summary>Does the present picture take the next card as well?</summary>
    protected virtual bool LacksMore => Section!.AllBelow<Slot>().Any(slot => slot.AcceptsItem(answerTypeList[answerNum]));

    /// <summary>What comes after a right drop, before anything else can be moved.</summary>
    protected virtual Steps correctPlay(int answer)
    {
        if (answer < replies.Length) yield return Run(Narrate(replies[answer].lines, replies[answer].clips));
    }

    /// <summary>Another card and another place for each lesson.</summary>
    protected internal virtual TouchItem NewItem() => new();
    protected internal virtual Slot NewSlot() => new();
}

/// <summary>Goes into the place that it touches, and the place shows its child "right" instead, if it has one.</summary>
public class TouchItem : Item
{
    protected override float Reach => 50;

    TouchDragPart Part => Node.Above<TouchDragPart>()!;

    public override void OnDragBegin(Pointer pointer)
    {
        isDraggable = !isCorrectlyPlaced && Part.isCanClick && (!Part.isStrict || Part.isCorrectItem(itemType));
        if (!isDraggable && !isCorrectlyPlaced && Part.isCanClick) Run(Part.ClickWrong(Node));
        base.OnDragBegin(pointer);
    }

    public override void CheckPlacement()
    {
        // Another finger was quicker.
        if (!Part.isCanClick)
        {
            PutBack();
            return;
        }
        base.CheckPlacement();
        if (!isCorrectlyPlaced || Node.Parent?.Child("right") is not { } right) return;
        right.Show();
        Node.Hide();
    }
}

/// <summary>The same with cards and places of a lesson's own.</summary>
public class TouchDragPart<TItem, TSlot> : TouchDragPart where TItem : TouchItem, new() where TSlot : Slot, new()
{
    protected internal override TouchItem NewItem() => new TItem();
    protected internal override Slot NewSlot() => new TSlot();
}
