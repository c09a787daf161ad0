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

    /// <summary>Five friends stand side by side, and each dreams of something. As soon as its word has come, they have it.</summary>
    public static Node By(int i, string word, string who, float size, Feeling waits, Sprite dream, Pose pose, Sprite? holds = null, params IEnumerable<IPiece?> more)
    {
        const float ground = -200;
        var x = -760 + i * 380;
        return For(word, x, 90, 350, 640,
            AsOne(
                Friend(who, x, Pose.Stand, size, ground).Feels(waits),
                Pic("💭", x + 80, 350, 290),
                Pic(dream, x + 86, 370, 160)),
            [Friend(who, x, pose, size, ground, holds).Feels(Feeling.Happy), .. more]);
    }

    /// <summary>Asks for each word in turn: <c>("boots", "Panda's feet are wet.", "Now his feet are dry.")</c>. The words lie in a row below.</summary>
    public static Node Words(Place place,
        IReadOnlyList<IPiece?> scenery, IReadOnlyList<Node> places,
        params IReadOnlyList<(string Word, string Line, string Reply)> asked)
    {
        string[] words = [.. asked.Select(a => a.Word).Order()];
        var width = Math.Min(360, 1760f / words.Length - 24);
        var letters = OneSize(words, width - 36, 76);
        var part = new GladDragPart
        {
            dragMode = ITemDragDropMode.SlotMultiItem,
            dragItems = [.. words.Select(word => new Card { _identifier = word })],
            dragItemList = [.. words.Select(word => DragCard(word, width, Height))],
            problems = [.. asked.Select(a => Ask($"{a.Line} {FindTheWord(a.Word)}.", $"{a.Word},place of {a.Word}"))],
            replies = [.. asked.Select(a => a.Reply)],
            replyClips = Spoken(asked.Select(a => a.Reply)),
        };
        foreach (var card in part.dragItemList) card["face"]["text"].Get<Label>()!.FontSize = letters;
        PlacesFor(part, places);
        return On(place, Scene(part,
        [
            new Backdrop(place) { IsCalm = true },
            .. scenery,
            .. places,
            new Node("turns") { With = { new StepsForward { places = [.. places] } } },
            .. part.dragItemList.Zip(SideBySide(words.Length, width + 24), (card, x) => Home(card, x, -300)),
        ]));
    }
}

/// <summary>Whoever is asked about is seen larger than the others.</summary>
public sealed class StepsForward : Component
{
    public Node[] places = [];

    int shown = -1;

    protected override void OnFrame()
    {
        if (Node.Above<QuizPart>() is not { questionNum: >= 0 } quiz || quiz.questionNum == shown) return;
        shown = quiz.questionNum;
        foreach (var place in places) place.ScaleTo(shown < quiz.problems.Length && quiz.problems[shown]._answer.EndsWith(place.Name, StringComparison.Ordinal) ? 1.12f : .88f, .4f);
    }
}
