namespace Kestova.Camps;

/// <summary>Pip looks for breakfast in the grass and finds friends.</summary>
public sealed class C2_L19 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Little friends in the grass", "🐞");

    public override Place[] Places => [Place.Meadow, Place.Garden, Place.Garden, Place.Forest, Place.Garden, Place.Classroom, Place.Forest, Place.Meadow];

    public override string[] Hosts => ["pip", "snail", "mouse", "fox", "bear", "owl", "rabbit", "pip"];

    /// <summary>High grass before everything else.</summary>
    static IEnumerable<Node> Grass(int from = 0, int to = 13) => Enumerable.Range(from, to - from).Select(i => Pic("🌿", -900 + i * 150, -330 - i % 2 * 22, 210));

    public Node V1() => Story(
        ([("pip", "Good morning! I'm hungry."), ("pip", "Is my breakfast in the grass?")],
            Page(Place.Meadow, [Friend("pip", -1150, size: 1.1f).Walks(-120).Does(Pose.Think, 3.2f), Pic("🦋", 500, 240, 170).Moves(760, 330, .5f, 4), .. Grass()])),
        ([("pip", "It's a caterpillar! Are you my breakfast?"), ("🐛", "No! I'm your friend!")],
            Page(Place.Meadow, [Friend("pip", -420, Pose.Point, 1.1f), Figure("🐛", 330, -110, 420).Comes(.4f), .. Grass(0, 5), .. Grass(9)])),
        ([("pip", "And you? You are yellow, like me."), ("🐝", "I'm a bee. Hello, my friend! Bzz!")],
            Page(Place.Garden, Friend("pip", -420, Pose.Wave, 1.1f), Figure("🐝", 1100, 300, 380).Moves(560, 60, .2f, 1).Moves(240, 190, 1.3f, .8f).Moves(390, 20, 2.2f, .8f))),
        ([("🕷️", "Do you like spiders?"), ("pip", "Well … yes, I do! You have a nice face.")],
            Page(Place.Forest, Friend("pip", -420, Pose.Think, 1.1f).Does(Pose.Cheer, 2.4f), Pill("thread", 360, 410, 8, 640, Color.White).Moves(360, 290, .2f, 1.4f), Figure("🕷️", 360, 700, 340).Moves(360, -30, .2f, 1.4f))),
        ([("pip", "So many friends! But what do I eat?"), ("🐛", "I have a leaf for you!")],
            Page(Place.Meadow, [Friend("pip", -200, Pose.Think, 1.1f).Gets("🍃", 3.4f), Figure("🐛", 300, -190, 300), Figure("🐝", 640, 130, 230), Figure("🦋", -640, 170, 250), Figure("🕷️", 700, -200, 220), .. Grass(0, 3), .. Grass(11)])),
        ([("pip", "Leaves for breakfast! Yum, yum!")],
            Page(Place.Meadow, new Confetti(), Friend("pip", 0, size: 1.2f, holds: "🍃"), Figure("🐛", -400, -190, 300), Figure("🐝", 420, 90, 230), Figure("🦋", -540, 190, 250), Figure("🕷️", 620, -210, 230), Big("🥬", 250, -260, 170))))
        .Speaks("🐛", with: "mouse").Speaks("🐝", with: "jun").Speaks("🕷️", with: "zarir");

    public Node V2() => LookCloser(Place.Garden,
        [Friend("snail", -760, size: 1.1f), Figure("🌳", 640, 30, 720), Figure("🐛", -330, -270, 130), Figure("🕷️", 560, 170, 110), Figure("🌻", 130, -170, 330), Figure("🐝", 210, 30, 105), Figure("🦋", -160, 220, 140), Figure("🍃", -110, -300, 100)],
        ("snail", "Hello! My friends are very small. Come closer!", -760, -220, 1.6f),
        ("snail", "It's a caterpillar. It's long and green.", -330, -270, 3),
        ("snail", "It's a bee! The bee likes flowers.", 190, 10, 2.6f),
        ("snail", "Do you like spiders? This one is in the tree.", 560, 150, 2.8f),
        ("snail", "Look up! It's a butterfly!", -160, 220, 2.8f),
        ("snail", "And this is a leaf. It's for me!", -110, -300, 3));

    public Node V3()
    {
        const string line = "Mouse has a photo of every friend. Listen, and tap the photo!";
        return FindSeveral(new C2_L19_V3 { intStr = line, initAudio = Spoken(line) },
            [("caterpillar", "🐛"), ("leaf", "🍃"), ("bee", "🐝"), ("snail", "🐌"), ("spider", "🕷️"), ("butterfly", "🦋")],
            ("Who says bzz, bzz?", "bee"), ("Who has eight legs?", "spider"), ("Who is long and green?", "caterpillar"), ("It isn't an animal. What is it?", "leaf"), ("Who has a house on its back?", "snail"), ("Who flies and has red wings?", "butterfly"))
            .Answering("It's a caterpillar!", "It's a leaf!", "It's a bee!", "It's a snail!", "It's a spider!", "It's a butterfly!");
    }

    public Node V4() => Film(
        ([("fox", "Hello, caterpillar! Do you like leaves?"), ("mouse", "Yes, I do! I eat and eat and eat.")],
            Page(Place.Forest, Friend("fox", -560, Pose.Wave), Figure("🐛", 260, -130, 430), Pic("🍃", 620, -210, 200).Leaves(3.4f).Sounds("fx:pop", 3.4f), Pic("🍃", 780, -130, 170).Leaves(4.2f).Sounds("fx:pop", 4.2f))),
        ([("mouse", "Now I'm big, and I'm so tired. Good night, Fox!"), ("fox", "Good night, little friend.")],
            Page(new Backdrop(Place.Forest, Mood.Night), Friend("fox", -560, Pose.Wave), Figure("🐛", 260, -130, 430).Turns(-80, 2.2f).Grows(.5f, 2.2f), Big("💤", 480, 130, 240).Comes(3))),
        ([("fox", "Good morning! Where is the caterpillar?")],
            Page(Place.Forest, Friend("fox", -560, Pose.Think), Big("🍃", 260, -230, 230), Big("❓", 260, 80, 260))),
        ([("mouse", "Here I am, Fox! I'm a butterfly now!"), ("fox", "Wow! You can fly!")],
            Page(Place.Forest, Friend("fox", -560, Pose.Cheer), Figure("🦋", 260, -180, 200).Moves(160, 190, .2f, 1.4f).Grows(2.4f, .2f, 1.4f).Moves(520, 60, 2, 1.4f), Big("✨", 700, 300, 160).Comes(1.4f))));

    public Node V5() => AskThem(Place.Garden,
    [
        ("bee", "🐝", "Bzz! Yes, it's me!", "No, I'm a bee. Bzz!"),
        ("spider", "🕷️", "Yes, it's me! Hello!", "No, I'm a spider."),
        ("caterpillar", "🐛", "Yes, it's me! Yum, yum!", "No, I'm a caterpillar."),
        ("butterfly", "🦋", "Yes, it's me! Look at me!", "No, I'm a butterfly."),
    ],
        ("Knock, knock! Are you the spider?", "spider"), ("Where is the bee?", "bee"), ("I have a leaf for the caterpillar.", "caterpillar"), ("Who can fly?", "bee,butterfly"), ("Now find the butterfly.", "butterfly"));

    public Node V6() => Tracing(
        ("b", new("bee", "🐝", "b, b, bee.", "")),
        ("l", new("leaf", "🍃", "l, l, leaf.", "")),
        ("s", new("spider", "🕷️", "s, s, spider.", "")),
        ("bee", new("bee", "🐝", "It's a bee! Well done!", "")));

    public Node V7() => Riddles(
        (new("bee", "🐝", "It's a bee!", ""), ["I can fly.", "I'm yellow and black.", "Who am I?"]),
        (new("caterpillar", "🐛", "It's a caterpillar!", ""), ["I'm long and green.", "I eat leaves.", "Who am I?"]),
        (new("spider", "🕷️", "It's a spider!", ""), ["I don't have wings.", "I have eight legs.", "Who am I?"]),
        (new("butterfly", "🦋", "It's a butterfly!", ""), ["I sleep, and then I can fly.", "I like flowers.", "Who am I?"]));

    public Node V8()
    {
        const string line = "Hide and seek! All your friends are in the garden. Find them!";
        var scene = Closing(Instructed.Outside(new C2_L19_V8 { start_str = line, start_clip = Spoken(line) }, Place.Garden,
            [("bee", "🐝", -640, 240, 210), ("butterfly", "🦋", -190, 290, 230), ("spider", "🕷️", 300, 250, 200), ("leaf", "🍃", 740, 110, 190), ("caterpillar", "🐛", -720, -130, 260), ("snail", "🐌", -250, -140, 250), ("flower", "🌷", 240, -110, 260), ("pip", "🐥", 700, -170, 240)],
            ("It's a bee! Where is it?", "bee"), ("Find the caterpillar.", "caterpillar"), ("Do you like spiders? Tap the spider.", "spider"), ("I have a leaf for you. Find it.", "leaf"), ("It's a butterfly! Where is it?", "butterfly"),
            ("Who is very slow and has a house?", "snail"), ("Who is looking for breakfast?", "pip"), ("Who says bzz?", "bee"), ("The bee likes it. It's pink. What is it?", "flower"), ("Who is long and green?", "caterpillar")));
        scene.Add(Pic("🌳", 520, 70, 820), 0);
        return scene;
    }
}
