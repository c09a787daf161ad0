using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>Fox reads a poster from behind and is two hours early. When the film starts he sleeps, and the film is about him.</summary>
public sealed class C7_L08 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The film starts at 7:45", "🎬");

    public override Place[] Places =>
    [
        Place.Street,
        Place.Library,
        Place.Station,
        Place.Street,
        Place.Bedroom,
        Place.Theatre,
        Place.Classroom,
        Place.Station,
    ];

    public override string[] Hosts => ["pip", "owl", "owl", "mei", "jun", "pip", "panda", "bear"];

    public override Word[] Words =>
    [
        new("film", Film, "It's dark, and everybody looks at the big screen.", "We need tickets and a seat. What do we want to see?"),
        new("cartoon", Cartoon, "Somebody draws every little picture.", "Nobody there is real, but everybody laughs."),
        new("start", Start, "Three, two, one … and here we go!", "Be quiet, the curtain is opening! What does the film do?"),
        new("end", End, "The light comes on, and we go home.", "The music stops, and the last picture says goodbye."),
        new("poster", Poster, "The poster says what is on tonight.", "It's big and made of paper. Where can you read the time?"),
    ];

    public override Phrase[] Phrases => ["The film starts at seven forty-five.", "When does it end?"];

    public override Phrase[] Tale => ["Fox reads 7:45 backwards.",  ("At 5:47 he sits in the cinema, alone with a mountain of popcorn.", "film")];

    const string Film = "horse on the screen", Cartoon = "mouse on TV", Start = "three two one", End = "the end", Poster = "poster 7:45";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Film, 512, () => InTheHall(Pic("🐎", 0, 50, 330)));
        Sprite.Paint(End, 512, () => InTheHall(Text("The End", 126, 0, 60, 470, color: Color.White, weight: 800)));
        Sprite.Paint(Start, () =>
        [
            Flat("stage", 0, 0, 590, 560, "#3B2F55", 50),
            Pill("light", 0, 20, 330, 330, "#FFF1B8"),
            Text("3 2 1", 150, 0, 20, 330, weight: 800),
            .. new[] { -265, -205, 205, 265 }.Select(x => Flat("fold", x, 0, 56, 560, "#E5484D", 24)),
            Flat("rail", 0, 262, 600, 50, "#FFC93C", 20),
        ]);
        Sprite.Paint(Cartoon, () =>
        [
            Flat("television", 0, 30, 590, 440, "#3B4A66", 50),
            Flat("screen", 0, 30, 520, 370, "#FFE58A", 36),
            Pic("🐁", 20, -20, 300),
            Pic("🎩", -104, 100, 120),
            Pic("🎵", 170, 140, 90),
            Flat("foot", -150, -225, 40, 90, "#3B4A66", 14),
            Flat("foot", 150, -225, 40, 90, "#3B4A66", 14),
        ]);
        Sprite.Paint(Poster, 512, () => Group("", 0, 0, 620, 620,
        [
            Flat("wall", 0, 0, 610, 610, "#D99A6C", 50),
            .. InRows(12, 3, 200, 140).Select((at, i) => Flat("stone", at.X + i / 3 % 2 * 40 - 20, at.Y, 170, 110, "#C98558", 14)),
            Sheet(0, 0, 1),
        ]));
    }

    static Node InTheHall(Node film) => Group("", 0, 0, 620, 620,
    [
        Flat("hall", 0, 0, 610, 580, "#2A2445", 50),
        Flat("screen", 0, 60, 540, 360, film.Get<Label>() is null ? "#EAF4FF" : "#5B6FD6", 20),
        film,
        .. SideBySide(4, 148).Select(x => Flat("seat", x, -230, 130, 130, "#C8435A", 36)),
    ]);

    // The cartoon's poster: a fox, popcorn, and the time.
    static Node Sheet(float x, float y, float size)
    {
        var sheet = Group("poster", x, y, 400, 540,
            Flat("paper", 0, 0, 400, 540, "#FFD84F", 24),
            Flat("sky", 0, 50, 340, 380, "#7B5BE0", 20),
            Pic("🦊", 0, 90, 250),
            Pic("🍿", 0, -70, 160),
            Text("7:45", 120, 0, -195, 380, color: Color.Red, weight: 800));
        sheet.Zoom = size;
        return sheet;
    }

    // A dark hall with a clock, and whatever the screen shows.
    static Node Hall(int hour, int minute, Node? film, params IEnumerable<IPiece?> with) => Page(new Backdrop(Place.Theatre, Mood.Night),
    [
        Panel("screen", -120, 175, 1060, 580, "#EAF4FF", film),
        DigitalClock(hour, minute, 690, 330, 400),
        .. SideBySide(8, 240).Select(x => Flat("seat", x, Ground + 120, 216, 250, "#B3405A", 50)),
        .. with,
    ]);

    static Node Popcorn(float x, float size) => Pic("🍿", x, Ground + size * .46f, size);

    // He is on the screen, too.
    static Node DrawnFox() => Group("film", 0, 0, 1000, 520,
    [
        new Mask { Radius = 30 },
        Flat("sky", 0, 0, 1000, 520, "#FFE58A", 0),
        .. SideBySide(4, 240).Select(x => Flat("seat", x, -170, 216, 200, "#7B5BE0", 50)),
        Friend("fox", 0, Pose.Eat, .85f, -270, "🍿"),
    ]);

    public Node V1() => Story(
        ([("pip", "Look at the poster! A new cartoon!")],
            Page(Place.Street,
                Pic("cinema", -430, 0, 800),
                Sheet(230, 40, 1.15f),
                Friend("pip", 690, Pose.Point, 1.15f))),
        ([("bear", "The film starts at seven forty-five."), ("pip", "When does it end?"), ("bear", "At nine. Then we have cake.")],
            Page(Place.Street,
                Friend("bear", -450, Pose.Point, 1.1f).FacingRight(),
                Sheet(0, 60, 1),
                Friend("pip", 480, Pose.Think, 1.15f),
                Pic("🍰", -720, 130, 200).Comes(4.6f))),
        ([("fox", "Five … forty-seven! I must hurry!")],
            Page(Place.Street,
                Flat("door", -260, 40, 700, 800, "#C98E5C", 30),
                Flat("glass", -260, 40, 620, 720, "#CFEFFF", 20),
                FromBehind(Sheet(-260, 60, 1.15f)),
                Friend("fox", 440, Pose.Carry, 1.15f, holds: "🍿").Feels(Feeling.Surprised))),
        ([("fox", "I'm first!")],
            Hall(5, 47, null, Friend("fox", -300, Pose.Sit, 1.05f).Feels(Feeling.Proud), Popcorn(180, 640))),
        ([("fox", "A white wall. What a slow film!")],
            Hall(6, 15, null, Friend("fox", -300, Pose.Sit, 1.05f).Feels(Feeling.Bored).Looks(4, -8), Popcorn(130, 460))),
        ([("fox", "Nothing's happening. But the picture is very clean.")],
            Hall(6, 50, null, Friend("fox", -300, Pose.Eat, 1.05f, holds: "🍿"), Popcorn(80, 280))),
        ([("mouse", "Fox? The film starts at seven forty-five!"), ("fox", "So this is not the film?")],
            Hall(7, 0, null,
                Friend("fox", -300, Pose.Sit, 1.05f).Feels(Feeling.Surprised),
                Popcorn(-20, 170),
                Friend("mouse", 400, Pose.Sweep, 1.7f).Does(Pose.Stand, 3))),
        ([("fox", "Good. I can shut my eyes for one minute.")],
            Hall(7, 40, null, Friend("fox", 60, Pose.Lie, 1.15f, Ground + 200).Does(Pose.Sleep, 2), Pic("💤", 330, 230, 170).Comes(2.4f))),
        ([("pip", "Shh! It's starting!")],
            Hall(7, 45, Text("3 2 1", 220, 0, 130, 900, weight: 800),
                Friend("bear", -760, Pose.Sit, .8f),
                Friend("panda", -500, Pose.Sit, .8f),
                Friend("fox", -60, Pose.Sleep, .9f, Ground + 70),
                Friend("rabbit", 440, Pose.Sit, .85f),
                Friend("pip", 720, Pose.Mouth, .95f))),
        ([("bear", "Look, he's eating all the popcorn!")],
            Hall(8, 10, DrawnFox(),
                Friend("panda", -760, Pose.Laugh, .85f),
                Friend("bear", 640, Pose.Laugh, 1),
                Friend("fox", -180, Pose.Sleep, .9f, Ground + 40))),
        ([("fox", "I'm ready! When does it start?"), ("pip", "Fox, this is the end!")],
            Hall(9, 0, Text("The End", 210, 0, 130, 1000, color: Color.Red, weight: 800),
                Friend("fox", -280, Pose.WakeUp, .72f),
                Friend("pip", 560, Pose.Laugh, .9f))),
        ([("fox", "What is the cartoon about?"), ("bear", "A fox. He sleeps in the cinema!")],
            Page(new Backdrop(Place.Street, Mood.Evening),
                Pic("cinema", 0, 60, 760),
                Friend("fox", -560, Pose.Stand, 1.15f).Feels(Feeling.Sad).Feels(Feeling.Surprised, 3.6f),
                Friend("bear", 520, Pose.Laugh, 1.1f),
                Friend("pip", 800, Pose.Laugh))));

    static Node FromBehind(Node sheet)
    {
        sheet.Scale = new(-sheet.Scale.X, sheet.Scale.Y);
        return sheet;
    }

    public Node V2() => TellAndAsk(Words, Telling.Book);

    // The wind has blown all the times off the big board.
    public Node V3()
    {
        (string Line, string Answer, string Reply, string Wrong, Sprite Film, string What)[] films =
        [
            ("The whale film starts at seven forty-five.", "7,4,5", "Seven forty-five. Bring a towel!", "Seven … forty … five.", "🐋", "starts"),
            ("The cartoon starts at three fifteen.", "3,1,5", "That's a quarter past three.", "Three … fifteen.", Cartoon, "starts"),
            ("It ends at four fifty.", "4,5,0", "That's ten to five. Two bags are enough!", "Four … fifty.", Cartoon, "ends"),
            ("The film about snails starts at six twenty.", "6,2,0", "They come at noon to be on time.", "Six … twenty.", "🐌", "starts"),
            ("The long film ends at ten thirty.", "1,0,3,0", "Half past ten! Good night, everybody.", "First ten. That's two cards.", "🐍", "ends"),
        ];
        const float left = -330, step = 96;
        float Row(int i) => 300 - i * step;
        var digits = Enumerable.Range(0, 10).Select(i => $"{i}").ToArray();
        var part = new C7_L08_V3
        {
            cards = [.. digits.Select(d => new Card { _identifier = d })],
            cardTransList = [.. digits.Select((d, i) => WordCard(d, 132, 150, 195 + (i - 4.5f) * 146, -255))],
            problems =
            [
                Ask("Look at the board! The wind blew all the times away. Help me!"),
                .. films[..2].Select(Asked),
                "fox".Asks("And when does it end? I want to buy two bags of popcorn.", ""),
                .. films[2..].Select(Asked),
            ],
        };
        part.rightItemsList = [.. films.SelectMany((film, i) => Places(film.Answer).Select(x => Later(Digit(x, Row(i)))))];
        part.itemsList =
        [
            Group("wind", 0, 0, 0, 0,
            [
                Pic("💨", 560, 330, 260).Moves(820, 380, .3f, 3),
                .. films.Select((film, i) => Text(film.Answer[..1], 90, 300, Row(i), 90, color: "#FFE08A", weight: 800)
                    .Moves(640 + i * 70, 260 - i * 90, .4f + i * .3f, 1.6f)
                    .Turns(200, .4f + i * .3f, 1.6f)),
            ]),
            .. films[..2].Select((film, i) => Now(film.Film, i)),
            Later(Group("fox", 0, 0, 0, 0, Friend("fox", 715, Pose.Hold, 1, -185, "🍿").Feels(Feeling.Worried))),
            .. films[2..].Select((film, i) => Now(film.Film, i + 2)),
        ];
        return On(Place.Station, Scene(part,
        [
            Host(),
            Panel("board", 20, 110, 900, 560, Color.Ink),
            .. films.SelectMany((film, i) => new[]
            {
                Pic(film.Film, left, Row(i), 84),
                Text(film.What, 62, left + 180, Row(i), 240, color: Color.White, weight: 800),
                Text(":", 70, Places(film.Answer)[^2] - 42, Row(i) + 4, 40, color: "#7FE3F0", weight: 800),
            }.Concat(Places(film.Answer).Select(x => Flat("place", x, Row(i), 64, 80, "#3E5580", 14)))),
            .. part.itemsList,
            .. part.rightItemsList,
            .. part.cardTransList,
        ]));

        static Question Asked((string Line, string Answer, string Reply, string Wrong, Sprite, string) film) =>
            Ask(film.Line, film.Answer, film.Wrong).Reply(film.Reply);

        // Hours stand before the colon, and always two numbers behind it.
        static float[] Places(string answer) => [.. answer.Split(',').Reverse().Select((_, i) => 390 - i * 72 - (i > 1 ? 26 : 0f)).Reverse()];

        static Node Digit(float x, float y) => Text("", 74, x, y, 64, 80, "#FFE08A", weight: 800)
            .With(Flat("blink", 0, -26, 44, 10, Color.Yellow, 5));

        Node Now(Sprite film, int i) => Later(Group("film", 0, 0, 0, 0,
            Group("row", 20, Row(i), 870, 92,
                new Shape { Color = Color.Clear, Radius = 24, Border = 8, BorderColor = Color.Yellow, Touchable = false }),
            Panel("picture", 715, 150, 370, 370, Color.White, new Springy(), Pic(film, 0, 0, 300))));
    }

    // A cinema without its front wall. In each hall something is on, and it goes on for whoever finds it.
    public Node V4()
    {
        static Node Showing(string name, float x, float y, Node now, params IEnumerable<IPiece?> then)
        {
            Node Room(params IEnumerable<IPiece?> film) => AsOne(
                Scenic.Box(x, y, 460, 330, 18, "#3B2F55", "#2A2140"),
                Group("screen", x, y + 28, 400, 230, [new Mask { Radius = 14 }, Flat("light", 0, 0, 400, 230, "#EAF4FF", 0), .. film]),
                AsOne(SideBySide(4, 104).Select(seat => Scenic.Box(x + seat, y - 128, 88, 76, 24, "#E0546E", "#B3405A"))));
            return Spot(name, x, y, 470, 340, Room(now), Room(then));
        }
        static Node Count(string number, float at) => Text(number, 190, 0, 0, 200, color: Color.Orange, weight: 800).Comes(at).Leaves(at + .7f);
        static Node Bus(float x) => Group("pushing", x, 0, 0, 0, Pic("🚌", 60, 0, 190), Pic("🐁", -95, -30, 120), Pic("🎩", -120, 40, 60));
        static Node Billboard() => AsOne(Scenic.Box(790, -40, 250, 340, 12, "#8A5A3C", "#6E4430"), Sheet(790, -40, .58f));
        return new CardQuizPart().LooksFor(Place.Street,
            [
                Scenic.Box(130, 20, 1010, 760, 26, "#F2B45C", "#DB8F3D"),
                Scenic.Box(130, 405, 1070, 60, 20, "#C8435A", "#9E3148"),
                Host(),
            ],
            [
                Showing("film", -110, 195,
                    Pic("🐎", 0, -10, 190),
                    Pic("🌵", 130, -40, 110).Moves(-320, -40, 0, 1).Moves(320, -40, 1, 0).Moves(-320, -40, 1.1f, 1),
                    Pic("🐎", 0, -10, 190).Bobs(0, 30, 0, .2f).Bobs(0, 30, .5f, .2f).Bobs(0, 30, 1, .2f).Bobs(0, 30, 1.5f, .2f)),
                Showing("cartoon", 370, 195,
                    Bus(0),
                    Flat("yellow", 0, 0, 400, 230, "#FFE58A", 0),
                    Bus(-60).Moves(60, 0, 0, 2),
                    Pic("🎵", -130, 80, 60)),
                Showing("start", -110, -165,
                    AsOne(SideBySide(6, 70).Select(x => Scenic.Box(x, 0, 74, 240, 10, "#FF7078", "#C4323F"))),
                    Count("3", 0), Count("2", .7f), Count("1", 1.4f), Pic("🎬", 0, 0, 170).Comes(2.1f)),
                Showing("end", 370, -165,
                    Text("The End", 84, 0, 0, 380, color: Color.Red, weight: 800),
                    Text("The End", 72, 0, 70, 380, color: Color.Red, weight: 800),
                    Friend("fox", -90, Pose.Wave, .23f, -112),
                    Friend("bear", 90, Pose.Bow, .23f, -112)),
                Spot("poster", 790, -40, 260, 350, Billboard(), [
                Billboard(),
                .. InRows(4, 2, 190, 270, 790, -40).Select((at, i) => Pic("📌", at.X, at.Y, 70).Comes(i * .25f).Sounds("fx:tap", i * .25f)),
            ]),
            ],
            ("A real horse, and a big screen! What is that?", "film"),
            ("A mouse can push a bus! Somebody draws every picture.", "cartoon"),
            ("The curtain is still closed. What comes next?", "start"),
            ("There is nothing more after it.", "end"),
            ("It needs four pins and a wall.", "poster"))
            .Answering("mei",
                ("film", "The film is two hours long."),
                ("cartoon", "In a cartoon a mouse is very strong."),
                ("start", "Three, two, one! It's starting."),
                ("end", "At the end they are all friends again."),
                ("poster", "The poster says: seven forty-five."));
    }

    public Node V5() => Dialogue(
        ("mum openadoor", "Jun, when does your cartoon end?", "jun sitontheground 📱, digital clock 8:10 at 200 340"),
        ("jun", "In five minutes, Mum.", "mum listens"),
        ("mum pointup", "It's eight fifteen. When does it end now?", "digital clock 8:10 becomes digital clock 8:15"),
        ("jun shy", "In five minutes …", "mum shoulders"),
        ("mum sitontheground at jun", "All right. Then let's watch it together."),
        ("jun tired", "Mum, it's nine o'clock. Turn it off, please.", "digital clock 8:10 becomes digital clock 9:00, mum happy"),
        ("mum happy", "One minute! It's so funny!"),
        ("jun claps", "Bedtime, Mum!", "mum shy, slippers at -40 -280 size .55")).In(Mood.Night);

    public Node V6() => Song("pip", "alley",
        ("The film starts at seven forty-five,",
            Hall(7, 45, null, Friend("pip", -400, Pose.Hold, 1.2f, holds: "🎟️"), Pic("🔦", -80, -80, 220), Friend("bear", 480, Pose.Clap))),
        ("With a dog who can cook and a cat who can drive!",
            Hall(7, 50,
                Group("film", 0, 0, 0, 0, Friend("🐶", -230, Pose.Cook, .8f, -240), Friend("🐱", 260, Pose.Drive, .8f, -240)),
                Friend("pip", -700, Pose.Clap))),
        ("The poster is yellow, the curtain is red,",
            Page(Place.Theatre, Sheet(-380, 60, 1.2f), Friend("pip", 60, Pose.Run, 1.2f).Walks(480, .4f))),
        ("The man next to me has a hat on his head!",
            Hall(8, 0,
                Pic("🐎", -200, 0, 330),
                Friend("🧔🏻‍♂️", 130, Pose.Sit, 1.1f),
                Pic("🎩", 130, 330, 430),
                Friend("pip", 480, Pose.Sit, 1.1f).Feels(Feeling.Surprised))),
        ("When does it end? At ten past nine!",
            Hall(9, 10,
                Pic("🐎", -260, 0, 330),
                Friend("🧔🏻‍♂️", 130, Pose.Sleep, 1.1f, Ground + 100),
                Pic("🎩", -330, Ground + 130, 330),
                Friend("pip", 700, Pose.Think, 1.1f))),
        ("All I see is feathers, but they are fine!",
            Hall(9, 10,
                Pic("🐎", -260, 0, 330),
                Friend("🧔🏻‍♂️", 130, Pose.Sit, .62f),
                Friend("pip", 130, Pose.Cheer, .6f, 160),
                Pic("🎩", 130, 110, 230),
                Pic("🪶", 320, 300, 150))));

    public Node V7() => SpellThem(
        (Taught("film", "Four letters and a lot of popcorn.", $"Write what we watch in the dark: {Marked("film")}."), "ao"),
        (Taught("end", "The last word of every story.", $"Now write the last word: {Marked("end")}."), "ms"));

    public Node V8() => ClosingWords(Staging.Signs, Grows.Train,
        [
            .. Words.Select(w => (w.Text, w.Picture)),
            ("ticket", "🎟️"),
            ("popcorn", "🍿"),
            ("seat", "💺"),
            ("cinema", "cinema"),
            ("quarter past", "clock 7:15"),
        ],
        ("Show it at the door, or you can't go in!", "ticket"),
        ("Pop, pop! It was corn.", "popcorn"),
        ("Row five, number nine: sit down on it.", "seat"),
        ("The hero waves, and the light comes on.", "end"),
        ("Which building has no windows, but a big screen?", "cinema"),
        ("Somebody has drawn a mouse, and now it's flying a rocket.", "cartoon"),
        ("Seven fifteen, in other words …", "quarter past"),
        ("Fox reads it from the wrong side.", "poster"),
        ("Three, two, one! What do we do now?", "start"),
        ("Actors play in it, and a camera looks on.", "film"));
}
