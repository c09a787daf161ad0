/*
 * Builds the exercises of a trip to the moon, each as one node with its game part, its questions
 * and an opening scene. Typed answers, dragged planets, yes-or-no statements, prices and groups of
 * three all follow one pattern: a table of questions is turned into pages or lists by index, so
 * their order has to stay the same. What a right answer brings is already in the page and waits
 * there, and Instead names the node it replaces. The lost planets are painted under their names
 * when the module loads, before the exercise asks for them.
 */
using System.Runtime.CompilerServices;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// The detectives fly up to the moon.
public sealed partial class C10_L25
{
    /// <summary>
    /// Takes line, word and page for each question. The pages are ready when this is called, but
    /// TypesOn waits in the lambda until it's invoked.
    /// </summary>
    static Node Typed(params IReadOnlyList<(string Line, string Word, Node Page)> asked) => By(new C10_L25_V14(), () => TypesOn(asked));

    // At home it is so, and here it's the other way round.
    static Node UpsideDown()
    {
        // Shows both worlds at once and holds back only the word. The frames are 900 wide around
        // -474 and 474, so 48 stay free between them. Their lower edge is at 82 - 325 = -243, and
        // the signs at -180 lie across the bottom of the pictures, which is why they come after
        // the frames. The second sign pops up when here has been typed.
        static (string, string, Node) Opposite(string line, string home, string here, Node atHome, Node atMoon) => (line, here, Page(Place.Space,
            Sky(),
            Framed(atHome, -474, 82, 900, 650),
            Framed(atMoon, 474, 82, 900, 650),
            Panel("sign", -474, -180, 420, 110, Color.White, Text(home, 76, 0, 0, 400, weight: 800)),
            Later("right", Panel("sign", 474, -180, 420, 110, Color.White, new PopUp(), Text(here, 76, 0, 0, 400, weight: 800)))));
        // Knife and Monkey have the same place on both sides, so only the behaviour differs. In
        // the dark picture the eyes come after the big box, or it would cover them too. The knife
        // is two strokes that meet near -335, -145, a thick handle and a thinner blade, so moving
        // one end means moving the other.
        return Typed(
                Opposite("At home the king is rich. Here he's …", "rich", "poor",
                    Page(Place.Castle, Friend("🤴", -230, Pose.Cheer, 1.5f, -470), Pic("💰", 400, -130, 620)),
                    Page(Place.Street, Friend("🤴", -100, Pose.Beg, 1.5f, -470).Feels(Feeling.Sad), Pic("plain-bowl", 480, -260, 380))),
                Opposite("At home the water is deep. Here it's …", "deep", "shallow",
                    Page(Place.OpenSea, Pic("🐋", 0, -60, 860)),
                    Page(Place.Meadow, Oval(0, -230, 1000, 190, "#8FD3F5", "#5DB3E6"), Pic("🐋", 0, 60, 760).Floating())),
                Opposite("At home the knife is sharp. Here it's …", "sharp", "blunt",
                    Page(Place.Kitchen, Pic("chopping-board", 0, 0, 1000)),
                    Page(Place.Kitchen, Pic("🍅", 130, -130, 620),
                        // It bends on the tomato.
                        Stroke("M -330 -150 Q 60 -420 480 -60", 84, "#E9EEF6", "#AEB9CC"),
                        Stroke("M -690 60 L -340 -140", 110, "#8A5A3C", "#5F3B25"))),
                Opposite("At home it's bright. Here it's …", "bright", "dark",
                    Page(Place.Beach, Pic("☀️", 260, 200, 560).Floating(), Friend("panda", -400, Pose.Wave, 1.4f, -450, wears: "👒")),
                    Page(Night(Place.Forest), Box(0, 0, 1960, 1120, 0, "#0B1030E0"), Pic("👀", -300, 30, 330).Floating(), Pic("👀", 330, -160, 230).Floating())),
                Opposite("At home Monkey is polite. Here he's …", "polite", "rude",
                    Page(Place.Restaurant, Friend("🐵", 0, Pose.Bow, 1.6f, -500)),
                    Page(Place.Restaurant,
                        Table(0, -360, 1300, 260),
                        Friend("🐵", -100, Pose.SitOnTheGround, 1.5f, -160).Floating().Feels(Feeling.Yummy),
                        Pic("🍝", 500, 60, 360).Floating().Turned(150))))
            .Opens(("fox surprised", "We've landed! But everything is the other way round here.", Page(Place.Space,
                Sky(),
                Oval(0, -620, 2300, 800, "#FFE58A", "#F5BE45"),
                Pic("cardboard-rocket", 460, -60, 620).Turned(180),
                Friend("fox", -330, Pose.Shrug, 1.2f, -410, wears: "space-helmet"))));
    }

