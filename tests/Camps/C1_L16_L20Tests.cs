/*
 * Plays scripts of camp 1 on a test stage and checks what is shown, said and counted as the
 * stage's time runs on. A test starts its script first, through Play with the expected opening or
 * through Quiz when the demonstration should be over, and only then takes the running part from
 * the player. After that it taps, drags or presses buttons, moves time on with Run or Until, and
 * compares the part's nodes, the subtitle and the count of endings. The stage carries its state
 * from step to step, so the order and length of the waits belong to what is tested.
 */
using Kestova.Camps;
using Kestova.Lessons;

namespace Kestova.Tests;

/// <summary>What the scripts of camp 1, lessons 16 to 20, promise: waits, tables and subtitles.</summary>
public class C1_L16_L20Tests : ScriptTests
{
    // A quiz whose demonstration is over, and that waits for the child.
    T Quiz<T>(string key) where T : QuizPart
    {
        stage.Services.Stays = true;
        stage.Play(key);
        var quiz = (T)stage.Player.CurrentPart!;
        // A quiz may reach its first question by itself or stop at the next button, so either
        // state ends this wait.
        Assert.True(stage.Until(() => quiz.canClick || stage.Player.nextButtonObj!.Shown));
        // Pressed only when the button is there; a quiz that already takes clicks must not be
        // pushed on.
        if (stage.Player.nextButtonObj!.Shown) stage.Player.Next();
        Assert.True(stage.Until(() => quiz.canClick));
        return quiz;
    }

    /// <summary>
    /// An empty string presses nothing, which lets the first row of a table check the state right
    /// after the start. Any unknown word does the same without an error, so a misspelt button shows
    /// only in the assertions that follow.
    /// </summary>
    void Press(string button)
    {
        if (button == "next") stage.Player.Next();
        if (button == "previous") stage.Player.Previous();
        if (button == "refresh") stage.Player.Refresh();
    }

    /// <summary>
    /// Goes through ten sections. Each begins with the normal panel; in 0, 3 and 6 it gives way to
    /// a single item, in the others, 9 included, it stays.
    /// </summary>
    [Fact]
    public void L16_V2_lets_somebody_answer_every_third_line()
    {
        Play("C1_L16_V2", says => [new(1.6f, "", says[0])]);
        var part = (C1_L16_V2)stage.Player.CurrentPart!;
        for (var section = 0; section < 10; section++)
        {
            Assert.True(part.normalPanel!.Shown);
            stage.Run(1.1f);
            var moves = section is 0 or 3 or 6;
            Assert.Equal((!moves, moves ? 1 : 0), (part.normalPanel.Shown, part.itemsList.Count(i => i.Shown)));
            // Together with the 1.1 above, this stops at the clip's length plus 3.8. A section
            // without movement has its next button by then, one with movement gets it only within
            // the next .4.
            stage.Run(part.clipList[section]!.Length + 2.7f);
            Assert.Equal(!moves, stage.Player.nextButtonObj!.Shown);
            stage.Run(.4f);
            Assert.True(stage.Player.nextButtonObj.Shown);
            // Who leaves at once sees nothing of the section before.
            if (section == 1)
            {
                // Section 0 would swap its panel within 1.1. It is entered and left here with no
                // time passing, so a swap still pending would show in the panel checks of section
                // 2.
                stage.Player.Previous();
                stage.Player.Next();
            }
            // The tenth press leaves the last section, and that is what makes Ends 1.
            stage.Player.Next();
        }
        Assert.Equal(1, Ends);
    }

