namespace Kestova.Engine;

// Streets and what is open to everybody.
sealed partial class Painter
{
    void Street()
    {
        Sky();
        Piece("town", 0, Horizon, 1920);
        ShopFront(600, "🍎🍌🍇", "SHOP");
        Ground("road");
        Trees("oak", (-560, Horizon - 6, 230), (236, Horizon - 6, 200));
        StreetLamp(-850);
    }

    void FutureCity()
    {
        Sky();
        Piece("future city", 0, Horizon, 1920);
        Ground("platform");
    }

    void Shop()
    {
        Walls("#FFE0B8", "#E3B98C");
        Window(0, 40, 600, 330);
        if (Has(Furnishing.Shelf))
        {
            Stand("groceries", -700);
            Stand("toy shelf", 700);
        }
        Piece("awning", 0, 430, 1920);
        Lamp(-300, 300, Color.Green);
        Lamp(300, 300, Color.Green);
    }

    void Market()
    {
        Sky();
        Piece("town", 0, Horizon, 1920, true);
        Ground("cobbles");
        if (!Has(Furnishing.Stall)) return;
        foreach (var (name, x) in new[] { ("fruit stall", -660), ("food stall", 660) })
        {
            Stand(name, x, Horizon + 10);
            if (Snows) Box(x, Horizon + 558, 576, 28, Color.White, 14, "#D8E6FA");
        }
    }

    void Bus()
    {
        Walls("#FFD465", "#9AA6BC", ground: "floor tiles");
        View(new(-960, 40, 960, 390), 0, () => Piece("town", 0, -110, 1920));
        Piece("bus", 0, Horizon, 1920);
        foreach (var x in new[] { -820, -560, 560, 820 }) Stand("bus seat", x);
        foreach (var x in new[] { -380, 380 }) Box(x, Horizon - 30, 18, 690, "#FFB05C", 9, Color.Orange);
    }

    void Station()
    {
        Sky();
        Piece("town", 0, Horizon + 30, 1920, true);
        Piece("tracks", 0, Horizon - 6, 1920);
        Piece("train", -160, Horizon - 8, 1800);
        Ground("platform");
        Piece("station hall", 0, Horizon - 60, 1920);
        Box(0, 430, 12, 40, "#5F86B4", 4);
        Clock(0, 415, 190);
    }

    /// <summary>A clock that shows ten past ten, as in every shop window.</summary>
    void Clock(float x, float y, float size) => Piece("clock", x, y - size / 2, size);

    void Airport()
    {
        Walls("#E4EEF9", "#C8D6E8", ground: "floor tiles");
        View(new(-930, -140, 930, 400), 0, () =>
        {
            Piece("countryside", 0, -60, 1920);
            Land("#9CCB8C", 0);
            Box(0, -150, 1920, 110, "#A9B3C9", 0, "#8F9AB5");
            for (var x = -900; x < 960; x += 240) Box(x, -96, 130, 9, Color.White);
            // Beside the host at the left, or it looks like a hat.
            Piece("control tower", -455, -10, 200);
            Stand("plane", 330, -104);
        });
        Piece("glass front", 0, Horizon, 1920);
        Box(0, 420, 520, 110, Color.Ink, 26);
        Pics("🛫🧳🛬", 0, 432, 80, 130);
        foreach (var x in new[] { -770, 770 }) Stand("waiting seats", x);
    }

    void SchoolYard()
    {
        Sky();
        Piece("countryside", 0, Horizon - 60, 1920);
        Piece("school", 0, Horizon, 1260);
        Clock(0, Horizon + 412, 128);
        Write("SCHOOL", 0, Horizon + 260, 50, "#C96F50");
        Ground("yard");
        Trees("oak", (-800, Horizon - 10, 420), (810, Horizon - 10, 380));
    }

    void Classroom()
    {
        Walls("#CFEBD3", "#E0AE7B");
        Window(-760, 20, 300, 330);
        Sunbeam(-760, 20, 300);
        if (Has(Furnishing.Blackboard)) Stand("blackboard", 40, -130);
        Piece("drawings", 780, 120, 330);
        if (Has(Furnishing.Shelf)) Stand("school shelf", 795);
    }

