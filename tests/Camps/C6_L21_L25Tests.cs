/*
 * Plays lesson scripts of camp 6 on a simulated stage: a test opens a part by its key, taps or
 * drags what lies there, lets stage time pass and compares counters, marks and the subtitle with
 * what is due. Expected lines are mostly read from the part's own data, while card names and the
 * order of questions are fixed here and must follow the lessons. Replies take time, so a test
 * either waits with stage.Until, whose number limits the wait, or steps with stage.Run when the
 * moment itself matters. Drop finds a card and a place by identifier among those shown, so they
 * must have appeared before it is called.
 */
using Kestova.Camps;
using Kestova.Engine;
using Kestova.Lessons;

namespace Kestova.Tests;

/// <summary>The scripts of lessons 21 to 24 of camp 6, and those of its test.</summary>
public class C6_L21_L25Tests : ScriptTests
{
    /// <summary>
    /// Hidden cards are skipped, so a name may occur twice as long as the wanted card is the first
    /// one shown. First throws when no shown card bears the name, which ends the test before any
    /// drag.
    /// </summary>
    static Node CardOf(CardDragPart part, string name) => part.dragItemList.First(c => c.Shown && c.Get<CardIdentifier>()!._identifier == name);

    static Node PlaceOf(CardDragPart part, string name) => part.slotItemList.First(c => c.Shown && c.Get<CardIdentifier>()!._identifier == name);

    /// <summary>
    /// Asserts nothing about the outcome: a card that is refused shows only in what the caller
    /// checks next.
    /// </summary>
    void Drop(CardDragPart part, string card, string place) => stage.Drag(Seen(CardOf(part, card)).Middle, PlaceOf(part, place).Middle);

    /// <summary>The activity that a tale has opened.</summary>
    T Exercise<T>(string key, int pages) where T : Part
    {
        // What Open returns is dropped, because it is the tale's own part. The activity comes only
        // after the given number of pages, so that number must match the tale's script; buttons
        // still showing mean that the tale isn't over. Find then looks for the activity by its
        // type.
        Open<Part>(key);
        Pages(pages);
        stage.Run(3);
        Assert.False(HasButtons);
        return stage.World.Find<T>()!;
    }

    /// <summary>
    /// The stamp on the scales is a wrong pair and must leave number at 0. Three right pairs bring
    /// it to 3 with Ends still 0, so a full first set isn't taken for the end; three more bring it
    /// to 6, and Ends follows only after the last reply.
    /// </summary>
    [Fact]
    public void L21_V2_takes_all_things_in_any_order_and_ends_after_the_last_praise()
    {
        var part = Exercise<C6_L21_V2>("C6_L21_V2", 3);
        Drop(part, "stamp", "scales");
        Assert.Equal(0, part.number);
        foreach (var (card, place) in new[] { ("box", "scales"), ("letter", "envelope"), ("stamp", "parcel") })
        {
            Drop(part, card, place);
        }
        Assert.Equal((3, 0), (part.number, Ends));
        // Three lie there at a time.
        Assert.True(stage.Until(() => part.dragItemList[5].Shown, 9));
        // These cards can be dropped only now, because CardOf finds nothing that is still hidden.
        foreach (var (card, place) in new[] { ("pen", "string"), ("coin", "till"), ("postcard", "postcard stand") })
        {
            Drop(part, card, place);
        }
        // The last line is heard to its end.
        Assert.Equal((6, 0, part.slotItems[3]._rightdescription), (part.number, Ends, stage.Subtitle));
        Assert.True(stage.Until(() => Ends == 1, 9));
    }

