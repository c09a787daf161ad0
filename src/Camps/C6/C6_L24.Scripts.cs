namespace Kestova.Camps;

/// <summary>
/// Cards that are found keep their marks and lose their "bg". Nothing is scored, and mistakes don't count. Without <see cref="quizend"/> another board follows.
/// </summary>
public class C6_L24_V4 : CardQuizPart
{
    /// <summary>Its first child holds the boards, "grid2" and "grid3".</summary>
    public Node? myparent;

    public bool quizend;

    protected override bool KeepsMarks => true;

    protected override string[] Signs => ["right", "wrong", "bg"];

    public override IEnumerable<string> Lacks()
    {
        if (!quizend && myparent?.Child(0)?.Child("grid3") is null) yield return "myparent with \"grid2\" and \"grid3\"";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override Steps ClickedRight(Node t)
    {
        t["bg"].Hide();
        yield return Run(base.ClickedRight(t));
    }

    public override Steps CorrectAnswer()
    {
        var mine = Round;
        yield return 1;
        if (mine == Round) NextQuestion();
    }

    public override void WrongAnswer() { }

    public override void FinishPart()
    {
        if (quizend)
        {
            base.FinishPart();
            return;
        }
        var boards = myparent![0];
        boards["grid2"].Hide();
        boards["grid3"].Show();
    }
}

/// <summary>What people say on the phone, and what the other one answers, lies open for five seconds. Then two cards are turned at a time.</summary>
public class C6_L24_V5 : MemoryPart
{
    // Whoever has found so many pairs needs no more: the next two cards end the game.
    const int Enough = 6;

    public Card[] textCardList = [];
    public Node[] cardTextItems = [];

    // The others are laid out when these are found.
    const int AtOnce = 8;

    /// <summary>For each pair a page on which the two talk.</summary>
    public Node[] talks = [];

    /// <summary>For each card what is seen where it was.</summary>
    public Node[] spoken = [];

    // The second cards lie open until one of them is chosen.
    bool areOpen;

    /// <summary>The pairs that are found.</summary>
    [NotStored] public int CardNum;

    protected override IEnumerable<Node> Items => cardTextItems;

    public override IEnumerable<string> Lacks()
    {
        if (cardTextItems.Length < textCardList.Length || cardMachtings.Count <= Enough) yield return $"cards for more than {Enough} pairs";
        foreach (var lack in base.Lacks().Concat(cardTextItems.Without("wrong"))) yield return lack;
    }

    protected override void OnStart()
    {
        UpdatePanel(cardTextItems, textCardList);
        foreach (var card in cardTextItems.Skip(AtOnce)) card.Hide();
        BeginGame();
    }

    public override Steps AnswerIntro()
    {
        foreach (var item in Items) item.ShowSide(true);
        yield return 5;
        foreach (var item in Items) item.ShowSide(false);
        _isStarted = true;
    }

    // The first card again is still the first card, and nobody is interrupted.
    public override void OnCardClick(Node t)
    {
        if (t == selectedCard1 || talks.Any(talk => talk.Active)) return;
        LieDown();
        base.OnCardClick(t);
    }

    Steps LayOutOthers()
    {
        foreach (var photo in spoken) photo.Hide();
        foreach (var card in cardTextItems.Skip(AtOnce))
        {
            card.Show();
            card.ShowSide(true);
        }
        areOpen = true;
        yield return 5;
        LieDown();
    }

    void LieDown()
    {
        if (!areOpen) return;
        areOpen = false;
        foreach (var card in cardTextItems.Skip(AtOnce)) card.ShowSide(false);
    }

    public override void CheckMatch()
    {
        var (one, other) = (selectedCard1!, selectedCard2!);
        if (CardNum == Enough)
        {
            talks.ElementAtOrDefault(Array.IndexOf(cardTextItems, one) / 2)?.Show();
            After(2, EndPart);
            return;
        }
        if (!IsPair(one, other))
        {
            Player.PlayWrongClickClip();
            Run(PutBack());
            return;
        }
        CardNum++;
        Found();
        Run(right_dly(one, other));
    }

    public Steps right_dly(Node t1, Node t2)
    {
        yield return .5f;
        foreach (var card in new[] { t1, t2 })
        {
            card.Hide();
            spoken.ElementAtOrDefault(Array.IndexOf(cardTextItems, card))?.Show();
        }
        if (talks.ElementAtOrDefault(Array.IndexOf(cardTextItems, t1) / 2) is { } page)
        {
            page.Show();
            yield return 2.2f;
            page.Hide();
        }
        if (CardNum == AtOnce / 2) Run(LayOutOthers());
    }

