/*
 * Builds the later screens of a newspaper lesson: V4 to V9 each return one screen as a tree of
 * nodes. A method first lists its lines, words and pictures, fills a part object from those lists
 * where it needs one, and then joins part and pictures through Scene or a page helper. Whatever is
 * wrapped in Later is not there from the start, and it is found again by its name or its place in
 * the row. So the order and the spelling in a list must agree with what the part was given. The
 * screens share no changing state, only sprite names and small drawing helpers such as Office, Cap
 * and SixDucklings.
 */
using static Kestova.Camps.Views;

namespace Kestova.Camps;

// Who makes the newspaper, and how it gets out in time.
public sealed partial class C12_L04
{
    /// <summary>Somebody who isn't meant.</summary>
    static Node Other(string name, Pose pose, float x, Sprite? holds = null) => Spot(name, x, -60, 420, 660, Friend(name.ToLowerInvariant(), x, pose, 1.2f, -400, holds, name is "Owl" ? "🧢" : null));

    /// <summary>
    /// Five friends say what they do, one page each, and then a quiz asks who is who. Each of the
    /// five is the right answer once, in another order: told as rabbit, jun, owl, zarir, fox, but
    /// asked as Owl, Zarir, Rabbit, Jun, Fox. The quiz writes names with a capital, and Other
    /// lowers them to find the friend, so "Rabbit" draws "rabbit". Only the exact spelling "Owl"
    /// gets the cap there.
    /// </summary>
    public Node V4()
    {
        // Both DUK and DUCK are drawn through this, so the corrected board has the same place and
        // size as the first and covers it completely.
        static Node Blackboard(float x, string word) => Kit.Blackboard(word, x, 230, 640, 380);
        // The second argument of a QuestionPage is spelled exactly like the Spot that is the
        // answer. With the friends in Or, each page offers four different ones: the first has Owl
        // and Fox in the picture, and Rabbit and Jun in Or. A Spot takes its picture for the
        // question first and those for the answer after it. What should still be there afterwards
        // must therefore be listed again, as Zarir's printer is.
        var quiz = AskOnPages(Place.Street, "rabbit",
            new QuestionPage("\"Duk\" needs one more letter. Who will see that?", "Owl",
                Office(1.2f,
                    Blackboard(0, "DUK"),
                    Spot("Owl", -620, -60, 460, 660, Cap("owl", -620, Pose.Write, 1.3f, -400), Blackboard(0, "DUCK"), Cap("owl", -620, Pose.Cheer, 1.3f, -400), Friend("🦆", 0, Pose.Cheer, 1, -430).Comes(.3f)),
                    Other("Fox", Pose.Eat, 640, "🍪")), "She can spot a missing letter in the dark.").Or(Other("Rabbit", Pose.Hold, 0, Mic), Other("Jun", Pose.Walk, 0)),
            new QuestionPage("Who has blue paws in the evening?", "Zarir",
                View(Place.Street, Mood.Evening, 1.3f,
                    Other("Jun", Pose.TakeAPhoto, -620),
                    Spot("Zarir", 0, -40, 520, 760, AsOne(Friend("zarir", -60, Pose.Push, 1.4f, -430).AtIt(), Pic("🖨️", 300, -170, 430)), Pic("🖨️", 300, -170, 430),
                        Friend("zarir", -60, Pose.Cheer, 1.4f, -430).Dressed(hands: Color.Blue),
                        Box(300, 250, 300, 360, 14, "#FFFFFF", "#E9EEF5").Turned(6).With(Pic("🐾", 0, 0, 230).Lit(Color.Blue)).Comes(.3f)),
                    Other("Rabbit", Pose.Hold, 700, Mic)), "And a blue nose, too.").Or(Other("Fox", Pose.Eat, 0, "🍪")),
            new QuestionPage("Who wants to know everything about you?", "Rabbit",
                View(Place.Street, Mood.Day, 1.2f,
                    Spot("Rabbit", -420, -20, 480, 760, Friend("rabbit", -420, Pose.Kneel, 1.4f, -420, holds: Mic).FacingRight(), Friend("rabbit", -420, Pose.Kneel, 1.4f, -420, holds: Mic).FacingRight(),
                        Friend("mouse", 110, Pose.Cheer, 1.5f, -410).Comes(.1f), Says("Cheese!", 260, 370, 420).Comes(.4f)),
                    Other("Zarir", Pose.Hold, 620, Headline)), "What did you have for breakfast?").Or(Other("Owl", Pose.Hold, 0, "✏️"), Other("Fox", Pose.Eat, 0, "🍪")),
            new QuestionPage("The picture shows only shoes. Who took it?", "Jun",
                View(Place.Street, Mood.Day, 1.4f,
                    AsOne(Box(0, 0, 620, 460, 20, Color.White, "#E3EAF3"), Box(0, 0, 560, 400, 10, "#BFE6FF"), Pic("👟", -130, -20, 280), Pic("👢", 130, 10, 300)).Sized(.72f).At(-300, 330),
                    Spot("Jun", 130, -40, 440, 700, Friend("jun", 130, Pose.Stand, 1.35f, -420), Friend("jun", 130, Pose.TakeAPhoto, 1.35f, -420), Friend("bear", -420, Pose.Toes, .95f, -420).Comes(.2f)),
                    Other("Owl", Pose.Hold, 720, "✏️")), "But they're very nice shoes.").Or(Other("Zarir", Pose.Hold, 0, Headline), Other("Rabbit", Pose.Hold, 0, Mic)),
            new QuestionPage("Who is full before he reaches the last house?", "Fox",
                View(Place.Street, Mood.Evening, 1.1f,
                    Other("Rabbit", Pose.Run, -640),
                    Spot("Fox", 80, -40, 560, 760, Friend("fox", 80, Pose.Walk, 1.2f, -400), Friend("fox", 80, Pose.SitOnTheGround, 1.5f, -400).Round(.9f).Feels(Feeling.Content), Pic("🍪", 440, -340, 200).Comes(.3f), Pic("🍪", -270, -350, 190).Comes(.5f)),
                    Other("Jun", Pose.Walk, 760)), "One more biscuit … no, thank you.").Or(Other("Owl", Pose.Walk, 0)));
        (string Who, string Line, Node Page)[] told =
        [
            ("rabbit", "I ask people questions. That's an interview.",
                View(Place.Street, Mood.Day, 1.4f, Friend("rabbit", -360, Pose.Kneel, 1.65f, -440, holds: Mic).FacingRight(), Friend("mouse", 360, Pose.Think, 1.7f, -440))),
            ("jun", "I take the pictures, mostly of feet.",
                View(Place.Street, Mood.Day, 1.6f, Friend("jun", -400, Pose.TakeAPhoto, 1.8f, -620), Friend("bear", 420, Pose.Toes, 1.6f, -420), Pic("💥", -160, 130, 260).Comes(.4f).Leaves(.9f))),
            ("owl", "I'm the editor. I read every article and find the mistakes.",
                Office(1.5f, Cap("owl", -400, Pose.Write, 1.75f, -520), Pic(Article, 420, 60, 980), Pic("❌", 420, 190, 150).Comes(.5f), Pic("❌", 460, -60, 150).Comes(1))),
            ("zarir", "I print the newspaper and my paws.",
                Office(1.3f, Pic("🖨️", 420, 0, 760), Friend("zarir", -360, Pose.Cheer, 1.6f, -480).Dressed(hands: Color.Blue), Box(60, 250, 300, 360, 14, "#FFFFFF", "#E9EEF5").Turned(-8).With(Pic("🐾", 0, 0, 230).Lit(Color.Blue)).Comes(.4f))),
            ("fox", "I take the news to every house, and I get a biscuit at each one.",
                View(Place.Street, Mood.Day, 1.2f, Friend("grandma", 640, Pose.Hold, 1.2f, -400, holds: "🍪"), Friend("fox", -260, Pose.RideABike, 1.35f, -330))),
        ];
        var part = new C12_L04_V4 { isQuiz = true };
        // Lines and pages come out of the same list, so the third line can't slip away from the
        // third page. The part only gets who speaks and what is said.
        Tell(part, [.. told.Select(t => (t.Who, t.Line))]);
        // The first page is seen at once and the four others wait. The quiz must stay behind them
        // as the last child, and it is the only one with a name. A sixth friend would need just
        // one more entry in the list.
        return On(Place.Street, Scene(part, [.. told.Select((t, i) => i == 0 ? t.Page : Later(t.Page)), Later("quiz", quiz)]));
    }

