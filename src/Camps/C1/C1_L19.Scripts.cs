namespace Kestova.Camps;

/// <summary>A story whose pictures add up; the subtitle follows the voice.</summary>
public class C1_L19_V1 : IntroPart
{
    public Node[] itemsList = [];
    public SeparatePhrase[] phrases = [];

    protected override Node? Section => itemsList[sectionNo];

    public override Steps Init()
    {
        yield return 1.5f;
        BeginSection();
    }

    // Who has come stays.
    protected override void EndSection() { }

    protected override void BeginSection()
    {
        Section!.Restart();
        PlayContent(sectionNo);
        isStart = true;
        Run(SeparateContent());
    }

    public Steps SeparateContent() => TimedLines(phrases, () => sectionNo);

    public override void Previous()
    {
        Section!.Hide();
        base.Previous();
    }
}

/// <summary>A film; then everybody says hi, and at last the child may touch them all. Section k belongs to figure k.</summary>
public class C1_L19_V2 : IntroPart
{
    /// <summary>Where the film is seen, and where the figures stand. Each of them has a child "Hi".</summary>
    public Node? rawImage, mainPanel;
    public Node[] itemsList = [];

    public bool isScaleUp;

    /// <summary>1: the film slides in from the side; 2: from above.</summary>
    public int moveState;

    public Speaker? mainAudioSource;

    bool canClick;
    SmallFilm videoPlayer = null!;

    protected override void OnStart()
    {
        videoPlayer = Node.Get<SmallFilm>()!;
        base.OnStart();
    }

    public override Steps Init()
    {
        SmallFilm.Enter(rawImage!, isScaleUp, moveState);
        yield return 1.5f;
        Run(PlayVideo());
    }

    Steps PlayVideo()
    {
        yield return Run(videoPlayer.Play());
        EndVideo();
    }

    public void EndVideo()
    {
        Log.Info("Video End");
        Buttons(true);
    }

    protected override void OnFrame()
    {
        if (!isStart || mainAudioSource!.IsPlaying) return;
        isStart = false;
        Buttons(true);
    }

    void DisplayContent(int idx)
    {
        Player.ShowDescText(contentList[idx]);
        mainAudioSource!.Stop();
        mainAudioSource.PlayOnce(clipList[idx]);
        isStart = true;
    }

    void ShowItem(int itemIdx) => itemsList.Select(item => item.Child("Hi")).ShowOnly(itemIdx);

    public override void Next()
    {
        if (canClick) EndPart();
        else Go(sectionNo + 1);
    }

    public override void Previous() => Go(Math.Max(0, sectionNo - 1));

    public override void Refresh()
    {
        if (canClick) ClickItem(1);
        else Go(sectionNo);
    }

    void Go(int section)
    {
        // The film, if it still runs, is over.
        StopSteps();
        _audioSource.Stop();
        (sectionNo, canClick, isStart) = (section, section == SectionCount, false);
        Buttons(canClick);
        (rawImage!.Active, mainPanel!.Active) = (section == 0, section > 0);
        ShowItem(section);
        if (section == 0) Run(PlayVideo());
        else if (canClick) Player.ControlDescPanel(false);
        else DisplayContent(section);
    }

    public void ClickItem(int itemIdx)
    {
        if (!canClick) return;
        DisplayContent(itemIdx);
        ShowItem(itemIdx);
    }
}

/// <summary>The first letter is only shown, and its strokes are counted; then the child writes.</summary>
public class C1_L19_V3 : WritingPart
{
    public Clip? clipOneTwoThree;

    protected override void BeginSection()
    {
        base.BeginSection();
        mouseDraw!.Node.Active = sectionNo > 0;
    }

    // The model comes with the counting.
    public override Steps ShowOtherCharacter()
    {
        if (sectionNo > 0) yield return Run(base.ShowOtherCharacter());
    }

    protected override void Told()
    {
        if (sectionNo == 0) Run(ShowA());
        else Buttons(true);
    }

    public Steps ShowA()
    {
        itemsList[0].Show();
        yield return Narrate(null, clipOneTwoThree);
        yield return 3;
        Buttons(true);
    }
}

/// <summary>Touch the balloons in the order in which they are named; balloon q answers question q. A pin shows where the finger was.</summary>
public class C1_L19_V4 : QuizPart
{
    /// <summary>Each has the children "Normal" and "Touch", and perhaps a "Number".</summary>
    public Node[] itemsList = [];

    public Node? pin;

    /// <summary>How the first child comes in: 0 from the side, 1 from above, 2 growing, -1 not at all.</summary>
    public int startupAnimationType = -1;

    bool wasDown;

    protected override void OnStart() => Node[0].ComeIn((Entrance)(startupAnimationType + 1), 1.5f).Then(base.OnStart);

    protected override void OnFrame()
    {
        var down = World.Pointer.IsDown;
        if (down && !wasDown)
        {
            pin!.Show();
            pin.PointAt(World.Pointer.Position);
        }
        wasDown = down;
    }

