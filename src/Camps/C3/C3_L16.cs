namespace Kestova.Camps;

/// <summary>Each section's line comes in pieces, as it is spoken.</summary>
public abstract class PacedIntro : IntroPart
{
    public SeparatePhrase[] phrases = [];

    Routine? pieces;

    public override void PlayContent(int order)
    {
        base.PlayContent(order);
        pieces?.Stop();
        pieces = Run(SeparateContent());
    }

    public Steps SeparateContent() => TimedLines(phrases, () => sectionNo);

    protected override void EndSection() { }
}

/// <summary>With every section somebody or something comes, and stays.</summary>
public class C3_L16_V1 : PacedIntro
{
    public Node[] itemsList = [];

    protected override Node? Section => itemsList.ElementAtOrDefault(sectionNo);

    public override IEnumerable<string> Lacks()
    {
        if (itemsList.Length < contentList.Length) yield return "a picture in itemsList for each section";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    // Whatever moves in it begins anew.
    protected override void BeginSection()
    {
        Section?.Hide();
        base.BeginSection();
    }

    public override void Previous()
    {
        if (sectionNo > 0) Section?.Hide();
        base.Previous();
    }
}

/// <summary>First two things that belong together light up, one after the other. Then only the first one does, and the child finds the other.</summary>
public class C3_L16_V3 : QuizPart
{
    const float First = 1, Second = 1.5f;

    public Node[] itemsList = [];

    /// <summary>From this question on the child taps.</summary>
    public int intersectionNo;
    public Node? wrongSign;

    Routine? marking;

    bool IsShown => questionNum < intersectionNo;

    int[] Pair => [.. Current!._answer.Split(',').Select(int.Parse)];

    public override IEnumerable<string> Lacks() => base.Lacks().Concat(itemsList.Without("right"));

    protected override void OnFrame()
    {
        if (HasTold() && IsShown) Buttons(true);
    }

    protected override void TellQuestion()
    {
        canClick = !IsShown;
        Instruct();
        Narrate(Current!._questionText, Current._questionAudio);
        isStart = true;
    }

    void Instruct()
    {
        foreach (var item in itemsList) item["right"].Hide();
        marking?.Stop();
        marking = Run(StartInstruction());
    }

    public Steps StartInstruction()
    {
        var pair = Pair;
        yield return First;
        itemsList[pair[0]]["right"].Show();
        if (!IsShown) yield break;
        yield return Second;
        itemsList[pair[1]]["right"].Show();
    }

    public override void Previous()
    {
        Buttons(false);
        Ask(Math.Max(0, questionNum - 1));
    }

    public override void Refresh()
    {
        Buttons(false);
        if (IsShown) Ask(questionNum);
        else Narrate(null, Current?._questionAudio);
    }

    public void ClickItem(int itemIdx)
    {
        // The first one is only a help: it never answers for the other.
        if (!canClick || itemIdx == Pair[0] && Pair.Length > 1) return;
        if (Pair.Contains(itemIdx))
        {
            itemsList[itemIdx]["right"].Show();
            Run(ClickRightItem());
            return;
        }
        wrongSign!.WorldPosition = itemsList[itemIdx].WorldPosition;
        ShowWrongSign(wrongSign);
    }

    public Steps ClickRightItem()
    {
        Close();
        var mine = Round;
        yield return Narrate(Current!._extraQuestion, Current._extraAudio);
        if (mine == Round) NextQuestion();
    }
}
