namespace Kestova.Engine;

/// <summary>A box, or a circle, that notices what it meets. Without a size of its own it is as large as its node.</summary>
public class Hitbox : Component
{
    HashSet<Hitbox> met = [];

    public string Tag = "";
    public Vector2 Size;

    /// <summary>Above 0 it is a circle.</summary>
    public float Radius;

    /// <summary>Told when another one begins to overlap it.</summary>
    public Signal<Hitbox> Entered { get; set; } = [];

    protected override void OnFrame()
    {
        if (Entered.Count == 0) return;
        var now = World.Root.AllBelow<Hitbox>(hidden: false).Where(h => h != this && h.Enabled && Touches(h)).ToHashSet();
        var before = met;
        met = now;
        foreach (var other in now.Except(before)) Entered.Invoke(other);
    }

    protected override void OnHidden() => met = [];

    // Half of the upright box around it, as large as it is seen.
    Vector2 Half
    {
        get
        {
            var (half, seen) = ((Size == Vector2.Zero ? Node.Extent : Size) / 2, Node.ToWorld);
            return Vector2.Abs(new(seen.M11, seen.M12)) * half.X + Vector2.Abs(new(seen.M21, seen.M22)) * half.Y;
        }
    }

    internal bool Touches(Vector2 middle, float radius)
    {
        var between = Vector2.Abs(Node.Middle - middle);
        if (Radius > 0) return between.Length() <= Radius + radius;
        return Vector2.Max(between - Half, Vector2.Zero).Length() <= radius;
    }

    internal bool Touches(Hitbox other)
    {
        if (Radius > 0) return other.Touches(Node.Middle, Radius);
        if (other.Radius > 0) return Touches(other.Node.Middle, other.Radius);
        var gap = Vector2.Abs(Node.Middle - other.Node.Middle) - Half - other.Half;
        return gap is { X: <= 0, Y: <= 0 };
    }
}

/// <summary>Moves by its speed and falls. A scale of 1 is the earth's pull, counted in stage units.</summary>
public class Falling : Component
{
    public const float Pull = 9.81f;

    public float GravityScale = 1;
    public Vector2 Speed;

    protected override void OnFrame()
    {
        Speed += new Vector2(0, -Pull * GravityScale * (float)World.Tick);
        Node.WorldPosition += Speed * (float)World.Tick;
    }
}

public sealed partial class World
{
    /// <summary>All hitboxes that reach into this circle.</summary>
    public Hitbox[] Overlapping(Vector2 middle, float radius) =>
        [.. Root.AllBelow<Hitbox>(hidden: false).Where(h => h.Enabled && h.Touches(middle, radius))];
}
