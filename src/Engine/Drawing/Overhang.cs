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
        using var recorder = new SKPictureRecorder();
        draw(recorder.BeginRecording(SKRect.Create(-width / 2, -height / 2, width * 2, height * 2)));
        using var picture = recorder.EndRecording();
        // To see how far it reaches, a small copy is enough.
        using var sheet = new SKBitmap(new SKImageInfo(width * 2 / Step, height * 2 / Step));
        using (var small = new SKCanvas(sheet))
        {
            small.Clear();
            small.Scale(1f / Step);
            small.Translate(width / 2, height / 2);
            small.DrawPicture(picture);
        }
        using var pixels = sheet.PeekPixels();
        var whole = Whole(pixels, SKRectI.Create(width / 2, height / 2, width, height));
        canvas.Translate(room.MidX, room.MidY);
        canvas.Scale(Math.Min(room.Width / whole.Width, room.Height / whole.Height));
        canvas.Translate(width / 2 - whole.MidX, height / 2 - whole.MidY);
        canvas.DrawPicture(picture);
    }

    /// <summary>The box, and what reaches a little beyond it. A landscape ends where its box ends.</summary>
    static SKRect Whole(SKPixmap pixels, SKRectI box)
    {
        var at = pixels.GetPixelSpan<uint>();
        var width = pixels.Width;
        var frame = SKRectI.Inflate(box, -box.Width / 16, -box.Height / 16);
        var within = SKRectI.Inflate(frame, -Step, -Step);
        var (seen, framed, rim) = (box, 0, 0);
        for (var i = 0; i < at.Length; i++)
        {
            var (x, y) = (i % width * Step, i / width * Step);
            var isSolid = at[i] >> 24 >= Solid;
            if (isSolid) seen = new(Math.Min(seen.Left, x), Math.Min(seen.Top, y), Math.Max(seen.Right, x + Step), Math.Max(seen.Bottom, y + Step));
            if (!frame.Contains(x, y) || within.Contains(x, y)) continue;
            rim++;
            if (isSolid) framed++;
        }
        if (framed * 2 > rim) return box;
        float Reach(int beyond, int side, float most = Aside) => beyond > side * Least && beyond <= side * most ? beyond : 0;
        return new(box.Left - Reach(box.Left - seen.Left, box.Width), box.Top - Reach(box.Top - seen.Top, box.Height, Above),
            box.Right + Reach(seen.Right - box.Right, box.Width), box.Bottom + Reach(seen.Bottom - box.Bottom, box.Height, Below));
    }
}
