/*
 * Plays lessons 1 to 6 of camp 9: stories that are paged through, quizzes with cards, words or
 * letters, and the small components that show things in turn. A test opens its part on the
 * inherited stage, waits until the part listens or the Next button shows, acts, and then compares
 * the part's numbers with the subtitle and the active nodes. Two endings occur: some parts raise
 * Ends by themselves, others wait for one more press, and the tests keep these apart by checking
 * that Ends is still 0 just before. Answer serves the quizzes where a right card has to lead to
 * the next question.
 */
using Kestova.Camps;
using Kestova.Lessons;

namespace Kestova.Tests;

/// <summary>The scripts of lessons 1 to 6 of camp 9.</summary>
public class C9_L01_L06Tests : ScriptTests
{
    bool NextShows => stage.Player.nextButtonObj!.Shown;

    /// <summary>
    /// The text lists what is active at each look, one second apart: the digits name the things and
    /// "-" means none. "0 01 012 012" says that they come one after another and all stay.
    /// </summary>
    [Theory]
    [InlineData(typeof(C9_L02_V6_S1), false, "0 01 012 012")]
    [InlineData(typeof(C9_L02_V6_S2), false, "0 1 2 -")]
    [InlineData(typeof(C9_L05_V5_S1), false, "0 1 2 2")]
    [InlineData(typeof(C9_L05_V5_S1), true, "0 1 0 1")]
    [InlineData(typeof(C9_L05_V8_S1), false, "0 1 12 12")]
    [InlineData(typeof(C9_L05_V8_S1), true, "0 1 012 12 012")]
    [InlineData(typeof(C9_L06_V3_S1), false, "0 1 2 2")]
    [InlineData(typeof(FlowSence_C9_L07), true, "0 1 02 1 02")]
    [InlineData(typeof(LoopObject), false, "0 1 2 2")]
    [InlineData(typeof(LoopObject), true, "0 1 2 0 1")]
    [InlineData(typeof(C9_L14_V2_S), true, "0 1 02 12 02")]
    [InlineData(typeof(C9_L14_V2_S_run), true, "0 1 2 02 12 2 02")]
    public void Things_take_turns_each_in_its_own_way(Type kind, bool loop, string seen)
    {
        var things = Enumerable.Range(0, 3).Select(i => new Node($"{i}")).ToArray();
        var turns = (Component)Activator.CreateInstance(kind)!;
        // A field that the kind doesn't have is passed over in silence. So both names for the
        // things and for the intervals can be tried on each kind, and Loop as well.
        void Set(string field, object value) => kind.GetField(field)?.SetValue(turns, value);
        foreach (var name in new[] { "obj", "s_objs" }) Set(name, things);
        foreach (var name in new[] { "intervals", "t_intervals" }) Set(name, new[] { 1f, 1, 1 });
        Set("Loop", loop);
        // The fields are filled before the node joins the world, so the component has its things
        // and times from its first frame on.
        stage.World.Root.Add(new Node("turns") { With = { turns, things } });
        // Half a second puts each look in the middle of a one-second turn, away from the moment of
        // change.
        stage.Run(.5f);
        foreach (var (second, expected) in seen.Split(' ').Index())
        {
            // The names are joined in the order of the things, not in the order in which they
            // appeared.
            var shown = string.Concat(things.Where(t => t.Active).Select(t => t.Name));
            Assert.True((expected == "-" ? "" : expected) == shown, $"{kind.Name} shows \"{shown}\" after {second}.5 s, not \"{expected}\"");
            stage.Run(1);
        }
    }