    // Each turns on its way when it's home.
    static Node Planets()
    {
        // The X values follow from the sizes, with about 18 between one edge and the next: Mercury
        // ends at -725 + 45 = -680, and Venus begins at -597 - 65 = -662. Whoever changes a Size
        // has to shift the neighbours as well.
        const float way = 185;
        (string Name, float X, float Size)[] planets =
        [
            ("Mercury", -725, 90), ("Venus", -597, 130), ("Earth", -444, 140), ("Mars", -301, 110),
            ("Jupiter", -28, 400), ("Saturn", 355, 330), ("Uranus", 633, 190), ("Neptune", 838, 185),
        ];
        // Those already at home. The other five are drawn as rings of their own size, and each of
        // them needs a question below and a picture in PaintPlanets.
        string[] there = ["Venus", "Earth", "Uranus"];
        // The cord lies under planets and rings because it comes before them. The ring's radius is
        // half its size, which makes it a circle. Saturn has to be asked right after Jupiter,
        // since its line says only "after it".
        return new TestDropPart().Brings(Place.Space,
                [
                    Sky(),
                    Pic("☀️", -1080, way, 560).Floating(),
                    Cord("#FFFFFF50", 8, new(-900, way), new(960, way)),
                    .. planets.Select(p => there.Contains(p.Name)
                        ? Pic(p.Name, p.X, way, p.Size).Floating()
                        : Group("ring", p.X, way, p.Size, p.Size, new Shape { Color = "#2A2F72", Radius = p.Size / 2, Border = 8, BorderColor = Color.Yellow, Touchable = false })),
                ],
                330, SideBySide(5, 345).Select(x => new Vector2(x, -200)),
                [.. new[]
                {
                    ("The smallest one runs beside the sun.", "Mercury"),
                    ("The red one is next to the Earth.", "Mars"),
                    ("The biggest one is in the middle, and it has a red spot.", "Jupiter"),
                    ("The one with the beautiful rings comes after it.", "Saturn"),
                    ("The last one is blue and very cold.", "Neptune"),
                }.Select(asked =>
                {
                    // Looks the planet up by the second half of the question. A name that isn't in
                    // the table makes First throw while the exercise is being built.
                    var home = planets.First(p => p.Name == asked.Item2);
                    // Small planets get a larger place to be dropped on: Mercury with 90 has 190
                    // by 300, while Jupiter with 400 has 400 by 400. Only that place grows. The
                    // picture that stays there keeps the planet's own size, so it fills its ring.
                    return new Bring(asked.Item1, home.Name, $"lost {home.Name}", (home.X, way, Math.Max(190, home.Size), Math.Max(300, home.Size)),
                        Pic(home.Name, home.X, way, home.Size).Floating().Wobbles(14, .1f, .4f));
                })])
            .Opens(("fox worried", "Oh no! Our rocket has hit five planets. Bring them home!", Page(Place.Space,
                Sky(),
                Pic("cardboard-rocket", -430, -20, 620).Turned(-60).Moves(-130, 40, .1f, 1),
                Pic("Saturn", 360, 130, 480).Floating().Moves(600, 260, .9f, .6f).Turns(40, .9f, .6f),
                Pic("Mars", 330, -230, 260).Floating().Moves(700, -200, .9f, .6f))));
    }

