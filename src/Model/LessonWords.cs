namespace Kestova.Model;

/// <summary>What a lesson teaches: words and sentences, each with the emoji that shows it.</summary>
public sealed record LessonWords(int Camp, int Lesson, string Emoji, string Title, IReadOnlyList<(string Emoji, string Text)> Words, IReadOnlyList<(string Emoji, string Text)> Sentences)
{
    /// <summary>The scene that tells parents about it.</summary>
    public string HomeKey => $"C{Camp}_L{Lesson:00}_Home";
}
