namespace Kestova.Camps;

/// <summary>The child reads by itself. The gap lights up, and what is whole is read out.</summary>
public class C10_L14_V9 : GapCards
{
    protected override void TellQuestion()
    {
        base.TellQuestion();
        Run(lightup(Line["gap"]));
    }

    public Steps lightup(Node t)
    {
        t["light"].Show();
        yield return .5f;
        t["light"].Hide();
    }
}

static class ReadingAlone
{
    /// <summary>Nothing is heard before its sentences are whole, and their gaps light up.</summary>
    public static Node ReadAlone(this Node quiz)
    {
        foreach (var question in quiz.Get<C10_L14_V9>()!.problems) question._questionAudio = null;
        foreach (var line in quiz["txt"].Children) line["gap"].Add(Later("light", Pill("", 0, 0, line["gap"].Width, line["gap"].Height, Color.Yellow)), 0);
        return quiz;
    }
}
