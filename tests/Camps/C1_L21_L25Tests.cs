/*
 * Plays parts of lessons 21 to 24 and questions of the camp's test on a simulated stage, and
 * compares what is seen, said and counted with what is expected. Most lesson tests begin with
 * Play, which opens a part by its key and goes through moments: seconds to wait, what to press and
 * the subtitle to expect. They then take the part from stage.Player.CurrentPart and go on from the
 * time those moments reached, so changing one wait shifts all that follow it in that test. The
 * test's questions are opened with Ask instead.
 */
using Kestova.Camps;
using Kestova.Lessons;

namespace Kestova.Tests;

/// <summary>The same for the alphabet's second half: lessons 21 to 24, and the camp's test.</summary>
public class C1_L21_L25Tests : ScriptTests
{
    [Fact]
    public void L21_V3_opens_a_board_on_which_letters_appear()
    {
        // The second wait is taken from the clip itself, because the buttons may come only when
        // the first line has been spoken.
        Play("C1_L21_V3", (C1_L21_V3 its) =>
        [
            new(1.6f, "", its.contentList[0]),
            new(its.clipList[0]!.Length + .1f, "", its.contentList[0], Buttons: true),
            new(.1f, "next", "", Shown: "2"),
        ]);
        var part = (C1_L21_V3)stage.Player.CurrentPart!;
        Assert.True(part.board!.Shown);
        stage.Run(.4f);
        // The line is there, but the board no longer shows its study and the pen is still off:
        // writing waits until the next section.
        Assert.Equal((Lines[1], false, false), (stage.Subtitle, part.study!.Shown, part.mouseDraw!.Enabled));
        Assert.False(part.itemsList[1]!.Shown);
        // What will be written appears when it has been named, and the buttons come four seconds later.
        stage.Run(part.clipList[1]!.Length + .1f);
        Assert.True(part.itemsList[1]!.Shown);
        // With the .1 from before, this makes 3.8 seconds since the line ended, just short of
        // four; the .4 below brings it to 4.2.
        stage.Run(3.7f);
        Assert.False(stage.Player.nextButtonObj!.Shown);
        stage.Run(.4f);
        Assert.True(stage.Player.nextButtonObj.Shown);
        stage.Player.Next();
        Assert.Equal((Lines[2], true, false), (stage.Subtitle, part.mouseDraw.Enabled, part.itemsList[1]!.Shown));
        stage.Player.Previous();
        stage.Player.Previous();
        stage.Frame();
        // Going back to the start must undo what the sections did: the board is closed again and
        // the study stands at X = 0, where it was before it moved.
        Assert.Equal((Lines[0], true, false, 0), (stage.Subtitle, part.study.Shown, part.board.Shown, part.study.LocalPosition.X));
    }

    [Fact]
    public void L21_V4_comments_each_answer_once()
    {
        // Names to press are parted by spaces, so an underscore stands for the space inside a
        // name. The doubled names show that a second press on the same answer changes nothing.
        Play("C1_L21_V4", (C1_L21_V4 its) =>
        [
            new(1.4f, "Yes,_it_is.", ""),
            new(.2f, "No,_it_isn't. No,_it_isn't.", Lines[0]),
            new(.6f, "", its.cards[0]._wrongdescription!),
            new(.5f, "No,_it_isn't.", its.cards[0]._wrongdescription!),
            // The comment on the mistake doesn't talk over the praise.
            new(.1f, "Yes,_it_is. Yes,_it_is.", its.cards[0]._rightdescription!),
            new(.7f, "No,_it_isn't.", its.cards[0]._rightdescription!),
            new(its.cards[0]._rightaudio!.Length, "", Lines[1]),
        ]);
        var part = (C1_L21_V4)stage.Player.CurrentPart!;
        // One question is done, and the score is still 0 although the right answer came in the
        // end, after a wrong one.
        Assert.Equal((1, 0), (part.questionNum, part._score));
    }

    [Fact]
    public void L21_V8_goes_by_names_and_forgives_one_mistake()
    {
        Play("C1_L21_V8", says => [new(3.2f, "K K", says[0])]);
        var quiz = (QuizPart)stage.Player.CurrentPart!;
        // K was pressed twice, yet only one wrong click is counted and the first question stays
        // open.
        Assert.Equal((0, 1), (quiz.questionNum, quiz._clickWrongCount));
        stage.Run(1);
        stage.Tap("M");
        stage.Tap("M");
        stage.Run(3.2f);
        // After that one mistake the right answer still brings the full 100.
        Assert.Equal((quiz.problems[1]._questionText, 100), (stage.Subtitle, quiz._score));
    }

