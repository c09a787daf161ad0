namespace Kestova.Camps;

/// <summary>What an asked grid tells fills the stage. With each question four scenes of it hang on two lines as prints, and the one that is found fills the stage again.</summary>
static class AskedPages
{
    // How wide a print is, and how high, and how large its page is on it.
    const float Wide = 562, High = 394, Scale = High / World.Height;

    /// <summary>A speech bubble that is read in a photo, too.</summary>
    public static Node Loud(this Node bubble)
    {
        bubble["text"].Get<Label>()!.FontSize = 96;
        return bubble;
    }

    /// <summary>A print of a page, with the marks of an answer, on one or two sides. No face and no word is cut, what is largest is there, and nothing has moved yet.</summary>
    public static Node Print(string name, Node page, params string[] sides) => Group(name, 0, 0, Wide + 26, High + 26,
    [
        new Shape { Color = Color.White, Radius = 18, Shadow = 12 },
        .. sides.Select((side, i) => i == 0 ? Named(side, Seen(page)) : Later(Named(side, Seen(page)))),
        Later(Group("right", 0, 0, Wide, High)),
        WrongSign(200),
        .. new[] { -200, 200 }.Select(x => Box(x, High / 2 + 10, 18, 54, 6, "#F6C98F", "#D0925A")),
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
        foreach (var t in told) t.Page.Hide();
        Node[] pages = [.. cells.Select(c => c.Page)], found = [.. cells.Select((c, i) => c.Then is null ? pages[i] : Later(c.Then))];
        return On(wall, Scene(part,
            Lines(),
            Lookers(),
            Group("Grid", 0, 0, 0, 0, cells.Select(cell => Print(cell.Name, cell.Then ?? cell.Page, "image", "text").Calls(part.OnButtonClick))),
            new Node("pages") { With = { new WholePages { Told = [opening.Page, .. told.Select(t => t.Page)], Found = found, Order = [.. told.Select(t => Array.FindIndex(cells, c => c.Name == t.Name)).Distinct()] }, opening.Page, told.Select(t => t.Page).Union(pages).Union(found) } }.Fill(),
            Later(Named("Button", Pic("📣", -870, -450, 130, RightMark(130, 130)).Calls(part.OnRepeat)))));
    }

    static Node Lines() => AsOne(new[] { 506, 70 }.Select(y => Cord(Color.White, 8, Enumerable.Range(0, 25).Select(i => new Vector2(-980 + i * 82, y - 8 * MathF.Sin(i * MathF.PI / 12))))));

    // With each question somebody else stands beside it.
    static Node Lookers() => Group("lookers", 0, 0, 0, 0, new[] { "panda", "fox", "bear", "rabbit", "owl", "mouse", "pip" }.Select(who => Later(Friend(who, 800, Pose.Think, .95f).Meant())));

    /// <summary>What <see cref="GridThenCards"/> tell from: their cards are photos of these pages, and with each question two of them are there.</summary>
    public static Node Album(GridThenCards part, IEnumerable<Node> pages) => new Node("intro")
    {
        With =
        {
            Lines(),
            Group("items", 0, 0, 0, 0, [new PhotosAtATime(), .. part.cardTransList]),
            Group("labels", 0, 0, 0, 0, Group("row", 0, 0, 0, 0), Group("col", 0, 0, 0, 0)),
            new Node("pages") { With = { new PagesOfMarks { Marks = [.. part.cardTransList.Select(card => card["right"])] }, pages.Select((page, i) => i == 0 ? page : Later(page)) } }.Fill(),
        },
    }.Fill();

    /// <summary>Shows the scene that answers a question, in another place each time, and the three that come after it in this order.</summary>
    internal static void Hang(this Node grid, IReadOnlyList<int> order, string answer, int question)
    {
        var right = order.Index().First(o => grid[o.Item].Name == answer).Index;
        foreach (var cell in grid.Children) cell.Active = false;
        foreach (var (place, at) in InRows(4, 2, Wide + 44, High + 42, 20, 82).Index())
        {
            var cell = grid[order[(right + (place - FewAtOnce.PlaceFor(question, 4) + 4) % 4) % order.Count]];
            (cell.Active, cell.Position) = (true, at);
            cell.Turned(place % 2 * 2 - 1);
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

/// <summary>Shows the page that is told, and after the questions have begun that of the photo which is found.</summary>
public sealed class WholePages : Component
{
    /// <summary>The opening, and a page for each line after it.</summary>
    public Node[] Told = [];

    /// <summary>What each photo shows when it is found.</summary>
    public Node[] Found = [];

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
        var page = asked < 0 ? Told[Math.Min(part.sectionNo, Told.Length - 1)] : marked < 0 ? null : Found[marked];
        if (page?.Active == true) return;
        foreach (var other in Node.Children) other.Active = other == page;
    }
}
