namespace Kestova.Camps;

/// <summary>A big clock strikes the hours. Then it has no hands: the child counts how often it strikes, and taps the hour.</summary>
public class C5_L01_V1 : TwoHalves
{
    // What the clock does with each of the first lines, and how long.
    static readonly (string Motion, float Seconds)[] strikes = [("New State", 0), ("Clock 1", 1), ("Clock 3", 2), ("Clock 6", 2.5f), ("Clock 9", 2.5f), ("Clock 12", 2.5f)];

    static readonly string[] words = ["one", "two", "three", "four", "five", "six", "seven", "eight", "nine", "ten", "eleven", "twelve"];

    public Animator? clockAnimator;
    public Clip? clipRing;

    /// <summary>What is said about each right answer, and about each wrong hour.</summary>
    public Clip?[] clipRightList = [], clipWrongList = [];

    /// <summary>The hours to tap, from one to twelve.</summary>
    public Node[] itemsList = [];

    [NotStored] public bool isRightClicked;

    public static string GetTextByNumber(int hour) => words.ElementAtOrDefault(hour - 1) ?? "";

    int Hour => int.Parse(Current!._answer);

    protected override int PicturesNeeded => 0;

    public override IEnumerable<string> Lacks() => base.Lacks().Concat(itemsList.Without("right"));

    protected override void OnStart() => StartQuiz();

    protected override void TellQuestion()
    {
        foreach (var item in itemsList) item["right"].Hide();
        Begin(IsLooking ? StartClockAnimation() : QuizNum == 0 ? ShowQuizPanel() : DisplayRing());
    }

    /// <summary>The clock strikes once; its motions call this, too.</summary>
    public void Ring() => _audioSource.PlayOnce(clipRing);

    Steps StartClockAnimation()
    {
        Open(false);
        introItemsList.ShowOnly(questionNum);
        Player.ShowDescText("");
        var (motion, seconds) = strikes.ElementAtOrDefault(questionNum);
        if (motion is not null) clockAnimator!.Play(motion);
        yield return seconds;
        AskNow();
    }

    Steps ShowQuizPanel()
    {
        Open(false);
        Player.ShowDescText("");
        introItemsList.ShowOnly(-1);
        clockAnimator!.Play("Clock Left");
        ShowHands(null);
        quizPanel!.Show();
        yield return .5f;
        for (var ring = DisplayRing(); ring.MoveNext();) yield return ring.Current;
    }

    // While it strikes it has no hands, and a right answer gives them back.
    void ShowHands(int? hour)
    {
        if (clockAnimator?.Node.Child("clock") is not { } clock) return;
        clock["hour"].Active = clock["minute"].Active = hour is not null;
        if (hour is not null) clock.SetTime(hour.Value);
    }

    Steps DisplayRing()
    {
        Open(false);
        ShowHands(null);
        isRightClicked = false;
        yield return Narrate(Current!._questionText, Current._questionAudio);
        yield return .1f;
        for (var i = 0; i < Hour; i++)
        {
            Ring();
            yield return (clipRing?.Length ?? 0) + .1f;
        }
        Narrate(Current._extraQuestion, Current._extraAudio);
        Open(true);
        Player.ControlNextPanel(false, false, true);
    }

    public void ClickItem(int itemIdx)
    {
        if (canClick) Begin(itemIdx == Hour ? ClickRightItem(itemIdx) : ClickWrongItem(itemIdx));
    }

    Steps ClickRightItem(int itemIdx)
    {
        Open(false);
        Buttons(false);
        isRightClicked = true;
        itemsList[itemIdx - 1]["right"].Show();
        ShowHands(itemIdx);
        yield return Narrate($"You are right. It's {GetTextByNumber(itemIdx)} o'clock.", clipRightList[QuizNum]);
        yield return .1f;
        NextQuestion();
    }

    Steps ClickWrongItem(int itemIdx)
    {
        Open(false);
        Buttons(false);
        wrongSign!.WorldPosition = itemsList[itemIdx - 1].WorldPosition;
        ShowWrongSign(wrongSign);
        yield return Narrate($"You are wrong. It's not {GetTextByNumber(itemIdx)} o'clock. Listen again.", clipWrongList[itemIdx - 1]);
        yield return .1f;
        for (var ring = DisplayRing(); ring.MoveNext();) yield return ring.Current;
    }

    public override void Refresh()
    {
        Buttons(false);
        Begin(IsLooking ? StartClockAnimation() : DisplayRing());
    }

    public override void Repeat() => Refresh();
}

