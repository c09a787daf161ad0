namespace Kestova.Lessons;

/// <summary>
/// Tap the card that fills the gap. Child i of the part is the panel of question i: its second child bounces when it comes in, its "answer" takes the word of
/// the right card, and "image" moves its "mouth1" while that speaks. All panels share the cards in <see cref="PanelTrans"/>.
/// </summary>
public class InputQuizPart : CardQuizPart
{
    /// <summary>Holds the cards and shows when the quiz starts.</summary>
    public Node? PanelTrans;

    /// <summary>Wrong taps on the present question, and how many it forgives.</summary>
    public int limit, limit_count = 2;

    public bool isRightSound = true;

    Node? shown;
    Tween? fading;

    protected Node? Panel => Node.Child(questionNum);

    public override IEnumerable<string> Lacks()
    {
        if (PanelTrans is null) yield return "PanelTrans with its cards";
        if (Node.Children.Count < problems.Length) yield return "a panel for each question";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void OnStart()
    {
        limit = 0;
        Player.ShowDescText("");
        if (isTutorial && (firstObj is null || cursorObj is null)) Log.Error("Please input cursor obj and firstObj");
        base.OnStart();
    }

    public override void StartQuiz()
    {
        _score = _clickWrongCount = 0;
        questionNum = isTutorial ? 0 : -1;
        shown = Node.Child(0);
        shown?.Show();
        PanelTrans?.Show();
        NextQuestion();
    }

    // The new panel fades in over the old one while its question is asked.
    protected override void TellQuestion()
    {
        limit = 0;
        fading?.Stop();
        var (panel, old) = (Panel!, shown == Panel ? null : shown);
        shown = panel;
        for (var i = 0; i < problems.Length; i++) Node[i].Active = Node[i] == panel || Node[i] == old;
        panel.Child("answer")?.Hide();
        var sparks = panel.Child("empty")?.Children.Take(6).ToArray() ?? [];
        fading = Count(1, 0, .3f, x =>
        {
            old?.Opacity = x;
            panel.Opacity = 1 - x;
            panel.Child(1)?.Zoom = x > .5f ? 2 - x : 1 + x;
            foreach (var spark in sparks) spark.Active = x is > .3f and < .7f;
        }).Then(() => old?.Hide());
        Narrate(Current?._questionText, Current?._questionAudio);
    }

    public override void OnCardClick(CardIdentifier card)
    {
        if (!canClick) return;
        currentCard = card;
        if (Current?._answer == card._identifier) Run(ClickedRight(card.Node));
        else Miss(card.Node);
    }

    protected void Miss(Node card)
    {
        Run(ClickWrong(card));
        if (++limit > limit_count) NextQuestion();
    }

    public override Steps ClickedRight(Node t)
    {
        Close();
        limit = 0;
        var (mine, panel) = (Round, Panel);
        t.Child("right")?.Show();
        if (t.Get<CardIdentifier>() is { _rightaudio: not null } card)
        {
            var mouth = panel?.Child("image")?.Child("mouth1");
            mouth?.Show();
            if (panel?.Child("answer") is { } answer)
            {
                answer.Show();
                answer.Get<Label>()?.Text = card._identifier;
            }
            yield return Narrate(null, card._rightaudio);
            mouth?.Hide();
        }
        else if (isRightSound) Player.PlayRightClickClip();
        if (mine == Round) Run(CorrectAnswer());
        yield return 1;
        t.Child("right")?.Hide();
    }

    public override Steps CorrectAnswer()
    {
        Close();
        var mine = Round;
        yield return .5f;
        if (mine != Round) yield break;
        AddPoints();
        if (partType == Type.quiz)
        {
            yield return 2.5f;
            if (mine != Round) yield break;
        }
        Panel?.Child("answer")?.Hide();
        NextQuestion();
    }

    public override Steps ClickWrong(Node t)
    {
        ShowWrongSign(t.Child("wrong"));
        yield return 1;
    }
}

/// <summary>Several cards spell the answer: "c,a,t", in lower case. Each one that is found shows on the panel as "answer0", "answer1" …</summary>
public class SerialInputQuizPart : InputQuizPart, ILetterTaps
{
    /// <summary>They may come in any order.</summary>
    public bool isRandom = true;

    /// <summary>How many are found.</summary>
    [NotStored] public int increase;

    string[] items = [];
    bool[] found = [];

    protected override void TellQuestion()
    {
        items = Current!._answer.Split(',');
        found = new bool[items.Length];
        increase = 0;
        for (var i = 0; i < items.Length; i++) Panel?.Child($"answer{i}")?.Hide();
        base.TellQuestion();
    }

    // Which place of the answer still wants this letter?
    int PlaceOf(CardIdentifier card) =>
        Enumerable.Range(0, items.Length).FirstOrDefault(i => !found[i] && items[i] == card._identifier.ToLowerInvariant() && (isRandom || i == increase), -1);

    public bool? Wants(Node tapped) => tapped.Get<CardIdentifier>() is { } card ? PlaceOf(card) >= 0 : null;

    public override void OnCardClick(CardIdentifier card)
    {
        if (!canClick) return;
        currentCard = card;
        var at = PlaceOf(card);
        if (at < 0)
        {
            // What is found already is no mistake.
            if (!isRandom || !items.Contains(card._identifier.ToLowerInvariant())) Miss(card.Node);
            return;
        }
        found[at] = true;
        if (items.Length > 1) Panel?.Child($"answer{at}")?.Show();
        if (++increase == items.Length)
        {
            Run(ClickedRight(card.Node));
            return;
        }
        // In a closing quiz a whole word is worth what any other answer is.
        if (partType != Type.quiz) AddPoints();
        if (Panel?.Child("empty0")?.Get<Picture>() is { } one && Panel?.Child("empty")?.Get<Picture>() is { } other) (one.Sprite, other.Sprite) = (other.Sprite, one.Sprite);
        Run(ShowRight(card.Node));
    }

    public virtual Steps ShowRight(Node t)
    {
        t.Child("right")?.Show();
        if (t.Get<CardIdentifier>() is { _rightaudio: not null } card) yield return Narrate(null, card._rightaudio);
        else yield return 1;
        t.Child("right")?.Hide();
    }
}

/// <summary>The first panels are only told. The buttons lead through them, and then to the questions on the others.</summary>
public class IntroInputQuizPart : InputQuizPart
{
    public int introContentCount;

    protected override ToldFirst ToldFirst => field ??= new(this, () => introContentCount, Tell, StartQuiz) { Leaves = _ => Panel?.Hide() };

    public override Steps Init()
    {
        questionNum = 0;
        yield return .5f;
        ToldFirst.Tell();
    }

    Steps Tell(int panel)
    {
        questionNum = panel;
        Panel?.Show();
        PlayContent(panel);
        yield break;
    }

    public virtual void PlayContent(int order) => Narrate(problems[order]._questionText, problems[order]._questionAudio);

    // The panels that are told have no answer.
    public override void PreviousQuestion()
    {
        Ask(Math.Max(introContentCount, questionNum - 1));
        Buttons(true);
    }

    public override void StartQuiz()
    {
        _score = _clickWrongCount = 0;
        Player.ShowDescText("");
        PanelTrans?.Show();
        NextQuestion();
    }
}

/// <summary>Another name, with room for lines that a script may tell.</summary>
public class IntroSerialInputQuizPart : SerialInputQuizPart
{
    public string[] contentList = [];
    public Clip?[] clipList = [];
    public int sectionNo;
    public bool isAutoLoad;
}
