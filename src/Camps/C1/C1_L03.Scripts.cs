namespace Kestova.Camps;

/// <summary>Something changes with each section of a part.</summary>
public abstract class ChangesWithSections : Component
{
    int section = -1;

    protected override void OnFrame()
    {
        if (Node.Above<IntroPart>() is not { sectionNo: var now } || now == section) return;
        section = now;
        Begin(now);
    }

    protected abstract void Begin(int section);
}

/// <summary>One of its pictures shows with each section.</summary>
public sealed class PicturesBySection : ChangesWithSections
{
    /// <summary>So many sections have the same picture.</summary>
    public int sections = 1;

    protected override void Begin(int section) => Node.Children.ShowOnly(Math.Min(section / sections, Node.Children.Count - 1));
}

/// <summary>It hops when a new section begins.</summary>
public sealed class HopsBySection : ChangesWithSections
{
    protected override void Begin(int section)
    {
        if (section > 0) Node.Get<Hop>()?.OnTouched();
    }
}

/// <summary>With each section one looks at another part of the stage.</summary>
public sealed class ViewsBySection : ChangesWithSections
{
    /// <summary>What is in the middle then, and as the third number how large everything is.</summary>
    public Vector3[] views = [];

    protected override void Begin(int section)
    {
        if (section >= views.Length) return;
        var (middle, zoom) = (new Vector2(views[section].X, views[section].Y), views[section].Z);
        var farthest = new Vector2(960, 540) * (zoom - 1);
        Node.ScaleTo(zoom, .6f).Ease(Ease.InOut);
        Node.MoveTo(Vector2.Clamp(-middle * zoom, -farthest, farthest), .6f).Ease(Ease.InOut);
    }
}

/// <summary>Comes when the question has been answered, or goes then.</summary>
public sealed class ComesWhenAnswered : Component
{
    public bool goes;

    public static void Below(Node? picture)
    {
        foreach (var thing in picture?.AllBelow<ComesWhenAnswered>().ToArray() ?? []) thing.Node.Active = !thing.goes;
    }
}

/// <summary>Shows while so many have been counted.</summary>
public sealed class WhileCounted : Component
{
    public int from, until = int.MaxValue;

    public static void Tell(Node? scene, int count)
    {
        foreach (var thing in scene?.AllBelow<WhileCounted>().ToArray() ?? []) thing.Node.Active = thing.from <= count && count < thing.until;
    }
}

/// <summary>A title, and then a story.</summary>
public class C1_L03_V1 : IntroPart
{
    /// <summary>The title, and a page for each section.</summary>
    protected virtual IReadOnlyList<Node> Pages => Node.Children;

    protected override Node? Section => Pages.ElementAtOrDefault(sectionNo + 1);

    public override Steps Init()
    {
        Pages[0].Show();
        yield return 1.5f;
        Pages[0].Hide();
        BeginSection();
    }
}

/// <summary>From head to toes, and back to the nose.</summary>
public class C1_L03_V2 : SpokenSong
{
    const int Normal = 0, Head = 1, Shoulders = 2, Knees = 3, Toes = 4, Eyes = 5, Ears = 6, Mouth = 7, Nose = 8;

    public Node? headObj, shoulderObj, kneeObj, toeObj, eyeObj, earObj, mouthObj, noseObj;

    protected override bool IsSilentInPauses => true;

    protected override (string, float)[] Lines =>
    [
        ("", 5.9f),
        ("Head and shoulders", 1.583f), ("Knees and toes", 1.333f), ("Knees and toes.", 1.833f),
        ("Head and shoulders,", 1.75f), ("Knees and toes,", 1.208f), ("Knees and toes.", 1.75f),
        ("Eyes and ears", 1.666f), ("and mouth and nose,", 3.125f),
        ("Head and shoulders,", 1.708f), ("knees and toes,", 1.25f), ("knees and toes.", 1.25f),
        ("", 5.333f),
        ("Head and shoulders,", 1.667f), ("Knees and toes,", 1.292f), ("Knees and toes.", 1.75f),
        ("Head and shoulders,", 1.792f), ("knees and toes,", 1.125f), ("knees and toes.", 1.834f),
        ("Eyes and ears", 1.583f), ("and mouth and nose,", 3.125f),
        ("Head and shoulders,", 1.542f), ("knees and toes,", 1.416f), ("knees and toes", 1.66f),
        ("", 0),
    ];

