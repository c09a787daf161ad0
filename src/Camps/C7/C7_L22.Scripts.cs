namespace Kestova.Camps;

/// <summary>What is said about a right answer, and about one that is wrong though it's a boy or a girl as well.</summary>
public sealed class C7_L22_V5_Data
{
    public string r_str = "", w_str = "";
    public Clip? a_clip, w_clip;
}

/// <summary>Somebody is "him" or "her". The friends' names begin with that: "him Fox", "she Pip".</summary>
public class C7_L22_V5 : CardQuizPart
{
    /// <summary>Said before the first question.</summary>
    public string initStr = "";
    public Clip? init_clip;

    public C7_L22_V5_Data[] data = [];

    static readonly string[] groups = ["him", "she"];

    public override IEnumerable<string> Lacks()
    {
        if (data.Length < problems.Length) yield return "an entry in data for each question";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override Steps Init()
    {
        yield return Narrate(initStr, init_clip);
        yield return Run(base.Init());
    }

    public override Steps ClickedRight(Node t)
    {
        Close();
        var mine = Round;
        t["right"].Show();
        yield return Narrate(data[questionNum].r_str, data[questionNum].a_clip);
        yield return Praise(t);
        if (mine == Round) Run(CorrectAnswer());
        yield return 1;
        t["right"].Hide();
    }

    public override Steps ClickWrong(Node t)
    {
        var (mine, card) = (Round, t.Get<CardIdentifier>()!._identifier);
        ShowWrongSign(t["wrong"]);
        if (groups.Any(g => card.Contains(g) && Current!._answer.Contains(g))) yield return Narrate(data[questionNum].w_str, data[questionNum].w_clip);
        else yield return Wait.Frame;
        if (mine == Round) WrongAnswer();
    }
}

/// <summary>A needle goes round while the child looks for the answer. After ten seconds a bell rings, and the question comes again.</summary>
public class C7_L22_V7 : CardQuizPart
{
    /// <summary>Said before the first question.</summary>
    public string initStr = "";
    public Clip? initClip;

    public Node? needle;

    /// <summary>The ticking of one turn, and the bell at its end.</summary>
    public Clip? secondRead, ring;

    /// <summary>Where the needle points.</summary>
    [NotStored] public float val;

    const float Step = 36, Turn = 360;

    Routine? turning;

    // What is answered loses its child "select".
    protected override string[] Signs => ["select", "wrong"];

    public override IEnumerable<string> Lacks()
    {
        if (needle is null) yield return "a needle";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override Steps Init()
    {
        if (partType == Type.quiz)
        {
            PlaceCounter();
            yield return 1.5f;
            Buttons(false);
        }
        yield return Narrate(initStr, initClip);
        StartQuiz();
    }

    protected override void TellQuestion()
    {
        base.TellQuestion();
        turning?.Stop();
        turning = Run(RotateNeedle());
    }

    public Steps RotateNeedle()
    {
        _audioSource.PlayOnce(secondRead);
        while (true)
        {
            needle!.Angle = val;
            val -= Step;
            if (MathF.Abs(val) > Turn)
            {
                val = 0;
                // Whoever has tapped something else hears about that, and the needle goes on.
                if (canClick)
                {
                    _audioSource.Stop();
                    _audioSource.PlayOnce(ring);
                    yield return Narrate(Current?._questionText, Current?._questionAudio, cut: false);
                    _audioSource.PlayOnce(secondRead);
                }
            }
            yield return 1;
        }
    }

    public override Steps ClickedRight(Node t)
    {
        Close();
        var mine = Round;
        turning?.Stop();
        t["select"].Hide();
        t.Child("right")?.Show();
        needle!.Angle = val = 0;
        _audioSource.Stop();
        _audioSource.PlayOnce(ring);
        yield return 1;
        if (mine == Round) Run(CorrectAnswer());
    }
}

public class C7_L22_V8_Data : RSData;

/// <summary>Who knows it may answer before everything is said.</summary>
public class C7_L22_V8 : ToldQuestions<C7_L22_V8_Data>
{
    protected override bool IsQuick => true;
}
