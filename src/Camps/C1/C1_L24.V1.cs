/*
 * Draws the ten pictures of the story of the letters' journey. V1 pairs each spoken line with a
 * picture, and a picture is a View of a place with nodes laid on it. Sleeper, Viaduct, Engine and
 * Wagon build what is needed more than once; the last three also serve the train game, so new
 * measures show there too.
 */
namespace Kestova.Camps;

// All letters go to the sea by train, and one of them sleeps wherever it can.
public sealed partial class C1_L24
{
    /// <summary>
    /// Z's words go to the 🐑, which Speaks ties to mouse. The order of the scenes matters: Z has to
    /// lie on the bench, where it passes for an N, before ZStandsUp sets it upright.
    /// </summary>
    public Node V1() => PictureForEachLine.Story(
        [
            ("pip proud", "Good morning! I'm the driver of the ABC train.", PipInTheCab()),
            ("fox", "Letters, letters! Where are you?", BehindHisBack()),
        ],
        [
            ("fox", "A, B, C! Here is your wagon!", BIsTooWide()),
            ("pip", "I like the ABC song. Sing with me!", TheySing()),
        ],
        [
            ("pip", "What letter is it?", OnTheBench(40, Friend("pip", -620, Pose.Think, 1.7f, -700).Looks(8, 2))),
            ("fox happy", "It's an N! Good morning, N!", OnTheBench(-260, Friend("fox", 690, Pose.Bow, 1.5f, -560))),
        ],
        [
            ("🐑", "No! I'm a Z! I was asleep.", ZStandsUp()),
            ("fox surprised", "Oh! Good morning, Z!", BreakfastForZ()),
        ],
        [
            ("pip happy", "Choo, choo! We're going to the sea!", OverTheBridge()),
            ("fox", "Bye-bye, station! Bye-bye!", FromTheLastWagon()),
        ])
        .Speaks("🐑", with: "mouse");

    /// <summary>
    /// The frame is 20 larger than the window on each side and its radius is 20 more, so it runs
    /// evenly round the masked pictures. If one changes, the other has to follow.
    /// </summary>
    static Node PipInTheCab() => View(Place.Station, 1.6f, 300, 0,
        Box(390, -260, 2200, 1500, 60, "#F0566A", "#B02C4A"),
        Box(390, -330, 2200, 50, 0, "#FFD56A", "#E0A030"),
        Group("window", 100, 110, 1080, 690,
            new Shape { Color = "#8A4A3C", Bottom = "#5A2A2A", Radius = 90, Touchable = false },
            new Mask { Radius = 90 },
            Pic("soft light", 0, 0, 1100),
            Friend("pip", -110, Pose.Wave, 1.6f, -620, wears: "🧢").Looks(-6),
            Friend("mouse", 350, Pose.Dig, .9f, -330)),
        Box(100, 110, 1120, 730, 110, Color.Clear).Edged(34, "#FFD56A"),
        Pic("💨", -800, 210, 420).Moves(-860, 330, .3f, 2));

    // He looks for them far away.
    static Node BehindHisBack() => View(Place.Station, 1.3f, 0, 40,
        Engine(-60, 0, 860),
        Walker('C', -1250, 300, -40).Moves(-170, -260, .2f, 1.6f),
        Walker('B', -1500, 360, -80).Moves(-440, -330, .2f, 1.8f),
        Walker('A', -1800, 420, -130).Moves(-690, -440, .2f, 2),
        Friend("fox", 400, Pose.UseATelescope, 1.5f, -560).FacingRight());

    /// <summary>
    /// Each turn takes .2 and the next begins .3 after the last, so they don't overlap. The final
    /// one goes to 0 and leaves B upright.
    /// </summary>
    static Node BIsTooWide() => View(Place.Station, 1.4f, -300, 60,
        Pic(WalkingLetter, 370, 260, 430).Bobs(0, 40, .4f),
        Pic("walking letter C", 720, 250, 430).Bobs(0, 40, .8f),
        Pic(TheWagon, 540, -140, 820),
        Stretched("walking letter B", -90, -110, 700, 560).Turns(-8, .4f, .2f).Turns(6, .7f, .2f).Turns(-8, 1, .2f).Turns(0, 1.3f, .2f),
        Friend("fox", -640, Pose.Push, 1.35f, -430).AtIt().Feels(Feeling.Effort));

    static Node TheySing() => View(Place.Station, Mood.Evening, 1.6f, 200, 0,
        Walker('A', 60, 330, 40).Wobbles(8, .2f).Wobbles(8, 1),
        Walker('B', 360, 400, 0).Bobs(0, 60, .3f).Bobs(0, 60, 1.1f),
        Walker('C', 700, 330, 40).Wobbles(-8, .2f).Wobbles(-8, 1),
        Pic("🎶", 210, 360, 190).Comes(.4f),
        Pic("🎵", 560, 370, 150).Comes(.9f),
        Friend("pip", -470, Pose.Sing, 2, -820, wears: "🧢"));

    // On its side it looks like another letter.
    static Node Sleeper(float x, float y, float size) => Group("Z", x, y, size, size, Walker('Z', 0, size, 0, asleep: true)).Turned(90);

