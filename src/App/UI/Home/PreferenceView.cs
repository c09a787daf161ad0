/*
 * Shows four learning settings on a card with two tabs, one for lessons and one for the rest.
 * Build makes the card hidden, and OnCreated ties each switch to the method of UserController that
 * stores its value, so a change takes effect at once and there is nothing to confirm. Whenever the
 * view is shown, OnShown reads the current settings into the switches.
 */
using static Kestova.Engine.Make;

namespace Kestova.App;

/// <summary>Lets parents make lessons, tests and evenings the way their child likes them.</summary>
public sealed class PreferenceView : Component
{
    readonly Toggle Toggle1 = new(), Toggle2 = new();
    readonly IOSToggle learnText = new(), learnPart = new(), testText = new(), alarm = new();
    readonly Label contentText = new("", 38) { Color = Color.SoftInk };
    Node lessons = null!, others = null!;
    /// <summary>
    /// Outlives closing, so the view opens again at the tab that was left.
    /// </summary>
    bool toggle1Selected = true;

    static UserController User => UserController.Instance;

    public Node Build()
    {
        var panel = Cover("preferenceView", Color.Ink.Fade(.55f), this, new Lessons.PopUp(),
            Ui.Card("学习偏好", 0, 0, 1160, 860,
                Pill("tabs", 0, 180, 1000, 116, Color.Mist,
                    Ui.Tab(Toggle1, "Toggle1", "上课时", -247, 0, 486, picture: "📖"),
                    Ui.Tab(Toggle2, "Toggle2", "其他时候", 247, 0, 486, picture: "🌙")),
                Group("contentText", 0, 74, 1000, 60, contentText),
                lessons = Group("lessons", 0, -130, 1000, 310,
                    Ui.Setting(learnText, "learnText", 80, 1000, "💬", "英文字幕", "听的时候，也能看到句子"),
                    Ui.Setting(learnPart, "learnPart", -80, 1000, "🪜", "按顺序学习", "学完一个环节，解锁下一个")),
                others = Group("others", 0, -130, 1000, 310,
                    Ui.Setting(testText, "testText", 80, 1000, "📝", "英文字幕", "测试时显示，关掉就只靠耳朵听"),
                    Ui.Setting(alarm, "alarm", -80, 1000, "⏰", "每日提醒", NotificationManager.About)),
                RoundButton("closeButton", "close", 510, 360, 90, Color.SoftInk, OnClose)));
        // A common group makes the tabs exclude each other, which is why one flag is enough for
        // both.
        Toggle1.Group = Toggle2.Group = panel;
        panel.Hide();
        return panel;
    }

    protected override void OnCreated()
    {
        // Turned on before the handler is added, so ShowContent doesn't run for it;
        // toggle1Selected starts as true to match.
        Toggle1.IsOn = true;
        // Listening to the first tab alone is enough: it goes off when the second is chosen, and
        // isOn is then false.
        Toggle1.Changed.Add(isOn =>
        {
            toggle1Selected = isOn;
            ShowContent();
        });
        learnText.OnValueChanged += User.SetListenCampLearnTextMode;
        learnPart.OnValueChanged += User.SetListenCampLearnPartMode;
        testText.OnValueChanged += User.SetListenCampTestTextMode;
        alarm.OnValueChanged += User.SetEverydayAlarmMode;
    }

    protected override void OnShown()
    {
        // The switches are set without notice, or merely opening the view would send each value
        // back to UserController as if somebody had changed it.
        var settings = User.GetCurrentSettingData();
        learnText.SetStateWithoutNotify(settings.GetLearnTextMode());
        learnPart.SetStateWithoutNotify(settings.GetLearnPartMode());
        testText.SetStateWithoutNotify(settings.GetTestTextMode());
        alarm.SetStateWithoutNotify(settings.GetEverydayAlarm());
        ShowContent();
    }

    void ShowContent()
    {
        (lessons.Active, others.Active) = (toggle1Selected, !toggle1Selected);
        contentText.Text = toggle1Selected ? "每天的课，孩子怎么学？" : "测试时要字幕吗？晚上要提醒吗？";
    }

    void OnClose() => Node.Hide();
}
