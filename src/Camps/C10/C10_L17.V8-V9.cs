/*
 * Builds the stages V8 and V9 of the lesson, and the scene with three word cards that V3 and V4
 * share. Each stage starts from a table of tuples, turns it into cards, questions and pictures
 * that belong together by index, and hands these to its part and to Scene. FourCards and
 * HalfAndHalf then run with every question: their SetOut gets its number and switches nodes that
 * hang in the scene on or off. The card nodes are therefore shared between the part, the scene and
 * FourCards. Card names must equal the words in the answers, as they are what gets compared.
 */
namespace Kestova.Camps;

// Sentences and pairs: at home it's like this, and on the planet it's the opposite.
public sealed partial class C10_L17
{
    /// <summary>Where three words lie below each other. The rest of the stage is the picture's.</summary>
    const float WordsAt = 705;

    /// <summary>One side of the stage, with a place of its own. Those who stand there are so large, and that high.</summary>
    static Node Half(float side, Node place, float size, float foot, params IEnumerable<IPiece?> with) => Group("half", side * 480, 0, 962, World.Height,
        new Mask(),
        place,
        Group("there", 0, foot - Ground * size, 0, 0, with).Sized(size));

    /// <summary>A broad road that comes from far away.</summary>
    static Node Road(float size) => AsOne(
    [
        Cut("M -250 0 L 250 0 L 760 470 L -760 470 Z", 0, "#A4A9BC", "#7F8499").At(0, 30),
        .. new[] { -1, 0, 1 }.SelectMany(lane => Enumerable.Range(0, 4).Select(i => Cut(FormattableString.Invariant($"M {lane * (125 + i * 68) - 5} {i * 112 + 14} L {lane * (125 + i * 68) + 5} {i * 112 + 14} L {lane * (165 + i * 68) + 9} {i * 112 + 78} L {lane * (165 + i * 68) - 9} {i * 112 + 78} Z"), 0, Color.White).At(0, 30))),
    ]).Sized(size);

    /// <summary>Bear pushes and pushes, and the tomato giggles.</summary>
    static Node Tickled(float x, float size) => AsOne(Friend("bear", x - 190 * size, Pose.Hold, size, holds: "bent knife").FacingRight().Feels(Feeling.Effort), Pic("glad tomato", x + 220 * size, Ground + 170 * size, 380 * size).Trembles());

    /// <summary>
    /// The words are sorted by character code, so the order of the cards says nothing about the
    /// order of the questions. FourCards counts its neighbours in this order. Duplicates are kept,
    /// so callers must pass different words or use Distinct; a search by name would find just the
    /// first of two.
    /// </summary>
    static Node Cards(string name, IEnumerable<string> words) => Group(name, 0, 0, 0, 0, words.Order(StringComparer.Ordinal).Select(word =>
    {
        // 460 is also the width of a column in ThreeWords, so a card is as wide as the space for
        // its word.
        var card = CardNode(word, 460, 150);
        // The label lies two levels down, in the face of the card. The exclamation mark relies on
        // its being there; a card without one would fail here.
        card["face"]["text"].Get<Label>()!.FontSize = 64;
        return card;
    }));

    /// <summary>What the last word of a sentence is chosen from: it and its opposite.</summary>
    static readonly string[] opposites = ["lazy.", "hard-working.", "blunt.", "sharp.", "poor.", "rich.", "fast.", "slow.", "shallow.", "deep.", "narrow.", "wide.", "polite.", "rude.", "cold.", "hot.", "sour.", "sweet.", "friendly.", "angry."];

