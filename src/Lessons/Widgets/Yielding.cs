/*
 * Claims a touch inside its node unless the node touched under to, or a parent of it below to,
 * waits for touches itself.
 */
using SkiaSharp;

namespace Kestova.Lessons;

/// <summary>Takes touches, but none that something below it waits for.</summary>
public sealed class Yielding : Visual
{
    /// <summary>
    /// While this is null, the whole node takes touches; to itself is never asked.
    /// </summary>
    public Node? to;

    protected override bool Covers(Vector2 point) => Node.Holds(point) && !IsOverSomething(Node.FromHere(point));

    bool IsOverSomething(Vector2 at)
    {
        for (var thing = to is null ? null : World.Touched(to, at); thing is not null && thing != to; thing = thing.Parent)
            if (thing.IsTouched()) return true;
        return false;
    }

    protected override void Draw(SKCanvas canvas, SKRect box, float opacity) { }
}
