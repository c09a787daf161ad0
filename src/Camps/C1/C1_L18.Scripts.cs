namespace Kestova.Camps;

/// <summary>At school: every other section begins with the children, and the teacher answers after a while.</summary>
public class C1_L18_V1 : IntroPart
{
    const float TeacherAfter = 4;

    /// <summary>The teacher at rest, and then the one of each section.</summary>
    public Node[] teacherList = [];

    /// <summary>What the children do in each section, and how they call in it.</summary>
    public Node[] childrenList = [];

    /// <summary>What the children call, section by section.</summary>
    public Clip?[] clipChildren = [];

    protected override Node? Section => null;

    public override Steps Init()
    {
        yield return 1.5f;
        BeginSection();
    }

    protected override void BeginSection() => Begin(DelayContent(sectionNo % 2 == 0 ? TeacherAfter : 0));

    public Steps DelayContent(float delay)
    {
        isStart = true;
        foreach (var children in childrenList) children.Children.ShowOnly(sectionNo);
        if (delay > 0)
        {
            Player.ControlDescPanel(false);
            childrenList.ShowOnly(1);
            Narrate(null, clipChildren.ElementAtOrDefault(sectionNo));
            yield return delay;
        }
        teacherList.ShowOnly(sectionNo + 1);
        Narrate(contentList[sectionNo], clipList[sectionNo]);
        Player.ControlDescPanel(true);
    }

    protected override void Told()
    {
        Buttons(true);
        teacherList.ShowOnly(0);
        childrenList.ShowOnly(0);
    }
}

public class C1_L18_V2 : C1_L01_V1;

/// <summary>Each thing lights up and is named; then a hand touches one of them, and the child may touch them all.</summary>
public class C1_L18_V3 : IntroPart
{
    public Node[] itemsList = [];
    public Node? arrowObj;
    public int tutorialTargetIdx;

    Vector2 arrowPos;
    bool areIn;
    int looks;

    protected override Node? Section => null;

    public override Steps Init()
    {
        yield return Node[0].ComeIn(Entrance.FromSide, 1);
        yield return 1.5f;
        arrowPos = arrowObj!.WorldPosition;
        areIn = true;
        DisplayContent(sectionNo);
    }

    void DisplayContent(int item)
    {
        itemsList.Select(i => i["right"]).ShowOnly(item);
        PlayContent(item);
        isStart = true;
    }

    public void ClickItem(int itemIdx)
    {
        if (!areIn) return;
        DisplayContent(itemIdx);
        LookOn();
    }

    // When all may be touched, what was touched goes on for a while, and then all are there again.
    void LookOn()
    {
        if (sectionNo != SectionCount) return;
        var mine = ++looks;
        After(3.5f, () =>
        {
            if (mine == looks && sectionNo == SectionCount) itemsList.Select(i => i["right"]).ShowOnly(-1);
        });
    }

    protected override void BeginSection()
    {
        arrowObj!.Hide();
        if (sectionNo == SectionCount) StartTutorial();
        else DisplayContent(sectionNo);
    }

    public override void Next()
    {
        Buttons(false);
        if (++sectionNo > SectionCount) EndPart();
        else BeginSection();
    }

    public void StartTutorial()
    {
        var target = itemsList[tutorialTargetIdx];
        DisplayContent(tutorialTargetIdx);
        target["right"].Hide();
        arrowObj!.WorldPosition = arrowPos;
        arrowObj.Show();
        arrowObj.MoveTo(target, 1).Then(() =>
        {
            if (sectionNo == SectionCount) target["right"].Show();
            LookOn();
            After(.5f, DisableArrow);
        });
    }

    public void DisableArrow()
    {
        arrowObj!.Hide();
        if (sectionNo == SectionCount) Buttons(true);
    }
}

/// <summary>Packing: thing k answers question k, and the bag, out of which it looks, grows with each. A hand shows how, and then waits for the next button.</summary>
public class C1_L18_V4 : DropQuiz
{
    /// <summary>The size of the empty bag.</summary>
    public const float Empty = .76f;

