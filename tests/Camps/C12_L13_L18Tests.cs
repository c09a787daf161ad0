/*
 * Plays scripts of lessons 13 to 18 and checks how their parts count mistakes, give points, turn
 * pages and treat input that comes too early or twice. A test opens a script, turns pages where a
 * story comes first, and waits with Until for canClick or another flag before it taps, drags or
 * writes. Some quizzes are the opened part, while others are a component on its node or on the
 * node of one page. Several tests depend on exact running times, so a changed delay in a part can
 * break them though its rules still hold.
 */
using Kestova.Camps;
using Kestova.Lessons;

namespace Kestova.Tests;

/// <summary>The scripts of lessons 13 to 18 of camp 12.</summary>
public class C12_L13_L18Tests : ScriptTests
{
    void Until(Func<bool> so, float atMost = 30) => Assert.True(stage.Until(so, atMost), $"still waits at \"{stage.Subtitle}\"");

    /// <summary>
    /// Reads the identifier of each card up to the match, so those cards must all have one; First
    /// throws if no card fits.
    /// </summary>
    static Node Card(CardQuizPart part, string name) => part.cardTransList.First(c => c.Get<CardIdentifier>()!._identifier == name);

    [Fact]
    public void L13_V3_names_the_place_that_is_seen_also_on_the_way_back()
    {
        var part = Open<C12_L13_V3>("C12_L13_V3");
        string Place() => part.s_obj[^1].Get<Label>()!.Text;
        // The steps go on from where the last one ended. Seven presses reach page 7, one press
        // back leads to 5 and not to 6, eight more reach 13, and seventeen more reach 30, where
        // the board is gone.
        foreach (var (step, page, place) in new[] { (7, 7, 1), (-1, 5, 0), (8, 13, 2), (17, 30, 4) })
        {
            for (var i = 0; i < Math.Abs(step); i++)
                if (step > 0) part.Next();
                else part.Previous();
            stage.Frame();
            // The place is an index into s_group, whose text the sign has to show; after the way
            // back it must be the earlier place again.
            Assert.Equal((page, part.s_group[place].m_txt, page < 30), (part.idx, Place(), part.Node["board"].Active));
        }
    }

    [Fact]
    public void L13_V4_lets_who_isnt_sure_go_on_without_a_point_and_counts_no_mistakes()
    {
        var part = Open<C12_L13_V4>("C12_L13_V4");
        Until(() => part.canClick);
        // Four mistakes are made to show that their number has no effect: the question stays, and
        // its own explanation is told.
        for (var i = 0; i < 4; i++)
        {
            stage.Tap(Card(part, "no"));
            stage.Run(1.5f);
        }
        Assert.Equal((0, part.problems[0]._wrongDescription), (part.questionNum, stage.Subtitle));
        // The unsure answer leads on but gives nothing. The score of 100 after the next question
        // therefore comes from that one alone.
        stage.Tap(Card(part, "it might"));
        Until(() => part.questionNum == 1);
        Assert.Equal(0, part._score);
        stage.Tap(Seen(Card(part, "no")));
        Until(() => part.questionNum == 2);
        Assert.Equal(100, part._score);
    }

    [Fact]
    public void L13_V8_sinks_with_the_sixth_mistake_whatever_question_it_belongs_to()
    {
        var part = Open<C12_L13_V8>("C12_L13_V8");
        Until(() => stage.Player.nextButtonObj!.Shown);
        // What is touched while something is told doesn't count.
        part.OnCardClick(Card(part, "tower").Get<CardIdentifier>()!);
        stage.Player.Next();
        void Err(int times)
        {
            for (var i = 0; i < times; i++)
            {
                stage.Tap(part.cardTransList.First(c => c.Shown && c.Name != part.problems[part.questionNum]._answer));
                // Two seconds let the quiz take input again, so that each tap counts as a mistake
                // of its own.
                stage.Run(2);
            }
        }

        Until(() => part.questionNum == 1 && part.canClick);
        stage.Run(.5f);
        // Three mistakes here and two at the next question make five hits. The right answer
        // between them takes none back.
        Err(3);
        stage.Tap(Card(part, "stone heads"));
        Until(() => part.questionNum == 2 && part.canClick);
        stage.Run(.5f);
        Err(2);
        Assert.Equal(5, part.Node.Below<LeakyShip>()!.hits);
        Assert.False(part.Node["Ship"]["buttons"].Shown);
        // The sixth hit brings up the buttons that were still hidden after the fifth.
        Err(1);
        Assert.True(part.Node["Ship"]["buttons"].Shown);
    }