    /// <summary>
    /// A right answer earns no points here: _score is still 0 when question 1 has come.
    /// </summary>
    [Fact]
    public void L21_V6_shows_the_next_picture_only_after_the_reply()
    {
        var part = Exercise<C6_L21_V6>("C6_L21_V6", 3);
        Drop(part, "envelope", "paper");
        // Long enough for the drop to be judged, yet still within the reply. With a much shorter
        // reply the next picture would already be there and the check below would fail.
        stage.Run(1.2f);
        Assert.Equal((part.dragItems[0]._rightdescription, true, 0), (stage.Subtitle, part.img[0].Shown, part.questionNum));
        Assert.True(stage.Until(() => part.questionNum == 1, 9));
        Assert.Equal((false, true, 0), (part.img[0].Shown, part.img[1].Shown, part._score));
        Assert.DoesNotContain(part.textPanel!.Children, word => word.Shown);
    }

    /// <summary>
    /// The first word is STAMP, so P belongs to place 5, S to 1, T to 2, M to 4 and A to 3. Its
    /// five letters bring 500 points. wordnum then reads 2 while the subtitle is question[1], so
    /// the one counts from 1 and the other from 0.
    /// </summary>
    [Fact]
    public void L21_V7_builds_words_and_loses_its_ship_with_the_fifth_mistake()
    {
        var part = Open<C6_L21_V7>("C6_L21_V7");
        Assert.True(stage.Until(() => part.canClick, 9));
        // Any order will do, and two quick letters both count.
        foreach (var (letter, place) in new[] { ("P", 5), ("S", 1), ("T", 2), ("M", 4), ("A", 3) }) Drop(part, letter, $"stamp {place}");
        Assert.True(stage.Until(() => part.wordnum == 2, 9));
        Assert.Equal((500, part.question[1]), (part._score, stage.Subtitle));
        // Each letter has brought a piece of the picture.
        Assert.All(part.pages![0]["pieces"].Children, piece => Assert.True(piece.Active));
        // S is wrong in the fourth place of the second word. gameover is looked at before each
        // drop, so with a limit of five it must still be hidden after four mistakes and show after
        // the fifth.
        for (var mistakes = 1; mistakes <= part.wrongMaxCount; mistakes++)
        {
            Assert.False(part.Node["gameover"].Shown);
            Drop(part, "S", "send 4");
            stage.Run(1);
            Assert.Equal(mistakes, part.wrongnum);
        }
        Assert.Equal((true, ""), (part.Node["gameover"].Shown, stage.Subtitle));
        stage.Tap("tryagain");
        stage.Run(1);
        // Trying again puts a new part in place of the old one, so it has to be fetched from the
        // player; the counters of the old one would still show the lost game.
        var again = (C6_L21_V7)stage.Player.CurrentPart!;
        Assert.NotSame(part, again);
        Assert.Equal((0, 0), (again.wrongnum, again._score));
    }

    /// <summary>
    /// The subtitle must stay empty while the question is being spoken, and the written answer
    /// comes only with the right drop. CardOf finds the stamp at the end only if it is shown, so
    /// the used card must have come back for question 1.
    /// </summary>
    [Fact]
    public void L21_V8_asks_by_voice_alone_and_shows_the_answer()
    {
        var part = Open<C6_L21_V8>("C6_L21_V8");
        Assert.True(stage.Until(() => part._audioSource.IsPlaying, 9));
        Assert.Equal("", stage.Subtitle);
        Drop(part, "stamp", "postbox");
        stage.Run(.2f);
        Assert.Equal(part.rightstring[0], stage.Subtitle);
        Assert.True(stage.Until(() => part.questionNum == 1, 12));
        Assert.Equal((100, "", true), (part._score, stage.Subtitle, CardOf(part, "stamp").Active));
    }

