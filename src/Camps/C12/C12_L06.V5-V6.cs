/*
 * Builds two parts of the lesson, V5 and V6, in which the forest's animals introduce themselves
 * and a picture quiz follows. Each method creates a script object, lets Units fill it with spoken
 * lines and gets the pages back, then makes a four-question quiz with By and AskOnPages and joins
 * both with Follows. The small static functions draw what the pages have in common: boughs, webs,
 * beds, tummies, people lying on the grass. They take scene coordinates, with the middle of the
 * picture at zero and y growing upwards. What is listed later is drawn over what is listed
 * earlier, so the order of the arguments matters throughout.
 */
namespace Kestova.Camps;

// Who lives on which floor of the rainforest, by day and by night.
public sealed partial class C12_L06
{
    /// <summary>A bough across the picture, with the tree that it belongs to at one side.</summary>
    static Node Bough(float y, bool right)
    {
        // Each x below is multiplied by this sign, so one set of numbers draws the tree at either
        // edge: the trunk stands round x 1000 or round -1000.
        var side = right ? 1 : -1;
        // Paths count y downwards while nodes count it upwards, which is why the bough's own path
        // uses -y and the leaves use +y. For a bough at 400 the path starts at -460, that is 460
        // above the middle, and falls to 406 at its far end.
        Node Grown(string path, float thickness) => Named("earth", Stroke(path, thickness, "#A8774E", "#7A4E2E"));
        // The var pattern matches whatever Near returns and gives it a name, so right alone
        // decides whether the leaves are mirrored.
        Node Leaves(float x, float up, float size) => Near("bough", side * x, y + up, size) is var leaves && right ? leaves.Mirrored() : leaves;
        // The thick trunk comes first, then three thin lines on its bark, then the bough that
        // covers them, then leaves and lianas. The bush comes last because it has to cover the
        // foot of the trunk.
        return AsOne([
            Grown($"M {Point(side * 1000, 700)} Q {Point(side * 800, 0)} {Point(side * 980, -700)}", 250),
            .. new[] { 0, 46, 88 }.Select(x => Grown($"M {Point(side * (900 + x), 500)} Q {Point(side * (790 + x), 0)} {Point(side * (890 + x), -500)}", 7)),
            Grown($"M {Point(side * 900, -y - 60)} Q {Point(side * 420, -y - 30)} {Point(side * -360, -y - 6)}", 62),
            Leaves(640, 130, 900), Leaves(60, 120, 800),
            // Lianas hang from it, and bushes hide its foot.
            .. new[] { (-250, 300), (140, 210), (700, 520) }.Select((vine, i) => AsOne(
                Stroke($"M 0 0 Q {(i % 2 * 2 - 1) * 50} {vine.Item2 / 2} 0 {vine.Item2}", 15, "#6DB54A", "#3F8A35"),
                Pic("🍃", -14, -vine.Item2 * .45f, 90), Pic("🍃", 10, -vine.Item2, 110)).At(side * vine.Item1, y + 10)),
            Near("bush", side * 900, -440, 480)]);
    }

    /// <summary>
    /// Passes everything on to View with the jungle as its place, so pages need to give just the
    /// zoom, the hour and their pieces.
    /// </summary>
    static Node Woods(float zoom, Mood hour, params IEnumerable<IPiece?> with) => View(Place.Jungle, hour, zoom, with);

    /// <summary>A trunk so near that only it is seen.</summary>
    static Node Trunk(float x) => Pic("🌳", x, 820, 2900).Floating();

    /// <summary>
    /// The surface is 1000 high and its middle lies 500 below top, so its upper edge is exactly at
    /// top: Water(-130) reaches from -130 down to -1130. Put it after an animal to hide the part
    /// that is under water.
    /// </summary>
    static Node Water(float top) => Flat("water", 0, top - 500, 1960, 1000, "#4FB2F2", 0);

    /// <summary>What somebody has eaten is seen in its tummy.</summary>
    static Node Tummy(float x, float y, float size, params IEnumerable<Node> lunch) => AsOne([Oval(x, y, size, size * .86f, "#FFF6DC", "#F2DDB0"), .. lunch]);

    /// <summary>
    /// The cobweb is about half as big as the leaf and sits up to the right of its middle, so the
    /// leaf can still be recognised. Everything scales with size, which lets the leaf fit into a
    /// tummy of whatever size.
    /// </summary>
    static Node OldLeaf(float x, float y, float size) => AsOne(Pic(Leaf, x, y, size * .8f), Pic("🕸️", x + .2f * size, y + .12f * size, size * .42f));

