/*
 * Plays the lesson scenes through their keys and checks how far an answer leads: which reply is
 * heard, when the buttons come, and whether question and score move on. Cards are brought to their
 * places by the local Drag, which goes by name and takes only what is shown; quizzes without
 * places use stage.Tap. An input is normally sent after a wait for canClick, while one sent
 * without a wait tests that it isn't counted a second time. Previous and Refresh are tried in
 * between, to see what a page keeps.
 */
using Kestova.Camps;
using Kestova.Lessons;

namespace Kestova.Tests;

/// <summary>The scripts of lessons 13 to 16 of camp 6.</summary>
public class C6_L13_L16Tests : ScriptTests
{
    /// <summary>
    /// Several cards or places can bear one name, so only shown ones are considered. If none is
    /// shown, First throws and the test fails there.
    /// </summary>
    void Drag(CardDragPart part, string card, string place) =>
        stage.Drag(Seen(part.dragItemList.First(c => c.Name == card && c.Shown)).Middle, part.slotItemList.First(s => s.Name == place && s.Shown).Middle);

    [Fact]
    public void L13_V2_waits_for_the_next_button_scores_nothing_and_keeps_its_marks()
    {
        var part = Open<nextButtonCardQuizPart>("C6_L13_V2");
        Assert.True(stage.Until(() => part.canClick));
        stage.Tap("litter");
        Assert.Equal(part.cards[0]._rightdescription, stage.Subtitle);
        stage.Tap("sign");
        Assert.True(stage.Until(() => HasButtons));
        // Two seconds with the buttons there change nothing: the question waits for Next, and the
        // answers bring no points.
        stage.Run(2);
        Assert.Equal((0, 0), (part.questionNum, part._score));
        stage.Player.Refresh();
        Assert.True(stage.Until(() => HasButtons));
        stage.Run(.1f);
        Assert.True(part.canClick);
        stage.Player.Next();
        stage.Run(1);
        Assert.Equal(1, part.questionNum);
        // Each question has a page of its own.
        stage.Player.Previous();
        stage.Frame();
        Assert.Equal(0, part.questionNum);
        // The mark on the litter is still there after going on to question 1 and back.
        Assert.True(stage["litter"].Child("right")!.Shown);
    }

    [Fact]
    public void L13_V6_fills_the_sentence_once_and_reads_it_before_it_counts()
    {
        var film = Open<C6_L13_V6_part>("C6_L13_V6");
        stage.Run(2);
        Assert.True(film.Node[0][1].Shown || film.Node[0][0].Shown);
        Pages(1);
        Assert.True(film.isQuiz);
        var quiz = film.Node[1].Get<C6_L13_V6>()!;
        // The wait for an empty subtitle makes sure that the question text seen further down is a
        // new reading and not what is left of the first one.
        Assert.True(stage.Until(() => quiz.canClick && stage.Subtitle == ""));
        Assert.False(HasButtons);
        Drag(quiz, "stop sign", "sentence");
        stage.Run(1);
        // A wrong sign leaves the gap in slotObj1 open and the filled sentence in slotObj hidden;
        // the right one turns both round.
        Assert.Equal((true, false), (quiz.slotObj1!["slot"].Shown, quiz.slotObj![0].Shown));
        Drag(quiz, "helmet sign", "sentence");
        stage.Frame();
        Assert.Equal(quiz.problems[0]._questionText, stage.Subtitle);
        // Brought again while the sentence is read. The score is still 0 here and 100 at the next
        // question, so the sign counted once, and only after the reading.
        Drag(quiz, "helmet sign", "sentence");
        Assert.Equal((false, true, 0), (quiz.slotObj1["slot"].Shown, quiz.slotObj[0].Shown, quiz._score));
        Assert.True(stage.Until(() => quiz.questionNum == 1));
        Assert.Equal(100, quiz._score);
    }

    [Fact]
    public void L14_V2_takes_only_what_is_typed_right_to_the_letter_and_begins_each_question_with_an_empty_line()
    {
        var part = Open<C6_L14_V2>("C6_L14_V2");
        Pages(3);
        Assert.True(stage.Until(() => part.canClick));
        var line = part.Node.AllBelow<InputField>().First();
        // The small first letter is enough to make the word wrong: the reply is heard and the
        // question stays 0.
        Send("rabbit");
        Assert.True(stage.Until(() => stage.Subtitle == part.problems[0]._replayText[1]));
        Assert.True(stage.Until(() => part.canClick));
        Assert.Equal(0, part.questionNum);
        Send("Rabbit");
        Assert.True(stage.Until(() => part.questionNum == 1));
        Assert.Equal(("", false), (line.Text, part.canClick));

        // Writes straight into the input field and then taps the button, as nothing is handed in
        // before that.
        void Send(string word)
        {
            line.Text = word;
            stage.Tap("send");
        }
    }

    [Fact]
    public void L14_V7_answers_every_card_once_and_scores_nothing()
    {
        var part = Open<C6_L14_V7>("C6_L14_V7");
        // The first card is right and the second wrong, and both lead on to the next question
        // after their reply.
        foreach (var (card, reply) in new[] { ("help desk", part.rightText[0]), ("cry", part.wrongText[1]) })
        {
            Assert.True(stage.Until(() => part.canClick));
            var question = part.questionNum;
            stage.Tap(card);
            // Tapped while the first answer is being dealt with. If it were heard, another reply
            // would follow, or the question would move on by two.
            stage.Tap("stay there");
            Assert.True(stage.Until(() => stage.Subtitle == reply));
            Assert.True(stage.Until(() => part.questionNum == question + 1));
        }
        Assert.Equal(0, part._score);
    }

