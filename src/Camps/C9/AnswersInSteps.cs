/*
 * Builds an answer word by word in str while the steps run. Init_Screen empties it and runs the
 * subclass's AskQuestion, Sec_Screen and Third_Screen each add a word and offer another row, and
 * Final completes the answer and plays the page's audio. The steps rely on this order, as each
 * adds to what str already holds.
 */
namespace Kestova.Camps;

/// <summary>A question is heard, and its answer grows in the subtitle, one word of each row.</summary>
public abstract class AnswerInSteps<TPage> : OneOfEachRow<TPage> where TPage : AskedWordRows
{
    /// <summary>Copied for each word.</summary>
    public Node? m_btn;

    /// <summary>The answer so far.</summary>
    [NotStored] public string str = "";

    /// <summary>Where the words of a row stand.</summary>
    protected abstract Column Place(int words);

    /// <summary>
    /// A null m_btn is reported too, since ?. then yields null.
    /// </summary>
    public override IEnumerable<string> Lacks()
    {
        if (m_btn?.Child("Txt") is null) yield return "m_btn with a child \"Txt\"";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override Steps Init_Screen()
    {
        Buttons(false);
        str = "";
        TakeWords();
        // Cleared before Brings, or the new object would go as well.
        s_parent!.DestroyChildren();
        mData = s_parent.Brings(Page.s_obj!);
        yield return Run(AskQuestion());
    }

    protected abstract Steps AskQuestion();

    protected void Offer(string[] words) => Offer(Place(words.Length), m_btn!, words);

    public override Steps Sec_Screen()
    {
        Add(Word(0));
        Offer(Page.text1);
        yield break;
    }

    public override Steps Third_Screen()
    {
        Add(Word(1));
        Offer(Page.text2);
        yield break;
    }

    public override Steps Final()
    {
        TakeWords();
        Add(LastWord, "");
        Player.PlayRightClickClip();
        mData!.Child("right")?.Show();
        yield return Narrate(null, Page.audio);
        // Off since Init_Screen; back only after the narration.
        Buttons(true);
    }

    protected virtual string LastWord => Word(2) + ".";

    void Add(string word, string missing = " …")
    {
        str = $"{str} {word}".Trim();
        Player.ShowDescText(str + missing);
    }
}
