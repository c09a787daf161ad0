/*
 * Holds the lesson's words, phrases, places and hosts, paints its pictures and builds the story
 * and exercises V1 to V4. Paint registers drawings under string names when the module loads, and
 * the word list and the scenes refer to them by those names. Small builders such as Television,
 * Net and Thrown return nodes, which V1 to V4 put together into scenes. V3 and V4 share a spelling
 * game: IsGap decides which letters are missing, Thrown offers them on balls, and WithFewGaps
 * writes hints to match. V2 runs on numbers for channel, hour and sport instead.
 */
using static Kestova.Camps.Views;

namespace Kestova.Camps;

/// <summary>Six friends want four channels, and then the power goes off.</summary>
public sealed partial class C12_L11 : Lesson
{
    public override (string Title, string Emoji) Cover => ("What's on TV tonight?", "📺");

    /// <summary>
    /// Goes by position, like Hosts: the first entry is for V1, the ninth for V9. V2 plays in the
    /// kitchen, V3 in the garden and V4 in the park, as listed here. Both lists have nine entries
    /// and must grow or shrink together.
    /// </summary>
    public override Place[] Places =>
    [
        Place.LivingRoom,
        Place.Kitchen,
        Place.Garden,
        Place.Park,
        Place.Garden,
        Place.Circus,
        Place.Mountains,
        Place.Theatre,
        Place.Garden,
    ];

    public override string[] Hosts => ["owl", "owl", "jun", "mei", "zarir", "mei", "owl", "zarir", "rabbit"];

    const string Gymnast = "🤸";

    public override Word[] Words =>
    [
        new("channel", Channel),
        new("programme", Programme),
        new("tonight", Tonight),
        new("gymnastics", Gymnast),
        new("tennis", Ball),
        new("likely", Likely),
        new("winner", Winner),
        new("loser", Loser),
        new("opinion", Opinion),
    ];

    public override Phrase[] Phrases =>
    [
        "It is going to show gymnastics, tennis, badminton, and basketball tonight.",
        "Who is the likely winner?",
        "In my opinion, it's Rabbit.",
    ];

    public override Phrase[] Tale => ["Six friends, one television, four sports.", "While they argue, the power goes off, and they go out and play."];

    /// <summary>
    /// Names under which Paint registers the pictures, worded as descriptions. They work as keys,
    /// so two pictures can't share one, and a scene should use the constant rather than repeat the
    /// text.
    /// </summary>
    const string
        Channel = "button for channel 1",
        Programme = "Panda cooks from 7 to 8",
        Tonight = "moon over a house",
        Likely = "Fox under a dark cloud",
        Winner = "Rabbit and the cup",
        Loser = "Fox shakes her hand",
        Opinion = "two different bubbles",
        Ball = "yellow ball", Handstand = "rabbit on her hands", Shuttle = "ball with feathers", Racket = "red racket";

