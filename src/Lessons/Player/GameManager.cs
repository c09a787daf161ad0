using Kestova.Model;

namespace Kestova.Lessons;

/// <summary>The lesson player: fetches one part at a time, hands it the buttons, shows its subtitles and its score, and gives the prize.</summary>
public sealed partial class GameManager : Component
{
    /// <summary>Parts whose long subtitles keep one size on phones.</summary>
    public static readonly (int Camp, int Lesson, int Part, float FontSize)[] SpecialFontCases =
        [(2, 3, 4, 16), (10, 15, 4, 16), (10, 19, 9, 16), (8, 20, 6, 16), (8, 22, 6, 16)];

    // Those sizes were chosen for a canvas this wide.
    const float PhoneCanvas = 667;

    public Label? descText, campLabelTxt, sliderText, questionText, errorText, scoreText;
    public Node? prevButtonObj, nextButtonObj, refreshButtonObj, errorObj, descPanel;
    public Node? lessonQuizResultPanel, lessonQuizPrizePanel, lessonQuizContinueBtn, lessonQuizAgainBtn;
    public Node? mainPanelTrans, loadingPanelTrans, counterTrans, boardObj, menuButtonObj;

    /// <summary>Where stars fly over everything else.</summary>
    public Node? sky;

    /// <summary>Who waits on the stage where a part is missing.</summary>
    public Node? friendsObj;

    public Slider? loadingSlider;

    /// <summary>The whole scene, and the size that it is laid out in for phones.</summary>
    public Node? canvas;

    public int phoneScreenX = (int)World.Width, phoneScreenY = (int)World.Height;

    /// <summary>How often an answer has made something shake its head, or throw stars.</summary>
    public int HeadShakes, Cheers;

    public Clip? RightClip = "fx:right", WrongClip = "fx:wrong", BalloonRightClip = "fx:pop", BalloonWrongClip = "fx:wrong", WinClip = "fx:win";

    Speaker _audioSource = null!;
    Node? currentLevelObj;
    Tween? growing, rising;
    Delayed? hidingError;
    int request;

    // The part on stage can't lead on: it is missing, or it has ended and the new place could not be saved.
    bool stuck;

    // A quiz that shows its result itself has saved it already.
    bool isSaved;

    public static GameManager instance => World.Current.The<GameManager>() ?? throw new InvalidOperationException("no lesson player is open");

    /// <summary>The app's services, or plain ones.</summary>
    [NotStored]
    public ILessonServices Services { get; set; } = new PlainServices();

    /// <summary>The part on stage; of several activities the one that has its turn.</summary>
    public Part? CurrentPart => !currentLevelObj.Alive() ? null : currentLevelObj.All<Part>().FirstOrDefault(p => p.Enabled) ?? currentLevelObj.Get<Part>();

    public bool IsLoading => loadingPanelTrans?.Active == true;

    /// <summary>What the child is asked now.</summary>
    [NotStored]
    public Asking Asking { get; private set; } = null!;

    LearnData Position => Services.GetCurrentLearnData();

    protected override void OnCreated()
    {
        World.Set(this);
        _audioSource = Node.Need<Speaker>();
        Asking = Node.Add(new Node("asking")).Add(new Asking());
        errorObj?.Hide();
        InitBoardUI();
    }

    protected override void OnStart() => Services.OnPlayerStarted();

    protected override void OnDestroyed() => DestroyCurrentLevelObj();

    // Loading.

    /// <summary>Loads the part at which the child stands.</summary>
    public void LoadAssetBundle() => LoadAssetBundle(isReplay: false);

    void LoadAssetBundle(bool isReplay)
    {
        Expect(isReplay);
        var at = Position;
        ShowCampLabel(at);
        AddressablesManager.instance.LoadBundle(at.level_id, at.cur_lesson_id, at.cur_part_id, Latest<float>(LoadingBar), Latest<Node?>(Place), Latest<bool>(_ => ShowError()));
    }

