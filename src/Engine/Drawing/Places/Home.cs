namespace Kestova.Engine;

// Rooms of a house, and its garden.
sealed partial class Painter
{
    void LivingRoom()
    {
        var (wall, paper, curtains, rug) = Here<(Color, string, Color, Color)>(
            ("#FFDDB4", "paper twigs", "#FFF0D2", "#A4DAFF"), ("#BFE3D6", "paper stars", "#FFE08A", "#FFB7A0"), ("#F9C9C4", "paper twigs", "#FFFFFF", "#BFE3A8"), ("#BBD9F2", "paper twigs", "#FFC98F", "#FFE3A0"));
        Walls(wall, "#E8AE7A", paper);
        Window(-590, 110, 380, 290);
        Curtains(-590, 60, 400, 390, curtains);
        Rug(0, 1250, rug);
        if (Has(Furnishing.Shelf))
        {
            Lamplight(810, 260);
            Stand("shelf", 650);
            Stand("table lamp", 810, Horizon + 368);
        }
        else Framed("⛵", 600, 150, 190);
        if (Has(Furnishing.Sofa)) Stand("sofa", -590);
        Stand("pot plant", -890);
        Sunbeam(-590, 110, 380);
    }

    void Kitchen()
    {
        Walls("#FFEBB0", "#F3D3A8", ground: "floor tiles");
        Paper("wall tiles", Horizon + 170, Horizon + 395);
        Window(0, 90, 380, 310);
        if (Has(Furnishing.Counter)) Stand("counter", -560);
        if (Has(Furnishing.Stove))
        {
            Lamp(600, 300, "#FF9A8A");
            Stand("stove", 600);
        }
        if (Has(Furnishing.Fridge)) Stand("fridge", 840);
        if (Has(Furnishing.Shelf)) Stand("wall board", -640, 250);
        Sunbeam(0, 90, 380);
    }

    void Bedroom()
    {
        Walls("#D8D2FF", "#E6B084", "paper stars");
        Window(-560, 70, 340, 320);
        Curtains(-560, 40, 360, 390, "#FFA9C0");
        Rug(-120, 1100, "#FFC0D4");
        if (Has(Furnishing.Bed))
        {
            Lamplight(650, 240);
            Stand("bed", 660);
            Stand("fairy lights", 650, 300);
        }
        else Framed("🌈", 800, 190, 170);
        Sunbeam(-560, 70, 340);
    }

    void Bathroom()
    {
        Walls("#C9ECF5", "#BFE3EE", ground: "floor tiles");
        Paper("wall tiles", Horizon + 34, Horizon + 384);
        Box(0, Horizon + 384, 1920, 12, "#8CCBE0", 4);
        Window(60, 130, 300, 250);
        Rug(0, 760, "#FFFFFF");
        if (Has(Furnishing.Bath)) Stand("bath", 640);
        if (Has(Furnishing.Basin))
        {
            Lamplight(-620, 400);
            Stand("basin", -620);
            Stand("towel", -330, -115, "#FFA9C0");
        }
        Sunbeam(60, 130, 300);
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
        Walls("#FFD0DE", "#EDBE94", "paper stars");
        Color[] flags = ["#F2647A", "#FFC93C", "#57C568", "#4AA3F5", "#FF8A3D"];
        for (var i = 0; i < 12; i++)
        {
            var (x, y) = (-880 + i * 160, 470 + MathF.Pow((i - 5.5f) / 5.5f, 2) * 70);
            Area("#7A356030", 12, (x - 50, y - 8), (x + 68, y - 8), (x + 9, y - 110));
            Area(flags[i % 5], 12, (x - 56, y), (x + 56, y), (x, y - 100));
        }
        Stand("balloons", -850);
        Stand("balloons", 850);
        Rug(0, 1250, "#FFE6A8");
    }

    void Paper() => Piece("sheet", 0, -540, 1920);
}
