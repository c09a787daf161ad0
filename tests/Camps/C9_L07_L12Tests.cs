/*
 * Plays lesson parts on a stage with taps and drags, as a child would, and checks their counters,
 * subtitles and scores. A test opens a part, lets time pass with stage.Run or Until, acts, and
 * reads the part's own fields to learn what is asked and what came of it. Parts ignore input that
 * comes too early, so a wait on a condition usually stands before an act. Values that an act will
 * move, such as the question index, are saved first and compared afterwards.
 */
using Kestova.Camps;
using Kestova.Lessons;

namespace Kestova.Tests;

/// <summary>The scripts of lessons 7 to 12 of camp 9.</summary>
public class C9_L07_L12Tests : ScriptTests
{
    /// <summary>
    /// Runs the stage until the condition holds and fails the test if the limit is reached first.
    /// The message is built after the wait, so it quotes the subtitle at which the part got stuck.
    /// </summary>
    void Until(Func<bool> so, float atMost = 20) => Assert.True(stage.Until(so, atMost), $"still waits at \"{stage.Subtitle}\"");

    /// <summary>
    /// The same animal is dragged three times: before the Next button it must not count, then it
    /// answers question 0 on the hill and question 1 in the tree.
    /// </summary>
    [Fact]
    public void L07_V2_begins_when_the_child_likes_and_wants_each_animal_in_its_place()
    {
        var part = Open<C9_L07_V2>("C9_L07_V2");
        Until(() => stage.Player.nextButtonObj!.Shown, 40);
        Assert.False(part.Node["water"].Active);
        Node Animal(string who) => Array.Find(part.dragItemList, d => d.Name == who)!;
        // Both positions are looked up at the moment of the drag, so an animal that has moved
        // since is still grasped where it now is.
        void Bring(string who, string where) => stage.Drag(Animal(who).Middle, part.Node["places"][where].Middle);

        Bring("lion", "tree");
        Assert.Equal(0, part.questionNum);
        stage.Player.Next();
        stage.Run(.5f);
        Bring("lion", "hill");
        stage.Run(3);
        Assert.Equal(1, part.questionNum);
        Bring("lion", "tree");
        stage.Run(.5f);
        Assert.Equal((part.dragItems[1]._rightdescription, true), (stage.Subtitle, part.gg!.Shown));
        Until(() => part.questionNum == 2);
        // The index moves on before the question is heard, so the text needs its own wait; only
        // then must the label be new, the lion be back and gg be hidden.
        Until(() => stage.Subtitle == part.problems[2]._questionText);
        Assert.Equal("hill", part.s_obj!["Txt"].Get<Label>()!.Text);
        Assert.True(Animal("lion").Shown && !part.gg.Shown);
    }

    [Fact]
    public void L07_V4_builds_its_answer_from_the_three_right_words()
    {
        var part = Open<C9_L07_V4>("C9_L07_V4");
        Until(() => part.btnText.Length == 4);
        Assert.Equal(part.data[0].question, stage.Subtitle);
        // Each row holds a wrong word, the right one and the sentence as it has grown so far. The
        // wrong word is tapped twice, and count must stay where it was.
        foreach (var (wrong, right, subtitle) in new[] { ("The zebras", "The lions", "The lions"), ("is", "are", "The lions are"), ("wet", "tired", "The lions are tired.") })
        {
            var before = part.count;
            stage.Tap(wrong);
            stage.Tap(wrong);
            Assert.Equal(before, part.count);
            stage.Tap(right);
            Assert.Equal(subtitle, stage.Subtitle);
        }
        Until(() => part.L_idx == 1);
    }

