namespace Kestova.Camps;

static class Spread
{
    /// <summary>Where many small things lie about in an oval, as seeds do in a sunflower.</summary>
    public static IEnumerable<Vector2> About(float x, float y, float width, float height, int count) => Enumerable.Range(0, count)
        .Select(i => (Far: MathF.Sqrt((i + .5f) / count) / 2, Turn: i * 2.4f))
        .Select(p => new Vector2(x + width * p.Far * MathF.Cos(p.Turn), y + height * p.Far * MathF.Sin(p.Turn)));
}
