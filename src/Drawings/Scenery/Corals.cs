/*
 * Builds corals, plants and rocks as extension methods on Clay. Each pairs a Skin with its Bodies,
 * scales them around a root point and returns what Add gives, so calls can be chained into a whole
 * reef. Grown supplies the skin for what grows, shading it by height above the root, while Rock
 * colours itself by the slope of its surface. Only Branches draws random numbers, from its own
 * seed.
 */
using System.Numerics;
using static Kestova.Drawings.Body;

namespace Kestova.Drawings;

/// <summary>What grows on the ground of the sea, formed in space. Each stands on its root and is about as high as its size.</summary>
static partial class Corals
{
    /// <summary>Dark at the root and bright at the tips.</summary>
    static Skin Grown(string color, Vector3 root, float size, float glow = 0)
    {
        var (low, high) = (Skin.Mixed(color) * new Vector3(.66f, .46f, .62f), Vector3.Lerp(Skin.Mixed(color), Vector3.One, .22f));
        return new((p, _) => Vector3.Lerp(low, high, Math.Clamp((p.Y - root.Y) / size, 0, 1)) * (.92f + .16f * Noise.At(p * .3f)), .22f, .1f, glow);
    }

    public static Clay Rock(this Clay reef, Vector3 root, float width, float height, string color = "#8C86C4", string above = "#A9D3B8")
    {
        var (stone, moss) = (Skin.Mixed(color), Skin.Mixed(above));
        // Moss follows the slope: with the noise at 0, a level top gives 1.6 - .9 = .7, cut to .62
        // so that stone still shows, while an upright wall gives -.9 and stays bare. The fold is
        // capped by the height above the root, so it is never positive at the root or below.
        return reef.Add(new Skin((p, n) => Vector3.Lerp(stone * (.72f + .5f * Noise.Rough(p * .05f)), moss, Math.Clamp(n.Y * 1.6f - .9f + Noise.At(p * .06f) * .5f, 0, .62f)), .06f, .12f),
Puffed(root.X, root.Y + height * .36f, root.Z, width, height * 1.28f, width * .7f, 2.5f).Folded(p => Min(p.Y - root.Y, (Noise.Rough(p * (3.4f / (width * .5f + height)) + root * .1f) - .5f) * height * .42f), height * .21f));
    }

    /// <summary>A little tree, whose branches fork again and again.</summary>
    public static Clay Branches(this Clay reef, Vector3 root, float size, string color, int seed = 1, float glow = 0)
    {
        var chance = new Random(seed);
        float Between(float low, float high) => low + (high - low) * chance.NextSingle();
        // Depth 4 gives 1 + 2 + 4 + 8 + 16 = 31 rods and 16 end balls. Twigs are made only while
        // they are enumerated and draw from chance as they go, so a second pass would yield
        // another tree.
        IEnumerable<Body> Grow(Vector3 from, Vector3 way, float length, float thick, int depth)
        {
            var to = from + way * length;
            yield return Rod(from, to, thick, thick * .8f);
            if (depth == 0) yield return Ball(to.X, to.Y, to.Z, thick * 1.25f);
            else
                foreach (var side in new[] { -1, 1 })
                    foreach (var twig in Grow(to, Vector3.Normalize(way + new Vector3(side * Between(.4f, .75f), Between(.1f, .35f), Between(-.5f, .5f))), length * Between(.68f, .86f), thick * .78f, depth - 1)) yield return twig;
        }
        return reef.Add(Grown(color, root, size, glow), All(Grow(root, Vector3.UnitY, size * .29f, size * .12f, 4)));
    }

    /// <summary>A fan of fine ribs and rings, between which one can see through.</summary>
    public static Clay Fan(this Clay reef, Vector3 root, float size, string color, float glow = 0) => reef.Add(Grown(color, root, size, glow), new Body(p =>
    {
        var at = (p - root) * (1 / size);
        var (angle, far) = (Atan2(at.X, at.Y), Length(at.X, at.Y));
        var deep = at.Z - .1f * Sin(angle * 3);
        // The nearest of 17 ribs, 1/8 radian apart from -1 to 1: at angle .3 that is the one at
        // .25, and at far .8 the gap is .8 * .05 = .04.
        var rib = new Wide3(far * (angle - Clamp(Round(angle * 8), -8, 8) / 8), Max(far - .94f, 0), deep);
        var ring = new Wide3(far - Clamp(Round(far * 9), 2, 8) / 9 + .008f * Sin(angle * 25), far * Max(Abs(angle) - 1, 0), deep);
        // Everything above is measured at size 1, so the distance is scaled back here.
        return .75f * size * Min(rib.Length - .016f, ring.Length - .01f);
    }, root + new Vector3(0, size / 2, 0), new Vector3(.86f, .54f, .14f) * size));

