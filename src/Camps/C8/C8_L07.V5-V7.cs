/*
 * Builds three scenes of the lesson: sentences whose missing word changes the picture, a song, and
 * singers who are called in from the snow. V5 hands its sentences through Board to Written, which
 * fills the lists of a ThreeWords part and returns the layers of the scene; while it is played,
 * the part chooses the cards for each question, and LiesInTheLine moves the one gap to the current
 * sentence. V7 gives its singers both to the game's items and to ThreeWait, which decides who
 * stands outside. In both games lists are matched by index, so empty entries are kept where a
 * question has nothing to show.
 */
namespace Kestova.Camps;

// Words that close a sentence under its picture, and singers who come in from the cold.
public sealed partial class C8_L07
{
    /// <summary>
    /// Each answer and each offered word must be in here, because cards, gap texts and
    /// after-pictures are made from this list. An offered word that is missing gets no card, and
    /// its place stays empty. The longest have six letters, the number given to DragCard.
    /// </summary>
    static readonly string[] words = ["slept", "gave", "worked", "lazy", "sang", "said", "busy", "hungry"];

    // A picture fills the stage. With the word what it says happens: another picture takes its place.
    // Words are also things that somebody needs for it, and whoever stands there takes them.
    static Node[] Written(ThreeWords part, bool asThings, params IReadOnlyList<(string Line, string Others, Node Before, Node After)> asked)
    {
        // asThings chooses between cards with pictures and cards with words; V5 passes false and
        // gets the words.
        var book = SentenceBook.Whole;
        // Things lie in four places side by side, words in the three that the book gives. The
        // answer and the others together may not outnumber these places, since ThreeWords looks up
        // places[at] for each of them.
        var (at, height) = asThings ? ([.. SideBySide(4, 250).Select(x => new Vector2(445 + x, -185))], 380) : book.Words(3);
        // The word in brackets, here used as the answer, so it isn't written down twice.
        var found = asked.Select(a => SentenceScenes.Found(a.Line)).ToArray();
        part.places = at;
        // Joined with spaces because ThreeWords splits them there; a word may therefore hold no
        // space itself. Among puts the answer in with the others.
        part.offers = [.. asked.Select((a, i) => string.Join(' ', Among(found[i], i, a.Others.Split(' '))))];
        // Card and place in one string, such as "worked,gap" for the first sentence.
        part.problems = [.. asked.Zip(found, (a, word) => Ask(SentenceScenes.Heard(a.Line), $"{word},gap"))];
        // Sentences with a gap are written there already, and a subtitle would hide the words.
        foreach (var problem in part.problems) problem._questionText = asThings ? problem._questionText?.Replace("….", "…", StringComparison.Ordinal) : "";
        // The identifier is compared with the words in offers to find which cards lie there.
        part.dragItems = [.. words.Select(w => new Card { _identifier = w, _sprite = asThings ? Needed(w) : null, _rightaudio = Spoken(w) })];
        // Same order as dragItems: ThreeWords pairs the two lists one by one.
        part.dragItemList = [.. words.Select(w => asThings ? DragCard(w, 240, height, Needed(w)) : DragCard(w, SentenceBook.WordWidth, height, longest: 6))];
        // Gives the pictures before the answer and the written lines, one of each per question.
        // Each line has a child called "gap".
        var (seen, lines) = book.Written([.. asked.Select(a => (a.Line, a.Before))]);
        // Things need the picture without a sentence beside it, so the book's first pictures are
        // replaced.
        if (asThings) seen = [.. asked.Select(a => book.Picture(a.Before, beside: false))];
        // Whoever has a thing in the hands reads the sentence with what comes of it.
        Node After(int i) => asThings ? AsOne(book.Picture(asked[i].After, beside: false), AsOne(Shown(lines[i]))) : book.Picture(asked[i].After);
        // One node per word, and in it one entry per question, empty where another word is the
        // answer. So "sang" has pictures at 1 and 6 and six empty entries, and the index inside
        // stays the question number.
        Node[] after = [.. words.Select(word => Later(Turning(asked.Select((_, i) => found[i] == word ? After(i) : AsOne()))))];
        // One gap goes from sentence to sentence.
        var width = lines[0]["gap"].Width;
        // LiesInTheLine sets this node on the "gap" of the line that is asked, so the lines
        // themselves need no places to drop on. Each word is hidden here together with a Brings
        // that points to its after-picture, so word and picture come together. The width is taken
        // from the first line for all.
        var gap = Group("gap", 0, 0, width, 104, [new Shape { Color = Color.Clear }, new LiesInTheLine { Lines = lines }, AsOne(), AsOne(),
            .. words.Zip(after, (word, then) => Later(word, AsOne(new Brings { what = then }, Text(word, SentenceBook.Letters, 0, 0, width + 40, color: Color.Green.Darker(.3f), weight: 800))))]);
        // Bears the name "gap", too, so that a thing counts as rightly placed with whoever stands
        // there and not only in the sentence.
        var who = Group("gap", -420, 30, 860, 740, new Shape { Color = Color.Clear });
        PlacesFor(part, asThings ? [gap, who] : [gap]);
        // There are more cards than places, so i % at.Length lays several on one spot to begin
        // with: cards 0, 3 and 6 share the first of three. NextQuestion of ThreeWords then hides
        // the homes that aren't offered and moves the others.
        var cards = Group("cards", 0, 0, 0, 0, part.dragItemList.Select((card, i) => Home(card, at[i % at.Length].X, at[i % at.Length].Y)).Select(home =>
        {
            if (asThings) home.AsThing()[0]["face"]["Image"].Zoom = 1.7f;
            return home;
        }));
        // The order is the order of the layers. With words, the after-pictures cover the first
        // pictures but stay below lines, gap and cards, so the sentence can still be read.
        return asThings ? [Turning(seen), who, cards, .. after, gap] : [Turning(seen), .. after, Turning(lines), gap, cards];

        // Holds one hidden picture per question, in the order of the questions; TurnsWithQuestions
        // sits on the same node.
        static Node Turning(IEnumerable<Node> pictures) => new Node("pictures") { With = { new TurnsWithQuestions(), pictures.Select(Later) } }.Fill();
    }

