namespace Kestova.Camps;

/// <summary>Who finds a card ticks it off, and the tick stays.</summary>
public class C3_L09_V4 : CardQuizPart
{
    public override Steps ClickedRight(Node t)
    {
        Close();
        var mine = Round;
        t.Child("right")?.Hide();
        yield return Praise(t, rings: false);
        if (mine == Round) Run(CorrectAnswer());
        yield return 1;
        t.Child("right")?.Show();
    }
}