    /// <summary>
    /// Runs by itself once, before ordinary code of the module, so the names are known before a
    /// scene asks for them. The language demands a static method without parameters or result that
    /// is at least internal. The nodes are built inside lambdas, which leaves it to Sprite.Paint
    /// when that happens.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Channel, () =>
        [
            Box(0, 0, 580, 580, 130, Color.Blue, Color.Blue.Darker(.25f)),
            Text("TV", 170, 0, 150, 500, color: Color.White, weight: 800), Text("1", 480, 0, -95, 500, 640, color: Color.White, weight: 800),
        ]);
        Sprite.Paint(Programme, () => [Framed("#FFF1C9", Friend("panda", -130, Pose.Cook, 1, -360), Text("7–8", 150, 165, 205, 260, color: Color.Blue, weight: 800))]);
        Sprite.Paint(Ball, () =>
        [
            Oval(0, 0, 570, 570, "#E4F552", "#A9CB22"),
            Stroke("M -215 -175 Q -40 0 -215 175", 30, Color.White),
            Stroke("M 215 -175 Q 40 0 215 175", 30, Color.White),
        ]);
        Sprite.Paint(Tonight, () => [Flat("sky", 0, 0, 590, 590, "#25305A", 60), Pic("🌙", 120, 130, 270), Pic("🏠", -60, -130, 330)]);
        Sprite.Paint(Likely, () => [Framed("#CFE0F2", DarkCloud(60, 190, 1.15f), Friend("fox", 70, Pose.Shelter, .85f, -400))]);
        // The y of a friend is that of the feet. Here they are at 290, near the top of a picture
        // about 590 high, and the half turn lets the body hang down from them. Others who stand on
        // their hands are made in the same way, with a y high above the ground.
        Sprite.Paint(Handstand, () => [Friend("rabbit", 0, Pose.WakeUp, 1.15f, 290).Feels(Feeling.Happy).Turned(-180)]);
        // Seven feathers fan out from about (0, -150). One with a turn of 38 has its middle at x =
        // sin 38° × 260 = 160 and y = -150 + cos 38° × 230 = 31, and is turned by -38 to point
        // away from the cork. The outer ones come first and the upright one last, so that it lies
        // on top. Cork and band follow to cover the lower ends.
        Sprite.Paint(Shuttle, () =>
        [
            // A skirt of feathers in a cork.
            .. new[] { -38f, 38, -25, 25, -12, 12, 0 }.Select(turn => Group("feather", MathF.Sin(turn * MathF.PI / 180) * 260, -150 + MathF.Cos(turn * MathF.PI / 180) * 230, 0, 0,
                Cut("M 0 -230 Q 100 -170 84 0 Q 60 170 0 230 Q -40 150 -50 0 Q -60 -150 0 -230 Z", 10, "#FFFFFF", "#9DB4DC"), Stroke("M 0 -200 V 230", 8, "#A9B9D8")).Turned(-turn)),
            Stroke("M -104 0 Q 0 46 104 0", 16, "#E5484D").At(0, 40), Stroke("M -76 0 Q 0 40 76 0", 14, "#E5484D").At(0, -40),
            Oval(0, -195, 190, 180, "#F6E3B8", "#D9B879"), Box(0, -140, 184, 40, 18, "#E5484D", "#B9303C"),
        ]);
        // Its ball has just been hit.
        Sprite.Paint(Racket, 512, canvas =>
        {
            // The clip must be set before the drawing, as it affects only what comes after it.
            // Skia takes left, top, right and bottom, with y running down, so a patch 190 wide and
            // 140 high at the left edge stays empty while the rest of the emoji is drawn.
            canvas.ClipRect(new(0, 190, 190, 330), SkiaSharp.SKClipOperation.Difference, antialias: false);
            ((Sprite)"🎾").Paint(canvas, new(0, 0, 512, 512));
        });
        Sprite.Paint(Winner, () => [Friend("rabbit", 0, Pose.Hold, 1.05f, -290, holds: "🏆")]);
        Sprite.Paint(Loser, () => [Together("fox", Pose.ShakeHands, "rabbit", 0, .85f, -280), Pic("🏆", -215, -150, 190)]);
        // The second bubble mirrors the first through the centre, (-95, 115) to (95, -115), and so
        // do the small ones. Each animal sits 10 above the middle of its own bubble, hence 125 and
        // -105.
        Sprite.Paint(Opinion, () =>
        [
            Oval(-95, 115, 400, 360, "#CDE6FF", "#8FBDF0"), Oval(-250, -70, 80, 80, "#CDE6FF", "#8FBDF0"), Pic("🐱", -95, 125, 290),
            Oval(95, -115, 400, 360, "#FFE9A8", "#F3C95B"), Oval(250, 70, 80, 80, "#FFE9A8", "#F3C95B"), Pic("🐶", 95, -105, 290),
        ]);
    }

    /// <summary>
    /// A square of 590 with round corners that cuts off what sticks out. Its lower edge is at -295,
    /// so a friend with feet at -400 is seen without them. The ground comes before the contents and
    /// so lies behind them.
    /// </summary>
    static Node Framed(Color ground, params IEnumerable<Node> seen) => Group("", 0, 0, 590, 590, [new Mask { Radius = 60 }, Box(0, 0, 590, 590, 0, ground), .. seen]);

    /// <summary>It hasn't rained yet.</summary>
    static Node DarkCloud(float x, float y, float size) => AsOne(
        Oval(-170, -20, 250, 170, "#8490AE", "#59637F"), Oval(170, -20, 250, 180, "#8490AE", "#59637F"), Oval(-60, 40, 270, 220, "#98A3BF", "#59637F"), Oval(90, 25, 240, 190, "#8E99B6", "#59637F"),
        Oval(0, -50, 420, 120, "#6B7592", "#59637F")).At(x, y).Sized(size);

    /// <summary>
    /// What is seen counts its coordinates from the middle of the screen, not from the stage. The
    /// screen is 520 by 410, so its lower edge is at -205, and the mask cuts off the rest. The size
    /// scales case and contents together: 1.25 makes the case of 590 about 738 wide.
    /// </summary>
    static Node Television(float x, float y, float size, Color screen, params IEnumerable<Node> seen) => Group("television", x, y, 0, 0,
        Box(0, -275, 330, 40, 16, "#3D4457"),
        Box(0, -10, 590, 480, 60, "#7583D8", "#4A57A8"),
        Group("screen", 0, -10, 520, 410, [new Mask { Radius = 36 }, Box(0, 0, 520, 410, 0, screen), .. seen])).Sized(size);

    /// <summary>A small television on which somebody is at it: gymnastics, tennis, badminton, basketball, or what Zarir likes.</summary>
    static Node OnScreen(int programme, float x, float y, float size = 1, float from = 0) => Group("set", x, y, 0, 0,
        Box(0, 0, 500, 312, 44, "#7583D8", "#4A57A8"),
        Group("screen", 0, 0, 450, 262, new Mask { Radius = 28 }, Box(0, 0, 450, 262, 0, "#232B4A"), AsOne(
        [
            Box(0, 0, 450, 262, 0, Pastels[programme % 5]),
            .. programme switch
            {
                0 => [Pic(Handstand, -100, 0, 255).Wobbles(9, .2f).Wobbles(9, 1.2f), Friend("mouse", 125, Pose.Cheer, .55f, -250)],
                1 => [Friend("fox", -110, Pose.Cheer, .6f, -290), Pic(Ball, 120, -40, 130).Bobs(0, 70, .2f, .4f)],
                2 => [Friend("panda", -110, Pose.Cheer, .6f, -290), Pic(Shuttle, 120, -30, 170).Bobs(0, 60, .2f, .5f)],
                3 => [Friend("bear", -110, Pose.Cheer, .6f, -290), Pic("🏀", 120, -40, 150).Bobs(0, 70, .2f, .3f)],
                4 => [Pic("🍌", 0, 0, 230).Wobbles(12, .3f)],
                _ => new Node[] { Friend("zarir", 0, Pose.Wave, .75f, -370) },
            },
        ]).Appears(from))).Sized(size);

    /// <summary>
    /// Counts from zero, so the third, sixth and ninth letters are gaps: tennis becomes te_ni_.
    /// Hints and balls both ask here, which keeps them in agreement. A word of fewer than three
    /// letters has no gap.
    /// </summary>
    internal static bool IsGap(int letter) => letter % 3 == 2;

    /// <summary>The letters that this word lacks, on balls or whatever is thrown here, in no order and with some that it doesn't need.</summary>
    static Node Thrown(string word, Sprite ball, int gap = 0)
    {
        char[] missing = [.. word.Where((_, i) => IsGap(i)).Distinct()];
        // Adds letters that aren't missing, at least one and enough for three in all. Tennis lacks
        // n and s and gets e; basketball lacks s, t and l and gets e as a fourth. The remainder of
        // 13 mixes them in the same way each time: for tennis e gives 2, s 7 and n 8, so the order
        // is e, s, n.
        char[] letters = [.. missing.Concat("eatsoni".Except(missing).Take(Math.Max(1, 3 - missing.Length))).OrderBy(letter => (letter + word.Length) * 5 % 13)];
        var size = letters.Length > 3 ? 175 : 225;
        // The balls stand below each other at x = 790. Three of 225 are at 272, 42 and -188; four
        // have to be smaller, 175, and are at 278, 98, -82 and -262. There 175 / 9 is cut to 19,
        // because both are whole numbers.
        return AsOne(letters.Select((letter, i) => Thrown($"{letter}", $"{letter}", gap, ball, 790, 297 - size / 9 - i * (size + 5), size).Bobs(0, 16, .2f + i * .3f, 1)));
    }

    /// <summary>
    /// What is typed and what is shown may differ: a biscuit with the sign 1 carries the whole word
    /// one. The gap is the number, from zero, of the missing word that the letters are for. The
    /// clear shape gives the button an area without being seen.
    /// </summary>
    static Node Thrown(string letters, string sign, int gap, Sprite ball, float x, float y, float size) =>
        Group(letters, x, y, size, size, new Shape { Color = Color.Clear }, new Button(), new ThrownLetter { letters = letters, gap = gap }, Signed(sign, ball, 0, 0, size));

    static Node Signed(string sign, Sprite ball, float x, float y, float size) =>
        AsOne(Pic(ball, x, y, size), Oval(x, y, size * .58f, size * .58f, "#FFFFFF", "#FFF1D0"), Text(sign, size * .51f, x, y + 8, size * .58f, color: Color.Red, weight: 800));

    /// <summary>Every third letter of a word is missing, and the others help. Of the number of a channel only the first one is there.</summary>
    static Node WithFewGaps(WrittenSentences part, Node scene)
    {
        // Pairs fields and words by order alone, and Zip ends with the shorter of the two, so the
        // fields must come in the order of the sheets. The sheets have to be filled before this
        // runs, which is why the finished scene is passed in. Weather gets we_th_r. Three gets
        // t____, since a single biscuit brings the whole number; eight isn't in Numbers and gets
        // ei_ht.
        foreach (var (field, word) in scene.AllBelow<InputField>().Zip(part.sheets.SelectMany(s => s.words)))
            field.Hint = Numbers.Contains(word) ? word[..1] + new string('_', word.Length - 1) : string.Concat(word.Select((letter, i) => IsGap(i) ? '_' : letter));
        return scene;
    }

    /// <summary>On the grass, with all of the body.</summary>
    static Node Asleep(string who, float x, float size, float ground) =>
        AsOne(Oval(x, ground + 12, 700 * size, 90 * size, "#173A2C66"), Friend(who, x, Pose.Sleep, size, ground).Meant());

    /// <summary>
    /// Goes after those who stand behind it and before those who sit on it, because later nodes
    /// cover earlier ones.
    /// </summary>
    static Node Sofa() => Pic("scenery/sofa", 0, -90, 1750);

    /// <summary>All that one sees of somebody in the dark.</summary>
    static Node Eyes(float x, float y, float size) => AsOne(new[] { -1, 1 }.SelectMany(side => new[]
    {
        Oval(x + side * size * .55f, y, size, size * 1.2f, Color.White),
        Oval(x + side * size * .5f, y - size * .05f, size * .5f, size * .6f, "#10142E"),
    }));

    /// <summary>
    /// Each line has a speaker, a text and a picture of its own. The last two numbers of Moves are
    /// when it begins and how long it takes: the tennis ball flies from .2 for .5, so its next
    /// flight begins at .7. For Zarir's six televisions i runs from 0 to 5: 0 to 3 are the sports,
    /// 4 is the banana, and 5 falls through to Zarir himself. They come .3 apart, from .3 to 1.8.
    /// </summary>
    public Node V1() => PictureForEachLine.Story(new C12_L11_V1(),
    [
        [("owl happy", "There's sport on TV tonight, on four channels!",
            View(Place.LivingRoom, Mood.Evening, 1.25f,
                Friend("bear", -270, Pose.Wave, 1.15f, -210),
                Friend("panda", 290, Pose.Cheer, 1.1f, -210),
                Sofa(),
                Friend("rabbit", -330, Pose.Sit, 1.05f, -400),
                Friend("fox", 350, Pose.Sit, 1.05f, -400),
                Friend("owl", 0, Pose.Hold, 1.2f, -400, holds: "📰"),
                Friend("mouse", 690, Pose.Jump, .75f, -370)))],
        [("rabbit happy", "Gymnastics on channel one! Please!",
            View(Place.LivingRoom, Mood.Evening, 1.6f,
                Television(430, 20, 1.25f, "#CFE8FF", Pic(Gymnast, 0, 0, 360)),
                Pic(Handstand, -440, 20, 860).Wobbles(6, .3f)))],
        [("fox", "No, tennis on two! In my opinion, it's the best sport.",
            View(Place.LivingRoom, Mood.Evening, 1.4f,
                Television(470, 60, 1.45f, "#BFE8A8", Net(0), Pic(Ball, -190, -60, 150).Moves(0, 120, .2f, .5f).Moves(190, -60, .7f, .5f).Moves(0, 120, 1.4f, .5f).Moves(-190, -60, 1.9f, .5f)),
                Friend("fox", -360, Pose.Hold, 1.9f, -800, holds: "remote-control")))],
        [("panda effort", "Badminton, on three!",
            View(Place.LivingRoom, Mood.Evening, 1.2f,
                Television(0, 300, .95f, "#CFE8FF", Pic(Shuttle, 0, 0, 330).Wobbles(20, .2f).Wobbles(20, .9f)),
                Friend("panda", -310, Pose.Pull, 1.35f, -420).AtIt().FacingRight(),
                Friend("fox", 310, Pose.Pull, 1.35f, -420).AtIt(),
                Pic("remote-control", 0, -90, 340).Turned(45).Wobbles(14, .2f)))],
        [
            ("bear", "Basketball!",
                View(Place.LivingRoom, Mood.Evening, 1.5f,
                    Pic("scenery/sofa", -380, -90, 1500),
                    Friend("mouse", -610, Pose.Sit, 1.15f, -400).Feels(Feeling.Surprised),
                    Friend("bear", -190, Pose.Jump, 1.3f, -330),
                    Table(560, -320, 700, 200), OnScreen(3, 560, 20, 1.5f))),
            ("mouse", "You're sitting on me!",
                View(Place.LivingRoom, Mood.Evening, 2,
                    Pic("scenery/sofa", -130, -60, 2000),
                    Friend("mouse", -190, Pose.Sleep, 1.55f, -215).Mirrored().Feels(Feeling.Scared).Meant(),
                    Friend("bear", 60, Pose.Sit, 1.6f, -450))),
            ("zarir", "In my opinion, we need six televisions.",
                View(Place.LivingRoom, Mood.Evening, 1.2f,
                    [
                        .. InRows(6, 3, 470, 330, 240, 130).Select((at, i) => OnScreen(i, at.X, at.Y, .9f).Comes(.3f + i * .3f)),
                        Friend("zarir", -680, Pose.Explain, 1.6f, -620),
                    ])),
            ("fox", "Who sat on the button?",
                View(Place.LivingRoom, Mood.Evening, 1.7f,
                    Pic("scenery/sofa", 260, -90, 1750),
                    Pic("remote-control", 130, -190, 400).Turned(-70),
                    Friend("bear", 360, Pose.Sit, 1.4f, -420).Feels(Feeling.Surprised),
                    Friend("fox", -560, Pose.Shout, 1.7f, -620))),
        ],
        [
            ("mouse scared", "Who has turned off the world?",
                View(Place.LivingRoom, Mood.Night, 1.4f,
                    Flat("dark", 0, 0, 1920, 1080, "#10142E", 0), Eyes(-420, 110, 150), Eyes(260, 190, 120), Eyes(640, -60, 70), Eyes(-20, -150, 50), Eyes(800, 260, 80))),
            ("owl", "The power is off in the whole street.",
                View(Place.LivingRoom, Mood.Night, 1.4f,
                    AsOne(new[] { 1300, 1000, 700, 450 }.Select(wide => Oval(260, -60, wide, wide, "#FFE48A1C"))),
                    Friend("mouse", -420, Pose.Mouth, 1.6f, -560),
                    Friend("owl", 260, Pose.Hold, 1.6f, -600, holds: "🕯️"))),
        ],
        [
            ("jun", "The moon is very bright tonight …",
                View(Place.Garden, Mood.Night, 1.25f,
                    Pic("🌕", 300, 260, 460),
                    Friend("jun", -420, Pose.Hold, 1.55f, -520, holds: "🎾"))),
            ("pip happy", "Bring the rackets!",
                View(Place.Garden, Mood.Night, 1.6f,
                    Pic("🌕", -230, 380, 230),
                    Friend("jun", -560, Pose.Run, 1.15f, -400).FacingRight(),
                    Friend("pip", 160, Pose.Hold, 1.5f, -400, holds: "🏸"))),
            // Nobody watches when the power is back.
            ("mum", "Good evening! … Hello? Is anybody there?",
                View(Place.Garden, Mood.Night, 1.25f,
                    Friend("pip", -330, Pose.Jump, .75f, -330), Friend("jun", -720, Pose.Cheer, .8f, -330),
                    Pic("scenery/open cottage", 420, 60, 1250),
                    Table(400, -410, 520, 100), Television(400, -90, .75f, "#CFE8FF", Friend("mum", 0, Pose.Wave, 1, -420)))),
        ],
    ]);

    /// <summary>
    /// The position is the number of the sport for On, things and Match, and OnScreen uses 0 to 3
    /// in the same order. A change of order here alone would make the questions name another sport
    /// than the pictures show.
    /// </summary>
    static readonly string[] sports = ["gymnastics", "tennis", "badminton", "basketball"];

    /// <summary>Somebody plays it all over a screen.</summary>
    static Node Match(string who, int sport) => sport switch
    {
        0 => View(Place.Circus, 1.3f, 0, 60, Plank(0, -370, 1500, 80), Friend(who, 0, Pose.WakeUp, 1.4f, 380).Feels(Feeling.Happy).Turned(-180).Wobbles(6, .1f)),
        1 => View(Place.Park, Mood.Day, 1.3f, Net(0), Friend(who, -560, Pose.Hold, 1.35f, -400, "🎾"), Pic(Ball, -330, 60, 230).Moves(0, 300, .1f, .4f).Moves(460, 60, .5f, .5f)),
        2 => View(Place.Meadow, Mood.Day, 1.6f, Friend(who, -500, Pose.Hold, 1.35f, -400, "🏸"), Pic(Shuttle, -100, 60, 380).Moves(160, 260, .1f, .4f).Moves(430, 40, .5f, .5f)),
        _ => View(Place.SchoolYard, 1.4f, 0, 60, Friend(who, -260, Pose.Jump, 1.1f, -390), Plank(560, -100, 40, 640), Pic("🧺", 560, 260, 430), Pic("🏀", -20, 330, 280).Moves(560, 430, .1f, .4f).Moves(560, 0, .5f, .4f)),
    };

    /// <summary>
    /// First the owl reads the guide, then six questions are asked, each answered by a channel and
    /// a clock. On shifts the sports by one from line to line: (1 + 2) % 4 = 3, so channel two has
    /// basketball at eight. A sport therefore comes once on every channel and once at every hour,
    /// and sport and hour together leave just one right channel. Row and Hour in asked must give
    /// the sport that the line names.
    /// </summary>
    public Node V2()
    {
        // A line is a channel, and every hour has its sport there.
        static int On(int row, int hour) => (row + hour) % 4;
        // Both serve as names of the heads and, joined by a comma, as answers: Panda's is channel
        // two,7 o'clock.
        string[] rows = ["channel one", "channel two", "channel three", "channel four"], hours = ["6 o'clock", "7 o'clock", "8 o'clock", "9 o'clock"];
        Sprite[] things = [Gymnast, Ball, Shuttle, "🏀"];
        // Columns are at -110, 180, 470 and 760, and Down puts the rows at 160, 18, -124 and -266.
        // Fields of 278 by 134 leave gaps of 12 and 8.
        static float Across(int hour) => -110 + hour * 290;
        static float Down(int row) => 160 - row * 142;
        Node Field(int row, int hour, float x, float y) => AsOne(Box(x, y, 278, 134, 24, row % 2 == 0 ? "#DDF1FF" : "#FFF1C9", row % 2 == 0 ? "#C3E2F7" : "#F7E2A8"), Pic(things[On(row, hour)], x, y, On(row, hour) is 0 or 2 ? 150 : 122));
        static Node Light(float x, float y) => Group("light", x, y, 290, 146, new Shape { Color = Color.Clear, Radius = 30, Border = 14, BorderColor = Color.Orange, Touchable = false });
        static Node Head(string name, float x, float y, float width, Node look) => Group(name, x, y, width, 134, new Shape { Color = Color.Clear }, RightMark(width, 134), look, WrongSign(110));
        static Node Sign(int row) => AsOne(Box(0, 0, 240, 122, 30, Color.Blue, Color.Blue.Darker(.2f)), Text($"TV {row + 1}", 80, 0, 0, 230, color: Color.White, weight: 800));
        // Sixteen fields from one counter: i / 4 is the row and i % 4 the hour, so i = 6 is
        // channel two at eight. New nodes are built at every call, as in Heads, because several
        // pages show the guide.
        Node Guide() => AsOne([Flat("paper", 180, 20, 1500, 760, "#FFFDF5", 40), .. Enumerable.Range(0, 16).Select(i => Field(i / 4, i % 4, Across(i % 4), Down(i / 4)))]);
        Node[] Heads() =>
        [
            .. rows.Select((name, row) => Head(name, -405, Down(row), 240, Sign(row))),
            .. hours.Select((name, hour) => Head(name, Across(hour), 312, 240, Clock(6 + hour, 0, 0, 0, 146))),
        ];
        Node All(Node who) => Page(Place.Kitchen, [Guide(), .. Heads(), who]);
        // While a line is read, a light goes along it, and the television shows what it says.
        Node Read(int row, string star, Place place, float from)
        {
            // When the owl gets to an hour. It starts with from, which is larger the more she says
            // before the first sport, and goes on in steps of .85: channel one has 4.6, 5.45, 6.3
            // and 7.15, and ends at 8.
            float At(int hour) => from + hour * .85f;
            // Screen and light follow the same times, except that the first match is there from 0,
            // so that the screen isn't empty while the owl introduces the channel. The light waits
            // for At(0).
            return View(place, Mood.Evening, 1.4f, 0, 60,
            [
                Friend("owl", -790, Pose.Point, 1, -400).FacingRight(),
                Box(170, 158, 1240, 720, 70, "#7583D8", "#4A57A8"),
                Group("screen", 170, 158, 1160, 640, [new Mask { Radius = 44 }, .. Enumerable.Range(0, 4).Select(hour => Timed(Match(star, On(row, hour)).Sized(.61f), hour == 0 ? 0 : At(hour), At(hour + 1)))]),
                Sign(row).At(-410, -288),
                .. Enumerable.Range(0, 4).SelectMany(hour => new[] { Field(row, hour, Across(hour), -288), Timed(Light(Across(hour), -288), At(hour), At(hour + 1)) }),
            ]);

            Node Timed(Node piece, float begins, float ends)
            {
                if (begins > 0) piece.Appears(begins);
                // The last piece ends at At(4), which isn't less than itself, so it stays when the
                // owl has finished.
                return ends < At(4) ? piece.Leaves(ends) : piece;
            }
        }
        (string Line, int Row, int Hour, string Reply, Node Viewer, Node Then)[] asked =
        [
            ("Rabbit wants gymnastics at six.", 0, 0, "Hands down, feet up!", Friend("rabbit", -800, Pose.Jump, 1, -380), Match("rabbit", 0)),
            ("Panda wants badminton with his soup at seven.", 1, 1, "The ball has fallen into his soup!", Friend("panda", -800, Pose.Eat, 1, -400, "🍜"),
                View(Place.Kitchen, Mood.Evening, 1.7f, 0, 60, Friend("panda", -480, Pose.Mouth, 1.5f, -400), NearTable(-213), Pic("soup", 330, -90, 620), Pic(Shuttle, 330, 640, 360).Moves(330, 60, .2f, .5f), Pic("💦", 330, 330, 300).Comes(.7f))),
            ("Mouse wants basketball at six, before she goes to bed.", 3, 0, "Good night, Mouse!", Friend("mouse", -800, Pose.Wave, 1.15f, -400, wears: "nightcap"),
                // The ball falls into the basket by itself.
                View(Place.Bedroom, Mood.Night, 1.6f, Friend("mouse", -330, Pose.SleepInBed, 1.5f, -400), Pic("🏀", 260, 620, 300).Moves(620, 330, .2f, .5f).Moves(620, -10, .7f, .3f), Pic("🧺", 620, -150, 560))),
            ("Bear wants basketball at eight.", 1, 2, "He's awake! It's a miracle.", Friend("bear", -800, Pose.Carry, 1, -400, holds: "cushion"), Match("bear", 3)),
            ("Fox wants tennis at nine.", 2, 3, "Run, Fox, run!", Friend("fox", -800, Pose.Beg, 1, -400),
                View(Place.Park, 1.3f, 0, 60, Net(60), Friend("fox", -520, Pose.Run, 1.3f, -400).Moves(-360, -400, .1f, 1),
                    Pic(Ball, -130, 60, 200).Moves(60, 330, .2f, .5f).Moves(700, -200, .8f, .7f), Friend("grandma", 660, Pose.Hold, 1.1f, -400, "frying-pan"))),
            ("Zarir wants gymnastics at seven.", 3, 1, "The lamp does it, too.", Friend("zarir", -800, Pose.Laugh, 1, -400),
                View(Place.LivingRoom, Mood.Evening, 1.5f, Friend("zarir", -330, Pose.WakeUp, 1.4f, 380).Feels(Feeling.Happy).Turned(-180), Pic("lamp", 430, -60, 720).Turns(180, .2f, .8f))),
        ];
        string[] numbers = ["six", "seven", "eight", "nine"];
        // The three lists go by the position in asked. By their wording, whens follows when the
        // channel was found first, and wheres when the clock was; Panda's ask for seven and for
        // badminton.
        var part = new C12_L11_V2
        {
            whens = [.. asked.Select(a => "owl".Asks($"Yes! And which clock says {numbers[a.Hour]}?", ""))],
            wheres = [.. asked.Select(a => "owl".Asks($"Yes! And which channel shows {sports[On(a.Row, a.Hour)]} then?", ""))],
            // Its field lights up, and then it fills the stage.
            cells = [.. asked.Select(a => Later(AsOne(Light(Across(a.Hour), Down(a.Row)), a.Then.Appears(.8f))))],
        };
        // Six pages to look at, then the questions. First = 6 equals the number of those pages and
        // should follow when one is added or removed, so that the viewers keep in step with the
        // questions. They are listed in the same order as the questions, both being taken from
        // asked.
        var scene = LookFirst.ThenTap(part, Place.Kitchen,
            [
                ("owl", "Here's the TV guide. Every line is a channel.", All(Friend("owl", -800, Pose.Point, 1, -400).FacingRight())),
                ("owl", "Channel one is for people who never sit still. / It is going to show gymnastics, tennis, badminton, and basketball tonight.", Read(0, "rabbit", Place.LivingRoom, 4.6f)),
                ("owl", "Channel two is going to show tennis, badminton, basketball, and gymnastics.", Read(1, "fox", Place.Bedroom, 1.8f)),
                ("owl", "And channel three? It's going to show badminton first and tennis last.", Read(2, "panda", Place.Kitchen, 2.2f)),
                ("owl", "Channel four begins with basketball. The same four sports again!", Read(3, "bear", Place.LivingRoom, 1.4f)),
                ("owl", "Find the channel and the clock!", All(Friend("owl", -800, Pose.Cheer, 1, -400))),
            ],
            [Guide(), AsOne([new TurnsWithQuestions { First = 6 }, .. asked.Select(a => Later(a.Viewer))])],
            Heads(),
            [.. asked.Select(a => Ask($"{a.Line} / Which channel is it on? / And which clock is right?", $"{rows[a.Row]},{hours[a.Hour]}").Reply(a.Reply))]).InTurn();
        // It lies on top of everything.
        foreach (var cell in part.cells)
        {
            // The cell covers a field of the guide and later the stage, and must not catch taps
            // meant for the heads.
            cell.Touchable = false;
            // Relies on ThenTap to have set the panel, so this loop can't come earlier. The
            // exclamation mark checks nothing at run time, and a null panel would throw.
            part.quizPanel!.Add(cell);
        }
        return scene;
    }

    /// <summary>
    /// Everything hangs on x: nine threads from x - 200 to x + 200 in steps of 50, five across from
    /// -390 to -198, and posts 215 away. The height is fixed, so in a Television, whose screen ends
    /// at -205, just the top of the net is seen.
    /// </summary>
    static Node Net(float x) => AsOne(
        [.. Enumerable.Range(0, 9).Select(i => Box(x - 200 + i * 50, -290, 5, 230, 2, "#FFFFFFC0")), .. Enumerable.Range(0, 5).Select(i => Box(x, -390 + i * 48, 420, 5, 2, "#FFFFFFC0")),
        Box(x, -170, 440, 30, 12, Color.White, "#DCE4F2"), Box(x - 215, -285, 20, 270, 8, "#8A93A8"), Box(x + 215, -285, 20, 270, 8, "#8A93A8")]);

    /// <summary>A television that was a box this morning. Its buttons are biscuits.</summary>
    static Node Cardboard(Color cloth, params IEnumerable<Node> seen) => View(Place.Garden, Mood.Night, 1.2f,
        Friend("🦔", -780, Pose.Sit, .7f, -420),
        Box(-440, -300, 70, 240, 16, "#C08A55", "#94622F"),
        Box(500, -300, 70, 240, 16, "#C08A55", "#94622F"),
        Box(30, 120, 1330, 740, 40, "#E0B27C", "#C08A55"),
        Group("screen", -70, 130, 1030, 620, [new Mask { Radius = 40 }, Box(0, 0, 1030, 620, 0, cloth, cloth.Darker(.1f)), .. seen]),
        AsOne(Numbers.Select((_, i) => Signed($"{i + 1}", "🍪", 570, Knob(i), 176))));

    static readonly string[] Numbers = ["one", "two", "three", "four"];

    /// <summary>
    /// Gives 387, 209, 31 and -147; biscuits of 176 leave 2 between them. Cardboard and Pressed
    /// both use it with x = 570, so the biscuits that can be pressed lie exactly on the painted
    /// ones.
    /// </summary>
    static float Knob(int number) => 387 - number * 178;

    /// <summary>First the button of its channel is pressed, and then its letters come.</summary>
    static Node Pressed(string programme) => InTurn($"Yes! And now: {(programme is "weather" or "news" ? "the " : "")}{programme}!", AsOne(Numbers.Select((number, i) => Thrown(number, $"{i + 1}", 0, "🍪", 570, Knob(i), 176).Wobbles(9, .3f + i * .2f))), Thrown(programme, "🍪", 1));

    /// <summary>
    /// The group holds both nodes, and OneWordAtATime gets the same two, so that it can change from
    /// one to the other. Only the second goes through Later, as it has to wait for the first word.
    /// The line serves as text and as sound.
    /// </summary>
    static Node InTurn(string line, Node first, Node second) => Group("", 0, 0, 0, 0, [new OneWordAtATime { first = first, second = second, line = line, clip = Spoken(line) }, first, Later(second)]);

    /// <summary>
    /// The friends present four cardboard programmes, which are then written into the guide,
    /// channel by channel. A fifth sheet asks for the time. After is called on the result of
    /// WithFewGaps, so the hints are written before the spoken scenes join.
    /// </summary>
    public Node V3()
    {
        // The four scenes are needed twice, on the sheets and among the spoken scenes. The sheets
        // take copies, and the originals go to After.
        var feet = Cardboard("#FFD3E3",
            [.. SideBySide(5, 220).Select((x, i) => Pic("⭐", x, i % 2 * 130 + 90, 90)), Pic(Handstand, 0, 0, 600)]);
        var wet = Cardboard("#BFE6FF",
            Friend("fox", -60, Pose.Shoulders, 1.15f, -420).Feels(Feeling.Surprised),
            Friend("bear", 330, Pose.Laugh, .8f, -330),
            Pic("🪣", 40, 240, 230).Turned(150),
            Pic("💦", 150, 120, 190).Turned(180));
        var cook = Cardboard("#FFF1C9", Friend("panda", -60, Pose.Eat, 1.3f, -480, holds: "🍜"), Pic("🍜", 340, -200, 200), Pic("🍜", 340, -60, 200));
        // The cloth colour comes back on the sheet: the Box at (-70, 130), 1030 by 620 with a
        // radius of 40, repeats the screen of Cardboard and covers the old picture before the next
        // one. If screen or colour changes, these boxes must follow.
        var news = Cardboard("#DFF5D3", Friend("mouse", 100, Pose.Wave, 1.7f, -560), Text("News", 120, -310, 200, 380, color: Color.Red, weight: 800));
        var part = new C12_L11_V3();
        // Two words on a line are two gaps, counted from zero: the number is gap 0 and the
        // programme gap 1, as Pressed passes them. On the last sheet tonight keeps the default 0
        // and eight gets 1. The words in brackets must be those given to Thrown, or the balls
        // don't fit the hints.
        return WithFewGaps(part, WrittenSheets.Of(part, new C_Btn_Sel_C12_L11_V3(), Place.Garden, hints: true,
            ("Press one for gymnastics!", ["Channel [one]: [gymnastics]"], Led(feet.Copy(), [Pressed("gymnastics")], Box(-70, 130, 1030, 620, 40, "#FFD3E3"), Pic("⭐", -440, 250, 190), Pic("⭐", 300, 250, 190), Pic(Handstand, -70, 100, 760).Comes(.1f).Wobbles(9, .6f, .2f)), "Rabbit is waving with her toes."),
            ("Press two for the weather!", ["Channel [two]: [weather]"],
                Led(wet.Copy(), [Pressed("weather")], Box(-70, 130, 1030, 620, 40, "#BFE6FF"), Friend("fox", -390, Pose.Shoulders, 1.25f, -420).Feels(Feeling.Surprised), Pic("💦", -390, 380, 300).Comes(.2f),
                    Friend("bear", 210, Pose.Laugh, 1.35f, -420), Pic("🪣", -90, -270, 270)),
                "Bear has an empty bucket."),
            ("Press three for cooking!", ["Channel [three]: [cooking]"],
                Led(cook.Copy(), [Pressed("cooking")], Box(-70, 130, 1030, 620, 40, "#FFF1C9"), Pic("crumbs", -330, 110, 500), Friend("panda", 180, Pose.Shrug, 1.35f, -420)),
                "It was a very short programme."),
            ("Press four for the news!", ["Channel [four]: [news]"], Led(news.Copy(), [Pressed("news")], Box(-70, 130, 1030, 620, 40, "#DFF5D3"), Text("News", 120, -380, 330, 380, color: Color.Red, weight: 800), Friend("mouse", 130, Pose.Hold, 1.9f, -560, "🎤")), "Good evening, this is Mouse!"),
            ("The moon is up. It's tonight!", ["It's all [tonight] at [eight]!"],
                Led(View(Place.Garden, Mood.Night, 1.3f, Pic("🌕", -290, 350, 230), Clock(8, 0, 140, 190, 560)), [Friend("mouse", -600, Pose.Think, 1.3f, -360), InTurn("Yes, tonight! And when? At eight!", Thrown("tonight", "🍪"), Thrown("eight", "🍪", 1))],
                    Friend("mouse", -600, Pose.Carry, 1.3f, -360, holds: "cushion"), Friend("pip", 560, Pose.Carry, 1.3f, -360, holds: "cushion"), Friend("bear", 860, Pose.Carry, 1.1f, -360, holds: "cushion").Comes(.5f)),
                "Bring your own cushion."))).After(
                ([("jun happy", "No power? Then we'll make our own television!")],
                    View(Place.Garden, Mood.Night, 1.4f,
                        Pic("open-box", 360, -60, 860),
                        Friend("pip", 360, Pose.Cheer, .9f, -40),
                        Friend("jun", -430, Pose.Hold, 1.75f, -700, holds: "✂️"))),
                ([("rabbit happy", "Channel one: gymnastics!")], feet),
                ([("fox surprised", "Channel two: weather! It's going to … hey!")], wet),
                ([("panda content", "Channel three: cooking! I eat, and you watch.")], cook),
                ([("mouse proud", "Channel four: news! I'm on television!")], news),
                ([("owl happy", "All that tonight at eight! Who'll write our guide?")],
                    View(Place.Garden, Mood.Night, 1.3f,
                        Pic("🌙", 850, 400, 200),
                        Friend("bear", 600, Pose.Clap, 1.1f, -350),
                        Friend("mei", 180, Pose.Write, 1.35f, -410),
                        Friend("owl", -480, Pose.Clap, 1.75f, -700))));
    }

    /// <summary>
    /// Three sports and a cup would not do: all four sports, the winner and the loser have a scene
    /// with two spoken lines and a sheet with one gap, both in the same order.
    /// </summary>
    public Node V4()
    {
        // The ball is over the net at .4 + 1 = 1.4 and waits there until 2.6, which leaves time
        // for the second line before it flies over the fence to the cow.
        var tennis = View(Place.Park, 1.2f, 0, 30,
            Friend("🐄", 600, Pose.Stand, .85f, -190),
            Pic("scenery/white fence", 420, -200, 1300),
            Net(30),
            Pic(Ball, -260, 60, 170).Moves(30, 330, .4f, 1).Moves(560, 250, 2.6f, .7f),
            Friend("jun", -560, Pose.Cheer, 1.3f, -420));
        // Shuttle and birds share a group, so a single move at 2 carries them off together.
        var badminton = View(Place.Meadow, 1.3f, 0, 60,
            Friend("panda", -430, Pose.PointUp, 1.7f, -660),
            Group("stolen", 360, 60, 0, 0, Pic(Shuttle, 0, 0, 430), Pic("🐦", -200, 190, 270), Pic("🐦", 210, 230, 250)).Moves(420, 190, 2, 1.4f));
        // The basket comes down from 3.8 to 4.3 and lands at the bear's x of -160. His pose
        // changes at 4.2, just before it arrives.
        var basketball = View(Place.SchoolYard, 1.4f, 0, 40,
            Plank(-290, 20, 40, 800),
            Friend("bear", -160, Pose.PointUp, 1.05f, -400).Does(Pose.Shoulders, 4.2f),
            Pic("🧺", -290, 390, 280).Moves(-160, 230, 3.8f, .5f),
            Pic("🏀", 520, -205, 380).Bobs(0, 260, .3f, .4f));
        var gymnastics = View(Place.Playground, Mood.Evening, 1.2f, 0, 60,
            Plank(0, -350, 1500, 80),
            Pic(Handstand, -380, 84, 820).Wobbles(5, .4f),
            Friend("fox", 330, Pose.Shoulders, 1.25f, 445).Turned(-180));
        // The mouse is listed before the cup and so is partly hidden by it. She comes at 2.6, for
        // the line about the tea.
        var cup = View(Place.Park, Mood.Evening, 1.5f, 0, 60,
            Friend("mouse", 330, Pose.Drink, .75f, 130).Comes(2.6f),
            Pic("🏆", 330, -60, 820),
            Pic("🫖", 790, -250, 330),
            Friend("owl", -480, Pose.Point, 1.6f, -620));
        var hug = View(Place.Meadow, Mood.Evening, 1.3f, 0, 60,
            Friend("panda", 820, Pose.Run, .75f, -220).Moves(640, -250, .2f, 2),
            Friend("bear", 700, Pose.Run, 1, -300).Moves(390, -330, .2f, 2),
            Together("mei", Pose.Hug, "fox", -330, 1.55f, -560));
        var part = new C12_L11_V4();
        // The second list of Led is there while the word is being written, and the pieces after it
        // belong to the solved sheet. Whoever stays is listed in both: Rabbit with the cup is at
        // (0, -40) twice, while the balls aren't repeated. A sheet has a single gap, so Thrown
        // keeps its default of 0.
        return WithFewGaps(part, WrittenSheets.Of(part, new C_Btn_Sel_C12_L11_V4(), Place.Park, hints: true,
            ("", ["Over the net and over the fence: [tennis]!"], Led(View(Place.Park, 1.5f, 0, 60, Pic("scenery/white fence", 480, -190, 1200), Net(60)), [Friend("jun", -520, Pose.Hold, 1.35f, -390, "🎾"), Thrown("tennis", Ball)],
                Friend("jun", -520, Pose.Cheer, 1.35f, -390), Friend("🐄", 600, Pose.Stand, 1, -330), Pic(Ball, -260, 60, 190).Moves(60, 330, .1f, .6f).Moves(560, 330, .7f, .5f)), ""),
            ("", ["A ball with feathers: [badminton]!"], Led(View(Place.Meadow, 1.6f, 0, 60, Friend("panda", -520, Pose.Hold, 1.35f, -390, "🏸")), [Pic(Shuttle, 260, 40, 620), Thrown("badminton", Shuttle)],
                Group("stolen", 330, 0, 0, 0, Pic(Shuttle, 0, 0, 430), Pic("🐦", -250, 170, 300), Pic("🐦", 260, 190, 280)).Moves(400, 130, .2f, 1)), ""),
            ("", ["A basket that's too high: [basketball]!"], Led(View(Place.SchoolYard, 1.2f, 0, 60, Plank(330, -20, 40, 740), Pic("🧺", 330, 360, 300)), [Friend("bear", -330, Pose.PointUp, 1.2f, -390), Pic("🏀", 20, -280, 230), Thrown("basketball", "🏀")],
                Pic("🪜", 20, -60, 700), Friend("bear", 20, Pose.Climb, 1, -200), Pic("🏀", 200, 330, 230).Moves(330, 470, .2f, .4f).Moves(330, 360, .6f, .2f)), ""),
            ("", ["On your hands, please: [gymnastics]!"], Led(View(Place.Playground, Mood.Evening, 1.5f, 0, 60), [Friend("rabbit", -330, Pose.Cheer, 1.15f, -390), Friend("fox", 330, Pose.Stand, 1.25f, -390), Thrown("gymnastics", "⭐")],
                Pic(Handstand, -330, -20, 760), Friend("fox", 330, Pose.Shoulders, 1.2f, 330).Turned(-180)), ""),
            ("", ["She has got the cup. She's the [winner]."], Led(View(Place.Theatre, 1.2f, 0, 0, Pic("podium", 0, -190, 900)), [Friend("rabbit", 0, Pose.Hold, .8f, -40, holds: "🏆"), Thrown("winner", "🏅")], Friend("rabbit", 0, Pose.Hold, .8f, -40, holds: "🏆").Feels(Feeling.Laughs), Friend("fox", -620, Pose.Clap, 1.1f, -390), Friend("snail", 600, Pose.Cheer, 1.4f, -390), new Confetti()), ""),
            ("", ["He has got a hug. He's the [loser]."], Led(View(Place.Meadow, Mood.Evening, 1.7f, 0, 60), [Together("mei", Pose.Hug, "fox", 0, 1.35f, -390), Thrown("loser", "💗")],
                // The others would like one, too.
                Together("mei", Pose.Hug, "fox", 0, 1.35f, -390), Friend("bear", -900, Pose.Run, 1.1f, -390).FacingRight().Moves(-560, -390, .1f, 1.2f), Friend("panda", 900, Pose.Run, 1.1f, -390).Moves(560, -390, .3f, 1.2f)), "")))
            .After(
                ([("jun", "In tennis the ball flies over the net."), ("jun surprised", "And now over the fence.")], tennis),
                ([("panda", "In badminton the ball has feathers."), ("panda worried", "The birds want it back.")], badminton),
                ([("bear effort", "In basketball you need a high basket."), ("bear surprised", "Now I'm wearing it.")], basketball),
                ([("rabbit happy", "In gymnastics you stand on your hands."), ("rabbit laughs", "Fox is standing on his ears.")], gymnastics),
                ([("owl", "The winner gets this cup."), ("owl friendly", "There's tea in it.")], cup),
                ([("mei happy", "The loser gets a hug."), ("mei laughs", "Now everybody wants to lose!")], hug));
    }
}
