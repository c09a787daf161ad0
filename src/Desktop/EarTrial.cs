/*
 * Measures the ear against a folder of recordings and prints a table with totals. Recordings takes
 * the word of each file from its name, lets one ear listen to the decoded samples, and scores what
 * it heard against the words of the whole folder. The totals tell how often a right word earns
 * stars, how often a wrong one earns none, and how often the right word scores best.
 */
using Kestova.Hearing;

namespace Kestova.Desktop;

/// <summary>Shows how far the ear can be trusted.</summary>
static class EarTrial
{
    public static Ear NewEar() => new(Ear.FolderIn(Assets.Module("")));

    /// <summary>Judges each recording by its own word and by those of all others. "moon_star.ogg" says "star".</summary>
    public static int Recordings(string folder)
    {
        // Extensions are matched with their case, so "star.WAV" is passed over. The ordinal order
        // keeps the rows in the same order on each run.
        var files = Directory.GetFiles(folder).Where(f => Path.GetExtension(f) is ".wav" or ".ogg" or ".mp3").Order(StringComparer.Ordinal).ToArray();
        if (files.Length == 0) throw new Trouble($"{folder} holds no recordings (.wav, .ogg or .mp3).");
        var (ear, words) = (NewEar(), files.Select(WordOf).Distinct().ToArray());
        var (understood, refused, stars) = (0, 0, new int[4]);
        Console.WriteLine("                      stars  wrong words refused  sounds most like");
        foreach (var file in files)
        {
            var (word, heard) = (WordOf(file), ear.Listen(Samples(file)));
            var scores = words.Zip(heard.Scores(words), (word, score) => (Word: word, Score: score)).ToArray();
            // Stars run from 0 to 3, since they index the four counters. A wrong word counts as
            // refused when its score earns no star.
            var (mine, wrong) = (Heard.Stars(heard.Score(word)), scores.Where(s => s.Word != word && Heard.Stars(s.Score) == 0).ToArray().Length);
            stars[mine]++;
            refused += wrong;
            // The highest score wins even if it earns no star; among equals it is the word that
            // comes first in the list.
            var guess = scores.MaxBy(s => s.Score).Word;
            if (guess == word) understood++;
            Console.WriteLine($"{word,-20}  {new string('*', mine),-5}  {wrong,3} of {words.Length - 1,-12}  {(guess == word ? "" : guess)}");
        }
        // Ten files with four different words make 10 * 3 = 30 wrong pairs. With a single word
        // there are none, and Percent divides by 1 instead of 0.
        var wrongs = files.Length * (words.Length - 1);
        Console.WriteLine($"""

            {files.Length - stars[0]} of {files.Length} right words earn stars ({Percent(files.Length - stars[0], files.Length)}): {stars[3]} three, {stars[2]} two, {stars[1]} one
            {refused} of {wrongs} wrong words earn none ({Percent(refused, wrongs)})
            {understood} of {files.Length} are understood among all {words.Length} words
            """);
        return 0;
    }

    public static string Percent(int part, int whole) => FormattableString.Invariant($"{100.0 * part / Math.Max(1, whole):F0} %");

    static string WordOf(string file) => Path.GetFileNameWithoutExtension(file).Split('_')[^1];

    /// <summary>
    /// Only a null path gives null, so the result is there; a file that can't be decoded ends the
    /// trial with Trouble.
    /// </summary>
    static float[] Samples(string file) => Recording(file)!.ToSamples(Ear.Rate);

    /// <summary>The sound in a file; no file has none.</summary>
    public static Clip? Recording(string? file) =>
        file is null ? null : Clip.Decode(file, File.ReadAllBytes(file)) ?? throw new Trouble($"{file} can't be read.");
}
