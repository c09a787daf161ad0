namespace Kestova.Lessons;

/// <summary>
/// A letter, a number or a short word on the lines of a copybook, for the finger to follow. A green dot says where the next stroke begins and arrows
/// where it goes; the colour runs along behind the finger. Who moves elsewhere, or the other way, writes nothing.
/// </summary>
public sealed class LetterGuide : PenTask
{
    const float Most = 6;

    /// <summary>When it is done it swells for joy, and stays on its paper.</summary>
    const float Swells = .89f;

    const int Ahead = 12;

    List<Vector2[]> strokes = [];
    // The stroke that is being written, how many of its points the finger has passed, and where it turns back next.
    int stroke, passed, turn;
    float scale;
    // The finger began on the dot; it has not strayed since.
    bool isHeld, isOnWay;
    Vector2 last;
    Line? written, arrows;
    Node? dot;

    public Color Tint = "#D7E6F7";

    /// <summary>What it is written in: the pen's colour unless told otherwise.</summary>
    public Color? Ink;

    /// <summary>A model that writes itself, so many points a second, and needs no finger.</summary>
    public float Pace;

    float due;

    public string Text
    {
        get;
        set
        {
            field = value;
            if (Node is { Shown: true }) OnShown();
        }
    } = "";

    protected override void Begin()
    {
        Node.DestroyChildren();
        strokes = Letters.Strokes(Text);
        (stroke, passed) = (0, 0);
        var points = strokes.SelectMany(s => s).DefaultIfEmpty().ToList();
        // Small letters need only the rows that they fill.
        var (top, bottom) = (points.Max(p => p.Y) > 57 ? 100 : 56, points.Min(p => p.Y) < -5 ? -42 : 0);
        var size = new Vector2(points.Max(p => p.X) - points.Min(p => p.X), top - bottom) + new Vector2(1, 1) * Letters.Thickness * 1.8f;
        scale = Math.Min(Most, Swells * Math.Min(Node.Width / size.X, Node.Height / size.Y));
        Vector2 Place(Vector2 p) => new(p.X * scale, (p.Y - (top + bottom) / 2f) * scale);
        // Letters stand on the strong line, and tails hang below it.
        foreach (var row in new[] { 100, 56, 0, -42 }.Where(row => row <= top && row >= bottom))
            Draw([Place(new(0, row)) with { X = -Node.Width / 2 }, Place(new(0, row)) with { X = Node.Width / 2 }], row == 0 ? 12 : 4, Tint.Fade(.8f)).Dashed = row is 56 or -42;
        strokes = [.. strokes.Select(s => s.Select(Place).ToArray())];
        foreach (var path in strokes) Draw(path, Letters.Thickness * scale, Tint);
        Pen?.Fit(Letters.Thickness * scale);
        Advance();
    }

    Line Draw(IEnumerable<Vector2> along, float thickness, Color color)
    {
        var line = new Line { Points = [.. along], Thickness = thickness, Color = color, Touchable = false };
        Node.Add(new Node("line") { With = { line } });
        return line;
    }

    // The next stroke gets its dot and its arrows.
    void Advance()
    {
        arrows?.Node.Destroy();
        dot?.Destroy();
        if (stroke == strokes.Count) return;
        written = Draw([], Letters.Thickness * scale, Ink ?? Pen?.penColour ?? Color.Orange);
        arrows = Draw([], Letters.Thickness * scale * .3f, Color.White);
        arrows.Arrows = true;
        var size = Math.Max(40, Letters.Thickness * scale * 1.2f);
        dot = Node.Add(Make.Pill("dot", 0, 0, size, size, Color.Green, Make.Text($"{stroke + 1}", size * .7f, 0, 0, size, color: Color.White, weight: 800)));
        dot.LocalPosition = strokes[stroke][0];
        // Where it writes itself, nobody has to begin.
        dot.Active = Pace == 0;
        Point();
    }