    /// <summary>
    /// Draws the sloth with its lunch and the day on which it was eaten. The quiz calls it twice
    /// with the same numbers and another value for does, so that the tummy stays where it is while
    /// the sloth starts to chew.
    /// </summary>
    static Node Digesting(float x, float bough, float size, string does = "looks")
    {
        // The tummy is found from where the sloth hangs and how big it is. With x 330, bough 400
        // and size 740 its middle is at (441, -21.8) and it is 199.8 wide.
        var (middle, inside) = (new Vector2(x + .15f * size, bough - .57f * size), .27f * size);
        // The sign hangs .62 of the tummy's width below its middle, at about -146 in the same
        // example, and comes last so that it lies over the fur.
        return AsOne(Sloth(x, bough, size, does), Tummy(middle.X, middle.Y, inside, OldLeaf(middle.X, middle.Y, inside)),
            Day("Monday", middle.X, middle.Y - .62f * inside));
    }

    /// <summary>
    /// The text is placed at 0, 0 because what is in a panel counts from the panel's own middle.
    /// Its 220 leave 10 free at either end of the 240.
    /// </summary>
    static Node Day(string name, float x, float y) => Panel("day", x, y, 240, 76, Color.White, Text(name, 50, 0, 0, 220, weight: 800));

    /// <summary>They lie on the grass, seen from above, and two ropes show that one is as long as the other.</summary>
    static Node Measured(float x, Node otter, params IEnumerable<Node> with) => Page(Place.Meadow,
        [
            Stretched("scenery/lawn from above", 0, 0, 1960, 1120), AsOne(new[] { -475, 475 }.Select(side => Cord("#FFF3C4", 14, new Vector2(x + side, 430), new Vector2(x + side, -390)))),
            AsOne(Friend("dad", 0, Pose.Lie, 1.1f, 20).Turned(25)).At(x + 30, 70), otter, .. with, Near("ferns", -850, -470, 520), Near("flowers", 830, 430, 420),
        ]);

    /// <summary>
    /// Dad and the otter both go through here, so they shrink by the same .7 and lie at the same x.
    /// That keeps their lengths comparable in the quiz; y is all that tells them apart, 175 for him
    /// and -60 for her.
    /// </summary>
    static Node Lying(Node who, float y) => AsOne(AsOne(who).At(0, 70)).Sized(.7f).At(-420, y - 50);

    /// <summary>
    /// The x must be the one that Measured gets, since the two ropes are drawn at x - 475 and x +
    /// 475 and the otter has to fill the space between them.
    /// </summary>
    static Node LongOtter(float x) => AsOne(Friend(Otter, 0, Pose.Lie, 1.95f, -415)).At(x - 150, 0);

    /// <summary>Pip, Fox and Mei, as a bird sees them.</summary>
    static Node FromAbove()
    {
        // What is passed in lies between the shoulders and the hair, so the hair overlaps it. It
        // isn't moved by x: Mei's bunches must add her 600 themselves, while Fox, who is at 0,
        // needs no such shift.
        static Node Head(float x, Color shirt, Color hair, params IEnumerable<Node> with) => AsOne([Oval(x, 0, 560, 330, shirt, shirt.Darker(.12f)), .. with, Oval(x, 20, 390, 390, hair, hair.Darker(.15f))]);
        // Whatever has to be seen on top of the hair follows its Head call as a separate piece:
        // Pip's three strands, Fox's snout and nose, the parting in Mei's hair.
        return AsOne(
            Head(-600, "#F58FB5", "#FFD84A"), AsOne(new[] { -30, 0, 30 }.Select(turn => Oval(-600 + turn, 40, 34, 130, "#F5B52E").Turned(-turn))),
            Head(0, "#5FA9E8", "#F5883A", AsOne(new[] { -1, 1 }.Select(side => Oval(side * 150, 150, 130, 200, "#E06F24").Turned(side * -40)))), Oval(0, -150, 170, 130, "#FFF3E6"), Oval(0, -205, 56, 44, "#33222C"),
            Head(600, "#F58FB5", "#47303A", AsOne(new[] { -1, 1 }.Select(side => Oval(600 + side * 240, 20, 170, 210, "#47303A", "#33222C")))), Box(600, 60, 14, 270, 7, "#F7D3BC"));
    }

