namespace Kestova.Camps;

public class C10_L01_V1 : IntroModel;
public class C10_L01_V2 : IntroModel;

/// <summary>
/// What happened? Each picture, a child of the first one, has three sentences. "txt" has a line for each of them, and "btn" the cards that fit there.
/// </summary>
public class C10_L01_V4 : CardQuizPart
{
    const int Sentences = 3;
    const string Happened = "What happened? Do you know?";

    /// <summary>Asked about each picture before anything else.</summary>
    public Clip? happened;

    int Picture => questionNum / Sentences;

    // In a line the sentences of all pictures wait.
    Node Line => Node["txt"][questionNum % Sentences];

    public override IEnumerable<string> Lacks()
    {
        foreach (var name in new[] { "btn", "txt" })
            if (Node.Child(name)?.Children.Count != Sentences) yield return $"a child \"{name}\" with three children";
        if (Node["txt"].Children.Prepend(Node[0]).Any(n => n.Children.Count * Sentences < problems.Length))
            yield return "a picture with its sentences for three questions each";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void TellQuestion()
    {
        Node["btn"].Children.ShowOnly(questionNum % Sentences);
        Run(lightup(Line));
        if (questionNum % Sentences > 0) return;
        foreach (var changing in Node["txt"].Children.Prepend(Node[0])) changing.Children.ShowOnly(Picture);
        Begin(questiondelay());
    }

    public Steps questiondelay()
    {
        Node[] later = [Node["btn"], Node["txt"]];
        foreach (var part in later) part.Hide();
        yield return Narrate(Happened, happened);
        Player.ShowDescText("");
        foreach (var part in later) part.Show();
    }

    public Steps lightup(Node t)
    {
        t.Hide();
        yield return .2f;
        t.Show();
    }

    public override Steps ClickedRight(Node t)
    {
        Close();
        var mine = Round;
        var card = t.Get<CardIdentifier>()!;
        Line[Picture]["gap"]["text"].Get<Label>()!.Text = card._description ?? "";
        t["right"].Show();
        if (card._rightaudio is { } told) yield return Narrate(card._rightdescription, told);
        t["right"].Hide();
        if (mine == Round) NextQuestion();
    }
}

/// <summary>
/// First a card of the first six, "0" to "5", and then the one that belongs to it, in any order. "btn" holds both groups, and a hint while none is chosen;
/// each card of the first group has two pictures among the part's first children: one is seen while its owner is looked for, the other one tells what happened.
/// </summary>
public class C10_L01_V5 : CardQuizPart
{
    const int First = 6;

    /// <summary>The card of the first group that was chosen last.</summary>
    [NotStored] public string prevIdentifier = "";

    /// <summary>A card of the first group may be chosen.</summary>
    [NotStored] public bool prevFlag = true;

    Node Clues => Node["btn"][0];
    Node Owners => Node["btn"][1];
    Node Hint => Node["btn"][2];

    protected override bool? IsRight(Node choice) => choice.Get<CardIdentifier>() is not { _identifier: var name } ? null
        : Owners["mask"].Active ? int.Parse(name) < First : name == problems[int.Parse(prevIdentifier)]._answer;

    public override IEnumerable<string> Lacks()
    {
        if (problems.Length < First || Node.Children.Count < First * 2) yield return "a question and two pictures for each card of the first group";
        if (Node.Child("btn")?.Children.Count != 3) yield return "a child \"btn\" with both groups and a hint";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void TellQuestion()
    {
        Player.ShowDescText("");
        prevFlag = true;
        Choose(-1);
    }

    void Choose(int clue)
    {
        Owners.Show();
        Hint.Active = Owners["mask"].Active = clue < 0;
        Clues.Active = clue < 0;
        // The last three lie side by side, and nearer.
        Node[] left = [.. Clues.Children.Where(card => card.Active)];
        if (left.Length <= First / 2)
            foreach (var (i, card) in left.Index())
                (card.Position, card.Scale) = (new((i - (left.Length - 1) / 2f) * 600, -60), new(1.3f));
        // Whose it is and two others, each time in another order.
        int[] three = clue < 0 ? [] : [.. new[] { clue, (clue + 1) % First, (clue + 3) % First }.OrderBy(i => (i * 3 + clue) % 7)];
        foreach (var (i, owner) in Owners.Children.SkipLast(1).Index())
        {
            var place = Array.IndexOf(three, i);
            owner.Active = place >= 0;
            owner.Position = new(225 + (place - 1) * 450, owner.Position.Y);
        }
        for (var i = 0; i < First * 2; i++) Node[i].Active = i == clue * 2;
    }

    public override void OnCardClick(CardIdentifier card)
    {
        if (!canClick) return;
        var number = int.Parse(card._identifier);
        if (number < First)
        {
            if (!prevFlag) return;
            (prevIdentifier, prevFlag) = (card._identifier, false);
            Choose(number);
            Narrate(card._description, card._audio);
        }
        // Nobody is to be seen before there is something to ask about.
        else if (!Owners["mask"].Active)
        {
            currentCard = card;
            prevFlag = true;
            Run(IsRight(card.Node) == true ? ClickedRight(card.Node) : ClickWrong(card.Node));
        }
    }

    public override Steps ClickedRight(Node t)
    {
        Close();
        var mine = Round;
        var card = t.Get<CardIdentifier>()!;
        t["right"].Show();
        yield return Narrate(card._description, card._audio);
        var clue = int.Parse(prevIdentifier);
        Owners.Hide();
        Node[clue * 2].Hide();
        Node[clue * 2 + 1].Show();
        yield return Narrate(card._rightdescription, card._rightaudio);
        t["right"].Hide();
        Clues[clue].Hide();
        if (mine == Round) NextQuestion();
    }
}

/// <summary>The memory game with words and pictures. Each pair shows its child of "found" for a moment, and a crowd cheers when all are there.</summary>
public class C10_L01_V8 : CardPartA
{
    const float Turns = .8f, Stays = 2.4f;

    public Clip? hitCrowd;

    public override void CheckMatch()
    {
        if (IsPair(selectedCard1!, selectedCard2!))
            Run(Happens(Node["found"].Children.First(page => new[] { selectedCard1!, selectedCard2! }.Any(card => Identity(card)._identifier == page.Name))));
        base.CheckMatch();
    }

    Steps Happens(Node page)
    {
        _isStarted = false;
        yield return Turns;
        page.Show();
        yield return Stays;
        // The last one stays.
        if (m_Remained == 0) yield break;
        page.Hide();
        _isStarted = true;
    }

    protected override void AllFound() => Run(Finish());

    public Steps Finish()
    {
        yield return Turns + Stays;
        yield return Narrate(null, hitCrowd);
        FinishPart();
    }
}

public class C10_L01_V7 : ToldGapCards;

/// <summary>Each sentence comes together with its picture.</summary>
public class C10_L01_V9 : DraggedWords
{
    protected override void TellQuestion()
    {
        base.TellQuestion();
        quizPanel!["pictures"].Children.ShowOnly(questionNum);
    }
}
