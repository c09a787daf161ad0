/*
 * Plays parts of lessons 1 to 6 as a child would, with wrong and hasty taps among the right ones.
 * The flip books are built by hand; the other tests open a part by its key, wait until it takes
 * input, tap or drag, and compare the part's counters, the subtitle and the nodes on screen with
 * what should follow. The stage, Open, Pages and Ends are inherited from ScriptTests.
 */
using Kestova.Camps;
using Kestova.Lessons;

namespace Kestova.Tests;

/// <summary>The scripts of lessons 1 to 6 of camp 10.</summary>
public class C10_L01_L06Tests : ScriptTests
{
    /// <summary>
    /// Each string holds one entry a second: the page then shown, or - for none. So "0 1 2 0 1 2 -
    /// -" is two rounds of three pages and then an empty book. The first string is for the first
    /// showing, the second for the one after Hide and Show.
    /// </summary>
    [Theory]
    [InlineData(typeof(AnimateObjectListC10_L01), 1, false, "0 1 2 2", "0 1 2 2")]
    [InlineData(typeof(AnimateObjectListC10_L03), 2, false, "0 1 2 0 1 2 2", "0 1")]
    [InlineData(typeof(AnimateObjectListC10_L04), 1, false, "0 1 2 2", "0 0 0")]
    [InlineData(typeof(AnimateObjectListC10_L04), 1, true, "0 1 2 0 1", "0 1")]
    [InlineData(typeof(DelayObjectListC10_L01), 2, false, "0 1 2 0 1 2 - -", "0 1")]
    [InlineData(typeof(DelayObjectListC10_L01_V2), 1, false, "0 1 2 0 0", "0 1")]
    [InlineData(typeof(DelayObjectListC10_L06), 1, true, "0 1 2 2 2", "0 1")]
    public void Pages_of_a_flip_book_rest_each_in_their_own_way_and_begin_again(Type kind, int rounds, bool one, string seen, string again)
    {
        var list = (TimedList)Activator.CreateInstance(kind)!;
        (list._repeatCount, list.isOneplay) = (rounds, one);
        // An EvenList has one pause for all its pages, a PacedList one for each; here both turn
        // every second.
        if (list is EvenList even) even.anim_interval = 1;
        else ((PacedList)list).anim_interval = [1, 1, 1];
        var things = Enumerable.Range(0, 3).Select(i => new Node($"{i}") { Active = i == 0 }).ToArray();
        var book = new Node("book") { With = { list, things } };
        stage.World.Root.Add(book);
        foreach (var expected in new[] { seen, again })
        {
            // Half a second in, each look falls midway between two turns, so a small delay can't
            // change what is seen.
            stage.Run(.5f);
            foreach (var (second, now) in expected.Split(' ').Index())
            {
                var shown = string.Concat(things.Where(t => t.Active).Select(t => t.Name));
                Assert.True((now == "-" ? "" : now) == shown, $"{kind.Name} shows \"{shown}\" after {second}.5 s, not \"{now}\"");
                stage.Run(1);
            }
            book.Hide();
            book.Show();
        }
    }

    [Fact]
    public void L01_V4_writes_three_lines_about_a_picture_and_clears_them_for_the_next()
    {
        var part = Open<C10_L01_V4>("C10_L01_V4");
        string[] Written() => [.. Root["txt"].Children.Select(line => line.Children.First(sentence => sentence.Active)["gap"].AllBelow<Label>().First().Text)];
        void Write(string word)
        {
            var card = part.cardTransList.First(c => c.Name == word);
            Assert.True(stage.Until(() => part.canClick && card.Shown, 20), $"nobody asks for \"{word}\"");
            stage.Tap(card);
            stage.Run(.1f);
        }
        Assert.True(stage.Until(() => stage.Subtitle == "What happened? Do you know?", 10));
        Assert.False(Root["btn"].Shown);
        // This answer belongs to a question before the three lines, so nothing is written into
        // them yet.
        Write("hot");
        Assert.Equal(["", "", ""], Written());
        foreach (var word in new[] { "broken", "footprints", "cat" }) Write(word);
        Assert.Equal(["broken", "footprints", "cat"], Written());
        Assert.True(stage.Until(() => stage.Subtitle == "What happened? Do you know?", 10));
        Assert.Equal(["", "", ""], Written());
    }