    [Fact]
    public void L01_V1_goes_on_by_itself_after_some_stops_and_shrinks_in_the_end()
    {
        var part = Open<C9_L01_V1>("C9_L01_V1");
        // The stops after which the part goes on without a press. The loop skips the button there
        // and, one round later, waits for the arrival: stop 3 is reached from 2 by waiting, stop 4
        // from 3 by a press.
        int[] alone = [2, 4, 6, 8];
        for (var stop = 0; stop < 12; stop++)
        {
            if (alone.Contains(stop - 1)) Assert.True(stage.Until(() => part.sectionNo == stop, 15), $"stop {stop - 1} doesn't go on");
            Assert.Equal(stop, part.sectionNo);
            if (stop == 5) Assert.True(Root["BG"]["tiff"].Active && !Root["BG"]["tiff0"].Active, "Puff moves while he says what he is");
            if (alone.Contains(stop)) continue;
            Assert.True(stage.Until(() => NextShows, 15), $"stop {stop} has no button");
            stage.Run(1);
            stage.Player.Next();
        }
        // Twelve stops are done, but the end comes only after the closing movement of about a
        // second.
        Assert.Equal(0, Ends);
        stage.Run(1.1f);
        Assert.Equal(1, Ends);
    }

    [Fact]
    public void L01_V2_lets_the_child_touch_everything_and_then_leave()
    {
        var part = Open<C9_L01_V2>("C9_L01_V2");
        Pages(part.txt.Length);
        // After the last page everything is there but still without colour.
        Assert.All(part.obj, thing => Assert.True(thing.Active && !thing["color"].Active));
        stage.Tap(part.obj[3]);
        Assert.Equal(part.txt[3], stage.Subtitle);
        stage.Player.Previous();
        // Previous goes back to the last text of the story, not to the text before the thing that
        // was touched.
        Assert.Equal(part.txt[^1], stage.Subtitle);
        Pages(2);
        Assert.Equal(1, Ends);
    }

    [Fact]
    public void L01_V3_has_two_instructions_and_never_begins_again()
    {
        var part = Open<C9_L01_V3>("C9_L01_V3");
        Assert.True(stage.Until(() => part.canClick, 20));
        stage.Drag(part.dragItemList[1].Middle, part.slotItemList[0].Middle);
        // Card 1 on slot 0 is a counted mistake and question 0 stays open.
        Assert.Equal((0, 1), (part.questionNum, part._clickWrongCount));
        for (var question = 0; question < 6; question++)
        {
            Assert.True(stage.Until(() => part.questionNum == question && part.canClick, 20), $"question {question} doesn't come");
            if (question == 1) Assert.Equal(part.problems[1]._questionText, stage.Subtitle);
            stage.Drag(part.dragItemList[question].Middle, part.slotItemList[question].Middle);
            // The second instruction comes once, after the first right card; from question 1 on
            // the questions' own texts are used.
            if (question == 0) Assert.True(stage.Until(() => stage.Subtitle == part.secondString, 10));
        }
        Assert.True(stage.Until(() => Ends == 1, 10));
        // Six questions make 600, so the mistake at the beginning cost nothing.
        Assert.Equal(600, part._score);
    }

    [Fact]
    public void L01_V5_counts_nothing_and_ends_its_story_by_itself()
    {
        var part = Open<C9_L01_V5>("C9_L01_V5");
        for (var question = 0; question < 5; question++)
        {
            Assert.True(stage.Until(() => part.questionNum == question && part.canClick, 20), $"question {question} doesn't come");
            var buttons = Root["Panel"]["Buttons"].Children;
            // The answer is written as the index of a button, so it has to be read as a number
            // first.
            var right = buttons[int.Parse(part.problems[question]._answer)];
            // Four mistakes at each question show that no limit moves the part on or begins it
            // again.
            for (var error = 0; error < 4; error++)
            {
                stage.Tap(buttons.First(button => button.Active && button != right));
                stage.Run(.7f);
            }
            stage.Tap(right);
        }
        Assert.True(stage.Until(() => Ends == 1, 30));
        // Twenty mistakes and five right answers leave both counters at 0.
        Assert.Equal((0, 0), (part._score, part._clickWrongCount));
        Assert.False(Root["Main"]["Clouds"].Active);
    }

