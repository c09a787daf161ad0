namespace Kestova.Camps;

/// <summary>Sections that are told on pictures, of which some share one. The last picture comes towards the child and fades, and the part is over.</summary>
public abstract class PictureTale : IntroPart
{
    /// <summary>Which child shows each section. Without it every section has its own.</summary>
    public int[] m_nBackground = [];

    /// <summary>Covers the stage when everything has faded.</summary>
    public Node? disappear_maskImg;

    protected override int SectionCount => contentList.Length;

    protected override Node? Section => Node.Child(m_nBackground.Length == 0 ? sectionNo : m_nBackground[Math.Min(sectionNo, m_nBackground.Length - 1)]);

    public override IEnumerable<string> Lacks()
    {
        if (m_nBackground.Length > 0 && Node.Children.Count <= m_nBackground.Max()) yield return "a picture for each section";
        if (m_nBackground.Length > 0 && m_nBackground.Length < SectionCount) yield return "a number in m_nBackground for each section";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override Steps Init()
    {
        Section?.Show();
        yield return 1.5f;
        BeginSection();
    }

    public override void Next() => Turn(sectionNo + 1);

    public override void Previous() => Turn(Math.Max(0, sectionNo - 1));

    /// <summary>Goes to another section, or ends the tale behind the last one. A picture that both share stays.</summary>
    protected virtual void Turn(int section)
    {
        Buttons(false);
        if (section >= SectionCount)
        {
            FinishPart();
            return;
        }
        var before = Section;
        sectionNo = section;
        if (Section != before) before?.Hide();
        BeginSection();
    }

    public override void FinishPart()
    {
        isStart = false;
        this.FadesAway(Section).Then(() =>
        {
            disappear_maskImg?.Show();
            Player.ShowDescText("");
            EndPart();
        });
    }
}

/// <summary>A picture and the lines that are told on it. What stands in it stays; each line brings its own friends.</summary>
public sealed record Shot(Place Where, params IReadOnlyList<IPiece> Stays)
{
    public Mood Mood { get; init; }

    public required IReadOnlyList<(string Who, string Line, Node[] Shows)> Lines { get; init; }
}

/// <summary>Of its node's children the one that belongs to the present section shows.</summary>
public sealed class LineByLine : Component
{
    /// <summary>The section of its first child, and how many sections each child stays.</summary>
    public int first, each = 1;

    int shown;

    protected override void OnFrame()
    {
        if (Node.Above<Part>() is not { Present: var section }) return;
        var now = Math.Clamp((section - first) / each, 0, Node.Children.Count - 1);
        if (now == shown) return;
        Node.Children.ShowOnly(now);
        shown = now;
    }
}

static class Shots
{
    /// <summary>
    /// A tale in pictures: <c>new C11_L02_V1().Tells(new Shot(Place.Street, …) { Lines = [("fox", "Why?", [Friend("fox", -400)]), …] }, …)</c>.
    /// </summary>
    public static Node Tells(this IntroPart part, params IReadOnlyList<Shot> shots)
    {
        Tell(part, [.. shots.SelectMany(shot => shot.Lines).Select(l => (l.Who, l.Line))]);
        return On(shots[0].Where, Scene(part, Pages(shots)));
    }

    /// <summary>The same with a page for each line.</summary>
    public static Node Tells(this IntroPart part, params IReadOnlyList<(string Who, string Line, Node Page)> pages)
    {
        Tell(part, [.. pages.Select(p => (p.Who, p.Line))]);
        return Scene(part, pages.Select((p, i) => i == 0 ? p.Page : Later(p.Page)));
    }

    /// <summary>The pictures, of which only the first shows.</summary>
    public static IEnumerable<Node> Pages(IReadOnlyList<Shot> shots)
    {
        var first = 0;
        foreach (var (i, shot) in shots.Index())
        {
            var page = Page(shot.Where, shot.Mood, [.. shot.Stays, ByLine(first, [.. shot.Lines.Select(l => l.Shows)])]);
            yield return i == 0 ? page : Later(page);
            first += shot.Lines.Count;
        }
    }

    /// <summary>What is to be seen only while its line is told.</summary>
    public static Node ByLine(int first, params IReadOnlyList<Node[]> lines) => new Node("lines")
    {
        With = { new LineByLine { first = first }, lines.Select((things, i) => i == 0 ? Whole(things) : Later(Whole(things))) },
    }.Fill();

    static Node Whole(Node[] things) => new Node("line") { With = { things } }.Fill();
}
