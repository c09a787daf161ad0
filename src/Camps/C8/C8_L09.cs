using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Mei sends Grandma a card from London. A gull, a sailor and a camel look after it, and it comes home after her.</summary>
public sealed partial class C8_L09 : Lesson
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
        Sprite.Paint("blue pillow", 768, () => Group("", 0, 0, 800, 800, Box(0, 0, 760, 420, 120, "#FFFFFF", "#DCE6F5"), Text("Sorry", 210, 0, 0, 700, color: Color.Blue, weight: 800)));
        Sprite.Paint(Card, 512, () => Postcard(Place.River, "London", width: 560).With(Pic("🎡", -120, 50, 190), Pic("🦆", 110, -10, 110)));
    }

    // A room as small as a cupboard, in a hotel where everybody else sleeps.
    static Node Tiny(params IEnumerable<IPiece?> with) => Page(Place.Room,
    [
        Pic("🌉", 0, 250, 260),
        .. with,
        .. SideBySide(2, 1600).SelectMany(x => new[]
        {
            Box(x, 0, 440, 1080, 0, "#46528F", "#2C3566"),
            Box(x, 190, 250, 260, 16, "#2B2350", "#3B3A78"),
            Pic("🌙", x - 50, 230, 90),
            Box(x, -250, 250, 260, 16, "#FFE9A8", "#FFCF5A"),
            Pic("💤", x, -240, 150),
        }),
        .. SideBySide(2, 1140).Select(x => Box(x, 0, 34, 1080, 0, "#E9BC8C", "#B5835A")),
        Box(0, 512, 1140, 60, 0, "#E9BC8C", "#B5835A"),
    ]);

    /// <summary>The train to London, with somebody at each window.</summary>
    static Node Wagon(float x, float y, float size, params IReadOnlyList<Node?> passengers) => Group("wagon", x, y, 0, 0,
    [
        .. SideBySide(4, 260).Select(wheel => Oval(wheel, -250, 130, 130, "#4A5570", "#2E3750")),
        Box(0, 0, 1200, 480, 60, "#F0555A", "#C9323D"),
        Box(0, 205, 1200, 50, 25, "#FFF3D6", "#E9D2A2"),
        Box(0, -165, 1200, 36, 0, "#FFF3D6", "#E9D2A2"),
        .. passengers.Zip(SideBySide(passengers.Count, 1140f / passengers.Count)).Select(p => Group("window", p.Second, 25, 1140f / passengers.Count - 40, 290,
            new Mask { Radius = 40 }, Flat("pane", 0, 0, 600, 300, "#BDE8FF", 0), p.First)),
    ]).Sized(size / 1200);

    static Node AtWindow(string who, Pose pose = Pose.Wave, float size = .78f, Sprite? holds = null) => Friend(who, 0, pose, size, -330, holds).Meant();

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
                    // Each room has a key, and the ninth floor has the highest one.
                    Box(90, 340, 520, 250, 20, "#E9BC8C", "#B5835A"),
                    AsOne(InRows(8, 4, 120, 110, 90, 345).Select(at => Pic("🔑", at.X, at.Y, 92).Floating())),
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
        return On(Place.Room, Scene(part,
        [
            .. night.Select(n => Later(n.Page)),
            Later("EndFrame", Tiny(
                Friend("dad", -60, Pose.SleepInBed, .95f, -300),
                Friend("zarir", -330, Pose.Lie, .8f, -440).FacingRight().Feels(Feeling.Asleep),
                Pic("💤", 330, 130, 190))),
        ]));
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
            talks = [.. card.Select(line => Turn(("mei", line)))],
            problems =
            [
                .. asked.Select(a => AskAndReply(a.Line, a.Answer, a.Reply, no)),
            ],
        };
        foreach (var line in part.talks[..^1]) line.keepPlaying = true;
        // What she writes about is seen beside the card.
        Node[] told =
        [
            Page(Place.Station, Wagon(520, -30, 1000, AtWindow("mei"), AtWindow("jun", Pose.Cheer)).Moves(430, -30, 0, 3)),
            Page(new Backdrop(Place.Street, Mood.Rain), Friend("mei", 260, Pose.Hold, 1.1f, holds: "☂️"), Duck(560, .9f), Duck(790, .8f, .3f)),
            Page(Place.Market, Friend("mei", 330, Pose.Point, 1.15f).FacingRight(), Pic(Souvenir, 710, -110, 480).Hops()),
            Page(new Backdrop(Place.Bedroom, Mood.Night), Friend("mei", 450, Pose.Write, 1.2f), Pic("💛", 720, 230, 190).Comes(.4f).Moves(780, 330, .5f, 2)),
        ];
        // What was right is seen for a moment.
        Node[] seen =
        [
            Page(new Backdrop(Place.Bedroom, Mood.Night), Friend("mei", 0, Pose.SleepInBed, 1.3f), Pic(Card, 430, 210, 300).Turned(-8), Pic("🖊️", 640, 90, 190)),
            Page(Place.LivingRoom, Friend("grandma", -120, Pose.Hold, 1.2f, holds: Card).Feels(Feeling.Happy), Pic("💛", 330, 230, 190)),
            Page(Place.Station, Wagon(0, -30, 1500, AtWindow("mei"), AtWindow("dad", Pose.Stand, .66f).Feels(Feeling.Asleep), AtWindow("jun", Pose.Stand).Feels(Feeling.Asleep))),
            Page(new Backdrop(Place.River, Mood.Rain), Duck(-420, 1.1f), Duck(0, 1.3f, .2f), Duck(430, 1.1f, .4f)),
            Page(Place.Market, Friend("mei", -300, Pose.Hush, 1.2f), Pic(Souvenir, 300, -90, 520)),
        ];
        return On(Place.Bedroom, Scene(part,
        [
            .. told.Select(Later),
            Panel("card", -480, 70, 860, 640, "#FFFDF5",
            [
                Stamp("🎡", 330, 215, 150),
                .. written.Select((line, i) => Text(line, 48, -10, 215 - i * 108, 780, align: Align.Left, weight: 800)),
            ]),
            Later(Group("ButtonPanel", 460, -25, 0, 0, answers.Zip(InRows(5, 3, 304, 300), (a, at) => Panel(a.Name, at.X, at.Y, 290, 284, Color.White,
                RightMark(290, 284),
                Pic(a.Picture, 0, 34, 200),
                Text(a.Name, 44, 0, -104, 280, weight: 800),
                WrongSign(150)).Calls(part.OnButtonClick)))),
            Later(Group("QuizPanel", 460, 350, 0, 0, asked.Zip(seen, (a, page) => Later(Panel("question", 0, 0, 900, 130, "#FFE9A8",
                Text(a.Line, 54, 0, 0, 860, weight: 800),
                Later(Group("right", -460, -350, World.Width, World.Height, page))))))),
        ]));
    }

    static Node Duck(float x, float size, float later = 0) => AsOne(Friend("🦆", x, Pose.Cheer, size), Pic("☂️", x + 60 * size, Ground + 480 * size, 330 * size)).Bobs(0, 40, .2f + later, .25f).Bobs(0, 40, 1.1f + later, .25f);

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
                Friend("robot", -560, Pose.Point, 1.2f, wears: "woolly-hat").FacingRight(),
                Flat("desk", 20, -290, 700, 190, "#C08552", 20),
                Pic(Card, 110, 30, 600),
                Stamp("❄️", -70, 170, 150).Comes(.5f),
                Stamp("🌋", 300, 170, 150).Comes(1.1f),
                Stamp("🐻‍❄️", 310, -40, 150).Comes(1.7f),
                Pic("🐧", 700, -160, 400),
                Pic("🪶", 430, -90, 130).Moves(40, -180, 2, .6f))),
        ([("mei", "We took the train again. Bye-bye, London!")],
            Page(Place.Station,
                Wagon(160, -30, 1500, AtWindow("mei"), AtWindow("jun"), AtWindow("dad", Pose.Stand, .66f).Feels(Feeling.Tired)).Moves(60, -30, 0, 4),
                Pic("seagull", 420, 330, 260))),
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
        float[] windows = [.. SideBySide(5, 300).Select(x => x - 190)];
        var packed = AskedPlaces.Of(new C8_L09_V4(), Place.Station, "We packed for a week. What did we take?",
            [
                .. SideBySide(6, 280).Select(x => Oval(x - 190, -95, 140, 140, "#4A5570", "#2E3750")),
                Box(-190, 180, 1560, 500, 60, "#F0555A", "#C9323D"),
                Box(-190, 395, 1560, 46, 23, "#FFF3D6", "#E9D2A2"),
                Box(-190, 5, 1560, 34, 0, "#FFF3D6", "#E9D2A2"),
                Flat("platform", 0, -330, 1940, 420, "#C3CAD6", 0),
                Flat("line", 0, -128, 1940, 18, "#FFC93C", 8),
                .. windows.Select(x => Flat("window", x, 205, 270, 310, "#CDEFFF", 40)),
            ],
            [
                ("We sat on the suitcase to close it.", Playing("suitcase", -850, -230, 190, 250, Pic("🧳", -850, -225, 260),
                    Pic("🧳", -850, -245, 230), Friend("dad", -830, Pose.Sit, .5f, -290), Pic("💥", -700, -240, 120).Comes(.5f))),
                ("Dad read the map upside down.", Playing("map", windows[0], 205, 260, 260, Pic("🗺️", windows[0], 205, 250),
                    Friend("dad", windows[0], Pose.Think, .55f, 55).Meant(), Pic("🗺️", windows[0], 120, 190).Turns(180, .2f, .6f))),
                ("In my passport photo I'm asleep.", Playing("passport", -655, -240, 170, 200, Pic("🛂", -655, -240, 200),
                    Flat("page", -655, -190, 290, 290, Color.White, 20), Pic(Doing("jun", Pose.Sleep), -655, -190, 270))),
                ("Mum took the camera.", Playing("camera", -455, -240, 190, 190, Pic("📷", -455, -240, 220),
                    Friend("mum", -455, Pose.TakeAPhoto, .62f, -340), Pic("✨", -330, -40, 130).Comes(.5f))),
                ("It's London, so we took three umbrellas.", Playing("umbrella", windows[1], 205, 260, 260, Pic("☂️", windows[1], 205, 250),
                    SideBySide(3, 80).Select((x, i) => Pic("☂️", windows[1] + x, 205 - i % 2 * 60, 180).Comes(i * .2f)))),
                ("I held the ticket all night.", Playing("ticket", -60, -250, 180, 160, Pic("🎫", -60, -250, 200),
                    Friend("jun", -60, Pose.Hold, .68f, -340, "🎫").Feels(Feeling.Tired), Pic("🌙", 90, 10, 110).Comes(.3f))),
                ("We forgot one toothbrush. Poor Jun!", Playing("toothbrush", 330, -240, 160, 200, Pic("🪥", 330, -240, 210),
                    Friend("jun", 330, Pose.Mouth, .68f, -340).Feels(Feeling.Surprised))),
                ("The hotel gave us a key as big as a spoon.", Playing("key", 140, -240, 160, 200, Pic("🔑", 140, -240, 200),
                    Pic("🔑", 80, -180, 300), Pic("🥄", 240, -180, 300).Comes(.2f))),
                ("We took the train at six.", Playing("train", 780, 170, 300, 380, Pic("🚆", 780, 160, 420), Pic("🚆", 780, 160, 420).Trembles(), Pic("clock 6:00", 560, 260, 240).Comes(.1f))),
                ("Grandma's voice was in my phone.", Playing("phone", windows[2], 205, 260, 260, Pic("📱", windows[2], 205, 230), Friend("grandma", windows[2], Pose.Phone, .55f, 55).Meant())),
                ("I wanted a souvenir for Grandma.", Playing("souvenir", 855, -220, 200, 280, Pic(Souvenir, 855, -220, 280), Pic(Souvenir, 855, -220, 280).Hops(), Friend("grandma", 680, Pose.Clap, .46f, -340).Comes(.3f))),
                ("The sandwiches were gone in five minutes.", Playing("sandwiches", windows[3], 205, 260, 260, Pic("🥪", windows[3], 195, 240),
                    Friend("dad", windows[3], Pose.Eat, .55f, 55, "🥪").Feels(Feeling.Yummy).Meant())),
                ("Teddy had his own seat.", Playing("bear", windows[4], 205, 260, 260, Pic("🧸", windows[4], 205, 250), Pic("💺", windows[4], 195, 290), Pic("🧸", windows[4] + 24, 180, 180).Hops())),
                ("\"Who has the camera?\" We took it twice!", null),
                ("The envelope was too small, so I wrote a card.", Playing("envelope", 520, -245, 170, 170, Pic("✉️", 520, -245, 200),
                    Pic(Card, 520, -120, 260).Trembles(), Pic("✉️", 520, -245, 200))),
                ("", Playing("postcard", Card, -250, -245, 210, card => card.Moves(-250, 0, .1f, 1).Grows(1.5f, .1f, 1), Pic("💛", -80, -60, 150).Comes(.3f))),
            ],
            ("\"Turn left!\" he said, and then we were lost. / What did Dad hold?", "map", "There are streets on it."),
            ("Mum had one, and Dad had one. / Click, click!", "camera", "It makes pictures."),
            ("It opened room 909.", "key", "It's for a door."),
            ("Mum had one, Dad had one, and Jun had a finger.", "toothbrush", "You need it in the evening."),
            ("He didn't need a ticket, and he looked out all day.", "bear", "He's soft."),
            ("It's for Grandma, and it's in a box with a ribbon.", "souvenir", "It's a present."),
            ("\"Is that really you?\" asked the man at the airport.", "passport", "It's a small book."),
            ("And what's in the middle? I sent it to Grandma!", "postcard", "It isn't inside a bag."));
        // Its usual place is a window here.
        packed["Button"].Position = new(-860, -455);
        return packed;
    }

    // First what one finds on a journey, then what somebody did there.
    public Node V5() => InTurn(
        NameThem(
        [
            Taught("platform", "The train left from platform nine."),
            Taught("hotel", "Our hotel had a cat in the lift."),
            Taught("souvenir", "My souvenir is a stone. It was free."),
        ], tells: true, housed: false).OnceNamed(Belt,
            AsOne(Wagon(0, -10, 330, AtWindow("jun"), AtWindow("mei")).Moves(-40, -10, .2f, 2)),
            AsOne(Pic("🏨", 0, 20, 280), Pic("🐈", 0, -120, 120).Moves(0, 70, .1f, 1.2f)),
            AsOne(Friend("jun", -60, Pose.Cheer, .55f, -130), Pic("🪨", 100, -50, 160), Pic("🎀", 100, 30, 100).Comes(.3f))).Larger(1.25f),
        On(Place.Street, NameThem(
        [
            Taught("took", "A gull took my sandwich."),
            Taught("sent", "I sent a kiss in an envelope."),
            Taught("wrote", "Dad wrote one word: Hungry!"),
        ], tells: true, housed: false).OnceNamed(Belt,
            AsOne(Friend("jun", -70, Pose.Cheer, .55f, -130).Feels(Feeling.Surprised), Pic("seagull", 90, 90, 190).Moves(120, 160, .3f, 1.5f), Pic("🥪", 70, 0, 100).Moves(100, 70, .3f, 1.5f)),
            AsOne(Friend("mei", -60, Pose.Mouth, .55f, -130), Pic("✉️", 100, -40, 170), Pic("💋", -20, 60, 80).Moves(100, -30, .3f, .7f)),
            AsOne(Friend("dad", 0, Pose.Write, .52f, -130).Feels(Feeling.Hungry), Pic("🍔", 110, 150, 130).Comes(.4f))).Larger(1.25f)));

    // Words come on a belt, like everybody's bags.
    static Node Belt => Group("belt", 0, 0, 0, 0,
    [
        Box(0, -60, 1960, 320, 0, "#B9C3D6", "#8A94A6"),
        Flat("belt", 0, 100, 1960, 60, "#39404F", 0),
        .. SideBySide(13, 150).Select(x => Flat("joint", x, 100, 8, 60, "#596276", 0)),
    ]);

    public Node V6() => Song("mei,jun",
        ("We took the train, we took the bus.",
            Page(Place.Station, [Friend("mei", -560, Pose.Sing, 1.15f), Friend("jun", -160, Pose.Sing, 1.15f), .. Bags(280, 11)])),
        ("A slow old taxi took all of us.",
            Page(Place.Street,
                // All of them, and all their bags.
                Pic("scenery/car", 60, -130, 1150).Floating(),
                AsOne(Enumerable.Range(0, 4).Select(i => Pic("🧳", 330 + i % 2 * 140, 40 + i / 2 * 150, 190).Floating())),
                Friend("mum", 150, Pose.Cheer, .8f, -230).Meant(),
                Friend("dad", -110, Pose.Drive, .9f, -200).AtIt().Meant(),
                Pic("scenery/car front", 60, -130, 1150).Floating(),
                Flat("taxi", 60, -190, 230, 80, "#FFD93C", 20).Says("TAXI"),
                Friend("mei", 790, Pose.Push, 1.05f).AtIt(),
                Friend("jun", -720, Pose.Beckon, 1.05f).FacingRight())),
        ("I wrote a card in a big hotel.",
            Page(Place.Street, Pic("🏨", 420, 40, 760), Friend("mei", -380, Pose.Write, 1.3f), Pic("🍵", -80, -280, 170))),
        ("I sent it home with a souvenir bell.",
            Page(Place.Street,
                Pic("📮", -120, -110, 500),
                Friend("mei", -560, Pose.Hold, 1.15f, holds: Card),
                Friend("jun", 430, Pose.Hold, 1.2f, holds: "🔔"),
                Pic("🎵", 640, 170, 170).Comes(.4f))),
        ("\"Dear Grandma, the sea is big and grey.",
            Page(
                new Backdrop(Place.Beach, Mood.Rain),
                Friend("mei", -300, Pose.Hold, 1.2f, holds: "☂️"),
                Friend("jun", 260, Pose.Dance, 1.2f),
                Pic("🦆", 640, -270, 200))),
        ("I'm on the platform. Love from Mei!\"",
            Page(Place.Station, Wagon(430, -30, 1100, AtWindow("dad", Pose.Stand, .66f).Feels(Feeling.Asleep), AtWindow("jun")), Friend("mei", -480, Pose.Wave, 1.3f))));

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
            new Shape { Color = "#3B4A86", Bottom = "#2C3566", Radius = 12, Border = 5, BorderColor = "#FFF3D6" },
            Group("face", 0, 0, 0, 0),
            Group("name", 0, 0, 0, 0),
            Later("right", Flat("light", 0, 0, box - 10, box - 10, "#FFE27A", 10).With(Text($"{LetterAt(at)}", 62, 0, 0, box, weight: 800)))))]);
        // Behind each window of the hotel somebody waits for a letter.
        return On(Place.Street, Scene(part,
            new Backdrop(Place.Street, Mood.Night),
            Box(320, 130, 1010, 800, 30, "#F29A8E", "#C96A6E"),
            Box(320, 490, 1070, 70, 20, "#FFF3D6", "#E9D2A2"),
            Box(320, -268, 1060, 210, 30, "#FFF3D6", "#E9D2A2"),
            Group("ways", 0, 0, 0, 0, part.highlightTrans),
            Group("boxes", 0, 0, 0, 0, part.slotItemList),
            Group("numbers", 0, 0, 0, 0,
                ways.Select((way, i) => Text($"{i + 1}", 26, PlaceOf(way[0]).X - 24, PlaceOf(way[0]).Y + 22, 30, color: Color.Orange, weight: 800))).Meant(),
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
}
