/*
 * Builds three scenes about the seven continents, and the coloured world map that two of them use.
 * In V3 names are dragged onto the map, in V7 words are matched with pictures, and in V8 lost
 * animals are dragged home. Each scene fills a part with cards, questions and places, and then
 * hands it to Scene together with the nodes to be seen. Cards, answers and places are tied
 * together by their texts, so these have to agree to the letter. Some lists are joined by position
 * as well, so their order counts too.
 */
namespace Kestova.Camps;

// Names and animals come to a map of the world.
public sealed partial class C9_L21
{
    /// <summary>The world map, on which every continent has its colour. It lies on a sea.</summary>
    static Node Map(float width)
    {
        var map = WorldMap(0, 0, width);
        // V8 uses the same .555 for the sea it puts under the map, so both have to change
        // together.
        map.Size = new(width, width * .555f);
        // The sheet turns clear and loses its edge and shadow, so that whatever lies below the map
        // is seen as its sea.
        var sheet = map.Get<Shape>()!;
        (sheet.Color, sheet.Bottom, sheet.Shadow) = (Color.Clear, null, 0);
        foreach (var (name, _, colour) in continents) map[name].Get<Form>()!.Color = colour;
        // The south pole is a thin line on such maps.
        var south = map["Antarctica"];
        // The ice is drawn in units of which 1000 make the land's width. It goes from -520 to 520,
        // so it sticks out a little on both sides, on a map of 1700 as well as on one of 1090.
        south.Add(Scenic.Cut("M -520 14 L -400 -18 L -300 -4 L -190 -30 L -40 -14 L 90 -40 L 230 -16 L 330 -34 L 430 -6 L 520 10 L 470 44 L 300 36 L 120 50 L -90 38 L -300 50 L -470 40 Z", 10, "#FFFFFF", "#DCEEFB").Sized(south.Width / 1000), 0);
        return map;
    }

    // Where a land is on the map, how far above its middle somebody stands, and how large. A share of the map's width each.
    static readonly Dictionary<string, (float X, float Y, float Above, float Size)> homes = new()
    {
        ["Asia"] = (.245f, .13f, .02f, .12f),
        ["Africa"] = (.055f, .015f, .02f, .11f),
        ["Europe"] = (.045f, .165f, .015f, .075f),
        ["North America"] = (-.265f, .125f, .02f, .12f),
        ["South America"] = (-.172f, -.055f, .015f, .11f),
        ["Australia"] = (.365f, -.085f, .02f, .085f),
        ["Antarctica"] = (.05f, -.215f, .04f, .1f),
    };

