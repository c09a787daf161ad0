/*
 * Drives parts of camp 10 in which a child pays, types, chooses cards or turns pages, and checks
 * that mistakes and hasty taps do what they should. The tests wait for a state or a subtitle, act,
 * and then compare numbers and visible nodes. Stage, player, Root, Ends, Open and Pages are
 * inherited, so a test goes on from where its previous step left the script. Several tests make
 * mistakes before the right answer, to see that the question stays or is given up at the right
 * moment.
 */
using Kestova.Camps;
using Kestova.Lessons;

namespace Kestova.Tests;

/// <summary>The scripts of lessons 19 to 25 of camp 10.</summary>
public class C10_L19_L25Tests : ScriptTests
{
    /// <summary>
    /// Fails when the condition doesn't hold within the given stage time. The subtitle is read
    /// after the wait, so it tells where the script stands.
    /// </summary>
    void Until(Func<bool> so, float atMost = 30) => Assert.True(stage.Until(so, atMost), $"still waits at \"{stage.Subtitle}\"");

    /// <summary>
    /// Buttons are named in hundredths of what the display shows: 2000 + 2000 + 25 = 4025 reads
    /// 40.25. Whole amounts have no decimals: 1000 + 500 reads 15.
    /// </summary>
    [Theory]
    [InlineData("C10_L19_V5", "2000 2000 25", "40.25", "1000 500", "15")]
    [InlineData("C10_L20_V7", "2000 1000", "30", "2000 500 100 100", "27")]
    public void A_register_wants_the_exact_price_and_is_paid_once(string key, string tooMuch, string counted, string exact, string shown)
    {
        var part = Open<CashRegister>(key);
        Until(() => part.display_objects[1].Shown);
        string Amount() => part.value_text!["text"].Get<Label>()!.Text;
        // Taps the named buttons one after another, with half a second after each.
        void Press(string buttons)
        {
            foreach (var button in buttons.Split(' '))
            {
                stage.Tap(button);
                stage.Run(.5f);
            }
        }

        // Nothing has been entered yet, so paying asks for more.
        Press("pay");
        Until(() => stage.Subtitle == "More!");
        Press($"{tooMuch} pay");
        Until(() => stage.Subtitle == "That's too much!");
        // The refused amount stays on the display until "clear" is pressed.
        Assert.Equal(counted, Amount());
        Press("clear");
        Assert.Equal("", Amount());
        Press(exact);
        Assert.Equal(shown, Amount());
        // The first "pay" settles the price. The second one, the new amount and the last "pay"
        // must leave no trace.
        Press($"pay pay {tooMuch} pay");
        // Waits for any later question, so that one paid twice is caught by the numbers below.
        Until(() => part.questionNum > 0);
        Assert.Equal((1, 0, ""), (part.questionNum, part.pay_value, Amount()));
    }

    [Fact]
    public void L19_V8_counts_coins_on_the_desk_and_gives_them_back_when_they_are_wrong()
    {
        var part = Open<C10_L19_V8_CardDrag>("C10_L19_V8");
        Until(() => stage.Player.nextButtonObj!.Shown, 90);
        stage.Player.Next();
        Until(() => part.questionNum == 2 && part.Node["cashDesk"]["btn"].Shown);
        // Lays coins on the desk by their index in dragItemList. An index may come twice, so a
        // coin must be there to be dragged again.
        void Lay(params int[] coins)
        {
            foreach (var coin in coins) stage.Drag(part.dragItemList[coin].Middle, part.slotItemList[0].Middle);
        }

        Lay(3, 3, 2);
        Assert.Equal(60, part.currentPrice);
        stage.Tap("pay");
        // A wrong sum brings the extra question, empties the desk and then has the question read
        // again.
        Until(() => stage.Subtitle == part.problems[1]._extraQuestion);
        Assert.Equal(0, part.currentPrice);
        Until(() => stage.Subtitle == part.problems[2]._questionText);
        // Dropped on another coin instead of the desk, a coin counts nothing.
        stage.Drag(part.dragItemList[3].Middle, part.dragItemList[0].Middle);
        Assert.Equal(0, part.currentPrice);
        Lay(3, 3, 1);
        stage.Tap("pay");
        stage.Tap("pay");
        Assert.True(part.Node["cashDesk"]["lollipop1"].Shown);
        Until(() => part.questionNum > 2);
        // Two taps on "pay" lead one question on, to 3 and not to 4, with its new price set and
        // nothing laid yet.
        Assert.Equal((3, 46, 0), (part.questionNum, part.price, part.currentPrice));
    }

