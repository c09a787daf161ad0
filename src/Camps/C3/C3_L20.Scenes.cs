namespace Kestova.Camps;

/// <summary>The ship has a hole, and Octopus has eight arms.</summary>
public sealed class C3_L20 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Help, we're sinking!", "🚢");

    public override Place[] Places => [Place.ShipDeck, Place.Sea, Place.Beach, Place.ShipDeck, Place.UnderSea, Place.Island, Place.Sea, Place.Beach];

    public override string[] Hosts => ["pip", "fox", "bear", "pip", "fox", "panda", "pip", "fox"];

    const string Captain = "👨🏻‍✈️";

    static readonly Word[] words =
    [
        new("ship", "🚢", "The ship is very big.", "Many people can go on it. What is it?"),
        new("canoe", "🛶", "This is my canoe.", "It's small and long. What is it?"),
        new("anchor", "⚓", "The anchor is heavy.", "It's heavy, and it holds the ship. What is it?"),
        new("island", "🏝️", "I can see an island!", "There is water all around it. What is it?"),
        new("captain", Captain, "I'm the captain!", "He has a hat, and he is on a ship. Who is it?"),
    ];

    public Node V1() => Tracing(
        ("o", new("ocean", "🌊", "o, o, ocean!", "")), ("o", new("octopus", "🐙", "o, o, octopus!", "")), ("O", new("orange", "🍊", "o, o, orange!", "")));

    public Node V2()
    {
        var part = new C3_L20_V2 { quizAnswersList = [4, 2, 6, 1, 5, 3], clipRight = "fx:right" };
        (string Name, Sprite Picture, float X, float Y, float Size, string Line)[] things =
        [
            ("ship", "🚢", -420, 90, 430, "It's very big. Many people can go on it."), ("canoe", "🛶", -150, -120, 245, "It's small and long. Two friends can sit in it."), ("captain", Captain, 370, -200, 310, "He has a black hat. He is the boss on the ship."),
            ("anchor", "⚓", 60, -255, 220, "It's heavy. The ship can't go away with it."), ("island", "🏝️", 130, 70, 330, "There is water all around it. You can see a tree there."), ("octopus", "🐙", 590, -30, 260, "He has eight arms, and he can swim."),
        ];
        Tell(part, ["Here is the ocean! Look and listen.", .. things.Select(t => t.Line)]);
        part.itemsHighlight = [.. things.Select(t => Later(Group("light", 0, 0, t.Size, t.Size, new Shape { Color = Color.Yellow.Fade(.75f), Radius = t.Size / 2, Touchable = false }, new PopUp())))];
        return On(Place.Sea, Scene(part, things.Select((t, i) => Group(t.Name, t.X, t.Y, t.Size, t.Size, new Shape { Color = Color.Clear }, part.itemsHighlight[i], Pic(t.Picture, 0, 0, t.Size * .9f)).Calls(part.ClickItem, i + 1))));
    }

    // The ship in the harbour has a shadow for each thing.
    public Node V3()
    {
        (string Name, Sprite Picture, string Line)[] things =
        [
            ("anchor", "⚓", "Let's load the ship! First the anchor. Look!"), ("box", "📦", "Now the box. It goes on its shadow."), ("water", "🪣", "We need water. Bring the bucket!"),
            ("canoe", "🛶", "The canoe comes with us, too."), ("guitar", "🎸", "And my guitar! We want to sing."),
        ];
        var part = new C3_L20_V3 { intersectionNo = 3 };
        Tell(part, ["This is our ship. It's new!", "I'm the captain. We want to go to an island.", "But look! Our things are on the beach.", .. things.Select(t => t.Line)]);
        part.introPanel = new Node("told")
        {
            With =
            {
                Group("page", 0, 0, World.Width, World.Height, Friend("bear", -620, Pose.Wave), Figure("🚢", 1200, 40, 620).Moves(230, 40, 0, 3)),
                Later(Group("page", 0, 0, World.Width, World.Height, Friend("bear", -620, Pose.Cheer), Friend(Captain, 0, Pose.Wave, 1.15f), Big("🏝️", 560, 130, 420).Comes(2.4f))),
                Later(Group("page", 0, 0, World.Width, World.Height, [Friend("bear", -680, Pose.Think), .. things.Select((t, i) => Figure(t.Picture, -360 + i * 245, -205 - i % 2 * 45, 220))])),
            },
        }.Fill();
        Node PlaceOf(int i, params IEnumerable<IPiece?> with) => Group($"place of {things[i].Name}", -480 + i * 240, 145 + (i % 4 == 0 ? 30 : 0), 200, 200, with);
        part.slotItems = [.. things.Select((t, i) => Group("shadow", 0, 0, 200, 200, new Shape { Color = "#FFF6E0", Radius = 44, Border = 8, BorderColor = Color.SoftInk.Fade(.45f), Touchable = false }, ShadowOf(t.Picture, 150)))];
        Node[] items = [.. things.Select((t, i) => DropQuiz.Dragged(t.Picture, i, -480 + (i * 2 + 1) % 5 * 240, -245, 190))];
        part.quizPanel = Later(new Node("harbour")
        {
            With =
            {
                Outline.Stretched("M 0 18 L 100 18 L 88 92 Q 86 100 80 100 L 18 100 Q 12 100 10 92 Z", 0, 80, 1500, 400, "#E0685A"),
                things.Select((t, i) => PlaceOf(i, new Shape { Color = Color.Clear }, new InventorySlot { slotIdx = i }, Pic(t.Picture, 0, 0, 190), part.slotItems[i])),
                Friend(Captain, -800, Pose.Wave, .62f), Friend("bear", 800, Pose.Cheer, .62f), items,
            },
        }.Fill());
        (part.firstTutorialTarget, part.secondTutorialTarget) = (items[0][0], part.slotItems[0]);
        return On(Place.Beach, Scene(part, new DragDropPart(), part.introPanel, part.quizPanel, part.wrongSign = WrongSign(140), part.cursorObj = Later(Finger())));
    }

    // The ship's deck, with so much water on it.
    static Node Deck(float water, params IEnumerable<Node> with) => Page(Place.ShipDeck, [.. with, water > 0 ? Flat("water", 0, -540 + water / 2, 2000, water, Color.Blue.Fade(.55f), 0) : null]);

    public Node V4() => Story(
        ([("pip", "Captain, where is the island?"), (Captain, "I can't see it. I can only see the ocean.")],
            Deck(0, Friend("pip", -330, Pose.Eyes, 1.1f), Figure("🔭", 130, -190, 310), Friend(Captain, 430, Pose.Think))),
        ([("fox", "Why are my feet wet?"), ("pip", "Look! There is a hole! Help, we're sinking!")],
            Deck(250, Friend("fox", -330, Pose.Think), Friend("pip", 100, Pose.Stand).Does(Pose.Head, 2.4f), Figure("🕳️", 480, -270, 260), Big("💦", 480, -100, 260))),
        ([(Captain, "Take a bucket, all of you! Water out, water out!"), ("bear", "I'm too tired. There is more and more water!")],
            Deck(330, Friend("fox", -700, holds: "🪣"), Friend("pip", -330, holds: "🪣", size: 1.1f), Friend("bear", 180, holds: "🪣").Does(Pose.Think, 3.4f), Friend(Captain, 700, Pose.Point), Big("💦", -500, 330, 200), Big("💦", -60, 340, 200))),
        ([("🐙", "Hello! Can I help you? I have eight arms."), ("pip", "Yes, please! Can you close the hole?")],
            Deck(330, Friend("pip", -700, Pose.Cheer), Figure("🐙", 420, -700, 420).Moves(420, -90, .2f, 1.2f), Friend("fox", -330, Pose.Wave))),
        ([("🐙", "One arm in the hole … and seven arms to wave!"), (Captain, "I can see an island! Hurray!")],
            Deck(0, Big("🏝️", 310, 75, 240).Comes(3.4f), Friend("pip", -700, Pose.Cheer), Friend("fox", -330, Pose.Cheer), Figure("🐙", 80, -190, 380).Turns(10, .5f, .4f).Turns(-10, 1.2f, .4f).Turns(0, 2, .4f), Friend(Captain, 760, Pose.Point).Does(Pose.Cheer, 4))));

    public Node V5() => FindThem(
    [
        new("anchor", "⚓", "", "It's heavy, and the ship needs it. Where is the anchor?"), new("crab", "🦀", "", "Who can pinch your toes?"), new("box", "📦", "", "Our box is in the ocean, too. Can you find it?"),
        new("shell", "🐚", "", "You can hear the sea in it."), new("fish", "🐠", "", "Who is blue and yellow, and can swim?"), new("guitar", "🎸", "", "Oh no! Where is Bear's guitar?"),
    ], Place.UnderSea);

    public Node V6() => ChooseTheWord(words);

    public Node V7()
    {
        (string Name, Sprite Picture, string Line)[] things =
        [
            ("canoe", "🛶", "Look! Our things are in the water! Get the canoe."), ("captain", Captain, "Help! Get the captain out of the water!"), ("anchor", "⚓", "The anchor! It's heavy. Quick!"),
            ("suitcase", "🧳", "Somebody's suitcase is wet. Get it!"), ("octopus", "🐙", "Who is that, with eight arms? Get him, too!"),
        ];
        int[] order = [1, 3, 0, 4, 2];
        var part = new C3_L20_V7 { intersectionNo = things.Length };
        part.problems = [.. order.Select(i => Ask(things[i].Line, $"{i}")), Ask("But he wants to swim! Put the octopus back into the water.", "4")];
        // Who is in the water is wet up to the tummy.
        part.itemsList = [.. things.Select((t, i) => Group(t.Name, -90 + i % 3 * 350 + i / 3 * 175, i < 3 ? -50 : -260, 250, 210, new Shape { Color = Color.Clear },
            Named("normal", Group("", 0, 0, 250, 210, Pic(t.Picture, 0, 10, 200), Pill("water", 0, -70, 250, 80, "#8AD4F8"))), Later("right", Group("", 0, 0, 250, 210, new PopUp(), Pic("🛟", 0, -20, 230), Pic(t.Picture, 0, 25, 175)))).Calls(part.ClickItem, i))];
        part.shipObject = Group("ship", -600, 60, 640, 700, Enumerable.Range(0, part.wrongClickMaxCount + 1).Select(hits =>
        {
            var ship = Pic("🚢", 0, 40 - hits * 58, 560);
            ship.Angle = hits * -4;
            var look = Group($"hits {hits}", 0, 0, 640, 700, [ship, .. Enumerable.Range(0, hits).Select(i => Pic("💦", (i - (hits - 1) / 2f) * 105, -100 + i % 2 * 40, 110))]);
            return hits == 0 ? look : Later(look);
        }));
        part.shipObject.Touchable = false;
        part.tryAgainPanel = Later(Cover("try again", Color.Ink.Fade(.4f), Panel("board", 0, 60, 1000, 520, Color.White, new PopUp(), Text("You sank the ship! Please try again.", 74, 0, 90, 900, 240, weight: 800), TextButton("again", "Again!", 0, -130, 400, 150, Color.Green, part.ClickTryAgain))));
        static Node Ocean(float top, Color colour) => Group("ocean", 0, (top - 540) / 2, World.Width, top + 540, new Shape { Color = colour, Bottom = "#2F7FD6", Touchable = false });
        return On(Place.Sea, Scene(part, [Ocean(20, "#58BFFF"), part.shipObject, Ocean(-150, "#4FAEF2"), Figure("🏝️", 760, 190, 330), Friend("pip", 690, Pose.Point, .42f, 120), .. part.itemsList, part.wrongSign = WrongSign(160), part.tryAgainPanel]));
    }

    public Node V8()
    {
        var part = new C3_L20_V8 { rightMaxCountPerQuestion = 3 };
        var scene = FindSeveral(part, [("ship", "🚢"), ("canoe", "🛶"), ("yacht", "🛥️"), ("captain", Captain), ("anchor", "⚓"), ("island", "🏝️"), ("octopus", "🐙"), ("fish", "🐠"), ("whale", "🐳")],
            ("Find all the boats. There are three.", "ship,canoe,yacht"), ("Find three animals.", "octopus,fish,whale"), ("Find the captain, the ship and the anchor.", "captain,ship,anchor"), ("I can see an island, a canoe and a fish. Can you?", "island,canoe,fish"),
            ("Find the octopus, the anchor and the yacht.", "octopus,anchor,yacht"), ("They all live in the ocean. Find three friends.", "octopus,fish,whale"), ("Find the captain, the island and the whale.", "captain,island,whale"), ("You can go over the ocean with them. Find all three!", "ship,canoe,yacht"),
            ("Find the anchor, the captain and the canoe.", "anchor,captain,canoe"), ("Where are the ship, the island and the octopus?", "ship,island,octopus"));
        scene.Add(part.wrongSign = WrongSign(150));
        return Closing(scene);
    }
}
