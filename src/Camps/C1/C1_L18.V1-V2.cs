/*
 * Builds two parts of the lesson: V1, a morning in class where the children and the teacher take
 * turns, and V2, a story of seven pages with two sentences each. Both builders make the part, give
 * it its lines through Tell, fill the lists it steps through, and put the same nodes into the
 * scene. Position is the only link between a line and its picture or clip, so a new line needs an
 * entry at the same place in the other lists. The static methods make single pages, mostly on top
 * of InClass and AtTheBoard, and three module initializers paint sprites that pages ask for by
 * name.
 */
namespace Kestova.Camps;

// The first morning in the classroom, and how it goes on.
public sealed partial class C1_L18
{
    /// <summary>
    /// Each name is used where the sprite is painted and again where a page asks for it; the shared
    /// constant keeps the two the same.
    /// </summary>
    const string RedPen = "red pen", Moustache = "painted moustache", Sunbeams = "sunbeams";

    /// <summary>
    /// The runtime calls a module initializer before the module's other code, so the sprite is
    /// registered by the time a page names it. For that the method must stay static, without
    /// parameters and without a result. RedMoustaches asks for the name, a slash and #E5303A, and
    /// about[0] brings that colour to the line, so the drawing itself holds none.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintTheMoustache() => Sprite.Paint(Moustache, 512, (canvas, about) =>
        Lessons.Drawn.Line(canvas, "M 40 210 Q 60 330 150 300 Q 230 270 256 210 Q 282 270 362 300 Q 452 330 472 210", about[0], 44));

    [ModuleInitializer]
    internal static void PaintTheSun() => Sprite.Paint(Sunbeams, 1024, canvas =>
    {
        // Both beams start at -100 and end at 1124, which is 100 beyond the 1024 canvas above and
        // below. Their blurred ends therefore fall outside, and the light seems to come from
        // beyond the picture.
        using var beams = SKPath.ParseSvgPathData("M -200 -100 H 120 L 620 1124 H 180 Z M 240 -100 H 380 L 980 1124 H 760 Z");
        // White takes on whatever colour SunThroughTheWindow gives with Lit. Alpha 95 of 255
        // leaves the wall behind well visible. The using frees the native paint as soon as the
        // drawing is done.
        using var light = new SKPaint { IsAntialias = true, Color = SKColors.White.WithAlpha(95), MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 16) };
        canvas.DrawPath(beams, light);
    });

    /// <summary>
    /// In the paths y runs down, but in the boxes it runs up. So the tip, which starts at 130 in
    /// its path, begins at -130, while the body reaches from 195 down to -135. They overlap by 5,
    /// and no gap shows between them. The parts are joined before Turned, so that they lean as one.
    /// </summary>
    [ModuleInitializer]
    internal static void PaintThePen() => Sprite.Paint(RedPen, 512, () => Group("", 0, 0, 500, 500, AsOne(
        Cut("M -46 130 H 46 L 8 230 H -8 Z", 8, "#F6D9B0", "#D9A866"),
        Box(0, 30, 96, 330, 40, "#FF7A6B", "#D8323F"),
        Box(0, -30, 104, 24, 10, "#FFD23F"),
        Box(40, 110, 22, 150, 10, "#FFE08A")).Turned(-40)));

    /// <summary>A long desk before everybody, whose far edge is at y.</summary>
    static Node Desk(float y, float deep = 90) => AsOne(Box(0, y - 330, 1980, 600, 0, "#B9794A", "#8F5730"), Box(0, y + 15 - deep / 2, 1980, deep, 20, "#F2C79A", "#D9A06B"));

    /// <summary>The classroom from nearer; its board is left out where one sees the other wall.</summary>
    static Node InClass(Mood hour, float zoom, float x, float y, params IEnumerable<IPiece?> there) => View(Place.Classroom, hour, zoom, x, y,
        [Near("drawings", -130, 330, 620), Near("drawings", 560, 300, 620), Near("school shelf", -480, -60, 560), SunThroughTheWindow(hour), .. there]).Bare(Furnishing.Blackboard | Furnishing.Shelf);

    /// <summary>
    /// On a rainy day there is no sun, and the null is simply passed on, since the pages accept
    /// empty pieces. Evening gets orange light, and whatever hour is left gets pale yellow. InClass
    /// and AtTheBoard put it behind their people, so that it falls on the wall.
    /// </summary>
    static Node? SunThroughTheWindow(Mood hour) => hour == Mood.Rain ? null : Stretched(Sunbeams, 0, 0, World.Width, World.Height).Lit(hour == Mood.Evening ? "#FFB45C" : "#FFF2B8");

    /// <summary>
    /// The place's own blackboard and shelf are taken away with Bare, because a larger board is put
    /// in here; otherwise one would see two.
    /// </summary>
    static Node AtTheBoard(Mood hour, params IEnumerable<IPiece?> there) => View(Place.Classroom, hour, 1.2f, 0, 0,
        [Near("blackboard", 80, 90, 2050), SunThroughTheWindow(hour), .. there]).Bare(Furnishing.Blackboard | Furnishing.Shelf);

    public Node V1()
    {
        var part = new C1_L18_V1();
        Tell(part,
            ("mum", "Good morning, children! Sit down, please."),
            ("mum", "I'm your teacher. This is our school."),
            ("mum", "Hello, Fox! Welcome to our school!"),
            ("mum", "This is a pencil. Write with it!"),
            ("mum", "Yes, it is! And I see a ruler."),
            ("mum", "Well done, children! Now let's play!"));
        // One entry for each line. Only the even ones are played, as an odd section has no delay,
        // so null at 1, 3 and 5 just keeps the places.
        part.clipChildren =
        [
            Spoken("Good morning, teacher!", "pip"),
            null,
            Spoken("Look! He's new!", "bear"),
            null,
            Spoken("My pen is red!", "rabbit"),
            null,
        ];
        // Where the children's page shows her, too, she has none of her own.
        static Node There() => AsOne();
        // Entry 0 is the teacher at rest, so section k finds its page at k + 1: section 2 shows
        // entry 3, where she shakes hands. An empty page lets the children's page beneath be seen,
        // as in section 1, where OurSchool already has her in it.
        part.teacherList = [There(), .. new[] { SheBows(), There(), SheShakesHands(), There(), SheSeesARuler(), There() }.Select(Later)];
        // The first group is the usual one, and the second is shown while the children call; in
        // both, child k belongs to section k. "calling" ends at 4, because section 5 has no call.
        // AllGreet is not put off with Later, so it is there during the 1.5 seconds before the
        // first section.
        part.childrenList =
        [
            Later(Group("children", 0, 0, 0, 0, BesideHisChair(), Later(OurSchool()), Later(SheShakesHands()), Later(FoxEatsAPencil()), Later(SheSeesARuler()), Later(OutToPlay()))),
            Group("calling", 0, 0, 0, 0, AllGreet(), Later(There()), Later(HeIsNew()), Later(There()), Later(RedMoustaches())),
        ];
        // The teacher's pages come after the children's and so lie over them. That matters in the
        // even sections: "calling" stays shown while she answers, and her page has to cover it.
        return Scene(part, [new Backdrop(Place.Classroom), .. part.childrenList, .. part.teacherList]);
    }

    // Seen from her desk. Fox says it from his.
    static Node AllGreet() => InClass(Mood.Evening, 1.3f, -200, 60,
        Friend("rabbit", -720, Pose.Wave, 1.2f, -440),
        Friend("bear", 760, Pose.Wave, 1.2f, -450),
        Friend("pip", -330, Pose.Wave, 1.3f, -440),
        Box(240, -240, 500, 200, 30, "#F2C79A", "#D9A06B"),
        Friend("fox", 240, Pose.Cheer, 1.05f, -150).Feels(Feeling.Laughs),
        Desk(-330),
        Pic("🍎", 700, -240, 210),
        Pic("📚", -740, -220, 260));

    /// <summary>
    /// She bows first and points from 1.6 seconds on, in step with a line that goes from the
    /// greeting to "Sit down, please."
    /// </summary>
    static Node SheBows() => AtTheBoard(Mood.Evening,
        Teacher(-60, Pose.Bow, 1.5f, y: -560).Does(Pose.Point, 1.6f),
        Desk(-370),
        Pic("🍎", 640, -270, 230),
        Pic("📚", -740, -250, 290));

    /// <summary>
    /// Seen only when the teacher's first line is over: until then AllGreet and after it SheBows
    /// cover this page.
    /// </summary>
    static Node BesideHisChair() => InClass(Mood.Day, 1.5f, 300, 40,
        Friend("pip", -680, Pose.Laugh, 1.05f, -160),
        Friend("bear", 700, Pose.Laugh, 1.05f, -190),
        Pic("🪑", 340, -130, 620),
        Friend("fox", -130, Pose.SitOnTheGround, 1.6f, -440).Feels(Feeling.Surprised).Looks(8, -3));

    // A mouse has found the chalk, too.
    static Node OurSchool() => AtTheBoard(Mood.Evening,
        Chalk("school", 330, 400),
        Stroke("M -230 0 V -180 L 0 -330 L 230 -180 V 0 Z M -60 0 V -110 H 60 V 0 M 0 -330 V -420 L 80 -390 L 0 -360", 16, "#FFFFFFE6").At(330, -20).Sized(.85f),
        Stroke("M -70 0 L -60 -90 L 0 -60 L 60 -90 L 70 0 Q 0 60 -70 0", 10, "#FFB3C7").At(770, 20),
        Friend("🐁", 800, Pose.Hold, .8f, -170, "chalk"),
        Teacher(-460, Pose.PointUp, 1.6f, y: -620).Looks(8, -3));

    static Node HeIsNew() => InClass(Mood.Day, 1.6f, -300, 60,
        Friend("fox", 0, Pose.Stand, 1.5f, -480).Feels(Feeling.Shy),
        Friend("bear", 640, Pose.Point, 1.6f, -640).Feels(Feeling.Surprised),
        Friend("rabbit", -690, Pose.Ask, 1.5f, -600).Feels(Feeling.Friendly).Looks(8),
        Friend("pip", -350, Pose.Ask, 1.1f, -520).Feels(Feeling.Surprised).Looks(8, -3));

    /// <summary>
    /// V1 calls this twice, once for the teacher's list and once for the children's. Each list gets
    /// a node of its own, and the picture stays the same when her page is taken away after the
    /// line.
    /// </summary>
    static Node SheShakesHands() => AtTheBoard(Mood.Day,
        Together("👩🏻‍💼", Pose.ShakeHands, "fox", 0, 1.4f, -560),
        Friend("🐁", 760, Pose.Cheer, .9f, -360));

    // He has never seen one.
    static Node FoxEatsAPencil() => AtTheBoard(Mood.Day,
        Teacher(-560, Pose.Hold, 1.3f, Pencil, -420).Feels(Feeling.Surprised, 2.2f).Looks(8, 2, 2.2f),
        Friend("fox", 360, Pose.Eat, 1.5f, -480, Pencil).Feels(Feeling.Yummy),
        Desk(-380));

    // She has painted moustaches.
    static Node RedMoustaches() => InClass(Mood.Day, 1.7f, 200, 60,
        Friend("rabbit", -330, Pose.Hold, 1.6f, -620, RedPen).Feels(Feeling.Proud).OnFace(Pic($"{Moustache}/#E5303A", 0, 0, 0), .27f, .45f),
        Friend("pip", 420, Pose.Stand, 1.5f, -560).Feels(Feeling.Surprised).OnFace(Pic($"{Moustache}/#E5303A", 0, 0, 0), .33f, .55f));

    static Node SheSeesARuler()
    {
        // Who is behind it?
        var ruler = Pic(TheRuler, 300, -60, 900).Turned(45);
        // Up on even steps, down on odd ones. Step i starts at .3 + .8i and takes .4, so there is
        // a rest of .4 between them. The last one, i = 5, starts at 4.3 and leaves the ruler at
        // -60, where it began.
        for (var i = 0; i < 6; i++) ruler.Moves(300, i % 2 == 0 ? 0 : -60, .3f + i * .8f, .4f);
        // The bear is listed before the ruler, which therefore hides him, and he comes into sight
        // as it moves.
        return InClass(Mood.Day, 1.5f, -300, 40,
            Friend("bear", 300, Pose.Mouth, 1.6f, -600).Feels(Feeling.Happy),
            ruler,
            Teacher(-470, Pose.Laugh, 1.4f, y: -500).Looks(8));
    }

    // Fox is out first.
    static Node OutToPlay() => View(Place.SchoolYard, 1.2f, 0, 60,
        Teacher(620, Pose.Run, .8f, y: -230),
        Friend("bear", 330, Pose.Run, .8f, -260),
        Friend("pip", 60, Pose.Run, .95f, -330),
        Friend("rabbit", 820, Pose.Jump, 1, -360),
        Friend("fox", 0, Pose.Run, 1.7f, -600).Moves(-420, -560, .1f, 1.2f).Feels(Feeling.Laughs));

    static Node Chalk(string word, float x, float y) => Text(word, 190, x, y, 900, 220, Color.White, weight: 800);

    public Node V2()
    {
        // Speaker, sentences and page stand in one row, so they can't get out of step. The pages
        // are made here once; going through the story again below hands out the same nodes.
        var part = new C1_L18_V2();
        (string Who, string[] Lines, Node Page)[] story =
        [
            ("fox", ["I like school!", "Look at my new bag!"], TheTinyBag()),
            ("pip", ["Come in, Fox!", "Sit here, please."], InTheDoor()),
            ("mum", ["Take out your pencils!", "Write your names, please."], TheyWriteTheirNames()),
            ("fox", ["Oh no!", "I don't have a pencil!"], InsideTheBag()),
            ("rabbit", ["I have six crayons.", "This one is for you!"], SixCrayons()),
            ("bear", ["And here is a pencil.", "I have two."], TwoPencils()),
            ("fox", ["Thank you!", "I like my new friends!"], AsCrookedAsHeDraws()),
        ];
        Tell(part, [.. story.Select(s => (s.Who, string.Join(" ", s.Lines)))]);
        part.phrases = [.. story.Select((s, i) => Paced(i, s.Lines))];
        return Scene(part, story.Select(s => s.Page));
    }

    static Node TheTinyBag() => View(Place.SchoolYard, 1.3f, 200, 60,
        Friend("fox", -260, Pose.PointUp, 1.6f, -640).Feels(Feeling.Proud).Looks(8, -8),
        Pic("🎒", 12, 285, 180).Bobs(0, 40, 2.7f),
        Friend("🐌", 620, Pose.Stand, 1.3f, -390).Feels(Feeling.Surprised).Looks(-8, -8));

    // He would rather stay outside.
    static Node InTheDoor() => InClass(Mood.Day, 1.2f, 0, 40,
        Group("doorway", -430, 40, 600, 860, new Mask(), Group("yard", 300, 60, 1500, 900, new Backdrop(Place.SchoolYard))),
        Friend("fox", -460, Pose.Stand, 1.2f, -390).Feels(Feeling.Shy).Leaves(2),
        Box(-430, 40, 640, 900, 30, Color.Clear).Edged(44, "#B9713F"),
        Friend("pip", 110, Pose.Pull, 1.2f, -430).AtIt().Leaves(2),
        Pic("🪑", 620, -130, 620),
        Friend("fox", 620, Pose.Sit, 1.2f, -330).Feels(Feeling.Shy).Comes(2),
        Friend("pip", 110, Pose.Point, 1.2f, -430).FacingRight().Feels(Feeling.Laughs).Comes(2));

    /// <summary>
    /// Fox's empty name is what leaves his sheet blank; the next page tells why. The sheets come
    /// after the desk so that they lie on it.
    /// </summary>
    static Node TheyWriteTheirNames() => AtTheBoard(Mood.Rain,
        Teacher(-760, Pose.PointUp, .95f, y: -230).Does(Pose.Point, 2.4f),
        Friend("pip", -300, Pose.Stand, 1.3f, -420).Looks(0, 8),
        Friend("bear", 160, Pose.Stand, 1.3f, -470).Looks(0, 8),
        Friend("fox", 660, Pose.Stand, 1.3f, -470).Feels(Feeling.Worried).Looks(0, 8),
        Desk(-200),
        Sheet(-300, "Pip", Color.Purple, 2.4f), Sheet(160, "Bear", Color.Blue, 2.6f), Sheet(660, "", Color.Ink, 0));

    /// <summary>
    /// Path y runs down, so the paper reaches from -215 to -345 and is wider at the near edge, 300
    /// against 240. With an empty name both the name and the pencil are left out, and colour and at
    /// have no effect. Otherwise the pencil wobbles at .6 and 1.4, and the name appears at the
    /// given time.
    /// </summary>
    static Node Sheet(float x, string name, Color colour, float at) => AsOne(
        Cut("M -120 0 H 120 L 150 130 H -150 Z", 8, "#FFFFFF", "#E9EEF8").At(x, -215),
        name == "" ? null : Text(name, 84, x, -285, 260, 110, colour, weight: 800).Comes(at),
        name == "" ? null : Pic(Pencil, x + 130, -190, 170).Wobbles(12, .6f).Wobbles(12, 1.4f));

    // We sit in there with all that he has brought.
    static Node InsideTheBag() => InClass(Mood.Rain, 1.5f, 0, -100,
        Friend("fox", -30, Pose.Head, 1.6f, -560).Feels(Feeling.Worried).Looks(0, 8),
        Cut("M -1000 -600 H 1000 V 600 H -1000 Z M -640 -60 C -640 420 640 420 640 -60 C 640 -560 -640 -560 -640 -60 Z", 10, "#E83E78", "#7A1444"),
        Stroke("M -640 -60 C -640 420 640 420 640 -60 C 640 -560 -640 -560 -640 -60 Z", 26, "#FFC93C"),
        Pic("🍌", 300, -230, 430).Turned(20).Floating(),
        Friend("🐁", -330, Pose.Sit, 1.2f, -340));

    // Like a bunch of flowers.
    static Node SixCrayons() => InClass(Mood.Day, 1.6f, -200, 40,
    [
        Friend("rabbit", 330, Pose.Stand, 1.6f, -640).Feels(Feeling.Happy),
        .. SideBySide(6, 125).Select((x, i) => i == 0
            ? Crayon(x, i).Moves(-330, -230, 2.8f, .7f)
            : Crayon(x, i)),
        Friend("fox", -520, Pose.Stand, 1.5f, -560).Feels(Feeling.Surprised).Feels(Feeling.Happy, 3),
    ]);

    /// <summary>
    /// The number picks both colour and angle, from 84 degrees for 0 down to 4 for 5, which spreads
    /// them like a fan. The further out, the lower: with x = 100 it lies 25 deeper, at -260.
    /// Balloons.Colours needs an entry for each number used.
    /// </summary>
    static Node Crayon(float x, int number) => Pic(Dyed(TheCrayon, Balloons.Colours[number]), 330 + x, -235 - Math.Abs(x) * .25f, 320).Turned(84 - number * 16);

    /// <summary>
    /// All that happens at 2.2 belongs together: the bear starts to explain as the pencil reaches
    /// Fox and he becomes happy. Change these times together.
    /// </summary>
    static Node TwoPencils() => InClass(Mood.Evening, 1.5f, 300, 60,
        Friend("bear", 360, Pose.Hold, 1.6f, -640, Pencil).Feels(Feeling.Happy).Does(Pose.Explain, 2.2f),
        Friend("fox", -430, Pose.Stand, 1.5f, -540).Feels(Feeling.Surprised).Gets(Pencil, 2.2f).Feels(Feeling.Happy, 2.2f));

    static Node AsCrookedAsHeDraws() => View(Place.SchoolYard, Mood.Evening, 1.3f, 0, 60,
        Friend("fox", 0, Pose.Cheer, 1.1f, -170).Feels(Feeling.Proud),
        Group("drawing", 0, -140, 1180, 540,
            new Shape { Color = Color.White, Radius = 20, Shadow = 12 },
            Pic("🐰", -420, 20, 300).Turned(-16),
            Pic("🐻", -130, 60, 330).Turned(11),
            Pic("🐤", 170, 10, 270).Turned(-9),
            Pic("🦊", 430, 60, 290).Turned(19),
            Pic("🌞", -500, 210, 150),
            Pic("❤️", 20, -170, 130).Turned(-20)));
}
