namespace Kestova.Camps;

/// <summary>What an asked grid tells fills the stage. With each question two scenes of it hang on a line as prints, and the one that is found fills the stage again.</summary>
static class AskedPages
{
    // How wide a print is, and how high, and how large its page is on it.
    const float Wide = 880, High = 654, Scale = .606f;

    /// <summary>A speech bubble that is read in a photo, too.</summary>
    public static Node Loud(this Node bubble)
    {
        bubble["text"].Get<Label>()!.FontSize = 96;
        return bubble;
    }

    /// <summary>A print of a page, with the marks of an answer, on one or two sides. No face and no word is cut, what is largest is there, and nothing has moved yet.</summary>
    public static Node Print(string name, Node page, params string[] sides) => Group(name, 0, 0, Wide + 36, High + 36,
    [
        new Shape { Color = Color.White, Radius = 20, Shadow = 14 },
        .. sides.Select((side, i) => i == 0 ? Named(side, Seen(page)) : Later(Named(side, Seen(page)))),
        Later(Group("right", 0, 0, Wide, High)),
        WrongSign(260),
        .. new[] { -330, 330 }.Select(x => Box(x, High / 2 + 20, 24, 74, 8, "#F6C98F", "#D0925A")),
    ]);

    static Node Seen(Node page)
    {
        (float X, float Half, float Worth, bool IsWhole)[] things =
        [
            .. page.AllBelow<Picture>().Where(p => p.Node.Width is > 60 and < 1100 && p.Sprite?.Name.StartsWith("scenery/", StringComparison.Ordinal) == false).Select(p => (At(p.Node), p.Node.Width * .4f, 1f, false)),
            .. page.AllBelow<Actor>().Select(friend => (At(friend.Node), friend.Node.Height * friend.Node.Scale.Y * .29f, 1f, true)),
            .. page.AllBelow<Label>().Select(text => (At(text.Node), text.Node.Width / 2, 0f, true)),
        ];
        float At(Node thing) => page.FromWorld(thing.FromHere(default)).X;
        float Shown(float x) => things.Sum(thing =>
        {
            var (left, right) = (MathF.Max(thing.X - thing.Half, x - Wide / Scale / 2), MathF.Min(thing.X + thing.Half, x + Wide / Scale / 2));
            var seen = MathF.Max(0, right - left);
            return seen > 0 && seen < 2 * thing.Half - 1 && thing.IsWhole ? -2000 : seen * thing.Worth;
        }) - MathF.Abs(x) / 10;
        var middle = Enumerable.Range(-13, 27).Select(step => step * 20f).MaxBy(Shown);
        var print = Group("print", 0, 0, Wide, High, new Mask { Radius = 8 }, new Held(), Photo(page, -middle * Scale, 0, World.Width * Scale));
        // A crowd is cut somewhere.
        return Shown(middle) < 0 ? print.Meant() : print;
    }

    /// <param name="opening">What is said first, and what is seen with it.</param>
    /// <param name="told">In the order in which it is told. "Then" is what it is asked with, if not with the same page.</param>
    /// <param name="questions">The wrong photos beside an answer are those that are told after it.</param>
    public static Node Of(AskedGrid part, Place wall, (string Line, Node Page) opening,
        IReadOnlyList<(string Name, string Line, Node Page, Node? Then)> told,
        params IReadOnlyList<(string Line, string Answer, string Hint)> questions)
    {
        part.TellsAndAsks(opening.Line, told.Select(t => t.Line), questions);
        // A right answer is heard as a whole sentence.
        foreach (var question in part.problems)
        {
            var line = told.First(t => t.Name == question._answer).Line;
            (question._replayText, question._replayAudio) = ([question._replayText[0], line], [question._replayAudio[0], Spoken(line)]);
        }
        // A part that tells less than its table has room for leaves the other cells empty.
        var numbered = told.Zip(part.index.Skip(1)).DistinctBy(t => t.Second).ToDictionary(t => t.Second, t => t.First);
        (string Name, string Line, Node Page, Node? Then)[] cells = [.. Enumerable.Range(0, part.index.Max() + 1).Select(number => numbered.GetValueOrDefault(number, ("", "", AsOne(), null)))];
        Node[] pages = [.. cells.Select(c => Later(c.Page))], found = [.. cells.Select((c, i) => c.Then is null ? pages[i] : Later(c.Then))];
        return On(wall, Scene(part,
            Lookers(),
            Line(),
            Group("Grid", 0, 0, 0, 0, cells.Select(cell => Print(cell.Name, cell.Then ?? cell.Page, "image", "text").Calls(part.OnButtonClick))),
            new Node("pages") { With = { new WholePages { Told = pages, Found = found, Order = [.. told.Select(t => Array.FindIndex(cells, c => c.Name == t.Name))] }, opening.Page, pages.Union(found) } }.Fill(),
            Later(Named("Button", Pic("📣", -870, -450, 130, RightMark(130, 130)).Calls(part.OnRepeat)))));
    }

