/*
 * Plays lesson scripts and the closing test of the camp on a test stage, giving right and wrong
 * answers and checking scores, sections and subtitles. Most tests first wait until a part takes
 * input and stands at the expected question, since an answer given too early would prove nothing.
 * Wrong answers usually come before right ones, to show that they leave the counter alone. The
 * last two tests open a single question of the closing test by group and number, and the very last
 * also reads the score kept by the running services.
 */
using Kestova.Camps;
using Kestova.Engine;
using Kestova.Lessons;

namespace Kestova.Tests;

/// <summary>The scripts of lessons 19 to 24 of camp 11, and its test.</summary>
public class C11_L19_L25Tests : ScriptTests
{
    bool NextShows => stage.Player.nextButtonObj!.Shown;

    /// <summary>
    /// The caller words what as the thing that failed to happen. The subtitle is added after the
    /// wait, so it shows where the script stopped.
    /// </summary>
    void Wait(Func<bool> until, string what, float seconds = 30) => Assert.True(stage.Until(until, seconds), $"{what} at \"{stage.Subtitle}\"");

    /// <summary>
    /// The position and visibility of a thing are compared right after a drop, so the stage runs on
    /// briefly to let it settle.
    /// </summary>
    void Drop(Node thing, Node place)
    {
        stage.Drag(thing.Middle, place.Middle);
        stage.Run(.2f);
    }

    [Fact]
    public void L19_V4_counts_what_the_instructions_ask_for()
    {
        var part = Open<C11_L19_V4>("C11_L19_V4");
        Pages(1);
        // The items are used in the order in which they are found, and that must be the order of
        // the instructions: item 0 belongs to step 0, and so on.
        var items = Root.AllBelow<C11_L19_V4_Item>().ToArray();
        var volcano = Root.Below<C11_L19_V4_Slot>()!.Node;
        for (var step = 0; step < items.Length; step++)
        {
            Wait(() => part.isCanClick && part.answerNum == step, $"step {step} doesn't come");
            // The item of the next step serves as the wrong one. At the last step the remainder
            // wraps round to item 0, which has been used up and must be refused as well.
            var (item, early) = (items[step], items[(step + 1) % items.Length]);
            Drop(early.Node, volcano);
            // The mistake count is 1 in every step although each step makes one, so it has to
            // start afresh with each step.
            Assert.Equal((1, step), (part._clickWrongCount, part.answerNum));
            var home = item.Node.WorldPosition;
            // The step is passed only by the last of the drops. With an amount of 3, current goes
            // 1, 2, 3, answerNum stays at step before each of them, and the item returns home
            // every time to be used again.
            for (var drop = 1; drop <= item.amount; drop++)
            {
                Assert.Equal(step, part.answerNum);
                Drop(item.Node, volcano);
                Assert.Equal((drop, home), (item.current, item.Node.WorldPosition));
            }
            Assert.Equal(step + 1, part.answerNum);
        }
        Wait(() => Ends == 1, "it doesn't end");
    }

    [Fact]
    public void L19_V5_tells_a_line_again_and_comes_back_to_the_question()
    {
        var part = Open<C11_L19_V5>("C11_L19_V5");
        Pages(5);
        Wait(() => part.isCanClick, "no question");
        var question = stage.Subtitle;
        part.NopePlay(10);
        Assert.Equal(part.contentList[2], stage.Subtitle);
        Wait(() => stage.Subtitle == question, "the question doesn't come back");
        // This time the answer comes while the line is being told again. It must count at once,
        // and the return to question 0 must not overwrite question 1 later, which the run of 6
        // gives it time to do.
        part.NopePlay(10);
        stage.Tap(part.problems[0]._answer);
        Wait(() => part.answerNum == 1, "the explanation swallowed an answer");
        stage.Run(6);
        Assert.Equal(part.problems[1]._questionText, stage.Subtitle);
    }