    /// <summary>
    /// x moves the bench, Z and its 💤 together, while looksOn brings its own place. Z lies at 90
    /// and rolls to 93 and back, so it sleeps on while the others talk.
    /// </summary>
    static Node OnTheBench(float x, Node looksOn) => View(Place.Station, Mood.Evening, 1.6f, -200, 0,
        Furniture("bench", x, -300, 2.3f),
        Sleeper(x, 0, 470).Turns(93, .4f, .8f).Turns(90, 1.4f, .8f),
        Pic("💤", x + 290, 330, 230).Comes(.5f),
        looksOn);

    /// <summary>
    /// Two Z's change places. The sleeper is upright and up at -60 by .7; at 1 it leaves, and the
    /// waking one appears at the same spot in the same size. If place, size or moment differ, the
    /// change is seen as a jump.
    /// </summary>
    static Node ZStandsUp() => View(Place.Station, 1.5f, 0, 160,
        Sleeper(0, -160, 780).Turns(0, .2f, .5f).Moves(0, -60, .2f, .5f).Leaves(1),
        Group("awake", 0, -60, 780, 780, Walker('Z', 0, 780, 0)).Appears(1),
        Friend("fox", 690, Pose.Fall, .8f, -330).Feels(Feeling.Surprised),
        Friend("pip", -700, Pose.Laugh, .9f, -340));

    static Node BreakfastForZ() => View(Place.Station, 1.8f, 300, 60,
        Walker('Z', 330, 640, -40).Wobbles(5, 1),
        Pic("nightcap", 350, 330, 420),
        Friend("fox", -400, Pose.Hold, 1.7f, -720, "🥐").Feels(Feeling.Happy));

    /// <summary>
    /// At puts the train at the height of the bridge, and Moves repeats the 169 to keep it level.
    /// It goes left because the engine is at that end.
    /// </summary>
    static Node OverTheBridge() => View(Place.River, 1.2f, 0, 130,
    [
        LongTrain(0, 530, "ABCZ").At(-100, 169).Moves(-610, 169, 0, 2),
        .. Viaduct(-70),
        Near("reeds", -850, -330, 520),
    ]);

    /// <summary>
    /// The arches stand 420 apart but are 424 wide, so they overlap by 4 and no gap shows. The
    /// track is as long as all of them: 2100 for five, 1260 for three.
    /// </summary>
    static IEnumerable<Node> Viaduct(float y, int arches = 5) =>
    [
        .. SideBySide(arches, 420).Select(x => Cut("M -212 0 H 212 V 480 H 150 V 210 C 150 20 -150 20 -150 210 V 480 H -212 Z", 6, "#F0DCC0", "#C9A985").At(x, y)),
        Box(0, y, arches * 420, 44, 8, "#FFF1DC", "#D9BD98"),
        Box(0, y + 26, arches * 420, 14, 4, "#8A6A52"),
    ];

    // The train leaves it behind.
    static Node FromTheLastWagon() => View(Place.Hills, 1.2f, 0, 60,
        Near("tracks", 0, -300, 2000),
        Pic(Station, 660, 10, 560).Moves(740, 10, .2f, 3),
        AsOne(
            Box(-180, -235, 200, 26, 10, Color.Ink),
            Walker('Z', -740, 300, 75, asleep: true).Wobbles(6, .5f),
            Walker('A', -400, 300, 75).Wobbles(8, .3f).Wobbles(8, 1.2f),
            Wagon(Color.Blue, 720, 250).At(-570, -150),
            Friend("fox", 130, Pose.Wave, 1.25f, -260).FacingRight(),
            Wagon(Color.Yellow, 560, 250).At(130, -150)).Moves(-60, 0, .2f, 3));

    /// <summary>
    /// All measures are shares of size. For 530 the first wagon is at 434.6 and each next one 328.6
    /// further; a box is 286.2 wide, so 42.4 stay free. riders has to be capitals, as letter - 'A'
    /// picks the paint.
    /// </summary>
    static Node LongTrain(float x, float size, string riders) => Group("long train", x, -110, size, size,
    [
        Engine(0, 0, size),
        .. riders.Select((letter, i) => Group("wagon",
            size * (.82f + i * .62f),
            -size * .13f, size * .58f, size * .6f,
            Walker(letter, 0, size * .36f, size * .2f),
            Wagon(Paint(letter - 'A'), size * .54f, size * .3f))),
    ]);

    /// <summary>Pip looks out of it.</summary>
    static Node Engine(float x, float y, float size) => Group("engine", x, y, size, size,
        Pic(Train, 0, 0, size).Floating(),
        Group("cab", size * .254f, size * .19f, size * .17f, size * .19f, new Mask { Radius = size * .02f }, Pic(Role.Of("pip").Head, 0, -size * .02f, size * .18f)));

    /// <summary>
    /// It is placed by a point near the top of the box: with height 100 the box goes from 15 down
    /// to -85, and the wheels reach -106. Add that much when setting it on rails.
    /// </summary>
    static Node Wagon(Color colour, float width, float height) => Group("box", 0, -height * .35f, width, height,
        new Shape { Color = colour.Lighter(.2f), Bottom = colour.Darker(.1f), Radius = height * .2f, Touchable = false },
        Pill("wheel", -width * .26f, -height * .5f, height * .42f, height * .42f, Color.Ink),
        Pill("wheel", width * .26f, -height * .5f, height * .42f, height * .42f, Color.Ink));

    /// <summary>
    /// The picture is 600 high, so a middle 300 below top puts its upper edge at top.
    /// </summary>
    static Node InTheWater(float top) => Stretched("scenery/sea", 0, top - 300, 2000, 600);
}
