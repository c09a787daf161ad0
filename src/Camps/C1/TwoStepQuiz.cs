namespace Kestova.Camps;

/// <summary>Each question wants two taps: first one of the helpers, then what it is for, of which three are there at a time. The first child of each thing is its mark.</summary>
public abstract class TwoStepQuiz : QuizPart
{
    public Node? wrongSign;
    public Node[] bottomItemsList = [], topItemsList = [];

    bool isFirstSet;

    protected abstract Node[] Firsts { get; }
    protected abstract Node[] Seconds { get; }

    /// <summary>What to tap for each question; the first pair is the demonstration.</summary>
    protected abstract (int First, int Second)[] Answers { get; }

    /// <summary>The demonstration's rests and ways: before it, to the first thing, to the second, and after it.</summary>
    protected abstract (float Before, float First, float Second, float After) Pace { get; }

    /// <summary>The three stand so far from each other, at this height.</summary>
    protected abstract (float Apart, float Y) Row { get; }

    /// <summary>What stands beside the right one and can't be meant as well.</summary>
    protected abstract IEnumerable<int> Beside(int question);

    IEnumerable<Node> Marks => Firsts.Concat(Seconds).Select(thing => thing[0]);

    protected override void OnStart()
    {
        ShowThree(0);
        base.OnStart();
    }

    public override Steps StartTutorial()
    {
        var (first, second) = (Firsts[Answers[0].First], Seconds[Answers[0].Second]);
        yield return 1;
        Narrate(problems[0]._questionText, problems[0]._questionAudio);
        yield return Pace.Before;
        yield return cursorObj!.MoveTo(first, Pace.First);
        first[0].Show();
        yield return cursorObj.MoveTo(second, Pace.Second);
        second[0].Show();
        yield return Pace.After;
        cursorObj.Hide();
        HideMarks();
        Player.ShowDescText("");
        canClick = false;
        Run(EndTutorial());
    }

    void HideMarks()
    {
        foreach (var mark in Marks) mark.Hide();
    }

    public override void NextQuestion()
    {
        isFirstSet = false;
        HideMarks();
        base.NextQuestion();
        if (questionNum < Answers.Length) ShowThree(questionNum);
    }

    void ShowThree(int question)
    {
        foreach (var thing in Seconds) thing.Hide();
        foreach (var (i, number) in Beside(question).Prepend(Answers[question].Second).Index())
        {
            Seconds[number].Position = new(((i + question) % 3 - 1) * Row.Apart, Row.Y);
            Seconds[number].Show();
        }
    }

    protected void TapFirst(int itemIdx)
    {
        if (!canClick || isFirstSet) return;
        if (itemIdx == Answers[questionNum].First)
        {
            isFirstSet = true;
            Firsts[itemIdx][0].Show();
        }
        else Run(ClickWrong(Firsts[itemIdx]));
    }

    protected void TapSecond(int itemIdx)
    {
        if (!canClick || !isFirstSet) return;
        if (itemIdx == Answers[questionNum].Second)
        {
            Seconds[itemIdx][0].Show();
            Run(CorrectAnswer());
        }
        else Run(ClickWrong(Seconds[itemIdx]));
    }

    Steps ClickWrong(Node item)
    {
        var mine = Round;
        canClick = false;
        WrongAnswer();
        wrongSign!.WorldPosition = item.WorldPosition;
        ShowWrongSign(wrongSign);
        yield return .5f;
        if (mine == Round) canClick = true;
    }
}
