namespace Kestova.Lessons;

/// <summary>Questions that are answered with buttons. A button's name is its answer: "yes" or "no", or any other word.</summary>
public class CardYesNoPart : QuizPart
{
    /// <summary>The praise for a right answer.</summary>
    public Clip? rightClip;

    public virtual void ButtonClick(Node button)
    {
        if (!canClick) return;
        canClick = false;
        var isRight = button.Name == Current?._answer;
        if (isRight) button.Shine();
        else button.ShakeHead();
        Run(isRight ? ClickedRight() : ClickedWrong());
    }

    public virtual Steps ClickedRight()
    {
        Close();
        var mine = Round;
        yield return Narrate("You are right!", rightClip);
        if (mine == Round) Run(CorrectAnswer());
    }

    public virtual Steps ClickedWrong()
    {
        var mine = Round;
        yield return Narrate(Current?._wrongDescription, Current?._wrongAudio);
        if (mine != Round) yield break;
        canClick = true;
        WrongAnswer();
    }
}

/// <summary>What a question shows, and what its right answer shows and says.</summary>
public class RA_Item
{
    public Sprite? q_sprite, r_sprite;
    public string? right_Answer;
    public Clip? r_clip;
}

/// <summary>The same about pictures, which change with the right answer. A closing quiz gives each question one try; a part of type intro asks again.</summary>
public class CardYNPart : CardYesNoPart
{
    /// <summary>One for each question.</summary>
    public List<RA_Item> r_answer_items = [];

    public Picture? img;

    protected RA_Item? Item => r_answer_items.ElementAtOrDefault(questionNum);

    public override IEnumerable<string> Lacks()
    {
        if (r_answer_items.Count < problems.Length) yield return "an item in r_answer_items for each question";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override void ButtonClick(Node button)
    {
        if (!canClick) return;
        canClick = false;
        if (button.Name == Current?._answer)
        {
            button.Child("right")?.Show();
            Run(ClickedRight());
            Run(DisableT(button));
        }
        else
        {
            ShowWrongSign(button.Child("wrong"));
            Run(ClickedWrong());
        }
    }

    public Steps DisableT(Node button)
    {
        yield return 1;
        button.Child("right")?.Hide();
    }

    public override void ShowWrongSign(Node? wrongSign) => wrongSign.Pulse();

    public override Steps ClickedRight()
    {
        Close();
        var mine = Round;
        _audioSource.Stop();
        if (Item?.r_sprite is { } answer && img is not null) img.Sprite = answer;
        if (Item?.r_clip is { } clip) yield return Narrate(Item.right_Answer ?? "", clip);
        if (mine == Round) Run(CorrectAnswer());
    }

    public override Steps ClickedWrong()
    {
        var mine = Round;
        _audioSource.Stop();
        if (Current?._wrongAudio is { } clip) yield return Narrate(Current._wrongDescription ?? "", clip);
        if (mine != Round) yield break;
        if (partType == Type.quiz) NextQuestion();
        else if (partType == Type.intro) CurQuestion();
        else canClick = true;
    }

    /// <summary>Asks the present question again.</summary>
    public virtual void CurQuestion() => Ask(questionNum);

    public override void NextQuestion()
    {
        base.NextQuestion();
        ShowItem();
    }

    public override void PreviousQuestion()
    {
        Ask(Math.Max(0, questionNum - 1));
        ShowItem();
    }

    protected void ShowItem()
    {
        if (Current is not null && img is not null) img.Sprite = Item?.q_sprite;
    }
}
