/*
 * Plays the scripts of camp 4, lessons 17 to 20, on the stage of ScriptTests, and checks
 * subtitles, scores and visible nodes at chosen moments. A test opens a lesson by its key with
 * Open, turns the told pages with Pages where there are some, and then taps or drags as a child
 * would. Run moves the clock by a fixed time, to look into the middle of a sequence; Until runs on
 * to a condition, where the exact moment doesn't matter. The two tests of the spelling game also
 * share Lay and Depth, which need a C4_L18_V7 as the current part.
 */
using Kestova.Camps;
using Kestova.Lessons;

namespace Kestova.Tests;

/// <summary>What the scripts of camp 4, lessons 17 to 20, promise: who replies to what, what a right answer changes, and what a sinking ship costs.</summary>
public class C4AfternoonTests : ScriptTests
{
    /// <summary>
    /// The frame after Play comes before the part is handed out. The cast fails the test at once
    /// when the key leads to a script other than T.
    /// </summary>
    T Open<T>(string key) where T : Part
    {
        stage.Services.Stays = true;
        stage.Play(key);
        stage.Frame();
        return (T)stage.Player.CurrentPart!;
    }

    /// <summary>
    /// Turns a page only when the button is shown, so a page that never ends fails here, with the
    /// line at which it hung.
    /// </summary>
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
    public void Who_is_tapped_wrongly_says_what_he_does_and_a_right_reply_is_heard_before_the_next_question()
    {
        var part = Open<C4_L17_V3>("C4_L17_V3");
        Pages(2);
        stage.Tap("cooking");
        Assert.Equal(("No, he isn't. He is cooking.", 0), (stage.Subtitle, part._score));
        stage.Run(.2f);
        stage.Tap("typing");
        // This tap comes before any time has passed. If it counted as well, the score below would
        // be 200 instead of 100.
        stage.Tap("typing");
        // Half a second later the praise is heard, but the score is still 0: points and the next
        // question come together, when taps are allowed again.
        stage.Run(.5f);
        Assert.Equal(("Yes! She is typing. Tap, tap, tap!", 0), (stage.Subtitle, part._score));
        Assert.True(stage.Until(() => part.isCanClick));
        Assert.Equal(("Who is writing?", 100, true), (stage.Subtitle, part._score, stage["typing"]["right"].Shown));
    }

    /// <summary>
    /// A right answer gives 100 and leads to question 1. A wrong one gives nothing, and leads on
    /// only if questions aren't repeated; otherwise question 0 comes again.
    /// </summary>
    [Theory]
    [InlineData("Yes", false, 1, 100)]
    [InlineData("No", false, 1, 0)]
    [InlineData("No", true, 0, 0)]
    public void A_door_shows_the_truth_and_is_closed_for_the_next_question(string answer, bool repeats, int next, int score)
    {
        var part = Open<C4_L17_V7>("C4_L17_V7");
        part.isRepeatQuestion = repeats;
        Assert.True(stage.Until(() => part.isCanClick));
        stage.Tap(answer);
        // Child 0 is the closed door and child 1 the open one. The pair is kept here because the
        // current index may have moved on when it is looked at again.
        var first = part.questionTransList[0];
        Assert.True(stage.Until(() => first[1].Shown));
        Assert.False(first[0].Shown);
        stage.Run(2.5f);
        Assert.True(first[1].Shown);
        Assert.True(stage.Until(() => part.isCanClick));
        Assert.Equal((next, score), (part._currentIndex, part._score));
        // In the repeating case next is 0, so this looks at the very door that was open before and
        // must be closed again.
        Assert.Equal((true, false), (part.questionTransList[next][0].Shown, part.questionTransList[next][1].Shown));
    }

    [Fact]
    public void A_star_wanders_with_the_questions_and_each_answer_is_said_in_a_sentence()
    {
        var part = Open<C4_L17_V8>("C4_L17_V8");
        // Gives the places of all lit stars, so that comparing with [1] also proves that star 0
        // has gone out.
        int[] Stars() => [.. part.points.Index().Where(p => p.Item["right"].Active).Select(p => p.Index)];
        Assert.True(stage.Until(() => part.canClick));
        Assert.Equal([0], Stars());
        stage.Tap("typing");
        stage.Frame();
        Assert.Equal(("She is typing.", 0), (stage.Subtitle, part._score));
        Assert.True(stage.Until(() => part.canClick));
        Assert.Equal(100, part._score);
        Assert.Equal([1], Stars());
    }

    // Letters and places have the same names; a letter is what can be dragged.
    void Lay(char letter, int place, int word = 0)
    {
        var part = (C4_L18_V7)stage.Player.CurrentPart!;
        // A laid letter has left its home, so First finds the next one with that name. After the
        // first R of "corner" lies on place 2, 'r' means the second R.
        var card = part.letter_objs[word].Children.SelectMany(home => home.Children).First(c => c.Name == $"{letter}");
        stage.Drag(card.Middle, part.slot_objs[word][1][place].Middle);
        stage.Frame();
    }

    /// <summary>
    /// The index of the first active ship picture, 0 for an unharmed ship, or -1 if none is active.
    /// </summary>
    static int Depth(C4_L18_V7 part) => part.ships.ToList().FindIndex(s => s.Active);

    [Fact]
    public void Five_misses_sink_the_ship_and_the_next_try_begins_with_a_letter_in_its_place()
    {
        var part = Open<C4_L18_V7>("C4_L18_V7");
        Assert.True(stage.Until(() => part.canClick));
        Lay('l', 0);
        for (var miss = 1; miss <= 5; miss++)
        {
            Assert.False(part.gameover!.Shown);
            Lay('e', 1);
            stage.Run(.1f);
            // Misses 1 to 4 show pictures 1 to 4; the fifth gives 5 % 5 = 0, as the first picture
            // is back when the game is over.
            Assert.Equal(miss % 5, Depth(part));
        }
        Assert.True(part.gameover!.Shown);
        stage.Tap("again");
        stage.Frame();
        Assert.Equal((false, 0, 0), (part.gameover.Shown, part.questionNum, part._score));
        // Lists the letters that aren't with their first parent after the restart. There are four,
        // though the test itself had laid just the L.
        Assert.Equal(["l", "o", "c", "c"], part.orignal_pair.Where(pair => pair.child!.Parent != pair.parent).Select(pair => pair.child!.Name));
        Assert.Equal("l", part.slot_objs[0][1][0][0].Name);
    }

    [Fact]
    public void A_word_is_complete_when_each_place_holds_one_letter_even_if_two_are_equal()
    {
        var part = Open<C4_L18_V7>("C4_L18_V7");
        Assert.True(stage.Until(() => part.canClick));
        // NextQuestion counts up by one, so 2 leads to word 3, whose completion ends the part.
        part.questionNum = 2;
        part.NextQuestion();
        stage.Frame();
        foreach (var (place, letter) in "corne".Index()) Lay(letter, place, 3);
        // The second R can't lie on the first one, which is no miss.
        Lay('r', 2, 3);
        Assert.Equal((1, 0, 0), (part.slot_objs[3][1][2].Children.Count, part._score, Depth(part)));
        Lay('r', 5, 3);
        stage.Run(.5f);
        Assert.True(part.slot_objs[3].Shown);
        Assert.True(stage.Until(() => Ends == 1));
        Assert.Equal((100, 0), (part._score, Depth(part)));
    }
}
