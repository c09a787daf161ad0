namespace Kestova.Camps;

/// <summary>Written words that are needed somewhere in a picture. Each is dragged there, and does what it means.</summary>
static class Wanted
{
    const float Height = 118;

    /// <summary>A place that waits in one way, and is another one as soon as its word has come. Both are placed as on any page.</summary>
    public static Node For(string word, float x, float y, float width, float height, Node waits, params IEnumerable<IPiece?> has)
    {
        var before = Group("waits", -x, -y, 0, 0, waits);
        return Group($"place of {word}", x, y, width, height,
            new Shape { Color = Color.Clear },
            before,
            Later(Group(word, -x, -y, 0, 0, [new Instead { of = before }, .. has])));
    }

    /// <summary>Asks for each word in turn: <c>("boots", "Panda's feet are wet.", "Now his feet are dry.")</c>. The words lie in a row below.</summary>
    public static Node Words(Place place,
        IReadOnlyList<IPiece?> scenery, IReadOnlyList<Node> places,
        params IReadOnlyList<(string Word, string Line, string Reply)> asked)
    {
        var part = Asking(places, asked);
        return On(place, Scene(part, [new Backdrop(place) { IsCalm = true }, .. scenery, .. places, .. Row(part)]));
    }

    /// <summary>
    /// The same with a page for each word: how somebody waits there, and what happens as soon as the word has come. Feet stand at -215, above the words.
    /// </summary>
    public static Node OnPages(params IReadOnlyList<(Backdrop Where, string Word, string Line, string Reply, Node Waits, Node Has)> asked)
    {
        Node[] places = [.. asked.Select(a => For(a.Word, 0, 150, 1800, 760, a.Waits, a.Has))];
        var part = Asking(places, [.. asked.Select(a => (a.Word, a.Line, a.Reply))]);
        return On(asked[0].Where.Place, Scene(part,
            [WithEachQuestion(asked.Zip(places, (a, place) => new Node("page") { With = { Landscape(a.Where, 1.3f, 0, 150), place } }.Fill())).Fill(), .. Row(part)]));
    }

    static GladDragPart Asking(IReadOnlyList<Node> places, IReadOnlyList<(string Word, string Line, string Reply)> asked)
    {
        string[] words = [.. asked.Select(a => a.Word).Order()];
        var width = Math.Min(360, 1760f / words.Length - 24);
        var letters = OneSize(words, width - 36, 76);
        var part = new WantedWords
        {
            dragMode = ITemDragDropMode.SlotMultiItem,
            dragItems = [.. words.Select(word => new Card { _identifier = word })],
            dragItemList = [.. words.Select(word => DragCard(word, width, Height))],
            problems = [.. asked.Select(a => AskFor(a.Word, a.Line, $"place of {a.Word}"))],
            replies = [.. asked.Select(a => a.Reply)],
            replyClips = Spoken(asked.Select(a => a.Reply)),
        };
        foreach (var card in part.dragItemList) card["face"]["text"].Get<Label>()!.FontSize = letters;
        PlacesFor(part, places);
        return part;
    }

    /// <summary>The word is heard, and written only on its card.</summary>
    public static Question AskFor(string word, string line, string place) => new() { _questionText = line, _questionAudio = Spoken($"{line} {FindTheWord(word)}."), _answer = $"{word},{place}" };

    static IEnumerable<Node> Row(GladDragPart part) =>
        part.dragItemList.Zip(SideBySide(part.dragItemList.Length, part.dragItemList[0].Width + 24), (card, x) => Home(card, x, -300));
}

/// <summary>Each question offers all words again, in another order, so that the last one isn't left alone.</summary>
public class WantedWords : GladDragPart
{
    Node[]? homes;

    public override void NextQuestion()
    {
        foreach (var card in dragItemList.Where(card => !card.Active))
        {
            card.Get<CardItem>()!.PutBack();
            card.Show();
        }
        if (homes is null) homes = Array.ConvertAll(dragItemList, card => card.Parent!);
        else
        {
            var places = Array.ConvertAll(homes, home => home.Position);
            World.Random.Shuffle(places);
            foreach (var (home, place) in homes.Zip(places)) home.Position = place;
        }
        base.NextQuestion();
    }
}
