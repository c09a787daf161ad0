/*
 * Checks lessons 14 to 19 of camp 8, and one pair quiz of lesson 24, by playing them on a
 * simulated stage. The tours are driven with the player's Next and Previous buttons, the quizzes
 * with taps and drags, and after each step the tests read the part's state and the nodes below
 * Root. Timing is part of what they prove: some assertions follow a tap with no time passing,
 * others allow a fixed span such as 1.1 seconds. The last test builds a small scene of its own and
 * plays it on a second stage, apart from the inherited one.
 */
using Kestova.Camps;
using Kestova.Lessons;

namespace Kestova.Tests;

/// <summary>The scripts of lessons 14 to 19 of camp 8.</summary>
public class C8_L14_L19Tests : ScriptTests
{
    /// <summary>
    /// Lets one frame pass after the drop, so that the assertions which follow read the state of
    /// the frame after it.
    /// </summary>
    void Drop(CardDragPart part, string card, Node place)
    {
        stage.Drag(Array.Find(part.dragItemList, c => c.Name == card)!.Middle, place.Middle);
        stage.Frame();
    }

    [Fact]
    public void L14_V1_leaves_nothing_of_a_country_when_the_child_turns_back()
    {
        var tour = Open<C8_L14_V1>("C8_L14_V1");
        // Seven presses in a row without waiting; the tour must still arrive at the stop of
        // section 7 with its detail shown.
        for (var section = 0; section < 7; section++) stage.Player.Next();
        Assert.True(stage.Until(() => Root["congo_detail"].Shown, 10));
        Assert.True(Root["BG"]["west"]["west_1"].Shown);

        stage.Player.Previous();
        // No time passes between Previous and this check, so the country has to be gone at once
        // and not at the end of some movement.
        Assert.False(Root["congo_detail"].Shown || Root["BG"]["west"]["west_1"].Shown);
        Assert.True(stage.Until(() => Root["egypt_detail"].Shown, 10));
        Assert.True(Root["BG"]["north"]["north_1"].Shown);
        Assert.Equal(6, tour.sectionNo);

        // Counts from 6, where the tour stands, so the last press goes beyond the final section
        // and starts the ending.
        for (var section = 6; section < tour.count.Length; section++) stage.Player.Next();
        Assert.Equal(0, Ends);
        Assert.True(stage.Until(() => Ends == 1, 1.1f), "the map shrinks for a second first");
    }

    [Fact]
    public void L14_V2_hands_over_to_the_cards_beside_it()
    {
        var told = Open<C8_L14_V2>("C8_L14_V2");
        var quiz = Root.Get<C8_L14_V2_CardQuiz>()!;
        Assert.True(stage.Until(() => stage.Player.nextButtonObj!.Shown));
        stage.Player.Previous();
        // On the first section Previous has nowhere to go and must leave the number at 0.
        Assert.Equal(0, told.sectionNo);
        Pages(told.contentUnits.Length);
        Assert.True(stage.Until(() => quiz.canClick, 10));
        foreach (var question in quiz.problems)
        {
            var before = quiz.questionNum;
            stage.Tap(question._answer);
            // Compares with the number before the tap, so a right answer shows by moving on; the
            // answer is given as the message to tell which card failed.
            Assert.True(stage.Until(() => quiz.questionNum > before, 10), question._answer);
            // They change places.
            stage.Run(.1f);
        }
        // Though all questions were answered rightly the score stays 0: this quiz hands over its
        // end but no points.
        Assert.Equal((0, 1), (quiz._score, Ends));
    }

    [Fact]
    public void L15_V8_draws_every_answer_and_says_nothing_about_mistakes()
    {
        var part = Open<C8_L15_V8>("C8_L15_V8");
        Assert.True(stage.Until(() => part.canClick, 10));
        stage.Tap("map");
        Assert.True(stage.Until(() => part.questionNum == 1, 10));
        stage.Run(.1f);
        stage.Tap("boot");
        // The first wrong tap is counted and leaves question 1 open.
        Assert.Equal((1, 1), (part.questionNum, part._clickWrongCount));
        stage.Run(.5f);
        stage.Tap("boot");
        stage.Run(.8f);
        // The second mistake closes the question without points, so the 100 still comes from "map"
        // alone.
        Assert.Equal((2, 100), (part.questionNum, part._score));
        // Drawing "0" belongs to the question that was answered and is kept, while "1" isn't shown
        // at this moment, after the missed one.
        Assert.True(Root["0"].Shown && !Root["1"].Shown);
    }