    [Fact]
    public void L22_V3_tells_more_after_some_sentences()
    {
        var part = Open<C6_L22_V3>("C6_L22_V3");
        var heard = new List<string>();
        for (var question = 0; question < 12; question++)
        {
            Assert.True(stage.Until(() => part.questionNum == question && part.canClick, 30), $"no question {question}");
            // An answer is written as card and place with a comma between them, so neither name
            // may contain one.
            var names = part.problems[question]._answer.Split(',');
            Drop(part, names[0], names[1]);
            // The condition also does the recording: each look at it adds the subtitle if it has
            // changed. The last question has no successor, so there a rise of Ends stops the wait.
            // The result isn't asserted; a script that hangs is caught by the next round's first
            // check or by the one on Ends.
            stage.Until(() =>
            {
                if (heard.LastOrDefault() != stage.Subtitle) heard.Add(stage.Subtitle);
                return part.questionNum > question || Ends > 0;
            }, 30);
        }
        Assert.Equal((0, 1), (part._score, Ends));
        // Each extra line must be the very next entry after its reply. Even an empty subtitle
        // noticed between the two would fail the test.
        foreach (var (after, more) in new[]
        {
            (part.rightText[4], part.txts[0]),
            (part.rightText[6], part.txts[1]),
            (part.rightText[8], part.txts[2]),
        })
            Assert.Equal(more, heard[heard.IndexOf(after) + 1]);
        Assert.Equal(part.txts[4], heard.Last(line => line != ""));
    }

    /// <summary>
    /// Both cards are dropped before the first reply is over. The two replies must still be heard
    /// one after the other, and the page may turn only after that, with 100 points for each card.
    /// </summary>
    [Fact]
    public void L22_V5_turns_the_page_after_both_cards_however_quick()
    {
        var part = Open<C6_L22_V5>("C6_L22_V5");
        Assert.True(stage.Until(() => part.page == 0, 9));
        Drop(part, "comic", "bag");
        Drop(part, "library card", "paw");
        stage.Run(.2f);
        Assert.Equal((0, part.rightText[0]), (part.page, stage.Subtitle));
        Assert.True(stage.Until(() => stage.Subtitle == part.rightText[1], 9));
        Assert.True(stage.Until(() => part.page == 1, 9));
        Assert.Equal((2, 200), (part.questionNum, part._score));
    }

    [Fact]
    public void L23_V1_takes_cards_only_in_silence_and_never_shows_buttons_then()
    {
        var part = Open<C6_L23_V1>("C6_L23_V1");
        Pages(2);
        Assert.Equal(2, part.questionNum);
        // The right card, but dropped while the voice is still speaking. It must be ignored, so
        // the mark stays hidden, and the same drop counts once canClick is true.
        Drop(part, "taxi", "page 3");
        stage.Run(.2f);
        Assert.False(part.Node["QuizPanel"][2]["right"].Shown);
        Assert.True(stage.Until(() => part.canClick, 15));
        Assert.False(HasButtons);
        // A wrong card, dropped when cards are taken, must not lead on to the next question
        // either.
        Drop(part, "tram", "page 3");
        stage.Run(1);
        Assert.Equal(2, part.questionNum);
        Drop(part, "taxi", "page 3");
        stage.Run(.2f);
        Assert.Equal((true, part.bigProblems[2]._replayText[0]), (part.Node["QuizPanel"][2]["right"].Shown, stage.Subtitle));
        Assert.True(stage.Until(() => part.questionNum == 3 && HasButtons, 15));
        // Going back must restore question 2 with its card lying ready, although it has been
        // answered.
        stage.Player.Previous();
        stage.Frame();
        Assert.Equal((2, true), (part.questionNum, CardOf(part, "taxi").Shown));
    }

    /// <summary>
    /// The taxi brings its own reply and wrong_obj, then the same question is asked again with the
    /// score at 0. The right answer afterwards still earns the full 100, so the first try costs
    /// nothing.
    /// </summary>
    [Fact]
    public void L23_V5_asks_again_after_an_answer_that_is_nearly_right()
    {
        var part = Open<C6_L23_V5>("C6_L23_V5");
        Assert.True(stage.Until(() => part.canClick, 9));
        stage.Tap("taxi");
        stage.Run(.2f);
        Assert.Equal((part.wrongText[0], true), (stage.Subtitle, part.wrong_obj!.Shown));
        Assert.True(stage.Until(() => part.canClick, 20));
        Assert.Equal((0, 0, part.problems[0]._questionText, false), (part.questionNum, part._score, stage.Subtitle, part.wrong_obj.Shown));
        stage.Tap("underground");
        Assert.True(stage.Until(() => part.questionNum == 1, 9));
        Assert.Equal(100, part._score);
    }

