namespace Kestova.Engine;

// Meadows, woods and waters.
sealed partial class Painter
{
    void Lea()
    {
        Sky();
        Meadow();
        Border();
        Flowers((-870, -500), (-700, -520), (790, -500), (905, -530));
    }

    void Hills()
    {
        Sky();
        Piece("far mountains", 0, Horizon + 40, 1920);
        Meadow();
        Trees(Snows ? "fir" : "oak", (-850, Horizon - 24, 400), (-640, Horizon, 230), (870, Horizon - 14, 360));
        Plant(Snows ? "bush" : "roses", 700, Horizon - 6, 190);
    }

    void Farm()
    {
        Sky();
        Meadow();
        if (!Snows) Piece("wheat", 150, Horizon - 8, 800);
        Plant("barn", 700, Horizon - 22, 520);
        Trees("linden", (-840, Horizon, 360));
        Piece("fence", -690, Horizon - 34, 620);
        Flowers((-900, -300), (-560, -268), (930, -300));
    }

    void Forest()
    {
        Sky();
        Piece("wood", 0, Horizon - 30, 1920);
        Land(Color.Grass);
        Trees("fir", (-640, Horizon, 420), (640, Horizon, 420), (-850, Horizon - 40, 620), (850, Horizon - 40, 620));
        Plant("bush", -480, Horizon - 4, 190);
        Plant("bush", 470, Horizon - 4, 170, true);
        Pics("🍄🍄", -560, Horizon - 60, 80, 90);
        Pic("🪵", 560, Horizon - 80, 130);
    }

    void Mountains()
    {
        Sky();
        Piece("mountains", 0, Horizon - 60, 2100);
        Meadow();
        Trees("fir", (-860, Horizon - 20, 440), (-650, Horizon, 280), (680, Horizon, 270), (870, Horizon - 20, 420));
        Flowers((-520, Horizon - 30), (540, Horizon - 26));
    }

    void CampSite()
    {
        Sky();
        Piece("far mountains", 0, Horizon + 60, 1920);
        Piece("wood", 0, Horizon - 50, 1920, height: 380);
        Land(Color.Grass);
        Trees("fir", (-880, Horizon, 520), (880, Horizon, 500));
        if (Has(Furnishing.Tent))
        {
            Plant("orange tent", -610, Horizon - 62, 470);
            Plant("blue tent", 620, Horizon - 52, 470);
        }
        if (IsNight || IsEvening) Glow(330, Horizon - 10, 620, "#FFB04890");
        Shining(() => Pic("🔥", 330, Horizon - 66, 130));
        foreach (var lean in new[] { -8, 8 }) Stroke($"M270 {Horizon - 76 - lean} L390 {Horizon - 76 + lean}", DarkWood, 20);
    }

    void Castle()
    {
        Sky();
        Hill(0, -20, 2400, Color.LightGrass);
        Color stone = "#D9D2EC";
        Battlement(0, 1300, 330, stone);
        foreach (var x in new[] { -720, 720 }) Tower(x, 260, 410, stone, "#7A8FE0");
        foreach (var x in new[] { -330, 330 }) Tower(x, 170, 390, stone.Darker(.05f), "#FF8FA8");
        Area($"M-130 {Horizon} V-30 A130 120 0 0 0 130 -30 V{Horizon} Z", "#A9704A", "#8A5A3C");
        for (var x = -78; x <= 78; x += 52) Stroke($"M{x} {Horizon + 4} V{30 + 40 - Math.Abs(x) / 2}", "#7A4D33", 6);
        Land(Color.Grass);
        Area($"M-130 {Horizon} H130 L420 -540 H-420 Z", Earth("#F3DDB4"), Earth("#E6C791"));
    }

    void Battlement(float x, float width, float height, Color stone)
    {
        Box(x, Horizon, width, height, stone, 0, stone.Darker(.1f));
        for (var at = x - width / 2 + 30; at < x + width / 2; at += 84)
        {
            Box(at, Horizon + height - 4, 50, 54, stone, 8, stone);
            if (Snows) Box(at, Horizon + height + 40, 56, 20, Color.White, 10);
        }
        for (var i = 0; i < 16; i++) Box(x - width / 2 + 70 + i * 211 % (width - 120), Horizon + 40 + i * 83 % (height - 80), 56, 24, stone.Darker(.07f), 8);
    }

    void Tower(float x, float width, float height, Color stone, Color roof)
    {
        Box(x, Horizon, width, height, stone.Lighter(.2f), 10, stone.Darker(.06f));
        Pane(x, Horizon + height - 170, width * .26f, 100, width * .13f);
        Stroke($"M{x} {Horizon + height + width * .7f} V{Horizon + height + width * .7f + 80}", "#8796B5", 8);
        Area(Color.Yellow, 6, (x + 6, Horizon + height + width * .7f + 76), (x + 6, Horizon + height + width * .7f + 32), (x + 74, Horizon + height + width * .7f + 54));
        Roof(x, Horizon + height, width + 44, width * .7f, roof);
    }
}
