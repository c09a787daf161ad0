/*
 * Gives Wording.Flaw pairs of similar sentences, of which it must object to the first and let the
 * second pass. A new rule needs both, since a rule that objects to too much is caught only by the
 * second.
 */
using Kestova.Lessons;

namespace Kestova.Tests.Lessons;

/// <summary>Lines that a British parent would put right are named, and those beside them aren't.</summary>
public class WordingTests
{
    [Theory]
    [InlineData("What's the weather?", "What's the weather like?")]
    [InlineData("We are the first!", "We are the first friends here.")]
    [InlineData("This hat is against the sun.", "She runs against the wind.")]
    [InlineData("Hold your hat!", "Hold my hat!")]
    [InlineData("Listen well!", "Well, listen!")]
    [InlineData("Sh! It's asleep.", "Shh! She is asleep.")]
    [InlineData("Two cookies and a soda, please.", "Add some baking soda.")]
    [InlineData("Find the word table tennis.", "Find the word tennis.")]
    [InlineData("(let her buy ten)", "Ten (10) roses.")]
    [InlineData("Look! The duck swims!", "Look! The duck is swimming!")]
    [InlineData("Listen, she sings.", "Listen! Here comes the ambulance!")]
    [InlineData("Who is so tall?", "Who is so tall that he can see the sea?")]
    [InlineData("I'd like one bread.", "I'd like one bread roll.")]
    [InlineData("The driver sits in front.", "The driver sits in front of Mei.")]
    public void A_habit_is_heard(string wrong, string right)
    {
        // The flaw must quote the sentence, so that whoever reads the message can find it. A
        // sentence without a flaw gives null, not an empty text.
        Assert.Contains(wrong, Wording.Flaw(wrong));
        Assert.Null(Wording.Flaw(right));
    }
}