/// <summary>What somebody does every day, and when. Then the child taps the clock that belongs to it.</summary>
public class C5_L01_V3 : TwoHalves
{
    // In the order of the questions, and of the clocks.
    static readonly string[] habits = ["I don't eat my lunch at {0} o'clock.", "I don't get up at {0} o'clock.", "I don't come home at {0} o'clock.", "I don't go to school at {0} o'clock."];
    static readonly string[] hours = ["seven", "eight", "twelve", "three"];

    public Node[] btnItemsList = [];

    /// <summary>What is said about a wrong clock, for each question.</summary>
    public Clip?[] clipEatList = [], clipGetList = [], clipComeList = [], clipGoList = [];

    public C5_L01_V3() => introAnimationType = Entrance.FromAbove;

    public override IEnumerable<string> Lacks() => base.Lacks().Concat(btnItemsList.Without("right")).Concat(introItemsList.Without("hover", "cover", "clock"));

    protected override void OnStart() => Run(EndTutorial());

    public override Steps EndTutorial()
    {
        yield return introPanel!.ComeIn(introAnimationType, .5f);
        yield return 1.5f;
        StartQuiz();
    }

    // The whole day is there, and what is told comes to light with its clock.
    protected override void ShowIntroItem()
    {
        foreach (var (i, routine) in introItemsList.Index())
        {
            routine["hover"].Active = routine["cover"].Active = i != questionNum;
            routine["clock"].Active = i == questionNum;
        }
    }

    protected override void ShowQuizItem()
    {
        base.ShowQuizItem();
        foreach (var clock in btnItemsList) clock["right"].Hide();
    }

    public void ClickItems(int itemIdx)
    {
        if (canClick) Run(itemIdx == int.Parse(Current!._answer) ? ClickRightItem(itemIdx) : ClickWrongItem(itemIdx));
    }

    Steps ClickRightItem(int itemIdx)
    {
        Open(false);
        btnItemsList[itemIdx]["right"].Show();
        Gladden();
        yield return Run(Reply());
        yield return Run(GoOn(1));
    }

    Steps ClickWrongItem(int itemIdx)
    {
        wrongSign!.WorldPosition = btnItemsList[itemIdx].WorldPosition;
        ShowWrongSign(wrongSign);
        var clips = new[] { clipEatList, clipGetList, clipComeList, clipGoList }.ElementAtOrDefault(QuizNum);
        Narrate(string.Format(habits.ElementAtOrDefault(QuizNum) ?? "", hours.ElementAtOrDefault(itemIdx)), clips?[itemIdx]);
        yield return Wait.Frame;
    }
}

/// <summary>
/// Pictures in boxes on pages: a frame goes from box to box, and the picture that is told lights up. Then one flashes up and is gone: which was it?
/// </summary>
public class C5_L01_V5 : IntroPart
{
    const float Glimpse = 2;

    public Entrance introAnimationType = Entrance.FromAbove;

    /// <summary>Each section leads on to the next one by itself.</summary>
    public bool needContinue;

    /// <summary>Its children are pages; theirs are boxes; and theirs the pictures, each with a child "right".</summary>
    public Node? introPanel;
    public Node? quizPanel;

    /// <summary>The page, the box on it and the picture in the box that are told.</summary>
    [NotStored] public int parentPanelIdx, subPanelIdx, subIdx;

    /// <summary>The frame, whose motions "0", "1" … lead to the boxes.</summary>
    public Animator? redBoarderAnimator;

    public bool needRepeatQuestionWhenWrong = true;

    [NotStored] public int questionNum = -1;
    [NotStored] public bool canClick;

    /// <summary>What flashes up for each question, and the answers.</summary>
    public Node[] itemsList = [], btnsList = [];
    public Node? wrongSign;
    public Clip? clipRight;

    protected override int SectionCount => contentList.Length;

    protected override Node? Section => null;

    protected override Action Asks => () =>
    {
        introPanel!.Hide();
        quizPanel!.Show();
        NextQuestion();
    };

    protected override void BeginSection() => Begin(PlayIntro());

    public override void AskAgain()
    {
        if (questionNum < problems.Length) Narrate(problems[questionNum]._questionText, problems[questionNum]._questionAudio);
    }

    public override IEnumerable<string> Lacks() => base.Lacks().Concat(btnsList.Without("right"));

    public override Steps Init()
    {
        yield return introPanel!.ComeIn(introAnimationType, .5f);
        yield return 1.5f;
        Tell();
    }

    void Tell()
    {
        Narrate(contentList[sectionNo], clipList[sectionNo]);
        isStart = true;
    }

    protected override void Told()
    {
        if (needContinue) Next();
        else base.Told();
    }

    Node Picture => introPanel![parentPanelIdx][subPanelIdx][subIdx];

