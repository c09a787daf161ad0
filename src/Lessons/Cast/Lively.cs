/*
 * Compares the node's place with that of the frame before and chooses from the step whether the
 * animal walks, leaps or rests. Go and Rest pick the moment, and Show hands it to the picture as a
 * painter in Acts. Without one, the picture is left as it is.
 */
namespace Kestova.Lessons;

/// <summary>Lets the picture of an animal trot while it is moved, leap when it goes up, look where it goes, and blink now and then.</summary>
public sealed class Lively : Component
{
    // Whatever is faster jumps to another place.
    const float Least = .4f, Most = 90;

    Now? shown;
    Vector2 last;
    float phase;
    bool facesRight;
    double moved, blinks;

    Picture Picture => Node.Get<Picture>()!;

    internal static Node Arrange(Node scene)
    {
        // The array ends the search before components are added to what it walks through.
        foreach (var picture in scene.AllBelow<Picture>().Where(p => Formed.Pictured.Contains(p.Sprite?.Name ?? "")).ToArray()) picture.Node.Add(new Lively());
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
        // Kept up to date even while Antics is there, so that its movements don't count as one big
        // step afterwards.
        last = Node.LocalPosition;
        if (Node.Get<Antics>() is not null) return;
        if (Picture.Sprite?.Name is not { } name || !Formed.Pictured.Contains(name))
        {
            Picture.Acts = null;
            return;
        }
        var far = way.Length();
        // A pause of up to a tenth of a second keeps the last pose, so that uneven steps don't
        // make it flicker.
        if (far is > Least and < Most) Go(name, way, far);
        else if (World.Time > moved + .1) Rest(name);
    }

    void Go(string name, Vector2 way, float far)
    {
        moved = World.Time;
        // A mirrored node turns the picture round once more, hence the comparison. Steps that go
        // almost straight up or down keep the old side.
        if (MathF.Abs(way.X) > Least) facesRight = way.X > 0 != Node.Scale.X < 0;
        // A stride is half as long as the animal.
        phase = (phase + Math.Min(.09f, far / Node.Width * 1.4f)) % 1;
        Show(name, MathF.Abs(way.Y) > MathF.Abs(way.X) ? new(Pose.Jump) : new(Pose.Walk, Moves: true, Time: Formed.TimeOf(phase)));
    }

    void Rest(string name)
    {
        var isBlinking = World.Time > blinks && World.Time < blinks + .14;
        // The next blink comes 4 to 9 seconds later, and only once this one, .14 seconds long, is
        // over.
        if (World.Time > blinks + .2) blinks = World.Time + 4 + World.Random.NextDouble() * 5;
        if (isBlinking || facesRight) Show(name, new(Pose.Stand, Blinks: isBlinking));
        else (Picture.Acts, shown) = (null, null);
    }

    void Show(string name, Now now)
    {
        if (Picture.Acts is not null && now == shown) return;
        shown = now;
        // The side is read from the field when it paints, but name and moment are those of this
        // call.
        Picture.Acts = (canvas, box) => Doing.PaintPet(canvas, box, name, now, facesRight: facesRight);
    }
}