    [Fact]
    public void L01_V7_takes_either_friend_of_a_pair_first_and_goes_back_to_whole_pairs()
    {
        var part = Open<C9_L01_V7>("C9_L01_V7");
        // The card has to be seen before it is dragged, as cards for other pairs are in the same
        // list.
        void Bring(string who, int box)
        {
            stage.Drag(Seen(Array.Find(part.dragItemList, d => d.Name == who)!).Middle, part.slotItemList[box].Middle);
            stage.Run(.1f);
        }
        // Problems 0 and 1 are the first pair, 2 and 3 the second. The two replies are taken from
        // the later problem of each pair.
        foreach (var (left, right, answers) in new[]
        {
            ("panda", "bear", new[] { part.problems[1]._extraQuestion, part.problems[1]._wrongDescription }),
            ("pip", "owl", [part.problems[3]._extraQuestion, part.problems[3]._wrongDescription]),
        })
        {
            Assert.True(stage.Until(() => part.canClick && part.dragItemList.Count(d => d.Active) == 3, 20));
            stage.Run(.1f);
            // Brings the friend for the right box first, so the order inside a pair must not
            // matter.
            Bring(right, 1);
            Assert.True(part.slotItemList[1][right].Active);
            Bring(left, 0);
            foreach (var answer in answers) Assert.True(stage.Until(() => stage.Subtitle == answer, 10), $"nobody says \"{answer}\"");
            Assert.True(stage.Until(() => NextShows, 10));
            stage.Player.Next();
        }
        stage.Player.Previous();
        // Two pairs are done, and going back leads to 2, where the second pair begins, and not to
        // its second half at 3.
        Assert.Equal(2, part.questionNum);
    }

    [Fact]
    public void L02_V1_is_empty_with_the_third_line_of_its_last_frame_and_can_be_seen_again()
    {
        var part = Open<C9_L02_V1>("C9_L02_V1");
        Pages(6);
        Assert.True(stage.Until(() => stage.Subtitle == part.frames[6].contentList[2], 10));
        // While the third line is said, the frame itself is hidden and the closing picture stands
        // in its place.
        Assert.True(Root["closing"].Active && !Root["6"].Active);
        Assert.True(stage.Until(() => NextShows, 10));
        stage.Player.Refresh();
        // Refresh has to undo this exchange, or the frame would be said again over the closing
        // picture.
        Assert.True(!Root["closing"].Active && Root["6"].Active);
        Assert.Equal(6, part.sectionNo);
    }

    [Fact]
    public void L02_V3_asks_again_after_a_mistake_and_counts_nothing()
    {
        var part = Open<C9_L02_V3>("C9_L02_V3");
        Assert.True(stage.Until(() => part.canClick && part.cardTransList.All(c => c["normal"].Active), 20));
        stage.Tap("tiger");
        stage.Tap("peacock");
        // The right card was tapped during the reply to the tiger; the subtitle shows that it
        // wasn't heard.
        Assert.Equal(part.cards[2]._wrongdescription, stage.Subtitle);
        Assert.True(stage.Until(() => part.canClick, 10));
        Assert.Equal(part.problems[0]._questionText, stage.Subtitle);
        stage.Tap("peacock");
        Assert.Equal("Peacock", part.answerText!.Text);
        Assert.True(stage.Until(() => part.questionNum == 1, 10));
        // The name is shown only until the next question, and the right answer leaves the score at
        // 0.
        Assert.Equal((0, ""), (part._score, part.answerText.Text));
    }

    [Fact]
    public void L03_V3_keeps_the_group_after_a_wrong_word()
    {
        var part = Open<C9_L03_V3>("C9_L03_V3");
        Assert.True(stage.Until(() => part.isCanClick, 20));
        var answer = part._twoStateList[0];
        stage.Tap("Yes,");
        Assert.True(Root["Common"].Active);
        stage.Tap(answer.CorrectAnswer1);
        stage.Tap(answer.CorrectAnswer2);
        stage.Tap("isn't.");
        // Each word is added with a space before it, hence the space at the beginning. The wrong
        // word is shown in the sentence too, before it is taken back.
        Assert.Equal($" {answer.CorrectAnswer1} {answer.CorrectAnswer2} isn't.", stage.Subtitle);
        // Only the third word has to be chosen again; the first two are kept.
        Assert.True(Root["Select2"].Active);
        stage.Tap(answer.CorrectAnswer3);
        Assert.True(stage.Until(() => part._currentIndex == 1 && part.isCanClick, 20));
        // The collected words must be empty again, or the next answer would begin with this one.
        Assert.Equal("", part._selectedString);
    }

