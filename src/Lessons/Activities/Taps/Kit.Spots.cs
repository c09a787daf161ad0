using static Kestova.Engine.Make;

namespace Kestova.Lessons;

// Answers that stand where they belong, and do something when they are found.
public static partial class Kit
{
    /// <summary>
    /// An answer somewhere on the stage: how it waits, and all that is there when it has been found. Both are placed as on any page; its name is the answer.
    /// <code>Spot("kite", 300, 80, 220, 220, Pic("🪁", 300, 80, 220), Pic("🪁", 300, 80, 220).Moves(1300, 600))</code>
    /// </summary>
    public static Node Spot(string name, float x, float y, float width, float height, Node waits, params IEnumerable<IPiece?> found) =>
        Answer(name, x, y, width, height, waits, found, stays: true);

    /// <summary>The same for a single picture, and what comes with it: <c>Spot("kite", "🪁", 300, 80, 220, kite =&gt; kite.Moves(1300, 600))</c>.</summary>
    public static Node Spot(string name, Sprite picture, float x, float y, float size, Func<Node, Node> does, params IEnumerable<IPiece?> with) =>
        Spot(name, x, y, size, size, Pic(picture, x, y, size), [does(Pic(picture, x, y, size)), .. with]);

    /// <summary>A single picture, and what is there instead when it has been found. Without that it stays as it is.</summary>
    public static Node Spot(string name, Sprite picture, float x, float y, float size, params IEnumerable<IPiece?> found) =>
        found.Any() ? Spot(name, x, y, size, size, Pic(picture, x, y, size), found) : Other(name, picture, x, y, size);

    /// <summary>A thing that stands where <see cref="Feet"/> do: <c>Thing("drum", "🥁", -400, 380)</c>.</summary>
    public static Node Thing(string name, Sprite picture, float x, float size = 330, params IEnumerable<IPiece?> found) => Spot(name, picture, x, Feet + size * .45f, size, found);

    /// <summary>Somebody who stands there, or something as tall: <c>Spot("mei", 300, Friend("mei", 300, Pose.Read, 1.2f, Feet), …)</c>.</summary>
    public static Node Spot(string name, float x, Node waits, params IEnumerable<IPiece?> found) => Spot(name, x, -70, 480, 640, waits, found.Any() ? found : [waits.Copy()]);

    /// <summary>Something else to choose from, which does nothing of its own.</summary>
    public static Node Other(string name, Sprite picture, float x, float y = -200, float size = 320) => Spot(name, picture, x, y, size, thing => thing);

    /// <summary>The same for an answer that waits again when the next question comes.</summary>
    public static Node Playing(string name, Sprite picture, float x, float y, float size, Func<Node, Node> does, params IEnumerable<IPiece?> with) =>
        Playing(name, x, y, size, size, Pic(picture, x, y, size), [does(Pic(picture, x, y, size)), .. with]);

    /// <summary>Which of them it is may depend on something.</summary>
    public static Node Spot(string name, float x, float y, float width, float height, Node waits, Node found, bool stays) =>
        Answer(name, x, y, width, height, waits, [found], stays);

    static Node Answer(string name, float x, float y, float width, float height, Node waits, IEnumerable<IPiece?> found, bool stays)
    {
        var (before, after) = (Group("waits", -x, -y, 0, 0, waits), Later(Group("found", -x, -y, 0, 0, found)));
        (before.Touchable, after.Touchable) = (false, false);
        return Group(name, x, y, width, height,
            new Shape { Color = Color.Clear },
            Later(Group("right", 0, 0, width, height, new Sparkling(), new ComesAlive { Waits = before, Does = after, Stays = stays })),
            before,
            after,
            WrongSign(Math.Min(width, height) * .6f));
    }

    /// <summary>Several pieces as one, each of them placed as on any page: <c>Spot("dog", …, AsOne(Pic("🐕", …), Pic("🦴", …)), …)</c>.</summary>
    public static Node AsOne(params IEnumerable<IPiece?> pieces) => Group("", 0, 0, 0, 0, pieces);

    /// <summary>One of them shows with each question.</summary>
    public static Node WithEachQuestion(params IEnumerable<Node> pieces) => AsOne([new TurnsWithQuestions(), .. pieces.Select(Later)]);

    /// <summary>An answer that plays when it is found, and waits again when the next question comes.</summary>
    public static Node Playing(string name, float x, float y, float width, float height, Node waits, params IEnumerable<IPiece?> plays) =>
        Answer(name, x, y, width, height, waits, plays, stays: false);

