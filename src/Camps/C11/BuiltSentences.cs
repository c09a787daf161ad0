namespace Kestova.Camps;

/// <summary>After the told sections words are tapped in their order. With the last word of a sentence the next one follows at once.</summary>
public abstract class SentenceInPlaces : PlusStringIntroPairPart
{
    /// <summary>For each word of the longest sentence what shows it when it is found.</summary>
    public Node[] masks = [];

    bool IsTelling => sectionNo < descriptionCount;

    public override IEnumerable<string> Lacks()
    {
        if (answer.Any(a => a._subText.Length > masks.Length)) yield return "a mask in masks for each word of a sentence";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    /// <summary>Shows or says what the sentence is to be about.</summary>
    protected abstract void Ask();

    /// <summary>Nothing of the next sentence is found yet.</summary>
    protected virtual void Begin() { }

    protected virtual void Found(Node word) { }

    protected virtual void End() => EndPart();

    // A sentence leads on when it is whole.
    public override void Next()
    {
        if (IsTelling) GoOn();
    }

    void GoOn()
    {
        Buttons(false);
        if (IsTelling || sectionNo + 1 < contentList.Length + problems.Length) Section?.Hide();
        Player.ShowDescText("");
        col_no = 0;
        Begin();
        sectionNo++;
        if (sectionNo >= contentList.Length + problems.Length)
        {
            End();
            return;
        }
        masks.ShowOnly(-1);
        if (IsTelling)
        {
            BeginSection();
            return;
        }
        isStart = false;
        tran_panel?.Show();
        Ask();
    }

    public override void onBtnClick(Node trans)
    {
        if (IsTelling || col_no >= Words.Length) return;
        if (trans.Name != Words[col_no])
        {
            Run(ShowWrong(trans));
            return;
        }
        masks.Write(col_no++, trans.Name);
        Found(trans);
        if (col_no == Words.Length) GoOn();
    }
}

static class BuiltSentences
{
    /// <summary>Shows a found word in its place.</summary>
    public static void Write(this Node[] places, int at, string word)
    {
        places[at].Below<Label>()!.Text = word;
        places[at].Show();
    }

    /// <summary>Empty places in a row, and over each of them what will show its word.</summary>
    public static (Node Row, Node[] Places) Row(int count, float y, float width = 1360)
    {
        var step = width / count;
        Node[] places = [.. SideBySide(count, step).Select(x => Later(Group("word", 195 + x, y, step - 16, 110,
            new Shape { Color = Color.White, Radius = 30, Shadow = 6, Touchable = false },
            new PopUp(),
            new Node("text") { With = { new Label("", 54) { Weight = 800, Touchable = false } } }.Fill(10))))];
        return (Group("places", 0, 0, 0, 0,
            [.. SideBySide(count, step).Select(x => Flat("place", 195 + x, y, step - 16, 110, "#FFFFFF99", 30)), .. places]), places);
    }

    /// <summary>All words of all sentences, to be tapped in their order. Each is called by itself.</summary>
    public static Node Cards(IReadOnlyList<string> words, float y, Action<Node> tapped)
    {
        var rows = words.Count > 12 ? 3 : words.Count > 6 ? 2 : 1;
        var columns = (words.Count + rows - 1) / rows;
        var step = 1400f / columns;
        return Later(Group("words", 0, 0, 0, 0, words.Zip(InRows(words.Count, columns, step, rows < 3 ? 126 : 104, 195, y), (word, at) =>
            Panel(word, at.X, at.Y, step - 18, rows < 3 ? 108 : 92, "#FFF3D6",
                Text(word, OneSize(words, step - 40, 56), 0, 0, step - 30, weight: 800),
                Later("right", Pic("✅", step / 2 - 30, 40, 60)),
                WrongSign(90)).Calls(tapped))));
    }
}
