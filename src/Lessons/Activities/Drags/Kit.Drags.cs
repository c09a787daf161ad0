using static Kestova.Engine.Make;

namespace Kestova.Lessons;

// Cards to drag and places for them.
public static partial class Kit
{
    /// <summary>The frame that is a card's home, with the card in it.</summary>
    public static Node Home(Node card, float x = 0, float y = 0)
    {
        var frame = Group($"home of {card.Name}", x, y, card.Width, card.Height, new Shape { Color = Color.Ink.Fade(.07f), Radius = 44, Touchable = false }, new Surface { Material = Material.Hollow }, card);
        card.Position = Vector2.Zero;
        return frame;
    }

    /// <summary>A card with a picture, or with its name, and a wrong sign. It grows and shrinks with the place that it comes to lie in.
    /// Cards in a row write equally large when they know their longest word.</summary>
    public static Node DragCard(string name, float width, float height, Sprite? picture = null, int longest = 0)
    {
        var card = new Node(name)
        {
            Size = new(width, height),
            With = { new Node("back") { With = { new Shape { Radius = 44, Shadow = 10 } } }.Fill(), new Node("face") { With = { Face(width, height) } }.Fill(), WrongSign(height * .6f) },
        };
        card["face"]["text"].Get<Label>()!.FontSize = Math.Min(height * .5f, width * 1.65f / Math.Max(longest, Longest(name)));
        card["face"].ShowFace(picture, name);
        return card;
    }

    /// <summary>A thing to drag as it is, without a card.</summary>
    public static Node Loose(string name, Sprite picture, float size) => Loose(name, Pic(picture, 0, 0, size), size);

    public static Node Loose(string name, Node look, float size) => Group(name, 0, 0, size, size, new Shape { Color = Color.Clear }, look, WrongSign(size * .6f));

    /// <summary>A card that lies in its home becomes the thing that is on it.</summary>
    public static Node AsThing(this Node home)
    {
        foreach (var shape in new[] { home, home[0]["back"] }.Select(n => n.Get<Shape>()!)) (shape.Color, shape.Border, shape.Shadow) = (Color.Clear, 0, 0);
        home[0]["face"]["Image"].Zoom = 1.15f;
        return home;
    }

    // The letters of the longest word; between words a line may break.
    internal static int Longest(string text) => text.Split(' ').Max(word => word.Length);

    /// <summary>An empty place for a card, perhaps with the shadow of what belongs there.</summary>
    public static Node Gap(string name, float width, float height, Sprite? shadow = null, float y = 0)
    {
        var gap = Group(name, 0, y, width, height, new Shape { Color = Color.White.Fade(.85f), Radius = 44 }, new Surface { Material = Material.Hollow });
        if (shadow is not null) gap.Add(ShadowOf(shadow, height * .68f));
        return gap;
    }

    /// <summary>What a thing throws on a wall or a sheet, so dark: 1 is black.</summary>
    public static Node ShadowOf(Sprite picture, float size, float dark = .3f) => Pic(picture, 0, 0, size).Lit(Color.Black.Fade(dark));

    /// <summary>Cards to drag, each in a frame that stays.</summary>
    /// <param name="atOnce">Where there are more, only so many are seen with each question, in the first places.</param>
    public static Node CardsToDrag(CardDragPart part, IReadOnlyList<(string Name, Sprite Picture)> things, float size, Func<int, Vector2> place, int atOnce = int.MaxValue)
    {
        part.dragItems = [.. things.Select(t => new Card { _identifier = t.Name, _sprite = t.Picture, _rightdescription = t.Name })];
        part.dragItemList = [.. things.Select(t => DragCard(t.Name, size, size, t.Picture))];
        Node[] homes = [.. part.dragItemList.Select((card, i) => i < atOnce ? Home(card, place(i).X, place(i).Y) : Later(Home(card)))];
        return Group("things", 0, 0, 0, 0, [atOnce < things.Count ? FewAtOnce.Of(part.dragItemList, homes, atOnce) : null, .. homes]);
    }

