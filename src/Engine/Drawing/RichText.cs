using System.Globalization;
using System.Text;
using System.Text.RegularExpressions;
using Topten.RichTextKit;

namespace Kestova.Engine;

/// <summary>Text with the tags b, i, u, size, color (or a bare colour) and link; by names who says it, and isn't seen. What looks like no tag stays as it is.</summary>
public static partial class RichText
{
    static readonly string[] tags = ["b", "i", "u", "size", "color", "link", "by"];

    internal sealed record Run(string Text, Style Style, string? Link);

    /// <summary>Makes a text from outside, such as a child's name, safe to put between tags.</summary>
    public static string Escape(string text) => text.Replace("&", "&amp;").Replace("<", "&lt;");

    /// <summary>The text without its tags.</summary>
    public static string Plain(string text) => string.Concat(Parse(text, new Style()).Select(r => r.Text));

    /// <summary>Who says a text that begins with it: "mei" for "&lt;by=mei&gt;It's me!"</summary>
    public static string? Speaker(string text) => By().Match(text) is { Success: true } by ? by.Groups[1].Value : null;

    [GeneratedRegex("^<by=([^>]+)>")]
    private static partial Regex By();

    internal static List<Run> Parse(string text, Style style)
    {
        var runs = new List<Run>();
        var open = new Stack<(string Tag, Style Style, string? Link)>();
        var plain = new StringBuilder();
        string? link = null;

        void Flush()
        {
            if (plain.Length > 0) runs.Add(new(plain.ToString(), style, link));
            plain.Clear();
        }

        for (var i = 0; i < text.Length; i++)
        {
            var end = text[i] == '<' ? text.IndexOf('>', i) : -1;
            if (end > 0 && text[i + 1] == '/' && tags.Contains(text[(i + 2)..end].ToLowerInvariant()))
            {
                // It closes what was opened inside it, too. One that closes nothing isn't shown either.
                Flush();
                var closed = text[(i + 2)..end].ToLowerInvariant();
                var last = open.Any(o => o.Tag == closed) ? "" : closed;
                while (last != closed) (last, style, link) = open.Pop();
                i = end;
            }
            else if (end > 0 && Open(text[(i + 1)..end], style, link) is { } opened)
            {
                Flush();
                open.Push((opened.Tag, style, link));
                (_, style, link) = opened;
                i = end;
            }
            else if (text[i] == '&' && text.AsSpan(i).StartsWith("&lt;"))
            {
                plain.Append('<');
                i += 3;
            }
            else if (text[i] == '&' && text.AsSpan(i).StartsWith("&amp;"))
            {
                plain.Append('&');
                i += 4;
            }
            else plain.Append(text[i]);
        }
        Flush();
        return runs;
    }

    static (string Tag, Style Style, string? Link)? Open(string tag, Style style, string? link)
    {
        var split = tag.IndexOf('=');
        var name = (split < 0 ? tag : tag[..split]).TrimEnd().ToLowerInvariant();
        var value = split < 0 ? "" : tag[(split + 1)..].Trim().Trim('"', '\'');
        return name switch
        {
            "b" => (name, style.Modify(fontWeight: 800), link),
            "i" => (name, style.Modify(fontItalic: true), link),
            "u" => (name, style.Modify(underline: UnderlineStyle.Solid), link),
            "size" when float.TryParse(value, NumberStyles.Float, CultureInfo.InvariantCulture, out var size) && size > 0 => (name, style.Modify(fontSize: size), link),
            "color" when Named(value) is { } color => (name, style.Modify(textColor: color), link),
            "link" => (name, style, value),
            "by" => (name, style, link),
            _ when name.StartsWith('#') && Color.TryParse(name, out var color) => ("color", style.Modify(textColor: color), link),
            _ => null,
        };
    }

    static Color? Named(string value) => Color.TryParse(value, out var color) ? color : value.ToLowerInvariant() switch
    {
        "red" => Color.Red,
        "green" => Color.Green,
        "blue" => Color.Blue,
        "yellow" => Color.Yellow,
        "orange" => Color.Orange,
        "white" => Color.White,
        "black" => Color.Black,
        _ => default(Color?),
    };
}
