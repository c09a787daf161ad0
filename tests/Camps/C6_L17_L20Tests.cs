/*
 * Plays the lesson scenes to their end or to a turning point and checks who asks, which answers
 * count and how often the lesson ends or reports a score. The part is opened by its key, a loop
 * waits for canClick, or a like sign, on the expected question and then answers it, so a question
 * that is skipped or comes twice makes the wait fail. The last two tests take no scene by key: Ask
 * builds a short talk with questions around a given part and returns a stage of its own. Word and
 * Slot find numbered words and gaps for the two-story quizzes.
 */
using Kestova.Camps;
using Kestova.Engine;
using Kestova.Lessons;

namespace Kestova.Tests;

/// <summary>The scripts of lessons 17 to 20 of camp 6.</summary>
public class C6_L17_L20Tests : ScriptTests
{
    /// <summary>
    /// Finds a word by its number among those that aren't hidden, and throws if there is none. Slot
    /// does the same for the gaps.
    /// </summary>
    Node Word(int number) => Root.AllBelow<DraggableItem>(hidden: false).First(d => d.itemIdx == number).Node;

    Node Slot(int number) => Root.AllBelow<InventorySlot>(hidden: false).First(s => s.slotIdx == number).Node;

    [Fact]
    public void A_question_on_a_page_leads_on_to_its_answer_after_its_last_line()
    {
        var part = Open<C6_L17_V1>("C6_L17_V1");
        // The first page leads on without a press, and the question page then holds the buttons
        // back until its last line.
        Assert.True(stage.Until(() => part.sectionNo == 1));
        Assert.False(HasButtons);
        // Its second line isn't cut off.
        Assert.True(stage.Until(() => stage.Subtitle == part.screen[1].txt[1]));
        Press();
        Assert.True(stage.Until(() => stage.Subtitle == part.screen[2].txt[1]));
        stage.Player.Previous();
        Assert.Equal(1, part.sectionNo);
    }

    /// <summary>
    /// family lists the askers in the order of their first question, with the number of their
    /// questions: me 5, wife 5 stands for ten.
    /// </summary>
    [Theory]
    [InlineData("C6_L17_V3", "me 5, wife 5")]
    [InlineData("C6_L18_V3", "me 5, wife 5, grandson 6")]
    [InlineData("C6_L19_V3", "me 4, brother 4, niece 4")]
    public void A_family_asks_in_turn_and_asks_again_after_a_wrong_answer(string key, string family)
    {
        var part = Open<FamilyQuestions>(key);
        // This is the right answer, but it comes before canClick, so it must not lead on.
        stage.Tap(part.Node["back"][part.answerList[0]]);
        Assert.Equal(0, part.sectionNo);
        Assert.True(stage.Until(() => part.canClick));
        // Some answers show only with other questions.
        stage.Tap(part.Node["back"].Children.First(answer => answer.Name != part.answerList[0] && answer.Touchable));
        Assert.Equal((part.problems[0]._wrongDescription, false), (stage.Subtitle, part.canClick));
        Assert.True(stage.Until(() => part.canClick));
        Assert.Equal(part.problems[0]._questionText, stage.Subtitle);
        var asked = new List<string>();
        while (Ends == 0)
        {
            // The name is noted before the answer, since the next section may bring another asker;
            // the frame at the end of the loop lets that change happen first.
            asked.Add(part.manName);
            Assert.True(stage.Until(() => part.canClick));
            stage.Tap(part.Node["back"][part.answerList[part.sectionNo]]);
            var section = part.sectionNo;
            Assert.True(stage.Until(() => part.sectionNo > section));
            stage.Frame();
        }
        // GroupBy keeps the order in which the names first come up, so one text checks both the
        // order and the counts.
        Assert.Equal(family, string.Join(", ", asked.GroupBy(name => name).Select(g => $"{g.Key} {g.Count()}")));
    }

    [Theory]
    [InlineData("C6_L17_V4", 10)]
    [InlineData("C6_L19_V4", 9)]
    public void Pictures_turn_into_words_and_back(string key, int pages)
    {
        var part = Open<PicturesThenWords>(key);
        Pages(pages);
        for (var round = 0; round < 2; round++)
            for (var question = 0; question < 8; question++)
            {
                Assert.True(stage.Until(() => part.canClick && (part.quizpart, part.quizNum) == (round, question)), $"{round} {question}");
                Assert.False(HasButtons);
                // The answers of both rounds stand in one list, eight to a round: question 0 of
                // round 1 is problem 8.
                var cell = part.Node["Cells"][part.problems[question + 8 * round]._answer];
                // Three at a time are laid out for each question.
                stage.Frame();
                stage.Tap(cell);
                // In round 0 a right tap turns the word on, and in round 1 it turns the word off
                // again.
                Assert.True(stage.Until(() => cell["txt"].Active == (round == 0), 1));
                // What is found rests.
                stage.Tap(cell);
                Assert.False(cell["wrong"].Active);
            }
        Assert.True(stage.Until(() => Ends == 1, 3));
    }

