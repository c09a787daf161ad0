namespace Kestova.Camps;

/// <summary>
/// Examples are told, one for each press of the next button. Then the cards of "firstquiz" are asked for, each of which shows its child "letter" once it is found;
/// and from question <see cref="revertNum"/> on those of "secondquiz", which change from "letter" to "normal".
/// </summary>
public abstract class TutorCards : CardQuizPart
{
    public string[] tutor = [];
    public Clip?[] tutorAudio = [];

    /// <summary>Holds the examples, each with a mark "right".</summary>
    public Node? tutorTrans;

    public Node? firstquiz, secondquiz;

    /// <summary>The example that is told now.</summary>
    public int tutorNum = -1;

    protected abstract int revertNum { get; }

    /// <summary>The first example has two lines.</summary>
    protected virtual bool BeginsWithTwo => false;

    int Marked => BeginsWithTwo ? Math.Max(0, tutorNum - 1) : tutorNum;

    bool IsAsking => questionNum >= 0;

    public override IEnumerable<string> Lacks()
    {
        if (tutor.Length == 0 || !tutorAudio.Suits(tutor)) yield return "a tutor with a clip for each line";
        if (tutorTrans is null || firstquiz is null || secondquiz is null) yield return "tutorTrans, firstquiz and secondquiz";
        foreach (var lack in base.Lacks().Concat(cardTransList.Without("letter"))) yield return lack;
    }

    public override void NextQuestion()
    {
        if (tutorNum < tutor.Length - 1)
        {
            tutorNum++;
            ShowExample();
            return;
        }
        tutorTrans!.Hide();
        base.NextQuestion();
    }

    protected override void TellQuestion()
    {
        firstquiz!.Active = questionNum < revertNum;
        secondquiz!.Active = questionNum >= revertNum;
        base.TellQuestion();
    }

    public override void PreviousQuestion()
    {
        if (IsAsking) base.PreviousQuestion();
        else if (tutorNum <= (BeginsWithTwo ? 1 : 0)) Buttons(true);
        else
        {
            tutorNum--;
            ShowExample();
        }
    }

    void ShowExample()
    {
        tutorTrans!.Show();
        tutorTrans.Children.Select(example => example.Child("right")).ShowOnly(Marked);
        Begin(playTutor());
    }

    public Steps playTutor()
    {
        yield return Narrate(tutor[tutorNum], tutorAudio[tutorNum]);
        if (BeginsWithTwo && tutorNum == 0)
        {
            tutorNum = 1;
            yield return Narrate(tutor[tutorNum], tutorAudio[tutorNum]);
        }
        Buttons(true);
    }

    public override Steps CurrentRefresh() => IsAsking ? base.CurrentRefresh() : playTutor();

    public override Steps ClickedRight(Node t)
    {
        Close();
        var (mine, isWord) = (Round, questionNum >= revertNum);
        t["right"].Show();
        if (isWord)
        {
            t.Child("normal")?.Show();
            t["letter"].Hide();
        }
        yield return Praise(t);
        yield return 1;
        t["right"].Hide();
        if (!isWord) t["letter"].Show();
        if (mine == Round) Run(CorrectAnswer());
    }
}
