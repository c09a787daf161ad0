using static Kestova.Engine.Make;
using static Kestova.Lessons.Kit;

namespace Kestova.Lessons;

/// <summary>A picture from one side of the stage to the other with a sentence at its foot, as in a book.</summary>
/// <param name="Foot">Where the picture ends.</param>
/// <param name="Bottom">Where the sentence's paper ends. Below a slim one the landscape goes on, and words to choose from lie at the right edge.</param>
public sealed record SentenceBook(float Foot, float Bottom = SentenceBook.Lowest)
{
    public const float Letters = 60, Widest = 1800, WordWidth = 330;

    const float Lowest = -560, Highest = 390, Slim = 124;

    /// <summary>Nothing else is said or written there.</summary>
    public static readonly SentenceBook Whole = new(-396, -396 - Slim);

    /// <summary>Below its sentence is room for a subtitle.</summary>
    public static readonly SentenceBook Subtitled = new(-284, -284 - Slim);

    /// <summary>For a sentence that is written whole.</summary>
    public static Label Answer() => new("", Letters) { Weight = 800, Color = Color.Green.Darker(.3f), Touchable = false };

    public float Line => Foot - Slim / 2;

    bool IsSlim => Bottom > Lowest;

    // Paper for a sentence of two lines is so much higher.
    const float SecondLine = 100;

    public Node Paper() => IsSlim
        ? Panel("paper", 0, (Foot + Bottom) / 2, World.Width - 60, Foot - Bottom, "#FFFDF5")
        : Flat("paper", 0, (Foot + Bottom) / 2, World.Width + 40, Foot - Bottom, "#FFFDF5");

    /// <summary>A page as it is anywhere else, so much smaller that all who stand on it are seen above the paper, and beside the words.</summary>
    /// <param name="beside">Do words lie there?</param>
    public Node Picture(Node page, bool beside = true)
    {
        // From their feet up to the upper edge, or only to the highest of them.
        const float feet = -395, top = 500, wide = 1500, free = 415;
        var picture = Shown(page.Copy());
        Node[] things = [.. picture.Children.Where(c => c.Below<Backdrop>() is null)];
        var highest = things.SelectMany(t => t.Tree()).Where(t => t.Width < wide && t.Get<Visual>() is not null)
            .Max(t => (float?)(Area.Of(picture, t) is var area ? area.Middle.Y + area.Half.Y + (t.Get<Acts>()?.Rises ?? 0) : 0)) ?? top;
        var most = IsSlim && beside ? .9f : 1;
        var size = Math.Min(most, Math.Max((530 - Foot - 12) / (top - feet), (free - Foot - 12) / Math.Max(1, highest - feet)));
        var (aside, up) = (IsSlim && beside ? -130 : 0, Foot + 12 - feet * size);
        // The place comes nearer instead, and reaches below the paper.
        var lift = Math.Max(0, (Foot + 394) * .6f);
        var nearer = 1 + (lift + 10) / (World.Height / 2);

        // Water and floors reach from side to side.
        foreach (var land in picture.Tree().Where(c => c.Children.Count == 0 && c.Width >= wide && c.Get<Backdrop>() is null)) land.Scale = new(land.Scale.X * (nearer - aside / 900f) / size, land.Scale.Y);
        var there = Group("there", aside / nearer, (up - lift) / nearer, 0, 0);
        there.Scale = new(size / nearer);
        foreach (var thing in things) there.Add(thing);
        picture.Add(there);
        var view = Group("view", 0, lift, World.Width, World.Height, picture);
        view.Scale = new(nearer);
        return view;
    }

    /// <summary>Where so many words lie at the right edge, one below the other, and how high they are.</summary>
    public (Vector2[] At, float Height) Words(int count)
    {
        var step = Math.Min(150, (Highest - Foot - 14) / count);
        return ([.. Enumerable.Range(0, count).Select(i => new Vector2(775, Highest - (i + .5f) * step))], step - 16);
    }

    /// <summary>Cards for words, all of one size, where the first four lie.</summary>
    public Node[] Cards(IReadOnlyList<string> words, int atOnce = 4)
    {
        var letters = OneSize(words, WordWidth - 50, 66);
        var (at, height) = Words(atOnce);
        return [.. words.Select((word, i) =>
        {
            var card = CardNode(word, WordWidth, height, at[i % atOnce].X, at[i % atOnce].Y);
            card["face"]["text"].Get<Label>()!.FontSize = letters;
            return card;
        })];
    }

    /// <summary>The same with room for this line, which may be two.</summary>
    public SentenceBook For(Node line)
    {
        // Two lines lie closer than elsewhere.
        foreach (var word in line.Children) word.Position = word.Position with { Y = word.Position.Y * .82f };
        return line.Children.Any(word => word.Position.Y != 0) ? this with { Foot = Foot + SecondLine } : this;
    }

    /// <summary>Pictures, and their sentences with a gap for the word in brackets. The first of each is seen.</summary>
    /// <param name="takes">What lets the gap take a word that is dragged.</param>
    /// <param name="least">So wide is the gap at least.</param>
    public (Node[] Seen, Node[] Lines) Written(IReadOnlyList<(string Sentence, Node Page)> asked, Func<InventorySlot>? takes = null, float least = 0)
    {
        // Rather than on two lines they are written a little smaller.
        var letters = OneSize(asked.Select(a => SentenceScenes.Whole(a.Sentence)), Widest - 260, Letters);
        var gap = Math.Max(least, asked.Max(a => new Label(SentenceScenes.Found(a.Sentence), letters) { Weight = 800 }.Measure().X) + 50);
        Node[] lines = [.. asked.Select(a => Gapped(a.Sentence, letters, gap, Widest))];
        SentenceBook[] books = [.. lines.Select(For)];
        return (
            [.. asked.Zip(books, (a, book) => book.Picture(a.Page)).Select((page, i) => i == 0 ? page : Later(page))],
            [.. lines.Zip(books, (line, book) =>
            {
                var middle = (Line + book.Line) / 2;
                line["gap"].Add(Text("", letters, 0, 0, gap, color: Color.Green.Darker(.3f), weight: 800));
                if (takes is not null) line["gap"].Add(takes());
                var paper = book.Paper();
                paper.Position -= new Vector2(0, middle);
                line.Add(paper, 0);
                return Later(line.At(0, middle));
            })]);
    }
}
