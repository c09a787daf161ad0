/*
 * Holds the lesson's data, its painted pictures, the pieces its scenes are built from, and two of
 * its parts, the story in V1 and the quiz in V9. Paint registers the pictures under constant names
 * when the module loads, and scenes ask for them by the same constants. Feast sets the garden,
 * then Cloth and Dish lay the table in front of the figures, because what comes later in a list
 * covers what came before. Noodle draws the outlined line that Trail and several pages of the
 * story use.
 */
namespace Kestova.Camps;

/// <summary>Three guests bring dinner from three countries, and table manners that don't agree.</summary>
public sealed partial class C12_L08 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Dinner around the world", "🍛");

    /// <summary>
    /// Nine entries that count by position: the fifth, sixth, seventh and ninth are the places that
    /// V5, V6, V7 and V9 name in their own calls. Moving an entry would make the two disagree.
    /// </summary>
    public override Place[] Places =>
    [
        Place.LivingRoom,
        Place.Market,
        Place.Kitchen,
        Place.Restaurant,
        Place.Garden,
        Place.Restaurant,
        Place.Castle,
        Place.Castle,
        Place.Park,
    ];

    /// <summary>
    /// Nine as well, in the order of Places. The sixth is the panda that V6 hands to AskOnPages.
    /// </summary>
    public override string[] Hosts => ["mum", "bear", "mum", "panda", "jun", "panda", "mouse", "mouse", "mei"];

    const string Curry = "🍛";

    /// <summary>
    /// The second value is the picture. Curry is a plain emoji; the other six are names that Paint
    /// has to know.
    /// </summary>
    public override Word[] Words =>
    [
        new("curry", Curry),
        new("taco", Taco),
        new("sushi", Sushi),
        new("pass", Pass),
        new("lay the table", Lay),
        new("table manners", Manners),
        new("slurp", Slurp),
    ];

    /// <summary>
    /// V1 speaks these sentences word for word, and V9 asks the first one again, so they change
    /// together.
    /// </summary>
    public override Phrase[] Phrases => ["Have you ever eaten a taco?", "Could you pass me the chopsticks, please?", "In Japan you may slurp your noodles."];

    public override Phrase[] Tale => ["Every guest brings a dish from home, and nobody knows how to eat the others'.", ("So they teach each other.", "curry")];

    /// <summary>
    /// Bare figures without a mood. V1 adds one behind the name, as in $"{Luis} proud", so nothing
    /// else may be appended here.
    /// </summary>
    const string Priya = "👧🏾", Luis = "👦🏽", Yuki = "🧒🏻", King = "🤴🏻";

    /// <summary>
    /// Keys for Sprite.Paint. The scenes use the constants too, so new wording reaches both sides
    /// at once.
    /// </summary>
    const string Pass = "bowl from hand to hand",
        Lay = "Jun lays the table",
        Manners = "Panda with a napkin",
        Slurp = "Yuki and the long noodle",
        Cup = "cup with a crown",
        Candlestick = "candlestick", Knife = "knife beside a plate", EmptyCup = "cup without tea", Taco = "taco from Mexico", Sushi = "rice with a fish on it", Cucumber = "rice with cucumber on it", Bib = "napkin round a neck";

    static readonly Color noodle = "#F7CF72";

    /// <summary>
    /// The runtime calls this once, before the module's ordinary code runs, so the pictures are
    /// known before a scene asks for one. For that it has to stay static, without parameters and at
    /// least internal. Sprite.Paint gets a function that makes the nodes, not the finished nodes.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Knife, () => [Cut("M -34 0 L -34 -320 Q 60 -290 60 -120 L 46 0 Z", 16, "#F1F5FC", "#AEBACF").At(0, 20), Box(4, -130, 76, 290, 36, "#9AA7C2", "#6F7C9C")]);
        // The handle is an empty oval with a thick edge. It comes first, so the body covers the
        // side that reaches into the cup; rim and dark inside come last.
        Sprite.Paint(EmptyCup, () =>
        [
            Oval(200, -30, 200, 210, Color.Clear).Edged(42, "#F2605B"), Cut("M -230 0 Q -220 330 -90 370 L 90 370 Q 220 330 230 0 Z", 20, "#FF8A80", "#D94B4B").At(0, 130),
            Oval(0, 130, 470, 130, "#FFD9D4", "#F7B3AC"), Oval(0, 118, 400, 90, "#C94444", "#E86F68"),
        ]);
        // Three layers: the back of the shell, the filling, and the front, which hides the lower
        // ends of the filling. The angle runs from left to right along an arc; i = 5 gives half of
        // pi, the top, at x 0 and y 90. Steps 1, 4, 7 and 10 add a red oval to their green one,
        // the other seven a yellow strip turned by i * 41.
        Sprite.Paint(Taco, () =>
        [
            Cut("M -280 130 Q -270 -170 20 -190 Q 270 -170 285 110 Z", 30, "#E9A83E", "#C07F24").At(0, -40),
            // It's so full that everything looks over its rim.
            .. Enumerable.Range(0, 11).Select(i => (Angle: MathF.PI * (1 - (i + .5f) / 11), i)).SelectMany(at => new[]
            {
                Oval(MathF.Cos(at.Angle) * 235, MathF.Sin(at.Angle) * 200 - 110, 120, 110, at.i % 2 == 0 ? "#8FD65C" : "#B5E77F", "#4E9E38"),
                at.i % 3 == 1 ? Oval(MathF.Cos(at.Angle) * 205, MathF.Sin(at.Angle) * 170 - 110, 104, 100, "#FF7A62", "#D6332F") : Box(MathF.Cos(at.Angle) * 200, MathF.Sin(at.Angle) * 168 - 110, 100, 26, 12, "#FFE27A", "#F2B632").Turned(at.i * 41),
            }),
            Cut("M -285 190 Q -270 -90 0 -110 Q 270 -90 285 190 Q 0 225 -285 190 Z", 34, "#FFD374", "#E39A35").At(0, -60),
            .. new[] { (-150, -150, 60), (-40, -60, 44), (110, -130, 70), (180, -200, 40), (-210, -215, 38), (20, -190, 50) }.Select(spot => Oval(spot.Item1, spot.Item2, spot.Item3, spot.Item3 * .6f, "#D98E3360")),
        ]);
        // The slice of salmon has a tail, and lies on its rice as on a sofa.
        static IEnumerable<Node> Rice() =>
        [
            Box(0, -190, 590, 54, 20, "#C98E5C", "#8A5A3C"),
            Box(-10, -90, 430, 190, 90, "#FFFFFF", "#DADFEA"),
            .. InRows(18, 6, 68, 48, -10, -95).Select((at, i) => Oval(at.X + i * 29 % 24, at.Y, 44, 22, "#FFFFFF", "#E9ECF3").Turned(i * 53)),
        ];
        // Rice makes new nodes at each call, so two pictures can use it without sharing any. Its
        // grains shift by i * 29 % 24, which is 0, 5 and 10 for the first three, so they look
        // scattered but come out the same each time. The tail comes before the body, which covers
        // the joint.
        Sprite.Paint(Sushi, () =>
        [
            .. Rice(),
            Cut("M 210 10 L 300 -70 L 290 60 Z", 16, "#FF8A4A", "#E8592A").At(0, 30),
            Cut("M -270 60 Q -270 -100 -20 -110 Q 230 -100 250 40 Q 230 70 190 30 Q -10 -30 -200 60 Q -250 90 -270 60 Z", 26, "#FFA866", "#F0642F").At(0, 20),
            .. SideBySide(4, 84).Select(x => Stroke("M 0 0 Q 30 -40 20 -86", 13, "#FFE3CC").At(x + 30, 42)),
            Oval(-200, 50, 30, 40, Color.Ink), Oval(-194, 60, 10, 12, Color.White),
        ]);
        // The slices are 170 wide but 116 apart, so they overlap. SelectMany finishes one slice
        // with its three ovals before the next, which keeps the rings from mixing.
        Sprite.Paint(Cucumber, () => [.. Rice(), .. SideBySide(4, 116).SelectMany(x => new[] { Oval(x - 10, 30, 170, 170, "#4E9E38", "#2F7A2A"), Oval(x - 10, 34, 138, 138, "#DDF3B0", "#B7DD7C"), Oval(x - 10, 34, 60, 60, "#F3FBDC") })]);
        Sprite.Paint(Bib, () => [Cut("M -200 0 L 200 0 L 130 300 L 0 370 L -130 300 Z", 30, "#FFC2D8", "#F28FB5").At(0, 170), Oval(-230, 180, 120, 80, "#FFC2D8", "#F28FB5"), Oval(230, 180, 120, 80, "#FFC2D8", "#F28FB5")]);
        // The bowl comes last, so the hands seem to hold it from behind.
        Sprite.Paint(Pass, () =>
        [
            Pic("🫲🏻", 190, -110, 300),
            Pic("🫱🏾", -190, -110, 300),
            Pic("soup", 0, 60, 330),
        ]);
        // The table follows Jun and hides what is below its edge; fork and knife then lie on top.
        Sprite.Paint(Lay, () =>
        [
            Friend("jun", 0, Pose.Hold, .95f, -200, holds: "plate"),
            Flat("table", 0, -230, 590, 130, "#B97B4B", 20),
            Pic("fork", -200, -150, 190),
            Pic(Knife, 200, -150, 190),
        ]);
        // This napkin is a shape of its own, white and without the knots of Bib, so changing one
        // leaves the other as it is.
        Sprite.Paint(Manners, () =>
        [
            Friend("panda", 0, Pose.Sit, .98f, -290),
            Cut("M -80 0 L 80 0 L 50 130 L 0 165 L -50 130 Z", 14, Color.White, "#DCE6F2").At(0, 10),
            Pic("fork", -230, -60, 200),
            Pic(Knife, 230, -60, 200),
        ]);
        Sprite.Paint(Slurp, () => [Slurping(Yuki, 0, 1.05f, -290, 190), Pic("🍜", 0, -200, 230)]);
        // The upper edge of the cup is at -60 + 235 = 175, so a crown centred at 180 sits right on
        // it.
        Sprite.Paint(Cup, () => [Pic("🏆", 0, -60, 470), Pic("👑", 0, 180, 330)]);
        // Built from the foot up to the holder. V8's last picture sets a candle on it by fixed
        // numbers, so a new height here has to be followed there.
        Sprite.Paint(Candlestick, () =>
        [
            Oval(0, -230, 380, 90, "#E0B23C"),
            Flat("stem", 0, -70, 70, 330, "#FFCF5A", 30),
            Oval(0, 100, 230, 66, "#FFDE86"),
            Flat("holder", 0, 140, 110, 90, "#E0B23C", 16),
        ]);
    }

    /// <summary>One noodle along this path: it goes through the whole lesson, and round the world.</summary>
    static Node Noodle(string path, float thick = 30) => AsOne(Stroke(path, thick + 10, "#B9782A"), Stroke(path, thick, "#FFDD85", "#F4B84C"));

    // It lies there from one side to the other.
    static Node Trail(float y, float high = 40) => Noodle($"M -1100 0 Q -920 {-high} -740 0 T -380 0 T -20 0 T 340 0 T 700 0 T 1060 0").At(0, y);

    // They eat in the garden, under lanterns.
    static Node Feast(Mood hour, float zoom, float x, params IEnumerable<IPiece?> with) => View(Place.Garden, hour, zoom, x, 60 * zoom, [.. Feasts.Lanterns(x * .2f), .. with]);

    // The table is so long that nobody sees its ends.
    static Node Cloth() => AsOne(Box(0, -470, 1980, 230, 0, "#E8604F", "#B93A3F"), AsOne(SideBySide(14, 150).Select(x => Oval(x, -355, 162, 96, "#FFFFFF", "#F0DDE6"))), Box(0, -325, 1980, 62, 0, "#FFFFFF"));

    /// <summary>
    /// The picture is raised by .42 of its size, so large and small dishes stand on about the same
    /// line: size 400 is centred at -167, size 300 at -209. The flat oval beneath is a shadow that
    /// grows with the dish.
    /// </summary>
    static Node Dish(Sprite dish, float x, float size) => AsOne(Oval(x, -330, size * .8f, size * .1f, "#8A4A5A40"), Pic(dish, x, -335 + size * .42f, size).Floating());

    /// <summary>
    /// Twelve pages, evening for the first five and night from the sixth on. At the table the
    /// figures come first, then Cloth, then the dishes, so that the cloth hides their legs. Speaks
    /// lends the three emoji guests a voice; V5 uses the same voices for their replies, so a change
    /// belongs in both.
    /// </summary>
    public Node V1() => Story(
        ([("mum happy", "Welcome! What have you brought from home?")],
            Feast(Mood.Evening, 1.2f, 100,
                Noodle("M 0 0 C 60 170 170 120 300 190").At(800, -190),
                Friend(Priya, -70, Pose.Hold, 1.25f, -410, Curry), Friend(Luis, 320, Pose.Hold, 1.25f, -410, Taco), Friend(Yuki, 710, Pose.Hold, 1.25f, -410, "🍜"),
                Friend("mum", -610, Pose.Wave, 1.4f, -500))),
        ([(Priya, "A curry from India. It's only a little hot!")],
            Feast(Mood.Evening, 1.5f, -300,
                Friend(Priya, -640, Pose.Explain, 1.5f, -450), Friend("fox", 500, Pose.Shout, 1.6f, -480).Feels(Feeling.Spicy), Cloth(), Dish(Curry, -270, 400),
                Pic("soft light", 60, -60, 700).Appears(1), Dish("🕯️", 60, 330), Pic("🔥", 240, 60, 260).Turned(-100).Comes(.5f))),
        ([($"{Luis} proud", "Tacos from Mexico! Have you ever eaten a taco?")],
            Feast(Mood.Evening, 1.9f, 500,
                Friend("fox", 660, Pose.Think, 1.3f, -400).Feels(Feeling.Hungry), Friend(Luis, -430, Pose.Point, 1.9f, -600).FacingRight(), Cloth(), Dish(Taco, 60, 380), Dish(Taco, 330, 380), Dish(Taco, 200, 440))),
        ([("fox surprised", "No, never! Where did the inside go?")],
            Feast(Mood.Evening, 1.7f, -100,
                Friend("fox", -330, Pose.Hold, 1.7f, -520), Cloth(), Pic(Taco, -330, -130, 360).Turned(-180),
                Friend("mouse", 440, Pose.Shoulders, 1.15f, -350).Feels(Feeling.Surprised), Pic("🥬", 440, 205, 270), Pic("🍅", 550, 280, 160), Pic("🧀", 340, 300, 150))),
        ([(Luis, "Turn your head, not the taco!")],
            Feast(Mood.Evening, 1.5f, 300,
                Friend(Luis, -670, Pose.Eat, 1.4f, -470, Taco).Turned(14), Friend("fox", -40, Pose.Eat, 1.25f, -450, Taco).Turned(14), Friend("bear", 610, Pose.Eat, 1.25f, -450, Taco).Turned(14), Cloth())),
        ([(Yuki, "This is sushi from Japan. And this is one very long noodle!")],
            Feast(Mood.Night, 1.3f, -200,
                Friend(Yuki, -60, Pose.Cheer, 1.55f, -480), Cloth(), Dish(Sushi, -590, 560),
                Noodle("M 0 0 C 60 -120 150 60 240 20 S 420 -60 620 20").At(560, -230), Dish("🍜", 500, 520))),
        ([("bear happy", "Could you pass me the chopsticks, please? Thank you!")],
            Feast(Mood.Night, 1.6f, 400,
                Friend("bear", -420, Pose.Beg, 1.6f, -500).FacingRight(), Friend("panda", 640, Pose.Point, 1.3f, -430), Cloth(), Dish("🍜", -760, 330),
                Friend("mouse", 400, Pose.Carry, .95f, -350, "🥢").Walks(60, .3f))),
        ([($"{Yuki} content", "Sluuurp!")],
            Feast(Mood.Night, 2, 0,
                Noodle("M 0 0 C 300 40 560 -160 430 -330 S 60 -400 -60 -470 S 520 -500 1000 -230", 26).At(0, -230),
                Slurping(Yuki, 0, 1.8f, -560, 360), Cloth(), Dish("🍜", 0, 330))),
        ([("grandma surprised", "What table manners!")],
            Feast(Mood.Night, 1.8f, -500,
                Friend(Yuki, -600, Pose.Mouth, 1.4f, -480).Feels(Feeling.Shy).FacingRight(), Friend("grandma", 260, Pose.Shoulders, 1.5f, -530), Cloth(),
                Noodle("M -700 60 C -560 -160 -420 -460 -230 -400 S -130 -560 0 -540 S 210 -400 230 -230 S 330 130 260 260", 26).At(260, -60))),
        ([($"{Yuki} friendly", "In Japan you may slurp your noodles. It means \"thank you, they're good\".")],
            View(Place.Restaurant, Mood.Night, 1.4f,
                Pic("🏮", -230, 380, 230), Pic("🏮", 330, 400, 230), Friend("👨🏻‍🍳", 620, Pose.Clap, 1.05f, -430), Slurping("👴🏻", -560, 1.3f, -470), Slurping(Yuki, 60, 1.5f, -470),
                Cloth(), Dish("🍜", -560, 300), Dish("🍜", 60, 300), Pic("💛", 330, 130, 200).Comes(.6f))),
        ([("grandma happy", "Then I'll say thank you, too. Sluuuurp!")],
            Feast(Mood.Night, 1.9f, 200,
                Slurping("grandma", -80, 1.6f, -600, 360), Cloth(), Dish("🍜", -80, 330), Friend("mouse", 560, Pose.Clap, 1, -350))),
        ([("fox surprised", "But where does Yuki's noodle end? Come on, let's follow it!")],
            View(Place.Hills, Mood.Night, 1.2f,
                Pic("🌕", 420, 330, 300), AwayOverTheHills(), Friend(Yuki, 130, Pose.Beckon, .8f, -190), Friend("fox", -560, Pose.PointUp, 1.6f, -510).FacingRight())))
        .Speaks(Priya, with: "mei").Speaks(Luis, with: "jun").Speaks(Yuki, with: "pip");

    // From the near corner to the moon.
    static Node AwayOverTheHills()
    {
        // Gives the point of the noodle for far from 0, near us, to 1, far away. It starts at
        // about x 1212 and y 480 and ends at 430 and 10, below the moon; y grows downwards in a
        // path. The swing shrinks with distance, from 1300 to about 429 halfway. By then three
        // quarters of the climb is done, at y 127.5, so the rest looks flat and distant.
        static string At(float far) => Point(MathF.Sin(1.2f + far * 11) * 1300 * MathF.Pow(1 - far, 1.6f) + far * 430, 480 - far * (2 - far) * 470);
        // A stroke has one width, so the noodle is cut into sixty short ones that get thinner: 52
        // at the start, 17.5 in the middle, about 6 at the end. The brown edge is drawn whole
        // before the yellow. Taken piece by piece, the next brown bit would cut across the yellow
        // one before it.
        return AsOne(new[] { (Color: "#B9782A", Wider: 1.3f), (Color: "#FFD06E", Wider: 1) }.SelectMany(edge => Enumerable.Range(0, 60).Select(i => Stroke($"M {At(i / 60f)} L {At((i + 1) / 60f)}",
            (6 + 46 * MathF.Pow(1 - i / 60f, 2)) * edge.Wider, edge.Color))));
    }

    /// <summary>
    /// Ten questions, and a counter of ten bowls beside them. The loop at the end runs to the
    /// number of questions, so adding a page means raising its limit too.
    /// </summary>
    public Node V9()
    {
        // Inside this method it hides the Ask that Dinner and V8 use for their problems. It hands
        // null to ToRead where V6 gives a spoken reply, so these pages answer with pictures alone.
        // The right word must be one of the choices to the letter, as with "slurp!" and its mark.
        static QuestionPage Ask(string word, string[] words, string line, Node place, params IReadOnlyList<IPiece?> happens) => ToRead(word, words, line, null, place, happens);
        // Makes new bowls at each call, because the last question needs them twice: in its view,
        // and again in front of the helpers who come in.
        static Node Dirty() => AsOne(Dish("plain-bowl", -230, 230), Dish("plate", 80, 230), Dish("plain-bowl", 390, 230));
        // Three nodes that leave after the answer. They are kept here because Instead has to name
        // the same node that the view shows.
        var (chopsticks, begs, full) = (Dish("🥢", 250, 260), Friend("panda", -460, Pose.Beg, 1.4f, -470).FacingRight(), Friend(Yuki, -260, Pose.Shrug, 1.7f, -540));
        // What follows the view appears with the answer and lies in front of it, so a newcomer at
        // the table brings a new Cloth and new dishes. Where Instead is used, the newcomer takes
        // over the x and y of the one who left, as Panda does at -460 and -470; otherwise the
        // figure would jump. The clock shows 5:55 because the sentence says "five to six".
        var quiz = AskOnPages(new C12_L08_V9(), Place.Park,
            Ask("curry", ["ice cream", "curry", "toast", "salad"], "Priya has been cooking it for three hours. What is it?",
                View(Place.Kitchen, Mood.Evening, 1.6f, Friend(Priya, -420, Pose.Cook, 1.6f, -480)), Pic(Curry, 190, -130, 600).Comes(.1f)),
            Ask("Yes, I have.", ["Yes, I am.", "Yes, I can.", "Yes, I have.", "Yes, I do."], "Have you ever eaten a taco?",
                View(Place.Desert, Mood.Day, 1.3f, Trail(-120), Friend(Luis, -500, Pose.Ask, 1.5f, -470)), Friend("fox", 170, Pose.Eat, 1.6f, -480, Taco).Comes(.1f)),
            Ask("May I have them?", ["Go away!", "May I have them?", "Give!", "Throw them!"], "The chopsticks are at the other end of the table. What do you say?",
                Feast(Mood.Evening, 1.5f, 200, Friend("bear", 260, Pose.Stand, 1.4f, -470), begs, Cloth(), chopsticks), new Instead { of = chopsticks }, new Instead { of = begs },
                Friend("panda", -460, Pose.Eat, 1.4f, -470, "🥢"), Cloth(), Pic("❤️", -120, 330, 200).Comes(.3f)),
            Ask("slurp", ["pass", "fold", "slurp", "lay"], "In Japan you may do this with noodles. It's loud!",
                View(Place.Restaurant, Mood.Night, 1.6f, Pic("🏮", -640, 300, 260), Pic("🏮", 330, 300, 260), Cloth(), Dish("🍜", -130, 400)), Slurping(Yuki, -130, 1.6f, -480).Comes(.1f), Cloth(), Dish("🍜", -130, 330)),
            Ask("lay the table", ["lay the table", "lay an egg", "lie down", "go to bed"], "It's five to six, and the plates are still in the cupboard.",
                View(Place.Kitchen, Mood.Day, 1.3f, Clock(5, 55, -520, 200, 400), Friend("jun", 60, Pose.Shrug, 1.35f, -330), Linen()), Laid(-560, -230, 290).Comes(.1f), Laid(-20, -230, 290).Comes(.3f)),
            Ask("sushi", ["pancakes", "soup", "tacos", "sushi"], "Cold rice, and some fish on top.",
                View(Place.Snow, Mood.Evening, 1.4f, Trail(-130), Friend("🐧", -480, Pose.Hold, 2, -430, "🍚")), Pic(Sushi, 190, -100, 620).Comes(.1f)),
            Ask("table manners!", ["table tennis!", "tablets!", "table manners!", "tables!"], "Panda says \"please\" and \"thank you\". What good …",
                Hall(1.2f, 0, Friend(King, 210, Pose.Stand, 1.25f, -480), Friend("panda", -510, Pose.Beg, 1.4f, -470).FacingRight()), Pic("💛", -160, 330, 260).Comes(.1f), Friend("mouse", -130, Pose.Clap, .75f, -440).Comes(.3f)),
            Ask("taco", ["map", "taco", "newspaper", "blanket"], "It's folded, it's from Mexico, and it's delicious.",
                View(Place.Desert, Mood.Night, 1.6f, Friend(Luis, -420, Pose.Hold, 1.6f, -500, "🇲🇽")), Pic(Taco, 170, -130, 640).Comes(.1f)),
            Ask("slurp!", ["splash!", "crash!", "slurp!", "achoo!"], "Yuki's bowl is empty again. What did we hear?",
                Feast(Mood.Night, 1.8f, -300, full, Cloth(), Dish("plain-bowl", 190, 400)), new Instead { of = full }, Slurping(Yuki, -260, 1.7f, -540, 200), Cloth(), Dish("plain-bowl", 190, 400)),
            Ask("everybody", ["nobody", "the cat", "the king", "everybody"], "All of us have eaten, so all of us will help. Who's going to wash up?",
                Feast(Mood.Night, 1.3f, 300, Friend("dad", -540, Pose.Head, 1.1f, -480).Feels(Feeling.Worried), Cloth(), Dirty()),
                Friend("fox", -120, Pose.Hold, 1.2f, -470, "towel").Comes(.1f), Friend("panda", 290, Pose.Hold, 1.2f, -470, "towel").Comes(.2f), Cloth(), Dirty(), Pic("🫧", -240, 330, 260).Comes(.3f), Pic("🫧", 160, 380, 260).Comes(.4f)));
        // Each answer leaves a dirty bowl, and at last the noodle has been round the world.
        for (var i = 1; i <= 10; i++) quiz.Add(Group($"bowl {i}", -860, -440 + i * 50, 0, 0, Pic("plain-bowl", 0, 0, 190)).With(answer: i));
        // The last picture: the noodle hangs between Yuki and Grandma, who start at -480 and 500
        // and move to -300 and 300, closer together. The cloth and the globe come after them, so
        // the two stay behind the table as they move.
        return WithCounter(quiz, Feast(Mood.Night, 1.6f, 0,
            Noodle("M -420 0 Q 0 260 420 0", 30).At(0, 20), Friend(Yuki, -480, Pose.Shoulders, 1.6f, -520).FacingRight().Feels(Feeling.Surprised).Moves(-300, -520, .6f, 1.4f),
            Friend("grandma", 500, Pose.Shoulders, 1.4f, -540).Feels(Feeling.Surprised).Moves(300, -540, .6f, 1.4f), Cloth(), Dish("🌍", 0, 300)))
            .Ends("pip", "It went round the world, and you had the other end, Grandma!");
    }
}
