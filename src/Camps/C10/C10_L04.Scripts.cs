namespace Kestova.Camps;

public class C10_L04_V1 : IntroModel;

/// <summary>
/// Each picture has two questions, and its second answer changes it: the first child gives way to the second.
/// "txt" has a line for each of both, in which the sentences of all pictures wait.
/// </summary>
public class C10_L04_V5 : CardQuizPart
{
    const int Pair = 2;

    public Node[] obj = [];

    int Picture => questionNum / Pair;
    int Place => questionNum % Pair;

    public override IEnumerable<string> Lacks()
    {
        if (obj.Length * Pair < problems.Length || obj.Any(o => o.Children.Count < Pair))
            yield return "a picture, before and after, for each pair of questions";
        if (Node.Child("txt") is not { Children.Count: Pair } lines || lines.Children.Any(l => l.Children.Count < obj.Length))
            yield return "two lines in \"txt\" with a sentence for each picture";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void TellQuestion()
    {
        obj.ShowOnly(Picture);
        foreach (var (i, line) in Node["txt"].Children.Index())
        {
            line.Active = i <= Place;
            line.Children.ShowOnly(Picture);
        }
        base.TellQuestion();
    }

    public override Steps ClickedRight(Node t)
    {
        Node["txt"][Place][Picture]["gap"]["text"].Get<Label>()!.Text = t.Get<CardIdentifier>()?._description ?? "";
        if (Place == 1) obj[Picture].Children.ShowOnly(1);
        return base.ClickedRight(t);
    }
}
