namespace Kestova.Camps;

#pragma warning disable CS8981 // Scenes know these scripts by short names.

/// <summary>Taps a card that answers, and hears what it has to say.</summary>
public class question : CardQuizPart;

public class quiz : question;

#pragma warning restore CS8981

/// <summary>The picture comes first, and says what has happened to it.</summary>
public class C9_L15_V5 : MarkedPlaces
{
    protected override void OnStart() => Begin(PlayContent());

    // First the whole, then its details from the last one on, which is nearest.
    protected override int MarkOf(int section)
    {
        var (whole, details) = (Node["Panel"].Children.Count, Node["Main"].Children.Count);
        return section < whole ? section : whole + (section - whole - 1 + details) % details;
    }

    protected override Steps PlayContent()
    {
        Buttons(false);
        if (sectionNo == 0)
        {
            yield return 1.5f;
            Node["Panel"].Show();
        }
        yield return Run(base.PlayContent());
    }

    protected override void AskNext()
    {
        // Things can be dragged only when everything is told.
        if (sectionNo == contentList.Length) base.OnStart();
        else base.AskNext();
    }

    public override Steps CorrectAnswer()
    {
        Close();
        yield return Praise(dragItemList.First(thing => thing.Name == Current!._answer.Split(',')[0]));
        yield return Run(base.CorrectAnswer());
    }
}

/// <summary>Each line adds something to the same picture, and everything stays.</summary>
public class C9_L15_V6 : PageByPage
{
    /// <summary>Child i comes with line i.</summary>
    public Node? s_parent;

    public string[] textList = [];
    public Clip?[] audioList = [];

    protected override int PageCount => textList.Length;

    public override IEnumerable<string> Lacks()
    {
        if (audioList.Length < textList.Length || (s_parent?.Children.Count ?? 0) < textList.Length)
            yield return "a clip and a child of s_parent for each line";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override Steps ShowContent()
    {
        Buttons(false);
        if (L_idx == 0) yield return 1;
        s_parent![L_idx].Show();
        yield return Narrate(textList[L_idx], audioList[L_idx]);
        Buttons(true);
    }
}

/// <summary>Comes slowly, as the day does.</summary>
public sealed class FadesIn : Component
{
    protected override void OnShown()
    {
        Node.Opacity = 0;
        Node.FadeTo(1, 2.5f);
    }
}

public sealed class C9_L15_V4_Data : AskedWordRows;

/// <summary>The child listens, and asks for the words with the next button.</summary>
public class C9_L15_V4 : AnswerInSteps<C9_L15_V4_Data>
{
    /// <summary>The question was heard, and the words come next.</summary>
    [NotStored] public bool flag;

    protected override Column Place(int words) => new(.66f, .98f, .2f, .1f * words);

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
        mData![0]["post"].Show();
        Offer(Page.text);
    }
}

/// <summary>Whoever a word has brought says something with it.</summary>
public class C9_L15_V9 : SerialInputQuizPart
{
    public string[] replies = [];
    public Clip?[] voices = [];

    public override Steps CorrectAnswer()
    {
        Close();
        var mine = Round;
        yield return Narrate(replies[questionNum], voices[questionNum]);
        if (mine == Round) yield return Run(base.CorrectAnswer());
    }
}

/// <summary>Child i is there when i letters are found.</summary>
public sealed class GoesWithLetters : Component
{
    public SerialInputQuizPart? part;

    protected override void OnFrame() => Node.Children.ShowOnly(Math.Min(part!.increase, Node.Children.Count - 1));
}
