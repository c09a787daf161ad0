/*
 * Builds two scenes, and the world map with the places of the continents on it. V7 matches ten
 * words to ten pictures in three rounds; a word and its picture belong together through strings,
 * and a short scene from Seen goes with each pair. V8 has six lost animals dragged to the doors of
 * their continents, where a scene at home waits for each. Both spread one table over several
 * arrays of their part, whose positions must agree. The names in continents tie the doors, the map
 * and the tables together.
 */
namespace Kestova.Camps;

// Names go to the globe, words to their pictures, and whoever is lost goes home.
public sealed partial class C9_L21
{
    /// <summary>The world map, on which every continent has its colour. It lies on a sea.</summary>
    static Node Map(float width)
    {
        var map = WorldMap(0, 0, width);
        map.Size = new(width, width * .555f);
        // The map's own sheet is made invisible, so that whatever lies behind the map shows as its
        // sea.
        var sheet = map.Get<Shape>()!;
        (sheet.Color, sheet.Bottom, sheet.Shadow) = (Color.Clear, null, 0);
        // The map must have a node with a Form for each name in continents, spelt the same way.
        foreach (var (name, _, colour) in continents) map[name].Get<Form>()!.Color = colour;
        // The south pole is a thin line on such maps.
        var south = map["Antarctica"];
        // The outline is drawn from -520 to 520, and dividing by 1000 fits it to the node: at a
        // width of 600 it is scaled by .6 and spans 624, a little more than the node itself.
        south.Add(Cut("M -520 14 L -400 -18 L -300 -4 L -190 -30 L -40 -14 L 90 -40 L 230 -16 L 330 -34 L 430 -6 L 520 10 L 470 44 L 300 36 L 120 50 L -90 38 L -300 50 L -470 40 Z", 10, "#FFFFFF", "#DCEEFB").Sized(south.Width / 1000), 0);
        return map;
    }

    // Where a land is on the map: a share of its width.
    static readonly Dictionary<string, Vector2> homes = new()
    {
        ["Asia"] = new(.245f, .13f),
        ["Africa"] = new(.055f, .015f),
        ["Europe"] = new(.045f, .165f),
        ["North America"] = new(-.265f, .125f),
        ["South America"] = new(-.172f, -.055f),
        ["Australia"] = new(.365f, -.085f),
        ["Antarctica"] = new(.05f, -.215f),
    };

