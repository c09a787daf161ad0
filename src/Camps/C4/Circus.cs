namespace Kestova.Camps;

// The clown's show: things fly through the air, and artists wait for their turn.

/// <summary>Somebody announces the quiz before its panel opens.</summary>
public class C4_L21_V4 : IntroNextTapPart
{
    public string quizStr = "";
    public Clip? quizClip;

    /// <summary>Is to be seen meanwhile.</summary>
    public Node? announcer;

    protected override void BeginQuestions()
    {
        isStart = false;
        Begin(Announce());
    }

    Steps Announce()
    {
        announcer?.Show();
        yield return Narrate(quizStr, quizClip, cut: false);
        announcer?.Hide();
        Open();
        yield return Wait.Frame;
    }

    void Open() => base.BeginQuestions();
}
