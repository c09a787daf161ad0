/*
 * Builds the pictures and spoken lines for five parts of a tale in which Fox misreads a shopping
 * list for a party. V1 sets its views along one strip of places with Panned.Of, while V2 to V5
 * give By a script object and a function that makes a Story from pairs of lines and the View shown
 * with them. The small static helpers draw what comes back in several scenes, such as Light,
 * EggBox and Night, and work from their arguments without any shared fields. What ties the scenes
 * together is the tale's own sums, such as ten legs or ten dollars, so a number changed in one
 * scene has to be followed through the others. The seconds given to Comes, Leaves and Light are
 * fitted to the lines beside them, so a reworded line needs its times looked at again.
 */
namespace Kestova.Camps;

// Fox's ten legs: eight of wood, and two that can talk.
public sealed partial class C10_L24
{
    /// <summary>Things that stand on a shelf so near that each is as large as a friend's head.</summary>
    static Node Aisle(Sprite goods) => Panned.Stage(new Backdrop(Place.Shop),
    [
        Flat("wall", 480, 60, 860, 760, "#C98E5C", 24),
        .. Enumerable.Range(0, 2).Select(row => Flat("board", 480, 240 - row * 365, 800, 335, "#E8BE8E", 12)),
        .. InRows(4, 2, 390, 365, 480, 58).Select(at => Pic(goods, at.X, at.Y, 330)),
    ]);

    /// <summary>Pip pushes it, and what lies in it looks out above.</summary>
    static Node[] Cart(float x, float size, params IReadOnlyList<Node> loaded) =>
        [Friend("pip", x - size * .76f, Pose.Push, 1.3f).AtIt().FacingRight(), .. loaded, Pic("🛒", x, size / 2 - 365, size)];

    /// <summary>All their strings end in one hand.</summary>
    static Node Bunch(Vector2 hand, params IReadOnlyList<Vector2> balloons) => AsOne(
        AsOne(balloons.Select(at => Cord("#FFFFFF", 6, new(at.X, at.Y - 60), hand))),
        AsOne(balloons.Select((at, i) => AsOne(Oval(at.X, at.Y, 124, 140, Strong[i % 5].Lighter(.2f), Strong[i % 5]), Gleam(new(124, 140), .7f, 10).At(at.X, at.Y)))));

    /// <summary>
    /// Unlike the other parts, this one is a PannedTale, so it has no By or Story: one list gives
    /// the places, and the numbered entries after it give the lines and the friends for them. Its
    /// script ends through ShrinkAway. In the first entry the balloons and Pip are put into one
    /// node before Moves is called, because the strings from Bunch end at a fixed point, (-158,
    /// 200), and would part from the hand if Pip rose alone.
    /// </summary>
    public Node V1()
    {
        // A function and not a variable, because the strip has this plain shop three times and a
        // node has one Parent. A call makes a new stage with its own Backdrop.
        static Node Shop() => Panned.Stage(new Backdrop(Place.Shop));
        // The first list has seven places, and the number that opens an entry below picks its
        // place, counted from 0: 1 is the boiling pot for the spaghetti, 2 the aisle of sugar, 3
        // the aisle of cereal, and 6 the aisle of presents. A place put in or taken out of the
        // list shifts those behind it, so the entries must be renumbered too. In a Cart, the load
        // is listed before the trolley so that the trolley covers its lower part.
        return Panned.Of(new C10_L24_V1(),
            [Shop(), Panned.Stage(new Backdrop(Place.Shop), Pic("boiling-pot", 560, -130, 580)), Aisle(BagOfSugar), Aisle(Cereal), Shop(), Shop(), Aisle("🎁")],
            new(0, [("pip happy", "Our camp is nearly over, so we're going to have a party!")],
                Friend("fox", -650, Pose.Clap, 1.2f, wears: PartyHat), Friend("bear", 580, Pose.Cheer, 1.2f, wears: PartyHat),
                AsOne(Bunch(new(-158, 200), [.. InRows(5, 3, 150, 130, -215, 360)]), Friend("pip", 0, Pose.PointUp, 1.1f, -270).Meant()).Moves(0, 40, .2f, 1.5f)),
            new(1, [("pip", "We're going to need spaghetti. Long, longer, longest!")], Friend("pip", -560, Pose.Shout, 1.6f).FacingRight(), Strands("M -385 -95 C -260 260 160 260 330 -110 S 550 -330 560 -90").Comes(.4f)),
            new(2, [("pip", "Here's the sugar. One bag is enough, Bear!")],
                [.. Cart(-480, 430, Pic(BagOfSugar, -520, 60, 260)), Friend("bear", 0, Pose.Carry, 1.25f, holds: BagOfSugar),
                    Pic(BagOfSugar, 240, -250, 250), Pic(BagOfSugar, 420, -250, 250), Pic(BagOfSugar, 330, -40, 250)]),
            new(3, [("pip", "The cereal is for the guests who stay until breakfast.")],
                Cart(-130, 640, Friend("panda", -130, Pose.Hold, 1.1f, -210, Cereal).Feels(Feeling.Asleep).Wears(Clothes.Pyjamas).Meant(), Pic("💤", 120, 360, 190))),
            new(4, [("pip", "Hot dogs for Fox and corn dogs for Zarir.")],
                Friend("fox", -400, Pose.Hold, 1.4f, holds: HotDog).Feels(Feeling.Yummy), Friend("zarir", 420, Pose.Hold, 1.4f, holds: CornDog).Feels(Feeling.Yummy)),
            new(5, [("pip happy", "And we're going to need eggs. Ten for the cake!")],
                Friend("pip", -650, Pose.Cheer, 1.4f), EggBox().At(260, -100)),
            new(6, [("pip", "Fox, can you buy the last thing? I'll write it down.")],
                Friend("pip", -500, Pose.Write, 1.35f), Friend("fox", 330, Pose.Listen, 1.35f), Friend("snail", 800, size: .8f)));
    }

