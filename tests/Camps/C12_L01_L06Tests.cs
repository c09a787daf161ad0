/*
 * Plays scripts of lessons 1 to 6 the way a child would, by tapping, dragging and writing, and
 * checks how the quizzes take right, wrong and repeated answers. Each test opens a script by its
 * key and keeps the part or quiz it finds there, whose public state tells when input counts and
 * how far the child has come. Small local functions wait for that state before they act, so the
 * order of wait, action and short run matters in them. Ends tells whether a script has come to its
 * end.
 */
using Kestova.Camps;
using Kestova.Lessons;

namespace Kestova.Tests;

/// <summary>The scripts of lessons 1 to 6 of camp 12.</summary>
public class C12_L01_L06Tests : ScriptTests
{
    [Fact]
    public void A_story_comes_first_and_has_the_buttons_until_the_quiz_begins()
    {
        var story = Open<TellsFirst>("C12_L01_V5");
        Assert.True(stage.Until(() => stage.Player.nextButtonObj!.Shown, 20));
        // The quiz sits on the same node as the story, so it is there from the start and has to
        // stay closed until the story hands over.
        var quiz = story.Node.Get<CardQuizPart>()!;
        Assert.False(quiz.canClick);
        stage.Player.Next();
        Assert.True(stage.Until(() => quiz.canClick, 20), "no question comes");
        // The player's buttons go to the current part, so the quiz must have taken the story's
        // place there.
        Assert.Same(quiz, stage.Player.CurrentPart);
        Assert.False(story.data[0].obj!.Shown);
    }

    [Fact]
    public void L01_V2_takes_countries_in_any_order_counts_each_once_and_wants_its_capital_letter()
    {
        var part = Open<C12_L01_V2>("C12_L01_V2");
        void Write(int cell, string word)
        {
            // A cell that isn't there yet gives null, which doesn't equal true, so the wait goes
            // on instead of throwing.
            Assert.True(stage.Until(() => part.submit.ElementAtOrDefault(cell)?.Shown == true, 10), "the country doesn't come");
            part.lineEdit[cell].Below<InputField>()!.Text = word;
            stage.Tap(part.submit[cell]);
            stage.Run(.5f);
        }
        // The small first letter and the blank at the end are both refused, so the count is still
        // 0 after these two.
        Write(0, "brazil");
        Write(0, "Brazil ");
        Assert.Equal(0, part.cnt);
        Write(0, "Brazil");
        Write(0, "Brazil");
        Assert.Equal(1, part.cnt);
        // Cell 0 is left out because it was answered above; the other five come in mixed order.
        foreach (var cell in new[] { 4, 2, 5, 1, 3 }) Write(cell, part.problems[cell]);
        // Whoever hides in the last one is heard out.
        Assert.Equal(0, Ends);
        Assert.True(stage.Until(() => Ends == 1, 10));
    }

    [Fact]
    public void L02_V8_sinks_after_ten_wrong_answers_whatever_the_questions_are()
    {
        var part = Open<C12_L02_V8>("C12_L02_V8");
        void Bring(string answer)
        {
            Assert.True(stage.Until(() => part.canClick, 20), $"nothing can be dragged at \"{stage.Subtitle}\"");
            stage.Drag(Array.Find(part.dragItemList, card => card.Name == answer)!.Middle, part.slotItemList[0].Middle);
            stage.Run(.1f);
        }
        Bring("never");
        Assert.Equal(1, part.totalWrongCount);
        Bring("twice");
        Assert.True(stage.Until(() => stage.Player.nextButtonObj!.Shown, 20), "Mouse isn't heard to the end");
        stage.Player.Next();
        // One wrong answer came before the right one, so these nine make ten. The count has to
        // outlive the change of question for the ship to sink here.
        for (var i = 0; i < 9; i++) Bring("once");
        Assert.True(stage.Until(() => stage.Subtitle == "You sank the ship! Please try again.", 5));
        // The loss has to last: three seconds later the cards are still locked and no end has been
        // counted.
        stage.Run(3);
        Assert.False(part.canClick);
        Assert.Equal(0, Ends);
    }

