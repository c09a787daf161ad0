namespace Kestova.Camps;

// Drag quizzes that ask in any order, each question until it is done.

/// <summary>Picture i belongs to place i, which may have a child "Number" until then. Before the quiz a hand carries the first picture.</summary>
public class C3_L22_V8 : DropQuiz
{
    /// <summary>Before the next question, where nothing is counted.</summary>
    public float nextQuestionDelay = 1;

    /// <summary>Before the hand begins to move.</summary>
    public float tutorialDelay;

    [NotStored] public Vector2 tutorialImgPos;

    // The question that is only shown has no picture of its own.
    int Shown => isTutorial ? 1 : 0;

    protected override int? FirstDrawn => Shown;

    protected override void OnCreated()
    {
        // Side by side on a telephone, in two rows where there is more height.
        foreach (var grid in Node.AllBelow<Grid>()) grid.Columns = Math.Max(1, IsTablet ? (grid.Node.Children.Count + 1) / 2 : grid.Node.Children.Count);
        base.OnCreated();
    }

    public override Steps StartTutorial()
    {
        tutorialImgPos = firstTutorialTrans!.LocalPosition;
        yield return 1;
        Narrate(Current?._questionText, Current?._questionAudio);
        yield return tutorialDelay;
        yield return Run(Demonstrate(cursorObj!));
        Fill(secondTutorialTrans!, true);
        yield return 1;
        Fill(secondTutorialTrans!, false);
        firstTutorialTrans.Show();
        cursorObj!.Hide();
        Run(EndTutorial());
    }

    protected override bool IsRight(int itemIdx, int slotIdx) => itemIdx == slotIdx && itemIdx == questionNum - Shown;

    protected override void Fill(int itemIdx, int slotIdx) => Fill(slotsList[slotIdx], true);

    static void Fill(Node slot, bool isFull)
    {
        if (slot.Child("Number") is { } number) number.Active = !isFull;
        slot["right"].Active = isFull;
    }

    protected override void Answered()
    {
        if (partType == Type.quiz)
        {
            base.Answered();
            return;
        }
        Pass();
        Close();
        After(nextQuestionDelay, NextQuestion);
    }
}

/// <summary>Picture i belongs to place i, and thing i shows there instead of it: the picture always goes home, and may be needed again.</summary>
public class C3_L24_V8 : DropQuiz
{
    public bool isRightDropped;

    protected override int? FirstDrawn => 0;

    public override void NextQuestion()
    {
        isRightDropped = false;
        base.NextQuestion();
    }

    // Pictures 3 and 8 are alike.
    protected override bool IsRight(int itemIdx, int slotIdx) => slotIdx == questionNum && (itemIdx == slotIdx || (itemIdx, slotIdx) == (3, 8));

    protected override void Fill(int itemIdx, int slotIdx) => itemsList[slotIdx].Show();

    public override void CheckDroppedItem(int itemIdx, int slotIdx, Action<bool> callback)
    {
        if (canClick && IsRight(itemIdx, slotIdx))
        {
            isRightDropped = true;
            Fill(itemIdx, slotIdx);
            Drags.canDrag = false;
            Answered();
        }
        callback(false);
    }

    public override void SelfDropped(Vector2 vecWrongSignPos)
    {
        if (!isRightDropped) base.SelfDropped(vecWrongSignPos);
    }
}

/// <summary>A camp-test question: drag what is asked for to its place. What earlier questions asked for is put away.</summary>
public class C3_L25_V1 : TestDragPart
{
    readonly HashSet<int> asked = [];

    public override void ShowObject(int index)
    {
        // In any order, what lies there for later questions has to stay.
        foreach (var i in asked.Where(i => i < index)) itemTranforms.ElementAtOrDefault(i)?.Hide();
        asked.Add(index);
        base.ShowObject(index);
    }

    public override void ClickRight(Node t)
    {
        base.ClickRight(t);
        Run(NextStep(true, correctDelay));
    }
}
