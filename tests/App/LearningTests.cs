/*
 * Checks how a child's place, locked parts, learning minutes, test runs and switches hold up when
 * requests fail, answers come late or the program ends abruptly. The tests act through User, Store
 * and GameManager, and Open brings a signed-in stage to one lesson. Faults go into
 * stage.Gate.Spoiled under the name of an operation and last until they are cleared or replaced.
 * Part reads World.Current, so it speaks of the stage that was made current last.
 */
using Kestova.App;
using Kestova.Lessons;
using static Kestova.Tests.App.AppStage;

namespace Kestova.Tests.App;

public class LearningTests
{
    /// <summary>
    /// Empty while no manager or part is there, so a Wait that compares it goes on waiting instead
    /// of throwing.
    /// </summary>
    static string Part => World.Current.The<GameManager>()?.CurrentPart?.Node.Name ?? "";

    /// <summary>
    /// A stage that is passed in must be signed in already. The part is matched only up to its
    /// lesson, such as C3_L05, because the child may come back to a later one than V1.
    /// </summary>
    static AppStage Open(int camp, int lesson, AppStage? stage = null)
    {
        stage ??= new AppStage().SignIn();
        stage.World.MakeCurrent();
        User.BackToMainScreen();
        stage.Run(1);
        User.SelectCampLevel(camp);
        User.SelectCampLesson(lesson);
        stage.Wait(() => Part.StartsWith($"C{camp}_L{lesson:00}"), "a part");
        return stage;
    }

    [Fact]
    public void A_place_is_the_childs_once_it_is_saved()
    {
        using var stage = Open(3, 5);
        Assert.Equal("C3_L05_V1", Part);

        var failures = 0;
        // For all its name, this request records the child's place, as StandIn's version of it
        // shows, so breaking it off makes the save fail.
        stage.Gate.Spoiled["getLessonURL"] = Gate.BreaksOff;
        User.SelectCampNextPart(_ => failures++);
        stage.Settle();
        // One call of the callback, and both the stored place and the playing part stay at 1:
        // neither may run ahead of the other.
        Assert.Equal((1, 1, "C3_L05_V1"), (failures, User.GetCurrentLearnData().cur_part_id, Part));
        Assert.Single(stage.Toasts);

        // Two taps on the arrow are one step.
        stage.Gate.Spoiled.Clear();
        User.SelectCampNextPart();
        User.SelectCampNextPart();
        stage.Wait(() => Part == "C3_L05_V2", "the next part");

        // Another camp's first visit leaves this one's place alone, and a lost answer doesn't send the child back to the beginning.
        User.SelectCampLevel(7);
        Assert.Equal((7, 1, 1), Place());
        User.SelectCampLevel(3);
        Assert.Equal((3, 5, 2), Place());
        // Zeros play the lost answer. The object that held the place is replaced, so (3, 5, 2) has
        // to come from somewhere else.
        Store.lData = new() { cur_lesson_id = 0, cur_part_id = 0 };
        User.OnContinueListenCamp();
        Assert.Equal((3, 5, 2), Place());

        (int, int, int) Place() => User.GetCurrentLearnData() is var at ? (at.level_id, at.cur_lesson_id, at.cur_part_id) : default;
    }

    [Fact]
    public void On_a_full_disk_the_child_plays_on_and_the_parent_is_told()
    {
        using var stage = Open(3, 5);
        // Unlike a broken connection, this is an answer with an error code, and the step goes
        // ahead in spite of it; the errmsg is shown word for word.
        stage.Gate.Spoiled["getLessonURL"] = _ => new("""{"errcode":"1098","errmsg":"磁盘已满"}""");
        User.SelectCampNextPart();
        stage.Wait(() => Part == "C3_L05_V2", "the next part");
        Assert.Equal("磁盘已满", Assert.Single(stage.Toasts));
    }