    void Restaurant()
    {
        Walls("#FFCFB0", "#B97B5B");
        for (var x = -855; x < 960; x += 190) Piece("panels", x, Horizon + 12, 191, color: "#DB8474");
        Window(0, 60, 560, 320);
        Framed("🍕", -560, 130, 170);
        Framed("🍜", 560, 130, 170);
        Lamp(-760, 320, Color.Red);
        Lamp(760, 320, Color.Red);
        if (!Has(Furnishing.Table)) return;
        Table(-760, "🥗🥤");
        Table(760, "🍝🥤");
    }

    void Table(float x, string dishes)
    {
        Stand("laid table", x);
        Pics(dishes, x, Horizon + 82, 112, 150);
    }

    void Hospital()
    {
        Walls("#D3F1EC", "#BFD9DF", ground: "floor tiles");
        Window(-60, 70, 460, 310);
        Sunbeam(-60, 70, 460);
        if (Has(Furnishing.Shelf)) Stand("medicine", -690, 30);
        if (Has(Furnishing.Counter)) Stand("cabinet", -690);
        Stand("red cross", -690, 220);
        if (Has(Furnishing.Bed)) Stand("hospital bed", 650, Horizon - 10);
        Framed("❤️", 420, 170, 150, Color.White);
    }

    void Museum()
    {
        Walls("#F2E3D0", "#D4B594");
        foreach (var x in new[] { -900, -420, 420, 900 }) Stand("pillar", x);
        Box(0, 400, 1920, 40, "#FFF9F0", 0, "#E3CFB8");
        Box(0, 392, 1920, 10, "#D9C2B4", 0, "#D9C2B4");
        Plinth(-660, "🗿");
        Plinth(660, "🏺");
    }

    void Plinth(float x, Sprite thing)
    {
        Glow(x, 100, 560, "#FFF6D8B0");
        Stand("plinth", x);
        Pic(thing, x, Horizon + 118, 270);
    }

    void Laboratory()
    {
        Walls("#DCE6FA", "#B9C7DE", ground: "floor tiles");
        Window(0, 130, 440, 270);
        if (Has(Furnishing.Shelf)) foreach (var x in new[] { -650, 650 }) Stand("vessels", x, 190, turned: x > 0);
        if (!Has(Furnishing.Counter)) return;
        Stand("chemistry", -650);
        Stand("machines", 650);
    }

    void Theatre()
    {
        Walls("#5A4A8C", "#D9A06E");
        Piece("backcloth", 0, Horizon, 1920);
        Glow(0, 40, 1300, "#FFD9F040");
        foreach (var side in new[] { -1, 1 }) Stand("velvet", side * 770, Horizon - 20, turned: side > 0);
        Stand("pelmet", 0, 316);
    }

    void Circus() => Piece("circus", 0, -540, 1920);

    void Library()
    {
        Walls("#FFE6C4", "#C58E66");
        Window(0, 70, 420, 320);
        Sunbeam(0, 70, 420);
        if (Has(Furnishing.Shelf)) foreach (var x in new[] { -680, 680 }) Stand("bookcase", x, turned: x > 0);
        Lamp(-280, 330, Color.Green);
        Lamp(280, 330, Color.Green);
        Rug(0, 1150, "#F7A98E");
    }

    void Playground()
    {
        Sky();
        Meadow();
        Trees("oak", (-880, Horizon, 330), (900, Horizon, 300));
        Piece("sandpit", 0, Horizon - 140, 1120);
        if (!Has(Furnishing.Swing)) return;
        Stand("swing", -600, Horizon - 20);
        Stand("slide", 650, Horizon - 20);
    }

    void Park()
    {
        Sky();
        Meadow();
        Trees("oak", (-860, Horizon, 420), (-600, Horizon + 10, 260), (870, Horizon, 380));
        if (Has(Furnishing.Pond)) Piece("pond", 470, Horizon - 76, 660);
        Stand("bench", -560, Horizon - 36);
        StreetLamp(-240, Horizon - 30);
        Flowers((640, -330), (760, -300), (870, -320));
    }

    void Zoo()
    {
        Sky();
        Meadow();
        Trees("palm", (-880, Horizon + 20, 420), (890, Horizon + 20, 380));
        foreach (var x in new[] { -480, 480 }) Piece("fence", x, Horizon - 50, 962);
        Stand("zoo sign", 0, Horizon - 36);
        Write("ZOO", 0, Horizon + 18, 72, "#8A4F2E");
    }
}
