/*
 * Runs three parts of the lesson: finding photos by tapping them, judging statements, and putting
 * the missing word into a sentence. Each class overrides steps of a base part; a yielded number,
 * clip or inner run holds the steps there, and what stands below it waits. C2_L24 builds the
 * scenes and fills the fields, so names such as "truth" and the order of the lists must agree on
 * both sides.
 */
namespace Kestova.Camps;

/// <summary>One card to each question. A hand answers the first two, and while a question is read the cards wait.</summary>
public class C2_L24_V3 : TwoTapPart
{
    /// <summary>
    /// Plays the first two questions by itself. The voice follows questionNum while the cursor
    /// follows firstObj and secondObj, so those two must be the answers to the first two questions,
    /// in that order: train and panda in V3.
    /// </summary>
    public override Steps StartTutorial()
    {
        ResetQuestion();
        cursorObj?.Hide();
        yield return 1;
        Narrate(Current?._questionText, Current?._questionAudio);
        yield return 1.5f;
        cursorObj?.Show();
        Point(firstObj);
        yield return 2;
        firstObj?.Child("right")?.Hide();
        firstObj = null;
        questionNum++;
        Narrate(Current?._questionText, Current?._questionAudio);
        yield return 1;
        Point(secondObj);
        yield return 1;
        Run(EndTutorial());
    }

    void Point(Node? card)
    {
        // The mark waits for the end of the move. For the first card the move takes 1 of the 2
        // that StartTutorial pauses, which leaves about 1 to see the mark. Without a cursor no
        // mark comes either.
        if (card is not null) cursorObj?.MoveTo(card, 1).Then(() => card.Child("right")?.Show());
    }

    public override Steps EndTutorial()
    {
        yield return 2;
        if (isTutorial)
        {
            secondObj?.Child("right")?.Hide();
            secondObj = null;
            cursorObj?.Hide();
        }
        StartQuiz();
    }

    // It goes on behind what was shown.
    public override void StartQuiz()
    {
        _score = _clickWrongCount = 0;
        isStart = true;
        NextQuestion();
    }

    public override void NextQuestion() => Run(ShowNextQuestion());

    public Steps ShowNextQuestion()
    {
        base.NextQuestion();
        // Tested after the base call and before the clip, so that behind the last question nothing
        // is waited for and no card is freed.
        if (questionNum >= problems.Length) yield break;
        // Remembers which round the clip belongs to. If Round has changed by the time it ends,
        // these steps are out of date, and freeing the cards now would open them while another
        // question is read.
        var mine = Round;
        yield return Current?._questionAudio;
        if (mine != Round) yield break;
        foreach (var card in cardTransList) Free(card);
    }

    public override void ResetQuestion()
    {
        foreach (var card in cardTransList)
        {
            card.Child("right")?.Hide();
            if (card.Get<Button>() is { } button) button.Interactable = false;
        }
    }

    protected override void Find(CardIdentifier card) => Complete(card.Node);
}

/// <summary>True or not? The refresh button says the statement again.</summary>
public class C2_L24_V4 : YesNoTapPart
{
    protected override float Early => 0;

    public override Steps ShowQuestions()
    {
        Buttons(false);
        yield return Run(base.ShowQuestions());
        // isCanClick is read only when the base's steps are over, so their outcome decides.
        if (isCanClick) Player.ControlNextPanel(false, false, true);
    }

    public override void YesButtonClick()
    {
        Buttons(false);
        base.YesButtonClick();
    }

    public override void NoButtonClick()
    {
        Buttons(false);
        base.NoButtonClick();
    }

    // The picture shows what is said about it.
    public override Steps CheckResult(bool isCorrect)
    {
        // Happens at the call itself, not at a first step, because this method is no iterator and
        // only hands on the base's steps. Right and wrong answers both bring the truth.
        questionTransList[_currentIndex].Child("truth")?.Show();
        return base.CheckResult(isCorrect);
    }
}

/// <summary>A sentence with a gap: the word of the picture that fits goes into it. The tenth photo moves.</summary>
public class C2_L24_V5 : QuizPart
{
    const int Moving = 9;

    /// <summary>The gap, and the sentence before it.</summary>
    public Label? putText, extraText;

    public Picture? questionImg;
    public Sprite?[] spriteList = [];

    /// <summary>What each photo shows when its word is in.</summary>
    public Sprite?[] thenList = [];

    public TapItem[] items = [];
    public Node[] itemObjs = [];

    protected override IEnumerable<Node> Choices => itemObjs;

    protected override bool IsAnswer(Node choice) => choice.Get<TapItemIdentifier>() is { } item && Current?._answer.Contains(item._identifier) == true;

    public override IEnumerable<string> Lacks()
    {
        if (putText is null || extraText is null) yield return "putText and extraText";
        if (itemObjs.Length < items.Length) yield return "a node in itemObjs for each of items";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void OnStart()
    {
        UpdatePanel(itemObjs, items);
        isStart = true;
        _score = _clickWrongCount = 0;
        // ShowNextCard adds 1 before it reads a question: -1 opens with question 0, and a
        // tutorial's 0 with question 1.
        questionNum = isTutorial ? 0 : -1;
        Run(ShowNextCard());
    }

    public void UpdatePanel(Node[] itemlist, TapItem[] itms)
    {
        itemlist.Equip(itms);
        foreach (var item in itemlist) item.Calls(buttonCallBack);
    }

    public Steps ShowNextCard()
    {
        _clickWrongCount = 0;
        questionNum++;
        putText!.Text = "";
        if (Current is not { } question)
        {
            FinishPart();
            yield break;
        }
        _audioSource.Stop();
        ShowPicture();
        if (question._questionText is not null) extraText!.Text = question._questionText;
        yield return Narrate(null, question._questionAudio);
        canClick = true;
    }

    void ShowPicture()
    {
        if (questionImg is null) return;
        // At 9 the test 9 > 9 is false and the film runs; an eleventh question would give 10 > 9
        // and stop it. For other photos the film is left as it is.
        if (questionNum is Moving or Moving + 1 && questionImg.Node.Get<AnimateSpriteList>() is { } film) film.isStop = questionNum > Moving;
        questionImg.Sprite = spriteList.ElementAtOrDefault(questionNum);
    }

    public void buttonCallBack(Node t)
    {
        if (!canClick) return;
        var word = t.Get<TapItemIdentifier>()!._identifier;
        if (Current!._answer.Contains(word))
        {
            Close();
            putText!.Text = word;
            // The tenth photo is left out here, since its film already changes the picture.
            if (questionNum < Moving && thenList.ElementAtOrDefault(questionNum) is { } then) questionImg!.Sprite = then;
            Run(CorrectAnswer());
        }
        else Run(ClickWrong(t));
    }

    public override Steps CorrectAnswer()
    {
        yield return .5f;
        AddPoints();
        Run(ShowNextCard());
    }

    public Steps ClickWrong(Node t)
    {
        // Taps are dropped for .3 while the wrong sign shows; the same question then stays open.
        canClick = false;
        ShowWrongSign(t.Child("wrong"));
        yield return .3f;
        canClick = true;
    }
}
