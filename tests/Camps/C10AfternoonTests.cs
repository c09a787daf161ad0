/*
 * Plays the letter puzzle of lesson 18 from its clues to the end of the part. Await lets the stage
 * run until something holds and fails after 60 seconds; Drag moves one node onto another and gives
 * the part a moment to react.
 */
using Kestova.Camps;
using Kestova.Engine;
using Kestova.Lessons;

namespace Kestova.Tests;

/// <summary>The scripts of lessons 13 to 18 of camp 10.</summary>
public class C10AfternoonTests : ScriptTests
{
    void Await(Func<bool> what, string why = "") => Assert.True(stage.Until(what, 60), $"{why} at \"{stage.Subtitle}\"");

    void Drag(Node card, Node place)
    {
        stage.Drag(card.Middle, place.Middle);
        stage.Run(.3f);
    }

    [Fact]
    public void L18_V8_takes_letters_in_any_order_and_each_cell_once()
    {
        var part = Open<WordPuzzle1>("C10_L18_V8");
        Await(() => part.isStart && part.canClick);
        stage.Tap(part.clues[2]);
        Assert.Equal((2, true, "One eye shut! First you do this, then you throw."), (part.selectedOrderNum, part.highlightTrans[2].Shown, stage.Subtitle));

        Node Letter(string letter) => part.dragItemList.Single(t => t.Name == letter);
        Node Cell(int number) => part.slotItemList[number];
        // The i of "win" goes into "hit" as well, but not where its h belongs.
        Drag(Letter("i"), Cell(1));
        Drag(Letter("i"), Cell(1));
        Drag(Letter("i"), Cell(3));
        Drag(Letter("i"), Cell(4));
        // Of the four drags two count: cell 1 takes the i once, cell 3 refuses it and cell 4
        // accepts it.
        Assert.Equal((2, false, true), (part.lettercount, Cell(3)["letter"].Active, Cell(4)["letter"].Active));

        // Answers with exactly one comma name a letter and its cell. Cells already filled are
        // passed over, so the two above are part of the 25.
        foreach (var question in part.problems)
            if (question._answer.Split(',') is [var letter, var cell] && !Root["Grid"][cell]["letter"].Active) Drag(Letter(letter), Root["Grid"][cell]);
        Assert.Equal(25, part.lettercount);
        stage.Run(2);
        Assert.False(Root["Grid"].Shown);
        Assert.Equal(0, stage.Services.Advanced);
        Await(() => stage.Services.Advanced == 1);
    }
}
