using SkiaSharp;

namespace Kestova.Engine;

/// <summary>A component that can be seen, and touched.</summary>
public abstract class Visual : Component
{
    /// <summary>Its colour, or the tint of a picture.</summary>
    public Color Color { get; set => Look(ref field, value); } = Color.White;

    /// <summary>Does the pointer find it?</summary>
    public bool Touchable { get; set; } = true;

    /// <summary>It has been drawn before.</summary>
    internal bool IsKnown { get; set; }

    /// <summary>Is it worth keeping while it stands still? Then it looks the same until its node or one of its values changes.</summary>
    internal virtual bool CanRest => false;

    internal AtRest Rest => field ??= new();

    Backdrop? place;

    internal override void Arrive() => place = Light.FallsFrom(Node);

    /// <summary>What its place leaves of white. Who has been given a colour keeps it.</summary>
    internal Color InLight => Color with { A = 255 } is var own && own == Color.White && place is not null ? place.Light : own;

    /// <summary>Is it painted piece by piece, and not as one picture?</summary>
    protected internal virtual bool IsAlive => false;

    /// <summary>Does it fill its whole box, so that nothing shines through?</summary>
    internal virtual bool IsSolid => false;

    /// <summary>Covers what it hides with one plain colour, if that is simple for it.</summary>
    internal virtual bool Stamp(SKCanvas canvas, SKRect box, SKPaint ink, float opacity)
    {
        if (IsSolid) canvas.DrawRect(box, ink);
        return IsSolid;
    }

    /// <summary>The picture that is all of it, and where it stands in its box.</summary>
    protected internal virtual (Sprite? Picture, SKRect Place) Whole(SKRect box) => default;

    /// <summary>Draws it into its box; here y points down.</summary>
    protected internal abstract void Draw(SKCanvas canvas, SKRect box, float opacity);

    /// <summary>Is this point, seen from the pivot, on it?</summary>
    protected internal virtual bool Covers(Vector2 point) => Node.Holds(point);
}

/// <summary>Shows its children only inside its own box.</summary>
public sealed class Mask : Component
{
    public float Radius;
}
