namespace Kestova.Camps;

/// <summary>First a word is spelled, and then its picture is found.</summary>
public class C7_L25_V1 : TestOneTapPart2, ILetterTaps
{
    /// <summary>For each question the line that asks for the picture.</summary>
    public string[] contentList2 = [];
    public Clip?[] clipList2 = [];

    public string[] _Letters = [];

    /// <summary>The word as far as it is spelled.</summary>
    public Label? _result;

    /// <summary>So many wrong letters fail.</summary>
    public int trueMaxCount = 3;

    /// <summary>0 while the word is spelled, then 1; the letter that is due; and the wrong ones.</summary>
    [NotStored] public int _step, _letterindex, dragCnt;

    public override IEnumerable<string> Lacks()
    {
        if (_result is null) yield return "_result for the word";
        if (_Letters.Length < contentList.Length) yield return "a word in _Letters for each question";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override void DisplayContent(int index)
    {
        (_step, _letterindex, dragCnt, _result!.Text) = (0, 0, 0, "");
        base.DisplayContent(index);
    }

    bool? ILetterTaps.Wants(Node tapped) => _step == 0 && tapped.Name.Length == 1 ? tapped.Name == _Letters[sectionNo][_letterindex..][..1] : null;

    public virtual void OnLetterClick(Node t)
    {
        if (_step != 0 || !IsOpen) return;
        var word = _Letters[sectionNo];
        if (t.Name != $"{word[_letterindex]}")
        {
            Run(++dragCnt < trueMaxCount ? ClickedWrong2(t) : ClickedWrong(t));
            return;
        }
        _result!.Text += t.Name;
        if (++_letterindex < word.Length) return;
        _step = 1;
        DisplayContent2(sectionNo);
    }

    public virtual void DisplayContent2(int index) => Narrate(contentList2.ElementAtOrDefault(index) ?? "", clipList2.ElementAtOrDefault(index));

    public override void OnCardClick(Node t)
    {
        if (_step == 1) base.OnCardClick(t);
    }
}

/// <summary>The picture asks, and a line follows the right thing.</summary>
public class C7_L25_V5 : TestDragPart
{
    public string[] contentList2 = [];
    public Clip?[] clipList2 = [];

    public override int QuestionCount => answerTypeList.Length;

    protected override (string?, Clip?) LineOf(int index) => default;

    public override void ClickRight(Node t)
    {
        Close();
        LeadOn();
        Run(DisplayContent2(sectionNo));
    }

    public virtual Steps DisplayContent2(int index)
    {
        yield return Run(Comment(contentList2, clipList2, index));
        Run(NextStep(true, correctDelay));
    }
}

/// <summary>Several things, one after the other, answer a single question. The first mistake is forgiven.</summary>
public class C7_L25_L10 : C7_L25_V5
{
    public int answerMaxCount = 3, wrongMaxCount = 2;

    /// <summary>What comes of it, over the whole stage.</summary>
    public Node? after;

    [NotStored] public int wrongCnt;

    public override int QuestionCount => 1;

    public override void LoadQuestion(int index)
    {
        (sectionNo, wrongCnt, isStart) = (index, 0, true);
        Open();
    }

    public override void ClickRight(Node t)
    {
        if (++sectionNo < answerMaxCount) return;
        Close();
        after?.Show();
        Run(DisplayContent2(0));
    }

    public override void ClickWrong(Node t) => Run(++wrongCnt < wrongMaxCount ? ClickedWrong2(t) : ClickedWrong(t));
}

/// <summary>Each question has two pairs, in any order, and a line when both are found. Before the next one every card is back.</summary>
public class C7_L25_V6 : TestTwoTriesDragPart
{
    public string[] contentList2 = [];
    public Clip?[] clipList2 = [];

    /// <summary>What comes of each answer, over the whole stage.</summary>
    public Node[] after = [];

    public override void LoadQuestion(int index)
    {
        foreach (var picture in after) picture.Hide();
        foreach (var card in dragItemList)
        {
            card.Show();
            card.Get<DragItem>()?.GotoInitPos();
        }
        base.LoadQuestion(index);
    }

    protected override Steps Solved()
    {
        after.ElementAtOrDefault(sectionNo)?.Show();
        yield return Run(Comment(contentList2, clipList2, sectionNo));
        Run(NextStep(true, correctDelay));
    }
}

/// <summary>A single question has several steps, each with a line before and one after its card.</summary>
public abstract class TestInSteps : TestTwoTriesDragPart
{
    public string[] contentList2 = [];
    public Clip?[] clipList2 = [];

    public int answerMaxCount = 3;

    /// <summary>A scene for each step, and what comes of its answer, over the whole stage.</summary>
    public Node[] transforms = [], after = [];

    public override int QuestionCount => 1;

    public override void DisplayContent(int index)
    {
        base.DisplayContent(index);
        transforms.ShowOnly(index);
    }

    protected override Steps Solved()
    {
        after.ElementAtOrDefault(sectionNo)?.Show();
        yield return Narrate(contentList2.ElementAtOrDefault(sectionNo) ?? "", clipList2.ElementAtOrDefault(sectionNo));
        if (sectionNo + 1 < answerMaxCount) foreach (var picture in after) picture.Hide();
        if (++sectionNo < answerMaxCount) DisplayContent(sectionNo);
        else Run(NextStep(true, correctDelay));
    }
}

public class C7_L25_V11 : TestInSteps;

/// <summary>The same, and a line goes when it is spoken.</summary>
public class C7_L25_V12 : TestInSteps
{
    public override void DisplayContent(int index)
    {
        base.DisplayContent(index);
        Run(ShowContents(index));
    }

    public virtual Steps ShowContents(int index)
    {
        if (clipList.ElementAtOrDefault(index) is not { } clip) yield break;
        yield return clip;
        // The child may have been quicker, and hears what comes of it.
        if (sectionNo == index && IsOpen) Player.ShowDescText("");
    }
}