    /// <summary>Hot dogs and corn dogs lie, and everything else stands.</summary>
    static Sprite Laid(Sprite food) => food.Name is HotDog or CornDog ? Lies(food) : food;

    /// <summary>Food on a plate, on a table of its own.</summary>
    static Node Plated(Sprite food, float x, float size) => AsOne(Table(x, Ground, size * 1.5f, 230, "#E9A36B"), Oval(x, -112, size * 1.15f, 64, "#FFFFFF", "#C9DAF2"), Pic(Laid(food), x, size / 2 - 118, size));

    /// <summary>Ten eggs lie in two rows of a box, each in a cup of its own. They may come one after the other.</summary>
    static Node EggBox(Func<Node, int, Node>? comes = null, bool hasLabel = true)
    {
        // An egg's number runs through both rows: row 1 with i = 2 gives 1 * 5 + 2 = 7. That
        // number goes to the caller's function, which may return the egg with a time of its own.
        // V2 uses .2 + i * .15, so egg 7 comes at 1.25 seconds and the last one, 9, at 1.55.
        // Without a function, or if it returns null, the egg is used as it is. The row reads the
        // outer parameter, so it can't be static as Cups is.
        Node Row(int row, float y) => AsOne(SideBySide(5, 210).Select((x, i) => Pic("🥚", x, y, 240)).Select((egg, i) => comes?.Invoke(egg, row * 5 + i) ?? egg));
        // The front wall of one row. The repeated piece is 40 + 130 + 40 = 210 wide, the same as
        // the step between the eggs in Row, and it is repeated five times for five eggs, so step
        // and count must change in both places. The dip of 130 lets the eggs show above the edge.
        // The height is that of the straight sides, and the bottom bows 16 further in its control
        // point.
        static Node Cups(float y, float height) => Cut($"M -545 -20 {string.Concat(Enumerable.Repeat("q 20 -14 40 0 q 65 90 130 0 q 20 -14 40 0 ", 5))} L 530 {height} Q 0 {height + 16} -530 {height} Z", 16, "#D9C6A8", "#A8906E").At(0, y);
        // The order is from back to front: the upper eggs, the wall before them, the lower eggs,
        // which stand in front of that wall, then the lower wall and the label on it. Another
        // order would put eggs on top of their cups or hide the label. Without a label null is
        // passed on. The box is drawn around its own middle, and callers place it with At.
        return AsOne(Row(0, 190), Cups(150, 210), Row(1, 10), Cups(-40, 170), hasLabel ? AsOne(Flat("label", 0, -150, 420, 96, "#FFF6DE", 30), Text("10 eggs", 84, 0, -150, 400, color: Color.Red, weight: 800)) : null);
    }

    /// <summary>Spaghetti never comes alone.</summary>
    static Node Strands(string path) => AsOne(SideBySide(4, 17).Select(aside => Stroke(path, 13, "#FFD873", "#E9A93A").At(aside * .7f, aside)));

