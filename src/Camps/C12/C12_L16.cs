/*
 * Builds the nine activities of a lesson about endangered animals, V1 to V9, each of which returns
 * a tree of nodes. Paint registers the pictures at module load, and the activities then use them
 * by name. Small helpers draw animals, homes and nets that come back in several activities, such
 * as AsleepInTree in V4, V5 and V9. V3, V5, V6, V7 and V8 also create a part that steers the play
 * and fill it with lines, cards and answers. Such a part finds its sections, cards and replies by
 * position or by name, so lists that belong together must keep the same order and spelling.
 */
namespace Kestova.Camps;

/// <summary>Baby turtles run to the ice cream shop, until the whole town turns off its lamps.</summary>
public sealed class C12_L16 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Animals in danger", "🐼");

    /// <summary>
    /// One place for each activity, in the order V1 to V9. V4, V6, V7 and V9 name their place again
    /// in their own code (Forest is the fourth here, Street the sixth, Zoo the seventh, Beach the
    /// ninth), so a change here needs the same change there.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Beach,
        Place.Library,
        Place.Snow,
        Place.Forest,
        Place.Mountains,
        Place.Street,
        Place.Zoo,
        Place.CampSite,
        Place.Beach,
    ];

    /// <summary>
    /// In step with Places. The fourth, sixth and ninth name are repeated in V4, V6 and V9, where
    /// jun, pip and mei are handed over as the ones who ask.
    /// </summary>
    public override string[] Hosts => ["mei", "owl", "panda", "jun", "fox", "pip", "jun", "panda", "mei"];

    /// <summary>
    /// The spelling of these words is used again: Taught gets six of them in V2, PictureOf asks for
    /// two in V8, and V4 and V9 take them as names of the right answer. A word that is changed here
    /// has to be changed there, too.
    /// </summary>
    public override Word[] Words =>
    [
        new("endangered", Endangered),
        new("extinct", Dodo),
        new("orangutan", Orangutan),
        new("snow leopard", Leopard),
        new("national park", Park),
        new("hunt", Hunt),
        new("plastic bag", Bag),
    ];

    /// <summary>
    /// The characters say these phrases again, the first in V1, the second in V3 and the third in
    /// V1 and V6. Reword them together, or the child learns one sentence and hears another.
    /// </summary>
    public override Phrase[] Phrases => ["There are only a few left.", "They have been protected for years.", "What can we do to help them?"];

    public override Phrase[] Tale => ["Little turtles can't find the sea because of the bright lamps.", "The children turn off the lights of the whole beach."];

    /// <summary>
    /// Keys under which pictures are registered and looked up. Paint draws each of them except Bag
    /// and Switch. Several drawings contain others, as Park and ParkGate contain Gate, so a change
    /// to one shows in all that use it.
    /// </summary>
    const string Endangered = "few turtles on a red sign",
        Dodo = "dodo's outline",
        Park = "behind the wooden gate",
        Hunt = "net over paw prints, crossed out",
        Bag = "plastic-bag",
        Leopard = "snow leopard with its tail", Orangutan = "orangutan with red fur", OrangutanAsleep = "orangutan asleep", Rock = "rock with spots", Sand = "heap of sand", Unlit = "lamp without light", Homeless = "orangutan with a suitcase",
        Caught = "bag in a tree", Cloth = "bag of cloth",
        Switch = "switch", Gate = "gate with a tiger on its sign", Dune = "dune", Shell = "half an egg", Torn = "torn plastic bag", Trap = "box on a stick";

    // A tail, an arm, an egg or a few bubbles are all that one sees of them.
    static Node Hidden(int animal) => animal switch
    {
        0 => AsOne(Tail(88, "#8C97B2"), Tail(70, "#E6EBF6"), AsOne(new[] { (290, -318), (352, -270), (368, -205) }.Select(at => Oval(at.Item1, at.Item2, 34, 26, "#5B6275"))), Oval(440, -128, 84, 74, "#5B6275"),
            Pic(Rock, -130, -40, 860)),
        1 => AsOne(Near("oak", 0, 40, 1100), Leaves(0, 900, "#2F7F34", "#256B2C").Sized(.6f).At(0, 130),
            // It hangs down, with long hair and loose fingers.
            AsOne(Enumerable.Range(0, 9).Select(i => Stroke("M 0 0 Q 34 20 38 62", 20, i % 2 == 0 ? "#B94512" : "#D2581A").At(170 + 68 * MathF.Sin(i * .33f), 110 - i * 27))),
            Stroke("M 0 0 C 100 60 120 170 60 270", 80, "#B94512").At(130, 130), Stroke("M 0 0 C 100 60 120 170 60 270", 56, "#E8702A").At(126, 132),
            AsOne(SideBySide(4, 31).Select((x, i) => Stroke("M 0 0 Q 10 46 -12 84", 29, i % 2 == 0 ? "#F2A468" : "#E8935A").At(186 + x, -165))), Stroke("M 0 0 Q -40 10 -46 54", 28, "#F2A468").At(150, -140),
            Oval(186, -148, 136, 92, "#FFB879", "#F2A468"),
            Leaves(0, 820, "#CDF28A", "#6FBF4A").Sized(.6f).At(0, 85), Pic("💤", 130, 300, 170)),
        2 => AsOne(Pic(Dune, 0, -300, 860).Floating(), DaysCounted("#8A5F2E").At(0, -60), Egg(20, -215), Heap(20, -330, 560)),
        _ => AsOne(Near("reeds", -330, 60, 420), Near("reeds", 330, 60, 420), Near("swell", 60, -205, 640),
            Pic("🐟", -140, 80, 330).Turned(-30).Bobs(0, 50, .2f).Bobs(0, 50, 1), Pic("💦", -150, -120, 130),
            AsOne(new[] { (70, -120, 170), (190, -20, 220), (90, 110, 140), (210, 190, 100) }.Select(at => Pic("🫧", at.Item1, at.Item2, at.Item3)))),
    };

    /// <summary>
    /// Hidden draws it twice, 88 wide in dark grey and then 70 wide in light grey, which leaves an
    /// outline of 9 on either side. The path ends at (280, -180) and counts y downwards, so from
    /// (160, -310) the tip comes to (440, -130). The dark oval that Hidden puts at (440, -128) sits
    /// on it and must move along with the tail.
    /// </summary>
    static Node Tail(float width, Color color) => Stroke("M 0 0 Q 180 30 200 -80 Q 210 -180 280 -180", width, color).At(160, -310);

    /// <summary>
    /// Four upright strokes and one across them, the usual way to count to five. The upright ones
    /// hang 40 down from y 0, and the slanting one stays between 4 and 36, so it crosses them all
    /// within their length.
    /// </summary>
    static Node DaysCounted(Color color) => AsOne(AsOne(SideBySide(4, 26).Select(x => Stroke("M 0 0 V 40", 9, color).At(x, 0))), Stroke("M -58 36 L 58 4", 9, color));

    /// <summary>
    /// The sand picture leaves the top 167 of its 512 units empty, so a heap begins about a third
    /// below the upper edge of its square. With y -330 and size 560 the square starts at -50 and
    /// the sand no higher than -233. That is why the egg at y -215 in Hidden still looks out of it.
    /// </summary>
    static Node Heap(float x, float y, float size) => Pic(Sand, x, y, size).Floating();

    // As if the sand were cut through. Somebody has counted the days on its wall.
    static Node Nest() => AsOne(
        Pic(Dune, 0, -300, 860).Floating(), Oval(0, -235, 580, 300, "#A87B45", "#7C5529"),
        DaysCounted("#F7DDA6").At(0, -112),
        Hatches(-170, -255), Hatches(170, -255), Hatches(0, -270));

    /// <summary>
    /// The tilt grows with the distance from the middle and changes its sign with the side: 13.6
    /// degrees at x -170, none at 0, -13.6 at x 170. Eggs on either side of a nest so lean opposite
    /// ways without a parameter of their own.
    /// </summary>
    static Node Egg(float x, float y) => Pic(Dyed("🥚", "#F4EFE6"), x, y, 230).Turned(x * -.08f);

    /// <summary>
    /// Egg and baby are both in the scene from the start, at the same spot. They change places at
    /// one moment, so neither a gap nor a double picture is seen. The half shell comes after the
    /// turtle and covers its lower part, so that the turtle seems to sit in it.
    /// </summary>
    static Node Hatches(float x, float y)
    {
        // The middle egg hatches first. At x 0 the moment is 1.3; at -170 and 170 it is 1.3 + 170
        // / 600, about 1.58, the same for both because the sign of x is dropped.
        var at = 1.3f + Math.Abs(x) / 600;
        return AsOne(Egg(x, y).Leaves(at), AsOne(Pic("🐢", x - 5, y + 50, 200), Pic(Shell, x, y - 35, 170)).Appears(at));
    }

    /// <summary>
    /// The number is the position of the home in V5: rock, tree, beach, river. Hidden uses the same
    /// numbers, so the two switches have to be changed together. Any number other than 0, 1 or 2
    /// ends at the river. Beach and river also shift the view (by 180 and 330), since what is
    /// hidden there lies low in the picture.
    /// </summary>
    static Node HomeOf(int animal, params IEnumerable<IPiece?> with) => animal switch
    {
        0 => View(Place.Mountains, Mood.Snow, 1.3f, with),
        1 => View(Place.Jungle, Mood.Day, 1.3f, with),
        2 => View(Place.Beach, Mood.Day, 1.35f, 0, 180, with),
        _ => View(Place.River, Mood.Day, 2.2f, 0, 330, with),
    };

    // He sits among the leaves.
    static Node InTree(float x, float y, float size, Node who) => AsOne(Near("oak", x, y, size), who.At(x, y + size * .1f), Near("crown", x - size * .13f, y - size * .19f, size * .3f), Near("crown", x + size * .13f, y - size * .19f, size * .3f));

    // A leaf in his hand, above his head.
    static Node Umbrella(float x) => AsOne(Stroke("M 0 0 Q 110 -330 -50 -640", 24, "#5FA83C").At(x + 180, -330),
        Cut("M -410 50 Q -260 -210 0 -230 Q 260 -210 410 50 Q 200 -40 0 -20 Q -200 -40 -410 50 Z", 20, "#8FDD5A", "#3F9E3C").At(x, 240),
        AsOne(new[] { "M 0 0 V -185", "M 0 -20 Q -150 -110 -250 -30", "M 0 -20 Q 150 -110 250 -30" }.Select(vein => Stroke(vein, 10, "#CFF2A0").At(x, 230))));

    // Its fence is as long as the page has room for.
    static Node ParkGate(float x, float y, float size, int pickets = 12) => AsOne(
        AsOne(new[] { -1, 1 }.Select(side => AsOne(
            Box(side * (267 + pickets * 42), -50, pickets * 85, 28, 8, "#A86F3A"), Box(side * (267 + pickets * 42), -200, pickets * 85, 28, 8, "#A86F3A"),
            AsOne(Enumerable.Range(0, pickets).Select(i => Box(side * (310 + i * 85), -125, 56, 310, 24, "#E3AE70", "#B97C42")))))),
        Pic(Gate, 0, 0, 630)).Sized(size / 630).At(x, y);

    // Nothing hangs behind what is shown.
    static Node Screen(float x, float width) => Box(x, 130, width, 900, 24, "#FFF6E2", "#F0DDBB");

    /// <summary>
    /// The white label covers the front of the bin, and on it lies the picture of what the bin
    /// takes. All three share x, so a bin can be put anywhere by one number. V6 calls it twice for
    /// each bin, once for the question and once for the reply.
    /// </summary>
    static Node Bin(string takes, float x) => AsOne(Pic("🗑️", x, -195, 405), Box(x, -195, 190, 190, 30, Color.White), Pic(takes, x, -195, 150));

    /// <summary>
    /// The fur is a parameter because V4 wants a darker animal that looks like the rocks around it.
    /// Elsewhere the pale default is used. The result is a Friend, so unlike Ape it can take on
    /// poses.
    /// </summary>
    static Node SnowLeopard(float x, Pose pose, float size, float y = -400, string fur = "#DDE4F2") => Friend(Dyed("🐆", fur), x, pose, size, y);

    /// <summary>
    /// There are two pictures of the ape, one asleep and one sitting, so each pose other than Sleep
    /// looks like sitting. It takes x, size and ground as Friend does, and works out the middle of
    /// the picture from them. With size 1.45 on y -400 the middle is at -400 + 217 * 1.45, about
    /// -85, and the picture is about 668 wide.
    /// </summary>
    static Node Ape(float x, Pose pose, float size, float y = -400) => Pic(pose == Pose.Sleep ? OrangutanAsleep : Orangutan, x, y + 217 * size, 461 * size);

    /// <summary>
    /// Draws the dyed monkey in the given pose, but only inside the outline in withoutTail. The
    /// outline is thus what stays, not what is taken away. It is given in the canvas's own units,
    /// from 0 to 512 with y downwards, and fits one pose: another pose needs another outline.
    /// </summary>
    static void PaintApe(SKCanvas canvas, Pose pose, string withoutTail)
    {
        // Clipping stays on a canvas until it is restored. The sitting ape gets its right arm
        // after this method, and that arm ends at (424, 462), in the very corner that was cut off.
        // Without Save and Restore the hand would be missing.
        canvas.Save();
        using var shown = SKPath.ParseSvgPathData(withoutTail);
        canvas.ClipPath(shown, SKClipOperation.Intersect, true);
        Actor.Paint(canvas, new(50, 40, 490, 480), Dyed("🐒", "#D2501A"), pose);
        canvas.Restore();
    }

    /// <summary>
    /// Called once by the runtime when the module is loaded. Each drawing is handed over as a
    /// lambda, and some name pictures that are registered further down: Dune needs Sand, Torn needs
    /// Caught. So the lambdas mustn't run before this method is through. There are two kinds: a
    /// list of pieces is laid out round (0, 0) in a square of about 600 with y upwards, while a
    /// canvas of 512 starts at its upper left corner with y downwards.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Leopard, () => [SnowLeopard(3, Pose.Sit, 1.1f, -290)]);
        // Other monkeys have tails; these have long arms.
        Sprite.Paint(Orangutan, 512, canvas =>
        {
            // Everything above 300 stays. Below that, what lies to the right of 368 is cut off,
            // and with it the tail.
            PaintApe(canvas, Pose.Sit, "M 0 0 H 512 V 300 H 368 V 512 H 0 Z");
            // One paint serves both arms and their hair; just its width and colour are set anew
            // along the way. The round ends make the stroke look like a limb and not like a plank.
            using var fur = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeCap = SKStrokeCap.Round };
            // Each entry holds the path of an arm, the x of its hand and the side to which its
            // hair grows, -1 for left and 1 for right. The hand's x has to agree with the end of
            // the path, 84 and 424, or the hand comes off.
            foreach (var (arm, x, outwards) in new[] { ("M 205 324 Q 100 350 84 462", 84f, -1), ("M 302 324 Q 408 350 424 462", 424, 1) })
            {
                // The colours run from x 60 to 450 over the whole canvas and not along each arm.
                // The left arm therefore lies in the light part and the right one in the dark
                // part, as if the light came from the left.
                fur.Shader = SKShader.CreateLinearGradient(new(60, 0), new(450, 0), [(Color)"#E0641E", (Color)"#C94F14", (Color)"#9C380C"], SKShaderTileMode.Clamp);
                using var path = SKPath.ParseSvgPathData(arm);
                // It tells how long the curve is and which point lies at a given distance along
                // it. That way the hairs keep an even distance even where the arm bends.
                using var measure = new SKPathMeasure(path);
                // Thin for the hairs, which have to come before the arm. The arm is then drawn 52
                // wide over their roots, so just the tips look out: a hair goes 38 to the side,
                // and the arm covers about 26 of that where it runs straight down.
                fur.StrokeWidth = 9;
                // Starts 50 along the arm and stops 20 before its end, so the shoulder and the
                // hand stay free of hair. A path shorter than that would simply get none.
                for (var at = 50f; at < measure.Length - 20; at += 11)
                {
                    var from = measure.GetPosition(at);
                    canvas.DrawLine(from.X, from.Y, from.X + outwards * 38, from.Y + 24, fur);
                }
                fur.StrokeWidth = 52;
                canvas.DrawPath(path, fur);
                // Two half arcs make the oval hand, 60 wide and 44 high round (x, 470). One arc
                // couldn't do it, since an arc that ends where it starts isn't drawn. The numbers
                // are put into the text as they are, so x should stay whole: a decimal comma, as
                // some cultures write it, would be read as a gap between two numbers.
                Drawn.Fill(canvas, $"M {x - 30} 470 a 30 22 0 1 0 60 0 a 30 22 0 1 0 -60 0 Z", "#FFB879", "#E88A4C");
            }
        });
        // Here the tail lies elsewhere, so the outline is another: all that is left of 365, and a
        // half oval that reaches 74 further, between y 326 and 494. No arms are added in this
        // pose.
        Sprite.Paint(OrangutanAsleep, 512, canvas => PaintApe(canvas, Pose.Sleep, "M 0 0 H 365 V 326 A 74 84 0 0 1 365 494 V 512 H 0 Z"));
        // Size and tilt of the spots are worked out from their number, so they look random but are
        // the same each time. The widths are 44 plus the rest of i * 23 by 50: 44, 67, 90, 63, 86,
        // 59, 82. The heights change between 30 and 47. The snow comes last and lies on top of the
        // spots.
        Sprite.Paint(Rock,
            () => [Pic("🪨", 0, 0, 590),
                .. new[] { (-130, 20), (-30, 110), (90, 40), (-60, -70), (60, -100), (170, -60), (-180, -110) }.Select((at, i) => Oval(at.Item1, at.Item2, 44 + i * 23 % 50,
                    30 + i * 17 % 34, "#6D768CB0").Turned(i * 37)),
                Oval(-20, 190, 300, 90, "#FFFFFF", "#DCE8F4"), Oval(70, 165, 190, 70, "#FFFFFF", "#DCE8F4")]);
        Sprite.Paint(Dune, 512, canvas =>
        {
            // Stretches the sand upwards while the line y 380 stays where it is. The sand begins
            // at 167, that is 213 above the line, and 213 * 1.9 is about 405, so the dune reaches
            // the upper edge of the canvas. The scaling has to come before the painting, or it has
            // no effect on it.
            canvas.Scale(1, 1.9f, 0, 380);
            ((Sprite)Sand).Paint(canvas, new(0, 0, 512, 512));
        });
        // The zigzag is the upper edge, since y counts downwards in a path, and the round side is
        // below. So it can lie in front of a turtle in Hatches, or next to one in V1.
        Sprite.Paint(Shell, () => [Cut("M -250 -40 L -160 -130 L -70 -30 L 20 -140 L 120 -30 L 250 -120 Q 260 230 0 230 Q -260 230 -250 -40 Z", 24, "#FFFDF6", "#DDD2BE")]);
        // From back to front: boards, bars, handle, posts and at last the sign, which covers the
        // tops of the posts. ParkGate shows this picture 630 wide and adds the fence on both
        // sides, so a gate of another width leaves a gap there or runs into the fence.
        Sprite.Paint(Gate, () =>
        [
            AsOne(SideBySide(6, 70).Select(x => Box(x, -95, 62, 350, 16, "#E3AE70", "#B97C42"))),
            Box(0, 10, 420, 30, 10, "#A86F3A"), Box(0, -200, 420, 30, 10, "#A86F3A"), Oval(30, -90, 26, 26, "#5E3A1C"),
            Box(-235, -10, 48, 560, 14, "#B9763C", "#8A5226"), Box(235, -10, 48, 560, 14, "#B9763C", "#8A5226"),
            Box(0, 190, 570, 180, 26, "#F0C07A", "#D2934A"), Pic("🐯", 0, 190, 170),
        ]);
        // The whole bag first, then a dark hole with a ragged edge, then the apple that falls
        // through it. The bag is the picture Caught, so both bags in V6 and V9 look alike.
        Sprite.Paint(Torn, () =>
        [
            Pic(Caught, 0, 0, 600),
            Cut("M -130 50 L -60 70 L -20 10 L 30 60 L 120 20 L 100 100 L 150 150 L 80 170 L 60 235 L -10 190 L -90 225 L -90 150 L -150 120 Z", 6, "#2C5C86", "#1F4466"),
            Pic("🍎", 10, -120, 170),
        ]);
        // Box and slats are joined before they are turned, so that the slats stay level with the
        // box. The stick and the carrot aren't in that group and so stay upright under the tilted
        // box.
        Sprite.Paint(Trap, () =>
        [
            Pic("🥕", -60, -170, 190), Box(-190, -110, 26, 300, 8, "#8A5226"),
            AsOne(Box(0, 0, 460, 250, 16, "#C98A4E", "#98602F"), Box(0, 62, 460, 14, 0, "#7A4A22"), Box(0, -22, 460, 14, 0, "#7A4A22")).Turned(-24).At(50, 30),
        ]);
        // The earth is dyed and placed low: the first 167 units stay empty. Heap, Hidden and Dune
        // count on that gap, so another start here moves the sand in all of them.
        Sprite.Paint(Sand, 512, canvas => ((Sprite)Dyed("scenery/earth", "#F2CF8E")).Paint(canvas, new(0, 167, 512, 345)));
        Sprite.Paint(Unlit, 512, canvas =>
        {
            // The outline has two parts, a wide one for the shade (50 to 462, down to 286) and a
            // narrow one for the foot (152 to 360, down to 480). What the lamp shows beside them
            // is left out. These numbers fit the lamp at a full 512, so the size below must stay
            // the same. Nothing else is drawn afterwards, and so the clip isn't taken back.
            using var lamp = SKPath.ParseSvgPathData("M 50 20 H 462 V 286 H 360 V 480 H 152 V 286 H 50 Z");
            canvas.ClipPath(lamp, SKClipOperation.Intersect, true);
            ((Sprite)"lamp").Paint(canvas, new(0, 0, 512, 512));
        });
        Sprite.Paint(Homeless, () => [Pic("🪵", -40, -190, 360), Pic(Orangutan, -40, 60, 420), Pic("🧳", -225, -195, 170)]);
        // The handle comes first. Its ends are at y -60 in the path and the bag's edge at -90, so
        // they vanish 30 behind the cloth and look sewn on.
        Sprite.Paint(Cloth, () =>
        [
            Stroke("M -120 -60 Q -110 -270 0 -270 Q 110 -270 120 -60", 34, "#C99A5B"),
            Cut("M -210 -90 L 210 -90 L 240 260 L -240 260 Z", 40, "#FFE9C2", "#E9C488"),
            Pic("💚", 0, -90, 210),
        ]);
        Sprite.Paint(Caught, () =>
        [
            Cut("M -190 -260 L -110 -260 L -100 -100 Q 0 -40 100 -100 L 110 -260 L 190 -260 L 230 240 Q 0 290 -230 240 Z", 30, "#BFE6FF", "#6FB8EE"),
            Stroke("M -110 20 Q -130 110 -100 190", 14, "#FFFFFFB0"),
            Stroke("M 90 0 Q 120 90 100 170", 14, "#FFFFFFB0"),
        ]);
        // Four grey turtles, each crossed out, stand above three green ones: many are gone, a few
        // are left. Turtle and stroke are paired in one step, so a fifth turtle would get its
        // stroke, too.
        Sprite.Paint(Endangered, () =>
        [
            Box(0, 0, 590, 590, 70, Color.Red), Box(0, 0, 510, 510, 40, Color.White),
            AsOne(SideBySide(4, 122).Select(x => AsOne(Pic(Dyed("🐢", "#DADDE4"), x, 195, 118), Stroke("M -46 30 L 46 -30", 14, Color.Red).At(x, 182)))),
            Pic("🐢", -118, 60, 245), Pic("🐢", 122, 60, 245), Pic("🐢", 0, -100, 270),
        ]);
        // Nothing but an outline on grey paper, in contrast to Endangered, which shows living
        // animals. V9 puts both signs side by side, and this difference is what the child has to
        // see.
        Sprite.Paint(Dodo, () => [Flat("paper", 0, 0, 580, 580, "#EEF1F6", 50), ShadowOf("🦤", 500)]);
        Sprite.Paint(Park, () =>
        [
            Flat("sky", 0, 0, 580, 580, "#BFE5FA", 50),
            Pic("🏔️", 0, 90, 430),
            Pic("🌲", -190, -60, 260),
            Pic("🌲", 190, -60, 260),
            Pic(Gate, 0, -120, 400),
        ]);
        // The two bars are 680 long and turned by 45 degrees either way, so each end reaches about
        // 240 from the middle in both directions. They come last, because they have to cross out
        // the paws and the net.
        Sprite.Paint(Hunt, () =>
        [
            Pic("🐾", 0, -110, 330),
            Pic("net", 20, 60, 480),
            Box(0, 0, 60, 680, 30, Color.Red).Turned(45),
            Box(0, 0, 60, 680, 30, Color.Red).Turned(-45),
        ]);
    }

    /// <summary>
    /// Three turtles that set off one after another, at .1, .2 and .3, and all go the distance in
    /// by. Its sign also decides which way they look; zero counts as left. Turtles(-130, 540, -70)
    /// puts them at about -486, 226 and -130, each 378 wide, and moves each 70 to the left. The
    /// third is 70 lower and drawn last, so it is in front.
    /// </summary>
    static Node[] Turtles(float x, float size, float by) =>
        [.. new[] { (-.66f, 0f), (.66f, 0), (0, -70) }.Select((t, i) =>
            Baby(x + t.Item1 * size, -190 + t.Item2, size * .7f, by > 0).Moves(x + t.Item1 * size + by, -190 + t.Item2, .1f + i * .1f, 2))];

    /// <summary>
    /// Without mirroring the turtle looks to the left. Whoever moves a turtle has to choose the
    /// side to match, or it crawls backwards.
    /// </summary>
    static Node Baby(float x, float y, float size, bool goesRight) => goesRight ? Pic("🐢", x, y, size).Mirrored() : Pic("🐢", x, y, size);

    /// <summary>
    /// The larger wave is lower and comes second, so it is in front. In V7 this is the place to
    /// which turtle and whale are brought, so it has to stay round x 610, where that place is set
    /// up.
    /// </summary>
    static Node Surf() => AsOne(Near("swell", 700, -200, 1000), Near("swell", 740, -330, 1200));

    /// <summary>
    /// Moon and shine share x, so the light always lies straight under the moon. The stories let
    /// the turtles crawl towards that x or, when a lamp misleads them, away from it.
    /// </summary>
    static Node MoonOnWater(float x, float size = 300) => AsOne(Pic("🌙", x, 280, size), Near("sunlight", x, -50, size * 1.5f));

    /// <summary>
    /// Look at the sign given to Turtles. With the moon at -330 they go -70, and with the moon at
    /// 430 they go 130; but in the street and under the street lamp they go 70, towards the false
    /// light. Move a moon and the sign may have to change. Mei's house goes dark one window at a
    /// time, at .8, 1.5, 2.2 and 2.9. In Bear's room five pieces share the moment 1.5, light and
    /// lit lamp leaving, dark lamp and shade coming, so change them together; the fifth is the
    /// table's neighbour that glows.
    /// </summary>
    public Node V1() => Story(
        ([("mei surprised", "Look at the sand! It's moving!")],
            View(Place.Beach, Mood.Night, 1.35f, 0, 180, Friend("mei", -560, Pose.Kneel, 1.35f, -400).FacingRight(), Heap(330, -270, 1150),
                AsOne(SideBySide(3, 330).Select((x, i) => AsOne(Pic("🐢", x + 350, -300, 340).Moves(x + 350, i == 1 ? -120 : -170, .1f + i * .3f, .6f).Wobbles(8, .9f + i * .3f), Heap(x + 390, i == 1 ? -250 : -300, 400)))))),
        ([("owl", "Baby turtles! They're endangered. There are only a few left.")],
            View(Place.Beach, Mood.Night, 1.35f, 0, 180, Friend("owl", -620, Pose.Kneel, 1.35f, -400).FacingRight(), AsOne(SideBySide(3, 400).Select((x, i) => AsOne(Pic(Shell, x + 465, -225, 160), Pic("🐢", x + 290, -235, 420).Wobbles(6, .3f + i * .3f)))))),
        ([("pip happy", "Good luck, little ones! The sea is under the moon!")],
            View(Place.Beach, Mood.Night, 1.35f, 0, 180, [MoonOnWater(-330, 360), Friend("pip", 650, Pose.Point, 1.35f, -400), .. Turtles(-130, 540, -70)])),
        ([("jun worried", "Stop! Why are they going to the ice cream shop?")],
            Page(Place.Street, Mood.Night,
            [
                Box(0, 0, 1960, 1120, 0, "#0A124480"),
                // Its light lies on the road, and they follow it.
                Cut("M 560 -40 L -980 -230 L -980 300 L 560 230 Z", 0, "#FFE9A050", "#FFD76A70").At(0, -130),
                Pic("soft light", 600, 60, 1100),
                Near("café", 600, 0, 780),
                Near("café lights", 600, 0, 780),
                Pic("🍦", 400, 270, 330),
                .. Turtles(-80, 520, 70),
                Friend("jun", -710, Pose.Head, 1.1f).FacingRight(),
            ])),
        ([("owl", "They follow the brightest light. It used to be the moon on the water.")],
            View(Place.Beach, Mood.Night, 1.35f, 0, 180, MoonOnWater(-170, 240), Friend("owl", -640, Pose.Explain, 1.35f, -400).FacingRight(), Pic("soft light", 640, 40, 1300), Near("café", 640, 0, 760), Near("café lights", 640, 0, 760), Pic("🍦", 480, 290, 300),
                Pic("🐢", -110, -210, 540).Mirrored().Moves(30, -210, .1f, 2))),
        ([("fox shouts", "Turn round! That's a lamp, not the moon!")],
            View(Place.Beach, Mood.Night, 1.35f, 0, 180, [MoonOnWater(-430, 340), Pic("soft light", 800, 160, 900), Near("street lamp", 850, 60, 880), Near("street lamp lights", 850, 60, 880), Friend("fox", 520, Pose.Point, 1.35f, -400), .. Turtles(-330, 520, 70)])),
        ([("pip worried", "What can we do to help them? We can't move the moon …")],
            View(Place.Island, Mood.Night, 1.4f, 0, 100, Pic("🌙", -330, 250, 380).Wobbles(4, .3f).Wobbles(4, 1.1f), Stroke("M -262 -190 Q -230 160 -10 178", 14, "#A8998F"), Friend("pip", 480, Pose.Pull, 1.5f, -400).AtIt(), Pic("🐢", -330, -200, 560))),
        ([("mei happy", "But we can turn off the lamps!")],
            View(Place.Beach, Mood.Night, 1.35f, 0, 180,
                Near("street lamp", -850, -10, 860).Lit("#5C659C"), AsOne(Pic("soft light", -850, 90, 900), Near("street lamp", -850, -10, 860), Near("street lamp lights", -850, -10, 860)).Leaves(.5f),
                // A house goes dark, window by window.
                Box(420, 0, 1240, 1140, 0, "#8A7FB8", "#5E5590"), Box(420, -480, 1240, 180, 0, "#4A4278"),
                AsOne(InRows(4, 2, 380, 380, 600, 130).Select((at, i) => AsOne(Box(at.X, at.Y, 330, 330, 16, "#3B3566", "#2A2650"),
                    Box(at.X, at.Y, 290, 290, 8, "#FFF1A8", "#FFCF5C").Leaves(.8f + i * .7f), Box(at.X, at.Y, 14, 290, 0, "#3B3566"), Box(at.X, at.Y, 290, 14, 0, "#3B3566")))),
                Pic(Switch, -80, 270, 210), Friend("mei", -440, Pose.Point, 1.5f, -400).FacingRight())),
        ([("grandpa surprised", "Who's turned off my … oh! Good night, lamp!")],
            View(Place.Bedroom, Mood.Night, 1.3f,
                Box(0, 0, 1960, 1120, 0, "#0A124460"), Table(460, -410, 520, 220), Pic(Unlit, 460, 75, 560).Lit("#8C94C8"),
                Friend("grandpa", -300, Pose.Explain, 1.35f, -400).Wears(Clothes.Pyjamas | Clothes.Slippers).Feels(Feeling.Angry).Feels(Feeling.Surprised, 1.4f))),
        ([("bear worried", "But I'm reading! … All right, turtles first.")],
            View(new(Place.LivingRoom, Mood.Night) { Without = Furnishing.Sofa }, 1.4f, 0, 60,
                Box(0, 0, 1960, 1120, 0, "#0A124460").Appears(1.5f), Pic("soft light", 560, 60, 1000).Leaves(1.5f), Table(560, -410, 460, 220),
                Pic("lamp", 560, 75, 560).Leaves(1.5f), Pic(Unlit, 560, 75, 560).Lit("#8C94C8").Appears(1.5f),
                Friend("bear", 0, Pose.Read, 1.4f, -400),
                Friend("pip", -620, Pose.Beg, 1.1f, -400))),
        ([("jun happy", "Now I can see the moon. And so can they!")],
            View(Place.Beach, Mood.Night, 1.35f, 0, 180, [MoonOnWater(430, 360), Friend("jun", -640, Pose.PointUp, 1.35f, -400).FacingRight(), .. Turtles(40, 600, 130)])),
        ([("pip friendly", "Come back in thirty years!")],
            View(Place.Beach, Mood.Night, 1.35f, 0, 180, MoonOnWater(330, 360), Friend("pip", -660, Pose.Wave, 1.35f, -400).FacingRight(),
                AsOne(new[] { (700f, 20f, 300f), (330, 50, 250), (-120, -10, 360) }.Select((at, i) => AsOne(Pic("🐢", at.Item1, at.Item2, at.Item3).Mirrored().Turns(8, .3f + i * .2f, .4f).Turns(-6, .8f + i * .2f, .4f),
                    Near("swell", at.Item1, at.Item2 - at.Item3 * .27f, at.Item3 * 1.3f)))))));

    /// <summary>
    /// Three lists of six that belong together by position: a word with its sentence and question,
    /// the picture on its card, and the scene that follows. Two of the words are shown with
    /// orangutans. Their questions therefore ask for what differs, the falling tree or the
    /// umbrella, and can't be made shorter without a second right answer.
    /// </summary>
    public Node V2() => TellAndAsk(
    [
        Taught("endangered", "Orangutans are endangered, because their trees are falling.", "His trees are falling. Which orangutan is losing his home?"),
        Taught("extinct", "The dodo is extinct. Nobody can ever feed one again.", "Who'll never come back?"),
        Taught("orangutan", "A young orangutan stays with its mum for seven years or more.", "Which orangutan has made an umbrella?"),
        Taught("snow leopard", "The snow leopard sleeps in the snow. Its fur is warm.", "Who's at home high up, where the air is thin?"),
        Taught("national park", "In a national park the animals are at home, and we're the guests.", "Where is nobody allowed to cut down trees?"),
        Taught("plastic bag", "To a turtle a plastic bag looks like lunch.", "What does a turtle sometimes eat by mistake?"),
    ],
    [
        Page(Place.Jungle,
            // The last tree, and all the others lie round it.
            Group("tips over", 60, -330, 0, 0, InTree(0, 270, 640, Pic(Orangutan, 0, 0, 300))).Turns(-16, .3f, 1.4f), Pic("🪵", -190, -300, 200), Pic("🪵", 290, -310, 220)),
        Page(Place.Museum,
            Pic(Dodo, 150, -70, 370),
            Friend("panda", -140, Pose.Hold, .75f, holds: "🍎").Feels(Feeling.Sad)),
        Page(Place.Jungle,
            Ape(20, Pose.Sit, .95f, -350),
            Ape(290, Pose.Sit, .5f, -350).Moves(190, -230, .3f, .8f),
            Pic("💕", 250, 40, 120).Comes(.8f)),
        Page(Place.Snow,
            SnowLeopard(0, Pose.Sleep, 1.25f, -350),
            Pic("💤", 290, 70, 130).Comes(.6f)),
        Page(Place.Mountains,
            Pic("🐅", 500, -40, 420).Moves(440, -40, .2f, 1.2f),
            ParkGate(0, -90, 520),
            Friend("mei", -300, Pose.Bow, .6f, -370).FacingRight()),
        Page(Place.UnderSea,
            Pic(Caught, -130, -60, 330).Turned(-10),
            Pic("🐢", 230, -150, 430).Moves(190, -140, .3f, 1), Thinks("🪼", 290, 70, 230).Comes(.5f))
    ],
    [
        // One tree is left, until somebody helps.
        View(Place.Hills, Mood.Evening, 1.3f, AsOne(new[] { (-780, -200, 230), (-520, -170, 200), (-300, -230, 260), (330, -190, 220), (620, -160, 200), (820, -230, 260) }.Select(at => Pic("🪵", at.Item1, at.Item2, at.Item3))),
            InTree(0, 60, 1050, Pic(Orangutan, 0, 0, 460)), Pic("💧", 120, 310, 80), Pic("🪵", -560, -310, 320), Friend("mei", 560, Pose.Plant, 1, -400).Comes(1.6f)),
        View(Place.Island, Mood.Evening, 1.4f, ShadowOf("🦤", 760, .5f).At(-40, -30), Friend("mouse", 580, Pose.Wave, 1.15f, -400).Feels(Feeling.Sad)),
        View(Place.Jungle, Mood.Rain, 1.3f, Ape(0, Pose.Sit, 1.45f), Umbrella(0)),
        Peak("#62B2EC", "#E2F4FF", Pic("🏔️", 440, -330, 800), Friend("mouse", 430, Pose.Knees, .8f, -160).Feels(Feeling.Tired), Pic("💨", 680, 90, 190).Bobs(20, 0, .2f).Bobs(20, 0, 1)),
        View(Place.Forest, Mood.Day, 1.3f, Pic("🌲", -330, 130, 900).Floating(), Pic("🌲", 330, 130, 900).Floating(), Pic("🐘", 1000, 60, 680).Moves(680, 60, .3f, 1.2f), ParkGate(0, -10, 820), Pic("🚫", 0, -130, 290), Pic("🪚", 0, -130, 190), Stroke("M -75 -75 L 75 75", 26, Color.Red).At(0, -130), Friend("mei", -800, Pose.Bow, 1, -400).Moves(-660, -400, .3f, .5f)),
        View(Place.UnderSea, Mood.Evening, 1.3f, Pic(Caught, 0, 0, 640).Moves(0, 160, .6f, 1.4f), Friend("🐙", -330, Pose.Cheer, 1, -400).Moves(-200, -250, .4f, .9f)),
    ]);

    /// <summary>
    /// First three pages of news, then three questions with three cards each. The part counts its
    /// sections as the told lines plus a fixed three, so a fourth question also needs a higher
    /// Panels in C12_L16_V3; too few of them are reported by its Lacks. Each answer has to be
    /// spelled exactly like the name of one of its cards.
    /// </summary>
    public Node V3()
    {
        (string Who, string Line, Node Page)[] news =
        [
            ("owl", "Not all news is sad. Listen!",
                Page(Place.Library, Friend("owl", 0, Pose.Read, 1.5f), Friend("mei", -560, Pose.Listen, 1.1f), Friend("panda", 560, Pose.Listen, 1.05f))),
            ("panda proud", "Pandas have been protected for years, and now there are more of us.",
                Page(Place.Snow,
                    Friend("panda", -360, Pose.Cheer, 1.35f),
                    Friend("panda", 130, Pose.Wave, .6f, -360).Comes(.4f), Friend("panda", 430, Pose.Jump, .65f, -340).Comes(.9f), Friend("panda", 730, Pose.Clap, .6f, -360).Comes(1.4f))),
            ("mei happy", "Whales can sing in peace again, because hardly anybody hunts them.",
                Page(Place.Sea,
                    Pic("whale laughs", 330, -150, 1000).Moves(330, -10, .3f, 1.5f).Wobbles(5, .4f),
                    Friend("mei", -520, Pose.UseATelescope, 1.1f, -230).FacingRight(),
                    Cut("M -330 -110 L 330 -110 Q 290 110 200 110 L -200 110 Q -290 110 -330 -110 Z", 20, "#D98B4C", "#A9652F").At(-520, -170),
                    Flat("water", 0, -420, 1960, 500, "#2F9BE8E8", 0),
                    Pic("🎶", 760, 300, 190).Comes(.8f))),
        ];
        (Place Place, string Line, string Answer, string Right, Node Then, (string Name, Node Picture)[] Cards)[] asked =
        [
            (Place.Forest, "Who's reading his own good news?", "panda", "Here I am, with my cousins.",
                View(Place.Forest, Mood.Day, 1.5f, Pic("bamboo", -560, 30, 900), Pic("bamboo", 560, 30, 900), Friend("panda", 0, Pose.Read, 1.5f, -400),
                    Friend("panda", -540, Pose.Jump, 1, -400), Friend("panda", 540, Pose.Clap, 1, -400)),
                [("cow", Friend("🐮", 0, Pose.Read, 1.2f, -400).Dressed(shirt: "#F2A93B")), ("panda", Friend("panda", 0, Pose.Read, 1.2f, -400)), ("tiger", Friend("🐯", 0, Pose.Read, 1.2f, -400).Dressed(shirt: "#4E9BE6"))]),
            (Place.UnderSea, "Who's singing down there?", "whale", "And far away, a friend is singing back.",
                View(Place.UnderSea, Mood.Day, 1.5f, Pic("whale laughs", -360, 0, 1020).Bobs(0, 40, .1f).Wobbles(6, .2f).Bobs(0, 40, .9f), Pic("🎶", 130, 260, 300),
                    Pic("whale laughs", 660, 130, 360).Mirrored().Wobbles(8, .8f).Wobbles(8, 1.5f), Pic("🎵", 440, 250, 130).Comes(.8f), Friend("🦀", 460, Pose.Cheer, .9f, -400)),
                [("whale", Pic("🐋", 0, -60, 600)), ("octopus", Friend("🐙", 0, Pose.Stand, 1.1f, -400)),
                    ("crab", Friend("🦀", 0, Pose.Stand, 1.1f, -400))]),
            (Place.Mountains, "Where do rangers say \"Good morning, tiger\"?", "in a national park", "Yes, in a national park the tiger is the boss.",
                View(Place.Forest, Mood.Day, 1.5f, Pic("🐅", 360, -60, 880), Friend("jun", -640, Pose.Bow, 1.35f, -400, wears: "police cap").FacingRight()),
                [
                    ("in a toyshop", Card(View(Place.Shop, Mood.Day, 1.3f, Friend("mei", -150, Pose.Wave, 1, -380).FacingRight(), Pic("🐅", 130, -250, 290)))),
                    ("in a museum", Card(View(Place.Museum, Mood.Day, 1.3f, Box(90, 130, 330, 330, 20, "#E3AE50", "#B97F2B"), Box(90, 130, 280, 280, 8, "#FFF6E2"), Pic("🐯", 90, 130, 230), Friend("rabbit", -140, Pose.Wave, .9f, -390).AtIt()))),
                    ("in a national park", Card(View(Place.Forest, Mood.Day, 1.3f, Pic(Gate, 60, 30, 560), Friend("jun", -170, Pose.Wave, .8f, -390).AtIt()))),
                ]),
        ];
        // As large as the Spot into which it goes, 560 by 740. A place shown on a card so fills
        // the card up to its edge.
        static Node Card(Node page) => Framed(page, 0, 20, 560, 740);
        var part = new C12_L16_V3();
        // The lines go to the part in the same order as the pages below. Section n speaks line n
        // while page n is seen.
        Tell(part, [.. news.Select(n => (n.Who, n.Line))]);
        // The order of the children is the order of the sections: news first, questions behind
        // them. Only the first page is visible at the start; the others wait in Later until their
        // section begins. For the questions the part clears the text at the bottom and shows the
        // panel, and the quiz then goes on by itself.
        return Scene(part,
        [
            .. news.Select((n, i) => i == 0 ? n.Page : Later(n.Page)),
            .. asked.Select(a =>
            {
                // Each question has a quiz of its own, which knows just that one. So the three
                // panels don't share a score or a card, and the next button can lead from one to
                // the other.
                var quiz = new C12_L16_V3_quiz();
                // The names come without pictures, because the cards below bring theirs along. The
                // last text, for a wrong card, is empty here: these questions have a reply for the
                // right card only.
                quiz.Knows([.. a.Cards.Select(c => (c.Name, (Sprite?)null))], (a.Line, a.Answer, a.Right, ""));
                // Each Spot gets what is seen before the choice and what is seen after it. For the
                // right card that is the whole scene in Then, for the others a copy of their own
                // picture, so that they seem unchanged. Zip stops at the shorter list: with three
                // positions, a fourth card would be dropped without a word. The list keeps the
                // order of the cards; only the drawing order below is sorted, with the answer
                // last.
                quiz.cardTransList = [.. a.Cards.Zip(SideBySide(3, 610), (c, x) => Spot(c.Name, x, -20, 560, 740,
                    Group("card", x, 0, 0, 0, c.Picture), c.Name == a.Answer ? a.Then : Group("card", x, 0, 0, 0, c.Picture.Copy())))];
                // What has become of the answer covers the others.
                return Later(Scene(quiz, [new Backdrop(a.Place), .. quiz.cardTransList.OrderBy(card => card.Name == a.Answer)]));
            }),
        ]);
    }

    /// <summary>
    /// Every second cloud is 50 lower and bobs the other way, -20 against 20, so the row doesn't
    /// move like one board. Peak puts it in front of everything else, where it hides the foot of
    /// the mountain.
    /// </summary>
    static Node Clouds(float y) => AsOne(SideBySide(5, 400).Select((x, i) => Pic("☁️", x, y - i % 2 * 50, 520).Bobs(i % 2 * 40 - 20, 0, .2f)));

    // Higher than that nobody lives.
    static Node Peak(Color sky, Color below, params IEnumerable<IPiece?> with) =>
        View(Place.Mountains, Mood.Day, 1.6f, [Box(0, 0, 1960, 1120, 0, sky, below), Pic("🏔️", 0, -260, 1400), Pic(Leopard, -36, 195, 500).Bobs(0, 40, .2f), .. with, Clouds(-340)]);

    // Of rope, between two trees.
    static Node Net() => AsOne(
        AsOne(Enumerable.Range(-4, 9).Select(i => Box(60 + i * 78, 60, 17, 430 - Math.Abs(i) * 14, 8, "#F7E3BC", "#D9B27A"))),
        AsOne(Enumerable.Range(-2, 5).Select(i => Stroke("M -330 0 Q 0 36 330 0", 17, "#F3D9A8").At(60, 60 + i * 92))));

    /// <summary>
    /// The round end lies 160 to the left of the middle and covers the roll's left edge, which is
    /// at 190. The slanting threads come after the roll, or it would hide them. V4 lets this take
    /// the place of the hanging net, and V9 shows it in the reply.
    /// </summary>
    static Node RolledNet(float x, float y) => AsOne(
        Box(x, y, 380, 110, 55, "#F7E3BC", "#C99A5B"), AsOne(SideBySide(7, 44).Select(by => Stroke("M -14 46 Q 22 0 14 -46", 9, "#A9743A").At(x + by, y))),
        Oval(x - 160, y, 74, 106, "#FFF0D0", "#E0B87A"), Oval(x - 160, y, 36, 56, "#A9743A"));

    // It hangs between two trees on the right.
    static Node Small() => Group("net", 580, -90, 0, 0, Net().At(-60, -60)).Sized(.62f);

    /// <summary>
    /// SideBySide usually gives places along x; here its numbers are used as heights, 88 apart and
    /// lowered by 60. The rungs are 200 wide and the ropes 160 apart, so the rungs stick out a
    /// little on both sides.
    /// </summary>
    static Node RopeLadder() => AsOne(Box(-80, -40, 16, 560, 8, "#F3D9A8"), Box(80, -40, 16, 560, 8, "#F3D9A8"), AsOne(SideBySide(6, 88).Select(y => Box(0, y - 60, 200, 24, 10, "#C98A4E", "#98602F"))));

    /// <summary>
    /// The slab on top is wider than the block, 520 against 440, and ends 95 above y. With y -350
    /// that is -255, while the outlines in V4 reach down to -270, so they stand on it without a
    /// gap.
    /// </summary>
    static Node Plinth(float x, float y) => AsOne(Box(x, y, 440, 150, 16, "#C9D2E2", "#A9B6CF"), Box(x, y + 70, 520, 50, 16, "#F4F7FC", "#D5DDEA"));

    /// <summary>
    /// Five riddles. Each has the text, the name of the right answer, a view with things to tap,
    /// and the words that follow. A tag such as by=bear names the voice when it isn't Jun's. The
    /// right thing is the Spot whose name equals the answer, so each view needs exactly one of that
    /// name.
    /// </summary>
    public Node V4()
    {
        // Nearly the grey of the rocks, so that the leopard is hard to find. It is used for the
        // sleeping and for the jumping leopard, which would otherwise change colour when it is
        // found.
        const string inShade = "#A3AABB";
        // An outline that stays the same when it is tapped: the picture before and the one after
        // are equal. Each needs nodes of its own, hence two calls and not one shared node. At 500
        // it is as large as the dodo's outline, so size gives nothing away.
        static Node Shade(string name, Sprite of, float x) => Spot(name, x, -20, 480, 500, ShadowOf(of, 500).At(x, -20), ShadowOf(of, 500).At(x, -20)).Stays();
        // Kept in a variable because the plastic bag riddle needs this very node twice: it stands
        // in the view, and Instead names it as the one that gives way when the bag is found. A
        // second, equal bird wouldn't disappear.
        var bird = Spot("bird", -190, 130, 280, 280, Pic("🐦", -190, 130, 280), Pic("🐦", -190, 130, 280));
        // What comes after a tap is a small film, and its times have to fit. The net shrinks and
        // moves from .1 for .6, so it arrives at .7; at .7 it leaves, and the rolled net and the
        // deer come. The roll waits at (480, -310), close to the net's goal (480, -300). The bag
        // flies from .1 for .8 to the bin and is gone at 1. The crayon's three strokes start at
        // .1, .5 and .9, each .4 long, so there is no pause between them.
        return AskOnPages(new LookThenTap(), Place.Forest, "jun",
            new("<by=bear>I have long red arms, and I build a new bed every night.", "orangutan", View(Place.Jungle, Mood.Evening, 1.3f,
                Other("snow leopard", Leopard, -640, -170, 480), Other("turtle", "🐢", 680, -210, 420),
                Spot("orangutan", 20, 120, 560, 560, InTree(20, 60, 1150, Pic(Orangutan, 0, 0, 520)), AsleepInTree())), "<by=bear>I need my own bed, or I can't sleep."),
            new("<by=🐆>I'm grey and spotted like the rocks. Are you sure that I'm not one?", "snow leopard", View(Place.Mountains, Mood.Snow, 1.2f, Box(0, -440, 2000, 230, 0, "#B9C4DA", "#8793AE"),
                Other("rock", Rock, -480, -170, 520),
                // The wolf is grey, too, but it has no spots.
                Spot("wolf", 640, -190, 560, 440, AsOne(Friend("🐾🐺", 610, Pose.Sleep, 1.05f, -350), Pic(Rock, 425, -310, 300))),
                Spot("snow leopard", 60, -190, 700, 440, AsOne(SnowLeopard(60, Pose.Sleep, 1.35f, -360, inShade), Pic(Rock, -170, -300, 330)), Pic("🚌", 60, -130, 700).Floating(),
                    SnowLeopard(-330, Pose.Jump, 1.1f, -300, inShade).Floating().Moves(60, 40, .1f, .5f).Moves(330, -60, .8f, .5f))), "<by=🐆>I can jump over a bus."),
            new("<by=grandpa>Nobody has seen me for three hundred years. Look after the others!", "dodo", View(Place.Museum, Mood.Day, 1.3f,
                Screen(0, 1800), Plinth(-580, -350), Plinth(0, -350), Plinth(580, -350), Shade("elephant", "🐘", -580), Shade("tiger", "🐅", 0),
                Spot("dodo", 580, -20, 480, 500, ShadowOf("🦤", 500).At(580, -20), Pic("🦤", 580, -20, 500),
                    Pic("🖍️", 800, 200, 230).Moves(380, 110, .1f, .4f).Moves(800, -10, .5f, .4f).Moves(420, -130, .9f, .4f)).Stays()), "<by=grandpa>I'm extinct, but you can still draw me."),
            new("<by=snail>I'm a plastic bag, not a bird. Please take me out of this tree!", "plastic bag", View(Place.Park, Mood.Day, 1.4f,
                Pic("🌳", 60, 0, 920).Floating(), bird, Spot("kite", "🪁", 10, 340, 230),
                Spot("plastic bag", 200, 130, 360, 380, Pic(Caught, 200, 130, 340), Pic(Caught, 200, 130, 340).Moves(640, -120, .1f, .8f).Grows(.4f, .1f, .8f).Leaves(1), new Instead { of = bird }, AsOne(Pic("🐦", 90, 210, 320), Pic("🪺", 90, 40, 400)).Comes(.1f)),
                Pic("🗑️", 640, -240, 330)), "Thank you! Now a bird can live here."),
            new("Somebody wanted to hunt here. Find the net and roll it up!", "hunt", View(Place.Forest, Mood.Evening, 1.5f,
                AsOne(SideBySide(4, 580).Select(x => Pic("🌲", x, 60, 820).Floating())), Other("hammock", "hammock", -580, -90, 430).Stays(),
                Spot("rope ladder", 0, -90, 420, 430, RopeLadder(), RopeLadder()).Stays(),
                Spot("hunt", 580, -90, 420, 430, Small(), Small().Grows(.3f, .1f, .6f).Moves(480, -300, .1f, .6f).Leaves(.7f), RolledNet(480, -310).Comes(.7f), Pic("🦌", 20, -120, 620).Comes(.6f)).Stays()), "Now everybody can walk here again."));
    }

    // His bed is a bowl of leaves, high in the crown.
    static Node AsleepInTree() => View(Place.Jungle, Mood.Night, 1.8f, Near("oak", 0, 200, 1700), Leaves(-130, 900, "#3F9E3C", "#2F7F34"), Ape(0, Pose.Sleep, 1.45f, -110), Leaves(-215, 820, "#8FDD5A", "#4FAE45"),
        Pic("💤", 520, 300, 280));

    /// <summary>
    /// Nine leaves in a row that is bent like a bowl: the height grows with the square of x. In a
    /// row 900 wide, a leaf at x 400 lies 400 * 400 / 900 * .55, about 98, higher than one in the
    /// middle. Neighbours are turned 24 degrees in opposite ways, and a further turn by x lets them
    /// follow the bend. AsleepInTree puts one row behind the ape and one in front, so that it lies
    /// inside.
    /// </summary>
    static Node Leaves(float y, float width, Color color, Color bottom) => AsOne(SideBySide(9, width / 9).Select((x, i) =>
        Cut("M -150 0 Q 0 -110 150 0 Q 0 110 -150 0 Z", 12, color, bottom).Turned((i % 2 == 0 ? 24 : -24) - x * .06f).At(x, y + x * x / width * .55f)));

    /// <summary>
    /// Four animals are first told about and then looked for. The position in homes holds
    /// everything together: Hidden, HomeOf, places, poses and atHome all go by it. A new or moved
    /// home has to be put into each of them at the same position.
    /// </summary>
    public Node V5()
    {
        // Moves the hiding place to the right half of the page, so that the friend at x -420 has
        // room and can point at it. On the cards it isn't used, since there the hiding place
        // stands alone in the middle.
        const float at = 430;
        (string Name, string Friend, string Told, string Line, string Right, string Wrong)[] homes =
        [
            ("rock", "jun", "Behind this rock somebody is keeping her nose warm.", "Where's the snow leopard?", "She's asleep, and so is her tail.", "Follow the tail!"),
            ("tree", "panda", "Up there somebody has made a bed of leaves.", "Where has the orangutan gone to bed?", "Good night! Mind the first step.", "Look for a long arm!"),
            ("beach", "pip", "Under this sand someone is counting the days.", "Where are the turtle's eggs?", "Shh! They're hatching under the full moon.", "Look under the sand!"),
            ("river", "fox", "And in there, somebody is hunting my lunch!", "Somebody has caught Fox's lunch. Where?", "It's an otter, and she isn't sorry.", "Look for bubbles!"),
        ];
        // The landscape behind each question of the quiz, one for each home and in the same order.
        Place[] places = [Place.Mountains, Place.Jungle, Place.Island, Place.River];
        // Each pose suits its hiding place: pointing up for the bed in the tree, kneeling for the
        // eggs in the sand, pointing straight ahead for rock and river.
        Pose[] poses = [Pose.Point, Pose.PointUp, Pose.Kneel, Pose.Point];
        // With isQuiz set, the part counts one section more than it has lines, here five. Its
        // Lacks then looks for a card quiz in the child right behind the told pages, so the quiz
        // has to be the fifth child.
        var part = new C12_L16_V5 { isQuiz = true };
        Tell(part, [.. homes.Select(h => (h.Friend, h.Told))]);
        var quiz = new C12_L16_V5_quiz();
        // The name serves both as the card and as the answer to its question, so the two can't
        // differ. Pictures are left out, because each card is built below from the same hiding
        // place that the child has just seen. The four texts are question, answer, praise and
        // hint.
        quiz.Knows([.. homes.Select(h => (h.Name, (Sprite?)null))], [.. homes.Select(h => (h.Line, h.Name, h.Right, h.Wrong))]);
        // Three corners of the world at a time. Whoever looks closely sees a tail, an arm, an egg or bubbles.
        quiz.cardTransList = [.. homes.Select((h, i) => Group(h.Name, i % 3 * 630 - 630, 60, 900, 800,
            new Shape { Color = Color.Clear },
            RightMark(900, 800),
            Kit.Framed(HomeOf(i, Hidden(i)), 0, 0, 870, 770),
            WrongSign(300),
            Later("inside", AsOne())).Sized(.68f))];
        // Whoever is found is seen at home.
        Node[] atHome =
        [
            View(Place.Mountains, Mood.Snow, 1.6f, Pic(Rock, 620, 0, 860), SnowLeopard(-60, Pose.Sleep, 2.2f, -350), Pic("💤", 200, 290, 260)),
            AsleepInTree().With(Friend("panda", -700, Pose.Hush, .95f, -400).FacingRight()),
            View(Place.Beach, Mood.Night, 1.7f, Nest().Sized(1.25f).At(60, 110),
                Pic("🌙", 640, 290, 300).Leaves(1), Pic("🌕", 640, 290, 330).Appears(1), Friend("pip", -700, Pose.Hush, 1.1f, -400).FacingRight()),
            View(Place.River, Mood.Day, 1.6f, Pic("🦦", 260, -90, 800), Pic("🐟", -50, -150, 210), Friend("fox", -520, Pose.Shrug, 1.3f, -400).Feels(Feeling.Sad)),
        ];
        // Each card was built with an empty, hidden node called inside, and here it gets the scene
        // of the animal at home. That can't happen earlier, since cards and scenes must both
        // exist. The quiz shows inside when the right card is tapped, and its Lacks reports a card
        // without it. Zip pairs them by position and would pass over a card that has no scene.
        foreach (var (card, page) in quiz.cardTransList.Zip(atHome)) card["inside"].Add(new ComesAlive { Does = page, Stays = false });
        // Children in the order of the sections: four pages, then the quiz. Card positions repeat
        // after three, so river lies where rock does, at x -630; this relies on FewAtOnce, which
        // keeps it to three cards at a time. The scenes in atHome are added once more at the very
        // end, hidden, so that they lie over the cards when they open.
        return On(Place.Mountains, Scene(part,
        [
            .. homes.Select((h, i) =>
            {
                // Hidden is called anew and not taken from the card, because the page and the card
                // each need their own nodes. The friend looks to the right, where the hiding place
                // is.
                var page = HomeOf(i, Group("home", at, 0, 0, 0, Hidden(i)), Friend(h.Friend, -420, poses[i], 1.4f, -400).FacingRight());
                // The first page is there when the activity opens. The others are hidden until the
                // part reaches their section; the part hides a page again as soon as its line is
                // over.
                return i == 0 ? page : Later(page);
            }),
            Later(Scene(quiz, [WithEachQuestion(places.Select(place => Landscape(new(place), 1.2f, 0, 40))), FewAtOnce.Of([.. new[] { 2, 1, 0, 3 }.Select(i => quiz.cardTransList[i])], atOnce: 3), .. quiz.cardTransList, WithEachQuestion(atHome.Select(page => AsOne(Later(page))))])),
        ]));
    }

    /// <summary>
    /// Five questions about what helps, each on its own page. The right thing changes the scene:
    /// what was wrong at first goes, and something better comes in its place. Each wrong thing of
    /// the first four pages looks the same after the tap as before, and a hint of its own follows.
    /// </summary>
    public Node V6()
    {
        // These are the pieces that give way when the right answer is tapped. Each is kept in a
        // variable because it is used twice, once in the view and once as the target of Instead,
        // and it has to be the same node in both. The turtles belong to lamp, so they vanish
        // together with its light and new ones appear in the water.
        Node shops = Friend("pip", -560, Pose.Think, 1.15f, -400), lost = Pic(Homeless, -520, -50, 760), lamp = AsOne(Pic("soft light", -430, 130, 900), Near("street lamp", -430, 20, 780), Near("street lamp lights", -430, 20, 780), Pic("🐢", -180, -290, 330).Moves(-220, -290, .2f), Pic("🐢", -700, -270, 400).Mirrored().Moves(-660, -270, .2f)),
            waits = Friend("pip", -760, Pose.Nose, 1.15f, -400), litter = Pic("bottle", -390, -310, 240).Turned(70);
        // A function and not a variable: each call makes new nodes, and a Spot needs one set for
        // before and one for after the tap. The same goes for the torch, the car, the bus and the
        // torn bag.
        static Node SwitchOnAPost() => AsOne(Box(200, -300, 60, 260, 14, "#5B6B8C", "#3A4A68"), Pic(Switch, 200, -60, 360));
        static Node Torch() => AsOne(Pic("soft light", 690, -150, 700), Pic("🔦", 690, -210, 400));
        // The smoke comes first, so that the car stands in front of it. It belongs to the car in
        // both pictures, since it is what makes this the wrong answer.
        static Node Car() => AsOne(Pic("smoke", 800, -20, 420), Pic("🚗", 600, -200, 400));
        static Node Bus() => AsOne(Pic("smoke", 170, -20, 420), Pic("🚌", -40, -180, 440));
        // The two apples on the ground belong to the bag, because the hint for it says that they
        // have fallen out.
        static Node TornBag() => AsOne(Pic(Torn, 620, -150, 460), Pic("🍎", 430, -340, 150), Pic("🍎", 820, -345, 150));
        // The second text is the answer and has to equal the name of one Spot in the view. Or adds
        // more wrong things to choose from. Each page also sets Wrong: the replies below are
        // collected from Reply and Wrong without a check, so a page without one would put a null
        // into the lists.
        QuestionPage[] asked =
        [
            new QuestionPage("Which bag can we take to the shops again and again?", "cloth bag", View(Place.Market, Mood.Day, 1.3f,
                shops,
                Spot("cloth bag", 60, -140, 420, 500, Pic(Cloth, 60, -150, 460), new Instead { of = shops }, Friend("pip", -560, Pose.Cheer, 1.15f, -400),
                    Pic("🥖", 110, 60, 330).Moves(110, 20, .1f, .4f), Pic("🍎", -20, 40, 220).Moves(-20, 0, .3f, .4f), Pic(Cloth, 60, -150, 460)),
                Spot("plastic bag", 620, -110, 560, 540, TornBag(), TornBag())), "One bag for a hundred trips!") { Wrong = "Oh no! The apples have fallen out." }.Or("📦", "🪣"),
            new QuestionPage("The orangutan wants to sleep high up. What do we plant?", "tree", View(Place.Jungle, Mood.Day, 1.2f,
                Spot("tree", 140, -130, 440, 540, Pic("🌳", 140, -130, 520), new Instead { of = lost }, InTree(100, 60, 1100, Pic(Orangutan, 0, 0, 480))),
                lost,
                Other("flower", "🌷", 700, -260, 280)), "In twenty years he can move in.") { Wrong = "You can't hang a bed on that." }.Or("🌿", "🌻"),
            new QuestionPage("Little turtles need a dark beach. What helps them?", "switch", View(Place.Beach, Mood.Night, 1.2f,
                Spot("switch", 200, -150, 360, 540, SwitchOnAPost(), new Instead { of = lamp }, SwitchOnAPost(), Pic("🌕", -430, 330, 300).Comes(.1f),
                    Near("sunlight", -430, -10, 500), Pic("🐢", -370, -40, 330), Near("swell", -370, -150, 420), Pic("🐢", -90, -30, 230), Near("swell", -90, -110, 300)),
                lamp,
                Spot("torch", 690, -190, 480, 420, Torch(), Torch())), "Click! The moon thanks you.") { Wrong = "It's much too bright!" }.Or("🕯️", "🏮"),
            new QuestionPage("How do we get to school without any smoke?", "bicycle", View(Place.Street, Mood.Day, 1.4f,
                waits, Spot("car", 660, -130, 520, 460, Car(), Car()),
                Spot("bicycle", 30, -190, 460, 420, Pic("🚲", 30, -210, 440), new Instead { of = waits },
                    Friend("pip", -300, Pose.RideABike, 1.15f, -400).Moves(-50, -400, .1f, 1.4f),
                    Pic("🌷", -640, -300, 200).Comes(.5f))), "The air smells of flowers again.") { Wrong = "Which one doesn't smoke?" }.Or(Spot("bus", 0, -130, 520, 460, Bus(), Bus())),
            new QuestionPage("Somebody has left all this here. Which bin is for bottles?", "bin", View(Place.Park, Mood.Evening, 1.3f,
                litter, Pic("📰", -220, -320, 190), Pic("🍌", -550, -325, 170), Pic("🦔", -820, -240, 320).Mirrored(), Pic("🧳", -680, -320, 130),
                Spot("paper bin", 20, -150, 370, 480, Bin("📰", 20), Bin("📰", 20)).Stays(),
                Spot("bin", 400, -150, 370, 480, Bin("bottle", 400), new Instead { of = litter }, Pic("bottle", 140, 300, 340).Turned(-14).Moves(400, 20, .1f, .5f), Bin("bottle", 400)).Stays(),
                Spot("other bin", 780, -150, 370, 480, Bin("🍌", 780), Bin("🍌", 780)).Stays()), "And a hedgehog nearly moved into the bottle!") { Wrong = "Look at the picture on it!" },
        ];
        // Texts and clips lie in lists that run parallel to the questions, so reply n belongs to
        // question n. Text and sound are both taken from the same page, which keeps them equal.
        // All of them are spoken by Pip, who also asks.
        var part = new C12_L16_V6
        {
            isRightAnswer = true,
            rightText = [.. asked.Select(a => a.Reply!)],
            rightText_audio = Spoken(asked.Select(a => a.Reply!), "pip"),
            wrongText = [.. asked.Select(a => a.Wrong!)],
            wrongText_audio = Spoken(asked.Select(a => a.Wrong!), "pip"),
        };
        // The pages are built inside the lambda, while By has the part in hand. The panel given to
        // After holds Pip's worried question, to which the five pages are the answers.
        return By(part, () => AskOnPages(Place.Street, "pip", asked)).After(
            ([("pip worried", "They mustn't become extinct! What can we do to help them?")],
                View(Place.Hills, Mood.Day, 1.2f, Friend("pip", -640, Pose.Head, 1.3f, -400), Pic("🐢", -180, -230, 480), Pic(Orangutan, 260, -90, 600), Friend("panda", 720, Pose.Beg, 1.15f, -400))));
    }

    // Each of them is brought to its own home.
    public Node V7()
    {
        // The spot to which the animals are brought. Home passes it to Lacking, and the landscapes
        // below are drawn round the same x, so the drop place and what one sees there move
        // together.
        const float x = 610, y = -60;
        // Six errands. Each has the speaker and the lines, the animal and its home, the reply, the
        // backdrop, the animal's picture, two others that don't belong there, the landscape at the
        // drop place and the scene at the end. The first and the third have two lines, the others
        // one. The others must be wrong for this home: the turtle lies beside the whale, so that
        // page asks for the one whose tail empties the bath.
        Errand[] errands =
        [
            Home("🐆", ["Everybody wants to go home.", "It's cold and steep here, and I've brought my own spotted coat."], "snow leopard", "high mountains", "No national park is too high for me.", new(Place.Mountains, Mood.Snow),
                Pic(Leopard, 0, 0, 500), [("elephant", Pic("🐘", 0, 0, 440).Mirrored().Trembles()), ("goat", Pic("🐐", 0, 0, 440))], AsOne(Pic("🏔️", x + 20, 0, 760).Floating(), Oval(x + 30, -290, 860, 170, "#FFFFFF", "#DCE8F4")),
                Peak("#F58FA0", "#FFE9B8", Pic("🌞", 560, 250, 330), Pic("🪁", -560, 230, 300).Wobbles(8, .3f))),
            Home("bear", ["I eat figs in the trees, and the rain washes my plate."], "orangutan", "rainforest", "Would you like a fig, too?", new(Place.Jungle, Mood.Rain),
                Pic(Orangutan, 0, 0, 460), [("camel", Friend("🐫", 0, Pose.Sleep, .72f, -230)), ("frog", Friend("🐾🐸", 0, Pose.Stand, .9f, -230))], AsOne(Pic("🌳", x, 10, 880).Floating(), Fig(x - 150, 160), Fig(x + 20, 250), Fig(x + 170, 130)),
                View(Place.Jungle, Mood.Day, 1.5f, InTree(0, 60, 1250, Pic(Orangutan, 0, 0, 580)), Fig(-280, 230), Fig(-310, 60), Fig(290, 250), Fig(320, 80))),
            Home("grandpa", ["I've walked a long way on my flippers.", "Now I smell salt."], "turtle", "sea", "Home at last!", new(Place.Beach, Mood.Evening),
                Pic("🐢", 0, -60, 410).Mirrored(), [("dog", Friend("🐕", 0, Pose.Stand, .9f, -230)), ("octopus", Friend("🐙", 0, Pose.Stand, .85f, -230))], Surf(),
                View(Place.UnderSea, Mood.Day, 1.5f, Pic("🐢", 60, 0, 1050).Floating().Moves(-40, 40, .1f, 2), Pic("🐠", -700, 200, 260), Pic("🐠", -640, -160, 200))),
            Home("mouse", ["I'm a bird, but I like ice. Your fridge was too small for me."], "penguin", "ice", "Thank you for the fish fingers!", new(Place.Snow, Mood.Day),
                Pic("🐧", 0, 0, 460), [("parrot", Pic("🦜", 0, 0, 440)), ("polar bear", Friend("🐾🐻‍❄️", 0, Pose.Stand, .8f, -230))], Floe(x),
                View(Place.Snow, Mood.Day, 1.5f, Pic("🐧", -700, -170, 460).Mirrored(), Pic("🐧", -240, -20, 860).Wobbles(5, .1f).Wobbles(5, .8f), Oval(440, -290, 620, 190, "#DDEBFF", "#6E97D8"),
                    AsOne(new[] { -150, 0, 150 }.Select(at => Box(440 + at, -250, 110, 190, 30, "#F5B553", "#C97B27").Turned(24))))),
            Home("panda", ["I eat for twelve hours a day, always the same green sticks."], "panda", "bamboo", "Is it lunch or dinner? Both!", new(Place.Forest, Mood.Day),
                Pic("wild panda stands", 0, 0, 560), [("orangutan", Pic(Orangutan, 0, 0, 460)), ("tiger", Pic("🐅", 0, 0, 420))], AsOne(Pic("bamboo", x - 60, -20, 660), Pic("bamboo", x + 220, 0, 720)),
                View(Place.Forest, Mood.Day, 1.6f, Pic("bamboo", -580, 20, 940), Pic("bamboo", 580, 20, 940), Friend("panda", 0, Pose.Eat, 1.6f, -400, "bamboo").Feels(Feeling.Yummy))),
            Home("dad", ["One wave of my tail, and your bath is empty!"], "whale", "deep sea", "The sea is a better bath.", new(Place.Beach, Mood.Day),
                Pic("🐋", 0, -50, 460), [("turtle", Pic("🐢", 0, -60, 410)), ("octopus", Friend("🐙", 0, Pose.Stand, .85f, -230))], Surf(),
                View(Place.Sea, Mood.Day, 1.3f, Pic("🐋", -160, 60, 1000).Bobs(0, 60, .1f), Pic("rubber-duck", 600, -60, 330).Wobbles(10, .2f), Flat("water", 0, -420, 1960, 500, "#2F9BE8E8", 0))),
        ];
        // The questions are taken from the errands, so the part has as many as there are pages and
        // in the same order. After Runs has built the scene, the drop place is added to its page
        // again as the last child. It so lies over everything else, and the scene of the animal at
        // home isn't covered by the animals that are left.
        var scene = new C12_L16_V7 { dragMode = ITemDragDropMode.SlotMultiItem, bigProblems = [.. errands.Select(e => e.Asked)] }.Runs(Place.Zoo, errands);
        // Who has come home is seen there alone.
        foreach (var errand in errands) errand.Page.Add(errand.Places[0]);
        return scene;

        // Water first, then the ice, whose middle is 20 higher, so that a blue rim shows below it.
        static Node Floe(float x) => AsOne(Oval(x, -270, 720, 250, "#4FB0E8", "#2B7FC4"), Cut("M -290 -50 L -120 -80 L 150 -76 L 300 -30 L 230 60 L -200 70 Z", 24, "#FFFFFF", "#BFE0F5").At(x, -250));

        // The stalk starts 50 above the middle and goes 60 up. The fig's own top is at 65, so it
        // covers the first 15 and the stalk seems to grow out of it.
        static Node Fig(float x, float y) => AsOne(Stroke("M 0 0 V -60", 14, "#5FA83C").At(x, y + 50), Oval(x, y, 110, 130, "#A866C4", "#5E2C80"));

        // Builds one errand. Animal and home go into one answer with a comma between them, such as
        // "snow leopard,high mountains", and the part splits it again: the first piece is what is
        // dragged, the last one where it is dropped. So neither name may hold a comma, and both
        // must be spelled like the names in Lacking and Loose.
        static Errand Home(string who, string[] lines, string animal, string home, string reply, Backdrop place, Node looks, (string, Node)[] others, Node there, Node lives) =>
            new(LinedDragScenes.Asked(who, lines, $"{animal},{home}", (who, reply)), View(place, 1.3f, 0, 38, there))
            {
                // The place at first shows nothing of its own, hence the empty AsOne; the
                // landscape behind it tells the child where to go. Once the animal is there, the
                // scene in lives is seen. The three animals lie 430 apart and are 430 wide, so
                // they touch but don't overlap, and the shift by 285 keeps them to the left of the
                // drop place.
                Places = [Errands.Lacking(home, animal, x, y, 460, AsOne(), [lives])],
                Lying = [.. Among((animal, looks), NextQuestion(), others).Zip(SideBySide(3, 430),
                    ((string Name, Node Look) a, float at) => Group("lying", at - 285, -70, 0, 0, Loose(a.Name, AsOne(a.Look).Sized(1.1f), 430)))],
            };
    }

    /// <summary>
    /// A card game with fifteen animals, before which all of them are shown once. The order of the
    /// cards is used three times: for the cards, for the pictures in Everybody and for the scenes
    /// in Seen. Insert or move an animal in all three, and also look at the numbers of the unframed
    /// ones in Everybody.
    /// </summary>
    public Node V8()
    {
        // Made before the duel, because it is needed again afterwards: it gets the first line, its
        // clip and the node that shows all animals. The part starts the game itself only when that
        // line is over.
        var part = new C12_L16_V8();
        // The three short lines are for a card that both have, one of the friend's and one of the
        // child's, and the next two for either end of the game. Each card has a name, a picture
        // and a fact. Orangutan and snow leopard take their picture from the word list, so that
        // they look as they did when they were learned; the others are plain emoji.
        var duel = Duel(
            part,
            "Turn over a card!",
            ["We both have it!", "That's one of mine!", "That one's yours!"],
            ["I've won, and so have the animals!", "You've won! I'll plant a tree for you."],
            ("panda", "🐼", "The panda leaves its smell on a tree, upside down."),
            ("tiger", "🐅", "Every tiger has its own stripes."),
            ("orangutan", PictureOf("orangutan"), "The orangutan uses a leaf as an umbrella."),
            ("snow leopard", PictureOf("snow leopard"), "The snow leopard can't roar."),
            ("elephant", "🐘", "An elephant remembers its friends."),
            ("whale", "🐋", "The blue whale has a heart as big as a piano."),
            ("koala", "🐨", "The koala sleeps for twenty hours a day."),
            ("turtle", "🐢", "The turtle finds its old beach again."),
            ("rhino", "🦏", "Rhinos have been protected for years."),
            ("gorilla", "🦍", "A gorilla yawns like Grandpa."),
            ("polar bear", "🐻‍❄️", "Under its white fur the polar bear is black."),
            ("penguin", "🐧", "The penguin gives its friend a stone."),
            ("otter", "🦦", "The otter keeps a stone in its pocket."),
            ("hippo", "🦛", "The hippo can close its nose."),
            ("camel", "🐫", "There are only a few wild camels left.")).In(Mood.Evening);
        (part.firstLine, part.firstClip) = ("Most of these animals are endangered.", Spoken("Most of these animals are endangered.", "zarir"));
        // This has to come after Duel, since the faces are read from the part's list of sprites,
        // which is filled by then. The same node is kept in the part and added to the scene: the
        // part shows and hides it, and as the last child it covers the cards. It starts hidden.
        duel.Add(part.everybody = Later(Everybody(part.spriteList)));
        // One scene for each card, handed over in the order of the cards above.
        return duel.PlayedOn(Seen());

        // White cards first, then the red frames, both from the same grid, so that they fit. The
        // numbers 0, 3, 6, 10 and 13 are left without a frame: panda, snow leopard, koala, polar
        // bear and hippo. Ten of fifteen are marked, which bears out the spoken line that most of
        // them are endangered. The numbers go by position, so a new order of the cards needs new
        // ones.
        static Node Everybody(Sprite[] faces) => Close(Place.CampSite, Mood.Evening,
            AsOne(InRows(15, 5, 336, 272, 0, 30).Zip(faces, (at, face) => AsOne(Box(at.X, at.Y, 318, 254, 36, Color.White), Pic(face, at.X, at.Y, 230).Wobbles(5, .2f)))),
            AsOne(InRows(15, 5, 336, 272, 0, 30).Where((_, i) => i is not (0 or 3 or 6 or 10 or 13)).Select(at => AsOne(
                Stroke("M -148 -116 H 148 V 116 H -148 Z", 20, Color.Red).At(at.X, at.Y), Pic("⚠️", at.X + 112, at.Y + 82, 90)))));

        // When a card comes again, something else happens.
        static Node Twice(Node first, Node then) => new Node("page") { With = { new NextTime { GoesRound = true }, first, then } }.Fill();

        // The panda is turned by 92 degrees so that it stands on its head against the trunk, and
        // it sways a little. A function, because both pages of the first Twice need their own
        // nodes.
        static Node Handstand() => AsOne(Near("oak", 560, 524, 2200), Oval(150, -385, 420, 50, "#1B3A2A50"), Pic("wild panda stands", 190, -170, 760).Turned(92).Wobbles(4, .2f).Wobbles(4, .9f));

        // Fifteen scenes in the order of the cards. The first eight are pairs made by Twice, the
        // last seven are single pages that look the same each time. Many of them show the fact
        // that is read out, such as the leaf as an umbrella or the stone for the penguin's friend,
        // so change fact and scene together.
        static Node[] Seen() =>
        [
            Twice(Close(Place.Forest, Mood.Evening, Handstand(), Pic("💨", -330, 60, 260)),
                Close(Place.Forest, Handstand(), Friend("fox", -580, Pose.Sneeze, 1.1f).FacingRight())),
            Twice(Close(Place.Jungle, Mood.Evening, Pic("🐅", 500, -40, 760), Pic(Dyed("🐅", "#F6F1E8"), -500, -40, 760).Mirrored(), Friend("mouse", 0, Pose.Hold, .85f, holds: "🔍")),
                Close(Place.Jungle, Pic("🐅", 400, -40, 800), Pic("🦓", -440, -60, 760).Mirrored().Wobbles(4, .4f), Pic("❓", -60, 300, 230).Comes(.5f))),
            Twice(Close(Place.Jungle, Mood.Rain, Ape(60, Pose.Sit, 1.35f), Umbrella(60), Pic("🐢", -560, -250, 330)),
                Close(Place.Jungle, Mood.Rain, AsOne(Ape(0, Pose.Sit, 1, -330).Floating(), Umbrella(0)).Sized(.85f).At(60, -60).Moves(60, 10, .2f, 1.4f).Turns(8, .2f, 1.4f), Friend("pip", -620, Pose.PointUp, 1.1f).FacingRight())),
            Twice(Close(Place.Mountains, Mood.Snow, SnowLeopard(-230, Pose.Cheer, 1.7f), Says("Prrrr!", 460, 190), Pic("🐢", 480, -250, 330).Wobbles(6, .4f)),
                Close(Place.Mountains, Mood.Evening, SnowLeopard(-330, Pose.Sit, 1.6f), Says("Miaow?", 290, 250), Friend("mouse", 560, Pose.Laugh, 1.1f))),
            Twice(Close(Place.Zoo, Mood.Evening, Pic("🐘", 400, -40, 840), Pic("🐘", -480, -110, 660).Mirrored().Moves(-400, -110, .1f, .8f), Pic("💕", -60, 290, 260).Comes(.4f)),
                Close(Place.Zoo, Pic("🐘", 330, -40, 860), Friend("mouse", -420, Pose.Cheer, 1, -400).FacingRight(), Thinks(Doing("mouse", Pose.Wave), -130, 270, 430))),
            Twice(Close(Place.UnderSea, Pic("🐋", -290, 30, 1180), Pic("❤️", 240, -200, 400).Bobs(0, 20, .2f).Bobs(0, 20, .8f), Near("small piano", 700, -270, 440)),
                Close(Place.UnderSea, Mood.Evening, Pic("whale laughs", -440, 20, 980).Wobbles(6, .2f), Pic("❤️", 200, -190, 400).Bobs(0, 20, .2f).Bobs(0, 20, .8f), Friend("🐙", 680, Pose.Cheer, .9f, -200), Near("small piano", 680, -270, 440))),
            Twice(Close(Place.Forest, Mood.Night, Friend("🐨", -260, Pose.Sleep, 1.8f, -330), Pic("💤", 330, 260, 260), Pic("⏰", 700, -190, 420).Wobbles(14, .2f).Wobbles(14, .9f)),
                Close(Place.Forest, Friend("🐨", -260, Pose.Sleep, 1.8f, -330), Pic("💤", 60, 310, 230), Friend("jun", 660, Pose.PlayTheTrumpet, 1.2f))),
            Twice(Close(Place.Beach, Mood.Night, Pic("🌕", 560, 290, 330), Pic("🐢", -130, -80, 820).Moves(-40, -70, .1f, 2), Pic("🐢", 560, -300, 200).Moves(640, -290, .1f, 2)),
                Close(Place.Beach, Pic("🐢", 230, -80, 800).Moves(130, -80, .1f, 1.2f), Pic("🧳", 330, -5, 260).Moves(230, -5, .1f, 1.2f), Friend("pip", -560, Pose.Cheer, 1.2f).FacingRight())),
            Close(Place.Hills, Friend("🦏", 230, Pose.Stand, 1.9f, -430), Friend("👮🏻‍♀️", -480, Pose.Refuse, 1)),
            Close(Place.Jungle, Mood.Evening, Pic("🦍", 330, -60, 820), Friend("grandpa", -400, Pose.Mouth, 1.3f).Feels(Feeling.Tired), Says("Uaaah!", 560, 330)),
            Close(Place.Snow, Friend("🐾🐻‍❄️", -60, Pose.Stand, 2.1f, -430), Pic("🔍", -25, -205, 520).Floating(), Oval(-76, -151, 284, 284, "#4A4A58", "#23232C"), Oval(-128, -100, 60, 40, "#FFFFFF60"), Friend("mouse", 640, Pose.Head, 1.1f).Feels(Feeling.Surprised)),
            Close(Place.Snow, Mood.Evening, Friend("🐧", -280, Pose.Hold, 1.5f, holds: "🪨").FacingRight(), Friend("🐧", 330, Pose.Cheer, 1.4f), Pic("💕", 30, 320, 240).Comes(.5f)),
            Close(Place.River, Pic("🦦", 0, -60, 860), Oval(-135, -245, 130, 96, "#A9B0BF", "#717A8E").Comes(.5f)),
            Close(Place.UnderSea, Friend("🦛", 60, Pose.Stand, 2, -430), AsOne(SideBySide(2, 40).Select(x => Flat("peg", x, 0, 34, 200, "#E9A94F", 14).Turned(x / 3))).At(-190, 120), Pic("🐠", 640, 130, 240)),
            Close(Place.Desert, Mood.Evening, Pic("🐫", -60, -40, 860), Pic("🐫", 620, -190, 300)),
        ];
    }

    /// <summary>
    /// Ten questions that go through all seven words of the lesson; extinct, national park and
    /// plastic bag come twice. The right Spot holds a whole view as its second picture, and
    /// CoveredByItsAnswer is applied to each page, so the answer fills the page in place of the
    /// things to choose from. Then follow the farewell and the last line.
    /// </summary>
    public Node V9()
    {
        // A wrong outline for the question about the dodo. It has the same size and height as the
        // dodo's, 460 at y -170, so that the shape alone tells them apart. The four stand 470 from
        // one another and so don't touch.
        static Node Outline(string name, Sprite of, float x) => Spot(name, x, -170, 460, 460, ShadowOf(of, 460).At(x, -170));
        // Named here to keep the pages readable. Jun with his camera is also something to tap: he
        // stands there before the tap and a copy of him after it, so that nothing seems to happen
        // when a child takes him for the hunter.
        Node panda = Friend("panda", -740, Pose.Head, 1, -400), photo = Friend("jun", -600, Pose.TakeAPhoto, 1.1f, -400), shops = Friend("mei", -620, Pose.Think, 1.1f, -400);
        // The first question shows four signs, and the three wrong ones are named after other
        // words of the lesson, so the child has to know them all. Select runs over the whole list,
        // and a question added to it is covered by its answer without further work. Farewell and
        // Ends are chained behind Closing and belong to the whole activity, not to the last
        // question.
        return Closing(AskOnPages(Place.Beach, "mei", [.. new QuestionPage[]
        {
            new QuestionPage("This sign says: there are only a few left, but we can still save them.", "endangered", View(Place.Beach, Mood.Day, 1.3f, panda,
                Other("extinct", Dodo, 10, -230, 330), Other("national park", Park, 350, -230, 330),
                Spot("endangered", -340, -230, 340, 340, Pic(Endangered, -340, -230, 330),
                    View(Place.Beach, Mood.Day, 1.6f, Pic("🐢", -260, -30, 860).Moves(-340, -30, .1f, 2),
                        AsOne(SideBySide(3, 270).Select((x, i) => Pic("🐢", x + 520, -290, 270).Moves(x + 460, -290, .1f, 2).Wobbles(6, .3f + i * .3f))))),
                Other("hunt", Hunt, 700, -230, 330)), "And this one has brought her babies!"),
            new QuestionPage("It's too late to help this one. It's already …", "extinct", View(Place.Museum, Mood.Day, 1.3f,
                Screen(0, 2000), Outline("elephant", "🐘", -705), Outline("camel", "🐪", -235), Outline("tiger", "🐅", 235),
                Spot("extinct", 705, -170, 460, 460, ShadowOf("🦤", 460).At(705, -170),
                    View(Place.Museum, Mood.Evening, 1.7f, Screen(160, 1120), ShadowOf("🦤", 860).At(160, -10), Pic("🪶", -200, 330, 330).Moves(-330, -100, .1f, 1.4f),
                        Friend("mei", -640, Pose.Wave, 1.1f, -400).FacingRight().Feels(Feeling.Sad)))), "Goodbye, dear dodo. We'll look after the others."),
            new QuestionPage("He makes his bed in the trees, a new one every evening.", "orangutan", View(Place.Jungle, Mood.Evening, 1.3f,
                Spot("bear", -420, -160, 620, 460, Friend("bear", -420, Pose.SleepInBed, 1, -400), Friend("bear", -420, Pose.SleepInBed, 1, -400)),
                Spot("orangutan", 400, -180, 480, 480, Pic(Orangutan, 400, -180, 480), AsleepInTree().With(Friend("bear", -670, Pose.SleepInBed, .55f, -400)))), "Good night! The bear sleeps downstairs.").Or("🐢"),
            new QuestionPage("It can jump fifteen metres, and it lives above the clouds.", "snow leopard", View(Place.Mountains, Mood.Day, 1.6f,
                Spot("snow leopard", -230, -190, 460, 480, Pic(Leopard, -230, -190, 460),
                    View(Place.Snow, Mood.Evening, 1.6f, Oval(0, -190, 1060, 330, "#7F9BCB", "#5F7DB4"), SnowLeopard(0, Pose.Cheer, 1.9f, -560).Floating().Feels(Feeling.Laughs),
                        Oval(0, -470, 1500, 440, "#FFFFFF", "#DCE8F4"), Oval(-800, -520, 1200, 440, "#FFFFFF", "#E4EEF8"), Oval(800, -530, 1200, 460, "#FFFFFF", "#E4EEF8"), Pic("❄️", -480, 200, 170), Pic("❄️", 500, 260, 130))),
                Other("turtle", "🐢", -700, -240, 380), Other("orangutan", Orangutan, 230, -200, 420), Other("hippo", "🦛", 680, -220, 420)), "Fifteen metres, and it landed in the snow!"),
            new QuestionPage("Animals have been protected here for years.", "national park", View(Place.Hills, Mood.Day, 1.2f,
                Other("factory", "🏭", -745, -130, 470),
                Spot("national park", 40, -30, 600, 640,
                    AsOne(Pic("🌲", -150, 60, 700).Floating(), Pic("🌲", 230, 60, 700).Floating(), ParkGate(40, -80, 540, 1)),
                    View(Place.Forest, Mood.Day, 1.4f, Pic("🦌", 560, -90, 620), Pic("🐅", 30, -100, 640), Friend("mei", -580, Pose.Bow, 1.15f, -400).FacingRight())),
                Other("shop", "🏪", 760, -150, 400)), "Hello, tiger! We're only guests.").Or("🎪"),
            new QuestionPage("With a net and a trap: that's not allowed any more!", "hunt", View(Place.Forest, Mood.Evening, 1.5f,
                Spot("photo", -600, -60, 400, 640, photo, photo.Copy()),
                Spot("hunt", 240, -110, 620, 580, AsOne(Box(-30, -110, 36, 560, 12, "#B9763C", "#8A5226"), Box(510, -110, 36, 560, 12, "#B9763C", "#8A5226"), Net().Sized(.8f).At(192, -20), Pic("🦌", 130, -180, 430), Pic(Trap, 400, -270, 260)),
                    View(Place.Forest, Mood.Day, 1.8f, Pic("🦌", 260, -30, 860).Bobs(0, 90, .2f).Bobs(0, 90, .9f), Friend("jun", -520, Pose.Cheer, 1.3f, -400), RolledNet(-110, -330)))), "Run, deer! We'll roll up the net.").Or("hammock", Doing("owl", Pose.UseATelescope)),
            new QuestionPage("It flew from the shop to the sea, and it can't swim.", "plastic bag", View(Place.UnderSea, Mood.Day, 1.3f,
                Other("anchor", "⚓", -600, -200, 400), Other("turtle", "🐢", 620, -230, 430),
                Spot("plastic bag", 160, -20, 430, 480, Pic(Caught, 160, -20, 460).Wobbles(6, .3f),
                    View(Place.UnderSea, Mood.Day, 1.7f, Pic("🐢", -160, -60, 900).Floating().Moves(-240, -20, .1f, 3), Friend("🐙", 640, Pose.Cheer, 1, -380),
                        AsOne(Stroke("M 0 0 V -900", 10, "#F4F8FF").At(0, 130), Pic(Caught, 0, 0, 330)).At(200, -60).Moves(200, 130, .2f, 2))),
                Other("boot", "🥾", -220, -250, 330)), "Goodbye, plastic bag! Nobody will miss you."),
            new QuestionPage("What can we do to help the turtles? Don't buy this!", "plastic bag", View(Place.Market, Mood.Day, 1.4f, shops,
                Other("basket", "🧺", -180, -180, 400),
                Spot("plastic bag", 240, -140, 400, 480, Pic(Caught, 240, -150, 440),
                    View(Place.Market, Mood.Day, 1.7f, Friend("mei", -440, Pose.Cheer, 1.3f, -400), Pic("🥖", 280, 160, 430), Pic("🍎", 100, 60, 260),
                        Pic("🥕", 450, 70, 280), Pic("🧺", 270, -150, 600), Pic(Caught, 790, -90, 200), Pic("🗑️", 790, -250, 330))),
                Other("cloth bag", Cloth, 690, -170, 420)), "Everything fits in the basket!").Or("🍎"),
            new QuestionPage("Behind this gate the animals are at home. Quiet, please!", "national park", View(Place.Mountains, Mood.Night, 1.3f,
                Other("tent", "🎪", -560, -110, 560),
                Spot("national park", 260, -60, 640, 660, AsOne(Pic("🌲", 60, 20, 700).Floating(), Pic("🌲", 460, 20, 700).Floating(), Pic("soft light", 260, -60, 800), ParkGate(260, -80, 560, 1)),
                    View(Place.Mountains, Mood.Night, 1.6f, Friend("mei", -520, Pose.Hush, 1.3f, -400).FacingRight(), Pic("🐅", 260, -90, 720), Pic("🌕", -130, 320, 230)))), "Good night, tiger! We're whispering.").Or("🏠", "🏭"),
            new QuestionPage("It was a bird that couldn't fly, and it trusted everybody.", "extinct", View(Place.Island, Mood.Night, 1.4f,
                Other("parrot", "🦜", -560, -180, 440),
                Spot("extinct", 60, -80, 600, 600, Pic("🦤", 60, -80, 600),
                    View(Place.Beach, Mood.Night, 1.3f, Pic("🌕", 720, 250, 260), Pic("🦤", 160, -30, 860).Wobbles(5, .1f).Wobbles(5, .7f), Pic("❤️", -400, 200, 330))),
                Other("owl", "🦉", 660, -180, 440)), "We'll never forget you, dodo.").Or("🦆"),
        }.Select(asked => asked.CoveredByItsAnswer())]), Grows.Sandcastle)
            .Farewell(([("owl happy", "Look! The moon is showing her the way.")],
                Page(Place.Sea, Mood.Night, Pic("🌙", -460, 270, 330), Near("sunlight", -460, -40, 480), Pic("🐢", 330, 60, 800).Floating().Moves(180, 80, .2f, 3), Flat("water", 0, -450, 1960, 500, "#2F6FC8E8", 0))))
            .Ends("mei", "King Crab says, \"Now it's dark enough to sleep!\"");
    }
}
