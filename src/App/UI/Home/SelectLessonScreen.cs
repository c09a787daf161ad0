using Kestova.Model;
using static Kestova.Engine.Make;

namespace Kestova.App;

/// <summary>A camp's 24 lessons, eight at a time, and its test.</summary>
public sealed class SelectLessonScreen : IScreen
{
    const int GroupSize = 8;

    readonly LessonCellItem[] itemList = [.. Enumerable.Range(0, GroupSize).Select(_ => new LessonCellItem())];
    readonly Toggle[] tabs = [new(), new(), new()];
    readonly Label campLabel = new("", 56) { Weight = 800 };
    readonly Picture animal = new();
    List<LessonInfo> lessons = [];
    int nSelectedLessonGroup, camp;

    static UserController User => UserController.Instance;

    protected override void OnCreated()
    {
        Node.Add(Ui.BackButton(Back));
        Node.Add(Pill("campLabel", -600, 440, 330, 112, Color.White,
            new Node("animal") { Position = new(-104, 0), Size = new(82, 82), With = { animal } },
            new Node("text") { Position = new(42, 0), Size = new(210, 100), With = { campLabel } }));
        for (var i = 0; i < tabs.Length; i++)
        {
            tabs[i].Group = Node;
            Node.Add(Ui.Tab(tabs[i], $"lesson{GroupSize * i + 1}To{GroupSize * (i + 1)}Toggle", $"{GroupSize * i + 1} - {GroupSize * (i + 1)}", 30 + 270 * (i - 1), 440, 250, 104));
            var group = i;
            tabs[i].Changed.Add(isOn => OnSelectedToggle(isOn, group));
        }
        Node.Add(TextButton("testButton", "测试", 740, 440, 320, 116, Color.Orange, SelectTest, "📝")).Add(new CheckTestTab());
        for (var i = 0; i < GroupSize; i++)
        {
            var number = i + 1;
            Node.Add(itemList[i].Build($"lesson {number}", (i % 4 - 1.5f) * 440, i < 4 ? 142 : -276, () => SelectLesson(number)));
        }
    }

    public override void Initialize()
    {
        var at = User.GetCurrentLearnData();
        if (camp != at.level_id) lessons = [];
        camp = at.level_id;
        campLabel.Text = $"Camp {camp}";
        animal.Sprite = HomeScene.Animal(camp);
        nSelectedLessonGroup = Math.Clamp((at.cur_lesson_id - 1) / GroupSize, 0, tabs.Length - 1);
        foreach (var tab in tabs) tab.SetSilently(false);
        tabs[nSelectedLessonGroup].IsOn = true;
        // A quiz that was just passed earns its lesson a star.
        DataManager.Instance.GetQuizTestResult(1, (success, _) =>
        {
            if (success && !Destroyed) ShowLessons();
        });
    }

    void OnSelectedToggle(bool isOn, int nIndex)
    {
        if (!isOn) return;
        nSelectedLessonGroup = nIndex;
        ReloadUI();
    }

    // What is known shows at once; a list that could not be fetched is asked for again at the next tap on a tab.
    void ReloadUI()
    {
        ShowLessons();
        if (lessons.Count > 0) return;
        var asked = camp;
        User.GetLessonInfo(camp, list =>
        {
            if (Destroyed || asked != camp) return;
            lessons = list;
            ShowLessons();
        });
    }

    // Without a list the lessons still have their numbers, and can be chosen.
    void ShowLessons()
    {
        for (var i = 0; i < itemList.Length; i++)
        {
            var index = i + GroupSize * nSelectedLessonGroup;
            itemList[i].Node.Active = lessons.Count == 0 || index < lessons.Count;
            itemList[i].SetData(lessons.ElementAtOrDefault(index) ?? new() { lesson_id = index + 1 }, DataManager.Instance.IsCampQuizCompleted(index + 1));
        }
    }

    /// <summary>Opens a lesson of the shown eight, 1 to 8, at its first part.</summary>
    public void SelectLesson(int nLesson) => User.SelectCampLesson(nLesson + GroupSize * nSelectedLessonGroup);

    public static void SelectTest() => User.SelectCampLesson(LearnData.TestLesson);
}
