namespace Kestova.Camps;

// Names and animals come to a map of the world.
public sealed partial class C9_L21
{
    /// <summary>The world map, on which every continent has its colour.</summary>
    static Node Map(float width)
    {
        var map = WorldMap(0, 0, width);
        foreach (var (name, _, colour) in continents) map[name].Get<Form>()!.Color = colour;
        return map;
    }

    // Where somebody stands on the map, and how large. A share of its width each.
    static readonly Dictionary<string, (float X, float Y, float Size)> homes = new()
    {
        ["Asia"] = (.245f, .13f, .13f),
        ["Africa"] = (.05f, .0f, .12f),
        ["Europe"] = (.035f, .165f, .085f),
        ["North America"] = (-.265f, .125f, .13f),
        ["South America"] = (-.175f, -.07f, .12f),
        ["Australia"] = (.365f, -.085f, .1f),
        ["Antarctica"] = (.06f, -.205f, .095f),
    };

    public Node V3()
    {
        const float width = 1430, x = 225, y = 120;
        (string Name, string Asks, string Says)[] names =
        [
            ("Asia", "Asia is the biggest one.", "Pandas live in Asia."),
            ("Africa", "Find the home of the zebras.", "Zebras live in Africa."),
            ("Europe", "Europe is small, and it has a lot of countries.", "Hedgehogs live in Europe."),
            ("North America", "Its name begins with \"North\".", "Bison live in North America."),
            ("South America", "And this one is in the south.", "Llamas live in South America."),
            ("Australia", "It's an island, and kangaroos hop on it.", "Kangaroos live in Australia."),
            ("Antarctica", "No people live down here, but lots of penguins do.", "Penguins live in Antarctica."),
        ];
        int[] mixed = [3, 5, 0, 6, 1, 4, 2];
        var part = new C9_L21_V3
        {
            dragMode = ITemDragDropMode.SlotItemShow,
            contentList = ["The wind took all the names from my map!"],
            clipList = Spoken(["The wind took all the names from my map!"]),
            problems = [.. names.Select(n => Ask(n.Asks, $"{n.Name},on {n.Name}"))],
            dragItems = [.. names.Select(n => new Card { _identifier = n.Name })],
            dragItemList = [.. names.Select(n => DragCard(n.Name, 370, 92, longest: 9))],
        };
        PlacesFor(part, [.. names.Zip(continents, (n, c) =>
        {
            var (atX, atY, size) = (homes[n.Name].X * width, homes[n.Name].Y * width, homes[n.Name].Size * width);
            var letters = new Label(n.Name, 40) { Weight = 800 }.Measure().X + 40;
            Node waits = Pic(c.Animal, 0, 0, size), glad = Later(Pic(c.Animal, 0, 0, size * 1.25f).Bobs(0, 40, .1f).Bobs(0, 40, .8f));
            return Group($"on {n.Name}", x + atX, y + atY, Math.Max(170, size), Math.Max(170, size),
                new Shape { Color = Color.Clear },
                waits,
                glad,
                Pill("place", 0, -size * .52f, 110, 36, "#FFFFFFB0"),
                Later("right", AsOne(new ComesAlive { Waits = waits, Does = glad }, Panel("name", 0, -size * .56f, letters, 62, Color.White, new PopUp(), Text(n.Name, 40, 0, 0, letters, weight: 800)))),
                Later("right1", AsOne()));
        })]);
        part.slotItems = [.. part.slotItems.Zip(names, (slot, n) => new Card { _identifier = slot._identifier, _rightdescription = n.Says, _rightaudio = Spoken(n.Says) })];
        foreach (var card in part.dragItemList) card["face"]["text"].Get<Label>()!.FontSize = 46;
        return On(Place.Classroom, Scene(part,
        [
            Map(width).At(x, y),
            .. part.slotItemList,
            Group("names", -735, 40, 0, 0, SideBySide(7, 106).Select((at, i) => Home(part.dragItemList[mixed[i]], 0, at))),
        ]));
    }

    public Node V7()
    {
        (string Word, Sprite Picture, string Line)[] pairs =
        [
            .. continents.Select(c => (c.Name, Land(c.Name), c.Name switch
            {
                "Asia" => "Pandas eat bamboo in Asia.",
                "Africa" => "Zebras run in Africa.",
                "Europe" => "Hedgehogs sleep in Europe.",
                "North America" => "Bison live in North America.",
                "South America" => "Llamas climb in South America.",
                "Australia" => "Kangaroos hop in Australia.",
                _ => "Penguins slide in Antarctica.",
            })),
            ("world", "🌍", "There are seven continents in the world."),
            ("jacket", Dyed("🧥", "#E5705A"), "Panda's jacket is red."),
            ("suitcase", "🧳", "Panda's suitcase is full of cheese."),
        ];
        var part = new C9_L21_V7();
        var places = InRows(pairs.Length, 2, 160, 118, 770, 170).ToArray();
        part.aboard = [.. pairs.Zip(places, (pair, at) => Later(pair.Line, Pic(PictureOnBoard(pair.Word, pair.Picture), at.X, at.Y, 170, new Springy())))];
        var cards = CardSets.Lay(part, -190, 1500, pairs, [.. Enumerable.Range(0, 10)], [.. Enumerable.Range(0, 10)]);
        foreach (var card in part.cardTextItems) card["face"]["text"].Get<Label>()!.FontSize = 48;
        return On(Place.ShipDeck, Scene(part,
        [
            .. cards,
            .. part.aboard,
            Friend("panda", 770, Pose.Clap, .8f, -480),
        ]));

        static Sprite PictureOnBoard(string word, Sprite picture) => Array.Find(continents, c => c.Name == word).Animal ?? picture;
    }

