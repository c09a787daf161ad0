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
                Pic("💭", x + 70, 345, 230),
                Pic(dream, x + 75, 362, 120)),
            [Friend(who, x, pose, size, ground, holds).Feels(Feeling.Happy), .. more]);
    }

    /// <summary>Whoever waits for the word that is asked for is seen larger than the others.</summary>
    public static Node OneInFront(this Node scene)
    {
        scene.Add(new Node("turns") { With = { new StepsForward { places = [.. scene.Children.Where(place => place.Name.StartsWith("place of ", StringComparison.Ordinal))] } } });
        return scene;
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
        var part = new GladDragPart
        {
            dragMode = ITemDragDropMode.SlotMultiItem,
            dragItems = [.. words.Select(word => new Card { _identifier = word })],
            dragItemList = [.. words.Select(word => DragCard(word, width, Height))],
            // The word is heard, and written only on its card.
            problems = [.. asked.Select(a => new Question { _questionText = a.Line, _questionAudio = Spoken($"{a.Line} {FindTheWord(a.Word)}."), _answer = $"{a.Word},place of {a.Word}" })],
            replies = [.. asked.Select(a => a.Reply)],
            replyClips = Spoken(asked.Select(a => a.Reply)),
        };
        foreach (var card in part.dragItemList) card["face"]["text"].Get<Label>()!.FontSize = letters;
        PlacesFor(part, places);
        return part;
    }

    static IEnumerable<Node> Row(GladDragPart part) =>
        part.dragItemList.Zip(SideBySide(part.dragItemList.Length, part.dragItemList[0].Width + 24), (card, x) => Home(card, x, -300));
}

/// <summary>Who isn't asked about stands further away.</summary>
public sealed class StepsForward : Component
{
    const float Far = .8f;

    public Node[] places = [];

    /// <summary>So far below a place's middle are the feet.</summary>
    public float feet = 290;

    int shown = -1;

    protected override void OnFrame()
    {
        if (Node.Above<QuizPart>() is not { questionNum: >= 0 } quiz || quiz.questionNum == shown) return;
        shown = quiz.questionNum;
        foreach (var place in places)
        {
            var size = shown >= quiz.problems.Length || quiz.problems[shown]._answer.EndsWith(place.Name, StringComparison.Ordinal) ? 1 : Far;
            // The feet stay where they are.
            var middle = place.Position.Y + feet * (size - place.Scale.Y);
            place.ScaleTo(size, .4f);
            place.MoveTo(new Vector2(place.Position.X, middle), .4f);
        }
    }
}
