using System.Numerics;

namespace Kestova.Drawings.Figures;

/// <summary>Dough that is seen through a small hole, and lit from above.</summary>
/// <param name="seen">What may be seen itself.</param>
sealed class View(Vector2 at, float hole, Lump[] seen, Lump[] all, Lump[] mud)
{
    /// <summary>What is seen at one place, and how much of it is mud or belongs to a hand.</summary>
    public readonly record struct Sight(Vector3 Colour, float Mud, float Hand, bool IsThere);

    // How far a shadow falls, and how much more than needed is looked at.
    const float Casts = 1.2f, Margin = .1f;

    static readonly Vector3 light = Vector3.Normalize(new(-.55f, .8f, .75f)), half = Vector3.Normalize(light + Vector3.UnitZ), mudColour = Dough.Colour(0x7D4C2D);

    readonly float front = Front(at, hole, seen), back = seen.Min(l => l.Rear);

    // As long as there is more room than the hole is wide, all looks go on together.
    static float Front(Vector2 at, float hole, Lump[] seen)
    {
        var front = seen.Max(l => l.Front);
        for (var i = 0; i < 20; i++)
        {
            var free = Lump.Distance(new Vector3(at, front), seen, new(9))[0] - hole - Lump.MudIsThick;
            if (free < .04f) break;
            front -= free * .9f;
        }
        return front;
    }

    public bool HasMud => mud.Length > 0;

    public bool HasHand => seen.Any(l => l.IsHand);

    public Sight[] Look(ReadOnlySpan<Vector2> places)
    {
        // First all looks go their way. Only where they have met something, there is light to be worked out.
        var (sights, met, where, count) = (new Sight[places.Length], new Vector3[places.Length], new int[places.Length], 0);
        Span<Vector3> from = stackalloc Vector3[Count];
        for (var i = 0; i < places.Length; i += Count)
        {
            var some = Math.Min(Count, places.Length - i);
            for (var n = 0; n < some; n++) from[n] = new(places[i + n], front);
            var (at, isThere) = Meet(Wide3.Of(from[..some]));
            for (var n = 0; n < some; n++)
                if (isThere[n] != 0) (met[count], where[count++]) = (at[n], i + n);
        }
        if (count == 0) return sights;
        var (low, high) = (met[0], met[0]);
        foreach (var at in met.AsSpan(0, count)) (low, high) = (Vector3.Min(low, at), Vector3.Max(high, at));
        var (middle, wide) = ((low + high) / 2, (high - low).Length() / 2);
        Lump[] around = Array.FindAll(all, l => l.IsNear(middle, wide + .5f)), before = Array.FindAll(all, l => l.Shades(middle, wide + .02f, light * Casts));
        for (var i = 0; i < count; i += Count)
        {
            var (colour, dirt, hand) = Lit(Wide3.Of(met.AsSpan(i, Math.Min(Count, count - i))), around, before);
            for (var n = 0; n < Count && i + n < count; n++) sights[where[i + n]] = new(colour[n], dirt[n], hand[n], true);
        }
        return sights;
    }

    (Wide3 At, Vector<int> IsThere) Meet(Wide3 p)
    {
        var (d, z, done) = (new Wide(9), p.Z, Vector<int>.Zero);
        for (var i = 0; i < 90 && !done.Everywhere(); i++)
        {
            p = new(p.X, p.Y, z);
            d = If(done, d, Skin(p, seen, If(done, new(-9), new(9))));
            done |= d < .0015f;
            z = If(done, z, z - d * .9f);
            done |= z < back;
        }
        return (new(p.X, p.Y, z), d < .01f);
    }

    // How deep it lies in mud, as a share of that.
    Wide Muddy(in Wide3 p, float deep) => mud.Length == 0 ? Wide.Zero : Smooth(Lump.Distance(p, mud, new(9)) * (-1 / deep));

    Wide Skin(in Wide3 p, Lump[] lumps, Wide within)
    {
        var d = Lump.Distance(p, lumps, within);
        return mud.Length == 0 ? d : If(d < .1f, d - Lump.MudIsThick * Muddy(p, .05f), d);
    }

    // Warm where the light falls, violet in the shade, and darker in every fold.
    (Wide3 Colour, Wide Mud, Wide Hand) Lit(in Wide3 p, Lump[] around, Lump[] before)
    {
        const float e = .004f;
        Wide3 normal = Vector3.Zero;
        foreach (var way in stackalloc Vector3[] { new(1, -1, -1), new(-1, -1, 1), new(-1, 1, -1), new(1) }) normal += (Wide3)way * Skin(p + way * e, seen, new(Margin));
        normal = normal.Normal;
        var (colour, gloss, hand) = Lump.Look(p, seen, new(Margin));
        var dirt = Muddy(p, .016f);
        (colour, gloss) = (Wide3.Mix(colour, mudColour, dirt), Mix(gloss, new(.6f), dirt));
        var open = Wide.One;
        for (var i = 1; i <= 3; i++) open -= (i * .09f - Skin(p + normal * (i * .09f), around, new(i * .09f + Margin))) * (1.2f / i);
        open = Clamp(open, 0, 1);
        var falls = Clamp((Wide3.Dot(normal, light) + .45f) * (1 / 1.45f), 0, 1);
        falls *= .55f + .45f * Sunny(p + normal * .02f, before, falls > .1f);
        var shade = colour * new Vector3(.56f, .5f, .7f) + new Vector3(.04f, .02f, .06f);
        var shown = Wide3.Mix(shade, colour * new Vector3(1.1f, 1.07f, 1.04f) + new Vector3(.03f), Smooth(falls));
        // Light comes back from the ground.
        shown += (Wide3)new Vector3(.10f, .05f, .10f) * (Max(-normal.Y, 0) * open);
        shown *= (Wide3)new Vector3(.4f, .48f, .32f) * open + new Vector3(.6f, .52f, .68f);
        var gleam = gloss * Pow(Max(Wide3.Dot(normal, half), 0), 6 + 80 * gloss);
        var edge = 1 - Clamp(normal.Z, 0, 1);
        var more = gleam + .1f * edge * edge * edge * Max(normal.Y, 0);
        return (new(Clamp(shown.X + more, 0, 1), Clamp(shown.Y + more, 0, 1), Clamp(shown.Z + more, 0, 1)), dirt, hand);
    }

    // Soft shadows: how widely the light's way passes by all that stands in it. Where it isn't asked for, all is sunny.
    Wide Sunny(in Wide3 p, Lump[] before, Vector<int> asked)
    {
        var (sunny, way) = (Wide.One, new Wide(.05f));
        for (var i = 0; i < 10 && asked.Anywhere(); i++)
        {
            var d = Lump.Distance(p + (Wide3)light * way, before, If(asked, new(9), new(-9)));
            var hidden = d < .002f;
            sunny = If(asked, If(hidden, Wide.Zero, Min(sunny, 5 * d / way)), sunny);
            way += Max(d, .07f);
            asked &= Vector.AndNot(way < Casts, hidden);
        }
        return Smooth(sunny);
    }
}
