using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>Zarir can't sleep, so he counts sheep. At a hundred he sleeps, and the sheep are awake.</summary>
public sealed class C4_L07 : Lesson
{
    public override (string Title, string Emoji) Cover => ("A hundred sheep", "💯");

    public override Place[] Places => [Place.Bedroom, Place.Bedroom, Place.Farm, Place.Meadow, Place.Meadow, Place.Hills, Place.Farm, Place.Hills];

    public override string[] Hosts => ["zarir", "zarir", "owl", "pip", "zarir", "mei", "jun", "zarir"];

    public override Word[] Words =>
    [
        new("sixty", "number 60"),
        new("seventy", "number 70"),
        new("eighty", "number 80"),
        new("ninety", "number 90"),
        new("a hundred", "number 100"),
    ];

    public override Phrase[] Phrases => ["Ninety-eight, ninety-nine, a hundred!", ("How many sheep are there?", "🐑")];

    public override Phrase[] Tale => ["Zarir can't sleep, so he counts sheep.", "At a hundred he falls asleep at last, and now the sheep are awake."];

    static readonly int[] tens = [60, 70, 80, 90, 100];

    static readonly Word[] words = [.. tens.Select(n => new Word(
        n == 100 ? "hundred" : Numbers.Word(n),
        Numbers.Picture(n),
        $"{Numbers.Capital(n)} sheep!",
        $"Where is number {Numbers.Word(n)}?"))];

    static Node Jumping(float at, float from = 800, float to = -800) =>
        Figure("🐑", from, -230, 190).Moves((from + to) / 2, 300, at, .8f).Moves(to, -230, at + .8f, .8f);

    static Node Bed(int sleepy, float x = 0) => Pic($"zarir in bed {sleepy}", x, -110, 560);

    public Node V1() => Story(
        ([("zarir", "I can't sleep! I'm thinking about my cards."), ("owl", "Then count sheep, Zarir.")],
            Page(
                new Backdrop(Place.Bedroom, Mood.Night),
                Bed(0),
                Big("🃏", -420, 260, 170).Comes(1.5f),
                Friend("owl", 1150, size: .95f).Walks(690, 2.4f).Does(Pose.Point, 4))),
        ([("zarir", "Sixty, sixty-one, sixty-two … I'm not tired!")],
            Page(new Backdrop(Place.Bedroom, Mood.Night), Bed(1), Jumping(.3f), Jumping(1.5f), Jumping(2.7f))),
        ([("zarir", "Seventy … eighty … ninety … Oh, they are so soft.")],
            Page(new Backdrop(Place.Bedroom, Mood.Night), Bed(3), Jumping(.3f), Jumping(1.7f), Jumping(3.1f), Big("🥱", 550, 250, 190).Comes(2.5f))),
        ([("zarir", "Ninety-eight, ninety-nine, a hundred!"), ("owl", "Shh! He is sleeping.")],
            Page(
                new Backdrop(Place.Bedroom, Mood.Night),
                Bed(4).Leaves(3),
                Bed(5).Appears(3),
                Big("💤", -20, 310, 180).Comes(3.3f),
                Friend("owl", 700, Pose.Think, .95f))),
        ([("🐑", "But now we are awake!"), ("🐑", "Let's play with his cards!")],
            Page(new Backdrop(Place.LivingRoom, Mood.Night),
            [
                .. SideBySide(5, 330).Select((x, i) => Figure("🐑", x, -160 + i % 2 * 110, 290).Turns(i % 2 == 0 ? 8 : -8, 1 + i * .2f, .4f)),
                Big("🃏", -330, 270, 170).Comes(2),
                Big("🃏", 0, 330, 170).Comes(2.3f),
                Big("🃏", 330, 270, 170).Comes(2.6f),
            ])),
        ([("zarir", "Good morning! I feel great."), ("zarir", "But who are you? And why are you in my bed?")],
            Page(Place.Bedroom,
                Friend("zarir", -560, Pose.Cheer).Does(Pose.Think, 3),
                Flat("head", -190, -180, 50, 350, "#A9704A", 20),
                Flat("pillow", -70, -165, 190, 84, Color.White, 36),
                Flat("mattress", 300, -255, 960, 120, "#8E6FE8", 40),
                Figure("🐑", 100, -110, 250),
                Figure("🐑", 360, -110, 250),
                Figure("🐑", 620, -110, 250))));

