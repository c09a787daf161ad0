namespace Kestova.Camps;

/// <summary>
/// Gaps are filled one after the other. Child q is puzzle q: "drag" holds its cards, "slot" its gaps in their order, and both are called by their words.
/// Every mistake lets the light burn lower, until it is out.
/// </summary>
public class C8_L21_V7 : Part, ISpelling
{
    /// <summary>The present puzzle, and how many of its gaps are filled.</summary>
    public int quizNo, slotNo;

    public override int Present => quizNo;

    /// <summary>Each of its children shows it a little lower.</summary>
    public Node? ship;
    public int shipNo;

    /// <summary>So many mistakes sink it.</summary>
    public int freePassPoint = 5;

    public Clip? wrongClip;

    /// <summary>Closes each puzzle.</summary>
    public Clip?[] rightClips = [];

    public string[] tutorialTexts = [];
    public Clip?[] tutorialClips = [];

    Node Gaps => Node[quizNo]["slot"];

    public override IEnumerable<string> Lacks()
    {
        if (ship is null || ship.Children.Count <= freePassPoint) yield return "a ship that looks different after each mistake";
        if (Node.Child("gameover") is null) yield return "\"gameover\"";
        for (var q = 0; q < rightClips.Length; q++)
            if (Node.Child(q)?.Child("drag") is null || Node[q].Child("slot") is null) yield return $"\"drag\" and \"slot\" in puzzle {q + 1}";
    }

    protected override void OnStart() => Begin(StartTutorial());

    public virtual Steps StartTutorial()
    {
        yield return Run(Narrate(tutorialTexts, tutorialClips));
        Begin(EndTutorial());
    }

    public virtual Steps EndTutorial()
    {
        Player.ShowDescText("");
        SetQuiz(0);
        yield break;
    }

    public void SetQuiz(int newQuizNo)
    {
        if (newQuizNo == rightClips.Length)
        {
            FinishPart();
            return;
        }
        Node[quizNo].Hide();
        (quizNo, slotNo) = (newQuizNo, 0);
        Node[quizNo].Show();
        SetDragSlotItems();
    }

    public void SetDragSlotItems()
    {
        foreach (var card in Node[quizNo]["drag"].Children) card.Need<DragItem>();
        foreach (var gap in Gaps.Children) gap.Need<C8_L21_V7_slot>();
    }

    /// <summary>Is this the next card, and the next gap?</summary>
    public bool Wants(Node card, Node place) => Gaps.Child(slotNo) is { } next && card.Name == next.Name && place.Name == next.Name;

    public void OnDropped(Node card, Node gap)
    {
        // While a puzzle is closed, and when the ship is lost, nothing counts.
        if (slotNo == Gaps.Children.Count || freePassPoint == 0) return;
        Run(Wants(card, gap) ? OnDroppedRight(card, gap) : OnDroppedWrong(card));
    }

    public Steps OnDroppedRight(Node card, Node gap)
    {
        card.Hide();
        gap.Child("right")?.Show();
        if (++slotNo < Gaps.Children.Count)
        {
            Player.PlayRightClickClip();
            yield break;
        }
        yield return Narrate(null, rightClips[quizNo]);
        SetQuiz(quizNo + 1);
    }

    public Steps OnDroppedWrong(Node card)
    {
        ship!.Children.ShowOnly(++shipNo);
        if (--freePassPoint == 0)
        {
            Node["gameover"].Show();
            yield break;
        }
        card.Child("wrong").Pulse();
        yield return Narrate(null, wrongClip);
    }
}

public class C8_L21_V7_slot : DropPlace<DragItem>
{
    public DropStrEvent dropEvent { get; set; } = [];

    /// <summary>What was dropped last.</summary>
    [NotStored] public DragItem? dragItem;

    public override void OnDrop(DragItem item)
    {
        dragItem = item;
        Node.Above<C8_L21_V7>()?.OnDropped(item.Node, Node);
    }
}

/// <summary>Who errs tries again at once. There are two cards, and from the seventh question on two others.</summary>
public class C8_L21_V5 : CardsWithReplies
{
    const int SecondPair = 6;

    protected override void TellQuestion()
    {
        for (var i = 0; i < 4; i++) cardTransList[i].Active = i >= 2 == questionNum >= SecondPair;
        base.TellQuestion();
    }

    public override Steps ClickWrong(Node t)
    {
        var mine = Round;
        yield return 1;
        if (mine != Round || !isRightAnswer) yield break;
        t["wrong"].Show();
        yield return Narrate(null, wrongText_audio[questionNum]);
        t["wrong"].Hide();
    }
}

/// <summary>
/// Two questions belong together, and the first card keeps its mark until the second is found. Then "des" tells about both, and "highlight" shows them:
/// each has a child for every pair.
/// </summary>
public class C8_L21_V3 : CardQuizPart
{
    /// <summary>The first card of the present pair.</summary>
    [NotStored] public Node? verb;

