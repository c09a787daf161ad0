/*
 * Lets the child choose a lesson of the current camp, or its test. Initialize turns on the tab
 * that holds the current lesson; the tab's change sets nSelectedLessonGroup and loads the lessons
 * through ReloadUI into Fill. Fill puts eight of them on the cards, then adds the stars and asks
 * which lessons are written. All answers may come late, so each is checked against the camp, the
 * group or the screen before it is shown.
 */
using Kestova.Model;
using static Kestova.Engine.Make;

namespace Kestova.App;

/// <summary>A camp's 24 lessons, eight at a time, and its test.</summary>
public sealed class SelectLessonScreen : IScreen
{
    const int GroupSize = 8;

    readonly CampSign sign = new();
    readonly Toggle lesson1To8Toggle = new(), lesson9To16Toggle = new(), lesson17To24Toggle = new();
    readonly LessonCellItem[] itemList = [.. Enumerable.Range(0, GroupSize).Select(_ => new LessonCellItem())];
    Node testButton = null!;
    /// <summary>
    /// Counts from 0 to 2. A lesson's number is the card's index + 1 + 8 times this: the third card
    /// of the last group is 2 + 1 + 16 = 19.
    /// </summary>
    int nSelectedLessonGroup;
    bool isTestAsleep;
    /// <summary>
    /// The next attempt after an empty answer; at most one should wait.
    /// </summary>
    Delayed? again;

    protected override void OnCreated()
    {
        Node.Add(Ui.BackButton(Back));
        Node.Add(sign.Build(-595));
        AddTab(lesson1To8Toggle, "lesson1To8Toggle", 0);
        AddTab(lesson9To16Toggle, "lesson9To16Toggle", 1);
        AddTab(lesson17To24Toggle, "lesson17To24Toggle", 2);
        Node.Add(testButton = TextButton("testButton", "测试", 740, 440, 320, 116, Color.Orange, SelectTest, "📝")).Add(new CheckTestTab());
        for (var i = 0; i < GroupSize; i++)
        {
            // A copy for each card: the handlers would share i itself, which is 8 after the loop.
            var number = i + 1;
            Node.Add(itemList[i].Build($"lesson {number}", (i % 4 - 1.5f) * 440, i < 4 ? 142 : -276, () => SelectLesson(number)));
        }
    }

    void AddTab(Toggle toggle, string name, int group)
    {
        Node.Add(Ui.Tab(toggle, name, $"{GroupSize * group + 1} - {GroupSize * (group + 1)}", 30 + 270 * (group - 1), 440, 250, 104));
        toggle.Group = Node;
        toggle.Changed.Add(_ => OnSelectedToggle(toggle, group));
    }

    public override void Initialize()
    {
        var at = User.GetCurrentLearnData();
        sign.Show(at.level_id);
        // Cleared silently, so that turning one on below counts as a change even if it was on
        // before. That change is what loads the lessons.
        foreach (var toggle in new[] { lesson1To8Toggle, lesson9To16Toggle, lesson17To24Toggle }) toggle.SetSilently(false);
        (at.cur_lesson_id < 9 ? lesson1To8Toggle : at.cur_lesson_id < 17 ? lesson9To16Toggle : lesson17To24Toggle).IsOn = true;
        // A quiz that was just passed earns its lesson a star.
        Data.GetQuizTestResult(1, (_, _) =>
        {
            // The results may come after the cards were filled, so the stars are drawn once more.
            if (!Destroyed) ShowStars();
        });
    }

    void OnSelectedToggle(Toggle toggle, int nIndex)
    {
        // The tab that goes off reports a change too, and must not select its group.
        if (!toggle.IsOn) return;
        nSelectedLessonGroup = nIndex;
        ReloadUI();
    }

    void ReloadUI()
    {
        var camp = User.GetCurrentLearnData().level_id;
        again?.Cancel();
        User.GetLessonInfo(camp, lessons => Fill(camp, lessons));
    }

    void Fill(int camp, List<LessonInfo> lessons)
    {
        // Drops answers for a camp that was left. The group needs no check, because the list
        // covers the whole camp and the group is read only now.
        if (Destroyed || camp != User.GetCurrentLearnData().level_id) return;
        // Where the list is too short, an empty LessonInfo replaces what the card showed before.
        for (var i = 0; i < itemList.Length; i++) itemList[i].SetData(lessons.ElementAtOrDefault(i + GroupSize * nSelectedLessonGroup) ?? new());
        ShowStars();
        ShowWhoSleeps(camp, nSelectedLessonGroup);
        again?.Cancel();
        // An empty list counts as a failure. AskAgain comes back here with its answer, so this
        // repeats every three seconds or so until lessons come or the screen is hidden.
        if (lessons.Count == 0) again = After(3, () => AskAgain(camp));
    }

    // The failure was told; now the lessons come by themselves when the connection is back.
    void AskAgain(int camp)
    {
        if (Node.Shown) Data.GetLessonInfo(camp, (success, _, answer) => Fill(camp, success ? answer!.lessons : []));
    }

    void ShowStars()
    {
        for (var i = 0; i < itemList.Length; i++) itemList[i].IsPassed = Data.IsCampQuizCompleted(i + 1 + GroupSize * nSelectedLessonGroup);
    }

    void ShowWhoSleeps(int camp, int group)
    {
        for (var i = 0; i < itemList.Length; i++)
        {
            var (cell, lesson) = (itemList[i], i + 1 + GroupSize * group);
            // The answer may come after another tab was chosen. Find compares the group it was
            // asked for with the current one, or these cells would show the state of other
            // lessons.
            Find(lesson, isWritten =>
            {
                cell.IsAsleep = !isWritten;
                cell.IsNext = isWritten && lesson == User.GetCurrentLearnData().cur_lesson_id;
            });
        }
        Find(LearnData.TestLesson, isWritten =>
        {
            isTestAsleep = !isWritten;
            testButton.Opacity = isWritten ? 1 : .5f;
        });

        void Find(int lesson, Action<bool> show) => User.FindLesson(camp, lesson, isWritten =>
        {
            if (!Destroyed && camp == User.GetCurrentLearnData().level_id && group == nSelectedLessonGroup) show(isWritten);
        });
    }

    /// <summary>Opens a lesson of the shown eight, 1 to 8, at its first part.</summary>
    public void SelectLesson(int nLesson) => Select(nLesson + GroupSize * nSelectedLessonGroup, itemList[nLesson - 1].IsAsleep);

    public void SelectTest() => Select(LearnData.TestLesson, isTestAsleep);

    /// <summary>
    /// Until the answer about a lesson is there, the flag keeps its former value, and a tap goes by
    /// that.
    /// </summary>
    static void Select(int lesson, bool isAsleep)
    {
        if (isAsleep) UIManager.Instance.ShowToast(MESSAGES.stillAsleep);
        else User.SelectCampLesson(lesson);
    }
}
