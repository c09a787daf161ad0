/*
 * Plays single scenes of camp 7 as a child would and checks what the scene counts, says and shows.
 * A test opens its scene by key, waits with Until for the moment when input is wanted, taps or
 * drags, and then compares counters and the subtitle. The stage, Open and Seen come from the base
 * class. The order matters: input sent before canClick or before the buttons show tests something
 * else than an answer.
 */
using Kestova.Camps;
using Kestova.Engine;
using Kestova.Lessons;

namespace Kestova.Tests;

/// <summary>The scripts of lessons 13 to 17 of camp 7, and those that lessons 7 and 19 share with them.</summary>
public class C7_L13_L18Tests : ScriptTests
{
    /// <summary>
    /// Both answers lead on to the next question, but with different replies: yes ends with
    /// _extraQuestion, no with _wrongDescription.
    /// </summary>
    [Theory]
    [InlineData("yes", "always")]
    [InlineData("no", "never")]
    public void L13_V5_builds_the_sentence_that_belongs_to_yes_or_no(string answer, string often)
    {
        var part = Open<C7_L13_V5>("C7_L13_V5");
        Assert.True(stage.Until(() => part.canClick));
        // Before yes or no no word counts, and nobody changes it afterwards.
        stage.Tap("I");
        Assert.Equal(0, part.quizSubIdx);
        stage.Tap(answer);
        stage.Tap(answer == "yes" ? "no" : "yes");
        Assert.Equal(answer == "yes" ? 0 : 1, part.selectedYesNoBtnIdx);
        // The first word is right and the second is the opposite of the wanted one, so quizSubIdx
        // has to stop at 1.
        foreach (var word in new[] { "I", answer == "yes" ? "never" : "always" }) stage.Tap(word);
        Assert.Equal(1, part.quizSubIdx);
        stage.Tap(often);
        stage.Tap("brush my teeth");
        stage.Frame();
        Assert.Equal((answer == "yes" ? part.problems[0]._extraQuestion : part.problems[0]._wrongDescription, true), (stage.Subtitle, part.quizItemsList[0][answer].Shown));
        Assert.True(stage.Until(() => part.questionNum == 1));
        // The next question starts from nothing: -1 means that neither yes nor no is chosen.
        Assert.Equal((-1, 0, false), (part.selectedYesNoBtnIdx, part.quizSubIdx, part.yesBtn!["right"].Active));
    }

    /// <summary>
    /// Three different things complete the answer. Fish taken three times gives quizSubIdx 1, and
    /// the drum costs a reply but not what was already found.
    /// </summary>
    [Fact]
    public void L14_V3_counts_each_thing_once()
    {
        var part = Open<C7_L14_V3>("C7_L14_V3");
        Assert.True(stage.Until(() => part.canClick));
        foreach (var thing in new[] { "fish", "fish", "fish" }) stage.Tap(thing);
        Assert.Equal((1, 0), (part.quizSubIdx, part.questionNum));
        stage.Tap("drum");
        Assert.Equal(part.problems[0]._wrongDescription, stage.Subtitle);
        Assert.True(stage.Until(() => part.canClick));
        stage.Tap("tangerine");
        stage.Tap("dumplings");
        stage.Frame();
        Assert.Equal((part.problems[0]._extraQuestion, true), (stage.Subtitle, part.quizItemsList[0]["right"].Shown));
        Assert.True(stage.Until(() => part.questionNum == 1));
        Assert.Equal((0, false), (part.quizSubIdx, part.btnsList.Any(b => b["right"].Active)));
    }

    [Fact]
    public void L17_V3_shows_its_buttons_only_while_an_answer_is_wanted()
    {
        var part = Open<C7_L17_V3>("C7_L17_V3");
        foreach (var (answer, reply) in new[] { ("yes", part.problems[0]._extraQuestion), ("no", part.problems[1]._wrongDescription) })
        {
            Assert.False(part.btnsPanel!.Shown);
            Assert.True(stage.Until(() => part.btnsPanel.Shown), $"no buttons at \"{stage.Subtitle}\"");
            // Kept before the tap, because the reply's picture and the count that follows are both
            // judged by the question just answered.
            var question = part.questionNum;
            stage.Frame();
            stage.Tap(part.btnsList[answer == "yes" ? 0 : 1]);
            stage.Frame();
            Assert.Equal((reply, false, true), (stage.Subtitle, part.btnsPanel.Shown, part.quizItemsList[question][answer].Shown));
            Assert.True(stage.Until(() => part.questionNum == question + 1));
        }
    }

    /// <summary>
    /// A wrong costume moves on without points, so only the fox counts among the first two. Eight
    /// right ones follow: 100 + 8 * 100 = 900.
    /// </summary>
    [Fact]
    public void L17_V8_gives_each_question_one_try_and_then_everybody_undresses()
    {
        var part = Open<C7_L17_V8>("C7_L17_V8");
        // The wait comes first because a drag made while canClick is false would not be an answer.
        void Dress(string who, int costume)
        {
            Assert.True(stage.Until(() => part.canClick), $"closed at \"{stage.Subtitle}\"");
            stage.Drag(Seen($"item {costume}").Middle, stage[who].Middle);
            stage.Frame();
        }
        Dress("fox", 0);
        Assert.Equal(part.problems[0]._extraQuestion, stage.Subtitle);
        Dress("rabbit", 1);
        Assert.Equal(part.problems[1]._wrongDescription, stage.Subtitle);
        Assert.True(stage.Until(() => part.questionNum == 2));
        Assert.Equal((100, true, false), (part._score, stage["item 1"].Shown, stage["fox"]["right"].Shown));
        (string Who, int Costume)[] rest = [("rabbit", 2), ("bear", 3), ("panda", 4), ("mouse", 5), ("bear", 6), ("fox", 7), ("rabbit", 8), ("panda", 9)];
        foreach (var (who, costume) in rest)
        {
            Dress(who, costume);
            // Who is dressed twice must wear only the later costume: the bear gets 3, then 6, and
            // only "6" may be shown.
            Assert.Equal($"{costume}", Assert.Single(stage[who]["right"].Children, look => look.Shown).Name);
        }
        Assert.True(stage.Until(() => part._score == 900));
    }
}
