using Kestova.Model;

namespace Kestova.Service;

/// <summary>Scenes that lie in a folder, one file for each key, beside them the covers of their lessons, and below them what is heard and seen.</summary>
public sealed class FolderContent : IContentSource, IMediaSource
{
    const string Covers = "covers.txt";

    readonly string folder;
    readonly Dictionary<string, string> files;
    readonly Dictionary<string, (string Title, string Emoji, string Story)> covers = [];

    public FolderContent(string folder)
    {
        this.folder = folder;
        files = Directory.Exists(folder) ? Directory.GetFiles(folder, "*.json").ToDictionary(f => Path.GetFileNameWithoutExtension(f)) : [];
        // Any change to a file gives a new version.
        var state = string.Join('\n', files.OrderBy(f => f.Key, StringComparer.Ordinal).Select(f => $"{f.Key} {new FileInfo(f.Value).Length} {File.GetLastWriteTimeUtc(f.Value).Ticks}"));
        Version = Secrets.HashToken(state)[..16];
        if (!File.Exists(Path.Combine(folder, Covers))) return;
        foreach (var line in File.ReadLines(Path.Combine(folder, Covers)))
            if (line.Split('\t') is [var lesson, var title, var emoji, var story]) covers[lesson] = (title, emoji, story);
    }

    /// <summary>Fills a folder with what other sources have, but for the emoji that lie in a folder of their own.</summary>
    public static void Write(string folder, IContentSource source, IMediaSource media, string emoji)
    {
        Directory.CreateDirectory(folder);
        foreach (var key in source.Keys) File.WriteAllBytes(Path.Combine(folder, key + ".json"), source.Scene(key)!);
        File.WriteAllLines(Path.Combine(folder, Covers),
            from camp in Enumerable.Range(1, Course.Camps)
            from lesson in Enumerable.Range(1, LearnData.TestLesson)
            let cover = source.Lesson(camp, lesson)
            where cover is not null
            select $"{Key(camp, lesson)}\t{cover.Value.Title}\t{cover.Value.Emoji}\t{source.Story(camp, lesson)}");
        Directory.CreateDirectory(Path.Combine(folder, "media"));
        Parallel.ForEach(Extras.Media(source, emoji), name =>
        {
            using var from = media.Open(name);
            if (from is null) return;
            using var file = File.Create(MediaFile(folder, name));
            from.CopyTo(file);
        });
    }

    static string Key(int camp, int lesson) => $"C{camp}_L{lesson:00}";

    // What is said may be longer than a file's name, and have letters that no name may have.
    static string MediaFile(string folder, string name) => Path.Combine(folder, "media", Secrets.HashToken(name)[..32]);

    public string Version { get; }
    public IReadOnlyCollection<string> Keys => files.Keys;

    public byte[]? Scene(string key) => files.TryGetValue(key, out var path) ? File.ReadAllBytes(path) : null;

    public (string Title, string Emoji)? Lesson(int camp, int lesson) => covers.TryGetValue(Key(camp, lesson), out var cover) ? (cover.Title, cover.Emoji) : null;

    public string Story(int camp, int lesson) => covers.TryGetValue(Key(camp, lesson), out var cover) ? cover.Story : Key(camp, lesson) + "_V1";

    public Stream? Open(string name) => MediaFile(folder, name) is var path && File.Exists(path) ? File.OpenRead(path) : null;
}
