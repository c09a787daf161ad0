/*
 * Plays speaking practice through the whole app, with an Ear in the place of the speech service.
 * Open signs in, puts the ear into the world and taps its way to one lesson; Say then records and
 * hands over a score, while some tests give the answer late or not at all. What the child sees is
 * read from the scene tree, and what the service was told from the call counts of stage.Gate.
 */
using Kestova.App;
using Kestova.Camps;
using Kestova.Model;
using static Kestova.Tests.App.AppStage;

namespace Kestova.Tests.App.UI;

/// <summary>Speaking practice, from home to the stars.</summary>
public class SpeakingTests
{
    /// <summary>
    /// Keeps the callback instead of judging, so that a test decides when the answer comes and what
    /// it says. The callback isn't cleared after use, so a reset can call it again with a failure.
    /// </summary>
    sealed class Ear : ISpeech
    {
        public Action<bool, float, string>? Answer;
        public string Heard = "";
        public event Action? OnAudioPlayCompleted { add { } remove { } }

        public void StartEvaluate(string sentence, Action<bool, float, string> callback) => (Heard, Answer) = (sentence, callback);
        public void StopEvaluate() { }
        public void PlayLastRecording() { }
        public void ForceResetAudioSession() => Answer?.Invoke(false, 0, "Session closed");
    }

    static readonly LessonWords colours = new C1_L01().Summary;

    readonly Ear ear = new();

    AppStage Open(string kind, LessonWords lesson)
    {
        var stage = new AppStage().SignIn();
        // Set before the speaking scene is opened, so that the scene finds this ear from the
        // start.
        stage.World.Set<ISpeech>(ear);
        User.OnClickedTalkingButton();
        stage.Wait(() => AppScenes.Instance.Current == "OralLesson", "the speaking scene");
        stage.Run(.5f);
        stage.Tap(kind);
        stage.Tap($"CAMP {lesson.Camp}");
        stage.Wait(() => stage.World.Root.Tree().Any(n => n.Shown && n.Name == "lesson"), "the lessons");
        stage.Run(1);
        stage.Wait(() => !stage.IsBusy, "quiet");
        stage.Tap(Cards(stage).First(c => c.AllBelow<Label>().Any(l => l.Text == lesson.Title)));
        stage.Wait(() => stage.Find("startRecordButton") is not null && stage.Screen.EndsWith("learning") && !stage.IsBusy, "the practice");
        stage.Run(1);
        return stage;
    }

    static IEnumerable<Node> Cards(AppStage stage) => stage.World.Root.Tree().Where(n => n.Shown && n.Name == "lesson");

    /// <summary>
    /// Needs a practice that shows its record button. The recording must have reached StartEvaluate
    /// before the answer is given, as Answer is null until the first one does.
    /// </summary>
    void Say(AppStage stage, float score)
    {
        stage.Tap("startRecordButton");
        stage.Run(1.1f);
        stage.Tap("stopRecordButton");
        ear.Answer!(true, score, "");
        stage.Run(1.8f);
    }

    static int Stars(AppStage stage) => stage["scoreBtnGroup"].Tree().Count(n => n.Shown && n.Name == "⭐");

    /// <summary>
    /// Neighbouring sentences can be on screen too, so the one whose middle is nearest to the
    /// middle of the world's width counts.
    /// </summary>
    static string Shown(AppStage stage) => stage.World.Root.Tree().Where(n => n.Shown && n.Name == "sentence").MinBy(n => MathF.Abs(n.Middle.X - World.Width / 2))!.Get<Label>()!.Text;