    [Fact]
    public void L16_V4_repeats_its_sound_until_what_makes_it_is_touched()
    {
        var quiz = Quiz<C1_L16_V4>("C1_L16_V4");
        // Item i answers question i, from 1 to 5. Item 0 answers none of them and so serves as the
        // wrong tap each time.
        for (var i = 1; i < 6; i++)
        {
            stage.Until(() => quiz.canClick);
            Assert.Equal((i, quiz.guessText), (quiz.questionNum, stage.Subtitle));
            // Waiting this long without a touch shows that the sound goes on by itself.
            stage.Run(5);
            Assert.True(quiz.loopAudio!.IsPlaying);
            stage.Tap(quiz.itemsList[0]);
            Assert.Equal(quiz.cards[0]._wrongdescription, stage.Subtitle);
            // Nobody has to hear that to its end, and it doesn't come back.
            stage.Tap(quiz.itemsList[i]);
            // No time passes between the two taps, and only the state after both is checked: it
            // must be that of one right answer.
            stage.Tap(quiz.itemsList[i]);
            Assert.False(quiz.loopAudio.IsPlaying);
            Assert.True(quiz.itemsList[i][1].Shown);
            stage.Run(1.6f);
            Assert.EndsWith("!", stage.Subtitle);
        }
        // With the 1.6 from the last round, the end must have come within 5.1 of the last right
        // answer, and only once.
        stage.Run(3.5f);
        Assert.Equal(1, Ends);
    }

    [Fact]
    public void L16_V6_wants_to_know_who_it_is_before_it_takes_what_they_hear_or_say()
    {
        var quiz = Quiz<C1_L16_V6>("C1_L16_V6");
        // One letter for each question: a capital means talking, a small letter listening, and R
        // or L gives the side. The dot fills index 0, so that index and question number agree.
        // Question 3, for instance, is 'r': "who listens" is right and listenHenry[3] must appear.
        const string turns = ".RRrLrLrLlLlr";
        for (var i = 1; i < turns.Length; i++)
        {
            var talks = char.IsUpper(turns[i]);
            // The right thing is tapped too early and then the wrong person. Neither may count, so
            // the selection is still -1 and the question the same.
            stage.Tap($"thing {i}");
            stage.Tap(talks ? "who listens" : "who talks");
            Assert.Equal((-1, i), (quiz.henrySelectedIdx, quiz.questionNum));
            stage.Tap(talks ? "who talks" : "who listens");
            Assert.True(talks ? quiz.talkAnimator!.Playing == (turns[i] == 'R' ? "Talk Right" : "Talk Left") : quiz.listenHenry![turns[i] == 'r' ? 3 : 2].Shown);
            // Single throws unless exactly one other item is shown, so this also checks that each
            // question offers two things. The wrong one goes first and must not spoil the right
            // answer after it.
            stage.Tap(quiz.itemsList.Single(other => other.Shown && other != quiz.itemsList[i]));
            stage.Tap($"thing {i}");
            Assert.True(quiz.itemsList[i][0].Shown);
            // The only wait between two questions: the next round starts tapping once the answered
            // item has gone.
            Assert.True(stage.Until(() => !quiz.itemsList[i].Shown));
        }
        Assert.Equal(1, Ends);
    }