    public Node? slot;

    /// <summary>Where each question's things lie. The first child is the place; its child "then" shows when the right thing is packed.</summary>
    public Node[] rooms = [];

    /// <summary>What is said to that.</summary>
    public Question[] replies = [];

    Vector2 arrowPos;

    protected override bool CountsTries => false;

    protected override void OnStart()
    {
        arrowPos = cursorObj!.WorldPosition;
        secondTutorialTrans = slot;
        base.OnStart();
    }

    public override Steps StartTutorial()
    {
        cursorObj!.WorldPosition = arrowPos;
        firstTutorialTrans!.Show();
        yield return Wait.Frame;
        Narrate(problems[0]._questionText, problems[0]._questionAudio);
        After(1, () => firstTutorialTrans["right"].Show());
        yield return Run(Demonstrate(cursorObj));
        firstTutorialTrans["right"].Hide();
        cursorObj.Hide();
        Player.ControlNextPanel(false, true, false);
    }

    public override void Next()
    {
        Buttons(false);
        firstTutorialTrans!.Show();
        StartQuiz();
    }

    public override void NextQuestion()
    {
        base.NextQuestion();
        if (questionNum <= rooms.Length) rooms.ShowOnly(questionNum - 1);
    }

    public override void Refresh() => Run(StartTutorial());

    public override void BeginDrag(int itemIdx) => itemsList[itemIdx]["right"].Show();

    protected override bool IsRight(int itemIdx, int slotIdx) => itemIdx == questionNum;

    protected override void Fill(int itemIdx, int slotIdx)
    {
        slot!.ScaleTo(new Vector2(1 + .02f * questionNum, 1), .1f);
        slot["bag"].ScaleTo(Empty + .027f * questionNum, .4f);
        slot["bag"][$"packed {itemIdx}"].Show();
        rooms[questionNum - 1][0]["then"].Show();
        Player.PlayRightClickClip();
        // The first thing is never asked for. It climbs in by itself when nobody looks.
        if (questionNum == problems.Length - 1) itemsList[0].MoveTo(slot, .8f).Then(ClimbIn);
    }

    protected override void Scored() => Run(Reply());

    Steps Reply()
    {
        canClick = false;
        var (mine, said) = (Round, replies[questionNum - 1]);
        yield return Narrate(said._questionText, said._questionAudio);
        if (mine == Round) NextQuestion();
    }

    void ClimbIn()
    {
        itemsList[0].Hide();
        slot!["bag"]["packed 0"].Show();
    }

    public override void SelfDropped(Vector2 vecWrongSignPos)
    {
        Drags.draggedItem!["right"].Hide();
        base.SelfDropped(vecWrongSignPos);
    }
}

/// <summary>After each line its picture gives way to the next one, which moves; in the third section it does so before the line. The pictures are children of the first child.</summary>
public class C1_L18_V5 : IntroPart
{
    const int Early = 2;

    // How long each of them moves.
    static readonly float[] moves = [2, 5, 5, 2, 2, 2];

    protected override Node? Section => null;

    protected override void BeginSection()
    {
        Node[0].Children.ShowOnly(sectionNo);
        isStart = sectionNo != Early;
        if (!isStart)
        {
            Player.ControlDescPanel(false);
            Begin(ShowAnimation());
            return;
        }
        PlayContent(sectionNo);
    }

    protected override void Told() => Begin(ShowAnimation());

    public Steps ShowAnimation()
    {
        Node[0].Children.ShowOnly(sectionNo + 1);
        if (sectionNo == Early)
        {
            yield return 1;
            PlayContent(sectionNo);
        }
        yield return moves.ElementAtOrDefault(sectionNo);
        Buttons(true);
    }
}

/// <summary>Thing k answers question k; a description may come before the questions.</summary>
public class C1_L18_V6 : QuizPart
{
    public Node[] itemsList = [];
    public Node? wrongSign;