    /// <summary>
    /// Three animals introduce themselves, then four questions ask who was meant. The eagle of the
    /// last one hasn't been introduced: its answer shows the friends from above, as FromAbove draws
    /// them.
    /// </summary>
    public Node V5()
    {
        var units = new C12_L06_V5();
        // It is kept in a variable because two places need the very same node: the page on which
        // it lies, and the Instead that takes it away when the jaguar jumps up in the water. A
        // second Pic with equal numbers wouldn't be the one that has to go.
        var rock = Pic("🪨", 0, -230, 420).Floating();
        // Zip pairs seven names with seven places in rows of four. The crosses come .4 apart, from
        // .3 for Monday to 2.7 for Sunday, while the leaf in the tummy shrinks to .3 of its size.
        var pages = Units(units,
            ("jun", "I'm a giant otter. From nose to tail I'm as long as your dad is tall!",
                Measured(0, LongOtter(0))),
            ("snail", "I'm a sloth. It takes me a week to digest my lunch.",
                Woods(1.5f, Mood.Day, Bough(400, right: true), Sloth(400, 420, 880, "chews"), Tummy(532, -80, 240), Pic(Leaf, 532, -80, 210).Grows(.3f, .2f, 3.5f),
                    // Day after day is crossed off, while the leaf gets smaller.
                    Panel("week", -500, -20, 880, 600, "#FFFDF5", "Monday Tuesday Wednesday Thursday Friday Saturday Sunday".Split(' ').Zip(InRows(7, 4, 210, 270), (day, at) => (day, at)).Select((d, i) =>
                        AsOne(Pic("☀️", d.at.X, d.at.Y + 30, 160), Text(d.day, 38, d.at.X, d.at.Y - 90, 210, weight: 800), Pic("❌", d.at.X, d.at.Y + 30, 130).Comes(.3f + i * .4f)))))),
            ("zarir", "I'm a jaguar. I'm a cat, but I love to swim.",
                View(Place.River, Mood.Day, 1.6f, Friend(Jaguar, 0, Pose.Cheer, 1.9f, -440), Water(-130), Near("swell", 0, -135, 760), Pic("rubber-duck", 560, -60, 300))));
        // The second argument of a question must be the name of a spot on its page, such as
        // "sloth", or nothing there could be the right answer. In a spot the first picture is seen
        // while the question is asked and the rest is kept for the answer, so a picture made of
        // several parts, like the monkey with its banana, is bound together with AsOne.
        return By(new C12_L06_V5_Quiz(), () => AskOnPages(Place.River, "pip",
            new QuestionPage("Who still has Monday's lunch in their tummy?", "sloth",
                Woods(1.9f, Mood.Evening,
                    Bough(380, right: true),
                    Spot("monkey", -500, -90, 600, 640, AsOne(Friend("🐒", -500, Pose.Stand, 1.5f, -400), Tummy(-470, -190, 210, Pic("🍌", -470, -190, 160)), Day("Sunday", -470, -60))), Other("frog", "🐸", 690, -280, 270),
                    Spot("sloth", 330, 90, 600, 640, Digesting(330, 400, 740), Digesting(330, 400, 740, "chews"), Pic(Leaf, -60, -200, 190).Moves(110, -20, .1f, 2).Leaves(2.4f))).Stays(),
                "Yes, and there's still room for a leaf."),
            new QuestionPage("Which cat isn't afraid of water?", "jaguar",
                View(Place.River, Mood.Day, 1.2f,
                    Spot("jaguar", 0, 50, 340, 400, Friend(Jaguar, 0, Pose.Stand, .95f, -110), new Instead { of = rock }, Friend(Jaguar, 0, Pose.Cheer, 1.7f, -450), Pic("🐟", -15, -45, 300).Comes(.1f)),
                    Water(-170), Near("swell", 0, -175, 620),
                    rock, Pic("🪨", -620, -230, 440).Floating(), Pic("🪨", 640, -230, 400).Floating(),
                    Spot("cat", -620, 60, 340, 420, Friend("🐈", -620, Pose.Stand, 1.1f, -100)),
                    Spot("lion", 640, 40, 340, 400, Friend("🐾🦁", 640, Pose.Stand, .95f, -110))),
                "Right, a jaguar even catches fish."),
            new QuestionPage("Who's as long as Dad is tall?", "otter",
                Page(Place.Meadow, Stretched("scenery/lawn from above", 0, 0, 1960, 1120), Lying(Friend("dad", 0, Pose.Lie, 1.1f, 20).Turned(25), 175),
                    Spot("otter", -420, -230, 700, 300, Lying(LongOtter(0), -60)),
                    Spot("frog", 300, 290, 280, 280, Pic("🐸", 300, 290, 250)),
                    Spot("crocodile", 460, -210, 900, 340, Friend(Crocodile, 460, Pose.Lie, 1.5f, -370))).Stays(),
                "Yes! And the otter catches more fish than Dad.")
                .Then(Measured(-360, LongOtter(-360), Pic("🐟", 330, 240, 230).Comes(.1f), AsOne(InRows(4, 2, 190, 150, 315, -210).Select((at, i) => Pic("🐟", at.X, at.Y, 200).Comes(.4f + i * .2f))))),
            new QuestionPage("Who watched us all from above?", "eagle",
                View(Place.Hills, Mood.Evening, 1.5f, 0, 60,
                [
                    .. new[] { ("pip", -800, .95f), ("fox", -540, .8f), ("mei", -270, .9f) }.Select(who => Friend(who.Item1, who.Item2, Pose.Wave, who.Item3, -430).Looks(3, 8)),
                    Spot("eagle", 400, -200, 360, 440, Friend("🦅", 400, Pose.Stand, 1, -385), Pic(Eagle, -330, 330, 560),
                        Framed(Page(Place.Meadow, Stretched("scenery/lawn from above", 0, 0, 1960, 1120), FromAbove()), 500, 190, 780, 440)),
                    Other("frog", "🐸", 60, -250, 340), Spot("otter", 760, -220, 380, 380, Pic(Otter, 760, -220, 400)),
                ]),
                "It has already seen everything."))).Follows(units, pages);
    }

