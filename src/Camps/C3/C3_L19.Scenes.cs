namespace Kestova.Camps;

/// <summary>Something beginning with B looks into the tent.</summary>
public sealed class C3_L19 : Lesson
{
    public override (string Title, string Emoji) Cover => ("I spy with my little eye", "🔭");

    public override Place[] Places => [Place.CampSite, Place.Beach, Place.Park, Place.Hills, Place.Library, Place.CampSite, Place.Classroom, Place.Beach];

    public override string[] Hosts => ["fox", "pip", "panda", "owl", "owl", "fox", "mei", "pip"];

    static readonly Word[] words =
    [
        new("tent", "⛺", "We can sleep in the tent.", "Where can we sleep?"),
        new("telescope", "🔭", "I can see the moon with my telescope.", "Where is the telescope?"),
        new("yacht", "🛥️", "The yacht is on the sea.", "Where is the yacht?"),
        new("spy", "🕵🏻", "A spy can see everything.", "Who is it? Where is the spy?"),
    ];

    static Backdrop Evening => new(Place.CampSite, Mood.Evening);

    static Node Tent() => Group("tent", -470, -60, 0, 0,
        Outline.Stretched("M50 0 L100 100 L0 100 Z", 0, 0, 900, 620, "#57C568"), Outline.Stretched("M50 0 L100 100 L0 100 Z", 0, -50, 640, 520, "#2F7D4C"));

    // They look out of their tent.
    static IEnumerable<Node> Camp(Pose fox = Pose.Stand, Pose pip = Pose.Stand) => [Tent(), Friend("fox", -600, fox, .8f), Friend("pip", -330, pip, .8f)];

    public Node V1() => Story(
        ([("pip", "I can't sleep, Fox. Let's play!"), ("fox", "OK! I spy with my little eye …")],
            Page(Evening, [.. Camp(Pose.Eyes, Pose.Wave), Figure("🔦", 60, -280, 150)])),
        ([("fox", "… something beginning with B!"), ("pip", "Is it a bird?")],
            Page(Evening, [.. Camp(Pose.Point, Pose.Think), Text("B", 330, 330, 250, 400, 420, "#FFC93C", weight: 800), Figure("🐦", 1100, 300, 170).Moves(640, 130, 2.4f, 1.4f)])),
        ([("fox", "No, it isn't a bird."), ("pip", "Is it a bee? Bzz, bzz!")],
            Page(Evening, [.. Camp(Pose.Point, Pose.Think), Text("B", 330, 330, 250, 400, 420, "#FFC93C", weight: 800), Figure("🐝", 1100, 100, 130).Moves(560, 60, 1.8f, 1).Moves(240, -120, 2.8f, 1).Moves(620, -200, 3.8f, 1)])),
        ([("fox", "No! It's big, and it's brown. And it's coming here!"), ("pip", "Oh! I can see it!")],
            Page(Evening, [Friend("bear", 1400, Pose.Stand, 1.15f).Walks(620, 1.5f), .. Camp(Pose.Eyes, Pose.Stand), Big("❗", -330, 330, 170).Comes(4.6f)])),
        ([("pip", "It's a bear!"), ("bear", "Good evening! I can't sleep. Can I play, too?")],
            Page(Evening, [.. Camp(Pose.Cheer, Pose.Cheer), Friend("bear", 420, Pose.Wave, 1.15f)])),
        ([("bear", "I spy with my little eye something beginning with S!"), ("fox", "Oh no! My sandwich!")],
            Page(Evening, [.. Camp(Pose.Think, Pose.Cheer), Friend("bear", 420, Pose.Point, 1.15f).Gets("🥪", 4), Figure("🥪", 60, -280, 190).Leaves(4), Text("S", 300, 770, 280, 300, 400, "#FFC93C", weight: 800)])));

    // They stand where they belong, and the child finds them there.
    public Node V2()
    {
        var part = new C3_L19_V2 { hasIntro = true, clipRight = Spoken("I can see it, too!") };
        (string Name, Sprite Picture, float X, float Y, float Size, string Line)[] things =
        [
            ("tent", "⛺", -560, -90, 430, "This is our tent. It's small, but it's nice."), ("telescope", "🔭", -130, -180, 300, "That's my telescope. I can see far away with it."), ("yacht", "🛥️", 330, 40, 300, "Look at the sea! I can see a yacht."),
            ("spy", "🕵🏻", 760, -140, 380, "And who is that? It's a spy!"), ("ball", "⚽", 350, -260, 170, "I can see a ball in the sand."),
        ];
        Tell(part, ["Hello! We are at the sea. Look around!", .. things.Select(t => t.Line), "Now close your eyes … and open them! Can you find it?"]);
        part.itemsList = [.. things.Select((t, i) => Findable(t.Name, t.Picture, t.X, t.Y, t.Size).Calls(part.ClickItem, i))];
        part.problems =
        [
            Ask("I spy something on the sea.", "2"), Ask("I spy something beginning with B.", "4"), Ask("I spy a bed for Fox and Pip. It's outside!", "0"), Ask("I spy somebody with a hat.", "3"), Ask("With this I can see the moon. What is it?", "1"),
        ];
        part.introPanel = new Node("hello") { With = { Friend("pip", -300, Pose.Wave, 1.2f), Friend("fox", 330, Pose.Cheer, 1.1f) } }.Fill();
        part.mainPanel = Later(new Node("things") { With = { part.itemsList } }.Fill());
        return On(Place.Beach, Scene(part, part.introPanel, part.mainPanel));
    }

