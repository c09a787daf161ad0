/*
 * Builds a picture story of seven weathers, with Pip in a new place on each page. V1 gives Tell
 * seven sentences and Scene seven pages, which match by position, so a page that is added, dropped
 * or moved needs the same done to its sentence. A static method of its own builds each page, and
 * Heard hangs a sound on it before Scene gets it. The pages share no state: Blown, Hopping and
 * Drips only make or change nodes for the page that calls them.
 */
namespace Kestova.Camps;

// Pip goes out in all weather.
public sealed partial class C2_L15
{
    static Node Heard(Clip sound, Node page)
    {
        // The speaker becomes a child of the page, and the same page is handed back, so the call
        // can stand right where Scene expects a page.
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
    static Node AmongSunflowers() => View(Place.Meadow, 1.4f, 0, -60,
        Pic("☀️", 560, 330, 480).Turns(60, 0, 6),
        Pic("🌻", -640, -120, 760).Floating().Wobbles(5, .4f),
        Friend("pip", -180, Pose.Dance, 1.4f, -480).Feels(Feeling.Happy),
        Pic("🌻", 260, -170, 700).Floating().Wobbles(5, .8f),
        Pic("🌻", 760, -260, 560).Floating().Wobbles(5, 1.2f));

    static Node CloudsLikeSheep() => View(Place.Hills, 1.5f, 200, -100,
        Pic("☁️", -1500, 330, 800).Moves(-560, 330, 0, 1),
        Pic("☁️", 1500, 360, 900).Moves(640, 360, 0, 1.2f),
        Pic("☁️", 0, 900, 900).Moves(60, 330, 0, 1.2f),
        Friend("🐑", 60, Pose.Stand, .95f, -330),
        Friend("🐑", 620, Pose.Sleep, 1.3f, -420),
        Friend("pip", -520, Pose.PointUp, 1.4f, -540).Looks(6, 8));

    /// <summary>
    /// Pip's second pose, mood and glance all carry 2.4f, so she turns from thinking to the frog in
    /// one moment. Change the three times together.
    /// </summary>
    static Node TheFrogHasIt() => View(Place.Meadow, Mood.Rain, 1.5f, -200, 60,
        Oval(400, -380, 820, 200, "#A9D3F5", "#6FA6DC"),
        Friend("🐸", 430, Pose.Shelter, 1, -370),
        Friend("pip", -430, Pose.Think, 1.45f, -560).Feels(Feeling.Worried).Looks(-8, 0).Does(Pose.Point, 2.4f).Feels(Feeling.Surprised, 2.4f).Looks(8, 0, 2.4f));

    /// <summary>
    /// Starts at x -1060 and ends at 1100, 90 higher than it began. Move and turn share their start
    /// and length, so the spin stops on arrival: the first leaf sets off at .4 from height 240 and
    /// arrives at 3.0 at height 330.
    /// </summary>
    static Node Blown(Sprite thing, float y, float at) => Pic(thing, -1060, y, 190).Moves(1100, y + 90, at, 2.6f).Turns(-500, at, 2.6f);

    // She holds on to the tree; her hat has nothing to hold on to.
    static Node LikeAFlag() => View(Place.Hills, 1.4f, 300, 60,
        Pic("tree in the wind", -430, -60, 900).Wobbles(4, .6f, .5f).Wobbles(4, 2, .5f),
        Friend("pip", 480, Pose.Cheer, 1.1f, -40).Turned(76).Floating().Feels(Feeling.Surprised).Bobs(0, 50, .4f, .4f).Bobs(0, 50, 1.3f, .4f),
        Pic("🎩", 420, 330, 260).Moves(800, 400, .4f, 2).Turns(-60, .4f, 2),
        Blown("🍃", 240, .4f),
        Blown("🍂", -160, 1),
        Blown("🍃", -290, 2));

    static Node TheSnowmansNose() => View(Place.Snow, Mood.Snow, 1.4f, 100, 60,
        Pic("snowman gasps", 360, -60, 860),
        Friend("pip", -420, Pose.Eat, 1.45f, -520, "🥕").FacingRight().Feels(Feeling.Yummy),
        Pic("snowdrift", 100, -430, 1500));

    // Somebody else finds it just right.
    static Node InTheIce() => View(Place.Snow, Mood.Snow | Mood.Evening, 1.6f, -300, 60,
        Friend("pip", -120, Pose.Shoulders, 1.3f, -440).Feels(Feeling.Scared).Wears(Clothes.Scarf).Trembles(.3f).Trembles(1.2f).Trembles(2.1f),
        Box(-120, -60, 700, 800, 70, "#D3EEFF50", "#5FA9EC6A"),
        Box(-330, 130, 60, 300, 30, "#FFFFFFA0"),
        Friend("🐧", 560, Pose.Hold, 1.3f, -430, "🍦").Feels(Feeling.Yummy));

    // Hop, hop: the sand burns.
    static Node Hopping(Node pip) => Enumerable.Range(0, 12).Aggregate(pip, (p, i) => p.Bobs(i % 2 == 0 ? -40 : 40, 90, .4f + i * .5f, .22f));

    /// <summary>
    /// One clock runs the drop: Drips(-260, .6f) comes at .6, falls from 160 to -330 and leaves at
    /// 1.4. The two .8f must stay equal, or the drop would vanish in mid-air or linger after its
    /// fall.
    /// </summary>
    static Node Drips(float x, float at) => Oval(x, 160, 34, 52, "#8CCBFF", "#3D9BFF").Comes(at).Moves(x, -330, at, .8f).Leaves(at + .8f);

    static Node OnHotSand() => View(Place.Desert, 1.5f, 200, 60,
        Pic("☀️", 330, 330, 430).Turns(60, 0, 6),
        Friend("🐪", 620, Pose.Sit, 1.2f, -420),
        Hopping(Friend("pip", -160, Pose.Run, 1.35f, -430).Feels(Feeling.Tired)),
        Drips(-260, .6f),
        Drips(-40, 1.3f),
        Drips(-210, 2.2f));
}
