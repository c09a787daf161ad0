/*
 * Checks how parts of camp 11 move from section to section, how they go back, and how their games
 * count right and wrong moves. Tales are driven by turning pages, games by taps, drags and typed
 * text, and in both the tests let stage time pass before they look. Section numbers and child
 * indexes of Root are compared directly, so the order of sections and pictures matters here.
 * Stage, player, Root, Ends, Open and Pages are inherited, and a test's steps depend on the ones
 * before.
 */
using Kestova.Camps;
using Kestova.Lessons;

namespace Kestova.Tests;

/// <summary>The scripts of lessons 1 to 6 of camp 11.</summary>
public class C11_L01_L06Tests : ScriptTests
{
    bool NextShows => stage.Player.nextButtonObj!.Shown;

    /// <summary>
    /// Lets stage time pass until the condition holds, or fails with the given complaint and the
    /// subtitle reached by then.
    /// </summary>
    void Wait(Func<bool> until, string what, float atMost = 20) => Assert.True(stage.Until(until, atMost), $"{what} (at \"{stage.Subtitle}\")");

    [Theory]
    [InlineData("C11_L01_V1", 8)]
    [InlineData("C11_L02_V2", 8)]
    [InlineData("C11_L02_V7", 6)]
    [InlineData("C11_L04_V3", 7)]
    [InlineData("C11_L05_V1", 13)]
    [InlineData("C11_L05_V3", 23)]
    [InlineData("C11_L05_V5", 18)]
    [InlineData("C11_L06_V1", 10)]
    public void A_tale_ends_a_second_after_its_last_line_and_only_once(string key, int lines)
    {
        Open<IntroPart>(key);
        Pages(lines);
        // The last page has just been turned, so the end must still be ahead. It has 2.5 to come,
        // and then 3 more in which it must not come again.
        Assert.Equal(0, Ends);
        Wait(() => Ends == 1, $"{key} doesn't end", 2.5f);
        stage.Run(3);
        Assert.Equal(1, Ends);
    }

    [Fact]
    public void L02_V1_goes_on_by_itself_after_its_shortest_line()
    {
        var part = Open<C11_L02_V1>("C11_L02_V1");
        Pages(4);
        Assert.Equal(4, part.sectionNo);
        Assert.False(stage.Until(() => NextShows, 2.8f), "too short a line for a button");
        Wait(() => part.sectionNo == 5, "the hedgehog doesn't speak", 1);
        Wait(() => NextShows, "no button after the hedgehog");
        stage.Player.Previous();
        Wait(() => part.sectionNo == 5, "it doesn't follow again", 4);
    }

    [Fact]
    public void L02_V3_shows_an_animals_second_picture_from_its_third_line_on()
    {
        var part = Open<C11_L02_V3>("C11_L02_V3");
        Pages(2);
        Assert.True(!Root[0][0].Active && Root[0][2].Active);
        Wait(() => NextShows, "no button");
        stage.Player.Previous();
        // Back on the second line, the first picture must return.
        Assert.True(Root[0][0].Active && !Root[0][2].Active);
        // The step back left the script at section 1, so 19 pages lead to 20, where the pairs take
        // over and the button stays away.
        Pages(19);
        Wait(() => Root.Below<C11_L02_V3_7>()?.Node.Shown == true, "no pairs");
        Assert.False(NextShows);
        Assert.Equal(20, part.sectionNo);
    }

