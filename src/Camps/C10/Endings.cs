namespace Kestova.Camps;

static class Endings
{
    /// <summary>The child flies right through the stage. It fades on the way, so that nothing of it covers what follows.</summary>
    public static void FlyThrough(this Part part, Action then)
    {
        // Its place is still there when it has gone.
        if (GameManager.instance.Behind is { } behind && part.Node.Below<Backdrop>(hidden: false) is { } place) (behind.Place, behind.Mood) = (place.Place, place.Mood);
        part.Node.FadeTo(0, 1);
        part.Node.ScaleTo(3, 1).Then(then);
    }
}

static class SmallMoves
{
    /// <summary>Goes a little way to the right and comes back, twice.</summary>
    public static Node Bobs(this Node thing, float x) => thing
        .Moves(thing.Position.X + x, thing.Position.Y, .3f, .4f).Moves(thing.Position.X, thing.Position.Y, .7f, .4f)
        .Moves(thing.Position.X + x, thing.Position.Y, 1.1f, .4f).Moves(thing.Position.X, thing.Position.Y, 1.5f, .4f);
}
