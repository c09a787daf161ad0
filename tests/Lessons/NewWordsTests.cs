/*
 * Checks that a story speaks a word of the lesson by itself before the sentence that first uses
 * it. The table pairs a line with what should be heard, the lesson tells the same lines in V1 and
 * again in V2, and the test reads the outcome from the clip names of the built parts, without
 * playing them.
 */
using Kestova.Lessons;
using static Kestova.Lessons.Kit;

namespace Kestova.Tests.Lessons;

/// <summary>Whoever begins to learn a language hears a new word alone before it comes in a sentence.</summary>
public class NewWordsTests
{
    static readonly (string Line, string Heard)[] lines =
    [
        ("Where is my kite?", "|kite| Where is my kite?"),
        ("My kite is in the tree!", "My kite is in the tree!"),
        ("Hello! I have two ladders.", "Hello! |ladder| I have two ladders."),
        // It stands alone already.
        ("A basket! I like this basket.", "A basket! I like this basket."),
        ("Apples, pears and a plum!", "Apples, pears and a plum!"),
        ("Do you have a library card? This is the library.", "|library card| Do you have a library card? |library| This is the library."),
        ("Put the spoon on the plate.", "|spoon, plate| Put the spoon on the plate."),
    ];

    sealed class Ladders : Lesson
    {
        public override Word[] Words => [.. new[] { "kite", "ladder", "basket", "plum", "library", "library card", "plate", "spoon" }.Select(word => new Word(word, "🪜"))];

        public Node V1() => Story([.. lines.Select(line => (line.Line, new Node("page")))]);

        public Node V2() => V1();
    }

    [Fact]
    public void New_words_come_alone_before_their_first_sentence_in_the_first_part()
    {
        // The piece after the first colon of a clip name is what is spoken, so a line with a colon
        // of its own would be cut short here.
        string[] Heard(string part) => [.. new Ladders().BuildPart(part).Get<IntroPart>()!.clipList.Select(clip => clip!.Name.Split(':')[1])];
        Assert.Equal(lines.Select(line => line.Heard), Heard("V1"));
        // V1 has introduced the words already, so V2 must tell the bare lines.
        Assert.Equal(lines.Select(line => line.Line), Heard("V2"));
        Assert.Equal(lines.Select(line => line.Line), Wording.Lines(new Ladders().BuildPart("V1").Values<Clip>()).Select(line => line.Words));
    }
}
