/*
 * Draws the numbers 11 to 20 as white digits on a blue tile and registers each one as a sprite
 * when the assembly loads, so the name that Picture builds already has its drawing. Spelled words
 * come from one table whose index is the number itself.
 */
using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Kestova.Camps;

/// <summary>The numbers from eleven to twenty, with pictures such as emoji has up to ten: "number 11" to "number 20".</summary>
static class Numbers
{
    static readonly string[] words =
        ["zero", "one", "two", "three", "four", "five", "six", "seven", "eight", "nine", "ten", "eleven", "twelve", "thirteen", "fourteen", "fifteen", "sixteen", "seventeen", "eighteen", "nineteen", "twenty"];

    /// <summary>
    /// The table runs from 0 to 20; any other number throws.
    /// </summary>
    public static string Word(int number) => words[number];

    /// <summary>"Twelve"</summary>
    public static string Capital(int number) => char.ToUpperInvariant(words[number][0]) + words[number][1..];

    public static Sprite Picture(int number) => $"number {number}"!;

#pragma warning disable CA2255
    [ModuleInitializer]
#pragma warning restore CA2255
    internal static void Paint()
    {
        for (var i = 11; i <= 20; i++)
        {
            // A for loop's lambdas share its variable, so one that read i after the loop would see
            // 21; this copy belongs to one turn.
            var text = $"{i}";
            Sprite.Paint($"number {i}", 512, canvas => Tile(canvas, text));
        }
    }

    static void Tile(SKCanvas canvas, string text)
    {
        using var face = SKTypeface.FromFile(Assets.Module("@expo-google-fonts/baloo-2/800ExtraBold/Baloo2_800ExtraBold.ttf"));
        using var font = new SKFont(face, 330);
        using var blue = new SKPaint { IsAntialias = true, Shader = SKShader.CreateLinearGradient(new(0, 20), new(0, 492), [new(0x4F, 0xB4, 0xFF), new(0x1F, 0x74, 0xDB)], SKShaderTileMode.Clamp) };
        using var white = new SKPaint { IsAntialias = true, Color = SKColors.White };
        canvas.DrawRoundRect(20, 20, 472, 472, 90, 90, blue);
        // DrawText sets the baseline, so going half a capital's height below 256 centres the
        // digits vertically.
        canvas.DrawText(text, 256, 256 + font.Metrics.CapHeight / 2, SKTextAlign.Center, font, white);
    }
}