    // As large beside each other as they are at home.
    [ModuleInitializer]
    internal static void PaintPlanets()
    {
        // Each picture is a 512 square in which the planet takes its share: Jupiter all of it,
        // Mercury .3, which is about 154. So the lost ones can be told apart by size although
        // their squares are equal. A share above 1 would reach beyond the square. Name and share
        // are new in each round, so each lambda keeps its own.
        foreach (var (name, share) in new[] { ("Mercury", .3f), ("Mars", .37f), ("Jupiter", 1), ("Saturn", .95f), ("Neptune", .55f) })
            Sprite.Paint($"lost {name}", 512, () => Group("", 0, 0, 512, 512, Pic(name, 0, 0, 512 * share).Floating()));
    }

    // The moon's orchestra plays.
    static Node Orchestra()
    {
        // All five questions play in the theatre, so another hall for them is chosen here. The
        // opening names its place itself.
        static Node Stage(params IEnumerable<IPiece?> with) => Page(Place.Theatre, with);
        // These two are replaced after the answer, so the page and Instead have to share the same
        // node. Players who stay as they are can be written straight into their page.
        var (bear, mouse) = (Friend("bear", -260, Pose.Hold, 1.5f, -470, "cymbals"), Friend("mouse", -260, Pose.Hold, 1.8f, -470, "piccolo"));
        // An entry holds the statement, whether it's true, what is told about it, and its page.
        // LeadsTo either adds something, such as notes beside the trombone, or swaps a player
        // first. The swapped one has the same place and size, so it looks as if Bear only began to
        // clap.
        return TestYesNo(
                ("A cello is bigger than a violin.", true, "It is. Carry it upstairs!", Stage(
                    Pic("cello", -580, -20, 800),
                    Pic("🎻", 130, -150, 420),
                    LeadsTo(Pic("🎶", -200, 250, 300).Comes(.1f), Friend("mouse", -170, Pose.Dance, .9f, -430).Comes(.2f)))),
                ("You blow the cymbals.", false, "Crash! You don't need your mouth.", Stage(
                    bear,
                    LeadsTo(new Instead { of = bear }, Friend("bear", -260, Pose.Clap, 1.5f, -470, "cymbals"), Pic("💥", 260, 160, 430).Comes(.1f), Pic("🦇", 100, 260, 200).Moves(400, 700, .3f, .8f)))),
                ("The piccolo is a very small flute.", true, "It even fits into a sleeve.", Stage(
                    mouse,
                    LeadsTo(new Instead { of = mouse }, Friend("mouse", -260, Pose.Dance, 1.8f, -470, "piccolo"), Pic("🎶", 260, 280, 260).Comes(.2f)))),
                ("A trombone has strings.", false, "It's made of brass, and it slides.", Stage(
                    Friend("panda", -260, Pose.Hold, 1.5f, -470, "trombone"),
                    LeadsTo(Pic("🎵", 60, 330, 260).Comes(.1f), Pic("🎵", 400, 330, 200).Comes(.4f)))),
                ("Mei plays pretty well, and Fox plays a little. Mei is better.", true, "Ask Fox's neighbours!", Stage(
                    Friend("mei", -560, Pose.PlayTheViolin, 1.3f, -450),
                    Friend("fox", 130, Pose.PlayTheViolin, 1.3f, -450),
                    LeadsTo(Pic("❤️", -560, 300, 230).Comes(.1f), Pic("💢", 130, 320, 230).Comes(.3f)))))
            .Opens(("owl happy", "An orchestra on the moon! Listen, and say yes or no.", Page(Place.Theatre,
                Friend("owl", -560, Pose.PlayTheViolin, 1.2f, -430),
                Friend("bear", -60, Pose.PlayTheTrumpet, 1.2f, -430),
                Friend("mouse", 430, Pose.Drum, 1.4f, -430))));
    }

