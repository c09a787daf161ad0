namespace Kestova.Lessons;

/// <summary>A moment of a picture story: after so many seconds a line, and a picture.</summary>
public class FlowData
{
    public string _txt = "";
    public int _childIndex;
    public float _timeInterval;
}

/// <summary>First a story in pictures to one soundtrack; then its things one by one; and at last the child may touch them all and hear them again.</summary>
public class AnimateFlow : IntroPart
{
    /// <summary>The story's panel, and that of the things.</summary>
    public Node? Panel1, Panel2;

    /// <summary>Thing j belongs to section j, and its child "Hi" lights it up. There is none for the story.</summary>
    public Node?[] itemsList = [];

    /// <summary>Holds the story's pictures.</summary>
    public Node? _parent;
    public FlowData[] _flowData = [];

    /// <summary>May the child touch things?</summary>
    public bool canClick;

    public override IEnumerable<string> Lacks()
    {
        if (Panel1 is null || Panel2 is null || _parent is null) yield return "Panel1, Panel2 and _parent";
        foreach (var lack in base.Lacks().Concat(itemsList.Skip(1).Without("Hi"))) yield return lack;
    }

    protected override void OnStart() => Begin(ShowFlow());

    public virtual Steps ShowFlow()
    {
        isStart = true;
        Panel1?.Show();
        Panel2?.Hide();
        if (clipList.FirstOrDefault() is { } track)
        {
            _audioSource.Clip = track;
            _audioSource.Play();
        }
        foreach (var moment in _flowData)
        {
            yield return moment._timeInterval;
            Player.ShowDescText(moment._txt);
            _parent?.Children.ShowOnly(moment._childIndex);
        }
    }

    public void DisplayContent(int idx)
    {
        Narrate(contentList[idx], clipList.ElementAtOrDefault(idx));
        isStart = true;
    }

    public void ShowItem(int itemIdx)
    {
        foreach (var (i, thing) in itemsList.Index().Skip(1))
            if (thing?.Child("Hi") is { } light) light.Active = i == itemIdx;
    }

    public void ClickItem(int itemIdx)
    {
        if (!canClick) return;
        DisplayContent(itemIdx);
        ShowItem(itemIdx);
    }

    public override void Leaf(int by)
    {
        if (by > 0 && sectionNo >= contentList.Length)
        {
            EndPart();
            return;
        }
        sectionNo = Math.Max(0, sectionNo + by);
        canClick = sectionNo == contentList.Length;
        if (canClick)
        {
            ShowItem(-1);
            Player.ControlDescPanel(false);
            if (by == 0) ClickItem(1);
            return;
        }
        Buttons(false);
        if (sectionNo == 0)
        {
            Begin(ShowFlow());
            return;
        }
        Panel1?.Hide();
        Panel2?.Show();
        DisplayContent(sectionNo);
        ShowItem(sectionNo);
    }
}

/// <summary>Child i belongs to section i. When its line has been told, its "anim" takes the place of "stand", and it moves from then on.</summary>
public class IntroAnglePart : IntroPart
{
    public override IEnumerable<string> Lacks() => base.Lacks().Concat(Node.Children.Take(contentList.Length).Without("stand", "anim"));

    public override Steps Init()
    {
        yield return 1.5f;
        BeginSection();
    }

    // They all stand there from the beginning.
    protected override void EndSection() { }

    protected override void BeginSection()
    {
        PlayContent(sectionNo);
        isStart = true;
        Begin(PlayAnim());
    }

    public Steps PlayAnim()
    {
        var mine = Section;
        yield return clipList.ElementAtOrDefault(sectionNo);
        mine?.Child("stand")?.Hide();
        mine?.Child("anim")?.Show();
    }
}

/// <summary>Sentences with their clips.</summary>
public class RSData
{
    public string[] strs = [];
    public Clip?[] clips = [];
}

/// <summary>First the sentences of each page are read aloud; then every page comes again, and the child touches sentences to hear them.</summary>
public class IntroReadSentence : IntroPart
{
    /// <summary>How many pages are read aloud; as many follow for touching.</summary>
    public int introcount;

    public RSData[] data = [];

    /// <summary>What is said before the child touches a sentence.</summary>
    public string read_str = "";
    public Clip? read_clip;

    protected override int SectionCount => 2 * introcount;

    public override IEnumerable<string> Lacks()
    {
        if (data.Length < introcount || Node.Children.Count < 2 * introcount) yield return "data for each page, and two children for it";
        if (data.Any(d => d.clips.Length != d.strs.Length)) yield return "a clip for each sentence";
    }

    // Each section brings the buttons when it is time.
    protected override void OnFrame() { }

    public override void PlayContent(int order) => Begin(sectionNo < introcount ? PContent(order) : QContent(order));

    Steps PContent(int order)
    {
        yield return Run(Narrate(data[order].strs, data[order].clips));
        Buttons(true);
    }

    Steps QContent(int order)
    {
        Log.Info($"{order}");
        yield return Narrate(read_str, read_clip);
    }

    /// <summary>Sentences are called by their numbers, from 1 on.</summary>
    public void OnBtnClick(Node t) => Begin(ClickBtn(t));

    Steps ClickBtn(Node t)
    {
        foreach (var other in t.Parent!.Children) other.Child("right")?.Hide();
        t.Child("right")?.Show();
        if (!int.TryParse(t.Name, out var number) || data[sectionNo - introcount] is not { } page || number > page.strs.Length) yield break;
        yield return Narrate(page.strs[number - 1], page.clips[number - 1]);
        Buttons(true);
    }
}

/// <summary>Marks a node.</summary>
public class IntroData : Component;

/// <summary>A step for scripts that tell in steps of their own.</summary>
public class IntrodataJ
{
    public string[] txt = [];
    public Clip?[] sound = [];

    /// <summary>Shown while the step runs.</summary>
    public Node? s_obj;

    /// <summary>Waits for the child's buttons; speaks all lines with the first clip; goes on by itself.</summary>
    public bool displayButton, onesound, storyMode;

    /// <summary>2 hides the step's object and goes on at once.</summary>
    public int asNum;
}
