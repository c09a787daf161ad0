namespace Kestova.Camps;

/// <summary>The test of camp 2: by train to the friends, and back home.</summary>
public sealed class C2_L25 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Camp 2 test", "🏆");

    public override string[] Hosts => ["pip", "fox"];

    static Word Find(string text, Sprite picture, string question) => new(text, picture, "", question);

    public Node V0() => Test(
        On(Place.Snow, TestCards(
        [
            Find("scarf", "🧣", "I have a red scarf. Which one is it?"), Find("gloves", "🧤", "My hands are cold! Find my gloves."), Find("cap", "🧢", "I have a blue cap. Which one is it?"),
            Find("boots", "👢", "Put on your boots. Where are they?"), Find("coat", "🧥", "It's cold! Find your coat."),
        ], "Good morning! It's snowy. Let's put on our clothes.")),
        Train(),
        Weigh(),
        SmallLetters(),
        Rooms(),
        On(Place.Market, TestCards(
        [
            Find("lemon", "🍋", "Do you like lemons? Tap the lemon."), Find("peach", "🍑", "I like peaches. Find one for me."), Find("pear", "🍐", "Do you like pears? Tap the pear."),
            Find("mango", "🥭", "Fox wants a mango. Which one is it?"), Find("nut", "walnut", "I have a nut. Where is it?"),
        ], "Now let's buy some fruit.")),
        On(Place.Hills, TestYesNo(
            ("☀️", "Is it sunny?", true, "Yes, it's sunny."), ("🌧️", "Is it snowy?", false, "No, it's rainy."), ("🌬️", "Is it windy?", true, "Yes, it's windy."),
            ("🌨️", "It's snowy. Is it hot?", false, "No, it's cold."), ("☁️", "Is it sunny?", false, "No, it's cloudy."))),
        Shapes(),
        Catching(),
        Numbers(),
        Soup(),
        Pets(),
        Spelling());

    // Each wagon glides in empty; the last one is full, and off they go.
    static Node Train()
    {
        var part = new C2_L25_V2 { isRelated = true };
        (string Name, Sprite Picture)[] things = [("cap", "🧢"), ("boots", "👢"), ("scarf", "🧣"), ("ball", "⚽"), ("soup", "🍲")];
        part.cards = Dragged(things);
        part.answerTypeList = [.. part.cards.Select(c => c.itemType)];
        Color[] paint = [Color.Red, Color.Orange, Color.Green, Color.Blue, Color.Purple, Color.Yellow];
        part._relatedParent = Group("wagons", 0, 0, 0, 0, paint.Select((colour, i) => Later(Group($"wagon {i}", 1300, 150, 0, 0, Wagon(colour, i == things.Length)).Moves(0, 150, 0, .7f))));
        return WithIntro(Asked(part, [.. things.Select(t => $"Put the {t.Name} on the train.")],
            [new Backdrop(Place.Hills), Panel("rail", 0, -62, 2000, 22, "#8796B5"), Pic("🚂", -620, 165, 430), Friend("pip", 750, Pose.Point, .85f), part._relatedParent, Group("train", 0, 150, 620, 480, new SlotPanel { acceptTypeList = part.answerTypeList }), .. Homes(part)]), "All aboard! Let's pack the train.");

        static Node[] Wagon(Color colour, bool isFull) =>
        [
            isFull ? Friend("fox", -130, Pose.Cheer, .62f, -170) : Group("empty", 0, 0, 0, 0), isFull ? Friend("panda", 130, Pose.Cheer, .58f, -170) : Group("empty", 0, 0, 0, 0),
            Panel("side", 0, -40, 600, 230, colour), Pill("stripe", 0, -40, 560, 40, Color.White.Fade(.6f)),
            Pill("wheel", -190, -170, 110, 110, Color.Ink), Pill("wheel", 190, -170, 110, 110, Color.Ink), Pill("hub", -190, -170, 44, 44, Color.White), Pill("hub", 190, -170, 44, 44, Color.White),
        ];
    }

    static Item[] Dragged((string Name, Sprite Picture)[] things) => [.. things.Select((t, i) => DragCard(t.Name, 200, 200, t.Picture).Add(new VanishingDragItem { itemType = (Item.ItemType)(i + 1) }))];

    // In another order than they are asked for.
    static IEnumerable<Node> Homes(TestDragPart part) => part.cards.Select((card, i) => Home(card.Node, -440 + i * 3 % 5 * 220, -260));

    static Node Weigh()
    {
        var part = new C2_L25_V3 { isRelated = true, m_WeighList = ["15 kg", "12 kg", "11 kg", "18 kg", "13 kg"] };
        (string Name, Sprite Picture)[] animals = [("octopus", "🐙"), ("turtle", "🐢"), ("crab", "🦀"), ("big fish", "🐟"), ("rabbit", "🐰")];
        part.cards = Dragged(animals);
        part.answerTypeList = [.. part.cards.Select(c => c.itemType)];
        var scales = Scales("0 kg", 0, -20, 560);
        part.m_WeighTxt = scales["reading"].Get<Label>();
        // What lies on the scales after each question: nothing, or its animal.
        part._relatedParent = Group("on the scales", 0, 250, 0, 0, animals.Select(a => (Sprite?)a.Picture).Prepend(null).Select(animal => Later(Group("plate", 0, 0, 0, 0, Group("place", 0, 0, 0, 0, Later(Pic(animal, 0, 0, 230, new PopUp())))))));
        return WithIntro(Asked(part, [.. animals.Select(a => $"How heavy is the {a.Name}? Put it on the scales.")],
            [new Backdrop(Place.Beach), Friend("pip", -740, Pose.Point, .95f), Friend("bear", 740, Pose.Think, .8f), scales, part._relatedParent, Group("plate", 0, 130, 560, 520, new SlotPanel { acceptTypeList = part.answerTypeList }), .. Homes(part)]),
            "Here are the scales. Who is heavy?");
    }

    // Card k answers question k; those behind the last question are there to choose from.
    static Node Pick(TestOneTapPart part, string[] questions, IReadOnlyList<Node> cards, params IEnumerable<IPiece?> scenery)
    {
        part.CardList = [.. cards.Select((card, i) => card.Calls(part.OnCardClick, i))];
        return Asked(part, questions, [.. scenery, .. part.CardList]);
    }

    static Node LetterCard(string letter, float x, float y, float size = 250)
    {
        var card = CardNode(letter, size, size, x, y);
        card["face"].ShowFace(null, letter);
        card["face"]["text"].Get<Label>()!.FontSize = size * .62f;
        return card;
    }

    static Node SmallLetters()
    {
        var part = new TestOneTapPart();
        var group = Pick(part, ["b, b, bear. Which letter is it?", "m, m, mouse. Which letter is it?", "f, f, fox. Which letter is it?", "s, s, snail. Which letter is it?", "p, p, panda. Which letter is it?"],
            [.. "bmfspaht".Select((letter, i) => LetterCard($"{letter}", -600 + i * 3 % 8 % 4 * 310, i * 3 % 8 < 4 ? 235 : -65))], new Backdrop(Place.Classroom), Friend("owl", 740, Pose.Point, .9f));
        // Who reads along would find the answer in the line.
        part.contentList = [.. part.contentList.Select(_ => "Listen! Which letter is it?")];
        return WithIntro(group, "Listen to the first sound!");
    }

    // A house whose walls are of glass.
    static Node Rooms()
    {
        (string Name, Place Place, string Question)[] rooms =
        [
            ("kitchen", Place.Kitchen, "Mum is cooking. Where is she?"), ("bedroom", Place.Bedroom, "I'm tired. Where is my bed?"), ("bathroom", Place.Bathroom, "Wash your hands! Where do you go?"),
            ("living room", Place.LivingRoom, "Let's sit in the living room."), ("garden", Place.Garden, "We have a garden with flowers. Find it."),
        ];
        return WithIntro(Pick(new(), [.. rooms.Select(r => r.Question)], [.. rooms.Select((room, i) => Room(room.Name, room.Place, -440 + i * 2 % 5 % 3 * 440 + i * 2 % 5 / 3 * 220, i * 2 % 5 < 3 ? 215 : -95))], new Backdrop(Place.Meadow)), "Come into my house!");

        static Node Room(string name, Place place, float x, float y) => Group(name, x, y, 420, 290,
            new Shape { Color = Color.White, Radius = 34, Shadow = 12 },
            RightMark(420, 290),
            new Node("view") { With = { new Mask { Radius = 22 }, new Node("room") { With = { new Backdrop(place) } }.Fill() } }.Fill(16),
            WrongSign(170));
    }

    static Node Shapes()
    {
        string[] shapes = ["circle", "triangle", "square", "rectangle", "heart", "star"];
        return WithIntro(Pick(new(), ["A wheel is round. Tap the circle.", "The roof is a triangle. Find it.", "The window is a square. Find it.", "The door is a rectangle. Where is it?", "I like you! Tap the heart."],
            [.. shapes.Select((shape, i) => Group(shape, -560 + i * 5 % 6 % 3 * 400, i * 5 % 6 < 3 ? 220 : -110, 300, 300, new Shape { Color = Color.White, Radius = 50, Shadow = 12 }, RightMark(300, 300), ShapeOf(shape, 0, 0, 240), WrongSign(170)))],
            new Backdrop(Place.Playground), Friend("fox", 740, Pose.Point)), "Fox is building a new car. He needs some shapes.");
    }

    static Node Catching()
    {
        var part = new C2_L25_V9 { _mouse = Later(Pic("bug-net #8A5A3C", 0, 0, 240)) };
        (string Name, Sprite Picture, float X, float Y)[] animals = [("butterfly", "🦋", -640, 230), ("caterpillar", "🐛", 620, -170), ("bee", "🐝", 120, 270), ("spider", "🕷️", -680, -150), ("snail", "🐌", -180, -170), ("bird", "🐦", 640, 230)];
        var group = WithIntro(Pick(part, [.. animals[..5].Select(a => $"Catch the {a.Name}!")],
            [.. animals.Select(a => Group(a.Name, a.X, a.Y, 260, 260, new Shape { Color = Color.Clear }, RightMark(260, 260), Pic(a.Picture, 0, 0, 250), WrongSign(160)))], new Backdrop(Place.Garden), part._mouse),
            "Look, little friends in the garden! Here is a net.");
        part._mouse.ToFront();
        return group;
    }

    static Node Numbers()
    {
        (string Name, int Number)[] numbers = [("twelve", 12), ("twenty", 20), ("fifteen", 15), ("eleven", 11), ("eighteen", 18), ("thirteen", 13), ("sixteen", 16), ("seventeen", 17)];
        return WithIntro(Pick(new(), [.. numbers[..5].Select(n => $"Where is fish number {n.Name}?")],
            [.. numbers.Select((n, i) => Group(n.Name, -660 + i * 3 % 8 % 4 * 440, i * 3 % 8 < 4 ? 220 : -110, 330, 300, new Shape { Color = Color.Clear }, RightMark(330, 300), Pic("🐟", 0, 30, 300), Pill("number", 0, -75, 150, 110, Color.White, Text($"{n.Number}", 84, 0, 0, 140, 110, weight: 800)), WrongSign(170)))],
            new Backdrop(Place.UnderSea)), "Eleven, twelve, thirteen … So many fish!");
    }

    // Another guest comes for each thing in the soup.
    static Node Soup()
    {
        var part = new C2_L25_V11 { isRelated = true };
        (string Name, Sprite Picture)[] food = [("potato", "🥔"), ("onion", "🧅"), ("corn", "🌽"), ("carrot", "🥕"), ("herb", "🌿")];
        part.cards = Dragged(food);
        part.answerTypeList = [.. part.cards.Select(c => c.itemType)];
        part._relatedParent = Group("guests", 0, 0, 0, 0, new[] { "bear", "mouse", "rabbit", "panda", "zarir", "grandpa" }.Select((guest, i) => Later(Friend(guest, 740, i == 5 ? Pose.Cheer : Pose.Wave, .85f))));
        part.m_Result = Group("in the pot", 0, 265, 0, 0, food.Select((f, i) => Later(Pic(f.Picture, -160 + i * 80, i % 2 * 34, 150, new PopUp()))));
        return WithIntro(Asked(part, [.. food.Select(f => $"Put the {f.Name} in the pot.")],
            [new Backdrop(Place.Kitchen), Friend("pip", -740, Pose.Point, .95f), part._relatedParent, part.m_Result, Pot(), Group("pot", 0, 150, 620, 480, new SlotPanel { acceptTypeList = part.answerTypeList }), .. Homes(part)]), "Everybody is hungry. Let's make soup!");

        static Node Pot() => Group("soup pot", 0, 90, 560, 300,
            Pill("handle", -290, 50, 110, 56, Color.Red.Darker(.3f)), Pill("handle", 290, 50, 110, 56, Color.Red.Darker(.3f)),
            new Form("M8 10 H178 V70 Q178 96 150 96 H36 Q8 96 8 70 Z", Color.Red.Lighter(.1f)) { Bottom = Color.Red.Darker(.15f) },
            Pill("rim", 0, 122, 570, 44, Color.Red.Darker(.22f)));
    }

    static Node Pets()
    {
        (string Name, Sprite Picture, string Question)[] pets =
        [
            ("rabbit", "🐇", "Who hops, hop, hop, hop?"), ("fish", "🐠", "Who swims all day?"), ("snail", "🐌", "Who is slow and has a house?"), ("bird", "🐦", "Who flies up to the roof?"), ("dog", "🐕", "Who runs and says woof?"), ("cat", "🐈", ""),
        ];
        return WithIntro(Pick(new C2_L25_V12(), [.. pets[..5].Select(p => p.Question)], [.. pets.Select((pet, i) =>
        {
            var card = CardNode(pet.Name, 300, 300, -200 + i * 5 % 6 % 3 * 370, i * 5 % 6 < 3 ? 225 : -110);
            card["face"].ShowFace(pet.Picture, pet.Name);
            return card;
        })], new Backdrop(Place.LivingRoom), Friend("👩🏻‍⚕️", -700, Pose.Wave)), "The vet is here! She knows all our pets.");
    }

    static Node Spelling()
    {
        var part = new C2_L25_V13 { isRelated = true };
        const string letters = "abdehknpstuy";
        (string Word, Sprite Picture)[] words = [("bed", "🛏️"), ("hat", "🎩"), ("sun", "☀️"), ("pet", "🐶"), ("key", "🔑")];
        part.m_Answer = [.. words.Select(w => string.Join(',', w.Word.Select(letter => letters.IndexOf(letter))))];
        part.CardList = [.. letters.Select((letter, i) => Group($"{letter}", -575 + i % 6 * 230, i < 6 ? -40 : -235, 190, 180, new Shape { Radius = 50, Shadow = 12 }, Text($"{letter}", 110, 0, 0, 180, 170, weight: 800), WrongSign(120)).Calls(part.OnCardClick, i))];
        Node[] places = [.. Enumerable.Range(0, 3).Select(i => Group("place", 60 + i * 220, 235, 200, 230, new Shape { Color = Color.White.Fade(.7f), Radius = 50, Border = 10, BorderColor = Color.Orange }, Text("", 150, 0, 0, 190, 220, weight: 800)))];
        part.m_Result = [.. places.Select(p => p["text"].Get<Label>()!)];
        part._relatedParent = Group("pictures", -330, 235, 0, 0, words.Select(w => Later(Panel("picture", 0, 0, 290, 290, Color.White, new Springy(), Pic(w.Picture, 0, 0, 230)))));
        return WithIntro(Asked(part, [.. words.Select(w => $"Spell the word {Marked(w.Word)}.")], [new Backdrop(Place.Party), part._relatedParent, .. places, .. part.CardList]), "And now the letters! Tap three, one after the other.");
    }
}