    /// <summary>
    /// Each right answer brings 100, so a score of 1000 takes ten right answers and no mistake, and
    /// 200 takes two right ones before the three mistakes that end it.
    /// </summary>
    [Theory]
    [InlineData(0, 1000)]
    [InlineData(3, 200)]
    public void L19_V9_counts_every_answer_and_ends_with_the_third_mistake(int mistakes, int score)
    {
        Open<DragNextIntroTapQuizPart>("C11_L19_V9");
        // The score is kept by the quiz on the root, while the questions and their answers belong
        // to the part below it.
        var (quiz, part) = (Root.Get<QuizPart>()!, Root.Below<C11_L19_V9>()!);
        Wait(() => NextShows, "the first line doesn't lead on by itself");
        Assert.Equal(1, part.sectionNo);
        stage.Player.Next();
        for (var right = 0; right < score / 100; right++)
        {
            Wait(() => part.isCanClick && part.answerNum == right, $"question {right} doesn't come");
            stage.Run(.5f);
            stage.Tap(part.problems[right]._answer);
        }
        for (var wrong = 0; wrong < mistakes; wrong++)
        {
            Wait(() => part.isCanClick, "no question");
            stage.Run(.5f);
            // This works only as long as "erupt" isn't the answer to a question asked after the
            // first two.
            stage.Tap("erupt");
            stage.Run(1.5f);
        }
        // The end is recognised by the Growing node: it must have counted answers, and its first
        // child must be shown.
        Wait(() => Root.Below<Growing>() is { Answers: > 0 } grown && grown.Node[0].Shown, "it doesn't end");
        Assert.Equal(score, quiz._score);
    }

    [Fact]
    public void L20_V2_opens_a_tab_for_each_section_and_never_asks_when_it_goes_back()
    {
        var part = Open<C11_L20_V2>("C11_L20_V2");
        Pages(4);
        // Of the first five tabs only the one of the current section, number 4, may carry the
        // mark.
        Assert.Equal([false, false, false, false, true], part.m_TabList.Take(5).Select(t => t["right"].Active));
        Wait(() => NextShows, "no button");
        stage.Player.Previous();
        // Going back moves the mark to tab 3 but must not open the question again, so nothing can
        // be clicked there.
        Assert.Equal((3, true, false), (part.sectionNo, part.m_TabList[3]["right"].Active, part.isCanClick));
        // From section 3 two pages lead to 5, where the question is asked going forward.
        Pages(2);
        Assert.True(part.isCanClick && part.m_TabList[5].Active);
    }

    [Fact]
    public void L21_V3_takes_a_thing_once_and_tells_what_it_is()
    {
        var part = Open<C11_L21_V3>("C11_L21_V3");
        Pages(1);
        for (var question = 0; question < part.answerList.Length; question++)
        {
            Wait(() => part.isCanClick, $"question {question} doesn't come");
            // The part takes input only after its last line is over and cleared, so nothing left
            // from the question before can pass for the new answer's text.
            Assert.Equal(("", false), (stage.Subtitle, part._audioSource.IsPlaying));
            var place = Root[question + 1].Below<Slot>()!;
            var items = Root[question + 1].AllBelow<C11_L21_V3_Item>().ToArray();
            // Things already used can't be dragged any more, so the wrong one is sought among the
            // rest. If none is left, this check is skipped.
            if (Array.Find(items, i => i.isDraggable && i.itemType != place.acceptedItemType) is { } wrong)
            {
                Drop(wrong.Node, place.Node);
                Assert.Equal((part.wrongText, question), (stage.Subtitle, part.answerNum));
            }
            var right = Array.Find(items, i => i.itemType == place.acceptedItemType)!;
            Drop(right.Node, place.Node);
            Assert.Equal((part.answerList[question], false), (stage.Subtitle, right.isDraggable));
        }
        Wait(() => Ends == 1, "it doesn't end");
    }