    // What the thing can't do, it can now.
    static Node Riddles() => Typed(
            ("I hang on the wall. I have hands but can't clap. What am I?", "clock", Alone(Place.LivingRoom, "clock 3:00", Pic("👏", 430, 170, 300).Comes(.1f))),
            ("I'm in the bathroom. I have teeth but can't bite. What am I?", "comb", Alone(Place.Bathroom, "🪮", Pic("🪥", 260, 130, 430).Bobs(-90, 0, .1f).Bobs(-90, 0, .8f))),
            ("I'm in Grandma's sewing box. I have an eye but can't see. What am I?", "needle", Alone(Place.Room, "🪡", Pic("👓", 60, 250, 330).Comes(.1f))),
            ("I carry plates. I have four legs but can't walk. What am I?", "table", Alone(Place.Kitchen, "table", Pic("👟", -190, -90, 200).Comes(.1f), Pic("👟", 190, -90, 200).Comes(.3f))),
            ("I'm tall when I'm young and short when I'm old. What am I?", "candle", Alone(Night(Place.Party), "🕯️", Pic("false-beard", 0, 30, 300).Comes(.1f))))
        .Opens(("robot happy", "Stop! Nobody comes in without an answer. What am I?", Page(Place.Space,
            Sky(),
            Oval(0, -620, 2300, 800, "#FFE58A", "#F5BE45"),
            Pic("scenery/castle door", 330, -20, 720),
            Friend("robot", -330, Pose.Refuse, 1.35f, -330).Floating())));

    /// <summary>
    /// Lets a riddle name a plain Place. The Backdrop made here picks the other overload, so the
    /// call doesn't come back to this one.
    /// </summary>
    static Node Alone(Place place, Sprite thing, params IEnumerable<IPiece?> then) => Alone(new Backdrop(place), thing, then);

    // In the light of Fox's torch there is only its shadow. Who knows its name sees all of it.
    static Node Alone(Backdrop place, Sprite thing, params IEnumerable<IPiece?> then)
    {
        // The thing's own picture in one dark colour, so its outline fits exactly. It's kept
        // because Instead has to find it.
        var shadow = Pic(thing, 0, 130, 560).Floating().Lit("#2B2F55");
        // The pale oval is the torch's light, 760 by 620, and must stay behind the 560 shadow. The
        // full picture comes at the same place and size, so the shadow seems to be lit up. The
        // extras follow it and lie on top, placed on the page and not on the thing: the table's
        // shoes are at -190 and 190.
        return Page(place,
            Oval(0, 130, 760, 620, "#FFF7D6D0"),
            shadow,
            Friend("robot", -780, Pose.Ask, .85f, -430),
            Friend("fox", 790, Pose.Hold, .85f, -430, "🔦", "spy's hat"),
            Later("right", AsOne([new Instead { of = shadow }, Pic(thing, 0, 130, 560).Floating(), .. then])));
    }

