namespace Kestova.Camps;

/// <summary>A sentence with a gap, its picture, and the words that lie beside it.</summary>
public abstract class GappedScreen
{
    public Node? s_obj;
    public string txt = "";
    public Clip? sound;
    public string[] s_words = [];

    /// <summary>Which of the words fills the gap.</summary>
    public int drag_num = -1;

    public string right_answer = "", wrong_answer = "";
    public Clip? right_sound, wrong_sound;
}

/// <summary>Words lie one below the other, and one of them belongs into the gap. "Drop" shows where that is.</summary>
public abstract class WordTiles<TScreen> : C2_Level where TScreen : GappedScreen
{
    public int L_idx;

    public override int Present => L_idx;

    public TScreen[] data = [];

    /// <summary>Copied for each word, within its own box: it can be dragged, has a number, and shows its word on the child "txt".</summary>
    public Node? m_Input;

    public Node? s_parent;

    [NotStored] public Node? obj;
    [NotStored] public Node[] input = [];

    /// <summary>The word that was dropped last.</summary>
    [NotStored] public int drag_Idx = -1;

    protected TScreen Screen => data[L_idx];

    protected virtual string GapName => "Drop";

    // Filled: what is dropped now comes too late.
    protected bool IsFilled { get; private set; }

    public override IEnumerable<string> Lacks()
    {
        if (s_parent is null || m_Input?.Child("txt") is null || m_Input.Get<NumberedTile>() is null)
            yield return "s_parent, and m_Input with a number and a \"txt\"";
        if (Node.Child("Drop") is null) yield return "a child \"Drop\"";
        if (data.Any(screen => screen.s_obj is null || screen.drag_num < 0 || screen.drag_num >= screen.s_words.Length))
            yield return "a picture and a right word for each screen";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void OnStart() => Begin(Init_Screen());

    public Steps Init_Screen()
    {
        Buttons(false);
        Player.ShowDescText("");
        Clear();
        yield return .5f;
        obj = Screen.s_obj!.Copy(s_parent!);
        obj.Show();
        input = [.. Screen.s_words.Select((word, i) =>
        {
            var (low, high) = (m_Input!.AnchorMin, m_Input.AnchorMax);
            var step = (high.Y - low.Y) / Screen.s_words.Length;
            var tile = m_Input.CopyInto(s_parent!, low.X, high.Y - (i + 1) * step, high.X, high.Y - i * step - .015f);
            tile.Name = word;
            tile["txt"].Get<Label>()!.Text = word;
            tile.Get<NumberedTile>()!.idx = i;
            return tile;
        })];
        ShowSentence();
        IsFilled = false;
    }

    protected virtual void Clear()
    {
        foreach (var old in input.Append(obj)) old?.Destroy();
        (input, IsFilled) = ([], true);
        Node["Drop"].Show();
    }

    protected virtual void ShowSentence() { }

    public void OnDrop_Sel_Input()
    {
        if (IsFilled) return;
        if (drag_Idx != Screen.drag_num)
        {
            Begin(wrongClicked());
            return;
        }
        IsFilled = true;
        var (tile, gap) = (input[drag_Idx], Node[GapName]);
        (tile.AnchorMin, tile.AnchorMax) = (gap.AnchorMin, gap.AnchorMax);
        gap.Hide();
        foreach (var other in input) if (other != tile) other.Destroy();
        input = [tile];
        // It lies there for good.
        tile.Get<CardItem>()!.PutBack();
        tile.Touchable = false;
        Begin(rightClicked());
    }

    protected abstract Steps rightClicked();

    protected virtual Steps wrongClicked()
    {
        yield break;
    }

    public override void Next()
    {
        if (L_idx + 1 >= data.Length) FinishPart();
        else Go(L_idx + 1);
    }

    protected void Go(int screen)
    {
        L_idx = screen;
        Begin(Init_Screen());
    }
}

/// <summary>The number of a word.</summary>
public abstract class NumberedTile : Component
{
    public int idx = -1;
}

/// <summary>Tells the script which word was dropped on it.</summary>
public abstract class TileSlot<TPart, TScreen> : DropPlace<CardItem> where TPart : WordTiles<TScreen> where TScreen : GappedScreen
{
    public override void OnDrop(CardItem item)
    {
        if (World.Find<TPart>() is not { } part || item.Node.Get<NumberedTile>() is not { } tile) return;
        part.drag_Idx = tile.idx;
        part.OnDrop_Sel_Input();
    }
}
