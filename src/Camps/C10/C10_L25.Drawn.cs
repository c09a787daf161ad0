/*
 * Builds a lesson on the moon: typed opposites and riddles, lost planets, yes-or-no statements, a
 * shop with sums and a hunt for things of one kind. An exercise method returns one finished node,
 * made of a game part, its questions with their pages, and an opening scene. Pages are listed from
 * back to front, mostly on a shared moon ground in other colours. What an answer reveals is built
 * into the page from the start, and Instead names the node that gives way to it. Pictures painted
 * here are registered by name when the module loads, and the exercises use them by that name.
 */
namespace Kestova.Camps;

// The detectives fly up to the moon.
public sealed partial class C10_L25
{
    /// <summary>
    /// Each entry is the line, the word to type and its page. TypesOn sits in a lambda, so it
    /// doesn't run until that lambda is called, while the pages in asked are built before Typed is
    /// entered.
    /// </summary>
    static Node Typed(params IReadOnlyList<(string Line, string Word, Node Page)> asked) => By(new C10_L25_V14(), () => TypesOn(asked));

    /// <summary>On the moon: it's full of holes, and each place has its own sky, ground and neighbours.</summary>
    static Node Ground(Color high, Color low, Color light, Color dark, params IEnumerable<Node> far) => AsOne(
    [
        Sky(),
        Box(0, 130, 2100, 860, 0, high, low),
        .. far,
        Cut("M -1000 250 C -500 130 500 130 1000 250 L 1000 600 L -1000 600 Z", 10, light, dark),
        .. new[] { (-770, -350, 230), (-330, -225, 120), (560, -225, 150), (830, -390, 250), (130, -430, 190), (-120, -290, 80), (330, -330, 90) }.SelectMany(hole => new[]
        {
            Oval(hole.Item1, hole.Item2 - hole.Item3 * .03f, hole.Item3 * 1.08f, hole.Item3 * .42f, light.Lighter(), light.Darker(.08f)),
            Oval(hole.Item1, hole.Item2, hole.Item3, hole.Item3 * .36f, dark.Darker(.35f), dark),
        }),
    ]);

    // Its roofs are of cheese, too.
    static Node Village() => Ground("#5A2A7A60", "#FF9A5AB0", "#FFE694", "#E9A733",
        new[] { (-850, 1.1f), (-560, .8f), (-190, .9f), (390, 1), (850, 1.2f) }.Select(house => AsOne(
            Box(0, 0, 220, 260, 16, "#FFF1CF", "#E8B877"), Box(-45, 20, 70, 80, 12, "#FFE25A", "#FFB82E"), Box(55, -50, 70, 150, 30, "#A8623A", "#7A4326"),
            Pic("🧀", 0, 200, 300)).Sized(house.Item2).At(house.Item1, -100)));

    // The rim of the crater is hung with lamps.
    static Node Theatre() => Ground("#3A1A7E90", "#8A4FD0B0", "#FFDDBC", "#E08F74",
    [
        Cut("M -1000 -30 Q -800 -190 -620 -60 Q -440 -170 -260 -20 Q 0 60 260 -20 Q 440 -170 620 -60 Q 800 -190 1000 -30 L 1000 300 L -1000 300 Z", 10, "#7C4BB8", "#4A2A86"),
        Stroke("M -800 -480 Q 0 -330 800 -480", 8, "#FFE9B0"),
        .. SideBySide(7, 210).SelectMany(x => new[] { Pic("soft light", x, 375 + x * x / 8000, 190).Lit("#FFD34D"), Oval(x, 375 + x * x / 8000, 46, 56, "#FFF6C8", "#FFC93C") }),
    ]);

    // A long wall, and northern lights above it.
    static Node Gate() => Ground("#0B5A6A70", "#4FF0B0A0", "#B9F0D2", "#4FA892",
    [
        Stroke("M -1000 -230 Q -500 -460 0 -280 T 1000 -330", 200, "#4FF0B028"), Stroke("M -1000 -230 Q -500 -460 0 -280 T 1000 -330", 90, "#7CFFD040"),
        Box(0, -140, 2100, 380, 0, "#3E8A94", "#225362"),
        .. SideBySide(8, 270).Select(x => Box(x, 75, 150, 110, 14, "#4A9AA3", "#357A86")),
        .. SideBySide(7, 270).Select(x => Oval(x, -20, 44, 44, "#FFF3A8", "#FFB52E")),
    ]);