    [Fact]
    public void L01_V5_wants_all_things_in_any_order_and_leaves_a_question_after_three_mistakes()
    {
        var part = Open<C11_L01_V5>("C11_L01_V5");
        Pages(1);
        Wait(() => part is { questionNum: 1, canClick: true }, "no question");
        // The same right card twice counts once, so increase stays at 1.
        foreach (var card in new[] { "microscope", "microscope" })
        {
            stage.Tap(card);
            stage.Run(1.2f);
        }
        Assert.Equal((1, 1), (part.questionNum, part.increase));
        // The picture belongs to the thing and not to the order of finding: the microscope shows
        // answer1 though it was found first.
        Assert.True(Root[1]["answer1"].Active && !Root[1]["answer0"].Active);
        stage.Tap("magnifying glass");
        Wait(() => part is { questionNum: 2, canClick: true }, "two are enough");
        stage.Run(.5f);
        stage.Tap("goggles");
        Node[] wrong = [.. part.cardTransList.Where(c => c.Shown && !part.problems[2]._answer.Contains(c.Name))];
        for (var mistake = 0; mistake < 3; mistake++)
        {
            stage.Run(1.2f);
            // The remainder starts again at the first wrong card when fewer than three are shown.
            stage.Tap(wrong[mistake % wrong.Length]);
        }
        // Leaving the question also forgets the goggles that were already found.
        Wait(() => part is { questionNum: 3, increase: 0 }, "it doesn't go on", 1);
    }

    [Theory]
    [InlineData("C11_L03_V3", 2)]
    [InlineData("C11_L03_V5", 0)]
    [InlineData("C11_L03_V6", 0)]
    public void Some_sections_lead_on_and_are_led_back_to(string key, int section)
    {
        var part = Open<ToldThenAsked>(key);
        Pages(section);
        Assert.Equal(section, part.sectionNo);
        Wait(() => part.sectionNo == section + 1, $"section {section} doesn't lead on");
        Assert.False(NextShows);
        Wait(() => NextShows, "no button");
        // From section + 2, going back must land on the section that leads on, not on the one it
        // leads to: for C11_L03_V3 from 4 to 2.
        stage.Player.Next();
        Wait(() => NextShows, "no button");
        stage.Player.Previous();
        stage.Frame();
        // The first section is the beginning of the part.
        Assert.Equal(section, ((ToldThenAsked)stage.Player.CurrentPart!).sectionNo);
    }

    [Fact]
    public void L03_V8_counts_mistakes_in_all_sentences_and_sinks_with_the_tenth()
    {
        var part = Open<C11_L03_V8>("C11_L03_V8");
        stage.Run(2);
        // Taps the first word still showing its text that fits the condition. The sentence is
        // looked up for each tap, because sectNo changes on the way.
        void Tap(Func<Node, bool> which)
        {
            var words = Root[part.sectNo].Get<C11_L03_V8_SUB>()!;
            stage.Tap(words.cardTransList.First(card => card["text"].Active && which(card)));
            stage.Run(1.7f);
        }
        bool IsRight(Node card) => Root[part.sectNo].Get<C11_L03_V8_SUB>()!.Wants(card) == true;
        for (var i = 0; i < 5; i++) Tap(card => !IsRight(card));
        while (Root[0].Get<C11_L03_V8_SUB>()!.cardTransList.Any(card => card["text"].Active)) Tap(IsRight);
        Wait(() => part.sectNo == 1, "a whole sentence doesn't lead on", 8);
        stage.Run(1);
        for (var i = 0; i < 4; i++) Tap(card => !IsRight(card));
        // Five mistakes in the first sentence and four in the second make 9, so the count is
        // carried over. One more sinks the ship.
        Assert.True(part.totalWrongCount == 9 && !Root["Ship"]["buttons"].Active && Root["Ship"]["images"][9].Active);
        Tap(card => !IsRight(card));
        Wait(() => Root["Ship"]["buttons"].Shown, "it doesn't sink", 3);
        Assert.False(Root[part.sectNo].Active);
        Assert.Equal("You sank the ship! Please try again.", stage.Subtitle);
    }