    [Fact]
    public void L03_V4_hears_only_the_right_animal_and_a_finger_stops_it()
    {
        var part = Open<C9_L03_V4>("C9_L03_V4");
        Assert.True(stage.Until(() => part.isCanClick, 40));
        // Three of them are in view, wherever the parade has got to.
        var other = part.Node.AllBelow<C9_L03_V4_Move>().First(m => m.Node.Name != "penguin" && m.Node.Middle.X is > 300 and < 1600).Node;
        // Remembers where the animal walks now, for the comparison while the finger holds it and
        // after it is let go.
        var before = other.Position;
        stage.World.PointerDown(other.Middle);
        stage.Run(1);
        // Under the finger it may drift by 3 at most in a whole second.
        Assert.Equal(before.X, other.Position.X, 3f);
        stage.World.PointerUp(other.Middle);
        // Holding and letting go of the wrong animal isn't an answer, so the part goes on
        // listening.
        Assert.True(part.isCanClick);
        stage.Run(.2f);
        Assert.True(other.Position.X < before.X - 5);
        var penguin = part.Node.AllBelow<C9_L03_V4_Move>().First(m => m.Node.Name == "penguin").Node;
        // The parade moves on, so the penguin has to come into view before it can be tapped.
        Assert.True(stage.Until(() => penguin.Position.X is > 0 and < 500, 20));
        stage.Tap(penguin);
        Assert.Equal(part.rightString[0], stage.Subtitle);
        Assert.True(stage.Until(() => part.questionNo == 1 && part.isCanClick, 20));
    }

    [Fact]
    public void L03_V9_shows_the_next_word_after_a_mistake_and_leaves_a_sentence_after_the_third()
    {
        var part = Open<C9_L03_V9>("C9_L03_V9");
        // Taps the last word of the list, which comes last in the sentence and is therefore wrong
        // as long as others are missing.
        void Wrong()
        {
            Assert.True(stage.Until(() => part.canClick, 5));
            stage.Tap(part.itemObjectList[^1]);
        }
        // Reads the words that are still on the table. The caller sorts them, so their places
        // don't matter.
        string[] Left() => [.. part.itemObjectList.Where(w => w.Active).Select(w => w["text"].Get<Label>()!.Text)];

        stage.Run(2);
        Wrong();
        // While the word is shown no other tap counts.
        stage.Tap(part.itemObjectList[0]);
        Assert.True(stage.Until(() => part.canClick, 5));
        // The mistake gives the first word away with a question mark, and that word leaves the
        // table: three of four remain.
        Assert.Equal($"{part.contentGroupList[0].Content[0]}?", stage.Subtitle);
        Assert.Equal(["fur.", "have", "soft"], Left().Order());
        foreach (var word in new[] { 1, 2, 3 }) stage.Tap(part.itemObjectList[word]);
        Assert.Equal(string.Concat(part.contentGroupList[0].Content), stage.Subtitle);
        Assert.True(stage.Until(() => part.sectionNo == 1, 5));
        // One mistake still earns the full 125.
        Assert.Equal(125, part._score);

        // The longest sentence is worth nothing after three mistakes.
        part.sectionNo = 5;
        // NextQuestion goes one further, so setting 5 leads to question 6. Three mistakes then end
        // at 7 with the score unchanged.
        part.NextQuestion();
        stage.Frame();
        for (var mistake = 0; mistake < 3; mistake++) Wrong();
        Assert.True(stage.Until(() => part.sectionNo == 7, 5));
        Assert.Equal(125, part._score);
    }

