using static Kestova.Engine.Make;

namespace Kestova.Lessons;

// Friends who talk, and act while they do.
public static partial class Kit
{
    /// <summary>
    /// Friends talk and act. Behind a name stands what its owner does, feels and holds; the last text tells what else happens, with commas between:
    /// <code>
    /// Dialogue(
    ///     ("rabbit worried pulls at 🥕", "Help! I can't pull it out!", "🥕, bear surprised"),
    ///     ("bear effort pulls at rabbit", "One, two, three, pull!", "🥕 up 60"),
    ///     ("mouse angry comes", "Hey! That's my carrot!", "rabbit falls, bear falls"));
    /// </code>
    /// Any pose and feeling will do, and any picture: a friend holds it, and alone it stands in the middle. Further words: comes, goes, at 300, at bear, left, right, up 50, down 50, size 1.5, turns 45, becomes 🍰, wears boots, wears 🎩, without boots.
    /// A question leads on to its answer by itself.
    /// </summary>
    public static Node Dialogue(params IReadOnlyList<Said> lines) => Talk(Script(new TalkPart()), lines);

    /// <summary>From that line on, counted from 1, the friends are somewhere else, or it is another hour: <c>.From(7, new(Place.River))</c>.</summary>
    public static Node From(this Node talk, int line, Backdrop place)
    {
        var (pages, friends) = (talk.Get<TalkPart>()!.talks.Length, talk.Children);
        // What shows after the last line stays there, too.
        for (var i = line - 1; i <= pages; i++) friends[i].Fill().Add(new Backdrop(place.Place, place.Mood));
        return talk;
    }

    /// <summary>The same with a script of its own, and with what shows after the talk.</summary>
    public static Node Talk(TalkPart part, IReadOnlyList<Said> lines, Node? then = null)
    {
        part.talks = [.. lines.Select(l => Turn((Teller(l.Who), l.Line)))];
        for (var i = 0; i < lines.Count - 1; i++) part.talks[i].keepPlaying = lines[i].Line.EndsWith('?');
        var directing = new Directing(lines, (i, of) => (i - (of - 1) / 2f) * (of == 2 ? 1160 : 1560f / of));
        var scene = Scene(part, directing.Moments.Select(moment => new Node("page") { With = { new Directed { marks = moment } } }));
        scene.Add(Later("EndFrame", new Node { With = { new Directed { marks = Glad(directing) } } }));
        foreach (var (name, isFriend, mark) in directing.Players) scene.Add(isFriend
            ? Actor(name, mark, directing.Friends, directing.Moments[^1].Find(c => c.who == name)!.size)
            : Thing(name, mark, directing.Size, directing.Moments[0].Exists(c => c.who == name)));
        if (then is not null)
        {
            // Answers take the middle: friends go home, and things are gone.
            then.Add(new Directed { marks = Home(directing) });
            scene.Add(then);
        }
        return On(Lesson.Here, scene);

        static Node Actor(string name, StageMark mark, int friends, float size)
        {
            var node = Friend(name, mark.at.X, mark.pose, size * (friends == 2 ? 1.05f : friends < 5 ? .9f : .8f), mark.at.Y);
            node.Get<Actor>()!.FacesRight = mark.facesRight;
            if (!mark.shown) node.Opacity = 0;
            return node;
        }

        static Node Thing(string name, StageMark mark, float size, bool isThere)
        {
            var node = Group(name, mark.at.X, mark.at.Y, size, size, new Picture(mark.picture) { Touchable = false });
            if (!isThere || !mark.shown) node.Opacity = 0;
            return node;
        }
    }

    /// <summary>A talk with a picture of its own for each line, and one more for its end.</summary>
    public static Node TalkInPictures(IReadOnlyList<(string Who, string Line)> lines, params IReadOnlyList<Node> pictures)
    {
        var part = Script(new TalkPart { talks = [.. lines.Select(line => Turn(line))] });
        foreach (var (line, talk) in lines.Zip(part.talks)) talk.keepPlaying = line.Line.EndsWith('?');
        return Scene(part, [.. pictures.SkipLast(1), Later("EndFrame", pictures[^1])]);
    }

    public static Node TalkInPictures(Node end, params IReadOnlyList<(string Who, string Line, Node Picture)> lines) =>
        TalkInPictures([.. lines.Select(l => (l.Who, l.Line))], [.. lines.Select(l => l.Picture), end]);

    /// <summary>Scenery of a talk, behind its friends: a tree, a table, a mirror …</summary>
    public static Node Behind(this Node talk, params IReadOnlyList<Node> scenery)
    {
        var first = talk.Children.First(child => child.Get<Actor>() is not null).Index;
        foreach (var (i, piece) in scenery.Index()) talk.Add(piece).Index = first + i;
        return talk;
    }

    /// <summary>"bear happy" for "bear happy digs at 300": who speaks, and with what feeling.</summary>
    static string Teller(string who) => string.Join(' ', who.Split(' ').Where((word, i) => i == 0 || Enum.TryParse<Feeling>(word, ignoreCase: true, out _)).Take(2));

    // At the end they are happy together.
    static List<StageMark> Glad(Directing talk) => [.. talk.Moments[^1].Select((mark, i) => mark.picture is not null ? mark
        : new StageMark { who = mark.who, at = mark.at, shown = mark.shown, facesRight = mark.at.X < 0, feeling = Feeling.Happy, pose = i % 2 == 0 ? Pose.Clap : Pose.Cheer, hat = mark.hat, clothes = mark.clothes })];

    static List<StageMark> Home(Directing talk) => [.. talk.Moments[^1].Select((mark, i) => mark.picture is not null
        ? new StageMark { who = mark.who, at = mark.at, picture = mark.picture, shown = false }
        : new StageMark { who = mark.who, at = talk.HomeOf(mark.who), shown = true, facesRight = talk.HomeOf(mark.who).X < 0, hat = mark.hat, clothes = mark.clothes })];
}
