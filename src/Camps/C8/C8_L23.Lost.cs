/*
 * Builds the tale of the things Gull keeps, and five questions about who owns one of them. V4
 * hands six told scenes and the pages from Owners to SteppedTale.Then. Owners gets its spots from
 * Customer, or straight from Spot where nobody tries the thing on. A scene lists its pieces from
 * back to front: figures, then Counter, then whatever lies on it. Friends in the shop stand at
 * foot, so changing it moves tale and quiz together.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Gull looks after whatever was lost, and finds out whose it is.
public sealed partial class C8_L23
{
    // Her counter is nearest to us.
    static Node Office(params IEnumerable<IPiece?> with) => Office(Mood.Day, 0, with);

    static Node Office(Mood hour, float x, params IEnumerable<IPiece?> with) => View(new(Place.Shop, hour), 1.5f, x, 60, with);

    static Node Counter(float y = -230) => TableEdge(y, "#5FB6C9");

    /// <summary>
    /// The cap is placed by her size, so it stays on her head when size changes: at 860 it sits 129
    /// left of her middle and 438.6 above it, 232.2 wide.
    /// </summary>
    static Node Clerk(float x, float size = 860, float y = -90) => AsOne(Pic(Gull, x, y, size).Floating(), Pic("peaked-cap", x - size * .15f, y + size * .51f, size * .27f).Floating());

    const float foot = -400;

    /// <summary>
    /// The letters form a leaning pile: x swings between 560 and 590 while y climbs by 80, from
    /// -130 to 270. They are spread into a collection because single pieces stand before and after
    /// them.
    /// </summary>
    public Node V4() => Voiced(SteppedTale.Then(new Intro_C8_L23_V4(), Owners(),
        ("rabbit", "I'm Gull, and I look after lost things.",
            Office(Clerk(0), Counter(), Pic("🧤", -560, -90, 300).Floating(), Pic("☂️", 560, -60, 400).Floating())),
        ("rabbit", "Wet socks came with the post.",
            Office(Clerk(-260), Counter(), Pic("open-box", 500, -60, 430).Floating(), Pic("🧦", 500, 250, 400).Floating().Bobs(0, 40, .2f), Pic("💦", 740, 100, 200).Floating())),
        ("rabbit", "I opened a box, and a tooth bit me!",
            View(new(Place.Shop, Mood.Evening), 1.7f, 0, 60, Clerk(360), Counter(), Pic("open-box", -560, -60, 430).Floating(), Pic("🦷", -130, 110, 380).Floating().Bobs(-60, 40, .2f, .3f), Pic("💥", -30, 330, 200).Floating().Comes(.5f))),
        ("rabbit", "Then I got a hat, and the hat said: cheep!",
            Office(Clerk(-260), Counter(), Pic(Hat, 460, 70, 620).Floating().Wobbles(6, .3f))),
        ("rabbit", "I wrote to everybody, and I waited.",
            View(new(Place.Shop, Mood.Night), 1.5f, 0, 60, [Clerk(-100), Counter(), .. Enumerable.Range(0, 6).Select(i => Pic("✉️", 560 + i % 2 * 30, -130 + i * 80, 330).Floating()), Pic("🕸️", -700, 200, 330).Floating()])),
        ("rabbit", "Ding! Somebody answered.",
            Office(Friend("🐙", -560, Pose.Wave, 1.5f, foot), Friend("🐊", 0, Pose.Wave, 1.5f, foot), Friend("🐔", 560, Pose.Wave, 1.5f, foot), Counter(), Pic("🛎️", 290, -110, 300).Floating().Wobbles(8, .1f)))));

    // Whoever isn't the owner tries it on.
    static Node Customer(string name, Node who, Sprite lost, params IEnumerable<IPiece?> found)
    {
        var spot = Spot(name, who.Position.X, 60, 500, 640, who, found);
        // The x is 0 for each customer because it counts from the spot, while the pictures in
        // found use places on the page, such as left + 40. Spot has to supply the "wrong" child
        // first.
        spot["wrong"].Add(Pic(lost, 0, 230, 260).Floating());
        return spot;
    }

    static Node Owners()
    {
        // These must stay constants: Octopus is a static local function and could not use a plain
        // local variable.
        const float left = -590, middle = 0, right = 590;
        // On its arms and on its head.
        static Node Octopus(int pairs) => AsOne([Friend("🐙", middle, Pose.Wave, 1.5f, foot), .. new (float X, float Y)[] { (-270, 110), (0, 210), (230, -70), (60, -150) }.Take(pairs).Select(at => Pic("🧦", middle + at.X, at.Y, 210).Floating())]);
        // The height follows the size, so big and small things rest on the counter at one level:
        // 270 gives y -113.1 and 320 gives -89.6.
        static Node Lost(Sprite thing, float x = -295, float size = 270) => Pic(thing, x, size * .47f - 240, size).Floating();
        // Each is made once and used twice, on the counter and as the node that Instead refers to.
        // A second call to Lost would give Instead another node than the one on show.
        Node socks = Lost("🧦"), tooth = Lost("🦷"), hat = Lost(Hat, 295, 320);
        // The second text of a page must equal the name of one of its spots. Octopus(3) shows
        // three pairs, the six socks asked about, and Octopus(4) adds the fourth for eight. The
        // frog's page names its type because Then is called on it.
        return ChangingPlace.OnPages(new C8_L23_V4_quiz(), Place.Shop, "rabbit",
            new("Two socks are here. Who wears the other six?", "octopus", Office(
                Customer("snail", Friend("snail", left, size: 1.5f, y: foot), "🧦"), Spot("octopus", middle, 60, 560, 640, Octopus(3), Octopus(4), new Instead { of = socks }),
                Customer("penguin", Friend("🐧", right, size: 1.4f, y: foot), "🧦"), Counter(), socks), "Now all eight feet are warm."),
            new("Ouch! Who lost a tooth, and has ninety more?", "crocodile", Office(Mood.Day, 420,
                Customer("crocodile", Friend("🐊", left, Pose.Cheer, 1.5f, foot), "🦷", Friend("🐊", left, Pose.Laugh, 1.5f, foot), Pic("🪥", left + 40, -130, 330).Floating().Wobbles(14, .1f), new Instead { of = tooth }),
                Customer("hen", Friend("🐔", middle, size: 1.5f, y: foot), "🦷"), Customer("worm", Friend("🪱", right, size: 1.5f, y: foot), "🦷"), Counter(), tooth), "Brush it first, please!"),
            new("Cheep! Who laid eggs in this hat?", "hen", Office(Mood.Evening, -420,
                Customer("cat", Friend("🐈", left, Pose.Sit, 1.6f, foot), Hat), Customer("cow", Friend("🐄", middle, Pose.Sit, 1.2f, foot), Hat),
                Customer("hen", Friend("🐔", right, size: 1.5f, y: foot), Hat, Friend("🐔", right, Pose.Cheer, 1.5f, foot), new Instead { of = hat },
                    AsOne(new[] { 210f, 390 }.Select((x, i) => Pic("🐥", x, -130, 230).Floating().Bobs(0, 60, .2f + i * .2f)))),
                Counter(), hat), "She only sat down for a minute."),
            new QuestionPage("Who waited so long that he has a beard?", "frog", Office(Mood.Evening, 0,
                Customer("crab", Friend(Crab, left, size: 1.6f, y: foot), "🔭"), Customer("frog", Bearded(Frog(middle, size: 1.3f, y: foot)), "🔭"),
                Customer("squid", Friend(Squid, right, size: 1.5f, y: foot), "🔭"), Counter(), Lost("🔭", 295)), "Is that a ship? No, it's his thumb!").Then(HisThumb()),
            new("Who opened my bottle? I can see the cork!", "seal", Office(Mood.Night, 420,
                Customer("dolphin", Friend("🐬", left, Pose.Laugh, 1.5f, foot), "cork"), Customer("turtle", Friend(Turtle, middle, Pose.Hold, 1.5f, foot), "cork"),
                Spot("seal", right, 60, 500, 640, AsOne(Friend("🦭", right, Pose.Hold, 1.4f, foot), Pic("cork", right, 280, 190).Floating()),
                    Friend("🦭", right, Pose.Cheer, 1.4f, foot), Pic("cork", right, 280, 190).Floating().Bobs(0, 130, .1f, .3f).Bobs(0, 130, .9f, .3f)),
                Counter(), Lost(Glass, -295, 420)), "He can't stop playing with it."));
    }

    // One looks through his telescope.
    static Node HisThumb() => View(new(Place.Sea), 1.6f, 0, 60,
        Oval(130, -330, 470, 900, "#5CC77A", "#3C9C5B"), Oval(130, -10, 270, 190, "#C9F2C4", "#93D49A"),
        Stroke("M 0 -780 A 780 780 0 1 1 -1 -780 Z", 700, "#1B1E33"));
}
