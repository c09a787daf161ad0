/*
 * Holds the fixed data of the tree-house lesson, with eight places beside eight hosts, and gives
 * V2, V6 and V7 their words through Words.
 */
namespace Kestova.Camps;

/// <summary>The friends build a house in a tree. But how does Elephant get up?</summary>
public sealed partial class C2_L20 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The tree house", "🌳");

    public override Place[] Places =>
    [
        Place.Meadow,
        Place.LivingRoom,
        Place.Street,
        Place.Meadow,
        Place.Forest,
        Place.Garden,
        Place.Meadow,
        Place.Forest,
    ];

    public override string[] Hosts => ["fox", "mei", "bear", "pip", "owl", "mouse", "rabbit", "fox"];

    /// <summary>
    /// Words takes its pictures from here, but V2, V6 and V7 write the same pictures out again, so
    /// a change here doesn't reach them.
    /// </summary>
    const string Tree = "🌳", Wood = "🪵", Ladder = "🪜", Hammer = "🔨";

    /// <summary>
    /// V2 and V6 count on this order, and V7 on the Text of the last five.
    /// </summary>
    public override Word[] Words =>
    [
        new("tree", Tree, "It's a big tree.", "Where do birds sleep?"),
        new("wood", Wood, "Panda has wood for the floor.", "It was a tree. Now it's for the floor."),
        new("ladder", Ladder, "Up, up, up the ladder!", "How do we get up?"),
        new("wall", Wall, "This is a wall.", "A house has four of them. What is it?"),
        new("roof", Roof, "The roof is red.", "What is on top of a house?"),
        new("hammer", Hammer, "Mouse has a hammer.", "What goes knock, knock, knock?"),
    ];

    public override Phrase[] Phrases => ["Do you have a hammer?", "It's a tree house!", ("We have a door.", "🚪")];
}
