namespace Kestova.Model;

/// <summary>A word or a sentence, the emoji that shows it, and what it means.</summary>
public sealed record LessonLine(string Emoji, string Text, string Chinese);

/// <summary>What a lesson teaches.</summary>
public sealed record LessonWords(int Camp, int Lesson, string Emoji, string Title, IReadOnlyList<LessonLine> Words, IReadOnlyList<LessonLine> Sentences)
{
    /// <summary>The scene that tells parents about it.</summary>
    public string HomeKey => $"C{Camp}_L{Lesson:00}_Home";

    /// <summary>The scene of a film that belongs to the camp, not to one of its lessons.</summary>
    public string FilmKey => $"C{Camp}_Film{Lesson}";
}
