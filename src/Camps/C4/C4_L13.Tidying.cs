using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Everything has its place: in the room, in the garden, and in a tree that the wind has filled.
public sealed partial class C4_L13
{
    // Three places at a time, so that one sees what is in them.
    public Node V3()
    {
        static Node Place(string name, float x, float y, float size, Sprite looks, string thing, params IEnumerable<Node> comes) =>
            Taker(name, looks, size, Later(thing, AsOne(comes))).At(x, y);

        (string Thing, Sprite Picture, float Size, string Line, Node Place)[] all =
        [
            ("socks", "🧦", 350, "Put the socks in the drawer.", Taker("drawer", Chest, 520,
                Later("socks", AsOne(Pic("🧦", -60, 65, 180).Wobbles(8, .3f), Pic("🐁", 90, 70, 160).Comes(.5f))),
                Pic(DrawerFront, 0, 0, 520)).At(-300, 30)),
            ("teddy", "🧸", 380, "Where does the teddy sleep?", Place("bed", 235, -60, 560, "scenery/wooden bed", "teddy",
                Pic("🧸", -110, 90, 330).Floating(), Box(40, 0, 390, 120, 40, "#8FB8FF", "#5F8BE0"), Pic("💤", 60, 260, 190).Comes(.6f))),
            ("peel", "banana-skin", 350, "Ugh! Put the old banana in the bin.", Place("bin", 750, 10, 430, "🗑️", "peel",
                Pic("banana-skin", 0, 190, 260), Pic("🗑️", 0, 0, 430), Pic("🪰", 110, 310, 100).Moves(40, 360, .2f, .6f).Moves(130, 330, .8f, .6f), Pic("🪰", -110, 290, 90).Moves(-40, 340, .4f, .6f))),
            ("toy car", "🚗", 370, "The toy car goes into the box.", Place("box", -300, 0, 490, "open-box", "toy car",
                Pic("🚗", 0, 120, 300).Wobbles(6, .2f), Friend("mouse", 10, Pose.Cheer, .55f, 195).Comes(.4f))),
            ("pencil", "✏️", 330, "You need the pencil at school!", Place("schoolbag", 225, 20, 480, "🎒", "pencil",
                Pic("✏️", -110, 190, 270).Turned(-60), Pic("📏", 110, 200, 250).Comes(.3f), Pic("🐛", 0, 240, 190).Comes(.6f), Pic("🎒", 0, 0, 480))),
            ("shirt", "👕", 370, "Put the T-shirt in the washing basket.", Place("basket", 740, -10, 470, "🧺", "shirt",
                Pic("cat laughs", 0, 130, 380).Moves(0, 200, .3f, .4f), Pic("👕", 0, 260, 230).Turned(12).Moves(0, 330, .3f, .4f), Pic("🧺", 0, 0, 470))),
            ("leaves", LeafHeap, 330, "Put the leaves in the wheelbarrow.", Place("wheelbarrow", -300, -40, 520, "wheelbarrow", "leaves",
                Friend("panda", -40, Pose.Cheer, .7f, 60).Comes(.5f), Pic(LeafHeap, -20, 130, 430))),
            ("bike", "🚲", 340, "It's going to rain! Put the bike in the shed.", Place("shed", 220, 100, 620, "shed", "bike",
                Pic("🚲", 0, -130, 380), Pic("🌧️", 0, 330, 330).Comes(.5f))),
            ("chair", "🪑", 300, "Put the chair under the tree. Grandma can sit there!", Place("tree", 740, 170, 860, "autumn tree", "chair",
                Pic("🪑", -10, -310, 270), Friend("grandma", -10, Pose.Sit, .75f, -370).Feels(Feeling.Content))),
        ];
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
        PlacesFor(part, [.. all.Select(a => a.Place)]);
        part.corners = [.. all.Chunk(3).Select((_, corner) => Group("corner", 0, 0, 0, 0,
            AsOne(part.slotItemList[(corner * 3)..(corner * 3 + 3)]),
            AsOne(part.dragItemList[(corner * 3)..(corner * 3 + 3)].Select((card, i) => card.Stands(-190 + (i + 1) % 3 * 330, corner < 2 ? -270 : -235)))))];
        part.inside = Page(Kestova.Engine.Place.Room, Friend("pip", -760, Pose.Point, 1.15f, -400).FacingRight(), part.corners[0], Later(part.corners[1])).Bare();
        part.outside = Later(Page(Kestova.Engine.Place.Garden, Friend("pip", -760, Pose.Beckon, 1.15f, -400).FacingRight(), part.corners[2]));
        return AfterStory(Scene(part, part.inside, part.outside),
            ("Everything is on the floor! Let's clean up.", UnderTheToys()),
            ("Everything has its place. Look, the socks!", TheyKnowTheWay()));
    }

