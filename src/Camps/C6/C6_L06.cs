/*
 * Builds the exercises of a lesson on six words: closed, open, full, empty, noisy and quiet. Paint
 * registers drawn pictures under names, and the word list, the cards and the scenes then ask for
 * them by those names. V3 to V8 work alike: each writes its content as a table of tuples, turns
 * that table into the lists of a quiz part (problems, cards and nodes), and gives the part and its
 * scenery to Scene and On. Those lists belong together by index, and an answer is found by its
 * text, so rows, cards and names must change together. The exercises share the order of Words,
 * too, since V4 and V7 point into it with digits.
 */
using static Kestova.Camps.Snapshots;

namespace Kestova.Camps;

/// <summary>Panda wants an ice cream on a hot day. Every shop is closed, full or empty, and the box that he sits on is cold.</summary>
public sealed partial class C6_L06 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Open or closed?", "🔓");

    /// <summary>
    /// Position counts here. The third to the seventh entry (Station, Street, Kitchen, Street,
    /// Classroom) are the places that V3 to V7 give to On, so a new entry in the middle would move
    /// them apart. Hosts has eight entries as well.
    /// </summary>
    public override Place[] Places => [Place.Street, Place.Market, Place.Station, Place.Street, Place.Kitchen, Place.Street, Place.Classroom, Place.Museum];

    public override string[] Hosts => ["panda", "bear", "fox", "pip", "mouse", "fox", "owl", "rabbit"];

    /// <summary>
    /// The order is a contract: closed is 0, open 1, full 2, empty 3, noisy 4 and quiet 5. V4 picks
    /// its cards with strings such as "0,1,3" (closed, open, empty), V7 does the same and also
    /// sorts its column by these digits, and Theatre lists its pages in this order. Move a word,
    /// and a question may lie there without its right answer.
    /// </summary>
    public override Word[] Words =>
    [
        new("closed", Closed, "The door is closed. Come back tomorrow!", "The key is turning. Click! Nobody can go in."),
        new("open", Open, "Come in, the door is open!", "You can walk in. Which one is it?"),
        new("full", "basket-of-apples", "No more apples, please. The basket is full.", "One more apple, and they all roll out!"),
        new("empty", "🧺", "Hello, basket? It's empty!", "Mouse looks in. There is nothing in it!"),
        new("noisy", "noise", "Boom, boom! My house is noisy.", "Mouse needs something for her ears!"),
        new("quiet", "silence", "Shh! In here we can hear a feather fall.", "You can hear a feather fall in here."),
    ];

    /// <summary>
    /// A phrase may be a bare string or a pair of text and picture. The second one is a pair, and
    /// "open-box" is the same picture that V5, V6's neighbours in Theatre and the other box scenes
    /// draw with Pic.
    /// </summary>
    public override Phrase[] Phrases => ["The shop is closed.", ("The boxes are empty.", "open-box")];

    public override Phrase[] Tale => ["Panda wants an ice cream.", "One shop is closed, one is full of people, and in the third the box is empty."];

    /// <summary>
    /// Closed and Open are names of pictures and not words to show. Paint registers the two shop
    /// fronts under them, and Words, V4, V7 and V8 look them up, so the constants keep both sides
    /// the same.
    /// </summary>
    const string Seller = "👨🏻‍🍳", Driver = "👷🏻", Closed = "shop with its blinds down", Open = "shop with an open door";

    // A shop's front: its window at the left, its door at the right.
    static Node[] Shop(bool isOpen) =>
    [
        Near("shop front", 0, 0, 620),
        .. isOpen
            ?
            [
                Box(-72, -106, 368, 190, 8, "#FFF1C9", "#FFDD9A"), Plank(-72, -110, 368, 12),
                .. new Sprite[] { "🍦", "🍰", "🧁", "🍦", "🍩", "🍪", "🍰", "🧁" }.Select((good, i) => Pic(good, -202 + i % 4 * 87, i < 4 ? -57 : -155, 84)),
                // Its door stands open to the street.
                Box(196, -165, 114, 260, 6, "#FFF3CF", "#FFD98A"),
                Cut("M 0 0 L 70 -22 L 70 286 L 0 260 Z", 4, "#C98552", "#9A6238").At(254, -35), Pic("✅", 290, -115, 58),
            ]
            : new Node[]
            {
                Box(-72, -106, 372, 194, 8, "#DCE3EE", "#AEBACD"), AsOne(Enumerable.Range(0, 8).Select(i => Box(-72, -24 - i * 23, 360, 8, 4, "#94A3BC"))),
                Box(196, -110, 92, 96, 10, "#FFFFFF", "#E4E9F2"), Pic("❌", 196, -110, 76),
            },
    ];

    /// <summary>
    /// The runtime calls this by itself, once, before other code of the module is used, so the
    /// names are known before an exercise asks for them. The attribute needs a static method
    /// without parameters or result that the module can reach; a private one would not compile.
    /// Each drawing is given as a lambda, so nothing is built in this method itself.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Closed, () => Shop(false));
        Sprite.Paint(Open, () => Shop(true));
        // On small cards only their doors are seen.
        Sprite.Paint("closed door", 256, () => Group("", 0, 0, 320, 320, AsOne(Shop(false)).At(-190, 150)));
        // The shop is moved so that its door, and not its window, falls into a field 320 wide. The
        // closed door has its middle at 196, and 196 - 190 leaves it at 6. The open one reaches
        // from 139 to 324 with its door leaf, so it's moved by 220 and lies from -81 to 104, again
        // near the middle.
        Sprite.Paint("open door", 256, () => Group("", 0, 0, 320, 320, AsOne(Shop(true)).At(-220, 150)));
        // "noise" here and "silence" below are the pictures that Words names for noisy and quiet.
        // The names must stay equal on both sides, as nothing but the text joins them.
        Sprite.Paint("noise", 512, () => Group("", 0, 0, 560, 560,
            Friend("bear", -70, Pose.Drum, 1, -410),
            Friend("mouse", 185, Pose.Ears, 1.2f, -390).Feels(Feeling.Worried)));
        Sprite.Paint("silence", 512, () => Group("", 0, 0, 560, 560,
            Friend("owl", -90, Pose.Read, 1.05f, -350),
            Pic("🐭", 170, -150, 250),
            Pic("💤", 190, 40, 170)));
    }

    // The man sits behind his counter.
    static Node TicketWindow(bool isOpen, Node clerk) => AsOne(
        Panel("ticket window", 220, 60, 620, 760, "#8A5A3C", Panel("glass", 0, 60, 520, 540, "#FFF3CF")),
        clerk,
        Flat("counter", 220, -235, 620, 240, "#8A5A3C", 20), Flat("ledge", 220, -115, 680, 44, "#C98E5C", 16),
        Panel("state", 220, -235, 360, 120, isOpen ? Color.Green : Color.Red, Text(isOpen ? "open" : "closed", 88, 0, 0, 330, color: Color.White, weight: 800)));

    // A high part of a page, with what matters there.
    static Node Portrait(Node page, float middle, float x, float width, float height)
    {
        // Photo is given only the width, and its own size and position are then replaced, because
        // these photos are higher than they are wide. The page in it is made smaller and pushed to
        // the left by middle times scale, which brings the page's x = middle to the middle of the
        // frame. With middle 30 the push is -20.1.
        var photo = Photo(page, x, 0, width);
        // At this scale a photo 580 wide shows about 866 units of its page, and 690 of height show
        // about 1030. Whoever matters for the answer has to stand within some 433 units of middle;
        // people further out, such as the outer passengers of the full train, are cut off.
        const float scale = .67f;
        (photo.Size, photo.Position) = (new(width, height), new(x, 50));
        (photo["view"].Scale, photo["view"].Position) = (new(scale), new(-middle * scale, -10));
        return photo;
    }

    /// <summary>
    /// First six pages tell the story, then the same pages hang as photos, three for each question,
    /// and one fits the line. The pages table feeds both halves, so a change to a page is seen in
    /// the story and in the photos. Middle says which x of the page a photo has in its centre.
    /// </summary>
    public Node V3()
    {
        (string Word, string Line, string Question, float Middle, Node Page)[] pages =
        [
            ("full", "The train is full. I'm standing on one leg.", "There is no room for one more toe.", 0,
                Page(Place.Bus,
                    [.. new[] { -810f, -560, 560, 810 }.Zip(["🐵", "🐻", "🦁", "🐱"], (x, who) => Friend(who, x, Pose.Shoulders, .95f, -170)),
                    Friend("🐷", -325, Pose.Shoulders, 1.1f, -390), Friend("rabbit", 325, Pose.Shoulders, 1.1f, -390), Friend("fox", 0, Pose.Dance, 1.2f, -390).Feels(Feeling.Effort)])),
            ("empty", "The next train is empty. I have fifty seats!", "All these seats are for me!", 0,
                Page(Place.Bus, [.. SideBySide(5, 380).Select(x => Near("bus seat", x, -130, 480)), Friend("fox", 0, Pose.SitOnTheGround, 1.1f, -190).Feels(Feeling.Content)])),
            ("noisy", "The tunnel is noisy. Rabbit is holding her ears.", "The train is coming! I can't hear you!", 0,
                Page(Place.Mountains,
                    Pill("hill", -560, -330, 1500, 1400, "#6FB25A"),
                    Pill("arch", -400, -290, 860, 1120, "#B9A58C"), Pill("tunnel", -400, -320, 720, 1000, "#39435C"),
                    Box(560, -330, 900, 190, 16, "#D9C7A8", "#A98F6E"), Box(560, -245, 920, 30, 10, "#FFE27A"),
                    Box(0, -385, 2000, 26, 8, "#5C6580"),
                    Friend("rabbit", 320, Pose.Ears, .82f, -240).Feels(Feeling.Scared),
                    AsOne(Pic("💨", -30, 230, 260), Pic("🚂", -190, -110, 620).Floating().Mirrored()).Moves(30, 0, .1f, 1.4f))),
            ("closed", "The ticket window is closed. The man is drinking tea.", "No tickets now, only tea!", 25,
                Page(Place.Station, TicketWindow(false, Friend("👴🏻", 220, Pose.Drink, .95f, -340).Meant()), Friend("bear", -240, Pose.Think).Feels(Feeling.Sad, 2))),
            ("open", "Now the window is open. \"One ticket to the sea!\"", "<by=👴🏻>Hello! Where do you want to go?", 25,
                Page(Place.Station, TicketWindow(true, Friend("👴🏻", 220, Pose.Wave, .95f, -340).Meant()), Friend("bear", -240, Pose.Hold, holds: "🎫").Feels(Feeling.Happy))),
            ("quiet", "It's night, and the station is quiet.", "You can hear the clock. Tick, tock!", 30,
                Page(Place.Station, Mood.Night,
                    Flat("post", 230, -130, 34, 560, "#3F4A63", 12), Clock(11, 0, 230, 240, 380, fromFar: true),
                    Friend("owl", -180, Pose.Read, 1.1f),
                    Friend("mouse", 235, Pose.Hush, .62f))),
        ];
        // Nobody asks for the last one: it's night there, too, and the clock is the same.
        (string Word, float Middle, Node Page)[] shown =
        [
            .. pages.Select(p => (p.Word, p.Middle, p.Page)),
            ("band", 30, Page(Place.Station, Mood.Night,
                Flat("post", 230, -130, 34, 560, "#3F4A63", 12), Clock(11, 0, 230, 240, 380, fromFar: true),
                Friend("owl", -180, Pose.Sing, 1.1f),
                Friend("mouse", 235, Pose.Drum, .62f))),
        ];
        // These are indices into pages, in the order of the questions: full, closed, empty, noisy,
        // open, quiet. The photos and the problems are both made from this array, so they can't
        // get out of step. It must hold only 0 to 5, since entry 6 of shown, the band, has no
        // question.
        int[] order = [0, 3, 1, 2, 4, 5];
        const float width = 580, height = 690;
        // Three high photos at a time, as large as the wall.
        var hung = order.Select((right, question) => AsOne(Among(right, question, right == 5 ? 6 : (right + 2) % 6, (right + 3) % 6).Select((i, place) =>
        {
            // Places 0, 1 and 2 give -626, 0 and 626. A frame is 604 wide, so 22 units stay free
            // between two of them, and the outer edges lie at 928 on each side. The two wrong
            // photos are two and three steps after the right one, round the six: for right = 4
            // they are 0 and 1. For quiet the first would be the empty train, and the noisy band
            // at the same clock takes its place.
            var x = (place - 1) * 626;
            // A local function and not a variable, because the photo is needed twice, once at rest
            // and once wobbling, and each call makes another one. The frame gets its second one
            // from Copy for the same reason.
            Node Taken() => Portrait(shown[i].Page, shown[i].Middle, x, width, height);
            var frame = Flat("frame", x, 50, width + 24, height + 24, Color.White, 40);
            // The spot carries the word as its name, and that name is what an answer is compared
            // with later. The first picture is how the photo hangs, the second is the one that
            // wobbles.
            return Spot(shown[i].Word, x, 50, width, height, AsOne(frame, Taken()), AsOne(frame.Copy(), Taken()).Wobbles(2, .05f));
        }))).ToArray();
        // This lays the six groups out flat: 18 photos, three after three in the order of the
        // questions. It works on finished nodes, as hung was closed with ToArray; without that,
        // each pass over hung would build other photos than those on the wall.
        Node[] photos = [.. hung.SelectMany(page => page.Children)];
        // The cards take their names from the photos, so both lists have 18 entries and agree at
        // each index. A name such as "closed" comes more than once, because one page hangs beside
        // several questions. contentList and clipList go through pages in story order, while
        // problems go through order.
        var part = new C6_L06_V3
        {
            isAutoLoad = true,
            contentList = [.. pages.Select(p => p.Line)],
            clipList = Spoken(pages.Select(p => p.Line)),
            cards = [.. photos.Select(photo => new Card { _identifier = photo.Name })],
            cardTransList = photos,
            problems = [.. order.Select(i => Ask(pages[i].Question, pages[i].Word))],
        };
        return On(Place.Station,
            Scene(part, [new Approach { Enough = 0 }, .. pages.Select(p => p.Page), Later("button_group", new Node { With = { Landscape(Place.Museum, 1.3f), WithEachQuestion(hung).Fill() } }.Fill())]));
    }

    // Who can't read yet sees what a word means.
    Node Pictured(Node card) => card.WithPictures([("closed", "closed door"), ("open", "open door"), .. Words.Select(word => (word.Text, word.Picture))], .84f);

    // Panda has magic signs: what he writes on a thing comes true.
    public Node V4()
    {
        static Node Panda(float x, Pose pose, Feeling feeling = Feeling.None, Sprite? holds = null, float size = 1) => Friend("panda", x, pose, size, Ground, holds).Feels(feeling);
        // Without food there are only crumbs, the sight before the answer; with food each plate
        // gets a cake on top of them. The null goes into AsOne as a child, which Fountain and Gate
        // do too, so AsOne has to go on accepting nulls.
        static Node[] Plates(Sprite? food = null) => [.. SideBySide(3, 300).Select(x => AsOne(Pic("crumbs", x, -150, 280), food is null ? null : Pic(food, x, -120, 220)))];
        // The further row comes first, and the nearer desk and children are drawn over it. The
        // nearer row is larger, .85 against .55, and begins with a girl where the other begins
        // with a boy, so the two rows don't repeat each other.
        static Node[] Class(Pose pose) =>
        [
            Box(-260, -190, 1240, 320, 12, "#C98E5C", "#A8713F"), .. SideBySide(5, 235).Select((x, i) => Friend(i % 2 == 0 ? "👦🏻" : "👧🏻", x - 260, pose, .55f, -60)),
            Box(-260, -300, 1360, 180, 12, "#E0A870", "#BF8550"), .. SideBySide(4, 320).Select((x, i) => Friend(i % 2 == 0 ? "👧🏻" : "👦🏻", x - 260, pose, .85f, -400)),
        ];
        (string Line, string Word, string Place, string Reply, Vector2 Sign, Backdrop Where, float From, Node[] Stays, Node[] Before, Node[] After)[] signs =
        [
            ("These signs are magic! Panda wants the shop to be [open].", "open", "baker's door", "It's open! Mmm, warm bread!", new(120, 207), new(Place.Street), 200,
                [],
                [Pic(Closed, 120, 20, 800), Panda(-480, Pose.Beg, Feeling.Hungry)],
                [
                    Pic(Open, 120, 20, 800), Box(36, -104, 430, 226, 12, "#FFF3CF", "#FFE0A0"), Pic("🍞", -68, -104, 200), Pic("🥐", 36, -110, 150), Pic("🍞", 140, -104, 200),
                    Panda(-480, Pose.Cheer, Feeling.Yummy), Pic("🥖", 340, -60, 300).Moves(-240, 10, .1f, .7f), Friend("fox", 640, Pose.Nose, .95f),
                ]),
            ("The teddies are tired. They want the toy shop to be [closed].", "closed", "toy shop", "It's closed. Good night, teddies!", new(120, 207), new(Place.Street, Mood.Night), -200,
                [],
                [Pic(Open, 120, 20, 800), Box(36, -104, 430, 226, 12, "#FFF3CF", "#FFE0A0"), .. new[] { -100f, 36, 172 }.Select(x => Pic("🧸", x, -104, 190).Shining()), Panda(-480, Pose.Think)],
                [Pic(Closed, 120, 20, 800), Pic("💤", 60, -60, 260).Comes(.3f), Panda(-480, Pose.Hush, Feeling.Content)]),
            ("One bird is alone. She wants the tree to be [full].", "full", "tree", "It's full! There's a bird on Fox, too.", new(-120, -160), new(Place.Hills), 0,
                [Pic("🌳", -120, -45, 650), Friend("fox", 480, Pose.Shrug, 1)],
                [Pic("🐦", -120, 90, 170)],
                [.. Flock.Select((at, i) => Pic("🐦", at.X * 1.3f - 120, at.Y * 1.15f - 40, at.Z * 1.3f).Comes(i * .05f)), Pic("🐦", -300, 400, 190).Moves(490, 235, .5f, .8f), Panda(790, Pose.Laugh, size: .8f)]),
            ("Mouse can't swim! She wants the fountain to be [empty].", "empty", "fountain", "It's empty. Now Elephant is full!", new(700, -60), new(Place.Park), 300,
                [Post(700)],
                [Fountain(true, Friend("mouse", 20, Pose.Cheer, .62f, -135).Feels(Feeling.Scared)).Sized(1.5f).At(60, -60), Panda(-500, Pose.Head, Feeling.Worried)],
                [Fountain(false, Friend("mouse", 20, Pose.Cheer, .62f, -105)).Sized(1.5f).At(60, -60), Panda(-500, Pose.Clap), Pic("💦", 420, 190, 230)]),
            ("Owl is trying to read! The library must be [quiet].", "quiet", "reading corner", "It's quiet. We can hear the book yawn.", new(740, -60), new(Place.Library), 0,
                [Post(740)],
                [Friend("owl", 0, Pose.Ears, 1.1f).Feels(Feeling.Angry), Friend("mouse", -420, Pose.Drum, .9f), Friend("rabbit", 400, Pose.PlayTheTrumpet, .9f), Panda(-690, Pose.Sing, size: .9f)],
                [Friend("owl", 0, Pose.Read, 1.1f), Friend("mouse", -420, Pose.SitOnTheGround, .9f), Friend("rabbit", 400, Pose.SitOnTheGround, .9f), Panda(-690, Pose.SitOnTheGround, size: .9f), Says("Aaah!", 255, 230, 270).Comes(.5f)]),
            ("New trumpets! The children want the room to be [noisy].", "noisy", "music room", "It's noisy! The teacher is putting on a warm hat.", new(420, 50), new(Place.Classroom), 0,
                [],
                [.. Class(Pose.Stand), Friend("👩🏻‍🏫", 700, Pose.Hush, .9f)],
                [.. Class(Pose.PlayTheTrumpet), Friend("👩🏻‍🏫", 700, Pose.Ears, .9f).Feels(Feeling.Worried), Pic("woolly-hat", 700, 175, 290).Comes(.2f), Pic("🎶", 360, 225, 190)]),
            ("It's Monday, and Panda loves school! He wants it to be [open].", "open", "school gate", "It's open. The cat is in class one.", new(0, -262), new(Place.SchoolYard), 0,
                [],
                [Gate("School", true).At(0, 10), Panda(-640, Pose.Think)],
                [Gate("School", false).At(0, 10), Panda(-640, Pose.Cheer), Friend("🐈", 620, Pose.Hold, 1.25f, Ground, "🎒")]),
            ("Panda is still hungry! He wants the plates to be [full].", "full", "lunch table", "They're full again. So is Panda!", new(0, -350), new(Place.Restaurant), 0,
                [],
                [Friend("panda", 0, Pose.Cheer, 1.25f, -360).Feels(Feeling.Hungry), Pic("table", 0, -390, 1150), .. Plates()],
                [Friend("panda", 0, Pose.Stand, 1.25f, -360).Feels(Feeling.Yummy), Pic("table", 0, -390, 1150), .. Plates("🎂"), Says("Burp!", 480, 230, 340).Comes(.4f)]),
        ];
        var part = new C6_L06_V4 { dragMode = ITemDragDropMode.SlotItemShowAndReturn };
        // An answer has two halves, the word on the card and the name of the place, for example
        // "open,baker's door". The word alone isn't enough: open and full are each right for two
        // signs. So the place names must differ from each other and must not hold a comma.
        part.problems = [.. signs.Select(s => Ask(s.Line, $"{s.Word},{s.Place}"))];
        PlacesFor(part, [.. signs.Select(s =>
        {
            // This group needs a variable because it's used twice: it stands in the first view,
            // and Instead is told to replace this very node. Stays is kept out of it and is still
            // seen afterwards. At the tree, the tree and Fox stay, and the one bird makes room for
            // the fourteen of Flock.
            var before = AsOne(s.Before);
            return Spot(s.Place, s.Word, 0, Up, World.Width, 900, s.Sign, [View(s.Where, 1.5f, s.From, 40, [.. s.Stays, before])], [AsOne(new Instead { of = before }), .. s.After]);
        })]);
        // This has to come after PlacesFor, which fills slotItems from the spots. Zip joins them
        // with the signs by position, and it stops at the shorter list without a word, so a
        // missing spot would leave replies out and raise no error.
        foreach (var (slot, sign) in part.slotItems.Zip(signs)) (slot._rightdescription, slot._rightaudio) = (sign.Reply, Spoken(sign.Reply));
        // There is one card for each word, six for all eight signs, and a card comes back for
        // later questions. The cards here and the nodes in dragItemList both follow Words, so
        // index 0 is closed in each of them and in the strings given to Three.
        part.dragItems = [.. Words.Select(w => new Card { _identifier = w.Text })];
        // Who holds a sign sees its golden rim.
        part.dragItemList = [.. Words.Select(w => DragCard(w.Text, 440, 140, longest: 7).Add(new C6_L06_V4_onClick()).Node.With(Later("onClick",
            new Node { With = { new Shape { Color = Color.Clear, Radius = 44, Border = 10, BorderColor = Color.Yellow, Touchable = false } } }.Fill())))];
        // One home for each card, in the same order. Three picks from this array by index, so its
        // digits count as those of Words do: "4,5,0" for the library lays out noisy, quiet and
        // closed, and quiet is the right one.
        Node[] homes = [.. part.dragItemList.Select(card => Home(card))];
        // Each sign has a picture of its own, four of them on each page.
        Node later = WithEachQuestion(part.slotItemList[4..].Select(place => AsOne(place)));
        // The second page holds the signs from index 4 on, but its own list starts again at 0.
        // With First = 4 its first picture belongs to question 4, the library. The number must
        // stay equal to the place where slotItemList is cut, here and in the call below.
        later.Get<TurnsWithQuestions>()!.First = 4;
        // The strings in Three stand for the eight signs in turn, and each must hold the index of
        // its sign's word. The fountain wants empty, which is 3, and its string is "1,2,3". All
        // six homes are in the group as well, since Three only chooses among them.
        return On(Place.Street, Scene(part,
            WithEachQuestion(part.slotItemList[..4].Select(place => AsOne(place))).Fill(),
            Later(later.Fill()),
            Group("cards", 0, -310, 1800, 120, [Three(homes, "0,1,3", "0,4,1", "3,5,2", "1,2,3", "4,5,0", "4,2,5", "0,3,1", "2,3,5"), .. homes])));
    }

    // A sign may stand on its own.
    static Node Post(float x) => Plank(x, -220, 34, 300);

    // A fountain, who is in it, and who can drink it up.
    static Node Fountain(bool isWet, Node bather) => AsOne(
        Pill("rim", 0, -85, 440, 90, "#8E9BB3"), Pill("ground", 0, -85, 390, 60, isWet ? "#6FCBF5" : "#6F7B93"),
        Box(-90, 20, 44, 220, 10, "#D3DBE8", "#A9B6CC"), Pill("bowl rim", -90, 135, 230, 44, isWet ? "#6FCBF5" : "#8E9BB3"),
        Cut("M 0 0 C 50 26 180 26 230 0 C 210 60 150 70 115 70 C 80 70 20 60 0 0 Z", 4, "#D3DBE8", "#A9B6CC").At(-205, 135),
        isWet ? AsOne(Pic("💦", -165, 185, 110).Mirrored(), Pic("💦", -20, 185, 110)) : null,
        bather,
        Cut("M 0 0 C 90 50 350 50 440 0 L 400 120 L 40 120 Z", 8, "#D3DBE8", "#A9B6CC").At(-220, -85),
        Pic("🐘", 235, 10, 360).Floating());

    // They sit in the whole tree, some nearer than others.
    static readonly Vector3[] Flock =
    [
        new(-60, 225, 80), new(40, 235, 90), new(-130, 165, 95), new(120, 175, 85), new(-10, 160, 110), new(-180, 90, 85), new(60, 105, 115), new(170, 95, 100),
        new(-90, 80, 120), new(-150, 15, 100), new(0, 30, 100), new(110, 15, 120), new(-60, -20, 90), new(60, -35, 85),
    ];

    // Three words lie there with each question, and only one of them is true.
    static Node Three(Node[] words, params string[] now) => AsOne(new AFewAtATime { things = words, from = -470, step = 470, now = now });

    /// <summary>
    /// Six things in two kitchens, each with a word that tells what it's like; the child hears a
    /// hint and finds the thing. Stays, Waits and Then are all drawn in the coordinates of the
    /// room. Stays is always there, Waits is seen until the thing plays, and Then is what it plays.
    /// </summary>
    public Node V5()
    {
        // The middle of each thing, its size, and where its word is. Three of them are in one kitchen, and three in the other.
        (string Name, string Word, string Line, string Ask, Vector2 At, Vector2 Size, Vector2 Sign, Node[] Stays, Node[] Waits, Node[] Then)[] things =
        [
            ("fridge", "full", "The fridge is full, but not of food. Hello, penguins!", "It's cold in there, and somebody with a beak lives in it.", new(-600, 30), new(520, 800), new(-600, -342),
                [Near("open fridge", -600, 20, 900)], [.. Penguins(0)],
                [.. Penguins(.3f), Pic("🐟", -300, 330, 230).Moves(-560, 300, .1f, .6f)]),
            ("cups", "quiet", "The cups are quiet. Two mice are asleep in them.", "Shh! Who is asleep in there?", new(0, -30), new(560, 520), new(0, -250),
                [Pic("table", 0, -270, 760)], [.. Cups(Pose.Stand, Feeling.Asleep), Pic("💤", 60, 330, 190)],
                [.. Cups(Pose.Cheer, Feeling.Surprised)]),
            ("windows", "open", "The windows are open, and it's snowing on the soup.", "We need gloves for our dinner.", new(600, 60), new(560, 720), new(600, 370),
                [
                    Box(600, 100, 400, 520, 16, "#2B3F78", "#5A79B8").Edged(16, "#FFFFFF"),
                    Cut("M 0 0 L 100 -30 L 100 550 L 0 520 Z", 8, "#FFFFFF", "#CFE9FB").At(300, 360), Cut("M 0 -30 L 100 0 L 100 520 L 0 550 Z", 8, "#FFFFFF", "#CFE9FB").At(800, 360),
                    Plank(600, -175, 620, 44), Pic("soup", 600, -50, 330).Floating(), .. new[] { (500f, 270f), (690, 290), (560, 150), (700, 140) }.Select(at => Pic("❄️", at.Item1, at.Item2, 110)),
                ], [],
                [Pic("⛄", 600, 60, 400).Comes(.1f), Pic("🧤", 780, -90, 230).Comes(.4f)]),
            ("pots", "noisy", "The pots are noisy tonight. They're playing a song!", "Clang, bang, and one, two, three!", new(-560, 0), new(620, 700), new(-560, -290),
                [], [.. Band(Feeling.Sings)], [.. Band(Feeling.Laughs), Pic("🎶", -260, 330, 230).Comes(.2f)]),
            ("oven", "closed", "The oven is closed. Something is asleep in it.", "Don't open it! The cake wants to grow.", new(20, -60), new(540, 640), new(20, 230),
                [Pic("oven", 20, -90, 640).Floating()], [],
                [Pic("🎂", 20, -150, 230).Grows(1.8f, .1f, 1), Pic("💤", 260, 130, 200).Comes(.4f)]),
            ("biscuit boxes", "empty", "The boxes are empty. Where are the biscuits?", "Somebody was very hungry. Only crumbs are left!", new(620, 0), new(520, 760), new(620, 370),
                [Near("open cupboard", 620, 10, 860), Pic("open-box", 620, 190, 330), Pic("open-box", 620, -90, 330)], [],
                [Friend("bear", 370, Pose.Eat, 1.1f, -420, "🍪").Feels(Feeling.Yummy)]),
        ];
        // The questions go to the fridge, the windows, the cups, then the biscuit boxes, the pots
        // and the oven. The first three indices are below 3 and the last three are not, so each
        // half of the questions stays in one kitchen. Mixing the halves would ask for a thing in
        // the other room.
        int[] order = [0, 2, 1, 5, 3, 4];
        // The six lines are in the lists twice, so 12 in all, and entry n + 6 repeats entry n. The
        // text and the sound are doubled in the same way; change one, and the later lines are
        // spoken with the wrong words.
        var part = new C6_L06_V5 { contentList = [.. things.Concat(things).Select(t => t.Line)], clipList = Spoken(things.Concat(things).Select(t => t.Line)) };
        // The answer is the name of the thing, "fridge", and not its word, "full". That name is
        // also the card's identifier and the name given to Playing, so all three come from t.Name.
        part.problems = [.. order.Select(i => Ask(things[i].Ask, things[i].Name))];
        part.cards = [.. things.Select(t => new Card { _identifier = t.Name })];
        part.cardTransList = [.. things.Select((t, i) =>
        {
            var thing = Playing(t.Name, t.At.X, t.At.Y, t.Size.X, t.Size.Y, AsOne(t.Waits), t.Then);
            // The thing stands at At, but its parts are given in room coordinates, so the group is
            // moved back by the same amount. The fridge is at (-600, 30), its face group at (600,
            // -30), and a picture drawn at x = -600 comes out in the middle of the thing. The 0
            // puts the face behind all that is already there, or the fridge would hide its
            // penguins.
            thing.Add(Group("face", -t.At.X, -t.At.Y, 0, 0, t.Stays), 0);
            // Both signs lie on the same spot, one with the word and one with a question mark.
            // Sign is in room coordinates and is made relative to the thing: for the fridge (-600,
            // -342) less (-600, 30) is (0, -372). The names "word" and "textback" are how they are
            // told apart.
            Node Sign(string name, string word) => Later(name, Group("", t.Sign.X - t.At.X, t.Sign.Y - t.At.Y, 270, 104, new Shape { Color = Color.White, Radius = 30, Shadow = 8 }, Text(word, 72, 0, 0, 250, weight: 800)));
            thing.Add(Sign("word", t.Word));
            thing.Add(Sign("textback", "?"));
            // The first three things are in the first kitchen and start active; the others wait
            // for the second one. The 3 goes with the order of the table and with the two
            // landscapes in "rooms".
            thing.Active = i < 3;
            return thing;
        })];
        return On(Place.Kitchen, Scene(part,
            new Approach { Enough = 0 },
            Group("rooms", 0, 0, 0, 0, Landscape(Place.Kitchen, 1.3f), Later(Landscape(new(Place.Kitchen, Mood.Evening), 1.3f, 200))),
            new Node("pictures") { With = { part.cardTransList } }.Fill(),
            Named("lens", Lens.Of(1.15f, -20)))).Bare();

        static IEnumerable<Node> Penguins(float hop) => Enumerable.Range(0, 6).Select(i =>
        {
            // Two columns and three rows: i % 2 gives x = -670 or -530, and the whole-number
            // division i / 2 gives y = 290, 40 or -210. Penguin 3 sits at (-530, 40).
            var penguin = Pic("🐧", -670 + i % 2 * 140, 290 - i / 2 * 250, 200);
            // A hop of 0 means that they sit still, as they do before the answer. With .3 the last
            // argument runs through 0, .3, .6, .9 and again 0, .3, so that they don't all move as
            // one.
            return hop == 0 ? penguin : penguin.Wobbles(12, i % 4 * hop);
        });
        // For each cup the mouse comes first, then the handle, then the cup itself, which is drawn
        // last and hides the lower half of the mouse. With the box first, the mouse would stand in
        // front of it. The pose and the feeling are all that differ between sleeping and waking.
        static IEnumerable<Node> Cups(Pose pose, Feeling feels) => new[] { -150f, 150 }.SelectMany(x => new[]
        {
            Friend("mouse", x, pose, .85f, -90).Feels(feels),
            Stroke("M 0 0 C 90 -10 90 130 0 120", 26, "#7FB6EE").At(x + 100, 70),
            Box(x, 10, 230, 230, 50, "#DDF1FF", "#8FC4F2"),
        });
        // Each pot wobbles twice, the second time .9 later, and i % 2 * 16 - 8 gives -8, 8 and -8,
        // so neighbours lean to different sides. The pot in the middle of the row, at -560, is the
        // third in the list and comes last.
        static IEnumerable<Node> Band(Feeling feels) =>
        [
            Friend("panda", -560, Pose.Drum, 1.25f, -230).Feels(feels),
            Box(-560, -300, 660, 220, 20, "#9CCBE6", "#6FA9CC"), Plank(-560, -190, 700, 40),
            .. new[] { -740f, -380, -560 }.Select((x, i) => Near("open pot", x, -95, 300).Wobbles(i % 2 * 16 - 8, i * .2f).Wobbles(i % 2 * 16 - 8, .9f + i * .2f)),
        ];
    }

    // A box of frogs, as Owl's theatre shows it.
    static (string Word, string Reply, Node Page)[] Theatre =>
    [
        ("closed", "It's closed. What is in the box?", Page(Place.Meadow, Pic("📦", 230, -70, 760), Friend("mouse", -430, Pose.Think, 1.3f))),
        ("open", "It's open. Hello, Frog!", Page(Place.Meadow, Pic("head of a frog", 230, 230, 440).Bobs(0, 60, .2f, .5f), Pic("open-box", 230, -140, 760), Friend("mouse", -430, Pose.Cheer, 1.3f))),
        ("full", "It's full of frogs!", Page(Place.Meadow,
            [.. new[] { (90f, 390f), (370, 390), (-40, 200), (230, 240), (500, 200) }.Select(at => Pic("head of a frog", at.Item1, at.Item2, 310)), Pic("open-box", 230, -140, 800), Friend("mouse", -480, Pose.Shrug, 1.3f).Feels(Feeling.Surprised)])),
        ("empty", "It's empty. Where are the frogs?", Page(Place.Meadow, Pic("open-box", 230, -140, 760), Friend("mouse", -430, Pose.Shrug, 1.3f).Feels(Feeling.Sad))),
        ("noisy", "They're noisy. What a band!", Page(Place.River, SideBySide(3, 490).Select(x => Friend("🐸", x, x == 0 ? Pose.Drum : Pose.PlayTheTrumpet, 1.3f)))),
        ("quiet", "They're quiet. Good night, frogs!", Page(Place.Bedroom, Mood.Night, Friend("🐸", -360, Pose.SleepInBed, 1.15f), Friend("🐸", 400, Pose.SleepInBed, 1.15f))),
    ];

    // Fox moves house.
    public Node V6()
    {
        // Its load is higher than the van itself.
        static Node Van(float x, float y = -140, float size = .68f) => AsOne(
            Pic("🧸", 40, 330, 170), Pic("🛏️", 90, 235, 290), Pic("🛁", 290, 240, 230), Pic("🎸", 310, 380, 210),
            Pic("🚚", 0, -80, 800).Floating()).Sized(size).At(x, y);
        (string Line, Node Page)[] told =
        [
            ("I have a new house!", View(Place.Garden, 1.4f, -200, 40, Near("cottage", 300, 40, 1200), Friend("fox", -480, Pose.Cheer, 1.45f, -460))),
            ("My old house is empty now.", View(Place.Room, 1.2f, 0, 40, Friend("fox", -100, Pose.Wave, 1.4f, -450).Feels(Feeling.Sad), Pic("🕸️", 700, 330, 400)).Bare()),
            ("The van is full, and so is Bear.", View(Place.Street, 1.4f, 200, Van(-330, -70, .98f), Friend("bear", 570, Pose.Eat, 1.3f, -450, "🍰").Feels(Feeling.Yummy))),
            ("The new door is closed. Where is the key?", View(Place.Garden, 1.4f, 200, 40,
                Box(600, 60, 900, 1300, 0, "#FBE3B8", "#EFC88E"), Near("cottage door", 480, -70, 820),
                Friend("fox", -90, Pose.Think, 1.35f, -450), Friend("bear", -620, Pose.Stand, 1.1f, -440).Feels(Feeling.Worried))),
        ];
        // The mouse on the ladder is kept in a variable because the page and the Instead in the
        // answer must mean the same node. With two calls to Friend, the mouse outside would stay
        // on the ladder while another waves in the window.
        var climbing = Friend("mouse", -390, Pose.Climb, .9f, -300);
        (string Line, string Word, string Thing, string Reply, Node Page, Node[] Then)[] asked =
        [
            ("Nothing else will fit in!", "full", "The van is", "The van is full. The cow is walking home.",
                Beside(new(Place.Street), -250, Van(-130, -65, .8f)), [Friend("🐄", 390, Pose.Stand, 1)]),
            ("Hello! Hello! Hello!", "empty", "The room is", "The room is empty, and it says hello, too.",
                Beside(new(Place.Room), 0, Friend("fox", -250, Pose.Shout, 1.05f), Pic("🕸️", 400, 230, 260)).Bare(), [Says("Hello!", 280, 60, 400)]),
            ("I'm pulling, Bear is pushing, and nothing is happening.", "closed", "The door is", "It's closed. The key is in the cow.",
                Beside(new(Place.Garden), 250, Box(-150, 100, 820, 1000, 0, "#FBE3B8", "#EFC88E"), Near("cottage door", -150, -90, 600), Friend("fox", 160, Pose.Pull, .85f).AtIt(), Friend("bear", -450, Pose.Push, .85f).AtIt().Feels(Feeling.Effort)),
                [Friend("🐄", 455, Pose.Sit, .62f), Pic("🔑", 460, -250, 110)]),
            ("Mouse knows another way in.", "open", "The window is", "The window is open. Clever Mouse!",
                Beside(new(Place.Street), -250,
                [
                    Box(0, 20, 2100, 1700, 0, "#F2BC7C"), .. Enumerable.Range(0, 13).SelectMany(row => SideBySide(9, 240).Select(x => Box(x + row % 2 * 60 - 30, 500 - row * 100, 226, 88, 10, "#FFD9A0", "#F7C88A"))),
                    Box(60, -45, 500, 470, 20, "#5B3A52", "#8A5A6E").Edged(16, "#FFFFFF"),
                    Cut("M 0 0 L 190 -60 L 190 520 L 0 500 Z", 8, "#E9F8FF", "#BFE6FB").At(-390, 190), Cut("M 0 -60 L 190 0 L 190 500 L 0 520 Z", 8, "#E9F8FF", "#BFE6FB").At(320, 190),
                    Pic("🪜", -390, -130, 560), climbing,
                ]),
                [AsOne(new Instead { of = climbing }, Group("in the window", 60, -45, 480, 450, new Mask { Radius = 12 }, Friend("mouse", 0, Pose.Wave, 1.2f, -390)))]),
            ("Boom! Crash! Who is down there?", "noisy", "The cellar is", "It's noisy. Bear is playing the drum in the bath.",
                Beside(new(Place.Room), 0,
                [
                    Box(200, 200, 1920, 900, 0, "#6D6786"), .. Enumerable.Range(0, 6).SelectMany(row => SideBySide(9, 240).Select(x => Box(x + 200 + row % 2 * 120, 300 - row * 100, 226, 88, 10, "#A08FA0", "#8A7A90"))),
                    Box(200, -500, 1960, 530, 0, "#77708A", "#5C566E"),
                    Pic("💡", 130, 260, 170).Turned(180), Pic("stairs", -440, -110, 640), Friend("fox", 260, Pose.Ears, .95f).Feels(Feeling.Scared), Friend("mouse", 470, Pose.Ears, .8f).Feels(Feeling.Scared),
                ]).Bare(),
                [Friend("bear", -80, Pose.Drum, .72f, -270), Pic("🛁", -80, -240, 500)]),
            ("And now? Everybody is tired.", "quiet", "The house is", "It's quiet. Only the cow is snoring.",
                Beside(new(Place.LivingRoom, Mood.Night), 250, Friend("fox", -330, Pose.SleepInBed, .7f), Friend("bear", 340, Pose.SleepInBed, .7f)),
                [Friend("🐄", 0, Pose.Sleep, .6f), Pic("💤", 20, 60, 230)]),
        ];
        var part = new C6_L06_V6 { dragMode = ITemDragDropMode.SlotItemShowAndReturn };
        (part.contentList, part.clipList) = ([.. told.Select(t => t.Line)], Spoken(told.Select(t => t.Line)));
        // As in V4 an answer has two halves, here the word and the beginning of the sentence:
        // "full,The van is". The second half is also the name of the spot made below, so both must
        // come from a.Thing.
        part.problems = [.. asked.Select(a => Ask(a.Line, $"{a.Word},{a.Thing}").Reply(a.Reply))];
        // A word may be put down anywhere in the picture.
        PlacesFor(part, [.. asked.Select(a => Spot(a.Thing, a.Word, -280, 60, 1340, 860, new(970, 150), [a.Page.At(280, -60), AsOne(Board(a.Thing, 720)).At(280, -60)]))]);
        // One string for each row of asked, and the right word must be among its three: row 1
        // wants empty and has "full,empty,open". There are no spaces after the commas, since Split
        // would leave them in the names of the cards.
        string[][] three = [.. new[] { "full,empty,quiet", "full,empty,open", "noisy,open,closed", "closed,full,open", "noisy,quiet,empty", "noisy,quiet,closed" }.Select(words => words.Split(','))];
        part.dragItemList = [.. three.SelectMany(words => words.Select(word => DragCard(word, 420, 122, longest: 7)))];
        // Names are read from dragItemList, which must be filled first. It holds 18 cards,
        // question times three plus row, so card 7 is open, the second word of the third question.
        // A word that comes in several strings has a card in each.
        part.dragItems = [.. part.dragItemList.Select(card => new Card { _identifier = card.Name })];
        // The three homes of a question lie under each other at y = 60, -78 and -216, and Chunk(3)
        // makes one group for each question again. This is a lazy query, run once below; a second
        // pass would call Home again for each card.
        var homes = part.dragItemList.Select((card, i) => Home(card, 690, 60 - i % 3 * 138)).Chunk(3);
        // First the four told pages, then the questions on their own panel. In "target" an empty
        // group stands in front, so the answer picture of question n is at index n + 1. The groups
        // of cards have no such gap and begin at index 0.
        return On(Place.Street, Scene(part,
            new Node("sections") { With = { told.Select((t, i) => Waits(i, t.Page)) } }.Fill(),
            Later("Question", new Node
            {
                With = {
                Group("whitepanel", 0, 0, World.Width, World.Height,
                    Group("pictures", 0, 0, World.Width, World.Height, part.slotItemList),
                    // The first one stands for no question.
                    Group("target", 0, 0, 0, 0, asked.Select(a => Later(AsOne(new PopUp(), Enlarged(a.Then)))).Prepend(AsOne()))),
                Group("cards", 0, 0, World.Width, World.Height, WithEachQuestion(homes.Select(home => AsOne(home)))) }
            }.Fill())));
    }

    /// <summary>
    /// Two quizzes, one after the other. In the first a word is heard and found in a column of
    /// cards, and a curtain hides its picture until then. The second, kept in nextquiz, has the
    /// start of a sentence that needs two cards, is or are and then a word. Both take their words
    /// from told.
    /// </summary>
    public Node V7()
    {
        // told keeps the order of Words, and heard is the order of the questions. Each of the six
        // words comes once in heard, and a spelling that isn't in told would give a question with
        // no card for it.
        string[] told = [.. Words.Select(w => w.Text)], heard = ["noisy", "open", "full", "quiet", "closed", "empty"];
        const string begin = "Open your ears! Which word is it?", unseen = "Listen! …";
        // Theatre builds its pages anew each time it is read, so it's read once here and used for
        // the cards and for the views. Its order must be that of Words: cards is made from it,
        // while cardTransList is made from told, and they meet only by index.
        var shown = Theatre;
        var part = new C6_L06_V7
        {
            contentList = told,
            clipList = Spoken(told.Select(word => word + ".")),
            cards = [.. shown.Select(s => new Card { _identifier = s.Word, _rightdescription = s.Reply, _rightaudio = Spoken(s.Reply) })],
        };
        // The word to find is only heard and never written in the question. Question 0 uses its
        // main line for the instruction, so its word moves to the extra audio; from the second
        // question on the word is the main audio.
        part.problems = [.. heard.Select((word, i) => i == 0
            ? new Question { _questionText = begin, _questionAudio = Spoken(begin), _extraQuestion = unseen, _extraAudio = Spoken(word + "."), _answer = word }
            : new Question { _questionText = unseen, _questionAudio = Spoken(word + "."), _answer = word })];
        // The words lie in another order each time.
        string[] orders = ["012345", "351204", "024153", "514302", "143520", "425301"];
        part.cardTransList = [.. told.Select((word, i) =>
        {
            var card = Pictured(WordCard(word, 380, 122, 700, 355 - i * 130));
            // Each string lists the words from top to bottom for one question, and IndexOf turns
            // that round into the row of word i. In "351204" closed, word 0, is in row 4, at y =
            // 355 - 520 = -165. Each string needs all six digits: a missing one gives -1 and puts
            // the card at 485, above the column. The first string repeats the places the cards
            // start with.
            card.Add(new MovesWithQuestions { At = [.. orders.Select(order => new Vector2(700, 355 - order.IndexOf((char)('0' + i)) * 130))] });
            // The yellow shape is 22 wider and 20 higher than the card and goes in at index 0,
            // behind the rest, so only a rim of 10 or 11 units is seen. It can't be touched, which
            // leaves the press to the card.
            card.Add(Named("yellow", Group("", 0, 0, 402, 142, new Shape { Color = Color.Yellow, Radius = 44, Touchable = false })), 0);
            // Only the first card starts with its rim on, and it belongs to the first entry of
            // contentList.
            card["yellow"].Active = i == 0;
            return card;
        })];
        const float width = 1340, height = 790;
        // The wooden frame is 60 larger than the stage each way, so 30 units of it show on each
        // side. The views come after the curtain and are drawn over it, and view i belongs to word
        // i of told, not to question i.
        var theatre = Group("theatre", -235, 50, width + 60, height + 60,
            new Shape { Color = "#C98E5C", Radius = 40, Shadow = 12 }, new Surface { Material = Material.Timber },
            // Nobody sees the answer before the curtain opens.
            Group("curtain", 0, 0, width, height,
                new Mask { Radius = 24 }, new Shape { Color = "#B3293F" }, Stretched("scenery/velvet", -290, 0, 900, height + 90), Stretched("scenery/velvet", 330, 0, 900, height + 90).Mirrored(),
                // Somebody else listens each time.
                WithEachQuestion(new[] { "rabbit", "fox", "panda", "owl", "bear", "pip" }.Select(who => Friend(who, -300, Pose.Listen, who is "owl" or "pip" ? 1.2f : 1.05f, -365).FacingRight()))),
            new Node("views") { With = { shown.Select((s, i) => Waits(i, Photo(s.Page, 0, 0, width, height))) } }.Fill());

        (string Line, Node Page, string Answer, string Reply, Node[] Then)[] asked =
        [
            ("The purse …",
                High(new(Place.Street), 250, Friend("panda", -200, Pose.Hold, 1.05f, holds: "👛").Feels(Feeling.Sad), Pic("🍦", 380, -130, 400)),
                "is,empty", "The purse is empty. Bye-bye, ice cream!", [Pic("🦋", -180, -150, 170).Moves(90, 130, .1f, 1)]),
            ("The ducks …",
                High(new(Place.Park), -250, SideBySide(3, 500).Select(x => Friend("duck", x, Pose.PlayTheTrumpet, 1))),
                "are,noisy", "The ducks are noisy. Do they need a teacher?", [Pic("🎶", -330, 225, 200), Pic("🎶", 100, 225, 200), Pic("🎵", 480, 225, 180)]),
            ("The shops …",
                High(new(Place.Street, Mood.Night), 0, Pic(Closed, -340, -30, 620), Pic(Closed, 340, -30, 620)),
                "are,closed", "The shops are closed. The moon is going home.", [Pic("🌝", -90, 200, 240).Moves(20, 225, .1f, 1.5f), Pic("🧳", 60, 170, 130).Moves(170, 195, .1f, 1.5f)]),
            ("The bath …",
                High(new(Place.Bathroom), 250, Pill("water", 0, -330, 1300, 130, "#8FD3FA"), Pic("🛁", 0, -110, 720), Pic("💦", -420, 90, 230), Pic("💦", 420, 90, 230)),
                "is,full", "The bath is full. So is the floor!", [Pic("rubber-duck", 440, -280, 230), Pic("rubber-duck", -450, -280, 230)]),
            ("Their mouths …",
                High(new(Place.River), -250, Friend("🐸", -400, Pose.Sing, 1.02f), Friend("🐸", 10, Pose.Sing, 1.02f), Friend("🐸", 420, Pose.Sing, 1.02f)),
                "are,open", "Their mouths are open. Good morning, frogs!", [Pic("🪰", -180, 225, 130), Pic("🪰", 210, 225, 130)]),
            ("The baby …",
                High(new(Place.Bedroom, Mood.Night), 0, Friend("👶🏻", -230, Pose.SleepInBed, 1.5f)),
                "is,quiet", "The baby is quiet. Now Dad is asleep, too.", [Friend("dad", 560, Pose.SleepInBed, .75f)]),
        ];
        // The two verbs come first and take indices 0 and 1, so the six words begin at 2. The
        // layout below asks for i < 2, and the slice [2..] depends on the same count.
        string[] cards = ["is", "are", .. told];
        var next = new C6_L06_V7_twocardpart { rightClip = "fx:right", cards = [.. cards.Select(word => new Card { _identifier = word })] };
        // Both cards of an answer are written with a comma, as in "are,noisy", and each half must
        // be the identifier of a card. The verb has to fit the line: The ducks needs are, The
        // purse needs is.
        next.problems = [.. asked.Select(a => Ask(a.Line, a.Answer).Reply(a.Reply))];
        // The verbs have fixed places, at x = -810 and -565. The words are all made at x = 0, one
        // on another, and AFewAtATime then spreads three of them from -170 in steps of 410. Its
        // digits count from the first word and not from is, so "3,4,2" is empty, noisy and full.
        next.cardTransList = [.. cards.Select((word, i) => i < 2
            ? WordCard(word, 220, 140, -810 + i * 245, -315)
            : WordCard(word, 390, 140, 0, -315))];
        // Of the others three lie there, and one of them is true.
        var three = new AFewAtATime { things = next.cardTransList[2..], from = -170, step = 410, now = ["3,4,2", "1,4,5", "4,2,0", "5,3,2", "1,0,3", "2,5,1"] };
        next.pictures = Wholes("views", asked.Select(a => Whole(a.Page, a.Then)));
        // The second quiz is a whole scene of its own inside the first one, and nextquiz holds it.
        // It must be set before part goes into the Scene below, where the same node is also a
        // child.
        part.nextquiz = Later(Scene(next, [next.pictures, AsOne(three), .. next.cardTransList]));
        return On(Place.Classroom,
            Scene(part,
                Group("word_panel", 0, 0, World.Width, World.Height, theatre, new Node("buttons") { With = { part.cardTransList } }.Fill()),
                part.nextquiz));
    }

    // Nobody sees what is in it before it lies on its side.
    static Node HoneyPot() => AsOne(
        Box(0, 0, 390, 380, 110, "#F2B04A", "#C97F2B"), Flat("neck", 0, 190, 300, 60, "#D9913A", 26), Pill("opening", 0, 216, 262, 44, "#6B431F"),
        Flat("paper", 0, 0, 290, 130, "#FFF3D6", 24), Text("Honey", 80, 0, 0, 270, weight: 800));

    // Its bars are higher than any lion. When it's open they stand at the sides.
    static Node Gate(string of, bool isClosed) => AsOne(
    [
        .. isClosed
            ? [.. SideBySide(7, 82).Select(x => Box(x, -60, 26, 540, 12, "#7C8AA8", "#4E5B78")), Box(0, 110, 560, 34, 12, "#8FA0C2", "#5A6888"), Box(0, -240, 560, 34, 12, "#8FA0C2", "#5A6888")]
            : SideBySide(6, 30).Select((x, i) => Box(x + (i < 3 ? -170 : 170), -70 - Math.Abs(x) * .3f, 16, 540, 8, "#7C8AA8", "#4E5B78")),
        .. new[] { -320f, 320 }.Select(x => Box(x, -50, 84, 570, 16, "#E8B27A", "#B87C48")),
        Box(0, 240, 760, 120, 30, "#F2A93B", "#D98A22"), Text(of, 92, 0, 240, 500, color: Color.White, weight: 800), isClosed ? Pic("🔒", 0, -70, 250) : null,
    ]);

    /// <summary>
    /// Ten riddles, each with four words on a board, and a scoop of ice cream for each right
    /// answer. Nodes that the answer changes, such as the elephant or the jar, are made first as
    /// variables, because the page shows them and Instead must then name the same node. A new row
    /// needs an eleventh scoop, too, and the hill is built for ten.
    /// </summary>
    public Node V8()
    {
        // What shows the answer comes when it is found.
        Node elephant = Pic("🐘", 380, -200, 330), clock = Pic("clock 5:00", 390, 60, 330), jar = HoneyPot().At(-320, -150), early = Friend("pip", 60, Pose.Stand, 1),
            owl = Friend("owl", 160, Pose.Stand, .95f), guest = Friend("pip", 440, Pose.Stand, .85f);
        (string Line, string Thing, string Answer, string Others, string Reply, Node Page, Node[] Then)[] asked =
        [
            ("There is no seat for Elephant.", "The bus is …", "full", "empty, quiet, open", "It's full, but Elephant is running fast.",
                Beside(new(Place.Street), 250, [Pic("🚌", -170, -60, 760), .. SideBySide(3, 168).Select(x => Box(x - 122, -25, 146, 208, 14, "#4B5A86", "#35406A")), elephant]),
                [
                    Pic("🐒", -330, 205, 190), Pic("🐓", 10, 203, 180),
                    .. SideBySide(3, 168).Zip([("🐷", "🐸"), ("🦁", "🐰"), ("🐵", "🐮")], (x, heads) => Group("window", x - 122, -25, 146, 208, new Mask { Radius = 14 }, Pic(heads.Item2, 24, 38, 132), Pic(heads.Item1, -10, -46, 150))),
                    AsOne(new Instead { of = elephant }, Pic("🐘", 380, -200, 330).Moves(-330, -230, .1f, .9f), Pic("💨", 430, -250, 200)),
                ]),
            ("Bear has looked in. Now he's crying.", "The honey jar is …", "empty", "full, noisy, closed", "It's empty. The bees are very sorry.",
                Beside(new(Place.Kitchen), -250, jar, Friend("bear", 250, Pose.Cry, 1)),
                [AsOne(new Instead { of = jar }, HoneyPot().At(-320, -145).Turned(-78)), Pic("🐝", -440, 220, 190), Pic("🐝", -170, 210, 190)]),
            ("Today the lions have a day off.", "The zoo is …", "closed", "open, noisy, full", "It's closed. The lions are playing cards.",
                Beside(new(Place.Zoo), 0, Gate("Zoo", true)),
                [Friend("🦁", -250, Pose.Hold, .85f, holds: "🃏").Feels(Feeling.Happy), Friend("🦁", 250, Pose.Hold, .85f, holds: "🃏").Feels(Feeling.Effort)]),
            ("It's five o'clock, and he's singing for us.", "The cockerel is …", "noisy", "quiet, empty, closed", "He's noisy, and his clock is wrong.",
                Beside(new(Place.Bedroom, Mood.Night), 250, Friend("🐓", -340, Pose.Cheer, 1.2f), early, clock),
                [AsOne(new Instead { of = early }, Friend("pip", 60, Pose.Ears, 1).Feels(Feeling.Angry)), Pic("🎶", -100, 200, 220), AsOne(new Instead { of = clock }, Pic("clock 2:00", 390, 60, 330))]),
            ("Ding-a-ling! A customer is coming in.", "The shop is …", "open", "closed, quiet, empty", "It's open. What would you like?",
                Beside(new(Place.Street), -250, Pic(Open, 150, -60, 760), Pic("🔔", -230, 110, 170), Friend("rabbit", -400, Pose.Stand, 1)),
                [Friend("👨🏻‍🍳", 380, Pose.Wave, .85f)]),
            ("Nobody is shouting, and you can hear the grass grow.", "The race is …", "quiet", "noisy, full, empty", "It's quiet. Come back on Friday for the end.",
                Beside(new(Place.Meadow), 0, Pic("🐌", -330, -70, 270), Pic("🐌", 60, -120, 300), Pic("🐌", -260, -260, 360), Plank(290, -60, 34, 540), Plank(530, -60, 34, 540), Pic("🏁", 410, 130, 250)),
                [Pic("calendar Friday 12", 410, -230, 220)]),
            ("I'm pushing and pushing.", "The suitcase is …", "full", "empty, open, noisy", "It's full. Twenty carrots for two days!",
                Beside(new(Place.Bedroom), 250, Pic("🧳", 0, -210, 460), Friend("rabbit", 0, Pose.SitOnTheGround, .72f, -40).Feels(Feeling.Effort)),
                [.. Enumerable.Range(0, 20).Select(i => Pic("🥕", (i % 2 * 2 - 1) * (250 + i / 2 % 4 * 75 + i / 8 * 30), -330 + i / 8 * 100, 170).Comes(i * .06f))]),
            ("The young birds can fly now.", "The nest is …", "empty", "full, closed, noisy", "It's empty. See you in spring!",
                Beside(new(Place.Forest), -250, Box(-430, 0, 230, 1200, 0, "#A87448", "#7E5232"), Box(-90, -278, 860, 74, 37, "#A87448", "#7E5232"), Pic("🪹", -60, -90, 560).Floating(), Pic("🐦", 200, 180, 190), Pic("🐦", 440, 90, 230)),
                [Pic("🍂", -300, 60, 170), Pic("🍂", 240, 0, 170)]),
            ("Knock, knock! Crab is holding his door with both claws.", "The shell is …", "closed", "open, empty, quiet", "It's closed. We can hear him laugh.",
                Beside(new(Place.Beach), 0, Pic("🐚", 60, -50, 700), Pic("🦀", 250, 10, 330), Pic("🚪", 250, -180, 360), Friend("mouse", -400, Pose.Listen, 1.05f)),
                [Says("Ha, ha!", 330, 270, 360)]),
            ("Fox is cooking, and the street is waking up.", "The kitchen is …", "noisy", "quiet, closed, empty", "It's noisy, and Owl has a pancake hat.",
                Beside(new(Place.Kitchen), 250,
                    Friend("fox", -270, Pose.Cook, 1), owl, guest),
                [AsOne(new Instead { of = owl }, new Instead { of = guest }, Friend("owl", 160, Pose.Ears, .95f).Feels(Feeling.Angry), Friend("pip", 440, Pose.Ears, .85f).Feels(Feeling.Scared)), Pic("🥞", -400, 0, 220).Moves(-100, 260, 0, .4f).Moves(160, 170, .4f, .4f)]),
        ];
        // Each board has four words, and not always the right one on top.
        var words = asked.Select((a, i) =>
        {
            // Others holds the three wrong words with a comma and a space between them, and the
            // split takes both away. A missing space would leave two words on one card.
            List<string> four = [.. a.Others.Split(", ")];
            // PlaceFor chooses the row from the number of the question. With three words in the
            // list only 0 to 3 can be inserted at, and anything else throws. Insert moves the
            // later words down, so none is lost.
            four.Insert(FewAtOnce.PlaceFor(i, 4), a.Answer);
            return four.Select((word, row) => WordCard(word, 420, 112, 690, 205 - row * 122)).ToArray();
        }).ToArray();
        // The 40 cards lie flat, question times four plus row. words was closed with ToArray, so
        // these are the same nodes that the boards show below; a lazy query would build the cards
        // a second time, and a touch would reach cards that the quiz doesn't know.
        var part = new C6_L06_V8 { cardTransList = [.. words.SelectMany(four => four)] };
        part.cards = [.. part.cardTransList.Select(card => new Card { _identifier = card.Name })];
        part.problems = [.. asked.Select(a => Ask(a.Line, a.Answer).Reply(a.Reply))];
        // Picture i waits for question i. What the answer brings is a child called "then" in the
        // same group, apart from the page, so the riddle is seen without its solution.
        Node[] pictures = [.. asked.Select((a, i) => Waits(i, Group("picture", 0, 0, World.Width, World.Height, a.Page, Later("then", AsOne(new PopUp(), Enlarged(a.Then))))))];
        // The board shows the start of the sentence, and its four cards come after it so that they
        // lie on top. Index i here, in pictures and in problems must mean the same row of asked.
        Node[] boards = [.. asked.Select((a, i) => Waits(i, AsOne([.. Board(a.Thing, 580), .. words[i]])))];
        // Panda gets his ice cream after all, a scoop for each right answer.
        var bowl = Enumerable.Range(0, 10).Select(i => Scoop(i, 775, -375, 1).With(answer: i + 1));
        // The small bowl in the corner fills while the quiz runs: scoop i is tied to answer i + 1,
        // so the first right answer brings scoop 0. The closing view has all ten at once, at size
        // 1.9. The bowl comes after the scoops in both, so its glass is drawn over the lowest
        // ones.
        return WithCounter(
            On(Place.Street, Scene(part, [new Node("image_panel") { With = { pictures } }.Fill(), new Node("word_panel") { With = { boards } }.Fill(), .. bowl, Bowl(775, -445, 1)])),
            part, View(Place.Street, Mood.Evening, 1.5f, 200, 40,
                IceCreamShop(Open, 660, 10, 1000),
                AsOne(Enumerable.Range(0, 10).Select(i => Scoop(i, -80, -230, 1.9f))), Bowl(-80, -355, 1.9f),
                Friend("panda", -620, Pose.Cheer, 1.35f, -450).Feels(Feeling.Yummy),
                Friend("pip", 420, Pose.Cheer, 1, -430)))
            .Ends("panda", "The bowl is full, and the shop is open. I'm so happy!");
    }

    // Ten of them make a hill: four, three, two, and one on top.
    static Node Scoop(int i, float x, float y, float size)
    {
        // Scoops 0 to 3 are the lowest row, 4 to 6 the next, 7 and 8 the third, and 9 is the top.
        // Scoop 8 is thus row 2, place 1. Any number above 9 would also land on the top, over
        // scoop 9.
        var (row, place) = i < 4 ? (0, i) : i < 7 ? (1, i - 4) : i < 9 ? (2, i - 7) : (3, 0);
        var (light, dark) = (i % 3) switch { 0 => ("#FFC3D6", "#F0809F"), 1 => ("#FFF3CF", "#F2CE84"), _ => ("#B98A66", "#7E5232") };
        // A row has 4 - row scoops, and (3 - row) / 2f centres it; the f matters, as whole numbers
        // would push two rows aside. At size 1 the lowest row lies at -99, -33, 33 and 99 from x,
        // and scoop 8 at 33 and 104 above y. Scoops are 82 wide but only 66 apart, so they
        // overlap.
        return Named($"scoop {i}", AsOne(Box(0, 0, 82 * size, 82 * size, 41 * size, light, dark)).At(x + (place - (3 - row) / 2f) * 66 * size, y + row * 52 * size));
    }

    /// <summary>
    /// The path starts at its upper left corner and is 290 wide and 110 high, so moving it by half
    /// of each, times size, puts its middle at x and y. In the corner the rim comes to -445 + 55 =
    /// -390, and the lowest scoops reach down to -416, so they sit in the bowl and not on it.
    /// </summary>
    static Node Bowl(float x, float y, float size) => AsOne(
        Cut("M 0 0 L 290 0 C 280 100 210 110 145 110 C 80 110 10 100 0 0 Z", 6, "#E9F8FF", "#9CD0F0").Sized(size).At(x - 145 * size, y + 55 * size));
}
