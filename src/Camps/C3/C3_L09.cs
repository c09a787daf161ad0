namespace Kestova.Camps;

/// <summary>Who finds a card ticks it off, and the tick stays.</summary>
public class C3_L09_V4 : CardQuizPart
{
    public override Steps ClickedRight(Node t)
    {
        Close();
        var mine = Round;
        t.Child("right")?.Hide();
        yield return Praise(t, rings: false);
        if (mine == Round) Run(CorrectAnswer());
        yield return 1;
        t.Child("right")?.Show();
    }
}

/// <summary>The picture is seen from nearer, and goes along with somebody who travels through it.</summary>
public sealed class TravelsAlong : Component
{
    public Node? Who;
    public float Zoom = 1;

    protected override void OnFrame()
    {
        var farthest = new Vector2(960, 540) * (Zoom - 1);
        Node.Scale = new(Zoom);
        Node.Position = Vector2.Clamp(new Vector2(0, -90) - Who!.Position * Zoom, -farthest, farthest);
    }
}