    /// <summary>
    /// Traced for BUS: U is refused at the start, B is written, S is refused and B stays, then U
    /// and S complete the word. The text is compared straight after each tap, so a key must take
    /// effect without any stage time passing.
    /// </summary>
    [Fact]
    public void L23_V7_keeps_right_letters_after_a_wrong_one()
    {
        var part = Open<C6_L23_V7>("C6_L23_V7");
        Assert.True(stage.Until(() => part.questionNum == 0, 9));
        foreach (var (key, word) in new[] { ("U", ""), ("B", "B"), ("S", "B"), ("U", "BU"), ("S", "BUS") })
        {
            stage.Tap(key);
            Assert.Equal(word, part.input!.Text);
        }
        Assert.Equal(part.problems[0]._replayText[0], stage.Subtitle);
        Assert.True(stage.Until(() => part.questionNum == 1, 9));
        Assert.Equal("", part.input!.Text);
    }

    [Fact]
    public void L23_V8_goes_on_dragging_with_the_score_of_its_cards()
    {
        var part = Open<C6_L23_V8>("C6_L23_V8");
        foreach (var (number, question) in part.problems.Index())
        {
            Asks(part, number);
            stage.Tap(part.cardTransList.First(c => c.Get<CardIdentifier>()!._identifier == question._answer));
        }
        Assert.True(stage.Until(() => part.Node[1].Shown, 15));
        var drags = part.Node[1].Get<C6_L23_V8_1>()!;
        Assert.True(stage.Until(() => drags._score == 500, 3));
        // The first half hands its 500 points on and reports nothing, so QuizScores must still be
        // empty. Only the end of the second half adds an entry, with 1000 for both halves
        // together.
        Assert.Equal(("500", 0), (part.Node[1].Name, stage.Services.QuizScores.Count));
        foreach (var question in drags.bigProblems)
        {
            stage.Frame();
            // The right question alone isn't enough: canClick must be true as well, or the drop
            // could come while cards aren't taken.
            Assert.True(stage.Until(() => drags.canClick && drags.bigProblems[drags.questionNum] == question, 20));
            stage.Run(.5f);
            var names = question._answer.Split(',');
            Drop(drags, names[0], names[1]);
        }
        Assert.True(stage.Until(() => stage.Services.QuizScores.Count == 1, 30));
        Assert.Equal(1000, drags._score);
    }

    [Fact]
    public void L24_V5_ends_after_the_seventh_pair()
    {
        var part = Open<C6_L24_V5>("C6_L24_V5");
        // The game must not have started at 4.9 of stage time. The turns below begin at 5.2.
        stage.Run(4.9f);
        Assert.False(part._isStarted);
        stage.Run(.3f);
        Node Card(string text) => part.cardTextItems.First(c => c.Get<CardIdentifier>()!._identifier == text);
        // The first card is tapped twice on purpose: the second tap must neither make a pair of
        // the card with itself nor spoil the real pair. The pauses leave time for each turn and,
        // at the end, for the pair to be judged.
        void Turn(string one, string other)
        {
            foreach (var text in new[] { one, one, other })
            {
                stage.Tap(Card(text));
                stage.Run(.7f);
            }
            stage.Run(2);
        }
        Turn(part.textCardList[0]._identifier, part.textCardList[3]._identifier);
        Assert.Equal(0, part.CardNum);
        // match2 is turned before match1, so a pair must count in this order too. The two cards
        // that didn't match above must be ready to turn again.
        foreach (var pair in part.cardMachtings) Turn(pair.match2, pair.match1);
        Assert.Equal((6, 1), (part.CardNum, Ends));
    }