    /// <summary>
    /// The part goes into a function because Written must fill the same object that Scene receives.
    /// The argument is worked out before Scene is called, so the lists are full by then.
    /// </summary>
    static Node Board<T>(Place place, T part, Func<T, Node[]> written) where T : ThreeWords => On(place, Scene(part, written(part)));

    /// <summary>
    /// Seven cracks around one point. The turns are 0, 65, 102, 167, 204, 269 and 306 degrees,
    /// uneven because every second gets 14 more, and the lengths go through 130, 175 and 220.
    /// </summary>
    static Node Cracks(float x, float y) => AsOne(Enumerable.Range(0, 7).Select(i => (Turn: i * 51 + i % 2 * 14, Long: 130 + i % 3 * 45)).SelectMany(crack =>
    {
        // SinCos returns the sine first and wants radians.
        var (down, across) = MathF.SinCos(crack.Turn * MathF.PI / 180);
        // A box is placed by its middle, so it is moved half its length outward to begin at the
        // point. The crack at 65 degrees, 175 long, has its middle 37 to the side and 79 up.
        return new[] { Box(x + across * crack.Long / 2, y + down * crack.Long / 2, crack.Long, 11, 5, "#2F5878").Turned(crack.Turn) };
    }));

    /// <summary>
    /// Flowers 170 apart from x = 20, each .15 after the one before: with four, the last stands at
    /// 530 and comes at .45.
    /// </summary>
    static IEnumerable<Node> Planted(int count) => Enumerable.Range(0, count).Select(i => Pic("🌷", 20 + i * 170, -220, 240).Comes(i * .15f));

