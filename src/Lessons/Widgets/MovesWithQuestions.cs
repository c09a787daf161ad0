namespace Kestova.Lessons;

/// <summary>With each question it is somewhere else, and perhaps of another size. Where it has no place it isn't there.</summary>
public sealed class MovesWithQuestions : Component
{
    public Vector2?[] At = [];
    public float[] Sizes = [];

    /// <summary>So long it is on its way.</summary>
    public float Seconds;

    int asked = -1;

    // What has been hidden is in its place at once.
    protected override void OnShown() => Go(0);

    protected override void OnFrame()
    {
        if (Node.Question() != asked) Go(Seconds);
    }

    void Go(float seconds)
    {
        if (Node.Question() is not (>= 0 and var question) || question >= At.Length) return;
        asked = question;
        (Node.Opacity, Node.Touchable) = At[asked] is null ? (0, false) : (1, true);
        if (At[asked] is not { } place) return;
        var size = Sizes.Length > 0 ? Sizes[asked] : 1;
        if (seconds == 0) (Node.Position, Node.Scale) = (place, new(size));
        else
        {
            Node.MoveTo(place, seconds).Ease(Ease.InOut);
            Node.ScaleTo(size, seconds).Ease(Ease.InOut);
        }
    }
}
