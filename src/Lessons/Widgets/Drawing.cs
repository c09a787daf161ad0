namespace Kestova.Lessons;

/// <summary>Paints on its node's sheet wherever the finger goes, and can write by itself to show how it is done.</summary>
public class WritePen : Component, IPress, IClick, IHover, IDrag
{
    /// <summary>Half the stroke's width in pixels of the sheet, which has half the stage's resolution.</summary>
    public int penRadius = 2;

    public Color penColour = Color.Black, backroundColour = Color.Clear;

    /// <summary>A picture that follows the finger; its lower left corner is the tip.</summary>
    public Node? penPointer;

    public bool IsEraser;

    /// <summary>Soft round strokes, as a felt pen's, in place of a square brush.</summary>
    public bool isRound;

    /// <summary>The way that <see cref="ShowAutoDraw"/> takes over the stage.</summary>
    public Vector2[] posList = [];

    /// <summary>A marker from which scripts make points of that way.</summary>
    public Node? t_pos;

    Sheet m_image = null!;
    Vector2? m_lastPos;

    // The last point of the child's own stroke on the stage, and what it is meant for.
    Vector2? lastAt;
    PenTask[] tasks = [];

    Node Scene => Node.Above<Part>()?.Node ?? Node.Parent ?? Node;

    /// <summary>What there is still to do for it.</summary>
    internal IEnumerable<PenTask> Tasks => Scene.AllBelow<PenTask>(hidden: false).Where(t => t.Pen == this && t is { IsDone: false, Way.Count: > 0 });

    /// <summary>Where its paint stays.</summary>
    internal IEnumerable<Node> Papers => Scene.AllBelow<Paper>(hidden: false).Select(p => p.Node);

    /// <summary>How wide its strokes are on the stage.</summary>
    internal float Width => 4 * penRadius;

    int? chosen;

    /// <summary>Its strokes are no wider than the way that they follow, or small letters would run together.</summary>
    internal void Fit(float way) => penRadius = Math.Clamp((int)(way / 4), 1, chosen ??= penRadius);

    protected override void OnCreated() => m_image = Node.Need<Sheet>();

    protected override void OnStart()
    {
        (m_image.PixelWidth, m_image.PixelHeight) = ((int)MathF.Round(Node.Width / 2), (int)MathF.Round(Node.Height / 2));
        ClearTexture();
    }

    protected override void OnHidden()
    {
        Lift();
        TogglePenPointerVisibility(false);
    }

    // A part may be left while its pen, switched off for the child, is showing how to write.
    protected override void OnDestroyed() => TogglePenPointerVisibility(false);