    /// <summary>
    /// Each sentence has its answer in brackets, two other words for the remaining places, and a
    /// picture before and after. What doesn't change keeps its numbers in both, such as the mirror
    /// at 330 and 20, so only what the word says seems to happen. The first picture shouldn't show
    /// the answer yet.
    /// </summary>
    public Node V5() => Board(Place.Theatre, new C8_L07_V5(), part => Written(part, false,
        ("The ant [worked] until her hands hurt.", "slept sang",
            Page(Place.Garden, Ant(-260, Pose.Dig, 1.4f), Pic("☀️", 360, 300, 300)),
            Page(Place.Garden, Mood.Night, [Ant(-420, Pose.Dig, 1.4f).Feels(Feeling.Tired), .. Planted(4)])),
        ("The cricket [sang] so high that the mirror cracked.", "slept worked",
            Page(Place.Bathroom, Cricket(-260, Pose.Hold, 1.2f, "🧼"), Pic("🪞", 330, 20, 600)),
            Page(Place.Bathroom, Cricket(-260, Pose.Sing, 1.2f), Pic("🪞", 330, 20, 600), Cracks(330, 40))),
        ("He put down his book and [slept] until noon.", "sang gave",
            Page(Place.Room, Cricket(-100, Pose.Read, 1.25f).Feels(Feeling.Tired)),
            Page(Place.Room, InBed(-140, 1.3f), Pic("📖", -420, 130, 360).Turns(-14, .1f))),
        ("The ant [gave] Mouse a cake.", "slept lazy",
            Page(Place.Party, Ant(-380, Pose.Hold, 1.4f, "🎂"), Friend("mouse", 260, Pose.Stand, 1.4f).Feels(Feeling.Hungry)),
            Page(Place.Party, Ant(-380, Pose.Clap, 1.4f), Friend("mouse", 260, Pose.Hold, 1.4f, holds: "🎂").Feels(Feeling.Happy))),
        ("\"I have four kings,\" [said] the cricket.", "lazy slept",
            Page(Place.Circus, Cricket(-260, Pose.Hold, 1.2f, "🃏"), Ant(330, Pose.Think, 1.3f)),
            Page(Place.Circus, [Cricket(-600, Pose.Cheer, 1.2f), .. Enumerable.Range(0, 4).Select(i => Friend("🤴🏻", -230 + i * 270, i % 2 == 0 ? Pose.Cheer : Pose.Wave, .72f))])),
        ("Bear was too [lazy] to move.", "busy sang",
            Page(Place.Garden, Friend("bear", -160, Pose.SitOnTheGround, 1.5f).Feels(Feeling.Asleep), Pic("🌧️", 420, 300, 330)),
            Page(Place.Garden, Mood.Rain, Friend("bear", -160, Pose.SitOnTheGround, 1.5f, wears: "🪺").Feels(Feeling.Asleep), Pic("🌧️", -620, 330, 400), Friend("duck", 430, Pose.Shelter, 1).Feels(Feeling.Surprised))),
        ("The frogs [sang] so well that the moon clapped.", "slept worked",
            Page(Place.River, Mood.Night, [Pic("🌝", -150, 345, 290), .. SideBySide(3, 430).Select(x => Friend("🐾🐸", x - 150, Pose.Sit, 1.1f))]),
            Page(Place.River, Mood.Night, [ClappingMoon().Sized(.52f).At(-150, 268), .. SideBySide(3, 430).Select((x, i) => Friend("🐾🐸", x - 150, Pose.Cheer, 1.1f).Hops(i * .2f)), Pic("🎶", -540, 260, 230), Pic("🎶", 240, 260, 230).Comes(.2f)])),
        ("Snail [slept] like a log.", "gave said",
            Page(Place.Bedroom, Friend("snail", -300, size: 2.2f), Pic("🪵", 330, -230, 430).Turned(90)),
            Page(Place.Bedroom, Mood.Night, Friend("snail", -300, size: 2.2f).Feels(Feeling.Asleep), Pic("🪵", 330, -230, 430).Turned(90), Pic("💤", 130, 260, 260).Comes(.2f), Pic("💤", 400, 0, 200).Comes(.5f)))));

