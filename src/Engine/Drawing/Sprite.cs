using System.Collections.Concurrent;
using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Kestova.Engine;

/// <summary>
/// A picture by its name: an emoji ("🍎"), a thing that emoji lack ("towel", "harp"), or a file of the pictures' folders. The same name is the same sprite. Only its file stays at hand:
/// the drawing library unpacks it when it is drawn, keeps what was drawn last, and does so for all worlds together.
/// </summary>
public sealed class Sprite
{
    const long Unpacked = 40 << 20;

    static readonly ConcurrentDictionary<string, Sprite> known = new();

    static Sprite() => SKGraphics.SetResourceCacheTotalByteLimit(Unpacked);

    SKImage? image;
    bool isPlain, missing;

    Sprite(string name) => Name = name;

    /// <summary>A picture made while the app runs. It has no name, so no scene can store it.</summary>
    public Sprite(SKImage image) => (Name, this.image) = ("", image);

    public string Name { get; }

    [return: System.Diagnostics.CodeAnalysis.NotNullIfNotNull(nameof(name))]
    public static implicit operator Sprite?(string? name) => name is null ? null : known.GetOrAdd(name, n => new Sprite(n));

    /// <summary>
    /// A square picture of our own for something that no emoji shows; scenes call it by its name. It is painted when it is first seen.
    /// A name may be taken elsewhere: each lesson sees its own picture.
    /// </summary>
    public static void Paint(string name, int size, Action<SKCanvas> draw, [CallerFilePath] string file = "") => Easel.Add(name, size, draw, file);

    /// <summary>The same, put together from nodes around its middle.</summary>
    public static void Paint(string name, int size, Func<Node> build, [CallerFilePath] string file = "") => Paint(name, size, canvas => World.Paint(canvas, build()), file);

    /// <summary>The same from several pieces, in a square of 600: <c>Sprite.Paint("traveller", () =&gt; [Friend("fox", 0), Pic("🧳", 200, -200, 180)])</c>.</summary>
    public static void Paint(string name, Func<IEnumerable<IPiece?>> pieces, [CallerFilePath] string file = "") =>
        Paint(name, 512, () => Make.Group("", 0, 0, 600, 600, pieces()), file);

    /// <summary>Many pictures at once: what follows the name, after strokes, says what each shows, as in "doing/mei/Climb".</summary>
    public static void Paint(string family, int size, Action<SKCanvas, string[]> draw, [CallerFilePath] string file = "") =>
        Easel.Add(family, size, about => about == "" ? null : canvas => draw(canvas, about.Split('/')), file);

    /// <summary>The same for things that are built from nodes: "clock 7:30". Null when there is none.</summary>
    public static void Paint(string family, int size, Func<string, Node?> build, [CallerFilePath] string file = "") =>
        Easel.Add(family, size, about => build(about) is null ? null : canvas => World.Paint(canvas, build(about)!), file);

    /// <summary>Better pictures for emoji: null for those that stay as they came.</summary>
    public static void PaintEmoji(int size, Func<string, Action<SKCanvas>?> draw) => Easel.Others = (size, draw);

    /// <summary>Painted pictures are small sketches from now on, which take a tenth of the time: for stages that nobody sees.</summary>
    public static void Sketch() => Easel.Coarseness = 4;

    /// <summary>The lesson that is being built on this thread: it sees its own pictures.</summary>
    public static string? Viewer { get => Easel.painter; set => Easel.painter = value; }

    /// <summary>All painted pictures by their full names, such as "C7/river".</summary>
    public static IEnumerable<string> Painted => Easel.Names;

    /// <summary>The picture in these bytes, or null when they hold none.</summary>
    public static Sprite? Read(byte[] bytes) => Decode(SKData.CreateCopy(bytes)) is { } image ? new Sprite(image) : null;

    internal SKImage? Image
    {
        get
        {
            if (image is not null && !isPlain || Name == "") return image;
            // Another lesson may have seen a plain icon, or nothing, where this one sees its own picture.
            if (Easel.Picture(Name) is { } own) return own;
            if (image is not null || missing) return image;
            var file = Assets.Picture(Name);
            isPlain = file is null;
            image = file is not null ? Decode(SKData.Create(file)) : Stencil.Cut(Name);
            missing = image is null;
            if (missing) Log.Warning($"no picture \"{Name}\"");
            return image;
        }
    }

    public bool IsMissing => Name != "" && !HasColours && !Stencil.Has(Name);

    /// <summary>It is an emoji, a drawing or a painted picture, and no flat icon.</summary>
    public bool HasColours => Assets.Picture(Name) is not null || IsOurs;

    /// <summary>It is painted or drawn for this app, and no emoji as it came.</summary>
    public bool IsOurs => Easel.Find(Name) is not null || Easel.Relative(Name) is not null || Assets.Drawing(Name) is not null;

    public Vector2 Size => Image is { } i ? new Vector2(i.Width, i.Height) * (i == image ? 1 : Easel.Coarseness) : Vector2.Zero;

