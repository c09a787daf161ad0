namespace Kestova.Camps;

/// <summary>
/// Buttons with words one above the other, the first one lowest. All numbers are shares of the box in which they stand; a button's own size is added.
/// </summary>
public readonly record struct Column(float Left, float Right, float Foot, float Height, float Gap = .01f)
{
    public Node[] Of(Node model, Node box, IReadOnlyList<string> words)
    {
        var (left, right, foot, gap, step) = (Left, Right, Foot, Gap, Height / words.Count);
        return [.. words.Select((word, i) =>
        {
            var button = model.CopyInto(box, left, foot + i * step, right, foot + (i + 1) * step - gap);
            (button.Name, button.Size) = (word, model.Size);
            button["Txt"].Get<Label>()!.Text = word;
            button.Get<C_Btn_Sel>()?.idx = i;
            return button;
        })];
    }
}

/// <summary>
/// A closing quiz in which sentences are built from their words, beside a picture of what they tell. A wrong tap shows which word comes next;
/// with the third one the sentence is over.
/// </summary>
/// <param name="points">What a sentence is worth.</param>
/// <param name="sentences">After so many the quiz ends. The entry behind them isn't played.</param>
public abstract class WordByWord<TSentence>(int points, int sentences) : CountingLevel where TSentence : WordRow
{
    const int Mistakes = 3;

    /// <summary>The present sentence.</summary>
    public int L_idx;

    public override int Present => L_idx;

    // Each word is a question of its own.
    protected override int Matter => L_idx * 100 + count;

    public TSentence[] data = [];

    /// <summary>Holds the picture and the words.</summary>
    public Node? s_parent;

    /// <summary>Copied for each word.</summary>
    public Node? m_btn;

    [NotStored] public Node[] btnText = [];
    [NotStored] public Node? mData;

    /// <summary>The words that stand there already, wrong taps in this sentence, and the sentence so far.</summary>
    [NotStored] public int count, wcount;
    [NotStored] public string str = "";

    double mistake;

    string[] Words => data[L_idx].text;

    protected abstract Column Place(int words);

    public override IEnumerable<string> Lacks()
    {
        if (s_parent is null || m_btn?.Child("Txt") is null) yield return "s_parent, and m_btn with a child \"Txt\"";
        if (data.Length <= sentences) yield return $"{sentences} sentences and one entry more";
        foreach (var sentence in data)
            if (!sentence.answer.Order().SequenceEqual(Enumerable.Range(0, sentence.text.Length)))
                yield return $"each word of \"{string.Join(' ', sentence.text)}\" in its answer";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void OnStart()
    {
        PlaceCounter();
        Begin(Init_Screen());
    }

    public virtual Steps Init_Screen()
    {
        (str, count, wcount) = ("", 0, 0);
        if (L_idx >= sentences)
        {
            FinishPart();
            yield break;
        }
        Buttons(false);
        s_parent!.DestroyChildren();
        mData = s_parent.Brings(data[L_idx].s_obj!);
        btnText = Place(Words.Length).Of(m_btn!, s_parent, Words);
        Player.ShowDescText("?");
        yield return .5f;
    }

    public override void OnClick_Sel_Btn()
    {
        if (L_idx >= sentences || count == Words.Length || btnText.ElementAtOrDefault(sel_Idx) is not { } tapped) return;
        var next = data[L_idx].answer[count++];
        if (sel_Idx != next)
        {
            tapped.Get<C_Btn_Sel>()!.Wrong_Disappear();
            (wcount, mistake) = (wcount + 1, World.LastTouch);
        }
        btnText[next].Destroy();
        str = $"{str} {Words[next]}".Trim();
        Strides.Go(mData, count, Words.Length, Words[next]);
        if (count == Words.Length) Begin(Built());
        else if (wcount == Mistakes) Next();
        else Narrate(str, Spoken(Words[next], voice));
    }

    // Who has built a sentence wants to hear it.
    Steps Built()
    {
        // Words that were found by drumming on all of them bring nothing.
        if (wcount == 0 || World.HasRestedSince(mistake)) Add(points);
        mData!.Child("right")?.Show();
        yield return Narrate(str, Spoken(str, voice));
        yield return .5f;
        Next();
    }

    public override void Next()
    {
        if (++L_idx < data.Length) Begin(Init_Screen());
        else FinishPart();
    }

    public override void Previous()
    {
        L_idx = Math.Max(0, L_idx - 1);
        Refresh();
    }

    public override void Refresh() => Begin(Init_Screen());
}

/// <summary>A sentence in three steps: each lays out words of which only one goes on with it.</summary>
public abstract class OneOfEachRow<TPage> : CountingLevel, IFindsWords where TPage : ThreeWordRows
{
    int IFindsWords.Found => count;

    /// <summary>The present sentence.</summary>
    public int L_idx;

    public override int Present => L_idx;

    // Each word is a question of its own.
    protected override int Matter => L_idx * 100 + count;

    public TPage[] data = [];

    /// <summary>Holds the picture and the words.</summary>
    public Node? s_parent;

    /// <summary>The words that can be tapped now, and the picture.</summary>
    [NotStored] public Node[] btnText = [];
    [NotStored] public Node? mData;

    /// <summary>The words that are found.</summary>
    [NotStored] public int count;

    protected TPage Page => data[L_idx];

    /// <summary>The right word of the first, second or third row.</summary>
    protected string Word(int row) => Rows(Page)[row][Page.answer[row]];

    static string[][] Rows(TPage page) => [page.text, page.text1, page.text2];

