/*
 * Describes the lesson itself with its cover, places, words and phrases, paints its weather
 * pictures, and holds three more activities: a story, a flight over five lands and a quiz at the
 * windows. The pictures are registered by name in Paint when the module loads, and everything else
 * asks for them by that name. A weather word such as "rainy" is thus a key: it picks the backdrop
 * in Where, forms the sprite names "rainy outside" and "rainy hill", and is the answer to a
 * question. Change such a word everywhere at once.
 */
namespace Kestova.Camps;

/// <summary>What's the weather? Fox has something to wear for all of it.</summary>
public sealed partial class C2_L15 : Lesson
{
    public override (string Title, string Emoji) Cover => ("What's the weather like?", "🌦️");

    public override Place[] Places =>
    [
        Place.Hills,
        Place.LivingRoom,
        Place.Desert,
        Place.Mountains,
        Place.LivingRoom,
        Place.SchoolYard,
        Place.Bedroom,
        Place.Snow,
    ];

    public override string[] Hosts => ["pip", "fox", "mouse", "owl"];

    /// <summary>
    /// The second string of each entry names a sprite. The five hills are painted by Hill below,
    /// and V8 builds the same names from the weather word.
    /// </summary>
    public override Word[] Words =>
    [
        new("sunny", "sunny hill"),
        new("rainy", "rainy hill"),
        new("windy", "windy hill"),
        new("cloudy", "cloudy hill"),
        new("snowy", "snowy hill"),
        new("hot", "hot fox"),
        new("cold", "cold fox"),
    ];

    public override Phrase[] Phrases => ["What's the weather like?", "It's windy.", "It's cold. Put on your coat.", "Do you like snowy days?"];

    /// <summary>Where it is like that.</summary>
    static Backdrop Where(string weather) => weather switch
    {
        "sunny" => new(Place.Beach),
        "rainy" => new(Place.Meadow, Mood.Rain),
        "windy" => new(Place.Hills),
        "cloudy" => new(Place.Mountains),
        "snowy" => new(Place.Snow, Mood.Snow),
        _ => new(Place.Garden),
    };

    /// <summary>The world as a window shows it: as wide as the stage, in a square picture.</summary>
    static string Outside(string weather) => $"{weather} outside";