    /// <summary>
    /// Four animals of the night say a line each, then four questions follow. The local functions
    /// draw what returns on several pages, and three nodes are made before the quiz because an
    /// answer has to replace them.
    /// </summary>
    public Node V6()
    {
        // Whoever is awake is seen before a huge moon, and fireflies dance.
        static Node Night(float zoom, float moon, params IEnumerable<IPiece?> with) => Woods(zoom, Mood.Night,
        [
            Glowing("🌕", moon, 90, 780, 2.2f),
            .. new Vector2[] { new(-840, 130), new(-620, 330), new(-250, -260), new(90, 400), new(250, -300), new(560, 300), new(830, -120) }
                .Select((at, i) => AsOne(Glow(at.X, at.Y, 150), Oval(at.X, at.Y, 24, 24, "#FFF6A8")).Bobs(i % 2 * 40 - 20, 50, .2f + i * .1f)),
            .. with,
        ]);
        // The spider takes the web's middle and .46 of its size, so one call keeps both in
        // proportion.
        static Node Web(float x, float y, float size) => AsOne(Pic("🕸️", x, y, size), Pic("🕷️", x, y, size * .46f).Shining());
        // It hangs between two trees.
        static Node Threads(float x, float y, float size) => AsOne(new[] { 1, -1 }.SelectMany(side => new[] { 1, -1 }.Select(up => Cord("#B9B3D6", 12, new Vector2(x + side * size * .3f, y + up * size * .28f), new Vector2(x + side * size * .8f, y + up * size * .4f)))));
        // Half a turn makes the bat hang head down. Its x and y are still those of the picture's
        // middle, so they needn't be changed for it.
        static Node Bat(float x, float y, float size) => Pic("🦇", x, y, size).Turned(-180);
        // Whoever sleeps there lies below the blanket.
        static Node Bed(float x, Node? sleeper = null) => AsOne(
        [
            Box(x - 370, -210, 60, 400, 26, "#C98E5C", "#A9704A"), Box(x, -300, 740, 120, 20, "#C98E5C", "#A9704A"), Box(x, -220, 700, 80, 30, "#FFFFFF", "#D5DEF0"),
            Oval(x - 220, -160, 290, 120, "#FFFFFF", "#D5DEF0"), sleeper, Duvet(x + 115, sleeper is null ? -170 : -140, 500, sleeper is null ? 130 : 330, Color.Blue), Box(x + 370, -270, 60, 280, 26, "#C98E5C", "#A9704A"),
        ]);
        // The monkey is drawn at 300 in a group that is moved by x - 410, so it lies 110 to the
        // left of the bed's middle. As Bed gets a sleeper, it also makes the blanket 330 high
        // instead of 130 and lays it over the monkey.
        static Node Asleep(float x) => Bed(x, AsOne(Friend("🐒", 300, Pose.Lie, .9f, -130, wears: "nightcap").Feels(Feeling.Asleep)).At(x - 410, 0));
        // In the monkey's tree house the moon looks in.
        static Node TreeHouse(params IEnumerable<IPiece?> with) => View(Place.Bedroom, Mood.Night, 1.5f,
        [
            Box(0, 100, 2000, 1000, 0, "#6A4D4B"), AsOne(Enumerable.Range(0, 8).Select(i => Box(0, 480 - i * 112, 2000, 112, 0, i % 2 == 0 ? "#8A5F4B" : "#7D5443", "#6E4939"))), Box(0, -450, 2000, 260, 0, "#6E5150", "#5C4347"), .. with,
        ]);
        // The mask's radius is half of its side, which turns the square view into a circle, and
        // the wooden oval behind it is 80 wider. A window of 460 gets a frame of 540, so 40 are
        // seen all round. The moon's place and size are parts of size and grow with the window.
        static Node Window(float x, float size, params IEnumerable<IPiece?> with) => AsOne(
            Oval(x, 170, size + 80, size + 80, "#B98A5E", "#94683F"), Group("view", x, 170, size, size, new Mask { Radius = size / 2 }, Landscape(new(Place.Jungle, Mood.Night), .8f), AsOne(Glowing("🌕", -size * .2f, size * .16f, size * .42f)), Group("", 0, 0, 0, 0, with)));
        // Beds are built at 0 and moved here, because an x given to Bed would be enlarged by the
        // 1.3 as well.
        static Node Large(Node bed, float x) => AsOne(bed).Sized(1.3f).At(x, 110);
        // Both spots stand on the butterfly's page and are also named by its Instead pieces. When
        // they vanish, new pictures set out from the same places, -740 and -40, and fly into the
        // web on the right.
        Node fly = Spot("fly", -740, 0, 330, 360, Pic("🪰", -740, 0, 320).Shining()), ladybird = Spot("ladybird", -40, 0, 330, 360, Pic("🐞", -40, 0, 320).Shining());
        // The sleeping monkey's spot refers to this frog to swap the trumpet for a flute. The spot
        // called "frog" wraps it in a group, so the picture in it can go while the spot remains.
        var frog = Friend("🐸", 500, Pose.PlayTheTrumpet, 1, -170);
        var units = new C12_L06_V6();
        // Threads run from .3 to .8 of a web's size on each side. For the web at 100 with size
        // 1000 they end at -700 and 900, where the trunks at -830 and 980, drawn after them, cover
        // the ends.
        var pages = Units(units,
            ("mouse", "I've just got up. Good evening!", Night(1.5f, 130, Bough(370, right: false), Bat(130, 70, 640))),
            ("jun tired", "I'm going to bed. Please don't shout.", TreeHouse(Window(-170, 460), Large(Bed(0), 430), Friend("🐒", -600, Pose.Stand, 1.45f, -400, wears: "nightcap"))),
            ("zarir proud", "I've finished my web. Do come in!", Night(1.9f, 100, Threads(100, 40, 1000), Pic("🕸️", 100, 40, 1000), Pic("🕷️", 100, 0, 560).Shining(), Trunk(-830), Trunk(980))),
            ("mei", "No, thank you. I can see it.", Night(1.4f, 480, Threads(480, 60, 760), Web(480, 60, 760), Pic("🦋", -250, 100, 640).Turned(-10).Shining())));
        // The feet are parts of the spider's 760, so the first sock hangs at 400 - .43 * 760,
        // about 73; if the spider changes its size, the 760 in that line must change too. Socks
        // come .12 apart from .3 to 1.14, and as there are five colours for eight feet, the sixth
        // sock begins with the first colour again.
        return By(new C12_L06_V6_Quiz(), () => AskOnPages(Place.Jungle, "owl",
            new QuestionPage("Who has breakfast when the moon comes up?", "bat",
                Woods(1.4f, Mood.Night,
                    Glowing("🌕", 640, 410, 170, 2.2f), Bough(330, right: false),
                    Spot("bat", -360, 60, 480, 480, Bat(-360, 90, 480), Friend("🦇", -430, Pose.Hold, 1.7f, -260, "🍌"), Table(-430, -430, 620, 210), Pic("🍓", -620, -190, 130), Pic("🥛", -240, -165, 170)),
                    Spot("monkey", 320, -130, 420, 560, Friend("🐒", 320, Pose.Stand, 1.3f, -400)),
                    Spot("parrot", 740, -130, 420, 560, Friend("🦜", 740, Pose.Stand, 1.3f, -400))).Stays(), "Good morning! I mean: good evening!"),
            new QuestionPage("Who knits without needles?", "spider",
                Woods(1.8f, Mood.Night, Trunk(-60), Trunk(980), Glowing("🏮", -90, 260, 200, 5),
                    Spot("spider", 400, 60, 760, 760, AsOne(Cord("#B9B3D6", 10, new(400, 560), new(400, 60)), Pic("🕷️", 400, 60, 520).Shining()), Threads(400, 60, 800), Pic("🕸️", 400, 60, 800), Pic("🕷️", 400, 90, 760).Floating().Shining(),
                        // One for each foot.
                        AsOne(new[] { -.43f, -.33f, -.21f, -.09f, .084f, .215f, .34f, .443f }.Select((foot, i) => Stroke("M 0 0 L 0 56 L -22 62", 46, Strong[i % 5]).At(400 + foot * 760, -195).Comes(.3f + i * .12f))),
                        AsOne([Stroke("M 0 0 Q 110 60 226 6", 62, "#FFD24A", "#F0B32C").At(170, -125), Stroke("M 0 0 Q 20 70 -10 170", 62, "#FFD24A", "#F0B32C").At(368, -130),
                            .. new[] { (205, -140, -20), (283, -154, 0), (350, -142, 20), (378, -205, 90), (370, -255, 80) }.Select(stripe => Box(stripe.Item1, stripe.Item2, 18, 62, 6, "#EF5B4C").Turned(stripe.Item3))]).Comes(.1f)),
                    Spot("monkey", -560, -120, 480, 680, Friend("🐒", -600, Pose.Hold, 1.5f, -400, "🍌")), Other("frog", "🐸", -110, -270, 320)).Stays(), "<by=zarir>A scarf, and eight socks for me!"),
            new QuestionPage("Who is clever enough to stay out? She has the biggest wings.", "butterfly",
                View(Place.Garden, Mood.Night, 1.5f, 0, 60,
                    Glow(480, 60, 1500), Threads(480, 60, 800), Pic("🕸️", 480, 60, 800), Plank(480, -345, 360, 110), Text("Open", 76, 480, -345, 320, weight: 800),
                    Pic("🕷️", 580, 210, 300).Shining(),
                    fly, ladybird,
                    // The others fly in.
                    Spot("butterfly", -390, 0, 330, 360, Pic("🦋", -390, 0, 320).Shining(), new Instead { of = fly }, new Instead { of = ladybird }, Pic("🦋", -390, 0, 320).Shining().Moves(-420, 60, .1f, .8f).Grows(1.7f, .1f, .8f),
                        Pic("🪰", -740, 0, 280).Shining().Moves(360, -60, .1f, .8f), Pic("🐞", -40, 0, 230).Shining().Moves(620, -130, .1f, .8f))).Stays(), "Well spotted! She doesn't need binoculars."),
            new QuestionPage("Somebody is asking us to be quiet. He has a long tail.", "monkey",
                TreeHouse(
                    Window(500, 620),
                    Spot("frog", 500, 150, 620, 620, AsOne(frog)),
                    Box(500, -160, 640, 60, 24, "#C98E5C", "#A9704A"),
                    Spot("hedgehog", 190, -270, 300, 280, Friend("🦔", 190, Pose.Stand, .95f, -410, wears: "nightcap")),
                    Spot("monkey", -500, -60, 760, 720, AsOne(Large(Bed(0), -440), Friend("🐒", -560, Pose.Stand, 1.35f, -400, wears: "nightcap")), Large(Asleep(0), -440), Pic("💤", -380, 330, 260).Comes(.3f),
                        new Instead { of = frog }, Friend("🐸", 500, Pose.PlayTheFlute, 1, -170))), "He's asleep. Play quietly, Frog!"))).Follows(units, pages);
    }
}
