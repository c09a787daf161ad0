namespace Kestova.Engine;

// Rooms of a house, and its garden.
sealed partial class Painter
{
    void LivingRoom()
    {
        Walls("#FFDDB4", "#E8AE7A", "paper twigs");
        Window(-590, 110, 380, 290);
        Curtains(-590, 60, 400, 390, "#FFF0D2");
        Rug(0, 1250, "#A4DAFF");
        if (Has(Furnishing.Shelf)) Stand("shelf", 650, 620);
        else Framed("⛵", 600, 150, 190);
        if (Has(Furnishing.Sofa)) Stand("sofa", -590, 640);
        Stand("pot plant", -890, 300);
        Sunbeam(-590, 110, 380);
    }

    void Kitchen()
    {
        Walls("#FFEDB8", "#E8C9A0");
        Tiles(Horizon + 190, Horizon + 400);
        Window(0, 90, 380, 310);
        if (Has(Furnishing.Counter))
        {
            Counter(-560, Horizon, 800, 200, "#7CC4E8", "#FFF8EC", 4);
            Pics("🍞🫖🍎", -700, Horizon + 200, 120, 150);
        }
        if (Has(Furnishing.Stove)) Stove(600, Horizon);
        if (Has(Furnishing.Fridge)) Fridge(840, Horizon);
        if (!Has(Furnishing.Shelf)) return;
        Box(-640, 250, 560, 24, Wood, 12);
        Pics("🫙🥣🧂🍵", -640, 272, 100, 130);
    }

    void Stove(float x, float y)
    {
        Box(x, y, 220, 200, "#F4F7FC", 16, "#D5DEEC");
        Box(x, y + 26, 170, 96, "#4A5B7E", 16, "#33425F");
        for (var i = 0; i < 4; i++) Oval(x - 66 + i * 44, y + 140, 24, 24, Color.SoftInk);
        Box(x, y + 184, 236, 22, Color.Ink.Lighter(.2f), 10);
        Pic("🍲", x, y + 200, 140);
    }

    void Fridge(float x, float y)
    {
        Box(x, y, 210, 480, "#EAF4FF", 30, "#C3D8EE");
        Box(x, y + 300, 210, 7, "#A9C2DD");
        foreach (var (at, height) in new[] { (180, 90), (330, 70) }) Box(x - 78, y + at, 14, height, "#8FA9C7", 7);
    }

    void Bedroom()
    {
        Walls("#D8D2FF", "#E0A878", "paper stars");
        Window(-560, 70, 340, 320);
        Curtains(-560, 40, 360, 390, "#FF9DB8");
        if (Has(Furnishing.Bed))
        {
            Bed(660, Horizon - 40, Wood.Lighter(.3f), Color.Blue.Lighter(.6f));
            Pic("🧸", 720, Horizon + 136, 130);
        }
        Framed("🌈", 800, 190, 170);
        Rug(-120, 1100, "#FFC9DA");
    }

    /// <summary>A bed from the side, its pillow on the right.</summary>
    void Bed(float x, float y, Color frame, Color blanket)
    {
        Box(x + 250, y, 44, 330, frame, 20);
        Box(x - 250, y, 44, 210, frame, 20);
        Box(x, y + 40, 500, 70, frame);
        Box(x, y + 96, 490, 70, Color.White, 26, "#E6ECF7");
        Box(x + 160, y + 140, 150, 70, Color.White, 34, "#E3EAF8");
        Box(x - 70, y + 70, 370, 120, blanket, 34, blanket.Darker(.12f));
    }

    void Bathroom()
    {
        Walls("#C9ECF5", "#B4DCEA", ground: "floor tiles");
        Tiles(Horizon, Horizon + 384);
        Window(60, 130, 300, 250);
        Oval(0, -500, 700, 110, "#FFFFFFC0", "#FFFFFFC0");
        if (Has(Furnishing.Bath)) Bathtub(640, Horizon - 30);
        if (Has(Furnishing.Basin)) Basin();
    }

    void Basin()
    {
        Box(-620, 60, 270, 330, Color.White, 60);
        Box(-620, 82, 226, 286, "#DDF4FF", 44, "#B7E2F7");
        Stroke("M-680 150 L-600 290 M-640 140 L-590 225", Color.White, 12);
        Box(-620, Horizon, 70, 130, Color.White, 20);
        Area($"M-790 0 H-450 C-460 -80 -530 -100 -620 -100 S-780 -80 -790 0 Z", Color.White, "#D6E4EE");
        Stroke("M-620 0 V40 H-580 V24", "#9FB4C9", 14);
        Pics("🪥🧼", -620, 0, 90, 230);
        Box(-330, 40, 120, 16, "#9FB4C9", 8);
        Box(-330, -110, 92, 160, "#FF9DB8", 10);
    }

    void Bathtub(float x, float y)
    {
        for (var i = 0; i < 9; i++) Oval(x - 230 + i * 50, y + 190 + i * 37 % 40, 90, 90, Color.White, "#DDF0FB");
        Pic("🦆", x + 80, y + 226, 120);
        Area($"M{x - 290} {y + 230} H{x + 290} C{x + 290} {y + 60} {x + 230} {y + 24} {x + 150} {y + 24} H{x - 150} C{x - 230} {y + 24} {x - 290} {y + 60} {x - 290} {y + 230} Z", Color.White, "#D6E4EE");
        Box(x, y + 214, 620, 34, Color.White, 17);
        foreach (var side in new[] { -1, 1 }) Oval(x + side * 170, y, 60, 40, "#FFC93C");
        Stroke($"M{x + 250} {y + 240} V{y + 560} Q{x + 250} {y + 600} {x + 200} {y + 600} H{x + 170}", "#9FB4C9", 14);
        Area("#9FB4C9", 12, (x + 120, y + 560), (x + 210, y + 560), (x + 165, y + 600));
    }

    void Garden()
    {
        Sky();
        Meadow();
        Plant("cottage", -740, Horizon - 8, 470);
        foreach (var x in new[] { -480, 480 }) Piece("white fence", x, Horizon - 30, 962);
        Trees("cherry", (800, Horizon - 24, 480));
        Pics("🥕🥬🌽", 420, Horizon - 80, 90, 110);
        Flowers((-860, Horizon - 74), (-720, Horizon - 80), (-580, Horizon - 74));
    }

    void Party()
    {
        Walls("#FFD3E0", "#E8B98C");
        Color[] flags = [Color.Red, Color.Yellow, Color.Green, Color.Blue, Color.Orange];
        for (var i = 0; i < 12; i++)
        {
            var (x, y) = (-880 + i * 160, 470 + MathF.Pow((i - 5.5f) / 5.5f, 2) * 70);
            Area(flags[i % 5], 12, (x - 56, y), (x + 56, y), (x, y - 100));
        }
        Pics("🎈🎈", -860, 20, 220, 130);
        Pics("🎈🎈", 860, 20, 220, 130);
        Rug(0, 1250, "#FFE6A8");
    }

    void Paper()
    {
        Box(0, -540, 1920, 1080, Color.Paper, 0, Color.DarkPaper);
        Oval(0, -1300, 3840, 1140, Color.White.Fade(.4f), Color.White.Fade(.1f));
    }
}
