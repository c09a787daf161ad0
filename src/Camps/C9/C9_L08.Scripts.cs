namespace Kestova.Camps;

/// <summary>Eight words at the left and their partners at the right. Who is chosen at the left shows its picture.</summary>
public class C9_L08_V6 : C2_Level
{
    const int Pairs = 8, AtOnce = 3;

    /// <summary>Holds the words.</summary>
    public Node? s_parent;

    /// <summary>Copied for the words at the left, which have a child "bg", and at the right.</summary>
    public Node? Lm_btn, Rm_btn;

    /// <summary>The words at the left, and then those at the right.</summary>
    public string[] data = [];

    /// <summary>For each word at the left the number of its partner.</summary>
    public int[] answer = [];

    /// <summary>The picture of a question mark, which waits in "display", and that of each word at the left.</summary>
    public Node? qMark, display;
    public Node[] pData = [];

    /// <summary>What is seen of each pair while it is said.</summary>
    public Node[] found = [];

    [NotStored] public Node[] LbtnText = [], RbtnText = [];
    [NotStored] public Node? mData;

    /// <summary>The word that is chosen at the left, and the pairs that are found.</summary>
    [NotStored] public int rsel = -1, count;

    public override IEnumerable<string> Lacks()
    {
        if (new[] { s_parent, Lm_btn, Rm_btn, qMark, display }.Contains(null)) yield return "s_parent, Lm_btn, Rm_btn, qMark and display";
        if (data.Length != 2 * Pairs || answer.Length != Pairs || pData.Length != Pairs) yield return $"{Pairs} pairs with their pictures";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void OnStart() => Begin(Init_Screen());

    public Steps Init_Screen()
    {
        Buttons(false);
        Display(qMark!);
        yield return .5f;
        LbtnText = new Column(.05f, .35f, .2f, .6f).Of(Lm_btn!, s_parent!, data[..Pairs]);
        RbtnText = new Column(.6f, .98f, .2f, .65f).Of(Rm_btn!, s_parent!, data[Pairs..]);
        foreach (var (i, word) in RbtnText.Index()) word.Get<C_Btn_Sel>()!.idx = Pairs + i;
        ShowNext();
        // Their buttons are there in the next frame.
        yield return Wait.Frame;
        Open(left: true);
    }

    /// <summary>Three pairs at a time, and large.</summary>
    void ShowNext()
    {
        var now = Enumerable.Range(0, Pairs).Where(i => i / AtOnce == count / AtOnce).ToArray();
        Place(LbtnText, now);
        Place(RbtnText, [.. now.Select(i => answer[i]).Order()]);

        static void Place(Node[] words, int[] now)
        {
            foreach (var (i, word) in words.Index())
            {
                var row = Array.IndexOf(now, i);
                word.Active = row >= 0;
                // The others wait below the stage.
                var foot = row < 0 ? -1 : .54f - row * .13f;
                (word.AnchorMin, word.AnchorMax) = (new(word.AnchorMin.X, foot), new(word.AnchorMax.X, foot + .11f));
            }
        }
    }

    void Display(Node picture)
    {
        mData?.Destroy();
        mData = display!.Brings(picture);
    }

    // Only one side can be tapped at a time.
    void Open(bool left)
    {
        foreach (var word in LbtnText) word.Need<Button>().Interactable = left;
        foreach (var word in RbtnText)
        {
            word.Need<Button>().Interactable = !left;
            word.Opacity = left ? .6f : 1;
        }
    }

    public override void OnClick_Sel_Btn()
    {
        if (sel_Idx < Pairs) Choose();
        else if (rsel >= 0 && sel_Idx == answer[rsel] + Pairs) Match();
        else RbtnText[sel_Idx - Pairs].Get<C_Btn_Sel>()!.Wrong_Disappear();
    }

    void Choose()
    {
        rsel = sel_Idx;
        Open(left: false);
        LbtnText[rsel].Child("bg")?.Hide();
        Display(pData[rsel]);
        Narrate(null, Spoken(data[rsel], voice));
    }

    void Match()
    {
        var clip = Narrate(null, Spoken($"{data[rsel]}, {data[sel_Idx]}!", voice));
        LbtnText[rsel].Hide();
        RbtnText[sel_Idx - Pairs].Hide();
        Display(found.ElementAtOrDefault(rsel) ?? qMark!);
        rsel = -1;
        Open(left: true);
        if (++count % AtOnce == 0) ShowNext();
        Run(GoOn(clip, mData!, count == Pairs));
    }

    Steps GoOn(Wait clip, Node seen, bool isLast)
    {
        yield return clip;
        yield return 1;
        if (isLast) FinishPart();
        else if (mData == seen) Display(qMark!);
    }
}

/// <summary>Ten sentences to build.</summary>
public class C9_L08_V9() : WordByWord<C9_L08_V9_Data>(100, 10)
{
    protected override Column Place(int words) => new(.7f, .9f, .24f, words * (words is 4 or 5 ? .33f / 4 : .4f / (words + 2)), .04f);
}

public sealed class C9_L08_V9_Data : WordRow;
