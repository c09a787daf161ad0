namespace Kestova.Camps;

/// <summary>An answer is built up from its pieces, "7,4,5": each right card writes itself into the next free place.</summary>
public class C7_L08_V3 : PagedQuiz
{
    /// <summary>Places for the pieces of all answers, one after the other. Each has a text, and perhaps a child "blink" while it waits.</summary>
    public Node[] rightItemsList = [];

    /// <summary>For each question who goes on a little with each right card, and how far.</summary>
    public Node?[] goers = [];
    public Vector2[] steps = [];

    public Node? wrongSign;
    public string introContent = "";
    public Clip? introClip;

    /// <summary>So many pieces of the present answer are found, and so many of all answers.</summary>
    [NotStored] public int questionSubIdx, rightItemIdx;

    static int Pieces(Question question) => question._answer == "" ? 0 : question._answer.Split(',').Length;

    public override IEnumerable<string> Lacks()
    {
        if (rightItemsList.Length < problems.Sum(Pieces)) yield return "a place in rightItemsList for each piece of the answers";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override Steps? BeforeQuestions() => introClip is null ? null : Introduce();

    Steps Introduce()
    {
        yield return Narrate(introContent, introClip);
        yield return .3f;
    }

    protected override void TellQuestion()
    {
        // Whoever has passed over a question finds the places of this one all the same.
        (questionSubIdx, rightItemIdx) = (0, problems.Take(questionNum).Sum(Pieces));
        itemsList.ShowOnly(questionNum);
        rightItemsList.ElementAtOrDefault(rightItemIdx)?.Show();
        (isStart, canClick) = (OnlyTells, !OnlyTells);
        AskNow();
    }

    public override void OnCardClick(CardIdentifier card)
    {
        if (!canClick) return;
        if (Current!._answer.Split(',')[questionSubIdx] == card._identifier) Run(ClickRightCharacter(card._identifier));
        else Run(ClickWrongCharacter(card.Node));
    }

    Steps ClickRightCharacter(string chr)
    {
        var place = rightItemsList[rightItemIdx++];
        place.Get<Label>()!.Text = chr;
        place.Child("blink")?.Hide();
        Player.PlayRightClickClip();
        if (++questionSubIdx < Pieces(Current!))
        {
            rightItemsList[rightItemIdx].Show();
            if (goers.ElementAtOrDefault(questionNum) is { } who) who.MoveTo(who.Position + steps[questionNum], .6f);
            yield break;
        }
        Close();
        var mine = Round;
        // What this time belongs to goes on.
        itemsList[questionNum].Child("screen")?.Child("then")?.Show();
        if (Current?._extraAudio is not null) yield return Narrate(Current._extraQuestion ?? "", Current._extraAudio);
        if (mine != Round) yield break;
        if (partType == Type.quiz)
        {
            Run(CorrectAnswer());
            yield break;
        }
        yield return .5f;
        if (mine == Round) NextQuestion();
    }

    Steps ClickWrongCharacter(Node card)
    {
        var mine = Round;
        canClick = false;
        Wrong(wrongSign, card);
        if (wrongSign is null) card.Child("wrong").Pulse();
        if (Current?._wrongAudio is not null)
        {
            yield return Narrate(Current._wrongDescription ?? "", Current._wrongAudio);
            yield return .1f;
        }
        if (mine != Round) yield break;
        canClick = true;
        if (partType == Type.quiz) WrongAnswer();
    }
}

/// <summary>Nobody needs this while friends are talking.</summary>
public sealed class WhenAsked() : OnEachQuestion<QuizPart>(true)
{
    public Node? what;

    protected override void SetOut(QuizPart quiz, int asked) => what!.Active = quiz.problems[asked]._answer != "";
}