    // One could skate here, if there weren't so many holes.
    static Node IceLake() => Ground("#2A7FD070", "#A8F0FFD0", "#DDF4FF", "#74B8E8",
        new[] { (-820, 520), (-450, 330), (-60, 430), (380, 340), (800, 560) }.Select(peak => AsOne(
            Cut($"M -290 300 L 0 {250 - peak.Item2} L 290 300 Z", 10, "#F4FCFF", "#A5D3F2"),
            Cut($"M 0 {250 - peak.Item2} L 290 300 L 50 300 L -30 130 Z", 0, "#B5DCF6", "#6FA9DC")).At(peak.Item1, 0)));

    // At home it is so, and here it's the other way round.
    static Node UpsideDown()
    {
        // Makes one question for Typed: the answer word is here itself, so sign and answer can't
        // drift apart. The scene called waits is on the page from the start, and a right answer
        // puts then in its place. Whatever should still be seen afterwards has to be drawn again
        // in then, as the king's bowl is.
        static (string, string, Node) Opposite(string line, string home, string here, Node atHome, Node waits, params IEnumerable<IPiece?> then)
        {
            // The word is placed at 0, 0 of its panel, so only x and y of the sign move it. Its
            // width of 450 keeps 10 free on either side of the 470 panel.
            static Node Sign(string word, float x, float y) => Panel("sign", x, y, 470, 130, Color.White, Text(word, 92, 0, 0, 450, weight: 800));
            // Gives the first letter as a hint: "poor" becomes "p …". It takes here[0], so an
            // empty word would throw. It has a name because Instead needs this very node later on.
            var begins = Sign($"{here[0]} …", 690, 300);
            // Village comes first, as everything else stands on it. On a right answer both waits
            // and begins go away, and the whole word pops up at 690, 300, just where its first
            // letter was. A waits that isn't the node on the page would leave the old scene
            // standing under the new one.
            return (line, here, Page(Place.Space,
                Village(),
                Framed(atHome, -600, 170, 600, 420),
                Sign(home, -600, -80),
                waits,
                begins,
                Later("right", AsOne([new Instead { of = waits }, new Instead { of = begins }, .. then, Sign(here, 690, 300).With(new PopUp())]))));
        }
        // Each call makes a new king at the same place and size, so begging and shrugging are two
        // nodes and he doesn't jump when one takes over from the other.
        static Node King(Pose pose) => Friend("🤴", 130, pose, .88f, -235).Feels(Feeling.Sad);
        // As with the king, only the pose differs between the two calls: he throws first and
        // laughs afterwards, on the same spot.
        static Node Monkey(Pose pose) => Friend("🐵", 130, pose, 1.15f, -235).Feels(Feeling.Yummy);
        // A waits made of several things is wrapped by AsOne, so a single Instead clears them all.
        // The places carry the jokes: the eyes in the dark are at x 60 and 530, where Fox and
        // Mouse then stand, and the spaghetti ends upside down at x 620, above Robot. Move one of
        // such a pair and the other has to follow.
        return Typed(
                Opposite("At home the king is rich. Here he's …", "rich", "poor",
                    Page(Place.Castle, Friend("🤴", -160, Pose.Cheer, 1.5f, -470), Pic("💰", 330, -130, 560)),
                    AsOne(King(Pose.Beg), Pic("plain-bowl", 600, -130, 360).Floating()),
                    // Somebody gives him a hole from the moon.
                    King(Pose.Shrug), Pic("plain-bowl", 600, -130, 360), Pic("🧀", 600, 40, 220).Comes(.2f)),
                Opposite("At home the water is deep. Here it's …", "deep", "shallow",
                    Page(Place.OpenSea, Pic("🐋", 0, -60, 700)),
                    Puddle(Pic("🐋", 230, -30, 620)),
                    Puddle(Pic("🐋", 230, -30, 620).Wobbles(8, .1f).Wobbles(8, .8f)), Pic("💦", 420, -130, 300).Comes(.2f)),
                Opposite("At home the knife is sharp. Here it's …", "sharp", "blunt",
                    Page(Place.Kitchen, Pic("chopping-board", 0, 0, 860)),
                    Knife(),
                    Knife(), Pic("👀", 300, -30, 230).Comes(.2f)),
                Opposite("At home it's bright. Here it's …", "bright", "dark",
                    Page(Place.Beach, Pic("☀️", 230, 200, 460), Friend("panda", -230, Pose.Wave, 1.3f, -450, wears: "👒")),
                    AsOne(Box(260, -5, 1050, 460, 60, "#070A24"), Pic("👀", 60, 40, 330), Pic("👀", 530, -70, 230)),
                    // It was only Fox, and Mouse behind him.
                    Pic("soft light", 250, 40, 900),
                    Friend("fox", 60, Pose.Hold, 1.2f, -235, "🔦", "space-helmet"),
                    Friend("mouse", 530, Pose.Hush, 1.1f, -235)),
                Opposite("At home Monkey is polite. Here he's …", "polite", "rude",
                    Page(Place.Restaurant, Friend("🐵", 0, Pose.Bow, 1.6f, -500)),
                    AsOne(Monkey(Pose.Throw), Pic("🍝", 600, 0, 360).Turned(150)),
                    Monkey(Pose.Laugh), Friend("robot", 620, Pose.Refuse, 1.1f, -235), Pic("🍝", 620, 250, 300).Turned(180)))
            .Opens(("fox surprised", "We've landed! But everything is the other way round here.", Page(Place.Space,
                Village(),
                Pic("cardboard-rocket", 460, -60, 620).Turned(180),
                Friend("fox", -330, Pose.Shrug, 1.2f, -410, wears: "space-helmet"))));

        // It comes up to her belly.
        static Node Puddle(Node whale) => AsOne(Oval(250, -170, 980, 230, "#A9E0FA", "#6FC2EE"), whale, Cut("M -490 0 Q -240 -46 0 -30 T 490 0 Q 470 118 0 122 Q -470 118 -490 0 Z", 8, "#8FD3F5D8", "#4FA8E0E8").At(250, -170));

        // It bends on the tomato.
        static Node Knife() => AsOne(
            Pic("🍅", 300, -20, 480).Floating(),
            Stroke("M -30 160 Q 330 420 600 -60", 80, "#E9EEF6", "#AEB9CC"),
            Stroke("M -210 -40 L -30 165", 100, "#8A5A3C", "#5F3B25"));
    }

