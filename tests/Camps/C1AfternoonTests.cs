/*
 * Plays parts of lesson 16 on a test stage and checks what a child would meet: pictures,
 * subtitles, scores and the end. Quiz brings a part to its first question; the tests then tap
 * things by name, move the clock with Run or Until and read the part's own fields. Wrong, early
 * and repeated taps are mixed in to show that they don't count.
 */
using Kestova.Camps;
using Kestova.Lessons;

namespace Kestova.Tests;

/// <summary>What the scripts of camp 1, lessons 16 to 20, promise: waits, tables and subtitles.</summary>
public class C1AfternoonTests : ScriptTests
{
    // A quiz whose demonstration is over, and that waits for the child.
    T Quiz<T>(string key) where T : QuizPart
    {
        stage.Services.Stays = true;
        stage.Play(key);
        var quiz = (T)stage.Player.CurrentPart!;
        // Either clicks are allowed already or the demonstration waits at its next button; only
        // then is Next pressed. Both waits are asserted, so a stuck part fails here.
        Assert.True(stage.Until(() => quiz.canClick || stage.Player.nextButtonObj!.Shown));
        if (stage.Player.nextButtonObj!.Shown) stage.Player.Next();
        Assert.True(stage.Until(() => quiz.canClick));
        return quiz;
    }

    [Fact]
    public void L16_V2_lets_somebody_answer_every_third_line()
    {
        Play("C1_L16_V2", new Moment(1.6f, "", "Listen! What's that?"));
        var part = (C1_L16_V2)stage.Player.CurrentPart!;
        for (var section = 0; section < 10; section++)
        {
            Assert.True(part.normalPanel!.Shown);
            stage.Run(1.1f);
            // Section 9 is a third one too but keeps its panel. Where an item moves, the button is
            // still missing at 1.1 + 2.7 seconds plus the clip's length, and must have come .4
            // seconds later.
            var moves = section is 0 or 3 or 6;
            Assert.Equal((!moves, moves ? 1 : 0), (part.normalPanel.Shown, part.itemsList.Count(i => i.Shown)));
            stage.Run(part.clipList[section]!.Length + 2.7f);
            Assert.Equal(!moves, stage.Player.nextButtonObj!.Shown);
            stage.Run(.4f);
            Assert.True(stage.Player.nextButtonObj.Shown);
            // Who leaves at once sees nothing of the section before.
            if (section == 1)
            {
                stage.Player.Previous();
                stage.Player.Next();
            }
            stage.Player.Next();
        }
        Assert.Equal(1, Ends);
    }

    [Fact]
    public void L16_V4_repeats_its_sound_until_the_right_window_is_touched()
    {
        var quiz = Quiz<C1_L16_V4>("C1_L16_V4");
        // Questions count from 1 and each number names its window, so window 0 is wrong in all
        // seven.
        for (var i = 1; i < 8; i++)
        {
            stage.Until(() => quiz.canClick);
            Assert.Equal((i, "Listen! What's that?"), (quiz.questionNum, stage.Subtitle));
            stage.Run(5);
            Assert.True(quiz.loopAudio!.IsPlaying);
            stage.Tap("window 0");
            Assert.Equal("No, a bell says ding, ding.", stage.Subtitle);
            // Nobody has to hear that to its end, and it doesn't come back.
            stage.Tap($"window {i}");
            stage.Tap($"window {i}");
            Assert.False(quiz.loopAudio.IsPlaying);
            Assert.True(quiz.itemsList[i][1].Shown);
            stage.Run(1.6f);
            Assert.EndsWith("!", stage.Subtitle);
        }
        stage.Run(2);
        Assert.Equal(1, Ends);
    }

    [Fact]
    public void L16_V6_wants_to_know_first_who_it_is()
    {
        var quiz = Quiz<C1_L16_V6>("C1_L16_V6");
        // The dot fills place 0, so question i reads turns[i]. A capital wants "who talks", a
        // small letter "who listens"; R or r is right, L or l left. Question 3 is 'r', so
        // listenHenry[3] must be shown.
        string turns = ".RRrLrLrLlLlr";
        for (var i = 1; i <= 12; i++)
        {
            var talks = char.IsUpper(turns[i]);
            stage.Tap($"thing {i}");
            stage.Tap(talks ? "who listens" : "who talks");
            Assert.Equal((-1, i), (quiz.henrySelectedIdx, quiz.questionNum));
            stage.Tap(talks ? "who talks" : "who listens");
            Assert.True(talks ? quiz.talkAnimator!.Playing == (turns[i] == 'R' ? "Talk Right" : "Talk Left") : quiz.listenHenry![turns[i] == 'r' ? 3 : 2].Shown);
            // The neighbour is a wrong thing; after 12 it wraps round to 1.
            stage.Tap($"thing {i % 12 + 1}");
            stage.Tap($"thing {i}");
            Assert.True(quiz.itemsList[i][0].Shown);
            stage.Run(1.1f);
        }
        Assert.Equal(1, Ends);
    }

    [Fact]
    public void L16_V7_takes_pairs_in_either_order()
    {
        Play("C1_L16_V7", new Moment(3.1f, "thing_0", ""));
        var quiz = (C1_L16_V7)stage.Player.CurrentPart!;
        Assert.All(quiz.itemsList, item => Assert.True(item[0].Shown));
        stage.Until(() => quiz.canClick);
        Assert.DoesNotContain(quiz.itemsList, item => item[0].Shown);
        for (var i = 0; i < 6; i++)
        {
            // First a card with itself, then with one of another pair, then the true pair, second
            // card first. For i = 0 that is 0,0, then 0,3, then 1,0. For i = 5 the other card
            // would be 13, past the last one, so 10,10 is tried again.
            foreach (var (one, other) in new[] { (2 * i, 2 * i), (2 * i, i < 5 ? 2 * i + 3 : 2 * i), (2 * i + 1, 2 * i) })
            {
                stage.Tap(quiz.itemsList[one]);
                stage.Tap(quiz.itemsList[other]);
                Assert.Equal((i, 0), (quiz.questionNum, Ends));
                stage.Run(.7f);
            }
            Assert.Equal(10 - 2 * i, quiz.itemsList.Count(item => item.Shown));
        }
        Assert.Equal(1, Ends);
    }

    [Fact]
    public void L16_V8_shows_a_picture_to_each_question()
    {
        var quiz = Quiz<C1_L16_V8>("C1_L16_V8");
        for (var i = 0; i < 10; i++)
        {
            stage.Until(() => quiz.canClick);
            Assert.Equal([i], Enumerable.Range(0, 10).Where(q => quiz.descImg![q].Shown));
            // One wrong card in each question costs no points: the score is still 1000, and it is
            // reported once.
            stage.Tap($"card {(i + 1) % 10}");
            stage.Run(.6f);
            stage.Tap($"card {i}");
            stage.Tap($"card {i}");
            Assert.Equal(quiz.cards[i]._rightdescription, stage.Subtitle);
        }
        stage.Run(8);
        Assert.Equal([1000], stage.Services.QuizScores);
    }
}
