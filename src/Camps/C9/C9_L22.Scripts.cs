namespace Kestova.Camps;

/// <summary>One line, and then four friends with three lines each, of which two share a clip. A friend's "mouth" shows meanwhile.</summary>
public class C9_L22_V2 : Part
{
    const int Sections = 5, Uneven = 3;

    // In one section the first of the two lines takes longer.
    const float Longer = 1.8f;

    public string[] contentList = [];
    public Clip?[] clipList = [];
    public int idx;

    public override int Present => idx;

    public override IEnumerable<string> Lacks()
    {
        if (contentList.Length != 3 * Sections - 2 || clipList.Length != 2 * Sections - 1) yield return "13 lines and 9 clips";
        if (Node.Children.Count < Sections) yield return "a child for each section";
    }

    protected override void OnStart() => Begin(ShowContent());

    public Steps ShowContent()
    {
        Buttons(false);
        Node.Children.Take(Sections).ShowOnly(idx);
        var mouth = Node[idx].Child("mouth");
        mouth?.Show();
        yield return Narrate(contentList[Math.Max(0, 3 * idx - 2)], clipList[Math.Max(0, 2 * idx - 1)]);
        if (idx > 0)
        {
            var half = (clipList[2 * idx]?.Length ?? 0) / 2;
            var longer = idx == Uneven ? Math.Min(Longer, half) : 0;
            Narrate(contentList[3 * idx - 1], clipList[2 * idx]);
            yield return half + longer;
            Player.ShowDescText(contentList[3 * idx]);
            yield return half - longer;
        }
        mouth?.Hide();
        Buttons(true);
    }

    public override void Next()
    {
        if (idx + 1 >= Sections) FinishPart();
        else Go(idx + 1);
    }

    public override void Previous()
    {
        if (idx > 0) Go(idx - 1);
    }

    public override void Refresh() => Go(idx);

    void Go(int section)
    {
        idx = section;
        Begin(ShowContent());
    }
}

public sealed class C9_L22_V9_Data : SentenceScreen;

/// <summary>Ten sentences. Long words have wider buttons, and a question mark waits for the words to come.</summary>
public class C9_L22_V9() : BuiltSentences<C9_L22_V9_Data>(100)
{
    protected override string Missing => "?";

    protected override Node WordButton(string word, int i, int of) => InColumn(word, i, of, .77f + .02f * word.Length);
}

public sealed class C9_L22_V5_data : PageWithWord;

/// <summary>A right word rings, and the whole sentence is written. The child may hear it as often as it likes.</summary>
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
            Player.ShowDescText(Page.txt[1].Replace("…", m_words[Page.num]));
            Buttons(true);
        }
        else Tapped.Wrong_Disappear();
        Narrate(null, isRight ? right_sound : wrong_sound);
    }
}

/// <summary>An instruction opens it, and one picture comes to lie over the other.</summary>
public class C9_L22_V8() : PicturesUncovered(1)
{
    public string startText = "";
    public Clip? startAudio;

    protected override Steps Open()
    {
        yield return Narrate(startText, startAudio);
    }

    protected override void HideTexts()
    {
        foreach (var text in Texts.Take(questionNum)) text.Hide();
    }
}