    [Fact]
    public void L24_V7_sells_what_the_child_chooses_until_there_were_as_many_meals_as_dishes()
    {
        var part = Open<C10_L24_V7_CardDrag>("C10_L24_V7");
        Pages(9);
        for (var meal = 1; meal <= 6; meal++)
        {
            Until(() => part.isCardClick);
            // Before a dish is chosen, a note on the desk is worth nothing.
            stage.Drag(part.dragItemList[0].Middle, part.slotItemList[0].Middle);
            Assert.Equal(0, part.currentPrice);
            // The dish is the same in all six rounds, so it is the number of meals that ends the
            // part, not the variety.
            stage.Tap("hamburger");
            Until(() => part.canPay);
            foreach (var note in new[] { 0, 1 }) stage.Drag(part.dragItemList[note].Middle, part.slotItemList[0].Middle);
            stage.Tap("pay");
            Assert.Equal((part.problems[14]._questionText, meal), (stage.Subtitle, part.correctAnswerCount));
            Assert.True(part.Node["cashDesk"]["hamburger1"].Shown);
            Pages(1);
        }
        Until(() => Ends == 1);
    }

    [Fact]
    public void L20_V2_lights_the_place_and_asks_again_after_a_mistake()
    {
        var part = Open<C10_L20_V2>("C10_L20_V2");
        string[] places = ["fish", "meat", "vegetable", "dairy", "ice", "free"];
        for (var question = 0; question < 8; question++)
        {
            Until(() => part.questionNum == question && part.canClick);
            // Its cards are dealt in the next frame.
            stage.Run(.1f);
            // The first six questions light one place each, in this order; the last two light
            // none.
            Assert.Equal(question < 6 ? [places[question]] : [], places.Where(p => part.Node[0][p][0].Shown));
            var (wrong, right) = (part.cardTransList.First(c => c.Shown && c.Name != part.problems[question]._answer), part.problems[question]._answer);
            stage.Tap(wrong);
            // A mistake brings the question's own explanation and then frees the cards again under
            // the same number.
            Until(() => stage.Subtitle == part.problems[question]._wrongDescription);
            Until(() => part.canClick);
            Assert.Equal(question, part.questionNum);
            stage.Tap(part.cardTransList.First(c => c.Name == right));
        }
        Until(() => Ends == 1);
    }

    [Fact]
    public void L21_V2_shows_each_size_with_its_lines_and_goes_on_by_itself_when_Bear_comes()
    {
        var part = Open<C10_L21_V2>("C10_L21_V2");
        int Page() => part.Node["pages"].Children.ToList().FindIndex(page => page.Active);
        // The page expected at each line: four lines each on pages 0 to 2, six on page 3 and one
        // on page 4, 19 in all.
        int[] pages = [0, 0, 0, 0, 1, 1, 1, 1, 2, 2, 2, 2, 3, 3, 3, 3, 3, 3, 4];
        for (var line = 0; line < pages.Length; line++)
        {
            Until(() => part.sectionNo == line);
            Assert.Equal(pages[line], Page());
            if (line == 14) continue;
            Pages(1);
        }
        Until(() => Ends == 1);
    }

    [Fact]
    public void Typed_answers_are_exact_and_each_closing_forgives_in_its_own_way()
    {
        var patient = Open<C10_L21_V9>("C10_L21_V9");
        Until(() => patient.canClick && patient.questionNum == 0);
        // Wrong capitals, a blank at the end, half a word and no word at all are refused, and four
        // refusals don't move the question on.
        foreach (var wrong in new[] { "Blouse", "blouse ", "blou", "" })
        {
            patient.value_input!.Text = wrong;
            stage.Tap(patient._imgWrong!.Parent!);
            stage.Run(1);
        }
        Assert.Equal((0, ""), (patient.questionNum, patient.value_input!.Text));
        Hand(patient, "blouse");
        Until(() => patient.questionNum == 1);
        Assert.Equal(100, patient._score);

        var strict = Open<C10_L19_V9>("C10_L19_V9");
        Until(() => strict.canClick);
        Hand(strict, "5");
        stage.Run(.5f);
        Assert.Equal(strict.problems[0]._questionText, stage.Subtitle);
        for (var mistake = 0; mistake < 2; mistake++)
        {
            Until(() => !strict._audioSource.IsPlaying);
            Hand(strict, "50");
            stage.Run(.2f);
        }
        // This part is less patient: after "5" and twice "50" it goes on to the next question
        // without points.
        Until(() => strict.questionNum == 1);
        Assert.Equal(0, strict._score);

        static void Hand(TypedAnswer part, string word)
        {
            part.value_input!.Text = word;
            part.Submit();
        }
    }

