namespace Kestova.Camps;

// Panda's photos, his suitcase, and paintings that one can walk into.
public sealed partial class C9_L21
{
    /// <summary>Pictures that fill the stage, and what is seen there as soon as the answer is found.</summary>
    static Node Large<T>(T part,
        Place place,
        Func<int, Vector2> cardAt,
        Node? opening,
        params IReadOnlyList<(string Line, Node Picture, Node Then, string Answer, string Reply, (string Name, Sprite Picture)[] Cards)> asked)
        where T : FramedPictures
    {
        const float size = 200;
        part.problems = [.. asked.Select(a => Ask(a.Line, a.Answer))];
        part.img = [.. asked.Select(a => Later(new Node("picture") { With = { a.Picture, Later(Named("right", a.Then)) } }.Fill()))];
        part.thirdObj = Later(new Node("frame").Fill());
        part.cards = [.. asked.SelectMany(a => a.Cards.Select(c => new Card
        {
            _identifier = c.Name,
            _sprite = c.Picture,
            _rightdescription = c.Name == a.Answer ? a.Reply : null,
            _rightaudio = c.Name == a.Answer ? Spoken(a.Reply, c.Picture.Name == "🐼" ? "panda" : null) : null,
        }))];
        part.cardTransList = [.. part.cards.Select((c, i) => Later(CardNode(c._identifier, size * 1.3f, size, cardAt(i % 4).X, cardAt(i % 4).Y)))];
        foreach (var card in part.cardTransList) card["face"]["Image"].Fill(8);
        return On(place, Scene(part, [new Node("pictures") { With = { opening, part.thirdObj, part.img } }.Fill(), .. part.cardTransList]));
    }

    /// <summary>Above a row of answers.</summary>
    static Node Above(Backdrop place, params IEnumerable<IPiece?> there) => View(place, 1.35f, 0, 190, Group("there", 0, 125, 0, 0, there).Sized(.88f));

    static Node Raised(Node place, params IEnumerable<IPiece?> there) => new Node("page") { With = { place.At(0, 150), Group("there", 0, 125, 0, 0, there).Sized(.88f) } }.Fill();


    public Node V4()
    {
        var sleepy = Doing("🐨", Pose.SitOnTheGround);
        string[] opening = ["I took a photo on every continent.", "But somebody is missing in each of them!"];
        return Large(new C9_L21_V4 { txt = opening, sound = [Spoken(opening[0], "panda"), Spoken(opening[1], "panda worried")] }, Place.Beach, i => new((i - 1.5f) * 300, -268),
            Page(Place.Beach,
                Friend("panda", -480, Pose.TakeAPhoto, 1.5f, -430).Does(Pose.Head, 2.6f),
                Panel("photo", 340, 70, 860, 660, Color.White, Photo(Page(Place.Desert, Pic("🦒", 60, -60, 800), Pic("🌳", 0, 40, 1000)), 0, 40, 800)).Turned(4)),
            ("Yellow grass and a hot sun in Africa.",
                Above(new(Place.Desert), Pic("🌾", -560, -180, 330), Pic("🦒", 60, 0, 700), Pic("🌳", 0, 70, 860), Pic("🌾", 560, -180, 330)),
                Above(new(Place.Desert), Pic("🌾", -560, -180, 330), Pic("🌳", -330, 60, 760), Pic("🦒", 160, 80, 860).Bobs(0, 40, .3f).Bobs(0, 40, 1), Pic("🌾", 560, -180, 330)), "giraffe", "Hello! I'm too tall for your photo.",
                [("koala", "🐨"), ("bison", "🦬"), ("giraffe", "🦒"), ("kangaroo", "🦘")]),
            ("Bamboo and mist in Asia.",
                Above(new(Place.Mountains, Mood.Evening), Friend("panda", 0, Pose.Stand, 1.05f), Pic("bamboo", -330, -20, 660), Pic("bamboo", 0, -40, 640), Pic("bamboo", 330, -20, 660)),
                Above(new(Place.Mountains, Mood.Evening), Pic("bamboo", -560, -20, 660), Pic(Doing("panda", Pose.Eat, "bamboo"), 0, -50, 640).Wobbles(4, .3f), Pic("bamboo", 560, -20, 660)), "panda", "That's me! Wait, who took the photo?",
                [("panda", "🐼"), ("zebra", "🦓"), ("llama", "🦙"), ("seal", "🦭")]),
            ("Red earth and gum trees in Australia.",
                Raised(Outback(), Pic(sleepy, 60, -110, 480), Pic("scenery/bush", 60, -230, 620)),
                Raised(Outback(), Pic("scenery/bush", 330, -230, 620), Pic(sleepy, -60, -110, 540), Pic("💤", 130, 190, 230).Bobs(0, 50, .4f).Bobs(0, 50, 1.2f)), "koala", "Yaawn. Is it evening?",
                [("giraffe", "🦒"), ("moose", "🫎"), ("lion", "🦁"), ("koala", "🐨")]),
            ("High mountains in South America.",
                Above(new(Place.Mountains), Pic("🦙", 60, -10, 660), Pic("⛰️", 0, -80, 740)),
                Above(new(Place.Mountains), Pic("⛰️", -480, 0, 700), Friend("🦙", 160, Pose.Cheer, 1.35f), Pic("👒", 560, 60, 260).Moves(150, 240, .4f, .6f)), "llama", "Nice hat! May I eat it?",
                [("elephant", "🐘"), ("llama", "🦙"), ("kangaroo", "🦘"), ("tiger", "🐅")]),
            ("Ice to the end of the world.",
                Raised(Icy(Mood.Snow), Pic("🐧", -130, -100, 500), Pic("ice-mountain", 90, -70, 620)),
                Raised(Icy(Mood.Snow), Pic("ice-mountain", 520, -80, 560), Friend("🐧", -120, Pose.Catch, 1.3f), Pic("🐟", 500, 400, 230).Moves(-120, 360, .2f, .7f)), "penguin", "Cheese! No, fish!",
                [("polar bear", "🐻‍❄️"), ("koala", "🐨"), ("zebra", "🦓"), ("penguin", "🐧")]));
    }

