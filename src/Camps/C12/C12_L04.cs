using System.Runtime.CompilerServices;
using static Kestova.Camps.PhotoCards;

namespace Kestova.Camps;

/// <summary>The school newspaper has an hour left and no news at all. Then the cupboard says "Quack!"</summary>
public sealed class C12_L04 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The school newspaper", "📰");

    public override Place[] Places =>
    [
        Place.Classroom,
        Place.LivingRoom,
        Place.Classroom,
        Place.Street,
        Place.SchoolYard,
        Place.Street,
        Place.Library,
        Place.Classroom,
        Place.Garden,
    ];

    public override string[] Hosts => ["owl", "pip", "owl", "rabbit", "pip", "fox", "owl", "owl", "jun"];

    public override Word[] Words =>
    [
        new("news", News),
        new("headline", Headline),
        new("interview", Interview),
        new("article", Article),
        new("editor", Editor),
        new("print", Print),
        new("deadline", Deadline),
    ];

    public override Phrase[] Phrases => ["What's in the news?", "A duck has moved into our school!", "Who has written this article?"];

    public override Phrase[] Tale => ["The paper must be ready in an hour, but there is no news.", "Then the reporters hear a \"quack\" in the cupboard."];

    const string News = "🗞️",
    Headline = "shining headline",
    Article = "shining column",
    Interview = "rabbit asks bear",
    Editor = "owl with a pencil",
    Print = "printed page",
        Deadline = "red hour", DuckInBox = "duck in a cupboard", Ducklings = "duck with ducklings", Mic = "🎤";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Headline, 512, () => Paper(top: Color.Yellow));
        Sprite.Paint(Article, 512, () => Paper(column: Color.Yellow));
        Sprite.Paint(Interview, () =>
        [
            Friend("rabbit", -150, Pose.Hold, .8f, -270, holds: Mic).FacingRight(),
            Friend("bear", 150, Pose.Stand, .8f, -270),
        ]);
        Sprite.Paint(Editor, () => [Friend("owl", 0, Pose.Write, 1, -290), Pic("✏️", 200, 190, 190)]);
        Sprite.Paint(Print, () => [Pic("🖨️", 0, -40, 540), Flat("page", 0, 200, 230, 190, "#FFFDF5", 10)]);
        Sprite.Paint(Deadline, () => [Clock(4, 0, 0, 0, 560), Pic("❗", 190, 190, 190)]);
        Sprite.Paint(DuckInBox, () =>
        [
            Flat("cupboard", 0, 0, 560, 590, "#B5754A", 30),
            Flat("inside", 0, 0, 480, 510, "#7A4A2E", 16),
            Pic("🦆", 0, -60, 400),
            Pic("paper-hat", -70, 150, 180),
        ]);
        foreach (var (who, pose, holds) in new[] { ("rabbit", Pose.Hold, Mic), ("jun", Pose.TakeAPhoto, null), ("owl", Pose.Write, null), ("fox", Pose.Hold, News) })
            Sprite.Paint($"{who} at work", () => [Friend(who, 0, pose, 1.45f, -540, holds, who == "owl" ? "🧢" : null)]);
        Sprite.Paint("zarir at work", () => [Friend("zarir", 0, Pose.Cheer, 1.3f, -500), Pic("🖨️", 150, -170, 270)]);
        Sprite.Paint(Ducklings, () => [Pic("🦆", 0, 110, 360), Pic("🐥", -190, -170, 180), Pic("🐥", 0, -190, 180), Pic("🐥", 190, -170, 180)]);
    }

    /// <summary>A newspaper, of which one part may shine.</summary>
    static Node Paper(Color? top = null, Color? column = null) => Group("", 0, 0, 600, 600,
    [
        Flat("paper", 0, 0, 520, 590, "#F4F1E6", 20),
        Flat("top", 0, 215, 450, 100, top ?? "#C9C4B4", 18),
        .. Enumerable.Range(0, 7).Select(i => Flat("line", -120, 115 - i * 56, 210, 32, column ?? "#C9C4B4", 12)),
        Flat("photo", 120, 30, 210, 200, "#8FCDF5", 18),
        .. Enumerable.Range(0, 3).Select(i => Flat("line", 120, -110 - i * 56, 210, 32, "#C9C4B4", 12)),
    ]);

    static Node Cap(string who, float x, Pose pose, float size) => Friend(who, x, pose, size, wears: "🧢");

    public Node V1() => Story(
        ([("owl worried", "Our deadline is four o'clock. That's in one hour!")],
            Page(Place.Classroom, Cap("owl", -400, Pose.Point, 1.3f), Clock(3, 0, 320, 80, 520))),
        ([("pip worried", "What's in the news today? Nothing at all!")],
            Page(Place.Classroom, Friend("pip", -320, Pose.Shoulders, 1.35f), Flat("page", 320, 60, 460, 600, Color.White, 16))),
        ([("fox proud", "Who has written this article? I have! \"Today I had lunch.\"")],
            Page(Place.Classroom, Friend("fox", -380, Pose.Point, 1.3f), LetterPaper("Today I had lunch.", 320, 50), Pic("🥪", 720, -200, 240))),
        ([("owl tired", "You have lunch every day, Fox. That isn't news.")],
            Page(Place.Classroom, Cap("owl", -380, Pose.Head, 1.3f), Friend("fox", 420, Pose.Eat, 1.2f, holds: "🥪"))),
        ([("rabbit", "I'm doing an interview. Snail has nearly said \"hello\".")],
            Page(Place.Classroom,
                Friend("rabbit", -260, Pose.Hold, 1.3f, holds: Mic).FacingRight(),
                Friend("snail", 380, Pose.Stand, 1.1f),
                Says("Heeee…", 560, 260, 460).Comes(1.4f))),
        ([("jun surprised", "Shh! Who said that?")],
            Page(Place.Classroom,
                Friend("jun", -380, Pose.Listen, 1.3f),
                Flat("cupboard", 340, -30, 520, 640, "#B5754A", 24),
                Flat("gap", 340, -30, 12, 600, "#7A4A2E", 4),
                Says("Quack!", 420, 360, 420).Comes(.6f))),
        ([("bear scared", "The cupboard can talk!")],
            Page(Place.Classroom,
                Friend("bear", -260, Pose.Head, 1.25f),
                Friend("mouse", -180, Pose.Stand, .75f),
                Flat("cupboard", 500, -30, 460, 640, "#B5754A", 24),
                Flat("gap", 500, -30, 12, 600, "#7A4A2E", 4))),
        ([("mei surprised", "A duck! She's made a nest out of our paper.")],
            Page(Place.Classroom, Friend("mei", -420, Pose.OpenADoor, 1.2f), Pic(DuckInBox, 340, 0, 700))),
        ([("pip happy", "Here's our headline! \"A duck has moved into our school!\"")],
            Page(Place.Classroom, Friend("pip", -480, Pose.Jump, 1.2f), Newspaper("A duck has moved into our school!", "🦆", 300, 50, 620))),
        ([("fox", "Why here, Mrs Duck?"), ("🦆", "Quack.")],
            Page(Place.Classroom, Friend("fox", -300, Pose.Kneel, 1.3f, holds: Mic).FacingRight(), Friend("🦆", 340, Pose.Stand, 1.2f))),
        ([("zarir effort", "It's printing! Two minutes to four!")],
            Page(Place.Classroom, Friend("zarir", -420, Pose.Push, 1.2f), Pic("🖨️", 220, -110, 620), Clock(3, 58, 700, 280, 260),
                Flat("page", 220, 190, 250, 60, "#FFFDF5", 10).Moves(220, 300, .3f, 1).Moves(220, 190, 1.5f, .5f))),
        ([("mouse shouts", "Stop the printer! The news has changed!")],
            Page(Place.Classroom,
            [
                Friend("mouse", -640, Pose.Run, 1.1f).Walks(-420, .2f),
                Pic("🖨️", 80, -60, 520),
                .. Enumerable.Range(0, 6).Select(i => Pic("🐥", 110, -160, 150).Moves(-180 + i * 190, -300, .3f + i * .25f, .6f)),
            ])));

    public Node V2()
    {
        string[][] pages =
        [
            [
                "Duck found in cupboard!",
                "She has moved in without a suitcase.",
                "Yesterday the first six eggs hatched in our printer.",
                "The editor has given them her warm cap.",
            ],
            [
                "Here's the interview with the mother.",
                "Our reporter asked, \"Do you like our school?\"",
                "She answered, \"Quack\", and fell asleep.",
                "We think that means \"yes\".",
            ],
        ];
        var part = new C12_L04_V2();
        Tell(part, [.. pages.SelectMany(p => p)]);
        return On(Place.LivingRoom, Scene(part,
        [
            .. pages.Select((lines, p) =>
            {
                var screen = Group($"page {p + 1}", 235, 60, 0, 0, lines.Select((line, i) => Group("line", 0, 0, 0, 0,
                    i > 0 ? null : Panel("paper", 0, 0, 1400, 780, "#F4F1E6", Pic(p == 0 ? DuckInBox : Ducklings, 460, -60, 420)),
                    Later("right", Flat("", i == 0 ? 0 : -190, 270 - i * 175, i == 0 ? 1280 : 940, i == 0 ? 130 : 160, "#FFE48A", 30)),
                    Text(line, i == 0 ? 72 : 52, i == 0 ? 0 : -190, 270 - i * 175, i == 0 ? 1260 : 900, 160, weight: i == 0 ? 800 : 700))));
                return p == 0 ? screen : Later(screen);
            }),
            Friend("pip", -740, Pose.Read, 1.05f),
        ]));
    }

    public Node V3()
    {
        (string Name, Sprite Look, string Where, float X, float Y, float Width, float Height, string Line)[] pieces =
        [
            ("headline", "Duck!", "top", 0, 300, 800, 110, "The headline has the biggest letters. It goes to the very top."),
            ("photo", "🦆", "middle", 0, 85, 320, 260, "Everybody wants to see the duck. Put the photo under it."),
            ("article", PictureOf("article"), "left", -285, 40, 220, 350, "\"Who has written this article?\" \"I have!\" It goes beside the photo."),
            ("interview", PictureOf("interview"), "right", 285, 40, 220, 350, "The interview has questions and quacks. It goes to the right."),
            ("weather", "☔", "box", -150, -230, 470, 140, "Rain again! The weather lives in the small box below."),
            ("name", "🦉", "corner", 270, -230, 260, 140, "Sign in the last corner, editor, before the duck eats the page!"),
        ];
        Node Look(int i, float size) => i == 0 ? Text("Duck in school!", 74, 0, 0, 780, weight: 800) : Pic(pieces[i].Look, 0, 0, size);
        var part = new C12_L04_V3_drag
        {
            dragMode = ITemDragDropMode.ReturnDragDropTrans,
            problems = [.. pieces.Select(p => Ask(p.Line, $"{p.Name},{p.Where}"))],
            dragItems = [.. pieces.Select((p, i) => new Card { _identifier = p.Name, _sprite = i == 0 ? Headline : p.Look })],
            dragItemList = [.. pieces.Select((p, i) => DragCard(p.Name, 330, 330, i == 0 ? Headline : p.Look))],
        };
        PlacesFor(part, [.. pieces.Select((p, i) => Group(p.Where, p.X, p.Y, p.Width, p.Height,
            new Shape { Color = "#E3DDCB", Radius = 24 },
            Later("right", Flat("", 0, 0, p.Width, p.Height, "#FFFDF5", 24).With(new PopUp(), Look(i, Math.Min(p.Width, p.Height) * .92f)))))]);
        foreach (var card in part.dragItemList.Skip(1)) card.Hide();
        var paper = Panel("paper", 380, 60, 920, 800, "#F4F1E6", part.slotItemList);
        return On(Place.Classroom, Scene(part,
        [
            Friend("owl", -760, Pose.Point, 1),
            paper,
            Group("home", -320, 20, 350, 350,
            [
                new Shape { Color = Color.Ink.Fade(.07f), Radius = 44, Touchable = false },
                .. part.dragItemList.Reverse(),
            ]),
            Later("x", Pic("🦆", -330, 330, 210)),
        ]));
    }

    public Node V4()
    {
        (string Who, string Line, Node Page)[] told =
        [
            ("rabbit",
                "I ask people questions. That's an interview.",
                Page(Place.Street, Friend("rabbit", -260, Pose.Hold, 1.35f, holds: Mic).FacingRight(), Friend("panda", 340, Pose.Think, 1.25f))),
            ("jun",
                "I take the pictures, mostly of feet.",
                Page(Place.Street, Friend("jun", -300, Pose.TakeAPhoto, 1.35f), Pic("👣", 300, -180, 330), Pic("👟", 640, -260, 230))),
            ("owl",
                "I'm the editor. I read every article and find the mistakes.",
                Page(Place.Street, Cap("owl", -260, Pose.Write, 1.35f), Blackboard("DUK", 380, 60, 560, 300))),
            ("zarir",
                "I print the newspaper and my paws.",
                Page(Place.Street, Friend("zarir", -320, Pose.Cheer, 1.35f), Pic("🖨️", 300, -120, 560), Pic("🐾", 300, 260, 240))),
            ("fox",
                "I bring the news to every house, and I get a biscuit at each.",
                Page(Place.Street, Friend("fox", -100, Pose.RideABike, 1.3f), Pic("🍪", 560, 0, 260), Pic(News, -560, 60, 230))),
        ];
        var quiz = new CardQuizPart();
        var cards = quiz.Lays(Staging.Bus,
            [
                .. new[] { "Rabbit", "Jun", "Owl", "Zarir", "Fox" }.Select(who => (who, (Sprite)$"{who.ToLowerInvariant()} at work")),
            ],
            ("\"Duk\" needs one more letter. Who will see that?", "Owl", "She sees a missing letter in the dark."),
            ("Who has blue paws in the evening?", "Zarir", "And a blue nose, too."),
            ("Who wants to know everything about you?", "Rabbit", "What did you have for breakfast?"),
            ("The picture shows only shoes. Who took it?", "Jun", "But they're very nice shoes."),
            ("Who is full before he reaches the last house?", "Fox", "One more biscuit … no, thank you."));
        var part = new C12_L04_V4 { isQuiz = true };
        Tell(part, [.. told.Select(t => (t.Who, t.Line))]);
        return On(Place.Street,
            Scene(part, [.. told.Select((t, i) => i == 0 ? t.Page : Later(t.Page)), Later("quiz", Scene(quiz, [Host(), .. cards]).WhenFound(
                ("Owl", Pic("✏️", 55, 60, 80).Wobbles(14, .2f)),
                ("Zarir", Pic("🐾", 55, 60, 90).Comes(.2f)),
                ("Rabbit", Pic("🍳", 55, 60, 80).Comes(.2f)),
                ("Jun", Pic("👟", 55, -50, 90).Bobs(0, 30, .2f)),
                ("Fox", Pic("🍪", 55, 0, 80).Grows(.5f, .3f))))]));
    }

    static readonly Word[] wall =
    [
        Taught("headline", "The headline shouts without a sound.", "You read it first, because it's so big."),
        Taught("interview", "In an interview one asks, and the other one answers.", "One asks, the other one answers."),
        Taught("deadline", "After the deadline it's too late.", "After this hour it's too late."),
        Taught("editor", "The editor has eaten three pencils.", "She says what goes into the newspaper."),
        Taught("article", "This article is as long as a scarf.", "It tells the whole story in one column."),
        Taught("print", "Press the button, and a hundred pages come out.", "Press the button, and a hundred pages come out."),
        Taught("news", "Something new has happened!", "Something new has happened. What do you call that?"),
    ];

    public Node V5() => ReadTheCard(wall).Asks(wall.Select(w => (w.Question, w.Text)));

    public Node V6()
    {
        (string Who, Pose Pose, string Line)[] windows =
        [
            ("fox", Pose.Shout, "News! News! What's in the news?"),
            ("mei", Pose.Read, "A duck has moved into our school!"),
            ("panda", Pose.Head, "A duck has eaten our school? What news!"),
            ("grandma", Pose.Listen, "A truck has moved our school?"),
            ("bear", Pose.Head, "They've moved our school! Where do we go tomorrow?"),
            ("owl", Pose.Laugh, "Please read the article, not only the headline!"),
            ("🦆", Pose.Stand, "Quack!"),
        ];
        var part = new C12_L04_V6
        {
            isAutoLoad = true,
            frames =
            [
                new()
                {
                    contentList = ["Ding, ding! The evening paper is here!"],
                    clipList = [Spoken("Ding, ding! The evening paper is here!", "jun")],
                },
                .. windows.Select(w => new FrameModel { contentList = [w.Line], clipList = [Spoken(w.Line, w.Who)] }),
            ],
        };
        Vector2[] at = [new(-690, 250), new(-230, 250), new(230, 250), new(690, 250), new(-460, -140), new(0, -140), new(460, -140)];
        return Scene(part, Group("house", 0, 0, World.Width, World.Height,
        [
            new Backdrop(Place.Street, Mood.Evening),
            .. windows.Zip(at, (w, place) => Group("window", place.X, place.Y, 400, 350,
                Flat("wall", 0, 0, 470, 400, "#D9905F", 10),
                Flat("frame", 0, 0, 400, 340, "#FFF6E0", 24),
                Flat("dark", 0, 0, 360, 300, "#4B5B93", 16),
                Later("mouth", Flat("light", 0, 0, 360, 300, "#FFE48A", 16)),
                Group("inside", 0, 0, 360, 300, new Mask { Radius = 16 }, Friend(w.Who, 0, w.Pose, .62f, w.Who == "🦆" ? -150 : -230)))),
        ]));
    }

    public Node V7()
    {
        (string Headline, Sprite Photo, Sprite Proof, string Name, string Article)[] news =
        [
            ("Snow in summer!", "⛄", "🏖️", "snowman", "A snowman in sunglasses has been seen at the beach."),
            ("Honey is missing!", "🍯", "🐾", "honey", "The police have found sticky paw prints on the door."),
            ("Who has eaten the moon?", "🌙", "🍴", "moon", "Last week it was still round."),
            ("Sheep wins the race!", "🐑", "🏆", "sheep", "The dog was asleep."),
            ("Six more pupils!", "🐥", "🎒", "duckling", "They swim very well, but they can't sit still."),
        ];
        int[] lying = [2, 4, 0, 3, 1];
        var part = new C12_L04_V7_quiz
        {
            dragMode = ITemDragDropMode.Disable,
            problems = [.. news.Select((n, i) => i == 0 ? Ask("Headlines and photos! What belongs together?",
                $"{n.Headline},{n.Name}") : new Question { _answer = $"{n.Headline},{n.Name}" })],
            dragItems = [.. lying.Select(i => new Card { _identifier = news[i].Headline })],
            dragItemList = [.. lying.Select(i => DragCard(news[i].Headline, 330, 150))],
        };
        foreach (var card in part.dragItemList) card["face"]["text"].Get<Label>()!.FontSize = 46;
        PlacesFor(part, [.. news.Zip(SideBySide(5, 362), (n, x) => Gap(n.Name, 330, 150).At(x, -30))]);
        foreach (var (card, n) in part.slotItems.Zip(news)) (card._rightdescription, card._rightaudio) = (n.Article, Spoken(n.Article));
        return On(Place.Library, Scene(part,
        [
            .. news.Zip(SideBySide(5, 362), (n, x) => Panel("photo", x, 220, 320, 320, Color.White, Pic(n.Photo, -25, 25, 240), Pic(n.Proof, 90, -85, 120))),
            .. part.slotItemList,
            .. part.dragItemList.Zip(SideBySide(5, 362), (card, x) => Home(card, x, -250)),
        ]));
    }

    public Node V8()
    {
        var quiz = new C12_L04_V8_quiz();
        (string Name, Sprite Picture, float X, float Y)[] desk =
        [
            ("sandwich", "🥪", -390, 90),
            ("headline", PictureOf("headline"), -80, 110),
            ("pencil", "✏️", 230, 80),
            ("interview", PictureOf("interview"), 540, 110),
            ("photo", "🦆", -300, -190),
            ("print", PictureOf("print"), 20, -180),
            ("article", PictureOf("article"), 340, -200),
            ("weather", "☔", 650, -190),
        ];
        quiz.Knows([.. desk.Select(d => (d.Name, (Sprite?)d.Picture))],
            ("Quick, the big letters!", "headline", "", ""),
            ("Questions and answers!", "interview", "", ""),
            ("The long text about the nest!", "article", "", ""),
            ("The picture of the duck!", "photo", "", ""),
            ("Tomorrow's umbrella news!", "weather", "", ""),
            ("My red one, for mistakes!", "pencil", "", ""),
            ("It smells of fish. Who left it here?", "sandwich", "", ""),
            ("And now, the button!", "print", "", ""));
        quiz.cardTransList = [.. desk.Select(d => CardNode(d.Name, 270, 250, d.X, d.Y))];
        var seconds = Text("60", 130, 0, 0, 240, color: Color.Red, weight: 800);
        var part = new C12_L04_V8
        {
            _mytimer = seconds.Get<Label>(),
            frames =
            [
                new() { contentList = ["Sixty seconds to the deadline!"], clipList = [Spoken("Sixty seconds to the deadline!", "owl surprised")] },
                new()
                {
                    contentList = ["Everything on this desk must go to the printer!"],
                    clipList = [Spoken("Everything on this desk must go to the printer!", "pip effort")],
                },
            ],
        };
        return On(Place.Classroom, Scene(part,
            Group("told", 0, 0, 0, 0, Cap("owl", -560, Pose.Point, 1.2f), Clock(3, 59, 20, 100, 520), Friend("pip", 600, Pose.Run, 1.2f)),
            Later("quiz", Scene(quiz, [Host(), .. quiz.cardTransList])),
            Later("timer", Panel("", 740, 350, 260, 200, Color.White, seconds))));
    }

    public Node V9() => new C12_L04_V9().Closes(Place.Garden, Staging.WashingLine, Grows.House,
    [
        ("What's in the [news] today? Something with feathers!", Page(Place.Street, Pic(News, -260, 0, 760), Pic("🪶", 480, 60, 420))),
        ("The duck has [moved] into our cupboard.", Page(Place.Classroom, Pic(DuckInBox, 0, 0, 940))),
        ("Who has [written] this article? It's full of biscuit crumbs.", Page(Place.Kitchen, Pic(Article, -300, 0, 840), Pic("🍪", 460, -60, 480))),
        ("Choose a short [headline] with big letters.", Page(Place.Classroom, Pic(Headline, 0, 0, 940))),
        ("The [deadline] is at four. Hurry up!", Page(Place.Classroom, Pic(Deadline, 0, 0, 880))),
        ("In the [interview] I asked nine questions, and she said \"quack\".",
            Page(Place.Classroom, Friend("rabbit", -300, Pose.Hold, 1.5f, holds: Mic).FacingRight(), Friend("🦆", 420, Pose.Stand, 1.2f))),
        ("The [editor] has found nine mistakes.", Page(Place.Classroom, Cap("owl", 0, Pose.Write, 1.6f))),
        ("Zarir wants to [print] two hundred copies.", Page(Place.Classroom, Friend("zarir", -460, Pose.Cheer, 1.4f), Pic("🖨️", 340, -60, 760))),
        ("My [article] fills one whole column, and I've signed it.",
            Page(Place.Room, Pic(Article, -240, 0, 900), Friend("fox", 560, Pose.Cheer, 1.2f))),
        ("Jun has taken a [photo] of the new family.", Page(Place.Garden, Friend("jun", -480, Pose.TakeAPhoto, 1.4f), Pic(Ducklings, 360, -40, 800))),
    ]).Ends("🦆", "Quack! Quack, quack, quack!");
}
