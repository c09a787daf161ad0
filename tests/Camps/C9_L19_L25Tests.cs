/*
 * Plays single parts of camp 9 on a stage without a window and checks what the child would see,
 * hear and score. Each test opens its part with Open, or a question of the closing test with Ask,
 * then taps, drags or turns pages through the inherited stage and reads the part's own fields.
 * Stage time passes only when a test runs it, so Await stands between an action and what follows
 * from it. xUnit makes a new instance for each test, so no two tests share a stage.
 */
using Kestova.Camps;
using Kestova.Engine;
using Kestova.Lessons;

namespace Kestova.Tests;

/// <summary>The scripts of lessons 19 to 24 of camp 9, and its test.</summary>
public class C9_L19_L25Tests : ScriptTests
{
    /// <summary>
    /// Lets the stage run on for a moment after the drop, so that callers can check the outcome at
    /// once.
    /// </summary>
    void Drag(Node card, Node place)
    {
        stage.Drag(card.Middle, place.Middle);
        stage.Run(.3f);
    }

    /// <summary>
    /// Until has already returned when the message is put together, so it quotes the line at which
    /// the waiting ended. The limit is 40; a longer wait has to call Until itself.
    /// </summary>
    void Await(Func<bool> what, string why = "") => Assert.True(stage.Until(what, 40), $"{why} at \"{stage.Subtitle}\"");

    /// <summary>
    /// The sections belong together as 0 and 1, 2 and 3, 4 and 5, and the buttons are awaited at
    /// the second of each pair. From 5, refreshing returns to 4, the start of the same pair, while
    /// going back leads to 2, the start of the pair before.
    /// </summary>
    [Fact]
    public void L19_V2_goes_back_by_pairs()
    {
        var part = Open<C9_L19_V2>("C9_L19_V2");
        for (var pair = 0; pair < 2; pair++)
        {
            Await(() => part.sectionNo == pair * 2 + 1 && stage.Player.nextButtonObj!.Shown);
            stage.Player.Next();
        }
        Await(() => part.sectionNo == 5 && stage.Player.nextButtonObj!.Shown);
        Assert.True(Root[2].Shown && !Root[1].Shown);
        stage.Player.Refresh();
        Assert.Equal(4, part.sectionNo);
        Await(() => part.sectionNo == 5 && stage.Player.nextButtonObj!.Shown);
        stage.Player.Previous();
        Assert.Equal((2, true), (part.sectionNo, Root[1].Shown));
    }

    [Fact]
    public void L19_V3_keeps_a_word_under_each_picture_once()
    {
        var part = Open<C9_L19_V3>("C9_L19_V3");
        Await(() => part.canClick);
        void Bring(string word, string picture) =>
            Drag(part.dragItemList.Single(c => c.Name == word), part.slotItemList.Single(s => s.Name == $"of {picture}"));

        Bring("untidy", "untidy");
        // Neither the same word brought again nor a word under the wrong picture may count.
        Bring("untidy", "untidy");
        Bring("unfair", "unlucky");
        Await(() => part.questionNum == 1);
        // A second count might come late, so some seconds pass before the score must still be that
        // of one word.
        stage.Run(5);
        Assert.Equal((1, 100, 1), (part.questionNum, part._score, part.issel.Sum()));
    }

    [Fact]
    public void L19_V8_wants_its_cards_in_their_order()
    {
        var part = Open<C9_L19_V8>("C9_L19_V8");
        Await(() => part.canClick);
        stage.Tap("un");
        // The picture is tapped before its turn: currentAnswer stays at 1, where "un" has brought
        // it, and "lucky" is still wanted.
        stage.Tap("picture of lucky");
        Assert.Equal(1, part.currentAnswer);
        stage.Tap("lucky");
        stage.Tap("picture of lucky");
        Assert.False(part.canClick);
        Await(() => part.questionNum == 1);
        // The next question has replaced the first, and the first one's mark for a right card is
        // put away again.
        Assert.True(Root[1].Shown && !Root[0].Shown && !part.cardTransList[0]["right"].Active);
    }