    static Node Line() => Cord(Color.White, 9, Enumerable.Range(0, 25).Select(i => new Vector2(-980 + i * 82, 396 - 14 * MathF.Sin(i * MathF.PI / 12))));

    // With each question somebody else looks over it.
    static Node Lookers() => Group("lookers", 0, 0, 0, 0, new[] { ("panda", 60), ("fox", 120), ("bear", 70), ("rabbit", 150), ("owl", 145), ("mouse", 210), ("pip", 190) }
        .Select((looker, i) => Later(Friend(looker.Item1, i % 2 == 0 ? 460 : -330, Pose.Stand, .8f, looker.Item2).Floating().Meant())));

    /// <summary>What <see cref="GridThenCards"/> tell from: their cards are photos of these pages, and with each question two of them are there.</summary>
    public static Node Album(GridThenCards part, IEnumerable<Node> pages) => new Node("intro")
    {
        With =
        {
            Line(),
            Group("items", 0, 0, 0, 0, [new PhotosAtATime(), .. part.cardTransList]),
            Group("labels", 0, 0, 0, 0, Group("row", 0, 0, 0, 0), Group("col", 0, 0, 0, 0)),
            new Node("pages") { With = { new PagesOfMarks { Marks = [.. part.cardTransList.Select(card => card["right"])] }, pages.Select((page, i) => i == 0 ? page : Later(page)) } }.Fill(),
        },
    }.Fill();

    /// <summary>Shows the scene that answers a question, and as many that come after it in this order as there is room for.</summary>
    internal static void Hang(this Node grid, IReadOnlyList<int> order, string answer, int question)
    {
        var right = order.Index().First(o => grid[o.Item].Name == answer).Index;
        int[] shown = [order[right], order[(right + 1) % order.Count]];
        foreach (var cell in grid.Children) cell.Active = false;
        foreach (var (place, at) in SideBySide(2, Wide + 52).Index())
        {
            var cell = grid[shown[(place + question + question / 3 + 1) % 2]];
            (cell.Active, cell.Position) = (true, new(at, 36));
            cell.Turned(place * 2 - 1);
        }
    }
}

/// <summary>Lies on photos, of which a few are enough for a question.</summary>
public sealed class PhotosAtATime : OnEachQuestion<QuizPart>
{
    protected override void SetOut(QuizPart quiz, int asked)
    {
        Node.Hang([.. Enumerable.Range(0, Node.Children.Count)], quiz.problems[asked]._answer, asked);
    }
}

/// <summary>Shows the page of the photo that is marked. While friends tell, it stays until the next one comes.</summary>
public sealed class WholePages : Component
{
    public Node[] Told = [], Found = [];

    /// <summary>The photos' numbers in the order in which they are told.</summary>
    public int[] Order = [];

    int asked = -1;

    protected override void OnFrame()
    {
        var part = Node.Above<AskedGrid>()!;
        var grid = part.Node["Grid"];
        if (part.questionNum != asked && part.problems.ElementAtOrDefault(part.questionNum) is { } question)
        {
            asked = part.questionNum;
            grid.Hang(Order, question._answer, asked);
            var lookers = part.Node["lookers"].Children;
            lookers.ShowOnly(asked % lookers.Count);
        }
        var marked = grid.Children.ToList().FindIndex(cell => cell["right"].Active);
        if (marked < 0 && asked < 0) return;
        var page = marked < 0 ? null : (asked < 0 ? Told : Found)[marked];
        if (page?.Active == true) return;
        foreach (var other in Node.Children) other.Active = other == page;
    }
}
