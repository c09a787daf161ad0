/*
 * Builds three more pages, V6 to read, V7 to spell and V8 to fill gaps by night, and holds the gap
 * game that V3 plays too. Gaps takes sentences with the missing word in brackets and writes
 * questions, answers, replies, places and pictures into the part; the caller adds cards with the
 * same words. When a word is in its gap, ComesAlive brings what follows and the cards go, and
 * LeavesRoomToRead moves the picture nearer once the sentence has faded. Questions, places and
 * pictures are tied together by position and by names such as "gap 1".
 */
using static Kestova.Camps.CloseUps;
using static Kestova.Camps.Shelves;
using static Kestova.Lessons.HappensWithWords;

namespace Kestova.Camps;

// Sentences lack a word. When it is there, the picture goes on.
public sealed partial class C6_L22
{
    // Somebody says a sentence in a bubble beside the picture, and one word is missing. The words are large books along the lower edge.
    // With the right one the books go, and one sees from nearer what has come of it.
    const int Left = -1, Right = 1;
    /// <summary>
    /// The height of the groups that hold the cards in V3 and V8, the dealt ones and the waiting
    /// ones, so a card is equally high in either. Left and Right above are signs as well as names:
    /// Gaps multiplies by them to place the bubble, and LeavesRoomToRead to move the picture the
    /// other way.
    /// </summary>
    const float BooksAt = -414;

    /// <summary>
    /// Each sentence needs one word in brackets; without them the cuts in WordOf throw. Seen has to
    /// be a View, because it is taken apart below. Slots are added to what the part has, while
    /// sentences, problems, replies and pictures are set anew. The cards are left to the caller.
    /// </summary>
    static void Gaps(FreshCards part, Node books, IReadOnlyList<(string Sentence, string Line, int Side, Node Seen, Node[] Then, string Reply)> asked, bool byTorch = false)
    {
        // The paper is 550 wide with its middle 670 from the centre, so it reaches from 395 to 945
        // on its side. The word in the gap gets 10 less than the gap's 305.
        const float letters = 52, gap = 305, wide = 550, beside = 670;
        // "Can I [borrow] ten cookbooks?" gives "borrow". This text is the answer, the name of the
        // hidden word and its letters, and a card must have it as its identifier.
        string WordOf(string sentence) => sentence[(sentence.IndexOf('[') + 1)..sentence.IndexOf(']')];
        part.dragMode = ITemDragDropMode.SlotMultiItem;
        // The full sentence, with just the brackets taken out. A <by=…> at its start stays.
        part.sentences = [.. asked.Select(a => a.Sentence.Replace("[", "", StringComparison.Ordinal).Replace("]", "", StringComparison.Ordinal))];
        // An answer reads "borrow,gap 1": the word, a comma, and the name of the place, counted
        // from 1. The places get their names below from the same i + 1, so the two must change
        // together.
        part.problems = [.. asked.Select((a, i) => Ask(a.Line, $"{WordOf(a.Sentence)},gap {i + 1}"))];
        // What is asked is heard; only the sentence is written.
        foreach (var question in part.problems) question._questionText = "";
        part.rightText = [.. asked.Select(a => a.Reply)];
        part.rightAudio = Spoken(part.rightText);
        // The spread builds the list at once, and the lambda adds a slot for each sentence on the
        // way. Pictures, problems and slots therefore share one index.
        part.img = [.. asked.Select((a, i) =>
        {
            // The text gets 50 less than the paper is wide, so that it doesn't touch the edges.
            var sentence = Gapped(a.Sentence, letters, gap, wide - 50);
            // The gap is found by the name that Gapped gives it and renamed right after, so the
            // search has to come first. With a number in its name it can be told from the gaps of
            // the other sentences.
            var place = sentence["gap"];
            place.Name = $"gap {i + 1}";
            // Gone(books) is part of what follows, so the cards leave in the moment when the new
            // things come. The node goes to ComesAlive and into the scene below, and it has to be
            // the same one.
            var then = Later(AsOne([Gone(books), .. a.Then]));
            // The word waits unseen in its gap. Add returns what was added, so ComesAlive sits on
            // this word and not on the place, and wakes when the word appears.
            place.Add(Later(WordOf(a.Sentence), Text(WordOf(a.Sentence), letters, 0, 0, gap - 10, color: Color.Green.Darker(.3f), weight: 800)))
                .Add(new ComesAlive { Does = then });
            part.slotItems = [.. part.slotItems, new Card { _identifier = place.Name }];
            part.slotItemList = [.. part.slotItemList, place];
            // A single line gives 90 + 104 = 194. With more lines the distance between the highest
            // and the lowest word is added, so 140 between them makes 334.
            var high = 90 + letters * 2 + sentence.Children.Max(word => word.Position.Y) - sentence.Children.Min(word => word.Position.Y);
            // The sentence comes last and so lies in front of its paper or light. The tip is a
            // small square turned by 45 degrees on the paper's inner edge, 275 from its middle,
            // and points towards the picture. The light of the torch is 1.4 times as high as the
            // paper, for an oval has no corners to hold words.
            var said = Group("sentence", a.Side * beside, 90, 0, 0,
                // At night somebody holds a torch on the wall.
                byTorch ? AsOne(Pic("soft light", 0, 0, wide * 1.9f), Oval(0, 0, wide, high * 1.4f, "#FFF8DC", "#FFEDB0"), Pic("🔦", a.Side * 60, high * -.82f, 170))
                    : AsOne(new Node("tip") { Position = new(a.Side * wide * -.5f, 0), Size = new(70, 70), Angle = 45, With = { new Shape { Color = "#FFFDF5", Radius = 12 } } }, Panel("paper", 0, 0, wide, high, "#FFFDF5")),
                sentence);
            // Counts on View having its landscape as the first child. The two are parted because
            // LeavesRoomToRead makes the scene larger but only shifts the landscape. The darkness
            // and window of AtNight are handed to View like the friends are, and so they move with
            // the scene.
            var landscape = a.Seen.Children[0];
            var scene = Group("scene", 0, 0, 0, 0, [.. a.Seen.Children.Skip(1).ToArray(), then]);
            // Later holds back each sentence, even the first, so nothing is open when this method
            // is done; V5 leaves its first page in sight.
            return Later(Group($"sentence {i + 1}", 0, 0, 0, 0, landscape, scene, said, new LeavesRoomToRead { Sentence = said, Scene = scene, Landscape = landscape, Side = a.Side }));
        })];
    }

