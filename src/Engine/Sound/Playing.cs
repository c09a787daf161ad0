namespace Kestova.Engine;

/// <summary>One clip as it sounds. Changes take effect over a few milliseconds, which avoids clicks.</summary>
public sealed class Playing
{
    const float Ramp = 1 / (0.005f * Wave.Rate);

    /// <summary>Bells and splashes step back while somebody speaks.</summary>
    const float UnderWords = .45f;

    volatile Wave? wave;
    volatile bool stopped, finished;
    readonly bool hasWords, isEffect;
    double frame;
    double seek = -1;
    float gain = -1;

    internal Playing(Clip clip, float from)
    {
        Clip = clip;
        (hasWords, isEffect) = (clip.HasWords, clip.IsEffect);
        frame = Math.Max(0, from) * Wave.Rate;
        if (clip.IsLoaded)
            wave = clip.Load();
        else
            Task.Run(() => wave = clip.Load());
    }

    public Clip Clip { get; }
    public float Volume { get; set; } = 1;
    public float Pitch { get; set; } = 1;
    public bool Loop { get; set; }
    public bool Paused { get; set; }

    /// <summary>True once the clip has sounded to its end or was stopped.</summary>
    public bool IsOver => finished || stopped;

    /// <summary>Seconds into the clip. Set it to jump.</summary>
    public float Position
    {
        get => (float)((seek >= 0 ? seek : frame) / Wave.Rate);
        set => seek = Math.Max(0, value) * Wave.Rate;
    }

    public void Stop() => stopped = true;

    /// <summary>Whether the sound must first fade out, to end, to rest or to jump.</summary>
    bool IsHushed => stopped || Paused || seek >= 0;

    internal static float Approach(float value, float goal) => value + Math.Clamp(goal - value, -Ramp, Ramp);

    internal bool IsSpeaking => hasWords && wave is not null && !IsHushed;

    /// <summary>Adds the next frames and returns whether there is more to come.</summary>
    internal bool MixInto(Span<float> stereo, bool isUnderWords)
    {
        if (this.wave is not { } wave)
            return !stopped;
        var loud = isUnderWords && isEffect && !Loop ? Volume * UnderWords : Volume;
        if (gain < 0)
            gain = frame == 0 && !IsHushed ? loud : 0; // a clip's own start is kept crisp, a start in its middle is not
        var step = Pitch > 0.05f ? Math.Min(Pitch, 20) : 0.05f;
        for (var i = 0; i + 1 < stereo.Length; i += 2)
        {
            gain = Approach(gain, IsHushed ? 0 : loud);
            if (gain == 0 && IsHushed)
            {
                if (stopped)
                    return false;
                if (seek >= 0)
                    frame = Interlocked.Exchange(ref seek, -1);
                if (Paused)
                    return true;
            }
            if (frame >= wave.Frames)
            {
                if (!Loop || wave.Frames == 0)
                    return !(finished = true);
                frame %= wave.Frames;
            }
            if (wave.Samples.Length > 0)
            {
                stereo[i] += gain * Sample(wave, 0);
                stereo[i + 1] += gain * Sample(wave, wave.Channels - 1);
            }
            frame += step;
        }
        return true;
    }

    /// <summary>A smooth curve through the four samples around the present place.</summary>
    float Sample(Wave wave, int channel)
    {
        var index = (int)frame;
        var part = (float)(frame - index);
        var here = At(wave, index, channel);
        if (part == 0)
            return here;
        var (before, next, after) = (At(wave, index - 1, channel), At(wave, index + 1, channel), At(wave, index + 2, channel));
        var slope = (next - before) / 2;
        var bend = before - 2.5f * here + 2 * next - after / 2;
        var twist = (after - before) / 2 + 1.5f * (here - next);
        return ((twist * part + bend) * part + slope) * part + here;
    }

    float At(Wave wave, int index, int channel)
    {
        if (index < 0 || index >= wave.Frames)
        {
            if (!Loop)
                return 0;
            index = (index + wave.Frames) % wave.Frames;
        }
        return wave.Samples[index * wave.Channels + channel];
    }
}
