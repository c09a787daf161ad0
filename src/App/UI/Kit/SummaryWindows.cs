using Kestova.Model;
using static Kestova.Engine.Make;

namespace Kestova.App;

/// <summary>Says goodbye after learning, with all that the child has done so far.</summary>
public sealed class ListenCampExitLearnAlertWindow : AlertWindow
{
    readonly Label nameLabel = new("", 54), totalDaysLabel = new(), totalHoursLabel = new(), weekHoursLabel = new(), todayHoursLabel = new();
    readonly Tooltip tooltip = new() { origin = Tooltip.Origin.Top };

    protected override Vector2 Size => new(1080, 680);

    protected override IEnumerable<IPiece> Content() =>
    [
        Pic("🌟", 0, 330, 190),
        Group("nameLabel", 0, 180, 900, 80, nameLabel),
        GrowthText.Place(totalDaysLabel, "totalDaysLabel", "学习天数", -378, 20),
        GrowthText.Place(totalHoursLabel, "totalHoursLabel", "一共学了", -126, 20),
        GrowthText.Place(weekHoursLabel, "weekHoursLabel", "这周学了", 126, 20),
        GrowthText.Place(todayHoursLabel, "todayHoursLabel", "今天学了", 378, 20),
    ];

    protected override void OnCreated()
    {
        // Whoever only looked taps beside the window, and the lesson goes on.
        var beside = Node.Add(new Node("beside") { Size = new(2 * World.Width, 2 * World.Height), With = { new Shape { Color = Color.Clear }, new Button() } });
        beside.Get<Button>()!.Clicked.Add(Back);
        base.OnCreated();
        Node["card"].Add(Tooltip.Build(tooltip, "tooltip", "打卡得积分！"));
    }

    protected override void OnStart()
    {
        nameLabel.Text = GrowthText.Dear(UserController.Instance.GetCurrentUser().profile.name);
        Fill(UserController.Instance.GetGrowthData());
        UserController.Instance.LoadGrowthData((_, _) =>
        {
            if (!Destroyed) Fill(UserController.Instance.GetGrowthData());
        });
    }

    void Fill(GrowthData growth)
    {
        totalDaysLabel.Text = GrowthText.Days(growth.total_learn_days);
        totalHoursLabel.Text = GrowthText.Time(growth.total_learn_minutes);
        weekHoursLabel.Text = GrowthText.Time(growth.week_learn_minutes);
        todayHoursLabel.Text = GrowthText.Time(growth.today_learn_minutes);
        var isShared = growth.today_shared != 0;
        button2!.Node.Below<Label>()!.Text = isShared ? MESSAGES.todayAlreadyShared : MESSAGES.todayShare;
        if (isShared) UIManager.Instance.HideToolTip(tooltip);
        else UIManager.Instance.ShowToolTip(tooltip, button2.Node);
    }
}

/// <summary>Shows how a camp test went.</summary>
public sealed class ListenCampCompleteTestAlertWindow : AlertWindow
{
    readonly Label nameLabel = new("", 50), scoreLabel = new(), timeLabel = new(), correctLabel = new(), wrongLabel = new();
    readonly Tooltip tooltip = new() { origin = Tooltip.Origin.Right };

    protected override Vector2 Size => new(1080, 780);

    protected override IEnumerable<IPiece> Content() =>
    [
        Pic("🏆", 0, 350, 260),
        Group("nameLabel", 0, 180, 900, 70, nameLabel),
        new Node("scoreLabel") { Position = new(0, 92), Size = new(150, 18), Zoom = 6, With = { scoreLabel } },
        GrowthText.Place(timeLabel, "timeLabel", "用时", -290, -70, 270),
        GrowthText.Place(correctLabel, "correctLabel", "答对了", 0, -70, 270),
        GrowthText.Place(wrongLabel, "wrongLabel", "再想想", 290, -70, 270),
        Tooltip.Build(tooltip, "tooltip", "测试记录里\n可以再做一次"),
    ];

    protected override void OnStart() => UIManager.Instance.ShowToolTip(tooltip, Node["card"]["wrongLabel"]);

    internal override void Fill<T>(T data)
    {
        if (data is not TestData test) return;
        nameLabel.Text = GrowthText.Dear(UserController.Instance.GetCurrentUser().profile.name);
        (scoreLabel.FontSize, scoreLabel.Text) = (9, GrowthText.Score(test.metaData.score_count));
        correctLabel.Text = GrowthText.Count(test.metaData.score_count);
        wrongLabel.Text = GrowthText.Count(test.metaData.error_count);
        timeLabel.Text = GrowthText.Minutes(test.Minutes);
    }
}
