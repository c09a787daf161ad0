namespace Kestova.Camps;

/// <summary>A mistake lets the question be heard again, and counts at once.</summary>
public class C6_L07_V2_Quiz : CardQuizPart
{
    public override Steps ClickWrong(Node t)
    {
        ShowWrongSign2(t.Child("wrong"));
        Narrate(Current?._questionText, Current?._questionAudio);
        WrongAnswer();
        yield break;
    }
}

/// <summary>Pages are told between the questions: one before the quiz, and one behind each right answer. With the fourth the shopping is done.</summary>
public class C6_L07_V4_Quiz : CardQuizPart
{
    const int Last = 4;

    public Data[] data = [];

    /// <summary>The present page, and how many answers were right.</summary>
    public int idx;

    Node? Arrow => Node.Child("Arrow");

    public override IEnumerable<string> Lacks()
    {
        if (data.Length < Last) yield return "a page in data for the beginning and each answer but the last";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void OnStart() => Run(ShowContent());

    public virtual Steps ShowContent()
    {
        Buttons(false);
        var page = data[idx];
        data.Select(d => d.obj).ShowOnly(idx);
        if (page.txt.Length == 0) yield return 1.5f;
        else if (page.txt.Length == page.sound.Length) yield return Run(Narrate(page.txt, page.sound, gap: .5f));
        if (!page.isAutoLoad) yield break;
        if (idx == 0) base.OnStart();
        else Run(CorrectAnswer());
    }

    public override void OnCardClick(CardIdentifier card)
    {
        if (canClick && Arrow is { } arrow)
        {
            arrow.PointAt(World.Pointer.Position);
            arrow.Hide();
            arrow.Show();
        }
        base.OnCardClick(card);
    }

    public override Steps ClickedRight(Node t)
    {
        Close();
        t.Child("right")?.Show();
        yield return Praise(t);
        yield return 1;
        t.Child("right")?.Hide();
        Arrow?.Hide();
        if (++idx == Last)
        {
            EndPart();
            yield break;
        }
        // Back at the shelf.
        Node.Child("tried")?.Hide();
        Run(ShowContent());
    }

    public override void ShowWrongSign(Node? wrongSign) => ShowWrongSign2(wrongSign);
}

/// <summary>Everything has a price, and hangs it on.</summary>
public class C6_L07_V6 : PicturedDrag;

/// <summary>Who is touched by mistake speaks for itself.</summary>
public class C6_L07_V7 : CardQuizPart
{
    public override Steps ClickWrong(Node t) => HearAgain(t, t.Get<CardIdentifier>()?._wrongdescription, t.Get<CardIdentifier>()?._wrongaudio);
}

/// <summary>
/// Questions of several lines. Each has a picture in "QuizPanel" and its own buttons in "ButtonPanel", called by their answers.
/// The first and the seventh only tell something and lead on, if each of their lines has a clip.
/// </summary>
public class C6_L07_V8 : QuizPart
{
    public BigQuestion[] Problem = [];

    protected override int QuestionCount => Problem.Length;

    BigQuestion Page => Problem[questionNum];

    bool OnlyTells => questionNum is 0 or 6 && Page._questionText.Length == Page._questionAudio.Length;

    public override IEnumerable<string> Lacks()
    {
        if (Problem.Any(p => p._questionAudio.Length != p._questionText.Length && p._questionAudio.FirstOrDefault() is null))
            yield return "a clip for each line of a question, or one for all";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void TellQuestion()
    {
        Buttons(false);
        Player.ShowDescText("");
        Begin(CurrentQuestion());
    }

    public void UpdateQuestion()
    {
        foreach (var name in new[] { "ButtonPanel", "QuizPanel" })
        {
            if (Node.Child(name) is not { } panel) continue;
            panel.Show();
            panel.Children.ShowOnly(questionNum);
        }
    }

    // Nobody can answer what isn't asked yet.
    public override Steps CurrentQuestion()
    {
        canClick = false;
        UpdateQuestion();
        yield return Run(Narrate(Page._questionText, Page._questionAudio));
        if (OnlyTells) NextQuestion();
        else canClick = true;
    }

    public virtual void OnButtonClick(Node btn)
    {
        if (!canClick) return;
        canClick = false;
        Run(btn.Name == Page._answer ? ClickedRight(btn) : ClickedWrong(btn));
    }

    public virtual Steps ClickedRight(Node btn)
    {
        Node?[] marks = [btn.Child("right"), Node.Child("QuizPanel")?.Child(questionNum)?.Child("right")];
        var mine = Round;
        foreach (var mark in marks) mark?.Show();
        // What comes of it is looked at.
        yield return 1.8f;
        if (mine == Round) Run(CorrectAnswer());
        yield return .5f;
        foreach (var mark in marks) mark?.Hide();
    }

    public virtual Steps ClickedWrong(Node btn)
    {
        btn.Child("wrong")?.Show();
        yield return .4f;
        btn.Child("wrong")?.Hide();
        if (_clickWrongCount > wrongMaxCount) NextQuestion();
        else canClick = true;
    }
}
