/*
 * Builds three activities for Demo: finding things, asking animals what they can do, and riddles.
 * The methods hold only words, pictures and replies and hand them to builders such as FindAll and
 * AskThem; they share no state. In talents a question names its answer by an animal's first
 * string, so "bird" must be spelled alike in both lists.
 */
using static Kestova.Lessons.Kit;

namespace Kestova.Lessons;

// Finding, guessing and asking around.
public sealed partial class Demo
{
    /// <summary>All of a kind are wanted.</summary>
    public Node beach() => FindAll([
        new("shell", "🐚", "", "Find all the shells."), new("crab", "🦀", "", "Find all the crabs."),
        new("ball", "🏐", "", "Find all the balls."), new("starfish", "⭐", "", "Find all the stars.")], Place.Beach);

    /// <summary>The animals answer themselves.</summary>
    public Node talents() => AskThem(Place.River,
        [("fish", "🐟", "Yes! I can swim.", "Me? No, I can only swim."), ("bird", "🐦", "Yes! I can fly.", "Me? No, I can only fly."), ("kangaroo", "🦘", "Yes! I can jump very far.", "Me? No, I can only jump."), ("monkey", "🐒", "Yes! I can climb.", "Me? No, I can only climb.")],
        ("Who can fly?", "bird"), ("Who can climb up a tree?", "monkey"), ("Who can swim under the water?", "fish"), ("Who can jump very far?", "kangaroo"));

    /// <summary>
    /// The fourth string, which holds the question in beach, stays empty, because here the lines
    /// themselves ask.
    /// </summary>
    public Node riddles() => On(Place.Zoo, Riddles(
        (new("elephant", "🐘", "Yes! It is the elephant.", ""), ["I am very big and grey.", "I have a long nose.", "Who am I?"]),
        (new("giraffe", "🦒", "Yes! It is the giraffe.", ""), ["I am yellow and brown.", "My neck is very long.", "Who am I?"]),
        (new("penguin", "🐧", "Yes! It is the penguin.", ""), ["I am black and white.", "I am a bird, but I can't fly.", "Who am I?"])));
}