    /// <summary>
    /// The last value is the question expected after the mistake: 1 means that question 0 is over,
    /// 0 means that it is asked again.
    /// </summary>
    [Theory]
    [InlineData("C8_L16_V5", "prince", 1)]
    [InlineData("C8_L19_V3", "thunder", 0)]
    public void After_a_wrong_card_and_its_reply_some_questions_are_over_and_others_come_again(string key, string wrong, int next)
    {
        var part = Open<CardsWithReplies>(key);
        Assert.True(stage.Until(() => part.canClick, 10));
        stage.Tap(wrong);
        // A second tap doesn't leave two questions.
        stage.Tap(wrong);
        Assert.True(stage.Until(() => stage.Subtitle == part.wrongText[0], 3));
        Assert.True(stage.Until(() => part.canClick, 10));
        // If both taps were counted, the first case would stand at question 2. The subtitle must
        // also have changed from the reply to the text of the expected question.
        Assert.Equal((next, part.problems[next]._questionText), (part.questionNum, stage.Subtitle));
    }

    [Fact]
    public void L16_V8_takes_no_answer_before_the_question_is_over_and_forgives_one_mistake()
    {
        var part = Open<C8_L16_V8>("C8_L16_V8");
        Assert.True(stage.Until(() => part.questionNum == 0, 10));
        stage.Tap("bell");
        Assert.True(stage.Until(() => part.canClick, 10));
        // The early "bell" was the right answer, yet neither the number nor the score has moved.
        Assert.Equal((0, 0), (part.questionNum, part._score));
        // Some of the buttons are there.
        var wrong = Root["ButtonPanel"].Children.First(b => b.Shown && b.Name != "bell");
        stage.Tap(wrong);
        stage.Run(.5f);
        // One mistake leaves the question open and the buttons ready again after half a second.
        Assert.Equal((0, true), (part.questionNum, part.canClick));
        stage.Tap(wrong);
        stage.Run(.8f);
        // The same wrong button a second time ends the question, and the next one isn't open for
        // taps yet.
        Assert.Equal((1, false), (part.questionNum, part.canClick));
    }

    [Fact]
    public void L18_V8_tells_could_from_couldnt_and_changes_its_words()
    {
        var part = Open<C8_L18_V8>("C8_L18_V8");
        string[] answers = ["couldn't", "was", "could", "were", "couldn't", "couldn't"];
        for (var question = 0; question < answers.Length; question++)
        {
            Assert.True(stage.Until(() => part.questionNum == question && part.canClick, 20), $"question {question}");
            // The last question uses the second set of faces, "back1" and "right1". "couldn't"
            // answers questions 0, 4 and 5, so the same card is seen with both sets.
            var isSecond = question >= 5;
            var card = Array.Find(part.dragItemList, c => c.Name == answers[question])!;
            Assert.Equal((!isSecond, isSecond), (card["back"].Active, card["back1"].Active));
            var place = part.slotItemList[question];
            // "could" is a part of "couldn't".
            if (question == 0) Drop(part, "could", place);
            stage.Run(1);
            // Read before the right drop: at question 3 it must be 300. A wrong "could" or the
            // extra drop during the praise would show here as a different sum.
            Assert.Equal(question * 100, part._score);
            Drop(part, card.Name, place);
            Assert.Equal((!isSecond, isSecond), (card["right"].Active, card["right1"].Active));
            // Another card means nothing while this one is praised.
            Drop(part, card.Name, place);
        }
        // Right after the sixth answer the score is still 500.
        Assert.Equal(500, part._score);
    }