    /// <summary>A sentence of three words each, with cards for every place. What is asked about is seen first, and then what comes of it.</summary>
    static Node ThreeWords(C10_L17_V3 part, Place place, float side, params IReadOnlyList<(string Question, string Who, string Verb, string How, Node Clue, Node Page)> asked)
    {
        // One group each for who, verb and how, in the order of the sentence. The last holds every
        // asked word and its opposite, so each How needs an entry in opposites, full stop
        // included. Distinct matters in V3, where poor and rich are both asked: eight questions
        // give 16 words, but 14 cards.
        Node[] groups = [Cards("words", asked.Select(a => a.Who)), Cards("words", ["am", "are", "is"]), Cards("words", asked.SelectMany(a => new[] { a.How, FourCards.OppositeOf(a.How, opposites)! }).Distinct())];
        // All groups run into one list, first the subjects, then the verbs, then the last words.
        part.cardTransList = [.. groups.SelectMany(group => group.Children)];
        // Made from the list above, so that a card and its node have the same index in both.
        part.cards = [.. part.cardTransList.Select(card => new Card { _identifier = card.Name })];
        // The answer is one string such as "Ants,are,lazy." and FourCards splits it at the commas,
        // so no word may have a comma of its own.
        part.problems = [.. asked.Select(a => Ask(a.Question, $"{a.Who},{a.Verb},{a.How}"))];
        // The clue makes room on the side where the cards are not: with side 1 the cards lie at
        // 705 and the clue goes to the left.
        Node[] clues = [.. asked.Select(a => a.Clue.Beside(-side))];
        // The pictures follow the cards of the last group and not the questions, so that both can
        // be found by the same index. A word that is no answer, like "hard-working." in V3, gets
        // an empty node; FirstOrDefault gives a tuple without a page for it. Leaving such words
        // out would move every later picture to the wrong word.
        return On(place, Scene(part,
        [
            new FourCards { groups = groups, clues = clues, x = side * WordsAt, opposites = opposites },
            .. clues.Select((clue, i) => i == 0 ? clue : Later(clue)),
            Group("input", 90, 458, 0, 0, SideBySide(3, 460).Select((x, i) => Panel($"place {i + 1}", x, 0, 440, 112, "#FFE9A8",
                Later("marker", Group("", 0, 0, 456, 128, new Shape { Color = Color.Clear, Radius = 50, Border = 10, BorderColor = Color.Orange, Touchable = false })),
                Text("", 66, 0, 0, 420, weight: 800)))),
            Group("btn", 0, 0, 0, 0, groups.Select((group, i) => i == 0 ? group : Later(group))),
            // What was meant fills the stage as soon as it is said.
            new Node("pictures") { With = { groups[^1].Children.Select(card => Later(asked.FirstOrDefault(a => a.How == card.Name).Page ?? AsOne())) } }.Fill(),
        ]));
    }