    [Fact]
    public void L21_V9_shows_what_two_words_mean_once_both_are_there()
    {
        var part = Open<C11_L21_V9>("C11_L21_V9");
        // The question nodes are picked by name and then counted from 0, so their order among the
        // children must match that of problems.
        var questions = Root.Children.Where(child => child.Name == "question").ToArray();
        for (var question = 0; question < 5; question++)
        {
            Wait(() => part.canClick && part.questionNum == question, $"question {question} doesn't come");
            foreach (var word in part.problems[question]._answer.Split(','))
            {
                // The check stands before each word: after the first of two words the meaning must
                // still be hidden, and it's shown only when the loop is done.
                Assert.False(questions[question]["1"].Active);
                stage.Run(.5f);
                stage.Tap(word);
                stage.Run(.2f);
            }
            Assert.True(questions[question]["1"].Shown);
        }
    }

    [Fact]
    public void L22_V1_opens_the_letter_and_finds_it_whole_when_it_goes_back()
    {
        var part = Open<C11_L22_V1>("C11_L22_V1");
        Pages(2);
        stage.Run(.5f);
        // Half a second after the page was turned the letter is still fading, with the section
        // still at 1.
        Assert.Equal((1, true), (part.sectionNo, Root[1].Opacity < 1));
        Wait(() => part.sectionNo == 2 && NextShows, "the story doesn't go on");
        stage.Player.Previous();
        // The opening has changed opacity and scale, so going back has to set both to 1 again or
        // the letter would stay faded or enlarged.
        Assert.Equal((true, 1, 1), (Root[1].Shown, Root[1].Opacity, Root[1].Scale.X));
    }

    [Fact]
    public void L22_V3_leads_on_from_six_mistakes_and_then_waits()
    {
        var part = Open<C11_L22_V3>("C11_L22_V3");
        Pages(6);
        // Seven rounds give seven mistakes. The first six move answerNum from 0 to 6; the seventh,
        // at question 6, must change nothing even after a long wait.
        for (var question = 0; question < 7; question++)
        {
            Wait(() => part.isCanClick && part.answerNum == question, $"question {question} doesn't come");
            stage.Run(.1f);
            // Any shown button will do as a mistake, as long as its name isn't the answer.
            stage.Tap(part.testPanel!.Tree().First(thing => thing.Shown && thing.Get<Button>() is not null && thing.Name != part.problems[question]._answer));
        }
        stage.Run(8);
        Assert.Equal(6, part.answerNum);
    }

    [Fact]
    public void L22_V8_puts_equal_letters_into_any_gap_that_wants_them()
    {
        var part = Open<C11_L22_V8>("C11_L22_V8");
        Pages(1);
        while (Ends == 0)
        {
            // The ending is part of the condition because after the last letter no new ones come.
            // The loop then finds no letter, goes back to its head and stops.
            Wait(() => part.isCanClick && Root.AllBelow<C11_L22_V8_Item>(hidden: false).Any() || Ends == 1, "no letters");
            // The last ones first.
            if (Root.AllBelow<C11_L22_V8_Item>(hidden: false).LastOrDefault() is not { } letter) continue;
            // Several gaps may want the same letter, and the first that accepts it is used,
            // whichever one the letter was made for.
            Drop(letter.Node, Root.AllBelow<Slot>(hidden: false).First(s => s.AcceptsItem(letter.itemType)).Node);
            Assert.Equal(("Good!", false), (stage.Subtitle, letter.Node.Shown));
        }
        Assert.Equal((16, 0), (part.answerNum, part.wrong_count));
    }

    [Fact]
    public void L23_V1_leads_on_twice_and_goes_back_past_it()
    {
        var part = Open<C11_L23_V1>("C11_L23_V1");
        Pages(2);
        Wait(() => part.sectionNo == 3 && NextShows, "the fire doesn't lead on");
        stage.Player.Previous();
        // Section 2 leads on by itself, so stopping there on the way back would only send one
        // forward again.
        Assert.Equal(1, part.sectionNo);
    }