    public Node V3()
    {
        // x and y are the map's middle. The map and the places on it both start from them.
        const float width = 1700, x = 40, y = 75;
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
        // An answer is the card's identifier, a comma and the place's name, as in "Asia,on Asia".
        // The groups made for PlacesFor below have to bear just these names.
        var part = new C9_L21_V3
        {
            dragMode = ITemDragDropMode.SlotItemShow,
            contentList = ["The wind took all the names from my map!"],
            clipList = Spoken(["The wind took all the names from my map!"]),
            problems = [.. names.Select(n => Ask(n.Asks, $"{n.Name},on {n.Name}"))],
            dragItems = [.. names.Select(n => new Card { _identifier = n.Name })],
            dragItemList = [.. names.Select(n => DragCard(n.Name, 500, 130, longest: 9))],
        };
        // Who lives there is visited for a moment.
        var visits = names.ToDictionary(n => n.Name, n => Later(Family(n.Name).Leaves(2.4f)));
        // Joined by position: names has to keep the order of continents, or a land gets another
        // one's animal.
        PlacesFor(part, [.. names.Zip(continents, (n, c) =>
        {
            // Asia's place is at .245 * 1700 + 40 = 456.5 and .13 * 1700 + 75 = 296, and its
            // animal is .12 * 1700 = 204 large.
            var home = homes[n.Name];
            var (atX, atY, size, above) = (home.X * width, home.Y * width, home.Size * width, home.Above * width);
            // Measured just as it's written below, at 46 and 800, with 22 left free on each side.
            // Another size or weight there has to be changed here too.
            var letters = new Label(n.Name, 46) { Weight = 800 }.Measure().X + 44;
            // The panel's middle is 20 below the animal's lower edge, in Asia at 34 - 102 - 20 =
            // -88. Follows holds the very node that also stands in "visits" at the end of the
            // scene, so there is one view for each continent and no copy.
            return Group($"on {n.Name}", x + atX, y + atY, 260, 230,
                new Shape { Color = Color.Clear },
                Pic(c.Animal, 0, above, size),
                Later("right", AsOne(new Follows { then = visits[n.Name] }, Panel("name", 0, above - size * .5f - 20, letters, 66, Color.White, new PopUp(), Text(n.Name, 46, 0, 0, letters, weight: 800)))),
                Later("right1", AsOne()));
        })]);
        // Has to come after PlacesFor, as the slotItems it reads aren't set above. Each card keeps
        // its identifier and gets the line that belongs to it, again by position.
        part.slotItems = [.. part.slotItems.Zip(names, (slot, n) => new Card { _identifier = slot._identifier, _rightdescription = n.Says, _rightaudio = Spoken(n.Says) })];
        foreach (var card in part.dragItemList) card["face"]["text"].Get<Label>()!.FontSize = 68;
        // A boat brings them back one by one.
        Node[] cards = [.. part.dragItemList.Select(card => Home(card, 0, 0))];
        // Later nodes lie over earlier ones: the map at the back, then the places, the boat, the
        // cards, and the visits over all of them. now holds "0" to "6", one card for each step,
        // which is why all cards can share one home.
        return On(Place.Sea, Scene(part,
        [
            Islands(Pic("🐋", 800, -330, 230).Floating(), Map(width).At(x, y)),
            .. part.slotItemList,
            Near("rowing boat", -750, -340, 360),
            Group("names", -750, -262, 0, 0, [new AFewAtATime { things = cards, now = [.. names.Select((_, i) => $"{i}")] }, .. cards]).Sized(.72f),
            new Node("visits") { Touchable = false, With = { visits.Values } }.Fill(),
        ]));

        // All seven views are built together with the scene. Antarctica is what is left over, so
        // an unknown name would give penguins and no error. The small hedgehogs shrink from .85 to
        // .65.
        static Node Family(string continent) => continent switch
        {
            "Asia" => View(Place.Mountains, 1.3f, Mood.Evening, Pic("bamboo", 660, 60, 900), Friend("🐾🐼", -480, Pose.Sit, 1.7f, -430), Friend("🐾🐼", 130, Pose.Cheer, 1.7f, -430), Friend("🐾🐼", 620, Pose.Wave, .9f, -430)),
            "Africa" => View(Place.Desert, 1.5f, Mood.Evening, Friend("🦓", -430, Pose.Stand, 1.9f, -430), Friend("🦓", 330, Pose.Cheer, 1.9f, -430)),
            "Europe" => View(Place.Forest, 1.5f, Mood.Day, Friend("🦔", -400, Pose.Stand, 2, -430), AsOne(new[] { 200f, 480, 730 }.Select((x, i) => Friend("🦔", x, Pose.Stand, .85f - i * .1f, -430)))),
            "North America" => View(Place.Hills, 1.4f, Mood.Snow, Pic(Bison, -400, -60, 900), Pic(Bison, 500, -170, 620)),
            "South America" => View(Place.Mountains, 1.5f, Mood.Day, Friend(Llama, -440, Pose.Stand, 1.9f, -430), Friend(Llama, 330, Pose.Cheer, 1.9f, -430), Friend(Llama, 760, Pose.Stand, .9f, -430)),
            "Australia" => Outback(Friend("🦘", -460, Pose.Jump, 1.6f), Friend("🦘", 330, Pose.Wave, 1.7f, -430)),
            _ => Icy(Mood.Night, Friend("🐧", -420, Pose.Cheer, 1.7f, -430), Friend("🐧", 100, Pose.Stand, .9f, -430), Friend("🐧", 560, Pose.Wave, 1.7f, -430)),
        };
    }

