/*
 * Spells numbers from zero to a hundred in English and paints blue tiles with the figures 10 to
 * 100. Paint registers the tiles when the module loads, and Picture names one of them. Word is the
 * base of the spelling: Capital and Digits are built on it.
 */
using System.Runtime.CompilerServices;
using SkiaSharp;
using static Kestova.Engine.Make;
using static Kestova.Lessons.Kit;

namespace Kestova.Lessons;

/// <summary>The numbers from ten to a hundred, with pictures such as emoji has up to ten: "number 10" to "number 100".</summary>
public static class Numbers
{
    static readonly string[] words =
        ["zero", "one", "two", "three", "four", "five", "six", "seven", "eight", "nine", "ten", "eleven", "twelve", "thirteen", "fourteen", "fifteen", "sixteen", "seventeen", "eighteen", "nineteen", "twenty"];

    /// <summary>
    /// The place in this list is the number of tens less two, so 100 lands on the ninth entry.
    /// </summary>
    static readonly string[] tens = ["twenty", "thirty", "forty", "fifty", "sixty", "seventy", "eighty", "ninety", "a hundred"];

    /// <summary>
    /// 47 takes tens[2] and words[7] for "forty-seven". Numbers below 0 or above 100 run out of the
    /// lists and throw.
    /// </summary>
    public static string Word(int number) => number <= 20 ? words[number] : number % 10 == 0 ? tens[number / 10 - 2] : $"{tens[number / 10 - 2]}-{words[number % 10]}";

    /// <summary>"Twelve"</summary>
    public static string Capital(int number) => char.ToUpperInvariant(Word(number)[0]) + Word(number)[1..];

    /// <summary>A telephone number, digit by digit: "Two, three, one"</summary>
    public static string Digits(string number) => string.Join(", ", number.Select((digit, i) => i == 0 ? Capital(digit - '0') : Word(digit - '0')));

    public static Sprite Picture(int number) => $"number {number}"!;

    [ModuleInitializer]
    public static void Paint()
    {
        for (var i = 10; i <= 100; i++)
        {
            // A local of its own for each turn: the lambda would otherwise share i, which is 101
            // after the loop.
            var text = $"{i}";
            Sprite.Paint($"number {i}", 512, canvas => Tile(canvas, text));
        }
    }

    static void Tile(SKCanvas canvas, string text)
    {
        using var face = SKTypeface.FromFile(Assets.Module("@expo-google-fonts/baloo-2/800ExtraBold/Baloo2_800ExtraBold.ttf"));
        // Three figures need smaller type to fit the tile, which here means 100.
        using var font = new SKFont(face, text.Length > 2 ? 230 : 330);
        using var blue = new SKPaint { IsAntialias = true, Shader = SKShader.CreateLinearGradient(new(0, 20), new(0, 492), [new(0x4F, 0xB4, 0xFF), new(0x1F, 0x74, 0xDB)], SKShaderTileMode.Clamp) };
        using var white = new SKPaint { IsAntialias = true, Color = SKColors.White };
        canvas.DrawRoundRect(20, 20, 472, 472, 90, 90, blue);
        // The height given is that of the baseline, so half a capital's height is added to bring
        // the figures to the middle.
        canvas.DrawText(text, 256, 256 + font.Metrics.CapHeight / 2, SKTextAlign.Center, font, white);
    }
}