    // The words as thick books, three in a row.
    static Node[] AsBooks(IReadOnlyList<string> words)
    {
        // There are three places, 626 apart, all at the same height, so the fourth word lies where
        // the first does and V3's six words use each place twice. The 20 more than the width keep
        // neighbours from touching.
        const float high = 236, wide = 606;
        Color[] covers = ["#F2647A", "#3D9BFF", "#FFC93C", "#57C568", "#9B6BD6", "#FF8A3D"];
        return [.. words.Select((word, i) =>
        {
            // Twelve is the length of "library card" with its space, the longest word in V3. A
            // longer word asks for a larger number here.
            var card = DragCard(word, wide, high, longest: 12).At(SideBySide(3, wide + 20).ElementAt(i % 3), 0);
            card["back"].Get<Shape>()!.Color = covers[i % covers.Length];
            // DragCard has already put the word on the face, and Index = 0 slips the label behind
            // it; otherwise it would cover the letters. Shifted by 8, it leaves 30 of the cover
            // free at the left and 14 at the right, so the book shows its back.
            card["face"].Add(Flat("label", 8, 0, wide - 44, high - 36, "#FFFDF5", 20)).Index = 0;
            return card;
        })];
    }

    // A gap is a pause, and at the end nothing follows it.
    static string Told(string sentence)
    {
        // Both brackets must be there, or the cut throws. "Can I [borrow] ten cookbooks?" falls
        // into "Can I " and " ten cookbooks?", and a <by=…> stays in the first half.
        var (before, after) = (sentence[..sentence.IndexOf('[')], sentence[(sentence.IndexOf(']') + 1)..]);
        // Just a lone full stop is dropped: "in my [comic]." becomes "in my …", while "in [the
        // library]!" keeps its mark and ends in "…!".
        return $"{before}…{(after == "." ? "" : after)}";
    }

