namespace Kestova.Camps;

/// <summary>Comes nearer until its tabs fill the stage. Each tab opens a page, and after the last one it is asked about them.</summary>
public class C11_L20_V2 : IntroTapPart
{
    /// <summary>The tabs; "right" shows that one is open. Behind them may follow what holds the answers.</summary>
    public Node[] m_TabList = [];

    /// <summary>What the child comes near to.</summary>
    public Node? pos;

    // One more than its number says.
    protected override int LastSection => introSectionCount + 1;

    protected override Node? Section => m_TabList.ElementAtOrDefault(sectionNo);

    public override IEnumerable<string> Lacks()
    {
        if (m_TabList.Length < LastSection + (isButtonGroup ? 2 : 1)) yield return "a tab in m_TabList for each section, and one for the answers";
        foreach (var lack in m_TabList.Take(LastSection + 1).Without("right")) yield return lack;
    }

    public override Steps Init()
    {
        if (pos is not null) Node.WorldPosition = pos.WorldPosition;
        yield return this.FadesIn(Node);
        yield return Node.ScaleTo(1.5f, 1);
        Light?.Show();
        PlayContent(sectionNo);
        isStart = true;
    }

    protected override void BeginQuestions()
    {
        if (isButtonGroup) m_TabList[sectionNo + 1].Show();
        NextQuestion();
    }
}
