using Kestova.Camps;
using Kestova.Engine;
using Kestova.Lessons;

namespace Kestova.Tests;

/// <summary>What the scripts of camp 3, lessons 9 to 16, promise: waits, tables and subtitles.</summary>
public class C3NoonTests : ScriptTests
{
    T Open<T>(string key) where T : Part
    {
        stage.Services.Stays = true;
        stage.Play(key);
        return (T)stage.Player.CurrentPart!;
    }

    [Fact]
    public void L09_V4_ticks_stay()
    {
        var quiz = Open<C3_L09_V4>("C3_L09_V4");
        for (var question = 0; question < 3; question++)
        {
            Assert.True(stage.Until(() => quiz.canClick && quiz.questionNum == question));
            stage.Tap(quiz.problems[question]._answer);
            Assert.Equal(question, quiz.cardTransList.Count(card => card["right"].Active));
            Assert.True(stage.Until(() => quiz.questionNum > question));
            Assert.Equal(question + 1, quiz.cardTransList.Count(card => card["right"].Active));
        }
    }

    [Fact]
    public void L10_V3_the_bucket_hangs_beside_the_finger_and_jumps_for_what_is_right()
    {
        var quiz = Open<C3_L10_V3>("C3_L10_V3");
        Assert.True(stage.Until(() => quiz.canClick));
        foreach (var (name, jumps) in new[] { ("stone", false), ("sand", true) })
        {
            stage.Tap(name);
            stage.Run(.2f);
            Assert.Equal(stage.World.Pointer.Position - new System.Numerics.Vector2(100, 0), quiz.bucketObj!.WorldPosition);
            Assert.Equal((!jumps, jumps), (quiz.bucketObj["stand"].Active, quiz.bucketObj["anim"].Active));
        }
        Assert.True(stage.Until(() => quiz.questionNum == 1));
        Assert.True(stage.Until(() => quiz.bucketObj!["stand"].Active, 1));
    }

    [Fact]
    public void L10_V4_builds_in_the_order_that_was_shown_and_without_the_last_card()
    {
        var part = Open<C3_L10_V4>("C3_L10_V4");
        for (var section = 0; section < part.introSectionCount; section++)
        {
            Assert.True(stage.Until(() => stage.Player.nextButtonObj!.Shown));
            var isLast = section == part.introSectionCount - 1;
            Assert.Equal(!isLast, part.cards[section].Node.WorldPosition == part.itemTranforms[section].WorldPosition && !isLast);
            Assert.Equal(isLast, part.cards[section].Node["wrong"].Active);
            stage.Player.Next();
        }
        Assert.True(stage.Until(() => part.isCanClick));
        Assert.Equal([true, true, true, true, false], part.cards.Select(c => c.isDraggable));
        void Drag(int card, int place) => stage.Drag(part.cards[card].Node.Middle, part.itemTranforms[place].Middle);
        Drag(1, 1);
        Drag(0, 1);
        Assert.Equal(0, part.answerNum);
        for (var card = 0; card < 4; card++)
        {
            Assert.True(stage.Until(() => part.isCanClick));
            Drag(card, card);
            Assert.Equal((card + 1, (card + 1) * 100), (part.answerNum, part._score));
        }
        Assert.True(stage.Until(() => Ends > 0));
    }

    [Fact]
    public void L10_V5_completes_words()
    {
        var part = Open<C3_L10_V5>("C3_L10_V5");
        for (var section = 0; section < 4; section++)
        {
            Assert.True(stage.Until(() => stage.Player.nextButtonObj!.Shown));
            Assert.False(part.letterPanel!.Shown);
            stage.Player.Next();
        }
        foreach (var (gap, word, wrong, right) in new[] { ("_and", "sand", "t", "s"), ("ne_t", "nest", "c", "s"), ("sto_e", "stone", "s", "n"), ("bu_ket", "bucket", "s", "c") })
        {
            Assert.True(stage.Until(() => part.isCanClick));
            Assert.Equal((gap, ""), (part.putText!.Text, part.correctTxt!.Text));
            stage.Tap(wrong);
            Assert.Equal("No, that's not right.", stage.Subtitle);
            stage.Tap(right);
            Assert.Equal(("That's right.", word), (stage.Subtitle, part.correctTxt.Text));
        }
        Assert.True(stage.Until(() => Ends > 0));
    }
}
