/*
 * Plays lessons in which things are first told page by page and then tapped or dragged by the
 * child. The helpers find draggable things and slots by their numbers, drag between their middles,
 * recognise a refused drop by its sign, and turn ticks into a string of ones and zeros. Most tests
 * follow one path: open a lesson, pass its told pages, try a tap or drop that mustn't count, then
 * the right one, and wait for the next question or the end. Positions and question numbers are
 * read from the running lesson, so the order of the steps matters.
 */
using Kestova.Camps;
using Kestova.Engine;
using Kestova.Lessons;

namespace Kestova.Tests;

/// <summary>What the scripts of camp 3, lessons 17 to 24, promise: what is told before it is asked, which drops and taps are right, and what a mistake changes.</summary>
public class C3_L17_L25Tests : ScriptTests
{
    /// <summary>
    /// Searches anew at each call and leaves out hidden things, because the same number can turn up
    /// on several pages. First throws if no such thing is to be seen.
    /// </summary>
    Node Item(int number) => Root.AllBelow<DraggableItem>(hidden: false).First(i => i.itemIdx == number).Node;

    /// <summary>
    /// Finds a slot by its number in the same way, among those that are to be seen.
    /// </summary>
    Node Place(int number) => Root.AllBelow<InventorySlot>(hidden: false).First(s => s.slotIdx == number).Node;

    void Drag(int item, int place) => stage.Drag(Seen(Item(item)).Middle, Place(place).Middle);

    /// <summary>
    /// Both lessons run on DropQuiz with ten drops of 100 points. The second value is how far the
    /// question numbers run ahead of the things: in C3_L22_V8 question 1 belongs to thing 0 and
    /// place 0.
    /// </summary>
    [Theory]
    [InlineData("C3_L22_V8", 1)]
    [InlineData("C3_L24_V8", 0)]
    public void Who_brings_everything_to_its_place_wins(string key, int shown)
    {
        var quiz = Open<DropQuiz>(key);
        for (var question = 0; question < 10; question++)
        {
            Assert.True(stage.Until(() => quiz.isStart && quiz.canClick, 25));
            // What belongs to a question comes with the next frame.
            stage.Frame();
            Drag(quiz.questionNum - shown, quiz.questionNum - shown);
            // The right drop locks the quiz at once, so the wait in the next round can't be met by
            // the question just answered.
            Assert.False(quiz.canClick);
        }
        Assert.True(stage.Until(() => quiz._score == 1000, 5));
    }

    /// <summary>After a moment the wrong sign lies where the thing is at home.</summary>
    bool IsRefused(Node? sign, int item)
    {
        // The check itself lets .15 seconds pass, which callers have to count in. The distance may
        // be up to 1 unit, so the sign needn't match the thing's position exactly.
        stage.Run(.15f);
        return sign!.Active && (sign.WorldPosition - Item(item).WorldPosition).Length() < 1;
    }

    /// <summary>
    /// One digit for each thing in the order given: "0100" means that the second is ticked.
    /// IndexOf('1') then gives the first ticked number, or -1 if there is none.
    /// </summary>
    static string Marked(IEnumerable<Node> things) => string.Concat(things.Select(t => t["right"].Active ? '1' : '0'));

    // Told, then tapped.

