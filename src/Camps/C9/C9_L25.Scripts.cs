namespace Kestova.Camps;

/// <summary>With the right picture its question's "answer" shows.</summary>
public class C9_L25_V10 : TestOneTapPart2
{
    protected override void Solved()
    {
        if (isRelated) ShowAnswer(sectionNo);
        base.Solved();
    }

    public virtual void ShowAnswer(int index) => _relatedParent!.Children.Select(question => question["answer"]).ShowOnly(index);
}

/// <summary>
/// Words are tapped in their order; they leave their cards and stand in a line. In the end the whole sentence is heard. A first mistake is forgiven.
/// </summary>
public abstract class SentenceInALine(int words) : TestNamesPart(words)
{
    /// <summary>The line, and what it says in the place of the words to come.</summary>
    public Label? _Input;
    public string _basicText = "…";

    /// <summary>For each question the whole sentence.</summary>
    public string[] contentList2 = [];
    public Clip?[] clipList2 = [];

    /// <summary>So many mistakes fail a question.</summary>
    public int wrongMaxCount = 2;

    /// <summary>The mistakes in this question, and its words so far.</summary>
    [NotStored] public int wrongCnt;
    [NotStored] public string _fullText = "";

    public override IEnumerable<string> Lacks()
    {
        if (_Input is null) yield return "_Input for the sentence";
        foreach (var lack in base.Lacks().Concat(CardList.Without("text"))) yield return lack;
    }

    // Each sentence begins afresh, also when a test is looked at once more.
    public override void LoadQuestion(int index)
    {
        (wrongCnt, _fullText) = (0, "");
        _Input!.Text = _basicText;
        foreach (var card in CardList) card.Show();
        base.LoadQuestion(index);
    }

    public override void OnCardClick(Node t)
    {
        if (!IsOpen) return;
        var isRight = m_Answer[sectionNo].Split(',')[Array.IndexOf(isAnswer, false)] == t.Name;
        if (!isRight && ++wrongCnt < wrongMaxCount) t.Child("wrong").Pulse();
        else base.OnCardClick(t);
    }

    protected override void Picked(int pick, Node card)
    {
        PutAnswers(card);
        card.Hide();
        Strides.Go(_relatedParent?.Children.ElementAtOrDefault(sectionNo), isAnswer.Count(found => found), isAnswer.Length);
    }

    public virtual void PutAnswers(Node t)
    {
        _fullText = $"{_fullText} {t["text"].Get<Label>()!.Text}".Trim();
        _Input!.Text = isAnswer.Contains(false) ? $"{_fullText} {_basicText}" : _fullText;
    }

    protected override void Solved()
    {
        Close();
        Run(DisplayContent2(sectionNo));
    }

    public virtual Steps DisplayContent2(int index)
    {
        if (_isRightSound) Player.PlayRightClickClip();
        // Where the words lay, their sentence comes alive.
        LeadOn();
        return Succeed(contentList2, clipList2, index);
    }
}

/// <summary>Two halves become one thing, which has a page of its own.</summary>
public class C9_L25_V11_2() : TestNamesPart(2)
{
    protected override void Solved()
    {
        Close();
        Run(Join(Node["joined"].Children[sectionNo]));
    }

    Steps Join(Node thing)
    {
        thing.Show();
        yield return Narrate(thing.Name, Spoken(thing.Name));
        yield return 1.8f;
        thing.Hide();
        Succeed();
    }
}

public class C9_L25_V11_5() : SentenceInALine(5);
public class C9_L25_V11_6() : SentenceInALine(6);
