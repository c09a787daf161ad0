/*
 * Plays scripted lessons on a simulated stage and compares their public state with what a child
 * should see and hear. A test opens a lesson by its key, lets time pass with stage.Run or waits
 * for a condition with stage.Until, and acts through taps, drags, direct click calls or the Next,
 * Previous and Refresh buttons of stage.Player. Steps build on each other: a check right after a
 * press demands an immediate reaction, while a check after a wait leaves room for speech and
 * animation. Where a table of presses and expected results is walked, each row starts from the
 * state that the row before it left behind.
 */
using Kestova.Camps;
using Kestova.Engine;
using Kestova.Lessons;

namespace Kestova.Tests;

/// <summary>What the scripts of camp 3, lessons 9 to 16, promise: waits, tables and subtitles.</summary>
public class C3_L09_L16Tests : ScriptTests
{
    /// <summary>
    /// The tick of an answered card outlives its question. It isn't there yet at the moment of the
    /// tap, but has come by the time the quiz moves on: during question 1 the count is 1 right
    /// after the tap and 2 afterwards.
    /// </summary>
    [Fact]
    public void L09_V4_ticks_stay()
    {
        var quiz = Open<C3_L09_V4>("C3_L09_V4");
        for (var question = 0; question < 3; question++)
        {
            Asks(quiz, question);
            stage.Tap(quiz.problems[question]._answer);
            Assert.Equal(question, quiz.cardTransList.Count(card => card["right"].Active));
            Assert.True(stage.Until(() => quiz.questionNum > question));
            Assert.Equal(question + 1, quiz.cardTransList.Count(card => card["right"].Active));
        }
    }

    [Fact]
    public void L10_V3_the_bucket_hangs_beside_the_finger_and_jumps_for_what_is_right()
    {
        // The ball is wrong and the sand is right. Both draw the bucket to the finger, but only
        // the sand swaps the "stand" picture for the "anim" one.
        var quiz = Open<C3_L10_V3>("C3_L10_V3");
        Assert.True(stage.Until(() => quiz.canClick));
        foreach (var (name, jumps) in new[] { ("ball", false), ("sand", true) })
        {
            stage.Tap(name);
            stage.Run(.2f);
            // The bucket keeps 100 units to the left of the pointer. The comparison is exact, so
            // the bucket must have arrived within the .2 seconds.
            Assert.Equal(stage.World.Pointer.Position - new System.Numerics.Vector2(100, 0), quiz.bucketObj!.WorldPosition);
            Assert.Equal((!jumps, jumps), (quiz.bucketObj["stand"].Active, quiz.bucketObj["anim"].Active));
        }
        Assert.True(stage.Until(() => quiz.questionNum == 1));
        Assert.True(stage.Until(() => quiz.bucketObj!["stand"].Active, 1));
        // Single fails on none as well as on two, so after a wrong and a right tap exactly one
        // thing lies in the bucket.
        Assert.Single(quiz.bucketObj!["inside"].Children);
    }

    [Fact]
    public void L10_V4_builds_in_the_order_that_was_shown_and_without_the_last_card()
    {
        // In the introduction each card but the last lands on its own place, and the last one gets
        // the "wrong" sign instead. That is why it can't be dragged later and only four cards are
        // to be placed.
        var part = Open<C3_L10_V4>("C3_L10_V4");
        for (var section = 0; section < part.introSectionCount; section++)
        {
            Assert.True(stage.Until(() => stage.Player.nextButtonObj!.Shown));
            var isLast = section == part.introSectionCount - 1;
            // For the last card both sides are false whatever its position, so this line holds
            // only the earlier cards to their places. The next line covers the last.
            Assert.Equal(!isLast, part.cards[section].Node.WorldPosition == part.itemTranforms[section].WorldPosition && !isLast);
            Assert.Equal(isLast, part.cards[section].Node["wrong"].Active);
            stage.Player.Next();
        }
        Assert.True(stage.Until(() => part.isCanClick));
        Assert.Equal([true, true, true, true, false], part.cards.Select(c => c.isDraggable));
        void Drag(int card, int place) => stage.Drag(part.cards[card].Node.Middle, part.itemTranforms[place].Middle);
        // Card 1 goes to its own place but before its turn, then card 0 has its turn but goes to
        // the wrong place. Neither may count, so order and place both matter.
        Drag(1, 1);
        Drag(0, 1);
        Assert.Equal(0, part.answerNum);
        for (var card = 0; card < 4; card++)
        {
            Assert.True(stage.Until(() => part.isCanClick));
            Drag(card, card);
            // Each card brings 100 points: after card 2 the answers are 3 and the score is 300.
            Assert.Equal((card + 1, (card + 1) * 100), (part.answerNum, part._score));
        }
        Assert.True(stage.Until(() => Ends > 0));
    }

