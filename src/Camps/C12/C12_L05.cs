using System.Runtime.CompilerServices;
using static Kestova.Camps.PhotoCards;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Pip wants a cake at six. By the time the whisper reaches Panda it is a snake with sticks, and she is the best birthday guest of all.</summary>
public sealed class C12_L05 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Pass it on!", "🤫");

    public override Place[] Places =>
    [
        Place.Garden,
        Place.Party,
        Place.Kitchen,
        Place.Playground,
        Place.Zoo,
        Place.Meadow,
        Place.Party,
        Place.ShipDeck,
        Place.Park,
    ];

    public override string[] Hosts => ["pip", "mei", "pip", "mei", "jun", "pip", "mei", "owl", "pip"];

    public override Word[] Words =>
    [
        new("pass it on", Pass),
        new("repeat", Repeat),
        new("mishear", Wrong),
        new("reply", Answer),
        new("ask for", AskFor),
        new("stick", Stick),
    ];

    public override Phrase[] Phrases => ["What did she say?", "She said that she was hungry.", "He told me to bring a stick."];

    public override Phrase[] Tale => ["Pip whispers \"Bring cake at six.\"", "The last friend hears \"Bring a snake and sticks.\"", "It's a very special party."];

    const string Pass = "two whispers",
    Repeat = "parrot twice",
    Wrong = "cake in, snake out",
    Answer = "letter and answer",
    AskFor = "empty bowl",
    Stick = "stick",
    SnakeCake = "snake cake",
        Tin = "tin telephone";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Pass, () =>
        [
            Pic("🐥", -165, 170, 260),
            Pic("🦊", 15, -10, 260),
            Pic("🐻", 165, -175, 260),
            Pic("➡️", 60, 200, 130).Turned(40),
            Pic("➡️", -70, -205, 130).Turned(40),
        ]);
        Sprite.Paint(Repeat, () =>
        [
            Pic("🦜", 0, -110, 380),
            Pill("bubble", -150, 190, 290, 180, Color.White, Text("Hello", 104, 0, 0, 280, weight: 800)),
            Pill("bubble", 150, 190, 290, 180, "#FFE9A8", Text("Hello", 104, 0, 0, 280, weight: 800)),
        ]);
        Sprite.Paint(Wrong, () => [Pic("🐼", 0, -100, 390), Pic("🍰", -180, 170, 230), Pic("🐍", 180, 170, 230)]);
        Sprite.Paint(Answer, () =>
        [
            Pic("✉️", -140, 130, 270),
            Pic("➡️", 150, 140, 150),
            Pic("💌", 140, -140, 270),
            Pic("⬅️", -150, -140, 150),
        ]);
        Sprite.Paint(AskFor, () => [Friend("jun", -30, Pose.Hold, 1.45f, -540, holds: "plain-bowl"), Pic("❔", 230, 210, 150)]);
        Sprite.Paint(Tin, () =>
        [
            Flat("tin", 0, 0, 300, 400, "#B4BCCF", 40),
            Flat("paper", 0, -20, 300, 220, Color.Red, 10),
            Pill("rim", 0, 190, 300, 70, "#DDE3EF"),
        ]);
        Sprite.Paint(SnakeCake, () =>
        [
            Pill("plate", 0, -235, 590, 110, "#F4F8FF"),
            .. Enumerable.Range(0, 3).SelectMany(i => new[]
            {
                Pill("curl", 0, -170 + i * 90, 500, 120, i % 2 == 0 ? "#57C568" : "#8FDB8A"),
                Pill("spot", -120 + i * 110, -170 + i * 90, 70, 44, "#FFB5D8"),
                Pill("spot", 60 + i * 50, -170 + i * 90, 70, 44, "#FFE48A"),
            }),
            Pic("🐍", 190, 130, 190),
            .. InRows(6, 6, 62, 0, -60, 130).Select(at => Pic("🕯️", at.X, at.Y, 130)),
        ]);
    }

    static Node Crumbs(float x, float y, float size) => Group("crumbs", x, y, size, size,
        Pill("crumb", -size * .3f, size * .1f, size * .36f, size * .28f, "#C9853F"),
        Pill("crumb", size * .15f, size * .3f, size * .28f, size * .22f, "#D99A55"),
        Pill("crumb", size * .2f, -size * .2f, size * .4f, size * .32f, "#B8742F"));

    static Node Outside(params IEnumerable<IPiece?> with) => Page(Place.Garden, with);

    static Introdata Step(Node page, params IReadOnlyList<(string Who, string Line)> lines) => Pages.Turns<Introdata>(page, lines);

    public Node V1()
    {
        var part = new IntroJS();
        // Nothing is said here: a tap on the ear leads on.
        var ear = new Introdata
        {
            displayButton = true,
            s_obj = Outside(
                Friend("panda", 160, Pose.Listen, 1.45f),
                Friend("fox", -330, Pose.Point, 1.25f),
                Group("ear", 300, 250, 250, 250,
                [
                    new Shape { Color = Color.Clear, Radius = 125, Border = 16, BorderColor = Color.Yellow },
                    new Sparkling(),
                    Pic("👆", 110, -150, 170),
                ]).Calls(part.Touched)),
        };
        return Pages.OnStage(part, Place.Garden,
            Step(Outside(Together("pip", Pose.Whisper, "rabbit", 0, 1.3f), Pic("🍰", -560, 260, 240)), ("pip", "Bring cake at six. Pass it on!")),
            Step(
                Outside(Together("rabbit", Pose.Whisper, "bear", -100, 1.15f), Pic("🚜", 700, -220, 330).Moves(300, -220, .3f, 3)),
                ("rabbit", "She said that we should bring a cake at six.")),
            Step(
                Outside(Together("bear", Pose.Whisper, "fox", 0, 1.15f), Crumbs(20, 330, 170), Pic("🐍", 660, 240, 240).Comes(1.4f)),
                ("bear chews", "Pip told us to bring a snake at six.")),
            Step(
                Outside(Friend("fox", 0, Pose.Ears, 1.45f), Crumbs(260, 150, 200)),
                ("fox surprised", "What did she say?"),
                ("fox worried", "Did I hear that wrong?")),
            ear,
            Step(
                Outside(Together("fox", Pose.Whisper, "panda", 0, 1.2f), Pic("🐍", -660, 250, 230), Pic(Stick, 660, 250, 250)),
                ("fox", "She asked for a snake and sticks.")),
            Step(
                Outside(Friend("panda", -200, Pose.Think, 1.4f), Pic("🐍", 330, 150, 330), Pic(Stick, 640, 180, 300)),
                ("panda", "Snake and sticks. That'll be a very special party!")),
            Step(Page(Place.Party,
            [
                Friend("pip", -560, Pose.OpenADoor, 1.1f),
                Friend("panda", 420, Pose.Hold, 1.2f),
                .. InRows(14, 7, 75, 60, 420, 60).Select((at, i) => Pic(Stick, at.X, at.Y, 210).Turned(-(i * 37 % 60))),
            ]), ("pip happy", "Welcome! Where's my cake?")),
            Step(
                Page(Place.Party, Friend("panda", -260, Pose.Cheer, 1.3f), Pic("🐍", 360, -110, 520), Pic("🎀", 420, 130, 170)),
                ("panda proud", "He told me to bring a stick, so I brought them all. And a snake!")),
            Step(
                Page(Place.Party, Friend("pip", 0, Pose.SitOnTheGround, 1.4f), Pic("🍰", 480, 260, 250).Leaves(1.4f)),
                ("pip sad", "But I said that I wanted cake …")),
            Step(
                Page(Place.Party,
                    Pic("🐍", -60, -60, 640).Leaves(1.6f),
                    Pic(SnakeCake, -60, -80, 640).Comes(1.6f),
                    Friend("pip", 620, Pose.Stand, 1.1f).Feels(Feeling.Surprised)),
                ("mouse friendly", "I'm ssso sssorry. May I help?")),
            Step(
                Page(new Backdrop(Place.Party, Mood.Evening), Friend("mei", -520, Pose.Point, 1.2f), Pic(SnakeCake, 160, -60, 760)),
                ("mei happy", "Look, Pip!")),
            Step(
                Page(Place.Party,
                    Pic(SnakeCake, 140, -120, 620),
                    Friend("pip", -200, Pose.Hug, 1.25f).FacingRight(),
                    Friend("panda", 680, Pose.Clap, 1.1f),
                    Friend("fox", -640, Pose.Cheer, 1.05f)),
                ("pip happy", "It's the best birthday snake I've ever had!")));
    }

    public Node V2()
    {
        (Sprite Who, string Line, string Answer, string Hint)[] asked =
        [
            ("🐥", "What did Pip really ask for?", "cake", "Her own words had something sweet in them."),
            ("🐻", "What did Bear tell Fox to bring?", "snake", "It has no legs."),
            ("🦊", "Fox told Panda to bring a snake and something else. What?", "stick", "Dogs love to carry it."),
            ("🐭", "Mouse said that she was thirsty. What does she need?", "juice", "She can't eat that."),
            ("🐌", "Snail said that she was tired after the long walk.", "bed", "Where do you go when you yawn?"),
            ("👦🏻", "Jun said that it was round, and now it's gone with the wind.", "balloon", "Look up, not down!"),
        ];
        var seen = Pic(asked[0].Who, 0, 0, 400);
        var part = new FindQuizJS { topImg = seen.Get<Picture>(), qimage = [.. asked.Select(a => a.Who)] };
        var cards = part.Row([("cake", "🍰"), ("snake", "🐍"), ("stick", PictureOf("stick")), ("balloon", "🎈"), ("juice", "🧃"), ("bed", "🛏️")],
        [
            .. asked.Zip([
                "She asked for cake.",
                "He heard \"snake\".",
                "He passed on sticks, too.",
                "She drank it in one go.",
                "She's asleep already.",
                "Goodbye, balloon!",
            ],
                (a, right) => (a.Line, a.Answer, right)),
        ]);
        foreach (var (problem, a) in part.problems.Zip(asked)) (problem._wrongDescription, problem._wrongAudio) = (a.Hint, Spoken(a.Hint));
        return On(Place.Party, Scene(part, [Host(), Panel("frame", 215, 165, 480, 460, Color.White, seen), .. cards]));
    }

    public Node V3()
    {
        (string Line, string Before, string Answer, string After, Node Page)[] asked =
        [
            ("What did Pip really want?", "Pip wanted a birthday", "cake", ".", Page(Place.Garden, Together("pip", Pose.Whisper, "rabbit", 0, 1.3f))),
            ("When did the party begin?", "The party began at", "six", ".", Page(Place.Party, Clock(6, 0, 0, 0, 800))),
            ("What did Bear tell Fox to bring?", "Bear told him to bring a", "snake", ".",
                Page(Place.Garden, Friend("fox", -300, Pose.Carry, 1.5f, holds: "🧺"), Pic("🐍", 460, -60, 520))),
            ("What did Panda bring?", "Panda came with two hundred", "sticks", ".",
                Page(Place.Party,
                [
                    Friend("panda", 0, Pose.Cheer, 1.4f),
                    .. InRows(10, 5, 280, 130, 0, -260).Select((at, i) => Pic(Stick, at.X, at.Y, 330).Turned(-(i * 40 % 70))),
                ])),
            ("What was wrong with Fox's ear?", "He heard it", "wrong", ".",
                Page(Place.Garden, Friend("fox", 0, Pose.Ears, 1.6f, -420), Crumbs(330, 120, 330))),
        ];
        var wrong = WrongSign(120);
        var button = new C_Btn_Submit { x_Obj = wrong };
        var part = new C12_L05_V3quiz
        {
            answer = [.. asked.Select(a => a.Answer)],
            question = Spoken(asked.Select(a => a.Line)),
            rightSound = Spoken(asked.Select(a => $"{a.Before} {a.Answer}{a.After}")),
            erro = "fx:ding",
            submit = RoundButton("send", "check", 735, -225, 160, Color.Green).With(button, wrong),
        };
        List<Node> fields = [];
        part.obj = [.. asked.Select((a, i) =>
        {
            var line = TypingLine(out var field, 330, -225, 460, 10);
            field.Hint = a.Answer[..1];
            fields.Add(field.Node);
            var panel = Group("question", 0, 0, World.Width, World.Height,
                Framed(a.Page, 215, 190, 800),
                Flat("paper", 60, -225, 1120, 190, "#FFFDF5", 40),
                Text(a.Before, 54, -190, -225, 560, 170, weight: 800),
                line,
                Text(a.After, 60, 580, -225, 40, weight: 800));
            return i == 0 ? panel : Later(panel);
        })];
        button.lineEdit = [.. fields];
        return On(Place.Kitchen, Scene(part, [Friend("pip", -760, Pose.Think, 1), .. part.obj, part.submit]));
    }

    public Node V4()
    {
        (string Who, string Line)[] told =
        [
            ("mei hungry", "Jun, I'm hungry!"),
            ("jun laughs", "Please repeat that. It tickles!"),
            ("jun", "She said that she was hungry. Or did I mishear?"),
            ("fox effort", "I'll pass it on!"),
            ("mei", "Tap what Jun wants Mei to do again."),
            ("mei", "Now tap how Mei felt."),
            ("mei", "And what did Fox do with her message?"),
        ];
        string[] words = ["repeat", "hungry", "pass it on"];
        var part = new C12_L05_V4 { introSectionCount = 3, answerList = words };
        Tell(part, told);
        var rope = Cord(Color.White, 10, new Vector2(-420, 10), new Vector2(-60, -40), new Vector2(300, 10));
        Node Scenery(Node fox, Pose mei, Pose jun) => Group("friends", 0, 0, 0, 0,
            Friend("mei", -620, mei, 1.1f, holds: mei == Pose.Hold ? Tin : null),
            Friend("jun", 380, jun, 1.1f, holds: jun == Pose.Hold ? Tin : null),
            fox);
        Node[] buttons = [.. words.Zip(
            SideBySide(3, 440),
            (word, x) => Panel(word,
                x, 350, 410, 140, Color.White,
                RightMark(410, 140),
                Text(word, 66, 0, 0, 390, weight: 800),
                WrongSign(100)).Calls(part.buttonCallBack))];
        var quiz = new C12_L05_v4_quiz();
        quiz.Knows([("soup", "🍲"), ("string", "🧵"), ("Mum", Doing("mum", Pose.Stand)), ("pizza", "🍕"), ("tin", Tin)],
            ("What's in Mum's bowl?", "soup", "Hot soup for a loud tummy.", ""),
            ("What connects the two tins?", "string", "The message ran along the string.", ""),
            ("Who got the message last?", "Mum", "And Mum can cook.", ""));
        quiz.cardTransList = [.. quiz.cards.Zip(SideBySide(5, 275), (card, x) =>
        {
            var node = CardNode(card._identifier, 255, 300, 205 + x, 40);
            node["right"].Name = "selection";
            return node;
        })];
        var teller = new TellsFirst();
        var after = On(Place.Kitchen, Scene(quiz, [new Backdrop(Place.Kitchen), Host(), .. quiz.cardTransList]))
            .After(teller,
                ([("mum friendly", "My reply is hot! Somebody told me that somebody was hungry.")],
                    Page(Place.Kitchen, Friend("mum", -160, Pose.Hold, 1.1f, holds: "🍲"), Friend("fox", 520, Pose.Clap, 1.1f))));
        teller.data[0].isAutoLoad = true;
        return On(Place.Playground, Scene(part,
            Group("stage", 0, 0, 0, 0,
                rope,
                Group("turns", 0, 0, 0, 0,
                [
                    new TurnsWithSteps(),
                    Scenery(Friend("fox", 750, Pose.Stand, .8f), Pose.Hold, Pose.Listen),
                    Later(Scenery(Friend("fox", 750, Pose.Stand, .8f), Pose.Listen, Pose.Hold)),
                    Later(Scenery(Friend("fox", 750, Pose.Listen, .8f), Pose.Hold, Pose.Point)),
                    .. Enumerable.Range(0, 4).Select(_ => Later(Scenery(Friend("fox", 750, Pose.Run, .8f), Pose.Clap, Pose.Hold))),
                ])),
            buttons[0], buttons[1], buttons[2],
            Later(after)));
    }

    public Node V5()
    {
        (string Line, string Answer, string Hint)[] asked =
        [
            ("I say \"hello\", and it says \"hello\". What does it do?", "repeat", "It never says anything new."),
            ("Whisper it to your neighbour, who whispers it to his.", "pass it on", "One ear after the other!"),
            ("You write to me, and I write back. What's that?", "reply", "A reply comes … oh! Now I've said it."),
            ("I said \"bear\", and he brought a pear!", "mishear", "Even good ears mishear things sometimes."),
            ("Jun's bowl is empty, and he says \"please\".", "ask for", "Look at his hands!"),
            ("He told me to bring one for the dog.", "stick", "You find it under a tree."),
        ];
        var part = new C12_L05_V5_quiz();
        var cards = part.Lays(Staging.Bubbles,
        [
            ("repeat", PictureOf("repeat")),
            ("pass it on", PictureOf("pass it on")),
            ("reply", PictureOf("reply")),
            ("mishear", PictureOf("mishear")),
            ("ask for", PictureOf("ask for")),
            ("stick", PictureOf("stick")),
        ],
            [.. asked.Zip(
                ["Hello! Hello!", "Psst! Psst!", "Thank you for your letter.", "What a juicy bear!", "More soup, please!", "Good dog!"],
                (a, right) => (a.Line, a.Answer, right))]).ToArray();
        foreach (var (problem, a) in part.problems.Zip(asked)) (problem._wrongDescription, problem._wrongAudio) = (a.Hint, Spoken(a.Hint));
        return On(Place.Zoo, Scene(part, [Friend("🦜", -740, Pose.Stand, 1.1f), .. cards])).WhenFound(
            ("pass it on", Pic("👂", 60, 60, 80).Wobbles(14, .2f)),
            ("reply", Pic("💌", -70, 60, 90).Moves(70, 60, .1f, .7f)),
            ("mishear", Pic("🍐", 60, 60, 90).Comes(.2f)),
            ("ask for", Pic("🍜", 60, 60, 100).Comes(.2f)),
            ("stick", Pic("🐕", 60, -50, 110).Bobs(0, 40, .2f)));
    }

    public Node V6()
    {
        string[] row = ["pip", "rabbit", "bear", "fox", "mouse"];
        Node Row(string singer, Pose others, params IEnumerable<Node> with) => Page(Place.Meadow,
            [.. row.Zip(SideBySide(5, 350), (who, x) => Friend(who, x, who == singer ? Pose.Sing : others, who == singer ? 1.15f : .95f)), .. with]);
        return Song("pip",
            ("What did she say? What did she say?", Row("pip", Pose.Listen)),
            ("She said that the sun was out today.", Row("rabbit", Pose.PointUp, Pic("☀️", 0, 380, 260))),
            ("Pass it on, pass it on!", Row("", Pose.Clap)),
            ("What did he say? What did he say?", Row("bear", Pose.Listen)),
            ("He said that the bun had run away.", Row("fox", Pose.Head, Pic("🥯", -700, 330, 190).Moves(700, 330, .3f, 3))),
            ("Please repeat, and pass it on!", Row("", Pose.Run, Pic("🥯", 800, 200, 190))),
            ("Nobody knows who heard it wrong,", Row("mouse", Pose.Shoulders)),
            ("But everyone loves the whisper song!", Row("", Pose.Dance)));
    }

    public Node V7()
    {
        (string Who, string Line, string One, string Other, string[] Others)[] wishes =
        [
            ("rabbit", "Rabbit asked for a carrot and a spoon.", "carrot", "spoon", ["honey", "hat"]),
            ("bear", "Bear asked for honey and a spoon.", "honey", "spoon", ["cheese", "leaf"]),
            ("mouse", "Mouse asked for cheese and a candle.", "cheese", "candle", ["carrot", "bun"]),
            ("panda", "Panda asked for a stick and a bun.", "stick", "bun", ["candle", "honey"]),
            ("🐍", "The snake asked for a hat and a candle.", "hat", "candle", ["spoon", "cheese"]),
            ("snail", "Snail asked for a leaf and a bun.", "leaf", "bun", ["stick", "carrot"]),
        ];
        (string Name, Sprite? Picture)[] things =
            [
                ("carrot", "🥕"),
                ("spoon", "🥄"),
                ("honey", "🍯"),
                ("cheese", "🧀"),
                ("candle", "🕯️"),
                ("stick", PictureOf("stick")),
                ("bun", "🥯"),
                ("hat", "👒"),
                ("leaf", "🍃"),
            ];
        Sprite Look(string name) => things.First(t => t.Name == name).Picture!;
        return LookFirst.ThenBring(new Collider_Drag(), Place.Party,
            [.. wishes.Select(w => ("mei", w.Line, Page(Place.Party,
                Friend("mei", -680, Pose.Write, 1.05f),
                Friend(w.Who, 0, Pose.Wave, 1.2f),
                Pill("wish", 540, 190, 620, 330, Color.White, Pic(Look(w.One), -130, 0, 230), Pic(Look(w.Other), 140, 0, 230)))))],
            things,
            [.. wishes.Select(w => new Lacking(Friend(w.Who, 0, Pose.Stand, 1.15f, -150), Friend("mei", -760, Pose.Read, .9f))
            {
                Answers =
                [
                    new(w.One, LookFirst.PlaceFor(w.One, Look(w.One), -420, 150, 270)),
                    new(w.Other, LookFirst.PlaceFor(w.Other, Look(w.Other), 420, 150, 270), ("mei", w.Line)),
                ],
                Others = w.Others,
                Asks = ("mei", "What was the wish? First one thing, then the other!"),
            })]);
    }

    public Node V8()
    {
        (string Name, Sprite Picture, string Who, string Line)[] whispers =
        [
            ("map", "🗺️", "zarir", "The captain said that he needed the map."),
            ("boots", "👢", "mei", "Mei told me that her feet were wet. She asked for these."),
            ("tea", "🫖", "bear", "Bear said that his cup was empty."),
            ("lemon", "🍋", "pip", "Pip told the cook to bring her something round and yellow."),
            ("stick", PictureOf("stick"), "jun", "Jun said that the dog wanted to play."),
            ("hat", "👒", "rabbit", "Rabbit asked for something to keep the sun off."),
        ];
        int[] lying = [4, 2, 0, 5, 1, 3];
        var part = new C12_L05_V8
        {
            dragMode = ITemDragDropMode.SlotMultiItem,
            dragItems = [.. lying.Select(i => new Card { _identifier = whispers[i].Name, _sprite = whispers[i].Picture })],
            dragItemList = [.. lying.Select(i => DragCard(whispers[i].Name, 180, 180, whispers[i].Picture))],
        };
        PlacesFor(part, [.. whispers.Zip(SideBySide(6, 205), (w, x) => Group(w.Who, 300 + x, 130, 200, 560,
            new Shape { Color = Color.Clear },
            Friend(w.Who, 0, Pose.Stand, .68f, -250, wears: w.Who == "zarir" ? "peaked-cap" : null),
            Later(Named(w.Name, Pic(w.Picture, 0, -120, 150)))))]);
        Node Nothing() => Group("listen", 0, 0, 0, 0);
        return part.Sails(Place.ShipDeck, "💌",
            [
                .. part.slotItemList,
                Later("ButtonPanel", AsOne(part.dragItemList.Zip(SideBySide(6, 205), (card, x) => Home(card, 300 + x, -250)))),
            ],
            [
                new("owl", "The wind is loud today. Listen carefully!", "", Nothing()),
                .. whispers.Select(w => new OnBoard("owl", w.Line, $"{w.Name},{w.Who}", Nothing())),
                new("owl", "We've heard every word. What good ears!", "", Nothing()),
            ]);
    }

    public Node V9()
    {
        var part = new C12_L05_V9();
        return WithCounter(SentenceScenes.Gaps(part, Place.Park,
        [
            ("I heard a secret. Please pass it [on]!", Page(Place.Garden, Together("pip", Pose.Whisper, "rabbit", 0, 1.35f))),
            ("She said that she [was] hungry, and I was, too.",
                Page(Place.Kitchen, Friend("fox", 0, Pose.Hold, 1.5f, holds: "🍽️").Feels(Feeling.Hungry))),
            ("Fox [told] me to bring a stick for each friend.", Page(Place.Party, Friend("panda", -200, Pose.Cheer, 1.5f), Pic(Stick, 440, 60, 520))),
            ("It's too loud! Can you [repeat] that?", Page(Place.Room, Friend("mouse", 0, Pose.Drum, 1.6f))),
            ("I'm sorry, I heard it [wrong].", Page(Place.Market, Friend("bear", -240, Pose.Shoulders, 1.5f), Pic("🍐", 460, 0, 480))),
            ("Jun asked [for] more soup.", Page(Place.Kitchen, Friend("jun", 0, Pose.Hold, 1.6f, holds: "plain-bowl"))),
            ("I wrote on Monday. Her [reply] came on Friday.", Page(Place.Street, Pic(Answer, 0, 0, 900))),
            ("She [said] that the sun was out.",
                Page(new Backdrop(Place.Meadow, Mood.Rain), Friend("rabbit", 0, Pose.Shoulders, 1.5f).Feels(Feeling.Angry))),
            ("Throw the [stick], and he'll bring it back.", Page(Place.Park, Pic("🐕", -300, -120, 640), Pic(Stick, 440, 160, 420))),
            ("Pip said [that] it was her best party.", Page(Place.Party, Pic(SnakeCake, 0, 0, 900))),
        ]), part, Grows.Cake).Ends("pip", "Happy birthday! Pass it on!");
    }
}
