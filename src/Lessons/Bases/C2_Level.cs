namespace Kestova.Lessons;

/// <summary>Hears which word, picture or place was tapped; the script that derives from it judges the tap.</summary>
public class C2_Level : Part
{
    /// <summary>The selection and the slot tapped last; -1 is none yet.</summary>
    public int sel_Idx = -1, slot_Idx = -1;

    /// <summary>Covers the part when it fades out.</summary>
    public Visual? disappear_maskImg;

    // For scripts to use as they like.
    public bool isEnd;
    public int match_click = -1;

    /// <summary>May items be dragged, and which slot takes them?</summary>
    public bool canDrag;
    public int draggedItemIdx;

    public virtual void OnClick_Sel_Btn() { }
    public virtual void OnClick_Slot_Btn() { }
    public virtual void GetStrValue(string s) { }
    public virtual void GetStrValue(string s, int idx) { }
    public virtual void CheckMatch(int idx, bool isMatched) { }

    /// <summary>Lets the mask grow opaque, faster first, and ends the part.</summary>
    public void Fade_Lesson(int partNum) => Run(Fade());

    Steps Fade()
    {
        var left = 0f;
        if (disappear_maskImg is { } mask)
        {
            mask.Node.Show();
            left = 1 - mask.Color.A / 255f;
        }
        Player.ShowDescText("");
        while (left > .0001f)
        {
            left *= 1 - (float)World.Tick;
            disappear_maskImg!.Color = disappear_maskImg.Color with { A = (byte)MathF.Round(255 * (1 - left)) };
            yield return Wait.Frame;
        }
        FinishPart();
    }
}

/// <summary>The same as a lesson's closing quiz, which counts in points of its own.</summary>
public abstract class CountingLevel : C2_Level
{
    /// <summary>Where the counter enters from, where it stays, and where it goes in the end.</summary>
    public Node? countStartPos, counterTargetPos, finalStartPos;

    /// <summary>The points so far.</summary>
    public int score;

    protected void PlaceCounter()
    {
        if (partType != Type.quiz || Player.Counter is not { } counter) return;
        if (countStartPos is not null && counterTargetPos is not null) counter.SetInitPosition(countStartPos, counterTargetPos);
        counter.ResetAnimation();
    }

    protected void Add(int points)
    {
        score += points;
        Player.Counter?.Show(score);
    }

    /// <summary>The end is a prize, or in any other part the next one.</summary>
    public override void FinishPart()
    {
        if (partType == Type.quiz) EndQuiz(score / 10);
        else EndPart();
    }
}

/// <summary>Hears what was typed when a submit button is pressed; the script that derives from it judges the words.</summary>
public class InputFieldPart : Part
{
    /// <summary>The submit button pressed last.</summary>
    public int idx = -1;

    /// <summary>What its fields said, in its order.</summary>
    [NotStored] public string[] temp = [];

    protected Speaker aSource => _audioSource;

    protected override void OnStart() => Init_Screen();

    public virtual void Init_Screen() { }
    public virtual void OnClick_Submit_Btn() { }

    public override IEnumerable<string> Lacks()
    {
        if (Node.Below<C_Btn_Submit>() is null) yield return "a submit button";
    }
}

/// <summary>What a <see cref="C_ButtonItem"/> reports to.</summary>
public class Level : Component
{
    public bool canDrag, needResizeAfterDrop, needChangeParentAfterRightDrop, needKeepDragItemChildIdx;
    public Vector2 posAfterRightDrop, posDraggedItemInitialLocal;
    public int draggedItemIdx;
    public Node? draggedItem;

    public virtual void Repeat() { }
    public virtual void OnNext() { }
    public virtual void OnPrevious() { }
    public virtual void BeginDrag(int itemIdx) { }
    public virtual void CheckDroppedItem(int itemIdx, int slotIdx, Action<bool> callback) { }
    public virtual void SelfDropped(Vector2 vecWrongSignPos) { }
}
