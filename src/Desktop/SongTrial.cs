/*
 * Prints how many words of three sung parts the ear understands: spoken, sung alone and sung with
 * the band. Run calls Report for each song, which renders the lines and the band, cuts out the
 * music under each line and lets VoiceTrial count the words. BellSofterBy then measures the bell
 * against a spoken line by mixing both with and without it. The wanted figures are only printed
 * beside the results; nothing fails when they are missed.
 */
using Kestova.Hearing;
using Kestova.Lessons;

namespace Kestova.Desktop;

/// <summary>Shows how well songs of the lessons are understood, and whether bells leave words alone.</summary>
static class SongTrial
{
    static readonly (string Lesson, string Part)[] songs = [("C3_L01", "V3"), ("C3_L03", "V3"), ("C4_L13", "V4")];

    public static void Run()
    {
        Console.WriteLine("words understood      spoken  sung alone  with the band  the band is softer by");
        foreach (var (lesson, part) in songs) Report(lesson, part);
        Console.WriteLine("wanted                  90 %        61 %           61 %                  15 dB\n");
        Console.WriteLine($"The bell for a right answer is {BellSofterBy():F0} dB softer than the line that begins with it; wanted are 8.\n");
    }

    static void Report(string lesson, string part)
    {
        // The order of the lines counts: Report takes a line's index as the number of its phrase
        // in the tune. Distinct drops a line that the part holds twice.
        var lines = CampLibraries.Find(lesson)!.BuildPart(part).Values<Clip>().Where(clip => clip.Name.StartsWith("sing@", StringComparison.Ordinal)).Distinct().ToArray();
        // "sing@mei/picnic/a:Up in the sky"
        var (singer, tune) = lines[0].Name["sing@".Length..].Split('/') is [var who, var name, ..] ? (who, Melody.Named(name)) : default;
        // The first letter of the third piece names each line's verse: "sing@mei/picnic/a:Up in
        // the sky" gives 'a'. Together the letters tell the tune what to play.
        var band = tune.Music(string.Concat(lines.Select(line => line.Name.Split('/')[2][0]))).ToSamples(Ear.Rate);
        var heard = lines.AsParallel().Select((line, i) =>
        {
            var (text, sung) = (Wording.WordsOf(line)!, line.ToSamples(Ear.Rate));
            var music = band.AsSpan((int)((tune.Introduction + i * tune.PhraseLength - tune.Lead) * Ear.Rate), sung.Length).ToArray();
            return (Words: Ear.Words(text).Length, Spoken: VoiceTrial.Understood(VoiceTrial.Speak($"{singer}_{Pace.Of(3)}", text), text), Sung: VoiceTrial.Understood(sung, text),
                Both: VoiceTrial.Understood([.. sung.Zip(music, (voice, under) => voice + under)], text), Softer: Decibels(sung) - Decibels(music));
        }).ToArray();
        // Adds up words before dividing, so long lines weigh more: 3 of 4 and 6 of 6 make 9 of 10.
        string Share(Func<(int Words, int Spoken, int Sung, int Both, double Softer), int> which) => EarTrial.Percent(heard.Sum(which), heard.Sum(h => h.Words));
        Console.WriteLine($"{$"{lesson}_{part} {tune.Name}",-20}  {Share(h => h.Spoken),6}  {Share(h => h.Sung),10}  {Share(h => h.Both),13}  {heard.Average(h => h.Softer),18:F0} dB");
    }

    static double BellSofterBy()
    {
        Clip line = "say@mum_105:Yes! This is an apple.";
        var (alone, both) = (Mixed(line), Mixed(line, "fx:right"));
        // Taking the line away from the mix leaves the bell alone. If the bell has .4 of the
        // line's effective loudness, the difference is 10 * log10(1 / .16), about 8 dB.
        return Decibels(alone) - Decibels([.. both.Zip(alone, (all, words) => all - words)]);

        float[] Mixed(params Clip[] clips)
        {
            // Two channels, and only as long as the line: whatever rings on after it is not
            // measured.
            var (mixer, samples) = (new Mixer { IsPatient = true }, new float[2 * (int)(line.Length * Mixer.Rate)]);
            foreach (var clip in clips) mixer.Play(clip);
            mixer.Read(samples);
            return samples;
        }
    }

    /// <summary>Of what can be heard.</summary>
    static double Decibels(float[] samples) => 10 * Math.Log10(samples.Where(sample => Math.Abs(sample) > .002f).Average(sample => (double)sample * sample));
}
