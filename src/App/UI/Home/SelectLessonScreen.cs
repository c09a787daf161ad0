using Kestova.Model;
using static Kestova.Engine.Make;

namespace Kestova.App;

/// <summary>A camp's 24 lessons, eight at a time, and its test.</summary>
public sealed class SelectLessonScreen : IScreen
{
    readonly LessonGroups groups = new();
    Node testButton = null!;
    bool isTestAsleep;
    Delayed? again;

    protected override void OnCreated()
    {
        Node.Add(Ui.BackButton(Back));
        groups.Build(Node, 30, ReloadUI, SelectLesson);
        Node.Add(testButton = TextButton("testButton", "测试", 740, 440, 320, 116, Color.Orange, SelectTest, "📝")).Add(new CheckTestTab());
    }

    public override void Initialize()
    {
        var at = User.GetCurrentLearnData();
        groups.Open(at.level_id, at.cur_lesson_id);
        // A quiz that was just passed earns its lesson a star.
        Data.GetQuizTestResult(1, (_, _) =>
        {
            if (!Destroyed) ShowStars();
        });
    }

    void ReloadUI()
    {
        var camp = User.GetCurrentLearnData().level_id;
        again?.Cancel();
        User.GetLessonInfo(camp, lessons => Fill(camp, lessons));
    }

    void Fill(int camp, List<LessonInfo> lessons)
    {
        if (Destroyed || camp != User.GetCurrentLearnData().level_id) return;
        for (var i = 0; i < groups.Cards.Length; i++) groups.Cards[i].SetData(lessons.ElementAtOrDefault(groups.First + i - 1) ?? new());
        ShowStars();
        ShowWhoSleeps(camp, groups.First);
        again?.Cancel();
        if (lessons.Count == 0) again = After(3, () => AskAgain(camp));
    }

    // The failure was told; now the lessons come by themselves when the connection is back.
    void AskAgain(int camp)
    {
        if (Node.Shown) Data.GetLessonInfo(camp, (success, _, answer) => Fill(camp, success ? answer!.lessons : []));
    }

    void ShowStars()
    {
        for (var i = 0; i < groups.Cards.Length; i++) groups.Cards[i].IsPassed = Data.IsCampQuizCompleted(groups.First + i);
    }

    void ShowWhoSleeps(int camp, int first)
    {
        for (var i = 0; i < groups.Cards.Length; i++)
        {
            var (cell, lesson) = (groups.Cards[i], first + i);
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
            if (!Destroyed && camp == User.GetCurrentLearnData().level_id && first == groups.First) show(isWritten);
        });
    }

    /// <summary>Opens a lesson of the shown eight, 1 to 8, at its first part.</summary>
    public void SelectLesson(int nLesson) => Select(groups.First + nLesson - 1, groups.Cards[nLesson - 1].IsAsleep);

    public void SelectTest() => Select(LearnData.TestLesson, isTestAsleep);

    static void Select(int lesson, bool isAsleep)
    {
        if (isAsleep) UIManager.Instance.ShowToast(MESSAGES.stillAsleep);
        else User.SelectCampLesson(lesson);
    }
}
