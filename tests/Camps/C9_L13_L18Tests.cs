/*
 * Plays lesson parts by taps, drags, written words and direct calls to their handlers, and checks
 * that progress and points come only at the right moment. A test opens a part, uses Wait until a
 * flag such as canClick or a counter such as questionNum says it is ready, acts, and compares the
 * part's fields with the nodes under Root. Many acts are made too early or twice on purpose, to
 * show that the part ignores them. The waits are therefore part of what is tested, and moving one
 * changes its meaning.
 */
using Kestova.Camps;
using Kestova.Engine;
using Kestova.Lessons;

namespace Kestova.Tests;

/// <summary>The scripts of lessons 13 to 18 of camp 9.</summary>
public class C9_L13_L18Tests : ScriptTests
{
    /// <summary>
    /// Asks the player anew at each use, so a condition built on it sees the button come and go
    /// while the stage runs.
    /// </summary>
    bool NextShows => stage.Player.nextButtonObj!.Shown;

    /// <summary>
    /// Gives the part up to 30 to fulfil the condition. The text names what failed to happen, and
    /// the subtitle is read after the wait, so it shows where the script stood still.
    /// </summary>
    void Wait(Func<bool> until, string what) => Assert.True(stage.Until(until, 30), $"{what} at \"{stage.Subtitle}\"");

    /// <summary>
    /// Drags a thing by its name to the middle of a place, then lets a little time pass so that the
    /// drop has been dealt with before the caller checks it. The name has to be in dragItemList.
    /// </summary>
    void Drop(CardDragPart part, string thing, Node place)
    {
        stage.Drag(Array.Find(part.dragItemList, d => d.Name == thing)!.Middle, place.Middle);
        stage.Run(.2f);
    }

    [Fact]
    public void L13_V2_shows_each_detail_and_then_lets_things_be_found()
    {
        var part = Open<C9_L13_V2>("C9_L13_V2");
        for (var section = 0; section < part.contentList.Length; section++)
        {
            Wait(() => NextShows, $"section {section} has no button");
            // While the details are told exactly one of them is lit, and with the last section
            // none. Only as many children of Root[0] are counted as there are sections; others may
            // be active without harm.
            Assert.Equal(section == part.contentList.Length - 1 ? 0 : 1, Root[0].Children.Take(part.contentList.Length).Count(d => d.Active));
            part.ClickItem("clock");
            Assert.False(Root[0]["clock"].Active, "nothing is to be found yet");
            stage.Player.Next();
        }
        // The clock is the first thing asked for, so the globe is a mistake. It still lights up,
        // and the wrong description is heard before the question is asked again.
        part.ClickItem("globe");
        Assert.Equal((true, part.problems[0]._wrongDescription), (Root[0]["globe"].Active, stage.Subtitle));
        Wait(() => part._canClick, "it isn't asked again");
        Assert.Equal(part.problems[0]._questionText, stage.Subtitle);
        part.ClickItem("clock");
        Assert.Equal("That's right!", stage.Subtitle);
        Wait(() => stage.Subtitle == part.problems[1]._questionText, "no second question");
    }

    [Theory]
    [InlineData("C9_L13_V4", "clock shelf rails box carpet")]
    [InlineData("C9_L15_V5", "whole grass valley lake sky path")]
    public void Places_light_up_in_their_order_before_anything_is_dragged(string key, string places)
    {
        var part = Open<MarkedPlaces>(key);
        foreach (var place in places.Split(' '))
        {
            Wait(() => NextShows, $"\"{place}\" has no button");
            // Exactly one mark may be lit in the panel and the main picture together; children
            // without a mark count as unlit.
            Assert.Equal(place, Assert.Single(Root["Panel"].Children.Concat(Root["Main"].Children), p => p.Child("mark")?.Active == true).Name);
            stage.Player.Next();
        }
        Wait(() => part.canClick && stage.Subtitle == part.problems[0]._questionText, "nothing is asked");
        // The asked thing and its place are read before the drops, because the next question will
        // replace them.
        var (thing, home) = (part.dragname, part.slotItemList.First(s => s.Name == part.dropname));
        // Any other place must leave the question open and the thing free to be dragged again.
        Drop(part, thing, part.slotItemList.First(s => s != home));
        Assert.Equal(0, part.questionNum);
        Drop(part, thing, home);
        Assert.True(home[thing].Shown);
        Wait(() => part.questionNum == 1, "it doesn't count");
    }

