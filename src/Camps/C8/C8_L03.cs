using System.Runtime.CompilerServices;
using static Kestova.Lessons.Stands;

namespace Kestova.Camps;

/// <summary>Every day Bear wants to mend his roof, and every day he does something nicer. The hole grows, and on Sunday it rains.</summary>
public sealed class C8_L03 : Lesson
{
    public override (string Title, string Emoji) Cover => ("What did they do last week?", "🗓️");

    public override Place[] Places =>
    [
        Place.LivingRoom,
        Place.Garden,
        Place.Kitchen,
        Place.Playground,
        Place.Room,
        Place.SchoolYard,
        Place.Shop,
        Place.Garden,
    ];

    public override string[] Hosts => ["bear", "mei", "dad", "jun", "rabbit", "jun", "zarir", "bear"];

    public override Word[] Words =>
    [
        new("last week", "🗓️"),
        new("visited", Visited),
        new("cooked", Cooked),
        new("painted", Painted),
        new("cleaned", Cleaned),
        new("danced", Danced),
        new("helped", Helped),
        new("rained", "🌧️"),
    ];

    public override Phrase[] Phrases => ["She cooked on Monday.", "It rained on Sunday."];

    public override Phrase[] Tale =>
    [
        "Every evening Bear wanted to tidy up, but he played, he danced, he cooked.",
        "On Sunday he cleaned, and it rained through the roof.",
    ];

    static readonly Sprite
        Cooked = Doing("dad", Pose.Cook),
        Cleaned = Doing("mum", Pose.Sweep),
        Danced = Doing("fox", Pose.Dance);