    public Node V5() => Large(new C9_L21_V5(), Place.LivingRoom, i => new(785, 290 - i * 212), null,
        ("What did Panda bring from the hot desert in Africa?",
            Page(Place.Desert, Friend("🐪", -480, Pose.Stand, 1.6f), Panda(240, Pose.Run, 1.1f, 1.3f)),
            Page(Place.LivingRoom, Panda(-330, Pose.Shrug, 1.1f, 1.35f), Pic("sand", 230, -250, 480).Grows(1.4f, .3f, 1.2f), Scenic.Box(215, -20, 60, 380, 30, "#F3CE86", "#E0AE58"), Pic("🥾", 250, 240, 400).Turned(120)),
            "sand", "Sand in his shoes! And it's still warm.",
            [("snow", "❄️"), ("pancakes", "🥞"), ("sand", "sand"), ("cheese", "🧀")]),
        ("Europe has a lot of old castles. What did he find in one?",
            View(new(Place.Castle), 1.3f, 0, 60, Panda(-160, Pose.Think, 1.1f, 1.45f, y: -430)),
            View(new(Place.Castle), 1.3f, 0, 60, Panda(-160, Pose.Cheer, 1.1f, 1.35f, y: -430).Wears("king's crown", .3f)),
            "crown", "A crown! It's made of paper.",
            [("crown", "👑"), ("cactus", "🌵"), ("coconut", "🥥"), ("igloo", "igloo")]),
        ("A bison gave him breakfast in North America.",
            Page(Place.CampSite, Friend("🦬", -480, Pose.Stand, 1.6f), Panda(270, Pose.Clap, 1.2f, 1.3f)),
            Page(Place.CampSite,
            [
                Friend("🦬", -520, Pose.Stand, 1.6f),
                .. Enumerable.Range(0, 5).Select(i => Pic("🥞", -60, -290 + i * 80, 300).Leaves(2.4f - i * .4f)),
                Panda(370, Pose.Eat, 1.25f, 1.3f, "🥞"),
            ]),
            "pancakes", "Pancakes! One is left. No, none.",
            [("rice", "🍚"), ("mango", "🥭"), ("fish", "🐟"), ("pancakes", "🥞")]),
        ("The beach in Australia was long. What did he learn?",
            Page(Place.Beach, Panda(-330, Pose.Stand, 1.2f, 1.35f), Pic("🌊", 260, -130, 560)),
            Page(Place.Beach, Pic("🌊", 200, -60, 900), Scenic.Box(-90, -250, 700, 60, 30, "#FF9C7C", "#E5593F").Turned(-8).Moves(-90, -200, .2f, .6f),
                Panda(-90, Pose.Dance, 1.2f, 1.15f, y: -290).Moves(-90, -230, .2f, .6f)),
            "surfing", "Surfing! He fell forty times.",
            [("skiing", "⛷️"), ("surfing", "🏄🏻"), ("skating", "⛸️"), ("cooking", "🍳")]),
        ("It grows on trees in South America, and it melts in his pocket.",
            Page(Place.Jungle, Panda(-160, Pose.Knees, 1.2f, 1.4f).Feels(Feeling.Worried)),
            Page(Place.Jungle, Panda(-160, Pose.Eat, 1.2f, 1.4f, "🍫"), Scenic.Oval(-230, -190, 90, 80, "#7B4528", "#5A2F1A").Comes(.6f), Scenic.Oval(-100, -230, 70, 90, "#7B4528", "#5A2F1A").Comes(1)),
            "chocolate", "Chocolate! Oh. My poor trousers!",
            [("ice", "🧊"), ("butter", "🧈"), ("snowball", "⚪"), ("chocolate", "🍫")]));