    /// <summary>
    /// A sentence has three words, each chosen from a grid of its own. A mistake in one of the
    /// first two grids gives the word away and goes on; in the last grid it gives nothing, and a
    /// second mistake there loses the sentence.
    /// </summary>
    [Fact]
    public void L13_V9_gives_two_words_after_mistakes_but_never_the_last()
    {
        var part = Open<C9_L13_V9>("C9_L13_V9");
        void Pick(string word)
        {
            Wait(() => part.canClick && part.gridList.Any(g => g.Active), "there are no words");
            // Only the active grid is searched, since the same word may lie in a hidden one.
            stage.Tap(part.gridList.First(g => g.Active).Children.First(c => c.Active && c.Name == word));
            stage.Run(.9f);
        }
        var (first, second) = (part.problems[0]._answer.Split(','), part.problems[1]._answer.Split(','));
        // The first word of the second answer is wrong here, so the part says the right one itself
        // and moves to grid 1. The sentence still earns its 125 points.
        Pick(second[0]);
        Assert.Equal((1, first[0]), (part.gridIndex, stage.Subtitle));
        Pick(first[1]);
        Pick(first[2]);
        Wait(() => part.questionNum == 1, "the answer doesn't count");
        Assert.Equal(125, part._score);

        Pick(second[0]);
        Pick(second[1]);
        var wrong = part.gridList.First(g => g.Active).Children.First(c => c.Active && c.Name != second[2]).Name;
        Pick(wrong);
        // The first mistake in the last grid changes neither the question nor the grid. The second
        // one moves on to question 2, and the score stays at 125.
        Assert.Equal((1, 2), (part.questionNum, part.gridIndex));
        Pick(wrong);
        stage.Run(.5f);
        Assert.Equal((2, 0, 125), (part.questionNum, part.gridIndex, part._score));
    }

    [Fact]
    public void Answers_are_built_from_one_word_of_each_row()
    {
        Answer<C9_L14_V6_Data>("C9_L14_V6", afterNext: false);
        Answer<C9_L15_V4_Data>("C9_L15_V4", afterNext: true);
    }

    /// <summary>
    /// Builds the first answer of a part word by word, trying a wrong word in each row before the
    /// right one. With afterNext the words must stay away until the Next button has been pressed.
    /// </summary>
    void Answer<T>(string key, bool afterNext) where T : AskedWordRows
    {
        var part = Open<AnswerInSteps<T>>(key);
        var page = part.data[0];
        // Collected anew at each call, because every row replaces the words on offer. Only
        // children with a C_Btn_Sel count as words.
        Node[] Offered() => [.. Root["sentence"].Children.Where(c => c.Get<C_Btn_Sel>() is not null)];
        if (afterNext)
        {
            Wait(() => NextShows, "no button");
            Assert.Empty(Offered());
            stage.Player.Next();
        }
        // Each entry of answer is a position in the row of the same rank: the first in text, the
        // second in text1, the third in text2.
        foreach (var word in new[] { page.text[page.answer[0]], page.text1[page.answer[1]], page.text2[page.answer[2]] })
        {
            Wait(() => Offered().Any(o => o.Name == word), $"\"{word}\" isn't offered");
            var before = stage.Subtitle;
            stage.Tap(Offered().First(o => o.Name != word));
            Assert.Equal(before, stage.Subtitle);
            stage.Tap(Offered().First(o => o.Name == word));
        }
        Assert.Equal(Wording.WordsOf(page.audio!), stage.Subtitle);
        Wait(() => NextShows, "it doesn't go on");
        // These parts give no points, even for a complete answer.
        Assert.Equal(0, part.score);
    }