    /// <summary>The hen in her best skirt. Below it are two long legs, which Fox has to count.</summary>
    static Node Madam(float x, float size, Pose pose = Pose.Stand) => AsOne(
        AsOne(new[] { -44, 44 }.Select(side => AsOne(
            Stroke($"M {side} -150 L {side} -18", 22, "#F59A2E"),
            AsOne(new[] { -42, 0, 42 }.Select(toe => Stroke($"M {side} -20 L {side + toe} -4", 20, "#F59A2E")))))),
        Friend(Hen, 0, pose, 1, 120).Floating().Meant(),
        Cut($"M -66 -205 Q 4 -184 74 -205 L 118 -115 {string.Concat(Enumerable.Repeat("q -19 30 -38 0 ", 6))} Z", 14, "#FF9FC0", "#EE5F92").Floating()).Sized(size).At(x, Ground);

    /// <summary>
    /// The whole joke rests on Misread: the straw makes an l before "eggs", and Snail hides one g,
    /// so that "legs" is left. The scene before it shows the straw and Snail next to the list, and
    /// a later one shows the list without them, when Pip reads it rightly. The legs have to come to
    /// ten: two chairs give 4 + 4 = 8, and the hen's 2 make up the rest.
    /// </summary>
    public Node V2()
    {
        // A straw lies right before the word, and Snail sits on one of its letters.
        static Node Misread(float x, float y) => Group("list", x, y, 0, 0,
            Panel("paper", 0, 0, 1080, 420, "#FFFDF5"),
            // Her house lies on one letter, and the rest reads "legs".
            Text("10", 250, -330, 0, 320, color: Color.Red, weight: 800), Flat("straw", -110, 24, 40, 250, "#C2303B", 14), Text("eggs", 250, 200, 0, 600, color: Color.Red, weight: 800),
            Friend("snail", 290, size: .64f, y: -128).Meant());
        // So many there are.
        static Node Legs(string count, float x, float y) => Text(count, 210, x, y, 1000, color: Color.Red, weight: 800);
        // An entry pairs its lines with one view. A speaker is a name with an optional mood behind
        // it, as in "fox proud"; Hen is a constant, so her mood is joined to it by interpolation.
        // The money must agree over two scenes: the chairs cost nine dollars, Fox holds Ten, and
        // the Seller then holds one Dollar. Legs with a Comes appear while they are being counted,
        // as the hen's "1" at .8 and "2" at 1.4 seconds.
        return By(new C10_L24_V2(), () => Story(
            ([("fox proud", "Of course! I can read, and I can count.")],
                View(Place.Street, 1.3f, 0, 60, Pic(ListOf, 360, 20, 760), Flat("straw", 790, -60, 26, 260, "#C2303B", 12).Turned(-14), Friend("snail", 780, size: .75f).Meant(), Friend("fox", -420, Pose.Point, 1.4f))),
            ([("fox surprised", "We need … ten legs. Ten legs?")],
                View(Place.Street, 1.6f, 0, 60, Misread(310, 110), Friend("fox", -640, Pose.Think, 1.3f).FacingRight())),
            ([("fox worried", "What a strange party! Where can I buy legs?")],
                View(Place.Street, 1.4f, 0, 60, Friend("fox", -330, Pose.Head, 1.4f), Cord("#4A5270", 9, new(420, 600), new(420, 130)), Pic("🕷️", 420, 40, 460).Wobbles(9, .2f))),
            ([("fox happy", "A chair has four! Hello, I'd like two chairs, please.")],
                View(Place.Shop, 1.3f, 0, 60, Friend(Seller, 760, Pose.Wave, 1), Pic("🪑", 20, -90, 560), Pic("🪑", 430, -90, 560),
                    Legs("4", 20, 290), Legs("4", 430, 290).Comes(1.2f), Friend("fox", -560, Pose.Point, 1.3f))),
            ([(Seller, "That's nine dollars."), ("fox", "Here's ten dollars. How much change will I get?")],
                View(Place.Shop, 1.4f, 0, 60, Friend(Seller, 620, Pose.Point, 1.05f), Friend("fox", -480, Pose.Hold, 1.45f, holds: Ten).FacingRight(), Till("$9", 150, -130, 520))),
            ([(Seller, "One dollar, sir."), ("fox", "Four and four is eight. I need two more!")],
                View(Place.Shop, 1.4f, 0, 60, Friend(Seller, 600, Pose.Hold, 1.15f, holds: Dollar),
                    Pic("🪑", -700, -110, 500), Friend("fox", -170, Pose.Head, 1.35f), Pic("🪑", 130, -120, 480), Legs("4", -700, 240), Legs("4", 130, 240))),
            ([($"{Hen} friendly", "Are you looking for something?")],
                View(Place.Street, 1.4f, 0, 60, Madam(330, 1.4f), Friend("fox", -420, Pose.Stand, 1.3f).Feels(Feeling.Tired), Pic("🪑", -730, -130, 400).Turned(14), Pic("🪑", -130, -130, 400).Turned(-14))),
            ([("fox", "Madam, how many legs have you got?"), (Hen, "Two. Why?")],
                View(Place.Street, 1.9f, 0, 60, Madam(330, 1.6f), Legs("1", 100, -250).Comes(.8f), Legs("2", 590, -250).Comes(1.4f), Friend("fox", -330, Pose.Kneel, 1.5f))),
            ([("fox proud", "I've got them all! Eight of wood, and two that can talk.")],
                View(Place.Kitchen, 1.3f, 0, 60, Friend("fox", -640, Pose.Cheer, 1.25f), Pic("🪑", -160, -120, 480), Pic("🪑", 210, -120, 480), Madam(660, 1.1f), Legs("4 + 4 + 2", 250, 380))),
            ([("pip laughs", "Fox! It says eggs, not legs!")],
                View(Place.Kitchen, 1.4f, 0, 60, Friend("fox", 720, Pose.Shoulders, 1.25f), Pic(ListOf, 210, 50, 780), Friend("pip", -480, Pose.Laugh, 1.6f))),
            ([($"{Hen} proud", "Eggs? Why didn't you say so?")],
                View(Place.Kitchen, 1.5f, 0, 60, Madam(-640, 1.3f, Pose.Cheer), EggBox((egg, i) => egg.Comes(.2f + i * .15f).Sounds("fx:pop", .2f + i * .15f)).At(260, -100))),
            ([("bear yummy", "That's the best mistake of the year!")],
                View(Place.Kitchen, 1.4f, 0, 60, Pic("🎂", 330, -60, 720), Friend("bear", -440, Pose.Eat, 1.4f, holds: "🍰"), Friend(Hen, 790, Pose.Cheer, .8f)))));
    }

