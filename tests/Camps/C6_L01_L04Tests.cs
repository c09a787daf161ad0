/*
 * Checks the scripts of lessons 1 to 4 of camp 6, above all what happens on answers that come too
 * early, in the wrong order or twice. Open starts a script and returns its part, whose canClick
 * tells when input is heard and whose questionNum and _score tell what counted. Expected subtitles
 * are taken from the part's own data, so the wording may change without breaking a test.
 */
using Kestova.Camps;

namespace Kestova.Tests;

/// <summary>The scripts of lessons 1 to 4 of camp 6.</summary>
public class C6_L01_L04Tests : ScriptTests
{
    [Fact]
    public void L01_V2_the_last_place_leads_on_to_the_statements_and_previous_tells_the_one_before()
    {
        var part = Open<C6_L01_V2>("C6_L01_V2");
        Pages(1);
        // A line doesn't appear at once when a page opens, so the subtitle is read 1.1 seconds
        // later.
        stage.Run(1.1f);
        Assert.Equal(part.contentList[1], stage.Subtitle);
        stage.Until(() => stage.Player.nextButtonObj!.Shown);
        stage.Player.Previous();
        stage.Run(1.1f);
        Assert.Equal(part.contentList[0], stage.Subtitle);
        Pages(6);
        Assert.True(stage.Until(() => part.isCanClick));
        stage.Tap("No");
        stage.Run(.1f);
        Assert.Equal(part._twoStateList[0].NoDescription, stage.Subtitle);
    }

    [Fact]
    public void L01_V4_takes_no_answer_before_the_first_question_is_asked_and_a_mistake_takes_the_first_card_back()
    {
        var part = Open<C6_L01_V4>("C6_L01_V4");
        stage.Run(.5f);
        stage.Tap("shop");
        // The card is the right one, as the tap after the wait shows. It fails here only because
        // the question hasn't been asked.
        Assert.False(stage["shop"].Child("right")!.Shown);
        stage.Until(() => part.canClick);
        stage.Tap("shop");
        Assert.True(stage["shop"].Child("right")!.Shown);
        stage.Tap("park");
        Assert.False(stage["shop"].Child("right")!.Shown);
        stage.Run(1);
        stage.Tap("bank");
        stage.Tap("shop");
        stage.Run(.6f);
        Assert.Equal(part.problems[0]._wrongDescription, stage.Subtitle);
        Assert.True(stage.Until(() => part.questionNum == 1));
        Assert.Equal((false, true), (part._parent!.Child("Cheese Street")!.Shown, part._parent.Child("Cat Street")!.Shown));
    }

    [Fact]
    public void L02_V3_wants_the_stops_in_the_order_of_the_bus()
    {
        var part = Open<C6_L02_V3>("C6_L02_V3");
        Pages(3);
        Assert.True(stage.Until(() => part.canClick));
        // Shop is a stop on the way but not the first one, so it isn't marked until school has
        // been tapped.
        stage.Tap("shop");
        Assert.False(stage["shop"].Child("right")!.Shown);
        foreach (var stop in new[] { "school", "shop", "park" }) stage.Tap(stop);
        stage.Run(.6f);
        // A complete and correct row is answered with _wrongDescription. Index 4 is the problem
        // that is current after the three pages turned above.
        Assert.Equal(part.problems[4]._wrongDescription, stage.Subtitle);
        Assert.True(stage.Until(() => part.canClick));
        stage.Tap("zoo");
        // Here the wrong stop is the second tap, and it must also take back the mark of the zoo.
        stage.Tap("park");
        Assert.False(stage["zoo"].Child("right")!.Shown);
    }

