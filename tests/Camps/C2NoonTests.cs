/*
 * Plays two quizzes of lesson 9: one acts out each right answer, the other changes its scene on
 * the way. Open starts a quiz and hands it over as its own type; the tests then wait for canClick
 * before they answer, since the quiz isn't ready for it earlier.
 */
using Kestova.Camps;
using Kestova.Lessons;

namespace Kestova.Tests;

/// <summary>What the scripts of camp 2, lessons 9 to 16, promise: waits, tables and subtitles.</summary>
public class C2NoonTests : ScriptTests
{
    T Open<T>(string key) where T : Part
    {
        stage.Services.Stays = true;
        stage.Play(key);
        return (T)stage.Player.CurrentPart!;
    }

    [Fact]
    public void L09_V7_acts_out_what_is_right()
    {
        var quiz = Open<C2_L09_V7>("C2_L09_V7");
        Assert.True(stage.Until(() => quiz.canClick));
        foreach (var (word, frames) in new[] { ("fly", "🕊️"), ("run", "dog runs"), ("hop", "rabbit hops"), ("climb", "🧗🏻") })
        {
            // A wrong answer comes first, and the right one must be acted out all the same.
            stage.Tap(word == "fly" ? "walk" : "fly");
            stage.Tap(word);
            // Eight looks, .96 seconds in all, must each meet a picture of the right motion.
            for (var i = 0; i < 8; i++)
            {
                stage.Run(.12f);
                Assert.StartsWith(frames, quiz.char_Anim!.Node.Get<Picture>()!.Sprite!.Name);
            }
            Assert.False(quiz.GetCardTransform(quiz.cardTransList, word)!["outline"].Shown);
            Assert.True(stage.Until(() => !quiz.char_Anim!.Node.Active));
            Assert.True(stage.Until(() => quiz.canClick));
        }
    }

    [Fact]
    public void L09_V8_goes_out_into_the_garden_with_its_seventh_question()
    {
        var quiz = Open<C2_L09_V8>("C2_L09_V8");
        for (var question = 0; question < 10; question++)
        {
            Assert.True(stage.Until(() => quiz.canClick && quiz.questionNum == question));
            // Counting begins at 0, so the seventh question is number 6.
            Assert.Equal((question < 6, question >= 6), (quiz.panel_1!.Active, quiz.panel_2!.Active));
            stage.Drag(quiz.dragname, quiz.dropname);
        }
        Assert.True(stage.Until(() => stage.Services.QuizScores.Count > 0));
        // One entry only, ten answers at 100 each.
        Assert.Equal([1000], stage.Services.QuizScores);
    }
}
