/*
 * Walks through the parents' class: questions that unfold, lists of lessons by camp, and the films
 * behind them. Open signs in, installs the built-in films, lets a test change the service's
 * answers and then enters the scene as the app does. The Tap helper lets calls and transitions
 * finish, while stage.Tap is used where the state right after a tap matters.
 */
using Kestova.App;
using Kestova.Desktop;
using Kestova.Lessons;
using Kestova.Model;

namespace Kestova.Tests.App.UI;

/// <summary>Parents look up what their child learns, and how to play with it at home.</summary>
public class ParentClassTests
{
    /// <summary>
    /// The optional step runs before the scene opens, because answers replaced later could miss its
    /// first requests.
    /// </summary>
    static AppStage Open(Action<AppStage>? before = null)
    {
        var stage = new AppStage().SignIn();
        stage.World.Set<ILessonContent>(new BuiltInContent(CampLibraries.Films.ToDictionary(f => f.Key, f => f.Build)));
        before?.Invoke(stage);
        UserController.Instance.ShowParentClassView();
        stage.Wait(() => AppScenes.Instance.Current == "ParentClass", "the parents' class");
        stage.Run(.5f);
        return stage;
    }

    /// <summary>
    /// Settles on both sides of the half second, so that work begun during those frames is finished
    /// too.
    /// </summary>
    static void Tap(AppStage stage, string button)
    {
        stage.Tap(button);
        stage.Settle();
        stage.Run(.5f);
        stage.Settle();
    }

    /// <summary>
    /// Cells count from 1 within the range of lessons on display, not across the camp.
    /// </summary>
    static string Title(AppStage stage, int cell) => stage[$"lesson {cell}/titleText"].Get<Label>()!.Text;

    [Fact]
    public void An_answer_unfolds_below_its_question_and_is_folded_when_the_page_comes_again()
    {
        using var stage = Open();
        Tap(stage, "qaToggle");
        var (first, second) = (stage["questions/content"][0], stage["questions/content"][1]);
        var before = second.Position.Y;
        Assert.Null(stage.Find("answerLabel"));
        stage.Tap(first["arrowButton"]);
        stage.Frame();
        // Y grows upwards, so the next question moves down by more than 40 to make room for the
        // answer.
        Assert.True(second.Position.Y < before - 40);
        stage.Run(.4f);
        Assert.Equal(180, first["arrowButton"]["arrowObj"].Angle, 1f);
        stage.Tap(first["arrowButton"]);
        stage.Frame();
        Assert.Equal(before, second.Position.Y, 1f);

        // Leaves an answer unfolded, goes into a camp and comes back; the page must not remember
        // it.
        stage.Tap(first["arrowButton"]);
        Tap(stage, "campToggle");
        Tap(stage, "CAMP 1");
        Tap(stage, "back_Button");
        Tap(stage, "qaToggle");
        Assert.Null(stage.Find("answerLabel"));
    }

    [Fact]
    public void Each_lesson_of_a_camp_has_a_film_that_plays()
    {
        using var stage = Open();
        // Visits another camp first, so that a leftover level 2 would show in the requests for
        // camp 12. The list of requests is cleared in between.
        Tap(stage, "CAMP 2");
        Tap(stage, "back_Button");
        stage.Gate.Asked.Clear();
        Tap(stage, "CAMP 12");
        Assert.All(stage.Gate.Asked.Where(a => a.Name is "getLearnCategories" or "getLessonInfo"), a => Assert.Contains("level_id=12", a.Form));
        Assert.Equal("1. Hello, world!", Title(stage, 1));
        Tap(stage, "lesson17To24Toggle");
        // The third range starts at lesson 17, so its cell 8 is lesson 17 + 7 = 24.
        Assert.StartsWith("24. ", Title(stage, 8));
        stage.Tap("lesson 8");
        stage.Wait(() => stage.Find("pauseButton") is not null, "the film");
        stage.Run(2);
        Assert.StartsWith("00:02 / 0", stage["timeLabel"].Get<Label>()!.Text);
        stage.Tap("closeButton");
        Assert.Empty(stage.Toasts);
        Assert.DoesNotContain(stage.Complaints, c => c.StartsWith("Error"));
    }

    [Fact]
    public void A_film_without_a_title_takes_the_lessons_and_one_that_is_a_file_is_fetched_first()
    {
        // Holds back the answer for the third film until the loading text has been checked.
        // Declared before the stage, it is disposed after it, as the service may still be waiting
        // on it.
        using var later = new ManualResetEventSlim();
        using var stage = Open(s =>
        {
            s.Gate.Spoiled["3.mp4"] = answer =>
            {
                later.Wait();
                return new(answer, 404);
            };
            LessonData Film(int lesson, string title) => new() { level_id = 1, lesson_id = lesson, title = title, path = $"{s.Gate.Address}/media/{lesson}.mp4" };
            var answer = Wire.Write(new GetParentClassVideoResponse { errcode = "0", video = [Film(1, ""), Film(3, "Noses")] });
            s.Gate.Spoiled["getLearnCategories"] = _ => new(answer);
        });
        Tap(stage, "CAMP 1");
        // The first film has no title and takes that of the lesson's cover, the second lesson has
        // no film and stays blank, and the third keeps its own.
        Assert.Equal((new Kestova.Camps.C1_L01().Cover.Title, "", "Noses"), (Title(stage, 1), Title(stage, 2), Title(stage, 3)));
        // A cell without a film doesn't open the player.
        stage.Tap("lesson 2");
        Assert.Null(stage.Find("VideoPlayerObj"));
        stage.Tap("lesson 3");
        Assert.StartsWith("Loading ", stage["loadingStatus"].Get<Label>()!.Text);
        // Now the 404 goes out, and the failed download turns into an offer to try again.
        later.Set();
        stage.Wait(() => stage.Find("againButton") is not null, "an offer to try again");
    }
}
