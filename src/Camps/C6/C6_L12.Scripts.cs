namespace Kestova.Camps;

/// <summary>Each question takes the buttons away, also those that came when it was said again.</summary>
public class C6_L12_V1 : CardQuizPart
{
    protected override void TellQuestion()
    {
        Buttons(false);
        base.TellQuestion();
    }
}

public class C6_L12_V2 : C6_L12_V1;

/// <summary>A story without anything of its own.</summary>
public class C6_L12_V4 : IntroModel;

/// <summary>Sentences with gaps. Its units have a line for each question of a drag stage beside it.</summary>
public class C6_L12_V6 : C6_L01_V6
{
    public ContentUnit[] contentUnits = [];
}

/// <summary>The same, and on the second page somebody lifts an arm: "Arm1" takes the place of "Arm".</summary>
public class C6_L12_V6_New : C6_L01_V6
{
    public override void Next()
    {
        var before = sectionNo;
        base.Next();
        if (before == 0 && sectionNo == 1) Run(MotherAnimator());
    }

    public Steps MotherAnimator()
    {
        yield return 1.5f;
        if (Section is not { } page) yield break;
        foreach (var (name, shown) in new[] { ("Arm", false), ("Arm1", true) })
        {
            if (FindInChildren(page, name) is { } arm) arm.Active = shown;
            else Log.Warning($"{name} not found in section {sectionNo}");
        }
    }

    public static Node? FindInChildren(Node parent, string name) =>
        parent.Children.Select(child => child.Name == name ? child : FindInChildren(child, name)).FirstOrDefault(found => found is not null);

    public override void CheckDroppedItem(int itemIdx, int slotIdx, Action<bool> callback)
    {
        if (Drags.canDrag) Log.Info($"ItemIdx: {itemIdx} quizNum: {quizNum}");
        base.CheckDroppedItem(itemIdx, slotIdx, callback);
    }
}

/// <summary>
/// A drag stage that waits until it is told to start. Each question shows a picture, the child of that number of "question";
/// who is right hears the next unit of <see cref="C6_L12_V6"/>.
/// Mistakes are passed over, and nothing is scored.
/// </summary>
public class C6_L12_V6_CardDrag : CardDragPart
{
    // Two questions share a picture with the one before.
    const int Shared = 6, SharedToo = 7;

    public bool canStart;

    public override IEnumerable<string> Lacks()
    {
        if (Node.Get<C6_L12_V6>() is not { } told || told.contentUnits.Length <= problems.Length)
            yield return "a C6_L12_V6 beside it, with a unit after the first for each question";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void OnStart()
    {
        if (!canStart) return;
        Node["content"].Hide();
        foreach (var name in new[] { "question", "dragItem", "slot" }) Node[name].Show();
        base.OnStart();
    }

    public void setStart()
    {
        canStart = true;
        OnStart();
    }

    public override Steps Init()
    {
        yield return Narrate(problems[0]._questionText, problems[0]._questionAudio, cut: false);
        StartQuiz();
    }

    protected override void TellQuestion()
    {
        _audioSource.Stop();
        Node["question"].Children.ShowOnly(questionNum is Shared or SharedToo ? questionNum - 1 : questionNum);
        foreach (var mark in Node["slot"].Child("right")?.Children ?? []) mark.Hide();
    }

    public override Steps ClickedRight(Node dragt, Node dropt)
    {
        Close();
        var mine = Round;
        if (dropt.Child("right") is { } marks)
        {
            marks.Show();
            marks.Child(questionNum)?.Show();
        }
        dragt.Hide();
        var told = Node.Get<C6_L12_V6>()!.contentUnits[questionNum + 1];
        yield return Narrate(told.sentenceList[0], told.clipList[0]);
        yield return .5f;
        if (mine == Round) NextQuestion();
    }

    public override Steps ClickWrong(Node t)
    {
        yield return Wait.Frame;
    }
}

public class C6_L12_V7 : SeveralCards
{
    /// <summary>What is heard when all are found, for each question; without them it is always the same.</summary>
    public Clip[] rightClips = [];

    protected override (string, int) Stages => ("main", problems.Length - 1);

    protected override void TellQuestion()
    {
        if (questionNum < rightClips.Length) rightClip = rightClips[questionNum];
        base.TellQuestion();
    }
}

/// <summary>Every question brings fresh cards, copies of the templates.</summary>
public class C6_L12_V8 : GladDragPart
{
    /// <summary>Where they come.</summary>
    public Node? DragParentTrans;

    public Node[] DragItemTranStore = [];

    /// <summary>Of six templates, two for each of three places, only those come that the question needs: the right one, and one for each other place.</summary>
    public bool threeAtOnce;

    public override IEnumerable<string> Lacks()
    {
        if (DragParentTrans is null || DragItemTranStore.Length < dragItems.Length) yield return "DragParentTrans, and a template for each of dragItems";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override Steps EndTutorial()
    {
        yield return Run(base.EndTutorial());
        firstObj?.Hide();
    }

    public override void NextQuestion()
    {
        Node.Child("inside")?.Children.ShowOnly(-1);
        foreach (var old in dragItemList) old.Hide();
        dragItemList = [.. DragItemTranStore.Select(template => template.Copy(DragParentTrans!))];
        foreach (var (i, card) in dragItemList.Index()) card.Active = IsWanted(i);
        UpdatePanel(dragItemList, dragItems, CardDragItemType.Drag);
        base.NextQuestion();
        firstObj?.Show();
    }

    bool IsWanted(int card)
    {
        var next = questionNum + 1;
        if (!threeAtOnce || next >= problems.Length) return true;
        var right = Array.FindIndex(dragItems, item => item._identifier == problems[next]._answer.Split(',')[0]);
        return card % 3 == right % 3 ? card == right : card / 3 == next % 2;
    }

    // From now on its home is the place in which it lies.
    public override Steps ClickedRight(Node t)
    {
        foreach (var card in t.Children)
            if (card.Get<CardItem>() is { } item) item.initPos = Vector2.Zero;
        var now = questionNum;
        After(1, () => Node.Child("inside")?.Children.ShowOnly(now));
        return base.ClickedRight(t);
    }
}

public class C6_L12_V3 : TutorCards
{
    protected override int revertNum => 12;
    protected override bool BeginsWithTwo => true;
}

/// <summary>Of its node's children the one that is marked shows.</summary>
public sealed class TurnsWithMarks : Component
{
    protected override void OnFrame()
    {
        foreach (var example in Node.Children) example.Opacity = example["right"].Active ? 1 : 0;
    }
}
