using System.Text.RegularExpressions;

namespace Kestova.Engine;

/// <summary>
/// How a teacher says a line to whoever learns the language: with pauses between groups of words, and with long vowels held. Consonants stay short:
/// words that are drawn out as a whole aren't understood.
/// </summary>
static partial class Delivery
{
    /// <param name="text">What is said: after a sentence the voice rests longer than within it.</param>
    /// <param name="stretch">How many times longer than its sounds alone the line should last.</param>
    /// <returns>The sounds, with the seconds at which each should end.</returns>
    public static Phone[] Of(IReadOnlyList<Phone> phones, string text, float stretch)
    {
        var marks = Marks().Matches(text);
        var (first, last) = (Sounds().First(), Sounds().Last());
        var rests = Enumerable.Range(first, last - first).Where(i => phones[i].Sound == "pau").ToArray();
        float Rest(int i) => marks.Count == rests.Length && marks[Array.IndexOf(rests, i)].Value is not ", " ? 1.5f : 1;

        // First pauses take what time there is, then vowels, and then both once more. Where nobody pauses, vowels are held longer.
        var left = (stretch - 1) * Sounds().Sum(Length);
        var (pause, hold) = (Take(.3f, rests.Sum(Rest)), Take(.2f, Sounds().Sum(Hold)));
        (pause, hold) = (Math.Max(.15f, pause + Take(.6f, rests.Sum(Rest))), hold + Take(rests.Length == 0 ? .65f : .15f, Sounds().Sum(Hold)));

        var at = 0f;
        return [.. phones.Select((phone, i) => phone with { End = at += rests.Contains(i) ? Rest(i) * pause : Length(i) + Hold(i) * hold })];

        IEnumerable<int> Sounds() => Enumerable.Range(0, phones.Count).Where(i => phones[i].Sound != "pau");
        float Length(int i) => phones[i].End - (i == 0 ? 0 : phones[i - 1].End);
        // The vowels of small words are short already, and stay so.
        float Hold(int i) => phones[i].IsVowel ? Math.Max(0, Length(i) - .05f) : 0;
        float Take(float most, float parts)
        {
            var share = parts == 0 ? 0 : Math.Clamp(left / parts, 0, most);
            left -= share * parts;
            return share;
        }
    }

    [GeneratedRegex("[.,!?:;] ")]
    private static partial Regex Marks();
}
