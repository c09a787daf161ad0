/*
 * Lays out one card with a garden and eight figures, and for a parent also a list of results and a
 * share button. OnCreated builds the nodes and asks once for the learning history; Initialize
 * sizes them for the present user and asks for fresh growth data. The figures follow by
 * themselves: OnFrame compares the user's growth data with known, what was last shown, and calls
 * LoadUI1 when they differ. The history takes its own way through LoadUI2 to the list and the
 * garden.
 */
using Kestova.Model;
using static Kestova.Engine.Make;

namespace Kestova.App;

/// <summary>What the child has achieved: a garden for the child, figures and results for its parents.</summary>
public sealed class GrowthMainScreen : IScreen
{
    /// <summary>The colours of the words, and of the name and the figures.</summary>
    public string color1 = "F9A629", color2 = "A95129";

    readonly Garden garden = new();
    readonly Picture face = new();
    readonly Label nameLabel = new("", 54) { Wrap = false, MinSize = 30, Align = Align.Left };
    readonly Label totalDaysLabel = new(), totalOnlineHourLabel = new(), weekHoursLabel = new(), todayHoursLabel = new();
    readonly Label totalPointLabel = new(), currentPointLabel = new(), totalShareLabel = new(), continueShareLabel = new();
    readonly LongList<LearnHistory> history = new(126, () => new LearnHistoryCellItem());
    /// <summary>
    /// Stays empty until the service has answered, so the garden may first be planted without
    /// results.
    /// </summary>
    List<LearnHistory> _learnHistory = [];
    Node card = null!, figures = null!, ReportObj = null!, ShareObj = null!;
    GrowthData? known;

    public static Node Build() => Scenery.Behind(ScreenManager.Scene(new GrowthMainScreen { id = "main" }, new PointHistoryScreen { id = "point_history" }));

    /// <summary>
    /// Made anew at each use, so it takes the colours as they are then.
    /// </summary>
    GrowthText Figures => new(color1, color2);

    protected override void OnCreated()
    {
        Node.Add(Ui.BackButton(BackButtonClicked, "backButton"));
        Node.Add(Pill("name", -490, 440, 560, 124, Color.White,
            Ui.Rounded("face", face, 20, new(-212, 0), 92),
            new Node("nameLabel") { Position = new(50, 0), Size = new(390, 100), With = { nameLabel } }));
        ShareObj = Node.Add(TextButton("shareButton", MESSAGES.todayAlreadyShared, 690, 440, 440, 124, Color.Orange, ShareButtonClicked, "📸"));
        // Card, figures and garden get their real places and sizes in Initialize, as these depend
        // on who is looking.
        card = Node.Add(Panel("achieved", 0, 0, 0, 840, Color.White,
            garden.Build("garden"),
            figures = Group("figures", 0, 0, 0, 0, new Grid { Cell = new(202, 170), Spacing = new(14, 18) },
                Figure(totalDaysLabel, "totalDaysLabel", "学习天数"),
                Figure(totalOnlineHourLabel, "totalOnlineHourLabel", "一共学了"),
                Figure(weekHoursLabel, "weekHoursLabel", "这周学了"),
                Figure(todayHoursLabel, "todayHoursLabel", "今天学了"),
                Figure(totalPointLabel, "totalPointLabel", "累计积分"),
                Figure(currentPointLabel, "currentPointLabel", "现有积分"),
                Figure(totalShareLabel, "totalShareLabel", "打卡天数"),
                Figure(continueShareLabel, "continueShareLabel", "连续打卡"))));
        ReportObj = Node.Add(Panel("report", 475, -85, 890, 840, Color.White,
            Text("最近的成绩", 48, -210, 350, 400, align: Align.Left),
            TextButton("pointButton", "积分记录", 265, 350, 300, 96, Color.Yellow.Darker(.06f), PointHistoryButtonClicked, "🎁"),
            history.Build("history", 0, -60, 830, 690, "📝", "完成一课的小测验，成绩就会出现在这里")));
        User.GetLearnHistory(0, (success, answer) =>
        {
            // The answer may come after the screen is gone. On failure the list and the garden
            // stay as they are.
            if (Destroyed || !success) return;
            _learnHistory = answer.info.NewestFirst(h => h.scoreDate);
            LoadUI2(_learnHistory);
        });
    }

    /// <summary>
    /// The grid sets the place, hence 0, 0; the width equals that of a grid cell.
    /// </summary>
    static Node Figure(Label label, string name, string caption) => GrowthText.Place(label, name, caption, 0, 0, 202);

    public override void Initialize()
    {
        var isParent = User.GetCurrentUser().profile.login_mode == (int)UserMode.parent;
        (ReportObj.Active, ShareObj.Active) = (isParent, isParent);
        // A child has the whole width for its garden.
        var width = isParent ? 890 : 1840;
        // A parent's 860 wide group holds four cells of 202 with gaps of 14 (850), so eight
        // figures take two rows. A child's is 1810 wide and holds them in one (1714). Each row
        // takes 188 from the garden's height: 424 is left for a parent, 612 for a child.
        var rows = isParent ? 2 : 1;
        (card.Position, card.Size) = (new(isParent ? -475 : 0, -85), new(width, 840));
        (figures.Position, figures.Size) = (new(0, -395 + rows * 94), new(width - 30, rows * 188 - 18));
        (garden.Node.Position, garden.Node.Size) = (new(0, rows * 94), new(width - 40, 800 - rows * 188));
        // Has to follow the sizing, because Garden reckons its pictures from its node's width and
        // height.
        garden.Plant(_learnHistory);
        AvatarUI.LoadPicture(User.GetAvatarProfile(), sprite => face.Sprite = sprite);
        LoadUI1();
        // Needs no callback: OnFrame notices the new data.
        User.LoadGrowthData(null);
    }

    // A check-in made on the page above changes the figures, too.
    protected override void OnFrame()
    {
        // A change made inside the same object would go unnoticed; the data has to be replaced.
        if (known != User.GetGrowthData()) LoadUI1();
    }

    void LoadUI1()
    {
        var growth = known = User.GetGrowthData();
        nameLabel.Text = Figures.Dear(User.GetCurrentUser().profile.name);
        totalDaysLabel.Text = Figures.Days(growth.total_learn_days);
        totalOnlineHourLabel.Text = Figures.Time(growth.total_learn_minutes);
        weekHoursLabel.Text = Figures.Time(growth.week_learn_minutes);
        todayHoursLabel.Text = Figures.Time(growth.today_learn_minutes);
        totalPointLabel.Text = Figures.Points(growth.total_points);
        currentPointLabel.Text = Figures.Points(growth.current_points);
        totalShareLabel.Text = Figures.Days(growth.total_shares);
        continueShareLabel.Text = Figures.Days(growth.continuous_shares);
        // Any count but 0 means that today's check-in is done.
        ShareObj["text"].Get<Label>()!.Text = growth.today_shared == 0 ? MESSAGES.todayShare : MESSAGES.todayAlreadyShared;
    }

    /// <summary>
    /// The parameter hides the list field, hence "this" below. The order matters to the list alone,
    /// as the garden goes by counts and sorted camps.
    /// </summary>
    void LoadUI2(List<LearnHistory> history)
    {
        this.history.Fill(history);
        garden.Plant(history);
    }

    void PointHistoryButtonClicked() => User.OnClickedPointHistoryButton();

    void ShareButtonClicked() => User.OnClickedSharePageButton();

    void BackButtonClicked() => User.LoadAppScene();
}
