using SkiaSharp;
using Topten.RichTextKit;

namespace Kestova.Engine;

/// <summary>Baloo 2 for English, ZCOOL KuaiLe for Chinese, also side by side, and the system's own fonts for what both lack, such as rare characters in names.</summary>
sealed class Fonts : FontMapper, ICharacterMatcher
{
    static readonly (int Weight, string File)[] baloo =
        [(400, "400Regular/Baloo2_400Regular"), (500, "500Medium/Baloo2_500Medium"), (600, "600SemiBold/Baloo2_600SemiBold"), (700, "700Bold/Baloo2_700Bold"), (800, "800ExtraBold/Baloo2_800ExtraBold")];

    static readonly Lazy<SKTypeface>[] english = [.. baloo.Select(f => Load($"@expo-google-fonts/baloo-2/{f.File}.ttf"))];
    static readonly Lazy<SKTypeface> chinese = Load("@expo-google-fonts/zcool-kuaile/400Regular/ZCOOLKuaiLe_400Regular.ttf");

    internal static readonly Fonts All = new();

    static Fonts() => FontFallback.CharacterMatcher = All;

    static Lazy<SKTypeface> Load(string path) => new(() =>
    {
        if (SKTypeface.FromFile(Assets.Module(path)) is { } face) return face;
        Log.Warning($"no font {Path.GetFileName(path)}: the system's own is used");
        return SKTypeface.Default;
    });

    /// <summary>The family of texts that the Chinese font draws alone: both fonts have dots, but only its own stand at half height.</summary>
    internal const string Chinese = "Chinese";

    public override SKTypeface TypefaceFromStyle(IStyle style, bool ignoreFontVariants) => style.FontFamily == Chinese ? chinese.Value :
        english[Array.FindLastIndex(baloo, f => f.Weight <= Math.Max(400, style.FontWeight))].Value;

    public SKTypeface MatchCharacter(string familyName, int weight, int width, SKFontStyleSlant slant, string[] languages, int character)
    {
        if (Has(chinese.Value, character)) return chinese.Value;
        if (Has(english[3].Value, character)) return english[3].Value;
        return SKFontManager.Default.MatchCharacter(null, weight, width, slant, ["zh-Hans"], character) ?? english[3].Value;
    }

    static bool Has(SKTypeface face, int character)
    {
        using var font = new SKFont(face);
        return font.ContainsGlyph(character);
    }

    /// <summary>English stands in higher lines than Chinese. Where both meet, it takes this share of them, or the lines would lie unevenly.</summary>
    internal static float EnglishBesideChinese => LineOf(chinese.Value) / LineOf(english[3].Value);

    static float LineOf(SKTypeface face)
    {
        using var font = new SKFont(face);
        return font.Metrics.Descent - font.Metrics.Ascent;
    }

    /// <summary>Cuts a text between spaces and quotation marks: the font draws them so close together that the space can't be seen.</summary>
    internal static IEnumerable<string> Apart(string text)
    {
        var start = 0;
        for (var i = 1; i < text.Length; i++)
            if (text[i - 1] == ' ' && IsQuote(text[i]) || text[i] == ' ' && IsQuote(text[i - 1]))
            {
                yield return text[start..i];
                start = i;
            }
        yield return text[start..];
    }

    static bool IsQuote(char c) => c is '"' or '\'' or '“' or '”' or '‘' or '’';

    /// <summary>Cuts a text wherever another font begins, or one rare character would drag those behind it into its own.</summary>
    internal static IEnumerable<string> Pieces(string text)
    {
        var start = 0;
        for (var i = 1; i <= text.Length; i++)
            if (i == text.Length || KindOf(text, i) != KindOf(text, start))
            {
                yield return text[start..i];
                start = i;
            }
    }

    static int KindOf(string text, int at) => IsDots(text, at) ? 1 : !IsChinese(text[at]) ? 0 : Has(chinese.Value, text[at]) ? 1 : 2;

    // English has three of them, Chinese six.
    static bool IsDots(string text, int at) => text[at] == '…' && (at > 0 && text[at - 1] == '…' || at + 1 < text.Length && text[at + 1] == '…');

    static bool IsChinese(char c) => c is >= '\u2e80' and <= '\ua4cf' or >= '\uf900' and <= '\ufaff' or >= '\uff00' and <= '\uffef';

    internal static bool IsChinese(string text) => text.Any(IsChinese) || text.Contains("……", StringComparison.Ordinal);
}
