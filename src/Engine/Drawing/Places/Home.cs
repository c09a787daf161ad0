/*
 * Paints the rooms of a house, a party room, a garden and a plain sheet from shared pieces. Calls
 * run from back to front, so a later one covers an earlier one. Rooms begin with Walls and the
 * garden with Sky, because these set the light that tints what follows. Here picks a look by town
 * and starts again when the looks run out; Has leaves out furniture named in without.
 */
namespace Kestova.Engine;

// Rooms of a house, and its garden.
sealed partial class Painter
{
    void LivingRoom()
    {
        var (wall, paper, panels, curtains, rug, picture) = Here<(Color, string, Color, Color, Color, string)>(
            ("#FFC489", "paper twigs", "#FFF1D8", "#FFF0D2", "#8CCBFF", "sailing-ship"), ("#6FC3B4", "stripes", "#F4FFF6", "#FFD45E", "#FF9F86", "🏠"), ("#A2CC84", "paper stars", "#FAFFEF", "#FFFFFF", "#FFC58A", "🏔️"),
            ("#82B4EE", "stripes", "#6A93D4", "#FFB877", "#FFD873", "🌻"), ("#B392DC", "paper twigs", "#8E6CBE", "#FFE08A", "#F7A6CE", "hot-air-balloon"));
        Walls(wall, "#E8AE7A", paper, panels);
        Window(-590, 110, 380, 290);
        Curtains(-590, 60, 400, 390, curtains);
        Framed(picture, 180, 170, 230);
        Rug(0, 1250, rug);
        Lamplight(810, 260);
        // The table lamp needs the shelf under it, so both go together. Stand takes 80 off, which
        // puts the lamp's foot at -200 + 368 - 80 = 88.
        if (Has(Furnishing.Shelf))
        {
            Stand("shelf", 650);
            Stand("table lamp", 810, Horizon + 368);
        }
        else Framed("🪴", 600, 150, 190);
        if (Has(Furnishing.Sofa)) Stand("sofa", -590);
        Stand("pot plant", -890);
        // Repeats the window's x, y and width, so change them together. The beam is three windows
        // wide around x + width: here from -780, the window's left edge, to 360.
        Sunbeam(-590, 110, 380);
    }

    void Kitchen()
    {
        // Naming the types turns the hex strings into Colors; if inferred they would stay strings,
        // and wall.Darker below would not compile.
        var (wall, tiles, floor, lamp) = Here<(Color, Color, Color, Color)>(
            ("#FFD977", "#FFF6DC", "#F3D3A8", "#FF9A8A"), ("#84D2BE", "#E2FFF4", "#C9DFC4", "#FFD257"), ("#F9A287", "#FFE9DC", "#EBC3AC", "#7CC4E8"), ("#92BFF2", "#E4F2FF", "#BCD0EA", "#FFB35C"), ("#C9D873", "#FBFFE0", "#E3D9A4", "#F2758A"));
        Walls(wall, floor, "stripes", ground: "floor tiles");
        // Begins above the skirting board, 34 high, that Walls has painted. 34 + 361 = 395 is also
        // where the tile pattern ends and the trim begins, so these numbers move together.
        Box(0, Horizon + 34, 1920, 361, tiles);
        Paper("wall tiles", Horizon + 34, Horizon + 395);
        Box(0, Horizon + 395, 1920, 14, wall.Darker(.18f), 4);
        Window(0, 90, 380, 310);
        if (Has(Furnishing.Counter)) Stand("counter", -560);
        Lamp(Has(Furnishing.Stove) ? 600 : 420, 300, lamp);
        if (Has(Furnishing.Stove)) Stand("stove", 600);
        if (Has(Furnishing.Fridge)) Stand("fridge", 840);
        if (Has(Furnishing.Shelf)) Stand("wall board", -640, 250);
        else Framed("🍓", -460, 240, 180);
        Sunbeam(0, 90, 380);
    }

    void Bedroom()
    {
        var (wall, paper, curtains, rug, picture) = Here<(Color, string, Color, Color, string)>(
            ("#B9AEF5", "paper stars", "#FF9DB8", "#FFB3CC", "🌈"), ("#7DAFEA", "paper stars", "#FFE07A", "#FFD873", "hot-air-balloon"), ("#FFB68C", "paper twigs", "#8FD3C4", "#9ED9CB", "🌻"), ("#8ACB9E", "stripes", "#FFFFFF", "#FFC089", "🏠"), ("#EE96BC", "stripes", "#B9A2F0", "#C5B2F5", "sailing-ship"));
        Walls(wall, "#E6B084", paper);
        Window(-560, 70, 340, 320);
        Curtains(-560, 40, 360, 390, curtains);
        Framed(picture, 150, 170, 220, frame: "#FFF3E0");
        Rug(-120, 1100, rug);
        Lamplight(650, 240);
        if (Has(Furnishing.Bed)) Stand("bed", 660);
        Stand("fairy lights", 650, 300);
        Sunbeam(-560, 70, 340);
    }

