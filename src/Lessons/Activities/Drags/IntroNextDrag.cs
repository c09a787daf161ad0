namespace Kestova.Lessons;

/// <summary>
/// Where is somebody? First the questions are answered one by one, and then the child brings the character to the right place.
/// Each question's answer names a place, its second line tells it.
/// </summary>
public class IntroNextDrag : IntroTapPart
{
    /// <summary>Its children are the places, each with a hitbox and a child "henry", the character as it looks there.</summary>
    public Node? mainTrans;

    /// <summary>The character to drag.</summary>
    public Node? henryTrans;

    /// <summary>The character where it was brought last.</summary>
    [NotStored] public Node? currentObj;

    Routine? explaining;

    protected override Node? Section => mainTrans?.Child(sectionNo);

    public override IEnumerable<string> Lacks()
    {
        if (henryTrans?.Get<DragHenry>() is null) yield return "henryTrans with a DragHenry";
        if (mainTrans is null) yield return "mainTrans with its places";
        else foreach (var lack in mainTrans.Children.Without("henry")) yield return lack;
        if (problems.Any(p => mainTrans?.Child(p._answer) is null)) yield return "a place for each answer";
    }

    public override Steps Init()
    {
        yield return 1.5f;
        BeginSection();
    }

    // The buttons wait for the explanation.
    protected override void Told() { }

    public override void Leaf(int by)
    {
        Buttons(false);
        explaining?.Stop();
        henryTrans?.Show();
        Section?.Child("henry")?.Hide();
        if (by > 0 && sectionNo == introSectionCount)
        {
            if (henryTrans?.Get<DragHenry>() is { } henry) henry.isDraggable = true;
            NextQuestion();
            return;
        }
        sectionNo = Math.Max(0, sectionNo + by);
        BeginSection();
    }

    protected override void BeginSection()
    {
        PlayContent(sectionNo);
        if (sectionNo <= introSectionCount) explaining = Run(PlayExtraDescripton());
        isStart = true;
    }

    public Steps PlayExtraDescripton()
    {
        var question = problems.ElementAtOrDefault(sectionNo);
        yield return question?._questionAudio;
        henryTrans?.Hide();
        Section?.Child("henry")?.Show();
        yield return Narrate(question?._extraQuestion ?? "", question?._extraAudio);
        Buttons(true);
    }

    public override void NextQuestion()
    {
        ComeHome();
        base.NextQuestion();
    }

    public override void PreviousQuestion()
    {
        ComeHome();
        base.PreviousQuestion();
    }

    void ComeHome()
    {
        currentObj?.Hide();
        henryTrans?.Show();
    }

    /// <summary>Is this the place that the question asks for? Then the character shows there, and the next question follows.</summary>
    public bool CheckAnswer(Node t)
    {
        if (problems.ElementAtOrDefault(sectionNo)?._answer != t.Name) return false;
        currentObj = t.Child("henry");
        currentObj?.Show();
        Run(PlayRightAnswer());
        return true;
    }

    public Steps PlayRightAnswer()
    {
        var question = problems[sectionNo];
        yield return Narrate(question._extraQuestion ?? "", question._extraAudio);
        NextQuestion();
    }
}

/// <summary>The character that <see cref="IntroNextDrag"/> lets the child carry. Dropped beside all places it stays there.</summary>
public class DragHenry : Draggable
{
    public bool isDraggable;
    [NotStored] public Node? itemTransform;
    [NotStored] public Vector2 startPosition;

    protected override void OnCreated() => itemTransform = Node;

    public override void OnDragBegin(Pointer pointer)
    {
        if (isDraggable) startPosition = Node.WorldPosition;
    }

    public override void OnDrag(Pointer pointer)
    {
        if (isDraggable) base.OnDrag(pointer);
    }

    public override void OnDragEnd(Pointer pointer)
    {
        if (isDraggable) CheckPlacement();
    }

    public override void PutBack()
    {
        if (isDraggable) Node.WorldPosition = startPosition;
    }

    public void CheckPlacement()
    {
        if (World.Find<IntroNextDrag>() is not { } part) return;
        foreach (var place in World.Overlapping(Node.WorldPosition, 10))
        {
            if (part.CheckAnswer(place.Node)) Node.Hide();
            else part.Run(part.ClickWrong(Node));
            PutBack();
        }
    }
}
