using Kestova.Model;
using static Kestova.Engine.Make;

namespace Kestova.App;

/// <summary>Home: the child, its twelve camps, one large button to go on learning, and the ways to everything else.</summary>
public sealed class SelectCampScreen : IScreen
{
    readonly AvatarUI avatarUI = new();
    readonly CampSelectionCellItem[] campItems = [.. Enumerable.Range(0, 12).Select(_ => new CampSelectionCellItem())];
    readonly ParentAuthView parentAuthView = new();
    readonly TutorialVideoView videoView = new();
    readonly Tooltip studyStartTooltip = new() { origin = Tooltip.Origin.Bottom }, studyContinueTooltip = new() { origin = Tooltip.Origin.Bottom };
    readonly Tooltip preferenceTooltip = BelowCaption(), parentClassTooltip = BelowCaption();
    Node startButton = null!, preferenceButton = null!, excerciseButton = null!, pointmallButton = null!, parentModeButton = null!, studentModeButton = null!;
    Node settingButton = null!, reportButton = null!, parentClassButton = null!;

    // The camp that was only looked at, and where the child had stood before.
    LearnData? seen, before;

    static UserController User => UserController.Instance;
    static DataManager Data => DataManager.Instance;
    static Settings Settings => DataManager.Settings;

    protected override void OnCreated()
    {
        Node.Add(AvatarUI.Wide(avatarUI, "avatarUI", -652, 412));
        Node.Add(startButton = TextButton("startButton", MESSAGES.startStudy, 664, 416, 466, 128, Color.Orange, User.OnContinueListenCamp, "🚀"));
        Node.Add(CampSelectionCellItem.Grid(campItems, 140, -32, SelectPaidCamp));

        Node.Add(parentClassButton = Way("parentClassButton", "🎓", "家长课堂", -190, 436, 104, User.ShowParentClassView));
        Node.Add(reportButton = Way("reportButton", "💌", "反馈", 0, 436, 104, ShowBuilding));
        Node.Add(preferenceButton = Way("preferenceButton", "🎨", "偏好", 190, 436, 104, ShowBuilding));

        Node.Add(settingButton = Way("settingButton", "⚙️", "设置", -790, 170, 128, User.ShowParentSettingView));
        Node.Add(parentModeButton = Way("parentModeButton", "🧸", "儿童模式", -790, -20, 128, () => ChangeUserMode(UserMode.child)));
        Node.Add(studentModeButton = Way("studentModeButton", "🔒", "家长模式", -790, -20, 128, AskParent));
        Node.Add(excerciseButton = Way("excerciseButton", "💡", "教程", -790, -210, 128, ShowTutorialWindow));

        Node.Add(Group("places", 0, -424, 1300, 140, new Row { Spacing = new(88, 0) },
            Way("listenButton", "🎧", "听力", 0, 0, 132, User.OnClickedListenButton),
            Way("talkingButton", "🎤", "口语", 0, 0, 132, User.OnClickedTalkingButton),
            Way("videoButton", "🎬", "视频", 0, 0, 132, User.OnClickedVideoLessonButton),
            Way("growCenterButton", "🌱", "成长", 0, 0, 132, User.OnClickedGrowthButton),
            pointmallButton = Way("pointmallButton", "🎁", "积分", 0, 0, 132, OnPointmallButton_Clicked)));

        Node.Add(Tooltip.Build(studyStartTooltip, "studyStartTooltip", "点这里，开始第一课！"));
        Node.Add(Tooltip.Build(studyContinueTooltip, "studyContinueTooltip", ""));
        studyContinueTooltip.description.LineHeight = .8f;
        Node.Add(Tooltip.Build(preferenceTooltip, "preferenceTooltip", "选喜欢的样子"));
        Node.Add(Tooltip.Build(parentClassTooltip, "parentClassTooltip", "陪孩子学英语"));
        Node.Add(ParentAuthView.Build(parentAuthView));
        Node.Add(TutorialVideoView.Build(videoView));
        videoView.OnTutorialFinished += OnTutorailVideoFinished;
        parentAuthView.OnAuthenticationFinished += OnParentAuthenticationFinished;
    }

    static Tooltip BelowCaption() => new() { origin = Tooltip.Origin.Bottom, offset = new(0, -38) };

    // A round button with its name below.
    static Node Way(string name, Sprite picture, string caption, float x, float y, float size, Action clicked)
    {
        var button = PicButton(name, picture, x, y, size, clicked);
        button.Add(Text(caption, 32, 0, -size / 2 - 26, 200, 44));
        return button;
    }

    static void ShowBuilding() => UIManager.Instance.ShowToast(MESSAGES.Building);