    [Fact]
    public void L17_V5_asks_the_page_again_that_the_child_wants()
    {
        var part = Open<C6_L17_V5>("C6_L17_V5");
        // Looked up at every call, because the gap changes with questionNum.
        Node Place() => part.slotItemList[part.questionNum];
        void Answer() => stage.Drag(part.dragItemList.First(c => c.Name == part.dragname).Middle, Place().Middle);
        Assert.True(stage.Until(() => part.canClick));
        stage.Drag(stage["whose"].Middle, Place().Middle);
        Assert.Equal(part.problems[0]._wrongDescription, stage.Subtitle);
        // A second wrong word doesn't cut him off.
        stage.Run(.3f);
        stage.Drag(stage["yours"].Middle, Place().Middle);
        Assert.True(stage.Until(() => stage.Subtitle == part.problems[0]._questionText));
        Answer();
        // The word used is gone from its home while the page stands, and it is back there on the
        // next one.
        Assert.False(stage["words"]["home of mine"]["mine"].Active);
        Press();
        Assert.Equal((1, true), (part.questionNum, stage["words"]["home of mine"]["mine"].Active));
        Answer();
        Assert.True(stage.Until(() => HasButtons));
        // Refresh asks question 1 again and Previous goes back to question 0; in both cases the
        // gap must be shown again, ready for its word.
        stage.Player.Refresh();
        Assert.Equal((1, part.problems[1]._questionText, true), (part.questionNum, stage.Subtitle, Place().Shown));
        stage.Player.Previous();
        Assert.Equal((0, "mine", true), (part.questionNum, part.dragname, Place().Shown));
    }

    [Fact]
    public void L17_V7_counts_each_thing_once_and_praises_after_the_last()
    {
        var part = Open<C6_L17_V7>("C6_L17_V7");
        Assert.True(stage.Until(() => part.canClick));
        // Four taps, but only three things. If the scarf counted twice, the question would be over
        // before the umbrella.
        foreach (var thing in new[] { "scarf", "scarf", "wallet", "teapot" })
        {
            stage.Tap(part.itemObjs.First(i => i.Name == thing));
            stage.Run(.6f);
        }
        Assert.Equal((0, true), (part.questionNum, part.canClick));
        stage.Tap("umbrella");
        Assert.False(part.canClick);
        Assert.True(stage.Until(() => part.questionNum == 1));
    }

    [Theory]
    [InlineData("C6_L17_V8")]
    [InlineData("C6_L18_V8")]
    public void Two_stories_have_five_questions_each_and_two_wrong_words_skip_one(string key)
    {
        var part = Open<TwoStoriesQuiz>(key);
        for (var question = 0; question < 10; question++)
        {
            Assert.True(stage.Until(() => part.questionNum == question && part.Node.Get<DragDropPart>()!.canDrag), $"question {question}");
            // The first panel holds questions 0 to 4, the second story the other five.
            Assert.Equal(question < 5, part.quizPanel1!.Shown);
            // The next word doesn't belong there yet.
            for (var i = 0; question == 3 && i < 2; i++) stage.Drag(Word(4).Middle, Slot(3).Middle);
            if (question != 3) stage.Drag(Word(question).Middle, Slot(question).Middle);
        }
        stage.Run(4);
        // Nine right answers at 100 each; the skipped question brings nothing.
        Assert.Equal([900], stage.Services.QuizScores);
    }

    [Fact]
    public void L18_V5_goes_back_to_the_question_before_and_ends_with_the_last_answer()
    {
        var part = Open<C6_L18_V5>("C6_L18_V5");
        void Answer()
        {
            Assert.True(stage.Until(() => part.canClick));
            stage.Tap(part.Node["back"][part.answerList[part.sectionNo]]);
        }
        Press();
        Answer();
        Assert.True(stage.Until(() => HasButtons));
        stage.Player.Previous();
        // Section 0 is a page without a question, so there is no input there, and a press leads
        // back to question 1.
        Assert.Equal((0, false), (part.sectionNo, part.canClick));
        for (var question = 1; question <= 6; question++)
        {
            Press();
            Answer();
        }
        // No press follows the sixth answer: the lesson ends by itself soon after it.
        stage.Run(.6f);
        Assert.Equal(1, Ends);
    }

