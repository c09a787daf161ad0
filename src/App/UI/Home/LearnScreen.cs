/*
 * Puts the lesson player, two side menus, the test history and a panel for failures on one screen,
 * and passes taps on to User. OnCreated builds and wires them once. Each visit and each change of
 * part goes through LoadData, which reads the child's records, sets the switches and lets
 * SelectPart start the part after a delay. learnData.IsTest decides between lesson and camp test:
 * which menu, switches and background are used, and whether locks are checked.
 */
using Kestova.Lessons;
using Kestova.Model;
using static Kestova.Engine.Make;

namespace Kestova.App;

/// <summary>The lesson player with the menu around it: the parts of a lesson, or in a camp test the tests so far.</summary>
public sealed class LearnScreen : IScreen
{
    static readonly Sprite learn_sideBtn_sprite = "📋", test_sideBtn_sprite = "📝";

    readonly ListenSideMenu learn_sideMenu = new();
    readonly TestSideMenu test_sideMenu = new();
    readonly TestHistoryPanel testHistoryPanel = new();
    Node contentCanvas = null!, lostPanel = null!;
    Backdrop bgImage = null!;
    Picture sideMenuButtonImage = null!;
    readonly Label lostReason = new("", 40) { Color = Color.SoftInk };
    /// <summary>
    /// The start of a part that is still waiting; LoadData cancels it, so that two quick choices
    /// don't start two parts.
    /// </summary>
    Delayed? coming;
    /// <summary>
    /// The lesson whose locks were last asked for, to notice that the player has moved on.
    /// </summary>
    int checkedLesson;

    // The child's own records, not copies: the player goes on in them.
    LearnData learnData = new();
    SettingData settingData = new();

    /// <summary>The switches in the menus.</summary>
    public readonly IOSToggle learn_partModeToggle = new(), learn_textModeToggle = new(), test_refreshModeToggle = new(), test_textModeToggle = new();

    static GameManager Player => GameManager.instance;

    SideMenu Menu => learnData.IsTest ? test_sideMenu : learn_sideMenu;

    protected override void OnCreated()
    {
        // Has to come first, since the paper is looked up in it and the player's buttons are wired
        // next. Without lesson content the screen can't work, so it throws.
        Node.Add(contentCanvas = LessonScene.Build(User, World.The<ILessonContent>() ?? throw new InvalidOperationException("nobody brings lessons")));
        bgImage = contentCanvas["Paper"].Get<Backdrop>()!;
        // Assigns a new list of handlers, which drops those the button had before.
        Player.prevButtonObj!.Get<Button>()!.Clicked = new() { OnPrevBtnTapped };
        Player.nextButtonObj!.Get<Button>()!.Clicked = new() { OnNextBtnTapped };
        Player.refreshButtonObj!.Get<Button>()!.Clicked = new() { OnRefreshBtnTapped };
        Player.menuButtonObj!.Get<Button>()!.Clicked = new() { OnSideMenuBtnTapped };
        sideMenuButtonImage = Player.menuButtonObj.Below<Picture>()!;
        lostPanel = Node.Add(Panel("lost", 0, 0, 960, 640, Color.White,
            Pic("🛰️", 0, 170, 220),
            Text("现在打不开这一课", 60, 0, -10, 860),
            Group("reason", 0, -90, 860, 110, lostReason),
            TextButton("again", "再试一次", 0, -210, 440, 120, Color.Orange, SelectPart, "🔁")));
        Node.Add(SideMenu(learn_sideMenu, "learn_sideMenu"));
        Node.Add(SideMenu(test_sideMenu, "test_sideMenu"));
        Node.Add(testHistoryPanel.Build());
        learn_partModeToggle.OnValueChanged += Learn_PartModeToggle_OnValueChanged;
        learn_textModeToggle.OnValueChanged += Learn_TextModeToggle_OnValueChanged;
        test_refreshModeToggle.OnValueChanged += Test_refreshModeToggle_OnValueChanged;
        test_textModeToggle.OnValueChanged += Test_textModeToggle_OnValueChanged;
        // Undone in OnDestroyed; the two must stay paired.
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
        // A menu or panel left open on the last visit would otherwise still be there.
        foreach (var panel in new[] { learn_sideMenu.Node, test_sideMenu.Node, testHistoryPanel.Node }) panel.Hide();
        LoadData();
    }

