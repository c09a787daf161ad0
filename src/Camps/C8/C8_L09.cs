using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Mei sends Grandma a card from London. A gull, a sailor and a camel look after it, and it comes home after her.</summary>
public sealed class C8_L09 : Lesson
{
    public override (string Title, string Emoji) Cover => ("A postcard home", "✉️");

    public override Place[] Places =>
    [
        Place.Room,
        Place.Bedroom,
        Place.Street,
        Place.Station,
        Place.Airport,
        Place.Station,
        Place.Paper,
        Place.Street,
    ];

    public override string[] Hosts => ["zarir", "mei", "mei", "jun", "mei", "mei", "pip", "grandma"];

    public override Word[] Words =>
    [
        new("hotel", "🏨"),
        new("platform", Platform),
        new("souvenir", Souvenir),
        new("took", Took),
        new("wrote", Wrote),
        new("sent", Sent),
    ];

    public override Phrase[] Phrases => ["Dear Grandma, we took the train.", "Love from Mei."];

    public override Phrase[] Tale => ["Mei wrote a postcard in London and sent it home.", "She was there first, and opened the door for the postman."];

    const string Souvenir = "souvenir", Took = "took the train", Sent = "sent a card", Card = "card from London", Platform = "platform nine";

    static readonly Sprite Wrote = Doing("mei", Pose.Write);

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Souvenir, () =>
        [
            Pic("🗼", 0, 90, 420),
            Flat("box", 0, -160, 440, 260, "#3D9BFF", 30),
            Flat("ribbon", 0, -160, 60, 260, "#FFC93C", 0),
            Pic("🎀", 0, -40, 220),
        ]);
        Sprite.Paint(Took, () =>
        [
            Flat("wagon", 0, -20, 600, 440, "#E5484D", 50),
            Flat("stripe", 0, -175, 600, 40, "#FFF3D6", 0),
            Group("window", 0, 20, 420, 300,
                new Mask { Radius = 40 },
                Flat("sky", 0, 0, 420, 300, "#BDE8FF", 0),
                Friend("mei", 0, Pose.Wave, 1.05f, -420).Feels(Feeling.Happy)),
            Pill("wheel", -170, -235, 120, 120, "#24406B"),
            Pill("wheel", 170, -235, 120, 120, "#24406B"),
        ]);
        Sprite.Paint(Sent, () =>
        [
            Friend("mei", -150, Pose.Hold, .95f, -280, "✉️"),
            Pic("📮", 165, -60, 440),
        ]);
        Sprite.Paint(Platform, () =>
        [
            Flat("train", 130, 20, 330, 400, "#E5484D", 40),
            Flat("window", 130, 80, 250, 170, "#BDE8FF", 30),
            Flat("platform", 0, -215, 590, 150, "#AEB7C6", 16),
            Flat("line", 0, -155, 590, 22, "#FFC93C", 0),
            Friend("jun", -150, Pose.Stand, .78f, -200),
            Pill("sign", -190, 235, 130, 130, "#24406B", Text("9", 110, 0, 0, 120, color: Color.White, weight: 800)),
        ]);
        Sprite.Paint(Card, 512, () => Postcard(Place.River, "London", width: 560).With(Pic("🎡", -120, 50, 190), Pic("🦆", 110, -10, 110)));
    }

    // A room as small as a cupboard.
    static Node Tiny(params IEnumerable<IPiece?> with) => Page(Place.Room,
    [
        Pic("🌉", 0, 250, 260),
        .. with,
        .. SideBySide(2, 1600).Select(x => Box(x, 0, 460, 1080, 0, "#FBE3C6", "#EFCBA2")),
        .. SideBySide(2, 1140).Select(x => Box(x, 0, 24, 1080, 0, "#C9986B", "#A97A50")),
        Box(0, 505, 1140, 70, 0, "#C9986B", "#A97A50"),
    ]);

    static IEnumerable<Node> Bags(float x, int count) => Enumerable.Range(0, count).Select(i =>
        Pic("🧳", x + i % 4 * 120 - i / 4 * 20, -270 + i / 4 * 150, 190));

    public Node V1()
    {
        ((string Who, string Line) Said, Node Page)[] night =
        [
            (("mum friendly", "Good evening! We're the Lin family."),
                Page(Place.Room,
                [
                    .. Bags(330, 11),
                    Friend("dad", 90, Pose.Carry, .95f, holds: "🧳"),
                    Friend("jun", -160, Pose.Wave),
                    Friend("mei", -420, Pose.Wave),
                    Friend("mum", -690, Pose.Wave, .92f),
                ])),
            (("zarir", "Welcome! Your room is on the ninth floor, and the lift is asleep."),
                Page(Place.Room,
                    Flat("lift", 560, -20, 480, 660, "#8CA0C4", 20),
                    Flat("left door", 450, -40, 200, 600, "#C9D3E6", 6),
                    Flat("right door", 670, -40, 200, 600, "#C9D3E6", 6),
                    Pic("💤", 590, 130, 280),
                    Friend("zarir", 90, Pose.Bow, 1.1f, wears: "peaked-cap"),
                    Friend("dad", -590, Pose.Carry, 1, holds: "🧳").Feels(Feeling.Surprised))),
            (("dad tired", "Eight … nine … Where's the bed?"),
                Tiny(
                    Pic("🧳", 400, 10, 210),
                    Pic("🧳", 420, -130, 210),
                    Pic("🧳", 400, -270, 210),
                    Friend("dad", 160, Pose.Carry, 1, holds: "🧳").Feels(Feeling.Tired),
                    Friend("jun", -260, Pose.Think, 1.05f))),
            (("jun", "It's in the wall!"),
                Tiny(
                    Friend("dad", 230, Pose.Stand, 1.05f).Feels(Feeling.Surprised).Does(Pose.Fall, 1.1f),
                    Pic("🛏️", 220, 700, 620).Moves(240, -60, .7f, .5f),
                    Friend("jun", -330, Pose.OpenADoor, 1.05f).Feels(Feeling.Surprised, 1.2f))),
            (("mei", "Dear Grandma, Dad likes the bed very much."),
                Tiny(
                    Friend("dad", -60, Pose.SleepInBed, .8f, -250).Feels(Feeling.Surprised),
                    Friend("mei", 340, Pose.Write, .9f, -450))),
            (("zarir", "Good night!"),
                Tiny(
                    Friend("dad", 260, Pose.SitOnTheGround, 1.05f).Feels(Feeling.Surprised),
                    Friend("zarir", -260, Pose.Hold, 1.15f, holds: "pillow", wears: "peaked-cap").FacingRight(),
                    Pic("🌙", 0, 250, 120))),
        ];
        var part = new CustomDelayTalkPart { delay = .8f, talks = [.. night.Select(n => Turn(n.Said))] };
        return On(Place.Room, Scene(part, night.Select(n => Later(n.Page))));
    }

    public Node V2()
    {
        string[] card =
        [
            "Dear Grandma, we took the train to London.",
            "It rained, and the ducks were happy.",
            "I have a souvenir for you.",
            "Love from Mei.",
        ];
        string[] written = ["Dear Grandma,", "we took the train to London.", .. card.Skip(1)];
        (string Line, string Answer, string Reply)[] asked =
        [
            ("Who wrote the card?", "Mei", "Right. She wrote it in bed."),
            ("Who is it for?", "Grandma", "Yes. Grandma has a new card for her wall."),
            ("How did they go to London?", "by train", "Yes, and Jun slept on Dad."),
            ("Who liked the rain?", "the ducks", "Quack!"),
            ("What is in Mei's bag?", "a souvenir", "Shh! It's a secret."),
        ];
        (string Name, Sprite Picture)[] answers = [("the ducks", "🦆"), ("Mei", "👧🏻"), ("a souvenir", Souvenir), ("Grandma", "👵🏻"), ("by train", "🚆")];
        const string no = "Read the card once more.";
        var part = new C8_L09_V2
        {
            commonAnswer = true,
            talks = [Turn([.. card.Select(line => ("mei", line))])],
            problems =
            [
                .. asked.Select(a => AskAndReply(a.Line, a.Answer, a.Reply, no)),
            ],
        };
        return On(Place.Bedroom, Scene(part,
            // What she writes about comes to her mind.
            Group("writing", 0, 0, 0, 0,
                Friend("mei", 520, Pose.Write, 1.05f),
                Pic("🚆", 270, 260, 270).Comes(1),
                AsOne(Pic("🌧️", 530, 330, 230), Pic("🦆", 530, 190, 170).Floating()).Comes(4),
                Pic(Souvenir, 800, 210, 270).Comes(7)),
            Panel("card", -390, 70, 960, 700, "#FFFDF5",
            [
                Stamp("🎡", 370, 235, 170),
                Pic("☂️", 340, -150, 170),
                Pic("🦆", 330, -240, 150),
                .. written.Select((line, i) => Text(line, 52, -15, 240 - i * 120, 860, align: Align.Left, weight: 800)),
            ]),
            Later(Group("QuizPanel", 510, 285, 0, 0, asked.Select(a => Later(Panel("question", 0, 0, 790, 170, "#FFE9A8",
                RightMark(790, 170),
                Text(a.Line, 54, 0, 0, 740, weight: 800)))))),
            Later(Group("ButtonPanel", 510, -75, 0, 0, answers.Zip(InRows(5, 2, 400, 180), (a, at) => Panel(a.Name, at.X, at.Y, 380, 160, Color.White,
                RightMark(380, 160),
                Pic(a.Picture, -120, 0, 120),
                Text(a.Name, 44, 60, 0, 230, weight: 800),
                WrongSign(110)).Calls(part.OnButtonClick))))));
    }

    public Node V3() => By(new C8_L09_V3(), () => Story(
        ([("mei happy", "I sent my card on Monday. It's very fast!")],
            Page(Place.Street,
                Pic("📮", 120, -120, 480),
                Friend("mei", -300, Pose.Hold, 1.2f, holds: Card).Does(Pose.Clap, 2.2f),
                Pic("seagull", 620, 130, 330))),
        ([("mei", "Hey! That's not a fish!")],
            Page(Place.Street,
                Pic("📮", 120, -120, 480),
                Friend("mei", -300, Pose.Run, 1.2f).Feels(Feeling.Surprised).Walks(80, .3f),
                Pic("seagull", 300, 160, 380).Moves(760, 330, .2f, 2.5f),
                Pic(Card, 170, 50, 190).Moves(630, 220, .2f, 2.5f))),
        ([("🧔🏻‍♂️", "A card for a grandma? My ship goes to Egypt.")],
            Page(Place.ShipDeck,
                Friend("🧔🏻‍♂️", -260, Pose.Hold, 1.05f, holds: Card).Dressed(front: "sailor-shirt"),
                Pic("seagull", 560, -170, 360),
                Stamp("🐫", 210, 170, 190).Comes(2.4f))),
        ([("🐪", "It needs salt.")],
            Page(Place.Desert,
                Pic("pyramid", 620, -30, 460),
                Pic("🐪", -60, -40, 800),
                Pic(Card, -350, 120, 200).Turns(-16, 0, .4f).Turns(12, .5f, .4f).Turns(-10, 1, .4f).Moves(-560, -260, 1.7f, .6f))),
        ([("robot", "Wrong country. Next, please!")],
            Page(Place.Snow,
                Friend("robot", -380, Pose.Point, 1.25f, wears: "woolly-hat"),
                Flat("desk", 20, -290, 700, 190, "#C08552", 20),
                Pic(Card, 40, -120, 330),
                Stamp("❄️", -90, -40, 110).Comes(.5f),
                Stamp("🌋", 140, -40, 110).Comes(1.1f),
                Stamp("🐻‍❄️", 150, -190, 110).Comes(1.7f),
                Pic("🐧", 600, -160, 400),
                Pic("🪶", 430, -90, 130).Moves(40, -180, 2, .6f))),
        ([("mei", "We took the train again. Bye-bye, London!")],
            Page(Place.Station,
                Pic(Took, 120, -40, 800),
                Pic("seagull", 200, 370, 260),
                Friend("jun", -700, Pose.Wave, 1.1f))),
        ([("grandma", "Is there a card for me?")],
            Page(Place.Garden,
                Friend("grandma", -260, Pose.Think, 1.2f).Feels(Feeling.Sad),
                Pic("📭", 260, -90, 480),
                CalendarPage("Monday", "1", 660, 165, 240),
                CalendarPage("Tuesday", "2", 660, 165, 240).Comes(.8f),
                CalendarPage("Friday", "5", 660, 165, 240).Comes(1.6f))),
        ([("mei", "We're home! Did you like my card?")],
            Page(Place.LivingRoom,
                Together("mei", Pose.Hug, "grandma", -60, 1.25f),
                Pic("🧳", 560, -260, 230),
                Friend("dad", 720, Pose.SitOnTheGround).Feels(Feeling.Tired))),
        ([("grandma surprised", "Which card?")],
            Page(Place.LivingRoom,
                Friend("grandma", -380, Pose.Think, 1.2f).Feels(Feeling.Surprised),
                Friend("mei", 60, Pose.Head, 1.2f).Feels(Feeling.Sad).Does(Pose.Listen, 1.4f),
                Pic("🚪", 620, 10, 720).Turns(3, 1.4f, .1f).Turns(-3, 1.6f, .1f).Turns(3, 1.8f, .1f).Turns(0, 2, .1f))),
        ([("mei surprised", "It's the postman! And … is that a camel?")],
            Page(Place.Garden,
                Pic("🐪", 590, -30, 640),
                Friend("👨🏼", 140, Pose.Hold, .92f, holds: Card, wears: "peaked-cap").Dressed("#3D9BFF"),
                Friend("mei", -420, Pose.Jump, 1.2f).Feels(Feeling.Surprised))),
        ([("grandma laughs", "\"See you soon! Love from Mei.\"")],
            Page(Place.Garden,
                Pic("🐪", 560, -30, 640),
                Friend("👨🏼", 200, Pose.Laugh, .92f, wears: "peaked-cap").Dressed("#3D9BFF"),
                Friend("mei", -600, Pose.Clap, 1.15f),
                Friend("grandma", -230, Pose.Hold, 1.2f, holds: Card),
                Pic("💛", -60, 330, 130).Comes(1.5f)))));

    // The train waits at the platform. In its windows and before it lies all that they took.
    public Node V4()
    {
        float[] windows = [.. SideBySide(5, 250).Select(x => x + 60)];
        return AskedPlaces.Of(new C8_L09_V4(), Place.Station, "We packed for a week. What did we take?",
            [
                Host(),
                Flat("wagon", 60, 160, 1290, 520, "#E5484D", 50),
                Flat("stripe", 60, 60, 1290, 30, "#FFF3D6", 0),
                Flat("platform", 220, -220, 1520, 280, "#C3CAD6", 30),
                Flat("line", 220, -90, 1520, 16, "#FFC93C", 8),
                Flat("bench", 190, -150, 860, 26, "#A9704A", 13),
                .. SideBySide(2, 780).Select(x => Flat("leg", 190 + x, -220, 26, 130, "#8C5A3A", 8)),
                .. windows.Select(x => Flat("window", x, 240, 225, 260, "#CDEFFF", 30)),
            ],
            [
                ("We sat on the suitcase to close it.", Playing("suitcase", -470, -200, 190, 250, Pic("🧳", -470, -200, 250),
                    Pic("🧳", -470, -230, 220), Friend("dad", -470, Pose.Sit, .5f, -290), Pic("💥", -340, -240, 110).Comes(.5f))),
                ("Dad read the map upside down.", Playing("map", windows[0], 240, 210, 210, Pic("🗺️", windows[0], 240, 200),
                    Friend("dad", windows[0], Pose.Think, .45f, 115), Pic("🗺️", windows[0], 170, 150).Turns(180, .2f, .6f))),
                ("In my passport photo I'm asleep.", Playing("passport", -300, -245, 150, 160, Pic("🛂", -300, -245, 160),
                    Flat("page", -325, -250, 200, 200, Color.White, 20), Pic(Doing("jun", Pose.Sleep), -325, -250, 190))),
                ("Mum took the camera.", Playing("camera", -120, -70, 180, 170, Pic("📷", -120, -70, 190),
                    Friend("mum", -120, Pose.TakeAPhoto, .6f, -300), Pic("✨", 10, 0, 130).Comes(.5f))),
                ("It's London, so we took three umbrellas.", Playing("umbrella", windows[1], 240, 210, 210, Pic("☂️", windows[1], 240, 200),
                    SideBySide(3, 70).Select((x, i) => Pic("☂️", windows[1] + x, 240 - i % 2 * 50, 140).Comes(i * .2f)))),
                ("I held the ticket all night.", Playing("ticket", 320, -255, 170, 140, Pic("🎫", 320, -255, 170),
                    Friend("jun", 330, Pose.Hold, .6f, -330, "🎫").Feels(Feeling.Tired), Pic("🌙", 450, -20, 110).Comes(.3f))),
                ("We forgot one toothbrush. Poor Jun!", Playing("toothbrush", 490, -60, 160, 180, Pic("🪥", 490, -60, 180),
                    Friend("jun", 490, Pose.Mouth, .6f, -300).Feels(Feeling.Surprised), Pic("☝🏻", 620, -60, 120).Comes(.3f))),
                ("The hotel gave us a key as big as a spoon.", Playing("key", 200, -60, 150, 180, Pic("🔑", 200, -60, 170),
                    Pic("🔑", 140, -50, 230), Pic("🥄", 290, -50, 230).Comes(.2f))),
                ("We took the train at six.", Playing("train", 830, 180, 240, 320, Pic("🚆", 830, 180, 330), Pic("🚆", 830, 180, 330).Trembles(), Pic("clock 6:00", 640, 260, 210).Comes(.1f))),
                ("Grandma's voice was in my phone.", Playing("phone", windows[2], 240, 210, 210, Pic("📱", windows[2], 240, 180), Friend("grandma", windows[2], Pose.Phone, .47f, 115))),
                ("I wanted a souvenir for Grandma.", Playing("souvenir", 830, -170, 210, 260, Pic(Souvenir, 830, -170, 260), Pic(Souvenir, 830, -170, 260).Hops(), Pic("👵🏻", 670, -80, 170).Comes(.3f))),
                ("The sandwiches were gone in five minutes.", Playing("sandwiches", windows[3], 240, 210, 210, Pic("🥪", windows[3], 230, 190),
                    Friend("dad", windows[3], Pose.Eat, .45f, 115, "🥪").Feels(Feeling.Yummy))),
                ("Teddy had his own seat.", Playing("bear", windows[4], 240, 210, 210, Pic("🧸", windows[4], 240, 200), Pic("💺", windows[4], 230, 230), Pic("🧸", windows[4], 260, 150).Hops())),
                ("\"Who has the camera?\" We took it twice!", null),
                ("The envelope was too small, so I wrote a card.", Playing("envelope", 670, -255, 160, 140, Pic("✉️", 670, -255, 170),
                    Pic(Card, 670, -120, 290).Trembles(), Pic("✉️", 670, -255, 170))),
                ("", Playing("postcard", Card, 30, -250, 220, card => card.Moves(30, 60, .1f, 1), Pic("💛", 150, -160, 130).Comes(.3f))),
            ],
            ("\"Turn left!\" And there was the sea. / What did Dad hold?", "map", "There are streets on it."),
            ("Mum had one, and Dad had one. / Click, click!", "camera", "It makes pictures."),
            ("It opened room 909.", "key", "It's for a door."),
            ("Mum had one, Dad had one, and Jun had a finger.", "toothbrush", "You need it in the evening."),
            ("He didn't need a ticket, and he looked out all day.", "bear", "He's soft."),
            ("It's for Grandma, and it's in a box with a ribbon.", "souvenir", "It's a present."),
            ("\"Is that really you?\" asked the man at the airport.", "passport", "It's a small book."),
            ("And what's in the middle? I sent it to Grandma!", "postcard", "It isn't inside a bag."));
    }

    public Node V5() => NameThem(
    [
        Taught("platform", "The train left from platform nine."),
        Taught("hotel", "Our hotel had a cat in the lift."),
        Taught("took", "A gull took my sandwich."),
        Taught("sent", "I sent a kiss in an envelope."),
        Taught("wrote", "Dad wrote one word: Hungry!"),
        Taught("souvenir", "My souvenir is a stone. It was free."),
    ], tells: true, housed: false).OnceNamed(
        // They come on the belt, like everybody's bags.
        Group("belt", 0, 0, 0, 0,
        [
            Flat("side", 0, -110, 1960, 420, "#8A94A6", 0),
            Flat("belt", 0, 100, 1960, 60, "#39404F", 0),
            .. SideBySide(13, 150).Select(x => Flat("joint", x, 100, 8, 60, "#596276", 0)),
        ]),
        AsOne(Pic(Platform, 0, 10, 250), Pic("💨", -60, 90, 130).Comes(.2f)),
        AsOne(Pic("🏨", 0, 20, 250), Pic("🐈", 0, -130, 110).Moves(0, 60, .1f, 1.2f)),
        AsOne(Pic("seagull", 0, 40, 210).Moves(0, 90, .3f, 1), Pic("🥪", 0, -70, 120).Moves(0, -10, .3f, 1)),
        AsOne(Pic("✉️", 0, -40, 210), Pic("💋", 0, 140, 110).Moves(0, -30, .2f, .6f)),
        AsOne(Friend("dad", 0, Pose.Write, .4f, -112).Feels(Feeling.Hungry), Pic("🍔", 70, 120, 110).Comes(.4f)),
        AsOne(Pic("🪨", 0, -20, 210), Pic("🎀", 0, 70, 120).Comes(.3f)));

    public Node V6() => Song("mei,jun",
        ("We took the train, we took the bus.",
            Page(Place.Station, [Friend("mei", -560, Pose.Sing, 1.15f), Friend("jun", -160, Pose.Sing, 1.15f), .. Bags(280, 11)])),
        ("A slow old taxi took all of us.",
            Page(Place.Street,
                Pic("🧳", 0, 230, 230).Floating(),
                Friend("mum", -200, Pose.Cheer, .85f, -240),
                Friend("dad", 200, Pose.Cheer, .85f, -260),
                Pic("🚕", 0, -120, 860),
                Friend("mei", -560, Pose.Push, 1.05f).AtIt(),
                Friend("jun", 690, Pose.Wave, 1.05f))),
        ("I wrote a card in a big hotel.",
            Page(Place.Street, Pic("🏨", 420, 40, 760), Friend("mei", -380, Pose.Write, 1.3f), Pic("🍵", -80, -280, 170))),
        ("I sent it home with a souvenir bell.",
            Page(Place.Street,
                Pic("📮", -120, -110, 500),
                Friend("mei", -560, Pose.Hold, 1.15f, holds: Card),
                Pic("🔔", -400, -150, 190).Floating().Wobbles(18, .3f).Wobbles(18, 1),
                Friend("jun", 640, Pose.Ears, 1.1f))),
        ("\"Dear Grandma, the sea is big and grey.",
            Page(
                new Backdrop(Place.Beach, Mood.Rain),
                Friend("mei", -300, Pose.Hold, 1.2f, holds: "☂️"),
                Friend("jun", 260, Pose.Dance, 1.2f),
                Pic("🦆", 640, -270, 200))),
        ("I'm on the platform. Love from Mei!\"",
            Page(Place.Station, Friend("mei", -620, Pose.Wave, 1.15f), Pic("🚆", 0, -60, 560), Friend("grandma", 620, Pose.Wave, 1.15f))));

    public Node V7()
    {
        string[] grid =
        [
            ".....H......",
            "S..P.O.P....",
            "U.PLATFORM..",
            "I..A.E.S..T.",
            "T..N.L.TRAIN",
            "C..E...C..C.",
            "A...K..A..K.",
            "SOUVENIR..E.",
            "E...Y..D..T.",
        ];
        (string Word, Sprite Picture, string Clue)[] words =
        [
            ("suitcase", "🧳", "Your clothes travel in it."),
            ("plane", "✈️", "It's a bus with wings."),
            ("platform", PictureOf("platform"), "We wait here, and the train comes."),
            ("hotel", PictureOf("hotel"), "A building with a hundred beds."),
            ("postcard", Card, "A picture in front, and love on the back."),
            ("ticket", "🎫", "No seat without it!"),
            ("train", "🚆", "It's long, and it never leaves its rails."),
            ("key", "🔑", "Small, metal, and always in the other pocket."),
            ("souvenir", PictureOf("souvenir"), "It says: I was there!"),
        ];
        const float box = 76;
        Vector2[][] ways = [.. words.Select(w => WayOf(w.Word.ToUpperInvariant()))];
        Vector2[] boxes = [.. ways.SelectMany(w => w).Distinct()];
        char[] letters = [.. boxes.Select(LetterAt).Distinct().Order()];
        var part = new C8_L09_V7
        {
            contentList = [.. words.Select(w => w.Clue)],
            clipList = Spoken(words.Select(w => w.Clue)),
            highlightTrans = [.. ways.Select(way => Later(Group("way", 0, 0, 0, 0,
                way.Select(at => Flat("light", PlaceOf(at).X, PlaceOf(at).Y, box + 14, box + 14, Color.Yellow, 16)))))],
            problems =
            [
                .. boxes.Select((at, i) => new Question
                {
                    _questionText = i == 0 ? "Tap a picture, and bring the letters of its word." : null,
                    _questionAudio = i == 0 ? Spoken("Tap a picture, and bring the letters of its word.") : null,
                    _answer = string.Join(',',
                    [
                        $"{LetterAt(at)}",
                        NameOf(at),
                        .. ways.Index().Where(w => w.Item.Contains(at)).Select(w => $"{w.Index + 1}"),
                    ]),
                }),
            ],
            dragItems = [.. letters.Select(c => new Card { _identifier = $"{c}" })],
            dragItemList = [.. letters.Select(c => DragCard($"{c}", 86, 82))],
        };
        // Single letters are larger than words on cards of this size.
        foreach (var letter in part.dragItemList.Select(card => card["face"]["text"])) letter.Fill(-14).Get<Label>()!.FontSize = 60;
        PlacesFor(part, [.. boxes.Select(at => Group(NameOf(at), PlaceOf(at).X, PlaceOf(at).Y, box, box,
            new Shape { Color = Color.White, Radius = 12, Border = 4, BorderColor = Color.SoftInk.Fade(.5f) },
            Group("face", 0, 0, 0, 0),
            Later("right", Text($"{LetterAt(at)}", 62, 0, 0, box, weight: 800))))]);
        return On(Place.Paper, Scene(part,
            Group("ways", 0, 0, 0, 0, part.highlightTrans),
            Group("boxes", 0, 0, 0, 0, part.slotItemList),
            Group("numbers", 0, 0, 0, 0,
                ways.Select((way, i) => Text($"{i + 1}", 26, PlaceOf(way[0]).X - 24, PlaceOf(way[0]).Y + 22, 30, color: Color.Orange, weight: 800))),
            Group("ButtonPanel", -560, 50, 0, 0, words.Zip(InRows(9, 3, 236, 236)).Select((b, i) =>
                Panel($"{i + 1}", b.Second.X, b.Second.Y, 214, 214, Color.White,
                Pic(b.First.Picture, 0, 14, 150),
                // Who has chosen a word sees how it is written.
                Later("select", Group("", 0, 0, 234, 234,
                    new Shape { Color = Color.Clear, Radius = 50, Border = 14, BorderColor = Color.Yellow, Touchable = false },
                    Pill("word", 0, -74, 206, 54, Color.Yellow, Text(b.First.Word, 42, 0, 0, 200, weight: 800)))),
                Pill("number", -80, 80, 50, 50,
                    Color.Orange,
                    Text($"{i + 1}", 34, 0, 0, 50, color: Color.White, weight: 800))).Calls(part.OnButtonClick))),
            Group("letters", 320, -268, 0, 0, part.dragItemList.Zip(InRows(letters.Length, 10, 98, 92), (card, at) => Home(card, at.X, at.Y)))));

        char LetterAt(Vector2 at) => grid[(int)at.Y][(int)at.X];
        static string NameOf(Vector2 at) => $"box {at.X} {at.Y}";
        static Vector2 PlaceOf(Vector2 at) => new(320 + (at.X - 5.5f) * box, 178 - (at.Y - 4) * box);

        Vector2[] WayOf(string word)
        {
            for (var i = 0; i < 12; i++)
            {
                var row = grid.ElementAtOrDefault(i) ?? "";
                if (row.IndexOf(word, StringComparison.Ordinal) is >= 0 and var x) return [.. word.Select((_, k) => new Vector2(x + k, i))];
                var column = string.Concat(grid.Select(r => r[i]));
                if (column.IndexOf(word, StringComparison.Ordinal) is >= 0 and var y) return [.. word.Select((_, k) => new Vector2(i, y + k))];
            }
            throw new SceneException($"the crossword has no \"{word}\"");
        }
    }

    public Node V8()
    {
        (string Name, Sprite Picture)[] cards =
        [
            ("hotel", PictureOf("hotel")),
            ("platform", PictureOf("platform")),
            ("souvenir", PictureOf("souvenir")),
            ("postbox", "📮"),
            ("train", "🚆"),
            ("suitcase", "🧳"),
            ("ticket", "🎫"),
            ("pen", "🖊️"),
        ];
        (string Line, string Answer, string Reply)[] asked =
        [
            ("We slept there, and the bed came out of the wall.", "hotel", "Dad is still a bit flat."),
            ("\"Stand back, please!\" Where are we?", "platform", "Platform nine, and it was nine o'clock."),
            ("Mei wrote with it in bed. Now the pillow is blue!", "pen", "She wrote \"Sorry\" on it."),
            ("I sent my card from here. It's red, and it eats letters.", "postbox", "Gulp! Thank you."),
            ("We took it to London. Jun counted forty cows.", "train", "And one cow counted Jun."),
            ("It's small, it's from far away, and it's for you.", "souvenir", "Oh, thank you! What is it?"),
            ("Two people had to sit on it.", "suitcase", "It's closed now. But where's Jun?"),
            ("The man made a little hole in it.", "ticket", "Have a nice trip!"),
            ("Nine floors, and the lift was asleep.", "hotel", "It's awake now."),
            ("Mei gave it to Grandma. It was in her bag for a week.", "souvenir", "It was a bell for the garden gate."),
        ];
        // The whole journey in one street.
        Node[] things =
        [
            Playing("hotel", PictureOf("hotel"), -370, 130, 430, hotel => hotel, Pic("🛏️", -370, 130, 130).Moves(-250, -60, .1f, .5f).Grows(2, .1f, .5f)),
            Playing("platform", PictureOf("platform"), 30, 240, 300, platform => platform, Pic("🕘", 210, 330, 130).Comes(.2f)),
            Playing("souvenir", PictureOf("souvenir"), 810, -80, 250, souvenir => souvenir.Hops(), Pic("🔔", 810, 110, 170).Comes(.4f).Wobbles(20, .8f)),
            Playing("postbox", "📮", -70, -80, 270, box => box.Trembles(.7f), Pic("✉️", 100, 100, 120).Moves(-60, -40, .1f, .5f).Leaves(.6f)),
            Playing("train", "🚆", 390, 230, 320, train => train.Trembles(), Pic("🐄", 600, 160, 190).Comes(.2f)),
            Playing("suitcase", 180, -100, 190, 250, Pic("🧳", 180, -100, 250), Pic("🧳", 180, -130, 200), Friend("dad", 180, Pose.Sit, .5f, -190)),
            Playing("ticket", "🎫", 400, -90, 210, ticket => ticket, Pill("hole", 440, -80, 40, 40, Color.Ink).Comes(.3f)),
            Playing("pen", 600, -80, 190, 210, Pic("🖊️", 600, -80, 210),
                Flat("pillow", 600, -120, 280, 150, Color.White, 50), Text("Sorry", 80, 590, -125, 260, color: Color.Blue, weight: 800), Pic("🖊️", 540, 0, 170).Moves(720, 0, .1f, .8f)),
        ];
        var part = new C8_L09_V8
        {
            cards = [.. cards.Select(c => new Card { _identifier = c.Name, _sprite = c.Picture })],
            cardTransList = things,
            problems = [.. asked.Select(a => Ask(a.Line, a.Answer, "Hm, that's not on this card.").Reply(a.Reply))],
        };
        return WithCounter(On(Place.Street, Scene(part,
        [
            .. SideBySide(2, 580).Select(x => Flat("pillar", 240 + x, -60, 50, 300, "#A9B3C6", 0)),
            Flat("bridge", 240, 80, 760, 40, "#8C97AB", 12),
            Host(),
            .. things,
        ])), part, Grows.Train);
    }
}
