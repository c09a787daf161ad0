using SkiaSharp;

namespace Kestova.Engine;

/// <summary>Tells what lies under the foot of a thing.</summary>
static class Footing
{
    /// <summary>On a table, or on somebody's back, a shadow is fainter than on the ground.</summary>
    const float OnTop = .6f;

    /// <summary>How far up floors, rugs and pools reach.</summary>
    const float Floor = -130;

    /// <summary>From a node to the middle of a stage that holds it.</summary>
    public static Matrix3x2 Way(Node node, Node stage)
    {
        var way = node.ToParent;
        for (var above = node.Parent; above is not null && above != stage; above = above.Parent) way *= above.ToParent;
        return way;
    }

    /// <summary>How firmly a thing stands there that reaches from one corner to the other: 1 on the ground, 0 where it hangs, swims or is held.</summary>
    public static float At(Vector2 foot, Vector2 from, Vector2 to, Node thing, Backdrop place)
    {
        var (firm, isPiece) = (place.HasGround(foot) ? 1f : 0, thing.Get<Visual>() is Shape or Form);
        Look(place.Stage, Matrix3x2.Identity);
        return firm;

        // In the order in which they are drawn, as far as the thing itself.
        bool Look(Node node, Matrix3x2 way)
        {
            if (node == thing) return true;
            if (!node.Shown || node.Opacity < .5f) return false;
            var box = World.Box(node);
            foreach (var visual in node.All<Visual>())
                if (visual.Enabled && Filled(visual, box) is { IsEmpty: false } filled) Lay(visual, On(filled, way));
            foreach (var child in node.FromBelow)
                if (Look(child, child.ToParent * way)) return true;
            return false;
        }

        void Lay(Visual visual, (Vector2 Low, Vector2 High) box)
        {
            var (low, high) = box;
            if (foot.X < low.X || foot.X > high.X || foot.Y < low.Y || foot.Y > high.Y) return;
            var size = high - low;
            if (high.Y < Floor && size.Y < size.X * .5f || size.X >= World.Width * .9f && low.Y < -World.Height * .45f) firm = IsWater(visual) ? 0 : 1;
            // What reaches down as far stands beside or behind it. Only a door belongs to its house.
            else if (low.Y < foot.Y - Math.Max(16, (to.Y - from.Y) * .1f)) firm = foot.Y > high.Y - size.Y * .3f ? OnTop : 0;
            else if (isPiece && low.X <= from.X && high.X >= to.X && high.Y > to.Y) firm = 0;
        }
    }

    static bool IsWater(Visual visual) =>
        visual is Picture { Sprite.Name: "pond" or "lake" or "river" or "puddle" or "water" or "🌊" } || visual is Shape or Form && visual.Color is var color && color.B > color.R + 50 && color.B >= color.G;

    // The part of its box in which a thing is solid. Friends are slimmer than theirs.
    static SKRect Filled(Visual visual, SKRect box) => visual switch
    {
        Backdrop or Label or Line or Icon or Sheet or { Color.A: < 100 } or Form { Open: true } => default,
        Picture { Sprite.Image: { } image } picture => Filled(Hull.Of(image), picture.Place(box, image)),
        Picture => default,
        Shape => box,
        Form form => form.Bounds(box),
        _ => SKRect.Inflate(box, -box.Width * .25f, 0),
    };

    static SKRect Filled(Hull hull, SKRect place) =>
        new(place.Left + hull.First.X * place.Width, place.Top + hull.First.Y * place.Height, place.Left + hull.Last.X * place.Width, place.Top + hull.Last.Y * place.Height);

    static (Vector2 Low, Vector2 High) On(SKRect box, Matrix3x2 way)
    {
        Vector2[] corners = [.. new Vector2[] { new(box.Left, -box.Top), new(box.Right, -box.Top), new(box.Left, -box.Bottom), new(box.Right, -box.Bottom) }.Select(c => Vector2.Transform(c, way))];
        return (corners.Aggregate(Vector2.Min), corners.Aggregate(Vector2.Max));
    }
}