    // Where a stroke goes back over itself, arrows for both ways would only confuse.
    void Point()
    {
        var points = strokes[stroke];
        for (turn = passed + 2; turn < points.Length - 2; turn++)
            if (Vector2.Dot(Vector2.Normalize(points[turn] - points[turn - 1]), Vector2.Normalize(points[turn + 2] - points[turn + 1])) < -.8f) break;
        arrows!.Points = [.. points[passed..Math.Min(turn + 1, points.Length)]];
    }

    /// <summary>All strokes in writing order as points on the stage.</summary>
    internal IEnumerable<Vector2[]> Strokes => strokes.Select(s => s.Select(Node.FromHere).ToArray());

    /// <summary>What is left of the present stroke. A model asks for nothing.</summary>
    public override IReadOnlyList<Vector2> Way => Pace == 0 && stroke < strokes.Count ? [.. strokes[stroke].Skip(passed).Select(Node.FromHere)] : [];

    // A small finger on a small letter needs room as well.
    float Reach => Math.Max(17 * scale, 45);

    public override void Follow(Vector2? from, Vector2 to)
    {
        var at = Node.FromWorld(to);
        if (from is null) (last, isHeld, isOnWay) = (at, (at - strokes[stroke][passed]).Length() < Reach * 1.2f, false);
        // Whoever begins elsewhere scribbles. And the direction of a shaky finger shows only after some way.
        if (!isHeld || from is not null && (at - last).Length() < 2 * scale) return;
        var heading = at == last ? Vector2.Zero : Vector2.Normalize(at - last);
        var steps = 1 + (int)((at - last).Length() / (4 * scale));
        for (var i = 1; i <= steps && !IsDone; i++) Pass(Vector2.Lerp(last, at, (float)i / steps), heading);
        last = at;
    }

    // The finger counts when it is near the next points of the way and moves as they do.
    void Pass(Vector2 at, Vector2 heading)
    {
        var points = strokes[stroke];
        var isTap = points.Length < 4;
        var (near, next) = (Reach, passed);
        for (var i = passed + 1; i < Math.Min(passed + Ahead, points.Length); i++)
        {
            var far = (points[i] - at).Length();
            if (far < near && (isTap || Vector2.Dot(Vector2.Normalize(points[i] - points[i - 1]), heading) > .6f)) (near, next) = (far, i);
        }
        if (next > passed) isOnWay = true;
        else if (!isOnWay || (points[passed] - at).Length() < 1.7f * Reach) return;
        // Who strays has to take up the way a little before.
        else (next, isOnWay) = (Math.Max(0, passed - Ahead), false);
        if (points.Length - next <= Math.Min(6, points.Length / 4 + 1)) EndStroke();
        else Move(next);
    }

    void Move(int next)
    {
        var points = strokes[stroke];
        var turns = next > turn || next < passed;
        passed = next;
        written!.Points = [.. points.Take(passed + 1)];
        dot!.LocalPosition = points[passed];
        if (turns) Point();
    }

    void EndStroke()
    {
        written!.Points = [.. strokes[stroke]];
        Ring(stroke);
        NextStroke();
        if (stroke == strokes.Count) Finish();
    }

    void NextStroke()
    {
        (stroke, passed) = (stroke + 1, 0);
        Advance();
    }

    protected override void OnFrame()
    {
        if (Pace == 0 || stroke == strokes.Count) return;
        for (due += Pace * (float)World.Tick; due > 1 && stroke < strokes.Count; due--)
        {
            if (passed < strokes[stroke].Length - 1) Move(passed + 1);
            else NextStroke();
        }
    }

    /// <summary>Where it is being written on the stage, and whether that is over.</summary>
    internal Vector2 Tip => Node.FromHere(stroke < strokes.Count ? strokes[stroke][passed] : strokes[^1][^1]);

    internal bool IsWritten => stroke == strokes.Count;

    /// <summary>How long a model takes to write itself.</summary>
    internal float Seconds => Pace == 0 ? 0 : strokes.Sum(s => s.Length) / Pace;

    protected override Node Alive()
    {
        Line[] lines = [.. strokes.Select(s => new Line { Points = [.. s], Thickness = Letters.Thickness * scale, Color = written!.Color })];
        return new Node(Text) { Size = Node.Extent, With = { lines.Select(line => new Node("line") { With = { line } }) } };
    }
}
