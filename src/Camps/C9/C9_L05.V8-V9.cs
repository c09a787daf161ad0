/*
 * Builds Badger's rooms and the two parts of the lesson that use his home: V8, a walk told page by
 * page, and V9, sentences put together from words. In V8 each text is paired with a page whose
 * pictures C9_L05_V8_S1 shows in turn, while C9_L05_V8 tells the lines. In V9 each sentence has a
 * page for while it is being built and one for when it is whole; OneMoreEachWord ties the first to
 * the number of words placed. What is listed later is drawn in front, so the order of pieces
 * decides what hides what.
 */
namespace Kestova.Camps;

// Badger shows his home, and wherever a sentence is whole he comes up with a biscuit of Bear's.
public sealed partial class C9_L05
{
    // They hang down so far.
    static Node Roots(float x, float y, float size) => AsOne(new[] { -.5f, -.22f, 0, .26f, .52f }.Select((aside, i) =>
        Stroke($"M 0 0 C {aside * size * .2f:0} {size * .3f:0} {aside * size * 1.3f:0} {size * .4f:0} {aside * size:0} {size * (i % 2 == 0 ? .85f : 1):0}", size * .075f, "#FBE8C6", "#DDB885").At(x, y)));

    /// <summary>Badger's home: walls of earth, roots that hang through the ceiling, and a lamp.</summary>
    static Node Den(float zoom, float x, params IEnumerable<IPiece?> with) => Page(Place.Cave,
    [
        Room("#EBC394", Furniture("pot plant", -800, -190, .9f), Furniture("shelf", 720, -190, .8f)).At(x, 0).Sized(zoom),
        .. with,
    ]);

    // Round as an egg, with beams of wood and a warm floor.
    static Node Room(string wall, params IEnumerable<Node> furniture) => AsOne(
    [
        Stretched((Sprite)$"burrow wall/{wall}", 0, 0, 1960, 1100),
        Flat("floor", 0, -470, 2400, 290, "#C98E5C", 0),
        .. new[] { (-520f, 190f), (520, 210) }.Select(root => Roots(root.Item1, 560, root.Item2)),
        .. furniture,
        Oval(0, -420, 1250, 130, "#E58A6C", "#C9603F"), Oval(0, -420, 1050, 96, "#F4B08C", "#E58A6C"),
        .. new[] { -250, 250 }.Select(at => Lantern(at, 390)),
    ]);

    /// <summary>Along a tunnel, which gets dark and narrow.</summary>
    static Node Passage(params IEnumerable<IPiece?> with) => Page(Place.Cave,
    [
        Flat("earth", 0, 0, 1960, 1100, "#7A4A36", 0),
        AsOne(Enumerable.Range(0, 16).Select(i => Oval(i * 5, 60 - i * 6, 2350 * MathF.Pow(.875f, i), 1340 * MathF.Pow(.875f, i), ((Color)"#D6936C").Mix("#2A120C", i / 15f)))),
        Cut("M -1100 0 C -500 -40 -200 -190 0 -330 H 150 C 330 -190 560 -40 1100 0 V 120 H -1100 Z", 20, "#E8B58C", "#C98A62").At(0, -500),
        Roots(-330, 560, 200), Roots(470, 520, 160), Lantern(-640, 190, 130), Lantern(640, 190, 130),
        .. with,
    ]);

    /// <summary>So near to the meadow that snow is seen through a round window.</summary>
    static Node Bedroom(params IEnumerable<IPiece?> with) => Page(Place.Cave,
    [
        Flat("wall", 0, 0, 1960, 1100, "#8E9BD6", 0), Flat("floor", 0, -480, 1960, 260, "#A9704A", 0), Oval(0, -430, 1500, 150, "#F2C14E", "#D99A2B"),
        Oval(0, 250, 480, 480, "#C98E5C", "#8A5A34"), Group("window", 0, 250, 400, 400, new Mask { Radius = 200 }, Group("outside", 0, 60, 0, 0, Landscape(new(Place.Snow, Mood.Night | Mood.Snow), .6f))), Box(0, 250, 18, 400, 8, "#C98E5C"), Box(0, 250, 400, 18, 8, "#C98E5C"),
        Roots(-620, 560, 220), Roots(640, 560, 190), Lantern(-420, 380, 120), Lantern(420, 380, 120),
        .. with,
    ]);

