/*
 * Builds five scenes about food, drink and a ball as trees of nodes. Each of V1 to V5 takes the
 * same path: it makes its part object, gives it the spoken lines through Tell, fills the part's
 * lists if it has them, and returns the pages wrapped in Scene and On. Line, page, item and
 * surprise of one step are tied together by index, so a change of order in one list has to be made
 * in the others too. In a list of pieces the later ones lie nearer the eye, which makes the order
 * within a page matter as well.
 */
namespace Kestova.Camps;

/// <summary>A picnic, and then the match.</summary>
public sealed partial class C1_L05 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Yum, yum, goal!", "⚽");

    /// <summary>
    /// The first five stand in the order of V1 to V5: each of those methods passes the place with
    /// its own number to On, from Hills for V1 to Restaurant for V5. If an entry moves here, the
    /// method has to move with it.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Hills,
        Place.Farm,
        Place.Beach,
        Place.Garden,
        Place.Restaurant,
        Place.Playground,
        Place.SchoolYard,
        Place.Kitchen,
    ];

    /// <summary>
    /// Eight names, as many as there are places above and words below. An entry added to one of the
    /// three lists leaves the other two shorter.
    /// </summary>
    public override string[] Hosts => ["fox", "pip", "fox", "pip", "fox", "pip", "fox", "fox"];

    /// <summary>
    /// The words and the scenes share these, so the bread, egg or ball on a word is the same
    /// picture that is later eaten or kicked. Changing one changes it in both.
    /// </summary>
    const string Bread = "🍞", TheEgg = "🥚", TheBall = "⚽";

    /// <summary>
    /// V4, V5 and Egg ask PictureOf for bread, egg and ball by these same strings, so a word
    /// renamed here has to be renamed there as well.
    /// </summary>
    public override Word[] Words =>
    [
        new("eat", Doing("bear", Pose.Eat, "🍎")),
        new("drink", Doing("pip", Pose.Drink, "🥤")),
        new("bread", Bread),
        new("egg", TheEgg),
        new("milk", "glass of milk"),
        new("water", "🫗"),
        new("juice", "🧃"),
        new("ball", TheBall),
    ];

    /// <summary>
    /// A phrase is plain text, or text together with the name of its picture. The last name is put
    /// together with TheBall, so what is thrown follows the constant.
    /// </summary>
    public override Phrase[] Phrases => ["I eat bread.", ("I drink milk.", "milk"), ("Pass the ball to the cat.", $"doing/mei/Throw/{TheBall}")];

    /// <summary>
    /// Times within a page must agree. In the drinks, four pieces change at 2.4: the slim fox and
    /// the full glass leave, the round fox and the empty glass appear, and this looks like one fox
    /// who has drunk it all. The kick carries over a page: the ball ends at (240, -90), grown from
    /// 120 by 1.5 to 180, and the next page starts it at just that place and size. Change one end
    /// and the ball jumps.
    /// </summary>
    public Node V1()
    {
        var part = new C1_L05_V1();
        // Six lines for the six pages below, in the same order. The third, about bread and an egg,
        // goes with the view from above, where the fox eats bread first and is given the egg at
        // 2.4. A line put in or taken out shifts all pictures after it.
        Tell(part,
            ("pip", "Our picnic, Fox! What's in the basket?"),
            ("fox happy", "Bread and eggs! Milk and juice!"),
            ("fox", "I'm eating bread. I'm eating an egg."),
            ("fox", "I'm drinking milk. I'm drinking juice."),
            ("pip", "Stop, Fox! Pass the ball to the cat!"),
            ("fox surprised", "Oh no! I'm a ball, too!"));
        // From page to page he gets rounder.
        return On(Place.Hills, Scene(part,
            Page(Place.Hills,
            [
                Friend("pip", 400, Pose.Stand, .2f, -100).Grows(5, .4f, .8f).Feels(Feeling.Happy).Looks(-3, 8),
                Pic("🧺", 400, -90, 1000).Floating(),
                Friend("fox", -520, Pose.Stand, 1.9f, -840).Turned(-5).Feels(Feeling.Hungry).Looks(8, 1),
                .. Flowerbed(),
            ]).Bare(),
            // One looks up to them from its bottom.
            Page(Place.Paper,
                Sky("#54AEF3", "#B9E6FF"),
                Pic("☁️", 60, 420, 360),
                Friend("fox", -430, Pose.Stand, 1.15f, -190).Turned(-33).Feels(Feeling.Yummy).Looks(4, 8),
                Friend("pip", 420, Pose.Stand, 1.25f, -170).Turned(33).Feels(Feeling.Happy).Looks(-4, 8),
                Pic("inside the basket", 0, 170, 2300),
                HopsIn(Bread, -600, -130, 560, .1f).Turned(-8),
                HopsIn(TheEgg, -235, -250, 270, .35f).Turned(-8),
                HopsIn(TheEgg, -20, -265, 270, .55f).Turned(8),
                HopsIn("glass of milk", 270, -200, 400, .85f),
                HopsIn("glass of orange juice", 660, -130, 560, 1.1f).Turned(7)),
            // And then down on them from the sky.
            Page(Place.Paper,
                Stretched("scenery/lawn from above", 0, 0, 1960, 1120),
                Pic("blanket from above", 60, 40, 1250).Turned(14),
                Plate(560, 330, 330),
                Pic(TheEgg, 510, 340, 150).Turned(-30),
                Pic(TheEgg, 620, 320, 150).Turned(40),
                Friend("pip", -880, Pose.Stand, 1, -130).Turned(-62).Feels(Feeling.Laughs),
                Friend("fox", 470, Pose.Eat, 1.6f, -390, holds: Bread).Turned(48).Round(.25f).Gets(TheEgg, 2.4f).Does(Pose.Eat, 2.4f)),
            // Each sits in a drink, and his is soon gone.
            Page(Place.Meadow,
            [
                Friend("pip", 470, Pose.Cheer, 1.15f, -130).Feels(Feeling.Laughs).Looks(-8),
                Pic("glass of orange juice", 470, -110, 780).Floating(),
                Group("in the glass", -330, 100, 500, 1000, new Mask(),
                    Friend("fox", 0, Pose.Stand, 1.4f, -230).InAHole(150).WithMoustache().Feels(Feeling.Yummy).Leaves(2.4f),
                    Friend("fox", 0, Pose.Stand, 1.3f, -460).Round(1).WithMoustache().Feels(Feeling.Surprised).Looks(8, 4).Appears(2.4f)).Meant(),
                Pic("glass of milk", -330, -180, 900).Leaves(2.4f),
                Pic("empty glass", -330, -180, 900).Appears(2.4f),
                .. Flowerbed(),
            ]).Calm(),
            Page(Place.Mountains,
                Slope(),
                Friend("pip", -800, Pose.Kick, .7f, 60).FacingRight().AtIt(),
                Friend("fox", -420, Pose.Stand, .85f, -20).Round(.9f).WithMoustache().Looks(8, 8),
                Pic(TheBall, -640, 100, 120).Moves(240, -90, .6f, 1).Grows(1.5f, .6f, 1).Turns(-720, .6f, 1).Sounds("fx:bounce", .6f),
                Friend("🐱", 610, Pose.Stand, 1.5f, -560).Feels(Feeling.Happy).Looks(-8, -3),
                Pic("scenery/roses", 640, -430, 900)).Bare(),
            Page(Place.Mountains,
                Slope(),
                Friend("pip", -800, Pose.SitOnTheGround, .7f, 60).Feels(Feeling.Laughs),
                Rolling(),
                Friend("🐱", 640, Pose.Stand, .68f, -300).Feels(Feeling.Surprised).Moves(-170, 105, .8f, .5f).Does(Pose.Run, 1.3f),
                Pic(TheBall, 240, -90, 180).Moves(760, -330, 0, .8f).Turns(-720, 0, .8f),
                Pic("scenery/roses", 820, -480, 700)).Bare()));
    }

    // High flowers near the eye.
    static IEnumerable<Node> Flowerbed()
    {
        (string Name, float X, float Size)[] flowers = [("wildflowers", -640, 820), ("bluebells", -130, 520), ("flowers", 330, 560), ("bluebells", 800, 600)];
        // The height follows from the size, so that big flowers reach further up: 820 gives 246 -
        // 590 = -344, while 520 gives 156 - 590 = -434. Change a size and the flower finds its own
        // height.
        return flowers.Select(f => Pic($"scenery/{f.Name}", f.X, f.Size * .3f - 590, f.Size));
    }

    /// <summary>
    /// The inner oval has 72 percent of the size, 237.6 for a plate of 330, and its colours run the
    /// other way, from dark to light. That makes it look hollow. AsOne joins both, so the caller
    /// places a single piece.
    /// </summary>
    static Node Plate(float x, float y, float size) => AsOne(Oval(x, y, size, size, "#FFFFFF", "#C9D8EA"), Oval(x, y, size * .72f, size * .72f, "#E6EEF7", "#FFFFFF"));

    /// <summary>
    /// An oval so large that only its upper edge shows as a hill. Both mountain pages call this
    /// with nothing to choose, so the ground stays where it is when the page turns.
    /// </summary>
    static Node Slope() => Oval(-700, -620, 2600, 1300, "#7CCB52").Turned(-12);

    // Food falls down to the eye.
    static Node HopsIn(Sprite food, float x, float y, float size, float at) =>
        Pic(food, x * .2f, 300, size).Sized(.2f).Appears(at).Moves(x, y, at, .4f).Grows(5, at, .4f).Sounds("fx:bounce", at + .4f);

    // He rolls down on his side, and somebody can run on him.
    static Node Rolling()
    {
        // He is made at 0 and then placed by hand, because the pivot changes too: with it in his
        // middle he turns round his own belly, as a rolling ball does, and the position then means
        // that middle.
        var fox = Friend("fox", 0, Pose.SitOnTheGround, 1).Round(1.1f);
        (fox.Pivot, fox.Position) = (new(.5f, .5f), new(-420, 250));
        // All three movements start at .5 and last 1.4, so he stops moving, turning and growing
        // together at 1.9. The turn of -815 is two full rounds, -720, and 95 degrees more, which
        // leaves him on his side. The cat in V1 reaches him at 1.3 and runs from then on, while he
        // still rolls.
        return fox.Feels(Feeling.Surprised).Moves(0, -110, .5f, 1.4f).Turns(-815, .5f, 1.4f).Grows(1.4f, .5f, 1.4f);
    }

    // On this farm all food is as large as a house.
    public Node V2()
    {
        (string Who, string Name, Node[] Before, Node[] After)[] eaters =
        [
            ("fox", "an egg",
                [
                    Friend("fox", -330, Pose.Stand, 1.4f, -560).Turned(8).Feels(Feeling.Hungry).Looks(8, -3),
                    Pic(TheEgg, 60, -60, 900).Floating(),
                    Friend("🐔", 700, Pose.Stand, 1.5f, -520).Feels(Feeling.Surprised),
                ],
                [
                    .. Eats("fox", 60, 1.4f, -420, TheEgg),
                    Pic("🐣", 60, 430, 230).Comes(1),
                    Shell(60, -60),
                    Friend("🐔", 700, Pose.Cheer, 1.5f, -520),
                ]),
            // She has eaten just as much as she needs to get through.
            ("pip", "bread",
                [Friend("pip", -20, Pose.Stand, 1.2f, -50).Feels(Feeling.Happy).Looks(0, 8), Pic("slice of bread", 0, -170, 900)],
                [
                    Pic("slice with a hole", 0, 10, 980).Floating(),
                    Friend("pip", 600, Pose.Clap, 1.35f, -480).Round(.8f).Feels(Feeling.Chews).Feels(Feeling.Yummy, 3).Looks(-8),
                    Pic("🐦", -1100, 500, 250).Moves(-560, 250, .4f, .7f),
                ]),
            // Where the banana was, he is now.
            ("bear", "a banana",
                [Friend("bear", -300, Pose.Stand, 1.3f, -540).Turned(6).Feels(Feeling.Hungry).Looks(8, -6), Pic("large banana", 180, 10, 1050).Floating()],
                [Friend("bear", 60, Pose.Clap, 1.1f, -250).Feels(Feeling.Chews).Feels(Feeling.Yummy, 3), Pic("empty peel", -10, -70, 1050).Floating()]),
            // Both have the same one.
            ("rabbit", "a carrot",
                [.. Burrow(), Friend("fox", -250, Pose.Pull, .55f, 200).AtIt().Feels(Feeling.Effort), Pic("🥕", 40, 40, 700).Turned(42), Friend("rabbit", 480, Pose.Stand, 1.15f, -440).Feels(Feeling.Happy).Looks(-8, -5)],
                [
                    .. Burrow(),
                    Friend("fox", -310, Pose.SitOnTheGround, .55f, 200).Feels(Feeling.Surprised).Looks(8, -3),
                    Pic("🌿", -130, 270, 130),
                    Pic("bitten carrot", 40, 40, 700).Turned(42),
                    Friend("rabbit", 480, Pose.Clap, 1.15f, -440).Feels(Feeling.Chews).Feels(Feeling.Yummy, 3).Looks(-8),
                    Pic("🪱", 60, -290, 190).Comes(2),
                ]),
            // Somebody lives in it.
            ("panda", "an apple",
                [Friend("panda", 390, Pose.Stand, 1.35f, -470).Turned(-8).Feels(Feeling.Happy).Looks(-8, -2), Pic("🍎", -60, -80, 960).Floating(), Pic("🐛", -200, 400, 260), Grain()],
                [
                    Sky("#FFC15E", "#FFF1BF"),
                    Friend("panda", 130, Pose.Stand, 1.9f, -800).Feels(Feeling.Chews).Feels(Feeling.Yummy, 3).Looks(-8, 5),
                    Pic("inside the apple", 130, 40, 2400),
                    Pic("🐛", -560, -130, 620).Mirrored(),
                    Pic("🖼️", -690, 230, 290),
                ]),
        ];
        var part = new C1_L05_V2();
        Tell(part, [.. eaters.SelectMany(e => new[]
        {
            (e.Who, $"Look! {char.ToUpper(e.Name[0])}{e.Name[1..]}."),
            (e.Who, $"I'm eating {(e.Name.Split(' ') is [_, var thing] ? $"the {thing}" : $"the {e.Name}")}. Yum!"),
        })]);
        // One item holds both states of a meal, the second one behind Later. AsOne makes each
        // state a single node, so it can be shown or hidden as a whole. The groups sit at 0, which
        // lets the pieces inside use the page's own coordinates. This list must be filled before
        // the pages, which take their items from it.
        part.itemList = [.. eaters.Select(e => Group($"{e.Who} and {e.Name}", 0, 0, 0, 0, AsOne(e.Before), Later(AsOne(e.After))))];
        // The eater's number is also the hour. The sun stands at 330 for the egg and sinks by 130
        // each time, to -190 for the apple, and the sky's mixing share goes from 0 to 4 * .25 = 1,
        // so a sixth eater would go past the full colour. Rabbit and panda get no wheat in front:
        // his room lies under the field, and her table entry brings its own, which must be gone
        // once we are inside the apple.
        part.pages = [.. eaters.Select((e, i) => Waits(i, Page(Place.Farm, [Harvest(i), part.itemList[i], .. e.Who is "rabbit" or "panda" ? [] : new[] { Grain() }, Light("#FFE08A18", "#C0500018")])))];
        return On(Place.Farm, Scene(part, part.pages));

        // Three bites, and the hands are empty.
        static Node[] Eats(string who, float x, float size, float y, Sprite food) =>
            [Friend(who, x, Pose.Eat, size, y, food).Leaves(3), Friend(who, x, Pose.Stand, size, y).Feels(Feeling.Yummy).Appears(3)];
    }

    // Ears near the eye.
    static Node Grain() => AsOne(SideBySide(2, 960).Select(x => Pic("ears of wheat", x, -765, 1060)));

    // Wheat up to the horizon. While they eat, the sun goes down.
    static Node Harvest(int hour) => AsOne(
        Sky(((Color)"#FFCB57").Mix("#FF8A4A", hour * .25f), "#FFF3C4"),
        Oval((hour % 3 - 1) * 640, 330 - hour * 130, 460, 460, "#FFFEF4", "#FFF6CC"),
        Landscape(hour));

    // Each time one stands somewhere else, and nearer.
    static Node Landscape(int hour)
    {
        // Listed from far to near, so each strip covers the foot of the one behind it, and the low
        // sun, drawn earlier by Harvest, sinks behind them all. Afterwards the whole land is moved
        // and scaled at once: hour 3 gives a height of -105 and a scale of (-1.24, 1.24). The
        // minus at odd hours mirrors it, so the barn changes sides and one set of pictures serves
        // for five places.
        var land = AsOne(
        [
            Tinted("cloud bank", 40, 160, 1960, 300, "#FFE3B0"),
            Tinted("far mountains", 0, 60, 1960, 300, "#FFC98A"),
            Tinted("countryside", 0, 20, 1960, 260, "#FFD98F"),
            Pic("scenery/barn", 800, 20, 330),
            Tinted("wheat", 0, -90, 2300, 200, "#FFE2A0"),
            Tinted("wheat", 0, -190, 2300, 280, "#FFEDC0"),
            Tinted("wheat", 0, -340, 2300, 420, Color.White),
        ]);
        (land.Position, land.Scale) = (new(0, hour * -35), new Vector2(hour % 2 == 0 ? 1 : -1, 1) * (1 + hour * .08f));
        return land;
    }

    // A wide piece of scenery in another light.
    static Node Tinted(string piece, float x, float y, float width, float height, Color light) =>
        Group(piece, x, y, width, height, new Picture($"scenery/{piece}") { KeepAspect = false, Color = light, Touchable = false });

    // The lower half of a large egg.
    static Node Shell(float x, float y) =>
        Cut("M -310 0 L -230 70 L -150 -10 L -70 65 L 0 -10 L 75 65 L 150 -10 L 230 70 L 310 0 Q 330 420 0 420 Q -330 420 -310 0 Z", 20, "#FFFDF6", "#F1DCC2").At(x, y);

    // A room under the field. Roots hang from its ceiling.
    static IEnumerable<Node> Burrow() =>
    [
        Plain("M -1000 -200 H 1000 V 600 H -1000 Z", "#9A603A", "#5E3723"),
        Plain("M -1000 600 C -960 100 -900 -120 -560 -130 H 560 C 900 -120 960 100 1000 600 Z", "#4E2C1A", "#6B4128"),
        Plain("M -930 600 C -900 130 -830 -75 -530 -85 H 530 C 830 -75 900 130 930 600 Z", "#E9B682", "#FFE0B4"),
        Plain("M -1000 600 C -900 330 -840 245 -700 240 H 700 C 840 245 900 330 1000 600 Z", "#CF9560", "#F0C28E"),
        .. new[] { (-820, 120), (-230, 100), (330, 80), (590, 110) }.SelectMany(root => Root(root.Item1, root.Item2)),
        Cord("#5A3018", 8, new(-480, 130), new(-480, 60)),
        Oval(-480, -24, 60, 50, "#FFFBE0", "#FFE27A"),
        Furniture("hanging lamp", -480, 5, 1.1f, "#FFB04F"),
        Furniture("bed", -500, -300, 1.05f),
        Pic("scenery/rug", 330, -400, 980),
        Stretched("scenery/wheat", 0, 215, 2200, 190),
    ];

    /// <summary>
    /// Two strands from one point, of unequal length: with far 120 the left one ends 34 to the side
    /// and 96 down, the right one 34 to the side and 144 down. Inside a path, y grows downwards,
    /// while positions of nodes grow upwards, so -130 here is the ceiling at height 130. The
    /// numbers are written invariantly, since a decimal comma from the user's language would spoil
    /// the path.
    /// </summary>
    static IEnumerable<Node> Root(float x, float far) => new[] { -1, 1 }.Select(side =>
        Stroke(FormattableString.Invariant($"M {x} -130 q {side * 4} {far * .6f} {side * 34} {far * (1 + side * .2f)}"), 13, "#8A5230", "#B97A4A"));

    /// <summary>
    /// A drinker's row also names the method that builds the place, and that method gets only the
    /// drinker. What differs by drink, the surprise and the item, is added to the finished page
    /// further down, so a new place needs no code for either.
    /// </summary>
    public Node V3()
    {
        // Each drink has its own surprise, and each time they are somewhere else by the sea.
        (string Who, string Drink, Node Drinker, Node After, Func<Node, Node> Where)[] drinkers =
        [
            ("mei", "milk", Friend("mei", -150, Pose.Hold, 1.3f, -390, wears: "king's crown"), Pic("🐈", 1200, 300, 400).Moves(480, 250, 0, .8f), InTheSandcastle),
            ("pip", "water", Friend("pip", 420, Pose.Hold, 1.5f, -170), Pic("🐳", -480, -900, 760).Mirrored().Moves(-480, 20, 0, .7f), OnTheWaves),
            ("fox", "orange juice", Friend("fox", 0, Pose.Hold, 1.2f, -440).Round(.8f), Pic("🦜", 1100, 500, 380).Moves(310, 330, 0, .6f), InTheShip),
            ("jun", "apple juice", Friend("jun", 330, Pose.Hold, 1.25f, -265), Pic("🐙", -1300, 100, 620).Moves(-520, 40, 0, .7f), UnderWater),
        ];
        var part = new C1_L05_V3();
        Tell(part, [.. drinkers.SelectMany(d => new[] { (d.Who, $"A glass of {d.Drink}."), (d.Who, $"I'm drinking the {d.Drink}. Ah!") })]);
        // Each item starts with a picture that has nothing in it yet. The groups stand at 0 and in
        // the order of the drinkers, as the loop below hands them out by number.
        part.itemList = [.. drinkers.Select(d => Group(d.Drink, 0, 0, 0, 0, new Node("drink") { With = { new Picture() } }))];
        // The glass is found by its name, "glass of milk" for "milk". Only apple juice takes
        // another picture, golden, so a new drink needs a picture of that name or a case of its
        // own here.
        part.glasses = [.. drinkers.Select(d => (Sprite)(d.Drink == "apple juice" ? golden : $"glass of {d.Drink}"))];
        // These are the same nodes that the pages show, not new ones. What is changed on a drinker
        // through this list is therefore seen in the scene.
        part.drinkers = [.. drinkers.Select(d => d.Drinker)];
        // The glass is put into the hands only here, so the table need not name it twice. It needs
        // an Actor on each drinker: a node without one would throw.
        foreach (var (drinker, glass) in part.drinkers.Zip(part.glasses)) drinker.Get<Actor>()!.Holds = glass;
        part.surprises = [.. drinkers.Select(d => Later(Group("surprise", 0, 0, 0, 0, d.After)))];
        part.scenes = [.. drinkers.Select((d, i) => Waits(i, d.Where(d.Drinker)))];
        // Added after the page is built, so surprise and item come last and lie over the waves,
        // walls and bubbles. Zip stops at the shortest list without a word, so all three must have
        // one entry for each drinker.
        foreach (var (scene, surprise, item) in part.scenes.Zip(part.surprises, part.itemList)) scene.With(surprise, item);
        return On(Place.Beach, Scene(part, part.scenes));
    }

    // She is its queen.
    static Node InTheSandcastle(Node mei) => Page(Place.Beach,
    [
        mei,
        Cut($"M -1000 620 V 335 {string.Concat(Enumerable.Repeat("h 90 v -70 h 90 v 70 ", 12))} V 620 Z", 14, "#FFDF94", "#D08F3C"),
        .. SandTower(-720, 20),
        .. SandTower(480, 110),
        Pic("🐚", -720, -240, 130),
        Pic("⭐", 480, -220, 110),
        Pic("🚩", -700, 130, 260),
    ]).Calm();

    /// <summary>
    /// The top is an edge of five steps of 52, from -130 to 130: three teeth with two gaps, each 44
    /// deep. Since y grows downwards in a path, the wanted height is written with its sign turned,
    /// so top 110 becomes -110. The opening is placed from the same number, with its foot 190 under
    /// the top, and so moves with a taller tower.
    /// </summary>
    static IEnumerable<Node> SandTower(float x, float top) =>
    [
        Cut(FormattableString.Invariant($"M -150 640 L -130 {-top} h 52 v 44 h 52 v -44 h 52 v 44 h 52 v -44 h 52 L 150 640 Z"), 14, "#FFE7A6", "#D4923F").At(x, 0),
        Cut("M -34 0 V -80 Q 0 -130 34 -80 V 0 Z", 6, "#B98545", "#8F6230").At(x, top - 190),
    ];

    /// <summary>
    /// Pip comes before the duck in the group, so the duck hides her lower half and she seems to
    /// sit in it. The group leans as one; turning the two singly would pull them apart. The swell
    /// comes last and covers the waterline.
    /// </summary>
    static Node OnTheWaves(Node pip) => Page(Place.Sea,
        Sky("#38BFD8", "#DDFBF5"),
        Pic("☁️", -480, 330, 420),
        Pic("scenery/island", -560, 20, 800),
        Stretched("scenery/sea", 0, -300, 2200, 660),
        Group("boat", 0, 0, 0, 0, pip, Pic("rubber-duck", 230, -170, 1080).Mirrored()).Turned(-5),
        Pic("scenery/swell", 100, -430, 2500));

    // Its wall, seen from the water, with a round window.
    static Node InTheShip(Node fox) => Page(Place.Paper,
    [
        Plain("M -1000 -600 H 1000 V 600 H -1000 Z", "#3FC4C4", "#167A8C"),
        .. Enumerable.Range(0, 9).SelectMany(i => new[] { Box(0, 500 - i * 125, 2000, 7, 0, "#0F5A6A70"), Box(0, 492 - i * 125, 2000, 5, 0, "#B8F3EC60") }),
        Oval(-190, 40, 960, 960, "#FFE08A", "#C98A2B"),
        Oval(-190, 40, 850, 850, "#A8681C", "#FFD56A"),
        .. Enumerable.Range(0, 10).Select(i => Oval(-190 + 452 * MathF.Cos(i * MathF.Tau / 10), 40 + 452 * MathF.Sin(i * MathF.Tau / 10), 36, 36, "#FFF6CF", "#B9791F")),
        Group("window", -190, 40, 800, 800, new Shape { Oval = true, Color = "#FFF0B8", Bottom = "#FFB868" }, new Mask { Radius = 400 }, fox),
        Gleam(new(800, 800), .94f, 22).At(-190, 40),
        Pic("🛟", 680, 130, 420),
        Pic("scenery/swell", 0, -560, 2300),
    ]);

    /// <summary>
    /// Jun stands between the pale round pane and its gleam, and so looks out from behind the
    /// glass, with the hull drawn over the lower part. The rivets follow the hull's curve by x * x
    /// / 2600: the middle one lies at -290, one that is 280 to the side about 30 lower.
    /// </summary>
    static Node UnderWater(Node jun) => Page(Place.OpenSea,
    [
        Oval(330, 60, 900, 900, "#E9FDFFA0", "#8FE3EE80"),
        jun,
        Gleam(new(900, 900), .93f, 26).At(330, 60),
        Oval(330, -480, 1560, 700, "#FFE36B", "#EE8A2A"),
        Oval(330, -190, 880, 90, "#FFF6C4", "#E9A93A"),
        .. SideBySide(9, 140).Select(x => Oval(330 + x, -290 - x * x / 2600, 34, 34, "#FFF9D9", "#C97A22")),
        Oval(-330, -350, 190, 190, "#FFFBE0", "#FFC93C"),
        Pic("🫧", -330, 300, 260),
        Pic("🫧", 880, 400, 200),
    ]);

    // A smooth form, from one colour to the other.
    static Node Plain(string path, Color top, Color bottom) => new() { Pivot = new(0, 1), With = { new Form(path, top) { Bottom = bottom, Touchable = false } } };

    /// <summary>
    /// It goes through Plain, which makes it untouchable. That matters for Light, which uses the
    /// same rectangle as a thin veil over a finished page: the things beneath it can still be
    /// clicked.
    /// </summary>
    static Node Sky(Color top, Color far) => Plain("M -980 -560 H 980 V 560 H -980 Z", top, far);

    // The hour's light lies on the friends, too.
    static Node Light(Color above, Color below) => Sky(above, below);

    static Node InLight(Color light, Node piece)
    {
        // Only a piece that has a Picture is coloured, and the change is made on that picture
        // itself. Anything else comes back as it was.
        if (piece.Get<Picture>() is { } picture) picture.Color = light;
        return piece;
    }

    /// <summary>
    /// Only number 0 is there from the start; the others are put behind Later. With five eaters
    /// that means one page shown and four waiting.
    /// </summary>
    static Node Waits(int i, Node scene) => i == 0 ? scene : Later(scene);

    // Among cherry blossoms: first in the tree itself, then in a boat that leans over to Fox, and at last where a monkey has the last banana.
    public Node V4()
    {
        // The guests are made before the things, because Meal reads each guest's place, height,
        // angle and pose at once to find the mouth. Turn or move a guest after that and the food
        // still flies to the old spot. The same nodes are then set into the pages, so each guest
        // must stand on the page of the meals made for him.
        var part = new C1_L05_V4();
        var fox = Friend("fox", -560, Pose.Stand, 1.6f, -700).Round(.3f).Feels(Feeling.Hungry).Looks(8, -3);
        var mei = Friend("mei", 400, Pose.Sit, 1, -190).Feels(Feeling.Happy).Looks(-8, 4);
        // A second fox, for the boat. The one in the tree belongs to the first page, with his own
        // place and roundness, and the two share nothing.
        var heavy = Friend("fox", 430, Pose.Stand, 1.35f, -80).Round(1).InAHole(150).Feels(Feeling.Happy).Looks(-8, 2);
        var pip = Friend("pip", -500, Pose.Stand, 1.4f, -60).InAHole(120).Feels(Feeling.Happy).Looks(8, 2);
        var bear = Friend("bear", -520, Pose.Stand, 1.6f, -640).Feels(Feeling.Hungry).Looks(8, -3);
        (string Line, Node Thing, float Zoom, Vector2 To)[] things =
        [
            ("We need bread for our picnic.", Meal("bread", PictureOf("bread"), 150, 80, 270, fox, .4f, Pic("🐿️", 150, 80, 270)), 1, default),
            ("Mei wants some milk.", Meal("milk", "glass of milk", -225, 80, 250, mei, 0, Pic("🐈", -225, 80, 250)), 1, default),
            ("Careful! One egg, please.", Egg(730, 130, 190), 1, default),
            ("Orange juice for Fox!", Meal("orange juice", "glass of orange juice", -90, 65, 240, heavy, .3f), 1, default),
            ("An apple, please.", Meal("apple", "🍎", 140, 50, 200, pip, 0, Pic("🐛", 140, 30, 180)), 1, default),
            ("Water, please. I'm so thirsty!", Meal("water", "glass of water", -290, 70, 240, pip), 1, default),
            ("Bear wants a banana.", Meal("banana", "🍌", 620, 115, 250, bear), 1, default),
            ("And now our ball! Let's go!", Spot("ball", PictureOf("ball"), 90, -255, 250, ball => ball.Moves(640, 130, 0, .3f).Moves(30, -225, .3f, .4f).Grows(1.2f, .3f, .4f).Turns(-360, 0, .7f).Sounds("fx:bounce", .1f)), 1, default),
        ];
        // Eight lines, one for each wanted thing. The others get none, so line i always asks for
        // thing i.
        Tell(part, [.. things.Select(t => t.Line)]);
        // Nobody asks for these: there is always another drink to choose from, and something else.
        Node[] others =
        [
            Other("apple", "🍎", -150, -270, 210), Other("juice", golden, 0, 75, 250), Other("milk", "glass of milk", -690, 65, 230),
            Other("banana", "🍌", 130, -235, 250), Other("cheese", "🧀", 675, 45, 180), Other("balloon", "🎈", -110, 190, 290),
        ];
        // Wanted things get the numbers 0 to 7, the same as their lines, and the others follow
        // with 8 to 13. ClickItem is given that number. A wanted thing put in at the end of its
        // table therefore moves all the others up by one, and the pages below pick by number.
        part.itemList = [.. things.Select(t => t.Thing).Concat(others).Select((thing, i) => thing.Calls(part.ClickItem, i))];
        (part.zooms, part.views) = ([.. things.Select(t => t.Zoom)], [.. things.Select(t => t.To)]);
        // Each of the fourteen items is placed once. The first page has 0 to 2 with 9 and 11, the
        // second 3 to 5 with 10 and 12, the third 6 to 8 with 13, where 8 is already the apple
        // nobody asks for. In the boat the guests and their food lie in the same leaning group, so
        // the mouths that Meal worked out still fit.
        part.pages =
        [
            Page(Place.Paper,
            [
                Sky("#FF9FC4", "#FFE9EC"),
                Pic("scenery/cherry", 100, -420, 3300),
                Stroke("M -1000 130 Q -500 40 0 60 T 1000 -40", 96, "#8A5648", "#5E3638"),
                Stroke("M -1000 108 Q -500 18 0 38 T 1000 -62", 26, "#B98268", "#8F5C4C"),
                Pic("🪹", 720, 70, 400),
                mei,
                .. part.itemList.Take(3),
                part.itemList[9],
                Cord("#FFF1DC", 8, new(130, -50), new(130, -150)),
                part.itemList[11],
                fox,
                .. Blossoms(),
                Light("#FFD0E010", "#C030701C"),
            ]),
            Later(Page(Place.Paper,
            [
                Sky("#FF9FC4", "#FFF0E6"),
                .. Cherries(),
                Stretched("scenery/sea", 0, -330, 1960, 620),
                Group("boat", 0, -70, 0, 0,
                [
                    pip,
                    heavy,
                    Cut("M -760 60 H 760 Q 700 330 520 360 H -520 Q -700 330 -760 60 Z", 16, "#FFFDF8", "#E8B9C6"),
                    Box(0, -60, 1600, 46, 23, "#F3C58B", "#C98A4E"),
                    .. part.itemList.Skip(3).Take(3),
                    part.itemList[10],
                    part.itemList[12],
                ]).Turned(-6),
                Pic("scenery/swell", 0, -480, 2300),
                .. Blossoms(),
                Light("#FFD0E010", "#C0307016"),
            ])),
            Later(Page(Place.Meadow,
            [
                Sky("#FF9FC4", "#FFF0E6"),
                .. Cherries(),
                Stretched("scenery/lawn", 0, -330, 1960, 460),
                Pic("scenery/cherry", 720, 60, 1500),
                Friend("🐒", 620, Pose.Hold, 1.1f, 0),
                Oval(520, -375, 640, 90, "#1F4A1F50"),
                Friend("fox", 740, Pose.Stand, .95f, -250).Turned(84).Round(1.1f).Feels(Feeling.Asleep),
                bear,
                Cord("#FFFFFF", 6, new(-186, 88), new(-150, -200)),
                .. part.itemList.Skip(6).Take(3),
                part.itemList[13],
                Pic("scenery/roses", -700, -470, 800),
                Light("#FFD0E010", "#C0307016"),
            ])),
        ];
        return On(Place.Garden, Scene(part, part.pages));
    }

    /// <summary>
    /// Height repeats after two trees and size after three, so the six all differ: the first has 60
    /// and 420, the second 100 and 490, the fourth 100 and 420. No two look like copies.
    /// </summary>
    static IEnumerable<Node> Cherries() => SideBySide(6, 380).Select((x, i) => Pic("scenery/cherry", x, 60 + i % 2 * 40, 420 + i % 3 * 70).Floating());

    // Boughs near the eye, from both sides.
    static IEnumerable<Node> Blossoms() => [Pic("scenery/cherry bough", -700, 460, 560), Pic("scenery/cherry bough", 740, 470, 500).Mirrored()];

    // At one end of the table Fox eats, at the other one Pip drinks, and whatever is gone makes room for something else.
    public Node V5()
    {
        // Three places on the table, shared by the things and the plates under them. The code
        // below compares X with middle exactly, which works because the table uses these constants
        // and no sums.
        const float left = -215, middle = 45, right = 315;
        var part = new C1_L05_V5();
        // Each time two of them are food, or two are drinks, as the one that is wanted.
        (string Line, Sprite? Food, int Comes, float X, float Size)[] things =
        [
            ("strawberry juice", null, 0, middle, 320), ("bread", PictureOf("bread"), 0, left, 300), ("milk", null, 0, right, 300), ("egg", PictureOf("egg"), 1, middle, 250),
            ("water", null, 2, left, 310), ("apple", "🍎", 5, left, 280), ("banana", "🍌", 3, right, 290), ("orange juice", null, 4, middle, 310), ("carrot", "🥕", 6, left, 290),
            ("cheese", "🧀", 8, middle, 280), ("grape juice", null, 7, right, 310), ("apple juice", null, 10, middle, 310),
            // The other glass is filled again: either will do.
            ("grape juice", null, 12, middle, 310),
            // Nobody asks for it: there is always something to choose from.
            ("cake", "🍰", 9, left, 280),
        ];
        // Who cooks tells it.
        string[] cooks = ["bear", "panda", "owl", "rabbit", "mouse"];
        Tell(part,
        [
            .. things.SkipLast(1).Select((t, i) => (cooks[i / 3], i == 0 ? "Food for Fox, and drinks for Pip! Look!"
                : i == C1_L05_V5.Refill ? $"Pip wants to drink more {t.Line}!"
                : t.Food is null ? $"Pip wants to drink {t.Line}."
                : $"Fox wants to eat {(t.Line is "bread" or "cheese" ? "" : "aeiou".Contains(t.Line[0]) ? "an " : "a ")}{t.Line}.")),
        ]);
        // This has fourteen numbers, one more than there are lines, because the cake has to come
        // too. They follow the order of the children of the food group.
        part.comes = [.. things.Select(t => t.Comes)];
        // The number in the name keeps the two glasses of grape juice apart, as 10 and 12. Half
        // the size is added to the height so that large and small things stand on the same level:
        // the egg gets -310 + 125 = -185. The clear square keeps the full size of the thing, even
        // for the carrot, whose picture is tilted and hangs lower.
        part.dragItemsParent = Group("food", 0, 0, World.Width, World.Height, things.Select((t, i) =>
        {
            // What stands in the middle is nearer.
            var thing = Group($"{t.Line} {i}", t.X, (t.X == middle ? -310 : -275) + t.Size / 2, t.Size, t.Size,
                new Shape { Color = Color.Clear }, new FoodToChoose(), new PopUp(),
                t.Line == "carrot" ? Pic("🥕", 0, -75, t.Size).Turned(-40) : Pic(t.Food ?? (t.Line == "apple juice" ? golden : $"glass of {t.Line}"), 0, 0, t.Size));
            // The first three, with a Comes of 0, are on the table at once. The others have their
            // place already and stay behind Later.
            return t.Comes == 0 ? thing : Later(thing);
        }));
        // Two figures on the same spot: the first waits, the second eats or drinks and is hidden
        // at first. Place and size are equal, so a change from one to the other does not jump. The
        // sign of x turns the eyes to the table, to the right for Fox at -660 and to the left for
        // Pip at 680.
        Node[] Taker(string who, float x, Pose takes) =>
        [
            Friend(who, x, Pose.Stand, 1.5f, -600).Feels(who == "fox" ? Feeling.Hungry : Feeling.Happy).Looks(x < 0 ? 8 : -8, 4),
            Later(Friend(who, x, takes, 1.5f, -600)),
        ];
        part.eatObjects = Taker("fox", -660, Pose.Eat);
        part.drinkObjects = Taker("pip", 680, Pose.Drink);
        // The hint shows how to answer the first line: from child 0, the strawberry juice, to slot
        // 1 at Pip's end, which is set just below. If the table began with a food, the second
        // target would have to be slot 0.
        part.firstTutorialTarget = part.dragItemsParent[0];
        // An invisible field over the one who takes the thing. Number 0 lies at Fox's end and
        // means food, number 1 at Pip's and means drink, so the numbers must not be swapped.
        Node Slot(int number, float x) => Group($"taker {number}", x, -70, 420, 700, new Shape { Color = Color.Clear }, new InventorySlot { slotIdx = number });
        part.secondTutorialTarget = Slot(1, 700);
        part.arrowTrans = Later(Pic("👆", 0, -320, 170));
        // One view of the kitchen for each cook, in the order of the names, so the i / 3 that
        // picks the speaker of a line also fits this list.
        part.hours = [.. cooks.Select(cook => Page(Place.Restaurant, Hatch(cook)).Bare())];
        part.elsewhere = Elsewhere();
        // From back to front: the kitchen, the table with its plates, the two at its ends, their
        // slots, then the food, which so lies over both when it is dragged. The arrow is above the
        // food, and the scenes from elsewhere come last because they must cover the whole
        // restaurant.
        return On(Place.Restaurant,
            Scene(part,
            [
                new DragDropPart(),
                .. part.hours,
                Cut("M -845 395 L 845 395 L 835 600 L -835 600 Z", 30, "#BFEBE0", "#74C4B6"),
                Pic("tablecloth", 0, -312, 1750),
                .. new[] { (X: left, Y: -265), (X: right, Y: -265), (X: middle, Y: -300) }.SelectMany(plate => new[]
                {
                    Oval(plate.X, plate.Y, 330, 74, "#FFFFFF", "#B9CDE4"),
                    Oval(plate.X, plate.Y + 5, 250, 46, "#DCE8F5", "#FFFFFF"),
                }),
                .. part.eatObjects,
                .. part.drinkObjects,
                Slot(0, -700),
                part.secondTutorialTarget,
                part.dragItemsParent,
                part.arrowTrans,
                part.elsewhere,
            ]));
    }

    // Who cooks looks out of the kitchen.
    static IEnumerable<Node> Hatch(string cook) =>
    [
        Box(40, 190, 660, 500, 40, "#C98250", "#8F5530"),
        Group("hatch", 40, 190, 600, 440, new Shape { Color = "#FFF3C9", Bottom = "#FFC46B", Radius = 24 }, new Mask { Radius = 24 },
            Pic("scenery/wall board", -190, 110, 330), Friend(cook, 30, Pose.Stand, .95f, -420, wears: "cook's cap").Feels(Feeling.Happy).Looks(0, 8)),
        Plank(40, -40, 740, 50),
    ];

    // Where else one can eat and drink: it is a strange house.
    static Node Elsewhere() => Group("elsewhere", 0, 0, World.Width, World.Height,
        // The cow brings more.
        Later("2", Page(Place.Bathroom,
            Friend("🐄", 610, Pose.Stand, 1.25f, -270).Feels(Feeling.Happy),
            Bath(-190, -200, 1500,
                Friend("pip", -290, Pose.Drink, 1.6f, -390, "glass of milk")),
            Pic("rubber-duck", 110, -5, 200)).Bare(Furnishing.Bath)),
        // She lays the next one at once.
        Later("3", Page(Place.Bedroom,
            Box(-60, 20, 1180, 680, 120, "#F7B8CF", "#C9749B"),
            Pic("pillow", -160, 80, 800),
            Friend("fox", -160, Pose.Eat, 1.45f, -480, TheEgg).Round(.2f),
            Duvet(-60, -390, 1400, 420, Color.Purple),
            Friend("🐔", 430, Pose.Sit, 1.1f, -235).Feels(Feeling.Happy)).Bare()),
        // Upstairs somebody has left the tap on.
        Later("4", Page(Place.LivingRoom,
        [
            .. new[] { (-800, 330), (-560, 80), (330, 380), (560, 120), (800, 300), (120, 200) }.Select(drop => Pic("💧", drop.Item1, drop.Item2, 90)),
            Friend("🐸", 690, Pose.Stand, .95f, -420).Feels(Feeling.Laughs).Looks(-8),
            Group("boat", -120, 0, 0, 0, Furniture("sofa", 0, -230, 1.7f), Pic("☂️", 40, 260, 800).Turned(-12), Friend("pip", 0, Pose.Drink, 1.3f, -210, "glass of water")).Turned(4),
            Stretched("scenery/sea", 0, -470, 2000, 260),
            Pic("scenery/swell", 0, -430, 2400),
        ]).Bare()),
        Later("5", Page(Place.Library,
            Friend("fox", -100, Pose.Eat, 1.55f, 690, "🍎").Turned(180).Round(.4f),
            // Out of the attic.
            Plank(-100, 520, 800, 60),
            Friend("pip", 640, Pose.Read, 1.2f, -470).Feels(Feeling.Surprised).Looks(-8, -6))),
        // Nobody is to find him under the table.
        Later("6", Page(Place.Paper,
        [
            Plain("M -1000 -600 H 1000 V 600 H -1000 Z", "#7A4A5E", "#C98A6B"),
            Tinted("boards", 0, -400, 1960, 330, "#C9906E"),
            .. new[] { -800, 800 }.SelectMany(x => new[] { Box(x, 60, 110, 900, 30, "#C98250", "#7F4A2C"), Oval(x, -380, 190, 50, "#4A2A3A60") }),
            Friend("fox", -130, Pose.Eat, 1.4f, -570, "🍌").Round(.4f),
            Friend("🐒", 560, Pose.Stand, 1.15f, -420).Feels(Feeling.Happy),
            Pic("tablecloth", 0, 500, 2300),
        ])),
        Later("7", Page(Place.Party,
            Friend("🐘", -60, Pose.Laugh, 1.7f, -630),
            Friend("pip", -70, Pose.Drink, 1.12f, -75, "glass of orange juice").AtIt())),
        // It was somebody's nose.
        Later("8", Page(Place.Kitchen,
            Furniture("open fridge", 450, -420, 1.65f),
            Snowman(450, -400).Sized(.82f),
            Friend("fox", -330, Pose.Eat, 1.6f, -560, "🥕").Round(.4f).Looks(8, 3)).Bare()),
        // So that is what the moon is made of.
        Later("9", Page(Place.Space,
            Pic("🧀", 130, -230, 1100),
            Friend("fox", -60, Pose.Eat, .88f, -50, "🧀").Round(.5f),
            Friend("🐭", 620, Pose.Cheer, .9f, -190))),
        // It is made while she drinks.
        Later("10", Page(Place.Farm,
            Friend("pip", -60, Pose.Drink, 1.45f, -330, "glass of grape juice"),
            Group("tub", -60, -250, 0, 0,
            [
                .. InRows(10, 5, 190, 90, 0, 90).Select(at => Pic("🍇", at.X, at.Y, 250)),
                Box(0, -110, 1080, 290, 50, "#C98250", "#8F5530"),
                .. new[] { -40, -180 }.Select(y => Box(0, y, 1096, 36, 10, "#B9C4D6", "#7C8AA5")),
            ]),
            Friend("🐷", 760, Pose.Dance, 1.1f, -430))),
        Later("11", Page(Place.Garden,
        [
            Pic("scenery/linden", 330, 100, 1150),
            .. new[] { (50, 300), (250, 180), (420, 390), (600, 230), (190, 440) }.Select(at => Pic("🍎", at.Item1, at.Item2, 150)),
            Pic("tap", 220, -210, 270),
            Friend("pip", -330, Pose.Drink, 1.5f, -540, golden),
        ])),
        // She has had too much of it.
        Later("12", Page(Place.Hills,
            Stroke("M -262 -215 Q -150 170 160 145", 10, "#E5484D"),
            Friend("pip", 200, Pose.Drink, 1.25f, -150, "glass of grape juice").Round(1).Floating(),
            Friend("fox", -480, Pose.PointUp, 1.3f, -480).FacingRight().Feels(Feeling.Surprised))));

    /// <summary>
    /// The lower ball reaches up to 380 and the upper one down to 315, and the scarf at 342 hides
    /// where they meet. Between eyes and mouth there is only a pale dent: the carrot is in the
    /// fox's hands. Everything is measured from the group's own point, so the caller can place and
    /// shrink it as a whole.
    /// </summary>
    static Node Snowman(float x, float y) => Group("snowman", x, y, 0, 0,
    [
        Oval(0, 170, 480, 420, "#FFFFFF", "#BFD6F0"),
        Oval(0, 480, 350, 330, "#FFFFFF", "#CFE0F4"),
        .. new[] { -70, 70 }.Select(side => Oval(side, 520, 42, 54, "#2B3350")),
        Oval(0, 465, 34, 34, "#9DB8D8"),
        Oval(0, 395, 60, 46, "#2B3350"),
        .. new[] { 230, 150 }.Select(up => Oval(0, up, 40, 40, "#2B3350")),
        Pic("🎩", 0, 690, 270),
        Box(75, 270, 62, 150, 22, "#F4636A", "#D23F55").Turned(-8),
        Box(0, 342, 270, 58, 29, "#FF7F7A", "#E04E5E"),
    ]);

    // Somebody hatches.
    static Node Egg(float x, float y, float size = 200) =>
        Spot("egg", PictureOf("egg"), x, y, size, egg => egg.Turns(15, 0, .15f).Turns(-15, .15f, .2f).Turns(0, .35f, .15f).Leaves(.5f), Pic("🐣", x, y + size * .08f, size * 1.15f).Comes(.5f));

    // Flies into somebody's mouth. Somebody else may have waited behind it.
    static Node Meal(string name, Sprite food, float x, float y, float size, Node guest, float fills = 0, Node? instead = null)
    {
        // The mouth is at 64 percent of the guest's height, counted from the pivot and turned with
        // him. With a height of 1000 and a pivot at the feet it is 640 above his position; at an
        // angle of 90 degrees it would be 640 to the left. The result is in the coordinates of the
        // guest's parent, so food and guest need the same one. The food flies for .4 and is gone;
        // whoever waited behind it comes at 1, or nobody, if instead is null.
        var mouth = guest.Position + Vector2.Transform(new(0, guest.Height * (.64f - guest.Pivot.Y)), Matrix3x2.CreateRotation(guest.Angle * MathF.PI / 180));
        // At night it keeps its colour, which tells what it is.
        return Spot(name, x, y, size, size, Pic(food, x, y, size).Shining(),
            Pic(food, x, y, size).Shining().Moves(mouth.X, mouth.Y, 0, .4f).Leaves(.4f),
            Group("served", 0, 0, 0, 0, new ServedAtTable { Guest = guest, Waits = guest.Get<Actor>()!.Pose, Thing = food, Fills = fills }),
            instead?.Comes(1));
    }
}