    // What he says gets slower, and his eyes get smaller. Who is found lies down beside his bed.
    public Node V2()
    {
        (int Number, string Line)[] counted =
        [
            (60, "Sixty sheep. I'm not tired."),
            (70, "Seventy sheep. Oh, this bed is soft."),
            (80, "Eighty sheep. They're jumping so slowly …"),
            (90, "Ninety sheep. Yaaawn!"),
            (100, "A hundred sheep … Good night."),
        ];
        (int Number, string Line)[] asked =
        [
            (80, "Shh! Tap eighty, but very quietly."),
            (60, "Sixty wants to play. Where is she?"),
            (100, "A hundred can sleep on her feet."),
            (70, "Oh no! Seventy is eating his cards!"),
            (90, "And ninety is yawning, too."),
        ];
        var zarir = Pic("zarir in bed 0", -610, -10, 560);
        var part = new C4_L07_V2
        {
            introSectionCount = 4,
            answerList = [.. asked.Select(a => $"{a.Number}")],
            rightAudio = "fx:right",
            zarir_img = zarir.Get<Picture>(),
            zarir_sd = [.. Enumerable.Range(0, 6).Select(i => (Sprite?)$"zarir in bed {i}")],
        };
        Tell(part, [.. counted.Select(c => ("zarir", c.Line)), .. asked.Select(a => ("owl", a.Line))]);
        Node[] cards = [.. counted.Select((c, i) => Group($"{c.Number}", -110 + i % 3 * 330 + i / 3 * 165, i < 3 ? 230 : -70, 290, 290,
            new Shape { Color = Color.Clear },
            RightMark(290, 290),
            // They jump through his dream.
            Named("cloud", Pic("☁️", 0, -110, 270)),
            Named("sheep", Pic("🐑", 0, -20, 280)),
            Flat("sign", 20, -30, 146, 96, Color.White, 26).With(Text($"{c.Number}", 72, 0, 0, 146, 96, Color.Purple, weight: 800)),
            WrongSign(180)).Calls(part.buttonCallBack))];
        cards[0]["right"].Show();
        var scene = Scene(part, [.. cards, zarir, Friend("owl", 835, Pose.Mouth, .62f)]);
        scene.Add(new Backdrop(Place.Bedroom, Mood.Night));
        return scene;
    }

    // Ten sheep live behind each gate.
    public Node V3()
    {
        Node Pen(float x, float y) => Group("pen", x, y, 270, 240, new Shape
        {
            Color = "#BFE89A",
            Bottom = "#9BD471",
            Radius = 40,
            Border = 12,
            BorderColor = "#C08552",
            Touchable = false,
        },
            Group("ten", 0, 0, 0, 0,
                Enumerable.Range(0, 10).Select(i => Pic("🐑", (i % 4 - 1.5f) * 60 + (i == 9 ? 60 : i == 8 ? -0f : 0), 66 - i / 4 * 66, 66))));
        var part = new C4_L07_V3 { introSectionCount = 4, rightAudio = "fx:right" };
        part.answerList = ["70", "100", "60", "90", "80"];
        Tell(part,
            "How many sheep are there? Six tens: sixty!",
            "Seven tens. Seventy sheep want their breakfast.",
            "Eight tens. Count with me: eighty sheep!",
            "Nine tens. Ninety sheep, and one is in my bed!",
            "Ten tens. That's a hundred sheep!",
            "Seventy sheep come home. Whose are they?",
            "Who has the most sheep of all?",
            "Six tens are eating grass. Who calls them?",
            "Ten more, and it's a hundred. Who is it?",
            "How many sheep are there? Forty and forty!");
        Sprite[] farmers = ["👩🏻‍🌾", "👨🏻‍🌾", "👩🏽‍🌾", "👨🏽‍🌾", "👩🏾‍🌾"];
        return On(Place.Farm, Scene(part,
        [
            .. tens.Select((n, i) => Group("page", 0, 0, World.Width, World.Height,
                [
                    Host(),
                    .. Enumerable.Range(0, n / 10).Select(p => Pen(-345 + p % 5 * 278, p < 5 ? 190 : -70)),
                    Flat("sign", 790, -290, 240, 120, Color.White, 30).With(Text($"{n}", 100, 0, 0, 240, 120, Color.Blue, weight: 800)),
                    // One of them is in Owl's bed.
                    n == 90 ? Pic("🛏️", 340, -270, 230) : null,
                    n == 90 ? Figure("🐑", 350, -225, 140) : null,
                ])).Select((page,
                i) => i > 0 ? Later(page) : page),
            Later(Group("farmers", 0, 0, World.Width, World.Height, tens.Zip(SideBySide(5, 355), (n, x) => Group($"{n}", x, -50, 330, 540,
                new Shape { Color = Color.Clear },
                RightMark(330, 540),
                Friend(farmers[n / 10 - 6].Name, -20, Pose.Wave, .82f, -240),
                Pic("🐑", 75, -165, 170),
                Pic("🐑", -85, -185, 170),
                Flat("sign", 0, -45, 170, 96, Color.White, 26).With(Text($"{n}", 78, 0, 0, 170, 96, Color.Blue, weight: 800)),
                WrongSign(180))))),
        ]));
    }

