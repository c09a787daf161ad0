namespace Kestova.Camps;

/// <summary>What's the weather? Fox has something to wear for all of it.</summary>
public sealed class C2_L15 : Lesson
{
    public override (string Title, string Emoji) Cover => ("What's the weather?", "🌦️");

    public override Place[] Places => [Place.Hills, Place.LivingRoom, Place.Desert, Place.Mountains, Place.LivingRoom, Place.SchoolYard, Place.Bedroom, Place.Meadow];

    public override string[] Hosts => ["pip", "fox", "mouse", "owl"];

    static readonly Word[] words =
    [
        new("sunny", "☀️", "It's sunny.", ""), new("rainy", "🌧️", "It's rainy.", ""), new("windy", "🌬️", "It's windy.", ""), new("cloudy", "☁️", "It's cloudy.", ""),
        new("snowy", "🌨️", "It's snowy.", ""), new("hot", "🥵", "It's hot!", ""), new("cold", "🥶", "It's cold!", ""),
    ];

    static Node Heard(Clip sound, Backdrop weather, params IEnumerable<IPiece?> with)
    {
        var page = Page(weather, with);
        page.Add(new Speaker { Clip = sound, Volume = .8f });
        return page;
    }

    static Node Blown(Sprite thing, float y, float at) => Pic(thing, -1060, y, 140).Moves(1100, y + 90, at, 2.6f).Turns(-500, at, 2.6f);

    public Node V1()
    {
        var part = new C2_L15_V1();
        Tell(part, "What's the weather? It's sunny!", "Now it's cloudy.", "It's rainy! Where is my umbrella?", "It's windy! Hold on to your hat!", "Look! It's snowy!", "Brrr! It's cold.", "And here? Oh, it's hot!");
        return Scene(part,
            Heard("fx:birds", new(Place.Hills), Big("☀️", 420, 270, 330), Friend("pip", -420, Pose.Cheer, 1.1f), Big("🌷", 120, -270, 170), Big("🌷", 640, -280, 150)),
            Heard("fx:wind", new(Place.Hills), Big("☁️", -560, 310, 330), Big("☁️", 0, 270, 440), Big("☁️", 560, 320, 350), Friend("pip", -420, Pose.Think, 1.1f)),
            Heard("fx:rain", new(Place.Hills, Mood.Rain), Big("🌧️", 420, 290, 400), Friend("pip", -420, Pose.Cheer, 1.1f).Gets("☂️", 2), Big("🐸", 470, -260, 210)),
            Heard("fx:wind", new(Place.Hills), Big("🌬️", -770, 170, 330), Blown("🍃", 140, .4f), Blown("🍂", 0, 1), Blown("🎩", 240, 1.8f), Blown("🍃", -90, 2.4f), Friend("pip", -250, Pose.Head, 1.1f)),
            Heard("tune@bell:E5:0.25 E5:0.25 E5:0.5 E5:0.25 E5:0.25 E5:0.5 E5:0.25 G5:0.25 C5:0.35 D5:0.15 E5:1", new(Place.Snow, Mood.Snow), Friend("pip", -420, Pose.Cheer, 1.1f), Big("⛄", 380, -110, 460)),
            Heard("tune@xylophone:A5:0.07 A5:0.07 A5:0.07 A5:0.07 A5:0.07 A5:0.07 -:0.3 A5:0.07 A5:0.07 A5:0.07 A5:0.07 A5:0.07 A5:0.07", new(Place.Snow, Mood.Snow), Big("🥶", 330, 110, 470), Friend("pip", -420, Pose.Shoulders, 1.1f)),
            Heard("fx:birds", new(Place.Desert), Big("🥵", 330, 110, 470), Big("☀️", 760, 340, 240), Friend("pip", -420, Pose.Think, 1.1f)));
    }

    /// <summary>A large window with some weather behind it.</summary>
    static Node Window(float x, float y, float width, float height, Mood mood, params IEnumerable<Node> sky) => Panel("window", x, y, width, height, Color.White,
        Group("view", 0, 0, width - 56, height - 56, [new Mask { Radius = 30 }, new Node("land") { With = { new Backdrop(mood == Mood.Snow ? Place.Snow : Place.Hills, mood) } }.Fill(), .. sky]),
        Group("bar", 0, 0, 18, height - 40, new Shape()));