    /// <summary>
    /// Ten words with a picture and a line each, the continents first. That order matters below,
    /// where a position before continents.Length means a passenger.
    /// </summary>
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
        // These have to add up to the number of pairs, 4 + 3 + 3 = 7 + 3, since the places below
        // get their picture numbers from them.
        int[] rounds = [4, 3, 3];
        // A match is a word and its line. Text cards bear the word as identifier and picture cards
        // the line, so the line stands for the picture.
        var part = new C9_L21_V7 { rounds = rounds, cardMachtings = [.. pairs.Select(p => new MatchPair { match1 = p.Word, match2 = p.Line })] };
        // Words hang between the masts, and their pictures below them in another order.
        (float X, int Picture)[] places = [.. rounds.SelectMany((count, round) => SideBySide(count, 425).Select((x, i) => (x + 40, rounds[..round].Sum() + (i + 1 + round) % count)))];
        // Words stay in the order of pairs, and only the pictures go by places. The first round
        // starts at 0 and shifts by 1, so pictures 1, 2, 3, 0 hang below words 0 to 3. The second
        // starts at 4 and shifts by 2, which gives 6, 4, 5.
        part.textCardList = [.. pairs.Select(p => new Card { _identifier = p.Word, _audio = Spoken(p.Word) })];
        part.imageCardList = [.. places.Select(at => pairs[at.Picture]).Select(p => new Card { _identifier = p.Line, _audio = Spoken(p.Line), _sprite = p.Picture })];
        // SideBySide starts anew for each round, so the rounds share one stretch of the stage.
        // These groups are in the order of textCardList, and the ones below in that of
        // imageCardList.
        part.cardTextItems = [.. places.Select((at, i) => Lying($"word {i}", new(at.X, 366), 405, 104, 0))];
        part.cardImageItems = [.. places.Select((at, i) => Lying($"picture {i}", new(at.X, 152), 405, 300, 1))];
        foreach (var card in part.cardTextItems) card["face"]["text"].Get<Label>()!.FontSize = 56;
        foreach (var card in part.cardImageItems) card["face"]["Image"].Fill(10);
        // What is said of it fills the stage for a moment.
        part.seen = [.. pairs.Select(pair => Later(pair.Line, Seen(pair.Word).Leaves(2.6f)))];
        // The captain waves to his passengers, and at last he has his jacket on.
        Node captain = Friend("panda", -810, Pose.Wave, .68f, -420, wears: "police cap");
        // One node for each pair, named by its line. An animal gets the seat where its silhouette
        // is already, the jacket brings a dressed panda instead of the captain, and the world and
        // the suitcase are plain pictures at 800 and -620.
        part.aboard = [.. pairs.Select((pair, i) => Later(pair.Line, i < continents.Length
            ? Passenger(continents[i].Animal, i)
            : pair.Word == "jacket" ? AsOne(new Instead { of = captain }, Panda(-810, Pose.Cheer, 0, .68f, y: -420).Wears("police cap", 0))
            : Pic(pair.Picture, pair.Word == "world" ? 800 : -620, -330, 170)))];
        // Passengers come after their silhouettes to cover them, and "seen" comes last because it
        // fills the stage. Neither of these two layers can be touched.
        return On(Place.ShipDeck, Scene(part,
        [
            captain,
            .. continents.Select((c, i) => Passenger(Silhouette(c.Animal, "#7A5138"), i).Floating()),
            new Node("passengers") { Touchable = false, With = { part.aboard } }.Fill(),
            .. part.cardTextItems,
            .. part.cardImageItems,
            new Node("seen") { Touchable = false, With = { part.seen } }.Fill(),
        ]));

        // Within V7 this hides the class's own method of that name. It uses part, so it can't be
        // called before part is made.
        Node Lying(string name, Vector2 at, float width, float height, int colour) => Group(name, at.X, at.Y, width, height, Sides(width, height, colour)).Calls(part.OnCardClick);

        // Seats go from -520 to -520 + 6 * 216 = 776, and every second one is 40 lower. Animal and
        // silhouette meet because both come through here with the same number.
        static Node Passenger(Sprite who, int place) => Pic(who, -520 + place * 216, -185 - place % 2 * 40, 250);

