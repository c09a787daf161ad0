/*
 * Builds a game of counting scattered things. TouchAndCount lays out the things, words a question
 * for each kind with Plural and hands both to a CounterQuizPart; Capital serves the other counting
 * scenes of Kit.
 */
using static Kestova.Engine.Make;

namespace Kestova.Lessons;

// Numbers, counted and touched.
public static partial class Kit
{
    /// <summary>
    /// The text must not be empty, since its first character is read.
    /// </summary>
    static string Capital(string text) => char.ToUpperInvariant(text[0]) + text[1..];

    /// <summary>Things lie about; touch and count all of a kind: <c>TouchAndCount(("duck", "🦆", 4), ("frog", "🐸", 3), …)</c>.</summary>
    public static Node TouchAndCount(params IReadOnlyList<(string Name, Sprite Picture, int Count)> kinds)
    {
        var all = kinds.SelectMany(k => Enumerable.Repeat(k, k.Count)).ToArray();
        // Rounding up keeps the things to three rows, with four columns at least: 14 things get 5
        // columns, 7 get 4.
        var columns = Math.Max(4, (all.Length + 2) / 3);
        var (step, size) = (1360f / columns, Math.Min(205, 1360f / columns - 16));
        var count = Text("0", 110, 0, 0, 170, 170, weight: 800);
        var part = Script(new CounterQuizPart { counterTxt = count.Get<Label>() });
        part.numberClips = [.. Enumerable.Range(1, kinds.Max(k => k.Count)).Select(i => new Number { id = i, description = $"{i}", clip = Spoken($"{i}!") })];
        // The answer is the kind's name, which the groups below bear too.
        part.problems = [.. kinds.Select(k => new Question { _questionText = $"Touch and count the {Plural(k.Name)}.", _questionAudio = Spoken($"Touch and count the {Plural(k.Name)}."), _answer = k.Name, _extraQuestion = $"{k.Count}" })];
        // A step that shares no factor with their number scatters them.
        var jump = new[] { 7, 5, 3, 1 }.First(j => all.Length % j != 0 || j == 1);
        // With 8 things jump is 7, so the places take things 0, 7, 6 and so on, each once. Odd
        // rows and odd places are shifted a little.
        part.itemTransList = [.. all.Select((_, i) => all[i * jump % all.Length]).Select((thing, i) =>
            Group(thing.Name, -440 + step * (i % columns + .5f) + i / columns % 2 * 40 - 20, 215 - i / columns * 215 + i % 2 * 24, size, size,
                new Shape { Color = Color.Clear }, RightMark(size, size), Pic(thing.Picture, 0, 0, size * .94f), WrongSign(size * .6f)))];
        return On(Lesson.Here, Scene(part, [new Backdrop(Lesson.Here), .. Blanket(-410, -325, 905, 305), Host(), Pill("count", 700, 425, 170, 170, Color.White, count), .. part.itemTransList]));
    }

    /// <summary>
    /// The first fitting arm wins: "fox" gives "foxes", "puppy" gives "puppies", and "monkey", with
    /// a vowel before its y, just gets an s.
    /// </summary>
    static string Plural(string noun) => noun switch
    {
        "fish" or "sheep" => noun,
        "mouse" => "mice",
        "goose" => "geese",
        [.., 's' or 'x'] or [.., 's' or 'c', 'h'] => $"{noun}es",
        [.. var stem, not ('a' or 'e' or 'o' or 'u'), 'y'] => $"{stem}{noun[^2]}ies",
        _ => $"{noun}s",
    };
}
