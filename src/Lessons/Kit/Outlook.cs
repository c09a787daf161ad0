namespace Kestova.Lessons;

/// <summary>A box in a scene, counted from the middle of its stage. It is no struct: what queries do with those has to be compiled while a child waits.</summary>
sealed record Area(Vector2 Middle, Vector2 Half)
{
    public float Left => Middle.X - Half.X;
    public float Right => Middle.X + Half.X;

    public static Area Of(Node stage, Node thing) => Of(stage, thing, thing.Corner, thing.Extent);

    public static Area Of(Node stage, Node thing, Vector2 corner, Vector2 extent)
    {
        var (one, other) = (stage.FromWorld(thing.FromHere(corner)), stage.FromWorld(thing.FromHere(corner + extent)));
        return new((one + other) / 2, Vector2.Abs(other - one) / 2);
    }

    /// <summary>With ears and hair a head is half as high as the whole friend.</summary>
    public static Area OfHead(Node stage, Actor friend)
    {
        var (chin, angle) = friend.HeadSoon;
        var node = friend.Node;
        var half = Of(stage, node).Half.Y;
        var middle = node.Corner + node.Extent / 2 + chin + Vector2.Transform(new(0, .24f * node.Height), Matrix3x2.CreateRotation(angle * MathF.PI / 180));
        return new(stage.FromWorld(node.FromHere(middle)), new(half * .52f, half * .52f));
    }

    /// <summary>The lines of a text.</summary>
    public static IEnumerable<Area> OfText(Node stage, Label label) => Sight.LettersOf(label).Select(line => Of(stage, label.Node, line.Corner, line.Extent));

    public static Area Around(Area one, Area other)
    {
        var (low, high) = (Vector2.Min(one.Middle - one.Half, other.Middle - other.Half), Vector2.Max(one.Middle + one.Half, other.Middle + other.Half));
        return new((low + high) / 2, (high - low) / 2);
    }

    public bool IsOver(Area other) => Common(other) > 0;

    public float Common(Area other)
    {
        var size = Vector2.Max(default, Vector2.Min(Middle + Half, other.Middle + other.Half) - Vector2.Max(Middle - Half, other.Middle - other.Half));
        return size.X * size.Y;
    }
}

/// <summary>How near one looks at a stage, and which point of it is in the middle then.</summary>
readonly record struct Outlook(float Zoom, Vector2 Middle)
{
    public static readonly Outlook Whole = new(1, default);

    /// <summary>So much of a head may be hidden.</summary>
    public const float SomeHair = .12f;

    static readonly Area stage = new(default, new(960, 540));

    // What lies between labels and lines; and where the camp's label, the counter, the menu and the subtitle are.
    static readonly Vector2 clear = new(920, 405);
    public static readonly Area[] Labels = [new(new(-769, 461), new(143, 43)), new(LessonScene.CounterPlace, new(145, 45)), new(LessonScene.MenuPlace, new(LessonScene.MenuSize / 2)), new(new(-72, LessonScene.SubtitleHeight), new(660, 52))];

    /// <summary>So near to a place, if the landscape still fills the window then.</summary>
    public static Outlook At(Vector2 place, float zoom)
    {
        var farthest = stage.Half * (1 - 1 / zoom);
        return new(zoom, Vector2.Clamp(place, -farthest, farthest));
    }

    public void Of(Node scene) => Lens.Look(scene, Zoom, -Middle * Zoom);

    public bool IsClear(Area area)
    {
        var far = (Vector2.Abs(area.Middle - Middle) + area.Half) * Zoom;
        return far.X <= clear.X && far.Y <= clear.Y;
    }

    /// <summary>How much of it is on the stage, and not under a label?</summary>
    public float Shown(Area area)
    {
        var seen = Seen(area);
        return (seen.Common(stage) - Labels.Sum(seen.Common)) / Math.Max(1, 4 * seen.Half.X * seen.Half.Y);
    }

    public bool IsUnderLabel(Area area) => Labels.Any(Seen(area).IsOver);

    /// <summary>Does somebody stand there without a head?</summary>
    public bool IsHeadless(Area head, Area whole) => Shown(whole) > .1f && Shown(head) < .5f;

    /// <summary>Where it is seen, and how large.</summary>
    public Area Seen(Area area) => new((area.Middle - Middle) * Zoom, area.Half * Zoom);

    /// <summary>0 for what is seen whole or not at all.</summary>
    public float Cut(Area area) => 1 - MathF.Abs(2 * Shown(area) - 1);
}
