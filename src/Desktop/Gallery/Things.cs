/*
 * Shows drawn things in a grid, each in a cell with its name or call below it, and on a second
 * page a world map, planets, shapes and named pictures. Both pages rely on Shown, which takes
 * finished nodes of any size and pivot and shrinks or enlarges them to fit their cells.
 */
using static Kestova.Engine.Make;
using static Kestova.Lessons.Kit;

namespace Kestova.Desktop;

static partial class Gallery
{
    /// <summary>What emoji lack, each with the call that makes it.</summary>
    static Node Things() => Shown(7, 257, 200,
        ("Clock(3, 15)", Clock(3, 15).Slice(0, 15)), ("DigitalClock(7, 30)", DigitalClock(7, 30)), ("CalendarPage", CalendarPage("June", "12")), ("Thermometer(25)", Thermometer(25)),
        ("PriceTag(\"$3\")", PriceTag("$3")), ("Coin(25)", Coin(25)), ("Note(5)", Note(5)),
        ("Till(\"$12.50\")", Till("$12.50")), ("Scales(\"3 kg\")", Scales("3 kg")), ("Ticket", Ticket("Museum", "🏛️", "$4")), ("MenuCard", MenuCard("Menu", 0, 0, 460, ("🥤", "soda", "$2"), ("☕", "coffee", "$3"), ("🍰", "cake", "$4"))),
        ("Blackboard(\"Hello!\")", Blackboard("Hello!")), ("BookPage", BookPage("Once upon a time there was a fox.", "🦊")), ("Newspaper", Newspaper("Duck found in cupboard!", "🦆")),
        ("LetterPaper", LetterPaper("Dear Fox,\nplease come to my party!\nPip")), ("Envelope", Envelope("Fox\nTree Street 3", "🌸")), ("Stamp", Stamp("🌸")), ("Postcard(Place.Beach)", Postcard(Place.Beach, "Hello!")),
        ("Signpost", Signpost(0, 0, "school", "park", "zoo")), ("Sign(\"ZOO\")", Lessons.Kit.Sign("ZOO", 0, 0)), ("TrafficLight(\"green\")", TrafficLight("green")),
        ("Flag", Flag("🇯🇵", 0, 0)), ("Fridge", Opened(Fridge(0, 0, "🥛", "🧀", "🥚", "🍎", "🍰"))), ("Cupboard", Cupboard(0, 0)), ("Shelf(3)", Shelf(3, 0, 0)),
        ("Table", Table(0, 0)), ("TreasureMap", TreasureMap(0, 0, (-450, 100, "🌴"), (0, -100, "🪨"), (450, 140, "⛰️"))), ("Says(\"Hi!\")", Says("Hi!", 0, 0)));

    /// <summary>
    /// Hands the furniture back, so that it can be opened in the middle of the list.
    /// </summary>
    static Node Opened(Node furniture)
    {
        furniture.Open();
        return furniture;
    }

    /// <summary>The world, its neighbours, shapes, and some of the pictures that have a name in place of an emoji.</summary>
    static Node Worlds()
    {
        string[] planets = ["Mercury", "Venus", "Earth", "Mars", "Jupiter", "Saturn", "Uranus", "Neptune"];
        string[] shapes = ["circle", "oval", "square", "rectangle", "triangle", "diamond", "star", "heart", "pentagon", "hexagon", "semicircle", "crescent", "cross", "arrow"];
        string[] pictures = ["harp", "xylophone", "bagpipes", "pan-flute", "maracas", "gong", "lyre", "grand-piano", "triceratops-head", "pterodactylus", "diplodocus", "velociraptor", "dodo", "scarecrow", "solar-power", "totem"];
        var page = Page(Panel("map", -470, 160, 900, 490, Color.White, WorldMap(0, 0, 850)));
        // Eight in a row, 111 apart: Mercury at x -860, Neptune at -83.
        foreach (var (i, name) in planets.Index()) page.Add(Planet(name, -860 + i * 111, -220, 108));
        // Seven to a row, by remainder and whole division. The tenth shape, i = 9, is third in the
        // second row: x = -860 + 2 * 130 = -600, y = -325 - 80 = -405.
        foreach (var (i, name) in shapes.Index()) page.Add(ShapeOf(name, -860 + i % 7 * 130, -325 - i / 7 * 80, 76));
        var named = Shown(4, 218, 205, [.. pictures.Select(name => (name, Pic(name, 0, 0, 150)))]);
        // Shown builds its grid around the middle, so it is moved afterwards. It is 4 * 218 = 872
        // wide and begins at x 29, to the right of the map, which ends at -20.
        named.Position = new(465, 0);
        page.Add(named);
        return page;
    }

    // Each as large as its cell lets it be.
    static Node Shown(int columns, float width, float height, params IReadOnlyList<(string Call, Node Thing)> things)
    {
        var grid = Group("things", 0, 0, columns * width, 860, new Grid { Columns = columns, Cell = new(width - 10, height), Spacing = new(10, 12) });
        foreach (var (call, thing) in things)
        {
            // The smaller ratio wins, so that neither side sticks out. A picture 150 square in a
            // cell of 218 by 205 gets min(168 / 150, 143 / 150), about .95. Width and height must
            // be above zero.
            var scale = Math.Min((width - 50) / thing.Width, (height - 62) / thing.Height);
            // Puts the middle of the thing at the origin wherever its pivot is: a pivot of (.5,
            // .5) gives zero, one of (0, 0) moves it half its extent to the left and down.
            thing.Position = (thing.Pivot - new Vector2(.5f, .5f)) * thing.Extent;
            // The zoom goes on a group around the thing, so a zoom of its own is kept. The group
            // sits 16 above the middle to leave room for the label: in a cell 200 high the thing
            // ends at -53 and the label begins at -60.
            var shrunk = Group("shrunk", 0, 16, 0, 0, thing);
            shrunk.Zoom = scale;
            grid.Add(Panel(call, 0, 0, width - 10, height, "#F4FAFF", shrunk, Text(call, 22, 0, 24 - height / 2, width - 24, 32, Color.SoftInk)).Plain());
        }
        return grid;
    }
}
