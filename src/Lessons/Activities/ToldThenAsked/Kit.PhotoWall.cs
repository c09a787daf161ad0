using static Kestova.Engine.Make;

namespace Kestova.Lessons;

/// <summary>A page that tells a word, and what happened there next, with what is said to that: <c>(View(…), "Run, Mouse!", View(…))</c>.</summary>
public sealed record PhotoPage(Node Told, string? Said, Node Next)
{
    public static implicit operator PhotoPage((Node Told, string Said, Node Next) page) => new(page.Told, page.Said, page.Next);

    /// <summary>The same happens once more.</summary>
    public static implicit operator PhotoPage(Node told) => new(told, null, told);
}

public static partial class Kit
{
    /// <summary>
    /// Words are told on whole pages. Then photos of these hang on the wall, three at a time, and one is asked for:
    /// it comes alive, grows to the whole stage and shows what happened next. It hangs there as before when another one is asked for, so that nobody sees which ones are left.
    /// </summary>
    /// <param name="pages">One for each word. Its sentence is told there. Nobody asks for two more: their photos hang beside the last right one, since all others have been found by then.</param>
    public static Node PhotoWall(string who, Place wall, IReadOnlyList<Word> words, params IReadOnlyList<PhotoPage> pages) =>
        AskOnPages(wall, who, AskedOnPhotos(wall, [.. words.Select(word => (word.Question, word.Text))], pages))
            .After([.. words.Zip(pages, (word, page) => (new[] { (who, word.Sentence) }, page.Told))]);

    /// <summary>Its questions alone, for a script and a story of your own.</summary>
    public static QuestionPage[] AskedOnPhotos(Place wall, IReadOnlyList<(string Line, string Answer)> questions, IReadOnlyList<PhotoPage> pages)
    {
        PhotoPage[] besides = [.. pages.Skip(questions.Count)];
        // So large that heads and words are whole on all of them.
        Area[][] whole = [.. pages.Select(page => FacesAndWords(page.Told, isOver: true))];
        var large = new[] { .478f, .45f, .42f, .39f }.MaxBy(size => (-whole.Sum(page => Crop(page, PhotoWidth / size).Cut), size));
        // The first question isn't about the first word.
        var count = Math.Min(questions.Count, pages.Count);
        int[] asked = [.. Enumerable.Range(0, count).Select(i => (i * 2 + 1) % (count + 1 - count % 2)).Where(i => i < count).Distinct()];
        return [.. asked.Select((right, n) => new QuestionPage(questions[right].Line, questions[right].Answer, Page(new Backdrop(wall) { IsCalm = true }, Hung(right, n)), pages[right].Said))];

        // What has been found covers the other photos.
        IEnumerable<Node> Hung(int right, int question)
        {
            const float step = 626;
            (string Name, PhotoPage Page)[] others = question == count - 1 && besides.Length > 0
                ? [.. besides.Select((page, i) => ($"another {i + 1}", page))]
                : [.. Enumerable.Range(0, count - 1).Select(i => (right + 1 + (question + i) % (count - 1)) % count).Take(2).Select(i => (questions[i].Answer, pages[i]))];
            return [.. others.Select((other, i) => PhotoOnWall(other.Name, other.Page.Told, (i * 2 - 1) * step, large)), PhotoOnWall(questions[right].Answer, pages[right].Told, 0, large, pages[right].Next)];
        }
    }

    const float PhotoWidth = 582;

    // Its legs reach from the photo's lower edge to the ground.
    static Node Easel(float x, float edge)
    {
        const string light = "#D9A26C", dark = "#A56B3D";
        var high = edge - Feet + 60;
        Node Leg(float side) => Scenic.Box(x + side * 215, edge - high / 2 + 40, 26, high, 13, light, dark).Turned(side * -9);
        return AsOne(Leg(-1), Leg(1), Scenic.Box(x, edge - 6, PhotoWidth * .9f, 30, 15, light, dark));
    }

    static Node PhotoOnWall(string name, Node page, float x, float large, Node? next = null)
    {
        const float y = 40, rim = 12;
        var (middle, high) = (MiddleOf(page, PhotoWidth / large, isOver: true), World.Height * large);
        Node Hung() => AsOne(Easel(x, y - high / 2 - rim), Scenic.Box(x, y, PhotoWidth + 2 * rim, high + 2 * rim, 34, Color.White).Shaded(8), Group("photo", x, y, PhotoWidth, high, new Mask { Radius = 24 }, Photo(page, -middle * large, 0, World.Width * large)));
        return Spot(name, x, y, PhotoWidth + 2 * rim, high + 2 * rim, Hung(), next is null ? Hung() : Photo(next, x, y, World.Width * large).Moves(0, 0, 0, .5f).Grows(1.04f / large, 0, .5f));
    }
}
