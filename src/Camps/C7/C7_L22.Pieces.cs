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
            .. aboard.OfType<Node>().Where(one => one.Name.StartsWith(Rower)).Select(one => Stroke(one.Name[Rower.Length..], one.Position.X)),
            Stretched("scenery/swell", middle - 20, -252, long1 + 180, 250),
        ]).Sized(size / long1);
    }

    const string Rower = "rowing ";

    /// <summary>Arms go down to the boat's side, where both hands are round a paddle.</summary>
    static Node Rows(string who, float x, float size = .68f) => Named(Rower + who, Aboard(who, x, Pose.Knees, size));

    static Node Stroke(string who, float x) => AsOne(
        Held(who).Turned(10).At(x - 45, -82).Wobbles(6, .2f).Wobbles(6, 1.2f).Wobbles(6, 2.2f),
        Pic("💦", x + 75, -265, 90));

    /// <summary>A paddle in two hands.</summary>
    static Node Held(string who)
    {
        var (light, dark) = who switch
        {
            "bear" => ("#A9683F", "#7E4A2B"),
            "panda" => ("#4B4A5C", "#2B2A38"),
            "fox" => ("#FF9A4A", "#E0702A"),
            "mouse" => ("#CDB5DC", "#A58DB8"),
            _ => ("#FBD3B2", "#E9A984"),
        };
        return AsOne(Pic(Paddle, 0, -100, 330).Floating(), Oval(0, 20, 50, 44, light, dark), Oval(2, -26, 50, 44, light, dark));
    }

    /// <summary>Legs are behind the boat's side, and small friends stand on its benches.</summary>
    static Node Aboard(string who, float x, Pose pose = Pose.Cheer, float size = .68f)
    {
        const float deck = -110;
        var feet = who switch { "snail" => -115, "pip" or "mouse" or "🐧" => -165, "jun" or "mei" => -225, _ => -262f };
        // All look ahead.
        var friend = Friend(who, 0, pose, size, feet).Meant();
        if (who is "snail" or "🐧") return friend.At(x, feet);
        return friend.At(x, deck).InAHole((deck - feet) / friend.Height * 500);
    }

    // Whoever sits further back hides the tail of the one before.
    static Node Red(float x, float y, float size) => Boat("red", x, y, size, Aboard("zarir", -160, Pose.PointUp, .74f), Rows("fox", 20, .74f), Rows("panda", 205, .74f), Rows("bear", 390, .74f));

    static Node Blue(float x, float y, float size) => Boat("blue", x, y, size, new[] { -120, 120, 360 }.Select(seat => Aboard("🐧", seat, size: 1)));

    /// <summary>The smallest team has the biggest drum.</summary>
    static Node Yellow(float x, float y, float size) => Boat("yellow", x, y, size,
        Aboard("pip", 30, Pose.Drum, .82f),
        Rows("mouse", 195, .68f),
        Aboard("snail", 355, size: .85f),
        BigDrum(30, -110, 250));

    static Node BigDrum(float x, float y, float size) => AsOne(Pic("scenery/drum", x, y, size).Floating(),
        Pic(Ladybird, x + size * .2f, y + size * .3f, size * .22f).Bobs(0, size * .25f, .4f, .15f).Bobs(0, size * .25f, 1.1f, .15f));

    static Node Sticks(float x, float y) => AsOne(new[] { -1, 1 }.Select(side =>
        AsOne(Box(0, 0, 20, 170, 10, "#F0C48C", "#C99558"), Oval(0, 90, 48, 48, "#FFE3B0", "#D9A862")).At(x + side * 130, y).Turned(-side * 18).Wobbles(16, .3f).Wobbles(16, 1)));

    /// <summary>A gate over the water as a boat sees it that comes from the side, and whoever is between its posts.</summary>
    static Node Gateway(string word, float x, params IEnumerable<IPiece?> between)
    {
        // Its sign is lower at the far post.
        string At(float along, float down) => Point(x - 25 + along * 350, -(475 - along * 125 - down * (200 - along * 85)));
        Node Piece(float from, float to, float top, float low, Color color) => Cut($"M {At(from, top)} L {At(to, top)} L {At(to, low)} L {At(from, low)} Z", 0, color);
        return AsOne(
        [
            Post(0).At(x + 300, 95).Sized(.6f),
            .. between,
            Post(0).At(x, 60),
            Piece(0, 1, 0, 1, Color.White),
            .. Enumerable.Range(0, 16).Where(i => (i + i / 8) % 2 == 0).Select(i => Piece(i % 8 / 8f, (i % 8 + 1) / 8f, i / 8 * .24f, (i / 8 + 1) * .24f, "#2B2350")),
            Text(word, 74, x + 146, 302, 400, 100, "#E5484D", weight: 800).Turned(-13),
        ]);
    }

    /// <summary>What is left of the ribbon that the first one tears.</summary>
    static Node Torn(float x, float y) => AsOne(
        Scenic.Stroke("M 0 0 C 50 50 90 20 140 70 C 180 110 210 70 250 110", 26, "#FF4F6A").At(x, y),
        Scenic.Stroke("M 0 0 C 30 60 -20 90 30 150", 26, "#FF4F6A").At(x, y));

    static Node Lens(float x, float y, params IEnumerable<IPiece?> seen) => AsOne(
        Oval(x, y, 900, 900, "#FFC93C", "#C9822F"),
        Group("telescope", x, y, 830, 830, [new Mask { Radius = 415 }, .. seen]));

    static Node Coconut(float x, float y, float size) => AsOne(
        Oval(0, 0, 200, 190, "#A87348", "#6B4326"),
        Oval(-34, 30, 26, 30, "#3E2716"), Oval(22, 34, 26, 30, "#3E2716"), Oval(-6, -8, 28, 32, "#3E2716")).At(x, y).Sized(size / 200);

    /// <summary>The place from so much nearer, with its horizon a little higher.</summary>
    static Node Water(float zoom, float x, Mood hour, params IEnumerable<IPiece?> there) => View(Place.Sea, hour, zoom, x, 120 * zoom, [Wave(-150, hour), .. there]);

    /// <summary>The same from high up, with water nearly to the upper edge.</summary>
    static Node High(Mood hour, params IEnumerable<IPiece?> there) => View(Place.Sea, hour, 1.35f, 0, 390, [Wave(210, hour), Wave(-130, hour), .. there]);

    /// <summary>What the drummer sees: the team on its benches, and the tail behind them.</summary>
    static Node Inside(Color paint, Mood hour, params IEnumerable<IPiece?> there) => Water(1.5f, 0, hour,
    [
        Wave(-20, hour),
        Cut("M -60 40 C -40 -60 -90 -130 -50 -230 L 40 -230 C 20 -130 70 -60 60 40 Z", 40, "#3DBB6B", "#1F8A4C"),
        AsOne(new[] { -48f, 48, 0 }.Select(lean => Cut("M -34 0 C -58 -70 -24 -120 0 -180 C 24 -120 58 -70 34 0 Z", 40, "#FF9A3D", "#EE6A1F").At(-5, 205).Turned(lean))),
        Cut("M -1180 620 C -900 230 -640 20 -300 -30 C -110 -60 110 -60 300 -30 C 640 20 900 230 1180 620 Z", 60, "#FFE07A", "#F5B93A"),
        Cut("M -1090 620 C -830 260 -590 60 -270 10 C -100 -18 100 -18 270 10 C 590 60 830 260 1090 620 Z", 30, paint, paint.Darker(.15f)),
        Cut("M -900 620 C -690 330 -480 160 -220 110 C -90 90 90 90 220 110 C 480 160 690 330 900 620 Z", 30, "#B97B4C", "#8E5936"),
        .. there,
    ]);

    /// <summary>What a fish sees of a boat.</summary>
    static Node FromBelow(float x, int paddles, Color paint) => AsOne(
    [
        Landscape(Place.UnderSea, 1.5f, 0, 60),
        .. SideBySide(paddles, 860f / paddles).Select(paddle => Pic(Paddle, x + paddle, 60, 470).Turned(14).Wobbles(16, .2f).Wobbles(16, 1.2f)),
        Cut("M -640 0 C -560 190 -420 240 0 240 C 420 240 560 190 640 0 Z", 30, paint, paint.Darker(.3f)).At(x, 440),
    ]);

    /// <summary>On a bench that hides its legs.</summary>
    static Node OnABench(string who, float x, float y, Pose pose, float size)
    {
        var legs = size * (who is "pip" or "mouse" ? 95 : 150);
        var friend = Friend(who, 0, pose, size, y - legs).Meant();
        return friend.At(x, y).InAHole(legs / friend.Height * 500);
    }

    static Node Wave(float y, Mood hour = Mood.Day) => Grounds.Stretched("surf", 0, y - 275, 2500, 650, hour switch { Mood.Night => "#7F8FE0", Mood.Evening => "#FFD3DE", _ => Color.White });

    static Node Jetty(float x, float width, float y = Ground - 30) => AsOne(
        SideBySide((int)(width / 230), 230).Select(post => Box(x + post, y - 110, 46, 240, 12, "#9A6A4C", "#5E3A2C")).Append(Plank(x, y, width, 74)));

    static Node Steam(float x, float y, float size = 1) => AsOne(new[] { (-30f, 0f, .6f), (25, 45, .9f), (-15, 105, 1.1f) }.Select((puff, i) =>
        Oval(x + puff.Item1 * size, y + puff.Item2 * size, 110 * puff.Item3 * size, 90 * puff.Item3 * size, "#FFFFFFD8").Comes(i * .25f).Moves(x + puff.Item1 * size + 20, y + puff.Item2 * size + 80, i * .25f, 3)));

    static Node Opened(float x, float y, float size) => Group("open rice dumpling", x, y, 0, 0,
        Oval(-160, -70, 330, 130, "#63BE62", "#2F7F46").Turned(-28),
        Oval(160, -70, 330, 130, "#63BE62", "#2F7F46").Turned(28),
        Rice(0, 0, 220),
        Steam(0, 190)).Sized(size / 600);

    /// <summary>With grains, and a bite out of its corner.</summary>
    static Node Rice(float x, float y, float size) => AsOne(
    [
        Cut("M -95 80 L -30 -60 C -10 -40 30 -50 30 -75 L 95 80 Z", 70, "#FFF9E8", "#EBD6AC"),
        .. Enumerable.Range(0, 19).Select(i => (Row: i < 3 ? 0 : i < 7 ? 1 : i < 12 ? 2 : 3, i)).Select(grain =>
            Oval((grain.i - new[] { 1, 4.5f, 9, 15 }[grain.Row]) * 40 + 5, 40 - grain.Row * 40, 34, 17, "#FFFFFF", "#D9C190").Turned(grain.i * 67 % 90 - 45)),
    ]).At(x, y).Sized(size / 220);

    /// <summary>A palm on its own bit of sand.</summary>
    static Node Palm(float x, float y, float size) => AsOne(
        Oval(x, y - size * .38f, size * .72f, size * .2f, "#E2BE82", "#C2934F"),
        Oval(x, y - size * .365f, size * .67f, size * .17f, "#FBE9BC", "#EBC884"),
        Pic("scenery/palm", x, y + size * .08f, size * .86f).Floating(),
        Stretched("scenery/swell", x, y - size * .49f, size * .86f, size * .16f));
}
