namespace Kestova.Lessons;

/// <summary>
/// A dialogue, and then questions about it, each told in its lines. "ButtonPanel" holds the answers and "QuizPanel" a picture for each question;
/// both come with the first question.
/// </summary>
public abstract class TalkQuizPart : TalkPart
{
    public BigQuestion[] problems = [];

    /// <summary>Do answers count now?</summary>
    public bool canClick;

    /// <summary>The present question; -1 while they talk.</summary>
    public int questionNum = -1;

    // The question that a tap has cut short.
    int cut = -1;

    public override int Present => questionNum < 0 ? sectionNo : talks.Length + questionNum;

    protected BigQuestion? Current => problems.ElementAtOrDefault(questionNum);

    /// <summary>The mark on the present question's picture.</summary>
    protected Node? QuizMark => Node.Child("QuizPanel")?.Child(questionNum)?.Child("right");

    public override IEnumerable<string> Lacks()
    {
        if (problems.Length == 0) yield return "problems";
        if (problems.Any(q => q._questionText.Length > 0 && q._questionAudio.Length == 0)) yield return "a clip for each line of a question, or one for all";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    // Once there are questions, there is no way back into the dialogue.
    public override void Leaf(int by)
    {
        if (by > 0 && sectionNo >= talks.Length - 1)
        {
            Section?.Hide();
            NextQuestion();
        }
        else if (questionNum < 0) base.Leaf(by);
        else if (Current is not null) Begin(CurrentQuestion());
    }

    public virtual void NextQuestion()
    {
        Buttons(false);
        questionNum++;
        canClick = false;
        if (Current is not null)
        {
            Begin(CurrentQuestion());
            return;
        }
        // The last picture takes their place.
        if (Node.Child("EndFrame") is not null) Node.Child("ButtonPanel")?.Hide();
        FinishPart();
    }

    public virtual Steps CurrentQuestion()
    {
        UpdateQuestion();
        yield return Run(Narrate(Current!._questionText, Current._questionAudio));
        canClick = true;
    }

    public virtual void UpdateQuestion()
    {
        Node.Child("ButtonPanel")?.Show();
        if (Node.Child("QuizPanel") is not { } quiz) return;
        quiz.Show();
        quiz.Children.ShowOnly(questionNum);
    }

    /// <summary>Answers what the child has done. Whatever was being said is over, and nothing else counts meanwhile.</summary>
    protected void Reply(Steps reply)
    {
        canClick = false;
        if (IsStillTelling) cut = questionNum;
        Begin(reply);
    }

    /// <summary>The child may try again. It hears the question once more if its own tap has cut that short.</summary>
    protected void TryAgain()
    {
        canClick = true;
        if (cut != questionNum) return;
        cut = -1;
        Begin(CurrentQuestion());
    }

    /// <summary>A wrong answer without a reply.</summary>
    protected Steps JustWrong(Node btn)
    {
        btn.Child("wrong")?.Show();
        yield return .5f;
        btn.Child("wrong")?.Hide();
        TryAgain();
    }
}

/// <summary>Each question has one right answer: a button's name, or a word to type.</summary>
public class IntroNextSelectPart : TalkQuizPart
{
    /// <summary>The first reply is for any right answer and the second for any wrong one. Otherwise each button has its own: it is called by the reply's number.</summary>
    public bool commonAnswer;

    /// <summary>Replies are written, too.</summary>
    public bool showReply = true;

    public bool btnclick;

    /// <summary>What has been typed so far.</summary>
    public string inputText = "";

    public override void NextQuestion()
    {
        if (!showReply) Player.ShowDescText("");
        base.NextQuestion();
        if (IsQuick) canClick = Current is not null;
    }

    /// <summary>May an answer come before the question is over?</summary>
    protected virtual bool IsQuick => true;

    /// <summary>The reply to a right answer is over.</summary>
    protected virtual void Answered(Node btn) => NextQuestion();

    /// <summary>The reply to a wrong answer is over.</summary>
    protected virtual void Missed() => TryAgain();

    public virtual void OnButtonClick(Node btn)
    {
        if (!canClick || Current is null) return;
        btnclick = true;
        Reply(btn.Name == Current._answer ? ClickedRight(btn) : ClickedWrong(btn));
    }

    public void OnChangeInputValue(string str) => inputText = str;

    public virtual void OnSubmit(Node btn)
    {
        if (canClick && Current is not null) Reply(inputText == Current._answer ? ClickedRight(btn) : ClickedWrong(btn));
    }

    protected virtual Steps ClickedRight(Node btn)
    {
        var mark = QuizMark;
        btn.Child("right")?.Show();
        mark?.Show();
        yield return Run(Answer(commonAnswer ? 0 : int.Parse(btn.Name), 0));
        btn.Child("right")?.Hide();
        mark?.Hide();
        Answered(btn);
    }

    protected virtual Steps ClickedWrong(Node btn)
    {
        btn.Child("wrong")?.Show();
        yield return Run(Answer(commonAnswer ? 1 : int.Parse(btn.Name), .5f));
        btn.Child("wrong")?.Hide();
        btnclick = false;
        Missed();
    }

    /// <param name="silence">A reply without a clip takes this long.</param>
    protected Steps Answer(int reply, float silence)
    {
        _audioSource.Stop();
        var clip = Current!._replayAudio.ElementAtOrDefault(reply);
        yield return Narrate(showReply ? Current._replayText.ElementAtOrDefault(reply) : null, clip);
        if (clip is null && silence > 0) yield return silence;
    }
}

/// <summary>A question has several right buttons, named in its answer with commas between. All of them are to be found, in any order.</summary>
public class IntroSelectMultiPart : TalkQuizPart
{
    public int rightClickCount;

    // A button is the first child of its holder, and holders stand in groups.
    IEnumerable<Node> Answers => (Node.Child("ButtonPanel")?.Children ?? []).SelectMany(group => group.Children).Select(holder => holder.Child(0)).OfType<Node>();

    public override IEnumerable<string> Lacks()
    {
        Node[] buttons = [.. Answers];
        foreach (var name in problems.SelectMany(q => q._answer.Split(',')).Distinct())
            if (!Array.Exists(buttons, b => b.Name == name)) yield return $"a button \"{name}\"";
        foreach (var lack in base.Lacks().Concat(buttons.Without("right"))) yield return lack;
    }

    public override void NextQuestion()
    {
        Player.ShowDescText("");
        rightClickCount = 0;
        base.NextQuestion();
    }

    public override void UpdateQuestion()
    {
        base.UpdateQuestion();
        rightClickCount = 0;
        foreach (var button in Answers) button.Child("right")?.Hide();
    }

    public virtual void OnButtonClick(Node btn)
    {
        // What is found already doesn't count again.
        if (!canClick || Current is null || btn.Child("right") is not { Active: false }) return;
        Reply(Current._answer.Split(',').Contains(btn.Name) ? ClickedRight(btn) : ClickedWrong(btn));
    }

    protected virtual Steps ClickedRight(Node btn)
    {
        btn["right"].Show();
        if (++rightClickCount < Current!._answer.Split(',').Length)
        {
            canClick = true;
            yield break;
        }
        var mark = QuizMark;
        mark?.Show();
        yield return Run(Narrate(Current._replayText, Current._replayAudio));
        mark?.Hide();
        NextQuestion();
    }

    protected virtual Steps ClickedWrong(Node btn) => JustWrong(btn);
}
