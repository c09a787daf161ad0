/*
 * Tells how a whispered wish for cake turns into a snake with sticks, as the texts and four scenes
 * of one lesson. Paint registers the drawings under the string constants when the module is
 * loaded, and the scenes then ask for them by those names. V1 plays the story page by page, V2
 * asks six picture questions about what was said, V3 has the missing word typed into five
 * sentences, and V4 tells a second message and asks about that. Static helpers build the larger
 * pictures, with new nodes at each call, so that V1 and V3 can both show the hose.
 */
using static Kestova.Lessons.HappensWithWords;

namespace Kestova.Camps;

/// <summary>Pip wants a cake at six. By the time the whisper reaches Panda it is a snake with sticks, and she is the best birthday guest of all.</summary>
public sealed partial class C12_L05 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Pass it on!", "🤫");

    /// <summary>
    /// Nine entries, as many as Hosts has. Place.Party stands twice, so an entry is known by its
    /// position and not by its place.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Garden,
        Place.Party,
        Place.Kitchen,
        Place.Playground,
        Place.Zoo,
        Place.Meadow,
        Place.Party,
        Place.ShipDeck,
        Place.Park,
    ];

    public override string[] Hosts => ["pip", "mei", "pip", "mei", "jun", "pip", "mei", "owl", "pip"];

    /// <summary>
    /// The second value is the name of a picture. Five of the six are drawn in Paint under the same
    /// constant; Stick is only a name, which Paint doesn't register.
    /// </summary>
    public override Word[] Words =>
    [
        new("pass it on", Pass),
        new("repeat", Repeat),
        new("mishear", Wrong),
        new("reply", Answer),
        new("ask for", AskFor),
        new("stick", Stick),
    ];

    /// <summary>
    /// Two phrases bring a picture along and the last is a bare string; the list takes both because
    /// Phrase converts from either form.
    /// </summary>
    public override Phrase[] Phrases => [("What did she say?", "doing/fox/Listen"), ("She said that she was hungry.", "🍽️"), "He told me to bring a stick."];

    /// <summary>
    /// The joke lives on sounds: "cake" is heard as "snake", and "six" as "sticks". These words are
    /// spoken in V1 and come back as answers in V2 and V3, so none of them can be changed here
    /// alone.
    /// </summary>
    public override Phrase[] Tale => ["Pip whispers \"Bring cake at six.\"", "The last friend hears \"Bring a snake and sticks.\"", "It's a very special party."];

    /// <summary>
    /// Names under which pictures are registered and later asked for, by Pic or as the thing that a
    /// friend holds. With the constant on both sides a slip of the pen doesn't compile, where a
    /// literal would ask for a picture that nobody has painted.
    /// </summary>
    const string Pass = "two whispers",
        Repeat = "parrot twice",
        Hungry = "hungry and soup",
        Thirsty = "thirsty and water",
        Closed = "pot with its lid on",
        Tired = "tired and yawning",
        Wrong = "ear and cross",
        Answer = "letter and answer",
        AskFor = "empty bowl",
        Stick = "stick",
        SnakeCake = "snake cake",
        Tin = "tin telephone", Bun = "round brown bun";

    /// <summary>
    /// ModuleInitializer makes the runtime call this once, before other code of the module runs, so
    /// no scene has to call it. For that it must stay static, without parameters or result, and may
    /// not be private. Each drawing is handed over as a lambda, so its nodes are made when Sprite
    /// calls for them.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // One ear after the other.
        Sprite.Paint(Pass, () => [Friend("bear", 185, Pose.Listen, 1, -470), Together("pip", Pose.Whisper, "rabbit", -140, 1, -470), Arrow().At(110, 215)]);
        // Twice the same.
        Sprite.Paint(Repeat, () => [Friend("🦜", 0, Pose.Stand, 1.05f, -300), .. new[] { -150, 150 }.Select(x => Pill("bubble", x, 205, 285, 180, "#FFD34E", Text("Hi!", 150, 0, 0, 280, weight: 800)))]);
        Sprite.Paint(Hungry, () => [Friend("panda", -70, Pose.Eat, 1.45f, -560, "🥄").Feels(Feeling.Hungry), Pic("🍲", 180, -170, 260)]);
        // V4 puts this into Mum's hands. In the lid's path up is negative, so it rises by 160; At
        // lifts it by another 60, its top lies at 220, and the knob at 235 sits on it.
        Sprite.Paint(Closed, () => [Pic("pot", 0, -60, 590), Cut("M -230 0 Q -200 -150 0 -160 Q 200 -150 230 0 Z", 20, "#FF7C7F", "#D9404B").At(0, 60), Oval(0, 235, 90, 70, "#3A3F55")]);
        // Feeling.Hungry serves for thirst as well, so the glass, the pose and the missing spoon
        // are what tell this picture from Hungry. That matters in V4, where both signs stand in
        // one row for the question how Mei felt.
        Sprite.Paint(Thirsty, () => [Friend("panda", -70, Pose.Stand, 1.45f, -560).Feels(Feeling.Hungry), Pic("glass of water", 180, -130, 300)]);
        Sprite.Paint(Tired, () => [Friend("panda", -70, Pose.Stand, 1.45f, -560).Feels(Feeling.Tired), Pic("💤", 180, 170, 240)]);
        // Both cords run from -60 to -240 with their x values 90 and 270 exchanged, so they cross
        // at 180, -150, below and beside the ear's middle, and the ear can still be recognised.
        Sprite.Paint(Wrong, () => [Pic("👂", -70, 0, 520), Cord("#FF5A5A", 56, new(90, -60), new(270, -240)), Cord("#FF5A5A", 56, new(270, -60), new(90, -240))]);
        // Arrow points to the right, so mirrored it points back: one drawing means passing on in
        // Pass and replying here.
        Sprite.Paint(Answer, () => [Pic("💌", 0, -80, 540), Arrow().Mirrored().At(0, 200)]);
        Sprite.Paint(AskFor, () => [Friend("jun", -30, Pose.Hold, 1.45f, -540, holds: "plain-bowl"), Pic("❔", 230, 210, 150)]);
        // The numbers from SideBySide are taken as heights here, each 20 lower, which keeps the
        // ridges away from the rim at 190. The tin is drawn upright; V4 lays it on its side, by
        // -90 at one end of the string and by 90 at the other.
        Sprite.Paint(Tin, () =>
        [
            Flat("tin", 0, 0, 300, 400, "#B4BCCF", 40),
            .. SideBySide(4, 70).Select(y => Flat("ridge", 0, y - 20, 300, 22, "#8E98B0", 6)),
            Pill("rim", 0, 190, 300, 70, "#DDE3EF"),
        ]);
        // Baked as she lies, round and round, and she herself on top.
        Sprite.Paint(SnakeCake, () =>
        [
            Oval(0, -235, 596, 130, "#FFFFFF", "#CBD6EA"),
            .. new[] { (-160f, 540f, 190f), (-50, 430, 170), (50, 310, 150) }.SelectMany((curl, i) => new[]
            {
                Oval(0, curl.Item1, curl.Item2, curl.Item3, i % 2 == 0 ? "#8FE08A" : "#6FD08A", i % 2 == 0 ? "#3FA85C" : "#2F9A60"),
                Oval(-curl.Item2 * .28f, curl.Item1 - 8, 62, 40, "#FFD7EA", "#F59AC6"), Oval(0, curl.Item1 - 26, 62, 40, "#FFF0B0", "#F2C34C"), Oval(curl.Item2 * .28f, curl.Item1 - 8, 62, 40, "#FFD7EA", "#F59AC6"),
            }),
            .. new[] { -235f, 235 }.Select(x => Pic("🕯️", x, -20, 130)),
            Snake(0, Pose.Cheer, .72f, 10, "👒"),
        ]);
        // Listed from the bottom up, so the top half covers the green layer and the seeds lie on
        // it. Each seed is turned by x % 40, and in C# the remainder keeps the sign: -150 gives
        // -30 and 140 gives 20, so seeds on the left lean one way and those on the right the
        // other.
        Sprite.Paint(Bun, () =>
        [
            Oval(0, -110, 540, 200, "#E0A25A", "#A9652C"), Box(0, -70, 560, 50, 24, "#7CC45A"),
            Cut("M -270 60 Q -260 -190 0 -200 Q 260 -190 270 60 Q 0 90 -270 60 Z", 30, "#F0B868", "#D08A40").At(0, -30),
            .. new[] { (-150, 30), (-60, 80), (50, 60), (140, 20), (-90, -20), (10, 0), (90, -40) }.Select(at => Oval(at.Item1, at.Item2, 46, 28, "#FFF6D8").Turned(at.Item1 % 40)),
        ]);
    }

    /// <summary>
    /// Drawn from left to right around its own middle, so callers move it with At and reverse it
    /// with Mirrored. In path strings y counts downwards, while At counts upwards: the -70 in the
    /// curve bends it up.
    /// </summary>
    static Node Arrow() => Group("arrow", 0, 0, 0, 0, Stroke("M -130 30 Q -20 -70 70 -10", 42, "#FF8A3C"), Cut("M 40 -70 L 150 40 L 0 50 Z", 18, "#FF8A3C"));

    // Who has a bee at the ear hears nothing but the bee.
    static Node Bee(float x, float y, float size = 170) => Friend("🐝", x, Pose.Fly, size / 400, y).Bobs(0, 40, .2f, .3f);

    // What is whispered takes another way each time, and seldom arrives as it was.
    static Node Funnel() => Group("funnel", 0, 0, 0, 0, Cut("M 0 -120 L 150 -30 L 190 -30 L 190 30 L 150 30 L 0 120 Z", 16, "#FFD34E", "#F0A030"), Oval(0, 0, 70, 250, "#B96A1C", "#8A4A12").Edged(12, "#FFE38A"));

    // Whoever speaks has one funnel at the mouth, and whoever listens the other at the ear, with a bee on it.
    static Node ThroughTheHose()
    {
        // Either end has to meet a funnel. Path y counts downwards, so the start at -280, -80 lies
        // 80 up; the first funnel stands at -450, and its tip reaches 190 further, to -260, just
        // over the hose. The mirrored funnel at 470, sized .95, reaches back by 190 * .95 = 180 to
        // about 290, over the end at 300. Whoever moves a funnel has to move this path, too.
        const string way = "M -280 -80 C -130 -70 -240 290 -100 290 C 190 290 150 40 0 40 C -150 40 -190 290 100 290 C 240 290 100 -200 300 -212";
        // The same path is stroked twice, 46 wide in dark green and then 20 wide in light green,
        // which gives the hose its edges; the other way round the light one would be covered. All
        // comes back as one node, so V3 can shift the whole with At.
        return AsOne(Friend("bear", -640, Pose.Whisper, 1.25f).FacingRight(), Stroke(way, 46, "#2F9A60"), Stroke(way, 20, "#8FE08A"), Funnel().At(-450, 80),
            Group("ear", 470, 215, 0, 0, Funnel().Mirrored()).Sized(.95f), Friend("fox", 670, Pose.Listen, 1.25f), Bee(350, 235, 210));
    }

    // Rolled up it is as good as a trumpet.
    static Node ThroughTheNewspaper() => AsOne(
        Friend("panda", -520, Pose.Listen, 1.3f).FacingRight(), Friend("fox", 540, Pose.Whisper, 1.3f),
        Group("newspaper", 40, 110, 0, 0,
            Cut("M -300 -150 L 330 -46 L 330 46 L -300 150 Z", 18, "#FBF8EE", "#D9D2BF"), Oval(-300, 0, 90, 300, "#B9B19C", "#8F8874").Edged(10, "#FBF8EE"),
            Text("THE NEWS", 72, -40, 40, 400, weight: 800).Turned(-7), AsOne(new[] { 0, 1, 2 }.Select(line => Stroke($"M {-210 + line * 14} {20 + line * 34} L {190 - line * 20} {8 + line * 15}", 12, "#9D9787")))).Turned(8));

    // Each whisper is heard somewhere else, and it gets late.
    static Node At(Place place, Mood hour, params IEnumerable<IPiece?> with) => Page(place, hour, with);

    /// <summary>
    /// Fixes the page type to Introdata, so these pages can stand in one list with the silent one
    /// that V1 builds by hand. Each line is a pair of speaker and text, and the speaker may carry a
    /// mood after the name, as in "fox worried".
    /// </summary>
    static Introdata Step(Node page, params IReadOnlyList<(string Who, string Line)> lines) => Pages.Turns<Introdata>(page, lines);

    /// <summary>
    /// Each retelling changes what is understood: the cake stays a cake as far as Rabbit, is a
    /// snake once Bear has spoken, and gains sticks with the newspaper. The thoughts in a picture
    /// have to fit the line on the same page, and V2 and V3 ask who said what, so the order can't
    /// be changed alone.
    /// </summary>
    public Node V1()
    {
        // Made first, because the tap on the ear is bound to Touched of this very object, and the
        // same object is handed to OnStage. With a second IntroJS in one of the two places the tap
        // would reach the wrong one.
        var part = new IntroJS();
        // Nothing is said here: a tap on the ear leads on.
        var ear = new Introdata
        {
            displayButton = true,
            s_obj = At(Place.Forest, Mood.Evening,
                Friend("panda", 160, Pose.Listen, 1.45f),
                Friend("fox", -330, Pose.Point, 1.25f),
                Group("ear", 300, 250, 250, 250,
                [
                    new Shape { Color = Color.Clear, Radius = 125, Border = 16, BorderColor = Color.Yellow },
                    new Sparkling(),
                    Pic("👆", 110, -150, 170),
                ]).Calls(part.Touched)),
        };
        // The silent ear page stands between Fox's doubt and the newspaper. At the door the sticks
        // are turned by -(i * 37 % 60), which is 0, -37, -14 and -51 for the first four: it looks
        // scattered and is the same each time. Near the end the snake leaves at 1 and the cake
        // comes at 1, both at x 160, so she seems to become it.
        return Pages.OnStage(part, Place.Garden,
            Step(At(Place.Garden, Mood.Day, Together("pip", Pose.Whisper, "rabbit", -330, 1.25f), Thinks("🍰", 430, 150, 760)), ("pip", "Bring cake at six. Pass it on!")),
            Step(
                At(Place.Farm, Mood.Day, Friend("bear", -640, Pose.Listen, 1.25f).FacingRight(), Friend("rabbit", 660, Pose.Shout, 1.15f), Thinks("🍰", 330, 340, 400), Pic("🚜", 0, -90, 640).Trembles(), Pic("smoke", -130, 330, 260)),
                ("rabbit", "She said that we should bring a cake at six.")),
            Step(
                At(Place.Meadow, Mood.Day, ThroughTheHose(), Thinks("🐍", 0, 290, 500).Comes(1.4f)),
                ("bear", "Pip told us to bring a snake at six.")),
            Step(
                At(Place.Meadow, Mood.Evening, Friend("fox", -100, Pose.Ears, 1.35f), Bee(-480, 160, 240), Thinks("🐍", 520, 190, 620).Comes(2)),
                ("fox surprised", "What did she say?"),
                ("fox worried", "Did I hear that wrong?")),
            ear,
            Step(
                At(Place.Forest, Mood.Evening, ThroughTheNewspaper(), Pic("💭", 20, 385, 370), Pic("🐍", -60, 400, 150), Pic(Stick, 95, 400, 140)),
                ("fox", "She asked for a snake and sticks.")),
            Step(
                At(Place.Street, Mood.Night, Friend("panda", -300, Pose.Think, 1.35f), Pic("💭", 380, 150, 800), Pic("🐍", 250, 190, 290), Pic(Stick, 530, 190, 270), Pic("🎈", 390, 360, 150)),
                ("panda", "Snake and sticks. That'll be a very special party!")),
            // His sticks are wider than the door.
            Step(
                At(Place.Party, Mood.Evening,
                    Box(260, 130, 640, 840, 24, "#A56B3D"), Box(260, 110, 540, 800, 10, "#2B3A78", "#5B6FC0"), Friend("panda", 260, Pose.Hold, 1.3f, -285).Feels(Feeling.Effort),
                    AsOne(InRows(18, 9, 95, 80, 260, 20).Select((at, i) => Pic(Stick, at.X, at.Y, 300).Turned(-(i * 37 % 60)))),
                    AsOne(SideBySide(5, 210).Select((x, i) => Pic("🍃", 260 + x, 300 - i % 2 * 90, 130).Moves(200 + x * 1.5f, -300 - i % 2 * 60, .2f * i, 2.5f))),
                    Friend("pip", -560, Pose.Explain, 1.35f).FacingRight()),
                ("pip happy", "Welcome! Where's my cake?")),
            Step(
                Page(Place.Party, Friend("panda", -150, Pose.Cheer, 1.3f), AsOne(new[] { -290, -160 }.Select(y => Sticks(-630, y))), Snake(430, size: 1.4f, wears: "👒")),
                ("panda proud", "He told me to bring sticks, so I brought them all. And a snake!")),
            Step(
                Page(Place.Party, Friend("pip", -60, Pose.SitOnTheGround, 1.4f), Thinks("🍰", 440, 200, 500).Leaves(1.6f)),
                ("pip sad", "But I said that I wanted cake …")),
            Step(
                Page(Place.Party,
                    Snake(-160, size: 1.7f, wears: "👒"),
                    Friend("pip", 600, Pose.Stand, 1.2f).Feels(Feeling.Surprised)),
                ("mouse friendly", "I'm ssso sssorry. May I help?")),
            // She coils up, and the candles are put on.
            Step(
                Page(Place.Party, Mood.Evening, Friend("mei", -520, Pose.Point, 1.2f), Snake(160, size: 1.7f, wears: "👒").Leaves(1), Pic(SnakeCake, 160, -60, 760).Comes(1)),
                ("mei happy", "Look, Pip! A snake cake!")),
            Step(
                Page(Place.Party,
                    Pic(SnakeCake, 140, -120, 620),
                    Friend("pip", -200, Pose.Hug, 1.25f).FacingRight(),
                    Friend("panda", 680, Pose.Clap, 1.1f),
                    Friend("fox", -640, Pose.Cheer, 1.05f)),
                ("pip happy", "It's the best birthday snake I've ever had!")));
    }

    // She holds on by her tail.
    static Node Flying(float x, float y) => Group("snake", x, y, 0, 0,
        Pic("🎈", 281, 263, 440), Friend("🐍", 0, Pose.Cheer, 1.2f, -200).Turned(50), Oval(154, 84, 76, 44, "#6FB4FF", "#2F7FDD").Turned(-30));

    /// <summary>
    /// The first three questions follow the message of V1 from cake to snake to stick. The last
    /// three report somebody's words with "said that" and ask for the thing that is meant.
    /// </summary>
    public Node V2()
    {
        // Finished nodes, each of which is put on a single page. The close-ups that belong to the
        // Spots build friends of their own, in other sizes and poses.
        Node pip = Friend("pip", -690, Pose.Ask, 1.3f, -400), mouse = Friend("mouse", 620, Pose.Beg, 1.8f, -400), snail = Friend("snail", -720, Pose.Stand, 1.6f, -380),
            panda = Friend("panda", -560, Pose.Think, 1.35f, -400), jun = Friend("jun", -560, Pose.PointUp, 1.3f, -400), snake = Snake(60, size: .9f, y: -390);
        // The second value of a question is the name of the right Spot on its page, so both must
        // be spelt alike; Wrong is a hint that doesn't name it. CoveredByItsAnswer runs over the
        // finished array and so reaches a question added later, too. In the heap of 18 sticks i %
        // 3 is the column and i / 3 the row: stick 4 lies at 380 + 0 + 12 = 392 and -310 + 95 =
        // -215, turned by 148 % 50 - 25 = 23.
        return By(new FindQuizJS(), () => AskOnPages(Place.Party, "mei", [.. new QuestionPage[]
        {
            new("What did Pip really ask for?", "cake",
                View(Place.Garden, Mood.Day, 1.3f, pip,
                    Spot("cake", "🍰", -270, -190, 380, _ => View(Place.Party, Mood.Day, 1.6f, Friend("pip", 0, Pose.Cheer, 1.6f, -280).Feels(Feeling.Yummy), Pic("🍰", 30, -190, 860), Friend("rabbit", -690, Pose.Laugh, 1.1f, -400).FacingRight())),
                    Spot("snake", 180, -130, 400, 460, Snake(180, size: 1.1f)), Other("stick", Stick, 650, -180, 320)),
                "She asked for cake.") { Wrong = "It's sweet, and it has a strawberry on top." },
            new("What did Bear tell Fox to bring?", "snake",
                View(Place.Meadow, Mood.Evening, 1.5f, Together("bear", Pose.Whisper, "fox", 560, 1.2f, -400), Bee(300, 330, 200),
                    Other("cake", "🍰", -720, -190, 360),
                    Spot("snake", -330, -130, 400, 460, Snake(-330, size: 1.1f), View(Place.Garden, Mood.Day, 1.7f, Snake(-60, Pose.Cheer, 1.9f, -390), Says("Me?", 480, 300, 430))),
                    Other("balloon", "🎈", 30, -170, 360)),
                "He heard \"snake\".") { Wrong = "It goes \"ssss\"!" },
            new("Fox told Panda to bring a snake and something else. What?", "stick",
                View(Place.Forest, Mood.Day, 1.2f, panda, Snake(-250, size: .8f, y: -380), Table(470, -410, 980, 190),
                    Other("juice", "🧃", 130, -85, 300),
                    Spot("stick", Stick, 460, -90, 370,
                        _ => View(Place.Forest, Mood.Day, 1.6f, Friend("panda", -360, Pose.Cheer, 1.4f, -400),
                            AsOne(Enumerable.Range(0, 18).Select(i => Pic(Stick, 380 + (i % 3 - 1) * 190 + i / 3 * 12, -310 + i / 3 * 95, 430).Turned(i * 37 % 50 - 25).Floating())))),
                    Other("cake", "🍰", 780, -100, 280)),
                "He asked for sticks, too.") { Wrong = "Dogs love to carry it." },
            new("Mouse said that she was thirsty. What does she need?", "juice",
                View(Place.Kitchen, Mood.Day, 1.8f, mouse, Table(-330, -410, 1120, 190),
                    Other("cheese", "🧀", -700, -75, 340),
                    Other("candle", "🕯️", 40, -60, 340),
                    Spot("juice", "🧃", -330, -60, 350, _ => View(Place.Kitchen, Mood.Day, 1.6f, Friend("mouse", -160, Pose.SitOnTheGround, 2.1f, -400).Round(1).Feels(Feeling.Content), Says("Hic!", 420, 330, 360), Pic("🧃", 560, -290, 330).Turned(80)))),
                "She drank it in one go.") { Wrong = "She can't eat that." },
            new("Snail said that she was tired. What does she need?", "bed",
                View(Place.LivingRoom, Mood.Evening, 1.5f, snail,
                    Spot("bed", "🛏️", -190, -90, 600, _ => View(Place.Bedroom, Mood.Night, 1.5f, Bed(0, -420, 1.25f, Color.Blue, Group("asleep", 0, 0, 0, 0, Friend("snail", 0, Pose.Stand, 1.7f, 270).Feels(Feeling.Asleep).Floating())), Pic("💤", 560, 250, 300))),
                    Other("cake", "🍰", 300, -190, 380),
                    Other("juice", "🧃", 690, -190, 380)),
                "She's asleep already.") { Wrong = "Where do you go when you yawn?" },
            new("Jun said that it was round, and now it's gone with the wind.", "balloon",
                View(Place.Hills, Mood.Day, 1.4f, jun, snake,
                    // The wind has taken them, too.
                    Other("newspaper", "🗞️", -130, 250, 330),
                    Spot("balloon", "🎈", 300, 215, 330,
                        _ => View(Place.Hills, Mood.Evening, 1.3f, Friend("jun", -560, Pose.Wave, 1.2f, -400),
                            Flying(200, 0).Bobs(40, 40, .1f, 1))),
                    Other("kite", "🪁", 720, 190, 330)),
                "Goodbye, balloon! Goodbye, snake!") { Wrong = "It was round!" },
        }.Select(asked => asked.CoveredByItsAnswer())]));
    }

    /// <summary>
    /// One row holds all that belongs to a question, and the lists for the quiz are cut from the
    /// rows further down. A new row needs no second change, as long as its answer is one stretch of
    /// text between Before and After.
    /// </summary>
    public Node V3()
    {
        (string Line, string Before, string Answer, string After, Node Page)[] asked =
        [
            ("What did I really want?", "I wanted a birthday", "cake", ".", Page(Place.Garden, Until(AsOne(Friend("pip", -260, Pose.Beg, 1.4f), Thinks("🍰", 400, 160, 560)), Together("pip", Pose.Whisper, "rabbit", -360, 1.2f), Thinks("🍰", 400, 160, 560)))),
            ("When did the party begin?", "The party began at", "six", ".",
                Page(Place.Party, Clock(6, 0, 120, 40, 760), Friend("pip", -560, Pose.PointUp, 1.2f),
                    Until(AsOne(), Snake(680, Pose.Cheer, 1.2f, wears: "👒"), Pic("🎉", -160, 330, 260).Comes(.2f)))),
            ("What did Bear say to Fox?", "Bear told him to bring a", "snake", ".",
                Page(Place.Meadow, ThroughTheHose().At(0, -60), Until(Thinks("❓", 0, 200, 400), Snake(20, Pose.Cheer, 1.2f, -380)))),
            ("What did Panda bring?", "Panda came with two hundred", "sticks", ".",
                Page(Place.Street,
                    Until(AsOne(Friend("panda", 0, Pose.Hold, 1.1f), Sticks(0, -30, 15), Sticks(560, -280), Friend("🐕", -600, Pose.Sit, 1.1f)), Friend("panda", 0, Pose.Head, 1.1f),
                        Friend("🐕", -600, Pose.Cheer, 1.2f), Pic(Stick, -600, -200, 460).Floating(), Friend("🐕", 560, Pose.Cheer, 1.2f), Pic(Stick, 560, -200, 460).Floating(),
                        Sticks(0, -330, 5)))),
            ("What mistake did Fox make?", "He heard it", "wrong", ".",
                Page(Place.Forest, Friend("fox", -200, Pose.Ears, 1.1f), Bee(100, 160, 260), Until(Thinks("🍰", 560, 160, 560), Thinks("🐍", 560, 160, 560).Wobbles(5, .1f)))),
        ];
        // Square brackets mark what is to be typed: the second row becomes "The party began at
        // [six]." The boards come back as the result, the typing fields and the button that sends
        // them through the out parameters.
        var boards = TypingBoards([.. asked.Select(a => $"{a.Before} [{a.Answer}]{a.After}")], out var fields, out var send);
        // Each sentence has one bracket, so f[0] is its whole answer; the field of a second
        // bracket wouldn't get into lineEdit. The button's own child "wrong" is looked up here, so
        // this has to come after TypingBoards.
        send.Add(new C_Btn_Submit { x_Obj = send["wrong"], lineEdit = [.. fields.Select(f => f[0].Node)] });
        // These lists, lineEdit and obj are cut from the same rows in the same order, so one index
        // means one question in each of them. rightSound speaks the full sentence without
        // brackets, such as "He heard it wrong."
        var part = new C12_L05_V3quiz
        {
            answer = [.. asked.Select(a => a.Answer)],
            question = Spoken(asked.Select(a => a.Line)),
            rightSound = Spoken(asked.Select(a => $"{a.Before} {a.Answer}{a.After}")),
            erro = "fx:ding",
            submit = send,
        };
        // Picture and board are joined by position. Zip stops silently at the shorter list, so a
        // missing board would cost a question and raise no error.
        part.obj = [.. asked.Zip(boards, (a, board) => new Node("question") { With = { a.Page, board } }.Fill())];
        // Picture and board vanish together, as they share a node, and only the first question is
        // seen at the start.
        foreach (var later in part.obj.Skip(1)) later.Hide();
        // One button serves all five questions, so it stands beside them: inside one of them it
        // would be hidden along with it.
        return On(Place.Garden, Scene(part, [.. part.obj, part.submit]));
    }

    /// <summary>
    /// The first four lines carry Mei's message, and the last three ask about it. Then Mum speaks,
    /// and a quiz of three questions follows her.
    /// </summary>
    public Node V4()
    {
        (string Who, string Line)[] told =
        [
            ("mei hungry", "Jun, I'm hungry!"),
            ("jun laughs", "Please repeat that. It tickles!"),
            ("jun", "She said that she was hungry. Or did I mishear?"),
            ("fox effort", "I'll pass it on!"),
            ("mei", "What did Jun ask me to do?"),
            ("mei", "And how did I feel?"),
            ("mei", "What did Fox do with my message?"),
        ];
        // The order counts twice. As signs the words take the first three looks by position, and
        // as answers they belong to the last three lines: "repeat" is what Jun asked, "hungry" how
        // Mei felt, "pass it on" what Fox did.
        string[] words = ["repeat", "hungry", "pass it on"];
        // Has to exist before the buttons, since each of them calls this object's buttonCallBack.
        var part = new C12_L05_V4 { introSectionCount = 3, isButtonGroup = true, answerList = words };
        // The group "turns" below holds seven pictures, one for each of these lines: talking and
        // six views. A line added to the list needs a view at the same position.
        Tell(part, told);
        // Her words run along the string, from mouth to ear.
        static Node StringBetween() => Stroke("M -380 20 Q 0 60 340 -70", 16, Color.Red);
        // Made anew at each call, as the talking picture and the quiz both need a pair. The quiz
        // page shows the tins without their string, which comes with the right Spot, so the page
        // doesn't give its answer away.
        static Node Tins() => AsOne(Pic(Tin, -440, -10, 190).Turned(-90), Pic(Tin, 400, 80, 190).Turned(90));
        // The string is listed first, so friends and tins lie in front of it. It runs from -380 to
        // 340, and the tins stand 60 beyond either end, at -440 and 400; whoever moves one has to
        // move the other.
        Node talking = Group("friends", 0, 0, 0, 0,
            StringBetween(), Friend("mei", -620, Pose.Whisper, 1.2f, -400).FacingRight().Feels(Feeling.Hungry), Friend("jun", 620, Pose.Listen, 1.2f, -400), Tins(), Pic("🍲", -260, 120, 200).Moves(200, 160, .2f, 1.6f));
        (Sprite Look, Color Ground)[] looks = [(Repeat, "#DDF1FF"), (Hungry, "#FFE3E6"), (Pass, "#DFF5D3"), (Wrong, "#FFF0C9"), (Answer, "#EDE4FF"), (Thirsty, "#FFF0C9"), (Tired, "#DFF5D3")];
        // The word is both the panel's name and its label. Marks come before ground, picture and
        // word, so they lie beneath them. A sign that stands alone gets x 660; buttons get 0, as
        // AFewAtATime sets them out.
        static Node SignOf(string word, (Sprite Look, Color Ground) sign, float x, params IEnumerable<IPiece?> with) =>
            Panel(word, x, 60, 406, 560, Color.White, [.. with, Box(0, 60, 376, 410, 36, sign.Ground), Pic(sign.Look, 0, 60, 370), Text(word, 72, 0, -210, 390, weight: 800)]);
        // Zip stops at the shorter list: the signs use three looks, the buttons all seven. A
        // button's number is its position here, so "5,6,1" below means thirsty, tired and hungry.
        // The list now has one entry for each line told: 7 - 3 = 4 times the first word for lines
        // that don't ask, then one for each question, and [^2] is the middle one. Signs are 406
        // wide and the step is 426, which leaves 20 between them.
        Node[] signs = [.. words.Zip(looks, (word, look) => Group($"{word} is said", 0, 0, 0, 0, Later("right", SignOf(word, look, 660))))],
            buttons = [.. words.Concat(["mishear", "reply", "thirsty", "tired"]).Zip(looks, (word, look) => SignOf(word, look, 0, RightMark(406, 560), WrongSign(200)).Calls(part.buttonCallBack))];
        // The last three lines ask, and each time other signs stand there.
        var few = new AFewAtATime { things = buttons, now = AFewAtATime.WithOthers(buttons, [.. Enumerable.Repeat(words[0], told.Length - words.Length), .. words]), from = -141, step = 426 };
        // Feelings stand beside a feeling.
        few.now[^2] = "5,6,1";
        // Held in a variable because Instead has to name the very node that stands on the page.
        // The Mum who takes over has the same x, size and height, so only her pose and the pot
        // change.
        var mum = Friend("mum", -560, Pose.Explain, 1.15f, -400);
        // Held in a variable because its cardTransList is read again after the questions are
        // built. The loop that renames each spot's child "right" therefore has to stay behind By.
        var quiz = new C12_L05_v4_quiz();
        // Here, too, the answer is the name of a Spot, capitals included: "Mum" is the choice,
        // while "mum" is the friend who is drawn.
        var asked = By(quiz, () => AskOnPages(Place.Kitchen, "mum",
            new("<by=jun>Mei was hungry, and Mum gave her a spoon. What did Mum cook?", "soup", View(Place.Kitchen, Mood.Day, 1.5f, mum, Table(340, -410, 1140, 190),
                Other("pizza", "🍕", -40, -60, 370), Spot("soup", "🍲", 340, -50, 400, soup => soup.Leaves(.1f), new Instead { of = mum }, Friend("mum", -560, Pose.Hold, 1.15f, -400, "🍲").Feels(Feeling.Happy)), Other("snake", "🐍", 740, -70, 370)),
                "Hot soup for a loud tummy."),
            new("What did the message run along?", "string", View(Place.Playground, Mood.Day, 1.3f,
                Friend("mei", -620, Pose.Whisper, 1.2f, -400).FacingRight(), Friend("jun", 620, Pose.Listen, 1.2f, -400), Tins(),
                Other("slide", "🛝", -270, -215, 370),
                Spot("string", "🧵", 20, -215, 370, thread => thread.Leaves(.1f), StringBetween(), Text("I'm hungry!", 84, -160, 60, 500, weight: 800).Moves(30, 90, .1f, 1.3f)),
                Other("swing", "scenery/swing", 310, -215, 370)),
                "The message ran along the string."),
            new("<by=mei>Who got the message last?", "Mum", View(Place.Kitchen, Mood.Evening, 1.2f,
                Spot("Mum", -560, -60, 420, 660, Friend("mum", -560, Pose.Stand, 1.05f, -390), Friend("mum", -560, Pose.Hold, 1.05f, -390, "🍲")),
                Spot("Fox", 0, -60, 420, 660, Friend("fox", 0, Pose.Stand, 1.05f, -390)), Spot("Jun", 560, -60, 420, 660, Friend("jun", 560, Pose.Stand, 1.05f, -390))),
                "And I can cook.")));
        // Whatever is chosen is marked, right or wrong.
        foreach (var spot in quiz.cardTransList) spot["right"].Name = "selection";
        // Held here because After fills it and isAutoLoad is set on its first page afterwards.
        var teller = new TellsFirst();
        // The quiz comes behind Mum's page. Her pot has its lid on, and she names neither soup nor
        // Mei, so the first question isn't answered too early.
        var after = asked.After(teller, ([("mum friendly", "My reply is hot! Somebody told me that somebody was hungry.")],
            View(Place.Kitchen, Mood.Day, 1.6f, Friend("mum", -260, Pose.Hold, 1.3f, -410, Closed), Friend("fox", 460, Pose.Clap, 1.2f, -410))));
        // data gets its page from After, so this can't move above that call; one page is told,
        // hence index 0.
        teller.data[0].isAutoLoad = true;
        // few stands in one group with the buttons, which are the same nodes that it holds in
        // things. The buttons and the quiz are wrapped in Later, as are the signs inside their
        // groups, so the turns have the stage first.
        return On(Place.Playground, Scene(part,
            Group("stage", 0, 0, 0, 0,
                Group("turns", 0, 0, 0, 0,
                [
                    new TurnsWithSteps(),
                    talking,
                    // Nearer, to each of them in turn.
                    Later(View(Place.Playground, Mood.Day, 1.8f, Friend("jun", 160, Pose.Listen, 1.35f, -450).Feels(Feeling.Laughs), Stroke("M -970 90 Q -480 100 -230 -50", 20, Color.Red), Pic(Tin, -140, 50, 240).Turned(90))),
                    Later(View(Place.Playground, Mood.Day, 1.5f, Together("jun", Pose.Whisper, "fox", -250, 1.15f, -400))),
                    Later(View(Place.Street, Mood.Evening, 1.3f, Friend("fox", -560, Pose.Run, 1.25f, -400).FacingRight().Moves(-120, -400, .2f, 2), Pic("💨", -760, -160, 260))),
                    // Whoever is asked about stands beside the signs.
                    Later(View(Place.Playground, Mood.Day, 1.8f, Friend("jun", -680, Pose.Listen, 1.2f, -410).FacingRight().Feels(Feeling.Laughs))),
                    Later(View(Place.Playground, Mood.Evening, 2, Friend("mei", -680, Pose.Stand, 1.3f, -410))),
                    Later(View(Place.Kitchen, Mood.Evening, 1.3f, Friend("fox", -680, Pose.Whisper, 1.2f, -410).FacingRight())),
                ])),
            signs[0], signs[1], signs[2],
            Later(Group("signs", 0, 0, 0, 0, [few, .. buttons])),
            Later(after)));
    }
}
