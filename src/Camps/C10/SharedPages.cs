namespace Kestova.Camps;

/// <summary>Lines are told one by one, and several of them may share a page, a child of "pages". What belongs to one line alone is its section.</summary>
public abstract class SharedPages : IntroModel
{
    /// <summary>How many lines each page has.</summary>
    public int[] count = [];

    public override IEnumerable<string> Lacks()
    {
        if (count.Sum() != frames.Length || Node.Child("pages")?.Children.Count != count.Length)
            yield return "a child of \"pages\" for each entry of count, which belong to all lines";
        foreach (var lack in base.Lacks()) yield return lack;
    }

    public override void PlayContent(int order)
    {
        Node["pages"].Children.ShowOnly(PageOf(order, count));
        base.PlayContent(order);
    }

    /// <summary>On which page is this line?</summary>
    public static int PageOf(int line, int[] count)
    {
        var page = 0;
        for (; page < count.Length - 1 && line >= count[page]; page++) line -= count[page];
        return page;
    }

    public override void FinishPart() => this.FlyThrough(EndPart);
}

/// <summary>A line, who says it, and what is seen only then.</summary>
sealed record Tells(string Who, string Line, params Node[] Seen);

static class Pages
{
    public static Node Of(SharedPages part, params IReadOnlyList<(Node Page, Tells[] Lines)> pages)
    {
        var scene = By(part, () => Story([.. pages.SelectMany(p => p.Lines)
            .Select(l => (((string, string)[])[(l.Who, l.Line)], Group("page", 0, 0, World.Width, World.Height, l.Seen)))]));
        part.count = [.. pages.Select(p => p.Lines.Length)];
        var shared = Named("pages", new Node { With = { pages.Select((p, i) => i == 0 ? p.Page : Later(p.Page)) } }.Fill());
        shared.Lowered = true;
        scene.Add(shared);
        return scene;
    }
}
