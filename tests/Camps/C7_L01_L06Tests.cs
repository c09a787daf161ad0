/*
 * Taps and drags through activities of camp 7 and checks the subtitle, counters and marks after
 * each act. Ready opens a part, turns the pages that come before its questions and calls Listen,
 * which waits until canClick is true; Bring waits for canDrag in the same way before it drags.
 * Tests whose part has no such opening half call Open and the waits themselves. Fields such as
 * _extraQuestion and _wrongDescription hold whatever line a script needs at that step, so their
 * names don't tell whether an answer was right.
 */
using Kestova.Camps;
using Kestova.Engine;
using Kestova.Lessons;

namespace Kestova.Tests;

/// <summary>The scripts of lessons 1 to 6 of camp 7.</summary>
public class C7_L01_L06Tests : ScriptTests
{
    // Looks at everything that comes before the questions.
    T Ready<T>(string key) where T : TwoHalves
    {
        var part = Open<T>(key);
        // intersectionNo can be read only from the opened part, and it tells how many pages to
        // turn before the first question.
        Pages(part.intersectionNo);
        Listen(part);
        return part;
    }

    /// <summary>
    /// The message is put together after the wait has ended, so it names the line at which the part
    /// got stuck.
    /// </summary>
    void Listen(QuizPart part) => Assert.True(stage.Until(() => part.canClick, 20), $"closed at \"{stage.Subtitle}\"");

    void Bring(Node item, Node slot)
    {
        // The part is looked up from Root at each look, so the wait also holds when the root
        // changes meanwhile. The short run after the drag lets the drop be judged before the
        // caller checks it.
        Assert.True(stage.Until(() => Root.Get<DragDropPart>()!.canDrag, 20), $"nothing can be dragged at \"{stage.Subtitle}\"");
        stage.Drag(item.Middle, slot.Middle);
        stage.Run(.15f);
    }

    /// <summary>
    /// Milk is simply passed over: the question stays and taps are still taken. Coffee brings an
    /// explanation and closes the part until it has been heard, hence the Listen before the right
    /// answer.
    /// </summary>
    [Fact]
    public void L01_V2_explains_only_what_another_parent_drinks()
    {
        var part = Ready<C7_L01_V2>("C7_L01_V2");
        stage.Tap("milk");
        Assert.Equal(Lines[0], stage.Subtitle);
        Assert.True(part.canClick);
        stage.Tap("coffee");
        Assert.Equal(part.problems[0]._wrongDescription, stage.Subtitle);
        Assert.False(part.canClick);
        Listen(part);
        stage.Tap("tea");
        Assert.True(stage.Until(() => stage.Subtitle == Lines[1], 20));
    }

    /// <summary>
    /// The egg must go into the pan and then onto the plate, so the plate first leaves
    /// questionSubIdx at 0. The reply to the second right drop is stored in _wrongDescription.
    /// </summary>
    [Fact]
    public void L01_V5_wants_two_drops_in_their_order()
    {
        var part = Ready<C7_L01_V5>("C7_L01_V5");
        var (egg, pan, plate) = (part.dragItemsList[0], part.slotItemsList[1]!, part.slotItemsList[0]!);
        Bring(egg, plate);
        Assert.Equal(0, part.questionSubIdx);
        Bring(egg, pan);
        Assert.Equal(part.problems[0]._extraQuestion, stage.Subtitle);
        Bring(egg, plate);
        Assert.Equal(part.problems[0]._wrongDescription, stage.Subtitle);
        Assert.True(stage.Until(() => part.questionNum == 1, 20));
        Assert.True(egg.Shown, "everything lies ready again");
    }

    /// <summary>
    /// number is the index of the wrong thing's reply in both lists: the mother's is used at the
    /// first question, the father's at the second.
    /// </summary>
    [Theory, InlineData("coffee", 5), InlineData("comb", 3)]
    public void L01_V7_lets_each_parent_answer_for_himself(string wrong, int number)
    {
        var part = Ready<C7_L01_V7>("C7_L01_V7");
        foreach (var (reply, right) in new[] { (part.clickMotherWrongContents[number], "towel"), (part.clickFatherWrongContents[number], "razor") })
        {
            stage.Tap(wrong);
            Assert.Equal(reply, stage.Subtitle);
            Listen(part);
            stage.Tap(right);
            // Read after the right tap, so the number must still stand at that moment. If it rose
            // with the tap itself, the wait below would look for one question too many.
            var before = part.questionNum;
            Assert.True(stage.Until(() => part.questionNum > before && part.canClick, 20));
            // Everything lies in another order now.
            stage.Frame();
        }
    }

