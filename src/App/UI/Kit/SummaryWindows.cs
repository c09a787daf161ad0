/*
 * Two windows that close a piece of work share a base, which owns the greeting label, the tooltip
 * and the two text colours. Content lays the labels out while they are still empty, and the words
 * follow later. The greeting is written in OnStart. The farewell window fills its figures when the
 * growth data has been loaded, the test window when SetData brings a TestData.
 */
using Kestova.Model;
using static Kestova.Engine.Make;

namespace Kestova.App;

/// <summary>Greets the child by its name and tells what it has done.</summary>
public abstract class SummaryWindow : AlertWindow
{
    protected readonly Label nameLabel = new("", 54);
    protected readonly Tooltip tooltip = new();

    /// <summary>The colours of the words, and of the name and the figures.</summary>
    public string color1 = "88B676", color2 = "278A0B";

    /// <summary>
    /// Made anew at each read, so a change of color1 or color2 counts for the next text written,
    /// not for those already set.
    /// </summary>
    protected GrowthText Figures => new(color1, color2);

    /// <summary>
    /// A window that overrides this must call the base, or the greeting stays empty.
    /// </summary>
    protected override void OnStart() => nameLabel.Text = Figures.Dear(UserController.Instance.GetCurrentUser().profile.name);
}

/// <summary>Says goodbye after learning, with all that the child has done so far.</summary>
public sealed class ListenCampExitLearnAlertWindow : SummaryWindow
{
    readonly Label totalDaysLabel = new(), totalHoursLabel = new(), weekHoursLabel = new(), todayHoursLabel = new();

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
        beside.Get<Button>()!.Clicked.Add(OnClose);
        base.OnCreated();
        // The tooltip needs a parent: UIManager.ShowToolTip places it in its parent's coordinates
        // and returns without showing it when there is none.
        Node["card"].Add(tooltip.Build("tooltip", "打卡得积分！"));
    }

    protected override void OnStart()
    {
        base.OnStart();
        // Blank until the data is there, since only then is it known which of the two labels fits.
        SetButton2("");
        UserController.Instance.LoadGrowthData((_, _) =>
        {
            // The answer may come after the window has gone; its labels and button must not be
            // touched then.
            if (!Destroyed) ShowGrowth(UserController.Instance.GetGrowthData());
        });
    }

    void SetButton2(string label) => button2!.Node.Below<Label>()!.Text = label;

    void ShowGrowth(GrowthData growth)
    {
        totalDaysLabel.Text = Figures.Days(growth.total_learn_days);
        totalHoursLabel.Text = Figures.Time(growth.total_learn_minutes);
        weekHoursLabel.Text = Figures.Time(growth.week_learn_minutes);
        todayHoursLabel.Text = Figures.Time(growth.today_learn_minutes);
        // Zero means not shared yet: the button offers it and the tooltip points at the button.
        // Other values count as shared, which hides the tooltip.
        var isShared = growth.today_shared != 0;
        SetButton2(isShared ? MESSAGES.todayAlreadyShared : MESSAGES.todayShare);
        if (isShared) UIManager.Instance.HideToolTip(tooltip);
        else UIManager.Instance.ShowToolTip(tooltip, button2!.Node);
    }
}

/// <summary>Shows how a camp test went.</summary>
public sealed class ListenCampCompleteTestAlertWindow : SummaryWindow
{
    /// <summary>
    /// The score is set at size 9 and its node zoomed by 6, which makes 54, the size of the
    /// greeting; its box of 150 by 18 likewise covers 900 by 108.
    /// </summary>
    readonly Label scoreLabel = new("", 9), timeLabel = new(), correctLabel = new(), wrongLabel = new();

    protected override Vector2 Size => new(1080, 780);

    protected override IEnumerable<IPiece> Content()
    {
        // Must come before Build, which takes the bubble's pivot, tip and offset from the origin.
        tooltip.origin = Tooltip.Origin.Right;
        return
        [
            Pic("🏆", 0, 350, 260),
            Group("nameLabel", 0, 180, 900, 70, nameLabel),
            new Node("scoreLabel") { Position = new(0, 92), Size = new(150, 18), Zoom = 6, With = { scoreLabel } },
            GrowthText.Place(timeLabel, "timeLabel", "用时", -290, -70, 270),
            GrowthText.Place(correctLabel, "correctLabel", "答对了", 0, -70, 270),
            GrowthText.Place(wrongLabel, "wrongLabel", "答错了", 290, -70, 270),
            tooltip.Build("tooltip", "错题可以在\n测试记录里重做"),
        ];
    }

    protected override void OnStart()
    {
        base.OnStart();
        UIManager.Instance.ShowToolTip(tooltip, Node["card"]["wrongLabel"]);
    }

    public override void SetData<T>(T data, Action? button1_clicked, Action? button2_clicked)
    {
        // Data of another type leaves the labels empty, yet the buttons below still get their
        // actions.
        if (data is TestData test)
        {
            correctLabel.Text = Figures.Count(test.metaData.score_count);
            wrongLabel.Text = Figures.Count(test.metaData.error_count);
            scoreLabel.Text = Figures.Score(test.metaData.score_count);
            timeLabel.Text = Figures.Minutes(test.Minutes);
        }
        SetData(button1_clicked, button2_clicked);
    }
}
