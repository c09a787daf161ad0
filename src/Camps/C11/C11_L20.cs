/*
 * Holds a lesson on being careful online: its word lists, the pictures it draws for itself, and
 * the activities built from them. Paint registers the drawings under constant names when the
 * module loads, and the activities then ask for them by the same names through Pic and Friend.
 * Each V method returns one finished activity as a tree of nodes, mostly by passing scenes to a
 * shared builder such as Story or AskOnPages. V2, V8 and V9 also change or extend what they have
 * built, so the order of their steps matters. LeapsWithLetter belongs to V8, which hangs one on
 * each penguin.
 */
namespace Kestova.Camps;

/// <summary>Rabbit has won a million carrots in a game that she never played. Pip writes back and asks one small question.</summary>
public sealed partial class C11_L20 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Be clever online", "🌐");

    /// <summary>
    /// Nine places, as there are nine hosts, and the two lists agree by position: V7 uses the
    /// seventh of both, the bathroom and Jun, and V9 the ninth of both, the night and Fox. Change
    /// them together.
    /// </summary>
    public override Place[] Places =>
    [
        Place.LivingRoom,
        Place.Library,
        Place.Bedroom,
        Place.Street,
        Place.Beach,
        Place.Space,
        Place.Bathroom,
        Place.Snow,
        Place.Night,
    ];

    public override string[] Hosts => ["pip", "owl", "pip", "mum", "mei", "mouse", "jun", "pip", "fox"];

    /// <summary>
    /// The text is also a key: V9 looks a word up here by its exact spelling to get the picture,
    /// and V6 hands these pairs to its gaps. Renaming a word here means renaming it in the
    /// questions too.
    /// </summary>
    public override Word[] Words =>
    [
        new("internet", Internet),
        new("website", Website),
        new("password", Password),
        new("search", Search),
        new("link", Link),
        new("stranger", Stranger),
        new("private", Private),
    ];

    /// <summary>
    /// A bare string and a pair of sentence and picture can stand in one list, because each is
    /// converted to a Phrase.
    /// </summary>
    public override Phrase[] Phrases => ["You shouldn't tell anyone your password.", "If a stranger writes to you, tell your parents.", ("Is it true? Let's check.", "🔍")];

    public override Phrase[] Tale => ["A stranger writes that Rabbit has won a million carrots.", ("Pip asks one clever question.", "internet")];

    /// <summary>
    /// These strings are keys, not captions: a drawing is found only under the exact name it was
    /// painted with, so use the constants rather than the text. Search is the exception, an emoji
    /// that Paint does not draw.
    /// </summary>
    const string Internet = "Earth in a net",
        Website = "page about whales", LeftPage = "page that the whale has left",
        Password = "six stars",
        Search = "🔎",
        Link = "finger on blue words",
        Stranger = "man without a face",
        Private = "locked curtain", Diary = "diary with a lock", Letter = "letter from Carl", WingedCat = "cat with wings", Message = "message from Carl", Soup = "soup-bubble", Tomato = "tomato-bubble", HundredYears = "page about a hundred years",
        Computers = "computers in a net", Dinosaurs = "page about dinosaurs", Rockets = "page about rockets", Recipe = "page about pancakes", RecipeBook = "book of pancakes", TomatoSoup = "tomato-soup", Peeping = "bear-behind-the-door", Serving = "bear-with-soup", Parents = "parents-bubble";

    /// <summary>
    /// The runtime calls this once, before other code of the module runs, so the names exist by the
    /// time an activity asks for one. That demands a static method without parameters or result.
    /// Each drawing is passed as a function, and some use names painted here as well, as Serving
    /// does with TomatoSoup.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // The globe comes first so that the two arcs of light lie over it.
        Sprite.Paint(Internet, () =>
        [
            Pic("🌍", 0, 0, 580),
            .. Shining(-190, 40, 200, 70, 18), .. Shining(-110, -170, 200, 70, 18),
        ]);
        Sprite.Paint(HundredYears, () =>
        [
            Box(0, 0, 500, 590, 36, Color.White, "#FFF6DC").Edged(12, "#E0B05C"),
            Text("100", 220, 0, 160, 480, color: "#2B63B8", weight: 800), Text("years", 120, 0, 10, 460, color: "#2B63B8", weight: 800), Pic("🐢", 0, -150, 270),
        ]);
        // Four pages share one layout, and an empty third value gives a plain patch of sea where
        // the animal would be. The grey lines get shorter but stay flush left: widths 420, 360 and
        // 300 around 0, -30 and -60 all begin at -210. Each turn of the loop has its own
        // variables, so each drawing keeps its own title.
        foreach (var (page, title, about) in new[] { (Website, "Whales", "🐋"), (LeftPage, "Whales", ""), (Dinosaurs, "Dinosaurs", "🦕"), (Rockets, "Rockets", "🚀") })
            Sprite.Paint(page, () =>
            [
                Box(0, 0, 540, 580, 40, Color.White, "#E9F4FF").Edged(12, "#5C8FD8"),
                Text(title, 96, 0, 205, 480, color: "#2B63B8", weight: 800),
                about == "" ? Box(0, 20, 420, 250, 30, "#BFE6FA", "#8FD3F7") : Pic(about, 0, 20, 290),
                .. Enumerable.Range(0, 3).Select(i => Box(i * -30, -150 - i * 44, 420 - i * 60, 20, 10, "#B7C9DF")),
            ]);
        Sprite.Paint(Recipe, () =>
        [
            Box(0, 0, 500, 590, 30, Color.White, "#FFF3D6").Edged(12, "#D98E4B"),
            Text("Pancakes", 100, 0, 220, 460, color: "#C0531F", weight: 800), Pic("🥞", 0, 40, 300),
            Pic("🥚", -145, -190, 150), Pic("🥛", 0, -190, 150), Pic("🧈", 145, -190, 150),
        ]);
        // The pages are drawn before the cover and reach 20 past its right edge, which makes the
        // book look thick. The spine then covers the left side.
        Sprite.Paint(RecipeBook, () => [Box(20, -8, 460, 560, 26, "#FFF6DC", "#E8D5AC"), Box(0, 0, 460, 580, 34, "#8FD19E", "#3F9E63"), Box(-195, 0, 50, 580, 20, "#3F9E63"), Pic("🥞", 25, 0, 370)]);
        // The paths run through the corners at 190 from the middle, and four computers 380 apart
        // land on exactly those corners. The fifth covers the crossing. Lines come first so that
        // the computers hide their ends.
        Sprite.Paint(Computers, () =>
        [
            .. new[] { "M -190 -190 L 190 -190 L 190 190 L -190 190 Z", "M -190 -190 L 190 190", "M 190 -190 L -190 190" }.Select(way => Stroke(way, 18, "#FFB52E")),
            .. InRows(4, 2, 380, 380, 0, 0).Select(at => Pic("💻", at.X, at.Y, 220)), Pic("💻", 0, 0, 220),
        ]);
        // Asterisks sit high in their line, so the text is set 30 lower than the middle of its
        // box.
        Sprite.Paint(Password, () =>
        [
            Pic("🔑", 0, 130, 330),
            Box(0, -140, 570, 190, 50, Color.White, "#E9F4FF").Edged(14, "#5C8FD8"),
            Text("******", 170, 0, -170, 540, 190, weight: 800),
        ]);
        // The dark box shows as a frame of 30 around the white one. The underline is a box of its
        // own, with a width chosen for this word, so a longer word needs a longer line. In the
        // path of the arrow y grows downwards, unlike in Box and Text.
        Sprite.Paint(Link, () =>
        [
            Box(0, 0, 590, 420, 50, "#3D4457", "#2A3042"),
            Box(0, 0, 530, 360, 24, Color.White, "#E9F4FF"),
            Text("penguins", 112, 0, 40, 520, color: "#1C62F2", weight: 800),
            Box(0, -26, 440, 12, 6, "#1C62F2"),
            // The arrow that is about to click.
            Cut("M 120 30 L 120 190 L 160 155 L 188 212 L 218 196 L 190 142 L 242 138 Z", 8, "#2A3042"),
        ]);
        // He is drawn by Carl, as in the letter and the message, so a change to his disguise there
        // shows in all three.
        Sprite.Paint(Stranger, () => [Carl(0, Pose.Wave, .85f, -290)]);
        // Whatever is private is pink, and has one large lock.
        Sprite.Paint(Private, () =>
        [
            .. SideBySide(2, 470).Select(x => Box(x, 0, 34, 590, 12, "#D9A06B", "#A9704A")),
            .. SideBySide(6, 74).Select((x, i) => Box(x, -10, 84, 540, 26, i % 2 == 0 ? "#FF9DAE" : "#F2748C", "#D9506C")),
            Box(0, 262, 560, 56, 20, "#D9A06B", "#A9704A"),
            Pic("🔒", 0, -10, 400),
        ]);
        // Built like the book of pancakes: the pages stick out 22 on the right, and the lock is
        // drawn last, over the cover.
        Sprite.Paint(Diary, () =>
        [
            Box(22, -8, 450, 560, 26, "#FFF6DC", "#E8D5AC"), Box(0, 0, 450, 580, 34, "#FF9DAE", "#D9506C"), Box(-190, 0, 50, 580, 20, "#D9506C"), Pic("🔒", 20, 0, 360),
        ]);
        // Positions inside the face group count from its own middle. The window ends 210 below
        // that, and Carl's feet are at -390, so the mask cuts him off and the name has room
        // beneath.
        Sprite.Paint(Letter, () =>
        [
            Box(0, 0, 470, 590, 26, Color.White, "#FFF0CC").Edged(10, "#E0B05C"),
            Group("face", 0, 60, 420, 420, new Mask { Radius = 30 }, Carl(0, Pose.Stand, .85f, -390)),
            Text("Carl", 130, 0, -215, 420, color: "#1C3C78", weight: 800),
        ]);
        // The soup is an oval laid over the bowl. Bear carries this picture, and Fox's second
        // bubble shows it.
        Sprite.Paint(TomatoSoup, () => [Pic("plain-bowl", 0, -40, 560), Oval(0, 80, 440, 130, "#F2553D", "#D4301F"), Pic("🍅", 0, 160, 250)]);
        // Bear must show only in the crack. The opening runs from -175 to 175 and the door covers
        // it from -70 on, which leaves about 106 on the left, the width of the mask. His middle is
        // at -56, already behind the door. The free edge of the door is taller than the hinged
        // one, so it seems to swing towards us.
        Sprite.Paint(Peeping, () => Doorway(
            Group("gap", -122, 0, 106, 560, new Mask(), Friend("bear", 66, Pose.Stand, .95f, -290)),
            Cut("M 175 -284 L -70 -298 L -70 298 L 175 284 Z", 10, "#D9A06B", "#A9704A"), Oval(-34, -20, 34, 40, "#FFD23F", "#E0A020")));
        // The same doorway with the door swung right out, from 175 to 240, so nothing hides Bear
        // and no mask is needed.
        Sprite.Paint(Serving, () => Doorway(Friend("bear", 0, Pose.Hold, .95f, -290, TomatoSoup), Cut("M 175 -284 L 240 -298 L 240 298 L 175 284 Z", 10, "#D9A06B", "#A9704A")));
        // The tip of this bubble is at the lower right. V3 mirrors the picture, because there Pip,
        // who is speaking, stands to its left.
        Sprite.Paint(Parents, () => [Pill("tip", 230, -190, 90, 80, Color.White), Pill("bubble", -10, 30, 560, 470, Color.White), Friend("mum", -105, Pose.Stand, .52f, -135), Friend("dad", 85, Pose.Stand, .52f, -135)]);
        // What Fox says, for everybody to see.
        foreach (var (bubble, of) in new[] { (Soup, "🍲"), (Tomato, TomatoSoup) })
            Sprite.Paint(bubble, () => [Pill("tip", -230, -190, 90, 80, Color.White), Pill("bubble", 30, 30, 520, 440, Color.White), Pic(of, 30, 30, 340)]);
        // The pale oval is wider and higher than the masked window, so it serves as the background
        // behind Carl, whose lower half is cut off as in the letter.
        Sprite.Paint(Message, () =>
        [
            Box(0, 0, 400, 590, 60, "#3D4457", "#2A3042"), Box(0, 0, 350, 520, 30, "#E9F7FF", "#BFE6FA"),
            Group("face", 0, 90, 290, 270, new Mask { Radius = 60 }, Oval(0, 0, 300, 300, "#FFE3B0"), Carl(0, Pose.Stand, .62f, -250)),
            Box(0, -140, 290, 130, 40, Color.White), Text("Hi!", 96, 0, -140, 280, weight: 800),
        ]);
        // One wing is listed before the cat and one after it, so that the cat stands between them.
        Sprite.Paint(WingedCat, () => [Pic("🪽", -15, 105, 290).Turned(-50), Pic("🐈", 0, -60, 460), Pic("🪽", 165, 75, 290).Mirrored().Turned(50)]);
    }

    /// <summary>
    /// The dark opening is 350 wide in a frame of 400, which leaves 25 at each side. It is moved
    /// down by 8 so that 16 of frame remain above and none below, where the floor is. Whatever is
    /// passed in lies on top, in the order given.
    /// </summary>
    static Node[] Doorway(params Node[] there) => [Box(0, 0, 400, 600, 10, "#F3CB95", "#B97F4A"), Box(0, -8, 350, 584, 4, "#6B4A5E", "#4A3348"), .. there];

    /// <summary>A computer whose screen is large enough for a child to read.</summary>
    static Node Laptop(float x, float y, float width, params IEnumerable<Node> seen) => Group("laptop", x, y, width, width * .62f,
    [
        Box(0, width * -.36f, width * 1.16f, width * .08f, 20, "#C3CEDF", "#97A6BF"),
        Box(0, 0, width, width * .64f, 36, "#3D4457", "#2A3042"),
        Box(0, 0, width * .94f, width * .57f, 18, "#F6FAFF", "#E1EEFC"),
        .. seen,
    ]);

    /// <summary>A screen on the wall, and what lies on it.</summary>
    static Node OnWall(float x, float width, params IEnumerable<Node> seen) =>
        AsOne([Box(x, 130, width, 710, 44, "#3D4457", "#2A3042"), Box(x, 130, width - 50, 660, 26, "#F6FAFF", "#D3E6FA"), .. seen]);

    /// <summary>A line of light that leaps from one place on the globe to another.</summary>
    static IEnumerable<Node> Shining(float fromX, float fromY, float toX, float toY, float thick)
    {
        // Signs are turned because y grows downwards in a path. The curve bends towards a point
        // above the higher end, by .6 of the distance across, and rises only part of the way
        // there. From (-190, 40) to (200, 70) that point is (5, 304), and the middle of the curve
        // is at about 180.
        var way = $"M {fromX} {-fromY} Q {(fromX + toX) / 2} {-Math.Max(fromY, toY) - Math.Abs(toX - fromX) * .6f} {toX} {-toY}";
        // The wide line lies beneath the narrow one and looks like its glow. The dots take y as it
        // came, since Oval counts upwards.
        return [Stroke(way, thick * 2.2f, "#FFE27A66"), Stroke(way, thick, "#FFF3B0"), Oval(fromX, fromY, thick * 3, thick * 3, "#FFD23F"), Oval(toX, toY, thick * 3, thick * 3, "#FFD23F")];
    }

    /// <summary>Nobody has ever seen him without his glasses and his moustache, which is glued on.</summary>
    static Node Carl(float x, Pose pose = Pose.Stand, float size = 1, float y = Ground, Sprite? holds = null) =>
        Friend("🕵️", x, pose, size, y, holds).PutsOn("🕶️").WithMoustache("#4A2E1C");

    /// <summary>A link is a door with a blue word on it, and the next page lies behind: the penguins', or the moon.</summary>
    static Node Door(float x, bool isOpen, string word = "penguins") => AsOne(
    [
        Box(x, -60, 520, 690, 20, "#F3CB95", "#B97F4A"),
        .. isOpen
            ? new[]
            {
                Group("next page", x, -70, 450, 640, new Mask { Radius = 10 }, Landscape(new(word == "moon" ? Place.Space : Place.Snow)), word == "moon" ? AsOne(Pic("🌍", 90, 215, 170), Friend("mouse", -20, Pose.Jump, 1, -260)) : Friend("🐧", 0, Pose.Wave, 1.15f, -260)),
                Box(x, 350, 470, 120, 24, Color.White, "#E9F4FF"), Text(word, 92, x, 358, 440, color: "#1C62F2", weight: 800), Box(x, 308, 370, 10, 5, "#1C62F2"),
                Cut($"M {x - 225} -250 L {x - 420} -300 L {x - 420} 440 L {x - 225} 390 Z", 10, "#D9A06B", "#A9704A"), Oval(x - 385, -80, 34, 44, "#FFD23F", "#E0A020"),
            }
            : [Box(x, -70, 450, 640, 10, "#D9A06B", "#A9704A"), Box(x, 60, 430, 200, 24, Color.White, "#E9F4FF"), Text(word, 96, x, 76, 420, color: "#1C62F2", weight: 800),
                Box(x, 16, 370, 12, 6, "#1C62F2"), Oval(x + 185, -110, 44, 44, "#FFD23F", "#E0A020")],
    ]);

    /// <summary>It holds on to an edge from behind.</summary>
    static Node Paw(float x, float y) => AsOne(Oval(x, y, 120, 96, "#FBF7FF", "#E3DAF0").Edged(4, "#CFC3E2"), AsOne(SideBySide(2, 36).Select(at => Box(x + at, y - 24, 5, 34, 2, "#CFC3E2"))));

    /// <summary>
    /// Each step pairs what is said with the page behind it, and the name before a line may carry a
    /// mood. Times within a page depend on each other. In the bedroom, rows of 8, 7, 6, 5 and 4
    /// carrots start .3 apart; the last starts at 1.3 and lands at 1.7, so Rabbit may come on top
    /// at 1.8. In the cave the bubble and its dots leave at 1.9, the moment "Oops!" comes. Changing
    /// one number means checking the others.
    /// </summary>
    public Node V1() => Story(
        ([("rabbit happy", "I've won! I've won a million carrots!")],
            Page(Place.LivingRoom,
                OnWall(370, 1040, Text("1,000,000", 190, 370, 330, 960, color: "#D9632B", weight: 800), Pic("🥕", 370, 30, 420)).Sized(.86f),
                // They pour out of the screen.
                AsOne(SideBySide(6, 165).Select((x, i) => Pic("🥕", 370, 30, 230).Moves(400 + x, i % 2 == 0 ? -290 : -230, .1f + i * .15f, .4f))),
                Friend("rabbit", -480, Pose.Cheer, 1.5f, -530))),
        ([("fox surprised", "A million? Where will you sleep?")],
            Page(Place.Bedroom,
            [
                Friend("rabbit", 380, Pose.Cheer, .8f, 0).Comes(1.8f),
                .. Enumerable.Range(0, 5).SelectMany(row => SideBySide(8 - row, 150).Select(x =>
                    Pic("🥕", 380 + x, 700, 270).Moves(380 + x, -380 + row * 95, .1f + row * .3f, .4f))),
                Friend("fox", -520, Pose.Shoulders, 1.7f, -540),
            ])),
        ([("rabbit", "\"Click this link and type your password.\"")],
            Page(Place.LivingRoom, Mood.Evening,
                OnWall(250, 1260, Text("carrots", 150, -40, 230, 540, color: "#1C62F2", weight: 800), Box(-40, 146, 470, 14, 7, "#1C62F2"), Pic("👆🏻", 30, 20, 270), Pic(Password, 550, 150, 480)).Sized(.86f),
                Friend("rabbit", -640, Pose.Point, 1.6f, -640))),
        ([("pip worried", "Is it true? Let's check."), ("pip", "Who wrote that?")],
            Page(Place.LivingRoom, Mood.Evening,
                // Somebody has written his name below, too small to read.
                Friend("rabbit", 500, Pose.Stand, 1.05f, -170).Floating(),
                Box(500, -150, 800, 600, 30, Color.White, "#FFF3D6"), AsOne(SideBySide(2, 220).Select(x => Paw(500 + x, 145))),
                AsOne(SideBySide(3, 220).Select(x => Pic("🥕", 500 + x, 60, 170))),
                Friend("pip", -240, Pose.Hold, 1.7f, -710, Search), Text("Carl", 96, 134, -262, 300, color: "#1C3C78", weight: 800), Text("A million carrots!", 86, 500, -75, 760, color: "#D9632B", weight: 800), Text("Your friend Carl", 66, 600, -240, 520, color: "#1C3C78", weight: 800))),
        ([("rabbit", "\"Your dear friend Carl.\" I don't know anybody called Carl.")],
            Page(Place.LivingRoom, Mood.Night,
                OnWall(290, 1160, Group("", 290, 130, 1110, 660, new Mask { Radius = 26 }, Landscape(Place.Cave, .7f), Carl(0, Pose.Wave, .8f, -310))).Sized(.86f),
                Friend("rabbit", -560, Pose.Think, 1.7f, -640))),
        ([("owl", "Then he's a stranger. Never tell him your password!")],
            Page(Place.Street, Mood.Night,
                Carl(560, Pose.Wave, .95f, -340),
                Friend("rabbit", -640, Pose.Mouth, 1.1f).Feels(Feeling.Scared),
                Friend("owl", -180, Pose.PointUp, 1.9f, -660))),
        ([("pip", "Dear Carl, what game did Rabbit play?")],
            Page(Place.Library, Mood.Evening,
                Friend("rabbit", 600, Pose.Laugh, 1.05f),
                Friend("pip", -160, Pose.Type, 1.75f, -470))),
        ([("robot", "… … … Oops.")],
            Page(Place.Cave,
            [
                Carl(-260, Pose.Type, 1.1f, -400),
                // He writes, and writes …
                Pill("bubble", 560, 190, 620, 250, Color.White).Leaves(1.9f),
                .. SideBySide(3, 150).Select((x, i) => Oval(560 + x, 190, 84, 84, "#7F93B2").Bobs(0, 36, .2f + i * .2f).Bobs(0, 36, 1 + i * .2f).Leaves(1.9f)),
                Pic("💦", 330, 330, 230).Comes(1.9f),
                Text("Oops!", 210, 590, 180, 700, 260, Color.White, weight: 800).Comes(1.9f),
            ])),
        ([("pip proud", "You can't win a game that you've never played!")],
            Page(Place.Hills, Mood.Evening,
                Carl(430, Pose.Shoulders, 1, -380).Feels(Feeling.Sad), Pic("🧺", 790, -250, 280).Turned(-105),
                Friend("pip", -300, Pose.PointUp, 2.3f, -620))),
        ([("mum happy", "If a stranger writes to you, tell your parents. Well done!")],
            Page(Place.Kitchen, Mood.Evening, Friend("mum", 470, Pose.Clap, 1.55f, -500).Feels(Feeling.Happy), Friend("rabbit", -350, Pose.Hold, 1.45f, -420, Letter).Feels(Feeling.Happy))),
        ([("rabbit sad", "So … no carrots at all?")],
            Page(Place.Garden, Mood.Rain, Friend("rabbit", -60, Pose.SitOnTheGround, 1.45f, -330), Pic("plain-bowl", 520, -250, 330))),
        ([("fox happy", "You've won one. And this one is real!")],
            Page(Place.Garden,
                Friend("fox", -560, Pose.Point, 1.15f),
                Pic("🥕", 60, 10, 860).Wobbles(4, .4f),
                Pic("🎀", 120, 60, 300),
                Friend("rabbit", 650, Pose.Jump, 1.05f).Feels(Feeling.Happy))));

    /// <summary>
    /// Teaches five words, one tab each, and then asks questions in the same computer. A tab keeps
    /// its word, its line and its page together, because the lines and the pages go into separate
    /// lists below that have to run in the same order. The link tab lays two doors on one spot: the
    /// shut one leaves at .9, as the open one appears.
    /// </summary>
    public Node V2()
    {
        (string Word, string Line, Node Page)[] tabs =
        [
            ("internet", "The internet connects millions of computers, all over the world.",
                Page(Place.Space,
                    Pic("🌍", 0, -60, 880),
                    AsOne(SideBySide(2, 1240).Select(x => Stroke($"M {x} -50 L 0 150", 26, "#FFE27A"))),
                    AtHome("fox", -620, 50, 580, Place.Snow), AtHome("bear", 620, 50, 580, Place.Beach), AtHome("panda", 0, -150, 460, Place.Forest),
                    AsOne(Shining(-345, 160, 345, 160, 22)), Sign("internet", 0, 440))),
            ("search", "You can search for anything. Even for Grandpa's glasses!",
                Page(Place.LivingRoom,
                    Friend("owl", -600, Pose.Hold, 1.35f, -400, Search),
                    Friend("grandpa", 430, Pose.Shoulders, 1.15f, -400).OnFace(Pic("👓", 0, 0, 0), -.44f, .8f), Sign("search", -130, 330))),
            ("website", "This is a website about whales. Hello, whale!",
                Page(Place.Paper,
                    Text("All about whales", 120, 160, 295, 1300, color: "#2B63B8", weight: 800),
                    Photo(Page(Place.OpenSea), 160, -40, 860),
                    Pic("🐋", 1300, 0, 560).Moves(160, -40, .1f, 1.4f),
                    AsOne(Enumerable.Range(0, 2).Select(i => Box(160 - i * 90, -310 - i * 60, 900 - i * 180, 26, 13, "#9FB4CF"))),
                    Friend("owl", -640, Pose.Point, 1.25f, -400).FacingRight(), Sign("website", 160, 450))),
            ("link", "A link is a door to the next page.",
                Page(Place.Library, Mood.Evening, Friend("owl", -620, Pose.Point, 1.35f, -400).FacingRight(), Door(130, isOpen: false).Leaves(.9f), Pic("👆🏻", 170, -80, 210).Leaves(.9f), Door(130, isOpen: true).Appears(.9f), Sign("link", 680, -60))),
            ("private", "My name, my street, my photos: that's private.",
                Page(Place.Bedroom, Mood.Evening,
                    Friend("fox", 640, Pose.Eyes, 1.15f, -400).Feels(Feeling.Content), Friend("owl", 60, Pose.Hold, 1.5f, -400, Diary), Sign("private", -570, -230),
                    IntoTheDiary(0, -700, 270, 330, 150, Text("Owl", 110, 0, 0, 300, weight: 800)), IntoTheDiary(1, -660, 70, 430, 130, Text("Tree Street", 74, 0, 0, 410, weight: 800)),
                    IntoTheDiary(2, -340, 250, 270, 290, Box(0, 0, 230, 250, 10, "#BFE6FA"), Group("photo", 0, 0, 230, 250, new Mask(), Friend("owl", 0, Pose.Stand, .55f, -215))))),
        ];
        // Answers, lines, spots and pages are all taken from this one result, which keeps them in
        // the same order.
        var asked = Screens();
        // The empty group in pos is also placed in the scene below; it has to be that same node.
        // With five tabs introSectionCount is 3, and it follows the array if a tab is added.
        var part = new C11_L20_V2
        {
            introSectionCount = tabs.Length - 2,
            isButtonGroup = true,
            answerList = [.. asked.Select(a => a.Answer)],
            rightAudio = "fx:right",
            pos = Group("middle", 0, 0, 0, 0),
        };
        // The lines of the tabs come first and those of the questions after them, the order that
        // First relies on below.
        Tell(part, [.. tabs.Select(t => ("owl", t.Line)), .. asked.Select(a => ("owl", a.Line))]);
        // Each spot reports to the same callback, so nothing is decided here about which one is
        // right. The part has to exist before this can be wired.
        foreach (var spot in asked.SelectMany(a => a.Spots)) spot.Calls(part.buttonCallBack);
        // Five tabs make six entries, since the questions share the last one. First is 5 because
        // the lines of the tabs take 0 to 4. Whole shrinks each page to two thirds, so that it
        // fits the stage once that has come near.
        part.m_TabList =
        [
            .. tabs.Select(tab => Group(tab.Word, 0, 0, 0, 0, Later("right", Whole(tab.Page)))),
            Later(Whole([new TurnsWithQuestions { First = tabs.Length }, .. asked.Select(page => Later(page.Page))])),
        ];
        // One comes near to the computer, and is in the middle of what it shows.
        return On(Place.Library, Scene(part, [part.pos, TableEdge(-300), Laptop(0, 20, 960, Pic(Internet, 0, 0, 500)), .. part.m_TabList]));

        // After the stage has come near, two thirds of it are left.
        static Node Whole(params IEnumerable<IPiece?> there) => Group("view", 0, 0, World.Width, World.Height, there).Sized(2 / 3f);

        // Whoever is at a computer somewhere in the world.
        static Node AtHome(string who, float x, float y, float size, Place place) => AsOne(Oval(x, y, size + 36, size + 36, "#FFE27A"),
            Group("place", x, y, size, size, new Mask { Radius = size / 2 }, Landscape(new(place), size / 900), Friend(who, size * -.09f, Pose.Type, size / 720, size * -.38f)));

        // The cards fly one after another into the diary that Owl holds. Card 0 sets off at 2.7,
        // arrives at 3.1 and is gone at 3.2; card 1 sets off just as card 0 arrives. The leaving
        // time must stay later than the start plus the .4 of flight, or a card vanishes in the
        // air.
        static Node IntoTheDiary(int turn, float x, float y, float width, float height, params IEnumerable<Node> seen) =>
            Group("secret", x, y, 0, 0, [Box(0, 0, width, height, 20, Color.White, "#FFF3D6").Edged(10, "#E0B05C"), .. seen]).Moves(60, -130, 2.7f + turn * .4f, .4f).Leaves(3.2f + turn * .4f);

        // It hangs from above, or stands on the ground.
        static Node Sign(string word, float x, float y)
        {
            // The sign of y decides where the posts end: up beyond the top edge, or down on the
            // ground, which is also where a sign at exactly 0 would stand.
            var end = y > 0 ? 560 : -400;
            // Each post is centred halfway between sign and end and is as long as their distance:
            // at 440 that is 500 and 120, at -230 it is -315 and 170. The plank comes later and
            // covers where they meet.
            return AsOne([.. SideBySide(2, 260).Select(side => Box(x + side, (y + end) / 2, 18, Math.Abs(end - y), 6, "#B97F4A")), Plank(x, y, 470, 140), Box(x, y, 430, 104, 24, Color.White), Text(word, 88, x, y, 420, weight: 800)]);
        }
    }

    // Whoever passes by hears it, and Bear comes nearer and nearer.
    public Node V3() => TalkInPictures(
        View(Place.Kitchen, Mood.Evening, 1.4f,
            Friend("fox", -600, Pose.Shrug, 1.2f, -400).Feels(Feeling.Shy), Friend("bear", 0, Pose.Hold, 1.35f, -400, TomatoSoup), Friend("pip", 600, Pose.Laugh, 1.3f, -400)),
        ("fox", "Pip, my password is \"chicken soup\".", View(Place.Bedroom, Mood.Night, 1.9f,
            Pic(Peeping, 740, -40, 640), Together("fox", Pose.Whisper, "pip", -250, 1.8f, -760), Pic(Soup, 290, 330, 330))),
        ("pip", "Don't tell me! It's a secret!", View(Place.Bedroom, Mood.Night, 1.5f,
            Pic(Peeping, 720, -40, 700), Friend("fox", -650, Pose.Shoulders, 1.15f, -400), Friend("pip", 60, Pose.Ears, 2, -600).Feels(Feeling.Content))),
        ("fox", "But you're my best friend.", View(Place.Bedroom, Mood.Night, 1.3f,
            Pic(Peeping, 640, -10, 760), Together("fox", Pose.Hug, "pip", -280, 1.5f, -420))),
        ("pip", "Friends don't need it. Only your parents should know it.", View(Place.LivingRoom, Mood.Night, 1.4f,
            Friend("fox", -620, Pose.Hold, 1.25f, -400, "🔑").Feels(Feeling.Shy), Friend("pip", -130, Pose.Eyes, 1.4f, -400).Feels(Feeling.Content), Pic(Parents, 460, 40, 800).Mirrored())),
        ("fox", "All right. I've got a new one. Nobody will guess it!", View(Place.Kitchen, Mood.Evening, 1.3f,
            Friend("fox", -560, Pose.Type, 1.25f, -400), Pic(Peeping, 420, 30, 1000))),
        ("fox", "My password is \"tomato soup\", la-la-la!", View(Place.Kitchen, Mood.Evening, 1.3f,
            Friend("fox", -620, Pose.Sing, 1.3f, -400), Pic(Tomato, -170, 330, 330), Friend("pip", -130, Pose.Mouth, 1.1f, -400).Feels(Feeling.Surprised), Pic(Serving, 460, 30, 1000))));

    /// <summary>Its candles say how old the turtle is.</summary>
    static Node Cake(float x, float y, float size) => AsOne(Pic("🎂", x, y, size), Text("100", size * .42f, x, y + size * .36f, size, color: "#E8457A", weight: 800));

    // Fox sings in the bath, and whatever is asked for gets wet.
    public Node V7()
    {
        // Kept in variables because each is used twice, once in its page and once in an Instead,
        // which has to name the very node that gives way. A second one built alike would leave the
        // first in view.
        Node sofa = Near("sofa", -100, -150, 1000), singer = AsOne(Bath(-540, -210, 720, Friend("fox", -540, Pose.Sing, 1.1f, -330)), Pic("🎶", -230, 280, 210));
        // The second text of a page is its answer and has to equal the name of one of the spots.
        // In a spot, the first node is what can be seen at the start, and those after it are shown
        // once it is found. So whatever should remain is listed twice, like the laptop of the
        // first page. Pages that go on with Or spell out QuestionPage, since a bare new has no
        // type to call a method on.
        return AskOnPages(new LookThenTap(), Place.Bathroom, "jun",
        new("What's on the moon? How old do turtles get? Where do I look?", "internet", View(Place.Bathroom, Mood.Day, 1.4f,
            Friend("jun", -700, Pose.Think, 1.05f, -400).FacingRight(), Other("password", Password, -400, -250, 290), Spot("internet", 180, -90, 720, 560, Laptop(180, -90, 720, Pic(Internet, 0, 0, 330)),
                Laptop(180, -90, 720, Pic(Internet, 0, 0, 330)), Pic("🌕", -60, -10, 170).Moves(-170, 300, .1f, .6f).Grows(2, .1f, .6f), Pic("🐢", 420, -10, 170).Moves(540, 290, .3f, .6f).Grows(2, .3f, .6f), Friend("owl", 180, Pose.Cheer, .6f, 130).Meant()), Other("private", Private, 780))
            .Bare(Furnishing.Bath), "But ask Owl, too."),
        new QuestionPage("Fox sang it in the bath. Now he needs a new one.", "password", View(Place.Bathroom, Mood.Day, 1.6f,
            Other("soap", "🧼", 800, -240, 290), singer, Spot("password", 400, -170, 400, 380, Pic(Password, 400, -170, 400), new Instead { of = singer },
                Bath(130, -210, 1000, Friend("fox", 130, Pose.Mouth, 1.25f, -340)), Pic("🫧", 560, 300, 330).Comes(.1f), Friend("mouse", -640, Pose.Listen, 1.3f, -400).Comes(.3f))).Bare(Furnishing.Bath), "You shouldn't sing it, Fox!").Or("link"),
        new("Two of them are friends. Turn off the stranger!", "stranger", View(Place.LivingRoom, Mood.Evening, 1.4f,
            // They are only on screens, and those can be turned off.
            Calls("grandpa", -600, Friend("grandpa", 0, Pose.Wave, .8f, -300)),
            Calls("stranger", 0, Carl(0, Pose.Wave, .72f, -300), Box(0, 70, 540, 560, 40, "#3D4457", "#2A3042"), Pic("🔒", 0, 70, 300).Comes(.2f)),
            Calls("ice-cream man", 600, Friend("👨🏽‍🍳", 0, Pose.Hold, .72f, -300, "🍦"))), "A stranger with a big hat. Click, and he's gone!"),
        new QuestionPage("What did dinosaurs eat? Which page can tell me?", "website", View(Place.Bathroom, Mood.Day, 1.5f,
            Other("password", Password, -660), Spot("website", 130, -130, 460, 500, Pic(Dinosaurs, 130, -130, 460), Bath(130, -210, 1000, Pic("🦕", 130, 90, 820).Bobs(0, 60, .1f)), Pic("💦", -480, 130, 280).Comes(.3f), Pic("💦", 660, 250, 330).Comes(.4f))).Bare(Furnishing.Bath), "A dinosaur website! Now it's all wet.").Or(Website, Rockets),
        new("You've lost a sock. What do you do?", "search", View(Place.LivingRoom, Mood.Evening, 1.5f, sofa,
            Spot("sing", -700, Friend("fox", -700, Pose.Sing, 1, -400)), Spot("search", 30, -90, 620, 640, AsOne(Friend("mouse", 20, Pose.PointUp, 1.4f, -405), Pic(Search, 270, -130, 380)),
                // She lifts it on her back, and her tail sticks out.
                new Instead { of = sofa }, Friend("mouse", 230, Pose.Crawl, 1.4f, -385, "🧦").FacingRight(), Near("sofa", -100, -60, 1000).Turned(12),
                Stroke("M 84 268 C 30 296 -20 306 -75 322 S -150 392 -215 376 S -270 326 -312 352", 20, "#F58FA3")),
            Spot("eat", 800, Friend("panda", 800, Pose.Eat, .8f, -400))).Bare(Furnishing.Sofa), "Look under the sofa first."));
    }

    /// <summary>Somebody on a screen, and what it shows when he is found.</summary>
    static Node Calls(string name, float x, Node who, params IReadOnlyList<IPiece?> then) => Spot(name, x, 70, 540, 560, AsOne(Box(x, 70, 540, 560, 40, "#3D4457", "#2A3042"),
        Group("call", x, 70, 490, 510, new Mask { Radius = 24 }, Landscape(Place.Cave, .6f), who)), [.. then.Count == 0 ? then : [AsOne(then).At(x, 0)]]);

    // The penguins have come through the link, and hold the letters from then on.
    public Node V8()
    {
        // The two groups of three run in step: link, search, true. The string beside each word
        // holds letters that the word lacks, such as e and a for "link", to go among the cards.
        // Helped takes the length of the word as a number, which has to match the spelling,
        // because the board and its posts are measured by it.
        var spelling = SpellThem(
            (Taught("link", "Click! The link works.", "It's blue, and it takes you to another page."), "ea"),
            (Taught("search", "Search! Bear is sitting on them.", "<by=bear>Where are my socks? I must …"), "o"),
            (new("true", "✅", "<by=mei>True! I've checked it twice.", "It isn't wrong. It's …"), "oa")).AndThere(
            (Helped(new(Place.Snow), 4), Shown(-730, Pic(Link, 425, 390, 520), Friend("mouse", 0, Pose.Point, 1.5f, 0).FacingRight()),
                View(Place.Library, Mood.Evening, 1.5f, Door(180, isOpen: true), Friend("🐧", 670, Pose.Cheer, 1.05f, -400), Friend("mouse", -560, Pose.Cheer, 1.5f, -400))),
            // Somebody has been sitting on them all the time.
            (Helped(new(Place.LivingRoom) { Without = Furnishing.Sofa }, 6, Pic("scenery/sofa", -170, -190, 700), Pic("🧦", -295, -170, 140).Turned(-60), Friend("bear", -165, Pose.Sit, .8f, -335)), Shown(-770, Friend("mouse", 0, Pose.Hold, 1.15f, 0, Search).FacingRight()),
                View(new(Place.LivingRoom, Mood.Day) { Without = Furnishing.Sofa }, 1.5f, 0, 50, Pic("scenery/sofa", 100, -130, 1100), Pic("🧦", 100, -60, 330), Friend("bear", 700, Pose.Head, 1.1f, -400).Feels(Feeling.Shy), Friend("mouse", -620, Pose.Cheer, 1.5f, -400))),
            (Helped(new(Place.Beach, Mood.Evening), 4, Friend("mei", -700, Pose.Hold, 1.2f, Feet, HundredYears)), Shown(-240, Pic("✅", 0, 95, 200), Friend("🐢", 0, Pose.Cheer, .95f, 170).Meant()),
                View(Place.Beach, Mood.Evening, 1.5f, Friend("mei", -640, Pose.Hold, 1.2f, -400, HundredYears), Pic("✅", -60, -270, 280), Friend("🐢", -60, Pose.Cheer, 1.2f, -155).Meant(), Cake(510, -110, 600)))).Coloured("#8FD3F7", "#173A66");
        // Only children with a SpellPart are stages; anything else in the tree is left as it was
        // built.
        foreach (var stage in spelling.Children.Where(child => child.Get<SpellPart>() is not null))
        {
            // The word is centred on its board by the real number of letter places. The cards wait
            // a whole screen to the right of where they belong, out of sight until they slide in.
            var (part, word, letters) = (stage.Get<SpellPart>()!, stage["places"], stage["cards"]);
            (word.Position, letters.Position) = (new(Middle(word.Children.Count), Board), new(Penguins + World.Width / 2, -265));
            // Spacing is the gap between cards, not between their centres, so the width of a card
            // is taken off: at 150 wide the gap would be 58. The centres are then 208 apart, like
            // the penguins. It measures the first card and relies on the others being as wide.
            letters.Get<Row>()!.Spacing = new(Apart - letters[0].Width, 0);
            // What is said looks as it does on its tile.
            part.replies = [.. part.replies.Select(reply => reply.Length == 2 ? reply.ToLowerInvariant() : reply)];
            // They slide in, each with a letter.
            var penguins = Group("penguins", Penguins + World.Width / 2, 0, 0, 0, SideBySide(part.dragItemList.Length, Apart).Select((x, i) => Friend("🐧", x, Pose.Hold, .9f, Feet).Feels(Feeling.Happy).With(new LeapsWithLetter { letter = part.dragItemList[i] })));
            // Inserted at the index of the word, the penguins come before it in the tree, so the
            // word is drawn over them. They must be inside the stage, because LeapsWithLetter
            // looks upwards for its SpellPart. Penguin i holds card i, so the order of the cards
            // decides who leaps.
            stage.Add(penguins.Moves(Penguins, 0, 0, .5f), word.Index);
            // Same distance, start and duration as the penguins, so each letter stays with its
            // bearer on the way in.
            letters.Moves(Penguins, letters.Position.Y, 0, .5f);
            // What the word means covers them all.
            stage.Add(part.alive!);
        }
        return spelling;

        static Node Shown(float x, params IEnumerable<IPiece?> there) => Group("thing", x, Feet, 0, 0, there);

        // The word hangs on a board, and below it is room for the penguins.
        static Node Helped(Backdrop place, int word, params IEnumerable<IPiece?> there) => View(place, 1.3f, 0, 60,
            [.. SideBySide(2, word * 130).Select(x => Box(Middle(word) + x, 520, 14, 120, 4, "#B97F4A")), Plank(Middle(word), Board, word * 172 + 70, 210), .. there]);

        // The board is 172 wide per letter plus 70, so this keeps its right edge at 797 however
        // long the word is: 4 letters give a middle of 418, 6 give 246. With two letters or fewer
        // the middle would pass the penguins, and the limit of 505 holds it above them.
        static float Middle(int word) => Math.Min(Penguins, 762 - word * 86);
    }

    /// <summary>
    /// Board is the height of the word, Penguins the middle of their row once it has slid in, and
    /// Apart the distance between neighbours. Cards and penguins share the last two, or the letters
    /// would drift out of their hands.
    /// </summary>
    const float Board = 365, Penguins = 505, Apart = 208;

    public Node V9()
    {
        // Within V9 this function hides the constant of the same name, so the bubble with the
        // parents can't be reached by that name here. Each call makes new nodes, Mum 130 to the
        // left of x and Dad 150 to the right.
        Node Parents(float x) => AsOne(Friend("mum", x - 130, Pose.Wave, .95f, -400), Friend("dad", x + 150, Pose.Stand, .95f, -400));
        // The other words, as the child knows them.
        Node Known(string word, float x) => Other(word, Words.First(known => known.Text == word).Picture, x, -170, 390);
        // Ten pages, as many as there are locks below. Known throws if its word is not in Words,
        // so a misspelt name fails as the quiz is built. What Or adds may be a word, the name of a
        // drawing, or a whole spot, as with Bear shouting.
        var quiz = AskOnPages(Place.Night, "fox",
            new QuestionPage("You shouldn't tell anyone. It opens your computer.", "password", View(Place.Bedroom, Mood.Day, 1.5f,
                Known("website", -420), Spot("password", 150, -70, 480, 500, Pic(Password, 150, -60, 500), Friend("fox", 150, Pose.Stand, 1.3f, -400).OnFace(Pic("🔒", 0, 0, 0), .26f, .46f)), Known("search", 720))).Or("internet"),
            new("If a stranger writes to you, who should know?", "parents", View(Place.LivingRoom, Mood.Evening, 1.4f,
                Spot("friends", -430, AsOne(Friend("fox", -540, Pose.Wave, .85f, -400), Friend("rabbit", -320, Pose.Stand, .85f, -400))), Spot("parents", 240, -90, 620, 640, Parents(240), Friend("mum", -20, Pose.Clap, .95f, -400), Friend("jun", 245, Pose.Cheer, .8f, -400), Friend("dad", 500, Pose.Stand, .95f, -400)), Spot("stranger", 800, Carl(800, Pose.Wave, .75f, -400)))),
            new QuestionPage("A million computers, one big net!", "internet", View(Place.Space, Mood.Day, 1.3f,
                Known("private", -420), Spot("internet", 170, 20, 740, 600, Pic(Computers, 170, 20, 640), Pic(Internet, 170, 20, 620).Grows(1.15f, .1f, .4f).Wobbles(7, .6f).Wobbles(7, 1.2f)), Known("password", 720))).Or("link"),
            new QuestionPage("One touch, and you're on the moon's page.", "link", View(Place.Beach, Mood.Day, 1.4f,
                Known("password", -450), Spot("link", 180, -60, 520, 700, Door(180, isOpen: false, "moon"), Door(180, isOpen: true, "moon")), Spot("stranger", 710, Carl(710, Pose.Wave, .85f)))).Or("private"),
            new("Carl says he's your friend, but you've never met.", "stranger", View(Place.Street, Mood.Night, 1.5f,
                Spot("dad", -430, Friend("dad", -430, Pose.Wave, 1, -400).PutsOn("🕶️")), Spot("stranger", 150, -60, 460, 700, Carl(150, Pose.Wave, .95f, -400), Carl(150, Pose.Shoulders, 1.05f, -400), Pic("💌", 470, -290, 240).Turns(200, .2f, .6f)), Spot("grandpa", 720, Friend("grandpa", 720, Pose.Wave, 1, -400).PutsOn("🕶️")))),
            new QuestionPage("A cat with wings? What should you do before you believe it?", "search", View(Place.Hills, Mood.Day, 1.4f,
                Spot("clap", -430, Friend("fox", -430, Pose.Clap, 1.05f, -400)), Spot("search", 60, -80, 480, 620, Friend("mei", 60, Pose.Hold, 1.1f, -400, Search), Friend("mei", 60, Pose.Laugh, 1.1f, -400), Friend("🐈", 440, Pose.Sit, .95f, -400), Pic("🪽", 270, -320, 190), Pic("🪽", 620, -320, 190)))).Or(Spot("shout", 0, Friend("bear", 0, Pose.Shout, 1.1f, -400))),
            new("Your address isn't for everyone. Which of these is private?", "private", View(Place.Garden, Mood.Evening, 1.3f,
                Known("internet", -420), Spot("private", 190, 0, 600, 780, Near("cottage", 190, 10, 820), Near("cottage", 190, 10, 820), Pic("🔒", 190, -190, 400).Comes(.1f)), Known("website", 740))),
            new QuestionPage("It has a title, a picture, and a lot about rockets.", "website", View(Place.Room, Mood.Evening, 1.3f,
                Known("password", -450), Spot("website", 140, 0, 860, 560, Laptop(140, -10, 700, Pic(Rockets, 0, 0, 390)), Laptop(140, -10, 700, Pic(Rockets, 0, 0, 390)), Pic("🚀", 140, 0, 250).Moves(640, 230, .1f, .7f).Grows(1.5f, .1f, .7f), Pic("💨", 425, 40, 170).Comes(.6f)), Known("search", 780))).Or("private"),
            new QuestionPage("\"Chicken soup\", \"tomato soup\": what did I tell everybody?", "password", View(Place.Kitchen, Mood.Day, 1.6f,
                Known("search", -420), Spot("password", 160, -60, 480, 480, Pic(Password, 160, -50, 500), Friend("fox", 160, Pose.Eat, 1.2f, -400, "soup").Feels(Feeling.Shy)), Other("website", Dinosaurs, 720, -170, 390))).Or("private"),
            new QuestionPage("Bear mustn't read it! Which of these is private?", "private", View(Place.Bedroom, Mood.Night, 1.5f,
                Known("internet", -420), Spot("private", 160, -70, 460, 560, Pic(Diary, 160, -110, 540), Friend("fox", 10, Pose.Hold, 1.1f, -400, Diary), Friend("bear", 385, Pose.Eyes, 1.05f, -400).Feels(Feeling.Content)), Other("website", Rockets, 765, -170, 390))).Or(RecipeBook));
        // With each answer Fox puts one more lock on his door, until he can't get in himself.
        const float x = -775;
        // The door goes with 0 and the locks below with 1 to 10, one for each question. A question
        // more or less means changing the number of locks, both here and in the closing picture.
        quiz.Add(Group("door", 0, 0, 0, 0, Near("door", x, -60, 700)).With(0));
        // Two columns of five, centred on the door: the columns lie at -830 and -720. The names
        // count from 0 and the numbers from 1, since the first lock belongs to the first answer.
        foreach (var (i, at) in InRows(10, 2, 110, 116, x, -60).Index()) quiz.Add(Group($"lock {i}", at.X, at.Y, 0, 0, Pic("🔒", 0, 0, 104)).With(i + 1));
        // The closing picture repeats the ten locks in the same two columns, set wider because its
        // door is larger.
        return WithCounter(quiz, quiz.Get<CardQuizPart>()!,
            View(Place.Street, Mood.Night, 1.5f, [Near("door", 260, 0, 860), .. InRows(10, 2, 160, 150, 260, 0).Select(at => Pic("🔒", at.X, at.Y, 150)), Friend("fox", -330, Pose.Head, 1.25f, -400).FacingRight(), Carl(640, Pose.Laugh, .9f, -400)]))
            .Ends("fox", "Knock, knock! The password is … I won't say it!");
    }
}

