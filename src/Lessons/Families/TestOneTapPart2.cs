namespace Kestova.Lessons;

/// <summary>A camp-test question that one tap decides: the card named in <see cref="_Answers"/> is right.</summary>
public class TestOneTapPart2 : TestPart
{
    public string[] _Answers = [];

    /// <summary>The right card that was tapped last.</summary>
    [NotStored] public Node? firstObj;

    bool isAnswered = true;

    public override void DisplayContent(int index)
    {
        isAnswered = false;
        base.DisplayContent(index);
    }

    public virtual void OnCardClick(Node t)
    {
        if (!isStart || isAnswered) return;
        isAnswered = true;
        if (t.Name != _Answers[sectionNo])
        {
            Run(ClickedWrong(t));
            return;
        }
        firstObj = t;
        Run(ClickedRight(t));
        Run(ResetQuestion(tapDelay));
        Run(NextStep(true, correctDelay));
    }

    public virtual Steps ResetQuestion(float _delay)
    {
        yield return _delay;
        firstObj?.Child("right")?.Hide();
    }
}
