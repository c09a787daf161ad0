namespace Kestova.Model;

/// <summary>A word or a sentence, the picture that shows it, and what it means, where parents read it.</summary>
public sealed record LessonLine(string Picture, string Text, string Chinese = "");

/// <summary>What a lesson teaches: its words, what a child can say after it, and its story in a few sentences.</summary>
public sealed record LessonWords(
    int Camp, int Lesson, string Emoji, string Title, IReadOnlyList<LessonLine> Words, IReadOnlyList<LessonLine> Sentences, IReadOnlyList<LessonLine> Tale)
{
    public string Key => $"C{Camp}_L{Lesson:00}";

    /// <summary>The scene that tells parents about it.</summary>
    public string HomeKey => $"{Key}_Home";

    /// <summary>The scene of a film that belongs to the camp, not to one of its lessons.</summary>
    public string FilmKey => $"C{Camp}_Film{Lesson}";
}