    /// <summary>
    /// Seven pages, one for each entry in Words, and each list of choices contains the word that is
    /// asked for. The first sentence describes the word without using it, and the second one says
    /// it aloud: "After this time it's too late" becomes "After the deadline it's too late." A new
    /// page must keep to this, or its clue gives the answer away. "print" has three choices, the
    /// others have four.
    /// </summary>
    public Node V5()
    {
        // These are kept in variables because each is used twice: as a child of its page's
        // picture, and as the target of an Instead. That must point to the very same node; a
        // second one that only looks alike would leave the first standing. The snail, for example,
        // gives way to a cheering snail of the same place and size.
        Node desk = Cap("owl", -260, Pose.Write, 1.5f, -430), snail = Friend("snail", 130, Pose.Stand, 1.9f, -400), fox = Friend("fox", -640, Pose.PointUp, 1.4f, -440).FacingRight(),
            eggs = AsOne(SideBySide(6, 150).Select(x => Pic("🥚", x - 20, -310, 190).Wobbles(7, .3f)));
        // What comes with the answer covers or continues what was there. The clock at ten to four
        // has size 700 and the one at four 760, so nothing of the old one looks out. Eggs and
        // ducklings are both set 150 apart around -20, so there is a duckling where each egg lay.
        // The seven printed pages start from the printer and land 125 apart, from -400 to 350, at
        // heights of 390, 280 and 170 in turn.
        return AskOnPages(Place.SchoolYard, "pip",
            ToRead("headline", ["article", "headline", "deadline", "editor"], "You read it first, because it's so big.", "The headline shouts without a sound.",
                Office(1.3f, Friend("pip", -660, Pose.Think, 1.4f, -430), Box(-60, 60, 820, 620, 20, "#FFFDF5", "#E9E2CE"),
                    // Too near to read: only the size of its letters can be seen.
                    Box(-60, 230, 700, 170, 60, "#2F3C57C0"), Box(-60, 30, 560, 170, 60, "#E5484DC0"), AsOne(SideBySide(3, 50).Select(y => Box(-60, y - 140, 660, 18, 8, "#B9C1D0")))), Pic(Headline, -60, 60, 860).Comes(.1f)),
            ToRead("interview", ["interview", "print", "editor", "headline"], "One asks, the other one answers.", "Snail has said \"hello\"! What an interview!",
                View(Place.Street, Mood.Day, 1.3f, Friend("rabbit", -600, Pose.Kneel, 1.5f, -430, holds: Mic).FacingRight(), snail), new Kestova.Lessons.Instead { of = snail }, Friend("snail", 130, Pose.Cheer, 1.9f, -400), Says("Hello!", 190, 390, 460).Comes(.2f)),
            ToRead("deadline", ["news", "article", "deadline", "print"], "After this time it's too late.", "After the deadline it's too late.",
                Office(1.5f, Friend("owl", -640, Pose.Point, 1.5f, -480), Clock(3, 50, 40, 70, 700)), Clock(4, 0, 40, 70, 760).Comes(.1f), Friend("zarir", -330, Pose.Carry, 1.1f, -430, Headline).FacingRight().Feels(Feeling.Scared).Moves(260, -430, .1f, 1)),
            ToRead("editor", ["headline", "editor", "interview", "news"], "She says what goes into the newspaper.", "The editor has eaten three pencils.",
                Office(1.2f, desk, AsOne(Pic(Article, 300, 130, 520), Pic("❌", 300, 200, 130))), new Kestova.Lessons.Instead { of = desk },
                Cap("owl", -260, Pose.Eat, 1.5f, -430, "✏️"), Pic("✏️", -620, -330, 130), Pic("✏️", -560, -380, 100)),
            ToRead("article", ["article", "deadline", "editor", "print"], "It tells the whole story in one long column.", "This article is as long as a scarf.",
                View(Place.LivingRoom, 1.4f, 0, 20, LongColumn(20), fox), new Kestova.Lessons.Instead { of = fox }, Friend("fox", -560, Pose.Cheer, 1.4f, -440).PutsOn("🧣"), Friend("🦆", 40, Pose.Read, 1.1f, -420).Comes(.2f)),
            ToRead("print", ["editor", "interview", "print"], "Press the button, and a hundred pages come out.", "Zarir only wanted to print one page.",
                Office(1.4f, Friend("zarir", -660, Pose.Point, 1.3f, -420), Pic("🖨️", -60, -60, 700)),
                [.. Enumerable.Range(0, 7).Select(i => Pic(Headline, -60, 200, 200).Comes(.4f).Moves(-400 + i * 125, 390 - i % 3 * 110, .4f + i * .1f, .8f))]),
            ToRead("news", ["news", "headline", "article", "deadline"], "Something new has happened. What do you call that?", "Good news! Six ducklings have hatched!",
                View(Place.Street, Mood.Evening, 1.2f, Friend("mei", -640, Pose.Mouth, 1.4f, -420).Feels(Feeling.Surprised), eggs), [new Kestova.Lessons.Instead { of = eggs }, .. SixDucklings(-20, -400, 150, .75f), Friend("🦆", -20, Pose.Cheer, 1.2f, -250).Comes(.1f)]));
    }

