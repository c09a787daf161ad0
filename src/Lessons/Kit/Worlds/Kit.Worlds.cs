using static Kestova.Engine.Make;

namespace Kestova.Lessons;

/// <summary>The answers of a quiz where they are: what stands around them, to be added first, and a card for each.</summary>
public sealed record Staged(Node Scenery, Node[] Cards)
{
    /// <summary>Lets every card call the part's script and hand over its number.</summary>
    public Staged Calls(Action<int> touched)
    {
        for (var i = 0; i < Cards.Length; i++) Kit.Named($"card {i}", Cards[i]).Calls(touched, i);
        return this;
    }

    /// <summary>Lays them in another order, where questions follow their numbers.</summary>
    public Staged Mixed()
    {
        var (places, count) = (Cards.Select(c => c.Position).ToArray(), Cards.Length);
        // The step must share no factor with their number. Six and twelve have none, but seven and thirteen do.
        var step = new[] { 3, 2 }.FirstOrDefault(s => count % s != 0);
        for (var i = 0; i < count; i++) Cards[i].Position = places[step > 0 ? (i * step + 1) % count : (i + 1) * 3 % (count + 1) - 1];
        return this;
    }
}

// Places for answers.
public static partial class Kit
{
    /// <summary>
    /// Two to ten answers in a bus, in balloons … or, up to fourteen, on a washing line, each a card as every quiz expects it. Unless one is named, the lesson's place chooses:
    /// <c>var answers = StageFor(words); Scene(part, [answers.Scenery, Host(), .. answers.Cards])</c>.
    /// </summary>
    /// <param name="written">The cards show the words. The right one turns over to its picture.</param>
    /// <param name="atOnce">So many are seen with a question, and the larger they are. For quizzes with cards.</param>
    public static Staged StageFor(IReadOnlyList<Word> words, Staging? at = null, bool written = false, int atOnce = int.MaxValue) => StageFor([.. words.Select(w => (w.Text, w.Picture))], at, written, atOnce);

    public static Staged StageFor(IReadOnlyList<(string Name, Sprite Picture)> things, Staging? at = null, bool written = false, int atOnce = int.MaxValue)
    {
        atOnce = Math.Min(atOnce, things.Count);
        var staging = at ?? StagingHere;
        // More than that place holds, or words where only things can stand.
        if (atOnce > 10 && (at is null || atOnce > StageSet.Of(staging).Sizes[^1].Most)) staging = Staging.Board;
        var set = StageSet.Of(staging);
        if (!set.HoldsWords && (written || things.Any(t => t.Picture is null))) set = StageSet.Of(staging = Staging.WashingLine);
        var (size, spots) = set.Spread(atOnce);
        var letters = written ? OneSize(things.SelectMany(t => t.Name.Split(' ', '-')), size.Width - 44, 88) : size.Height * .24f;
        var captions = OneSize(things.Select(t => t.Name), size.Width - 30, 54);
        Node[] cards = [.. things.Select((thing, i) =>
        {
            var card = set.Card($"card {i + 1}", staging, size, spots[i % atOnce], written ? thing.Picture : null, letters);
            card["face"].ShowFace(written ? null : thing.Picture, thing.Name);
            if (!written && set.Caption(size, thing.Name, captions) is { } caption) card["face"].Add(caption);
            return card;
        })];
        var scenery = Group("scenery", 0, 0, World.Width, World.Height, [new HoldsAnswers(), atOnce < things.Count ? new FewAtOnce { cards = cards, places = [.. spots.Select(s => s.At)] } : null, set.Mood == Mood.Day ? new Still() : new Backdrop(Lesson.Here, set.Mood), .. set.Scenery(size, spots)]);
        scenery.Lowered = true;
        return new(scenery, cards);
    }

    // The same for cards with sides of their own: what holds them stays where it is.
    static (Node Scenery, Spots Size, Spot[] Spots) Holders(int count, Staging? at = null)
    {
        var set = StageSet.Of(at ?? StagingHere);
        if (!set.HoldsWords) set = StageSet.Of(Staging.WashingLine);
        var (size, spots) = set.Spread(count);
        var scenery = Group("scenery", 0, 0, World.Width, World.Height,
        [
            new HoldsAnswers(),
            set.Mood == Mood.Day ? new Still() : new Backdrop(Lesson.Here, set.Mood),
            .. set.Scenery(size, spots),
            .. spots.Select(s => Group("holder", s.At.X, s.At.Y, size.Width, size.Height, [.. set.Behind(size, s), .. set.Before(size, s)])),
        ]);
        scenery.Lowered = true;
        return (scenery, size, spots);
    }

    [ThreadStatic] static Staging? named;

    static Staging StagingHere => named ?? Chosen.Answers(Lesson.Here, Lesson.Number.Camp, Lesson.Number.Lesson, Lesson.Number.Part, Lesson.IsClosing);

    static Grows GrowsHere => Chosen.Growing(Lesson.Here, Lesson.Number.Camp, Lesson.Number.Lesson);

