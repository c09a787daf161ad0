namespace Kestova.Engine;

// Far away: in the jungle, the desert, a cave and on the moon.
sealed partial class Painter
{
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