    [Fact]
    public void L22_V9_takes_taps_when_the_question_is_read_and_leads_on_after_the_third_mistake()
    {
        var part = Open<C10_L22_V9>("C10_L22_V9");
        Until(() => part.panels[0].Shown);
        // The question is still being read, so this tap isn't taken, and three mistakes are still
        // needed afterwards.
        stage.Tap("furniture");
        Assert.False(part.canClick);
        for (var mistake = 1; mistake <= 3; mistake++)
        {
            Until(() => part.canClick);
            stage.Tap(mistake % 2 > 0 ? "toys" : "machines");
            stage.Run(3);
            Assert.Equal(mistake == 3 ? 1 : 0, part.questionNum);
        }
        Until(() => part.canClick);
        stage.Tap(part.cardTransList.First(c => c.Get<CardIdentifier>()!._identifier == "armchair"));
        Until(() => part.questionNum == 2);
        // The 100 come from the armchair alone; the question given up before it brought nothing.
        Assert.Equal(100, part._score);
    }

    [Fact]
    public void L22_V4_asks_for_the_reason_at_once_and_waits_for_it()
    {
        var part = Open<C10_L22_V4>("C10_L22_V4");
        for (var plan = 0; plan < 5; plan++)
        {
            // Frames come in pairs, the plan and then its reason: plan 3 uses frames 6 and 7. The
            // question between them appears without a page being turned.
            Until(() => stage.Subtitle == part.frames[plan * 2].contentList[0]);
            Until(() => stage.Subtitle == "What is your reason?");
            Pages(1);
            Until(() => stage.Subtitle == part.frames[plan * 2 + 1].contentList.Single());
            Pages(1);
        }
        Until(() => Ends == 1);
    }

    [Fact]
    public void L23_V6_wants_its_cards_in_their_order()
    {
        var part = Open<C10_L23_V6>("C10_L23_V6");
        Until(() => part.canClick);
        // Each pair holds a card and the count right after its tap. The lorry is refused until the
        // factory is found, and neither a second factory nor the crane changes the count.
        foreach (var (card, found) in new[] { ("lorry", 0), ("factory", 1), ("factory", 1), ("crane", 1), ("lorry", 2) })
        {
            stage.Tap(part.cardTransList.First(c => c.Get<CardIdentifier>()!._identifier == card));
            Assert.Equal(found, part.rightCount);
            stage.Run(1.2f);
        }
        Until(() => part.questionNum == 1);
        Assert.Equal(100, part._score);
    }

    [Fact]
    public void L24_V6_wants_a_word_after_each_right_answer_but_the_third()
    {
        var part = Open<C10_L24_V6>("C10_L24_V6");
        Pages(5);
        Until(() => part.isCanClick, 60);
        // The wrong answer brings its explanation, and the same statement is then answered again
        // by the first "Yes" below.
        stage.Tap("No");
        Until(() => stage.Subtitle == part._twoStateList[0].NoDescription);
        // An empty word marks the third statement, which asks for none.
        foreach (var (answer, word) in new[] { ("Yes", "sugar"), ("No", "jam"), ("No", ""), ("Yes", "egg"), ("No", "soup") })
        {
            Until(() => part.isCanClick);
            stage.Tap(answer);
            if (word == "") continue;
            Until(() => part.isTyping);
            part.input!.Text = word.ToUpperInvariant();
            part.SubmitButtonClick();
            // The word in capitals is refused. The emptied field is the sign that the next try can
            // be typed.
            Until(() => part.isTyping && part.input.Text == "");
            part.input.Text = word;
            part.SubmitButtonClick();
        }
        Until(() => Ends == 1);
    }

    [Fact]
    public void The_test_fills_the_first_gap_before_the_second()
    {
        var part = (C10_L25_V4)Ask("C10_L25_V0", 2, 0);
        Assert.True(part._firstInput[0]["rect"].Shown && part._buttonGroup[0].Shown && !part._buttonGroup[1].Shown);
        stage.Tap("will");
        // The right word marks the first gap, hides its buttons and moves the frame to the second
        // gap.
        Assert.True(part._firstInput[0]["right"].Shown && part._secondInput[0]["rect"].Shown && !part._buttonGroup[0].Shown);
        stage.Tap("banana");
        Until(() => stage.Subtitle == part.contentList2[0]);
        Until(() => part.sectionNo == 1);
        Assert.True(part._firstInput[1]["rect"].Shown && !part._firstInput[1]["right"].Active);
        // Here one word is enough to reach the next section, whereas the sentence before needed
        // two.
        stage.Tap("will");
        Until(() => part.sectionNo == 2);
    }
}
