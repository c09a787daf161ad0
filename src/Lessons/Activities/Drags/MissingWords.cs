using static Kestova.Engine.Make;
using static Kestova.Lessons.Kit;
using static Kestova.Lessons.SentenceStages;

namespace Kestova.Lessons;

/// <summary>A word that is missing on a page, and what else lies there: "free, repair". <paramref name="Look"/> draws the page twice: before the word has come, and then, when what it says happens.</summary>
public sealed record MissingWord(string Line, string Word, string Others, string Reply, Backdrop Place, Func<bool, IEnumerable<IPiece?>> Look);

/// <summary>A quiz about them that isn't the closing one.</summary>
public sealed class NamedHere : PlaceByPlace;

/// <summary>Pictures that fill the stage, and three written words beside each. One of them is dragged to where it is missing, or just onto the picture.</summary>
public static class MissingWords
{
    const float Wide = 360, High = 136, Letters = 66;

    // In the corner, above the line; a fourth one lies on top.
    static (float X, float Y) PlaceOf(int word) => (752, 98 - (word + 1) % 4 * 150);

    public static Node Ask(PlaceByPlace part, Place place, params IReadOnlyList<MissingWord> asked) => Ask(part, place,
        [.. asked.Select(a => (a.Line, a.Word, a.Others, a.Reply, Below(a.Place, a.Look(false)), Below(new(a.Place.Place, a.Place.Mood) { Without = a.Place.Without }, a.Look(true))))]);

    // Below the word that is missing, on the same ground as on any other page.
    static Node Below(Backdrop place, IEnumerable<IPiece?> there) => View(place, 1.25f, 0, 35, new Node("there") { Position = new(0, -45), Scale = new(.92f), With = { there } });

    internal static Node Ask(PlaceByPlace part, Place place, IReadOnlyList<(string Line, string Word, string Others, string Reply, Node Waits, Node Then)> asked)
    {
        part.dragMode = ITemDragDropMode.SlotItemShowAndReturn;
        part.problems = [.. asked.Select((a, i) => Kit.Ask(a.Line, $"{a.Word},picture {i + 1}"))];
        part.slotItems = [.. asked.Select((a, i) => new Card { _identifier = $"picture {i + 1}", _rightdescription = a.Reply, _rightaudio = Spoken(a.Reply) })];
        part.slotItemList = [.. asked.Select((a, i) => Gap(a.Word, $"picture {i + 1}"))];
        // Those that lie together have letters of one size.
        Node[][] words = [.. asked.Select((a, i) => Among(a.Word, i, a.Others.Split(", "))).Select(set => set.Select(word => DragCard(word, Wide, High, longest: Math.Max(9, set.Max(one => one.Length)))).ToArray())];
        part.dragItemList = [.. words.SelectMany(set => set)];
        part.dragItems = [.. part.dragItemList.Select(card => new Card { _identifier = card.Name })];
        part.targetObjs = [.. asked.Select((a, i) =>
        {
            var then = Later(a.Then);
            part.slotItemList[i]["right"].Add(new ComesAlive { Waits = a.Waits, Does = then });
            Node[] homes = [.. words[i].Select((card, n) => Home(card, PlaceOf(n).X, PlaceOf(n).Y))];
            // Nobody needs them any more when one is found.
            foreach (var home in homes) then.Add(new Instead { of = home });
            return Later(new Node("page") { With = { a.Waits, then, part.slotItemList[i], homes } }.Fill());
        })];
        return On(place, Scene(part, part.targetObjs));
    }

    /// <summary>The same with words that are tapped.</summary>
    public static Node Tap(Place place, string replies, params IReadOnlyList<MissingWord> asked) => AskOnPages(place, replies, [.. asked.Select((a, i) =>
    {
        var waits = AboveWords(a.Place, a.Look(false));
        Node[] words = [.. Among(a.Word, i, a.Others.Split(", ")).Select((word, n) => Written(word, n, word == a.Word ? a : null, waits))];
        var right = words.First(word => word.Name == a.Word);
        foreach (var other in words)
            if (other != right) right["right"].Add(new Instead { of = other });
        return new QuestionPage(a.Line, a.Word, new Node("page") { With = { waits, words } }.Fill(), a.Reply);
    })]);

    static Node Written(string word, int n, MissingWord? right, Node waits)
    {
        var (x, y) = PlaceOf(n);
        Node Sign(Color? color = null) => Panel("word", x, y, Wide, High, color ?? Color.White, Text(word, OneSize([word], Wide - 40, Letters), 0, 0, Wide - 20, High, weight: 800));
        return right is null ? Spot(word, x, y, Wide, High, Sign())
            : Spot(word, x, y, Wide, High, Sign(), new Instead { of = waits }, AboveWords(new(right.Place.Place, right.Place.Mood), right.Look(true)), Sign("#CDEFC0").Grows(1.04f, .1f, .3f));
    }

    static Node Gap(string word, string name) => Group(name, -110, 60, 1560, 850,
        new Shape { Color = Color.Clear },
        Flat("gap", 0, 370, 560, 110, "#FFE9A8", 40),
        Group("face", 0, 0, 0, 0),
        Later(Group("right", 0, 0, 0, 0, Flat("word", 0, 370, 560, 110, "#CDEFC0", 40).With(new Springy(), Text(word, Letters, 0, 0, 540, 110, weight: 800)))));
}
