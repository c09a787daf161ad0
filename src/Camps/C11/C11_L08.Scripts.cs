namespace Kestova.Camps;

/// <summary>An experiment step by step, each a child with everything that lies about then: the right thing is dragged to its place.</summary>
public class C11_L08_V2 : IntroDragPart
{
    int Steps => Math.Max(contentList.Length, problems.Length);

    public override IEnumerable<string> Lacks()
    {
        if (Node.Children.Count < Steps) yield return "a child for each section and each step";
    }

    public override void NextQuestion()
    {
        // The result stays until another part takes its place.
        if (sectionNo + 1 < Steps)
        {
            Section?.Hide();
            Node.Child(sectionNo + 1)?.Show();
        }
        base.NextQuestion();
    }
}

/// <summary>Something has happened to a notebook, and words are missing. A right one is read in its sentence.</summary>
public class C11_L08_V3 : InputQuizPart
{
    public Clip? _desc_clip;
    public string _desc_string = "";

    public override IEnumerable<string> Lacks()
    {
        if (Node.Child("start") is null) yield return "a child \"start\" for its instruction";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override Steps? BeforeQuestions() => Instruct();

    Steps Instruct()
    {
        var start = Node["start"];
        start.Show();
        PanelTrans?.Show();
        yield return Narrate(_desc_string, _desc_clip);
        Player.ShowDescText("");
        start.Hide();
    }

    public override Steps ClickedRight(Node t)
    {
        if (t.Get<CardIdentifier>()?._rightdescription is { } sentence) Player.ShowDescText(sentence);
        return base.ClickedRight(t);
    }
}

/// <summary>Two cards make a sentence, one from each half. The half that has given its card waits for the other one.</summary>
public class C11_L08_V5 : TwoTapPart
{
    /// <summary>What is said when both are found. Without it the question's own child shows for a moment.</summary>
    public Clip?[] _rightClips = [];
    public string[] rightTexts = [];

    int Half => cards.Length / 2;

    // Which half may be tapped; at first both.
    int? open;

    public override void Previous() { }

    protected override void OnFrame()
    {
        if (HasTold()) Buttons(true);
    }

    protected override void TellQuestion()
    {
        Buttons(false);
        base.TellQuestion();
        isStart = questionNum is 0 or > 10;
    }

    protected override void Find(CardIdentifier card)
    {
        base.Find(card);
        open = Array.IndexOf(cardTransList, card.Node) < Half ? 1 : 0;
        Open();
    }

    void Open()
    {
        foreach (var (i, card) in cardTransList.Take(cards.Length).Index())
        {
            var isOpen = open is null || open == i / Half;
            card.Opacity = isOpen ? 1 : .6f;
            if (card.Get<Button>() is { } button) button.Interactable = isOpen;
        }
    }

    // The next question begins where this one didn't end.
    public override void ResetQuestion()
    {
        base.ResetQuestion();
        Open();
    }

    public override Steps CorrectAnswer()
    {
        Close();
        Buttons(false);
        Player.PlayRightClickClip();
        var mine = Round;
        // Both halves of the sentence are to be read.
        foreach (var card in Found) card?.Opacity = 1;
        AddPoints();
        if (partType == Type.quiz) yield return 1.5f;
        if (_rightClips.ElementAtOrDefault(questionNum) is { } clip) yield return Narrate(rightTexts.ElementAtOrDefault(questionNum), clip);
        else
        {
            var picture = Node.Child(questionNum);
            picture?.Show();
            yield return 1;
            picture?.Hide();
        }
        if (mine == Round) NextQuestion();
    }
}

/// <summary>Three beginnings hang there. When the right one is found, it goes up, and below it hang three endings.</summary>
public sealed class ThreeAtATime : OnEachQuestion<C11_L08_V5>
{
    const float Step = 625, High = 452, Low = 334;

    public Node[][] halves = [];

    IReadOnlyList<Node>[] now = [];
    Node[] right = [];

