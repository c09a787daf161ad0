namespace Kestova.Lessons;

/// <summary>Of many things only a few are there with each question, side by side.</summary>
public sealed class AFewAtATime : Component
{
    public Node[] things = [];

    /// <summary>The numbers of those that are there, from left to right: "5,2,9" for the first question …</summary>
    public string[] now = [];

    /// <summary>Where the first one stands, and how far it is to the next.</summary>
    public float from, step;

    int shown = -1;

    protected override void OnFrame()
    {
        if (Node.Above<QuizPart>() is not { } quiz || Math.Clamp(quiz.questionNum, 0, now.Length - 1) is var question && question == shown) return;
        shown = question;
        int[] there = [.. now[question].Split(',').Select(int.Parse)];
        foreach (var (i, thing) in things.Index()) thing.Active = there.Contains(i);
        foreach (var (place, i) in there.Index()) things[i].Position = new(from + place * step, things[i].Position.Y);
    }
}
