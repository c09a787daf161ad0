namespace Kestova.Lessons;

/// <summary>
/// A question in several lines, then buttons, each with its own reply. They stand in "ButtonPanel" and are called "0", "1" … as the replies;
/// "QuizPanel" has a child for each question, whose "right" shows with the right reply.
/// </summary>
public class SelectQuizPart : QuizPart
{
    public BigQuestion[] bigProblems = [];

    /// <summary>Replies are shown as well as heard.</summary>
    public bool showReply = true;

    /// <summary>The first reply is for every right answer and the second for every wrong one; or all of them follow a right answer.</summary>
    public bool commonAnswer, onlyRightAudio;

    Routine? telling;

    protected override int QuestionCount => bigProblems.Length;

    BigQuestion? Big => bigProblems.ElementAtOrDefault(questionNum);

    Node? Quiz => Node.Child("QuizPanel")?.Child(questionNum);

    protected internal override bool? IsRight(Node choice) => Big is { _answer: not "" and var answer } && choice.Get<Button>() is not null ? choice.Name == answer : null;

    public override IEnumerable<string> Lacks()
    {
        if (bigProblems.Any(p => p._questionAudio.Length != p._questionText.Length && p._questionAudio.FirstOrDefault() is null)) yield return "a clip for each line of a question, or one for all";
        if (commonAnswer && showReply && bigProblems.Any(p => p._replayText.Length < 2)) yield return "a reply for right answers and one for wrong ones";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override Steps StartTutorial()
    {
        yield return 1;
        if (Big is { } question) yield return Run(Narrate(question._questionText, question._questionAudio));
        Run(EndTutorial());
    }

    public override void PreviousQuestion() => Ask(Math.Max(0, questionNum - 1));

    protected override void TellQuestion()
    {
        Buttons(false);
        if (!showReply) Player.ShowDescText("");
        Tell();
    }

    // A question that is told again doesn't talk into itself.
    void Tell()
    {
        telling?.Stop();
        telling = Run(CurrentQuestion());
    }

    public void UpdateQuestion()
    {
        Node.Child("ButtonPanel")?.Show();
        Node.Child("QuizPanel")?.Show();
        Node.Child("QuizPanel")?.Children.ShowOnly(questionNum);
    }

    public override Steps CurrentQuestion()
    {
        var mine = Round;
        canClick = false;
        UpdateQuestion();
        if (Big is { } question) yield return Run(Narrate(question._questionText, question._questionAudio));
        if (mine == Round) canClick = true;
    }

    public override Steps CurrentRefresh()
    {
        // While a reply is heard, the question is over.
        if (canClick || telling is { IsOver: false }) Tell();
        yield return Wait.Until(() => telling is not { IsOver: false });
        Buttons(true);
    }

    public virtual void OnButtonClick(Node t)
    {
        if (!canClick) return;
        canClick = false;
        Run(IsRight(t) == true ? ClickedRight(t) : ClickedWrong(t));
    }

    Wait Reply(int index)
    {
        if (showReply && Big?._replayText.ElementAtOrDefault(index) is { } line) Player.ShowDescText(line);
        return Big?._replayAudio.ElementAtOrDefault(index) is { } clip ? Narrate(null, clip) : 0;
    }

    int ReplyOf(Node button, bool isRight) => commonAnswer ? isRight ? 0 : 1 : int.TryParse(button.Name, out var index) ? index : -1;

    public virtual Steps ClickedRight(Node t)
    {
        Close();
        var (mine, quiz) = (Round, Quiz);
        t.Child("right")?.Show();
        quiz?.Child("right")?.Show();
        if (onlyRightAudio)
            for (var i = 0; i < Big!._replayAudio.Length; i++) yield return Reply(i);
        else yield return Reply(ReplyOf(t, true));
        // What the answer has changed is seen until the next question comes, and the last picture stays.
        if (mine == Round) yield return Run(CorrectAnswer());
        if (questionNum >= QuestionCount) yield break;
        // Where the child chooses what comes next, it stays until then.
        if (questionNum >= 0) quiz?.Child("right")?.Hide();
        t.Child("right")?.Hide();
    }

    public virtual Steps ClickedWrong(Node t)
    {
        canClick = false;
        var mine = Round;
        t.Child("wrong")?.Show();
        var reply = ReplyOf(t, false);
        if (onlyRightAudio) yield return .5f;
        else if (Big?._replayAudio.ElementAtOrDefault(reply) is not null) yield return Reply(reply);
        else
        {
            Reply(reply);
            yield return 1;
        }
        t.Child("wrong")?.Hide();
        if (mine == Round) WrongAnswer();
    }

    public override void WrongAnswer()
    {
        canClick = true;
        base.WrongAnswer();
    }
}