    [Fact]
    public void L22_V1_shows_the_next_picture_when_the_words_end()
    {
        Play("C1_L22_V1", says => [new(1.6f, "", says[0], Shown: "0")]);
        // After the third section a picture comes that belongs to none.
        foreach (var (told, then) in new[] { (1, 1), (2, 2), (3, 4), (5, 5), (6, 6), (7, 7), (8, 8) })
        {
            stage.Until(() => stage.Player.nextButtonObj!.Shown);
            Assert.Equal([told], Root.Children.Where(c => c.Shown).Select(c => c.Index));
            stage.Player.Next();
            // The last Next ends the part, so there is no picture left to compare.
            if (Ends == 0) Assert.Equal([then], Root.Children.Where(c => c.Shown).Select(c => c.Index));
        }
        Assert.Equal(1, Ends);
    }

    [Fact]
    public void L22_V2_picks_things_up_and_puts_them_into_the_box()
    {
        Play("C1_L22_V2", says =>
        [
            new(1.6f, "", says[0]),
            new(0, "next next next next next next next next next", says[9]),
            new(0, "next", says[10]),
            // A wrong thing, and the box before anything is carried.
            new(.6f, "pick_train box", says[10]),
            new(1, "pick_radio pick_train", says[10]),
            new(2.1f, "pick_train", says[11]),
            new(.1f, "box box", says[11]),
            new(2.1f, "box", says[12]),
        ]);
        foreach (var thing in new[] { "train", "TV", "star", "sock", "teddy", "pen" })
        {
            // The radio is packed already, so these six make seven. Before each of them the part
            // must neither offer Next nor have ended.
            Assert.Equal((false, 0), (stage.Player.nextButtonObj!.Shown, Ends));
            stage.Tap($"pick {thing}");
            stage.Run(2.1f);
            stage.Tap("box");
            stage.Run(2.1f);
        }
        Assert.Equal(1, Ends);
    }

    [Fact]
    public void L24_V3_opens_a_board_after_the_song()
    {
        Play("C1_L24_V3", new Moment(1, "next", ""));
        var part = (TotalAlphabetPart)stage.Player.CurrentPart!;
        Assert.Equal((false, true), (part._vpImg!.Shown, part._introPanel!.Shown));
        stage.Tap("X");
        stage.Tap("B");
        // Letters are found by their place in the alphabet, X at 23 and B at 1. Only the letter
        // pressed last may stay lit.
        Assert.Equal(("B", false, true), (stage.Subtitle, part.a_btns[23].Node["Hi"].Shown, part.a_btns[1].Node["Hi"].Shown));
        stage.Until(() => stage.Player.nextButtonObj!.Shown);
        // Previous leads from the board back to the song's picture, so it takes one Next to return
        // and a second to end.
        stage.Player.Previous();
        Assert.True(part._vpImg.Shown);
        stage.Player.Next();
        stage.Player.Next();
        Assert.Equal(1, Ends);
    }

    [Fact]
    public void L24_V4_drives_on_after_M_and_away_after_Z()
    {
        // By now A has been told and B is asked for, so the child's own work begins with letter 1
        // while countNum is 0.
        Play("C1_L24_V4", new Moment(5.2f, "", $"{C1_L24.LineOf(0)} Now B!"));
        var part = (CardDragTrainPart)stage.Player.CurrentPart!;
        void Bring(int letter) => stage.Drag(part.dragItemList[letter].Middle, part.slotItemList[letter].Middle);
        stage.Run(1);
        // C is put on B's place, and must not be counted.
        stage.Drag(part.dragItemList[2].Middle, part.slotItemList[1].Middle);
        Assert.Equal(0, part.countNum);
        for (var letter = 1; letter < 26; letter++)
        {
            // Letter 1 gives B and letter 25 gives Z, the same number that countNum must reach
            // once the letter has been brought.
            Assert.EndsWith($"Now {(char)('A' + letter)}!", stage.Subtitle);
            // The next stop is shown when one has seen who has got in.
            stage.Run(1);
            Bring(letter);
            Assert.Equal(letter, part.countNum);
            // Letter 12 is M and 25 is Z; after the others the train isn't looked at.
            if (letter is not (12 or 25)) continue;
            stage.Run(4.8f);
            // Even after Z the part must still be running 4.8 seconds later; its end falls into
            // the next .4.
            Assert.Equal(0, Ends);
            stage.Run(.4f);
            Assert.True(part.train!.LocalPosition.X < (letter == 12 ? -1000 : -3000), $"{part.train!.LocalPosition.X}");
        }
        Assert.Equal(1, Ends);
    }

    /// <summary>
    /// Group n opens the part whose name ends in V and n + 1, as group 0 gives C1_L25_V1 and group
    /// 12 gives C1_L25_V13. The casts in the tests rely on this and throw if the order of the
    /// groups changes.
    /// </summary>
    TestPart Ask(int group, int question) => Ask("C1_L25_V0", group, question);

    (int Right, int Wrong) Score(int before) => stage.Services.Running is { metaData: var run } ? (run.score_count - before, run.error_count) : default;