    // Each turns on its way when it's home.
    static Node Planets()
    {
        // All planets share the height way. Empty places are drawn 140 wide whatever belongs
        // there, from Mercury with 110 to Jupiter with 360, so the ring doesn't tell the size. The
        // Size in the table counts for planets that are at home.
        const float way = 185, place = 140;
        (string Name, float X, float Size)[] planets =
        [
            ("Mercury", -795, 110), ("Venus", -645, 150), ("Earth", -470, 160), ("Mars", -305, 130),
            ("Jupiter", -40, 360), ("Saturn", 310, 300), ("Uranus", 580, 200), ("Neptune", 795, 190),
        ];
        // These three stay in the sky as landmarks, and the other five of the eight become rings.
        // Each name left out here needs a question below and a "lost" picture in PaintPlanets, or
        // its ring has nothing to fill it.
        string[] there = ["Venus", "Earth", "Uranus"];
        // The sun and the cord come before the planets, so the cord runs behind them. The
        // questions have to keep their order: "comes after it" means Jupiter, which was asked just
        // before Saturn. The lost ones lie in a row at y -190, below the orbit at 185.
        return new TestDropPart().Brings(Place.Space,
                [
                    Sky(),
                    // The Milky Way.
                    AsOne(new[] { (-700, 380, 900), (-150, 130, 1000), (420, -120, 1100), (900, -330, 900) }.Select(haze => Pic("soft light", haze.Item1, haze.Item2, haze.Item3).Lit("#8F86FF"))),
                    Pic("☀️", -1080, way, 500),
                    Cord("#FFFFFF50", 8, new(-900, way), new(960, way)),
                    .. planets.Select(p => there.Contains(p.Name)
                        ? Pic(p.Name, p.X, way, p.Size)
                        : Group("ring", p.X, way, place, place, new Shape { Color = "#0B0F3A90", Radius = place / 2, Border = 8, BorderColor = Color.Yellow, Touchable = false })),
                ],
                370, SideBySide(5, 372).Select(x => new Vector2(x, -190)),
                [.. new[]
                {
                    ("The smallest one runs beside the sun.", "Mercury"),
                    ("The red one is next to the Earth.", "Mars"),
                    ("The biggest one is in the middle, and it has a red spot.", "Jupiter"),
                    ("The one with the beautiful rings comes after it.", "Saturn"),
                    ("The last one is blue and very cold.", "Neptune"),
                }.Select(asked =>
                {
                    // Takes place and size from the table, so a question needs no numbers of its
                    // own. First throws if the name isn't in the table, so a misspelt planet fails
                    // as soon as the exercise is built.
                    var home = planets.First(p => p.Name == asked.Item2);
                    // The place to bring it to is at least 190 wide and 300 high, so small planets
                    // are easy to hit: Mercury with 110 gets 190 by 300, Jupiter with 360 gets 360
                    // by 360. The planet that then appears has its real size, though the lost one
                    // was drawn in a common size.
                    return new Bring(asked.Item1, home.Name, $"lost {home.Name}", (home.X, way, Math.Max(190, home.Size), Math.Max(300, home.Size)),
                        Pic(home.Name, home.X, way, home.Size).Wobbles(14, .1f, .4f));
                })])
            .Opens(("fox worried", "Oh no! Our rocket has hit five planets. Bring them home!", Page(Place.Space,
                Sky(),
                Pic("💥", -330, 130, 330).Comes(.2f), Pic("💥", 320, 60, 360).Comes(.2f), Pic("💫", 30, 370, 200).Comes(.4f),
                // Round and round they tumble.
                AsOne(new[] { ("Saturn", -640, 170, 420, 30), ("Mars", -450, -240, 270, -25), ("Neptune", 200, -275, 250, 20), ("Jupiter", 650, -60, 460, -20), ("Mercury", 380, 360, 200, 35) }
                    .Select(p => Pic(p.Item1, p.Item2 * .7f, p.Item3 * .7f, p.Item4).Moves(p.Item2, p.Item3, .3f, .8f).Turns(p.Item5, .3f, .8f))),
                Pic("cardboard-rocket", -40, 60, 480).Turned(-60).Trembles(.1f))));
    }

