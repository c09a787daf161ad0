namespace Kestova.Camps;

/// <summary>Packing a train: after each thing the next wagon is there.</summary>
public class C2_L25_V2 : TestAheadPart;

/// <summary>Animals on the scales. What was put there rightly is seen on them with its weight.</summary>
public class C2_L25_V3 : TestAheadPart
{
    public Label? m_WeighTxt;

    /// <summary>The weight for each question.</summary>
    public string[] m_WeighList = [];

    public override IEnumerable<string> Lacks()
    {
        if (m_WeighTxt is null || m_WeighList.Length < contentList.Length) yield return "m_WeighTxt, and a weight in m_WeighList for each question";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override void ClickRight(Node t)
    {
        m_WeighTxt!.Text = m_WeighList[sectionNo];
        base.ClickRight(t);
        _relatedParent![sectionNo + 1][0][0].Show();
    }
}

/// <summary>What was brought lies in its place again with the next question, and what it has set off is over: so nobody finds the last things by what is left.</summary>
public sealed class LiesReadyAgain : Component
{
    int asked;

    protected override void OnFrame()
    {
        if (Node.Above<TestDragPart>() is not { } part || part.sectionNo == asked) return;
        asked = part.sectionNo;
        foreach (var (card, home) in part.cards.Zip(part.itemTranforms).Where(pair => pair.First.isCorrectlyPlaced))
        {
            var mark = card.Node["right"];
            mark.Hide();
            var alive = mark.Get<ComesAlive>()!;
            alive.Waits?.Show();
            alive.Does?.Hide();
            card.Node.FillSlot(home);
            card.Node.Show();
            (card.isDraggable, card.isCorrectlyPlaced) = (true, false);
        }
    }
}

/// <summary>Yes or no: a right answer, too, hears what the weather is like.</summary>
public class C2_L25_V7 : TestYesNoPart
{
    public override Steps ClickedRight(Node? t)
    {
        var question = problems[sectionNo];
        correctDelay = question._wrongAudio!.Length + .8f;
        Narrate(question._wrongDescription!, question._wrongAudio);
        return base.ClickedRight(t);
    }
}

/// <summary>Cooking: what is in the pot can be seen there.</summary>
public class C2_L25_V11 : TestAheadPart
{
    /// <summary>Holds a picture for each question.</summary>
    public Node? m_Result;

    public override IEnumerable<string> Lacks()
    {
        if (m_Result?.Children.Count is not { } count || count < contentList.Length) yield return "m_Result with a picture for each question";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override void ClickRight(Node t)
    {
        m_Result![sectionNo].Show();
        base.ClickRight(t);
    }
}

/// <summary>Catching: a net jumps to each press.</summary>
public class C2_L25_V9 : TestPinPart
{
    public override Steps ClickedWrong(Node? t)
    {
        ShowWrongSign(t!["wrong"]);
        yield break;
    }
}

/// <summary>Who was found stays marked.</summary>
public class C2_L25_V12 : TestOneTapPart
{
    public override Steps ResetQuestion(float _delay)
    {
        yield return _delay;
    }
}

/// <summary>Spelling: the three letters that are tapped stand side by side until the answer is reported. Each page says where its "letters" and its "word" are, and its "guest" comes with the first.</summary>
public class C2_L25_V13 : TestThreeTapPart
{
    public Label[] m_Result = [];

    /// <summary>The letters that lie there for each word.</summary>
    public string[] offered = [];

    public override IEnumerable<string> Lacks()
    {
        if (m_Result.Length < 3) yield return "three texts in m_Result";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override void ShowObject(int index)
    {
        base.ShowObject(index);
        var page = _relatedParent![index];
        page["guest"].Hide();
        foreach (var card in CardList) card.Hide();
        foreach (var (letter, place) in offered[index].Zip(page["letters"].Children))
        {
            var card = CardList.First(c => c.Name == $"{letter}");
            card.Show();
            card.Position = place.Position;
        }
        foreach (var (letter, place) in m_Result.Zip(page["word"].Children)) letter.Node.Parent!.Position = place.Position;
    }

    public override Steps ClickedRight(Node? t)
    {
        _relatedParent![sectionNo]["guest"].Show();
        m_Result[isthirdAnswer ? 2 : issecondAnswer ? 1 : 0].Text = t!.Name;
        return base.ClickedRight(t);
    }

    public override Steps NextStep(bool bCorrect, float delay)
    {
        yield return Run(base.NextStep(bCorrect, delay));
        foreach (var letter in m_Result) letter.Text = "";
    }
}