    /// <summary>
    /// Nine words wait on the left and their opposites, in another order, on the right. A row of
    /// the table holds the word, its sentence and its half of the stage, and then the same three
    /// for the opposite. Its index ties together the question, the reply, both halves and the word
    /// card.
    /// </summary>
    public Node V8()
    {
        (string Word, string First, Node Here, string Opposite, string Second, Node There)[] pairs =
        [
            (Rich, "Her purse is heavy.", Told(-1, Place.Castle, Friend("mouse", 0, Pose.Carry, 1.5f, holds: "👛"), Pic("🪙", -330, -260, 150), Pic("🪙", 330, -260, 150)),
                Poor, "His has a hole.", Told(1, Place.Castle, Friend(King, -170, Pose.Shoulders, 1, wears: "👑"), Pic(Poor, 250, -130, 400))),
            (Polite, "After you!", Told(-1, Place.Classroom, Pic("🚪", 250, -40, 580), Friend("jun", -150, Pose.Bow, 1.1f)),
                Rude, "<by=🐵>Me first!", Told(1, Place.Classroom, Pic("🚪", 250, -40, 580), Friend("🐵", 130, Pose.Run, 1.1f), Friend("jun", -290, Pose.Head, .95f).Feels(Feeling.Surprised))),
            (Wide, "Ten cows fit on this road.", Told(-1, Place.Meadow, Road(1.1f), Herd("🐄", 10, 0, -330, 800, 330)),
                Narrow, "Here one cow is breathing in.", Told(1, Place.Street, NarrowStreet(860), Pic("🐄", 0, -240, 230))),
            (Deep, "<by=fox>I can dive here.", Told(-1, Place.UnderSea, Friend("fox", 40, Pose.Dive, .95f, -130)),
                Shallow, "<by=fox>There I only wet my toes.",
                Told(1, Place.Beach, Oval(0, -330, 1500, 400, "#F7E0AE", "#EDCB8B"), Oval(0, -255, 760, 130, "#8FD8F7", "#57BFF5"),
                    Friend("fox", 0, Pose.Stand, 1, -265), Oval(0, -270, 420, 56, "#57BFF5D0", "#57BFF5"))),
            (Sharp, "This knife cuts a tomato.", Told(-1, Place.Kitchen, Pic(Sharp, 0, -20, 680)), Blunt, "That one pushes it.", Told(1, Place.Kitchen, Tickled(0, 1.05f))),
            (Lazy, "One ant is snoring.", Told(-1, Place.Meadow, Pic(Lazy, 0, -20, 680)),
                Busy, "One ant is carrying her.", Told(1, Place.Meadow, Pic(Ant, 0, -110, 520), Pic(Ant, 20, 190, 320).Turned(-160), Pic("💤", 270, 330, 180))),
            ("hot", "<by=owl>The soup is steaming up my glasses.", Told(-1, Place.Restaurant, Friend("owl", -190, Pose.Shrug, 1).PutsOn("👓"), Pic("soup", 230, -170, 380), Pic("smoke", 130, 100, 300)),
                "cold", "<by=owl>The ice cream is freezing my nose.", Told(1, Place.Snow, Friend("owl", -60, Pose.Eat, 1.15f, holds: "🍦"), Pic("❄️", 300, 180, 230))),
            ("wet", "Before the towel!", Told(-1, Place.Bathroom, Friend("bear", 0, Pose.Shoulders, 1.15f), Pic("💦", -300, 140, 240), Pic("💦", 300, 60, 240)),
                "dry", "After the towel!", Told(1, Place.Bathroom, Friend("bear", 0, Pose.Hold, 1.15f, holds: "towel"))),
            ("heavy", "The stone stays.", Told(-1, Place.Hills, Friend("pip", -60, Pose.Push, 1.2f, holds: "🪨")),
                "light", "The feather says bye-bye.", Told(1, Place.Hills, Friend("pip", -200, Pose.Wave, 1.2f), Pic("🪶", 200, 180, 330).Bobs(0, 60, .1f))),
        ];
        // One friend for each pair, by index. Zip stops at the shorter list, so a tenth pair
        // without a name here would get no half to be told on.
        string[] waiting = ["pip", "fox", "bear", "mei", "rabbit", "zarir", "panda", "mouse", "owl"];
        // Place in the right column to index in pairs. Each index from 0 to 8 has to be there
        // once. Read through pairs this gives blunt, dry, rude, light, poor, hard-working, narrow,
        // cold, shallow.
        int[] mixed = [4, 7, 1, 8, 0, 5, 2, 6, 3];
        // These stay in the order of pairs, which the labels further down depend on.
        var words = SentenceScenes.Cards([.. pairs.Select(p => p.Word)], 0);
        // Uses the same mixed order as part.cards below; if one of them changed alone, a card
        // would stand for another word than it shows.
        var opposites = SentenceScenes.Cards([.. mixed.Select(i => pairs[i].Opposite)], 0);
        // The columns are centred at -480 and 480, the middles of the two halves and the places of
        // targetPos.
        Lay(words, -480, "#DDF1FF");
        // Another colour tells the opposites from the words.
        Lay(opposites, 480, "#FFF1C9");
        // The group "told" already stands at -480. Half has put the scene at -480 as well, so
        // At(0, 0) takes that back, or it would end up at -960. Friend and curtain are at 960 in
        // the group, which is 480 on the stage, the middle of the other half. The lists follow
        // pairs, apart from cards and cardTransList, which follow mixed. The questions are one
        // more than the pairs, because the last one asks for a free choice.
        var part = new C10_L17_V8
        {
            targetPos = [Group("here", -480, 0, 0, 0), Group("there", 480, 0, 0, 0)],
            // Somebody looks over a curtain until the opposite comes out.
            _objOrgin = [.. pairs.Zip(waiting, (p, who) => Later(Group("told", -480, 0, 0, 0, Friend(who, 960, Pose.Eyes, 1.25f, who is "mouse" or "pip" ? -60 : -170), Curtain(), Signed(p.Here, p.Word).At(0, 0))))],
            _objOpposite = [.. pairs.Select(p => Later(Signed(p.There, p.Opposite)))],
            objarray = words,
            txt_opposite = [.. pairs.Select(p => p.Opposite)],
            cards = [.. mixed.Select(i => new Card { _identifier = pairs[i].Opposite })],
            cardTransList = opposites,
            problems = [.. pairs.Select(p => Ask(p.First).Reply(p.Second)), Ask("Now choose a word, and then its opposite.")],
        };
        // The index of a word card is that of its pair, as words was never mixed.
        foreach (var (i, word) in words.Index()) word["face"]["text"].Get<Label>()!.Text = pairs[i].Word;
        // The eighteen cards hang in the node "pairs", behind the friends and the rocket in its
        // list, so they come and go with it.
        return On(Place.Space, Scene(part,
        [
            .. part.targetPos,
            .. part._objOrgin,
            .. part._objOpposite,
            // They come to light while the words go.
            Later("pairs", AsOne([Friend("fox", -560, Pose.Cheer, 1.25f), Pic("🚀", 0, -60, 640).Turned(45), Friend("pip", 560, Pose.Wave, 1.4f), .. words, .. opposites])),
        ]));

        // Nine strips 112 apart and 114 wide overlap by 2, so no gap shows between them. Together
        // they are over 1000 wide and cover a half of 960. The rail comes last and hides their
        // upper edges at 180.
        static Node Curtain() => AsOne([.. SideBySide(9, 112).Select((x, i) => Box(960 + x, -200, 114, 760, 30, i % 2 == 0 ? "#E2505A" : "#C93A48", i % 2 == 0 ? "#B42E3F" : "#9C2335")), Box(960, 175, 1000, 40, 18, "#FFD27A", "#E0A02C")]);

        // Half moves its contents by foot - Ground * size, so whoever stands on Ground ends up at
        // -215, whatever the size. That leaves room below for the word.
        static Node Told(float side, Place place, params IEnumerable<IPiece?> with) => Half(side, Landscape(new(place)), .95f, -215, with);

        // Changes the half it is given and returns that same node, so it should be called once for
        // each half.
        static Node Signed(Node half, string word)
        {
            // Lies at -290, under the feet at -215.
            half.Add(Panel("word", 0, -290, 540, 116, Color.White, Text(word, 84, 0, 0, 500, weight: 800)));
            return half;
        }

        // Works on finished cards and changes them in place: first position and size, then the
        // parts inside, which have sizes of their own.
        static void Lay(Node[] cards, float x, Color color)
        {
            // Nine places in two columns. Steps of 440 and 146 leave gaps of 20 and 18 between
            // cards of 420 by 128. Zip would leave a tenth card where it was.
            foreach (var (card, at) in cards.Zip(InRows(9, 2, 440, 146, x, 55)))
            {
                (card.Position, card.Size) = (at, new(420, 128));
                card.Get<Shape>()!.Color = color;
                // 24 more than the card both ways, which makes a rim of 12 around it.
                card["right"].Size = new(444, 152);
                // The face has to shrink with the card, or it would stick out.
                card["face"].Size = new(420, 128);
                card["face"]["text"].Get<Label>()!.FontSize = 60;
            }
        }
    }

