/*
 * Builds the car of shapes and tells a story of five pages with it, in which Fox puts the car
 * together, shows it, bumps along on squares, hears of circles from Pip and rolls away on them.
 * Car makes a new group at each call, and Without, Bumping and the pages of V2 change that group
 * in place and hand it on. PaintCars draws the same car as sprites, one for each shape in the
 * list, under names that V5 asks for.
 */
namespace Kestova.Camps;

// Square wheels! Bump, bump, bump.
public sealed partial class C2_L12
{
    /// <summary>A rectangle, a triangle, a heart and two wheels, if it has any. Who drives looks out of it.</summary>
    static Node Car(float x, string? wheels, params IEnumerable<Node> drivers) => Group("car", x, Ground + 60, 0, 0,
    [
        .. drivers,
        // A windscreen and a bumper tell where its front is.
        Cut("M 0 0 L -70 -170 L -46 -170 L 34 0 Z", 10, "#D8F3FF", "#8CCBEA").At(330, 285),
        // He holds it with both hands.
        Oval(215, 400, 150, 150, Color.Clear).Edged(22, "#3B4A66"), Box(215, 360, 20, 120, 8, "#3B4A66"),
        Pic("body of a car", 0, 170, 800).Floating(),
        Named("door", AsOne(Box(-40, 180, 220, 250, 34, "#FFB873", "#F59A4A").Edged(8, "#D9752A"), Box(30, 190, 60, 20, 10, "#FFF3DC", "#D9B98C"))),
        Oval(352, 190, 64, 84, "#FFF9D6", "#FFD84D"),
        Named("triangle", Solid("triangle", -270, 400, 210)),
        Named("heart", Solid("heart", 190, 200, 150)),
        .. wheels is null ? [] : new[] { -220, 220 }.Select(at => Solid(wheels, at, 20, 230, "wheel")),
    ]);

    /// <summary>Where shapes are looked for it has none of these.</summary>
    static Node Without(Node car, params string[] shapes)
    {
        // The pieces are taken out of the very car that was handed in, which then comes back so
        // that calls can be chained. V4 names the door as well, because a door is among the things
        // to find there and a search for that name must not end at the car.
        foreach (var shape in shapes) car[shape].Destroy();
        return car;
    }

    /// <summary>
    /// The kind is the first half of the picture's name: a triangle on the body is "solid
    /// triangle", a circle under it is "wheel circle". A shape that is new to either place needs a
    /// picture of that kind.
    /// </summary>
    static Node Solid(string shape, float x, float y, float size, string kind = "solid") => Pic($"{kind} {shape}", x, y, size).Floating();

    /// <summary>
    /// Runs once as the module is loaded, before its other code, so the sprites are known by name
    /// when a page asks for them.
    /// </summary>
    [System.Runtime.CompilerServices.ModuleInitializer]
    internal static void PaintCars()
    {
        // The name must stay the same as the one Drawn makes in V5. The shape goes in as the
        // wheels, so "car on heart" shows Fox driving on two hearts.
        foreach (var shape in shapes) Sprite.Paint($"car on {shape}", 768, () => Group("", 0, 0, 960, 960, Car(0, shape, Driver("fox", 40)).At(0, -380)));
    }

    /// <summary>
    /// x counts from the middle of the car, not of the page, since the friend goes into the car's
    /// own group. Two drivers need different ones, such as 170 and -60.
    /// </summary>
    static Node Driver(string who, float x) => Friend(who, x, Pose.Cheer, .95f, 170);

    // At each bump the roof, the heart and the driver's cap jump higher than the car.
    static Node Bumping(Node car, float from, float to)
    {
        // Whatever x the car was built with, the ride begins at from; the height is kept, since
        // the jumps are measured from it.
        car.Position = car.Position with { X = from };
        var ground = car.Position.Y;
        const int bumps = 6;
        for (var i = 0; i < bumps; i++)
        {
            var at = .2f + i * .5f;
            // Where the car is after i whole bumps and a part of the next. From -480 to 230 the
            // first bump peaks at about -421 and lands at about -362, and the sixth lands at
            // exactly 230.
            float At(float step) => from + (to - from) * (i + step) / bumps;
            // Up for a quarter of a second and down for another, which fills the half second until
            // the next bump begins. The tilt changes sides from bump to bump and is back at 0 on
            // landing.
            car.Moves(At(.5f), ground + 70, at, .25f).Turns(i % 2 == 0 ? 7 : -7, at, .25f).Sounds("fx:bounce", at);
            car.Moves(At(1), ground, at + .25f, .25f).Turns(0, at + .25f, .25f);
            // These three are found by name, so the car must still have its triangle and heart,
            // and the cap must be handed to Car among the drivers.
            car["triangle"].Bobs(0, 130, at, .22f).Turns(i % 2 == 0 ? 20 : -20, at, .2f);
            car["heart"].Bobs(0, 90, at + .05f, .2f);
            car["🧢"].Bobs(0, 100, at, .22f);
        }
        return car;
    }