    // Only her head is seen.
    static Node UnderTheToys()
    {
        Sprite[] toys = ["🧸", "👕", "⚽", "📕", "🚗", "🧦", "🎒", "✏️", "🪀", "🧦", "👕", "🧸", "🚂", "⚽"];
        return View(new(Place.Room), 1.4f, 0, 60,
            Friend("pip", 0, Pose.Head, 1.5f, -330).Feels(Feeling.Worried),
            AsOne(toys.Select((toy, i) => Pic(toy, -640 + i % 7 * 213 + i / 7 * 60, -170 - i / 7 * 170 - Math.Abs(i % 7 - 3) * 40, 320).Turned(i * 47 % 70 - 35).Floating()))).Bare();
    }

    static Node TheyKnowTheWay() => View(new(Place.Room), 1.5f, -200, 60,
        Pic(Chest, 380, 0, 880),
        Pic("🧦", -560, -240, 330).Floating().Bobs(0, 120, .2f).Moves(-120, 330, 1, .5f).Moves(380, 90, 1.5f, .4f).Sounds("fx:bounce", 1),
        Pic(DrawerFront, 380, 0, 880).Floating(),
        Friend("pip", -640, Pose.Clap, 1.35f, -540).FacingRight()).Bare();

    // The wind has put everything into the tree. What is found falls down to whoever needs it.
    public Node V6()
    {
        const float ground = -400;
        Node mouse = Friend("mouse", -740, Pose.Beg, 1, ground).FacingRight(),
            pip = Friend("pip", -450, Pose.Knees, .85f, ground),
            bear = Friend("bear", 810, Pose.Shrug, .95f, ground);
        static Node Hangs(string name, Sprite thing, float x, float y, float size, float turn, float toX, float toY, params IEnumerable<IPiece?> more) => Spot(name, x, y, size, size,
            Pic(thing, x, y, size).Turned(turn).Floating(),
            [Pic(thing, x, y, size).Turned(turn).Floating().Moves(toX, toY, 0, .5f).Turns(turn + 200, 0, .5f).Leaves(.5f).Sounds("fx:whoosh", 0), .. more]);
        var tree = new CardQuizPart().LooksFor(Place.Garden,
            [
                Pic("autumn tree", 130, 130, 1500).Floating(),
                mouse, pip, bear,
            ],
            [
                Hangs("broom", "🧹", -330, 240, 380, -30, -700, -250).GoesTo(mouse, Pose.Sweep),
                Hangs("socks", "🧦", 40, 330, 260, 15, -450, -300).GoesTo(pip, Pose.Dance, feels: Feeling.Happy),
                Hangs("sponge", "🧽", 480, 250, 270, 0, 760, -200).GoesTo(bear, Pose.Hold, "🧽"),
                Spot("drawer", 190, 100, 340, 340,
                    Pic("drawer", 190, 100, 370).Turned(-12).Floating(),
                    Pic("drawer", 190, 100, 370).Turned(-12).Floating().Moves(190, 70, .1f, .2f),
                    Pic("cat laughs", 170, 250, 340).Floating().Comes(.2f)),
                Spot("basket", -190, 10, 290, 290,
                    Pic("🧺", -190, 10, 310).Turned(20).Floating(),
                    Pic("🧺", -190, 10, 310).Floating().Moves(-190, -290, 0, .5f),
                    Pic("👕", -190, 330, 230).Floating().Appears(.5f).Moves(-190, -210, .5f, .4f),
                    Pic("🐥", -190, -130, 210).Floating().Comes(1)),
                Spot("leaves", 430, -300, 480, 300,
                    Heap(430, -300, 560),
                    Friend("panda", 430, Pose.Cheer, .7f, -400).Feels(Feeling.Laughs),
                    Heap(430, -390, 560)),
            ],
            ("I want to sweep. What do I need?", "broom"),
            ("They sleep in the drawer. Where are they now?", "socks"),
            ("They were on the tree. Now they are on the ground!", "leaves"),
            ("I want to wipe the table. Where is the sponge?", "sponge"),
            ("Who put the drawer in the tree? Find it!", "drawer"),
            ("The washing goes into it. Where is it?", "basket"));
        tree.Get<Approach>()!.Enough = 250;
        return tree;
    }

