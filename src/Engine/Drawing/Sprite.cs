using System.Collections.Concurrent;
using SkiaSharp;

namespace Kestova.Engine;

/// <summary>A picture by its name: an emoji ("🍎") or a file of the pictures' folders. The same name is the same sprite; it is read when first drawn.</summary>
public sealed class Sprite
{
    static readonly ConcurrentDictionary<string, Sprite> known = new();

    readonly List<SKImage> halves = [];
    SKImage? image;
    bool missing;
    bool? hardEdges;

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

    /// <summary>Does it reach its own border? Most pictures fade out before, and need no smoothing there, which would take half the time of drawing them.</summary>
    internal bool HasHardEdges => hardEdges ??= FindHardEdges();

    bool FindHardEdges()
    {
        if (Image?.PeekPixels() is not { } pixels) return true;
        var (right, bottom) = (pixels.Width - 1, pixels.Height - 1);
        bool IsSolid(int x, int y) => pixels.GetPixelColor(x, y).Alpha > 40;
        return Enumerable.Range(0, pixels.Width).Any(x => IsSolid(x, 0) || IsSolid(x, bottom))
            || Enumerable.Range(0, pixels.Height).Any(y => IsSolid(0, y) || IsSolid(right, y));
    }

    /// <summary>The picture, halved as long as it has twice the pixels that the screen shows: smooth, and far quicker to draw than the large one.</summary>
    internal SKImage For(float pixels)
    {
        var fit = Image!;
        for (var i = 0; fit.Width >= 2 * pixels && fit.Width > 16 && fit.Height > 16; i++)
        {
            if (i == halves.Count) halves.Add(Half(fit));
            fit = halves[i];
        }
        return fit;
    }

    static SKImage Half(SKImage image)
    {
        using var surface = SKSurface.Create(new SKImageInfo(image.Width / 2, image.Height / 2));
        surface.Canvas.DrawImage(image, new SKRect(0, 0, image.Width / 2, image.Height / 2), Picture.Smooth);
        return surface.Snapshot();
    }

    public Vector2 Size => Image is { } i ? new(i.Width, i.Height) : Vector2.Zero;

    internal float AlphaAt(int x, int y) => Image!.PeekPixels()?.GetPixelColor(x, y).Alpha / 255f ?? 1;

    public byte[] Png() => Image?.Encode(SKEncodedImageFormat.Png, 100).ToArray() ?? [];

    static SKImage? Decode(SKData? data)
    {
        using (data)
        {
            if (data is null || SKBitmap.Decode(data) is not { } bitmap) return null;
            bitmap.SetImmutable();
            return SKImage.FromBitmap(bitmap);
        }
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
        var runes = name.EnumerateRunes().Select(r => r.Value.ToString("x")).ToArray();
        string[] tries = [string.Join('-', runes), string.Join('-', runes.Where(r => r != "fe0f")), string.Join('-', runes.Append("fe0f"))];
        return tries.Select(t => Module($"@lobehub/fluent-emoji-3d/assets/{t}.webp")).FirstOrDefault(File.Exists);
    }
}
