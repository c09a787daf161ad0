/*
 * Lets formulas for distances and colours run on many points at once, with one point in each lane
 * of a Vector of floats. Comparisons give a mask for each lane instead of a bool, and If picks by
 * it, so lanes can differ without a branch. Wide3 holds x, y and z as three such vectors, and Turn
 * brings points into the turned and scaled space of a shape through Wide3.Dot.
 */
using System.Numerics;

namespace Kestova.Drawings;

/// <summary>
/// Eight numbers, or as many as the processor works out at once, are written as one number is.
/// Only questions have as many answers: where it is yes, <see cref="If"/> takes the first.
/// </summary>
static class Width
{
    public static int Count => Wide.Count;

    extension(Wide)
    {
        public static Wide operator +(Wide a, float b) => a + new Wide(b);
        public static Wide operator +(float a, Wide b) => new Wide(a) + b;
        public static Wide operator -(Wide a, float b) => a - new Wide(b);
        public static Wide operator -(float a, Wide b) => new Wide(a) - b;
        public static Wide operator /(float a, Wide b) => new Wide(a) / b;
        // A lane gets all bits set for yes and 0 for no, which is the form that If, Anywhere and
        // Everywhere expect.
        public static Vector<int> operator <(Wide a, Wide b) => Vector.LessThan(a, b);
        public static Vector<int> operator >(Wide a, Wide b) => Vector.GreaterThan(a, b);
        public static Vector<int> operator <(Wide a, float b) => Vector.LessThan(a, new(b));
        public static Vector<int> operator >(Wide a, float b) => Vector.GreaterThan(a, new(b));
    }

    /// <summary>
    /// Both a and b are worked out in full before the choice, so this saves no work and can't keep
    /// a call from running.
    /// </summary>
    public static Wide If(Vector<int> where, Wide a, Wide b) => Vector.ConditionalSelect(where, a, b);
    public static bool Anywhere(this Vector<int> where) => Vector.EqualsAny(where, Vector<int>.AllBitsSet);
    public static bool Everywhere(this Vector<int> where) => Vector.EqualsAll(where, Vector<int>.AllBitsSet);

    public static Wide Min(Wide a, Wide b) => Vector.Min(a, b);
    public static Wide Max(Wide a, Wide b) => Vector.Max(a, b);
    public static Wide Max(Wide a, float b) => Vector.Max(a, new(b));
    public static Wide Clamp(Wide x, float low, float high) => Vector.Min(Vector.Max(x, new(low)), new(high));
    public static Wide Abs(Wide x) => Vector.Abs(x);
    public static Wide Min(Wide a, float b) => Vector.Min(a, new(b));
    public static Wide Sin(Wide x) => Vector.Sin(x);
    public static Wide Cos(Wide x) => Vector.Cos(x);
    public static Wide Exp(Wide x) => Vector.Exp(x);
    public static Wide Round(Wide x) => Vector.Round(x);
    public static Wide Length(Wide x, Wide y) => Vector.SquareRoot(x * x + y * y);
    public static Wide Sqrt(Wide x) => Vector.SquareRoot(x);

    /// <summary>One by one, since no processor knows more.</summary>
    public static Wide Atan2(Wide y, Wide x)
    {
        Span<float> angles = stackalloc float[Wide.Count];
        for (var i = 0; i < Wide.Count; i++) angles[i] = MathF.Atan2(y[i], x[i]);
        return new(angles);
    }

    /// <summary>Of what isn't negative.</summary>
    public static Wide Pow(Wide x, Wide power) => Vector.Exp(Vector.Log(x) * power);
    /// <summary>
    /// For x = 0 and a positive power, Log gives minus infinity and Exp makes it 0. A negative x
    /// gives NaN, so callers take Abs first where the sign can change.
    /// </summary>
    public static Wide Pow(Wide x, float power) => Pow(x, new Wide(power));

    /// <summary>
    /// The share isn't clamped: below 0 or above 1 the result goes past a or b.
    /// </summary>
    public static Wide Mix(Wide a, Wide b, Wide share) => a + (b - a) * share;

    /// <summary>From 0 to 1 without a jump.</summary>
    public static Wide Smooth(Wide x)
    {
        // Outside 0 to 1 the curve would turn back, so x is clamped first. A quarter gives .0625 *
        // 2.5 = .156.
        x = Clamp(x, 0, 1);
        return x * x * (3 - 2 * x);
    }
}

