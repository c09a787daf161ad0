/*
 * Sets up a drag game of ten questions: each line tells where a house belongs, and the player
 * takes the house from a shelf to one of four plots. V8 puts the scene together and hands the data
 * to a C6_L12_V8 part. The index in orders ties everything together: Built draws the street for
 * that question, inside holds the reply page for it, and the closing town puts up its house again.
 * Names are the other link, since House must be a name known to V8's houses and to Standing, and
 * Side must be a name in plots.
 */
namespace Kestova.Camps;

// Mouse builds a town, two houses in each street, and in the end all their windows are lit.
public sealed partial class C6_L12
{
    /// <summary>
    /// The road's x lies midway between the plots that face each other: bench and clock average
    /// -145, tree and fountain -155. That is what makes "opposite" true, so moving the road alone
    /// breaks it, because plots and landmarks have x values of their own.
    /// </summary>
    const float TownStreet = -150;

    /// <summary>Four plots at each street, two near and two far, and what stands beside them.</summary>
    static readonly (string Name, float X, float Foot, float Size)[] plots = [("bench", -700, -335, 450), ("clock", 410, -335, 450), ("tree", -430, 62, 300), ("fountain", 120, 62, 300)];

    /// <summary>What a question builds, and where.</summary>
    static readonly (string Line, string House, string Side)[] orders =
    [
        ("The shop is near me, on the left.", "shop", "bench"), ("The cinema is far away, next to the tree.", "cinema", "tree"),
        ("Put the bank opposite the bench.", "bank", "clock"), ("The hospital is far away, on the right.", "hospital", "fountain"),
        ("The station is opposite the fountain.", "station", "tree"), ("Go straight ahead! The post office is at the far end, on the right.", "post office", "fountain"),
        ("I can read the clock from here. The new bank is beside it.", "bank", "clock"), ("Another cinema, please! Near me, and with a bench.", "cinema", "bench"),
        ("The new hospital isn't on the right, and it isn't near.", "hospital", "tree"), ("I need bread. \"It's far away, on the right!\" says Owl.", "shop", "fountain"),
    ];

    // A street with what has been built there before this question.
    static Node Built(int question)
    {
        // Two questions share a street, so questions 0 and 1 give street 0, and 8 and 9 give
        // street 4. Five streets are listed below, and an eleventh order would index past them and
        // throw.
        var street = question / 2;
        var (land, near, far, tree, guest) = new (Backdrop, Color, Color, Sprite, Sprite)[]
        {
            (new(Place.Hills), "#A9E27C", "#6FC455", "🌳", "🐑"), (new(Place.Beach), "#FBE7B4", "#F0CF8C", "🌴", "⛱️"), (new(Place.Hills, Mood.Evening), "#E3B565", "#BE8748", "autumn tree", "🎃"),
            (new(Place.Mountains, Mood.Night), "#3F7D68", "#2C5E50", "🌳", "🐇"), (new(Place.Hills, Mood.Night | Mood.Snow), "#C9D6F2", "#8FA0CF", "winter tree", "⛄"),
        }[street];
        // Fills one plot. On an even question all four plots are empty; on an odd one the house of
        // the question before stands on its Side. For question 3 that is the bank of orders[2], on
        // the clock plot. The two orders of a street therefore need different sides, or the second
        // house would find its plot taken.
        Node On(string name)
        {
            // First throws for a name that isn't in plots, so a new landmark needs its entry there
            // before it is used here.
            var (_, x, foot, size) = plots.First(plot => plot.Name == name);
            return question % 2 == 1 && orders[question - 1].Side == name ? Standing(orders[question - 1].House, x, foot, size, street < 2 ? Mood.Day : Mood.Evening) : Plot(x, foot, size);
        }
        // The far plots come before the near ones, so that near houses lie in front. Each landmark
        // stands close to the plot that bears its name: the clock's post is at x 165 and its plot
        // at 410, the tree at -690 and its plot at -430.
        return AsOne(
            Landscape(land, 1.2f, 0, 30), Oval(TownStreet, -330, 3000, 1200, near, far), Long(TownStreet),
            Pic(tree, -690, 230, 360), Pic("⛲", 370, 185, 250), Pic(guest, 575, 165, 200), On("tree"), On("fountain"), On("bench"), On("clock"),
            Bench(-730, -320, .3f), Box(165, -210, 18, 270, 6, "#6B4A5E", "#4A3348"), Clock(3, 0, 165, -60, 150));
    }

