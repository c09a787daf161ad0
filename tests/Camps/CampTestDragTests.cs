/*
 * Opens questions of camp tests one after another, drags the fitting card to the slot that accepts
 * it, and checks that it counts as placed.
 */
using Kestova.Lessons;

namespace Kestova.Tests;

/// <summary>Camp tests in which things are brought where they belong.</summary>
public class CampTestDragTests : ScriptTests
{
    [Theory]
    [InlineData("C3_L25_V0", 0, 4)]
    [InlineData("C3_L25_V0", 7, 4)]
    [InlineData("C4_L25_V0", 3, 5)]
    [InlineData("C4_L25_V0", 6, 4)]
    public void Each_thing_can_be_brought_to_its_place(string key, int group, int questions)
    {
        for (var question = 0; question < questions; question++)
        {
            // Asked anew each time, so no question depends on how the last one ended.
            var part = (TestDragPart)Ask(key, group, question);
            // Single also fails when two cards would be right.
            var thing = part.cards.Single(card => part.isCorrectItem(card.itemType));
            stage.Drag(thing.Node.Middle, part.Node.AllBelow<Slot>().Single(place => place.AcceptsItem(thing.itemType)).Node.Middle);
            Assert.True(thing.isCorrectlyPlaced, thing.Node.Name);
        }
    }
}