    /// <summary>
    /// Names under which PaintPlanets registers two pictures, and by which the orchestra and the
    /// thief's cave ask for them. As both sides use the constants, a name can be changed here
    /// alone.
    /// </summary>
    const string Flute = "silver piccolo", Milk = "white bottle of milk";

    // Nobody sees by their sizes where they belong.
    [ModuleInitializer]
    internal static void PaintPlanets()
    {
        // A module initializer runs before other code of the module, so the pictures have their
        // names before a page is built. The six keys are 62 apart, from x -70 to 240. With a width
        // of 46 the last one ends at 263, inside the tube, which ends at 295.
        Sprite.Paint(Flute, () => [Group("flute", 0, 0, 0, 0,
        [
            Box(0, 0, 590, 84, 42, "#FFFFFF", "#93A3BF"), Box(-150, 0, 26, 96, 8, "#DCE4F0", "#7F8DAB"), Box(-215, 20, 70, 34, 17, "#5B6B8C"),
            .. Enumerable.Range(0, 6).Select(i => Oval(-70 + i * 62, 14, 46, 46, "#F7FAFF", "#8C9BB6")),
        ]).Turned(-28)]);
        // Path strings count y downwards, while placed nodes count it upwards. So the bottle's
        // neck begins at -230 in the path, and the cap that covers it is at plus 245. The cow at
        // -130 is on the belly, which goes down to 290 in the path.
        Sprite.Paint(Milk, () =>
        [
            Cut("M -72 -230 L 72 -230 L 76 -130 Q 160 -60 160 30 L 160 290 L -160 290 L -160 30 Q -160 -60 -76 -130 Z", 16, "#FFFFFF", "#D5DFF0"),
            Box(0, 245, 180, 80, 22, "#4F8FE8", "#2E6BC4"), Pic("🐄", 0, -130, 250),
        ]);
        // Four planets are drawn 390 wide on a 512 square, so they look equally big while they're
        // lost. Saturn gets the full 512, as its rings take up part of the width. The names must
        // be those that Planets asks for. Each lambda keeps the name of its own round of the loop.
        foreach (var name in new[] { "Mercury", "Mars", "Jupiter", "Saturn", "Neptune" })
            Sprite.Paint($"lost {name}", 512, () => Group("", 0, 0, 512, 512, Pic(name, 0, 0, name == "Saturn" ? 512 : 390)));
    }

