using Kestova.Hearing;
using Kestova.Lessons;

namespace Kestova.Desktop;

/// <summary>Shows how quickly the speakers speak, and how well they are understood.</summary>
static class VoiceTrial
{
    static readonly Ear ear = EarTrial.NewEar();
    static readonly string[] taught = [.. CampLibraries.Taught.SelectMany(l => l.Words).Select(w => w.Text).Distinct().Where(w => !w.Contains(' '))];

    public static int Run()
    {
        var lines = Lines();
        Console.WriteLine("            words a minute  words understood  sentences understood");
        foreach (var camp in lines.GroupBy(line => line.Camp)) Report($"camp {camp.Key}", [.. camp]);
        Console.WriteLine();
        foreach (var speaker in lines.GroupBy(line => line.Speaker).OrderBy(s => s.Key, StringComparer.Ordinal)) Report(speaker.Key, [.. speaker]);
        Console.WriteLine();
        Report("all", lines);
        WordsAlone();
        return 0;
    }

    static void Report(string name, Line[] lines)
    {
        var words = lines.Sum(line => line.Words.Length);
        Console.WriteLine($"{name,-10}  {words / lines.Sum(line => line.Minutes),14:F0}  {EarTrial.Percent(lines.Sum(line => line.Understood), words),16}  {EarTrial.Percent(lines.Count(line => line.Understood == line.Words.Length), lines.Length),20}");
    }

    /// <summary>Lets the speakers say lines of the lessons, always the same, and the ear find out each word among those that sound like it.</summary>
    static Line[] Lines()
    {
        const int others = 20, difference = 2;
        using var file = new StreamReader(typeof(VoiceTrial).Assembly.GetManifestResourceStream("VoiceTrial.txt")!);
        var lines = file.ReadToEnd().Split('\n', StringSplitOptions.RemoveEmptyEntries).Select(line => line.TrimEnd().Split(' ', 3)).ToArray();
        var words = lines.SelectMany(line => Ear.Words(line[2])).Distinct().ToArray();
        string[] known = [.. words.Union(taught.SelectMany(Ear.Words))];
        var alike = words.AsParallel().ToDictionary(word => word, word => (string[])
            [word, .. known.Select(other => (Word: other, Difference: ear.Difference(word, other))).Where(o => o.Difference >= difference).OrderBy(o => o.Difference).Take(others).Select(o => o.Word)]);
        return [.. lines.AsParallel().AsOrdered().Select(line =>
        {
            var (camp, said) = (int.Parse(line[0]), Ear.Words(line[2]));
            var samples = Speak($"{line[1]}_{Pace.Of(camp)}", line[2]);
            return new Line(camp, line[1], said, ear.Listen(samples).Choose([.. said.Select(word => alike[word])]), Minutes(samples));
        })];
    }

    /// <summary>From the first sound to the last.</summary>
    static double Minutes(float[] samples)
    {
        const float quiet = 0.01f;
        return (Array.FindLastIndex(samples, s => Math.Abs(s) > quiet) - Array.FindIndex(samples, s => Math.Abs(s) > quiet)) / 60.0 / Ear.Rate;
    }

    /// <summary>Lets each speaker say words that don't sound alike, each alone, and tells how many the ear finds among all of them.</summary>
    static void WordsAlone()
    {
        const int count = 60, difference = 3;
        var words = new List<string>();
        foreach (var word in taught)
            if (words.Count < count && words.All(w => ear.Difference(w, word) >= difference)) words.Add(word);
        var missed = new Dictionary<string, int>();
        Console.WriteLine($"\nwords alone, of {words.Count}");
        foreach (var speaker in Sounds.Speakers)
        {
            var wrong = words.AsParallel().AsOrdered().Select(word => (Word: word, Guess: ear.Listen(Speak(speaker, word)).Choose(words))).Where(w => w.Guess != w.Word).ToArray();
            foreach (var (word, _) in wrong) missed[word] = missed.GetValueOrDefault(word) + 1;
            Console.WriteLine($"{speaker,-10}  {words.Count - wrong.Length,6}  {string.Join(", ", wrong.Take(8).Select(w => $"{w.Word} ({w.Guess})"))}{(wrong.Length > 8 ? " …" : "")}");
        }
        Console.WriteLine($"missed most: {string.Join(", ", missed.OrderByDescending(m => m.Value).Take(20).Select(m => $"{m.Key} {m.Value}"))}");
    }

    static float[] Speak(string who, string text) => Sounds.Current[$"say@{who}:{text}"].ToSamples(Ear.Rate);

    /// <summary>A line of a lesson as it was heard.</summary>
    sealed record Line(int Camp, string Speaker, string[] Words, string[] Heard, double Minutes)
    {
        public int Understood => Words.Zip(Heard).Count(word => word.First == word.Second);
    }
}
