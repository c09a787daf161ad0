using static Kestova.Lessons.SentenceStages;

namespace Kestova.Camps;

/// <summary>A word that is missing on a page, and what else lies there: "free, repair". <paramref name="Look"/> draws the page twice: before the word has come, and then, when what it says happens.</summary>
public sealed record MissingWord(string Line, string Word, string Others, string Reply, Backdrop Place, Func<bool, IEnumerable<IPiece?>> Look);

/// <summary>A quiz about them that isn't the closing one.</summary>
public sealed class NamedHere : PlaceByPlace;

/// <summary>Pictures that fill the stage, and three written words beside each. One of them is dragged to where it is missing, or just onto the picture.</summary>
static class MissingWords
{
    const float Wide = 360, High = 136, Letters = 66;

    public static Node Ask(PlaceByPlace part, Place place, params IReadOnlyList<MissingWord> asked)
    {
        part.dragMode = ITemDragDropMode.SlotItemShowAndReturn;
        part.problems = [.. asked.Select((a, i) => Kit.Ask(a.Line, $"{a.Word},picture {i + 1}"))];
        part.slotItems = [.. asked.Select((a, i) => new Card { _identifier = $"picture {i + 1}", _rightdescription = a.Reply, _rightaudio = Spoken(a.Reply) })];
        part.slotItemList = [.. asked.Select((a, i) => Gap(a.Word, $"picture {i + 1}"))];
        Node[][] words = [.. asked.Select((a, i) => Among(a.Word, i, a.Others.Split(", ")).Select(word => DragCard(word, Wide, High, longest: 9)).ToArray())];
        part.dragItemList = [.. words.SelectMany(set => set)];
        part.dragItems = [.. part.dragItemList.Select(card => new Card { _identifier = card.Name })];
        part.targetObjs = [.. asked.Select((a, i) =>
        {
            Node waits = AboveWords(a.Place, a.Look(false)), then = Later(AboveWords(new(a.Place.Place, a.Place.Mood), a.Look(true)));
            part.slotItemList[i]["right"].Add(new ComesAlive { Waits = waits, Does = then });
            // They lie in the corner, beside the line.
            return Later(new Node("page") { With = { waits, then, part.slotItemList[i], words[i].Select((card, n) => Home(card, 770, -100 - n * 150)) } }.Fill());
        })];
        return On(place, Scene(part, part.targetObjs));
    }

    static Node Gap(string word, string name) => Group(name, -110, 60, 1560, 850,
        new Shape { Color = Color.Clear },
        Flat("gap", 0, -365, 560, 110, "#FFE9A8", 40),
        Group("face", 0, 0, 0, 0),
        Later(Group("right", 0, 0, 0, 0, Flat("word", 0, -365, 560, 110, "#CDEFC0", 40).With(new Springy(), Text(word, Letters, 0, 0, 540, 110, weight: 800)))));
}