    /// <summary>Taps the words of a sentence: right ones in their order, or wrong ones as long as there are any.</summary>
    void Build<T>(WordByWord<T> part, int mistakes) where T : WordRow
    {
        // L_idx moves on as soon as the sentence is done or lost, so the row and its answer are
        // fixed here and the loop below can notice the change.
        var (now, answer) = (part.L_idx, part.data[part.L_idx].answer);
        Until(() => part.count == 0 && part.btnText.All(b => b.Alive()) && part.btnText.Length == answer.Length);
        stage.Run(.6f);
        while (part.L_idx == now && part.count < answer.Length)
        {
            // The answer lists positions in btnText in the order of the sentence. A wrong choice
            // is a button that is still there but isn't the next one needed.
            var wrong = Enumerable.Range(0, answer.Length).Where(i => i != answer[part.count] && part.btnText[i].Alive()).ToList();
            // The allowance falls with each turn, whatever is tapped. With 2 mistakes the first
            // two turns tap wrong words, count stays at 0, and the right words follow. When only
            // the right word is left, it is tapped even if mistakes remain.
            stage.Tap(part.btnText[mistakes-- > 0 && wrong.Count > 0 ? wrong[0] : answer[part.count]]);
            // Who has erred thinks for a moment.
            stage.Run(1);
        }
        Until(() => part.L_idx > now);
    }

    /// <summary>
    /// A sentence is worth 125 points, also after one or two mistakes. The fifth row makes three
    /// and gains nothing, so seven of eight sentences give 875.
    /// </summary>
    [Fact]
    public void L07_V9_counts_sentences_with_up_to_two_mistakes()
    {
        var part = Open<C9_L07_V9>("C9_L07_V9");
        foreach (var (mistakes, score) in new[] { (0, 125), (2, 250), (0, 375), (0, 500), (3, 500), (1, 625), (0, 750), (0, 875) })
        {
            Build(part, mistakes);
            Assert.Equal(score, part.score);
        }
        Until(() => stage.Services.QuizScores.Count > 0);
        // The recorded result is 870 although the part itself counts 875. Single also fails if the
        // result is recorded twice.
        Assert.Equal(870, stage.Services.QuizScores.Single());
        Assert.Equal(0, Ends);
    }

    [Fact]
    public void L08_V6_takes_a_word_at_the_left_and_then_its_partner()
    {
        var part = Open<C9_L08_V6>("C9_L08_V6");
        Until(() => part.LbtnText.Length == 8);
        stage.Run(.2f);
        stage.Tap("mice");
        // Nothing is chosen at the left yet, so this tap must leave rsel at -1, which stands for
        // no choice.
        Assert.Equal(-1, part.rsel);
        for (var left = 0; left < 8; left++)
        {
            stage.Tap(part.LbtnText[left]);
            // The neighbour of the partner is a wrong word; the remainder wraps position 7 round
            // to 0. The mistake must keep the choice at the left, because the partner is tapped
            // next without choosing again.
            stage.Tap(part.RbtnText[(part.answer[left] + 1) % 8]);
            Assert.Equal((left, left), (part.rsel, part.count));
            stage.Tap(part.RbtnText[part.answer[left]]);
            Assert.Equal(left + 1, part.count);
        }
        Until(() => Ends == 1);
    }

    [Fact]
    public void L09_V3_writes_the_right_word_between_the_halves()
    {
        var part = Open<C9_L09_V3>("C9_L09_V3");
        Until(() => part.canClick);
        stage.Tap("wetter");
        Assert.Equal("", part.putText!.Text);
        // After a mistake the part gets a moment before the next tap, which is expected to be
        // taken.
        stage.Run(1);
        stage.Tap("taller");
        Assert.Equal("taller", part.putText.Text);
        Until(() => part.questionNum == 1 && part.canClick);
        Assert.Equal("", part.putText.Text);
    }