    /// <summary>
    /// Ten sentences with two gaps each make twenty questions: an even number asks for the word at
    /// home, the next odd one for the word on the planet. There is a function because its picture
    /// is needed twice, once in the page that turns over and once under "planet", and each needs
    /// nodes of its own.
    /// </summary>
    public Node V9()
    {
        // The first word turns the world over, and the second one is for what is seen then.
        (string Told, string Sentence, Node Home, Place Place, Func<Node> There)[] asked =
        [
            ("Bees fly from flower to flower all day.", "At home they're [hard-working], but here they're [lazy].",
                Home(new(Place.Garden), Pic("🌻", -330, -40, 620), Pic("🌻", 380, -80, 540), Friend("🐝", 60, Pose.Fly, 1.3f, -60)), Place.Garden, () => Pic("lazy bee", 0, 0, 820)),
            ("Panda's scissors cut paper stars.", "At home they're [sharp], but here they're [blunt].",
                Home(new(Place.Classroom), Friend("panda", -200, Pose.Hold, 1.3f, holds: "✂️"), Pic("⭐", 200, -230, 250), Pic("⭐", 450, -230, 250)), Place.Classroom,
                () => AsOne(Friend("panda", -260, Pose.Hold, 1.3f, holds: "✂️").FacingRight().Feels(Feeling.Effort), Pic("glad paper", 330, -80, 520).Trembles())),
            ("These pirates have got a mountain of gold.", "At home they're [rich], but here they're [poor].",
                Home(new(Place.ShipDeck), Pirate("bear", -420, Pose.Clap), AsOne(Enumerable.Range(0, 3).SelectMany(row => SideBySide(3 - row, 170).Select(x => Pic("🪙", x + 60, -265 + row * 140, 180)))), Pirate("mouse", 520, Pose.Cheer)), Place.ShipDeck,
                () => AsOne(Pirate("bear", -430, Pose.Shoulders), Pirate("mouse", 90, Pose.Shrug), Pic(Poor, 500, -160, 340))),
            ("The octopus dives down, down, down in the sea.", "At home it's [deep], but here it's [shallow].",
                Home(new(Place.UnderSea), Pic("🐙", 0, 0, 760)), Place.Beach,
                () => AsOne(Oval(0, -320, 1100, 170, "#8FD8F7", "#57BFF5"), Pic("🐙", 0, -40, 620), Oval(0, -345, 700, 60, "#57BFF5C0", "#57BFF5"))),
            ("Four lorries can drive side by side on this road.", "At home it's [wide], but here it's [narrow].",
                Home(new(Place.Meadow), [Road(1.7f), .. SideBySide(4, 290).Select(Lorry)]), Place.Street,
                () => AsOne(NarrowStreet(), Lorry(0, 2).Sized(.85f).At(0, -30))),
            ("Jun says \"please\" and \"thank you\".", "At home that's [polite], but here it's [rude].",
                Home(new(Place.Street), Friend("jun", -260, Pose.Beg, 1.2f), Friend("grandma", 300, Pose.Hold, 1.15f, holds: "🍰")), Place.Jungle,
                () => AsOne(Friend("jun", -420, Pose.Bow, 1.25f), Friend("🐵", 320, Pose.Refuse, 1.25f).Feels(Feeling.Angry))),
            ("Rabbit wins every race.", "At home she's [fast], but here she's [slow].",
                Home(new(Place.Park), Friend("rabbit", -100, Pose.Run, 1.2f), Pic("🏆", 420, -170, 340)), Place.Farm,
                () => AsOne(Friend("snail", -330, size: 1.4f), Friend("rabbit", 370, Pose.Crawl, 1.25f))),
            ("Ice lives in the freezer.", "At home it's [cold], but here it's [hot].",
                Home(new(Place.Snow), Pic("🧊", -180, -90, 520), Friend("🐧", 380, Pose.Stand, 1.1f)), Place.Desert,
                () => AsOne(Glow(-180, 0, 1200), Pic("🧊", -180, -90, 520), Pic("smoke", -180, 270, 300), Pic("🔥", -480, -210, 270), Friend("🐧", 380, Pose.Head, 1.1f))),
            ("One little puff of wind, and the feather flies away.", "At home it's [light], but here it's [heavy].",
                Home(new(Place.Hills), Friend("pip", -280, Pose.Shout, 1.35f), Pic("🪶", 280, 160, 400).Bobs(0, 60, .1f)), Place.Mountains,
                () => Friend("bear", 60, Pose.Push, 1.3f, holds: "🪶")),
            ("I'm jumping in the rain.", "At home it's [wet], but here it's [dry].",
                Home(new(Place.Street, Mood.Rain), Oval(0, -330, 860, 130, "#8FD8F7", "#57BFF5"), Friend("pip", 0, Pose.Jump, 1.3f, -320).Meant(), Pic("💦", -390, -210, 230), Pic("💦", 390, -210, 230)), Place.Desert,
                () => AsOne(Friend("pip", -230, Pose.Shrug, 1.3f), Pic("🌵", 350, -60, 560))),
        ];
        // The words in brackets, in their order: the first sentence gives "hard-working" and
        // "lazy".
        string[][] found = [.. asked.Select(a => SentenceScenes.Missing(a.Sentence))];
        // First the words for home, then those for the planet. No word comes twice within a group,
        // so a name is enough to find its card.
        Node[] groups = [Cards("btn", found.Select(f => f[0])), Cards("btn1", found.Select(f => f[1]))];
        // Problems 2i and 2i + 1 belong to sentence i. The second has an answer but no text, since
        // its sentence is already there.
        var part = new C10_L17_V9
        {
            // The whole sentence is heard when both words are there.
            problems = [.. asked.SelectMany((a, i) => new[] { Ask(a.Told, found[i][0]), new Question { _answer = found[i][1] } })],
            cards = [.. groups.SelectMany((group, g) => group.Children.Select(card =>
            {
                // The cards are sorted, so their index is not that of the sentence, which has to
                // be looked up by the word: "blunt" is the first card of its group but belongs to
                // the second sentence.
                var whole = g == 0 ? null : SentenceScenes.Whole(asked[Array.FindIndex(found, f => f[1] == card.Name)].Sentence);
                // Cards of the first group get null here, as their sentence still has a gap when
                // they are chosen.
                return new Card { _identifier = card.Name, _rightdescription = whole, _rightaudio = whole is null ? null : Spoken(whole) };
            }))],
            cardTransList = [.. groups.SelectMany(group => group.Children)],
        };
        // Two pages for each sentence keep WithEachQuestion in step with the doubled questions.
        // The numbers in others are steps from the right card, counted round: "hard-working" is
        // number 3 of ten, so rich (6), sharp (7) and wide (9) join it; "lazy" is number 4 and
        // gets shallow (8), blunt (0) and dry (1).
        return WithCounter(On(Place.Snow, Scene(part,
            new FourCards { groups = groups, others = [[3, 4, 6], [4, 6, 7]], x = WordsAt },
            WithEachQuestion(asked.SelectMany(a => new[] { a.Home.Beside(), TurnsOver(a.Place, a.There()) })),
            groups[0],
            Later(groups[1]),
            new Node("planet") { With = { asked.Select(a => Later(Upside(a.Place, a.There()).Beside(0))) } }.Fill(),
            Flat("paper", -65, 458, 1060, 116, "#FFFDF5", 40),
            Group("txt", -65, 458, 0, 0, asked.Select((a, i) =>
            {
                // One half of the sentence is seen at a time.
                Node[][] halves = [.. a.Sentence.Split(", ").Select(half => Gapped(half, 56, 400, 1040).Children.ToArray())];
                // The empty text takes the word later. It has the size 56 of the sentence and is
                // 10 narrower than the gap of 400.
                foreach (var gap in halves.SelectMany(half => half).Where(piece => piece.Name == "gap")) gap.Add(Text("", 56, 0, 0, 390, color: Color.Green.Darker(.3f), weight: 800));
                // Both halves lie in the same place, and HalfAndHalf holds the very nodes that
                // hang in the line, so that it can hide one half.
                var line = Group("", 0, 0, 0, 0, [new HalfAndHalf { halves = halves }, .. halves.SelectMany(half => half)]);
                return i == 0 ? line : Later(line);
            })))), part,
            View(Place.Garden, Mood.Evening, 1.3f, 0, 60,
                OnHands("fox", -660), OnHands("mum", -130), OnHands("bear", 690), Friend("pip", 280, Pose.Laugh, 1, -370), new Confetti()))
            .Ends("mum", "Go away, my dears! I mean: welcome home!");

        // Fixes the view to its plain values, so that the table names just the place and who is
        // there.
        static Node Home(Backdrop place, params IEnumerable<IPiece?> with) => View(place, 1, 0, 0, with);

        // Used for both worlds, so the pirates have the same size and hat in each.
        static Node Pirate(string who, float x, Pose pose) => Friend(who, x, pose, 1.2f, wears: "pirate hat");

        // Starts from the page as it looks on the planet and adds the way there.
        static Node TurnsOver(Place place, Node there)
        {
            // A page of its own, because the one under "planet" must not turn.
            var page = Upside(place, there).Beside();
            // The place starts half a turn away and then comes round to 0, which is how Upside has
            // drawn it. The friends are outside of "place" and don't turn with it.
            page["place"].Turned(180).Turns(0, 0, .25f);
            // Index 0 puts this landscape behind everything else. It stands still and fills what
            // the turning place leaves open at the corners.
            page.Add(Landscape(new(place, Mood.Evening))).Index = 0;
            return page;
        }

        // It comes towards us, on its shadow.
        static Node Lorry(float x, int i)
        {
            // There are four colours, so i has to be from 0 to 3. At home the four lorries count
            // through them, and the one on the planet is number 2, the yellow one.
            Color colour = new Color[] { "#F2647A", "#4F8FE8", "#FFC93C", "#57B04A" }[i];
            return AsOne(
                Oval(x, -275, 300, 70, "#00000045", "#00000020"),
                Flat("wheel", x - 80, -235, 50, 90, "#3B3550", 14), Flat("wheel", x + 80, -235, 50, 90, "#3B3550", 14),
                Box(x, 60, 236, 400, 18, "#FFFFFF", "#DCE3EE"),
                Box(x, -60, 220, 310, 30, colour, colour.Darker(.15f)),
                Box(x, 10, 180, 110, 18, "#CDEBFA", "#8CC8EA"),
                Pill("lamp", x - 70, -150, 48, 48, "#FFF3C4"), Pill("lamp", x + 70, -150, 48, 48, "#FFF3C4"));
        }
    }
}

