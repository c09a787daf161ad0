/*
 * Plays two tapping scripts on a simulated stage: a test opens a part by its key, turns pages with
 * Pages, and lets time pass with Run or Until before it compares subtitle, score and flags. All
 * steps of a test share that stage, so each check depends on the time the earlier steps have used.
 */
using Kestova.Camps;
using Kestova.Lessons;

namespace Kestova.Tests;

/// <summary>What the scripts of camp 4, lessons 9 to 16, promise: waits, fixed texts, and what a right answer changes.</summary>
public class C4_L16Tests : ScriptTests
{
    [Fact]
    public void An_itchy_talk_keeps_its_rhythm_and_its_buttons_come_after_it()
    {
        Open<C4_L16_V4>("C4_L16_V4");
        stage.Run(1.6f);
        // Each line is checked before its own seconds are run, so after the 1.6 at the start the
        // checks fall at 1.6, 3.6, 5.6, 8.6 and 9.6.
        foreach (var (line, seconds) in new[] { ("I am itchy!", 2f), ("Where?", 2), (Lines[0], 3), ("Okay", 1), ("Ahhh! That feels good!", .5f) })
        {
            Assert.Equal((line, false), (stage.Subtitle, stage.Player.nextButtonObj!.Shown));
            stage.Run(seconds);
        }
        Pages(3);
        Assert.Equal(Lines[3], stage.Subtitle);
    }

    [Fact]
    public void A_scratched_place_is_gone_and_a_wrong_one_stays()
    {
        var part = Open<C4_L16_V4>("C4_L16_V4");
        Pages(3);
        var places = part.Node.Child(part.introSectionCount + 1)!;
        stage.Tap("leg");
        stage.Run(.6f);
        stage.Tap("neck");
        // No time passes between the two taps; 100 points and answerNum 1 at the end show that the
        // pair counts once.
        stage.Tap("neck");
        stage.Run(1.2f);
        Assert.Equal("Ahhh! That feels good!", stage.Subtitle);
        Assert.True(stage.Until(() => part.isCanClick));
        Assert.Equal((false, true, 100, 1), (places["neck"].Shown, places["leg"].Shown, part._score, part.answerNum));
    }

    [Fact]
    public void Places_light_up_before_an_instruction_leads_to_the_taps()
    {
        var part = Open<C4_L16_V2>("C4_L16_V2");
        Pages(6);
        Assert.Equal((part.tap_str, false), (stage.Subtitle, part.isCanClick));
        // This tap comes while isCanClick is false, so the score must still be 0 when taps are
        // allowed.
        stage.Tap("tummy");
        Assert.True(stage.Until(() => part.isCanClick));
        Assert.Equal((0, part.contentList[6]), (part._score, stage.Subtitle));
    }
}
