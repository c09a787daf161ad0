using Kestova.Model;

namespace Kestova.Service;

/// <summary>What the service itself knows of the course.</summary>
public static class Course
{
    public const int Camps = 12;

    static readonly Dictionary<string, string> chinese = Lines("Chinese.txt").Select(line => line.Split('=')).ToDictionary(pair => pair[0], pair => pair[1]);

    /// <summary>What came with the service in a file.</summary>
    public static IEnumerable<string> Lines(string name)
    {
        using var file = new StreamReader(typeof(Course).Assembly.GetManifestResourceStream(name)!);
        while (file.ReadLine() is { } line) yield return line;
    }

    /// <summary>A lesson by its key, such as "C5_L02".</summary>
    internal static LessonWords? Taught(IContentSource? content, string key) =>
        key.Split("_L") is [['C', .. var camp], var lesson] && int.TryParse(camp, out var c) && int.TryParse(lesson, out var l) && c is > 0 and <= Camps && l is > 0 and <= LearnData.LessonCount
            ? content?.Lesson(c, l) : null;

    /// <summary>The written lessons of a camp.</summary>
    internal static IEnumerable<LessonWords> Taught(IContentSource? content, int camp) =>
        content is null ? [] : Enumerable.Range(1, LearnData.LessonCount).Select(lesson => content.Lesson(camp, lesson)).OfType<LessonWords>();

    /// <summary>The same with what it all means, for parents.</summary>
    public static LessonWords Explained(this LessonWords lesson)
    {
        // A word may mean one thing in one lesson and another in the next: "C1_L21 orange" goes before "orange".
        IReadOnlyList<LessonLine> Explain(IEnumerable<LessonLine> lines) =>
            [.. lines.Select(l => l with { Chinese = chinese.GetValueOrDefault($"{lesson.Key} {l.Text}") ?? chinese.GetValueOrDefault(l.Text, "") })];
        return lesson with { Words = Explain(lesson.Words), Sentences = Explain(lesson.Sentences) };
    }

    /// <summary>The films that a camp has beside its lessons: each tells a tale in a few sentences.</summary>
    public static IReadOnlyList<LessonWords> Films => [.. Extras.All.Where(e => e.Section == "video").Select(e => new LessonWords(e.Camp, e.Number, e.Emoji, e.Title, [], e.Lines, []))];

    /// <summary>A lesson's quiz gives 0 to 1000 and is passed from here on, as the app's prizes are.</summary>
    public const int PassingScore = 700;

    /// <summary>Points for the first share of a day.</summary>
    public const int SharePoints = 100;
}
