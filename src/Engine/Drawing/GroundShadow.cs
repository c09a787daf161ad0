using SkiaSharp;

namespace Kestova.Engine;

/// <summary>
/// Lets the picture on its node stand on the ground of its place, and not stick to it: a soft shadow lies under its foot, goes with it, and stays below when it jumps.
/// There is none where it hangs, swims, or lies on something else, nor in a place that is calm.
/// </summary>
public sealed class GroundShadow : Component
{
    /// <summary>How far a thing that goes up is from having none.</summary>
    const float High = 320;

    const float Fading = .25f;

    // Light comes from the upper left.
    static readonly SKImage plain = Soft("#1E2440"), snowy = Soft("#3A5590");

    [ThreadStatic] static SKPaint? ink;

    Backdrop? place;
    Matrix3x2 last;
    float ground, before;
    float? firm;
    double moved;
    bool isSettled;

    /// <summary>It never has one, nor has anything below its node.</summary>
    public bool IsOff { get; set => Look(ref field, value); }

    protected override void OnShown()
    {
        place = IsOff ? null : PlaceOf(Node);
        (last, firm, moved, isSettled) = (Way, null, double.MinValue, false);
        ground = last.M32;
    }

    static Backdrop? PlaceOf(Node node)
    {
        for (var above = node.Parent; above is not null; above = above.Parent)
        {
            if (above.Get<Backdrop>() is { } own) return own;
            foreach (var child in above.Children)
                if (child.Get<Backdrop>() is { } behind) return behind;
        }
        return null;
    }

    // From its node to the middle of the stage.
    Matrix3x2 Way => place is null ? default : Footing.Way(Node, place.Stage);

    // Who goes up or down is in the air, and who goes anywhere else takes the ground along.
    protected override void OnFrame()
    {
        if (place is null || place.IsCalm) return;
        var now = Way;
        var step = now.Translation - last.Translation;
        if (now != last)
        {
            if (isSettled) (before, isSettled) = (firm ?? 0, false);
            (last, moved) = (now, World.Time);
            ground = MathF.Abs(step.Y) > MathF.Abs(step.X) ? Math.Min(ground, now.M32) : ground + step.Y;
        }
        else if (ground != now.M32)
        {
            ground = now.M32 - ground < 1 ? now.M32 : ground + (now.M32 - ground) * .08f;
            World.Touch();
        }
        else if (World.Time - moved < Fading) World.Touch();
    }

    internal void Draw(SKCanvas canvas, SKRect box, float opacity)
    {
        if (place is null || place.IsCalm || Node.Get<Picture>() is not { Enabled: true, Sprite.Image: { } image } picture) return;
        var way = Way;
        var hull = Hull.Of(image);
        if (hull.HasShadow || !Matrix3x2.Invert(way, out var back) || IsHeld) return;
        var (left, right, low, high) = hull.Foot(picture.Place(box, image), way);
        var up = Math.Max(0, way.M32 - ground);
        var foot = new Vector2((left + right) / 2, low - up);
        if (!place.HasGround(foot)) return;
        if (!isSettled && (firm is null || World.Time > moved))
        {
            isSettled = World.Time > moved;
            var found = Footing.At(foot, high - low, Node, place.Stage);
            if (firm is null) before = found;
            firm = found;
        }
        var share = Math.Clamp((float)(World.Time - moved) / Fading, 0, 1);
        var strength = opacity * (before + (firm!.Value - before) * share) * Math.Max(0, 1 - up / High) * (place.Mood.HasFlag(Mood.Night) ? .6f : 1);
        if (strength < .02f) return;
        canvas.Save();
        canvas.Concat(World.Down(back));
        Paint(canvas, foot.X, -foot.Y, (right - left) * (1 - .4f * up / High), strength, place.Mood.HasFlag(Mood.Snow) || place.Place == Place.Snow);
        canvas.Restore();
    }

    bool IsHeld
    {
        get
        {
            for (var node = Node; node is not null; node = node.Parent)
                if (node.Raised) return true;
            return false;
        }
    }

    /// <summary>Paints such a shadow under a foot that wide; here y points down.</summary>
    public static void Paint(SKCanvas canvas, float x, float y, float width, float strength = 1, bool isOnSnow = false)
    {
        ink ??= new();
        ink.Color = SKColors.White.WithAlpha((byte)(255 * Math.Min(1, strength)));
        var (wide, deep) = (width * 1.4f + 26, Math.Min(80, width * .2f + 16));
        // Who looks the other way is turned over, but the light isn't.
        var left = canvas.TotalMatrix.ScaleX < 0 ? .54f : .46f;
        canvas.DrawImage(isOnSnow ? snowy : plain, SKRect.Create(x - wide * left, y - deep * .62f, wide, deep), Picture.Smooth, ink);
    }

    // Dark and tight under the foot, and paler further out.
    static SKImage Soft(Color color)
    {
        const int width = 128, height = 48;
        using var surface = SKSurface.Create(new SKImageInfo(width, height));
        using var paint = new SKPaint();
        surface.Canvas.Scale(width / 2f, height / 2f);
        surface.Canvas.Translate(1, 1);
        foreach (var (x, size, depth) in new[] { (0, 1, .3f), (-.1f, .74f, .42f) })
        {
            paint.Shader = SKShader.CreateRadialGradient(new(x, 0), size, [color.Fade(depth), color.Fade(depth * .55f), color.Fade(depth * .14f), color.Fade(0)], [0, .45f, .8f, 1], SKShaderTileMode.Clamp);
            surface.Canvas.DrawRect(new(-1, -1, 1, 1), paint);
        }
        return surface.Snapshot();
    }
}
