/*
 * Plays scripts of lessons 7 to 12 and checks the rules of their quizzes: which order of answers
 * counts, what a mistake costs and what comes back after it. Begin opens a script and finds the
 * wanted part in its tree, because that part need not be the first one. From there each test waits
 * with Until for a question number together with canClick, as the number alone doesn't say that
 * input is taken. Things, places and cards are looked up by name or identifier, often only among
 * the shown ones.
 */
using Kestova.Camps;
using Kestova.Engine;
using Kestova.Lessons;

namespace Kestova.Tests;

/// <summary>The scripts of lessons 7 to 12 of camp 12.</summary>
public class C12_L07_L12Tests : ScriptTests
{
    /// <summary>
    /// The message is built after the wait is over, so it names the subtitle at which the script
    /// hangs.
    /// </summary>
    void Until(Func<bool> so, float atMost = 40) => Assert.True(stage.Until(so, atMost), $"still waits at \"{stage.Subtitle}\"");

    // Some parts begin with a story, and others with another quiz.
    T Begin<T>(string key) where T : Part
    {
        // Opened as a plain Part, since the one that opens need not be a T. First throws if the
        // tree holds no T at all.
        Open<Part>(key);
        return Root.AllBelow<T>().First();
    }

    /// <summary>
    /// Cards without an identifier are passed over. If none matches, the result is null in spite of
    /// the return type, and the test breaks where it uses the card.
    /// </summary>
    static Node Card(CardQuizPart part, string name) => Array.Find(part.cardTransList, c => c.Get<CardIdentifier>()?._identifier == name)!;

    [Fact]
    public void L07_V3_wants_things_in_their_places_and_some_only_touched()
    {
        var part = Begin<C12_L07_V03>("C12_L07_V3");
        // Each question has its own.
        Node Thing(string name) => part.dragItemList.First(t => t.Shown && t.Name == name);
        Node Place(string name) => part.slotItemList.First(p => p.Shown && p.Name == name);
        foreach (var (question, problem) in part.problems.Index())
        {
            Until(() => part.questionNum == question && part.canClick);
            stage.Run(.5f);
            var (thing, place) = (part.dragname, part.dropname);
            // A blank dragname means that nothing is dragged: the thing named like the place is to
            // be touched. Another thing is touched first and must leave the question open.
            if (thing == " ")
            {
                stage.Tap(part.dragItemList.First(t => t.Shown && t.Name != place));
                Assert.True(part.canClick);
                stage.Tap(Thing(place));
            }
            else
            {
                stage.Drag(Thing(thing).Middle, Place(place).Middle);
                // A place has a child for the thing, named like it, which shows once the thing has
                // been accepted.
                Assert.True(Place(place)[thing].Shown);
            }
            Assert.False(part.canClick);
        }
        Until(() => Ends == 1);
    }

    [Fact]
    public void L08_V5_takes_the_things_of_a_guest_in_any_order()
    {
        var part = Begin<C12_L08_V5>("C12_L08_V5");
        Pages(2);
        void Bring(string thing, string guest) =>
            stage.Drag(part.dragItemList.First(t => t.Name == thing).Middle, part.slotItemList.First(g => g.Name == guest).Middle);
        Until(() => part.questionNum == 0 && part.canClick);
        // The fork isn't Priya's, so nothing is counted; the plate is all she needs for the next
        // question.
        Bring("fork", "Priya");
        Assert.Equal(0, part.slot_count);
        Until(() => part.canClick);
        Bring("plate", "Priya");
        Until(() => part.questionNum == 1 && part.canClick);
        stage.Frame();
        Assert.All(part.dragItemList.Where(thing => thing.Name is "bowl" or "chopsticks"), thing => Assert.True(thing.Shown));
        Bring("chopsticks", "Yuki");
        // Yuki wants two things. The first only raises slot_count to 1, and the second brings the
        // next guest and sets the count back to 0.
        Assert.Equal((1, 1), (part.questionNum, part.slot_count));
        Bring("bowl", "Yuki");
        Until(() => part.questionNum == 2);
        Assert.Equal(0, part.slot_count);
    }

    [Fact]
    public void L11_V2_takes_the_time_before_the_channel_and_counts_neither_twice()
    {
        var part = Begin<C12_L11_V2>("C12_L11_V2");
        Pages(6);
        Node Answer(string name) => part.btnsList.First(b => b.Name == name);
        // The questions of this quiz are counted from intersectionNo and not from 0.
        Until(() => part.questionNum == part.intersectionNo && part.canClick);
        stage.Tap(Answer("6 o'clock"));
        // The same right answer twice must not pass for both halves: the part still takes input,
        // and only the channel moves it on.
        stage.Tap(Answer("6 o'clock"));
        Assert.True(part.canClick);
        stage.Tap(Answer("channel one"));
        Assert.True(part.cells[0].Shown);
        Until(() => part.questionNum == part.intersectionNo + 1);
    }

    [Fact]
    public void L11_V4_takes_letters_that_are_thrown_in_their_turn()
    {
        var part = Begin<C12_L11_V4>("C12_L11_V4");
        Pages(6);
        Until(() => part.questionNum == 0 && part.canClick);
        var field = part.Node["sheets"][0].Below<InputField>()!;
        void Throw(char letter) => stage.Tap(part.Node["sheets"][0].AllBelow<ThrownLetter>().First(l => l.letters == $"{letter}").Node);
        // The s comes too early and leaves no trace. The n brings the text to "tenni", and now the
        // s has its turn. No other letter is tapped, so the rest gets there by itself.
        Throw('s');
        Throw('n');
        Until(() => field.Text == "tenni");
        Throw('s');
        Until(() => field.Text == "tennis");
        part.Submit();
        Until(() => part.questionNum == 1);
    }

