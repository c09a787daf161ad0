namespace Kestova.Camps;

/// <summary>One thing stands there at a time: each right tap brings the next one.</summary>
public class C4_L19_V2 : C4_L17_V1
{
    /// <summary>Which one shows now.</summary>
    public int s_idx;

    // Toys stand behind them and before them.
    protected override Node Sections => Node.Child("sections") ?? Node;

    protected override Node? Panel => Sections.Child(LastSection + 1);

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

/// <summary>Each page has several sentences, perhaps with a picture for each, and the buttons come after the last of them.</summary>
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
        var lines = data[order].strs;
        foreach (var (i, (line, clip)) in lines.Zip(data[order].audioClips).Index())
        {
            if (Section?.Children is { } pictures && pictures.Count == lines.Length) pictures.ShowOnly(i);
            yield return Narrate(line, clip);
        }
        Buttons(true);
    }
}

public class C4_L19_V5 : C4_L18_V5;

/// <summary>The reply belongs to the thing.</summary>
public class C4_L19_V6 : RepliedDrag
{
    public ContentList_C4_L19_V6[] introContentList = [];

    /// <summary>What was brought last.</summary>
    public Item.ItemType selectedItemType;

    public override bool isCorrectItem(Item.ItemType t)
    {
        if (!base.isCorrectItem(t)) return false;
        selectedItemType = t;
        return true;
    }

    public override void CorrectAnswer()
    {
        Praise();
        _score += 100;
        answerNum++;
        if (selectedItemType != Item.ItemType.None) Run(Respond(selectedItemType));
    }

    Steps Respond(Item.ItemType type)
    {
        if (Array.Find(introContentList, entry => entry.identifier == type) is { } reply) yield return Narrate(reply.description, reply.audio);
        yield return .5f;
        selectedItemType = Item.ItemType.None;
        NextQuestion();
    }
}

/// <summary>Several cards of the same name answer a question. The child finds them all, and they are counted aloud.</summary>
public class C4_L19_V7 : OpenedByClip
{
    /// <summary>The count: "One!", "Two!" …</summary>
    public string[] countStrs = [];
    public Clip?[] countClips = [];

    /// <summary>How many cards each question wants.</summary>
    public int[] answerCount = [];

    [NotStored] public int currentCount;
    [NotStored] public List<Node> selectedObjs = [];

    public override IEnumerable<string> Lacks()
    {
        if (answerCount.Length < problems.Length) yield return "an answerCount for each question";
        if (countStrs.Length < answerCount.DefaultIfEmpty().Max()) yield return "countStrs up to its largest answerCount";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    // What was counted belongs to the question that is left.
    public override void NextQuestion()
    {
        Forget();
        base.NextQuestion();
    }

    public override void PreviousQuestion()
    {
        Forget();
        base.PreviousQuestion();
    }

    void Forget()
    {
        currentCount = 0;
        foreach (var card in selectedObjs) card.Child("right")?.Hide();
        selectedObjs.Clear();
    }

    // A card counts once.
    public override Steps ClickedRight(Node t) => selectedObjs.Contains(t) ? Nothing() : Holding(CountIt(t));

    static Steps Nothing()
    {
        yield break;
    }

    Steps CountIt(Node t)
    {
        var mine = Round;
        t.Child("right")?.Show();
        yield return Praise(t);
        if (mine != Round) yield break;
        yield return Narrate(countStrs[currentCount], countClips.ElementAtOrDefault(currentCount));
        if (mine != Round) yield break;
        selectedObjs.Add(t);
        if (++currentCount >= answerCount[questionNum]) Run(CorrectAnswer());
    }
}

public class C4_L19_V8 : OpenedByClip;