    /// <summary>Is the child painting now?</summary>
    [NotStored]
    public bool IsInFocus
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            TogglePenPointerVisibility(value);
        }
    }

    public void TogglePenPointerVisibility(bool isVisible)
    {
        // Touches go through it to the buttons below.
        if (penPointer is not null) (penPointer.Active, penPointer.Touchable) = (isVisible, false);
        World.Desk.ShowsPointer = !isVisible;
    }

    public void SetPenColour(Color colour) => penColour = colour;
    public void SetPenRadius(int radius) => penRadius = radius;

    public void SetPenPointerSize()
    {
        if (penPointer is not null) penPointer.Size = new(5 * penRadius, 5 * penRadius);
    }

    public void ClearTexture()
    {
        // It is clear at first, and a script may ask for that before it shows.
        if (m_image is null) return;
        m_image.Background = backroundColour;
        m_image.Clear();
    }

    protected override void OnFrame()
    {
        if (!IsInFocus) return;
        if (World.Pointer.IsDown) Follow(World.Pointer.Position);
        else Lift();
    }

    void Follow(Vector2 at)
    {
        penPointer?.PointAt(at);
        Paint(at);
        if (at == lastAt) return;
        foreach (var task in tasks)
            if (task is { Node.Shown: true, IsDone: false }) task.Follow(lastAt, at);
        lastAt = at;
    }

    /// <summary>Ends the stroke: the next one begins where the pen comes down again.</summary>
    void Lift()
    {
        m_lastPos = null;
        IsInFocus = false;
    }

    void Paint(Vector2 at)
    {
        var to = m_image.Pixel(at);
        if (to == m_lastPos) return;
        var from = m_lastPos ?? to;
        var colour = IsEraser ? backroundColour : penColour;
        if (isRound) m_image.Stroke(from, to, 2 * penRadius, colour);
        else
        {
            // Squares two pixels apart leave no gap, even with the finest brush.
            var length = (to - from).Length();
            for (var done = 0; done < length; done += 2) m_image.Square(Vector2.Lerp(from, to, done / length), penRadius, colour);
            m_image.Square(to, penRadius, colour);
        }
        m_lastPos = to;
    }

    /// <summary>Writes along <see cref="posList"/> in one stroke.</summary>
    public Steps ShowAutoDraw()
    {
        m_lastPos = null;
        foreach (var point in posList)
        {
            penPointer?.PointAt(point);
            yield return .05f;
            Paint(point);
        }
        m_lastPos = null;
    }

    /// <summary>The stage point at a node's lower left anchor, as <see cref="posList"/> wants it.</summary>
    public Vector2 ConvertPos(Node node) => node.AnchorMin * new Vector2(World.Width, World.Height);

    // What is pressed over the sheet, a button or a menu, leaves no spot on it. A second finger doesn't paint.
    public void OnPress(Pointer pointer)
    {
        if (pointer != World.Pointer) return;
        m_lastPos = null;
        IsInFocus = true;
        m_image.Papers = [.. Papers];
        (tasks, lastAt) = ([.. Tasks], null);
        Follow(pointer.Position);
    }

    // The sheet takes all touches, so that nothing behind it answers to a stroke.
    public void OnClick(Pointer pointer) { }
    public void OnEnter(Pointer pointer) { }
    public void OnExit(Pointer pointer) { }
    public void OnDragBegin(Pointer pointer) { }
    public void OnDrag(Pointer pointer) { }
    public void OnDragEnd(Pointer pointer) { }
}

/// <summary>A canvas for finger painting, whose picture can be kept.</summary>
public sealed class MouseDraw : WritePen
{
    protected override void OnShown() => TogglePenPointerVisibility(false);

    /// <summary>Saves the picture in the folder "Pixel Drawings" and opens that. An older picture is never overwritten.</summary>
    public void ExportSketch(string targetDirectory, string fileName)
    {
        var folder = Directory.CreateDirectory(Path.Combine(targetDirectory, "Pixel Drawings")).FullName;
        var name = string.Concat(fileName.Split('/', '\\', ':', '*', '?', '"', '<', '>', '|')) + DateTime.Now.ToString("_yyMMdd_hhmmss");
        var path = Path.Combine(folder, name + ".png");
        for (var copy = 2; File.Exists(path); copy++) path = Path.Combine(folder, $"{name} {copy}.png");
        AtomicFile.Write(path, Node.Get<Sheet>()!.Png());
        World.Desk.Open(folder);
    }
}

/// <summary>Draws a red line from its parent to its parent's next sibling.</summary>
public sealed class LineCtrl : Component
{
    protected override void OnStart() => Run(Connect());

    Steps Connect()
    {
        var line = Node.Need<Line>();
        (line.Thickness, line.Color) = (4, new Color(255, 0, 0));
        // In a row or grid both have their places only then.
        yield return Wait.FrameEnd;
        if (Node.Parent is { Parent: { } row } from && row.Child(from.Index + 1) is { } next)
            line.Points = [Node.FromWorld(from.Middle), Node.FromWorld(next.Middle)];
    }
}

/// <summary>A brush in place of the mouse pointer.</summary>
public sealed class BrushCursor : Component
{
    protected override void OnFrame() => Node.WorldPosition = World.Pointer.Position;
}
