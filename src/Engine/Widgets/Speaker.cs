namespace Kestova.Engine;

/// <summary>
/// Where sounds come from: its own clip, and any number of others over it. What is playing is reckoned on the game's clock,
/// so a silent machine behaves the same.
/// </summary>
public sealed class Speaker : Component
{
    readonly List<Playing> sounding = [];

    // What has been started, and when it will be over.
    List<(Clip Clip, double End)> started = [];

    double ends, paused;

    public Clip? Clip;
    public bool Loop, PlayOnShow;

    public float Volume
    {
        get;
        set
        {
            field = value;
            foreach (var sound in sounding) sound.Volume = value;
        }
    } = 1;

    public float Pitch = 1;

    /// <summary>True at once after a start, until the last sound is over.</summary>
    public bool IsPlaying => (Paused ? paused : World.Time) < ends;

    /// <summary>Holds what sounds, and lets it go on from there.</summary>
    [NotStored]
    public bool Paused
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            foreach (var sound in sounding) sound.Paused = value;
            if (value) paused = World.Time;
            else (ends, started) = (ends + World.Time - paused, [.. started.Select(s => (s.Clip, s.End + World.Time - paused))]);
        }
    }

    /// <summary>When it began to sound after it had been silent: who dances to it counts from here.</summary>
    public double Began { get; private set; }

    protected override void OnShown()
    {
        if (PlayOnShow) Play();
    }

    protected override void OnHidden() => Stop();

    /// <summary>Plays its own clip from the beginning.</summary>
    public void Play()
    {
        Stop();
        Start(Clip, Loop);
    }

    /// <summary>Plays a clip over what sounds already; none plays nothing.</summary>
    public void PlayOnce(Clip? clip) => Start(clip, false);

    void Start(Clip? clip, bool loop)
    {
        if (clip is null || !Node.Shown) return;
        if (!IsPlaying) Began = World.Time;
        var end = loop ? double.MaxValue : World.Time + clip.Length / Pitch;
        ends = Math.Max(ends, end);
        started.RemoveAll(s => s.End <= World.Time);
        started.Add((clip, end));
        World.Tell(this, clip);
        sounding.RemoveAll(s => s.IsOver);
        if (World.Mixer?.Play(clip, Volume, Pitch, loop) is { } playing) sounding.Add(playing);
    }

    public void Stop()
    {
        Paused = false;
        ends = 0;
        foreach (var (clip, end) in started) if (end > World.Time) World.TellEnd(clip, end - World.Time);
        started.Clear();
        foreach (var sound in sounding) sound.Stop();
        sounding.Clear();
    }
}

public sealed partial class World
{
    /// <summary>Sends sounds to the loudspeakers; a silent world has none.</summary>
    public Mixer? Mixer { get; set; }

    /// <summary>Hears which clip starts on which speaker: so a figure knows that it speaks.</summary>
    public event Action<Speaker, Clip>? SoundStarted;

    /// <summary>Hears which clip is broken off, and how many seconds of it are missing.</summary>
    public event Action<Clip, double>? SoundCut;

    internal void TellEnd(Clip clip, double left) => SoundCut?.Invoke(clip, left);

    /// <summary>When a sound began last.</summary>
    public double LastSound { get; private set; }

    internal void Tell(Speaker speaker, Clip clip)
    {
        LastSound = Time;
        SoundStarted?.Invoke(speaker, clip);
    }

    /// <summary>A free sound that nothing stops.</summary>
    public void Play(Clip? clip, float volume = 1)
    {
        if (clip is null) return;
        LastSound = Time;
        Mixer?.Play(clip, volume);
    }
}