    [Fact]
    public void L18_V5_has_a_reply_to_everything()
    {
        var part = Open<C8_L18_V5>("C8_L18_V5");
        for (var question = 0; question < 5; question++)
        {
            Assert.True(stage.Until(() => part.questionNum == question && part.canClick, 20));
            // Single makes sure that one group of buttons is active and no other. Questions 0 to 3
            // use the first group and question 4 the second.
            var buttons = Root["ButtonPanel"].Children.Single(group => group.Active);
            Assert.Equal(question < 4 ? 0 : 1, buttons.Index);
            stage.Tap(buttons["2"]);
            // Button "2" has to bring the reply with index 1 of the current question.
            Assert.Equal(part.bigProblems[question]._replayText[1], stage.Subtitle);
        }
    }

    [Fact]
    public void L19_V1_comes_back_to_the_whole_map_before_each_stop()
    {
        var tour = Open<C8_L19_V1>("C8_L19_V1");
        Assert.True(stage.Until(() => Root["effect"]["0"].Shown, 5));
        Assert.Equal(tour.state[0].scale, Root["BG"].Scale.X);
        var place = Root["BG"].Position;
        stage.Player.Refresh();
        // Saying the stop again must not take away what the finished movement has already shown.
        Assert.True(Root["effect"]["0"].Shown && Root["windy1"].Shown);
        // Who hurries sees only the last stop.
        stage.Player.Next();
        stage.Player.Next();
        // Straight after two presses the map is back at scale 1, before it moves towards the last
        // stop.
        Assert.Equal((1, true), (Root["BG"].Scale.X, Root["windy"].Shown));
        Assert.True(stage.Until(() => Root["effect"]["2"].Shown, 5));
        Assert.False(Root["effect"]["1"].Shown);
        // The position differs from that of the first stop, so the map did travel and not only
        // grow.
        Assert.NotEqual(place, Root["BG"].Position);
    }

    [Fact]
    public void L24_V8_leaves_both_questions_of_a_pair_or_none()
    {
        var small = new LessonStage(new BuiltInContent(new()
        {
            ["pairs"] = () =>
            {
                Node[] cards = [.. new[] { "pip", "sang" }.Select((name, i) => Kit.DragCard(name, 200, 200).With(Kit.RightMark(200, 200)).At(i * 300, -200))];
                Node[] places = [.. new[] { "who", "what" }.Select((name, i) => Kit.Gap(name, 200, 200).At(i * 300, 200))];
                // Two cards, two places and a limit of one mistake are the smallest scene that can
                // show a pair being lost and a pair being won. The clip array has an entry for
                // each card, though both are empty.
                var pairs = new C8_L24_V8 { wrongMaxCount = 1, right_clip = new Clip?[2], dragItemList = cards, dragItems = [new() { _identifier = "pip" }, new() { _identifier = "sang" }] };
                // Questions alternate: 0 and 2 want "pip" on "who", 1 and 3 want "sang" on "what",
                // so 0 with 1 and 2 with 3 form the pairs.
                pairs.problems = [.. Enumerable.Range(0, 4).Select(i => Kit.Ask($"Question {i}.", i % 2 == 0 ? "pip,who" : "sang,what"))];
                Kit.PlacesFor(pairs, places);
                return Kit.Scene(pairs, [.. cards, .. places]);
            },
        }));
        small.Services.Stays = true;
        small.Play("pairs");
        var part = (C8_L24_V8)small.Player.CurrentPart!;
        void Bring(string card, string place)
        {
            Assert.True(small.Until(() => part.canClick, 10));
            small.Drag(small[card].Middle, small[place].Middle);
            small.Frame();
        }

        Bring("sang", "who");
        small.Run(2);
        Bring("sang", "who");
        // The second mistake goes beyond the limit of one and jumps from question 0 to 2. Stopping
        // at 1 would leave half a pair, and the score stays 0.
        Assert.True(small.Until(() => part.questionNum == 2, 1));
        Assert.Equal(0, part._score);
        Bring("pip", "who");
        Assert.Equal((3, true), (part.questionNum, small["pip"]["right"].Active));
        Bring("sang", "what");
        Assert.True(small.Until(() => small.Services.Advanced == 1, 10));
        // Both halves of the second pair together are worth 100, not 100 each.
        Assert.Equal(100, part._score);
    }
}
