/*
 * Plays scripts of camp 5 on the inherited stage and checks what a child's drags and taps change.
 * A test starts a script with Play, gets hold of the running part, and then alternates input with
 * Run or Until, which let time pass. The part's own fields, the subtitle and the Ends count are
 * compared with the expected values in between. The stage carries its state from step to step, so
 * the order of the calls within a test matters.
 */
using Kestova.Camps;
using Kestova.Engine;
using Kestova.Lessons;

namespace Kestova.Tests;

/// <summary>The scripts of lessons 9 to 12 of camp 5.</summary>
public class C5_L11_L13Tests : ScriptTests
{
    /// <summary>
    /// Needs a Play before it, as it reads the part that is running now. The cast throws if that
    /// part has another type, so a wrong script fails here and not at some later field.
    /// </summary>
    T The<T>() where T : Part => (T)stage.Player.CurrentPart!;

    /// <summary>
    /// Both middles are looked up at the moment of the call, so a piece is picked up where it lies
    /// now. The .2 seconds afterwards give the drop time to take effect before the caller compares
    /// anything.
    /// </summary>
    void Bring(int piece, int place)
    {
        stage.Drag(stage[$"item {piece}"].Middle, stage[$"place {place}"].Middle);
        stage.Run(.2f);
    }

    [Fact]
    public void A_letter_that_lies_in_its_gap_cant_be_pulled_to_the_next()
    {
        Play("C5_L24_V6");
        var part = The<Stages>().Node.Below<GladDragPart>()!;
        foreach (var (letter, gap) in new[] { ("b", "first"), ("o", "second") })
        {
            Assert.True(stage.Until(() => part.canClick));
            stage.Drag($"home of {letter}/{letter}", gap);
            // Waiting for canClick to fall keeps the next round's wait from succeeding at once on
            // the old value.
            stage.Until(() => !part.canClick);
        }
        stage.Until(() => part.canClick);
        // By now "o" lies in the second gap, so this pulls at a letter that is already at home.
        // The counts 1 and 0 show that it stayed.
        stage.Drag("second", "third");
        Assert.Equal((1, 0), (stage["second"].AllBelow<CardItem>().Count(), stage["third"].AllBelow<CardItem>().Count()));
    }

    [Fact]
    public void L11_V4_draws_a_clown_and_wipes_the_board()
    {
        Play("C5_L11_V4");
        var part = The<C5_L11_V4>();
        stage.Until(() => stage.Subtitle != "", 3);
        // Beside the board, and another piece: nothing changes.
        stage.Drag(stage["item 0"].Middle, new(1880, 700));
        stage.Run(.5f);
        stage.Tap("item 2");
        Assert.Equal((0, true, true), (part.questionNum, stage["item 0"].Shown, part.firstPanel![0].Get<Picture>()!.Enabled));

        for (var i = 0; i < 15; i++)
        {
            Assert.Equal((i, i < 8), (part.questionNum, part.firstPanel.Shown));
            // Items 0 to 7 go to the place of their own number, and 8 to 14 all go to place 8.
            // Item 12, for example, is dropped on place 8 and uncovers entry 12 - 8 = 4 of the
            // second list.
            Bring(i, Math.Min(i, 8));
            // The finished picture takes the place of its pieces.
            if (i < 14) Assert.True((i < 8 ? part.slotItemsList[i]["right"] : part.slotItemsListForSecondPanel[i - 8]).Active);
            // Slot 0 is active after the first drop and gone from the second on, while slot 1 is
            // active throughout.
            Assert.Equal((i == 0, true, false), (part.slotItemsList[0].Active, part.slotItemsList[1].Active, part.firstPanel[0].Get<Picture>()!.Enabled));
        }
        var whole = part.secondPanel![0].Get<Picture>()!;
        Assert.All(part.slotItemsListForSecondPanel, piece => Assert.False(piece.Shown));
        Assert.Equal((false, false, true), (part.objHead!.Shown, part.objBody!.Shown, whole.Enabled));

        Bring(15, 9);
        Assert.Equal((false, true), (whole.Enabled, part.animWipe!.Shown));
        // The wiping takes longer than .9 seconds, and the lesson may end only after it.
        stage.Run(.9f);
        Assert.Equal(0, Ends);
        stage.Run(6);
        Assert.Equal(1, Ends);
    }