    /// <summary>
    /// The duvet comes after the sleeper and so covers him. Everything is laid out around the
    /// middle of the bed, then moved and sized as one. V8 calls it with 430, -130 and size 1,
    /// exactly where the empty bed of the step before stood, so the bed seems to stay.
    /// </summary>
    static Node InBed(string who, float x, float y, float size) =>
        AsOne(Pic("🛏️", 0, 0, 860).Floating(), Friend(who, 0, Pose.Sleep, 1, -40).Floating().Meant(), Duvet(140, -60, 440, 230, Color.Blue), Pic("💤", -60, 300, 190).Comes(.5f)).At(x, y).Sized(size);

    /// <summary>
    /// C9_L05_V8 narrates only while L_idx is below its Heard, 6, which is also the number of pages
    /// here, so adding a page means looking at that constant too. The steps of a page run on the
    /// times in Walk, apart from the clip.
    /// </summary>
    public Node V8()
    {
        // One picture comes after the other; the last two stay.
        static Node Walk(Node room, Node badger, params Node[] steps) => Group("walk", 0, 0, World.Width, World.Height,
            [
                room,
                badger,
                .. steps.Select(Later),
                new C9_L05_V8_S1 { s_objs = steps, t_intervals = [2.6f, 2.2f, 2, 2] },
            ]);
        // One step of a walk, shown and hidden as a whole. The last step doesn't hide the one
        // before it: the chairs stay for Fox and Pip to sit on at the same 60 and 500. What must
        // be gone by then has to leave by itself, as the fox under the stone does with Leaves.
        static Node Seen(params IEnumerable<IPiece?> with) => Group("seen", 0, 0, 0, 0, with);
        (string Told, Node Page)[] pages =
        [
            ("Hold my tail, and mind your head! | Fox, that was your head.",
                Walk(Passage(), Friend(Badger, 230, Pose.Stand, 1.35f, -420).FacingRight(),
                    Seen(Friend("fox", -220, Pose.ShakeHands, .97f).FacingRight()),
                    // It comes down from the ceiling.
                    Seen(Friend("fox", -220, Pose.ShakeHands, .97f).FacingRight().Leaves(2.1f), Pic("🪨", -220, 640, 330).Moves(-220, 400, 1.2f, .8f).Leaves(2.1f)),
                    Seen(Friend("fox", -220, Pose.Head, .97f).Feels(Feeling.Cries), Pic("🪨", -220, 290, 330), Friend("pip", -700, Pose.Laugh, 1)))),
            ("Here's the living room. | Both chairs are made of roots.",
                Walk(Page(Place.Cave, Room("#E9B36B", Pic("📻", 800, -230, 200), Pic("scenery/pot plant", -250, -170, 330))), Friend(Badger, -560, Pose.Wave, 1.5f, -430),
                    Seen(Friend("fox", 60, Pose.Stand, .97f), Friend("pip", 500, Pose.Cheer, .97f)),
                    Seen(Pic("root chair", 60, 100, 900), Pic("root chair", 500, 100, 900)),
                    Seen(Friend("fox", 60, Pose.Sit, .9f, -260).Meant(), Friend("pip", 500, Pose.Sit, .9f, -260).Meant()))),
            ("This is the pantry. | I keep ginger, nuts and … who ate my nuts?",
                Walk(Pantry(), Friend(Badger, -640, Pose.Sit, 1.6f, -430),
                    Seen(Nuts()),
                    Seen(Nuts().Leaves(1.9f)),
                    // Their shells lead to the thief.
                    Seen(Pic("nutshells", 220, 290, 240), AsOne(new[] { -190f, 50, 290 }.Select(at => Pic("nutshells", at, -320, 250))), Friend(Chipmunk, 600, Pose.Hold, 1.2f, -420, "🌰")))),
            ("The chipmunk sleeps all winter. | He wakes up for a snack.",
                Walk(Bedroom(), Friend(Badger, -620, Pose.Hold, 1.25f, -430, "🕯️"),
                    Seen(Pic("🛏️", 430, -130, 860)),
                    Seen(InBed(Chipmunk, 430, -130, 1).Leaves(2.1f)),
                    Seen(Pic("🛏️", 430, -130, 860), Friend(Chipmunk, 500, Pose.Hold, 1.1f, -170, "🌰").Floating().Meant(), Duvet(570, -190, 440, 230, Color.Blue)))),
            ("Listen! Something is digging. | It's coming out of the wall!",
                Walk(Bathroom(), Bathing(),
                    Seen(Friend("fox", 60, Pose.Listen, 1.05f)),
                    Seen(Friend("fox", 60, Pose.Jump, 1.05f).Feels(Feeling.Scared), Dug(640, 30, 500, 540), Pic("🪨", 560, -330, 170)),
                    Seen(Pic("🪨", 760, -340, 190), Pic("🥄", 620, 60, 300)))),
            ("It's Panda with a spoon. | He was looking for the sea.",
                Walk(Bathroom(), Bathing(),
                    Seen(Dug(500, -20, 820, 820)),
                    Seen(Dug(500, -20, 820, 820), Friend("panda", 500, Pose.Hold, 1.25f, -400, "🥄").Leaves(2.1f)),
                    Seen(Bathing(Friend("panda", -290, Pose.Cheer, 1, -330).Wears(Clothes.Bathing).Floating().Meant()), Pic("🛟", 160, -320, 270), Pic("💦", -60, 160, 230)))),
        ];
        // Shelves from wall to wall, with a place for the nuts.
        static Node Pantry() => Page(Place.Cave,
            Flat("wall", 0, 0, 1960, 1100, "#D9B98A", 0), Flat("floor", 0, -480, 1960, 200, "#A9704A", 0), Plank(0, 160, 1960, 44), Plank(0, -150, 1960, 44),
            AsOne(new[] { (-760f, 290f, "🧅"), (-480, 290, "🍯"), (-40, 290, Ginger), (480, 290, "🫙"), (760, 290, "🍯"), (-160, -20, "🧄"), (120, -20, "🥔"), (420, -20, Ginger), (720, -20, "🥕") }.Select(on => Pic(on.Item3, on.Item1, on.Item2, 230))),
            Lantern(-230, 440, 110));
        // Made anew for the first two steps, at the same place, so the change between them isn't
        // seen and the nuts vanish only when the second heap leaves. They fill the gap on the
        // upper shelf between the ginger at -40 and the jar at 480.
        static Node Nuts() => AsOne(Pic("🥜", 220, 345, 190), Pic("🥜", 150, 275, 190), Pic("🥜", 290, 275, 190));
        static Node Bathroom() => Page(Place.Bathroom, Roots(-700, 560, 220), Roots(330, 560, 180)).Bare();
        // Takes the place of the figure in Walk, so the tub stays through all steps. On the last
        // page a second tub with both bathers lies exactly over it, which puts Panda in the water
        // with Badger and not in front of the tub.
        static Node Bathing(params IEnumerable<Node> with) => Bath(-480, -230, 900, [Friend(Badger, -680, Pose.Sit, 1.05f, -300).Floating().Meant(), .. with]);
        // The order of the array is the order of the walk, and each pair becomes one page with its
        // own C9_L05_V8_Data.
        return Pages.OnStage(new C9_L05_V8(), Place.Cave, [.. pages.Select(p => Pages.Told<C9_L05_V8_Data>("🦡", p.Told, p.Page))]);
    }

