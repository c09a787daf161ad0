/*
 * Holds the content of one lesson about a journey to London: its words and phrases, its drawings,
 * and the methods that build its scenes. Paint registers drawings under names when the module
 * loads, and the scenes then ask for them by those names. Hall, Upstairs, Unfolded and Wagon build
 * the settings that come back in several scenes, with the people passed in as the last arguments.
 * V1 and V2 fill a part with talks or problems and lay out matching nodes for it, while V3, V5 and
 * V6 hand pairs of text and picture to Story, NameThem and Song. Many lists here belong together
 * by position, so they must be changed together.
 */
namespace Kestova.Camps;

/// <summary>Mei sends Grandma a card from London. A gull, a sailor and a camel look after it, and it comes home after her.</summary>
public sealed partial class C8_L09 : Lesson
{
    public override (string Title, string Emoji) Cover => ("A postcard home", "✉️");

    /// <summary>
    /// Eight entries, as many as Hosts has. The first, second and eighth are the places that V1, V2
    /// and V8 build their scenes on. Street and Station come twice, so an entry is told by its
    /// position and not by its value.
    /// </summary>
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

    /// <summary>
    /// In step with Places: the eighth, grandma, is also the one V8 passes to AskOnPages.
    /// </summary>
    public override string[] Hosts => ["zarir", "mei", "mei", "jun", "mei", "mei", "pip", "grandma"];

    /// <summary>
    /// This one is a plain emoji and needs no drawing in Paint, unlike the names in the constants
    /// further down.
    /// </summary>
    const string Hotel = "🏨";

    /// <summary>
    /// V5 teaches these same six words in its Taught calls, in another order, so a word changed
    /// here must be changed there too. Four of the pictures are names that exist only because Paint
    /// registers them; hotel is an emoji, and wrote is a ready sprite.
    /// </summary>
    public override Word[] Words =>
    [
        new("hotel", Hotel),
        new("platform", Platform),
        new("souvenir", Souvenir),
        new("took", Took),
        new("wrote", Wrote),
        new("sent", Sent),
    ];

    public override Phrase[] Phrases => ["Dear Grandma, we took the train.", "We have a souvenir for you!", "Love from Mei."];

    /// <summary>
    /// V3 tells this at length: Mei is home on its eighth page, and the postman comes on the tenth.
    /// </summary>
    public override Phrase[] Tale => ["Mei wrote a postcard in London and sent it home.", "She was there first, and opened the door for the postman."];

    /// <summary>
    /// These are the names that Paint registers and that Pic, holds and Words ask for. Use the
    /// constants and not their text, so that both sides change together.
    /// </summary>
    const string Souvenir = "souvenir", LittleBus = "little red bus", Took = "took the train", Sent = "sent a card", Card = "card from London", Platform = "platform nine";

    static readonly (string Line, Sprite Drawn)[] written =
    [
        ("Love from Mei.", "💛"),
        ("Dear Grandma,", "✉️"),
        ("We took the train.", "🎡"),
        ("The ducks were happy.", "😀"),
        ("I have a souvenir!", "🤫"),
    ];

    /// <summary>
    /// Paint registers the lines under this name and V2's porter asks for them with it, both
    /// counting from 0. Only 0 to 4 have a drawing, one for each entry of written.
    /// </summary>
    static string Written(int question) => $"line {question} of the card from London";

    /// <summary>
    /// It comes from a call, so it can't be a constant like the other names.
    /// </summary>
    static readonly Sprite Wrote = Doing("mei", Pose.Write);

