using Kestova.Model;

namespace Kestova.Service;

/// <summary>What is heard and seen of the lessons. Any web page can ask for it, so nothing is spoken or drawn but what they hold.</summary>
static class LessonMedia
{
    public static string Story(string key) => $"story/{key}.wav";

    /// <summary>At the pace of its camp.</summary>
    public static string Sound(int camp, string text) => $"say/{camp}/{text}.wav";

    /// <summary>Each lesson may paint its own picture of a thing.</summary>
    public static string Picture(LessonWords lesson, string name) => $"picture/{lesson.Key}/{name}.png";

    /// <summary>"🥫" for "picture/C6_L08/🥫.png".</summary>
    public static string? PictureIn(string? name) => name?.Split('/', 3) is ["picture", _, var picture] ? picture[..^".png".Length] : null;

    // Lectures and picture books are heard as a whole, too.
    static readonly HashSet<string> beside =
        [.. Extras.All.SelectMany(e => e.Lines.Select(l => l.Text).Concat(e.Section is "lecture" or "raz" ? [e.Text] : []).Select(text => Sound(e.Camp, text)))];

    static IEnumerable<string> Of(LessonWords lesson) =>
        lesson.Words.Concat(lesson.Sentences).Concat(lesson.Tale).SelectMany(line => new[] { Sound(lesson.Camp, line.Text), Picture(lesson, line.Picture) });

    public static string Address(string host, string name, LessonWords? lesson = null) =>
        $"{host}/media/{(lesson is null ? "" : lesson.Key + "/")}{string.Join('/', name.Split('/').Select(Uri.EscapeDataString))}";

    /// <summary>What the media source calls the thing at an address, such as "C5_L02/say/5/Too early!.wav"; null for what no lesson holds.</summary>
    public static string? Find(IContentSource? content, string address) =>
        beside.Contains(address) || address.StartsWith("story/", StringComparison.Ordinal) ? address
        : address.Split('/', 2) is [var key, var name] && Course.Taught(content, key) is { } lesson && Of(lesson).Contains(name) ? name
        : null;

    /// <summary>The names of everything.</summary>
    public static IEnumerable<string> All(IContentSource content)
    {
        var lessons = Enumerable.Range(1, Course.Camps).SelectMany(camp => Course.Taught(content, camp)).ToArray();
        return beside.Concat(lessons.Select(l => Story(content.Story(l.Camp, l.Lesson)))).Concat(lessons.SelectMany(Of)).Distinct();
    }
}
