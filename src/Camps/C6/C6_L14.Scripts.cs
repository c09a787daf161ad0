namespace Kestova.Camps;

/// <summary>
/// A talk; then the answers are typed, right to the last letter. They count once the question has been asked to its end, and after a mistake it is asked again.
/// </summary>
public class C6_L14_V2 : IntroNextSelectPart
{
    public override void NextQuestion()
    {
        // Nobody should have to rub out the last answer first.
        if (Node.AllBelow<InputField>().FirstOrDefault() is { } line) line.Text = "";
        inputText = "";
        base.NextQuestion();
        canClick = false;
    }

    protected override Steps ClickedRight(Node btn)
    {
        yield return Run(Mark(btn.Child("right")));
        yield return 1;
        var mark = QuizMark;
        mark?.Parent?.Child("wrong")?.Hide();
        mark?.Show();
        yield return Run(Answer(commonAnswer ? 0 : int.Parse(btn.Name), 0));
        mark?.Hide();
        NextQuestion();
    }

    protected override Steps ClickedWrong(Node btn)
    {
        yield return Run(Mark(btn.Child("wrong")));
        yield return Run(Answer(commonAnswer ? 1 : int.Parse(btn.Name), .5f));
        Begin(CurrentQuestion());
    }

    Steps Mark(Node? sign)
    {
        sign?.Show();
        yield return .5f;
        sign?.Hide();
        Node.Child("ButtonPanel")?.Hide();
    }
}

/// <summary>Sentences are told; then they give way to a quiz with a script of its own. The last line of contentList only stands for that.</summary>
public class C6_L14_V6 : GapQuizPart
{
    public override IEnumerable<string> Lacks()
    {
        if (introPanel is null || quizPanel is null) yield return "introPanel and quizPanel";
        if (!clipList.Suits(contentList)) yield return "a clip for each line of contentList";
    }

    public override Steps StartQuiz()
    {
        OpenQuiz();
        yield return .5f;
    }
}

/// <summary>
/// What would you do? Every card gets an answer and leads on, and nothing is scored.
/// What happens then is the child "then" of the question's picture in "scenes".
/// </summary>
public class C6_L14_V7 : PromptedCards
{
    // From this question on a border shows in a quiz without answers.
    const int Bordered = 4;

    protected override void TellQuestion()
    {
        if (!isRightAnswer && questionNum == Bordered) Node.Child(0)?.Child("border")?.Show();
        base.TellQuestion();
    }

    public override void OnCardClick(CardIdentifier card)
    {
        if (!canClick) return;
        currentCard = card;
        Run(card._identifier == Current?._answer ? ClickedRight(card.Node) : ClickWrong(card.Node));
    }

    public override Steps ClickedRight(Node t)
    {
        var mine = Answered();
        t["right"].Show();
        if (isRightAnswer) yield return Narrate(rightText[questionNum], rightText_audio[questionNum]);
        t["right"].Hide();
        yield return .5f;
        if (mine == Round) NextQuestion();
    }

    public override Steps ClickWrong(Node t)
    {
        var mine = Answered();
        yield return 1;
        if (isRightAnswer && mine == Round) yield return Narrate(wrongText[questionNum], wrongText_audio[questionNum]);
        yield return .5f;
        if (mine == Round) NextQuestion();
    }

    int Answered()
    {
        Close();
        Node.Child("scenes")?.Child(questionNum)?.Child("then")?.Show();
        return Round;
    }
}

/// <summary>Takes its marks away as soon as the answer counts.</summary>
public class C6_L14_V3_quiz : ChangingCards
{
    protected override void Selected(Node? mark) => mark?.Hide();
}

/// <summary>The same after a sentence, and with a hint in the gap.</summary>
public class C6_L14_V6_drag : PicturedDrag
{
    /// <summary>Its child "panel" holds "image" and "card", whose first children come after the sentence.</summary>
    public Node? parentobj;

    public Question sentence = new();
    public Label? placeholderText;

    protected override float Rest => 1;

    public override Steps Init()
    {
        yield return Narrate(sentence._questionText ?? "", sentence._questionAudio, cut: false);
        foreach (var name in new[] { "image", "card" }) parentobj?.Child("panel")?.Child(name)?.Child(0)?.Show();
        yield return Run(base.Init());
    }

    protected override void TellQuestion()
    {
        // All the words are there again.
        foreach (var card in dragItemList)
        {
            card.Show();
            card.Get<CardItem>()?.GotoInitPos();
        }
        // The first hint is the scene's own.
        if (questionNum > 0) placeholderText?.Text = "DRAG ANSWER HERE";
        base.TellQuestion();
    }

    public override Steps ClickedRight(Node t)
    {
        placeholderText?.Text = "";
        return base.ClickedRight(t);
    }
}

/// <summary>A film on the stage. At its end the buttons come: next leads on, the others play it again.</summary>
public class C6_L14_V6_video : ContentModel_12_06
{
    [NotStored] public StageFilm? _vPlayer;

    public override IEnumerable<string> Lacks()
    {
        if (Node.Get<StageFilm>() is null) yield return "a film";
    }

    protected override void OnStart()
    {
        _vPlayer = Node.Get<StageFilm>();
        Begin(Film());
    }

    protected override void OnFrame() { }

    Steps Film()
    {
        if (_vPlayer is not null) yield return Run(_vPlayer.Play());
        EndVideo();
    }

    public void EndVideo()
    {
        Log.Info("Video End");
        Buttons(true);
    }

    /// <summary>Holds the film.</summary>
    public void Stop()
    {
        if (_vPlayer is not null) _vPlayer.IsPaused = true;
    }

    public override void Next() => FinishPart();

    public override void Previous() => Refresh();

    public override void Refresh()
    {
        Buttons(false);
        if (_vPlayer is not null) _vPlayer.IsPaused = false;
        Begin(Film());
    }
}
