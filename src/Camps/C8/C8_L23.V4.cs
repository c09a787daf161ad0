/*
 * Tells how Gull minds a counter full of lost things, then asks five times who the owner is. V4
 * joins both halves: its own six scenes, and the pages Owners makes with ChangingPlace.OnPages.
 * Counter, Lost and Octopus all reckon their height from top, which keeps things and arms on the
 * counter's edge. Pieces listed later lie in front, so Counter follows whoever stands behind it
 * and comes before what lies on it.
 */
namespace Kestova.Camps;

// Gull looks after whatever was lost, and finds out whose it is.
public sealed partial class C8_L23
{
    // Her counter is nearest to us.
    static Node Office(params IEnumerable<IPiece?> with) => Office(Mood.Day, 0, with);

    static Node Office(Mood hour, float x, params IEnumerable<IPiece?> with) => View(Place.Shop, hour, 1.5f, x, 60, with);

    /// <summary>
    /// Raising this lifts the counter, the things from Lost, the octopus and the pile of letters
    /// together. Lost adds .46 of the size, so a thing of 360 has its middle at -164.4 and one of
    /// 460 at -118.4. Pieces with a y of their own, such as the wet socks at 170, have to be moved
    /// by hand.
    /// </summary>
    const float top = -330;

    static Node Counter() => TableEdge(top, "#5FB6C9");

    // It stands on the counter.
    static Node Lost(Sprite thing, float x, float size) => Pic(thing, x, top + size * .46f, size).Floating();

    /// <param name="stares">Something has frightened her.</param>
    static Node Clerk(float x, bool toTheRight = false, bool stares = false, float size = 920)
    {
        // She is put together round 0, 0, so that cap and eye keep their places on her head when
        // the whole is mirrored. Each offset is a share of size: at 920 the cap is at -138, 469.2.
        // Without stares the third piece is null and no eye is laid over the picture.
        var gull = AsOne(Pic(Gull, 0, 0, size), Pic("peaked-cap", -size * .15f, size * .51f, size * .27f),
            stares ? AsOne(Oval(-size * .21f, size * .33f, size * .13f, size * .15f, Color.White).Edged(6, Color.Ink), Oval(-size * .22f, size * .33f, size * .05f, size * .06f, Color.Ink)) : null);
        // Mirroring comes before At, so x means the same place whichever way she looks.
        return (toTheRight ? gull.Mirrored() : gull).At(x, -130);
    }

    // It worries no more.
    static Node Smile() => AsOne(
        Oval(0, 0, 76, 88, "#FC8F5C", "#E9765A"), Pill("brow", -53, 163, 70, 30, "#FE9865").Turned(24), Pill("brow", 91, 146, 74, 32, "#FA875A").Turned(-30),
        Cut("M -52 -20 Q 0 -6 52 -20 Q 44 44 0 46 Q -44 44 -52 -20 Z", 6, "#9E2B4E", "#7A1F3C"), Oval(0, -30, 46, 24, "#FF7F9A"));

    // So many of its arms have a sock.
    static Node Octopus(float x, int socks, float size = 900) => AsOne(
        [
            Pic("octopus gasps", x, top + 30 + size * .3f, size),
            .. new[] { (-.31f, .19f, 0f), (.36f, .12f, 0), (-.4f, -.07f, 0), (-.25f, -.06f, 0), (.14f, -.11f, 0), (.41f, -.17f, 0), (-.12f, -.25f, 180), (.12f, -.25f, 180) }.Take(socks)
                .Select(arm => Pic(Sock, x + arm.Item1 * size, top + 30 + (.3f + arm.Item2) * size, size * .17f).Turned(180 - arm.Item3)),
            socks == 8 ? Smile().At(x - 20, -43) : null,
        ]);

    /// <summary>
    /// Office is fixed at 1.5, so the closer scenes call View themselves with 1.7 or 1.9. In the
    /// night scene the web is listed first, to hang behind Gull. The seven letters climb from -220
    /// to 200 in steps of 70, each 8 further right than the last, with every second one 40 further
    /// still.
    /// </summary>
    public Node V4() => Voiced(SteppedTale.Then(new Intro_C8_L23_V4(), Owners(),
        ("rabbit", "I'm Gull, and I look after lost things.",
            Office(Clerk(0), Counter(), Lost("🧤", -640, 360), Lost("☂️", 640, 460))),
        ("rabbit", "Wet socks came in the post.",
            Office(Clerk(-300, toTheRight: true), Counter(), Lost("open-box", 500, 470), Pic("🧦", 500, 170, 430).Bobs(0, 40, .2f), Pic("💧", 360, 0, 110), Pic("💧", 660, 20, 110))),
        ("rabbit", "I opened a box, and a tooth bit me!",
            View(Place.Shop, Mood.Evening, 1.7f, 0, 60, Clerk(300, stares: true), Counter(), Lost("open-box", -620, 470), Pic(Spike, -130, 120, 260).Turned(70).Wobbles(10, .2f))),
        ("rabbit", "Then I got a hat, and the hat said: cheep!",
            View(Place.Shop, Mood.Day, 1.9f, -300, 60, Clerk(-330, toTheRight: true, stares: true), Counter(), Lost(Eggs, 500, 620).Wobbles(6, .3f))),
        ("rabbit", "I wrote to everybody, and I waited.",
            View(Place.Shop, Mood.Night, 1.5f, 0, 60, [Pic("🕸️", -480, 40, 420), Clerk(-160), Counter(), .. Enumerable.Range(0, 7).Select(i => Pic("✉️", 560 + i % 2 * 40 + i * 8, top + 110 + i * 70, 360))])),
        ("rabbit", "Ding! Somebody answered.",
            View(Place.Shop, 1.7f, 300, 60, Clerk(-330, toTheRight: true, stares: true), Counter(), Lost("🛎️", 480, 560).Wobbles(8, .1f)))));