    /// <summary>Loads any part by its key, wherever the child stands.</summary>
    public void LoadKey(string key)
    {
        Expect(isReplay: false);
        if (campLabelTxt is not null) campLabelTxt.Text = key;
        AddressablesManager.instance.LoadBundle(key, Latest<float>(LoadingBar), Latest<Node?>(Place), Latest<bool>(_ => ShowError()));
    }

    void Expect(bool isReplay)
    {
        Clear();
        Sounds.Current.Forget();
        bTestHistoryLoaded = isReplay;
        loadingPanelTrans?.Show();
    }

    /// <summary>Takes the part away, and its line, buttons, score and prize with it. What is still on its way doesn't come any more.</summary>
    public void ClearStage()
    {
        Clear();
        World.Desk.Tidy();
    }

    void Clear()
    {
        isTesting = false;
        stuck = isSaved = false;
        growing?.Stop();
        rising?.Stop();
        HideError();
        friendsObj?.Hide();
        Asking.Clear();
        ShowDescText("");
        // Where texts are off, the panel stays as it is: a test before may have left it open.
        ControlDescPanel(false);
        ControlNextPanel(false, false, false);
        lessonQuizResultPanel?.Hide();
        ResetCounter();
        loadingPanelTrans?.Hide();
        DestroyCurrentLevelObj();
    }

    // Of two requests the later one counts.
    Action<T> Latest<T>(Action<T> answer)
    {
        var mine = request;
        return said =>
        {
            if (mine == request) answer(said);
        };
    }

    void Place(Node? scene)
    {
        if (scene is null)
        {
            ShowError();
            return;
        }
        loadingPanelTrans?.Hide();
        foreach (var lack in scene.Lacks()) Log.Warning(lack);
        DestroyCurrentLevelObj();
        currentLevelObj = scene;
        mainPanelTrans!.Touchable = true;
        mainPanelTrans.Add(scene);
        Run(TidyLastPart());
        if (Test is not null) InitTestContents(Position.level_id, Position.cur_part_id);
    }

    // Friends often come again in the next part. So the last one's pictures go only when it shows.
    static Steps TidyLastPart()
    {
        var drawn = World.Drawn;
        yield return Wait.Until(() => World.Drawn > drawn);
        World.Desk.Tidy(keepsStage: true);
    }

    public void LoadingBar(float progress)
    {
        if (progress <= 0) return;
        if (loadingSlider is not null) loadingSlider.Value = progress;
        if (sliderText is not null) sliderText.Text = $"{(int)(progress * 100 + .001f)}%";
    }

    /// <summary>Empties the stage. A part that is still on its way doesn't come any more.</summary>
    public void DestroyCurrentLevelObj()
    {
        request++;
        if (currentLevelObj.Alive())
        {
            AddressablesManager.instance.ReleaseInstance(currentLevelObj);
            InitBoardUI();
        }
        currentLevelObj = null;
        if (mainPanelTrans.Alive()) mainPanelTrans.DestroyChildren();
    }

    public void ShowCampLabel(LearnData at)
    {
        if (campLabelTxt is null) return;
        campLabelTxt.Text = at.IsTest ? $"CAMP{at.level_id} Test" : $"CAMP {at.level_id} {at.cur_lesson_id:00}-{at.cur_part_id}";
    }

    void ShowError()
    {
        loadingPanelTrans?.Hide();
        friendsObj?.Show();
        errorObj?.Show();
        hidingError = After(3, HideError);
        OfferWayOn();
    }

    void HideError()
    {
        hidingError?.Cancel();
        errorObj?.Hide();
    }

    /// <summary>Next tries the next part and refresh this one again. A child whose part is missing or whose place could not be saved is not left alone.</summary>
    public void OfferWayOn()
    {
        if (lessonQuizResultPanel?.Active == true) return;
        stuck = true;
        ControlNextPanel(false, true, true);
    }

