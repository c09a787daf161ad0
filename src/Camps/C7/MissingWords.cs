using static Kestova.Lessons.SentenceStages;

namespace Kestova.Camps;

/// <summary>A word that is missing on a page. <paramref name="Look"/> draws the page twice: before the word has come, and then, when what it says happens.</summary>
public sealed record MissingWord(string Line, string Word, string Reply, Backdrop Place, Func<bool, IEnumerable<IPiece?>> Look);

/// <summary>A quiz about them that isn't the closing one.</summary>
public sealed class NamedHere : PlaceByPlace;

/// <summary>Written words beside a picture that fills the stage. One of them is dragged to where it is missing, or just onto the picture.</summary>
static class MissingWords
{
    const float Middle = -190, Wide = 1400, Side = 740, Letters = 66;

    public static Node Ask(PlaceByPlace part, Place place, params IReadOnlyList<MissingWord> asked)
    {
        string[] words = [.. asked.Select(a => a.Word).Distinct().Order()];
        return Among(words, part, place, asked);
    }

    /// <summary>The same with words of which some may never be right.</summary>
    public static Node Among(IReadOnlyList<string> words, PlaceByPlace part, Place place, params IReadOnlyList<MissingWord> asked)
    {
        var step = Math.Min(170, 720f / words.Count);
        part.dragMode = ITemDragDropMode.SlotItemShowAndReturn;
        part.problems = [.. asked.Select((a, i) => Kit.Ask(a.Line, $"{a.Word},picture {i + 1}"))];
        part.dragItems = [.. words.Select(word => new Card { _identifier = word })];
        part.dragItemList = [.. words.Select(word => DragCard(word, 390, step - 16, longest: 9))];
        part.slotItems = [.. asked.Select((a, i) => new Card { _identifier = $"picture {i + 1}", _rightdescription = a.Reply, _rightaudio = Spoken(a.Reply) })];
        part.slotItemList = [.. asked.Select((a, i) => Gap(a, $"picture {i + 1}"))];
        part.targetObjs = [.. asked.Zip(part.slotItemList, (a, gap) =>
        {
            Node waits = AboveWords(a.Place, a.Look(false)), then = Later(AboveWords(new(a.Place.Place, a.Place.Mood), a.Look(true)));
            gap["right"].Add(new ComesAlive { Waits = waits, Does = then });
            return Later(new Node("page") { With = { waits, then, gap } }.Fill());
        })];
        return On(place, Scene(part,
        [
            .. part.targetObjs,
            .. part.dragItemList.Select((card, i) => Home(card, Side, 30 + ((words.Count - 1) / 2f - i) * step)),
        ]));
    }

    static Node Gap(MissingWord asked, string name) => Group(name, Middle, 60, Wide, 850,
        new Shape { Color = Color.Clear },
        Flat("gap", 0, -365, 560, 110, "#FFE9A8", 40),
        Group("face", 0, 0, 0, 0),
        Later(Group("right", 0, 0, 0, 0, Flat("word", 0, -365, 560, 110, "#CDEFC0", 40).With(new Springy(), Text(asked.Word, Letters, 0, 0, 540, 110, weight: 800)))));
}
