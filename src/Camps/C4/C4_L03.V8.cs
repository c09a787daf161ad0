/*
 * Builds a drag-and-drop scene of ten questions, in which two things at a time are put on, in,
 * under or over pieces of a mountain landscape. V8 fills one C4_L03_V8 with questions, things,
 * places and pages, and then layers the same nodes from back to front. Things has to come before
 * the trays, which read dragItemList, and PlacesFor before the layering, which reads slotItemList.
 * The page methods draw the picture that belongs to a pair of answers, and Breakfast draws the
 * closing one from the heap of apples. BridgeFromBelow registers three painted sprites when the
 * module loads, and the pages ask for them by name.
 */
namespace Kestova.Camps;

// Everybody brings apples for Bear. There is one in each picture.
public sealed partial class C4_L03
{
    /// <summary>
    /// Five lists here have ten entries in the same order: questions, pages, hours, hanging apples
    /// and places in the heap. Another question needs an entry in all of them, and the heap, 4 + 3
    /// + 2 + 1, has no eleventh place to give.
    /// </summary>
    public Node V8()
    {
        (string Name, Sprite Picture)[] first =
            [("ambulance", PictureOf("ambulance")), ("cat", "🐈"), ("fish", "🐠"), ("ball", "⚽")];
        (string Name, Sprite Picture)[] second =
            [("plane", "✈️"), ("duck", "🦆"), ("bus", "🚌"), ("mouse", Doing("mouse", Pose.Stand))];
        var part = new C4_L03_V8();
        // An answer reads thing, place, thing, place, spelled as in the two lists above and in the
        // names given to Free below. The first five questions use things from the first list only
        // and the last five from the second, because the trays hold four things each.
        part.problems =
        [
            Ask("Put the ambulance on the hill, and the ball in the basket.", "ambulance,hill,ball,basket"),
            Ask("Put the ambulance on the bridge. The cat wants to sleep in the basket.", "cat,basket,ambulance,bridge top"),
            Ask("Throw the ball over the tree! The cat wants to sit on the hill.", "ball,tree,cat,hill"),
            Ask("Splash! The fish lives under the bridge. Put the ball under the tree.", "fish,bridge,ball,tree foot"),
            Ask("The cat wants to sing on the bridge. Put the ambulance in the basket.", "cat,bridge top,ambulance,basket"),
            Ask("Fly the plane over the tree! The mouse wants to sleep on the bridge.", "plane,tree,mouse,bridge top"),
            Ask("The duck wants to swim under the bridge. Put the bus on the hill.", "duck,bridge,bus,hill"),
            Ask("Put the bus on the bridge. The duck wants to sit in the basket.", "bus,bridge top,duck,basket"),
            Ask("The duck wants to fly over the tree. Put the bus under the bridge.", "duck,tree,bus,bridge"),
            Ask("The mouse wants to sit in the basket. Fly the plane over the basket!", "mouse,basket,plane,basket top"),
        ];
        // The order matters: first fills the indexes 0 to 3 of dragItemList and second 4 to 7, and
        // the trays cut the list at 4.
        Things(part, [.. first, .. second], 235);
        // On the bridge and over the tree there's no room for a leap.
        foreach (var pet in part.dragItemList.Where(t => t.Name is "cat" or "duck")) pet.Below<Picture>()!.Node.Wobbles(6, .1f);
        // Takes four things from the given index on and gives each a home of its own size, 280
        // apart: -130, 150, 430 and 710. Every other one stands 28 higher, so that the row isn't
        // stiff.
        Node Tray(string name, int from) => Group(name,
            0, 0, 0, 0,
            part.dragItemList.Skip(from).Take(4).Select((t, i) => Group($"home of {t.Name}", -130 + i * 280, i % 2 == 0 ? -268 : -240, t.Width, t.Height, t)));
        // Their order counts, because the scene below takes "bridge" out by its index 2; a new
        // place goes after it, or that index has to change. The extra pictures appear only for the
        // named thing: the bus splashes under the bridge, but the fish and the duck don't.
        PlacesFor(part,
            Free("hill", 705, 252),
            Free("bridge top", 60, 362),
            Free("bridge", -104, -38, ("bus", AsOne(Pic("💦", -130, -40, 90), Pic("💦", 130, -40, 90)))),
            Free("basket", 450, -6, ("mouse", Pic("🧀", 112, 28, 110))),
            Free("tree", -420, 385, ("duck", Pic("🎈", 130, 30, 120))),
            Free("tree foot", -330, -120),
            Free("basket top", 440, 215));
        // The pages stand in the order of the questions, and each is named with the very answer
        // string of its question. If an answer changes, its page's name has to change with it.
        part.pages = Group("pages", 0, 0, World.Width, World.Height,
            DrivesUpTheHill(), SleepsInTheBasket(), FliesOverTheTree(), LivesUnderTheBridge(), SingsOnTheBridge(), SeesTheTreeFromAbove(), SwimsUnderTheBridge(), DrivesOverTheBridge(), MeetTheMoon(), SayGoodNight());
        part.drag_1 = Tray("first things", 0);
        part.drag_2 = Later(Tray("second things", 4));
        // Where they hang, counted from the middle of a tree that is 400 high.
        Vector2[] apples =
            [
                new(-70, 80),
                new(70, 90),
                new(0, 30),
                new(-110, 20),
                new(110, 20),
                new(0, 130),
                new(-60, -30),
                new(60, -30),
                new(-104, 66),
                new(106, 66),
            ];
        // ToArray makes each apple once. The same nodes are shown on the tree and handed to
        // Instead below; a lazy query would make new ones at each reading. The offsets are
        // stretched to the tree at -420: (-70, 80) becomes -507.5 and 134.4.
        var hanging = apples.Select(at => Pic("🍎", -420 + at.X * 1.25f, 40 + at.Y * 1.18f, 76)).ToArray();
        // Four of them lie on the grass, and the others on top.
        Vector2[] heap =
            [
                .. Enumerable.Range(0, 4).SelectMany(row =>
                    Enumerable.Range(0, 4 - row).Select(i => new Vector2(-480 + i * 56 + row * 28, -318 + row * 52))),
            ];
        // From noon to night.
        (Mood Hour, Color Light) day = (Mood.Day, Color.White), evening = (Mood.Evening, "#FFDCC8"), night = (Mood.Night, "#A3AEEA");
        (Mood Hour, Color Light)[] hours = [day, day, day, day, evening, evening, evening, evening, night, night];
        // These four are kept in variables because they are used twice: part gets them as its
        // landscape, with one light for each of the ten questions, and the scene shows the same
        // nodes. Copies in the scene would not be the ones that part holds.
        Node banks = AsOne(Hill(560, -215, 1100), Pic("scenery/pond", 60, -115, 960).Floating()),
            bridge = AsOne(Pic("scenery/stone bridge", 60, 98, 820)),
            tree = AsOne(Pic("🌳", -420, 30, 520)),
            swell = AsOne(Pic("scenery/swell", -104, -128, 330));
        (part.landscape, part.lights) = ([banks, bridge, tree, swell], [.. hours.Select(h => h.Light)]);
        // Later pieces cover earlier ones, so this order is the depth of the picture. The place
        // under the bridge comes before swell and bridge, the other places after the tree and
        // between the two halves of the basket. Apple i falls to heap[i], so the bottom row of
        // four fills first and the tenth apple ends on top.
        return On(Place.Mountains, WithCounter(Scene(part,
        [
            WithEachQuestion(hours.Select(h => Page(Place.Mountains, h.Hour))).Fill(),
            banks,
            // Through its arches one sees what is under it, half in the water.
            part.slotItemList[2].Sized(.86f),
            swell,
            bridge,
            tree,
            Pic("red basket inside", 450, -60, 370),
            Group("places", 0, 0, 0, 0, part.slotItemList.Where((_, i) => i != 2)),
            // In front of what lies in it.
            Pic("red basket", 450, -60, 370),
            WithSoreFoot(Friend("bear", -760, Pose.SitOnTheGround, 1, -345)).Feels(Feeling.Happy),
            Group("apples", 0, 0, 0, 0, hanging),
            // With every right answer one of them falls down to Bear.
            Group("fallen", 0, 0, 0, 0, hanging.Select((apple, i) => Named($"apple {i}", Pic("🍎", apple.Position.X, apple.Position.Y, 76)
                .With(new Instead { of = apple })
                .Moves(heap[i].X, heap[i].Y, 0, .6f)).With(i + 1))),
            part.drag_1,
            part.drag_2,
            part.pages,
        ]), part,
            Breakfast(heap)))
            .Ends("bear happy", "Red apples! They're good for my foot.");
    }