    public Node V8()
    {
        (string Line, string Who, Sprite Animal, string Home, string Then, Node Page, Node AtHome)[] asked =
        [
            ("This panda wants bamboo, and he's in Paris!", "panda", "🐼", "Asia", "Aah! My bamboo waited for me.",
                Page(Place.Street, Pic("🗼", -260, 130, 760), Friend("panda", -660, Pose.Shoulders, 1.2f, -190).Feels(Feeling.Hungry)),
                Page(Place.Mountains, Pic("bamboo", -560, 0, 860), Pic("bamboo", 560, 0, 860), Friend("panda", 0, Pose.Eat, 1.7f, -430, "bamboo"))),
            ("Kangaroos live in Australia, but this one is in a lift.", "kangaroo", "🦘", "Australia", "Boing! No more buttons.",
                Page(Place.Shop,
                    Flat("lift", -560, 130, 640, 820, "#8FA3BC", 30),
                    Flat("inside", -560, 110, 540, 740, "#E3EBF5", 20),
                    Friend("🦘", -560, Pose.Stand, 1.3f, -230).Feels(Feeling.Sad),
                    Pill("button", -190, 130, 70, 70, Color.Yellow)),
                Page(Place.Desert, Pic("🦘", -330, -130, 760).Bobs(300, 260, .1f, .4f).Bobs(300, 260, 1.1f, .4f))),
            ("The zebra is standing on a crossing, and nobody can see her.", "zebra", "🦓", "Africa", "There are a lot of us here.",
                Page(Place.Street, Pic("crossing", -500, -150, 900), Friend("🦓", -560, Pose.Stand, 1.4f, -200)),
                Page(Place.Desert, Herd("🦓", 16, 60, -330, 1500, 560))),
            ("The llama is too warm on the beach.", "llama", "🦙", "South America", "Aah, mountain air!",
                Page(Place.Beach, Pic("☀️", -180, 330, 330), Friend("🦙", -560, Pose.Stand, 1.4f, -190).PutsOn("🧣")),
                Page(Place.Mountains, Friend("🦙", -60, Pose.Cheer, 1.8f, -430), Pic("🌬️", 1100, 200, 420).Moves(600, 200, .2f, 1))),
            ("The penguin is sitting in Fox's fridge.", "penguin", "🐧", "Antarctica", "Close the door, please!",
                Page(Place.Kitchen, Pic("scenery/open fridge", -330, 90, 900), Friend("🐧", -330, Pose.Sit, .8f, -30), Friend("fox", -740, Pose.Head, 1.1f, -190).Feels(Feeling.Surprised)),
                Page(Place.Snow, SideBySide(3, 560).Select(x => Friend("🐧", x, x == 0 ? Pose.Cheer : Pose.Wave, 1.6f, -420)))),
            ("The bison doesn't fit into the bus.", "bison", "🦬", "North America", "At last I can turn round.",
                Page(Place.Street, Pic("🚌", -240, 90, 640), Friend("🦬", -640, Pose.Push, 1.3f, -200)),
                Page(Place.Hills, Pic("🦬", 0, -60, 900).Turns(360, .3f, 1.4f))),
        ];
        int[] mixed = [4, 1, 5, 0, 3, 2];
        const float width = 1010, mapX = 435, mapY = 130;
        // Who has come home is seen there.
        var texts = asked.Select(a => Later(new Node("at home") { With = { a.AtHome } }.Fill())).ToArray();
        var part = new C9_L21_V8
        {
            dragMode = ITemDragDropMode.SlotItemShow,
            problems = [.. asked.Select(a => Ask(a.Line, $"{a.Who},{a.Home}"))],
            dragItems = [.. asked.Select(a => new Card
            {
                _identifier = a.Who,
                _sprite = a.Animal,
                _rightdescription = a.Then,
                _rightaudio = Spoken(a.Then, a.Who == "panda" ? "panda" : a.Animal.Name),
            })],
            dragItemList = [.. asked.Select(a => DragCard(a.Who, 190, 180, a.Animal).With(new C9_L21_V8_Select()))],
            img = [.. asked.Select(a => a.Page)],
        };
        foreach (var later in part.img.Skip(1)) later.Hide();
        PlacesFor(part, [.. asked.Select((a, i) =>
        {
            var (x, y, size) = homes[a.Home];
            return Group(a.Home, mapX + x * width, mapY + y * width, 170, 150,
                new Shape { Color = Color.Clear },
                Later("right", AsOne(new Follows { then = texts[i] }, Pic(a.Animal, 0, 0, size * width * 1.2f, new Springy()))),
                Later("right1", AsOne()));
        })]);
        return On(Place.Airport, Scene(part,
        [
            new Node("pictures") { With = { new Node("first") { With = { part.img[0] } }.Fill(), part.img.Skip(1) } }.Fill(),
            Map(width).At(mapX, mapY),
            AsOne(),
            .. part.slotItemList,
            .. mixed.Select((card, i) => Home(part.dragItemList[card], -60 + (i - 2.5f) * 230, -268)),
            Named("panel", new Node { With = { new Node("textPanel") { With = { texts } }.Fill() } }.Fill()),
        ]));
    }
}