    [Fact]
    public void L14_V8_crosses_a_wrong_card_out_and_brings_it_home_before_it_is_tried_again()
    {
        var part = Open<C12_L14_V8>("C12_L14_V8");
        Until(() => part.canClick);
        var (dog, cats, dogs) = (part.dragItemList[0], part.slotItemList[0], part.slotItemList[2]);
        stage.Drag(dog.Middle, cats.Middle);
        // The place has its own picture of the card with a cross on it, which stands in for the
        // hidden card.
        Assert.Equal((false, true), (dog.Shown, cats["guide dog"]["wrong"].Shown));
        // Still away after 2.5 seconds and back after 3.5, so the card returns between the two.
        stage.Run(2.5f);
        Assert.False(dog.Shown);
        stage.Run(1);
        Assert.True(dog.Shown);
        Until(() => part.canClick);
        Assert.Equal(0, part.questionNum);
        stage.Drag(dog.Middle, dogs.Middle);
        Assert.True(dogs["guide dog"].Shown);
        Until(() => part.questionNum == 1);
    }

    [Fact]
    public void L15_V3_wants_both_words_letter_by_letter_and_goes_on_from_what_is_only_told()
    {
        var part = Open<C12_L15_V3>("C12_L15_V3");
        Pages(part.talks.Length);
        (string, string, bool)[] written = [("Silkworm", "leaves", false), ("silkworm", "leaves ", false), ("silkworm", "leaves", true)];
        // Each of the first two tries has just one flaw, a capital or a blank at the end, and one
        // right word beside it. Both must fail, as only the whole pair counts.
        foreach (var (one, other, isRight) in written)
        {
            Until(() => part.questionNum == 1 && part.canClick);
            // The handlers are called directly in place of typing, and the button then judges what
            // they were given.
            part.OnChangeInputValue1(one);
            part.OnChangeInputValue2(other);
            stage.Tap(part.Node["ButtonPanel"]["send"]);
            stage.Run(.2f);
            Assert.Equal(isRight, part.Node["ButtonPanel"]["send"]["right"].Active);
        }
        // Question 2 is only told, so the quiz goes from 1 to 3 without an answer in between.
        Until(() => part.questionNum == 3 && part.canClick);
    }

    [Fact]
    public void L15_V5_turns_the_card_only_for_the_right_word()
    {
        var part = Open<C12_L15_V5>("C12_L15_V5");
        Pages(6);
        var card = part.Node[6]["cards"][0];
        stage.Tap(part.itemObjs.First(b => b.Name == "silk"));
        // Checked at once, while the reason is still being told; input is taken again only later.
        Assert.Equal(part.wrongtxt, stage.Subtitle);
        Until(() => part.canClick);
        Assert.True(card["back"].Shown);
        stage.Tap(part.itemObjs.First(b => b.Name == "paper"));
        stage.Run(1);
        Assert.True(card["face"].Shown);
        Until(() => part.questionNum == 1);
    }

    [Fact]
    public void L16_V3_offers_the_way_on_when_its_question_is_answered()
    {
        var part = Open<C12_L16_V3>("C12_L16_V3");
        Pages(3);
        // Panels 3, 4 and 5 each carry a quiz of their own with its question at index 0.
        for (var panel = 3; panel < 6; panel++)
        {
            var quiz = part.Node[panel].Get<C12_L16_V3_quiz>()!;
            Until(() => quiz.canClick);
            // Four seconds without a next button show that the way on depends on the answer and
            // not on time.
            stage.Run(4);
            Assert.False(stage.Player.nextButtonObj!.Shown);
            stage.Tap(Card(quiz, quiz.problems[0]._answer));
            Until(() => stage.Player.nextButtonObj.Shown);
            // The answer alone must not end the script, not even at the last panel; the press of
            // the button does that.
            Assert.Equal(0, Ends);
            stage.Player.Next();
        }
        Until(() => Ends == 1);
    }

