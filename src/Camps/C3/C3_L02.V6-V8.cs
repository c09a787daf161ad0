/*
 * Builds three rounds of the barn lesson, each method returning one finished scene. V6 keeps a
 * whole round in each table row and deals its columns out to the game, the riddles and the pages.
 * V7 lets SpellAndTurn build a spelling game, then strips that scene and dresses it again as a
 * barn window, so the order of its steps matters. V8 fills its part by hand from arrays that refer
 * to each other by index. Evening and Swims draw pages and pieces for these rounds.
 */
namespace Kestova.Camps;

// Everybody goes home.
public sealed partial class C3_L02
{
    /// <summary>
    /// Each row is one round: the word, its picture, its sentence, its riddle and the page that
    /// tells how the evening ends. Keeping them in one row keeps the columns in step when a row is
    /// moved or added. The goose and the cow need another place than the farm, so they bypass
    /// Evening and bring their own sign at the same spot, 700, 400.
    /// </summary>
    public Node V6()
    {
        (string Name, Sprite Picture, string Line, string Riddle, Node Page)[] told =
        [
            ("tractor", PictureOf("tractor"), "It has two big wheels and two small ones.", "The tractor wants to pull the cart.", Evening("tractor", 1.5f, 0, 60,
                Tractor(60, -430, 1250),
                Friend("🐁", -260, Pose.Wave, .5f, -420),
                Friend("🐖", 640, Pose.Wave, .9f, -420))),
            // Somebody picks them up.
            ("donkey", PictureOf("donkey"), "The donkey is carrying the apples home.", "The donkey wants an apple.", Evening("donkey", 1.2f, 100, 40,
                Pic("donkey walks 1", -60, -30, 900).Floating().Bobs(0, 14, .3f).Bobs(0, 14, 1),
                Pic("basket-of-apples", 90, 45, 360),
                Pic("🍎", 430, -230, 90).Moves(430, -340, .4f, .4f),
                Friend("🦔", 700, Pose.Carry, .7f, -370, "🍎"))),
            ("goose", PictureOf("goose"), "The goose is going for a swim.", "The goose wants to swim.", View(Place.River, Mood.Evening, 1.23f, 0, 120,
                Stretched("scenery/sea", 0, -360, 1960, 460).Lit("#FFD9D0"),
                Swims(Goose, -130, -170, 1.1f),
                Swims("🐥", 330, -230, .5f),
                Swims("🐥", 560, -240, .5f),
                Swims("🐸", 800, -250, .5f),
                Sign("goose", 700, 400, 80))),
            ("horse", "🐎", "The horse can run fast.", "The horse wants to run up the hill.", Evening("horse", 1.4f, -200, 20,
                Pic("💨", -330, -60, 260).Mirrored().Comes(.4f),
                Friend("🐎", 150, Pose.Jump, .9f, -380).FacingRight(),
                Friend("🐇", -690, Pose.Run, .8f, -370))),
            // Only the snowman stays outside.
            ("cow", "🐄", "Good night! The barn is warm.", "Good night, Cow! Go into the barn.", Page(Place.Hills, Mood.Night | Mood.Snow,
                Pic("soft light", 130, -60, 1300),
                Pic("open/barn snow", 130, 60, 900).Floating(),
                Friend("🐄", 70, Pose.Sleep, .5f, -350),
                Friend("🐑", 210, Pose.Sleep, .45f, -360),
                Pic("⛄", -480, -170, 460),
                Sign("barn", 700, 330, 80))),
        ];
        // The columns are split here, but the five spots and the five pieces in ThenUsed are
        // matched to the rows by position only. The third spot, (-730, -40), is the goose's, by
        // the pond at (-740, -110); the fifth, (650, -10), is the cow's, in the barn at x 650.
        // Reorder the rows and both lists must follow. The goat in besides has no row, and so no
        // riddle, spot or page.
        return Shadows([.. told.Select(t => new Word(t.Name, t.Picture, t.Line, ""))], quick: true, riddles: [.. told.Select(t => t.Riddle)], besides: ["🐐"])
            .ToldOn([.. told.Select(t => t.Page)])
            .In(Mood.Evening)
            .InAScene("Good evening! Who goes where?", (0, -250, .88f), [(70, -50, 260), (-330, -20, 250), (-730, -40, 230), (40, 225, 210), (650, -10, 240)],
            [
                LitHill(40, -30, 900, 460),
                Pic("🌳", -430, 130, 560),
                Pic("🍎", -330, 150, 80),
                Pic("🍎", -470, 210, 80),
                Pic("🍎", -560, 110, 80),
                Near("pond", -740, -110, 520),
                Pic("wooden-cart", 320, -50, 280),
                Pic("open/barn", 650, 140, 660),
            ])
            .ThenUsed(
                Pic(TheTractor, 0, 0, 280),
                AsOne(Pic("donkey laughs", 0, 0, 300), Pic("🍎", -60, -40, 90)),
                AsOne(Pic("goose laughs", 0, 20, 260), Pic("scenery/swell", 0, -60, 260)),
                AsOne(Pic("horse laughs", 0, 20, 300), Pic("🎶", 110, 110, 90)),
                AsOne(Pic("cow sleeps", 0, -30, 280), Pic("💤", 60, 110, 90)));
    }