    /// <summary>
    /// One page per line, rhyming in pairs. The three ants walk 860, 840 and 820 and so stay in
    /// line. In the snow the cricket stands at -430 and the deep snow is laid over him last, which
    /// makes him look sunk in. The armchair slides from -400 to 60 and stops short of the cricket
    /// at 540.
    /// </summary>
    public Node V6() => Song("fox,pip",
        ("The ant worked hard in the summer sun.",
            Page(Place.Farm,
                Pic("☀️", 600, 330, 240),
                Ant(-560, Pose.Carry, 1.4f, "🌽").Walks(300),
                Ant(-900, Pose.Carry, .8f, "🌽").Walks(-60),
                Ant(-1160, Pose.Carry, .8f, "🌽").Walks(-340))),
        ("The cricket sang, and it was fun!",
            Page(Place.Farm,
                Cricket(-300, Pose.PlayTheGuitar, 1.3f),
                Pic("🌽", 240, -200, 350).Rocks(14),
                Pic("🌽", 560, -200, 350).Rocks(-14))),
        ("The snow came down, the night was long.",
            Page(Place.Snow, Mood.Night | Mood.Snow, [.. Snow(), House(140), Window(560, 60, 480, 400, Ant(0, Pose.Stand, 1.1f, y: -360).Feels(Feeling.Asleep).Meant()), Cricket(-300, Pose.Shoulders, 1.35f, y: -430).Feels(Feeling.Sad), DeepSnow(-290)])),
        ("She gave him soup, he gave her a song.",
            Page(Place.LivingRoom, Ant(-330, Pose.Hold, 1.45f, Soup), Cricket(330, Pose.Sing, 1.3f))),
        ("\"Lazy?\" she said. \"Oh no, my dear!",
            Page(Place.LivingRoom,
                Ant(-420, Pose.Point, 1.4f),
                Pic("armchair", -400, -130, 480).Moves(60, -130, .2f, .9f),
                Cricket(540, Pose.Stand, 1.25f).Feels(Feeling.Surprised))),
        ("We need a song like yours in here!\"",
            Page(Place.LivingRoom,
            [
                Cricket(0, Pose.PlayTheGuitar, 1.25f),
                Ant(-460, Pose.Dance, 1.4f),
                .. Enumerable.Range(0, 2).Select(i => Ant(480 + i * 260, Pose.Dance, .85f)),
            ])));