    [Fact]
    public void L03_V2_asks_the_same_question_again_when_the_child_has_gone_back()
    {
        var part = Open<C12_L03_V2_inputQuiz>("C12_L03_V2");
        Pages(1);
        void Answer(string word)
        {
            Assert.True(stage.Until(() => part.isCanClick, 20));
            // Read after the wait, so that it is the node of the question that is asked now.
            var asked = part.Node[part.sectionNo];
            asked.Below<InputField>()!.Text = word;
            stage.Tap(asked.Below<C_Btn_Sel_C12_L03_V2>()!.Node);
            stage.Run(.5f);
        }
        Answer("Increases");
        Assert.Equal(1, part.sectionNo);
        Answer("increases");
        Assert.True(stage.Until(() => part.sectionNo == 2, 5));
        Assert.True(stage.Until(() => stage.Player.nextButtonObj!.Shown, 20));
        // Going back has to take the section number back too. With a 2 left in it, Answer would
        // write into the next question's field, and the word wouldn't fit there.
        stage.Player.Previous();
        Answer("increases");
        Assert.True(stage.Until(() => part.sectionNo == 2, 5), "it wants the next answer already");
    }

    [Fact]
    public void L04_V8_begins_anew_when_the_minute_is_over_and_brings_all_cards_back()
    {
        var part = Open<C12_L04_V8>("C12_L04_V8");
        Pages(2);
        var quiz = part.Node[1].Get<C12_L04_V8_quiz>()!;
        void Find()
        {
            Assert.True(stage.Until(() => quiz.canClick, 20));
            stage.Tap(quiz.GetCardTransform(quiz.cardTransList, quiz.problems[quiz.questionNum]._answer)!);
            stage.Run(.5f);
        }
        Find();
        Assert.Equal(quiz.cardTransList.Length - 1, quiz.cardTransList.Count(card => card.Shown));
        // Seventy seconds outlast the minute, and the first page coming back is the sign that the
        // game starts over.
        Assert.True(stage.Until(() => part.Node[0].Shown, 70), "the clock doesn't stop");
        Pages(2);
        Assert.True(stage.Until(() => quiz.canClick, 20));
        Assert.Equal((0, quiz.cardTransList.Length), (quiz.questionNum, quiz.cardTransList.Count(card => card.Shown)));
        for (var i = 0; i < 8; i++) Find();
        // All answers are given by now. A clock that still ran would bring the first page back
        // within this time.
        stage.Run(70);
        Assert.Equal((1, false), (Ends, part.Node[0].Shown));
    }

    [Theory]
    [InlineData("C12_L04_V9", "news")]
    [InlineData("C12_L05_V9", "on")]
    public void A_closing_sentence_gets_its_word_and_scores(string key, string word)
    {
        var part = Open<CardQuizPart>(key);
        Assert.True(stage.Until(() => part.canClick, 20));
        stage.Tap(part.GetCardTransform(part.cardTransList, word)!);
        stage.Run(.3f);
        // The card itself may bear the same word, so only a label whose parent is the gap proves
        // that the sentence got it.
        Assert.Contains(part.Node.AllBelow<Label>(hidden: false), label => label.Text == word && label.Node.Parent!.Name == "gap");
        Assert.True(stage.Until(() => part.questionNum == 1, 20));
        Assert.Equal(100, part._score);
    }

    [Fact]
    public void L06_V2_wants_two_cards_in_their_order_and_keeps_the_first_after_a_mistake()
    {
        Open<C12_L06_V2>("C12_L06_V2");
        // The quiz is taken from the part the player is at, and that before the pages are turned.
        var quiz = stage.Player.CurrentPart!.Node.Get<C12_L06_V2_CardQuiz>()!;
        Pages(2);
        Assert.True(stage.Until(() => quiz.canClick, 20));
        void Tap(string card)
        {
            stage.Tap(quiz.GetCardTransform(quiz.cardTransList, card)!);
            stage.Run(1);
        }
        // The pair is boots, then hat. The hat is wrong as the first card; after the boots the
        // frog is wrong, yet the boots stay, so the hat alone completes the pair.
        Tap("hat");
        Assert.True(quiz.Node["down"].Active);
        Tap("boots");
        Assert.True(quiz.Node["up"].Active);
        Tap("frog");
        Tap("hat");
        Assert.True(stage.Until(() => quiz.questionNum == 1, 10));
        Assert.True(quiz.Node["down"].Active);
    }
}
