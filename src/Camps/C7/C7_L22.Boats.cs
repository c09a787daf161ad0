/*
 * Draws three dragon boats with their teams, and the water, jetty, palm and food around them. Red,
 * Blue and Yellow each choose a crew and hand it to Boat, which layers hull, crew, front side,
 * paddles and swell, and then scales it all at once. Rowers and paddling penguins are marked by
 * name, and Boat looks for these names to give each a paddle at its seat. Aboard and OnABench hide
 * legs by sinking a friend into a hole, while Water, High and Inside set the sea behind such
 * figures.
 */
namespace Kestova.Camps;

// Three dragon boats and their teams. In a boat things are counted from its middle, and it is 1240 long.
public sealed partial class C7_L22
{
    const string Paddle = "scenery/paddle";

    static Node Boat(string color, float x, float y, float size, params IEnumerable<IPiece?> crew)
    {
        // The yellow boat is shorter, 920 instead of 1240, and its swell is centred 60 further
        // right.
        var (long1, middle) = color == "yellow" ? (920f, 60f) : (1240, 0);
        // The crew may be a query, as in Blue, and it is gone through three times below. Without
        // this array each pass would build the friends anew.
        IPiece?[] aboard = [.. crew];
        // The front side comes after the crew and hides what is below it, and the paddles come
        // after the front, so they reach over it. Size is the finished length: a red boat of 620
        // is scaled by .5, crew and all.
        return Group($"{color} boat", x, y, 0, 0,
        [
            Pic($"scenery/{color} dragon boat", 0, 0, long1).Floating(),
            .. aboard,
            Pic($"scenery/{color} dragon boat front", 0, 0, long1).Floating(),
            .. aboard.OfType<Node>().Where(one => one.Name == Rower).Select(one => Stroke(one.Position.X)),
            .. aboard.OfType<Node>().Where(one => one.Name == Paddler).Select(one => Dips(Pic(Paddle, one.Position.X + 95, -175, 310).Turned(35))),
            Scenic.Stretched("scenery/swell", middle - 20, -252, long1 + 180, 250),
        ]).Sized(size / long1);
    }

    /// <summary>
    /// Boat finds whoever needs a paddle by these names alone. Somebody with another name gets
    /// none.
    /// </summary>
    const string Rower = "rower", Paddler = "penguin with a paddle";

    /// <summary>Whoever rows has a paddle in both hands, and it reaches over the boat's side into the water.</summary>
    static Node Rows(string who, float x, float size = .68f) => Named(Rower, Aboard(who, x, Pose.Sweep, size, "empty hands"));

    /// <summary>
    /// The three strokes start at the same moments as in Dips, so rowers and penguins keep time.
    /// Change both together.
    /// </summary>
    static Node Stroke(float x) => AsOne(
        Pic(Paddle, x - 32, -162, 290).Turned(10).Floating().Wobbles(6, .2f).Wobbles(6, 1.2f).Wobbles(6, 2.2f),
        Pic("💦", x + 75, -265, 90).Floating());

    /// <summary>Legs are behind the boat's side, and small friends stand on its benches.</summary>
    static Node Aboard(string who, float x, Pose pose = Pose.Cheer, float size = .68f, Sprite? holds = null)
    {
        const float deck = -110;
        // How deep the feet are below the boat's middle, by how tall somebody is. The bear's -262
        // is 152 below the deck, and Pip's -165 only 55, so less of her is hidden.
        var feet = who switch { "snail" => -115, "pip" or "mouse" or "🐧" => -165, "jun" or "mei" => -225, _ => -262f };
        // All look ahead.
        var friend = Friend(who, 0, pose, size, feet, holds).Meant();
        // These two are small enough to be seen whole, so they are placed by their feet and get no
        // hole.
        if (who is "snail" or "🐧") return friend.At(x, feet);
        // The hidden part is given on a scale where the whole height is 500: 152 of a height of
        // 304 would be 250, one half.
        return friend.At(x, deck).InAHole((deck - feet) / friend.Height * 500);
    }

    static Node Red(float x, float y, float size) => Boat("red", x, y, size, Rows("fox", 390, .78f), Rows("panda", 220, .78f), Rows("bear", 40, .78f), Aboard("zarir", -140, Pose.PointUp, .78f));

    /// <summary>
    /// The seats also set the paddles, each 95 further right: 455, 215 and -25.
    /// </summary>
    static Node Blue(float x, float y, float size) => Boat("blue", x, y, size, new[] { 360, 120, -120 }.Select(seat => Named(Paddler, Aboard("🐧", seat, size: 1))));

    /// <summary>The smallest team has the biggest drum.</summary>
    static Node Yellow(float x, float y, float size, Pose does = Pose.Cheer) => Boat("yellow", x, y, size,
        Aboard("snail", 305, size: .95f),
        Rows("mouse", 165, .74f),
        Aboard("pip", -5, does, .82f),
        BigDrum(0, -110, 250));

    /// <summary>
    /// The ladybird's place and size are shares of the drum's, so it stays on the same spot: on a
    /// drum of 250 it is 50 right, 75 up and 55 large.
    /// </summary>
    static Node BigDrum(float x, float y, float size) => AsOne(Pic("scenery/drum", x, y, size).Floating(), Pic(Ladybird, x + size * .2f, y + size * .3f, size * .22f).Floating());

    static Node Sea(Mood hour, params IEnumerable<IPiece?> there) => Page(new Backdrop(Place.Sea, hour), there);

