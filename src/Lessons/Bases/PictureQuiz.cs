namespace Kestova.Lessons;

/// <summary>All questions are about the same pictures; a table tells which of them are right. A picture's first child is its right mark.</summary>
public abstract class PictureQuiz : QuizPart
{
    int _clickRightCount;

    /// <summary>For each question the pictures to tap, in any order.</summary>
    protected abstract int[][] Answers { get; }

    // They are the part's first children, and the only ones with buttons.
    protected IEnumerable<Node> Pictures => Node.Children.Where(c => c.Get<Button>() is not null);

    protected internal override IEnumerable<Node> Choices => Pictures;

    protected internal override bool IsAnswer(Node choice) => Answers[questionNum].Contains(choice.Index);

    protected virtual Node WrongSignOf(Node picture) => picture["wrong"];

    public override void NextQuestion()
    {
        _clickRightCount = 0;
        foreach (var picture in Pictures) picture[0].Hide();
        base.NextQuestion();
    }

    protected void Judge(int itemIdx)
    {
        // A picture that is found already doesn't count again.
        if (!canClick || Node[itemIdx][0].Active) return;
        if (!Answers[questionNum].Contains(itemIdx))
        {
            Run(ClickWrong(itemIdx));
            return;
        }
        Node[itemIdx][0].Show();
        if (++_clickRightCount == Answers[questionNum].Length) Run(CorrectAnswer());
    }

    protected virtual Steps ClickWrong(int itemIdx)
    {
        var mine = Round;
        canClick = false;
        WrongAnswer();
        ShowWrongSign(WrongSignOf(Node[itemIdx]));
        yield return .5f;
        if (mine == Round) canClick = true;
    }
}