    public Node V7()
    {
        (string Word, Sprite Picture, string Line)[] pairs =
        [
            .. others.Select(o => (o.Continent, (Sprite)$"{o.Continent} with another", o.Line)),
            ("world", Globe(new(20, 20)), "There are seven continents in the world."),
            ("jacket", Dyed("🧥", "#E5705A"), "My jacket is red."),
            ("suitcase", "🧳", "My suitcase is full of cheese."),
        ];
        // These must add up to the number of pairs, seven continents and three things. The first
        // round takes pairs 0 to 3, the second 4 to 6 and the third 7 to 9. A larger sum would
        // reach past the end of pairs, and a smaller one would leave pairs without a card.
        int[] rounds = [4, 3, 3];
        // The word is one half of a match and the whole line the other. The cards below carry
        // exactly these strings as identifiers, so a line changed in one place only would no
        // longer match. The part has to exist before the cards are made, because they call its
        // OnCardClick.
        var part = new C9_L21_V7 { rounds = rounds, cardMachtings = [.. pairs.Select(p => new MatchPair { match1 = p.Word, match2 = p.Line })] };
        // Words hang on one side, and their large pictures lie on the other in another order.
        Vector2[] corners = [new(-210, 215), new(165, 215), new(-210, -160), new(165, -160)];
        (Vector2 Word, Vector2 Picture, int Shown)[] places = [.. rounds.SelectMany((count, round) => Enumerable.Range(0, count).Select(i =>
            (new Vector2(-680, 28 + (count - 1) * 75 - i * 150), count == 3 && i == 2 ? new(-22, -160) : corners[i], rounds[..round].Sum() + (i + 1 + round) % count)))];
        part.textCardList = [.. pairs.Select(p => new Card { _identifier = p.Word, _audio = Spoken(p.Word) })];
        // Follows places and not pairs, so that each card's data has the same position as its node
        // in cardImageItems. The first round shows pairs 1, 2, 3, 0 and the second 6, 4, 5. The
        // shift stays inside a round, so a word and its picture are dealt together.
        part.imageCardList = [.. places.Select(at => pairs[at.Shown]).Select(p => new Card { _identifier = p.Line, _audio = Spoken(p.Line), _sprite = p.Picture })];
        // Words hang 150 apart round a height of 28: four are at 253, 103, -47 and -197, three at
        // 178, 28 and -122.
        part.cardTextItems = [.. places.Select((at, i) => Lying($"word {i}", at.Word, 460, 124, 0))];
        part.cardImageItems = [.. places.Select((at, i) => Lying($"picture {i}", at.Picture, 360, 360, 1))];
        foreach (var card in part.cardTextItems) card["face"]["text"].Get<Label>()!.FontSize = 60;
        foreach (var card in part.cardImageItems) card["face"]["Image"].Fill(10);
        // What is said of it fills the stage for a moment.
        part.seen = [.. pairs.Select(pair => Later(pair.Line, Seen(pair.Word).Leaves(2.6f)))];
        part.textPanel = Side("words", Light(-680, 28, 520, 640), part.cardTextItems);
        part.imagePanel = Side("pictures", Light(-22, 28, 800, 800), part.cardImageItems);
        // The scenes for the pairs come last, so that they cover both panels while they are seen.
        return On(Place.ShipDeck, Scene(part,
        [
            Panda(670, Pose.Wave, 0, 1.25f, y: -430),
            part.textPanel,
            part.imagePanel,
            new Node("seen") { Touchable = false, With = { part.seen } }.Fill(),
        ]));

        // Where the next card may be turned there is light.
        static Node Light(float x, float y, float width, float height) => Later(Group("open", x, y, width, height, new Shape { Color = Color.Yellow.Fade(.5f), Radius = 56, Touchable = false }));

        // Sums of the earlier rounds mark where each slice of cards begins and ends: 0 to 4, 4 to
        // 7 and 7 to 10. Each slice gets its own Dealt. The light comes before the cards, so it
        // lies behind them.
        Node Side(string name, Node light, Node[] cards) =>
            Group(name, 0, 0, 0, 0, [.. rounds.Select((count, round) => new Dealt { Cards = cards[rounds[..round].Sum()..rounds[..(round + 1)].Sum()] }), light, .. cards]);

        Node Lying(string name, Vector2 at, float width, float height, int colour) => Group(name, at.X, at.Y, width, height, Sides(width, height, colour)).Calls(part.OnCardClick);

        // All ten scenes are built at once with V7, not when a pair is found. The suitcase has no
        // case of its own and falls to the last one, so a new word without a case would show the
        // suitcase scene too, with no error.
        static Node Seen(string word) => word switch
        {
            "Asia" => Bamboo(Pic("🐅", -500, -80, 760).Floating().Moves(60, -80, .1f, 2.4f), Flat("water", 0, -400, 2000, 460, "#3F9FE0C0", 0)),
            "Africa" => Savanna(Pic("elephant sprays", -380, -40, 860), Friend("🦒", 480, Pose.Cheer, 1.5f, -430), Pic("💦", 110, 300, 300).Comes(.5f)),
            "Europe" => Page(Place.Forest, Mood.Night, Friend("🦔", -60, Pose.Sleep, 1.8f, -400), Pic("🍂", -520, -330, 300), Pic("🍂", 430, -330, 330), Pic("💤", 430, 260, 300).Comes(.2f)),
            "North America" => Page(Place.Forest, Friend("🐾🐻", -100, Pose.Hold, 1.7f, -400, "🐟"), Pic("🐟", 560, -500, 280).Bobs(0, 500, .3f, .5f).Bobs(0, 500, 1.4f, .5f), Flat("water", 0, -420, 2000, 400, "#3F9FE0C0", 0)),
            "South America" => Page(Place.Jungle, Friend("panda", 0, Pose.Ears, 1.5f, -430).Feels(Feeling.Effort), Pic("🦜", -600, -130, 700).Wobbles(8, .3f).Wobbles(8, 1.2f), Pic("🦜", 600, -130, 700).Mirrored().Wobbles(8, .6f)),
            "Australia" => Outback(Pic("🐊", -60, -130, 1000), Pic("🐦", -420, 160, 230).Bobs(0, 60, .4f).Bobs(0, 60, 1.2f)),
            "Antarctica" => Icy(Mood.Day, Pic("whale leaps", -60, -400, 860).Moves(-60, 110, .1f, .7f), Flat("water", 0, -400, 2000, 460, "#3F9FE0C0", 0), AsOne(new[] { (-120f, 150f, 40f), (30, 190, 10), (230, 190, -20), (370, 150, -50) }.Select(drop => Pic("💦", drop.Item1, -120, drop.Item2).Turned(drop.Item3).Comes(.5f)))),
            "world" => Planet(new(20, 20), Friend("panda", -580, Pose.Cheer, 1.2f, -400), Pic("🔭", 640, -200, 420)),
            "jacket" => View(Place.Airport, Mood.Day, 1.5f, Panda(0, Pose.Cheer, 0, 1.75f, y: -430)),
            _ => Page(Place.Airport, Pic(Dyed("open-suitcase", "#3D9BFF"), 260, -130, 800), AsOne(new[] { 120, 260, 400 }.SelectMany(x => new[] { Pic("🧀", x, -100, 200), Pic("🧀", x - 10, -200, 220) }).OrderByDescending(cheese => cheese.Position.Y)), Panda(-560, Pose.Mouth, 0, 1.5f, y: -430).Feels(Feeling.Yummy)),
        };
    }

