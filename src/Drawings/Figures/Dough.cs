using System.Numerics;
using System.Runtime.InteropServices;

namespace Kestova.Drawings.Figures;

/// <summary>
/// Soft shapes that flow into each other as if a hand had formed them. x counts to the right, y up, and z towards who looks at them.
/// </summary>
sealed class Dough
{
    readonly List<Lump> lumps = [];

    public int Lumps => lumps.Count;

    /// <summary>All that it is made of, in words.</summary>
    public override string ToString() => string.Join('\n', lumps.Select(l => $"{l} {string.Join(' ', l.Stains)}")) + Mud;

    /// <summary>How far it reaches, seen from the front.</summary>
    public (Vector2 From, Vector2 To) Box => (lumps.Select(l => l.Box.From).Aggregate(Vector2.Min), lumps.Select(l => l.Box.To).Aggregate(Vector2.Max));

    /// <summary>What is added from now on lies over things that are held.</summary>
    public bool IsHand { get; set; }

    /// <summary>Wherever the skin lies within this, there is mud on it.</summary>
    public Dough? Mud { get; set; }

    public static Vector3 Colour(int rgb) => new Vector3(rgb >> 16, rgb >> 8 & 255, rgb & 255) / 255;

    /// <param name="melts">How softly it flows into what is there already.</param>
    /// <param name="slim">How much narrower its lower end is than its middle.</param>
    /// <param name="dome">Only its upper half.</param>
    public void Ball(Vector3 at, Vector3 size, Vector3 colour, float melts = 0, Quaternion? turned = null, float gloss = .1f, float slim = 0, bool dome = false) =>
        lumps.Add(new(at, at, size, Quaternion.Inverse(turned ?? Quaternion.Identity), MathF.Max(size.X, MathF.Max(size.Y, size.Z)) * (1 + slim), melts, colour, gloss, slim, IsHand, dome));

    public void Limb(Vector3 from, float thick, Vector3 to, float end, Vector3 colour, float melts = 0, float gloss = .1f) =>
        lumps.Add(new(from, to, new(thick, end, 0), Quaternion.Identity, (to - from).Length() / 2 + MathF.Max(thick, end), melts, colour, gloss, 0, IsHand, false));

    /// <summary>A limb that is bent softly, as a trunk or a tail is.</summary>
    public void Hose(Vector3[] way, float thick, float end, Vector3 colour, float melts = 0, bool wrinkled = true, float gloss = .1f, int? pieces = null)
    {
        // Wrinkles are as near to each other as it is thick.
        var all = pieces ?? (thick < .03f ? way.Length * 2 : 12);
        var last = way[0];
        for (var i = 1; i <= all; i++)
        {
            var next = Along(way, (float)i / all);
            float Thick(int n) => thick + (end - thick) * n / all;
            Limb(last, Thick(i - 1), next, Thick(i), colour, i == 1 || !wrinkled ? melts : .01f, gloss);
            last = next;
        }
    }

    public static Vector3 Along(Vector3[] way, float share)
    {
        var at = share * (way.Length - 1);
        var i = Math.Min((int)at, way.Length - 2);
        var t = at - i;
        var (a, b, c, d) = (way[Math.Max(0, i - 1)], way[i], way[i + 1], way[Math.Min(way.Length - 1, i + 2)]);
        return .5f * (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * t * t + (3 * b - a - 3 * c + d) * t * t * t);
    }

    /// <summary>Another colour wherever the lump that came last, or another one, lies within this ball.</summary>
    public void Paint(Vector3 at, Vector3 size, Vector3 colour, float soft, Quaternion turned, float slim = 0, int? on = null) =>
        lumps[on ?? lumps.Count - 1].Stains.Add(new(at, size, Quaternion.Inverse(turned), colour, soft, slim));

    /// <summary>Where a way from outside meets the skin. What meets none ends where it wanted to go.</summary>
    public Vector3 Skin(Vector3 from, Vector3 toward)
    {
        var (at, way) = (from, Vector3.Normalize(toward - from));
        for (var i = 0; i < 80; i++) at += way * Distance(at) * .9f;
        return Vector3.Dot(at - toward, way) > 3 ? toward : at;
    }

    public float Distance(Vector3 p) => Lump.Distance(p, CollectionsMarshal.AsSpan(lumps), new(9))[0];

    /// <summary>Looks through a small round hole: what can't be seen there costs no time.</summary>
    public View? Through(Vector2 at, float hole)
    {
        Lump[] Within(List<Lump> some) => [.. some.Where(l => l.IsNear(at, hole + Lump.MudIsThick))];
        var seen = Within(lumps);
        return seen.Length == 0 ? null : new(at, hole, seen, [.. lumps], Within(Mud?.lumps ?? []));
    }
}
