/*
 * Gives parents five tabs, each of which opens one of five panels lying in the same place.
 * OnCreated builds and connects everything once, and Initialize fills it from the current user and
 * returns to the first tab. The switches for learning pass each change to User at once, while the
 * child's name, gender and birthday wait for the save button. The fields for the child come from
 * the base class, which is why Fill and the input names aren't declared here.
 */
using System.Globalization;
using Kestova.Model;
using static Kestova.Engine.Make;

namespace Kestova.App;

/// <summary>Where parents settle everything that is not for the child: learning, the children, points and the password.</summary>
public sealed class ParentModeScreen : ChildInfoScreen
{
    /// <summary>
    /// The first stands in the header, the other two in the panel for changing the child.
    /// </summary>
    readonly AvatarUI mainAccount = new(), mainAccountAvatar = new(), subAccount = new();
    readonly Toggle mainAccountToggle = new(), subAccountToggle = new();
    readonly Toggle studySettingToggle = new(), childInfoToggle = new(), changeAccountToggle = new(), pointHistoryToggle = new(), changePasswordToggle = new();
    readonly IOSToggle alarmToggle = new(), learn_partModeToggle = new(), bgSoundToggle = new();
    readonly LongList<PointHistory> points = PointHistoryCellItem.List();
    readonly Label levelTxt = new("", 13) { Wrap = false }, appVersionTxt = new("", 32) { Color = Color.SoftInk, Align = Align.Left };
    /// <summary>
    /// These nodes are set in OnCreated, so Initialize and the tab handlers can't run before it.
    /// </summary>
    Node studySettingObj = null!, childInfoObj = null!, changeAccountObj = null!, pointHistoryObj = null!, changePasswordObj = null!;
    Node subAccountObj = null!, changeAccountButton = null!, subAccountCreationButton = null!;

    /// <summary>
    /// Both screens live in one scene. NextScreen finds the second by its id, so the text here and
    /// in RemoveAccountButtonClicked must stay the same.
    /// </summary>
    public static Node Build() => Scenery.Behind(ScreenManager.Scene(new ParentModeScreen { id = "parent_mode" }, new RemoveAccountScreen { id = "remove_account" }));

