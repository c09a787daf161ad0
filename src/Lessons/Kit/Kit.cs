using System.Text.RegularExpressions;
using static Kestova.Engine.Make;

namespace Kestova.Lessons;

/// <summary>A word of a lesson with its picture, a sentence that uses it, and a question that it answers.</summary>
public sealed record Word(string Text, Sprite Picture, string Sentence = "", string Question = "");

/// <summary>What authors build lesson parts from. Everything comes with the children that the activities look for.</summary>
public static partial class Kit
{
    /// <summary>The part's root: it fills the stage and carries the activity. Of several pages only the first shows.</summary>
    public static Node Scene(Part part, params IEnumerable<IPiece?> with)
    {
        var scene = new Node { With = { part, with } }.Fill();
        if (part.voice == "") part.voice = Lesson.Host;
        foreach (var page in scene.Children.Where(c => c.Name == "page").Skip(1)) page.Hide();
        return scene;
    }

    // Lines.

    /// <summary>
    /// A line as it is spoken, without its tags: by the friend who leads through the part, or by another one: "bear", "mum" … Whoever is on the stage may feel it meanwhile: "bear happy".
    /// A line that says who speaks is spoken by them wherever it stands: <c>"&lt;by=mei&gt;It's me! Take a photo of me!"</c>
    /// </summary>
    public static Clip Spoken(string line, string? voice = null)
    {
        voice = RichText.Speaker(line) ?? voice;
        if (string.IsNullOrEmpty(voice)) voice = Lesson.Host;
        var words = RichText.Plain(line);
        if (voice == "") return $"say:{words}";
        var (who, feeling) = voice.Split(' ', 2) is [var name, var felt] ? (name, felt) : (voice, "");
        if (feeling != "" && !Enum.TryParse<Feeling>(feeling, ignoreCase: true, out _)) throw new SceneException($"\"{who}\" can't feel \"{feeling}\" while saying \"{line}\"");
        return $"say@{who}{(Pace.Here > 0 ? $"_{Pace.Here}" : "")}{(feeling == "" ? "" : " " + feeling)}:{Lesson.NewWords?.Introduce(words) ?? words}";
    }

    public static Clip?[] Spoken(IEnumerable<string> lines, string? voice = null) => [.. lines.Select(l => Spoken(l, voice))];

    /// <summary>A written word that stands out in its line: who can't read yet looks for the same shape.</summary>
    public static string Marked(string word) => $"<color=#FFC93C>{word}</color>";

    /// <summary>How a written word is asked for: "Find the word kite", "Find the words table tennis".</summary>
    public static string FindTheWord(string text) => $"Find the word{(text.Contains(' ') ? "s" : "")} {Marked(text)}";

    /// <summary>From the third camp on the word to be read is only heard after the first question: whoever sees it written below doesn't read, but compares shapes.</summary>
    static Question[] ToBeRead(IEnumerable<Question> questions)
    {
        Question[] all = [.. questions];
        if (Lesson.Number.Camp < 3) return all;
        foreach (var question in all.Skip(1)) question._questionText = MarkedWord().Replace(question._questionText!, "…");
        return all;
    }

    [GeneratedRegex(@"<color=[^>]*>[^<]*</color>\.?")]
    private static partial Regex MarkedWord();

    [GeneratedRegex(@"\[[^\]]*\]\.?")]
    private static partial Regex WordToRead();

    /// <summary>A question. Where a table of the script knows the answers, it names none. A [word] in brackets is heard, but not seen: it is what must be read.</summary>
    public static Question Ask(string line, string answer = "", string? wrong = null) => new()
    {
        _questionText = WordToRead().Replace(line, "…"),
        _questionAudio = Spoken(SentenceScenes.Whole(line)),
        _answer = answer,
        _wrongDescription = wrong,
        _wrongAudio = wrong is null ? null : Spoken(wrong),
    };

    /// <summary>A dialogue turn, each line with its own voice.</summary>
    public static TalkModel Turn(params (string Voice, string Line)[] lines) => new()
    {
        contentList = [.. lines.Select(l => l.Line)],
        clipList = [.. lines.Select(l => Spoken(l.Line, l.Voice))],
    };

    // Cards.

    /// <summary>A white card: first the "right" mark, then the face with "Image" and "text", and the "wrong" sign on top.</summary>
    public static Node CardNode(string name, float width = 350, float height = 400, float x = 0, float y = 0) => Group(name, x, y, width, height,
        new Shape { Radius = 50, Shadow = 12 },
        RightMark(width, height),
        Group("face", 0, 0, width, height, Face(width, height)),
        WrongSign(Math.Min(width, height) * .5f));

    static Node[] Face(float width, float height) =>
    [
        new Node("Image") { With = { new Picture { Touchable = false } } }.Fill(Math.Min(width, height) * .06f),
        new Node("text") { With = { new Label("", height * .24f) { Weight = 800, LineHeight = .8f, Touchable = false } } }.Fill(12),
    ];

    /// <summary>Something to tap, with "Image" and "text" for its <see cref="TapItem"/>, and both marks.</summary>
    public static Node ItemNode(string name, float width = 350, float height = 400, float x = 0, float y = 0) =>
        Group(name, x, y, width, height, [new Shape { Radius = 50, Shadow = 12 }, new Button(), .. Face(width, height), RightMark(width, height), WrongSign(Math.Min(width, height) * .5f)]);