    protected override void SetOut(C11_L08_V5 quiz, int asked)
    {
        right = [.. halves.Select(cards => Array.Find(cards, card => quiz.problems[asked]._answer.Names(card.Name))!)];
        now = [.. halves.Zip(right, (cards, card) =>
        {
            Node After(int by) => cards[(Array.IndexOf(cards, card) + by) % cards.Length];
            return Among(card, asked + Array.IndexOf(halves, cards), After(1), After(cards.Length - 1));
        })];
        foreach (var card in halves.SelectMany(cards => cards)) card.Hide();
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (now.Length == 0) return;
        var isFound = right[0]["right"].Active;
        foreach (var (i, card) in now[0].Index())
        {
            card.Active = !isFound || card == right[0];
            card.Opacity = 1;
            card.Position = isFound ? new(0, High) : new((i - 1) * Step, Low + 14);
        }
        foreach (var (i, card) in now[1].Index())
        {
            card.Active = isFound;
            card.Position = new((i - 1) * Step, Low);
        }
    }
}

/// <summary>Something happens as soon as both halves of its sentence are marked.</summary>
public sealed class BothFound : Component
{
    public Node[] marks = [];
    public Node? before, after;

    protected override void OnFrame()
    {
        if (!marks.All(mark => mark.Active)) return;
        before?.Hide();
        after?.Show();
    }
}

/// <summary>Sections whose lines wait for what happens on their pages: each phrase says after how many seconds.</summary>
public class PatientLines : IntroPart
{
    public SeparatePhrase[] phrases = [];

    public override void PlayContent(int order) => Begin(Lines(phrases[order]));

    Steps Lines(SeparatePhrase phrase)
    {
        Player.ShowDescText("");
        foreach (var (line, delay) in phrase.content.Zip(phrase.delay))
        {
            yield return delay;
            yield return Say(line);
        }
    }
}

/// <summary>
/// A sentence comes, a small word flies to its front and another sentence to its end. Then they go together to where the whole sentence will stand.
/// </summary>
public sealed class C11_L08_V6_0 : Component
{
    /// <summary>The small word, the first sentence and the second one.</summary>
    public Node? trans0, trans1, trans2;

    /// <summary>In front of the first sentence and behind it; then where both sentences go, and the small word.</summary>
    public Node? pos0, pos1, pos2, pos3;

    [NotStored] public Vector2 origin0, origin1, origin2;
    [NotStored] public bool isStart;

    protected override void OnStart()
    {
        (origin0, origin1, origin2, isStart) = (trans0!.WorldPosition, trans1!.WorldPosition, trans2!.WorldPosition, true);
        Run(MoveText());
    }

    protected override void OnShown()
    {
        if (isStart) Run(MoveText());
    }

    public Steps MoveText()
    {
        trans1!.Zoom = 1;
        (trans1.WorldPosition, trans2!.WorldPosition, trans0!.WorldPosition) = (origin1, origin2, origin0);
        trans1.Show();
        trans0.Hide();
        trans2.Hide();
        yield return Count(0, 1, 2, there => (trans1.Opacity, trans1.Zoom) = (there, 2 - there));
        trans0.Show();
        yield return trans0.MoveTo(pos0!, 1);
        yield return 3;
        trans2.Show();
        yield return trans2.MoveTo(pos1!, 1.5f);
        trans2.MoveUnder(trans1, keepPlace: true);
        yield return 3;
        trans0.MoveTo(pos3!, 1);
        yield return trans1.MoveTo(pos2!, 2);
        trans1.Hide();
    }
}

/// <summary>Two halves of a sentence change places.</summary>
public sealed class C11_L08_V6_1 : Component
{
    public Node? trans0, trans1, pos0, pos1;

    [NotStored] public Vector2 origin0, origin1;
    [NotStored] public bool isStart;

    protected override void OnStart()
    {
        (origin0, origin1, isStart) = (trans0!.WorldPosition, trans1!.WorldPosition, true);
        Run(MoveText());
    }

    protected override void OnShown()
    {
        if (isStart) Run(MoveText());
    }

    public Steps MoveText()
    {
        (trans1!.WorldPosition, trans0!.WorldPosition) = (origin1, origin0);
        trans1.Show();
        trans0.Show();
        yield return 2;
        yield return trans0.MoveTo(pos0!, 4);
        yield return 3;
        yield return trans1.MoveTo(pos1!, 2);
        trans1.Hide();
    }
}

/// <summary>Some steps are told, in others something is dragged to its place, and it is seen what happens. Ten wrong drops sink the ship.</summary>
public class C11_L08_V8 : StepShip
{
    public override void CorrectAnswer()
    {
        Section?.Child("right")?.Show();
        base.CorrectAnswer();
    }
}
