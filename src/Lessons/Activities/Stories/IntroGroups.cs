namespace Kestova.Lessons;

/// <summary>Blocks that are told one after the other. Some lead on by themselves, as in a film.</summary>
public class IntroGroup : Part
{
    public Data[] data = [];

    /// <summary>The present block.</summary>
    public int idx;

    public override int Present => idx;

    internal override bool GoesOn => IsStillTelling;

    public override IEnumerable<string> Lacks()
    {
        if (data.Length == 0) yield return "data";
        if (data.Any(d => d.txt.Length > 0 && d.sound.Length == 0)) yield return "a clip for each line of a block, or one for all";
    }

    protected override void OnStart() => Begin(ShowContent());

    public virtual Steps ShowContent()
    {
        const float rest = .5f;
        var block = data[idx];
        Buttons(false);
        Turn(null);
        block.obj?.Show();
        if (idx == 0) yield return 1;
        if (block.txt.Length == 0)
        {
            // The last line doesn't belong to this page.
            Player.ShowDescText("");
            yield return 1.5f;
        }
        else yield return Run(Narrate(block.txt, block.sound, rest, byLetters: true, each: line =>
        {
            if (block.pages.Length > 0) Turn(block.pages[line]);
        }));
        if (block.isAutoLoad) Next();
        else if (!IsAsking) Buttons(true);
    }

    /// <summary>Only this page is seen, or none.</summary>
    protected void Turn(Node? seen)
    {
        foreach (var page in data.SelectMany(block => block.pages.Append(block.obj)))
            if (page != seen) page?.Hide();
        seen?.Show();
    }

    /// <summary>Does only an answer lead on from here?</summary>
    protected virtual bool IsAsking => false;

    public override void Leaf(int by)
    {
        idx = Lessons.ToldFirst.Turn(idx, by, block => data[block].isAutoLoad);
        if (idx < data.Length) Begin(ShowContent());
        else FinishPart();
    }
}

/// <summary>Screens with several things each. A line is said about each thing, and its child "right" marks it meanwhile.</summary>
public class IntroMultiPart : IntroPart
{
    /// <summary>The present screen, and the present thing on it.</summary>
    public int screenNum, childScreenNum;

    protected override Node? Section => Node.Child(screenNum)?.Child(childScreenNum);

    public override IEnumerable<string> Lacks()
    {
        if (Node.Children.Sum(screen => screen.Children.Count) < contentList.Length) yield return "a thing on its screens for each line";
        foreach (var lack in base.Lacks().Concat(Node.Children.SelectMany(s => s.Children).Take(contentList.Length).Without("right"))) yield return lack;
    }

    protected override void EndSection() => Section?.Child("right")?.Hide();

    protected override void BeginSection()
    {
        // Screens count their own things, sections all of them.
        var before = screenNum;
        (screenNum, childScreenNum) = (0, sectionNo);
        while (Node.Child(screenNum) is { } screen && childScreenNum >= screen.Children.Count)
        {
            childScreenNum -= screen.Children.Count;
            screenNum++;
        }
        if (screenNum != before) Node.Child(before)?.Hide();
        Node.Child(screenNum)?.Show();
        Section?.Child("right")?.Show();
        Narrate(contentList[sectionNo], clipList.ElementAtOrDefault(sectionNo));
        isStart = true;
    }
}

/// <summary>Panels whose things come one after the other, each with its line. One clip speaks for the whole panel.</summary>
public class IntroTwoPart : IntroPart
{
    const float Pace = 2;

    /// <summary>The thing whose line has its turn.</summary>
    public int childScreenNum;

    protected override int SectionCount => Node.Children.Count;

    public override IEnumerable<string> Lacks()
    {
        if (Math.Max(contentList.Length, problems.Length) < Node.Children.Sum(panel => panel.Children.Count)) yield return "a line for each thing on its panels";
    }

    public override Steps Init()
    {
        yield return 1.5f;
        Previous();
    }

    // The buttons come with the last thing.
    protected override void OnFrame() { }

    protected override void BeginSection()
    {
        ShowMainPanel(sectionNo);
        childScreenNum = 0;
        ShowSubPanel(0, true);
        PlayContent(sectionNo);
    }

    public override void PlayContent(int order) => Begin(ShowContent());

    public virtual Steps ShowContent()
    {
        while (true)
        {
            var line = GetOrder() + childScreenNum;
            Player.ShowDescText(problems.Length > 0 ? problems[line]._questionText : contentList[line]);
            if (childScreenNum == 0) Narrate(null, problems.Length > 0 ? problems[sectionNo]._questionAudio : clipList.ElementAtOrDefault(sectionNo));
            if (++childScreenNum >= Node[sectionNo].Children.Count) break;
            yield return Pace;
            ShowSubPanel(childScreenNum, true);
        }
        Buttons(true);
    }

    /// <summary>The number of the present panel's first line.</summary>
    public virtual int GetOrder() => Node.Children.Take(sectionNo).Sum(panel => panel.Children.Count);

    public virtual void ShowMainPanel(int index)
    {
        if (index > 0) Node[index - 1].Hide();
        foreach (var thing in Node.Children.Skip(index - 1).Take(index > 0 ? 2 : 1).SelectMany(panel => panel.Children)) thing.Hide();
        Node[index].Show();
    }

    public virtual void ShowSubPanel(int index, bool isShow)
    {
        if (Node.Child(sectionNo)?.Child(index) is { } thing) thing.Active = isShow;
    }
}
