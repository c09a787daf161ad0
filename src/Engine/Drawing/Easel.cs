using System.Collections.Concurrent;
using SkiaSharp;

namespace Kestova.Engine;

/// <summary>
/// Pictures that are painted when they are first seen. Many may paint a "river": a lesson sees its own, else its camp's, else the house's or a neighbour's, but none of another camp.
/// "C7/river" always is the one of camp 7.
/// </summary>
static class Easel
{
    static readonly ConcurrentDictionary<string, Work[]> works = new();
    static readonly ConcurrentDictionary<string, Family[]> families = new();

    // A relative may hold or show something that each lesson paints in its own way.
    static readonly ConcurrentDictionary<(string Asker, string Name), Work> relatives = new();

    // What is painted may show other painted things: those that its own painter means.
    [ThreadStatic] internal static string? painter;

    // The lesson whose part plays: "C7_L12" of "C7_L12_V3".
    static string Asker => painter ?? (World.Running?.Title is { } title && title.LastIndexOf('_') is > 0 and var end ? title[..end] : "");

    public static IEnumerable<string> Names => works.SelectMany(w => w.Value, (w, work) => $"{work.By}/{w.Key}");

    public static void Add(string name, int size, Action<SKCanvas> draw, string file) => Hang(works, name, new Work(Owner(file), size, draw));

    public static void Add(string family, int size, Func<string, Action<SKCanvas>?> draw, string file) => Hang(families, family, new Family(Owner(file), size, draw));

    // Who has fewer digits comes first: "Things", "C3", "C10", "C3_L05".
    static void Hang<T>(ConcurrentDictionary<string, T[]> wall, string name, T work) where T : IPainted =>
        wall.AddOrUpdate(name, [work], (_, others) => [.. others.Where(o => o.By != work.By).Append(work).OrderBy(w => w.By.Count(char.IsDigit)).ThenBy(w => w.By, StringComparer.Ordinal)]);

    /// <summary>Where nobody looks at pictures but to see what hides what, they are painted so many times smaller.</summary>
    public static int Coarseness { get; set; } = 1;

    /// <summary>Is asked for every picture that nobody else paints.</summary>
    public static (int Size, Func<string, Action<SKCanvas>?> Draw) Others { get; set; } = (0, _ => null);

    // A file named after its folder, as C7/C7_L12.cs, has pictures of its own.
    static string Owner(string file)
    {
        var folder = Path.GetFileName(Path.GetDirectoryName(file))!;
        var name = Path.GetFileName(file).Split('.')[0];
        return name.StartsWith(folder + "_", StringComparison.Ordinal) ? name : folder;
    }

    /// <summary>Whatever is seen again is painted again, but for the relatives of this lesson, which take longer: those are packed.</summary>
    /// <param name="since">What was seen since then stays.</param>
    public static void Forget(long since = long.MaxValue)
    {
        foreach (var work in works.Values.SelectMany(w => w)) work.Forget(since);
        foreach (var (key, work) in relatives)
            if (key.Asker != Asker && work.Seen < since) relatives.TryRemove(key, out _);
        Pack(since);
    }

    public static Work? Find(string name)
    {
        if (works.TryGetValue(name, out var all)) return Own(all) ?? all.FirstOrDefault(IsNear);
        return name.IndexOf('/') is > 0 and var end ? works.GetValueOrDefault(name[(end + 1)..])?.FirstOrDefault(w => w.By == name[..end]) : null;
    }

    // The lesson's, or else its camp's.
    static T? Own<T>(T[] all) where T : class, IPainted
    {
        var asker = Asker + "_";
        return all.LastOrDefault(w => asker.StartsWith(w.By + "_", StringComparison.Ordinal));
    }

    // The house's or a neighbour's.
    static bool IsNear(IPainted work) => CampOf(work.By) is var camp && (camp == "" || camp == CampOf(Asker) || CampOf(Asker) == "");

    static string CampOf(string painter) => painter is ['C', >= '0' and <= '9', ..] ? painter.Split('_')[0] : "";

    public static SKImage? Picture(string name)
    {
        if (Find(name) is { } own) return own.Image;
        if (relatives.TryGetValue((Asker, name), out var known)) return known.Image;
        if (Relative(name) is not { } work) return null;
        if (Interlocked.Increment(ref unpacked) % MostUnpacked == 0) Pack();
        return relatives.GetOrAdd((Asker, name), work).Image;
    }

    // Where nobody tidies up, they would fill the memory.
    const int MostUnpacked = 96;

    static int unpacked;

    static void Pack(long since = long.MaxValue)
    {
        unpacked = 0;
        World.Together(relatives.Values, work => work.Pack(since));
    }

    /// <summary>One of a family that nobody needs again. It isn't kept.</summary>
    public static SKImage? Once(string name) => Find(name) is null ? Relative(name)?.Paint() : null;

    /// <summary>One of a family: "traffic light red" belongs to "traffic light". With a colour behind its name it is a plain picture.</summary>
    public static Work? Relative(string name)
    {
        Work? neighbours = null;
        for (var end = name.Length; end > 0; end = name.LastIndexOfAny([' ', '/'], end - 1))
        {
            if (!families.TryGetValue(name[..end], out var all)) continue;
            var family = Own(all) ?? all.FirstOrDefault(f => CampOf(f.By) == "");
            var work = name[end..].StartsWith(" #", StringComparison.Ordinal) ? null : (family ?? all.FirstOrDefault(IsNear))?.Paint(name[Math.Min(end + 1, name.Length)..]);
            if (family is not null) return work;
            neighbours ??= work;
        }
        // A friend may be called like what a neighbour paints.
        return Others.Draw(name) is { } other ? new("", Others.Size, other) : neighbours;
    }

    interface IPainted
    {
        string By { get; }
    }

    sealed record Family(string By, int Size, Func<string, Action<SKCanvas>?> Draw) : IPainted
    {
        public Work? Paint(string about) => Draw(about) is { } draw ? new("", Size, draw) : null;
    }

    /// <param name="By">A lesson ("C7_L12"), or the folder that several share ("C7").</param>
    public sealed record Work(string By, int Size, Action<SKCanvas> Draw) : IPainted
    {
        const int Large = 1024;

        SKImage? image;
        public long Seen { get; private set; }

        public SKImage Image
        {
            get
            {
                // Many threads draw, and the same picture is painted once.
                lock (this)
                {
                    Seen = World.Drawn;
                    return image ??= Paint();
                }
            }
        }

        public void Forget(long since)
        {
            if (Seen < since) image = null;
        }

        /// <summary>A family is large, and packed each picture takes a tenth.</summary>
        public void Pack(long since)
        {
            // Whoever is being painted may wait for one that is being painted, too.
            if (!Monitor.TryEnter(this)) return;
            try
            {
                if (Seen >= since || image is not { IsLazyGenerated: false }) return;
                using var pixels = image.PeekPixels();
                using var packed = pixels.Encode(new SKPngEncoderOptions(SKPngEncoderFilterFlags.Sub, 1));
                image = SKImage.FromEncodedData(packed);
            }
            finally
            {
                Monitor.Exit(this);
            }
        }

        public SKImage Paint()
        {
            var outer = painter;
            if (By != "") painter = By;
            try
            {
                var side = Size / Coarseness;
                if (side >= Large) return Strips.Paint(Size, Size, Draw);
                using var surface = SKSurface.Create(new SKImageInfo(side, side));
                surface.Canvas.Scale((float)side / Size);
                Draw(surface.Canvas);
                return surface.Snapshot();
            }
            finally
            {
                painter = outer;
            }
        }
    }
}