    /// <summary>
    /// Six sentences, each with the right word in brackets and two wrong ones in a single string,
    /// parted by a comma. The one node after the zoom is what is seen at first, and the nodes after
    /// it belong to the answer. Several things at first therefore need AsOne, and what should still
    /// be there afterwards is listed again, like the sleeping lion.
    /// </summary>
    public Node V6()
    {
        return AskOnPages(Place.Library, "mei",
            ToRead("Bear has two umbrellas. Can Mouse [borrow] one?", "bring back, whisper", "Hold on, Mouse! It's windy.", new(Place.Street, Mood.Rain), 1.3f,
                AsOne(Friend("bear", -460, Pose.Hold, 1.25f, Feet, "☂️"), Pic("🌂", -790, -270, 300), Friend("mouse", 140, Pose.Beg, 1.4f, Feet).Feels(Feeling.Sad)),
                Friend("bear", -520, Pose.Hold, 1.25f, Feet, "☂️").Feels(Feeling.Surprised), AsOne(Pic("☂️", 0, 330, 420), Friend("mouse", 0, Pose.PointUp, 1.1f, -200)).At(120, -150).Moves(180, -20, .1f, 1.4f)),
            ToRead("Jun wants three books. But where's his [library card]?", "comic, umbrella", "Don't lose it in the soup!", new(Place.Library), 1.5f,
                Friend("jun", -230, Pose.Carry, 1.3f, Feet, "📚"), Friend("owl", -600, Pose.Clap, 1.2f, Feet), Friend("jun", 0, Pose.Hold, 1.35f, Feet, LibraryCard).Feels(Feeling.Happy)),
            ToRead("Fox is laughing at the pictures. He's reading a [comic].", "map, cookbook", "Look, the hero has a cape and a cold.", new(Place.LivingRoom), 1.3f,
                Friend("fox", -230, Pose.Read, 1.35f, Feet).Feels(Feeling.Laughs), Friend("fox", -230, Pose.Hold, 1.4f, Feet, Comic).Feels(Feeling.Laughs), Friend("mouse", 260, Pose.Laugh, 1.2f, Feet)),
            ToRead("Panda, the lion is asleep! We must [whisper].", "borrow, bring back", "Psst! Is that a lion or a sofa?", new(Place.Meadow, Mood.Evening), 1.4f,
                AsOne(Friend("🐾🦁", 190, Pose.Sleep, 1.2f, Feet), Pic("💤", 290, 200, 230), Friend("panda", -560, Pose.Shout, 1.2f, Feet).FacingRight()),
                Friend("🐾🦁", 190, Pose.Sleep, 1.2f, Feet), Pic("💤", 290, 200, 230), Together("panda", Pose.Whisper, "mouse", -660, 1.1f, Feet)),
            ToRead("What a big house full of books! It's the [library].", "cinema, bank", "A thousand books, and all of them are free!", new(Place.Street), 1.3f,
                AsOne(Pic("library with books", 60, 60, 900), Friend("mei", -600, Pose.PointUp, 1.2f, Feet)), Landscape(Place.Library, 1.2f, 0, 40), Friend("mei", -230, Pose.Cheer, 1.3f, Feet)),
            ToRead("Run, dog! Can you [bring back] the ball?", "eat, wash", "Good dog! But that's Mum's shoe.", new(Place.Park), 1.3f,
                AsOne(Friend("jun", -560, Pose.Throw, 1.25f, Feet).FacingRight(), Friend("🐕", 60, Pose.Stand, 1.3f, Feet)),
                Friend("jun", -560, Pose.Head, 1.25f, Feet).FacingRight().Feels(Feeling.Surprised), Friend("🐕", 80, Pose.Hold, 1.5f, Feet, "👟")));
    }

