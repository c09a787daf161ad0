namespace Kestova.Lessons;

/// <summary>Where somebody, or a thing, is while a line is said, and what it does there.</summary>
public sealed class StageMark
{
    public string who = "";
    public bool shown = true;
    public Vector2 at;
    public float size = 1, turn;

    // Of friends.
    public Pose pose;
    public Feeling feeling;
    public Sprite? holds, hat;
    public Clothes clothes;
    public bool facesRight;
    public string? meets;
    public bool isAtThing;

    /// <summary>What a thing looks like, or somebody who has become another.</summary>
    public Sprite? picture;
}

/// <summary>
/// Directs friends and things that stay on the stage: when its node shows, they go where they belong and do what this moment wants. It names everybody,
/// so that any moment may follow any other.
/// </summary>
public sealed class Directed : Component
{
    const float Pace = 480;

    public List<StageMark> marks = [];

    protected override void OnShown()
    {
        foreach (var mark in marks)
            if (Node.Parent?.Child(mark.who) is { } node) Direct(node, mark);
    }

    static void Direct(Node node, StageMark mark)
    {
        var way = mark.at - node.Position;
        var seconds = way.Length() < 4 ? 0 : Math.Clamp(way.Length() / Pace, .3f, 2.2f);
        if (mark.shown && node.Opacity == 0)
        {
            node.Opacity = 1;
            // Things spring up to their own size.
            if (node.Get<Actor>() is null) node.Zoom = mark.size / 2;
        }
        if (node.Get<Actor>() is not { } actor)
        {
            if (node.Get<Picture>() is { } picture && mark.picture is not null && picture.Sprite != mark.picture)
            {
                picture.Sprite = mark.picture;
                if (mark.shown) node.Zoom = mark.size / 2;
            }
            if (seconds > 0) node.MoveTo(mark.at, .5f).Ease(Ease.InOut);
            if (node.Angle != mark.turn) node.TurnTo(mark.turn, .5f);
            if (node.Scale.X != mark.size) node.ScaleTo(new Vector2(mark.size), .5f).Ease(Ease.Back);
            if (!mark.shown) node.Opacity = 0;
            return;
        }
        (actor.Feeling, actor.Holds, actor.Meets, actor.IsAtThing) = (mark.feeling, mark.holds, mark.meets, mark.isAtThing);
        (actor.Wears, actor.Clothes, actor.Who) = (mark.hat, mark.clothes, mark.picture?.Name ?? mark.who);
        if (seconds == 0)
        {
            (actor.Pose, actor.FacesRight) = (mark.pose, mark.facesRight);
            if (!mark.shown) node.Opacity = 0;
            return;
        }
        // Whoever has a way to go does its deed when it gets there, unless that is how it goes.
        actor.Pose = Deeds.Of(mark.pose).Way is Way.Goes or Way.Backs ? mark.pose : Pose.Stand;
        node.MoveTo(mark.at, seconds).Then(() =>
        {
            (actor.Pose, actor.FacesRight) = (mark.pose, mark.facesRight);
            if (!mark.shown) node.Opacity = 0;
        });
    }
}
