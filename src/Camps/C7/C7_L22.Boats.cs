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
        Dips(Pic(Paddle, x + 95, -175, 310).Turned(35)),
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
        var legs = size * (who is "pip" or "mouse" ? 95 : 150);
        var friend = Friend(who, 0, pose, size, y - legs, holds).Meant();
        return friend.At(x, y).InAHole(legs / friend.Height * 500);
    }

    /// <summary>What a gull sees: a team between two rows of paddles.</summary>
    static Node FromAbove(Color paint, float x, float y, float size, params IReadOnlyList<string> crew) => Group("boat from above", x, y, 0, 0,
    [
        .. SideBySide(crew.Count, 225).Select(seat => Dips(Pic(Paddle, seat + 60, 250, 330).Turned(160))),
        Scenic.Cut("M -640 0 C -480 -240 360 -240 690 0 C 360 240 -480 240 -640 0 Z", 50, "#FFD35A", "#F0A92B"),
        Scenic.Cut("M -590 0 C -450 -205 340 -205 630 0 C 340 205 -450 205 -590 0 Z", 30, paint, paint.Darker(.15f)),
        Scenic.Cut("M -520 0 C -400 -160 310 -160 540 0 C 310 160 -400 160 -520 0 Z", 30, "#B97B4C", "#8E5936"),
        .. new[] { -32f, 0, 32 }.Select(lean => Scenic.Cut("M 0 -40 C 90 -60 150 -30 210 0 C 150 30 90 60 0 40 Z", 30, "#FF9A3D", "#EE6A1F").At(620, 0).Turned(lean)),
        .. new[] { -50f, -25, 0, 25, 50 }.Select(lean => Scenic.Cut("M 0 -35 C 80 -50 150 -25 200 0 C 150 25 80 50 0 35 Z", 30, "#FF9A3D", "#EE6A1F").At(-650, 0).Turned(lean)),
        Scenic.Oval(-690, 0, 240, 190, "#3DBB6B", "#1F8A4C"),
        Scenic.Oval(-810, 0, 190, 130, "#4CCB7A", "#2A9C58"),
        .. new[] { -1, 1 }.SelectMany(side => new[]
        {
            Scenic.Cut("M 0 -16 C 70 -26 130 -20 200 -60 C 170 10 80 24 0 16 Z", 16, "#FFD35A", "#F0A92B").At(-660, side * 44).Turned(side * 14),
            Scenic.Oval(-720, side * 62, 74, 74, Color.White), Scenic.Oval(-734, side * 64, 40, 40, Color.Ink), Scenic.Oval(-870, side * 28, 22, 18, "#1F6E40"),
        }),
        .. SideBySide(crew.Count, 225).Zip(crew, (seat, who) => OnABench(who, seat, -95, Pose.Sweep, .72f, "empty hands")),
        Scenic.Plank(0, -112, 880, 48),
        .. SideBySide(crew.Count, 225).Select(seat => Dips(Pic(Paddle, seat + 50, -195, 430).Turned(20))),
    ]).Sized(size / 1600);

    static Node Dips(Node paddle) => paddle.Floating().Wobbles(14, .2f).Wobbles(14, 1.2f).Wobbles(14, 2.2f);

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
        Scenic.Oval(x, y - size * .38f, size * .72f, size * .2f, "#E2BE82", "#C2934F"),
        Scenic.Oval(x, y - size * .365f, size * .67f, size * .17f, "#FBE9BC", "#EBC884"),
        Pic("scenery/palm", x, y + size * .08f, size * .86f).Floating(),
        Scenic.Stretched("scenery/swell", x, y - size * .49f, size * .86f, size * .16f));

    static Node Finish(float x, float y, float size) => Pic(FinishLine, x, y, size).Floating();
}