    // The letters stand as books on one long shelf, and each that finds its place does something in the picture above. A pile of books leans a little more with every mistake.
    public Node V7()
    {
        // The ground for the friends here. It is higher than elsewhere because the shelf with the
        // letters fills the strip from -395 to -205. The leaning pile is placed by it too, at foot
        // + 190 = 0.
        const float foot = -190;
        static Node Listens(string who, float x) => Friend(who, x, Pose.SitOnTheGround, .95f, foot - 10).Feels(Feeling.Happy).Comes(0);
        // Five notes for the five letters of "quiet". The same nodes stand in its picture and in
        // Gone, so each letter silences one. In all six entries Letters has as many nodes as the
        // word has letters, and the pairing below depends on that.
        Node[] notes = [.. new[] { (-170, 430), (390, 450), (480, 260), (640, 400), (690, 170) }.Select((at, i) => Pic(i % 2 == 0 ? "🎵" : "🎶", at.Item1, at.Item2, 190))];
        (string Word, string Line, Node[] Letters, Func<Node, Node> Page)[] asked =
        [
            // Whoever hears it comes.
            ("read", "Eyes left, eyes right! What do you do?",
                [Listens("mouse", -400), Listens("rabbit", 290), Listens("bear", 530), Listens("fox", 780)],
                then => View(Place.LivingRoom, Mood.Evening, 1.6f, 200, 265, Until(Owl(-30, Pose.Read, 1.3f, foot), Owl(-30, Pose.Laugh, 1.3f, foot)), then)),
            ("page", "A book has a hundred of these, thin as leaves.",
                [.. Enumerable.Range(0, 4).Select(i => Pic("📄", -130, 150, 270).Moves(-480 + i * 250, 400 - i % 2 * 50, 0, .5f).Turns(i * 30 - 45, 0, .5f))],
                then => View(Place.Bedroom, Mood.Night, 1.6f, -200, 265, Table(-130, foot, 800, 190), Pic("📖", -130, 220, 620), Pic("🏰", -270, 230, 180), Pic("🐉", 10, 230, 180), then,
                    Until(Panda(580, Pose.Mouth, 1.25f, foot).Feels(Feeling.Surprised), Panda(580, Pose.Eat, 1.25f, foot, "🍰")))),
            ("shelf", "Books stand on it, shoulder to shoulder.",
                [.. Enumerable.Range(0, 5).Select(i => Pic(books[i % 4], 480, 60, 200).Moves(-250 + (i < 3 ? i : i - 2) * 165, i < 3 ? 237 : -21, 0, .5f))],
                then => View(Place.Library, 1.6f, 300, 265, Pic("empty shelf", -60, 130, 720), then,
                    Until(Panda(560, Pose.Carry, 1.3f, foot, "📚").Feels(Feeling.Effort), Panda(560, Pose.Cheer, 1.3f, foot)))),
            // The hens in it know how it ends.
            ("story", "\"Once upon a time, there was a hungry fox …\" What is it?",
                [.. Enumerable.Range(0, 5).Select(i => Friend("🐔", 200 + i * 165, Pose.Stand, .62f + i % 2 * .12f, foot - i % 2 * 10).Comes(0))],
                then => View(Place.Forest, Mood.Evening, 1.6f, -300, 265, Until(Friend("fox", -200, Pose.Read, 1.3f, foot).Feels(Feeling.Hungry), Friend("fox", -330, Pose.Run, 1.25f, foot).Feels(Feeling.Scared)), then)),
            ("quiet", "No noise at all!", [.. notes.Select(Gone)],
                then => View(Place.Library, Mood.Night, 1.6f, 0, 265, [Until(Owl(-420, Pose.Ears, 1.2f, foot).Feels(Feeling.Angry), Owl(-420, Pose.Hush, 1.2f, foot)), .. notes, then,
                    Until(Friend("zarir", 130, Pose.Drum, 1.15f, foot), Friend("zarir", 130, Pose.SitOnTheGround, 1.25f, foot).Feels(Feeling.Asleep), Pic("💤", 330, 330, 230).Comes(.2f))])),
            ("card", "Show it, and you can borrow a book.",
                [Potato(-90, 190, 290), Text("Jun", 130, 160, 250, 300, weight: 800), Text("Library", 76, 160, 130, 300, weight: 800), Pic("⭐", 310, 50, 110)],
                then => View(Place.Library, Mood.Evening, 1.6f, 200, 265, Table(40, foot, 760, 180), Box(40, 190, 660, 400, 36, "#8FD3F5"), then,
                    Until(Friend("jun", -480, Pose.Point, 1.2f, foot).FacingRight(), Friend("jun", -480, Pose.Hold, 1.2f, foot, DragonBook).Feels(Feeling.Happy)), Owl(620, Pose.Clap, 1.2f, foot))),
        ];
        // What the letters do must not be seen before they are placed. For "quiet" it is what Gone
        // returns that gets hidden, so the notes themselves stay in sight.
        foreach (var letter in asked.SelectMany(a => a.Letters)) letter.Hide();
        // AsOne gathers the nodes of one word, and Page sets that group at the right depth in its
        // view, behind some friends and in front of others. This is why the pages are functions
        // and not finished nodes.
        var scene = Spelled.On(new C6_L22_V7(), "leaning pile", "Boom! Owl must whisper. Try again!", [.. asked.Select(a => (a.Word, a.Line, a.Page(AsOne(a.Letters))))]);
        var part = scene.Get<C6_L22_V7>()!;
        // Slots and nodes are paired by counting alone: "read" has slots 0 to 3, "page" 4 to 7,
        // "shelf" 8 to 12, and so on. Zip stops with the shorter list and says nothing, so one
        // node too few would shift the words after it. Each place needs a child named "right".
        foreach (var (place, then) in part.slotItemList.Zip(asked.SelectMany(a => a.Letters))) place["right"].Add(new ComesAlive { Does = then });
        (part.shipImg!.Node.Position, part.shipImg.Node.Size) = (new(-800, foot + 190), new(400, 400));
        (scene["slot"].Position, scene["slot"].Scale) = (new(-560, -300), new(.84f));
        (scene["card"].Position, scene["card"].Scale) = (new(400, -300), new(.84f));
        Color[] covers = ["#FF9CAB", "#8CC6FF", "#FFDB70", "#9BE0A3", "#CDA9F5"];
        // i * 2 % 5 runs 0, 2, 4, 1, 3 and begins again, so two letters in a row differ in colour.
        // Only shapes of pure white are painted, and hidden ones are searched too, so that letters
        // not yet dealt get their covers.
        foreach (var (i, letter) in part.dragItemList.Index())
            foreach (var cover in letter.AllBelow<Shape>(hidden: true).Where(shape => shape.Color == Color.White)) cover.Color = covers[i * 2 % 5];
        // Index = 1 puts the shelf behind everything but the first child, so the letters stand in
        // front of it. Its two hollows have the same middles as slot and card above, and one can't
        // be moved without the other.
        scene.Add(AsOne(Box(0, -300, 1900, 190, 20, "#D9A26B", "#B97B4B"), Box(-560, -300, 770, 164, 12, "#9A6238", "#A8703F"), Box(400, -300, 1080, 164, 12, "#9A6238", "#A8703F"))).Index = 1;
        return scene;
    }

