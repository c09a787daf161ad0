using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Pip goes out in all weather; a bird flies through it, and in the end it all stands in a shop window.
public sealed partial class C2_L15
{
    static Node Heard(Clip sound, Node page)
    {
        page.Add(new Speaker { Clip = sound, Volume = .8f });
        return page;
    }

    public Node V1()
    {
        var part = new C2_L15_V1();
        Tell(part,
            "What's the weather like? It's sunny!",
            "Now it's cloudy.",
            "It's rainy! Where is my umbrella?",
            "It's windy! Hold on to your hat!",
            "Look! It's snowy!",
            "Brrr! It's cold.",
            "And here? Oh, it's hot!");
        return Scene(part,
            Heard("fx:birds", AmongSunflowers()),
            Heard("fx:wind", CloudsLikeSheep()),
            Heard("fx:rain", TheFrogHasIt()),
            Heard("fx:wind", LikeAFlag()),
            Heard("tune@bell:E5:0.25 E5:0.25 E5:0.5 E5:0.25 E5:0.25 E5:0.5 E5:0.25 G5:0.25 C5:0.35 D5:0.15 E5:1", TheSnowmansNose()),
            Heard("tune@xylophone:A5:0.07 A5:0.07 A5:0.07 A5:0.07 A5:0.07 A5:0.07 -:0.3 A5:0.07 A5:0.07 A5:0.07 A5:0.07 A5:0.07 A5:0.07", InTheIce()),
            Heard("fx:birds", OnHotSand()));
    }

    // She is as yellow as they are.
    static Node AmongSunflowers() => View(new(Place.Meadow), 1.4f, 0, -60,
        Pic("☀️", 560, 330, 480).Floating().Turns(60, 0, 6),
        Pic("🌻", -640, -120, 760).Floating().Wobbles(5, .4f),
        Friend("pip", -180, Pose.Dance, 1.4f, -480).Feels(Feeling.Happy),
        Pic("🌻", 260, -170, 700).Floating().Wobbles(5, .8f),
        Pic("🌻", 760, -260, 560).Floating().Wobbles(5, 1.2f));

    static Node CloudsLikeSheep() => View(new(Place.Hills), 1.5f, 200, -100,
        Pic("☁️", -1500, 330, 800).Floating().Moves(-560, 330, 0, 1),
        Pic("☁️", 1500, 360, 900).Floating().Moves(640, 360, 0, 1.2f),
        Pic("☁️", 0, 900, 900).Floating().Moves(60, 330, 0, 1.2f),
        Friend("🐑", 60, Pose.Stand, .95f, -330),
        Friend("🐑", 620, Pose.Sleep, 1.3f, -420),
        Friend("pip", -520, Pose.PointUp, 1.4f, -540).Looks(6, 8));

    static Node TheFrogHasIt() => View(new(Place.Meadow, Mood.Rain), 1.5f, -200, 60,
        Oval(400, -380, 820, 200, "#A9D3F5", "#6FA6DC"),
        Friend("🐸", 400, Pose.Cheer, 1, -370, wears: "☂️"),
        Friend("pip", -430, Pose.Think, 1.45f, -560).Feels(Feeling.Worried).Looks(-8, 0).Does(Pose.Point, 2.4f).Feels(Feeling.Surprised, 2.4f).Looks(8, 0, 2.4f));

    static Node Blown(Sprite thing, float y, float at) => Pic(thing, -1060, y, 190).Floating().Moves(1100, y + 90, at, 2.6f).Turns(-500, at, 2.6f);

    // She holds on to the tree; her hat has nothing to hold on to.
    static Node LikeAFlag() => View(new(Place.Hills), 1.4f, 300, 60,
        Pic("tree in the wind", -430, -60, 900).Floating().Wobbles(4, .6f, .5f).Wobbles(4, 2, .5f),
        Friend("pip", 480, Pose.Cheer, 1.1f, -40).Turned(76).Floating().Feels(Feeling.Surprised).Bobs(0, 50, .4f, .4f).Bobs(0, 50, 1.3f, .4f),
        Pic("🎩", 420, 330, 260).Floating().Moves(800, 400, .4f, 2).Turns(-60, .4f, 2),
        Blown("🍃", 240, .4f),
        Blown("🍂", -160, 1),
        Blown("🍃", -290, 2));

    static Node TheSnowmansNose() => View(new(Place.Snow, Mood.Snow), 1.4f, 100, 60,
        Pic("snowman gasps", 360, -60, 860),
        Friend("pip", -420, Pose.Eat, 1.45f, -520, "🥕").FacingRight().Feels(Feeling.Yummy),
        Pic("snowdrift", 100, -430, 1500).Floating());

