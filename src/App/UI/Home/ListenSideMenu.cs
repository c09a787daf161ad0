using static Kestova.Engine.Make;

namespace Kestova.App;

/// <summary>The parts of a lesson as large numbers, locked until the child gets there, and the closing quiz with its cup.</summary>
public sealed class ListenSideMenu : LearnSideMenu
{
    const float Size = 148;

    static readonly Color locked = "#BFCDDD";

    // The eight parts, then the quiz.
    readonly List<Node> buttons = [];

    /// <summary>What lies over a locked button, in the same order.</summary>
    public readonly List<Node> lockOjbs = [];

    /// <summary>Only camps with nine parts have it.</summary>
    public Node eight_PartButton = null!;

    protected override IEnumerable<IPiece> Content()
    {
        for (var part = 1; part <= 8; part++) buttons.Add(PartButton(part));
        eight_PartButton = buttons[7];
        buttons.Add(TextButton("quizButton", "小测验", 0, 46, Inner, 140, Color.Yellow, Screen.OnQuizBtnTapped, "🏆"));
        buttons[8]["text"].Get<Label>()!.Color = Color.Ink;
        foreach (var button in buttons) lockOjbs.Add(button.Add(Lock(button == buttons[8] ? new(Inner / 2 - 70, 6) : new(Size / 2 - 32, 34 - Size / 2))));
        return
        [
            Group("parts 1 to 4", 0, 400, Inner, Size, [new Row { Spacing = new(16, 0) }, .. buttons[..4]]),
            Group("parts 5 to 8", 0, 226, Inner, Size, [new Row { Spacing = new(16, 0) }, .. buttons[4..8]]),
            buttons[8],
            Setting(Screen.learn_partModeToggle, "learn_partModeToggle", "🪜", "按顺序学习", -120),
            Setting(Screen.learn_textModeToggle, "learn_textModeToggle", "🔤", "英文字幕", -244),
            Half("refreshButton", "重来", "🔁", Color.Blue, -1, Screen.OnRefreshPartBtnTapped),
            Half("exitButton", "离开", "🏠", Color.Orange, 1, Screen.OnExitBtnTapped),
        ];
    }

    Node PartButton(int part)
    {
        var button = TextButton($"part {part}", $"{part}", 0, 0, Size, Size, Color.Blue, () => Screen.OnPartBtnTapped(part));
        button.Get<Shape>()!.Radius = 40;
        button["text"].Size = new(Size, Size * .8f);
        return button;
    }

    // It has a button of its own, or taps would reach the one below.
    static Node Lock(Vector2 place)
    {
        var cover = new Node("lock") { With = { new Shape { Color = Color.Clear }, new Button(), Pic("🔒", place.X, place.Y, 66) } }.Fill();
        cover.Get<Button>()!.Clicked.Add(() => UIManager.Instance.ShowToast("学完前面的环节，这里就会解锁！"));
        cover.Hide();
        return cover;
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
        for (var i = 0; i < buttons.Count; i++)
        {
            // The quiz is the lesson's last part, the eighth or the ninth.
            var (part, colour) = i < 8 ? (i + 1, Color.Blue) : (locks.Count, Color.Yellow);
            lockOjbs[i].Active = locks[part - 1];
            buttons[i].Get<Shape>()!.Color = locks[part - 1] ? locked : part == DataManager.Instance.lData.cur_part_id ? Color.Orange : colour;
        }
    }
}
