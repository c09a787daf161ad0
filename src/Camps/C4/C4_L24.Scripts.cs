namespace Kestova.Camps;

public class C4_L24_V2 : InstructedTaps
{
    public string quizStr = "";
    public Clip? quizClip;

    protected override (string, Clip?) Guide => (quizStr, quizClip);
    protected override bool Cuts => false;
    protected override bool IsForAll => false;
    protected override bool IsOpenBefore => true;

    // Each question has a bus of its own.
    public override void PlayContent(int order)
    {
        if (order > introSectionCount) Sections.Child(introSectionCount + 1)?.Children.ShowOnly(order - introSectionCount - 1);
        base.PlayContent(order);
    }
}

/// <summary>Small talks, each with its picture. The first ones are told with their answers; later the child answers.</summary>
public class C4_L24_V4 : Part
{
    public C4_L24_V4_Data[] data = [];

    /// <summary>The present talk, and how many of them are only told.</summary>
    public int sectionNo { get => ToldFirst.Page; set => ToldFirst.Page = value; }
    public int introCount;

    protected override ToldFirst ToldFirst => field ??= new(this, () => introCount, Introduce, NextQ);

    /// <summary>A picture for each talk, and the buttons in the same order.</summary>
    public Node[] quiz_objs = [], answer_objs = [];

    /// <summary>Which talks are asked about, and where in this list the child is.</summary>
    public int[] answerIdxList = [];
    public int quizIdx;

    public override int Present => quizIdx;

    // Taps count from the first question on, and once for each.
    bool isOpen;

    C4_L24_V4_Data Asked => data[answerIdxList[quizIdx]];

    public override IEnumerable<string> Lacks()
    {
        if (data.Length < Math.Max(introCount, answerIdxList.DefaultIfEmpty().Max() + 1) || quiz_objs.Length < data.Length) yield return "a talk, and its picture, for each number";
        if (answer_objs.Length < introCount) yield return "a button for each talk that is told";
        foreach (var lack in answer_objs.Without("right", "wrong")) yield return lack;
    }

    protected override void OnStart() => ToldFirst.Tell();

    Steps Introduce(int section)
    {
        Show(section);
        var talk = data[section];
        yield return Run(Ask(talk));
        answer_objs[section]["right"].Show();
        yield return Narrate(talk.t_str, talk.t_clip);
    }

    void Show(int talk)
    {
        quiz_objs.ShowOnly(talk);
        foreach (var answer in answer_objs) answer["right"].Hide();
    }

    Steps Ask(C4_L24_V4_Data talk)
    {
        yield return Narrate(talk.f_str, talk.f_clip);
        yield return Narrate(talk.s_str, talk.s_clip);
    }

    void NextQ()
    {
        if (quizIdx >= answerIdxList.Length)
        {
            FinishPart();
            return;
        }
        Show(answerIdxList[quizIdx]);
        isOpen = true;
        Begin(Ask(Asked));
    }

    public void btnClick(Node t)
    {
        if (!isOpen) return;
        if (t.Name != Asked.a_obj?.Name)
        {
            Run(ClickedWrong(t));
            return;
        }
        isOpen = false;
        t["right"].Show();
        // Who knows the answer already needn't hear the question to its end.
        Begin(ClickedRight());
    }

    Steps ClickedRight()
    {
        yield return Narrate(Asked.t_str, Asked.t_clip);
        quizIdx++;
        NextQ();
    }

    static Steps ClickedWrong(Node t)
    {
        t["wrong"].Restart();
        Player.PlayWrongClickClip();
        yield return .6f;
        t["wrong"].Hide();
    }
}

public class C4_L24_V8 : OpenedByClip;

/// <summary>Two lines ask what the matter is, and one answers.</summary>
public class C4_L24_V4_Data
{
    public string f_str = "", s_str = "", t_str = "";
    public Clip? f_clip, s_clip, t_clip;

    /// <summary>The button that gives the answer. Its name counts.</summary>
    public Node? q_obj, a_obj;
}