    /// <summary>Light behind what is spoken of, from one second of the line to another.</summary>
    static Node Light(float x, float size, float from, float to, float y = 60) =>
        AsOne(Glow(x, y, size * 2.4f), Pill("light", x, y, size * 1.25f, size * 1.25f, "#FFF1A8C0")).Appears(from).Leaves(to);

    /// <summary>
    /// Its script inherits a Glance of 0 from C10_L24_V4, so the telling starts at once and the
    /// seconds below fit the lines, and it ends by flying through. Guests and Boxed stand after the
    /// return, which C# allows for local functions. Guests pairs twelve pictures with twelve
    /// places, and Zip stops at the shorter side: a thirteenth friend would be left out without an
    /// error, unless the count in InRows grows too. The "12" on the paper and Pip's "Twelve!" are
    /// written by hand.
    /// </summary>
    public Node V3()
    {
        // Where two things are named in turn, one Light leaves as the next appears: the hot dog is
        // lit from 2 to 4 and the corn dog from 4 to 6. A Light is listed before what it lights,
        // so that it lies behind. The one for the two cups stands at -220, midway between -390 and
        // -50, and is 700 * 1.25 = 875 wide, enough for both. Snail's climb is made by Boxed's y
        // alone: -235 in one scene and -60 in the next lift her by 175 while the box stays.
        return By(new C10_L24_V3(), () => Story(
            ([("dad", "How many guests are coming?")],
                View(Place.Kitchen, Mood.Day, 1.4f, Friend("dad", -600, Pose.Count, 1.3f), Panel("paper", 260, 90, 1120, 860, "#FFFDF5"), AsOne(Guests(260, 90, 220).Select((guest, i) => guest.Comes(.1f + i * .1f))))),
            ([("pip happy", "Twelve! And one of them eats for three.")],
                View(Place.Kitchen, Mood.Day, 1.4f, Panel("paper", -330, 130, 640, 640, "#FFFDF5"), Text("12", 180, -330, 345, 600, color: Color.Red, weight: 800), AsOne(Guests(-330, 40, 125)),
                    Friend("pip", -810, Pose.Point, 1).FacingRight(), Friend("bear", 470, Pose.Eat, 1.6f, holds: "🍴").Feels(Feeling.Yummy),
                    Table(470, Ground, 960, 240, "#E9A36B"), AsOne(SideBySide(3, 300).Select(x => Pic(Spaghetti, 470 + x, -10, 310))))),
            ([("dad", "Now the food. First the hot dogs, and then the corn dogs."), ("dad", "Are they real dogs?")],
                View(Place.Kitchen, Mood.Day, 1.4f, Friend("dad", -700, Pose.Think, 1.25f), Friend("🐕", 260, Pose.Sit, 1.5f, -260).Meant(), Light(-90, 480, 2, 4), Light(610, 480, 4, 6), Plated(HotDog, -90, 480), Plated(CornDog, 610, 480))),
            ([("pip laughs", "No! They're sausages in bread beds.")], View(Place.Kitchen, Mood.Day, 1.4f, Friend("pip", -560, Pose.Laugh, 1.5f), Light(300, 640, 1, 3), Plated(HotDog, 300, 640), Pic("nightcap", 590, 110, 230), Pic("💤", 740, 300, 190))),
            ([("dad", "And how much sugar are we going to need?")], View(Place.Kitchen, Mood.Day, 1.4f, Friend("dad", 520, Pose.Write, 1.25f), Friend("bear", -330, Pose.Hold, 1.5f, holds: Sugar).Feels(Feeling.Yummy))),
            ([("pip", "Two cups. Bear needs one more for his tea.")],
                View(Place.Kitchen, Mood.Day, 1.4f, Friend("pip", -790, Pose.Point, 1.15f).FacingRight(), Friend("bear", 680, Pose.Point, 1.5f).Feels(Feeling.Yummy), Light(-220, 700, 1, 3), Table(130, Ground, 1440, 230, "#E9A36B"),
                    Pic(CupOfSugar, -390, 10, 340), Pic(CupOfSugar, -50, 10, 340), Pic("☕", 300, -10, 320),
                    AsOne(Enumerable.Range(0, 3).Select(i => Box(300 + i * 15, 170, 60, 60, 12, "#FFFFFF", "#DDE4F2").Turned(i * 25).Moves(290 + i * 10, 50, .4f + i * .5f, .9f))),
                    Pic(CupOfSugar, 460, 180, 300).Turned(-105))),
            ([("dad surprised", "Crunch, crunch! Who's eating our cereal?")], View(Place.Kitchen, Mood.Day, 1.4f, Friend("dad", -560, Pose.Listen, 1.3f), Pic(Cereal, 330, -40, 760).Wobbles(7, .1f, .2f).Wobbles(7, .8f, .2f), Pic("crumbs", 760, -290, 260).Comes(.4f))),
            ([("pip surprised", "The box is empty! And it's looking at us.")], View(Place.Kitchen, Mood.Day, 1.4f, Friend("pip", -600, Pose.Head, 1.45f), Light(240, 640, 0, 1), Boxed(-235))),
            ([("dad laughs", "Our first guest is here, and it's Snail!")], View(Place.Kitchen, Mood.Day, 1.4f, Friend("dad", -640, Pose.Laugh, 1.25f), Boxed(-60), Friend("pip", 760, Pose.Cheer, 1.2f)))));

        // All who are invited, on a list.
        static Node[] Guests(float x, float y, float size) =>
            [.. "🦊 🐻 🐼 🐰 🐭 🦝 🦉 🐌 👧🏻 👦🏻 👵🏻 👴🏻".Split(' ').Zip(InRows(12, 4, size * 1.18f, size * 1.18f, x, y), (who, at) => Pic(who, at.X, at.Y, size))];

        // Snail comes out of it a little at a time.
        static Node Boxed(float y) => AsOne(Friend("snail", 240, size: 1.6f, y: y).Meant(), Pic(Dyed("open-box", "#FFC93C"), 240, -160, 620).Floating(), Oval(145, -265, 130, 130, "#EAF4C4"), Pic("🌽", 145, -265, 110));
    }

