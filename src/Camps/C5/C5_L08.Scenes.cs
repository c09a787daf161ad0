namespace Kestova.Camps;

/// <summary>Octopus shakes hands with everybody in the sea.</summary>
public sealed class C5_L08 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Under the sea", "🐙");

    public override Place[] Places => [Place.UnderSea, Place.Beach, Place.UnderSea, Place.Island, Place.UnderSea, Place.ShipDeck, Place.UnderSea, Place.Museum];

    public override string[] Hosts => ["mei", "jun", "pip", "fox"];

    static readonly Word[] words =
    [
        new("shark", "🦈", "The shark has many teeth.", "Who has many teeth?"),
        new("dolphin", "🐬", "The dolphin jumps out of the water.", "Who jumps out of the water?"),
        new("jellyfish", "🪼", "The jellyfish has no head.", "Who has no head?"),
        new("squid", "🦑", "The squid has ten arms.", "Who has ten arms?"),
        new("shrimp", "🦐", "The shrimp has thin legs.", "Who has thin legs?"),
        new("seal", "🦭", "The seal can clap.", "Who can clap?"),
    ];

    static Node Octopus(float x, float y, float size) => Figure("🐙", x, y, size);

    public Node V1() => Story(
        ([("🐙", "Hello, Shark! I'm Octopus. Let's shake hands!"), ("🦈", "How do you do, Octopus?")],
            Page(Place.UnderSea, Octopus(-420, -60, 460).Moves(-220, -60, 1.4f, .8f), Big("🦈", 1250, 60, 560).Moves(350, 40, 0, 1.6f))),
        ([("🐙", "One, two, three, four, five, six, seven, eight!"), ("🦈", "Oh! You have eight arms!")],
            Page(Place.UnderSea, Octopus(-220, -60, 520).Turns(9, .4f, .4f).Turns(-9, .9f, .4f).Turns(9, 1.4f, .4f).Turns(-9, 1.9f, .4f).Turns(0, 2.4f, .4f), Figure("🦈", 350, 40, 560).Turns(-7, .4f, .4f).Turns(7, .9f, .4f).Turns(-7, 1.4f, .4f).Turns(7, 1.9f, .4f).Turns(0, 2.4f, .4f), Big("🤝", 40, 330, 190).Comes(.5f))),
        ([("🐬", "Me, too! I want to shake hands, too!"), ("🦐", "And me! I'm next!")],
            Page(Place.UnderSea, Octopus(-560, -60, 460), Big("🐬", 1200, 230, 420).Moves(20, 170, 0, 1.4f), Big("🦐", 1200, -170, 230).Moves(180, -190, 2.4f, 1.4f), Big("🦭", 1300, 60, 360).Moves(620, 60, 1, 1.4f))),
        ([("🦑", "I'm Squid. I have ten arms!"), ("🐙", "Ten? Oh dear! That takes a long time.")],
            Page(Place.UnderSea, Octopus(-350, -60, 480), Big("🦑", 1200, 60, 520).Moves(330, 20, 0, 1.4f), Big("⏰", 0, 330, 180).Comes(3))),
        ([("🪼", "I'm sorry. I have no hands."), ("🐙", "Then let's dance!")],
            Page(Place.UnderSea, Octopus(-350, -60, 480).Moves(-350, 60, 3, .5f).Moves(-350, -60, 3.6f, .5f).Moves(-350, 60, 4.2f, .5f), Big("🪼", 330, 40, 480).Moves(330, 150, 3, .5f).Moves(330, 0, 3.6f, .5f).Moves(330, 150, 4.2f, .5f), Big("🎵", 0, 300, 180).Comes(3))),
        ([("🐙", "Good night, everybody! I have eight tired arms."), ("🦀", "And what about me?")],
            Page(new Backdrop(Place.UnderSea, Mood.Night), Octopus(-200, -90, 520).Turns(-14, 1, 2), Big("💤", 130, 230, 190).Comes(2.4f), Big("🦀", 1150, -270, 200).Moves(480, -270, 2.6f, 1.6f))))
        .Speaks("🐙", with: "jun").Speaks("🦈", with: "bear").Speaks("🐬", with: "mei").Speaks("🦐", with: "mouse").Speaks("🦑", with: "zarir").Speaks("🪼", with: "owl").Speaks("🦀", with: "pip");

    public Node V2() => TellAndAsk(words);

    public Node V3() => Shadows([.. words.Take(5)]);

    public Node V4() => Dialogue(
        ("🐙", "Seal, what do you have on your nose?", "❓"),
        ("🦭", "It's a ball. I have no hands, so I play with my nose.", "⚽"),
        ("🐙", "I can throw eight balls!", "🤹"),
        ("🦭", "Eight? Show me!", "😮"),
        ("🐙", "One, two, three … Oh no! Where are they?", "🔎"),
        ("🦭", "They are all on your head, Octopus!", "😂"))
        .Speaks("🐙", with: "jun").Speaks("🦭", with: "panda");

    public Node V5() => SearchWithTorch(words, Place.UnderSea);

    public Node V6() => ReadTheCard(words);

    public Node V7()
    {
        (string Name, Sprite Picture, string Home, Sprite Look, string Line)[] homes =
        [
            ("dolphin", "🐬", "waves", "🌊", "The dolphin plays in the waves."),
            ("octopus", "🐙", "cave", "cave-entrance #7C6A92", "The octopus lives in a cave."),
            ("shrimp", "🦐", "coral", "🪸", "The shrimp lives in the coral."),
            ("seal", "🦭", "ice", "🧊", "The seal sleeps on the ice."),
            ("shark", "🦈", "ship", "ship-wreck #8A5A3C", "The shark swims round the old ship."),
        ];
        return LookFirst.ThenDrag(new C5_L08_V7().Then("It's late! Bring them all home."), Place.UnderSea,
            [.. homes.Select(h => ("jun", h.Line, Page(Place.UnderSea, Big(h.Look, 230, -60, 620), Big(h.Picture, -1200, 160, 430).Moves(-60, 60, .2f, 1.6f))))],
            [.. homes.Select(h => (h.Name, h.Picture))], [],
            [.. homes.Select((h, i) => LookFirst.Spot(h.Name, -720 + i * 360, i % 2 == 0 ? 190 : 90, 330, 330, Pic(h.Look, 0, 0, 310), Pic(h.Picture, 30, -40, 230, new Springy())))],
            [.. new[] { 2, 0, 4, 3, 1 }.Select(i => Ask($"The {homes[i].Name} wants to go to the {homes[i].Home}.", homes[i].Name, $"Not there! Look for the {homes[i].Home}."))]);
    }

    public Node V8()
    {
        var part = new C5_L08_V8();
        return WithCounter(LookFirst.ThenTap(part, Place.Museum, [], [Group("tank", 0, 15, 1880, 770, new Shape { Color = "#A6E3FF", Bottom = "#3FA2E6", Radius = 60, Border = 18, BorderColor = "#F2FBFF", Shadow = 12, Touchable = false }), part.wrongSign = WrongSign(160)],
            [
                Findable("shark", "🦈", -700, 190, 390), Findable("jellyfish", "🪼", -270, 200, 320), Findable("dolphin", "🐬", 170, 190, 360), Findable("squid", "🦑", 650, 190, 340),
                Findable("octopus", "🐙", -620, -170, 340), Findable("shrimp", "🦐", -210, -150, 230), Findable("seal", "🦭", 200, -180, 340), Findable("crab", "🦀", 640, -210, 250),
            ],
            Ask("Who has eight arms?", "octopus"), Ask("Who has many teeth?", "shark"), Ask("Find the jellyfish.", "jellyfish"), Ask("Who can clap?", "seal"), Ask("Who has ten arms?", "squid"),
            Ask("It has thin legs, and it lives in the coral. Who is it?", "shrimp"), Ask("Who jumps out of the water?", "dolphin"), Ask("Who has no head and no legs?", "jellyfish"), Ask("Find the squid.", "squid"), Ask("It plays in the waves. Who is it?", "dolphin")), part);
    }
}