    [Fact]
    public void L01_V8_writes_words_letter_by_letter()
    {
        var part = Open<C7_L01_V8>("C7_L01_V8");
        Listen(part);
        void Tap(char letter) => stage.Tap(part.cardTransList.First(c => c.Get<CardIdentifier>()!._identifier == $"{letter}"));
        // The first word is bed, so e comes too early and nothing may be written.
        Tap('e');
        Assert.Equal("", part.resultText!.Text);
        stage.Run(1);
        foreach (var word in new[] { "bed", "soap", "comb", "cup", "tea", "egg", "toast", "coat", "bag", "bus" })
        {
            Listen(part);
            // Its letters are laid out.
            stage.Run(.1f);
            // The card is searched anew for each letter, since every word lays out its own
            // letters.
            foreach (var letter in word) Tap(letter);
            Assert.Equal(word, part.resultText.Text);
            var before = part.questionNum;
            stage.Until(() => part.questionNum > before, 20);
        }
        Assert.True(stage.Until(() => stage.Services.QuizScores.Count > 0, 30));
        // Ten words at 100 points make 1000, reported in one entry, and the early e has cost
        // nothing.
        Assert.Equal([1000], stage.Services.QuizScores);
    }

    [Fact]
    public void L03_V5_asks_for_the_next_thing_with_each_drop_into_its_own_place()
    {
        var part = Ready<C7_L03_V5>("C7_L03_V5");
        // Neither what is due later, nor another's place.
        foreach (var (thing, place) in new[] { (1, 1), (0, 2) })
        {
            Bring(part.dragItemsList[thing], part.slotItemsList[place]!);
            Assert.Equal((0, false), (part.questionSubIdx, part.slotItemsList[place]!["right"].Shown));
        }
        // Each drop is answered with the line for the next step, which lies in a different field
        // each time. That line must also be the only one in Asking, so that older requests aren't
        // repeated.
        foreach (var (i, line) in new[] { part.problems[4]._extraQuestion, part.problems[4]._wrongDescription, part.uses[0] }.Index())
        {
            Bring(part.dragItemsList[i], part.slotItemsList[i]!);
            Assert.Equal(line, stage.Subtitle);
            Assert.Equal(line, Assert.Single(stage.Player.Asking.Lines).Line);
        }
        Assert.True(stage.Until(() => part.questionNum == 5, 20));
        stage.Frame();
        Assert.Equal(Lines[5], stage.Subtitle);
    }

    [Fact]
    public void L04_V7_wants_all_clocks_and_each_only_once()
    {
        var part = Ready<C7_L04_V7>("C7_L04_V7");
        foreach (var time in new[] { "8:10", "4:40", "7:40" })
        {
            // Only two clocks are near.
            Assert.True(stage.Until(() => part.canClick && IsNear(time), 20));
            stage.Tap(time);
            // What was found can't be found again.
            stage.Tap(time);
            Assert.True(stage[time]["right"].Shown);
        }
        Assert.Equal(part.problems[1]._extraQuestion, stage.Subtitle);
        Assert.True(stage.Until(() => part.questionNum == 2 && part.canClick, 20));
        Assert.True(stage.Until(() => !IsNear("7:40"), 2), "others come near");
        // Active is counted instead of Shown, because found clocks may have moved out of sight, as
        // 7:40 just has, and keep their marks.
        Assert.Equal(3, part.btnsList.Count(clock => clock["right"].Active));

        bool IsNear(string time) => part.btnsList.Any(clock => clock.Name == time && clock.Shown);
    }

    /// <summary>
    /// For the first question "two" is wrong and "one" is right. The right tap after a mistake
    /// leads on without points and sets the count of mistakes back to 0. In the second question
    /// both taps are wrong, and the second of them leads on.
    /// </summary>
    [Fact]
    public void L04_V8_lets_every_clock_say_its_time_and_hears_the_next_tap_at_once()
    {
        var part = Ready<C7_L04_V8>("C7_L04_V8");
        stage.Tap("two");
        Assert.Equal(part.btnInfos[0].btnContents[1], stage.Subtitle);
        stage.Tap("one");
        Assert.True(stage.Until(() => part.questionNum == 1 && part.canClick, 20));
        // Who taps one clock after the other earns nothing by it.
        Assert.Equal((0, 0), (part._score, part._clickWrongCount));
        // Two mistakes in a row lead on.
        stage.Tap("one");
        Assert.Equal(part.btnInfos[1].btnContents[0], stage.Subtitle);
        stage.Tap("two");
        Assert.True(stage.Until(() => part.questionNum == 2, 20));
        Assert.Equal(0, part._score);
    }

    [Fact]
    public void L06_V3_tells_and_asks_by_turns()
    {
        var part = Open<C7_L06_V3>("C7_L06_V3");
        Assert.False(part.canClick);
        Pages(1);
        // Thing 5 is wrong and leaves the question open; thing 0 is the right one and is gone
        // afterwards.
        Bring(part.dragItemsList[5], part.slotItemsList[0]!);
        Assert.Equal(part.problems[1]._wrongDescription, stage.Subtitle);
        Bring(part.dragItemsList[0], part.slotItemsList[0]!);
        Assert.Equal(part.problems[1]._extraQuestion, stage.Subtitle);
        Assert.True(stage.Until(() => stage.Player.nextButtonObj!.Shown, 20));
        Assert.Equal((2, false), (part.questionNum, part.dragItemsList[0].Shown));
        // The camera is gone, so nobody goes back to its question.
        stage.Player.Previous();
        Assert.Equal(2, part.questionNum);
    }
}
