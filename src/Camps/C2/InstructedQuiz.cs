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
        var mine = Turn;
        t.Child("right")?.Show();
        if (t.Get<CardIdentifier>() is { _rightaudio: not null } card) yield return Narrate(card._rightdescription ?? "", card._rightaudio);
        if (mine == Turn) Run(CorrectAnswer());
    }
}

static class Instructed
{
    /// <summary>What each card says when it is found, in the order of the cards.</summary>
    public static Node Answering(this Node scene, params IReadOnlyList<string> lines)
    {
        foreach (var (card, line) in scene.Get<CardQuizPart>()!.cards.Zip(lines)) (card._rightdescription, card._rightaudio) = (line, Spoken(line));
        return scene;
    }
}