    public Node V6()
    {
        // Panda's postcards. Who lives there comes near when its name is found.
        (string One, string Other, Func<Node[], Node> Place, Func<float, float, Node> Who)[] riddles =
        [
            ("It's the biggest one.", "Tigers and pandas live there.", On(new(Place.Mountains, Mood.Evening), Pic("bamboo", 130, 20, 760)), (x, size) => Friend("🐅", x, Pose.Stand, 1.6f * size, -420)),
            ("Lions drink from its rivers.", "Giraffes look over its trees.", On(new(Place.Desert), Pic("🌳", 200, 60, 760)), (x, size) => Friend("🐾🦁", x, Pose.Stand, 1.5f * size, -420)),
            ("Asia is bigger than this neighbour.", "Paris and London are there.", On(new(Place.Street), EiffelTower(-380, 50, 900)), (x, size) => Friend("🦔", x, Pose.Wave, 1.5f * size, -420)),
            ("Bison walk over its wide grass.", "Its north is full of bears and snow.", On(new(Place.CampSite), Pic("🏔️", 160, 20, 760)), (x, size) => Friend("🦬", x, Pose.Stand, 1.6f * size, -420)),
            ("The Amazon flows through it.", "Llamas carry bags over its mountains.", On(new(Place.Jungle), Pic("scenery/river", 0, -300, 1960)), (x, size) => Friend("🦙", x, Pose.Stand, 1.6f * size, -420)),
            ("It's the smallest one.", "Kangaroos hop from side to side.", there => Outback(there), (x, size) => Friend("🦘", x, Pose.Jump, 1.5f * size, -420)),
            ("People only visit it.", "Penguins stay, and so does the ice.", there => Icy(Mood.Snow, there), (x, size) => Friend("🐧", x, Pose.Cheer, 1.4f * size, -420)),
        ];
        int[] column = [4, 1, 6, 3, 0, 5, 2];
        // What he is up to there, and when he sees who is coming.
        Pose[] writes = [Pose.Clap, Pose.Mouth, Pose.TakeAPhoto, Pose.Shout, Pose.Toes, Pose.Jump, Pose.Shoulders], meets = [Pose.Head, Pose.Run, Pose.Kneel, Pose.Dance, Pose.Clap, Pose.Jump, Pose.Cheer];
        var part = new C9_L21_V6
        {
            s_parent = new Node("answers").Fill(),
            display = Group("display", 0, 0, World.Width, World.Height),
            data = [.. column.Select(c => continents[c].Name)],
            answer = [.. Enumerable.Range(0, 7).Select(i => Array.IndexOf(column, i))],
            txt = [.. riddles.SelectMany(r => new[] { r.One, r.Other })],
            sound = Spoken(riddles.SelectMany(r => new[] { r.One, r.Other })),
            // Somebody small stands at the back.
            qMark = [.. riddles.Select((r, i) => Later(r.Place([r.Who(-660, .72f), Panda(-90, writes[i], 1 + i * .06f, 1.25f, y: -430)])))],
            pData = [.. riddles.Zip(continents, (r, c) => Later(r.Place([Panda(250, meets[Array.FindIndex(continents, one => one.Name == c.Name)], 1.2f, 1.2f, y: -430), r.Who(-1010, 1).Moves(-440, -420, 0, .7f), Here(c.Name, 755, 60)])))],
        };
        var (right, wrong) = (RightMark(560, 150), WrongSign(110));
        part.Rm_btn = Later(Group("answer", 0, 0, 560, 150,
            new Shape { Color = Color.White, Radius = 40, Shadow = 8 },
            new Button(),
            new C_Btn_Sel { r_Obj = right, x_Obj = wrong },
            Named("Txt", new Node { With = { new Label("", 72) { Weight = 800, Touchable = false } } }.Fill(4)),
            right,
            wrong));
        return Kit.On(Place.Museum, Scene(part, [part.display, part.s_parent, part.Rm_btn, .. part.qMark, .. part.pData]));

        static Func<Node[], Node> On(Backdrop place, params IReadOnlyList<Node> things) =>
            there => Page(new Backdrop(place.Place, place.Mood), [.. things.Select(thing => thing.Copy()), .. there]);
    }
}
