namespace Kestova.Camps;

// Three dragon boats and their teams. In a boat things are counted from its middle, and it is 1240 long.
public sealed partial class C7_L22
{
    const string Paddle = "scenery/paddle";

    static Node Boat(string color, float x, float y, float size, params IEnumerable<IPiece?> crew)
    {
        var (long1, middle) = color == "yellow" ? (920f, 60f) : (1240, 0);
        IPiece?[] aboard = [.. crew];
        return Group($"{color} boat", x, y, 0, 0,
        [
            Pic($"scenery/{color} dragon boat", 0, 0, long1).Floating(),
            .. aboard,
            Pic($"scenery/{color} dragon boat front", 0, 0, long1).Floating(),
            .. aboard.OfType<Node>().Where(one => one.Name == Rower).Select(one => Stroke(one.Position.X)),
            Scenic.Stretched("scenery/swell", middle - 20, -252, long1 + 180, 250),
        ]).Sized(size / long1);
    }

    const string Rower = "rower";

    /// <summary>Whoever rows has a paddle that reaches over the boat's side into the water.</summary>
    static Node Rows(string who, float x, float size = .68f) => Named(Rower, Aboard(who, x, Pose.Sweep, size, "empty hands"));

    static Node Stroke(float x) => AsOne(
        Pic(Paddle, x + 95, -175, 310).Turned(35).Floating().Wobbles(12, .2f).Wobbles(12, 1.2f).Wobbles(12, 2.2f),
        Pic("💦", x + 185, -215, 90).Floating());

    /// <summary>Legs are behind the boat's side, and small friends stand on its benches.</summary>
    static Node Aboard(string who, float x, Pose pose = Pose.Cheer, float size = .68f, Sprite? holds = null)
    {
        const float deck = -110;
        var feet = who switch { "snail" => -115, "pip" or "mouse" or "🐧" => -165, _ => -262f };
        // All look ahead.
        var friend = Friend(who, 0, pose, size, feet, holds).Meant();
        if (who is "snail" or "🐧") return friend.At(x, feet);
        return friend.At(x, deck).InAHole((deck - feet) / friend.Height * 500);
    }

    static Node Red(float x, float y, float size) => Boat("red", x, y, size, Rows("fox", 390, .78f), Rows("panda", 220, .78f), Rows("bear", 40, .78f), Aboard("zarir", -140, Pose.PointUp, .78f));

    static Node Blue(float x, float y, float size) => Boat("blue", x, y, size, new[] { 360, 120, -120 }.Select(seat => Named(Rower, Aboard("🐧", seat, size: 1))));

    /// <summary>The smallest team has the biggest drum.</summary>
    static Node Yellow(float x, float y, float size, Pose does = Pose.Cheer) => Boat("yellow", x, y, size,
        Aboard("snail", 305, size: .95f),
        Rows("mouse", 165, .74f),
        Aboard("pip", -5, does, .82f),
        BigDrum(0, -110, 250));

    static Node BigDrum(float x, float y, float size) => AsOne(Pic("scenery/drum", x, y, size).Floating(), Pic(Ladybird, x + size * .2f, y + size * .3f, size * .22f).Floating());

    static Node Sea(Mood hour, params IEnumerable<IPiece?> there) => Page(new Backdrop(Place.Sea, hour), there);

    /// <summary>The place from so much nearer, with its horizon a little higher.</summary>
    static Node Water(float zoom, float x, Mood hour, params IEnumerable<IPiece?> there) => View(new(Place.Sea, hour), zoom, x, 120 * zoom, [Wave(-150, hour), .. there]);

    static Node Wave(float y, Mood hour = Mood.Day) => Grounds.Stretched("surf", 0, y - 275, 2500, 650, hour switch { Mood.Night => "#7F8FE0", Mood.Evening => "#FFD3DE", _ => Color.White });

    static Node Jetty(float x, float width, float y = Ground - 30) => AsOne(
        SideBySide((int)(width / 230), 230).Select(post => Scenic.Box(x + post, y - 110, 46, 240, 12, "#9A6A4C", "#5E3A2C")).Append(Scenic.Plank(x, y, width, 74)));

    static Node Steam(float x, float y, float size = 1) => AsOne(new[] { (-30f, 0f, .6f), (25, 45, .9f), (-15, 105, 1.1f) }.Select((puff, i) =>
        Scenic.Oval(x + puff.Item1 * size, y + puff.Item2 * size, 110 * puff.Item3 * size, 90 * puff.Item3 * size, "#FFFFFFD8").Comes(i * .25f).Moves(x + puff.Item1 * size + 20, y + puff.Item2 * size + 80, i * .25f, 3)));

    static Node Opened(float x, float y, float size) => Group("open rice dumpling", x, y, 0, 0,
        Scenic.Oval(-160, -70, 330, 130, "#63BE62", "#2F7F46").Turned(-28),
        Scenic.Oval(160, -70, 330, 130, "#63BE62", "#2F7F46").Turned(28),
        Scenic.Cut("M -95 80 L 0 -90 L 95 80 Z", 80, "#FFFBF0", "#EFDDB9"),
        Steam(0, 190)).Sized(size / 600);

    /// <summary>A palm on its own bit of sand.</summary>
    static Node Palm(float x, float y, float size) => AsOne(
        Scenic.Oval(x, y - size * .38f, size, size * .24f, "#E2BE82", "#C2934F"),
        Scenic.Oval(x, y - size * .36f, size * .94f, size * .2f, "#FBE9BC", "#EBC884"),
        Pic("scenery/palm", x, y + size * .08f, size * .86f).Floating(),
        Scenic.Stretched("scenery/swell", x, y - size * .5f, size * 1.15f, size * .18f));

    static Node Finish(float x, float y, float size) => Pic(FinishLine, x, y, size).Floating();
}
