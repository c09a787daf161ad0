using static Kestova.Engine.Make;
using static Kestova.Lessons.Kit;

namespace Kestova.Lessons;

/// <summary>A picture, with whatever it looks like, that lacks one thing or several.</summary>
public sealed record Lacking(params IReadOnlyList<IPiece> Look)
{
    /// <summary>What it lacks, in the order in which the child brings it.</summary>
    public required IReadOnlyList<Lack> Answers { get; init; }

    /// <summary>Cards that lie there, too, but belong elsewhere.</summary>
    public IReadOnlyList<string> Others { get; init; } = [];

    /// <summary>Where the cards lie.</summary>
    public float Row { get; init; } = -280;

    /// <summary>Where they are words at the right edge, beside a sentence on this page.</summary>
    public SentenceBook? Beside { get; init; }

    /// <summary>Said when the picture comes; often the last answer has asked already.</summary>
    public (string Who, string Line) Asks { get; init; } = ("", "");
}

/// <summary>A card, the place that it goes into (a <see cref="LookFirst.Goal"/> shows its own picture then, a <see cref="Kit.Gap"/> keeps the card), and what is said about it.</summary>
public sealed record Lack(string Card, Node Place, params IReadOnlyList<(string Who, string Line)> Replies);

public static partial class LookFirst
{
    const float Thing = 240;

    /// <summary>A place in the light that becomes the thing that is brought there.</summary>
    public static Node PlaceFor(string name, Sprite thing, float x, float y, float size) => PlaceFor(name, x, y, size, Big(thing, 0, 0, size));

    /// <summary>The same for anything, which counts from the middle of its place.</summary>
    public static Node PlaceFor(string name, float x, float y, float size, Node thing)
    {
        var light = Light(size);
        return Goal(name, x, y, size, size, light, AsOne(new Instead { of = light }, thing));
    }

    /// <summary>A place in the light beside somebody who needs its thing. When that comes, the one changes into the other: a thirsty friend into one who drinks.</summary>
    public static Node PlaceFor(string name, float x, float y, float size, Node before, Node after)
    {
        var light = Light(size);
        return Goal(name, x, y, size, size, light, Group("", -x, -y, 0, 0, new Instead { of = light }, Group("after", 0, 0, 0, 0, new Instead { of = before }, after)));
    }

    /// <summary>Where something is missing. It covers nobody.</summary>
    public static Node Light(float size) => AsOne(Pic("soft light", 0, 0, size * 1.8f), Scenic.Oval(0, 0, size * .9f, size * .9f, Color.White.Fade(.35f)).Edged(8, Color.White), Pic("✨", 0, 0, size * .5f));

    /// <summary>
    /// Pages are told. Then one picture after the other lacks something: things lie in a row below, and each is brought to its place. One without a picture is a card with a written word.
    /// </summary>
    public static Node ThenBring(TouchDragPart part,
        Place place,
        IReadOnlyList<(string Who, string Line, Node Page)> pages,
        IReadOnlyList<(string Name, Sprite? Picture)> cards,
        params IReadOnlyList<Lacking> pictures)
    {
        Item.ItemType TypeOf(string card) => cards.Index().FirstOrDefault(c => c.Item.Name == card, (-1, default)).Index is >= 0 and var at ? (Item.ItemType)(at + 1)
            : throw new SceneException($"there is no card \"{card}\"");

        var answers = pictures.SelectMany(p => p.Answers).ToArray();
        part.isGlad = true;
        part.introSectionCount = pages.Count;
        part.contentList = [.. pages.Select(p => p.Line), .. pictures.Select(p => p.Asks.Line)];
        part.clipList = [.. pages.Select(p => Spoken(p.Line, p.Who)), .. pictures.Select(p => p.Asks.Line == "" ? null : Spoken(p.Asks.Line, p.Asks.Who))];
        part.answerTypeList = [.. answers.Select(a => TypeOf(a.Card))];
        part.replies = [.. answers.Select(a => new Reply { lines = [.. a.Replies.Select(r => r.Line)], clips = [.. a.Replies.Select(r => Spoken(r.Line, r.Who))] })];
        return On(place, Scene(part, [.. pages.Select((p, i) => i == 0 ? p.Page : Later(p.Page)), .. pictures.Select((p, i) => Later(Show(p, i)))]));

        Node Show(Lacking picture, int number)
        {
            string[] names = [.. picture.Answers.Select(a => a.Card), .. picture.Others];
            // The right card lies elsewhere each time.
            names = picture.Answers.Count == 1 ? [.. Among(names[0], number, Mixed(picture.Others))] : Mixed(names);
            var written = names.Any(n => cards[(int)TypeOf(n) - 1].Picture is null);
            // Whole sentences need two lines.
            var (width, height) = (Math.Min(written ? 400 : Thing, 1300f / names.Length - 24), !written ? Thing : names.Any(n => n.Count(' '.Equals) > 2) ? 170 : 130);
            Vector2[] places = [.. SideBySide(names.Length, width + 24).Select(x => new Vector2(x, picture.Row))];
            if (picture.Beside is { } book) (width, (places, height)) = (SentenceBook.WordWidth, book.Words(names.Length));
            var longest = names.Max(n => Longest(n));
            Node[] row = [.. names.Zip(places, (name, at) => Home(CardOf(name), at.X, at.Y))];
            if (!written)
                foreach (var home in row) home.AsThing();
            foreach (var answer in picture.Answers)
            {
                var slot = part.NewSlot();
                slot.acceptedItemType = TypeOf(answer.Card);
                answer.Place.Add(slot);
            }
            return new Node($"picture {number + 1}") { With = { picture.Look, picture.Answers.Select(a => a.Place), Group("cards", 0, 0, 0, 0, row) } }.Fill();

            string[] Mixed(IEnumerable<string> some) => [.. some.OrderBy(n => (n.Length * 7 + number * 5 + n[^1]) % 11)];

            Node CardOf(string name)
            {
                var item = part.NewItem();
                item.itemType = TypeOf(name);
                return DragCard(name, width, height, cards[(int)item.itemType - 1].Picture, longest).Add(item).Node;
            }
        }
    }
}
