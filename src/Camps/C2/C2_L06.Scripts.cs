/*
 * Gives a song its letters q to v, and shifts quiz answers among their own places when a page is
 * shown.
 */
namespace Kestova.Camps;

public class C2_L06_V4 : LetterSong
{
    public C2_L06_V4() => alphabet = ["q", "r", "s", "t", "u", "v"];

    protected override (float, float, float, float, float) Pace => (.5f, .5f, 0, 3.7f, 3);
}

/// <summary>Lies on a question's page: the answers sit in another order then.</summary>
public sealed class ChangesPlaces : Component
{
    public Node[] Answers = [];
    public int By;

    protected override void OnShown()
    {
        // Sorting first makes repeated showings give the same order.
        float[] places = [.. Answers.Select(answer => answer.Position.X).Order()];
        // With three places and By 1, the last answer wraps to the leftmost.
        foreach (var (i, answer) in Answers.Index()) answer.Position = new(places[(i + By) % places.Length], answer.Position.Y);
    }
}
