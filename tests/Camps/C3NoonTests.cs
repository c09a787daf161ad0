/*
 * Plays the middle lessons of camp 3 from their first moment and follows each through its sections
 * and questions. Open starts a script and hands back its part in the type the test needs, and the
 * test then waits with Until for the part to be ready before it taps, drags or presses a button.
 * What the part counts, such as questionNum, sectionNo or answerNum, is compared with what the
 * child would see and hear. Most tests go on to the end of the script, which shows in Ends.
 */
using Kestova.Camps;
using Kestova.Engine;
using Kestova.Lessons;

namespace Kestova.Tests;

/// <summary>What the scripts of camp 3, lessons 9 to 16, promise: waits, tables and subtitles.</summary>
public class C3NoonTests : ScriptTests
{
    /// <summary>
    /// The cast fails at once if the key leads to a part of another kind.
    /// </summary>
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
            // Straight after the tap the new tick is not there yet, but the earlier ones are. For
            // question 1 the count is 1 here and 2 when the next question has begun.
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
            // The bucket's place is reckoned from the finger, 100 to the left of it, and this
            // holds for a wrong thing as well as for the right one.
            Assert.Equal(stage.World.Pointer.Position - new System.Numerics.Vector2(100, 0), quiz.bucketObj!.WorldPosition);
            Assert.Equal((!jumps, jumps), (quiz.bucketObj["stand"].Active, quiz.bucketObj["anim"].Active));
        }
        Assert.True(stage.Until(() => quiz.questionNum == 1));
        // The jump must be over within a second of the next question, or the bucket would still be
        // moving when it is asked.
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
            // Each card but the last has to lie exactly on its place when the button shows. For
            // the last both sides are false, and its cross is checked instead.
            Assert.Equal(!isLast, part.cards[section].Node.WorldPosition == part.itemTranforms[section].WorldPosition && !isLast);
            Assert.Equal(isLast, part.cards[section].Node["wrong"].Active);
            stage.Player.Next();
        }
        Assert.True(stage.Until(() => part.isCanClick));
        Assert.Equal([true, true, true, true, false], part.cards.Select(c => c.isDraggable));
        void Drag(int card, int place) => stage.Drag(part.cards[card].Node.Middle, part.itemTranforms[place].Middle);
        // Card 1 is on its own place but out of turn, and card 0 is in turn but on the wrong
        // place. Neither counts, so the order and the place both matter.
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
        // Each entry is the word with its gap, the full word, a wrong letter and the right one. In
        // "ne_t" the c is refused and the s makes "nest".
        foreach (var (gap, word, wrong, right) in new[] { ("_and", "sand", "t", "s"), ("ne_t", "nest", "c", "s"), ("sto_e", "stone", "s", "n"), ("bu_ket", "bucket", "s", "c") })
        {
            Assert.True(stage.Until(() => part.isCanClick));
            Assert.Equal((gap, ""), (part.putText!.Text, part.correctTxt!.Text));
            stage.Tap(wrong);
            Assert.Equal("No, that's not right.", stage.Subtitle);
            // The right letter follows the wrong one with no wait, so a mistake must leave the
            // question open for taps.
            stage.Tap(right);
            Assert.Equal(("That's right.", word), (stage.Subtitle, part.correctTxt.Text));
        }
        Assert.True(stage.Until(() => Ends > 0));
    }

    [Fact]
    public void L11_V11_turns_its_own_pages()
    {
        var part = Open<C3_L11_V11>("C3_L11_V1");
        // Sets the looks at a fixed distance from the turning of the pages. Each round then runs
        // the clip's length and one second in all, so the looks keep their distance.
        stage.Run(1.55f);
        for (var section = 0; section < part.contentList.Length; section++)
        {
            // At .8 after the clip's length the page must still be the same, and by the next round
            // it must have turned, without the button ever showing at these looks.
            stage.Run(part.clipList[section]!.Length + .8f);
            Assert.Equal((section, part.contentList[section], false), (part.sectionNo, stage.Subtitle, stage.Player.nextButtonObj!.Shown));
            stage.Run(.2f);
        }
        Assert.True(stage.Until(() => Ends == 1, .3f));
    }

    [Fact]
    public void L11_V2_waits_for_the_child_after_its_first_lines()
    {
        var part = Open<C3_L11_V2>("C3_L11_V2");
        bool Waits() => stage.Player.nextButtonObj!.Shown;
        // Each entry is a press and the section at which the button shows next. From the start,
        // sections 0 and 1 pass by themselves and 2 waits. Previous from 3, and Refresh at 2,
        // begin at 0 again and also come to rest at 2.
        foreach (var (press, section) in new (Action, int)[] { (() => { }, 2), (stage.Player.Next, 3), (stage.Player.Refresh, 3), (stage.Player.Previous, 2), (stage.Player.Refresh, 2), (stage.Player.Next, 3), (stage.Player.Next, 4), (stage.Player.Next, 5) })
        {
            press();
            Assert.False(Waits());
            // Back to the beginning is back to the lines that go on by themselves.
            if (press == stage.Player.Previous || section == 2) Assert.Equal(0, part.sectionNo);
            Assert.True(stage.Until(Waits));
            Assert.Equal(section, part.sectionNo);
            // A section without a "right" child counts as unticked, and the tick must be on the
            // present section and no other.
            Assert.Equal([section], part._parent!.Children.Index().Where(c => c.Item.Child("right") is { Active: true }).Select(c => c.Index));
        }
        stage.Player.Next();
        Assert.True(stage.Until(() => part.isCanClick));
        // One press leads from section 5 to 7, so section 6 does not wait for the child.
        Assert.Equal(7, part.sectionNo);
        stage.Tap("scissors");
        Assert.True(stage.Until(() => part.answerNum == 1));
    }

    [Fact]
    public void L11_V4_shows_its_scenes_before_it_asks()
    {
        var part = Open<C3_L11_V4>("C3_L11_V4");
        for (var scene = 0; scene < 4; scene++)
        {
            Assert.True(stage.Until(() => stage.Subtitle == part.contentList[scene]));
            // The scenes take turns, one shown at a time, while the things needed for the
            // questions stay hidden. Afterwards it is the other way round.
            Assert.Equal([scene], part._parent!.Children.Index().Where(c => c.Item.Shown).Select(c => c.Index));
            Assert.False(part.Node["Common"].Shown);
        }
        Assert.True(stage.Until(() => part.isCanClick));
        Assert.Equal((false, true), (part._parent!.Shown, part.Node["Common"].Shown));
    }

    [Fact]
    public void L11_V5_asks_who_it_is_once()
    {
        var part = Open<C3_L11_V5>("C3_L11_V5");
        // Rounds 0 to 4 are the sections that introduce, and rounds 5 to 9 are questions 0 to 4.
        for (var i = 0; i < 10; i++)
        {
            Assert.True(stage.Until(() => i < 5 ? part.sectionNo == i : part.canClick && part.questionNum == i - 5));
            // The remainder picks rounds 3 and 8, the same figure once introduced and once asked
            // for. Single also fails if two headings are active together.
            Assert.Equal(i % 5 == 3 ? "Who is it?" : "What is it?", part.Node["top"].Children.Single(c => c.Active).Below<Label>()!.Text);
            if (i < 5) continue;
            Assert.Equal(("", ""), (stage.Subtitle, part.putText!.Text));
            stage.Tap(part.problems[i - 5]._answer);
            Assert.Equal(part.problems[i - 5]._answer, part.putText.Text);
        }
        Assert.True(stage.Until(() => Ends == 1));
        Assert.Equal(500, part._score);
    }
}