    public Node V9()
    {
        // The middle of nearly all pictures here. It has to be a constant, as the static local
        // functions below can't capture a variable.
        const float x = -100;
        // The guests stand in front of the holes but behind the lawn, whose upper edge is at -620
        // + 320 = -300. What is lower is hidden, so someone who strides up from -790 seems to rise
        // out of the earth.
        static Node TwoDoors(params Node[] guests) => Page(Place.Meadow, [
            Oval(x, -420, 1900, 1240, "#86D56B", "#4FAE55"), .. new[] { x - 340, x + 340 }.Select(at => Dug(at, -110, 680, 700)),
            AsOne(guests), Flat("lawn", 0, -620, 2100, 640, "#6CC65C", 0), .. new[] { x - 340, x + 340 }.Select(at => Cut("M -130 0 L 130 0 L 220 240 L -220 240 Z", 30, "#EBD3A4", "#D9B57C").At(at, -300))]);
        // Carrots at even places, potatoes at odd ones. Leaves and roots are made by separate
        // calls with the same places, so each root lies under its own leaves.
        static IEnumerable<Node> Row(Func<string, float, Node> plant) => SideBySide(4, 280).Select((at, i) => plant(i % 2 == 0 ? "🥕" : "🥔", x + at));
        // Widths and the biscuit's distance grow with size, but the heights -345 and -60 don't. At
        // .8 the biscuit is 152 to the side and 136 wide.
        static Node Up(float at, float size = .8f) => AsOne(Oval(at, -345, 430 * size, 90 * size, "#3B2617"), Friend(Badger, at, Pose.Cheer, size, -345), Pic("🍪", at + 190 * size, -60, 170 * size));
        // y is the middle of the water, counted from the middle of the glass, so its surface is
        // 250 higher. From -50 it starts at 200, near the rim at 235, sinks to -40 while the words
        // come, and is at -150 on the second page. Being 640 wide, it reaches past the mask of 600
        // on both sides.
        static Node Water(float y) => Box(0, y, 640, 500, 0, "#8AD8F5", "#3F9FE2");
        // The mask cuts the water to the rounded glass, while tree and roots lie outside it and
        // stay whole. Roots reach down to -280 and -340; at the end the water stands at -335, so
        // only the two long ones still touch it.
        static Node InGlass(Node tree, Node water) => Page(Place.Garden,
            Box(x, -180, 640, 500, 70, "#FFFFFF70"), Group("inside", x, -185, 600, 470, new Mask { Radius = 56 }, water), tree, Roots(x, 60, 400), Box(x - 262, -170, 22, 340, 11, "#FFFFFFB0"));
        // Works only below a C9_L05_V9, whose itemIndex is read in each frame. Things appear in
        // the order given. Each sentence that uses it has one thing fewer than boards, such as
        // four for five, or two for "They", "are both" and "hungry".
        static Node WithWords(params IEnumerable<Node> things) => AsOne([new OneMoreEachWord(), .. things]);
        var part = new C9_L05_V9 { rightClip1 = "tune:B5 G5", rightClip2 = "fx:roll" };
        // Blanks part the boards, and an underscore keeps two words on one. It may turn into a
        // blank only after this call, or "are_both" would become two boards.
        var quiz = SentenceGrids.OnPages(part, Place.Meadow, Grows.House,
            ("Badgers live under the ground.",
                // He digs himself in, deeper with each word.
                InEarth(Group("earth", 0, -170, 1960, 740, new Mask(),
                        Stretched("dug shaft", x, 690, 620, 1100).StridesTo(x, 260)),
                    AsOne(new[] { -390f, 390 }.Select(aside => Pic("scenery/earth", x + aside, 235, 190).StridesTo(x + aside, 265, 2.1f))),
                    WithWords(Pic("🪱", x - 480, 0, 250), Pic("🦴", x + 460, -60, 230), Pic("🐜", x - 440, -270, 230), Pic("🗝️", x + 450, -300, 220)),
                    Friend(Badger, x, Pose.Dig, .9f, 190).StridesTo(x, -330)),
                Followed(1.7f, -390, -10, House(Friend(Badger, -620, Pose.Sit, .62f, -225), Pic("🍪", -440, -180, 110)))),
            ("Both carrots_and potatoes grow there.",
                // One more grows with each word.
                InEarth(AsOne(Row((root, at) => Leaves(root, at, 320, 250))), WithWords(Row((root, at) => Below(root, at, 30)))),
                InEarth(Dug(680, -140, 620, 600), Friend(Badger, 680, Pose.Beg, 1, -330), AsOne(Row((root, at) => AsOne(Leaves(root, at, 320, 250), Below(root, at, 30)))))),
            ("This burrow has two doors.",
                // Two pairs of ears come up, and then who wears them.
                TwoDoors(Friend("fox", x - 340, Pose.Stand, .8f, -790).Meant().StridesTo(x - 340, -520), Friend(Badger, x + 340, Pose.Sit, .85f, -700).Meant().StridesTo(x + 340, -480)),
                TwoDoors(Friend("fox", x - 340, Pose.Wave, .8f, -460).Meant(), Friend(Badger, x + 340, Pose.Wave, .85f, -430).Meant())),
            ("The chipmunk hides his nuts.",
                // Nut after nut falls into his boots, and the last one doesn't fit.
                Page(Place.LivingRoom, WithWords(Enumerable.Range(0, 4).Select(i => Pic("🌰", x + 115 + i % 2 * 110, 400, 140).Moves(x + 115 + i % 2 * 110, -100, .3f, .7f))), Pic("rubber-boots", x + 260, -150, 560), Friend(Chipmunk, x - 260, Pose.Stand, 1.5f)),
                Page(Place.LivingRoom, Pic("🌰", x + 115, 70, 150), Pic("🌰", x + 225, 95, 150), Pic("rubber-boots", x + 260, -150, 560), Friend(Chipmunk, x - 260, Pose.Hold, 1.5f, holds: "🌰"))),
            ("Trees drink with their roots.",
                // In a glass one sees how thirsty it is.
                InGlass(Pic("🌳", x, 220, 400).StridesTo(x, 250, 1.2f), Water(-50).StridesTo(0, -290)),
                InGlass(Pic("🌳", x, 265, 500).Grows(1.08f, .2f, .3f).Grows(1, .5f, .3f), Water(-400))),
            ("She likes ginger in_her tea.",
                Page(Place.Kitchen, Friend("grandma", x - 260, Pose.Clap, 1.1f), WithWords(Pic("🥄", x + 330, -60, 190), Pic("❤️", x - 40, 330, 170), Pic(Ginger, x + 160, 480, 280).Moves(x + 160, 210, .1f, .6f), Pic("💦", x + 160, 110, 200)),
                    Table(x + 160, Kit.Ground, 520, 200), Pic("🍵", x + 160, -40, 300)),
                // It's so hot that she steams.
                Page(Place.Kitchen, Friend("grandma", x - 260, Pose.Hold, 1.1f, holds: "☕").Feels(Feeling.Surprised), AsOne(new[] { -95f, 95 }.Select(cheek => Oval(x - 260 + cheek, 85, 120, 90, "#FF2B1280"))),
                    Pic("💨", x - 530, 200, 230).Comes(.2f), Pic("💨", x + 10, 200, 230).Mirrored().Comes(.2f), Up(x + 300))),
            ("They are_both hungry.",
                Page(Place.Kitchen, WithWords(new[] { x - 40, x + 400 }.Select(at => Thinks("🍪", at, 330, 300))), Friend("bear", x - 260, Pose.Beg, 1.1f).Feels(Feeling.Hungry), Friend(Badger, x + 400, Pose.Stand, 1.1f).StridesTo(x + 230, Kit.Ground)),
                Page(Place.Kitchen, Friend("bear", x - 260, Pose.Eat, 1.1f, holds: "🍪"), Friend(Badger, x + 260, Pose.Eat, 1.1f))),
            ("Who ate Bear's biscuits?",
                Page(Place.Kitchen, Friend("bear", x - 260, Pose.Think, 1.1f), AsOne(SideBySide(2, 200).Select(at => Pic("crumbs", x + 70 + at, -330, 190))), Oval(x + 430, -330, 400, 100, "#3B2617"), WithWords(Eyes(x + 430, -320, .8f), Pic("🍪", x + 70, -180, 230).Moves(x + 270, -250, .2f, .6f), Pic("❓", x + 60, 300, 230))),
                Page(Place.Kitchen, Friend("bear", x - 260, Pose.Laugh, 1.1f), Up(x + 300, 1.1f))));
        // Two words on one board, where they would make sense in another order, too.
        foreach (var sentence in part.contentGroupList) sentence.Content = [.. sentence.Content.Select(word => word.Replace('_', ' '))];
        // What grows has a window of its own, and isn't taken for a part of the picture.
        var house = quiz["growing"].Get<Growing>()!;
        (house.IsInWindow, house.Window) = (true, new(-840, -385));
        // Words and window are changed on objects that exist only once OnPages has run, so neither
        // step can move ahead of it.
        return quiz;
    }
}