    /// <summary>Fox with all that he has put on.</summary>
    static Node Dressed(float x, Pose pose, params string[] clothes)
    {
        var fox = Group("dressed fox", x, Ground, 0, 0, Friend("fox", 0, pose, 1.15f, 0, wears: clothes.Contains("cap") ? "🧢" : null));
        (string Name, Sprite Picture, float X, float Y, float Size)[] all = [("shorts", "🩳", 0, 92, 190), ("boots", "👢", -62, 30, 125), ("boots", "👢", 52, 30, 125), ("coat", "🧥", 0, 240, 420), ("scarf", "🧣", 14, 290, 220)];
        foreach (var (name, picture, at, y, size) in all)
            if (clothes.Contains(name)) fox.Add(Pic(picture, at, y, size));
        return fox;
    }

    public Node V2() => Story(
        ([("fox", "Good morning! What's the weather? It's sunny!"), ("fox", "I put on my shorts.")],
            Page(Place.LivingRoom, Window(330, 150, 760, 560, Mood.Day, Pic("☀️", 170, 110, 190)), Dressed(-480, Pose.Cheer, "shorts"))),
        ([("fox", "Oh! Now it's rainy. I put on my boots.")],
            Page(Place.LivingRoom, Window(330, 150, 760, 560, Mood.Rain, Pic("🌧️", 170, 120, 230)), Dressed(-480, Pose.Point, "shorts", "boots"))),
        ([("fox", "And now it's windy! My cap, quick!")],
            Page(Place.LivingRoom, Window(330, 150, 760, 560, Mood.Day, Pic("🌬️", -215, 110, 210), Pic("🍃", -130, 60, 90).Moves(420, -60, .5f, 2)), Dressed(-480, Pose.Head, "shorts", "boots", "cap"))),
        ([("fox", "Snow? It's snowy! Where are my coat and my scarf?")],
            Page(Place.LivingRoom, Window(330, 150, 760, 560, Mood.Snow, Pic("🌨️", 170, 120, 230)), Dressed(-480, Pose.Think, "shorts", "boots", "cap", "coat", "scarf"))),
        ([("pip", "Hello, Fox! It's sunny again. Let's swim!"), ("fox", "Oh no! I'm so hot!")],
            Page(Place.Beach, Big("☀️", 560, 330, 260), Dressed(-330, Pose.Cheer, "shorts", "boots", "cap", "coat", "scarf"), Friend("pip", 420, Pose.Wave, 1.1f), Big("💦", -560, 220, 150).Comes(3.5f))));

    public Node V3() => Story(
        ([("🐵", "Hello, Rabbit! This is Monkey. What's the weather?"), ("rabbit", "It's snowy, and it's very cold! Brrr!")],
            C2_L10.Call(C2_L10.OnPhone("🐵"), Place.Jungle, C2_L10.OnPhone("rabbit"), Place.Snow)),
        ([("rabbit", "And you? What's the weather?"), ("🐵", "It's sunny and hot!")],
            C2_L10.Call(C2_L10.OnPhone("🐵"), Place.Jungle, Friend("rabbit", 0, Pose.Think, 1.2f), Place.Snow)),
        ([("rabbit", "Do you like hot days?"), ("🐵", "No, I don't. I like snow!")],
            C2_L10.Call(Friend("🐵", 0, Pose.Think, 1.2f), Place.Jungle, C2_L10.OnPhone("rabbit"), Place.Snow)),
        ([("rabbit", "And I like the sun! I have an idea …"), ("🐵", "Me, too! Goodbye!")],
            C2_L10.Call(Friend("🐵", 0, Pose.Cheer, 1.2f), Place.Jungle, Friend("rabbit", 0, Pose.Cheer, 1.2f), Place.Snow)),
        ([("🐵", "Hooray! I love the snow!"), ("rabbit", "Mmm! I love the sun!")],
            C2_L10.Call(Friend("🐵", 0, Pose.Cheer, 1.2f, wears: "🧢", holds: "⛄"), Place.Snow, Friend("rabbit", 0, Pose.Hold, 1.2f, holds: "🍉"), Place.Jungle)));

    // A bird flies from weather to weather, and the child shows it the way.
    public Node V4() => Tour("🐦",
    [
        new("sunny", "☀️", "", "Fly, little bird! Where is it sunny?"), new("windy", "🌬️", "", "Where is it windy?"), new("snowy", "🌨️", "", "Where is it snowy?"), new("rainy", "🌧️", "", "Where is it rainy?"), new("cloudy", "☁️", "", "It's not rainy and not sunny. Where is it cloudy?"),
    ], asks: true);

