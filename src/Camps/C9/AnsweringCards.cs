namespace Kestova.Camps;

/// <summary>Cards that answer whoever taps them. A mistake costs nothing, and a question stays until it is answered.</summary>
public abstract class AnsweringCards : CardQuizPart
{
    /// <summary>Seconds for which a right card is looked at when it has said its line.</summary>
    protected virtual float Joy => 0;

    /// <summary>Is the question asked again after a mistake? Until then no other card can be tapped.</summary>
    protected virtual bool Repeats => false;

    /// <summary>What is said to a right and to a wrong card.</summary>
    protected virtual (string? Line, Clip? Clip) Praise(CardIdentifier card) => (card._rightdescription, card._rightaudio);
    protected virtual (string? Line, Clip? Clip) Hint(CardIdentifier card) => (card._wrongdescription, card._wrongaudio);

    public override Steps ClickedRight(Node t)
    {
        Close();
        var mine = Round;
        t.Child("right")?.Show();
        var (line, clip) = Praise(t.Get<CardIdentifier>()!);
        yield return Narrate(clip is null ? null : line, clip);
        if (Joy > 0) yield return Joy;
        t.Child("right")?.Hide();
        if (mine == Round) Run(CorrectAnswer());
    }

    public override Steps ClickWrong(Node t)
    {
        var mine = Round;
        if (Repeats) canClick = false;
        ShowWrongSign2(t.Child("wrong"));
        var (line, clip) = Hint(t.Get<CardIdentifier>()!);
        if (clip is null)
        {
            Player.PlayWrongClickClip();
            yield return 1;
        }
        else yield return Narrate(line, clip);
        if (mine != Round || !Repeats) yield break;
        canClick = true;
        Narrate(Current!._questionText, Current._questionAudio);
    }
}

static class Answering
{
    /// <summary>A card with what it says when it is right, and when it is wrong.</summary>
    public static Card Card(string name, Sprite picture, string right, string wrong, string? voice = null) => new()
    {
        _identifier = name,
        _sprite = picture,
        _rightdescription = right,
        _rightaudio = right == "" ? null : Spoken(right, voice),
        _wrongdescription = wrong,
        _wrongaudio = wrong == "" ? null : Spoken(wrong, voice),
    };

    /// <summary>The cards of a quiz stand where they belong, and do something when they are found: <see cref="Kit.Playing"/> and Spot make the places.</summary>
    public static Node[] Standing(this CardQuizPart part, params IReadOnlyList<(Card Card, Node Spot)> answers)
    {
        foreach (var (card, _) in answers) card._sprite = null;
        (part.cards, part.cardTransList) = ([.. answers.Select(a => a.Card)], [.. answers.Select(a => a.Spot)]);
        return part.cardTransList;
    }
}
