namespace Kestova.Camps;

/// <summary>Fox and his tree, from spring to winter.</summary>
public sealed class C5_L06 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Four seasons", "🍁");

    public override Place[] Places => [Place.Meadow, Place.Meadow, Place.Park, Place.River, Place.Snow, Place.Garden, Place.Paper, Place.Hills];

    public override string[] Hosts => ["fox", "mei", "owl", "bear", "rabbit"];

    static readonly Word[] words =
    [
        new("spring", "🌸", "In spring the trees have flowers.", "When do the trees have flowers?"),
        new("summer", "🌻", "In summer we go swimming.", "When do we go swimming?"),
        new("autumn", "🍁", "In autumn the leaves are red.", "When are the leaves red?"),
        new("winter", "⛄", "In winter we make a snowman.", "When do we make a snowman?"),
        new("warm", "🌤️", "The sun is shining. It's warm.", "The sun is shining. Is it warm or cool?"),
        new("cool", "🍃", "The wind is blowing. It's cool.", "The wind is blowing. Is it warm or cool?"),
    ];

    const string bark = "#8A5A3C";

    /// <summary>The tree as it looks in each season. In winter its branches are bare.</summary>
    static Node Tree(string season, float x, params IEnumerable<Node> with)
    {
        var (leaves, shade, on) = season switch
        {
            "spring" => ((Color)"#BDE6A0", (Color)"#8CCB78", (Sprite?)"🌸"),
            "summer" => ("#6CC46A", "#3F9A5C", null),
            "autumn" => ("#FFA04D", "#E0613A", "🍁"),
            _ => (Color.Clear, Color.Clear, null),
        };
        (float X, float Y, float Size)[] crown = [(-170, 60, 300), (170, 60, 300), (-90, 210, 300), (100, 220, 290), (0, 90, 360)];
        (float X, float Y)[] spots = [(-210, 90), (-90, 250), (20, 100), (130, 260), (215, 70), (-30, 330)];
        return Group("tree", x, 0, 0, 0,
        [
            Branch(0, -170, 90, 400, 0), Branch(-95, 70, 44, 300, 38), Branch(95, 80, 44, 300, -38), Branch(0, 130, 50, 330, 0), Branch(-140, 190, 28, 170, -8), Branch(150, 200, 28, 170, 10),
            .. leaves.A == 0 ? [Pill("snow", -175, 205, 110, 30, Color.White), Pill("snow", 180, 215, 110, 30, Color.White), Pill("snow", 0, 298, 90, 30, Color.White)]
                : crown.Select(c => Group("leaves", c.X, c.Y, c.Size, c.Size, new Shape { Oval = true, Color = leaves, Bottom = shade, Touchable = false })),
            .. on is null ? [] : spots.Select(s => Pic(on, s.X, s.Y, 80)),
            .. with,
        ]);

        static Node Branch(float x, float y, float thick, float length, float angle)
        {
            var branch = Group("branch", x, y, thick, length, new Shape { Color = bark, Radius = thick / 2, Touchable = false });
            branch.Angle = angle;
            return branch;
        }
    }

    static Node Scarf(params IEnumerable<Node> with) => Group("scarf", 0, -150, 0, 0, [Group("round", 0, 0, 150, 60, new Shape { Color = Color.Red, Radius = 28, Touchable = false }), Group("end", 45, -75, 52, 140, new Shape { Color = Color.Red.Darker(.12f), Radius = 22, Touchable = false }), .. with]);

    public Node V1() => Story(
        ([("fox", "Hello, tree! It's spring. You have flowers!")],
            Page(Place.Meadow, Tree("spring", 300), Friend("fox", -1150).Walks(-330).Does(Pose.Wave, 2), Big("🐝", 760, 250, 120).Moves(500, 330, .6f, 2))),
        ([("fox", "It's hot in summer. But here it's cool. Thank you, tree!")],
            Page(Place.Meadow, Big("☀️", -450, 330, 280), Tree("summer", 200), Friend("fox", -130, Pose.Sit), Big("🍉", -380, -270, 170))),
        ([("fox", "It's autumn. Your leaves are red and yellow."), ("fox", "They are falling. Can I catch one?")],
            Page(new Backdrop(Place.Meadow, Mood.Evening), Tree("autumn", 300), Friend("fox", -330, Pose.Cheer), Big("🍁", 60, 260, 110).Moves(-300, 130, 1.4f, 2.2f), Big("🍂", 600, 240, 110).Moves(760, -290, .6f, 2.6f), Big("🍁", 420, 330, 110).Moves(90, -300, 2, 2.6f))),
        ([("fox", "It's winter. You have no leaves! Are you cold?")],
            Page(new Backdrop(Place.Snow, Mood.Snow), Tree("winter", 300), Friend("fox", -330, holds: "🧣"))),
        ([("fox", "Here you are. Take my scarf. Now you are warm.")],
            Page(new Backdrop(Place.Snow, Mood.Snow), Tree("winter", 300, Scarf().Comes(1.2f)), Friend("fox", -330, Pose.Point), Big("❤️", 300, 430, 120).Comes(2.4f))),
        ([("fox", "It's spring again! Can I have my scarf, please?"), ("🐦", "Tweet! No, you can't. This is our nest.")],
            Page(Place.Meadow, Tree("spring", 300, Scarf(Pic("🪺", 0, 30, 170), Pic("🐦", 90, 100, 120))), Friend("fox", -330, Pose.Think))))
        .Speaks("🐦", with: "mouse");

    public Node V2() => Song("mei", "ferry",
        ("Spring is warm, and flowers grow!", Page(Place.Meadow, Tree("spring", 430), Friend("mei", -430, Pose.Cheer), Big("🌷", -60, -250, 190))),
        ("Summer's hot, let's swim, hello!", Page(Place.Beach, Friend("mei", -330, Pose.Wave), Figure("🍦", 480, -90, 330), Figure("🐬", 120, 180, 230))),
        ("Autumn leaves fall down, down, down!", Page(new Backdrop(Place.Meadow, Mood.Evening), Tree("autumn", 430), Friend("mei", -330, Pose.Cheer), Figure("🍁", -700, 180, 170), Figure("🍂", 0, 300, 150))),
        ("Winter snow is all around!", Page(new Backdrop(Place.Snow, Mood.Snow), Friend("mei", -430, Pose.Cheer), Figure("⛄", 330, -80, 500))));

    public Node V3() => TellAndAsk(words);

    public Node V4() => Dialogue(
        ("bear", "Let's go swimming, Panda!", "🏊"),
        ("panda", "Now? It's winter, Bear!", "❄️"),
        ("bear", "Winter? I was asleep. What do we do in winter?", "🤔"),
        ("panda", "Let's make a snowman.", "⛄"),
        ("bear", "And in spring?", "🌸"),
        ("panda", "In spring the snowman goes swimming!", "💦"));

    public Node V5() => TapAndSee([.. words.Take(4)], Then.Vanishes);

    public Node V6() => NameThem(words);

    public Node V7() => ChooseTheWord(words);

    public Node V8() => ClosingCards(
        [("spring", "🌸"), ("summer", "🌻"), ("autumn", "🍁"), ("winter", "⛄"), ("scarf", "🧣"), ("sun", "☀️"), ("wind", "🍃"), ("nest", "🪺")],
        ("When do the trees have flowers?", "spring"), ("It's cold, and it snows. Which season is it?", "winter"), ("It's hot! Let's go swimming. Which season is it?", "summer"), ("The leaves are red, and they fall down.", "autumn"), ("Fox gives it to his tree. What is it?", "scarf"),
        ("It makes us warm, and it's in the sky.", "sun"), ("The birds live in it. What is it?", "nest"), ("Let's make a snowman! Which season is it?", "winter"), ("It's cool in autumn. Find autumn.", "autumn"), ("After winter comes …", "spring"));
}