    /// <summary>
    /// Only for right answers, since it fails when the question number doesn't rise. The card comes
    /// from the quiz's own list, so another node with the same name can't be tapped by accident.
    /// </summary>
    void Answer(CardQuizPart part, string card)
    {
        Assert.True(stage.Until(() => part.canClick, 30), $"\"{card}\" can't be tapped at \"{stage.Subtitle}\"");
        var before = part.questionNum;
        stage.Tap(part.cardTransList.First(c => c.Name == card));
        Assert.True(stage.Until(() => part.questionNum > before, 20), $"\"{card}\" doesn't answer \"{stage.Subtitle}\"");
    }

    [Fact]
    public void L04_V3_ends_with_a_quiz_that_begins_by_itself()
    {
        Open<C9_L04_V3>("C9_L04_V3");
        Pages(5);
        var quiz = Root.Below<C9_L04_V3_2>(hidden: false)!;
        stage.Run(4.5f);
        // Four and a half seconds after the last page the quiz still takes no taps.
        Assert.False(quiz.canClick);
        foreach (var (i, _) in quiz.problems.Index())
        {
            // The card with the same index answers each question. Waiting for Shown matters
            // because the quiz may listen before that card is in view.
            Assert.True(stage.Until(() => quiz.questionNum == i && quiz.canClick && quiz.cardTransList[i].Shown, 20));
            Assert.False(NextShows);
            stage.Tap(quiz.cardTransList[i]);
        }
        Assert.True(stage.Until(() => Ends == 1, 20));
    }

    [Fact]
    public void L04_V6_lays_all_cards_on_a_table_before_it_ends()
    {
        var part = Open<C9_L04_V6>("C9_L04_V6");
        Assert.True(stage.Until(() => NextShows, 40));
        Assert.All(Root["Main"][0].Children, fact => Assert.True(fact.Active));
        stage.Player.Previous();
        // All facts of the first card are out, and Previous has no earlier card to go to.
        Assert.Equal(0, part.sectionNo);
        Pages(5);
        // After five pages the table with the cards is shown and the part waits; the end needs one
        // more press.
        Assert.True(NextShows && Root["Main"][5].Active && Ends == 0);
        stage.Player.Next();
        Assert.Equal(1, Ends);
    }

    [Fact]
    public void L04_V7_takes_any_words_but_no_gap()
    {
        var part = Open<C9_L04_V7>("C9_L04_V7");
        part.inputs[0].Text = "Mei";
        part.inputs[1].Text = " ";
        stage.Tap(Root["button"]);
        // A space alone counts as a gap, just like the two fields that were left empty. Only the
        // first field is accepted.
        Assert.Equal([false, true, true, true], part.inputs.Select(i => i.Node["wrong"].Active));
        stage.Run(1);
        // Anything written will do, since the part compares the words with no answer.
        foreach (var field in part.inputs) field.Text = "7";
        stage.Tap(Root["button"]);
        stage.Run(.6f);
        Assert.Equal(1, Ends);
    }

    [Fact]
    public void L04_V8_asks_again_after_a_mistake_and_needs_no_patience()
    {
        var part = Open<C9_L04_V8>("C9_L04_V8");
        Assert.True(stage.Until(() => part.isCanClick, 5));
        stage.Tap("snail");
        stage.Run(.3f);
        // The reply belongs to the animal that was tapped, the snail at index 4, and not to the
        // question.
        Assert.Equal(part.rightWrongGroupList[4].wrongString, stage.Subtitle);
        Assert.True(stage.Until(() => part.isCanClick, 10));
        Assert.Equal(part.contentGroupList[0].Content, stage.Subtitle);
        stage.Tap("blue whale");
        stage.Tap("blue whale");
        Assert.True(stage.Until(() => part.sectionNo == 1 && part.isCanClick, 10));
        stage.Run(3);
        // Neither the second tap on the whale nor three seconds of waiting may lead past question
        // 1.
        Assert.Equal(1, part.sectionNo);
    }

