using static Kestova.Engine.Make;

namespace Kestova.App;

/// <summary>Tells parents where to make Kestova the way their child likes it: at home, and during a lesson.</summary>
public sealed class PreferenceView : Component
{
    const string AtHome = "打开首页左边的「设置」，可以选择：\n•  学完一节，再打开下一节\n•  今天是哪个孩子来学习\n•  孩子的昵称和出生年月";
    const string InLessons = "上课时打开右上角的菜单，可以选择：\n•  要不要显示英文字幕\n•  这一课按顺序学，还是自由选\n•  把这一节重新学一遍";

    readonly Toggle Toggle1 = new(), Toggle2 = new();
    readonly Label contentText = new("", 42) { Align = Align.Left, LineHeight = 1.4f };
    bool toggle1Selected = true;

    /// <summary>Nothing tells it yet.</summary>
    public Action<bool>? OnTutorialFinished;

    public Node Build()
    {
        var panel = Cover("preferenceView", Color.Ink.Fade(.55f), this, new Lessons.PopUp(),
            Ui.Card("偏好", 0, 0, 1060, 800,
                Pill("tabs", 0, 150, 900, 116, Color.Mist,
                    Ui.Tab(Toggle1, "Toggle1", "在首页", -222, 0, 436),
                    Ui.Tab(Toggle2, "Toggle2", "上课时", 222, 0, 436)),
                Group("contentText", 0, -120, 880, 380, contentText),
                RoundButton("closeButton", "close", 460, 330, 90, Color.SoftInk, OnClose)));
        Toggle1.Group = Toggle2.Group = panel;
        panel.Hide();
        return panel;
    }

    protected override void OnCreated()
    {
        Toggle1.IsOn = true;
        Toggle1.Changed.Add(isOn =>
        {
            toggle1Selected = isOn;
            ShowContent();
        });
    }

    protected override void OnShown() => ShowContent();

    void ShowContent() => contentText.Text = toggle1Selected ? AtHome : InLessons;

    void OnClose() => Node.Hide();
}