    void Bathroom()
    {
        var (wall, tiles, rug, towel) = Here<(Color, Color, Color, Color)>(
            ("#8FD3EA", "#BFE9F5", "#FFFFFF", "#FFA9C0"), ("#F7A9B8", "#FFDDE2", "#FFFFFF", "#8FD3EA"), ("#8AD1B4", "#CFF3E2", "#FFF0B8", "#FFC46E"), ("#FFD272", "#FFF2C4", "#BFE3F7", "#8AC7F0"));
        Walls(wall, tiles, "stripes", ground: "floor tiles");
        Box(0, Horizon + 34, 1920, 350, tiles);
        Paper("wall tiles", Horizon + 34, Horizon + 384);
        Box(0, Horizon + 384, 1920, 14, wall.Darker(.2f), 4);
        Window(60, 130, 300, 250);
        Rug(0, 760, rug);
        if (Has(Furnishing.Bath)) Stand("bath", 640);
        else Framed("sailing-ship", 460, 230, 180, "#6CC0F0", Color.White);
        Lamplight(-620, 400);
        if (Has(Furnishing.Basin)) Stand("basin", -620);
        else Framed("🐚", -440, 230, 180, "#F6DDA4", Color.White);
        // Stand takes 80 off here too: the towel's foot is at -195, the basin's at -280.
        Stand("towel", -330, -115, towel);
        Sunbeam(60, 130, 300);
    }

    void Garden()
    {
        Sky();
        Meadow(Tended);
        Plant(Snows ? "cottage" : Here("cottage", "blue cottage", "pink cottage"), -740, Horizon - 8, 470);
        var (fence, hedge) = Here(("white fence", ""), ("fence", "roses"), ("white fence", "sunflowers"), ("fence", "bush"));
        // Snow takes away the hedge but not the fence. Sunflowers are one wide piece, other hedges
        // a row from -410 to 740, where x % 4 is 0 at -180, 280 and 740, so every second piece is
        // turned.
        if (hedge == "sunflowers" && !Snows) Piece(hedge, 380, Horizon - 20, 460);
        else if (hedge != "" && !Snows)
            for (var x = -410; x < 760; x += 230) Piece(hedge, x, Horizon - 20, 300, x % 4 == 0);
        // Two lengths of 962 overlap by 2 in the middle and reach 1 past each edge of the stage.
        foreach (var x in new[] { -480, 480 }) Piece(fence, x, Horizon - 30, 962);
        Trees(Here("cherry", "fruit tree", "birch", "linden"), (800, Horizon - 24, 480));
        if (!Snows) Pics(Here("🌷🌻🌷", "🌻🌻🌻", "🌷🌷🌷"), 420, Horizon - 80, 90, 110);
        Flowers((-860, Horizon - 74), (-720, Horizon - 80), (-580, Horizon - 74));
    }

    void Party()
    {
        var (wall, paper, rug) = Here<(Color, string, Color)>(("#FFA6B8", "stripes", "#FFE08A"), ("#7FC4F0", "paper stars", "#FFB7A0"), ("#A78FE6", "stripes", "#9EE0CC"), ("#7BD0B2", "paper stars", "#FFC4DA"));
        Walls(wall, "#EDBE94", paper, "#FFF6EE");
        foreach (var x in new[] { -620, 0, 620 }) Stand("fairy lights", x, 280);
        Flags();
        Stand("balloons", -850);
        Stand("balloons", 850);
        Rug(0, 1250, rug);
    }

    /// <summary>Coloured flags from one side of the ceiling to the other.</summary>
    void Flags()
    {
        Color[] flags = ["#F2647A", "#FFC93C", "#57C568", "#4AA3F5", "#FF8A3D"];
        for (var i = 0; i < 12; i++)
        {
            // The row hangs lowest in the middle: i = 0 and 11 give y = 540, i = 5 and 6 about
            // 470.6. Another number of flags needs another 5.5, which is half of 11, and another
            // step than 160.
            var (x, y) = (-880 + i * 160, 470 + MathF.Pow((i - 5.5f) / 5.5f, 2) * 70);
            Area("#7A356030", 12, (x - 50, y - 8), (x + 68, y - 8), (x + 9, y - 110));
            Area(flags[i % 5], 12, (x - 56, y), (x + 56, y), (x, y - 100));
        }
    }

    void Paper() => Piece("sheet", 0, -540, 1920);
}