    // Everybody sings in a costume, and the ant's house has a warm window for each.
    public Node V7()
    {
        // The tilt follows from the side: a wing at -80 turns by 32 degrees, one at 80 by -32.
        static Node Wing(float x) => Oval(x, 50, 130, 200, "#E6F6FFD0", "#B9DDF5D0").Turned(x * -.4f);
        // Side is -1 or 1 and mirrors the half with its gleam.
        static Node Shell(int side) => AsOne(Oval(side * 82, -60, 170, 270, "#35B37A", "#0F5E48").Turned(side * 12), Oval(side * 118, -10, 26, 90, "#FFFFFFB0").Turned(side * 12));
        // Puts the feelers where the cricket wears them.
        static Node Singer(string who, float x, float y, Pose pose = Pose.Stand, float size = .72f) => Friend(who, x, pose, size, y).OnFace(Pic(Feelers, 0, 0, 0), -.6f, .55f);
        (string Line, string Name, string Who, Node? Waits)[] asked =
        [
            ("It's cold, and the singers are still outside. Bring them in!", "nobody", "", null),
            ("Who sang in the snow?", "cricket", "fox", Cricket(0, Pose.Sing, .62f, y: -195)),
            ("Who gave the snowman a scarf?", "ladybird", "mouse", AsOne(Singer("mouse", -60, -195, Pose.Point, .95f).Dressed("#E5383B", front: Spots), Pic("⛄", 110, -115, 170))),
            ("Who slept on a snowball?", "bee", "jun", AsOne(Oval(0, -125, 300, 170, "#FFFFFF", "#DCEBFA"), Wing(-80), Wing(80), Friend("jun", 0, Pose.SitOnTheGround, .7f, -120).OnFace(Pic(Feelers, 0, 0, 0), -.42f, .55f).Dressed("#FFC93C", front: Stripes).Feels(Feeling.Asleep))),
            ("\"I'm not lazy, I'm frozen!\" Who said that?", "beetle", "panda",
                AsOne(Shell(-1), Shell(1), Singer("panda", 0, -190, Pose.Wave, .6f).Dressed("#3B2A33").Wears(Clothes.Scarf).Feels(Feeling.Scared), Flat("ice", 0, -5, 310, 390, "#9AD6F53C", 40), Flat("gleam", -105, 40, 24, 180, "#FFFFFFC0", 12))),
            ("Who worked in the snow?", "ant", "pip", Ant(0, Pose.Dig, .78f, y: -195)),
            ("And who came in a woolly hat?", "butterfly", "mei", AsOne(Pic("🦋", 0, 10, 330), Friend("mei", 0, Pose.Wave, .62f, -195, wears: "woolly-hat"))),
        ];
        // Comes before the singers, since each is tied to this part's OnTappedItem.
        var part = new C8_L07_V7 { _rightAudio = Spoken("In you come!"), _wrongAudio = Spoken("Not yet!") };
        Node Waiting(string name, Node who) =>
            Group(name, 0, 0, 300, 370, new Shape { Color = Color.Clear }, Group("image", 0, 0, 300, 370, who), Later("net", Pic("net", 0, 20, 420)), WrongSign(160)).Sized(1.5f).Calls(part.OnTappedItem);
        // The opening sentence has nobody to catch, so its _item is null, but it keeps index 0.
        part.items = [.. asked.Select(a => new CatchItem { _text = a.Line, _audio = Spoken(a.Line), _item = a.Waits is null ? null : Waiting(a.Name, a.Waits) })];
        // Two like it outside, and both came in hats.
        Node[] waiting = [.. part.items.Select(i => i._item).OfType<Node>(), Waiting("penguin", Friend("🐧", 0, Pose.Dance, .75f, -195, wears: "🎩")), Waiting("seal", AsOne(Pic("🦭", 0, -60, 300), Pic("👒", -82, -16, 125).Turned(14)))];
        // The first window is a mere filler for the opening sentence, so that window i belongs to
        // entry i. The six real ones stand in rows of two.
        Vector2[] windows = [default, .. InRows(6, 2, 190, 190, 0, 0)];
        // A lit window with a head for each singer, hidden at first. Who must name the figure that
        // plays the singer, as the head is looked up by it; the opening entry has an empty name
        // and gets an empty piece instead.
        part.shelter = Group("windows", 730, 40, 0, 0, asked.Zip(windows, (a, at) => Later(a.Waits is null ? AsOne() : AsOne(Box(at.X, at.Y, 144, 144, 12, "#FFF1A8", "#FFCF5A"), Pic(Role.Of(a.Who).Head, at.X, at.Y, 132)))));
        // The lit windows have the size and middle of the dark ones and come after them, so they
        // cover them exactly. The roof's paths count y downward, unlike the boxes: -380 lies 20
        // below the wall's top at 400. In now, the numbers index waiting, where the cricket is 0
        // because the opening entry was dropped. Each group must hold the singer asked for: the
        // cricket's is "2,0,1", and then "2,3,1" puts the beetle into his place for the ladybird's
        // question.
        return On(Place.Snow, Scene(part,
        [
            View(Place.Snow, Mood.Evening | Mood.Snow, 1.3f, 0, 60),
            Box(730, 20, 460, 760, 20, "#D99E68", "#A56C49"),
            Cut("M 440 -380 L 730 -530 L 1020 -380 Z", 30, "#D94A4A", "#A92F3D"),
            Cut("M 520 -410 L 730 -535 L 940 -410 Q 870 -418 820 -440 Q 770 -456 720 -440 Q 620 -418 520 -410 Z", 20, "#FFFFFF", "#DCEBFA"),
            .. windows.Skip(1).SelectMany(at => new[] { Box(730 + at.X, 40 + at.Y, 168, 168, 18, "#FFF6E4", "#E8D2AE"), Box(730 + at.X, 40 + at.Y, 144, 144, 12, "#43508F", "#2E3768") }),
            Pic("snowdrift", 730, -390, 760),
            part.shelter,
            Group("singers", 0, 0, 0, 0, [new ThreeWait { waiting = waiting, now = ["2,0,1", "2,3,1", "2,3,6", "4,3,6", "4,5,6", "7,5,6"] }, .. waiting]),
        ]));
    }
}