    /// <summary>
    /// The number begins with 1, 1, 9. A wrong key leaves what has been dialled, and the sixth key
    /// comes when the number is complete and must add nothing to 119.
    /// </summary>
    [Fact]
    public void L24_V7_dials_key_by_key()
    {
        var part = Open<C6_L24_V7>("C6_L24_V7");
        foreach (var (key, shown) in new[] { ("9", ""), ("1", "1"), ("9", "1"), ("1", "11"), ("9", "119"), ("1", "119") })
        {
            stage.Tap($"key {key}");
            Assert.Equal(shown, part.output!.Text);
        }
        Assert.Equal(part.problems[0]._extraQuestion, stage.Subtitle);
        Assert.True(stage.Until(() => part.picture[1].Shown, 9));
        Assert.Equal("", part.output!.Text);
    }

    [Fact]
    public void L24_V8_judges_no_photo_before_the_voice_is_heard()
    {
        var part = Open<C6_L24_V8>("C6_L24_V8");
        Assert.True(stage.Until(() => stage.Subtitle != "", 9));
        // Tapped while the voice is speaking, so it may neither score nor count as a mistake.
        stage.Tap("Grandpa");
        Assert.Equal(0, part._score);
        Assert.True(stage.Until(() => part.canClick, 9));
        // Two mistakes lead on to question 1 without points; the next right photo earns 100 again.
        foreach (var mistake in new[] { "Fox", "Bear" })
        {
            stage.Tap(mistake);
            stage.Run(1);
        }
        Assert.Equal((1, 0), (part.questionNum, part._score));
        stage.Until(() => part.canClick, 9);
        stage.Tap("Snail");
        Assert.Equal(100, part._score);
    }

    /// <summary>
    /// In does, a blank divides the steps: "1&gt;table" drags thing 1 to the table, "4" is a tap.
    /// In group 2 things 0 and 4 are right, so "1&gt;table 0&gt;table 4&gt;table" holds one mistake
    /// and passes, while "0&gt;table 1&gt;table 5&gt;table" holds two and fails. In group 12, 0
    /// must come before 4, so the first 4 of "4 0 4" is ignored.
    /// </summary>
    [Theory]
    [InlineData(2, "one wrong drop is forgiven", "1>table 0>table 4>table", true)]
    [InlineData(2, "the second one isn't", "0>table 1>table 5>table", false)]
    [InlineData(12, "a thing before its word does nothing", "4 0 4", true)]
    [InlineData(12, "the wrong thing", "0 5", false)]
    [InlineData(12, "the wrong word", "2", false)]
    public void L25_reports_each_question_once(int group, string what, string does, bool isRight)
    {
        Ask("C6_L25_V0", group, 0);
        // Read before answering, because the result is measured against it: a right answer must
        // bring score_count to one more, a wrong one leaves it equal and sets error_count to 1.
        var before = stage.World.Find<TestManage>()!.m_TestContent.child_list[group].index;
        foreach (var step in does.Split(' '))
        {
            // A step without ">" splits into a single piece, doesn't match the pattern of two and
            // is tapped.
            if (step.Split('>') is [var card, var place]) stage.Drag(stage[card].Middle, stage[place].Middle);
            else stage.Tap(step);
            stage.Run(.3f);
        }
        stage.Run(3);
        var score = stage.Services.Running!.metaData;
        Assert.True((score.score_count, score.error_count) == (isRight ? (before + 1, 0) : (before, 1)), what);
    }

    [Fact]
    public void L25_V8_changes_its_answers_after_five_questions()
    {
        // Questions count from 0, so 4 is the fifth and the last with the first group of answers,
        // 5 is the first with the second group, and 9 shows that this group stays.
        foreach (var (question, group) in new[] { (4, 0), (5, 1), (9, 1) })
            Assert.Equal(group, ((C6_L25_V8)Ask("C6_L25_V0", 7, question))._groupParent!.Children.ToList().FindIndex(g => g.Active));
    }
}