    // A snail is on its way, too.
    static Node DrivesUpTheHill() => Later("ambulance,hill,ball,basket", Page(Place.Mountains,
    [
        Hill(160, -780, 1800),
        .. SideBySide(3, 100).Select(x => Pic("🍎", x + 225, 290, 115)),
        Pic(Ambulance, 160, 120, 540).Bobs(0, 20, at: .1f),
        Friend("🐌", -650, Pose.Stand, 1, -345).FacingRight(),
        Pic("🍎", -690, 16, 115),
        Grass(-650, -345, 700),
        .. InBasket(650, -300, 360, Pic("⚽", 650, -170, 190)),
        Pic("scenery/wildflowers", 830, -430, 560),
    ]).Calm());

    /// <summary>
    /// We look into a basket 1500 wide: its inside comes first, then apples, cat and mouse, and its
    /// front last, which hides their lower parts. Bridge and ambulance are drawn before all of it
    /// and so stay far behind.
    /// </summary>
    static Node SleepsInTheBasket() => Later("cat,basket,ambulance,bridge top", Page(Place.Mountains,
        Pic("scenery/stone bridge", 560, 130, 760).Floating(),
        Pic(Ambulance, 560, 320, 250).Floating(),
        Pic("red basket inside", 0, -420, 1500).Floating(),
        Pic("🍎", -480, -110, 210),
        Pic("🍎", 480, -110, 210),
        Pic("cat sleeps", 0, 170, 900),
        Pic("mouse sleeps", 190, 95, 270),
        Pic("red basket", 0, -420, 1500),
        Pic("scenery/bough", -560, 400, 1000),
        Pic("💤", 330, 330, 170).Bobs(20, 40, at: .2f, seconds: 1)).Calm());

