namespace Kestova.Camps;

/// <summary>
/// Each question has answers of its own, to tap or to write. They are in "answers", a child for each question.
/// A card beside a field is right when the answer stands there.
/// </summary>
public class OwnAnswers : CardQuizPart
{
    protected Node Answers => Node["answers"];

    public override IEnumerable<string> Lacks()
    {
        if ((Node.Child("answers")?.Children.Count ?? 0) < problems.Length) yield return "a child of \"answers\" for each question";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override string? Expects(InputField field) => Current?._answer;

    protected override void OnStart()
    {
        base.OnStart();
        foreach (var own in Answers.Children)
            own.Below<InputField>()?.Submitted.Add(_ => OnCardClick(own.Below<CardIdentifier>()!));
    }

    protected override void TellQuestion()
    {
        Answers.Children.ShowOnly(questionNum);
        base.TellQuestion();
    }

    public override void OnCardClick(CardIdentifier card)
    {
        if (card.Node.Parent?.Below<InputField>() is not { } field) base.OnCardClick(card);
        else if (canClick) Run(field.Text == Current?._answer ? ClickedRight(card.Node) : ClickWrong(card.Node));
    }
}

/// <summary>
/// A question with what is seen meanwhile, its answers, and what is said to the right one and to the others. Without answers the child writes.
/// </summary>
sealed record Own(string Who, string Line, Node Seen, string Answer, string Right, string Wrong, params IReadOnlyList<(string Name, Sprite? Picture)> Answers)
{
    /// <summary>The whole page after the right answer.</summary>
    public Node? Then { get; init; }
}

static class OwnAnswersScenes
{
    // The picture fills the stage, and the answers hang at its right edge.
    const float Right = 730;

    /// <summary>A large picture for each question, and below it the answers.</summary>
    public static Node Of(OwnAnswers part, Place place, params IReadOnlyList<Own> asked)
    {
        var answers = asked.Select(a => a.Answers.Count == 0 ? Written(a.Answer) : Cards(a.Answers)).ToArray();
        var pages = asked.Zip(answers, (a, cards) =>
        {
            var seen = Seen(a);
            if (a.Then is null) return seen;
            var then = Later(a.Then);
            cards.First(card => card.Name == a.Answer)["right"].Add(new ComesAlive { Waits = seen, Does = then });
            return AsOne(seen, then);
        }).ToArray();
        part.problems = [.. asked.Select(a => a.Who.Asks(a.Line, a.Answer))];
        part.cardTransList = [.. answers.SelectMany(cards => cards).Where(card => card.Child("right") is not null)];
        part.cards = [.. asked.SelectMany(a => (a.Answers.Count == 0 ? [(a.Answer, null)] : a.Answers).Select(answer => new Card
        {
            _identifier = answer.Name,
            _sprite = answer.Picture,
            _rightdescription = a.Right == "" ? null : a.Right,
            _rightaudio = a.Right == "" ? null : Spoken(a.Right, a.Who),
            _wrongdescription = a.Wrong == "" ? null : a.Wrong,
            _wrongaudio = a.Wrong == "" ? null : Spoken(a.Wrong, a.Who),
        }))];
        return On(place, Scene(part,
            Group("seen", 0, 0, 0, 0, [new TurnsWithQuestions(), .. pages.Select((page, i) => i == 0 ? page : Later(page))]),
            Group("answers", 0, 0, 0, 0, answers.Select((cards, i) => i == 0 ? AsOne(cards) : Later(AsOne(cards))))));
    }

    /// <summary>Sentences that are true or false, each on a whole page. When the child has decided, the second page shows how it really is.</summary>
    public static Node TrueOrFalse(OwnAnswers part, Place place, string who, params IReadOnlyList<(string Line, bool IsTrue, string Right, string Wrong, Node Seen, Node Then)> asked)
    {
        var answers = asked.Select(a =>
        {
            Node[] cards = [CardNode("true", 400, 190, 730, 150), CardNode("false", 400, 190, 730, -90)];
            foreach (var card in cards) card["face"]["text"].Get<Label>()!.FontSize = 72;
            cards[a.IsTrue ? 0 : 1]["right"].Add(new ComesAlive { Waits = a.Seen, Does = Later(a.Then) });
            return cards;
        }).ToArray();
        part.problems = [.. asked.Select(a => who.Asks(a.Line, a.IsTrue ? "true" : "false"))];
        part.cardTransList = [.. answers.SelectMany(cards => cards)];
        part.cards = [.. asked.SelectMany(a => new[] { "true", "false" }.Select(word => new Card
        {
            _identifier = word,
            _rightdescription = a.Right,
            _rightaudio = Spoken(a.Right, who),
            _wrongdescription = a.Wrong,
            _wrongaudio = Spoken(a.Wrong, who),
        }))];
        return On(place, Scene(part,
            new Approach { Enough = 0 },
            new Node("seen") { With = { new TurnsWithQuestions(), asked.Select((a, i) => i == 0 ? Both(a) : Later(Both(a))) } }.Fill(),
            Group("answers", 0, 0, 0, 0, answers.Select((cards, i) => i == 0 ? AsOne(cards) : Later(AsOne(cards))))));

        static Node Both((string, bool, string, string, Node Seen, Node Then) asked) => new Node("page") { With = { asked.Seen, asked.Then } }.Fill();
    }

    // Whatever is seen makes room for the answers; the place stays where it is.
    static Node Seen(Own asked)
    {
        const float size = .86f;
        var page = asked.Seen.Copy();
        page.Show();
        var there = Group("there", -230, -50, 0, 0).Sized(size);
        foreach (var thing in page.Children.Where(c => c.Below<Backdrop>() is null).ToArray())
        {
            // What reaches from side to side still does.
            if (thing.Width > 1500) (thing.Scale, thing.Position) = (thing.Scale with { X = thing.Scale.X * 1.5f }, thing.Position);
            there.Add(thing);
        }
        page.Add(there);
        return Group("question", 0, 0, World.Width, World.Height, page);
    }

    static Node[] Cards(IReadOnlyList<(string Name, Sprite? Picture)> answers)
    {
        const float width = 300, height = 230, highest = 230, step = height + 24;
        var letters = OneSize(answers.Select(a => a.Name), width - 50, 62);
        return [.. answers.Select((a, i) =>
        {
            var card = CardNode(a.Name, width, height, Right, highest - i * step);
            card["face"]["text"].Get<Label>()!.FontSize = letters;
            return card;
        })];
    }

    // A board to write on, and the card that hands it in.
    static Node[] Written(string answer)
    {
        var board = TypingBoard(out _, out var send);
        send.Name = answer;
        return [board, send.With(RightMark(92, 92), Group("face", 0, 0, 0, 0))];
    }
}
