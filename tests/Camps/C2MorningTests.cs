/*
 * Plays four parts of the second camp's first lesson and follows their subtitles, pictures and
 * scores. The method The opens a part by its key and hands it over as the type the test needs, and
 * Drag moves a card from its middle to the middle of a slot. Within a test the waits add up from
 * the opening, so each check belongs to the moment the lines before it have reached.
 */
using Kestova.Camps;
using Kestova.Lessons;

namespace Kestova.Tests;

/// <summary>What the scripts of camp 2, lessons 1 to 8, promise: waits, tables and subtitles.</summary>
public class C2MorningTests : ScriptTests
{
    T The<T>(string key) where T : Part
    {
        Play(key);
        return (T)stage.Player.CurrentPart!;
    }

    void Drag(Node card, Node slot) => stage.Drag(card.Middle, slot.Middle);

    [Fact]
    public void L01_V1_fills_an_outline_with_its_thing()
    {
        var part = The<C2_L01_V1>("C2_L01_V1");
        // Each intro section must have offered its button before Next is pressed; the packing
        // begins after the last of them.
        for (var i = 0; i < part.introEndNo; i++)
        {
            stage.Until(() => stage.Player.nextButtonObj!.Shown);
            stage.Player.Next();
        }
        stage.Run(.5f);
        Assert.Equal("Pack the cap.", stage.Subtitle);
        var (cap, coat) = (part.slotItemList[0], part.slotItemList[1]);
        Drag(part.dragItemList.First(c => c.Name == "cap"), coat);
        // The cap doesn't fit the coat's outline: the outline stays and one wrong click is
        // counted, which still leaves the full 100 below.
        Assert.True(coat[0].Shown && part._clickWrongCount == 1);
        Drag(part.dragItemList.First(c => c.Name == "cap"), cap);
        Assert.True(!cap[0].Shown && cap["right"].Shown);
        stage.Run(1.6f);
        Assert.Equal(("Pack the coat.", 100), (stage.Subtitle, part._score));
    }

    [Fact]
    public void L01_V4_leaves_with_seven_things_on_seven_wagons()
    {
        var part = The<C2_L01_V4>("C2_L01_V4");
        stage.Run(1.2f);
        for (var i = 0; i < 7; i++)
        {
            Assert.False(part.cloudObj!.Shown);
            // What is put on a full wagon goes home again.
            Drag(part.dragItemList[i], part.slotItemList[0]);
            // Wagon 0 takes only the first thing, so from i = 1 on it is this second drag that
            // counts.
            if (i > 0) Drag(part.dragItemList[i], part.slotItemList[i]);
            Assert.Equal(i + 1, part.draggedItemIdx);
        }
        Assert.True(part.cloudObj!.Shown);
        stage.Run(part.trainAudio!.Length - .1f);
        // The end is caught between .1 seconds before and .1 after the train's sound is over.
        Assert.Equal((0, 0), (Ends, part._score));
        stage.Run(.2f);
        Assert.Equal(1, Ends);
    }

    [Fact]
    public void L01_V5_begins_with_the_second_picture_and_ends_with_a_happy_line()
    {
        var part = The<C2_L01_V5>("C2_L01_V5");
        stage.Run(1.2f);
        Assert.Equal(part.initguide, stage.Subtitle);
        stage.Until(() => part.canClick);
        Assert.Equal([1], part.objs.Index().Where(o => o.Item.Active).Select(o => o.Index));
        foreach (var _ in new[] { 1, 2 }) stage.Tap(part.cardTransList[0]);
        Assert.Equal(part.rData[0].str, stage.Subtitle);
        stage.Until(() => part.canClick);
        Assert.Equal((1, 100), (part.questionNum, part._score));
        Assert.True(part.objs[2].Shown);
    }

    [Fact]
    public void L01_V6_frames_three_things_with_lines_of_their_own()
    {
        var part = The<C2_L01_V6>("C2_L01_V6");
        stage.Run(1.2f);
        for (var i = 0; i < 9; i++)
        {
            // Questions 0 to 2 belong to the first friend, 3 to 5 to the second and 6 to 8 to the
            // third.
            var friend = i / 3;
            if (i % 3 == 0)
            {
                Assert.Equal(part.initData[friend].str, stage.Subtitle);
                stage.Until(() => part.canClick);
            }
            Assert.True(part.objs[friend].Shown);
            Assert.Equal(part.problems[i]._questionText, stage.Subtitle);
            Drag(part.dragItemList.First(c => c.Shown && c.Name == part.dragname), part.slotItemList[friend]);
            if (i % 3 == 2)
            {
                Assert.Equal(part.endData[friend].str, stage.Subtitle);
                // After the last friend this waits for objs[3], so there must be a fourth picture.
                stage.Until(() => part.objs[friend + 1].Shown);
            }
            stage.Run(1.6f);
        }
        // Nine right answers at 100 each.
        Assert.Equal((900, 1), (part._score, Ends));
    }
}
