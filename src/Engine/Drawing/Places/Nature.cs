namespace Kestova.Engine;

// Meadows, woods and waters.
sealed partial class Painter
{
    void Lea()
    {
        Sky();
        Meadow();
        Flowers((-880, -250), (-760, -420), (-560, -250), (450, -260), (700, -400), (880, -250));
    }

    void Hills()
    {
        Sky();
        Hill(60, 60, 1500, "#CDEBA8");
        Meadow();
        Trees(Snows ? "🌲" : "🌳", (-840, Horizon - 20, 330), (-640, Horizon, 210), (860, Horizon - 10, 290));
    }

    void Farm()
    {
        Sky();
        Hill(200, 20, 1700, "#F3DC8C");
        Meadow();
        Barn(700, Horizon - 10);
        Trees("🌳", (-850, Horizon, 300));
        Fence(-970, -180, Horizon - 20, "#E0A878");
        Pic("🚜", 390, Horizon - 40, 210);
        Pics("🌾🌾🌾", -720, Horizon - 80, 120, 90);
    }

    void Barn(float x, float y)
    {
        Color red = "#E8695C";
        Area(red, 10, (x - 210, y), (x + 210, y), (x + 210, y + 270), (x + 120, y + 390), (x - 120, y + 390), (x - 210, y + 270));
        if (Snows) Stroke($"M{x - 236} {y + 272} L{x - 130} {y + 420} L{x + 130} {y + 420} L{x + 236} {y + 272}", Color.White, 34);
        Stroke($"M{x - 232} {y + 256} L{x - 128} {y + 400} L{x + 128} {y + 400} L{x + 232} {y + 256}", "#9C5348", 26);
        Pane(x, y + 270, 90, 80, 40);
        Box(x, y, 190, 210, "#FFF1E0", 12);
        Box(x, y, 166, 198, red.Darker(.1f), 6);
        Stroke($"M{x - 70} {y + 14} L{x + 70} {y + 184} M{x + 70} {y + 14} L{x - 70} {y + 184}", "#FFF1E0", 14);
    }

    void Forest()
    {
        Sky();
        Hill(0, 60, 2600, "#8CCB86");
        for (var i = 0; i < 13; i++) Area(Earth("#7DBF7F"), 20, (-960 + i * 160 - 80, Horizon), (-960 + i * 160 + 80, Horizon), (-960 + i * 160, 60 + i * 67 % 110));
        Land(Color.Grass);
        Trees("🌲", (-640, Horizon, 380), (640, Horizon, 380), (-850, Horizon - 40, 560), (850, Horizon - 40, 560));
        Pics("🍄🍄", -560, Horizon - 60, 80, 90);
        Pic("🪵", 560, Horizon - 80, 130);
    }

    void Beach()
    {
        Sky();
        Water(-40, "#4DB6F0", Horizon - 60);
        Oval(0, -700, 2600, 500, Earth("#FFEFCB"), "#F2CE92");
        Pic("⛵", 330, -70, 150);
        Pic("🌴", -800, Horizon - 50, 520);
        Pic("⛱️", 780, Horizon - 70, 340);
        Pics("🐚🦀", 560, Horizon - 110, 80, 100);
    }
}
