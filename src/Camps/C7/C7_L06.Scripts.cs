namespace Kestova.Camps;

/// <summary>Each question has a scene of its own. Some only tell something; in the others a thing is brought to its place: "2,0".</summary>
public class C7_L06_V3 : QuizPart
{
    /// <summary>A scene for each question.</summary>
    public Node[] itemsList = [];

    public Node[] dragItemsList = [];

    /// <summary>The places by their numbers, with a child "right" for what has come there.</summary>
    public Node?[] slotItemsList = [];

    public Node? wrongSign;

    /// <summary>A thing shows its child "right" on its way.</summary>
    public bool hasRightWhenDrag;

    /// <summary>After a mistake the question is said again, or the next one comes.</summary>
    public bool needRepeatQuizQuestion, needContinueWhenWrong;

    /// <summary>What a right drop does to the question's scene.</summary>
    public bool hasAnimationAfterRightAnswer, hasRightAfterRightAnswerInQuizItem;

    /// <summary>Before each drag all places are empty again.</summary>
    public bool needHideRightItemInSlotInNextQuestion;

    public bool needHideDraggedItemAfterRightDrop = true;

    DragDropPart Drags => field ??= Node.Need<DragDropPart>();

    IEnumerable<DraggableItem> Items => dragItemsList.Select(item => item.Get<DraggableItem>()!);

    bool IsTold => Current is { _answer: "" };

    bool Explains => partType == Type.intro || partType == Type.quiz && !IsLost;

    public override IEnumerable<string> Lacks()
    {
        if (itemsList.Length < problems.Length) yield return "a scene in itemsList for each question";
        foreach (var lack in base.Lacks().Concat(slotItemsList.Without("right"))) yield return lack;
    }

    protected override void TellQuestion()
    {
        itemsList.ShowOnly(questionNum);
        Open(!IsTold);
        if (!IsTold)
        {
            foreach (var item in Items) item.isRightDropped = false;
            if (needHideRightItemInSlotInNextQuestion)
                foreach (var slot in slotItemsList) slot?["right"].Hide();
        }
        AskNow();
    }

    void AskNow()
    {
        Narrate(Current!._questionText ?? "", Current._questionAudio);
        isStart = IsTold;
    }

    void Open(bool open) => canClick = Drags.canDrag = open;

    protected override void OnFrame()
    {
        if (!HasTold()) return;
        if (partType == Type.quiz) Player.ControlNextPanel(false, false, true);
        else Buttons(true);
    }

    public override void Refresh()
    {
        Buttons(false);
        itemsList[questionNum].Hide();
        itemsList[questionNum].Show();
        AskNow();
    }

    // What was brought away can't be brought again, so nobody goes back to that.
    public override void PreviousQuestion()
    {
        var before = Math.Max(0, questionNum - 1);
        Ask(before == 0 || problems[before]._answer == "" ? before : questionNum);
    }

    public override void BeginDrag(int itemIdx)
    {
        if (hasRightWhenDrag) Drags.draggedItem!.Child("right")?.Show();
    }

    public override void CheckDroppedItem(int itemIdx, int slotIdx, Action<bool> callback)
    {
        if (!Drags.canDrag) return;
        Log.Info($"{questionNum} : {itemIdx} : {slotIdx}");
        var isRight = Current!._answer == $"{itemIdx},{slotIdx}";
        if (isRight) Run(DroppedRightItem(itemIdx, slotIdx));
        callback(isRight);
    }

    public virtual Steps DroppedRightItem(int itemIdx, int slotIdx)
    {
        var (mine, item, scene) = (Round, Drags.draggedItem!, itemsList[questionNum]);
        Open(false);
        if (needHideDraggedItemAfterRightDrop) item.Hide();
        if (hasAnimationAfterRightAnswer) scene.Below<Animator>()?.Node.Wake();
        if (hasRightAfterRightAnswerInQuizItem) scene.Child("right")?.Show();
        if (hasRightWhenDrag) item.Child("right")?.Hide();
        slotItemsList[slotIdx]?["right"].Show();
        foreach (var other in Items) other.isRightDropped = true;
        if (Current!._extraAudio is not null) yield return Narrate(Current._extraQuestion ?? "", Current._extraAudio);
        if (mine != Round) yield break;
        if (partType == Type.quiz) yield return Run(CorrectAnswer());
        else NextQuestion();
    }

    public override void SelfDropped(Vector2 vecWrongSignPos)
    {
        Log.Info("Self Dropped");
        var item = Drags.draggedItem!;
        if (hasRightWhenDrag) item.Child("right")?.Hide();
        // The question is answered already.
        if (!Drags.canDrag) return;
        // By then it lies in its old place again, and can shake its head there.
        After(.1f, () => Wrong(wrongSign, item));
        Run(DroppedWrongItem());
    }

    public virtual Steps DroppedWrongItem()
    {
        var mine = Round;
        Open(false);
        _audioSource.Stop();
        if (Explains && Current!._wrongAudio is not null)
        {
            yield return Narrate(Current._wrongDescription ?? "", Current._wrongAudio);
            yield return .1f;
            if (mine != Round) yield break;
        }
        if (needContinueWhenWrong)
        {
            NextQuestion();
            yield break;
        }
        var again = needRepeatQuizQuestion && Explains;
        if (partType == Type.quiz) WrongAnswer();
        if (mine != Round) yield break;
        Open(true);
        if (again) AskNow();
    }
}

/// <summary>For each friend three things lie there side by side, also those that were brought to somebody before.</summary>
public sealed class ThreeFoundThings() : OnEachQuestion<C7_L06_V3>(early: true)
{
    public Node[] Homes = [];

    /// <summary>Which ones, by their numbers, and how high they lie.</summary>
    public string[] Found = [];

    public float[] Up = [];

    protected override void SetOut(C7_L06_V3 quiz, int asked)
    {
        // A friend tells first, and then asks.
        if (asked % 2 > 0) return;
        int[] there = [.. Found[asked / 2].Split(' ').Select(int.Parse)];
        foreach (var (i, home) in Homes.Index())
        {
            home.Active = there.Contains(i);
            home.Position = new(-750 + Array.IndexOf(there, i) * 320, Up[asked / 2]);
            quiz.dragItemsList[i].Show();
        }
    }
}
