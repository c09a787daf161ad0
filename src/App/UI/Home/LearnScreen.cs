using Kestova.Lessons;
using Kestova.Model;
using static Kestova.Engine.Make;

namespace Kestova.App;

/// <summary>The lesson player with the menu around it: the parts of a lesson, or in a camp test the tests so far.</summary>
public sealed class LearnScreen : IScreen
{
    readonly ListenSideMenu learn_sideMenu = new();
    readonly TestSideMenu test_sideMenu = new();
    readonly TestHistoryPanel testHistoryPanel = new();
    Node contentCanvas = null!, lostPanel = null!;
    Picture sideMenuButtonImage = null!;
    int checkedLesson, wantedPart;

    static UserController User => UserController.Instance;
    static DataManager Data => DataManager.Instance;
    static GameManager Player => GameManager.instance;

    static LearnData At => User.GetCurrentLearnData();

    SideMenu Menu => At.IsTest ? test_sideMenu : learn_sideMenu;

    protected override void OnCreated()
    {
        Node.Add(contentCanvas = LessonScene.Build(User, World.The<ILessonContent>() ?? throw new InvalidOperationException("nobody brings lessons")));
        lostPanel = Node.Add(Panel("lost", 0, 0, 960, 640, Color.White,
            Pic("🛰️", 0, 170, 220),
            Text("现在打不开这一课", 60, 0, -10, 860),
            Text("请检查网络，再试一次。", 40, 0, -85, 860, color: Color.SoftInk),
            TextButton("again", "再试一次", 0, -210, 440, 120, Color.Orange, () => Go(wantedPart), "🔁")));
        // The player locks the button of this name while a part is on its way.
        var menu = Node.Add(PicButton("MenuBtn", "📋", 864, 460, 112, OnSideMenuBtnTapped));
        sideMenuButtonImage = menu.Below<Picture>()!;
        Node.Add(SideMenu(learn_sideMenu, "learn_sideMenu"));
        Node.Add(SideMenu(test_sideMenu, "test_sideMenu"));
        Node.Add(testHistoryPanel.Build());
        learn_sideMenu.partModeToggle.OnValueChanged += Learn_PartModeToggle_OnValueChanged;
        learn_sideMenu.textModeToggle.OnValueChanged += User.SetListenCampLearnTextMode;
        test_sideMenu.refreshModeToggle.OnValueChanged += User.SetListenCampTestRefreshMode;
        test_sideMenu.textModeToggle.OnValueChanged += User.SetListenCampTestTextMode;
        User.SetListenCampEvents();
    }

    static Node SideMenu(SideMenu menu, string name)
    {
        var node = new Node(name) { With = { menu } }.Fill();
        node.Hide();
        return node;
    }

    protected override void OnDestroyed() => User.UnSetListenCampEvents();

    public override void Initialize()
    {
        foreach (var panel in new[] { learn_sideMenu.Node, test_sideMenu.Node, testHistoryPanel.Node, lostPanel }) panel.Hide();
        Player.ControlLessonQuizPanel(false);
        Player.ControlNextPanel(false, false, false);
        LoadData();
    }

    void LoadData()
    {
        var (at, settings) = (At, User.GetCurrentSettingData());
        Player.ShowCampLabel(at);
        ShowLooks(at.IsTest);
        // The part comes when the screen has slid in: unpacking its pictures would make that stutter.
        After(showTransition.animationDuration, () =>
        {
            if (ScreenManager.Instance.currentScreen == this) Go(At.IsTest ? 0 : At.cur_part_id);
        });
        test_sideMenu.refreshModeToggle.SetStateWithoutNotify(settings.GetTestRefreshMode());
        test_sideMenu.textModeToggle.SetStateWithoutNotify(settings.GetTestTextMode());
        learn_sideMenu.textModeToggle.SetStateWithoutNotify(settings.GetLearnTextMode());
        if (at.IsTest) return;
        CheckLockState();
        User.StartLearning();
    }

    void ShowLooks(bool isTest)
    {
        var paper = contentCanvas["Paper"].Get<Shape>()!;
        (paper.Color, paper.Bottom) = isTest ? ("#EAF9FF", "#C4E8FF") : (Color.Paper, Color.DarkPaper);
        sideMenuButtonImage.Sprite = isTest ? "📝" : "📋";
    }

    // A place that can't be saved leaves the child where it was; before the first part there is one thing to do: try again.
    void Go(int part)
    {
        wantedPart = part;
        lostPanel.Hide();
        User.SelectCampPart(part, () =>
        {
            if (!Destroyed && Player.CurrentPart is null) lostPanel.Show();
        });
    }

    /// <summary>Asks which parts of this lesson are open.</summary>
    void CheckLockState()
    {
        if (At.IsTest) return;
        checkedLesson = At.cur_lesson_id;
        ShowLocks();
        Data.GetQuizTestResult(1, (_, _) => User.LoadListenCampLessonPartMode((_, _) => ShowLocks()));
    }

    void ShowLocks()
    {
        if (Destroyed) return;
        learn_sideMenu.partModeToggle.SetStateWithoutNotify(Data.GetEffectiveListenCampLearnPartMode());
        learn_sideMenu.UpdatePartStates();
    }

    // The button and the menus.

    void OnSideMenuBtnTapped()
    {
        // The player may have gone on to the next lesson by itself.
        if (!At.IsTest && checkedLesson != At.cur_lesson_id) CheckLockState();
        Menu.Node.Show();
        learn_sideMenu.UpdatePartStates();
    }

    void CloseMenu() => Menu.SetState(false);

    public void OnPartBtnTapped(int partId)
    {
        Go(partId);
        CloseMenu();
    }

    public void OnQuizBtnTapped() => OnPartBtnTapped(Data.GetPartCounts(At.level_id));

    public void OnRefreshPartBtnTapped()
    {
        User.SelectCampRepeatPart();
        CloseMenu();
    }

    public void OnExitBtnTapped() => User.OnExitListenCamp(_ =>
    {
        if (!Destroyed && Node.Shown) Back();
    });

    public void OnTestRefreshBtnTapped()
    {
        User.OnListenRefresh();
        CloseMenu();
    }

    public void OnTestExitBtnTapped()
    {
        User.ShowExitListenCampTestAlert();
        CloseMenu();
    }

    public void OnTestHistoryTapped(TestData tData)
    {
        testHistoryPanel.SetData(tData);
        CloseMenu();
    }

    void Learn_PartModeToggle_OnValueChanged(bool isOn)
    {
        User.SetListenCampLessonPartMode(isOn);
        learn_sideMenu.UpdatePartStates();
    }
}