    [Fact]
    public void L19_V5_never_asks_its_last_question()
    {
        var part = Open<C6_L19_V5>("C6_L19_V5");
        // Question numbers begin at 1, as section 0 only needs a press, and stop at
        // problems.Length - 2. The press after the loop ends the lesson where the last problem
        // would have come.
        for (var question = 1; question < part.problems.Length - 1; question++)
        {
            Press();
            Assert.True(stage.Until(() => part.canClick && part.sectionNo == question));
            stage.Tap(part.Node["back"][part.answerList[question]]);
        }
        Assert.Equal(0, Ends);
        Press();
        Assert.Equal(1, Ends);
    }

    [Fact]
    public void L19_V8_nobody_is_the_answer_to_an_own_question()
    {
        var part = Open<C6_L19_V8>("C6_L19_V8");
        for (var question = 0; question < 10; question++)
        {
            Assert.True(stage.Until(() => part.canClick && part.questionNum == question));
            // Everybody asks two questions in a row, so question / 2 gives the speaker: 0 and 1
            // belong to the first, 8 and 9 to the fifth. Single also makes sure that nobody else
            // is missing among the answers.
            Assert.Equal(part.Node["Speaker"][question / 2].Name, part.Node["back"].Children.Single(c => !c.Active).Name);
            stage.Tap(part.Node["back"][part.problems[question]._answer]);
        }
        stage.Run(4);
        Assert.Equal([1000], stage.Services.QuizScores);
    }

    [Fact]
    public void L20_V1_goes_through_the_dark_by_itself_and_each_right_card_brings_the_next_scene()
    {
        var part = Open<C6_L20_V1>("C6_L20_V1");
        Assert.True(stage.Until(() => part.sectionNo == part.introEndNo, 90));
        var dark = stage.World.Time;
        Assert.True(stage.Until(() => part.questionNum == 0));
        // From the end of the intro to the first question it takes six seconds with no input, give
        // or take a tenth.
        Assert.Equal(6, stage.World.Time - dark, .1);
        for (var question = 0; question < 5; question++)
        {
            Assert.True(stage.Until(() => part.canClick && part.questionNum == question));
            // Two sections lie between introEndNo and the first question, so question 0 is at
            // introEndNo + 2 and question 4 at introEndNo + 6.
            Assert.Equal((part.introEndNo + 2 + question, false), (part.sectionNo, HasButtons));
            // The next cards come.
            stage.Run(.2f);
            stage.Drag(stage[part.dragname].Middle, part.slotItemList.First(s => s.Name == part.dropname).Middle);
        }
        stage.Run(8);
        Assert.Equal(1, Ends);
    }

    [Fact]
    public void L20_V5_takes_pairs_in_any_order_as_fast_as_they_come()
    {
        var part = Open<C6_L20_V5>("C6_L20_V5");
        Assert.True(stage.Until(() => part.isStart));
        // Three pairs stand there at a time.
        string[][][] sets = [.. part.problems.Select(p => p._answer.Split(',')).Where(p => p.Length == 2).Chunk(3)];
        // The first card goes to the place of the second pair, which is wrong and leaves stat at
        // 0.
        stage.Drag(stage[sets[0][0][0]].Middle, stage[sets[0][1][1]].Middle);
        Assert.Equal(0, part.stat);
        foreach (var set in sets)
        {
            Assert.True(stage.Until(() => part.dragItemList.First(c => c.Name == set[0][0]).Shown, 5));
            // The pairs of a set are brought last to first and without a wait, so neither their
            // order nor a reply still running may block a drop.
            foreach (var pair in set.Reverse()) stage.Drag(Seen(pair[0]).Middle, stage[pair[1]].Middle);
        }
        Assert.Equal((12, 0), (part.stat, Ends));
        stage.Run(12);
        Assert.Equal(1, Ends);
    }

