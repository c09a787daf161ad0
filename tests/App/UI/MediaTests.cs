/*
 * Plays audio stories and lesson films through the real scenes, against a local service whose
 * answers the tests replace. Open signs in, lets the test prepare those answers, and only then
 * loads the scene, because the lists are fetched from there on. Waiting for downloads goes through
 * Wait and Settle, while Run moves playing time on, so labels can be compared to the second.
 */
using Kestova.App;
using Kestova.Lessons;
using Kestova.Model;
using static Kestova.Tests.App.AppStage;

namespace Kestova.Tests.App.UI;

/// <summary>What a family listens to and watches beside the lessons.</summary>
public class MediaTests
{
    /// <summary>
    /// The half second at the end outlasts the moment in which a new scene ignores taps.
    /// </summary>
    static AppStage Open(string scene, Action<AppStage> before)
    {
        var stage = new AppStage().SignIn();
        before(stage);
        AppScenes.Instance.Load(scene);
        stage.Wait(() => AppScenes.Instance.Current == scene, scene);
        stage.Settle();
        stage.Run(.5f);
        return stage;
    }

    /// <summary>
    /// Puts a successful answer in place of the service's own for the named call. It is written out
    /// anew on each call, so later changes to the object would be seen.
    /// </summary>
    static void Answer<T>(AppStage stage, string name, T answer) where T : WResponse
    {
        answer.errcode = "0";
        stage.Gate.Spoiled[name] = _ => new(Wire.Write(answer));
    }

    static string Text(AppStage stage, string name) => stage[name].Get<Label>()!.Text;

    [Fact]
    public void A_story_that_did_not_come_is_tried_again_and_then_plays_on_to_the_next()
    {
        var host = "";
        using var stage = Open("AudioLesson", s =>
        {
            host = s.Gate.Address;
            AudioLessonData Story(string id) => new() { Id = id, title = id, audio_file = id, path = $"{host}/media/{id}.wav" };
            Answer(s, "getLearnCategories", new GetAudioLessonResponse { lecture_audio = [Story("one"), Story("two")] });
        });
        stage.Tap("CAMP 1");
        stage.Settle();
        stage.Run(.5f);
        // No sound file is on the service yet, so the download fails and a retry is offered in
        // place of the player.
        stage.Tap("content/row");
        stage.Wait(() => stage.Find("againButton") is not null, "an offer to try again");
        Assert.Null(stage.Find("pauseButton"));

        // 65 × 8000 silent samples at 8000 per second last 65 seconds, which the label below shows
        // as 1:05.
        foreach (var id in new[] { "one", "two" }) stage.Gate.Pictures[id + ".wav"] = Clip.FromSamples(id, new float[65 * 8000], 8000).ToWav(8000);
        stage.Tap("againButton");
        // Comes straight after the retry, and the story must still arrive.
        stage.Tap("closeButton");
        stage.Wait(() => stage.Find("pauseButton") is not null, "the story");
        Assert.Contains("正在下载", stage.Toasts);
        Assert.Equal("1:05", Text(stage, "timeLabel2"));
        stage.Tap("repeatButton");
        // Chosen after repeat, it wins: "one" is followed by "two" and not by itself.
        stage.Tap("autoPlayButton");
        Assert.NotNull(stage.Find("repeatButton"));
        // 62 seconds are short of the end at 65; the 4 that follow cross it.
        stage.Run(62);
        Assert.Equal(("1:02", "one"), (Text(stage, "timeLabel1"), Text(stage, "titleLabel")));
        stage.Run(4);
        stage.Wait(() => stage.Find("pauseButton") is not null, "the next story");
        Assert.Equal("two", Text(stage, "titleLabel"));
        // The last story has no successor, so the player stops at its start and offers to play.
        stage.Run(66);
        Assert.Equal(("0:00", "two"), (Text(stage, "timeLabel1"), Text(stage, "titleLabel")));
        Assert.NotNull(stage.Find("playButton"));
    }

