using SkiaSharp;

namespace Kestova.Engine;

/// <summary>
/// Lets the picture, the form or the whole animal on its node stand on the ground of its place, and not stick to it: a soft shadow lies under its foot, goes with it, and stays below when it jumps.
/// There is none where it hangs, swims, or lies on something else.
/// </summary>
public sealed class GroundShadow : Component
{
    /// <summary>How far a thing that goes up is from having none.</summary>
    const float High = 320;

    const float Fading = .25f;

    // Light comes from the upper left.
    static readonly Color cool = "#1E2440", icy = "#3A5590";

    static readonly SKImage plain = Contact(cool), snowy = Contact(icy), shade = Soft(cool, (0, 1, .3f, .9f)), snowyShade = Soft(icy, (0, 1, .3f, .9f));

    [ThreadStatic] static SKPaint? ink;

    Backdrop? place;
    Matrix3x2 last;
    float ground, reach, before;
    float? firm;
    double moved;
    bool isSettled;

    /// <summary>There never is one, nor under anything that belongs to its node.</summary>
    public bool IsOff { get; set => Look(ref field, value); }

    protected override void OnShown()
    {
        var behind = PlaceOf(Node);
        IsUnderWater = behind?.Place.IsUnderwater == true;
        place = IsOff ? null : behind;
        if (place is not null && Node.Get<Visual>() is Shape or Form && !IsFurniture(place)) place = null;
        (last, firm, moved, isSettled) = (Way, null, double.MinValue, false);
        (ground, reach) = (last.M32, 0);
    }

    // Of what is put together from pieces only the lowest ones touch the ground; and floors, rugs and hills are ground themselves.
    bool IsFurniture(Backdrop place)
    {
        if (Outline(World.Box(Node)) is not var (hull, area)) return false;
        var (_, _, low, high) = hull.Foot(area, Footing.Way(Node, place.Stage));
        var size = high - low;
        return place.HasGround(new((low.X + high.X) / 2, low.Y)) && size is { X: < 900, Y: > 50 } && size.Y > size.X * .3f;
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
        if (place is null) return;
        var now = Way;
        var step = now.Translation - last.Translation;
        if (now != last)
        {
            if (isSettled) (before, isSettled) = (firm ?? 0, false);
            (last, moved) = (now, World.Time);
            ground = MathF.Abs(step.Y) > MathF.Abs(step.X) ? Math.Min(ground, now.M32) : ground + step.Y;
        }
        // What stays in the air has its shadow far below.
        else if (ground != now.M32 && place.HasGround(new(now.M31, now.M32 + reach)))
        {
            ground = now.M32 - ground < 1 ? now.M32 : ground + (now.M32 - ground) * .08f;
            World.Touch();
        }
        else if (World.Time - moved < Fading) World.Touch();
    }

    internal void Draw(SKCanvas canvas, SKRect box, float opacity)
    {
        if (place is null || Outline(box) is not var (hull, area)) return;
        var way = Way;
        if (hull.HasShadow || !Matrix3x2.Invert(way, out var back) || IsHeld) return;
        var (left, right, low, high) = hull.Foot(area, way);
        var up = Math.Max(0, way.M32 - ground);
        var foot = new Vector2((left + right) / 2, low.Y - up);
        reach = low.Y - way.M32;
        if (!place.HasGround(foot)) return;
        var strength = opacity * Firmness(foot, low, high) * Math.Max(0, 1 - up / High) * (place.Mood.HasFlag(Mood.Night) ? .6f : 1);
        if (strength < .02f) return;
        canvas.Save();
        canvas.Concat(World.Down(back));
        var (size, isOnSnow) = (1 - .4f * up / High, place.Mood.HasFlag(Mood.Snow) || place.Place == Place.Snow);
        // A tree's crown throws more shade than its trunk.
        var wide = (high.X - low.X) * size;
        Paint(canvas, isOnSnow ? snowyShade : shade, SKRect.Create((low.X + high.X - wide) / 2 + wide * .04f, -foot.Y - wide * .1f, wide * 1.1f, Math.Min(110, wide * .18f)), strength);
        Paint(canvas, foot.X, -foot.Y, (right - left) * size, strength, isOnSnow);
        canvas.Restore();
    }

