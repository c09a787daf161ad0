namespace Kestova.Camps;

/// <summary>A big sandcastle, a bigger wave, and what it leaves behind.</summary>
public sealed class C5_L09 : Lesson
{
    public override (string Title, string Emoji) Cover => ("A day at the beach", "🏖️");

    public override Place[] Places => [Place.Beach, Place.Sea, Place.ShipDeck, Place.Street, Place.Island, Place.Paper, Place.Beach, Place.Beach];

    public override string[] Hosts => ["pip", "mouse", "fox", "panda"];

    static readonly Word[] words =
    [
        new("beach", "🏖️", "The beach has warm sand.", "Where is the warm sand?"),
        new("wave", "🌊", "The wave comes out of the sea.", "What comes out of the sea?"),
        new("sandcastle", "sandcastle", "We build a sandcastle.", "What do we build?"),
        new("sun cream", "sun cream", "Sun cream is good for your skin.", "What is good for your skin?"),
        new("swimsuit", "🩱", "Pip swims in her swimsuit.", "What does Pip wear in the sea?"),
    ];

    static Node Castle(float x, float size) => Figure("sandcastle", x, Ground + size * .46f, size);

    static Node Cream(float x, float y, float size, float at) => Group("cream", x, y, size, size * .7f, new Shape { Oval = true, Color = Color.White, Bottom = "#E8F1FA", Touchable = false }).Comes(at);

    public Node V1() => Story(
        ([("pip", "Hello, beach! I have my swimsuit."), ("fox", "Wait, Pip! First we need sun cream.")],
            Page(Place.Beach, Friend("pip", -1150, holds: "🩱").Walks(-260), Friend("fox", 1150, holds: "sun cream").Walks(360, 1.6f), Big("☀️", -440, 330, 260))),
        ([("fox", "Panda! You are white!"), ("panda", "Of course. I'm a panda.")],
            Page(Place.Beach, Friend("fox", -430, Pose.Point), Friend("panda", 330, holds: "sun cream", size: 1.1f), Cream(330, 112, 74, .3f), Cream(190, 315, 84, .6f), Cream(470, 310, 92, .9f), Cream(278, -210, 76, 1.2f), Cream(384, -160, 70, 1.4f))),
        ([("pip", "Let's build a sandcastle!"), ("mouse", "A big one. I want to live in it!")],
            Page(Place.Beach, Friend("pip", -600, holds: "🪣"), Castle(0, 190).Grows(3, .5f, 3.5f).Moves(0, -95, .5f, 3.5f), Friend("mouse", 1150).Walks(560, 1.6f).Does(Pose.Cheer, 3.2f))),
        ([("mouse", "I'm the queen of the beach!"), ("fox", "Mouse! A big wave is coming!")],
            Page(Place.Beach, Castle(0, 600), Friend("mouse", 0, Pose.Cheer, .8f, 92), Friend("fox", -640, Pose.Point), Big("🌊", 1500, -60, 620).Moves(820, -60, 2, 3))),
        ([("pip", "Oh no! Where is our sandcastle?"), ("mouse", "Where is my bed?")],
            Page(Place.Beach, Castle(0, 600).Leaves(1.3f), Big("🌊", 820, -60, 620).Moves(-40, -40, .2f, 1.2f).Grows(1.25f, .2f, 1.2f).Moves(1600, -160, 1.8f, 1.6f).Sounds("fx:splash", 1.1f), Friend("pip", -700, Pose.Mouth), Friend("mouse", -400, Pose.Think), Figure("🐚", 60, -250, 190).Comes(2.2f))),
        ([("fox", "Look! Pip has a shell. It's beautiful!"), ("pip", "Hello! Is anybody in there?")],
            Page(Place.Beach, Friend("fox", -560, Pose.Point), Friend("pip", 130, holds: "🐚", size: 1.15f), Friend("mouse", 640, Pose.Cheer))),
        ([("🦀", "Yes! This is my house."), ("🦀", "Close the door, please!")],
            Page(Place.Beach, Friend("pip", -620, Pose.Mouth), Figure("🐚", 190, -60, 560), Friend("🦀", 330, size: .6f, y: -335).Moves(450, -335, .3f, .8f), Friend("mouse", 760, Pose.Mouth))))
        .Speaks("🦀", with: "grandpa");

