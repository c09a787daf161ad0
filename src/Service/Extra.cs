using Kestova.Model;

namespace Kestova.Service;

/// <summary>Words or sentences to be spoken or heard, each with its picture: those of a lesson, or others beside the camps.</summary>
sealed record Extra(int Camp, string Section, int Number, string Emoji, string Title, IReadOnlyList<LessonLine> Lines, LessonWords? From = null)
{
    /// <summary>The sections, by the numbers that the app knows them by.</summary>
    public static readonly Dictionary<string, (int Kind, int Type)> Sections = new()
    {
        ["basic"] = (0, 0),
        ["situational"] = (0, 1),
        ["flash"] = (1, 0),
        ["extend"] = (2, 0),
        ["lecture"] = (4, 0),
        ["raz"] = (4, 1),
        ["video"] = (5, 0),
    };

    /// <summary>What a lesson brings to a section; nothing to most of them.</summary>
    public static Extra Of(LessonWords lesson, string section) => new(lesson.Camp, section, lesson.Lesson, lesson.Emoji, lesson.Title, section switch
    {
        "flash" => lesson.Words,
        "basic" => lesson.Sentences,
        "extend" => lesson.Tale,
        _ => [],
    }, lesson);

    public string Id => $"{Camp}-{Section}-{Number}";

    public (int Kind, int Type) Place => Sections[Section];

    public string Text => string.Join(' ', Lines.Select(l => l.Text));

    /// <summary>Fills what the items of all lists share.</summary>
    public T Item<T>(string host, string path) where T : BaseLessonData, new() => new()
    {
        Id = Id,
        kind = Place.Kind,
        pb_type = Place.Type,
        level_id = Camp,
        lesson_id = Number,
        img = Pictures.Address(host, Emoji),
        title = Title,
        path = path,
    };
}
