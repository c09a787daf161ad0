namespace Kestova.Camps;

public class C10_L04_V1 : IntroModel;

/// <summary>
/// Each picture has two questions, and each answer changes it: the next child takes the place of the one before.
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
        if (obj.Length * Pair < problems.Length || obj.Any(o => o.Children.Count <= Pair))
            yield return "a picture for each pair of questions: before, and after each answer";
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
        obj[Picture].Children.ShowOnly(Place + 1);
        return base.ClickedRight(t);
    }
}

/// <summary>Its first child has a light for each question: "active" for the present one, "grey" for those that are done.</summary>
public class C10_L04_V8 : AskedAgain
{
    protected override void TellQuestion()
    {
        foreach (var (i, light) in Node[0].Children.Index().Take(questionNum + 1))
        {
            light.Child("active")?.Active = i == questionNum;
            light.Child("grey")?.Active = i < questionNum;
        }
        base.TellQuestion();
    }
}

public class C10_L04_V7 : GapCards;

public class C10_L04_V2 : PatientCards;

public class C10_L04_V3 : PatientCards;

/// <summary>The words of a sentence lie there as soon as it can be answered: a quick finger never meets those of the last one.</summary>
public class C10_L04_V9 : DraggedWords
{
    /// <summary>For each sentence the words that lie beside the right one: <c>"chop, recipe"</c>.</summary>
    public string[] others = [];

    protected override void TellQuestion()
    {
        Node[] words = [.. Choices.Where(word => IsAnswer(word) || others[questionNum].Split(", ").Contains(word.Name))];
        foreach (var word in dragItemsList)
        {
            word.Active = words.Contains(word);
            // One that was right before can be taken again.
            word.Get<DraggableItem>()!.isRightDropped = false;
            word.Parent!.Hide();
        }
        var few = quizPanel!.Below<FewAtOnce>()!;
        (few.cards, few.homes) = (words, [.. words.Select(word => word.Parent!)]);
        few.SetOut([.. words.Where(IsAnswer)], questionNum);
        quizPanel["pictures"].Children.ShowOnly(questionNum);
        base.TellQuestion();
    }
}