    // They fly to their places, and a car stands there.
    static Node[] Built()
    {
        // The flight starts .25 after the shape comes and lasts .45, so the pop at .7 is heard
        // just as it lands. The first square comes at .3 and lands at 1.
        static Node Flies(Node shape, float x, float y, float at) => shape.Comes(at).Sounds("fx:pop", at + .7f)
            .Moves(x, y, at + .25f, .45f).Turns(360, at + .25f, .45f);
        // The wheels land 220 to either side of the body and 150 below it, as in Car. The last
        // shape lands at 6.1, and the body wobbles from 6.2 on, so later shapes would push that
        // back.
        return
        [
            Pic("body of a car", 240, -115, 800).Wobbles(2, 6.2f).Wobbles(2, 6.9f),
            Flies(Solid("square", -430, 60, 230, "wheel"), 20, -265, .3f),
            Flies(Solid("square", -430, 60, 230, "wheel"), 460, -265, 1.3f),
            Flies(Solid("triangle", -430, 60, 210), -30, 110, 4.4f),
            Flies(Solid("heart", -430, 60, 150), 510, -95, 5.4f),
        ];
    }

    /// <summary>
    /// Times on the bumpy page follow from Bumping: the sixth bump starts at 2.7 and lands at 3.2,
    /// and the stars come at 3.3 and 3.5. With more or longer bumps they have to come later.
    /// </summary>
    public Node V2() => Story(
        ([("fox happy", "Look at my shapes! I have two squares."), ("fox", "I'm building a car!")],
            View(Place.Garden, 1.3f, 100, 60,
            [
                Friend("fox", -640, Pose.Point, 1.35f, -470).Does(Pose.Wave, 1.2f).Does(Pose.Point, 2.5f).Does(Pose.Wave, 5.3f)
                    .Does(Pose.Dance, 6.3f).Feels(Feeling.Proud, 6.3f),
                .. Built(),
                Friend("🐌", 790, Pose.Stand, .6f, -400),
            ])),
        ([("fox proud", "Here is my car! Do you like it?"), ("pip surprised", "Oh, Fox! The wheels are squares!")],
            View(Place.Street, 1.3f, 0, 60,
                Car(-230, "square", Driver("fox", 60)),
                Friend("pip", 610, Pose.Think, 1.7f, -650),
                TheWheel().Appears(2.9f))),
        ([("fox scared", "Bump! Bump! Bump! Oh, my head!")],
            View(Place.Farm, 1.2f, 0, 40,
                Friend("🐔", -760, Pose.Jump, .8f, -290).Bobs(0, 160, .3f).Bobs(0, 160, 1.3f),
                Bumping(Car(0, "square", Driver("fox", 60).Does(Pose.Head, 2.4f), Pic("🧢", 60, 690, 210)), -480, 230),
                Pic("💫", 160, 420, 230).Comes(3.3f).Turns(360, 3.3f, 2),
                Pic("⭐", 460, 400, 120).Comes(3.5f).Bobs(0, 40, 3.8f),
                Friend("🐖", 780, Pose.Fall, 1, -470))),
        ([("pip happy", "I have an idea! Wheels are circles!"), ("fox surprised", "Circles? I have two circles!")],
            View(Place.Hills, Mood.Evening, 1.5f, -200, 60,
                Solid("circle", 330, 110, 560, "wheel").Comes(3.2f),
                Solid("circle", -10, -60, 660, "wheel").Wobbles(9, 1.6f),
                Friend("pip", -520, Pose.Push, 1.35f, -420).AtIt().FacingRight(),
                Friend("fox", 690, Pose.Head, 1.3f, -470).Does(Pose.Cheer, 3.2f))),
        ([("fox happy", "No bumps! Thank you, Pip!"), ("pip laughs", "What a funny, fast car!")],
            View(Place.Mountains, Mood.Evening, 1.4f, 0, 100,
                Pic("💨", -760, -190, 300).Comes(1.4f),
                Car(-900, "circle", Driver("fox", 170), Driver("pip", -60), Friend("mouse", -270, Pose.Cheer, .45f, 465)).Moves(130, Ground + 60, .2f, 2).Sounds("fx:roll", .2f),
                Pic("scenery/wildflowers", -640, -440, 900))));

    // From as near as she looks at it.
    static Node TheWheel() => View(Place.Street, 2.6f, 500, 300,
        Pic("body of a car", 380, 800, 2400),
        Solid("square", 260, 0, 860, "wheel"),
        Friend("pip", -520, Pose.Eyes, 1.5f, -560).Feels(Feeling.Surprised));
}