    public Node V2() => LookCloser(Place.Sea,
        [Figure("🏖️", -640, -60, 420), Castle(-130, 360), Figure("sun cream", 170, -250, 190), Figure("🌊", 480, 30, 330), Named("line", Group("", 760, -70, 0, 0, Pill("post", 0, -100, 18, 370, "#B97B4B"), Figure("🩱", 0, 30, 250)))],
        ("mouse", "This is the beach. The sand is warm.", -640, -60, 2.1f),
        ("mouse", "A wave! It comes, and it goes.", 480, 30, 2.4f),
        ("mouse", "My new sandcastle is small. So am I.", -130, -180, 2.2f),
        ("mouse", "Sun cream for my nose, please!", 170, -250, 2.7f),
        ("mouse", "Whose swimsuit is this? It's too big for me!", 760, -40, 2.3f));

    public Node V3() => Dialogue(
        ("rabbit", "Look, Bear! A wave!", "🌊"),
        ("bear", "Hello! Hello!", "👋"),
        ("rabbit", "Who is there, Bear?", "❓"),
        ("bear", "Nobody. You say wave, so I wave.", "👋"),
        ("rabbit", "No! The wave is in the sea. And it's coming!", "🌊"),
        ("bear", "Oh, good! It wants to say hello, too.", "💦"),
        ("rabbit", "Now you are wet, Bear.", "💧"),
        ("bear", "Yes. It was a very friendly wave!", "😊"));

    public Node V4() => TapAndSee(words, Then.TurnsOver);

    public Node V5() => FindAll(
    [
        new("sandcastle", "sandcastle", "", "Let's build sandcastles! Find them all."), new("shell", "🐚", "", "Pip has one shell. Find all the shells."),
        new("swimsuit", "🩱", "", "Let's go swimming! Find all the swimsuits."), new("sun cream", "sun cream", "", "It's hot! Find all the sun cream."),
    ], Place.Island);

    public Node V6() => NameThem(words);

    public Node V7() => Spell(new("shell", "🐚", "", ""), "a");

    public Node V8() => Closing(new CardQuizPart().Around([new Backdrop(Place.Beach), Towel()],
            [
            ("wave", "🌊", -660, 190, 330), ("sandcastle", "sandcastle", -220, 190, 350), ("umbrella", "⛱️", 220, 190, 330), ("swimsuit", "🩱", 640, 190, 300),
            ("shell", "🐚", -680, -190, 230), ("sun cream", "sun cream", -250, -190, 270), ("bucket", "🪣", 200, -190, 250), ("crab", "🦀", 640, -200, 250),
        ],
            [
            Ask("Let's build a sandcastle! Where is it?", "sandcastle"), Ask("The sun is hot. Put this on your nose!", "sun cream"), Ask("Pip swims in it. What is it?", "swimsuit"), Ask("A big wave is coming!", "wave"), Ask("Pip has a shell. Find it.", "shell"),
            Ask("What takes the sandcastle away?", "wave"), Ask("Who lives in the shell?", "crab"), Ask("Mouse wants to live in it. What is it?", "sandcastle"), Ask("Find the sun cream.", "sun cream"), Ask("Let's go swimming! What do you wear?", "swimsuit"),
        ]));

    /// <summary>A large striped towel on which everything lies.</summary>
    static Node Towel() => Group("towel", 0, 15, 1880, 770, [new Mask { Radius = 50 }, .. Enumerable.Range(0, 11).Select(i =>
        Group("stripe", i * 172 - 860, 0, 173, 770, new Shape { Color = i % 2 == 0 ? "#FFF6E0" : "#FFD9E4", Touchable = false }))]);
}
