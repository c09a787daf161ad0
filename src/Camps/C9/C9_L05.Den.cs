/*
 * Builds the pictures for two scenes, V8 and V9, as trees of nodes. V8 pairs spoken lines with
 * cave rooms in which Badger and the furniture stay while small steps change around them, and
 * Pages.OnStage puts the pairs on stage. V9 gives SentenceGrids.OnPages its sentences with two
 * pictures each, then alters the result before returning it. Room draws the burrow for both Den
 * and V8, and Roots hangs in that room as well as under the tree in V9. The helpers share no
 * state; only the end of V9 depends on the order of calls.
 */
using static Kestova.Lessons.Scenic;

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

    /// <summary>
    /// Walk takes the wall, Badger and the furniture once, so a step holds only what changes. What
    /// must still be there behind the third step is repeated in the second: the pantry, the bed and
    /// Panda's hole. What the third step replaces has Leaves in the second, as the fox, the nut and
    /// the sleeping chipmunk do. Those times, 1.9 and 2.1, lie just under the 2.2 in t_intervals,
    /// so look at both when you change one. The script gets the same step nodes, in the same order,
    /// as the group.
    /// </summary>
    public Node V8()
    {
        // One picture comes after the other; the last two stay.
        static Node Walk(string wall, Node badger, Node furniture, params Node[] steps) => Group("walk", 0, 0, World.Width, World.Height,
            [
                Page(Place.Cave, Room(wall, furniture)),
                badger,
                .. steps.Select(Later),
                new C9_L05_V8_S1 { s_objs = steps, t_intervals = [2.6f, 2.2f, 2, 2] },
            ]);
        // Makes one node of everything in a step, because Walk hands its script one node per step.
        // The group sits at 0, 0, so the pieces inside keep the coordinates of the page and line
        // up with Badger and the furniture, which stand outside it.
        static Node Seen(params IEnumerable<IPiece?> with) => Group("seen", 0, 0, 0, 0, with);
        (string Told, Node Page)[] pages =
        [
            ("Hold my tail, and mind your head! | Fox, that was your head.",
                Walk("#B88A5E", Friend(Badger, 230, Pose.Stand, 1.35f, -420).FacingRight(), Stretched("scenery/door", 700, -40, 380, 640),
                    Seen(Friend("fox", -220, Pose.ShakeHands, .97f).FacingRight()),
                    // It comes down from the ceiling.
                    Seen(Friend("fox", -220, Pose.ShakeHands, .97f).FacingRight().Leaves(2.1f), Pic("🪨", -220, 640, 330).Floating().Moves(-220, 400, 1.2f, .8f).Leaves(2.1f)),
                    Seen(Friend("fox", -220, Pose.Head, .97f).Feels(Feeling.Cries), Pic("🪨", -220, 290, 330).Floating(), Friend("pip", -700, Pose.Laugh, 1)))),
            ("Here's the living room. | Both chairs are made of roots.",
                Walk("#E9B36B", Friend(Badger, -560, Pose.Wave, 1.5f, -430), AsOne(Pic("📻", 800, -230, 200), Pic("scenery/pot plant", -250, -170, 330)),
                    Seen(Flat("carpet", 260, -330, 900, 70, "#E5484D", 35)),
                    Seen(Pic("root chair", 60, 100, 900).Floating(), Pic("root chair", 500, 100, 900).Floating()),
                    Seen(Friend("fox", 60, Pose.Sit, .9f, -260).Meant(), Friend("pip", 500, Pose.Sit, .9f, -260).Meant()))),
            ("This is the pantry. | I keep ginger, nuts and … who ate my nuts?",
                Walk("#D9CB96", Friend(Badger, -560, Pose.Sit, 1.6f, -430), AsOne(Pic("🧺", -270, -240, 230)),
                    Seen(Pantry()),
                    Seen(Pantry(), Pic("🥜", 290, 222, 180).Floating().Leaves(1.9f)),
                    // Their shells lead to the thief.
                    Seen(AsOne(new[] { -60f, 110, 280 }.Select(at => Pic("nutshells", at, -305, 170).Floating())), Friend(Chipmunk, 560, Pose.Hold, 1.1f, -410, "🌰")))),
            ("The chipmunk sleeps all winter. | He wakes up for a snack.",
                Walk("#9AA8D8", Friend(Badger, -620, Pose.Hold, 1.25f, -430, "🕯️"), AsOne(Pic("🖼️", -200, 250, 230).Floating(), Pic("🧸", -230, -250, 220), Clock(2, 30, 760, 300, 210)),
                    Seen(Pic("🛏️", 330, -90, 860)),
                    Seen(Pic("🛏️", 330, -90, 860), Friend(Chipmunk, 330, Pose.Sleep, 1, -130).Floating().Meant().Leaves(2.1f), Duvet(470, -150, 440, 230, Color.Blue), Pic("💤", 300, 260, 230).Floating().Leaves(2.1f)),
                    Seen(Friend(Chipmunk, 400, Pose.Hold, 1.1f, -130, "🌰").Floating().Meant(), Duvet(470, -150, 440, 230, Color.Blue)))),
            ("Listen! Something is digging. | It's coming out of the wall!",
                Walk("#C9A0A0", Friend(Badger, -640, Pose.Stand, 1.2f, -400), AsOne(Pic("🧰", -290, -260, 230), Pic("🪜", 330, -30, 620)),
                    Seen(Friend("fox", 20, Pose.Listen, 1.05f)),
                    Seen(Friend("fox", 20, Pose.Jump, 1.05f).Feels(Feeling.Scared), Dug(620, 0, 500, 540), Pic("🪨", 520, -230, 170)),
                    Seen(Pic("🪨", 720, -270, 190), Pic("🥄", 600, 40, 260)))),
            ("It's Panda with a spoon. | He was looking for the sea.",
                Walk("#8FBFD0", Friend(Badger, -520, Pose.Cheer, 1.5f, -430), AsOne(Pic("🧰", -290, -260, 230), Pic("💦", 800, 130, 200).Floating()),
                    Seen(Dug(420, -40, 800, 800)),
                    Seen(Dug(420, -40, 800, 800), Friend("panda", 420, Pose.Hold, 1.25f, -400, "🥄")),
                    Seen(Pic("🛟", 700, -220, 280), Pic("🤿", 90, -260, 190)))),
        ];
        // Only the nuts have a place of their own.
        static Node Pantry() => AsOne(Shelf(2, 200, -60, 760), Box(200, 220, 700, 164, 12, "#FFF0CF", "#F6DDAE"), Box(200, 28, 700, 164, 12, "#FFF0CF", "#F6DDAE"),
            AsOne(new[] { (-70f, 222f, Ginger), (110, 222, Ginger), (470, 222, "🫙"), (-70, 30, "🧅"), (110, 30, "🍯"), (290, 30, "🧄"), (470, 30, "🥔") }.Select(on => Pic(on.Item3, on.Item1, on.Item2, 160).Floating())));
        // The pages keep the order of the list, and Badger is the speaker on each. A text goes to
        // Told whole, with the bar between its two halves; nothing here splits it. The place
        // matches the one Walk gives to its own page, so change them together.
        return Pages.OnStage(new C9_L05_V8(), Place.Cave, [.. pages.Select(p => Pages.Told<C9_L05_V8_Data>("🦡", p.Told, p.Page))]);
    }

    /// <summary>
    /// A sentence has one picture for while it is being put together and one for when it is whole.
    /// The second takes up where the first ends: the fox who rises to -520 in his door waves from
    /// -460, and the nuts that fell into the boots stick out of them.
    /// </summary>
    public Node V9()
    {
        // The middle of most pictures here, left of the page's own. It has to be a constant:
        // TwoDoors and Row are static and could not use an ordinary local. Some things don't
        // follow when it changes, such as the house after the first sentence, the hole at 680 and
        // the window at the end, which have plain numbers.
        const float x = -100;
        // The order is the trick: the guests come after the holes but before the lawn, which hides
        // them until they have risen far enough. The doors are at -440 and 240, 680 apart and 680
        // wide, so they meet at x. The lawn's upper edge is -620 + 640 / 2 = -300, where the paths
        // begin, so move those together.
        static Node TwoDoors(params Node[] guests) => Page(Place.Meadow, [
            Oval(x, -420, 1900, 1240, "#86D56B", "#4FAE55"), .. new[] { x - 340, x + 340 }.Select(at => Dug(at, -110, 680, 700)),
            AsOne(guests), Flat("lawn", 0, -620, 2100, 640, "#6CC65C", 0), .. new[] { x - 340, x + 340 }.Select(at => Cut("M -130 0 L 130 0 L 220 240 L -220 240 Z", 30, "#EBD3A4", "#D9B57C").At(at, -300))]);
        // Carrots take places 0 and 2, potatoes 1 and 3. The caller says what to draw at a place,
        // so leaves and roots drawn by separate calls still meet. In the first picture the leaves
        // stay outside WithWords and are there from the start; only the roots wait for the words.
        static IEnumerable<Node> Row(Func<string, float, Node> plant) => SideBySide(4, 280).Select((at, i) => plant(i % 2 == 0 ? "🥕" : "🥔", x + at));
        // The hole comes first so that Badger stands in front of it. At the usual size of .8 it is
        // 344 by 72, and the biscuit is 136 big and 152 to his right. The heights -345 and -60
        // don't grow with the size, so a bigger Badger stays on the same ground, but his biscuit
        // doesn't rise with him.
        static Node Up(float at, float size = .8f) => AsOne(Oval(at, -345, 430 * size, 90 * size, "#3B2617"), Friend(Badger, at, Pose.Cheer, size, -345), Pic("🍪", at + 190 * size, -60, 170 * size).Floating());
        static Node WithWords(params IEnumerable<Node> things) => AsOne([new OneMoreEachWord(), .. things]);
        // Kept in a variable because it is needed twice: OnPages takes it, and the loop further
        // down goes through the sentences it then holds.
        var part = new C9_L05_V9 { rightClip1 = "tune:B5 G5", rightClip2 = "fx:roll" };
        // An underscore keeps two words together while the sentence is cut at its spaces, so "We
        // are_both hungry." makes three boards. Whatever falls into something is listed before it
        // and so drawn behind it: the nuts before the boots, the ginger before the cup. The nuts
        // fall by turns at 15 and 125, as i % 2 * 110 adds 0 or 110, and the second picture has
        // its two nuts at those same places.
        var quiz = SentenceGrids.OnPages(part, Place.Meadow, Grows.House,
            ("Badgers live under the ground.",
                // He digs himself in, deeper with each word.
                InEarth(Group("earth", 0, -170, 1960, 740, new Mask(),
                        Stretched("dug shaft", x, 690, 620, 1100).StridesTo(x, 260)),
                    AsOne(new[] { -390f, 390 }.Select(aside => Pic("scenery/earth", x + aside, 235, 190).Floating().StridesTo(x + aside, 265, 2.1f))),
                    WithWords(Pic("🪱", x - 480, 0, 250).Floating(), Pic("🦴", x + 460, -60, 230).Floating(), Pic("🐜", x - 440, -270, 230).Floating(), Pic("🗝️", x + 450, -300, 220).Floating()),
                    Friend(Badger, x, Pose.Dig, 1.15f, 190).StridesTo(x, -330)),
                Followed(1.7f, -390, -10, House(Friend(Badger, -620, Pose.Sit, .62f, -225), Pic("🍪", -440, -180, 110)))),
            ("Both carrots_and potatoes grow there.",
                // One more grows with each word.
                InEarth(AsOne(Row((root, at) => Leaves(root, at, 320, 250))), WithWords(Row((root, at) => Pic(root, at, 30, 330).Turned(root == "🥕" ? 45 : 0).Floating()))),
                InEarth(Dug(680, -140, 620, 600), Friend(Badger, 680, Pose.Beg, 1, -330), AsOne(Row((root, at) => AsOne(Leaves(root, at, 320, 250), Pic(root, at, 30, 330).Turned(root == "🥕" ? 45 : 0).Floating()))))),
            ("This burrow has two doors.",
                // Two pairs of ears come up, and then who wears them.
                TwoDoors(Friend("fox", x - 340, Pose.Stand, .8f, -790).Meant().StridesTo(x - 340, -520), Friend(Badger, x + 340, Pose.Sit, .85f, -700).Meant().StridesTo(x + 340, -480)),
                TwoDoors(Friend("fox", x - 340, Pose.Wave, .8f, -460).Meant(), Friend(Badger, x + 340, Pose.Wave, .85f, -430).Meant())),
            ("The chipmunk hides his nuts.",
                // Nut after nut falls into his boots, and the last one doesn't fit.
                Page(Place.LivingRoom, WithWords(Enumerable.Range(0, 4).Select(i => Pic("🌰", x + 115 + i % 2 * 110, 400, 140).Floating().Moves(x + 115 + i % 2 * 110, -100, .3f, .7f))), Pic("rubber-boots", x + 260, -150, 560), Friend(Chipmunk, x - 260, Pose.Stand, 1.5f)),
                Page(Place.LivingRoom, Pic("🌰", x + 115, 70, 150).Floating(), Pic("🌰", x + 225, 95, 150).Floating(), Pic("rubber-boots", x + 260, -150, 560), Friend(Chipmunk, x - 260, Pose.Hold, 1.5f, holds: "🌰"))),
            ("Trees drink with their roots.",
                InEarth(Pic("🌳", x, 370, 300).StridesTo(x, 400, 1.8f), Roots(x, 190, 460), WithWords(new[] { -230f, 250, -110, 130 }.Select(aside => Pic("💧", x + aside, -330, 200).Floating().Moves(x + aside * .5f, 40, .2f, 1.2f)))),
                InEarth(Pic("🌳", x, 370, 420).Grows(1.15f, .6f, 1), Roots(x, 190, 460), Pic("💧", x - 230, -260, 150).Floating().Moves(x - 60, 160, .1f, 1), Pic("💧", x + 230, -260, 150).Floating().Moves(x + 50, 160, .4f, 1))),
            ("I like ginger in_my tea.",
                Kitchen(Friend("grandma", x - 260, Pose.Clap, 1.1f), WithWords(Pic("🥄", x + 330, -60, 190).Floating(), Pic("❤️", x - 40, 330, 170).Floating(), Pic(Ginger, x + 160, 480, 280).Floating().Moves(x + 160, 210, .1f, .6f), Pic("💦", x + 160, 110, 200).Floating()),
                    Table(x + 160, Kit.Ground, 520, 200), Pic("🍵", x + 160, -40, 300).Floating()),
                Kitchen(Friend("grandma", x - 230, Pose.Drink, 1.1f, holds: "☕").Feels(Feeling.Spicy), Up(x + 260))),
            ("We are_both hungry.",
                Kitchen(WithWords(new[] { x - 40, x + 400 }.Select(at => AsOne(Pic("💭", at, 330, 300).Floating(), Pic("🍪", at + 6, 350, 140).Floating()))), Friend("bear", x - 260, Pose.Beg, 1.1f).Feels(Feeling.Hungry), Friend(Badger, x + 400, Pose.Stand, 1.1f).StridesTo(x + 230, Kit.Ground)),
                Kitchen(Friend("bear", x - 260, Pose.Eat, 1.1f, holds: "🍪"), Friend(Badger, x + 260, Pose.Eat, 1.1f))),
            ("Who ate Bear's biscuits?",
                Kitchen(Friend("bear", x - 260, Pose.Think, 1.1f), AsOne(SideBySide(2, 200).Select(at => Pic("crumbs", x + 70 + at, -330, 190))), Oval(x + 430, -330, 400, 100, "#3B2617"), WithWords(Eyes(x + 430, -320, .8f), Pic("🍪", x + 70, -180, 230).Floating().Moves(x + 270, -250, .2f, .6f), Pic("❓", x + 60, 300, 230).Floating())),
                Kitchen(Friend("bear", x - 260, Pose.Laugh, 1.1f), Up(x + 300, 1.1f))));
        // Two words on one board, where they would make sense in another order, too.
        foreach (var sentence in part.contentGroupList) sentence.Content = [.. sentence.Content.Select(word => word.Replace('_', ' '))];
        // What grows has a window of its own, and isn't taken for a part of the picture.
        var house = quiz["growing"].Get<Growing>()!;
        (house.IsInWindow, house.Window) = (true, new(-840, -385));
        // Both changes above need OnPages to have run: the underscores may go only once the boards
        // are cut, or "carrots and" would become two, and "growing" is looked up in the finished
        // quiz. The exclamation mark there checks nothing, so without a Growing under that name
        // the next line would throw.
        return quiz;
    }
}