    [Fact]
    public void A_lesson_plays_as_a_film_without_a_file()
    {
        using var stage = Open("VideoLesson", s =>
        {
            s.World.Set<ILessonContent>(new BuiltInContent(Lesson.All(Kestova.Desktop.CampLibraries.All)));
            // The address names a scene, not a media file. C1_L03_V1 is played from the built-in
            // content; C1_L99_V1 isn't in it and ends in an offer to try again.
            LessonData Film(string key) => new() { Id = key, title = key, path = $"{s.Gate.Address}/content/scene/{key}" };
            Answer(s, "getLearnCategories", new GetVideoLessonResponse { treasure_animation = [Film("C1_L03_V1"), Film("C1_L99_V1")] });
        });
        stage.Tap("CAMP 1");
        stage.Settle();
        stage.Run(.5f);
        stage.Tap("film 2");
        stage.Wait(() => stage.Find("againButton") is not null, "an offer to try again");
        stage.Tap("closeButton");

        stage.Tap("film 1");
        stage.Wait(() => stage.Find("pauseButton") is not null, "the film");
        // The label reads "position / length", and its last five characters are the length.
        var length = Text(stage, "timeLabel")[^5..];
        Assert.NotEqual("00:00", length);
        stage.Run(3);
        Assert.Equal($"00:03 / {length}", Text(stage, "timeLabel"));
        stage.Tap("pauseButton");
        // Each tap skips 5 seconds, also while paused: 3 + 5 + 5 = 13.
        stage.Tap("forwardButton");
        stage.Tap("forwardButton");
        Assert.Equal($"00:13 / {length}", Text(stage, "timeLabel"));

        var film = stage["scene"].Get<ScenePlayer>()!;
        stage.Tap("playButton");
        stage.Wait(() => film.Time > 14, "the film ten seconds later");
        // Four seconds without the pointer hide the buttons; moving it brings them back.
        stage.Run(4);
        Assert.Null(stage.Find("pauseButton"));
        stage.World.PointerMove(new(700, 500));
        stage.Run(.1f);
        Assert.NotNull(stage.Find("pauseButton"));
        stage.Wait(() => !film.IsPlaying, "its end");
        // Its buttons are back.
        Assert.Equal($"{length} / {length}", Text(stage, "timeLabel"));
        Assert.NotNull(stage.Find("VideoPlayerObj/closeButton"));
        Assert.NotNull(stage.Find("playButton"));
        Assert.DoesNotContain(stage.Complaints, c => c.StartsWith("Error"));

        // What is learned late about one film doesn't cover the next.
        var player = stage["VideoPlayerObj"].Get<KestovaVideoLesson>()!;
        // The first address fails only after the second is set, and that late failure must not put
        // the retry offer over the running film. A separate player, started later on the same bad
        // address, tells when it is time to look.
        player.SetVideoURL("/nowhere.mp4");
        player.SetVideoURL($"{stage.Gate.Address}/content/scene/C1_L03_V1");
        // By then the first has failed, too.
        var (another, hasFailed) = (stage.Add(new VideoPlayer { Url = "/nowhere.mp4" }), false);
        another.Failed += () => hasFailed = true;
        another.Prepare();
        stage.Wait(() => hasFailed && film.IsPlaying, "the next film");
        Assert.Null(stage.Find("againButton"));
    }

    /// <summary>
    /// A lesson's story is usually its V1, but C2_L01 has it at V3. A lesson that doesn't exist
    /// falls back to V1.
    /// </summary>
    [Theory]
    [InlineData("C1_L03", "C1_L03_V1")]
    [InlineData("C2_L01", "C2_L01_V3")]
    [InlineData("C9_L99", "C9_L99_V1")]
    public void A_lesson_that_begins_with_a_game_tells_its_story_later(string lesson, string story) =>
        Assert.Equal(story, Showing.StoryOf(lesson, Lesson.All(Kestova.Desktop.CampLibraries.All)));
}
