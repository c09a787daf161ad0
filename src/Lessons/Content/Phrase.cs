using System.Text.RegularExpressions;
using Kestova.Model;

namespace Kestova.Lessons;

/// <summary>
/// A sentence for speaking practice. It has the picture of the lesson's word in it, else that of the lesson, unless it names another word or picture: <c>("Yes, I can!", "👍")</c>.
/// </summary>
public readonly record struct Phrase(string Text, string Picture = "")
{
    public static implicit operator Phrase(string text) => new(text);
    public static implicit operator Phrase((string Text, string Picture) phrase) => new(phrase.Text, phrase.Picture);

    internal LessonLine In(Lesson lesson)
    {
        var (text, picture) = this;
        var word = picture == "" ? lesson.Words.Where(w => Holds(text, w.Text)).MaxBy(w => w.Text.Length) : lesson.Words.FirstOrDefault(w => w.Text == picture);
        return new(word?.Picture.Name ?? (picture == "" ? lesson.Cover.Emoji : picture), text);
    }

    // "Those are mangoes" holds a mango.
    static bool Holds(string text, string word) => Regex.IsMatch(text, $@"\b{Regex.Escape(word)}(s|es|d|ed|ing)?(?!\w)", RegexOptions.IgnoreCase);
}
