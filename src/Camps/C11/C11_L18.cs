/*
 * Builds a lesson about simple machines: its word and phrase lists, a set of drawings, and the
 * node trees of a story, an explained machine, a spelling round and a round of jobs with tools.
 * Paint registers the drawings under string constants when the module loads, and the V methods
 * later name them by the same constants, which is all the state they share. V1 and V8 each keep
 * their texts and pictures in one table and split it into what the part says and what the scene
 * shows. Text and picture are matched by position, so a table row is added, moved or removed as a
 * whole.
 */
namespace Kestova.Camps;

/// <summary>Bear can't push Owl's piano up to her tree house. A mouse and a snail can, with a board, a wheel and a rope.</summary>
public sealed partial class C11_L18 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Simple machines", "⚙️");

    /// <summary>
    /// As many entries as Hosts, and the two lists go together by position. V6, for instance, plays
    /// in the kitchen with zarir, and both stand sixth in their lists.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Forest,
        Place.Laboratory,
        Place.Playground,
        Place.Street,
        Place.Beach,
        Place.Kitchen,
        Place.Laboratory,
        Place.Forest,
        Place.Park,
    ];

    /// <summary>
    /// Nine names for the nine places above. One name inserted alone would shift all hosts after it
    /// to another place.
    /// </summary>
    public override string[] Hosts => ["bear", "mouse", "mouse", "dad", "bear", "zarir", "mouse", "mouse", "owl"];

    /// <summary>
    /// Cover spells out the same emoji itself, so another picture for the lesson has to be set in
    /// both places.
    /// </summary>
    const string Gear = "⚙️";

    /// <summary>
    /// The first value is the word, the second the name of its picture. Push, Load and Handle name
    /// drawings that Paint registers, while gear uses an emoji.
    /// </summary>
    public override Word[] Words =>
    [
        new("gear", Gear),
        new("ramp", "ramp"),
        new("lever", "lever"),
        new("pulley", "pulley"),
        new("push", Push),
        new("load", Load),
        new("handle", Handle),
    ];

    /// <summary>
    /// The first is asked word for word by the bear in V1, and the third begins the snail's line
    /// there. The story has its own copies, so a change here doesn't reach it.
    /// </summary>
    public override Phrase[] Phrases => ["How does it work?", "If you push here, it goes up.", "A ramp makes it easier."];

    public override Phrase[] Tale => ["The piano must go up to the tree house.", "With a rope, a wheel and a ramp the smallest friends can do it."];

    /// <summary>
    /// Piano is an emoji; the others are keys under which Paint registers a drawing. They must
    /// differ from each other, and a picture is asked for by the constant, so that the text can
    /// change without a lookup going astray.
    /// </summary>
    const string
        Piano = "🎹",
        Load = "load", LargeGear = "gear with twelve teeth", SmallGear = "gear with eight teeth",
        Handle = "handle",
        Loop = "handle of a cup", PlankTool = "plank to roll on", WheelTool = "wheel with a rope and a hook", LeverTool = "board on a red foot",
        Push = "push",
        Splash = "splash of an egg";

    /// <summary>
    /// The runtime calls this by itself before other code of the module is used, so nothing here
    /// calls it. C# demands that such a method is static, takes nothing, returns nothing and is
    /// reachable within the module. It hands over functions that build the pieces, not finished
    /// pieces.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // The pieces lie on each other in the order given: toothed disc, plate, hub. The teeth
        // begin at .8 × 290 = 232 from the centre, and the plate reaches only 165, so it leaves
        // them free.
        Sprite.Paint(LargeGear, () => [Toothed(12, 290, "#FFD057", "#E89A1F"), Oval(0, 0, 330, 330, "#F2B233", "#FFE08A"), Oval(0, 0, 110, 110, "#8A5A2C", "#5E3A1C")]);
        // Same radius as the large gear but fewer teeth, so each is broader: a tip takes .34 of a
        // 45° step, about 15°, against about 10° with twelve teeth. This one is also the tool for
        // the watch in V8.
        Sprite.Paint(SmallGear, () => [Toothed(8, 290, "#FF7A6B", "#D2403F"), Oval(0, 0, 280, 280, "#D94A48", "#FF9A8B"), Oval(0, 0, 130, 130, "#7A2E2E", "#551C1C")]);
        // Each triple is x, y and turn of one brick, and 40 is added to x to shift the whole heap:
        // the first lies at -110, 70, turned by -8. Brick and light stripe are joined before they
        // are turned, or the stripe would slip off. The cart comes last and so stands before the
        // lower bricks.
        Sprite.Paint(Load, () =>
        [
            // A heap, and none lies like the other.
            .. new[] { (-150, 70, -8), (10, 60, 6), (160, 74, -12), (-80, 145, 14), (90, 150, -6), (10, 225, 9) }.Select(brick => AsOne(
                Box(0, 0, 170, 84, 12, "#F0836A", "#C24F3C"), Box(0, 24, 130, 12, 6, "#FFB39A")).At(40 + brick.Item1, brick.Item2).Turned(brick.Item3)),
            Pic("wooden-cart", 0, -100, 590),
        ]);
        // The handle is only a border around a clear middle, so one can look through it. It spans
        // x from 55 to 285 and the cup ends at 90, so they overlap by 35. That is less than the
        // border's 50, and no piece of cup shows in the opening.
        Sprite.Paint(Handle, () =>
        [
            Flat("cup", -90, -20, 360, 430, "#FFD84A", 60),
            Pill("inside", -90, 180, 350, 90, "#F0B429"),
            Group("handle", 170, -10, 230, 300, new Shape { Color = Color.Clear, Radius = 110, Border = 50, BorderColor = Color.Red }),
            Pic("✨", 240, 190, 150),
        ]);
        // A single thick curve, open to the left where the cup belongs. The 190 in it is a control
        // point: the curve itself bulges only to x = 115. The ends stay bare, as V8 draws the cup
        // over them.
        Sprite.Paint(Loop, () => [Stroke("M -110 -190 C 190 -200 190 200 -110 190", 84, "#F2605B", "#C9383A")]);
        // The marks follow the plank because .85 and .53 are the cosine and sine of its 32°: the
        // one at 150 lands on about 128, 80. With another angle both factors must change, too.
        Sprite.Paint(PlankTool, () => [Box(0, 0, 620, 110, 14, "#E0A25E", "#B97B4B").Turned(32), AsOne(new[] { -150, 0, 150 }.Select(at => Box(at * .85f, at * .53f, 14, 100, 4, "#A9704A").Turned(32)))]);
        // The ropes come before the wheel, so that their upper ends vanish behind it. The right
        // one ends at y -120, and the hook, moved to 105, -190, begins 60 above that point, at
        // -130, just where the rope stops. Whoever shortens the rope has to move the hook along.
        Sprite.Paint(WheelTool,
            () => [Rope(-105, 110, -160), Rope(105, 110, -120), Flat("hook", 0, 240, 40, 110, "#7C8DA8", 10), Oval(0, 110, 250, 250, "#F2605B", "#B93C40"),
                Oval(0, 110, 165, 165, "#FFB36B", "#E5853A"), Oval(0, 110, 50, 50, "#FFE9A8"),
                Stroke("M 0 -60 V 0 Q 60 10 50 60 Q 10 110 -40 60", 30, "#7C8DA8", "#56657F").At(105, -190)]);
        // Path texts count y downwards, as SVG does, while positions count it upwards. So the -90
        // in the path is the foot's tip, which lies at -130 + 90 = -40, and the 110 is its base at
        // -240. The same holds for the other Cut and Stroke paths here.
        Sprite.Paint(LeverTool, () => [Cut("M 0 -90 L 110 110 L -110 110 Z", 14, "#F2605B", "#B93C40").At(40, -130), Box(0, 10, 600, 64, 16, "#E0A25E", "#B97B4B").Turned(20)]);
        // Body and drops share one white, so they run together into one blot without seams. Yolk
        // and gleam must come after them, or the white would cover them.
        Sprite.Paint(Splash, () =>
        [
            Pill("white", 0, 0, 470, 400, "#FFFDF5"),
            Pill("drop", -170, -150, 180, 190, "#FFFDF5"),
            Pill("drop", 180, 130, 170, 170, "#FFFDF5"),
            Pill("drop", 130, -210, 120, 200, "#FFFDF5"),
            Pill("yolk", -20, 20, 220, 210, "#FFB02E"),
            Pill("gleam", -60, 60, 60, 44, "#FFE9A8"),
        ]);
        // Borrows the bear's pushing figure instead of drawing anew, so the word's picture changes
        // along with him.
        Sprite.Paint(Push, () => [Pic(Doing("bear", Pose.Push), 0, 0, 590)]);
    }

    /// <summary>A wheel whose teeth are as wide as the gaps between them.</summary>
    static Node Toothed(int teeth, float radius, Color light, Color dark)
    {
        // The share counts in teeth, not degrees: a whole number is the middle of a tooth, and 1
        // is one step of the full turn divided by the teeth. With 12 teeth a share of 3 is a
        // quarter turn, which gives the point 0, far.
        string At(float share, float far) => Point(MathF.Cos(share * MathF.Tau / teeth) * far, MathF.Sin(share * MathF.Tau / teeth) * far);
        // Four corners for each tooth, in order: foot, tip, tip, foot. The line from one tooth's
        // last corner to the next one's first is the floor of the gap, and Z closes the last gap.
        // At the foot a tooth takes .58 of a step, at the tip .34, so about half of it midway.
        // Another order of corners would make the outline cross itself.
        return Cut("M " + string.Join(" L ", Enumerable.Range(0, teeth).SelectMany(i => new[] { At(i - .29f, radius * .8f), At(i - .17f, radius), At(i + .17f, radius), At(i + .29f, radius * .8f) })) + " Z", 22, light, dark);
    }

    /// <summary>
    /// The order makes the depth: the bucket, or whatever is passed in, hangs before the rope and
    /// sinks behind the wall. V8 also picks the pieces named post, wall and stone out of this list
    /// to show a well without roof, axle and rope, so these names must stay. New pieces are built
    /// with each call, as V8 shows two wells.
    /// </summary>
    static IPiece[] WellWith(Node bucket) =>
    [
        new Form("M50 4 L92 30 H8 Z", "#E5705A") { Touchable = false },
        Flat("post", -200, 20, 36, 330, "#A9704A", 10),
        Flat("post", 200, 20, 36, 330, "#A9704A", 10),
        // The rope is wound on the axle.
        Box(0, 95, 440, 34, 12, "#7C8DA8", "#56657F"), Box(0, 95, 100, 60, 14, "#E5C99A", "#C9A26A"), Flat("rope", 0, 10, 14, 170, "#D9B98C", 6),
        bucket,
        Flat("wall", 0, -200, 520, 190, "#9FB2CC", 40),
        Flat("stone", -130, -170, 150, 50, "#B9C9DD", 18),
        Flat("stone", 90, -220, 170, 50, "#B9C9DD", 18),
    ];

    /// <summary>
    /// On the ramp pages the way of whoever moves must fit the slope of the board, 21.5°. The piano
    /// goes from -160, -60 to 330, 130, which is 190 up on 490 along, about 21°, and the mouse
    /// behind it climbs 190 on 480. If the board is tilted otherwise, these targets must be worked
    /// out again.
    /// </summary>
    public Node V1()
    {
        // The same part gets the lines from Tell and the pages from Scene. In the pages, Moves
        // takes the place to reach, then when to start and how long it takes. At the owl's door
        // the piano goes from 60 to 110 at .3, back at .7 and to 110 again at 1.1, so each move is
        // over before the next begins.
        var part = new C11_L18_V1();
        (string Who, string Line, Node Page)[] told =
        [
            ("owl sad", "I'd love to play, but my piano is down there.",
                View(Place.Forest, Mood.Day, 1.2f, TreeHouse(330, .95f), Friend("owl", 520, Pose.Point, .7f, 20), Pic(Piano, -520, -160, 460))),
            ("bear proud", "No problem! I'm strong.", View(Place.Forest, Mood.Day, 1.5f, Pic(Piano, 400, -100, 640), Friend("bear", -340, Pose.Clap, 1.5f, -460))),
            ("bear effort", "One … two … three!", View(Place.Forest, Mood.Day, 1.3f, Pic(Piano, -340, -90, 620), Friend("bear", 230, Pose.Push, 1.45f, -400).AtIt())),
            ("bear effort", "Hnnngh!", View(Place.Forest, Mood.Day, 2, Pic(Piano, -560, -40, 900), Friend("bear", 230, Pose.Push, 1.9f, -580).AtIt(), Pic("💦", 560, 330, 260))),
            ("bear tired", "It won.", View(Place.Forest, Mood.Day, 1.2f, Pic(Piano, -480, -90, 620), Friend("bear", 360, Pose.Lie, 1.45f, -400))),
            ("mouse", "May we try?", View(Place.Forest, Mood.Day, 1.8f, Friend("mouse", -330, Pose.Hold, 1.6f, -460, "skipping-rope"), Friend("snail", 400, Pose.Stand, 2, -430))),
            ("bear laughs", "You? The piano is a hundred times bigger!",
                View(Place.Forest, Mood.Day, 1.1f, Pic(Piano, -480, 40, 900), Friend("mouse", 60, Pose.Stand, .7f, -390), Friend("bear", 560, Pose.Laugh, 1.4f, -420))),
            ("snail", "First we need a ramp. I live on slopes.",
                View(Place.Forest, Mood.Day, 1.5f, Pic("wooden-cart", 560, -190, 620), Board(-55, -190, 1090, 21.5f), Friend("snail", -420, Pose.Cheer, 1.1f, -315).Moves(300, -25, .3f, 2.4f))),
            ("mouse effort", "And … push!",
                View(Place.Forest, Mood.Day, 1.3f, Pic("wooden-cart", 620, -190, 620), Board(5, -190, 1090, 21.5f), Pic(Piano, -160, -60, 400).Turned(21.5f).Moves(330, 130, .4f, 2.6f),
                    Friend("mouse", -540, Pose.Push, 1.05f, -400).AtIt().FacingRight().Moves(-60, -210, .4f, 2.6f))),
            ("snail", "A ramp makes it easier. I told you so.",
                View(Place.Forest, Mood.Day, 1.7f, Pic("wooden-cart", 300, -220, 640), Pic(Piano, 320, 110, 520), Friend("snail", -460, Pose.Stand, 1.9f, -420), Friend("bear", 830, Pose.Mouth, 1.2f, -420).Feels(Feeling.Surprised))),
            ("mouse proud", "Now a wheel and a rope. That's a pulley!",
                View(Place.Forest, 1.8f, 0, -360, TreeHouse(560, 1.25f).At(560, -60), Wheel(-190, 160, 300, 110, -70), Rope(-340, 160, -560), Rope(-40, 160, -560), Friend("mouse", 170, Pose.Cheer, .95f, -50))),
            ("rabbit effort", "Pull!",
                View(Place.Forest, Mood.Day, 1.2f, TreeHouse(640, .95f), Wheel(0, 340, 190, 330, 0), Rope(95, 340, -60), Pic(Piano, 95, -130, 320).Moves(95, 40, .3f, 2), Hauls("rabbit", -470, 1.15f, -95, 340), Friend("mouse", -790, Pose.Cheer, .95f, -400))),
            ("bear surprised", "How does it work?", View(Place.Forest, Mood.Day, 2, Friend("bear", 0, Pose.Head, 1.9f, -640))),
            ("snail", "If you pull down here, it goes up there.",
                View(Place.Forest, Mood.Day, 1.5f, Near("oak", 900, 100, 1500), Wheel(300, 300, 250, 900), Rope(425, 300, -60), Friend("snail", -720, Pose.Stand, 1.4f, -410).FacingRight(),
                    Hauls("mouse", -190, 1.3f, 175, 300), Pic(Piano, 425, -170, 400).Moves(425, 30, .3f, 1.2f))),
            ("mouse happy", "Good morning, piano!",
                View(Place.Forest, 1.9f, 0, -420, TreeHouse(420, 1.2f).At(420, -130), Wheel(-420, 380, 170, -60, -140), Rope(-334, 380, 200), Pic(Piano, -334, -60, 480).Floating().Moves(-334, 40, .2f, 1.6f), Friend("mouse", 60, Pose.Wave, 1, -120))),
            ("owl worried", "Oh dear. It's wider than my door.",
                View(Place.Forest, 2.1f, 0, -560,
                    Near("oak", 400, 300, 1900), Box(420, 60, 1300, 860, 20, "#F0C793", "#D9A469"), Flat("floor", 200, -400, 1960, 70, "#A9704A", 16),
                    Box(520, -60, 330, 640, 24, "#8A5A3C"), Box(520, -70, 280, 600, 16, "#3F2616", "#5E3A24"), Cut("M -70 -300 L 70 -250 L 70 290 L -70 300 Z", 10, "#C9793C", "#A9602C").At(740, -70), Oval(770, -80, 34, 34, "#FFD84A"),
                    Pic(Piano, 60, -110, 620).Moves(110, -110, .3f, .3f).Moves(60, -110, .7f, .3f).Moves(110, -110, 1.1f, .3f), Friend("owl", -620, Pose.Hold, 1.4f, -370, "tape-measure").FacingRight())),
            ("bear effort", "Then it'll have to go in from above!",
                View(Place.Forest, 1.4f, 0, -160, TreeHouse(100, 1.05f, 130, -50).At(100, -120),
                    Group("piano", -420, 330, 0, 0, Rope(0, 500, 100), Pic(Piano, 0, 0, 330)).Moves(60, 330, .3f, .7f).Moves(100, 210, 1.1f, .5f),
                    Front().Sized(1.05f).At(100, -120), Friend("bear", 460, Pose.Cheer, .85f, -110))),
            ("bear", "A short song, please!",
                View(Place.Forest, Mood.Evening, 1.75f, 0, -360,
                    Near("oak", 0, 260, 2300), Box(0, -60, 1500, 660, 20, "#F0C793", "#D9A469"), Flat("floor", 0, -400, 1900, 70, "#A9704A", 16),
                    AtThePiano(-260, 1.35f, -370), Friend("bear", 330, Pose.Dance, 1.15f, -370), Friend("mouse", 680, Pose.Dance, .95f, -370))),
        ];
        // Takes speaker and line out of each row in the table's order. A name may carry a mood
        // after it, as in "bear tired".
        Tell(part, [.. told.Select(t => (t.Who, t.Line))]);
        // Only the first page is there from the start; the others are wrapped in Later and wait
        // for their turn. They keep the order of the lines, so page i belongs to line i.
        return Scene(part, told.Select((t, i) => i == 0 ? t.Page : Later(t.Page)));
    }

    /// <summary>
    /// The first and the fifth page show the machine as one picture, and the three between them
    /// show it piece by piece with EggMachine. One page can hold several lines, so the lines of a
    /// page stand in a list of their own beside it.
    /// </summary>
    public Node V6()
    {
        // Makes a new node for each page that shows the whole machine. The default place suits the
        // first page, and the crack page moves it to 20.
        static Node Machine(float x = 60) => Pic("funny-machine", x, -60, 640);
        // The step given to EggMachine, 0 to 2, carries the ball on from page to page. In step 0
        // it rolls 70 down on 210 along, which fits the ramp's 18°, and stops at -350, 165; step 1
        // takes it up close by at -320, 150 and drops it on the lever, which tips from -15 to 12.
        // Step 2 starts with the lever tipped, and the hammer falls at 1.4. A changed end in one
        // step needs a changed start in the next.
        return By(new C11_L18_V6(), () => Story(
            ([("zarir proud", "My machine opens eggs!"), ("fox surprised", "And how does that work?")],
                Page(Place.Kitchen, Machine(), Friend("zarir", -560, Pose.Cheer, 1.25f), Friend("fox", 640, Pose.Think, 1.2f))),
            ([("zarir", "If you push here, the ball rolls down the ramp."), ("fox", "And then?")],
                Page(Place.Kitchen, EggMachine(240, -20, .95f, 0), Friend("zarir", -700, Pose.Push, 1.2f).AtIt().FacingRight())),
            ([("zarir happy", "It hits the lever, and the spoon flies up!")],
                View(Place.Kitchen, 1.5f, 0, 60, EggMachine(240, 20, 1.08f, 1), Friend("zarir", -720, Pose.PointUp, 1.15f, -420))),
            ([("zarir proud", "The gears turn, the rope pulls, the hammer falls …")],
                View(Place.Kitchen, Mood.Evening, 1.8f, -200, 60, EggMachine(240, 20, 1.08f, 2), Friend("fox", -720, Pose.Cheer, 1.15f, -420))),
            ([("zarir surprised", "Crack!"), ("fox laughs", "Hooray! Eggs for everybody!")],
                Page(Place.Kitchen,
                    Machine(20),
                    Friend("zarir", -520, Pose.Head, 1.2f),
                    Friend("fox", 600, Pose.Cheer, 1.2f),
                    Pic(Splash, -520, 270, 230).Comes(.4f),
                    Pic(Splash, 60, 40, 260).Comes(.5f),
                    Pic(Splash, 610, 250, 210).Comes(.6f),
                    Pic(Splash, 290, 330, 220).Comes(.7f))),
            ([("owl", "Tap, tap. Breakfast!")],
                Page(Place.Kitchen,
                    Friend("owl", -380, Pose.Eat, 1.3f, holds: "🥄"),
                    Pic("boiled-egg", -90, -190, 290),
                    Friend("zarir", 330, Pose.Mouth, 1.15f).Feels(Feeling.Shy),
                    Friend("fox", 690, Pose.Mouth, 1.15f).Feels(Feeling.Hungry)))));
    }

    /// <summary>All on one floor: a ramp ends above a lever, its spoon flies against a gear, and a rope leads on to the hammer over an egg. So far has the ball come.</summary>
    static Node EggMachine(float x, float y, float size, int step) => Group("egg machine", x, y, 0, 0,
        // What moves now stands in the light.
        AsOne(new[] { 1, .7f }.Select(far => Oval(step switch { 0 => -430, 1 => -80, _ => 460 }, step switch { 0 => 170, 1 => -60, _ => 60 }, 620 * far, 560 * far, "#FFF3B05A"))),
        Post(-560, 150), Post(-330, 80), Post(222, 60), Post(345, 10), Post(640, 330), Box(530, 330, 300, 46, 12, "#C98A52", "#94592F"),
        Box(-110, -315, 280, 130, 20, "#D99A5E", "#A3683A"), Box(480, -310, 190, 150, 16, "#D99A5E", "#A3683A"),
        Box(20, -390, 1400, 56, 20, "#E5B07A", "#A96C3E"),
        // The ramp ends just above the lever.
        Board(-455, 110, 330, -18),
        step == 0 ? Pic("🎱", -560, 235, 140).Moves(-350, 165, .8f, 1.2f).Turns(-500, .8f, 1.2f) : step == 1 ? Pic("🎱", -320, 150, 140).Moves(-265, -40, .3f, .4f) : Pic("🎱", -265, -75, 140),
        Cut("M 0 -60 L 60 60 L -60 60 Z", 8, "#F2605B", "#B93C40").At(-110, -190),
        // Its other end lifts the spoon against the wheel's teeth.
        Group("lever", -110, -125, 0, 0, Box(0, 0, 370, 36, 10, "#E0A25E", "#B97B4B"), Pic("🥄", 205, 40, 230).Turned(-40)).Turned(step < 2 ? -15 : 12).Turns(step == 1 ? 12 : step == 0 ? -15 : 12, .7f, .2f),
        Gears(222, 66, 300, step == 2 ? 1.4f : 0),
        // A rope is wound on the small one, and holds the hammer above the egg.
        Cord("#D9B27A", 14, new(309, 6), new(420, 292), new(500, 292), new(560, 170)), Oval(460, 262, 76, 76, "#F2605B", "#B93C40"), Oval(460, 262, 26, 26, "#FFE9A8"),
        Pic("🔨", 530, 110, 270).Turns(step == 2 ? 55 : 0, 1.4f, .3f),
        Flat("shelf", 480, -225, 230, 30, "#8A5A3C", 8),
        Cut("M -70 -40 H 70 Q 60 30 20 40 L 40 60 H -40 L -20 40 Q -60 30 -70 -40 Z", 6, "#8FD6F5", "#4FA3E0").At(480, -155), Pic("🥚", 480, -75, 170)).Sized(size);

    /// <summary>
    /// Every post stands on y -390, and only its upper end is given. Box wants centre and height,
    /// so a top of 150 gives the centre -120 and the height 540. The top must lie above -390, or
    /// the height is no longer positive. The floor board is drawn later and hides the feet.
    /// </summary>
    static Node Post(float x, float top) => Box(x, (top - 390) / 2, 54, top + 390, 14, "#C98A52", "#8A5230");

    // The letters lie on the floor, before whoever does what the word says.
    public Node V7()
    {
        // The three words and the three scenes in AndThere go together by order: push, ramp, load.
        // The two letters beside each word don't occur in it, which a new word should keep to.
        // Each scene has the place with the letters, what stands by them, and a view of the word
        // coming true. In the push view box, bear and mouse all move by 190 at the same time, so
        // his hands stay on the box and she stays on top.
        return SpellThem(
            (Taught("push", "Push! And it's moving.", "Your hands are on the box. What do you do?"), "ae"),
            (Taught("ramp", "<by=snail>Ramp! No stairs for me.", "It's a road for things that hate stairs."), "oe"),
            (Taught("load", "Load! Careful, it's heavy.", "The cart carries it, and it's heavy."), "ei")).AndThere(
            (WithLetters(new(Place.Laboratory)), Spelled(-40, Friend("bear", -170, Pose.Push, .78f, 0).AtIt().FacingRight(), Pic("📦", 150, 125, 270), Friend("mouse", 150, Pose.Sleep, .32f, 240).Floating()),
                View(Place.Laboratory, 1.3f, 0, 40, Pic("📦", 230, -120, 520).Moves(420, -120, .3f, 1.4f),
                    Friend("bear", -330, Pose.Push, 1.5f, -400).AtIt().FacingRight().Moves(-140, -400, .3f, 1.4f),
                    Friend("mouse", 230, Pose.Cheer, .7f, 110).Moves(420, 110, .3f, 1.4f).Meant())),
            (WithLetters(new(Place.Street), Stone(620, -40, 700, 300), Pic(Piano, 640, 260, 300), Board(20, -80, 640, 22)), Spelled(-560, Friend("snail", 0, Pose.Stand, 1.05f, 0)),
                View(Place.Street, 1.5f, 0, 60, Stone(560, -260, 700, 300), Board(-160, -250, 860, 20), Friend("snail", -560, Pose.Cheer, 1.5f, -390).Moves(480, -110, .3f, 2), Pic(Piano, 720, 60, 380))),
            (WithLetters(new(Place.Hills, Mood.Evening), Friend("bear", -640, Pose.Head, 1, -165).Feels(Feeling.Worried)), Spelled(130, Pic(Load, 0, 210, 430)),
                View(Place.Hills, Mood.Evening, 1.2f, 0, 40, Pic(Load, 60, -30, 800), Friend("🐘", 60, Pose.Sit, .5f, 270).Meant(), Friend("bear", -520, Pose.Pull, 1.25f, -400).AtIt())));
    }

    // One job after the other, and three tools on Mouse's shelf.
    public Node V8()
    {
        // The same cup before and after, so the handle is the only difference. It comes first to
        // lie behind the cup, which reaches to x + 200 while the handle is centred on x + 235.
        // Without a handle AsOne is given null in that place. The puff is turned by 90 so that it
        // rises.
        static Node Hot(float x, bool hasHandle) => AsOne(hasHandle ? Pic(Loop, x + 235, -160, 400) : null, Box(x, -170, 400, 440, 90, "#FFE27A", "#F2A93B"),
            Oval(x, 40, 400, 110, "#FFF1C9"), Oval(x, 36, 350, 80, "#A9603A", "#7A4226"), Pic("💨", x - 60, 190, 200).Turned(90));
        // The things themselves lie there, not their pictures.
        static Node Real(Node home)
        {
            (home.Get<Shape>()!.Color, home[0]["back"].Get<Shape>()!.Color, home[0]["back"].Get<Shape>()!.Shadow) = (Color.Clear, Color.Clear, 0);
            // Works on the inside of a finished card: its first child must have a back with a
            // Shape, and a face with an Image, or this fails. With frame, back and shadow gone the
            // picture alone is left, and it is enlarged to fill their room.
            home[0]["face"]["Image"].Zoom = 1.35f;
            return home;
        }
        // What is missing, where, who waits for it, and what happens then.
        (string Machine, Sprite Look, Vector2 At, string Line, string Reply, Node Waits, Node Works)[] jobs =
        [
            ("ramp", PlankTool, new(-330, -190), "Five jobs before lunch! How does the piano get into the lorry?", "It rolls up the ramp!",
                View(Place.Street, Mood.Day, 1.3f, Pic("🚚", 150, -60, 720).Mirrored().Floating(), Pic(Piano, -640, -190, 400)),
                View(Place.Street, Mood.Day, 1.3f, Pic("🚚", 420, 0, 860).Mirrored().Floating(), Board(-330, -240, 900, 17),
                    Pic(Piano, -330, -60, 400).Turned(17).Moves(60, 80, .1f, 1.4f),
                    Friend("mouse", -720, Pose.Push, 1, -390).AtIt().FacingRight().Moves(-330, -290, .1f, 1.4f))),
            ("pulley", WheelTool, new(-60, 240), "Snail has fallen into the well! What can pull her up?", "<by=snail>Up I come! Can I do that again?",
                View(Place.Garden, Mood.Day, 1.6f,
                    Group("well", -60, -60, 600, 600,
                        [.. WellWith(AsOne()).Where(piece => piece is Node { Name: "post" or "wall" or "stone" }),
                            Friend("snail", 0, Pose.PointUp, .55f, -150).Feels(Feeling.Scared), Flat("wall", 0, -200, 520, 190, "#9FB2CC", 40)]).Sized(1.3f),
                    Friend("mouse", -660, Pose.Head, 1.1f, -400)),
                View(Place.Garden, Mood.Day, 1.6f, Group("well", 60, 20, 600, 600, WellWith(Rope(0, 130, 0))).Sized(1.4f),
                    Friend("snail", 60, Pose.Cheer, .8f, -60).Moves(60, 90, .1f, 1), Pic("🪣", 60, -80, 330).Moves(60, 70, .1f, 1),
                    Friend("mouse", -600, Pose.Cheer, 1.3f, -400))),
            ("lever", LeverTool, new(-400, -160), "Help, Teddy is under the rock! What can lift it?", "A long board, and I'm as strong as a bear.",
                View(Place.Forest, Mood.Day, 1.4f, Friend("mouse", -730, Pose.Beg, 1, -400), Pic("🧸", -40, -290, 260), Pic("🪨", 100, -60, 620).Floating()),
                View(Place.Forest, Mood.Day, 1.4f, Friend("mouse", -640, Pose.Cheer, 1.2f, -400), Cut("M 0 -60 L 80 60 L -80 60 Z", 12, "#F2605B", "#B93C40").At(-190, -340),
                    Board(-190, -262, 800, -14).Turns(14, .1f, .3f), Pic("🪨", 100, -90, 560).Floating().Moves(640, -170, .2f, .8f).Turns(-80, .2f, .8f),
                    Friend("teddy", 230, Pose.Cheer, 1.1f, -400).Comes(.6f))),
            ("gear", SmallGear, new(120, 20), "Grandpa's watch has stopped. What's missing?", "Tick, tock! Now he's late for lunch.",
                View(Place.LivingRoom, Mood.Day, 1.5f, Friend("grandpa", -600, Pose.Shrug, 1.25f, -430), Oval(120, 440, 130, 130, Color.Clear).Edged(30, "#E0A21B"),
                    Oval(120, 20, 740, 740, "#FFD868", "#F0B030").Edged(40, "#E0A21B"), Oval(120, 20, 560, 560, Color.Clear).Edged(12, "#E0A21B")),
                View(Place.LivingRoom, Mood.Day, 1.5f, Friend("grandpa", -560, Pose.Cheer, 1.35f, -430), OpenWatch(300, 30, 780, 1))),
            ("handle", Loop, new(60, -170), "Ouch, that tea is hot! What does my cup need?", "A handle! Now I can drink my tea. Lunch!",
                View(Place.Kitchen, Mood.Day, 1.8f, Friend("mouse", -560, Pose.Head, 1.3f, -400).Feels(Feeling.Surprised), Hot(60, false)),
                View(Place.Kitchen, Mood.Day, 1.8f, Hot(200, true), Friend("mouse", -480, Pose.Drink, 1.5f, -400, "tea"), Pic("🥪", 760, -250, 300))),
        ];
        // Questions, replies and clips all come from the one table, so the same index means the
        // same job in each. The replies are spoken as the mouse, unless a line begins with a tag
        // such as <by=snail>.
        var part = new C11_L18_V8 { rightAudio = "fx:right", problems = [.. jobs.Select(job => Ask(job.Line))], told = [.. jobs.Select(job => job.Reply)], toldClips = Spoken(jobs.Select(job => job.Reply), "mouse") };
        // The counting differs by one: the waiting picture of job i is named i, while its slot
        // accepts item type i + 1 and its working picture is named i + 1. For the gear, that is 3,
        // 4 and 4. Each slot lies where the thing is missing, at the job's At. The working
        // pictures come last, so a finished job covers the shelf and the tools as well. A sixth
        // job needs only a new row in the table.
        return On(Place.Forest, Scene(part, Group("excercise", 0, 0, World.Width, World.Height,
            Group("jobs", 0, 0, World.Width, World.Height, jobs.Select((job, i) => Later(Group($"{i}", 0, 0, World.Width, World.Height, job.Waits,
                Group($"job for the {job.Machine}", job.At.X, job.At.Y, 520, 480, new Shape { Color = Color.Clear }, new Slot { acceptedItemType = (Item.ItemType)(i + 1) }, LookFirst.Light(380), Later("text", AsOne(new Served()))))))),
            AsOne(Box(770, -40, 330, 940, 30, "#C98E5C", "#A56B3D"), AsOne(new[] { 250, -40, -330 }.Select(y => Box(770, y, 290, 270, 24, "#FFEFCF", "#EFCB92")))),
            Group("tools", 0, 0, 0, 0, jobs.Select((job, i) => Real(PlacedItems.Card<C11_L18_V8_Item>(job.Machine, job.Look, i, 770, 250, 260)))),
            new Node("at work") { With = { jobs.Select((job, i) => Later($"{i + 1}", job.Works)) } }.Fill())));
    }
}