    [Fact]
    public void L12_V3_takes_the_colour_first_and_then_the_thing()
    {
        Play("C5_L12_V3");
        var part = The<C5_L12_V3>();
        stage.Run(1.5f);
        for (var i = 0; i < 7; i++) stage.Player.Next();
        stage.Until(() => stage.Subtitle == Lines[7], 9);
        var scarf = stage["grandma's scarf"];
        // Gives the position of the first active look of the brush, or -1 if none is active.
        int Brush() => part.brushTrans!.Children.ToList().FindIndex(look => look.Active);
        // Each row holds a tap and the state it must leave. Pink gives colour 3 and brush 4, so
        // look 0 stands for the empty brush. Blue isn't accepted here, and neither green nor the
        // suit changes anything once pink is chosen.
        foreach (var (tap, colour, brush) in new[]
        {
            ("grandma's scarf", -1, 0), ("blue", -1, 0), ("pink", 3, 4), ("green", 3, 4), ("fox's suit", 3, 4),
        })
        {
            stage.Tap(tap);
            Assert.Equal((0, colour, brush, false), (part.questionNum - part.intersectionNo, part._selectedColor, Brush(), scarf["right"].Active));
            stage.Run(1);
        }
        // The right thing uses the colour up: the selection returns to -1 and the brush to look 0.
        stage.Tap(scarf);
        Assert.Equal((Lines[8], -1, 0, true), (stage.Subtitle, part._selectedColor, Brush(), scarf["right"].Active));

        foreach (var tap in new[] { "brown", "grandpa's gloves", "red", "panda's tie", "green", "bear's trousers", "blue", "fox's suit", "yellow", "mei's dress" }) stage.Tap(tap);
        // The last colour is still to be seen.
        stage.Run(2);
        Assert.Equal(0, Ends);
        stage.Tap("blue");
        stage.Run(6);
        Assert.Equal(1, Ends);
    }

    [Fact]
    public void L12_V7_dresses_Uncle_from_the_shirt_to_the_tie()
    {
        Play("C5_L12_V7");
        var part = The<C5_L12_V7>();
        stage.Until(() => stage.Subtitle != "", 3);
        // The index is the item and the value its place. Items 0 and 3 share place 0, 6 and 7
        // share place 5, and 8 to 11 share place 6.
        var (suit, places) = (part.suitObjForSecondPanel!.Get<Visual>()!, new[] { 0, 1, 2, 0, 3, 4, 5, 5, 6, 6, 6, 6 });
        foreach (var (i, place) in places.Index())
        {
            // The suit is active from item 4 on, and the second panel is shown from item 6 on.
            Assert.Equal((i, i >= 6, i > 3), (part.questionNum, part.secondPanel!.Shown, part.suitObj!.Active));
            Bring(i, place);
            Assert.Equal(i != 11, suit.Touchable);
        }
        // Beside the mirror the tie goes home, and behind what hangs there.
        var (tie, home) = (stage["item 12"], stage["item 12"].Parent!);
        home.Add(new Node("hat"));
        home.Add(new Node("scarf"));
        stage.Drag(tie.Middle, new(1880, 700));
        // Right after the failed drop the tie is still the last of three children, at index 2.
        // After .2 seconds it has moved down to index 1, and the question is still 12.
        Assert.Equal((12, 2), (part.questionNum, home.Children.ToList().IndexOf(tie)));
        stage.Run(.2f);
        Assert.Equal(1, home.Children.ToList().IndexOf(tie));
        stage.Run(1);
        Bring(12, 7);
        Assert.True(part.slotItemsListForSecondPanel[^1].Shown);
        stage.Run(2);
        Assert.Equal(0, Ends);
        stage.Run(6);
        Assert.Equal(1, Ends);
    }
}
