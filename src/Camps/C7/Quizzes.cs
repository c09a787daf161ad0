namespace Kestova.Camps;

/// <summary>Quizzes that this camp plays in many places.</summary>
static class Quizzes
{
    /// <summary>Tap the picture that answers the question, and it tells more about itself.</summary>
    public static Node TapAndTell(Staging at, IReadOnlyList<Word> words) => TapTheCard(words, at: at).Replies([.. words.Select(w => w.Sentence)]);
}
