namespace Kestova.Engine;

/// <summary>
/// Where a node stands. y points up. <see cref="Position"/> counts from the anchors, which are fractions of the parent's box;
/// by default that is the parent's middle. World places are in stage units from the lower left corner, like the pointer's.
/// </summary>
public sealed partial class Node
{
    static readonly Vector2 Half = new(.5f, .5f);

    public Vector2 Position { get; set => Place(ref field, value); }

    /// <summary>Its size; where the anchors are apart it is added to the stretch between them.</summary>
    public Vector2 Size { get; set => Place(ref field, value); } = new(100, 100);

    public Vector2 AnchorMin { get; set => Place(ref field, value); } = Half;
    public Vector2 AnchorMax { get; set => Place(ref field, value); } = Half;
    public Vector2 Pivot { get; set => Place(ref field, value); } = Half;
    public Vector2 Scale { get; set => Place(ref field, value); } = Vector2.One;

    /// <summary>Turns about x, y and z in degrees. Turning about x or y narrows it, as a card that flips.</summary>
    public Vector3 Rotation { get; set => Place(ref field, value); }

    /// <summary>How opaque it is with everything below it.</summary>
    public float Opacity { get; set => Place(ref field, value); } = 1;

    /// <summary>Does the pointer find it and what is below it?</summary>
    public bool Touchable { get; set; } = true;

    /// <summary>How far a finger has pressed it in, 0 to 1. Only drawing looks at it.</summary>
    internal float Sink { get; set => Place(ref field, value); }

    /// <summary>How much larger it is drawn, for a moment of joy: .1 is a tenth. Only drawing looks at it, so that nothing beside it moves.</summary>
    [NotStored]
    public float Swell { get; set => Place(ref field, value); }

    /// <summary>How far it is drawn turned, in degrees, as something that shakes its head.</summary>
    [NotStored]
    public float Sway { get; set => Place(ref field, value); }

    /// <summary>Drawn over everything else, as what a finger holds.</summary>
    [NotStored]
    public bool Raised { get; set => Place(ref field, value); }

    /// <summary>Drawn before its siblings, wherever it stands among them: scenery behind things that are found by their numbers.</summary>
    public bool Lowered { get; set => Place(ref field, value); }

    /// <summary>The children in the order in which they are drawn.</summary>
    internal IReadOnlyList<Node> FromBelow => Array.Exists(children, c => c.Lowered) ? [.. children.OrderBy(c => c.Lowered ? 0 : 1)] : children;

    /// <summary>Is it drawn later than something else that is no part of it, nor has it as a part?</summary>
    public bool IsOver(Node other)
    {
        for (Node below = this; below.Parent is { } common; below = common)
            for (var thing = other; thing.Parent is { } parent; thing = parent)
                if (parent == common) return thing != below && (thing.Lowered == below.Lowered ? thing.Index < below.Index : thing.Lowered);
        return false;
    }

    public Vector2 Anchor { set => (AnchorMin, AnchorMax) = (value, value); }

    /// <summary>The turn about z in degrees.</summary>
    [NotStored]
    public float Angle
    {
        get => Rotation.Z;
        set => Rotation = Rotation with { Z = value };
    }

    /// <summary>One scale for both directions.</summary>
    public float Zoom { set => Scale = new(value, value); }

    static void Place<T>(ref T field, T value) where T : IEquatable<T>
    {
        if (field.Equals(value)) return;
        field = value;
        World.Touch();
    }

    /// <summary>Lays it over the whole of its parent, less a margin.</summary>
    public Node Fill(float margin = 0)
    {
        (AnchorMin, AnchorMax) = (Vector2.Zero, Vector2.One);
        (Position, Size) = (Vector2.Zero, new(-2 * margin, -2 * margin));
        return this;
    }

    /// <summary>The size that it really takes.</summary>
    public Vector2 Extent
    {
        get
        {
            var stretch = AnchorMax - AnchorMin;
            return stretch == Vector2.Zero || Parent is null ? Size : Size + stretch * Parent.Extent;
        }
    }

    public float Width => Extent.X;
    public float Height => Extent.Y;

    /// <summary>The corner with the smallest x and y, seen from its own pivot.</summary>
    public Vector2 Corner => -Pivot * Extent;

    /// <summary>Is this point, seen from its pivot, inside its box?</summary>
    public bool Holds(Vector2 point)
    {
        var at = point - Corner;
        return at.X >= 0 && at.Y >= 0 && at.X <= Width && at.Y <= Height;
    }

    Vector2 AnchorPoint => Parent is null ? Vector2.Zero : Parent.Corner + (AnchorMin + (AnchorMax - AnchorMin) * Pivot) * Parent.Extent;

    /// <summary>Its place seen from the parent's pivot.</summary>
    [NotStored]
    public Vector2 LocalPosition
    {
        get => AnchorPoint + Position;
        set => Position = value - AnchorPoint;
    }

    /// <summary>Its place on the stage in units from the lower left corner.</summary>
    [NotStored]
    public Vector2 WorldPosition
    {
        get => ToWorld.Translation;
        set
        {
            var place = Parent is null ? value : Parent.FromWorld(value);
            // Under a flat parent all places are one.
            if (!float.IsNaN(place.X)) LocalPosition = place;
        }
    }

    internal Matrix3x2 ToParent
    {
        get
        {
            var turned = Matrix3x2.CreateScale(Scale);
            if (Rotation != Vector3.Zero)
            {
                // The stage is flat: a turn about x or y keeps only its shadow on the stage.
                var (x, y, z) = (Radians(Rotation.X), Radians(Rotation.Y), Radians(Rotation.Z));
                var turn = Matrix4x4.CreateRotationZ(z) * Matrix4x4.CreateRotationX(x) * Matrix4x4.CreateRotationY(y);
                turned *= new Matrix3x2(turn.M11, turn.M12, turn.M21, turn.M22, 0, 0);
            }
            turned.Translation = LocalPosition;
            return turned;
        }
    }

    static float Radians(float degrees) => degrees * MathF.PI / 180;

    internal Matrix3x2 ToWorld => Parent is null ? ToParent : ToParent * Parent.ToWorld;

    /// <summary>A stage point seen from this node's pivot.</summary>
    public Vector2 FromWorld(Vector2 point) =>
        Undo(ToWorld) is { } back ? Vector2.Transform(point, back) : new(float.NaN, float.NaN);

    // What is scaled to nothing, or seen edge-on, has no way back.
    static Matrix3x2? Undo(Matrix3x2 way) => MathF.Abs(way.GetDeterminant()) > 1e-6f && Matrix3x2.Invert(way, out var back) ? back : null;

    public Vector2 FromHere(Vector2 point) => Vector2.Transform(point, ToWorld);

    /// <summary>Its middle on the stage, wherever the pivot is.</summary>
    public Vector2 Middle => FromHere(Corner + Extent / 2);

    void TakePlace(Matrix3x2 wanted)
    {
        if (Parent is null || Undo(Parent.ToWorld) is not { } back) return;
        var local = wanted * back;
        var mirrored = local.GetDeterminant() < 0 ? -1 : 1;
        Scale = new(new Vector2(local.M11, local.M12).Length(), mirrored * new Vector2(local.M21, local.M22).Length());
        Rotation = new(0, 0, MathF.Atan2(local.M12, local.M11) * 180 / MathF.PI);
        LocalPosition = local.Translation;
    }
}