    /// <summary>
    /// The runtime calls this once, before other code of the module is used, so the names are known
    /// before a lesson asks for them. That is also why it must stay static and without parameters.
    /// </summary>
    [ModuleInitializer]
    internal static void Paint()
    {
        // The things are placed as on the full stage, and Shown squeezes them into the square
        // afterwards. They are made right here, while the landscape behind them is made only when
        // the painter runs.
        Seen("sunny",
            Pic("☀️", 330, 330, 330),
            Pic("⛱️", 420, -60, 420),
            Friend("🐕", -60, Pose.Jump, .7f, -130),
            Pic("🏐", -300, 150, 150));
        Seen("rainy",
            [
                Pic("☁️", -330, 360, 560), Pic("☁️", 130, 400, 620), Pic("☁️", 600, 350, 560),
                .. Weather.Rain(1800, 300, 90),
                Friend("🐸", 330, Pose.Shelter, 1.15f, -480),
            ]);
        Seen("windy",
            Pic("tree in the wind", 560, 60, 620),
            Pic("🪁", -60, 260, 330),
            Pic("🎩", 230, 400, 190).Turned(-30),
            Pic("🍂", -380, 60, 150));
        // Each vector is a cloud: x, y and, as the third number, its size. The grey sheet comes
        // first, so that the clouds follow it.
        Seen("cloudy",
            [Grey(), .. new Vector3[] { new(-700, 330, 700), new(-200, 400, 760), new(330, 340, 720), new(800, 400, 700), new(-420, 160, 620), new(120, 170, 640), new(620, 150, 620) }
                .Select(cloud => Pic("☁️", cloud.X, cloud.Y, cloud.Z).Lit("#EEF2F8"))]);
        Seen("snowy",
            [
                .. Weather.Flakes(1800, 460),
                Pic("⛄", 160, -60, 860),
            ]);
        // He wants to come in.
        Sprite.Paint("snowman at the window", 1024, () => Shown(new(Place.Snow, Mood.Snow), [.. Weather.Flakes(1800, 460), Pic("⛄", 330, -330, 1500)]));
        // Where knows no "rainbow", so this view falls through to the garden. V5 and V7 put it
        // after the last of their days.
        Seen("rainbow",
            Pic("🌈", 440, 60, 1150),
            Friend("🐦", -420, Pose.Fly, .5f, 200));

        // The same hill in all weathers.
        Hill("sunny", Mood.Day, Pic("☀️", 0, 60, 400));
        // Hill things are placed in a picture of 512, not on the stage, so the numbers are far
        // smaller than in Seen: x and y count from the middle, and much beyond 250 is cut off.
        Hill("rainy", Mood.Rain, [Pic("☁️", -90, 150, 300).Lit("#B9C2D0"), Pic("☁️", 110, 170, 300).Lit("#B9C2D0"), .. Weather.Rain(460, 60, 60), Pic("☂️", 0, -70, 350)]);
        Hill("windy", Mood.Day, Pic("windy tree", -30, -30, 420), Pic("🎩", 150, 170, 110).Turned(-30), Pic("🍂", 190, 30, 90));
        Hill("cloudy", Mood.Day, [Grey(), .. new Vector3[] { new(-140, 150, 290), new(130, 170, 300), new(-20, 50, 330), new(180, 20, 300), new(-200, 10, 300) }.Select(cloud => Pic("☁️", cloud.X, cloud.Y, cloud.Z))]);
        Hill("snowy", Mood.Snow, [.. Weather.Flakes(480, 220), Pic("⛄", 0, -40, 360)]);

        // Larger than either kind of picture, so one sheet does for both; the masks cut off what
        // hangs over.
        static Node Grey() => Box(0, 0, 2200, 1300, 0, "#7C889CA0", "#9AA5B690");

        // The picture is 512 wide and the masked group 506, which leaves 3 clear on each side. All
        // hills share one piece of landscape, and only mood and things differ.
        static void Hill(string weather, Mood mood, params IEnumerable<Node> things) => Sprite.Paint($"{weather} hill", 512, () =>
            Group("", 0, 0, 512, 512, Group("round", 0, 0, 506, 506, [new Mask { Radius = 70 }, Landscape(new(Place.Hills, mood), .62f, -60, 60), .. things])));

        // Takes the name from Outside, as the windows do, so that the two cannot drift apart.
        static void Seen(string weather, params IEnumerable<Node> things) => Sprite.Paint(Outside(weather), 1024, () => Shown(Where(weather), things));

        static Node Shown(Backdrop place, IEnumerable<Node> things)
        {
            var view = AsOne([Landscape(place, 1.1f), .. things]);
            // Width and height shrink by different factors, so the whole stage lands in a square
            // of 700: a thing at the right edge, World.Width / 2, comes to 350. The picture looks
            // too narrow until a window stretches it wide again.
            view.Scale = new(700 / World.Width, 700 / World.Height);
            // The mask cuts off clouds and rain that reach past the edge of the stage.
            return Group("", 0, 0, 700, 700, new Mask(), view);
        }
    }

    /// <summary>
    /// Use 1 or -1 for side. With 1 the window is at x -400 and Fox at 430, with -1 they change
    /// places; 0 would put both in the middle. Fox's own x is overwritten and his height kept,
    /// while the things in with stay where the caller puts them, so they have to suit the side.
    /// </summary>
    static Node AtHome(Backdrop room, int side, string weather, Node fox, params IEnumerable<IPiece?> with) => View(room, 1.6f, side * 200, 60,
        [
            Stretched(Outside(weather), side * -400, 150, 980, 690),
            Box(side * -400, 150, 940, 660, 50, Color.Clear).Edged(44, "#FFF6E6"),
            Plank(side * -400, -200, 1020, 50),
            fox.At(side * 430, fox.Position.Y),
            .. with,
        ]).Bare(Furnishing.All | Furnishing.Window);

