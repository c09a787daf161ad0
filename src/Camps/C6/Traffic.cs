namespace Kestova.Camps;

/// <summary>How people get through the town: "on foot", "traffic jam", "post van"; and Turtle, who has time.</summary>
static class Traffic
{
    public const string Turtle = "🐢", Underground = "🚇", OnFoot = "on foot", Tram = "🚋", Ferry = "ferry", Jam = "traffic jam";
    public const string Taxi = "🚕", Bus = "🚌", PostVan = "post van", Shoes = "👟";

    // The tram without the piece of rail below it.
    const string OnWheels = "tram on its wheels";

    /// <summary>A car that stands on the road, and a tram on its rails.</summary>
    public static Node Car(Sprite picture, float x, float size = 420, float y = -440) => picture.Name == Tram
        ? AsOne(Flat("rails", x, y - size * .035f, 3600, 16, "#5B6E91", 0), Pic(OnWheels, x, y + size * .36f, size))
        : Pic(picture, x, y + size * .36f, size).Floating();

    /// <summary>The same, and who sits in it.</summary>
    public static Node Rides(Sprite car, float x, float size, params IReadOnlyList<string> inside)
    {
        // Its windows, in its picture of 512 points.
        var (first, step, y, width, height, head) = car.Name switch { Tram => (192, 128, 240, 96, 95, .33f), Bus => (176, 112, 232, 96, 144, .34f), _ => (216, 124, 233, 84, 74, .21f) };
        var point = size / 512;
        return AsOne([Car(car, x, size), .. inside.Select((who, i) => Window(who, x + (first + i * step - 256) * point, size * .36f - 440 + (256 - y) * point, width * point, height * point, head * point))]);
    }

    /// <summary>Somebody leans out of an open window.</summary>
    public static Node Window(string who, float x, float y, float width, float height, float size, Feeling feels = Feeling.None)
    {
        // Small animals sit on a cushion.
        var (face, larger) = who is Turtle ? (320, 1.1f) : who is "🦆" or "🐥" or "🦜" or "snail" ? (205, 1.4f) : (365, 1);
        larger *= 1.25f;
        return AsOne(Box(x, y, width, height, width * .12f, "#3F5F96", "#5C82BC"),
            // Only what is below the window is hidden.
            Group("window", x, y + height * .5f, width * 1.5f, height * 2, new Mask { Radius = width * .12f },
                Friend(who, 0, feels == Feeling.Asleep ? Pose.Stand : Pose.Wave, size * larger, -face * size * larger - height * .42f).Feels(feels).Meant()));
    }

    /// <summary>The underground in its tunnel. It comes from the left, and has no end there.</summary>
    public static Node Train(float x, params IReadOnlyList<string> inside) =>
        AsOne([Pic("scenery/train", x, -180, 1900).Floating(), .. inside.Select((who, i) => Window(who, x - 125 + i * 570, -143, 222, 124, .48f))]);

    /// <summary>The street, and what is under it.</summary>
    /// <param name="up">So much higher is the tunnel.</param>
    public static Node UnderTheStreet(float up, IEnumerable<IPiece?> above, params IEnumerable<IPiece?> below) => View(Place.Street, 1.3f, 0, 470 + up,
    [
        .. above,
        Flat("earth", 0, -230, 1960, 680 + up * 2, "#B98458", 0).Earthen(), Flat("pavement", 0, 105 + up, 1960, 34, "#DCE3EC", 0),
        Flat("tunnel", 0, -170 + up, 1980, 430, "#5A6A96", 0), Flat("platform", 0, -290 + up, 1980, 70, "#C9D3E6", 20), Flat("rails", 0, -345 + up, 1980, 20, "#8D97AB", 8),
        .. SideBySide(5, 360).SelectMany(x => new[] { Pill("light", x, -30 + up, 260, 130, "#FFE9A840"), Pill("lamp", x, 18 + up, 150, 26, "#FFF3C4") }),
        Pic("stairs", 770, -150 + up, 330).Floating(),
        .. below,
    ]);

    /// <summary>On the open sea: there are waves behind the ship and before it, and an island lies ahead.</summary>
    /// <param name="line">So high is the water at the hull.</param>
    public static Node AtSea(float line, params IEnumerable<IPiece?> ship)
    {
        Node Water(string name, float top, Color color) => Flat(name, 0, (top - 620) / 2, 1980, top + 620, color);
        return AsOne([Pic("🏝️", 740, line + 200, 330).Floating(), Water("water", line + 80, "#5CC4F0"), .. ship, Water("wave", line, "#3FA9DF")]);
    }

    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(OnFoot, 512, canvas =>
        {
            // A stick over the shoulder, and all she needs is in the bundle.
            Drawn.Line(canvas, "M 96 330 L 420 110", "#8A5A3C", 18);
            ((Sprite)Turtle).Paint(canvas, SKRect.Create(0, 36, 500, 500));
            Drawn.Fill(canvas, "M 330 110 Q 330 30 416 34 Q 510 40 504 126 Q 496 200 416 196 Q 336 190 330 110 Z", "#FF6F6F", "#E0404F");
            foreach (var (x, y) in new[] { (374f, 86f), (440, 76), (404, 140), (462, 134) })
                Drawn.Fill(canvas,
                    FormattableString.Invariant($"M {x - 13} {y} A 13 13 0 0 1 {x + 13} {y} A 13 13 0 0 1 {x - 13} {y} Z"),
                    "#FFFFFF", "#FFFFFF");
        });
        Sprite.Paint(OnWheels, 512, canvas => Drawn.Part(canvas, Tram, "M 0 0 H 512 V 457 H 0 Z"));
        Sprite.Paint(Jam, 512, canvas =>
        {
            using var light = new SKPaint { IsAntialias = true, Color = new(0xFF, 0x3B, 0x3B) };
            // Two lanes, bumper to bumper, and all their red lights.
            const float size = 190;
            foreach (var (i, car) in new[] { "🚙", "🚗", Taxi, Bus, Taxi, "🚗" }.Index())
            {
                var (x, y) = (i % 3 * 161f, 110f + i / 3 * 150);
                ((Sprite)car).Paint(canvas, SKRect.Create(x, y, size, size));
                canvas.DrawCircle(x + size * .93f, y + size * .6f, 14, light);
            }
        });
        Sprite.Paint(PostVan, 512, canvas =>
        {
            ((Sprite)"🚐").Paint(canvas, SKRect.Create(0, 0, 512, 512));
            ((Sprite)"✉️").Paint(canvas, SKRect.Create(280, 150, 150, 150));
        });
    }
}