    // Navigation.

    /// <summary>When the child has pressed a button last, or touched anything.</summary>
    internal double Pressed => Math.Max(Turned, World.LastTouch);

    /// <summary>When a button has led away from a page last, or told it anew.</summary>
    internal double Turned { get; private set; } = -1;

    void Press()
    {
        Turned = World.Time;
        Asking.GoOn();
    }

    public void Next()
    {
        Press();
        if (!stuck) CurrentPart?.Next();
        else if (Position.IsTest) RepeatPart();
        else NextPart();
    }

    public void Previous()
    {
        Press();
        CurrentPart?.Previous();
    }

    public void Refresh()
    {
        Turned = World.Time;
        if (stuck) RepeatPart();
        else CurrentPart?.Refresh();
    }

    public void NextPart()
    {
        Close();
        Services.SelectCampNextPart(OfferWayOn);
    }

    /// <summary>What is over takes no more touches.</summary>
    internal void Close()
    {
        mainPanelTrans?.Touchable = false;
        ControlNextPanel(false, false, false);
    }

    public void ContinueLesson() => NextPart();

    /// <summary>For a scene's button; there is no way back from a part to the one before.</summary>
    public void PreviousPart() { }

    public void RepeatPart() => Services.SelectCampRepeatPart();

    public void ReplayQuiz() => RepeatPart();

    public void ReplayLesson() => Services.SelectCampPart(1, OfferWayOn);

    public void ControlNextPanel(bool bPrev, bool bNext, bool bRefresh)
    {
        // Late steps of a part that is over open nothing any more.
        var isOpen = stuck || CurrentPart is not { HasEnded: true };
        // No answer scores twice.
        if (prevButtonObj is not null) prevButtonObj.Active = bPrev && isOpen && Counter is not { HasPoints: true };
        if (nextButtonObj is not null) nextButtonObj.Active = bNext && isOpen;
        if (refreshButtonObj is not null) refreshButtonObj.Active = bRefresh && isOpen && !Position.IsTest;
    }

    // Subtitles.

    public void ShowDescText(string? contentStr)
    {
        Asking.Hear(null, contentStr, null);
        Write(contentStr);
    }

    /// <summary>The line that stands there to be read.</summary>
    internal string Subtitle => descPanel?.Active == true ? descText?.Text ?? "" : "";

    internal void Write(string? contentStr)
    {
        AdjustDescTextFontSize();
        if (descText is not null) descText.Text = contentStr ?? "";
        FitSubtitle();
        if (Services.ShowsText && descPanel is not null) descPanel.Active = !string.IsNullOrEmpty(contentStr);
    }

    /// <summary>What is behind a short line stays in sight.</summary>
    void FitSubtitle()
    {
        if (descPanel is not null && descText is { Text: not "" }) descPanel.Size = descPanel.Size with { X = Math.Clamp(descText.Measure().X + 150, 420, SubtitleWidth) };
    }

    public void ControlDescPanel(bool isShow)
    {
        if (descPanel is not null) descPanel.Active = isShow && !string.IsNullOrWhiteSpace(descText?.Text);
    }

    public static float DeviceDiagonalSizeInInches()
    {
        var screen = World.Current.Screen;
        return screen.Dpi <= 0 ? 0 : new Vector2(screen.Width, screen.Height).Length() / screen.Dpi;
    }

    /// <summary>Small, or long and narrow.</summary>
    public static bool IsPhone
    {
        get
        {
            var (width, height, _) = World.Current.Screen;
            return DeviceDiagonalSizeInInches() <= 6.5f || (int)(Math.Max(width, height) / Math.Min(width, height)) > 1;
        }
    }

    public bool isMobile { get; private set; }

