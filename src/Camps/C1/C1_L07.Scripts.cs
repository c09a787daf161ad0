namespace Kestova.Camps;

/// <summary>Small films, each in a place of its own.</summary>
public abstract class ToyFilms : FlipPart
{
    /// <summary>Page i is seen behind film i.</summary>
    public Node? places;

    protected override void BeginSection()
    {
        places!.Children.ShowOnly(-1);
        places.Children.ShowOnly(sectionNo);
        base.BeginSection();
    }
}

/// <summary>The toys climb out of their box.</summary>
public class C1_L07_V1 : ToyFilms
{
    public Node[] itemsList = [];

    protected override IReadOnlyList<Node> Films => itemsList;
}

public class C1_L07_V2 : IntroPart;

/// <summary>The next picture comes as soon as the words of this one are over.</summary>
public class C1_L07_V3 : IntroPart
{
    protected override void Told() => Run(ShowNextPanel());

    Steps ShowNextPanel()
    {
        if (sectionNo < SectionCount - 1) ShowPage(sectionNo + 1);
        yield return .5f;
        Buttons(true);
    }

    void ShowPage(int page) => Node.Children.Take(SectionCount).ShowOnly(page);

    protected override void EndSection() => StopSteps();

    // What shows already doesn't begin anew.
    protected override void BeginSection()
    {
        ShowPage(sectionNo);
        PlayContent(sectionNo);
        isStart = true;
    }
}

/// <summary>Paint eight toys; then answer questions about their colours.</summary>
public class C1_L07_V4 : ColouringPart
{
    // 0 is yes and 1 is no.
    static readonly int[] answers = [1, 0, 0, 0, 1, 0, 1];

    // Which of the painted things each question is about.
    static readonly int[] asked = [0, 2, 3, 5, 1, 4, 7];

    public Node? colorPalette, yesNoPalette;

    /// <summary>Where each question is asked, and who plays there.</summary>
    public Node? players;

    bool canClick;

    protected override int[] Colours => [0, 3, 1, 4, 2, 5, 1, 2];

    protected override Node? Section => null;

    // What is painted stays so.
    protected override void Finish() => Player.ControlNextPanel(false, true, true);

    public override void Next()
    {
        Buttons(false);
        brushTrans?.Hide();
        colorPalette?.Hide();
        yesNoPalette?.Show();
        players?.Show();
        canClick = true;
        ShowAlone(Asked);
        PlayContent(sectionNo);
    }

    Node Asked => itemsTrans[asked[sectionNo - Colours.Length]];

    /// <summary>It comes to the middle of the picture and is as large as that.</summary>
    void ShowAlone(Node thing)
    {
        foreach (var other in itemsTrans) other.Active = other == thing;
        thing.MoveTo(new Vector2(40, 130), .5f).Ease(Ease.InOut);
        thing.ScaleTo(540 / thing.Height, .5f).Ease(Ease.InOut);
    }

    public override void Refresh() => Next();

    public void ClickYesNoBtn(int btnIdx)
    {
        if (!canClick) return;
        var button = yesNoPalette![btnIdx];
        if (answers[sectionNo - Colours.Length] == btnIdx) Run(DelayYesNoBtnDisplay(button[0]));
        else Wrong(wrongSignTrans, button);
    }

    Steps DelayYesNoBtnDisplay(Node mark)
    {
        canClick = false;
        Player.PlayRightClickClip();
        mark.Show();
        Asked.Shake(12, .5f, 3);
        yield return .5f;
        mark.Hide();
        sectionNo++;
        if (sectionNo < SectionCount) Next();
        else EndPart();
    }
}

/// <summary>The toys' circus.</summary>
public class C1_L07_V5 : ToyFilms
{
    public Node[] itemsTrans = [];

    protected override IReadOnlyList<Node> Films => itemsTrans;
}

public class C1_L07_V6 : MemoryPart
{
    protected override (int, int)[] Pairs => [(0, 1), (2, 7), (6, 8), (5, 11), (4, 10), (3, 9)];
}

/// <summary>After an instruction each toy that is named goes to its place.</summary>
public class C1_L07_V7 : IntroPart
{
    /// <summary>Its children are where the things lie in the end.</summary>
    public Node? slotParent;

    public Node? wrongSign;

    DragDropPart Drags => Node.Need<DragDropPart>();

    public override Steps Init()
    {
        yield return 1.5f;
        PlayContent(sectionNo);
        yield return 2.1f;
        (Drags.canDrag, Drags.needChangeParentAfterRightDrop, Drags.needKeepDragItemChildIdx) = (true, false, true);
        PlayContent(++sectionNo);
    }

    protected override void OnFrame() { }

    public override void CheckDroppedItem(int itemIdx, int slotIdx, Action<bool> callback)
    {
        var isRight = itemIdx == sectionNo - 1 && slotIdx == sectionNo;
        if (isRight) Drags.posAfterRightDrop = slotParent![slotIdx - 1].WorldPosition;
        callback(isRight);
        if (!isRight) return;
        Player.PlayRightClickClip();
        Drags.draggedItem?.Shine();
        Drags.draggedItem?["asleep"].Show();
        if (++sectionNo < SectionCount)
        {
            PlayContent(sectionNo);
            return;
        }
        Drags.canDrag = false;
        EndPart();
    }

    // In the next frame it is back where it was.
    public override void SelfDropped(Vector2 vecWrongSignPos) => After(0, () => Wrong(wrongSign, Drags.draggedItem!));
}

public class C1_L07_V8 : ItemQuiz;
