namespace Kestova.Engine;

// Rooms of a house, and its garden.
sealed partial class Painter
{
    void LivingRoom()
    {
        Walls("#FFDFB8", "#D9A06E");
        Window(-640, 60, 380, 330);
        Shelf(650, Horizon, 500, Wood, "🎲🧩🎺", "🚗⚽🪁", "📕📗📘🧸");
        Pic("🪴", -890, Horizon - 20, 190);
        Rug(0, 1250, "#AEDDFF");
    }

    void Kitchen()
    {
        Walls("#FFEDB8", "#E8C9A0");
        Tiles(Horizon + 190, Horizon + 400, "#FFFFFF90", 70);
        Window(0, 90, 380, 310);
        Counter(-560, Horizon, 800, 200, "#7CC4E8", "#FFF8EC", 4);
        Pics("🍞🫖🍎", -700, Horizon + 200, 120, 150);
        Stove(600, Horizon);
        Fridge(840, Horizon);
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
        Walls("#D8D2FF", "#D9A06E");
        Window(-560, 70, 340, 320);
        Curtains(-560, 40, 360, 390, "#FF9DB8");
        Bed(690, Horizon - 40);
        Framed("🌈", 300, 170, 170);
        Rug(-120, 1100, "#FFC9DA");
    }

    /// <summary>A bed from the side, its pillow on the right.</summary>
    void Bed(float x, float y)
    {
        Box(x + 250, y, 44, 330, Wood, 20);
        Box(x - 250, y, 44, 210, Wood, 20);
        Box(x, y + 40, 500, 70, Wood);
        Box(x, y + 96, 490, 70, Color.White, 26, "#E6ECF7");
        Box(x + 160, y + 140, 150, 70, Color.White, 34, "#E3EAF8");
        Box(x - 70, y + 70, 370, 120, Color.Blue.Lighter(.35f), 34, Color.Blue);
        Pic("🧸", x + 60, y + 176, 130);
    }

    void Garden()
    {
        Sky();
        Meadow();
        House(-760, Horizon, 330, 330, "#FFE0B0");
        Fence(-970, 970, Horizon - 10, Color.White);
        Trees("🌳", (800, Horizon - 20, 420));
        Pics("🥕🥬🌽", 420, Horizon - 70, 90, 110);
        Pics("🌻🌷🌻🌷", -700, Horizon - 90, 110, 110);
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
