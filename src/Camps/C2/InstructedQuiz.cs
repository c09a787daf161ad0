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

static class Instructed
{
    /// <summary>What each card says when it is found, in the order of the cards.</summary>
    public static Node Answering(this Node scene, params IReadOnlyList<string> lines)
    {
        foreach (var (card, line) in scene.Get<CardQuizPart>()!.cards.Zip(lines)) (card._rightdescription, card._rightaudio) = (line, Spoken(line));
        return scene;
    }

    /// <summary>A quiz over things that lie about in a landscape.</summary>
    public static Node Outside(CardQuizPart part, Place place, IReadOnlyList<(string Name, Sprite Picture, float X, float Y, float Size)> things, params IReadOnlyList<(string Line, string Answer)> questions)
    {
        part.cardTransList = [.. things.Select(t => Findable(t.Name, t.Picture, t.X, t.Y, t.Size))];
        part.cards = [.. things.Select(t => new Card { _identifier = t.Name, _sprite = t.Picture })];
        part.problems = [.. questions.Select(q => Ask(q.Line, q.Answer))];
        return On(place, Scene(part, part.cardTransList));
    }
}
