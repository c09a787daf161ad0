namespace Kestova.Camps;

/// <summary>On the way: the view goes along with the story, then the map moves, and at last friends meet.</summary>
public class C1_L17_V2 : IntroPart
{
    public Animator? moveAnimator, mapAnimator;

    /// <summary>What is seen at the end of the way, line by line.</summary>
    public Node[] meetings = [];

    /// <summary>Three pictures take turns: another one comes after each of the first two lines.</summary>
    public Node[] itemsList = [];

    public override Steps Init()
    {
        yield return 1.5f;
        Begin(MoveNextPhrase());
    }

    protected override void EndSection() { }

    protected override void BeginSection() => Begin(MoveNextPhrase());

    public Steps MoveNextPhrase()
    {
        if (sectionNo <= 1) itemsList.ShowOnly(sectionNo);
        if (sectionNo >= 3) meetings.ShowOnly(sectionNo - 3);
        if (sectionNo < 4)
        {
            moveAnimator!.Play(sectionNo switch { 0 => "First", 1 => "b_second", 2 => "Second", _ => "Third" });
            yield return sectionNo == 0 ? .5f : 1;
        }
        PlayContent(sectionNo);
        isStart = true;
        if (sectionNo == 2)
        {
            yield return 1;
            mapAnimator!.Play("3");
        }
    }

    protected override void Told()
    {
        Buttons(true);
        if (sectionNo <= 1) itemsList.ShowOnly(sectionNo + 1);
    }

    public override void Refresh()
    {
        if (sectionNo <= 1) itemsList.ShowOnly(sectionNo);
        Buttons(false);
        Narrate(null, clipList[sectionNo]);
        isStart = true;
    }
}

/// <summary>Four questions run on into their answers; then come single pages. The pictures are children of the first child.</summary>
public class C1_L17_V3 : IntroPart
{
    const int LastAnswer = 7;

    protected override Node? Section => Node[0].Child(sectionNo);

    protected override void Told()
    {
        if (sectionNo < LastAnswer && sectionNo % 2 == 0) Next();
        else Buttons(true);
    }

    public override void Previous() => Go(sectionNo switch { <= LastAnswer => Math.Max(0, sectionNo - 4), LastAnswer + 1 => LastAnswer - 1, _ => sectionNo - 1 });

    // An answer is heard again with its question.
    public override void Refresh() => Go(sectionNo <= LastAnswer ? sectionNo - sectionNo % 2 : sectionNo);

    void Go(int section)
    {
        Buttons(false);
        EndSection();
        sectionNo = section;
        BeginSection();
    }
}

/// <summary>A visit. The subtitle follows the voice, and the last picture fades.</summary>
public class C1_L17_V4 : IntroPart
{
    public Animator? moveAnimator, shakeAnimator;
    public Node[] itemsList = [];
    public SeparatePhrase[] phrases = [];

    // The third picture comes only after its line, and the fourth one stays.
    int Picture => sectionNo switch { 2 => 1, 4 or 5 => 3, _ => sectionNo };

    public override Steps Init()
    {
        yield return 1.5f;
        moveAnimator!.Play("First");
        yield return .5f;
        DisplayContent();
    }

    public void DisplayContent()
    {
        PlayContent(sectionNo);
        isStart = true;
        Run(SeparateContent());
    }

    public Steps SeparateContent() => TimedLines(phrases, () => sectionNo);

    protected override void Told()
    {
        Buttons(true);
        if (sectionNo == 2) itemsList.ShowOnly(2);
    }

    public override void Next()
    {
        Buttons(false);
        if (++sectionNo >= SectionCount) Run(FadeUp());
        else Enter(sectionNo == 2);
    }

    public override void Previous()
    {
        Buttons(false);
        sectionNo = Math.Max(0, sectionNo - 1);
        Enter(sectionNo == 3);
    }

    void Enter(bool returns)
    {
        // Lines of the section before would come late.
        StopSteps();
        itemsList.ShowOnly(Picture);
        if (returns) moveAnimator!.Play("b_second");
        if (sectionNo == 5) shakeAnimator!.Play("How are you");
        if (sectionNo == 4) Begin(MoveNextPhrase());
        else DisplayContent();
    }

    public Steps MoveNextPhrase()
    {
        moveAnimator!.Play("Fourth");
        yield return 1;
        DisplayContent();
        yield return 3;
        shakeAnimator!.Play("4 No Repeat");
    }

    public Steps FadeUp()
    {
        moveAnimator!.Play("Fade Up");
        yield return 1;
        EndPart();
    }

