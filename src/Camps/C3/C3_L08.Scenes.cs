namespace Kestova.Camps;

/// <summary>Wind in the castle! The dragon catches what flies out of the window.</summary>
public sealed class C3_L08 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The princess and the dragon", "🐉");

    public override Place[] Places => [Place.Castle, Place.Castle, Place.Theatre, Place.Castle, Place.Classroom, Place.Mountains, Place.Castle, Place.Party];

    public override string[] Hosts => ["pip", "pip", "zarir", "mouse", "owl", "fox", "rabbit", "mei"];

    const string girl = "👧🏻", picture = "👸🏻";

    static Node Princess(float x, Pose pose = Pose.Stand, float size = 1, Sprite? holds = null, bool crowned = true) => Friend(girl, x, pose, size, holds: holds, wears: crowned ? "👑" : null).Dressed("#9B7BE0");

    public Node V1() => Story(
        ([(girl, "I'm a princess. This is my castle."), (girl, "I have a crown, a ring and a wand.")],
            Page(Place.Castle, Princess(0, Pose.Wave, 1.25f), Big("💍", -520, 150, 220).Comes(4), Big("🪄", 520, 150, 220).Comes(4.8f))),
        ([(girl, "Oh no! The wind! My crown!")],
            Page(Place.Castle, Big("💨", -900, 200, 330).Moves(-350, 260, .2f, 1).Sounds("fx:whoosh", .2f), Princess(-60, Pose.Head, 1.2f, crowned: false), Pic("👑", -50, 260, 190).Moves(1150, 400, 1, 2.2f).Turns(-360, 1, 2.2f), Pic("💍", 120, 0, 120).Moves(1150, 200, 1.4f, 2.2f).Turns(-360, 1.4f, 2.2f), Pic("🪄", 60, -120, 160).Moves(1150, 20, 1.8f, 2.2f).Turns(-360, 1.8f, 2.2f))),
        ([(girl, "Help! Who can catch my things?"), ("dragon", "I can! I can fly.")],
            Page(Place.Mountains, Figure("🏰", -560, -20, 560), Princess(-150, Pose.Head, .9f, crowned: false), Pic("👑", 40, 390, 180).Turns(40, 0, 3), Pic("💍", 190, 190, 150), Pic("🪄", 330, 400, 180), Big("🐉", 1250, 0, 420).Moves(600, 0, 3, 1.6f))),
        ([("dragon", "One, two, three! I have the crown, the ring and the wand.")],
            Page(Place.Mountains, Figure("🐉", 300, 30, 560), Pic("👑", -1100, 380, 170).Moves(90, 330, .3f, 1).Sounds("fx:pop", 1.3f), Pic("💍", -1100, 200, 130).Moves(-90, 60, 1.3f, 1).Sounds("fx:pop", 2.3f), Pic("🪄", -1100, 0, 170).Moves(60, -180, 2.3f, 1).Sounds("fx:pop", 3.3f))),
        ([(girl, "Where is my crown?"), ("dragon", "Here it is. Here you are, princess!")],
            Page(Place.Castle, Princess(-420, Pose.Think, 1.1f, crowned: false).Leaves(3.6f), Princess(-420, Pose.Cheer, 1.1f).Appears(3.6f), Big("🐉", 420, -60, 520), Pic("👑", 200, 210, 170).Moves(-410, 250, 2.8f, .8f).Leaves(3.7f))),
        ([(girl, "Thank you, dragon! Do you like cake?"), ("dragon", "I love cake!")],
            Page(Place.Party, new Confetti(), Princess(-480, Pose.Cheer, 1.1f), Big("🎂", -20, -150, 330), Figure("🐉", 480, -60, 480), Big("💛", 400, 330, 170).Comes(3))))
        .Speaks(girl, with: "mei").Speaks("dragon", with: "bear");

    public Node V2()
    {
        (string Name, Sprite Picture)[] things = [("crown", "👑"), ("book", "📕"), ("ring", "💍"), ("hat", "🎩"), ("wand", "🪄"), ("shoe", "👠")];
        (string Name, Sprite Picture)[] catchers = [("dragon", "🐉"), ("princess", picture), ("cat", "🐈")];
        (string Who, string What)[] catches = [("dragon", "crown"), ("cat", "hat"), ("princess", "ring"), ("dragon", "wand"), ("princess", "shoe"), ("cat", "book")];
        var part = new C3_L08_V2
        {
            cards = [.. things.Select(t => new Card { _identifier = t.Name, _sprite = t.Picture })],
            cardTransList = [.. things.Select((t, i) => CardNode(t.Name, 225, 225, -690 + i * 276, 260 - i % 2 * 70))],
            problems = [.. catches.Select(c => Ask($"The {c.Who} can catch the {c.What}!", $"{c.Who},{c.What}"))],
        };
        return On(Place.Castle, Scene(part,
        [
            .. part.cardTransList,
            .. catchers.Select((c, i) => Group(c.Name, -520 + i * 520, -175, 330, 330, new Shape { Color = Color.White.Fade(.7f), Radius = 165 }, RightMark(330, 330), Figure(c.Picture, 0, 0, 300), WrongSign(200)).Calls(part.OnCatchPanelClick)),
        ]));
    }

    static readonly Word[] words =
    [
        new("princess", picture, "The princess lives in the castle.", "Who lives in the castle?"), new("dragon", "🐉", "The dragon is green, and it can fly.", "Who is green, and can fly?"),
        new("crown", "👑", "The crown is for her head.", "What is for her head?"), new("ring", "💍", "The ring is for her finger.", "What is for her finger?"), new("wand", "🪄", "One, two, three! The wand can do magic.", "What can do magic?"),
    ];

    public Node V3() => TellAndAsk(words);

    public Node V4() => FindThem([.. words[1..].Select(w => w with { Question = $"Where is the {w.Text}?" }), new("key", "🔑", "", "The door is closed. Find the key."), new("mouse", "🐁", "", "Who is that? It wants some cheese!")], Place.Castle);

    public Node V5() => Tracing(
        ("p", new("princess", picture, "p, p, princess!", "")),
        ("P", new("pig", "🐖", "p, p, pig!", "")),
        ("q", new("queen", "👸🏻", "q, q, queen!", "")));

    public Node V6() => Dialogue(
        (girl, "Dragon, can you help me? Where is my ring?", "💍"),
        ("fox", "I'm not a dragon. I'm Fox!", "🦊"),
        (girl, "But you have a long tail.", "🐉"),
        ("fox", "Yes, but I can't fly.", "🪽"),
        (girl, "Can you catch things?", "👑"),
        ("fox", "Yes! I can catch cake. Open your window!", "🍰"),
        (girl, "Ha, ha! Here is a cake. And here is my ring!", "💍"))
        .Speaks(girl, with: "mei");

    public Node V7()
    {
        const float x = -330;
        (string Thing, Sprite Picture, string Place, string Line, string Thanks, Vector2 At, float Size)[] dress =
        [
            ("dress", "👗", "tummy", "First my dress, please.", "What a nice dress!", new(0, -165), 270),
            ("shoes", "👠", "feet", "Put the shoe on my foot.", "Now I can dance!", new(48, -318), 110),
            ("ring", "💍", "finger", "Put the ring on my finger.", "My ring! Thank you!", new(-205, 45), 110),
            ("wand", "🪄", "hand", "Put the wand in my hand.", "One, two, three! Magic!", new(215, 65), 210),
            ("crown", "👑", "head", "Put the crown on my head.", "Now I'm a princess!", new(0, 275), 215),
        ];
        int[] lying = [3, 0, 4, 2, 1];
        var part = new C3_L08_V7
        {
            dragMode = ITemDragDropMode.DropDisable,
            dragItems = [.. lying.Select(i => new Card { _identifier = dress[i].Thing, _sprite = dress[i].Picture, _wrongdescription = "Oh, not that! Listen again.", _wrongaudio = Spoken("Oh, not that! Listen again.", "mei") })],
            dragItemList = [.. lying.Select(i => DragCard(dress[i].Thing, 220, 220, dress[i].Picture))],
            slotItems = [.. dress.Select(d => new Card { _identifier = d.Place, _rightdescription = d.Thanks, _rightaudio = Spoken(d.Thanks, "mei") })],
            slotItemList = [.. dress.Select(d => Group(d.Place, x + d.At.X, d.At.Y, 160, d.Place == "feet" ? 90 : 150, new Shape { Color = Color.White.Fade(.35f), Radius = 70, Border = 6, BorderColor = Color.White }))],
            problems = [.. dress.Select(d => new Question { _questionText = d.Line, _questionAudio = Spoken(d.Line, "mei"), _answer = $"{d.Thing},{d.Place}" })],
        };
        // With each thing there is more of a princess.
        part._princessList = [.. dress.Select((_, i) => Later(Group($"look {i + 1}", x, 0, 0, 0, dress[..(i + 1)].Select(d => Pic(d.Picture, d.At.X, d.At.Y, d.Size)))))];
        return On(Place.Castle, Scene(part,
        [
            Friend(girl, x, Pose.Cheer, 1.15f),
            .. part.slotItemList, .. part._princessList,
            Panel("wardrobe", 480, 85, 800, 740, "#C98E5C", Panel("inside", 0, 0, 740, 680, "#F6E3CB")),
            Group("things", 480, 85, 0, 0, part.dragItemList.Select((card, i) => Home(card, (i % 3 - 1) * 240 + (i >= 3 ? 120 : 0), i < 3 ? 150 : -150))),
        ]));
    }

    public Node V8() => ClosingCards(
        [("crown", "👑"), ("dragon", "🐉"), ("castle", "🏰"), ("ring", "💍"), ("princess", picture), ("wand", "🪄"), ("wind", "💨"), ("cake", "🍰")],
        ("Who lives in the castle?", "princess"), ("Put it on your head! What is it?", "crown"), ("Who can fly, and catch things?", "dragon"), ("Put it on your finger! What is it?", "ring"), ("It can do magic. What is it?", "wand"),
        ("It's a very big house with towers. What is it?", "castle"), ("It took the crown out of the window. What was it?", "wind"), ("The dragon likes to eat it. What is it?", "cake"), ("p, p! Who is it?", "princess"), ("Who is long and green?", "dragon"));
}