    protected override (int, float)[] Pictures =>
    [
        (Normal, 5.9f),
        (Head, 1.083f), (Shoulders, .5f), (Knees, .625f), (Toes, .708f), (Knees, .625f), (Toes, 1.208f),
        (Head, 1.042f), (Shoulders, .708f), (Knees, .583f), (Toes, .625f), (Knees, .583f), (Toes, 1.167f),
        (Eyes, 1.208f), (Ears, .458f), (Mouth, 1.875f), (Nose, 1.25f),
        (Head, 1.166f), (Shoulders, .542f), (Knees, .708f), (Toes, .542f), (Knees, .708f), (Toes, .542f),
        (Normal, 5.333f),
        (Head, 1.083f), (Shoulders, .584f), (Knees, .542f), (Toes, .75f), (Knees, .583f), (Toes, 1.167f),
        (Head, 1.084f), (Shoulders, .708f), (Knees, .583f), (Toes, .542f), (Knees, .667f), (Toes, 1.167f),
        (Eyes, 1.208f), (Ears, .375f), (Mouth, 1.958f), (Nose, 1.167f),
        (Head, 1.25f), (Shoulders, .292f), (Knees, .958f), (Toes, .458f), (Knees, .792f), (Toes, 2.5f),
        (Normal, 0),
    ];

    public override Steps Init()
    {
        itemsList = [Node[0], headObj!, shoulderObj!, kneeObj!, toeObj!, eyeObj!, earObj!, mouthObj!, noseObj!];
        Node[0].ComeIn(Entrance.FromSide, .5f);
        yield return 1.5f;
        yield return Node[0].ComeIn(Entrance.Growing, .5f);
        Sing();
    }
}

/// <summary>A picture slides in and comes close; then it is told.</summary>
public class C1_L03_V3 : IntroPart
{
    /// <summary>Where the picture is, and how large, when it has come close.</summary>
    public float deltaHeight = 200, scaleValue = 3;

    protected virtual float Pause => .4f;

    protected override Node? Section => Node[0].Child(sectionNo);

    public override Steps Init()
    {
        yield return Node[0].ComeIn(Entrance.FromSide, .6f);
        yield return 1.5f;
        yield return Pause;
        Node[0].ScaleTo(scaleValue, .4f);
        yield return Node[0].MoveLocalTo(Node[0].LocalPosition with { Y = deltaHeight }, .4f);
        BeginSection();
    }
}

/// <summary>A picture asks, and somebody answers with a gesture.</summary>
public class C1_L03_V4 : C1_L03_V3
{
    /// <summary>For each section the picture that it shows, or a gesture: -1 is yes, -2 is no, and -3 is me.</summary>
    public int[] selectedItemIdxList = [];

    public Node? normalObject;
    public Node[] meObjects = [], yesObjects = [], noObjects = [];

    Routine? gesture;

    protected override float Pause => .7f;

    protected override void EndSection() => gesture?.Stop();

    protected override void BeginSection()
    {
        Node[0].Show();
        // The last picture stays while it is answered.
        Node[0][0].Children.ShowOnly(selectedItemIdxList[..(sectionNo + 1)].Last(item => item >= 0));
        switch (selectedItemIdxList[sectionNo])
        {
            case -1: gesture = Run(Answer(yesObjects)); break;
            case -2: gesture = Run(Answer(noObjects)); break;
            case -3: gesture = Run(PointToMe()); break;
            default: Take(normalObject); break;
        }
        PlayContent(sectionNo);
        isStart = true;
    }

    void Take(Node? pose)
    {
        foreach (var other in meObjects.Concat(yesObjects).Concat(noObjects).Append(normalObject)) other?.Hide();
        pose?.Show();
    }

    Steps Answer(Node[] poses)
    {
        foreach (var pose in poses)
        {
            Take(pose);
            yield return .2f;
        }
        Take(normalObject);
    }

    Steps PointToMe()
    {
        Take(meObjects[0]);
        yield return .2f;
        // She has taken what was looked through.
        Node[0].Hide();
        Take(meObjects[1]);
    }
}

/// <summary>Every other section counts the balloons of one colour aloud.</summary>
public class C1_L03_V5 : IntroPart
{
    /// <summary>In the order of counting.</summary>
    public Node[] redBalloons = [], greenBalloons = [], orangeBalloons = [], blueBalloons = [], yellowBalloons = [], purpleBalloons = [];