/// <summary>Whoever held the letter that was missing leaps up to the board.</summary>
public sealed class LeapsWithLetter : Component
{
    /// <summary>
    /// The card that this penguin carries. V8 sets it as it makes the component, and OnFrame reads
    /// it without a check, so it must not be left empty.
    /// </summary>
    public Node? letter;
    bool leapt;

    protected override void OnFrame()
    {
        // Nothing announces that a card was put down, so each frame looks at where it hangs now:
        // once its parent is one of the slots, the letter is on the board. After the leap the
        // first test ends the method at once, without a search up the tree.
        if (leapt || !Node.Above<SpellPart>()!.slotItemList.Contains(letter!.Parent)) return;
        // Set before anything moves. Otherwise the next frame would start another leap and take a
        // place in mid-air for home.
        leapt = true;
        (Node.Get<Actor>()!.Pose, Node.Get<Actor>()!.Feeling) = (Pose.Wave, Feeling.Happy);
        // Read only now, when the penguin is about to leave the ground, so that it lands where it
        // stood.
        var home = Node.Position;
        // Up by 250 in .35, slowing towards the top.
        Node.MoveTo(home + new Vector2(0, 250), .35f).Ease(Ease.Out);
        // The wait counts from the start of the leap, so the penguin hangs in the air for .15 and
        // is back at .85. A wait shorter than the rise would begin the fall before the top is
        // reached.
        After(.5f, () => Node.MoveTo(home, .35f).Ease(Ease.In));
    }
}
