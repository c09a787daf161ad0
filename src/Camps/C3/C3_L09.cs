namespace Kestova.Camps;

/// <summary>Who finds a card ticks it off, and the tick stays.</summary>
public class C3_L09_V4 : CardQuizPart
{
    public override Steps ClickedRight(Node t)
    {
        Close();
        var mine = Round;
        t.Child("right")?.Hide();
        if (t.Get<CardIdentifier>() is { _rightaudio: not null } card) yield return Narrate(card._rightdescription ?? "", card._rightaudio);
        if (mine == Round) Run(CorrectAnswer());
        yield return 1;
        t.Child("right")?.Show();
    }
}
