namespace Kestova.Camps;

/// <summary>A seed waits for rain and sun, and a slow snail passes each day.</summary>
public sealed class C2_L23 : Lesson
{
    public override (string Title, string Emoji) Cover => ("The little seed", "🌻");

    public override Place[] Places => [Place.Garden, Place.Garden, Place.Meadow, Place.Garden, Place.Hills, Place.Farm, Place.Library, Place.Garden];

    public override string[] Hosts => ["grandpa", "mei", "snail", "jun", "pip", "panda", "owl", "grandpa"];

    static Node Stage(params IEnumerable<IPiece?> with) => Group("thing", 0, 0, World.Width, World.Height, with);

    public Node V1()
    {
        var part = new C2_L23_V1();
        string[][] chapters =
        [
            ["Good morning, garden! It's spring.", "Hello, sun! You are so warm.", "And hello, little birds!"],
            ["I have a little seed for you.", "Down it goes, into the ground.", "Sleep well, little seed!"],
            ["Drip, drop! Here comes the rain.", "Do you like rain, little seed?", "Yes! Look, it's a green leaf!"],
        ];
        part.contentList = [.. chapters.SelectMany(c => c)];
        part.clipList = Spoken(chapters.Select(c => string.Join(" ", c)), "grandpa");
        var scene = On(Place.Garden, Scene(part,
            Group("chapter", 0, 0, World.Width, World.Height,
                Stage(Friend("grandpa", -1100).Walks(-480).Does(Pose.Wave, 1.6f)),
                Stage(Big("🌞", 60, 310, 330)),
                Stage(Pic("🐦", 1100, 420, 150).Moves(420, 190, 0, 1), Pic("🐦", 1250, 300, 150).Moves(660, 260, .3f, 1))),
            Group("chapter", 0, 0, World.Width, World.Height,
                Stage(Friend("grandpa", -480, Pose.Point), Big("🌰", 150, 110, 300).Leaves(2)),
                Stage(Pic("🌰", 150, 110, 110).Moves(150, -345, 0, 1.1f).Leaves(1.2f).Sounds("fx:pop", 1.2f), Pill("earth", 150, -350, 300, 70, "#9A6844")),
                Stage(Big("💤", 290, -170, 200))),
            Group("chapter", 0, 0, World.Width, World.Height,
                Page(new Backdrop(Place.Garden, Mood.Rain), Friend("grandpa", -480, holds: "☂️"), Pill("earth", 150, -350, 300, 70, "#9A6844")),
                Stage(Big("💧", 150, 60, 200), Big("❓", 400, 230, 200)),
                Stage(Pic("🌱", 150, -240, 240).Comes(.2f), Pic("✨", 330, -110, 150).Comes(.6f)))));
        // Until it begins, only the first thing is there.
        foreach (var later in scene.Children.Skip(1).Concat(scene[0].Children.Skip(1))) later.Hide();
        return scene;
    }

    static Node Picture(params IEnumerable<IPiece?> with) => Later(Group("picture", 0, 0, World.Width, World.Height, with));

    static Node Earth(float x = 0) => Pill("earth", x, -340, 420, 90, "#9A6844");

    public Node V2()
    {
        string[] lines = ["Look, a little seed!", "Sh! It sleeps.", "Now it rains.", "Now it's sunny.", "Grow, seed, grow!", "It has a leaf.", "It's very tall!", "It's a sunflower!"];
        var part = new C2_L23_V2 { isTutorial = true, contentList = lines, clipList = [Spoken(string.Join(" ", lines), "mei"), .. lines.Skip(1).Select(_ => (Clip?)null)] };
        var main = Named("Main", Group("", 0, 0, World.Width, World.Height,
            Picture(Friend("mei", -560, Pose.Point), Big("🌰", 0, -60, 300)),
            Picture(Friend("mei", -560, Pose.Think), Earth(), Big("💤", 60, -130, 260)),
            Picture(Friend("mei", -560, holds: "☂️"), Earth(), Big("🌧️", 0, 260, 420)),
            Picture(Friend("mei", -560, Pose.Wave), Earth(), Big("🌞", 0, 250, 420)),
            Picture(Friend("mei", -560, Pose.Cheer), Earth(), Big("🌞", 520, 330, 230), Pic("🌱", 0, -250, 140).Comes(.4f)),
            Picture(Friend("mei", -560, Pose.Point), Earth(), Pic("🌱", 0, -200, 270)),
            Picture(Friend("mei", -560, Pose.Cheer), Earth(), Pic("🌿", 0, -190, 290).Moves(0, -90, 0, 1.3f).Grows(1.7f, 0, 1.3f)),
            Picture(Friend("mei", -560, Pose.Cheer), Earth(), Big("🌻", 0, 60, 740))));
        return YesOrNo(part, [main],
            ("🌰", "The seed is big.", false, "It's a little seed."),
            ("🌧️", "The seed likes rain.", true, "It loves rain and sun."),
            ("🌱", "Now it's a blue leaf.", false, "It's a green leaf."),
            ("🌻", "It's a sunflower.", true, "It's a big sunflower."));
    }

