/*
 * Leads through the rainforest in three scenes, each of which tells its pages first and then asks
 * questions. Units builds the pages from speaker, line and picture, a quiz is built beside them,
 * and the Follows at the end of V3, V5 and V6 puts the quiz behind the pages. The static helpers
 * draw settings and animals as new nodes at each call. Pieces are listed from back to front, and
 * that order decides what water or a blanket hides. A question's answer has to be spelt like the
 * name of the right Spot on its page.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Who lives on which floor of the rainforest, by day and by night.
public sealed partial class C12_L06
{
    // It isn't made of boards.
    static Node Bark(float x, float y, float width, float height) => Named("earth", Box(x, y, width, height, 30, "#A8774E", "#7A4E2E"));

    /// <summary>A bough across the picture, with the tree that it belongs to at one side.</summary>
    static Node Bough(float y, bool right)
    {
        // Each x below is multiplied by this, so one set of numbers draws the tree on either side.
        var side = right ? 1 : -1;
        // Named "earth" like Bark, so trunk, grooves and bough are all marked as the same stuff.
        Node Grown(string path, float thickness) => Named("earth", Stroke(path, thickness, "#A8774E", "#7A4E2E"));
        // "is var" matches whatever it gets and only gives the node a name, so the choice rests on
        // right alone: leaves on the right are mirrored, those on the left stay as they are.
        Node Leaves(float x, float up, float size) => Near("bough", side * x, y + up, size) is var leaves && right ? leaves.Mirrored() : leaves;
        // In path strings y counts downwards, hence the -y. Bough(130, right: false) runs from
        // -900, -190 to 360, -136: it leaves the trunk 60 above y and ends 6 above it, so what
        // hangs at y touches it near the tip. A liana shows both ways of counting: its path ends
        // at 300, and the leaf on that end lies at -300.
        return AsOne([
            Grown($"M {Point(side * 1000, 700)} Q {Point(side * 800, 0)} {Point(side * 980, -700)}", 250),
            .. new[] { 0, 46, 88 }.Select(x => Grown($"M {Point(side * (900 + x), 500)} Q {Point(side * (790 + x), 0)} {Point(side * (890 + x), -500)}", 7)),
            Grown($"M {Point(side * 900, -y - 60)} Q {Point(side * 420, -y - 30)} {Point(side * -360, -y - 6)}", 62),
            Leaves(640, 130, 900), Leaves(60, 120, 800),
            // Lianas hang from it, and bushes hide its foot.
            .. new[] { (-250, 300), (140, 210), (700, 520) }.Select((vine, i) => AsOne(
                Stroke($"M 0 0 Q {(i % 2 * 2 - 1) * 50} {vine.Item2 / 2} 0 {vine.Item2}", 15, "#6DB54A", "#3F8A35"),
                Pic("🍃", -14, -vine.Item2 * .45f, 90).Floating(), Pic("🍃", 10, -vine.Item2, 110).Floating()).At(side * vine.Item1, y + 10)),
            Near("bush", side * 900, -440, 480)]);
    }

    /// <summary>
    /// Zoom comes before the hour here, as in the View that it calls; the scenes of C12_L05 give
    /// View the hour first.
    /// </summary>
    static Node Woods(float zoom, Mood hour, params IEnumerable<IPiece?> with) => View(Place.Jungle, zoom, hour, with);

    /// <summary>A trunk so near that only it is seen.</summary>
    static Node Trunk(float x) => Pic("🌳", x, 820, 2900).Floating();

    /// <summary>
    /// The hour is fixed to day, so callers give only zoom and pieces.
    /// </summary>
    static Node RiverBank(float zoom, params IEnumerable<IPiece?> with) => View(Place.River, zoom, Mood.Day, with);

    /// <summary>
    /// The box is 1000 high and its middle lies 500 below top, so its upper edge is exactly at top:
    /// Water(-210) has its middle at -710. What is listed before it is covered below that line, and
    /// what comes after it floats in front.
    /// </summary>
    static Node Water(float top) => Flat("water", 0, top - 500, 1960, 1000, "#4FB2F2", 0);

    /// <summary>
    /// The floors are listed from the bottom up. Their heights place the signs and bells in Tree
    /// and the lights on the page that names them, so a floor is moved in this one list.
    /// </summary>
    public Node V3()
    {
        // One tall tree with a door for each floor: who lives there sits beside its sign.
        (string Name, float Y)[] floors = [("ground floor", -255), ("bushes", -65), ("leafy roof", 125), ("treetops", 330)];
        // Being static, it can't see the local list and gets the floors handed in. The lights come
        // before the animals and so shine from behind them. The animals have numbers of their own,
        // near x 290 and 670 by turns; a floor that is moved doesn't take its animal along.
        static Node Tree((string Name, float Y)[] floors, params IEnumerable<Node> lights) => AsOne(
        [
            Pic("🌳", -130, 515, 1900).Floating(),
            Named("earth", Stroke("M 0 0 Q 300 -30 840 10", 44, "#A8774E", "#7A4E2E").At(0, 222)),
            Near("bush", 660, -170, 640),
            .. lights,
            Pic("🐆", 290, -245, 330).Floating(), Pic("🐸", 670, -30, 310).Floating(), Sloth(300, 234, 330, "smiles"), Pic("🦅", 670, 365, 330).Floating(),
            .. floors.Select(floor => AsOne(Plank(-130, floor.Y, 500, 118), Text(floor.Name, 58, -95, floor.Y, 380, weight: 800), Pic("🔔", -325, floor.Y, 80).Floating())),
        ]);
        // The same text is measured below and spoken on the page, so the lights keep step with the
        // voice even when the wording changes.
        const string all = "Ground floor, bushes, leafy roof, and treetops.";
        // The spoken length is shared out evenly, whether a name is long or short. If it were 8,
        // each floor would get 2, and the third, with i = 2, would glow from 4 to 6.
        var each = Spoken(all, "owl").Length / floors.Length;
        // Units fills it and Follows gets it again at the end, so both need the same object.
        var units = new C12_L06_V3();
        // The first three pages show the house, the climb and the names of the floors. The other
        // four go up floor by floor in the order of the list, each with the animal that Tree shows
        // there.
        var pages = Units(units,
            ("owl", "The rainforest is like a house with four floors.", Woods(1.2f, Mood.Day, Tree(floors), Friend("owl", -680, Pose.Point, 1.1f, -400))),
            ("pip effort", "It has no stairs, so every guest climbs or flies.",
                Woods(1.8f, Mood.Day, Bough(130, right: false), Friend("🐒", -330, Pose.Cheer, 1, 130).Floating(), Friend("pip", 60, Pose.PointUp, .95f, -440), Friend("🦅", 620, Pose.Fly, 1.1f, -330).Moves(600, -100, .2f, 1.5f))),
            // Each lights up as it is named.
            ("owl", all, Woods(1.2f, Mood.Evening,
                Tree(floors, floors.Select((floor, i) => Glow(i % 2 == 0 ? 290 : 670, floor.Y, 900).Appears(i * each).Leaves((i + 1) * each))), Friend("owl", -680, Pose.PointUp, 1.1f, -400))),
            ("jun", "On the ground floor a jaguar walks without a sound.",
                Woods(1.6f, Mood.Evening, Friend("bear", -660, Pose.SitOnTheGround, 1.2f, -400).Feels(Feeling.Asleep), Friend("pip", -250, Pose.SitOnTheGround, 1.15f, -400).Feels(Feeling.Asleep), Pic("💤", -420, 330, 230).Floating(),
                    Friend("🐆", 700, Pose.Walk, 1.7f, -400).Moves(330, -400, .2f, 6))),
            ("mei", "The frog lives among the big wet leaves.",
                Woods(2, Mood.Rain, Near("bush", -480, -200, 1100), Near("bush", 640, -230, 1150), Pic(Leaf, -470, 40, 640).Turned(-24).Floating(), Pic(Leaf, 720, 60, 620).Mirrored().Floating(),
                    Pic(Leaf, 120, -200, 900).Floating(), Pic("🐸", 120, 60, 520).Floating(), Pic("💧", 640, 140, 130).Floating().Bobs(0, -120, .3f), Pic("💧", -500, 100, 130).Floating().Bobs(0, -120, .9f))),
            ("bear tired", "In the leafy roof the sloth hangs upside down.",
                Woods(1, Mood.Day, Bough(430, right: true), Pic(Leaf, -130, 330, 460).Turned(-35).Floating(), Pic(Leaf, 150, 330, 560).Turned(30).Floating(), Pic(Leaf, 560, 240, 640).Turned(-20).Floating(), Sloth(300, 450, 780, "hangs"), Pic(Leaf, 760, -70, 560).Mirrored().Floating(), Friend("bear", -560, Pose.Head, .55f, -350).Looks(8, 8))),
            ("owl", "Above all the trees the eagle looks for lunch.",
                View(new(Place.Mountains), 1.2f, 0, 60,
                    [
                        .. SideBySide(5, 450).Select((x, i) => Pic("🌳", x, -130 - i % 2 * 50, 600).Floating()),
                        Friend("fox", -230, Pose.Hold, .65f, -440, "🥪").Feels(Feeling.Worried),
                        Friend("🦅", 330, Pose.Fly, 1, 40).Floating().Moves(200, 50, .3f, 2),
                    ])));
        (string Line, string Hint, string Answer, Node Page)[] asked =
        [
            ("Someone passed here at night.", "It has spots.", "jaguar", Woods(1.2f, Mood.Night,
                Glowing("🌕", 660, 330, 260),
                // The trail passes the others and ends at whoever has made it.
                AsOne(Enumerable.Range(0, 6).Select(i => Pic("🐾", 880 - i * 215, -330 + i % 2 * 50, 170).Turned(70).Floating())),
                Spot("jaguar", -560, 20, 620, 560, Friend("🐆", -600, Pose.Stand, 1.45f, -280), Oval(-600, -250, 760, 130, "#8ADB72", "#4FA862"), Friend("🐆", -560, Pose.Sleep, 1.4f, -250), Pic("💤", -330, 300, 230).Floating().Comes(.3f)),
                Other("frog", "🐸", 60, -70, 380),
                Other("eagle", "🦅", 590, -70, 420))),
            ("This guest hasn't moved since Monday.", "It's smiling.", "sloth", Woods(1.6f, Mood.Day,
                Bough(370, right: true),
                Other("jaguar", "🐆", -560, -130, 520),
                Spot("sloth", 360, 90, 600, 600, Sloth(360, 390, 700, "smiles/mail"), Sloth(360, 390, 700, "waves"), Mail(420, 0, 170).Moves(0, -330, .2f, .7f), Pic("🪺", 430, 60, 230).Floating().Comes(.7f), Pic("🐦", 430, 170, 170).Floating().Comes(1)))),
            ("Who has the best view?", "It has wings.", "eagle", View(new(Place.Mountains), 1.2f, 0, 60,
                Pic("🌳", 480, -350, 820).Floating(), Pic("🌳", 60, -540, 560).Floating(), Pic("🌳", 850, -540, 600).Floating(),
                Other("frog", "🐸", -400, -200, 330),
                Spot("eagle", 480, 160, 480, 520, Friend("🦅", 480, Pose.Stand, 1.3f, -70), Friend("🦅", 480, Pose.Stand, 1.3f, -70), Pic("binoculars", 435, 290, 220).Floating().Comes(.1f)))),
            ("Somebody swims past the front door.", "It holds a fish.", "otter", RiverBank(1.3f,
                Pic("🏠", -300, 150, 820).Floating(),
                Water(-210), Oval(-300, -205, 1150, 76, "#8ADB72", "#4FA862"), Box(-290, -190, 230, 46, 14, "#D9D2C6", "#A9A092"),
                Spot("otter", 330, -110, 520, 480, Swimmer(), Swimmer().Moves(-330, -100, .1f, 1.6f)),
                Spot("eagle", 700, 230, 400, 400, Friend("🦅", 700, Pose.Fly, .75f, 60)))),
            ("Something tiny has jumped into the pool.", "It's green.", "frog", Woods(2, Mood.Day,
                Oval(300, -250, 1240, 440, "#C9A877", "#9C7A4C"), Oval(300, -245, 1120, 360, "#8FD8FF", "#3F9FE2"), Pic("🪨", -210, -170, 230).Floating(), Pic("🪨", 800, -130, 260).Floating(),
                Spot("frog", 400, -130, 420, 380, Diver(), Bather().Appears(.5f), Diver().Leaves(.5f), Pic("💦", 220, -90, 170).Floating().Comes(.5f), Pic("💦", 580, -90, 170).Floating().Comes(.5f)),
                Other("jaguar", "🐆", -600, 0, 560))),
        ];
        // Up to its chest in the water, with a wave round it.
        static Node Swimmer() => Group("swimmer", 330, -100, 0, 0,
            Group("above the water", 0, 0, 520, 460, new Mask(), Friend("🦦", 0, Pose.Wave, 1.5f, -400)),
            Pic("🐟", 210, -90, 230).Turned(20).Floating(), Near("swell", 0, -215, 620));
        // Only its feet are still seen.
        static Node Ring(float wide) => Stroke(FormattableString.Invariant($"M {-wide} 0 A {wide} {wide * .25f} 0 1 0 {wide} 0 A {wide} {wide * .25f} 0 1 0 {-wide} 0"), 12, "#FFFFFFC0");
        // Stands at 400, -250 like Bather and shares the ring of 230 with it, so when one leaves
        // at .5 and the other appears at .5 the pool doesn't jump. Up is negative in the path:
        // each leg rises by 130 and spreads into three toes.
        static Node Diver() => Group("diver", 400, -250, 0, 0, Ring(230), Ring(140),
            AsOne(new[] { -55, 55 }.Select(x => Stroke("M 0 0 Q 14 -70 0 -130 M 0 -130 L -46 -186 M 0 -130 L 0 -200 M 0 -130 L 46 -186", 36, "#4FC27A", "#2E9A5C").At(x, 0))));
        // The mask is 270 high around 130, so its lower edge lies at 130 - 135 = -5, just under
        // the middle of the ring. What the frog has below that is cut off, and it seems to sit in
        // the water.
        static Node Bather() => Group("bather", 400, -250, 0, 0, Ring(230),
            Group("above the water", 0, 130, 400, 270, new Mask(), Pic("🐸", 0, -50, 380).Floating()));
        // Pages and problems come from the same rows in the same order, and all pages but the
        // first wait behind Later. The hint is spoken together with the question, but as text it
        // is kept apart in _extraQuestion.
        var quiz = new C12_L06_V3_Quiz
        {
            showTransList = [.. asked.Select((a, i) => i == 0 ? a.Page : Later(a.Page))],
            problems = [.. asked.Select(a => new Question { _questionText = a.Line, _questionAudio = Spoken($"{a.Line} {a.Hint}"), _extraQuestion = a.Hint, _answer = a.Answer })],
        };
        // A choice is known by its child "right" and not by its name. Only direct children of a
        // page are looked at, so a Spot wrapped in AsOne wouldn't be found. That is why the Spots
        // stand bare on their pages.
        quiz.cardTransList = [.. asked.SelectMany(a => a.Page.Children.Where(piece => piece.Child("right") is not null))];
        // One card for each choice, in the same order. Names come back from page to page, as
        // "jaguar" does, so a name alone doesn't tell which card is meant.
        quiz.cards = [.. quiz.cardTransList.Select(spot => new Card { _identifier = spot.Name })];
        // Built last, because it needs the finished quiz with its pages, and the told pages that
        // are to come before it.
        return On(Place.Jungle, Scene(quiz, [new Approach { Enough = 0 }, .. quiz.showTransList])).Follows(units, pages);
    }

    /// <summary>What somebody has eaten is seen in its tummy.</summary>
    static Node Tummy(float x, float y, float size, params IEnumerable<Node> lunch) => AsOne([Oval(x, y, size, size * .86f, "#FFF6DC", "#F2DDB0"), .. lunch]);

    /// <summary>
    /// Sizes and distances are all shares of size, so the leaf and the web that has grown on it
    /// stay together in a tummy of any width.
    /// </summary>
    static Node OldLeaf(float x, float y, float size) => AsOne(Pic(Leaf, x, y, size * .8f).Floating(), Pic("🕸️", x + .2f * size, y + .12f * size, size * .42f).Floating());

    /// <summary>
    /// x and bough say where the sloth hangs, and "does" changes only the sloth's picture. The
    /// tummy stays in the same place for "looks" and "chews", so the two can take turns without a
    /// jump.
    /// </summary>
    static Node Digesting(float x, float bough, float size, string does = "looks")
    {
        // Shares measured on the sloth's picture. For Digesting(330, 400, 740) the middle is 330 +
        // 111 = 441 and 400 - 422 = -22, and the tummy is 200 wide. V5 writes the same out by hand
        // for a sloth of 880 at 400, 420: 532, about -80, and about 240.
        var (middle, inside) = (new Vector2(x + .15f * size, bough - .57f * size), .27f * size);
        // The tummy comes after the sloth, or the fur would cover it.
        return AsOne(Sloth(x, bough, size, does), Tummy(middle.X, middle.Y, inside, OldLeaf(middle.X, middle.Y, inside)));
    }

    /// <summary>Upright at a tree, as long as Dad is tall.</summary>
    static Node LongOtter(float x) => Friend("🦦", x, Pose.Lie, 1.63f, 100).Turned(-90);

    /// <summary>
    /// The trunk stands at the otter's x and is listed first, so it lies behind whoever is measured
    /// against it. Dad is handed in as a node because the quiz has to name the same one again.
    /// </summary>
    static Node BesideDad(Node dad, float otter, params IEnumerable<Node> with) => Woods(1.3f, Mood.Evening, [Trunk(otter), dad, .. with]);

    /// <summary>
    /// Three animals tell something about themselves, and the quiz asks for each of them by what it
    /// said. The eagle, who is asked for last, has no page here.
    /// </summary>
    public Node V5()
    {
        // This is the Dad of the quiz: there At moves him to 60 and keeps his height, and Instead
        // names him as the one to be replaced. The told page builds a Dad of its own at -330.
        var dad = Friend("dad", 0, Pose.Stand, 1.1f, -420);
        // Goes to Units and again to Follows, so it is held here.
        var units = new C12_L06_V5();
        // The crosses come at .3 + i * .4, from .3 for Monday to 2.7 for Sunday, while the leaf in
        // the tummy shrinks. Jaguar and rubber duck stand on either side of Water in the list: his
        // legs are covered, and the duck swims on top.
        var pages = Units(units,
            ("jun", "I'm a giant otter. From nose to tail I'm as tall as your dad!",
                BesideDad(Friend("dad", -330, Pose.Stand, 1.1f, -420), 330, LongOtter(330))),
            ("snail", "I'm a sloth. It takes me a week to digest my lunch.",
                Woods(1.5f, Mood.Day, Bough(400, right: true), Sloth(400, 420, 880, "chews"), Tummy(532, -80, 240), Pic(Leaf, 532, -80, 210).Floating().Grows(.3f, .2f, 3.5f),
                    // Day after day is crossed off, while the leaf gets smaller.
                    Panel("week", -500, -20, 880, 600, "#FFFDF5", "Monday Tuesday Wednesday Thursday Friday Saturday Sunday".Split(' ').Zip(InRows(7, 4, 210, 270), (day, at) => (day, at)).Select((d, i) =>
                        AsOne(Pic("☀️", d.at.X, d.at.Y + 30, 160).Floating(), Text(d.day, 38, d.at.X, d.at.Y - 90, 210, weight: 800), Pic("❌", d.at.X, d.at.Y + 30, 130).Floating().Comes(.3f + i * .4f)))))),
            ("zarir", "I'm a jaguar. I'm a cat, but I love to swim.",
                RiverBank(1.6f, Friend("🐆", 0, Pose.Cheer, 1.9f, -440), Water(-130), Near("swell", 0, -135, 760), Pic("rubber-duck", 560, -60, 300).Floating())));
        // Order does the work in the question about the cats: the jaguar is listed before Water
        // and stands in it, while cat and lion come after the stones and sit dry on them. For the
        // otter four fish are stacked beside Dad at -310, -190, -70 and 50, and they arrive at .1,
        // .3, .5 and .7.
        return By(new C12_L06_V5_Quiz(), () => AskOnPages(Place.River, "pip",
            new("Whose lunch from Monday is still in its tummy?", "sloth",
                Woods(1.9f, Mood.Evening,
                    Bough(380, right: true),
                    Spot("monkey", -500, -90, 460, 620, AsOne(Friend("🐒", -500, Pose.Stand, 1.5f, -400), Tummy(-470, -190, 210, Pic("🍌", -470, -190, 170).Floating()))),
                    Spot("sloth", 330, 90, 600, 640, Digesting(330, 400, 740), Digesting(330, 400, 740, "chews"), Pic(Leaf, -60, -200, 190).Floating().Moves(110, -20, .1f, 2).Leaves(2.4f))),
                "Yes, and there's still room for a leaf."),
            new("Which cat isn't afraid of water?", "jaguar",
                RiverBank(1.2f,
                    Spot("jaguar", 0, 30, 520, 520, Friend("🐆", 0, Pose.Cheer, 1.7f, -450), Friend("🐆", 0, Pose.Cheer, 1.7f, -450), Pic("🐟", 250, 160, 260).Turned(30).Floating().Comes(.1f)),
                    Water(-170), Near("swell", 0, -175, 620),
                    Pic("🪨", -620, -230, 440).Floating(), Pic("🪨", 640, -230, 400).Floating(),
                    Spot("cat", -620, 60, 340, 420, Friend("🐈", -620, Pose.Stand, 1.1f, -100).Feels(Feeling.Scared).Trembles()),
                    Spot("lion", 640, 40, 340, 400, Friend("🐾🦁", 640, Pose.Stand, .95f, -110).Feels(Feeling.Scared).Trembles())),
                "Right, a jaguar even catches fish."),
            new("Who's as tall as Dad, from nose to tail?", "otter",
                BesideDad(dad.At(60, dad.Position.Y), 560,
                    Spot("otter", 560, -10, 400, 760, LongOtter(560), LongOtter(560).Bobs(0, 24, .2f),
                        new Instead { of = dad }, Friend("dad", 60, Pose.Hold, 1.1f, -420, "🐟"), AsOne(Enumerable.Range(0, 4).Select(i => Pic("🐟", 345, -310 + i * 120, 210).Floating().Comes(.1f + i * .2f)))),
                    Other("frog", "🐸", -520, -250, 360)),
                "Yes! And the otter catches more fish than Dad."),
            new("Who watched us all from above?", "eagle",
                View(new(Place.Hills, Mood.Evening), 1.5f, 0, 260,
                [
                    .. new[] { "pip", "fox", "mei" }.Select((who, i) => Friend(who, -720 + i * 300, Pose.Wave, .8f, -370)),
                    Spot("eagle", 420, 240, 520, 440, Friend("🦅", 420, Pose.Fly, .85f, 10), Friend("🦅", 420, Pose.Fly, .62f, 140),
                        Framed(Page(Place.Meadow, new[] { "pip", "fox", "mei" }.Zip(SideBySide(3, 460), (who, x) => Friend(who, x, Pose.Wave, 1.3f, -480))), 420, 10, 560, 320)),
                    Spot("otter", 500, -270, 560, 210, Pic("🦦", 500, -270, 460)),
                ]),
                "It has already seen everything."))).Follows(units, pages);
    }

    /// <summary>
    /// Night is told where the moon stands. On the four told pages that is the x of whoever is in
    /// front, such as 130 for the bat and -480 for the monkey, so the pale disc lies right behind
    /// them. The fireflies sway by i % 2 * 40 - 20, which is -20 or 20 by turns, and each starts .1
    /// after the one before.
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
        // The spider is 46 hundredths of the web and shares its middle, so a web of 780 holds a
        // spider of about 359. Where the spider should be larger, web and spider are drawn one by
        // one.
        static Node Web(float x, float y, float size) => AsOne(Pic("🕸️", x, y, size).Floating(), Pic("🕷️", x, y, size * .46f).Floating().Shining());
        // Half a turn makes it hang head down. When it is found in the quiz, the same picture
        // comes without the turn: it has woken up and let go.
        static Node Bat(float x, float y, float size) => Pic("🦇", x, y, size).Turned(-180).Floating();
        // Whoever sleeps there lies below the blanket.
        static Node Bed(float x, Node? sleeper = null) => AsOne(
        [
            Box(x - 370, -210, 60, 400, 26, "#C98E5C", "#A9704A"), Box(x, -300, 740, 120, 20, "#C98E5C", "#A9704A"), Box(x, -220, 700, 80, 30, "#FFFFFF", "#D5DEF0"),
            Oval(x - 220, -160, 290, 120, "#FFFFFF", "#D5DEF0"), sleeper, Duvet(x + 115, -170, 500, sleeper is null ? 130 : 260, Color.Blue), Box(x + 370, -270, 60, 280, 26, "#C98E5C", "#A9704A"),
        ]);
        // Bed puts the sleeper between pillow and blanket and makes the blanket 260 high instead
        // of 130. The monkey is drawn at 300 and moved by x - 410, so it lies at x - 110: for a
        // bed at -500 that is -610, close to the pillow at -720.
        static Node Asleep(float x) => Bed(x, AsOne(Friend("🐒", 300, Pose.Lie, .9f, -130, wears: "nightcap").Floating().Feels(Feeling.Asleep)).At(x - 410, 0));
        // Held in a variable because it is needed twice: as a choice on the butterfly's page, and
        // as the node that Instead replaces. The fly that then gets away starts from the same 340,
        // -70.
        var fly = Spot("fly", 340, -70, 300, 300, AsOne(Pic("🪰", 340, -70, 300).Floating().Trembles(), Pic("💧", 480, 60, 90).Floating()));
        // As in V3 and V5, one object for Units and Follows.
        var units = new C12_L06_V6();
        // Each animal tells what it is doing but not what it is, which leaves the name for the
        // quiz to ask.
        var pages = Units(units,
            ("mouse", "I've just got up. Good evening!", Night(1.5f, 130, Bough(370, right: false), Bat(130, 70, 640))),
            ("jun tired", "I'm going to bed. Please don't shout.", Night(1.2f, -480, Bed(450), Friend("🐒", -480, Pose.Hush, 1.6f, -400, wears: "nightcap"))),
            ("zarir proud", "I've finished my net. Do come in!", Night(1.9f, 100, Pic("🕸️", 100, 40, 1000).Floating(), Pic("🕷️", 100, 0, 440).Shining())),
            ("mei", "No, thank you. I can see it.", Night(1.4f, 480, Web(480, 60, 760), Pic("🦋", -250, 100, 640).Turned(-10).Floating().Shining())));
        // The socks are placed by shares of the spider's 760: the first foot is at 360 - .43 *
        // 760, about 33, and the last at about 697. A spider of another size needs the new number
        // here, too. Eight socks share five colours, so the sixth has the colour of the first. In
        // the last question both beds stand at 560, so only the monkey seems to move when it falls
        // asleep.
        return By(new C12_L06_V6_Quiz(), () => AskOnPages(Place.Jungle, "owl",
            new("Who has breakfast when the moon comes up?", "bat",
                Night(1.4f, 260,
                    Bough(370, right: true),
                    Spot("bat", 260, 100, 560, 480, Bat(260, 110, 540), Pic("🦇", 260, 60, 560).Floating().Bobs(0, 40, .2f), Pic("🍌", 260, -200, 300).Floating().Comes(.1f)),
                    Spot("monkey", -500, -170, 760, 460, Asleep(-500))), "Good morning! I mean: good evening!"),
            new("Who knits without needles?", "spider",
                Night(1.8f, 360,
                    Spot("spider", 360, 60, 760, 760, Web(360, 60, 780), Pic("🕸️", 360, 60, 780).Floating(), Pic("🕷️", 360, 90, 760).Floating().Shining(), Pic("🧣", 370, 350, 250).Floating().Comes(.1f),
                        // One for each foot.
                        AsOne(new[] { -.43f, -.33f, -.21f, -.09f, .084f, .215f, .34f, .443f }.Select((foot, i) => Stroke("M 0 0 L 0 56 L -22 62", 46, Strong[i % 5]).At(360 + foot * 760, -195).Comes(.3f + i * .12f)))),
                    Spot("monkey", -480, -120, 420, 620, Friend("🐒", -520, Pose.Hold, 1.3f, -380, "🍌"))), "A scarf, and eight socks for me!"),
            new("Who is clever enough to stay outside the net?", "butterfly",
                Night(1.2f, 420,
                    Pic("🕸️", 420, 60, 880).Floating(),
                    Pic("🕷️", 520, 210, 320).Floating().Shining(),
                    fly,
                    Spot("butterfly", -420, 30, 520, 480, Pic("🦋", -420, 30, 560).Floating().Shining(), new Instead { of = fly }, Pic("🦋", -420, 30, 560).Floating().Shining().Moves(-130, 110, .1f, .6f).Moves(-480, 60, .9f, .7f),
                        Pic("🪰", 340, -70, 300).Floating().Moves(-60, -170, .7f, .8f))), "Well spotted! She doesn't need binoculars."),
            new("Somebody asks us to be quiet. He has a long tail.", "monkey",
                Night(1.5f, -420,
                    Spot("monkey", 360, -60, 700, 680, AsOne(Bed(560), Friend("🐵", 120, Pose.Hush, 1.1f, -390, wears: "nightcap").Feels(Feeling.Angry), Says("Shh!", 460, 300, 360)), Asleep(560), Pic("💤", 560, 230, 260).Floating().Comes(.3f)),
                    Spot("frog", -640, -90, 480, 560, Friend("🐸", -640, Pose.PlayTheTrumpet, 1.25f, -400))), "He's asleep. Play a little lower, Frog!"))).Follows(units, pages);
    }
}