    // It comes from the ceiling, and goes on over the floor.
    static Node LongColumn(float x) => AsOne(
        Cut("M -190 0 L 190 0 L 560 170 L 40 170 Z", 6, "#F4EEDC", "#DDD4BA").At(x, -330),
        Box(x, 130, 380, 920, 0, "#FFFDF5", "#F1EAD6"),
        AsOne(new[] { 400f, 90, -220 }.Select(y => AsOne(Box(x, y, 320, 150, 12, "#BFE6FF", "#9BDB72"), Pic("🦆", x, y, 140), AsOne(SideBySide(4, 32).Select(line => Box(x, y - 150 + line, 320, 12, 6, "#9AA3B5")))))));

    /// <summary>
    /// A piece of news goes from window to window and is misheard on the way. Five lists belong
    /// together by their order and have seven entries each: windows, at, thoughts, walls and rooms.
    /// Zip stops at the end of the shorter list, so a missing place or thought would drop its
    /// window or its picture without any error, while a missing wall or room would fail with an
    /// index out of range. A new window needs an entry in all five.
    /// </summary>
    public Node V6()
    {
        (string Who, Pose Pose, string Line)[] windows =
        [
            ("fox", Pose.Shout, "News! News! What's in the news?"),
            ("mei", Pose.Read, "A duck has moved into our school!"),
            ("panda", Pose.Head, "A duck has eaten our school? What news!"),
            ("grandma", Pose.Listen, "A truck has moved our school?"),
            ("bear", Pose.Head, "They've moved our school! Where shall we go tomorrow?"),
            ("owl", Pose.Laugh, "Please read the article, not only the headline!"),
            ("🦆", Pose.Stand, "Quack!"),
        ];
        // There are eight frames: the call that opens the scene, and one for each window. For a
        // window, text and clip are both made from the same line, so what is read and what is
        // heard can't differ.
        var part = new C12_L04_V6
        {
            isAutoLoad = true,
            frames =
            [
                new()
                {
                    // This sentence is written out twice, once to be shown and once to be spoken,
                    // and both must be changed together.
                    contentList = ["Ding, ding! The evening paper is here!"],
                    clipList = [Spoken("Ding, ding! The evening paper is here!", "jun")],
                },
                .. windows.Select(w => new FrameModel { contentList = [w.Line], clipList = [Spoken(w.Line, w.Who)] }),
            ],
        };
        // Four windows above and three below, 460 apart, with the lower ones standing between the
        // upper ones. The wall behind a window is 470 by 400 and the rows are 390 apart, so the
        // pieces overlap by 10 each way and join into one house without gaps.
        Vector2[] at = [new(-690, 250), new(-230, 250), new(230, 250), new(690, 250), new(-460, -140), new(0, -140), new(460, -140)];
        // What each of them has understood, seen through their window.
        Node[][] thoughts =
        [
            [Pic(Headline, 0, 0, 640).Wobbles(4, .2f)],
            [Pic("🏫", 90, 20, 620), Friend("🦆", -230, Pose.Walk, .8f, -290).Moves(-110, -290, .2f, 1.5f), Pic("🧳", -350, -220, 170)],
            [Friend("🦆", -60, Pose.Cheer, 1.5f, -290), Pic("🏫", 210, 130, 230).Wobbles(9, .2f).Wobbles(9, .7f), Pic("crumbs", 260, -230, 230)],
            [Pic("🏫", 90, 218, 340).Moves(40, 218, .2f, 2), Pic("🚚", 0, -130, 620).Moves(-50, -130, .2f, 2)],
            [Pic("🕳️", 0, -230, 640), Pic("❓", 0, 90, 330).Wobbles(9, .2f), Pic("🎒", 300, -160, 230)],
            [Pic(Article, -140, 0, 660), Friend("🦆", 170, Pose.Read, .8f, -270)],
            [Friend("🦆", 0, Pose.Cheer, 1.1f, -170), .. SixDucklings(0, -280, 125, .85f)],
        ];
        Color[] walls = ["#E9A074", "#9CC6E8", "#B9DB8F", "#D7A8E0", "#F2C46B", "#8FD0C4", "#F0A0AE"];
        // Walls and rooms are looked up by the number of the window: the fox, number 0, has the
        // first wall colour and the kitchen, and the duck, number 6, has the last one and the
        // bathroom.
        Place[] rooms = [Place.Kitchen, Place.Bedroom, Place.Restaurant, Place.LivingRoom, Place.Room, Place.Library, Place.Bathroom];
        // Eight rows of eight bricks. A brick is 252 by 122 in a grid of 270 by 140, which leaves
        // 18 of the darker wall as mortar. Every odd row is moved by 135, half a step, so that the
        // joints don't stand above each other.
        static Node Bricks(Color wall) => AsOne(
        [
            Box(0, 0, 1960, 1120, 0, wall.Darker(.12f)),
            .. Enumerable.Range(0, 8).SelectMany(row => SideBySide(8, 270).Select(x => Box(x + row % 2 * 135 - 60, 490 - row * 140, 252, 122, 16, wall.Lighter(.12f), wall))),
        ]);
        // One close view per window: the friend at home on the left, a thought bubble on the
        // right. The thoughts above are drawn around 0, 0 and only here moved into the bubble. The
        // empty node in front makes eight children for the eight frames, so the fox's thought has
        // number 1, as the fox's line has. Without it each thought would come one line too early.
        var imagined = new Node("imagined")
        {
            With = { windows.Zip(thoughts).Select((w, i) => Later(Group("thought", 0, 0, 0, 0,
                Bricks(walls[i]),
                Box(-500, 30, 840, 840, 30, "#FFF6E0", "#E6D3AE"),
                Group("inside", -500, 30, 760, 760, new Mask { Radius = 16 }, Landscape(new(rooms[i], Mood.Evening), 1, i % 2 * 160 - 80, 60), Friend(w.First.Who, 0, w.First.Pose, 1.3f, w.First.Who == "🦆" ? -330 : -480)),
                Box(-500, -400, 900, 70, 14, "#FFF6E0", "#D9C08F"),
                Oval(-20, -190, 90, 76, Color.White, "#DCE6F2"), Oval(60, -110, 130, 110, Color.White, "#DCE6F2"), Oval(470, 60, 940, 840, Color.White, "#E3ECF7"),
                AsOne(w.Second).At(470, 50)))).Prepend(AsOne()) },
        }.Fill();
        // The order inside a window matters: the light comes after the dark pane and before the
        // friend, so it covers the dark but not whoever looks out. The mask cuts the friend off at
        // the window's edge. The duck gets a height of her own, -150 instead of -230. The close
        // views come after the house and therefore lie over it.
        return Scene(part, Group("house", 0, 0, World.Width, World.Height,
        [
            new Backdrop(Place.Street, Mood.Evening),
            .. windows.Zip(at, (w, place) => Group("window", place.X, place.Y, 400, 350,
                Flat("wall", 0, 0, 470, 400, "#D9905F", 10),
                Flat("frame", 0, 0, 400, 340, "#FFF6E0", 24),
                Flat("dark", 0, 0, 360, 300, "#4B5B93", 16),
                Later("mouth", Flat("light", 0, 0, 360, 300, "#FFE48A", 16)),
                Group("inside", 0, 0, 360, 300, new Mask { Radius = 16 }, Friend(w.Who, 0, w.Pose, .62f, w.Who == "🦆" ? -150 : -230)))),
        ]), imagined);
    }