    // What somebody dreams of, in a cloud.
    static Node Dream(params IEnumerable<IPiece?> of) => Group("dream", 330, 310, 0, 0,
    [
        Pill("small", -600, -270, 60, 60, "#FFFFFFE0"),
        Pill("larger", -540, -180, 100, 90, "#FFFFFFE0"),
        Pill("cloud", 0, 0, 1000, 420, "#FFFFFFE0"),
        .. of,
    ]);

    /// <summary>
    /// The dream scenes and Bed both come through here, so place, mood, offset and the setting for
    /// the bed stay the same in them, and callers choose just the zoom and the pieces. Those pieces
    /// keep their order, which decides what covers what.
    /// </summary>
    static Node Night(float zoom, params IEnumerable<IPiece?> with) => View(Place.Bedroom, Mood.Night, zoom, 0, 60, with).Bare(Furnishing.Bed);

    /// <summary>All who stay until breakfast share one bed, and their feet look out at its other end.</summary>
    static Node Bed(params IReadOnlyList<string> sleepers)
    {
        // The duvet's upper and lower edges. Its middle is (-40 - 265) / 2 = -152.5 and its height
        // -40 + 265 = 225. The sleepers hang on chin too, at -40 - 290 = -330, so they move with
        // the upper edge, while pillows and frame have fixed heights and would have to be moved by
        // hand.
        const float chin = -40, hem = -265;
        // Pairs of a sleeper's x, as First, and name, as Second. They are put into an array
        // because they are gone through twice, for the pillows and for the friends. With 340
        // between them, five sleepers lie from -680 to 680, and their pillows of 320 reach 840 to
        // either side, inside the headboard's 890. A sixth would lie outside it.
        var places = SideBySide(sleepers.Count, 340).Zip(sleepers).ToArray();
        // Painted from back to front: headboard, mattress, pillows, sleepers, duvet, footboard.
        // The pillows are done before the first sleeper, so that no pillow covers a neighbour's
        // head. The feet show in the gap between the duvet's lower edge at -265 and the
        // footboard's top at -420 + 65 = -355. The test for "pip" compares the whole string, so
        // sleepers are given by bare names, without a mood.
        return Night(1.15f,
        [
            Box(0, 110, 1860, 420, 70, "#B97B4B", "#9A6038"), Box(0, 90, 1780, 340, 50, "#D9A06B", "#C08552"),
            Box(0, -190, 1800, 380, 40, "#FFFFFF", "#D5DCF2"),
            .. places.Select(s => Box(s.First, 80, 320, 290, 90, "#FFFDF5", "#DCD6F2")),
            // Pip is smaller than the others, but her head is as large.
            .. places.Select(s => Friend(s.Second, s.First, Pose.Stand, s.Second == "pip" ? 1.35f : 1, chin - 290).Feels(Feeling.Asleep).Wears(Clothes.Pyjamas).Meant()),
            Duvet(0, (chin + hem) / 2, 1820, chin - hem, "#5E8FE8"),
            Box(0, -420, 1900, 130, 40, "#C98E5C", "#A56B3D"),
        ]);
    }

