/*
 * Builds the node for an exercise that tells a tennis match page by page and then asks four
 * questions about it. V5 first fills an array of story pages, each with a speaker, a line and a
 * picture, and then hands the questions to AskOnPages and the pages to LooksFirst. The small
 * drawing helpers only make nodes and keep no state, so each call of V5 builds a fresh set. The
 * questions rest on what the pages show, such as the pan, the soup, the late umpire and the
 * winning dumpling, so a change to the story has to be carried into them.
 */
namespace Kestova.Camps;

// A match without power, on the garden channel.
public sealed partial class C12_L11
{
    /// <summary>
    /// Fixes the sprite for the house, so that the four story pages showing it differ only in place
    /// and size (800, 950, 1000 and 900). Where the call stands among the pieces matters, because
    /// later pieces lie over earlier ones. When Fox runs round the house, it comes after him and
    /// the far dots but before the near ones, which is what hides him.
    /// </summary>
    static Node Cottage(float x, float y, float size) => Pic("scenery/cottage", x, y, size);

    /// <summary>
    /// Gives the whole exercise as one node, with the story in the order of the array. The first
    /// thirteen pages go through Lit, which puts its lanterns before the page's own pieces, so
    /// those lie in front, and passes a shift of 90 * zoom - 90: 0 at zoom 1, 45 at zoom 1.5. The
    /// last five call View themselves, for a night without lanterns. Where a piece has two moves,
    /// the second begins when the first ends: the ball over the house starts at .3, takes .6, and
    /// turns downwards at .9.
    /// </summary>
    public Node V5()
    {
        // The moon, and what grandmothers hang into trees.
        static Node Lit(float zoom, params IEnumerable<IPiece?> with) => View(Place.Garden, Mood.Evening, zoom, 0, 90 * zoom - 90,
            [AsOne(SideBySide(5, 400).Select((x, i) => AsOne(Oval(x + 60, 470 - i % 2 * 30, 300, 300, "#FFE48A30"), Pic("🏮", x + 60, 470 - i % 2 * 30, 150)))), .. with]);
        // Puts white dots on a flat ellipse round (240, -310), 660 wide and 85 high to each side
        // of that centre. A step is a sixteenth of a half turn, so 32 steps close the ring: step 0
        // lies at (900, -310), step 8 at (240, -225), step 16 at (-420, -310) and step 24 at (240,
        // -395). Steps 0 to 15 are therefore the upper, far half and 16 to 31 the lower, near one.
        // The page with the running Fox draws them in two calls, with the house in between.
        static Node Dots(IEnumerable<int> steps) => AsOne(steps.Select(i => Oval(240 + MathF.Cos(i * MathF.PI / 16) * 660, -310 + MathF.Sin(i * MathF.PI / 16) * 85, 40, 20, Color.White)));
        // The way that something has flown from here.
        static Node Flight(float x, float y) => AsOne(Enumerable.Range(0, 7).Select(i => Oval(x + i * 90, y + 110 - (i - 3) * (i - 3) * 12, 32, 32, Color.White).Comes(.3f + i * .12f)));
        (string Who, string Line, Node Page)[] told =
        [
            ("zarir proud", "Good evening from the garden channel!",
                Lit(1.5f, Friend("zarir", -60, Pose.Hold, 1.7f, -620, holds: "🍌"), Pic("🦋", 560, 220, 190).Bobs(60, 60, .3f, 1))),
            ("zarir", "Tonight Bear is playing tennis against Fox.",
                Lit(1.2f,
                    Friend("fox", 560, Pose.Bow, .95f, -260),
                    Net(80),
                    Friend("bear", -460, Pose.Wave, 1.6f, -560))),
            ("zarir", "Bear has one racket. / Fox has three, because he's nervous.",
                Lit(1.3f,
                    Friend("bear", -640, Pose.Hold, 1.05f, -300, holds: "🎾"),
                    Pic(Racket, 20, 130, 520),
                    Pic(Racket, 610, 130, 520).Mirrored(),
                    Friend("fox", 310, Pose.Hold, 1.7f, -660, holds: "🎾").Trembles())),
            ("zarir surprised", "Bear hits the ball over the house.",
                Lit(1,
                    Cottage(300, -60, 800),
                    AsOne(Enumerable.Range(0, 9).Select(i => Oval(-300 + i * 118, 480 - (i - 5) * (i - 5) * 11, 34, 34, Color.White).Comes(.3f + i * .1f))),
                    Pic(Ball, -330, 260, 150).Moves(200, 480, .3f, .6f).Moves(820, 330, .9f, .5f),
                    Friend("bear", -640, Pose.PointUp, 1.15f, -400).Feels(Feeling.Happy),
                    Pic(Racket, -350, 390, 330).Wobbles(25, .1f))),
            ("zarir", "Fox runs round the house.",
                Lit(1,
                    // His way goes round behind it, and he comes out at the corner.
                    Dots(Enumerable.Range(0, 16)),
                    Friend("fox", -60, Pose.Run, 1.25f, -290).Moves(-540, -380, .1f, 1),
                    Cottage(240, 70, 950),
                    Pic("💨", -190, -230, 300).Comes(.7f),
                    Dots(Enumerable.Range(16, 16)))),
            ("zarir surprised", "The ball comes back! / But who has hit it?",
                Lit(1.2f,
                    Cottage(560, 40, 1000),
                    Friend("bear", -560, Pose.Head, 1.3f, -440),
                    Pic(Ball, 620, 460, 110).Moves(-40, -30, .3f, 1.4f).Grows(2.6f, .3f, 1.4f))),
            ("zarir happy", "It's Grandma, with a frying pan!",
                Lit(1.7f,
                    Pic("scenery/open cottage", 260, 130, 1500),
                    Friend("grandma", 250, Pose.Hold, 1.35f, -540, holds: "frying-pan"),
                    Friend("mouse", -560, Pose.Clap, 1.3f, -440))),
            ("zarir", "Fox hits it with his tail.",
                Lit(1.4f,
                    Pic("💥", 580, -160, 560).Comes(.6f),
                    Friend("fox", 100, Pose.Dance, 1.7f, -620),
                    Pic(Ball, 900, 400, 190).Moves(630, -130, .1f, .5f))),
            ("zarir", "It lands in Panda's soup.",
                Lit(1.5f,
                    Friend("panda", -360, Pose.Head, 1.7f, -640),
                    Pic("soup", 400, -130, 680),
                    Pic(Ball, 400, 520, 200).Moves(400, 40, .2f, .6f),
                    Pic("💦", 400, 250, 430).Comes(.8f))),
            ("zarir", "Panda throws a dumpling back.",
                Lit(1.2f, Friend("bear", 680, Pose.Head, 1.1f, -400), Friend("panda", -600, Pose.Throw, 1.35f, -420, "🥟").FacingRight(),
                    Pic("🥟", -70, 230, 400).Moves(0, 260, .2f, 2))),
            ("zarir", "Bear hits the dumpling.",
                Lit(1.4f,
                    Flight(60, 240), Friend("bear", -520, Pose.PointUp, 1.15f, -400).Feels(Feeling.Effort), Pic(Racket, -230, 390, 330).Wobbles(25, .1f),
                    Pic("💥", -50, 330, 330).Comes(.3f),
                    Pic("🥟", -40, 320, 360).Moves(620, 130, .5f, 1.2f))),
            ("zarir", "Fox opens his mouth. / The dumpling is gone.",
                Lit(1.7f,
                    Friend("fox", 0, Pose.Stand, 2.2f, -960).Feels(Feeling.Surprised).Feels(Feeling.Yummy, 2),
                    Pic("🥟", 820, 420, 330).Moves(-137, -190, .2f, 1.6f).Grows(.2f, 1.2f, .6f).Leaves(1.9f))),
            ("zarir", "The umpire is Snail. She's still on her way.",
                Lit(1,
                    Pic("scenery/stone bridge", -480, -190, 860),
                    Friend("snail", -640, Pose.Stand, .65f, -60).Moves(-480, -50, .3f, 3),
                    Pic("🚩", 600, -60, 620),
                    Friend("🦔", 260, Pose.Sleep, .8f))),
            ("zarir tired", "It's midnight, and it's nine all.",
                View(Place.Garden, Mood.Night, 1.2f,
                    Cottage(-420, 0, 900),
                    Clock(0, 0, -420, 60, 360),
                    Pic("🌕", 420, 320, 260),
                    Friend("🦉", 420, Pose.Stand, .8f, -60),
                    Box(220, -350, 34, 160, 10, "#94622F"), Box(620, -350, 34, 160, 10, "#94622F"),
                    Box(420, -190, 560, 270, 24, "#2F6B55"),
                    Text("9 : 9", 190, 420, -190, 540, color: Color.White, weight: 800))),
            ("zarir", "Both players are sitting on the grass. / They're counting the stars.",
                View(Place.Night, 1.4f, 0, 0,
                [
                    .. SideBySide(6, 270).Select((x, i) =>
                        Pic("⭐", x + 100, 440 - i % 2 * 110, 110).Grows(1.4f, .4f + i * .35f, .3f).Grows(1, .8f + i * .35f, .3f)),
                    Friend("bear", -330, Pose.SitOnTheGround, 1.2f, -400),
                    Friend("fox", 330, Pose.SitOnTheGround, 1.2f, -400),
                ])),
            ("zarir happy", "Here comes Snail! She lifts her flag.",
                View(Place.Garden, Mood.Night, 1.6f, Pic("🚩", 270, 60, 660).Wobbles(16, .4f), Friend("snail", -200, Pose.Cheer, 2.2f, -500))),
            ("zarir happy", "The winner is … the dumpling!",
                View(Place.Garden, Mood.Night, 1.2f,
                    Pic("podium", 0, -190, 900),
                    Pic("🥟", 0, 170, 420),
                    Pic("👑", 0, 390, 240),
                    Friend("fox", -640, Pose.Clap, 1.1f),
                    Friend("bear", 640, Pose.Clap, 1.1f))),
            ("zarir friendly", "Good night from the garden channel!",
                View(Place.Garden, Mood.Night, 1.5f, Asleep("bear", 430, 1.3f, -300), Pic("💤", 560, 200, 330), Friend("zarir", -430, Pose.Eat, 1.7f, -660, holds: "🍌"))),
        ];
        // Both are made ahead of the questions that use them. The cook needs a name of its own
        // because the soup page refers to the same node twice: once as a piece of the picture, and
        // once in Instead, for the panda with the spoon to take its place. That panda has the same
        // x, scale and height (-640, 1.1, -400), so only the pose seems to change; move both
        // together. The other node is a bystander with a banana on the Snail page.
        Node cook = Friend("panda", -640, Pose.Think, 1.1f, -400), flag = Friend("zarir", -680, Pose.Hold, 1.05f, -400, "🍌");
        // The second string of each question is spelled exactly like the name of one Spot on its
        // page, capitals included (Grandma, soup, Snail, dumpling), so rename both together. Wrong
        // holds the hint for a wrong answer. At the end each story line is split at " / ", spaces
        // included, and every piece keeps the speaker and shares the page: "Bear has one racket. /
        // Fox has three, because he's nervous." becomes two lines for zarir over one picture. A
        // line without that mark gives an array of one.
        return AskOnPages(new C12_L11_V5 { needRepeatQuizQuestion = true }, Place.Garden, "zarir",
            new("Who plays tennis with a pan?", "Grandma",
                Lit(1.3f,
                    Spot("Bear", -560, -40, 440, 700, Friend("bear", -560, Pose.Stand, 1.1f, -400)),
                    Spot("Grandma", 20, -40, 460, 720, Friend("grandma", 20, Pose.Stand, 1.1f, -400), Friend("grandma", 20, Pose.Hold, 1.1f, -400, "frying-pan").Feels(Feeling.Proud), Pic(Ball, -130, 60, 190).Moves(760, 420, .1f, .9f)),
                    Spot("Fox", 600, -40, 440, 700, Friend("fox", 600, Pose.Stand, 1.1f, -400))),
                "Yes! She's in the kitchen team.")
            { Wrong = "The ball flew over the house. Who lives there?" },
            new("Where did the ball have a bath?", "soup",
                Lit(1.7f, cook, Other("bucket", "🪣", -130, -180, 380),
                    Spot("soup", "soup", 320, -150, 460, soup => soup, new Instead { of = cook }, Friend("panda", -640, Pose.Hold, 1.1f, -400, "🥄"), Pic(Ball, 320, 20, 210).Bobs(0, 190, .1f, .4f), Pic("💦", 320, 260, 260).Comes(.2f)),
                    Other("watering can", "watering-can", 760, -170, 370)),
                "Panda found it with his spoon.")
            { Wrong = "It was warm there, with noodles." },
            new("Who came when everything was over?", "Snail",
                Lit(1.4f, flag,
                    Spot("hedgehog", -190, -160, 360, 400, Friend("🦔", -190, Pose.Sit, .95f, -400)),
                    Spot("Snail", 270, -130, 480, 520, Friend("snail", 270, Pose.Stand, 1.5f, -400), Pic("🚩", 540, 40, 500).Wobbles(6, .1f), Friend("snail", 270, Pose.Cheer, 1.5f, -400)),
                    Spot("mouse", 760, -130, 340, 480, Friend("mouse", 760, Pose.Clap, 1.2f, -400))),
                "She'd set off on Sunday.")
            { Wrong = "The slowest umpire in the world!" },
            new("Nobody hit it twice, but it won.", "dumpling",
                View(Place.Garden, Mood.Evening, 1.2f, Friend("fox", -720, Pose.Think, 1.1f, -400), Other("ball", Ball, -290, -190, 360),
                    Spot("dumpling", "🥟", 200, -150, 460, dumpling => dumpling.Moves(200, 150, .1f, .5f), Pic("podium", 200, -210, 640).Comes(.1f), Pic("🥟", 200, 120, 330).Comes(.6f), Pic("👑", 200, 290, 200).Comes(.8f)),
                    Other("racket", Racket, 720, -160, 420)),
                "Fox says that it was delicious.")
            { Wrong = "It never landed on the grass." })
            .LooksFirst([.. told.Select(t => (t.Line.Split(" / ").Select(line => (t.Who, line)).ToArray(), t.Page))]);
    }
}