    [Fact]
    public void L17_V4_two_things_answer_a_question()
    {
        var quiz = Open<C3_L17_V4>("C3_L17_V4");
        Pages(1);
        Assert.True(stage.Until(() => stage.Player.nextButtonObj!.Shown));
        // Going back to a page that has been heard offers Next right away.
        stage.Player.Previous();
        Assert.Equal((0, true), (quiz.questionNum, stage.Player.nextButtonObj!.Shown));
        Pages(quiz.intersectionNo);
        stage.Frame();
        int[] pair = [.. quiz.problems[quiz.questionNum]._answer.Split(',').Select(int.Parse)];
        // The first of the eight things that isn't in the pair: for the pair 0 and 2 it is 1.
        var wrong = Enumerable.Range(0, 8).Except(pair).First();
        // The same right thing twice is not a pair, and a wrong one neither completes the answer
        // nor takes the first tick away.
        foreach (var item in new[] { pair[0], pair[0], wrong }) stage.Tap(quiz.quizItemsList[item]);
        Assert.Equal((quiz.intersectionNo, pair[0], true), (quiz.questionNum, quiz.lastClickedItemIdx, quiz.canClick));
        Assert.True(quiz.quizItemsList[pair[0]]["right"].Active);
        stage.Tap(quiz.quizItemsList[pair[1]]);
        Assert.False(quiz.canClick);
        Assert.True(stage.Until(() => quiz.questionNum > quiz.intersectionNo, 6));
        // Both ticks are cleared before the next question, or they would look like its answer.
        Assert.DoesNotContain('1', Marked(quiz.quizItemsList));
    }

    [Fact]
    public void L18_V3_ticks_stay_and_go_with_their_page()
    {
        // Each told page adds a tick, and going back takes it away again. The last Previous is
        // pressed on the first page and changes nothing.
        var part = Open<C3_L18_V3>("C3_L18_V3");
        Pages(2);
        Assert.Equal("111000", Marked(part.itemsList));
        stage.Player.Previous();
        Assert.Equal("110000", Marked(part.itemsList));
        stage.Player.Previous();
        stage.Player.Previous();
        Assert.Equal(("100000", 0), (Marked(part.itemsList), part.sectionNo));
    }

    [Fact]
    public void Groups_of_things_are_told_before_they_are_asked()
    {
        var seeds = Open<C3_L18_V4>("C3_L18_V4");
        // Writes the groups side by side, one digit for each thing: "11 00 00" means that both
        // things of the first group are to be seen.
        string Shown() => string.Join(' ', seeds.introPanel!.Children.Select(g => string.Concat(g.Children.Select(i => i.Shown ? '1' : '0'))));
        foreach (var expected in new[] { "10 00 00", "11 00 00", "00 10 00" })
        {
            Assert.True(stage.Until(() => stage.Player.nextButtonObj!.Shown));
            Assert.Equal(expected, Shown());
            stage.Player.Next();
        }
        // The third Next has led to section 3, so two steps back end in section 1. On the way
        // there its group showed "11"; coming back only the section's own thing appears.
        stage.Player.Previous();
        stage.Player.Previous();
        Assert.Equal("01 00 00", Shown());
        // Five pages on from section 1 is 6, the first asked question, and the panels have changed
        // places.
        Pages(5);
        Assert.Equal((true, false, 6), (seeds.quizPanel!.Shown, seeds.introPanel!.Shown, seeds.questionNum));
        var right = int.Parse(seeds.problems[6]._answer);
        // Any thing but the right one will do, and the remainder keeps it in the list: if 5 is
        // right, 0 is tapped.
        stage.Tap(seeds.itemsList[(right + 1) % 6]);
        Assert.Equal((true, 6), (seeds.canClick, seeds.questionNum));
        stage.Tap(seeds.itemsList[right]);
        Assert.True(stage.Until(() => seeds.questionNum == 7, 6));

        // A second lesson with the same plan: after five pages its second group is open with the
        // second thing ticked, and the first group is hidden.
        var map = Open<C3_L23_V2>("C3_L23_V2");
        Pages(5);
        Assert.Equal(("0100", false), (Marked(map.introPanel![1].Children), map.introPanel[0].Shown));
    }

