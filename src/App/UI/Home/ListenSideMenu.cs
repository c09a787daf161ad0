using static Kestova.Engine.Make;

namespace Kestova.App;

/// <summary>The parts of a lesson as large numbers, locked until the child gets there, and the closing quiz with its cup.</summary>
public sealed class ListenSideMenu : LearnSideMenu
{
    const float Size = 142;

    readonly List<Node> parts = [];

    /// <summary>What lies over a locked button: the eight parts, then the quiz.</summary>
    public readonly List<Node> lockOjbs = [];

    /// <summary>Only camps with nine parts have it.</summary>
    public Node eight_PartButton = null!;

    /// <summary>Do the parts open one after the other?</summary>
    public readonly IOSToggle partModeToggle = new();

    protected override IEnumerable<IPiece> Content()
    {
        for (var part = 1; part <= 8; part++) parts.Add(PartButton(part));
        eight_PartButton = parts[7];
        var quiz = TextButton("quizButton", "小测验", 0, 62, Inner, 136, Color.Yellow, () => Screen.OnQuizBtnTapped(), "🏆");
        quiz["text"].Get<Label>()!.Color = Color.Ink;
        AddLock(quiz);
        return
        [
            Group("parts 1 to 4", 0, 400, Inner, Size, [new Row { Spacing = new(24, 0) }, .. parts[..4]]),
            Group("parts 5 to 8", 0, 230, Inner, Size, [new Row { Spacing = new(24, 0) }, .. parts[4..]]),
            quiz,
            Setting(partModeToggle, "learn_partModeToggle", "🪜", "按顺序学习", -98),
            Setting(textModeToggle, "learn_textModeToggle", "💬", "显示字幕", -218),
            Half("refreshButton", "重来", "🔁", Color.Blue, -1, () => Screen.OnRefreshPartBtnTapped()),
            Half("exitButton", "离开", "🏠", Color.Orange, 1, () => Screen.OnExitBtnTapped()),
        ];
    }

    Node PartButton(int part)
    {
        var button = TextButton($"part {part}", $"{part}", 0, 0, Size, Size, Color.Blue, () => Screen.OnPartBtnTapped(part));
        button.Get<Shape>()!.Radius = 40;
        AddLock(button);
        return button;
    }

    // It has a button of its own, or taps would reach the one below.
    void AddLock(Node button)
    {
        var cover = new Node("lock") { With = { new Shape { Color = "#D3DEEB", Radius = button.Get<Shape>()!.Radius }, new Button(), Pic("🔒", 0, 0, 70) } }.Fill();
        cover.Get<Button>()!.Clicked.Add(() => UIManager.Instance.ShowToast("学完前面的，这里就会打开！"));
        cover.Hide();
        lockOjbs.Add(button.Add(cover));
    }

    public override void SetState(bool isOn)
    {
        eight_PartButton.Active = DataManager.Instance.lData.level_id > 8;
        base.SetState(isOn);
    }

    public void UpdatePartStates()
    {
        var locks = DataManager.Instance.partLockState;
        if (lockOjbs.Count == 0 || locks.Count is not (8 or 9)) return;
        for (var i = 0; i < locks.Count - 1; i++) lockOjbs[i].Active = locks[i];
        lockOjbs[^1].Active = locks[^1];
        for (var i = 0; i < parts.Count; i++) parts[i].Get<Shape>()!.Color = i + 1 == DataManager.Instance.lData.cur_part_id ? Color.Orange : Color.Blue;
    }
}