    const string Painted = "a pink cow", Helped = "bear helps grandma", Visited = "mei at grandma's door";

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Painted, () =>
        [
            Pic("cow #FF8DBB", -120, -110, 370),
            Pic(Doing("panda", Pose.Hold, "🖌️"), 135, 10, 520),
        ]);
        Sprite.Paint(Helped, () =>
        [
            Pic(Doing("grandma", Pose.Clap), 165, -50, 430),
            Pic(Doing("bear", Pose.Carry, "🧳"), -110, 0, 530),
        ]);
        Sprite.Paint(Visited, () =>
        [
            Flat("wall", 120, 0, 350, 590, "#E9A15B", 30),
            Flat("door", 120, -15, 290, 560, "#5B3A2A", 20),
            Pic(Doing("grandma", Pose.Cheer), 135, -25, 490),
            Pic(Doing("mei", Pose.Hold, "💐"), -145, -60, 440),
        ]);
    }

    // The hole in Bear's ceiling, and the sky of the day in it.
    static Node Roofless(float hole, string? sky, params IEnumerable<IPiece?> with) => Page(Place.LivingRoom,
    [
        Pill("edge", 200, 520, hole + 50, hole * .7f + 50, "#A9704A"),
        Pill("hole", 200, 520, hole, hole * .7f, sky == "🌧️" ? "#7C93AE" : "#8ED6FF"),
        sky is null ? null : Pic(sky, 200, 440, hole * .4f),
        .. with,
    ]);

    static Node Dust(float x) => Pill("dust", x, -310, 130, 80, "#9B8C80");

    static IEnumerable<Node> Rain(float width) => Enumerable.Range(0, 12).Select(i =>
        Pic("💧", 200 - width / 2 + i * width / 11, 430, 70).Moves(200 - width / 2 + i * width / 11, -300, i % 4 * .5f, 1.6f));

    static Node Water() => Flat("water", 0, -400, 1920, 420, Color.Blue.Fade(.5f), 0);

    public Node V1() => Story(
        ([("bear proud", "It's Monday. This week I want to mend my roof!")],
            Roofless(130, null, Pic("🪜", 420, 10, 720), Friend("bear", -200, Pose.PointUp, 1.2f).Feels(Feeling.Proud), Pic("🔨", -520, -280, 180))),
        ([("fox", "On Monday we cooked.")],
            Roofless(180, "☀️",
                Pic("🪜", 520, 10, 720),
                Friend("fox", 60, Pose.Hold, 1.15f, holds: "🍳"),
                Friend("bear", -460, Pose.Eat, 1.15f, holds: "🥞"),
                Pic("🥞", 100, 120, 150).Moves(500, 150, .6f, 1))),
        ([("bear", "On Tuesday I played cards with Zarir.")],
            Roofless(260, "☀️",
                Friend("bear", -380, Pose.SitOnTheGround, 1.15f),
                Friend("zarir", 420, Pose.SitOnTheGround, 1.15f),
                Pic("🃏", 0, -280, 170),
                Pic("🃏", 130, -300, 170))),
        ([("panda", "On Wednesday we painted.")],
            Roofless(320, "⛅",
                Pic("ladder #FF8FB8", 480, 10, 720),
                Friend("panda", 120, Pose.Paint, 1.15f),
                Friend("bear", -420, Pose.Stand, 1.15f).Feels(Feeling.Worried))),
        ([("rabbit", "On Thursday everybody danced!")],
            Roofless(400, "⛅",
            [
                Friend("rabbit", -480, Pose.Dance, 1.15f),
                Friend("bear", 0, Pose.Dance, 1.15f),
                Friend("fox", 480, Pose.Dance, 1.15f),
                .. Enumerable.Range(0, 5).Select(i => Pic("🧱", 60 + i * 70, 400, 80).Moves(40 + i * 80, -310, .6f + i * .5f, .6f)),
            ])),
        ([("bear", "On Friday I helped Grandma.")],
            Roofless(500, "☁️", Friend("bear", -160, Pose.Carry, 1.15f, holds: "🧳").Walks(160), Friend("grandma", 560, Pose.Clap, 1.1f))),
        ([("bear tired", "On Saturday I visited my bed.")],
            Roofless(580, "☁️", Friend("bear", -60, Pose.SleepInBed, 1.2f), Pic("🪺", 470, 330, 190).Comes(1), Pic("🐦", 470, 430, 120).Comes(1.4f))),
        ([("bear proud", "On Sunday I cleaned the whole house. It was perfect!")],
            Roofless(640, null, Pic("☁️", 900, 440, 420).Moves(220, 440, .3f, 3), Friend("bear", -200, Pose.Sweep, 1.2f).Feels(Feeling.Proud))),
        ([("bear scared", "And then it rained.")],
            Roofless(700, "🌧️", [Pic("🛋️", 260, -200, 460), Friend("bear", -460, Pose.Head, 1.2f).Feels(Feeling.Scared), .. Rain(600)])),
        ([("🦆", "What a lovely house! Is the pool new?")],
            Roofless(700, "🌧️",
            [
                Friend("bear", -560, Pose.Stand, 1.15f).Feels(Feeling.Surprised),
                Friend("fox", 560, Pose.Cheer, 1.1f),
                Pic("🛟", 560, -150, 330),
                Pic("🦆", 900, -130, 330).Moves(40, -130, 0, 2.4f),
                Water(),
                Pic("🐟", -120, -310, 150).Moves(260, -310, .4f, 3),
                Pic("🐸", -300, -190, 170),
            ])),
        ([("bear", "Next week … the roof!")],
            Roofless(700, "🌧️", [.. Rain(900), Friend("bear", 0, Pose.PointUp, 1.05f, -270), Pic("☂️", 170, 330, 420), Pic("🛁", 0, -190, 620), Water()])));

    public Node V2() => TellAndAsk(
    [
        Taught("visited", "Mei visited Grandma with flowers.", "\"Come in, my dear!\" What did Mei do?"),
        Taught("cooked", "Dad cooked noodles.", "The kitchen was full of steam. What did Dad do?"),
        Taught("painted", "Panda painted a pink cow.", "Now it's pink, and it isn't happy. What did Panda do?"),
        Taught("cleaned", "Mum cleaned the stairs.", "The dust is gone! What did Mum do?"),
        Taught("danced", "Fox danced with a broom.", "One, two, three, and turn! What did Fox do?"),
        Taught("helped", "Bear helped Grandma with her bag.", "It was too heavy for Grandma. What did Bear do?"),
    ], Telling.Photos).ToldOn(
        Page(Place.Street,
            Pic("shop-door-open", 200, -90, 480),
            Friend("grandma", 210, Pose.Cheer, .62f),
            Friend("mei", -700, Pose.Hold, .62f, holds: "💐").Moves(-90, Ground, .1f, 1.3f)),
        Page(Place.Kitchen, Friend("dad", 130, Pose.Cook, .74f), Pic("🍜", -140, -250, 170).Comes(.8f)),
        Page(Place.Farm,
            Pic("🐄", 200, -170, 340).Leaves(1),
            Pic("cow #FF8DBB", 200, -170, 340).Comes(1),
            Friend("panda", -110, Pose.Hold, .7f, holds: "🖌️")),
        Page(Place.LivingRoom, Pic("stairs", 190, -130, 430), Friend("mum", -90, Pose.Sweep, .66f), Pic("✨", 230, -250, 130).Comes(.9f)),
        Page(Place.Party, Friend("fox", -20, Pose.Dance, .8f), Pic("🧹", 260, -130, 360).Rocks(14)),
        Page(Place.Street, Friend("bear", -90, Pose.Carry, .76f, holds: "🧳"), Friend("grandma", 230, Pose.Clap, .68f)));

    public Node V3() => NameThem(
    [
        Taught("last week", "Last week was much too short."),
        Taught("rained", "It rained into my soup!"),
        Taught("cooked", "I cooked it again."),
        Taught("cleaned", "Then I cleaned the kitchen for an hour."),
    ], tells: true, housed: false).OnceNamed(Cupboards(4, 425, "#7FC7B2"),
        AsOne(Pic("🗓️", 0, 0, 230), Pic("📄", 0, 20, 110).Moves(-130, -70, .2f, .8f).Turns(70, .2f), Pic("📄", 0, 20, 110).Moves(130, -70, .7f, .8f).Turns(-70, .7f)),
        AsOne(Pic("soup", 0, -40, 210), Pic("🌧️", 0, 150, 180), Pic("💧", -30, 90, 50).Moves(-30, -20, .3f, .4f), Pic("💧", 40, 90, 50).Moves(40, -20, .7f, .4f)),
        AsOne(Up("dad", Pose.Cook, 30, .46f), Pic("💨", -90, 60, 90).Moves(-110, 170, .3f, 1.4f)),
        AsOne(Up("dad", Pose.Sweep, 30, .46f), Pic("✨", 120, 60, 110).Comes(.5f)));

    public Node V4() => AskedGrids.Of(new C8_L03_V4(), Place.Playground, "Last week was busy. Who did what?",
        [
            Did("danced", PictureOf("danced"), "Fox danced on the table.", Flat("table", 0, -80, 240, 24, "#C98E5C", 10), Flat("leg", 0, -100, 30, 40, "#A9704A", 4),
                Friend("fox", 0, Pose.Dance, .3f, -70), Pic("🍷", 90, -40, 60).Hops()),
            Did("climbed", Doing("panda", Pose.Climb), "Panda climbed a ladder.", Busy("panda", Pose.Climb, size: .27f), Pic("🪁", 110, 70, 100).Rocks(12)),
            Did("cooked", PictureOf("cooked"), "Dad cooked for twelve.",
                Busy("dad", Pose.Cook, 40, .32f), Pic("🍜", -120, -80, 70).Comes(.4f), Pic("🍜", -120, -20, 70).Comes(.8f), Pic("🍜", -120, 40, 70).Comes(1.2f)),
            Did("listened", Doing("grandpa", Pose.Listen), "Grandpa listened to the radio.",
                Busy("grandpa", Pose.Listen, 50), Pic("📻", -90, -60, 120).Wobbles(6, .2f), Pic("🎵", -90, 40, 70).Comes(.5f)),
            Did("painted", Doing("rabbit", Pose.Paint), "Rabbit painted her door.",
                Pic("🚪", 100, -10, 210), Flat("paint", 100, 20, 90, 110, "#4C9BEF", 20).Comes(.6f), Busy("rabbit", Pose.Hold, -50, holds: "🖌️")),
            Did("played", Doing("jun", Pose.PlayTheGuitar), "Jun played the guitar.", Busy("jun", Pose.PlayTheGuitar), Pic("🎶", 120, 60, 90).Comes(.4f)),
            Did("washed", Doing("zarir", Pose.Wash), "Zarir washed his cards.",
                Busy("zarir", Pose.Wash, 20), Pic("🃏", 130, 50, 80).Rocks(12), Pic("🫧", -120, 60, 80).Comes(.5f)),
            Did("watched", Doing("owl", Pose.UseATelescope), "Owl watched the stars.",
                Flat("night", 0, 0, 330, 220, "#26336B", 30), Busy("owl", Pose.UseATelescope), Pic("🌙", 120, 60, 80), Pic("⭐", -120, 70, 60).Comes(.5f)),
            Did("visited", Doing("mei", Pose.Mouth), "Mei visited the doctor.", Busy("mei", Pose.Mouth, -60), Pic("👩🏻‍⚕️", 90, -10, 190)),
            Did("cleaned", PictureOf("cleaned"), "Mum cleaned the windows.", Pic("🪟", 90, 10, 190), Busy("mum", Pose.Sweep, -40, .32f), Pic("✨", 110, 40, 90).Comes(.5f)),
            Did("helped", Doing("bear", Pose.Carry, "🐌"), "Bear helped a snail across the road.",
                Flat("road", 0, -92, 330, 44, "#7C8794", 8), Busy("bear", Pose.Carry, -90, holds: "🐌").Moves(60, -112, .2f, 1.5f)),
            Did("rained", PictureOf("rained"), "And on Sunday it rained and rained.",
                [Pic("🌧️", 0, 30, 200), .. SideBySide(4, 60).Select((x, i) => Pic("💧", x, -20, 50).Moves(x, -95, i * .3f, .5f)), Pill("puddle", 0, -100, 260, 40, "#7CC4F2").Comes(.8f)]),
        ],
        ("He can't play with them now. They're wet!", "washed", "Who loves cards?"),
        ("The moon, Mars, the moon again … / Who was up all night?", "watched", "She's awake at night."),
        ("The snail was safe after three hours. Who was so kind?", "helped", "He's big, brown and kind."),
        ("The door is blue now, and so are her ears.", "painted", "Look for long ears."),
        ("The picnic was under water.", "rained", "Look up at the sky!"),
        ("\"Open your mouth and say ah!\"", "visited", "She was ill on Monday."),
        ("The glasses jumped, and the cat ran away.", "danced", "He was on a table."),
        ("He wanted to reach the kite in the tree.", "climbed", "He's black and white."))
        // A house with a room for each of them, and no front wall.
        .Lying(Group("house", 160, 38, 0, 0,
        [
            Flat("walls", 0, 0, 1490, 790, "#B5654A", 30),
            .. InRows(12, 4, 362, 250).Select((at, i) => Flat("room", at.X, at.Y, 346, 234, Scenic.Pastels[(i + i / 4) % 5], 16)),
        ]));

    static Cell Did(string deed, Sprite picture, string line, params Node[] doing) => new(deed, picture, line, Lives: AsOne(doing));

    static Node Busy(string who, Pose pose, float x = 0, float size = .37f, Sprite? holds = null) => Friend(who, x, pose, size, -112, holds);

    public Node V5()
    {
        (string Day, string Line, Sprite Picture, Func<Node[]> Acts)[] week =
        [
            ("Monday", "Rabbit cooked carrot soup.", "🍲", () => [Friend("rabbit", 0, Pose.Cook, .62f)]),
            ("Tuesday", "It rained all day.", "🌧️", () => [Friend("rabbit", 0, Pose.Hold, .62f, holds: "☂️")]),
            ("Wednesday", "Rabbit and Mouse painted the fence.", "🖌️", () => [Friend("rabbit", -95, Pose.Paint, .6f), Friend("mouse", 130, Pose.Paint, .62f)]),
            ("Thursday", "Pip visited them with a cake.", "🎂", () => [Friend("pip", 0, Pose.Hold, .7f, holds: "🎂")]),
            ("Friday", "They cleaned their teeth for an hour.",
                "🪥", () => [Friend("rabbit", -95, Pose.BrushTeeth, .6f), Friend("mouse", 95, Pose.BrushTeeth, .62f)]),
            ("Saturday", "Zarir helped in the garden.", "🌱", () => [Friend("zarir", 0, Pose.Dig, .62f)]),
            ("Sunday", "Rabbit danced in her sleep.", "💤", () => [Friend("rabbit", 0, Pose.Dance, .62f).Feels(Feeling.Asleep)]),
        ];
        const float width = 250, height = 440, top = 160;
        float[] across = [.. SideBySide(week.Length, width + 14)];
        float Below(int day) => Math.Clamp(across[day], -700, 700);
        var first = Ask("When did Rabbit need a big pot?", "Monday").Reply("Look at the plan again.");
        var part = new C8_L03_V5
        {
            contentList = [.. week.Select(w => w.Line)],
            clipList = Spoken(week.Select(w => w.Line)),
            cards = [.. week.Select(w => new Card { _identifier = w.Day })],
            cardTransList = [.. week.Select((w, i) => Panel(w.Day, across[i], top, width, height, Color.White,
                RightMark(width, height).With(Group("again", Below(i) - across[i], -top, 0, 0, w.Acts())),
                Group("day", 0, 0, width, height,
                    Flat("head", 0, 170, width - 20, 84, Color.Red, 30),
                    Text(w.Day, 40, 0, 170, width - 24, color: Color.White, weight: 800),
                    Pic(w.Picture, 0, -35, 210)),
                WrongSign(180)))],
            problems =
            [
                first,
                Ask("When was everybody wet?", "Tuesday"),
                Ask("On which day did a raccoon dig?", "Saturday"),
                Ask("There was cake! Which day was it?", "Thursday"),
                Ask("Toothpaste everywhere! Which day was that?", "Friday"),
            ],
        };
        var plan = Group("plan", 0, 0, 0, 0, part.cardTransList);
        part.nextquiz = Later(WhoAndWhat(plan));
        return On(Place.Room, Scene(part,
            plan,
            Group("schedule", 0, 0, 0, 0, week.Select((w, i) =>
            {
                var day = Group(w.Day, 0, 0, 0, 0,
                    Group("frame", across[i], top, width + 20, height + 20, new Shape { Color = Color.Clear, Radius = 54, Border = 16, BorderColor = Color.Yellow, Touchable = false }),
                    Group("acts", Below(i), 0, 0, 0, w.Acts()));
                return i == 0 ? day : Later(day);
            })),
            part.nextquiz));
    }

    // The plan is gone: who was it, and what happened?
    static Node WhoAndWhat(Node plan)
    {
        (string Name, Sprite Picture)[] who = [("she", "👧"), ("he", "👦"), ("it", "☁️"), ("they", "👫")];
        (string Name, Sprite Picture, Func<Node> Again)[] what = 
        [
            ("helped", Doing("zarir", Pose.Dig), () => Friend("zarir", 0, Pose.Dig, .4f)),
            ("rained", PictureOf("rained"), () => Friend("rabbit", 0, Pose.Hold, .42f, holds: "☂️")),
            ("visited", Doing("pip", Pose.Hold, "🎂"), () => Friend("pip", 0, Pose.Hold, .48f, holds: "🎂")),
            ("cooked", Doing("rabbit", Pose.Cook), () => Friend("rabbit", 0, Pose.Cook, .42f)),
            ("painted", Doing("mouse", Pose.Paint), () => AsOne(Friend("rabbit", -150, Pose.Paint, .42f), Friend("mouse", 30, Pose.Paint, .5f))),
        ];
        const string no = "Think of the plan: who was it?";
        var part = new C8_L03_V5_twocardpart
        {
            cards = [.. who.Select(w => w.Name).Concat(what.Select(w => w.Name)).Select(name => new Card { _identifier = name })],
            cardTransList = 
            [
                .. who.Zip(SideBySide(4, 285), (w, x) => Said(w.Name, w.Picture, x, 300, "#FFF3C4")),
                // What was done is done again below its card.
                .. what.Zip(SideBySide(5, 285), (w, x) => Said(w.Name, w.Picture, x, 25, Color.White, Group("again", 0, -25, 0, 0, w.Again()))),
            ],
            problems =
            [
                Ask("Soup! Who did it, and what?", "she,cooked", no).Reply("She cooked on Monday."),
                Ask("Umbrellas up!", "it,rained", no).Reply("It rained on Tuesday."),
                Ask("Four hands, two brushes, one fence.", "they,painted", no).Reply("They painted on Wednesday."),
                Ask("Zarir and a spade.", "he,helped", no).Reply("He helped on Saturday."),
                Ask("Pip and a cake at the door.", "she,visited", no).Reply("She visited them on Thursday."),
            ],
        };
        return Scene(part, [new Instead { of = plan }, Host(), .. part.cardTransList]);

        static Node Said(string name, Sprite picture, float x, float y, Color colour, Node? again = null) => Panel(name, 190 + x, y, 262, 256, colour,
            RightMark(262, 256).With(again),
            Group("card", 0, 0, 262, 256, Pic(picture, 0, 30, 160), Text(name, 56, 0, -88, 240, weight: 800)),
            WrongSign(150));
    }

    public Node V6() => Song("jun",
        ("On Monday we painted, on Tuesday we cooked.",
            Page(Place.SchoolYard, Friend("jun", -740, Pose.Drum, 1.05f), Friend("panda", -370, Pose.Paint, 1.05f), Friend("dad", 690, Pose.Cook, 1.05f))),
        ("On Wednesday we cleaned, and then nobody looked.",
            Page(Place.SchoolYard,
                Friend("mum", -620, Pose.Sweep, 1.05f),
                Dust(290).Moves(20, -300, .5f, 1.2f),
                Dust(400).Moves(20, -300, .9f, 1.4f),
                Pill("bump", 20, -290, 400, 150, "#D8434C").Comes(2),
                Flat("rug", 20, -320, 600, 56, "#E5585F", 20),
                Flat("stripe", 20, -320, 540, 14, "#FFD166", 7),
                Friend("fox", 640, Pose.Sweep, 1.1f).Feels(Feeling.Shy))),
        ("On Thursday we visited you for a day.",
            Page(Place.LivingRoom, Friend("bear", -420, Pose.Climb, .9f, -300), Friend("rabbit", 60, Pose.Jump, 1.1f), Friend("mei", 540, Pose.Clap, 1.1f))),
        ("On Friday it rained, and we danced all the way!",
            Page(new Backdrop(Place.SchoolYard, Mood.Rain),
                Pill("puddle", -380, -330, 620, 90, "#8FC4EA"),
                Pill("puddle", 400, -340, 700, 90, "#8FC4EA"),
                Friend("jun", -600, Pose.Dance, 1.1f),
                Friend("fox", -200, Pose.Dance, 1.1f),
                Friend("panda", 200, Pose.Dance, 1.1f),
                Friend("mei", 600, Pose.Dance, 1.1f))));

    public Node V7() => Dialogue(
        ("grandma waves", "Good morning! One roof, please.", "bear sad, zarir listens"),
        ("zarir surprised thinks", "A roof? What did you do with the old one?"),
        ("bear shy holds 🐟", "It rained on Sunday. Now there's a fish in my bed."),
        ("zarir proud", "I have this. It's on sale!", "☂️ at 560 330 size 2"),
        ("grandma happy holds 💐", "I painted this one myself last week.", "zarir surprised, 🌸 at 500 380 size .5, 🌼 at 640 360 size .5"),
        ("bear happy cheers", "It fits!", "grandma claps, ☂️ at 130 270, 🌸 at 70 320 size .5, 🌼 at 210 300 size .5, 🦆 at 230 -290"));

    public Node V8()
    {
        (Sprite[] Seen, string Line, string Answer, string Reply)[] asked =
        [
            (["frying-pan"], "Everybody is full. What did Dad do?", "cooked", "He cooked for twelve, and there were three of us!"),
            (["⛵", "🦊"], "Careful with that brush! What did they do?", "painted", "They painted the boat, and the captain."),
            (["🧹", "✨"], "You can see your face in it! What did Mum do?", "cleaned", "She cleaned it on Saturday."),
            (["👞", "🎵"], "One, two, three, one, two, three, all night long!", "danced", "She danced until the music was tired."),
            (["🛏️", "⛵"], "What happened on Sunday?", "rained", "It rained, and the bed was a boat."),
            (["💐", "🚪"], "\"What a nice surprise!\" What did Mei do?", "visited", "She visited her with tulips."),
            ([Doing("bear", Pose.Carry, "🧳"), "🛍️"], "Not one of them is his. What did he do?", "helped", "He helped five grandmas at once."),
            ([Doing("panda", Pose.Sit), "🏠"], "How did he get up there?", "climbed", "He climbed the pink ladder."),
            ([Doing("grandpa", Pose.Stand), "📻"], "Shh! What did Grandpa do?", "listened", "He listened with one ear."),
            (["👕"], "It was big last week! What did Dad do?", "washed", "He washed it. Oh dear, too hot!"),
        ];
        (string Name, Sprite Picture)[] first = [("danced", PictureOf("danced")), ("cooked", PictureOf("cooked")), ("rained", PictureOf("rained")), ("painted", PictureOf("painted")), ("cleaned", PictureOf("cleaned"))];
        (string Name, Sprite Picture)[] second =
        [
            ("listened", Doing("grandpa", Pose.Listen)),
            ("helped", PictureOf("helped")),
            ("washed", Doing("dad", Pose.Wash)),
            ("visited", PictureOf("visited")),
            ("climbed", Doing("panda", Pose.Climb)),
        ];
        var (before, after) = (StageFor(first, Staging.WashingLine), StageFor(second, Staging.WashingLine));
        var part = new C8_L03_V8
        {
            cards = [.. first.Concat(second).Select(c => new Card { _identifier = c.Name, _sprite = c.Picture })],
            cardTransList = [.. before.Cards, .. after.Cards.Select(Later)],
            problems = [.. asked.Select(a => Ask(a.Line, a.Answer).Reply(a.Reply))],
        };
        return WithCounter(On(Place.Garden, Scene(part,
            before.Scenery,
            Host(),
            Group("ButtonPanel", 0, 0, 0, 0, part.cardTransList),
            // Beside the lower towels.
            Group("image_panel", -322, -130, 0, 0, asked.Select(a => Later(Panel("clue", 0, 0, 250, 320, Color.White,
                a.Seen.Select((thing, i) => a.Seen.Length == 1 ? Big(thing, 0, 0, 220) : Big(thing, -22 + i * 50, 65 - i * 135, 175 - i * 20)))))))), part, Grows.House).WhenFound(
                ("cooked", Pic("🍜", 95, 50, 110).Hops()),
                ("painted", Pic("🎨", 95, 50, 110).Hops()),
                ("cleaned", Pic("✨", 95, 50, 110).Wobbles(14, .2f)),
                ("danced", Pic("🎶", 95, 50, 110).Hops()),
                ("rained", Pic("⛵", 0, -50, 150).Rocks(10)),
                ("visited", Pic("💐", 95, 50, 110).Hops()),
                ("helped", Pic("💛", 95, 50, 110).Hops()),
                ("climbed", Pic("🏠", 95, 30, 130).Hops()),
                ("listened", Pic("📻", 95, 40, 120).Wobbles(12, .2f)),
                ("washed", Pic("🫧", 95, 50, 110).Hops()));
    }
}
