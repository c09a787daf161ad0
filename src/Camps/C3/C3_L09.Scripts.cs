namespace Kestova.Camps;

/// <summary>Who finds a card ticks it off, and the tick stays.</summary>
public class C3_L09_V4 : CardQuizPart
{
    public override Steps ClickedRight(Node t)
    {
        Close();
        var mine = Round;
        t.Child("right")?.Hide();
        // What it does is seen while its line is said.
        if (t.Child("right")?.Get<ComesAlive>() is { } alive)
        {
            alive.Waits?.Hide();
            alive.Does?.Show();
        }
        yield return Praise(t, rings: false);
        if (mine == Round) Run(CorrectAnswer());
        yield return 1;
        t.Child("right")?.Show();
    }
}

/// <summary>The picture is seen from nearer, and goes along with a train that travels through it. At one place one looks into its carriage.</summary>
public sealed class TravelsAlong : Component
{
    public Node? Who;
    public float Zoom = 1, Door;

    protected override void OnFrame()
    {
        var near = Math.Clamp(1 - MathF.Abs(Who!.Position.X - Door) / 180, 0, 1);
        var zoom = Zoom + near * 1.2f;
        var farthest = new Vector2(960, 540) * (zoom - 1);
        Node.Scale = new(zoom);
        // The wheels stay above the subtitle.
        Node.Position = Vector2.Clamp(new Vector2(0, 82 * zoom - 350) - (Who.Position - new Vector2(112 * near, 0)) * zoom, -farthest, farthest);
    }
}

/// <summary>Stands dark before something, and shows its colours when the beam comes near.</summary>
public sealed class OnlyAForm : Component
{
    public Node? Found, Beam;

    protected override void OnShown() => OnFrame();

    protected override void OnFrame()
    {
        Node.Opacity = Found is { Shown: true } ? 0 : 1;
        var far = Math.Clamp(Vector2.Distance(Beam!.WorldPosition, Node.Middle) / 300 - .8f, 0, 1);
        foreach (var picture in Node.AllBelow<Picture>()) picture.Color = Color.White.Mix("#7B84CC", far);
    }
}

/// <summary>Grows from the left with each letter of a word of three.</summary>
public sealed class PaintedByLetters : Component
{
    public Label? Word;

    protected override void OnShown() => OnFrame();

    protected override void OnFrame()
    {
        var part = Math.Min(Word!.Text.Length, 3) / 3f;
        Node.Scale = new(part, 1);
        Node.Position = new(Node.Width * (part - 1) / 2, Node.Position.Y);
    }
}

/// <summary>A torch that swings to and fro while no finger is on the stage to hold it. Its beam falls on what is behind the things.</summary>
public sealed class SwingsUntilTaken : Component
{
    public Node? Beam;

    protected override void OnShown() => OnFrame();

    protected override void OnFrame()
    {
        if (World.Pointer.Position is { X: <= 0 } or { Y: <= 0 }) Node.Position = new(620 * (float)Math.Sin(World.Time * .8), 40);
        (Beam!.WorldPosition, Beam.Opacity) = (Node.WorldPosition, Node.Opacity);
    }
}
