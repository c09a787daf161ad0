namespace Kestova.Hearing;

/// <summary>Hears how well somebody says an English word or sentence, phone by phone. It needs no network and no other program.</summary>
public sealed class Ear
{
    public const int Rate = Cepstra.Rate;

    readonly AcousticModel model;
    readonly Lexicon lexicon;

    /// <summary>Takes the folder that holds the acoustic model "en-us" and its dictionary.</summary>
    public Ear(string folder)
    {
        model = new(Path.Combine(folder, "en-us"));
        lexicon = new(Path.Combine(folder, "cmudict-en-us.dict"), model.Phones);
    }

    /// <summary>How many sounds one must change to make one word of another.</summary>
    public int Difference(string one, string other) => lexicon.Read(one).SelectMany(w => w).Min(a => lexicon.Read(other).SelectMany(w => w).Min(b => Lexicon.Difference(a, b)));

    /// <summary>"It's 21." has the words "it's", "twenty" and "one".</summary>
    public static string[] Words(string text) => [.. Lexicon.Words(text)];

    /// <summary>Where the model lies among the installed packages.</summary>
    public static string FolderIn(string modules) => Path.Combine(modules, "pocketsphinx-stt/pocketsphinx-stt/pocketsphinx/share/pocketsphinx/model/en-us");

    /// <summary>Takes in a recording: <see cref="Rate"/> samples a second between -1 and 1.</summary>
    public Heard Listen(ReadOnlySpan<float> samples)
    {
        // A child's resonances lie up to a third higher than a woman's.
        double[] stretches = [0.85, 1, 1.15, 1.3];
        var spectra = Cepstra.ShortenPauses(Cepstra.Spectra(Cepstra.Trim(samples)));
        var recordings = new Recording[spectra.Length == 0 ? 0 : stretches.Length];
        for (var i = 0; i < recordings.Length; i++) recordings[i] = new(model, spectra, stretches[i]);
        return new(model, lexicon, recordings);
    }
}

/// <summary>A recording that the ear has taken in.</summary>
public sealed class Heard
{
    // What a clarity is worth on the scale of the stars, which come at 3.5, 4 and 4.5.
    static readonly (float Clarity, float Score)[] scale = [(-4, 0), (-1.65f, 3.5f), (-0.9f, 4), (-0.4f, 4.5f), (0.3f, 5)];

    readonly AcousticModel model;
    readonly Lexicon lexicon;
    readonly Recording[] recordings;

    internal Heard(AcousticModel model, Lexicon lexicon, Recording[] recordings) => (this.model, this.lexicon, this.recordings) = (model, lexicon, recordings);

    /// <summary>How well the text was said, from 0 to 5.</summary>
    public float Score(string text) => Scores([text])[0];

    /// <summary>The same for many texts, which is quicker than to ask for one after the other.</summary>
    public float[] Scores(IReadOnlyList<string> texts) => Array.ConvertAll(Clarities(texts), Score);

    static float Score(float clarity)
    {
        for (var i = 1; i < scale.Length; i++)
        {
            var ((low, from), (high, to)) = (scale[i - 1], scale[i]);
            if (clarity < high) return clarity <= low ? from : from + (to - from) * (clarity - low) / (high - low);
        }
        return scale[^1].Score;
    }

    /// <summary>The stars, 0 to 3, that a child gets for a score.</summary>
    public static int Stars(float score) => score >= 4.5f ? 3 : score >= 4 ? 2 : score >= 3.5f ? 1 : 0;

    /// <summary>The text that was most likely said.</summary>
    public string Choose(IReadOnlyList<string> texts)
    {
        // Only what fits well enough is worth to be looked at closely.
        const int promising = 10;
        string[] likely = [.. texts.Zip(Best(texts, (recording, scripts) => recording.Fit(scripts))).OrderByDescending(t => t.Second).Take(promising).Select(t => t.First)];
        return likely.Zip(Clarities(likely)).MaxBy(t => t.Second).First;
    }

    /// <summary>The likeliest sentence, when each of its places has several words that could stand there. Neighbours are expected to sound like the first ones.</summary>
    public string[] Choose(IReadOnlyList<IReadOnlyList<string>> places)
    {
        (string Word, int[] Way)[][] ways = [.. places.Select(words => words.SelectMany(word => lexicon.Read(word)[0].Select(way => (word, way))).ToArray())];
        var script = new Script(model, [.. ways.Select(place => place.Select(w => w.Way).ToArray())]);
        var chosen = recordings.AsParallel().Select(recording => recording.Understand(script)).MaxBy(heard => heard.Fit).Ways ?? [];
        return [.. chosen.Select((way, place) => ways[place][way].Word)];
    }

    float[] Clarities(IReadOnlyList<string> texts) => Best(texts, (recording, scripts) => recording.Judge(scripts));

    /// <summary>What each text is worth to the stretch that suits the voice best.</summary>
    float[] Best(IReadOnlyList<string> texts, Func<Recording, IReadOnlyList<Script>, float[]> measure)
    {
        Script[] scripts = [.. texts.Select(text => new Script(model, lexicon.Read(text)))];
        var worth = new float[recordings.Length][];
        Parallel.For(0, recordings.Length, i => worth[i] = measure(recordings[i], scripts));
        return [.. scripts.Select((_, i) => worth.Select(w => w[i]).DefaultIfEmpty(float.NegativeInfinity).Max())];
    }
}