    [Fact]
    public void L17_V9_forgives_two_mistakes_and_leaves_the_question_with_the_third()
    {
        var part = Open<CCC>("C12_L17_V9");
        Until(() => part.canClick);
        void Err(string word, int question)
        {
            stage.Tap(part.Node["questions"][part.questionNum][word]);
            stage.Run(1.2f);
            Assert.Equal((question, 0), (part.questionNum, part._score));
        }
        // The third mistake leads to question 1 without points. There the count starts anew: two
        // mistakes are forgiven, and the right word still earns 100.
        Err("medals", 0);
        Err("archery", 0);
        Err("medals", 1);
        Err("medal", 1);
        Err("ice", 1);
        stage.Tap(part.Node["questions"][1]["win"]);
        Until(() => part.questionNum == 2);
        Assert.Equal(100, part._score);
    }

    [Fact]
    public void L17_V8_keeps_the_clue_that_was_chosen_after_mistakes()
    {
        var part = Open<C12_L17_V8>("C12_L17_V8");
        stage.Run(3);
        stage.Tap(part.Node["bow"]);
        for (var i = 0; i < 3; i++)
        {
            stage.Run(4);
            // Checked before each drag, so the first round hears the clue after the tap on the
            // bow, and the other two hear it again after a mistake.
            Assert.Equal(part.Node["bow"].Get<V8_Button>()!.clue, stage.Subtitle);
            stage.Drag(part.dragItemList.First(letter => letter.Shown).Middle, part.Node["8 0"].Middle);
        }
    }

    [Fact]
    public void L18_V1_never_begins_in_the_middle_of_the_dive()
    {
        // Page 7 lies within the dive. Refresh has to go to its beginning on page 6, and Previous
        // to page 5 before it. The script is opened anew for each button, so neither case starts
        // where the other ended.
        foreach (var (button, page) in new (Action<Part> Press, int Page)[] { (p => p.Refresh(), 6), (p => p.Previous(), 5) })
        {
            var part = Open<C12_L18_V1>("C12_L18_V1");
            for (var i = 0; i < 6; i++) part.Next();
            Until(() => part.idx == 7 && stage.Player.nextButtonObj!.Shown);
            button(part);
            stage.Frame();
            Assert.Equal(page, part.idx);
        }
    }

    [Fact]
    public void L18_V7_takes_two_quick_presses_for_one_answer()
    {
        var part = Open<Part>("C12_L18_V7").Node.Get<SubmitSample>()!;
        Pages(3);
        Until(() => part.canClick);
        var (field, send) = (part.submitGroupList[0].inputTrans[0].Get<InputField>()!, part.submitBtn!);
        foreach (var (text, next) in new[] { ("Nervous", 0), ("nervous", 1) })
        {
            field.Text = text;
            stage.Tap(send);
            // No time passes between the two taps. The wrong word must leave the quiz at question
            // 0, and the right one must bring it to 1 and no further.
            stage.Tap(send);
            stage.Run(8);
            Assert.Equal(next, part.questionNum);
        }
    }

    [Fact]
    public void L18_V7_takes_new_letters_for_wrong_ones()
    {
        var part = Open<Part>("C12_L18_V7").Node.Get<SubmitSample>()!;
        Pages(3);
        Until(() => part.canClick);
        var field = part.submitGroupList[0].inputTrans[0];
        // What is typed has to replace the wrong word. If it were added, the field would hold
        // "nevrousnervous".
        foreach (var letters in new[] { "nevrous", "nervous" })
        {
            stage.Tap(field);
            stage.World.TypeText(letters);
            stage.Tap(part.submitBtn!);
            Assert.Equal(letters, field.Get<InputField>()!.Text);
        }
    }