    [Fact]
    public void L05_V3_wants_eight_cards_in_the_end_and_each_only_once()
    {
        var part = Open<FiveTapP>("C9_L05_V3");
        foreach (var card in new[] { "banana", "bird", "worm", "ginger" }) Answer(part, card);
        Assert.True(stage.Until(() => part.canClick, 20));
        // The fifth answer names all its cards in one text, so a card belongs to it when its name
        // occurs there.
        foreach (var card in part.cardTransList.Where(c => part.problems[4]._answer.Contains(c.Name)))
        {
            Assert.Equal(0, Ends);
            // Six lie there at a time.
            Assert.True(stage.Until(() => card.Active, 5));
            stage.Tap(card);
            // The second tap on the same card must not count: eight cards get sixteen taps, and
            // currentAnswer ends at 8.
            stage.Tap(card);
        }
        Assert.Equal((8, "You are right!"), (part.currentAnswer, stage.Subtitle));
        Assert.True(stage.Until(() => Ends == 1, 10));
    }

    [Fact]
    public void L05_V4_leads_through_both_chapters_and_out()
    {
        var part = Open<C9_L05_V4>("C9_L05_V4");
        Pages(6);
        Assert.True(stage.Until(() => NextShows, 20));
        // Six presses lead to row 8, so some rows follow by themselves without a press.
        Assert.Equal((8, part.data[8].txt[0]), (part.L_idx, stage.Subtitle));
        stage.Player.Previous();
        Assert.True(stage.Until(() => NextShows, 20));
        // Previous leads to the same stop again, once the part has come to rest.
        Assert.Equal(8, part.L_idx);
        Pages(6);
        Assert.Equal(1, Ends);
    }

    [Fact]
    public void L05_V5_brings_each_animal_home_once()
    {
        Open<C9_L05_V5>("C9_L05_V5");
        Pages(3);
        var quiz = Root.Below<C9_L05_V5_Drag>(hidden: false)!;
        // The index of a pair is its question; the numbers are the animal's card and its home.
        // Question 0 brings card 3 to slot 2.
        foreach (var (question, (animal, home)) in new[] { (3, 2), (2, 0), (1, 1), (0, 3) }.Index())
        {
            Assert.True(stage.Until(() => quiz.canClick && quiz.questionNum == question, 20), $"question {question} doesn't come");
            Assert.Equal(quiz.txt_pro[question], quiz._pro!.Text);
            stage.Drag(quiz.dragItemList[animal].Middle, quiz.slotItemList[home].Middle);
            stage.Run(.2f);
            // Drops another animal on the home that has just been filled; the remainder turns card
            // 3 into card 0. It must not count, or the 400 below would not fit four questions.
            stage.Drag(quiz.dragItemList[(animal + 1) % 4].Middle, quiz.slotItemList[home].Middle);
        }
        Assert.True(stage.Until(() => Ends == 1, 20));
        Assert.Equal(400, quiz._score);
    }

    [Fact]
    public void L05_V7_keeps_found_cupboards_open()
    {
        var part = Open<CardQuiz_v7>("C9_L05_V7");
        // All cupboards stand open at first, and only later does the part listen.
        Assert.True(stage.Until(() => part.cardTransList.All(c => c["right"].Active), 5));
        Assert.True(stage.Until(() => part.canClick, 10));
        var worm = part.cardTransList.First(c => c.Name == "worm");
        stage.Tap(worm);
        Assert.True(worm["wrong"].Active);
        Assert.True(stage.Until(() => part.canClick, 5));
        // A wrong cupboard closes again and can be tried later.
        Assert.True(worm["init"].Active && !worm["wrong"].Active);
        Answer(part, "chipmunk");
        stage.Tap(part.cardTransList.First(c => c.Name == "chipmunk"));
        // A found cupboard is no mistake when it is tapped again: it stays open and the part
        // doesn't stop listening.
        Assert.True(part.canClick && part.cardTransList.First(c => c.Name == "chipmunk")["right"].Active);
    }

