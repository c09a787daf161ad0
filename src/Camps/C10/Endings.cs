namespace Kestova.Camps;

static class Endings
{
    /// <summary>The child flies right through the stage towards its last picture.</summary>
    public static void FlyThrough(this Part part, Action then, float zoom = 3)
    {
        part.LeavesPicture().Index = 0;
        part.Node.FadeTo(0, 1);
        part.Node.ScaleTo(zoom, 1).Then(then);
    }
}

static class SmallMoves
{
    /// <summary>Goes a little way to the right and comes back, twice.</summary>
    public static Node Bobs(this Node thing, float x) => thing
        .Moves(thing.Position.X + x, thing.Position.Y, .3f, .4f).Moves(thing.Position.X, thing.Position.Y, .7f, .4f)
        .Moves(thing.Position.X + x, thing.Position.Y, 1.1f, .4f).Moves(thing.Position.X, thing.Position.Y, 1.5f, .4f);
}
