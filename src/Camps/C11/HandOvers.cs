namespace Kestova.Camps;

/// <summary>Sections that are told, after which something else takes their place.</summary>
public class IntroPartNext : IntroPart
{
    public Node? NextObject;

    public override IEnumerable<string> Lacks()
    {
        if (NextObject is null) yield return "NextObject, which follows it";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override void FinishPart() => EndOnce(() =>
    {
        Player.ShowDescText("");
        this.HandOver(NextObject);
    });
}

/// <summary>Questions to tap, after which something else takes their place. They begin by themselves.</summary>
public class IntroTapPartNext : IntroTapPart
{
    public Node? NextObject;

    protected override int LastSection => -1;

    public override IEnumerable<string> Lacks()
    {
        if (NextObject is null) yield return "NextObject, which follows it";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override Steps Init()
    {
        yield return .5f;
        sectionNo = -1;
        NextQuestion();
    }

    public override void NextQuestion()
    {
        if (sectionNo + 1 < Math.Max(contentList.Length, problems.Length))
        {
            base.NextQuestion();
            return;
        }
        Close();
        _audioSource.Stop();
        EndOnce(() => this.HandOver(NextObject));
    }
}
