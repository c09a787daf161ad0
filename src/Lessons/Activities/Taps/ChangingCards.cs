namespace Kestova.Lessons;

/// <summary>
/// A card that is found changes for good: of its children the one that identi2 names for the question goes, and that of identi comes. A mark "select" shows
/// which card it was.
/// </summary>
public class ChangingCards : CardQuizPart
{
    public string[] identi = [], identi2 = [];

    protected override string[] Signs => ["wrong"];

    public override IEnumerable<string> Lacks()
    {
        if (identi.Length < problems.Length || identi2.Length < problems.Length) yield return "an entry in identi and identi2 for each question";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override Steps ClickedRight(Node t)
    {
        Close();
        var mine = Round;
        Select(t.Child("select"));
        t.Child(identi2[questionNum])?.Hide();
        t.Child(identi[questionNum])?.Show();
        yield return Praise(t);
        if (mine == Round) Run(CorrectAnswer());
        Selected(t.Child("select"));
        yield return 1;
    }

    protected virtual void Select(Node? mark) => mark?.Show();

    /// <summary>The answer counts now.</summary>
    protected virtual void Selected(Node? mark) { }
}