    [Fact]
    public void L01_V5_shows_the_owners_when_a_clue_is_chosen_and_takes_the_pairs_in_any_order()
    {
        var part = Open<C10_L01_V5>("C10_L01_V5");
        Assert.True(stage.Until(() => part.canClick, 10));
        foreach (var (done, pair) in new[] { 3, 0, 5, 1, 4, 2 }.Index())
        {
            // Clues are cards 0 to 5, and the owner of clue n is card n + 6: clue 3 goes with card
            // 9.
            var (clue, owner) = (part.cardTransList[pair], part.cardTransList[pair + 6]);
            Assert.False(owner.Shown);
            stage.Tap(clue);
            // Card 6 belongs to clue 0, so it is wrong while clue 3 is chosen. The clue stays
            // chosen after the mistake, as the right owner is then tapped without choosing it
            // again.
            if (done == 0)
            {
                stage.Tap(part.cardTransList[6]);
                Assert.True(stage.Until(() => part._clickWrongCount == 1, 10));
            }
            stage.Tap(owner);
            // The last pair may end the part instead of raising questionNum, hence the second
            // condition.
            Assert.True(stage.Until(() => part.questionNum > done || Ends == 1, 20), $"pair {pair} doesn't lead on");
        }
        Assert.True(stage.Until(() => Ends == 1, 10));
    }

    [Fact]
    public void Words_are_dragged_into_their_sentences_and_two_mistakes_leave_one()
    {
        var part = Open<C10_L04_V9>("C10_L04_V9");
        Assert.True(stage.Until(() => part.questionNum == 0 && part.canClick, 20));
        void Bring(string word)
        {
            var item = Array.Find(part.dragItemsList, i => i.Name == word)!;
            stage.Drag(item.Middle, part.quizItemsList[part.questionNum]["gap"].Middle);
            stage.Run(.1f);
        }
        Bring("recipe");
        // Whoever is too quick isn't judged.
        Bring("boil");
        Assert.Equal(0, part._clickWrongCount);
        Assert.True(stage.Until(() => stage.Subtitle == part.problems[0]._extraQuestion, 10), "Mei says nothing");
        Assert.True(stage.Until(() => part.questionNum == 1, 10));
        Assert.Equal(100, part._score);
        // The next words are there at once.
        Bring("boil");
        // The pause lets the first mistake pass, as a word brought too soon isn't judged. The
        // second mistake leads on to question 2 without points.
        stage.Run(1.2f);
        Bring("dough");
        Assert.True(stage.Until(() => part.questionNum == 2, 10));
        Assert.Equal(100, part._score);
        // After this one nobody says more.
        Bring("first");
        Assert.True(stage.Until(() => part.questionNum == 3, 10));
        Assert.Equal(200, part._score);
        Assert.Equal([0, 1, 6, 8], part.problems.Index().Where(p => p.Item._extraAudio is not null).Select(p => p.Index));
    }

    [Theory]
    [InlineData("C10_L02_V9", 1, 0)]
    [InlineData("C10_L03_V6", 0, 100)]
    public void Every_tap_brings_the_next_word_but_a_closing_quiz_leaves_a_sentence_after_two_mistakes(string key, int pageAfterTwo, int points)
    {
        var part = Open<BuiltByTaps>(key);
        Assert.True(stage.Until(() => part.curPage == 0 && part.canClick, 20));
        // Gives the index of the right card, which the problems keep as text in _extraQuestion.
        int Number() => int.Parse(part.problems[part.questionNum]._extraQuestion!);
        void Wrong()
        {
            var before = part.questionNum;
            // Picks a card that is surely wrong: card 2, or card 1 when 2 is right.
            stage.Tap(part.cardTransList[Number() == 2 ? 1 : 2]);
            Assert.True(stage.Until(() => part.questionNum > before && part.canClick, 5));
            stage.Run(.1f);
        }
        Wrong();
        // The right word is written even after a wrong tap.
        Assert.Equal(part.problems[0]._answer, part._proanswer!.Text);
        Wrong();
        Assert.Equal(pageAfterTwo, part.curPage);
        // Not entered when two mistakes have already turned the page. Otherwise right cards finish
        // it, and the score is 100 in spite of the mistakes. Run is needed in each lap, or a part
        // that isn't ready would never become so.
        while (part.curPage == 0)
        {
            if (part.canClick) stage.Tap(part.cardTransList[Number()]);
            stage.Run(.2f);
        }
        Assert.Equal(points, part._score);
    }

    [Fact]
    public void L03_V7_answers_its_first_question_and_repeats_the_others()
    {
        var part = Open<C10_L03_V7>("C10_L03_V7");
        Assert.True(stage.Until(() => stage.Subtitle == part.rightText[0], 15), "nobody answers");
        Assert.True(stage.Until(() => part.questionNum == 1 && part.canClick, 10));
        // The first question was answered without a tap; the second must still be waiting for the
        // child after eight seconds.
        stage.Run(8);
        Assert.Equal(1, part.questionNum);
        stage.Tap(part.cardTransList[3]);
        Assert.True(stage.Until(() => stage.Subtitle == part.wrongText[1], 5));
        Assert.True(stage.Until(() => stage.Subtitle == part.problems[1]._questionText, 10));
    }

