/*
 * Checks the growth scene: lesson results, learning figures, the child's garden and the list of
 * points. Open signs in, sets the mode and lets a test prepare its answers before the scene asks
 * for them. Answer puts a typed response into stage.Gate under the request's name, and Rows and
 * Texts turn what is shown back into plain strings to compare.
 */
using Kestova.App;
using Kestova.Model;
using static Kestova.Tests.App.AppStage;

namespace Kestova.Tests.App.UI;

/// <summary>What a child has achieved, as parents and children see it.</summary>
public class GrowthTests
{
    /// <summary>
    /// The before step runs after signing in and ahead of the tap on growth. Answers prepared later
    /// would miss the scene's first requests.
    /// </summary>
    static AppStage Open(UserMode mode, Action<AppStage>? before = null)
    {
        var stage = new AppStage().SignIn();
        Store.uData.profile.login_mode = (int)mode;
        before?.Invoke(stage);
        User.OnClickedGrowthButton();
        stage.Wait(() => AppScenes.Instance.Current == "Growth", "the growth scene");
        stage.Settle();
        stage.Run(.5f);
        return stage;
    }

    /// <summary>
    /// Sets errcode to 0, which marks success, and replaces an earlier answer of the same name.
    /// </summary>
    static void Answer<T>(AppStage stage, string name, T answer) where T : WResponse
    {
        answer.errcode = "0";
        stage.Gate.Spoiled[name] = _ => new(Wire.Write(answer));
    }

    static string[] Texts(Node node) => [.. node.AllBelow<Label>(hidden: false).Select(l => RichText.Plain(l.Text))];

    /// <summary>
    /// Rows are sorted by height, top first, so the result doesn't depend on the order of the child
    /// nodes.
    /// </summary>
    static string[][] Rows(AppStage stage, string list) =>
        [.. stage[list + "/content"].Children.Where(r => r.Shown).OrderByDescending(r => r.Position.Y).Select(Texts)];

    [Fact]
    public void Parents_see_results_and_figures_and_a_child_its_garden()
    {
        LearnHistory Result(int lesson, int score, string date) => new() { level_id = 3, lesson_id = lesson, score = score, comment = $"<b>{lesson}", scoreDate = date };
        void Prepare(AppStage stage)
        {
            Answer(stage, "getLearnList", new GetLearnHistoryResponse { info = [Result(1, 950, "2026-03-01 08:00:00"), Result(2, 700, "yesterday"), Result(25, 18, "2026-03-02 08:00:00")] });
            Answer(stage, "getGrowthData", new GetGrowthDataResponse { total_learn_days = 4, total_learn_minutes = 150, week_learn_minutes = 60, today_learn_minutes = 59, total_points = 250, total_shares = 2 });
        }

        using var stage = Open(UserMode.parent, Prepare);
        stage.Wait(() => User.GetGrowthData().total_learn_days == 4, "the figures");
        stage.Frame();
        // The newest result comes first, and the one dated yesterday, which is no date, comes
        // last. Lesson 25 is labelled test and the others quiz, and the tag in a comment is shown
        // as text.
        Assert.Equal(["<b>25", "2026-03-02 08:00:00", "test : 18"], Rows(stage, "history")[0]);
        Assert.Equal(["quiz : 950", "quiz : 700"], Rows(stage, "history")[1..].Select(r => r[^1]));
        // Minutes turn into hours from 60 on: 150 gives 2 hours, 60 gives 1, and 59 stays in
        // minutes. The figures that the answer left out show as 0.
        Assert.Equal(["4 天", "2 小时", "1 小时", "59 分钟", "250 分", "0 分", "2 天", "0 天"], stage["figures"].Children.Select(f => Texts(f)[0]));
        Assert.NotNull(stage.Find("shareButton"));

        using var child = Open(UserMode.child, Prepare);
        Assert.Null(child.Find("shareButton") ?? child.Find("report"));
        // Of the three results two have become flowers.
        Assert.Equal(2, child["garden"].Children.Count(n => n.Name is "🌷" or "🌻"));
    }

    [Fact]
    public void Ten_thousand_points_scroll_as_easily_as_ten()
    {
        // The points repeat as -5, 0 and 5, and each entry is a minute later than the one before.
        // The newest, 9999, divides by three and so has -5. Then come 9998 with +5 and 9997 with
        // +0.
        using var stage = Open(UserMode.parent, s => Answer(s, "getPointHistory", new GetPointHistoryResponse
        {
            info = [.. Enumerable.Range(0, 10_000).Select(i => new PointHistory { comment = $"{i}", point = (i % 3 - 1) * 5, date = new DateTime(2020, 1, 1).AddMinutes(i).ToString(Wire.TimeFormat) })],
        }));
        stage.Tap("pointButton");
        stage.Settle();
        stage.Run(1);
        Assert.Equal(("9999", "-5"), (Points()[0][0], Points()[0][2]));
        Assert.Equal(["+0", "+5"], [Points()[2][2], Points()[1][2]]);

        var list = stage["points"].Get<ScrollView>()!;
        // Position runs from 0 at the bottom, where the oldest entry is.
        list.Position = new(0, 0);
        Assert.Equal("0", Points()[^1][0]);
        list.Position = new(0, .5f);
        // In the middle only a handful of rows may be there for ten thousand entries, and their
        // numbers must run down by one without a gap.
        Assert.InRange(Points().Length, 5, 12);
        Assert.Equal(Points().Select(r => int.Parse(r[0])), Enumerable.Range(0, Points().Length).Select(i => int.Parse(Points()[0][0]) - i));

        // The list was full a moment ago. Opened again with an empty answer, it must drop the old
        // rows and show its note instead.
        Answer(stage, "getPointHistory", new GetPointHistoryResponse());
        stage.Tap("back_Button");
        stage.Run(1);
        stage.Tap("pointButton");
        stage.Settle();
        Assert.Empty(Points());
        Assert.True(stage["points/none"].Shown);

        string[][] Points() => Rows(stage, "points");
    }
}