    [Fact]
    public void L19_V2_nothing_is_marked_on_the_way_to_the_questions()
    {
        var part = Open<C3_L19_V2>("C3_L19_V2");
        // The opening doesn't go on by itself: after 2 seconds the introduction is still there.
        stage.Run(2);
        Assert.Equal((true, false), (part.introPanel!.Shown, part.mainPanel!.Shown));
        Pages(1);
        Assert.Equal(("10000", true), (Marked(part.itemsList), part.mainPanel.Shown));
        // After all five things have been told comes a page without ticks. A tap on it mustn't
        // count, although thing 2 is the answer to the first question.
        Pages(5);
        Assert.Equal("00000", Marked(part.itemsList));
        stage.Tap(part.itemsList[2]);
        Pages(1);
        Assert.Equal((true, 0), (part.isQuizState, part.quizNo));
        // The wrong thing leaves the question open to the next tap. The right one tapped twice
        // counts once, so quizNo is 1 and not 2.
        stage.Tap(part.itemsList[0]);
        Assert.True(part.canClick);
        stage.Tap(part.itemsList[2]);
        stage.Tap(part.itemsList[2]);
        Assert.True(stage.Until(() => part.canClick, 6));
        Assert.Equal((1, false), (part.quizNo, stage.Player.nextButtonObj!.Shown));
    }

    [Fact]
    public void L19_V5_frames_each_question_and_again_after_a_mistake()
    {
        var quiz = Open<C3_L19_V5>("C3_L19_V5");
        Assert.True(stage.Until(() => stage.Subtitle == quiz.firstText));
        // The opening line is still being said, so even the right card doesn't count yet.
        stage.Tap("tent");
        Assert.Equal(0, quiz.questionNum);
        Assert.True(stage.Until(() => stage.Subtitle == quiz.lastText));
        Assert.True(stage.Until(() => quiz.canClick));
        stage.Tap("moon");
        // After a mistake come the reply, the opening line and the question, in this order. The
        // line is also handed over as the message, so a failure names the one that didn't come.
        foreach (var line in new[] { quiz.problems[0]._wrongDescription, quiz.firstText, quiz.problems[0]._questionText }) Assert.True(stage.Until(() => stage.Subtitle == line, 8), line);
        // The right card needn't wait.
        stage.Tap("tent");
        Assert.Equal(quiz.problems[0]._extraQuestion, stage.Subtitle);
        // Somebody waves from the tent. Each question has both lines around it.
        Assert.True(stage["tent"]["found"].Shown);
        Assert.True(stage.Until(() => quiz.questionNum == 1, 8));
        Assert.Equal(quiz.firstText, stage.Subtitle);
    }

    [Fact]
    public void L19_V8_each_question_has_a_page_of_its_own()
    {
        // The class C3_L03_V8 plays this script. The question number is read and not assumed, so
        // the test holds for whichever question comes first.
        var quiz = Open<C3_L03_V8>("C3_L19_V8");
        Assert.True(stage.Until(() => quiz.isStart && quiz.canClick, 10));
        stage.Run(.1f);
        var asked = quiz.questionNum;
        var thing = stage[quiz.problems[asked]._answer];
        stage.Tap(thing);
        Assert.True(thing["right"].Shown);
        Assert.True(stage.Until(() => quiz.questionNum != asked && quiz.canClick, 10));
        stage.Run(.1f);
        // The answered thing has gone with its page, and the next answer is to be seen on the new
        // one.
        Assert.Equal((100, false), (quiz._score, thing.Shown));
        Assert.True(stage[quiz.problems[quiz.questionNum]._answer].Shown);
    }

    [Fact]
    public void L20_V2_asks_with_the_lines_that_were_told()
    {
        var part = Open<C3_L20_V2>("C3_L20_V2");
        // One digit for each highlight, as in Marked, but read from the highlights themselves.
        string Lit() => string.Concat(part.itemsHighlight.Select(h => h.Active ? '1' : '0'));
        stage.Run(2);
        Assert.Equal("000000", Lit());
        Pages(1);
        Assert.Equal("100000", Lit());
        Pages(6);
        foreach (var (i, item) in part.quizAnswersList.Index())
        {
            Assert.True(stage.Until(() => part.canClick && part.quizNo == i, 5));
            Assert.Equal(part.contentList[item], stage.Subtitle);
            if (i == 0)
            {
                stage.Tap("ship");
                // The ship is wrong for the first question. It lights up for a moment and goes out
                // within .6 seconds, and the child may go on tapping meanwhile.
                Assert.Equal(("100000", true), (Lit(), part.canClick));
                stage.Run(.6f);
                Assert.Equal("000000", Lit());
            }
            stage.Tap(part.itemsHighlight[item - 1].Parent!);
        }
        Assert.True(stage.Until(() => Ends == 1, 5));
    }