    [Fact]
    public void L14_V8_weighs_only_when_nobody_speaks()
    {
        var part = Open<C9_L14_V8>("C9_L14_V8");
        Wait(() => NextShows, "no button");
        stage.Player.Next();
        var pan = part.slotItemList[0];
        // Half a moment after Next the explanation is still running, so this first drop must be
        // refused.
        stage.Run(.5f);
        Drop(part, "apples", pan);
        Assert.False(pan["apples"].Active, "he is still speaking");
        Wait(() => part.canClick, "nothing can be weighed");
        Drop(part, "bread", pan);
        Drop(part, "apples", pan);
        Assert.Equal("1 kg", pan.Parent!["value"].Get<Label>()!.Text);
        Wait(() => part.questionNum == 2 && part.canClick, "it doesn't go on");
        // For the next question the scales are cleared: the reading is back at 0, the apples have
        // left the pan, and the first thing can be dragged again.
        Assert.Equal(("0", false, true), (pan.Parent["value"].Get<Label>()!.Text, pan["apples"].Active, part.dragItemList[0].Active));
    }

    [Fact]
    public void L14_V9_wants_the_weight_before_the_price()
    {
        var part = Open<C9_L14_V9>("C9_L14_V9");
        Wait(() => part.canClick && part.questionNum == 0, "it doesn't begin");
        // Nothing has been weighed yet, so even the price that is right later counts for nothing.
        part.OnPriceButtonClick("$4.00");
        Assert.Equal((0, 0), (part.questionNum, part._score));
        Drop(part, "apples", part.slotItemList[0]);
        Wait(() => part.isPriceState, "no weight");
        part.OnPriceButtonClick("$4.00");
        // The second click on the same price must not count again; the score of 125 below would
        // show it.
        part.OnPriceButtonClick("$4.00");
        Wait(() => part.questionNum == 1, "the price doesn't count");
        Assert.Equal(125, part._score);
        // The scales cross over to the other side.
        stage.Run(.1f);
        Drop(part, "cheese", part.slotItemList[0]);
        Wait(() => part.isPriceState, "no weight");
        part.OnPriceButtonClick("$6.00");
        // This price takes the part on to question 2 but adds nothing, so a wrong price isn't
        // asked for again.
        Assert.Equal((2, 125), (part.questionNum, part._score));
    }

    [Fact]
    public void L16_V1_opens_again_before_its_first_thing()
    {
        var part = Open<C9_L16_V1>("C9_L16_V1");
        Wait(() => NextShows, "no button");
        // Section -1 is the introduction, which has to reach its last line before the button
        // appears.
        Assert.Equal((-1, part.introList[^1]), (part.sectionNo, stage.Subtitle));
        stage.Player.Next();
        Assert.True(Root["Main"]["things"][0]["right"].Active);
        Wait(() => NextShows, "no button");
        stage.Player.Previous();
        // Going back from section 0 returns to the first line of the introduction and puts out the
        // mark of the first thing.
        Assert.Equal((-1, part.introList[0], false), (part.sectionNo, stage.Subtitle, Root["Main"]["things"][0]["right"].Active));
    }

    [Fact]
    public void L16_V2_lets_each_thing_speak_once_and_ends_with_the_last()
    {
        var part = Open<C9_L16_V2>("C9_L16_V2");
        // The part has only just opened, so this click must not be counted.
        part.OnClickItem(0);
        Assert.Equal(0, part.clickedCount);
        for (var i = 0; i < part.contentList.Length; i++)
        {
            Wait(() => part.canClick, "nothing can be touched");
            stage.Tap(Root["Main"][i]["button"]);
            // Another thing is clicked while the tapped one speaks and must be ignored. The
            // remainder makes the last thing try the first one.
            part.OnClickItem((i + 1) % part.contentList.Length);
            Assert.Equal((i + 1, part.contentList[i]), (part.clickedCount, stage.Subtitle));
            Wait(() => !Root["Main"][i]["button"].Active, "it can be touched again");
        }
        stage.Run(1.2f);
        Assert.Equal(1, Ends);
    }

