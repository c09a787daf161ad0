using System.Collections.Concurrent;
using System.Diagnostics;

namespace Kestova.Engine;

/// <summary>Width and height in stage units, and how many of them make an inch.</summary>
public sealed record Screen(float Width = World.Width, float Height = World.Height, float Dpi = 367);

/// <summary>
/// The stage with everything on it, and its clock. One world runs on a thread at a time; whoever steps, draws or touches it makes it
/// <see cref="Current"/>, so that tests can run many side by side.
/// </summary>
public sealed partial class World
{
    public const float Width = 1920, Height = 1080;
    public const double Tick = 1 / 60.0;

    [ThreadStatic] static World? here;
    static readonly AsyncLocal<World?> origin = new();
    static World? newest;

    readonly List<Component> fresh = [], frames = [];
    readonly List<Routine> routines = [];
    readonly List<Delayed> delayed = [];
    readonly List<Tween> tweens = [];
    readonly ConcurrentQueue<Action> posted = new();

    /// <param name="inside">It is shown within another one, to which the sound driver still belongs.</param>
    public World(int seed = 0, bool inside = false)
    {
        Random = new Random(seed);
        MakeCurrent();
        if (!inside) newest = this;
        Root = new Node("stage", root: true) { Size = new(Width, Height), Position = new(Width / 2, Height / 2) };
    }

    public static World Current => here ?? throw new InvalidOperationException("no world runs on this thread");

    /// <summary>The world in which this work was begun, on whatever thread it goes on. A thread of the sound driver comes from nowhere: it gets the newest.</summary>
    public static World Origin => origin.Value ?? newest ?? throw new InvalidOperationException("no world began this");

    /// <summary>The current one, if there is any on this thread.</summary>
    public static World? Running => here;

    public Node Root { get; }
    public Random Random { get; }
    public long FrameNumber { get; private set; }

    /// <summary>Seconds of play since the world began.</summary>
    public double Time => FrameNumber * Tick;

    /// <summary>Counts everything that could look different; nothing needs drawing while it stands still.</summary>
    public long Changes { get; private set; }

    /// <summary>Hears the log lines of this world.</summary>
    public Action<LogLevel, string>? Logged { get; set; }

    /// <summary>Says that something may look different now.</summary>
    public static void Touch()
    {
        if (here is { } world) world.Changes++;
    }

    public void MakeCurrent() => origin.Value = here = this;

    /// <summary>Runs an action from another thread in the next frame, with all that it posts itself.</summary>
    public void Post(Action action) => posted.Enqueue(action);

    /// <summary>The shape that lessons and screens are told, whatever the window's real one is: a phone's, unless a tablet is asked for.</summary>
    public Screen Screen { get; set; } = new();

    /// <summary>What plays, such as "C7_L12_V3": of painted pictures with one name it sees its own.</summary>
    public string Title
    {
        get;
        set => (field, Town) = (value, value.Split('_').Sum(word => int.TryParse(word.AsSpan(Math.Min(1, word.Length)), out var number) ? number : 0));
    } = "";

    /// <summary>In which town that is: in the next one houses, rooms and gardens look different.</summary>
    internal int Town { get; private set; }

    readonly Dictionary<Type, object> only = [];

    /// <summary>The one object of that type in this world, such as the lesson player.</summary>
    public T? The<T>() where T : class => only.GetValueOrDefault(typeof(T)) as T is { } found and not Component { Destroyed: true } ? found : null;

    public void Set<T>(T the) where T : class => only[typeof(T)] = the;

    /// <summary>The first shown component of that type, or of a type below it.</summary>
    public T? Find<T>() where T : class => Root.Below<T>(hidden: false);

    /// <summary>One sixtieth of a second of play.</summary>
    public void Step()
    {
        MakeCurrent();
        FrameNumber++;
        while (posted.TryDequeue(out var action)) Guard(null, action);
        StartFresh();
        Each(frames, c => c.Live, c => c.Frame());
        Each(routines, r => !r.IsOver, r => r.Continue(this, frameEnd: false));
        Each(delayed, d => !d.IsOver, Call);
        Each(tweens, t => !t.IsOver, t => t.Advance());
        // What came on the way is drawn in this frame: it must not show unfinished.
        StartFresh();
        Arrange();
        Each(routines, r => !r.IsOver, r => r.Continue(this, frameEnd: true));
    }

    void StartFresh()
    {
        while (fresh.Count > 0)
        {
            var batch = fresh.ToArray();
            fresh.Clear();
            foreach (var component in batch) component.StartOnce();
        }
    }

    // Entries added on the way wait for the next frame; those that are over leave the list.
    static void Each<T>(List<T> list, Predicate<T> goesOn, Action<T> act)
    {
        var count = list.Count;
        for (var i = 0; i < count; i++)
            if (goesOn(list[i])) act(list[i]);
        list.RemoveAll(x => !goesOn(x));
    }

    void Call(Delayed call)
    {
        if (call.Owner.Destroyed) call.Cancel();
        else if (call.Owner.Node.Waits) call.Due += Tick;
        if (call.IsOver || Time < call.Due) return;
        call.IsOver = true;
        Guard(call.Owner, call.Action);
    }

    internal void Enlist(Component component)
    {
        fresh.Add(component);
        if (component is Layout layout && !layouts.Contains(layout)) layouts.Add(layout);
        if (Overrides.OnFrame(component.GetType()) && !frames.Contains(component)) frames.Add(component);
    }

    internal Routine Run(Component owner, Steps steps)
    {
        var routine = new Routine(owner, steps);
        if (owner.Destroyed || owner.Node is not { Shown: true })
        {
            routine.Stop();
            return routine;
        }
        (owner.Routines ??= []).Add(routine);
        routines.Add(routine);
        routine.Advance(this);
        return routine;
    }

    internal Delayed After(Component owner, float seconds, Action action)
    {
        var call = new Delayed(owner, Time + seconds - Tick / 100, action);
        delayed.Add(call);
        return call;
    }

    internal Tween Add(Tween tween)
    {
        tweens.Add(tween);
        return tween;
    }

    /// <summary>An error in one component ends only what it was doing.</summary>
    internal static void Guard(Component? who, Action action)
    {
        try
        {
            action();
        }
        catch (Exception e) when (!Debugger.IsAttached)
        {
            Log.Error(who is null ? e.Message : $"{who}: {e.Message}", e);
        }
    }

    readonly List<Layout> layouts = [];
    long arranged = -1;

    // Inner rows and grids first, since outer ones may measure them.
    void Arrange()
    {
        for (var pass = 0; pass < 4 && arranged != Changes; pass++)
        {
            arranged = Changes;
            layouts.RemoveAll(l => !l.Live);
            foreach (var layout in layouts.OrderByDescending(l => l.Node.Depth).ToArray()) Guard(layout, layout.Arrange);
        }
    }

    static class Overrides
    {
        static readonly ConcurrentDictionary<Type, bool> known = new();

        public static bool OnFrame(Type type) => known.GetOrAdd(type, t =>
            t.GetMethod(nameof(OnFrame), System.Reflection.BindingFlags.Instance | System.Reflection.BindingFlags.NonPublic)!.DeclaringType != typeof(Component));
    }
}