    /// <summary>
    /// The ball is drawn last, so it passes in front of the tree. It goes from (-600, 150) to (40,
    /// 420) in .8 seconds and turns once on its way. The tree, 980 large around -140, reaches to
    /// about 350, so the ball comes to rest over it.
    /// </summary>
    static Node FliesOverTheTree() => Later("ball,tree,cat,hill", Page(Place.Mountains,
        Friend("🐿️", -270, Pose.Cheer, .9f, 0),
        Hill(650, -420, 900),
        Friend("🐈", 650, Pose.Sit, .9f, -90),
        Pic("🌳", 0, -140, 980),
        Pic("🍎", -190, -40, 130),
        Pic("🍎", 240, 20, 130),
        Pic("🍎", 40, -190, 130),
        Pic("scenery/wildflowers", -790, -370, 560).Mirrored().Floating(),
        Pic("scenery/flowers", 760, -310, 420).Floating(),
        Pic("⚽", -600, 150, 230).Moves(40, 420, 0, .8f).Turns(-360, 0, .8f)).Calm());

    // Its door is in the water.
    static Node LivesUnderTheBridge() => Later("fish,bridge,ball,tree foot", Page(Place.Mountains,
        Oval(-60, 120, 900, 150, "#9BDB72", "#5FAE4A"),
        Pic("🌳", -60, 300, 250),
        Pic("⚽", 15, 215, 90),
        Pic("scenery/stone bridge", 788, 242, 3600),
        Pic("river water", 0, 0, 1920),
        Lit("#BFE3F0", Pic("🚪", 750, -130, 360)),
        Pic("🐠", -40, -130, 480).Bobs(0, 30, at: .2f, seconds: .8f),
        Pic("🍎", -330, 75, 150),
        Pic("🫧", 260, 0, 130).Bobs(0, 60, at: .1f, seconds: 1)));

    /// <summary>
    /// Cat and birds come after the bridge and so stand before its wall. The glowing oval has the
    /// cat's x, -60, and has to move with it.
    /// </summary>
    static Node SingsOnTheBridge() => Later("cat,bridge top,ambulance,basket", Page(Place.Mountains, Mood.Evening,
    [
        Oval(-60, 130, 640, 640, "#FFF3B0", "#FFB067"),
        Lit("#FFDCC8", Pic("scenery/stone bridge", 0, -560, 2200)),
        Friend("🐈", -60, Pose.Cheer, 1.7f, -130),
        Friend("🐦", 470, Pose.Cheer, .6f, -150),
        Friend("red bird", 680, Pose.Cheer, .6f, -170),
        Pic("🍎", -370, -70, 150),
        .. InBasket(-660, -90, 330, Pic(Ambulance, -660, 70, 260)),
        Pic("🎶", 330, 260, 200).Bobs(30, 50, at: .1f),
    ]));