    /// <summary>On phones the scene is scaled from its own size to the stage's; on tablets a unit stays a unit.</summary>
    public void AdjustCanvas()
    {
        isMobile = IsPhone;
        if (canvas is not null) canvas.Zoom = isMobile ? Math.Min(World.Width / phoneScreenX, World.Height / phoneScreenY) : 1;
    }

    void AdjustDescTextFontSize()
    {
        if (descText is null) return;
        var at = Position;
        var special = Array.Find(SpecialFontCases, c => (c.Camp, c.Lesson, c.Part) == (at.level_id, at.cur_lesson_id, at.cur_part_id));
        descText.AutoSize = !(IsPhone && special.Camp > 0);
        descText.FontSize = descText.AutoSize ? SubtitleSize : special.FontSize * World.Width / PhoneCanvas;
        if (!descText.AutoSize) Log.Info($"=== Phone - DescText FontSize: {special.FontSize} (Special case)");
    }

    internal const float SubtitleSize = 66, SubtitleWidth = 1320;

    // Sounds and score.

    // So soon somebody says or plays something to an answer.
    const float Soon = .1f;

    /// <summary>An answer is seen, and so it is heard, too.</summary>
    internal void Judge(bool isRight)
    {
        Asking.Judge(isRight);
        var touched = World.LastTouch;
        After(Soon, () => { if (World.LastSound < touched) _audioSource.PlayOnce(isRight ? RightClip : WrongClip); });
    }

    public void PlayRightClickClip()
    {
        // Not every right answer has a mark.
        Asking.Judge(isRight: true);
        _audioSource.PlayOnce(RightClip);
    }

    public void PlayWrongClickClip() => _audioSource.PlayOnce(WrongClip);
    public void PlayBalloonRightClickClip() => _audioSource.PlayOnce(BalloonRightClip);
    public void PlayBalloonWrongClickClip() => _audioSource.PlayOnce(BalloonWrongClip);

    public Counter? Counter => counterTrans?.Get<Counter>();

    public void ResetCounter() => Counter?.ResetState();

    public void ControlLessonQuizPanel(bool isShow)
    {
        if (lessonQuizResultPanel is not null) lessonQuizResultPanel.Active = isShow;
    }

    /// <summary>Saves a lesson quiz before it ends.</summary>
    public void SaveQuiz(int scorePercent)
    {
        if (!isSaved) Services.SaveLessonQuiz(scorePercent * 10);
        isSaved = true;
    }

    /// <summary>Saves a lesson quiz, lets come alive what has grown in it, and shows its prize: from 90, 80 or 70 percent.</summary>
    public void EndLessonQuiz(int scorePercent)
    {
        Close();
        SaveQuiz(scorePercent);
        isSaved = false;
        if (CurrentPart?.Node.Below<Growing>() is { } grown)
        {
            grown.ComeAlive(() => RaiseScore(scorePercent));
            return;
        }
        LeaveQuiz();
        RaiseScore(scorePercent);
    }

    void LeaveQuiz()
    {
        DestroyCurrentLevelObj();
        World.Desk.Tidy();
    }

    void RaiseScore(int scorePercent)
    {
        ShowDescText("");
        foreach (var prize in lessonQuizPrizePanel!.Children) prize.Hide();
        growing = counterTrans!.ScaleTo(1.5f, 1);
        rising = counterTrans.MoveLocalTo(new Vector2(0, 190), 1).Then(() => ShowPrize(scorePercent));
    }

    void ShowPrize(int scorePercent)
    {
        // Friends have cheered until now.
        if (CurrentPart is not null) LeaveQuiz();
        var prize = scorePercent switch { >= 90 => 0, >= 80 => 1, >= 70 => 2, _ => -1 };
        lessonQuizContinueBtn!.Active = prize >= 0;
        lessonQuizAgainBtn!.Active = prize < 0;
        lessonQuizPrizePanel!.Child(prize)?.Show();
        lessonQuizResultPanel!.Show();
        if (prize >= 0) _audioSource.PlayOnce(WinClip);
    }
}