    [Fact]
    public void L04_V6_uses_up_whatever_is_dropped_into_a_bin_and_nothing_else()
    {
        var part = Open<C11_L04_V6>("C11_L04_V6");
        Wait(() => part.isCanClick, "the hand doesn't stop");
        var (paper, food) = (Root[1]["paper"], Root[1]["food"]);
        // Waits until the thing has been handed out and may be moved, then drops it at the given
        // point.
        void Drop(string thing, Vector2 at)
        {
            Wait(() => part.isCanClick && Root[1][thing].Active, $"no {thing}", 12);
            stage.Drag(Root[1][thing].Middle, at);
            stage.Run(.2f);
        }
        // A drop 400 away from the bin misses it, so the banana stays and nothing is counted.
        Drop("banana", food.Middle + new Vector2(0, 400));
        Assert.True(Root[1]["banana"].Active && part.sectionNo == 0);
        Drop("banana", food.Middle);
        Drop("newspaper", paper.Middle);
        Drop("fish", paper.Middle);
        // The fish in the paper bin is a mistake, but it is used up like the others: three things,
        // two right and one wrong.
        Assert.Equal((2, 1, part.contentList[8]), (part.right_count, part.wrong_count, stage.Subtitle));
        Assert.True(Root[1]["spat out fish"].Active);
        foreach (var (thing, bin) in new[] { ("letter", paper), ("cardboard", paper), ("egg", food), ("paper bag", paper), ("apple", food), ("ticket", paper), ("bread", food) }) Drop(thing, bin.Middle);
        Assert.Equal((9, 1), (part.right_count, part.wrong_count));
        // Seven more right ones make 9 and 1. The tenth thing ends the part even though one was
        // wrong.
        Wait(() => Ends == 1, "ten things are enough", 8);
    }

    [Fact]
    public void L04_V7_asks_for_numbers_when_all_mistakes_are_found()
    {
        var part = Open<C11_L04_V7>("C11_L04_V7");
        Pages(1);
        foreach (var thing in new[] { "fish", "fish", "comic", "bottle", "banana", "shoe" }) stage.Tap(thing);
        // Five different things, one of them touched twice, close the search. The can is touched
        // only after that.
        Assert.False(part.canClick);
        stage.Tap("can");
        Wait(() => stage.Subtitle == part.QuestionString, "no question");
        // Hands both texts to the part's own handlers, as if they had been typed, and then
        // submits.
        void Submit(string mistakes, string score)
        {
            part.onChangeMistakes(mistakes);
            part.onChangeScore(score);
            part.onSubmit(part.m_SubmitBtn!);
        }
        Submit("", "");
        Submit("4", "50");
        Assert.Equal(part.QuestionString, stage.Subtitle);
        // With the number of mistakes right and the score wrong, only the score is asked for. Both
        // must be right in one submission to end the part.
        Submit("5", "5");
        Assert.Equal((0, part.ScoreString), (Ends, stage.Subtitle));
        Submit("5", "50");
        Assert.True(stage.Until(() => Ends == 1, 5));
    }

    [Fact]
    public void L05_V3_begins_an_answer_on_the_picture_of_its_question()
    {
        var part = Open<C11_L05_V3>("C11_L05_V3");
        Pages(3);
        stage.Run(.3f);
        // The answer's line is already heard while the picture of its question still stands; the
        // picture changes later within the same section.
        Assert.True(Root[0].Active && stage.Subtitle == part.contentList[3]);
        Wait(() => part.sectionNo == 3 && Root[1].Active && !Root[0].Active, "the answer doesn't come", 4);
    }

    [Fact]
    public void L05_V5_shows_an_answer_after_its_question_and_asks_anew_when_one_comes_back()
    {
        Open<C11_L05_V5>("C11_L05_V5");
        Pages(1);
        Assert.True(Root[1][1].Active && !Root[1][2].Active);
        Wait(() => Root[1][2].Active && NextShows, "no answer");
        stage.Player.Next();
        Wait(() => NextShows, "no button");
        stage.Player.Previous();
        // Coming back to the question must hide the answer again, or it would be given away.
        Assert.True(Root[1][1].Shown && !Root[1][2].Active);
        Pages(2);
        Wait(() => Root[3][2].Active, "no answer to the second question");
    }

