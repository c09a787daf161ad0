/*
 * Plays two scripts of the first lesson of camp 6 and compares the subtitles with sentences
 * written out here, so a changed wording makes these tests fail. Each test opens its script, turns
 * pages or waits until the part listens, and then taps cards by name.
 */
using Kestova.Camps;

namespace Kestova.Tests;

/// <summary>The scripts of lessons 1 to 4 of camp 6.</summary>
public class C6MorningTests : ScriptTests
{
    [Fact]
    public void L01_V2_the_last_place_leads_on_to_the_statements_and_previous_tells_the_one_before()
    {
        var part = Open<C6_L01_V2>("C6_L01_V2");
        Pages(1);
        stage.Run(1.1f);
        Assert.Equal("The trains sleep here at night.", stage.Subtitle);
        stage.Until(() => stage.Player.nextButtonObj!.Shown);
        stage.Player.Previous();
        stage.Run(1.1f);
        Assert.Equal("Look down from the hill. That's our town!", stage.Subtitle);
        // Previous went back to the first place, so six pages lead from there to the statements.
        Pages(6);
        Assert.True(stage.Until(() => part.isCanClick));
        stage.Tap("No");
        stage.Run(.1f);
        Assert.Equal("No! There are doctors and beds in it.", stage.Subtitle);
    }

    [Fact]
    public void L01_V4_takes_no_answer_before_the_first_question_is_asked_and_a_mistake_takes_the_first_card_back()
    {
        var part = Open<C6_L01_V4>("C6_L01_V4");
        stage.Run(.5f);
        stage.Tap("shop");
        Assert.False(stage["shop"].Child("right")!.Shown);
        stage.Until(() => part.canClick);
        stage.Tap("shop");
        Assert.True(stage["shop"].Child("right")!.Shown);
        // A wrong second card takes back the mark of the first one too, so the pair has to be
        // started again.
        stage.Tap("park");
        Assert.False(stage["shop"].Child("right")!.Shown);
        stage.Run(1);
        stage.Tap("bank");
        // The answer consists of two cards, and the reply comes only after the second.
        stage.Tap("shop");
        stage.Run(.6f);
        Assert.Equal("There is a bank next to the cheese shop.", stage.Subtitle);
        Assert.True(stage.Until(() => part.questionNum == 1));
        Assert.Equal((false, true), (part._parent!.Child("Cheese Street")!.Shown, part._parent.Child("Cat Street")!.Shown));
    }
}