    /// <summary>
    /// Several dreams change halfway, by a pair of equal times: what is there Leaves at the second
    /// in which the next thing Comes. The hot dogs give way to a round Fox at 10, the tree to one
    /// big corn dog at 5, and the balloon to the cake at 5. Both times of a pair must be changed
    /// together, or there would be a gap or an overlap. The things that leave together are first
    /// made one node, though they may have come one by one.
    /// </summary>
    public Node V4()
    {
        // What fills the fridge, in three rows of four. The list must have as many entries as
        // InRows has places, since Zip drops what is over on either side. The rows lie at 368, 68
        // and -232, and the shelves at 225, -75 and -375, so that a picture of 260 stands just
        // above its shelf. A new row height must be given to both.
        Sprite[] food = [Cereal, "🧀", "🎂", Spaghetti, HotDog, "🥛", CornDog, "lemonade", "🍉", BoxOfEggs, "🍕", "🍌"];
        return By(new C10_L24_V4(), () => Story(
            // In the end they are gone, and he is round.
            ([("fox asleep", "I'm dreaming of hot dogs."), ("fox", "They're long, they're warm, and they're all for me!")],
                Night(1.3f, Friend("fox", 20, Pose.SleepInBed, 1.3f), Dream(
                    AsOne(SideBySide(3, 300).Select((x, i) => Pic(HotDog, x, 0, 310).Bobs(0, 50, .2f + i * .3f))).Leaves(10),
                    Friend("fox", 0, Pose.Sit, .62f, -190).Round(1).Feels(Feeling.Yummy).Floating().Meant().Comes(10)))),
            ([("panda tired", "And I'm dreaming of dreaming.")],
                Night(1.3f, Friend("panda", 20, Pose.SleepInBed, 1.3f), Dream(
                    Pic(Doing("panda", Pose.SleepInBed), -220, -20, 430),
                    Pill("puff", 10, 60, 50, 46, "#A9C8FF"), Pill("cloud", 240, 30, 430, 310, "#A9C8FF"), Pic(Doing("panda", Pose.SleepInBed), 240, 20, 320)).Grows(1.06f, .4f, 1))),
            ([("zarir shy", "In my dream corn dogs grow on trees.")],
                View(Place.Garden, 1.4f, 0, 60, Friend("zarir", -480, Pose.Water, 1.4f), Pic(CornDog, 360, 20, 880).Comes(5), AsOne(Pic("🌳", 360, 20, 880),
                    AsOne(new (float X, float Y)[] { (150, 150), (360, 290), (570, 150), (360, 60) }.Select((at, i) => Pic(CornDog, at.X, at.Y, 270).Comes(.2f + i * .3f)))).Leaves(5))),
            ([("bear worried", "What if there isn't enough? What if Panda eats everything?"), ("bear", "What if I eat everything?")],
                View(Place.LivingRoom, Mood.Night, 1.4f, Fridge(360, -380).Sized(1.2f), Friend("bear", -430, Pose.Think, 1.4f), Thinks("🍽️", -60, 330).Comes(10))),
            ([("bear happy", "Oh, good. The fridge is full!")],
                View(Place.LivingRoom, Mood.Night, 1.8f, Box(260, 50, 1090, 1020, 50, "#DCE7F5", "#B9CBE2"), Box(260, 50, 1010, 950, 30, "#FFFFFF", "#E4EEFA"), AsOne(Enumerable.Range(0, 3).Select(row => Box(260, 225 - row * 300, 1010, 24, 8, "#B9CBE2", "#8FA6C6"))),
                    AsOne(InRows(12, 4, 250, 300, 260, 68).Zip(food, (at, thing) => Pic(thing, at.X, at.Y, 260))), Friend("bear", -600, Pose.Cheer, 1.35f))),
            ([("owl", "Shh! Tomorrow is a long day.")],
                Night(1.2f, Friend("rabbit", -560, Pose.SleepInBed, .95f), Friend("jun", 500, Pose.SleepInBed, .95f), Friend("owl", 0, Pose.Hush, 1.5f),
                    Thinks("🎈", -480, 250).Leaves(5), Thinks("🎂", -480, 250).Comes(5))),
            ([("mouse worried", "I can't decide on a present! A cheese? Or a bigger cheese?")],
                View(Place.LivingRoom, Mood.Night, 1.4f, Pic("🧀", 110, -230, 270), Pic("🧀", 560, -40, 700).Comes(1.2f), Friend("mouse", -420, Pose.Think, 2))),
            ([("pip asleep", "… happy … party …"), ("fox asleep", "… ten legs …")],
                Bed("pip", "panda", "fox", "bear", "zarir"))));
    }

