using static Kestova.Camps.Houses;
using static Kestova.Camps.Shelves;
using static Kestova.Camps.Snapshots;

namespace Kestova.Camps;

/// <summary>Owl wants it quiet in her library, so she shouts, and all the shelves fall over.</summary>
public sealed class C6_L22 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Shh! The library", "🤫");

    public override Place[] Places =>
        [Place.Library, Place.LivingRoom, Place.Classroom, Place.Library, Place.Library, Place.Bedroom, Place.Sea, Place.Night];

    public override string[] Hosts => ["owl", "mouse", "rabbit", "owl", "panda", "mei", "pip", "fox"];

    public override Word[] Words =>
    [
        new("library", Library),
        new("borrow", Borrow),
        new("bring back", BringBack),
        new("comic", Comic),
        new("whisper", Whisper),
        new("library card", LibraryCard),
    ];

    public override Phrase[] Phrases => ["Can I borrow this book?", "You must whisper here."];

    public override Phrase[] Tale => ["Owl works in the library.", ("\"Shh!\" she says so loudly that all the books fall off the shelf.", "whisper")];

    static Node Fallen(float x, float angle, float at)
    {
        var shelf = Bookshelf(x);
        return shelf.Turns(angle, at, .5f);
    }

    static Node[] Heap => [.. Enumerable.Range(0, 26).Select(i =>
    {
        var book = Pic(new Sprite[] { "📕", "📗", "📘", "📙" }[i % 4], (i * 211 % 1500) - 750, -300 + i % 5 * 62, 200);
        book.Angle = i * 47 % 90 - 45;
        return book;
    })];

    public Node V1() => Story(
        ([("mouse", "Can I borrow this book?")],
            Page(Place.Library,
            [
                .. Desk(Friend("owl", 420, Pose.Read, 1.05f, -200), 420),
                Friend("mouse", -360, Pose.Stand, 1.6f),
                Big(Comic, -90, -160, 420),
            ])),
        ([("owl", "Of course. Do you have a library card?")],
            Page(Place.Library,
            [
                .. Desk(Friend("owl", 300, Pose.Point, 1.15f, -200), 300),
                Friend("mouse", -420, Pose.Think, 1.7f),
                Pic(LibraryCard, -60, 270, 230).Comes(1.4f),
            ])),
        ([("mouse", "Wait … crackle, crackle … here!")],
            Page(Place.Library,
            [
                Friend("mouse", -100, Pose.Hold, 1.9f, holds: "🎒").Gets(LibraryCard, 2.2f),
                .. Enumerable.Range(0, 6).Select(i => Pic("📄", -100, -60, 110).Moves(-560 + i * 190, 330 - i % 2 * 90, .2f + i * .25f, .8f)),
                Friend("rabbit", 560, Pose.Read).Feels(Feeling.Surprised).Looks(-8),
                Friend("fox", -720, Pose.Read).Feels(Feeling.Surprised).Looks(8),
            ])),
        ([("owl", "Shh! You must whisper here.")],
            Page(Place.Library,
                Friend("owl", -160, Pose.Mouth, 1.4f).Feels(Feeling.Worried),
                Friend("mouse", 460, Pose.Mouth, 1.6f).Feels(Feeling.Shy),
                Pic("🤫", -640, 230, 230))),
        ([("bear", "Eek, eek, eek!")],
            Page(Place.Library,
                Friend("bear", 800, Pose.Run, 1.15f).Walks(60, .1f).Feels(Feeling.Shy),
                Pic("👞", 330, -270, 150).Comes(.8f),
                Pic("🎶", 360, 120, 150).Comes(1),
                Friend("owl", -560, Pose.Ears, 1.1f).Feels(Feeling.Angry))),
        ([("owl", "Shh! Take off your shoes, Bear.")],
            Page(Place.Library,
                Friend("owl", -560, Pose.Point, 1.15f),
                Friend("bear", 160, Pose.Toes, 1.15f),
                Pic("👞", 480, -290, 170),
                Pic("👞", 640, -290, 170),
                Pic("🪰", 560, 330, 110).Moves(560, -180, 1.2f, .8f).Turns(180, 1.2f, .8f))),
        ([("fox", "Crunch! Crunch!")],
            Page(Place.Library,
                Friend("fox", -80, Pose.Eat, 1.25f, holds: "🥕"),
                Panel("book", 170, -130, 250, 330, "#3D9BFF", Text("Quiet!", 60, 0, 0, 230, color: Color.White, weight: 800)),
                Friend("owl", 690, Pose.Ears, 1.1f).Feels(Feeling.Angry))),
        ([("owl", "SHHHHHHH!")],
            Page(Place.Library,
            [
                Bookshelf(-780).Turns(3, .2f, .2f).Turns(-3, .5f, .2f).Turns(2, .8f, .2f),
                Bookshelf(780).Turns(-3, .2f, .2f).Turns(3, .5f, .2f).Turns(-2, .8f, .2f),
                Friend("owl", 0, Pose.Shout, 1.5f).Grows(1.15f, .2f, .5f),
                Pic("💨", -420, 120, 200).Moves(-640, 160, .2f, .5f),
                Pic("💨", 420, 120, 200).Moves(640, 160, .2f, .5f),
            ])),
        ([("owl", "Boom … boom … BOOM!")],
            Page(Place.Library,
                Friend("owl", -790, Pose.Head, .95f).Feels(Feeling.Scared),
                Fallen(-430, -24, .4f),
                Fallen(-60, -24, 1),
                Fallen(310, -24, 1.6f),
                Fallen(680, -60, 2.2f))),
        ([("owl", "Oops.")],
            Page(Place.Library,
            [
                Friend("rabbit", -520, Pose.Stand, 1, -420).InAHole(),
                Friend("bear", 160, Pose.Stand, 1, -480).InAHole(),
                Friend("fox", 620, Pose.Stand, .9f, -420).InAHole(),
                .. Heap,
                Friend("owl", -160, Pose.Shoulders, .85f, -170).Feels(Feeling.Shy),
            ])),
        ([("rabbit", "Oh! This one is good!")],
            Page(Place.Library,
            [
                .. Heap,
                Friend("rabbit", -80, Pose.Read, 1.2f, -280).Feels(Feeling.Happy),
                Pic("📖", -80, 300, 230),
                Friend("bear", 560, Pose.Read, 1, -300),
                Friend("fox", -640, Pose.Read, 1, -300),
            ])),
        ([("owl", "Ha, ha, ha!"), ("rabbit", "Shh!")],
            Page(Place.Library,
            [
                .. Heap,
                Friend("owl", 0, Pose.Laugh, 1.3f, -290),
                Pic(Comic, 260, -130, 260),
                Friend("rabbit", -560, Pose.Mouth, 1.1f, -300),
                Friend("bear", 600, Pose.Mouth, 1, -300),
                Friend("mouse", 850, Pose.Mouth, 1.2f, -300),
            ])));

    public Node V2() => TellAndAsk(
    [
        Taught("library", "A thousand books live here, and you can visit them.", "It's quiet, and it smells of paper. Where are we?"),
        Taught("borrow", "I borrow three books for the weekend.", "You can take it home, but it isn't yours."),
        Taught("bring back", "On Monday I bring them back.", "The book comes home to its shelf. What do I do?"),
        Taught("comic", "In a comic, the pictures talk.", "POW! Zoom! Splash! What do I read?"),
        Taught("whisper", "You must whisper here. My ear is ready!", "The baby sleeps. How do we talk?"),
        Taught("library card", "My name is on it, and my funny photo.", "No ticket, no money, only this!"),
    ]);

    // Each sentence has its own gap, called by its number. What comes there shows its word, and the picture goes on.
    static void Gaps(
        FreshCards part, float letters, float gap, float widest, Vector2 at,
        IReadOnlyList<(string Sentence, string Line, Node Seen, Node[] Then, string Reply)> asked,
        Func<Node, Node> picture)
    {
        string WordOf(string sentence) => sentence[(sentence.IndexOf('[') + 1)..sentence.IndexOf(']')];
        part.dragMode = ITemDragDropMode.SlotMultiItem;
        part.sentences = [.. asked.Select(a => a.Sentence.Replace("[", "", StringComparison.Ordinal).Replace("]", "", StringComparison.Ordinal))];
        part.problems = [.. asked.Select((a, i) => Ask(a.Line, $"{WordOf(a.Sentence)},gap {i + 1}"))];
        part.rightText = [.. asked.Select(a => a.Reply)];
        part.rightAudio = Spoken(part.rightText);
        part.img = [.. asked.Select((a, i) =>
        {
            var sentence = Gapped(a.Sentence, letters, gap, widest);
            var place = sentence["gap"];
            place.Name = $"gap {i + 1}";
            var then = Later(picture(Group("then", 0, 0, World.Width, World.Height, a.Then)));
            place.Add(Later(WordOf(a.Sentence), Text(WordOf(a.Sentence), letters, 0, 0, gap - 10, color: Color.Green.Darker(.3f), weight: 800)))
                .Add(new ComesAlive { Does = then });
            part.slotItems = [.. part.slotItems, new Card { _identifier = place.Name }];
            part.slotItemList = [.. part.slotItemList, place];
            return Later(Group($"sentence {i + 1}", 0, 0, 0, 0, picture(a.Seen), then, sentence.At(at.X, at.Y)));
        })];
    }

    public Node V3()
    {
        // "library" alone would also do for "library card".
        string[] words = ["borrow", "bring back", "comic", "whisper", "library card", "the library"];
        var part = new C6_L22_V3();
        (string Sentence, Node Seen, Node[] Then, string Reply)[] asked =
        [
            ("Can I [borrow] this dragon book for a week?",
                Page(Place.Library, Friend("jun", -260, Pose.Hold, 1.1f, holds: "📕"), Pic("🐉", 360, -40, 520)),
                [Pic("🔥", 100, 60, 260).Comes(.1f)],
                "Yes, but don't feed it."),
            ("There's no talking in [the library].",
                Page(Place.Library, Friend("mei", -300, Pose.Mouth, 1.1f), Pic("🕒", 330, 120, 460)),
                [Says("Tick!", 400, 410, 380)],
                "Only the clock may talk."),
            ("There's a silly cat in every picture of my [comic].",
                Page(Place.LivingRoom, Big(Comic, -260, 0, 640), Pic("😹", 480, 0, 400)),
                [Friend("rabbit", 470, Pose.Laugh, 1.15f)],
                "Ha … hmpf! I laugh into my scarf."),
            ("Your name and your photo are on your [library card].",
                Page(Place.Library, Panel("card", 0, 0, 1200, 680, "#FFF6E0", Pic("🥔", -330, 30, 420), Text("Jun", 170, 260, 60, 560, weight: 800))),
                [Friend("jun", 530, Pose.Laugh, .72f, -330).Comes(.1f)],
                "Is that you? You look like a potato!"),
            ("Your two weeks end on Friday. Then you [bring back] the book.",
                Page(Place.Street, Pic("📅", -460, 80, 460), Friend("rabbit", 300, Pose.Run, 1.2f, holds: "📕").Walks(120, .2f)),
                [Pic(Library, 480, -100, 430).Comes(.1f)],
                "On Friday, please. On Sunday we're closed."),
            ("We can't shout, so we [whisper].", Page(Place.Library, Together("fox", Pose.Whisper, "mouse", 0, 1.5f)), [Pic("👟", 420, -290, 190).Comes(.1f)],
                "Psst! Your shoelace is undone."),
            ("Rabbit wants to [borrow] ten cookbooks for her party.",
                Page(Place.Library,
                [
                    Friend("rabbit", -500, Pose.Carry, 1.1f),
                    .. Enumerable.Range(0, 10).Select(i => Pic("📙", 200 + i % 2 * 230, -290 + i / 2 * 130, 210)),
                ]),
                [Pic("🥕", 260, 330, 220).Comes(.1f), Pic("🥕", 470, 330, 220).Comes(.3f)],
                "All about carrots."),
            ("The [comic] has no words on this page.",
                Page(Place.LivingRoom, Panel("page", 0, 0, 1200, 800, Color.White, Pic("💥", 0, 0, 700))),
                [Pic("💥", 0, 0, 1050).Comes(.1f)],
                "It says it with a big \"Boom!\""),
            ("Bear's two weeks are over, so I [bring back] his book, too.",
                Page(Place.Street, Friend("mouse", -200, Pose.Carry, 1.7f), Pic("📗", 260, -160, 330), Pic("🍯", 560, -210, 260)),
                [Pic("🐝", 620, 300, 130).Moves(330, -40, .1f, .8f), Pic("🐝", -620, 330, 130).Moves(180, 60, .3f, 1)],
                "There's honey on page nine!"),
            ("On Sunday [the library] is closed.",
                Page(Place.Library, Big(Library, 0, 0, 700), Pic("💤", 480, 270, 250)),
                [Pic("🔒", 0, -60, 300).Comes(.1f)],
                "The books have a day off."),
            ("Please [whisper]! My ears are very big.", Page(Place.Library, Pic("🐘", 0, -20, 900)), [Friend("mouse", -470, Pose.Mouth, 1.3f).Comes(.1f)],
                "Shh! Somebody is reading."),
            ("Without a [library card], no book can go home with you.",
                Page(Place.Library, Friend("owl", -380, Pose.Point, 1.15f), Pic("📕", 300, -60, 420), Pic("🔒", 560, -190, 230)),
                [Friend("jun", 60, Pose.Hold, 1, holds: LibraryCard).Comes(.1f), Pic("🔓", 560, -190, 240).Comes(.5f)],
                "Thank you! Who is next?"),
        ];
        Gaps(part,
            56, 330, 640, new(575, 170),
            [
                .. asked.Select(a => (a.Sentence, Told(a.Sentence), a.Seen, a.Then, a.Reply)),
            ],
            seen => Cropped(seen, 650, 520).At(-125, 172));
        // What else is heard in a library between the questions.
        part.txts =
        [
            "Shh! Somebody is reading.",
            "Thank you! Who is next?",
            "Page ten is stuck.",
            "The clock says five. We're closing now.",
            "Good night, books!",
        ];
        part.rightAudio = [.. part.rightAudio[..10], .. Spoken(part.txts)];
        part.dragItems = [.. words.Select(w => new Card { _identifier = w })];
        Node[] cards = [.. words.Select(w => DragCard(w, 222, 112, longest: 9))];
        part.dragItemList = cards;
        part.dragPanel = Later(Group("cards that wait", 215, -245, 0, 0, cards.Select((c, i) => c.At(SideBySide(6, 236).ElementAt(i), 0))));
        part.parentObj = Group("cards", 215, -245, 0, 0);
        return On(Place.Classroom, Scene(part,
        [
            Host(Pose.Read),
            Panel("book", 225, 165, 1450, 600, "#3D7BC8"),
            Flat("left", -125, 172, 690, 560, "#FFFBF0", 20),
            Flat("right", 575, 172, 690, 560, "#FFFBF0", 20),
            Flat("fold", 225, 172, 14, 560, "#E8DCC0", 0),
            .. part.img, part.dragPanel, part.parentObj,
        ]));
    }

    // A gap is a pause, and at the end nothing follows it.
    static string Told(string sentence)
    {
        var (before, after) = (sentence[..sentence.IndexOf('[')], sentence[(sentence.IndexOf(']') + 1)..]);
        return $"{before}…{(after == "." ? "" : after)}";
    }

    public Node V4() => Dialogue(
        ("panda shy mouth", "Do you have a book about cakes?", "owl reads"),
        ("owl pointup", "Yes. It's up there, near the lamp.", "panda think"),
        ("panda climbs at 40", "I can't see it! … Oh, here!", "owl at -420 push"),
        ("owl happy pointup at -420", "Well? Is it good?", "panda climbs at 40"),
        ("panda eats 🍰 at 420", "Mmm. It's a little dry.", "owl at -420"),
        ("owl surprised head at -420", "Panda! You mustn't eat the book!", "panda surprised at 420"),
        ("panda hold 🍰 at 420", "I'm not! There's a real cake behind it.", "owl at -420 think"),
        ("owl shy at -420", "Oh. That's mine. Can I borrow a piece?", "panda happy hold 🍰 at 420"));

    public Node V5()
    {
        // Two things for each page, and who or what gets them.
        (Node Page, (string Card, Sprite Picture, string Place, Sprite? Hint, float X, float Y)[] Things, string One, string Other)[] pages =
        [
            (Page(Place.Library, Friend("mouse", -60, Pose.Stand, 2), Pic("🎒", 480, -200, 360)),
                [("library card", PictureOf("library card"), "paw", "✋🏻", -370, 60), ("comic", PictureOf("comic"), "bag", null, 480, 90)],
                "Mouse has her card.", "Now she can take the comic home."),
            (Page(Place.Library, Bookshelf(-330, 600), Bookshelf(470, 600), Friend("panda", 70, Pose.Read, .95f)),
                [("cookbook", "📙", "kitchen shelf", "soup", -330, 330), ("atlas", "🌍", "travel shelf", "✈️", 470, 330)],
                "Soup lives here.", "And the world lives there."),
            (
                Page(Place.Library,
                    Flat("door", -330, -60, 400, 600, "#C08552", 24),
                    Pill("knob", -180, -70, 40, 40, "#FFC93C"),
                    Friend("owl", 90, Pose.Mouth, .95f)),
                [("quiet sign", "🤫", "door", null, -330, 90), ("clock", "🕒", "wall", "🔨", 520, 210)],
                "The door says, \"You must whisper here.\"", "The clock says \"Tick\", but very softly."),
            (
                Page(Place.Library, Friend("owl", -200, Pose.Stand, 1.45f, -330).Feels(Feeling.Worried), Table(480, Ground, 560, 260)),
                [("glasses", "👓", "nose", null, -200, 212), ("tea", "🍵", "desk", null, 480, 30)],
                "Owl can see again.", "And her tea can see her."),
            (
                Page(Place.Library, Friend("fox", -300, Pose.Cheer, 1.05f), Friend("bear", 480, Pose.SitOnTheGround, 1.05f).Feels(Feeling.Tired)),
                [("dragon book", "🐉", "fox", null, -545, 60), ("sleeping book", "🌙", "bear", null, 780, 90)],
                "Fox wants fire.", "Bear wants a pillow with words."),
        ];
        const float size = 200, trolley = -805;
        var part = new C6_L22_V5
        {
            opening = "Everything has its place. Who gets what?",
            dragMode = ITemDragDropMode.SlotMultiItem,
            rightText = [.. pages.SelectMany(p => new[] { p.One, p.Other })],
        };
        part.rightAudio = Spoken(part.rightText);
        part.problems = [.. pages.SelectMany(p => p.Things).Select(t => new Question { _answer = $"{t.Card},{t.Place}" })];
        var panel = Named("panel", Group("", 0, 0, World.Width, World.Height, pages.Select((page, p) =>
        {
            var view = (p == 0 ? page.Page : Later(page.Page)).With(Panel("trolley", trolley, -105, 240, 470, "#C98E5C"));
            // The one for the second place lies first.
            foreach (var (i, thing) in page.Things.Index())
            {
                var free = Group("free",
                    0, 0, 250, 250,
                    new Shape { Color = "#FFF1A8B0", Radius = 60, Border = 8, BorderColor = Color.Yellow, Touchable = false },
                    thing.Hint is null ? null : Pic(thing.Hint, 0, 0, 130));
                var place = Group(thing.Place,
                    thing.X, thing.Y, 250, 250,
                    new Shape { Color = Color.Clear },
                    free,
                    Later(thing.Card, Pic(thing.Picture, 0, 0, 250, new Springy(), new Instead { of = free })));
                var card = DragCard(thing.Card, size, size, thing.Picture);
                part.slotItems = [.. part.slotItems, new Card { _identifier = thing.Place }];
                part.slotItemList = [.. part.slotItemList, place];
                part.dragItems = [.. part.dragItems, new Card { _identifier = thing.Card, _sprite = thing.Picture }];
                part.dragItemList = [.. part.dragItemList, card];
                view.With(place, Home(card, trolley, i == 0 ? -215 : 5));
            }
            return view;
        })));
        return Scene(part, panel);
    }

    public Node V6() => ReadTheCard(
    [
        (Taught("borrow", "One for you, for two weeks."), Friend("owl", -420, Pose.Hold, .75f, holds: "📕")),
        (Taught("library card", "Don't lose it in the soup!"), Friend("jun", 160, Pose.Hold, .75f, holds: LibraryCard)),
        (Taught("comic", "Look, the hero has a cape and a cold."), Friend("fox", 400, Pose.Hold, .75f, holds: Comic).Feels(Feeling.Laughs)),
        (Taught("whisper", "Even the wind can do it."), Pic(Doing("panda", Pose.Whisper, with: "mouse"), -120, -165, 380)),
        (Taught("library", "So many doors, and all of them are paper!"), Bookshelf(815, 420)),
        (Taught("bring back", "The books miss their friends."), Friend("rabbit", 620, Pose.Carry, .75f, holds: "📚")),
    ]).Bare(Furnishing.Bed);

    public Node V7() => By(new C6_L22_V7(), () => BuildWords("📚", "The books are floating! Help them again.",
        ("read", "📖", "Eyes left, eyes right! What do you do?"),
        ("page", "📄", "A book has a hundred of these, thin as leaves."),
        ("shelf", "📚", "Books stand on it, shoulder to shoulder."),
        ("story", Doing("fox", Pose.Read), "\"There is a fox, and he is hungry …\""),
        ("quiet", "🤫", "No noise at all!"),
        ("card", LibraryCard, "Show it, and you can borrow a book.")));

    public Node V8()
    {
        (string Word, Sprite Picture)[] first = [("borrow", PictureOf("borrow")), ("comic", PictureOf("comic")), ("library", PictureOf("library")), ("whisper", PictureOf("whisper"))], second =
        [
            ("bring back", PictureOf("bring back")),
            ("library card", PictureOf("library card")),
            ("shelf", "📚"),
            ("page", "📄"),
        ];
        (string Sentence, string Line, Node Seen, Node[] Then, string Reply)[] asked =
        [
            ("Mouse reads a [comic].",
                "Mouse wants a story with pictures that say \"Zoom!\"",
                Page(Place.Bedroom, Friend("mouse", 0, Pose.Read, 2.2f, -420)),
                [Pic(Comic, 0, -30, 460).Comes(.1f), Pic("💨", 430, 120, 300).Comes(.5f)],
                "Zoom! She forgets her cheese."),
            ("Can I [borrow] one?",
                "Fox has no umbrella. Bear has two.",
                Page(Place.Street,
                    Friend("fox", -350, Pose.Stand, 1.2f, -420).Feels(Feeling.Sad),
                    Friend("bear", 350, Pose.Hold, 1.2f, -420, "☂️"),
                    Pic("☂️", 700, -60, 330)).In(Mood.Rain),
                [Pic("☂️", -350, 300, 480).Comes(.1f)],
                "Yes, but bring it home dry. Ha!"),
            ("I [whisper] it.",
                "The secret is only for you.",
                Page(Place.Park, Together("mouse", Pose.Whisper, "fox", 0, 1.4f, -420)),
                [Pic("🍰", 480, 260, 300).Comes(.1f)],
                "Psst! Panda has cake."),
            ("Let's go to the [library].",
                "It's raining, and we want a hundred stories for nothing.",
                Page(Place.Street, Friend("pip", -300, Pose.Run, 1.3f, -420), Friend("jun", 300, Pose.Run, 1.2f, -420)).In(Mood.Rain),
                [Pic(Library, 660, 0, 560).Comes(.1f)],
                "First dry your feet!"),
            ("She wants to [borrow] it, so it's quiet.",
                "Owl's neighbour has a drum. She wants it for one day.",
                Page(Place.Forest, Friend("owl", -420, Pose.Ears, 1.2f, -420), Friend("zarir", 380, Pose.Drum, 1.2f, -420)),
                [Pic("🥁", -420, -200, 420).Comes(.1f)],
                "Clever Owl!"),
            ("I must [bring back] my book.",
                "Two weeks are over. The book packs its bag.",
                Page(Place.Bedroom, Pic("📕", -200, -60, 560), Pic("🧳", 420, -160, 400)),
                [Pic("👋🏻", 60, 200, 280).Comes(.1f)],
                "See you soon, book!"),
            ("Mouse has [page] seven.",
                "There's a bite in my story, between 6 and 8!",
                Page(Place.LivingRoom, Friend("mouse", 300, Pose.Eat, 2, -420, "📄"), Pic("📖", -400, -60, 560)),
                [Pic("🗺️", 660, 260, 380).Comes(.1f)],
                "It tastes of adventure."),
            ("The [shelf] has strong arms.",
                "It stands against the wall and holds everybody.",
                Page(Place.Library, Bookshelf(-330, 760, -420), Bookshelf(0, 760, -420), Bookshelf(330, 760, -420)),
                [Pic("💪🏻", 680, 40, 420).Comes(.1f), Friend("owl", -700, Pose.Shout, 1, -420).Comes(.5f)],
                "But it's afraid of Owl."),
            ("Here is my [library card].",
                "Owl knows your face, but she wants to see it on paper.",
                Page(Place.Library, Friend("owl", -330, Pose.Point, 1.2f, -420), Friend("jun", 350, Pose.Stand, 1.2f, -420)),
                [Pic(LibraryCard, 350, -60, 400).Comes(.1f)],
                "What a lovely potato! I mean, photo."),
            ("He must [bring back] his book.",
                "Bear's book is under his bed, and it's Monday!",
                Page(Place.Bedroom,
                    Pic("🛏️", 0, 0, 860),
                    Friend("bear", -560, Pose.Crawl, 1.1f, -420),
                    Pic("📗", 200, -330, 230),
                    Pic("🍪", 330, -280, 130)),
                [Pic("📗", 200, -330, 230).Moves(-320, -180, .1f, .8f)],
                "Crunch! And the biscuit in it."),
        ];
        var part = new C6_L22_V8 { switchNum = 5 };
        Gaps(part, 62, 350, 1340, new(215, -35), asked, seen => Photo(seen, 130, 236, 640));
        part.dragItems = [.. first.Concat(second).Select(w => new Card { _identifier = w.Word })];
        Node[] lanterns =
        [
            .. first.Concat(second).Select((w, i) => DragCard(w.Word, 310, 124, longest: 9).At(SideBySide(4, 336).ElementAt(i % 4), 0)),
        ];
        foreach (var lantern in lanterns) (lantern["back"].Get<Shape>()!.Color, lantern["back"].Get<Shape>()!.Bottom) = ("#FFF1B8", "#FFC95A");
        part.dragItemList = lanterns;
        (part.dragPanel1, part.dragPanel2) = (Wait(lanterns[..4]), Wait(lanterns[4..]));
        (part.parentObj1, part.parentObj2) = (Group("lanterns 1", 215, -230, 0, 0), Group("lanterns 2", 215, -230, 0, 0));
        return WithCounter(
            On(Place.Night,
                Scene(part,
                [
                    Host(),
                    Panel("paper", 215, -35, 1390, 150, "#FFF6E0"),
                    .. part.img,
                    part.dragPanel1,
                    part.dragPanel2,
                    part.parentObj1,
                    part.parentObj2,
                ])),
            part, Grows.House);

        static Node Wait(Node[] cards) => Later(Group("waiting", 215, -230, 0, 0, cards));
    }
}
