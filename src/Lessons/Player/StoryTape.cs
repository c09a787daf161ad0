namespace Kestova.Lessons;

/// <summary>A lesson's story to listen to: its friends tell their lines, one after the other, over soft music.</summary>
public static class StoryTape
{
    const float Pause = .7f, Music = .07f, Longest = 600;

    /// <summary>Voices have no higher tones than this one keeps.</summary>
    public const int Rate = 22050;

    /// <summary>The tape as a WAV file; null when nobody speaks in the scene.</summary>
    public static byte[]? Record(Node scene)
    {
        var lines = scene.Values<Clip>().Where(c => c.HasWords).Distinct().ToList();
        if (lines.Count == 0) return null;
        Sounds.Current.Prepare(lines.Select(l => l.Name)).Wait();
        var mixer = new Mixer { IsPatient = true };
        var tape = new List<float>();
        mixer.Play("fx:music", Music, loop: true);
        Roll(1);
        foreach (var line in lines)
        {
            if (tape.Count > Longest * Mixer.Rate) break;
            mixer.Play(line);
            Roll(line.Length + Pause);
        }
        mixer.Volume = 0;
        Roll(.5f);
        return Clip.FromSamples("story", [.. tape], Mixer.Rate).ToWav(Rate);

        void Roll(float seconds)
        {
            var samples = new float[(int)(seconds * Mixer.Rate) * 2];
            mixer.Read(samples);
            for (var i = 0; i < samples.Length; i += 2) tape.Add((samples[i] + samples[i + 1]) / 2);
        }
    }
}
