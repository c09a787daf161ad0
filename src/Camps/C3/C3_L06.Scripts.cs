namespace Kestova.Camps;

/// <summary>Somebody is washed: a sponge follows the finger, and whoever is under it looks glad or cross. A place that is clean loses its child "mud" and gets its "gift"; "near" shows while it says thank you.</summary>
public class C3_L06_V3 : CardQuizPart
{
    /// <summary>The three looks, of which one shows.</summary>
    public Node? normal, right, wrong;

    /// <summary>Whatever has been washed and is dirty once more before the last two questions.</summary>
    public string[] again = [];

    /// <summary>Goes with the finger, and rubs while something is being washed.</summary>
    public Node? scratch;

    // Where the finger was when the question came.
    Vector2 rested;

    protected override void OnFrame()
    {
        // What is being washed comes nearer, and the sponge with it.
        if (right is not { Active: true }) FollowTheFinger();
    }

    void FollowTheFinger()
    {
        // Until something is touched, or the mouse moves, there is nothing to follow.
        if (scratch is null || World.Pointer.Position == rested) return;
        scratch.Show();
        scratch.WorldPosition = World.Pointer.Position;
    }

    void Look(Node? now)
    {
        foreach (var look in new[] { normal, right, wrong })
            if (look is not null) look.Active = look == now;
        if (scratch?.Get<Animator>() is { } rubbing) rubbing.Enabled = now == right;
    }

    public override void OnCardClick(CardIdentifier card)
    {
        // Who is cross already doesn't become crosser.
        if (wrong is { Active: true } && card._identifier != Current?._answer) return;
        if (canClick)
        {
            Look(normal);
            // A finger that hasn't moved washes, too.
            rested = Vector2.Zero;
            FollowTheFinger();
        }
        base.OnCardClick(card);
    }

    public override void NextQuestion()
    {
        base.NextQuestion();
        // It covers nothing that may be asked for now.
        rested = World.Pointer.Position;
        scratch?.Hide();
        if (questionNum != problems.Length - 2) return;
        foreach (var place in Again)
        {
            place["mud"].Get<Dirt>()!.Begins = float.PositiveInfinity;
            place["gift"].Hide();
        }
    }

    IEnumerable<Node> Again => cardTransList.Where(place => again.Contains(place.Name));

    static void Wash(Node place)
    {
        if (place.Child("mud") is { } mud)
        {
            if (mud.Get<Dirt>() is { } dirt) dirt.Wash();
            else mud.Hide();
        }
        place.Child("gift")?.Show();
    }

    public override Steps ClickedRight(Node t)
    {
        Close();
        var mine = Round;
        FollowTheFinger();
        Look(right);
        Wash(t);
        // In the end all is clean.
        if (questionNum == problems.Length - 1) foreach (var place in Again) Wash(place);
        t.Child("near")?.Show();
        yield return Praise(t, rings: false);
        t.Child("near")?.Hide();
        if (mine != Round) yield break;
        Run(CorrectAnswer());
        Look(normal);
    }

    public override Steps ClickWrong(Node t)
    {
        var mine = Round;
        Look(wrong);
        if (Current?._wrongAudio is { } clip) yield return Narrate(Current._wrongDescription ?? "", clip);
        if (mine != Round) yield break;
        WrongAnswer();
        yield return Wait.Frame;
        Look(normal);
    }
}

public class C3_L06_V4 : C3_L01_V8;

/// <summary>With every thing that has found its place one more guest comes, and in the end all are clean.</summary>
public class C3_L06_V7 : IntroDragPart_MultiTutorial
{
    public Node[] guests = [];
    public Node? bath;
    public string endStr = "";
    public Clip? endClip;

    public override void NextQuestion()
    {
        foreach (var guest in guests.Take(answerNum)) guest.Show();
        if (answerNum < answerTypeList.Length || bath is null or { Active: true })
        {
            base.NextQuestion();
            return;
        }
        Node["excercise"].Hide();
        bath.Show();
        Narrate(endStr, endClip);
        After(3.5f, base.NextQuestion);
    }
}
