using System.Collections.Concurrent;
using SkiaSharp;

namespace Kestova.Engine;

/// <summary>
/// A picture by its name: an emoji ("🍎") or a file of the pictures' folders. The same name is the same sprite. Only its file stays at hand:
/// the drawing library unpacks it when it is drawn, keeps what was drawn last, and does so for all worlds together.
/// </summary>
public sealed class Sprite
{
    const long Unpacked = 96 << 20;

    static readonly ConcurrentDictionary<string, Sprite> known = new();

    static Sprite() => SKGraphics.SetResourceCacheTotalByteLimit(Unpacked);

    SKImage? image;
    bool missing;

    Sprite(string name) => Name = name;

    /// <summary>A picture made while the app runs. It has no name, so no scene can store it.</summary>
    public Sprite(SKImage image) => (Name, this.image) = ("", image);

    public string Name { get; }

    [return: System.Diagnostics.CodeAnalysis.NotNullIfNotNull(nameof(name))]
    public static implicit operator Sprite?(string? name) => name is null ? null : known.GetOrAdd(name, n => new Sprite(n));

    /// <summary>The picture in these bytes, or null when they hold none.</summary>
    public static Sprite? Read(byte[] bytes) => Decode(SKData.CreateCopy(bytes)) is { } image ? new Sprite(image) : null;

    internal SKImage? Image
    {
        get
        {
            if (image is not null || missing || Name == "") return image;
            if (Assets.Picture(Name) is { } file) image = Decode(SKData.Create(file));
            missing = image is null;
            if (missing) Log.Warning($"no picture \"{Name}\"");
            return image;
        }
    }

    public bool IsMissing => Name != "" && Assets.Picture(Name) is null;

    public Vector2 Size => Image is { } i ? new(i.Width, i.Height) : Vector2.Zero;

    internal float AlphaAt(int x, int y)
    {
        using var pixel = new SKBitmap(1, 1);
        return Image!.ReadPixels(pixel.Info, pixel.GetPixels(), pixel.RowBytes, x, y) ? pixel.GetPixel(0, 0).Alpha / 255f : 1;
    }

    public byte[] Png() => Image?.Encode(SKEncodedImageFormat.Png, 100).ToArray() ?? [];

    static SKImage? Decode(SKData? data)
    {
        using (data) return data is null ? null : SKImage.FromEncodedData(data);
    }

    public override string ToString() => Name;
}

/// <summary>Where pictures and fonts lie on this machine: the folders that npm filled, and the app's own.</summary>
public static class Assets
{
    static readonly string modules = FindModules();

    /// <summary>Folders with picture files of the app's own.</summary>
    public static List<string> Folders { get; } = [];

    public static string Module(string path) => Path.Combine(modules, path);

    // The packages lie beside the project, a few folders above the program.
    static string FindModules()
    {
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder is not null; folder = folder.Parent)
            if (Directory.Exists(Path.Combine(folder.FullName, "node_modules"))) return Path.Combine(folder.FullName, "node_modules");
        return Path.Combine(AppContext.BaseDirectory, "node_modules");
    }

    internal static string? Picture(string name)
    {
        if (name.Contains('.'))
        {
            var file = Path.GetFileName(name);
            return Folders.Select(f => Path.Combine(f, file)).FirstOrDefault(File.Exists);
        }
        var runes = name.EnumerateRunes().Select(r => r.Value.ToString("x4")).ToArray();
        string[] tries = [string.Join('-', runes), string.Join('-', runes.Where(r => r != "fe0f")), string.Join('-', runes.Append("fe0f"))];
        return tries.Select(t => Module($"@lobehub/fluent-emoji-3d/assets/{t}.webp")).FirstOrDefault(File.Exists);
    }
}
