namespace Kestova.Camps;

/// <summary>Each question has several lines, and then always the same one: "Who is it?"</summary>
public abstract class ToldQuestions<TLines> : CardQuizPart where TLines : RSData
{
    public TLines[] data = [];

    public string who_str = "";
    public Clip? who_clip;

    Routine? telling;

    /// <summary>May the child answer before it has heard everything?</summary>
    protected abstract bool IsQuick { get; }

    public override IEnumerable<string> Lacks()
    {
        if (data.Length < problems.Length) yield return "an entry in data for each question";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void TellQuestion()
    {
        telling?.Stop();
        telling = Run(PlayQuestions());
    }

    public Steps PlayQuestions()
    {
        var lines = data[questionNum];
        canClick = IsQuick;
        return Narrate([.. lines.strs, who_str], [.. lines.clips, who_clip], each: line => canClick |= line == lines.strs.Length);
    }

    // A question that is missed now isn't told on over what follows.
    public override Steps ClickWrong(Node t)
    {
        if (wrongMaxCount > 0 && _clickWrongCount >= wrongMaxCount) telling?.Stop();
        return base.ClickWrong(t);
    }

    // Two quick mistakes count only now.
    public override void NextQuestion()
    {
        telling?.Stop();
        base.NextQuestion();
    }

    public override Steps ClickedRight(Node t)
    {
        telling?.Stop();
        return base.ClickedRight(t);
    }
}