    protected override void OnCreated()
    {
        Node.Add(RoundButton("backButton", "left", -850, 424, 116, Color.Blue, BackButtonClicked));
        Node.Add(mainAccount.Wide("mainAccount", -490, 424));
        Node.Add(Pill("level", -110, 424, 190, 110, Color.White, new Node("levelTxt") { Size = new(80, 40), Scale = new(3), With = { levelTxt } }));
        Node.Add(TextButton("logoutButton", "退出登录", -700, -430, 420, 96, Color.SoftInk, LogoutButtonClicked));

        AddTab(0, studySettingToggle, "studySettingToggle", "学习设置", "⚙️", StudySettingToggle);
        AddTab(1, childInfoToggle, "childInfoToggle", "孩子资料", "🧒", ChildInfoToggle);
        AddTab(2, changeAccountToggle, "changeAccountToggle", "切换孩子", "👫", ChangeAccountToggle);
        AddTab(3, pointHistoryToggle, "pointHistoryToggle", "积分记录", "🎁", PointHistoryToggle);
        AddTab(4, changePasswordToggle, "changePasswordToggle", "修改密码", "🔑", ChangePasswordToggle);

        studySettingObj = AddPanel("studySettingObj",
            Ui.Setting(alarmToggle, "alarmToggle", 270, 1180, "⏰", "每日提醒", NotificationManager.About),
            Ui.Setting(learn_partModeToggle, "learn_partModeToggle", 110, 1180, "🪜", "按顺序学习", "学完一个环节，解锁下一个"),
            Ui.Setting(bgSoundToggle, "bgSoundToggle", -50, 1180, "🎵", "背景音乐", "在首页轻声播放，上课时自动关闭"),
            Ui.TextLink("tosTermButton", "用户服务协议", -465, -250, 230, TOSButtonClicked),
            Ui.TextLink("upaTermButton", "用户隐私协议", -215, -250, 230, UPAButtonClicked),
            Ui.TextLink("removeAccountButton", "注销账户", 15, -250, 180, RemoveAccountButtonClicked),
            Text("版本", 32, 400, -250, 100, color: Color.SoftInk),
            Group("appVersionTxt", 520, -250, 140, 54, appVersionTxt));
        childInfoObj = AddPanel("childInfoObj", ChildFields(40),
            TextButton("saveChildInfoButton", "保存", 0, -310, 480, 116, Color.Orange, SaveChildInfoButtonClicked));
        changeAccountObj = AddPanel("changeAccountObj", AccountChooser.Build(90, mainAccountToggle, mainAccountAvatar, subAccountToggle, subAccount),
            changeAccountButton = TextButton("changeAccountButton", "切换到这个孩子", 0, -260, 560, 116, Color.Orange, ChangeAcountButtonClicked),
            subAccountCreationButton = TextButton("subAccountCreationButton", "添加第二个孩子", 0, -260, 560, 116, Color.Green, SubAccountCreationButtonClicked));
        pointHistoryObj = AddPanel("pointHistoryObj", points.Build("points", 0, 0, 1180, 680, "🌟", "还没有积分，快去学习吧！"));
        changePasswordObj = AddPanel("changePasswordObj", Group("password", 0, 0, 680, 420, new ChangePasswordScreen()));

        // Read after AccountChooser.Build has put the toggle to use, so that Initialize can hide
        // the second child as a whole.
        subAccountObj = subAccountToggle.Node;
        appVersionTxt.Text = Data.appVersion;
        // Connected to User here, so a change by hand is passed on. Initialize sets the same
        // switches without telling.
        alarmToggle.OnValueChanged += AlarmToggle_OnValueChanged;
        learn_partModeToggle.OnValueChanged += Learn_PartModeToggle_OnValueChanged;
        bgSoundToggle.OnValueChanged += BackgroundSoundToggle_OnValueChanged;
    }

    void AddTab(int row, Toggle toggle, string name, string label, Sprite picture, Action<Toggle> changed)
    {
        // With one shared group the five toggles act as tabs, of which one is taken at a time.
        toggle.Group = Node;
        toggle.Changed.Add(changed, toggle);
        // Steps of 122 put the rows at 256, 134, 12, -110 and -232.
        Node.Add(Ui.Tab(toggle, name, label, -700, 256 - 122 * row, 420, 100, picture));
    }

    Node AddPanel(string name, params IEnumerable<IPiece?> content)
    {
        var panel = Panel(name, 230, -90, 1340, 800, Color.White, content);
        // Panels start hidden and overlap fully, so without this they would cover one another
        // until a tab opens.
        panel.Hide();
        return Node.Add(panel);
    }

    /// <summary>
    /// Also runs after a change of child, so everything that depends on the current user belongs
    /// here rather than in OnCreated.
    /// </summary>
    public override void Initialize()
    {
        // The buttons for changing and for adding share one spot. With two children the first is
        // shown, otherwise the second, so a family that has two isn't offered another.
        subAccountObj.Active = changeAccountButton.Active = User.GetAccountList().Count == 2;
        subAccountCreationButton.Active = !changeAccountButton.Active;
        LoadMainAccountProfile();
        // Turning the tab on runs its handler, which opens the panel.
        studySettingToggle.IsOn = true;
        var profile = User.GetCurrentUser().profile;
        // A birthday that is missing or not in the day format makes the parse fail, and the form
        // then starts at today.
        var isBorn = DateTime.TryParseExact(profile.birthday, Wire.DayFormat, CultureInfo.InvariantCulture, DateTimeStyles.None, out var birthday);
        Fill(profile.name, profile.gender, isBorn ? birthday : DateTime.Today);
        // None of them tells: what was only read needs no saving.
        var settings = User.GetCurrentSettingData();
        alarmToggle.SetStateWithoutNotify(settings.GetEverydayAlarm());
        learn_partModeToggle.SetStateWithoutNotify(settings.GetLearnPartMode());
        bgSoundToggle.SetStateWithoutNotify(settings.GetBackgroundSoundMode());
        UpdateStudyInfo();
    }

