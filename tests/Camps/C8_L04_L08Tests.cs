/*
 * Plays the scenes of lessons 4 to 8 of camp 8: questions within a talk, things caught in a basket
 * or with nets, cards dragged to doors, gaps and friends, and wishes put together by taps. Where a
 * talk comes between answers, Listen turns its pages until the wanted state is reached. Other
 * tests wait for canClick or for a counter to reach the expected number. Scenes played to their
 * end are checked by Ends being 1, others by the first step forward.
 */
using Kestova.Camps;
using Kestova.Lessons;

namespace Kestova.Tests;

/// <summary>The scripts of lessons 4 to 8 of camp 8.</summary>
public class C8_L04_L08Tests : ScriptTests
{
    // Turns the pages of a talk until something has come.
    void Listen(Func<bool> come)
    {
        while (!come())
        {
            Assert.True(stage.Until(() => come() || stage.Player.nextButtonObj!.Shown, 30), $"nothing follows \"{stage.Subtitle}\"");
            if (!come()) stage.Player.Next();
            stage.Frame();
        }
    }

    [Fact]
    public void L04_V8_shows_each_line_for_as_long_as_it_is_said()
    {
        var part = Open<C8_L04_V8>("C8_L04_V8");
        // The line must be on the stage before the tap, since the test is about what a tap does to
        // the talk: after the lion the second line still comes.
        Assert.True(stage.Until(() => stage.Subtitle == part.questions[0]._questionText[0], 10));
        stage.Tap(Card("lion"));
        Assert.True(stage.Until(() => stage.Subtitle == part.questions[0]._questionText[1], 10));
        stage.Tap(Card("giraffe"));
        Assert.Equal(part.questions[0]._rightText, stage.Subtitle);
        Assert.True(stage.Until(() => part.questionNum == 1, 20));
        Assert.Equal(100, part._score);

        // Who answers early hears nothing more of the question.
        stage.Run(.1f);
        stage.Tap(Card("camera"));
        stage.Run(1.5f);
        Assert.Equal(part.questions[1]._rightText, stage.Subtitle);

        Node Card(string name) => Array.Find(part.cardTransList, c => c.Get<CardIdentifier>()!._identifier == name)!;
    }

    /// <summary>
    /// Questions 0 to 5 show the first panel, 6 and later the second. Pages are turned through
    /// Listen because talk may come before a question.
    /// </summary>
    [Fact]
    public void L05_V5_asks_for_deeds_first_and_from_the_seventh_question_on_for_friends()
    {
        var part = Open<C8_L05_V5>("C8_L05_V5");
        for (var question = 0; question < part.problems.Length; question++)
        {
            Listen(() => part.questionNum == question && part.canClick);
            Assert.Equal(question < 6, Root["ButtonPanel"]["first"].Shown);
            Assert.Equal(question >= 6, Root["ButtonPanel"]["second"].Shown);
            stage.Tap(part.problems[question]._answer);
        }
        Assert.True(stage.Until(() => Ends == 1, 20));
    }

    [Fact]
    public void L05_V7_catches_only_what_is_named()
    {
        var part = Open<C8_L05_V7>("C8_L05_V7");
        stage.Run(.5f);
        var basket = Root["basket"];
        // Puts the item straight into the basket instead of waiting for it to fall, then lets the
        // scene notice it.
        void Drop(int item)
        {
            part.items[item]._item!.WorldPosition = basket.WorldPosition;
            stage.Run(.1f);
        }

        // Item 1 lies in the basket while item 0 is wanted: it must neither count nor vanish. Item
        // 0 is then taken in, and its picture appears in the basket.
        Drop(1);
        Assert.Equal((0, true), (part.catchIndex, part.items[1]._item!.Active));
        Drop(0);
        Assert.Equal((1, false, true), (part.catchIndex, part.items[0]._item!.Active, basket[0].Shown));

        // Pulled far beyond the edge, the basket stops where its side meets the side of the world.
        // Measured from the middle that is half the free width: a world of 1000 and a basket of
        // 200 would give 400.
        stage.Drag(basket.Middle, basket.Middle + new Vector2(3000, 200));
        Assert.Equal((World.Width - basket.Width) / 2, basket.Position.X, 1f);
        for (var item = 1; item < part.items.Length; item++)
        {
            // Takes the item to the origin first, so that Drop brings it into the basket anew.
            // This matters for item 1, which has been there once already.
            part.items[item]._item!.WorldPosition = default;
            stage.Run(.1f);
            Drop(item);
        }
        Assert.True(stage.Until(() => Ends == 1, 10));
    }

