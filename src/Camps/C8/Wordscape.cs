namespace Kestova.Camps;

/// <summary>
/// Seven written words, and what each of them calls: <c>Wordscape.Read(words, [Pic("🐄", 0, 0, 220), …], …)</c>. Things are placed from the middle of their own spot.
/// </summary>
static class Wordscape
{
    const float Size = 250, Step = 212;

    public static Node Read(IReadOnlyList<Word> words, params IReadOnlyList<Node[]> called) =>
        ReadTheCard([.. words.Zip(called, (word, things) => (word, things)).Select((w, i) =>
            // Every other one stands a little further back.
            (w.word, Group(w.word.Text, -450 + i * Step, i % 2 == 0 ? -230 : -85, Size, Size, w.things)))]);
}