    /// <summary>
    /// Gives three loose pieces from back to front, to be spread into a page's list. There is no
    /// group around them, so the thing takes the page's coordinates, not the basket's: a ball at
    /// -170 in a basket at -300 lies 130 above its middle and looks over the rim.
    /// </summary>
    static Node[] InBasket(float x, float y, float size, Node thing) => [Pic("red basket inside", x, y, size), thing, Pic("red basket", x, y, size)];

    /// <summary>
    /// Seen from above, height is only a matter of order: lawn, river, mouse, treetops, apples,
    /// plane, clouds. The dark, half clear plane is the shadow; it lies still at (60, -130) while
    /// the plane flies to (-20, 30). The mouse at x 590 lies on the painted footbridge, whose
    /// middle, 825 of 1024 units, comes to (825 - 512) * 1.875, about 587.
    /// </summary>
    static Node SeesTheTreeFromAbove() => Later("plane,tree,mouse,bridge top", Page(Place.Mountains,
    [
        Lit("#FFE3C8", Stretched("scenery/lawn from above", 0, 0, 1960, 1120)),
        Pic("river from above", 0, 0, 1920),
        Pic("mouse sleeps", 590, 0, 230).Floating(),
        Lit("#FFE3C8", Pic("scenery/crown", -60, -60, 900).Floating(), Pic("scenery/crown", -840, 120, 420), Pic("scenery/crown", 400, 420, 320)),
        .. new Vector2[] { new(-300, 60), new(-80, -190), new(200, 30), new(-60, 130) }.Select(at => Pic("🍎", at.X, at.Y, 120)),
        Lit("#10301A60", Pic("✈️", 60, -130, 480)),
        Pic("✈️", -420, -300, 560).Moves(-20, 30, 0, 1),
        Pic("scenery/cloud", -760, -330, 760),
        Pic("scenery/small cloud", 800, 330, 560),
    ]));

    // We are there, too.
    static Node SwimsUnderTheBridge() => Later("duck,bridge,bus,hill", Page(Place.Mountains, Mood.Evening,
        Lit("#E3C0D8", Hill(330, -320, 900)),
        Pic("🚌", 330, 110, 240),
        Lit("#E8C4D0", Stretched("scenery/sea", 0, -330, 1960, 480)),
        Pic("under the arch", 0, 0, 1920).Floating(),
        Swimming("duck stands", -20, -60, 560),
        Swimming("chick stands", 400, -190, 260),
        Swimming("chick stands", 640, -230, 220),
        Pic("🍎", -370, -260, 150)));

    // Its feet are in the water.
    static Node Swimming(Sprite bird, float x, float y, float size) =>
        AsOne(Pic(bird, x, y, size).Floating(), Lit("#E8C4D0", Pic("scenery/swell", x, y - size * .36f, size * .8f))).Bobs(0, 14, at: .1f, seconds: .8f);

    /// <summary>
    /// Sheep and bus share one group, so a single move carries both, and the sheep's place is
    /// counted from the bus. She is drawn before it and sits behind its windows. Each lamp is two
    /// pictures on one spot, the post and then its lights.
    /// </summary>
    static Node DrivesOverTheBridge() => Later("bus,bridge top,duck,basket", Page(Place.Mountains, Mood.Evening,
    [
        .. SideBySide(2, 1240).SelectMany(x => new[] { "", " lights" }.Select(part => Pic($"scenery/street lamp{part}", x - 60, 20, 480))),
        Group("bus", -700, 150, 0, 0,
            Friend("🐑", 60, Pose.Eat, .6f, 140, "🍎"),
            Pic("🚌", 0, 0, 620)).Moves(-60, 170, 0, .8f),
        // Its wall is nearer than the wheels.
        Lit("#E3C0D8", Pic("scenery/stone bridge", 0, -560, 2200)),
        .. InBasket(430, -70, 360, Friend("🦆", 430, Pose.Cheer, .7f, -110)),
    ]));

