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

    void Shop()
    {
        Walls("#FFE0B8", "#E3B98C");
        if (Has(Furnishing.Shelf))
        {
            Shelf(-700, Horizon, 470, Wood, "🍞🥐🥖🥨", "🧃🥛🍯🥫", "🍎🍐🍊🍋");
            Shelf(700, Horizon, 470, Wood, "🧸⚽🪁🚗", "📕📗📘✏️", "🧢👟🧦🧤");
        }
        Window(0, 40, 600, 330);
        Awning(0, 440, 1960, 110, "#FF6B6B");
        Lamp(-300, 300, Color.Green);
        Lamp(300, 300, Color.Green);
    }

    void Market()
    {
        Sky();
        Piece("town", 0, Horizon, 1920, true);
        Ground("cobbles");
        if (!Has(Furnishing.Stall)) return;
        Stall(-660, 540, "#57C568", "🍎🍐🍊🍋🍉", "🍓🍇🍌🍑🍒");
        Stall(660, 540, "#FF8A3D", "🥕🥦🌽🍅🥔", "🧀🥚🍞🍯🐟");
    }

    /// <summary>A table full of things below a striped roof.</summary>
    void Stall(float x, float width, Color color, string front, string back)
    {
        foreach (var side in new[] { -1, 1 }) Box(x + side * (width / 2 - 20), Horizon - 40, 20, 520, "#B97B4B", 8);
        Awning(x, Horizon + 400, width + 40, 120, color);
        Pics(back, x, Horizon + 190, 100, width / 5.4f);
        Pics(front, x, Horizon + 130, 108, width / 5.4f);
        Box(x, Horizon - 50, width, 190, Wood, 16);
        for (var i = 0; i < 3; i++) Box(x, Horizon - 30 + i * 54, width - 40, 42, "#DDA673", 8);
    }

    void Bus()
    {
        Walls("#FFD465", "#8795B0");
        Box(0, 20, 1920, 400, "#F4F7FC", 0, "#DCE4F0");
        for (var x = -810; x <= 810; x += 540) View(new(x - 245, 50, x + 245, 380), 34, () => Houses(x - 300, x + 300, x / 540 + 4));
        Box(0, 450, 1920, 16, "#F2F5FA", 8, "#B9C6DA");
        for (var x = -720; x <= 720; x += 180) Stroke($"M{x} 450 V410 M{x - 22} 370 H{x + 22} L{x} 410 Z", Color.Orange, 9);
        foreach (var x in new[] { -820, -560, 560, 820 }) Seat(x);
        foreach (var x in new[] { -380, 380 }) Box(x, Horizon, 18, 660, Color.Orange, 9);
    }

    void Seat(float x)
    {
        Box(x, Horizon - 50, 200, 280, Color.Blue, 44, Color.Blue.Darker(.2f));
        Box(x, Horizon + 136, 170, 74, Color.White.Fade(.85f), 34);
        Box(x, Horizon - 60, 220, 90, Color.Blue.Darker(.12f), 34);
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
        Walls("#E4EEF9", "#C8D6E8");
        View(new(-930, -140, 930, 400), 30, () =>
        {
            Land("#9CCB8C", 20);
            Box(0, -140, 1920, 90, "#A3B0C7");
            for (var x = -900; x < 960; x += 240) Box(x, -100, 130, 10, Color.White);
            Plane(330, -96);
            // Beside the host at the left, or it looks like a hat.
            Box(-455, 10, 90, 260, "#F4F7FC", 10);
            Area("#7FB2DD", 14, (-535, 300), (-375, 300), (-405, 230), (-505, 230));
        });
        for (var x = -310; x <= 310; x += 620) Box(x, -140, 18, 540, Color.White);
        Box(0, 420, 520, 110, Color.Ink, 26);
        Pics("🛫🧳🛬", 0, 432, 80, 130);
        foreach (var x in new[] { -770, 770 })
            for (var i = -1; i <= 1; i++) Box(x + i * 116, Horizon - 30, 104, 130, "#5B9BE0", 28);
    }

    void Plane(float x, float y)
    {
        Area($"M{x - 400} {y + 150} C{x - 420} {y + 210} {x - 380} {y + 215} {x - 300} {y + 205} H{x + 250} C{x + 340} {y + 200} {x + 400} {y + 150} {x + 390} {y + 120} C{x + 380} {y + 90} {x + 330} {y + 84} {x + 260} {y + 84} H{x - 200} C{x - 290} {y + 90} {x - 380} {y + 110} {x - 400} {y + 150} Z", Color.White, "#CFDCEC");
        Area($"M{x - 410} {y + 190} L{x - 440} {y + 330} H{x - 370} L{x - 270} {y + 200} Z", Color.Orange);
        Area($"M{x - 20} {y + 130} L{x - 190} {y + 40} H{x - 120} L{x + 130} {y + 130} Z", "#AFC3DA");
        for (var i = 0; i < 9; i++) Oval(x - 220 + i * 50, y + 146, 26, 30, "#7CC4F2");
        Area($"M{x + 270} {y + 186} H{x + 300} C{x + 330} {y + 180} {x + 350} {y + 164} {x + 360} {y + 150} H{x + 280} Z", "#5B86B5");
        foreach (var wheel in new[] { -60, 250 }) Oval(x + wheel, y + 44, 44, 44, Color.Ink);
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
        if (Has(Furnishing.Blackboard))
        {
            Box(40, -20, 1100, 440, "#B97B4B", 34);
            Box(40, 4, 1056, 392, "#2F7D5C", 20, "#2B7354");
            foreach (var (x, color) in new[] { (-120, Color.White), (-40, Color.Yellow), (30, "#FF8FB0") }) Box(x, -18, 56, 16, color, 8);
        }
        Window(-760, 20, 300, 330);
        if (Has(Furnishing.Shelf)) Shelf(795, Horizon, 300, Wood, "🌍📐", "📕📗📘");
    }

    void Restaurant()
    {
        Walls("#FFCFB0", "#B97B5B");
        Box(0, Horizon, 1920, 170, "#C4695C", 0, "#A9554C");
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
        Box(x, Horizon - 90, 34, 200, DarkWood, 10);
        Oval(x, Horizon - 104, 170, 40, DarkWood);
        Area($"M{x - 190} {Horizon + 100} L{x - 210} {Horizon + 10} Q{x - 140} {Horizon - 20} {x - 70} {Horizon + 10} Q{x} {Horizon - 20} {x + 70} {Horizon + 10} Q{x + 140} {Horizon - 20} {x + 210} {Horizon + 10} L{x + 190} {Horizon + 100} Z", Color.White, "#E9E4F2");
        Oval(x, Horizon + 78, 380, 46, Color.White, "#F3F0F8");
        Pics(dishes, x, Horizon + 92, 120, 130);
    }

    void Hospital()
    {
        Walls("#D3F1EC", "#BFD9DF");
        Window(-60, 70, 460, 310);
        if (Has(Furnishing.Shelf))
        {
            Box(-690, 30, 460, 26, "#FFFFFF", 13);
            Pics("🩹💊🧴🧸", -690, 54, 100, 110);
        }
        if (Has(Furnishing.Counter)) Counter(-690, Horizon, 480, 130, "#8AD0C6", Color.White, 3);
        Box(-690, 220, 150, 150, Color.White, 34);
        Box(-690, 245, 34, 100, Color.Red, 8);
        Box(-690, 278, 100, 34, Color.Red, 8);
        if (Has(Furnishing.Bed)) Bed(650, Horizon - 40, "#8AD0C6", Color.White);
        Framed("❤️", 420, 170, 150, Color.White);
    }

    void Museum()
    {
        Walls("#F2E3D0", "#D4B594");
        Box(0, 400, 1920, 34, "#FFF9F0", 0, "#E3CFB8");
        foreach (var x in new[] { -900, -420, 420, 900 })
        {
            Box(x, Horizon, 92, 610, "#FFFBF4", 10, "#E8D8C4");
            foreach (var y in new[] { Horizon, 374 }) Box(x, y, 130, 36, "#FFF9F0", 10);
        }
        Plinth(-660, "🗿");
        Plinth(660, "🏺");
    }

    void Plinth(float x, Sprite thing)
    {
        Glow(x, 100, 560, "#FFF6D8B0");
        Pic(thing, x, Horizon + 140, 270);
        Box(x, Horizon - 30, 230, 170, "#FFFDF8", 12, "#DCC9B2");
        Box(x, Horizon + 124, 264, 32, Color.White, 10);
        Box(x, Horizon + 40, 100, 44, "#E0B04A", 8);
    }

    void Laboratory()
    {
        Walls("#DCE6FA", "#B9C7DE");
        Window(0, 130, 440, 270);
        if (Has(Furnishing.Shelf))
        {
            Box(-650, 130, 520, 24, Color.White, 12);
            Pics("🧪⚗️🧫🧲", -650, 152, 110, 122);
            Box(650, 130, 520, 24, Color.White, 12);
            Pics("🔭🧬🌡️🔋", 650, 152, 110, 122);
        }
        if (!Has(Furnishing.Counter)) return;
        Counter(-650, Horizon, 560, 190, "#7FA6E6", Color.White, 3);
        Counter(650, Horizon, 560, 190, "#7FA6E6", Color.White, 3);
        Pics("🔬🧪", -690, Horizon + 188, 170, 220);
        Pics("💡🤖", 690, Horizon + 188, 160, 210);
    }

    void Theatre()
    {
        Walls("#4B3B78", "#D9A06E");
        Glow(0, 60, 1500, "#FFE9B070");
        foreach (var side in new[] { -1, 1 })
            for (var i = 5; i >= 0; i--) Box(side * (980 - i * 74), Horizon - 40 + i * 6, 96, 760, i % 2 == 0 ? "#E2495C" : "#CC3A50", 46, i % 2 == 0 ? "#B52F46" : "#A0263D");
        for (var i = 0; i < 8; i++) Oval(-840 + i * 240, 400, 300, 260, i % 2 == 0 ? "#E2495C" : "#CC3A50", "#B52F46");
        Box(0, 500, 1920, 60, "#FFC93C", 0, "#E8A52C");
    }

    /// <summary>In the tent: stripes come down from its top, and around the ring the seats are full.</summary>
    void Circus()
    {
        Walls("#FFF3DF", "#F2C98A");
        for (var i = -7; i <= 7; i++) Area($"M{i * 34 - 17} 700 L{i * 210 - 105} {Horizon} H{i * 210 + 105} L{i * 34 + 17} 700 Z", i % 2 == 0 ? "#FFF6E6" : "#FF9DAB", i % 2 == 0 ? "#FBE3C4" : "#F27F92");
        Color[] clothes = ["#7FB8FF", "#FFC93C", "#8FD468", "#B58CF5", "#FF9F4A"], heads = ["#F7C8A8", "#8F6350", "#FFD9A8", "#CFC6DE"];
        for (var row = 1; row >= 0; row--)
        {
            var y = Horizon + 8 + row * 74;
            for (var i = -11; i <= 11; i++)
            {
                var x = i * 92 + row * 46;
                Box(x, y, 70, 62, clothes[(i + 15 + row * 2) % clothes.Length], 26);
                Oval(x, y + 66, 52, 54, heads[(i * 3 + 40 + row) % heads.Length]);
            }
            Box(0, y - 30, 1920, 50, row == 0 ? "#7E6AD6" : "#9384E2", 0, row == 0 ? "#6A56C4" : "#7E6AD6");
        }
        Glow(0, -40, 1500, "#FFFBEA90");
        Oval(0, -690, 2300, 500, "#E2495C", "#B52F46");
        Oval(0, -710, 2200, 480, "#FFE2AC", "#F0BF78");
        for (var i = 0; i < 15; i++) Area($"M{-980 + i * 140} {500 - i % 2 * 12} h96 l-48 -86 Z", clothes[i % clothes.Length]);
        Stroke("M-960 502 H960", "#FFFFFF", 8);
    }

    void Library()
    {
        Walls("#FFE6C4", "#C58E66");
        if (Has(Furnishing.Shelf))
        {
            Books(-680, 500, 4);
            Books(680, 500, 4);
        }
        Window(0, 70, 420, 320);
        Lamp(-280, 330, Color.Green);
        Lamp(280, 330, Color.Green);
        Rug(0, 1150, "#F7A98E");
    }

    /// <summary>A high shelf with many books.</summary>
    void Books(float x, float width, int boards)
    {
        Color[] colors = ["#F2647A", "#FFC93C", "#57C568", "#3D9BFF", "#9B6BD6", "#FF8A3D", "#4DC4C0"];
        Box(x, Horizon, width, boards * 150 + 24, Wood, 24);
        for (var board = 0; board < boards; board++)
        {
            var y = Horizon + 22 + board * 150;
            Box(x, y, width - 44, 130, Wood.Darker(.28f), 12);
            for (var (at, i) = (x - width / 2 + 34, board * 5); at < x + width / 2 - 60; i++)
            {
                var (thick, high) = (24 + i * 7 % 16, 88 + i * 23 % 34);
                Box(at + thick / 2, y, thick, high, colors[i * 3 % colors.Length], 5);
                Box(at + thick / 2, y + high * .7f, thick, 8, Color.White.Fade(.6f));
                at += thick + (i % 6 == 5 ? 30 : 3);
            }
        }
    }

    void Playground()
    {
        Sky();
        Meadow();
        Trees("oak", (-880, Horizon, 330), (900, Horizon, 300));
        if (Has(Furnishing.Swing))
        {
            Swing(-600, Horizon - 30);
            Pic("🛝", 640, Horizon - 50, 430);
        }
        Oval(0, Horizon - 130, 1100, 110, Earth("#F8DFAE"), Earth("#F0CF94"));
    }

    void Swing(float x, float y)
    {
        Stroke($"M{x - 200} {y} L{x - 150} {y + 400} L{x - 100} {y} M{x + 200} {y} L{x + 150} {y + 400} L{x + 100} {y}", Color.Red, 20);
        Stroke($"M{x - 160} {y + 400} H{x + 160}", Color.Yellow, 24);
        Stroke($"M{x - 50} {y + 400} V{y + 110} M{x + 50} {y + 400} V{y + 110}", "#8796B5", 7);
        Box(x, y + 94, 130, 22, Color.Blue, 10);
    }

    void Park()
    {
        Sky();
        Meadow();
        Trees("oak", (-860, Horizon, 420), (-600, Horizon + 10, 260), (870, Horizon, 380));
        Oval(470, Horizon - 60, 620, 90, "#8FD8F5", "#5DB6E6");
        Bench(-560, Horizon - 60);
        StreetLamp(-240, Horizon - 30);
        Flowers((640, -330), (760, -300), (870, -320));
    }

    void Bench(float x, float y)
    {
        foreach (var side in new[] { -1, 1 }) Box(x + side * 110, y, 18, 150, "#5B6E91", 8);
        foreach (var rail in new[] { 62, 100, 132 }) Box(x, y + rail, 300, 26, Wood, 10);
    }

    void Zoo()
    {
        Sky();
        Hill(-300, 40, 1700, "#CDEBA8");
        Meadow();
        Trees("palm", (-880, Horizon + 20, 420), (890, Horizon + 20, 380));
        Fence(-970, 970, Horizon - 50, "#E0A878");
        Box(0, Horizon - 30, 280, 100, "#B97B4B", 30);
        Write("ZOO", 0, Horizon - 4, 72, Color.Yellow);
    }
}
