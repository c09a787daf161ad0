namespace Kestova.Camps;

/// <summary>One thing stands there at a time: each right tap brings the next one.</summary>
public class C4_L19_V2 : C4_L17_V1
{
    /// <summary>Which one shows now.</summary>
    public int s_idx;

    public override void CorrectAnswer()
    {
        base.CorrectAnswer();
        Panel!.Children.ShowOnly(++s_idx);
    }
}

/// <summary>The lines of a page.</summary>
public class C4_L19_V4_Data
{
    public string[] strs = [];
    public Clip?[] audioClips = [];
}

/// <summary>Each page has several sentences, and the buttons come after the last of them.</summary>
public class C4_L19_V4 : IntroPart
{
    public C4_L19_V4_Data[] data = [];

    protected override int SectionCount => data.Length;

    public override IEnumerable<string> Lacks()
    {
        if (data.Any(page => page.audioClips.Length < page.strs.Length)) yield return "a clip for each of its sentences";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    // Between two sentences nobody speaks, but the page isn't over.
    protected override void OnFrame() { }

    public override void PlayContent(int order) => Begin(PContent(order));

    Steps PContent(int order)
    {
        foreach (var (line, clip) in data[order].strs.Zip(data[order].audioClips)) yield return Narrate(line, clip);
        Buttons(true);
    }
}