    [Fact]
    public void L16_V7_takes_pairs_in_either_order_and_all_play_together()
    {
        Play("C1_L16_V7", (C1_L16_V7 part) => [new(3.1f, "thing_0", part.opening)]);
        var quiz = (C1_L16_V7)stage.Player.CurrentPart!;
        // During the opening all items are lit; once clicks are taken, none may be.
        Assert.All(quiz.itemsList, item => Assert.True(item[0].Shown));
        stage.Until(() => quiz.canClick);
        Assert.DoesNotContain(quiz.itemsList, item => item[0].Shown);
        // What was picked before a button led to another question is forgotten.
        stage.Tap(quiz.itemsList[8]);
        // No time passes after the tap, so the picked item must lose its light through the button
        // alone.
        quiz.Previous();
        Assert.DoesNotContain(quiz.itemsList, item => item[0].Shown);
        for (var i = 0; i < 5; i++)
        {
            // Items 2i and 2i+1 belong together. For i = 1 the tries are 2 with itself, 2 with 5
            // from the next pair, and then 3 with 2, the right pair with its higher number first.
            // For i = 4 the stranger would be 11, beyond the five pairs, so item 8 is tried with
            // itself again.
            foreach (var (one, other) in new[] { (2 * i, 2 * i), (2 * i, i < 4 ? 2 * i + 3 : 2 * i), (2 * i + 1, 2 * i) })
            {
                stage.Tap(quiz.itemsList[one]);
                stage.Tap(quiz.itemsList[other]);
                // Holds after the right pair too: the question number moves on only some time
                // after the answer.
                Assert.Equal((i, 0), (quiz.questionNum, Ends));
                stage.Run(.7f);
            }
            // Each solved pair adds two players and the earlier ones stay, so there are 4 after i
            // = 1 and 10 at the end.
            Assert.Equal(2 * i + 2, quiz.players.Count(player => player.Shown));
            stage.Run(1.6f);
        }
        Assert.Equal((true, 0), (quiz.band!.Shown, Ends));
        stage.Run(9);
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
            // Whoever sleeps can't be tapped any more, and there are always others than the right one.
            int[] loud = [.. Enumerable.Range(0, 14).Where(n => quiz.itemsList[n].Shown)];
            // The indexes come in ascending order, so a first one of i means that all answered
            // things are hidden. Five are always on offer, each at its own place. At i = 9 the
            // things 9 to 13 are just enough, which is why there are 14 things for ten questions.
            Assert.Equal((i, 5, 5), (loud[0], loud.Length, loud.Select(n => quiz.itemsList[n].Position).Distinct().Count()));
            stage.Tap($"noise {loud[1]}");
            stage.Run(.9f);
            stage.Tap($"noise {i}");
            stage.Tap($"noise {i}");
            Assert.Equal(quiz.cards[i]._rightdescription, stage.Subtitle);
            // The more is quiet, the deeper Fox sleeps.
            Assert.Equal([i switch { < 2 => 0, < 4 => 1, < 6 => 2, < 9 => 3, _ => 4 }], Enumerable.Range(0, 5).Where(s => quiz.sleeper![s].Shown));
        }
        stage.Run(14);
        // One wrong tap in each question still leaves the full 1000, reported a single time.
        Assert.Equal([1000], stage.Services.QuizScores);
    }

    [Fact]
    public void L17_V2_changes_its_picture_after_the_first_lines()
    {
        Play("C1_L17_V2", says => [new(2.1f, "", says[0])]);
        var part = (C1_L17_V2)stage.Player.CurrentPart!;
        // Each row holds the button, the picture right after it, and the picture once the next
        // button has come. The middle section turns from 1 to 2 whether it is reached by next,
        // previous or refresh; the first turns from 0 to 1.
        foreach (var (press, before, after) in new[] { ("", 0, 1), ("next", 1, 2), ("next", 2, 2), ("previous", 1, 2), ("refresh", 1, 2), ("previous", 0, 1) })
        {
            Press(press);
            Assert.Equal([before], Enumerable.Range(0, 3).Where(i => part.itemsList[i].Active));
            Assert.True(stage.Until(() => stage.Player.nextButtonObj!.Shown));
            Assert.Equal([after], Enumerable.Range(0, 3).Where(i => part.itemsList[i].Active));
        }
    }

    // Who is to be seen after each press of a button.
    [Fact]
    public void L17_V3_runs_from_its_questions_on_to_the_answers()
    {
        Play("C1_L17_V3", says => [new(1.6f, "", says[0])]);
        var part = (C1_L17_V3)stage.Player.CurrentPart!;
        // The number is the section in which the part comes to rest, not the one it enters: a
        // start at 0 runs on to 1, and next from there rests at 3. Going back is no mirror of
        // this, as previous from 5 rests at 1. From 7 on, next moves by one.
        foreach (var (press, section) in new[] { ("", 1), ("next", 3), ("next", 5), ("refresh", 5), ("previous", 1), ("next", 3), ("next", 5), ("next", 7), ("next", 8), ("previous", 7), ("next", 8), ("next", 9), ("previous", 8) })
        {
            Press(press);
            Assert.True(stage.Until(() => stage.Player.nextButtonObj!.Shown, 20));
            // The press stands on both sides and can't fail; it is there so that a failure message
            // tells which press led to it.
            Assert.Equal((section, press), (part.sectionNo, press));
            Assert.Equal([section], Enumerable.Range(0, 10).Where(i => Root[0][i].Shown));
        }
    }

    [Fact]
    public void L17_V4_shows_the_picture_of_its_section_whichever_way_it_came()
    {
        Play("C1_L17_V4", (C1_L17_V4 its) => [new(2.1f, "", its.phrases[0].content[0])]);
        var part = (C1_L17_V4)stage.Player.CurrentPart!;
        // The picture follows the section up to 3 and then stays. Next reaches sections 3, 4 and 5
        // with picture 3, so on the way back 4 and 3 still show it before 2, 1 and 0 return.
        foreach (var (press, picture) in new[] { ("", 0), ("next", 1), ("next", 2), ("next", 3), ("next", 3), ("next", 3), ("previous", 3), ("previous", 3), ("previous", 2), ("previous", 1), ("previous", 0) })
        {
            Press(press);
            Assert.True(stage.Until(() => stage.Player.nextButtonObj!.Shown));
            Assert.Equal([picture], Enumerable.Range(0, 4).Where(i => part.itemsList[i].Shown));
        }
    }

    [Fact]
    public void L17_V6_has_several_right_answers_to_some_questions()
    {
        var quiz = Quiz<C1_L17_V6>("C1_L17_V6");
        // Some wrong friends were right one question earlier, such as 9 and 10. They must have
        // lost their light in between, or the check after the wrong tap would fail.
        foreach (var (wrong, right) in new[] { (4, 2), (3, 8), (13, 9), (9, 10), (10, 11), (11, 12), (15, 13) })
        {
            // A friend counts as lit when the colour of its visual isn't fully transparent.
            bool Lit(int friend) => quiz.itemsList[friend].Get<Visual>()!.Color.A > 0;
            stage.Until(() => quiz.canClick);
            stage.Tap($"friend {wrong}");
            Assert.False(Lit(wrong));
            stage.Tap($"friend {right}");
            // One tap on 13 lights 14 as well, since both are right there. Everywhere else only
            // the tapped friend may be lit.
            Assert.Equal(right == 13 ? [13, 14] : [right], Enumerable.Range(0, 15).Where(Lit));
            stage.Run(1.6f);
        }
        Assert.Equal(1, Ends);
    }

    [Fact]
    public void L17_V8_wants_the_feeling_before_what_helps()
    {
        var quiz = Quiz<C1_L17_V8>("C1_L17_V8");
        // The first entry is skipped because it is not among the questions asked.
        foreach (var question in quiz.problems.Skip(1))
        {
            stage.Until(() => quiz.canClick);
            // An answer holds two card names parted by a comma, the feeling first and what helps
            // second.
            var (first, second) = (Card(question._answer.Split(',')[0]), Card(question._answer.Split(',')[1]));
            // What helps is tapped before any feeling is chosen, and must not be marked right.
            stage.Tap(second);
            Assert.False(second["right"].Shown);
            stage.Tap(first);
            // Another feeling is no mistake now.
            stage.Tap(quiz.cardTransList.First(c => c != first));
            // Covers both stray taps, the helping card that came too early and the second feeling:
            // the first feeling keeps its mark and no mistake is counted.
            Assert.Equal((true, 0), (first["right"].Shown, quiz._clickWrongCount));
            stage.Tap(second);
            stage.Tap(second);
            Assert.True(second["right"].Shown);
            Assert.Equal(Feeling.Happy, first.Below<Actor>()!.Feeling);
            stage.Run(3.1f);
        }
        Assert.Equal([1000], stage.Services.QuizScores);

        Node Card(string name) => quiz.GetCardTransform(quiz.cardTransList, name)!;
    }

    [Fact]
    public void L18_V1_lets_the_children_begin_every_other_section()
    {
        Play("C1_L18_V1", says => [new(1.6f, "", ""), new(3.8f, "", ""), new(.3f, "", says[0])]);
        var part = (C1_L18_V1)stage.Player.CurrentPart!;
        // Both sides use index 1 while the first section runs and index 0 once it is done. In the
        // next section only the teacher changes, to index 2, while the children stay at 0.
        Assert.True(part.teacherList[1].Shown && part.childrenList[1].Shown);
        stage.Until(() => stage.Player.nextButtonObj!.Shown);
        Assert.True(part.teacherList[0].Shown && part.childrenList[0].Shown);
        stage.Player.Next();
        Assert.Equal(part.contentList[1], stage.Subtitle);
        Assert.True(part.teacherList[2].Shown && part.childrenList[0].Shown);
        // Who goes back hears nothing of what was to come.
        stage.Player.Next();
        // Section 2 runs for a while before the step back. Anything it still had waiting would
        // replace the subtitle of section 1 during the 1.2 that follow.
        stage.Run(3);
        stage.Player.Previous();
        stage.Run(1.2f);
        Assert.Equal(part.contentList[1], stage.Subtitle);
    }

    [Fact]
    public void L18_V3_shows_how_to_touch_before_it_lets_go()
    {
        Play("C1_L18_V3", says => [new(2.6f, "", says[0]), new(.1f, "next next next next next next next next", says[3])]);
        // The mark on thing 3 must come by itself between .9 and 1.1, without a tap.
        stage.Run(.9f);
        Assert.False(stage["thing 3"]["right"].Shown);
        stage.Run(.2f);
        Assert.True(stage["thing 3"]["right"].Shown);
        // Its page covers the others for a while.
        stage.Run(4);
        stage.Tap("thing 1");
        Assert.Equal((Lines[1], true), (stage.Subtitle, stage.Player.nextButtonObj!.Shown));
        // Leaves the free touching for the last shown line. The first Next below returns from
        // there, the second ends the part.
        stage.Player.Previous();
        Assert.Equal(Lines[7], stage.Subtitle);
        stage.Player.Next();
        stage.Player.Next();
        Assert.Equal(1, Ends);
    }

    [Fact]
    public void L18_V4_makes_the_bag_wider()
    {
        var quiz = Quiz<C1_L18_V4>("C1_L18_V4");
        // Items 1 to 9 are packed in order, one for each question; item 0 never belongs in the bag
        // and is dropped first each time.
        for (var i = 1; i < 10; i++)
        {
            stage.Until(() => quiz.canClick);
            stage.Drag(quiz.itemsList[0].Middle, quiz.slot!.Middle);
            stage.Run(.7f);
            Assert.False(quiz.itemsList[0]["right"].Shown);
            stage.Drag(quiz.itemsList[i].Middle, quiz.slot.Middle);
            stage.Run(.2f);
            // The scale goes from 1.02 after the first item to 1.18 after the ninth. It is
            // compared exactly, so a width added up in steps of .02 could miss it by rounding.
            Assert.Equal((false, 1 + .02f * i), (quiz.itemsList[i].Shown, quiz.slot.Scale.X));
            stage.Run(1.5f);
        }
        Assert.True(stage.Until(() => Ends == 1));
    }

    [Fact]
    public void L18_V5_moves_its_third_picture_before_the_line()
    {
        Play("C1_L18_V5", says => [new(1.6f, "next", says[1]), new(.1f, "next", "")]);
        // The picture is there at once while the subtitle is still empty; the line must follow
        // within 1.1.
        Assert.True(Root[0][3].Shown);
        stage.Run(1.1f);
        Assert.Equal(Lines[2], stage.Subtitle);
        // Counted from the picture, the next button has to come between 5.9 and 6.2.
        stage.Run(4.8f);
        Assert.False(stage.Player.nextButtonObj!.Shown);
        stage.Run(.3f);
        Assert.True(stage.Player.nextButtonObj.Shown);
        stage.Player.Next();
        Assert.True(Root[0][3].Shown);
        // Time is counted anew from the fourth picture, since the third one stays for a while
        // after the press.
        stage.Until(() => Root[0][4].Shown);
        stage.Run(1.9f);
        Assert.False(stage.Player.nextButtonObj.Shown);
    }

    /// <summary>
    /// The number is how many questions each script asks. One script keeps its own list of items,
    /// the other is a card quiz, and both go through the same steps.
    /// </summary>
    [Theory, InlineData("C1_L18_V6", 6), InlineData("C1_L18_V7", 8)]
    public void Descriptions_take_no_answers(string key, int count)
    {
        stage.Services.Stays = true;
        stage.Play(key);
        var quiz = (QuizPart)stage.Player.CurrentPart!;
        // Quiz would wait until clicks are taken. Here the taps must fall into the description, so
        // the test only waits for its first words.
        stage.Until(() => stage.Subtitle != "");
        // Copied before the loop, so that no tap can change the list while it is walked.
        foreach (var thing in Things().ToArray()) stage.Tap(thing);
        Assert.Equal(0, quiz._clickWrongCount);
        for (var i = 1; i <= count; i++)
        {
            Assert.True(stage.Until(() => quiz.canClick && quiz.questionNum == i, 12));
            stage.Frame();
            // Cards are found by the name in the problem's answer. The other script's items stand
            // in the order of the questions, so question 1 belongs to item 0.
            var right = quiz is CardQuizPart cards ? cards.GetCardTransform(cards.cardTransList, quiz.problems[i]._answer)! : Things().ElementAt(i - 1);
            stage.Tap(right);
            Assert.True(right["right"].Shown);
            // Then its page is turned.
            Assert.True(stage.Until(() => quiz.questionNum > i, 12));
            // An answered card is gone after its page is turned, while an item of the other script
            // stays active.
            Assert.Equal(quiz is not CardQuizPart, right.Active);
        }
        Assert.Equal(1, Ends);

        IEnumerable<Node> Things() => quiz is C1_L18_V6 six ? six.itemsList : ((CardQuizPart)quiz).cardTransList;
    }

    [Fact]
    public void L18_V8_goes_by_its_table()
    {
        var quiz = Quiz<C1_L18_V8>("C1_L18_V8");
        // Each row names the slot, the item that belongs there and the item that appears in its
        // stead. In the first, 16 is refused by slot 2, then taken by slot 1, where 16 vanishes
        // and 7 is shown.
        foreach (var (slot, item, shown) in new[] { (1, 16, 7), (2, 9, 13), (0, 14, 1), (2, 8, 12), (2, 3, 11), (2, 4, 10), (0, 15, 2), (1, 18, 6), (1, 17, 5), (0, 19, 0) })
        {
            stage.Until(() => quiz.canClick);
            // The next slot serves as the wrong one; the remainder leads from slot 2 back to slot
            // 0.
            stage.Drag(quiz.itemsList[item].Middle, quiz.slotsList[(slot + 1) % 3].Middle);
            Assert.True(quiz.itemsList[item].Shown);
            stage.Run(.9f);
            stage.Drag(quiz.itemsList[item].Middle, quiz.slotsList[slot].Middle);
            // The subtitle is passed as the failure message, so a failed row shows what was being
            // said.
            Assert.True(quiz.itemsList[shown].Shown && !quiz.itemsList[item].Shown, stage.Subtitle);
            stage.Run(3.1f);
        }
        Assert.Equal([1000], stage.Services.QuizScores);
    }

    [Fact]
    public void L19_V1_keeps_its_guests()
    {
        Play("C1_L19_V1", new Moment(1.6f, "next next", "Hello! I'm B."));
        var part = (C1_L19_V1)stage.Player.CurrentPart!;
        // Each section adds a guest to those before it. Going back takes away only the last one.
        Assert.Equal([0, 1, 2], Enumerable.Range(0, 7).Where(i => part.itemsList[i].Shown));
        stage.Player.Previous();
        Assert.Equal([0, 1], Enumerable.Range(0, 7).Where(i => part.itemsList[i].Shown));
        stage.Run(1.5f);
        Assert.Equal(part.phrases[1].content[1], stage.Subtitle);
    }

    [Fact]
    public void L19_V2_shows_a_film_and_then_lets_the_letters_greet()
    {
        stage.Services.Stays = true;
        stage.Play("C1_L19_V2");
        var part = (C1_L19_V2)stage.Player.CurrentPart!;
        // The film runs before the first next button appears, hence the longer limit.
        Assert.True(stage.Until(() => stage.Player.nextButtonObj!.Shown, 60));
        for (var i = 1; i < 6; i++)
        {
            stage.Player.Next();
            // While the letters greet in turn a tap must do nothing: only letter i may say hello,
            // even though E was touched.
            stage.Tap("letter E");
            Assert.Equal([i], Enumerable.Range(1, 5).Where(k => part.itemsList[k]["Hi"].Shown));
            Assert.True(stage.Until(() => stage.Player.nextButtonObj!.Shown));
        }
        stage.Player.Next();
        // After the five letters comes a section without a line of its own. Its next button is
        // there at once, and now a tapped letter does speak.
        Assert.Equal(("", true), (stage.Subtitle, stage.Player.nextButtonObj!.Shown));
        stage.Tap("letter C");
        Assert.Equal(part.contentList[3], stage.Subtitle);
        stage.Player.Refresh();
        Assert.Equal(part.contentList[1], stage.Subtitle);
        // Back to the last letter, and to the film in the end.
        foreach (var _ in Enumerable.Range(0, 6)) stage.Player.Previous();
        Assert.True(part.rawImage!.Shown && !part.mainPanel!.Shown);
        stage.Run(.6f);
        Assert.Equal(part.Node.Get<SmallFilm>()!.shots[0].contentList[0], stage.Subtitle);
        // From the film it takes five presses for the letters, one for the free section and one to
        // end.
        foreach (var _ in Enumerable.Range(0, 7)) stage.Player.Next();
        Assert.Equal(1, Ends);
    }

    [Fact]
    public void L19_V3_counts_three_strokes_before_the_child_writes()
    {
        Play("C1_L19_V3", (C1_L19_V3 its) => [new(1.6f, "", its.phrases[0].content[0])]);
        var part = (C1_L19_V3)stage.Player.CurrentPart!;
        stage.Run(2.5f);
        Assert.False(part.mouseDraw!.Node.Shown);
        stage.Until(() => part.itemsList[0].Shown);
        // The count is timed from the moment the first item appears: at the clip's length plus 2.8
        // there is no next button yet, .3 later there must be.
        stage.Run(part.clipOneTwoThree!.Length + 2.8f);
        Assert.False(stage.Player.nextButtonObj!.Shown);
        stage.Run(.3f);
        Assert.True(stage.Player.nextButtonObj.Shown);
        stage.Player.Next();
        stage.Run(2.3f);
        Assert.True(part.mouseDraw.Node.Shown && !part.itemsList[0].Shown && !part.itemsList[1].Shown);
        // Who goes on now meets only the next one.
        stage.Player.Next();
        // An item left over from the section just skipped would show up early; the third may
        // appear only between .2 and 2.5.
        stage.Run(.2f);
        Assert.False(part.itemsList[2].Shown);
        stage.Run(2.3f);
        Assert.True(part.itemsList[2].Shown);
    }

    [Theory, InlineData("C1_L19_V4", "balloon"), InlineData("C1_L19_V5", "letter")]
    public void Letters_are_touched_in_the_order_of_the_questions(string key, string name)
    {
        var quiz = Quiz<QuizPart>(key);
        // Numbers 0 to 9 are the answers in order, those from 10 up are wrong. Whole division
        // picks the wrong one: for i = 7 that is balloon 11 or letter 13.
        for (var i = 0; i < 10; i++)
        {
            Assert.True(stage.Until(() => quiz.canClick));
            // One balloon, and one beside each washed window, is for nobody.
            stage.Tap($"{name} {10 + i / (quiz is C1_L19_V5 ? 2 : 5)}");
            Assert.Equal(i, quiz.questionNum);
            var item = stage[$"{name} {i}"];
            stage.Tap(item);
            stage.Tap(item);
            if (quiz is C1_L19_V4)
            {
                // A touched balloon changes its look at once and is back to normal, now with its
                // number, within .6.
                Assert.True(item["Touch"].Shown && !item["Normal"].Shown && !item["Number"].Shown);
                stage.Run(.6f);
                Assert.True(!item["Touch"].Shown && item["Normal"].Shown && item["Number"].Shown);
            }
            else stage.Run(1.6f);
            // Balloons stay after their answer, letters disappear.
            Assert.Equal(quiz is C1_L19_V4, item.Shown);
        }
        // Both scripts end once, but only the one with letters gives a score.
        Assert.Equal((1, key == "C1_L19_V4" ? 0 : 1000), (Ends, quiz._score));
    }

    [Fact]
    public void L19_V6_says_yes_and_no_in_turn()
    {
        var quiz = Quiz<C1_L19_V6>("C1_L19_V6");
        for (var i = 0; i < 7; i++)
        {
            Assert.True(stage.Until(() => quiz.canClick));
            // Yes is right for even numbers and No for odd ones. The wrong button comes first and
            // must leave the question where it is.
            stage.Tap(i % 2 == 0 ? "No" : "Yes");
            Assert.Equal(i, quiz.questionNum);
            stage.Tap(i % 2 == 0 ? "Yes" : "No");
            Assert.Equal(i % 2 == 0 ? "You are right." : "No, it isn't!", stage.Subtitle);
            Assert.True(stage[$"guest {i}"]["found"].Shown && !stage[$"guest {i}"]["hidden"].Shown);
        }
        stage.Run(5);
        Assert.Equal(1, Ends);
    }

    [Fact]
    public void L19_V7_speaks_for_the_touched_card_at_once()
    {
        var quiz = Quiz<C1_L19_V7>("C1_L19_V7");
        Asks(quiz, 1);
        Assert.Equal((1, Lines[1]), (quiz.questionNum, stage.Subtitle));
        // The words come from the touched card's own entry, here 4, and not from that of the
        // question. No time passes before the next tap, so the right card must cut them short.
        stage.Tap(Shown("dog"));
        Assert.Equal(quiz.cards[4]._wrongdescription, stage.Subtitle);
        stage.Tap(Shown("ball"));
        Assert.Equal(quiz.cards[1]._rightdescription, stage.Subtitle);
        Assert.True(stage.Until(() => quiz.questionNum == 2));

        // Skips hidden cards of the same name, and throws if none with that name is shown.
        Node Shown(string word) => quiz.cardTransList.First(card => card.Name == word && card.Shown);
    }

    [Fact]
    public void L20_V1_opens_its_board_again_for_the_first_letter()
    {
        Play("C1_L20_V1", says => [new(1.6f, "next", ""), new(1.4f, "", says[1])]);
        var part = (C1_L20_V1)stage.Player.CurrentPart!;
        Assert.True(part.board!.Shown && !part.study!.Shown && part.itemsList[1]!.Shown);
        // The button's time is measured from the end of the sound: not yet at 3.8, there by 4.1.
        stage.Until(() => !part._audioSource.IsPlaying);
        stage.Run(3.8f);
        Assert.False(stage.Player.nextButtonObj!.Shown);
        stage.Run(.3f);
        Assert.True(stage.Player.nextButtonObj.Shown);
        stage.Player.Previous();
        Assert.Equal((true, false, part.contentList[0]), (part.study.Shown, part.board.Shown, stage.Subtitle));
        stage.Player.Next();
        stage.Run(1.4f);
        // Goes one section too far and straight back, so the board has to open a second time for
        // the same letter, with its line.
        stage.Player.Next();
        stage.Player.Previous();
        stage.Run(1.4f);
        Assert.Equal((true, part.contentList[1]), (part.board.Shown, stage.Subtitle));
    }

    [Fact]
    public void L20_V3_wants_every_card_of_a_letter_on_the_board_of_its_question()
    {
        var quiz = Quiz<C1_L20_V3>("C1_L20_V3");
        for (var i = 0; i < quiz.problems.Length; i++)
        {
            Assert.True(stage.Until(() => quiz.canClick && quiz.questionNum == i));
            // Several questions can share a board: 3 to 7 use board 3, 8 to 10 board 4, then two
            // each for 5 and 6, and the rest board 7. No other board may be visible.
            Assert.Equal([i switch { < 3 => i, < 8 => 3, < 11 => 4, < 13 => 5, < 15 => 6, _ => 7 }], Enumerable.Range(0, 8).Where(b => quiz.itemsPanelList[b].Shown));
            // The array fixes the set before the first tap; the filter asks for shown cards, and
            // each right tap hides one.
            var right = quiz.cardTransList.Where(c => c.Shown && c.Get<CardIdentifier>()!._identifier == quiz.problems[i]._answer).ToArray();
            Assert.Equal(quiz.rightAnswersCount[i], right.Length);
            foreach (var card in right)
            {
                // Checked before each card, so the question may be finished only by the last of
                // them.
                Assert.Equal((i, true), (quiz.questionNum, quiz.canClick));
                stage.Tap(card);
                // The second tap must not count as another card. If it did, a question with two
                // cards would be over after the first, and the check above would fail.
                stage.Tap(card);
                stage.Run(.2f);
                Assert.False(card.Shown);
            }
        }
        stage.Run(2);
        Assert.Equal(1, Ends);
    }
}