    void LoadMainAccountProfile()
    {
        // The header and the chooser show the same children, so they are refreshed together, also
        // after a save.
        mainAccount.LoadUI(User.GetAvatarProfile());
        AccountChooser.LoadUI(mainAccountToggle, mainAccountAvatar, subAccountToggle, subAccount);
    }

    /// <summary>
    /// The node of this label is scaled by 3, so the sizes 20 and 10 appear as 60 and 30.
    /// </summary>
    void UpdateStudyInfo() => levelTxt.Text = $"<size=20>{User.GetCurrentUser().profile.selected_level}</size><size=10>级</size>";

    // The tabs.

    void StudySettingToggle(Toggle toggle) => Open(studySettingObj, toggle);

    void ChildInfoToggle(Toggle toggle) => Open(childInfoObj, toggle);

    void ChangeAccountToggle(Toggle toggle) => Open(changeAccountObj, toggle);

    void PointHistoryToggle(Toggle toggle)
    {
        Open(pointHistoryObj, toggle);
        // The points are asked for each time the tab is turned on, so new ones appear without
        // leaving the screen. Turning it off asks for nothing.
        if (toggle.IsOn) LoadPoints();
    }

    void ChangePasswordToggle(Toggle toggle) => Open(changePasswordObj, toggle);

    void Open(Node panel, Toggle toggle)
    {
        // The handler also runs for the tab that goes off. Only the one that goes on may choose
        // the panel, whichever of the two comes first.
        if (!toggle.IsOn) return;
        // Sets all five, so the panel that was open closes in the same step.
        foreach (var other in new[] { studySettingObj, childInfoObj, changeAccountObj, pointHistoryObj, changePasswordObj }) other.Active = other == panel;
    }

    /// <summary>Shows who of the children may learn now.</summary>
    public void ShowChildren() => changeAccountToggle.IsOn = true;

    void LoadPoints() => User.GetPointHistory(list =>
    {
        // The history may arrive after the parent has left the screen.
        if (!Destroyed) points.Fill(list.NewestFirst(p => p.date));
    });

    // Learning.

    void AlarmToggle_OnValueChanged(bool isOn) => User.SetEverydayAlarmMode(isOn);

    void Learn_PartModeToggle_OnValueChanged(bool isOn) => User.SetListenCampLearnPartMode(isOn);

    void BackgroundSoundToggle_OnValueChanged(bool isOn) => User.SetBackgroundSoundMode(isOn);

    void TOSButtonClicked() => TermPage.Open("tos");

    void UPAButtonClicked() => TermPage.Open("upa");

    // The children.

    void SaveChildInfoButtonClicked()
    {
        var name = name_InputField.Text.Trim();
        // The name is trimmed first, so one of spaces alone counts as empty and isn't saved.
        if (name == "") UIManager.Instance.ShowToast(MESSAGES.InputName);
        else User.OnChangeChildInfo(name, gender, year_Snap.GetSelectedValue(), month_Snap.GetSelectedValue(), saved =>
        {
            // Brings the saved name into the header and the chooser. After a failure both keep
            // what they showed, and the form keeps what was typed.
            if (saved && !Destroyed) LoadMainAccountProfile();
        });
    }

    void ChangeAcountButtonClicked()
    {
        // Nothing is reloaded and no sign-in starts unless the chooser answers true.
        if (!AccountChooser.Choose(mainAccountToggle, subAccountToggle)) return;
        // Should the sign-in fail, the forms must not write the other child's data over this one's.
        Initialize();
        // Comes last, when the forms already hold the data of the child that was chosen.
        User.UserIDLogin();
    }

    void SubAccountCreationButtonClicked() => User.OnClickedSubAccountCreationButton();

    // Leaving.

    void BackButtonClicked() => User.LoadAppScene();

    void LogoutButtonClicked() => User.OnClickedSignOutButton();

    void RemoveAccountButtonClicked() => NextScreen("remove_account");
}