    bool IsFirst => questionNum % 2 == 0;

    public override IEnumerable<string> Lacks()
    {
        foreach (var name in new[] { "des", "highlight" })
            if ((Node.Child(name)?.Children.Count ?? 0) < problems.Length / 2) yield return $"a child \"{name}\" with one for each pair of questions";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    // The second question stands large on the stage.
    protected override void TellQuestion()
    {
        if (IsFirst)
        {
            base.TellQuestion();
            return;
        }
        Narrate(null, Current!._questionAudio);
        Player.ShowDescText("");
        if (Current._extraAudio is not null) Run(ExtraQuestion());
    }

    public override Steps ClickedRight(Node t)
    {
        Close();
        var mine = Round;
        t["right"].Show();
        if (IsFirst)
        {
            verb = t;
            Run(CorrectAnswer());
            yield break;
        }
        if (t.Get<CardIdentifier>()?._audio is { } word) yield return Narrate(null, word);
        else Player.PlayRightClickClip();
        Node[] about = [Node["des"][questionNum / 2], Node["highlight"][questionNum / 2]];
        foreach (var shown in about) shown.Show();
        yield return 4;
        foreach (var shown in (Node?[])[.. about, t["right"], verb?["right"]]) shown?.Hide();
        if (mine == Round) Run(CorrectAnswer());
    }

    public override Steps ClickWrong(Node t)
    {
        ShowWrongSign(t.Child("wrong"));
        if (t.Get<CardIdentifier>()?._wrongaudio is { } told) yield return Narrate(null, told);
    }
}

/// <summary>First one sees three of the friends, and then the one who was found, and three things that they may have been doing.</summary>
public sealed class FriendsThenDeeds : Component
{
    const int AtOnce = 3;

    public Node[] Friends = [], Deeds = [];

    /// <summary>Whose teeth they were.</summary>
    public Label? Teeth;

    int asked = -1;

    protected override void OnFrame()
    {
        if (Node.Above<C8_L21_V3>() is not { questionNum: >= 0 and var number } quiz || number == asked) return;
        asked = number;
        var isFirst = number % 2 == 0;
        foreach (var card in Friends.Concat(Deeds)) card.Hide();
        if (!isFirst && quiz.verb is { } found)
        {
            found.Show();
            Teeth?.Text = $"brushing {(found.Name is "dad" or "jun" ? "his" : "her")} teeth";
            (found.Position, found.Scale) = (new(-700, 60), Vector2.One);
        }
        if (number >= quiz.problems.Length) return;
        // Who is right stands elsewhere each time.
        var cards = isFirst ? Friends : Deeds;
        var right = FewAtOnce.PlaceFor(number, AtOnce);
        for (var place = 0; place < AtOnce; place++)
        {
            var card = cards[(number / 2 + (place - right + AtOnce) % AtOnce * 2) % cards.Length];
            card.Show();
            (card.Position, card.Scale) = (isFirst ? new((place - 1) * 600, 45) : new(place * 445 - 180, -40), Vector2.One);
        }
    }
}

/// <summary>Somebody and the deed are written, too, and the right word lets the deed begin.</summary>
public class C8_L21_V8 : PicturedDrags
{
    /// <summary>One for each question; its first child is seen before the answer, its second one after it.</summary>
    public Node[] scenes = [];

    public Label? questionSubject, questionVerb;
    public string[] questionSubjectText = [], questionVerbText = [];

    protected override void TellQuestion()
    {
        questionSubject?.Text = questionSubjectText[questionNum];
        questionVerb?.Text = questionVerbText[questionNum];
        scenes.ShowOnly(questionNum);
        scenes[questionNum].Children.ShowOnly(0);
        base.TellQuestion();
    }

    public override Steps ClickedRight(Node dragt, Node dropt)
    {
        scenes[questionNum].Children.ShowOnly(1);
        return base.ClickedRight(dragt, dropt);
    }
}

public class C8_L21_V4_quiz : C8_L20_V4_quiz;

/// <summary>What is said to this picture is written, too.</summary>
public sealed class WrittenWhenSeen : Component
{
    public string Line = "";

    protected override void OnShown() => GameManager.instance.ShowDescText(Line);
}

/// <summary>With every third question the left one stands on the right, so that neither side is the better one.</summary>
public sealed class SwapsPlaces : Component
{
    public Node[] Pair = [];

    bool areSwapped;

    protected override void OnFrame()
    {
        if (Node.Question() is not (>= 0 and var question) || question % 3 == 2 == areSwapped) return;
        areSwapped = !areSwapped;
        foreach (var one in Pair) one.Position = one.Position with { X = -one.Position.X };
    }
}
