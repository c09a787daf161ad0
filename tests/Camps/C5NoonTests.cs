/*
 * Plays one drawing lesson from its first piece to the wiped board, using the inherited stage.
 * Pieces are brought in number order, and the test follows which panel and which pictures are
 * visible after each.
 */
using Kestova.Camps;
using Kestova.Engine;
using Kestova.Lessons;

namespace Kestova.Tests;

/// <summary>The scripts of lessons 9 to 12 of camp 5.</summary>
public class C5NoonTests : ScriptTests
{
    T The<T>() where T : Part => (T)stage.Player.CurrentPart!;

    void Bring(int piece, int place)
    {
        // The short run lets the part react to the drop before anything is compared.
        stage.Drag(stage[$"item {piece}"].Middle, stage[$"place {place}"].Middle);
        stage.Run(.2f);
    }

    [Fact]
    public void L11_V4_draws_a_clown_and_wipes_the_board()
    {
        Play("C5_L11_V4");
        var part = The<C5_L11_V4>();
        stage.Until(() => part.questionNum == 0, 3);
        // Beside the board, and another piece: nothing changes.
        stage.Drag(stage["item 0"].Middle, new(850, 350));
        stage.Run(.5f);
        stage.Tap("item 3");
        Assert.Equal((0, true, true), (part.questionNum, stage["item 0"].Shown, part.firstPanel![0].Get<Picture>()!.Enabled));

        // Pieces 0 to 7 go to places 0 to 7 of the first panel; pieces 8 to 14 all go to place 8,
        // where the second panel is built up.
        for (var i = 0; i < 15; i++)
        {
            Assert.Equal((i, i < 8), (part.questionNum, part.firstPanel.Shown));
            Bring(i, Math.Min(i, 8));
            // The finished picture takes the place of its pieces.
            if (i < 14) Assert.True((i < 8 ? part.slotItemsList[i]["right"] : part.slotItemsListForSecondPanel[i - 8]).Active);
            // Slot 0 is active only until the second piece lands.
            Assert.Equal((i == 0, true, false), (part.slotItemsList[0].Active, part.slotItemsList[1].Active, part.firstPanel[0].Get<Picture>()!.Enabled));
        }
        var whole = part.secondPanel![0].Get<Picture>()!;
        Assert.All(part.slotItemsListForSecondPanel, piece => Assert.False(piece.Shown));
        Assert.Equal((false, false, true), (part.objHead!.Shown, part.objBody!.Shown, whole.Enabled));

        // The last piece, brought to place 9, starts the wiping; the part ends only some time
        // after it.
        Bring(15, 9);
        Assert.Equal((false, true), (whole.Enabled, part.animWipe!.Shown));
        stage.Run(.9f);
        Assert.Equal(0, Ends);
        stage.Run(6);
        Assert.Equal(1, Ends);
    }
}
