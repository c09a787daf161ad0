/*
 * Builds a lesson about the internet from nine tasks, V1 to V9, each of which returns a fresh Node
 * tree when it is called. Paint registers the drawn pictures first, when the module loads, so that
 * the tasks can name them by the string constants just as they name emoji. V1 tells the story, and
 * later tasks take up its words, pictures and jokes. The tasks hand plain data to shared builders,
 * where a question finds its answer by the word that names a card. V2 is put together by hand
 * around a C11_L20_V2 part, which opens the tabs and then asks about them.
 */
using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Rabbit has won a million carrots in a game that she never played. Pip writes back and asks one small question.</summary>
public sealed class C11_L20 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Clever on the internet", "🌐");

    /// <summary>
    /// The order follows V1 to V9: the living room is first because Home draws it for V1, the
    /// library is second for V2, the street fourth for V4 and the classroom seventh for V7. Moving
    /// a task means moving its entry here and in Hosts.
    /// </summary>
    public override Place[] Places =>
    [
        Place.LivingRoom,
        Place.Library,
        Place.Bedroom,
        Place.Street,
        Place.Museum,
        Place.Space,
        Place.Classroom,
        Place.Room,
        Place.Night,
    ];

    /// <summary>
    /// Goes by position like Places, nine entries for nine tasks. The second is the owl who speaks
    /// all the lines of V2, and the last is the fox who ends V9.
    /// </summary>
    public override string[] Hosts => ["pip", "owl", "pip", "mum", "mei", "mouse", "jun", "pip", "fox"];

    /// <summary>
    /// These strings are keys: a picture is found only if the text given to Pic or to a card equals
    /// the text it was painted under, so use the constants and not copies. Search and Parents are
    /// plain emoji and need no painting; the other seven are registered in Paint.
    /// </summary>
    const string Internet = "Earth in a net",
        Website = "page about whales",
        Password = "six stars",
        Search = "🔎",
        Link = "finger on blue words",
        Stranger = "man without a face",
        Private = "diary with a lock", Parents = "👨‍👩‍👧", WingedCat = "cat with wings";

    /// <summary>
    /// The runtime calls a module initializer by itself, before other code of the module is used,
    /// so no task has to ask for it. It must stay static, without parameters or result, and at
    /// least internal, or it won't compile. Each picture is handed over as a function that makes
    /// its pieces.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // Three flat ovals turned by 0, 60 and 120 degrees make an even net, because an oval looks
        // the same again after 180. The computers stand on a circle of radius 245, one every 60
        // degrees: i = 0 is at (245, 0) and i = 1 at about (122, 212).
        Sprite.Paint(Internet, () =>
        [
            Pic("🌍", 0, 0, 400),
            .. new[] { 0, 60, 120 }.Select(turn => AsOne(Oval(0, 0, 580, 210, Color.Clear).Edged(12, "#37B8F0")).Turned(turn)),
            .. Enumerable.Range(0, 6).Select(i => Pic("💻", 245 * MathF.Cos(i * MathF.PI / 3), 245 * MathF.Sin(i * MathF.PI / 3), 120)),
        ]);
        // The three grey lines grow shorter but keep one left edge, since each moves left by half
        // of what it loses. Widths 420, 360 and 300 at x 0, -30 and -60 all begin at -210. Change
        // the 30 and the 60 together.
        Sprite.Paint(Website, () =>
        [
            Box(0, 0, 540, 580, 40, Color.White, "#E9F4FF").Edged(12, "#5C8FD8"),
            Text("Whales", 96, 0, 205, 480, color: "#2B63B8", weight: 800),
            Pic("🐋", 0, 20, 290),
            .. Enumerable.Range(0, 3).Select(i => Box(i * -30, -150 - i * 44, 420 - i * 60, 20, 10, "#B7C9DF")),
        ]);
        // The stars are set 30 lower than the middle of their box, because an asterisk is drawn in
        // the upper part of its line and would otherwise seem to float.
        Sprite.Paint(Password, () =>
        [
            Pic("🔑", 0, 130, 330),
            Box(0, -140, 570, 190, 50, Color.White, "#E9F4FF").Edged(14, "#5C8FD8"),
            Text("******", 170, 0, -170, 540, 190, weight: 800),
        ]);
        // The thin bar under the word has the same blue as the text, and together they look like a
        // link. The finger comes last so that it lies over both.
        Sprite.Paint(Link, () =>
        [
            Box(0, 90, 570, 330, 40, Color.White, "#E9F4FF").Edged(12, "#C3D4E8"),
            Text("penguins", 112, 0, 110, 520, color: "#1C62F2", weight: 800),
            Box(0, 42, 440, 12, 6, "#1C62F2"),
            Pic("👆🏻", 70, -130, 320),
        ]);
        // The order of the pieces makes the figure. The head reaches up to 220 (60 + 320 / 2), and
        // the brim, which starts at 132, and the hat are drawn after it to cover its top. A
        // question mark stands where the face would be.
        Sprite.Paint(Stranger, () =>
        [
            Cut("M -260 300 Q -250 40 0 30 Q 250 40 260 300 Z", 30, "#8A93A6", "#5F6779"),
            Oval(0, 60, 290, 320, "#A9B1C2", "#8A93A6"),
            Text("?", 230, 0, 40, 200, 260, Color.White, weight: 800),
            Pill("brim", 0, 165, 480, 66, "#3D4457"),
            Box(0, 225, 280, 150, 40, "#4D556B", "#3D4457"),
        ]);
        // The lock follows the diary so that it is painted on top of it.
        Sprite.Paint(Private, () => [Pic("📔", 0, 20, 560), Pic("🔒", 90, -110, 290)]);
        // Both wings come before the cat, so its body hides where they begin. The right wing is
        // the left one mirrored at the opposite x.
        Sprite.Paint(WingedCat, () => [Pic("🪽", -190, 50, 290), Pic("🪽", 190, 50, 290).Mirrored(), Pic("🐈", 0, -40, 420)]);
    }

    /// <summary>A computer whose screen is large enough for a child to read.</summary>
    static Node Laptop(float x, float y, float width, params IEnumerable<Node> seen) => Group("laptop", x, y, width, width * .62f,
    [
        Box(0, width * -.36f, width * 1.16f, width * .08f, 20, "#C3CEDF", "#97A6BF"),
        Box(0, 0, width, width * .64f, 36, "#3D4457", "#2A3042"),
        Box(0, 0, width * .94f, width * .57f, 18, "#F6FAFF", "#E1EEFC"),
        .. seen,
    ]);

    /// <summary>
    /// Keeps all the pages of V1 in one room. The parameter takes either a list of pieces or one
    /// ready collection, and V1 uses both forms.
    /// </summary>
    static Node Home(params IEnumerable<IPiece?> with) => Page(Place.LivingRoom, with);

    /// <summary>
    /// Each page pairs its spoken lines, one or more, with a picture. The falling carrots are
    /// placed by i % 11 for the column and i / 11 for the row: carrot 25 lands in column 3 of row
    /// 2, at (216, -110), and starts at 1.3 seconds. Thus they fall one after another and fill the
    /// rows from the bottom. On the robot's page the three dots come at .2, .7 and 1.2 and leave at
    /// 1.9, just when "Oops." appears; change those two times together.
    /// </summary>
    public Node V1() => Story(
        ([("rabbit happy", "I've won! I've won a million carrots!")],
            Home([
                Friend("rabbit", -220, Pose.Cheer, 1.3f),
                Laptop(380, -60, 620, Pic("🏆", 0, 20, 190), Pic("🥕", -170, 0, 130), Pic("🥕", 170, 0, 130)),
            ])),
        ([("fox surprised", "A million? Where will you sleep?")],
            Home(
            [
                Pic("🛏️", 640, -190, 330),
                .. Enumerable.Range(0, 44).Select(i => Pic("🥕", -60 + i % 11 * 92, 560, 150)
                    .Moves(-60 + i % 11 * 92, -300 + i / 11 * 95, .3f + i * .04f, .5f)),
                Friend("fox", -520, Pose.Shoulders, 1.3f),
            ])),
        ([("rabbit", "\"Click this link and type your password.\"")],
            Home(Friend("rabbit", -640, Pose.Point, 1.2f), Laptop(230, 30, 960, Pic(Link, -220, 0, 400), Pic(Password, 220, 0, 400)))),
        ([("pip worried", "Is it true? Let's check."), ("pip", "Who wrote that?")],
            Home(
                Pic("⌨️", 120, -230, 900),
                Friend("pip", 120, Pose.Jump, 1.2f, -150),
                Friend("rabbit", -700, Pose.Head, 1.15f).Feels(Feeling.Surprised))),
        ([("rabbit", "\"Your dear friend Carl.\" I don't know a Carl.")],
            Home(Friend("rabbit", -600, Pose.Think, 1.25f), Laptop(260, 30, 900, Pic(Stranger, 0, 10, 460)))),
        ([("owl", "Then he's a stranger. Never tell him your password!")],
            Home(
                Friend("owl", -260, Pose.PointUp, 1.35f),
                Pic(Stranger, 330, -40, 500),
                Friend("rabbit", 760, Pose.Mouth, 1.05f).Feels(Feeling.Scared))),
        ([("pip", "Dear Carl, what game did Rabbit play?")],
            Home(Friend("pip", -180, Pose.Type, 1.4f), Friend("rabbit", 330, Pose.Clap, 1.15f), Friend("owl", 700, Pose.Think, 1.1f))),
        ([("robot", "… … … Oops.")],
            Home(
                Laptop(0, 30, 1000,
                [
                    .. SideBySide(3, 190).Select((x, i) => Oval(x, 0, 110, 110, "#8FA6C6").Comes(.2f + i * .5f).Leaves(1.9f)),
                    Text("Oops.", 230, 0, 0, 900, 300, weight: 800).Comes(1.9f),
                ]))),
        ([("pip proud", "You can't win a game that you never played!")],
            Home(Friend("pip", -260, Pose.PointUp, 1.45f), Pic(Stranger, 420, -120, 420).Moves(1400, -120, 2.6f, .9f))),
        ([("mum happy", "If a stranger writes to you, tell your parents. Well done!")],
            Home(Together("mum", Pose.Hug, "rabbit", -60, 1.2f), Friend("pip", 620, Pose.Cheer, 1.2f))),
        ([("rabbit sad", "So … no carrots at all?")],
            Home(
                Friend("rabbit", -260, Pose.Shoulders, 1.4f),
                Pic("🚪", 480, -50, 620),
                Pic("🔔", 480, 330, 170).Turns(24, .9f, .2f).Turns(-24, 1.2f, .2f).Turns(0, 1.5f, .2f))),
        ([("fox happy", "You've won one. And this one is real!")],
            Home(
                Friend("fox", -380, Pose.Point, 1.3f),
                Pic("🥕", 80, -30, 470),
                Pic("🎀", 60, 10, 190),
                Friend("rabbit", 600, Pose.Cheer, 1.25f).Feels(Feeling.Happy))));

    /// <summary>
    /// The two tables drive everything here. A Word in tabs is the label on the tab, the name of
    /// its group and the name of its answer card, so each Answer in asked has to repeat one of them
    /// letter for letter. The questions come in another order than the tabs, which keeps the child
    /// from simply tapping from left to right.
    /// </summary>
    public Node V2()
    {
        (string Word, Sprite Picture, string Line, Node[] Page)[] tabs =
        [
            ("internet", "🌍", "The internet joins millions of computers, all over the world.",
                [
                    Pic("world map", 0, -10, 800),
                    .. new[]
                    {
                        (-250, 60),
                        (-150, -90),
                        (10, 70),
                        (60, -60),
                        (190, 80),
                        (270, -110),
                    }.Select((at, i) => Pic("💻", at.Item1, at.Item2, 110).Comes(.3f + i * .3f)),
                ]),
            ("search", Search, "You can search for anything. Even for Grandpa's glasses!",
                [
                    Box(-60, 110, 560, 100, 50, Color.White).Edged(8, "#5C8FD8"),
                    Text("glasses?", 66, -100, 110, 400, weight: 800),
                    Pic(Search, 160, 110, 86),
                    Friend("grandpa", 400, Pose.Shoulders, .58f, -235).OnFace(Pic("👓", 0, 0, 0), -.44f, .8f),
                ]),
            ("website", "🐋", "This is a website about whales. Hello, whale!",
                [
                    Text("Whales", 84, 60, 150, 500, color: "#2B63B8", weight: 800),
                    Pic("🐋", 60, -60, 330).Moves(60, -20, .5f, .8f),
                    .. new[] { 380, 420 }.Select((x, i) => Box(x, -20 - i * 50, 230 - i * 80, 20, 10, "#B7C9DF")),
                ]),
            ("link", "🔗", "A link is a door to the next page.",
                [
                    Text("penguins", 86, -30, 20, 420, color: "#1C62F2", weight: 800),
                    Box(-30, -32, 330, 10, 5, "#1C62F2"),
                    Pic("👆🏻", 20, -130, 150),
                    Pic("🚪", 380, -10, 330),
                    Pic("🐧", 380, -60, 190).Comes(1.3f),
                ]),
            ("private", "🔒", "My name, my street, my photos: that's private.",
                [Pic("📔", -80, 0, 290), Pic("🏠", 180, 20, 210), Pic("🖼️", 400, 10, 210), Pic("🔒", 160, -120, 190).Comes(1.6f)]),
        ];
        (string Line, string Answer)[] asked =
        [
            ("Pip wants to know how old turtles get. What does she do?", "search"),
            ("It opens the next page like a door.", "link"),
            ("Owl doesn't show it to everybody.", "private"),
            ("Millions of computers hold hands.", "internet"),
            ("A whole page about the biggest animal!", "website"),
        ];
        // With five tabs introSectionCount is 3, and LastSection adds one and gives 4, the index
        // of the last tab. Lacks then wants at least 4 + 2 = 6 entries in m_TabList: five tabs and
        // the answers. Taking the count from tabs.Length keeps this right when a tab is added.
        var part = new C11_L20_V2
        {
            introSectionCount = tabs.Length - 2,
            isButtonGroup = true,
            answerList = [.. asked.Select(a => a.Answer)],
            rightAudio = "fx:right",
            pos = Group("middle", 0, 0, 0, 0),
        };
        // The lines for the tabs must come first and in tab order, since Init plays the content
        // with the number of the section. After those five come the five questions, in the same
        // order as answerList.
        Tell(part, [.. tabs.Select(t => ("owl", t.Line)), .. asked.Select(a => ("owl", a.Line))]);
        // Zip pairs these with tabs by position, so the order must be that of the words in tabs.
        // Zip also stops at the shorter list: a tab without a card here would lose its answer
        // without any error.
        Sprite[] cards = [Internet, Search, Website, Link, Private];
        // Filled only after part exists, because each answer card is tied to part.buttonCallBack.
        // Every tab is drawn pale and holds a second, white one with its page under the name
        // "right", which Lacks looks for. The answers must stay last: when section 4 is done,
        // BeginQuestions shows the entry at sectionNo + 1, which is 5. They cover the same 1170 by
        // 460 panel as the pages, so they take the place of the last page.
        part.m_TabList =
        [
            .. tabs.Select((tab, i) => Group(tab.Word, 0, 0, 0, 0,
                Tab(i, "#C9DCF2"),
                Later("right",
                    AsOne(
                    [
                        Tab(i, Color.White),
                        Box(0, -15, 1170, 460, 24, Color.White),
                        Friend("owl", -455, Pose.Point, .5f, -235),
                        .. tab.Page,
                    ])))),
            Later(Group("answers", 0, 0, 0, 0,
            [
                Box(0, -15, 1170, 460, 24, Color.White, "#E9F4FF"),
                .. tabs.Zip(cards).Zip(InRows(5, 3, 300, 215, 95, -10), (t, at) => Answer(t.First.Word, t.Second, at)),
                Friend("owl", -455, Pose.Think, .5f, -235),
            ])),
        ];
        // After the stage has come near, so much of it is left: 1280 by 720.
        return On(Place.Library, Scene(part,
        [
            part.pos,
            Box(0, 10, 1250, 690, 50, "#3D4457", "#2A3042"),
            Box(0, 10, 1190, 630, 24, "#AFC8E6", "#9DB9DB"),
            .. part.m_TabList,
        ]));

        // Tabs are 220 wide and 232 apart, which leaves gaps of 12; the five run from x -465 to
        // 463. The body is 74 high around y 242 and so reaches down to 205, while the page's top
        // edge is at 215. The overlap of 10 lets an open white tab grow into its white page
        // without a gap.
        Node Tab(int i, Color colour) => Group("tab", -465 + i * 232, 242, 220, 66,
            Box(0, 0, 220, 74, 22, colour), Pic(tabs[i].Picture, -78, 2, 46), Text(tabs[i].Word, 36, 26, 2, 150, weight: 800));

        // The group's name is what tells one card from another, so it must be the word used in
        // asked. The white card lies at the bottom, then the mark for a right answer and the
        // picture, and the sign for a wrong one comes last so that the picture can't hide it.
        Node Answer(string word, Sprite picture, Vector2 at) => Group(word, at.X, at.Y, 200, 200,
            new Shape { Color = Color.White, Radius = 30, Shadow = 8 },
            RightMark(200, 200), Pic(picture, 0, 0, 172), WrongSign(120)).Calls(part.buttonCallBack);
    }

    /// <summary>
    /// Each entry holds the speaker with a mood or pose, the line, and how the other one behaves
    /// meanwhile. Both soups are quoted again in a question of V9, so change them in both places.
    /// </summary>
    public Node V3() => Dialogue(
        ("fox whispers", "Pip, my password is \"chicken soup\".", "pip listens"),
        ("pip surprised ears", "Don't tell me! It's a secret!", "fox shoulders"),
        ("fox surprised", "But you're my best friend.", "pip thinks"),
        ("pip friendly", "Friends don't need it. Only your parents may know it.", "fox listens"),
        ("fox types", "All right. I've got a new one. Nobody will guess it!", "pip eyes"),
        ("fox sings", "My password is \"tomato soup\", la-la-la!", "pip surprised falls"));

    /// <summary>
    /// Five scenes are told first, and the three questions rest on them: Jun's letter, the address
    /// and the cat. Each question gives the name of one of the four cards and what is said after a
    /// right answer. "password" is never the answer; it's only there to choose from.
    /// </summary>
    public Node V4() => LookFirst.ThenTap(Place.Street, Staging.WashingLine,
        [
            ("zarir", "Jun, a letter! \"Hi! Where do you live?\"",
                Page(Place.Street,
                    Friend("zarir", -420, Pose.Hold, 1.25f, holds: "📱"),
                    Pic(Stranger, 200, 0, 460),
                    Friend("jun", 700, Pose.Think, 1.15f))),
            ("jun", "I don't know you. I'm going to ask Mum.",
                Page(Place.Street, Friend("jun", -420, Pose.Run, 1.25f).Walks(120, .8f), Friend("mum", 560, Pose.Wave, 1.15f))),
            ("mum", "You were right not to answer. Our address is private.",
                Page(Place.Street,
                    Friend("mum", -330, Pose.Phone, 1.2f),
                    Pic("🏠", 230, -60, 420),
                    Pic("🔒", 330, -170, 220).Comes(1),
                    Friend("jun", 740, Pose.Cheer, 1.1f))),
            ("zarir happy", "Look at my photo! A cat with wings!",
                Page(Place.Street,
                    Friend("zarir", -460, Pose.Cheer, 1.25f),
                    Panel("photo", 260, 60, 620, 600, Color.White, Pic(WingedCat, 0, 0, 540)))),
            ("mei", "Can that be true? I'll check … No, they're glued on.",
                Page(Place.Street,
                    Friend("mei", -480, Pose.Hold, 1.25f, holds: Search),
                    Pic("🐈", 240, -150, 420),
                    Pic("🪽", 40, -100, 240).Moves(-20, -330, 1.2f, .6f),
                    Pic("glue", 620, -250, 190))),
        ],
        [("search", Search), ("stranger", Stranger), ("password", Password), ("private", Private)],
        ("Jun has never met him, and he asks about his house.", "stranger", "Right. Jun told his mum at once."),
        ("Your street and your school aren't for everybody. They're …", "private", "Yes. Keep the door closed."),
        ("How did Mei find out about the cat?", "search", "She looked in three places."));

    /// <summary>
    /// Each sentence contains its word in just the form that stands on the card, as in "Touch the
    /// link" for "link". Keep that when you change a sentence, because the child reads the word in
    /// it.
    /// </summary>
    public Node V5() => ReadTheCard(
    [
        new("internet", Internet, "Not everything on the internet is true.", ""),
        new("website", Website, "This website is all about whales.", ""),
        new("password", Password, "My password has twelve letters. That's all I'll say!", ""),
        new("search", Search, "Can penguins fly? I'll search and check.", ""),
        new("link", Link, "Touch the link, and you're on the moon.", ""),
        new("stranger", Stranger, "He's friendly, but he's a stranger.", ""),
        new("private", Private, "My street is private.", ""),
    ]);

    /// <summary>
    /// Has the same seven words and pictures as V5 in the same order, but new sentences, so that
    /// the child can't answer from memory. A word added to one list belongs in the other, too.
    /// </summary>
    public Node V6() => NameThem(
    [
        new("internet", Internet, "The internet never sleeps.", ""),
        new("website", Website, "Our school has a website.", ""),
        new("password", Password, "A good password is long.", ""),
        new("search", Search, "Let's search for a pancake recipe.", ""),
        new("link", Link, "This link leads to a quiz.", ""),
        new("stranger", Stranger, "A stranger needn't know my name.", ""),
        new("private", Private, "Diaries are private, Jun!", ""),
    ], tells: true);

    /// <summary>
    /// The table top spans y -130 to -90, and its legs reach up to -125, so no gap shows between
    /// them. Stranger and password stand on it: 30 - 270 / 2 and 20 - 250 / 2 both give -105, a
    /// little below the table's upper edge. If you change a size, change its y as well. Each of the
    /// five things is the answer to one question.
    /// </summary>
    public Node V7() => Asking.Where(new(Place.Classroom),
        [
            Friend("jun", -760, Pose.Point, 1.05f),
            Box(190, -110, 1300, 40, 20, "#D9A06B", "#B98552"),
            Box(-340, -240, 40, 230, 10, "#B98552"),
            Box(720, -240, 40, 230, 10, "#B98552"),
        ],
        [
            ("internet", Internet, -330, 220, 330),
            ("search", Search, 150, 240, 270),
            ("website", Website, 620, 240, 330),
            ("stranger", Stranger, -100, 30, 270),
            ("password", Password, 350, 20, 250),
        ],
        ("Ask a million computers: the moon, turtles, soup.", "internet", "But ask Owl, too."),
        ("Fox sang it in the bath. Now he needs a new one.", "password", "You shouldn't sing it, Fox!"),
        ("Who was Carl?", "stranger", "With a very big hat."),
        ("Its first words are: \"Welcome to the world of whales!\"", "website", "And no whale can type."),
        ("You lose a sock, or you want to find a word. What do you do?", "search", "Look under the sofa first."));

    /// <summary>
    /// The string after each card holds letters that don't occur in its word: no e or a in "link",
    /// no o in "search", no o or a in "true". A letter that does occur would be right and wrong at
    /// once. The last text of a card is a clue and mustn't contain the word itself.
    /// </summary>
    public Node V8() => SpellThem(
        (new("link", Link, "Click! The link works.", "Touch the blue words. What are they?"), "ea"),
        (new("search", Search, "Search! I've found it.", "Where's my answer? Let's …"), "o"),
        (new("true", "✅", "True! I've checked it twice.", "It isn't wrong. It's …"), "oa")).Coloured("#4A5470", Color.White);

    /// <summary>
    /// Ten questions go to eight words, so "password" and "parents" are asked for twice and the
    /// others once. Every answer must be the name of a card in the list above. The fox speaks the
    /// ending, as the last entry of Hosts says.
    /// </summary>
    public Node V9() => ClosingCards(Staging.Lanterns, Grows.House,
        [
            ("internet", Internet),
            ("website", Website),
            ("password", Password),
            ("search", Search),
            ("link", Link),
            ("stranger", Stranger),
            ("private", Private),
            ("parents", Parents),
        ],
        ("You shouldn't tell anyone. It opens your computer.", "password"),
        ("If a stranger writes to you, who should know?", "parents"),
        ("A million computers, one big net!", "internet"),
        ("One touch, and you're on another page.", "link"),
        ("Carl says he's your friend, but you've never met.", "stranger"),
        ("A cat with wings? Before you believe it, you …", "search"),
        ("Your address isn't for everyone. It's …", "private"),
        ("The page has a title, a picture and a whale.", "website"),
        ("\"Chicken soup\", \"tomato soup\": what did Fox tell everybody?", "password"),
        ("They help you when something on the screen feels wrong.", "parents")).Ends("fox", "Knock, knock! The password is … I won't say it!");
}
