using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

/// <summary>The test of camp 8: Bear has slept all week. His friends tell him what happened, and in every picture his bed is there, too.</summary>
public sealed partial class C8_L25 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Camp 8 test", "🏆");

    public override Place[] Places => [Place.Street];

    public override string[] Hosts => ["pip", "mei"];

    public Node V0() => Test(
            WhereWasIt(),
            Yesterday(),
            Letters(),
            YesNo(),
            Gaps(),
            Tales())
        .Ends(
            ("fox happy", "Look at the photos, Bear! We carried your bed.", Page(Place.LivingRoom,
                Framed(Page(Place.Playground, Pic("🍿", 230, 200, 420).Floating(), Asleep(0, 1.2f, -400)), -610, 10, 570, 680),
                Framed(Page(Place.UnderSea, Friend("🦈", 230, Pose.Laugh, 1.1f, 20).Floating(), Asleep(0, 1.2f, -400)), 0, 10, 570, 680),
                Framed(Page(Place.Zoo, Friend("🐾🦁", 210, Pose.Laugh, .95f, -110).Floating(), Asleep(0, 1.2f, -400)), 610, 10, 570, 680))),
            ("bear surprised", "So that's why there was popcorn in my bed!", View(new(Place.Bedroom), 1.3f, 0, 60,
                Pic("scenery/wooden bed", 130, -220, 1300),
                Friend("bear", -130, Pose.Laugh, 1, -270).Floating(),
                Pic("🍿", 330, -80, 330).Floating().Wobbles(12, .3f))));

    // Wherever the friends are.
    static Node Asleep(float x, float size = .8f, float y = Ground) => Friend("bear", x, Pose.SleepInBed, size, y);

    static Node WhereWasIt() => Tells(
            Place.Museum,
            [
                ("aquarium", Page(Place.UnderSea, Friend("🦈", 0, Pose.Stand, 1.5f, -260), Friend("🐠", 260, Pose.Stand, .7f, 160).Floating())),
                ("stadium", Page(Place.Hills, Pic("🏟️", 0, -20, 900).Floating())),
                ("countryside", Page(Place.Farm, Friend("🐄", 0, Pose.Stand, 1.4f, -430))),
                ("hotel", Page(Place.Street, [Box(0, -60, 800, 1000, 20, "#F7A78B", "#D97A66"), Flat("sign", 0, 350, 640, 150, "#FFD93C", 24).Says("HOTEL"), .. InRows(9, 3, 240, 230, 0, -60).SelectMany(at => new[] { Box(at.X, at.Y, 200, 190, 16, "#FFF6E4", "#E8D2AE"), Box(at.X, at.Y, 170, 160, 10, "#BFE6FF", "#8FCBF0"), Pic("🛏️", at.X, at.Y - 20, 140).Floating() })])),
                ("platform", Page(Place.Station, Pic("🚂", 0, -90, 820))),
            ],
            ("Fox shouted \"Goal!\" Where was he?", "stadium", "The ball was in his popcorn.",
                Page(Place.Playground,
                    Friend("fox", -480, Pose.Cheer, 1.4f, -430),
                    Pic("⚽", 1200, 400, 230).Moves(60, 0, .3f, .7f),
                    Pic("🍿", 60, -190, 400),
                    Asleep(600, .9f))),
            ("Two sharks looked at Mei through the glass.", "aquarium", "\"Look!\" they said. \"A girl in a box!\"",
                Page(Place.UnderSea,
                    Box(0, -10, 980, 880, 60, "#E9FBFFA8", "#BFEBFAA8").Edged(34, "#F4FCFF"), Cord("#FFFFFFB0", 26, new(-380, 120), new(-230, 330)), Cord("#FFFFFFB0", 14, new(-320, 90), new(-190, 270)),
                    Friend("mei", -190, Pose.Wave, 1.15f),
                    Asleep(220, .55f),
                    Friend("🦈", -1300, Pose.Stand, 1.3f, -60).FacingRight().Moves(-780, -60, .1f, 1),
                    Friend("🦈", 1300, Pose.Stand, 1.3f, -200).Moves(760, -200, .4f, 1))),
            ("We were quiet, and the cows were, too.", "countryside", "Then Mouse said hello, and the cows ran away.",
                Page(Place.Farm,
                    Friend("🐄", -560, Pose.Stand, 1.2f).Moves(-1700, Ground, 1.2f, .9f),
                    Friend("🐄", -100, Pose.Stand, 1.3f, -400).Moves(-1700, -400, 1.4f, 1.1f),
                    Friend("mouse", 0, Pose.Wave, 1.6f, -430),
                    Asleep(560, .8f, -400))),
            ("Dad was on the ninth floor, under a bed.", "hotel", "He looked for his slippers. They were on his head!",
                Page(Place.Bedroom,
                    Asleep(400, 1, -400),
                    Friend("dad", -430, Pose.Think, .92f, -430, wears: "slippers"),
                    Pic("❓", -130, 130, 260).Comes(.6f))),
            ("It was six o'clock, and the train came in.", "platform", "Fox's hat flew away, and he ran after it.",
                Page(Place.Station,
                    Pic("🚂", 1500, -60, 800).Moves(400, -60, .1f, 1),
                    Friend("fox", -330, Pose.Run, 1.4f, -430).Moves(-560, -430, 1, .9f).Feels(Feeling.Surprised),
                    Pic("🎩", -330, 300, 240).Moves(-800, 230, .9f, .9f),
                    Asleep(330, .8f, -430))))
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

    static Node Yesterday() => Tells(
            Place.Garden,
            [
                ("Fox swam", Page(Place.River, Friend("fox", 0, Pose.Swim, 1.35f, -250))),
                ("Mum phoned", Page(Place.LivingRoom, Friend("mum", 0, Pose.Phone, 1.4f, -500))),
                ("Grandpa dug", Page(Place.Garden, Friend("grandpa", -100, Pose.Dig, 1.35f, -470), Pic("🥔", 320, -110, 230).Floating())),
                ("Panda painted", Page(Place.Meadow, [.. Fence(-60), Friend("panda", -150, Pose.Paint, 1.2f, -460)])),
                ("Rabbit slept", Page(new Backdrop(Place.Bedroom, Mood.Night), Friend("rabbit", 0, Pose.SleepInBed, 1.1f, -380))),
                ("Jun threw", Page(Place.Street, Friend("jun", -60, Pose.Throw, 1.45f, -470))),
            ],
            ("Now he's wet, and he has a fish in his pocket.", "Fox swam", "Fox swam, and a big fish took his hat.",
                Page(Place.River,
                    Friend("fox", -420, Pose.Swim, 1.4f),
                    // It floats.
                    Asleep(580, .7f, -310).Bobs(0, 40, .3f, .6f).Bobs(0, 40, 1.6f, .6f),
                    Group("thief", 100, -230, 0, 0, Pic("🐟", 0, 0, 400), Pic("👒", -60, 180, 230)).Moves(1300, -230, 2, 1.6f))),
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
                    Pic("🏠", 640, -110, 640),
                    Friend("🐈", 640, Pose.Cheer, .7f, 130).Floating(),
                    Asleep(-600, .6f, -400),
                    Friend("jun", -100, Pose.Throw, 1.3f, -430),
                    Pic("⚽", 60, 100, 170).Moves(500, 230, .2f, .8f).Moves(230, -290, 1.6f, .7f))),
            ("She didn't hear the thunder.", "Rabbit slept", "Rabbit slept, and Bear did, too. But Owl didn't!",
                Page(new Backdrop(Place.Bedroom, Mood.Night),
                    Friend("rabbit", -530, Pose.SleepInBed, 1, -400),
                    Asleep(560, .9f, -400),
                    Friend("owl", 0, Pose.Ears, 1.3f, -430).Feels(Feeling.Scared),
                    Pic("⚡", 0, 330, 300).Comes(.5f))))
        .Opens(("mei happy", "And yesterday we were all in the garden. What did they do?", Page(Place.Garden,
            Friend("mei", -330, Pose.Explain, 1.4f, -430),
            Asleep(430, 1, -400))));

    static IEnumerable<Node> Fence(float y) => SideBySide(10, 210).Select(x => Flat("board", x, y, 170, 480, "#FF9CC2", 40));

    static Node Tales() => Tells(
            Place.Forest,
            [
                ("Cinderella", Page(new Backdrop(Place.Castle, Mood.Night), Pic("pumpkin-coach", 0, -90, 860))),
                ("the three bears", Page(Place.Kitchen, C8_L17.Daddy(-260, size: 1.1f, y: -430), C8_L17.Mummy(230, size: 1.05f, y: -430), C8_L17.Baby(0, size: .95f, y: -460))),
                ("the town musicians", Page(Place.Hills, Pic(Musicians.Tower, 0, -60, 1000), Text("Hee-haw!", 105, -150, 400, 620, color: "#F0353F", weight: 800).Turned(8))),
                ("the ant and the cricket", Page(Place.Meadow, Friend("🐜", -220, Pose.Stand, 1.1f, -430), Pic("🌽", -240, 200, 260).Floating(), Friend("🦗", 220, Pose.Stand, 1.1f, -430), Pic("🎻", 230, 200, 260).Floating())),
            ],
            ("Somebody ate the porridge, and a chair broke.", "the three bears", "Goldilocks ran home, and the bears made pancakes.",
                Page(Place.Forest,
                    C8_L17.Goldilocks(420, Pose.Run, 1.1f).FacingRight().Moves(1300, Ground, .5f, 1.2f),
                    C8_L17.Daddy(-680, Pose.Hold, 1.3f, -430, "pancake"),
                    C8_L17.Mummy(-260, Pose.Hold, 1.2f, -430, "pancake"),
                    C8_L17.Baby(90, Pose.Hold, 1.2f, -430, "pancake"),
                    Asleep(560, .8f, -430))),
            ("Four friends stood on each other and shouted.", "the town musicians", "The robber heard them and ran away.",
                Page(new Backdrop(Place.Forest, Mood.Night),
                    Pic(Musicians.Tower, -430, 0, 860),
                    Text("Hee-haw!", 130, 90, 80, 640, color: "#FFC93C", weight: 800).Turned(8).Wobbles(6, .2f), Text("Woof! Meow!", 110, 170, 260, 760, color: "#FFFFFF", weight: 800).Turned(-5).Wobbles(6, .5f),
                    Asleep(330, .8f, -430),
                    Friend(Musicians.Robber, 100, Pose.Run, 1.2f).FacingRight().Moves(1300, Ground, .7f, 1.3f))),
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

    // The right picture opens, and fills the stage while somebody tells how it went on.
    static Node Tells(
        Place place,
        IReadOnlyList<(string Name, Node Page)> pictures,
        params IReadOnlyList<(string Line, string Answer, string Then, Node Scene)> asked)
    {
        var part = new C8_L25_V1
        {
            _Answers = [.. asked.Select(a => a.Answer)],
            contentList2 = [.. asked.Select(a => a.Then)],
            clipList2 = Spoken(asked.Select(a => a.Then)),
            scenes = Group("scenes", 0, 0, World.Width, World.Height, asked.Select(a => Later(a.Scene))),
        };
        Node[] cards = [.. pictures.Select(p => Pictured(p.Name, p.Page, 0, 10, 570, 650).Calls(part.OnCardClick))];
        return Asked(part, [.. asked.Select(a => a.Line)],
            [
                Landscape(new(place), 1.2f, 0, 80),
                AsOne(new ThreePictures { Part = part, Cards = cards }),
                .. cards,
                part.scenes,
            ]);
    }
}