    /// <summary>
    /// The scene has two parts: a talk with questions, then pairs of cards for who and what. The
    /// second may be used only after every question of the first is answered.
    /// </summary>
    [Fact]
    public void L06_V2_wants_two_cards_after_the_talk()
    {
        var part = Open<C8_L06_V2>("C8_L06_V2");
        var talk = (C8_L06_V2_part1)part._parts[0];
        foreach (var (number, question) in talk.problems.Index())
        {
            Listen(() => talk.questionNum == number && talk.canClick);
            stage.Tap(question._answer);
        }
        var drag = (C8_L06_V2_part2)part._parts[1];
        Assert.True(stage.Until(() => drag.Node.Shown && drag.canClick, 20));
        Assert.Equal(1, part.sectionNo);
        void Bring(string card, string slot)
        {
            stage.Drag(Array.Find(drag.dragItemList, d => d.Name == card)!.Middle, Array.Find(drag.slotItemList, s => s.Name == slot)!.Middle);
            stage.Run(.2f);
        }

        // The card is right for this pair but in the wrong place, so onePassed stays false. With
        // the ladybird in place a wrong deed doesn't finish the pair, and the right one still can.
        Bring("flew away", "who");
        Assert.False(drag.onePassed);
        Bring("the ladybird", "who");
        Assert.True(drag.onePassed);
        Bring("crawled", "what");
        Assert.Equal(0, drag.questionNum);
        Bring("flew away", "what");
        Assert.Equal(drag.right_desc[0], stage.Subtitle);
        Assert.True(stage.Until(() => drag.questionNum == 1, 10));
        // The next answer begins with its first card again.
        Bring("the beetle", "who");
        Assert.Equal((true, 1), (drag.onePassed, drag.questionNum));
    }

    /// <summary>
    /// A wrong card leaves the first door in place, which the first round of the loop proves by
    /// waiting for door 0 again.
    /// </summary>
    [Fact]
    public void L06_V5_goes_from_door_to_door()
    {
        var part = Open<C8_L06_V5>("C8_L06_V5");
        void Bring(string card) => stage.Drag(Array.Find(part.dragItemList, d => d.Name == card)!.Middle, part.slotItemList[0].Middle);
        Assert.True(stage.Until(() => part.canClick, 10));
        Bring("there were");
        Assert.Equal(part.problems[0]._wrongDescription, stage.Subtitle);
        for (var door = 0; door < part.problems.Length; door++)
        {
            Assert.True(stage.Until(() => part.questionNum == door && part.canClick, 20));
            Assert.Equal(door, Root["intro"]["intro"].Children.ToList().FindIndex(d => d.Active));
            // An answer can hold several cards separated by commas, and the first of them is
            // enough: "a,b" gives "a".
            Bring(part.problems[door]._answer.Split(',')[0]);
            Assert.True(part.slotItemList[0][door].Shown);
            // A card that comes again while the answer is confirmed changes nothing.
            Bring("there was");
        }
        Assert.True(stage.Until(() => Ends == 1, 20));
    }

