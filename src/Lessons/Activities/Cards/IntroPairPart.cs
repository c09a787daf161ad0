namespace Kestova.Lessons;

/// <summary>Words in the order in which they are to be tapped.</summary>
public class StringArray
{
    public string[] _subText = [];
}

/// <summary>Sections that are told, one child each, and then sentences to build: their words are tapped in order, and each sentence is said when it is whole.</summary>
public class IntroPairPart : IntroPart
{
    static readonly Color found = new(255, 0, 0);

    /// <summary>For scripts that fade out.</summary>
    public Node? disappear_maskImg;

    /// <summary>The words of each sentence.</summary>
    public StringArray[] answer = [];

    /// <summary>Holds the buttons, each called by its word.</summary>
    public Node? tran_panel;

    /// <summary>The next word, and those that were found.</summary>
    public int col_no;
    public List<Node> stackTrans = [];

    /// <summary>How many sections are told before the sentences.</summary>
    public int descriptionCount;

    // The section whose sentence is whole and is being said.
    int whole = -1;

    bool IsWhole => whole == sectionNo;

    bool IsBuilding => sectionNo >= descriptionCount && Words.Length > 0;

    protected string[] Words => answer.ElementAtOrDefault(sectionNo - descriptionCount)?._subText ?? [];

    public override IEnumerable<string> Lacks()
    {
        if (tran_panel is null) yield return "tran_panel with the words";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override Steps Init()
    {
        yield return 1.5f;
        if (descriptionCount == 0) yield break;
        PlayContent(sectionNo);
        isStart = true;
    }

    public override void PlayContent(int order)
    {
        Log.Info($"{order}");
        if (order >= descriptionCount)
        {
            Run(WaitProblemClip(order - descriptionCount));
            return;
        }
        if (isAutoLoad) Node.Child(order)?.Show();
        Narrate(contentList.ElementAtOrDefault(order), clipList.ElementAtOrDefault(order), cut: false);
    }

    Steps WaitProblemClip(int sentence)
    {
        whole = sectionNo;
        var mine = sectionNo;
        yield return Narrate(problems[sentence]._questionText, problems[sentence]._questionAudio, cut: false);
        if (mine == sectionNo) Next();
    }

    // Who can't remember the sentence sees its next word hop.
    protected override void OnFrame()
    {
        base.OnFrame();
        if (IsBuilding && !IsWhole) Shared.Beckon(() => tran_panel?.Tree().FirstOrDefault(n => n.Name == Words[col_no]));
    }

    public override void Next()
    {
        // A sentence leads on when it is whole.
        if (IsBuilding && !IsWhole) return;
        Buttons(false);
        Section?.Hide();
        Player.ShowDescText("");
        sectionNo++;
        if (sectionNo >= contentList.Length + problems.Length)
        {
            EndPart();
            return;
        }
        if (sectionNo < descriptionCount) BeginSection();
        else
        {
            isStart = false;
            tran_panel?.Show();
            Section?.Show();
        }
        col_no = 0;
        foreach (var word in stackTrans) Write(word, Color.Black);
    }

    public override void Leaf(int by)
    {
        if (!IsBuilding) base.Leaf(by);
    }

    protected virtual void Write(Node word, Color color) => word.Ink(color);

    public virtual void onBtnClick(Node trans)
    {
        if (IsWhole || col_no >= Words.Length) return;
        if (trans.Name != Words[col_no])
        {
            Run(ShowWrong(trans));
            return;
        }
        col_no++;
        Write(trans, found);
        stackTrans.Add(trans);
        if (col_no == Words.Length)
        {
            col_no = 0;
            PlayContent(sectionNo);
        }
        else Join(trans);
    }

    /// <summary>One more word is found, and others are still to come.</summary>
    protected virtual void Join(Node word) { }

    public Steps ShowWrong(Node trans)
    {
        trans.Child("wrong")?.Show();
        yield return .3f;
        trans.Child("wrong")?.Hide();
    }
}

/// <summary>The same, and the subtitle grows with the sentence.</summary>
public class PlusStringIntroPairPart : IntroPairPart
{
    [NotStored] public string m_str = "";

    protected override void Write(Node word, Color color) => word.Child("text").Ink(color);

    public override void onBtnClick(Node trans)
    {
        if (col_no == 0) m_str = "";
        base.onBtnClick(trans);
    }

    protected override void Join(Node word)
    {
        m_str += " " + word["text"].Get<Label>()!.Text;
        Player.ShowDescText(m_str);
    }
}
