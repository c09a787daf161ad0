/*
 * Plays activities of lessons 7 to 10 and checks what is said, written or offered after each act.
 * Press moves a script on through its spoken pages, and waits on canClick come before taps that
 * must count. Expected lines are read from the part's problems and content lists, where the index
 * is the question or the thing concerned. The number of presses and the question numbers belong
 * together: a page added to a lesson shifts both.
 */
using Kestova.Camps;
using Kestova.Engine;
using Kestova.Lessons;

namespace Kestova.Tests;

/// <summary>The scripts of lessons 7 to 12 of camp 7.</summary>
public class C7_L07_L12Tests : ScriptTests
{
    [Fact]
    public void L07_V3_listens_to_both_friends_and_takes_their_instruments_in_order()
    {
        var part = Open<C7_L07_V3>("C7_L07_V3");
        Press();
        Assert.Equal((part.introContents[1].content, false), (stage.Subtitle, part.btnPanel!.Shown));
        Assert.True(stage.Until(() => part.canClick));
        Assert.Equal(part.problems[1]._questionText, stage.Subtitle);
        // The drum comes first, so the violin is a mistake here and right only after it.
        stage.Tap("violin");
        Assert.Equal(part.problems[1]._wrongDescription, stage.Subtitle);
        Assert.True(stage.Until(() => part.canClick));
        // A finger that taps twice doesn't err.
        stage.Tap("drum");
        // The repeated tap must leave the count at 1 and the part open; otherwise the violin would
        // no longer be the second step.
        stage.Tap("drum");
        Assert.Equal((true, 1), (part.canClick, part._clickedItemIdx));
        stage.Tap("violin");
        Assert.Equal((part.problems[1]._extraQuestion, 1), (stage.Subtitle, part.questionNum));
        Assert.True(stage.Until(() => part.questionNum == 2 && part.canClick));
        Assert.DoesNotContain(part.btnsList, instrument => instrument["right"].Shown);
    }

    [Fact]
    public void L08_V3_writes_times_into_their_rows_even_when_one_is_passed_over()
    {
        var part = Open<C7_L08_V3>("C7_L08_V3");
        // Gives the text of all places in one string, with "_" for an empty one, so that both the
        // digits and their positions are compared.
        string Written() => string.Concat(part.rightItemsList.Select(place => place.Get<Label>()!.Text is "" ? "_" : place.Get<Label>()!.Text));
        void Type(string time)
        {
            Assert.True(stage.Until(() => part.canClick));
            // The numbers of each time are set out anew.
            stage.Run(.1f);
            // Subtracting '0' turns the character into its index, '7' into 7, so cardTransList
            // must hold the digits in rising order from 0.
            foreach (var digit in time) stage.Tap(part.cardTransList[digit - '0']);
        }
        Press();
        // 7 is right and stays, 5 is refused; typing 45 then completes 745 without a second 7.
        Type("75");
        Assert.Equal(("7_______________", part.problems[1]._wrongDescription), (Written(), stage.Subtitle));
        Type("45");
        Assert.Equal(("745_____________", part.problems[1]._extraQuestion), (Written(), stage.Subtitle));
        Assert.True(stage.Until(() => part.questionNum == 2));
        Type("3");
        // Passes over the second time after only its first digit. Its other two places stay empty,
        // and 450 must begin at index 6, in its own row, instead of filling the gap.
        stage.Player.Refresh();
        Press();
        // Fox asks when it ends.
        Press();
        Type("450");
        Assert.Equal("7453__450_______", Written());
    }

    [Fact]
    public void L09_V7_rings_and_asks_again_unless_somebody_has_answered()
    {
        var part = Open<C7_L09_V7>("C7_L09_V7");
        // Eight presses lead to question 8, the first one asked against the clock.
        for (var page = 0; page < 8; page++) Press();
        Assert.True(stage.Until(() => part.canClick && stage.Subtitle == part.problems[8]._questionText));
        stage.Tap("foot");
        Assert.Equal(part.problems[8]._wrongDescription, stage.Subtitle);
        Assert.True(stage.Until(() => part.clock!.Get<Speaker>()!.IsPlaying));
        Assert.True(stage.Until(() => stage.Subtitle == part.problems[8]._questionText));
        // In the last moment: nobody interrupts the reply.
        Assert.True(stage.Until(() => part.elapsedTime > part.clockLimitTime - .5f));
        stage.Tap("ear");
        stage.Run(1);
        Assert.Equal((part.problems[8]._extraQuestion, false), (stage.Subtitle, part.clock!.Get<Speaker>()!.IsPlaying));
        foreach (var (i, thing) in new[] { "shoe", "bag", "bus", "bike", "school" }.Index())
        {
            Assert.True(stage.Until(() => part.canClick && part.questionNum == 9 + i));
            stage.Tap(thing);
        }
        Assert.True(stage.Until(() => part.questionNum == part.problems.Length));
        // After the last question a whole limit passes once more. The last reply must still stand,
        // which shows that nothing is asked again.
        stage.Run(part.clockLimitTime + 1);
        Assert.Equal(part.problems[13]._extraQuestion, stage.Subtitle);
    }

    [Fact]
    public void L10_V2_packs_what_is_found_and_never_shows_it_again()
    {
        var part = Open<C7_L10_V2>("C7_L10_V2");
        IEnumerable<string> Offered() => part.btnsList.Where(b => b.Shown).Select(b => b.Name);
        // The subtitle is compared straight after the tap, so the reply must begin at once, before
        // any stage time passes.
        void Tap(string thing, string? says)
        {
            Assert.True(stage.Until(() => part.canClick), stage.Subtitle);
            stage.Tap(thing);
            Assert.Equal(says, stage.Subtitle);
        }
        Press();
        Tap("Yes", part.problems[1]._wrongDescription);
        Tap("No", part.problems[1]._extraQuestion);
        Tap("Yes", part.problems[2]._extraQuestion);
        Press();
        Assert.DoesNotContain("Yes", Offered());
        Tap("tent", part.rightAnswerContents[4]);
        Assert.True(stage.Until(() => part.canClick));
        // After a find the question goes on in the words of _extraQuestion; after the wrong book
        // it returns to _questionText.
        Assert.Equal(part.problems[4]._extraQuestion, stage.Subtitle);
        Tap("book", part.wrongAnswerContents[6]);
        Assert.True(stage.Until(() => part.canClick));
        Assert.Equal(part.problems[4]._questionText, stage.Subtitle);
        Tap("torch", part.rightAnswerContents[2]);
        Tap("sleeping bag", part.rightAnswerContents[5]);
        Press();
        Assert.True(stage.Until(() => part.canClick));
        // Tent, torch and sleeping bag are packed and must be missing here. The list is compared
        // in the order of btnsList.
        Assert.Equal(["boots", "umbrella", "raincoat"], Offered());
    }
}