    public override void Refresh()
    {
        Buttons(false);
        DisplayContent();
    }
}

/// <summary>A film on the screen that is the first child. The buttons come when it is over.</summary>
public class C1_L17_V5 : Part
{
    public bool isScaleUp;

    /// <summary>1: the screen slides in from the side; 2: from above.</summary>
    public int moveState;

    SmallFilm videoPlayer = null!;

    protected override void OnStart()
    {
        videoPlayer = Node.Get<SmallFilm>()!;
        Run(Init());
    }

    public Steps Init()
    {
        SmallFilm.Enter(Node[0], isScaleUp, moveState);
        yield return 1.5f;
        Begin(Play());
    }

    Steps Play()
    {
        yield return Run(videoPlayer.Play());
        EndVideo();
    }

    public void EndVideo()
    {
        Log.Info("Video End");
        Buttons(true);
    }

    public override void Next() => FinishPart();

    public override void Refresh()
    {
        Buttons(false);
        Begin(Play());
    }
}

/// <summary>Somebody hides here. Who is found comes into the light.</summary>
public class C1_L17_V6 : QuizPart
{
    // Who is right for each question; the first one is the demonstration.
    static readonly int[][] right = [[], [1, 2, 3], [4, 5, 6, 7, 8], [9], [10], [11], [12], Twins];

    // Who else is there with each question.
    static readonly int[][] others = [[0, 3, 9, 10], [4, 9, 10], [3, 12], [1, 4, 13], [2, 6, 9], [3, 5, 10], [1, 7, 11], [9, 10, 15, 16]];

    static int[] Twins => [13, 14];

    /// <summary>How high the feet of a hidden friend are, and of one who is found.</summary>
    public const float InHiding = -390, OutOfHiding = -280;

    public Node[] itemsList = [];
    public Node? wrongSign1, wrongSign2;

    Vector2 vecArrowPos;

    protected override void OnStart()
    {
        vecArrowPos = cursorObj!.WorldPosition;
        ShowSome();
        base.OnStart();
    }

    void ShowSome()
    {
        if (questionNum >= right.Length) return;
        var now = Math.Max(0, questionNum);
        foreach (var (i, item) in itemsList.Index()) item.Active = right[now].Contains(i) || others[now].Contains(i);
    }

    // Whoever is found needn't hide any more.
    static void ComeOut(Node friend) => friend.MoveTo(friend.Position with { Y = OutOfHiding }, .3f);

    public override Steps StartTutorial()
    {
        itemsList[0].Lit(false);
        cursorObj!.WorldPosition = vecArrowPos;
        cursorObj.Show();
        yield return 1;
        Narrate(Current?._questionText, Current?._questionAudio);
        yield return cursorObj.MoveTo(itemsList[0], 1);
        itemsList[0].Lit(true);
        yield return Wait.Until(() => !_audioSource.IsPlaying);
        cursorObj.Hide();
        Player.ShowDescText("");
        Player.ControlNextPanel(false, true, false);
    }

    public override void NextQuestion()
    {
        foreach (var item in itemsList)
        {
            item.Lit(false);
            item["near"].Hide();
        }
        base.NextQuestion();
        ShowSome();
    }

    public void ClickItem(int itemIdx)
    {
        if (!canClick) return;
        // The twins are never apart.
        int[] found = Twins.Contains(itemIdx) ? Twins : [itemIdx];
        if (!right[questionNum].Contains(itemIdx))
        {
            wrongSign1!.WorldPosition = itemsList[found[0]].WorldPosition;
            wrongSign2!.WorldPosition = itemsList[found[^1]].WorldPosition;
            ShowWrongSign(wrongSign1);
            if (found.Length > 1) ShowWrongSign2(wrongSign2);
            return;
        }
        Player.PlayRightClickClip();
        foreach (var item in found)
        {
            itemsList[item].Lit(true);
            itemsList[item].Shine();
            ComeOut(itemsList[item]["above"][0]);
        }
        // Twins are only seen together from far away.
        if (found.Length == 1) itemsList[itemIdx]["near"].Show();
        Run(CorrectAnswer());
    }

    public override void Refresh()
    {
        Buttons(false);
        Run(StartTutorial());
    }
}

/// <summary>Two cards answer each question: one whose description is "First", then one of the "Second".</summary>
public class C1_L17_V8 : CardQuizPart
{
    /// <summary>What the demonstration points at, and then what the child has chosen.</summary>
    public Node? firstSelectObj, secondSelectObj;

    /// <summary>What comes of it, question by question.</summary>
    public Node[] ends = [];

