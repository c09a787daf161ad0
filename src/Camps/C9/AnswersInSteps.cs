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
        Add(LastWord);
        Player.PlayRightClickClip();
        mData!.Child("right")?.Show();
        yield return Narrate(null, Page.audio);
        Buttons(true);
    }

    protected virtual string LastWord => Word(2) + ".";

    void Add(string word)
    {
        str = $"{str} {word}".Trim();
        Player.ShowDescText(str);
    }
}

/// <summary>What it costs and what it weighs.</summary>
public class C9_L14_V6 : AnswerInSteps<C9_L14_V6_Data>
{
    // Prices are spelled in the end, whatever their buttons show.
    static readonly Dictionary<int, string> spelled = new()
    {
        [0] = "five dollars and fifty cents.",
        [3] = "two dollars and seventy-five cents.",
        [8] = "two dollars and sixty cents.",
    };

    protected override Column Place(int words) => words <= 4 ? new(.62f, .92f, .36f, .12f * words) : new(.62f, .92f, .18f, .76f);

    protected override string LastWord => spelled.GetValueOrDefault(Page.answer[2], base.LastWord);

    protected override Steps AskQuestion()
    {
        yield return 1;
        yield return Narrate(Page.question, Page.sound);
        Offer(Page.text);
    }
}

public sealed class C9_L15_V4_Data : AskedWordRows;

/// <summary>The child listens, and asks for the words with the next button.</summary>
public class C9_L15_V4 : AnswerInSteps<C9_L15_V4_Data>
{
    /// <summary>The question was heard, and the words come next.</summary>
    [NotStored] public bool flag;

    protected override Column Place(int words) => new(.62f, .95f, .34f, .1f * words);

    protected override Steps AskQuestion()
    {
        flag = false;
        yield return Narrate(Page.question, Page.sound);
        flag = true;
        Buttons(true);
    }

    public override void Next()
    {
        if (!flag)
        {
            base.Next();
            return;
        }
        flag = false;
        Buttons(false);
        Offer(Page.text);
    }
}