/// <summary>Of all the cards of a group four lie below each other for each question: the one it wants, and three others.</summary>
public sealed class FourCards() : OnEachQuestion<CardQuizPart>(early: true)
{
    /// <summary>
    /// Their children are the cards. They are switched and moved right here, so nothing else should
    /// place them.
    /// </summary>
    public Node[] groups = [];

    /// <summary>What is seen while each question is asked.</summary>
    public Node[] clues = [];

    /// <summary>
    /// One column for every group; groups that show at the same time would cover each other.
    /// </summary>
    public float x;

    /// <summary>How far behind the right one the others stand in each group, if not next to it.</summary>
    public int[][] others = [];

    /// <summary>Words, each followed by its opposite: of such a pair only these two lie there.</summary>
    public string[] opposites = [];

    /// <summary>
    /// Flipping the lowest bit goes from an even index to the odd one after it and back: "blunt."
    /// is 2 and gives 3, "sharp.", which gives 2 again. So pairs must begin at even places. A word
    /// that isn't listed gives null.
    /// </summary>
    public static string? OppositeOf(string word, string[] opposites) => Array.IndexOf(opposites, word) is >= 0 and var i ? opposites[i ^ 1] : null;

    /// <summary>
    /// Looks at this question and the next one, finds the right card in each group, picks its
    /// company and lays them out.
    /// </summary>
    protected override void SetOut(CardQuizPart part, int asked)
    {
        // V6 and V9 have no clues and show their pictures in another way.
        if (clues.Length > 0) clues.ShowOnly(asked);
        // The number of the group chooses its row in others and also shifts the place of the right
        // card.
        foreach (var (number, cards) in groups.Select(group => group.Children).Index())
        {
            // Cards that are hidden now are for the next question.
            var right = part.problems.Skip(asked).Take(2).Select(p => p._answer.Split(',')).Select(wanted => cards.ToList().FindIndex(card => wanted.Contains(card.Name))).FirstOrDefault(i => i >= 0, -1);
            // Neither question wants a card from here, as with the first group at the last
            // question of V9.
            if (right < 0)
            {
                // No card has the index -1, so the whole group is hidden.
                cards.ShowOnly(-1);
                continue;
            }
            // A word with an opposite gets that one card for company. Otherwise the steps are
            // counted round the group, by default 1, 2 and 3. With three verbs and "are" at 1 they
            // lead to 2, 0 and 1; the last is the right card itself and drops out, so three cards
            // lie there and not four.
            List<int> few = OppositeOf(cards[right].Name, opposites) is { } opposite ? [cards.ToList().FindIndex(card => card.Name == opposite)]
                : [.. (others.ElementAtOrDefault(number) ?? [1, 2, 3]).Select(away => (right + away) % cards.Count).Where(i => i != right).Distinct()];
            // Halving asked gives both questions of a sentence in V9 the same place, so cards laid
            // out one question ahead don't jump when their turn comes. The place must be from 0 to
            // few.Count, or Insert throws.
            few.Insert(FewAtOnce.PlaceFor(asked / 2 + number, few.Count + 1), right);
            // Goes through the whole group, so that cards of the question before are put away too.
            foreach (var (i, card) in cards.Index())
            {
                card.Active = few.Contains(i);
                // Four cards lie at 270, 108, -54 and -216, two at 270 and 95. With a height of
                // 150 the narrower step of 162 still leaves 12 between them.
                if (card.Active) card.Position = new(x, 270 - few.IndexOf(i) * (few.Count > 3 ? 162 : 175));
            }
        }
    }
}

/// <summary>Lies on a sentence with two gaps: each half shows while its word is looked for.</summary>
public sealed class HalfAndHalf() : OnEachQuestion<C10_L17_V9>(early: true)
{
    /// <summary>
    /// The first entry is shown for even questions and the second for odd ones.
    /// </summary>
    public Node[][] halves = [];

    /// <summary>
    /// Runs in each line, also in hidden ones, so a line is already right when it appears.
    /// </summary>
    protected override void SetOut(C10_L17_V9 part, int asked)
    {
        // Sets both halves every time, so the result doesn't depend on what was seen before.
        foreach (var (i, half) in halves.Index())
            foreach (var piece in half) piece.Active = i == asked % 2;
    }
}