    [Fact]
    public void L15_V1_lets_the_child_choose_which_question_comes_after_a_right_answer()
    {
        var part = Open<C6_L15_V1>("C6_L15_V1");
        Pages(12);
        stage.Until(() => part.questionNum == 0 && part.canClick);
        // A wrong number brings the second reply and gives input back without leaving the
        // question; only the right one, 60, brings the buttons.
        stage.Tap("16");
        Assert.Equal(part.problems[0]._replayText[1], stage.Subtitle);
        Assert.True(stage.Until(() => part.canClick));
        stage.Tap("60");
        Assert.True(stage.Until(() => HasButtons));
        stage.Player.Next();
        stage.Frame();
        Assert.Equal(part.problems[1]._questionText[0], stage.Subtitle);
        stage.Player.Previous();
        stage.Frame();
        Assert.Equal((part.problems[0]._questionText[0], 0), (stage.Subtitle, part.questionNum));
    }

    [Fact]
    public void L15_V4_turns_a_page_with_its_right_food_and_tells_the_same_one_again_when_asked()
    {
        var part = Open<C6_L15_V4>("C6_L15_V4");
        Assert.True(stage.Until(() => HasButtons));
        // On question 0 Previous has nowhere to go and leaves the number as it is.
        stage.Player.Previous();
        stage.Frame();
        Assert.Equal(0, part.questionNum);
        Pages(1);
        // Food and place must both fit: milk goes to the right place and apple to a wrong one, and
        // neither turns the page. Apple on the front teeth does.
        Drag(part, "milk", "front teeth");
        Drag(part, "apple", "mouth");
        stage.Run(1);
        Assert.Equal(1, part.questionNum);
        Drag(part, "apple", "front teeth");
        stage.Frame();
        Assert.Equal((2, part.bigProblems[2]._questionText[0]), (part.questionNum, stage.Subtitle));
    }

    [Fact]
    public void L15_V5_gives_a_hint_first_and_then_explains_and_lets_the_child_go_on()
    {
        var part = Open<C6_L15_V5>("C6_L15_V5");
        Assert.True(stage.Until(() => part.canClick));
        Drag(part, "apple", "place 1");
        Assert.Equal(part.problems[0]._wrongDescription, stage.Subtitle);
        Assert.True(stage.Until(() => part.canClick));
        // After the first mistake the child has to try again, so there are no buttons. After the
        // second it is the other way round: buttons, but no more input.
        Assert.False(HasButtons);
        Drag(part, "water", "place 1");
        Assert.Equal(part.dragItems[0]._wrongdescription, stage.Subtitle);
        Assert.True(stage.Until(() => HasButtons));
        Assert.False(part.canClick);
        stage.Player.Next();
        stage.Run(.5f);
        Drag(part, "dentist", "place 2");
        Assert.Equal(part.slotItems[1]._rightdescription, stage.Subtitle);
    }

    [Fact]
    public void L16_V7_counts_a_letter_only_in_the_chosen_word_and_only_once_in_each_cell()
    {
        var part = Open<WordPuzzle>("C6_L16_V7");
        Assert.True(stage.Until(() => part.canClick));
        stage.Tap("word 2");
        Assert.Equal(part.ProbelmDescription[1], stage.Subtitle);
        // The first letter of SMOKE.
        Drag(part, "s", "0-4");
        stage.Run(2);
        Assert.Equal(0, part.lettercount);
        foreach (var (word, cells) in new[]
        {
            ("word 1", "s0-4 m1-4 o2-4 k3-4 e4-4"),
            ("word 2", "m1-4 a1-0 l1-1 a1-2 r1-3"),
            ("word 3", "e4-4 x4-5 i4-6 t4-7"),
            ("word 4", "f3-6 i4-6 r5-6 e6-6"),
        })
        {
            stage.Tap(Seen(word));
            foreach (var cell in cells.Split(' '))
            {
                Assert.Equal(0, Ends);
                // The first character is the letter and the rest names the cell: s0-4 brings s to
                // 0-4.
                Drag(part, cell[..1], cell[1..]);
                stage.Run(1.5f);
            }
        }
        // The words have 5 + 5 + 4 + 4 = 18 letters, but 1-4, 4-4 and 4-6 belong to two words each
        // and count once, which leaves 15.
        Assert.Equal((15, 1), (part.lettercount, Ends));
    }

    [Fact]
    public void L16_V8_leaves_in_each_place_what_was_brought_there()
    {
        var part = Open<ShowSlotItemDragPart>("C6_L16_V8");
        Assert.True(stage.Until(() => part.canClick));
        Drag(part, "fire extinguisher", "kitchen wall");
        stage.Run(2);
        // Two nodes show the extinguisher: one in the slot that was waiting for it and one at the
        // place itself. After two seconds both are seen, and after three and a half the second is
        // gone.
        var (waits, stands) = (part.slot!["kitchen wall"], part.slotItemList[0]["fire extinguisher"]);
        Assert.Equal((false, true, true), (waits["before"].Shown, waits["fire extinguisher"].Shown, stands.Shown));
        stage.Run(1.5f);
        Assert.False(stands.Shown);
        Assert.Equal(100, part._score);
    }
}
