using Kestova.Model;

namespace Kestova.Service;

/// <summary>What the service itself knows of the course.</summary>
public static class Course
{
    public const int Camps = 12;

    /// <summary>The words and sentences of every lesson.</summary>
    public static readonly IReadOnlyList<LessonWords> Taught = [.. ReadTaught()];

    static IEnumerable<LessonWords> ReadTaught()
    {
        var chinese = Extras.Lines("Chinese.txt").Select(line => line.Split('=')).ToDictionary(pair => pair[0], pair => pair[1]);
        // A word may mean one thing in one lesson and another in the next: "🍊 orange" goes before "orange".
        string Meaning(string emoji, string text) => chinese.GetValueOrDefault($"{emoji} {text}") ?? chinese.GetValueOrDefault(text, "");
        IReadOnlyList<LessonLine> Lines(Extra list) => [.. list.Lines.Select(l => new LessonLine(l.Emoji, l.Sentence, Meaning(l.Emoji, l.Sentence)))];
        return Extras.All.Where(e => e.Section == "flash" && e.Number <= LearnData.LessonCount).Select(words =>
            new LessonWords(words.Camp, words.Number, words.Emoji, words.Title, Lines(words), Lines(Extras.All.Find(e => (e.Camp, e.Section, e.Number) == (words.Camp, "basic", words.Number))!)));
    }

    /// <summary>The films that a camp has beside its lessons: each tells a tale in a few sentences.</summary>
    public static readonly IReadOnlyList<LessonWords> Films =
        [.. Extras.All.Where(e => e.Section == "video").Select(e => new LessonWords(e.Camp, e.Number, e.Emoji, e.Title, [], [.. e.Lines.Select(l => new LessonLine(l.Emoji, l.Sentence, ""))]))];

    /// <summary>What a lesson is called that nobody has written yet, and the emoji on its card.</summary>
    public static (string Title, string Emoji) Name(int camp, int lesson) =>
        Taught.FirstOrDefault(l => (l.Camp, l.Lesson) == (camp, lesson)) is { } known ? (known.Title, known.Emoji) : ($"Lesson {lesson}", "📖");

    /// <summary>A lesson's quiz gives 0 to 1000 and is passed from here on, as the app's prizes are.</summary>
    public const int PassingScore = 700;

    /// <summary>Points for the first share of a day.</summary>
    public const int SharePoints = 100;
}