    public Node V5()
    {
        (string Weather, Sprite Seen, string Reply)[] days = [("sunny", "🏖️", "Yes! It's sunny. Let's play!"), ("rainy", "☔", "Yes! It's rainy. Drip, drop!"), ("windy", "🪁", "Yes! It's windy. Fly, kite, fly!"), ("snowy", "☃️", "Yes! It's snowy. Hello, snowman!"), ("cloudy", "🌥️", "Yes! It's cloudy.")];
        int[] order = [1, 2, 0, 3, 4];
        var view = new Picture(days[order[0]].Seen) { Touchable = false };
        var part = new C2_L15_V5
        {
            img = view, sprites = [.. order.Select(i => days[i].Seen), "🌈"],
            cards = [.. days.Select(d => new Card { _identifier = d.Weather, _sprite = words.First(w => w.Text == d.Weather).Picture, _rightdescription = d.Reply, _rightaudio = Spoken(d.Reply) })],
            cardTransList = [.. days.Select((d, i) => CardNode(d.Weather, 235, 235, 195 + (i - 2) * 262, -215))],
            problems = [.. order.Select((day, i) => Ask(i % 2 == 0 ? "Look out of the window! What's the weather?" : "And now? What's the weather?", days[day].Weather))],
        };
        var window = Window(195, 185, 780, 520, Mood.Day);
        window["view"].Add(new Node("seen") { Size = new(400, 400), With = { view } });
        window["bar"].Hide();
        return Scene(part, [new Backdrop(Place.LivingRoom), window, Host(), .. part.cardTransList]);
    }

    // Words fly under their pictures.
    public Node V6() => TapAndSee([.. words[..5].Select(w => w with { Question = $"{w.Sentence} Find the word {Marked(w.Text)}." })], Then.FliesHome);

    public Node V7()
    {
        (string Clothes, Sprite Picture, Sprite Weather, string Line)[] days =
        [
            ("coat", "🧥", "🌨️", "It's snowy, and it's very, very cold. Put on your coat!"),
            ("boots", "👢", "🌧️", "It's rainy. My feet are wet! What do I put on?"),
            ("shorts", "🩳", "☀️", "It's hot. My long trousers are too warm! What do I put on?"),
            ("cap", "🧢", "🌬️", "It's windy. My head is cold! What do I put on?"),
            ("gloves", "🧤", "⛄", "I have snow in my hands. Brrr! What do I put on?"),
            ("umbrella", "☂️", "🌧️", "It's rainy again! Hold it up, and your hair is dry."),
        ];
        var weather = new Picture(days[0].Weather) { Touchable = false };
        var part = new C2_L15_V7
        {
            img = weather, sprites = [.. days.Select(d => d.Weather), "🌈"], you_are_right = Spoken("You are right!"),
            cards = [.. days.Select(d => new Card { _identifier = d.Clothes, _sprite = d.Picture })],
            problems = [.. days.Skip(1).Select(d => Ask(d.Line, d.Clothes))],
        };
        int[] hooks = [3, 0, 5, 2, 4, 1];
        part.cardTransList = [.. days.Select((d, i) => CardNode(d.Clothes, 290, 290, 60 + hooks[i] % 3 * 320, hooks[i] < 3 ? 260 : -75))];
        var scene = WithTutorial(Scene(part, [new Backdrop(Place.Bedroom), Panel("wardrobe", 380, 92, 1010, 730, "#C98E5C", Panel("inside", 0, 0, 950, 670, "#9A6844")), Panel("weather", -480, 250, 420, 360, "#8FD3FF", new Node("picture") { With = { weather } }.Fill(40)), Friend("owl", -480, Pose.Point, .74f), .. part.cardTransList]), days[0].Line, "coat");
        return scene;
    }

    public Node V8() => ClosingCards([.. words.Select(w => (w.Text, w.Picture))],
        ("Drip, drop! What's the weather?", "rainy"),
        ("My kite flies up and up! It's …", "windy"),
        ("Brrr! Put on your coat! I'm so …", "cold"),
        ("The sky is blue. It's …", "sunny"),
        ("Look, a snowman! It's …", "snowy"),
        ("I don't see the sun. The sky is grey and white. It's …", "cloudy"),
        ("Water, please! I'm so …", "hot"),
        ("Find the weather for an umbrella.", "rainy"),
        ("The wind takes my hat! It's …", "windy"),
        ("Everything is white! It's …", "snowy"));
}
