using static Kestova.Engine.Make;

namespace Kestova.Lessons;

// Stories, tours and songs.
public static partial class Kit
{
    /// <summary>Pages on which several friends speak: <c>Story(([("fox", "It snows!"), ("bear", "Let's go out.")], Page(…)), …)</c>.</summary>
    public static Node Story(params IReadOnlyList<((string Who, string Line)[] Lines, Node Page)> pages)
    {
        var part = Script(new IntroModel { frames = [.. pages.Select(p => new FrameModel { contentList = LinesOf(p.Lines), clipList = ClipsOf(p.Lines) })] });
        return Scene(part, pages.Select(p => p.Page));
    }

    /// <summary>A story for scripts that tell one line a page: <c>new C10_L13_V4().Tells(("owl", "You're the planets!", Page(…)), …)</c>.</summary>
    public static Node Tells(this IntroPart part, params IReadOnlyList<(string Who, string Line, Node Page)> pages)
    {
        Tell(part, [.. pages.Select(p => (p.Who, p.Line))]);
        return Scene(part, pages.Select(p => p.Page));
    }

    /// <summary>The same as a film: its pages go on by themselves, and the child leans back.</summary>
    public static Node Film(params IReadOnlyList<((string Who, string Line)[] Lines, Node Page)> pages) => Scene(
        Script(new IntroGroup { data = [.. pages.Select((p, i) => new Data { obj = p.Page, txt = LinesOf(p.Lines), sound = ClipsOf(p.Lines), isAutoLoad = i < pages.Count - 1 })] }),
        pages.Select(p => p.Page));

    static string[] LinesOf((string Who, string Line)[] lines) => [.. lines.Select(l => l.Line)];
    static Clip?[] ClipsOf((string Who, string Line)[] lines) => [.. lines.Select(l => Spoken(l.Line, l.Who))];

    /// <summary>Words side by side, so many on a page. The one that is told lights up; or, <paramref name="appearing"/>, they come one after the other by themselves.</summary>
    public static Node InGroups(IReadOnlyList<Word> words, int perPage = 3, bool appearing = false)
    {
        IntroPart part = appearing ? Script(new IntroTwoPart()) : Script(new IntroMultiPart());
        part.contentList = [.. words.Select(w => w.Sentence)];
        Word[][] pages = [.. words.Chunk(perPage)];
        // Where they come by themselves one clip speaks for the whole page.
        part.clipList = Spoken(appearing ? pages.Select(page => string.Join(" ", page.Select(w => w.Sentence))) : part.contentList);
        var width = Math.Min(430, 1420f / perPage - 36);
        var letters = OneSize(words.SelectMany(w => w.Text.Split(' ')), width - 30, 90);
        return On(Lesson.Here, Scene(part, pages.Select((page, p) => Group("page", 0, 0, World.Width, World.Height, page.Select((word, i) =>
        {
            var x = 200 + SideBySide(page.Length, width + 36).ElementAt(i);
            var mark = RightMark(width, width * 1.3f);
            (mark.Position, mark.Active) = (new(x, 100), p + i == 0 && !appearing);
            return Group(word.Text, 0, 0, World.Width, World.Height, new PopUp(),
                i == 0 ? Host() : null,
                Panel("card", x, 100, width, width * 1.3f, Color.White, Pic(word.Picture, 0, width * .15f, width * .78f), Text(word.Text, letters, 0, -width * .48f, width - 30, weight: 800)),
                appearing ? null : mark);
        })))));
    }

    /// <summary>Friends talk in one large picture, and the view goes close to what they talk about: x and y from the picture's middle, and how large it gets.</summary>
    public static Node LookCloser(Place place, IReadOnlyList<Node> things, params IReadOnlyList<(string Who, string Line, float X, float Y, float Zoom)> talks)
    {
        // At the end the whole picture is seen again.
        NextState[] views = [.. talks.Select(t => ViewOf(t.X, t.Y, t.Zoom)), ViewOf(0, 0, 1)];
        var part = Script(new IntroNavPart { state = views, talks = [.. talks.Select(t => Turn((t.Who, t.Line)))] });
        for (var i = 0; i < talks.Count - 1; i++) part.talks[i].keepPlaying = talks[i].Line.EndsWith('?');
        return Scene(part, [new Node("Main") { With = { new Backdrop(place), things } }.Fill(), .. views.Select(v => v.target)]);
    }

    /// <summary>A closer look at a spot of a large picture, counted from its middle. Its edges are never seen. The view's target belongs on the stage, too.</summary>
    public static NextState ViewOf(float x, float y, float zoom, float seconds = 1.2f) => new()
    {
        scale = zoom,
        time = seconds,
        target = Group("view", Math.Clamp(-x * zoom, -960 * (zoom - 1), 960 * (zoom - 1)), Math.Clamp(-y * zoom, -540 * (zoom - 1), 540 * (zoom - 1)), 0, 0),
    };

    /// <summary>Somebody travels through a landscape, from word to word, and hears about each. When it <paramref name="asks"/>, the child shows the way.</summary>
    public static Node Tour(Sprite traveller, IReadOnlyList<Word> words, bool asks = false)
    {
        var size = Math.Min(300, 1500f / words.Count);
        var part = Script(new IntroWay());
        part.roll = Pic(traveller, -800, 130, size * .62f);
        // It stands on what it visits.
        part.roll.Pivot = new(.5f, -.5f);
        Node[] stops = [.. words.Select((word, i) =>
        {
            Node[] face = asks ? [RightMark(size, size), Pic(word.Picture, 0, 0, size), WrongSign(size * .6f)] : [Figure(word.Picture, 0, 0, size)];
            var stop = Group(word.Text, SideBySide(words.Count, 1640f / words.Count).ElementAt(i), HeightOf(word.Picture, size, i), size, size, [new Shape { Color = Color.Clear }, .. face]);
            return asks ? stop.Calls(part.onCardBtnClick) : stop;
        })];
        if (asks) part.problems = [.. Mixed(words, words.Count).Select(w => Ask(w.Question, w.Text))];
        else
        {
            part.contentList = [.. words.Select(w => w.Sentence)];
            part.audioList = Spoken(part.contentList);
            // It rests while a line is told, travels in silence, and arrives with the next one.
            const float trip = 1.2f;
            part.pause = trip;
            part.rollPos = [.. stops.SelectMany((stop, i) => new PosList[]
            {
                new() { _pos = stop, _time = i == 0 ? 0 : trip },
                new() { _pos = stop, _time = part.audioList[i]!.Length },
            })];
        }
        return On(Lesson.Here, Scene(part, [.. stops, part.roll]));
    }
}
