namespace Kestova.Camps;

public abstract class PageWithWord : LinedPage
{
    /// <summary>Which of the words answers it.</summary>
    public int num;
}

/// <summary>After an introduction each page wants one of the same few words, which come when its lines have been told.</summary>
public abstract class PagesWithWords<TPage> : C2_Level where TPage : PageWithWord
{
    /// <summary>The present page; the first one introduces.</summary>
    public int L_idx;

    public override int Present => L_idx;

    public TPage[] data = [];
    public Node? s_parent;

    /// <summary>Copied for each word.</summary>
    public Node? m_Btn;

    public string[] m_words = [];

    [NotStored] public Node[] btn_sel = [];

    protected TPage Page => data[L_idx];

    protected C_Btn_Sel Tapped => btn_sel[sel_Idx].Get<C_Btn_Sel>()!;

    public override IEnumerable<string> Lacks()
    {
        if (s_parent is null || m_Btn?.Child("txt") is null || m_Btn.Get<C_Btn_Sel>() is null) yield return "s_parent, and m_Btn with a number and a \"txt\"";
        if (data.Any(page => page.num >= m_words.Length || page.s_obj is null)) yield return "an object and a word for each page";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    protected override void OnStart() => Begin(ShowContent());

    public virtual Steps ShowContent()
    {
        Buttons(false);
        _audioSource.Stop();
        s_parent!.DestroyChildren();
        btn_sel = [];
        if (L_idx == 0) yield return .5f;
        var page = Page.s_obj!.Copy(s_parent);
        page.Show();
        if (L_idx == 0)
        {
            yield return Run(Introduce());
            Buttons(true);
            yield break;
        }
        yield return Run(Narrate(Page.txt, Page.sound));
        btn_sel = [.. m_words.Select((word, i) =>
        {
            var (left, right) = Across(i, m_words.Length);
            var button = m_Btn!.CopyInto(s_parent, left, .195f, right, .29f);
            button.Name = word;
            button["txt"].Get<Label>()!.Text = word;
            button.Get<C_Btn_Sel>()!.idx = i;
            return button;
        })];
    }

    protected abstract Steps Introduce();

    /// <summary>Where a word stands, in fractions of the width.</summary>
    protected abstract (float Left, float Right) Across(int i, int of);

    public override void Next()
    {
        if (L_idx + 1 >= data.Length) FinishPart();
        else Go(L_idx + 1);
    }

    public override void Previous() => Go(Math.Max(0, L_idx - 1));

    public override void Refresh() => Go(L_idx);

    void Go(int page)
    {
        L_idx = page;
        Begin(ShowContent());
    }
}

/// <summary>Lies on the mark of a word's button. When that shows, everything on the page that has waited for the word gets it.</summary>
public sealed class GivesWord : Component
{
    protected override void OnShown()
    {
        var button = Node.Parent!;
        foreach (var waits in button.Parent!.AllBelow<WaitsForWord>().ToArray()) waits.Gets(button.Name);
    }
}

/// <summary>A text writes the word into its gap, and ends when that was its end; anything else shows.</summary>
public sealed class WaitsForWord : Component
{
    public void Gets(string word)
    {
        if (Node.Get<Label>() is { } text) text.Text = text.Text.Replace("…", text.Text.EndsWith('…') ? $"{word}." : word);
        else Node.Show();
    }
}

/// <summary>Lies on what answers a quiz. When that goes, what waits in sight gets the word that was wanted.</summary>
public sealed class GivesAnswer : Component
{
    protected override void OnHidden()
    {
        if (Node.Above<QuizPart>() is not { } quiz || quiz.problems.ElementAtOrDefault(quiz.questionNum) is not { } question) return;
        foreach (var waits in quiz.Node.AllBelow<WaitsForWord>().Where(w => w.Node.Parent!.Shown).ToArray()) waits.Gets(question._answer.Split(',')[0]);
    }
}