    /// <summary>Puts something on the stage that grows with every right answer: where the friend stands who leads, who makes room for it.</summary>
    static void Plant(Node scene, Grows? grows)
    {
        var host = Lesson.Host == "" ? "fox" : Lesson.Host;
        // Whoever can be touched is an answer.
        Node[] hosts = [.. scene.AllBelow<Actor>().Where(a => a.Who == host).Select(a => a.Node)
            .Where(friend => friend.Position.X < -600 && friend.Child("right") is null && friend.Above<Button>() is null)];
        var what = grows ?? GrowsHere;
        if (what == Grows.Train && grows is null && !HasRoom(scene, hosts, -930, 920, Ground, Ground + 190)) what = Grows.Robot;
        var isTrain = what == Grows.Train;
        var isBeside = isTrain || HasRoom(scene, hosts, -730, -495, Ground, 150);
        var corner = isBeside ? null : Corner(scene);
        var guests = new[] { Lesson.Guest, "bear", "rabbit", "panda", "pip" }.Where(f => f != host).Distinct().Take(4);
        var growing = new Growing { What = what, Friends = [host, .. guests], Hosts = isBeside ? hosts : [], IsInWindow = !isBeside && corner is null, IsSmall = !isBeside };
        var thing = Group("growing", isTrain ? -800 : -608, Ground, 0, 0, [growing, .. new Builders(host).Of(what)]);
        if (corner is var (feet, zoom))
        {
            // Its clouds and branches reach further than its foot.
            var aside = World.Width / 2 - 190 * zoom;
            feet.X = Math.Clamp(feet.X, -aside, aside);
            if (feet.Y > Horizon) scene.Add(Perch(feet, zoom));
            (thing.Position, thing.Zoom) = (feet, zoom);
        }
        if (!isBeside)
        {
            scene.Add(thing);
            return;
        }
        if (!isTrain)
        {
            // Side by side, they share the room to the left of the answers.
            thing.Zoom = .78f;
            foreach (var friend in hosts) (friend.Position, friend.Size) = (new(-846, Ground - 90), friend.Size * .72f);
        }
        // What a friend points with is seen before it, and a train before the friend.
        var first = hosts.Select(h => TopOf(scene, h)).MinBy(n => n.Index);
        scene.Add(thing, isTrain || first is null ? int.MaxValue : first.Index);
    }

    // Up to here the ground of a place reaches.
    const float Horizon = -90;

    // A shelf on a wall, or a cloud.
    static Node Perch(Vector2 feet, float zoom) => HasWalls(Lesson.Here)
        ? Scenic.Plank(feet.X, feet.Y - 8, 330 * zoom, 26)
        : Pic("☁️", feet.X, feet.Y - 50 * zoom, 380 * zoom);

    /// <summary>What grows in a closing quiz, whole, for the pages of its farewell: <c>Grown(Grows.Ship, "mei", -240, Ground)</c>.</summary>
    /// <param name="friend">Who looks out.</param>
    public static Node Grown(Grows what, string friend, float x, float y, float size = 1)
    {
        Node[] pieces = [.. new Builders(friend).Of(what).Where(p => p.Get<GrownPiece>() is { IsSeed: false, Answer: < GrownPiece.End })];
        foreach (var piece in pieces) piece.Active = true;
        return Group("grown", x, y, 0, 0, pieces).Sized(size);
    }

    static Node TopOf(Node scene, Node thing)
    {
        while (thing.Parent != scene) thing = thing.Parent!;
        return thing;
    }

    // Is nothing to be seen there but landscape and those friends?
    static bool HasRoom(Node scene, Node[] without, float left, float right, float foot, float top) =>
        !Taken(scene, without).Any(area => area.IsOver(Between(left, right, foot, top)));

    static Area Between(float left, float right, float foot, float top) => new(new((left + right) / 2, (foot + top) / 2), new((right - left) / 2, (top - foot) / 2));

    // Where anything is ever seen.
    static Area[] Taken(Node scene, Node[] without)
    {
        foreach (var layout in scene.AllBelow<Layout>()) layout.Arrange();
        return [.. scene.Children.SelectMany(Seen).Where(node => node.Width is > 0 and < World.Width).Select(node => Area.Of(scene, node))];

        // Marks and scenery may reach there, and models are only there to be copied.
        IEnumerable<Node> Seen(Node node) => node.Name is "scenery" or "models" or "right" or "wrong" or "found" || without.Contains(node) ? []
            : node.Components.Any(c => c is Visual and not Backdrop) ? [node, .. node.Children.SelectMany(Seen)] : node.Children.SelectMany(Seen);
    }

    /// <summary>Where the stage is full, there may still be room for something small, on the ground or on a shelf: its feet, and its size.</summary>
    static (Vector2 Feet, float Zoom)? Corner(Node scene)
    {
        const float wide = 290, high = 570, step = 30, aside = 560;
        Area[] taken = [.. Taken(scene, []), .. Outlook.Labels];
        for (var zoom = .78f; zoom > .4f; zoom -= .06f)
        {
            Vector2 half = new(wide * zoom / 2, high * zoom / 2);
            for (var y = Ground + 30; y < 500 - 2 * half.Y; y += step)
            {
                // What it stands on needs room as well.
                var below = y > Horizon ? 65 * zoom : 0;
                for (var x = half.X - 940; x < 940 - half.X; x += step)
                    if (MathF.Abs(x) > aside && !taken.Any(new Area(new(x, y + half.Y - below), half + new Vector2(0, below)).IsOver)) return (new(x, y), zoom);
            }
        }
        return null;
    }
}