    [Fact]
    public void L09_V8_says_where_the_number_is_until_it_is_found()
    {
        var part = Open<C9_L09_V8>("C9_L09_V8");
        Until(() => part.answer > 0);
        // Halves the range after each reply, so 50 numbers need six guesses at most. For 30 they
        // are 25, 38, 31, 28, 29 and 30. A wrong reply from the part would lead the search astray,
        // and one of the checks or the loop itself would not come to its end.
        var (low, high) = (1, 50);
        while (!part.m_painter2!.Shown)
        {
            var guess = (low + high) / 2;
            stage.Tap($"{guess}");
            if (stage.Subtitle == "Higher!") low = guess + 1;
            else if (stage.Subtitle == "Lower!") high = guess - 1;
            else Assert.Equal("You've got it!", stage.Subtitle);
        }
        Assert.Equal($"{part.answer}", part.m_painter2["AnswerNum"].Get<Label>()!.Text);
        Until(() => part.m_yes_Btn!.Shown);
        stage.Tap("Yes");
        // Saying yes starts another round with a new number instead of ending the part.
        Until(() => part.m_painter1!.Shown && part.answer > 0);
        Assert.Equal(0, Ends);
    }

    /// <summary>
    /// Two wrong letters still leave the full 100 points. A third moves on to the next question
    /// without points, so the score stays at 100 until the last row brings it to 200.
    /// </summary>
    [Fact]
    public void L09_V9_forgives_two_wrong_letters()
    {
        var part = Open<C9_L09_V9>("C9_L09_V9");
        foreach (var (mistakes, score) in new[] { (2, 100), (3, 100), (0, 200) })
        {
            var (now, answer) = (part.l_idx, part.question[part.l_idx]._answer);
            // A finger that comes down with the question is too early.
            stage.Run(.1f);
            for (var i = 0; i < mistakes; i++)
            {
                Until(() => part.canClick);
                // Picks a letter that can't be the answer: "a", or "d" when "a" is right.
                stage.Tap(answer == "a" ? "d" : "a");
                stage.Run(1);
            }
            Until(() => part.canClick);
            // After three mistakes the question is already lost, and another tap could fall into
            // the next one.
            if (mistakes < 3) stage.Tap(answer);
            Until(() => part.l_idx > now);
            Assert.Equal(score, part.score);
        }
    }

    /// <summary>
    /// The first questions are the missed ones. One missed of seven costs 160 points, three missed
    /// of ten cost 300.
    /// </summary>
    [Theory]
    [InlineData("C9_L10_V9", 7, 0, 1000)]
    [InlineData("C9_L10_V9", 7, 1, 840)]
    [InlineData("C9_L12_V9", 10, 0, 1000)]
    [InlineData("C9_L12_V9", 10, 3, 700)]
    public void Closing_cards_add_up(string key, int questions, int missed, int score)
    {
        var part = Open<CardQuizPart>(key);
        for (var question = 0; question < questions; question++)
        {
            Asks(part, question);
            var card = Array.Find(part.cardTransList, c => c.Get<CardIdentifier>()!._identifier == part.problems[question]._answer)!;
            // Two wrong cards lose a question, so a missed one gets no right tap afterwards.
            for (var i = 0; i < 2 && question < missed; i++)
            {
                stage.Tap(Array.Find(part.cardTransList, c => c != card && c.Touchable)!);
                // The second mistake has to wait until the first is counted, or it might not be
                // taken as a separate one.
                if (i == 0) Until(() => part._clickWrongCount == 1);
                stage.Run(1);
            }
            if (question >= missed) stage.Tap(card);
        }
        Until(() => stage.Services.QuizScores.Count > 0, 30);
        Assert.Equal(score, stage.Services.QuizScores.Single());
    }

    [Fact]
    public void L10_V8_tells_its_finds_before_it_asks_for_them()
    {
        var part = Open<C9_L10_V8>("C9_L10_V8");
        // The pictures may not exist yet while this is being polled; a missing bg_Obj then reads
        // as not marked instead of throwing.
        var egg = (Func<bool>)(() => part.bg_Obj?[0][0][0]["mark"].Active == true);
        Until(() => stage.Player.nextButtonObj!.Shown);
        stage.Player.Next();
        Until(egg);
        Assert.Equal(part.descripts[1]._descriptionText[0], stage.Subtitle);
        Pages(7);
        foreach (var answer in new[] { "the egg", "the tooth", "the feather", "the claw", "the shell" })
        {
            Until(() => part.btn_sel.Length == 5);
            var now = part.pro_idx;
            // The wrong choice is the claw, except where the claw itself is asked for.
            stage.Tap(answer == "the claw" ? "the egg" : "the claw");
            Assert.Equal(now, part.pro_idx);
            stage.Tap(answer);
            Assert.True(part.pro_idx == now + 1);
        }
        Until(() => Ends == 1);
    }