    // Who else lives there.
    static readonly (string Continent, Sprite Animal, string Line)[] others =
    [
        ("Asia", "🐅", "Tigers swim in Asia."),
        ("Africa", "🐘", "Elephants have showers in Africa."),
        ("Europe", "🦔", "Hedgehogs sleep in Europe."),
        ("North America", "🐾🐻", "Bears catch fish in North America."),
        ("South America", "🦜", "Parrots never stop talking in South America."),
        ("Australia", "🐊", "Crocodiles smile in Australia."),
        ("Antarctica", "🐳", "Whales jump in the sea round Antarctica."),
    ];

    /// <summary>Its doors are open, and whoever is in it may choose a floor.</summary>
    static Node Lift(float x) => AsOne(
    [
        Box(x, 10, 760, 980, 20, "#A9B6C9", "#7D8CA6"),
        Box(x, -40, 640, 820, 10, "#F6E7CF", "#DDBE95"),
        Box(x, -405, 640, 90, 10, "#B98A62", "#99694A"),
        .. new[] { -1, 1 }.Select(side => Box(x + side * 285, -40, 90, 820, 6, "#DCE5F0", "#9FB0C8").Edged(5, "#7D8CA6")),
        Box(x + 100, 430, 230, 80, 20, "#26354F"),
        Text("▲ 3", 60, x + 100, 430, 220, color: "#FFC93C", weight: 800),
        Box(x + 180, 60, 100, 380, 24, "#C9D4E3", "#9FB0C8"),
        .. Enumerable.Range(0, 4).SelectMany(i => new[] { Scenic.Oval(x + 180, 195 - i * 90, 74, 74, "#FFE59A", "#F2B33C"), Text($"{4 - i}", 46, x + 180, 195 - i * 90, 70, weight: 800) }),
    ]);

    /// <summary>A globe on it shows where it leads.</summary>
    static Node Door(string continent, Node? then)
    {
        const float width = 300, height = 660;
        // The node's name is the continent, which is also the second half of a problem's answer in
        // V8. The clear shape covers the full door, and the name plate sits near its top at 330 -
        // 44 = 286. "right" refers to the scene at home, and is given null where nobody lives.
        return Group(continent, 0, 70, width, height,
            new Shape { Color = Color.Clear },
            Box(0, 0, width + 26, height + 26, 30, "#FFE3B0", "#E0A45C"),
            Box(0, 0, width, height, 20, "#DFF3FF", "#A9D8F6"),
            Pic(Land(continent), 0, -40, width - 16),
            Panel("name", 0, height / 2 - 44, width + 20, 84, Color.White, Text(continent, 41, 0, 0, width + 10, weight: 800)),
            Later("right", AsOne(new Follows { then = then })),
            Later("right1", AsOne()));
    }

