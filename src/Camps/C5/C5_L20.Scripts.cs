namespace Kestova.Camps;

/// <summary>Where something is, how it's turned and how large it is when somebody has come to "at".</summary>
public sealed class Step
{
    public float at, x, y, turn, size = 1;

    public static implicit operator Step((float At, float X, float Y, float Turn, float Size) s) =>
        new() { at = s.At, x = s.X, y = s.Y, turn = s.Turn, size = s.Size };
}

/// <summary>Something that moves only as far as somebody has come: a sledge under him, or a snowflake over him. When he begins again, so does it.</summary>
public sealed class InStepWith : Component
{
    public Node? who;

    /// <summary>From left to right.</summary>
    public Step[] way = [];

    protected override void OnShown() => Follow();

    protected override void OnFrame() => Follow();

    void Follow()
    {
        if (who is null || way.Length == 0) return;
        var x = who.Position.X;
        var next = Array.FindIndex(way, w => w.at > x);
        var (from, to) = next < 0 ? (way[^1], way[^1]) : (way[Math.Max(0, next - 1)], way[next]);
        var p = to.at > from.at ? (x - from.at) / (to.at - from.at) : 0;
        Node.Position = Vector2.Lerp(new(from.x, from.y), new(to.x, to.y), p);
        Node.Angle = float.Lerp(from.turn, to.turn, p);
        Node.Zoom = float.Lerp(from.size, to.size, p);
    }
}

/// <summary>What a traveller does and feels from there on.</summary>
public sealed class Stretch
{
    public float from;
    public Pose pose;
    public Feeling feeling;

    public static implicit operator Stretch((float From, Pose Pose, Feeling Feeling) s) => new() { from = s.From, pose = s.Pose, feeling = s.Feeling };
}

/// <summary>Who travels does something else on each stretch of the way.</summary>
public sealed class DoesOnTheWay : Component
{
    public Node? Traveller;

    /// <summary>From left to right.</summary>
    public Stretch[] Way = [];

    protected override void OnFrame()
    {
        var (actor, now) = (Node.Get<Actor>()!, Way.Last(w => w.from <= Traveller!.Position.X));
        (actor.Pose, actor.Feeling) = (now.pose, now.feeling);
    }
}

/// <summary>Somebody puts this on as soon as its node shows.</summary>
public sealed class Dresses : Component
{
    public Node? Who;

    /// <summary>Clothes by their name, or a hat.</summary>
    public string Thing = "";

    protected override void OnShown()
    {
        var actor = Who!.Get<Actor>()!;
        if (Thing == "hat") actor.Wears = "woolly-hat";
        else actor.PutOn(Thing);
        actor.Feeling = Feeling.Happy;
    }
}

/// <summary>When it shows, a picture moves there and comes so near.</summary>
public sealed class ComesUp : Component
{
    public Node? Picture;
    public float Zoom;
    public Vector2 At;

    protected override void OnShown()
    {
        Picture!.ScaleTo(Zoom, .6f).Ease(Ease.InOut);
        Picture!.MoveTo(At, .6f).Ease(Ease.InOut);
    }
}