    /// <summary>Pipes of different lengths, open above.</summary>
    public static Clay Pipes(this Clay reef, Vector3 root, float size, string color, float glow = 0) => reef.Add(Grown(color, root, size, glow),
        new[] { (-.3f, .68f, -.04f), (.27f, .8f, -.06f), (0, 1, -.1f), (-.13f, .46f, .16f), (.17f, .38f, .18f) }.Select(pipe =>
        {
            var (x, z, high) = (root.X + pipe.Item1 * size, root.Z + pipe.Item3 * size, pipe.Item2 * size);
            // The hollow starts at half the height and is .6 of it long, so it passes the rim and
            // leaves the pipe open. Each pipe leans about its own foot, by -10.2 for the leftmost
            // and 0 for the middle one.
            return Round(x, root.Y - 6, z, high, size * .16f, size * .25f, size * .04f).Without(Round(x, root.Y + high * .5f, z, high * .6f, size * .1f, size * .17f, 2), 4).Turned(pipe.Item1 * 34, 0, 0, new Vector3(x, root.Y, z));
        }));

    /// <summary>A round one with winding grooves.</summary>
    public static Clay Brain(this Clay reef, Vector3 root, float size, string color, float glow = 0)
    {
        Wide Ridge(Wide3 p)
        {
            p = (p - root) * (1 / size);
            return Sin((p.X + p.Y * .5f + p.Z * .4f) * 40 + Noise.At(p * 5) * 9);
        }
        var skin = Grown(color, root, size * .8f, glow);
        // Ridge drives both folds and colour, so the shades run along the grooves. Being a sine,
        // it keeps the fold within the stated size * .012.
        return reef.Add(skin with { Color = (p, n) => skin.Color(p, n) * (.78f + .22f * Ridge(p)[0]) }, Ball(root.X, root.Y + size * .3f, root.Z, size, size * .86f, size * .9f).Folded(p => size * .012f * Ridge(p), size * .012f));
    }

    /// <summary>Soft arms that the water moves.</summary>
    public static Clay Anemone(this Clay reef, Vector3 root, float size, string color, string tips, float glow = 0)
    {
        var arms = Enumerable.Range(0, 34).Select(i =>
        {
            // Steps of 2.4 radians, close to the golden angle, keep the arms from lining up. The
            // square root spreads them evenly, from upright at i = 0 to a lean of about 1.13 at i
            // = 33.
            var (turn, lean) = (i * 2.4f, MathF.Sqrt(i / 34f) * 1.15f);
            var way = new Vector3(MathF.Sin(turn) * MathF.Sin(lean), MathF.Cos(lean), MathF.Cos(turn) * MathF.Sin(lean) * .8f);
            var knee = root + new Vector3(0, size * .2f, 0) + way * size * .46f;
            return (From: root + new Vector3(way.X * size * .3f, size * .2f, way.Z * size * .3f), Knee: knee, Tip: knee + size * new Vector3(way.X * .2f + .08f, .26f, way.Z * .2f));
        }).ToArray();
        return reef.Add(Grown(color, root, size, glow), Puffed(root.X, root.Y + size * .08f, root.Z, size * .72f, size * .44f, size * .6f, 2.4f),
                All(arms.SelectMany(a => new[] { Rod(a.From, a.Knee, size * .085f, size * .075f), Rod(a.Knee, a.Tip, size * .075f, size * .06f) })))
            .Add(Skin.Plain(tips, .4f) with { Glow = glow }, All(arms.Select(a => Ball(a.Tip.X, a.Tip.Y, a.Tip.Z, size * .1f))));
    }

    /// <summary>Blades of grass in a tuft.</summary>
    public static Clay Grass(this Clay reef, Vector3 root, float size, string color, float glow = 0) => reef.Add(Grown(color, root, size, glow), All(Enumerable.Range(0, 11).SelectMany(i =>
    {
        // Remainders scatter the blades without a random source: blade 4 gets depth step 28 % 5 =
        // 3 and height .6 + 6 * .06 = .96 of the size, the tallest.
        var (from, high) = (root + new Vector3((i - 5) * size * .07f, 0, i * 7 % 5 * size * .05f), size * (.6f + i * 5 % 7 * .06f));
        var (knee, tip) = (from + new Vector3((i - 5) * size * .03f, high * .55f, 0), from + new Vector3((i - 5) * size * .085f + size * .06f, high, 0));
        return new[] { Rod(from, knee, size * .06f, size * .05f), Rod(knee, tip, size * .05f, size * .018f) };
    })));
}
