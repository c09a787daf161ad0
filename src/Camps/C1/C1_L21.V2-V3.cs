/*
 * Builds two parts about the words kite, light, milk, nose and orange: V2 asks for the missing
 * word, and V3 has their letters written in the sand. In V2 each question carries a function that
 * gives the pieces for before (false) and after (true) the answer. V3 fills one C1_L21_V3: its
 * lines, its study, its board and the items on it, which are matched by position alone. So the
 * order of Words, of Beach and of the told lines has to stay the same. The sand is painted under a
 * name by a module initializer, and V3 asks for it by that name.
 */
namespace Kestova.Camps;

// Letters on a kite and in the sand.
public sealed partial class C1_L21
{
    /// <summary>
    /// The key under which PaintTheSand paints the picture and V3 stretches it over the board; both
    /// must use this same name.
    /// </summary>
    const string Sand = "beach from above";

    /// <summary>
    /// The groove tints the letter's guide. The wet colour serves both the guide's ink and the
    /// canvas that is drawn on, so the two look like one line.
    /// </summary>
    static readonly Color groove = "#E6BF80", wet = "#B57A3C";

    /// <summary>
    /// A module initializer runs before other code of the module is used, so the name is known
    /// before a scene can ask for it. It has to be static, without parameters and not private, and
    /// it must not count on running before or after PaintTheBarn.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintTheSand() => Sprite.Paint(Sand, 1024, canvas =>
    {
        // Painted from back to front: sand, grains, sea. The four bands of the sea start from the
        // same top edge and each reaches less far down, which leaves a rim of the one before. At
        // the left they end at 110, 88, 66 and 36, giving 22 of wet sand, 22 of foam and 30 of
        // shallow water.
        Drawn.Fill(canvas, "M 0 0 H 1024 V 1024 H 0 Z", "#FCE7B8", "#F3CE90");
        // The grains look scattered but fall in the same places each time. The factors share no
        // divisor with 1024 and 1021, so no column or row repeats within 700 steps: grain 1 is at
        // (389, 617), grain 2 at (778, 213), grain 3 at (143, 830).
        for (var i = 0; i < 700; i++)
        {
            // The last two digits of the colour are its opacity. Every third grain is pale and
            // also the smallest, with radius 1.5 against 2.5 and 3.5. The paint holds native
            // memory, so it is released in each round.
            using var grain = new SKPaint { IsAntialias = true, Color = (Color)(i % 3 == 0 ? "#FFF6DC90" : "#D9A86270") };
            canvas.DrawCircle(i * 389 % 1024, i * 617 % 1021, 1.5f + i % 3, grain);
        }
        // The sea comes up to the letters.
        foreach (var (back, colour) in new[] { (0, (Color)"#E2B97A"), (22, "#FFFFFF"), (44, "#7FD8EA"), (74, "#3DB4D8") })
            Drawn.Fill(canvas, FormattableString.Invariant($"M 0 0 H 1024 V {150 - back} Q 900 {210 - back} 780 {140 - back} T 520 {130 - back} T 250 {120 - back} T 0 {110 - back} Z"), colour, colour);
    });

    // Cow has all of it: the milk, the kite and the bed.
    public Node V2() => MissingWords.Ask(new NamedHere(), Place.Farm,
        new(Words[2].Question, "milk", "kite, orange", Words[2].Sentence, new(Place.Farm), drunk => drunk
            ? [Cow(400, -230, .8f, Pose.Clap), Friend("fox", -460, Pose.Drink, 1.7f, -640, "glass of milk").WithMoustache(), Friend("🐈", 110, Pose.Laugh, 1.1f, -400)]
            : [Cow(-330, -560, 1.6f, Pose.Hold).Gets("glass of milk", 0), Friend("🐈", 260, Pose.Beg, 1.1f, -330)]),
        new("Up, up! It's flying in the wind. K, k!", "kite", "orange, light", Words[0].Sentence, new(Place.Hills), found => found
            ? [Cow(120, -700, 1.7f).Feels(Feeling.Asleep), Pic(Kite, 290, 230, 330).Wobbles(8, .3f), Friend("pip", -620, Pose.Point, 1.1f, -420)]
            : [Cord(Color.White, 6, new(-470, -130), new(-200, -60), new(60, 30)), Pic(Kite, 190, 90, 600).Wobbles(7, .3f, .5f), Friend("pip", -560, Pose.PointUp, 1.2f, -420)]),
        new(Words[4].Question, "orange", "light, nose", Words[4].Sentence, new(Place.Garden, Mood.Evening), eaten => eaten
            ? [Friend("fox", -260, Pose.Eat, 1.6f, -560, Orange).Round(.9f).Feels(Feeling.Chews), Friend("🐁", 330, Pose.Refuse, 1.3f, -340)]
            : [Near("bough", -60, 330, 1300), Pic(Orange, 0, 60, 420), Friend("fox", -560, Pose.Beg, 1.1f, -400).Feels(Feeling.Hungry).Looks(6, -8)]),
        new(Words[1].Question, "light", "nose, milk", Words[1].Sentence, new(Place.Bedroom, Mood.Night) { Without = Furnishing.Bed }, on => on
            ? [Hanging(-430, 230, 380), Friend("🐮", 120, Pose.SleepInBed, 1.3f, -330), Friend("fox", -690, Pose.Mouth, 1.15f, -420).Wears(Clothes.Pyjamas).Feels(Feeling.Surprised)]
            : [Box(0, 0, 2400, 1500, 0, "#141A38D0"), Hanging(-60, 230, 380, isOn: false), Eyes(-520, -180, 1), Eyes(350, -60, .8f)]),
        new(Words[3].Question, "nose", "milk, kite", Words[3].Sentence, new(Place.Meadow), sits => sits
            ? [Cow(110, -950, 2.1f).Feels(Feeling.Surprised).Looks(-8, 8), Friend("fox", -390, Pose.Point, 1.2f, -570).Feels(Feeling.Laughs)]
            : [Cow(110, -950, 2.1f).Looks(-8, 6), Pic("💧", -10, -190, 120), Pic("💨", -330, -130, 230), Friend("pip", -660, Pose.Refuse, .9f, -380).Feels(Feeling.Surprised)]));

    public Node V3()
    {
        var part = new C1_L21_V3();
        // The place of a line in this list is the number of its section, so a line put in or taken
        // out shifts the items and the From and To values below.
        Tell(part,
        [
            "Look at my kite! It has letters on its tail.",
            "K, L, M, N, O. Let's write them!",
            "K, k, kite! Write the K.",
            "I see an L. Write it!",
            "Look, an M! Write the M.",
            "I see an N. Write the N.",
            "It's round! Write the O.",
        ]);
        // The study has to rest at x 0, because Previous sets it back there. The cord runs from
        // Pip's side at -585 to the kite, and the tail's letters follow from -160 to 660.
        part.study = Group("study", 0, 0, World.Width, World.Height,
            Cord(Color.White, 6, new(-585, -290), new(-420, -80), new(-370, 190)),
            Pic(Kite, -330, 260, 460),
            Tail(-180, 150));
        // They walk along the water.
        var all = Later(AsOne(Words.Select((word, i) => Pic($"walking letter {Letter(word)}", -600 + i * 300, 20 - i % 2 * 90, 330).Bobs(0, 50, i * .25f))));
        // Each letter comes with its thing, and makes room for what is written.
        Node[] come = [.. Words.Select((word, i) => AsOne(new WithLines { From = i + 2, To = i + 2 },
            Pic($"walking letter {Letter(word)}", -330, -20, 620).Floating().Wobbles(9, .3f).Wobbles(9, 1.1f), Pic(PictureOf(word.Text), 360, 0, 560).Floating()))];
        // Index 0 is null because the first line has no item on the board; it keeps item and
        // section numbers equal. Zip stops at the shorter list, so a word without a place in Beach
        // would silently get no letter to write.
        part.itemsList = [null, all, .. Words.Zip(Beach()).Select((w, i) => ToWriteInTheSand(part, w.First, w.Second.Light, w.Second.There, come[i]))];
        // Drawing starts switched off, since the first two lines only show things.
        var canvas = Canvas(wet, 14);
        (part.mouseDraw = canvas.Get<MouseDraw>()!).Enabled = false;
        // The sand comes first and the canvas last, so what is drawn lies over the pictures. The
        // slice from 1 leaves out the null, which makes the null-forgiving select hold.
        part.board = Later(Group("board", 0, 0, World.Width, World.Height,
        [
            Stretched(Sand, 0, 0, 1960, 1120),
            Pic("🐚", -860, -330, 130),
            AsOne(new WithLines { From = 1, To = 1 }, Friend("🦀", 0, Pose.Wave, 1.3f, -360).Floating()),
            .. come,
            .. part.itemsList[1..].Select(i => i!),
            canvas,
        ]));
        part.board.Zoom = .2f;
        return Scene(part, new Backdrop(Place.Beach), Friend("pip", -600, Pose.Hold, 1.3f, -500).Looks(8, -8), part.study, part.board);
    }

    // From morning to night somebody else lies there, on something else.
    static (Color Light, Node There)[] Beach() =>
    [
        ("#FFFFFF00", Lies(Towel("#FF9FC0"), Friend("pip", -40, Pose.SitOnTheGround, 1.2f, -330).Looks(4, -8), Pic(Kite, 130, 190, 420))),
        ("#1E2C9CA8", Lies(Oval(0, 0, 760, 640, "#8FB4FF", "#3F5FC8").Edged(26, "#FFF3D0"), Pic("soft light", 0, 60, 1100), Pic(Light, 30, 40, 480), Friend("🐁", -250, Pose.Sleep, 1.2f, -290))),
        ("#FFB0D040", Lies(Checked("#FF8FA0"), Pic(Milk, -60, 60, 520), Friend("🐈", 210, Pose.Laugh, 1, -290))),
        // Somebody has buried her.
        ("#FFFFFF00", Lies(Oval(0, -190, 740, 260, "#DDAF68", "#C8954C"),
            Group("head", 0, 60, 760, 640, new Mask(), Cow(30, -610, 1.45f).Feels(Feeling.Happy)),
            Oval(0, -270, 800, 250, "#FBE3B0", "#E6BF80"), Friend("🦀", 250, Pose.Wave, .75f, -210))),
        ("#FF7A3050", Lies(AsOne(Oval(0, 0, 660, 640, "#BFE4FF", "#7FC4FF"), Oval(0, 0, 480, 464, Color.White), Oval(0, 0, 300, 290, "#BFE4FF", "#7FC4FF")), Pic(Orange, 0, -70, 420), Friend("mouse", 0, Pose.Dance, .8f, 80))),
    ];

    /// <summary>
    /// The group is 700 wide around 470, so it spans 120 to 820 and leaves the left half to the
    /// lines. What lies there is placed from the group's middle and comes after the ground, on top
    /// of it.
    /// </summary>
    static Node Lies(Node ground, params IEnumerable<IPiece?> there) => Group("picture", 470, -20, 700, 640, [ground, .. there]);

    static Node Towel(Color colour) => AsOne([Box(0, 0, 700, 640, 24, colour.Lighter(.2f), colour), .. SideBySide(4, 160).Select(x => Box(x, 0, 60, 636, 0, Color.White.Fade(.45f)))]);

    /// <summary>
    /// Stripes both ways at half opacity: where two cross, three quarters of the white is covered,
    /// and that makes the checks. Four columns take 3 * 170 + 80 = 590 of the 700.
    /// </summary>
    static Node Checked(Color colour) => AsOne(
    [
        Box(0, 0, 700, 640, 24, "#FFFFFF", "#FFF0F0"),
        .. SideBySide(4, 170).Select(x => Box(x, 0, 80, 636, 0, colour.Fade(.5f))),
        .. SideBySide(4, 155).Select(y => Box(0, y, 696, 76, 0, colour.Fade(.5f))),
    ]);

    /// <summary>
    /// Makes the item for one word. The node in told is the card shown on the same line, and
    /// Instead ties this item to it.
    /// </summary>
    static Node ToWriteInTheSand(C1_L21_V3 part, Word word, Color light, Node there, Node told)
    {
        var letter = ToWrite(Letter(word), $"{Letter(word)} is for {word.Text}.", there);
        var guide = letter.Get<LetterGuide>()!;
        (guide.Tint, guide.Ink) = (groove, wet);
        // With the last letter the kite has enough of school.
        var kite = word.Text == "orange" ? Pic(Kite, 830, 330, 230) : null;
        // Only the item for orange has a kite, and finishing its letter calls LetGo, which turns
        // it and sends it off to the upper left. Other words pass null, which the group accepts.
        if (kite is not null) guide.Done.Add(part.LetGo, kite);
        // The light is a sheet over the whole sand, so it comes before the picture and the paper
        // to leave them untinted. For kite and nose its opacity is 00 and the sand keeps its own
        // colour.
        return Later(Group(word.Text, 0, 0, World.Width, World.Height,
            new Instead { of = told }, Box(0, 0, 1960, 1120, 0, light), there, Group("lines", -400, -10, 760, 680, new Paper(), letter), kite));
    }

    // The letters hang on the kite's tail like washing.
    Node Tail(float x, float y) => Group("tail", x, y, 0, 0,
    [
        Cord(Color.White, 6, Words.Select((_, i) => new Vector2(i * 205, -30 - MathF.Sin(i * 1.1f) * 70)).Prepend(new(-127, -15))),
        .. Words.Select((w, i) => Pic($"walking letter {Letter(w)}", 20 + i * 205, -130 - MathF.Sin(i * 1.1f) * 70, 260).Wobbles(12, .3f + i * .2f, .3f)),
    ]);
}