    // What the customers buy lies on the counter, and their prices hang below it.
    static Node MoonShop()
    {
        // The price moves with its goods: the tag is 230 to the right of their middle and 100
        // below it. Half of the picture is 165, so the tag's middle lies just outside it.
        static Node Priced(Sprite thing, string price, float x) => AsOne(Pic(thing, x, 190, 330).Floating(), PriceTag(price, x + 230, 90, 130));
        // A banknote with its worth written on it, for the questions where somebody pays. The
        // amount is only a text, so it has to be kept in step with the spoken line by hand.
        static Node Note(string worth, float x) => AsOne(Box(x, 180, 430, 230, 26, "#8FD9A0", "#5FB878"), Oval(x, 180, 190, 190, "#DFF7E4"), Text(worth, 110, x, 180, 400, weight: 800));
        (string Line, string Answer, Node Goods)[] asked =
        [
            ("A lollipop is one dollar, and a potato is three. What do you pay?", "4", AsOne(Priced("🍭", "$1", -390), Priced("🥔", "$3", 260))),
            ("Four dollars, please! You give ten. What's your change?", "6", AsOne(Priced("🛍️", "$4", -390), Note("$10", 330))),
            ("Five dollars for cereal, four for sugar! What's the total?", "9", AsOne(Priced("cornflakes", "$5", -390), Priced("sugar-bowl", "$4", 260))),
            ("The blouse is eighteen dollars, and Mei gives twenty. What's her change?", "2", AsOne(Priced("👚", "$18", -390), Note("$20", 330))),
            ("Two banknotes: a ten and a one. How much is that?", "11", AsOne(Note("$10", -290), Note("$1", 290))),
        ];
        // The tags are the same for all questions, and each is the answer to one of them. The
        // answers are compared as text, so they're written here without the dollar sign, just as
        // in asked.
        string[] prices = ["2", "4", "6", "9", "11"];
        // The tags stay while the goods change from question to question, so the goods can't be
        // part of fixed scenery. The part gets them separately, in the group filled next.
        var part = new TestOneTapPart2 { isRelated = true };
        // One child for each question, in the order of asked, wrapped in Later so that they don't
        // all lie on the counter at once. It has to be set before LooksFor, whose list below
        // places this same group on the page.
        part._relatedParent = Group("goods", 0, 0, 0, 0, asked.Select(a => Later(a.Goods)));
        // Robot and Fox come before plank and counter and so stand behind them, and the goods come
        // last, in front. The lines and answers at the end are taken from asked again, in the same
        // order as the goods.
        return part.LooksFor(Place.Space,
                [
                    Sky(),
                    Oval(0, -300, 2300, 900, "#FFE58A", "#F5BE45"),
                    Friend("robot", -800, Pose.Stand, .8f, -60),
                    Friend("fox", 790, Pose.Stand, .75f, -60, wears: "spy's hat"),
                    Plank(0, -20, 1960, 70),
                    Box(0, -310, 1960, 520, 0, "#F3B27A", "#D98F58"),
                    part._relatedParent,
                ],
                [.. prices.Zip(SideBySide(5, 372), (price, x) =>
                {
                    // Makes a new tag at each call, because the one that waits and the one that
                    // bobs after the tap are two nodes.
                    Node Tag() => AsOne(Box(x, -215, 340, 250, 40, "#FFF8E8", "#F6E3BC"), Text($"${price}", 150, x, -215, 330, weight: 800));
                    // The tag's name is the bare number that is compared with the answer. After a
                    // right tap the tag bobs and two coins jump near Fox, who stands at 790. The
                    // second coin starts at .4 and not at .1, so they don't move as one.
                    return Playing(price, x, -215, 340, 250, Tag(), Tag().Bobs(0, 50, .1f), Pic("🪙", 690, 30, 130).Floating().Bobs(0, 170, .1f), Pic("🪙", 820, 30, 130).Floating().Bobs(0, 170, .4f));
                })],
                [.. asked.Select(a => (a.Line, a.Answer))])
            .Opens(("robot happy", "Welcome to the moon shop! The cheese is sold out. How many dollars?", Page(Place.Space,
                Sky(),
                Oval(0, -520, 2300, 800, "#FFE58A", "#F5BE45"),
                Friend("fox", -520, Pose.Hold, 1.15f, -420, "🪙", "spy's hat").Floating(),
                Flat("post", 20, 0, 30, 560, "#B07A4C", 12),
                Flat("post", 740, 0, 30, 560, "#B07A4C", 12),
                Friend("robot", 380, Pose.Shrug, .95f, -330).Floating(),
                Box(380, -240, 800, 240, 20, "#F3B27A", "#D98F58"),
                Plank(380, -110, 840, 50),
                // Only a few crumbs are left.
                Pic("🍽️", 590, -60, 240).Floating(),
                AsOne(Awning(380, 330, 820, 8, Color.Red)))));
    }

