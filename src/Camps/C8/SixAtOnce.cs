namespace Kestova.Camps;

/// <summary>Of many things only six are there with each question, and so much larger: those that are asked for, and four others.</summary>
public sealed class SixAtOnce : OnEachQuestion<FindsAll>
{
    const int Six = 6;

    public Node[] Things = [];
    public float Size = 400;

    /// <summary>The names of the others, where it matters which ones they are.</summary>
    public string Others = "";

    /// <summary>Where they are.</summary>
    public Vector2[] Places = [.. Kit.InRows(Six, 3, 560, 420, 60, 90)];

    protected override void SetOut(FindsAll quiz, int asked)
    {
        var right = Things.Where(thing => quiz.problems[asked]._answer.Names(thing.Name)).ToArray();
        // Two belong to each question: one of each of the next four.
        var others = Others != ""
            ? Things.Where(thing => Others.Names(thing.Name))
            : Enumerable.Range(1, Places.Length - right.Length).Select(i => Things[(asked + i * 2) % quiz.problems.Length * 2 + i % 2]);
        Node[] now = [.. right.Concat(others).OrderBy(thing => (Array.IndexOf(Things, thing) * 7 + asked * 5) % 11)];
        foreach (var thing in Things) thing.Active = now.Contains(thing);
        foreach (var (thing, at) in now.Zip(Places))
        {
            thing.Child("right")?.Hide();
            thing.Child("img")?.Show();
            (thing.Position, thing.Scale) = (at, new(Size / thing.Width));
        }
    }
}