    public override Steps Init()
    {
        yield return Node[0].ComeIn(Entrance.FromAbove, .8f);
        yield return 1.5f;
        BeginSection();
    }

    protected override void EndSection() { }

    protected override void BeginSection()
    {
        WhileCounted.Tell(Node, 0);
        if (sectionNo % 2 == 0 || sectionNo > 11)
        {
            PlayContent(sectionNo);
            isStart = true;
        }
        else Run(Count(sectionNo switch
        {
            1 => redBalloons,
            3 => greenBalloons,
            5 => orangeBalloons,
            7 => yellowBalloons,
            9 => purpleBalloons,
            _ => blueBalloons,
        }));
    }

    Steps Count(Node[] balloons)
    {
        var mine = sectionNo;
        isStart = false;
        for (var i = 0; i < balloons.Length && mine == sectionNo; i++)
        {
            Say(Counting.Numbers[i]);
            balloons[i].Get<Hop>()?.OnTouched();
            WhileCounted.Tell(Node, i + 1);
            yield return 1;
        }
        if (mine == sectionNo) isStart = true;
    }
}

/// <summary>Drag each thing to its place, in the order in which they are named. A demonstration brings the first.</summary>
public class C1_L03_V6 : IntroPart
{
    public Node? dragItemsParent, arrowTrans, firstTutorialTarget, secondTutorialTarget;

    /// <summary>When the face has everything, its eyes wink.</summary>
    public Node? eyes;

    public Sprite? winking;

    DragDropPart Drags => Node.Need<DragDropPart>();

    public override Steps Init()
    {
        yield return 1.5f;
        (Drags.canDrag, Drags.needChangeParentAfterRightDrop) = (false, true);
        PlayContent(sectionNo);
        arrowTrans!.Show();
        yield return arrowTrans.MoveTo(firstTutorialTarget!, .7f);
        Player.ShowDescText("");
        arrowTrans.MoveTo(secondTutorialTarget!, .7f);
        yield return firstTutorialTarget!.MoveTo(secondTutorialTarget!, .7f);
        // It stays where it was brought.
        firstTutorialTarget.Need<DraggableItem>().isRightDropped = true;
        Drags.canDrag = true;
        arrowTrans.Hide();
        yield return Wait.Until(() => !_audioSource.IsPlaying);
        GoToNext();
    }

    // The buttons never come: right drops lead on.
    protected override void OnFrame() { }

    void GoToNext()
    {
        sectionNo++;
        foreach (var item in dragItemsParent!.Children.Skip(1)) Mark(item, false);
        if (sectionNo < SectionCount)
        {
            PlayContent(sectionNo);
            return;
        }
        if (eyes?.Get<Picture>() is { } picture) picture.Sprite = winking;
        After(.5f, EndPart);
    }

    /// <summary>A thing that was dropped wrongly shows its first child instead of itself.</summary>
    static void Mark(Node? item, bool wrong)
    {
        if (item?.Get<Visual>() is not { } picture) return;
        picture.Color = Color.White.Fade(wrong ? 0 : 1);
        item[0].Active = wrong;
    }

    public override void CheckDroppedItem(int itemIdx, int slotIdx, Action<bool> callback)
    {
        var isRight = itemIdx == sectionNo && slotIdx == sectionNo;
        if (isRight)
        {
            Mark(Drags.draggedItem, false);
            Player.PlayRightClickClip();
            Drags.draggedItem?.ThrowStars();
            GoToNext();
        }
        callback(isRight);
    }

    public override void SelfDropped(Vector2 vecWrongSignPos) => Mark(Drags.draggedItem, true);
}

/// <summary>Counting together, and then questions that are answered with a number.</summary>
public class C1_L03_V7 : IntroPart
{
    /// <summary>More than anybody can count: the answer was right.</summary>
    public const int Answered = 6;

    /// <summary>A question, how long after its section has begun it shows, and the number of its answer.</summary>
    sealed record Asked(float After, string Line, int Right);

    static readonly Dictionary<int, Asked> questions = new()
    {
        [5] = new(1.8f, "How many girls are there?", 1),
        [6] = new(2, "How many boys are there?", 3),
        [7] = new(1.8f, "How many girls are there?", 0),
        [8] = new(2.5f, "How many boys and girls are there?", 4),
    };

    /// <summary>The number words.</summary>
    public Clip?[] clipButtonList = [];