    [Fact]
    public void L16_V6_says_higher_or_lower_until_the_price_is_right()
    {
        var part = Open<C9_L16_V6>("C9_L16_V6");
        var prices = Root["Buttons"];
        Wait(() => part.canClick && part.questionNum == 0, "nothing is asked");
        // The prices rise by five cents from $0.05, so the button at position i costs five cents
        // times i + 1: position 20 is $1.05 and position 99 is $5.00.
        Assert.Equal((100, "$0.10", "$1.05", "$5.00"), (prices.Children.Count, prices[1].Name, prices[20].Name, prices[99].Name));
        foreach (var (price, reply) in new[] { ("$1.00", "Higher!"), ("$5.00", "Lower!"), ("$3.00", "You've got it!") })
        {
            Wait(() => part.canClick, "no price can be tapped");
            stage.Tap(prices[price]);
            // The right price follows at once after each tap. Were it taken, the first two replies
            // would already be "You've got it!".
            stage.Tap(prices["$3.00"]);
            Assert.Equal(reply, stage.Subtitle);
        }
        Wait(() => part.questionNum == 1, "no second thing");
        Assert.Equal(1, Root["Main"].Children.ToList().FindIndex(thing => thing.Active));
    }

    [Fact]
    public void L16_V9_takes_both_words_exactly()
    {
        var part = Open<C9_L16_V9>("C9_L16_V9");
        // Hands both words in twice in a row; the second time must neither score nor skip a
        // question.
        void Write(string first, string second)
        {
            Wait(() => part.canClick, "nothing can be handed in");
            (part.input1!.Text, part.input2!.Text) = (first, second);
            part.OnSubmit();
            part.OnSubmit();
        }
        // The capital letter alone makes the answer wrong, so only the next attempt brings the 100
        // points.
        Write("Cheaper", "blue");
        Write("cheaper", "blue");
        Wait(() => part.questionNum == 1, "it doesn't count");
        Assert.Equal((100, "", ""), (part._score, part.input1!.Text, part.input2!.Text));
    }

    [Fact]
    public void L17_V4_explains_itself_again_to_whoever_asks()
    {
        var part = Open<C9_L17_V4>("C9_L17_V4");
        Wait(() => NextShows, "no button");
        stage.Player.Refresh();
        // Asking again starts the explanation over at section 0; only Next leads on to the second
        // line.
        Assert.Equal(0, part.sectionNo);
        Wait(() => NextShows, "no button");
        stage.Player.Next();
        Assert.Equal(part.tutor[1], stage.Subtitle);
        Wait(() => part.questionNum == 0, "nothing is missing");
        // The right word, but tapped before the part allows it, so it earns nothing.
        stage.Tap("fewer");
        Assert.Equal(0, part._score);
        Wait(() => part.canClick, "no word can be tapped");
        stage.Tap("more");
        Assert.Equal(0, part._score);
        Wait(() => part.canClick, "the child can't try again");
        stage.Tap("fewer");
        // The mistake with "more" costs no points: the second try still brings the full 100, and
        // the word appears in its sentence.
        Assert.Equal((100, true), (part._score, Root["Sentences"][0]["word"].Active));
    }

