/*
 * Shows the points at hand beside a list of how they came and went. OnCreated builds the two cards
 * once, with the reward for a check-in as the configuration has it then; Initialize fills in the
 * changing parts, total and list, through two separate requests that may be answered in either
 * order.
 */
using Kestova.Model;
using static Kestova.Engine.Make;

namespace Kestova.App;

/// <summary>The child's points: how many there are, where they came from, and how to earn more.</summary>
public sealed class PointHistoryScreen : IScreen
{
    readonly LongList<PointHistory> list = PointHistoryCellItem.List();
    readonly Label currentPoints = new("", 120) { Color = Color.Orange, Wrap = false };

    protected override void OnCreated()
    {
        Node.Add(Ui.BackButton(Back));
        Node.Add(Panel("purse", -560, -40, 560, 820, Color.White,
            Pic("🎁", 0, 250, 210),
            Group("currentPoints", 0, 80, 480, 150, currentPoints),
            Text("现有积分", 38, 0, -20, 480, color: Color.SoftInk),
            Hint("🏅", "通过一课的小测验", LearnData.QuizPoints, -150),
            Hint("📸", "每天打卡一次", User.GetConfigData().point_for_share, -280)));
        Node.Add(Ui.Card("积分记录", 320, -40, 1100, 960, list.Build("points", 0, -60, 1020, 790, "🌟", "还没有积分，快去学习吧！")));
    }

    static Node Hint(Sprite picture, string words, int points, float y) =>
        Pill("hint", 0, y, 470, 110, Color.Mist, Pic(picture, -180, 0, 76), Text(words, 34, -5, 0, 250, align: Align.Left), Text($"+{points}", 46, 170, 0, 120, color: Color.Green));

    public override void Initialize()
    {
        // The known total bridges the wait. The answer's own values are passed over: the total is
        // read again from the user, whether or not loading succeeded.
        currentPoints.Text = $"{User.GetGrowthData().current_points}";
        User.LoadGrowthData((_, _) =>
        {
            if (!Destroyed) currentPoints.Text = $"{User.GetGrowthData().current_points}";
        });
        User.GetPointHistory(points =>
        {
            // The child may have left before the answer comes.
            if (!Destroyed) list.Fill(points.NewestFirst(p => p.date));
        });
    }
}
