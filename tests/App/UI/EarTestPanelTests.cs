/*
 * Runs the speaking panel with a fake speech service that is put into the world before the panel
 * is built. The test taps a word and the start and stop buttons, and the fake keeps the callback
 * so that the test decides when and what to answer.
 */
using Kestova.App;

namespace Kestova.Tests.App.UI;

public class EarTestPanelTests
{
    sealed class Ear : ISpeech
    {
        public Action<bool, float, string>? Answer;
        public string Heard = "";

        public void StartEvaluate(string sentence, Action<bool, float, string> callback) => (Heard, Answer) = (sentence, callback);
        /// <summary>
        /// Answers within the call, so the score is on the screen right after the tap. 4.275 x 20
        /// makes the 85.5 expected below.
        /// </summary>
        public void StopEvaluate() => Answer!(true, 4.275f, "");
        /// <summary>
        /// The interface asks for the event, but nothing here raises it, so subscribers are simply
        /// dropped.
        /// </summary>
        public event Action? OnAudioPlayCompleted { add { } remove { } }
        public void PlayLastRecording() { }
        public void ForceResetAudioSession() { }
    }

    [Fact]
    public void A_spoken_word_gets_its_score_and_the_next_one_waits_a_moment()
    {
        var stage = new Stage();
        var ear = new Ear();
        stage.World.Set<ISpeech>(ear);
        stage.Add(EarTestPanel.Build());
        stage.Frame();
        stage.Tap("apple");
        stage.Tap("start");
        stage.Tap("book");
        stage.Tap("stop");
        Assert.Equal(("apple", "85.5", "非常出色！"), (ear.Heard, Text("score"), Text("message")));

        stage.Tap("book");
        stage.Tap("start");
        // Within about two seconds of a result, start does nothing. The word tapped meanwhile is
        // kept and used after the wait.
        Assert.Equal("apple", ear.Heard);
        stage.Run(2.1f);
        stage.Tap("start");
        ear.Answer!(false, 0, "no microphone");
        Assert.Equal(("book", "错误: no microphone"), (ear.Heard, Text("error")));

        string Text(string name) => stage[name].Get<Label>()!.Text;
    }
}
