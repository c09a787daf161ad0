namespace Kestova.Camps;

/// <summary>
/// A story whose pages stand in "QuizPanel". Some wait for a card from "ButtonPanel", and what comes of it is the page's mark "right".
/// The others wait for the next button.
/// </summary>
public class C6_L23_V1 : CardDragPart
{
    /// <summary>The pages with their lines. The answer names a card and its place, or nothing.</summary>
    public BigQuestion[] bigProblems = [];

    bool isReplying;

    protected override int QuestionCount => bigProblems.Length;

    BigQuestion? Page => bigProblems.ElementAtOrDefault(questionNum);

    public override IEnumerable<string> Lacks()
    {
        if (bigProblems.Length == 0 || bigProblems.Any(p => p._questionAudio.Length == 0)) yield return "bigProblems with their clips";
        if (Node.Child("ButtonPanel") is null) yield return "\"ButtonPanel\" with the cards";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    // Nothing can be dropped while somebody speaks.
    protected override void OnFrame() => canClick = isStart && !isReplying && !_audioSource.IsPlaying && !IsStillTelling;

    protected override void SplitAnswer()
    {
        if (Page is null) return;
        qstr = Page._answer.Split(',');
        dragname = qstr[0];
        if (qstr.Length > 1) dropname = qstr[1];
    }

    protected override void TellQuestion()
    {
        isReplying = canClick = false;
        Buttons(false);
        Player.ShowDescText("");
        Begin(CurrentQuestion());
    }

    public override void PreviousQuestion()
    {
        Ask(Math.Max(0, questionNum - 1));
        SplitAnswer();
    }

    public override void Refresh()
    {
        Log.Info("Refresh");
        Buttons(false);
        Begin(CurrentQuestion());
    }

    public void UpdateQuestion()
    {
        var cards = Node["ButtonPanel"];
        cards.Active = Page!._answer != "";
        foreach (var card in cards.AllBelow<CardItem>())
        {
            card.Node.Show();
            card.GotoInitPos();
        }
        Node.Child("QuizPanel")?.Show();
        Node.Child("QuizPanel")?.Children.ShowOnly(questionNum);
    }

    public override Steps CurrentQuestion()
    {
        UpdateQuestion();
        yield return Run(Narrate(Page!._questionText, Page._questionAudio));
        if (Page._answer == "") Buttons(true);
    }

    public override Steps ClickedRight(Node btn)
    {
        // Somebody quick drops a card when all is over.
        if (Page is not { } page) yield break;
        isReplying = true;
        Close();
        var (mine, marks) = (Round, new[] { btn.Child("right"), Node.Child("QuizPanel")?.Child(questionNum)?.Child("right") });
        foreach (var mark in marks) mark?.Show();
        yield return Narrate(page._replayText.FirstOrDefault(), page._replayAudio.FirstOrDefault());
        if (mine != Round) yield break;
        Replied();
        foreach (var mark in marks) mark?.Hide();
    }

    protected virtual void Replied() => NextQuestion();

    public override void FinishPart() => Run(ShowEndFrame());

    public Steps ShowEndFrame()
    {
        Node.Child("EndFrame")?.Show();
        yield return 1.5f;
        base.FinishPart();
    }
}

public class C6_L23_V3 : C6_L23_V1;

public class IntrodataJ23 : IntrodataJ;

public class Intro_C6_L23 : LitStepByStep<IntrodataJ23>;

public class C6_L23_V4_quiz : C6_L11_V3_quiz;

/// <summary>Beside the right card there is one that is nearly right: it hears why, and the question comes again.</summary>
public class C6_L23_V5 : PromptedCards
{
    /// <summary>Shows the question, and begins anew with it.</summary>
    public Node? question_obj;

    /// <summary>Show while a right and a nearly right card get their replies.</summary>
    public Node? right_obj, wrong_obj;

    protected override void TellQuestion()
    {
        ShowAgain();
        base.TellQuestion();
    }

    public override Steps CurrentQuestion()
    {
        ShowAgain();
        return base.CurrentQuestion();
    }

    void ShowAgain()
    {
        question_obj?.Hide();
        question_obj?.Show();
    }

    public override Steps ClickedRight(Node t)
    {
        right_obj?.Show();
        yield return Run(base.ClickedRight(t));
        right_obj?.Hide();
    }

    public override Steps ClickWrong(Node t) => isRightAnswer ? Nearly(t) : base.ClickWrong(t);

    Steps Nearly(Node card)
    {
        Close();
        var mine = Round;
        card.Child("right")?.Show();
        wrong_obj?.Show();
        yield return Narrate(wrongText[questionNum], wrongText_audio[questionNum]);
        isRightAnswer = false;
        yield return 1;
        card.Child("right")?.Hide();
        wrong_obj?.Hide();
        if (mine == Round) Run(CurrentQuestion());
    }
}

public class C6_L23_V6 : GapQuizPart;

/// <summary>Spells a word with buttons, each called by its letter. A wrong one only shakes.</summary>
public class C6_L23_V7 : IntroNextSelectPart, ILetterTaps
{
    /// <summary>Shows the letters that are right so far.</summary>
    public Label? input;

    [NotStored] public int rightCount;

    public override Steps Init()
    {
        yield return 1.5f;
        NextQuestion();
    }

    public override Steps CurrentQuestion()
    {
        UpdateQuestion();
        rightCount = 0;
        canClick = true;
        input?.Text = "";
        yield return Narrate(Current!._questionText[0], Current._questionAudio[0]);
    }

    bool? ILetterTaps.Wants(Node tapped) => canClick && Current is not null && tapped.Name.Length == 1 ? tapped.Name[0] == Current._answer[rightCount] : null;

    public override void OnButtonClick(Node btn)
    {
        if (!canClick || Current is null) return;
        if (btn.Name[0] == Current._answer[rightCount]) Run(ClickedRight(btn));
        else Run(ClickedWrong(btn));
    }

    protected override Steps ClickedRight(Node btn)
    {
        input?.Text += btn.Name;
        Player.PlayRightClickClip();
        if (++rightCount < Current!._answer.Length) yield break;
        canClick = false;
        QuizMark?.Show();
        yield return Narrate(Current._replayText[0], Current._replayAudio[0]);
        NextQuestion();
    }

    protected override Steps ClickedWrong(Node btn)
    {
        ShowWrongSign(btn.Child("wrong"));
        yield break;
    }

    public virtual void ShowWrongSign(Node? wrongSign) => wrongSign.Pulse();
}

/// <summary>When the cards are done, child 1 goes on with dragging. Its name tells the score so far.</summary>
public class C6_L23_V8 : CardQuizPart
{
    public override IEnumerable<string> Lacks()
    {
        if (Node.Child(1)?.Get<C6_L23_V8_1>() is null) yield return "a second stage as its child 1";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override void FinishPart()
    {
        Depart();
        Close();
        _audioSource.Stop();
        Node[1].Name = $"{_score}";
        Node[0].Hide();
        Node[1].Show();
    }
}

/// <summary>Goes on with the score of the cards, and ends the lesson.</summary>
public class C6_L23_V8_1 : C6_L23_V1
{
    public override Steps Init()
    {
        _score = int.Parse(Node.Name);
        (questionNum, isStart) = (-1, true);
        NextQuestion();
        yield return Wait.Frame;
    }

    protected override void Replied() => Run(CorrectAnswer());
}
