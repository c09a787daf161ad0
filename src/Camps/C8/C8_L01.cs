using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>Yesterday Fox was everywhere, and Bear and Panda ran after him with a cake. He was at their door, too: with tickets for a film.</summary>
public sealed partial class C8_L01 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Where were you yesterday?", "📍");

    public override Place[] Places =>
    [
        Place.Meadow,
        Place.LivingRoom,
        Place.Bus,
        Place.Street,
        Place.Room,
        Place.River,
        Place.Street,
        Place.Station,
    ];

    public override string[] Hosts => ["bear", "mei", "jun", "mei", "owl", "pip", "pip", "jun"];

    public override Word[] Words =>
    [
        new("yesterday", Yesterday),
        new("was", Was),
        new("were", Were),
        new("stadium", "🏟️"),
        new("aquarium", Aquarium),
        new("countryside", Countryside),
    ];

    public override Phrase[] Phrases => ["Where were you yesterday?", "I was at the aquarium.", ("We were at home.", "🏠")];

    public override Phrase[] Tale => ["All day the friends look for Fox.", "He was everywhere, but always one minute before them."];

    const string Aquarium = "aquarium", Countryside = "countryside", People = "people in a stadium", Yesterday = "yesterday", Was = "snail was", Were = "they were", Glass = "fox and a penguin", Tickets = "three tickets", SharkTicket = "ticket with a shark";

    [ModuleInitializer]
    internal static void Paint()
    {
        // One picture, which is stretched to the width of the stage.
        Sprite.Paint(People, 1024, () =>
        {
            const float wide = 600 / 2000f, high = 600 / 620f;
            (string Who, Pose Pose)[] fans = [("rabbit", Pose.Cheer), ("mei", Pose.Clap), ("mouse", Pose.Jump), ("zarir", Pose.Wave), ("jun", Pose.Cheer), ("pip", Pose.Clap), ("owl", Pose.Cheer), ("grandma", Pose.Clap), ("dad", Pose.Wave)];
            return Group("", 0, 0, 600, 600,
            [
                Flat("stands", 0, 0, 600, 600, "#8FA3D1", 0),
                // Each row has a rail before its feet.
                .. Enumerable.Range(0, 3).SelectMany(row => SideBySide(13, 172).Select((x, i) => (X: x + row % 2 * 86, Fan: fans[(i * 4 + row * 2) % fans.Length]))
                    .Select(at => Stretched(Doing(at.Fan.Who, at.Fan.Pose), at.X * wide, (170 - row * 180) * high, 270 * wide, 270 * high))
                    .Append(Flat("rail", 0, (62 - row * 180) * high, 600, 74 * high, row % 2 == 0 ? "#6C82B8" : "#7A90C6", 0))),
            ]);
        });
        // Stalks that the wind has bent.
        Sprite.Paint("🌾", () => Enumerable.Range(0, 9).SelectMany(i =>
        {
            var (lean, x) = ((i - 4) * 9f, (i - 4) * 52f);
            return new[] { Box(x * .55f, -90, 16, 420, 8, "#E2B347", "#B98428").Turned(lean), Oval(x * 1.05f, 150 - i % 3 * 24, 54, 170, "#FFD86B", "#D9A235").Turned(lean) };
        }));
        Straws("handful of hay", 70, (i, dice) =>
        {
            var lean = dice() - .5f;
            return FormattableString.Invariant($"M {256 + lean * 190 + dice() * 30:0} {480 - dice() * 40:0} Q {256 + lean * 90:0} 320 {256 + lean * 460 + dice() * 40:0} {50 + MathF.Abs(lean) * 190 + dice() * 90:0} ");
        }, 13);
        Straws("haystack", 620, (i, dice) =>
        {
            var (x, y) = (20 + dice() * 472, 60 + dice() * 440);
            var (dx, dy) = (12 + dice() * 20, dice() * 40 - 20);
            return y < 80 + 400 * MathF.Pow(MathF.Abs(x - 256) / 246, 2.2f) ? "" : FormattableString.Invariant($"M {x - dx:0} {y - dy:0} L {x + dx:0} {y + dy:0} ");
        }, 6, "M 6 506 C 16 330 130 64 256 60 C 382 64 496 330 506 506 Z");
        Sprite.Paint(Glass, () =>
        [
            Flat("photo", 0, 0, 590, 500, "#FFFFFF", 24), Flat("water", 0, 0, 530, 440, "#5CC4F0", 10),
            Friend("fox", -130, Pose.Wave, .68f, -215), Pic("🐧", 140, -60, 300),
        ]);
        Sprite.Paint(Aquarium, () =>
        [
            Flat("frame", 0, 0, 590, 500, "#2F5D8C", 50),
            Flat("water", 0, 0, 530, 440, "#5CC4F0", 30),
            Flat("sand", 0, -185, 530, 70, "#F5D98B", 24),
            Pic("🦈", -40, 70, 370),
            Pic("🐠", 150, -90, 170),
            Pic("🪸", -170, -130, 150),
        ]);
        Sprite.Paint(Countryside, () =>
        [
            Flat("sky", 0, 0, 590, 500, "#BDE8FF", 50),
            Flat("grass", 0, -135, 590, 230, "#8BD46A", 50),
            Pic("☀️", 190, 160, 130),
            Pic("🐄", -60, -30, 350),
            Pic("🌾", 200, -130, 200),
            Pic("🌾", -220, -170, 130),
        ]);
        Sprite.Paint(Yesterday, () =>
        [
            CalendarPage("Friday", "6", 170, 70, 230).Turned(-16),
            CalendarPage("Thursday", "5", -70, -40, 400),
        ]);
        Sprite.Paint(Tickets, () =>
        [
            Pic("🎟️", 50, 60, 540).Turned(16), Pic("🎟️", 20, -20, 560).Turned(7),
            Pic("🎟️", 0, -110, 600), Flat("picture", 0, -110, 340, 220, "#FFF3C4", 24), Pic("🎬", -65, -110, 190), Pic("⭐", 100, -110, 130),
        ]);
        Sprite.Paint(SharkTicket, () => [Pic("🎟️", 0, -110, 600), Flat("picture", 0, -110, 330, 210, "#5CC4F0", 24), Pic("🦈", 0, -110, 300)]);
        Sprite.Paint(Was, 512, () => OnBench(Pic(Doing("snail", Pose.Sit), 0, 105, 430)));
        Sprite.Paint(Were, 512, () => OnBench(Pic(Doing("bear", Pose.Sit), -125, 30, 350), Pic(Doing("panda", Pose.Sit), 125, 30, 340)));
    }

    // Many thin lines in four yellows.
    static void Straws(string name, int count, Func<int, Func<float>, string> stalk, float thickness, string? behind = null) => Sprite.Paint(name, 512, canvas =>
    {
        var dice = new Random(7);
        if (behind is not null) Drawn.Fill(canvas, behind, "#F7CF62", "#C98A2C");
        for (var i = 0; i < count; i++)
            if (stalk(i, dice.NextSingle) is { Length: > 0 } line) Drawn.Line(canvas, line, new[] { "#E0A23A", "#F7C755", "#B97726", "#FFE694" }[i % 4], thickness);
    });

    // It broke in the middle.
    static Node Broken(float x, float y, float size) => Group("broken", x, y, 600, 600,
        Group("half", -150, -20, 300, 600, new Mask(), Pic("scenery/bench", 150, -110, 600)).Turned(-20), Group("half", 150, -20, 300, 600, new Mask(), Pic("scenery/bench", -150, -110, 600)).Turned(20),
        Pic(Doing("bear", Pose.Sit), -95, 0, 350).Turned(-24), Pic(Doing("panda", Pose.Sit), 115, -10, 340).Turned(24)).Sized(size / 600);

    static Node OnBench(params IEnumerable<Node> who) => Group("", 0, 0, 600, 600, [Pic("scenery/bench", 0, -110, 600), .. who]);

    // What is over has a yellow frame, as old photos do.
    static Node Past(Place place, params IEnumerable<IPiece?> with) => Past(new Backdrop(place), with);

    static Node Past(Backdrop place, params IEnumerable<IPiece?> with) => Page(place,
    [
        .. with,
        Group("frame", 0, 0, World.Width, World.Height,
            new Shape { Color = Color.Clear, Radius = 30, Border = 34, BorderColor = "#FFE08A", Touchable = false }),
    ]);

    // The floor and the posts before a large pane of glass.
    static Node[] Hall() =>
    [
        Box(0, -450, 2000, 240, 0, "#8793BE", "#5D6895"),
        Box(0, -328, 2000, 34, 0, "#DCE4F5", "#A9B4D3"),
        .. SideBySide(2, 1240).Select(x => Box(x, 110, 30, 860, 0, "#DCE4F5", "#A9B4D3")),
    ];

    public Node V1() => Story(
        ([("bear", "Fox! Where were you yesterday?")],
            Page(Place.Meadow,
                Friend("bear", -480, Pose.Hold, 1.15f, holds: "🍰"),
                Friend("fox", 1150, Pose.Run, 1.15f).Walks(440, .3f).OnFace(Pic("🌾", 0, 0, 0), -.5f, .5f))),
        ([("fox happy", "Yesterday I was at the aquarium.")],
            Past(Place.UnderSea,
                Pic("🦈", 420, 160, 620),
                Pic("🐠", -640, 300, 200),
                AsOne(Hall()),
                Friend("panda", 700, Pose.Think, .6f, -300).FacingRight(), Friend("bear", 860, Pose.Think, .6f, -300).FacingRight(),
                Friend("fox", 60, Pose.Wave, 1.15f).PutsOn("🧣").Walks(-1250, 1.8f))),
        ([("panda", "We were at the aquarium, too!")],
            Past(Place.UnderSea,
                Pic("🦈", -500, 190, 560).Turns(-12, 1),
                AsOne(Hall()),
                Friend("panda", 1150, Pose.Run, 1.1f).Walks(60, .2f),
                Friend("bear", 1500, Pose.Carry, 1.1f, holds: "🎂").Walks(540, .2f))),
        ([("fox proud", "Then I was at the stadium.")],
            Past(Place.Park,
                Crowd(),
                Pic("🥅", 620, -180, 380),
                Friend("fox", -420, Pose.Kick, 1.15f).PutsOn("🧣"),
                Pic("⚽", -220, -290, 130).Moves(610, -200, .5f, 1))),
        ([("bear tired", "So were we.")],
            Past(Place.Park,
                Crowd(),
                // The stadium's screen shows where he is now.
                Box(0, 190, 800, 470, 30, "#4A5680", "#2B3356"),
                Photo(Page(Place.Farm, Friend("fox", 700, Pose.Run, 1.3f).PutsOn("🧣").Walks(-100, .1f)), 0, 190, 740),
                Friend("panda", -580, Pose.SitOnTheGround, 1.2f, -430).Feels(Feeling.Tired),
                Friend("bear", 560, Pose.Carry, 1, -430, "🎂").Feels(Feeling.Tired))),
        ([("fox", "After lunch I was in the countryside.")],
            Past(Place.Farm,
                Friend("panda", 720, Pose.Eyes, .75f, -280),
                Friend("fox", 230, Pose.Pick, 1.15f, holds: "🍎"),
                Scarecrow(-360),
                Pic("🧣", 230, 20, 150).Moves(-360, -25, .4f, .8f))),
        ([("panda", "We were there, too! And this was your scarf.")],
            Past(Place.Farm,
                Scarecrow(-560),
                Friend("panda", -100, Pose.Point, 1.1f).FacingRight(),
                Friend("bear", 330, Pose.Hold, 1.1f, holds: "🧣").Feels(Feeling.Surprised),
                Pic("🧣", 330, -130, 330).Floating(),
                Pic("🐄", 1200, -150, 460).Moves(760, -150, .3f, 1.4f))),
        ([("bear sad", "You were everywhere, but never with us.")],
            Page(Place.Meadow,
                Friend("bear", -360, Pose.Hold, 1.15f, holds: "🍒").Feels(Feeling.Sad),
                Friend("panda", -700, Pose.Stand, 1.1f).Feels(Feeling.Sad),
                Friend("fox", 480, Pose.Stand, 1.15f).Feels(Feeling.Surprised))),
        ([("fox shy", "I was at your door, three times! I have three cinema tickets.")],
            Past(new Backdrop(Place.Garden, Mood.Evening),
                Pic("🏠", 380, 10, 860),
                Friend("fox", -330, Pose.Hold, 1.2f, holds: Tickets).FacingRight().Feels(Feeling.Shy))),
        ([("panda happy", "A film! When is it?")],
            View(new(Place.Meadow), 1.4f, 200, 60,
                Friend("panda", -300, Pose.Jump, 1.3f, -460),
                Friend("fox", 420, Pose.Hold, 1.35f, -420, Tickets))),
        ([("fox surprised", "Oh. It was yesterday.")],
            Page(new Backdrop(Place.Street, Mood.Night),
                Pic("cinema", 560, 50, 780),
                Friend("fox", 30, Pose.Hold, 1, holds: Tickets).Feels(Feeling.Sad).Does(Pose.Laugh, 3.6f).Feels(Feeling.Happy, 3.6f),
                Friend("bear", -350, Pose.Stand, 1).Feels(Feeling.Sad).Does(Pose.Laugh, 3.4f).Feels(Feeling.Happy, 3.4f),
                Friend("panda", -730, Pose.Stand, 1).Feels(Feeling.Sad).Does(Pose.Laugh, 3.4f).Feels(Feeling.Happy, 3.4f))));

    // Rows of people, and the grass before them.
    static Node Crowd() => AsOne(
        Stretched(People, 0, 270, 2000, 620),
        Box(0, 20, 2000, 56, 0, "#FFFFFF", "#D5DFF2"),
        Box(0, -280, 2000, 560, 0, "#8BD46A", "#5FAE4A"),
        Box(0, -330, 2000, 16, 0, "#FFFFFFB0"));

    static Node Scarecrow(float x) => Group("scarecrow", x, -80, 400, 560,
        Flat("pole", 0, -60, 30, 460, "#A9704A", 10),
        Flat("arms", 0, -20, 420, 28, "#A9704A", 10),
        Flat("shirt", 0, -60, 200, 220, "#E5705A", 30),
        Pill("head", 0, 140, 170, 170, "#F5D08A"),
        Pill("eye", -34, 155, 20, 24, Color.Ink),
        Pill("eye", 34, 155, 20, 24, Color.Ink),
        Pic("👒", 0, 225, 240));

    public Node V2() => TellAndAsk(
    [
        Taught("aquarium", "The aquarium was dark and blue.", "You see sharks, but you stay dry. Where are you?"),
        Taught("stadium", "The stadium was very loud.", "Ten thousand people shout \"Goal!\" Where are they?"),
        Taught("countryside", "The air was fresh in the countryside.", "There's no bus here, only cows. Where are we?"),
        Taught("yesterday", "Today is Friday. Yesterday was Thursday.", "It's the day before today."),
        Taught("was", "Snail was on a bench.", "She was there at noon, and at one, and at two."),
        Taught("were", "Bear and Panda were on a bench.", "They were too heavy for it. Crack!"),
    ],
    [
        Page(Place.UnderSea, Pic("🐠", -170, 60, 150), Pic("🦈", 900, 20, 440).Moves(190, 20, .1f, 1.4f), AsOne(Hall()), Friend("pip", -110, Pose.Point, .62f)),
        Page(Place.Park, Crowd(), Friend("bear", -130, Pose.Shout, .82f), Pic("📣", 15, -105, 300).Floating().Turned(-33),
            AsOne(new[] { ("🧢", -470), ("🎩", -320), ("👒", 170), ("top-hat #E5484D", 370), ("👒", 570) }.Select((hat, i) =>
                Pic(hat.Item1, hat.Item2, 0, 150).Floating().Moves(hat.Item2, 60 + i % 2 * 50, .2f + i * .15f, .5f).Wobbles(20, .8f)))),
        Page(Place.Farm, Friend("rabbit", -110, Pose.Cheer, .74f), Pic("🐄", 800, -170, 360).Moves(210, -170, .1f, 1.5f), Pic("🍃", -500, 60, 120).Moves(60, 90, .2f, 1.5f)),
        Page(Place.LivingRoom, Pic(Yesterday, -50, -90, 430), Friend("owl", 270, Pose.Point, .66f)),
        Page(Place.Park, Pic(Was, 0, -120, 690)),
        Page(Place.Park, Pic(Were, 0, -120, 690))
    ],
    [
        // Where they were on the way home.
        View(Place.UnderSea, 1.3f, Mood.Day, Pic("🦈", 60, 60, 760).Floating(), AsOne(Hall()), Friend("pip", -560, Pose.Head, 1.1f, -400).Feels(Feeling.Surprised), Pic("🫧", 300, -60, 190).Floating().Moves(330, 500, .4f, 1.8f)),
        View(Place.Park, 1.3f, Mood.Night, Crowd(), Friend("bear", 0, Pose.Cheer, 1.1f, -400), Pic("⚽", -640, 300, 190).Floating().Moves(0, 240, .3f, .6f).Moves(640, 330, .9f, .5f)),
        View(Place.Farm, 1.3f, Mood.Evening, Pic("🐄", 60, -110, 680), Friend("rabbit", 60, Pose.Sit, .7f, 110).Floating().Bobs(0, 60, .4f).Bobs(0, 60, 1)),
        View(Place.Bedroom, 1.3f, Mood.Night, Pic(Yesterday, 0, 30, 700).Floating().Wobbles(5, .4f), Friend("owl", -640, Pose.Point, 1, -400).Moves(-500, -400, .2f, .5f)).Bare(),
        View(Place.Park, 1.3f, Mood.Rain, Pic(Was, 0, -60, 780), Pic("☂️", 640, 500, 360).Floating().Moves(30, 260, .4f, .9f)),
        View(Place.Park, 1.3f, Mood.Evening, Pic(Were, 0, 0, 900).Leaves(.5f), AsOne(Broken(0, -30, 900)).Comes(.5f), Pic("💥", 0, -330, 260).Comes(.5f), Pic("🐌", -700, -330, 260).Moves(-560, -330, .8f, 1)),
    ]);

    // Now Fox has the cake, and runs after them.
    public Node V3()
    {
        const float x = -250;
        return AskOnPages(Place.Street, "fox",
            ToRead("Nobody opened the door. Were they all at the [stadium]?", "aquarium, yesterday", "They were at the stadium. This is Bear's hat!",
                Page(Place.Park, Crowd(), Friend("fox", x - 330, Pose.Carry, 1.1f, holds: "🎂").FacingRight()),
                Friend("🐕", x + 280, Pose.Laugh, 1.3f, wears: "top-hat #E5484D")),
            ToRead("Fox is still carrying the cake. Were they at the [aquarium]?", "stadium, countryside", "They were at the aquarium. No, this cake isn't for you!",
                Page(Place.UnderSea, [.. Hall(), Friend("fox", x - 330, Pose.Carry, 1.1f, holds: "🎂").FacingRight()]),
                Pic("🦈", x + 700, 190, 700).Moves(x + 260, 170, .1f, 1)),
            ToRead("Not here! Were they in the [countryside]?", "yesterday, aquarium", "They were in the countryside. And where's my cake?",
                Page(Place.Farm, Friend("fox", x - 330, Pose.Shrug, 1.1f).FacingRight().Feels(Feeling.Surprised)),
                Friend("🐄", x + 250, Pose.Laugh, 1.3f, wears: "🎂"), Pic("crumbs", x + 60, -320, 170)),
            ToRead("Poor Fox! He has looked for them since [yesterday].", "countryside, stadium", "And they? \"Yesterday we ran. Today we were at your door all day!\"",
                Page(new Backdrop(Place.Garden, Mood.Evening), Pic("🏠", x + 30, 60, 900), Friend("fox", x - 480, Pose.Run, 1).FacingRight().Feels(Feeling.Tired)),
                Friend("bear", x + 60, Pose.Wave, .95f), Friend("panda", x + 370, Pose.Laugh, .95f)));
    }

    public Node V5()
    {
        // What is in the pocket, and where Fox got it.
        (string Line, Sprite[] Found, string Answer, string Right, string Wrong, Node Was)[] pockets =
        [
            ("A ticket with a shark! Where was Fox?", [SharkTicket], "at the aquarium", "Yes, and the shark was hungry, too.", "Look: a shark!",
                Page(Place.UnderSea, [Pic("🦈", 1100, 130, 900).Moves(240, 130, 0, 1.2f), .. Hall(), Friend("fox", -500, Pose.Stand, 1.2f).Feels(Feeling.Scared).Trembles(.8f)])),
            ("Hay, and a feather from a hen.", ["handful of hay", "🪶"], "in the countryside", "Yes, he was in the hay.", "Where do hens live?",
                Page(Place.Farm,
                [
                    Friend("fox", 0, Pose.Cheer, 1.1f, -190).InAHole(),
                    Stretched("haystack", 0, -190, 1040, 480),
                    Pic("🐔", 640, -160, 330).Hops(),
                ])),
            ("A whistle and a red flag.", ["whistle", "🚩"], "at the stadium", "Yes, the match was great.", "Who needs a whistle?",
                Page(Place.Park, Crowd(), Friend("fox", -330, Pose.Kick, 1.25f), Pic("🥅", 640, -180, 420), Pic("⚽", -120, -280, 150).Moves(640, -200, .3f, .7f))),
            ("Two warm slippers! They were never outside.", ["slippers"], "at home", "Yes, we danced at home without shoes!", "Slippers don't like rain.",
                Page(Place.LivingRoom, Friend("fox", -260, Pose.Dance, 1.25f).Wears(Clothes.Barefoot), Friend("panda", 300, Pose.Dance, 1.2f).Wears(Clothes.Barefoot))),
            ("A photo: Fox and a penguin behind glass.", [Glass], "at the aquarium", "Yes, they were good friends.",
                "The penguin can swim there.",
                Page(Place.UnderSea, [Pic("🐧", 330, -10, 640).Turned(-60).Bobs(0, 40, .2f), Pic("🫧", 640, 330, 200).Moves(640, 480, .2f, 1.5f), .. Hall(), Friend("fox", -300, Pose.Dance, 1.2f), Pic("💙", 20, 330, 200).Comes(.4f)])),
            ("An egg, and it's open. Hello, little chick!", ["🐣"], "in the countryside", "Yes, and now he needs his mum.", "It's from a farm.",
                Page(Place.Farm, Friend("fox", -560, Pose.Kneel, 1.2f), Pic("🐤", -120, -230, 230).Hops(), Pic("🐔", 1150, -130, 450).Moves(280, -130, .1f, 1))),
        ];
        (string Where, Sprite Picture)[] places = [("at home", "🏠"), ("at the stadium", "🏟️"), ("in the countryside", Countryside), ("at the aquarium", Aquarium)];
        var part = new C8_L01_V5 { commonAnswer = true, problems = [.. pockets.Select(p => AskAndReply(p.Line, p.Answer, p.Right, p.Wrong))] };
        Pose[] blushes = [Pose.Shoulders, Pose.Head, Pose.Shrug, Pose.Eyes, Pose.Wave, Pose.Mouth];
        var friends = AsOne(Friend("owl", -380, Pose.Hold, 1.25f, holds: "🔍"), Friend("fox", 380, Pose.Stand, 1.25f).Feels(Feeling.Shy));
        return On(Place.Room, Scene(part,
            friends,
            Later(Group("ButtonPanel", 735, 45, 0, 0, places.Zip(SideBySide(4, -238), (place, y) => Panel(place.Where, 0, y, 410, 222, Color.White,
                RightMark(410, 222),
                Pic(place.Picture, 0, 34, 138),
                Text(place.Where, 48, 0, -74, 394, 70, weight: 800),
                WrongSign(150)).Calls(part.OnButtonClick)))),
            Later(Group("QuizPanel", 0, 0, 0, 0,
            [
                new Instead { of = friends },
                // What was in his pockets lies there.
                .. pockets.Select((p, i) => Later(Group("pocket", 0, 0, 0, 0,
                [
                    Friend("fox", -540, blushes[i], 1.4f, -420).FacingRight().Feels(Feeling.Shy),
                    Table(120, -420, 780, 250),
                    .. SideBySide(p.Found.Length, 360).Zip(p.Found, (x, thing) => Pic(thing, 120 + x, p.Found.Length == 1 ? 70 : 40, p.Found.Length == 1 ? 480 : 420).Floating().Comes(.2f)),
                    Later(Group("right", 0, 0, World.Width, World.Height, p.Was)),
                ]))),
            ]))));
    }

    public Node V6() => Song("pip",
        ("Where were you yesterday? Where were you, my friend?",
            Page(Place.River, Friend("pip", -520, Pose.Sing, 1.3f), Friend("fox", 560, Pose.Listen, 1.15f))),
        ("I was in the countryside, where the long roads end.",
            Page(Place.Farm, Pic("🐄", -520, -130, 460).Hops(), Friend("fox", 0, Pose.Dance, 1.2f), Pic("🐄", 540, -130, 460).Hops(.5f))),
        ("Where were you two yesterday? Were you in the sun?",
            Page(Place.Beach, Pic("🌞", -120, 330, 300).Turns(60, 0, 3), Friend("pip", -560, Pose.Sing, 1.3f), Friend("bear", 240, Pose.SitOnTheGround, 1.1f).OnFace(Pic("🕶️", 0, 0, 0), .24f, .7f), Friend("panda", 680, Pose.SitOnTheGround, 1.1f).OnFace(Pic("🕶️", 0, 0, 0), .24f, .7f))),
        ("We were at the stadium, and everybody won!",
            Page(Place.Park,
                Crowd(),
                Friend("bear", -620, Pose.Hold, 1.05f, holds: "🏆"),
                Friend("panda", -220, Pose.Hold, 1.05f, holds: "🏆"),
                Friend("pip", 180, Pose.Hold, 1.15f, holds: "🏆"),
                Friend("fox", 580, Pose.Hold, 1.05f, holds: "🏆"))));
}