    /// <summary>
    /// Headlines are dragged to the photos they belong to. One list holds headline, photo, name and
    /// article, and everything else is made from it. The name ties the gap, the small photo and the
    /// large page together, so it must be different for each entry.
    /// </summary>
    public Node V7()
    {
        // The size of a gap on a photo. The cards have the same width but a height of 64, so a
        // card fits inside its gap with 10 to spare above and below.
        const float width = 560, height = 84;
        // Three photos above, two below, and beside these lie the headlines.
        static Vector2 Photo(int i) => new(i % 3 * 632 - 632, i < 3 ? 232 : -160);
        // A photo moves when it has its headline.
        (string Headline, Node Photo, string Name, string Article)[] news =
        [
            ("Snow in summer!", Led(View(Place.Beach, Mood.Snow, 1.2f, 0, 20), [Pic("🏖️", 260, -60, 520), Pic("⛄", -170, -60, 720)], Pic("🏖️", 260, -60, 520), Pic("⛄", -100, -60, 780), Pic("🕶️", -100, 170, 330)),
                "snowman", "A snowman in sunglasses has been seen at the beach."),
            ("Honey is missing!", Led(View(Place.Kitchen, 1.5f, 0, 40), [Pic("🍯", 0, 130, 620), Pic("🐾", 430, 30, 300), Pic("🐾", -430, 130, 300)], Friend("bear", 0, Pose.Eat, 1.5f, -430, holds: "🍯"), Friend("👮", -640, Pose.Head, 1.15f, -410), Pic("🐾", 560, -300, 300), Pic("🐾", 700, 60, 260)),
                "honey", "The police have found sticky paw prints on the door."),
            ("Who's eaten the moon?", Led(View(Place.Night, 1.4f, 0, 40), [Pic("🌙", 0, 170, 640)], Pic("🌙", 0, 330, 230), Friend("mouse", 0, Pose.Eat, 1.5f, -430, holds: "🧀")),
                "moon", "Last week it was still round."),
            ("Sheep wins the race!", Led(View(Place.Meadow, 1.3f, 0, 40), [Pic("🏆", 480, 60, 430), Friend("🐑", -120, Pose.Stand, 1.7f, -230)], Pic("🏆", 0, 360, 330), Friend("🐑", 0, Pose.Cheer, 1.6f, -420), Friend("🐕", 620, Pose.Sleep, 1.2f, -400)),
                "sheep", "The dog was asleep."),
            ("Six more pupils!", Led(Office(1.3f), [.. SixDucklings(0, -190, 250, 1.4f), Pic("🎒", 0, 330, 360)], [Friend("owl", 0, Pose.Explain, 1.2f, -150), .. SixDucklings(0, -430, 170, 1)]),
                "duckling", "They swim very well, but they can't sit still."),
        ];
        // One has no photo, so the last of the others isn't left alone.
        string[] lying = [news[2].Headline, news[4].Headline, "Fox has lost his bike!", news[0].Headline, news[3].Headline, news[1].Headline];
        // An answer is the headline and the name of the gap, as in "Snow in summer!,snowman". The
        // headline is also the card's identifier, so the text itself is the key and must be the
        // same in both. None of the headlines contains a comma, which keeps the pair readable as
        // two. Only the first problem has a sentence to ask; the four others go on without a new
        // one.
        var part = new C12_L04_V7_quiz
        {
            dragMode = ITemDragDropMode.Disable,
            problems = [.. news.Select((n, i) => i == 0 ? Ask("Headlines and photos! What goes together?",
                $"{n.Headline},{n.Name}") : new Question { _answer = $"{n.Headline},{n.Name}" })],
            dragItems = [.. lying.Select(headline => new Card { _identifier = headline })],
            dragItemList = [.. lying.Select(headline => DragCard(headline, width, 64))],
        };
        // The longest headlines must fit on one card, so all cards get the same letter size. The
        // label has to exist already, which is why this comes after DragCard has built the cards.
        foreach (var card in part.dragItemList) card["face"]["text"].Get<Label>()!.FontSize = 46;
        // Each gap lies in the lower part of its photo: 135 below the middle, where the photo
        // reaches 186 down. The first photo is at -632, 232, so its gap is at -632, 97.
        PlacesFor(part, [.. news.Select((n, i) => Gap(n.Name, width, height).At(Photo(i).X, Photo(i).Y - 135))]);
        // Slots and news are matched by order, so this must follow PlacesFor, which was given the
        // gaps in the order of the news. Each slot then gets the article to show and to speak.
        foreach (var (card, n) in part.slotItems.Zip(news)) (card._rightdescription, card._rightaudio) = (n.Article, Spoken(n.Article));
        // Photos first, gaps over them, cards over the gaps, and the large pages over everything.
        // The six cards are piled in the sixth field, the one beside the lower two photos: 68
        // apart and 64 high, from -10 down to -350.
        return On(Place.Library, Scene(part,
        [
            Group("photos", 0, 0, 0, 0, news.Select((n, i) => Group(n.Name, 0, 0, 0, 0,
                Framed(n.Photo, Photo(i).X, Photo(i).Y, 606, 372),
                Later("then", Framed(n.Photo, Photo(i).X, Photo(i).Y, 606, 372, leadsOn: true))))),
            .. part.slotItemList,
            .. part.dragItemList.Select((card, i) => Home(card, 632, -10 - i * 68)),
            Group("pages", 0, 0, 0, 0, news.Select(n => Later(n.Name, Framed(n.Photo, 0, 0, 1880, 1040, leadsOn: true)))),
        ]));
    }