    // The road reaches to the far end.
    static Node Long(float x) => AsOne(
        Cut("M -34 -262 L 34 -262 L 400 560 L -400 560 Z", 0, "#E3E9F1").At(x, 0), Cut("M -24 -262 L 24 -262 L 330 560 L -330 560 Z", 0, "#8D97AB").At(x, 0),
        AsOne(new[] { (-220, -180), (-130, -70), (0, 90), (190, 320) }.Select(line => Cut($"M -6 {line.Item1} L 6 {line.Item1} L 9 {line.Item2} L -9 {line.Item2} Z", 0, "#FFFFFFC0").At(x, 0))));

    /// <summary>
    /// Turns a name from orders into a house standing at foot. "shop" has to be translated to
    /// MainStreet.Bakery, while any name without a case goes to MainStreet as it is. The station
    /// comes from Houses, which gets no hour, so hour changes nothing there. Mind the order of
    /// arguments, which differs between the two calls.
    /// </summary>
    static Node Standing(string house, float x, float foot, float size, Mood hour) => house switch
    {
        "station" => Houses.House("station", x, size, foot),
        "shop" => MainStreet.House(MainStreet.Bakery, x, size, hour, foot),
        _ => MainStreet.House(house, x, size, hour, foot),
    };

    // Here a house is missing.
    static Node Plot(float x, float foot, float size) => AsOne(
        Cut("M -250 40 L 250 40 L 200 -90 L -200 -90 Z", 16, "#FFF3DC", "#D9B07C").Sized(size / 500).At(x, foot), Pic("🚧", x, foot + size * .32f, size * .5f));