    /// <summary>
    /// Fox gets wider as he dresses: 1.12f in the wind, 1.3f in the snow and 1.4f on the beach.
    /// Where he puts something on in the middle of a page, garment and pose carry the same time,
    /// such as 2.8f for the winter clothes, so both change at once.
    /// </summary>
    public Node V2() => Story(
        ([("fox", "Good morning! What's the weather like? It's sunny!"), ("fox", "I need my shorts.")],
            AtHome(new(Place.Bedroom), 1, "sunny", Fox(Pose.Point, Clothes.None).Does(Pose.Hold, 3.2f).Gets("🩳", 3.2f),
                Friend("🐈", -640, Pose.Sleep, .8f, -180))),
        ([("fox surprised", "Oh! Now it's rainy. I need my boots.")],
            AtHome(new(Place.Kitchen), -1, "rainy", Friend("fox", 0, Pose.Hold, 1.25f, -400, "👢").Wears(Summer),
                // It was in one of them.
                Friend("🐾🐸", -60, Pose.Jump, .6f, -180).Appears(1.6f).Bobs(0, 90, 1.7f))),
        ([("fox", "And now it's windy! My cap, quick!")],
            AtHome(new(Place.LivingRoom), 1, "windy", Round(Fox(Pose.Point, Rain).Wears("🧢", 1.8f).Does(Pose.Head, 1.8f), 1.12f),
                Near("curtain", -800, 130, 900).Wobbles(9, .4f).Wobbles(9, 1.4f).Wobbles(9, 2.4f))),
        ([("fox surprised", "It's snowy! Where is my coat?")],
            AtHome(new(Place.Bedroom, Mood.Evening), -1, "snowy", Round(Fox(Pose.Head, Rain, "🧢").Wears(Winter, 2.8f).Does(Pose.Shoulders, 2.8f), 1.3f))),
        ([("pip", "Hello, Fox! It's sunny again. Let's swim!"), ("fox tired", "Oh no! I'm so hot!")],
            View(Place.Beach, 1.3f, 200, 60,
                Pic("☀️", 560, 330, 330),
                Friend("pip", 620, Pose.Wave, 1.3f, -460).Does(Pose.Clap, 3),
                // He is a ball by now.
                Group("ball", -1350, -60, 0, 0, Round(Friend("fox", 0, Pose.Wave, 1.25f, -390, wears: "🧢").Wears(Winter), 1.4f))
                    .Moves(-160, -60, .2f, 2.4f)
                    .Turns(-720, .2f, 2.4f)
                    .Sounds("fx:roll", .2f),
                Oval(-370, 160, 40, 60, "#8CCBFF", "#3D9BFF").Comes(3.4f).Moves(-390, -320, 3.6f, .8f),
                Oval(50, 190, 40, 60, "#8CCBFF", "#3D9BFF").Comes(3.8f).Moves(70, -320, 4, .8f))));

    // Five lands, each with its own weather. A bird that is never content flies from one to the next, and the child shows it the way.
    public Node V4()
    {
        // Where a land is, and where in it the bird sits down.
        (string Weather, string Line, Vector2 At, Vector2 Size, Vector2 Seat, Node[] Things, Node Does)[] lands =
        [
            ("windy", "Too wet! Where is it windy?", new(-646, 290), new(634, 500), new(60, -190),
                [Pic("windy tree", -150, -20, 450).Wobbles(5, .3f, .5f), Pic("🎩", 90, 165, 130).Turned(-30), Pic("🍂", -30, -160, 90), Pic("🍂", 240, -110, 90)],
                Pic("🪁", 225, 50, 170).Wobbles(14, .9f).Wobbles(14, 1.6f)),
            ("snowy", "Too grey! Where is it snowy?", new(0, 290), new(634, 500), new(170, -190),
                [.. Weather.Flakes(600, 230), Pic("⛄", -100, -15, 420)],
                Pic("woolly-hat", 160, -15, 150).Comes(1)),
            ("sunny", "Fly, little bird! Where is it sunny?", new(646, 290), new(634, 500), new(95, -190),
                [Pic("☀️", -170, 120, 260), Friend("🦀", -150, Pose.Cheer, .55f, -200)],
                Pic("⛱️", 140, -60, 310)),
            ("rainy", "Too hot! Where is it rainy?", new(-483, -260), new(954, 560), new(180, -90),
                [.. SideBySide(3, 300).Select(x => Pic("☁️", x, 210, 420).Lit("#9AA5B8")), .. Weather.Rain(900, 120, 70), Friend("🐾🐸", -190, Pose.Cheer, .7f, -95)],
                Pic("☂️", 210, 80, 380)),
            ("cloudy", "No sun, no rain! Where is it cloudy?", new(483, -260), new(954, 560), new(200, -90),
                [GreySky(), .. SideBySide(3, 300).Select(x => Pic("☁️", x, 170, 430).Lit("#EEF2F8")), Friend("🐑", -140, Pose.Stand, .85f, -95)],
                Friend("🐑", 350, Pose.Stand, .5f, -95)),
        ];
        // The questions run sunny, rainy, windy, cloudy, snowy, not in the order of the table.
        // Each line complains of the land just left: "Too hot!" follows the sunny one and "Too
        // wet!" the rainy one. A new order needs new lines.
        int[] order = [2, 3, 0, 4, 1];
        var part = new IntroWay { problems = [.. order.Select(i => Ask(lands[i].Line, lands[i].Weather))], roll = Pic("🐦", -322, 24, 190) };
        // With the pivot at the middle of the lower edge, the bird's position is where its feet
        // are, so it sits on a seat instead of being centred on it.
        part.roll.Pivot = new(.5f, 0);
        return On(Place.Mountains, Scene(part,
        [
            Box(0, 0, World.Width, World.Height, 0, Color.White),
            .. lands.Select(land => Group($"{land.Weather} land", land.At.X, land.At.Y, land.Size.X, land.Size.Y, [new Mask { Radius = 30 }, Landscape(Where(land.Weather), .75f, 0, 60), .. land.Things])),
            .. lands.Select(land =>
            {
                // The stop lies at the seat but has the size of the whole land, and its clear
                // shape covers that land for the touch. It is named after the weather, the same
                // word that its question has as the answer.
                var stop = Group(land.Weather, land.At.X + land.Seat.X, land.At.Y + land.Seat.Y, land.Size.X, land.Size.Y,
                    new Shape { Color = Color.Clear },
                    Later("right", Group("right", 0, 0, 0, 0, land.Does.Comes(.8f))).With(new OnlyWhereItIs()),
                    WrongSign(220)).Calls(part.onCardBtnClick);
                // Shifts the pivot by as much as the seat lies off the middle, so the area still
                // covers the land. For the windy one, 60 / 634 and -190 / 500 give a pivot of
                // about .595, .12; with the stop at x -586 its left edge is at -963, just as the
                // land's is.
                stop.Pivot = new Vector2(.5f) + land.Seat / land.Size;
                return stop;
            }),
            part.roll,
        ]));
    }

