namespace Kestova.Engine;

/// <summary>Mixes what plays into the stream that the sound device pulls: stereo, 44100 frames a second.</summary>
public sealed class Mixer
{
    public const int Rate = Wave.Rate;

    const int Most = 64;

    /// <summary>The same sound within so many seconds is played once: three friends who clap would be three times as loud.</summary>
    const float AtOnce = .03f;

    readonly List<Playing> arriving = new(Most), playing = new(Most), begun = new(Most);
    float volume = 1;

    public float Volume { get; set; } = 1;

    /// <summary>Another one that plays what comes here, so that a scene within a scene can be silent alone.</summary>
    public Mixer? Into { get; init; }

    readonly List<Playing> sent = [];

    /// <summary>Does something to all that still sounds through <see cref="Into"/>.</summary>
    public void ForAll(Action<Playing> act)
    {
        sent.RemoveAll(s => s.IsOver);
        sent.ForEach(act);
    }

    /// <summary>Loads a clip before it goes on, for recordings in which every sound comes at its time.</summary>
    public bool IsPatient { get; init; }

    /// <summary>Starts at once, or as soon as the clip is loaded. May be called from any thread.</summary>
    public Playing Play(Clip clip, float volume = 1, float pitch = 1, bool loop = false, float from = 0)
    {
        if (Into is not null)
        {
            ForAll(_ => { });
            sent.Add(Into.Play(clip, volume * Volume, pitch, loop, from));
            return sent[^1];
        }
        if (IsPatient) clip.Load();
        lock (arriving)
        {
            begun.RemoveAll(b => b.IsOver || b.Position > AtOnce);
            if (!loop && from == 0 && begun.Find(b => b.Clip == clip && b.Pitch == pitch && !b.Loop) is { } twin)
            {
                twin.Volume = Math.Max(twin.Volume, volume);
                return twin;
            }
            var started = new Playing(clip, from) { Volume = volume, Pitch = pitch, Loop = loop };
            begun.Add(started);
            // Where no device fetches them, they would fill the memory.
            if (arriving.Count == Most)
            {
                arriving[0].Stop();
                arriving.RemoveAt(0);
            }
            arriving.Add(started);
            return started;
        }
    }

    /// <summary>Fills the buffer. The device's thread waits for nothing here and allocates nothing.</summary>
    public void Read(Span<float> interleaved)
    {
        interleaved.Clear();
        lock (arriving)
        {
            playing.AddRange(arriving);
            arriving.Clear();
        }
        var speaks = false;
        foreach (var sound in playing) speaks |= sound.IsSpeaking;
        for (var i = playing.Count - 1; i >= 0; i--)
            if (!playing[i].MixInto(interleaved, speaks))
                playing.RemoveAt(i);
        for (var i = 0; i < interleaved.Length; i++)
        {
            volume = Playing.Approach(volume, Volume);
            interleaved[i] = Limit(interleaved[i] * volume);
        }
    }

    /// <summary>Leaves quiet sound as it is and bends loud peaks, so that many sounds at once never crackle.</summary>
    static float Limit(float sample)
    {
        const float knee = 0.75f;
        var size = Math.Abs(sample);
        return size <= knee ? sample : MathF.CopySign(knee + (1 - knee) * MathF.Tanh((size - knee) / (1 - knee)), sample);
    }
}
