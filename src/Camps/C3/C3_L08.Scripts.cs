namespace Kestova.Camps;

/// <summary>First tap who does it, then what it is done with: "dragon,crown". Cards that are found leave the board.</summary>
public class C3_L08_V2 : CardQuizPart
{
    /// <summary>The first of the two is found, and this is it.</summary>
    public bool isfirstAnswer;
    public Node? firstClickedTrans;

    protected override int? FirstDrawn => 0;

    protected override bool AsksAgain => true;

    string[] Wanted => Current!._answer.Split(',');

    public void OnCatchPanelClick(Node panel)
    {
        if (!canClick || isfirstAnswer) return;
        if (panel.Name == Wanted[0])
        {
            isfirstAnswer = true;
            firstClickedTrans = panel;
            Run(ClickedRight(panel));
        }
        else Run(ClickWrong(panel));
    }

    public override void OnCardClick(CardIdentifier card)
    {
        if (!canClick || !isfirstAnswer) return;
        currentCard = card;
        if (Wanted[1] == card._identifier) Run(SecondClickedRight(card.Node));
        else Run(ClickWrong(card.Node));
    }

    public override Steps ClickedRight(Node t)
    {
        t.Child("right")?.Show();
        yield return 1;
    }

    protected virtual Steps SecondClickedRight(Node card)
    {
        Close();
        card.Child("right")?.Show();
        if (firstClickedTrans is { } catcher) Catch(card, catcher);
        yield return 1;
        card.Hide();
        // Whoever has caught it wears it until the next question.
        firstClickedTrans?.Child("has")?.Child(card.Name)?.Show();
        Run(CorrectAnswer());
        Forget();
    }

    /// <summary>Who catches it jumps, and has it above the head.</summary>
    static void Catch(Node card, Node catcher)
    {
        card.Raised = true;
        card.MoveTo(catcher, .6f);
        new[] { catcher }.JumpTogether();
    }

    void Forget()
    {
        isfirstAnswer = false;
        firstClickedTrans?.Child("right")?.Hide();
    }

    public override void NextQuestion()
    {
        // Whoever holds nothing may catch anything.
        if (passedProblems.Count < problems.Length) foreach (var thing in firstClickedTrans?.Child("has")?.Children ?? []) thing.Hide();
        // Who was right for a question that is skipped may be wrong for the next.
        Forget();
        // It flies past again, and is one of many.
        currentCard?.Node.Child("right")?.Hide();
        base.NextQuestion();
    }
}

/// <summary>Drag what is named to its place. Each right one shows the next of the rewards, and nothing is counted.</summary>
public class C3_L08_V7 : CardDragReturn
{
    const float Rest = 1;

    /// <summary>One for each question.</summary>
    public Node[] _princessList = [];

    public override void NextQuestion()
    {
        if (questionNum >= problems.Length) return;
        ShowPrincess(questionNum);
        base.NextQuestion();
    }

    public void ShowPrincess(int question) => _princessList.ShowOnly(question);

    public override Steps ClickedRight(Node t)
    {
        Close();
        var mine = Round;
        yield return Praise(t, rings: false);
        if (mine == Round) NextQuestion();
    }

    // The last reward is to be seen, too.
    public override void FinishPart() => After(Rest, base.FinishPart);
}

/// <summary>Somebody climbs up beside a letter while it is written, and is down again for the next one.</summary>
public sealed class ClimbsWithTheLetter : Component
{
    const float Strokes = 2, Height = 620;

    string letter = "";
    int done, left, most;
    float foot;

    protected override void OnShown() => foot = Node.LocalPosition.Y;

    protected override void OnFrame()
    {
        var guide = Node.Above<TracePart>()!.guide!;
        var way = guide.Way.Count;
        if (guide.Text != letter) (letter, done, left, most) = (guide.Text, 0, way, way);
        // A finger that strays goes back only a little.
        else if (way > left + 15) (done, most) = (done + 1, way);
        left = way;
        var part = guide.IsDone ? 1 : Math.Clamp((done + 1 - left / Math.Max(1f, most)) / Strokes, 0, 1);
        var at = Node.LocalPosition;
        Node.LocalPosition = at with { Y = at.Y + (foot + part * Height - at.Y) * .15f };
    }
}