    [Fact]
    public void L05_V6_swaps_forth_and_back_and_then_lets_the_child_do_it()
    {
        var part = Open<C11_L05_V6>("C11_L05_V6");
        var (peanut, orange, hamburger) = (part.panel1Trans[0], part.panel1Trans[2], part.panel2Trans[0]);
        // The places are noted before anything moves, since the later checks compare against them
        // and not against the cards.
        var (right, left, farRight) = (peanut.Middle, hamburger.Middle, orange.Middle);
        void Expect(Vector2 where, string when) => Assert.True((hamburger.Middle - where).Length() < 2, $"the hamburger is elsewhere {when}");
        Pages(4);
        stage.Run(4);
        Expect(right, "when it is swapped");
        // Turning back must undo the swap.
        stage.Player.Previous();
        Expect(left, "before it is swapped");
        Pages(8);
        Wait(() => part.isCanClick, "no question");
        Expect(left, "when the child begins");
        stage.Drag(hamburger.Middle, left + new Vector2(60, 0));
        stage.Run(.3f);
        // Dropped only 60 from where it lay, the hamburger has changed places with nobody and
        // returns.
        Expect(left, "after its own friend's blanket");
        // The peanuts were right in the tale. Now it's the orange.
        stage.Drag(peanut.Middle, left + new Vector2(300, 0));
        stage.Run(2);
        Assert.Equal((0, right), (part.answerNum, peanut.Middle));
        // A drop needn't be exact: 300 beside the place still counts, and the orange ends up right
        // on it.
        stage.Drag(orange.Middle, left + new Vector2(300, 0));
        stage.Run(2);
        stage.Drag(hamburger.Middle, right + new Vector2(200, 0));
        stage.Run(2);
        Expect(farRight, "in the end");
        Assert.Equal((2, left), (part.answerNum, orange.Middle));
    }

    [Fact]
    public void L05_V8_sinks_with_the_tenth_wrong_letter()
    {
        var part = Open<C11_L05_V8>("C11_L05_V8");
        Pages(1);
        var word = Root[1]["lunch"];
        for (var i = 0; i < 10; i++)
        {
            Assert.False(part.m_EndPanel!.Active);
            // The h is taken from its home in each round, so the refused letter must have returned
            // there. The panel is checked before each drop: absent after nine, shown after ten.
            stage.Drag(word["home of h"]["h"].Middle, word["gap 1"].Middle);
            stage.Run(.2f);
        }
        Assert.True(part.m_EndPanel!.Shown && !Root[1].Active);
    }

    [Fact]
    public void L06_V1_takes_the_view_back_where_it_came_from()
    {
        Open<C11_L06_V1>("C11_L06_V1");
        Pages(2);
        Wait(() => NextShows, "no button");
        // The scale of section 2 is kept, because going back from the larger view must restore
        // just this value, to three decimals.
        var near = Root.Scale.X;
        stage.Player.Next();
        stage.Run(2);
        Assert.True(Root.Scale.X > near);
        stage.Player.Previous();
        stage.Run(2);
        Assert.Equal(near, Root.Scale.X, 3);
    }

    [Fact]
    public void L06_V3_mixes_two_things_in_any_order()
    {
        var part = Open<C11_L06_V3>("C11_L06_V3");
        Pages(1);
        Wait(() => part.isCanClick, "nothing to mix");
        void Bring(string thing, string place)
        {
            // The card is sought in the current section, since the second pair lies under another
            // child of Root.
            var card = Root[part.sectionNo].AllBelow<Item_C11_L06_V3>().First(i => i.Node.Name == thing).Node;
            stage.Drag(card.Middle, Root[part.sectionNo][place].Middle);
            stage.Run(.3f);
        }
        Bring("fire", "water");
        // The fire is refused and leaves the count at 0.
        Assert.Equal(0, part.answerNum);
        Bring("freezer", "freezer");
        Wait(() => part.isCanClick, "no second thing");
        Assert.True(part.answerNum == 1 && part.captions![0].Active);
        Bring("water", "water");
        stage.Run(1);
        // Captions follow the number of things put in, the first after one and the second after
        // two, whichever thing came first.
        Assert.True(part.captions![1].Active);
        Wait(() => part.sectionNo == 2, "no second pair");
    }
}
