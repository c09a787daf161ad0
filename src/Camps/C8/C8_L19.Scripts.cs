namespace Kestova.Camps;

/// <summary>
/// A balloon travels over a map, "BG", which comes nearer at each stop. Then "windy1" takes the place of "windy",
/// and the child of "effect" with the section's number shows.
/// </summary>
public class C8_L19_V1 : MapTour
{
    /// <summary>For each section the wait before the map moves, and where it goes.</summary>
    public float[] delayTime = [];
    public NextState[] state = [];

    public override IEnumerable<string> Lacks()
    {
        if (state.Length < count.Length || delayTime.Length < count.Length) yield return "an entry in state and delayTime for each section";
        foreach (var name in new[] { "BG", "windy", "windy1" })
            if (Node.Child(name) is null) yield return $"a child \"{name}\"";
        if ((Node.Child("effect")?.Children.Count ?? 0) < count.Length) yield return "a child of \"effect\" for each section";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override Steps Move(int section)
    {
        var map = Node["BG"];
        Arrive(-1);
        (map.Position, map.Zoom) = (Vector2.Zero, 1);
        yield return delayTime[section];
        state[section].Show(map);
        yield return state[section].time;
        Arrive(section);
    }

    void Arrive(int section)
    {
        Node["effect"].Children.ShowOnly(section);
        (Node["windy"].Active, Node["windy1"].Active) = (section < 0, section >= 0);
    }
}

/// <summary>Nothing can be tapped while a question is asked. After a mistake comes the card's own line, and then the question once more.</summary>
public class C8_L19_V2_Quiz : CardQuizPart
{
    protected override void TellQuestion()
    {
        canClick = false;
        Begin(CurrentQuestion());
    }

    public override Steps ClickWrong(Node t)
    {
        canClick = false;
        var mine = Round;
        t.Child("wrong")?.Show();
        if (t.Get<CardIdentifier>() is { _wrongaudio: not null } card) yield return Narrate(card._wrongdescription, card._wrongaudio);
        if (mine == Round) WrongAnswer();
        yield return 1;
        t.Child("wrong")?.Hide();
        if (mine != Round) yield break;
        Narrate(Current!._questionText, Current._questionAudio);
        yield return Wait.Frame;
        canClick = true;
    }
}

/// <summary>The right button is praised, and a wrong one shakes its head.</summary>
public class C8_L19_V8 : C8_L16_V8
{
    public override Steps ClickedRight(Node t)
    {
        Close();
        var mine = Round;
        t["right"].Show();
        yield return Narrate(null, bigProblems[questionNum]._replayAudio[0]);
        t["right"].Hide();
        if (mine == Round) Run(CorrectAnswer());
    }

    public override Steps ClickedWrong(Node t)
    {
        t["wrong"].Show();
        yield return Run(base.ClickedWrong(t));
        yield return .2f;
        t["wrong"].Hide();
    }
}

public class C8_L19_V3 : AskedAgain;

public class C8_L19_V7 : FindsAll
{
    protected override bool KeepsMarks => true;
}

public class C8_L19_V5 : PicturedDrags;

public class C8_L19_V4_quiz : ChangingCards;