    // A sheep looks out beside each number that is found.
    public Node V4()
    {
        (int One, int Other, string Line)[] pairs =
        [
            (60, 16, "Tap two sheep! Sixty and sixteen are friends."),
            (77, 99, "Seventy-seven and ninety-nine are dancing."),
            (100, 10, "A hundred is carrying little ten on her back."),
            (83, 38, "Eighty-three looks in the mirror and sees thirty-eight!"),
            (54, 45, "Fifty-four and forty-five are changing places."),
            (70, 17, "Seventy is eating Seventeen's hat."),
            (91, 19, "Ninety-one is much older than nineteen."),
            (66, 100, "Sixty-six wants to be a hundred."),
        ];
        var part = new C4_L07_V4 { rightClip = "fx:right" };
        // A barn with a hundred windows.
        var board = NumberBoards.Board(1, 100, 10, 1400, 740, 0);
        board.Position += new Vector2(200, 0);
        foreach (var card in board.Children) card.Add(Later("sheep", Group("", card.Width * -.46f, 4, 78, 78, new PopUp(), Pic("🐑", 0, 0, 78))), 2);
        part.cardTransList = [.. board.Children];
        part.cards = [.. board.Children.Select(_ => new Card())];
        part.problems = [.. pairs.Select(p => Ask(p.Line, $"{p.One},{p.Other}"))];
        return On(Place.Meadow, Scene(part,
            Grass(),
            Flat("barn", 200, 0, 1450, 780, "#C94F44", 20),
            OpenHouse.Roof(200, 440, 1500, 130),
            Friend("zarir", -760, Pose.Point, .9f),
            board));
    }

    // They run about in the meadow, and the child calls them one by one.
    public Node V5()
    {
        var part = new C4_L07_V5();
        Node Sheep(int n, float x, float y, float size) => Group($"{n}", x, y, size, size,
            new Shape { Color = Color.Clear },
            RightMark(size, size),
            Group("face", 0, 0, size, size, Pic("🐑", 0, 0, size),
            Flat("sign",
                size * .06f, -size * .04f, size * .5f, size * .34f, Color.White,
                size * .1f).With(Text($"{n}", size * .26f, 0, 0, size * .5f, size * .34f, Color.Blue, weight: 800))), WrongSign(size * .6f));
        // The step scatters them.
        part.obj_1 = Group("small numbers", 0, 0, 0, 0,
            Enumerable.Range(0, 19).Select(i => Sheep(i + 1, -780 + i * 8 % 19 % 7 * 260 + i * 8 % 19 / 7 * 40, 265 - i * 8 % 19 / 7 * 235, 215)));
        part.obj_2 = Later(Group("tens", 0, 0, 0, 0,
            Enumerable.Range(0, 9).Select(i => Sheep(i * 10 + 20,
                -700 + i * 4 % 9 % 5 * 350 + i * 4 % 9 / 5 * 175, i * 4 % 9 < 5 ? 190 : -140, 290))));
        part.cardTransList = [.. part.obj_1.Children, .. part.obj_2.Children];
        int[] numbers = [.. Enumerable.Range(1, 19), .. Enumerable.Range(2, 9).Select(t => t * 10)];
        part.cards = [.. numbers.Select(n => new Card { _identifier = $"{n}" })];
        part.problems = [.. numbers.Select(n => Ask(
            n switch { 1 => "Let's count the sheep! One!", 20 => "And now in tens. Twenty!", _ => $"{Numbers.Capital(n)}!" },
            $"{n}"))];
        return On(Place.Meadow, Scene(part, Grass(), part.obj_1, part.obj_2));
    }

    // High enough for all who stand on it.
    static Node Grass() => Scenic.Oval(0, -330, 2900, 1400, "#B4E58A", "#6FBF62");

    public Node V6() => Song("mei", "hopscotch",
        ("Sixty sheep go jump, jump, jump!", Dance(60, 4)), ("Seventy sheep go bump, bump, bump!", Dance(70, 5)),
        ("Eighty sheep and ninety, too!", Dance(80, 5, 90)), ("A hundred sheep, good night to you!", Dance(100, 6)));