    [Fact]
    public void L20_V8_asks_again_after_a_wrong_yes()
    {
        var part = Open<C9_L20_V8>("C9_L20_V8");
        Await(() => part.input.Length == 3);
        var gap = Root["takes"];
        Drag(part.input[0], gap);
        // A refused word stays among the three inputs. The right one leaves a single input and
        // brings up the yes-or-no question.
        Assert.Equal(3, part.input.Length);
        Drag(part.input[1], gap);
        Assert.Equal((1, part.data[0].txt), (part.input.Length, stage.Subtitle));
        stage.Tap(part.YesBtn!);
        Await(() => stage.Subtitle == part.data[0].txt);
        // The wrong yes must not open the way on; only the no after it does.
        Assert.False(stage.Player.nextButtonObj!.Shown);
        stage.Tap(part.NoBtn!);
        Await(() => stage.Player.nextButtonObj!.Shown);
    }

    [Fact]
    public void L20_V9_counts_the_pair_that_the_hand_turns()
    {
        var part = Open<C9_L20_V9>("C9_L20_V9");
        Await(() => part.canClickTextCard && part._isStarted && part.score > 0);
        // Nothing has been tapped yet, so these 100 points come from the pair that the part turned
        // by itself.
        Assert.Equal(100, part.score);
        part.wrongcount = 0;
        stage.Tap(part.cardTextItems[0]);
        stage.Tap(part.cardTextItems[2]);
        stage.Run(2);
        stage.Tap(part.cardImageItems[0]);
        Await(() => stage.Services.QuizScores.Count == 1);
    }

    [Fact]
    public void L21_V7_shows_each_lot_of_pairs_first_and_lights_the_side_that_is_next()
    {
        var part = Open<C9_L21_V7>("C9_L21_V7");
        // Looks afresh at each call, as cards come and go. Words stand before pictures, so with 3
        // pairs on the table the first 3 of 6 cards are the words.
        Node[] Lying() => [.. part.cardTextItems.Concat(part.cardImageItems).Where(card => card.Active)];
        (bool, bool) Lit() => (part.textPanel![0].Active, part.imagePanel![0].Active);
        foreach (var (round, pairs) in part.rounds.Index())
        {
            Await(() => part.round == round && Lying().Length == 2 * pairs && Lying().All(card => card["face"].Active));
            // The faces must still be up after this long, and all down once the round has started.
            stage.Run(4.5f);
            Assert.All(Lying(), card => Assert.True(card["face"].Active));
            Await(() => part._isStarted);
            Assert.All(Lying(), card => Assert.False(card["face"].Active));
            // The list is taken once, before the first tap, so it keeps its words although pairs
            // leave the table during the loop.
            foreach (var word in Lying()[..pairs])
            {
                Await(() => part._isStarted && word.Active);
                Assert.Equal((true, true), Lit());
                stage.Tap(word);
                Assert.Equal((false, true), Lit());
                // A word and its picture have different identifiers; cardMachtings tells which two
                // belong together.
                var its = part.cardMachtings.Find(pair => pair.match1 == word.Get<CardIdentifier>()!._identifier)!;
                stage.Tap(part.cardImageItems.First(card => card.Get<CardIdentifier>()!._identifier == its.match2));
                stage.Run(2);
            }
        }
        Await(() => Ends == 1);
    }

    // Whatever is tapped, the next word appears; so many taps make a sentence.
    void Build<T>(BuiltSentences<T> part, int mistakes) where T : SentenceScreen
    {
        // Kept because L_idx moves on when the sentence is over; that ends the loop and the wait
        // below.
        var screen = part.L_idx;
        Await(() => part.btnText.Length > 0 && part.count == 0);
        stage.Run(.6f);
        var answer = part.data[screen].answer;
        // The answer holds positions in btnText, in the order of tapping. A wrong tap takes the
        // last word too early: with 6 words and 2 mistakes, turns 3 and 4 tap word 5, and turn 5
        // taps it rightly.
        for (var word = 0; word < answer.Length && part.L_idx == screen; word++)
        {
            // Mistakes come last, where a word is left to be wrong with.
            var isWrong = word >= answer.Length - 1 - mistakes && word < answer.Length - 1;
            stage.Tap(part.btnText[isWrong ? answer[^1] : answer[word]]);
            // Who has erred thinks for a moment.
            stage.Run(isWrong ? 1 : .5f);
        }
        Await(() => part.L_idx > screen);
    }

