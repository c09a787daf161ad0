/*
 * Plays scripts of camp 4, lessons 21 to 24, and checks when they begin to listen and what a tap
 * sets going. Open starts a lesson by its key and Pages turns its told pages; what follows the
 * last page is the instruction, during which answers must still be refused. Time passes through
 * Run, Frame and Until, so a test can look at a throw in mid-flight.
 */
using Kestova.Camps;
using Kestova.Lessons;

namespace Kestova.Tests;

/// <summary>What the scripts of camp 4, lessons 21 to 24, promise: who waits for whom, what a right answer changes, and how the games end.</summary>
public class C4EveningTests : ScriptTests
{
    T Open<T>(string key) where T : Part
    {
        stage.Services.Stays = true;
        stage.Play(key);
        stage.Frame();
        return (T)stage.Player.CurrentPart!;
    }

    void Pages(int count)
    {
        for (var i = 0; i < count; i++)
        {
            Assert.True(stage.Until(() => stage.Player.nextButtonObj!.Shown), $"no button after \"{stage.Subtitle}\"");
            stage.Player.Next();
            stage.Frame();
        }
    }

    [Fact]
    public void What_is_thrown_spins_to_the_clown_who_has_it_from_then_on()
    {
        var part = Open<C4_L21_V3>("C4_L21_V3");
        Pages(2);
        var hat = stage["ring/top hat"][0];
        stage.Tap("ring/top hat");
        // A second tap throws nothing.
        stage.Tap("ring/top hat");
        // At .65 seconds the hat is near its target, but nothing is scored yet. At 1.55 seconds it
        // is hidden, and the clown's own hat, another node, is shown in its place.
        stage.Run(.65f);
        Assert.True(Vector2.Distance(hat.WorldPosition, part.c_target_1!.WorldPosition) < 60);
        Assert.Equal((0, false), (part._score, part.caught!["top hat"].Shown));
        stage.Run(.9f);
        Assert.Equal((100, false, true, "Now throw the ring, please!"), (part._score, hat.Shown, part.caught["top hat"].Shown, stage.Subtitle));
    }

    [Theory]
    [InlineData("C4_L21_V2", 5, null)]
    [InlineData("C4_L21_V4", 3, "artists")]
    public void Nothing_can_be_answered_before_the_instruction_is_over(string key, int pages, string? panel)
    {
        var part = Open<IntroTapPart>(key);
        Pages(pages);
        Assert.Equal((false, false), (part.isCanClick, stage.Player.nextButtonObj!.Shown));
        // The panel must not be found at all while the instruction is heard; it is looked up again
        // once taps are allowed. A null panel skips both checks.
        Assert.True(panel is null || stage.Find(panel) is null, "the panel is open already");
        Assert.True(stage.Until(() => part.isCanClick));
        // The line after the intro sections is passed over, hence the + 1: with five sections this
        // is contentList[6].
        Assert.Equal(part.contentList[part.introSectionCount + 1], stage.Subtitle);
        Assert.True(panel is null || stage[panel].Shown);
    }

    [Fact]
    public void Who_is_shown_how_to_tap_is_asked_afterwards()
    {
        var part = Open<C4_L21_V2>("C4_L21_V2");
        // Set after the part has opened but before its pages are turned, so the tutorial is on
        // when the instruction is reached.
        part.isTutorial = true;
        Pages(5);
        Assert.True(stage.Until(() => part.isCanClick), "nobody asks");
    }
}
