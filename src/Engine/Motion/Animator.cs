namespace Kestova.Engine;

public enum Moves { X, Y, Scale, ScaleX, ScaleY, Turn, Flip, Opacity, Shown, Picture }

/// <summary>A value, or a picture, at a moment.</summary>
public sealed class Keyframe
{
    public float Time, Value;
    public Sprite? Picture;
}

/// <summary>What one child does in an animation.</summary>
public sealed class Track
{
    /// <summary>The names that lead to it, with slashes between; empty for the node itself.</summary>
    public string Child = "";

    public Moves Moves;

    /// <summary>Slows down before each keyframe and speeds up after it.</summary>
    public bool Smooth = true;

    public List<Keyframe> Keys = [];

    public static Track Of(string child, Moves moves, params (float Time, float Value)[] keys) =>
        new() { Child = child, Moves = moves, Keys = [.. keys.Select(k => new Keyframe { Time = k.Time, Value = k.Value })] };
}

/// <summary>Something called on the way.</summary>
public sealed class Cue
{
    public float Time;
    public Signal Call = [];
}

/// <summary>A named state: tracks over some seconds, once or again and again.</summary>
public sealed class Motion
{
    public string Name = "";
    public float Length = 1;
    public bool Loop;

    /// <summary>It creeps or sways without end. All that is calm moves on together, twenty times a second: nobody sees it, and the machine rests in between.</summary>
    public bool IsCalm;

    public List<Track> Tracks = [];
    public List<Cue> Cues = [];

    /// <summary>The parameter that starts it, when it gets this value (a bool counts as 1 or 0).</summary>
    public string When = "";

    public int Is = 1;
}

/// <summary>Plays named motions of its node's children. It begins again with the first one, or <see cref="First"/>, whenever it is shown or enabled.</summary>
public class Animator : Component
{
    readonly Dictionary<string, int> parameters = [];
    Motion? playing;
    double time;

    public List<Motion> Motions = [];

    /// <summary>The motion to begin with; "-" is none.</summary>
    public string First = "";

    public float Speed = 1;

    [NotStored]
    public string Playing => playing?.Name ?? "";

    public float LengthOf(string motion) => Motions.Find(m => m.Name == motion)?.Length ?? 0;

    /// <summary>Plays a motion from its beginning, or from a part of it (0 to 1).</summary>
    public void Play(string motion, float from = 0)
    {
        if (Motions.Find(m => m.Name == motion) is not { } found)
        {
            Log.Warning($"{this} has no motion \"{motion}\"");
            return;
        }
        playing = found;
        time = from * found.Length;
        Pose();
    }

    /// <summary>For buttons, which can hand over one thing.</summary>
    public void Play(string motion) => Play(motion, 0);

    public void Stop() => playing = null;

    public void Set(string parameter, int value)
    {
        if (parameters.GetValueOrDefault(parameter) == value) return;
        parameters[parameter] = value;
        if (Motions.Find(m => m.When == parameter && m.Is == value) is { } started) Play(started.Name);
    }

    public void Set(string parameter, bool value) => Set(parameter, value ? 1 : 0);

    protected override void OnShown()
    {
        parameters.Clear();
        playing = null;
        if (First != "-" && Motions.Count > 0) Play(First == "" ? Motions[0].Name : First);
    }

    protected override void OnFrame()
    {
        if (playing is not { } motion) return;
        var before = time;
        time += World.Tick * Speed;
        var over = time >= motion.Length;
        if (!Call(motion, before, over ? double.MaxValue : time)) return;
        if (over && motion.Loop)
        {
            time %= Math.Max(motion.Length, World.Tick);
            if (!Call(motion, 0, time)) return;
        }
        if (!motion.IsCalm || World.FrameNumber % 3 == 0) Pose();
        if (over && !motion.Loop) playing = null;
    }

    /// <summary>Calls what stands between two moments; false when one of the called has started something else.</summary>
    bool Call(Motion motion, double from, double to)
    {
        var now = time;
        foreach (var cue in motion.Cues)
            if (cue.Time >= from && cue.Time < to && cue.Time <= motion.Length) cue.Call.Invoke();
        return playing == motion && time == now;
    }

    void Pose()
    {
        foreach (var track in playing!.Tracks)
            if (Find(track.Child) is { } node) Pose(node, track);
    }

    Node? Find(string path)
    {
        var node = Node;
        foreach (var name in path.Split('/', StringSplitOptions.RemoveEmptyEntries)) node = node?.Child(name);
        return node;
    }

    void Pose(Node node, Track track)
    {
        var next = track.Keys.FindIndex(k => k.Time > time);
        if (next == 0 || track.Keys.Count == 0) return;
        var from = track.Keys[next < 0 ? ^1 : next - 1];
        var to = next < 0 ? from : track.Keys[next];
        var share = to == from ? 0 : (float)(time - from.Time) / (to.Time - from.Time);
        if (track.Smooth) share = share * share * (3 - 2 * share);
        var value = from.Value + (to.Value - from.Value) * share;
        switch (track.Moves)
        {
            case Moves.X: node.Position = node.Position with { X = value }; break;
            case Moves.Y: node.Position = node.Position with { Y = value }; break;
            case Moves.Scale: node.Zoom = value; break;
            case Moves.ScaleX: node.Scale = node.Scale with { X = value }; break;
            case Moves.ScaleY: node.Scale = node.Scale with { Y = value }; break;
            case Moves.Turn: node.Angle = value; break;
            case Moves.Flip: node.Rotation = node.Rotation with { Y = value }; break;
            case Moves.Opacity: node.Opacity = value; break;
            case Moves.Shown: node.Active = from.Value > 0; break;
            case Moves.Picture when node.Get<Picture>() is { } picture: picture.Sprite = from.Picture; break;
        }
    }
}

/// <summary>Shows one picture after the other on its node's <see cref="Picture"/>.</summary>
public class Flipbook : Component
{
    double next;
    int at;

    public List<Sprite> Frames = [];
    public float Interval = .2f;
    public bool Loop = true;

    protected override void OnShown()
    {
        at = -1;
        next = World.Time;
    }

    protected override void OnFrame()
    {
        if (Frames.Count == 0 || World.Time < next || (!Loop && at == Frames.Count - 1)) return;
        at = (at + 1) % Frames.Count;
        next = World.Time + Interval;
        if (Node.Get<Picture>() is { } picture) picture.Sprite = Frames[at];
    }
}
