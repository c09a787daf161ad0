namespace Kestova.Camps;

/// <summary>The ABC train: all letters go on a trip to the sea.</summary>
public sealed class C1_L24 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The ABC train", "🚂");

    public override Place[] Places => [Place.Station, Place.Classroom, Place.Party, Place.Hills, Place.Sea, Place.Beach, Place.Station, Place.Station];

    public override string[] Hosts => ["fox", "mei"];

    static readonly Word[] words =
    [
        new("letter", "🔤", "I see a letter.", "Find all the letters."),
        new("wagon", "🚃", "The train has a wagon.", "Find all the wagons."),
        new("station", "🚉", "This is the station.", "Find all the stations."),
        new("song", "🎵", "I like the ABC song.", "Find all the songs."),
        new("train", "🚂", "I like the train.", "Find all the trains."),
    ];

    // One word for each letter, from the lessons before.
    static readonly (string Word, Sprite Picture)[] alphabet =
    [
        ("Apple", "🍎"), ("Ball", "⚽"), ("Cat", "🐱"), ("Dog", "🐶"), ("Egg", "🥚"), ("Fish", "🐟"), ("Grapes", "🍇"), ("Horse", "🐴"), ("Ice cream", "🍦"), ("Juice", "🧃"), ("Kite", "🪁"), ("Light", "💡"), ("Milk", "🥛"),
        ("Nose", "👃"), ("Orange", "🍊"), ("Pig", "🐷"), ("Queen", "👸🏻"), ("Robot", "🤖"), ("Sock", "🧦"), ("Train", "🚂"), ("Umbrella", "☂️"), ("Van", "🚐"), ("Water", "🫗"), ("Fox", "🦊"), ("Yo-yo", "🪀"), ("Zebra", "🦓"),
    ];

    static Color Paint(int i) => Balloons.Colours[i % 6];

    /// <summary>A letter on legs.</summary>
    static Node Walker(char letter, float x, float size = 230, float y = -190) => Group($"{letter}", x, y, size, size,
        new Hop(),
        Pill("leg", -size * .2f, -size * .56f, size * .1f, size * .3f, Color.Ink), Pill("leg", size * .2f, -size * .56f, size * .1f, size * .3f, Color.Ink),
        Panel("block", 0, 0, size, size, Paint(letter - 'A'), Text($"{letter}", size * .78f, 0, 0, size, size, Color.White, weight: 800)));

    static Node LongTrain(float x, float size, string riders) => Group("long train", x, -110, size, size,
        [Pic("🚂", 0, 0, size), .. riders.Select((letter, i) => Group("wagon", size * (.82f + i * .62f), -size * .13f, size * .58f, size * .6f, Walker(letter, 0, size * .36f, size * .2f), Wagon(Paint(letter - 'A'), size * .54f, size * .3f)))]);

    static Node Wagon(Color colour, float width, float height) => Group("box", 0, -height * .35f, width, height,
        new Shape { Color = colour.Lighter(.2f), Bottom = colour.Darker(.1f), Radius = height * .2f, Touchable = false },
        Pill("wheel", -width * .26f, -height * .5f, height * .42f, height * .42f, Color.Ink), Pill("wheel", width * .26f, -height * .5f, height * .42f, height * .42f, Color.Ink));

    public Node V1() => Story(
        ([("pip", "Good morning! I am the driver of the ABC train."), ("fox", "Letters, letters! Where are you?")],
            Page(Place.Station, Figure("🚂", 420, 20, 720), Friend("pip", -330, Pose.Wave, wears: "🧢"), Friend("fox", -740, Pose.Stand).Does(Pose.Cheer, 2.8f))),
        ([("fox", "A, B, C! Come in, please!"), ("pip", "I like the ABC song. Sing with me!")],
            Page(Place.Station, Walker('A', -1900).Moves(-130, -190, 0, 2), Walker('B', -1600).Moves(170, -190, 0, 2), Walker('C', -1300).Moves(470, -190, 0, 2), Friend("fox", -640, Pose.Point), Friend("pip", 780, Pose.Cheer), Big("🎵", 560, 320, 180).Comes(3))),
        ([("pip", "What letter is it?"), ("fox", "It's an N! Good morning, N!")],
            Page(Place.Station, Sleeper(0), Big("💤", 230, 190, 170), Friend("pip", -560, Pose.Think), Friend("fox", 560, Pose.Point))),
        ([("🐑", "No! I'm a Z! I was asleep."), ("fox", "Oh! Good morning, Z!")],
            Page(Place.Station, Sleeper(0).Turns(0, .3f, .8f).Moves(0, -120, .3f, .8f), Friend("pip", -560, Pose.Cheer), Friend("fox", 560, Pose.Think).Does(Pose.Wave, 3))),
        ([("pip", "Choo-choo! We go to the sea!"), ("fox", "Bye-bye, station! Bye-bye!")],
            Page(Place.Hills, LongTrain(700, 480, "ABCZ").Moves(-2600, -110, 1, 7), Friend("fox", -690, Pose.Wave, .9f))))
        .Speaks("🐑", with: "mouse");

    // On its side it looks like another letter.
    static Node Sleeper(float x)
    {
        var z = Walker('Z', x, 300, -160);
        z.Angle = 90;
        return z;
    }

    public Node V2() => TapAndSee([.. words.Select(w => w with { Question = $"Find the word {Marked(w.Text)}." })], Then.FliesHome);

    static readonly Vector2[] places = [.. Enumerable.Range(0, 26).Select(i => new Vector2(-800 + i % 7 * 190 + (i > 20 ? 190 : 0), 325 - i / 7 * 178))];

    public Node V3()
    {
        var film = new Node("film") { With = { new Backdrop(Place.Party) } }.Fill();
        Node[] letters = [.. places.Select((at, i) => film.Add(Panel($"{(char)('A' + i)}", at.X, at.Y, 160, 156, Paint(i), new Springy(), Text($"{(char)('A' + i)}", 120, 0, 0, 160, 156, Color.White, weight: 800))))];
        film.Add(Friend("mei", 690, Pose.Cheer, 1.05f));
        film.Add(new Dancing { beat = Melody.Named("schoolbell").Beat });
        film.Add(new AlphabetFilm { letters = letters });
        Node[] buttons = [.. places.Select((at, i) => Group($"{(char)('A' + i)}", at.X, at.Y, 164, 160,
            new Shape { Color = Paint(i), Radius = 40, Shadow = 8 },
            new Button(),
            Text($"{(char)('A' + i)}", 120, 0, 0, 160, 156, Color.White, weight: 800),
            Later("Hi", Group("", 0, 0, 164, 160, new Shape { Radius = 40, Border = 10, BorderColor = Color.Yellow, Touchable = false }, new PopUp(), Pic(alphabet[i].Picture, 0, 0, 125)))))];
        var part = new TotalAlphabetPart
        {
            _vpImg = film,
            _introPanel = Later(new Node("board") { With = { buttons, Friend("mei", 690, Pose.Point, 1.05f) } }.Fill()),
            a_btns = [.. buttons.Select(b => b.Get<Button>()!)],
            a_audios = Spoken(alphabet.Select((a, i) => $"{(char)('A' + i)}! {a.Word}!")),
        };
        return On(Place.Paper, Scene(part, new StageFilm { picture = film, sound = AlphabetFilm.Music }, film, part._introPanel));
    }

    public Node V4()
    {
        const float step = 127, first = -700;
        var part = new CardDragTrainPart { dragMode = ITemDragDropMode.Disable, isTutorial = true, voice = "fox", trainSound = "tune@marimba:C4+G4:0.25 C5:0.25 C4+G4:0.25 C5:0.25 D4+A4:0.25 D5:0.25 D4+A4:0.25 D5:0.25 E4+B4:0.25 E5:0.25 E4+B4:0.25 E5:0.25 F4+C5:0.25 F5:0.25 F4+C5:0.25 F5:0.25 G4+D5:0.25 G5:0.25 G4+D5:0.25 G5:0.25" };
        part.dragItems = [.. part.m_answerList.Select(letter => new Card { _identifier = letter })];
        part.slotItems = [.. part.m_answerList.Select(letter => new Card { _identifier = letter })];
        part.dragItemList = [.. part.m_answerList.Select(letter => DragCard(letter, 150, 150))];
        foreach (var card in part.dragItemList) card["face"]["text"].Get<Label>()!.FontSize = 110;
        part.slotItemList = [.. part.m_answerList.Select(letter => Gap($"place of {letter}", 112, 112, y: 62))];
        Node[] wagons = [.. part.slotItemList.Select((gap, i) => Group($"wagon {part.m_answerList[i]}", first + i * step, 190, step, 240, Wagon(Paint(i), step - 10, 76), gap))];
        // The letters of the second half come along with their wagons.
        var homes = part.dragItemList.Select((card, i) =>
        {
            var (half, place) = Math.DivRem(i, 13);
            place = place * 5 % 13;
            return Home(card, half * (13 * step + 23) + (place < 7 ? -750 + place * 250 : -625 + (place - 7) * 250), place < 7 ? -95 : -270);
        });
        part.headTrans = Group("engine", first - 150, 215, 230, 230, Pic(Role.Of("pip").Head, 46, 84, 92), Pic("🚂", 0, 0, 230));
        part.train = Group("train", 0, 0, 0, 0, [part.headTrans, .. wagons, .. homes]);
        (part.mboxTrans, part.zboxTrans) = (wagons[12], wagons[25]);
        (part.firstObj, part.secondObj, part.cursorObj) = (part.dragItemList[0], part.slotItemList[0], Later(Finger()));
        return Scene(part, new Backdrop(Place.Hills), Group("rails", 0, 110, 2000, 16, new Shape { Color = "#8A6A52", Touchable = false }), part.train, part.cursorObj);
    }

    public Node V5() => SaveTheShip([new("cat", "🐱", "", "Spell the word cat."), new("dog", "🐶", "", "Spell the word dog."), new("pig", "🐷", "", "Spell the word pig."), new("egg", "🥚", "", "Spell the word egg.")]);

    public Node V6() => Dialogue(
        ("fox", "Look! S is for sea!", "🌊"), ("mei", "And S is for sun!", "☀️"),
        ("pip", "I see a fish. What letter is it?", "🐟"), ("fox", "It's an F! F is for fish and for Fox!", "🦊"),
        ("mei", "Do you like the ABC song?", "🎵"), ("pip", "Yes! I like the song and the train.", "🚂"),
        ("fox", "Bye-bye, sea! Bye-bye, letters!", "👋"));

    // The letters play hide and seek on the beach.
    public Node V7()
    {
        (char Letter, float X, float Y, Sprite Behind, string Line)[] hidden =
        [
            ('S', -760, 250, "☀️", "S is for sun. Where is the S?"), ('B', -420, -120, "⚽", "B is for ball. Find the B."), ('F', -80, 30, "🐟", "What letter is it? F! Touch it."), ('U', 250, -160, "☂️", "U is for umbrella. Where is the U?"),
            ('K', 130, 330, "🪁", "K is for kite. Find the K."), ('W', 560, 60, "🌊", "W is for water. Where is the W?"), ('A', -760, -170, "🍎", "A is for apple. Find the A."), ('Z', 800, -190, "💤", "And who is asleep? Z! Wake him up."),
        ];
        Node[] letters = [.. hidden.Select(h => Group($"{h.Letter}", h.X, h.Y, 240, 250, new Shape { Color = Color.Clear }, RightMark(240, 250), Walker(h.Letter, 0, 190, 20), Pic(h.Behind, 80, -65, 130), WrongSign(150)))];
        var part = new CardQuizPart { cardTransList = letters, cards = [.. hidden.Select(h => new Card { _identifier = $"{h.Letter}" })] };
        part.problems = [.. hidden.Select((_, i) => hidden[i * 3 % 8]).Select(h => Ask(h.Line, $"{h.Letter}"))];
        return Scene(part, [new Backdrop(Place.Beach), .. letters]);
    }

    public Node V8() => TapTheCard(
    [
        new("letter", "🔤", "", "Touch the letters."), new("wagon", "🚃", "", "Touch the wagon."), new("station", "🚉", "", "Where is the station?"), new("song", "🎵", "", "Touch the song."), new("apple", "🍎", "", "What begins with A?"),
        new("fish", "🐟", "", "What begins with F?"), new("kite", "🪁", "", "What begins with K?"), new("queen", "👸🏻", "", "What begins with Q?"), new("van", "🚐", "", "What begins with V?"), new("zebra", "🦓", "", "What begins with Z?"),
    ], closing: true);
}
