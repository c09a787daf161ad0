/*
 * Gives balloon games their balloons and the ways these react to a finger. Balloons.Balloon builds
 * a group with the full balloon as child 0 and the burst as child 1, and BalloonPart's helpers
 * reach both by these indices, so their order must stay. Pop and Shiver are steps that take time,
 * while Mend and Stretch return at once. BalloonPart also watches the pointer from frame to frame
 * to show where a tap landed.
 */
using static Kestova.Engine.Make;
using static Kestova.Lessons.Kit;

namespace Kestova.Lessons;

/// <summary>Balloons to pop. A balloon's first child is the balloon, its second the burst. Where the finger taps, a pin shows.</summary>
public abstract class BalloonPart : IntroPart
{
    public Node? pin;

    /// <summary>
    /// Holds the state of the last frame, so that a press is noticed in the frame in which it
    /// begins and a held or dragging finger doesn't move the pin.
    /// </summary>
    bool wasDown;

    // The buttons come when the game says so, not when a line has been told.
    protected override void OnFrame()
    {
        var down = World.Pointer.IsDown;
        if (down && !wasDown && pin is not null)
        {
            pin.Show();
            pin.PointAt(World.Pointer.Position);
        }
        wasDown = down;
    }

    public override void PlayContent(int order)
    {
        // A pin left from the content before would point at nothing, so it goes before the new
        // content starts. Without a pin, taps just leave no mark.
        pin?.Hide();
        base.PlayContent(order);
    }

    protected static void Mend(Node balloon)
    {
        // A Shiver that is stopped between its steps leaves the zoom above 1, so it is set back
        // along with the children.
        balloon.Zoom = 1;
        balloon[0].Show();
        balloon[1].Hide();
    }

    protected static Steps Pop(Node balloon, float seconds)
    {
        Player.PlayBalloonRightClickClip();
        balloon.ThrowStars();
        balloon[0].Hide();
        balloon[1].Show();
        yield return seconds;
        // Now both children are hidden, and the balloon stays gone until Mend shows child 0 again.
        balloon[1].Hide();
    }

    protected static Steps Shiver(Node balloon)
    {
        Player.PlayBalloonWrongClickClip();
        foreach (var scale in new[] { 1.02f, 1.05f, 1.02f })
        {
            balloon.Zoom = scale;
            yield return .2f;
        }
        balloon.Zoom = 1;
    }

    protected static void Stretch(Node balloon)
    {
        Player.PlayBalloonWrongClickClip();
        // The way back starts when the way up has ended; started together, both would pull at the
        // same scale.
        balloon.ScaleTo(new Vector2(1, 1.05f), .25f).Then(() => balloon.ScaleTo(1, .25f));
    }
}

/// <summary>How a balloon looks.</summary>
public static class Balloons
{
    public static readonly Color[] Colours = [Color.Green, Color.Blue, "#E5303F", Color.Yellow, Color.Purple, Color.Orange];

    public static Node Balloon(Color colour, float x, float y, Action<int> touched, int number, string text = "", float size = 220) =>
        Group($"balloon {number}", x, y, size, size * 1.25f, Full(colour, 0, 0, size, text), Later(Pic("💥", 0, 0, size * 1.1f))).Calls(touched, number);

    /// <summary>The balloon itself, in a light wind; once it is hidden there is nothing to touch.</summary>
    public static Node Full(Color colour, float x, float y, float size, string text = "") => Group("full", x, y, size, size * 1.25f,
        new Shape { Color = Color.Clear },
        new Animator { Motions = [new() { Name = "sway", Length = 4, Loop = true, IsCalm = true, Tracks = [Track.Of("", Moves.Turn, (0, -3), (2, 3), (4, -3))] }] },
        new Node("string") { Position = new(0, -size * .75f), With = { new Line { Points = [.. Enumerable.Range(0, 13).Select(i => new Vector2(MathF.Sin(i * .6f) * size * .04f, size * (.2f - i * .045f)))], Thickness = 5, Color = Color.SoftInk, Touchable = false } } },
        new Node("skin") { Size = new(size * 1.25f, size * 1.25f), With = { new Picture("plain balloon") { Color = colour.Lighter(.12f), Touchable = false } } },
        new Node("shine") { Position = new(-size * .2f, size * .28f), Size = new(size * .16f, size * .26f), Angle = -25, With = { new Shape { Oval = true, Color = Color.White.Fade(.6f), Touchable = false } } },
        text == "" ? null : Text(text, size * .55f, 0, 0, size * .8f, size * .9f, Color.White, weight: 800));
}