    [Fact]
    public void L17_V6_tells_on_what_lacks_nothing_and_brings_old_photos()
    {
        var part = Open<C9_L17_V6>("C9_L17_V6");
        foreach (var (i, word) in new[] { "pond", "boat", "window", "", "wet", "hand", "", "fewer", "frog", "" }.Index())
        {
            Wait(() => part.questionNum == i, $"sentence {i} doesn't come");
            // The old photo belongs to sentences 4 and 5 and the one of the son to sentence 8;
            // with any other sentence both must be hidden.
            Assert.Equal((i is 4 or 5, i is 8), (part.past!.Active, part.pastSon!.Active));
            // Nothing is missing from such a sentence, so the story has to go on without a tap,
            // and the next wait checks that it does.
            if (word == "") continue;
            Wait(() => part.canClick, "no word can be tapped");
            var key = part.itemObjs.First(o => o.Name == word);
            stage.Tap(key);
            // A double tap must not answer two sentences. If one were skipped, the wait for its
            // exact number would fail.
            stage.Tap(key);
        }
        Wait(() => Ends == 1, "the story doesn't end");
    }

    [Fact]
    public void L17_V9_stays_with_a_picture_until_it_is_understood()
    {
        var part = Open<C9_L17_V9>("C9_L17_V9");
        for (var question = 0; question < 10; question++)
        {
            Wait(() => part.questionNum == question && part.canClick, $"question {question} doesn't come");
            // The first five questions use the first frame alone; from question 5 on that must no
            // longer be so.
            Assert.Equal(question < 5, part.frame1!.Active && !part.frame2!.Active);
            // Only the first question is answered wrongly, three times. It stays open and keeps
            // its worth, since the ten questions together must still reach 1000.
            for (var mistake = 0; mistake < (question == 0 ? 3 : 0); mistake++)
            {
                stage.Tap(part.buttonObjs.First(b => b.Name != $"{part.stateProblems[question]._answer}"));
                Wait(() => part.canClick, "the child can't try again");
            }
            stage.Tap(part.buttonObjs.First(b => b.Name == $"{part.stateProblems[question]._answer}"));
        }
        Wait(() => part._score == 1000, "something doesn't count");
    }

    [Fact]
    public void L18_V3_tells_a_wrong_line_from_a_wrong_word()
    {
        var part = Open<C9_L18_V3>("C9_L18_V3");
        void Write(int row, string word, string reply)
        {
            Wait(() => part.canClick, "nothing can be written");
            part.buttonCallBack(Root["Rows"][row], word);
            if (reply != "") Assert.Equal(reply, stage.Subtitle);
        }
        Write(1, "raincoat", part.questions[0]._wrongText[0]);
        Write(0, "snow man", part.questions[0]._wrongText[1]);
        foreach (var (i, word) in new[] { "snowman", "raincoat", "cupcake", "goldfish", "handbag", "moonlight" }.Index())
        {
            // The cards must stay hidden until the sixth word is in, which also completes the 600
            // points.
            Assert.False(Root["Cards"].Active);
            Write(i, word, "");
            Wait(() => part.questionNum == i + 1, $"\"{word}\" doesn't count");
        }
        Assert.Equal((600, true), (part._score, Root["Cards"].Active));
    }

    [Fact]
    public void L18_V7_leads_from_its_cards_only_back_to_the_beginning()
    {
        var part = Open<C9_L18_V7>("C9_L18_V7");
        // Four pages lead to the cards, where Next is gone and Previous is the only way out.
        Pages(4);
        Wait(() => stage.Player.prevButtonObj!.Shown, "no way back");
        Assert.False(NextShows);
        // Even while the cards are still being introduced.
        stage.Run(1.5f);
        stage.Player.Previous();
        Pages(4);
        var cards = Root["page"].Parent!.AllBelow<C9_L18_V7_card>().Single();
        Wait(() => cards.canClick && cards.questionNum == 0, "nothing is asked");
        stage.Tap("star");
        Wait(() => cards.questionNum == 1, "it doesn't count");
        // Leaving the cards goes to section 0 and not one page back. Their progress is kept: after
        // the same four pages question 1 is asked again, not question 0.
        stage.Player.Previous();
        Assert.Equal(0, part.sectionNo);
        Pages(4);
        Wait(() => cards.canClick && stage.Subtitle == cards.problems[1]._questionText, "the question isn't asked again");
    }
}