    [Fact]
    public void L20_V7_wants_every_letter_of_the_word_and_keeps_what_is_found()
    {
        var part = Open<C6_L20_V07>("C6_L20_V7");
        Assert.True(stage.Until(() => part.isCanClick));
        // The nodes of one word share its name, so this gives all the letters that the first
        // question wants.
        Node[] statue = [.. part.Node["letterArray"].Children.Where(l => l.Name == "STATUE")];
        stage.Tap(statue[0]);
        stage.Tap(statue[0]);
        stage.Tap(part.Node["letterArray"].Children.First(l => l is { Name: "", Active: true }));
        // Tapping the first letter again and then an empty field leaves numb at 1; only the empty
        // field calls for the wrong reply.
        Assert.Equal((1, part.problems[0]._wrongDescription), (part.numb, stage.Subtitle));
        foreach (var letter in statue[1..]) stage.Tap(letter);
        Assert.True(stage.Until(() => part.questionNum == 1));
        // The count starts anew for the next word, but the letters found stay marked.
        Assert.Equal((0, true), (part.numb, statue.All(l => l["right"].Active)));
    }

    // A talk of two lines, and questions with one right button.
    LessonStage Ask(IntroNextSelectPart part, params string[] answers)
    {
        (string, string, string)[] questions = [.. answers.Select((a, i) => ($"Question {i}?", a, "Yes!"))];
        Node Build()
        {
            var scene = Kit.By(part, () => Kit.TalkAndAsk([("fox", "Hello!", ""), ("pip", "Listen!", "")], [("cat", "🐱"), ("dog", "🐶")], questions));
            if (part is C6_L21_V5_talkpart) foreach (var talk in part.talks) talk.keepPlaying = true;
            return scene;
        }
        // This local stage hides the one of the test class, so a caller has to work with the
        // returned one.
        var stage = new LessonStage(new BuiltInContent(new() { ["talk"] = Build }));
        stage.Services.Stays = true;
        stage.Play("talk");
        return stage;
    }

    [Fact]
    public void Who_talks_and_asks_goes_back_into_the_talk_and_waits_for_the_buttons()
    {
        var stage = Ask(new C6_L21_V3(), "cat", "dog");
        var part = (C6_L21_V3)stage.Player.CurrentPart!;
        // Waits for the button before it presses, and names the current subtitle if the button
        // doesn't come.
        void Turn(Action press)
        {
            Assert.True(stage.Until(() => stage.Player.nextButtonObj!.Shown), stage.Subtitle);
            press();
        }
        Turn(stage.Player.Next);
        Turn(stage.Player.Next);
        stage.Run(.1f);
        // The question is already being asked, but input isn't open yet, so even the right answer
        // changes nothing.
        stage.Tap("cat");
        Assert.Equal("Question 0?", stage.Subtitle);
        Assert.True(stage.Until(() => part.canClick));
        stage.Tap("cat");
        Turn(stage.Player.Previous);
        stage.Frame();
        // From question 0 the way back leads to the last line of the talk: questionNum falls to -1
        // and the answer buttons are put away.
        Assert.Equal(("Listen!", -1, false), (stage.Subtitle, part.questionNum, part.Node["ButtonPanel"].Active));
        Turn(stage.Player.Next);
        Assert.Equal(0, part.questionNum);
    }

    [Fact]
    public void Some_talks_end_with_a_question_that_is_only_shown_and_others_lead_on_after_any_answer()
    {
        var stage = Ask(new C6_L21_V4(), "cat", "dog", "cat");
        var first = (C6_L21_V4)stage.Player.CurrentPart!;
        for (var page = 0; page < 2; page++)
        {
            Assert.True(stage.Until(() => stage.Player.nextButtonObj!.Shown));
            stage.Player.Next();
        }
        // The right answers are cat, dog, cat, so each of these taps is wrong, and the part leads
        // on all the same.
        foreach (var answer in new[] { "dog", "cat", "dog" })
        {
            Assert.True(stage.Until(() => first.canClick));
            stage.Tap(answer);
        }
        Assert.True(stage.Until(() => stage.Services.Advanced == 1));
        Assert.NotEqual("Question 2?", stage.Subtitle);

        // The second one only tells something.
        stage = Ask(new C6_L21_V5(), "cat", "100", "dog");
        var second = (C6_L21_V5)stage.Player.CurrentPart!;
        // No button is pressed on the way here: this talk runs through to its first question by
        // itself.
        Assert.True(stage.Until(() => second.canClick));
        stage.Tap("dog");
        // There are buttons for cat and dog but none for 100, so question 1 must pass without a
        // tap. Input is closed when question 2 begins and opens a little later.
        Assert.True(stage.Until(() => second.questionNum == 2));
        Assert.False(second.canClick);
        Assert.True(stage.Until(() => second.canClick));
        stage.Tap("dog");
        Assert.True(stage.Until(() => stage.Services.Advanced == 1));
    }
}
