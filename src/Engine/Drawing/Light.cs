using SkiaSharp;

namespace Kestova.Engine;

/// <summary>What the hour and the weather of a place leave of the colours of whoever stands in it: a part of what they do to the place itself, so that faces stay clear.</summary>
static class Light
{
    const float Share = .4f;

    static readonly Color lamps = "#F5E6DF", duskAndLamps = "#FFF3E6";

    public static Color In(Place place, Mood mood) =>
        place is Place.Paper or Place.Space || place.IsUnderwater ? Color.White
        : !place.IsIndoors ? Color.White.Mix(Painter.Skylight(mood), Share)
        : mood.HasFlag(Mood.Night) ? lamps : mood.HasFlag(Mood.Evening) ? duskAndLamps : Color.White;

    /// <summary>The place whose light falls on a node. None falls on cards and buttons, through windows, and on what shines by itself.</summary>
    public static Backdrop? FallsFrom(Node node)
    {
        for (; ; node = node.Parent)
        {
            if (node.Get<Backdrop>() is { } own) return own;
            if (node.Parent is null || node.Components.Any(c => c is Mask or Shining or Shape { Shadow: > 0 } or Shape { Lip: > 0 } or Surface { Material: < Material.Timber })) return null;
            foreach (var beside in node.Parent.Children)
                if (beside.Get<Backdrop>() is { } behind) return behind;
        }
    }

    /// <summary>Colours what is painted piece by piece as one picture, no larger than it is.</summary>
    public static void Draw(SKCanvas canvas, Color light, Action<SKCanvas> paint)
    {
        using var recorder = new SKPictureRecorder();
        var sheet = recorder.BeginRecording(canvas.DeviceClipBounds, useRTree: true);
        sheet.Concat(canvas.TotalMatrix);
        paint(sheet);
        using var record = recorder.EndRecording();
        using var ink = new SKPaint { ColorFilter = SKColorFilter.CreateBlendMode(light, SKBlendMode.Modulate) };
        canvas.Save();
        canvas.SetMatrix(SKMatrix.Identity);
        canvas.DrawPicture(record, ink);
        canvas.Restore();
    }
}

/// <summary>It and all that is on it shine by themselves, and keep their colours at any hour.</summary>
public sealed class Shining : Component;