    [Fact]
    public void L20_V7_five_mistakes_sink_the_ship_whatever_is_asked()
    {
        var quiz = Open<C3_L20_V7>("C3_L20_V7");
        // The ship has a picture for each number of hits, and the position of the active one is
        // that number: 0 is the whole ship.
        int Hits() => quiz.shipObject!.Children.ToList().FindIndex(c => c.Active);
        Assert.True(stage.Until(() => quiz.canClick));
        for (var miss = 1; miss <= 5; miss++)
        {
            var right = int.Parse(quiz.problems[quiz.questionNum]._answer);
            if (miss == 3)
            {
                // Between the second and third mistake comes a right answer, tapped twice. It
                // leads one question on and leaves the two hits as they are, so mistakes add up
                // over the questions.
                stage.Tap(quiz.itemsList[right]);
                stage.Tap(quiz.itemsList[right]);
                Assert.Equal((1, 2), (quiz.questionNum, Hits()));
                right = int.Parse(quiz.problems[1]._answer);
                // Other things drift by.
                stage.Run(.1f);
            }
            // Picks a wrong target that is in sight and whose "normal" picture is on. The choice
            // is made anew for each shot, because what is in sight changes.
            stage.Tap(Seen(quiz.itemsList.First(i => i.Shown && i["normal"].Active && i != quiz.itemsList[right])));
            Assert.Equal(miss, Hits());
            stage.Run(.6f);
        }
        Assert.True(stage.Until(() => quiz.tryAgainPanel!.Shown, 1));
        Assert.False(quiz.canClick);
        stage.Run(.5f);
        stage.Tap("again");
        // A new game starts from the first question with a whole ship, no ticks and taps allowed.
        Assert.Equal((0, 0, true, false), (quiz.questionNum, Hits(), quiz.canClick, quiz.tryAgainPanel!.Shown));
        Assert.DoesNotContain('1', Marked(quiz.itemsList));
    }

    [Fact]
    public void L21_V1_one_thing_of_a_page_is_marked_also_on_the_way_back()
    {
        var part = Open<C3_L21_V1>("C3_L21_V1");
        (int, string) Seen() => (Array.FindIndex(part.panelList, p => p.Active), Marked([.. part.panelList.First(p => p.Active).Children.Take(2)]));
        Assert.True(stage.Until(() => stage.Player.nextButtonObj!.Shown));
        // Each page holds two things, told one after the other. Coming back from page 1 must mark
        // the second thing of page 0 and not its first; a further Previous on the very first thing
        // stays there.
        foreach (var (press, page, marked) in new (Action, int, string)[]
                 { (() => { }, 0, "10"), (stage.Player.Next, 0, "01"), (stage.Player.Next, 1, "10"), (stage.Player.Previous, 0, "01"), (stage.Player.Previous, 0, "10"), (stage.Player.Previous, 0, "10") })
        {
            press();
            Assert.Equal((page, marked), Seen());
        }
        // Coming back starts the phrase with its first piece, and the second follows by itself.
        Assert.Equal(part.phrases[0].content[0], stage.Subtitle);
        Assert.True(stage.Until(() => stage.Subtitle == part.phrases[0].content[1], 4));
    }

