using SkiaSharp;

namespace Kestova.Engine;

/// <summary>A small shadow under a <see cref="Picture"/> that stands on a shelf, whatever is behind it. It stays there while the thing hops, and is gone with it.</summary>
public sealed class ShelfShadow : Component
{
    Vector2? home;

    protected override void OnShown() => home = null;

    internal void Draw(SKCanvas canvas, SKRect box, float opacity)
    {
        if (Node.Get<Picture>() is not { Sprite.Image: { } image } picture) return;
        // Rows and grids have given it its place by now.
        var away = Node.WorldPosition - (home ??= Node.WorldPosition);
        var left = 1 - away.Length() / (box.Height * .4f);
        if (left <= 0) return;
        var foot = Hull.Of(image).Foot(picture.Place(box, image), Matrix3x2.Identity);
        GroundShadow.Paint(canvas, (foot.Left + foot.Right) / 2 - away.X, away.Y - foot.Low.Y, foot.Right - foot.Left, opacity * left * .7f);
    }
}
