using SkiaSharp;
using Topten.RichTextKit;

namespace Kestova.Engine;

public enum Align { Left, Center, Right }

public enum Stand { Top, Middle, Bottom }

/// <summary>Text in its box: rich tags, Chinese beside English, wrapped, and as large as it fits.</summary>
public class Label : Visual
{
    (string, float, float, bool, Align, int, Color, Vector2, bool, float) laid;
    TextBlock? block;
    List<RichText.Run> runs = [];
    (Style Style, SKColor Color)[] inks = [];
    float inked = 1;

    public Label() => Color = Color.Ink;

    public Label(string text, float size = 48) : this() => (Text, FontSize) = (text, size);

    public string Text { get; set => Look(ref field, value ?? ""); } = "";
    public float FontSize { get; set => Look(ref field, value); } = 48;

    /// <summary>Shrinks the text until it fits its box, but not below <see cref="MinSize"/>.</summary>
    public bool AutoSize { get; set => Look(ref field, value); } = true;

    public float MinSize { get; set => Look(ref field, value); } = 14;
    public bool Wrap { get; set => Look(ref field, value); } = true;
    public Align Align { get; set => Look(ref field, value); } = Align.Center;
    public Stand Stand { get; set => Look(ref field, value); } = Stand.Middle;

    /// <summary>400 is plain, 800 the boldest.</summary>
    public int Weight { get; set => Look(ref field, value); } = 700;

    public Color? ShadowColor { get; set => Look(ref field, value); }

    /// <summary>Room between the lines, 1 being the font's own.</summary>
    public float LineHeight { get; set => Look(ref field, value); } = 1;

    /// <summary>Told which link was tapped.</summary>
    public Signal<string> LinkClicked { get; set; } = new();

    /// <summary>What the text takes when no box holds it in; or its height at a given width.</summary>
    public Vector2 Measure(float? width = null)
    {
        var free = Build(FontSize, width);
        return new(MathF.Ceiling(free.MeasuredWidth), MathF.Ceiling(free.MeasuredHeight));
    }

    protected internal override void Draw(SKCanvas canvas, SKRect box, float opacity)
    {
        if (Text.Length == 0) return;
        var block = Laid();
        var at = OnPixel(canvas.TotalMatrix, new(box.Left, Top(box.Top, box.Height, block)));
        Ink(opacity);
        if (ShadowColor is { } shadow)
        {
            using var tint = new SKPaint { ColorFilter = SKColorFilter.CreateBlendMode(shadow, SKBlendMode.SrcIn) };
            canvas.SaveLayer(SKRect.Create(box.Left - 20, at.Y - 20, box.Width + 40, block.MeasuredHeight + 40), tint);
            block.Paint(canvas, new SKPoint(at.X, at.Y + FontSize / 16), Crisp);
            canvas.Restore();
        }
        block.Paint(canvas, at, Crisp);
    }

    // Letters begin on a whole pixel of the window, or those that move would be cut anew in every frame.
    static SKPoint OnPixel(SKMatrix by, SKPoint at)
    {
        if (by.SkewX != 0 || by.SkewY != 0 || by.ScaleX == 0 || by.ScaleY == 0) return at;
        var seen = by.MapPoint(at);
        return new(at.X + (MathF.Round(seen.X) - seen.X) / by.ScaleX, at.Y + (MathF.Round(seen.Y) - seen.Y) / by.ScaleY);
    }

    // Faded letters take a fainter colour each: a layer for every faded text would cost more than all the rest.
    void Ink(float opacity)
    {
        if (inked == opacity) return;
        inked = opacity;
        foreach (var (style, color) in inks) style.TextColor = color.WithAlpha((byte)(color.Alpha * opacity));
    }

    internal static readonly TextPaintOptions Crisp = new() { Edging = SKFontEdging.Antialias, SubpixelPositioning = true, Hinting = SKFontHinting.None };

    internal float Top(float top, float height, TextBlock block) => Stand switch
    {
        Stand.Top => top,
        Stand.Middle => top + (height - block.MeasuredHeight) / 2,
        _ => top + height - block.MeasuredHeight,
    };

    internal TextBlock Laid()
    {
        var box = Node.Extent;
        var now = (Text, FontSize, MinSize, AutoSize, Align, Weight, Color, box, Wrap, LineHeight);
        if (block is not null && laid == now) return block;
        laid = now;
        var size = FontSize;
        // A hair narrower than the box, or rounding cuts the last letter off.
        if (AutoSize && Unbreakable() is > 0 and var widest) size = Math.Clamp(size * box.X * .999f / widest, Math.Min(MinSize, size), size);
        block = Build(size, Wrap ? box.X : null);
        while (AutoSize && size > MinSize && block.MeasuredHeight > box.Y + 1)
        {
            size = Math.Max(MinSize, size * .94f);
            block = Build(size, Wrap ? box.X : null);
        }
        if (!Wrap)
        {
            // Without a width to wrap at, the alignment still goes by the box.
            block.RenderWidth = box.X;
            // What is too long even in the smallest letters ends in dots.
            if (AutoSize && block.MeasuredWidth > box.X + 1) (block.MaxWidth, block.MaxLines) = (box.X, 1);
            block.Layout();
        }
        (inks, inked) = ([.. block.StyleRuns.Select(r => ((Style)r.Style, r.Style.TextColor))], 1);
        return block;
    }

    // The width of the longest piece that no line break may cut.
    float Unbreakable() => !Wrap ? Build(FontSize, null).MeasuredWidth
        : Fonts.IsChinese(Text) ? 0
        : RichText.Plain(Text).Split([' ', '\n', '-'], StringSplitOptions.RemoveEmptyEntries).DefaultIfEmpty("")
            .Max(word => Build(FontSize, null, word).MeasuredWidth);

    TextBlock Build(float size, float? width, string? only = null)
    {
        var style = new Style
        {
            FontSize = size,
            FontWeight = Weight,
            TextColor = Color,
            LineHeight = LineHeight,
        };
        runs = RichText.Parse(only ?? Text, style);
        var built = new TextBlock { FontMapper = Fonts.All, MaxWidth = width, Alignment = Align switch { Align.Left => TextAlignment.Left, Align.Right => TextAlignment.Right, _ => TextAlignment.Center } };
        var low = Fonts.IsChinese(Text);
        foreach (var run in runs)
            foreach (var piece in low ? Fonts.Pieces(run.Text) : Fonts.Apart(run.Text))
            {
                var isChinese = Fonts.IsChinese(piece);
                built.AddText(piece, Scaled(run.Style, size).Modify(fontFamily: isChinese ? Fonts.Chinese : null, lineHeight: low && !isChinese ? LineHeight * Fonts.EnglishBesideChinese : LineHeight));
            }
        built.Layout();
        return built;
    }

    // Sizes named in tags shrink with the rest.
    Style Scaled(Style style, float size) => style.FontSize == size || FontSize == size ? style : style.Modify(fontSize: style.FontSize * size / FontSize);

    /// <summary>The link at this point, seen from the pivot.</summary>
    public string? LinkAt(Vector2 point)
    {
        var block = Laid();
        var x = point.X - Node.Corner.X;
        var y = Node.Corner.Y + Node.Height - point.Y - Top(0, Node.Height, block);
        var index = block.HitTest(x, y).OverCodePointIndex;
        foreach (var run in runs)
        {
            var length = run.Text.EnumerateRunes().Count();
            if (index >= 0 && index < length) return run.Link;
            index -= length;
        }
        return null;
    }
}