    /// <summary>The place from so much nearer, with its horizon a little higher.</summary>
    static Node Water(float zoom, float x, Mood hour, params IEnumerable<IPiece?> there) => View(new(Place.Sea, hour), zoom, x, 120 * zoom, [Wave(-150, hour), .. there]);

    /// <summary>The same from high up, with water nearly to the upper edge.</summary>
    static Node High(Mood hour, params IEnumerable<IPiece?> there) => View(new(Place.Sea, hour), 1.35f, 0, 390, [Wave(210, hour), Wave(-130, hour), .. there]);

    /// <summary>What the drummer sees: the team on its benches, and the tail behind them.</summary>
    static Node Inside(Color paint, Mood hour, params IEnumerable<IPiece?> there) => Water(1.5f, 0, hour,
    [
        Wave(-20, hour),
        Scenic.Cut("M -60 40 C -40 -60 -90 -130 -50 -230 L 40 -230 C 20 -130 70 -60 60 40 Z", 40, "#3DBB6B", "#1F8A4C"),
        AsOne(new[] { -48f, 48, 0 }.Select(lean => Scenic.Cut("M -34 0 C -58 -70 -24 -120 0 -180 C 24 -120 58 -70 34 0 Z", 40, "#FF9A3D", "#EE6A1F").At(-5, 205).Turned(lean))),
        Scenic.Cut("M -1180 620 C -900 230 -640 20 -300 -30 C -110 -60 110 -60 300 -30 C 640 20 900 230 1180 620 Z", 60, "#FFE07A", "#F5B93A"),
        Scenic.Cut("M -1090 620 C -830 260 -590 60 -270 10 C -100 -18 100 -18 270 10 C 590 60 830 260 1090 620 Z", 30, paint, paint.Darker(.15f)),
        Scenic.Cut("M -900 620 C -690 330 -480 160 -220 110 C -90 90 90 90 220 110 C 480 160 690 330 900 620 Z", 30, "#B97B4C", "#8E5936"),
        .. there,
    ]);

    /// <summary>On a bench that hides its legs.</summary>
    static Node OnABench(string who, float x, float y, Pose pose, float size, Sprite? holds = null)
    {
        // Unlike in Aboard, the legs grow with the size: at 1.2 they are 114 for Pip and 180 for a
        // tall friend. So y is the bench's height and not that of the feet.
        var legs = size * (who is "pip" or "mouse" ? 95 : 150);
        var friend = Friend(who, 0, pose, size, y - legs, holds).Meant();
        return friend.At(x, y).InAHole(legs / friend.Height * 500);
    }

    static Node Dips(Node paddle) => paddle.Floating().Wobbles(14, .2f).Wobbles(14, 1.2f).Wobbles(14, 2.2f);

    /// <summary>
    /// The picture is 650 high and its middle is 275 below y, so y is close to the water's upper
    /// edge.
    /// </summary>
    static Node Wave(float y, Mood hour = Mood.Day) => Grounds.Stretched("surf", 0, y - 275, 2500, 650, hour switch { Mood.Night => "#7F8FE0", Mood.Evening => "#FFD3DE", _ => Color.White });

    /// <summary>
    /// Parts of a post are dropped: a width of 1000 gives four, and below 230 there is only the
    /// plank. The plank comes last and covers the tops.
    /// </summary>
    static Node Jetty(float x, float width, float y = Ground - 30) => AsOne(
        SideBySide((int)(width / 230), 230).Select(post => Scenic.Box(x + post, y - 110, 46, 240, 12, "#9A6A4C", "#5E3A2C")).Append(Scenic.Plank(x, y, width, 74)));

    /// <summary>
    /// Each puff starts .25 after the one before. Size scales the puffs and their places, but not
    /// how far they drift, which stays 20 and 80.
    /// </summary>
    static Node Steam(float x, float y, float size = 1) => AsOne(new[] { (-30f, 0f, .6f), (25, 45, .9f), (-15, 105, 1.1f) }.Select((puff, i) =>
        Scenic.Oval(x + puff.Item1 * size, y + puff.Item2 * size, 110 * puff.Item3 * size, 90 * puff.Item3 * size, "#FFFFFFD8").Comes(i * .25f).Moves(x + puff.Item1 * size + 20, y + puff.Item2 * size + 80, i * .25f, 3)));

    /// <summary>
    /// Drawn 600 wide and then scaled as a whole, so its steam shrinks along with it.
    /// </summary>
    static Node Opened(float x, float y, float size) => Group("open rice dumpling", x, y, 0, 0,
        Scenic.Oval(-160, -70, 330, 130, "#63BE62", "#2F7F46").Turned(-28),
        Scenic.Oval(160, -70, 330, 130, "#63BE62", "#2F7F46").Turned(28),
        Scenic.Cut("M -95 80 L 0 -90 L 95 80 Z", 80, "#FFFBF0", "#EFDDB9"),
        Steam(0, 190)).Sized(size / 600);

    /// <summary>A palm on its own bit of sand.</summary>
    static Node Palm(float x, float y, float size) => AsOne(
        Scenic.Oval(x, y - size * .38f, size * .72f, size * .2f, "#E2BE82", "#C2934F"),
        Scenic.Oval(x, y - size * .365f, size * .67f, size * .17f, "#FBE9BC", "#EBC884"),
        Pic("scenery/palm", x, y + size * .08f, size * .86f).Floating(),
        Scenic.Stretched("scenery/swell", x, y - size * .49f, size * .86f, size * .16f));

    static Node Finish(float x, float y, float size) => Pic(FinishLine, x, y, size).Floating();
}
