/*
 * Holds a colour as four bytes, reads it from hex text and writes it back. Text turns into a Color
 * through TryParse, and a Color into an SKColor, both implicitly, so drawing code can use either
 * directly. Mix blends channel by channel through Part, Darker and Lighter build on Mix, and each
 * returns a new value.
 */
using System.Globalization;
using SkiaSharp;

namespace Kestova.Engine;

/// <summary>A colour, written as "#FF8A3D" or "#FF8A3D80" wherever one is wanted.</summary>
public readonly record struct Color(byte R, byte G, byte B, byte A = 255)
{
    /// <summary>
    /// Clear is white without opacity, so mixing it with a light colour doesn't pass through grey.
    /// </summary>
    public static readonly Color White = new(255, 255, 255), Black = new(0, 0, 0), Clear = new(255, 255, 255, 0);

    // The house's own colours.
    public static readonly Color Sky = "#58BFFF", LightSky = "#EAF9FF", Grass = "#7FD368", LightGrass = "#9CE07B", Paper = "#FFF3D6", DarkPaper = "#FFE3B0",
        Ink = "#24406B", SoftInk = "#7C8DA8", Orange = "#FF8A3D", Green = "#57C568", Blue = "#3D9BFF", Yellow = "#FFC93C", Red = "#F2647A", Purple = "#9B6BD6", Mist = "#EDF4FC";

    public static implicit operator Color(string text) =>
        TryParse(text, out var color) ? color : throw new FormatException($"\"{text}\" is no colour");

    public static implicit operator SKColor(Color c) => new(c.R, c.G, c.B, c.A);

    public static bool TryParse(string text, out Color color)
    {
        color = default;
        var hex = text.AsSpan().TrimStart('#');
        if (hex.Length is not (6 or 8) || !uint.TryParse(hex, NumberStyles.HexNumber, CultureInfo.InvariantCulture, out var value)) return false;
        // "FF8A3D" becomes FF8A3DFF, so both lengths are taken apart alike.
        if (hex.Length == 6) value = value << 8 | 255;
        color = new((byte)(value >> 24), (byte)(value >> 16), (byte)(value >> 8), (byte)value);
        return true;
    }

    /// <summary>The same colour, that much as opaque.</summary>
    public Color Fade(float opacity) => this with { A = (byte)Math.Clamp(A * opacity, 0, 255) };

    public Color Mix(Color other, float share) => new(Part(R, other.R, share), Part(G, other.G, share), Part(B, other.B, share), Part(A, other.A, share));

    /// <summary>
    /// Black takes over this alpha, or mixing would make a translucent colour more opaque.
    /// </summary>
    public Color Darker(float share = .15f) => Mix(Black with { A = A }, share);

    public Color Lighter(float share = .4f) => Mix(White with { A = A }, share);

    /// <summary>
    /// Fractions are cut off: halfway from 255 to 0 is 127.
    /// </summary>
    static byte Part(byte a, byte b, float share) => (byte)Math.Clamp(a + (b - a) * share, 0, 255);

    public override string ToString() => A == 255 ? $"#{R:X2}{G:X2}{B:X2}" : $"#{R:X2}{G:X2}{B:X2}{A:X2}";
}
