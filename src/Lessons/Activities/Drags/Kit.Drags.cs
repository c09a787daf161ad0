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

    // The letters of the longest word; between words a line may break.
    internal static int Longest(string text) => text.Split(' ').Max(word => word.Length);

    /// <summary>An empty place for a card, perhaps with the shadow of what belongs there.</summary>
    public static Node Gap(string name, float width, float height, Sprite? shadow = null, float y = 0)
    {
        var gap = Group(name, 0, y, width, height, new Shape { Color = Color.White.Fade(.85f), Radius = 44 }, new Surface { Material = Material.Hollow });
        if (shadow is not null) gap.Add(ShadowOf(shadow, height * .68f));
        return gap;
    }

    public static Node ShadowOf(Sprite picture, float size) => Tinted(picture, 0, 0, size, Color.Black.Fade(.3f));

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
    public static Node DragThem(CardDragPart part, IReadOnlyList<Card> cards, IReadOnlyList<Node> places, params IEnumerable<(string Line, string Answer)> questions)
    {
        var size = Math.Min(210, 1600f / cards.Count - 40);
        return DragThem(part, cards, [.. cards.Select(card => DragCard(card._identifier, size, size, card._sprite))], places, questions);
    }

    /// <summary>The same with cards that look as they like.</summary>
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

    /// <summary>Before a drag quiz begins, a pointer carries a card to its place.</summary>
    public static Node WithDragTutorial(Node scene, string line, string answer)
    {
        var part = scene.Get<CardDragPart>()!;
        var names = answer.Split(',');
        part.isTutorial = true;
        part.problems = [Ask(line, answer), .. part.problems];
        part.firstObj = part.dragItemList[Find(part.dragItems, names[0])];
        part.secondObj = part.slotItemList[Find(part.slotItems, names[^1])];
        part.cursorObj = scene.Add(Finger());
        return scene;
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

    // Whole parts.

    /// <summary>Letter cards, and a gap for each letter of the word. Other letters may lie among them.</summary>
    public static Node Spell(Word word, string others = "")
    {
        var letters = string.Concat(word.Text.ToLowerInvariant().Where(char.IsLetter));
        var step = Math.Min(270, 1340f / letters.Length);
        var size = step * .85f;
        string[] which = ["first", "second", "third", "fourth", "fifth", "sixth", "seventh", "eighth", "ninth", "tenth", "eleventh", "twelfth"];
        // In the order of the alphabet they don't tell the word.
        var scene = DragThem(Script(new GladDragPart { holdsFast = true }), [.. (letters + others).Order().Select(letter => new Card { _identifier = $"{letter}" })],
            [.. letters.Select((_, i) => Gap(which[i], size, size))],
            letters.Select((letter, i) => ($"The {which[i]} letter is {char.ToUpperInvariant(letter)}.", $"{letter},{which[i]}")));
        var row = scene["places"];
        row.Get<Row>()!.Spacing = new(step - size, 0);
        var engine = Panel("picture", 0, 0, 290, 290, Color.White, Pic(word.Picture, 0, 0, 235));
        row.Add(engine, 0);
        // The picture pulls the letters like a train.
        engine.Add(Group("engine", 0, 0, 0, 0, Scenic.Box(85, 168, 54, 70, 10, "#E5484D"), Scenic.Box(85, 205, 84, 24, 10, "#7A2436"), Wheels(290, "#E5484D")));
        foreach (var (i, gap) in row.Children.Skip(1).Index()) gap.Add(Wheels(size, Scenic.Strong[i % 5]));
        scene.Add(Group("bridge", 0, 0, 0, 0, [.. Viaduct(), Flat("rails", 0, 30, World.Width, 14, "#7A6A5C", 7)]), row.Index);
        return scene;

        // Its arches stand behind the letters that wait.
        static IEnumerable<Node> Viaduct() => new[] { -720, -240, 240, 720 }.Select(x =>
            Scenic.Cut("M -242 -24 L 242 -24 L 242 375 L 196 375 L 196 190 Q 190 42 0 36 Q -190 42 -196 190 L -196 375 L -242 375 Z", 0, "#E3D6C8", "#CDBBA9").At(x, 0).Floating());

        // All stand on the same rails, however large they are.
        static Node Wheels(float wide, Color color) => Group("wheels", 0, 0, 0, 0,
        [
            Scenic.Box(0, (-wide / 2 - 150) / 2, wide, Math.Max(24, 150 - wide / 2), 10, color),
            .. new[] { -1, 1 }.Select(side => Scenic.Oval(side * wide * .28f, -150, 58, 58, "#4A4E63", Color.Ink)),
        ]);
    }

    /// <summary>
    /// Several words to spell, one after the other, each with letters that don't belong to it: <c>SpellThem((melt, "ao"), (heat, "i"))</c>.
    /// A word's question asks for it, and its sentence closes it.
    /// </summary>
    public static Node SpellThem(params IReadOnlyList<(Word Word, string Others)> words)
    {
        var stages = words.Select(w =>
        {
            var scene = By(new SpellPart(), () => Spell(w.Word, w.Others));
            var part = scene.Get<SpellPart>()!;
            // Its letters name themselves when they have found their place.
            foreach (var (i, question) in part.problems.Index()) (question._questionText, question._questionAudio) = i > 0 || w.Word.Question == "" ? (null, null) : (w.Word.Question, Spoken(w.Word.Question));
            part.replies = [.. part.problems.Select((q, i) => i == part.problems.Length - 1 && w.Word.Sentence != "" ? w.Word.Sentence : char.ToUpperInvariant(q._answer[0]) + ".")];
            part.replyClips = Spoken(part.replies);
            return scene;
        }).ToArray();
        foreach (var (stage, next) in stages.Zip(stages.Skip(1))) stage.Get<SpellPart>()!.next = next;
        return Scene(Script(new Stages()), stages.Select((stage, i) => i == 0 ? stage : Later(stage)));
    }

    /// <summary>What happens with each word of <see cref="SpellThem"/>. It is behind a curtain already, and each letter opens a part of that.</summary>
    public static Node AndThere(this Node spelling, params IReadOnlyList<Node> pages)
    {
        foreach (var (stage, page) in spelling.Children.Where(child => child.Get<SpellPart>() is not null).Zip(pages))
        {
            stage.Get<SpellPart>()!.alive = page;
            stage.Add(Later(page), stage["places"].Index);
            // Here nothing drives.
            stage["bridge"].Destroy();
            var (row, cards) = (stage["places"], stage["cards"]);
            var clue = row.Children[0].AllBelow<Picture>().First().Sprite!;
            row.Children[0].Destroy();
            foreach (var gap in row.Children) gap["wheels"].Destroy();
            const float letter = 150;
            row.Scale = new(letter / row.Children[0].Height);
            cards.Scale = new(Math.Min(1, letter / cards.Children[0].Height));
            (row.Position, cards.Position) = (new(0, -160), new(0, -325));
            stage.Add(Curtained(page, clue, row.Children.Count), row.Index);
        }
        return spelling;
    }

    // A theatre's curtain with a picture on it, in as many strips as there are letters.
    static Node Curtained(Node page, Sprite picture, int strips)
    {
        const float width = 1260, height = width * World.Height / World.Width;
        var wide = width / strips;
        var cloth = Scenic.Strong[strips % 5];
        return Group("window", 0, 155, 0, 0,
            Scenic.Box(0, 0, width + 36, height + 36, 46, Color.White).Shaded(8),
            Photo(page, 0, 0, width).Calm(),
            Group("curtain", 0, 0, width, height, [new Mask { Radius = 32 }, .. Enumerable.Range(0, strips).Select(i => Strip((i + .5f - strips / 2f) * wide))]).Meant());

        Node Strip(float x) => Group("strip", x, 0, wide + 3, height,
        [
            new Mask(),
            Scenic.Box(0, 0, wide + 3, height, 0, cloth, cloth.Darker(.2f)),
            .. new[] { -.5f, -.17f, .17f, .5f }.Select(fold => Scenic.Box(fold * wide, 0, wide * .09f, height, wide * .04f, cloth.Darker(.16f), cloth.Darker(.3f))),
            Group("clue", 0, 0, 0, 0, Scenic.Oval(-x, 55, 540, 540, Color.White.Fade(.9f)), Pic(picture, -x, 55, 420)),
            Scenic.Box(0, 34 - height / 2, wide + 3, 24, 0, "#FFD166", "#E8A93A"),
        ]);
    }

    /// <summary>Each word of <see cref="SpellThem"/> has a place of its own.</summary>
    public static Node Through(this Node spelling, params IReadOnlyList<Place> places)
    {
        foreach (var (stage, place) in spelling.Children.Where(child => child.Get<SpellPart>() is not null).Zip(places)) On(place, stage);
        return spelling;
    }

    /// <summary>With each letter of <see cref="SpellThem"/> one more gets on the train: one for each of its words.</summary>
    public static Node Riding(this Node spelling, params IReadOnlyList<Sprite> riders)
    {
        foreach (var (part, rider) in spelling.Children.Select(child => child.Get<SpellPart>()).OfType<SpellPart>().Zip(riders)) part.passenger = rider;
        return spelling;
    }

    /// <summary>Written words to put under their pictures.</summary>
    /// <param name="tells">Each word's sentence is said when it is found.</param>
    /// <param name="housed">Each picture looks out of a bird's house.</param>
    public static Node NameThem(IReadOnlyList<Word> words, bool tells = false, bool housed = true)
    {
        var (width, high) = (Math.Min(330, 1780f / words.Count - 30), housed ? 122f : 150);
        // Two words may take two lines.
        var letters = OneSize(words.SelectMany(w => w.Text.Split(' ')), width - 24, words.Any(w => w.Text.Contains(' ')) ? 54 : 75);
        Card[] cards = [.. words.Select(w => new Card { _identifier = w.Text }).OrderBy(c => c._identifier)];
        var part = Script(new NamingPart());
        if (tells) (part.replies, part.replyClips) = ([.. words.Select(w => w.Sentence)], Spoken(words.Select(w => w.Sentence)));
        var scene = DragThem(part, cards, [.. cards.Select(c => Written(c._identifier))],
            [.. words.Select(Place)],
            words.Select((w, i) => (Wanted(w.Text, i), $"{w.Text},{w.Text}")));
        (part.problems, part.rest) = (ToBeRead(part.problems), scene["cards"]);
        // Roofs stay below the camp's label.
        if (housed) scene["places"].Position = new(0, 95);
        return scene;

        string Wanted(string word, int i)
        {
            if (i == 0) return $"{FindTheWord(word)}. Put {(word.Contains(' ') ? "them" : "it")} under the picture.";
            if (i == words.Count - 1) return $"And the last one: {Marked(word)}.";
            return i % 2 == 0 ? $"{FindTheWord(word)}. Where does it go?" : $"Now {Marked(word)}. Where does it go?";
        }

        Node Written(string word)
        {
            var card = DragCard(word, width, high);
            var label = card["face"]["text"].Get<Label>()!;
            (label.FontSize, label.LineHeight) = (letters, .78f);
            return card;
        }

        // A word that is dropped on the picture falls into the gap as well.
        Node Place(Word word, int i)
        {
            var gap = Gap("gap", width, high, y: housed ? -195 : -125);
            var size = housed ? Math.Min(304, width - 8) : Math.Min(244, width);
            var up = housed ? 70 + size / 2 : 206;
            gap.Add(Panel("card", 0, up, size, housed ? size : 244, Color.White));
            gap.Add(Figure(word.Picture, 0, up, size * .94f));
            var house = housed ? Group("home", 0, -187, 0, 0, House(0, width + 30, Scenic.Strong[i % 5], Scenic.Pastels[i % 5], 460)) : null;
            return Group(word.Text, 0, 0, width, 380, house, gap);
        }
    }

    /// <summary>Words that are put under their pictures in one place, and then more of them in another: each argument is a <see cref="NameThem"/>.</summary>
    public static Node InTurn(params IReadOnlyList<Node> named)
    {
        foreach (var (now, next) in named.Zip(named.Skip(1))) now.Get<NamingPart>()!.next = next;
        return Scene(Script(new Stages()), named.Select((words, i) => i == 0 ? words : Later(words)));
    }

    /// <summary>Each word is told with its picture; then every picture goes onto its shadow. A pointer shows first how that is done.</summary>
    /// <param name="quick">The pointer takes less time.</param>
    /// <param name="riddles">What is asked. Without them what was told is asked again, unless it names its word.</param>
    public static Node Shadows(IReadOnlyList<Word> words, bool quick = false, IReadOnlyList<string>? riddles = null)
    {
        IntroDragPart part = quick ? Script(new IntroDragPart_MultiTutorial()) : Script(new IntroDragPart());
        part.isGlad = part.isNear = part.isTutorial = true;
        part.introSectionCount = words.Count - 1;
        Tell(part,
        [
            .. words.Select(w => w.Sentence),
            "Look! Every picture has a shadow.",
            .. riddles ?? [.. words.Select(w => w.Sentence.Contains(w.Text, StringComparison.OrdinalIgnoreCase) ? $"{Capital(w.Text)}! Find the right shadow." : w.Sentence)],
        ]);
        return On(Lesson.Here, Scene(part, [.. words.Select(TellPage), ShadowBoard(part, words).With(Later("guests", Group("", 0, 0, 0, 0, Guests(words))))])).WithoutCards(ShadowPlay.Sheet);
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
    static Node ShadowBoard(IntroDragPart part, IReadOnlyList<Word> words)
    {
        var size = Math.Min(310, 1800f / words.Count - 40);
        part.cards = [.. words.Select((word, i) => DragCard(word.Text, size, size, word.Picture).Add(new Item { itemType = (Item.ItemType)(i + 1) }))];
        Node[] shadows = [.. words.Select((word, i) => Gap($"shadow {i + 1}", size, size, word.Picture))];
        foreach (var (shadow, card) in shadows.Zip(part.cards)) shadow.Add(new Slot { acceptedItemType = card.itemType });
        part.answerTypeList = [.. part.cards.Select(c => c.itemType)];
        part.itemTranforms = [.. part.cards.Select(c => Home(c.Node))];
        if (part.isTutorial) (part.firstObj, part.secondObj, part.cursorObj) = (part.cards[0].Node, shadows[0], Finger());
        return Later(Group("excercise", 0, 0, 1800, 800,
            Group("shadows", 0, 235, 1800, size, [new Row { Spacing = new(40, 0) }, .. shadows]),
            Group("homes", 0, -195, 1800, size, [new Row { Spacing = new(40, 0) }, .. part.itemTranforms]),
            part.cursorObj));
    }

    /// <summary>A quiz in two segments: pictures go onto their shadows; then their words are told and asked for.</summary>
    public static Node ShadowsAndQuestions(IReadOnlyList<Word> words)
    {
        var questions = Later(TellAndTest(words, part: new IntroTestQuizPart()));
        // Both play in the same place.
        questions.Remove(questions.Get<Backdrop>()!);
        var part = Script(new GladSegmentPart { m_nextObject = questions });
        Tell(part, ["Look! Every picture has a shadow.", .. words.Select(w => $"{Capital(w.Text)}! Find the right shadow.")]);
        var opening = Later("fScreen", Group("", 0, 0, World.Width, World.Height, Host(), Later(Friend(Lesson.Guest, 730, Pose.Cheer)),
            Group("shadows", 0, 80, 1100, 600, words.Select((w, i) => Group(w.Text, SideBySide(words.Count, 1100f / words.Count).ElementAt(i), 0, 300, 300, new PopUp(), ShadowOf(w.Picture, Math.Min(300, 1000f / words.Count)))))));
        return On(Lesson.Here, Scene(Script(new DragNextIntroTapQuizPart()), Later(Scene(part, opening, ShadowBoard(part, words))), questions));
    }
}
