namespace Kestova.Camps;

/// <summary>
/// Each question shows a picture, and two cards belong to it, in any order. Who has found both hears more about it: that is the question's _wrongDescription.
/// </summary>
public abstract class PicturedPairs : TwoTapPart
{
    /// <summary>Holds a picture for each question.</summary>
    public Node? _parent;

    public override IEnumerable<string> Lacks()
    {
        if (_parent is null) yield return "_parent with the pictures";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    /// <summary>So long the reply is left to sink in.</summary>
    protected virtual float Rest => 0;

    public override void NextQuestion() => Turn(NextNumber());

    public override void PreviousQuestion()
    {
        Turn(Math.Max(0, questionNum - 1));
        Buttons(true);
    }

    void Turn(int question)
    {
        ResetQuestion();
        if (question < QuestionCount) _parent?.Children.ShowOnly(question);
        Ask(question);
    }

    public override Steps CorrectAnswer()
    {
        var mine = Round;
        yield return .5f;
        if (mine == Round) yield return Run(Count());
        if (mine == Round) yield return Reply();
        yield return Rest;
        if (mine == Round) NextQuestion();
    }

    protected Wait Reply() => Narrate(Current?._wrongDescription ?? "", Current?._wrongAudio);

    protected Steps Count()
    {
        AddPoints();
        if (partType == Type.quiz) yield return 1.5f;
    }

    /// <summary>Does a mistake take the first card back, too?</summary>
    protected virtual bool TakesBack => true;

    public override Steps ClickWrong(Node t)
    {
        if (TakesBack) ResetQuestion();
        return base.ClickWrong(t);
    }

    public override void ShowWrongSign(Node? wrongSign) => ShowWrongSign2(wrongSign);
}

static class PairsBesidePages
{
    /// <summary>Pages that fill the stage, and cards at their right side: first those of the first half, and when one is found, the others. A page goes on when its child "right" shows.</summary>
    public static Node Of(PicturedPairs part, IReadOnlyList<(string Name, Sprite Picture)> cards, params IReadOnlyList<Node> pages)
    {
        const float step = 203, width = 250, height = 190;
        var half = cards.Count / 2;
        part.cards = [.. cards.Select(c => new Card { _identifier = c.Name, _sprite = c.Picture })];
        // In each half the right card is somewhere else each time, and the others follow it round.
        Vector2? At(int card, int question)
        {
            var answer = part.problems[question]._answer!.Split(',')[card / half];
            var right = cards.Index().First(c => c.Item.Name == answer).Index;
            return new(796, 285 - (card - right + half + FewAtOnce.PlaceFor(question + card / half * 7, half)) % half * step);
        }
        part.cardTransList = [.. cards.Select((c, i) => CardNode(c.Name, width, height, 796, 285 - i % half * step).Add(new MovesWithQuestions { At = [.. pages.Select((_, question) => At(i, question))] }).Node)];
        part._parent = new Node("pages")
        {
            With = { pages.Select((page, i) =>
        {
            var seen = new Node("page") { With = { page } }.Fill();
            seen.Add(Later("right", AsOne(new TellsOn { pictures = seen })));
            return Snapshots.Waits(i, seen);
        }) }
        }.Fill();
        return Scene(part, [part._parent, Group("halves", 0, 0, 0, 0, new HalfAtOnce { Cards = part.cardTransList }), .. part.cardTransList]);
    }
}

/// <summary>As soon as a card of the first half is right, the second half takes its place.</summary>
public sealed class HalfAtOnce : Component
{
    public Node[] Cards = [];

    protected override void OnFrame()
    {
        var half = Cards.Length / 2;
        var isSecond = Cards[..half].Any(card => card["right"].Active);
        for (var i = 0; i < Cards.Length; i++) Cards[i].Active = i >= half == isSecond;
    }
}