    /// <summary>Where they belong: each place is called by its answer.</summary>
    public static void PlacesFor(CardDragPart part, params IReadOnlyList<Node> places)
    {
        part.slotItems = [.. places.Select(p => new Card { _identifier = p.Name })];
        part.slotItemList = [.. places];
    }

    /// <summary>A figure that takes cards, with whatever it has already or gets later.</summary>
    public static Node Taker(string name, Sprite picture, float size, params IEnumerable<Node> with) =>
        Group(name, 0, 0, size, size, [new Shape { Color = Color.Clear }, Pic(picture, 0, 0, size), .. with]);

    /// <summary>
    /// Cards in a row below, places in a row above, and lines that ask for one pair each: <c>("Feed the cat.", "fish,cat")</c>.
    /// A place is called by its node's name. It takes the cards itself, or its child "gap" does.
    /// </summary>
    public static Node DragThem(CardDragPart part, IReadOnlyList<Card> cards, IReadOnlyList<Node> looks, IReadOnlyList<Node> places, params IEnumerable<(string Line, string Answer)> questions)
    {
        part.dragItems = [.. cards];
        part.dragItemList = [.. looks];
        part.slotItems = [.. places.Select(place => new Card { _identifier = place.Name })];
        part.slotItemList = [.. places.Select(place => place.Child("gap") ?? place)];
        part.problems = [.. questions.Select(q => Ask(q.Line, q.Answer))];
        // Places are cards, or takers, who stand on a long table.
        const float table = -70;
        var stands = places.All(place => place.Get<Shape>() is { Color.A: 0 } && place[0].Get<Picture>() is not null);
        return On(Lesson.Here, Scene(part,
            [new Backdrop(Lesson.Here) { IsCalm = true }, .. stands ? LongTable(-930, 930, table) : [],
            Group("places", 0, stands ? table + places.Max(p => p.Height) * .46f : 215, 1800, 400, [Spread(places, 150), .. places]),
            Group("cards", 0, -220, 1800, 210, [Spread(looks, 100), .. looks.Select(card => Home(card))])]));
    }

    /// <summary>A row with as much room between its things as there is.</summary>
    static Row Spread(IReadOnlyList<Node> things, float most) => new() { Spacing = new(Math.Clamp((1800 - things.Sum(t => t.Width)) / (things.Count + 1), 40, most), 0) };

    /// <summary>The hand of a demonstration. Its tip points to the lower half of a card, so that a letter above it can be read.</summary>
    public static Node Finger()
    {
        var finger = Pic("👆", 820, -40, 170);
        finger.Pivot = new(.38f, 1.2f);
        return finger;
    }

    /// <summary>Lets a part play somewhere else than its lesson says.</summary>
    public static Node On(Place place, Node scene)
    {
        if (scene.Get<Backdrop>() is { } old) old.Place = place;
        else scene.Add(new Backdrop(place));
        // Scenery for the evening has a sky of its own.
        if (scene.Child("scenery")?.Get<Backdrop>() is { } evening) evening.Place = place;
        return scene;
    }

