namespace Kestova.Camps;

/// <summary>Fox falls into the pond, and is dry again for a minute.</summary>
public sealed class C5_L05 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Wet and dry", "🌧️");

    public override Place[] Places => [Place.River, Place.Paper, Place.Mountains, Place.Garden, Place.Desert, Place.Classroom, Place.Paper, Place.River];

    public override string[] Hosts => ["pip", "panda", "pip", "rabbit"];

    static readonly Word[] words =
    [
        new("wet", "🌧️", "It's raining, and everything is wet.", "It's raining. How is everything?"),
        new("dry", "🌵", "The cactus stands in the dry sand.", "There is no water. How is the sand?"),
        new("hard", "🪨", "The stone is hard.", "How is the stone?"),
        new("soft", "🪶", "The feather is soft.", "How is the feather?"),
        new("high", "🪁", "The kite flies high.", "Where does the kite fly?"),
        new("low", "🕳️", "The hole is low, under your feet.", "The hole is under your feet. Is it high or …?"),
    ];

    public Node V1() => Story(
        ([("fox", "Look, Pip! I can walk on the stones."), ("pip", "Slowly, Fox! They are wet!")],
            Page(Place.River, Friend("pip", -700, Pose.Point), Big("🪨", -250, -300, 190), Big("🪨", 60, -300, 190), Big("🪨", 370, -300, 190), Friend("fox", -250, Pose.Cheer, .9f, -230).Moves(60, -230, 1, .6f).Moves(370, -230, 2.2f, .6f))),
        ([("fox", "Oh no! Help!")],
            Page(Place.River, Friend("pip", -700, Pose.Cheer), Friend("fox", 200, Pose.Cheer, .9f).Moves(200, -760, .4f, .5f).Leaves(.9f), Big("💦", 200, -120, 420).Comes(.8f).Sounds("fx:splash", .8f), Big("🐟", 560, -60, 180).Comes(1).Moves(640, 190, 1, .4f).Moves(720, -260, 1.4f, .5f))),
        ([("fox", "I'm wet. My shoes are wet, and my tail is wet, too."), ("pip", "Sit in the sun, Fox.")],
            Page(Place.River, Friend("pip", -560, Pose.Point), Friend("fox", 200, Pose.Think, 1.1f), Big("💧", -20, 130, 90), Big("💧", 430, 80, 90), Big("💧", 390, 270, 90), Big("☀️", 700, 330, 260).Comes(3))),
        ([("fox", "Ah! Now I'm dry and warm.")],
            Page(Place.Meadow, Friend("fox", 0, Pose.Sit, 1.2f), Big("☀️", 560, 310, 330), Big("🦋", -500, 100, 170).Moves(-200, 260, .5f, 2))),
        ([("🐘", "Hello, Fox! How are you?"), ("fox", "I'm dry! Please don't …")],
            Page(Place.Meadow, Friend("fox", -380, Pose.Wave, 1.1f), Figure("🐘", 1300, -20, 620).Moves(430, -20, 0, 1.6f))),
        ([("🐘", "Splash! That is how elephants say hello."), ("fox", "Hello, Elephant. Now I'm wet again.")],
            Page(Place.Meadow, Figure("🐘", 430, -20, 620), Friend("fox", -380, Pose.Think, 1.1f), Big("💦", 60, 60, 330).Comes(.2f).Moves(-330, 60, .3f, .5f).Grows(1.7f, .3f, .5f).Sounds("fx:splash", .3f))))
        .Speaks("🐘", with: "bear");

    public Node V2() => InGroups(words, 2);

    public Node V3() => Dialogue(
        ("pip", "Touch this, Panda. Is it hard or soft?", "🪨"),
        ("panda", "Ouch! It's a stone. The stone is hard.", "🤕"),
        ("pip", "And this? Is the feather hard, too?", "🪶"),
        ("panda", "No, it's soft. It tickles!", "🤭"),
        ("pip", "And what about your cake?", "🍰"),
        ("panda", "It's soft, but not for long.", "❓"),
        ("pip", "Why?", "🤔"),
        ("panda", "Because it's in my tummy now!", "😋"));

    public Node V4() => TellAndAsk(words);

    public Node V5() => FindSeveral(
        [("feather", "🪶"), ("stone", "🪨"), ("kite", "🪁"), ("whale", "🐳"), ("teddy", "🧸"), ("hammer", "🔨"), ("plane", "✈️"), ("fish", "🐟")],
        ("Find two soft things.", "feather,teddy"), ("Find two hard things.", "stone,hammer"), ("They fly high. Find them both.", "kite,plane"), ("Who is wet? Find two animals.", "whale,fish"), ("Find the hammer and the feather.", "hammer,feather"));

    public Node V6() => ReadTheCard(words);

    public Node V7()
    {
        Sprite[] pictures = ["🌧️", "🪶", "🪁", "🐘", "🪨", "🌵", "🐁", "🕳️"];
        var part = new C5_L05_V7 { wrongSign_1 = WrongSign(150), wrongSign_2 = WrongSign(150) };
        part.itemsList = [.. pictures.Select((picture, i) => Group($"card {i}", -645 + i % 4 * 430, i < 4 ? 215 : -165, 330, 350,
            new Shape { Color = Color.Clear },
            Later("front", Group("", 0, 0, 330, 350, new Shape { Color = Color.Purple, Bottom = Color.Purple.Darker(.15f), Radius = 44, Shadow = 10, Border = 12, BorderColor = Color.White }, new PopUp(), Pic("⭐", 0, 0, 170))),
            Named("back", Panel("", 0, 0, 330, 350, Color.White, new PopUp(), Pic(picture, 0, 0, 250)))).Calls(part.ClickItem, i))];
        (string Line, int One, int Other, string Reply)[] pairs =
        [
            ("Find wet and dry.", 0, 5, "Yes! The rain is wet, and the cactus is dry."), ("Find hard and soft.", 4, 1, "Yes! The stone is hard, and the feather is soft."),
            ("Find high and low.", 2, 7, "Yes! The kite is high, and the hole is low."), ("Find big and small.", 3, 6, "Yes! The elephant is big, and the mouse is small."),
        ];
        part.problems = [.. pairs.Select(p => Ask(p.Line, $"{p.One},{p.Other}", "Not quite. Turn two other cards.").Reply(p.Reply))];
        return On(Place.Paper, Scene(part, [.. part.itemsList, part.wrongSign_1, part.wrongSign_2]));
    }

    public Node V8() => ClosingCards(
        [("rain", "🌧️"), ("cactus", "🌵"), ("stone", "🪨"), ("feather", "🪶"), ("kite", "🪁"), ("hole", "🕳️"), ("elephant", "🐘"), ("sun", "☀️")],
        ("It's soft. What is it?", "feather"), ("It's hard. What is it?", "stone"), ("It flies high. What is it?", "kite"), ("It makes everything wet, and it comes from the clouds.", "rain"), ("It's low, and Fox can fall into it.", "hole"),
        ("It likes dry sand. What is it?", "cactus"), ("Who says hello with water?", "elephant"), ("Is the stone soft, too? No! Find the stone.", "stone"), ("Find the kite, high in the sky.", "kite"), ("It's soft and light. A bird has it.", "feather"));
}
