/*
 * Plays a story by running a Showing, which has a world of its own, and drawing that world inside
 * this visual's box. Prepare comes first and ends in PrepareCompleted or Failed; until a scene is
 * there, Play does nothing. A new Time opens another Showing at that moment. Open and Stop both
 * raise request, so the result of an overtaken opening is dropped. After the inner world has run
 * or drawn, the outer one is made current again.
 */
using Kestova.Lessons;
using SkiaSharp;

namespace Kestova.App;

/// <summary>Plays a lesson's story as a film without a file: its scene, live, on a small stage within this one.</summary>
public sealed class ScenePlayer : Visual, IFilmPlayer
{
    Showing? showing;
    Mixer? mixer;
    string key = "";
    int request;
    /// <summary>
    /// The moment being opened, or null. Time already answers with it, so that a reader of Time
    /// doesn't see the old position meanwhile.
    /// </summary>
    float? awaited;

    public event Action? PrepareCompleted, LoopPointReached;

    /// <summary>The scene didn't come.</summary>
    public event Action? Failed;

    public float Length { get; private set; }
    public bool IsPlaying { get; private set; }
    public bool IsPrepared => showing is not null;

    public float Volume
    {
        get;
        set
        {
            // Sounds keep their own levels, so the change is a factor: from 1 to .5, a sound at .8
            // goes to .4. The floor of .001 avoids a division by zero, and lets sounds return from
            // silence, since no factor could raise a true 0.
            var change = Math.Max(value, .001f) / Math.Max(field, .001f);
            field = value;
            if (mixer is null) return;
            mixer.Volume = Math.Max(value, .001f);
            mixer.ForAll(s => s.Volume *= change);
        }
    } = 1;

    /// <summary>Keeps the lower edge free.</summary>
    public bool LiftsSubtitle
    {
        get;
        set
        {
            field = value;
            showing?.LiftSubtitle(value);
        }
    }

    /// <summary>Another moment is reached by playing up to it, out of sight. Meanwhile the film stands still.</summary>
    public float Time
    {
        get => awaited ?? showing?.Time ?? 0;
        set
        {
            if (IsPrepared) Open(Math.Clamp(value, 0, Length), () => { });
        }
    }

    public void Prepare(string key)
    {
        Stop();
        (this.key, Length) = (key, 0);
        Open(0, () => PrepareCompleted?.Invoke());
    }

    void Open(float from, Action ready)
    {
        var (mine, content, part, knowsLength) = (++request, World.The<ILessonContent>()!, key, Length > 0);
        awaited = from;
        Hush();
        MainThreadDispatcher.Work(() =>
        {
            // A scene opened at float.MaxValue runs to its end, and its Time there is the length.
            // Prepare sets Length to 0 to ask for this; later jumps in the same story skip it.
            var length = knowsLength ? 0 : new Showing(content, part, float.MaxValue).Time;
            return Tuple.Create(new Showing(content, part, from), length);
        }, opened =>
        {
            // A later Open or Stop has changed request, so this scene is no longer wanted.
            if (mine != request || Destroyed) return;
            awaited = null;
            showing = opened is { Item1.Exists: true } ? opened.Item1 : null;
            if (showing is null)
            {
                Failed?.Invoke();
                return;
            }
            if (!knowsLength) Length = opened!.Item2;
            // A mixer of its own lets the scene's sounds be paused or stopped without touching
            // others. It stays null where the outer world has none.
            mixer = World.Mixer is null ? null : new() { Into = World.Mixer, Volume = Math.Max(Volume, .001f) };
            showing.World.Mixer = mixer;
            showing.LiftSubtitle(LiftsSubtitle);
            World.Touch();
            ready();
        });
    }

    public void Play()
    {
        if (!IsPrepared) return;
        // A finished scene is opened again from 0. IsPlaying is set at once, but OnFrame holds
        // still until the new scene has arrived.
        if (showing!.IsOver) Time = 0;
        IsPlaying = true;
        mixer?.ForAll(s => s.Paused = false);
    }

    public void Pause()
    {
        IsPlaying = false;
        mixer?.ForAll(s => s.Paused = true);
    }

    public void Stop()
    {
        IsPlaying = false;
        // Work already under way isn't called back; the new number makes its result be ignored.
        request++;
        Hush();
        (showing, awaited) = (null, null);
    }

    void Hush() => mixer?.ForAll(s => s.Stop());

    protected override void OnHidden() => Pause();

    protected override void OnDestroyed() => Stop();

    protected override void OnFrame()
    {
        if (!IsPlaying || awaited is not null || showing is null || showing.IsOver) return;
        var outer = World;
        showing.Frame();
        outer.MakeCurrent();
        World.Touch();
        if (!showing.IsOver) return;
        // Cleared before the event, so that a listener may call Play to start over. The IsOver
        // check at the top keeps the event from being raised again on later frames.
        IsPlaying = false;
        LoopPointReached?.Invoke();
    }

    protected override void Draw(SKCanvas canvas, SKRect box, float opacity)
    {
        if (showing is null) return;
        var outer = World;
        canvas.Save();
        canvas.ClipRect(box);
        // The inner world draws from its own corner at 0, 0, so the canvas is moved to the box,
        // after clipping to it.
        canvas.Translate(box.Left, box.Top);
        showing.World.Draw(canvas, box.Width, box.Height);
        canvas.Restore();
        outer.MakeCurrent();
    }
}