        // Goes by the word, not by its line. The suitcase is what is left over here, while
        // Antarctica has its own arm. The cheeses are sorted by height, so that the lower ones
        // come last and lie in front.
        static Node Seen(string word) => word switch
        {
            "Asia" => Page(Place.Mountains, Pic("bamboo", -620, 0, 860), Friend("panda", -60, Pose.Eat, 1.6f, -430, "bamboo"), Friend("panda", 560, Pose.Eat, 1.2f, -430, "bamboo")),
            "Africa" => Page(new Backdrop(Place.Desert, Mood.Evening), new[] { -560, 0, 560 }.Select((x, i) => Pic("🦓", x - 300, -130 - i % 2 * 60, 560).Moves(x + 300, -130 - i % 2 * 60, .1f, 2.2f))),
            "Europe" => Page(new Backdrop(Place.Forest, Mood.Night), Friend("🦔", -60, Pose.Sleep, 1.8f, -400), Pic("🍂", -520, -330, 300), Pic("🍂", 430, -330, 330), Pic("💤", 430, 260, 300).Floating().Comes(.2f)),
            "North America" => Page(Place.Hills, Pic(Bison, -430, -60, 700), Pic(Bison, 330, -130, 900)),
            "South America" => Page(Place.Mountains, Pic("🏔️", 130, -130, 900), Pic(Llama, -640, -230, 460).Floating().Moves(100, 290, .1f, 1.6f)),
            "Australia" => Outback(Pic("🦘", -330, -130, 700).Bobs(300, 260, .1f, .4f).Bobs(300, 260, 1.1f, .4f)),
            "Antarctica" => Icy(Mood.Day, new[] { -500, 100, 700 }.Select((x, i) => Pic("🐧", x - 600, -270 + i % 2 * 40, 480).Floating().Turned(-80).Moves(x, -270 + i % 2 * 40, .1f, 2))),
            "world" => Page(Place.Space, Pic("🌍", 0, 0, 900).Turns(20, .1f, 2)),
            "jacket" => View(Place.Airport, 1.5f, Mood.Day, Panda(0, Pose.Cheer, 0, 1.75f, y: -430)),
            _ => Page(Place.Airport, Pic(Dyed("open-suitcase", "#3D9BFF"), 260, -130, 800), AsOne(new[] { 120, 260, 400 }.SelectMany(x => new[] { Pic("🧀", x, -100, 200).Floating(), Pic("🧀", x - 10, -200, 220).Floating() }).OrderByDescending(cheese => cheese.Position.Y)), Panda(-560, Pose.Mouth, 0, 1.5f, y: -430).Feels(Feeling.Yummy)),
        };
    }

    /// <summary>Its doors are open, and whoever is in it may choose a floor.</summary>
    static Node Lift(float x, Node inside) => AsOne(
    [
        Scenic.Box(x, 10, 760, 980, 20, "#A9B6C9", "#7D8CA6"),
        Scenic.Box(x, -40, 640, 820, 10, "#F6E7CF", "#DDBE95"),
        Scenic.Box(x, -405, 640, 90, 10, "#B98A62", "#99694A"),
        .. new[] { -1, 1 }.Select(side => Scenic.Box(x + side * 285, -40, 90, 820, 6, "#DCE5F0", "#9FB0C8").Edged(5, "#7D8CA6")),
        Scenic.Box(x + 100, 430, 230, 80, 20, "#26354F"),
        Text("▲ 3", 60, x + 100, 430, 220, color: "#FFC93C", weight: 800),
        Scenic.Box(x + 180, 60, 100, 380, 24, "#C9D4E3", "#9FB0C8"),
        .. Enumerable.Range(0, 4).SelectMany(i => new[] { Scenic.Oval(x + 180, 195 - i * 90, 74, 74, "#FFE59A", "#F2B33C"), Text($"{4 - i}", 46, x + 180, 195 - i * 90, 70, weight: 800) }),
        inside,
    ]);

    /// <summary>White stripes across a street that leads away from us.</summary>
    static Node Crossing() => AsOne(
    [
        Scenic.Box(0, -330, 2000, 420, 0, "#69708A", "#565C75"),
        .. Enumerable.Range(0, 7).Select(i => Scenic.Cut("M -62 -110 L 62 -110 L 78 130 L -78 130 Z", 6, Color.White, "#E3E8F2").At(-880 + i * 230, -300)),
    ]);

    /// <summary>
    /// Each row has a riddle, the animal's card, its home, its thanks, the page where it's lost and
    /// the page where it's at home. Home has to be a key of homes, and each may be used only once,
    /// as it names a place on the map.
    /// </summary>
    public Node V8()
    {
        (string Line, string Who, Sprite Animal, string Home, string Then, Node Page, Node AtHome)[] asked =
        [
            ("This panda wants bamboo, and he's in Paris!", "panda", "🐾🐼", "Asia", "Aah! My bamboo waited for me.",
                Page(new Backdrop(Place.Street, Mood.Evening), EiffelTower(-310, 50, 820), Friend("panda", -655, Pose.Shoulders, 1.1f, -400).Feels(Feeling.Hungry)),
                Page(Place.Mountains, Pic("bamboo", -560, 0, 860), Pic("bamboo", 560, 0, 860), Friend("panda", 0, Pose.Eat, 1.7f, -430, "bamboo"))),
            ("Kangaroos live in Australia, but this one is in a lift.", "kangaroo", "🦘", "Australia", "Boing! No more buttons.",
                Page(Place.Shop,
                    Lift(-560, Friend("🦘", -590, Pose.Stand, 1.3f, -380).Feels(Feeling.Sad))),
                Outback(Pic("🦘", -330, -130, 760).Bobs(300, 260, .1f, .4f).Bobs(300, 260, 1.1f, .4f))),
            ("The zebra is standing on a crossing, and nobody can see her.", "zebra", "🦓", "Africa", "There are a lot of us here.",
                Page(new Backdrop(Place.Street, Mood.Rain), Crossing(), Friend("🦓", -540, Pose.Stand, 1.4f, -370)),
                Page(new Backdrop(Place.Desert, Mood.Evening), Herd("🦓", 16, 60, -330, 1500, 560))),
            ("The llama is too warm on the beach.", "llama", Llama, "South America", "Aah, mountain air!",
                Page(Place.Beach, Pic("☀️", -180, 330, 330), Friend(Llama, -560, Pose.Stand, 1.6f, -400).PutsOn("🧣")),
                Page(Place.Mountains, Friend(Llama, -60, Pose.Cheer, 1.8f, -430), Pic("🌬️", 1100, 200, 420).Moves(600, 200, .2f, 1))),
            ("The penguin is sitting in Fox's fridge.", "penguin", "🐧", "Antarctica", "Close the door, please!",
                Page(new Backdrop(Place.Kitchen, Mood.Night), Pic("scenery/open fridge", -380, -10, 980), Friend("🐧", -380, Pose.Sit, .85f, -150), Friend("fox", -770, Pose.Head, 1.3f, -400).Feels(Feeling.Surprised)),
                Icy(Mood.Day, SideBySide(3, 560).Select(x => Friend("🐧", x, x == 0 ? Pose.Cheer : Pose.Wave, 1.6f, -420)))),
            ("The bison doesn't fit into the bus.", "bison", Bison, "North America", "At last I can turn round.",
                Page(new Backdrop(Place.Street, Mood.Evening), Pic(Bison, -540, -60, 800), Pic("🚌", -560, -190, 480)),
                Page(Place.Hills, Pic(Bison, 0, -60, 900).Turns(360, .3f, 1.4f))),
        ];
        // The map is smaller than in V3, but homes holds shares of the width, so the same table
        // fits.
        const float width = 1090, mapX = 400, mapY = 195;
        // Who has come home is seen there.
        var texts = asked.Select(a => Later(new Node("at home") { With = { a.AtHome } }.Fill())).ToArray();
        // Answers look like "panda,Asia", a card's identifier and a place's name. dragItems has
        // the six who ask, while dragItemList has two cards more. Those come last, so the first
        // six positions agree in both lists.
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
            // The last two are at home everywhere.
            dragItemList = [.. asked.Select(a => (a.Who, a.Animal)).Concat([("owl", "🦉"), ("fox", "🦊")]).Select(one => DragCard(one.Item1, 320, 230, one.Item2).With(new C9_L21_V8_Select()))],
            img = [.. asked.Select(a => a.Page)],
        };
        // The first page belongs to the first riddle and stays visible, and the other five start
        // hidden.
        foreach (var later in part.img.Skip(1)) later.Hide();
        // Place i leads to texts[i], so the places have to keep the order of asked. The same nodes
        // stand in "textPanel" at the end of the scene.
        PlacesFor(part, [.. asked.Select((a, i) =>
        {
            // Africa is at 400 + .055 * 1090 = 459.95 and 195 + .015 * 1090 = 211.35. Above and
            // Size aren't used here, as the animals on this map are all 150 large.
            var home = homes[a.Home];
            return Group(a.Home, mapX + home.X * width, mapY + home.Y * width, 190, 160,
                new Shape { Color = Color.Clear },
                Later("right", AsOne(new Follows { then = texts[i] }, Pic(a.Animal, 0, 0, 150, new Springy()))),
                Later("right1", AsOne()));
        })]);
        Node[] lying = [.. part.dragItemList.Select(card => Home(card, mapX, -245))];
        // Riddle i offers cards i to i + 2, so its own is among them. The last one needs 5, 6 and
        // 7, which takes both extra cards. The sorting mixes them: for i = 0 the keys are 0, 5 and
        // 3, which gives "0,2,1", and for i = 5 they are 2, 0 and 5, which gives "6,5,7". From 55
        // in steps of 345, three cards are centred below the map at 400.
        return On(Place.Airport, Scene(part,
        [
            new Node("pictures") { With = { new Node("first") { With = { part.img[0] } }.Fill(), part.img.Skip(1) } }.Fill(),
            AsOne(Scenic.Box(mapX, mapY, width, width * .555f, 50, "#7CCDFB", "#2F86DB").Edged(14, Color.White), Map(width).At(mapX, mapY)),
            AsOne(),
            .. part.slotItemList,
            // Three at a time, and those who are at home already don't come back.
            AsOne(new AFewAtATime { things = lying, now = [.. asked.Select((_, i) => string.Join(',', Enumerable.Range(i, 3).OrderBy(k => (k * 5 + i) % 7)))], from = mapX - 345, step = 345 }),
            .. lying,
            Named("panel", new Node { With = { new Node("textPanel") { With = { texts } }.Fill() } }.Fill()),
        ]));
    }
}