    // Where section after section is.
    IEnumerable<(int Page, int Box, int Picture)> Walk =>
        from page in Enumerable.Range(0, introPanel!.Children.Count)
        from box in Enumerable.Range(0, introPanel[page].Children.Count)
        from picture in Enumerable.Range(0, introPanel[page][box].Children.Count)
        select (page, box, picture);

    Steps PlayIntro()
    {
        Picture["right"].Hide();
        var (page, box) = (parentPanelIdx, subPanelIdx);
        (parentPanelIdx, subPanelIdx, subIdx) = Walk.ElementAt(sectionNo);
        if (page != parentPanelIdx) Turn(introPanel![page]);
        else if (box != subPanelIdx)
        {
            redBoarderAnimator!.Play($"{subPanelIdx}");
            yield return .5f;
        }
        Picture["right"].Show();
        Tell();
    }

    void Turn(Node page)
    {
        var (home, now) = (page.LocalPosition, introPanel![parentPanelIdx]);
        redBoarderAnimator!.Node.Hide();
        page.MoveLocalTo(home with { Y = 350 }, .25f).Then(() =>
        {
            page.Hide();
            page.LocalPosition = home;
            now.Show();
            redBoarderAnimator.Node.Show();
            redBoarderAnimator.Play($"{subPanelIdx}");
        });
    }

    protected virtual void NextQuestion()
    {
        if (++questionNum >= problems.Length)
        {
            FinishPart();
            return;
        }
        itemsList.ShowOnly(questionNum);
        Run(HideItem());
        foreach (var button in btnsList) button["right"].Hide();
        Narrate(problems[questionNum]._questionText, problems[questionNum]._questionAudio);
    }

    Steps HideItem()
    {
        yield return Glimpse;
        itemsList[questionNum].Hide();
        canClick = true;
    }

    public void ClickItem(int itemIdx)
    {
        if (canClick) Run(itemIdx == int.Parse(problems[questionNum]._answer) ? ClickRightItem(itemIdx) : ClickWrongItem(itemIdx));
    }

    Steps ClickRightItem(int itemIdx)
    {
        canClick = false;
        btnsList[itemIdx]["right"].Show();
        itemsList[questionNum].Show();
        yield return clipRight is null ? .5f : Narrate(null, clipRight);
        yield return .8f;
        NextQuestion();
    }

    Steps ClickWrongItem(int itemIdx)
    {
        var mine = questionNum;
        wrongSign!.WorldPosition = btnsList[itemIdx].WorldPosition;
        ShowWrongSign(wrongSign);
        yield return .5f;
        if (needRepeatQuestionWhenWrong && canClick && mine == questionNum) Narrate(null, problems[questionNum]._questionAudio);
    }

    protected virtual void ShowWrongSign(Node wrongSign)
    {
        Player.PlayWrongClickClip();
        wrongSign.Pulse();
    }
}

/// <summary>
/// Pictures are told; then a sentence has a gap, and the right card is dragged into it. The last section tells what to do, and card k carries the words of section k.
/// </summary>
public class C5_L01_V6 : IntroPart
{
    const string Empty = "DRAG ANSWER HERE";

    // The sizes were chosen for a canvas this wide.
    const float Canvas = 812;

    public Node? introPanel;

    /// <summary>Its second child holds the cards, which come when the child knows what to do.</summary>
    public Node? quizPanel;

    /// <summary>Which card belongs into each sentence.</summary>
    public int[] correctAnswerList = [];

    /// <summary>What each sentence begins with. A child "right" shows when the sentence is complete.</summary>
    public Node[] quizItemsList = [];
    public int quizNum;

    /// <summary>What lies in the gap, and what is written there until then.</summary>
    public Label? answerText, placeholderText;

    public bool preserveQuizTextAutoSizing, cardsComeBack;

    protected virtual (float Tablet, float High, float Low) TextSizes => (36, 32, 24);

    DragDropPart Drags => Node.Need<DragDropPart>();

    protected override Node? Section => introPanel!.Child(sectionNo);

    protected override int ToldCount => SectionCount - 1;

    protected override Action Asks => () => Run(StartQuiz());