    [Fact]
    public void L23_V6_writes_words_and_begins_each_rule_afresh()
    {
        var part = Open<C11_L23_V6>("C11_L23_V6");
        Pages(1);
        Wait(() => part.tran_panel!.Shown, "no words");
        // A word that isn't next in the rule is refused: the place in the rule stays 0 and nothing
        // is written.
        stage.Tap("never");
        Assert.Equal((0, ""), (part.col_no, stage.Subtitle));
        foreach (var word in part.answer[0]._subText.SkipLast(1)) stage.Tap(word);
        // Each accepted tap writes its text behind a space, which is why the subtitle begins with
        // one, and uncovers one mask. Four taps therefore give four masks and four marked words.
        Assert.Equal((" If you see a fire,", 4, 4), (stage.Subtitle, part.masks.Count(m => m.Active), part.stackTrans.Count(word => word["right"].Shown)));
        stage.Tap(part.answer[0]._subText[^1]);
        // The last word ends the rule, and text and masks are cleared at once. The following rules
        // can thus be tapped without a pause.
        Assert.Equal((2, 0, ""), (part.sectionNo, part.masks.Count(m => m.Active), stage.Subtitle));
        foreach (var word in part.answer.Skip(1).SelectMany(a => a._subText)) stage.Tap(word);
        Assert.Equal(1, Ends);
    }

    [Fact]
    public void L23_V8_takes_only_what_is_good_against_fire()
    {
        var part = Open<C11_L23_V8>("C11_L23_V8");
        Pages(2);
        var fireplace = Root.Below<SlotPanel>()!.Node;
        foreach (var item in Root.AllBelow<C11_L23_V8_Item>().ToArray())
        {
            // Only things of type i1 help against the fire. The count is read before the drop, as
            // it rises at once.
            var (before, isGood) = (part.answerNum, item.itemType == Item.ItemType.i1);
            Drop(item.Node, fireplace);
            Assert.Equal((before + (isGood ? 1 : 0), !isGood), (part.answerNum, item.Node.Shown));
            // The first active fire has the number of answers so far as its index, so each good
            // thing moves it on by one and a bad one leaves it.
            Assert.Equal(part.answerNum, Array.FindIndex(part.fireList, f => f.Active));
        }
        Wait(() => Ends == 1, "it doesn't end", 4);
    }

    [Fact]
    public void L24_V6_leads_on_with_the_last_word_and_shows_first_what_has_come_of_it()
    {
        var part = Open<C11_L24_V6>("C11_L24_V6");
        Pages(1);
        for (var sentence = 0; sentence < part.answer.Length; sentence++)
        {
            Wait(() => stage.Subtitle == part.problems[sentence]._questionText, "no question");
            stage.Frame();
            foreach (var word in part.answer[sentence]._subText) stage.Tap(word);
            // The last word leads on without a wait: after sentence 0 the section is 2, and the
            // reply is already in the subtitle.
            Assert.Equal((sentence + 2, part.replies[sentence]._questionText), (part.sectionNo, stage.Subtitle));
            // Its words lie there until the next question.
            stage.Run(.2f);
            Assert.True(stage[part.answer[sentence]._subText[^1]].Shown);
        }
        Wait(() => Ends == 1, "it doesn't end");
    }

