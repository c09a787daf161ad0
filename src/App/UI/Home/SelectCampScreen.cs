/*
 * Runs the home screen, from which the child goes on learning, picks a camp or opens one of the
 * other places. OnCreated builds all buttons and pop-ups once; OnShown then puts back the child's
 * place if a camp was only looked at, and calls LoadUI, which fits the buttons to the parent or
 * child mode. LoadStart finds out where the child stands and words the start button and its hint
 * accordingly. Answers from the service may come late, so the callbacks check that the screen
 * still exists before they draw.
 */
using Kestova.Model;
using static Kestova.Engine.Make;

namespace Kestova.App;

/// <summary>Home: the child, its twelve camps, one large button to go on learning, and the ways to everything else.</summary>
public sealed partial class SelectCampScreen : IScreen
{
    readonly AvatarUI avatarUI = new();
    readonly CampSelectionCellItem[] campItems = [.. Enumerable.Range(0, 12).Select(_ => new CampSelectionCellItem())];
    readonly PreferenceView preferenceView = new();
    readonly ReportView reportView = new();
    readonly ParentAuthView parentAuthView = new();
    Node startButton = null!, preferenceButton = null!, excerciseButton = null!, pointmallButton = null!, parentModeButton = null!, studentModeButton = null!;
    Node settingButton = null!, reportButton = null!, parentClassButton = null!;

    // The camp that was only looked at, and where the child had stood before.
    LearnData? seen, before;

    protected override void OnCreated()
    {
        Node.Add(avatarUI.Wide("avatarUI", -652, 412));
        Node.Add(startButton = TextButton("startButton", MESSAGES.startStudy, 664, 416, 466, 128, Color.Orange, OnStartButton_Clicked, "🚀"));
        Node.Add(CampSelectionCellItem.Grid(campItems, 140, -32, SelectPaidCamp));

        Node.Add(parentClassButton = Way("parentClassButton", "🎓", "家长课堂", -190, 436, 104, OnParentClassButton_Clicked));
        Node.Add(reportButton = Way("reportButton", "💌", "反馈", 0, 436, 104, OnReportButton_Clicked));
        Node.Add(preferenceButton = Way("preferenceButton", "🎨", "学习偏好", 190, 436, 104, OnPreferenceButton_Clicked));

        Node.Add(settingButton = Way("settingButton", "⚙️", "设置", -790, 170, 128, OnSettingButton_Clicked));
        // Shares its place with studentModeButton; LoadUI activates just one of the two.
        Node.Add(parentModeButton = Way("parentModeButton", "🧸", "儿童模式", -790, -20, 128, OnParentModeButton_Clicked));
        Node.Add(studentModeButton = Way("studentModeButton", "🔒", "家长模式", -790, -20, 128, OnStudentModeButton_Clicked));
        Node.Add(excerciseButton = Way("excerciseButton", "💡", "教程", -790, -210, 128, OnExperienceButton_Clicked));

        Node.Add(Group("places", 0, -414, 1300, 140, new Row { Spacing = new(88, 0) },
            Way("listenButton", "🎧", "听力", 0, 0, 132, OnListenButton_Clicked),
            Way("talkingButton", "🎤", "口语", 0, 0, 132, OnTalkingButton_Clicked),
            Way("videoButton", "🎬", "视频", 0, 0, 132, OnVideoButton_Clicked),
            Way("growCenterButton", "🌱", "成长", 0, 0, 132, OnGrowCentreButton_Clicked),
            pointmallButton = Way("pointmallButton", "🎁", "积分", 0, 0, 132, OnPointmallButton_Clicked)));

        AddTooltips();
        Node.Add(avatarUI.BuildChange());
        Node.Add(reportView.Build());
        Node.Add(preferenceView.Build());
        Node.Add(parentAuthView.Build());
        parentAuthView.OnAuthenticationFinished += OnParentAuthenticationFinished;
        AddTutorial();
    }

    // A round button with its name below.
    static Node Way(string name, Sprite picture, string caption, float x, float y, float size, Action clicked)
    {
        // The caption hangs 26 below the button's edge: for a size of 104 its centre is at -78.
        var button = PicButton(name, picture, x, y, size, clicked);
        button.Add(Text(caption, 32, 0, -size / 2 - 26, 200, 44));
        return button;
    }

    protected override void OnShown()
    {
        base.OnShown();
        // If the current data is still what SelectPaidCamp left, no other place was taken up, and
        // the former one returns. Somebody at camp 2 who looks into camp 5 and comes straight back
        // is at camp 2 again. This has to precede LoadUI, which words the start button by the
        // child's place.
        if (seen == Data.lData && before is not null) Data.lData = before;
        seen = null;
        LoadUI();
        // The lesson that the child comes from may have changed a camp's badge.
        Data.LoadLearnData((_, _) =>
        {
            // Runs after a failure too, as the answer's arguments are ignored; the cards then show
            // the levels that User has.
            if (!Destroyed) ShowCamps();
        });
        // Has to come after LoadUI, whose HideTooltips would stop this step as well.
        Later(.1f, ShowTutorialWindowIfNeeded);
    }

