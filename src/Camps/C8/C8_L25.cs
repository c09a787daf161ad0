using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>The test of camp 8: Bear has slept all week. His friends tell him what happened, and in every picture his bed is there, too.</summary>
public sealed partial class C8_L25 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Camp 8 test", "🏆");

    public override Place[] Places => [Place.Street];

    public override string[] Hosts => ["pip", "mei"];

    public Node V0() => Test(
            WhereWasIt,
            Yesterday,
            Letters,
            YesNo,
            Gaps,
            Tales)
        .Ends(
            ("fox happy", "Look, Bear! We carried your bed everywhere.", Page(Place.LivingRoom,
                Framed(Page(Place.Hills, [.. Crowd(60), Asleep(0, 1.2f, -400)]), -610, 10, 570, 680),
                Framed(Page(Place.UnderSea, Friend("🦈", 230, Pose.Laugh, 1.1f, 20).Floating(), Asleep(0, 1.2f, -400)), 0, 10, 570, 680),
                Framed(Page(Place.Zoo, Friend("🐾🦁", 210, Pose.Laugh, .95f, -110).Floating(), Asleep(0, 1.2f, -400)), 610, 10, 570, 680))),
            ("bear surprised", "So that's why there's a fish in my bed!", View(new(Place.Bedroom), 1.3f, 0, 60,
                Friend("bear", -250, Pose.Mouth, 1.8f, -560).Feels(Feeling.Surprised),
                Duvet(0, -400, 2060, 420, "#5E8FE8"),
                Pic("🍿", -700, -130, 360).Floating().Turned(-20),
                Pic("🐟", 240, -60, 420).Floating().Bobs(0, 160, .3f).Bobs(0, 160, 1.2f),
                Pic("🥔", 620, -170, 220).Floating(),
                Pic("⚽", 790, -110, 230).Floating())),
            ("bear happy", "I'm not tired now. Who wants to play?", View(new(Place.Bedroom, Mood.Night), 1.2f, 0, 60,
                Friend("fox", -560, Pose.SleepInBed, .9f, -110),
                Friend("pip", 560, Pose.SleepInBed, .9f, -110),
                Friend("owl", -640, Pose.SleepInBed, 1, -430),
                Friend("mei", 640, Pose.SleepInBed, 1, -430),
                Friend("bear", 0, Pose.Hold, 1.5f, -430, "⚽"))));

    // Wherever the friends are.
    static Node Asleep(float x, float size = .8f, float y = Ground) => Friend("bear", x, Pose.SleepInBed, size, y);

    // Two rows of people behind a board.
    static IEnumerable<Node> Crowd(float y) =>
    [
        Flat("stand", 0, y + 100, 2100, 560, "#7F8FD0", 0),
        .. new[] { "🐱", "grandma", "rabbit", "dad", "mouse", "zarir", "mum" }.Select((who, i) => Friend(who, (i - 3) * 290, i % 2 == 0 ? Pose.Cheer : Pose.Clap, .75f, y + 20).Floating()),
        Flat("board", 0, y - 20, 2100, 190, "#FFD24A", 0),
        .. new[] { "owl", "panda", "jun", "pip", "grandpa", "🐵" }.Select((who, i) => Friend(who, (i - 2.5f) * 310, i % 2 == 0 ? Pose.Clap : Pose.Cheer, .85f, y - 290).Floating()),
        Flat("board", 0, y - 260, 2100, 200, "#F2554F", 0),
    ];

    static Node WhereWasIt() => Tells(
            [Landscape(new(Place.Museum), 1.2f, 0, 80)],
            [
                Photo("aquarium", Page(Place.UnderSea, Friend("🦈", 0, Pose.Stand, 1.5f, -260), Friend("🐠", 260, Pose.Stand, .7f, 160).Floating())),
                Photo("stadium", Page(Place.Hills, [.. Crowd(160), Pic("🥅", 100, -240, 560), Pic("⚽", -250, -330, 260)])),
                Photo("countryside", Page(Place.Farm, Friend("🐄", -20, Pose.Stand, 1.4f, -430))),
                Photo("hotel", Page(new Backdrop(Place.Street, Mood.Evening), Pic("🏨", 60, 60, 1000), Friend("panda", -60, Pose.Carry, 1.1f, -440, "🧳").Dressed("#D9364A", "#2F3A66"))),
                Photo("platform", Page(Place.Station, Pic("🚂", 60, -50, 820), Friend("mei", -250, Pose.Wave, .9f, -470))),
            ],
            ("Fox shouted \"Goal!\" Where was he?", "stadium", "The ball was in his popcorn.",
                Page(Place.Hills,
                [
                    .. Crowd(170),
                    Asleep(560, .9f, -400),
                    Friend("fox", -250, Pose.Hold, 1.4f, -440, "🍿").Feels(Feeling.Surprised),
                    Pic("⚽", 1200, 400, 210).Moves(-250, -40, .1f, .8f),
                ])),
            ("Two sharks looked at Mei through the glass.", "aquarium", "\"Look!\" they said. \"A girl in a box!\"",
                Page(Place.UnderSea,
                    Box(0, -10, 980, 880, 60, "#E9FBFFA8", "#BFEBFAA8").Edged(34, "#F4FCFF"), Cord("#FFFFFFB0", 26, new(-380, 120), new(-230, 330)), Cord("#FFFFFFB0", 14, new(-320, 90), new(-190, 270)),
                    Friend("mei", -190, Pose.Wave, 1.15f),
                    Asleep(220, .55f),
                    Friend("🦈", -1300, Pose.Stand, 1.3f, -60).FacingRight().Moves(-780, -60, .1f, 1),
                    Friend("🦈", 1300, Pose.Stand, 1.3f, -200).Moves(760, -200, .4f, 1))),
            ("We were quiet, and the cows were, too.", "countryside", "Then Mouse said hello, and the cows ran away.",
                Page(new Backdrop(Place.Farm, Mood.Evening),
                    Friend("🐄", -60, Pose.Stand, .7f, -200).FacingRight().Moves(800, -200, .8f, 3),
                    // One takes the bed along.
                    Group("rider", 200, 0, 0, 0, Friend("🐄", 0, Pose.Stand, 1.15f, -400).FacingRight(), Asleep(-60, .6f, 20).Floating()).Moves(900, 0, 1, 4),
                    Friend("mouse", -560, Pose.Shout, 1.9f, -470).FacingRight())),
            ("Dad was on the ninth floor, under a bed.", "hotel", "He looked for his slippers. They were on his head!",
                Page(new Backdrop(Place.Room, Mood.Night),
                    Asleep(480, 1.1f, -330),
                    Friend("dad", -400, Pose.Crawl, 1.25f, -430, wears: "slippers").FacingRight())),
            ("It was six o'clock, and the train came in.", "platform", "Fox's hat flew away, and he ran after it.",
                Page(new Backdrop(Place.Station, Mood.Evening),
                    Group("train", 1500, 0, 0, 0, Pic("🚂", 0, -90, 700), Asleep(130, .55f, 150).Floating()).Moves(460, 0, .1f, 1),
                    Friend("fox", -130, Pose.Run, 1.3f, -440).Feels(Feeling.Surprised),
                    Pic("🎩", -130, 300, 260).Moves(-640, 130, .4f, 1))))
        .Opens(
            ("bear tired", "Good morning! Is it Monday?", Page(Place.Bedroom,
                Pic("scenery/wooden bed", 200, -200, 1200),
                Friend("bear", 0, Pose.WakeUp, 1.2f, -400))),
            ("pip surprised", "No, Bear! It's Sunday. You slept all week!", Page(Place.Bedroom,
                Friend("pip", -430, Pose.Head, 1.5f, -430),
                Friend("bear", 330, Pose.Mouth, 1.3f, -430).Feels(Feeling.Surprised))),
            ("bear sad", "Oh no! Tell me everything. Where were you?", Page(Place.Museum,
                Friend("bear", -330, Pose.Beg, 1.4f, -430).Feels(Feeling.Sad),
                Friend("pip", 330, Pose.Explain, 1.5f, -430))));

    // They are all in the garden.
    static Node Yesterday() => Tells(
            [Landscape(new(Place.Garden), 1.2f, 0, 80)],
            [
                Deed("Fox swam", () => [Friend("fox", 0, Pose.Swim, 1.1f, 0)]),
                Deed("Mum phoned", () => [Friend("mum", 0, Pose.Phone, 1.15f, 0)]),
                Deed("Grandpa dug", () => [Friend("grandpa", 90, Pose.Dig, 1.15f, 0)]),
                Deed("Panda painted", () => [.. SideBySide(3, 190).Select(x => Flat("board", x - 60, 210, 170, 420, "#FF9CC2", 40)), Friend("panda", -160, Pose.Paint, .92f, 0).Dressed("#FF7FB0", "#FF7FB0")]),
                Deed("Rabbit slept", () => [Friend("rabbit", -40, Pose.SleepInBed, .7f, 0)]),
                Deed("Jun threw", () => [Friend("jun", 0, Pose.Throw, 1.15f, 0)]),
            ],
            ("Now he's wet, and he has a fish in his pocket.", "Fox swam", "Fox swam, and a big fish took his hat.",
                Page(Place.River,
                    Friend("fox", -420, Pose.Swim, 1.4f),
                    // It floats.
                    Asleep(650, .6f, -250).Bobs(0, 40, .3f, .6f).Bobs(0, 40, 1.6f, .6f),
                    Group("thief", 190, -230, 0, 0, Pic("🐟", 0, 0, 330), Pic("👒", -50, 150, 200)).Moves(1300, -230, 3, 1.6f))),
            ("There's a hole in the garden, and a potato flies out of it.", "Grandpa dug", "Grandpa dug a hole, and Rabbit came out.",
                Page(Place.Garden,
                    Friend("grandpa", -560, Pose.Dig, 1.2f, -430),
                    Pic("🕳️", 0, -300, 520),
                    Friend("rabbit", 0, Pose.Wave, 1.2f, -290).Comes(1.1f),
                    Asleep(540, .75f, -400))),
            ("The fence is pink, and so is he.", "Panda painted", "A flamingo came and said, \"Hello, brother!\"",
                Page(Place.Garden,
                [
                    .. Fence(-80),
                    Asleep(-640, .7f, -400),
                    Friend("panda", -100, Pose.Paint, 1.3f, -430).Dressed("#FF7FB0", "#FF7FB0"),
                    Friend("🦩", 1300, Pose.Stand, 1.5f, -430).Moves(680, -430, .3f, 1),
                ])),
            ("The ball is on the roof.", "Jun threw", "Jun threw the ball, and the cat threw it back.",
                Page(Place.Street,
                    Pic("🏠", 520, -130, 900),
                    Friend("🐈", 520, Pose.Cheer, .75f, 190).Floating(),
                    Asleep(-640, .6f, -400),
                    Friend("jun", -190, Pose.Throw, 1.3f, -430),
                    Pic("⚽", 60, 100, 170).Moves(360, 330, .2f, .8f).Moves(130, -290, 1.6f, .7f))),
            ("She didn't hear the thunder.", "Rabbit slept", "Rabbit slept, and Bear did, too. But Owl didn't!",
                Page(new Backdrop(Place.Bedroom, Mood.Night),
                    Friend("rabbit", -530, Pose.SleepInBed, 1, -400),
                    Asleep(560, .9f, -400),
                    Friend("owl", 0, Pose.Ears, 1.3f, -430).Feels(Feeling.Scared),
                    Pic("⚡", 0, 330, 300).Comes(.5f))))
        .Opens(("mei happy", "And yesterday we were all in the garden. What did they do?", Page(Place.Garden,
            Asleep(-430, 1.1f, -400),
            Friend("mei", 430, Pose.Explain, 1.4f, -430))));

    static IEnumerable<Node> Fence(float y) => SideBySide(10, 210).Select(x => Flat("board", x, y, 170, 480, "#FF9CC2", 40));

    // They stand up from Owl's big book.
    static Node Tales() => Tells(
            [
                Landscape(new(Place.Forest, Mood.Evening), 1.2f, 0, 80),
                Cut("M -950 -60 L -860 -330 L 860 -330 L 950 -60 Z", 0, "#B5483F", "#8A2F2B").At(0, -330),
                Cut("M -900 30 Q -450 -60 0 20 Q 450 -60 900 30 L 800 -230 Q 420 -290 0 -230 Q -420 -290 -800 -230 Z", 0, "#FFF8E6", "#F0DDB8").At(0, -330),
            ],
            [
                Deed("Cinderella", () => [Pic("pumpkin-coach", 0, 240, 600).Floating()]),
                Deed("the three bears", () => [C8_L17.Daddy(-140, size: 1.05f, y: 0), C8_L17.Mummy(150, size: .95f, y: 0), C8_L17.Baby(0, size: 1, y: -20)]),
                Deed("the town musicians", () => [Pic(Musicians.Tower, 0, 300, 840).Floating()]),
                Deed("the ant and the cricket", () => [Friend("🐜", -170, Pose.Stand, .9f, 0), Pic("🌽", -170, 420, 230).Floating(), Friend("🦗", 150, Pose.Stand, .9f, 0), Pic("🎻", 170, 420, 230).Floating()]),
            ],
            ("Somebody ate the porridge, and a chair broke.", "the three bears", "Goldilocks ran home, and the bears made pancakes.",
                Page(Place.Forest,
                    Asleep(680, .6f, -330),
                    C8_L17.Goldilocks(260, Pose.Run, .85f, -300).FacingRight().Moves(1300, -300, 1.8f, 1.6f),
                    C8_L17.Daddy(-750, Pose.Hold, 1.2f, -430, "pancake"),
                    C8_L17.Mummy(-390, Pose.Hold, 1.1f, -430, "pancake"),
                    C8_L17.Baby(-70, Pose.Hold, 1.15f, -430, "pancake"))),
            ("Four friends stood on each other and shouted.", "the town musicians", "The robber heard them and ran away.",
                Page(new Backdrop(Place.Forest, Mood.Night),
                    Pic(Musicians.Tower, -430, 0, 860),
                    Text("Hee-haw!", 110, -60, 330, 500, color: "#FFC93C", weight: 800).Turned(8).Wobbles(6, .2f),
                    Asleep(720, .55f, -250),
                    Friend(Musicians.Robber, 230, Pose.Run, 1, -430).Feels(Feeling.Scared).FacingRight().Moves(1300, -430, 2.2f, 1.3f))),
            ("One worked all summer, and one sang.", "the ant and the cricket", "In winter they had hot soup and loud music.",
                Page(new Backdrop(Place.Snow, Mood.Snow),
                    Friend("🐜", -560, Pose.Cheer, 1.5f, -430),
                    Pic("soup", -130, -260, 320),
                    Friend("🦗", 230, Pose.Cheer, 1.5f, -430),
                    Pic("🎻", 0, 130, 260),
                    Pic("🎵", 130, 160, 180).Moves(-60, 400, .3f, 1.8f),
                    Asleep(640, .7f, -400))))
        .Opens(("owl happy", "On Friday I told fairy tales. One bear didn't listen!", Page(new Backdrop(Place.Forest, Mood.Evening),
            Friend("owl", -430, Pose.Read, 1.6f, -430),
            Asleep(430, 1.1f, -400))));

    static Node Photo(string name, Node page) => Pictured(name, page, 0, 10, 570, 650);

    // It stands in the place itself, and hops when it is found.
    static Node Deed(string name, Func<IEnumerable<Node>> who)
    {
        return Playing(name, 0, 10, 570, 650, There(), There().Bobs(0, 50, 0).Bobs(0, 50, .6f));

        Node There() => Group("who", 0, -320, 0, 0, who());
    }

    // The right picture opens, and fills the stage while somebody tells how it went on.
    static Node Tells(
        IEnumerable<Node> scenery,
        IReadOnlyList<Node> cards,
        params IReadOnlyList<(string Line, string Answer, string Then, Node Scene)> asked)
    {
        var part = new C8_L25_V1
        {
            _Answers = [.. asked.Select(a => a.Answer)],
            contentList2 = [.. asked.Select(a => a.Then)],
            clipList2 = Spoken(asked.Select(a => a.Then)),
            scenes = Group("scenes", 0, 0, World.Width, World.Height, asked.Select(a => Later(a.Scene))),
        };
        return Asked(part, [.. asked.Select(a => a.Line)],
            [
                .. scenery,
                AsOne(new AFewAtATime { things = [.. cards], now = AFewAtATime.WithOthers(cards, part._Answers), from = -612, step = 612 }),
                .. cards.Select(card => card.Calls(part.OnCardClick)),
                part.scenes,
            ]);
    }
}