    [Fact]
    public void L24_V7_keeps_its_picture_when_it_asks_again()
    {
        var part = Open<C11_L24_V7>("C11_L24_V7");
        Pages(4);
        // Questions 1 and 2 each get a wrong word before the right one. After the wrong one the
        // same question must be asked again with its picture still there.
        foreach (var (question, text) in new[] { (0, "bear"), (1, "honey"), (1, "bee"), (2, "soap"), (2, "foam") })
        {
            Wait(() => part.questionNum == question && !part._audioSource.IsPlaying, $"question {question} isn't asked");
            // The pictures of the five questions are the children 4 to 8 of the root, and just one
            // of them may be shown.
            Assert.Equal([question], Enumerable.Range(0, 5).Where(i => Root[4 + i].Shown));
            part._inputData!.Text = text;
            stage.Tap(part.inputpane!["send"]);
            stage.Frame();
        }
        Wait(() => part.questionNum == 3, "the right word isn't taken");
        Assert.Equal("foam", part._inputData!.Text);
        // Nobody sees it any more, and the next letter takes its place, wherever the field is touched.
        stage.Tap(part._inputData.Node);
        // One typed letter replaces the whole old word, so "foam" becomes "p" and not "foamp".
        part._inputData.OnText("p");
        Assert.Equal("p", part._inputData.Text);
    }

    [Fact]
    public void Letters_can_be_pushed_into_a_word_of_the_test_whatever_was_typed_before()
    {
        var part = (TestInputPart)Ask("C11_L25_V0", 6, 2);
        stage.Run(.2f);
        var (field, keys) = (part._Inputs[0], part._relatedParent!.Children[2]["letters"].Children);
        void Push(char letter)
        {
            // A letter already used has lost its full opacity. Looking for full opacity makes the
            // second "o" of the word come from another key.
            stage.Tap(keys.First(key => key.Name == $"{letter}" && key.Opacity == 1));
            stage.Frame();
        }
        Push('o');
        // The "b" is given, and "l" must follow it, so the early "o" is refused.
        Assert.Equal("b", field.Text);
        field.Text = "blod";
        stage.Frame();
        // The pushed letters count from the given "b" and not from the "blod" typed into the
        // field. The question stays open until the last of them.
        foreach (var letter in "lood")
        {
            Assert.True(part.IsOpen);
            Push(letter);
        }
        Assert.Equal(("blood", false), (field.Text, part.IsOpen));
    }

    /// <summary>
    /// For a PlacesInOrder the numbers are places in the answer, so "1" starts with the second
    /// thing and is wrong at once. For a C11_L25_V10 they are places in its card list.
    /// </summary>
    [Theory]
    [InlineData(1, "0,2", true)]
    [InlineData(1, "1", false)]
    [InlineData(2, "0,1,2,3", true)]
    [InlineData(2, "0,2", false)]
    [InlineData(3, "0,1,2,3,4", true)]
    public void The_test_wants_things_in_their_order_and_reports_once(int group, string taps, bool isRight)
    {
        var part = Ask("C11_L25_V0", group, 0);
        stage.Run(.1f);
        // All questions before it were answered.
        (int Right, int Wrong) Score() => stage.Services.Running is { metaData: var run } ? (run.score_count - 5 * group, run.error_count) : default;
        // Score takes off five points for each group before this one: in group 2 a total of 11
        // leaves 1 for this answer. It stays at its default until something is reported.
        foreach (var tap in taps.Split(',').Select(int.Parse))
        {
            stage.Tap(part is C11_L25_V10 two ? two.CardList[tap] : Named((PlacesInOrder)part, tap));
            stage.Run(.5f);
        }
        Assert.Equal(isRight, stage.Subtitle == (part is C11_L25_V10 pair ? pair.contentList2 : ((PlacesInOrder)part).contentList2)[0]);
        // What the answer leads to is seen meanwhile.
        Assert.Equal(isRight, part._relatedParent!.Children[0]["then"].Shown);
        // Whoever taps on while the line is told changes nothing.
        if (isRight && part is C11_L25_V10 same) stage.Tap(same.CardList[3]);
        Wait(() => Score() != default, "nothing is reported");
        // The stage runs on after the report, so a second one would change the score and fail the
        // last check.
        stage.Run(3);
        Assert.Equal(isRight ? (1, 0) : (0, 1), Score());

        static Node Named(PlacesInOrder part, int at) => part.CardList.First(c => c.Name == part.m_Answer[0].Split(',')[at]);
    }
}