    /// <summary>Question 0 only describes the picture.</summary>
    public bool isFirstDescription = true;

    int Asked => questionNum - (isFirstDescription ? 1 : 0);

    protected override IEnumerable<Node> Choices => itemsList;

    protected override bool IsAnswer(Node choice) => Array.IndexOf(itemsList, choice) == Asked;

    public override void NextQuestion()
    {
        foreach (var item in itemsList) item["right"].Hide();
        base.NextQuestion();
    }

    // A question's second line is said when its thing is found.
    protected override void TellQuestion() => Narrate(Current?._questionText, Current?._questionAudio);

    public void ClickItem(int itemIdx)
    {
        if (!canClick || Asked < 0) return;
        var item = itemsList[itemIdx];
        if (itemIdx == Asked)
        {
            Run(Found(item));
            return;
        }
        wrongSign!.WorldPosition = item.WorldPosition;
        ShowWrongSign(wrongSign);
    }

    Steps Found(Node item)
    {
        Close();
        var mine = Round;
        item["right"].Show();
        yield return Narrate(Current!._extraQuestion, Current._extraAudio);
        if (mine == Round) Run(CorrectAnswer());
    }
}

/// <summary>Cards that vanish when they are found; a description may come before the questions.</summary>
public class C1_L18_V7 : CardQuizPart
{
    /// <summary>Question 0 only describes the picture.</summary>
    public bool isFirstDescription = true;

    /// <summary>What is found flies into it.</summary>
    public Node? bag;

    protected override void TellQuestion()
    {
        // Who goes back finds it there again.
        GetCardTransform(cardTransList, Current!._answer)?.Show();
        base.TellQuestion();
        if (isFirstDescription && questionNum == 0) Run(GoToQuizFromDesc());
    }

    public Steps GoToQuizFromDesc()
    {
        canClick = false;
        yield return Current!._questionAudio;
        yield return 1.2f;
        if (questionNum == 0) NextQuestion();
    }

    public override Steps ClickedRight(Node t)
    {
        yield return Run(base.ClickedRight(t));
        if (bag is not null)
        {
            t.ToFront();
            t.ScaleTo(.2f, .5f);
            yield return t.MoveTo(bag, .5f);
        }
        t.Hide();
    }
}

/// <summary>Three places, and ten things that belong to them. What is dropped rightly shows as another picture there.</summary>
public class C1_L18_V8 : DropQuiz
{
    /// <summary>For each question the place, the thing, and its picture there; question 0 is the demonstration.</summary>
    static readonly (int Slot, int Item, int Shown)[] answers =
        [default, (1, 16, 7), (2, 9, 13), (0, 14, 1), (2, 8, 12), (2, 3, 11), (2, 4, 10), (0, 15, 2), (1, 18, 6), (1, 17, 5), (0, 19, 0)];

    /// <summary>What comes of each answer fills the stage until the next question.</summary>
    public Node[] jokes = [];

    public override void NextQuestion()
    {
        jokes.ShowOnly(-1);
        base.NextQuestion();
    }

    public override Steps StartTutorial()
    {
        yield return 1;
        Narrate(Current?._questionText, Current?._questionAudio);
        yield return 1.5f;
        yield return Run(Demonstrate(cursorObj!));
        secondTutorialTrans!.Show();
        Run(StartGame());
    }

    public Steps StartGame()
    {
        yield return 1;
        secondTutorialTrans!.Hide();
        firstTutorialTrans!.Show();
        cursorObj!.Hide();
        Run(EndTutorial());
    }

    protected override bool IsRight(int itemIdx, int slotIdx) => questionNum > 0 && (slotIdx, itemIdx) == (answers[questionNum].Slot, answers[questionNum].Item);

    protected override void Fill(int itemIdx, int slotIdx)
    {
        itemsList[answers[questionNum].Shown].Show();
        itemsList[answers[questionNum].Shown].Shine();
        slotsList[slotIdx].ThrowStars();
        After(.6f, jokes[questionNum - 1].Show);
    }
}
