using System.Globalization;
using static Kestova.Engine.Make;

namespace Kestova.App;

/// <summary>Where parents settle everything that is not for the child: learning, the children, points and the password.</summary>
public sealed class ParentModeScreen : IScreen
{
    readonly AvatarUI mainAccount = new();
    readonly AccountChooser accounts = new();
    readonly ChildForm child = new();
    readonly HistoryList points = new();
    readonly IOSToggle alarmToggle = new(), learn_partModeToggle = new(), bgSoundToggle = new();
    readonly List<Toggle> tabs = [];
    readonly Label levelTxt = new("", 13) { Wrap = false };
    Node changeAccountButton = null!, subAccountCreationButton = null!;

    static UserController User => UserController.Instance;

    public static Node Build()
    {
        var scene = ScreenManager.Scene(new ParentModeScreen { id = "parent_mode" }, new RemoveAccountScreen { id = "remove_account" });
        scene.Add(Scenery.Build(), 0);
        return scene;
    }

    protected override void OnCreated()
    {
        Node.Add(RoundButton("backButton", "left", -850, 424, 116, Color.Blue, User.LoadAppScene));
        Node.Add(AvatarUI.Wide(mainAccount, "mainAccount", -490, 424));
        Node.Add(Pill("level", -110, 424, 190, 110, Color.White, new Node("levelTxt") { Size = new(80, 40), Scale = new(3), With = { levelTxt } }));
        AddTab("studySetting", "学习设置", "⚙️", StudySettings());
        AddTab("childInfo", "孩子资料", "🧒", ChildForm.Build(child, 0, 40), TextButton("saveChildInfoButton", "保存", 0, -310, 480, 116, Color.Orange, SaveChildInfoButtonClicked));
        AddTab("changeAccount", "切换孩子", "👫", AccountChooser.Build(accounts, 0, 90),
            changeAccountButton = TextButton("changeAccountButton", "切换到这个孩子", 0, -260, 560, 116, Color.Orange, ChangeAcountButtonClicked),
            subAccountCreationButton = TextButton("subAccountCreationButton", "添加第二个孩子", 0, -260, 560, 116, Color.Green, User.OnClickedSubAccountCreationButton));
        AddTab("pointHistory", "积分记录", "🎁", HistoryList.Build(points, "points", 0, 0, 1180, 680, "还没有积分，快去学习吧！")).Changed.Add(LoadPoints);
        AddTab("changePassword", "修改密码", "🔑", Group("password", 0, 0, 680, 420, new ChangePasswordScreen()));
        Node.Add(TextButton("logoutButton", "退出登录", -700, -430, 420, 96, Color.SoftInk, User.OnClickedSignOutButton));
        alarmToggle.OnValueChanged += User.SetEverydayAlarmMode;
        learn_partModeToggle.OnValueChanged += User.SetListenCampLearnPartMode;
        bgSoundToggle.OnValueChanged += User.SetBackgroundSoundMode;
    }

    Toggle AddTab(string name, string label, Sprite picture, params IEnumerable<IPiece?> content)
    {
        var tab = new Toggle { Group = Node };
        var panel = Panel($"{name}Obj", 230, -90, 1340, 800, Color.White, content);
        panel.Hide();
        Node.Add(panel);
        tab.Changed.Add(on => panel.Active = on);
        Node.Add(Ui.Tab(tab, $"{name}Toggle", label, -700, 256 - 122 * tabs.Count, 420, 100, picture));
        tabs.Add(tab);
        return tab;
    }

    IEnumerable<IPiece> StudySettings() =>
    [
        Setting(alarmToggle, "alarmToggle", 270, "⏰", "每日提醒", "每天提醒孩子来学习"),
        Setting(learn_partModeToggle, "learn_partModeToggle", 110, "🪜", "按顺序学习", "学完一节，再打开下一节"),
        Setting(bgSoundToggle, "bgSoundToggle", -50, "🎵", "背景音乐", "学习时播放轻柔的音乐"),
        Ui.TextLink("tosTermButton", "用户协议", -480, -250, 200, () => TermPage.Open("tos")),
        Ui.TextLink("upaTermButton", "隐私协议", -260, -250, 200, () => TermPage.Open("upa")),
        Ui.TextLink("removeAccountButton", "注销账号", -40, -250, 200, () => NextScreen("remove_account")),
        Text($"版本 {DataManager.Instance.appVersion}", 32, 450, -250, 260, color: Color.SoftInk),
    ];

    static Node Setting(IOSToggle toggle, string name, float y, Sprite picture, string title, string words) =>
        Pill("setting", 0, y, 1180, 136, Color.Mist,
            Pic(picture, -510, 0, 84),
            Text(title, 44, -40, 24, 800, 60, align: Align.Left),
            Text(words, 30, -40, -30, 800, 44, Color.SoftInk, Align.Left),
            Ui.Switch(toggle, name, 480, 0));

    public override void Initialize()
    {
        var profile = User.GetCurrentUser().profile;
        var settings = User.GetCurrentSettingData();
        mainAccount.LoadUI(profile.GetAvatarProfile());
        levelTxt.Text = $"<size=20>{profile.selected_level}</size><size=10>级</size>";
        var isBorn = DateTime.TryParseExact(profile.birthday, "yyyy-MM-dd", CultureInfo.InvariantCulture, DateTimeStyles.None, out var birthday);
        child.Fill(profile.name, profile.gender, isBorn ? birthday : null);
        accounts.LoadUI();
        changeAccountButton.Active = User.GetAccountList().Count > 1;
        subAccountCreationButton.Active = !changeAccountButton.Active;
        alarmToggle.SetStateWithoutNotify(settings.GetEverydayAlarm());
        learn_partModeToggle.SetStateWithoutNotify(settings.GetLearnPartMode());
        bgSoundToggle.SetStateWithoutNotify(settings.GetBackgroundSoundMode());
        tabs[0].IsOn = true;
    }

    void ChangeAcountButtonClicked()
    {
        User.SelectAccountWithIndex(accounts.Chosen == 0 ? 0 : 1);
        // Should the sign-in fail, the forms must not write the other child's data over this one's.
        Initialize();
        User.UserIDLogin();
    }

    void SaveChildInfoButtonClicked()
    {
        if (!child.HasName()) return;
        User.OnChangeChildInfo(child.Name, child.Gender, child.Year, child.Month, saved =>
        {
            if (!saved || Destroyed) return;
            mainAccount.LoadUI(User.GetAvatarProfile());
            UIManager.Instance.ShowToast("保存好了！");
        });
    }

    void LoadPoints(bool isOn)
    {
        if (!isOn) return;
        User.GetPointHistory(list =>
        {
            if (!Destroyed) points.Fill((list ?? []).Select(p => (p.comment, p.date, p.point > 0 ? $"+{p.point}" : $"{p.point}")));
        });
    }
}
