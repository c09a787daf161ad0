namespace Kestova.Lessons;

/// <summary>A sheet of paper: pens leave their colour on it and not beside it.</summary>
public sealed class Paper : Component;

/// <summary>Something to paint or to write with the pen that lies over it. It watches the finger, and is glad when it is done.</summary>
public abstract class PenTask : Component, IChecked
{
    /// <summary>Who hops for joy when it is done, one after the other.</summary>
    public Node[] glad = [];

    /// <summary>What is said then.</summary>
    public string praise = "";

    public Clip? praiseClip;

    /// <summary>For scripts that wait for it.</summary>
    public Signal Done { get; set; } = [];

    [NotStored] public bool IsDone { get; private set; }

    Node? alive;

    public IEnumerable<string> Lacks()
    {
        if (Pen is null) yield return "a canvas over it";
    }

    /// <summary>The pen that is nearest to it in the scene.</summary>
    internal WritePen? Pen
    {
        get
        {
            for (var above = Node.Parent; field is null && above is not null; above = above.Parent) field = above.Below<WritePen>();
            return field;
        }
    }

    /// <summary>Where a finger could go on, as points on the stage.</summary>
    [NotStored]
    public abstract IReadOnlyList<Vector2> Way { get; }

    /// <summary>The pen went from one point of the stage to another; from nowhere when it has just come down.</summary>
    public abstract void Follow(Vector2? from, Vector2 to);

    /// <summary>How it looks when it is done.</summary>
    protected abstract Node? Alive();

    protected abstract void Begin();

    protected override void OnShown()
    {
        alive?.Destroy();
        IsDone = false;
        Begin();
    }

    protected override void OnHidden() => alive?.Destroy();

    protected void Finish()
    {
        IsDone = true;
        // It comes out of the paper, so what the child has painted stays below it.
        if (Alive() is { } picture && Pen is { } pen)
        {
            alive = Node.Add(picture);
            alive.Touchable = false;
            alive.MoveUnder(pen.Node, keepPlace: true, index: 0);
        }
        (alive ?? glad.FirstOrDefault() ?? Node).Shine();
        World.The<GameManager>()?.PlayRightClickClip();
        Done.Invoke();
        Run(Rejoice());
    }

    static readonly string[] scale = ["C5", "D5", "E5", "F5", "G5", "A5", "B5", "C6"];

    /// <summary>A bell that rings higher with each thing that is done.</summary>
    protected static void Ring(int number) => World.Play($"tune@bell:{scale[number % scale.Length]}", .6f);

    Steps Rejoice()
    {
        yield return .5f;
        for (var i = 0; i < glad.Length; i++)
        {
            Springy.Spring(glad[i], from: .7f);
            Ring(i);
            yield return .3f;
        }
        if (praise == "" || Node.Above<Part>() is not { } part) yield break;
        yield return Wait.Until(() => !part._audioSource.IsPlaying);
        part.Tells(praise, praiseClip);
    }
}

/// <summary>A pale picture that gets its colours when enough of it is painted; without a picture, any line on the paper will do.</summary>
public sealed class Painting : PenTask
{
    /// <summary>The share that counts as painted.</summary>
    public float enough = .6f;

    // Places that the pen has not reached yet, row after row.
    List<Vector2> open = [];
    int all;

    Picture? Picture => Node.Get<Picture>();

    protected override void Begin()
    {
        open = [];
        if (Pen is null) return;
        var step = Pen.Width * .8f;
        for (var y = Node.Height - step / 2; y > 0; y -= step)
            for (var x = step / 2; x < Node.Width; x += step)
                if (Picture?.Sprite is not { } sprite || sprite.ColorAt(x / Node.Width, 1 - y / Node.Height).A > 128) open.Add(Node.Corner + new Vector2(x, y));
        all = open.Count;
    }

    /// <summary>To and fro over what is still pale.</summary>
    public override IReadOnlyList<Vector2> Way => Picture is null
        ? [Node.Middle + new Vector2(0, Node.Height * .35f), Node.Middle - new Vector2(0, Node.Height * .35f)]
        : [.. open.GroupBy(p => p.Y).SelectMany((row, i) => i % 2 == 0 ? new[] { row.First(), row.Last() } : [row.Last(), row.First()]).Select(Node.FromHere)];

    public override void Follow(Vector2? from, Vector2 to)
    {
        var (a, b) = (Node.FromWorld(from ?? to), Node.FromWorld(to));
        open.RemoveAll(p => Distance(p, a, b) < Pen!.Width * .6f);
        if (open.Count <= all * (1 - enough)) Finish();
    }

    static float Distance(Vector2 point, Vector2 a, Vector2 b)
    {
        var way = b - a;
        var share = way == Vector2.Zero ? 0 : Math.Clamp(Vector2.Dot(point - a, way) / way.LengthSquared(), 0, 1);
        return (a + way * share - point).Length();
    }

    protected override Node? Alive() => Picture is { Sprite: { } sprite } ? Make.Pic(sprite, 0, 0, Math.Min(Node.Width, Node.Height)) : null;
}

/// <summary>Shows with a finger what can be drawn, as long as the child doesn't begin.</summary>
public sealed class GuidingHand : Component
{
    const float Speed = 900, Longest = 1700;

    Node? show;

    protected override void OnShown() => Run(Invite());

    protected override void OnHidden() => show?.Destroy();

    Steps Invite()
    {
        var pen = Node.Need<WritePen>();
        PenTask? last = null;
        var hasDrawn = false;
        for (var idle = 0f; ; idle += .1f)
        {
            yield return .1f;
            var next = pen.Tasks.FirstOrDefault();
            if (next != last || pen.IsInFocus || !pen.Enabled) idle = 0;
            last = next;
            hasDrawn |= pen.IsInFocus;
            if (idle < 2.5f || next is null && hasDrawn) continue;
            yield return Run(Show(next?.Way ?? Wave(pen.Papers.FirstOrDefault() ?? Node), () => next?.Node.Shown != false && !pen.IsInFocus, pen));
            // It doesn't insist.
            idle = -4;
        }
    }

    static Vector2[] Wave(Node paper) => [.. Enumerable.Range(0, 40).Select(i => paper.Middle + new Vector2((i / 39f - .5f) * .5f * paper.Width, MathF.Sin(i * .5f) * 60))];

    Steps Show(IReadOnlyList<Vector2> way, Func<bool> goesOn, WritePen pen)
    {
        var trail = new Line { Thickness = pen.Width, Color = pen.penColour.Fade(.45f), Touchable = false };
        var finger = Make.Pic("👆", 0, 0, 190);
        // Its tip is what draws.
        finger.Pivot = new(.38f, .9f);
        show = Node.Add(new Node("hand") { Touchable = false, With = { new Node("trail") { With = { trail } }, finger } });
        var at = finger.WorldPosition = way[0];
        yield return .4f;
        var step = Speed * (float)World.Tick;
        var gone = 0f;
        foreach (var to in way)
            while (goesOn() && at != to && gone < Longest)
            {
                gone += step;
                at = (to - at).Length() <= step ? to : at + Vector2.Normalize(to - at) * step;
                finger.WorldPosition = at;
                trail.Add(trail.Node.FromWorld(at));
                yield return Wait.Frame;
            }
        if (goesOn()) yield return .5f;
        show.Destroy();
    }
}
