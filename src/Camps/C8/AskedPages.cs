namespace Kestova.Camps;

/// <summary>What an asked grid tells fills the stage. With each question two scenes of it are there, and the one that is found fills the stage again.</summary>
static class AskedPages
{
    /// <summary>How wide a photo is, and how high: half of the stage with its frame.</summary>
    public const float Side = 930, High = 1056;

    /// <summary>A speech bubble that is read in a photo, too.</summary>
    public static Node Loud(this Node bubble)
    {
        bubble["text"].Get<Label>()!.FontSize = 96;
        return bubble;
    }

    /// <summary>As much of a page as such a photo shows. No face and no word is cut, what is largest is there, and nothing has moved yet.</summary>
    public static Node Square(Node page)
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
            var (left, right) = (MathF.Max(thing.X - thing.Half, x - Side / 2), MathF.Min(thing.X + thing.Half, x + Side / 2));
            var seen = MathF.Max(0, right - left);
            return seen > 0 && seen < 2 * thing.Half - 1 && thing.IsWhole ? -2000 : seen * thing.Worth;
        }) - MathF.Abs(x) / 10;
        var middle = Enumerable.Range(-24, 49).Select(step => step * 20f).MaxBy(Shown);
        var square = Group("square", 0, 0, Side, High, new Mask { Radius = 40 }, new Held(), Photo(page, -middle, 0, World.Width));
        // A crowd is cut somewhere.
        return Shown(middle) < 0 ? square.Meant() : square;
    }

    /// <param name="opening">What is said first, and what is seen with it.</param>
    /// <param name="told">In the order in which it is told. "Then" is what it is asked with, if not with the same page.</param>
    /// <param name="questions">The wrong photos beside an answer are those that are told after it.</param>
    public static Node Of(AskedGrid part, Place wall, (string Line, Node Page) opening,
        IReadOnlyList<(string Name, string Line, Node Page, Node? Then)> told,
        params IReadOnlyList<(string Line, string Answer, string Hint)> questions) => Of(part, wall, opening, told, null, questions);

    // Between them runs a white line.
    const float Wide = 616, Line = 9;

    /// <summary>A third of the stage from floor to ceiling. What stands in it is chosen as a photo would be.</summary>
    public static Node Third(Backdrop place, params IEnumerable<IPiece?> with) => Group("third", 0, 0, Wide, World.Height, [new Mask(), Landscape(place, 1.2f, 0, 40), .. with]);

    /// <summary>The same, but scenes of their own are there in place of the photos: one for each that is told.</summary>
    public static Node Near(AskedGrid part, Place wall, (string Line, Node Page) opening,
        IReadOnlyList<(string Name, string Line, Node Page, Node? Then)> told, IReadOnlyList<Node> thirds,
        params IReadOnlyList<(string Line, string Answer, string Hint)> questions) => Of(part, wall, opening, told, thirds, questions);

    static Node Of(AskedGrid part, Place wall, (string Line, Node Page) opening,
        IReadOnlyList<(string Name, string Line, Node Page, Node? Then)> told, IReadOnlyList<Node>? thirds, IReadOnlyList<(string Line, string Answer, string Hint)> questions)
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
            Group("Grid", 0, 0, 0, 0, cells.Select(cell =>
            {
                var (width, height, frame) = thirds is null ? (Side, High, 24) : (Wide, World.Height, 2 * Line);
                return Group(cell.Name, 0, 0, width + frame, height + frame,
                    new Shape { Color = Color.White, Radius = thirds is null ? 50 : 0, Shadow = 12 },
                    Group("image", 0, 0, width, height, Seen(cell)),
                    Later(Named("text", Seen(cell))),
                    Later(Group("right", 0, 0, width, height)),
                    WrongSign(260)).Calls(part.OnButtonClick);
            })),
            new Node("pages") { With = { new WholePages { Told = pages, Found = found, Order = [.. told.Select(t => Array.FindIndex(cells, c => c.Name == t.Name))] }, opening.Page, pages.Union(found) } }.Fill(),
            Later(Named("Button", Pic("📣", -870, -450, 130, RightMark(130, 130)).Calls(part.OnRepeat)))));

        Node Seen((string Name, string Line, Node Page, Node? Then) cell) =>
            thirds is null ? Square(cell.Then ?? cell.Page) : told.Index().FirstOrDefault(t => t.Item.Name == cell.Name) is { Item.Name: not null } at ? thirds[at.Index].Copy() : AsOne();
    }

    /// <summary>What <see cref="GridThenCards"/> tell from: their cards are photos of these pages, and with each question two of them are there.</summary>
    public static Node Album(GridThenCards part, IEnumerable<Node> pages) => new Node("intro")
    {
        With =
        {
            Group("items", 0, 0, 0, 0, [new PhotosAtATime(), .. part.cardTransList]),
            Group("labels", 0, 0, 0, 0, Group("row", 0, 0, 0, 0), Group("col", 0, 0, 0, 0)),
            new Node("pages") { With = { new PagesOfMarks { Marks = [.. part.cardTransList.Select(card => card["right"])] }, pages.Select((page, i) => i == 0 ? page : Later(page)) } }.Fill(),
        },
    }.Fill();

    /// <summary>Shows the scene that answers a question, and as many that come after it in this order as there is room for.</summary>
    internal static void Hang(this Node grid, IReadOnlyList<int> order, string answer, int question)
    {
        var right = order.Index().First(o => grid[o.Item].Name == answer).Index;
        var count = (int)(World.Width / grid[order[right]].Width);
        int[] shown = [.. Enumerable.Range(0, order.Count).Select(i => order[(right + i) % order.Count]).Distinct().Take(count)];
        foreach (var cell in grid.Children) cell.Active = false;
        foreach (var (place, at) in SideBySide(count, grid[shown[0]].Width + 8).Index())
        {
            var cell = grid[shown[(place + question * 2 + question / 3 + 1) % count]];
            (cell.Active, cell.Position) = (true, new(at, 0));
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
        }
        var marked = grid.Children.ToList().FindIndex(cell => cell["right"].Active);
        if (marked < 0 && asked < 0) return;
        var page = marked < 0 ? null : (asked < 0 ? Told : Found)[marked];
        if (page?.Active == true) return;
        foreach (var other in Node.Children) other.Active = other == page;
    }
}