    [Theory]
    [InlineData("C9_L21_V9", 8, 125, "gold")]
    [InlineData("C9_L22_V9", 10, 100, "silver")]
    public void Sentences_are_worth_their_points_unless_three_taps_were_wrong(string key, int sentences, int points, string medal)
    {
        if (key == "C9_L21_V9") Play(Open<C9_L21_V9>(key));
        else Play(Open<C9_L22_V9>(key));

        void Play<T>(BuiltSentences<T> part) where T : SentenceScreen
        {
            var lost = medal == "silver" ? 1 : 0;
            // Three mistakes in the first sentence cost its points in the silver case: 9 of 10
            // sentences at 100 make 900. The fifth has two mistakes in both cases and must still
            // earn its full points.
            for (var sentence = 0; sentence < sentences; sentence++) Build(part, sentence < lost ? 3 : sentence == 4 ? 2 : 0);
            Assert.Equal((10, (sentences - lost) * points), (part.L_idx, part.score));
            stage.Run(2);
            Assert.Equal($"{part.score:0000}", stage.Player.Counter!.Reading);
            Assert.True(part.mData![medal].Shown);
            Assert.Equal([part.score / 10 * 10], stage.Services.QuizScores);
            stage.Tap("Look again");
            stage.Run(1);
            stage.Tap("Finish");
            // The result was there before looking again, and after finishing there must be exactly
            // one.
            Await(() => stage.Services.QuizScores.Count == 1, "the result is lost");
        }
    }

    [Fact]
    public void L23_V9_counts_what_is_typed_once_and_leaves_a_question_after_three_mistakes()
    {
        var part = Open<C9_L23_V9>("C9_L23_V9");
        Await(() => part.canClick);
        void Type(params string[] words)
        {
            stage.Run(.1f);
            var fields = Root.AllBelow<InputField>(hidden: false).ToArray();
            // Zip would silently leave out whatever has no partner, so the numbers of fields and
            // words are compared first.
            Assert.Equal(words.Length, fields.Length);
            foreach (var (field, word) in fields.Zip(words)) field.Text = word;
            stage.Tap("send");
            // Sending twice in a row must not count an answer twice.
            stage.Tap("send");
        }

        Type("biggest");
        Await(() => part.questionNum == 1 && part.canClick);
        Assert.Equal(125, part._score);
        Type("Best");
        stage.Run(1);
        Type("best");
        Await(() => part.questionNum == 2 && part.canClick);
        Type("worst");
        Await(() => part.questionNum == 3 && part.canClick);
        for (var mistake = 0; mistake < 2; mistake++)
        {
            Type("land", "fastest");
            stage.Run(1);
        }
        Assert.Equal((4, 5), (part.questionNum, part.sum));
        Type("tallest");
        Await(() => part.questionNum == 5);
        // Four questions at 125 points each; the one left after its mistakes adds nothing.
        Assert.Equal(500, part._score);
    }

    [Fact]
    public void L23_V3_asks_again_for_nothing_and_who_is_wrong_says_so()
    {
        Open<C9_L23_V3>("C9_L23_V3");
        // Looked up at each call, since the quiz comes into the world only some time after the
        // part has opened, hence also the longer wait below.
        C9_L23_V3_S11? Quiz() => stage.World.Find<C9_L23_V3_S11>();
        Assert.True(stage.Until(() => Quiz()?.canClick == true, 120));
        stage.Tap("reset");
        Await(() => Quiz()!.canClick);
        stage.Tap("2");
        stage.Run(.5f);
        // The answers are named from 1 and the arrays count from 0, so "2" has its words and
        // picture at index 1.
        Assert.Equal(Wording.WordsOf(Quiz()!.errAudio[1]!), stage.Subtitle);
        Assert.True(Quiz()!.itemObjs[1]["image (1)"].Shown);
        Await(() => Quiz()!.canClick);
        stage.Tap("1");
        Await(() => Quiz()!.questionNum == 1);
    }

    [Fact]
    public void L23_V8_opens_the_right_column_for_one_word_at_a_time()
    {
        var part = Open<C9_L23_V8>("C9_L23_V8");
        Await(() => part.RbtnText.Length == 10);
        // No word on the left is chosen yet, so this tap does nothing. Once "good" is chosen,
        // neither another left word nor a wrong right one may take its place.
        stage.Tap("the best");
        stage.Tap("good");
        stage.Tap("bad");
        stage.Tap("the worst");
        Assert.Equal((0, "good"), (part.cnt, part.data[part.rsel]));
        stage.Tap("the best");
        Await(() => part.cnt == 1);
        Assert.False(part.LbtnText[Array.IndexOf(part.data, "good")].Active);
    }