    /// <summary>The right answer and the others as they stand side by side. With each question it stands somewhere else.</summary>
    public static IReadOnlyList<T> Among<T>(T right, int question, params IReadOnlyCollection<T> others)
    {
        List<T> all = [.. others];
        all.Insert(FewAtOnce.PlaceFor(question, all.Count + 1), right);
        return all;
    }

    /// <summary>0 for the first question of a part, 1 for the second one, and so on. What looks different each time follows this number, so no picture moves when somebody changes a line.</summary>
    public static int NextQuestion() => Lesson.Questions++;

    /// <summary>The whole picture comes nearer to such an answer while it is praised.</summary>
    /// <param name="up">So far above its middle stands what should be seen.</param>
    public static Node Nearer(this Node spot, float zoom = 1.5f, float up = 0)
    {
        spot["right"].Add(new ComesNear { Zoom = zoom, Up = up });
        return spot;
    }

    /// <summary>What comes of each right answer fills the stage for some seconds, in whatever order they are found. It lies on top of the scene.</summary>
    /// <param name="mark">What shows on an answer when it is found.</param>
    public static Node SeenThen(IEnumerable<Node> answers, IEnumerable<Node> pages, string mark = "right")
    {
        Node[] seen = [.. pages.Select(page => Later(AsOne(Photo(page, 0, 0, World.Width)).Leaves(3)))];
        foreach (var (answer, page) in answers.Zip(seen)) answer[mark].Add(new ComesAlive { Does = page, Again = true });
        var all = AsOne(seen);
        all.Touchable = false;
        return all;
    }

    /// <summary>Asks for such answers. What comes first in the scenery stands behind everything.</summary>
    public static Node LooksFor(this CardQuizPart part,
        Place place, IReadOnlyList<IPiece?> scenery, IReadOnlyList<Node> spots,
        params IReadOnlyList<(string Line, string Answer)> questions)
    {
        part.cards = [.. spots.Select(s => new Card { _identifier = s.Name })];
        part.cardTransList = [.. spots];
        part.problems = [.. questions.Select(q => Ask(q.Line, q.Answer))];
        return On(place, Scene(part, [new Approach(), .. scenery, .. spots]));
    }

    /// <summary>Who is found says where, or anything else, before the next question comes.</summary>
    public static Node Answering(this Node quiz, string voice, params IReadOnlyList<(string Name, string Line)> replies)
    {
        var cards = quiz.Get<CardQuizPart>()!.cards;
        foreach (var (name, line) in replies)
        {
            var card = cards[Find(cards, name)];
            (card._rightdescription, card._rightaudio) = (line, Spoken(line, voice));
        }
        return quiz;
    }
}

/// <summary>Lies on an answer's mark. When that shows, something else shows in the place of what has waited.</summary>
public sealed class ComesAlive : Component
{
    public Node? Waits, Does;

    public bool Stays = true;

    /// <summary>It begins anew whenever the answer is found once more.</summary>
    public bool Again;

    int asked;

    protected override void OnShown()
    {
        asked = Node.Above<QuizPart>()?.questionNum ?? 0;
        Waits?.Hide();
        if (Again) Does?.Hide();
        Does?.Show();
    }

    protected override void OnHidden()
    {
        if (Stays) return;
        if (Node.Above<QuizPart>() is { } quiz) quiz.Run(RestWithNextQuestion(quiz));
        else Rest();
    }

    // The mark goes sooner than the question, or with the next one.
    Steps RestWithNextQuestion(QuizPart quiz)
    {
        while (quiz.questionNum == asked) yield return Wait.Frame;
        Rest();
    }

    void Rest()
    {
        Does?.Hide();
        Waits?.Show();
    }
}

/// <summary>Lies on an answer's mark. While that shows, one sees its part of the stage from close by.</summary>
public sealed class ComesNear : Component
{
    public float Zoom, Up;

    protected override void OnShown()
    {
        Lens.NearTo(Stage, Node.Parent!, Zoom, Up).Of(Stage);
        // The button that says the line again would come near, too.
        Stage.Child("repeat")?.FadeTo(0, .3f);
    }

    protected override void OnHidden()
    {
        Lens.Look(Stage, 1, default);
        Stage.Child("repeat")?.FadeTo(1, .3f);
    }

    Node Stage => Node.Above<Part>()!.Node;
}

/// <summary>Cards can be touched as soon as all of them are in sight again.</summary>
public sealed class WaitsForAll : Component
{
    public Node[] Cards = [];

    protected override void OnFrame()
    {
        var isFar = Node.Above<Part>()!.Node.Scale.X < 1.05f;
        foreach (var card in Cards) card.Touchable = isFar;
    }
}