    void LoadData()
    {
        (learnData, settingData) = (User.GetCurrentLearnData(), User.GetCurrentSettingData());
        Player.ShowCampLabel(learnData);
        lostPanel.Hide();
        // The part comes when screen and menu have come to rest: unpacking its pictures would make them stutter.
        coming?.Cancel();
        coming = After(showTransition.animationDuration, () =>
        {
            // The child may have gone to another screen during the delay, and then nothing should
            // start.
            if (ScreenManager.Instance.currentScreen == this) SelectPart();
        });
        // The switches tell nothing: what was only read needs no saving, and may stand in for settings that could not be read.
        if (learnData.IsTest)
        {
            test_refreshModeToggle.SetStateWithoutNotify(settingData.GetTestRefreshMode());
            test_textModeToggle.SetStateWithoutNotify(settingData.GetTestTextMode());
            (bgImage.Place, sideMenuButtonImage.Sprite) = (Place.Meadow, test_sideBtn_sprite);
            return;
        }
        learn_partModeToggle.SetStateWithoutNotify(settingData.GetLearnPartMode());
        // The switch has just been set from the stored mode; when the answers are in, this sets it
        // again to the mode that really applies.
        CheckLockState();
        learn_textModeToggle.SetStateWithoutNotify(settingData.GetLearnTextMode());
        (bgImage.Place, sideMenuButtonImage.Sprite) = (Place.Paper, learn_sideBtn_sprite);
        User.StartLearning();
    }

    // Where a place can't be saved nothing plays, and there is one thing to do: try again.
    void SelectPart()
    {
        lostPanel.Hide();
        // A camp test has no parts to choose from and passes 0.
        User.SelectCampPart(learnData.IsTest ? 0 : learnData.cur_part_id, reason =>
        {
            // A late failure must not cover a part that is already on the stage.
            if (Destroyed || Player.CurrentPart is not null) return;
            lostReason.Text = RichText.Escape(reason);
            lostPanel.Show();
        });
    }

    /// <summary>Asks which parts of this lesson are open.</summary>
    void CheckLockState()
    {
        if (learnData.IsTest) return;
        checkedLesson = learnData.cur_lesson_id;
        // The quiz result is fetched first and the part mode after it; switch and menu are updated
        // when both have answered. Neither outcome is looked at, so after a failure they show what
        // Data holds by then. The learning data below is loaded alongside, with nobody waiting for
        // it.
        Data.GetQuizTestResult(1, (_, _) => User.LoadListenCampLessonPartMode((_, _) =>
        {
            if (Destroyed) return;
            learn_partModeToggle.SetStateWithoutNotify(Data.GetEffectiveListenCampLearnPartMode());
            learn_sideMenu.UpdatePartStates();
        }));
        Data.LoadLearnData(null);
    }

    // The player's buttons.

    public void OnPrevBtnTapped() => User.OnListenPrev();
    public void OnNextBtnTapped() => User.OnListenNext();
    public void OnRefreshBtnTapped() => User.OnListenRefresh();

    // The menus.

    public void OnSideMenuBtnTapped()
    {
        // The player may have gone on to the next lesson by itself.
        if (checkedLesson != learnData.cur_lesson_id) CheckLockState();
        Menu.Node.Show();
        learn_sideMenu.UpdatePartStates();
    }

    void CloseMenu()
    {
        // Callers need not know whether a menu is open: a part may be chosen or an exit answered
        // when it is already closed.
        if (Menu.Node.Active) Menu.SetState(false);
    }

    /// <summary>
    /// Clears the old part at once, as the new one comes after a delay. The choice goes into the
    /// child's own record before LoadData, because SelectPart reads it from there.
    /// </summary>
    public void OnPartBtnTapped(int partId)
    {
        Player.ClearStage();
        learnData.cur_part_id = partId;
        LoadData();
        CloseMenu();
    }

    /// <summary>
    /// The quiz is the last part, so the count serves as its number: of 6 parts it is part 6.
    /// </summary>
    public void OnQuizBtnTapped() => OnPartBtnTapped(Data.GetPartCounts(learnData.level_id));

    public void OnRefreshPartBtnTapped()
    {
        // After a failed start there is no part to repeat, so the start is tried again.
        if (lostPanel.Active) SelectPart();
        else User.SelectCampRepeatPart();
        CloseMenu();
    }

    public void OnExitBtnTapped() => User.OnExitListenCamp(_ =>
    {
        // The answer may come when this screen is no longer shown; Back would then leave a screen
        // that the child has chosen since.
        if (Destroyed || !Node.Shown) return;
        CloseMenu();
        Back();
    });

    public void OnTestRefreshBtnTapped()
    {
        User.OnListenRefresh();
        CloseMenu();
    }

    public void OnTestExitBtnTapped()
    {
        User.ShowExitListenCampTestAlert();
        // Closes at once, without waiting for what is answered to the alert.
        CloseMenu();
    }

    public void OnTestHistoryTapped(TestData tData)
    {
        testHistoryPanel.SetData(tData);
        CloseMenu();
    }

    void Learn_PartModeToggle_OnValueChanged(bool isOn)
    {
        // Saved first, since the menu's part states are then drawn anew under the changed mode.
        User.SetListenCampLessonPartMode(isOn);
        learn_sideMenu.UpdatePartStates();
    }

    void Learn_TextModeToggle_OnValueChanged(bool isOn) => User.SetListenCampLearnTextMode(isOn);
    void Test_refreshModeToggle_OnValueChanged(bool isOn) => User.SetListenCampTestRefreshMode(isOn);
    void Test_textModeToggle_OnValueChanged(bool isOn) => User.SetListenCampTestTextMode(isOn);
}
