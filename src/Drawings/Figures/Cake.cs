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
    const int Tile = 16, Parts = 3;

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
            Vector2 At(float x, float y) => Middle + new Vector2(x - Side / 2f, Side / 2f - y) * unit;
            if (Dough.Through(At(left + Tile / 2, top + Tile / 2), Tile * unit * .8f) is not { } view || OnlyMud && !view.HasMud || OnlyHands && !view.HasHand) return;
            Vector4 See(float x, float y)
            {
                if (view.At(At(x, y)) is not var (colour, mud, hand)) return default;
                var there = OnlyMud ? mud : OnlyHands ? hand : 1;
                return new(colour * there, there);
            }

            // With one more row and column, to find the edges.
            const int wide = Tile + 1;
            var rough = new Vector4[wide * wide];
            for (var i = 0; i < rough.Length; i++) rough[i] = See(left + i % wide, top + i / wide);
            for (var y = 0; y < Tile && top + y < Side; y++)
                for (var x = 0; x < Tile && left + x < Side; x++)
                {
                    var i = y * wide + x;
                    Vector4 a = rough[i], b = rough[i + 1], c = rough[i + wide], d = rough[i + wide + 1];
                    var point = (a + b + c + d) / 4;
                    // Only an edge needs a closer look.
                    if ((a - d).LengthSquared() + (b - c).LengthSquared() > .01f)
                    {
                        point = default;
                        for (var part = 0; part < Parts * Parts; part++) point += See(left + x + (part % Parts + .5f) / Parts, top + y + (part / Parts + .5f) / Parts) / (Parts * Parts);
                    }
                    var bytes = Vector4.Clamp(point, Vector4.Zero, Vector4.One) * 255 + new Vector4(.5f);
                    pixels[(top + y) * Side + left + x] = (uint)bytes.X | (uint)bytes.Y << 8 | (uint)bytes.Z << 16 | (uint)bytes.W << 24;
                }
        }
    }
}
