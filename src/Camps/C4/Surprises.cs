namespace Kestova.Camps;

/// <summary>Who or what looks out when a thing is found.</summary>
static class Surprises
{
    /// <summary>Somebody who waits on the stage gets this answer when it is found, and does something with it: <c>Spot(…).GoesTo(fox, Pose.Drink, "🥥")</c>.</summary>
    public static Node GoesTo(this Node spot, Node who, Pose does, Sprite? thing)
    {
        spot["right"].Add(new Pleases { Who = who, Does = does, Holds = thing, Feels = Feeling.Happy });
        return spot;
    }

    /// <summary>Whose bowl it is claps at everything that comes into it.</summary>
    public static Node Pleasing(this Node bowl, Node whose)
    {
        foreach (var thing in bowl.Children.Where(c => !c.Active)) thing.Add(new Pleases { Who = whose, Does = Pose.Clap, Feels = Feeling.Yummy });
        return bowl;
    }
}

/// <summary>Lies on an answer's mark. From when that shows, somebody does and feels something else.</summary>
public sealed class Pleases : Component
{
    public Node? Who;
    public Pose Does;
    public Sprite? Holds;
    public Feeling Feels;

    protected override void OnShown()
    {
        var actor = Who!.Get<Actor>()!;
        (actor.Pose, actor.Holds, actor.Feeling) = (Does, Holds, Feels);
    }
}
