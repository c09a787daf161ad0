/*
 * Tests, through the app's own controllers and the real service, that what a signed-in family does
 * is kept and can be shown again. The first test saves many things, restarts the app on the same
 * folder and phone, and reads them back. The others go through the extra lessons and the pages of
 * terms. Answers come by callback while the stage plays frames, so a test has to wait on the stage
 * before it asserts.
 */
using Kestova.App;
using Kestova.Model;
using static Kestova.Tests.App.AppStage;

namespace Kestova.Tests.App;

/// <summary>What a family does on one day is there on the next.</summary>
public class KeepingTests
{
    /// <summary>
    /// Success must come with an empty message. Do plays frames until the answer is there and fails
    /// on a second one. Loading calls of the same shape go through here too.
    /// </summary>
    static void Save(AppStage stage, Action<Action<bool, string>> call) => Assert.Equal((true, ""), stage.Do(call));

    static string MakePicture()
    {
        var path = Path.Combine(Directory.CreateTempSubdirectory("kestova").FullName, "头像.png");
        File.WriteAllBytes(path, Utilities.CreateTexture(8, 8, Color.Red).Png());
        return path;
    }

    [Fact]
    public void Everything_that_was_saved_comes_back()
    {
        using var stage = new AppStage().SignIn();
        var picture = MakePicture();
        // Level 3, lesson 12 and part 5 are looked for again after the restart, so these numbers
        // must change together.
        Save(stage, done => Store.SaveLearnData(new() { level_id = 3, cur_lesson_id = 12, cur_part_id = 5 }, done));
        Save(stage, done => Store.SetQuizTestResult(1, 900, done));
        Save(stage, done => Store.SetUserMode(UserMode.child, done));
        Save(stage, done => Store.SaveShareContent(0, done));
        Save(stage, done => Store.SaveLessonPartMode(3, 12, false, done));
        Save(stage, done => Store.UploadStoreInfo(done));
        Save(stage, done => Store.SendReport("很好用！", 1, [picture, picture], done));
        // This callback hands over a name and no message, so a missing or empty name is turned
        // into a failure.
        Save(stage, done => Server.UploadAvatar(Store.uData.profile.Id, Store.uData.active_dev_id, picture, (success, name) => done(success && name is { Length: > 0 }, "")));

        // The first stage stays undisposed until the end, because disposing it would close the
        // gate and delete the folder that this one shares.
        using var next = stage.Restart();
        next.WaitFor("main");
        var profile = User.GetCurrentUser().profile;
        Assert.Equal(("小苹果", (int)UserMode.child), (profile.nickname, profile.login_mode));
        // The exact number is left open here; below it must equal the sum of the point history.
        Assert.True(profile.point > 0);
        Assert.Equal(12, User.GetLevelStatus().Count);
        User.SelectCampLevel(3);
        Assert.Equal((12, 5), (Store.lData.cur_lesson_id, Store.lData.cur_part_id));
        Save(next, done => Store.GetQuizTestResult(1, done));
        Assert.True(Store.IsCampQuizCompleted(12));
        Save(next, User.LoadListenCampLessonPartMode);
        Assert.False(Store.GetEffectiveListenCampLearnPartMode());
        Save(next, User.LoadGrowthData);
        Assert.Equal(1, User.GetGrowthData().today_shared);

        (int, int, int) last = default;
        List<PointHistory> points = [];
        GetLearnHistoryResponse learnt = new();
        ShareInfo shares = new();
        // The starting values above differ from what is expected, so a callback that never comes
        // fails the asserts.
        User.GetLastLearnData((camp, lesson, part) => last = (camp, lesson, part));
        User.GetPointHistory(list => points = list);
        User.GetLearnHistory(0, (_, answer) => learnt = answer);
        User.GetShareInfo(info => shares = info);
        next.Settle();
        // Settle only watches the loading bar, so the share is waited for by its own value.
        next.Wait(() => shares.share_cnt == 1, "the share");
        Assert.Equal((3, 12, 5), last);
        Assert.Equal(profile.point, points.Sum(p => p.point));
        // Single also proves that the one quiz result wasn't recorded twice.
        Assert.Equal(900, Assert.Single(learnt.info).score);
        Assert.Empty(next.Toasts);
        Assert.Empty(next.Complaints);
    }

    [Fact]
    public void The_extra_lessons_have_something_to_show_and_count_what_was_read()
    {
        using var stage = new AppStage().SignIn();
        // Six callbacks add eight counts: four add one each, and the audio and picture lessons add
        // two each. They may come in any order, as only the number of counts and the absence of a
        // zero are checked.
        var lists = new List<int>();
        User.GetVideosForParentClass(1, (_, list) => lists.Add(list.Count));
        User.GetAudioLessons(1, (_, lectures, books) => lists.AddRange([lectures.Count, books.Count]));
        User.GetVideoLessons(1, (_, list) => lists.Add(list.Count));
        User.GetFlashOralLessons((_, list) => lists.Add(list.Count));
        User.GetExtendOralLessons((_, list) => lists.Add(list.Count));
        User.GetPictureOralLessons((_, basic, situational) =>
        {
            lists.AddRange([basic.Count, situational.Count]);
            // The choice is made before GetOralLessonData is called below, since the wait for
            // eight counts lies between.
            User.OnSelectOralLessonData(basic[0]);
        });
        stage.Wait(() => lists.Count == 8, "all lists");
        Assert.DoesNotContain(0, lists);
        Assert.NotEmpty(User.GetQAQuestions());

        List<OralLessonData> sentences = [];
        User.GetOralLessonData((_, list) => sentences = list);
        stage.Settle();
        User.SaveOralLearnHistory(sentences[0]);
        // Saving gives no callback to wait for, so each round asks for the lessons again, lets the
        // request end and looks at the day's count.
        stage.Wait(() =>
        {
            User.GetPictureOralLessons(null);
            stage.Settle();
            return User.GetOralHistoryData().today_picture == 1;
        }, "the count");
        Assert.Empty(stage.Toasts);
    }

    [Fact]
    public void The_pages_of_terms_open_over_the_scene()
    {
        using var stage = new AppStage().SignIn();
        // The stage registers only Auth, App and Share, so this test brings an empty scene for the
        // page.
        AppScenes.Instance.Register("Term", () => new Node());
        User.OnTermButtonClicked("agreement3");
        stage.Wait(() => AppScenes.Instance.IsLoaded("Term"), "the page");
        Assert.Contains("<", User.GetTermHTML());
        // Polled, because the page's being loaded doesn't say that the configuration has come too.
        stage.Wait(() => User.GetConfigData().company == "Kestova", "who made it");
    }
}
