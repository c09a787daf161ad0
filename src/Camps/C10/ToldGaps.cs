namespace Kestova.Camps;

static class ToldGaps
{
    /// <summary>Something is told about each picture; then the child finds the word that is missing in its sentence, among three that could stand there, too: <c>("Dad is cold.", "His sock is [missing].", "late, broken, hungry", reply, page)</c>.</summary>
    public static Node TellsAmong(this ToldGapCards part, Place place, params IReadOnlyList<(string Line, string Sentence, string Others, string Reply, Node Page)> asked)
    {
        string[][] others = [.. asked.Select(a => a.Others.Split(", "))];
        var scene = SentenceScenes.Gaps(part, place, SentenceBook.Subtitled, [.. asked.Select(a => (a.Sentence, a.Page))],
            [.. others.SelectMany(words => words).Distinct().Except(asked.Select(a => SentenceScenes.Found(a.Sentence)))]);
        foreach (var (problem, a) in part.problems.Zip(asked))
        {
            (problem._questionText, problem._questionAudio) = (a.Line, Spoken(a.Line));
            var card = part.cards.First(c => c._identifier == problem._answer);
            // The sentence itself is written above.
            (card._rightdescription, card._rightaudio) = (a.Reply, Spoken($"{SentenceScenes.Whole(a.Sentence)} {a.Reply}"));
        }
        scene.Below<FewAtOnce>()!.beside = [.. others.Select(words => string.Join(',', words.Select(word => Array.FindIndex(part.cards, c => c._identifier == word))))];
        return scene;
    }
}