    // The moon's orchestra plays.
    static Node Orchestra()
    {
        // Sets every scene of the orchestra, the opening too, between two curtains at -930 and
        // 930, the right one mirrored. The players come last in the list, so they stand in front
        // of the curtains and the pink light.
        static Node Stage(params IEnumerable<IPiece?> with) => Page(Place.Space,
            [Theatre(), Stretched("scenery/velvet", -930, 60, 420, 1400), Stretched("scenery/velvet", 930, 60, 420, 1400).Mirrored(),
                Pic("soft light", -100, -330, 1500).Lit("#FF9CC8"), .. with]);
        // Kept in a variable because the page shows this node and Instead takes it away. Built
        // twice, the first mouse would stay on and play beside the dancing one.
        var violinist = Friend("mouse", 260, Pose.PlayTheViolin, 1.7f, -430);
        // The same goes for these three, and each belongs to one page only. Their instruments go
        // with them: Bear's cymbals and Panda's trombone are drawn again as loose pictures after
        // the answer, when their hands are busy with something else.
        var (bear, mouse, panda) = (Friend("bear", -260, Pose.Hold, 1.35f, -450, "cymbals"), Friend("mouse", -260, Pose.PlayTheFlute, 1.9f, -470, Flute), Friend("panda", -260, Pose.PlayTheTrumpet, 1.4f, -460, "trombone"));
        // Each entry is the statement, whether it's true, what is told about it, and the page with
        // its aftermath in LeadsTo. For the false ones the aftermath shows why: Bear covers his
        // ears while the cymbals tremble, and the trombone is seen by itself. In the last one
        // nobody is replaced, so heart and anger are only added above the two players.
        return TestYesNo(
                ("A cello is bigger than a violin.", true, "It is. Carry it upstairs!", Stage(
                    Friend("bear", -620, Pose.Point, 1.3f, -430), Pic("cello", -250, -90, 700),
                    violinist,
                    LeadsTo(new Instead { of = violinist }, Friend("mouse", 260, Pose.Dance, 1.7f, -430), Pic("🎻", 500, -200, 260), Pic("🎶", 20, 330, 260).Comes(.1f)))),
                ("The piccolo is a very small flute.", true, "It is, and this snake loves it.", Stage(
                    mouse,
                    LeadsTo(new Instead { of = mouse }, Friend("mouse", -260, Pose.Dance, 1.9f, -470), Friend("🐍", 330, Pose.Cheer, 1.1f, -430), Pic("🎶", 60, 330, 260).Comes(.2f)))),
                ("You blow the cymbals.", false, "Crash! You don't need your mouth.", Stage(
                    bear,
                    LeadsTo(new Instead { of = bear }, Friend("bear", -320, Pose.Ears, 1.35f, -450).Feels(Feeling.Surprised), Pic("💥", 220, -120, 520).Comes(.1f),
                        Pic("cymbals", 220, -190, 330).Trembles(.1f), Pic("🦇", 100, 260, 200).Moves(400, 700, .3f, .8f)))),
                ("A trombone has strings.", false, "It's made of brass, and it slides.", Stage(
                    panda,
                    LeadsTo(new Instead { of = panda }, Friend("panda", -260, Pose.Dance, 1.4f, -460), Pic("trombone", 230, -230, 420), Pic("🎵", 60, 330, 260).Comes(.1f), Pic("🎵", 400, 330, 200).Comes(.4f)))),
                ("Mei plays pretty well, and I play a little. Mei is better.", true, "Ask my neighbours!", Stage(
                    Friend("mei", -560, Pose.PlayTheViolin, 1.3f, -450),
                    Friend("fox", 130, Pose.PlayTheViolin, 1.3f, -450),
                    LeadsTo(Pic("❤️", -560, 300, 230).Comes(.1f), Pic("💢", 130, 320, 230).Comes(.3f)))))
            .Opens(("owl happy", "An orchestra on the moon! Listen, and say yes or no.", Stage(
                Friend("owl", -560, Pose.PlayTheViolin, 1.2f, -430),
                Friend("bear", -60, Pose.PlayTheTrumpet, 1.2f, -430),
                Friend("mouse", 430, Pose.Drum, 1.4f, -430))));
    }

    // The moon's doors open on rooms at home. What the thing in there can't do, it can now.
    static Node Riddles() => Typed(
            ("<by=robot>I hang on the wall. I have hands but can't clap. What am I?", "clock", Behind(Place.LivingRoom, Pose.Refuse, Pose.Clap, "clock 3:00", Pic("👏", 650, 190, 300).Comes(.1f))),
            ("<by=robot>I'm in the bathroom. I have teeth but can't bite. What am I?", "comb", Behind(Place.Bathroom, Pose.Ask, Pose.BrushTeeth, "🪮", Pic("🪥", 480, 70, 430).Bobs(-90, 0, .1f).Bobs(-90, 0, .8f))),
            ("<by=robot>I can sew. I have an eye but can't see. What am I?", "needle", Behind(Place.Room, Pose.Think, Pose.Eyes, "🪡", Pic("👓", 400, 230, 330).Comes(.1f))),
            ("<by=robot>I carry plates. I have four legs but can't walk. What am I?", "table", Behind(Place.Kitchen, Pose.Explain, Pose.Run, "table", Pic("👟", 190, -110, 200).Comes(.1f), Pic("👟", 530, -110, 200).Comes(.3f))),
            ("<by=robot>I'm tall when I'm young and short when I'm old. What am I?", "candle", Behind(Place.Party, Pose.Shrug, Pose.Dance, "🕯️", Pic("false-beard", 360, 20, 300).Comes(.1f))))
        .Opens(("robot happy", "Stop! Nobody comes in without an answer. What am I?", Page(Place.Space,
            Gate(),
            Cut("M -270 390 L -270 -150 Q -270 -410 0 -410 Q 270 -410 270 -150 L 270 390 Z", 10, "#5FB3BB", "#357A86").At(330, 0),
            Pic("scenery/castle door", 330, -20, 720),
            Friend("robot", -330, Pose.Refuse, 1.35f, -330))));