    /// <summary>
    /// Owl calls for one thing after another on a full desk while the minute runs. Two objects
    /// share the work: part has the opening lines and the timer, and quiz has the questions and the
    /// cards, in a scene of its own inside the part's scene.
    /// </summary>
    public Node V8()
    {
        // Made before everything else, because questions, cards and the paper hats are all
        // attached to it step by step below.
        var quiz = new C12_L04_V8_quiz();
        // They lie about as papers do, the nearer ones larger.
        (string Name, Sprite Picture, float X, float Y, float Size, float Turn)[] desk =
        [
            ("headline", PictureOf("headline"), -680, 5, 310, 7),
            ("interview", PictureOf("interview"), -300, 0, 310, -6),
            ("pencil", Dyed("✏️", "#E5303F"), 150, 0, 260, 0),
            ("sandwich", FishSandwich, -770, -255, 310, 0),
            ("photo", DuckPhoto, -430, -255, 290, 8),
            ("article", PictureOf("article"), -110, -250, 330, -14),
            ("weather", "☔", 230, -255, 300, -20),
            // Nobody asks for these.
            ("cup", "☕", -70, 45, 150, 0),
            ("scissors", "✂️", 500, -305, 180, 0),
            ("envelope", "✉️", 700, -300, 200, 9),
            ("print", "🔴", 640, 60, 180, 0),
        ];
        // Eight questions for the eleven things on the desk, so three of them are only in the way.
        // The second string of a question must be a name from the desk. The first seven stand in
        // the order in which the ducklings turn up further down, and the button comes last because
        // it starts the printing.
        quiz.Knows([.. desk.Select(d => (d.Name, (Sprite?)d.Picture))],
            ("Quick, the big letters!", "headline", "", ""),
            ("Questions and answers!", "interview", "", ""),
            ("The long text about the nest!", "article", "", ""),
            ("The picture of the duck!", "photo", "", ""),
            ("Tomorrow's umbrella news!", "weather", "", ""),
            ("It's red, and I mark mistakes with it!", "pencil", "", ""),
            ("It smells of fish. Who left it here?", "sandwich", "", ""),
            ("And now, the button!", "print", "", ""));
        // One card per thing in the order of the desk. The button must remain the last entry
        // there: the next lines find it by its position and not by its name.
        quiz.cardTransList = [.. desk.Select(d => CardNode(d.Name, d.Size, d.Size, d.X, d.Y).Turned(d.Turn))];
        // All things except the button lose the white card around them, so they seem to lie on the
        // wood itself.
        foreach (var card in quiz.cardTransList.SkipLast(1))
        {
            (card.Get<Shape>()!.Color, card.Get<Shape>()!.Shadow) = (Color.Clear, 0);
            // Without the card there is no need for a margin, so the picture may fill the whole
            // face.
            card["face"]["Image"].Fill(0);
            // A flat shadow in place of the card's own. It grows with the thing: under a card of
            // 310 it is about 298 wide and 112 high, and 93 below the middle. Index 0 puts it
            // behind the picture; at the end of the row it would lie over it.
            card["face"].Add(Oval(14, -card.Width * .3f, card.Width * .96f, card.Width * .36f, "#5A361F38")).Index = 0;
        }
        // The same order as the first seven questions, since the number of things found decides
        // how many are taken from the front. First throws if a name is missing from the desk, so a
        // thing that is renamed there must be renamed here.
        var printed = new[] { "headline", "interview", "article", "photo", "weather", "pencil", "sandwich" }.Select(name => desk.First(d => d.Name == name));
        // When the button has been pressed, all of them have hats of fresh paper.
        var party = Later(AsOne(printed.Select(at => Pic("paper-hat", at.X, at.Y + 192, 170))));
        // The hats hang on the button's card and name the same party node that is placed in the
        // scene below. The node must be kept in a variable for that.
        quiz.cardTransList[^1].Add(new Kestova.Lessons.Instead { of = party });
        // The part writes into the label of this node, and the node itself stands in the timer
        // panel at the end. Both uses need the same one, or the number on the screen would stay at
        // 60.
        var seconds = Text("60", 130, 0, 0, 240, color: Color.Red, weight: 800);
        // Two opening lines, spoken before the desk is seen. Here, too, each sentence is written
        // once for the eye and once for the ear.
        var part = new C12_L04_V8
        {
            _mytimer = seconds.Get<Label>(),
            frames =
            [
                new() { contentList = ["Sixty seconds to the deadline!"], clipList = [Spoken("Sixty seconds to the deadline!", "owl surprised")] },
                new()
                {
                    contentList = ["Our newspaper must go to the printer!"],
                    clipList = [Spoken("Our newspaper must go to the printer!", "pip effort")],
                },
            ],
        };
        // With each thing the page comes a bit further out, and under the thing sat a duckling. Under the last one sat their mother.
        Node Printed(int things) => AsOne(
        [
            Pic(Headline, 640, 215 + things * 19, 360),
            .. printed.Take(things).Select((at, i) => i < 6 ? Friend("🐥", at.X, i % 2 == 0 ? Pose.Cheer : Pose.Stand, .95f, at.Y - 130) : Friend("🦆", at.X, Pose.Cheer, .9f, at.Y - 130)),
        ]);
        // The order makes the layers. Owl and Pip come before the desk and so run behind it; the
        // ducklings come before the cards and so sit under the things; the finished page comes
        // before the printer and so slides out from behind it, from 215 up to 348. Both rows for
        // the questions have eight pictures, numbered from 0: at the first question nothing has
        // been found, at the eighth all seven are there. Printed means the local function here,
        // which hides the method of that name in the class.
        return On(Place.Classroom, Scene(part,
            Group("told", 0, 0, 0, 0, Cap("owl", -560, Pose.Point, 1.5f, -430), Clock(3, 59, 60, 90, 680), Friend("pip", 680, Pose.Run, 1.35f, -400)),
            Later("quiz", Scene(quiz,
            [
                // They run to and fro behind it.
                WithEachQuestion(Enumerable.Range(0, 8).Select(i => AsOne(Cap("owl", i % 2 == 0 ? -560 : -130, i % 3 == 1 ? Pose.Head : Pose.Cheer, 1.1f, -110), Friend("pip", i % 2 == 0 ? -130 : -560, i % 3 == 0 ? Pose.Head : Pose.Cheer, 1.2f, -110)))),
                // One looks down on the desk.
                Cut("M -930 0 L 930 0 L 1200 760 L -1200 760 Z", 10, "#F0C795", "#C98E5C").At(0, 150),
                AsOne(new[] { -620f, -310, 0, 310, 620 }.Select(x => Stroke($"M {x} 6 L {x * 1.3f} 760", 5, "#B27A4B80").At(0, 150))),
                WithEachQuestion(Enumerable.Range(0, 8).Select(Printed)),
                Pic("🖨️", 640, 60, 640),
                Pic(Headline, 640, 60, 230),
                .. quiz.cardTransList,
                party,
            ])),
            Later("timer", Panel("", 250, 410, 240, 180, Color.White, seconds))));
    }