    // Owl is asleep at last, and ten books must go back past her.
    public Node V8()
    {
        // Two hands of four words. "library" and "library card" are in different hands, so the
        // short one doesn't lie beside the long one. "whisper" and "bring back" are each needed
        // twice.
        string[] first = ["borrow", "comic", "library", "whisper"], second = ["page", "bring back", "library card", "shelf"];
        // The moon looks in, and its light lies on the floor.
        static Node AtNight(float zoom, float x, float window, params IEnumerable<IPiece?> with) => View(Place.Library, Mood.Night, zoom, x, 40,
        [
            Flat("darkness", 0, 0, 3200, 1700, "#1A2B8C8C", 0),
            Box(window, 215, 500, 560, 26, "#A9B4F0", "#7C88D0"), Box(window, 215, 440, 500, 12, "#14206B", "#3C59C4"),
            Pic("soft light", window + 60, 290, 640), Pic("🌕", window + 60, 290, 210),
            AsOne(new[] { (-150, 380), (-110, 180), (150, 110), (-60, 60) }.Select(star => Oval(window + star.Item1, star.Item2, 14, 14, Color.White))),
            Box(window, 215, 18, 500, 0, "#A9B4F0"), Box(window, 215, 440, 18, 0, "#A9B4F0"),
            Cut($"M {window - 220} 35 L {window + 220} 35 L {window + 60} 440 L {window - 720} 440 Z", 0, "#BFD0FF30"), .. with,
        ]);
        // In the end the sun looks in.
        static Node InTheMorning(float zoom, float x, float window, params IEnumerable<IPiece?> with) => View(Place.Library, Mood.Evening, zoom, x, 40,
        [
            Box(window, 215, 500, 560, 26, "#FFF3DC", "#F0D3A6"), Box(window, 215, 440, 500, 12, "#FFB38A", "#FFE9A8"),
            Glowing("🌞", window + 60, 230, 230),
            Box(window, 215, 18, 500, 0, "#FFF3DC"), Box(window, 215, 440, 18, 0, "#FFF3DC"),
            Cut($"M {window - 220} 35 L {window + 220} 35 L {window + 60} 440 L {window - 720} 440 Z", 0, "#FFE9A840"), .. with,
        ]);
        // The 💤 is reckoned from Owl's size so that it stays by her head: at 1.5 it hangs 247.5 to
        // her left at a height of 285 and is 210 large. The -330 in both is the height at which
        // she sits.
        static Node Asleep(float x, float size) => AsOne(Owl(x, Pose.SitOnTheGround, size, -330).Feels(Feeling.Asleep), Pic("💤", x - 165 * size, 410 * size - 330, 140 * size));
        // The glow comes first and so lies behind the lamp and its board. As it is all one node,
        // Gone takes the light away together with the lamp when Bear borrows it.
        static Node Lamp(float x, float y) => AsOne(Glow(x, y, 1200), Plank(x, y - 140, 300, 30, "#C98E5C"), Pic("lamp", x, y, 260).Shining());
        // What an answer changes or takes away.
        Node lamp = Lamp(420, -60), scared = Friend("bear", -480, Pose.Beg, 1.2f, -330).Feels(Feeling.Scared), sneezing = Friend("bear", -420, Pose.Sneeze, 1.25f, -330), awake = Owl(280, Pose.SitOnTheGround, 1.75f, -330).Feels(Feeling.Angry),
            loaded = Mouse(-480, Pose.Carry, 1.9f, -330, "📚").FacingRight(), asking = Mouse(-480, Pose.Shrug, 1.8f, -330), hidden = Pic(Comic, -520, -60, 380);
        (string Sentence, string Line, int Side, Node Seen, Node[] Then, string Reply)[] asked =
        [
            ("It's night in the [library].", "A thousand books are asleep in this house. Where are we?", Right,
                View(Place.Street, Mood.Night, 1.5f, 200, 40, Pic("library with books", -260, 80, 880), Friend("mouse", 390, Pose.Carry, 1.5f, -330, "📚")),
                [AtNight(2, 200, 560, Bookshelf(-560, 760, -330), Bookshelf(-300, 760, -330), Asleep(200, 1.5f))], "Shh! Owl is asleep, too."),
            ("We must [whisper] now.", "Don't wake Owl! How do we talk?", Left,
                AtNight(1.8f, -200, 40, Together("fox", Pose.Whisper, "mouse", -480, 1.2f, -330), Asleep(310, 1.6f)),
                [Friend("bear", -60, Pose.Walk, .75f, -340).FacingRight().Comes(.1f), Pic("🎶", -40, 170, 190).Comes(.3f)], "Psst! Bear's shoes are singing."),
            ("I'm reading a [comic].", "POW! Zoom! The pictures talk. What am I reading?", Right,
                AtNight(1.6f, 200, -330, Friend("fox", 60, Pose.SitOnTheGround, 1.5f, -330).Feels(Feeling.Laughs), Pic(Comic, 60, -130, 430).Floating()),
                [Pic("💥", -330, 330, 360).Comes(.1f), Pic("💥", 440, 60, 330).Comes(.4f)], "Not so loud, comic!"),
            ("<by=bear>Can I [borrow] your lamp?", "Bear can't see. He wants Mouse's lamp for a minute.", Left,
                AtNight(1.6f, 0, -200, lamp, scared, Mouse(80, Pose.Explain, 1.8f, -330)),
                [Gone(lamp), Gone(scared), Glow(-480, -80, 1200), Friend("bear", -480, Pose.Hold, 1.2f, -330).Feels(Feeling.Happy), Pic("lamp", 420, -60, 300).Shining().Moves(-480, -130, .1f, .8f), Pic("🍪", -200, -260, 200).Comes(.9f)], "<by=mouse>Yes. Look, a biscuit!"),
            ("<by=owl>You must [whisper] here!", "Achoo! Owl is opening her eyes. What must Bear do?", Right,
                AtNight(1.7f, -200, -80, sneezing, awake),
                [Gone(sneezing), Gone(awake), Friend("bear", -420, Pose.Hush, 1.25f, -330), Asleep(280, 1.75f)], "It's only the wind, Owl."),
            ("Let's [bring back] the books.", "The books were on holiday. Now they're going home. What do we do?", Left,
                AtNight(1.5f, 200, -420, Pic("empty shelf", 260, 60, 820), loaded),
                [Gone(loaded), Mouse(-480, Pose.Cheer, 1.9f, -330), .. Enumerable.Range(0, 7).Select(i => Pic(books[i % 4], -420, 0, 220).Moves(60 + i % 4 * 133, i < 4 ? 232 : -105, .1f + i * .12f, .5f))], "One, two … seven! They're all at home."),
            ("Where is [page] seven?", "Here is six, and here is eight. What is missing?", Right,
                AtNight(1.6f, 0, 430, Table(-250, -330, 1000, 180), Pic("📖", -250, 150, 800).Floating(), Text("6", 190, -410, 180, 260, weight: 800), Text("8", 190, -85, 180, 260, weight: 800)),
                [AsOne(Mouse(430, Pose.Hold, 1.5f, -330).Feels(Feeling.Yummy), Panel("bitten", 430, -170, 210, 240, "#FFFBF0", Text("7", 190, 0, 0, 220, weight: 800)))], "<by=mouse>Sorry! It smells of cheese."),
            ("We're hiding on the [shelf].", "Owl is walking in her sleep! Where do we hide?", Right,
                AtNight(1.6f, -200, -700, Box(60, 70, 1020, 760, 20, "#B97B4B", "#8F5A36"),
                    AsOne(new[] { "bear", "fox", "rabbit" }.Select((who, i) => AsOne(Box(i * 325 - 265, 75, 296, 680, 12, "#7A4C2E", "#5C3820"), Friend(who, i * 325 - 265, Pose.Stand, .88f, -258).Feels(Feeling.Scared)))),
                    Owl(-660, Pose.Walk, 1, -340).FacingRight().Feels(Feeling.Asleep)),
                [AsOne(SideBySide(3, 325).Select((x, i) => Pic(books[i], x + 60, -110, 330).Comes(.1f + i * .15f)))], "Three fat books. Good night, Owl!"),
            ("<by=mouse>Here is my [library card].", "\"Your card, please!\" says Owl in her sleep. What does Mouse show her?", Left,
                AtNight(1.7f, 200, -100, Owl(250, Pose.Ask, 1.5f, -330).Feels(Feeling.Asleep), asking),
                [Gone(asking), Mouse(-480, Pose.Hold, 1.8f, -330), CardOf("Mouse", -480, -130, 390)], "<by=owl>What a lovely potato! Zzz …"),
            ("Now I must [bring back] the comic.", "It's Monday, and the shelf is waiting. What must I do?", Left,
                InTheMorning(1.6f, 0, -880, Pic("empty shelf", 250, 60, 820), Friend("fox", -520, Pose.Stand, 1.3f, -330).Feels(Feeling.Sad), hidden),
                [Gone(hidden), Pic(Comic, -520, -60, 380).Moves(250, 232, .1f, .8f)], "Bye, comic! See you on Tuesday."),
        ];
        // The first five sentences use words from first and the last five words from second, and
        // switchNum is that border. A sentence moved across it would want a word from the other
        // hand.
        var part = new C6_L22_V8 { switchNum = 5 };
        // Each hand has a group of its own, but Gaps gets the outer one, so Gone takes away
        // whichever hand lies there.
        var dealt = Group("books", 0, BooksAt, 0, 0, part.parentObj1 = Group("words 1", 0, 0, 0, 0), part.parentObj2 = Group("words 2", 0, 0, 0, 0));
        Gaps(part, dealt, asked, byTorch: true);
        // First and then second, the same order as in dragItemList below, so that index n is the
        // same word in both.
        part.dragItems = [.. first.Concat(second).Select(word => new Card { _identifier = word })];
        // Select also gives ByTorch the position, which starts from 0 in each hand, so both hands
        // use the same four places.
        Node[][] cards = [[.. first.Select(ByTorch)], [.. second.Select(ByTorch)]];
        part.dragItemList = [.. cards[0], .. cards[1]];
        (part.dragPanel1, part.dragPanel2) = (Wait(cards[0]), Wait(cards[1]));
        // Owl's snoring is too much for the shelves.
        return WithCounter(
            On(Place.Library, Scene(part, [.. part.img, part.dragPanel1, part.dragPanel2, dealt])),
            part,
            InTheMorning(1.5f, 0, 0,
                AsOne(new[] { -800, -520, 520, 800 }.Select((x, i) => Bookshelf(x, 900, -430).Turns(x < 0 ? -24 : 24, 1 + i % 3 * .3f, .5f))),
                Owl(0, Pose.SitOnTheGround, 1.6f, -430).Feels(Feeling.Asleep), Pic("💤", 330, 260, 330).Grows(1.6f, .3f, .8f),
                Mouse(-330, Pose.Ears, 1, -430).Feels(Feeling.Scared)))
            .Ends("mouse", "Good morning! But Owl is still snoring. Boom … boom … BOOM!");

        static Node Wait(Node[] cards) => Later(Group("books that wait", 0, BooksAt, 0, 0, cards));

        static Node ByTorch(string word, int i)
        {
            // Four in a row at -705, -235, 235 and 705. They are 450 wide and 470 apart, which
            // leaves 20 between them.
            var card = DragCard(word, 450, 236, longest: 12).At(i * 470 - 705, 0);
            card["back"].Get<Shape>()!.Color = "#3B4A9E";
            // With a radius of half its height the label is round at both ends, like a spot of
            // light. Index = 0 keeps it behind the word.
            card["face"].Add(Flat("label", 0, 0, 414, 200, "#FFEDB0", 100)).Index = 0;
            return card;
        }
    }
}