    [Fact]
    public void L11_V5_moves_only_the_picture_that_is_asked_for()
    {
        var part = Open<CardDragPart_L11_V5>("C9_L11_V5");
        Until(() => part.canClick);
        Node Card(string name) => Array.Find(part.dragItemList, c => c.Name == name)!;
        var place = part.slotItemList[0];
        stage.Drag(Card("tiger").Middle, place.Middle);
        Assert.True(Card("tiger")["wrong"].Active);
        // Time passes before the check, so that a wrong card which was counted or left in the
        // place late would still be noticed.
        stage.Run(2);
        Assert.Equal((0, 0), (part.questionNum, place.Children.Count));
        stage.Drag(Card("rose").Middle, place.Middle);
        Assert.Equal("rose", place[0].Name);
        Until(() => part.questionNum == 1);
    }

    [Fact]
    public void L11_V9_takes_a_question_away_with_the_third_mistake_in_all_its_steps()
    {
        var part = Open<C9_L11_V9>("C9_L11_V9");
        foreach (var (taps, pause, score) in new[]
        {
            ("The snow,The rainforest,are,is,colder than the snow", .9f, 0),
            ("The duck,The crocodile,is,smaller than the duck,more dangerous than the duck", .9f, 100),
            // Who drums on all words wins nothing.
            ("The sofa,The roller coaster,is,more exciting than the sofa", .3f, 100),
        })
        {
            var now = part.L_idx;
            foreach (var word in taps.Split(','))
            {
                // Each step brings its own words, so a word can be tapped only once its button has
                // appeared.
                Until(() => part.btnText.Any(b => b.Name == word));
                stage.Run(pause);
                stage.Tap(word);
            }
            Until(() => part.L_idx == now + 1);
            Assert.Equal(score, part.score);
        }
    }

    [Fact]
    public void L12_V1_says_its_last_line_before_it_ends()
    {
        var part = Open<C9_L12_V1>("C9_L12_V1");
        Pages(3);
        Until(() => stage.Subtitle == part.contentList[11]);
        stage.Player.Previous();
        Assert.Equal(part.contentList[7], stage.Subtitle);
        Pages(5);
        Assert.Equal((0, part.contentList[27]), (Ends, stage.Subtitle));
        Until(() => Ends == 1);
        Assert.True(part.Node[6].Shown);
    }

    [Fact]
    public void L12_V5_counts_each_thing_once_in_any_order_and_asks_only_for_others()
    {
        var part = Open<C9_L12_V5>("C9_L12_V5");
        Until(() => part.canClick);
        // Three of them are there first, and then the other two.
        foreach (var pair in part.problems[..3].Reverse().Concat(part.problems[3..].Reverse()).Select(p => p._answer.Split(',')).ToArray())
        {
            Assert.Equal(0, Ends);
            var (card, owner) = (Array.Find(part.dragItemList, c => c.Name == pair[0])!, Array.Find(part.slotItemList, s => s.Name == pair[1])!);
            // The second drag happens only if the card is still to be seen after the first.
            for (var i = 0; i < 2 && card.Shown; i++)
            {
                stage.Drag(card.Middle, owner.Middle);
                stage.Run(.2f);
            }
            Assert.True(owner["right"].Active && !card.Shown);
            stage.Run(3);
            // Unless the part has ended, the next question must ask for a card that hasn't been
            // placed yet.
            Assert.True(Ends == 1 || Array.Find(part.dragItemList, c => c.Name == part.problems[part.questionNum]._answer.Split(',')[0])!.Shown);
        }
        Until(() => Ends == 1);
    }
}