    // Somebody else finds it just right.
    static Node InTheIce() => View(new(Place.Snow, Mood.Snow | Mood.Evening), 1.6f, -300, 60,
        Friend("pip", -120, Pose.Shoulders, 1.3f, -440).Feels(Feeling.Scared).Wears(Clothes.Scarf).Trembles(.3f).Trembles(1.2f).Trembles(2.1f),
        Box(-120, -60, 700, 800, 70, "#D3EEFF50", "#5FA9EC6A"),
        Box(-330, 130, 60, 300, 30, "#FFFFFFA0"),
        Friend("🐧", 560, Pose.Hold, 1.3f, -430, "🍦").Feels(Feeling.Yummy));

    // Hop, hop: the sand burns.
    static Node Hopping(Node pip) => Enumerable.Range(0, 12).Aggregate(pip, (p, i) => p.Bobs(i % 2 == 0 ? -40 : 40, 90, .4f + i * .5f, .22f));

    static Node Drips(float x, float at) => Oval(x, 160, 34, 52, "#8CCBFF", "#3D9BFF").Comes(at).Moves(x, -330, at, .8f).Leaves(at + .8f);

    static Node OnHotSand() => View(new(Place.Desert), 1.5f, 200, 60,
        Pic("☀️", -300, 260, 560).Floating().Turns(60, 0, 6),
        Friend("🐪", 620, Pose.Sit, 1.2f, -420),
        Hopping(Friend("pip", -160, Pose.Run, 1.35f, -430).Feels(Feeling.Tired)),
        Drips(-260, .6f),
        Drips(-40, 1.3f),
        Drips(-210, 2.2f));

    /// <summary>A part of the world with its own weather.</summary>
    static Node Land(string weather, float x, float width, params IEnumerable<Node> things) => Group($"{weather} land", x, 0, width, World.Height,
        [new Mask(), Landscape(Where(weather), 1.1f, 0, -40), .. things]);

    // Five lands, each with its own weather. A bird flies from one to the next, and the child shows it the way.
    public Node V4()
    {
        const float width = 384;
        (string Weather, string Line, Node[] Things, Node Does)[] lands =
        [
            ("sunny", "Fly, little bird! Where is it sunny?", [Pic("☀️", 0, 250, 260)], Pic("⛱️", 40, 10, 290)),
            ("windy", "Where is it windy?", [Pic("tree in the wind", 20, 80, 380).Wobbles(4, .3f, .5f), Pic("🍂", 120, 330, 110)], Pic("branch", 0, -140, 260)),
            ("snowy", "Where is it snowy?",
                [Pic("☁️", 0, 290, 360), .. Weather.Flakes(340, 190), Pic("⛄", 95, -95, 210)],
                Pic("woolly-hat", -30, 95, 130)),
            ("rainy", "Where is it rainy?", [Pic("☁️", 0, 290, 370), .. Weather.Rain(340, 180)], Pic("☂️", 0, 90, 270)),
            ("cloudy", "It's not rainy and not sunny. Where is it cloudy?",
                [Pic("☁️", -90, 340, 330), Pic("☁️", 90, 240, 340), Pic("☁️", -60, 110, 320)],
                Pic("🔭", -110, -70, 150)),
        ];
        int[] order = [0, 3, 1, 4, 2];
        var part = new IntroWay { problems = [.. order.Select(i => Ask(lands[i].Line, lands[i].Weather))], roll = Pic("🐦", -830, 390, 180) };
        part.roll.Pivot = new(.5f, 0);
        Node[] stops = [.. lands.Select((land, i) =>
        {
            var stop = Group(land.Weather, (i - 2) * width, -155, width, World.Height,
                new Shape { Color = Color.Clear },
                Later("right", Group("right", 0, 0, 0, 0, land.Does.Comes(1))),
                WrongSign(220)).Calls(part.onCardBtnClick);
            // The bird lands on the ground.
            stop.Pivot = new(.5f, .5f - 155 / World.Height);
            return stop;
        })];
        return On(Place.Mountains, Scene(part,
        [
            .. lands.Select((land, i) => Land(land.Weather, (i - 2) * width, width, land.Things)),
            .. new[] { -1.5f, -.5f, .5f, 1.5f }.Select(edge => Box(edge * width, 0, 14, World.Height, 0, Color.White)),
            .. stops,
            part.roll,
        ]));
    }

    const float GlobeSize = 280;

    /// <summary>A glass ball with some weather, and who lives in it.</summary>
    static Node Globe(string weather, float x, float y, params IEnumerable<Node> inside) => Group("globe", x, y, 0, 0,
        Box(0, -132, 200, 56, 24, "#D98F5A", "#A5623A"),
        Group("glass", 0, 10, GlobeSize, GlobeSize, [new Mask { Radius = GlobeSize / 2 }, Landscape(Where(weather), .4f, 0, -10), .. inside]),
        Gleam(new(GlobeSize, GlobeSize), .84f, 14).At(0, 10));

