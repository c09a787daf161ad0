/*
 * Builds the node trees and question data for four stages about sentences and opposites. V3 and V4
 * share ThreeWords, V8 tells pairs and then lets them be matched, and V9 fills two gaps in a
 * sentence. Each method makes its cards first, hands them to a part as card data and as nodes, and
 * then puts the same nodes into the scene under the names that the part looks up. The lists hang
 * together by index alone, so questions, pictures and cards must keep their order. While a stage
 * runs, ThreeCards chooses which three cards of a group can be seen for each question.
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
        Scenic.Cut("M -250 0 L 250 0 L 760 470 L -760 470 Z", 0, "#A4A9BC", "#7F8499").At(0, 30),
        .. new[] { -1, 0, 1 }.SelectMany(lane => Enumerable.Range(0, 4).Select(i => Scenic.Cut(FormattableString.Invariant($"M {lane * (125 + i * 68) - 5} {i * 112 + 14} L {lane * (125 + i * 68) + 5} {i * 112 + 14} L {lane * (165 + i * 68) + 9} {i * 112 + 78} L {lane * (165 + i * 68) - 9} {i * 112 + 78} Z"), 0, Color.White).At(0, 30))),
    ]).Sized(size);

    /// <summary>Bear pushes and pushes, and the tomato giggles.</summary>
    static Node Tickled(float x, float size) => AsOne(Friend("bear", x - 190 * size, Pose.Hold, size, holds: "bent knife").FacingRight().Feels(Feeling.Effort), Pic("glad tomato", x + 220 * size, Ground + 170 * size, 380 * size).Trembles());

    /// <summary>
    /// The cards lie in ordinal order, so their order tells nothing about the order of the
    /// questions and is the same in every culture. Words that come twice are not merged: each gets
    /// a card.
    /// </summary>
    static Node Cards(string name, IEnumerable<string> words) => Group(name, 0, 0, 0, 0, words.Order(StringComparer.Ordinal).Select(word =>
    {
        var card = CardNode(word, 460, 150);
        // Both children and the label must exist, as nothing here checks for them.
        card["face"]["text"].Get<Label>()!.FontSize = 64;
        return card;
    }));

    /// <summary>A sentence of three words each, with cards for every place. A clue is seen first, and then what was meant.</summary>
    static Node ThreeWords(C10_L17_V3 part, Place place, float side, params IReadOnlyList<(string Question, string Who, string Verb, string How, Node Clue, Node Page)> asked)
    {
        // The pictures lie in the order of the last cards.
        var last = asked.OrderBy(a => a.How, StringComparer.Ordinal);
        // One group for each place of the sentence, in the order in which they are tapped. No
        // sentence here wants "can"; it fills the middle group up to three cards, the number that
        // ThreeCards lays out. With "is" at index 2 it takes 2, 0 and 1, so all three verbs stay
        // in sight.
        Node[] groups = [Cards("words", asked.Select(a => a.Who)), Cards("words", ["are", "can", "is"]), Cards("words", asked.Select(a => a.How))];
        // Group after group in one flat list: for eight sentences 8 + 3 + 8 = 19 cards. The card
        // data below is made from this very list, so both have the same index.
        part.cardTransList = [.. groups.SelectMany(group => group.Children)];
        part.cards = [.. part.cardTransList.Select(card => new Card { _identifier = card.Name })];
        // The part splits the answer at its commas and wants three words, as in "Ants,are,lazy.",
        // so no word may hold a comma. The full stop belongs to the last word: it is on the card,
        // and it is there when the words are joined and said.
        part.problems = [.. asked.Select(a => Ask(a.Question, $"{a.Who},{a.Verb},{a.How}"))];
        // The clue goes to the side where the cards are not: they lie at side * WordsAt, and it
        // gets -side.
        Node[] clues = [.. asked.Select(a => a.Clue.Beside(-side))];
        // The part finds "btn", "input" and "pictures" by these names. It shows the picture whose
        // index is that of the last card tapped, which is why the pages go in by the sorted list
        // and not as they were asked. ThreeCards holds the same groups and clues that stand in the
        // scene, so what it hides or moves is what is seen.
        return On(place, Scene(part,
        [
            new ThreeCards { groups = groups, clues = clues, x = side * WordsAt },
            .. clues.Select((clue, i) => i == 0 ? clue : Later(clue)),
            Group("input", 90, 458, 0, 0, SideBySide(3, 460).Select((x, i) => Panel($"place {i + 1}", x, 0, 440, 112, "#FFE9A8",
                Later("marker", Group("", 0, 0, 456, 128, new Shape { Color = Color.Clear, Radius = 50, Border = 10, BorderColor = Color.Orange, Touchable = false })),
                Text("", 66, 0, 0, 420, weight: 800)))),
            Group("btn", 0, 0, 0, 0, groups.Select((group, i) => i == 0 ? group : Later(group))),
            // What was meant fills the stage as soon as it is said.
            new Node("pictures") { With = { last.Select(a => Later(a.Page)) } }.Fill(),
        ]));
    }

    /// <summary>
    /// The cards lie on the right, at 705, and the clues on the left. Keep the last words different
    /// from each other: two equal ones would both count as right, but each card brings the picture
    /// at its own index, which could be that of the other sentence.
    /// </summary>
    public Node V3() => ThreeWords(new C10_L17_V3(), Place.Meadow, 1,
        ("They sleep in hammocks all day. What are they like here?", "Ants", "are", "lazy.", Here(Friend("fox", -560, Pose.Hush, 1.2f), Pic("hammock", 200, -50, 740), Pic("💤", 480, 270, 240)), Here(Pic(Lazy, 0, 0, 800))),
        ("They can't cut butter.", "Knives", "are", "blunt.", Upside(Place.Kitchen, Friend("bear", -460, Pose.Hold, 1.3f, holds: "bent knife").FacingRight().Feels(Feeling.Sad), Pic("🧈", 170, -130, 560)), Upside(Place.Kitchen, Tickled(0, 1.35f))),
        ("They've got crowns, but no money.", "Kings", "are", "poor.", Upside(Place.Castle, Pic("👑", -340, -100, 620), Pic(Poor, 420, -80, 580)),
            Upside(Place.Castle, Friend(King, -300, Pose.Shoulders, 1.1f, wears: "👑"), Pic(Poor, 420, -60, 560))),
        ("They've got cheese made of gold.", "Mice", "are", "rich.", Upside(Place.Market, Friend("panda", -560, Pose.Eyes, 1.15f), Pic("🧀", 200, -60, 720), Pic("✨", 560, 260, 300)),
            Upside(Place.Market, Pic("🛁", 0, -130, 700), Friend("mouse", 0, Pose.Cheer, 1.3f, -130).InAHole(), Pic("🧀", -560, -160, 360), Pic("🪙", 520, -230, 220), Pic("🪙", 700, -230, 220))),
        ("Whoosh! There goes a little house!", "Snails", "are", "fast.", Upside(Place.Farm, Friend("rabbit", -620, Pose.Head, 1.15f), Pic("💨", -60, -150, 480), Pic("🏠", 480, -70, 560).Trembles()),
            Upside(Place.Farm, Pic("💨", -500, -150, 430), Friend("snail", 60, size: 1.7f), Friend("rabbit", 660, Pose.Fall, .9f))),
        ("The whale's back is dry.", "Seas", "are", "shallow.", Upside(Place.Beach, Friend("pip", -620, Pose.Head, 1.2f), Standing(220)), Upside(Place.Beach, Standing(-260), Friend("mouse", 470, Pose.Cheer, 1.4f))),
        ("Two cats can't pass each other.", "Streets", "are", "narrow.", Upside(Place.Street, Friend("🐈", -260, Pose.Stand, 1.35f).FacingRight(), Friend("black cat", 330, Pose.Stand, 1.35f)),
            Upside(Place.Street, NarrowStreet().Sized(1.6f), Friend("🐈", 0, Pose.Stand, 1.15f), Friend("black cat", 0, Pose.Stand, 1.15f, 60).Meant())),
        ("\"After you, madam!\" says the one with the banana.", "Monkeys", "are", "polite.", Upside(Place.Jungle, Pic("🚪", -120, 0, 740), Pic("🍌", 470, -120, 500)),
            Upside(Place.Jungle, Friend("🐵", -560, Pose.Bow, 1.2f), Pic("🚪", 80, -40, 580), Friend("🐵", 640, Pose.Hold, 1.2f, holds: "🍌"))));

    /// <summary>
    /// The cards lie on the left, at -705. The verb has to be chosen here, as the sentences mix
    /// "is" and "are". C10_L17_V4 also needs the "marker" that ThreeWords puts into each place, and
    /// shows it on the place that waits for its word.
    /// </summary>
    public Node V4() => ThreeWords(new C10_L17_V4(), Place.Garden, -1,
        ("At home it makes your teeth ache. Brr!", "Ice", "is", "cold.", Page(Place.Restaurant, Friend("rabbit", 0, Pose.Mouth, 1.22f).Feels(Feeling.Worried)),
            Page(Place.Snow, Pic("🧊", 0, -60, 560), Friend("🐧", 560, Pose.Cheer, 1), Friend("rabbit", -560, Pose.Shoulders, 1.1f))),
        ("Blow on your spoon first!", "Soup", "is", "hot.", Page(Place.Restaurant, Friend("owl", -200, Pose.Hold, 1.4f, holds: "🥄"), Pic("💨", 330, 40, 360)),
            Page(Place.Kitchen, Pic("soup", 200, -120, 620), Pic("smoke", 200, 260, 330), Friend("owl", -460, Pose.Mouth, 1.2f).Feels(Feeling.Surprised))),
        ("Fox bites into one, and his face gets small.", "Lemons", "are", "sour.", Page(Place.Garden, Friend("fox", 0, Pose.Mouth, 1.35f).Feels(Feeling.Sour)),
            Page(Place.Kitchen, Friend("fox", -300, Pose.Eat, 1.25f, holds: "🍋").Feels(Feeling.Sour), Pic("🍋", 360, -110, 460))),
        ("Bear loves it because it tastes like summer.", "Honey", "is", "sweet.", Page(Place.Hills, Friend("bear", -160, Pose.Beg, 1.25f).Feels(Feeling.Yummy), Friend("🐝", 480, Pose.Fly, 1.1f, -100)),
            Page(Place.Forest, Friend("bear", -300, Pose.Hold, 1.25f, holds: "🍯").Feels(Feeling.Yummy), Pic("🍯", 360, -90, 500))),
        ("She left yesterday, and she's still in the garden.", "Snail", "is", "slow.", Page(new Backdrop(Place.Garden, Mood.Evening), Friend("pip", -480, Pose.Wave, 1.25f), Pic("🧳", 260, -90, 620)),
            Page(Place.Garden, Friend("snail", 0, size: 1.8f), Pic("🧳", 560, -210, 260))),
        ("They carry leaves from morning to night.", "Ants", "are", "hard-working.", Page(Place.Meadow, AsOne(SideBySide(3, 430).Select((x, i) => AsOne(Pic(Ant, x, -190, 360), Pic("🍂", x + 40, 10, 400).Floating()).Bobs(0, 30, .1f + i * .2f)))),
            Page(Place.Meadow, Pic(Busy, 260, 0, 760), Friend("fox", -480, Pose.SitOnTheGround, 1.2f).Feels(Feeling.Asleep))),
        ("Be careful! They cut bread and fingers.", "Knives", "are", "sharp.", Page(Place.Kitchen, Scenic.Box(240, -350, 1000, 180, 20, "#D9A06B", "#B97F4A"), Friend("jun", -560, Pose.Hold, 1.25f, holds: "🩹").Feels(Feeling.Sad), Pic("🍞", 240, -30, 580).Floating()),
            Page(Place.Kitchen, Pic(Sharp, 220, 0, 740), Friend("jun", -500, Pose.Head, 1.2f).Feels(Feeling.Surprised))),
        ("She smiles at everybody.", "Mei", "is", "friendly.", Page(Place.Street, Friend("owl", -260, Pose.Wave, 1.3f), Friend("mouse", 330, Pose.Wave, 1.5f)),
            Page(Place.Park, Friend("mei", -300, Pose.Wave, 1.3f).Feels(Feeling.Friendly), Friend("owl", 160, Pose.Wave, 1), Friend("mouse", 560, Pose.Wave, 1.1f))));

    /// <summary>
    /// The index of a pair is the thread through everything: its line, its two pictures, its word
    /// and the name of its opposite all have the same number. Only the cards with the opposites are
    /// mixed. C10_L17_V8 reports a lack unless there are nine pairs and ten lines, the tenth being
    /// the call to choose.
    /// </summary>
    public Node V8()
    {
        (string Word, string First, Node Here, string Opposite, string Second, Node There)[] pairs =
        [
            (Rich, "Her purse is heavy.", Told(-1, Place.Castle, Friend("mouse", 0, Pose.Carry, 1.5f, holds: "👛"), Pic("🪙", -330, -260, 150), Pic("🪙", 330, -260, 150)),
                Poor, "His has a hole.", Told(1, Place.Castle, Friend(King, -170, Pose.Shoulders, 1, wears: "👑"), Pic(Poor, 250, -130, 400))),
            (Polite, "After you!", Told(-1, Place.Classroom, Pic("🚪", 250, -40, 580), Friend("jun", -150, Pose.Bow, 1.1f)),
                Rude, "Me first!", Told(1, Place.Classroom, Pic("🚪", 250, -40, 580), Friend("🐵", 130, Pose.Run, 1.1f), Friend("jun", -290, Pose.Head, .95f).Feels(Feeling.Surprised))),
            (Wide, "Ten cows fit on this road.", Told(-1, Place.Meadow, Road(1.1f), Herd("🐄", 10, 0, -330, 800, 330)),
                Narrow, "Here one cow breathes in.", Told(1, Place.Street, NarrowStreet(true).Sized(.9f), Pic("🐄", 0, -200, 260))),
            (Deep, "I can dive here.", Told(-1, Place.UnderSea, Friend("fox", 40, Pose.Dive, .95f, -130)),
                Shallow, "There I only wet my toes.",
                Told(1, Place.Beach, Scenic.Oval(0, -330, 1500, 400, "#F7E0AE", "#EDCB8B"), Scenic.Oval(0, -255, 760, 130, "#8FD8F7", "#57BFF5"),
                    Friend("fox", 0, Pose.Stand, 1, -265), Scenic.Oval(0, -270, 420, 56, "#57BFF5D0", "#57BFF5"))),
            (Sharp, "This knife cuts a tomato.", Told(-1, Place.Kitchen, Pic(Sharp, 0, -20, 680)), Blunt, "That one pushes it.", Told(1, Place.Kitchen, Tickled(0, 1.05f))),
            (Lazy, "One ant snores.", Told(-1, Place.Meadow, Pic(Lazy, 0, -20, 680)),
                Busy, "One ant carries her.", Told(1, Place.Meadow, Pic(Ant, 0, -110, 520), Pic(Ant, 20, 190, 320).Turned(-160), Pic("💤", 270, 330, 180))),
            ("hot", "The soup fogs my glasses.", Told(-1, Place.Restaurant, Friend("owl", -190, Pose.Shrug, 1).PutsOn("👓"), Pic("soup", 230, -170, 380), Pic("smoke", 130, 100, 300)),
                "cold", "The ice cream freezes my nose.", Told(1, Place.Snow, Friend("owl", -60, Pose.Eat, 1.15f, holds: "🍦"), Pic("❄️", 300, 180, 230))),
            ("wet", "Before the towel!", Told(-1, Place.Bathroom, Friend("bear", 0, Pose.Shoulders, 1.15f), Pic("💦", -300, 140, 240), Pic("💦", 300, 60, 240), Pic("puddle", 0, -340, 420)),
                "dry", "After the towel!", Told(1, Place.Bathroom, Friend("bear", 0, Pose.Hold, 1.15f, holds: "towel"))),
            ("heavy", "The stone stays.", Told(-1, Place.Hills, Friend("pip", -60, Pose.Push, 1.2f, holds: "🪨")),
                "light", "The feather says bye-bye.", Told(1, Place.Hills, Friend("pip", -200, Pose.Wave, 1.2f), Pic("🪶", 200, 180, 330).Floating().Bobs(0, 60, .1f))),
        ];
        // One for each pair. Zip ends with the shorter list, so a missing name would drop the
        // picture of the last pair.
        string[] waiting = ["pip", "fox", "bear", "mei", "rabbit", "zarir", "panda", "mouse", "owl"];
        // Each number from 0 to 8 must be here once, or an opposite would have no card and its
        // pair could not be found. The first place gets 4, which is Blunt. Number 5 stays where it
        // is, so Lazy and Busy have the same place on both sides.
        int[] mixed = [4, 7, 1, 8, 0, 5, 2, 6, 3];
        var words = SentenceScenes.Cards([.. pairs.Select(p => p.Word)], 0);
        // Mixed in the same way as the card data in the part, so that a card and its data share an
        // index.
        var opposites = SentenceScenes.Cards([.. mixed.Select(i => pairs[i].Opposite)], 0);
        Lay(words, -480, "#DDF1FF");
        Lay(opposites, 480, "#FFF1C9");
        // The told group is at -480 already, so the half inside it is put back to 0; with its own
        // -480 it would end up at -960. Friend and curtain are at 960 within the group, which is
        // 480 on the stage: the middle of the other half, where the opposite will appear. Both
        // pictures of a pair start at the same spots as targetPos.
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
        // Gives each card its word by the index of its pair, the number that a tap hands to
        // OnButtonClicked.
        foreach (var (i, word) in words.Index()) word["face"]["text"].Get<Label>()!.Text = pairs[i].Word;
        // The opposites come after the told groups, so that they lie over the curtain. The cards
        // are inside "pairs", which the part shows only after the ninth pair, and so they cannot
        // be seen while the pairs are told.
        return On(Place.Space, Scene(part,
        [
            .. part.targetPos,
            .. part._objOrgin,
            .. part._objOpposite,
            // They come to light while the words go.
            Later("pairs", AsOne([Friend("fox", -560, Pose.Cheer, 1.25f), Pic("🚀", 0, -60, 640).Turned(45), Friend("pip", 560, Pose.Wave, 1.4f), .. words, .. opposites])),
        ]));

        // Each strip is 114 wide but only 112 from the next, so they overlap by 2 and no gap
        // shows. Nine of them make 1010, more than the 962 of a half.
        static Node Curtain() => AsOne([.. SideBySide(9, 112).Select((x, i) => Scenic.Box(960 + x, -200, 114, 760, 30, i % 2 == 0 ? "#E2505A" : "#C93A48", i % 2 == 0 ? "#B42E3F" : "#9C2335")), Scenic.Box(960, 175, 1000, 40, 18, "#FFD27A", "#E0A02C")]);

        // Half lifts its group by foot - Ground * size, so whoever stands on Ground comes to stand
        // at -215 after scaling. That is just above the sign, which reaches from -348 to -232.
        static Node Told(float side, Place place, params IEnumerable<IPiece?> with) => Half(side, Landscape(new(place)), .95f, -215, with);

        // Changes the half it gets and hands back that same node, so calling it twice would leave
        // two signs. The sign is added last and lies over the picture.
        static Node Signed(Node half, string word)
        {
            half.Add(Panel("word", 0, -290, 540, 116, Color.White, Text(word, 84, 0, 0, 500, weight: 800)));
            return half;
        }

        // Changes the cards where they are. There are nine places, and a card beyond the ninth
        // would keep its old position and size.
        static void Lay(Node[] cards, float x, Color color)
        {
            foreach (var (card, at) in cards.Zip(InRows(9, 2, 440, 146, x, 55)))
            {
                (card.Position, card.Size) = (at, new(420, 128));
                card.Get<Shape>()!.Color = color;
                // 24 more than the card both ways, so a rim of 12 shows around it when the part
                // marks the chosen word.
                card["right"].Size = new(444, 152);
                card["face"].Size = new(420, 128);
                card["face"]["text"].Get<Label>()!.FontSize = 60;
            }
        }
    }

    /// <summary>
    /// Ten sentences with two gaps make twenty questions. C10_L17_V9 halves the question number to
    /// find line, home and planet: questions 6 and 7 both belong to number 3, the whales.
    /// </summary>
    public Node V9()
    {
        // Home fills the stage, and turns over when the opposite is found.
        (string Told, string Sentence, Node Home, Node There)[] asked =
        [
            ("Ants carry leaves all day.", "At home they're [hard-working], but here they're [lazy].",
                Home(Place.Meadow, Pic(Busy, 0, 30, 740)), There(Place.Meadow, Pic(Lazy, 0, -20, 640))),
            ("A good knife cuts bread and tomatoes.", "At home it's [sharp], but here it's [blunt].",
                Home(Place.Kitchen, Pic(Sharp, 0, 20, 740)), There(Place.Kitchen, Tickled(0, 1.05f))),
            ("Kings sleep on gold.", "At home they're [rich], but here they're [poor].",
                Home(Place.Castle, Friend(King, 0, Pose.Cheer, .84f, -200, wears: "👑"), AsOne(SideBySide(5, 170).Select(x => Pic("🪙", x, -250, 200)))),
                There(Place.Castle, Friend(King, -190, Pose.Shoulders, 1, wears: "👑"), Pic(Poor, 280, -130, 400))),
            ("Whales dive down, down, down in the sea.", "At home it's [deep], but here it's [shallow].",
                Home(Place.UnderSea, Pic("🐋", 0, 30, 760)), There(Place.Beach, Standing(0))),
            ("Four lorries drive side by side on this road.", "At home it's [wide], but here it's [narrow].",
                Home(Place.Meadow, [Road(1.7f), .. SideBySide(4, 290).Select(Lorry)]),
                There(Place.Street, NarrowStreet().Sized(1.5f), Pic("🚚", 0, -200, 360), Pic("💥", 0, 90, 240))),
            ("Jun says \"please\" and \"thank you\".", "At home that's [polite], but here it's [rude].",
                Home(Place.Street, Friend("jun", -230, Pose.Beg, 1), Friend("grandma", 230, Pose.Hold, 1, holds: "🍰")),
                There(Place.Street, Friend("jun", -230, Pose.Bow, 1), Friend("🐵", 230, Pose.Refuse, 1).Feels(Feeling.Angry))),
            ("Rabbit wins every race.", "At home she's [fast], but here she's [slow].",
                Home(Place.Park, Friend("rabbit", -100, Pose.Run, 1.1f), Pic("🏁", 400, 0, 330)), There(Place.Park, Friend("rabbit", -200, Pose.Crawl, 1), Friend("snail", 380, size: 1))),
            ("Ice lives in the freezer.", "At home it's [cold], but here it's [hot].",
                Home(Place.Snow, Pic("🧊", -100, -90, 480), Friend("🐧", 360, Pose.Stand, .8f)), There(Place.Desert, Pic("🔥", 0, -150, 360), Pic("🧊", 0, 130, 330), Pic("smoke", 260, 120, 240))),
            ("One little puff of wind, and the feather flies away.", "At home it's [light], but here it's [heavy].",
                Home(Place.Hills, Friend("pip", -280, Pose.Shout, 1.1f), Pic("🪶", 240, 160, 360).Floating().Bobs(0, 60, .1f)), There(Place.Hills, Friend("bear", -60, Pose.Push, 1, holds: "🪶"))),
            ("Rain makes puddles.", "At home it's [wet], but here it's [dry].",
                Home(Place.Street, Pic("🌧️", 0, 300, 380), Pic("puddle", 0, -200, 480), Friend("pip", 0, Pose.Jump, .9f, -200)), There(Place.Desert, Pic("☁️", -200, 230, 320), Pic("🌵", 300, -90, 460), Friend("pip", -200, Pose.Shrug, .85f))),
        ];
        // For each sentence its bracketed words from left to right, such as "hard-working" and
        // "lazy". Two are needed, as both are read by index below.
        string[][] found = [.. asked.Select(a => SentenceScenes.Missing(a.Sentence))];
        // First words go to "btn" and second ones to "btn1". The part shows one of the two by
        // whether the question number is even.
        Node[] groups = [Cards("btn", found.Select(f => f[0])), Cards("btn1", found.Select(f => f[1]))];
        // Each sentence gives two questions in a row. Only the first has something to tell; the
        // second has just its answer, so the sentence goes on without a new line.
        var part = new C10_L17_V9
        {
            // The whole sentence is heard when both words are there.
            problems = [.. asked.SelectMany((a, i) => new[] { Ask(a.Told, found[i][0]), new Question { _answer = found[i][1] } })],
            cards = [.. groups.SelectMany((group, g) => group.Children.Select(card =>
            {
                // Only cards for the second gap carry a sentence, and they find it by their word.
                // No second word may come twice, or the later sentence would be given the text of
                // the earlier one.
                var whole = g == 0 ? null : SentenceScenes.Whole(asked[Array.FindIndex(found, f => f[1] == card.Name)].Sentence);
                return new Card { _identifier = card.Name, _rightdescription = whole, _rightaudio = whole is null ? null : Spoken(whole) };
            }))],
            cardTransList = [.. groups.SelectMany(group => group.Children)],
        };
        // The order is that of the layers: "planet" covers home and cards when it appears, while
        // paper and sentence come after it and stay readable. ThreeCards gets no clues, since the
        // part itself changes the pictures.
        return WithCounter(On(Place.Snow, Scene(part,
            new ThreeCards { groups = groups, x = WordsAt },
            new Node("pictures") { With = { asked.Select((a, i) => Shown(i, a.Home)) } }.Fill(),
            groups[0],
            Later(groups[1]),
            new Node("planet") { With = { asked.Select(a => Later(a.There)) } }.Fill(),
            Flat("paper", 0, -300, 1900, 112, "#FFFDF5", 40),
            Group("txt", 0, -300, 0, 0, asked.Select((a, i) =>
            {
                var line = Gapped(a.Sentence, 56, 390, 1860).At(0, 0);
                // Gives each gap an empty label, 10 narrower than the gap, for the part to write
                // the tapped word into.
                foreach (var gap in line.Children.Where(c => c.Name == "gap")) gap.Add(Text("", 56, 0, 0, 380, color: Color.Green.Darker(.3f), weight: 800));
                return Shown(i, line);
            })))), part, Grows.Rocket);

        static Node Home(Place place, params IEnumerable<IPiece?> with) => Page(place, with).Beside(up: 75);

        // Rooms turn over.
        static Node There(Place place, params IEnumerable<IPiece?> with)
        {
            // Only the things are made smaller and lifted; the place itself still fills the stage.
            var page = Upside(place, AsOne(with).Sized(.95f).At(0, 90));
            // The place is set upright first, so that the turn by 180 can be seen and ends upside
            // down. Without that step it would start from the position that Upside gave it.
            page.Child("place")?.Turned(0).Turns(180, 0, .7f);
            return page;
        }

        // It comes towards us, on its shadow.
        static Node Lorry(float x, int i)
        {
            // One colour for each of the four lorries; a fifth would be out of range.
            Color colour = new Color[] { "#F2647A", "#4F8FE8", "#FFC93C", "#57B04A" }[i];
            // From back to front: shadow, wheels, load, cab, window and lamps. Another order would
            // hide the smaller pieces.
            return AsOne(
                Scenic.Oval(x, -275, 300, 70, "#00000045", "#00000020"),
                Flat("wheel", x - 80, -235, 50, 90, "#3B3550", 14), Flat("wheel", x + 80, -235, 50, 90, "#3B3550", 14),
                Scenic.Box(x, 60, 236, 400, 18, "#FFFFFF", "#DCE3EE"),
                Scenic.Box(x, -60, 220, 310, 30, colour, colour.Darker(.15f)),
                Scenic.Box(x, 10, 180, 110, 18, "#CDEBFA", "#8CC8EA"),
                Pill("lamp", x - 70, -150, 48, 48, "#FFF3C4"), Pill("lamp", x + 70, -150, 48, 48, "#FFF3C4"));
        }

        // The first one is in sight from the start, as it belongs to the first question.
        static Node Shown(int number, Node node) => number == 0 ? node : Later(node);
    }
}

/// <summary>Of all the cards of a group three lie below each other for each question: the one it wants, and two others.</summary>
public sealed class ThreeCards() : OnEachQuestion<CardQuizPart>(early: true)
{
    /// <summary>
    /// The nodes whose children are the cards, the very ones that stand in the scene. A group needs
    /// three cards or more, because with two an index would come up twice and leave a hole in the
    /// column.
    /// </summary>
    public Node[] groups = [];

    /// <summary>What is seen while each question is asked.</summary>
    public Node[] clues = [];

    /// <summary>
    /// All three cards share it, and its sign decides the side.
    /// </summary>
    public float x;

    /// <summary>
    /// Looks in each group for a card that the present question wants, and if there is none, for
    /// one that the next question wants. With "Ants,are,lazy." each of the three groups finds its
    /// own word at once. With single words, "btn1" has nothing for question 0 and gets ready for
    /// question 1. Only cards are shown or hidden here; whether their group is seen is up to the
    /// part.
    /// </summary>
    protected override void SetOut(CardQuizPart part, int asked)
    {
        // If there are clues, there must be one for each question, in the same order.
        if (clues.Length > 0) clues.ShowOnly(asked);
        foreach (var cards in groups.Select(group => group.Children))
        {
            // Cards that are hidden now are for the next question.
            var right = part.problems.Skip(asked).Take(2).Select(p => p._answer.Split(',')).Select(wanted => cards.ToList().FindIndex(card => wanted.Contains(card.Name))).FirstOrDefault(i => i >= 0, -1);
            // Happens at the very end, for instance: in question 19 of V9 "btn" has no card for
            // it, and no question follows. An empty group ends here too, so the remainder below is
            // never taken by zero.
            if (right < 0)
            {
                cards.ShowOnly(-1);
                continue;
            }
            // The two neighbours after the right card join it, and beyond the end it goes on from
            // the start. With eight cards and the right one at 7, that gives 7, 0 and 1, sorted to
            // 0, 1 and 7. Sorting keeps the cards in the order of their group, so here the right
            // one lies at the bottom.
            int[] three = [.. new[] { right, right + 1, right + 2 }.Select(i => i % cards.Count).Order()];
            foreach (var (i, card) in cards.Index())
            {
                // Set for every card, so those of the question before disappear.
                card.Active = three.Contains(i);
                // From top to bottom the heights are 250, 75 and -100.
                if (card.Active) card.Position = new(x, 250 - Array.IndexOf(three, i) * 175);
            }
        }
    }
}