    [Fact]
    public void L03_V4_moves_only_who_is_named_and_shows_the_village_for_the_last_four()
    {
        var part = Open<C6_L03_V4>("C6_L03_V4");
        Assert.True(stage.Until(() => part.canClick));
        // Both positions are noted before the drag, because afterwards the builder's own position
        // is the thing to be checked.
        var (engine, home) = (stage["fire engine"].Middle, stage["builder"].Middle);
        stage.Drag(stage["builder"].Middle, engine);
        // The builder is back at once, with no time run in between, and the question hasn't moved.
        Assert.Equal((home, 0), (stage["builder"].Middle, part.questionNum));
        foreach (var (who, place) in new[] { ("firefighter", "fire engine"), ("mechanic", "garage"), ("builder", "new house"), ("police officer", "traffic light") })
        {
            Assert.True(stage.Until(() => part.canClick));
            stage.Drag(stage[who].Middle, stage[place].Middle);
            stage.Run(.1f);
            // A second drop while the answer is told doesn't count.
            stage.Drag(stage[who].Middle, stage[place].Middle);
            Assert.True(stage[place].Child("right")!.Shown);
        }
        // Eight drops were made in the loop, but only the four first ones count.
        Assert.True(stage.Until(() => part.questionNum == 4));
        Assert.True(stage["restaurant"].Shown);
    }

    [Fact]
    public void L03_V8_scores_when_somebody_has_both_things()
    {
        var part = Open<C6_L03_V8>("C6_L03_V8");
        // The two things belong to one person. The ladder moves the question on without points,
        // and the extinguisher completes the pair and brings 100.
        foreach (var (thing, score) in new[] { ("ladder", 0), ("fire extinguisher", 100) })
        {
            Assert.True(stage.Until(() => part.canClick));
            // Noted before the drag, so that the wait below looks for a change and not for a fixed
            // number.
            var question = part.questionNum;
            stage.Drag(part.dragItemList.First(card => card.Name == thing).Middle, part.slotItemList[0].Middle);
            Assert.True(stage.Until(() => part.questionNum > question));
            Assert.Equal((question + 1, score), (part.questionNum, part._score));
        }
        // Two mistakes with the first thing leave the second one out.
        for (var mistake = 0; mistake < 2; mistake++)
        {
            stage.Drag(part.dragItemList.First(card => card.Name == "oil can").Middle, part.slotItemList[1].Middle);
            stage.Run(1);
        }
        // The question was 2 before the mistakes. Going on to 4 means that both questions of this
        // person are over.
        Assert.Equal(4, part.questionNum);
    }

    [Fact]
    public void L04_V4_builds_sentences_word_by_word_and_begins_again_after_a_wrong_one()
    {
        var part = Open<C6_L04_V4>("C6_L04_V4");
        // NextQuestion goes on from the number set here, so 7 makes question 8 the current one,
        // the one whose reply is compared at the end.
        part.questionNum = 7;
        part.NextQuestion();
        void Tap(string word)
        {
            Assert.True(stage.Until(() => part.canClick));
            // Looks the word up in this panel only, so a node of the same name elsewhere isn't
            // hit.
            stage.Tap(stage["ButtonPanel1"].Child(word)!);
        }
        bool IsMarked(string word) => stage["ButtonPanel1"].Child(word)!.Child("right")!.Shown;
        Tap("this");
        // One of its kind is enough.
        Tap("that");
        Assert.True(IsMarked("this"));
        // After "this" the sentence needs "is a". Pear comes too early and wipes out what has been
        // built.
        Tap("pear");
        Assert.False(IsMarked("this"));
        foreach (var word in new[] { "this", "is a", "pear" }) Tap(word);
        Assert.Equal(part.problems[8]._replayText[0], stage.Subtitle);
    }

    [Fact]
    public void L04_V7_asks_what_a_thing_is_and_not_what_fox_takes_it_for()
    {
        var part = Open<C6_L04_V7>("C6_L04_V7");
        foreach (var (card, reply, score) in new[] { ("strawberries", part.rightText[0], 100), ("lemon", part.rightText[1], 200) })
        {
            Assert.True(stage.Until(() => part.canClick));
            var question = part.questionNum;
            // Four things lie there.
            stage.Tap(part.cardTransList.First(c => c.Shown && c.Name != card));
            stage.Run(1.5f);
            Assert.Equal(question, part.questionNum);
            stage.Tap(card);
            // The reply stands there directly after the tap, without any time run.
            Assert.Equal(reply, stage.Subtitle);
            Assert.True(stage.Until(() => part.questionNum > question));
            Assert.Equal(score, part._score);
        }
    }
}
