using static Kestova.Engine.Make;
using static Kestova.Lessons.Kit;

namespace Kestova.Lessons;

/// <summary>A picture from one side of the stage to the other, and below it paper with a sentence and words to choose from, as in a book.</summary>
/// <param name="Foot">Where the picture ends.</param>
public sealed record SentenceBook(float Foot)
{
    public const float Letters = 60, Widest = 1800, CardHeight = 124;

    /// <summary>Nothing else is said or written there.</summary>
    public static readonly SentenceBook Whole = new(-277);

    /// <summary>Below its words is room for a subtitle.</summary>
    public static readonly SentenceBook Subtitled = new(-95);

    /// <summary>For a sentence that is written whole.</summary>
    public static Label Answer() => new("", Letters) { Weight = 800, Color = Color.Green.Darker(.3f), Touchable = false };

    public float Line => Foot - 62;

    public float Words => Foot - 188;

    // Paper for a sentence of two lines is so much higher.
    const float SecondLine = 100;

    public Node Paper() => Flat("paper", 0, (Foot - 560) / 2, World.Width + 40, Foot + 560, "#FFFDF5");

    /// <summary>A page as it is anywhere else, so much smaller that all who stand on it are seen above the paper.</summary>
    public Node Picture(Node page)
    {
        // From their feet up to the upper edge.
        const float feet = -395, top = 500, wide = 1500;
        var size = (530 - Foot - 12) / (top - feet);
        var up = 530 - top * size;
        // The place comes nearer instead, and reaches below the paper.
        var lift = 70 + (Foot - Whole.Foot) * .6f;
        var nearer = 1 + (lift + 10) / (World.Height / 2);

        var picture = Shown(page.Copy());
        // Water and floors reach from side to side.
        foreach (var land in picture.Children.Where(c => c.Children.Count == 0 && c.Width >= wide)) land.Scale = new(land.Scale.X * nearer / size, land.Scale.Y);
        var there = Group("there", 0, (up - lift) / nearer, 0, 0);
        there.Scale = new(size / nearer);
        foreach (var thing in picture.Children.Where(c => c.Below<Backdrop>() is null).ToArray()) there.Add(thing);
        picture.Add(there);
        var view = Group("view", 0, lift, World.Width, World.Height, picture);
        view.Scale = new(nearer);
        return view;
    }

    /// <summary>Cards for words, all of one size, where the first four lie.</summary>
    public Node[] Cards(IReadOnlyList<string> words, int atOnce = 4)
    {
        var step = Math.Min(460, Widest / atOnce);
        var letters = OneSize(words, step - 70, 70);
        var row = SideBySide(atOnce, step).ToArray();
        return [.. words.Select((word, i) =>
        {
            var card = CardNode(word, step - 24, CardHeight, row[i % atOnce], Words);
            card["face"]["text"].Get<Label>()!.FontSize = letters;
            return card;
        })];
    }

    /// <summary>Pictures, and their sentences with a gap for the word in brackets. The first of each is seen.</summary>
    /// <param name="takes">What lets the gap take a word that is dragged.</param>
    /// <param name="least">So wide is the gap at least.</param>
    public (Node[] Seen, Node[] Lines) Written(IReadOnlyList<(string Sentence, Node Page)> asked, Func<InventorySlot>? takes = null, float least = 0)
    {
        var gap = Math.Max(least, asked.Max(a => new Label(SentenceScenes.Found(a.Sentence), Letters) { Weight = 800 }.Measure().X) + 50);
        Node[] lines = [.. asked.Select(a => Gapped(a.Sentence, Letters, gap, Widest))];
        SentenceBook[] books = [.. lines.Select(line => line.Children.Any(word => word.Position.Y != 0) ? this with { Foot = Foot + SecondLine } : this)];
        return (
            [.. asked.Zip(books, (a, book) => a.Page.Name == SentenceScenes.Act ? a.Page : book.Picture(a.Page)).Select((page, i) => i == 0 ? page : Later(page))],
            [.. lines.Zip(books, (line, book) =>
            {
                var middle = (Line + book.Line) / 2;
                line["gap"].Add(Text("", Letters, 0, 0, gap, color: Color.Green.Darker(.3f), weight: 800));
                if (takes is not null) line["gap"].Add(takes());
                // Two lines lie closer than elsewhere.
                foreach (var word in line.Children) word.Position = word.Position with { Y = word.Position.Y * .82f };
                var paper = book.Paper();
                paper.Position -= new Vector2(0, middle);
                line.Add(paper, 0);
                return Later(line.At(0, middle));
            })]);
    }
}
