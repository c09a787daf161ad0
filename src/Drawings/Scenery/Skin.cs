using System.Numerics;
using SkiaSharp;

namespace Kestova.Drawings;

/// <summary>What a body is made of: its colour at each point, how much it shines, and how rough it is.</summary>
sealed record Skin(Func<Vector3, Vector3, Vector3> Color, float Gloss = .12f, float Bump = 0, float Glow = 0)
{
    public static implicit operator Skin(string color) => Plain(color);

    public static Skin Plain(string color, float gloss = .12f)
    {
        var plain = Mixed(color);
        return new((_, _) => plain, gloss);
    }

    /// <summary>Colours are mixed as light is.</summary>
    public static Vector3 Mixed(string color)
    {
        var c = SKColor.Parse(color);
        var part = new Vector3(c.Red, c.Green, c.Blue) / 255;
        return part * part;
    }

    /// <summary>Wood with grain along a board that lies, stands or points to the eye.</summary>
    public static Skin Wood(string color, char along = 'x')
    {
        var (light, dark) = (Mixed(color), Mixed(color) * new Vector3(.62f, .5f, .46f));
        return new((p, _) =>
        {
            var q = along switch { 'x' => new Vector3(p.X * .05f, p.Y, p.Z), 'y' => new(p.Y * .05f, p.X, p.Z), _ => new(p.Z * .05f, p.X, p.Y) };
            var rings = .5f + .5f * MathF.Sin(q.Y * .55f + Noise.Rough(q * .12f) * 16);
            return Vector3.Lerp(light, dark, .32f * rings * Noise.At(q * .3f) + .3f * Noise.At(q * new Vector3(1, .9f, .9f)) * rings);
        }, .16f);
    }

    /// <summary>Cloth is never quite even.</summary>
    public static Skin Cloth(string color, float bump = .12f) => Cloth((_, _) => Mixed(color), bump);

    public static Skin Cloth(Func<Vector3, Vector3, Vector3> color, float bump = .12f) => new((p, n) => color(p, n) * (.96f + .08f * Noise.At(p * .8f)), .02f, bump);

    public Skin Moved(Vector3 by)
    {
        var color = Color;
        return this with { Color = (p, n) => color(p - by, n) };
    }
}
