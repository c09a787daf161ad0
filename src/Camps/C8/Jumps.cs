namespace Kestova.Camps;

/// <summary>Things that can't keep still: <c>Pic("🌽", 240, -190, 330).Hops()</c>.</summary>
static class Jumps
{
    /// <summary>Jumps up and lands again, several times.</summary>
    public static Node Hops(this Node thing, float at = .2f, int times = 3, float high = 70)
    {
        var ground = thing.Position;
        for (var i = 0; i < times; i++) thing.Moves(ground.X, ground.Y + high, at + i * .7f, .3f).Moves(ground.X, ground.Y, at + i * .7f + .35f, .3f);
        return thing;
    }

    /// <summary>Swings to and fro.</summary>
    public static Node Rocks(this Node thing, float angle, int times = 2)
    {
        for (var i = 0; i < times; i++) thing.Turns(-angle, i, .4f).Turns(angle, i + .5f, .4f);
        return thing.Turns(0, times, .3f);
    }
}
