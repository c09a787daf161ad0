namespace Kestova.Lessons;

/// <summary>
/// A sentence for speaking practice. It has the picture of the lesson's word in it, else that of the lesson, unless it names another word or picture: <c>("Yes, I can!", "👍")</c>.
/// </summary>
public readonly record struct Phrase(string Text, string Picture = "")
{
    public static implicit operator Phrase(string text) => new(text);
    public static implicit operator Phrase((string Text, string Picture) phrase) => new(phrase.Text, phrase.Picture);
}