    [Fact]
    public void L24_V4_sinks_with_the_tenth_mistake_in_whatever_word()
    {
        var part = Open<C9_L24_V4>("C9_L24_V4");
        // Single throws unless exactly one button bears the text, so "happy" has to be offered
        // with both words.
        Node Piece(string piece) => part.btn_sel.Single(b => b["text"].Get<Label>()!.Text == piece);
        void Miss(int times)
        {
            for (var i = 0; i < times; i++)
            {
                stage.Tap(Piece("happy"));
                stage.Run(.5f);
            }
        }

        Await(() => part.blank.Length == 2);
        Miss(5);
        stage.Tap(Piece("quick"));
        stage.Tap(Piece("ly"));
        // The first word is complete by now, so this tap is not one of the ten: 5 before it and 4
        // in the next word show picture 9, and one more sinks the ship.
        Miss(1);
        Await(() => part.L_idx == 1);
        Miss(4);
        Assert.True(part.m_ship!["images"][9].Shown);
        Miss(1);
        Await(() => part.m_ship["buttons"].Shown);
        Assert.Equal((0, "You sank the ship! Please try again."), (part.btn_sel.Length, stage.Subtitle));
    }

    [Fact]
    public void L24_V8_has_other_words_for_each_question()
    {
        var part = Open<C9_L24_V8>("C9_L24_V8");
        Await(() => stage.Player.refreshButtonObj!.Shown);
        string[] answers = ["snail", "🐦", "🦁", "fox", "mouse", "snail"];
        var said = new List<string>();
        foreach (var (i, who) in answers.Index())
        {
            // A wrong answer first; the question must then still accept the right one.
            if (i == 0) stage.Tap("mouse");
            Await(() => stage.Player.refreshButtonObj!.Shown);
            stage.Tap(who);
            said.Add(stage.Subtitle);
            // After the last answer no further question comes, so there the end is awaited
            // instead.
            Await(() => part.questionNum == i + 1 || i == answers.Length - 1);
        }
        // The snail answers the first and the last question, and must say a different line each
        // time.
        Assert.Equal((part.cards[0].answerList[0].answerText, part.cards[0].answerList[1].answerText), (said[0], said[^1]));
        Await(() => Ends == 1);
    }

    [Fact]
    public void Two_halves_of_the_test_become_one_thing_before_the_next_are_asked_for()
    {
        var part = (C9_L25_V11_2)Ask("C9_L25_V0", group: 4, question: 0);
        var joined = part.Node["joined"].Children;
        stage.Tap("snow");
        // Half a word shows nothing yet; the second half brings up exactly one thing, which is
        // gone when the next section opens.
        Assert.DoesNotContain(joined, thing => thing.Shown);
        stage.Tap("man");
        Assert.Equal("snowman", joined.Single(thing => thing.Shown).Name);
        Await(() => part.sectionNo == 1 && part.IsOpen);
        Assert.DoesNotContain(joined, thing => thing.Shown);
    }

    [Fact]
    public void The_test_forgives_one_wrong_word_a_sentence_and_begins_each_afresh()
    {
        var part = (C9_L25_V11_5)Ask("C9_L25_V0", group: 5, question: 0);
        void Tap(string word) => stage.Tap(part.CardList.Single(c => c.Name == word && c.Shown));

        var words = part.m_Answer[0].Split(',');
        Tap(words[0]);
        // A word out of its turn. It leaves no trace in the sentence, and the right words can go
        // on.
        Tap(words[3]);
        Tap(words[1]);
        Assert.Equal($"{words[0]} {words[1]} …", part._Input!.Text);
        foreach (var word in words[2..]) Tap(word);
        Assert.Equal(part.contentList2[0], part._Input.Text);
        Assert.True(part._relatedParent!.Children[0]["then"].Shown);
        Await(() => part.sectionNo == 1 && part.IsOpen);
        Assert.Equal("…", part._Input.Text);
        var last = part.m_Answer[1].Split(',')[^1];
        // The last word is wrong at the start, and the second such mistake ends the sentence
        // unfinished. The mistake in the first sentence is not carried over.
        Tap(last);
        stage.Run(.5f);
        Tap(last);
        Await(() => part.sectionNo == 2);
    }
}
