using SkiaSharp;

namespace Kestova.App;

/// <summary>Plays a film file. Where that can't be done it says so, and whoever shows it goes on without.</summary>
public sealed class VideoPlayer : Visual, IFilmPlayer
{
    FilmInfo? film;
    FilmReader? reader;
    SKImage? frame;
    Playing? sound;
    int shown, request;
    float began, time;

    /// <summary>A file, also as "file://…".</summary>
    public string Url = "";

    public float Volume
    {
        get;
        set
        {
            field = value;
            if (sound is not null) sound.Volume = value;
        }
    } = 1;

    public event Action? PrepareCompleted, LoopPointReached;

    /// <summary>The film is missing or damaged, or this machine has no ffmpeg.</summary>
    public event Action? Failed;

    public bool IsPrepared => film is not null;
    public bool IsPlaying { get; private set; }

    /// <summary>Seconds.</summary>
    public float Length => film?.Length ?? 0;

    /// <summary>Seconds into the film. Set it to jump.</summary>
    public float Time
    {
        get => time;
        set
        {
            time = Math.Clamp(value, 0, Length);
            Close();
        }
    }

    /// <summary>Opens the film in the background and tells when it can be played.</summary>
    public void Prepare()
    {
        Stop();
        film = null;
        var (mine, world, path) = (request, World, Path);
        Task.Run(() =>
        {
            var opened = FilmReader.Open(path);
            world.Post(() =>
            {
                if (mine != request || Destroyed) return;
                film = opened;
                if (film is null) Failed?.Invoke();
                else PrepareCompleted?.Invoke();
            });
        });
    }

    public void Play()
    {
        if (!IsPrepared) return;
        if (time >= Length) Time = 0;
        IsPlaying = true;
        if (sound is not null) sound.Paused = false;
    }

    public void Pause()
    {
        IsPlaying = false;
        if (sound is not null) sound.Paused = true;
    }

    public void Stop()
    {
        // What is still being opened is for nobody.
        request++;
        IsPlaying = false;
        time = 0;
        Close();
    }

    void Close()
    {
        sound?.Stop();
        reader?.Dispose();
        (sound, reader) = (null, null);
    }

    // The film's clock waits for a late frame; the sound is brought back to it.
    protected override void OnFrame()
    {
        if (!IsPlaying) return;
        if (reader is null) (reader, began, shown) = (new FilmReader(Path, film!, time), time, 0);
        while (began + shown / (float)FilmReader.Rate <= time)
        {
            if (reader.IsOver)
            {
                End();
                return;
            }
            if (!reader.TryTake(out var next)) return;
            frame?.Dispose();
            (frame, shown) = (next, shown + 1);
            World.Touch();
        }
        sound ??= film!.Sound is { } clip ? World.Mixer?.Play(clip, Volume, from: time) : null;
        if (sound is { IsOver: false } && Math.Abs(sound.Position - time) > .2f) sound.Position = time;
        time += (float)World.Tick;
    }

    string Path => Url.StartsWith("file://", StringComparison.Ordinal) ? Url[7..] : Url;

    void End()
    {
        IsPlaying = false;
        time = Length;
        Close();
        LoopPointReached?.Invoke();
    }

    protected override void OnHidden() => Pause();

    protected override void OnDestroyed()
    {
        Close();
        frame?.Dispose();
    }

    protected override void Draw(SKCanvas canvas, SKRect box, float opacity)
    {
        if (frame is null) return;
        var scale = Math.Min(box.Width / frame.Width, box.Height / frame.Height);
        var (width, height) = (frame.Width * scale, frame.Height * scale);
        using var paint = new SKPaint { Color = SKColors.White.WithAlpha((byte)(255 * opacity)) };
        canvas.DrawImage(frame, SKRect.Create(box.MidX - width / 2, box.MidY - height / 2, width, height), new SKSamplingOptions(SKFilterMode.Linear), paint);
    }
}
