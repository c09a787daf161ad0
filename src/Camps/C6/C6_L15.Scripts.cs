namespace Kestova.Camps;

/// <summary>A talk and questions about it. Who is right goes on with the next button, or back to the question before.</summary>
public class C6_L15_V1 : IntroNextSelectPart
{
    public override void Previous()
    {
        if (questionNum < 0) base.Previous();
        else PreviousQuestion();
    }

    public virtual void PreviousQuestion()
    {
        Buttons(false);
        if (!showReply) Player.ShowDescText("");
        questionNum = Math.Max(0, questionNum - 1);
        Refresh();
    }

    protected override Steps ClickedRight(Node btn)
    {
        var mark = QuizMark;
        btn.Child("right")?.Show();
        mark?.Show();
        yield return Run(Answer(commonAnswer ? 0 : int.Parse(btn.Name), 0));
        btn.Child("right")?.Hide();
        mark?.Hide();
        Buttons(true);
    }
}

public class C6_L15_V2 : C6_L15_V1;

/// <summary>
/// Pages of a tale, the children of "QuizPanel". Some wait for a drag that turns them, and the others for the next button; one without a line turns by itself.
/// Nothing is scored.
/// </summary>
public class C6_L15_V4 : CardDragPart
{
    public BigQuestion[] bigProblems = [];

    protected override int QuestionCount => bigProblems.Length;

    BigQuestion Page => bigProblems[questionNum];

    public override void NextQuestion()
    {
        Buttons(false);
        Player.ShowDescText("");
        base.NextQuestion();
    }

    protected override void TellQuestion() => Begin(CurrentQuestion());

    public override Steps CurrentQuestion()
    {
        UpdateQuestion();
        if (Page._questionAudio.Length > 0) yield return Narrate(Page._questionText.FirstOrDefault(), Page._questionAudio[0]);
        if (Page._answer != "") yield break;
        if (Page._questionText.Length > 0) Buttons(true);
        else NextQuestion();
    }

    public virtual void UpdateQuestion()
    {
        if (Node.Child("QuizPanel") is not { } pages) return;
        pages.Show();
        pages.Children.ShowOnly(questionNum);
    }

    // A page without an answer takes no card.
    protected override void SplitAnswer()
    {
        if (questionNum >= bigProblems.Length) return;
        qstr = Page._answer.Split(',');
        dragname = qstr[0];
        if (qstr.Length > 1) dropname = qstr[1];
    }

    /// <summary>Both buttons tell the present page again.</summary>
    public override void Refresh()
    {
        Buttons(false);
        Depart();
        _audioSource.Stop();
        Ask(questionNum);
    }

    public override void PreviousQuestion() => Refresh();

    public override Steps ClickedRight(Node t)
    {
        _audioSource.Stop();
        NextQuestion();
        yield break;
    }

    public override Steps ClickWrong(Node t)
    {
        t.Child("wrong")?.Show();
        yield return .5f;
        t.Child("wrong")?.Hide();
    }

    public override void FinishPart() => Run(ShowEndFrame());

    public virtual Steps ShowEndFrame()
    {
        canClick = false;
        Node.Child("EndFrame")?.Show();
        yield return 1.5f;
        base.FinishPart();
    }
}

/// <summary>
/// Each question has a place of its own, the child of that number of "slot", with "image", "right" and "wrong".
/// Entry q of slotItems tells what is said after a right card;
/// after too many mistakes entry q of dragItems explains it. Then the next button leads on, and nothing is scored.
/// </summary>
public class C6_L15_V5 : CardDragPart
{
    public override IEnumerable<string> Lacks()
    {
        if (Node.Child("slot") is not { } places || places.Children.Count < problems.Length) yield return "a child of \"slot\" for each question";
        if (slotItems.Length < problems.Length || dragItems.Length < problems.Length) yield return "an entry in slotItems and dragItems for each question";
        foreach (var lack in base.Lacks().Concat(slotItemList.Without("image", "wrong"))) yield return lack;
    }

    protected override void TellQuestion()
    {
        Buttons(false);
        foreach (var place in Node["slot"].Children) place.Child("right")?.Hide();
        ShowPlace();
    }

    void ShowPlace()
    {
        Node["slot"].Children.ShowOnly(questionNum);
        Run(CurrentRefresh());
    }

    public override void PreviousQuestion()
    {
        base.PreviousQuestion();
        Buttons(false);
    }

    public override void Refresh()
    {
        Buttons(false);
        Depart();
        _clickWrongCount = 0;
        ShowPlace();
    }

    public override Steps CurrentRefresh()
    {
        canClick = true;
        slotItemList[questionNum]["image"].Wake();
        Narrate(Current?._questionText, Current?._questionAudio);
        yield return Wait.Frame;
    }

    public override Steps ClickedRight(Node t)
    {
        Close();
        var (mine, told) = (Round, slotItems[questionNum]);
        _audioSource.Stop();
        if (t.Child("right") is { } mark)
        {
            mark.Show();
            yield return Narrate(told._rightdescription, told._rightaudio);
        }
        if (mine == Round) Buttons(true);
    }

    public override Steps ClickWrong(Node t)
    {
        if (!canClick) yield break;
        canClick = false;
        var (mine, sign, explained) = (Round, slotItemList[questionNum]["wrong"], dragItems[questionNum]);
        sign.Show();
        if (IsLost)
        {
            yield return Narrate(explained._wrongdescription, explained._wrongaudio);
            if (mine == Round) Buttons(true);
        }
        else
        {
            yield return Narrate(Current?._wrongDescription, Current?._wrongAudio);
            if (mine == Round) Run(CurrentRefresh());
        }
        sign.Hide();
    }
}

public class C6_L15_V6 : GapQuizPart;

/// <summary>Cards against Zarir; a hand turns the first one.</summary>
public class C6_L15_V7 : CardGetGame;

/// <summary>The places' marks go again, since a place may be asked for twice.</summary>
public class C6_L15_V8 : TwoPageDrag
{
    protected override int SecondPage => 6;

    protected override bool KeepsMarks => false;
}

public class C6_L15_V3_quiz : C6_L11_V3_quiz;