    [Fact]
    public void Later_parts_are_locked_until_the_quiz_of_this_camps_lesson_is_passed()
    {
        using var stage = Open(2, 5);
        User.SaveLessonQuiz(900);
        stage.Wait(() => Store.IsCampQuizCompleted(5), "the result");
        Store.UpdatePartLockState();
        Assert.DoesNotContain(true, Store.partLockState);

        Open(9, 5, stage);
        // True means locked. The quiz was passed for lesson 5 of camp 2, so lesson 5 of camp 9 has
        // only its first part open.
        Assert.Equal([false, true, true, true, true, true, true, true, true], Store.partLockState);
        User.SetListenCampLessonPartMode(false);
        Assert.DoesNotContain(true, Store.partLockState);

        // A question that the app asked earlier doesn't lock them again while it is answered.
        User.LoadListenCampLessonPartMode(null);
        Store.UpdatePartLockState();
        Assert.DoesNotContain(true, Store.partLockState);
    }

    [Fact]
    public void Minutes_add_up_over_parts_and_survive_a_closed_window_without_a_connection()
    {
        using var stage = Open(1, 1);
        // 50 and 75 seconds make 125, which is 2 minutes. Rounded down part by part they would
        // give 0 + 1, so the seconds left over must be carried on.
        stage.Run(50);
        User.SelectCampPart(2);
        User.StartLearning();
        stage.Run(75);
        User.OnExitListenCamp(null);
        stage.Settle();
        Assert.True(PopupManager.Instance.IsExistInStack(EPOPUP.ListenCamp_ExitLearn_Alert));
        Assert.Equal(2, User.GetGrowthData().total_learn_minutes);

        // Two more minutes follow. What the closed gate holds back has to be kept and sent at the
        // next start, which brings 2 to 4.
        stage.Run(60);
        stage.Gate.IsClosed = true;
        stage.Do(Store.SaveLearnTime);
        stage.Run(60);
        stage.CloseWindow();
        stage.Gate.IsClosed = false;

        using var next = stage.Restart();
        next.WaitFor("main");
        // Asks again until the kept minutes have arrived; the exact 4 after it would catch minutes
        // that were sent twice.
        next.Wait(() => next.Do(Store.GetGrowthData).Success && User.GetGrowthData().total_learn_minutes >= 4, "four minutes");
        Assert.Equal(4, User.GetGrowthData().total_learn_minutes);

        // Nor does a child that pulls the plug lose more than the part that it plays.
        Open(1, 1, next);
        next.Run(61);
        User.SelectCampNextPart();
        next.Wait(() => Part == "C1_L01_V2", "the next part");
        using var last = next.Restart();
        last.WaitFor("main");
        last.Wait(() => last.Do(Store.GetGrowthData).Success && User.GetGrowthData().total_learn_minutes >= 5, "five minutes");
    }

    [Fact]
    public void A_test_that_a_crash_ended_goes_on_where_it_was()
    {
        using var stage = Open(1, 25);
        stage.Wait(() => GameManager.instance.boardObj!.Shown, "the first question");
        GameManager.instance.DoTestAnswer(1, true);
        GameManager.instance.DoTestAnswer(2, false);

        using var next = stage.Restart();
        next.WaitFor("main");
        Open(1, 25, next);
        next.Wait(() => PopupManager.Instance.IsExistInStack(EPOPUP.ListenCamp_Continue_Test_Alert), "the question whether to go on");
        // Question 3 is next, with one right and one wrong answer, just as the two calls before
        // the restart left it.
        Assert.Equal((3, 1, 1), Store.GetLastTestData()!.metaData is var run ? (run.questionIndex, run.score_count, run.error_count) : default);

        // A fresh test without an answer leaves nothing behind.
        User.OnFinishedListenCampTest(User.CreateNewTest(3));
        Assert.True(next.Do(Store.LoadTestData).Success);
        Assert.Single(Store.testData);
    }