    [Fact]
    public void L10_V5_completes_words()
    {
        // Four told sections come first, each waiting for Next with the letters hidden. Then four
        // words are asked, and each passes through a wrong and a right letter.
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
            // The finished word of the round before must be gone when the next gap appears: "sand"
            // is cleared before "ne_t" is asked.
            Assert.Equal((gap, ""), (part.putText!.Text, part.correctTxt!.Text));
            stage.Tap(wrong);
            Assert.Equal(Wording.WordsOf(part.wrongAudio!), stage.Subtitle);
            // No wait lies between the two taps, so a wrong letter mustn't lock the others, and
            // the praise must replace the reply that has just begun.
            stage.Tap(right);
            Assert.Equal((Wording.WordsOf(part.rightAudio!), word), (stage.Subtitle, part.correctTxt.Text));
        }
        Assert.True(stage.Until(() => Ends > 0));
    }

    [Fact]
    public void L11_V11_turns_its_own_pages()
    {
        // The class C3_L11_V11 plays the script with the key C3_L11_V1.
        var part = Open<C3_L11_V11>("C3_L11_V1");
        stage.Run(1.55f);
        for (var section = 0; section < part.contentList.Length; section++)
        {
            // A page lasts as long as its clip plus one second. At clip length plus .8 it must
            // still be there, and the .2 below completes the second. The timings add up over the
            // pages, so a page that is too long or too short also upsets the checks after it.
            stage.Run(part.clipList[section]!.Length + .8f);
            Assert.Equal((section, part.contentList[section], false), (part.sectionNo, stage.Subtitle, stage.Player.nextButtonObj!.Shown));
            stage.Run(.2f);
        }
        Assert.True(stage.Until(() => Ends == 1, .3f));
    }

    [Fact]
    public void L11_V2_waits_for_the_child_after_its_first_lines()
    {
        // Sections 0 and 1 go on by themselves, and the first stop is section 2. Each row holds a
        // press and the section where the lesson next waits; the empty press stands for the
        // opening.
        var part = Open<C3_L11_V2>("C3_L11_V2");
        bool Waits() => stage.Player.nextButtonObj!.Shown;
        foreach (var (press, section) in new (Action, int)[] { (() => { }, 2), (stage.Player.Next, 3), (stage.Player.Refresh, 3), (stage.Player.Previous, 2), (stage.Player.Refresh, 2), (stage.Player.Next, 3), (stage.Player.Next, 4), (stage.Player.Next, 5) })
        {
            press();
            // A press takes the Next button away at once. Without this check the wait below could
            // be met by the button of the section just left.
            Assert.False(Waits());
            // Back to the beginning is back to the lines that go on by themselves.
            if (press == stage.Player.Previous || section == 2) Assert.Equal(0, part.sectionNo);
            Assert.True(stage.Until(Waits));
            Assert.Equal(section, part.sectionNo);
            // Exactly one child may carry an active tick, the one with the number of the section.
            // Children without a "right" node are passed over.
            Assert.Equal([section], part._parent!.Children.Index().Where(c => c.Item.Child("right") is { Active: true }).Select(c => c.Index));
        }
        // One press leads from section 5 to the question in section 7, with nothing more to press
        // on the way.
        stage.Player.Next();
        Assert.True(stage.Until(() => part.isCanClick));
        Assert.Equal(7, part.sectionNo);
        stage.Tap(Seen("scissors"));
        Assert.True(stage.Until(() => part.answerNum == 1));
    }

    [Fact]
    public void L11_V4_shows_its_scenes_before_it_asks()
    {
        // Four scenes are told one at a time with the common picture hidden. As soon as taps
        // count, the two have changed places.
        var part = Open<C3_L11_V4>("C3_L11_V4");
        for (var scene = 0; scene < 4; scene++)
        {
            Assert.True(stage.Until(() => stage.Subtitle == part.contentList[scene]));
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
        // Reads the heading from the one active child of "top". Single throws if none or several
        // are active, so a heading left switched on is noticed too.
        string Question() => part.Node["top"].Children.Single(c => c.Active).Below<Label>()!.Text;
        var what = Question();
        // The five things are told in rounds 0 to 4 and asked in rounds 5 to 9. The heading
        // differs for the fourth of them alone, which is in rounds 3 and 8.
        for (var i = 0; i < 10; i++)
        {
            Assert.True(stage.Until(() => i < 5 ? part.sectionNo == i : part.canClick && part.questionNum == i - 5));
            Assert.Equal(i % 5 == 3, Question() != what);
            if (i < 5) continue;
            // An asked round begins without a subtitle and with the written answer of the round
            // before wiped out.
            Assert.Equal(("", ""), (stage.Subtitle, part.putText!.Text));
            stage.Tap(part.problems[i - 5]._answer);
            Assert.Equal(part.problems[i - 5]._answer, part.putText.Text);
        }
        Assert.True(stage.Until(() => Ends == 1));
        Assert.Equal(500, part._score);
    }

    [Fact]
    public void L13_V7_explains_its_puzzles_once_and_stays_with_each_of_them()
    {
        // The loop plays questions 0 to 7 and leaves when question 8, the first puzzle, has been
        // reached. The explanation comes while the number is still 7, so it is caught by its
        // subtitle and not by a new question.
        var quiz = Open<C3_L13_V7>("C3_L13_V7");
        var (explained, asked) = (0, -1);
        while (asked < 8)
        {
            Assert.True(stage.Until(() => stage.Subtitle == quiz.puzzle_direction_str || quiz.canClick && quiz.questionNum > asked));
            if (stage.Subtitle == quiz.puzzle_direction_str)
            {
                explained++;
                Assert.Equal(7, quiz.questionNum);
                Assert.True(stage.Until(() => quiz.questionNum == 8));
            }
            asked = quiz.questionNum;
            Assert.Equal(asked == 8, quiz.puzzleList[0].Shown);
            if (asked < 8) stage.Tap(quiz.problems[asked]._answer);
            // Before the next question has been heard no tap counts.
            if (asked == 0)
            {
                Assert.True(stage.Until(() => quiz.questionNum == 1));
                stage.Tap(quiz.problems[1]._answer);
                Assert.False(quiz.canClick);
                stage.Run(.5f);
                // These 100 points belong to question 0. The early tap on the right answer of
                // question 1 has added nothing.
                Assert.Equal(100, quiz._score);
            }
        }
        Assert.Equal(1, explained);
        Assert.True(stage.Until(() => quiz.canClick));
        for (var miss = 0; miss < 3; miss++)
        {
            // The wrong snail starts a reply, and the right zebra tapped during it is ignored.
            // Afterwards the same puzzle is asked again, even after the third mistake.
            stage.Tap("snail");
            Assert.Equal(quiz.problems[8]._wrongDescription, stage.Subtitle);
            stage.Tap("zebra");
            Assert.True(stage.Until(() => quiz.canClick));
            Assert.Equal((8, quiz.problems[8]._questionText), (quiz.questionNum, stage.Subtitle));
        }
        stage.Tap("zebra");
        Assert.Equal(quiz.r_str, stage.Subtitle);
        Assert.True(stage.Until(() => quiz.questionNum == 9));
    }

    [Fact]
    public void L14_V2_shows_Pip_when_her_time_has_come()
    {
        // Sections 0 to 9 are left with Next, and sections 10 to 16 by finding somebody. Child 9
        // of the lesson is to be seen in sections 9 and 15 and in no other.
        var part = Open<C3_L14_V2>("C3_L14_V2");
        for (var section = 0; section < 17; section++)
        {
            Assert.True(stage.Until(() => part.sectionNo == section && (part.isCanClick || stage.Player.nextButtonObj!.Shown)));
            Assert.Equal(section is 9 or 15, part.Node[9].Shown);
            if (section < 9) stage.Player.Next();
            else if (section == 9)
            {
                // In section 9 Next is answered with the click guide, which comes between the
                // telling and the finding.
                stage.Player.Next();
                Assert.Equal(part.clickguide, stage.Subtitle);
            }
            else Find(part.answerList[section - 10]);
        }
        Assert.True(stage.Until(() => Ends == 1));

        // Each of them also hides on other pages.
        void Find(string who)
        {
            // The wait in the loop is also content with the Next button, so a tap waits for
            // isCanClick on its own.
            stage.Until(() => part.isCanClick);
            stage.Run(.1f);
            stage.Tap(part.Node["pages"].Children.First(page => page.Active)[who]);
        }
    }

    [Fact]
    public void L14_V3_counts_to_ten_and_back()
    {
        var part = Open<C3_L13_V3>("C3_L14_V3");
        // Setting the number jumps over the earlier pages, and Next then goes on from there. The
        // first count runs up from 1 to 10, the second down: with i = 3 the expected numbers are 4
        // and 7.
        part.sectionNo = 9;
        foreach (var first in new[] { 1, 10 })
        {
            Assert.True(stage.Until(() => stage.Player.nextButtonObj!.Shown));
            stage.Player.Next();
            // The line of the page must still stand after 2.9 seconds, so the counting doesn't cut
            // it short.
            stage.Run(2.9f);
            Assert.Equal(part.contentList[part.sectionNo], stage.Subtitle);
            for (var i = 0; i < 10; i++)
            {
                Assert.True(stage.Until(() => stage.Subtitle == $"{(first == 1 ? 1 + i : 10 - i)}"));
                Assert.False(stage.Player.nextButtonObj!.Shown);
            }
        }
    }

    [Fact]
    public void L14_V4_keeps_its_late_pictures_back()
    {
        // The delays in seconds for sections 8 to 18. Sections 10 to 13 wait 4.7, which the page
        // turns below depend on.
        Assert.Equal([0, 0, 4.7f, 4.7f, 4.7f, 4.7f, 1, 1, 4.7f, 1, 4.7f], Enumerable.Range(8, 11).Select(C3_L14_V4.DelayOf));
        var part = Open<C3_L14_V4>("C3_L14_V4");
        int[] Shown() => [.. part.Node.Children.Index().Where(c => c.Item.Shown).Select(c => c.Index)];
        for (var section = 0; section < 12; section++)
        {
            Assert.True(stage.Until(() => stage.Player.nextButtonObj!.Shown));
            Assert.Equal(section, Shown().Last());
            stage.Player.Next();
            // Up to section 9 the new picture comes with the press. From section 10 on it is late,
            // so right after the press the picture just left is still the last one shown.
            Assert.Equal(section < 9 ? section + 1 : section, Shown().Last());
        }
        // The last Next went to section 12, whose picture is due after 4.7 seconds. Going back
        // must cancel it: after 6 seconds only picture 11 is there.
        stage.Player.Previous();
        stage.Run(6);
        Assert.Equal([11], Shown());
    }

    [Fact]
    public void L14_V5_answers_one_wrong_tap_at_a_time()
    {
        // Buttons 0 and 2 are wrong for the first question, and button 1 is right. A wrong tap
        // during the reply to another is dropped, but the right one cuts in.
        var quiz = Open<C3_L14_V5>("C3_L14_V5");
        Assert.True(stage.Until(() => stage.Subtitle == quiz.introtxt));
        Assert.True(stage.Until(() => quiz.canClick && quiz.questionNum == 0));
        quiz.ClickBtn(0);
        Assert.True(quiz.isPlayingWrongSound);
        quiz.ClickBtn(2);
        // The sign still lies on button 0, so the tap on button 2 during the reply has not moved
        // it.
        Assert.Equal(quiz.itemsList[0][1][0].WorldPosition, quiz.wrongSign!.WorldPosition);
        Assert.True(stage.Until(() => !quiz.isPlayingWrongSound));
        quiz.ClickBtn(2);
        stage.Run(.2f);
        // Who finds it now hears nothing more about the mistake.
        quiz.ClickBtn(1);
        // A second tap on the right button must do no harm. This quiz moves on but gives no
        // points.
        quiz.ClickBtn(1);
        Assert.True(quiz.itemsList[0][1][1]["right"].Shown);
        Assert.True(stage.Until(() => quiz.questionNum == 1));
        Assert.Equal((false, true, 0), (quiz.itemsList[0].Shown, quiz.itemsList[1].Shown, quiz._score));
    }

    [Fact]
    public void L14_V7_shows_two_pairs_and_then_asks_for_others()
    {
        // The two shown pairs use up questions 0 and 1, so problem 2 is the first that the child
        // answers.
        var quiz = Open<C3_L14_V7>("C3_L14_V7");
        string Marked() => string.Join(' ', quiz.cardTransList.Where(c => c["right"].Active).Select(c => c.Name));
        stage.Run(1.1f);
        foreach (var (first, second) in new[] { ("Bear", "Panda"), ("Mouse", "Snail") })
        {
            Assert.Equal(first, Marked());
            Assert.True(stage.Until(() => Marked() != first));
            // Marked follows the order of the cards and not that of the marking, so both sides are
            // sorted before they are compared.
            Assert.Equal(new[] { first, second }.Order(), Marked().Split(' ').Order());
            Assert.True(stage.Until(() => !Marked().Contains(second)));
        }
        Assert.True(stage.Until(() => stage.Subtitle == quiz.problems[2]._questionText));
        stage.Tap("Bear");
        Assert.True(stage.Until(() => quiz.canClick && quiz.questionNum == 3));
        Assert.Equal("", Marked());
    }

    [Fact]
    public void L15_V4_goes_from_the_street_to_the_park()
    {
        // The thing of each section; two sections have none.
        Assert.Equal([2, 3, -1, 4, 10, 11, -1, 12, 13], new[] { 2, 3, 4, 5, 11, 12, 13, 14, 15 }.Select(new C3_L15_V4 { intersectionNo = 4 }.ItemOf));
        var part = Open<C3_L15_V4>("C3_L15_V4");
        int[] Marked() => [.. part.itemsList.Index().Where(i => i.Item["right"].Shown).Select(i => i.Index)];
        // Nothing is marked when the lesson opens, yet coming back to section 0 marks its thing.
        // Previous in section 0 stays there.
        foreach (var (press, section, thing) in new (Action, int, int[])[] { (() => { }, 0, []), (stage.Player.Next, 1, [1]), (stage.Player.Previous, 0, [0]), (stage.Player.Previous, 0, [0]) })
        {
            press();
            Assert.Equal((section, string.Join(' ', thing)), (part.sectionNo, string.Join(' ', Marked())));
        }
        // Section 5 is the last in the street. The presses lead through 6, 7, 6 and back to 5;
        // section 6 is already in the park but marks nothing.
        part.sectionNo = 5;
        foreach (var (press, street, thing) in new (Action, bool, int[])[] { (stage.Player.Next, false, []), (stage.Player.Next, false, [6]), (stage.Player.Previous, false, []), (stage.Player.Previous, true, [5]) })
        {
            press();
            Assert.Equal((street, !street, string.Join(' ', thing)), (part.firstPanel!.Shown, part.secondPanel!.Shown, string.Join(' ', Marked())));
        }
    }

    [Fact]
    public void L15_V5_tells_why()
    {
        var quiz = Open<C3_L15_V5>("C3_L15_V5");
        Assert.True(stage.Until(() => quiz.canClick));
        // Item 0 is wrong: its reply is followed by the question again. The second time the right
        // item comes .3 seconds later and replaces that reply at once.
        quiz.ClickItem(0);
        Assert.Equal(quiz.problems[0]._wrongDescription, stage.Subtitle);
        Assert.True(stage.Until(() => stage.Subtitle == RichText.Plain(quiz.problems[0]._questionText!)));
        quiz.ClickItem(0);
        stage.Run(.3f);
        quiz.ClickItem(1);
        Assert.Equal(quiz.problems[0]._extraQuestion, stage.Subtitle);
        Assert.True(stage.Until(() => quiz.questionNum == 1));
        Assert.Equal((quiz.problems[1]._questionText, 0), (stage.Subtitle, quiz._score));
    }

    [Fact]
    public void L15_V7_says_its_lines_in_pieces()
    {
        // The class C3_L17_V5 plays this script. A line is said piece by piece, and questionNum
        // moves on with the answers.
        var quiz = Open<C3_L17_V5>("C3_L15_V7");
        Assert.True(stage.Until(() => stage.Subtitle == quiz.phrases[0].content[0]));
        Assert.True(stage.Until(() => stage.Subtitle == quiz.phrases[0].content[1]));
        quiz.ClickBtn(0);
        Assert.True(stage.Until(() => stage.Subtitle == quiz.phrases[1].content[0]));
        // A quick answer takes the rest of its line along.
        quiz.ClickBtn(1);
        Assert.True(stage.Until(() => quiz.questionNum == 2));
        Assert.Equal(quiz.phrases[2].content[0], stage.Subtitle);
    }

    [Fact]
    public void L16_V1_all_who_have_come_stay()
    {
        var part = Open<C3_L16_V1>("C3_L16_V1");
        // With section n the first n + 1 figures are to be seen. Refresh changes nothing about
        // that, and Previous in the first section keeps the one who is there.
        foreach (var (press, shown) in new (Action, int)[] { (() => { }, 1), (stage.Player.Next, 2), (stage.Player.Next, 3), (stage.Player.Previous, 2), (stage.Player.Refresh, 2), (stage.Player.Previous, 1), (stage.Player.Previous, 1) })
        {
            press();
            Assert.Equal(Enumerable.Range(0, shown), part.itemsList.Index().Where(i => i.Item.Shown).Select(i => i.Index));
            Assert.True(stage.Until(() => stage.Player.nextButtonObj!.Shown));
            // A long line is said in pieces, so once the button shows, the subtitle is the end of
            // the section's text and needn't be all of it.
            Assert.EndsWith(stage.Subtitle, part.contentList[part.sectionNo]);
        }
    }

    [Fact]
    public void L16_V3_shows_pairs_and_then_helps()
    {
        var quiz = Open<C3_L16_V3>("C3_L16_V3");
        int[] Marked() => [.. quiz.itemsList.Index().Where(i => i.Item["right"].Shown).Select(i => i.Index)];
        for (var question = 0; question < 5; question++)
        {
            Assert.True(stage.Until(() => quiz.questionNum == question));
            // The steps add up: nobody is marked at .9 seconds, one at 1.1, still one at 2.3 and
            // two at 2.6.
            foreach (var (seconds, count) in new[] { (.9f, 0), (.2f, 1), (1.2f, 1), (.3f, 2) })
            {
                stage.Run(seconds);
                Assert.Equal(count, Marked().Length);
            }
            // In the five shown questions a tap on a marked figure doesn't move the quiz on; Next
            // does.
            quiz.ClickItem(Marked()[1]);
            Assert.Equal(question, quiz.questionNum);
            Assert.True(stage.Until(() => stage.Player.nextButtonObj!.Shown));
            stage.Player.Next();
        }
        stage.Run(3);
        int[] pair = [.. quiz.problems[5]._answer.Split(',').Select(int.Parse)];
        // From question 5 on the child answers, and the help stops at the first of the pair.
        // Marked lists numbers in rising order, so the answer text must name the pair in that
        // order for the check after the tap.
        Assert.Equal(pair[..1], Marked());
        // Who is marked counts, too, and gets the meal.
        quiz.ClickItem(pair[0]);
        Assert.Equal(pair, Marked());
        Assert.Equal(quiz.problems[5]._extraQuestion, stage.Subtitle);
        Assert.True(stage.Until(() => quiz.questionNum == 6));
    }
}