    // Three windows of a house, and behind each of them another weather. Fox goes out into the right one.
    public Node V8()
    {
        // Hot and cold have no hill, so their windows show a fox. Other words must have a hill of
        // that name.
        static Node Pane(string weather, float x) => AsOne(
            Box(x, 60, 570, 640, 40, Color.White, "#E6D9C4"),
            Pic(weather is "hot" or "cold" ? $"{weather} fox" : $"{weather} hill", x, 70, 520),
            Plank(x, -275, 610, 44));
        // Counts the questions as they are made. Ask reads and raises it, so the order of the
        // calls below decides room, time of day and zoom.
        var turn = 0;
        // Hides the two-argument Ask that V4 and V5 use. This one builds a whole page with three
        // windows; right must differ from one and other, since a window counts as right by its
        // word.
        QuestionPage Ask(string line, string right, string one, string other, Backdrop outside, params IReadOnlyList<IPiece?> there)
        {
            Place[] rooms = [Place.Bedroom, Place.LivingRoom, Place.Kitchen, Place.Room];
            // The room is picked before ++turn: the first call sees 0 and gets the bedroom by day,
            // and the seventh sees 6, the first evening. The lambda runs only when the list is
            // walked, after the count has gone up. OrderBy puts false before true, so the right
            // window comes last and its landscape is not covered by the others.
            return new(line, right, View(new(rooms[turn % 4], turn > 5 ? Mood.Evening : Mood.Day), 1.3f, 0, 60, Among(right, ++turn, one, other).Select((weather, i) =>
            {
                // The index is taken before the sorting, so the windows keep their places at -625,
                // 0 and 625 whichever is right.
                var x = (i - 1) * 625f;
                return Spot(weather, x, 60, 570, 640, Pane(weather, x), weather == right ? [Landscape(outside, 1.2f + turn % 3 * .1f, 0, 60), .. there, Sign(right, 260, 435, 80)] : []);
            }).OrderBy(spot => spot.Name == right)).Bare(Furnishing.All | Furnishing.Window));
        }
        // Hides the Fox of the class inside V8. Here x comes first, and he may be widened or hold
        // something.
        static Node Fox(float x, Pose pose, Clothes clothes, float round = 1, Sprite? hat = null, Sprite? holds = null) => Round(Friend("fox", x, pose, 1.4f, NearFeet, holds, hat).Wears(clothes), round);

        // After the sentence come the right word and two wrong ones, then the place outside and
        // what Fox meets there. A question put in between moves all later ones to another room,
        // and may shift which are asked in the evening.
        var quiz = AskOnPages(Place.LivingRoom, "fox",
            Ask("Hop, hop! The frogs are happy today.", "rainy", "sunny", "snowy", new(Place.Meadow, Mood.Rain),
                Friend("fox", -560, Pose.Shelter, 1.15f, NearFeet).Wears(Rain), Friend("🐾🐸", 30, Pose.Jump, 1, -300).Bobs(0, 110, .1f), Friend("🐾🐸", 520, Pose.Cheer, 1.2f, NearFeet)),
            Ask("<by=fox>My hat! Stop, hat, stop!", "windy", "cloudy", "rainy", new(Place.Hills), Pic("windy tree", -640, 30, 960).Floating(),
                Fox(60, Pose.Run, Rain).FacingRight(), Pic("🎩", 530, 230, 300).Turned(-30).Moves(700, 330, .1f, 2)),
            Ask("<by=fox>My nose is blue! Give me a scarf!", "cold", "sunny", "hot", new(Place.Snow, Mood.Snow), Fox(-200, Pose.Shoulders, Winter, 1.25f, "woolly-hat"), Oval(-88, 134, 62, 44, "#5B8DEF", "#3F6FD0"), Friend("🐧", 480, Pose.Eat, 1.25f, NearFeet, "🍦")),
            Ask("Blue sky and no clouds! It's …", "sunny", "windy", "cloudy", new(Place.Beach), Pic("☀️", 800, 190, 330), Fox(-200, Pose.Wave, Winter, 1.4f, "🧢").Feels(Feeling.Tired), Friend("🦀", 500, Pose.Cheer, .8f, NearFeet)),
            Ask("Let's make a snowman! It's …", "snowy", "rainy", "hot", new(Place.Snow, Mood.Snow), Pic("⛄", 230, -10, 880), Fox(-480, Pose.Clap, Rain).Feels(Feeling.Happy)),
            Ask("No rain, no sun, only grey. It's …", "cloudy", "snowy", "sunny", new(Place.Meadow), GreySky(), Friend("🐑", 330, Pose.Jump, 1.1f, -160), Fox(-330, Pose.PointUp, Rain)),
            Ask("<by=fox>Ice cream, please! I'm so …", "hot", "cold", "rainy", new(Place.Desert), Pic("☀️", 800, 190, 330), Fox(-330, Pose.Eat, Summer, holds: "🍦").Feels(Feeling.Yummy), Pic("🍦", 230, -130, 620)),
            Ask("Put on your boots and jump! Splash!", "rainy", "windy", "snowy", new(Place.Street, Mood.Rain), Pic("puddle", 0, -380, 1000),
                Fox(0, Pose.Jump, Rain).Bobs(0, 90, .1f), Pic("💦", -430, 60, 330).Comes(.2f).Sounds("fx:splash", .2f), Pic("💦", 430, 60, 330).Mirrored().Comes(.2f)),
            Ask("The trees are dancing! It's …", "windy", "sunny", "cloudy", new(Place.Park), Pic("windy tree", -620, -30, 900).Floating().Wobbles(6, .1f).Wobbles(6, .8f),
                Pic("windy tree", 640, -30, 900).Floating().Wobbles(6, .1f).Wobbles(6, .8f), Fox(0, Pose.Dance, Rain, hat: "🧢")),
            Ask("All the houses have white hats!", "snowy", "cloudy", "hot", new(Place.Street, Mood.Snow), Near("cottage snow", 430, 0, 980), Fox(-330, Pose.PointUp, Winter, 1.25f), Pic("snowdrift", -330, 330, 340)));
        // The closing page repeats the joke of V2: Fox still wears the winter clothes on a sunny
        // beach, at 1.5f wider than on any page before.
        return WithCounter(quiz, View(Place.Beach, 1.3f, 0, 60,
                Pic("☀️", 800, 190, 330), Pic("🌈", -480, 130, 900),
                Round(Friend("fox", 0, Pose.Shrug, 1.4f, NearFeet, wears: "🧢").Wears(Winter), 1.5f).Feels(Feeling.Tired), Friend("pip", 620, Pose.Laugh, 1.2f, NearFeet)))
            .Ends("fox", "Coat, scarf, boots … And now it's sunny again!");
    }
}
