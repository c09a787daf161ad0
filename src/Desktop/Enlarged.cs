using System.Numerics;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Kestova.Desktop;

/// <summary>Makes three pixels of two, which is what a screen of 2160 lines needs, in a third of the time that the drawing library takes for any size.</summary>
static class Enlarged
{
    // One bit of each colour is lost when two of them are halved at once.
    const uint Halves = 0x7F7F7F7F;

    public static bool Fits(SKBitmap small, SKBitmap large) =>
        small.Width % 2 == 0 && small.Height % 2 == 0 && large.Width * 2 == small.Width * 3 && large.Height * 2 == small.Height * 3;

    public static void Paint(SKBitmap small, SKBitmap large) => Parallel.For(0, Environment.ProcessorCount, strip =>
    {
        var (pairs, strips) = (small.Height / 2, Environment.ProcessorCount);
        for (var pair = pairs * strip / strips; pair < pairs * (strip + 1) / strips; pair++)
        {
            Span<uint> first = Row(large, pair * 3), last = Row(large, pair * 3 + 2);
            Widen(Row(small, pair * 2), first);
            Widen(Row(small, pair * 2 + 1), last);
            Mix(first, last, Row(large, pair * 3 + 1));
        }
    });

    static Span<uint> Row(SKBitmap picture, int line) => MemoryMarshal.Cast<byte, uint>(picture.GetPixelSpan().Slice(line * picture.RowBytes, picture.Width * 4));

    static void Widen(ReadOnlySpan<uint> from, Span<uint> to)
    {
        for (int i = 0, at = 0; i + 1 < from.Length && at + 2 < to.Length; i += 2, at += 3)
        {
            var (left, right) = (from[i], from[i + 1]);
            to[at] = left;
            to[at + 1] = (left & right) + (((left ^ right) >> 1) & Halves);
            to[at + 2] = right;
        }
    }

    static void Mix(ReadOnlySpan<uint> above, ReadOnlySpan<uint> below, Span<uint> to)
    {
        ReadOnlySpan<Vector<uint>> a = MemoryMarshal.Cast<uint, Vector<uint>>(above), b = MemoryMarshal.Cast<uint, Vector<uint>>(below);
        var mixed = MemoryMarshal.Cast<uint, Vector<uint>>(to);
        for (var i = 0; i < mixed.Length; i++) mixed[i] = (a[i] & b[i]) + (((a[i] ^ b[i]) >>> 1) & new Vector<uint>(Halves));
        for (var i = mixed.Length * Vector<uint>.Count; i < to.Length; i++) to[i] = (above[i] & below[i]) + (((above[i] ^ below[i]) >> 1) & Halves);
    }
}