    [Fact]
    public void L12_V4_winds_the_clock_by_five_minutes_a_tap_and_back_if_need_be()
    {
        var pictures = Begin<C12_L12_V4_1>("C12_L12_V4");
        var clocks = Root.AllBelow<C12_L12_V4>().First();
        foreach (var (question, problem) in pictures.problems.Index())
        {
            Until(() => pictures.questionNum == question && pictures.canClick);
            // The words change places.
            stage.Frame();
            stage.Tap(Card(pictures, problem._answer));
        }
        Until(() => clocks.questionNum == 0 && clocks.canClick);
        // Looks the clock up at each call, so it follows the question that is being asked.
        float Hand() => clocks.Node["clocks"][clocks.questionNum]["clock"]["minute"].Angle;
        // The numbers are the taps each question needs: two for the first and three for the
        // second.
        foreach (var (question, taps) in new[] { 2, 3 }.Index())
        {
            Until(() => clocks.questionNum == question && clocks.canClick);
            for (var tap = 1; tap <= taps; tap++)
            {
                stage.Tap(Card(clocks, clocks.problems[question]._answer));
                stage.Run(.1f);
                // Five minutes are 30 degrees. The first clock goes forward, to -30 and -60; the
                // second goes back from -360, to -330, -300 and -270. One degree of difference is
                // allowed.
                Assert.Equal(question == 0 ? -30 * tap : -360 + 30 * tap, Hand(), 1f);
                // The last tap needed closes the question, so the clock can't be wound past its
                // time.
                Assert.Equal(tap < taps, clocks.canClick);
                stage.Run(.6f);
            }
        }
        Assert.Equal(180, clocks.firstTime[1].Minutes);
    }

    [Fact]
    public void L12_V5_keeps_its_cross_while_the_question_is_told_again()
    {
        var part = Begin<C12_L12_V5>("C12_L12_V5");
        Until(() => part.canClick);
        stage.Run(.5f);
        var thing = part.dragItemList.First(t => t.Shown && t.Name == part.dragname);
        var wrong = part.slotItemList.First(p => p.Shown && p.Name != part.dropname);
        stage.Drag(thing.Middle, wrong.Middle);
        // After 2.8 seconds the thing is still away and the cross still stands; only then may up
        // to 6 seconds pass until the thing is home and can be dragged again.
        stage.Run(2.8f);
        Assert.Equal((0, false, true), (part.questionNum, thing.Shown, wrong[thing.Name]["wrong"].Shown));
        Until(() => thing.Shown && part.canClick, 6);
        stage.Drag(thing.Middle, part.slotItemList.First(p => p.Name == part.dropname).Middle);
        Until(() => part.questionNum == 1);
    }

    [Fact]
    public void L12_V8_falls_after_a_mistake_and_brings_all_cards_back()
    {
        var part = Begin<C12_L12_V8>("C12_L12_V8");
        Pages(1);
        Until(() => part.questionNum == 0 && part.canClick);
        stage.Tap(Card(part, "boarding pass"));
        Until(() => part.questionNum == 1 && part.canClick);
        Assert.False(Card(part, "boarding pass").Shown);
        Assert.True(part.obj[1].Shown);
        stage.Run(.5f);
        // Any shown card but the answer will do to cause the fall, which takes the quiz back to
        // question 0 and not just to the start of question 1.
        stage.Tap(part.cardTransList.First(c => c.Shown && c.Name != part.problems[1]._answer));
        stage.Run(1);
        Assert.True(part.Node["fall"].Shown && !part.canClick);
        Until(() => part.questionNum == 0 && part.canClick);
        stage.Run(.5f);
        Assert.True(Card(part, "boarding pass").Shown && part.obj[0].Shown && part.Node["rocket"].Shown);
        // Played from the first question again, which works only if the fall gave back the card
        // that was used before it.
        foreach (var (question, problem) in part.problems.Index())
        {
            Until(() => part.questionNum == question && part.canClick);
            stage.Run(.5f);
            stage.Tap(Card(part, problem._answer));
        }
        Until(() => !part.Node["rocket"].Shown);
        Assert.True(part.obj[^1].Shown);
        // The rocket is gone and the last picture shows, but the script has to go on for more than
        // three seconds before it ends.
        stage.Run(3);
        Assert.Equal(0, Ends);
        Until(() => Ends == 1);
    }

    [Fact]
    public void L10_V4_is_read_alone_from_the_cage_on()
    {
        var part = Begin<C12_L10_V4>("C12_L10_V4");
        Pages(6);
        stage.Run(5);
        // Five seconds change nothing: the story stands at its quiz page without a next button,
        // and only touching the cage turns the page.
        Assert.Equal((part.quiz, false), (part.L_idx, stage.Player.nextButtonObj!.Shown));
        stage.Tap(part.s_parent!.Tree().First(n => n.Name == "cage"));
        stage.Run(1);
        Assert.Equal(part.quiz + 1, part.L_idx);
        Pages(3);
        Assert.Equal(1, Ends);
    }
}
