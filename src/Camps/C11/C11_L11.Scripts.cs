namespace Kestova.Camps;

/// <summary>Problems and answers appear two by two and vanish. Then the child finds on cards what belongs together.</summary>
public class C11_L11_V5 : CardPartB
{
    public string[] contentList = [];
    public Clip?[] clipList = [];

    /// <summary>What appears with each line.</summary>
    public Node[] m_MaskList = [];

    /// <summary>The introduction, and the cards.</summary>
    public Node? m_InitPart, m_CardPartB;

    /// <summary>So long the word of a card without a voice can be read.</summary>
    public float m_DelayContentTime = 1.5f;

    public override IEnumerable<string> Lacks()
    {
        if (m_InitPart is null || m_CardPartB is null) yield return "m_InitPart and m_CardPartB";
        if (m_MaskList.Length < contentList.Length) yield return "something in m_MaskList for each line";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void OnStart()
    {
        Buttons(false);
        base.OnStart();
        Begin(StartAutoPart());
    }

    public Steps StartAutoPart()
    {
        m_InitPart!.Show();
        foreach (var mask in m_MaskList) mask.Hide();
        yield return 1;
        for (var i = 0; i < contentList.Length; i++)
        {
            m_MaskList[i].Show();
            yield return Narrate(contentList[i], clipList.ElementAtOrDefault(i));
            if (i % 2 == 0) continue;
            m_MaskList[i - 1].Hide();
            m_MaskList[i].Hide();
            Player.ShowDescText("");
        }
        Buttons(true);
    }

    public override void Previous() => Refresh();

    public override void Refresh()
    {
        if (m_CardPartB!.Active) return;
        Buttons(false);
        Begin(StartAutoPart());
    }

    public override void Next()
    {
        if (m_CardPartB!.Active) return;
        Buttons(false);
        StopSteps();
        _audioSource.Stop();
        Player.ShowDescText("");
        m_InitPart!.Hide();
        m_CardPartB.Show();
        _isStarted = false;
        Begin(LookAround());
    }

    // Nobody has to guess who lives where.
    Steps LookAround()
    {
        foreach (var card in cardImageItems) card.ShowSide(true);
        yield return 4;
        foreach (var card in cardImageItems) card.ShowSide(false);
        _isStarted = true;
    }

    protected override void DisplayContent(CardIdentifier card) => Begin(DisplayCard(card));

    public virtual Steps DisplayCard(CardIdentifier card)
    {
        yield return Narrate(card._identifier, card._audio);
        if (card._audio is null) yield return m_DelayContentTime;
        Player.ShowDescText("");
    }
}

/// <summary>Lies on a window. When who lives there belongs to a pair, and all is said, one sees how well that helps.</summary>
public sealed class Relieved : Component
{
    public Card[] helped = [];

    bool isHelped;

    protected override void OnFrame()
    {
        // While the window opens, who stands in it isn't squeezed.
        Node["face"]["Image"].Scale = new(1 / MathF.Max(.05f, MathF.Cos(Node.Rotation.Y * MathF.PI / 180)), 1);
        if (isHelped || Node.Get<Button>() is not { Interactable: false } || Node.Above<Part>()!._audioSource.IsPlaying) return;
        isHelped = true;
        var name = Node.Get<CardIdentifier>()!._identifier;
        Node["face"].ShowFace(Array.Find(helped, h => h._identifier == name)!._sprite, name);
    }
}

/// <summary>The letters of each word hang side by side, among others that don't belong there.</summary>
public sealed class LineOfLetters : OnEachQuestion<QuizPart>
{
    public Node[] cards = [];
    public Vector2 middle;

    /// <summary>For each question a letter that would make another word of the others.</summary>
    public string[] never = [];

    protected override void SetOut(QuizPart quiz, int asked)
    {
        Node[] right = [.. cards.Where(card => quiz.problems[asked]._answer!.Contains(card.Name))];
        foreach (var card in cards) card.Hide();
        new FewAtOnce { cards = [.. cards.Where(card => card.Name != never.ElementAtOrDefault(asked))], places = [.. Kit.SideBySide(Math.Min(7, right.Length + 2), right.Length > 4 ? 132 : 152).Select(x => middle + new Vector2(x, 0))] }.SetOut(right, asked);
    }
}

/// <summary>Words to spell, with a visitor after the first one and after the seventh.</summary>
public class C11_L11_V9 : SerialInputQuizPart
{
    const int First = 0, Second = 6;

    public Node? firstObje, secondObje;
    public Clip? firstAudio, secondAudio;
    public string firstText = "", secondText = "";

    public override IEnumerable<string> Lacks()
    {
        if (firstObje is null || secondObje is null) yield return "firstObje and secondObje";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override void NextQuestion()
    {
        if (questionNum is First) Run(ShowExtraData(firstObje!, firstAudio, firstText));
        else if (questionNum is Second) Run(ShowExtraData(secondObje!, secondAudio, secondText));
        else base.NextQuestion();
    }

    public virtual Steps ShowExtraData(Node visitor, Clip? clip, string text)
    {
        Close();
        var (mine, panel) = (Round, Panel);
        visitor.Show();
        panel?.Hide();
        yield return Narrate(text, clip);
        visitor.Hide();
        panel?.Show();
        if (mine == Round) base.NextQuestion();
    }
}