    // The door was open, and some animals came inside. They look out of the window until they see their home.
    public Node V7()
    {
        const float x = 190, y = 130, width = 1400, height = 680;
        (string Who, Sprite Picture, string Home, Sprite Looks, float Size, Vector2 At, string Line, string Reply, Node[] Around, Node[] Lives)[] guests =
        [
            ("bird", "🐦", "nest", "🪹", 480, new(0, -60), "Animals live outside! Who lives in this nest?", "The bird lives in the nest.",
                [Pic("scenery/linden", 0, 60, 1700).Floating(), Stroke("M -700 60 Q -200 -30 120 20 T 700 -40", 46, "#9A6A4C", "#6E4434").At(0, -200)],
                [Pic("🐦", 0, 130, 320).Bobs(0, 30, .3f), Pic("🐥", -270, -30, 190).Comes(.5f), Pic("🐥", 270, -20, 190).Comes(.7f)]),
            ("bee", "🐝", "flower", "🌻", 560, new(0, -30), "Who likes this flower?", "The bee likes this flower.",
                [Pic("scenery/wildflowers", -430, -160, 700).Floating(), Pic("scenery/wildflowers", 430, -160, 700).Mirrored().Floating()],
                [Pic("🐝", 0, 90, 300).Wobbles(12, .2f).Wobbles(12, .8f), Pic("💛", 230, 190, 150).Comes(.4f)]),
            ("spider", "🕷️", "web", "🕸️", 620, new(0, 10), "Whose home is this?", "The spider lives in its web.",
                [Pic("scenery/oak", -620, 160, 1150).Floating(), Pic("scenery/oak", 620, 160, 1150).Floating()],
                [Pic("🕷️", 0, 0, 330).Wobbles(10, .2f), Pic("🎵", -230, 190, 150).Comes(.4f), Pic("🎶", 230, 170, 170).Comes(.7f)]),
            ("fish", "🐠", "pond", "scenery/pond", 1050, new(0, -110), "Who can swim here?", "The fish lives in the water.",
                [Pic("scenery/reeds", -560, -60, 480).Floating()],
                [Pic("🐠", 0, 20, 330).Wobbles(10, .2f).Wobbles(10, .9f), Pic("🫧", -230, 60, 170).Comes(.4f), Pic("🪷", 330, 10, 190).Comes(.6f)]),
            ("squirrel", "🐿️", "tree", "hole in a tree", 400, new(0, 20), "Who has a soft tail and lives in this tree?", "The squirrel lives in the tree.",
                [
                    Pic("scenery/oak", 0, 560, 2600).Floating(),
                    Stroke("M 0 -500 V 500", 620, "#B07C52", "#7E5238"),
                    .. new[] { -230, -110, 130, 240 }.Select(bark => Stroke($"M {bark} -400 q 30 130 0 260 t 0 260 t 0 260", 14, "#7E523890")),
                ],
                [Pic("🐿️", 0, 10, 330).Bobs(0, 24, .3f), Pic("💛", 190, 190, 170).Comes(.5f)]),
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
        part.dragItemList = [.. guests.Select(g => LooseThings.Loose(g.Who, g.Picture, 300))];
        PlacesFor(part, [.. guests.Select(g => Taker(g.Home, g.Looks, g.Size, Later("lives", AsOne(g.Lives))).At(g.At.X, g.At.Y))]);
        part.views = [.. guests.Select((g, i) => AsOne(AsOne(g.Around), part.slotItemList[i]))];
        return Scene(part,
            Page(Place.Room).Bare(),
            Box(x, y, width + 80, height + 80, 30, "#FFFFFF", "#E6D9C4"),
            Group("window", x, y, width, height, new Mask { Radius = 18 }, Landscape(new(Place.Meadow), .8f, 0, 60), AsOne(part.views)),
            Box(x, y - height / 2 - 60, width + 200, 60, 18, "#FFFFFF", "#DCCDB4"),
            // They sit on its sill.
            Plank(x, y - height / 2 - 62, width + 220, 56, "#FFF6E8"),
            Friend("panda", -790, Pose.Point, 1.25f, -500).FacingRight(),
            Group("guests", 0, 0, 0, 0, part.dragItemList.Select((card, i) => card.Stands(-310 + i * 3 % 5 * 275, -190))));
    }
}
