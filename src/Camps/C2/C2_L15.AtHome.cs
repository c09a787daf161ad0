using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// The weather is seen through windows, and everybody puts on what it needs.
public sealed partial class C2_L15
{
    /// <summary>Fox pulls one thing over the other, and gets rounder and rounder.</summary>
    static Node Round(Node fox, float round)
    {
        fox.Scale = new(round, 1);
        return fox;
    }

    static Node AtHome(Backdrop room, int side, string weather, Node fox, params IEnumerable<IPiece?> with) => View(room, 1.6f, side * 200, 60,
        [
            Stretched(Outside(weather), side * -400, 150, 980, 690),
            Box(side * -400, 150, 940, 660, 50, Color.Clear).Edged(44, "#FFF6E6"),
            Plank(side * -400, -200, 1020, 50),
            fox.At(side * 430, fox.Position.Y),
            .. with,
        ]).Bare(Furnishing.All | Furnishing.Window);

    static Node Fox(Pose pose, Clothes clothes, Sprite? hat = null) => Friend("fox", 0, pose, 1.4f, -500, wears: hat).Wears(clothes);

    const Clothes Summer = Clothes.Shorts, Rain = Summer | Clothes.Boots, Winter = Rain | Clothes.Coat | Clothes.Scarf | Clothes.Gloves;

    public Node V2() => Story(
        ([("fox", "Good morning! What's the weather like? It's sunny!"), ("fox", "I need my shorts.")],
            AtHome(new(Place.Bedroom), 1, "sunny", Fox(Pose.Point, Clothes.None).Wears(Summer, 3.4f).Does(Pose.Cheer, 3.4f),
                Friend("🐈", -640, Pose.Sleep, .8f, -180))),
        ([("fox surprised", "Oh! Now it's rainy. I need my boots.")],
            AtHome(new(Place.Kitchen), -1, "rainy", Round(Fox(Pose.Toes, Summer).Wears(Rain, 1.8f).Does(Pose.Point, 2.4f), 1.05f),
                // It was in one of them.
                Pic("🐸", -130, -360, 200).Comes(1.9f).Bobs(0, 150, 2.1f))),
        ([("fox", "And now it's windy! My cap, quick!")],
            AtHome(new(Place.LivingRoom), 1, "windy", Round(Fox(Pose.Point, Rain).Wears("🧢", 1.8f).Does(Pose.Head, 1.8f), 1.12f),
                Pic("🍃", -700, 200, 170).Floating().Moves(900, 60, .4f, 1.6f).Turns(-400, .4f, 1.6f))),
        ([("fox surprised", "It's snowy! Where is my coat?")],
            AtHome(new(Place.Bedroom, Mood.Evening), -1, "snowy", Round(Fox(Pose.Head, Rain, "🧢").Wears(Winter, 1.8f).Does(Pose.Shoulders, 1.8f), 1.3f))),
        ([("pip", "Hello, Fox! It's sunny again. Let's swim!"), ("fox tired", "Oh no! I'm so hot!")],
            View(new(Place.Beach), 1.3f, 200, 60,
                Pic("☀️", 560, 330, 330).Floating(),
                Friend("pip", 620, Pose.Wave, 1.3f, -460).Does(Pose.Clap, 3),
                // He is a ball by now.
                Group("ball", -1350, -60, 0, 0, Round(Friend("fox", 0, Pose.Wave, 1.25f, -390, wears: "🧢").Wears(Winter), 1.4f))
                    .Moves(-160, -60, .2f, 2.4f)
                    .Turns(-720, .2f, 2.4f)
                    .Sounds("fx:roll", .2f),
                Oval(-370, 160, 40, 60, "#8CCBFF", "#3D9BFF").Comes(3.4f).Moves(-390, -320, 3.6f, .8f),
                Oval(50, 190, 40, 60, "#8CCBFF", "#3D9BFF").Comes(3.8f).Moves(70, -320, 4, .8f))));

    public Node V5()
    {
        (string Weather, string Reply)[] days =
        [
            ("sunny", "Yes! It's sunny. Let's play!"),
            ("rainy", "Yes! It's rainy. Drip, drop!"),
            ("windy", "Yes! It's windy. Fly, kite, fly!"),
            ("snowy", "Yes! It's snowy. Hello, snowman!"),
            ("cloudy", "Yes! It's cloudy."),
        ];
        (int Day, string Line)[] seen =
        [
            (1, "Look out of the window! What's the weather like?"),
            (2, "My kite can fly today! What's the weather like?"),
            (0, "And now? Let's go to the beach!"),
            (3, "Who is that at the window? It's white!"),
            (4, "I can't see the sun. What's the weather like?"),
        ];
        var view = new Picture(Outside("rainy")) { Touchable = false, KeepAspect = false };
        var part = new C2_L15_V5
        {
            img = view,
            sprites = [.. seen.Select(s => (Sprite)Outside(days[s.Day].Weather)), Outside("rainbow")],
            cards = [.. days.Select(d => new Card
            {
                _identifier = d.Weather,
                _sprite = Words.First(w => w.Text == d.Weather).Picture,
                _rightdescription = d.Reply,
                _rightaudio = Spoken(d.Reply),
            })],
            cardTransList = [.. days.Select((d, i) => CardNode(d.Weather, 235, 235, 195 + (i - 2) * 262, -225))],
            problems = [.. seen.Select(s => Ask(s.Line, days[s.Day].Weather))],
        };
        return Scene(part,
        [
            new Backdrop(Place.LivingRoom),
            new Node("view") { Size = new(World.Width, 900), Position = new(0, 120), With = { view } },
            Box(0, 120, 1900, 900, 40, Color.Clear).Edged(44, "#FFF6E6"),
            Plank(0, -400, 2000, 130),
            Near("curtain", -860, 130, 980),
            Near("curtain", 900, 130, 980).Mirrored(),
            Host(),
            .. part.cardTransList,
        ]);
    }

