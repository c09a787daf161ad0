namespace Kestova.Camps;

/// <summary>A card quiz that says first what is to be done.</summary>
public abstract class InstructedQuiz : CardQuizPart
{
    protected abstract (string Line, Clip? Clip) Instruction { get; }

    public override Steps EndTutorial()
    {
        yield return Narrate(Instruction.Line, Instruction.Clip, cut: false);
        Run(base.EndTutorial());
    }
}

/// <summary>The same, and every card that was found stays marked.</summary>
public abstract class TickingQuiz : InstructedQuiz
{
    public override Steps ClickedRight(Node t)
    {
        Close();
        var mine = Round;
        t.Child("right")?.Show();
        yield return Praise(t, rings: false);
        if (mine == Round) Run(CorrectAnswer());
    }
}