    // The thief's bags are open.
    static Node OfOneKind()
    {
        (string Line, Place Where, (string Name, Sprite Picture)[] Right, (string Name, Sprite Picture)[] Others)[] asked =
        [
            ("What can you find with the dairy food?", Place.Kitchen,
                [("milk", "🥛"), ("cheese", "🧀"), ("butter", "🧈")],
                [("apple", "🍎"), ("fish", "🐟"), ("bread", "🍞")]),
            ("Which three are furniture?", Place.LivingRoom,
                [("sofa", "🛋️"), ("armchair", "armchair"), ("table", "table")],
                [("cow", "🐄"), ("car", "🚗"), ("lollipop", "🍭")]),
            ("What's stationery?", Place.Classroom, [("pencil", "✏️"), ("ruler", "📏"), ("rubber", "rubber")], [("spoon", "🥄"), ("sock", "🧦"), ("drum", "🥁")]),
            ("What does an orchestra need?", Place.Theatre,
                [("violin", "🎻"), ("trumpet", "🎺"), ("drum", "🥁")],
                [("snorkel", "🤿"), ("saw", "🪚"), ("pillow", "pillow")]),
            ("Which three are jobs?", Place.Street,
                [("chef", Doing("👨🏻‍🍳", Pose.Cheer)), ("firefighter", Doing("👨🏻‍🚒", Pose.Wave)), ("astronaut", Doing("👩🏻‍🚀", Pose.Cheer))],
                [("dove", "🕊️"), ("planet", "Saturn"), ("cushion", "cushion")]),
        ];
        // Each answer is the names of the three right things with commas between them, such as
        // "sofa,armchair,table", so they must match the names given to the things on the pages.
        // Both delays are far longer than the flight into the sack. If that gets slower, look at
        // them again.
        var part = new ThreeOfAKind { m_Answer = [.. asked.Select(a => string.Join(',', a.Right.Select(r => r.Name)))], tapDelay = 1.8f, correctDelay = 1.8f };
        // Mixes right and wrong by fixed places: the right ones are second, third and sixth. For
        // the dairy food that gives apple, milk, cheese, fish, bread, butter. Each question needs
        // three of both kinds, or an index throws.
        Node[] pages = [.. asked.Select(a =>
        {
            (string Name, Sprite Picture)[] things = [a.Others[0], a.Right[0], a.Right[1], a.Others[1], a.Others[2], a.Right[2]];
            // The rows are centred on -350, like the plank, which leaves the right side to the
            // sack. A found thing shrinks and moves to 690, 180, just above the sack's upper edge
            // at -130 + 300 = 170. If the sack is moved, that target has to go with it.
            return Page(a.Where,
            [
                Raised(new(a.Where)),
                Pic("sack", 690, -130, 600),
                Plank(-350, -68, 1230, 40),
                .. things.Zip(InRows(6, 3, 400, 290, -350, -40), (thing, at) => Thing(thing.Name, thing.Picture, at.X, at.Y, 310, found => found.Grows(.6f, .1f, .5f).Moves(690, 180, .1f, .5f)).Calls(part.OnCardClick)),
            ]);
        })];
        // Picks the things out of the scenery by their "right" child, page after page in the order
        // of the questions. Only direct children are seen, so things mustn't be wrapped in a
        // group.
        part.CardList = [.. pages.SelectMany(page => page.Children.Where(thing => thing.Child("right") is not null))];
        // The part already has its answers and cards here. Lines and pages come from the same
        // table, so the first line belongs to the first page.
        return Asked(part, [.. asked.Select(a => a.Line)], Own(part, pages))
            .Opens(("fox proud", "Here are the thief's bags! Three things always belong together.", Page(Place.Cave,
                Friend("fox", -430, Pose.Hold, 1.4f, -430, "🔦", "spy's hat"),
                Pic("sack", 200, -170, 480),
                Pic("sack", 620, -190, 420).Wobbles(9, .4f).Wobbles(9, 1.2f))));
    }
}