    /// <summary>Paints it into a box, as sharp as the screen shows it.</summary>
    public void Paint(SKCanvas canvas, SKRect box, SKPaint? ink = null)
    {
        if (Image is not { } image) return;
        var by = canvas.TotalMatrix;
        var small = Smaller.Of(image, box.Width * new Vector2(by.ScaleX, by.SkewY).Length());
        canvas.DrawImage(small.Image, small.In(box), Picture.Smooth, ink);
    }

    /// <summary>Unpacks pictures on all processors at once that will be painted so many pixels wide.</summary>
    public static void Unpack(float pixels, params Sprite[] pictures) => World.Together(pictures, picture =>
    {
        if (picture.Image is { } image) Smaller.Of(image, pixels);
    });

    /// <summary>The outermost points of what it shows, in fractions from the upper left corner.</summary>
    public Vector2[] Rim => Image is { } image ? Hull.Of(image).Points : [];

    /// <summary>The colour at a place, counted in fractions from the upper left corner.</summary>
    public Color ColorAt(float x, float y)
    {
        if (Image is not { } image) return Color.Clear;
        using var pixel = new SKBitmap(1, 1);
        image.ReadPixels(pixel.Info, pixel.GetPixels(), pixel.RowBytes, (int)(x * (image.Width - 1)), (int)(y * (image.Height - 1)));
        var c = pixel.GetPixel(0, 0);
        return new(c.Red, c.Green, c.Blue, c.Alpha);
    }

    internal float AlphaAt(int x, int y)
    {
        using var pixel = new SKBitmap(1, 1);
        return Image!.ReadPixels(pixel.Info, pixel.GetPixels(), pixel.RowBytes, x, y) ? pixel.GetPixel(0, 0).Alpha / 255f : 1;
    }

    /// <summary>A copy with no side longer than that; a square one keeps the middle. It is unpacked for good.</summary>
    public Sprite Copy(int longest, bool square = false)
    {
        var image = Image ?? throw new InvalidOperationException($"there is no picture \"{Name}\"");
        var side = Math.Min(image.Width, image.Height);
        var from = square ? SKRect.Create((image.Width - side) / 2, (image.Height - side) / 2, side, side) : SKRect.Create(image.Width, image.Height);
        var scale = Math.Min(1, longest / Math.Max(from.Width, from.Height));
        using var surface = SKSurface.Create(new SKImageInfo((int)MathF.Ceiling(from.Width * scale), (int)MathF.Ceiling(from.Height * scale)));
        surface.Canvas.DrawImage(image, from, surface.Canvas.LocalClipBounds, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        return new(surface.Snapshot());
    }

    /// <summary>What is in some boxes, counted in fractions from the upper left corner, with soft edges. The rest isn't kept in memory.</summary>
    public SKImage[] Cut(SKRect[] parts)
    {
        using var painted = Easel.Once(Name);
        var image = painted ?? Image ?? throw new InvalidOperationException($"there is no picture \"{Name}\"");
        using var unpacked = image.ToRasterImage(ensurePixelData: true);
        return [.. parts.Select(part => Cut(unpacked, part))];
    }

    static SKImage Cut(SKImage image, SKRect part)
    {
        using var surface = SKSurface.Create(new SKImageInfo((int)(part.Width * image.Width), (int)(part.Height * image.Height)));
        surface.Canvas.DrawImage(image, -part.Left * image.Width, -part.Top * image.Height, SKSamplingOptions.Default);
        const float soft = 9;
        using var within = new SKPaint { BlendMode = SKBlendMode.DstIn };
        using var blurred = new SKPaint { MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, soft / 2) };
        surface.Canvas.SaveLayer(within);
        surface.Canvas.DrawRoundRect(SKRect.Inflate(surface.Canvas.LocalClipBounds, -soft, -soft), soft, soft, blurred);
        surface.Canvas.Restore();
        return surface.Snapshot();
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

    // Drawn from files, and formed in space.
    static readonly string[] own = [".drawings", ".figures"];

    /// <summary>Names of the drawings that came with the app, such as "towel".</summary>
    public static IEnumerable<string> Drawings => own.SelectMany(folder => Directory.EnumerateFiles(Module(folder), "*.webp")).Select(f => Path.GetFileNameWithoutExtension(f)).Order(StringComparer.Ordinal);

    internal static string? Drawing(string name) => own.Select(folder => Module($"{folder}/{name}.webp")).FirstOrDefault(File.Exists);

    internal static string? Picture(string name)
    {
        if (name.Contains('.'))
        {
            var file = Path.GetFileName(name);
            return Folders.Select(f => Path.Combine(f, file)).FirstOrDefault(File.Exists);
        }
        if (Drawing(name) is { } drawing) return drawing;
        var runes = name.EnumerateRunes().Select(r => r.Value.ToString("x4")).ToArray();
        string[] tries = [string.Join('-', runes), string.Join('-', runes.Where(r => r != "fe0f")), string.Join('-', runes.Append("fe0f"))];
        return tries.Select(t => Module($"@lobehub/fluent-emoji-3d/assets/{t}.webp")).FirstOrDefault(File.Exists);
    }
}
