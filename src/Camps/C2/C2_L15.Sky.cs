/*
 * Draws the weather as large scenes: a walk through seven kinds of it, a bird's flight over five
 * lands, and a quiz at three windows. V1 pairs its spoken lines by index with pages that small
 * methods build, and Heard gives each page its sound. V4 lays unseen stops over the lands, and the
 * part that asks the questions takes their taps. V8 makes its question pages through local
 * functions that share one counter, so the order of the questions also decides room and time of
 * day.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Pip goes out in all weather; a bird flies through it, and in the end it all stands in a shop window.
public sealed partial class C2_L15
{
    /// <summary>
    /// The page that comes in is changed and handed back. The sound sits on the outermost node,
    /// where C2_L15_V1 looks for it once the line has been spoken.
    /// </summary>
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
        // One page for each line above and in the same order; the script finds both by the same
        // index.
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

    /// <summary>
    /// Each sheep has its cloud: one comes down from 900 to stop at x 60 over the sheep at 60,
    /// another drifts in from 1500 to 640 over the sleeper at 620. Move a sheep and its cloud
    /// should go too.
    /// </summary>
    static Node CloudsLikeSheep() => View(new(Place.Hills), 1.5f, 200, -100,
        Pic("☁️", -1500, 330, 800).Floating().Moves(-560, 330, 0, 1),
        Pic("☁️", 1500, 360, 900).Floating().Moves(640, 360, 0, 1.2f),
        Pic("☁️", 0, 900, 900).Floating().Moves(60, 330, 0, 1.2f),
        Friend("🐑", 60, Pose.Stand, .95f, -330),
        Friend("🐑", 620, Pose.Sleep, 1.3f, -420),
        Friend("pip", -520, Pose.PointUp, 1.4f, -540).Looks(6, 8));

    /// <summary>
    /// Pip looks away to the left at first. At 2.4 she points, is surprised and looks to the right,
    /// where the frog sits at 430; the three share one time so that it reads as one discovery.
    /// </summary>
    static Node TheFrogHasIt() => View(new(Place.Meadow, Mood.Rain), 1.5f, -200, 60,
        Oval(400, -380, 820, 200, "#A9D3F5", "#6FA6DC"),
        Friend("🐸", 430, Pose.Shelter, 1, -370),
        Friend("pip", -430, Pose.Think, 1.45f, -560).Feels(Feeling.Worried).Looks(-8, 0).Does(Pose.Point, 2.4f).Feels(Feeling.Surprised, 2.4f).Looks(8, 0, 2.4f));

    /// <summary>
    /// Turning and flying begin and end together. The last leaf of LikeAFlag starts at 2 and is
    /// across at 4.6.
    /// </summary>
    static Node Blown(Sprite thing, float y, float at) => Pic(thing, -1060, y, 190).Floating().Moves(1100, y + 90, at, 2.6f).Turns(-500, at, 2.6f);

    // She holds on to the tree; her hat has nothing to hold on to.
    static Node LikeAFlag() => View(new(Place.Hills), 1.4f, 300, 60,
        Pic("tree in the wind", -430, -60, 900).Floating().Wobbles(4, .6f, .5f).Wobbles(4, 2, .5f),
        Friend("pip", 480, Pose.Cheer, 1.1f, -40).Turned(76).Floating().Feels(Feeling.Surprised).Bobs(0, 50, .4f, .4f).Bobs(0, 50, 1.3f, .4f),
        Pic("🎩", 420, 330, 260).Floating().Moves(800, 400, .4f, 2).Turns(-60, .4f, 2),
        Blown("🍃", 240, .4f),
        Blown("🍂", -160, 1),
        Blown("🍃", -290, 2));

    /// <summary>
    /// The snowdrift comes last so that it lies in front of the feet of both.
    /// </summary>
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

    /// <summary>
    /// A drop falls 490 in .8 seconds and leaves as it lands, so Drips(-260, .6f) is gone at 1.4.
    /// </summary>
    static Node Drips(float x, float at) => Oval(x, 160, 34, 52, "#8CCBFF", "#3D9BFF").Comes(at).Moves(x, -330, at, .8f).Leaves(at + .8f);

    /// <summary>
    /// The drops fall at -260, -210 and -40, around Pip at -160, and have to move with her. Hopping
    /// gives her twelve hops by turns to the left and right, one every half second from .4 to 5.9.
    /// </summary>
    static Node OnHotSand() => View(new(Place.Desert), 1.5f, 200, 60,
        Pic("☀️", 330, 330, 430).Floating().Turns(60, 0, 6),
        Friend("🐪", 620, Pose.Sit, 1.2f, -420),
        Hopping(Friend("pip", -160, Pose.Run, 1.35f, -430).Feels(Feeling.Tired)),
        Drips(-260, .6f),
        Drips(-40, 1.3f),
        Drips(-210, 2.2f));

    // Five lands, each with its own weather. A bird that is never content flies from one to the next, and the child shows it the way.
    public Node V4()
    {
        // Where a land is, and where in it the bird sits down.
        (string Weather, string Line, Vector2 At, Vector2 Size, Vector2 Seat, Node[] Things, Node Does)[] lands =
        [
            ("windy", "Too wet! Where is it windy?", new(-646, 290), new(634, 500), new(60, -190),
                [Pic("windy tree", -150, -20, 450).Wobbles(5, .3f, .5f), Pic("🎩", 90, 165, 130).Turned(-30), Pic("🍂", -30, -160, 90), Pic("🍂", 240, -110, 90)],
                Pic("🪁", 225, 50, 170).Floating().Wobbles(14, .9f).Wobbles(14, 1.6f)),
            ("snowy", "Too grey! Where is it snowy?", new(0, 290), new(634, 500), new(170, -190),
                [.. Weather.Flakes(600, 230), Pic("⛄", -100, -15, 420)],
                Pic("woolly-hat", 160, -15, 150).Floating().Comes(1)),
            ("sunny", "Fly, little bird! Where is it sunny?", new(646, 290), new(634, 500), new(95, -190),
                [Pic("☀️", -170, 120, 260), Friend("🦀", -150, Pose.Cheer, .55f, -200)],
                Pic("⛱️", 140, -60, 310)),
            ("rainy", "Too hot! Where is it rainy?", new(-483, -260), new(954, 560), new(180, -90),
                [.. SideBySide(3, 300).Select(x => Pic("☁️", x, 210, 420).Lit("#9AA5B8")), .. Weather.Rain(900, 120, 70), Friend("🐾🐸", -190, Pose.Cheer, .7f, -95)],
                Pic("☂️", 210, 80, 380).Floating()),
            ("cloudy", "No sun, no rain! Where is it cloudy?", new(483, -260), new(954, 560), new(200, -90),
                [GreySky(), .. SideBySide(3, 300).Select(x => Pic("☁️", x, 170, 430).Lit("#EEF2F8")), Friend("🐑", -140, Pose.Stand, .85f, -95)],
                Friend("🐑", 350, Pose.Stand, .5f, -95)),
        ];
        // The lines depend on this order: sunny, rainy, windy, cloudy, snowy. "Too hot!" is said
        // on leaving the sun, "Too wet!" on leaving the rain and "Too grey!" on leaving the
        // clouds, so another order needs other lines.
        int[] order = [2, 3, 0, 4, 1];
        // The bird waits in the white gap between the lands: x 322 lies between the snowy land,
        // which ends at 317, and the sunny one, which begins at 329.
        var part = new IntroWay { problems = [.. order.Select(i => Ask(lands[i].Line, lands[i].Weather))], roll = Pic("🐦", 322, 24, 190) };
        // Seat says where the bird's feet go, so the bird too is placed by its lower edge.
        part.roll.Pivot = new(.5f, 0);
        // The white box lies under everything and shows as the frame: 12 wide between neighbours,
        // 20 high between the rows. All the lands come before the stops, and the bird comes last,
        // over both.
        return On(Place.Mountains, Scene(part,
        [
            Box(0, 0, World.Width, World.Height, 0, Color.White),
            .. lands.Select(land => Group($"{land.Weather} land", land.At.X, land.At.Y, land.Size.X, land.Size.Y, [new Mask { Radius = 30 }, Landscape(Where(land.Weather), .75f, 0, 60), .. land.Things])),
            .. lands.Select(land =>
            {
                // Named with the bare weather, as the answers are; the picture beneath is called
                // "windy land" and the like, so the two can't be mixed up.
                var stop = Group(land.Weather, land.At.X + land.Seat.X, land.At.Y + land.Seat.Y, land.Size.X, land.Size.Y,
                    new Shape { Color = Color.Clear },
                    Later("right", Group("right", 0, 0, 0, 0, land.Does.Comes(.8f))),
                    WrongSign(220)).Calls(part.onCardBtnClick);
                // The stop is placed at the seat but must cover its whole land, so the pivot moves
                // by the same share. For windy the seat (60, -190) in 634 by 500 gives a pivot of
                // about (.595, .12); the stop stands at (-586, 100) and its middle is back at
                // (-646, 290).
                stop.Pivot = new Vector2(.5f) + land.Seat / land.Size;
                return stop;
            }),
            part.roll,
        ]));
    }

    // Three windows of a house, and behind each of them another weather. Fox goes out into the right one.
    public Node V8()
    {
        // Hot and cold can't be seen in a landscape, so those two show Fox and the others a hill.
        static Node Pane(string weather, float x) => AsOne(
            Box(x, 60, 570, 640, 40, Color.White, "#E6D9C4"),
            Pic(weather is "hot" or "cold" ? $"{weather} fox" : $"{weather} hill", x, 70, 520).Floating(),
            Plank(x, -275, 610, 44));
        // Counts the questions as they are made. Ask reads it and raises it, so each call has to
        // run just once and in the order of the quiz.
        var turn = 0;
        QuestionPage Ask(string line, string right, string one, string other, Backdrop outside, params IReadOnlyList<IPiece?> there)
        {
            // The four rooms come round in turn: question 1 is in the bedroom and question 5 is
            // there again.
            Place[] rooms = [Place.Bedroom, Place.LivingRoom, Place.Kitchen, Place.Room];
            // Room and mood are read before ++turn, as arguments go from left to right, so evening
            // begins with the seventh question, when turn is 6. The landscape's size is read after
            // it. False sorts before true, so the right window comes last and what opens from it
            // lies over its neighbours; the places don't change, as x is already set.
            return new(line, right, View(new(rooms[turn % 4], turn > 5 ? Mood.Evening : Mood.Day), 1.3f, 0, 60, Among(right, ++turn, one, other).Select((weather, i) =>
            {
                // The windows stand at -625, 0 and 625. Being 570 wide, they leave 55 between
                // them, and their planks of 610 leave 15.
                var x = (i - 1) * 625f;
                // Only the right window holds a world outside; a wrong one gets an empty list. The
                // nodes in there are thus used in one spot, which they must be.
                return Spot(weather, x, 60, 570, 640, Pane(weather, x), weather == right ? [Landscape(outside, 1.2f + turn % 3 * .1f, 0, 60), .. there, Sign(right, 260, 435, 80)] : []);
            }).OrderBy(spot => spot.Name == right)).Bare(Furnishing.All | Furnishing.Window));
        }
        // Within V8 this is the Fox that is meant, with his place and width given by the caller. A
        // round of 1 leaves him as he is.
        static Node Fox(float x, Pose pose, Clothes clothes, float round = 1, Sprite? hat = null, Sprite? holds = null) => Round(Friend("fox", x, pose, 1.4f, Foot, holds, hat).Wears(clothes), round);

        // Sunny and hot are never offered together, nor are snowy and cold, since both could be
        // right; keep to that when changing the wrong answers. Fox's blue nose is an oval laid on
        // the page at (-88, 134) and not a part of him, so it must be moved by hand if he is moved
        // or widened.
        var quiz = AskOnPages(Place.LivingRoom, "fox",
            Ask("Hop, hop! The frogs are happy today.", "rainy", "sunny", "snowy", new(Place.Meadow, Mood.Rain),
                Friend("fox", -560, Pose.Shelter, 1.15f, Foot).Wears(Rain), Friend("🐾🐸", 30, Pose.Jump, 1, -300).Bobs(0, 110, .1f), Friend("🐾🐸", 520, Pose.Cheer, 1.2f, Foot)),
            Ask("My hat! Stop, hat, stop!", "windy", "cloudy", "rainy", new(Place.Hills), Pic("windy tree", -640, 30, 960).Floating(),
                Fox(60, Pose.Run, Rain).FacingRight(), Pic("🎩", 530, 230, 300).Floating().Turned(-30).Moves(700, 330, .1f, 2)),
            Ask("My nose is blue! Give me a scarf!", "cold", "sunny", "hot", new(Place.Snow, Mood.Snow), Fox(-200, Pose.Shoulders, Winter, 1.25f, "woolly-hat"), Oval(-88, 134, 62, 44, "#5B8DEF", "#3F6FD0"), Friend("🐧", 480, Pose.Eat, 1.25f, Foot, "🍦")),
            Ask("Blue sky and no clouds! It's …", "sunny", "windy", "cloudy", new(Place.Beach), Pic("☀️", 800, 190, 330).Floating(), Fox(-200, Pose.Wave, Winter, 1.4f, "🧢").Feels(Feeling.Tired), Friend("🦀", 500, Pose.Cheer, .8f, Foot)),
            Ask("Let's make a snowman! It's …", "snowy", "rainy", "hot", new(Place.Snow, Mood.Snow), Pic("⛄", 230, -10, 880), Fox(-480, Pose.Clap, Rain).Feels(Feeling.Happy)),
            Ask("No rain, no sun, only grey. It's …", "cloudy", "snowy", "sunny", new(Place.Meadow), GreySky(), Friend("🐑", 330, Pose.Jump, 1.1f, -160).Floating(), Fox(-330, Pose.PointUp, Rain)),
            Ask("Ice cream, please! I'm so …", "hot", "cold", "rainy", new(Place.Desert), Pic("☀️", 800, 190, 330).Floating(), Fox(-330, Pose.Eat, Summer, holds: "🍦").Feels(Feeling.Yummy), Pic("🍦", 230, -130, 620)),
            Ask("Put on your boots and jump! Splash!", "rainy", "windy", "snowy", new(Place.Street, Mood.Rain), Pic("puddle", 0, -380, 1000).Floating(),
                Fox(0, Pose.Jump, Rain).Bobs(0, 90, .1f), Pic("💦", -430, 60, 330).Floating().Comes(.2f).Sounds("fx:splash", .2f), Pic("💦", 430, 60, 330).Mirrored().Floating().Comes(.2f)),
            Ask("The trees are dancing! It's …", "windy", "sunny", "cloudy", new(Place.Park), Pic("windy tree", -620, -30, 900).Floating().Wobbles(6, .1f).Wobbles(6, .8f),
                Pic("windy tree", 640, -30, 900).Floating().Wobbles(6, .1f).Wobbles(6, .8f), Fox(0, Pose.Dance, Rain, hat: "🧢")),
            Ask("All the houses have white hats!", "snowy", "cloudy", "hot", new(Place.Street, Mood.Snow), Near("cottage snow", 430, 0, 980), Fox(-330, Pose.PointUp, Winter, 1.25f), Pic("snowdrift", -330, 330, 340).Floating()));
        // The closing page comes after the ten questions. Fox is at his widest here, 1.5 against
        // 1.4 at most before, and still in his winter things on the beach, which is what his last
        // line is about.
        return WithCounter(quiz, View(new(Place.Beach), 1.3f, 0, 60,
                Pic("☀️", 800, 190, 330).Floating(), Pic("🌈", -480, 130, 900).Floating(),
                Round(Friend("fox", 0, Pose.Shrug, 1.4f, Foot, wears: "🧢").Wears(Winter), 1.5f).Feels(Feeling.Tired), Friend("pip", 620, Pose.Laugh, 1.2f, Foot)))
            .Ends("fox", "Coat, scarf, boots … And now it's sunny again!");
    }
}
