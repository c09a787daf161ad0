namespace Kestova.Camps;

/// <summary>The first questions have a picture, the later ones only their words.</summary>
public class C12_L12_V2 : CardQuizPart;

/// <summary>Whoever waits lacks something, and keeps it.</summary>
public class C12_L12_V3 : InAnyOrder;

/// <summary>Each question has its own picture. Afterwards something else takes their place.</summary>
public class C12_L12_V4_1 : CardQuizPart
{
    public Node? next;

    public override void FinishPart()
    {
        Close();
        EndOnce(() => this.HandOver(next));
    }
}

/// <summary>A time of day, as a clock shows it.</summary>
public sealed class CustomTimer
{
    public float __hour, __minute;

    public float Minutes => __hour * 60 + __minute;
}

/// <summary>The right time winds its clock a little with every tap, until the hands are there.</summary>
public class C12_L12_V4 : CardQuizPart
{
    /// <summary>What each clock shows at first and in the end.</summary>
    public CustomTimer[] firstTime = [], secondTime = [];

    /// <summary>So many minutes a tap.</summary>
    public float _interval = 5;

    // The scene's own times stay as they are, so that a question can come again.
    float now;

    Node Page => Node["clocks"][questionNum];

    public override IEnumerable<string> Lacks()
    {
        if (Math.Min(firstTime.Length, secondTime.Length) < problems.Length) yield return "two times for each question";
        if (Node.Child("clocks")?.Children.Count != problems.Length) yield return "a clock for each question";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void TellQuestion()
    {
        Node["clocks"].Children.ShowOnly(questionNum);
        Set(firstTime[questionNum].Minutes);
        base.TellQuestion();
    }

    void Set(float minutes)
    {
        now = minutes;
        Page["clock"].SetTime((int)minutes / 60, (int)minutes % 60);
    }

    public override Steps ClickedRight(Node t)
    {
        var (mine, target, card) = (Round, secondTime[questionNum].Minutes, t.Get<CardIdentifier>()!);
        Set(now + Math.Clamp(target - now, -_interval, _interval));
        t["right"].Show();
        if (now != target)
        {
            Player.PlayRightClickClip();
            yield return .5f;
            if (mine == Round) t["right"].Hide();
            yield break;
        }
        Close();
        mine = Round;
        yield return Narrate(card._rightdescription, card._rightaudio);
        if (mine == Round) Run(CorrectAnswer());
    }
}

/// <summary>A wrong belt keeps the luggage for a moment and sends it back.</summary>
public class C12_L12_V5 : TimedReturns;

/// <summary>Six postcards lack two words each.</summary>
public class C12_L12_V6 : WrittenSentences;

public sealed class C_Btn_Submit1 : HandsIn;

/// <summary>Every right card lifts a rocket. A wrong one lets it fall, and everything begins again.</summary>
public class C12_L12_V8 : CardQuizPart, ILetterTaps
{
    const float Flight = 3, Fall = 1.5f;

    /// <summary>The rocket at the beginning and after each answer.</summary>
    public Node[] obj = [];

    public override IEnumerable<string> Lacks()
    {
        if (obj.Length <= problems.Length) yield return "a stage in obj more than it has questions";
        if (Node.Child("rocket") is null || Node.Child("fall") is null) yield return "\"rocket\" and \"fall\"";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    bool? ILetterTaps.Wants(Node tapped) => tapped.Get<CardIdentifier>() is { } card ? card._identifier == Current?._answer : null;

    public override Steps ClickedRight(Node t)
    {
        Close();
        var (mine, card) = (Round, t.Get<CardIdentifier>()!);
        Player.PlayRightClickClip();
        t["right"].Show();
        obj.ShowOnly(questionNum + 1);
        yield return Narrate(card._rightdescription, card._rightaudio);
        if (questionNum == problems.Length - 1)
        {
            // On the moon there's nothing left to float.
            t.Hide();
            yield return Flight;
        }
        t["right"].Hide();
        t.Hide();
        if (mine == Round) Run(CorrectAnswer());
    }

    public override Steps ClickWrong(Node t)
    {
        Close();
        var mine = Round;
        ShowWrongSign2(t["wrong"]);
        Player.PlayWrongClickClip();
        yield return .5f;
        foreach (var card in cardTransList) card.Show();
        Node["rocket"].Hide();
        Node["fall"].Show();
        yield return Fall;
        Node["fall"].Hide();
        obj.ShowOnly(0);
        Node["rocket"].Show();
        if (mine == Round) Ask(0);
    }
}

/// <summary>The right word goes into its sentence.</summary>
public class C12_L12_V9 : ClosingSheet;
