/*
 * Checks scripts of camp 5 in which things are carried to their places and a book is made from
 * chosen words. The tests leaf through the told pages with Next, which waits for the button, and
 * then work on the part that is current. The book test depends on every step before it, because
 * the words chosen on the way are read back at the end.
 */
using Kestova.Camps;
using Kestova.Lessons;

namespace Kestova.Tests;

/// <summary>The scripts of lessons 21 to 24 of camp 5.</summary>
public class C5_L21_L25Tests : ScriptTests
{
    T The<T>() where T : Part => (T)stage.Player.CurrentPart!;

    /// <summary>
    /// Waits up to 20 seconds for the button, since a page offers it only when it is ready. The .1
    /// seconds afterwards let the new page put up its subtitle.
    /// </summary>
    void Next()
    {
        stage.Until(() => stage.Player.nextButtonObj!.Shown, 20);
        stage.Player.Next();
        stage.Run(.1f);
    }

    [Fact]
    public void L22_V4_what_comes_out_of_the_box_stands_in_the_room()
    {
        Play("C5_L22_V4");
        for (var page = 0; page < 5; page++) Next();
        var part = The<C5_L22_V4>();
        stage.Until(() => part.canClick, 9);
        // The dragged card and the thing in the room are separate nodes. A right drop hides the
        // card and shows the vase.
        var vase = part.DraggedItemsList[0]!;
        Assert.False(vase.Shown);
        stage.Drag(stage["item 0"].Middle, part.slotItemsList[0]!.Middle);
        stage.Run(.2f);
        Assert.Equal((true, false, part.problems[5]._extraQuestion), (vase.Shown, part.dragItemsList[0].Shown, stage.Subtitle));
    }

    [Fact]
    public void L23_V6_what_was_brought_back_no_longer_lies_ready()
    {
        Play("C5_L23_V6");
        for (var page = 0; page < 5; page++) Next();
        var part = The<C5_L23_V6>();
        stage.Until(() => part.canClick, 9);
        // Thing 1 is first brought to the wrong place and must stay visible, as it is needed again
        // for the potato.
        foreach (var (thing, place, isRight) in new[] { (4, "corn", true), (1, "milk", false), (1, "potato", true) })
        {
            stage.Until(() => part.canClick, 9);
            stage.Drag(part.dragItemsList[thing].Middle, stage[place].Middle);
            stage.Run(.2f);
            Assert.Equal((isRight, !isRight), (stage[place]["right"].Shown, part.dragItemsList[thing].Shown));
        }
    }

    [Fact]
    public void L24_V1_reads_the_book_that_the_child_has_made()
    {
        Play("C5_L24_V1");
        Next();
        stage.Until(() => !The<C5_L24_V1>()._audioSource.IsPlaying, 9);
        stage.Run(1);
        // The page has been told to its end, but without a word chosen there is no way on.
        Assert.False(stage.Player.nextButtonObj!.Shown);
        var beginnings = The<C5_L24_V1>().beginnings;
        foreach (var (page, taps) in new[] { "car balloon", "forest", "robot", "noodles", "sleep" }.Index())
        {
            foreach (var tap in taps.Split(' ')) stage.Tap(tap);
            // The last tap counts: "car balloon" taps both words, and the sentence must end with
            // balloon.
            Assert.Equal($"{beginnings[page]} {taps.Split(' ')[^1]}.", stage.Subtitle);
            Next();
        }
        // On the way back a page still has its word, and may get another one.
        stage.Until(() => stage.Player.nextButtonObj!.Shown, 20);
        stage.Player.Previous();
        stage.Until(() => stage.Player.nextButtonObj!.Shown, 9);
        stage.Tap("dance");
        // The first Next returns to the page that Previous had left, and the second opens the
        // finished book at its first sentence.
        Next();
        Next();
        // The same words as were tapped above, with dance in place of sleep.
        foreach (var (page, word) in new[] { "balloon", "forest", "robot", "noodles", "dance" }.Index())
        {
            Assert.Equal($"{beginnings[page]} {word}.", stage.Subtitle);
            Next();
        }
        Next();
        Assert.Equal(1, Ends);
    }
}
