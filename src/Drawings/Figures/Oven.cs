using System.Numerics;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Kestova.Drawings.Figures;

/// <summary>Makes pictures of what is formed from dough.</summary>
static class Oven
{
    const int Tile = 16, Parts = 3;

    /// <param name="side">Of the picture, in points.</param>
    /// <param name="seen">How much of the dough's space it shows, around the middle.</param>
    /// <param name="onlyMud">Leaves out all that is clean.</param>
    /// <param name="onlyHands">Leaves out all that lies behind a thing that is held.</param>
    public static SKBitmap Bake(Dough dough, int side, float seen, Vector2 middle, bool onlyMud = false, bool onlyHands = false)
    {
        var (unit, pixels, tiles) = (seen / side, new uint[side * side], (side + Tile - 1) / Tile);
        Parallel.For(0, tiles * tiles, tile => Bake(tile % tiles * Tile, tile / tiles * Tile));
        var picture = new SKBitmap(new SKImageInfo(side, side, SKColorType.Rgba8888, SKAlphaType.Premul));
        MemoryMarshal.AsBytes(pixels.AsSpan()).CopyTo(picture.GetPixelSpan());
        return picture;

        void Bake(int left, int top)
        {
            Vector2 At(float x, float y) => middle + new Vector2(x - side / 2f, side / 2f - y) * unit;
            if (dough.Through(At(left + Tile / 2, top + Tile / 2), Tile * unit * .8f) is not { } view || onlyMud && !view.HasMud || onlyHands && !view.HasHand) return;
            Vector4 See(float x, float y)
            {
                if (view.At(At(x, y)) is not var (colour, mud, hand)) return default;
                var there = onlyMud ? mud : onlyHands ? hand : 1;
                return new(colour * there, there);
            }

            // With one more row and column, to find the edges.
            const int wide = Tile + 1;
            var rough = new Vector4[wide * wide];
            for (var i = 0; i < rough.Length; i++) rough[i] = See(left + i % wide, top + i / wide);
            for (var y = 0; y < Tile && top + y < side; y++)
                for (var x = 0; x < Tile && left + x < side; x++)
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
                    pixels[(top + y) * side + left + x] = (uint)bytes.X | (uint)bytes.Y << 8 | (uint)bytes.Z << 16 | (uint)bytes.W << 24;
                }
        }
    }
}
