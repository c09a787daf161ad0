namespace Kestova.Lessons;

/// <summary>Of many things only a few are there with each question, side by side.</summary>
public sealed class AFewAtATime : Component
{
    public Node[] things = [];

    /// <summary>The numbers of those that are there, from left to right: "5,2,9" for the first question …</summary>
    public string[] now = [];

    /// <summary>Where the first one stands, and how far it is to the next.</summary>
    public float from, step;

    /// <summary>Where they are, if that isn't side by side.</summary>
    public Vector2[] places = [];

    int shown = -1;

    /// <summary>For each question the thing that answers it, and those that follow it in their order. Each time they stand elsewhere.</summary>
    /// <param name="apart">Every so manieth of them follows.</param>
    public static string[] WithOthers(IReadOnlyList<Node> things, IEnumerable<string> answers, int apart = 1, int atOnce = 3) =>
    [
        .. answers.Select((answer, question) =>
        {
            var right = things.Index().First(thing => thing.Item.Name == answer).Index;
            return string.Join(',', Kit.Among(right, question, [.. Enumerable.Range(1, atOnce - 1).Select(next => (right + next * apart) % things.Count)]));
        }),
    ];

    protected override void OnFrame()
    {
        if (Node.Question() is not { } asked || Math.Clamp(asked, 0, now.Length - 1) is var question && question == shown) return;
        shown = question;
        int[] there = [.. now[question].Split(',').Select(int.Parse)];
        foreach (var (i, thing) in things.Index())
        {
            // What comes back hasn't just been found.
            if (!thing.Active)
            {
                thing.Child("right")?.Hide();
                thing.Child("Number")?.Show();
                thing.Child("Text")?.Hide();
            }
            thing.Active = there.Contains(i);
        }
        foreach (var (place, i) in there.Index()) things[i].Position = places.Length > 0 ? places[place] : new(from + place * step, things[i].Position.Y);
    }
}