    // Whoever isn't the owner tries it on.
    static Node Customer(string name, Node who, Sprite lost, params IEnumerable<IPiece?> found)
    {
        // The spot takes its x from the figure, so a caller gives the place once. At 500 wide,
        // spots 620 apart leave 120 between them.
        var spot = Spot(name, who.Position.X, 0, 500, 720, who, found);
        // Counted from the spot's own middle, hence 0 for every customer.
        spot["wrong"].Add(Pic(lost, 0, 290, 260));
        return spot;
    }

    static Node Owners()
    {
        const float left = -620, middle = 0, right = 620;
        // Both socks are joined in one node, so that a single Instead can refer to the pair. Its
        // of must be the same node that lies in the scene, which is why socks and hat are made
        // before the pages.
        Node socks = AsOne(Lost(Sock, 400, 210), Lost(Sock, 530, 210)), tooth = Lost(Spike, -310, 320), hat = Lost(Eggs, 310, 400);
        // Octopus(-150, 0) takes no socks and Octopus(-150, 8) takes all eight, the only count
        // that also adds the smile. Her first sock lands at x -150 - 279 = -429 and y -300 + 441 =
        // 141. Her spot follows Counter, so her arms lie over its edge, and its 740 width just
        // fits between the neighbours, who are moved out to -790 and 790. The chicks appear at x
        // 310, where the hat was.
        return ChangingPlace.OnPages(new C8_L23_V4_quiz(), Place.Shop, "rabbit",
            new("Two socks are here. Who needs six more?", "octopus", Office(
                Customer("snail", Friend("snail", -790, size: 1.25f, y: Feet), Sock), Customer("penguin", Friend("🐧", 790, size: 1.2f, y: Feet), Sock), Counter(),
                Spot("octopus", -130, 0, 740, 640, Octopus(-150, 0), Octopus(-150, 8), new Instead { of = socks }), socks), "Now all eight feet are warm."),
            new("Ouch! She's green, and she lost a tooth. Who is she?", "crocodile", Office(Mood.Day, 420,
                Customer("crocodile", Friend("🐊", left, size: 1.8f, y: Feet), Spike, Friend("🐊", left, Pose.Laugh, 1.8f, Feet), Pic("🪥", -400, -30, 330).Mirrored().Wobbles(14, .1f)),
                Customer("wolf", Friend("🐺", middle, size: 1.8f, y: Feet), Spike), Customer("tiger", Friend("🐯", right, size: 1.8f, y: Feet), Spike), Counter(), tooth), "Brush it first, please!"),
            new("She says cluck, and she laid eggs in this hat. Who is she?", "hen", Office(Mood.Evening, -420,
                Customer("duck", Friend("duck", left, size: 1.7f, y: Feet), Eggs), Customer("goose", Friend("🪿", -60, size: 1.6f, y: Feet), Eggs),
                Customer("hen", Friend("🐔", 660, size: 1.7f, y: Feet), Eggs, Friend("🐔", 310, Pose.Sit, 1.1f, -70).Floating().Feels(Feeling.Happy), Lost(Chicks, 310, 420), new Instead { of = hat }),
                Counter(), hat), "She only sat down for a minute."),
            new QuestionPage("He waited on the shore for a year. Who is he?", "frog", Office(Mood.Evening, 0,
                Customer("crab", Friend(Crab, left, size: 1.8f, y: Feet), "🔭"), Customer("frog", Frog(middle, size: 1.4f, y: Feet), "🔭"),
                Customer("squid", Friend(Squid, right, size: 1.7f, y: Feet), "🔭"), Counter(), Lost("🔭", 330, 300)), "Is that a ship? No, it's his thumb!").Then(HisThumb()),
            new("Who opened my bottle? I can see the cork!", "seal", Office(Mood.Night, 420,
                Spot("dolphin", left, 0, 500, 720, AsOne(Pic("🔔", left + 215, -60, 260), Friend("🐬", left, Pose.Hold, 1.7f, Feet))),
                Spot("turtle", middle, 0, 500, 720, AsOne(Pic("🪶", middle + 215, -60, 260), Friend(Turtle, middle, Pose.Hold, 1.7f, Feet))),
                Spot("seal", right, 0, 500, 720, AsOne(Pic("cork", right + 215, -60, 260), Friend("🦭", right, Pose.Hold, 1.6f, Feet)),
                    Friend("🦭", right, Pose.Cheer, 1.6f, Feet), Pic("cork", right, 330, 200).Bobs(0, 100, .1f, .3f).Bobs(0, 100, .9f, .3f)),
                Counter(), Lost(Glass, -236, 400)), "He can't stop playing with it."));
    }

    // One looks through his telescope.
    static Node HisThumb() => View(Place.Sea, 1.6f, 0, 60,
        Pic(Dyed("👍", "#5CC77A"), 30, -60, 720).Floating(),
        Stroke("M 0 -780 A 780 780 0 1 1 -1 -780 Z", 700, "#1B1E33"));
}
