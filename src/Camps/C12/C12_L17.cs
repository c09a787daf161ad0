using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Everybody wins something at the garden Olympics, and Snail wins the longest race in history.</summary>
public sealed class C12_L17 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The Olympic Games", "🏅");

    public override Place[] Places =>
    [
        Place.Garden,
        Place.Park,
        Place.Street,
        Place.Theatre,
        Place.SchoolYard,
        Place.Playground,
        Place.Beach,
        Place.Garden,
        Place.Park,
    ];

    public override string[] Hosts => ["owl", "owl", "mei", "bear", "owl", "mei", "pip", "jun", "mouse"];

    public override Word[] Words =>
    [
        new("Olympics", Olympics),
        new("medal", "🥇"),
        new("archery", Archery),
        new("arrow", Arrow),
        new("soccer", Soccer),
        new("skate", "⛸️"),
        new("athlete", Athlete),
        new("take part", TakePart),
    ];

    public override Phrase[] Phrases => ["Who do you think will win?", "She has won three medals.", ("They take place every four years.", "Olympics")];

    public override Phrase[] Tale => ["The garden games have only one rule: everybody must win something.", "Snail gets gold for the longest race."];

    const string Olympics = "stadium with a flame",
    Archery = "panda with a bow",
    Arrow = "soft-arrow",
    Athlete = "jun with a number",
    TakePart = "snail lifts a hand",
    Winner = "mouse on the podium",
        Dream = "medal for dreams", Soccer = "jun kicks a ball";

    static readonly Sprite skate = Doing("rabbit", Pose.Skate);

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Olympics, () =>
        [
            Pic("🔥", 0, 190, 210),
            Cut("M -60 40 L 60 40 L 34 120 L -34 120 Z", 6, "#D9A23B").At(0, 170),
            Pic("🏟️", 0, -110, 590),
            Pic("🚩", -210, 120, 150),
            Pic("🚩", 210, 120, 150),
        ]);
        Sprite.Paint(Archery, () =>
        [
            Friend("panda", -130, Pose.Hold, .95f, -290, holds: "🏹"),
            Pic("🎯", 185, 30, 240),
            Flat("leg", 185, -190, 24, 230, "#A9704A", 8),
        ]);
        Sprite.Paint(Athlete, () =>
        [
            Friend("jun", 0, Pose.Run, 1.05f, -280),
            Panel("number", -6, -80, 120, 90, Color.White, Text("7", 80, 0, 0, 120, weight: 800)),
        ]);
        Sprite.Paint(TakePart, () =>
        [
            Friend("rabbit", -190, Pose.Stand, .7f, -280),
            Pic("🐌", 40, -170, 270),
            Pic("✋", 60, 60, 170),
            Friend("fox", 220, Pose.Stand, .7f, -280),
        ]);
        Sprite.Paint(Winner, () => [Pic("podium", 0, -160, 560), Friend("mouse", 0, Pose.Cheer, .95f, -90), Pic("🥇", 0, 20, 110)]);
        Sprite.Paint(Soccer, () => [Friend("jun", -90, Pose.Kick, 1.05f, -280), Pic("⚽", 200, -150, 170)]);
        Sprite.Paint(Dream, () => [Pic("🥇", 0, 40, 520), Pic("💤", 180, 190, 170)]);
    }

    static Node Lawn(params IEnumerable<IPiece?> with) => Page(Place.Garden, with);

    public Node V1() => Story(
        ([("owl happy", "Welcome to the garden Olympics! They take place every four years.")],
            Lawn(
                Friend("owl", -200, Pose.Hold, 1.35f, holds: "🔥"),
                Pic("lamp", 260, -170, 380),
                Pic("🔥", 260, 80, 170).Comes(.8f),
                Friend("fox", 660, Pose.Clap, 1))),
        ([("pip", "There's only one rule: everybody must win something.")],
            Lawn(Friend("pip", 0, Pose.Hold, 1.5f, holds: "🚩"), Friend("bear", -560, Pose.Cheer, 1), Friend("rabbit", 560, Pose.Cheer, 1.05f))),
        ([("rabbit happy", "I skate! Look at me!")],
            Lawn(
                Oval(0, -360, 1100, 110, "#D9F1FF"),
                Pic("🧼", -420, -310, 170),
                Friend("rabbit", -260, Pose.Skate, 1.3f).Moves(320, Ground, .2f, 2),
                Pic("🫧", 420, 120, 220),
                Pic("🫧", -620, 160, 170))),
        ([("panda", "Archery! Where did my arrow go?")],
            Lawn(
                Friend("panda", -420, Pose.Hold, 1.25f, holds: "🏹"),
                Friend("bear", 420, Pose.Stand, 1.15f).Feels(Feeling.Surprised),
                Pic(Arrow, 160, 60, 330).Turned(40))),
        ([("bear", "Have I won?")],
            Lawn(
                Friend("bear", 0, Pose.Stand, 1.35f),
                Pic("🥇", 0, -110, 170).Comes(1.2f),
                Friend("mouse", -520, Pose.Clap, 1.3f),
                Friend("owl", 540, Pose.Point, 1.05f))),
        ([("jun shouts", "Soccer!")],
            Lawn(
                Friend("jun", -560, Pose.Kick, 1.3f),
                Pic("⚽", -300, -260, 150).Moves(280, -160, .3f, .8f).Moves(720, -120, 1.2f, .7f),
                Oval(260, -350, 620, 130, "#6CC0F0"),
                Pic("🐸", 260, -250, 230),
                Pic("🥅", 800, -150, 380))),
        ([("mouse happy", "Hooray! Hooray! I'm the crowd!")],
            Lawn([
                .. SideBySide(5, 330).Select(x => Pic("bench", x, -230, 300)),
                Friend("mouse", -640, Pose.Run, 1.35f).Moves(560, Ground, .2f, 2.4f),
                Pic("🚩", -330, 120, 170),
                Pic("🚩", 0, 160, 170),
                Pic("🚩", 330, 120, 170),
            ])),
        ([("owl proud", "Everybody has won a medal. The frog has won three medals!")],
            Lawn(
                Friend("owl", -420, Pose.Point, 1.3f).FacingRight(),
                Pic("podium", 280, -240, 520),
                Pic("🐸", 280, 20, 320),
                Pic("🥇", 190, -60, 110),
                Pic("🥇", 280, -90, 110),
                Pic("🥇", 370, -60, 110))),
        ([("pip worried", "Wait! Where's Snail? Didn't she take part?")],
            Lawn(Friend("pip", -100, Pose.Head, 1.45f), Friend("rabbit", 420, Pose.Shoulders, 1.1f), Friend("fox", 720, Pose.Shoulders, 1))),
        ([("jun surprised", "She's still running the first race!")],
            Page(
                new Backdrop(Place.Garden, Mood.Evening),
                Friend("jun", -460, Pose.UseATelescope, 1.3f).FacingRight(),
                Flat("track", 260, -370, 1200, 60, "#E58B5A", 20),
                Pic("🐌", 420, -290, 150),
                Pic("🏮", 60, -250, 120),
                Pic("🏮", 700, -250, 120))),
        ([("🐌 happy", "Have I missed much?")],
            Page(
                new Backdrop(Place.Garden, Mood.Evening),
                Pic("☀️", 560, 120, 320),
                Flat("post", -420, -60, 26, 560, Color.White, 8),
                Flat("post", 420, -60, 26, 560, Color.White, 8),
                Flat("ribbon", 0, 10, 840, 40, Color.Red, 10),
                Pic("🐌", 0, -210, 330).Moves(60, -210, .2f, 2))),
        ([("owl", "Gold, for the longest race in history!"), ("🐌 happy", "Thank you. When are the next games? I should leave now.")],
            Lawn(Friend("owl", -360, Pose.Clap, 1.3f), Pic("🐌", 220, -170, 430), Pic("🥇", 130, -130, 150).Comes(.5f), Pic("🎒", 620, -250, 220))));

    public Node V2()
    {
        (string Who, string Line, Node Page)[] six =
        [
            ("panda",
                "I do archery. You need a bow, and good eyes.",
                Page(Place.Park, Friend("panda", -300, Pose.Hold, 1.3f, holds: "🏹"), Pic("🎯", 440, 0, 420))),
            ("rabbit",
                "I skate. Please don't ask me to stop.",
                Page(Place.Snow, Friend("rabbit", -500, Pose.Skate, 1.35f).Moves(460, Ground, .2f, 2.6f))),
            ("jun",
                "I play soccer. In Britain it's called football.",
                Page(Place.Park, Friend("jun", -260, Pose.Kick, 1.35f), Pic("⚽", 60, -250, 180).Moves(520, -60, .4f, 1), Pic("🥅", 620, -100, 480))),
            ("mei",
                "I'm an athlete. I run a hundred metres and then I sit down.",
                Page(Place.Park, Friend("mei", -560, Pose.Run, 1.3f).Moves(160, Ground, .2f, 2), Pic("bench", 560, -180, 440))),
            ("owl",
                "I'm the judge. I look strict and eat biscuits.",
                Page(Place.Park, Friend("owl", 0, Pose.Eat, 1.5f, holds: "🍪"), Pic("whistle", 520, -60, 280))),
            ("🐌 happy", "I take part. That's my sport.",
                Page(Place.Park,
                    Pic("🐌", 0, -130, 520),
                    Flat("line", -420, -370, 30, 120, Color.White, 4),
                    Friend("rabbit", 640, Pose.Run, 1),
                    Friend("fox", 820, Pose.Run, .9f))),
        ];
        (string Word, Sprite Picture)[] things =
            [("bow", "🏹"), ("skates", "⛸️"), ("ball", "⚽"), ("flag", "🚩"), ("shoes", "👟"), ("nothing", "🫙")];
        (string Line, string Answer, Node Seen)[] asked =
        [
            ("Rabbit has lost one, and now she hops. What are they?", "skates", Page(Place.Snow, Friend("rabbit", 0, Pose.Jump, 1.3f))),
            ("Panda's arrow is ready, but it can't fly alone.", "bow",
                Page(Place.Garden, Pic(Arrow, -320, 0, 700), Friend("panda", 440, Pose.Shoulders, 1.2f))),
            ("It's in the pond again. What does Jun need?", "ball",
                Page(Place.River, Friend("jun", -200, Pose.Head, 1.25f), Pic("🐸", 480, -190, 330))),
            ("Mei's toes are cold, and the race starts in a minute.", "shoes", Page(Place.Snow, Friend("mei", 0, Pose.Toes, 1.3f))),
            ("The race is over! What does Owl wave?", "flag", Page(Place.Playground, Friend("owl", 0, Pose.Cheer, 1.35f), Pic("🏁", 560, 0, 330))),
            ("What does Snail need, if she wants to take part?", "nothing", Page(Place.Garden, Pic("🐌", 0, -60, 700))),
        ];
        Color[] colours = [Color.Red, Color.Orange, Color.Green, Color.Blue, "#9B6BD6", "#E87FA6"];
        Node[] buttons = [.. things.Zip(
            InRows(6, 3, 440, 140, 215, -185),
            (thing, at) => (thing, at)).Select((b, i) => AnswerButton(b.thing.Word,
                b.at.X, b.at.Y, 410, 122,
                colours[i],
                b.thing.Word == "nothing" ? null : b.thing.Picture))];
        var part = new C12_L17_V2
        {
            sectionText = [.. six.Select(s => s.Line)],
            sectionClip = [.. six.Select(s => Spoken(s.Line, s.Who))],
            problems = [.. asked.Select(a => Ask(a.Line, a.Answer))],
            itemObjs = buttons,
            items = [.. buttons.Select(b => new TapItem { _identifier = b.Name })],
        };
        return On(Place.Park, Scene(part,
        [
            .. six.Select((s, i) => i == 0 ? s.Page : Later(s.Page)),
            Later(Group("panel", 0, 0, 0, 0,
            [
                Host(),
                Group("seen", 0, 0, 0, 0, [new TurnsWithQuestions(), .. asked.Select((a, i) => Seen(a.Seen, i))]),
                .. buttons,
            ])),
        ]));

        static Node Seen(Node page, int i)
        {
            var seen = Panel("photo", 215, 195, 764, 436, Color.White, Photo(page, 0, 0, 740));
            return i == 0 ? seen : Later(seen);
        }
    }

    public Node V3() => TellAndAsk(
    [
        new("Olympics",
            Olympics, "The Olympics take place every four years, in summer and in winter.",
            "Where do people from all over the world meet?"),
        Taught("medal", "Mei's cousin has won three medals. She rings when she walks.", "What hangs round the winner's neck?"),
        Taught("archery", "In archery you hold your breath, and the world gets quiet.", "Which sport has a round, colourful target?"),
        Taught("soccer", "Soccer is the same game, only the name has moved to America.", "Where are hands no help at all?"),
        new("skate", skate, "You skate forwards, and your scarf comes later.", "What needs ice and courage?"),
        Taught("athlete", "This athlete trains every day, even on her birthday.", "Who runs with a number?"),
    ], Telling.Photos).ToldOn(
        Page(Place.Hills,
            Pic(Olympics, 60, -110, 460),
            Pic("☀️", -170, 60, 130),
            Pic("❄️", 300, 60, 130)),
        Page(Place.Street,
            Friend("👩🏻", 60, Pose.Walk, .95f),
            Pic("🥇", 0, -150, 120).Wobbles(12, .2f),
            Pic("🥇", 65, -180, 120).Wobbles(12, .4f),
            Pic("🥇", 130, -150, 120).Wobbles(12, .6f),
            Pic("🔔", 280, 40, 120).Wobbles(14, .3f)),
        Lawn(
            Friend("panda", -110, Pose.Hold, .85f, holds: "🏹"),
            Pic("🎯", 280, -110, 230),
            Pic(Arrow, 20, -110, 130).Moves(210, -110, .6f, .3f)),
        Page(Place.Park,
            Friend("jun", -110, Pose.Kick, .85f),
            Pic("🥅", 270, -200, 300),
            Pic("⚽", 20, -280, 120).Moves(270, -210, .4f, .5f)),
        Page(Place.Snow,
            Friend("rabbit", -260, Pose.Skate, .9f).Moves(130, Ground0, .1f, 1.2f),
            Pic("🧣", -420, -90, 150).Moves(-110, -90, .4f, 1.3f)),
        Page(Place.Playground,
            Pic(Athlete, -40, -130, 420),
            Pic("🎂", 270, -220, 230)));

    public Node V4()
    {
        (string Word, Sprite Picture, string Line)[] asked =
        [
            ("arrow", PictureOf("arrow"), "It's thin, and it flies to the middle of the circle."),
            ("medal", PictureOf("medal"), "Gold, silver or chocolate: Bear bites into his."),
            ("soccer", PictureOf("soccer"), "Everybody in white socks, eleven against eleven!"),
            ("take part", PictureOf("take part"), "\"Me, too!\" says Snail and lifts her hand."),
            ("Olympics", PictureOf("Olympics"), "The flame is burning, and two hundred flags are coming in."),
            ("athlete", PictureOf("athlete"), "He's trained for four years, and now his shoelace is undone."),
        ];
        return ReadTheCard(
            [.. asked.Select(a => new Word(a.Word, a.Picture, $"{char.ToUpperInvariant(a.Word[0])}{a.Word[1..]}!", a.Line))],
            Staging.WashingLine)
            .Asks(asked.Select(a => (a.Line, a.Word)));
    }

    static readonly (string Name, Sprite Picture)[] heap =
    [
        ("bow", "🏹"),
        ("ball", "⚽"),
        ("medal", PictureOf("medal")),
        ("ice", "🧊"),
        ("skates", "⛸️"),
        ("arrow", PictureOf("arrow")),
        ("winner", Winner),
        ("goal", "🥅"),
    ];

    public Node V5()
    {
        (string Written, string Answer, string Told)[] asked =
        [
            ("for Panda's sport", "bow,arrow", "Without an arrow a bow is only a bad guitar."),
            ("for Jun's team", "ball,goal", "One is round, and one is always in the wrong place."),
            ("for a cold day", "skates,ice", "First the ice, then the skates, please!"),
            ("for the last minute", "medal,winner", "The medal looks good on Mouse. It's as big as she is."),
        ];
        var part = new C12_L17_V5
        {
            rightClip = "fx:right",
            problems = [.. asked.Select(a => Ask(a.Told, a.Answer))],
            cards = [.. heap.Select(h => new Card { _identifier = h.Name, _sprite = h.Picture })],
            cardTransList = [.. heap.Zip(InRows(8, 4, 350, 270, 215, -85), (h, at) => CardNode(h.Name, 326, 256, at.X, at.Y))],
        };
        static Node Yard(params IEnumerable<IPiece?> with) => Page(Place.SchoolYard, with);
        return On(Place.SchoolYard, Scene(part,
        [
            Host(),
            Named("Questions",
                Group("", 215, 330, 0, 0,
                    asked.Select(a => Later(Panel("written", 0, 0, 1000, 150, "#FFF6E0", Text(a.Written, 84, 0, 0, 960, weight: 800)))))),
            .. part.cardTransList,
        ])).After(
            ([
                ("owl surprised", "The sports box has fallen over."),
                ("owl worried", "Bows, balls and skates: all in one heap!"),
                ("owl", "And Fox is somewhere under it."),
            ],
                Yard(
                    Friend("owl", -480, Pose.Head, 1.25f),
                    Pic("open-box", 560, -210, 420).Turned(-70),
                    Pic("⚽", 120, -280, 190),
                    Pic("🏹", 260, -200, 260),
                    Pic("⛸️", 20, -210, 230),
                    Pic("🥅", 180, -70, 280),
                    Pic("🦊", 150, -300, 120).Comes(3))),
            ([("fox shy", "I only wanted to tidy up."), ("fox laughs", "Then it tidied me.")],
                Yard(Friend("fox", 0, Pose.SitOnTheGround, 1.4f, wears: "⛸️"), Pic("⚽", -460, -270, 200), Pic("🏹", 460, -220, 280))));
    }

    public Node V6()
    {
        (string Name, Sprite Picture)[] cards =
        [
            ("Mei", "👧🏻"),
            ("Bear", "🐻"),
            ("Frog", "🐸"),
            ("gold", "🥇"),
            ("three medals", "🎖️"),
            ("a sandwich", "🥪"),
        ];
        (string Line, string Answer, string Told, Node Seen)[] asked =
        [
            ("Who do you think will win the hundred metres, and what will she get?", "Mei,gold", "Mei has won gold!",
                Page(Place.Playground, Friend("mei", 0, Pose.Cheer, 1.35f), Pic("🥇", 0, -130, 150), Pic("🎉", 560, 160, 300))),
            ("The smallest one has the most. Who has what?", "Frog,three medals", "She has won three medals, and now she can't jump.",
                Page(Place.Playground, Pic("🐸", 0, -20, 760), Pic("🥇", -170, -230, 210), Pic("🥇", 0, -270, 210), Pic("🥇", 170, -230, 210))),
            ("Someone was strong and hungry. What did he lift last?", "Bear,a sandwich", "Bear has lifted a sandwich.",
                Page(Place.Playground, Friend("bear", 0, Pose.Cheer, 1), Pic("🥪", 0, 330, 280))),
        ];
        var part = new C12_L17_V6
        {
            rightClip = "fx:right",
            problems = [.. asked.Select(a => Ask(a.Line, a.Answer).Reply(a.Told))],
            cards = [.. cards.Select(c => new Card { _identifier = c.Name, _sprite = c.Picture })],
        };
        var answers = StageFor(cards, Staging.Picnic, atOnce: 4);
        part.cardTransList = answers.Cards;
        static Node Ground(params IEnumerable<IPiece?> with) => Page(Place.Playground, with);
        return On(Place.Playground, Scene(part,
        [
            answers.Scenery,
            Host(),
            .. answers.Cards,
            Named("answers", new Node { With = { asked.Select(a => Later(a.Seen)) } }.Fill()),
        ])).After(new C12_L17_V6_Intro(),
            ([("mei tired", "I ran faster than the wind. It was in front of me only once.")],
                Ground(Friend("mei", -560, Pose.Run, 1.3f).Moves(200, Ground0, .2f, 2.2f), Pic("💨", 640, -60, 330).Moves(420, -60, .4f, 2))),
            ([("bear chews", "I lifted a hundred kilos, and then my lunch.")],
                Ground(Friend("bear", -260, Pose.Eat, 1.35f, holds: "🥪"), Pic("🏋️", 420, -90, 480))),
            ([("🐸 proud", "Croak.")],
                Ground(Pic("🐸", 0, -80, 620), Pic("🥇", -150, -250, 170), Pic("🥇", 0, -280, 170), Pic("🥇", 150, -250, 170))));
    }

    const float Ground0 = Kestova.Lessons.Kit.Ground;

    public Node V7()
    {
        const string right = "That's what they said!", wrong = "No! Think of the beach again.";
        static Node Sand(params IEnumerable<IPiece?> with) => Page(Place.Beach, with);
        (string Line, int Answer, Node Seen)[] asked =
        [
            ("Who does Jun think will win?", 0, Page(Place.Island, Friend("jun", 0, Pose.Think, 1.35f))),
            ("Who has an athlete's legs, but long ears in the wind?", 0, Page(Place.Park, Pic("💨", -420, 160, 420), Pic("👟", 300, -140, 480))),
            ("Whose name did Mouse whisper?", 1, Page(Place.Island, Friend("mouse", 0, Pose.Mouth, 1.9f))),
            ("Who's lying where he should be jumping?", 1, Page(Place.Park, Pic("sack", 0, -60, 760), Pic("💤", 420, 260, 260))),
            ("Who'll be surprised when the whistle blows?", 1, Page(Place.Park, Pic("whistle", 0, 0, 760), Pic("🎵", 560, 240, 240))),
            ("Has Rabbit won?", 2,
                Sand(Flat("ribbon", 0, 0, 1700, 50, Color.Red, 10), Friend("rabbit", 0, Pose.Cheer, 1.3f), Pic("sack", 0, -300, 480))),
            ("Did Fox get nothing?", 3, Sand(Friend("fox", 0, Pose.Sleep, 1.3f), Pic(Dream, 480, 200, 420))),
            ("Will they take part again?", 4,
                Sand(
                    Flat("track", 0, -330, 1960, 330, "#E58B5A", 0),
                    Flat("line", 0, -270, 1960, 16, Color.White, 0),
                    Flat("line", 0, -400, 1960, 16, Color.White, 0))),
        ];
        var part = new C12_L17_V7 { commonAnswer = true, problems = [.. asked.Select(a => AskAndReply(a.Line, $"{a.Answer}", right, wrong))] };
        Node Button(int number, string word, float x, float width, Color color, Sprite picture)
        {
            var button = AnswerButton(word, x, -235, width, 140, color, picture).Calls(part.OnButtonClick);
            button.Name = $"{number}";
            return button;
        }

        return On(Place.Beach, Scene(part,
        [
            .. part.Tells(
                ("pip happy", "Who do you think will win the sack race?",
                    Sand(Friend("pip", -260, Pose.Hold, 1.4f, holds: "🎤"), Friend("jun", 420, Pose.Think, 1.25f), Pic("sack", 780, -240, 260))),
                ("jun", "Rabbit, because she jumps all day.",
                    Sand(Friend("jun", -440, Pose.Point, 1.25f).FacingRight(), Friend("rabbit", 340, Pose.Jump, 1.2f), Pic("sack", 340, -200, 380))),
                ("pip", "And what do you think?",
                    Sand(Friend("pip", -260, Pose.Hold, 1.35f, holds: "🎤").FacingRight(), Friend("mouse", 320, Pose.Think, 1.6f))),
                ("mouse shy", "Fox. He's already in the sack, asleep.",
                    Sand(Friend("mouse", -420, Pose.Mouth, 1.6f), Pic("sack", 360, -130, 600), Pic("🦊", 360, 180, 330), Pic("💤", 600, 320, 190)))),
            Later("QuizPanel",
                Group("", 215, 140, 0, 0, asked.Select(a => Later(Panel("seen", 0, 0, 924, 524, Color.White, Photo(a.Seen, 0, 0, 900)))))),
            Later("ButtonPanel", new Node { With =
            {
                Button(0, "Rabbit", -20, 440, "#9B6BD6", "🐰"),
                Button(1, "Fox", 450, 440, Color.Orange, "🦊"),
                Later(Group("others", 0, 0, 0, 0,
                    Button(2, "yes", -245, 430, Color.Green, "👍"),
                    Button(3, "no", 215, 430, Color.Red, "👎"),
                    Button(4, "perhaps", 675, 430, Color.Blue, "🤷"))),
                Host(),
            } }.Fill()),
        ]));
    }

    public Node V8()
    {
        const float size = 74, left = 330, top = 455;
        string[] grid =
        [
            "........m",
            "s...skate",
            "o...t.r.d",
            "c.b.a.r.a",
            "crowd.o.l",
            "e.w.i.w..",
            "r...u....",
            ".olympics",
        ];
        (string Word, Sprite Picture, string Clue, int Column, int Row, bool Down)[] words =
        [
            ("skate", skate, "Rabbit does it on the ice and on soap.", 4, 1, false),
            ("bow", "🏹", "It sends something thin on a journey.", 2, 3, true),
            ("olympics", Olympics, "They come every four years.", 1, 7, false),
            ("crowd", "👥", "Ten thousand people, and Mouse.", 0, 4, false),
            ("arrow", PictureOf("arrow"), "It has a point and loves circles.", 6, 1, true),
            ("medal", PictureOf("medal"), "You may bite it, but it isn't chocolate.", 8, 0, true),
            ("stadium", "🏟️", "It has seats all around and a field in the middle.", 4, 1, true),
            ("soccer", PictureOf("soccer"), "That's what they call football in America.", 0, 1, true),
        ];
        (int Column, int Row, char Letter)[] cells = 
            [.. grid.Index().SelectMany(row => row.Item.Index().Where(c => c.Item != '.').Select(c => (c.Index, row.Index, c.Item)))];
        Node[] slots = [.. cells.Select(c => Group($"{c.Column} {c.Row}", left + (c.Column - 4) * (size + 4), top - c.Row * (size + 4), size, size,
            new Shape { Color = Color.White, Radius = 12, Border = 4, BorderColor = "#C9D3E6" },
            Later("light", Flat("", 0, 0, size, size, "#FFE27A", 12)),
            Later("right", Text($"{c.Letter}", 56, 0, 2, size, color: Color.Green.Darker(.3f), weight: 800))))];
        char[] letters = [.. cells.Select(c => c.Letter).Distinct().Order()];
        var part = new C12_L17_V8
        {
            dragMode = ITemDragDropMode.ReturnDragDropTrans,
            slotItemList = slots,
            slotItems = [.. slots.Select(s => new Card { _identifier = s.Name })],
            dragItemList = [.. letters.Select(l => DragCard($"{l}", 92, 92))],
            dragItems = [.. letters.Select(l => new Card { _identifier = $"{l}" })],
            problems = [.. cells.Zip(slots, (c, s) => Ask("", $"{c.Letter},{s.Name}"))],
        };
        return On(Place.Garden, Scene(part,
        [
            Pic("👈", -255, 180, 220),
            Named("pictures",
                Group("", -255, 180, 0, 0,
                    words.Select(w => Later(Panel("picture", 0, 0, 420, 420, Color.White, new PopUp(), Pic(w.Picture, 0, 0, 370)))))),
            .. words.Zip(InRows(8, 2, 205, 150, -735, 92), (word, at) => (word, at)).Select((w, i) =>
            {
                var choose = new V8_Button
                {
                    number = i,
                    clue = w.word.Clue,
                    sound = Spoken(w.word.Clue),
                    cells = [.. Enumerable.Range(0, w.word.Word.Length)
                        .Select(n => w.word.Down ? $"{w.word.Column} {w.word.Row + n}" : $"{w.word.Column + n} {w.word.Row}")
                        .Select(name => slots.First(s => s.Name == name))],
                };
                return Panel(w.word.Word,
                    w.at.X, w.at.Y, 186, 138, "#FFF6E0", choose,
                    Pic(w.word.Picture, 0, 0, 124),
                    RightMark(186, 138)).Calls(part.buttonCallBack);
            }),
            .. slots,
            .. part.dragItemList.Zip(SideBySide(letters.Length, 106), (card, x) => Home(card, x, -300)),
        ]));
    }

    public Node V9() => new CCC().Closes(Place.Park, Grows.Cake,
        ("The Olympics take [place] every four years.", ["time", "part"], Page(Place.Hills, Pic(Olympics, 0, 0, 960))),
        ("Who do you think [will] win?",
            ["was", "has"],
            Page(Place.Playground, Friend("fox", -320, Pose.Run, 1.25f), Friend("rabbit", 320, Pose.Run, 1.3f))),
        ("She has [won] three medals, one of each colour.",
            ["win", "winning"],
            Page(Place.Playground, Friend("mei", 0, Pose.Cheer, 1.3f), Pic("🥇", -520, 0, 330), Pic("🥈", 520, 0, 330), Pic("🥉", 520, -300, 260))),
        ("Everybody may take [part], even with a shell.", ["place", "off"], Page(Place.Garden, Pic("🐌", -340, -90, 620), Pic("🐢", 400, -120, 560))),
        ("In [archery] you need a bow and a quiet hand.", ["soccer", "skating"], Page(Place.Forest, Pic(Archery, 0, 0, 980))),
        ("The [arrow] flew past the target and into the soup.",
            ["medal", "athlete"],
            Page(Place.Kitchen, Pic("soup", 0, -140, 760), Pic(Arrow, 120, 180, 560).Turned(60))),
        ("We [skate] on the lake when the ice is thick.",
            ["kick", "dive"],
            Page(Place.Snow, Friend("rabbit", -320, Pose.Skate, 1.25f), Friend("mouse", 360, Pose.Skate, 1.5f))),
        ("An [athlete] needs sleep, breakfast and good shoes.", ["arrow", "ice cream"], Page(Place.Street, Pic(Athlete, 0, 0, 980))),
        ("In America football is called [soccer].",
            ["sock", "supper"],
            Page(Place.Playground, Friend("jun", -260, Pose.Kick, 1.3f), Pic("⚽", 420, -160, 420))),
        ("She bit into her gold [medal] and smiled.", ["model", "middle"], Page(Place.Theatre, Friend("mei", 0, Pose.Eat, 1.3f, holds: "🥇"))))
        .Ends("owl", "Snail has packed her bag: \"See you in four years!\"");
}