    [Fact]
    public void Words_earn_stars_and_the_last_one_counts_the_lesson()
    {
        using var stage = Open("flashToggle", colours);
        Assert.Equal(colours.Words[0].Text, Shown(stage));
        Say(stage, 4.3f);
        Assert.Equal((colours.Words[0].Text, 2, "Great"), (ear.Heard, Stars(stage), stage["scoreLabel"].Get<Label>()!.Text));
        // The first word is on screen already, so Count - 1 taps lead to the last.
        for (var i = 1; i < colours.Words.Count; i++)
        {
            stage.Tap("nextPartButton");
            stage.Run(1);
        }
        Assert.Equal(colours.Words[^1].Text, Shown(stage));
        Assert.Null(stage.Find("nextPartButton"));
        Say(stage, 2);
        Assert.Equal((0, "Bad"), (Stars(stage), stage["scoreLabel"].Get<Label>()!.Text));
        stage.Tap("restartRecordButton");
        // A score of 2 earns no star, yet the last word still records the lesson.
        stage.Wait(() => stage.Gate.Count("saveLearnHistory") == 1, "the record");
        // A failed try must bring the record button back and add no second record.
        ear.Answer!(false, 0, "没有找到麦克风");
        stage.Frame();
        Assert.NotNull(stage.Find("startRecordButton"));
        stage.Tap("back_Button");
        stage.Wait(() => stage.Find("history/row/total")?.Get<Label>()!.Text == "1张", "the counter");
        Assert.Equal(1, stage.Gate.Count("saveLearnHistory"));
    }

    [Fact]
    public void Stars_belong_to_the_sentence_that_was_read()
    {
        using var stage = Open("pictureToggle", new C4_L01().Summary);
        var first = Shown(stage);
        Say(stage, 4.3f);
        Assert.Equal((first, 3), (ear.Heard, Stars(stage)));

        stage.Tap("restartRecordButton");
        stage.Tap("nextPartButton");
        stage.Tap("back_Button");
        Assert.Equal(first, Shown(stage));
        // It ends by itself after a minute; the answer comes when the child has gone on.
        stage.Run(61);
        // The recording has stopped without a tap on the stop button, and its answer is still
        // open. The 5 that comes after the next tap must put no stars on the new sentence.
        Assert.Null(stage.Find("timerGroup"));
        stage.Tap("nextPartButton");
        ear.Answer!(true, 5, "");
        stage.Run(1);
        Assert.NotEqual(first, Shown(stage));
        Assert.Null(stage.Find("scoreBtnGroup"));
        Assert.Equal(0, stage.Gate.Count("saveLearnHistory"));
    }

    [Fact]
    public void Who_leaves_while_the_ear_still_judges_can_speak_again_elsewhere()
    {
        using var stage = Open("flashToggle", colours);
        stage.Tap("startRecordButton");
        stage.Run(1.1f);
        stage.Tap("stopRecordButton");
        stage.Run(.5f);
        Assert.NotNull(stage.Find("listening"));
        stage.Tap("back_Button");
        stage.Wait(() => Cards(stage).Any() && !stage.IsBusy, "the lessons");
        stage.Run(1);
        stage.Tap(Cards(stage).First());
        stage.Wait(() => stage.Find("startRecordButton") is not null && !stage.IsBusy, "the practice");
        // The ear has given no answer, so a listening state carried over from the first visit
        // would show up now.
        Assert.Null(stage.Find("listening"));
    }

    [Fact]
    public void The_list_stays_where_the_child_left_it()
    {
        using var stage = Open("pictureToggle", new C4_L01().Summary);
        stage.Tap("back_Button");
        Return();
        List().Position = Vector2.Zero;
        stage.Tap(Cards(stage).Last());
        stage.Wait(() => stage.Screen.EndsWith("learning") && !stage.IsBusy, "the practice");
        stage.Run(1);
        stage.Tap("back_Button");
        Return();
        Assert.Equal(0, List().Position.Y, .01f);

        // Looked up anew at each call, because the list may be another object after the way back.
        ScrollView List() => stage["lessons"].Get<ScrollView>()!;

        void Return()
        {
            stage.Wait(() => stage.Screen == "oral_picture_lesson" && Cards(stage).Any() && !stage.IsBusy, "the lessons");
            stage.Run(1);
        }
    }

    [Fact]
    public void Automatic_play_runs_to_the_last_sentence_and_rests_there()
    {
        var sky = new C3_L01().Summary;
        using var stage = Open("extendToggle", sky);
        stage.Tap("autoButton");
        stage.Wait(() => Shown(stage) == sky.Tale[^1].Text, "the last sentence");
        // The auto button has to come back after the last sentence, which shows that playing has
        // stopped by itself.
        stage.Wait(() => stage.Find("autoButton") is not null, "its end");
        Assert.NotNull(stage.Find("repeatButton"));
    }
}