    [Fact]
    public void L21_V3_the_journey_fits_the_question_also_on_the_way_back()
    {
        var quiz = Open<C3_L21_V3>("C3_L21_V3");
        int Seen() => Array.FindIndex(quiz.panelList, p => p.Active);
        // In the told part the open panel and the ticked card have the same number, on the way
        // there and on the way back.
        Pages(3);
        Assert.Equal((3, 3), (Seen(), Marked(quiz.cardTransList).IndexOf('1')));
        Assert.True(stage.Until(() => stage.Player.nextButtonObj!.Shown));
        stage.Player.Previous();
        Assert.Equal((2, 2), (Seen(), Marked(quiz.cardTransList).IndexOf('1')));
        // A tap in the told part doesn't turn the page.
        stage.Tap(quiz.panelList[2]);
        Assert.Equal(2, quiz.questionNum);
        Pages(3);
        // Section 5 is the first that asks: its journey is to be seen, but no card may give the
        // answer away.
        Assert.Equal((5, -1), (Seen(), Marked(quiz.cardTransList).IndexOf('1')));
        // What it is, that it is wrong, and the question again.
        stage.Tap("👨🏻‍⚕️");
        stage.Tap("👮🏻");
        foreach (var line in new[] { quiz.cards[1]._description, quiz.problems[5]._wrongDescription, quiz.problems[5]._questionText }) Assert.True(stage.Until(() => stage.Subtitle == line, 6), line);
        stage.Tap("👨🏻‍⚕️");
        // The right card comes straight after a wrong one and must silence the lines that its
        // reply still has to say.
        stage.Tap("pilot");
        Assert.Equal(quiz.problems[5]._extraQuestion, stage.Subtitle);
        Assert.True(stage.Until(() => quiz.questionNum == 6, 8));
        stage.Run(.2f);
        // A leftover line of the mistake would have replaced the new question by now.
        Assert.Equal(quiz.problems[6]._questionText, stage.Subtitle);
    }

    [Fact]
    public void L22_V2_whatever_is_touched_is_heard_again()
    {
        var part = Open<C3_L22_V2>("C3_L22_V2");
        Pages(9);
        // While the ten things are told, a tap on another of them moves no tick.
        stage.Tap(part.itemsList[3]);
        Assert.Equal("0000000001", Marked(part.itemsList));
        Pages(1);
        stage.Run(.6f);
        Assert.Equal(("0000000000", true), (Marked(part.itemsList), stage.Player.nextButtonObj!.Shown));
        // Now the child chooses freely and in any order: thing n is answered with line n. Nothing
        // has to be found, so Next is there from the start and ends the lesson.
        foreach (var item in new[] { 7, 2 })
        {
            stage.Tap(part.itemsList[item]);
            Assert.Equal(part.contentList[item], stage.Subtitle);
            Assert.Equal(item, Marked(part.itemsList).IndexOf('1'));
        }
        stage.Player.Next();
        Assert.Equal(1, Ends);
    }

    [Fact]
    public void L22_V4_first_a_mother_asks_her_boy_and_then_the_child()
    {
        var part = Open<C3_L22_V4>("C3_L22_V4");
        Assert.True(stage.Until(() => stage.Player.nextButtonObj!.Shown));
        // On the first page there is nothing to go back to.
        Assert.False(stage.Player.prevButtonObj!.Shown);
        stage.Player.Next();
        Assert.True(stage.Until(() => part.itemsTableList[0].Active, 5));
        Assert.False(part.itemsList[0].Active);
        // One page has been turned already, hence one less. At the turn sectionNo begins at 0
        // again and all ten things are back in their places.
        Pages(part.intersectionNo - 1);
        Assert.Equal((true, 0, 10), (part.isQuizPart, part.sectionNo, part.itemsList.Count(i => i.Active)));
        for (var item = 0; item < 10; item++)
        {
            stage.Tap(part.itemsList[item]);
            Assert.True(part.itemsList[item].Active);
            Assert.True(stage.Until(() => part.canClickItem, 12));
            // Each thing takes three sections, and its second tap is awaited in the middle one:
            // for thing 2 that is section 7.
            Assert.Equal(item * 3 + 1, part.sectionNo);
            // The last thing comes out of turn and mustn't lock the taps. In its own round this is
            // left out, since there it would be the right tap.
            if (item < 9) stage.Tap(part.itemsList[9]);
            Assert.True(part.canClickItem || item == 9);
            stage.Tap(part.itemsList[item]);
            // The second tap sends the thing to the table, where it arrives later but within 2.2
            // seconds.
            Assert.False(part.itemsTableList[item].Active);
            Assert.True(stage.Until(() => part.itemsTableList[item].Active, 2.2f));
        }
        Assert.True(stage.Until(() => Ends == 1, 8));
    }