    /// <summary>
    /// The runtime calls this once, before other code of the module uses its methods or static
    /// fields, so the names are registered before a scene asks for them. The attribute needs a
    /// static method without parameters or result that the whole module can reach.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // The ribbon lies over the little bus, whose own drawing is registered only by the next
        // call. That works out because the drawing is passed as a lambda, and Pic(LittleBus) isn't
        // run while this call is being made.
        Sprite.Paint(Souvenir, () => [Pic(LittleBus, 0, 0, 600), Pic("🎀", 0, 215, 210)]);
        // What comes later lies on top. The wheels come first, so the body, which ends at -210,
        // hides their upper 60 of 130. The lower row takes only three of its four places, -192,
        // -64 and 64, because the door stands at 192.
        Sprite.Paint(LittleBus, () =>
        [
            // A little red bus, as they have them in London.
            .. SideBySide(2, 280).SelectMany(x => new[] { Oval(x, -215, 130, 130, "#3B4560", "#232B42"), Oval(x, -215, 56, 56, "#F4F6FA", "#B9C4D8") }),
            Box(0, -10, 560, 400, 50, "#FF5A5F", "#C9252F"),
            .. SideBySide(4, 128).Select(x => Box(x, 95, 104, 104, 18, "#E4F6FF", "#9AD7FA")),
            Box(0, 8, 560, 34, 0, "#FFF3D6", "#F0D9A0"),
            .. SideBySide(4, 128).Take(3).Select(x => Box(x, -80, 104, 104, 18, "#E4F6FF", "#9AD7FA")),
            Box(192, -105, 90, 168, 14, "#FFF3D6", "#F0D9A0"),
        ]);
        // The window's mask cuts Mei off at its lower edge, 150 below its middle. She stands at
        // -420, far under that edge, so only her upper part is seen.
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
        // Mei's ground is -280, and the postbox, 440 high around -60, ends at -280 as well, so
        // both stand on one line.
        Sprite.Paint(Sent, () =>
        [
            Friend("mei", -150, Pose.Hold, .95f, -280, "✉️"),
            Pic("📮", 165, -60, 440),
        ]);
        // The train comes in beside the edge they wait at.
        Sprite.Paint(Platform, () =>
        [
            AsOne(
                Pic("🚆", 210, 40, 580),
                Flat("post", -345, 0, 22, 460, "#24406B", 4),
                Pill("sign", -290, 270, 210, 210, "#24406B", Text("9", 185, 0, 0, 210, color: Color.White, weight: 800)),
                Box(0, -290, 800, 130, 12, "#C3CAD6", "#8C97AB"),
                Flat("line", 0, -232, 800, 30, "#FFC93C", 6),
                Friend("mei", -235, Pose.Wave, .8f, -232),
                Friend("jun", 0, Pose.Cheer, .8f, -232)).Sized(.74f),
        ]);
        // V8 asks for this name as plain text, so the two spellings must stay the same. The word
        // may be 700 wide, which leaves 30 of the pillow on either side.
        Sprite.Paint("blue pillow", 768, () => Group("", 0, 0, 800, 800, Box(0, 0, 760, 420, 120, "#FFFFFF", "#DCE6F5"), Text("Sorry", 210, 0, 0, 700, color: Color.Blue, weight: 800)));
        // Mei draws something beside it, but who wants to know what she writes must read.
        foreach (var (i, (line, drawn)) in written.Index())
            Sprite.Paint(Written(i), 512, () => Group("", 0, 0, 600, 600,
                Box(0, 0, 590, 440, 26, "#FFFDF5", "#F3E7CB"), Text(line, 74, 0, 120, 540, 180, weight: 800), Pic(drawn, 0, -85, 250)));
        // The same card is held, carried off by the gull, stamped and shown large in several
        // scenes, so a change here is seen in all of them.
        Sprite.Paint(Card, 512, () => Postcard(Place.River, "London", width: 560).With(Pic("🎡", -120, 50, 190), Pic("🦆", 110, -10, 110)));
    }

    // Downstairs each room has its key on the wall.
    static Node Hall(float keys, params IEnumerable<IPiece?> with) => Page(Place.Room,
    [
        // Red walls, golden pillars, and a desk below the keys.
        Box(0, 190, 2000, 800, 0, "#B8505E", "#8E3445"), Box(0, -195, 2000, 34, 0, "#FFD98A", "#D9A03F"),
        .. SideBySide(4, 620).SelectMany(x => new[] { Box(x, 180, 70, 780, 20, "#FFE3A6", "#D9A850"), Box(x, -175, 110, 50, 14, "#FFD98A", "#C98F2E") }),
        Box(keys, -170, 620, 320, 20, "#C98E5C", "#8E5430"), Box(keys, 0, 680, 50, 20, "#F0C890", "#C98E5C"),
        Flat("sign", keys, 478, 330, 84, "#FFD93C", 20).Says("HOTEL"),
        Box(keys, 300, 520, 250, 20, "#E9BC8C", "#B5835A"),
        AsOne(InRows(8, 4, 120, 110, keys, 305).Select(at => Pic("🔑", at.X, at.Y, 92))),
        .. with,
    ]).Bare();

    // On the ninth floor one sees the big wheel, and the bed's place is a cupboard in the wall.
    static Node NinthFloor(IEnumerable<Node> cupboard, IEnumerable<IPiece?> with) => Page(Place.Room, Mood.Evening,
    [
        Box(-640, 200, 520, 560, 24, "#FFFFFF", "#E3E8F2"),
        Group("view", -640, 200, 460, 500, new Mask { Radius = 12 }, Flat("sky", 0, 0, 460, 500, "#2B3A78", 0), Pic("🌙", 130, 160, 110), Pic("🎡", -30, -60, 300), Stretched("scenery/town lights", 0, -190, 700, 180)),
        Box(-640, -85, 580, 36, 14, "#FFFFFF", "#DCE3EE"),
        Box(230, 50, 1080, 730, 30, "#E9BC8C", "#B5835A"),
        .. cupboard,
        .. with,
    ]).Bare(Furnishing.All | Furnishing.Window);

    // It's closed, but a bit of the blanket looks out.
    static Node Upstairs(params IEnumerable<IPiece?> with) => NinthFloor(
        [Cut("M 400 240 L 710 240 L 690 330 L 610 405 L 540 335 L 440 362 Z", 24, "#7DB2F8", "#5A8FE0"), Pic("⭐", 485, -325, 40), Pic("⭐", 610, -345, 44), Box(230, 45, 1000, 670, 16, "#D9A878", "#B07C50"), Box(530, 250, 260, 44, 22, "#FFD98A", "#C98F2E")], with);

    /// <summary>
    /// The dark inside has the same place and size as the door in Upstairs, so going from one to
    /// the other looks like opening the cupboard. People come after the cupboard and stand in front
    /// of it.
    /// </summary>
    static Node Unfolded(params IEnumerable<IPiece?> with) => NinthFloor([Box(230, 45, 1000, 670, 16, "#5B3A2E", "#3C251F"), Box(230, 340, 1000, 26, 0, "#C98E5C", "#8E5430")], with);

    /// <summary>The train to London, with somebody at each window.</summary>
    static Node Wagon(float x, float y, float size, params IReadOnlyList<Node?> passengers) => Group("wagon", x, y, 0, 0,
    [
        Box(0, -322, 1320, 22, 8, "#B9C4D8", "#7C89A3"),
        .. SideBySide(4, 260).SelectMany(wheel => new[] { Oval(wheel, -250, 130, 130, "#4A5570", "#2E3750"), Oval(wheel, -250, 56, 56, "#F4F6FA", "#B9C4D8") }),
        Box(0, 0, 1200, 480, 60, "#F0555A", "#C9323D"),
        Box(0, 205, 1200, 50, 25, "#FFF3D6", "#E9D2A2"),
        Box(0, -165, 1200, 36, 0, "#FFF3D6", "#E9D2A2"),
        .. passengers.Zip(SideBySide(passengers.Count, 1140f / passengers.Count)).Select(p => Group("window", p.Second, 25, 1140f / passengers.Count - 40, 290,
            new Mask { Radius = 40 }, Flat("pane", 0, 0, 600, 300, "#BDE8FF", 0), p.First)),
    ]).Sized(size / 1200);

    /// <summary>
    /// The x is 0 because Wagon gives each passenger a window group of their own and spaces those:
    /// two passengers get windows 530 wide and 570 apart, three get 340 and 380. The ground of -330
    /// is well below the window's edge at -145, so the mask hides the legs. A null passenger is
    /// allowed by Wagon's type and leaves the window empty.
    /// </summary>
    static Node AtWindow(string who, Pose pose = Pose.Wave, float size = .78f, Sprite? holds = null) => Friend(who, 0, pose, size, -330, holds).Meant();

    // No two are alike, and their towers lean.
    static IEnumerable<Node> Bags(float x, int count)
    {
        // Steps of 3 through seven bags take 0, 3, 6, 2, 5, 1, 4 before one comes again. The
        // length must not be a multiple of 3: with nine bags only 0, 3 and 6 would be used.
        Sprite[] bags = ["🧳", Dyed("🧳", "#F0616D"), "🎒", Dyed("🧳", "#FFC93C"), "👜", Dyed("🧳", "#6CCB5F"), "🧺"];
        // Three bags to a row, and i / 3 is the row, in whole numbers. Each higher row is smaller,
        // further right and more tilted. For i = 10 and x = 330 it's row 3, column 1: 330 + 200 +
        // 60 = 590 across, 200 up, size 190, turned by -6. The shift is worked out from left to
        // right, 3 * 10 / 3 * 6, so it isn't simply the row squared.
        return Enumerable.Range(0, count).Select(i => Pic(bags[i * 3 % bags.Length], x + i % 3 * 200 + i / 3 * i / 3 * 6, -250 + i / 3 * 150, 220 - i / 3 * 10).Turned(i / 3 * (i % 3 * 4 - 6)));
    }

    /// <summary>
    /// Each entry of night keeps what is said together with its page. On the fourth page Dad's bed
    /// swings down from -80 to 0 while its group sinks to -100. With his own -230 that makes -330,
    /// just where the fifth page has him lying, so the bed doesn't jump between the two.
    /// </summary>
    public Node V1()
    {
        ((string Who, string Line) Said, Node Page)[] night =
        [
            (("mum friendly", "Good evening! We're the Lin family."),
                Hall(500,
                [
                    .. Bags(330, 11),
                    Friend("dad", 90, Pose.Wave, .95f),
                    Friend("jun", -160, Pose.Wave),
                    Friend("mei", -420, Pose.Wave),
                    Friend("mum", -690, Pose.Wave, .92f),
                ])),
            (("zarir", "Welcome! Your room is on the ninth floor, and the lift is asleep."),
                Hall(0,
                    Flat("lift", 560, -20, 480, 660, "#8CA0C4", 20),
                    Flat("left door", 450, -40, 200, 600, "#C9D3E6", 6),
                    Flat("right door", 670, -40, 200, 600, "#C9D3E6", 6),
                    Pic("💤", 590, 130, 280),
                    Friend("zarir", 90, Pose.Bow, 1.1f, wears: "peaked-cap"),
                    Friend("dad", -590, Pose.Stand).Feels(Feeling.Surprised), Pic("🧳", -330, -225, 250))),
            (("dad tired", "Eight … nine … Where's the bed?"),
                Upstairs(
                    Friend("dad", 60, Pose.Stand, 1.08f).Feels(Feeling.Tired),
                    Friend("jun", -330, Pose.Think, 1.15f), Pic("🧳", -640, -230, 330))),
            (("jun", "It's in the wall!"),
                Unfolded(
                    Group("bed", 230, 60, 0, 0, Friend("dad", 0, Pose.SleepInBed, 1.1f, -230).Feels(Feeling.Surprised)).Turned(-80).Turns(0, .6f, .5f).Moves(230, -100, .6f, .5f),
                    Friend("jun", -620, Pose.Point, 1.15f).FacingRight().Feels(Feeling.Surprised, 1.2f))),
            (("mei", "Dear Grandma, Dad likes the bed very much."),
                Unfolded(
                    Friend("dad", 230, Pose.SleepInBed, 1.1f, -330).Feels(Feeling.Surprised),
                    Friend("mei", -580, Pose.Write, 1.15f))),
            (("zarir", "Good night!"),
                Upstairs(
                    Friend("dad", 260, Pose.SitOnTheGround, 1.05f).Feels(Feeling.Surprised),
                    Friend("zarir", -260, Pose.Hold, 1.15f, holds: "pillow", wears: "peaked-cap").FacingRight())),
        ];
        var part = new CustomDelayTalkPart { delay = .8f, talks = [.. night.Select(n => Turn(n.Said))] };
        // Six pages for six talks, in the same order, and then the closing picture, which has no
        // talk of its own.
        return On(Place.Room, Scene(part,
        [
            .. night.Select(n => Later(n.Page)),
            Later("EndFrame", Unfolded(
                Friend("dad", 230, Pose.SleepInBed, 1.1f, -330),
                Friend("zarir", -600, Pose.SitOnTheGround, 1.1f).FacingRight().Feels(Feeling.Asleep))),
        ]));
    }

    /// <summary>
    /// Mei reads her card in four talks, each with a page from told, and then the porter asks five
    /// questions about it. The lists asked, seen, porter and written have five entries each and
    /// belong together by position.
    /// </summary>
    public Node V2()
    {
        // One page in told goes with each line, so a fifth line needs a fifth page.
        string[] card =
        [
            "Dear Grandma, we took the train to London.",
            "It rained, and the ducks were happy.",
            "I have a souvenir for you.",
            "Love from Mei.",
        ];
        (string Line, string Answer, string Reply)[] asked =
        [
            ("Who wrote the card?", "Mei", "Right. I wrote it in bed."),
            ("Who is it for?", "Grandma", "Yes. Grandma has a new card for her wall."),
            ("How did we get to London?", "by train", "Yes, and Jun slept on Dad."),
            ("Who liked the rain?", "the ducks", "Quack!"),
            ("What do I have for Grandma?", "a souvenir", "Shh! It's a secret."),
        ];
        // Three of a kind lie there with each question.
        static Node Stands(Sprite thing, float size = 330) => Pic(thing, 0, size * .46f, size);
        (string Name, Node There)[][] answers =
        [
            [("Grandma", Friend("grandma", 0, Pose.Wave, .9f, 0)), ("Mei", Friend("mei", 0, Pose.Wave, .95f, 0)), ("Jun", Friend("jun", 0, Pose.Wave, .95f, 0))],
            [("by bus", Stands("🚌")), ("by plane", Stands("✈️")), ("by train", Stands("🚆", 360))],
            [("the ducks", Friend("🦆", 0, Pose.Stand, .85f, 0)), ("the cats", Friend("🐈", 0, Pose.Stand, .85f, 0)), ("the cows", Friend("🐄", 0, Pose.Stand, .9f, 0))],
            [("a sandwich", Stands("🥪")), ("a souvenir", Stands(Souvenir, 360)), ("an umbrella", Stands("☂️"))],
        ];
        // The hotel's porter has found the card, and wants to know everything.
        Node[] porter =
        [
            .. new[] { Hall(380), Hall(380), View(Place.Bedroom, 1.3f, 0, 60), View(Place.Farm, Mood.Rain, 1.3f, 0, 60), View(Place.Bedroom, Mood.Evening, 1.3f, 0, 60) }
                .Select((place, i) => AsOne(place, Friend("zarir", -600, Pose.Stand, 1.35f, -430, wears: "peaked-cap").Meant(), Pic(Written(i), -600, -215, 640),
                    Oval(-915, -190, 84, 110, "#5A5A70", "#3A3A4C"), Oval(-285, -190, 84, 110, "#5A5A70", "#3A3A4C"))),
        ];
        // This fits all five questions, because the porter holds up the line that has the answer.
        const string no = "Read the card once more.";
        // The 3 must match the rows of answers and the SideBySide(3, 375) that spaces them, since
        // the button panel gets all twelve things as one flat list. An Answer in asked must be
        // spelled like the name of its button, such as "by train".
        var part = new C8_L09_V2
        {
            commonAnswer = true,
            ofAKind = 3,
            talks = [.. card.Select(line => Turn(("mei", line)))],
            problems =
            [
                .. asked.Select(a => AskAndReply(a.Line, a.Answer, a.Reply, no)),
            ],
        };
        // All talks but the last, so three of the four. The slice holds the same turn objects as
        // part.talks, and so the flag reaches them. With no talks at all the range would throw.
        foreach (var line in part.talks[..^1]) line.keepPlaying = true;
        // What she writes about is seen beside the card.
        Node[] told =
        [
            Page(Place.Station, Wagon(160, -30, 1500, AtWindow("mei"), AtWindow("dad", Pose.Stand, .66f), AtWindow("jun", Pose.Cheer)).Moves(0, -30, 0, 3)),
            Page(Place.Street, Mood.Rain, Friend("mei", -520, Pose.Shelter, 1.15f), Duck(60, 1.1f), Duck(520, 1, .3f)),
            Page(Place.Market, Friend("mei", -330, Pose.Point, 1.25f).FacingRight(), Pic(Souvenir, 300, -90, 620).Hops()),
            Page(Place.Bedroom, Mood.Night, Friend("mei", -260, Pose.Write, 1.3f), Pic(Card, 360, 60, 620), Pic("💛", 620, 280, 190).Comes(.4f)),
        ];
        // What was right is seen for a moment.
        Node[] seen =
        [
            Page(Place.Bedroom, Mood.Night, Friend("mei", 0, Pose.SleepInBed, 1.3f).Feels(Feeling.Proud), Pic(Card, 230, 30, 270), Pic("🖊️", 450, 20, 150)),
            Page(Place.LivingRoom, Friend("grandma", -120, Pose.Hold, 1.2f, holds: Card).Feels(Feeling.Happy), Pic("💛", 330, 230, 190)),
            Page(Place.Station, Wagon(0, -30, 1500, AtWindow("mei"), AsOne(Friend("dad", 80, Pose.Stand, .66f, -330).Feels(Feeling.Asleep).Meant(), Friend("jun", -150, Pose.Stand, .72f, -350).Feels(Feeling.Asleep).Turned(-16).Meant()))),
            Page(Place.River, Mood.Rain, Duck(-420, 1.1f), Duck(0, 1.3f, .2f), Duck(430, 1.1f, .4f)),
            Page(Place.Market, Friend("mei", -300, Pose.Hush, 1.2f), Pic(Souvenir, 300, -90, 520)),
        ];
        // The people serve two questions, so they get two sets of places: x is -375, 0 or 375
        // first, and then Grandma stays at -375 while Mei goes from 0 to 375 and Jun from 375 to
        // 0. The test against answers[0] compares references, so it must be that very array. In
        // the quiz panel, "right" is set at -300, -458 to undo the panel's own 300, 458, which
        // centres the page on the screen again.
        return On(Place.Bedroom, Scene(part,
        [
            .. told.Select(Later),
            WithEachQuestion(porter),
            Later(Group("ButtonPanel", 380, -330, 0, 0, answers.SelectMany(kind => kind.Zip(SideBySide(3, 375), (a, x) => Group(a.Name, x, 250, 350, 620,
                new Shape { Color = Color.Clear },
                // People are asked for twice, and change places.
                kind == answers[0] ? new MovesWithQuestions { At = [new(x, 250), new(x < 0 ? x : 375 - x, 250)] } : null,
                AsOne(a.There).At(0, -250),
                // Its word would be the same as on the card.
                Later(Group("right", 0, 0, 0, 0, Panel("word", 0, -330, 330, 96, Color.White, Text(a.Name, 50, 0, 0, 310, weight: 800)))),
                WrongSign(190)).Calls(part.OnButtonClick))))),
            Later(Group("QuizPanel", 300, 458, 0, 0, asked.Zip(seen, (a, page) => Later(Panel("question", 0, 0, 960, 120, "#FFE9A8",
                Text(a.Line, 62, 0, 0, 920, weight: 800),
                Later(Group("right", -300, -458, World.Width, World.Height, page))))))),
            Later("EndFrame", Page(Place.Market, Mood.Evening, Friend("mei", -480, Pose.Hush, 1.2f), Pic(Souvenir, 0, -120, 460), Friend("zarir", 480, Pose.Hush, 1.15f, wears: "peaked-cap"))),
        ]));
    }

    /// <summary>
    /// The umbrella's place and size grow with the duck: at 1.1 it is 66 to the side, 528 above
    /// Ground and 363 big. Both are one node, so they bob together, and later shifts both bobs to
    /// let several ducks take turns.
    /// </summary>
    static Node Duck(float x, float size, float later = 0) => AsOne(Friend("🦆", x, Pose.Cheer, size), Pic("☂️", x + 60 * size, Ground + 480 * size, 330 * size)).Bobs(0, 40, .2f + later, .25f).Bobs(0, 40, 1.1f + later, .25f);

    /// <summary>
    /// Things that move together need equal steps and times: the gull and the card in its beak both
    /// go 430 across and 100 up, from .2 and for 2.5. The calendar pages lie on one spot, so each
    /// later one covers the day before it, Monday, then Tuesday at .8 and Friday at 1.6. The
    /// robot's stamps come at .5, 1.1 and 1.7, and the feather moves only after them, at 2.
    /// </summary>
    public Node V3() => By(new C8_L09_V3(), () => Story(
        ([("mei happy", "I sent my card on Monday. It's very fast!")],
            Page(Place.Street,
                Pic("📮", 120, -120, 480),
                Friend("mei", -300, Pose.Hold, 1.2f, holds: Card).Does(Pose.Clap, 2.2f),
                Pic("flying-gull", 620, 180, 330))),
        ([("mei", "Hey! That's not a fish!")],
            Page(Place.Street,
                Pic("📮", 120, -120, 480),
                Friend("mei", -300, Pose.Run, 1.2f).Feels(Feeling.Surprised).Walks(80, .3f),
                Pic("flying-gull", 300, 160, 380).Moves(730, 260, .2f, 2.5f),
                Pic(Card, 135, 205, 190).Moves(565, 305, .2f, 2.5f))),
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
                Pic(Card, 110, -14, 600),
                Stamp("❄️", -70, 126, 150).Comes(.5f),
                Stamp("🌋", 300, 160, 150).Comes(1.1f),
                Stamp("🐻‍❄️", 310, -18, 150).Comes(1.7f),
                Pic("🐧", 700, -160, 400),
                Pic("🪶", 430, -90, 130).Moves(40, -180, 2, .6f))),
        ([("mei", "We took the train again. Bye-bye, London!")],
            Page(Place.Station,
                Wagon(160, -30, 1500, AtWindow("mei"), AtWindow("jun"), AtWindow("dad", Pose.Stand, .66f).Feels(Feeling.Tired)).Moves(60, -30, 0, 4),
                Pic("flying-gull", 700, 350, 260))),
        ([("grandma", "Is there a card for me?")],
            Page(Place.Garden,
                Friend("grandma", -260, Pose.Think, 1.2f).Feels(Feeling.Sad),
                Pic("📭", 260, -90, 480),
                Plank(660, -90, 44, 500),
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
                Pic("🚪", 620, 10, 720).Turns(3, 1.4f, .1f).Turns(-3, 1.6f, .1f).Turns(3, 1.8f, .1f).Turns(0, 2, .1f)).Bare()),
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

    // First what one finds on a journey, then what somebody did there.
    public Node V5() => NameThem([Place.Street, Place.Station, new(Place.Street, Mood.Evening), Place.Beach, Place.Street, Place.Kitchen],
        [
            // What the line speaks of lies there. What became of it is only seen with the word.
            Taught("souvenir", "<by=jun>My souvenir is a bus for one mouse.", "It's from London, and it's a present. What is it?") with { Picture = "🎁" },
            Taught("platform", "The train left from platform nine.", "We waited for the train there. Where were we?") with { Picture = "🚆" },
            Taught("hotel", "Our hotel had a cat in the lift.", "We slept there, and it had nine floors.") with { Picture = "🛏️" },
            Taught("took", "<by=jun>A gull took my sandwich.", "<by=jun>The gull was hungry, and it … my sandwich.") with { Picture = "🥪" },
            Taught("sent", "I sent a kiss in an envelope.", "The letter was ready, and I … it to Grandma.") with { Picture = "✉️" },
            Taught("wrote", "Dad wrote one word: Hungry!", "Dad had a pen, and he … one word.") with { Picture = "🖊️" },
        ],
        AsOne(Friend("jun", -50, Pose.Cheer, .47f, -130), Pic("🐭", 95, 60, 110).Comes(.3f), Pic(Souvenir, 95, -40, 190)),
        AsOne(
            Wagon(-40, 10, 430, AtWindow("jun"), AtWindow("mei")).Moves(10, 10, .2f, 2),
            Box(60, -152, 900, 130, 0, "#C3CAD6", "#8C97AB"),
            Flat("line", 60, -90, 900, 12, "#FFC93C", 0),
            Flat("post", -270, 10, 10, 200, "#24406B", 4), Pill("sign", -270, 110, 84, 84, "#24406B", Text("9", 70, 0, 0, 84, color: Color.White, weight: 800))),
        // One sees the lift through the wall.
        AsOne(Pic(Hotel, 0, 0, 330), Box(0, -53, 100, 196, 10, "#8CA0C4", "#6A7CA0"), AsOne(Box(0, -100, 90, 96, 8, "#FFF1A8", "#FFCF5A"), Pic("🐈", 0, -102, 84)).Moves(0, 90, .2f, 1.4f)),
        AsOne(Friend("jun", -70, Pose.Cheer, .5f, -130).Feels(Feeling.Surprised), Pic("flying-gull", 100, 50, 170).Moves(125, 90, .3f, 1.5f), Pic("🥪", 25, 60, 85).Moves(50, 100, .3f, 1.5f)),
        AsOne(Friend("mei", -60, Pose.Mouth, .5f, -130), Pic("✉️", 100, -40, 170), Pic("💋", -20, 60, 80).Moves(100, -30, .3f, .7f)),
        AsOne(Friend("dad", -50, Pose.Write, .4f, -130).Feels(Feeling.Hungry), AsOne(Oval(70, 45, 18, 16, Color.White), Oval(92, 68, 28, 24, Color.White), Oval(165, 110, 150, 120, Color.White, "#E3EBF7"), Pic("🍔", 165, 110, 95)).Comes(.4f)));

    /// <summary>
    /// Six names for six lines, so a new line needs a name at its position. In the taxi, Mum and
    /// Dad sit between the car and its front, which must keep the same place and size, 60, -130 and
    /// 1150, or the two halves come apart. The four suitcases make two rows of two, from i % 2 and
    /// i / 2. The quotation marks open in the fifth line and close in the sixth.
    /// </summary>
    public Node V6() => Song("mei,jun,mei,jun,mei,mei",
        ("We took the train, we took the bus.",
            Page(Place.Station, Wagon(-330, -30, 1200, AtWindow("mei", Pose.Sing), AtWindow("jun", Pose.Sing)), Pic("🚌", 590, -120, 520).Moves(560, -120, .2f, 2))),
        ("A slow old taxi took all of us.",
            Page(Place.Street,
                // All of them, and all their bags.
                Pic("scenery/car", 60, -130, 1150).Floating(),
                AsOne(Enumerable.Range(0, 4).Select(i => Pic("🧳", 330 + i % 2 * 140, 40 + i / 2 * 150, 190))),
                Friend("mum", 150, Pose.Cheer, .8f, -230).Meant(),
                Friend("dad", -110, Pose.Drive, .8f, -200).AtIt().Meant(),
                Pic("scenery/car front", 60, -130, 1150).Floating(),
                Flat("taxi", 60, -190, 230, 80, "#FFD93C", 20).Says("TAXI"),
                Friend("mei", 790, Pose.Push, 1.05f).AtIt(),
                Friend("jun", -720, Pose.Beckon, 1.05f).FacingRight())),
        ("I wrote a card in a big hotel.",
            Hall(440, Friend("mei", -300, Pose.Write, 1.35f))),
        ("<by=mei>I sent it home with a souvenir bell.",
            Page(Place.Street,
                Pic("📮", -120, -110, 500),
                Friend("mei", -560, Pose.Hold, 1.15f, holds: Card),
                Friend("jun", 430, Pose.Hold, 1.2f, holds: "🔔"),
                Pic("🎵", 640, 170, 170).Comes(.4f))),
        ("\"Dear Grandma, the sea is big and grey.",
            Page(
                new Backdrop(Place.Beach, Mood.Rain),
                Friend("mei", -330, Pose.Shelter, 1.2f),
                Friend("jun", 260, Pose.Dance, 1.2f),
                Pic("🦆", 640, -270, 200))),
        ("I'm on the platform. Love from Mei!\"",
            Page(Place.Station, Wagon(430, -30, 1100, AtWindow("dad", Pose.Stand, .66f).Feels(Feeling.Asleep), AtWindow("jun")), Friend("mei", -480, Pose.Wave, 1.3f))));
}