    [Fact]
    public void L05_V4_says_once_why_a_thing_is_wrong_and_nothing_beside_the_cupboards()
    {
        var part = Open<introDrag7Answerpart>("C10_L05_V4");
        var items = part.Node.AllBelow<Item_C10_L05_V4>().Select(i => i.Node).ToDictionary(n => n.Name);
        Node clothes = part.Node["to put away"]["clothes"], kitchen = part.Node["to put away"]["kitchen"];
        Assert.True(stage.Until(() => part.isCanClick && clothes.Shown, 30));
        stage.Drag(items["sock"].Middle, new(60, 900));
        Assert.Equal("", stage.Subtitle);
        stage.Drag(items["sock"].Middle, kitchen.Middle);
        Assert.Equal(part.wrongText[0], stage.Subtitle);
        Assert.True(items["sock"].Shown);
        // Only a few lie there at once.
        for (var left = items.Count; left > 0; left--)
        {
            Assert.True(stage.Until(() => part.isCanClick, 10));
            var (name, item) = items.Last(i => i.Value.Shown);
            // The right cupboard is the one that holds a twin of the thing, "the sock" for "sock";
            // the twin is shown once the thing itself is gone.
            var place = clothes.Child($"the {name}") is null ? kitchen : clothes;
            stage.Drag(item.Middle, place.Middle);
            Assert.True(place[$"the {name}"].Shown && !item.Shown, $"the {name} isn't put away");
        }
        Assert.True(stage.Until(() => Ends == 1, 10));
    }

    [Theory, InlineData(true), InlineData(false)]
    public void L05_V7_begins_again_after_a_wrong_number_and_ends_once(bool inTime)
    {
        var part = Open<C10_L05_V7>("C10_L05_V7");
        void Type(string digits)
        {
            // Digits are typed only at question 1. A wrong number leads back to 0, so the second
            // Type waits here until the part has come round again.
            Assert.True(stage.Until(() => part.questionNum == 1 && part.canClick, 40));
            foreach (var digit in digits) stage.Tap($"key {digit}");
        }
        Type("319");
        Assert.Equal((0, 0, ""), (part.questionNum, part.pwdId, part.display!.Text));
        Type(C10_L05_V7.Code);
        Assert.Equal(2, part.questionNum);
        stage.Tap("11");
        Assert.Equal(3, part.questionNum);
        stage.Tap("15");
        Assert.False(part.countdown!.Shown);
        Assert.True(stage.Until(() => part.countdown!.Shown, 10));
        // The countdown still runs after 4.5 seconds, so a tap on 12 now is in time; without it
        // the part ends with the wrong description of problem 3.
        stage.Run(4.5f);
        Assert.True(part.countdown!.Shown);
        if (inTime) stage.Tap("12");
        var ending = inTime ? part.problems[4]._questionText : part.problems[3]._wrongDescription;
        Assert.True(stage.Until(() => stage.Subtitle == ending, 20), $"the end is \"{stage.Subtitle}\"");
        // Twenty more seconds would bring out a countdown that goes on after the end and finishes
        // the part twice.
        stage.Run(20);
        Assert.Equal(1, Ends);
    }

    [Fact]
    public void L06_V2_goes_on_from_every_third_page_only_by_the_right_hat()
    {
        var part = Open<C10_L06_V2>("C10_L06_V2");
        foreach (var hat in new[] { "red", "blue", "green" })
        {
            // Two pages can be turned freely, and the third waits for its hat.
            Pages(2);
            var page = part.idx;
            stage.Run(10);
            Assert.False(stage.Player.nextButtonObj!.Shown);
            stage.Tap(hat == "red" ? "the green hat" : "the red hat");
            Assert.Equal(page, part.idx);
            stage.Tap($"the {hat} hat");
            Assert.Equal(page + 1, part.idx);
        }
        Pages(1);
        Assert.Equal(1, Ends);
    }

    [Fact]
    public void L06_V8_wants_cards_in_their_order_and_keeps_what_is_found()
    {
        var part = Open<C10_L06_V8>("C10_L06_V8");
        Assert.True(stage.Until(() => part.canClick, 20));
        // cards and cardTransList run side by side, so an index found in one serves the other.
        Node Card(string name) => part.cardTransList[Array.FindIndex(part.cards, c => c._identifier == name)];
        stage.Tap(Card("wand"));
        Assert.True(stage.Until(() => part.questionNum == 1 && part.canClick, 10));
        stage.Tap(Card("dove"));
        Assert.Equal(1, part.questionNum);
        stage.Run(2);
        stage.Tap(Card("scarf"));
        stage.Tap(Card("egg"));
        stage.Run(2);
        // The scarf keeps its mark through the tap on the egg, and the dove, refused before the
        // scarf, is taken next. The mark is gone once questionNum has reached 3.
        Assert.True(Card("scarf")["right"].Active);
        stage.Tap(Card("dove"));
        Assert.True(stage.Until(() => part.questionNum == 3, 10));
        Assert.False(Card("scarf")["right"].Active);
        Assert.Equal(0, part._score);
    }
}