/// <summary>While somebody says a sentence, the picture leaves room for it and for the books below. Then one sees it from nearer.</summary>
public sealed class LeavesRoomToRead : Component
{
    /// <summary>
    /// Gaps sets these when it makes the component. OnShown and OnFrame use them without a check,
    /// so all three must be there before the picture is shown.
    /// </summary>
    public Node? Sentence, Scene, Landscape;
    public int Side;

    /// <summary>
    /// OnShown raises the landscape by this much and OnFrame lowers it again, so both have to use
    /// the same number.
    /// </summary>
    const float Books = 90;

    /// <summary>
    /// True once the picture has begun to move nearer. Without it OnFrame would start the movement
    /// again on each frame.
    /// </summary>
    bool isNear;

    /// <summary>
    /// Sets the scene small and away from the bubble, at once and without a movement: 93 - 292 *
    /// Side is 385 with the bubble at the left and -199 with it at the right.
    /// </summary>
    protected override void OnShown()
    {
        isNear = false;
        (Scene!.Scale, Scene.Position) = (new(.93f), new(93 - 292 * Side, 25));
        // Added to the position it has, because each view may place its landscape differently.
        Landscape!.Position += new Vector2(0, Books);
    }

    /// <summary>
    /// Watches the sentence, which is faded elsewhere, and acts once when its opacity has reached
    /// zero. A sentence that is half gone still holds the picture back.
    /// </summary>
    protected override void OnFrame()
    {
        if (isNear || Sentence!.Opacity > 0) return;
        isNear = true;
        // Scale, scene and landscape all take .6 with the same ease, so they arrive together. The
        // scene grows from .93 to 1.1 and ends in the same spot whichever side the bubble was on.
        Scene!.ScaleTo(1.1f, .6f).Ease(Ease.InOut);
        Scene.MoveTo(new Vector2(110, -28), .6f).Ease(Ease.InOut);
        Landscape!.MoveTo(Landscape.Position - new Vector2(0, Books), .6f).Ease(Ease.InOut);
    }
}