    /// <summary>
    /// Written words to put on their pictures, each of which has the stage to itself. A word's question asks for it, or it is simply named. As soon as it lies there, its sentence is said, and the picture makes room for what <paramref name="does"/> shows:
    /// <c>Friend("fox", 0, Pose.Drink, .5f, -120)</c> or <c>Pic("🪁", 0, 0, 290)</c> are twice as large there.
    /// </summary>
    /// <param name="places">Where each of them is; after the last one it begins anew.</param>
    public static Node NameThem(IReadOnlyList<Backdrop> places, IReadOnlyList<Word> words, params IReadOnlyList<Node> does)
    {
        const float middle = -150, feet = -335, foot = -120, nearer = 2.3f;
        var part = Script(new NamedHere());
        var scene = MissingWords.Ask(part, places[0].Place, [.. words.Select((w, i) =>
        {
            var (waits, then) = Pair(w, does.ElementAtOrDefault(i));
            return (w.Question == "" ? Wanted(w.Text, i) : w.Question, w.Text, Others(i), w.Sentence == "" ? Capital(w.Text) + "!" : w.Sentence, Seen(i, waits), Seen(i, then));
        })]);
        part.problems = ToBeRead(part.problems);
        return scene;

        string Others(int i) => string.Join(", ", Enumerable.Range(1, Math.Min(2, words.Count - 1)).Select(n => words[(i + n) % words.Count].Text));

        string Wanted(string word, int i) => i == 0 ? $"{FindTheWord(word)}. Put {(word.Contains(' ') ? "them" : "it")} on the picture."
            : i == words.Count - 1 ? $"And the last one: {Marked(word)}." : i % 2 == 0 ? $"{FindTheWord(word)}." : $"Now find {Marked(word)}.";

        // Whoever will have to do with it looks at it, else the lesson's guest. Pictures with names of their own often have friends in them.
        (Node Waits, Node Then) Pair(Word word, Node? does)
        {
            does ??= Standing(word.Picture, 0, 290);
            var who = WhoIsIn(does);
            if (word.Picture.Name.Any(char.IsAsciiLetter) || who == word.Picture.Name) return (Standing(word.Picture, 0, 290), does);
            Node Onlooker(Pose pose) => Friend(who ?? Lesson.Guest, -190, pose, .52f / Math.Max(1, Role.Of(who ?? Lesson.Guest).Size), foot);
            return (AsOne(Onlooker(Pose.Think), Standing(word.Picture, 105, 265)),
                who is not null ? does : AsOne(Onlooker(Pose.Cheer), new Node("beside") { Position = new(105, (1 - .85f) * foot), Scale = new(.85f), With = { does } }));
        }

        static string? WhoIsIn(Node scene) => scene.AllBelow<Actor>().FirstOrDefault()?.Who
            ?? scene.AllBelow<Picture>().Select(p => p.Sprite!.Name.Split('/')).FirstOrDefault(name => name[0] == "doing")?[1];

        static Node Standing(Sprite picture, float x, float size) => Group(picture.Name, x, foot + size / 2, size, size, new Picture(picture) { Stands = true }, new Hop());

        // Now from further away, now from near by, and from another side.
        Node Seen(int i, Node piece)
        {
            var place = places[i % places.Count];
            var (zoom, x) = (i % 3) switch { 0 => (1.5f, 0f), 1 => (2.1f, 500), _ => (1.8f, -400) };
            return Headroom.Arrange(View(new(place.Place, place.Mood) { Without = place.Without }, zoom, x, 60 * zoom + 60,
                new Node("there") { Position = new(middle, feet - foot * nearer), Scale = new(nearer), With = { piece } }));
        }
    }

    /// <summary>Each word is told with its picture; then every picture goes onto its shadow. A pointer shows first how that is done.</summary>
    /// <param name="quick">The pointer takes less time.</param>
    /// <param name="riddles">What is asked. Without them what was told is asked again, unless it names its word.</param>
    /// <param name="besides">Two more pictures that nobody asks for. Their shadows come at the end, where the last one would be left alone.</param>
    public static Node Shadows(IReadOnlyList<Word> words, bool quick = false, IReadOnlyList<string>? riddles = null, IReadOnlyList<Sprite>? besides = null)
    {
        IntroDragPart part = quick ? Script(new IntroDragPart_MultiTutorial()) : Script(new IntroDragPart());
        part.isGlad = part.isNear = part.isTutorial = true;
        part.introSectionCount = words.Count - 1;
        Tell(part,
        [
            .. words.Select(w => w.Sentence),
            "Look! Everything has a shadow.",
            .. riddles ?? [.. words.Select(w => w.Sentence.Contains(w.Text, StringComparison.OrdinalIgnoreCase) ? $"Find the shadow of the {w.Text}." : w.Sentence)],
        ]);
        return On(Lesson.Here, Scene(part, [.. words.Select(TellPage), ShadowBoard(part, words, besides ?? []).With(Later("guests", Group("", 0, 0, 0, 0, Guests(words))))])).WithoutCards(ShadowPlay.Sheet);
    }