    public float firstTutorialTime = .5f, secondTutorialTime = 1, tutorialDelayTime;

    bool isfirstAnswer;
    Vector2 cursorPos;
    (Actor Who, Pose Pose, Feeling Feeling)? glad;

    protected override void OnStart()
    {
        cursorPos = cursorObj!.WorldPosition;
        base.OnStart();
    }

    public override Steps StartTutorial()
    {
        yield return 1;
        Narrate(Current?._questionText, Current?._questionAudio);
        if (tutorialDelayTime > 0) yield return tutorialDelayTime;
        cursorObj!.Show();
        yield return cursorObj.MoveTo(firstSelectObj!, firstTutorialTime);
        firstSelectObj!["right"].Show();
        yield return cursorObj.MoveTo(secondSelectObj!, secondTutorialTime);
        secondSelectObj!["right"].Show();
        yield return Wait.Until(() => !_audioSource.IsPlaying);
        if (partType == Type.intro) Player.ControlNextPanel(false, true, false);
        else Run(EndTutorial());
    }

    public override Steps EndTutorial()
    {
        yield return 1;
        cursorObj!.Hide();
        if (isTutorial) ResetQuestion();
        Run(base.EndTutorial());
    }

    // Who got the right thing is glad for a while.
    void Gladden(Node who)
    {
        if (who.Below<Actor>() is not { } actor) return;
        glad = (actor, actor.Pose, actor.Feeling);
        (actor.Pose, actor.Feeling) = (Pose.Cheer, Feeling.Happy);
    }

    public void ResetQuestion()
    {
        if (glad is var (who, pose, feeling)) (who.Pose, who.Feeling, glad) = (pose, feeling, null);
        isfirstAnswer = false;
        ends.ShowOnly(-1);
        firstSelectObj?["right"].Hide();
        secondSelectObj?["right"].Hide();
        firstSelectObj = secondSelectObj = null;
    }

    public override void NextQuestion()
    {
        ResetQuestion();
        base.NextQuestion();
    }

    public override void OnCardClick(CardIdentifier card)
    {
        if (!canClick) return;
        var answer = Current!._answer.Split(',');
        if (card._identifier != answer[isfirstAnswer ? 1 : 0])
        {
            // A card of the row that isn't asked for now is no mistake.
            if (!answer.Contains(card._identifier) && card._description != (isfirstAnswer ? "First" : "Second")) Run(ClickWrong(card.Node));
            return;
        }
        card.Node["right"].Show();
        if (!isfirstAnswer)
        {
            (isfirstAnswer, firstSelectObj) = (true, card.Node);
            return;
        }
        secondSelectObj = card.Node;
        Gladden(firstSelectObj!);
        After(.1f, () => ends.ShowOnly(questionNum - 1));
        Player.PlayRightClickClip();
        Run(CorrectAnswer());
    }

    public override void Next()
    {
        if (partType == Type.quiz) return;
        Buttons(false);
        Run(EndTutorial());
    }

    public override void Refresh()
    {
        Buttons(false);
        cursorObj!.WorldPosition = cursorPos;
        firstSelectObj?["right"].Hide();
        secondSelectObj?["right"].Hide();
        Run(StartTutorial());
    }
}

/// <summary>With each question three friends and three things are there, side by side: the right ones, and others whose feelings and uses are different.</summary>
public sealed class ThreeAndThree() : OnEachQuestion<CardQuizPart>(early: true)
{
    const int Friends = 6, Things = 7;

    // Where the right ones stand: nobody finds out where they come next.
    static readonly int[] friendAt = [0, 1, 2, 2, 0, 1, 0, 0, 2, 1, 1], thingAt = [1, 2, 1, 2, 0, 0, 2, 1, 1, 0, 2];

    protected override void SetOut(CardQuizPart part, int asked)
    {
        foreach (var card in part.cardTransList) card.Hide();
        int[] right = [.. part.problems[asked]._answer.Split(',').Select(name => Array.FindIndex(part.cards, card => card._identifier == name))];
        for (var i = 0; i < 3; i++)
        {
            Put(part.cardTransList[(right[0] + i * 2) % Friends], friendAt[asked] + i, new(600, 105));
            Put(part.cardTransList[Friends + (right[1] - Friends + i * 2 + i / 2) % Things], thingAt[asked] + i, new(360, -253));
        }
    }

    void Put(Node card, int place, Vector2 at)
    {
        card.Position = new((place % 3 - 1) * at.X, at.Y);
        card.Show();
    }
}
