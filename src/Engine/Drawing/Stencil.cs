using System.IO.MemoryMappedFiles;
using System.Text;
using SkiaSharp;

namespace Kestova.Engine;

/// <summary>
/// Four thousand pictures beside the emoji: a library of plain forms, to which colour and light give the soft look of all the others.
/// They are sprites like any other, called by their name there ("harp"), perhaps with a colour of their own ("harp #FFC93C").
/// </summary>
static class Stencil
{
    const int Side = 256;

    static readonly Color[] colors = [Color.Orange, Color.Blue, Color.Green, Color.Purple, Color.Red, "#FFB524"];

    public static bool Has(string name) => Outline(name) is not null;

    public static SKImage? Cut(string name)
    {
        if (Outline(name) is not { } outline) return null;
        var color = name.Contains(' ') ? name[(name.IndexOf(' ') + 1)..] : colors[name.Sum(c => c) % colors.Length];
        using var path = SKPath.ParseSvgPathData(outline);
        using var surface = SKSurface.Create(new SKImageInfo(Side, Side));
        Paint(surface.Canvas, path, color);
        using var image = surface.Snapshot();
        using var packed = image.Encode(SKEncodedImageFormat.Png, 100);
        return SKImage.FromEncodedData(packed);
    }

    // The forms lie in boxes of 512 × 512 and may reach their edges.
    static void Paint(SKCanvas canvas, SKPath path, Color color)
    {
        canvas.Translate(Side / 2, Side / 2);
        canvas.Scale(Side * .86f / 512);
        canvas.Translate(-256, -256);
        Layer(canvas, path, color.Lighter(.82f), color.Lighter(.58f), 34);
        Layer(canvas, path, color.Lighter(.22f), color.Darker(.2f), 0);
    }

    static void Layer(SKCanvas canvas, SKPath path, Color top, Color bottom, float edge)
    {
        using var paint = new SKPaint
        {
            IsAntialias = true,
            Style = SKPaintStyle.StrokeAndFill,
            StrokeWidth = edge,
            StrokeJoin = SKStrokeJoin.Round,
            Shader = SKShader.CreateLinearGradient(new(0, 0), new(0, 512), [top, bottom], SKShaderTileMode.Clamp),
        };
        canvas.DrawPath(path, paint);
        Shade(canvas, path, edge, Color.White.Fade(.55f), 9);
        Shade(canvas, path, edge, bottom.Darker(.25f).Fade(.6f), -9);
    }

    // Light falls on upper edges and shadow on lower ones: what the form covers and its blurred copy, moved down or up, doesn't.
    static void Shade(SKCanvas canvas, SKPath path, float edge, Color color, float down)
    {
        canvas.SaveLayer();
        using var paint = new SKPaint { IsAntialias = true, Style = SKPaintStyle.StrokeAndFill, StrokeWidth = edge, StrokeJoin = SKStrokeJoin.Round, Color = color };
        canvas.DrawPath(path, paint);
        canvas.Translate(0, down);
        using var blur = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 5);
        (paint.Color, paint.BlendMode, paint.MaskFilter) = (SKColors.Black, SKBlendMode.DstOut, blur);
        canvas.DrawPath(path, paint);
        canvas.Restore();
    }

    static string? Outline(string name)
    {
        var file = Assets.Module("@iconify-json/game-icons/icons.json");
        if (!Ascii.IsValid(name) || !File.Exists(file)) return null;
        // Their common file is large, and only one line of it is wanted.
        using var mapped = MemoryMappedFile.CreateFromFile(file, FileMode.Open, null, 0, MemoryMappedFileAccess.Read);
        using var view = mapped.CreateViewAccessor(0, 0, MemoryMappedFileAccess.Read);
        unsafe
        {
            byte* start = null;
            view.SafeMemoryMappedViewHandle.AcquirePointer(ref start);
            try
            {
                var text = new ReadOnlySpan<byte>(start, (int)new FileInfo(file).Length);
                return Between(text, $"\"{name.Split(' ')[0]}\": {{", " d=\\\"", "\\\"");
            }
            finally
            {
                view.SafeMemoryMappedViewHandle.ReleasePointer();
            }
        }
    }

    static string? Between(ReadOnlySpan<byte> text, string entry, string from, string to)
    {
        if (text.IndexOf(Encoding.UTF8.GetBytes(entry)) is not (>= 0 and var at)) return null;
        text = text[at..];
        text = text[(text.IndexOf(Encoding.UTF8.GetBytes(from)) + from.Length)..];
        return Encoding.UTF8.GetString(text[..text.IndexOf(Encoding.UTF8.GetBytes(to))]);
    }
}