    // Mei gets tired, too.
    static Node Dance(int number, int sheep, int other = 0) => Page(new Backdrop(Place.Hills, Mood.Night),
    [
        Figure(Numbers.Picture(number), -430, 300, 260),
        other > 0 ? Figure(Numbers.Picture(other), 430, 300, 260) : null,
        Friend("mei", 0,
            number switch { 60 => Pose.Jump, 70 => Pose.Clap, 80 => Pose.Dance, _ => Pose.Mouth }, 1.1f,
            -200).Feels(number == 100 ? Feeling.Tired : Feeling.Happy),
        .. SideBySide(sheep, 290).Select((x, i) => Figure("🐑", x, -170 - i % 2 * 90, 260)),
    ]);

    public Node V7() => NameThem(words);

    // Every right answer sends one over the fence.
    public Node V8()
    {
        int[] numbers = [60, 16, 70, 17, 80, 18, 90, 19, 100, 66];
        (int Number, string Line)[] asked =
        [
            (70, "The sheep want to jump. Tap number seventy!"),
            (16, "Sixteen is small, but she jumps high."),
            (90, "Ninety wants to fly!"),
            (100, "Make room! Here comes a hundred."),
            (18, "Eighteen closes her eyes. Hop!"),
            (60, "Sixty, it's your turn!"),
            (19, "Nineteen can jump and eat grass."),
            (80, "Eighty is heavy today. One, two, three!"),
            (66, "Sixty-six jumps for her twin sister."),
            (17, "Seventeen is the last one. Good night!"),
        ];
        var part = new C4_L07_V8();
        part.cardTransList = [.. numbers.Select((n, i) => NumberBoards.Card(n, -560 + i % 5 * 280, i < 5 ? 285 : 95, 245, 165))];
        part.cards = [.. numbers.Select(n => new Card { _identifier = $"{n}" })];
        part.problems = [.. asked.Select(a => Ask(a.Line, $"{a.Number}"))];
        static float From(int i) => -270 - i * 62;
        static float To(int i) => 690 - i * 52;
        part.b_anim = new Animator
        {
            First = "-",
            Motions = [.. Enumerable.Range(0, 10).Select(i => new Motion
            {
                Name = $"{i}", When = "b_state", Is = i, Length = 1.8f,
                Tracks =
                [
                    Track.Of($"sheep {i}", Moves.X, (0, From(i)), (1.8f, To(i))),
                    Track.Of($"sheep {i}", Moves.Y, (0, -240), (.5f, -225), (.95f, -20), (1.4f, -240)),
                    Track.Of($"sheep {i}", Moves.Turn, (.4f, 0), (.7f, -16), (1.1f, 14), (1.4f, 0)),
                ],
            })],
        };
        Node Post(float x) => Flat("post", x, -265, 26, 150, "#A9704A", 10);
        var flock = Group("flock", 0, 0, 0, 0,
        [
            part.b_anim,
            .. Enumerable.Range(0, 10).Reverse().Select(i => Named($"sheep {i}", Pic("🐑", From(i), -240, 165))),
        ]);
        return WithCounter(Scene(part,
        [
            new Backdrop(Place.Hills, Mood.Evening),
            Flat("rail", 0, -235, 150, 22, "#C98E5C", 10),
            Flat("rail", 0, -290, 150, 22, "#C98E5C", 10),
            Post(-50),
            Post(50),
            Pic("zarir in bed 5", 830, -235, 200),
            flock,
            .. part.cardTransList,
        ]), part,
            Page(new Backdrop(Place.Bedroom, Mood.Night),
            [
                Bed(5, 60),
                Big("💤", 60, 330, 170).Comes(.6f),
                Friend("owl", -760, Pose.Mouth, .9f),
                .. asleep.Select((at, i) => Pic("lying sheep", at.X, at.Y, 250).Grows(1.05f, .4f + i * .2f, 1)),
            ]))
            .Ends("owl", "Shh! A hundred sheep are asleep.");
    }

    // Around Zarir's bed.
    static readonly (float X, float Y)[] asleep =
        [(-330, -60), (450, -50), (720, -80), (-450, -190), (-190, -240), (70, -250), (330, -230), (590, -200), (840, -230)];

    [ModuleInitializer]
    internal static void Paint() => Sprite.Paint("lying sheep", 512, canvas =>
    {
        // On her tummy: her legs aren't seen.
        canvas.ClipRect(new(0, 0, 512, 470));
        canvas.Translate(0, 90);
        ((Sprite)"🐑").Paint(canvas, new(0, 0, 512, 512));
    });
}