    /// <summary>
    /// The second scene begins with catchIndex at 1, so its item 0 is never up for catching and the
    /// loop starts after it.
    /// </summary>
    [Theory]
    [InlineData("C8_L06_V7", 0)]
    [InlineData("C8_L07_V7", 1)]
    public void Nets_take_one_after_the_other(string key, int first)
    {
        var part = Open<NetGame>(key);
        Assert.True(stage.Until(() => part.catchIndex == first, 20));
        for (var item = first; item < part.items.Length; item++)
        {
            Assert.True(stage.Until(() => part.catchIndex == item, 10));
            stage.Run(.2f);
            // The last item has no successor to tap too early. For the others the early tap must
            // leave the next one without a net.
            if (item + 1 < part.items.Length)
            {
                stage.Tap(part.items[item + 1]._item!);
                Assert.False(part.items[item + 1]._item!["net"].Active);
            }
            stage.Tap(part.items[item]._item!);
            stage.Run(.1f);
            // The second tap on a caught item must not take its net away again.
            stage.Tap(part.items[item]._item!);
            Assert.True(part.items[item]._item!["net"].Shown);
        }
        Assert.True(stage.Until(() => Ends == 1, 20));
    }

    [Fact]
    public void L07_V2_lets_the_child_turn_every_page_before_words_are_missing()
    {
        var part = Open<C8_L07_V2>("C8_L07_V2");
        Pages(part.contentList.Length);
        // Word and gap are both looked up in the current sentence, since each sentence has its
        // own.
        void Drop(string word) => stage.Drag(part.quizItemsList[part.quizNum].AllBelow<DraggableItem>().First(d => d.Node.Name == word).Node.Middle,
            part.quizItemsList[part.quizNum].AllBelow<InventorySlot>().First().Node.Middle);
        Assert.True(stage.Until(() => part.quizItemsList[0].Shown, 5));
        Drop("worked");
        stage.Run(1);
        // A wrong word must not be written into the sentence. The right one is, and the text is
        // empty again when the next sentence comes.
        Assert.Equal("", part.answerText!.Text);
        Drop("sang");
        Assert.Equal(part.correctTextList[0], part.answerText.Text);
        Assert.True(stage.Until(() => part.quizNum == 1, 10));
        Assert.Equal("", part.answerText.Text);
    }

    // Into the hands of either of those who stand there.
    [Theory]
    [InlineData(-300)]
    [InlineData(200)]
    public void L07_V8_takes_the_spade_to_both_friends(float aside)
    {
        var part = Open<C8_L07_V8>("C8_L07_V8");
        Assert.True(stage.Until(() => part.canClick, 10));
        stage.Drag(part.dragItemList.First(card => card.Name == "worked").Middle, part.slotItemList[1].Middle + new Vector2(aside, 0));
        Assert.True(stage.Until(() => part.questionNum == 1, 20));
        Assert.Equal(100, part._score);
    }

    /// <summary>
    /// An answer is built in the order who, what, wish, and answerNo tells how many are given. The
    /// star before the fox leaves it at 0, and the fox tapped twice makes 1, not 2.
    /// </summary>
    [Fact]
    public void L08_V3_wants_who_before_what_and_the_wish_last()
    {
        var part = Open<C8_L08_V3>("C8_L08_V3");
        Pages(part.talks.Length);
        Assert.True(part.isQuiz);
        var quiz = Root["quiz"];
        stage.Tap(quiz["buttons"]["star"]);
        Assert.Equal(0, part.answerNo);
        stage.Tap(quiz["char"]["fox"]);
        stage.Tap(quiz["char"]["fox"]);
        Assert.Equal(1, part.answerNo);
        stage.Tap(quiz["buttons"]["star"]);
        stage.Tap(quiz["wish"]["cake"]);
        Assert.True(quiz["char"]["fox"]["right"].Shown);
        Assert.True(stage.Until(() => part.playNo == 1, 5));
        // The next round starts empty, without the mark that the fox got in the last one.
        Assert.Equal((0, false), (part.answerNo, quiz["char"]["fox"]["right"].Shown));
    }
}
