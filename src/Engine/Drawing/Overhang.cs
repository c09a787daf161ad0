using SkiaSharp;

namespace Kestova.Engine;

/// <summary>Pictures are painted a little smaller when ears, hats or feet would be cut off.</summary>
static class Overhang
{
    /// <summary>More than this is meant to be cut, as legs are below a portrait.</summary>
    const float Above = .32f, Aside = .2f, Below = .12f, Least = .015f;

    // Shadows and glows may be cut.
    const byte Solid = 150;
    const int Step = 4, Large = 1024;

    public static void Paint(SKCanvas canvas, SKRect room, Action<SKCanvas> draw)
    {
        var (width, height) = ((int)room.Width, (int)room.Height);
        if (width >= Large)
        {
            draw(canvas);
            return;
        }
        using var sheet = SKSurface.Create(new SKImageInfo(width * 2, height * 2));
        sheet.Canvas.Translate(width / 2, height / 2);
        draw(sheet.Canvas);
        using var pixels = sheet.PeekPixels();
        var whole = Whole(pixels, SKRectI.Create(width / 2, height / 2, width, height));
        using var picture = sheet.Snapshot();
        var size = Math.Min(room.Width / whole.Width, room.Height / whole.Height);
        canvas.Translate(room.MidX, room.MidY);
        canvas.Scale(size);
        canvas.Translate(-whole.MidX, -whole.MidY);
        canvas.DrawImage(picture, 0, 0, size == 1 ? SKSamplingOptions.Default : new SKSamplingOptions(SKCubicResampler.Mitchell));
    }

    /// <summary>The box, and what reaches a little beyond it. A landscape ends where its box ends.</summary>
    static SKRect Whole(SKPixmap pixels, SKRectI box)
    {
        var at = pixels.GetPixelSpan<uint>();
        var frame = SKRectI.Inflate(box, -box.Width / 16, -box.Height / 16);
        var (seen, framed, rim) = (box, 0, 0);
        for (var y = 0; y < pixels.Height; y += Step)
            for (var x = 0; x < pixels.Width; x += Step)
            {
                var isSolid = at[y * pixels.Width + x] >> 24 >= Solid;
                if (isSolid) seen.Union(new(x, y, x + 1, y + 1));
                if (!frame.Contains(x, y) || SKRectI.Inflate(frame, -Step, -Step).Contains(x, y)) continue;
                rim++;
                if (isSolid) framed++;
            }
        if (framed * 2 > rim) return box;
        float Reach(int beyond, int side, float most = Aside) => beyond > side * Least && beyond <= side * most ? beyond : 0;
        return new(box.Left - Reach(box.Left - seen.Left, box.Width), box.Top - Reach(box.Top - seen.Top, box.Height, Above),
            box.Right + Reach(seen.Right - box.Right, box.Width), box.Bottom + Reach(seen.Bottom - box.Bottom, box.Height, Below));
    }
}
