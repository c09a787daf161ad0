/*
 * Holds the lesson of the ABC train: its cover, places, hosts and words, and the scenes V1 to V8,
 * from a story at the station to a search along the railway. Each scene method builds its nodes,
 * passes them to a part or to a helper such as Story or Dialogue, and returns one finished Node.
 * The scenes share the table alphabet and the helpers Paint and Walker, which go by a letter's
 * index, with A as 0. Where a part takes several lists, entry i of each belongs to the same
 * letter, so such lists are changed together.
 */
namespace Kestova.Camps;

/// <summary>The ABC train: all letters go on a trip to the sea.</summary>
public sealed class C1_L24 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The ABC train", "🚂");

    public override Place[] Places =>
    [
        Place.Station,
        Place.Classroom,
        Place.Party,
        Place.Hills,
        Place.Sea,
        Place.Beach,
        Place.Beach,
        Place.Station,
    ];

    public override string[] Hosts => ["fox", "mei", "mei", "fox", "mei", "fox", "mei", "fox"];

    static readonly Word[] words =
    [
        new("letter", "walking letter A", "I see a letter.", "Find all the letters."),
        new("wagon", "wagon", "The train has a wagon.", "Find all the wagons."),
        new("station", "station", "This is the station.", "Find all the stations."),
        new("song", Doing("pip", Pose.Sing), "I like the ABC song.", "Find all the songs."),
        new("train", "🚂", "I like the train.", "Find all the trains."),
    ];

    // One word for each letter, from the lessons before.
    static readonly (string Word, Sprite Picture)[] alphabet =
    [
        ("Apple", "🍎"),
        ("Ball", "⚽"),
        ("Cat", "🐱"),
        ("Dog", "🐶"),
        ("Egg", "🥚"),
        ("Fish", "🐟"),
        ("Grapes", "🍇"),
        ("Horse", "🐴"),
        ("Ice cream", "🍦"),
        ("Juice", "🧃"),
        ("Kite", "🪁"),
        ("Light", "💡"),
        ("Milk", "🥛"),
        ("Nose", "cow's nose"),
        ("Orange", "🍊"),
        ("Pig", "🐷"),
        ("Queen", "👸🏻"),
        ("Robot", "🤖"),
        ("Sock", "one sock"),
        ("Train", "🚂"),
        ("Umbrella", "☂️"),
        ("Van", "🚐"),
        ("Water", "🫗"),
        ("Fox", "🦊"),
        ("Yo-yo", "🪀"),
        ("Zebra", "🦓"),
    ];

    /// <summary>
    /// Six colours go round, so A, G and M are alike. i must not be negative, as % keeps the sign
    /// and the index would be out of range.
    /// </summary>
    static Color Paint(int i) => Balloons.Colours[i % 6];

    /// <summary>A letter on its two legs; y is its middle.</summary>
    static Node Walker(char letter, float x, float size = 250, float y = -190) => LetterFriends.Letter(
        $"{letter}", x,
        Paint(letter - 'A'),
        size / 260, y: y - size * .73f);

    /// <summary>
    /// The first wagon's middle is .82 of size to the right of the engine's, and each next one .62
    /// further: at 480 that is about 394, 691, 989 and 1286. A wagon is .54 wide, which leaves .08
    /// between two. The rider comes before the box, with its feet below the box's upper edge, so
    /// that it seems to sit inside.
    /// </summary>
    static Node LongTrain(float x, float size, string riders) => Group("long train", x, -110, size, size,
        [
            Pic("🚂", 0, 0, size),
            .. riders.Select((letter, i) => Group("wagon",
                size * (.82f + i * .62f),
                -size * .13f, size * .58f, size * .6f,
                Walker(letter, 0, size * .36f, size * .2f),
                Wagon(Paint(letter - 'A'), size * .54f, size * .3f))),
        ]);

    /// <summary>
    /// The wheels' middles are on the box's lower edge, half its height down. The box isn't
    /// touchable, so it takes no touch from the gap that lies on it in V4.
    /// </summary>
    static Node Wagon(Color colour, float width, float height) => Group("box", 0, -height * .35f, width, height,
        new Shape { Color = colour.Lighter(.2f), Bottom = colour.Darker(.1f), Radius = height * .2f, Touchable = false },
        Pill("wheel",
            -width * .26f, -height * .5f, height * .42f, height * .42f,
            Color.Ink), Pill("wheel", width * .26f, -height * .5f, height * .42f, height * .42f, Color.Ink));

    /// <summary>
    /// Getting into the wagon takes two figures: the A that walks leaves at 1.7, and a smaller one
    /// comes at the wagon at the same moment, so the two times change together. The sleeper lies at
    /// the same spot on the third and fourth pages, and so his turn goes on from where the third
    /// stopped.
    /// </summary>
    public Node V1() => Story(
        ([("pip proud", "Good morning! I'm the driver of the ABC train."), ("fox", "Letters, letters! Where are you?")],
            Page(Place.Station,
                Figure("🚂", 420, 20, 720),
                Friend("pip", -330, Pose.Wave, wears: "🧢"),
                Friend("fox", -740, Pose.Stand).Does(Pose.UseATelescope, 2.8f))),
        ([("fox", "A, B, C! Here is your wagon!"), ("pip", "I like the ABC song. Sing with me!")],
            Page(Place.Station,
                Walker('A', -1200, y: -150).Moves(330, -340, 0, 1.6f).Leaves(1.7f),
                Walker('C', -1800, y: -150).Moves(-330, -340, 0, 2.4f),
                Walker('A', 540, 170, 20).Comes(1.7f),
                Pic("wagon", 640, -110, 620),
                // B is too wide for the door.
                Walker('B', -1500, 300, -130).Moves(330, -345, 0, 2.2f).Turns(-8, 2.4f, .2f).Turns(6, 2.7f, .2f).Turns(0, 3, .2f),
                Friend("fox", -700, Pose.Point).Walks(0, 1).Does(Pose.Push, 2.3f).AtIt(),
                Friend("pip", -640, Pose.Sing, .95f).Comes(3))),
        ([("pip", "What letter is it?"), ("fox happy", "It's an N! Good morning, N!")],
            Page(Place.Station,
                Sleeper(0),
                Big("💤", 260, 210, 170),
                Friend("pip", -560, Pose.Think),
                Friend("fox", 600, Pose.Bow))),
        ([("🐑", "No! I'm a Z! I was asleep."), ("fox surprised", "Oh! Good morning, Z!")],
            Page(Place.Station,
                Sleeper(0).Turns(0, .3f, .8f).Moves(0, -120, .3f, .8f),
                Friend("pip", -560, Pose.Laugh),
                Friend("fox", 600, Pose.Ears).Does(Pose.Wave, 3))),
        ([("pip happy", "Choo, choo! We're going to the sea!"), ("fox", "Bye-bye, station! Bye-bye!")],
            Page(Place.Hills,
                LongTrain(700, 480, "ABCZ").Moves(-2600, -110, 1, 7),
                Friend("fox", -690, Pose.Wave, .9f))))
        .Speaks("🐑", with: "mouse");

    // On its side it looks like another letter.
    static Node Sleeper(float x)
    {
        // The turn is on the group and not on the walker in it, so Turns(0, ...) in the story can
        // set him upright again. Lying down, the Z reads as an N, which is what the fox takes him
        // for.
        var z = Group("Z", x, -170, 300, 300, Walker('Z', 0, 320, 0));
        z.Angle = 90;
        return z;
    }

    public Node V2() => TapAndSee([.. words.Select(w => w with { Question = $"Find the word {Marked(w.Text)}." })], Then.FliesHome);

    /// <summary>
    /// Seven columns, 190 apart from -800 to 340, leave the right side to mei. The last row has
    /// only V to Z, and moving it by one column centres it, from -610 to 150.
    /// </summary>
    static readonly Vector2[] places = [.. Enumerable.Range(0, 26).Select(i => new Vector2(-800 + i % 7 * 190 + (i > 20 ? 190 : 0), 325 - i / 7 * 178))];

    public Node V3()
    {
        var film = new Node("film") { With = { new Backdrop(Place.Party) } }.Fill();
        // Film and board use the same places and nearly the same size, 160 by 156 and 164 by 160,
        // so a letter keeps its place when the buttons take over from the film.
        Node[] letters = [.. places.Select((at, i) => film.Add(Panel(
            $"{(char)('A' + i)}",
            at.X, at.Y, 160, 156,
            Paint(i),
            new Springy(),
            Text($"{(char)('A' + i)}", 120, 0, 0, 160, 156, Color.White, weight: 800))))];
        film.Add(Friend("mei", 690, Pose.Cheer, 1.05f));
        film.Add(new Dancing { beat = Melody.Named("schoolbell").Beat });
        film.Add(new AlphabetFilm { letters = letters });
        // The "Hi" child lies over the letter with a frame and the letter's thing. Its shape isn't
        // touchable, or it would cover the button's own surface.
        Node[] buttons = [.. places.Select((at, i) => Group($"{(char)('A' + i)}", at.X, at.Y, 164, 160,
            new Shape { Color = Paint(i), Radius = 40, Shadow = 8 },
            new Button(),
            Text($"{(char)('A' + i)}", 120, 0, 0, 160, 156, Color.White, weight: 800),
            Later("Hi",
                Group("", 0, 0, 164, 160,
                    new Shape { Radius = 40, Border = 10, BorderColor = Color.Yellow, Touchable = false },
                    new PopUp(),
                    Pic(alphabet[i].Picture, 0, 0, 125)))))];
        // Buttons and sounds go by the same index: button 0 belongs to "A! Apple!". The part,
        // StageFilm and the scene have to get the very same film node.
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
        // Thirteen wagons take 13 * 127 = 1651. A to M stand from -700 to 824, and N follows at
        // 951, close to the right end of the rails at 1000, so the second half needs the train to
        // move on.
        const float step = 127, first = -700;
        var part = new CardDragTrainPart
        {
            dragMode = ITemDragDropMode.Disable,
            isTutorial = true,
            voice = "fox",
            trainSound = "tune@marimba:C4+G4:0.25 C5:0.25 C4+G4:0.25 C5:0.25 D4+A4:0.25 D5:0.25 D4+A4:0.25 D5:0.25 E4+B4:0.25 E5:0.25 E4+B4:0.25 E5:0.25 F4+C5:0.25 F5:0.25 F4+C5:0.25 F5:0.25 G4+D5:0.25 G5:0.25 G4+D5:0.25 G5:0.25",
        };
        // Cards, gaps and their nodes are all made from m_answerList, so index i is the same
        // letter in each list. Further down 12 and 25 are taken for the wagons of M and Z, which
        // needs the whole alphabet in order.
        part.dragItems = [.. part.m_answerList.Select(letter => new Card { _identifier = letter })];
        part.slotItems = [.. part.m_answerList.Select(letter => new Card { _identifier = letter })];
        part.dragItemList = [.. part.m_answerList.Select(letter => DragCard(letter, 150, 150))];
        foreach (var card in part.dragItemList) card["face"]["text"].Get<Label>()!.FontSize = 110;
        part.slotItemList = [.. part.m_answerList.Select(letter => Gap($"place of {letter}", 112, 112, y: 62))];
        Node[] wagons = [.. part.slotItemList.Select((gap, i) => Group($"wagon {part.m_answerList[i]}",
            first + i * step, 190, step, 240,
            Wagon(Paint(i), step - 10, 76),
            gap))];
        // The letters of the second half come along with their wagons.
        var homes = part.dragItemList.Select((card, i) =>
        {
            var (half, place) = Math.DivRem(i, 13);
            // Mixes the letters without putting two in one place, because 5 and 13 have no common
            // factor. A stays at 0, B goes to 5, C to 10 and D to 15 % 13 = 2.
            place = place * 5 % 13;
            // Places 0 to 6 make the upper row, and the other six lie below, between them. B gets
            // x 500 above and C gets 125 below. The second half is 1651 + 23 = 1674 further right,
            // so N lies at 924.
            return Home(card, half * (13 * step + 23) + (place < 7 ? -750 + place * 250 : -625 + (place - 7) * 250), place < 7 ? -95 : -270);
        });
        part.headTrans = Group("engine", first - 150, 215, 230, 230, Pic(Role.Of("pip").Head, 46, 84, 92), Pic("🚂", 0, 0, 230));
        // Wagons and homes are children of the train, so the letters still to be placed travel
        // with it. homes is lazy: Home is called for each card as this list is built, and reading
        // homes again would call it again.
        part.train = Group("train", 0, 0, 0, 0, [part.headTrans, .. wagons, .. homes]);
        (part.mboxTrans, part.zboxTrans) = (wagons[12], wagons[25]);
        (part.firstObj, part.secondObj, part.cursorObj) = (part.dragItemList[0], part.slotItemList[0], Later(Finger()));
        return Scene(part,
            new Backdrop(Place.Hills),
            Group("rails", 0, 110, 2000, 16, new Shape { Color = "#8A6A52", Touchable = false }),
            part.train, part.cursorObj);
    }

    public Node V5() => SaveTheShip([
        new("cat", "🐱", "", "Spell the word cat."),
        new("dog", "🐶", "", "Spell the word dog."),
        new("pig", "🐷", "", "Spell the word pig."),
        new("egg", "🥚", "", "Spell the word egg."),
    ]);

    /// <summary>
    /// What a line puts on the stage is still there for the next ones: the fish comes in the third,
    /// moves in the fourth and goes in the fifth, when the two letters come. Whoever takes out a
    /// line has to look at the later ones too.
    /// </summary>
    public Node V6() => Dialogue(
        ("fox happy runs", "Look! S is for sea!"),
        ("mei happy pointup", "And S is for sun!", "☀️ at 60 380 size 1.1"),
        ("pip surprised fishes", "A fish! What letter is it?", "🐟 at 250 -180 size .9, fox kneels"),
        ("fox laughs cheers", "It's an F! F is for fish and Fox!", "🐟 at -520 260 size .9, pip surprised"),
        ("mei happy sings", "Do you like the ABC song?", "🐟 goes, walking letter A at -260 -220 size 1.1, walking letter B at 260 -220 size 1.1"),
        ("pip happy dances", "I like it! Sing it with us!",
            "walking letter A up 130 turns 15, walking letter B up 130 turns -15, fox sings, mei dances"),
        ("fox waves", "Bye-bye, sea! Bye-bye, letters!",
            "walking letter A goes, walking letter B goes, walking letter Z at 260 -240 size 1.1 turns 90, mei waves, pip waves"));

    // The letters play hide and seek on the beach: only a leg or a corner is seen until one is found.
    public Node V7()
    {
        (char Letter, float X, float Y, Sprite Behind, string Line)[] hidden =
        [
            ('S', -720, 160, "☀️", "S is for sun. Where is the S?"),
            ('B', -440, -200, "⚽", "B is for ball. Find the B."),
            ('F', -200, 40, "🐟", "What letter is it? F! Touch it."),
            ('U', 130, -200, "☂️", "U is for umbrella. Where is the U?"),
            ('K', 160, 245, "🪁", "K is for kite. Find the K."),
            ('W', 520, 40, "🫗", "W is for water. Where is the W?"),
            ('A', -740, -200, "🍎", "A is for apple. Find the A."),
            ('Z', 770, -210, "💤", "And who is asleep? Z! Wake him up."),
        ];
        Node[] letters = [.. hidden.Select(h =>
        {
            // The letter is moved 60 right and 35 up, while the thing over it is at -15, -15, so
            // only an edge shows. Z stays in the middle, because his small sign lies beside him
            // and hides little.
            var letter = Pic($"walking letter {h.Letter}", h.Letter == 'Z' ? 0 : 60, 35, 250);
            if (h.Letter == 'Z') letter.Angle = 90;
            var mark = RightMark(240, 250);
            mark.Add(new FoundOut { Who = letter, Wakes = h.Letter == 'Z' });
            // The group's name, the card's identifier and the answer given to Ask are the same
            // letter, which ties a hiding place to its question.
            return Group($"{h.Letter}", h.X, h.Y, 240, 250,
                new Shape { Color = Color.Clear },
                mark,
                letter,
                h.Letter == 'Z' ? Pic(h.Behind, 90, 130, 110) : Pic(h.Behind, -15, -15, 270),
                WrongSign(150));
        })];
        var part = new CardQuizPart { cardTransList = letters, cards = [.. hidden.Select(h => new Card { _identifier = $"{h.Letter}" })] };
        // The questions come in another order than the list: i * 3 % 8 gives 0, 3, 6, 1, 4, 7, 2,
        // 5, so S, U, A, B, K, Z, F, W. Each comes once, as 3 and 8 have no common factor; with
        // more or fewer letters the 8 has to change.
        part.problems = [.. hidden.Select((_, i) => hidden[i * 3 % 8]).Select(h => Ask(h.Line, $"{h.Letter}"))];
        return Scene(part, [new Backdrop(Place.Beach), .. letters]);
    }

    // The whole alphabet lives along the railway.
    public Node V8() => Closing(new CardQuizPart().LooksFor(Place.Hills,
        [
            Friend("fox", -730, Pose.Point),
            Scenic.Oval(90, -95, 330, 90, "#8FD8FF", "#4FA9EC"),
            Pic("🌳", -370, 70, 480),
        ],
        [
            Spot("apple", "🍎", -330, 150, 130, apple => apple.Moves(-330, -115, .1f, .5f).Sounds("fx:bounce", .6f)),
            Spot("station", "station", 690, 130, 330, station => station.Bobs(0, 30, .1f, .15f).Sounds("tune@tuba:F4:0.14 F4:0.25", .1f)),
            Spot("zebra", "🦓", 440, 90, 210, zebra => zebra.Bobs(0, 120, .1f).Bobs(0, 120, .8f)),
            Spot("queen", Doing("👸🏻", Pose.Wave), 250, 60, 300, queen => queen.Bobs(0, 60, .1f).Wobbles(8, .1f).Wobbles(8, .8f)),
            Spot("fish", "🐟", 90, -70, 150,
                fish => AsOne(fish.Bobs(0, 230, .1f, .35f).Sounds("fx:splash", .8f), Pic("💦", 90, -40, 130).Comes(.1f).Leaves(.9f))),
            Spot("song", -160, -20, 190, 270, Friend("mei", -160, Pose.Stand, .6f, -145),
                Friend("mei", -160, Pose.Sing, .6f, -145),
                Pic("🎵", -240, 170, 90).Comes(.1f).Moves(-270, 270, .1f, 1.2f),
                Pic("🎶", -80, 170, 90).Comes(.4f).Moves(-50, 280, .4f, 1.2f)),
            Playing("wagon", "wagon", 390, -85, 200,
                wagon => AsOne(wagon, Pic("🚂", 225, -75, 200).Comes(.1f)).Moves(-1400, 0, .6f, 1.8f).Sounds("fx:whoosh", .6f)),
            Spot("van", "🚐", 640, -85, 210, van => van.Bobs(-180, 0, .1f, .6f).Sounds("tune@tuba:F4:0.14 F4:0.25", .1f)),
            Spot("letter", "walking letter A", 850, -60, 220, letter => letter.Bobs(0, 80, .1f).Wobbles(12, .1f).Wobbles(12, .8f)),
            Spot("kite", "🪁", 90, 290, 200, kite => kite.Moves(260, 390, .1f, .6f).Moves(-60, 400, .7f, .7f).Moves(90, 320, 1.4f, .5f)),
        ],
        ("It has two legs. It's an A!", "letter"),
        ("The train pulls it.", "wagon"),
        ("Look at the clock! Where are we?", "station"),
        ("La, la, la! Sing with me!", "song"),
        ("A! It's red, and I eat it.", "apple"),
        ("F! It swims in the sea.", "fish"),
        ("K! It flies over the beach.", "kite"),
        ("Q! She says: Good morning!", "queen"),
        ("V! It has wheels. Beep, beep!", "van"),
        ("Z! She's black and white.", "zebra")), Grows.Train);
}