    [Fact]
    public void L23_V7_places_come_in_their_order()
    {
        var quiz = Open<C3_L23_V7>("C3_L23_V7");
        for (var place = 0; place < quiz.itemsList.Length; place++)
        {
            Assert.True(stage.Until(() => quiz.canClick && quiz.questionNum == place, 8));
            // The next place is tapped too early and must not count. From place 5 on this is left
            // out, so nothing past number 5 is asked for.
            if (place < 5) stage.Tap(quiz.itemsList[place + 1]);
            Assert.Equal(place, quiz.questionNum);
            stage.Tap(quiz.itemsList[place]);
            Assert.True(quiz.itemsList[place]["right"].Active);
        }
        Assert.True(stage.Until(() => Ends == 1, 8));
    }

    [Fact]
    public void L24_V5_words_grow_letter_by_letter()
    {
        var quiz = Open<C3_L24_V5>("C3_L24_V5");
        Assert.True(stage.Until(() => quiz.letterTransList.Any(l => l["right"].Active)));
        Assert.Equal(("c", true), (quiz.letterList[Marked(quiz.letterTransList).IndexOf('1')]._identifier, quiz.introItems[0][1].Active));
        Pages(2);
        // The picture in the quiz is a row of frames, and each right letter moves it on by one.
        int Frame() => quiz.quizPanel!.Children.ToList().FindIndex(f => f.Active);
        void Tap(char letter) => stage.Tap(quiz.letterTransList[Array.FindIndex(quiz.letterList, l => l._identifier == $"{letter}")]);
        foreach (var (word, w) in new[] { "fox", "van", "sun", "pig" }.Select((word, w) => (word, w)))
        {
            Assert.True(stage.Until(() => quiz.canClick && quiz.questionNum == 2 + w, 4));
            stage.Frame();
            Tap(word[2]);
            // The third letter is in the word but not yet due. Neither the frame nor the place in
            // the word may change: for "van" they stay at 3 and 0.
            Assert.Equal((w * 3, 0), (Frame(), quiz.currentAnswerIdx));
            foreach (var letter in word) Tap(letter);
            // Three letters lead three frames on: "van" begins at frame 3 and ends at 6, where
            // "sun" begins. A tap after the last letter is ignored.
            Assert.Equal(w * 3 + 3, Frame());
            Tap(word[0]);
            Assert.Equal(3, quiz.currentAnswerIdx);
        }
        Assert.True(stage.Until(() => Ends == 1, 3));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void L24_V7_each_button_has_its_reply(bool repeats)
    {
        var quiz = Open<C3_L24_V7>("C3_L24_V7");
        // Set right after opening, before the first question is asked, so both ways of going on
        // after a mistake are played with the same script.
        quiz.needRepeatQuestion = repeats;
        Pages(3);
        for (var question = 3; question < 12; question++)
        {
            Assert.True(stage.Until(() => quiz.canClick && quiz.questionNum == question, 12));
            Assert.Equal(question == 10, quiz.soundAni_0!.Shown);
            // The first three pages are told, so the list of right buttons begins with question 3:
            // question 4 is its entry 1.
            var right = quiz.rightAnswersList[question - 3];
            if (question == 4)
            {
                stage.Tap(quiz.btnTransList[1 - right]);
                // The reply belongs to the button and not to right or wrong: button 0 says
                // _extraQuestion and button 1 _wrongDescription. If 0 is right, the mistake is
                // made with 1.
                Assert.Equal(right == 0 ? quiz.problems[4]._wrongDescription : quiz.problems[4]._extraQuestion, stage.Subtitle);
                // The right button during the reply is ignored. With repetition question 4 is
                // asked again and answered below; without it the quiz is already at 5, so the
                // round ends here.
                stage.Tap(quiz.btnTransList[right]);
                Assert.True(stage.Until(() => quiz.canClick, 12));
                Assert.Equal(repeats ? 4 : 5, quiz.questionNum);
                if (!repeats) continue;
            }
            stage.Tap(quiz.btnTransList[right]);
        }
        Assert.True(stage.Until(() => Ends == 1, 12));
    }

    // Told, then dragged.

    [Theory]
    [InlineData("C3_L20_V3", 4, 1)]
    [InlineData("C3_L21_V2", 5, 0)]
    [InlineData("C3_L24_V6", 5, 0)]
    public void Things_are_dragged_in_their_order(string key, int pages, int first)
    {
        // The three lessons share ToldDrags. The second value counts the told pages; the third is
        // the first thing that is left to the child, 1 where thing 0 is brought for it.
        var part = Open<ToldDrags>(key);
        // An opening goes on by itself, and a hand may bring the first thing.
        if (key == "C3_L24_V6") Assert.True(stage.Until(() => part.sectionNo == 1));
        Pages(first > 0 ? pages - 1 : pages);
        Assert.Equal((true, part.intersectionNo), (part.quizPanel!.Shown, part.sectionNo));
        if (first > 0)
        {
            stage.Run(1);
            // While the hand is bringing thing 0, a drag by the child must not count, even to the
            // right place. The section moves on only when the hand is done.
            Drag(first, first);
            Assert.Equal(part.intersectionNo, part.sectionNo);
            Assert.True(stage.Until(() => part.sectionNo > part.intersectionNo, 8));
        }
        for (var thing = first; thing < 5; thing++)
        {
            Assert.False(stage.Player.nextButtonObj!.Shown);
            if (thing < 4)
            {
                // Two mistakes are tried: the next thing before its turn, though to its own place,
                // and the right thing to the place of the next. Thing 4 has no successor, so it is
                // spared both.
                Drag(thing + 1, thing + 1);
                Assert.True(IsRefused(part.wrongSign, thing + 1));
                Drag(thing, thing + 1);
                Assert.True(IsRefused(part.wrongSign, thing));
            }
            // Neither mistake has moved the section: with thing 2 it is still two past the start
            // of the quiz.
            Assert.Equal((thing, 0), (part.sectionNo - part.intersectionNo, Ends));
            Drag(thing, thing);
        }
        Assert.Equal(1, Ends);
    }

    [Fact]
    public void L17_V3_parts_go_home_and_show_on_the_bike()
    {
        var quiz = Open<C3_L17_V3>("C3_L17_V3");
        Assert.True(stage.Until(() => quiz.canClick));
        // An answer is a pair of thing and place, such as "3,1".
        foreach (var (question, answer) in quiz.problems.Select(p => p._answer.Split(',')).Index())
        {
            var (item, place) = (int.Parse(answer[0]), int.Parse(answer[1]));
            // The neighbouring place is wrong, and the remainder leads from place 4 back to 0. The
            // part mustn't show on the bike after that.
            Drag(item, (place + 1) % 5);
            Assert.True(IsRefused(quiz.wrongSign, item));
            Assert.False(quiz.itemsList[question].Active);
            // The refusal needs time to end before the thing can be dragged again.
            stage.Run(.6f);
            Drag(item, place);
            Assert.True(quiz.itemsList[question].Active);
            // The last part leads to the end and to no further question, so the checks below don't
            // apply to it.
            if (question == 4) break;
            Assert.Equal(question + 1, quiz.questionNum);
            Assert.False(IsRefused(quiz.wrongSign, item));
            stage.Run(.5f);
        }
        Assert.True(stage.Until(() => Ends == 1, 12));
    }

    [Fact]
    public void L21_V7_planes_fly_off_and_wings_are_alike()
    {
        var quiz = Open<C3_L21_V7>("C3_L21_V7");
        // The permission to drag is kept in DragDropPart and not in the quiz.
        var rules = Root.Get<DragDropPart>()!;
        Assert.True(stage.Until(() => rules.canDrag));
        // Places are filled in rising order. The last two pairs are crossed, thing 8 to place 7
        // and thing 7 to place 8, because either wing fits either side.
        foreach (var (item, place) in new[] { (0, 0), (1, 1), (2, 2), (3, 3), (4, 4), (5, 5), (6, 6), (8, 7), (7, 8) })
        {
            Assert.True(stage.Until(() => rules.canDrag, 3));
            if (item == 0)
            {
                Drag(1, 1);
                Assert.True(IsRefused(quiz.wrongSign, 1));
            }
            Drag(item, place);
            Assert.True(quiz.slotItems[place]["right"].Active);
            // After places 2 and 5 dragging is locked for a while, which the wait at the top of
            // the loop sits out. After the other places the next thing may be taken at once.
            Assert.Equal(place is not (2 or 5), rules.canDrag);
        }
        Assert.Equal(1, Ends);
    }

    [Fact]
    public void L22_V3_a_hand_shows_six_meals_and_the_child_serves_seven()
    {
        var quiz = Open<C3_L22_V3>("C3_L22_V3");
        string Served() => Marked(quiz.slotItems);
        // The child drags too early, and the hand still serves its six meals one by one.
        Drag(0, 0);
        foreach (var served in new[] { "1000000", "1100000", "1110000", "1111000", "1111100", "1111110" })
        {
            Assert.True(stage.Until(() => stage.Player.nextButtonObj!.Shown));
            Assert.Equal(served, Served());
            stage.Player.Next();
        }
        // The shown meals are cleared away before the child begins with an empty table.
        Assert.Equal("0000000", Served());
        stage.Frame();
        // There are two dishes, 0 and 1, for seven places, each served once. Six questions were
        // shown, so the child's first has the number 6.
        foreach (var (i, (item, place)) in new[] { (1, 3), (0, 2), (1, 4), (0, 0), (1, 6), (0, 1), (1, 5) }.Index())
        {
            Assert.Equal(6 + i, quiz.questionNum);
            // The other dish at the right place is refused: 1 - item turns 0 into 1 and 1 into 0.
            Drag(1 - item, place);
            Assert.True(IsRefused(quiz.wrongSign, 1 - item));
            stage.Run(.6f);
            Drag(item, place);
            Assert.True(quiz.slotItems[place]["right"].Active);
            stage.Run(.6f);
        }
        Assert.Equal(1, Ends);
    }

    [Fact]
    public void L24_V3_ten_meals_for_four_friends()
    {
        var part = Open<C3_L24_V3>("C3_L24_V3");
        stage.Run(1.6f);
        // Each row names a dish and the friend who gets it. The ten meals come in two rounds of
        // five, with the table cleared in between.
        foreach (var (i, (item, friend)) in new[] { (4, 1), (1, 0), (2, 3), (3, 2), (0, 3), (2, 2), (0, 1), (3, 0), (1, 1), (4, 3) }.Index())
        {
            Assert.True(stage.Until(() => part.sectionNo == i, 2));
            Assert.Equal(part.contentList[i], stage.Subtitle);
            // Somebody else comes to the table.
            stage.Frame();
            Drag(item, (friend + 1) % 4);
            // The mistake is shown at the friend who was wrongly served. The neighbour is found
            // with a remainder, so friend 3 is followed by 0.
            Assert.True(part.slotItems[(friend + 1) % 4]["wrong"].Active);
            stage.Run(1);
            Drag(item, friend);
            var meals = part.slotItems.SelectMany(s => s.Children.Take(2)).Concat(part.lickItems).Count(m => m.Active);
            // The served plates are counted over all friends together with lickItems. They grow
            // from 1 to 5, then start again: with i = 5 there is 1, with i = 9 there are 5.
            Assert.Equal(i < 5 ? i + 1 : i - 4, meals);
            // While the plates are cleared nothing more is served.
            if (i == 4) Drag(item, friend);
        }
        Assert.Equal(1, Ends);
    }
}