    /// <summary>
    /// Adds the word's sign after the given pieces, so a row lists only what is special to it.
    /// Callers must not add a sign themselves, or there will be two at 700, 400.
    /// </summary>
    static Node Evening(string word, float zoom, float x, float y, params IEnumerable<IPiece?> there) =>
        View(Place.Farm, Mood.Evening, zoom, x, y, [.. there, Sign(word, 700, 400, 80)]);

    /// <summary>
    /// The wave grows and rises with the swimmer: at size 1.6 and y -270 it is 768 wide and lies at
    /// -230, across the lower body. The bobbing is put on the group, so that animal and wave move
    /// together.
    /// </summary>
    static Node Swims(string who, float x, float y, float size) => AsOne(
        Friend(who, x, Pose.Stand, size, y).Floating(),
        Pic("scenery/swell", x, y + 25 * size, 480 * size).Lit("#FFD9D0")).Bobs(0, 16, .3f, .8f).Bobs(0, 16, 1.9f, .8f);

    // Letters lie in the hens' nests. Whoever is spelled looks out of the barn.
    public Node V7()
    {
        // Makes the word and its spoken lines. For cow the task reads "Spell cow: c, o, w."; hen
        // and duck use their "holds" picture, the others "laughs". The closing knock is added
        // without a speaker tag, so cow gets three lines and pig two.
        static (Word, string[]) Riddle(string name, string who, params string[] lines) =>
            (new(name, name is "hen" or "duck" ? $"{name} holds" : $"{name} laughs", $"<by={who}>I'm a {name}!", $"Spell {name}: {string.Join(", ", name.ToCharArray())}."),
                [.. lines.Select(line => $"<by={who}>{line}"), "Knock, knock! Open the window!"]);

        // Kept in a variable because its cardImage and letterTransList are needed once
        // SpellAndTurn has worked with it.
        var part = new C3_L02_V7();
        // This order, cow, pig, hen, goat, duck, rules everything below that changes with the
        // question: farmer, shelves, closing views and light each list five entries in the same
        // order. A sixth riddle needs a sixth entry in each.
        var scene = SpellAndTurn(part,
            Riddle("cow", "🐄", "I eat grass.", "You drink my milk."),
            Riddle("pig", "🐖", "I'm pink. I like mud!"),
            Riddle("hen", "🐔", "I have two legs.", "I give you eggs."),
            Riddle("goat", "🐐", "I can climb onto the barn.", "I eat flowers, socks and hats!"),
            Riddle("duck", "🦆", "I can swim and I can fly.", "I say quack."));
        var (card, letters) = (scene["card"], scene["letters"]);
        // Only the card and the letters survive. The children are copied to an array first, so the
        // loop doesn't walk a collection that is being changed. This must happen before the new
        // pieces are added, or they would be destroyed as well.
        foreach (var other in scene.Children.Where(c => c != card && c != letters).ToArray()) other.Destroy();
        // One node used twice: the animal's Instead refers to it, and it is handed over with the
        // finished scene at the end. A second call in either place would leave the two
        // unconnected.
        var shutters = WholeStage.Of("barn's shutters");
        Clear(card);
        (card.Position, card.Size) = (new(0, 270), new(800, 420));
        // The picture is 680 high while the card is only 420, so the animal reaches beyond the
        // card's own bounds.
        var animal = part.cardImage!.Node;
        (animal.Position, animal.Size) = (new(0, -70), new(680, 680));
        animal.Add(AsOne(new Instead { of = shutters }));
        letters.Position = new(0, -165);
        foreach (var letter in part.letterTransList)
        {
            // The panel turns invisible and an egg takes its place, as first child, ahead of what
            // the letter already holds. Its size follows the letter: a width of 100 gives an egg
            // of 125.
            Clear(letter);
            letter.Add(Pic("🥚", 0, 6, letter.Width * 1.25f), 0);
        }
        // All three additions count from the card's index, and a later one pushes earlier ones
        // back. This goes in at +1, the farmer at +2, then the shelves at +1 again, so after the
        // card come shelves, nests and farmer. The upper plank lies at -165, the height given to
        // the letters above.
        scene.Add(AsOne(
            BelowTheWindow(),
            AsOne(new[] { -165f, -328 }.Select(y => AsOne(Plank(0, y, 1360, 26), Straw(0, y + 22, 1300)))),
            Near("roses", -830, -330, 460),
            Near("roses", 850, -370, 420)), card.Index + 1);
        // The farmer has his own troubles with each of them.
        scene.Add(WithEachQuestion(
            Friend(farmer, 800, Pose.Beg, .72f, -400).Feels(Feeling.Hungry),
            Friend(farmer, 800, Pose.Shoulders, .72f, -400).Dressed(hands: "#7A4E2E").Feels(Feeling.Yucky),
            Friend(farmer, 800, Pose.Hold, .72f, -400, "🥚").Feels(Feeling.Yummy),
            Friend(farmer, 800, Pose.Refuse, .72f, -400).Feels(Feeling.Angry),
            Friend(farmer, 800, Pose.Hold, .72f, -400, "☂️").Feels(Feeling.Laughs)), card.Index + 2);
        // What the riddle is about lies on a shelf, and somebody else wonders each time.
        const float shelf = 110;
        // The planks are centred 12 below the shelf height and are 26 thick, so their top is at 98
        // + 13 = 111, just where friends placed at 110 have their feet. Change the constant and
        // planks, things and guests move together.
        scene.Add(AsOne(Plank(-690, shelf - 12, 400, 26), Plank(690, shelf - 12, 400, 26), WithEachQuestion(
            AsOne(Pic("🥛", -690, shelf + 100, 260), Friend("mouse", 690, Pose.Think, .6f, shelf)),
            AsOne(Pic("🪣", -690, shelf + 98, 270), Friend("🦔", 690, Pose.Sit, .8f, shelf)),
            AsOne(Pic("🪺", -690, shelf + 110, 290), Friend("🐿️", 690, Pose.Sit, .75f, shelf)),
            AsOne(Pic("👒", -690, shelf + 90, 270), Friend("🐈", 690, Pose.Lie, .8f, shelf)),
            AsOne(Pic("🪷", -690, shelf + 110, 270), Friend("🐸", 690, Pose.Think, .6f, shelf)))), card.Index + 1);
        // Whoever has been spelled comes out, and does what the riddle says.
        ShowsNext.On(scene,
            View(Place.Farm, Mood.Evening, 1.4f, Friend("🐄", 260, Pose.Cheer, 1.45f, -400), Friend(farmer, -480, Pose.Drink, 1.1f, -400, "🥛").Feels(Feeling.Yummy)),
            View(Place.Garden, Mood.Rain, 1.6f, Flat("mud", 60, -400, 1300, 230, "#8A5A3C", 115).Earthen(), Friend("🐖", 60, Pose.Jump, 1.6f, -330),
                Pic("💦", -420, -130, 330), Friend("mouse", 720, Pose.Head, .9f, -400).Feels(Feeling.Surprised)),
            View(Place.Meadow, Mood.Day, 1.5f, Friend("🐔", -260, Pose.Cheer, 1.5f, -400), AsOne(SideBySide(3, 200).Select((x, i) => Pic("🥚", 420 + x, -310, 230).Comes(.2f + i * .3f).Sounds("fx:pop", .2f + i * .3f)))),
            View(Place.Farm, Mood.Day, 1.2f, Pic("open/barn", 60, -120, 900), Friend("🐐", 60, Pose.Hold, .9f, 170, "🧦"),
                Friend(farmer, -660, Pose.Head, 1.1f, -400).Feels(Feeling.Surprised), Friend("🐑", 700, Pose.Cheer, 1, -400)),
            View(Place.River, Mood.Evening, 1.4f, Swims("🦆", -60, -270, 1.6f), Swims("🐥", 460, -270, .6f), Swims("🐥", 700, -280, .5f)));
        // A day goes by.
        Color[] light = ["#FFE08A30", "#FFFFFF00", "#FFF3C040", "#FF9FB850", "#3A4AA860"];
        // One box over the whole stage per question tints the wall for that hour, so light needs
        // as many colours as there are riddles. The shutters passed here must be the node the
        // animal refers to.
        return scene.Lying(AsOne(WholeStage.Of("barn's wall"), WithEachQuestion(light.Select(hour => Box(0, 0, 1960, 1120, 0, hour))), shutters));

        // Hides a panel's own shape and leaves its children alone, so the picture and the letters
        // stay visible.
        static void Clear(Node panel)
        {
            // The panel must have a Shape; without one the next line throws.
            var shape = panel.Get<Shape>()!;
            (shape.Color, shape.Border, shape.Shadow) = (Color.Clear, 0, 0);
        }
    }