    /// <summary>The questions as they are asked.</summary>
    public Clip?[] clipQuestionList = [];

    public static IEnumerable<string> Questions => questions.Values.Select(q => q.Line);

    public Node? buttonParent;
    public Sprite[] buttonNormalSprites = [], buttonPressedSprites = [];
    public Clip? clipYes, clipNo;
    public bool canClick;

    protected override void Told()
    {
        if (sectionNo <= 4) Buttons(true);
    }

    protected override void EndSection()
    {
        // What was asked or counted just now is over.
        StopSteps();
        canClick = false;
        ResetButtonSprites();
        base.EndSection();
    }

    protected override void BeginSection()
    {
        base.BeginSection();
        WhileCounted.Tell(Section, 0);
        Run(ExceptProcess());
    }

    void ResetButtonSprites()
    {
        for (var i = 0; i < buttonNormalSprites.Length; i++) Press(i, false);
    }

    void Press(int number, bool pressed) => buttonParent![number].Get<Picture>()!.Sprite = (pressed ? buttonPressedSprites : buttonNormalSprites)[number];

    Steps ExceptProcess()
    {
        if (sectionNo == 1)
        {
            foreach (var (number, seconds) in new[] { (1, .7f), (2, .6f), (3, 0) })
            {
                Player.ShowDescText(Counting.Numbers[number - 1]);
                WhileCounted.Tell(Section, number);
                yield return seconds;
            }
        }
        if (sectionNo == 3) Press(2, true);
        if (!questions.TryGetValue(sectionNo, out var question)) yield break;
        yield return HeardOut(question.After);
        Narrate(question.Line, clipQuestionList.ElementAtOrDefault(sectionNo - questions.Keys.Min()), cut: false);
        canClick = true;
    }

    public void ClickNumberButton(int number)
    {
        if (!canClick) return;
        canClick = false;
        ResetButtonSprites();
        Press(number, true);
        Run(DisplayTextAndSoundByNumber(number, number == questions[sectionNo].Right));
    }

    Steps DisplayTextAndSoundByNumber(int number, bool isRight)
    {
        for (var i = 0; i <= number; i++)
        {
            WhileCounted.Tell(Section, i + 1);
            Narrate(Counting.Numbers[i], clipButtonList[i]);
            yield return 1;
        }
        Narrate(isRight ? "YES!" : "NO.", isRight ? clipYes : clipNo);
        if (isRight)
        {
            buttonParent![number].Shine();
            WhileCounted.Tell(Section, Answered);
        }
        yield return 1;
        if (isRight) Buttons(true);
        else
        {
            PlayContent(sectionNo);
            ResetButtonSprites();
            WhileCounted.Tell(Section, 0);
            Run(ExceptProcess());
        }
    }
}

/// <summary>Yes or no? From the eighth question on about another picture.</summary>
public class C1_L03_V8 : TwoButtonQuiz
{
    public int[] rightAnswerIdxList = [];
    public Picture[] buttons = [];
    public Sprite[] buttonNormalSprites = [], buttonHighlightSprites = [];

    protected override int[] Answers => rightAnswerIdxList;

    protected override Node Button(int number) => buttons[number].Node;

    protected override void Light(int number, bool lit)
    {
        buttons[number].Sprite = (lit ? buttonHighlightSprites : buttonNormalSprites)[number];
        if (lit) ComesWhenAnswered.Below(Pictures[Number]);
    }

    bool IsFirst => questionNum < 7;

    IReadOnlyList<Node> Pictures => Node[IsFirst ? 0 : 1]["rings"].Children;

    int Number => IsFirst ? questionNum : questionNum - 7;

    public override void StartQuiz()
    {
        foreach (var button in buttons) button.Node.Show();
        base.StartQuiz();
    }

    public override void NextQuestion()
    {
        base.NextQuestion();
        (Node[0].Active, Node[1].Active) = (IsFirst, !IsFirst);
        // What the question is about has a ring around it.
        Pictures.ShowOnly(Number);
    }

    public void ClickYesNoButton(int buttonIdx) => Judge(buttonIdx);

    protected override void Wrong(int number)
    {
        Button(number).ShakeHead();
        NextQuestion();
        // Who corrects a mistake at once doesn't mean what comes now.
        if (canClick) Run(Holding(Rest()));
    }

    static Steps Rest()
    {
        yield return .5f;
    }
}
