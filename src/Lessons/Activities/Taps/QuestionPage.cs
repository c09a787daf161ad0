using System.Text.RegularExpressions;
using static Kestova.Engine.Make;

namespace Kestova.Lessons;

/// <summary>A question with a page of its own, on which its answers stand: each is a <see cref="Kit.Spot(string, float, float, float, float, Node, IEnumerable{IPiece})"/>. Who is found may reply.</summary>
public sealed record QuestionPage(string Line, string Answer, Node Page, string? Reply = null)
{
    /// <summary>What is said to a mistake.</summary>
    public string? Wrong { get; init; }

    /// <summary>Its answers, right and wrong.</summary>
    public IEnumerable<Node> Spots => Page.Children.Where(piece => piece.Child("right") is not null);

    /// <summary>More to choose from: until the answer is found, all stand beside each other and are equally large. Words of the lesson look as they always do. <c>new QuestionPage(…).Or("train", "🥗")</c></summary>
    public QuestionPage Or(params IReadOnlyList<Sprite> others) => Or([.. others.Select(picture => Kit.Thing(picture.Name, Lesson.PictureOf(picture.Name) ?? picture, 0))]);

    /// <summary>The same for what is more than a picture.</summary>
    public QuestionPage Or(params IReadOnlyList<Node> others)
    {
        var (found, behind) = (Spots.First(spot => spot.Name == Answer)["found"], Spots.First().Index);
        foreach (var other in others)
        {
            // What lies over the answers lies over them, too.
            Page.Add(other.With(new Joins()), behind);
            found.Add(new Instead { of = other });
        }
        return this;
    }

    /// <summary>When the answer is found, this page is there instead of all that it stood among.</summary>
    public QuestionPage Then(Node page)
    {
        var answer = Spots.First(spot => spot.Name == Answer);
        var found = answer["found"];
        found.DestroyChildren();
        foreach (var other in Page.Children.Where(piece => piece != answer && piece.Get<Joins>() is null)) found.Add(new Instead { of = other });
        found.Add(Group("then", 0, 0, World.Width, World.Height, page));
        return this;
    }
}

public static partial class Kit
{
    /// <summary>A quiz that turns a page with each question.</summary>
    /// <param name="replies">Who speaks when something was found.</param>
    public static Node AskOnPages(Place place, string replies, params IReadOnlyList<QuestionPage> pages)
    {
        Deal(pages);
        // Somebody may be the answer on one page and only stand about on another: the answers come first, one for each question.
        var spots = pages.SelectMany(page => page.Spots.Select(spot => new { page.Reply, Spot = spot, page.Answer })).OrderBy(s => s.Spot.Name == s.Answer ? 0 : 1).ToArray();
        var part = Script(new CardQuizPart
        {
            cards = [.. spots.Select(s => new Card { _identifier = s.Spot.Name, _rightdescription = s.Reply, _rightaudio = s.Reply is null ? null : Spoken(s.Reply, replies) })],
            cardTransList = [.. spots.Select(s => s.Spot)],
            problems = [.. pages.Select(page => Ask(page.Line, page.Answer, page.Wrong))],
        });
        if (part is PicturedCards pictured) pictured.obj = [.. pages.Select(page => page.Page)];
        return Whole(On(place, Scene(part, WithEachQuestion(pages.Select(page => page.Page)).Fill())));
    }

    /// <summary>Until the right ones are found, answers wait in other places than their pages were made for. Scripts with scenes of their own ask for it.</summary>
    public static void Deal(IEnumerable<QuestionPage> pages)
    {
        foreach (var page in pages)
        {
            if (page.Spots.FirstOrDefault(spot => spot.Name == page.Answer) is not { } right) continue;
            Node[] answers = [.. page.Spots];
            if (page.Page.Get<HasItsPlace>() is not null || answers.All(answer => answer.Get<Joins>() is null) && ComparesThem().IsMatch(page.Line))
                foreach (var answer in answers) answer.Stays();
            page.Page.Add(new ElsewhereUntilFound { right = right, answers = answers });
        }
    }

    // Which is larger, who sits between them, and who comes first? That stays as it is.
    [GeneratedRegex(@"\b(left|right|between|next to|beside|middle|opposite|across|straight|in front|(the|is|are|comes?) (first|second|third|last)|(bigg|small|tall|long|short|larg|high|low|near|fast|thick|thin|wid)(er|est))\b|\b(first|second|third|last)[?.!]", RegexOptions.IgnoreCase)]
    internal static partial Regex ComparesThem();

    /// <summary>
    /// Written words on a signpost at the right edge of a question's page, where the right one lets something happen:
    /// <c>View(…, [Friend("jun", -400), .. Boards("snow", ["sun", "snow", "rain"], Pic("⛄", 0, 0, 500).Comes(.1f))])</c>.
    /// </summary>
    public static IEnumerable<Node> Boards(string right, IReadOnlyList<string> words, params IReadOnlyList<IPiece?> happens)
    {
        // Not in turn: top, middle, bottom, top would tell the next one.
        words = Among(right, Lesson.Signposts++ * 2 % 5, [.. words.Where(word => word != right)]);
        const float x = 720, width = 430;
        var (first, step, height) = words.Count > 3 ? (280, 170, 140) : (220, 215, 170);
        var letters = OneSize(words, width - 50, words.Count > 3 ? 60 : 66);
        return words.Select((word, i) =>
        {
            var y = first - i * step;
            // Its post reaches to the next one, or into the ground.
            var (top, foot) = (y + height / 2 + 40, i < words.Count - 1 ? y - height / 2 - 50 : -600);
            Node Post() => Scenic.Plank(x, (top + foot) / 2, 44, top - foot);
            Node Board() => Group("sign", x, y, width, height, new Shape { Color = Scenic.Pastels[i], Radius = 34, Shadow = 10 }, Text(word, letters, 0, 0, width - 30, height, weight: 800));
            return Spot(word, x, y, width, height, AsOne(Post(), Board()), word == right ? [.. happens, Post(), Board().Grows(1.08f, .1f, .3f)] : []);
        })
        // What happens never hides the others.
        .OrderByDescending(board => board.Name == right);
    }

    /// <summary>
    /// A question whose [word] is heard, and read on one of three boards, or of four. The line tells who needs it, and on the page that happens:
    /// <c>ToRead("It's raining! Where's my [umbrella]?", "hat, moon", "Now my feet are wet.", Page(…), Pic("☂️", 0, 200, 600))</c>.
    /// </summary>
    public static QuestionPage ToRead(string line, string others, string told, Node page, params IReadOnlyList<IPiece?> happens)
    {
        var word = SentenceScenes.Found(line);
        return ToRead(word, [word, .. others.Split(", ")], line, told, page, happens);
    }

    /// <summary>The same where something, or somebody, only waits until the word is read: then this is there instead.</summary>
    public static QuestionPage ToRead(string line, string others, string told, Backdrop place, float zoom, Node waits, params IReadOnlyList<IPiece?> then) =>
        // Each word is seen on another side of its place.
        ToRead(line, others, told, View(place, zoom, (NextQuestion() * 2 % 5 - 2) * 280 * (zoom - 1), AtFeet(zoom), waits), [new Instead { of = waits }, .. then]);

    /// <summary>A riddle whose answer is read.</summary>
    public static QuestionPage ToRead(string word, IReadOnlyList<string> words, string line, string? told, Node page, params IReadOnlyList<IPiece?> happens)
    {
        foreach (var board in Boards(word, words, happens)) page.Add(board);
        return new(line, word, page, told);
    }
}
