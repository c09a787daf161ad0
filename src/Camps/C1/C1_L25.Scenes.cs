/*
 * Asks three rounds of five picture cards: colours, numbers and parts of the body. V0 hands the
 * rounds to Test in this order, and the second and third begin with a line that leads over to
 * them.
 */
namespace Kestova.Camps;

/// <summary>The test of camp 1.</summary>
public sealed class C1_L25 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Camp 1 test", "🏆");

    /// <summary>
    /// Keeps a question together with its card, so cards can be moved or exchanged without a second
    /// list to match.
    /// </summary>
    static Word Find(string text, Sprite picture, string question) => new(text, picture, "", question);

    public Node V0() => Test(
        TestCards([
            Find("apple", "🍎", "Which one is red?"), Find("banana", "🍌", "Which one is yellow?"), Find("frog", "🐸", "Which one is green?"),
            Find("carrot", "🥕", "Which one is orange?"), Find("grapes", "🍇", "Which one is purple?"),
        ]),
        TestCards([
            Find("1", "1️⃣", "Where is number one?"), Find("2", "2️⃣", "Where is number two?"), Find("3", "3️⃣", "Where is number three?"),
            Find("4", "4️⃣", "Where is number four?"), Find("5", "5️⃣", "Where is number five?"),
        ], "Now some numbers!"),
        TestCards([
            Find("eye", "👁️", "What do you see with?"), Find("ear", "👂", "What do you hear with?"), Find("nose", "👃", "What do you smell with?"),
            Find("mouth", "👄", "What do you eat with?"), Find("hand", "✋", "What do you wave with?"),
        ], "And now your body."));
}
