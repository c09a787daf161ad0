namespace Kestova.Lessons;

/// <summary>Lets the picture of an animal trot while it is moved, leap when it goes up, look where it goes, and blink now and then.</summary>
public sealed class Lively : Component
{
    // Whatever is faster jumps to another place.
    const float Least = .4f, Most = 90;

    Actor? animal;
    Moment? shown;
    Vector2 last;
    float phase;
    bool facesRight;
    double moved, blinks;

    Picture Picture => Node.Get<Picture>()!;

    internal static Node Arrange(Node scene)
    {
        foreach (var picture in scene.AllBelow<Picture>().Where(p => Breed.Whole.Contains(p.Sprite?.Name ?? "")).ToArray()) picture.Node.Add(new Lively());
        return scene;
    }

    protected override void OnShown()
    {
        (last, facesRight, moved, blinks) = (Node.LocalPosition, false, double.MinValue, World.Time + 1 + World.Random.NextDouble() * 6);
        Picture.Acts = null;
    }

    protected override void OnFrame()
    {
        var way = Node.LocalPosition - last;
        last = Node.LocalPosition;
        if (Picture.Sprite?.Name is not { } name || !Breed.Whole.Contains(name))
        {
            Picture.Acts = null;
            return;
        }
        var far = way.Length();
        if (far is > Least and < Most) Go(name, way, far);
        else if (World.Time > moved + .1) Rest(name);
    }

    void Go(string name, Vector2 way, float far)
    {
        moved = World.Time;
        if (MathF.Abs(way.X) > Least) facesRight = way.X > 0 != Node.Scale.X < 0;
        // A stride is half as long as the animal.
        phase = (phase + Math.Min(.09f, far / Node.Width * 1.4f)) % 1;
        Show(name, MathF.Abs(way.Y) > MathF.Abs(way.X) ? Stances.Leaping : Stances.Striding(phase, isFast: far > Node.Width * .03f));
    }

    void Rest(string name)
    {
        var isBlinking = World.Time > blinks && World.Time < blinks + .14;
        if (World.Time > blinks + .2) blinks = World.Time + 4 + World.Random.NextDouble() * 5;
        if (isBlinking || facesRight) Show(name, Stances.Resting, isBlinking);
        else Picture.Acts = null;
    }

    void Show(string name, Moment moment, bool isAsleep = false)
    {
        animal ??= new();
        if (Picture.Acts is not null && ReferenceEquals(moment, shown) && isAsleep == animal.IsAsleep && name == animal.Who) return;
        (animal.Who, animal.IsAsleep, shown) = (name, isAsleep, moment);
        Picture.Acts = (canvas, box) => Doing.PaintMoving(canvas, box, animal, moment, facesRight);
    }
}