    [Fact]
    public void L06_V4_hears_four_who_are_in_trouble()
    {
        var part = Open<FiveTap_trouble>("C9_L06_V4");
        // The bear is heard but isn't one of the four, so the part ends after five taps.
        foreach (var (friend, line) in new[] { ("bear", "I am not in trouble."), ("rabbit", "I am in trouble."), ("panda", "I am in trouble."), ("mouse", "I am in trouble."), ("fox", "I am in trouble.") })
        {
            var card = part.cardTransList.First(c => c.Name == friend);
            // Waits for the card as well, because a friend may not be there yet when the part
            // begins to listen.
            Assert.True(stage.Until(() => part.canClick && card.Active, 20));
            Assert.Equal(0, Ends);
            stage.Tap(card);
            Assert.Equal(line, stage.Subtitle);
        }
        Assert.True(stage.Until(() => Ends == 1, 10));
    }

    [Fact]
    public void L06_V5_shows_everything_and_turns_it_over_before_it_asks()
    {
        var part = Open<OneTap_v5>("C9_L06_V5");
        // Counts the open cards. It has no type argument, so the inherited Open above it is still
        // the one that opens the part.
        int Open() => part.cardTransList.Count(c => c["right"].Active);
        Assert.True(stage.Until(() => Open() == 8, 5));
        stage.Run(4.5f);
        // All eight stay open for a while, and no tap is taken as long as they can be seen.
        Assert.Equal((8, false), (Open(), part.canClick));
        Assert.True(stage.Until(() => part.canClick, 10));
        Assert.Equal(0, Open());
        stage.Tap("tent");
        Assert.True(stage.Until(() => part.canClick && Open() == 0, 5));
        stage.Tap("lifebelt");
        Assert.True(stage.Until(() => part.questionNum == 1 && part.canClick, 10));
        // The tent was turned over again, but the lifebelt that was asked for stays open.
        Assert.Equal(1, Open());
    }

    [Fact]
    public void L06_V7_takes_the_letters_in_their_order()
    {
        var part = Open<C9_L06_V7>("C9_L06_V7");
        foreach (var word in part.problems.Select(p => p._answer))
        {
            foreach (var letter in word)
            {
                Assert.True(stage.Until(() => part.canClick, 10));
                // Collected anew for each letter, since buttons that were used are no longer
                // active.
                var buttons = Root["ProButtons"].Children.Where(place => place.Active).Select(place => place[0]).Where(b => b.Active).ToArray();
                // Tries a wrong letter where there is one. With the last letter no other button
                // may be left, and then the step is skipped.
                if (buttons.FirstOrDefault(b => b["text"].Get<Label>()!.Text != $"{letter}") is { } wrong) stage.Tap(wrong);
                Assert.True(part.canClick);
                // When a letter occurs twice in a word, either button will do, so the first is
                // taken.
                stage.Tap(buttons.First(b => b["text"].Get<Label>()!.Text == $"{letter}"));
            }
        }
        Assert.True(stage.Until(() => Ends == 1, 10));
    }

    [Fact]
    public void L06_V9_gives_each_question_one_try()
    {
        var part = Open<C9_L06_V9>("C9_L06_V9");
        Asks(part, 0);
        // Skips the first card, which is the right one, and takes another that can be touched.
        stage.Tap(part.cardTransList.Skip(1).First(card => card.Touchable));
        // The right card comes too late: the wrong one has used up the only try, and question 1
        // opens with a score of 0.
        stage.Tap(part.cardTransList[0]);
        Asks(part, 1);
        Assert.Equal(0, part._score);
        stage.Tap(part.cardTransList[1]);
        Assert.True(stage.Until(() => part.questionNum == 2, 10));
        // The counter shows the score with four digits, so 125 reads "0125".
        Assert.Equal((125, "0125"), (part._score, stage.Player.Counter!.Reading));
    }
}
