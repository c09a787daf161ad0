namespace Kestova.Camps;

/// <summary>A cover slides in; the story begins at section 1.</summary>
public class C1_L15_V1 : IntroPart
{
    protected override void OnStart()
    {
        sectionNo = 1;
        Node[0].ComeIn(Entrance.FromSide, 1.5f).Then(() =>
        {
            Node[0].Hide();
            Section!.Show();
        });
        base.OnStart();
    }

    public override void Previous()
    {
        if (sectionNo == 1) Refresh();
        else base.Previous();
    }
}

/// <summary>Question q is answered by picture q; the pictures roll in first.</summary>
public class C1_L15_V3 : C1_L13_V8
{
    public bool isAnimation;

    /// <summary>Each place has the answers of its own questions, from that one on.</summary>
    public Node[] places = [];

    public int[] begins = [0];

    // Things that nobody asks for come last, one for each place.
    int PlaceOf(int picture) => picture < problems.Length ? begins.Count(first => first <= picture) - 1 : picture - problems.Length;

    public override void NextQuestion()
    {
        base.NextQuestion();
        if (questionNum < problems.Length) ShowPlace();
    }

    void ShowPlace()
    {
        var place = PlaceOf(Math.Max(0, questionNum));
        places.ShowOnly(place);
        foreach (var (i, picture) in itemsList.Index()) picture.Active = PlaceOf(i) == place;
    }

    protected override void OnStart()
    {
        if (places.Length > 0) ShowPlace();
        if (!isAnimation)
        {
            base.OnStart();
            return;
        }
        foreach (var picture in itemsList)
        {
            var home = picture.LocalPosition;
            picture.LocalPosition += new Vector2(World.Width, 0);
            picture.MoveLocalTo(home, 1).Ease(Ease.Out);
        }
        After(1, base.OnStart);
    }
}

/// <summary>Tidying up: a hand shows how, and then waits for the next button. A place shows another of its children for each thing that it gets.</summary>
public abstract class TidyPart : DropQuiz
{
    const int Nothing = -1;

    Vector2 arrowPos;

    protected override bool CountsTries => false;

    /// <summary>For each question the thing, its place, and the child that the place shows then, or -1. Question 0 is the demonstration.</summary>
    protected abstract (int Item, int Slot, int Shown)[] Answers { get; }

    protected override void OnStart()
    {
        arrowPos = cursorObj!.WorldPosition;
        base.OnStart();
    }

    public override Steps StartTutorial()
    {
        cursorObj!.WorldPosition = arrowPos;
        firstTutorialTrans!.Show();
        secondTutorialTrans!.Hide();
        yield return Wait.Frame;
        Narrate(problems[0]._questionText, problems[0]._questionAudio);
        yield return Run(Demonstrate(cursorObj));
        secondTutorialTrans.Show();
        Player.ControlNextPanel(false, true, false);
    }

    public override void Next()
    {
        Buttons(false);
        firstTutorialTrans!.Show();
        secondTutorialTrans!.Hide();
        cursorObj!.Hide();
        StartQuiz();
    }

    public override void Refresh() => Run(StartTutorial());

    protected override bool IsRight(int itemIdx, int slotIdx) => questionNum > 0 && Answers[questionNum] is var (item, slot, _) && (item, slot) == (itemIdx, slotIdx);

    protected override void Fill(int itemIdx, int slotIdx)
    {
        if (Answers[questionNum].Shown != Nothing) slotsList[slotIdx][Answers[questionNum].Shown].Show();
    }
}

/// <summary>Toys to the bed, the basket, the shelf and the bin.</summary>
public class C1_L15_V4 : TidyPart
{
    /// <summary>Holds the things, and unfolds at the start.</summary>
    public Node? dragItemsPanel;

    protected override (int, int, int)[] Answers => [default, (2, 2, 0), (0, 3, 0), (3, 0, 0), (1, 1, 1), (5, 1, 2), (4, 1, 0)];

    public override Steps StartTutorial()
    {
        if (dragItemsPanel!.Scale.Y < 1)
        {
            yield return 1;
            dragItemsPanel.Show();
            yield return dragItemsPanel.ScaleTo(new Vector2(1, 1), .5f);
        }
        yield return Run(base.StartTutorial());
    }
}

/// <summary>One thing goes into the bin and is gone; the last one lands where the demonstration put it.</summary>
public class C1_L15_V5 : TidyPart
{
    protected override (int, int, int)[] Answers => [default, (1, 1, -1), (2, 2, 0), (3, 3, 0), (4, 2, 1), (0, 0, -1)];

    protected override void Fill(int itemIdx, int slotIdx)
    {
        base.Fill(itemIdx, slotIdx);
        if (itemIdx == 0) secondTutorialTrans!.Show();
    }
}

/// <summary>Building: two pieces become one with each drop.</summary>
public class C1_L15_V7 : DropQuiz
{
    /// <summary>The piece that is dragged, the two that go, and what comes instead.</summary>
    static readonly (int Item, int[] Gone, int Shown)[] steps = [(2, [1, 2], 8), (8, [3, 8], 9), (5, [5, 9], 10), (4, [4, 10], 11), (6, [6, 11], 12), (7, [0, 7], 13), (13, [13, 12], 14)];

    protected override bool CountsTries => false;

    protected override bool IsRight(int itemIdx, int slotIdx) => questionNum < steps.Length && slotIdx == questionNum && itemIdx == steps[questionNum].Item;

    protected override void Fill(int itemIdx, int slotIdx)
    {
        foreach (var gone in steps[questionNum].Gone) itemsList[gone].Hide();
        itemsList[steps[questionNum].Shown].Show();
        itemsList[steps[questionNum].Shown].Shine();
        if (questionNum == steps.Length - 1) After(2, () => Player.ControlNextPanel(false, true, false));
    }

    // The places lie over each other, so only the one that has its turn takes anything.
    public override void NextQuestion()
    {
        base.NextQuestion();
        slotsList.ShowOnly(questionNum);
    }

    public override void Next() => FinishPart();
}

public class C1_L15_V8 : C1_L13_V8;

/// <summary>What is named is seen from near; while anything may be touched, the whole room comes back soon.</summary>
public class C1_L15_V2 : LightUpPart
{
    int looks;

    public override void Next()
    {
        base.Next();
        LookAround();
    }

    public override void ClickItem(int itemIdx)
    {
        base.ClickItem(itemIdx);
        LookAround();
    }

    void LookAround()
    {
        if (sectionNo != SectionCount) return;
        var mine = ++looks;
        After(3, () =>
        {
            if (mine == looks) itemsList.Select(item => item[1]).ShowOnly(-1);
        });
    }
}