    [Fact]
    public void The_test_tickles_without_signs_and_pops_by_number()
    {
        var tickle = (C1_L25_V1)Ask(0, 1);
        // He sleeps somewhere else with each question.
        stage.Frame();
        Assert.False(tickle._mouse!.Shown);
        stage.Tap(tickle.CardList[3]);
        stage.Run(.4f);
        // Score takes away what was counted before, so 0 here means that score_count is still 1.
        // The mistake is shown first and counted only in the next .2 seconds.
        Assert.Equal((0, 0), Score(1));
        Assert.True(tickle._mouse.Shown);
        stage.Run(.2f);
        Assert.Equal((0, 1), Score(1));

        var balloons = (C1_L25_V4)Ask(3, 2);
        // They come nearer with each question.
        stage.Run(1);
        stage.Tap(balloons.CardList[6]);
        // The signs lie in the same order as the balloons: balloon 6 shows sign 6 and no other,
        // moved to where the balloon is now.
        Assert.Equal([6], balloons._wrongParent!.Children.Where(sign => sign.Shown).Select(sign => sign.Index));
        Assert.Equal(balloons.CardList[6].Position, balloons._wrongParent[6].Position);
    }

    [Fact]
    public void The_test_remembers_what_was_turned_on_and_off()
    {
        // Writes 1 for each thing whose second child is active and 0 for the others, so "00101"
        // means that the third and the fifth are on. The part is looked up anew with each call, as
        // Ask opens another one.
        string Looks() => string.Concat(((C1_L25_V8)stage.World.Find<TestPart>()!)._relatedParent!.Children.Select(thing => thing[1].Active ? 1 : 0));
        Ask(7, 0);
        Assert.Equal("00101", Looks());
        var part = (C1_L25_V8)Ask(7, 3);
        Assert.Equal("01011", Looks());
        // Cards and things don't share their numbers: card 3 turns off the fifth thing, "01011"
        // becoming "01010".
        stage.Tap(part.CardList[3]);
        Assert.Equal("01010", Looks());
    }

    [Fact]
    public void The_test_packs_and_tidies_with_other_things_for_each_question()
    {
        var pack = (C1_L25_V11)Ask(10, 1);
        Assert.False(pack.cards[0].Node.Shown);
        stage.Drag(pack.cards[1].Node.Middle, stage["place of book"].Middle);
        // The next bag is there at once, the answer when it has been looked at.
        Assert.Equal((false, true), (pack.cards[1].Node.Shown, pack._relatedParent![2].Shown));
        stage.Run(2.4f);
        Assert.Equal(1, Score(pack.sectionNo == 0 ? 0 : stage.Services.Running!.metaData.score_count - 1).Right);

        var tidy = (C1_L25_V12)Ask(11, 0);
        // Only the slot of the present question has a type of its own: 1 in the first slot now, 2
        // in the second one after the next question has come.
        Assert.Equal([1, 5, 5, 5], tidy.SlotObjList.Select(slot => (int)slot.acceptedItemType));
        Assert.Equal((true, false), (tidy.DragObjList1[0].Node.Shown, tidy.DragObjList2[0].Node.Shown));
        // Into the wrong place: it goes home and shakes its head, and then the next question's things are there.
        stage.Drag(tidy.DragObjList1[0].Node.Middle, tidy.SlotObjList[1].Node.Middle);
        Assert.True(tidy.DragObjList1[0].Node["wrong"].Shown);
        stage.Run(.55f);
        Assert.Equal((false, true), (tidy.DragObjList1[0].Node.Shown, tidy.DragObjList2[0].Node.Shown));
        Assert.Equal([5, 2, 5, 5], tidy.SlotObjList.Select(slot => (int)slot.acceptedItemType));
        stage.Run(.7f);
        // The mistake is in the count by 1.25 seconds after the drop, though the next question's
        // things were there earlier.
        Assert.Equal(1, stage.Services.Running!.metaData.error_count);
    }

    [Fact]
    public void The_test_sings_the_right_song_after_a_wrong_answer_too()
    {
        var part = (C1_L25_V13)Ask(12, 0);
        var song = part._songList[0]!.Length;
        stage.Tap(part.CardList[2]);
        stage.Tap(part.CardList[0]);
        stage.Frame();
        Assert.True(part.CardList[0]["right"].Shown);
        // The sign is gone half a second after the song, but the section changes only within the
        // next .4. That fits the delay of song plus .7 checked at the end.
        stage.Run(song + .5f);
        Assert.False(part.CardList[0]["right"].Shown);
        Assert.Equal(0, part.sectionNo);
        stage.Run(.4f);
        Assert.Equal((1, 1), (part.sectionNo, stage.Services.Running!.metaData.error_count));
        // Its time is reckoned anew for each song.
        stage.Tap(part.CardList[0]);
        Assert.Equal(part._songList[1]!.Length + .7f, part.wrongDelay, .001f);
    }
}
