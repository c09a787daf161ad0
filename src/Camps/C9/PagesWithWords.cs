namespace Kestova.Camps;

public abstract class PageWithWord : LinedPage
{
    /// <summary>Which of the words answers it.</summary>
    public int num;
}

public sealed class C9_L22_V5_data : PageWithWord;
public sealed class C9_L23_V7_data : PageWithWord;

/// <summary>After an introduction each page wants one of the same few words, which come when its lines have been told.</summary>
public abstract class PagesWithWords<TPage> : C2_Level where TPage : PageWithWord
{
    /// <summary>The present page; the first one introduces.</summary>
    public int L_idx;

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
            var button = m_Btn!.CopyInto(s_parent, left, .25f, right, .35f);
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

/// <summary>A right word rings, and the child may hear it as often as it likes.</summary>
public class C9_L22_V5 : PagesWithWords<C9_L22_V5_data>
{
    public Clip? right_sound, wrong_sound;

    protected override Steps Introduce()
    {
        yield return .5f;
        yield return Narrate(Page.txt[0], Page.sound[0]);
    }

    protected override (float Left, float Right) Across(int i, int of) => (.2f + .6f * i / of, .2f + .6f * (i + 1) / of);

    public override void OnClick_Sel_Btn()
    {
        var isRight = sel_Idx == Page.num;
        if (isRight)
        {
            Tapped.Right_Disappear();
            Buttons(true);
        }
        else Tapped.Wrong_Disappear();
        Narrate(null, isRight ? right_sound : wrong_sound);
    }
}

/// <summary>Two replies to right words, and two to wrong ones, take turns by a table.</summary>
public class C9_L23_V7 : PagesWithWords<C9_L23_V7_data>
{
    public Clip?[] right_sound = [], wrong_sound = [];

    [NotStored] public bool canClick;

    // Three lines share the clip.
    protected override Steps Introduce()
    {
        yield return 1;
        var third = (Page.sound[0]?.Length ?? 0) / 3;
        Narrate(null, Page.sound[0]);
        foreach (var (line, longer) in Page.txt.Zip([1, 1, -1.5f]))
        {
            Player.ShowDescText(line);
            yield return third + longer;
        }
    }

    // Each word is narrower than the one before: with more than three of them nothing would be left for the last.
    protected override (float Left, float Right) Across(int i, int of) => of <= 3 ? (.1f + .9f * i / of, .08f + .8f * (i + 1) / of)
        : (.1f + .8f * i / of, .09f + .8f * (i + 1) / of);

    public override Steps ShowContent()
    {
        canClick = false;
        yield return Run(base.ShowContent());
        canClick = true;
    }

    public override void OnClick_Sel_Btn()
    {
        if (!canClick) return;
        canClick = false;
        _audioSource.Stop();
        Begin(sel_Idx == Page.num ? ClickRight() : ClickWrong());
    }

    Clip? Reply(Clip?[] clips) => L_idx switch { 1 or 4 or 6 => clips[0], 2 or 3 or 5 => clips[1], _ => null };

    public Steps ClickRight()
    {
        Tapped.Right_Disappear();
        Narrate(null, Reply(right_sound));
        yield return 3.5f;
        Buttons(true);
    }

    public Steps ClickWrong()
    {
        Tapped.Wrong_Disappear();
        Narrate(null, Reply(wrong_sound));
        yield return Wait.Frame;
        canClick = true;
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

/// <summary>A text writes the word into its gap; anything else shows.</summary>
public sealed class WaitsForWord : Component
{
    public void Gets(string word)
    {
        if (Node.Get<Label>() is { } text) text.Text = text.Text.Replace("…", word);
        else Node.Show();
    }
}

/// <summary>Lies on what answers a quiz. When that goes, what waits in sight gets the word that was wanted, and the sentence ends.</summary>
public sealed class GivesAnswer : Component
{
    protected override void OnHidden()
    {
        if (Node.Above<QuizPart>() is not { } quiz || quiz.problems.ElementAtOrDefault(quiz.questionNum) is not { } question) return;
        foreach (var waits in quiz.Node.AllBelow<WaitsForWord>().Where(w => w.Node.Parent!.Shown).ToArray()) waits.Gets($"{question._answer.Split(',')[0]}.");
    }
}
