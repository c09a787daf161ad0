using System.Numerics;
using System.Runtime.InteropServices;
using System.Security.Cryptography;
using System.Text;
using SkiaSharp;

namespace Kestova.Drawings.Figures;

/// <summary>A picture of what is formed from dough. To look at the dough takes no time, but to bake it does.</summary>
/// <param name="Side">Of the picture, in points.</param>
/// <param name="Seen">How much of the dough's space it shows, around the middle.</param>
/// <param name="OnlyMud">Leaves out all that is clean.</param>
/// <param name="OnlyHands">Leaves out all that lies behind a thing that is held.</param>
sealed record Cake(Dough Dough, int Side, float Seen, Vector2 Middle, bool OnlyMud = false, bool OnlyHands = false)
{
    const int Tile = 15;

    static readonly Vector2[] closely = [new(.125f, .625f), new(.375f, .125f), new(.625f, .875f), new(.875f, .375f)];

    /// <summary>Equal recipes give equal pictures, as long as the oven stays the same.</summary>
    public string Recipe => Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes($"{Side} {Seen} {Middle} {OnlyMud} {OnlyHands} {Dough}")));

    public SKBitmap Bake()
    {
        var (unit, pixels, tiles) = (Seen / Side, new uint[Side * Side], (Side + Tile - 1) / Tile);
        Parallel.For(0, tiles * tiles, tile => Bake(tile % tiles * Tile, tile / tiles * Tile));
        var picture = new SKBitmap(new SKImageInfo(Side, Side, SKColorType.Rgba8888, SKAlphaType.Premul));
        MemoryMarshal.AsBytes(pixels.AsSpan()).CopyTo(picture.GetPixelSpan());
        return picture;

        void Bake(int left, int top)
        {
            Vector2 At(Vector2 p) => Middle + new Vector2(p.X - Side / 2f, Side / 2f - p.Y) * unit;
            if (Dough.Through(At(new(left + Tile / 2, top + Tile / 2)), Tile * unit * .8f) is not { } view || OnlyMud && !view.HasMud || OnlyHands && !view.HasHand) return;
            Vector4 Shown(View.Sight s)
            {
                var there = OnlyMud ? s.Mud : OnlyHands ? s.Hand : s.IsThere ? 1 : 0;
                return new(s.Colour * there, there);
            }
            Vector4[] See(IEnumerable<Vector2> points) => [.. view.Look([.. points.Select(At)]).Select(Shown)];

            // With one more row and column, to find the edges.
            const int wide = Tile + 1;
            var corners = See(Enumerable.Range(0, wide * wide).Select(i => new Vector2(left + i % wide, top + i / wide)));
            var (points, edges) = (new Vector4[wide * wide], new List<int>());
            for (var i = 0; i < wide * Tile; i++)
            {
                if (i % wide == Tile) continue;
                Vector4 a = corners[i], b = corners[i + 1], c = corners[i + wide], d = corners[i + wide + 1];
                points[i] = (a + b + c + d) / 4;
                if ((a - d).LengthSquared() + (b - c).LengthSquared() > .01f) edges.Add(i);
            }
            // Only they need a closer look.
            var closer = See(edges.SelectMany(i => closely.Select(by => new Vector2(left + i % wide, top + i / wide) + by)));
            foreach (var (n, i) in edges.Index()) points[i] = closer.AsSpan(n * closely.Length, closely.Length).ToArray().Aggregate(points[i], (a, b) => a + b) / (closely.Length + 1);
            for (var y = 0; y < Tile && top + y < Side; y++)
                for (var x = 0; x < Tile && left + x < Side; x++)
                {
                    var bytes = Vector4.Clamp(points[y * wide + x], Vector4.Zero, Vector4.One) * 255 + new Vector4(.5f);
                    pixels[(top + y) * Side + left + x] = (uint)bytes.X | (uint)bytes.Y << 8 | (uint)bytes.Z << 16 | (uint)bytes.W << 24;
                }
        }
    }
}
