namespace Kestova.Camps;

static class PairsAmongFour
{
    /// <summary>
    /// Friends tell something, and then each page has four cards in this order, two of which belong together; what those make covers the page:
    /// <c>new C12_L10_V8().FindsPairs("Find a book and its friend!", Place.Kitchen, [("dad", "…", page)], 330, [("frog", "🐸"), …], (page, "frog, soup, cookbook, ship", "cookbook,soup", "…", then), …)</c>.
    /// </summary>
    public static Node FindsPairs(this TwoRightCards part,
        string task, Place place,
        IReadOnlyList<(string Who, string Line, Node Page)> told,
        float size, IReadOnlyList<(string Name, Sprite Picture)> cards,
        params IReadOnlyList<(Node Page, string Four, string Answer, string Reply, Node Then)> asked)
    {
        Node[] tapped = [.. cards.Select(card => Findable(card.Name, card.Picture, 0, 0, size))];
        Node[] Called(string names) => [.. names.Split(',', StringSplitOptions.TrimEntries).Select(name => tapped.First(card => card.Name == name))];
        part.quizItemsList = [.. asked.Select(a => Later(a.Page.With(new FourCards { all = tapped, now = Called(a.Four), pair = Called(a.Answer), page = a.Then })))];
        var quiz = LookFirst.ThenTap(part.Then(task), place, told, [], tapped, [.. asked.Select(a => new Question { _questionText = "", _answer = a.Answer }.Reply(a.Reply))]);
        var together = AsOne(asked.Select(a => Later(a.Then)));
        together.Touchable = false;
        tapped[0].Parent!.Add(together);
        return quiz;
    }
}

/// <summary>Lays out the four cards among which two belong together, and shows what those make as soon as both are found.</summary>
public sealed class FourCards : Component
{
    public Node[] all = [], now = [], pair = [];
    public Node? page;

    protected override void OnShown()
    {
        foreach (var card in all) card.Active = now.Contains(card);
        foreach (var (i, card) in now.Index()) card.Position = new(-330 + i * 335, -225);
    }

    protected override void OnFrame()
    {
        var both = pair.All(card => card["right"].Active);
        if (page!.Active != both) page.Active = both;
    }

    protected override void OnHidden() => page!.Hide();
}