    // When the play is over, friends come who aren't in it, and clap.
    static IEnumerable<Node> Guests(IReadOnlyList<Word> words)
    {
        string[] friends = ["pip", "bear", "mouse", "fox", "panda", "rabbit", "jun", "owl"];
        // Others in each lesson.
        friends = [Host().Name, .. friends[(words[0].Text.Length % friends.Length)..], .. friends];
        Pose[] poses = [Pose.Cheer, Pose.Clap, Pose.Dance, Pose.Clap, Pose.Cheer];
        return friends.Distinct().Where(friend => words.All(w => w.Text != friend)).Zip(poses, (friend, pose) => (friend, pose)).Select((guest, i) => Friend(guest.friend, -640 + 320 * i, guest.pose, .58f));
    }

    // The exercise of a drag practice: pictures, and a shadow for each.
    static Node ShadowBoard(IntroDragPart part, IReadOnlyList<Word> words, params IReadOnlyList<Sprite> besides)
    {
        var size = Math.Min(310, 1800f / words.Count - 40);
        Word[] all = [.. words, .. besides.Select(picture => new Word(picture.Name, picture))];
        part.cards = [.. all.Select((word, i) => DragCard(word.Text, size, size, word.Picture).Add(new Item { itemType = (Item.ItemType)(i + 1) }))];
        Node[] shadows = [.. all.Select((word, i) => Gap($"shadow {i + 1}", size, size, word.Picture))];
        foreach (var (shadow, card) in shadows.Zip(part.cards)) shadow.Add(new Slot { acceptedItemType = card.itemType });
        part.answerTypeList = [.. part.cards[..words.Count].Select(c => c.itemType)];
        part.itemTranforms = [.. part.cards.Select(c => Home(c.Node))];
        // What is shown isn't asked for next.
        var shown = Math.Min(2, words.Count - 1);
        if (part.isTutorial) (part.firstObj, part.secondObj, part.cursorObj) = (part.cards[shown].Node, shadows[shown], Finger());
        if (part is { isNear: true, cursorObj: { } finger }) finger.Scale = new(.6f);
        return Later(Group("excercise", 0, 0, 1800, 800, part.isNear ? new InThrees() : null,
            Group("shadows", 0, 235, 1800, size, [new Row { Spacing = new(40, 0) }, .. shadows[..words.Count]]),
            besides.Count == 0 ? null : Group("besides", 0, 235, 1800, size, shadows[words.Count..]),
            Group("homes", 0, -195, 1800, size, [new Row { Spacing = new(40, 0) }, .. part.itemTranforms]),
            part.cursorObj));
    }

    /// <summary>A quiz in two segments: pictures go onto their shadows; then their words are told and asked for.</summary>
    /// <param name="besides">More pictures that nobody asks for. The lesson finds places for their shadows.</param>
    public static Node ShadowsAndQuestions(IReadOnlyList<Word> words, params IReadOnlyList<Sprite> besides)
    {
        var questions = Later(TellAndTest(words, part: new IntroTestQuizPart()));
        // Both play in the same place.
        questions.Remove(questions.Get<Backdrop>()!);
        var part = Script(new GladSegmentPart { m_nextObject = questions });
        Tell(part, ["Look! Everything has a shadow.", .. words.Select(w => $"Find the shadow of the {w.Text}.")]);
        var opening = Later("fScreen", Group("", 0, 0, World.Width, World.Height, Host(), Later(Friend(Lesson.Guest, 730, Pose.Cheer)),
            Group("shadows", 0, 80, 1100, 600, words.Select((w, i) => Group(w.Text, SideBySide(words.Count, 1100f / words.Count).ElementAt(i), 0, 300, 300, new PopUp(), ShadowOf(w.Picture, Math.Min(300, 1000f / words.Count)))))));
        return On(Lesson.Here, Scene(Script(new DragNextIntroTapQuizPart()), Later(Scene(part, opening, ShadowBoard(part, words, besides))), questions));
    }
}