    static Node Falling(Sprite thing, int i, float right = 0) => Pic(thing, (i * .618f % 1 - .5f) * 190, -40, 64)
        .Comes(i * .12f)
        .Moves((i * .618f % 1 - .5f) * 190 + right, right > 0 ? 60 : -330, i * .12f, 1)
        .Leaves(1 + i * .12f);

    // What each picture does when its word has arrived.
    static Node Alive(string weather) => Group("alive", 0, 0, 0, 0, weather switch
    {
        "sunny" => [Pic("☀️", 0, 0, 176).Turns(180, 0, 1.6f).Grows(1.7f, 0, .7f).Grows(1, .8f, .7f)],
        "rainy" => Enumerable.Range(0, 9).Select(i => Falling("💧", i)),
        "windy" => Enumerable.Range(0, 8).Select(i => Falling("🍃", i, 420)),
        "cloudy" => [Pic("☁️", 0, 0, 176).Bobs(-150, 30, 0, .8f), Pic("☁️", 0, 0, 176).Bobs(150, -20, 0, .8f)],
        _ => Enumerable.Range(0, 9).Select(i => Falling("❄️", i)),
    });

    // Words fly under their pictures, and Fox gets a white hat of snow.
    public Node V6()
    {
        var part = new C2_L15_V6();
        Word[] written = [.. Words[..5].Select(w => w with { Question = $"{w.Sentence} {FindTheWord(w.Text)}." })];
        var scene = By(part, () => TapAndSee(written, Then.FliesHome)).In(Mood.Snow | Mood.Evening);
        part.alive = [.. written.Select(w => Later(Alive(w.Text).At(scene[$"picture of {w.Text}"].Position.X, 245)))];
        part.alive[4].Add(Group("hat of snow", -730 - part.alive[4].Position.X, 0, 0, 0,
            Oval(0, -40, 210, 80, Color.White, "#DCEBF9"),
            Oval(-20, 0, 130, 70, Color.White)).Comes(1));
        foreach (var weather in part.alive) scene.Add(weather);
        return scene;
    }

    public Node V7()
    {
        (string Clothes, Sprite Picture, string Weather, string Line)[] days =
        [
            ("coat", "🧥", "snowy", "It's cold. Put on your coat!"),
            ("boots", "👢", "rainy", "It's rainy, and my feet are wet!"),
            ("shorts", "🩳", "sunny", "It's hot! My long trousers are too warm!"),
            ("cap", "🧢", "windy", "It's windy, and my head is cold!"),
            ("gloves", "🧤", "snowy", "Brrr! I have snow in my hands!"),
            ("umbrella", "☂️", "rainy", "It's rainy again. Open it, quick!"),
        ];
        var weather = new Picture(Outside(days[0].Weather)) { Touchable = false, KeepAspect = false };
        var part = new C2_L15_V7
        {
            img = weather,
            sprites = [.. days.Select(d => (Sprite)Outside(d.Weather)), Outside("rainbow")],
            you_are_right = Spoken("You are right!"),
            cards = [.. days.Select(d => new Card { _identifier = d.Clothes, _sprite = d.Picture })],
            problems = [.. days.Skip(1).Select(d => Ask(d.Line, d.Clothes))],
            owl = Friend("owl", -290, Pose.Point, 1.1f),
        };
        int[] hooks = [3, 0, 5, 2, 4, 1];
        part.cardTransList = [.. days.Select((d, i) => CardNode(d.Clothes, 290, 290, 80 + hooks[i] % 3 * 320, hooks[i] < 3 ? 260 : -75))];
        return WithTutorial(Scene(part,
        [
            new Backdrop(Place.Bedroom, Mood.Evening),
            Panel("wardrobe", 400, 92, 1010, 730, "#C98E5C", Panel("inside", 0, 0, 950, 670, "#9A6844")),
            Panel("window", -640, 190, 560, 380, Color.White, new Node("picture") { With = { weather } }.Fill(2)),
            part.owl,
            .. part.cardTransList,
        ]), days[0].Line, "coat");
    }
}