    // Robot guards the door of an empty room. Who knows what belongs there sees it.
    static Node Behind(Place room, Pose asks, Pose then, Sprite thing, params IEnumerable<IPiece?> with)
    {
        // Asks in one pose and answers in another, so this first robot has to be at hand for
        // Instead below. The second is drawn with the same place and size.
        var robot = Friend("robot", -590, asks, 1.25f, -235);
        // The door is 900 by 680 and the room in it 780 by 570 around the same middle, which
        // leaves a frame of 60 at the sides and 55 above and below. The thing itself isn't shown
        // until the word is right. Extras in with use the page's coordinates, not the door's: the
        // table's shoes at 190 and 530 are 170 to either side of its middle at 360.
        return Page(Place.Space,
            Gate(),
            Box(360, 90, 900, 680, 60, "#A86F43", "#7E4F2E"),
            Framed(Page(Night(room)), 360, 90, 780, 570),
            robot,
            Later("right", AsOne(
            [
                new Instead { of = robot },
                Friend("robot", -590, then, 1.25f, -235),
                Pic(thing, 360, 90, 500).Wobbles(8, .1f),
                .. with,
            ])));
    }

    // What the customers buy lies on the counter, and what they pay below it.
    static Node MoonShop()
    {
        // At a height of 430 and a middle of 75 the goods reach down to -140, just above the
        // counter's top at -145, so they seem to stand on it. Another size needs another y.
        static Node Sold(Sprite thing, float x) => Pic(thing, x, 75, 430);
        // How much it's worth is only heard.
        static Node Note(float x, float y = 35) => AsOne(Box(x, y, 500, 270, 26, "#8FD9A0", "#5FB878"), Oval(x, y, 220, 220, "#DFF7E4"), Pic("🧀", x, y, 150));
        // Builds a whole shop page for one question. The customer and Robot come before plank and
        // counter, which hide their feet, and the goods come after. LeadsTo is last and begins
        // with a full IceLake, so its sky and ground cover the shop and then plays on an empty
        // stage. Zip stops at the shorter list, so a sixth price would get no tag unless
        // SideBySide gives six places.
        static Node Sells(Node customer, Node goods, params IEnumerable<IPiece?> then) => AsOne(
        [
            IceLake().At(0, 200),
            Friend("robot", -770, Pose.Stand, 1.05f, -260),
            customer,
            Plank(0, -175, 1960, 60),
            Box(0, -405, 1960, 400, 0, "#F3B27A", "#D98F58"),
            goods,
            .. new[] { "2", "4", "6", "9", "11" }.Zip(SideBySide(5, 372), (price, x) =>
            {
                // Called twice below, since the tag before and the tag after the tap have to be
                // separate nodes. The thing's name is the bare number, "4", which is also how the
                // answers are written. The dollar sign is only in the text. The touchable 340 by
                // 150 reaches a little beyond the tag's 310 by 134.
                Node Tag() => AsOne(Box(x, -290, 310, 134, 36, "#FFF8E8", "#F6E3BC"), Text($"${price}", 104, x, -290, 300, weight: 800));
                return Playing(price, x, -290, 340, 150, Tag(), Tag());
            }),
            LeadsTo([IceLake(), .. then]),
        ]);
        // A function and not a variable, because four of the pages need a fox of their own. In the
        // fifth Mei is the customer.
        static Node Fox() => Friend("fox", 770, Pose.Stand, 1, -260, wears: "spy's hat");
        // Each entry is the line, the price to tap, what Robot says then, and the page. The
        // answers are 1 + 3 = 4, 10 - 4 = 6, 5 + 4 = 9, 20 - 18 = 2 and 10 + 1 = 11, so each of
        // the five tags is right once. A new sum must come out at one of those tags, or the list
        // in Sells has to change too.
        return ThenSays("robot",
                ("A lollipop is one dollar, and a potato is three. What do you pay?", "4", "Stop! That's the potato!", Sells(Fox(), AsOne(Sold("🍭", -390), Sold("🥔", 260)),
                    Friend("fox", -330, Pose.Eat, 1.4f, -410, "🥔").Feels(Feeling.Yucky), Pic("🍭", 430, -60, 620))),
                ("Four dollars, please! You give me ten. How much change do you get?", "6", "Your bag has a tail!", Sells(Fox(), AsOne(Sold("🛍️", -390), Note(330)),
                    Friend("fox", -430, Pose.Shrug, 1.4f, -410, wears: "spy's hat"), Tail(560, -150), Pic("🛍️", 400, -80, 640))),
                ("Five dollars for cereal, four for sugar! What's the total?", "9", "That's too much sugar!", Sells(Fox(), AsOne(Sold("cornflakes", -390), Sold("sugar-bowl", 260)),
                    Friend("fox", -560, Pose.Jump, 1.3f, -360).Feels(Feeling.Yummy), Pic("cornflakes", 60, -240, 330), Pic("sugar-bowl", 530, -60, 720))),
                ("The blouse is eighteen dollars, and Mei gives twenty. How much change?", "2", "Oh! It's a blouse for a giant.", Sells(Friend("mei", 770, Pose.Stand, 1.15f, -260), AsOne(Sold("👚", -390), Note(330)),
                    Friend("mei", -560, Pose.Shrug, 1.3f, -410).Feels(Feeling.Surprised), Pic("👚", 260, 0, 900))),
                ("Two banknotes: a ten and a one. How much is that?", "11", "Thank you! Banknotes are my favourite food.", Sells(Fox(), AsOne(Note(-300), Note(250)),
                    Friend("robot", -330, Pose.Eat, 1.5f, -410, "💵").Feels(Feeling.Yummy), Note(430, -200))))
            .Opens(("robot happy", "Welcome to the moon shop! The cheese is sold out.", Page(Place.Space,
                IceLake(),
                Friend("fox", -520, Pose.Hold, 1.15f, -420, "🪙", "spy's hat"),
                Flat("post", 20, 0, 30, 560, "#B07A4C", 12),
                Flat("post", 740, 0, 30, 560, "#B07A4C", 12),
                Friend("robot", 380, Pose.Shrug, .95f, -330),
                Box(380, -240, 800, 240, 20, "#F3B27A", "#D98F58"),
                Plank(380, -110, 840, 50),
                // Only a few crumbs are left.
                Pic("🍽️", 590, -60, 240),
                AsOne(Awning(380, 330, 820, 8, Color.Red)))));
    }