    public void ClickItem(int itemIdx)
    {
        if (!canClick) return;
        if (itemIdx == questionNum) Run(ClickRight(itemsList[itemIdx]));
        else ClickWrong(itemsList[itemIdx]);
    }

    Steps ClickRight(Node balloon)
    {
        Close();
        var mine = Round;
        Player.PlayBalloonRightClickClip();
        balloon.ThrowStars();
        Touch(balloon, true);
        yield return .5f;
        Touch(balloon, false);
        if (mine == Round) NextQuestion();
    }

    static void Touch(Node balloon, bool on)
    {
        balloon["Touch"].Active = on;
        balloon["Normal"].Active = !on;
        if (balloon.Child("Number") is { } number) number.Active = !on;
    }

    static void ClickWrong(Node balloon)
    {
        Player.PlayBalloonWrongClickClip();
        balloon.ScaleTo(new Vector2(1, 1.05f), .25f).Then(() => balloon.ScaleTo(1, .25f));
    }
}

/// <summary>Rub out what is named: thing q for question q. The first child opens the part, the second one is the game; the second child of each thing shows while it goes.</summary>
public class C1_L19_V5 : QuizPart
{
    public Node[] itemsList = [];

    /// <summary>Follows each tap.</summary>
    public Node? eraser;

    /// <summary>Knows "Effect" and "Rotate".</summary>
    public Animator? animator;

    public Node? wrongSign;

    protected override void OnStart() => Node[0].ScaleTo(1, 1.5f).Then(() =>
    {
        Node[0].Hide();
        Node[1].Show();
        base.OnStart();
    });

    public void ClickItem(int itemIdx)
    {
        if (!canClick) return;
        eraser!.Show();
        eraser.WorldPosition = World.Pointer.Position;
        var item = itemsList[itemIdx];
        if (itemIdx != questionNum)
        {
            animator!.Play("Rotate");
            wrongSign!.WorldPosition = item.WorldPosition;
            ShowWrongSign(wrongSign);
            return;
        }
        animator!.Play("Effect");
        Player.PlayRightClickClip();
        item[1].Show();
        After(1, item.Hide);
        Run(CorrectAnswer());
    }
}

/// <summary>Is it an A? Yes and no take turns, and each right answer is confirmed.</summary>
public class C1_L19_V6 : TwoButtonQuiz
{
    /// <summary>Yes, and no.</summary>
    public Node[] itemsList = [];

    public Clip? clipRight, clipNo;
    public Node? wrongSign;

    protected override int[] Answers => [0, 1, 0, 1, 0, 1, 0];

    protected override Node Button(int number) => itemsList[number];

    protected override void Light(int number, bool lit) => itemsList[number]["right"].Active = lit;

    public void ClickYesNoBtn(int btnIdx) => Judge(btnIdx);

    protected override void Wrong(int number)
    {
        wrongSign!.WorldPosition = itemsList[number].WorldPosition;
        ShowWrongSign(wrongSign);
    }

    public override Steps CorrectAnswer()
    {
        Close();
        var mine = Round;
        // Whoever hid there jumps out.
        if (Node.Child("pictures")?.Child(questionNum) is { } guest)
        {
            guest["hidden"].Hide();
            guest["found"].Show();
        }
        yield return Answers[questionNum] == 0 ? Narrate("You are right.", clipRight) : Narrate("No, it isn't!", clipNo);
        if (mine == Round) Run(base.CorrectAnswer());
    }
}

/// <summary>A hand shows the first answer, and then waits for the next button. What a card says, it says at once.</summary>
public class C1_L19_V7 : CardQuizPart
{
    Vector2 vecArrowPos;

    protected override void OnStart()
    {
        vecArrowPos = cursorObj!.WorldPosition;
        base.OnStart();
    }

    public override Steps StartTutorial()
    {
        yield return 1;
        Run(StartMovement());
    }

    public Steps StartMovement()
    {
        cursorObj!.WorldPosition = vecArrowPos;
        Narrate(Current?._questionText, Current?._questionAudio);
        yield return 3;
        cursorObj.Show();
        yield return cursorObj.MoveTo(firstObj!, 1.2f);
        firstObj!["right"].Show();
        Run(EndTutorial());
    }

    public override Steps EndTutorial()
    {
        yield return 1;
        cursorObj!.Hide();
        if (!isTutorial)
        {
            Ask(questionNum);
            yield break;
        }
        firstObj?["right"].Hide();
        Player.ControlDescPanel(false);
        Player.ControlNextPanel(false, true, false);
    }

    public override void Refresh()
    {
        Buttons(false);
        Run(StartMovement());
    }

    public override Steps ClickWrong(Node t)
    {
        var (mine, card) = (Round, t.Get<CardIdentifier>()!);
        t["wrong"].Pulse();
        if (card._wrongaudio is null) Player.PlayWrongClickClip();
        else yield return Narrate(card._wrongdescription ?? "", card._wrongaudio);
        if (mine == Round) WrongAnswer();
    }
}
