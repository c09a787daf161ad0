/*
 * Builds the closing scene, in which ten riddles are asked on ten pages while a snowman grows. A
 * table holds for each riddle its line, the name of the answer, the page and the things on it, and
 * AskOnPages gets them as question pages. Closing wraps the questions and adds the snowman, which
 * is then moved and given Mei as a friend. Mei's last line and a farewell picture end it.
 */
namespace Kestova.Camps;

// Ten riddles at ten places, and a snowman who grows from a big ball and a small one.
public sealed partial class C4_L19
{
    /// <summary>
    /// In each riddle the answer is the name of one of its spots: "tall" for the giraffe at the
    /// tree, "big" for the elephant at the river. That name must stand there just once. A spot gets
    /// its place, its size and the picture that waits there, and after these come the pictures for
    /// when it is found, such as the laughing giraffe with a leaf and a bird.
    /// </summary>
    public Node V8()
    {
        const string line = "Now I know everything about big and tiny things. And you?";
        // The word completes the picture's name: "laughs" gives "ant laughs".
        static Node Ant(string does, float x, float y, float size) => Pic($"ant {does}", x, y, size).Floating();

        // These two are kept by name because each is needed twice: once on its page, and once in
        // the Instead of the right spot there. When the sweet is found, the begging mouse makes
        // way for the cheering one, and the shivering penguin does the same for the scarf. A
        // second Friend with the same values wouldn't do, as Instead has to be given the node that
        // stands on the page.
        Node mouse = Friend("mouse", -370, Pose.Beg, .9f, -260).FacingRight().Feels(Feeling.Hungry), cold = Friend("🐧", 560, Pose.Stand, 1.35f, -400).Trembles(.3f);
        (string Line, string Answer, Node Where, Node[] Spots, Sprite[] Others)[] asked =
        [
            ("She eats breakfast from the top of the tree.", "tall", Page(Place.Zoo, Pic("scenery/linden", 760, 130, 1000)),
            [
                Spot("tall", 330, 90, 420, 860, Pic("giraffe stands", 330, 90, 980).Mirrored(),
                    Pic("giraffe laughs", 330, 90, 980).Mirrored(), Pic("🍃", 480, 290, 170).Comes(.2f), Pic("🐦", 420, 480, 170).Comes(.5f)),
                Spot("big", -150, -160, 420, 360, Friend("🐘", -150, Pose.Stand, .85f, -330), Friend("🐘", -150, Pose.Cheer, .85f, -330)),
                Other("short", "🐛", 60, -350, 130),
            ], ["tiny"]),
            ("He washes his back with his nose.", "big", Page(Place.River),
            [
                Spot("big", 400, 20, 800, 760, Friend("🐘", 400, Pose.Stand, 2, -390),
                    Friend("🐘", 400, Pose.Water, 2, -390), Pic("💦", 420, 400, 380).Comes(.3f).Sounds("fx:splash", .3f), Pic("🫧", 720, 380, 260).Comes(.6f)),
                Spot("tall", -330, -30, 210, 460, Pic("giraffe stands", -330, -60, 560), Pic("giraffe laughs", -330, -60, 560)),
                Other("doll", "🪆", -90, -290, 210),
            ], ["🐛"]),
            ("<by=mei>She has six legs, and she is tiny.", "tiny", View(Place.Garden, 1.5f, 0, 60, Friend("mei", -440, Pose.Point, 1.1f, -430).FacingRight()),
            [
                Spot("tiny", 360, 60, 900, 900, Glass(330, 80, 720, Oval(0, -300, 900, 380, "#8FDB78", "#4FA862"), Ant("stands", 0, -50, 430)),
                    Glass(330, 80, 720, Oval(0, -300, 900, 380, "#8FDB78", "#4FA862"), Ant("laughs", 0, -70, 430), Pic("🎩", -4, 0, 140).Comes(.2f))),
                Other("short", "caterpillar through a glass", 830, -210, 300),
            ], ["chick through a glass", "snail through a glass"]),
            ("Is it a rope? No, it has two eyes!", "long", Page(Place.Jungle),
            [
                Spot("long", 300, -60, 900, 420, Pic("long snake", 280, -150, 1150).Floating(),
                    Pic("long snake", 280, 120, 1250).Wobbles(4, .3f), Friend("mei", 180, Pose.Sit, .8f, 90).Feels(Feeling.Laughs).Wobbles(6, .3f), Friend("🐒", 520, Pose.Cheer, .6f, 140)),
                Spot("tall", -350, -150, 200, 420, Pic("giraffe stands", -350, -140, 500), Pic("giraffe laughs", -350, -140, 500)),
                Other("short", "🐛", 740, -280, 230),
            ], ["big"]),
            ("He is short, and he wants to fly!", "short", View(Place.Meadow, 1.6f, 0, 60),
            [
                Spot("short", 330, -20, 640, 420, Pic("🐛", 330, -20, 580),
                    Pic("🐛", 330, -20, 580).Leaves(.4f), Pic("🦋", 330, 60, 760).Comes(.4f).Moves(330, 150, .5f, .8f)),
                Other("long", "🐍", -260, -220, 330),
                Other("doll", "🪆", 830, -240, 230),
            ], ["big"]),
            ("She has a smaller one in her tummy.", "doll", View(Place.LivingRoom, 1.4f, 0, 20),
            [
                Spot("doll", 330, -80, 420, 640, Dolls.Doll(330, -80, 700),
                    Dolls.Doll(330, 30, 960, Within(960, Dolls.Doll(0, 0, 560))).Opens(.1f), Pic("✨", 330, 300, 260).Comes(.4f)),
                Spot("tall", -230, -80, 420, 640, Pic("giraffe stands", -230, -80, 660), Pic("giraffe laughs", -230, -80, 660)),
                Other("ant", "ant stands", 790, -210, 420),
            ], ["🐍"]),
            ("It's in shiny paper, and I want it.", "sweet", View(Place.Kitchen, 2, 0, 200, NearTable(-190, "#8FD3F5"), mouse),
            [
                Spot("sweet", 130, -160, 280, 280, Pic("🍬", 130, -160, 280),
                    new Instead { of = mouse }, Pic("🍬", 330, 30, 680).Wobbles(6, .3f), Friend("mouse", 330, Pose.Cheer, .85f, 120).Feels(Feeling.Yummy)),
                Other("carrot", "🥕", 840, -170, 260),
            ], ["🧣", "🪆"]),
            ("It's warm, and it goes round and round Penguin's neck.", "scarf", Page(Place.Snow, cold),
            [
                Spot("scarf", 60, -200, 560, 230, Pic(LongScarf, 60, -200, 560),
                    new Instead { of = cold },
                    Friend("🐧", 560, Pose.Cheer, 1.35f, -400).Feels(Feeling.Happy), Pic(NeckScarf, 560, -185, 300), Pic("💛", 330, 190, 210).Comes(.3f)),
                Other("hat", "🎩", 230, -270, 270),
                Other("sweet", "🍬", -270, -300, 200),
            ], ["🎈"]),
            ("She can carry a leaf over her head.", "tiny", View(Place.Garden, Mood.Rain, 2.2f, 200, 200),
            [
                Spot("tiny", 360, -210, 420, 380, Ant("stands", 360, -210, 420),
                    Ant("laughs", 360, -60, 860), Pic("🍃", 360, 300, 640).Turned(-45).Moves(360, 270, .1f, .3f), Pic("🐞", 700, -230, 230).Comes(.4f)),
                Other("short", "🐛", -180, -250, 330),
            ], ["long", "🐌"]),
            ("She has no feet, and her tail is far away.", "long", Page(Place.Snow, Mood.Evening),
            [
                Spot("long", 300, -60, 900, 420, Pic("long snake", 280, -150, 1150).Floating(),
                    Pic("scenery/fir snow", 330, 90, 1050).Floating(), Pic(SnakeScarf, 320, 70, 900), Pic("⭐", 330, 500, 190).Comes(.3f),
                    AsOne(new[] { (230, 190), (430, 130), (180, -40), (480, -60), (330, 20) }.Select((at, i) => Pic(i % 2 == 0 ? "🔴" : "🟡", at.Item1, at.Item2, 70).Comes(.4f + i * .1f)))),
                Other("tall", "giraffe stands", 830, -50, 520),
                Other("short", "🐛", -230, -310, 230),
            ], ["big"]),
        ];

        // The table is already built when By gets this function, so the function only puts the
        // pieces together: the spots go onto the page, line and answer go with it, and Or adds the
        // other choices, which have no place on the page. The riddles are asked in the order of
        // the table.
        var scene = Closing(By(new C4_L19_V8 { initStr = line, initClip = Spoken(line) },
            () => AskOnPages(Place.Snow, "mei", [.. asked.Select(a => new QuestionPage(a.Line, a.Answer, a.Where.With(a.Spots)).Or(a.Others))])), Grows.Snowman);
        // Closing has to come first, since it brings the node "growing" that is looked up here.
        // The snowman goes down to the left at .85 of his size, away from most of the answers.
        scene["growing"].Sized(.85f).Position = new(-770, -400);
        // Only the second friend is replaced; the first stays as Closing set it. The list needs
        // two entries for that, and without a Growing in the scene this line would throw. The
        // farewell names Mei for its snowman too, so both should change together.
        scene.Below<Growing>()!.Friends[1] = "mei";
        // The carrot in the mouse's hand is what the farewell line speaks of, so picture and words
        // belong together.
        return scene
            .Ends("mei", "A big ball, a small ball and a tiny nose!")
            .Farewell(([("mouse yummy", "A tiny nose? Mmm! It's a carrot!")], View(Place.Snow, 1.5f, 0, 60,
                Grown(Grows.Snowman, "mei", -120, -400, 1.5f),
                Friend("mei", 660, Pose.Head, 1.2f, -420).Feels(Feeling.Surprised),
                Friend("mouse", 100, Pose.Eat, .55f, 5, "🥕"))));
    }
}