    public override Steps UndoAnimation(Node t)
    {
        t["wrong"].Pulse();
        yield return .75f;
        yield return Run(base.UndoAnimation(t));
    }
}

public class C6_L24_V6 : C6_L14_V6_drag;

/// <summary>Lies on the cards before a film. Soon after its word has come into the answer, they leave the stage to it.</summary>
public sealed class LeavesTheFilm : Component
{
    const float Read = .8f;

    public Node? answer;
    float told;

    protected override void OnFrame()
    {
        told = answer!.Children.Any(word => word.Active && word.Below<TellsOn>() is not null) ? told + (float)World.Tick : 0;
        Node.Opacity = 1 - Math.Clamp((told - Read) * 4, 0, 1);
    }
}

/// <summary>A number is dialled key by key. What is right stays, a wrong key only shakes, and whoever is called answers.</summary>
public class C6_L24_V7 : Part, ILetterTaps
{
    /// <summary>For each question its picture.</summary>
    public Node[] picture = [];

    /// <summary>Shows the keys that are right so far.</summary>
    public Label? output;

    /// <summary>An answer names its keys with commas between. Its second line is what is heard when the number is complete.</summary>
    public Question[] problems = [];

    [NotStored] public int questionNum, letterNum;

    public override int Present => questionNum;

    bool isOpen;

    public override IEnumerable<string> Lacks()
    {
        if (problems.Length == 0 || picture.Length < problems.Length) yield return "problems, and a picture for each";
        if (output is null) yield return "output";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void OnStart() => NextQuestion();

    public void NextQuestion()
    {
        if (questionNum == problems.Length)
        {
            FinishPart();
            return;
        }
        picture.ShowOnly(questionNum);
        output!.Text = "";
        letterNum = 0;
        isOpen = true;
        Narrate(problems[questionNum]._questionText, problems[questionNum]._questionAudio);
    }

    string Wanted => problems[questionNum]._answer.Split(',')[letterNum];

    bool? ILetterTaps.Wants(Node tapped) => isOpen && tapped.Child("text")?.Get<Label>() is { Text: var key } ? key == Wanted : null;

    public void OnKeyButtonClick(Node t)
    {
        if (!isOpen) return;
        var key = t["text"].Get<Label>()!.Text;
        if (Wanted != key)
        {
            t["wrong"].Pulse();
            return;
        }
        output!.Text += key;
        Player.PlayRightClickClip();
        if (++letterNum == problems[questionNum]._answer.Split(',').Length) Run(CorrectSound());
    }

    public Steps CorrectSound()
    {
        isOpen = false;
        picture[questionNum].Child("then")?.Show();
        var answered = problems[questionNum++];
        yield return Narrate(answered._extraQuestion, answered._extraAudio);
        NextQuestion();
    }
}

/// <summary>Who is calling? Photos are tapped after the voice was heard, and every tap leaves a mark for a moment.</summary>
public class C6_L24_V8 : QuizPart
{
    protected override bool? IsRight(Node choice) => choice.Parent?.Name == "people" ? choice.Name == Current?._answer : null;

    public override IEnumerable<string> Lacks()
    {
        foreach (var name in new[] { "tablet", "people" })
            if (Node.Child(name) is null) yield return $"a child \"{name}\"";
        foreach (var lack in base.Lacks().Concat((Node.Child("people")?.Children ?? []).Without("right", "wrong"))) yield return lack;
    }

    public override void StartQuiz()
    {
        Node["tablet"].Show();
        Node["people"].Show();
        base.StartQuiz();
    }

    protected override void TellQuestion()
    {
        canClick = false;
        Begin(CurrentQuestion());
    }

    public void OnPhotoClick(Node t)
    {
        Run(point());
        if (!canClick) return;
        if (IsRight(t) == true) Run(CorrectAnswer(t));
        else WrongAnswer(t);
    }

    public Steps point()
    {
        if (Node.Child("point") is not { } mark) yield break;
        mark.WorldPosition = World.Pointer.Position;
        mark.Hide();
        mark.Show();
        yield return .2f;
        mark.Hide();
    }

    public Steps CorrectAnswer(Node t)
    {
        Close();
        var mine = Round;
        AddPoints();
        t["right"].Show();
        if (partType == Type.quiz) yield return 1.5f;
        t["right"].Hide();
        if (mine == Round) NextQuestion();
    }

    public void WrongAnswer(Node t)
    {
        ShowWrongSign2(t["wrong"]);
        WrongAnswer();
    }
}