    [Fact]
    public void L18_V7_writes_tapped_letters_where_they_are_lacking()
    {
        var part = Open<Part>("C12_L18_V7").Node.Get<SubmitSample>()!;
        Pages(3);
        Until(() => part.canClick);
        var letters = part.submitGroupList[0].showTrans!.Below<LettersToTap>()!.Node;
        // Nine taps for a word of seven letters: v is tapped three times, but only one of them may
        // end up in the field.
        foreach (var letter in "vnevrvous") stage.Tap(letters[$"{letter}"]);
        Assert.Equal(["nervous"], part.submitGroupList[0].inputTrans.Select(field => field.Get<InputField>()!.Text));
    }

    [Fact]
    public void L18_V3_asks_for_what_came_then_and_offers_feelings_again()
    {
        var part = Open<Part>("C12_L18_V3").Node.Get<C12_L18_V3_CardDrag>()!;
        Pages(2);
        Until(() => part.canClick);
        void Drag(string feeling, int place) =>
            stage.Drag(part.dragItemList.First(d => d.Get<CardIdentifier>()!._identifier == feeling).Middle, part.slotItemList[place].Middle);

        // A wrong feeling leaves the first place open. Only after the right one does the second
        // place appear, which the next drag needs.
        Drag("amazed", 0);
        Assert.False(part.slotItemList[0]["right"].Shown);
        Until(() => part.canClick);
        Drag("nervous", 0);
        Until(() => part.slotItemList[1].Shown);
        Drag("relieved", 1);
        Until(() => part.questionNum == 1);
        // The feeling relieved was used in the first question and has to be on offer again; the
        // order is that of dragItemList.
        Assert.Equal(["disappointed", "relieved", "embarrassed"], part.dragItemList.Where(card => card.Shown).Select(card => card.Get<CardIdentifier>()!._identifier));
    }

    [Fact]
    public void L18_V8_shows_two_wrong_cards_for_two_seconds_and_takes_the_next_one_sooner()
    {
        var part = Open<Part>("C12_L18_V8").Node.Get<C12_L18_V8_CardQuiz>()!;
        Pages(1);
        Until(() => part._isStarted);
        bool IsUp(Node card) => card["face"].Shown;
        Assert.DoesNotContain(part.cardImageItems, IsUp);
        string Name(Node card) => card.Get<CardIdentifier>()!._identifier;
        var one = part.cardImageItems[0];
        // Leaves out the card itself and its partner. Both names are sorted before they are
        // compared, so it doesn't matter which of the two a pair lists first.
        var others = part.cardImageItems.Where(card => card != one && !part.cardMachtings.Exists(pair => new[] { pair.match1, pair.match2 }.Order().SequenceEqual(new[] { Name(one), Name(card) }.Order()))).ToArray();
        stage.Tap(one);
        stage.Run(1);
        stage.Tap(others[0]);
        stage.Run(1);
        // This comes one second after the second card and isn't taken. The same card tapped at 1.9
        // seconds is, while the two wrong ones still lie open. At 3.5 seconds they are turned back
        // and only the new one is up.
        stage.Tap(others[1]);
        stage.Run(.1f);
        Assert.Null(part.selectedCard1);
        stage.Run(.8f);
        stage.Tap(others[1]);
        stage.Run(.1f);
        Assert.True(part.selectedCard1 == others[1] && IsUp(one) && IsUp(others[0]));
        stage.Run(1.5f);
        Assert.Equal((false, false, true), (IsUp(one), IsUp(others[0]), IsUp(others[1])));
    }

    [Fact]
    public void L18_V9_scores_for_the_word_that_the_sentence_lacks()
    {
        var part = Open<C12_L18_V9>("C12_L18_V9");
        foreach (var word in new[] { "disappointed", "embarrassed" })
        {
            Until(() => part.canClick);
            stage.Tap(part.Node["ButtonPanel"].AllBelow<Button>().First(button => button.Node.Shown && button.Node.Name == word).Node);
            // The part has to close and open again between two words; otherwise the next tap could
            // fall into the answer before it.
            Until(() => !part.canClick);
            stage.Run(1);
            Assert.True(part.Node["QuizPanel"][part.questionNum]["right"].Shown);
            Until(() => part.canClick);
        }
        // Two right words at 100 points each.
        Assert.Equal(200, part._score);
    }
}
