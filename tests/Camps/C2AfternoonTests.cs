/*
 * Plays four card quizzes of the second camp and checks that each says its instruction before it
 * takes an answer, and whether the sign on the right card is still there when the next question
 * has come.
 */
using Kestova.Camps;
using Kestova.Lessons;

namespace Kestova.Tests;

/// <summary>What the scripts of camp 2, lessons 17 to 25, promise: waits, tables and subtitles.</summary>
public class C2AfternoonTests : ScriptTests
{
    [Theory]
    [InlineData("C2_L17_V8", true)]
    [InlineData("C2_L18_V8", false)]
    [InlineData("C2_L19_V3", true)]
    [InlineData("C2_L19_V8", false)]
    public void Quizzes_say_first_what_to_do(string key, bool ticks)
    {
        stage.Services.Stays = true;
        stage.Play(key);
        stage.Run(.1f);
        var quiz = (CardQuizPart)stage.Player.CurrentPart!;
        var (instruction, first) = (stage.Subtitle, quiz.GetCardTransform(quiz.cardTransList, quiz.problems[0]._answer)!);
        // This tap falls into the instruction and must bring no points.
        stage.Tap(first);
        stage.Run(((Clip)$"say:{instruction}").Length);
        Assert.Equal((instruction, 0), (stage.Subtitle, quiz._score));
        Assert.True(stage.Until(() => quiz.canClick));
        Assert.Equal(quiz.problems[0]._questionText, stage.Subtitle);
        stage.Tap(first);
        // The second tap on the same card must not raise the score above 100.
        stage.Tap(first);
        Assert.True(stage.Until(() => quiz.questionNum == 1));
        stage.Run(.1f);
        Assert.Equal((ticks, 100), (first["right"].Shown, quiz._score));
    }
}
