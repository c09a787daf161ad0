namespace Kestova.Camps;

/// <summary>Each question names a picture and its place, "2,1". The picture always goes home, and the question's own thing shows where it belongs.</summary>
public class C3_L17_V3 : DropQuiz
{
    const float RideLasts = 3.4f;

    public bool isRightDropped;

    /// <summary>What shows when everything is in its place, and what gives way to it.</summary>
    public Node? ride;
    public Node[] workshop = [];

    /// <summary>Said when the ride is over.</summary>
    public string lastLine = "";
    public Clip? lastClip;

    public override void FinishPart() => Run(Ride());

    Steps Ride()
    {
        Close();
        Player.ShowDescText("");
        foreach (var thing in workshop) thing.Hide();
        ride!.Show();
        yield return RideLasts;
        yield return Narrate(lastLine, lastClip);
        yield return 1;
        EndPart();
    }

    protected override bool CountsTries => false;

    protected override bool IsRight(int itemIdx, int slotIdx) => Current!._answer == $"{itemIdx},{slotIdx}";

    protected override void Fill(int itemIdx, int slotIdx) => itemsList[questionNum].Show();

    public override void CheckDroppedItem(int itemIdx, int slotIdx, Action<bool> callback)
    {
        if (canClick && IsRight(itemIdx, slotIdx))
        {
            Fill(itemIdx, slotIdx);
            Player.PlayRightClickClip();
            itemsList[questionNum].ThrowStars();
            isRightDropped = true;
            After(.5f, () => isRightDropped = false);
            NextQuestion();
        }
        callback(false);
    }

    public override void SelfDropped(Vector2 vecWrongSignPos)
    {
        if (!isRightDropped) base.SelfDropped(vecWrongSignPos);
    }
}

/// <summary>Things are shown one by one; then each question wants two of them: "1,4".</summary>
public class C3_L17_V4 : ToldQuiz
{
    public Node[] introItemsList = [], quizItemsList = [];
    public Node? introPanel, quizPanel, wrongSign;

    /// <summary>Both are found.</summary>
    public Clip? clipRight;

    /// <summary>The first of the two, or -1.</summary>
    [NotStored] public int lastClickedItemIdx = -1;

    protected override void ShowQuestion()
    {
        lastClickedItemIdx = -1;
        ShowPanel(introPanel, quizPanel);
        introItemsList.ShowOnly(questionNum);
    }

    public override void PreviousQuestion()
    {
        base.PreviousQuestion();
        Buttons(true);
    }

    public void ClickItem(int itemIdx)
    {
        if (!canClick || itemIdx == lastClickedItemIdx) return;
        if (!Current!._answer.Names($"{itemIdx}"))
        {
            Miss(wrongSign, quizItemsList[itemIdx]);
            return;
        }
        var mark = quizItemsList[itemIdx]["right"];
        mark.Show();
        if (lastClickedItemIdx >= 0) Run(Praise(null, clipRight, mark, quizItemsList[lastClickedItemIdx]["right"]));
        lastClickedItemIdx = itemIdx;
    }
}

/// <summary>The line of each question comes in pieces.</summary>
public class C3_L17_V5 : SceneQuiz
{
    /// <summary>The buttons, where they aren't in the scenes.</summary>
    public Node[] btnsList = [];
    public bool isItemHasBtns = true;

    public bool needRepeatQuestion = true;
    public SeparatePhrase[] phrases = [];

    Routine? pieces;

    protected override bool AsksAfterMistake => needRepeatQuestion;

    protected override float Rest => .5f;

    protected override Node ButtonOf(int index) => isItemHasBtns ? base.ButtonOf(index) : btnsList[index];

    protected override void OnCreated()
    {
        SizeLetters();
        base.OnCreated();
    }

    protected virtual void SizeLetters()
    {
        foreach (var label in Node.AllBelow<Label>()) (label.FontSize, label.Weight) = (IsTablet ? 90 : World.Screen.Height < 993 ? 40 : 60, 700);
    }

    public override Steps StartTutorial()
    {
        Divide();
        return base.StartTutorial();
    }

    public override void NextQuestion()
    {
        base.NextQuestion();
        if (Current is not null) Divide();
        else pieces?.Stop();
    }

    // No late piece of one question shows in the next.
    void Divide()
    {
        pieces?.Stop();
        pieces = Run(SeparateContent());
    }

    public Steps SeparateContent() => TimedLines(phrases, () => questionNum);
}