    /// <summary>
    /// The scenery gets its night colours piece by piece through Lit, while moon, lamplight, bus
    /// and duck keep their own. The water comes after the bus and covers its wheels. The duck has
    /// the moon's x, -440, and so flies right below it.
    /// </summary>
    static Node MeetTheMoon() => Later("duck,tree,bus,bridge", Page(Place.Mountains, Mood.Night,
        Pic("🌕", -440, 330, 330),
        Lit("#8F9CDE", Pic("scenery/stone bridge", 620, 60, 1700).Floating()),
        Pic("lamplight", 60, -160, 800),
        Pic("🚌", 280, -150, 420),
        Lit("#8F9CDE", Stretched("scenery/sea", 0, -420, 1960, 330), Pic("scenery/swell", 280, -255, 520)),
        Lit("#A3AEEA", Pic("scenery/fir", -225, -10, 680).Floating()),
        Lit("#7C8CD8", Stretched(TheHill, -560, -330, 1900, 700)),
        Lit("#A3AEEA", Pic("🌳", -500, -210, 800)),
        Pic("🍎", -560, -190, 120),
        Friend("🦆", -440, Pose.Fly, .62f, 130)));

    /// <summary>
    /// The light lies between the inside of the basket and the mouse, so it shines behind her, and
    /// the front covers her feet. The plane stops at x -230, nearly over the basket's middle at
    /// -260, as the answer "basket top" says.
    /// </summary>
    static Node SayGoodNight() => Later("mouse,basket,plane,basket top", Page(Place.Mountains, Mood.Night,
        Pic("🌕", 520, 260, 420),
        Lit("#8F9CDE", Hill(520, -420, 1200)),
        Pic("red basket inside", -260, -330, 680).Floating(),
        Pic("lamplight", -260, -30, 900),
        Friend("mouse", -275, Pose.Hold, 1.05f, -420, "🍎").Feels(Feeling.Happy),
        Pic("red basket", -260, -330, 680),
        Pic("scenery/plane", -700, 330, 420).Moves(-230, 350, 0, 1)));

    // On the next morning he begins with the one on top.
    static Node Breakfast(IEnumerable<Vector2> heap) => Page(Place.Farm,
    [
        Pic("scenery/bough", -560, 400, 1000),
        WithSoreFoot(Friend("bear", -280, Pose.SitOnTheGround, 1.4f, -400)).Feels(Feeling.Yummy).Looks(8, 5),
        .. heap.Take(9).Select(at => Pic("🍎", 1130 + at.X * 1.5f, 150 + at.Y * 1.5f, 125)),
        // It holds one to his foot.
        Friend("🐁", 220, Pose.Hold, 1.8f, -380, "🍎"),
        Grass(-280, -390, 900),
        Grass(560, -390, 900),
    ]);
}