    /// <summary>No waves are there.</summary>
    public bool IsUnderWater { get; private set; }

    /// <summary>For friends, who paint their own: how dark it is, and how far below their feet.</summary>
    public (float Strength, float Below) UnderFeet
    {
        get
        {
            if (place is null) return (1, 0);
            var (way, box) = (Way, World.Box(Node));
            var up = Math.Max(0, way.M32 - ground);
            var foot = Vector2.Transform(new(box.MidX, -box.Bottom), way) - new Vector2(0, up);
            reach = foot.Y + up - way.M32;
            // Higher up they may stand on something.
            var firm = place.HasGround(foot) ? 1 : Firmness(foot, foot, foot + new Vector2(0, box.Height * way.M22));
            return (firm * Math.Max(0, 1 - up / High), up / Math.Max(.01f, MathF.Abs(way.M22)));
        }
    }

    /// <summary>Is there ground in its place, and nothing under its feet?</summary>
    public bool HangsInTheAir => place is { Place: not Place.Paper } && !place.Place.IsUnderwater && UnderFeet is (0, 0);

    // It is looked for whenever it has come to rest.
    float Firmness(Vector2 foot, Vector2 low, Vector2 high)
    {
        if (!isSettled && (firm is null || World.Time > moved))
        {
            isSettled = World.Time > moved;
            var found = Footing.At(foot, low, high, Node, place!);
            if (firm is null) before = found;
            firm = found;
        }
        return before + (firm!.Value - before) * Math.Clamp((float)(World.Time - moved) / Fading, 0, 1);
    }

    // What its node shows, and where in its box.
    (Hull Hull, SKRect Area)? Outline(SKRect box)
    {
        foreach (var component in Node.Components)
            switch (component)
            {
                case Picture { Enabled: true, Sprite.Image: { } image } picture: return (Hull.Of(image), picture.Place(box, image));
                case Form { Enabled: true } form: return (form.Hull, form.Bounds(box));
                case Shape { Enabled: true } shape: return (shape.Oval ? Hull.Oval : Hull.Box, box);
                case Visual { Enabled: true } other when other.Whole(box) is ({ Image: { } image }, var area): return (Hull.Of(image), area);
            }
        return null;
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
        var (wide, deep) = (width * 1.4f + Math.Min(26, width * .7f), Math.Min(80, width * .2f + Math.Min(16, width * .4f)));
        // Who looks the other way is turned over, but the light isn't.
        var left = canvas.TotalMatrix.ScaleX < 0 ? .54f : .46f;
        Paint(canvas, isOnSnow ? snowy : plain, SKRect.Create(x - wide * left, y - deep * .62f, wide, deep), strength);
    }

    static void Paint(SKCanvas canvas, SKImage shadow, SKRect place, float strength)
    {
        ink ??= new();
        ink.Color = SKColors.White.WithAlpha((byte)(255 * Math.Min(1, strength)));
        canvas.DrawImage(shadow, place, Picture.Smooth, ink);
    }

    // Dark and tight under the foot, and paler further out.
    static SKImage Contact(Color color) => Soft(color, (0, 1, .3f, .55f), (-.1f, .74f, .42f, .55f));

    static SKImage Soft(Color color, params ReadOnlySpan<(float X, float Size, float Depth, float Edge)> spots)
    {
        const int width = 128, height = 48;
        using var surface = SKSurface.Create(new SKImageInfo(width, height));
        using var paint = new SKPaint();
        surface.Canvas.Scale(width / 2f, height / 2f);
        surface.Canvas.Translate(1, 1);
        foreach (var (x, size, depth, edge) in spots)
        {
            paint.Shader = SKShader.CreateRadialGradient(new(x, 0), size, [color.Fade(depth), color.Fade(depth * edge), color.Fade(depth * edge * .25f), color.Fade(0)], [0, .45f, .8f, 1], SKShaderTileMode.Clamp);
            surface.Canvas.DrawRect(new(-1, -1, 1, 1), paint);
        }
        return surface.Snapshot();
    }
}
