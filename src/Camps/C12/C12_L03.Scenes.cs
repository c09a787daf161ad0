/*
 * Holds the lesson's nine scenes, V1 to V9, with the places, hosts and drawings they use. Paint
 * registers drawings under names when the module loads, and the scenes fetch them by those names.
 * The scenes with exercises follow one path: a table of rows is turned into parallel lists on a
 * part, a node is made for each row, and Scene or a similar helper joins part and nodes into the
 * tree that is returned. Nodes wrapped in Later wait until they are needed. Position and name are
 * the ties between part and nodes, so rows, pictures and answer names have to change together.
 */
using System.Runtime.CompilerServices;
using static Kestova.Camps.PhotoCards;

namespace Kestova.Camps;

/// <summary>Fox sells ice cream, and his price climbs with the sun. In the end everything melts, and everybody drinks it with a straw.</summary>
public sealed class C12_L03 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Up and down", "📈");

    /// <summary>
    /// Goes by position, like Hosts: the first place belongs to V1 and the ninth to V9. The beach
    /// is there twice because V1 and V8 both play on it. A scene moved to another place needs its
    /// entry changed here as well as in its own method.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Beach,
        Place.Classroom,
        Place.Hills,
        Place.Kitchen,
        Place.Laboratory,
        Place.Station,
        Place.Street,
        Place.Beach,
        Place.Market,
    ];

    /// <summary>
    /// One host per scene in the order of Places; the fifth, the robot, belongs to V5 in the
    /// laboratory.
    /// </summary>
    public override string[] Hosts => ["fox", "owl", "jun", "owl", "robot", "rabbit", "snail", "fox", "bear"];

    /// <summary>
    /// Keys, not captions: a string turns into a Sprite without a cast, so a misspelt name still
    /// compiles. Paint draws all of these but Degree, which names a thermometer by its number as V3
    /// does with "thermometer 35".
    /// </summary>
    const string Rise = "balloon goes up", Fall = "leaf comes down", Debt = "I owe Owl", Degree = "thermometer 30", Stand = "ice cream stand", Lake = "pink lake", Empty = "empty purse";

    /// <summary>
    /// A module initializer runs before other code of the module touches its types or fields, so
    /// the names are known before a scene asks for them. The language wants it static, without
    /// parameters and without a result. Reading Amounts here is fine, as static fields are set
    /// before their first use.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // Balloon and arrow together stand for the word. The plain balloon without the arrow is
        // used where the thing itself is meant, as in V3 and V8.
        Sprite.Paint(Rise, () => [Pic("🎈", -80, 20, 500), Pic("⬆️", 200, 60, 210)]);
        Sprite.Paint(Fall, () => [Pic("🍂", -80, -60, 440), Pic("⬇️", 200, 60, 210)]);
        // The same paper as "debt $10", under a name of its own; a change to the sum in the story
        // has to reach this line too.
        Sprite.Paint(Debt, 512, () => Note("$10"));
        // Names such as "debt $15" are put together again in V4 from the answer, and V5 spells
        // them out. The loop variable is new in each round, so every note keeps its own amount
        // even if it is drawn much later.
        foreach (var amount in Amounts) Sprite.Paint($"debt {amount}", 512, () => Note(amount));
        // Five strips of 112 make 560, exactly the width of the counter. With an odd number of
        // strips the roof begins and ends in red.
        Sprite.Paint(Stand, () =>
        [
            Flat("counter", 0, -170, 560, 240, "#FFB5C8", 30),
            .. SideBySide(5, 112).Select((x, i) => Flat("roof", x, 200, 112, 130, i % 2 == 0 ? Color.Red : Color.White, 30)),
            Flat("post", -240, 30, 26, 260, "#C98E5C", 8),
            Flat("post", 240, 30, 26, 260, "#C98E5C", 8),
            Pic("🍦", -110, 20, 190),
            Pic("🍨", 90, 0, 170),
        ]);
        Sprite.Paint(Lake, () =>
        [
            Pill("pink", 0, 0, 590, 210, "#FFB5D8"),
            Pill("light", -120, 30, 200, 50, "#FFE3F0"),
            Pic("🍓", 140, 10, 90),
        ]);
        Sprite.Paint(Empty, () => [Pic("👛", 0, -60, 460), Pic("🪰", 150, 190, 130)]);
    }

    /// <summary>
    /// Feeds both the painted notes and the four panels in V4, which lie in this order from left to
    /// right. An answer in V4 must be one of these strings, or it has neither a panel nor a note.
    /// </summary>
    static readonly string[] Amounts = ["$5", "$10", "$15", "$20"];

    /// <summary>
    /// Turns the paper alone and leaves words, owl and amount level, so that the note looks loose
    /// but reads easily.
    /// </summary>
    static Node Note(string amount) => Group("", 0, 0, 600, 600,
        Flat("paper", 0, 0, 520, 560, "#FFF3D6", 26).Turned(4),
        Text("I owe", 92, 0, 170, 460, weight: 800),
        Pic("🦉", 0, 30, 210),
        Text(amount, 160, 0, -165, 460, color: Color.Red, weight: 800));

    /// <summary>The beach, with light on whoever speaks at that place.</summary>
    static Node Beach(float speaker, params IEnumerable<IPiece?> with) =>
        Page(Place.Beach, [Later("speaking", Pill("", speaker, Ground, 460, 90, "#FFF1A8C0")), .. with]);

    /// <summary>
    /// Every page gives its lines and a picture, and the number given to Beach is the x of whoever
    /// speaks, so the light falls on them; move a speaker and change both. Three thermometers at
    /// one spot act as one that climbs: 20 leaves at 1 as 25 comes, and 25 leaves at 2 as 30 comes.
    /// In the chart a bar of 470 is centred at -190 + 235 = 45, so that all bars stand on -190.
    /// </summary>
    public Node V1() => By(new C12_L03_V1(), () => Story(
        ([("fox happy", "Ice cream! Only one dollar!")],
            Beach(-420,
                Friend("fox", -420, Pose.Shout, 1.2f),
                Pic(Stand, 120, -90, 560),
                PriceTag("$1", 120, 260, 140),
                Pic("☁️", -300, 400, 300),
                Pic("☁️", 500, 380, 340),
                Pic("🦀", 680, -300, 170))),
        ([("owl", "It's fifteen degrees, Fox. Who wants ice cream?")],
            Beach(-380,
                Friend("owl", -380, Pose.Point, 1.25f),
                Thermometer(15, 120, 30, 640),
                Friend("fox", 560, Pose.SitOnTheGround, 1.2f).Feels(Feeling.Sad))),
        ([("mei happy", "Here comes the sun! The temperature is rising!")],
            Beach(-480,
                Friend("mei", -480, Pose.PointUp, 1.2f),
                Pic("☀️", 60, 90, 330).Moves(60, 330, .2f, 2),
                Thermometer(20, 420, 30, 640).Leaves(1),
                Thermometer(25, 420, 30, 640).Comes(1).Leaves(2),
                Thermometer(30, 420, 30, 640).Comes(2))),
        ([("fox proud", "The queue is growing, so my price increases. Two dollars!")],
            Beach(-640, Friend("fox", -640, Pose.Paint, 1.1f), Pic(Stand, -200, -90, 520), PriceTag("$2", -200, 250, 150),
                Friend("panda", 220, Pose.Wave, .9f), Friend("jun", 500, Pose.Wave, .9f), Friend("rabbit", 760, Pose.Jump, .9f))),
        ([("panda worried", "Five dollars? A minute ago it was two!")],
            Beach(360,
                Pic(Stand, -300, -90, 560),
                PriceTag("$5", -300, 270, 190).Grows(1.2f, .3f, .4f),
                Friend("panda", 360, Pose.Point, 1.3f).Feels(Feeling.Worried))),
        ([("fox proud", "The sun has risen, and my prices have risen, too!")],
            Beach(-420, Friend("fox", -420, Pose.Cheer, 1.25f), PriceTag("$9", 260, 0, 330), Pic("☀️", 640, 340, 260))),
        ([("bear happy", "Then I'll sell ice cream, too. Three dollars!")],
            Beach(240, Friend("bear", 240, Pose.Push, 1.15f).AtIt(), Pic(Stand, -100, -130, 480), PriceTag("$3", -100, 190, 150),
                Friend("panda", -800, Pose.Run, .8f).Walks(-460, .3f), Friend("jun", 760, Pose.Run, .85f).Walks(560, .3f))),
        ([("fox scared", "Two dollars! One dollar!")],
            Beach(-200,
                Friend("fox", -200, Pose.Paint, 1.35f).OnFace(Text("2 1 $", 0, 0, 0, 0), 0, 0),
                PriceTag("$2", 220, 190, 170).Turns(-20, .3f, .3f),
                PriceTag("$1", 500, -20, 210).Comes(1))),
        ([("bear effort", "Fifty cents!")],
            Beach(420, Friend("bear", 420, Pose.Paint, 1.3f), PriceTag("50¢", -120, 330, 200),
                Friend("rabbit", -260, Pose.Run, .9f).Walks(-640, .3f), Friend("panda", -560, Pose.Run, .9f).Walks(-240, .3f))),
        ([("owl", "Look at my chart. Both prices have fallen into the sand.")],
            Beach(-560,
            [
                Friend("owl", -560, Pose.Point, 1.2f),
                Panel("chart", 220, 90, 1000, 620, "#FFFDF5"),
                .. new[] { 470f, 360, 250, 140, 50 }.Select((height, i) => Flat("bar",
                    -160 + i * 190, -190 + height / 2, 130, height, i % 2 == 0 ? Color.Orange : "#8A5A3C", 16).Comes(.2f + i * .35f)),
            ])),
        ([("fox sad", "And I still owe you ten dollars for the ice, Owl. What a debt!")],
            Beach(-320, Friend("fox", -320, Pose.SitOnTheGround, 1.35f), Pic(Debt, 240, 20, 520), Friend("owl", 720, Pose.Stand, 1))),
        ([("pip laughs", "Hurry up! Your ice cream is running away!")],
            Beach(-460, Friend("pip", -460, Pose.Point, 1.25f), Pic(Stand, 220, -60, 560), Pic(Lake, 220, -330, 300).Grows(3, .3f, 2))),
        ([("fox happy", "Ice cream soup!"), ("bear happy", "Ten cents a straw!")],
            Beach(-480,
                Pic(Lake, 60, -330, 1250),
                Friend("fox", -480, Pose.Drink, 1.05f),
                Friend("bear", -120, Pose.Drink, 1.05f),
                Friend("pip", 250, Pose.Drink, .95f),
                Friend("panda", 580, Pose.Drink, .95f)))));

    /// <summary>
    /// Four told sections and three questions alternate: told, asked, told, asked, told, asked,
    /// told. That makes seven frames on the part and seven nodes in the scene, which must stay in
    /// the same order.
    /// </summary>
    public Node V2()
    {
        (string Who, string Line, Node Page)[][] told =
        [
            [
                ("owl", "A chart is a picture of numbers.", Page(Place.Classroom, [Friend("owl", -560, Pose.Point, 1.2f), .. Bars(120, 240, 360)])),
                ("pip",
                    "When a number gets bigger, we say it increases.",
                    Page(Place.Classroom, [Friend("pip", 640, Pose.PointUp, 1.1f, -60), .. Bars(150, 300, 450)])),
            ],
            [
                ("fox",
                    "When it gets smaller, we say it decreases.",
                    Page(Place.Classroom, [.. Bars(450, 300, 150), Friend("fox", 620, Pose.SitOnTheGround, 1.1f)])),
                ("rabbit", "Leaves fall, and so do prices.",
                    Page(Place.Forest,
                        Friend("rabbit", -520, Pose.Cheer, 1.2f),
                        Pic("🍂", 60, 360, 210).Moves(20, -260, .3f, 3),
                        PriceTag("$3", 360, 400, 150).Moves(420, -200, .6f, 3),
                        Pic("🍁", 680, 330, 190).Moves(640, -280, .2f, 3))),
            ],
            [("jun",
                "A balloon rises, and so does the sun.",
                Page(Place.Hills,
                    Friend("jun", -460, Pose.PointUp, 1.25f),
                    Pic("🎈", 100, -60, 330).Moves(100, 250, .3f, 3),
                    Pic("☀️", 560, -100, 330).Moves(560, 260, .3f, 3)))],
            [("owl happy",
                "Now you can read every chart in the world.",
                Page(Place.Classroom, [Friend("owl", -560, Pose.Clap, 1.25f), .. Bars(200, 420, 300)]))],
        ];
        (string Line, string Answer, Node Seen)[] asked =
        [
            ("The number gets bigger. What does it do?", "increases",
                AsOne(
                    Text("3", 260, -260, 170, 260, weight: 800),
                    Pic("➡️", 30, 170, 170),
                    Text("9", 400, 330, 170, 300, color: Color.Red, weight: 800))),
            ("What do leaves and prices do?", "fall", AsOne(Pic("🍂", -200, 170, 330), Pic("⬇️", 60, 170, 160), PriceTag("$3", 320, 170, 170))),
            ("It goes up without stairs. What does it do?", "rises", AsOne(Pic("🎈", -20, 170, 420), Pic("⬆️", 260, 170, 190))),
        ];
        // Answers in the order in which their questions are reached below. Each is the typed word
        // itself, with the form the sentence needs: "rises" and not "rise".
        var part = new C12_L03_V2_inputQuiz { answerList = [.. asked.Select(a => a.Answer)] };
        List<Node> sections = [];
        // Adds to the frames and to the sections in the same round, so a frame and its node always
        // share an index.
        foreach (var (i, section) in told.Index())
        {
            // One frame for a whole section, with a text and a sound for each of its lines; the
            // first section has two of both.
            part.frames =
            [
                .. part.frames,
                new() { contentList = [.. section.Select(s => s.Line)], clipList = [.. section.Select(s => Spoken(s.Line, s.Who))] },
            ];
            // One page for each line of the section, in the order of the clips in its frame.
            sections.Add(Group("told", 0, 0, World.Width, World.Height, section.Select(s => s.Page)));
            // After the fourth section no question is left, so the scene ends with a told one.
            // Questions beyond the number of sections would never be reached, so a new question
            // needs a section before it.
            if (i >= asked.Length) continue;
            // A question's frame has a sound but no text, unlike a told one.
            part.frames = [.. part.frames, new() { clipList = [Spoken(asked[i].Line)] }];
            sections.Add(Typing(asked[i].Answer, asked[i].Seen));
        }
        // The first section is visible at once and the others wait their turn.
        return On(Place.Classroom, Scene(part, sections.Select((s, i) => i == 0 ? s : Later(s))));

        // Lifting each bar by half its height puts them all on one line at -160: a height of 120
        // is centred at -100. They appear from left to right, .4 apart. There are three colours,
        // so a fourth height would throw.
        static IEnumerable<Node> Bars(params float[] heights) => heights.Select((height, i) =>
            Flat("bar", -150 + i * 230, -160 + height / 2, 170, height, new[] { Color.Red, Color.Blue, Color.Green }[i], 20).Comes(.2f + i * .4f));

        // A full page with its own backdrop, so it covers whatever was told before it. The picture
        // lies on the board, and the line to type on is below.
        static Node Typing(string answer, Node seen)
        {
            var line = TypingLine(out var field, 20, -225, 720, 12);
            // The first letter helps the child to start, an "i" for "increases". An empty answer
            // would throw here.
            field.Hint = answer[..1];
            // One object serves the field and the round button: it is put on the button below and
            // also hears what is typed and submitted, so both ways of sending reach the same
            // check.
            var button = new C_Btn_Sel_C12_L03_V2 { s_parent = line };
            line.Add(WrongSign(130));
            field.Changed.Add(button.OnChangeInputValue);
            field.Submitted.Add(button.OnSubmitted);
            return Group("typing", 0, 0, World.Width, World.Height,
                new Backdrop(Place.Classroom),
                Panel("board", 60, 170, 1000, 500, "#FFFDF5"),
                seen,
                Host(),
                line,
                RoundButton("send", "check", 500, -225, 160, Color.Green).With(button));
        }
    }

    /// <summary>
    /// Six things, three that go up and three that go down, are dragged into one of two skies.
    /// Where decides both the right sky and the sky in which the hidden picture of the thing waits.
    /// </summary>
    public Node V3()
    {
        (string Name, Sprite Picture, string Where, string First, string Second)[] things =
        [
            ("balloon", "🎈", "up", "Mum has left a balloon outside.", "There it goes!"),
            ("leaf", "🍂", "down", "It's autumn in the garden.", "Where do the leaves go?"),
            ("thermometer", "thermometer 35", "up", "It's noon, and the sun is hot.", "The temperature is rising."),
            ("price tag", "price $3", "down", "The umbrella was nine dollars, and now it's three.", "The price has fallen!"),
            ("kite", "🪁", "up", "Jun runs against the wind with his kite.", "Where does it go?"),
            ("cold night", "thermometer 5", "down", "The night is clear and cold.", "It's twenty degrees, then ten, then five."),
        ];
        // Each problem names card and sky in one string, such as "balloon,up", so a name should
        // hold no comma. The cards and their nodes are made from the same rows and therefore match
        // by index.
        var part = new C12_L03_V3
        {
            dragMode = ITemDragDropMode.SlotMultiItem,
            bigProblems = [.. things.Select(t => LinedDragScenes.Asked("jun", [t.First, t.Second], $"{t.Name},{t.Where}"))],
            dragItems = [.. things.Select(t => new Card { _identifier = t.Name, _sprite = t.Picture })],
            dragItemList = [.. things.Select(t => DragCard(t.Name, 200, 200, t.Picture))],
        };
        // The arrow and the row of pictures change sides with the direction: pictures above an
        // arrow that points up, and below one that points down. There is room for three pictures
        // in a sky, and Zip would silently drop a fourth, whose card would then have nothing to
        // show.
        Node Sky(string where, Sprite arrow, float x, Color color) => Group(where, x, 150, 640, 520,
        [
            new Shape { Color = color, Radius = 60 },
            Pic(arrow, 0, where == "up" ? -120 : 120, 200),
            .. things.Where(t => t.Where == where).Zip(
                SideBySide(3, 205),
                (t, at) => Later(Named(t.Name, Pic(t.Picture, at, where == "up" ? 110 : -110, 210)))),
        ]);
        // Comes before Scene, which spreads the slots of the part into the tree. The names "up"
        // and "down" are the second half of each problem's string.
        PlacesFor(part, Sky("up", "⬆️", -110, "#DDF1FFE0"), Sky("down", "⬇️", 580, "#FFE3E6E0"));
        // Cards of 200 stand 232 apart, moved to the right to leave room for Jun. A seventh card
        // would need a seventh place, or Zip leaves it out.
        return On(Place.Hills,
            Scene(part,
            [
                Friend("jun", -760, Pose.Point, 1),
                .. part.slotItemList,
                .. part.dragItemList.Zip(SideBySide(6, 232), (card, x) => Home(card, 235 + x, -240)),
            ]));
    }

    /// <summary>
    /// The sums go on from question to question: 10, then 10 + 5 = 15, 15 - 10 = 5, 5 + 15 = 20 and
    /// 20 - 5 = 15. Taking out or moving a question makes the later answers wrong.
    /// </summary>
    public Node V4()
    {
        (string Who, string Line, Node Page)[] told =
        [
            ("owl", "Fox borrowed ten dollars from me to buy ice. That's his debt.",
                Page(Place.Kitchen, Friend("owl", -480, Pose.Write, 1.2f), Pic("🧊", 100, -180, 330), Pic(Debt, 500, 80, 440))),
            ("fox",
                "Then I borrowed five more for straws.",
                Page(Place.Kitchen, Friend("fox", -360, Pose.Shoulders, 1.35f), Pic(Empty, 240, 20, 460), Pic("🥤", 640, -120, 330))),
            ("owl worried",
                "If you borrow more, your debt increases.",
                Page(Place.Kitchen, Friend("owl", -420, Pose.Head, 1.25f), Pic("📕", 280, -120, 330).Grows(1.7f, .3f, 2))),
        ];
        (string Line, string Answer, string Right, Sprite Seen)[] asked =
        [
            ("How big was Fox's debt on the first day?", "$10", "Yes, ten dollars for the ice.", "🧊"),
            ("And after the straws?", "$15", "Right! His debt has increased by five.", "🥤"),
            ("He sells soup for ten dollars and gives them to Owl. What's left?", "$5", "His debt has decreased. Good fox!", "🍲"),
            ("Then he borrows fifteen for a bigger spoon. Oh dear!", "$20", "If you borrow more for spoons, your debt increases.", "🥄"),
            ("He sells the spoon for five dollars and pays Owl. How much now?", "$15", "Slowly it's getting better.", "💵"),
        ];
        // The test panel holds just Owl at first. Its four amounts need the part's callback and
        // are therefore added once the part exists.
        var part = new C12_L03_V4
        {
            introSectionCount = told.Length,
            isRepeat = true,
            problems = [.. asked.Select(a => Ask(a.Line, a.Answer))],
            rightStringList = [.. asked.Select(a => a.Right)],
            rightAudioList = Spoken(asked.Select(a => a.Right)),
            testPanel = Later(new Node("amounts") { With = { Friend("owl", -740, Pose.Write, 1.05f) } }.Fill()),
        };
        Tell(part, [.. told.Select(t => (t.Who, t.Line))]);
        // The name of a panel is the amount itself, the same string as in the Answer column.
        // Panels of 310 stand 340 apart, which leaves 30 between them.
        foreach (var (amount, x) in Amounts.Zip(SideBySide(4, 340)))
            part.testPanel.Add(Panel(amount,
                215 + x, -225, 310, 180, Color.White,
                RightMark(310, 180),
                Text(amount, 110, 0, 0, 290, weight: 800),
                WrongSign(120)).Calls(part.buttonCallBack));
        // The hidden answer has a plate of 440 at the place of the question mark, so the note
        // replaces the mark instead of lying on top of it. The test panel is one for all questions
        // and comes last, above their pages.
        return Scene(part,
        [
            new Backdrop(Place.Kitchen),
            .. told.Select((t, i) => i == 0 ? t.Page : Later(t.Page)),
            .. asked.Select(a => Later(Group("question", 0, 0, World.Width, World.Height,
                Panel("book", 215, 165, 1000, 500, "#FFFDF5"),
                Flat("fold", 215, 165, 10, 460, "#C9D3EA", 4),
                Pic(a.Seen, -30, 165, 360),
                Text("?", 260, 460, 165, 400, color: Color.Red, weight: 800),
                Later("answer", Flat("", 460, 165, 440, 440, "#FFFDF5", 20).With(new PopUp(), Pic($"debt {a.Answer}", 0, 0, 420)))))),
            part.testPanel,
        ]);
    }

    /// <summary>A machine with five windows, or with a number alone.</summary>
    static Node Machine(bool isWhole, bool isShown)
    {
        // The three digits are made once and go into whichever window the machine has for them, so
        // the small and the whole machine are driven in the same way.
        Node Digit(float x) => Text("0", 150, x, 0, 110, weight: 800);
        Node[] digits = [Digit(-95), Digit(0), Digit(95)];
        // Made for the small machine as well, where they are simply not put into the tree.
        var (needle, bar) = (
            Group("needle", 0, -40, 14, 110, new Shape { Color = Color.Red, Radius = 7 }),
            Group("bar", 0, -60, 34, 90, new Shape { Color = Color.Red, Radius = 10 }));
        // Puts the fixed point in the middle of the lower edge, so that the needle turns about its
        // foot and the bar can grow without leaving the bottom of the glass.
        needle.Pivot = bar.Pivot = new(.5f, 0);
        // Kept in variables because their pictures are handed over below to be exchanged. What
        // they show now is the first state a child sees.
        var (price, debt) = (Pic("price $3", 0, 0, 190), Pic("debt $5", 0, 0, 190));
        Node Window(float x, float y, float width, params Node[] with) => Flat("window", x, y, width, 220, "#FFFDF5", 40).With(with);
        // Each window holds what one mode of the questions in V5 moves: number, speed,
        // temperature, price and debt. The small machine has the number alone.
        Node[] windows = isWhole
            ?
            [
                Window(-330, 120, 330, digits),
                Window(30, 120, 330, Pic("speedometer", 0, 0, 210), needle),
                Window(360, 120, 270, Flat("glass", 0, 5, 54, 190, "#DDE6F5", 27), bar),
                Window(-150, -130, 330, price),
                Window(210, -130, 330, debt),
            ]
            : [Window(0, -20, 420, digits)];
        var machine = Group("machine", isWhole ? 175 : 235, 165, 0, 0,
        [
            Flat("body", 0, 0, isWhole ? 1080 : 700, isWhole ? 530 : 420, "#7FA8E8", 70),
            Flat("top", 0, isWhole ? 250 : 170, isWhole ? 900 : 560, 26, "#5B82C4", 13),
            .. windows,
        ]);
        // The digits are handed over from left to right: hundreds, tens, ones. The value 4 fits
        // the first question, where four flies sit on the cake.
        var moves = machine.Add(new C12_L03_V5_tutorial
        {
            _hundred = digits[0].Get<Label>(),
            _pro = digits[1].Get<Label>(),
            _sub = digits[2].Get<Label>(),
            showNumberValue = 4,
        });
        // The small machine leaves these fields unset, so it may be asked for the number alone, as
        // in the tutorial and the first two questions.
        if (isWhole)
        {
            (moves.pin, moves.tempBar, moves.priceCard, moves.debt) = (needle, bar, price.Get<Picture>(), debt.Get<Picture>());
            // Gives $1, $3, $5, $7 and $9. The card starts with $3, the second of them, so there
            // is a step down as well as up.
            moves.priceImg = [.. Enumerable.Range(1, 5).Select(i => (Sprite)$"price ${i * 2 - 1}")];
            // Five steps like the prices, though there are four painted notes, so $5 stands for
            // the two lowest. Any name used here must come from Amounts.
            moves.debtImg = ["debt $5", "debt $5", "debt $10", "debt $15", "debt $20"];
        }
        // A machine that isn't shown comes back wrapped to wait; V5 reads the component from the
        // one that is shown.
        return isShown ? machine : Later(machine);
    }

    /// <summary>
    /// First the machine shows by itself what the two cards do, then the child works it. Two
    /// questions use the small machine; the third has no answer and leads over to the whole one.
    /// </summary>
    public Node V5()
    {
        // Short names for the table. Their text, "increase" and "decrease", is also the name of
        // the cards and the answer in the problems, so all of these follow the enum.
        const ANIM_Sub_MODE up = ANIM_Sub_MODE.increase, down = ANIM_Sub_MODE.decrease;
        (string Line, ANIM_Sub_MODE Answer, ANIM_MODE Window)[] asked =
        [
            ("Four flies sit on the cake, and another one lands.", up, ANIM_MODE.NumberPanel_first),
            ("Bear blows, and one fly leaves.", down, ANIM_MODE.NumberPanel_first),
            ("Well done! Now the whole machine is yours.", ANIM_Sub_MODE.stop, ANIM_MODE.NumberPanel),
            ("Fox races down the hill on his bike.", up, ANIM_MODE.speedPanel),
            ("A snail crosses the road! He must brake.", down, ANIM_MODE.speedPanel),
            ("Mum puts the soup on the cooker.", up, ANIM_MODE.therometer),
            ("It's too hot! Dad carries the pot out into the snow.", down, ANIM_MODE.therometer),
            ("Everybody wants the last umbrella in the rain.", up, ANIM_MODE.priceCardPanel),
            ("Nobody wants old bread. Look, the price has fallen!", down, ANIM_MODE.priceCardPanel),
            ("Fox borrows three dollars for a new sign.", up, ANIM_MODE.debtCardPanel),
            ("He washes Owl's windows, and she takes three dollars off.", down, ANIM_MODE.debtCardPanel),
            ("The sun comes up over the desert.", up, ANIM_MODE.therometer),
        ];
        // One picture for each of the twelve questions, in their order. Nothing checks the count,
        // so a new question needs a picture at the same place.
        Sprite[] seen = ["🪰", "🐻", "👏🏻", "🚲", "🐌", "🍲", "⛄", "☔", "🍞", "🪧", "🪟", "🌅"];
        // Four steps in a fixed order: up, stop, down, stop. The sounds are made from the same
        // array and match it by index.
        string[] tutorial =
        [
            "Watch! I press \"increase\", and the number rises.",
            "I let go, and it stops.",
            "Now I press \"decrease\". The number falls.",
            "Stop! Now it's your turn.",
        ];
        // Three machines lie at nearly the same spot, and the tutorial's is the one visible at
        // first. Where the answer is stop, the problem gets an empty answer, as there is no card
        // for it, while questionIdentifier still says which window is meant.
        var part = new C12_L03_V5
        {
            tutorText = tutorial,
            tutorAudio = Spoken(tutorial),
            tutorTrans = Machine(isWhole: false, isShown: true),
            questionTrans = Machine(isWhole: false, isShown: false),
            questionTrans1 = Machine(isWhole: true, isShown: false),
            problems = [.. asked.Select(a => Ask(a.Line, a.Answer == ANIM_Sub_MODE.stop ? "" : $"{a.Answer}"))],
            questionIdentifier = [.. asked.Select(a => new ButtonIdentifier { animType = a.Answer, panelType = a.Window })],
            cards = [new() { _identifier = $"{up}" }, new() { _identifier = $"{down}" }],
            cardTransList = [CardNode($"{up}", 480, 150, -25, -230), CardNode($"{down}", 480, 150, 495, -230)],
        };
        // Relies on CardNode having made a "face" with a "text" that carries a label; a change of
        // those names breaks this line at run time, not when compiling. The arrows go by the order
        // of the cards, up first.
        foreach (var (card, arrow) in part.cardTransList.Zip(["⬆️", "⬇️"])) card.With(Pic(arrow, -180, 0, 90))["face"]["text"].Get<Label>()!.FontSize = 62;
        // The resting place is an empty group: it shows nothing and just lends its position to the
        // finger.
        var (finger, rest) = (Finger(), Group("rest", 860, 60, 0, 0));
        // Machine has put this component on the node it returned, so it can be fetched here and
        // given the cards, which didn't exist when the machine was made. The machines for the
        // questions get no finger.
        var demonstration = part.tutorTrans.Get<C12_L03_V5_tutorial>()!;
        (demonstration.firstObj,
            demonstration.secondObj, demonstration.offPosition,
            demonstration.cursorObj) = (part.cardTransList[0], part.cardTransList[1], rest, finger);
        // The finger is last and so lies over the cards it presses. The pictures of the questions
        // wait in one group that turns with the questions.
        return On(Place.Laboratory, Scene(part,
        [
            Host(),
            part.tutorTrans,
            part.questionTrans,
            part.questionTrans1,
            Group("told", 0, 0, 0, 0, [new TurnsWithQuestions(), .. seen.Select(picture => Later(Panel("seen", 842, 165, 220, 240, Color.White, Pic(picture, 0, 0, 190))))]),
            .. part.cardTransList,
            rest,
            finger,
        ]));
    }

    /// <summary>
    /// A talk in six pages about tomorrow's weather, and then four questions on what was said. The
    /// joke needs the digits 06, which read as 90 when they are turned by 180.
    /// </summary>
    public Node V6()
    {
        // All pages but the last share the rainy station; that one has snow and builds its own
        // backdrop.
        static Node Show(params IEnumerable<IPiece?> with) => Page(new Backdrop(Place.Station, Mood.Rain), with);
        // The four names are the answers in the questions below, so they must be spelt alike. Rise
        // and fall take the painted pictures with arrows.
        var (scenery, answers) = TalksWithQuestions.Cards(Staging.Signs, ("fall", Fall), ("rise", Rise), ("chart", "📊"), ("degrees", Degree));
        // On Fox's page the digits alone are turned inside an upright panel. On the next page the
        // whole panel starts upside down and turns until it is upright, and 90 becomes 06 before
        // the child's eyes.
        return TalksWithQuestions.Of(new C12_L03_V6(), Place.Station,
            [
                ([("rabbit friendly", "Good evening! Here's the weather for tomorrow.")],
                    Show(Friend("rabbit", 0, Pose.Hold, 1.4f, holds: "🥄"), Pic("☔", 560, 60, 330))),
                ([("fox surprised", "It'll be 90 degrees! Take off your fur!")],
                    Show(
                        Friend("fox", -360, Pose.Shout, 1.3f),
                        Panel("chart", 330, 80, 620, 420, "#FFFDF5", Text("06", 300, 0, 0, 600, 400, weight: 800).Turned(-180)))),
                ([("rabbit", "Fox! It'll be six degrees.")],
                    Show(
                        Friend("rabbit", -360, Pose.Point, 1.3f),
                        Panel("chart", 330, 80, 620, 420, "#FFFDF5", Text("06", 300, 0, 0, 600, 400, weight: 800)).Turned(-180).Turns(360, .2f, 1))),
                ([("fox worried", "Then put your fur back on, please.")], Show(Friend("fox", 0, Pose.Shoulders, 1.5f), Thermometer(6, 560, 20, 560))),
                ([("rabbit", "In the morning the temperature will rise a little.")],
                    Show(
                        Friend("rabbit", -380, Pose.PointUp, 1.3f),
                        Thermometer(6, 240, 20, 600).Leaves(1.2f),
                        Thermometer(10, 240, 20, 600).Comes(1.2f),
                        Pic("🌅", 640, 60, 360))),
                ([("fox tired", "And at night snow will fall. On me, of course.")],
                    Page(
                        new Backdrop(Place.Station, Mood.Snow),
                        Friend("fox", 0, Pose.PointUp, 1.35f),
                        Pic("❄️", 160, 220, 130),
                        Pic("⛄", 600, -120, 420))),
            ],
            scenery, answers,
            ("What did Fox hold upside down?", "chart", ["Upside down, every small number looks big!"]),
            ("Six what? The number alone isn't enough.", "degrees", ["Six degrees: that's cold."]),
            ("What will the temperature do in the morning?", "rise", ["A little, like a sleepy bear."]),
            ("What will snow do at night?", "fall", ["On Fox's nose first."]));
    }

    /// <summary>The other end of the basket's rope.</summary>
    static Node Rope(float x) => Flat("rope", x, 390, 10, 400, "#8A5A3C", 4);

    /// <summary>A high house with nine floors, and a basket on a rope.</summary>
    static Node House(float basket, params IEnumerable<IPiece?> with) => Page(Place.Street,
    [
        Flat("house", -300, 60, 560, 900, "#FFD9A0", 10),
        .. InRows(9, 3, 165, 220, -300, 130).Select(at => Flat("window", at.X, at.Y, 110, 130, "#8FCDF5", 12)),
        Flat("rope", 200, 240, 10, 700, "#8A5A3C", 4),
        Pic("🧺", 200, basket, 330),
        .. with,
    ]);

    /// <summary>
    /// Four story pages and a quiz with the two words "rise" and "fall". Basket and passenger are
    /// separate pictures here, so the height given to House and that of the friend in it must be
    /// changed together.
    /// </summary>
    public Node V7()
    {
        (string Line, string Answer, Node Seen)[] asked =
        [
            ("Panda is heavier than Bear. What does the basket do?", "fall",
                House(100, Friend("panda", 200, Pose.Cheer, .7f, 90), Friend("bear", 640, Pose.Pull, 1).AtIt())),
            ("Now three of us pull together.", "rise",
                House(-220,
                    Friend("panda", 200, Pose.Sit, .6f, -190),
                    Friend("bear", 480, Pose.Pull, .8f).AtIt(),
                    Friend("fox", 670, Pose.Pull, .8f).AtIt(),
                    Friend("pip", 850, Pose.Pull, .8f).AtIt())),
            ("Good morning! What does the sun do?", "rise", Page(new Backdrop(Place.Street, Mood.Evening), Pic("☀️", 120, -60, 560))),
            ("Oops! What does her hat do?", "fall", House(320, Friend("snail", 200, Pose.Stand, .55f, 330), Pic("👒", 420, 120, 230))),
        ];
        // The pictures of the questions are framed at the size of the display and kept in question
        // order.
        var quiz = new C12_L03_V7_quiz { display = Group("display", 215, 170, 800, 450), sence = [.. asked.Select(a => Framed(a.Seen, 0, 0, 820))] };
        // The names of the two cards are the values of the Answer column; the pictures with arrows
        // say the same without words.
        var cards = quiz.Row([("rise", Rise), ("fall", Fall)], [.. asked.Select(a => (a.Line, a.Answer, ""))]);
        var scene = On(Place.Street, Scene(quiz, [Host(), quiz.display, Later("scenes", AsOne(quiz.sence)), .. cards]));
        // Where the basket travels, House gets -1300, which puts its own basket far below the
        // street, and a second one moves instead. Basket and friend cover the same way with the
        // same timing, 520 up for Snail and 390 down for Panda, so nobody slips out.
        return PagesThenQuiz.Of(new C12_L03_V7(), scene,
            ([("snail happy", "I live on the ninth floor, so I take the lift.")], House(-220, Friend("snail", 520, Pose.Stand, 1.1f))),
            ([("bear effort", "You're rising, Snail!")],
                House(-1300,
                    Pic("🧺", 200, -220, 330).Moves(200, 300, .3f, 3),
                    Friend("snail", 200, Pose.Stand, .5f, -190).Moves(200, 330, .3f, 3),
                    Friend("bear", 620, Pose.Pull, 1.15f).AtIt())),
            ([("panda happy", "Me too!")],
                House(-1300,
                    Pic("🧺", 200, 150, 330).Moves(200, -240, .8f, .8f),
                    Friend("panda", 200, Pose.Cheer, .6f, 180).Moves(200, -210, .8f, .8f),
                    Rope(620),
                    Friend("bear", 620, Pose.Cheer, .9f).Moves(620, -60, .8f, .8f))),
            ([("bear surprised", "Now I live here, too!")],
                House(-220, Rope(460), Friend("bear", 460, Pose.Cheer, .8f, -40), Friend("panda", 750, Pose.Laugh, .95f))));
    }

    /// <summary>
    /// Six things are dragged to the stand one by one, and each then appears at its place in the
    /// picture. One slot called "stand" takes them all, even the note that ends up over the bin.
    /// </summary>
    public Node V8()
    {
        (string Name, Sprite Picture, string Line)[] things =
        [
            ("umbrella", "☂️", "We need shade. Which thing opens like a flower?"),
            ("ice", "🧊", "The temperature must fall. What's cold and square?"),
            ("thermometer", "🌡️", "How warm is it now? Bring what counts degrees."),
            ("chart", "📊", "I want to see my money grow. Bring the picture with bars."),
            ("note", Debt, "My debt is paid! Owl's note can go into the bin."),
            ("balloon", "🎈", "And now something that rises, because we're happy!"),
        ];
        // The order of the cards on the ground, as indexes into things, so that it differs from
        // the order of the questions. Each index must occur exactly once, or a question has no
        // card.
        int[] lying = [3, 0, 5, 1, 4, 2];
        // The first problem has no answer: it just opens the scene, which makes seven problems for
        // six cards. Cards and card nodes both follow lying, while the problems keep the order of
        // things.
        var part = new C12_L03_V8
        {
            dragMode = ITemDragDropMode.SlotMultiItem,
            problems = [Ask("It's thirty-five degrees, and my ice cream is melting!"), .. things.Select(t => Ask(t.Line, $"{t.Name},stand"))],
            dragItems = [.. lying.Select(i => new Card { _identifier = things[i].Name, _sprite = things[i].Picture })],
            dragItemList = [.. lying.Select(i => DragCard(things[i].Name, 205, 205, things[i].Picture))],
        };
        (float X, float Y, float Size)[] places =
        [
            (0, 305, 320),
            (-210, -110, 150),
            (330, 60, 260),
            (-350, 90, 260),
            (580, 35, 180),
            (230, 300, 260),
        ];
        // Places go by the order of things, relative to the stand. The note at 580 comes to 215 +
        // 580 = 795, right above the bin, which stands at 795 as well; if one moves, the other
        // must too.
        PlacesFor(part,
            Group("stand", 215, 130, 900, 640,
            [
                new Shape { Color = Color.Clear },
                .. things.Zip(places, (t, at) => Later(Named(t.Name, Pic(t.Picture, at.X, at.Y - 60, at.Size)))),
            ]));
        // The bin is drawn after the slot. The note reaches from 195 down to 15 and the bin up to
        // 65, so the note's lower end disappears behind it.
        return On(Place.Beach, Scene(part,
        [
            Pic(Stand, 215, 60, 500),
            Friend("fox", -700, Pose.Shout, 1.1f),
            .. part.slotItemList,
            Pic("🗑️", 795, -35, 200),
            .. part.dragItemList.Zip(SideBySide(6, 235), (card, x) => Home(card, 235 + x, -240)),
        ]));
    }

    /// <summary>
    /// Seven cards and ten questions, so "decrease", "rise" and "debt" are asked for twice and a
    /// used card must stay in mind. Each answer has to be one of the card names in the list.
    /// </summary>
    public Node V9() => ClosingCards(Staging.Market, Grows.Sandcastle,
        [("increase", "📈"), ("decrease", "📉"), ("rise", Rise), ("fall", Fall), ("degree", Degree), ("chart", "📊"), ("debt", Debt)],
        ("Tom had two teeth, and now he has ten. Which line shows that?", "increase"),
        ("There were ten biscuits. Then came Bear. Which line is it?", "decrease"),
        ("It leaves the tree without a ladder.", "fall"),
        ("Let it go, and it's higher than the house.", "rise"),
        ("At thirty of them we all go swimming. What counts them?", "degree"),
        ("Tall bars, short bars: who has sold the most?", "chart"),
        ("Fox must give ten dollars back to Owl.", "debt"),
        ("The price has fallen from nine to one. Which line is right?", "decrease"),
        ("If you borrow more, your debt increases. Which note is it on?", "debt"),
        ("The bread in the oven does it, and the sun does it every day.", "rise")).Ends("bear", "Our castle has increased. Now I'm its king!");
}
