using System.Collections.Concurrent;

namespace Kestova.Engine;

public sealed record SoundOptions
{
    /// <summary>The folder that holds flite.wasm. Without it, narration is silence of the right length.</summary>
    public string? Voices { get; init; }

    /// <summary>Where spoken lines are kept between runs.</summary>
    public string? Cache { get; init; }

    /// <summary>Folders that are searched for sound files.</summary>
    public IReadOnlyList<string> Folders { get; init; } = [];

    public Action<string>? Log { get; init; }

    /// <summary>Nobody listens: all that counts is how long sounds take, so none is made before its time.</summary>
    public bool IsSilent { get; init; }

    /// <summary>Bytes of decoded samples to keep in memory.</summary>
    public long Memory { get; init; } = 16 << 20;

    /// <summary>Bytes of spoken lines to keep on disk.</summary>
    public long Disk { get; init; } = 512 << 20;
}

/// <summary>The place clips come from.</summary>
public sealed class Sounds
{
    readonly ConcurrentDictionary<string, Clip> clips = new();
    readonly ConcurrentDictionary<string, byte[]> downloads = new();
    readonly SoundOptions options;
    readonly Shelf shelf;
    readonly Narrator? narrator;

    /// <summary>Words a minute where a line names no other.</summary>
    internal const int UsualPace = 125;

    /// <summary>Everybody who has a voice, as in "say@fox:Hello!".</summary>
    public static IReadOnlyCollection<string> Speakers => Voice.Speakers;

    /// <summary>Silent until the app sets up another: speaks nothing, but every line takes its time.</summary>
    public static Sounds Current { get; set; } = new();

    public Sounds(SoundOptions? options = null)
    {
        this.options = options ??= new();
        shelf = new(options.Memory);
        if (options.Voices == null)
            return;
        var program = Program(options.Voices);
        if (File.Exists(program))
            narrator = options.Cache is { } cache
                ? new(program, new(Path.Combine(cache, "sound"), options.Disk), Log, Path.Combine(cache, $"flite-{new FileInfo(program).Length}.compiled"))
                : new(program, null, Log);
        else
            Log("No voices are installed, so narration is silent.");
    }

    static string Program(string voices) => Path.Combine(voices, "flite.wasm");

    /// <summary>Gets the voices ready for a program that has just been built.</summary>
    public static void CompileVoices(string voices) => Narrator.Compile(Program(voices));

    /// <summary>The clip of this name, always the same object. It loads when first needed.</summary>
    public Clip this[string name] => clips.GetOrAdd(name, Create);

    /// <summary>Speaks and decodes in the background, so that a lesson part runs without a hitch.</summary>
    /// <param name="areWanted">What hasn't had its turn when they aren't any more is left out.</param>
    public Task Prepare(IEnumerable<string> names, Func<bool>? areWanted = null)
    {
        if (options.IsSilent) return Task.CompletedTask;
        var clips = names.Where(name => name != "").Select(name => this[name]).ToList();
        var inOrder = Partitioner.Create(clips.TakeWhile(_ => areWanted?.Invoke() != false), EnumerablePartitionerOptions.NoBuffering);
        return Task.Run(() => Parallel.ForEach(inOrder, new() { MaxDegreeOfParallelism = 3 }, clip => clip.Load()));
    }

    /// <summary>Drops the samples of all clips. Each loads again when it is needed.</summary>
    public void Forget() => shelf.Clear();

    internal Clip? Add(string name, byte[] bytes)
    {
        downloads[name] = bytes;
        var clip = this[name];
        clip.Renew();
        if (clip.Load().Samples.Length > 0)
            return clip;
        downloads.TryRemove(name, out _);
        clip.Renew();
        return null;
    }

    Clip Create(string name)
    {
        var (kind, text) = name.Split(':', 2) is [var before, var after] ? (before, after) : ("", name);
        var (source, style) = kind.Split('@', 2) is [var left, var right] ? (left, right) : (kind, "");
        return source switch
        {
            "say" => Speech(name, style.Split(' ')[0].Split('_'), text),
            "sing" => new(name, () => Singer.Sing(style, text, narrator), () => Singer.Sing(style, text, null).Seconds, shelf),
            "band" => new(name, () => Band.Play(style, text), () => Band.Length(style, text), shelf),
            "fx" => new(name, () => Effects.Make(text) ?? Missing(name), null, shelf),
            "tune" => new(name, () => Tune.Play(text, style) ?? Missing(name), null, shelf),
            _ => new(name,
                () => Bytes(name) is { } bytes && SoundFile.Read(bytes) is { } wave ? wave : Missing(name),
                () => Bytes(name) is { } bytes ? SoundFile.Measure(bytes) : null, shelf),
        };
    }

    Clip Speech(string name, string[] style, string text)
    {
        var (character, pace) = (style[0], style.Length > 1 && int.TryParse(style[1], out var wanted) ? Math.Clamp(wanted, 60, 240) : UsualPace);
        var silence = Wave.Silence(SpokenText.Estimate(text, pace));
        var clean = SpokenText.Clean(text);
        return narrator == null || clean == ""
            ? new(name, () => silence)
            : new(name, () => narrator.Speak(character, clean, pace) is { } wav && SoundFile.Read(wav) is { } wave ? wave : silence, null, shelf);
    }

    /// <summary>Names come from scenes, so they can't lead out of the sound folders.</summary>
    byte[]? Bytes(string name)
    {
        if (downloads.TryGetValue(name, out var bytes))
            return bytes;
        try
        {
            foreach (var folder in options.Folders)
            {
                var root = Path.TrimEndingDirectorySeparator(Path.GetFullPath(folder)) + Path.DirectorySeparatorChar;
                var path = Path.GetFullPath(Path.Combine(root, name));
                if (path.StartsWith(root, StringComparison.Ordinal) && File.Exists(path))
                    return File.ReadAllBytes(path);
            }
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or ArgumentException)
        {
            Log($"Can't open the sound \"{name}\": {error.Message}");
        }
        return null;
    }

    Wave Missing(string name)
    {
        Log($"There is no sound \"{name}\" that can be played.");
        return Wave.Silence(1);
    }

    void Log(string line) => options.Log?.Invoke(line);
}