    public override IEnumerable<string> Lacks()
    {
        if (s_parent is null) yield return "s_parent for its words";
        foreach (var page in data)
            if (page.answer.Length != 3 || Rows(page).Zip(page.answer).Any(row => row.Second >= row.First.Length))
                yield return "an answer in each of three rows";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void OnStart() => Begin(Init_Screen());

    // The three steps, and what comes before and after them.
    public abstract Steps Init_Screen();
    public abstract Steps Sec_Screen();
    public abstract Steps Third_Screen();
    public abstract Steps Final();

    protected void Offer(Column place, Node model, string[] words)
    {
        TakeWords();
        btnText = place.Of(model, s_parent!, words);
    }

    protected void TakeWords()
    {
        foreach (var word in btnText) word.Destroy();
        btnText = [];
    }

    public override void OnClick_Sel_Btn()
    {
        if (btnText.ElementAtOrDefault(sel_Idx) is not { } tapped) return;
        if (Page.answer[count] != sel_Idx)
        {
            tapped.Get<C_Btn_Sel>()!.Wrong_Disappear();
            Missed();
            return;
        }
        count++;
        Strides.Go(mData, count, 3, Word(count - 1));
        Begin(count == 1 ? Sec_Screen() : count == 2 ? Third_Screen() : Final());
    }

    protected virtual void Missed() { }

    public override void Next()
    {
        count = 0;
        if (++L_idx < data.Length) Begin(Init_Screen());
        else FinishPart();
    }

    public override void Previous()
    {
        L_idx = Math.Max(0, L_idx - 1);
        Refresh();
    }

    public override void Refresh()
    {
        count = 0;
        Begin(Init_Screen());
    }
}

/// <summary>What these scripts are built from.</summary>
static class Sentences
{
    /// <summary>A button for a word; its size is added to its share of the column.</summary>
    public static Node WordModel(float letters, float wider = 0, float higher = 0, Color? colour = null)
    {
        var sign = WrongSign(90);
        // Letters may be as high as the button: their box is higher.
        var text = new Node("Txt") { With = { new Label("", letters) { Weight = 800, Wrap = false, Touchable = false } } }.Fill(10);
        text.Size = new(-20, 40);
        return Group("word", 0, 0, wider, higher,
            new Shape { Color = colour ?? Color.White, Radius = 36, Shadow = 10 },
            text,
            sign,
            new C_Btn_Sel { x_Obj = sign });
    }

    /// <summary>
    /// Words for a column, the lowest first, in the order of the alphabet, which doesn't tell the sentence. But the last one lies at the top, or now and then in the middle:
    /// who always begins there finds no sentence.
    /// </summary>
    public static string[] Mixed(IReadOnlyList<string> words, int sentence, int middle)
    {
        List<string> mixed = [.. words.SkipLast(1).Order(StringComparer.OrdinalIgnoreCase)];
        mixed.Insert(sentence % 2 == 0 ? mixed.Count : middle, words[^1]);
        return [.. mixed];
    }

    /// <summary>"Rhinos / really / love / mud."</summary>
    public static T Row<T>(string sentence, int number, Node picture) where T : WordRow, new()
    {
        var words = sentence.Split(" / ");
        var text = Mixed(words, number, (words.Length + 1) / 2);
        return new() { s_obj = picture, text = text, answer = [.. words.Select(word => Array.IndexOf(text, word))] };
    }

    /// <summary>A closing quiz of such sentences on pages that fill the stage. When one is whole, it happens.</summary>
    public static Node WordByWord<T>(WordByWord<T> part, Place place, Grows grows,
        float wider, float higher,
        params IReadOnlyList<(string Sentence, Node Page, Node Then)> sentences) where T : WordRow, new()
    {
        part.data = [.. sentences.Select((s, i) => Row<T>(s.Sentence, i, OnStage(s.Page, s.Then, 150, 28))), new()];
        part.m_btn = WordModel(58, wider, higher);
        part.s_parent = Group("sentence", 150, 28, 1920, 1400);
        return WithCounter(On(place, Scene(part, part.s_parent, Pages.Models([part.m_btn, .. part.data.Select(d => d.s_obj)]))), part, grows).AtTheEdge();
    }

    /// <summary>A place with room for words at its right edge. All is placed as on any other page, and stands a little further left.</summary>
    public static Node BesideWords(Backdrop place, params IEnumerable<IPiece?> there) => View(place, 1.15f, 0, 30, Group("there", -70, -60, 0, 0, there).Sized(.8f));

    /// <summary>A page that fills the stage, though it belongs to something that stands there. What comes with the right answer takes its place.</summary>
    public static Node OnStage(Node page, Node then, float x = 0, float y = 0) =>
        Group("scenery", -x, -y, World.Width, World.Height, page, Later(Named("right", then)));
}

/// <summary>Knows how many words of its sentence are found.</summary>
public interface IFindsWords { int Found { get; } }

/// <summary>The picture turns with the lines that are read.</summary>
public sealed class TurnsWithLines : Component
{
    public string[] lines = [];

    /// <summary>Else the last one stays while something else is said.</summary>
    public bool isGoneAfterwards;

    protected override void OnFrame()
    {
        var now = Array.IndexOf(lines, GameManager.instance.descText!.Text);
        if (now >= 0 || isGoneAfterwards) Node.Children.ShowOnly(now);
    }
}

/// <summary>With each word that is found the picture turns: its last child is there until the sentence is whole.</summary>
public sealed class TurnsWithWords : Component
{
    protected override void OnFrame() => Node.Children.ShowOnly(Math.Min(Node.Above<IFindsWords>()?.Found ?? 0, Node.Children.Count - 1));
}
