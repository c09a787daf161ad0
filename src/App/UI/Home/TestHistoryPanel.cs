/*
 * Shows one past test as figures and a grid of question buttons, and starts it again from the
 * question tapped. SetData stores the test and shows the node; OnShown then switches on the first
 * tab, whose handler leads through Choose to ReloadPage, which rebuilds the grid from testData.
 * Each cell is a TestHistoryCellItem that works out its own state and hands its number to Replay
 * on a tap. Build has to run before SetData, because it makes the nodes that the later steps write
 * to.
 */
using Kestova.Lessons;
using Kestova.Model;
using static Kestova.Engine.Make;

namespace Kestova.App;

/// <summary>One test of the past: its figures, and its questions coloured by their answers. A tap plays it again from there.</summary>
public sealed class TestHistoryPanel : Component
{
    readonly Toggle allToggle = new(), wrongToggle = new();
    readonly Label campLabel = new("", 54) { Weight = 800, Align = Align.Left }, timeText = new("", 32) { Color = Color.SoftInk };
    readonly Label questionText = new("", 38), errorText = new("", 38), scoreText = new("", 38);
    readonly ScrollView scroll = new();
    /// <summary>
    /// ReloadPage divides this same width of 1440 among the columns, so the two numbers must change
    /// together.
    /// </summary>
    readonly Node content_Transform = Ui.Scrolled(1440, new Grid { FitHeight = true, Spacing = new(22, 22), Padding = new(0, 8) });
    Node navigationObj = null!, nothingWrong = null!;
    bool isAllSelected = true;
    TestData testData = new();

    public Node Build()
    {
        scroll.Content = content_Transform;
        var panel = Cover("testHistoryPanel", Color.Ink.Fade(.55f), this, new PopUp(), Panel("card", 0, 0, 1620, 1000, Color.White,
            Place("campLabel", campLabel, -500, 430, 440),
            Place("timeText", timeText, -20, 430, 560),
            Ui.Tab(allToggle, "allToggle", "全部题目", -580, 318, 280, 92),
            Ui.Tab(wrongToggle, "wrongToggle", "只看错题", -280, 318, 280, 92),
            Figure("questionText", questionText, 60, Color.Mist),
            Figure("errorText", errorText, 330, "#FBE3E5"),
            Figure("scoreText", scoreText, 600, "#E8F6D2"),
            Group("questions", 0, -72, 1460, 640, new Shape { Color = Color.Clear }, new Mask { Radius = 20 }, scroll, content_Transform),
            nothingWrong = Group("nothingWrong", 0, -60, 900, 400, Pic("🎉", 0, 60, 200), Text("没有错题，太棒了！", 50, 0, -100, 900, color: Color.Orange)),
            navigationObj = Group("navigation", 0, -446, 1400, 60, new Row { Spacing = new(50, 0) }, Legend("答对了", TEST_CELL_STATE.CORRECT), Legend("答错了", TEST_CELL_STATE.WRONG), Legend("还没做", TEST_CELL_STATE.NONE)),
            RoundButton("closeButton", "close", 736, 428, 100, Color.SoftInk, OnBack)));
        allToggle.Node.Get<Shape>()!.Color = wrongToggle.Node.Get<Shape>()!.Color = Color.Mist;
        // With the panel as their common group, one tab going on turns the other off.
        allToggle.Group = wrongToggle.Group = panel;
        allToggle.Changed.Add(AllToggle_ValueChanged);
        wrongToggle.Changed.Add(WrongToggle_ValueChanged);
        panel.Hide();
        return panel;
    }

    static Node Place(string name, Label label, float x, float y, float width) => new(name) { Position = new(x, y), Size = new(width, 80), With = { label } };

    static Node Figure(string name, Label label, float x, Color color) => Pill(name, x, 318, 250, 84, color, Place("text", label, 0, 0, 230));

    static Node Legend(string text, TEST_CELL_STATE state) =>
        Group(text, 0, 0, 190, 50, Pill("colour", -70, 0, 36, 36, TestHistoryCellItem.GetColor(state)), Text(text, 32, 25, 0, 140, align: Align.Left));

    public void SetData(TestData tData)
    {
        // Stored before the node is shown, because showing it leads to OnShown, which fills the
        // page from testData.
        testData = tData;
        Node.Show();
    }

    public void OnBack() => Node.Hide();

    protected override void OnShown()
    {
        // Both go off silently, so that switching on allToggle counts as a change even if it was
        // on when the panel closed. Its handler then fills the page.
        allToggle.SetSilently(false);
        wrongToggle.SetSilently(false);
        allToggle.IsOn = true;
    }

    protected override void OnHidden() => testData = new();

