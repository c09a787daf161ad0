/*
 * Builds three activities in which things find their place: V3 tidies nine things in three
 * corners, V6 asks for things hanging in a tree, and V7 brings five animals home. V3 and V7 derive
 * questions, cards and targets from one table each and give them to C4_L13_V3 and C4_L13_V7, which
 * show and hide the nodes while the questions run. Those classes go by position and by name, so
 * row order, the identifiers and child names such as "lives" are a contract between the two sides.
 * In both methods PlacesFor must run before the targets are read back and grouped.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Everything has its place: in the room, in the garden, and in a tree that the wind has filled.
public sealed partial class C4_L13
{
    // Three places at a time, so that one sees what is in them.
    public Node V3()
    {
        // Makes a target together with what is seen once the thing is in it, held back under the
        // thing's name. Pieces are layered in the order given, so bin, schoolbag and basket repeat
        // their own picture last to cover the lower part of what sits in them. The drawer calls
        // Taker itself, because its front has to be there before the socks are. Inside V3 this
        // name hides the type Place, hence the full names further down.
        static Node Place(string name, float x, float y, float size, Sprite looks, string thing, params IEnumerable<Node> comes) =>
            Taker(name, looks, size, Later(thing, AsOne(comes))).At(x, y);

        (string Thing, Sprite Picture, float Size, string Line, Node Place)[] all =
        [
            ("socks", "🧦", 380, "Put the socks in the drawer.", Taker("drawer", Chest, 520,
                Later("socks", AsOne(Pic("🧦", -60, 65, 180).Wobbles(8, .3f), Pic("🐁", 90, 70, 160).Comes(.5f))),
                Pic(DrawerFront, 0, 0, 520)).At(-300, 30)),
            ("teddy", "🧸", 410, "Where does the teddy sleep?", Place("bed", 250, -30, 680, "scenery/wooden bed", "teddy",
                Pic("🧸", -140, 110, 380).Floating(), Box(50, 4, 470, 140, 46, "#8FB8FF", "#5F8BE0"), Pic("💤", 60, 300, 210).Comes(.6f))),
            ("peel", "banana-skin", 400, "Ugh! Put the old banana in the bin.", Place("bin", 760, -40, 340, "🗑️", "peel",
                Pic("banana-skin", 0, 140, 230), Pic("🗑️", 0, 0, 340), Pic("🪰", 110, 250, 100).Moves(40, 300, .2f, .6f).Moves(130, 270, .8f, .6f), Pic("🪰", -110, 230, 90).Moves(-40, 280, .4f, .6f))),
            ("toy car", "🚗", 400, "The toy car goes into the box.", Place("box", -290, -20, 500, "open-box", "toy car",
                Pic("🚗", 20, 90, 300).Wobbles(6, .2f), Pic("🐁", -130, 130, 170).Comes(.4f), Pic("front of the open box", 0, 0, 500))),
            ("pencil", "✏️", 380, "You need the pencil at school!", Place("schoolbag", 230, -20, 430, "🎒", "pencil",
                Pic("✏️", -80, 180, 250).Turned(45), Pic("📏", 90, 170, 230).Turned(45).Comes(.3f), Pic("🐛", 0, 220, 190).Comes(.6f), Pic("🎒", 0, 0, 430))),
            ("shirt", "👕", 400, "Put the T-shirt in the washing basket.", Place("basket", 740, -40, 450, "🧺", "shirt",
                Pic("cat laughs", 0, 130, 380).Moves(0, 200, .3f, .4f), Pic("👕", 0, 260, 230).Turned(12).Moves(0, 330, .3f, .4f), Pic("🧺", 0, 0, 450))),
            ("leaves", LeafHeap, 330, "Put the leaves in the wheelbarrow.", Place("wheelbarrow", -300, -40, 520, "wheelbarrow", "leaves",
                Friend("panda", -40, Pose.Cheer, .7f, 60).Comes(.5f), Pic(LeafHeap, -20, 130, 430))),
            ("bike", "🚲", 340, "It's going to rain! Put the bike in the shed.", Place("shed", 220, 100, 620, "shed", "bike",
                Pic("🚲", 0, -130, 380), Pic("🐦", 0, 330, 190).Comes(.5f))),
            ("chair", "🪑", 300, "Put the chair under the tree. Grandma can sit there!", Place("tree", 740, 170, 860, "autumn tree", "chair",
                Pic("🪑", -10, -435, 270), Friend("grandma", -10, Pose.Sit, .8f, -555).Feels(Feeling.Content))),
        ];
        // The second half of an answer is read from the target node itself, which gives
        // "socks,drawer" for the first row, so a target's name is written only once. The order of
        // the rows is fixed: six indoors, then three outdoors, as the part leads out after
        // question 5, counted from 0.
        var part = new C4_L13_V3
        {
            dragMode = ITemDragDropMode.SlotMultiItem, problems = [.. all.Select(a => Ask(a.Line, $"{a.Thing},{a.Place.Name}"))],
            in_cleanup_str = "Now the room is clean!", goOutside_str = "Let's go outside!", outside_clean_str = "Now the garden is clean!",
        };
        (part.in_cleanup_clip, part.goOutside_clip, part.outside_clean_clip) = (
            Spoken(part.in_cleanup_str),
            Spoken(part.goOutside_str),
            Spoken(part.outside_clean_str));
        part.dragItems = [.. all.Select(a => new Card { _identifier = a.Thing, _sprite = a.Picture })];
        part.dragItemList = [.. all.Select(a => LooseThings.Loose(a.Thing, a.Picture, a.Size))];
        // Has to come before the corners, which cut their targets out of part.slotItemList.
        PlacesFor(part, [.. all.Select(a => a.Place)]);
        // Three rows make a corner, and the part shows corner questionNum / 3, so question 4 plays
        // in corner 1. The number of rows must be a multiple of 3: a tenth row would open a fourth
        // corner whose range runs past the end and throws. The cards stand at 140, 470 and -190
        // while their targets go from left to right, so no thing lies right under its own place.
        part.corners = [.. all.Chunk(3).Select((_, corner) => Group("corner", 0, 0, 0, 0,
            AsOne(part.slotItemList[(corner * 3)..(corner * 3 + 3)]),
            AsOne(part.dragItemList[(corner * 3)..(corner * 3 + 3)].Select((card, i) => card.Stands(-190 + (i + 1) % 3 * 330, corner < 2 ? -245 : -235)))))];
        // Both indoor corners share one page, and the second waits until question 3 makes it
        // active.
        part.inside = Page(Kestova.Engine.Place.Room, Friend("pip", -760, Pose.Point, 1.15f, -400).FacingRight(), part.corners[0], Later(part.corners[1])).Bare();
        // Waits until the room is done. The part then swaps the two pages and switches on corner 2
        // before it says "Let's go outside!", so the garden is not empty during that line.
        part.outside = Later(Page(Kestova.Engine.Place.Garden, Friend("pip", -760, Pose.Beckon, 1.15f, -400).FacingRight(), part.corners[2]));
        return AfterStory(Scene(part, part.inside, part.outside),
            ("Everything is on the floor! Let's clean up.", UnderTheToys()),
            ("Everything has its place. Look, the socks!", TheyKnowTheWay()));
    }

    // Only her head is seen.
    static Node UnderTheToys()
    {
        // Fourteen toys make two rows of seven, as the sums below divide by 7; another number
        // leaves the second row ragged or starts a third.
        Sprite[] toys = ["🧸", "👕", "⚽", "📕", "🚗", "🧦", "🎒", "✏️", "🪀", "🧦", "👕", "🧸", "🚂", "⚽"];
        // Pip comes first so that the toys cover all but the head. Each row is highest in the
        // middle: the upper one lies at -170 there and at -290 at its ends, the second 170 lower
        // and 60 further right. The tilt looks random but is the same each time, between -35 and
        // 34.
        return View(new(Place.Room), 1.4f, 0, 60,
            Friend("pip", 0, Pose.Head, 1.5f, -330).Feels(Feeling.Worried),
            AsOne(toys.Select((toy, i) => Pic(toy, -640 + i % 7 * 213 + i / 7 * 60, -170 - i / 7 * 170 - Math.Abs(i % 7 - 3) * 40, 320).Turned(i * 47 % 70 - 35).Floating()))).Bare();
    }

    /// <summary>
    /// The socks are layered between chest and front, and these two share position and size, so the
    /// socks seem to drop in behind the front. They hop, jump off at 1 with the bounce, are at the
    /// top at 1.5 and inside at 1.9.
    /// </summary>
    static Node TheyKnowTheWay() => View(new(Place.Room), 1.5f, -200, 60,
        Pic(Chest, 380, 0, 880),
        Pic("🧦", -560, -240, 330).Floating().Bobs(0, 120, .2f).Moves(-120, 330, 1, .5f).Moves(380, 90, 1.5f, .4f).Sounds("fx:bounce", 1),
        Pic(DrawerFront, 380, 0, 880).Floating(),
        Friend("pip", -640, Pose.Clap, 1.35f, -540).FacingRight()).Bare();

    // The wind has put everything into the tree. What is found falls down to whoever needs it.
    public Node V6()
    {
        // The height shared by the figures who ask and by most who return in the answer, so they
        // stay on one level when the page changes.
        const float ground = -410;
        // Makes one thing to choose. The name is what the answer is compared with and also picks
        // the picture.
        static Node Thing(string name, float x)
        {
            // Leaves don't hang on a cord: they lie as a heap on the ground, with a wider and
            // lower spot to match.
            if (name == "leaves") return Spot(name, x, -230, 460, 360, Heap(x, -230, 560));
            // The drawer is the fallback, so a new name without a case of its own would show a
            // drawer under the wrong name.
            Sprite thing = name switch { "broom" => "🧹", "socks" => "🧦", "sponge" => "🧽", "basket" => "🧺", _ => "drawer" };
            // The cord runs from the thing up to 600, into the tree. The tilt grows with the
            // distance from the middle: about -7 at x = -230, 22 at x = 740.
            return Spot(name, x, 130, 400, 420, AsOne(Cord("#FFF3D6", 10, new(x, 180), new(x + 12, 600)), Pic(thing, x, 130, 400).Turned(x * .03f).Floating().Wobbles(4, .5f)));
        }
        // The tree comes first, so everything else is in front of it. It shifts by a fifth of the
        // view's x the other way: 280 for a view at -200, 200 for one at 200.
        static Node UnderTheTree(float zoom, float x, params IEnumerable<IPiece?> there) => View(new(Place.Garden), zoom, x, 40, [Pic("autumn tree", 240 - x * .2f, 330, 2300).Floating(), .. there]);
        (string Line, string[] Things, Node Asks, Node[] Then)[] asked =
        [
            ("I want to sweep. What do I need?", ["broom", "basket", "socks"], Friend("mouse", -700, Pose.Beg, 1.25f, ground).FacingRight(),
                [Heap(560, -330, 700), Friend("mouse", -60, Pose.Sweep, 1.7f, ground), Falls("🍁", -400, 400, 170)]),
            ("They sleep in the drawer. Where are they now?", ["socks", "sponge", "broom"], Friend("pip", -700, Pose.Knees, 1.15f, ground),
                [Friend("pip", -200, Pose.Dance, 1.5f, ground), Pic("🧦", 330, -200, 460).Bobs(0, 140, .2f).Bobs(0, 140, 1), Pic("🎶", 560, 300, 230).Floating().Comes(.3f)]),
            ("They were on the tree. Now they are on the ground!", ["leaves", "socks", "drawer"], Friend("fox", -700, Pose.PointUp, 1.1f, ground).FacingRight(),
                [Heap(160, -300, 1100), Friend("panda", 160, Pose.Cheer, 1.35f, -380).Feels(Feeling.Laughs), Heap(160, -430, 1300), Friend("fox", -640, Pose.Fall, 1.05f, ground).Feels(Feeling.Surprised)]),
            ("I want to wipe the table. Where is the sponge?", ["sponge", "broom", "basket"], Friend("bear", -690, Pose.Shrug, 1.1f, ground),
                [Table(200, -430, 900, 260, "#8FD3F5"), Pic("🧽", 100, -70, 330).Floating().Moves(380, -70, .2f, .6f).Moves(60, -70, .9f, .6f),
                    Friend("bear", -480, Pose.Point, 1.35f, ground).FacingRight(), Pic("✨", 420, 130, 230).Floating().Comes(.5f)]),
            ("Who put the drawer in the tree? Find it!", ["drawer", "sponge", "leaves"], Friend("mum", -700, Pose.Mouth, 1, ground).FacingRight().Feels(Feeling.Surprised),
                [Cord("#FFF3D6", 12, new(40, 60), new(30, 600)), Cord("#FFF3D6", 12, new(440, 60), new(450, 600)), Pic("drawer", 240, 0, 780).Floating().Wobbles(4, .3f).Wobbles(4, 1.3f),
                    Pic("cat laughs", 240, 310, 430).Floating().Comes(.2f), Friend("mum", -560, Pose.Head, 1.2f, ground).FacingRight()]),
            ("The washing goes into it. Where is it?", ["basket", "drawer", "sponge"], Friend("pip", -700, Pose.Hold, 1.15f, ground, "👕"),
                [Pic("🐥", 160, 30, 430).Floating().Comes(.6f), Pic("👕", 160, 420, 360).Floating().Moves(160, 60, .2f, .4f), Pic("🧺", 160, -190, 620).Wobbles(6, .6f), Friend("pip", -480, Pose.Clap, 1.35f, ground)]),
        ];
        // Three places for three things; the left is kept free for whoever asks, at about -700.
        // Zip stops at the shorter list, so a fourth thing would be dropped without a word.
        float[] xs = [-230, 260, 740];
        // Things[0] is the right one, and Among also gets the question's index when it lines the
        // three up. The view goes through -200, 0 and 200 while asking and takes the opposite side
        // for the answer, closer up.
        return AskOnPages(Place.Garden, "mouse", [.. asked.Select((a, i) =>
            new QuestionPage(a.Line, a.Things[0], UnderTheTree(1.3f, i % 3 * 200 - 200, [a.Asks, .. Among(a.Things[0], i, a.Things[1], a.Things[2]).Zip(xs, Thing)]))
                .Then(UnderTheTree(1.6f, 200 - i % 3 * 200, a.Then)))]);
    }

    // The door was open, and some animals came inside. Panda takes them home in his wagon.
    public Node V7()
    {
        // The whole wagon hangs on this height: wheels 66 and box 20 below it, guests 140 above.
        // When the part moves the guests it changes only their x, so this height holds for all
        // questions.
        const float wagon = -275;
        (string Who, Sprite Picture, string Home, Sprite Looks, float Size, Vector2 At, string Line, string Reply, Node Where, Node[] Lives)[] guests =
        [
            ("bird", "🐦", "nest", "🪹", 620, new(260, 170), "Animals live outside! Who lives in this nest?", "The bird lives in the nest.",
                View(new(Place.Forest), 1.05f, 0, 0, Pic("scenery/linden", 330, 330, 2100).Floating(),
                    Stroke("M -800 40 Q -200 -40 120 20 T 800 -40", 60, "#9A6A4C", "#6E4434").At(260, 0), Friend("panda", -740, Pose.PointUp, 1.25f, -400).FacingRight()),
                [Pic("🐦", 0, 150, 400).Bobs(0, 40, .3f), Pic("🐥", -330, -40, 230).Comes(.5f), Pic("🐥", 330, -50, 230).Comes(.7f)]),
            ("bee", "🐝", "flower", "🌻", 820, new(300, 130), "Who likes this flower?", "The bee likes this flower.",
                View(new(Place.Meadow), 1.6f, 0, 60, Pic("scenery/wildflowers", -330, -120, 900).Floating(), Pic("scenery/wildflowers", 760, -130, 900).Mirrored().Floating(), Friend("panda", -740, Pose.Nose, 1.5f, -560).FacingRight()),
                [Pic("🐝", 30, 130, 420).Wobbles(12, .2f).Wobbles(12, .8f), Pic("💛", 330, 230, 190).Comes(.4f)]),
            ("spider", "🕷️", "web", "🕸️", 780, new(260, 160), "Whose home is this?", "The spider lives in its web.",
                View(new(Place.Park, Mood.Evening), 1.05f, 0, 0, Pic("scenery/oak", -330, 260, 1500).Floating(),
                    Pic("scenery/oak", 900, 260, 1500).Floating(), Friend("panda", -770, Pose.Mouth, 1.1f, -400).FacingRight().Feels(Feeling.Surprised)),
                [Pic("🕷️", 0, 0, 420).Wobbles(10, .2f), Pic("🎵", -330, 190, 190).Comes(.4f), Pic("🎶", 330, 170, 210).Comes(.7f)]),
            ("fish", "fish in a bowl", "pond", "scenery/pond", 1350, new(300, 90), "Who can swim here?", "The fish lives in the water.",
                View(new(Place.Meadow), 1.5f, 0, 260, Pic("scenery/reeds", 880, 130, 560).Floating(), Friend("panda", -740, Pose.Kneel, 1.2f, -400).FacingRight()),
                [Pic("🐠", 0, 40, 420).Wobbles(10, .2f).Wobbles(10, .9f), Pic("🫧", -290, 90, 210).Comes(.4f), Pic("🪷", 390, 20, 230).Comes(.6f)]),
            ("squirrel", "🐿️", "tree", "hole in a tree", 520, new(300, 130), "Who has a soft tail and lives in this tree?", "The squirrel lives in the tree.",
                View(new(Place.Forest, Mood.Night), 1.05f, 0, 0,
                    Stroke("M 300 -700 V 700", 860, "#8C6A78", "#5E4458"),
                    AsOne(new[] { -30, 90, 520, 640 }.Select(bark => Stroke($"M {bark} -600 q 30 150 0 300 t 0 300 t 0 300 t 0 300", 16, "#4A344890"))),
                    Friend("panda", -740, Pose.Wave, 1.25f, -400).FacingRight().Feels(Feeling.Tired)),
                [Pic("🐿️", 0, 10, 430).Bobs(0, 24, .3f), Pic("💤", 230, 230, 230).Comes(.8f)]),
        ];
        var part = new C4_L13_V7
        {
            yes_right_str = "Yes, that's right.",
            yes_right_clip = Spoken("Yes, that's right."),
            problems = [.. guests.Select(g => Ask(g.Line, $"{g.Who},{g.Home}"))],
        };
        part.dragItems = [.. guests.Select(g => new Card
        {
            _identifier = g.Who,
            _sprite = g.Picture,
            _rightdescription = g.Reply,
            _rightaudio = Spoken(g.Reply),
        })];
        // The part looks a guest up by this name, taken from the first half of the answer, and
        // counts on finding one; so Who has to be the same in problem, card and node.
        part.dragItemList = [.. guests.Select(g => LooseThings.Loose(g.Who, g.Picture, 315))];
        // The child must be called "lives": the part looks it up in each target without checking,
        // shows it after the right drop and keeps it on for homes already found.
        PlacesFor(part, [.. guests.Select(g => Taker(g.Home, g.Looks, g.Size, Later("lives", AsOne(g.Lives))).At(g.At.X, g.At.Y))]);
        // View i holds landscape and target of question i, and the part leaves only the current
        // view active. The targets are read by the same index, so both lists need the same length
        // and order.
        part.views = [.. guests.Select((g, i) => AsOne(g.Where, part.slotItemList[i]))];
        // The box comes last so that its front hides the guests' feet. At first guests 0 and 3
        // share a spot, as do 1 and 4, but the part shows only three at a time and gives them
        // separate places with each question. On the last one these are the squirrel, the bird and
        // the bee, as the count starts over after the end.
        return Scene(part,
            AsOne(part.views),
            Stroke("M 0 0 L -130 60", 16, "#8A5A3C").At(-500, wagon),
            AsOne(new[] { -360f, 680 }.Select(x => AsOne(Oval(x, wagon - 66, 130, 130, "#43557A", "#2B3A5C"), Oval(x, wagon - 66, 56, 56, "#FFD65C", "#F2A53A")))),
            Group("guests", 0, 0, 0, 0, part.dragItemList.Select((card, i) => card.Stands(-270 + i % 3 * 430, wagon + 140))),
            Box(165, wagon - 20, 1340, 90, 30, "#FF7C7F", "#D9404B"));
    }
}