    // The barn is open, and everybody finds a room.
    public Node V8()
    {
        (string Name, Sprite Picture, string Says, string Line)[] animals =
        [
            ("cow", "cow stands", "Moo!", "<by=🐄>I can say moo. Who am I?"),
            ("pig", "pig stands", "Oink!", "<by=🐖>Oink! My tail is short and funny. Who am I?"),
            ("hen", "hen stands", "Cluck!", "<by=🐔>Cluck! You eat my eggs for breakfast. Who am I?"),
            ("goat", "goat stands", "Meh!", "<by=🐐>I have two horns, and I eat your socks! Who am I?"),
            ("duck", "duck stands", "Quack!", "<by=🦆>Quack, quack! I love rain. Who am I?"),
            ("donkey", PictureOf("donkey"), "Hee-haw!", "<by=🫏>Hee-haw! Look at my long ears! Who am I?"),
            ("goose", "goose stands", "Honk!", "<by=🪿>Honk! I'm white, and I've got two wings. Who am I?"),
            ("horse", "horse stands", "Neigh!", "<by=🐎>You can ride on me, and I'm very fast. Who am I?"),
            ("sheep", "sheep stands", "Baa!", "<by=🐑>You can make a warm hat from my coat. Who am I?"),
            ("tractor", PictureOf("tractor"), "Brrrm!", "It isn't an animal. It has four wheels. What is it?"),
        ];
        // Swaps a standing picture for the laughing one, "cow stands" for "cow laughs", so each
        // animal listed as standing needs both. Other names are shown as they are, and smaller.
        static Node AtHome(string who) => who.EndsWith("stands") ? Pic(who.Replace("stands", "laughs"), 0, 18, 246) : Pic(who, 0, 2, 186);
        // As large as they are beside each other.
        (int Who, float Size)[] meadow = [(3, 410), (6, 450), (7, 430), (4, 472), (2, 450), (9, 390), (0, 420), (8, 420), (5, 410), (1, 426)];
        // They come when few are left outside; the bike has only two wheels.
        (string Name, Sprite Picture, float Size)[] visitors = [("dog", "🐕", 400), ("cat", "🐈", 360), ("chick", "🐥", 330), ("frog", "🐸", 290), ("bike", "🚲", 440)];
        // The tractor stands below, and whoever can fly or climb lives under the roof.
        Vector2[] rooms = [new(-390, -250), new(-130, -250), new(-130, 150), new(130, 150), new(-390, -50), new(130, -250), new(390, -50), new(-130, -50), new(130, -50), new(390, -250)];
        // Room i belongs to animal i, so rooms and animals must stay in the same order: the
        // tractor, 9, gets (390, -250) in the bottom row. Columns are 260 apart and rows 200,
        // which leaves a gap of 14 around boxes of 246 by 186.
        Node Room(int i) => Group($"box of {animals[i].Name}", rooms[i].X, rooms[i].Y, 246, 186,
            new Shape { Color = "#7A4630", Bottom = "#4E2B28", Radius = 10, Touchable = false },
            Later("Image", Group("", 0, 0, 240, 180,
                new Springy(),
                Box(0, 0, 240, 180, 8, "#FFE99A", "#F2A755"),
                AtHome(animals[i].Picture.Name).Sounds(Spoken(animals[i].Says, animals[i].Name), .2f))));
        // Cards and their nodes are parallel lists, ten from the meadow and then five visitors;
        // slots and rooms follow the order of animals. Cards and slots are ordered differently, so
        // only the identifier links them: the first card is the goat, the first slot the cow's.
        // Visitors have no slot and no question. The opening call takes problem 0, so problem i +
        // 1 asks for animal i. Every card is built at 0, 0, so its place isn't decided here.
        var part = new C3_L02_V8
        {
            cards = [.. meadow.Select(m => new Card { _identifier = animals[m.Who].Name, _sprite = animals[m.Who].Picture }), .. visitors.Select(v => new Card { _identifier = v.Name, _sprite = v.Picture })],
            cardTransList = [.. meadow.Select(m => Findable(animals[m.Who].Name, animals[m.Who].Picture, 0, 0, m.Size)), .. visitors.Select(v => Findable(v.Name, v.Picture, 0, 0, v.Size))],
            slots = [.. animals.Select(a => new Card { _identifier = a.Name })],
            slotTransList = [.. animals.Select((_, i) => Room(i))],
            problems = [Ask("Come into the barn!"), .. animals.Select(a => Ask(a.Line, a.Name))],
        };
        // Ties a landscape to an answer count: day to 0, evening to 4, night to 7. All three carry
        // the same name.
        static Node At(Mood hour, int answer) => Named("hour", Landscape(new(Place.Hills, hour), 1.5f, 0, 260)).With(answer);
        // The part must be filled by now, because its own rooms and cards are put into the scene.
        // The list goes from back to front: hills, barn, rooms, then the cards, which have to lie
        // over the rooms.
        return WithCounter(
            Scene(part,
            [
                new FourOutside(),
                At(Mood.Day, 0),
                At(Mood.Evening, 4),
                At(Mood.Night, 7),
                Cut("M -540 350 V -60 L -300 -330 L 0 -470 L 300 -330 L 540 -60 V 350 Z", 10, "#EA6350", "#B93A3C"),
                Stroke("M -575 -30 L -310 -345 L 0 -490 L 310 -345 L 575 -30", 46, "#5F5A86", "#45406A"),
                Oval(0, 330, 170, 170, "#FFF3E4", "#E8C9A8"),
                Oval(0, 330, 140, 140, "#5A2F33", "#3E2230"),
                Pic("owl stands", 0, 320, 150),
                .. part.slotTransList,
                .. part.cardTransList,
            ]),
            part, GoodNight())
            .Ends("grandpa", "Good night, everybody!");
    }

    /// <summary>
    /// The closing page of V8. Horse, cow and goose stand at x 130, -20 and 60, within the barn
    /// centred on 60, and are listed after it so that they appear in front. Move the barn and they
    /// have to move too.
    /// </summary>
    static Node GoodNight() => Page(Place.Hills, Mood.Night,
        Pic("🌕", -830, 230, 190),
        Pic("soft light", 60, -60, 1400),
        Pic("open/barn", 60, 40, 960).Floating(),
        Friend("🐎", 130, Pose.Sleep, .5f, -330),
        Friend("🐄", -20, Pose.Sleep, .5f, -380),
        Friend(Goose, 60, Pose.Sleep, .3f, -150).Floating(),
        Friend(farmer, -560, Pose.Hush, .85f, -400, wears: "nightcap"),
        Friend("🐖", 660, Pose.Sleep, .8f, -380),
        Pic("💤", 420, 250, 190).Comes(.8f));
}