    [Fact]
    public void Nobody_is_asked_whether_to_leave_a_test_that_is_over()
    {
        using var stage = Open(1, 25);
        stage.Wait(() => GameManager.instance.boardObj!.Shown, "the first question");
        static bool IsOpen(EPOPUP popup) => PopupManager.Instance.IsExistInStack(popup);
        User.ShowExitListenCampTestAlert();
        Assert.True(IsOpen(EPOPUP.ListenCamp_Continue_Exit_Alert));
        for (var question = 1; question <= stage.World.Find<TestManage>()!.m_TestContent.total_count; question++) GameManager.instance.DoTestAnswer(question, true);
        // Who wants to leave while its story ends sees the result at once.
        User.ShowExitListenCampTestAlert();
        Assert.Equal((true, false), (IsOpen(EPOPUP.ListenCamp_CompleteTest_Alert), IsOpen(EPOPUP.ListenCamp_Continue_Exit_Alert)));
    }

    [Fact]
    public void Switches_that_change_while_settings_are_on_their_way_all_stay()
    {
        using var stage = new AppStage().SignIn();
        Assert.True(stage.Do(User.GetLearnSettings).Success);
        using var later = new ManualResetEventSlim();
        // Gets the answer already made and holds it back until the event is set, so it tells of
        // the settings before any change made in the meantime.
        Gate.Spoiling late = answer =>
        {
            later.Wait();
            return new(answer);
        };
        stage.Gate.Spoiled["getAccountSettings"] = late;
        var isLoaded = false;
        User.GetLearnSettings((_, _) => isLoaded = true);
        User.SetListenCampLearnTextMode(false);
        later.Set();
        stage.Wait(() => isLoaded, "the old settings");
        Assert.True(stage.Do(User.GetLearnSettings).Success);

        // Each save carries all of them, so that the first one must not arrive last.
        later.Reset();
        stage.Gate.Spoiled["setAccountSettings"] = late;
        User.SetBackgroundSoundMode(false);
        User.SetListenCampTestTextMode(false);
        // The first save was the learn text switch above. The one for the background sound is now
        // held, and the one for the test text has to wait for its answer, so the count stays at 2.
        stage.Wait(() => stage.Gate.Count("setAccountSettings") == 2, "the second save");
        // Whatever was sent before this has arrived, too.
        Assert.True(stage.Do(Store.GetGrowthData).Success);
        Assert.Equal(2, stage.Gate.Count("setAccountSettings"));
        later.Set();
        Assert.True(stage.Do(User.GetLearnSettings).Success);
        Assert.Equal((false, false, false, true), User.GetCurrentSettingData() is var s ? (s.GetLearnTextMode(), s.GetBackgroundSoundMode(), s.GetTestTextMode(), s.GetEverydayAlarm()) : default);
    }

    [Fact]
    public void A_switch_never_saves_defaults_over_settings_that_could_not_be_read()
    {
        using var stage = new AppStage().SignIn();
        User.SetListenCampLearnTextMode(false);
        stage.Wait(() => stage.Gate.Count("setAccountSettings") == 1, "the first save");

        stage.Gate.Spoiled["getAccountSettings"] = _ => new("", 500);
        Assert.False(stage.Do(User.GetLearnSettings).Success);
        stage.Gate.Spoiled.Clear();
        // The last read failed, yet this save must still carry the learn text switch as false;
        // sending defaults would turn it on again.
        User.SetBackgroundSoundMode(false);
        stage.Wait(() => stage.Gate.Count("setAccountSettings") == 2, "the second save");
        Assert.True(stage.Do(User.GetLearnSettings).Success);
        Assert.Equal((false, false, true), User.GetCurrentSettingData() is var s ? (s.GetLearnTextMode(), s.GetBackgroundSoundMode(), s.GetTestTextMode()) : default);

        stage.Gate.Spoiled["setAccountSettings"] = _ => new("", 500);
        User.SetEverydayAlarmMode(false);
        stage.Wait(() => stage.Toasts.Count > 0, "the bad news");
    }
}
