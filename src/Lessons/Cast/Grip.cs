using System.Globalization;

namespace Kestova.Lessons;

/// <summary>
/// How somebody takes a thing, so that everybody sees what it is: what is long, or has a handle, by its lower end in the near hand, away from the face; all else between both hands, before the chest.
/// </summary>
/// <param name="Middle">Of its picture, from the feet; or from the hand in which it is.</param>
/// <param name="Flip">Minus where the picture is turned over, so that its free end is up and away from the face.</param>
readonly record struct Grip(Vector2 Middle, float Size, Vector2 Flip, Limb Near, Limb? Far)
{
    /// <summary>So much narrower than long is what has no handle and is still held like one.</summary>
    const float Slim = .45f;

    static readonly HashSet<string>
        handled = All("☂️☔🌂🎈🚩🏁🏳️🔨🪓🥄🍴🍭🍦🌹🌷🌻🌼💐🪧🔍🔎🏓🏸🏒🏑🥍🎣🪄🔦🕯️", "frying-pan", "net", "racket alone"),
        // They are held above, and their other end is what counts.
        pointDown = All("🖌️✏️🖍️🖊️🖋️🔪🧹");

    static HashSet<string> All(string emojis, params string[] names)
    {
        var all = names.ToHashSet();
        for (var each = StringInfo.GetTextElementEnumerator(emojis); each.MoveNext();) all.Add(each.GetTextElement());
        return all;
    }

    public bool IsByHandle => Far is null;

    /// <summary>Before the chest, or beside it.</summary>
    /// <param name="size">So large it is.</param>
    /// <param name="height">How high up on it both hands are, as a share.</param>
    public static Grip Before(Sprite thing, float size, float height)
    {
        const float chin = 248;
        if (ByHandle(thing, size * 1.2f) is { } grip)
        {
            // Far enough from the face to be seen as a whole.
            var hand = new Vector2(Math.Clamp(-90 - grip.Middle.X - RimOf(thing).Max(p => p.X * grip.Flip.X) * grip.Size, -176, -122), 172);
            return grip with { Middle = grip.Middle + hand, Near = new(new(-148, 176), hand) };
        }
        var rim = RimOf(thing);
        var (low, high) = (rim.Aggregate(Vector2.Min), rim.Aggregate(Vector2.Max));
        var large = size / Math.Max(high.X - low.X, high.Y - low.Y);
        var middle = new Vector2(-(low.X + high.X) / 2, 0) * large;
        middle.Y = Math.Min(chin - high.Y * large, 156 - (low.Y + high.Y) / 2 * large);
        // Where its rim is at that height.
        var row = float.Lerp(low.Y, high.Y, height);
        var ends = rim.Zip(rim.Skip(1).Append(rim[0])).Where(e => e.First.Y > row != e.Second.Y > row)
            .Select(e => float.Lerp(e.First.X, e.Second.X, (row - e.First.Y) / (e.Second.Y - e.First.Y))).ToArray();
        Limb Hand(float x, int side) => (side * 172, 176, x * large + middle.X + side * 6, row * large + middle.Y);
        return new(middle, large, Vector2.One, Hand(ends.Min(), -1), Hand(ends.Max(), 1));
    }

    /// <summary>In a hand that is raised, and counted from it.</summary>
    public static Grip In(Sprite thing, float size)
    {
        if (ByHandle(thing, size * 1.3f) is { } grip) return grip;
        var rim = RimOf(thing);
        var (low, high) = (rim.Aggregate(Vector2.Min), rim.Aggregate(Vector2.Max));
        var large = size / Math.Max(high.X - low.X, high.Y - low.Y);
        return new(new(-(low.X + high.X) / 2 * large - 12, -low.Y * large - 14), large, Vector2.One, default, default(Limb));
    }

    static Grip? ByHandle(Sprite thing, float length)
    {
        var rim = RimOf(thing);
        var (end, other) = (Middle(rim.Min(p => p.Y)), Middle(rim.Max(p => p.Y)));
        var along = Vector2.Normalize(other - end);
        var across = rim.Select(p => (p.X - end.X) * along.Y - (p.Y - end.Y) * along.X).ToArray();
        var isUpsideDown = pointDown.Contains(thing.Name);
        if (!isUpsideDown && !handled.Contains(thing.Name) && (MathF.Abs(along.Y) < .45f || across.Max() - across.Min() > Slim * (other - end).Length())) return null;
        var (foot, tip) = isUpsideDown ? (other, end) : (end, other);
        var flip = new Vector2(tip.X > foot.X + .1f ? -1 : 1, isUpsideDown ? -1 : 1);
        var large = length / (tip - foot).Length();
        return new(-Vector2.Lerp(foot, tip, .2f) * flip * large, large, flip, default, null);

        Vector2 Middle(float y)
        {
            const float near = .06f;
            var there = rim.Where(p => MathF.Abs(p.Y - y) < near).ToArray();
            return new((there.Min(p => p.X) + there.Max(p => p.X)) / 2, y);
        }
    }

    // Around its middle, and up is plus.
    static Vector2[] RimOf(Sprite thing) => thing.Rim is { Length: > 2 } rim ? [.. rim.Select(p => new Vector2(p.X - .5f, .5f - p.Y))] : [new(-.5f, -.5f), new(-.5f, .5f), new(.5f, .5f), new(.5f, -.5f)];
}
