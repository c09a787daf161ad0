namespace Kestova.Camps;

/// <summary>Panda has a new home.</summary>
public sealed class C2_L08 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Come into my house!", "🏡");

    public override Place[] Places => [Place.Garden, Place.Street, Place.LivingRoom, Place.Garden, Place.Street, Place.Hills, Place.Room, Place.Street];

    public override string[] Hosts => ["panda", "rabbit"];

    static readonly (string Name, Sprite Thing, Color Wall, Color Floor)[] rooms =
    [
        ("bedroom", "🛏️", "#D9D2FF", "#B79A7A"), ("bathroom", "🛁", "#CDEFFA", "#9FC4D6"), ("kitchen", "🍳", "#FFE3A3", "#C99E6B"), ("living room", "🛋️", "#FFD0D8", "#B98A5E"), ("garden", "🌷", "#BFE8FF", "#8FD468"), ("home", "🏡", "#FFF6E0", "#D9C08F"),
    ];

    static Node Outside(Mood mood, params IEnumerable<IPiece?> with) => Page(new Backdrop(Place.Garden, mood), with);

    public Node V1() => Story(
        ([("panda", "Look! This is my new home!"), ("rabbit", "It's so nice! But why is your bed in the garden?")], Outside(Mood.Day, Big("🏡", 420, 60, 640), Pic("🛏️", -130, -230, 260), Friend("panda", -430, Pose.Cheer), Friend("rabbit", -1150).Walks(-760))),
        ([("panda", "Oh! My bed, my bath and my pan are outside."), ("rabbit", "And look at the sky, Panda!")], Outside(Mood.Day, Friend("panda", -640, Pose.Think), Pic("🛏️", -240, -180, 330), Pic("🛁", 140, -190, 300), Pic("🍳", 470, -210, 230), Friend("rabbit", 760, Pose.Point), Big("☁️", 1100, 330, 420).Moves(200, 330, 1, 3))),
        ([("rabbit", "It's raining! Quick! Carry them in!"), ("panda", "The bath is full of water!")], Outside(Mood.Rain, Friend("rabbit", 200, Pose.Head).Walks(-500, 1.4f), Pic("🛁", 300, -180, 380), Friend("panda", 740, Pose.Cheer), Big("🦆", 300, -60, 170).Comes(2.6f))),
        ([("bear", "We can help! Where is your bedroom?"), ("panda", "This is my bedroom. Put the bed here!")], Page(Place.Room, Friend("bear", -1200, Pose.Hold).Walks(-420), Pic("🛏️", -1160, -60, 330).Moves(-380, -60, 0, 1.9f).Moves(130, -190, 3.4f, .8f), Friend("panda", 620, Pose.Point))),
        ([("fox", "And where is the kitchen? I'm hungry!"), ("panda", "It's there. I have an egg for you.")], Page(Place.Kitchen, Friend("fox", -1150).Walks(-330), Friend("panda", 420, holds: "🍳"))),
        ([("panda", "Thank you! Now it's a real home."), ("rabbit", "Where do we all sleep, Panda?")], Page(new Backdrop(Place.Bedroom, Mood.Night), Friend("rabbit", -700, Pose.Cheer), Friend("panda", -330, Pose.Cheer), Friend("bear", 90, Pose.Cheer), Friend("fox", 480, Pose.Cheer), Big("💛", 0, 360, 170).Comes(1))));

    public Node V2()
    {
        (Sprite Thing, Sprite? More, string Line, string Question)[] moves =
        [
            ("🛏️", null, "The bed goes into the bedroom.", "Where does Panda sleep?"), ("🛁", null, "The bath goes into the bathroom. Be careful, it's full of water!", "Where does Panda wash his ears?"), ("🍳", "🍽️", "The pan goes into the kitchen. Now Panda can cook an egg.", "Where does Panda cook?"),
            ("🛋️", "📺", "The sofa goes into the living room. Sit down, please!", "Where does Panda watch TV?"), ("🌷", null, "The flower goes into the garden. It likes the rain.", "Where are the flowers?"), ("🐼", null, "And Panda? He is at his door. Welcome home!", "Ding dong! Panda, you have a visitor!"),
        ];
        string[] names = [.. rooms[..5].Select(r => r.Name), "home"];
        var part = new C2_L08_V2 { guideTexts = [.. moves.Select(m => m.Line)] };
        part.cards = [.. names.Select(name => new Card { _identifier = name })];
        part.problems = [.. new[] { 2, 0, 4, 1, 5, 3 }.Select(i => Ask(moves[i].Question, names[i]))];
        const float width = 420, height = 315;
        part.cardTransList = [.. moves.Select((m, i) =>
        {
            Node Thing(Sprite picture, float x, float size) => Later(Pic(picture, x, -28, size, new PopUp()));
            var (x, y) = (-440 + i % 3 * 440, i < 3 ? 195 : -140);
            Node[] things = m.More is null ? [Thing(m.Thing, 0, 230), Group("room for more", 0, 0, 0, 0)] : [Thing(m.Thing, -85, 185), Thing(m.More, 100, 165)];
            // The wall lies behind, in a node of its own.
            return Group(names[i], x, y, width, height, [new Shape { Color = rooms[i].Wall, Bottom = rooms[i].Floor.Lighter(.35f), Radius = 26, Border = 12, BorderColor = "#B5754A" }, .. things,
                Text(i == 5 ? "door" : names[i], 46, 0, 118, width - 40, 60, weight: 800), RightMark(width, height), WrongSign(height * .6f)]);
        })];
        part.rightObjs = [.. moves.Select((m, i) => Pic(m.Thing, i % 2 == 0 ? -810 : 810, 235 - i / 2 * 235, 205))];
        return Scene(part, [new Backdrop(Place.Street, Mood.Rain), Group("roof", 0, 400, 0, 0, new Node("tiles") { Size = new(1340, 90), With = { new Shape { Color = "#E2704F", Bottom = "#C2553A", Radius = 40 } } }), .. part.cardTransList, .. part.rightObjs]);
    }

    // Panda shows photos of his home, and the friends find them again.
    public Node V3() => TurnThem(
    [
        new("bedroom", "🛏️", "This is my bedroom.", "Good night! Where does Panda go?"), new("kitchen", "🍳", "This is my kitchen.", "I'm hungry! Where do we go?"), new("bathroom", "🛁", "This is my bathroom.", "My feet are dirty! Where do I go?"),
        new("garden", "🌷", "I have a garden, too.", "Where are the flowers?"),
    ]);

    // It rains, and everything is still outside.
    public Node V4() => new C2_L02_V6().Around([new Backdrop(Place.Garden, Mood.Rain), Friend("panda", -740, Pose.Point)],
            [("bed", "🛏️", -420, -215, 290), ("bath", "🛁", -130, -65, 270), ("pan", "🍳", 120, -255, 205), ("sofa", "🛋️", 400, -85, 300), ("teddy", "🧸", 660, -245, 205), ("lamp", "💡", 830, -50, 165)],
            [Ask("It rains! Quick! I want to sleep in it.", "bed"), Ask("Now something for the bathroom, please.", "bath"), Ask("What do I need in the kitchen?", "pan"), Ask("Four friends can sit on it in the living room.", "sofa"), Ask("Oh no! Who is wet and wants a hug?", "teddy"), Ask("It's dark at home. What do we need?", "lamp")]);

    public Node V5()
    {
        static Node Door(params IEnumerable<IPiece?> with) => Page(Place.Street, [Big("🏡", -560, 30, 640), .. with]);
        return Story(
            ([("mouse", "Ding dong! Hello, Panda!"), ("panda", "Hello, Mouse! Come into my house!")], Door(Friend("panda", -120, Pose.Wave), Friend("mouse", 1150, Pose.Hold, 1.4f, holds: "🎁").Walks(420))),
            ([("mouse", "Is this your living room?"), ("panda", "Yes, it is. Sit down, please.")], Page(Place.LivingRoom, Friend("mouse", -330, Pose.Point, 1.4f), Friend("panda", 420, Pose.Cheer))),
            ([("mouse", "Do you have a garden?"), ("panda", "Yes, I have a garden. Look! Who is that?")], Page(Place.LivingRoom, Sky(0, 60, 190, 420, 420), Friend("mouse", -500, Pose.Think, 1.4f), Friend("panda", 560, Pose.Point))),
            ([("zarir", "Hello! I like your flowers. Yum!"), ("panda", "Zarir! Don't eat my garden!")], Page(Place.Garden, Friend("zarir", -200, holds: "🌷", size: 1.2f).Does(Pose.Mouth, 1.6f), Friend("panda", 1150).Walks(420, 1.6f).Does(Pose.Head, 3))),
            ([("panda", "Come into my kitchen. I have cake for all of you."), ("zarir", "Cake! You have a lovely home, Panda!")], Page(Place.Kitchen, Table(-90, Ground, 620, 240, "#FF9FB0"), Big("🎂", -90, 20, 260), Friend("panda", -660, Pose.Point), Friend("zarir", 430, Pose.Cheer), Friend("mouse", 770, Pose.Cheer, 1.2f))));
    }

    public Node V6()
    {
        var picture = new Picture("🏡") { Touchable = false };
        var part = new C2_L08_V6 { topImg = picture };
        (string Name, Sprite Thing, string Line)[] words = [.. rooms.Select(r => (r.Name, r.Thing, r.Name == "home" ? "Welcome home!" : r.Name == "garden" ? "I have a garden." : $"It's the {r.Name}."))];
        part.cards = [.. words.Select(w => new Card { _identifier = w.Name, _sprite = w.Thing, _rightdescription = w.Line, _rightaudio = Spoken(w.Line) })];
        // On the cards stand the words.
        part.cardTransList = [.. words.Select((w, i) => Panel(w.Name, -235 + i % 3 * 440, i < 3 ? -75 : -235, 410, 140, Color.White, RightMark(410, 140), Group("face", 0, 0, 410, 140, Text(w.Name, 70, 0, 0, 390, 130, weight: 800)), WrongSign(110)))];
        part.problems = [.. new[] { 3, 0, 5, 2, 4, 1 }.Select(i => Ask("Look at the picture! Which word is it?", words[i].Name))];
        return Scene(part, [new Backdrop(Place.Hills), Host(), Panel("frame", 205, 235, 430, 420, Color.White, new Node("picture") { With = { picture } }.Fill(45)), .. part.cardTransList]);
    }

    public Node V7()
    {
        (string Name, Sprite Thing, string Question)[] list =
        [
            ("bed", "🛏️", "The bed is in."), ("bath", "🛁", "The bath is in."), ("pan", "🍳", "Is the pan in the kitchen? Yes! Tick it!"), ("sofa", "🛋️", "The sofa is in the living room. Tick it!"),
            ("flower", "🌷", "Something pink is in the garden. Tick it!"), ("soap", "🧼", "It's in the bathroom, and it's for your hands."), ("teddy", "🧸", "He sits on the bed in the bedroom."), ("plate", "🍽️", "It's round, and it's in the kitchen."),
        ];
        static Node Tick(float y) => Later("right", Group("", 0, y, 120, 120, new PopUp(), Pic("✅", 0, 0, 110)));
        var part = new C2_L08_V7 { isTutorial = true };
        part.cards = [.. list.Select(l => new Card { _identifier = l.Name, _sprite = l.Thing, _rightdescription = $"The {l.Name} is in!", _rightaudio = Spoken($"The {l.Name} is in!") })];
        part.problems = [.. list.Select(l => Ask(l.Question, l.Name))];
        var paper = Panel("list", 225, 85, 1400, 800, "#FFFDF5");
        part.cardTransList = [.. list.Select((l, i) =>
        {
            var (x, y) = (-525 + i % 4 * 350, i < 4 ? 220f : -150f);
            var tick = Tick(0);
            tick.Position = new(x, y - 170);
            var box = Group("box", x, y - 170, 100, 100, new Shape { Color = Color.White, Radius = 24, Border = 8, BorderColor = "#B9C6DA" });
            var card = Group(l.Name, x, y, 240, 240, [new Shape { Color = Color.Clear }, i < 2 ? Tick(-170) : RightMark(240, 240), Group("face", 0, 0, 240, 240, Pic(l.Thing, 0, 0, 215)), WrongSign(150),
                i < 2 ? Later("circle", Group("", 0, 0, 270, 270, new Shape { Color = Color.Clear, Oval = true, Border = 12, BorderColor = Color.Orange, Touchable = false })) : null]);
            foreach (var piece in new[] { box, tick, card }) paper.Add(piece);
            return card;
        })];
        (part.firstObj, part.secondObj, part.cursorObj) = (part.cardTransList[0], part.cardTransList[1], Later(Finger()));
        part.resultImg = Later(Group("house", 0, 0, World.Width, World.Height, new Shape { Color = Color.Clear }, new Node("view") { With = { new Mask(), new Backdrop(Place.Garden), Pic("🏡", 0, 40, 780), Friend("panda", -600, Pose.Cheer), Friend("rabbit", 600, Pose.Cheer) } }.Fill()));
        return Scene(part, new Backdrop(Place.Room), Friend("panda", -760, Pose.Point, .92f), paper, part.cursorObj, part.resultImg);
    }

    public Node V8() => ClosingCards([.. rooms.Select(r => (r.Name, r.Thing))],
        ("Good night! Where do you sleep?", "bedroom"), ("I'm hungry! Let's cook!", "kitchen"), ("The flowers like the rain here.", "garden"), ("Where is the bathroom?", "bathroom"), ("Sit down on the sofa, please!", "living room"),
        ("Wash your hands here!", "bathroom"), ("This is Panda's new home. Where is it?", "home"), ("Where is the kitchen?", "kitchen"), ("I have a garden. Where is it?", "garden"), ("Zzz! Where is Panda's bed?", "bedroom"));
}
