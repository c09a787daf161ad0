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

    void Jungle()
    {
        Sky();
        Hill(0, 160, 2600, "#9ADBA0");
        Hill(-700, 120, 1300, "#6FC487");
        Hill(760, 90, 1300, "#6FC487");
        Land("#5DB56C");
        Trees("palm", (-660, Horizon + 10, 460), (670, Horizon + 10, 460));
        foreach (var side in new[] { -1, 1 })
        {
            for (var i = 0; i < 4; i++) Vine(side * (920 - i * 120), 250 + i * 67 % 130);
            for (var i = 0; i < 5; i++) Leaf(side * (980 - i * 30), Horizon - 110 + i * 10, side * (70 - i * 34), 330 - i * 20, i % 2 == 0 ? "#3FA35C" : "#56BC6C");
        }
        Pics("🌺🌺", -700, Horizon - 110, 90, 120);
    }

    void Vine(float x, float length)
    {
        Stroke($"M{x} 560 C{x + 30} {560 - length * .4f} {x - 30} {560 - length * .7f} {x} {560 - length}", "#3E9A57", 12);
        for (var y = 530f; y > 560 - length; y -= 52) Leaf(x, y, (int)y / 52 % 2 == 0 ? 60 : -60, 66, "#56BC6C");
    }

    /// <summary>A leaf that grows from a point; an angle of 0 lets it stand upright.</summary>
    void Leaf(float x, float y, float angle, float length, Color color)
    {
        canvas.Save();
        canvas.Translate(x, y);
        canvas.RotateDegrees(angle);
        Area($"M0 0 C{length * .34f} {length * .3f} {length * .26f} {length * .8f} 0 {length} C{length * -.26f} {length * .8f} {length * -.34f} {length * .3f} 0 0 Z", color);
        Stroke($"M0 {length * .08f} V{length * .84f}", color.Lighter(.25f), length * .03f);
        canvas.Restore();
    }

    void Desert()
    {
        Sky();
        Pyramid(290, Horizon, 380);
        Pyramid(60, Horizon, 250);
        Hill(-500, 20, 1700, "#FFE6AE");
        Hill(560, -20, 1800, "#FBD795");
        Land("#F6C77F");
        Trees("🌵", (-790, Horizon - 30, 400), (-560, Horizon - 10, 220), (820, Horizon - 20, 330));
    }

    void Pyramid(float x, float y, float size)
    {
        Area(Earth("#F3C277"), 10, (x - size * .7f, y), (x + size * .7f, y), (x, y + size * .8f));
        Area(Earth("#DDA45E"), 10, (x + size * .16f, y), (x + size * .7f, y), (x, y + size * .8f));
    }

    void Mountains()
    {
        Sky();
        Piece("mountains", 0, Horizon - 60, 2100);
        Meadow();
        Trees("fir", (-860, Horizon - 20, 440), (-650, Horizon, 280), (680, Horizon, 270), (870, Horizon - 20, 420));
        Flowers((-520, Horizon - 30), (540, Horizon - 26));
    }

    void River()
    {
        Sky();
        Meadow();
        Piece("wood", 0, Horizon + 20, 1920, height: 300);
        Box(0, Horizon - 10, 1920, 60, Earth("#A5DE88"));
        Box(0, Horizon - 90, 1920, 92, "#7CD0F5", 0, "#4DB0E4");
        for (var x = -900; x < 960; x += 260) Stroke($"M{x} {Horizon - 40 - x % 3 * 12} q 24 14 48 0 q 24 14 48 0", Color.White.Fade(.6f), 7);
        Bridge(-620, Horizon - 100);
        Land(Color.Grass, Horizon - 84);
        Trees("oak", (850, Horizon, 380));
        Pics("🪷🪷", 560, Horizon - 70, 90, 200);
        Pics("🌾🌾", 880, Horizon - 140, 140, 80);
    }

    void Bridge(float x, float y)
    {
        Area($"M{x - 330} {y} Q{x} {y + 240} {x + 330} {y} H{x + 230} Q{x} {y + 130} {x - 230} {y} Z", "#E0A878", "#C98E5C");
        for (var i = -3; i <= 3; i++) Box(x + i * 84, y + 112 - i * i * 10, 20, 100, Wood, 8);
        Stroke($"M{x - 290} {y + 110} Q{x} {y + 310} {x + 290} {y + 110}", Wood, 20);
    }

    void Beach()
    {
        Sky();
        Hill(940, 60, 1300, "#A9DCA0");
        Water(-40, "#4DB6F0", Horizon - 90);
        Oval(0, -700, 2600, 500, Earth("#FFEFCB"), "#F2CE92");
        Trees("palm", (-800, Horizon - 50, 520), (860, Horizon - 90, 330));
    }

    void Island()
    {
        Sky();
        Water(-40, "#35B5E5");
        Oval(0, -640, 1800, 470, "#FFFFFF80", "#FFFFFF80");
        Oval(0, -640, 1700, 450, Earth("#FFEFCB"), "#F2CE92");
        Oval(0, -330, 1000, 150, Earth("#A5DE88"), Earth("#8FD07A"));
        Trees("palm", (-560, Horizon - 40, 520), (-360, Horizon - 20, 340), (600, Horizon - 50, 460));
    }

    void Cave()
    {
        light = IsNight ? "#A9A6D6" : Color.White;
        Box(0, -540, 1920, 1080, "#7B6C8E", 0, "#544766");
        View(new(-340, -540, 340, 250), 330, () =>
        {
            Hill(-200, -20, 900, Color.LightGrass);
            Hill(330, -60, 800, Color.Grass);
        });
        Stroke("M-340 -540 V-80 A340 330 0 0 0 340 -80 V-540", "#5E5073", 44);
        Land("#A592A8");
        for (var i = 0; i < 14; i++)
        {
            var (x, length) = (-930 + i * 143, 90 + i * 71 % 150);
            if (Math.Abs(x) < 300) length /= 2;
            Area("#5E5073", 24, (x - 54, 560), (x + 54, 560), (x, 540 - length));
        }
        foreach (var (x, width, height) in new[] { (-900, 330, 340), (-700, 240, 190), (900, 340, 300), (690, 230, 160) }) Area("#655779", 50, (x - width / 2, Horizon - 20), (x + width / 2, Horizon - 20), (x + width / 5, Horizon + height), (x - width / 5, Horizon + height));
        foreach (var (x, color) in new[] { (-560, "#7FE3F0"), (-800, "#FF9DD0"), (560, "#B79CFF"), (800, "#8CF0B8") }) Crystal(x, Horizon - 50, color);
    }

    void Crystal(float x, float y, Color color)
    {
        Glow(x, y + 70, 320, color.Fade(.5f));
        Shining(() =>
        {
            foreach (var (lean, height) in new[] { (-46, 100), (46, 110), (0, 170) })
            {
                Area(color, 8, (x - 22 + lean * .4f, y), (x + 22 + lean * .4f, y), (x + 24 + lean, y + height - 30), (x + lean, y + height), (x - 24 + lean, y + height - 30));
                Area(color.Lighter(.4f), 4, (x + lean * .4f, y), (x + 18 + lean * .4f, y), (x + 20 + lean, y + height - 30), (x + lean, y + height));
            }
        });
    }

    void UnderSea()
    {
        light = IsNight ? "#7886C6" : Color.White;
        Box(0, -540, 1920, 1080, "#5CCBF0", 0, "#1E78C0");
        for (var i = 0; i < 5; i++) Area("#FFFFFF22", 0, (-900 + i * 400, 560), (-720 + i * 400, 560), (-840 + i * 480, -300), (-1120 + i * 480, -300));
        Hill(-600, -90, 1300, "#3E9BCB");
        Hill(650, -60, 1300, "#3E9BCB");
        Land("#FFE7B5");
        foreach (var (x, height) in new[] { (-900, 420), (-840, 300), (-770, 360), (770, 340), (850, 430), (910, 300) }) Weed(x, Horizon - 40, height);
        Pics("🪸🪸", -640, Horizon - 60, 170, 200);
        Pics("🪸🪸", 640, Horizon - 60, 170, 200);
        foreach (var (x, y, size) in new[] { (-480, 40, 40), (-450, 120, 26), (-490, 180, 18), (460, 210, 36), (490, 290, 22), (-250, 430, 30), (300, 450, 24) })
        {
            Oval(x, y, size, size, "#FFFFFF50", "#FFFFFF30");
            Oval(x - size * .16f, y + size * .5f, size * .3f, size * .3f, "#FFFFFFD0");
        }
    }

    void Weed(float x, float y, float height) =>
        Area($"M{x - 22} {y} C{x - 70} {y + height * .3f} {x + 20} {y + height * .6f} {x} {y + height} C{x + 70} {y + height * .7f} {x - 10} {y + height * .35f} {x + 22} {y} Z", "#4CC38A", "#2C9A78");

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

    void ShipDeck()
    {
        Sky();
        Water(0, "#4DB6F0", Horizon - 20);
        Box(620, Horizon, 44, 760, Wood, 16);
        Area("M590 500 C330 420 320 200 400 60 C470 110 540 110 590 60 Z", Color.White, "#E4ECF7");
        Area("M650 500 C860 400 880 200 830 60 C770 110 700 110 650 60 Z", "#FF8A7A", "#EE6A68");
        Fence(-970, 970, Horizon - 20, Color.White);
        Box(0, Horizon + 100, 1960, 26, Wood, 13);
        Land("#DDA673", Horizon - 16);
        for (var x = -2000; x <= 2000; x += 200) Stroke($"M{x * .6f} {Horizon - 20} L{x} -540", "#B97B4B", 5);
        Pic("🛟", -720, Horizon - 20, 170);
        Pic("⚓", 860, Horizon - 70, 170);
        Pic("🪣", -880, Horizon - 70, 130);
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

    void Space()
    {
        Box(0, -540, 1920, 1080, "#1A1B4B", 0, "#5A3F9C");
        for (var i = 0; i < 90; i++) Glow(-960 + i * .618034f % 1 * 1920, -180 + i * .7548777f % 1 * 720, 10 + i % 4 * 7, Color.White);
        Glow(-300, 200, 900, "#FF8FD030");
        Glow(500, 300, 800, "#5CCBF030");
        Hill(-500, -130, 1900, "#B5B8D8");
        Land("#C5C8E4", Horizon - 20);
        foreach (var (x, y, width) in new[] { (-780, -290, 200), (-520, -230, 110), (560, -270, 230), (820, -330, 140), (300, -240, 90) })
        {
            Oval(x, y, width, width * .24f, "#9A9DC6", "#9A9DC6");
            Oval(x, y - 5, width * .9f, width * .2f, "#B0B3D6", "#B0B3D6");
        }
    }
}