/// <summary>As many points or colours.</summary>
readonly struct Wide3(Wide x, Wide y, Wide z)
{
    public readonly Wide X = x, Y = y, Z = z;

    /// <summary>
    /// Puts the same point into each lane, so code for a single point can call the wide functions
    /// and read lane 0.
    /// </summary>
    public static implicit operator Wide3(Vector3 p) => new(new(p.X), new(p.Y), new(p.Z));

    /// <summary>The first points of a list. Is it too short, the last one comes again.</summary>
    public static Wide3 Of(ReadOnlySpan<Vector3> points)
    {
        Span<float> x = stackalloc float[Wide.Count], y = stackalloc float[Wide.Count], z = stackalloc float[Wide.Count];
        for (var i = 0; i < Wide.Count; i++)
        {
            // With 5 points and 8 lanes, the indices are 0 to 4 and then 4 three times. An empty
            // list throws, so there must be at least one point.
            var p = points[Math.Min(i, points.Length - 1)];
            (x[i], y[i], z[i]) = (p.X, p.Y, p.Z);
        }
        return new(new(x), new(y), new(z));
    }

    public Vector3 this[int i] => new(X[i], Y[i], Z[i]);

    public Wide LengthSquared => Dot(this, this);
    public Wide Length => Vector.SquareRoot(LengthSquared);
    /// <summary>
    /// The length must not be 0, since 0 times infinity gives NaN.
    /// </summary>
    public Wide3 Normal => this * (1 / Length);

    public static Wide3 operator +(in Wide3 a, in Wide3 b) => new(a.X + b.X, a.Y + b.Y, a.Z + b.Z);
    public static Wide3 operator -(in Wide3 a, in Wide3 b) => new(a.X - b.X, a.Y - b.Y, a.Z - b.Z);
    public static Wide3 operator *(in Wide3 a, in Wide3 b) => new(a.X * b.X, a.Y * b.Y, a.Z * b.Z);
    public static Wide3 operator *(in Wide3 a, Wide b) => new(a.X * b, a.Y * b, a.Z * b);
    public static Wide3 operator *(in Wide3 a, float b) => a * new Wide(b);

    public static Wide3 If(Vector<int> where, in Wide3 a, in Wide3 b) => new(Width.If(where, a.X, b.X), Width.If(where, a.Y, b.Y), Width.If(where, a.Z, b.Z));

    public static Wide3 Abs(in Wide3 p) => new(Vector.Abs(p.X), Vector.Abs(p.Y), Vector.Abs(p.Z));
    public static Wide3 Max(in Wide3 a, in Wide3 b) => new(Vector.Max(a.X, b.X), Vector.Max(a.Y, b.Y), Vector.Max(a.Z, b.Z));

    /// <summary>
    /// The estimate may round once or twice, depending on the processor, so the last digits can
    /// differ between machines.
    /// </summary>
    public static Wide Dot(in Wide3 a, in Wide3 b) => Vector.MultiplyAddEstimate(a.X, b.X, Vector.MultiplyAddEstimate(a.Y, b.Y, a.Z * b.Z));

    public static Wide3 Mix(in Wide3 a, in Wide3 b, Wide share) => a + (b - a) * share;
}

/// <summary>Sees points from one side, counted in sizes of its own.</summary>
readonly struct Turn(Quaternion by, Vector3 size)
{
    /// <summary>
    /// Dividing the axes here spares a division for each point: with size.X = 2 and no turn, x = 4
    /// becomes 2. No part of size may be 0.
    /// </summary>
    readonly Wide3 x = Axis(Vector3.UnitX, by) / size.X, y = Axis(Vector3.UnitY, by) / size.Y, z = Axis(Vector3.UnitZ, by) / size.Z;

    /// <summary>
    /// Turning the axis back by the inverse gives the same dot product as turning the point
    /// forward, so a point needs no quaternion work of its own.
    /// </summary>
    static Vector3 Axis(Vector3 own, Quaternion by) => Vector3.Transform(own, Quaternion.Inverse(by));

    /// <summary>
    /// Turns and scales about the origin only, so a caller must subtract the centre of a shape
    /// beforehand.
    /// </summary>
    public Wide3 Of(in Wide3 p) => new(Wide3.Dot(p, x), Wide3.Dot(p, y), Wide3.Dot(p, z));
}
