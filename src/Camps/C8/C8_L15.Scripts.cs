namespace Kestova.Camps;

/// <summary>Its clues are only written.</summary>
public class C8_L15_V7 : WordShipPart
{
    protected override void Clue(string line) => Player.ShowDescText(line);
}

/// <summary>A right card draws something: the part's child with the question's number. Mistakes pass in silence.</summary>
public class C8_L15_V8 : CardQuizPart
{
    protected override string[] Signs => [];

    // The second line is the reply.
    protected override void TellQuestion() => Narrate(Current!._questionText, Current._questionAudio);

    public override IEnumerable<string> Lacks()
    {
        for (var i = 0; i < problems.Length; i++)
            if (Node.Child($"{i}") is null) yield return $"a child \"{i}\"";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override Steps ClickedRight(Node t)
    {
        Close();
        var mine = Round;
        _audioSource.Stop();
        Node[$"{questionNum}"].Show();
        yield return Narrate(Current!._extraQuestion, Current._extraAudio);
        if (mine == Round) Run(CorrectAnswer());
    }

    public override Steps ClickWrong(Node t)
    {
        WrongAnswer();
        yield break;
    }
}

public class C8_L15_V6 : GapTale;

public class C8_L15_V4_quiz : ChangingCards;

/// <summary>Every card can be lifted.</summary>
public class C8_L15_V3 : TouchDragPart<Item_C8_L15_V3, Slot_C8_L15_V3>
{
    public C8_L15_V3() => isStrict = false;
}
