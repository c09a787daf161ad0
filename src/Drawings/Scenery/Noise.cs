/*
 * Computes smooth noise from hashed whole-numbered grid points, without tables or state, so the
 * same point gives the same value. The wide At does the blending for the others, and Net adds a
 * cell pattern on the same hash.
 */
using System.Numerics;

namespace Kestova.Drawings;

/// <summary>Chance that has no jumps, from 0 to 1.</summary>
static class Noise
{
    const uint Across = 374761393, Along = 668265263, Up = 1274126177;

    public static Wide At(Wide3 point)
    {
        var (x, y, z) = (Vector.Floor(point.X), Vector.Floor(point.Y), Vector.Floor(point.Z));
        var (right, high, near) = (Smooth(point.X - x), Smooth(point.Y - y), Smooth(point.Z - z));
        static Vector<uint> Whole(Wide x) => Vector.AsVectorUInt32(Vector.ConvertToInt32(x));
        // The sum is linear, so adding Across, Along or Up moves one cell in x, y or z; overflow
        // wraps and keeps neighbours consistent.
        var corner = Whole(x) * Across + Whole(y) * Along + Whole(z) * Up;
        Wide Row(uint next) => Mix(Dot(corner + new Vector<uint>(next)), Dot(corner + new Vector<uint>(next + Across)), right);
        return Mix(Mix(Row(0), Row(Along), high), Mix(Row(Up), Row(unchecked(Along + Up)), high), near);
    }

    public static float At(Vector3 point) => At((Wide3)point)[0];

    /// <summary>The same with finer and finer detail.</summary>
    public static Wide Rough(Wide3 point) => .55f * At(point) + .3f * At(point * 2.1f + new Vector3(9)) + .15f * At(point * 4.3f + new Vector3(17));

    public static float Rough(Vector3 point) => Rough((Wide3)point)[0];

    /// <summary>A small way to any side.</summary>
    public static Wide3 Way(Wide3 point) => new(At(point) - .5f, At(point + new Vector3(31, 7, 5)) - .5f, At(point + new Vector3(3, 51, 9)) - .5f);

    /// <summary>The net of light that waves draw on the ground below them, bright where two of its meshes meet.</summary>
    public static float Net(float x, float y)
    {
        (x, y) = (x + At(new Vector3(x * 1.3f, y * 1.3f, 21)) * .9f, y + At(new Vector3(x * 1.3f, y * 1.3f, 35)) * .9f);
        var (column, row) = ((int)MathF.Floor(x), (int)MathF.Floor(y));
        var (first, second) = (9f, 9f);
        for (var i = column - 1; i <= column + 1; i++)
            for (var j = row - 1; j <= row + 1; j++)
            {
                // Each cell holds one point, placed by two hashes. The difference of the two
                // nearest distances is 0 on a border, which gives 1; at .1 it gives about .41.
                var far = Vector2.Distance(new(x, y), new(i + Dot(i, j, 3), j + Dot(i, j, 8)));
                (first, second) = far < first ? (far, first) : (first, Math.Min(second, far));
            }
        return MathF.Exp((first - second) * 9);
    }

    static float Dot(int x, int y, int z) => Dot(new Vector<uint>((uint)x * Across + (uint)y * Along + (uint)z * Up))[0];

    static Wide Dot(Vector<uint> mix)
    {
        mix = (mix ^ mix >> 13) * 1103515245;
        // The mask keeps 16 bits, so the signed conversion cannot turn negative and the result
        // includes both 0 and 1.
        return Vector.ConvertToSingle(Vector.AsVectorInt32((mix ^ mix >> 16) & new Vector<uint>(0xFFFF))) / 65535;
    }
}
