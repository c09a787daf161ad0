namespace Kestova.Lessons;

/// <summary>A quiz without questions of its own: the segments below it play one after the other, the first child first, and report what was answered.</summary>
public class DragNextIntroTapQuizPart : QuizPart
{
    IntroTestQuizPart? Segment => Node.Below<IntroTestQuizPart>(hidden: false);

    public override void Leaf(int by) => Segment?.Press(by);

    public override void StartQuiz()
    {
        _score = _clickWrongCount = 0;
        Node.Child(0)?.Show();
    }

    /// <summary>Only scores: the segments know themselves what follows.</summary>
    public override Steps CorrectAnswer()
    {
        yield return .5f;
        AddPoints();
        if (partType == Type.quiz) yield return 1.5f;
        yield return 1;
    }
}