    public Node V8()
    {
        // The lost animals, the lift and the fridge share this x, so an animal stays inside them
        // when it changes. The other pages have their own numbers and would have to be moved by
        // hand.
        const float x = -560;
        (string Line, string Who, Sprite Animal, float Size, float Y, string Home, string Then, Node Page, Node AtHome)[] asked =
        [
            ("This panda is hungry in Paris. Where does his bamboo grow?", "panda", "🐾🐼", 560, -140, "Asia", "Asia! My bamboo waited for me.",
                Page(Place.Street, Mood.Evening, EiffelTower(-250, 50, 820)),
                Bamboo(Friend("🐾🐼", 0, Pose.Hold, 1.9f, -430, "bamboo"))),
            ("This kangaroo can't hop in a lift. Where is the red earth?", "kangaroo", "🦘", 620, -60, "Australia", "Australia! Boing! No more buttons!",
                Page(Place.Shop, Lift(x)),
                Outback(Friend("🦘", -620, Pose.Wave, .9f, -430), Friend("🦘", 640, Pose.Cheer, .9f, -430), Pic("kangaroo jumps", -200, -100, 900).Floating().Moves(0, 90, .1f, .6f))),
            ("This zebra thinks the piano is her mum. Where is the yellow grass?", "zebra", "🦓", 600, -130, "Africa", "Africa! Mum! You aren't a piano!",
                Page(Place.LivingRoom, Pic("🎹", -470, 80, 700)),
                Savanna(Friend("🦓", -330, Pose.Cheer, 1.75f, -430), Friend("🦓", 900, Pose.Jump, 1.1f, -400).Moves(360, -400, .1f, .8f))),
            ("This llama is much too warm. Its home is high up in the mountains.", "llama", Llama, 640, -110, "South America", "South America! Aah, mountain air!",
                Page(Place.Beach, Pic("☀️", -330, 330, 330)),
                Andes(Friend(Llama, -230, Pose.Stand, 1.9f, -430), Pic("🌬️", 1100, 160, 520).Mirrored().Moves(560, 160, .1f, .8f))),
            ("This penguin is sitting in Fox's fridge. Where is it even colder?", "penguin", "🐧", 350, 55, "Antarctica", "Antarctica! Close the fridge, it's cold!",
                Page(Place.Kitchen, Mood.Night, Pic("scenery/open fridge", x, -10, 980), Friend("fox", -200, Pose.Head, .8f, -410).Feels(Feeling.Surprised)),
                Icy(Mood.Day, Pic("scenery/open fridge", -430, 0, 980), Pic("🐟", -430, 270, 190), Pic("🐧", -430, 40, 280), Pic("🧊", -430, -310, 190), Friend("🐧", 130, Pose.Wave, 1.6f, -430), Friend("🐧", 640, Pose.Cheer, 1.3f, -430))),
            ("This bison doesn't fit into the bus. Where are the wide green grasslands?", "bison", Bison, 700, -130, "North America", "North America! Now I can roll over!",
                Page(Place.Street, Mood.Evening, Pic("🚌", -330, 0, 460)),
                Prairie(Pic(Bison, -60, -110, 860).Turned(180).Wobbles(12, .3f).Wobbles(12, 1.1f))),
        ];
        // Who has come home is seen there.
        var texts = asked.Select(a => Later(new Node("at home") { With = { a.AtHome } }.Fill())).ToArray();
        // Each array has one entry for each lost animal, in the order of asked. An answer joins
        // animal and door with a comma, as in "panda,Asia", so Who must equal the card's
        // identifier and Home a name in continents.
        var part = new C9_L21_V8
        {
            dragMode = ITemDragDropMode.SlotItemShow,
            problems = [.. asked.Select(a => Ask(a.Line, $"{a.Who},{a.Home}"))],
            dragItems = [.. asked.Select(a => new Card { _identifier = a.Who, _sprite = a.Animal, _rightdescription = a.Then, _rightaudio = Spoken(a.Then, a.Animal.Name) })],
            dragItemList = [.. asked.Select(a => DragCard(a.Who, a.Size, a.Size, a.Animal))],
            img = [.. asked.Select(a => a.Page)],
        };
        // Only the first page is visible at the start.
        foreach (var later in part.img.Skip(1)) later.Hide();
        // Doors follow the order of continents and not of asked, so each looks up its scene by
        // name. Africa finds the third entry. Europe is nobody's home: FindIndex gives -1,
        // ElementAtOrDefault turns that into null, and the door still appears among the others.
        PlacesFor(part, [.. continents.Select(c => Door(c.Name, texts.ElementAtOrDefault(Array.FindIndex(asked, a => a.Home == c.Name))))]);
        // Needs dragItemList to be filled already. Each animal has its own height, because their
        // sizes run from 350 to 700 and the small penguin sits up in the fridge at 55.
        Node[] lost = [.. part.dragItemList.Zip(asked, (card, a) => Home(card, x, a.Y).AsThing())];
        // Doors are placed from 100 in steps of 340, so three stand at 100, 440 and 780; with
        // frames 326 wide, 14 is left between them. The lost animals take turns at x, named by
        // their positions "0" to "5". The panel with the scenes at home comes last, so that these
        // cover doors and animals.
        return On(Place.Airport, Scene(part,
        [
            new Node("pictures") { With = { new Node("first") { With = { part.img[0] } }.Fill(), part.img.Skip(1) } }.Fill(),
            AsOne(),
            AsOne(),
            // Three doors at a time.
            AsOne(new AFewAtATime { things = part.slotItemList, now = AFewAtATime.WithOthers(part.slotItemList, asked.Select(a => a.Home), apart: 3), from = 100, step = 340 }),
            .. part.slotItemList,
            AsOne(new AFewAtATime { things = lost, now = [.. asked.Select((_, i) => $"{i}")], from = x }),
            .. lost,
            Named("panel", new Node { With = { new Node("textPanel") { With = { texts } }.Fill() } }.Fill()),
        ]));
    }
}