    /// <summary>
    /// The prices are written out in several scenes and must agree: peas $2 and eggs $3 make the 5
    /// on the blackboard, milk $2 and bananas $3 follow, and the last scene adds 5 + 2 + 3 = 10.
    /// Its script inherits the Glance of 0 and, at the end, sets the picture's Index back to 0 and
    /// fades the node before it calls EndPart.
    /// </summary>
    public Node V5()
    {
        // Things stand on the counter, and their prices hang from it. Light goes from the first one to the second, which comes only then, and prices follow.
        static Node Counter(bool isLit, params IReadOnlyList<(Sprite Thing, string Price, float Priced)> goods) => AsOne(
            Box(310, -330, 1240, 340, 20, "#E8B98A", "#C98E5C"), Plank(310, -160, 1290, 54),
            AsOne(goods.Zip(SideBySide(goods.Count, 410)).Select((g, i) =>
            {
                // First is the thing with its price and the second at which that price comes;
                // Second is its distance from the counter's middle, 310. Three goods thus stand at
                // -100, 310 and 720, and two at 105 and 515.
                var ((thing, price, priced), x) = (g.First, 310 + g.Second);
                // Made once, ahead of the node below, where it is used either as it is or with a
                // time to come.
                var stands = Pic(thing, x, 30, 400);
                // With isLit, the first thing has light from 0 to 4 and the second from 4 to 6, by
                // i * 4 and 4 + i * 2, and the second itself comes at 4. A third gets null for its
                // light and stands there from the start, and just its price waits. When isLit is
                // false there is no light, and the things are there at once. The light is listed
                // first to lie behind, and the tag last to hang before the counter.
                return AsOne(
                    isLit && i < 2 ? Light(x, 300, i * 4, 4 + i * 2, 30) : null,
                    isLit && i == 1 ? stands.Comes(4) : stands,
                    PriceTag(price, x, -260, 150).Comes(priced));
            })));
        // The prices in the first scene come at 6, when the light on the eggs goes out. In the
        // scene with the total, the tags come at 3, 6, 9 and 10, in the order in which the sums
        // are spoken. The hen, the milk and the bananas are listed before the bag, so they look
        // out of it, and in the same way the plank at the window covers the monkey's lower half.
        // Bear's shrug and his surprised face share the time 2.4 and belong together.
        return By(new C10_L24_V5(), () => Story(
            ([("mum", "Peas, please! They're green, round and sweet."), ("mum", "Oh, and look at those eggs!")],
                View(Place.Market, 1.2f, 0, 60, Counter(true, ("🫛", "$2", 6), (BoxOfEggs, "$3", 6), ("🍯", "$9", 6)), Friend("mum", -620, Pose.Point, 1.25f))),
            ([("mum", "Two and three is five. The honey is too expensive.")], View(Place.Market, Mood.Day, 1.4f, Counter(false, ("🫛", "$2", 0), (BoxOfEggs, "$3", 0), ("🍯", "$9", 0)),
                    Blackboard("2 + 3 = 5", 300, 350, 560, 210), Friend("mum", -560, Pose.Count, 1.3f))),
            ([("bear sad", "Honey is never too expensive!")], View(Place.Market, Mood.Day, 1.6f, Pic("🍯", 260, -60, 700), Friend("bear", -260, Pose.Hug, 1.5f))),
            ([(Duck, "Here's your change, sir. It's a little wet.")],
                View(Place.Market, Mood.Day, 1.4f, Oval(460, -330, 880, 170, "#8FD3F5", "#4FA3D8"), Pic(Duck, 480, -80, 640).Floating().Turns(24, .1f, .3f).Turns(0, .8f, .3f), Friend("bear", -290, Pose.Explain, 1.5f).Does(Pose.Shrug, 2.4f).Feels(Feeling.Surprised, 2.4f),
                    Coin(25, 160, 10, 150).Comes(.8f), Pic("💧", 160, -90, 90).Comes(1).Moves(160, -250, 1.8f, .8f))),
            ([("mei", "The cereal is thirsty. What does it need?")], View(Place.Market, Mood.Day, 1.5f, Pic(Cereal, 330, -40, 800), Pic("👅", 330, -250, 190).Wobbles(9, .2f), Friend("mei", -480, Pose.Think, 1.5f))),
            ([("mei happy", "Milk! It's white and cold, and the cereal loves it."), ("mei", "And bananas for the monkey upstairs.")],
                View(Place.Market, 1.2f, 0, 60, Counter(true, ("🥛", "$2", 0), ("🍌", "$3", 6)), Box(650, 360, 290, 320, 30, "#C98E5C"), Box(650, 360, 240, 270, 20, "#5B6B8C", "#8FA3C8"), Friend("🐒", 650, Pose.Cheer, .55f, 225).Meant(), Plank(650, 215, 310, 50),
                    Friend("mei", -620, Pose.Cheer, 1.35f))),
            ([("mum tired", "What's the total? Five for peas and eggs."), ("mum", "Two for milk, and three for bananas."), ("mum", "Ten! And the bag says ouch!")],
                View(Place.Market, Mood.Day, 1.5f, Friend(Hen, 330, Pose.Stand, 1.1f, -90).Meant(), Pic("🥛", 130, 150, 260), Pic("🍌", 540, 130, 300), Pic("🛍️", 330, -120, 620),
                    PriceTag("$5", 330, -60, 120).Comes(3), PriceTag("$2", 130, 0, 120).Comes(6), PriceTag("$3", 540, -30, 120).Comes(9), PriceTag("$10", 700, 270, 170).Comes(10), Friend("mum", -460, Pose.Shrug, 1.4f)))));
    }
}