    protected override void OnHidden() => HideTooltips();

    // Leaving the screen cancels it.
    void Later(float seconds, Action act)
    {
        Run(Wait());

        Steps Wait()
        {
            yield return seconds;
            act();
        }
    }

    void LoadUI()
    {
        // LoadUI also runs after a change of mode. Without this the old hints would go on beside
        // the new ones.
        HideTooltips();
        avatarUI.LoadUI(User.GetAvatarProfile());
        var isParent = User.GetCurrentUser().profile.login_mode == (int)UserMode.parent;
        foreach (var button in new[] { preferenceButton, excerciseButton, parentModeButton, settingButton, parentClassButton, reportButton }) button.Active = isParent;
        pointmallButton.Zoom = isParent ? 1 : 0;
        // The others stand in the middle without it.
        pointmallButton.Active = isParent;
        studentModeButton.Active = !isParent;
        ShowCamps();
        // Must follow the loop above, which turns this button on for parents whether or not the
        // film was watched.
        if (IsTutorialComplete) excerciseButton.Hide();
        // Started in both modes; for a child the buttons are inactive, and the hints end at their
        // first step.
        Later(5, ShowPreferenceTooltip);
        Later(5, ShowParentClassTooltip);
        LoadStart();
    }

    void ShowCamps()
    {
        // Camps count from 1, the cards from 0. A camp without a status keeps what its card showed
        // before.
        var levels = User.GetLevelStatus();
        for (var i = 0; i < campItems.Length; i++)
            if (levels.Find(l => l.Id == i + 1) is { } status) campItems[i].SetData(status);
    }

    // Only a place that the service really knows becomes the child's: after a failure the old one must stay.
    void LoadStart()
    {
        // All three numbers must be at least 1. With camp 3 but lesson 0, for example, the last
        // place is asked for instead.
        if (User.GetCurrentLearnData() is { level_id: >= 1, cur_lesson_id: >= 1, cur_part_id: >= 1 } known) ShowStart(known);
        else User.GetLastLearnData((level, lesson, part) =>
        {
            // Kept even if the screen has gone meanwhile; only the drawing below depends on its
            // being shown. A level under 1 leaves lData alone and gives the wording for a first
            // start.
            if (level >= 1) Data.lData = new() { level_id = level, cur_lesson_id = lesson, cur_part_id = part };
            if (!Destroyed && Node.Shown) ShowStart(level >= 1 ? Data.lData : null);
        });
    }

    void ShowStart(LearnData? last)
    {
        startButton["text"].Get<Label>()!.Text = last is null ? MESSAGES.startStudy : MESSAGES.continueStudy;
        // The lesson gets two digits, so 7 reads 07.
        if (last is not null) studyContinueTooltip.description.Text = string.Format(MESSAGES.currentStudyMsgFormat, last.level_id, $"{last.cur_lesson_id:00}", last.cur_part_id);
        // Both hints point at the same button, so only the fitting one is scheduled.
        Later(1, last is null ? ShowStartTooltip : ShowContinueTooltip);
    }

    /// <summary>Every camp can be chosen.</summary>
    public void SelectPaidCamp(int nCamp)
    {
        // The order matters: before is read ahead of the change and seen after it, so that OnShown
        // can tell a mere look from a real choice.
        before = User.GetCurrentLearnData();
        User.SelectCampLevel(nCamp);
        seen = User.GetCurrentLearnData();
        NextScreen("select_lesson");
    }

    static void OnStartButton_Clicked() => User.OnContinueListenCamp();
    void OnPreferenceButton_Clicked() => preferenceView.Node.Show();
    static void OnGrowCentreButton_Clicked() => User.OnClickedGrowthButton();
    static void OnListenButton_Clicked() => User.OnClickedListenButton();
    static void OnTalkingButton_Clicked() => User.OnClickedTalkingButton();
    static void OnVideoButton_Clicked() => User.OnClickedVideoLessonButton();
    static void OnParentClassButton_Clicked() => User.ShowParentClassView();
    static void OnSettingButton_Clicked() => User.ShowParentSettingView();
    void OnReportButton_Clicked() => reportView.Node.Show();
    static void OnPointmallButton_Clicked() => User.OnOpenWechatMiniApp();

    // A child can't leave its mode alone.

    void OnParentModeButton_Clicked() => ChangeUserMode(UserMode.child);

    void OnStudentModeButton_Clicked()
    {
        // The wanted mode goes in first, since the view hands it back when somebody passes.
        parentAuthView.SetMode(UserMode.parent);
        parentAuthView.Node.Show();
    }

    void OnParentAuthenticationFinished(bool isPassed, UserMode mode)
    {
        // A wrong answer doesn't arrive here; the view stays open and asks again.
        if (isPassed) ChangeUserMode(mode);
    }

    void ChangeUserMode(UserMode mode) => User.ChangeUserMode(mode, success =>
    {
        // After a failure the buttons stay as they were, and a hidden screen needs nothing, since
        // OnShown loads it anew.
        if (success && !Destroyed && Node.Shown) LoadUI();
    });
}
