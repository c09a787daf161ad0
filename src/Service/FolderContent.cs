using System.Text.Json;
using Kestova.Model;

namespace Kestova.Service;

/// <summary>Scenes that lie in a folder, one file for each key, beside them what the lessons teach, and below them what is heard and seen.</summary>
public sealed class FolderContent : IContentSource, IMediaSource
{
    const string Lessons = "lessons";

    sealed record Known(LessonWords Lesson, string Story);

    readonly string folder;
    readonly Dictionary<string, string> files;
    readonly Dictionary<(int Camp, int Lesson), Known> lessons = [];

    public FolderContent(string folder)
    {
        this.folder = folder;
        files = Directory.Exists(folder) ? Directory.GetFiles(folder, "*.json").ToDictionary(f => Path.GetFileNameWithoutExtension(f)) : [];
        // Any change to a file gives a new version.
        var state = string.Join('\n', files.OrderBy(f => f.Key, StringComparer.Ordinal).Select(f => $"{f.Key} {new FileInfo(f.Value).Length} {File.GetLastWriteTimeUtc(f.Value).Ticks}"));
        Version = Secrets.HashToken(state)[..16];
        if (files.Remove(Lessons, out var known)) lessons = Read(known).ToDictionary(k => (k.Lesson.Camp, k.Lesson.Lesson));
    }

    static Known[] Read(string path)
    {
        try
        {
            return JsonSerializer.Deserialize<Known[]>(File.ReadAllBytes(path)) ?? [];
        }
        catch (JsonException e)
        {
            throw new InvalidDataException($"{path} is damaged: export the lessons once more.", e);
        }
    }

    /// <summary>Fills a folder with what other sources have. Without media it holds the lessons, but nothing of what is heard and seen in speaking practice and stories.</summary>
    public static void Write(string folder, IContentSource source, IMediaSource? media)
    {
        Directory.CreateDirectory(folder);
        foreach (var key in source.Keys) File.WriteAllBytes(Path.Combine(folder, key + ".json"), source.Scene(key)!);
        var lessons = Enumerable.Range(1, Course.Camps).SelectMany(camp => Course.Taught(source, camp));
        File.WriteAllBytes(Path.Combine(folder, Lessons + ".json"), JsonSerializer.SerializeToUtf8Bytes(lessons.Select(l => new Known(l, source.Story(l.Camp, l.Lesson)))));
        if (media is null) return;
        Directory.CreateDirectory(Path.Combine(folder, "media"));
        Parallel.ForEach(LessonMedia.All(source), name =>
        {
            using var from = media.Open(name);
            if (from is null) return;
            using var file = File.Create(MediaFile(folder, name));
            from.CopyTo(file);
        });
    }

    // What is said may be longer than a file's name, and have letters that no name may have.
    static string MediaFile(string folder, string name) => Path.Combine(folder, "media", Secrets.HashToken(name)[..32]);

    public string Version { get; }
    public IReadOnlyCollection<string> Keys => files.Keys;

    public byte[]? Scene(string key) => files.TryGetValue(key, out var path) ? File.ReadAllBytes(path) : null;

    public LessonWords? Lesson(int camp, int lesson) => lessons.GetValueOrDefault((camp, lesson))?.Lesson;

    public string Story(int camp, int lesson) => lessons.GetValueOrDefault((camp, lesson))?.Story ?? "";

    public Stream? Open(string name) => MediaFile(folder, name) is var path && File.Exists(path) ? File.OpenRead(path) : null;
}