    void AllToggle_ValueChanged(bool isOn) => Choose(isOn, all: true);

    void WrongToggle_ValueChanged(bool isOn) => Choose(isOn, all: false);

    void Choose(bool isOn, bool all)
    {
        // The tab that goes off reports a change too; passing over it keeps the page from being
        // built for the wrong tab.
        if (!isOn) return;
        isAllSelected = all;
        ReloadPage();
    }

    void ReloadPage()
    {
        var run = testData.metaData;
        campLabel.Text = $"CAMP{testData.level_id} Test";
        timeText.Text = string.Format(MESSAGES.testTimeFormat, testData.begin_time);
        // The index is capped at the number of questions: 21 of 20 is shown as 20.
        questionText.Text = $"Question: <b>{Math.Min(run.questionIndex, run.total_question_count)}</b>";
        errorText.Text = $"Error:<b>{run.error_count}</b>";
        scoreText.Text = $"Score:<b>{run.score_count}</b>";
        content_Transform.DestroyChildren();
        // The fewer the questions, the larger their buttons.
        var grid = content_Transform.Get<Grid>()!;
        grid.Columns = run.total_question_count > 24 ? 10 : 8;
        // The gap is taken out of each column's share: 10 columns give 144 - 22 = 122, 8 columns
        // give 180 - 22 = 158. Either way a full row with its gaps takes 1418 and fits into 1440.
        grid.Cell = new Vector2(1440 / grid.Columns) - grid.Spacing;
        // Question numbers count from 1. The wrong ones come in the order of wrongList.
        foreach (var question in isAllSelected ? Enumerable.Range(1, run.total_question_count) : run.wrongList)
        {
            var cell = new TestHistoryCellItem();
            content_Transform.Add(cell.Build());
            cell.SetIndex(question, testData, Replay);
        }
        // On the other tab the cells come from wrongList alone, so GetState makes them all WRONG
        // and a legend would have nothing to tell apart.
        navigationObj.Active = isAllSelected;
        nothingWrong.Active = content_Transform.Children.Count == 0;
        scroll.ToTop();
    }

    void Replay(int from)
    {
        // The test is handed over before the panel closes, because OnHidden puts an empty one in
        // its place.
        GameManager.instance.LoadTest(testData, from, isAllSelected);
        OnBack();
    }
}

public enum TEST_CELL_STATE { NONE, CORRECT, WRONG }

/// <summary>A question of a test. The one with which it goes on can be tapped, those after it can't.</summary>
public sealed class TestHistoryCellItem : Component
{
    Button button = null!;
    Shape bgImage = null!;
    Label numberText = null!;
    int index;
    TEST_CELL_STATE state;

    public Node Build()
    {
        var cell = TextButton("question", "", 0, 0, 124, 124, Color.White);
        cell["text"].Size = new(112, 90);
        (button, bgImage, numberText) = (cell.Get<Button>()!, cell.Get<Shape>()!, cell["text"].Get<Label>()!);
        bgImage.Radius = 34;
        // Joins this component to the node it has just built; SetIndex needs that node and the
        // three fields set above, so Build comes first.
        cell.Add(this);
        return cell;
    }

    public void SetIndex(int nIndex, TestData tData, Action<int> buttonClicked)
    {
        (index, Node.Name, numberText.Text) = (nIndex, $"question {nIndex}", $"{nIndex}");
        // GetState looks up the index field, which therefore has to be set by now.
        state = GetState(tData);
        bgImage.Color = GetColor(state);
        button.Interactable = state != TEST_CELL_STATE.NONE;
        // Adds a listener and removes none, so a second call on the same cell would make one tap
        // count twice. ReloadPage makes new cells instead.
        button.Clicked.Add(buttonClicked, index);
    }

    /// <summary>
    /// The wrong answers are looked up first, since a question can be both reached and wrong. With
    /// 1, 2 and 3 reached and 2 in wrongList, 1 and 3 are CORRECT, 2 is WRONG and 4 is NONE.
    /// </summary>
    public TEST_CELL_STATE GetState(TestData tData) =>
        tData.metaData.wrongList.Contains(index) ? TEST_CELL_STATE.WRONG
        : GameManager.instance.Reached(tData).Contains(index) ? TEST_CELL_STATE.CORRECT
        : TEST_CELL_STATE.NONE;

    /// <summary>
    /// Legend and cells both take their colours from here, which keeps them in agreement.
    /// </summary>
    public static Color GetColor(TEST_CELL_STATE state) => state switch
    {
        TEST_CELL_STATE.WRONG => "#E34D59",
        TEST_CELL_STATE.CORRECT => "#9ACE3A",
        _ => "#C8CCCD",
    };
}