    public override void Initialize()
    {
        if (seen == Data.lData && before is not null) Data.lData = before;
        seen = null;
        LoadUI();
        // The lesson that the child comes from may have changed a camp's badge.
        Data.LoadLearnData((_, _) =>
        {
            if (!Destroyed) ShowCamps();
        });
        Run(OfferTutorial());
    }

    void LoadUI()
    {
        StopSteps();
        HideTooltips();
        avatarUI.LoadUI(User.GetAvatarProfile());
        var isParent = User.GetCurrentUser().profile.login_mode == (int)UserMode.parent;
        foreach (var button in new[] { preferenceButton, excerciseButton, pointmallButton, parentModeButton, settingButton, parentClassButton, reportButton }) button.Active = isParent;
        studentModeButton.Active = !isParent;
        if (Settings.Text("CompleteTutorial") == "OK") excerciseButton.Hide();
        ShowCamps();
        Run(Hint(preferenceTooltip, preferenceButton));
        Run(Hint(parentClassTooltip, parentClassButton));
        LoadStart();
    }

    void ShowCamps()
    {
        var levels = User.GetLevelStatus();
        for (var i = 0; i < campItems.Length; i++) campItems[i].SetData(levels.Find(l => l.Id == i + 1) ?? new());
    }

    // Only a place that the service really knows becomes the child's: after a failure the old one must stay.
    void LoadStart()
    {
        if (User.GetCurrentLearnData() is { level_id: >= 1, cur_lesson_id: >= 1, cur_part_id: >= 1 } known) ShowStart(known);
        else User.GetLastLearnData((level, lesson, part) =>
        {
            if (level >= 1) Data.lData = new() { level_id = level, cur_lesson_id = lesson, cur_part_id = part };
            if (!Destroyed && Node.Shown) ShowStart(level >= 1 ? Data.lData : null);
        });
    }

    void ShowStart(LearnData? last)
    {
        startButton["text"].Get<Label>()!.Text = last is null ? MESSAGES.startStudy : MESSAGES.continueStudy;
        if (last is not null) studyContinueTooltip.description.Text = string.Format(MESSAGES.currentStudyMsgFormat, last.level_id, $"{last.cur_lesson_id:00}", last.cur_part_id);
        Run(PointAtStart(last is null ? studyStartTooltip : studyContinueTooltip));
    }

    Steps PointAtStart(Tooltip tooltip)
    {
        yield return 1f;
        UIManager.Instance.ShowToolTip(tooltip, startButton);
    }

    // Comes and goes, five seconds each.
    static Steps Hint(Tooltip tooltip, Node button)
    {
        while (button.Active)
        {
            yield return 5f;
            UIManager.Instance.ShowToolTip(tooltip, button);
            yield return 5f;
            UIManager.Instance.HideToolTip(tooltip);
        }
    }

    void HideTooltips()
    {
        foreach (var tooltip in new[] { studyStartTooltip, studyContinueTooltip, preferenceTooltip, parentClassTooltip }) UIManager.Instance.HideToolTip(tooltip);
    }

    /// <summary>Every camp can be chosen.</summary>
    public void SelectPaidCamp(int nCamp)
    {
        before = User.GetCurrentLearnData();
        User.SelectCampLevel(nCamp);
        seen = User.GetCurrentLearnData();
        NextScreen("select_lesson");
    }

    static void OnPointmallButton_Clicked()
    {
        if (ISharing.Current.IsAvailable) User.OnOpenWechatMiniApp();
        else UIManager.Instance.ShowToast(MESSAGES.WechatAlert);
    }

    // A child can't leave its mode alone.

    void AskParent()
    {
        parentAuthView.SetMode(UserMode.parent);
        parentAuthView.Node.Show();
    }

    void OnParentAuthenticationFinished(bool isPassed, UserMode mode)
    {
        if (isPassed) ChangeUserMode(mode);
    }

    void ChangeUserMode(UserMode mode) => User.ChangeUserMode(mode, success =>
    {
        if (success && !Destroyed && Node.Shown) LoadUI();
    });

    // The tutorial is offered once by itself; its button stays until somebody has watched it to the end.

    public static bool ShouldShowTutorial(UserData? user) =>
        user is { isNewUser: true } && Settings.Text("CompleteTutorial") != "OK" && Settings.Text("SeeTutorial") != "YES";

    Steps OfferTutorial()
    {
        yield return .1f;
        if (ShouldShowTutorial(User.GetCurrentUser())) ShowTutorialWindow();
    }

    void ShowTutorialWindow() => User.ShowTutorialVideoAlert(wanted =>
    {
        Settings.Set("SeeTutorial", "YES");
        if (wanted && !Destroyed) videoView.Node.Show();
    });

    void OnTutorailVideoFinished(bool bFullWatch)
    {
        if (!bFullWatch) return;
        Settings.Set("CompleteTutorial", "OK");
        excerciseButton.Hide();
    }
}
