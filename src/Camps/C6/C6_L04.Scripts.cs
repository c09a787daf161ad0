namespace Kestova.Camps;

/// <summary>Each question brings a picture of its own. In the end another quiz may follow.</summary>
public class C6_L04_V2 : CardQuizPart
{
    /// <summary>Every card scores, and something is said about it. Otherwise only the right one does, and nothing is said.</summary>
    public bool isRightAnswer;

    public string[] wrongText = [], rightText = [];
    public Clip?[] wrongText_audio = [], rightText_audio = [];

    /// <summary>The pictures, of which copies come into s_parent.</summary>
    public Node[] question_obj = [];
    public Node? s_parent;

    public bool isNext;
    public Node? nextQuiz;

    public override IEnumerable<string> Lacks()
    {
        if (s_parent is null || question_obj.Length < problems.Length) yield return "s_parent, and a picture in question_obj for each question";
        if (isNext && nextQuiz is null) yield return "nextQuiz";
        if (!isRightAnswer && problems.Any(p => p._wrongAudio is null)) yield return "a line for a wrong answer to each question";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override void FinishPart()
    {
        if (!isNext)
        {
            base.FinishPart();
            return;
        }
        Player.ShowDescText("");
        Node[0].Hide();
        nextQuiz!.Show();
    }

    protected override void TellQuestion()
    {
        s_parent!.DestroyChildren();
        question_obj[questionNum].Copy(s_parent).Show();
        base.TellQuestion();
    }

    public override Steps ClickedRight(Node t) => Accept(t, rightText, rightText_audio);

    public override Steps ClickWrong(Node t)
    {
        canClick = false;
        ShowWrongSign(t.Child("wrong"));
        if (isRightAnswer) yield return Run(Accept(t, wrongText, wrongText_audio));
    }

    Steps Accept(Node card, string[] lines, Clip?[] clips)
    {
        Close();
        var mine = Round;
        card.Child("right")?.Show();
        if (isRightAnswer) yield return Narrate(lines[questionNum], clips[questionNum]);
        if (mine == Round) Run(CorrectAnswer());
        yield return 1;
        card.Child("right")?.Hide();
    }
}

public class C6_L04_V2_quiz : PicturedPairs;

/// <summary>After the talk eight questions are only heard. Then sentences are built of words, tapped in their order: "this,is a,pear".</summary>
public class C6_L04_V4 : IntroNextSelectPart, ILetterTaps
{
    const int Heard = 8;

    // Who has chosen one of these can't choose another one for the same place.
    static readonly string[][] kinds = [["this", "that", "these", "those"], ["is a", "are"]];

    string[] ans = [];
    int rightCount;

    public override void NextQuestion()
    {
        base.NextQuestion();
        // Words come a moment later.
        if (questionNum >= Heard) canClick = false;
    }

    public override Steps CurrentQuestion()
    {
        (ans, rightCount) = (Current!._answer.Split(','), 0);
        ButtonInit();
        Open(false);
        if (Node.Child("QuizPanel") is { } quiz)
        {
            quiz.Show();
            quiz.Children.ShowOnly(questionNum);
        }
        if (questionNum < Heard)
        {
            Node.Child("ButtonPanel")?.Show();
            yield return Narrate("***", Current._questionAudio[0], cut: false);
        }
        else
        {
            Node.Child("ButtonPanel")?.Hide();
            Node.Child("ButtonPanel1")?.Show();
            Player.ShowDescText("");
            yield return .5f;
        }
        Open(true);
    }

    public override void FinishPart()
    {
        foreach (var panel in new[] { "ButtonPanel1", "QuizPanel" }) Node.Child(panel)?.Hide();
        base.FinishPart();
    }

    public void ButtonInit()
    {
        foreach (var word in Node.Child("ButtonPanel1")?.Children ?? []) word.Child("right")?.Hide();
    }

    bool IsDone(string word) => questionNum >= Heard && kinds.ElementAtOrDefault(rightCount - 1)?.Contains(word) == true;

    bool? ILetterTaps.Wants(Node tapped) => questionNum >= Heard && tapped.Parent?.Name == "ButtonPanel1" ? tapped.Name == ans.ElementAtOrDefault(rightCount) : null;

    void Open(bool isOpen)
    {
        canClick = isOpen;
        foreach (var word in Node.Child("ButtonPanel1")?.Children ?? []) word.Get<Button>()?.Interactable = isOpen && !IsDone(word.Name);
    }

    public override void OnButtonClick(Node btn)
    {
        if (!canClick || Current is null || IsDone(btn.Name)) return;
        Open(false);
        Begin(btn.Name == ans[rightCount] ? ClickedRight(btn) : ClickedWrong(btn));
    }

    protected override Steps ClickedRight(Node btn)
    {
        btn.Child("right")?.Show();
        if (++rightCount < ans.Length)
        {
            yield return .5f;
            Open(true);
            yield break;
        }
        if (Current!._replayAudio.FirstOrDefault() is { } reply) yield return Narrate(Current._replayText[0], reply);
        else yield return .5f;
        NextQuestion();
    }

    protected override Steps ClickedWrong(Node btn)
    {
        btn.Child("wrong")?.Show();
        ButtonInit();
        yield return .5f;
        btn.Child("wrong")?.Hide();
        Begin(CurrentQuestion());
    }
}

/// <summary>Sections, and after them a quiz: the child that follows them.</summary>
public class C6_L04_V5 : IntroPart
{
    public bool isQuiz;

    /// <summary>The first section leads on by itself, and the quiz is explained.</summary>
    public bool init;
    public Clip? init_audio;

    const string Task = "Put the sentence with the correct picture";

    protected override Action? Asks => isQuiz ? () => Run(init_s()) : null;

    protected override float Glance => .5f;

    protected override void Told()
    {
        if (init && sectionNo == 0) Next();
        else base.Told();
    }

    public virtual Steps init_s()
    {
        if (init) yield return Narrate(Task, init_audio, cut: false);
        Player.ShowDescText("");
        Section?.Show();
    }
}

/// <summary>Sounds are heard, and their letters found: then a card shows its "back" and its "image" for good.</summary>
public class C6_L04_V5_quiz : CardQuizPart
{
    const string Task = "Find the sounds you hear.";

    protected override void OnStart() => Run(initstart());

    // Who can't read it yet hears it, so the first question waits.
    public Steps initstart()
    {
        var told = Say(Task);
        yield return 1;
        Node.Child("1")?.Show();
        yield return told;
        base.OnStart();
    }

    // All are letters again, so nobody sees which ones are left.
    protected override void TellQuestion()
    {
        foreach (var card in cardTransList) Turn(card, false);
        base.TellQuestion();
    }

    public override Steps ClickedRight(Node t)
    {
        Turn(t, true);
        return base.ClickedRight(t);
    }

    static void Turn(Node card, bool isFound)
    {
        foreach (var part in new[] { "back", "image" }) card.Child(part)?.Active = isFound;
    }
}

public class C6_L04_V6_quiz : SentenceDrags;

public class C6_L04_V7 : PromptedCards;

public class C6_L04_V8 : CardDragPart;
