namespace Kestova.Engine;

// Streets, shops and schools.
sealed partial class Painter
{
    void Street()
    {
        Sky();
        Houses(-1000, 960);
        ShopFront(600, 560, "#FF6B6B", "🍎🍌🍇");
        Trees("🌳", (-560, Horizon, 230), (236, Horizon, 200));
        Road();
        StreetLamp(-850);
    }

    void Shop()
    {
        Walls("#FFE0B8", "#E3B98C");
        Shelf(-700, Horizon, 470, Wood, "🍞🥐🥖🥨", "🧃🥛🍯🥫", "🍎🍐🍊🍋");
        Shelf(700, Horizon, 470, Wood, "🧸⚽🪁🚗", "📕📗📘✏️", "🧢👟🧦🧤");
        Awning(0, 440, 1960, 110, "#FF6B6B");
        Lamp(-300, 300, Color.Green);
        Lamp(300, 300, Color.Green);
    }

    void Classroom()
    {
        Walls("#CFEBD3", "#E0AE7B");
        Box(40, -20, 1100, 440, "#B97B4B", 34);
        Box(40, 4, 1056, 392, "#2F7D5C", 20, "#2B7354");
        foreach (var (x, color) in new[] { (-120, Color.White), (-40, Color.Yellow), (30, "#FF8FB0") }) Box(x, -18, 56, 16, color, 8);
        Window(-760, 20, 300, 330);
        Shelf(795, Horizon, 300, Wood, "🌍📐", "📕📗📘");
    }
}