    static Node InAGlobe(string name, string weather, float x, float y, Func<Node[]> waits, Func<Node[]> does) => Playing(name, x, y, GlobeSize, GlobeSize + 20,
        Globe(weather, x, y, waits()),
        Globe(weather, x, y, does())).Nearer(1.7f);

    // Owl looks into a shop window by night. Whatever is found begins to play in its ball.
    public Node V8()
    {
        static Node Frog(float x, float at) => Friend("🐸", x, Pose.Cheer, .26f, -100).Bobs(0, 60, at, .2f).Bobs(0, 60, at + .6f, .2f);
        static Node Fox(Pose pose, Feeling feeling, Sprite? holds = null) => Friend("fox", 0, pose, .4f, -120, holds).Feels(feeling);
        return Closing(new CardQuizPart().LooksFor(Place.Snow,
            [
                Named("scenery", AsOne(
                    Landscape(new(Place.Street, Mood.Night | Mood.Snow), 1.3f, 280, 60),
                    Box(280, 20, 1400, 800, 50, "#B9713F", "#8A4E2C"),
                    Box(280, 30, 1330, 720, 30, "#FFE9B0", "#F5B765"),
                    Plank(280, 42, 1330, 34),
                    Plank(280, -322, 1330, 34))),
                Host(),
            ],
            [
                InAGlobe("sunny", "sunny", -215, 215, () => [Pic("☀️", -50, 70, 90), Pic("⛱️", 50, -50, 130)],
                    () => [Pic("☀️", -50, 70, 90).Grows(1.6f, .1f, .6f), Pic("⛱️", 50, -50, 130), Pic("🏐", -60, -60, 60).Bobs(0, 120, .1f).Bobs(0, 120, .8f)]),
                InAGlobe("rainy", "rainy", 115, 215, () => [Pic("☁️", 0, 90, 200), .. Weather.Rain(220, 60, 40)],
                    () => [Pic("☁️", 0, 90, 200), .. Weather.Rain(220, 60, 40), Frog(-60, .1f), Frog(50, .3f)]),
                InAGlobe("windy", "windy", 445, 215, () => [Pic("tree in the wind", 0, -10, 210)],
                    () => [Pic("tree in the wind", 0, -10, 210).Wobbles(9, .1f).Wobbles(9, .8f), Pic("🎩", -150, 70, 80).Moves(170, 100, .1f, 1.2f).Turns(300, .1f, 1.2f)]),
                InAGlobe("cloudy", "cloudy", 775, 215, () => [Pic("☁️", -50, 70, 170), Pic("☁️", 60, 20, 170), Pic("☁️", -30, -40, 150)],
                    () => [Pic("☁️", -50, 70, 170).Moves(50, 70, .1f, .8f), Pic("☁️", 60, 20, 170).Moves(-60, 20, .1f, .8f), Pic("☁️", -30, -40, 150).Moves(60, -40, .1f, .8f)]),
                InAGlobe("snowy", "snowy", -50, -150, () => [Pic("house in the snow", 0, -10, 170), .. Weather.Flakes(240, 110).Select(flake => flake.Sized(.5f))],
                    () => [Pic("house in the snow", 0, -10, 170), Pic("⛄", 70, -60, 110).Comes(.1f).Wobbles(8, .5f)]),
                InAGlobe("hot", "sunny", 280, -150, () => [Fox(Pose.Mouth, Feeling.Tired), Pic("☀️", 80, 80, 90)],
                    () => [Fox(Pose.Eat, Feeling.Yummy, "🍦"), Pic("☀️", 80, 80, 90)]),
                InAGlobe("cold", "snowy", 610, -150, () => [Fox(Pose.Shoulders, Feeling.Scared).Trembles(.3f)],
                    () => [Fox(Pose.Cheer, Feeling.Happy).Wears(Clothes.Scarf | Clothes.Coat)]),
            ],
            ("Hop, hop! The frogs are happy today.", "rainy"),
            ("My hat! Stop, hat, stop!", "windy"),
            ("My nose is blue! Give me a scarf!", "cold"),
            ("Blue sky and no clouds! It's …", "sunny"),
            ("Let's make a snowman! It's …", "snowy"),
            ("No rain, no sun, only grey. It's …", "cloudy"),
            ("Ice cream, please! I'm so …", "hot"),
            ("Put on your boots and jump! Splash!", "rainy"),
            ("The trees are dancing! It's …", "windy"),
            ("All the houses have white hats!", "snowy")), Grows.Snowman);
    }
}
