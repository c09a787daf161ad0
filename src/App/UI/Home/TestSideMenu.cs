/*
 * Fills the side menu of a running test with two settings, two buttons and a scrolling list of the
 * tests so far. Content lays out the fixed parts once the base class asks for them, while OnShown
 * rebuilds the list from DataManager. A tap on a row passes its TestData to the screen's
 * OnTestHistoryTapped.
 */
using Kestova.Model;
using static Kestova.Engine.Make;

namespace Kestova.App;

/// <summary>The camp's tests so far, each to be looked at and played again.</summary>
public sealed class TestSideMenu : LearnSideMenu
{
    readonly ScrollView scroll = new();
    readonly Node content_Transform = Ui.Scrolled(Inner, new Column { FitHeight = true, Spacing = new(0, 18) });

    protected override IEnumerable<IPiece> Content()
    {
        scroll.Content = content_Transform;
        return
        [
            Text("测试记录", 50, 0, 450, Inner),
            Group("history", 0, 160, Inner, 490, new Shape { Color = Color.Clear }, new Mask { Radius = 30 }, scroll, content_Transform),
            Setting(Screen.test_refreshModeToggle, "test_refreshModeToggle", "🔁", "可以重听", -160),
            Setting(Screen.test_textModeToggle, "test_textModeToggle", "🔤", "英文字幕", -280),
            Half("refreshButton", "重听", "🔁", Color.Blue, -1, Screen.OnTestRefreshBtnTapped),
            Half("exitButton", "离开", "🏠", Color.Orange, 1, Screen.OnTestExitBtnTapped),
        ];
    }

    protected override void OnShown()
    {
        base.OnShown();
        // Read anew at each showing, so that tests added in the meantime turn up.
        LoadHistory(DataManager.Instance.testData);
    }

    void LoadHistory(List<TestData> tests)
    {
        // Clears the old rows and also the note for an empty list, which is a child of the same
        // node.
        content_Transform.DestroyChildren();
        foreach (var test in tests)
        {
            var cell = new TestHistoryRecordCellItem();
            content_Transform.Add(cell.Build());
            // Build must have run by now, because it creates the labels that Show writes to.
            cell.Show(test, Screen.OnTestHistoryTapped);
        }
        if (tests.Count == 0) content_Transform.Add(Group("none", 0, 0, Inner, 420, Pic("📝", 0, 60, 180), Text("这是第一次测试，加油！", 38, 0, -90, Inner, color: Color.SoftInk)));
        scroll.ToTop();
    }
}

/// <summary>One test: when it began and what it scored.</summary>
public sealed class TestHistoryRecordCellItem : Component
{
    readonly Button button = new();
    Label timeText = null!, scoreText = null!;

    public Node Build()
    {
        var (time, score) = (Text("", 34, -80, 0, 400, align: Align.Left), Text("", 50, 245, 0, 100, color: Color.Orange));
        (timeText, scoreText) = (time.Get<Label>()!, score.Get<Label>()!);
        // The pill carries this component and the button, which makes the whole row the place to
        // tap. The labels start empty until Show fills them.
        return Pill("test", 0, 0, 640, 116, Color.Mist, this, button, time, Pic("⭐", 160, 0, 60), score);
    }

    public void Show(TestData tData, Action<TestData> buttonClicked)
    {
        timeText.Text = tData.begin_time;
        scoreText.Text = $"{tData.metaData.score_count}";
        // The test is bound to the listener, so the row needs no field for it.
        button.Clicked.Add(buttonClicked, tData);
    }
}