/// <summary>What a fish and a duck see of a bridge.</summary>
static class BridgeFromBelow
{
    // What is drawn lies between 224 and 800, as all that fills the stage.
    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint("river water", 1024, canvas =>
        {
            // Each T mirrors the control point before it, so one Q and seven T make eight half
            // waves of 128, just 1024 wide. Crests rise to 433 and troughs sink to 447. The floor
            // is at 830, below the visible 800, because the foam is stroked along the whole
            // outline and would show there as a white line.
            using var surface = SKPath.ParseSvgPathData("M 0 440 Q 64 426 128 440 T 256 440 T 384 440 T 512 440 T 640 440 T 768 440 T 896 440 T 1024 440 V 830 H 0 Z");
            using var water = new SKPaint { IsAntialias = true, Shader = SKShader.CreateLinearGradient(new(0, 430), new(0, 800), [(Color)"#6FD3EE90", (Color)"#1F6FB8E0"], SKShaderTileMode.Clamp) };
            canvas.DrawPath(surface, water);
            using var foam = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 7, Color = SKColors.White.WithAlpha(200) };
            canvas.DrawPath(surface, foam);
            using var ray = new SKPaint { Color = SKColors.White.WithAlpha(36), MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 8) };
            foreach (var x in new[] { 330, 470, 590 })
            {
                // A beam is 60 wide at the surface and 120 at the bottom, and leans to the left:
                // for 330 it runs from 330–390 at 446 down to 210–330 at 796.
                using var beam = SKPath.ParseSvgPathData($"M {x} 446 h 60 l -60 350 h -120 Z");
                canvas.DrawPath(beam, ray);
            }
        });
        Sprite.Paint("river from above", 1920, canvas =>
        {
            // 1920 / 1024 is 1.875, so the paths below keep to units of 1024 while the sprite is
            // painted at full size.
            canvas.Scale(1.875f);
            // The middle of the river. It begins at 190 and ends at 840, outside the visible 224
            // to 800, so its cut ends aren't seen.
            const string way = "M 800 190 C 700 330 860 420 800 530 C 750 640 880 700 840 840";
            using var river = SKPath.ParseSvgPathData(way);
            using var sand = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 186, Color = (Color)"#F2DDAE", MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 5) };
            canvas.DrawPath(river, sand);
            // This paint never draws. It only tells GetFillPath how wide the river is, because a
            // clip needs an area and not a line. At 156 against 186 it leaves 15 of sand on either
            // side.
            using var bed = new SKPaint { Style = SKPaintStyle.Stroke, StrokeWidth = 156 };
            using var banks = bed.GetFillPath(river);
            // Takes back the clip and the flip afterwards; otherwise the footbridge would be cut
            // off at the banks and stand on its head.
            using (new SKAutoCanvasRestore(canvas))
            {
                canvas.ClipPath(banks, antialias: true);
                ((Sprite)"scenery/sea").Paint(canvas, SKRect.Create(300, 510, 1024, 340));
                // Mirrors at 512, so y becomes 1024 - y. The sea painted from 510 to 850 now fills
                // 174 to 514 as well, and the two overlap by 4, so no gap shows across the river.
                canvas.Scale(1, -1, 0, 512);
                ((Sprite)"scenery/sea").Paint(canvas, SKRect.Create(300, 510, 1024, 340));
            }
            // The whole board comes first, and then two lighter strips, 14 high, along its upper
            // and lower edge. They share its corners, so all three paths move together.
            HillsAndBaskets.Board(canvas, "M 716 480 L 940 500 L 934 574 L 710 554 Z", "#F3E4C4", "#D3B98E");
            HillsAndBaskets.Board(canvas, "M 716 480 L 940 500 L 939 514 L 715 494 Z", "#FFF6E0", "#E8D3AA");
            HillsAndBaskets.Board(canvas, "M 711 540 L 935 560 L 934 574 L 710 554 Z", "#FFF6E0", "#E8D3AA");
        });
        Sprite.Paint("under the arch", 1920, canvas =>
        {
            canvas.Scale(1.875f);
            // A wall with the arch cut out of its lower edge: half an ellipse around (512, 560),
            // 368 wide to each side and 290 high, so its top is at 270. The gradient, rings and
            // joints below repeat these numbers and have to follow them.
            using var wall = SKPath.ParseSvgPathData("M -10 200 H 1034 V 640 H 880 V 560 A 368 290 0 0 0 144 560 V 640 H -10 Z");
            using var stone = new SKPaint { IsAntialias = true, Shader = SKShader.CreateRadialGradient(new(512, 560), 620, [(Color)"#B98A8A", (Color)"#5A4468", (Color)"#2E2444"], [.5f, .72f, 1], SKShaderTileMode.Clamp) };
            canvas.DrawPath(wall, stone);
            // Keeps the joints on the stone: the rings are whole ovals and would otherwise run
            // across the opening.
            canvas.ClipPath(wall, antialias: true);
            using var joint = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 5, Color = (Color)"#2E244490" };
            foreach (var ring in new[] { 1.14f, 1.32f, 1.54f }) canvas.DrawOval(512, 560, 368 * ring, 290 * ring, joint);
            // Sixteen joints, from the arch outward. Sine is subtracted because y grows downward:
            // at 90 degrees the line goes from (512, 270) to (512, 8), and the clip ends it at
            // 200. 700 and 552 are both about 1.9 times the arch's radii, so the joints point to
            // its middle.
            for (var degrees = 0; degrees <= 180; degrees += 12)
                canvas.DrawLine(512 + 368 * MathF.Cos(degrees * MathF.PI / 180), 560 - 290 * MathF.Sin(degrees * MathF.PI / 180), 512 + 700 * MathF.Cos(degrees * MathF.PI / 180), 560 - 552 * MathF.Sin(degrees * MathF.PI / 180), joint);
        });
    }
}
