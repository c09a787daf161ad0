/*
 * Plays the lesson part "demo_lacking" from start to end, dragging cards onto places and watching
 * the part's answer count. The one test is a single run in which each step needs the state left by
 * the one before: the carrot goes to the hand, then honey and spoon go to the left and right
 * places, and then the lesson advances.
 */
using Kestova.Lessons;

namespace Kestova.Tests.Lessons;

/// <summary>Cards that find their places by touching them.</summary>
public class TouchDragTests
{
    readonly LessonStage stage = FinishTests.Stage();

    TouchDragPart Part => stage.World.Find<TouchDragPart>()!;

    /// <summary>
    /// Single fails if no visible card has this name, or if two have it, so a card that was used
    /// must still be on show to be dragged again.
    /// </summary>
    Item Card(string name) => stage.World.Root.AllBelow<Item>(hidden: false).Single(card => card.Node.Name == name);

    /// <summary>
    /// The count is compared right after the drop, with no time run in between, so a right answer
    /// must count at once.
    /// </summary>
    void Bring(string card, string place, bool isRight = true)
    {
        var before = Part.answerNum;
        stage.Drag(Card(card).Node.Middle, stage[place].Middle);
        Assert.Equal(before + (isRight ? 1 : 0), Part.answerNum);
    }

    [Fact]
    public void Each_card_has_its_turn_and_counts_once()
    {
        stage.Services.Stays = true;
        stage.Play("demo_lacking");
        Assert.True(stage.Until(() => stage.Player.nextButtonObj!.Shown, 20));
        stage.Player.Next();
        Assert.True(stage.Until(() => Part.isCanClick, 5));
        Assert.False(stage.Player.nextButtonObj!.Shown);

        var home = Card("honey").Node.WorldPosition;
        Bring("honey", "hand", isRight: false);
        Assert.Equal(home, Card("honey").Node.WorldPosition);
        // Dropped where there is no place, a card goes home just as it does from a wrong one.
        home = Card("carrot").Node.WorldPosition;
        stage.Drag(Card("carrot").Node.Middle, Card("carrot").Node.Middle + new System.Numerics.Vector2(300, 0));
        Assert.Equal((0, home), (Part.answerNum, Card("carrot").Node.WorldPosition));
        // Whoever only taps it sees that it can be taken.
        stage.Tap(Card("carrot").Node.Middle);
        Assert.True(Card("carrot").Node.Swell > 0);

        Bring("carrot", "hand");
        Assert.True(stage["hand"]["right"].Active);
        // While Rabbit crunches, nothing moves and no button skips a question.
        Bring("honey", "hand", isRight: false);
        stage.Player.Next();
        Assert.True(stage.Until(() => stage.Find("left") is not null, 10));

        Bring("spoon", "right", isRight: false);
        Bring("honey", "left");
        stage.Run(.1f);
        // The honey already lies in its place, so dragging it on to the other one must count
        // nothing.
        Bring("honey", "right", isRight: false);
        Bring("spoon", "right");
        Assert.True(stage.Until(() => stage.Services.Advanced == 1, 30));
        // Three more seconds show that the finished part advances the lesson once and not again.
        stage.Run(3);
        Assert.Equal(1, stage.Services.Advanced);
    }
}
