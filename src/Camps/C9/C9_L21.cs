/*
 * Tells of Panda's journey through seven continents as a story (V1), a song (V2) and a game in
 * which names go back onto a globe (V3), along with the cover, words and phrases of the lesson.
 * The continents table joins them: it gives each name its animal and colour, and its order counts
 * as well as its names. Below the pages are landscapes such as Savanna, Andes and Icy, which lay
 * sky and ground first and then whatever the caller puts there. V3 shows them as short visits
 * after an answer, and V9 builds its sentences in them. Paint registers extra pictures when the
 * module loads, before a page can ask for them.
 */
namespace Kestova.Camps;

/// <summary>Panda travels round the world in a new jacket. At every stop there is something to eat, and at the last one the jacket doesn't close.</summary>
public sealed partial class C9_L21 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Seven continents", "🌍");

    /// <summary>
    /// Nine entries, as many as Hosts has. The third pair, Classroom and mei, is also what V3 sets
    /// up by itself, so a change there has to be made in both places.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Airport,
        Place.Sea,
        Place.Classroom,
        Place.Airport,
        Place.LivingRoom,
        Place.Museum,
        Place.ShipDeck,
        Place.Airport,
        Place.Sea,
    ];

    /// <summary>
    /// Goes by position like Places; an entry put in the middle shifts all hosts after it.
    /// </summary>
    public override string[] Hosts => ["panda", "panda", "mei", "panda", "mouse", "owl", "panda", "zarir", "mouse"];

    /// <summary>
    /// The seven names after "continent" are spelled just as in the continents table and in V3,
    /// where they serve as keys. Renaming one here alone would leave the others behind.
    /// </summary>
    public override Word[] Words =>
    [
        new("continent", "world map"),
        new("Asia", "🐾🐼"),
        new("Africa", "🦓"),
        new("Europe", "🦔"),
        new("North America", Bison),
        new("South America", Llama),
        new("Australia", "🦘"),
        new("Antarctica", "🐧"),
    ];

    /// <summary>
    /// Both sentences come back word for word in V9, so keep them the same there.
    /// </summary>
    public override Phrase[] Phrases => ["Kangaroos live in Australia.", ("Asia is bigger than Europe.", "🌏")];

    public override Phrase[] Tale =>
    [
        "Penguin writes to Panda, \"Come and visit me.",
        "Bring a jacket!\"",
        "Panda eats his way through seven continents, and now the jacket is too small.",
    ];

    /// <summary>
    /// The order is relied on twice. V9 writes i + 1 on each, so Asia is 1 and Antarctica 7, and V3
    /// zips this table with its own list of names by position. Two rows swapped here alone would
    /// put the wrong animals on the globe without any error.
    /// </summary>
    static readonly (string Name, Sprite Animal, Color Colour)[] continents =
    [
        ("Asia", PictureOf("Asia"), "#FFB84A"),
        ("Africa", PictureOf("Africa"), "#FF8F6B"),
        ("Europe", PictureOf("Europe"), "#4656CC"),
        ("North America", PictureOf("North America"), "#5CC06A"),
        ("South America", PictureOf("South America"), "#A77BE8"),
        ("Australia", PictureOf("Australia"), "#F5719A"),
        ("Antarctica", PictureOf("Antarctica"), "#F4F9FF"),
    ];

    /// <summary>
    /// The runtime calls this by itself when the module is loaded, so no lesson has to. For that it
    /// must stay static, without parameters or result, and be visible inside the assembly.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        Sprite.Paint(Koala, () => [Friend("🐨", 0, Pose.SitOnTheGround, 1.1f, -280).Wears(Clothes.Bathing)]);
        // Each turn of the loop has its own continent and animal, so every lambda keeps the right
        // pair even if it is run later. The name is the key under which the picture is asked for,
        // so the continents in the list must differ. The animal comes after the land and covers
        // its lower right corner.
        foreach (var (continent, animal, _) in others) Sprite.Paint($"{continent} with another", 512, () => Group("", 0, 0, 600, 600, Pic(Land(continent), -20, 20, 540), Pic(animal, 120, -130, 350)));
    }

    /// <summary>They are one land in two colours.</summary>
    static Node EuropeAndAsia(float width)
    {
        // One call for both lands keeps them on a common scale, so their borders meet and their
        // sizes can be compared.
        var map = MapOf(0, 0, width, "Europe", "Asia");
        // Goes by the name of each child, which MapOf gives to the land, and needs a Form on every
        // one of them.
        foreach (var land in map.Children) land.Get<Form>()!.Color = ColourOf(land.Name);
        return map;
    }

    /// <summary>A small globe on which one sees where Panda is now.</summary>
    static Node Here(string continent, float x = 785, float y = 220) => Group("globe", x, y, 320, 320, new Springy(), Scenic.Oval(0, 0, 336, 336, Color.White), Pic(Land(continent), 0, 0, 326));

    /// <summary>
    /// An unknown name doesn't throw: Array.Find then gives an empty row, and the colour is just
    /// the default value. A misspelled continent therefore shows only as a wrong colour.
    /// </summary>
    static Color ColourOf(string continent) => Array.Find(continents, c => c.Name == continent).Colour;

    /// <summary>
    /// Each row has one thing less than the row below and lies .62 of a size higher, so things rest
    /// in the gaps. With below = 4 and size 190 the rows hold 4, 3, 2 and 1, the ten mangoes Zebra
    /// offers, 161.5 apart and 117.8 higher each time. The lowest row has its middle 57 above
    /// Ground. Zero gives an empty heap.
    /// </summary>
    static Node Heap(Sprite thing, float x, int below, float size) => AsOne(Enumerable.Range(0, below).SelectMany(row =>
        SideBySide(below - row, size * .85f).Select(at => Pic(thing, x + at, Ground + size * (.3f + row * .62f), size))));

    /// <summary>They stand all round somebody, so close that nobody is cold.</summary>
    static IEnumerable<Node> Penguins(float y, int count, float step, float size) =>
        SideBySide(count, step).Select((x, i) => Friend("🐧", x, i % 3 == 1 ? Pose.Cheer : Pose.Stand, size, y - (i % 2) * 16).Feels(Feeling.Content));

    /// <summary>
    /// Panda's third number grows from stop to stop: 0 in Asia, then .13, .22, .31, .44, .62, .79
    /// and .92 at the end. A new stop needs a value between its neighbours. The photo goes back to
    /// 0 to show him as he was at the airport. Button's first number repeats Panda's x on the same
    /// page, so move both together. Among the penguins at night, the filter drops those of the
    /// middle row within 200 of the centre, since that row is drawn after Panda and would cover
    /// him.
    /// </summary>
    public Node V1() => PictureForEachLine.Story(
        [("panda", "\"Dear Panda, please visit me in Antarctica. Bring a jacket! Penguin\"",
            View(Place.LivingRoom, 1.3f, 0, 60,
                Friend("panda", -470, Pose.Read, 1.5f, -450),
                Envelope("Panda", "🐧", 380, 60, 760).Turned(5)))],
        [("panda proud", "My new jacket is perfect. Goodbye, Asia! Hello, six other continents!",
            Page(Place.Airport,
                Group("window", -622, 190, 500, 390, new Mask(), Pic("✈️", -320, -160, 330).Moves(20, 30, .2f, 1.6f)),
                Panda(60, Pose.Cheer, 0, 1.4f, y: -430),
                Pic("🧳", 480, -290, 330),
                Here("Asia")))],
        [
            ("🦔", "Welcome to Europe! Would you like some cheese?",
                Page(Place.Castle,
                    Friend("🦔", -500, Pose.Wave, 1.6f, -430),
                    Pic("🧀", 10, -230, 560),
                    Panda(520, Pose.Clap, .13f, 1.2f, y: -400),
                    Here("Europe", 30))),
            ("panda yummy", "Asia is bigger than Europe, but your cheese is bigger than ours!",
                View(Place.Castle, Mood.Evening, 1.5f, 200, 60,
                    Box(-230, 175, 1000, 480, 50, "#7CCDFB", "#2F86DB").Edged(14, Color.White),
                    EuropeAndAsia(690).At(-230, 175),
                    Pic("🧀", -560, -230, 430),
                    Panda(510, Pose.Eat, .22f, 1.5f, "🧀", -430),
                    Button(510, -80, -60, -250))),
        ],
        [("🦓", "It's hot in Africa. Have a mango! Or ten!",
            View(Place.Desert, Mood.Evening, 1.2f, 0, 30,
                Friend("🦓", -560, Pose.Cheer, 1.7f, -400),
                Panda(540, Pose.Eat, .31f, 1.2f, "🥭", -400),
                Heap("🥭", 0, 4, 190),
                Button(540, -130, -560, 330),
                Here("Africa", 0, 345)))],
        [("🦙", "In South America chocolate grows on trees!",
            Page(Place.Jungle,
            [
                Pic("scenery/oak", 330, 70, 1250),
                .. new[] { (60f, 200f), (250, 330), (450, 250), (600, 60), (400, 90) }.Select((at, i) => Pic("🍫", at.Item1, at.Item2, 170).Wobbles(12, .2f + i * .25f)),
                Friend(Grazing(Llama), -520, Pose.Stand, 1.5f, -400),
                Pic("🍫", -170, -340, 170).Turned(20),
                Panda(330, Pose.PointUp, .44f, 1.05f, y: -430),
                Here("South America"),
            ]))],
        [("🦬", "Good morning from North America! Who wants pancakes?",
            Page(Place.CampSite,
            [
                Friend(Grazing(Bison), -580, Pose.Stand, 1.7f, -400),
                .. Enumerable.Range(0, 9).Select(i => Pic("🥞", -40 + i % 2 * 20, -300 + i * 76, 330).Comes(i * .18f)),
                Panda(440, Pose.PointUp, .62f, 1.15f, y: -420),
                Button(440, -130, -690, 130),
                Here("North America", 790, -170),
            ]))],
        [("🦘", "Hello from Australia! One cake for you, and one for my pocket.",
            View(Place.Beach, Mood.Evening, 1.3f, 100, 60,
                Friend("🦘", -460, Pose.Stand, 1.9f, -450),
                Pic("🧁", -330, -210, 190),
                Button(380, -130, -330, -100),
                Panda(380, Pose.Eat, .79f, 1.35f, "🧁", -450),
                Here("Australia", 790, -170)))],
        [("🐧", "Panda! At last! It's very cold. Do up your jacket!",
            Icy(Mood.Snow,
                Pic(RedTent, -700, -190, 560),
                Friend("🐧", -330, Pose.Wave, 1.3f, -420),
                Panda(290, Pose.Shoulders, .92f, 1.2f, y: -430).Trembles(),
                Here("Antarctica")))],
        [("panda effort", "It won't do up! It was bigger in Asia.",
            View(Place.Snow, Mood.Snow, 1.8f, 200, 120,
                IceCliff(Mood.Snow).At(0, 90).Sized(1.5f),
                Panda(180, Pose.Shoulders, .92f, 1.9f, y: -690).Feels(Feeling.Effort).Wobbles(5, .2f).Wobbles(5, .8f),
                Friend("🐧", -640, Pose.Stand, 1.3f, -560).Feels(Feeling.Surprised)))],
        [("🐧", "No, Panda. You were smaller in Asia!",
            Icy(Mood.Day,
                Friend("🐧", -640, Pose.Cheer, 1.35f, -420),
                Panel("photo", -90, 60, 620, 470, Color.White, Photo(Page(Place.Airport, Panda(0, Pose.Cheer, 0, 1.7f, y: -480)), 0, 30, 560)).Turned(-4),
                Panda(590, Pose.Think, .92f, 1.3f, y: -430)))],
        [("🐧", "We have no jackets. We stand close together!",
            View(Place.Snow, Mood.Night, 1.3f, 0, 60,
            [
                IceCliff(Mood.Night).At(0, 40).Sized(1.2f),
                .. Penguins(-220, 7, 250, .85f),
                Panda(0, Pose.Hug, .92f, 1.35f, y: -360).Feels(Feeling.Content),
                .. Penguins(-330, 6, 290, 1).Where(penguin => MathF.Abs(penguin.Position.X) > 200),
                .. Penguins(-500, 7, 270, 1.05f),
            ]))],
        [("panda happy", "This is warmer than wool. And what's for dinner?",
            Icy(Mood.Evening,
                Panda(0, Pose.Clap, .92f, 1.35f, y: -430),
                Friend("🐧", -560, Pose.Hold, 1.3f, -430, "🐟"),
                Friend("🐧", 1300, Pose.Hold, 1.3f, -430, "🍰").Moves(580, -430, .6f, 1.2f)))]);

    /// <summary>
    /// Each line turns the globe so that the continents it names face the viewer, and their animals
    /// stand left and right. The last line has no globe but a slope: each penguin starts 90 to the
    /// left of its place and 50 above it, and slides there a tenth later than the one before.
    /// </summary>
    public Node V2() => Song("panda",
        ("Europe, Africa, one and two!", Planet(new(18, 24), Friend("🦔", -680, Pose.Wave, 1.2f, -400), Friend("🦓", 680, Pose.Cheer, 1.2f, -400))),
        ("Asia, Australia, hello to you!", Planet(new(112, 8), Friend("panda", -570, Pose.Dance, 1.2f, -400), Friend("🦘", 680, Pose.Wave, 1.2f, -400))),
        ("North and South America, five and six!", Planet(new(-84, 14), Friend(Lying(Bison), -660, Pose.Stand, 1.2f, -400), Friend(Llama, 680, Pose.Cheer, 1.2f, -400))),
        ("Antarctica's last, with its icy tricks!",
            Icy(Mood.Day,
            [
                // Down the ice they slide, one behind the other.
                Cut("M -1000 -190 C -600 -170 -420 90 -60 200 C 160 262 420 262 1000 262 L 1000 580 L -1000 580 Z", 24, "#FFFFFF", "#B5DCF5"),
                // The first one is on its head already.
                .. new[] { (-610f, 320f, -24f), (-300, 150, -34), (110, -200, 180) }.Select((at, i) => Pic("penguin laughs", at.Item1 - 90, at.Item2 + 50, 520).Floating().Turned(at.Item3).Moves(at.Item1, at.Item2, .1f + i * .1f, .8f)),
                Friend("panda", 610, Pose.Cheer, 1.2f, -380),
            ])));

    /// <summary>
    /// Everything hangs on the order of `names`: questions, cards, places on the globe, globe
    /// pictures and spoken answers are all made from it by position. A name card belongs to the
    /// place called "on " plus that name. When it is put there, the name stays on the globe and a
    /// visit to the animals follows.
    /// </summary>
    public Node V3()
    {
        // Width of the globe. The pictures and the reckoning of where the animals sit both use it;
        // if they differed, animals would slip off their continents.
        const float size = 810;
        // `middle` is the globe's centre on the page. The other two are views: degrees east, with
        // west below zero, then degrees north. Names with the same view, such as Africa and
        // Europe, leave the globe as it is between their questions.
        Vector2 middle = new(150, 95), east = new(70, 26), west = new(-84, 14);
        // The globe turns to the part that is asked about.
        (string Name, string Asks, string Says, Vector2 Seen)[] names =
        [
            ("Asia", "Asia is the biggest one.", "Pandas live in Asia.", east),
            ("Africa", "Find the home of the zebras.", "Zebras live in Africa.", new(30, 24)),
            ("Europe", "Europe is small, and hedgehogs live there.", "Hedgehogs live in Europe.", new(30, 24)),
            ("North America", "It's in the north, and it's full of bison.", "Bison live in North America.", west),
            ("South America", "And this one is in the south.", "Llamas live in South America.", west),
            ("Australia", "It's an island, and kangaroos hop on it.", "Kangaroos live in Australia.", new(118, 2)),
            ("Antarctica", "No people live down here, but lots of penguins do.", "Penguins live in Antarctica.", new(75, -42)),
        ];
        // Each problem is answered by the pair "Asia,on Asia": first the card's _identifier, then
        // the name of the place. Both are built from n.Name, and the groups made for PlacesFor
        // must keep the same "on " spelling.
        var part = new C9_L21_V3
        {
            dragMode = ITemDragDropMode.SlotItemShow,
            contentList = ["The wind took all the names from my globe!"],
            clipList = Spoken(["The wind took all the names from my globe!"]),
            problems = [.. names.Select(n => Ask(n.Asks, $"{n.Name},on {n.Name}"))],
            dragItems = [.. names.Select(n => new Card { _identifier = n.Name })],
            dragItemList = [.. names.Select(n => DragCard(n.Name, 500, 130, longest: 9))],
        };
        // Who lives there is visited for a moment.
        var visits = names.ToDictionary(n => n.Name, n => Later(Family(n.Name).Leaves(2.4f)));
        // Has to run before slotItems is read further down, and after `visits` is filled, because
        // each place looks up its own visit. Zip pairs by position, so names and continents need
        // the same order.
        PlacesFor(part, [.. names.Zip(continents, (n, c) =>
        {
            // One entry for each question: where this continent lies while the globe shows that
            // question's view. Turned gives a point on a ball of radius 1, with Z towards the
            // viewer. A continent in the very centre has X and Y 0 and lands on `middle`, 150, 95.
            // At Z = .4 it is about 371 from the centre, close to the rim at 405; from there on
            // and on the far side the entry is null, for no place at all.
            Vector2?[] at = [.. names.Select(other => Turned(lives[n.Name], other.Seen)).Select(seen => seen.Z > .4f ? middle + new Vector2(seen.X, seen.Y) * size / 2 : (Vector2?)null)];
            // Measures with the size and weight that the Text on the panel has, and adds 22 on
            // each side. Change the font in both places, or long names such as North America won't
            // fit their panel.
            var letters = new Label(n.Name, 46) { Weight = 800 }.Measure().X + 44;
            // Starts at the globe's centre; the real place comes from MovesWithQuestions for each
            // question. The name panel waits hidden in "right", and its Follows leads on to this
            // continent's visit.
            return Group($"on {n.Name}", middle.X, middle.Y, 260, 260,
                new Shape { Color = Color.Clear },
                new MovesWithQuestions { At = at },
                Pic(c.Animal, 0, 20, 230),
                Later("right", AsOne(new UntilNextQuestion(), new Follows { then = visits[n.Name] }, Panel("name", 0, -105, letters, 66, Color.White, new PopUp(), Text(n.Name, 46, 0, 0, letters, weight: 800)))),
                Later("right1", AsOne()));
        })]);
        // Puts new cards in place of the slots' old ones to add the sentence and its sound. Only
        // _identifier is carried over, so anything else set on a slot before this line is lost.
        part.slotItems = [.. part.slotItems.Zip(names, (slot, n) => new Card { _identifier = slot._identifier, _rightdescription = n.Says, _rightaudio = Spoken(n.Says) })];
        // One size for all seven, so that a short name like Asia gives no hint by its bigger
        // letters. It relies on DragCard building a "face" with a "text" in it, and fails at once
        // if either is missing.
        foreach (var card in part.dragItemList) card["face"]["text"].Get<Label>()!.FontSize = 68;
        // Mei has caught them, and holds up one after the other.
        Node[] cards = [.. part.dragItemList.Select(card => Home(card, 0, 0))];
        // Later entries cover earlier ones: stand, ring, globes, Mei, then the animals' places,
        // the cards and last the visits, which fill the whole page. The ring has a radius of 441
        // round the same centre, which leaves 36 free round the globe's 405. `now` holds "0" to
        // "6", one for each card in the same order.
        return On(Place.Classroom, Scene(part,
        [
            Cut("M -34 400 L 34 400 L 50 480 L 210 550 L -210 550 L -50 480 Z", 16, "#F2B33C", "#B9772A").At(middle.X, middle.Y),
            Stroke("M 110 -427 A 441 441 0 0 1 110 427 L 0 450", 30, "#FFC95A", "#C98A35").At(middle.X, middle.Y),
            WithEachQuestion(names.Select(n => Pic(Globe(n.Seen), middle.X, middle.Y, size).Floating())),
            Friend("mei", -650, Pose.Hold, 1.35f, -430, "empty hands"),
            Pic("🌬️", 790, 250, 300).Mirrored(),
            .. part.slotItemList,
            Group("names", -650, -175, 0, 0, [new AFewAtATime { things = cards, now = [.. names.Select((_, i) => $"{i}")] }, .. cards]).Sized(.8f),
            new Node("visits") { Touchable = false, With = { visits.Values } }.Fill(),
        ]));

        // Antarctica has no case of its own and falls to the last arm, and so would a misspelled
        // name: it would show penguins instead of failing. All seven landscapes are built together
        // with the page, not when they are visited.
        static Node Family(string continent) => continent switch
        {
            "Asia" => Bamboo(Friend("🐾🐼", -480, Pose.Sit, 1.7f, -430), Friend("🐾🐼", 130, Pose.Cheer, 1.7f, -430), Friend("🐾🐼", 620, Pose.Wave, .9f, -430)),
            "Africa" => Savanna(Friend("🦓", -430, Pose.Stand, 1.9f, -430), Friend("🦓", 330, Pose.Cheer, 1.9f, -430)),
            "Europe" => View(Place.Forest, Mood.Day, 1.5f, Friend("🦔", -400, Pose.Stand, 2, -430), AsOne(new[] { 200f, 480, 730 }.Select((x, i) => Friend("🦔", x, Pose.Stand, .85f - i * .1f, -430)))),
            "North America" => Prairie(Friend(Bison, 560, Pose.Stand, 1.1f, -250), Friend(Grazing(Bison), -430, Pose.Stand, 1.8f, -430), Friend(Lying(Bison), 330, Pose.Stand, 1.4f, -430)),
            "South America" => Andes(Friend(Llama, -560, Pose.Stand, 1.7f, -430), Friend(Lying(Llama), 30, Pose.Stand, 1.4f, -430), Friend(Grazing(Llama), 600, Pose.Stand, 1.5f, -430)),
            "Australia" => Outback(Friend("🦘", -460, Pose.Jump, 1.6f), Friend("🦘", 330, Pose.Wave, 1.7f, -430)),
            _ => Icy(Mood.Night, Friend("🐧", -420, Pose.Cheer, 1.7f, -430), Friend("🐧", 100, Pose.Stand, .9f, -430), Friend("🐧", 560, Pose.Wave, 1.7f, -430)),
        };
    }

    /// <summary>They dance on the moon, and the world turns this side to them.</summary>
    static Node Planet(Vector2 middle, params IEnumerable<Node> friends) => new Node("page")
    {
        With =
        {
            Stretched("scenery/night sky", 0, 0, 1924, 1084),
            Pic(Globe(middle), 0, 95, 840),
            Scenic.Oval(0, -820, 2700, 1160, "#DCD8EE", "#9D97BE"),
            new[] { (-330f, -420f, 190f), (390, -330, 130), (60, -330, 90) }.Select(hole => Scenic.Oval(hole.Item1, hole.Item2, hole.Item3, hole.Item3 * .3f, "#A9A3C8", "#BDB8D8")),
            friends,
        },
    }.Fill();

    // The one above the sea, without its coast.
    static Node Sky(Mood hour) => Landscape(new(Place.Sea, hour), 2.2f, -290, -340);

    /// <summary>Bamboo wherever one looks, and white mist between it.</summary>
    static Node Bamboo(params IEnumerable<IPiece?> there) => View(Place.Mountains, 1.3f, 0, 40,
    [
        .. new[] { (-840f, 60f, 900f), (-420, 130, 640), (420, 130, 640), (840, 60, 900) }.Select(stem => Pic("bamboo", stem.Item1, stem.Item2, stem.Item3)),
        .. new[] { (-500f, -60f), (180, 30), (720, -90) }.Select(mist => Mist(mist.Item1, mist.Item2)),
        .. there,
    ]);

    /// <summary>
    /// Comes after the bamboo and before the guests in Bamboo, so it veils the stems but not the
    /// pandas.
    /// </summary>
    static Node Mist(float x, float y)
    {
        // Drifts 90 to the right of where it starts: the one at -500 ends at -410. The height
        // stays, because y is given again.
        var cloud = Stretched("scenery/long cloud", x, y, 1300, 250).Moves(x + 90, y, 0, 6);
        // Lets stems and mountains show through.
        cloud.Opacity = .6f;
        return cloud;
    }

    /// <summary>Green grass from one side to the other, and red maples in front of a blue sky.</summary>
    static Node Prairie(params IEnumerable<IPiece?> there) => Page(Place.Hills,
    [
        Sky(Mood.Day),
        Stretched("scenery/lawn", 0, -270, 1960, 560),
        .. new[] { (-860f, 560f), (-640, 380), (650, 380), (870, 560) }.Select(tree => Pic("autumn tree", tree.Item1, tree.Item2 * .4f - 50, tree.Item2)),
        .. there,
    ]);

    /// <summary>A green ledge high up, with snowy peaks all round and clouds below.</summary>
    static Node Andes(params IEnumerable<IPiece?> there) => Page(Place.Mountains,
    [
        Sky(Mood.Day),
        .. new[] { (-260f, 90f, 760f), (330, 110, 820), (-720, 60, 940), (790, 40, 940) }.Select(peak => Pic("🏔️", peak.Item1, peak.Item2, peak.Item3).Floating()),
        Stretched("scenery/cloud bank", 0, -150, 2000, 330),
        Stretched("scenery/lawn", 0, -400, 1960, 340),
        .. there,
    ]);

    /// <summary>Red earth, a red rock and gum trees below a blue sky.</summary>
    static Node Outback(params IEnumerable<IPiece?> there) => Page(Place.Hills,
    [
        Sky(Mood.Day),
        Cut("M -560 20 L -470 -210 Q -430 -262 -300 -258 L 250 -272 Q 380 -268 430 -210 L 560 20 Z", 30, "#F08A58", "#B34E31").At(60, -60),
        // Only the sand in front of the dunes.
        Group("earth", 0, -300, 1960, 480, new Mask(), Stretched("scenery/red dunes", 0, 175, 1960, 830).Lit("#FF9468")),
        GumTree(-800, -290, 1),
        GumTree(810, -270, 1.1f),
        .. there,
    ]);

    /// <summary>Tall, with a pale bare trunk and a few tufts of leaves far above.</summary>
    static Node GumTree(float x, float y, float size) => Group("gum tree", x, y, 0, 0,
    [
        Stroke("M 0 0 C -14 -160 26 -300 0 -470 M 8 -270 C 50 -340 110 -370 130 -440 M 6 -200 C -60 -270 -100 -320 -120 -390", 34, "#FFF4EA", "#D9BFB4"),
        .. new[] { (-130f, 430f, 230f), (140, 490, 250), (-10, 560, 300) }.Select(tuft => Scenic.Oval(tuft.Item1, tuft.Item2, tuft.Item3, tuft.Item3 * .52f, "#9CC49A", "#5E9470")),
    ]).Sized(size);

    /// <summary>Yellow grass as far as one sees, flat trees, and a sun that goes down.</summary>
    static Node Savanna(params IEnumerable<IPiece?> there) => Page(Place.Hills, Mood.Evening,
    [
        Sky(Mood.Evening),
        Stretched(Dyed("scenery/lawn", "#F6CB4E"), 0, -270, 1960, 560),
        FlatTree(-700, -40, .9f),
        FlatTree(760, -20, 1.1f),
        .. SideBySide(5, 430).Select((x, i) => Pic(Dyed("tufts", "#FFD75A"), x, -150 - i % 2 * 40, 520).Floating()),
        .. there,
    ]);

    /// <summary>
    /// x and y are the foot of the trunk, and everything grows up from there with size. The leaves
    /// begin 215 above the foot at size 1, so a tree of size 2 leaves 430 free below them, enough
    /// for a sleeping lion. In the stroke, up is negative; for the ovals it is positive.
    /// </summary>
    internal static Node FlatTree(float x, float y, float size) => Group("acacia", x, y, 0, 0,
        Stroke("M 0 0 C 10 -90 -10 -130 0 -180 M 0 -130 L -110 -260 M 0 -150 L 120 -260", 26, "#9A6B4C", "#6E4936"),
        Scenic.Oval(0, 270, 460, 110, "#9DBB55", "#6B8F3A"),
        Scenic.Oval(60, 320, 300, 80, "#ABC862", "#7BA044")).Sized(size);

    /// <summary>Icebergs, and no tree far and wide.</summary>
    internal static Node Icy(Mood mood, params IEnumerable<IPiece?> there) => Page(Place.Snow, mood,
    [
        IceCliff(mood),
        .. new[] { (-800, 620f), (480, 430), (850, 620) }.Select(ice => Pic("ice-mountain", ice.Item1, ice.Item2 * .5f - 320, ice.Item2).Floating()),
        .. there,
    ]);

    /// <summary>The edge of the great ice, from side to side.</summary>
    static Node IceCliff(Mood mood) => mood == Mood.Evening
        ? Cut(iceCliff, 16, "#F1E6F6", "#A99CCB")
        : mood == Mood.Night ? Cut(iceCliff, 16, "#7F93D6", "#4A5CA8")
        : Cut(iceCliff, 16, "#F5FBFF", "#A9D2EE");

    /// <summary>
    /// Up is negative here, so the peaks lie between 90 and 190 above the middle and the lower edge
    /// 170 below it. It runs to 1020 on both sides, past the edges of the page, so that neither end
    /// is seen. IceCliff changes only the colours, and moods other than Evening and Night, Snow
    /// among them, get those of the day.
    /// </summary>
    const string iceCliff = "M -1020 170 L -1020 -170 L -830 -190 L -640 -120 L -430 -150 L -250 -95 L -40 -130 L 150 -90 L 360 -140 L 560 -110 L 760 -185 L 1020 -160 L 1020 170 Z";

    /// <summary>Slim and grey, with its two decks.</summary>
    static Node EiffelTower(float x, float y, float height)
    {
        // The outline runs from -520 at the tip to 500 at the feet, 1020 in all, which is why
        // height is divided by 1020: a height of 510 draws it at half size. Whoever changes the
        // outline's ends must change the divisor too.
        const string grey = "#8E8C92", dark = "#6B6971";
        return Group("tower", x, y, 0, 0,
            Cut("M -190 500 C -110 330 -46 60 -14 -440 L -5 -520 L 5 -520 L 14 -440 C 46 60 110 330 190 500 L 112 500 C 90 350 -90 350 -112 500 Z", 12, "#B3B0B6", grey),
            Stroke("M -128 345 L 96 215 M 128 345 L -96 215 M -72 130 L 54 20 M 72 130 L -54 20 M -46 -40 L 36 -150 M 46 -40 L -36 -150 M -30 -190 L 22 -290 M 30 -190 L -22 -290", 9, dark),
            Box(0, -180, 240, 34, 8, "#C6C3C9", grey),
            Box(0, 0, 140, 28, 8, "#C6C3C9", grey),
            Box(0, 430, 50, 22, 6, "#C6C3C9", grey)).Sized(height / 1020);
    }

    /// <summary>Golden brown, with a clock on each side.</summary>
    static Node BigBen(float x, float y, float height)
    {
        // Tip at 520 and foot at -500 again make 1020, the divisor for height. The roof is a path,
        // where up is negative, while the boxes count upwards. The stripes reach up to 50, and the
        // clock's box, which begins at 20 and is drawn after them, hides their upper ends. The
        // clock shares its centre, 150.
        const string stone = "#E9C58C", dark = "#B98A50";
        return Group("tower", x, y, 0, 0,
        [
            Cut("M -120 -250 L -30 -440 L 0 -520 L 30 -440 L 120 -250 Z", 10, "#6F7FA6", "#4D5B80"),
            Box(0, -160, 230, 680, 8, stone, dark),
            .. new[] { -70, 0, 70 }.Select(stripe => Box(stripe, -220, 22, 540, 10, dark)),
            Box(0, 150, 280, 260, 12, "#F3D7A4", dark),
            Clock(3, 0, 0, 150, 220),
        ]).Sized(height / 1020);
    }

    /// <summary>
    /// The sea comes first, so all lands lie on it, and it is a little larger than the page, so
    /// that no edge shows.
    /// </summary>
    static Node Islands(params IEnumerable<Node> lands) => Page(Place.Sea, [Stretched("scenery/sea", 0, 0, 1960, 1120), .. lands]);
}