    public Node V3() => Tracing(
        ("y", new("yacht", "🛥️", "y, y, yacht!", "")), ("y", new("yes", "👍", "y, y, yes!", "")), ("Y", new("yellow", "🟡", "y, y, yellow!", "")));

    public Node V4() => Dialogue(
        ("owl", "Look at my new telescope, Mouse!", "🔭"), ("owl", "I can see the moon. It's round and … grey?", "🌕"),
        ("owl", "The moon has two ears!", "😱"), ("owl", "And a pink nose! Where are you, Mouse?", "❓"),
        ("mouse", "I'm here! I'm in your telescope!", "🐭"), ("owl", "Ha, ha! Hello, little moon!", "💛"));

    public Node V5()
    {
        var part = new C3_L19_V5 { firstText = "I spy with my little eye …", lastText = "What is it?" };
        (part.firstClip, part.lastClip) = (Spoken(part.firstText), Spoken(part.lastText));
        (string Name, Sprite Picture)[] things = [("tent", "⛺"), ("sun", "☀️"), ("yacht", "🛥️"), ("bear", "🐻"), ("moon", "🌕"), ("apple", "🍎"), ("fish", "🐟"), ("house", "🏠")];
        string[] asked = ["tent", "bear", "yacht", "fish", "moon", "sun"];
        string Letter(string name) => name[..1].ToUpperInvariant();
        part.problems = [.. asked.Select(name =>
        {
            var question = Ask($"… something beginning with {Letter(name)}.", name, $"No. Listen! It begins with {Letter(name)}.");
            (question._extraQuestion, question._extraAudio) = ($"I can see it! It's the {name}.", Spoken($"I can see it! It's the {name}."));
            return question;
        })];
        part.cards = [.. things.Select(t => new Card { _identifier = t.Name, _sprite = t.Picture })];
        part.cardTransList = [.. things.Select((t, i) => CardNode(t.Name, 245, 230, -340 + i % 4 * 270, i < 4 ? 250 : -5))];
        // The letter is seen through a magnifying glass.
        part.itemsList = [.. asked.Select(name => Group("letter", -720, 230, 320, 320, Pill("glass", 0, 0, 300, 300, Color.White, new Springy()), Text(Letter(name), 220, 0, 6, 300, 300, Color.Orange, weight: 800)))];
        foreach (var item in part.itemsList[1..]) item.Hide();
        return On(Place.Library, Scene(part, [.. part.cardTransList, .. part.itemsList, Friend("owl", -690, Pose.Eyes, .62f), Friend("🕵🏻", 770, Pose.Stand, .6f)]));
    }

    public Node V6() => SearchWithTorch(
    [
        new("telescope", "🔭", "Here is my telescope!", "It's dark. Can you find my telescope?"), new("sandwich", "🥪", "Yum! My sandwich!", "I'm hungry! Where is my sandwich?"), new("tent", "⛺", "There is our tent. Good night!", "I'm tired. Where is our tent?"),
        new("owl", "🦉", "Hoo, hoo! Hello, Owl!", "Hoo, hoo! Who is that?"), new("spy", "🕵🏻", "Hee, hee! I can see you, spy!", "Somebody is there with a hat and a coat! Find the spy."),
    ], Place.CampSite);

    public Node V7() => TapAndSee(words, Then.FliesHome);

    public Node V8()
    {
        var part = new C3_L03_V8();
        (string Name, Sprite Picture, float X, float Y, float Size)[] things =
            [("tent", "⛺", -330, -120, 390), ("telescope", "🔭", 40, -210, 270), ("yacht", "🛥️", 290, 50, 270), ("spy", "🕵🏻", 760, -130, 360), ("bee", "🐝", -30, 250, 150), ("ball", "⚽", 420, -260, 160)];
        return WithCounter(On(Place.Beach, part.Around([Host()], things,
            ("I spy something beginning with Y.", "yacht"), ("I spy something that can fly.", "bee"), ("We can sleep in it. What is it?", "tent"), ("I can see the moon with it. What is it?", "telescope"), ("He has a hat and a coat. Who is it?", "spy"),
            ("It's on the sea. Can you see it?", "yacht"), ("I spy something round. We can kick it.", "ball"), ("Where is the telescope?", "telescope"), ("Who can see everything? Find the spy.", "spy"), ("It's a little house for a holiday. Where is the tent?", "tent"))), part);
    }
}
