using static Kestova.Engine.Make;

namespace Kestova.Lessons;

/// <summary>
/// Lies on a friend who shows on the child's own sheet how something is written: he hops onto it, small, runs along the letter with his pen, and goes home. Then it's the child's turn.
/// </summary>
public sealed class ShowsHow : Component
{
    const float Small = .5f, Hop = .4f, Pace = 44;

    public LetterGuide? sheet;

    /// <summary>What he writes with; its lower left corner is the tip.</summary>
    public Sprite pen = "✏️";

    (Vector2 Place, Vector2 Scale, Pose Pose, bool Right)? home;
    readonly List<Tween> moves = [];
    Routine? showing;
    Node? held;

    [NotStored] public bool IsWriting { get; private set; }

    /// <summary>Puts a fresh letter on the sheet.</summary>
    /// <param name="shows">He writes it first.</param>
    /// <param name="stays">And what he has written stays there.</param>
    public void Bring(string text, bool shows = true, bool stays = false)
    {
        showing?.Stop();
        GoHome(0);
        sheet!.Pace = shows ? Pace : 0;
        sheet.Text = text;
        if (sheet.Pen is { } child) child.Enabled = !shows;
        if (shows) showing = Run(Write(stays));
    }

    // A model that writes itself needs nobody to bring it.
    protected override void OnFrame()
    {
        if (!IsWriting && sheet is { Pace: > 0, IsWritten: false, Node.Shown: true }) showing = Run(Write(stays: true));
    }

    protected override void OnHidden() => GoHome(0);

    Steps Write(bool stays)
    {
        var actor = Node.Get<Actor>()!;
        // He may still be on his way home from the letter before.
        home ??= (Node.Position, Node.Scale, actor.Pose, actor.FacesRight);
        IsWriting = true;
        actor.Pose = Pose.Point;
        var size = Node.Height * .36f;
        held = Node.Add(Pic(pen, -Node.Width * .62f, -Node.Height * .06f, size));
        // From his feet to the pen's tip.
        var reach = (held.Position - new Vector2(size, size) * .44f + new Vector2(0, Node.Height / 2)) * Small;
        moves.Add(Node.ScaleTo(Small, Hop));
        var (from, step) = (Node.WorldPosition, 0f);
        while (!sheet!.IsWritten || step < 1)
        {
            step = Math.Min(1, step + (float)World.Tick / Hop);
            var to = sheet.Tip - reach;
            // He jumps there in a bow, and then slides from stroke to stroke.
            Node.WorldPosition = step < 1 ? Vector2.Lerp(from, to, step) + new Vector2(0, MathF.Sin(step * MathF.PI) * 160) : Vector2.Lerp(Node.WorldPosition, to, .45f);
            // Wherever the letter goes, he looks at his pen.
            actor.FacesRight = false;
            yield return Wait.Frame;
        }
        yield return .25f;
        GoHome(Hop);
        if (stays) yield break;
        sheet.Pace = 0;
        sheet.Text = sheet.Text;
        if (sheet.Pen is { } child) child.Enabled = true;
    }

    void GoHome(float seconds)
    {
        foreach (var move in moves) move.Stop();
        moves.Clear();
        held?.Destroy();
        IsWriting = false;
        if (home is not var (place, scale, pose, right)) return;
        var actor = Node.Get<Actor>()!;
        (actor.Pose, actor.FacesRight) = (pose, right);
        if (seconds == 0) (Node.Position, Node.Scale) = (place, scale);
        // He looks where he goes, and then at the child's letter again.
        else moves.AddRange([Node.MoveTo(place, seconds).Then(() => After(.1f, () => actor.FacesRight = right)), Node.ScaleTo(scale, seconds)]);
    }
}
