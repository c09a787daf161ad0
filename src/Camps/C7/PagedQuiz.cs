namespace Kestova.Camps;

/// <summary>
/// Each question has a page. Those without an answer only tell, and the player's buttons lead on; the others wait for the child.
/// </summary>
public abstract class PagedQuiz : CardQuizPart
{
    /// <summary>A page for each question.</summary>
    public Node[] itemsList = [];

    /// <summary>Does the present question only tell?</summary>
    protected bool OnlyTells => Tells(questionNum);

    bool Tells(int question) => problems[question]._answer == "";

    public override IEnumerable<string> Lacks()
    {
        if (itemsList.Length < problems.Length) yield return "a page in itemsList for each question";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void OnFrame()
    {
        if (HasTold()) Offer();
    }

    /// <summary>The buttons that come when a page is told, or was told again.</summary>
    protected virtual void Offer()
    {
        if (partType == Type.quiz) Player.ControlNextPanel(false, false, true);
        else if (partType == Type.intro) Player.ControlNextPanel(OnlyTells, true, true);
    }

    protected void AskNow() => Narrate(Current?._questionText ?? "", Current?._questionAudio);

    public override void Next()
    {
        Buttons(false);
        Depart();
        NextQuestion();
    }

    // An answered question isn't asked once more: what follows it is told again.
    public override void Previous()
    {
        Buttons(false);
        Depart();
        Ask(questionNum > 0 && OnlyTells && Tells(questionNum - 1) ? questionNum - 1 : Math.Max(0, questionNum));
    }

    public override void Refresh()
    {
        Buttons(false);
        itemsList[questionNum].Hide();
        itemsList[questionNum].Show();
        AskNow();
        isStart = true;
    }
}
