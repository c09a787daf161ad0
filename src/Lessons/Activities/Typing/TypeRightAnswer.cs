namespace Kestova.Lessons;

/// <summary>Type the answer, letter by letter as it is written. Each question has its entry in a list, which lights up.</summary>
public class TypeRightAnswer : QuizPart
{
    public InputField? input;
    public Label[] answerlists = [];

    /// <summary>Hands the answer in; its child "wrong" is the sign.</summary>
    public Node? submitbtn;

    public Color selColor = Color.Black;

    // A word that was handed in is looked at before the next one.
    bool isJudging;

    protected internal override string? Expects(InputField field) => Current?._answer;

    public override IEnumerable<string> Lacks()
    {
        if (input is null || submitbtn is null) yield return "a field and a button";
        if (answerlists.Length < problems.Length) yield return "an entry in answerlists for each question";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    // The enter key hands in, too.
    protected override void OnStart()
    {
        input?.Submitted.Add(_ => OnClickSubmitBtn());
        base.OnStart();
    }

    protected override void TellQuestion()
    {
        isJudging = false;
        input!.Text = "";
        base.TellQuestion();
    }

    public void OnClickSubmitBtn()
    {
        if (!canClick || isJudging || Current is not { } question) return;
        isJudging = true;
        if (input!.Text != question._answer)
        {
            Run(ClickWrong(submitbtn!));
            return;
        }
        answerlists.ElementAtOrDefault(questionNum)?.Color = selColor;
        Run(NQuesetion());
    }

    public Steps NQuesetion()
    {
        Close();
        var mine = Round;
        yield return 1;
        if (mine == Round) NextQuestion();
    }

    public virtual Steps ClickWrong(Node t)
    {
        var mine = Round;
        ShowWrongSign(t.Child("wrong"));
        yield return 1;
        if (mine != Round) yield break;
        input!.Text = "";
        isJudging = false;
        WrongAnswer();
    }
}