    // The thief lives in a cave of the moon, and has a use for everything that lies there.
    static Node OfOneKind()
    {
        // The thief at his usual size and on the usual ground. Where he sits on the sofa or runs
        // away, he's made directly with Friend, as size and height differ there.
        static Node Mouse(Pose pose, float x, Sprite? holds = null) => Friend("mouse", x, pose, 1.5f, -430, holds);
        // All the thief's scenes are seen through the same enlarged view of the cave by night, so
        // numbers in them are to be read inside that view and not on the page.
        static Node Home(params IEnumerable<IPiece?> with) => View(Night(Place.Cave), 1.7f, 0, 90, with);
        (string Line, (string Name, Sprite Picture)[] Right, (string Name, Sprite Picture)[] Others, string Told, Node Then)[] asked =
        [
            ("Which three are dairy products?",
                [("milk", Milk), ("cheese", "🧀"), ("butter", "🧈")],
                [("apple", "🍎"), ("pear", "🍐"), ("banana", "🍌")],
                "The thief has breakfast here.",
                Home(Mouse(Pose.Eat, -330, "🧀").Round(1).Feels(Feeling.Yummy), Pic(Milk, 230, -130, 600), Pic("🧈", 640, -270, 330))),
            ("Which three are furniture?",
                [("sofa", "🛋️"), ("armchair", "armchair"), ("table", "table")],
                [("car", "🚗"), ("bus", "🚌"), ("bike", "🚲")],
                "And there's a sofa for the evening.",
                Home(Pic("🛋️", -260, -90, 760), Friend("mouse", -260, Pose.Sit, 1.4f, -340), Pic("table", 560, -230, 420), Pic("🧀", 560, -65, 200))),
            ("What's stationery?",
                [("pencil", "✏️"), ("ruler", "📏"), ("rubber", "rubber")],
                [("T-shirt", "👕"), ("sock", "🧦"), ("hat", "👒")],
                "The thief is drawing a new house.",
                Home(Mouse(Pose.Draw, -200))),
            ("What does an orchestra need?",
                [("violin", "🎻"), ("trumpet", "🎺"), ("drum", "🥁")],
                [("saw", "🪚"), ("hammer", "🔨"), ("spanner", "🔧")],
                "It's too loud for the bat!",
                Home(Mouse(Pose.PlayTheTrumpet, -330), Pic("🦇", 330, 130, 400).Moves(600, 300, .4f, 1.4f))),
            ("Which three are jobs?",
                [("chef", Doing("👨🏻‍🍳", Pose.Cheer)), ("firefighter", Doing("👨🏻‍🚒", Pose.Wave)), ("astronaut", Doing("👩🏻‍🚀", Pose.Cheer))],
                [("Saturn", "Saturn"), ("Mars", "Mars"), ("Neptune", "Neptune")],
                "They all want their cheese back. Stop, thief!",
                Home(Friend("👨🏻‍🍳", -740, Pose.Run, .9f, -400).FacingRight(), Friend("👨🏻‍🚒", -330, Pose.Run, .9f, -400).FacingRight(), Friend("👩🏻‍🚀", 100, Pose.Run, .9f, -400).FacingRight(),
                    Friend("mouse", 620, Pose.Run, 1.3f, -400, "🧀").FacingRight())),
        ];
        // Everything here is taken from asked in its order, so answer, text and voice of a
        // question have the same index. An answer is the three right names with commas, such as
        // "milk,cheese,butter", so a name must not contain a comma itself. The part has to exist
        // before the pages, as their things call it.
        var part = new ThreeOfAKind { m_Answer = [.. asked.Select(a => string.Join(',', a.Right.Select(r => r.Name)))], contentList2 = [.. asked.Select(a => a.Told)], clipList2 = Spoken([.. asked.Select(a => a.Told)]) };
        // Those that are right, 0 to 2, lie in other places each time.
        string[] orders = ["301452", "031425", "340152", "103452", "340125"];
        // Each digit picks from the right ones (0 to 2) followed by the others (3 to 5). "301452"
        // turns milk, cheese, butter, apple, pear, banana into apple, milk, cheese, pear, banana,
        // butter. An order needs each digit from 0 to 5 once: a double one would leave something
        // out, and a 6 would throw. A question without an order of its own would be dropped by
        // Zip.
        Node[] pages = [.. asked.Zip(orders, (a, order) =>
        {
            (string Name, Sprite Picture)[] both = [.. a.Right, .. a.Others], things = [.. order.Select(thing => both[thing - '0'])];
            // The shelf's boards and the rows of things are both 390 apart, so the two numbers
            // belong together. A thing has two looks, the plain picture and the glowing one, and
            // reports its tap to the one part that all pages share. The thief's scene comes last,
            // to lie over the shelf.
            return Page(Night(Place.Cave),
            [
                Landscape(Night(Place.Cave), 1.4f, 0, 60),
                Shelf(2, 0, -395, 1540, 390),
                .. things.Zip(InRows(6, 3, 480, 390, 0, -17), (thing, at) => Playing(thing.Name, at.X, at.Y, 350, 350, Pic(thing.Picture, at.X, at.Y, 340),
                    // It glows like a treasure.
                    Pic("soft light", at.X, at.Y, 620).Lit("#FFD34D"), Pic(thing.Picture, at.X, at.Y, 340).Wobbles(9, .1f)).Calls(part.OnCardClick)),
                LeadsTo(a.Then),
            ]);
        })];
        // Collects the things page by page, six for each question, and knows them by their "right"
        // child. It looks only at direct children of a page, so a thing wrapped in a group would
        // be missed, and scenery with a child of that name would be counted.
        part.CardList = [.. pages.SelectMany(page => page.Children.Where(thing => thing.Child("right") is not null))];
        // Lines and pages both follow asked, so they meet by index. The cards are gathered before
        // this, from the same page nodes that are handed over here.
        return Asked(part, [.. asked.Select(a => a.Line)], Own(part, pages))
            .Opens(("fox proud", "The thief's cave! Listen, and find three things each time.", Page(Night(Place.Cave),
                Friend("fox", -430, Pose.Hold, 1.4f, -430, "🔦", "spy's hat"),
                Pic("sack", 200, -170, 480),
                Pic("sack", 620, -190, 420).Wobbles(9, .4f).Wobbles(9, 1.2f))));
    }
}