    public override IEnumerable<string> Lacks()
    {
        if (answerText is null || placeholderText is null) yield return "answerText and placeholderText in the gap";
        if (quizItemsList.Length < correctAnswerList.Length) yield return "a sentence in quizItemsList for each answer";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override Steps Init()
    {
        if (!preserveQuizTextAutoSizing)
        {
            var (tablet, high, low) = TextSizes;
            foreach (var label in quizPanel!.AllBelow<Label>()) (label.AutoSize, label.FontSize) = (false, (IsTablet ? tablet : World.Screen.Height >= 993 ? high : low) * World.Width / Canvas);
        }
        yield return 1.5f;
        introPanel![0].Below<Animator>()?.Node.Wake();
        if (clipList.FirstOrDefault() is null) yield return 1.5f;
        else PlayContent(sectionNo);
        isStart = true;
    }

    protected override void Told()
    {
        // The first picture leads on by itself.
        if (sectionNo == 0) Next();
        else base.Told();
    }

    Steps StartQuiz()
    {
        introPanel!.MoveLocalTo(introPanel.LocalPosition with { Y = -100 }, .1f).Then(() =>
        {
            introPanel.Hide();
            quizPanel!.Show();
        });
        PlayContent(sectionNo);
        yield return clipList[sectionNo];
        quizPanel![1].Show();
        Player.ShowDescText("");
        Drags.canDrag = true;
    }

    public override void CheckDroppedItem(int itemIdx, int slotIdx, Action<bool> callback)
    {
        if (!Drags.canDrag) return;
        var isRight = itemIdx == correctAnswerList[quizNum];
        if (isRight)
        {
            Drags.draggedItem!.Hide();
            Drags.canDrag = false;
            Run(DragRightItem());
        }
        callback(isRight);
    }

    Steps DragRightItem()
    {
        var card = correctAnswerList[quizNum];
        placeholderText!.Text = "";
        PlayContent(card);
        answerText!.Text = contentList[card];
        var deed = quizItemsList[quizNum].Child("right");
        deed?.Show();
        yield return (clipList[card]?.Length ?? 0) + (deed is null ? .3f : 1.2f);
        NextQuiz();
    }

    protected virtual void NextQuiz()
    {
        if (++quizNum >= correctAnswerList.Length)
        {
            EndPart();
            return;
        }
        Drags.canDrag = true;
        // All can be chosen again.
        if (cardsComeBack) foreach (var card in Node.AllBelow<DraggableItem>()) card.Node.Show();
        Player.ShowDescText("");
        _audioSource.Stop();
        (answerText!.Text, placeholderText!.Text) = ("", Empty);
        quizItemsList.ShowOnly(quizNum);
    }
}

/// <summary>A time for each picture, for points. A wrong one is gone from the clock.</summary>
public class C5_L01_V8 : SetTheClock
{
    public Node[] itemsList = [];

    protected override string Written(int hour) => $"{hour}";

    protected override void ShowQuizItem()
    {
        base.ShowQuizItem();
        itemsList.ShowOnly(questionNum);
    }

    protected override Steps ClickRightItem()
    {
        Buttons(false);
        hands!.Shine();
        itemsList[questionNum].Child("right")?.Show();
        return CorrectAnswer();
    }

    protected override Steps ClickWrongItem()
    {
        var mine = Round;
        hands!.ShakeHead();
        WrongAnswer();
        if (mine == Round) ResetTimerPanel();
        yield return Wait.Frame;
    }
}

/// <summary>Three lines to each picture; the second and third one show more of it. Then times are set, and nothing is counted.</summary>
public class C5_L01_V4 : SetTheClock
{
    const int LinesEach = 3;

    /// <summary>After a wrong time the question is said again, and not its own line about it.</summary>
    public bool needRepeatQuestionWhenWrong;

    public string intermediateIntroContent = "";
    public Clip? intermediateIntroClip;

    protected virtual int PictureOf(int question) => question / LinesEach;

    public C5_L01_V4() => introAnimationType = Entrance.FromAbove;

    protected override int PicturesNeeded => (intersectionNo + LinesEach - 1) / LinesEach;

    protected override void OnStart()
    {
        (intermediateContent, intermediateClip) = (intermediateIntroContent, intermediateIntroClip);
        introPanel?.ComeIn(introAnimationType, .5f).Then(StartQuiz);
    }

    protected override void ShowIntroItem()
    {
        var picture = PictureOf(questionNum);
        introItemsList.ShowOnly(picture);
        if (introItemsList.ElementAtOrDefault(picture)?.Child(2)?.Child(0) is { } detail) detail.Active = questionNum % LinesEach != 0;
    }

    protected override Steps ClickRightItem()
    {
        Open(false);
        Gladden();
        yield return Run(Reply());
        yield return Run(GoOn(1));
    }

    protected override Steps ClickWrongItem()
    {
        var mine = Round;
        Open(false);
        yield return needRepeatQuestionWhenWrong ? Narrate(Current!._questionText ?? "", Current._questionAudio) : Narrate(Current!._wrongDescription ?? "", Current._wrongAudio);
        if (mine != Round) yield break;
        Open(true);
        ResetTimerPanel();
    }
}