    /// <summary>A golden frame with stars at its corners; what it marks grows and sparkles. What stays marked keeps a small star.</summary>
    public static Node RightMark(float width, float height)
    {
        var star = Math.Min(64, width * .3f);
        return Later(Group("right", 0, 0, width + 24, height + 24,
        [
            new Shape { Color = Color.Clear, Radius = 56, Border = 16, BorderColor = Color.Yellow, Touchable = false },
            new Sparkling(),
            new PopUp(),
            .. Corners.Select(corner => Pic("⭐", corner.X * width / 2, corner.Y * height / 2, star).Leaves(Sparkling.Framed)),
            Keepsake(width * .5f - 10, 10 - height * .5f, Math.Min(width, height)),
        ]));
    }

    /// <summary>The star that stays when the frame has gone.</summary>
    internal static Node Keepsake(float x, float y, float size) => Later(Sparkling.Keepsake, Pic("⭐", x, y, Math.Clamp(size * .26f, 28, 56)));

    static readonly Vector2[] Corners = [new(-1, 1), new(1, 1), new(1, -1), new(-1, -1)];

    /// <summary>Nothing to see: what it marks, or lies upon, shakes its head for a moment.</summary>
    public static Node WrongSign(float size) => Later(Group("wrong", 0, 0, size, size, new HeadShake()));

    static readonly Vector2 BoardMiddle = new(195, 125);

    const int InOneRow = 4;
    const float MoreBoard = 150;

    /// <summary>What cards hang on, beside the friend who asks: a blackboard at school, a wooden frame elsewhere. It reaches further down for two rows.</summary>
    public static Node Board(int cards = 1)
    {
        var (surface, deep) = Lesson.Here is Place.Room or Place.Classroom or Place.SchoolYard ? ((Color)"#2F7D5C", (Color)"#28694E") : ((Color)"#FFF6E0", (Color)"#FFE9C2");
        var more = cards <= InOneRow ? 0 : MoreBoard;
        // The classroom has a blackboard of its own, which it covers.
        var higher = Lesson.Here == Place.Classroom ? 16 : 0;
        return Group("board", BoardMiddle.X, BoardMiddle.Y + (higher - more) / 2, 1430, 566 + higher + more,
            new Shape { Color = "#D69A66", Radius = 40, Touchable = false },
            new Surface { Kind = -1 },
            new Node("surface") { With = { new Shape { Color = surface, Bottom = deep, Radius = 20, Touchable = false } } }.Fill(26));
    }

    /// <summary>The friend who leads through the part stands at the left.</summary>
    public static Node Host(Pose pose = Pose.Point, Sprite? holds = null)
    {
        var who = Lesson.Host == "" ? "fox" : Lesson.Host;
        // An animal that is a picture as it is takes more room.
        return Friend(who, Role.Of(who).HasFace ? -730 : -700, holds is null ? pose : Pose.Stand, holds: holds);
    }

    // Where among the cards or places is the one that an answer names?
    static int Find(Card[] among, string name) => Array.FindIndex(among, c => c._identifier == name) is >= 0 and var index ? index
        : throw new SceneException($"an answer names \"{name}\", but there is only {string.Join(", ", among.Select(c => $"\"{c._identifier}\""))}");

    public static Card CardOf(Word word) => new() { _sprite = word.Picture, _identifier = word.Text };

    /// <summary>Makes it the closing quiz, with a counter. One mistake a question is forgiven; after a second one the next question comes, so that prizes are earned.</summary>
    /// <param name="grows">What grows with every right answer. The lesson chooses, unless it is named.</param>
    public static Node WithCounter(Node scene, QuizPart part, Grows? grows = null)
    {
        (part.partType, part.wrongMaxCount) = (Part.Type.quiz, 1);
        (part.countStartPos, part.counterTargetPos) = CounterPlaces(scene);
        Plant(scene, grows);
        return scene;
    }

    /// <summary>The same for a script that knows itself what it forgives.</summary>
    public static Node WithCounter(Node scene, CountingLevel part, Grows? grows = null)
    {
        part.partType = Part.Type.quiz;
        (part.countStartPos, part.counterTargetPos) = CounterPlaces(scene);
        Plant(scene, grows);
        return scene;
    }

    static (Node From, Node To) CounterPlaces(Node scene)
    {
        Approaches(scene);
        return (scene.Add(Group("counter from", 1300, 462, 0, 0)), scene.Add(Group("counter to", LessonScene.CounterPlace.X, LessonScene.CounterPlace.Y, 0, 0)));
    }

    /// <summary>Something grows in this quiz, too, whose script keeps the counter itself.</summary>
    public static Node WithGrowth(Node scene, Grows grows)
    {
        Plant(scene, grows);
        return scene;
    }

    /// <summary>One line after the other, each with its own page.</summary>
    public static Node Story(params (string Line, Node Page)[] pages)
    {
        var part = Script(new IntroPart());
        Tell(part, [.. pages.Select(p => p.Line)]);
        return Scene(part, pages.Select(p => p.Page));
    }
}
