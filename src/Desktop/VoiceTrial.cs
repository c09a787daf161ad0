/*
 * Lets the program's own speakers say lines of the lessons, has the ear listen, and prints pace
 * and understanding by camp and by speaker. Run starts with SongTrial, then hears all lines in
 * parallel, reports on them and ends with single words. Understood is the core of it, for
 * SongTrial as well: for each word the ear chooses between the right one and others that sound
 * like it. The static fields are filled in the order they stand in, and later ones read earlier
 * ones.
 */
using System.Collections.Concurrent;
using Kestova.Hearing;
using Kestova.Lessons;

namespace Kestova.Desktop;

/// <summary>Shows how quickly the speakers speak, and how well they are understood.</summary>
static class VoiceTrial
{
    static readonly Ear ear = EarTrial.NewEar();
    /// <summary>
    /// Single words only; entries with a space in them are left out.
    /// </summary>
    static readonly string[] taught = [.. CampLibraries.Taught.SelectMany(l => l.Words).Select(w => w.Text).Distinct().Where(w => !w.Contains(' '))];
    static readonly string[][] lines = ReadLines();
    /// <summary>
    /// The stock from which Alike picks its wrong answers. It needs lines and taught, so it must
    /// stay below them.
    /// </summary>
    static readonly string[] known = [.. lines.SelectMany(line => Ear.Words(line[2])).Union(taught.SelectMany(Ear.Words))];
    /// <summary>
    /// Finding similar words means comparing with all known ones, so each result is kept. Several
    /// threads ask at once, hence the concurrent dictionary.
    /// </summary>
    static readonly ConcurrentDictionary<string, string[]> alike = new();

    public static int Run()
    {
        SongTrial.Run();
        // Ordered, so that the camps are reported in the order in which the file first names them.
        Line[] all = [.. lines.AsParallel().AsOrdered().Select(line => Hear(int.Parse(line[0]), line[1], line[2]))];
        Console.WriteLine("            words a minute  wanted  words understood  sentences understood");
        foreach (var camp in all.GroupBy(line => line.Camp)) Report($"camp {camp.Key}", [.. camp], $"{Pace.Of(camp.Key)}");
        Report("all", all);
        Console.WriteLine($"wanted                                         90 %                  60 %\n");
        foreach (var speaker in all.GroupBy(line => line.Speaker).OrderBy(s => s.Key, StringComparer.Ordinal)) Report(speaker.Key, [.. speaker]);
        Console.WriteLine();
        WordsAlone();
        return 0;
    }

    static void Report(string name, Line[] lines, string pace = "")
    {
        var words = lines.Sum(line => line.Words);
        // Words and minutes are summed before dividing: 30 words in .25 minutes are 120 a minute.
        // A sentence counts only when every word in it was understood.
        Console.WriteLine($"{name,-10}  {words / lines.Sum(line => line.Minutes),14:F0}  {pace,6}  {EarTrial.Percent(lines.Sum(line => line.Understood), words),16}  {EarTrial.Percent(lines.Count(line => line.Understood == line.Words), lines.Length),20}");
    }

    /// <summary>Lines of the lessons, always the same: camp, speaker, words.</summary>
    static string[][] ReadLines()
    {
        using var file = new StreamReader(typeof(VoiceTrial).Assembly.GetManifestResourceStream("VoiceTrial.txt")!);
        // At most three pieces, so the text keeps its spaces: "3 mei Up in the sky" gives "3",
        // "mei" and "Up in the sky". TrimEnd also removes a carriage return.
        return [.. file.ReadToEnd().Split('\n', StringSplitOptions.RemoveEmptyEntries).Select(line => line.TrimEnd().Split(' ', 3))];
    }

    static Line Hear(int camp, string speaker, string text)
    {
        // The camp decides the pace: "mum" at 105 becomes the speaker "mum_105".
        var samples = Speak($"{speaker}_{Pace.Of(camp)}", text);
        return new(camp, speaker, Ear.Words(text).Length, Understood(samples, text), Minutes(samples));
    }

    /// <summary>How many words of a line the ear finds out, each among those that sound like it.</summary>
    public static int Understood(float[] samples, string text)
    {
        var words = Ear.Words(text);
        // Compares place by place: the ear gives one choice for each list of candidates, and it
        // counts if it equals the word that was said there.
        return words.Zip(ear.Listen(samples).Choose([.. words.Select(word => alike.GetOrAdd(word, Alike))])).Count(word => word.First == word.Second);
    }

    static string[] Alike(string word)
    {
        const int others = 20, difference = 2;
        // The word itself and up to 20 of its nearest neighbours. Those closer than 2 are left out
        // as too alike to tell apart: of others at 1, 2 and 5, the ones at 2 and 5 stay.
        return [word, .. known.Select(other => (Word: other, Difference: ear.Difference(word, other))).Where(o => o.Difference >= difference).OrderBy(o => o.Difference).Take(others).Select(o => o.Word)];
    }

    /// <summary>From the first sound to the last.</summary>
    static double Minutes(float[] samples)
    {
        const float quiet = 0.01f;
        // Silence at both ends is not counted. At a rate of 16,000, first and last sounds at 8,000
        // and 488,000 make half a minute. Without any sound both searches give -1, and the result
        // is 0.
        return (Array.FindLastIndex(samples, s => Math.Abs(s) > quiet) - Array.FindIndex(samples, s => Math.Abs(s) > quiet)) / 60.0 / Ear.Rate;
    }

    /// <summary>Lets each speaker say words that don't sound alike, each alone, and tells how many the ear finds among all of them.</summary>
    static void WordsAlone()
    {
        const int count = 60, difference = 3;
        var words = new List<string>();
        // Takes words in the order they are taught, and each only if it differs enough from all
        // those taken before. So an early word keeps out later ones like it, and there may be
        // fewer than 60.
        foreach (var word in taught)
            if (words.Count < count && words.All(w => ear.Difference(w, word) >= difference)) words.Add(word);
        // Here the choice is among all the words at once, not among a few neighbours as in
        // Understood.
        var heard = Sounds.Speakers.SelectMany(speaker => words.Select(word => (speaker, word))).AsParallel().AsOrdered()
            .Select(said => (said.speaker, said.word, IsRight: ear.Listen(Speak(said.speaker, said.word)).Choose(words) == said.word)).ToArray();
        Console.WriteLine($"of {words.Count} words alone: {string.Join(", ", heard.GroupBy(h => h.speaker).Select(s => $"{s.Key} {s.Count(h => h.IsRight)}"))}");
        // The number behind a word tells how many speakers it was missed with; words missed with
        // none don't appear.
        Console.WriteLine($"missed most: {string.Join(", ", heard.Where(h => !h.IsRight).GroupBy(h => h.word).OrderByDescending(m => m.Count()).Take(8).Select(m => $"{m.Key} {m.Count()}"))}");
    }

    public static float[] Speak(string who, string text) => Sounds.Current[$"say@{who}:{text}"].ToSamples(Ear.Rate);

    /// <summary>A line of a lesson as it was heard.</summary>
    sealed record Line(int Camp, string Speaker, int Words, int Understood, double Minutes);
}