    /// <summary>
    /// The order of houses matters: the first three, bank, cinema and hospital, lie on the shelf at
    /// the start, and the position within each three gives the height. Each name serves as node
    /// name, as card identifier and as the first half of an answer.
    /// </summary>
    public Node V8()
    {
        (string Name, Sprite Picture)[] houses =
        [
            ("bank", MainStreet.Front(MainStreet.Bank)), ("cinema", MainStreet.Front(MainStreet.Cinema)), ("hospital", MainStreet.Front(MainStreet.Hospital)),
            ("post office", MainStreet.Front(MainStreet.PostOffice)), ("shop", MainStreet.Front(MainStreet.Bakery)), ("station", "station"),
        ];
        // This same empty group is given to the part as the parent for dragged things and is also
        // placed in the scene, after the shelf and its houses, so what is put into it lies in
        // front of them.
        var fresh = Group("fresh houses", 0, 0, 0, 0);
        // Three lie there at a time, so that they are large.
        Node House(int i) => Group(houses[i].Name, 820, 255 - i % 3 * 265, 240, 240,
            new Shape { Color = Color.Clear }, new Node("picture") { With = { new Picture(houses[i].Picture) { Touchable = false } } }.Fill(), WrongSign(120));
        // House(i) is called anew for the store and for the shelf, so the two lists never share a
        // node. Both have six entries in the order of houses. With i % 3 the heights are 255, -10
        // and -275, and so entries 0 and 3 have the same spot; that is why only the first three
        // aren't wrapped in Later.
        var part = new C6_L12_V8
        {
            DragParentTrans = fresh,
            DragItemTranStore = [.. houses.Select((_, i) => Later(House(i)))],
            dragItemList = [.. houses.Select((_, i) => i < 3 ? House(i) : Later(House(i)))],
            threeAtOnce = true,
        };
        // One card for each house, in the same order as the two node lists above.
        part.dragItems = [.. houses.Select(h => new Card { _identifier = h.Name })];
        // A plot is stored by its foot, but a group is placed by its centre, hence half the size
        // on top: the bench slot sits at -335 + 225 = -110, and the tree slot at 62 + 150 = 212.
        PlacesFor(part, [.. plots.Select(plot => Group(plot.Name, plot.X, plot.Foot + plot.Size / 2, plot.Size, plot.Size, new Shape { Color = Color.Clear }))]);
        // The answer joins card and slot with a comma, as in "shop,bench", so neither name may
        // contain a comma itself.
        part.problems = [.. orders.Select(o => Ask(o.Line, $"{o.House},{o.Side}"))];
        // Snail is always there before her.
        static Node Snail(float x, float size = 1, float y = -430) => Friend("snail", x, size: size, y: y);
        (string Line, Node Page)[] inside =
        [
            ("Warm bread! But Snail has the biggest loaf.", View(Place.Shop, 1.4f, 0, 40, Mouse(-400, Pose.Hold, 1.3f, holds: "🥐"), Snail(350, 1.3f), Pic("🥖", 330, 60, 560).Comes(.3f))),
            ("Oh no! It's a film about cats.", Film(new(Place.Hills), Pic("🐈", 0, -20, 520).Grows(1.25f, .2f, 1.6f)).With(Mouse(-640, Pose.Head, 1.15f).Feels(Feeling.Scared), Snail(640, 1.15f))),
            ("Good night, little coin!", View(Place.Room, Mood.Evening, 1.5f, 200, 40, Pic("🛏️", 230, -110, 800), Pic("🪙", 100, -30, 230), Mouse(-420, Pose.Hush, 1.3f).FacingRight(), Pic("💤", 260, 230, 200).Comes(.5f))),
            ("Achoo! Where is the doctor?", View(Place.Hospital, 1.4f, -200, 40, Mouse(-300, Pose.Sneeze, 1.5f).FacingRight(), Pic("💨", 150, 0, 330).Comes(.1f), Friend("👩🏻‍⚕️", 420, Pose.Fall, .9f, -300).Floating().Moves(650, -120, .1f, 1))),
            ("All aboard! Snail is driving today.", View(Place.Station, Mood.Evening, 1.4f, 0, 40, Pic("🚂", -160, -60, 900).Floating().Moves(0, -60, .3f, 3), Friend("snail", 70, size: .8f, y: 110).Moves(230, 110, .3f, 3), Mouse(660, Pose.Head, 1.15f).Feels(Feeling.Worried))),
            ("Who wants to go by post? Snail does!", View(Place.Room, Mood.Evening, 1.5f, -200, 40, AsOne(SideBySide(3, 300).Select((x, i) => Pic(i == 1 ? "✉️" : "📦", x - 300, 230, 220))), Plank(-300, 110, 960, 40), Friend("bear", -330, Pose.Wave, 1, -330, wears: "peaked-cap"), Table(-300, -440, 900, 240, "#8ED6A8"), Pic("📦", 560, -170, 560).Floating(), Friend("snail", 560, size: 1.1f, y: 40)).Bare()),
            ("The bank opens at nine. It's only eight!", MainStreet.Crossing(Mood.Evening, MainStreet.Corner(1, MainStreet.Bank, Mood.Evening), MainStreet.Corner(-1, MainStreet.Cottage, Mood.Evening), Clock(8, 0, 0, 170, 430), Mouse(330, Pose.SitOnTheGround, 1.3f).Feels(Feeling.Bored), Snail(-330, 1.1f))),
            ("<by=snail>Shh! She's asleep, and the film is just starting.", Film(new(Place.Space), Pic("🧀", 0, 60, 330).Turns(180, .1f, 5), Pic("🚀", 330, -60, 300)).With(Mouse(-330, Pose.Sleep, 1.6f, -330), Pic("💤", -160, 130, 230), Snail(640, 1.15f).Feels(Feeling.Yummy))),
            ("A headache? The doctor has a hug for that.", View(Place.Hospital, Mood.Night, 1.4f, 0, 40, Together("mouse", Pose.Hug, "👩🏻‍⚕️", 0, 1.3f, -440), Pic("❤️", 400, 260, 230).Comes(.5f))),
            ("The last loaf! Half for me, and half for Snail.", View(Place.Shop, Mood.Night, 1.6f, 0, 40, Mouse(-400, Pose.Eat, 1.4f, holds: "🥖").FacingRight(), Snail(330, 1.4f).Feels(Feeling.Yummy), Pic("🥖", 250, -330, 300))),
        ];
        (part.replies, part.replyClips) = ([.. inside.Select(i => i.Line)], Spoken(inside.Select(i => i.Line)));
        // The streets come first, as the ground under slots and shelf, and the reply pages last,
        // to cover everything. In the closing view Zip stops at the shorter side: six places take
        // orders 0 to 5 and four more take orders[6..]. A further order would be left out there
        // without any error.
        return WithCounter(
            On(Place.Hills,
                Scene(part,
                [
                    WithEachQuestion(orders.Select((_, question) => Built(question))),
                    .. part.slotItemList,
                    Back(TownStreet, 1.15f, -395),
                    Panel("shelf", 820, -10, 264, 830, "#FFF6E0"),
                    .. part.DragItemTranStore,
                    .. part.dragItemList,
                    fresh,
                    Named("inside", AsOne(inside.Select(i => Later(i.Page)))),
                ])),
            part,
            View(Place.Hills, Mood.Night, 1.2f, 0, 30, new Confetti(), Flat("lawn", 0, -220, 2000, 700, "#2C5E50", 0),
                Firework(-420, 410, 250, "#FF8FB0", .3f), Firework(330, 430, 250, "#7FE0FF", .9f), Firework(-60, 440, 250, "#FFE27A", 1.5f),
                // All ten houses that were built.
                AsOne(SideBySide(6, 318).Zip(orders, (x, order) => Standing(order.House, x, 60, 300, Mood.Evening))), AsOne(new[] { -770, -390, 390, 770 }.Zip(orders[6..], (x, order) => Standing(order.House, x, -310, 370, Mood.Evening))),
                Mouse(-40, Pose.Dance, 1.3f), Friend("snail", 200, size: .75f, y: -430))).Ends("mouse", "What a nice town! And I know the way.");
    }
}
