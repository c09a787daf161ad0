using System.Runtime.CompilerServices;

namespace Kestova.Camps;

/// <summary>Panda travels round the world in a new jacket. At every stop there is something to eat, and at the last one the jacket doesn't close.</summary>
public sealed class C9_L21 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Seven continents", "🌍");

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

    public override string[] Hosts => ["panda", "panda", "mei", "panda", "mouse", "owl", "panda", "zarir", "panda"];

    public override Word[] Words =>
    [
        new("continent", "world map"),
        new("Asia", "🐼"),
        new("Africa", "🦓"),
        new("Europe", "🦔"),
        new("North America", "🦬"),
        new("South America", "🦙"),
        new("Australia", "🦘"),
        new("Antarctica", "🐧"),
    ];

    public override Phrase[] Phrases => ["Kangaroos live in Australia.", "Asia is bigger than Europe."];

    public override Phrase[] Tale =>
    [
        "Penguin writes to Panda, \"Come and visit me.",
        "Bring a jacket!\"",
        "Panda eats his way through seven continents, and now the jacket is too small.",
    ];

    static readonly (string Name, Sprite Animal, Color Colour)[] continents =
    [
        ("Asia", PictureOf("Asia"), "#FFB84A"),
        ("Africa", PictureOf("Africa"), "#FF8F6B"),
        ("Europe", PictureOf("Europe"), "#5BA7F5"),
        ("North America", PictureOf("North America"), "#5CC06A"),
        ("South America", PictureOf("South America"), "#A77BE8"),
        ("Australia", PictureOf("Australia"), "#F5719A"),
        ("Antarctica", PictureOf("Antarctica"), "#F4F9FF"),
    ];

    static Sprite Land(string continent) => $"land {continent}";

    [ModuleInitializer]
    internal static void Paint()
    {
        foreach (var (name, animal, colour) in continents)
        {
            // For cards: the land as large as it fits, and who lives there.
            Sprite.Paint(Land(name).Name, 512, () =>
            {
                const float most = 550;
                var map = MapOf(0, 0, most, name);
                if (map.Height > most) map = MapOf(0, 0, most * most / map.Height, name);
                map[name].Get<Form>()!.Color = colour;
                // On a flat map it's only a white line.
                if (name == "Antarctica") map.Scale = new(1, 6);
                return Group("", 0, 0, 600, 600,
                    Flat("sea", 0, 0, 590, 590, "#9AD8F7", 90),
                    map,
                    Pill("spot", -175, -175, 230, 230, Color.White.Fade(.7f)),
                    Pic(animal, -175, -175, 215));
            });
        }
    }

    /// <summary>The world map, on which every continent has its colour.</summary>
    static Node Map(float width)
    {
        var map = WorldMap(0, 0, width);
        foreach (var (name, _, colour) in continents) map[name].Get<Form>()!.Color = colour;
        return map;
    }

    // The more he has eaten, the wider he gets.
    static Node Panda(float x, Pose pose, float wide, float size = 1.1f, Sprite? holds = null)
    {
        var panda = Friend("panda", x, pose, size, holds: holds).Dressed(shirt: "#E5705A");
        panda.Scale = new(wide, 1);
        return panda;
    }

    static Node Here(string continent) => Panel("map", 790, 350, 240, 240, Color.White, Pic(Land(continent), 0, 0, 220));

    public Node V1() => Story(
        ([("panda", "\"Dear Panda, please visit me in Antarctica. Bring a jacket! Penguin\"")],
            Page(Place.LivingRoom,
                Friend("panda", -260, Pose.Read, 1.25f),
                Envelope("Panda", "🐧", 400, -80, 520),
                Here("Antarctica"))),
        ([("panda proud", "My new jacket is perfect. Goodbye, Asia! Hello, six other continents!")],
            Page(Place.Airport,
                Panda(-100, Pose.Cheer, 1),
                Pic("🥟", -330, -60, 190),
                Pic("🥟", 130, -60, 190),
                Pic("✈️", -960, 280, 330).Moves(260, 330, .4f, 3),
                Here("Asia"))),
        ([
            ("🦔", "Welcome to Europe! Would you like some cheese?"),
            ("panda yummy", "Asia is bigger than Europe, but your cheese is bigger than ours!"),
        ],
            Page(Place.Castle,
                Friend("🦔", -560, size: 1.1f),
                Pic("🧀", -120, -190, 380),
                Panda(360, Pose.Eat, 1.06f, holds: "🧀"),
                Here("Europe"))),
        ([("🦓", "It's hot in Africa. Have a mango! Or ten!")],
            Page(Place.Desert,
            [
                Friend("🦓", -520, size: 1.4f),
                Panda(300, Pose.Eat, 1.14f, holds: "🥭"),
                .. InRows(9, 5, 110, 90, -60, -270).Select((at, i) => Pic("🥭", at.X, at.Y, 120).Comes(i * .15f)),
                Here("Africa"),
            ])),
        ([("🦙", "In South America chocolate grows on trees!")],
            Page(Place.Jungle,
                Friend("🦙", -540, size: 1.4f),
                Pic("🌴", 260, 20, 780),
                Pic("🍫", 30, 250, 150).Wobbles(12, .3f),
                Pic("🍫", 490, 270, 150).Wobbles(12, .8f),
                Panda(250, Pose.Climb, 1.2f, .85f),
                Here("South America"))),
        ([("🦬", "Good morning from North America! Who wants pancakes?")],
            Page(Place.CampSite,
            [
                Friend("🦬", -540, size: 1.4f),
                .. Enumerable.Range(0, 8).Select(i => Pic("🥞", -60 + i % 2 * 14, -280 + i * 66, 210).Comes(i * .2f)),
                Panda(400, Pose.PointUp, 1.28f),
                Here("North America"),
            ])),
        ([("🦘", "Hello from Australia! One cake for you, and one for my pocket.")],
            Page(Place.Beach,
                Friend("🦘", -420, size: 1.4f),
                Pic("🧁", -330, -180, 130),
                Panda(340, Pose.Eat, 1.36f, holds: "🧁"),
                Here("Australia"))),
        ([("🐧", "Panda! At last! It's very cold. Put your jacket on!")],
            Page(new Backdrop(Place.Snow, Mood.Snow),
                Friend("🐧", -420, size: 1.1f),
                Panda(360, Pose.Shoulders, 1.42f),
                Pic("igloo", -760, -160, 360),
                Here("Antarctica"))),
        ([("panda effort", "It won't close! It was bigger in Asia.")],
            Page(new Backdrop(Place.Snow, Mood.Snow),
                Panda(60, Pose.Shoulders, 1.42f, 1.2f).Feels(Feeling.Effort).Wobbles(5, .2f).Wobbles(5, .8f),
                Pill("button", 60, -150, 54, 54, "#FFC93C").Moves(-700, -300, 1.2f, .5f),
                Friend("🐧", -460, size: 1),
                Pic("💥", -700, -290, 150).Comes(1.7f))),
        ([("🐧", "No, Panda. You were smaller in Asia!")],
            Page(Place.Snow,
                Friend("🐧", -360, size: 1.4f),
                Panda(360, Pose.Think, 1.42f),
                Photo(Page(Place.Airport, Panda(0, Pose.Cheer, .95f, 1.5f)), 0, 300, 330))),
        ([("🐧", "We have no jackets. We stand close together!")],
            Page(Place.Snow,
            [
                .. SideBySide(8, 230).Select(x => Pic("🐧", x, 0, 250)),
                Panda(0, Pose.Hold, 1.42f, 1.05f),
                .. SideBySide(7, 250).Where(x => x != 0).Select(x => Pic("🐧", x * .8f + x / 5, -180, 290)),
                .. SideBySide(6, 300).Select(x => Pic("🐧", x * 1.05f, -300, 250)),
            ])),
        ([("panda happy", "This is warmer than wool. And what's for dinner?")],
            Page(Place.Snow,
                Panda(0, Pose.Clap, 1.42f, 1.15f),
                Friend("🐧", -520, size: 1.1f),
                Friend("🐧", 700, size: 1.1f),
                Pic("🍽️", 420, -260, 260),
                Pic("🐟", 420, -240, 170).Comes(1.6f))));

    public Node V2() => Song("panda",
        ("Asia, Africa, one and two!", Globe(("panda", -480), ("🦓", 500))),
        ("Europe, Australia, hello to you!", Globe(("🦔", -500), ("🦘", 500))),
        ("North and South America, five and six!", Globe(("🦬", -500), ("🦙", 500))),
        ("Antarctica's last, with its icy tricks!",
            Page(Place.Snow,
            [
                Friend("panda", 620, Pose.Cheer, 1.05f),
                .. Enumerable.Range(0, 4).Select(i => Pic("🐧", -900 - i * 260, 60 - i * 10, 260).Turns(-60, .2f, .4f).Moves(420 - i * 290, -260,
                    .2f + i * .3f, 1.4f)),
            ])));

    static Node Globe(params (string Who, float X)[] friends) => Page(Place.Sea,
    [
        Pic("globe", 0, -60, 560).Turns(16, .3f, 1.2f).Turns(-16, 1.6f, 1.2f),
        .. friends.Select(f => f.Who == "panda" ? Friend(f.Who, f.X, Pose.Wave, 1.15f) : Friend(f.Who, f.X, size: 1.25f)),
    ]);

    // Where a label hangs beside its land, and not on another one.
    static readonly Dictionary<string, Vector2> labels = new()
    {
        ["Asia"] = new(360, 130),
        ["Africa"] = new(60, -20),
        ["Europe"] = new(70, 205),
        ["North America"] = new(-420, 150),
        ["South America"] = new(-300, -90),
        ["Australia"] = new(520, -130),
        ["Antarctica"] = new(60, -262),
    };

    public Node V3()
    {
        const float width = 262, height = 74;
        string[] lines =
        [
            "Asia is the biggest one.",
            "Find the home of the zebras.",
            "Europe is small, and it has a lot of countries.",
            "Its name begins with \"North\".",
            "And this one is in the south.", "It's an island, and kangaroos hop on it.", "No people live down here, but lots of penguins do.",
        ];
        int[] mixed = [3, 5, 0, 6, 1, 4, 2];
        var part = new BasketHoldingPart
        {
            dragMode = ITemDragDropMode.SlotItemShow,
            contentList = ["The wind took all the names from my map!"],
            clipList = Spoken(["The wind took all the names from my map!"]),
            problems = [.. continents.Select((c, i) => Ask(lines[i], $"{c.Name},on {c.Name}"))],
            dragItems = [.. continents.Select(c => new Card { _identifier = c.Name })],
            dragItemList = [.. continents.Select(c => DragCard(c.Name, 350, 80, longest: 9))],
        };
        PlacesFor(part, [.. continents.Select(c => Group($"on {c.Name}", labels[c.Name].X, labels[c.Name].Y, width, height,
            new Shape { Color = Color.White.Fade(.75f), Radius = 30, Border = 6, BorderColor = c.Name == "Antarctica" ? Color.SoftInk : c.Colour },
            Later("right", AsOne(
                Pic(c.Animal, 0, 76, 130).Bobs(0, 40, .2f).Bobs(0, 40, .9f),
                Panel("name", 0, 0, width, height, Color.White, new PopUp(), Text(c.Name, 44, 0, 0, width - 14, weight: 800)))),
            Later("right1", AsOne())))]);
        foreach (var card in part.dragItemList) card["face"]["text"].Get<Label>()!.FontSize = 40;
        return On(Place.Classroom, Scene(part,
            Group("map", 190, 150, 0, 0, [Map(1270), .. part.slotItemList.Select(s => s.At(s.Position.X * .89f, s.Position.Y * .89f))]),
            Group("names", 190, -268, 0, 0, InRows(7, 4, 366, 90).Select((at, i) => Home(part.dragItemList[mixed[i]], at.X, at.Y))),
            Friend("mei", -745, Pose.Shoulders, .9f)));
    }

    // A photo, and what is seen on it as soon as somebody has found the answer.
    static Node Changing(Node page, Node then) => Sentences.Framed(page, 0, 0, 686, then);

    // A landscape from which somebody is missing.
    static Node Missing(Place place, Mood mood, Node[] with, params IEnumerable<Node> found) => Changing(
        Page(new Backdrop(place, mood), [.. with, Pic("🐾", -60, -250, 260), Pic("🐾", 260, -300, 220)]),
        Page(new Backdrop(place, mood), [.. with.Select(w => w.Copy()), .. found]));

    static Node Framed<T>(T part,
        Place place,
        params IReadOnlyList<(string Line, Node Picture, string Answer, string Then, (string Name, Sprite Picture)[] Cards)> asked)
        where T : FramedPictures
    {
        part.problems = [.. asked.Select(a => Ask(a.Line, a.Answer))];
        part.img = [.. asked.Select(a => Later(a.Picture))];
        part.thirdObj = Later(Panel("frame", 195, 215, 742, 436, "#F2B632", new Springy(), Flat("passe-partout", 0, 0, 716, 410, Color.White, 34)));
        part.cards = [.. asked.SelectMany(a => a.Cards.Select(c => new Card
        {
            _identifier = c.Name,
            _sprite = c.Picture,
            _rightdescription = c.Name == a.Answer ? a.Then : null,
            _rightaudio = c.Name == a.Answer ? Spoken(a.Then, c.Picture.Name == "🐼" ? "panda" : null) : null,
        }))];
        part.cardTransList = [.. part.cards.Select((c, i) => Later(CardNode(c._identifier, 256, 256, 195 + (i % 5 - 2) * 284, -176)))];
        return On(place, Scene(part, [Host(), part.thirdObj, .. part.img, .. part.cardTransList]));
    }

    public Node V4()
    {
        string[] opening = ["I took a photo on every continent.", "But somebody is missing in each of them!"];
        return Framed(new C9_L21_V4 { txt = opening, sound = [Spoken(opening[0], "panda"), Spoken(opening[1], "panda worried")] }, Place.Beach,
            ("Yellow grass and a hot sun in Africa.", Missing(Place.Desert, Mood.Day,
                [Pic("🌾", -560, -120, 380), Pic("🌾", 560, -120, 380)],
                Pic("🦒", 60, 330, 1900).Moves(60, 250, .2f, .6f)), "giraffe", "Hello! I'm too tall for your photo.",
                [("koala", "🐨"), ("bison", "🦬"), ("giraffe", "🦒"), ("kangaroo", "🦘"), ("panda", "🐼")]),
            ("Bamboo and mist in Asia.", Missing(Place.Mountains, Mood.Evening,
                [Pic("bamboo", -480, -20, 640), Pic("bamboo", 480, -20, 640)],
                Friend("panda", 0, Pose.Cheer, 1.5f).Does(Pose.Think, 1.6f)), "panda", "That's me! Wait, who took the photo?",
                [("panda", "🐼"), ("zebra", "🦓"), ("llama", "🦙"), ("seal", "🦭"), ("hedgehog", "🦔")]),
            ("Red earth and gum trees in Australia.", Missing(Place.Desert, Mood.Evening,
                [Pic("🌳", -460, 0, 660), Pic("🌳", 520, 20, 600)],
                Pic("🐨", -440, 60, 460), Pic("💤", -160, 300, 260).Bobs(0, 50, .4f).Bobs(0, 50, 1.2f)), "koala", "Yaawn. Is it evening?",
                [("giraffe", "🦒"), ("moose", "🫎"), ("lion", "🦁"), ("koala", "🐨"), ("tiger", "🐅")]),
            ("High mountains in South America.", Missing(Place.Mountains, Mood.Day,
                [Pic("⛰️", -420, -20, 620)],
                Pic("🦙", 120, -40, 820), Pic("👒", 330, 330, 300).Moves(-170, 190, .6f, .6f).Leaves(1.6f)), "llama", "Nice hat! May I eat it?",
                [("elephant", "🐘"), ("llama", "🦙"), ("kangaroo", "🦘"), ("tiger", "🐅"), ("seal", "🦭")]),
            ("Ice to the end of the world.", Missing(Place.Snow, Mood.Snow,
                [Pic("iceberg", 520, -80, 560)],
                Pic("🐧", -200, -90, 720), Pic("🐟", 700, 640, 280).Moves(60, 60, .6f, .7f)), "penguin", "Cheese! No, fish!",
                [("polar bear", "🐻‍❄️"), ("koala", "🐨"), ("zebra", "🦓"), ("llama", "🦙"), ("penguin", "🐧")]));
    }

    public Node V5() => Framed(new C9_L21_V5(), Place.LivingRoom,
        ("What did Panda bring from the hot desert in Africa?", Changing(
            Page(Place.Desert, Pic("🐪", -380, -60, 640), Panda(420, Pose.Run, 1.1f, 1.4f)),
            Page(Place.LivingRoom, Panda(-200, Pose.Shoulders, 1.1f, 1.4f), Pic("🥾", 320, 260, 360).Turned(150), Pic("sand", 330, -260, 460).Grows(1.4f, .3f, 1.2f))),
            "sand", "Sand in his shoes! And it's still warm.",
            [("snow", "❄️"), ("pancakes", "🥞"), ("sand", "sand"), ("cheese", "🧀"), ("ice", "🧊")]),
        ("Europe has a lot of old castles. What did he find in one?", Changing(
            Page(Place.Castle, Panda(0, Pose.Think, 1.1f, 1.4f)),
            Page(Place.Castle, Panda(0, Pose.Cheer, 1.1f, 1.15f), Pic("👑", 0, 700, 260).Moves(0, 340, .2f, .5f))),
            "crown", "A crown! It's made of paper.",
            [("crown", "👑"), ("cactus", "🌵"), ("coconut", "🥥"), ("igloo", "igloo"), ("bamboo", "bamboo")]),
        ("A bison gave him breakfast in North America.", Changing(
            Page(Place.CampSite, Pic("🦬", -420, -60, 680), Panda(440, Pose.Cheer, 1.2f, 1.4f)),
            Page(Place.CampSite,
            [
                Pic("🦬", -420, -60, 680),
                Panda(440, Pose.Eat, 1.2f, 1.4f, "🥞"),
                .. Enumerable.Range(0, 5).Select(i => Pic("🥞", 60, -300 + i * 90, 300).Leaves(2.2f - i * .4f)),
            ])),
            "pancakes", "Pancakes! One is left. No, none.",
            [("rice", "🍚"), ("mango", "🥭"), ("fish", "🐟"), ("noodles", "🍜"), ("pancakes", "🥞")]),
        ("The beach in Australia was long. What did he learn?", Changing(
            Page(Place.Beach, Panda(-260, Pose.Stand, 1.2f, 1.4f), Pic("🌊", 460, -180, 520)),
            Page(Place.Beach, Pic("🌊", 240, -140, 900), Pill("board", -60, -260, 640, 70, "#FF8F6B").Turned(-8).Moves(-60, -210, .2f, .6f),
                Panda(-60, Pose.Dance, 1.2f, 1.15f).Moves(-60, -230, .2f, .6f).Does(Pose.Fall, 1.6f))),
            "surfing", "Surfing! He fell forty times.",
            [("skiing", "⛷️"), ("surfing", "🏄🏻"), ("skating", "⛸️"), ("knitting", "🧶"), ("cooking", "🍳")]),
        ("It grows on trees in South America, and it melts in his pocket.", Changing(
            Page(Place.Jungle, Pic("🌴", 460, 60, 820), Panda(-260, Pose.Shoulders, 1.2f, 1.4f)),
            Page(Place.Jungle, Pic("🌴", 460, 60, 820), Panda(-260, Pose.Eat, 1.2f, 1.4f, "🍫"),
                Pill("spot", -330, -180, 110, 90, "#6B3B23").Comes(.8f), Pill("spot", -190, -240, 80, 110, "#6B3B23").Comes(1.3f))),
            "chocolate", "Chocolate! Oh. My poor trousers!",
            [("ice", "🧊"), ("butter", "🧈"), ("snowball", "⚪"), ("chocolate", "🍫"), ("candle", "🕯️")]));

    public Node V6()
    {
        // A painting of each continent, and who steps into it when its name is found.
        (string One, string Other, Place Place, Func<Node[]> Land, Node[] Found)[] riddles =
        [
            ("It's the biggest one.", "Tigers and pandas live there.", Place.Mountains,
                () => [Pic("bamboo", -620, 0, 620), Pic("bamboo", -260, 20, 560)],
                [Pic("🐅", 100, -160, 480), Friend("panda", -440, Pose.Wave, 1.1f)]),
            ("Lions drink from its rivers.", "Giraffes look over its trees.", Place.Desert,
                () => [Pill("river", 100, -380, 1500, 220, "#4FB3F6"), Pic("🌳", -560, 0, 620)],
                [Pic("🦒", -230, 20, 780), Pic("🐾🦁", 230, -180, 460)]),
            ("Asia is bigger than this neighbour.", "Paris and London are there.", Place.Castle, () => [Pic("🌷", -700, -330, 240)],
                [Pic("🦔", -330, -220, 460), Pic("🎡", 230, 0, 620)]),
            ("Bison walk over its wide grass.", "Its north is full of bears and snow.", Place.Hills, () => [Pic("🌾", -700, -220, 330), Pic("🏔️", -260, 40, 560)],
                [Pic("🦬", -400, -160, 600), Pic("🐾🐻", 230, -180, 460)]),
            ("The Amazon flows through it.", "Llamas carry bags over its mountains.", Place.Jungle, () => [Pill("river", 0, -380, 2000, 240, "#4FB3F6")],
                [Pic("🦙", -260, -60, 720), Pic("🧳", -200, 60, 230)]),
            ("It's the smallest one.", "Kangaroos hop from side to side.", Place.Beach, () => [Pic("🐚", -640, -360, 170)],
                [Pic("🦘", -500, -120, 620).Bobs(420, 260, 0, .4f)]),
            ("People only visit it.", "Penguins stay, and so does the ice.", Place.Snow, () => [Pic("iceberg", -560, -60, 560)],
                [.. SideBySide(3, 330).Select(x => Pic("🐧", x - 60, -150, 420).Wobbles(10, 0))]),
        ];
        int[] column = [4, 1, 6, 3, 0, 5, 2];
        var part = new C9_L21_V6
        {
            s_parent = new Node("answers").Fill(),
            display = Group("display", -190, 95, 0, 0),
            data = [.. column.Select(c => continents[c].Name)],
            answer = [.. Enumerable.Range(0, 7).Select(i => Array.IndexOf(column, i))],
            txt = [.. riddles.SelectMany(r => new[] { r.One, r.Other })],
            sound = Spoken(riddles.SelectMany(r => new[] { r.One, r.Other })),
            qMark = [.. riddles.Select(r => Painting(Page(r.Place, r.Land())))],
            pData = [.. riddles.Zip(continents, (r, c) => Painting(Page(r.Place, [.. r.Land(), .. r.Found, Pic(Land(c.Name), 720, 300, 420)])))],
        };
        var (right, wrong) = (RightMark(340, 76), WrongSign(60));
        part.Rm_btn = Later(Group("answer", 0, 0, 340, 76,
            new Shape { Color = Color.White, Radius = 30, Shadow = 8 },
            new Button(),
            new C_Btn_Sel { r_Obj = right, x_Obj = wrong },
            Named("Txt", new Node { With = { new Label("", 44) { Weight = 800, Touchable = false } } }.Fill(4)),
            right,
            wrong));
        return On(Place.Museum, Scene(part,
            [part.display, part.s_parent, part.Rm_btn, Friend("owl", -830, Pose.PointUp, .6f), .. part.qMark, .. part.pData]));

        static Node Painting(Node page) => Later(Panel("painting", 0, 0, 1000, 580, "#D9A441", Photo(page, 0, 0, 940)));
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
            ("continent", PictureOf("continent"), "A continent is a very big piece of land."),
            ("jacket", Dyed("🧥", "#E5705A"), "Panda's jacket is red."),
            ("dumplings", "🥟", "Dumplings are good for long trips."),
        ];
        var part = new C9_L21_V7();
        return On(Place.ShipDeck, Scene(part, CardSets.Lay(part, 0, 1740, pairs, [.. Enumerable.Range(0, 10)], [.. Enumerable.Range(0, 10)])));
    }

    public Node V8()
    {
        (string Line, string Who, Sprite Animal, string Home, string Then, Node Page, Node AtHome)[] asked =
        [
            ("This panda wants bamboo, and he's in Paris!", "panda", "🐼", "Asia", "Aah! My bamboo waited for me.",
                Page(Place.Street, Pic("🗼", 420, 60, 760), Friend("panda", -320, Pose.Shoulders, 1.5f).Feels(Feeling.Hungry)),
                Page(Place.Mountains, Pic("bamboo", -480, 0, 700), Pic("bamboo", 480, 0, 700), Friend("panda", 0, Pose.Eat, 1.5f, holds: "bamboo"))),
            ("Kangaroos live in Australia, but this one is in a lift.", "kangaroo", "🦘", "Australia", "Boing! No more buttons.",
                Page(Place.Shop,
                    Flat("lift", 0, 0, 760, 980, "#8FA3BC", 30),
                    Flat("inside", 0, -20, 640, 900, "#E3EBF5", 20),
                    Pic("🦘", 0, -120, 620),
                    Pill("button", 480, 60, 80, 80, Color.Yellow)),
                Page(Place.Desert, Pic("🦘", -500, -100, 640).Bobs(300, 260, .1f, .4f).Bobs(300, 260, 1.1f, .4f))),
            ("The zebra is standing on a crossing, and nobody can see her.", "zebra", "🦓", "Africa", "There are a lot of us here.",
                Page(Place.Street, Pic("crossing", 0, -240, 1100), Pic("🦓", 0, -120, 560), Pic("🚗", -700, -160, 420)),
                Page(Place.Desert, InRows(6, 3, 560, 340, 0, -60).Select(at => Pic("🦓", at.X, at.Y, 480)))),
            ("The llama is too warm on the beach.", "llama", "🦙", "South America", "Aah, mountain air!",
                Page(Place.Beach, Pic("🦙", -80, -100, 640), Pic("🧣", -130, -20, 240), Pic("☀️", 560, 300, 360)),
                Page(Place.Mountains, Pic("🦙", 0, -60, 780), Pic("🌬️", 640, 240, 300).Moves(300, 240, .2f, 1))),
            ("The penguin is sitting in Fox's fridge.", "penguin", "🐧", "Antarctica", "Close the door, please!",
                Page(Place.Kitchen, OpenFridge(), Friend("fox", -520, Pose.Head, 1.4f).Feels(Feeling.Surprised)),
                Page(Place.Snow, SideBySide(3, 560).Select(x => Pic("🐧", x, -100, 560).Wobbles(10, .2f).Wobbles(10, .9f)))),
            ("The bison doesn't fit into the bus.", "bison", "🦬", "North America", "At last I can turn round.",
                Page(Place.Street, Pic("🚌", 260, 0, 960), Pic("🦬", -520, -110, 620)),
                Page(Place.Hills, Pic("🦬", 0, -80, 760).Turns(360, .3f, 1.4f))),
        ];
        int[] mixed = [4, 1, 5, 0, 3, 2];
        const float width = 1000;
        // Who has come home is seen there.
        var texts = asked.Select(a => Later(Group("says", -560, -30, 560, 110,
            new Springy(),
            Panel("home", 0, 240, 640, 376, Color.Yellow, Photo(a.AtHome, 0, 0, 612)),
            Panel("words", 0, 0, 560, 110, Color.White, Text(a.Then, 46, 0, 0, 530, weight: 800))))).ToArray();
        var part = new C9_L21_V8
        {
            dragMode = ITemDragDropMode.SlotItemShow,
            problems = [.. asked.Select(a => Ask(a.Line, $"{a.Who},{a.Home}"))],
            dragItems = [.. asked.Select(a => new Card
            {
                _identifier = a.Who,
                _sprite = a.Animal,
                _rightaudio = Spoken(a.Then, a.Who == "panda" ? "panda" : a.Animal.Name),
            })],
            dragItemList = [.. asked.Select(a => DragCard(a.Who, 200, 200, a.Animal).With(new C9_L21_V8_Select()))],
            img = [.. asked.Select((a, i) => Panel("picture", -560, 210, 640, 376, Color.White, new Springy(), Photo(a.Page, 0, 0, 612)))],
        };
        foreach (var later in part.img.Skip(1)) later.Hide();
        var map = Map(width).At(400, 130);
        PlacesFor(part, [.. asked.Select((a, i) =>
        {
            var land = map[a.Home];
            return Group(a.Home, 400 + land.Position.X, 130 + land.Position.Y, Math.Max(150, land.Width * .8f), Math.Max(130, land.Height * .8f),
                new Shape { Color = Color.Clear },
                Later("right",
                    AsOne(new Follows { then = texts[i] },
                        Pill("spot", 0, 0, 130, 130, Color.White.Fade(.85f)),
                        Pic(a.Animal, 0, 0, 120, new Springy()))),
                Later("right1", AsOne()));
        })]);
        return On(Place.Airport, Scene(part,
        [
            Group("pictures", 0, 0, 0, 0, [Group("first", 0, 0, 0, 0, part.img[0]), .. part.img.Skip(1)]),
            map,
            Friend("zarir", 400, Pose.Wave),
            .. part.slotItemList,
            Named("panel", AsOne(Group("textPanel", 0, 0, 0, 0, texts))),
            .. mixed.Select((card, i) => Home(part.dragItemList[card], 60 + (i - 2.5f) * 236, -250)),
            Friend("zarir", -830, Pose.Point, .52f),
        ]));
    }

    static Node OpenFridge()
    {
        var fridge = Fridge(160, -60, "🐧", "🐟", "🥛", "🧀");
        fridge["door"].Rotation = new(0, 108, 0);
        return fridge;
    }

    public Node V9() => BuiltSentenceScenes.Of(new C9_L21_V9(), Place.Sea, Grows.Ship, first: 2,
        ("Kangaroos live in Australia.",
            Page(Place.Desert, Pic("🦘", -60, -60, 780).Bobs(0, 160, .4f).Bobs(0, 160, 1.3f), Pic("🗺️", 520, -240, 300))),
        ("Asia is bigger than Europe.",
            Page(Place.Paper, Pic(Land("Asia"), -360, 0, 820), Pic(Land("Europe"), 480, -120, 480))),
        ("Penguins swim round Antarctica.",
            Page(Place.UnderSea,
            [
                Pic("iceberg", 0, 0, 460),
                Group("ring", 0, 0, 0, 0, Enumerable.Range(0, 8).Select(i => Pic("🐧", MathF.Cos(i * MathF.Tau / 8) * 400, MathF.Sin(i * MathF.Tau / 8) * 400, 220)))
                    .Turns(-360, 0, 8),
            ])),
        ("There are seven continents.",
            Page(Place.Kitchen,
            [
                Friend("panda", -620, Pose.Drink, 1.35f),
                .. continents.Select((c, i) => (c, at: InRows(7, 4, 300, 320, 250, 20).ElementAt(i))).Select(p => Pic(Land(p.c.Name), p.at.X, p.at.Y, 270)),
            ])),
        ("Lions sleep under trees in Africa.",
            Page(Place.Desert, Pic("🌳", 0, 140, 980), Friend("🦁", -300, Pose.Sleep, 1.4f), Friend("🦁", 480, Pose.Sleep, 1.3f))),
        ("Bison walk across North America.",
            Page(Place.Hills, Pic("🦬", -900, -100, 560).Moves(-420, -100, 0, 4), Pic("🦬", -300, -80, 620).Moves(180, -80, 0, 4), Pic("🥞", 700, -260, 260))),
        ("Llamas come from South America.",
            Page(Place.Mountains, Pic("🦙", -140, -40, 800), Pic("🧳", 420, -220, 380))),
        ("Panda's jacket is too small.",
            Page(Place.Snow, Panda(0, Pose.Shoulders, 1.45f, 1.5f).Feels(Feeling.Effort), Pill("button", 60, -120, 90, 90, "#FFC93C").Moves(760, 260, .8f, .6f))));
}