    public Node V3()
    {
        (string Who, string Line)[] story =
        [
            ("snail", "I'm Snail. I'm very slow."), ("snail", "I see the little seed every day."), ("snail", "Good morning, seed! Grow, grow!"), ("snail", "Oh, it's green! Good morning, leaf!"),
            ("snail", "Today the sun is so hot, and I'm so tired."), ("snail", "What is this? It's a big sunflower!"), ("snail", "It's you, my little seed! Good night."),
        ];
        var part = new C2_L23_V3 { isTutorial = true, _splitindex = 3, noBtnSprite = "👎", contentList = [.. story.Select(s => s.Line)], clipList = [.. story.Select(s => (Clip?)Spoken(s.Line, s.Who))] };
        Node Snail(float from, float to, float size = 1.3f) => Friend("snail", from, size: size).Moves(to, Ground, .2f, 4);
        var main = Named("Main", Group("", 0, 0, World.Width, World.Height,
            Picture(Snail(-760, -420, 1.7f), Big("🐇", 900, -230, 260).Moves(-1200, -230, 1.4f, 1.2f)),
            Picture(Snail(-760, -300), Earth(240), Pic("🌰", 240, -290, 120)),
            Picture(Snail(-500, -160), Earth(240), Pic("🌰", 240, -290, 120), Big("🌧️", 240, 260, 330)),
            Picture(Snail(-500, -160), Earth(240), Pic("🌱", 240, -230, 230).Comes(.5f), Big("🌞", 600, 320, 230)),
            Picture(Snail(-860, -640), Big("🌞", 240, 220, 520)),
            Picture(Snail(-640, -330), Earth(240), Big("🌻", 240, 60, 740)),
            Picture(Earth(240), Pic("🌻", 240, 60, 740), Friend("snail", -60, size: 1.3f), Big("💤", -170, 170, 200))));
        var scene = YesOrNo(part, [main],
            ("❓", "A rabbit says good morning to the seed.", false, "It's the snail!"),
            ("🌱", "She says good morning to the leaf.", true, "Good morning, leaf!"),
            ("🥵", "It rains, and the snail is tired.", false, "It's hot. Look at the sun!"),
            ("💤", "She sleeps under a sunflower.", true, "Good night, Snail!"));
        // What the No stands for.
        Sprite[] instead = ["🐌", "🐈", "🌞", "🌳"];
        foreach (var (statement, picture) in part._twoStateList.Zip(instead)) statement.correctAnswerSprite = picture;
        return scene;
    }

    public Node V4()
    {
        const string line = "How does a sunflower grow? Listen, and tap everything in the garden!";
        return Instructed.Outside(new C2_L23_V4 { initStr = line, initClip = Spoken(line) }, Place.Garden,
            [("seed", "🌰", -640, -190, 190), ("sun", "🌞", -560, 270, 270), ("rain", "🌧️", 60, 290, 270), ("leaf", "🌱", -220, -170, 220), ("snail", "🐌", 210, -180, 230), ("sunflower", "🌻", 660, 30, 480)],
            ("First there is a little seed.", "seed"), ("It needs rain.", "rain"), ("And it needs the sun.", "sun"), ("It grows! Now it's small and green.", "leaf"), ("Who is slow and says good morning every day?", "snail"), ("Look up! It's a sunflower!", "sunflower"));
    }

    public Node V5() => YourAnswer(("Yes, I do!", "😍"), ("A little.", "🙂"), ("No, I don't!", "🙅🏻"),
        ("Do you like rain?", "🌧️", "Me, too! I jump in the water. Splash!", "I like it when I have my boots.", "Then take my umbrella!"),
        ("Do you like snails?", "🐌", "Snail says: I like you, too!", "They are very slow, but very nice.", "Oh! Snail has a kiss for you."),
        ("Do you like hot days?", "🌞", "Great! Put on your sun hat.", "Let's sit under a tree.", "Then here is some ice cream!"),
        ("Do you like sunflowers?", "🌻", "Here you are! This one is for you.", "The birds love them. Yum, seeds!", "Good. Then I eat the seeds!"));

    public Node V6() => TouchAndCount(("seed", "🌰", 5), ("snail", "🐌", 3), ("sunflower", "🌻", 4));

    public Node V7() => MatchThem([new("seed", "🌰", "It's a seed.", ""), new("grow", "🌱", "Grow, grow!", ""), new("sun", "🌞", "Hello, sun!", ""), new("slow", "🐌", "I'm slow.", ""), new("sunflower", "🌻", "It's a sunflower.", "")]);

    public Node V8() => ClosingCards(
        [("seed", "🌰"), ("rain", "🌧️"), ("sun", "🌞"), ("grow", "🌱"), ("sunflower", "🌻"), ("snail", "🐌"), ("rabbit", "🐇"), ("grandpa", "👴🏻")],
        ("It's a seed. Where is it?", "seed"), ("Grow, little leaf, grow!", "grow"), ("Who is very slow?", "snail"), ("It's so hot! Find the sun.", "sun"), ("Drip, drop! Do you like rain?", "rain"),
        ("It's big and yellow, and it has a green leaf.", "sunflower"), ("Who isn't slow? Who hops?", "rabbit"), ("Who puts the seed into the ground?", "grandpa"), ("The snail sleeps under it. What is it?", "sunflower"), ("It's little, and it sleeps in the ground.", "seed"));
}