    /// <summary>
    /// Ten sentences with a gap each. The right word stands in square brackets inside the sentence,
    /// and the wrong ones follow as one string with commas. All seven entries of Words are asked
    /// for, and also "moved", "written" and "photo". In Stop, the list in brackets is the picture
    /// with the gap still open, and what follows is the picture afterwards.
    /// </summary>
    public Node V9()
    {
        // Most friends stand at this height both before and after, so they change their pose
        // without jumping up or down.
        const float feet = -270;
        // Needed by name, because it makes the gaps and is then handed to WithCounter as well.
        var part = new C12_L04_V9();
        // Pictures must keep to the numbers in their sentences: nine crosses for nine mistakes,
        // and a clock that goes from two minutes to four to four o'clock. The pictures afterwards
        // repeat what should stay, such as the article or the printer. The evening in the garden
        // is the closing view, and the duck has the last word.
        return WithCounter(part.GapsAmong(Place.Library,
        [
            ("There's big [news] today. It has feathers!", "headline, interview, photo",
                Stop(new(Place.Street), 1.2f,
                    [Friend("fox", -260, Pose.RideABike, 1.15f, -210), Pic("🪶", 420, 160, 420)],
                    Friend("fox", -420, Pose.Cheer, 1.2f, feet), Newspaper("Duck in school!", "🦆", 250, 60, 500))),
            ("The duck has [moved] into our cupboard.", "written, drawn, eaten",
                Stop(new(Place.Classroom), 1.2f,
                    [Cupboard(300, 120, 680), Friend("jun", -420, Pose.Listen, 1.3f, feet)],
                    Pic(DuckInBox, 300, 120, 760), Friend("jun", -420, Pose.Cheer, 1.3f, feet))),
            ("Who has [written] this article? It's full of biscuit crumbs.", "sung, asked, hatched",
                Stop(new(Place.Kitchen), 1.4f,
                    [Pic(Article, 60, 140, 720), Pic("🍪", 200, -100, 150), Cap("owl", -460, Pose.Ask, 1.3f, feet)],
                    Pic(Article, 60, 140, 720), Cap("owl", -460, Pose.Shrug, 1.3f, feet), Friend("fox", 440, Pose.Eat, 1.25f, feet, holds: "🍪"))),
            ("Choose a short [headline] with big letters.", "deadline, photo, interview",
                Stop(new(Place.Classroom), 1.5f,
                    [Box(260, 150, 780, 600, 20, "#FFFDF5", "#E9E2CC"), Friend("pip", -480, Pose.Think, 1.35f, feet)],
                    Pic(Headline, 260, 150, 860), Friend("pip", -480, Pose.Jump, 1.35f, feet))),
            ("The [deadline] is at four. Hurry up!", "headline, photo, editor",
                Stop(new(Place.Classroom), 1.3f,
                    [Clock(3, 58, 60, 150, 640), Friend("pip", -560, Pose.Run, 1.25f, feet)],
                    Clock(4, 0, -60, 150, 640).Trembles(), Friend("pip", -600, Pose.Head, 1.25f, feet), Friend("zarir", 390, Pose.Run, 1, feet))),
            ("In the [interview] she only quacked.", "headline, deadline, photo",
                Stop(new(Place.Garden), 1.4f,
                    [Friend("rabbit", -360, Pose.Kneel, 1.35f, feet, holds: Mic).FacingRight(), Friend("🦆", 320, Pose.Stand, 1.4f, feet)],
                    Friend("rabbit", -360, Pose.Kneel, 1.35f, feet, holds: Mic).FacingRight(), Friend("🦆", 320, Pose.Cheer, 1.4f, feet), Says("Quack!", 375, 395, 300))),
            ("The [editor] has found nine mistakes.", "headline, photo, deadline",
                Stop(new(Place.Classroom), 1.6f,
                    [Cap("owl", -360, Pose.Write, 1.35f, feet), Pic(Article, 380, 140, 720)],
                    [Cap("owl", -360, Pose.Cheer, 1.35f, feet), Pic(Article, 380, 140, 720), .. InRows(9, 3, 92, 190, 380, 140).Select((at, i) => Pic("❌", at.X, at.Y, 74).Comes(.1f + i * .08f))])),
            ("Zarir wants to [print] two hundred copies.", "feed, hatch, interview",
                Stop(new(Place.Library), 1.3f,
                    [Friend("zarir", -460, Pose.Push, 1.3f, feet).AtIt(), Pic("🖨️", 160, 20, 620)],
                    [Friend("zarir", -460, Pose.Cheer, 1.3f, feet), Pic("🖨️", 160, 20, 620), .. Enumerable.Range(0, 8).Select(i => Pic(Headline, 160, 240, 230).Moves(-60 + i * 68, 330 - i % 3 * 110, .1f + i * .08f, .6f))])),
            ("<by=fox>My [article] fills one whole column, and I've signed it.", "headline, deadline, editor",
                Stop(new(Place.LivingRoom), 1.5f,
                    [Friend("fox", -320, Pose.Write, 1.35f, feet)],
                    Friend("fox", -420, Pose.Cheer, 1.3f, feet), Pic(Article, 200, 140, 780), Panel("signature", 452, -120, 150, 110, "#FFE27A", Text("Fox", 68, 0, 0, 150, color: Color.Red, weight: 800)).Turned(7))),
            ("<by=mei>Jun has taken a [photo] of the new family.", "headline, deadline, newspaper",
                Stop(new(Place.Garden), 1.2f,
                    [Friend("jun", -600, Pose.TakeAPhoto, 1.25f, feet), Friend("🦆", 60, Pose.Stand, 1.15f, -180), .. SixDucklings(240, -250, 130, .6f)],
                    Framed(Office(1.2f, [Friend("🦆", 0, Pose.Cheer, 1.6f, -250), .. SixDucklings(0, -430, 210, .8f)]), -150, 130, 1250, 620))),
        ]), part, View(Place.Garden, Mood.Evening, 1.2f, 0, 20,
        [
            Pic("🏠", 0, 130, 900),
            Friend("owl", -760, Pose.Clap, 1.15f, -360),
            Friend("pip", -500, Pose.Cheer, 1.1f, -400),
            Friend("fox", 560, Pose.Cheer, 1.1f, -380),
            Friend("jun", 800, Pose.TakeAPhoto, 1.05f, -400),
            Friend("🦆", 0, Pose.Cheer, 1.15f, -290),
            .. SixDucklings(0, -430, 130, .6f),
        ])).Ends("🦆", "Quack! Quack, quack, quack!");
    }
}
