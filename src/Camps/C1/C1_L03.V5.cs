/*
 * Builds the counting scene, in which six flights of balloons each carry a friend. The flights
 * table gives colour, rider and balloon positions, and V5 makes its lines, the counted flights and
 * the part's balloon arrays from it. Each flight then goes into a picture of its own, where From
 * and Until tie things to the number counted so far, while Landing and Bursting show an earlier
 * flight coming down. Flying puts a flight together from cords, rider and balloons, Smiling and
 * Grimace make a balloon with its face, and Smooth rounds the drawn lines.
 */
namespace Kestova.Camps;

// Balloons carry friends from the street to the moon, and something happens with each that is counted.
public sealed partial class C1_L03
{
    public Node V5()
    {
        var part = new C1_L03_V5();
        // Indexed with the number of balloons less one, so a flight must have from one to five.
        // None or six would throw.
        string[] counts = ["One", "Two", "Three", "Four", "Five"];
        // An empty line follows each question. That makes two lines for each of six pictures, and
        // the last line is alone with the seventh: thirteen in all, in step with the sections = 2
        // below.
        var lines = new List<string> { "Look! Balloons with faces! How many are red?", "" };
        // Each flight is paired with the one after it, which gives five pairs from six flights.
        // The last flight is never the first of a pair, so its line is written out below and has
        // to agree with the table by hand.
        foreach (var (before, next) in flights.Zip(flights.Skip(1)))
        {
            var count = before.Balloons.Length;
            // Red and green give "Two red balloons! How many are green?", while purple, with one,
            // does without the s.
            lines.AddRange([$"{counts[count - 1]} {before.Name} balloon{(count > 1 ? "s" : "")}! How many are {next.Name}?", ""]);
        }
        Tell(part, [.. lines, "Five blue balloons! Hello, balloons!"]);
        // The array keeps one set of nodes. The balloons handed to the part must be the very ones
        // that fly in the pictures, and making a flight again would give others.
        var flying = flights.Select((_, i) => Flying(i, 1.3f, isCounted: true)).ToArray();
        // Balloons are found by the end of the name that Smiling gives them. If that name changes,
        // these arrays come out empty and nothing complains.
        Node[] Of(int flight) => [.. flying[flight].Children.Where(c => c.Name.EndsWith(" balloon"))];
        (part.redBalloons, part.greenBalloons, part.orangeBalloons) = (Of(0), Of(1), Of(2));
        (part.yellowBalloons, part.purpleBalloons, part.blueBalloons) = (Of(3), Of(4), Of(5));
        // Everybody comes flying, and lands in a way of their own when the next one comes.
        Node Next(int flight) => flying[flight].At(1500, 260).Moves(330, 30, 0, 1.1f);
        // The pictures are in the order of flights, and a seventh follows for the last line. The
        // first is there from the start, and the others wait in Later.
        var sky = Group("sky", 0, 1100, World.Width, World.Height,
        [
            new PicturesBySection { sections = 2 },
            OverTheCat(flying[0]),
            Later(OverTheHedgehog(Next(1))),
            Later(InTheChoir(Next(2))),
            Later(InTheSun(Next(3))),
            Later(InTheRace(Next(4))),
            Later(UpToTheMoon(Next(5))),
            Later(View(Place.Street, Mood.Night, 1.3f, 0, 60,
                Friend("fox", -700, Pose.Wave, .95f, -330).FacingRight(), Friend("pip", 700, Pose.Cheer, 1, -330),
                // It wasn't made for elephants.
                AsOne(Pic("🌙", 30, -60, 900), Flying(5, 1.2f).At(0, 60)).At(0, 200).Moves(0, 0, .1f, .8f))),
        ]);
        return Scene(part, sky, AnswersInPictures.Behind(View(Place.Street, Mood.Day, 1.2f, 0, 40)));
    }

    /// <summary>Comes when so many have been counted.</summary>
    static Node From(int count, Node thing, int until = int.MaxValue)
    {
        // As the pictures use it, until is the first number at which the thing is gone: at 1 the
        // sleeping cat, Until(1), makes way for the one with From(1, ..., 2). Equal numbers leave
        // neither a gap nor two cats.
        thing.With(new WhileCounted { from = count, until = until });
        // Nothing has been counted at the start, so only what begins at 0 may be there at once.
        return count > 0 ? Later(thing) : thing;
    }

    static Node Until(int count, Node thing) => From(0, thing, count);

    // The balloons put out their tongues at the cat, and she jumps into the baker's cake.
    static Node OverTheCat(Node mouse) => AsOne(
        Until(2, Friend("👩🏻‍🍳", -710, Pose.Carry, .82f, -330, holds: "🎂").FacingRight()),
        Until(1, Friend("🐈", -190, Pose.Sleep, 1.1f, -340)),
        From(1, Friend("🐈", -190, Pose.Bow, 1.2f, -340).FacingRight(), 2),
        From(2, Friend("👩🏻‍🍳", -710, Pose.Head, .82f, -330).Feels(Feeling.Surprised)),
        From(2, Friend("🐈", -330, Pose.SitOnTheGround, 1.25f, -350, wears: "🎂").Feels(Feeling.Surprised)),
        From(2, Pic("💥", -330, 190, 300).Leaves(.4f)),
        Flying(1, .55f).At(-170, 300),
        mouse.Sized(1.1f).At(360, 100));

    // He may look, but not touch.
    static Node OverTheHedgehog(Node frog) => View(Place.Park, Mood.Day, 1.3f, 0, 0,
        Flying(0, .9f).At(-540, 0).Moves(-560, 1000, 1.9f, 2),
        From(1, Friend("🦔", -900, Pose.Stand, .85f, -340).FacingRight().Moves(-250, -340, 0, .5f), 2),
        frog,
        From(2, Friend("🦔", -250, Pose.Jump, .9f, -340).FacingRight().Moves(-70, -30, 0, .4f).Meant()));

    // Whoever hears them sings, too.
    static Node InTheChoir(Node fox) => View(Place.River, Mood.Evening, 1.3f, 0, 0,
        Bursting(),
        From(1, AsOne(Friend("🦆", -170, Pose.Cheer, .9f, -300), Pic("🎵", -150, 130, 170).Wobbles(14, .2f)), 3),
        From(2, AsOne(Friend("🦢", 755, Pose.Cheer, .7f, -290), Pic("🎶", 800, 110, 190).Wobbles(14, .2f))),
        From(3, AsOne(Friend("🦛", -170, Pose.Cheer, .9f, -350), Friend("🦆", -170, Pose.Cheer, .6f, 65).Meant(), Pic("🎶", -330, 170, 190).Wobbles(14, .2f))),
        fox);

    // Their glasses are the fashion.
    static Node InTheSun(Node pip) => View(Place.Beach, Mood.Evening, 1.5f, 480, 0,
        From(3, AsOne(Pic("🌞", -150, 310, 390), Pic("🕶️", -150, 335, 280))),
        From(2, AsOne(Pic("🐬", -150, -30, 330), Pic("🕶️", -150, 11, 120))),
        Landing(2, Pose.Cheer),
        From(1, AsOne(Pic("🦀", -170, -250, 300), Pic("🕶️", -170, -180, 150))),
        pip);

    // A snail wins.
    static Node InTheRace(Node snail) => View(Place.Forest, Mood.Night, 1.3f, 0, 0,
        Landing(3, Pose.Cheer), Pic("🪹", -560, -270, 480),
        From(1, AsOne(Plank(-286, -190, 22, 420), Pic("🏁", -150, -90, 330), Pic("💨", 610, -250, 220), Friend("rabbit", 770, Pose.Run, .9f, -350).Feels(Feeling.Surprised))),
        snail);

    // With every balloon the elephant is higher up. Somebody is there before her.
    static Node UpToTheMoon(Node elephant) => AsOne(
        Until(1, View(Place.Hills, Mood.Night, 1.3f, 0, 0, Flying(4, .9f).At(-540, 100))),
        From(1, View(Place.Street, Mood.Night, 1.5f, 0, -270,
        [
            .. SideBySide(9, 134).Select(y => Plank(-640, y, 760, 130, "#D98A7B")),
            Box(-560, 0, 520, 560, 50, "#C98250", "#8F5530"),
            Group("window", -560, 0, 440, 480, new Shape { Color = "#FFE9B8", Bottom = "#FFC982", Radius = 26, Touchable = false }, new Mask { Radius = 26 },
                CloseUp("bear", 1.1f, 0, 90).Wears(Clothes.Pyjamas).Feels(Feeling.Surprised).Meant()),
            Box(-560, -270, 600, 60, 20, "#B87343", "#80492A"),
        ]), 2),
        From(2, View(Place.Mountains, Mood.Night, 1.4f, 0, -210, Friend("🦉", -560, Pose.Fly, 1, -250).FacingRight().Meant()), 3),
        From(3, View(Place.Night, Mood.Night, 1.6f, 0, -320, Pic("✈️", -560, 30, 560), Pic("scenery/long cloud", 200, -480, 1700)), 4),
        From(4, View(Place.Space, 1.7f, 300, -370, Pic("🛸", -560, 30, 560)), 5),
        From(5, View(Place.Space, 1.2f, 0, 40, Friend("🐌", -600, Pose.Cheer, 1, -330), Pic("🚩", -250, -160, 340))),
        elephant);

    /// <summary>Who hangs on balloons of which colour, and where these are.</summary>
    static readonly (string Name, Color Colour, string Who, float Size, Vector2[] Balloons)[] flights =
    [
        ("red", "#E5303F", "mouse", 1.05f, [new(-95, 215), new(95, 270)]),
        ("green", Color.Green, "🐸", .7f, [new(-95, 270), new(95, 215)]),
        ("orange", Color.Orange, "fox", .7f, [new(-165, 200), new(0, 275), new(165, 200)]),
        ("yellow", "#FFF04A", "pip", .9f, [new(-165, 270), new(0, 205), new(165, 270)]),
        ("purple", Color.Purple, "🐌", .8f, [new(0, 270)]),
        ("blue", Color.Blue, "🐘", 1, [new(-270, 170), new(-150, 280), new(0, 210), new(150, 280), new(270, 170)]),
    ];

    /// <summary>
    /// All positions are in the flight's own units and Sized comes last, so balloons, cords and
    /// rider keep together at any size. The index must be one of the table's, 0 to 5.
    /// </summary>
    static Node Flying(int flight, float size, bool isCounted = false)
    {
        var (name, colour, who, large, balloons) = flights[flight];
        // The cords are first, so that rider and balloons hide their ends. Each runs from 90 below
        // the middle of its balloon to one shared point: for a balloon at (0, 270), from (0, 180)
        // to (0, -130). The numbers for counting start at 1, since a light with 0 would be on
        // before anything is counted. Without isCounted there are no lights.
        return Group("flying", 0, 0, 0, 0,
        [
            .. balloons.Select(at => Cord("#FFFFFFC0", 4, at - new Vector2(0, 90), new(0, -130))),
            Friend(who, 0, Pose.Fly, large, who is "🐌" or "🐘" ? -280 : -420).Floating().Meant(),
            .. balloons.Select((at, i) => Smiling(name, colour, at.X, at.Y, isCounted ? i + 1 : null)),
        ]).Sized(size);
    }

    /// <summary>
    /// Takes a flight nobody counts down by 150, beginning at the given time.
    /// </summary>
    static Node Landing(int flight, Pose then, float at = .3f)
    {
        var all = Flying(flight, .9f).At(-560, 150).Moves(-560, 0, at, .8f);
        // The rider is the child with an Actor, and First would throw if there were none. The new
        // pose starts .2 before the way down ends: with .3 the flight arrives at 1.1, and the pose
        // begins at .9.
        all.Children.First(c => c.Get<Actor>() is not null).Does(then, at + .6f);
        return all;
    }

    // And Frog sits in the grass.
    static Node Bursting()
    {
        var all = Landing(1, Pose.SitOnTheGround, 1.2f);
        // Everything but the rider goes, cords and balloons alike. This has to come before the
        // bangs are added, or they would be told to leave at the moment they come.
        foreach (var piece in all.Children.Where(c => c.Get<Actor>() is null).ToArray()) piece.Leaves(1.2f);
        // The bangs are added inside the flight, so the table's positions fit them without any
        // scaling, and they sink along with it.
        foreach (var at in flights[1].Balloons) all.Add(Pic("💥", at.X, at.Y, 260).Comes(1.2f).Leaves(2.3f));
        // The pop has the same 1.2 as the leaving and the bangs. Change one, and the others must
        // follow.
        return all.Sounds("fx:pop", 1.2f);
    }

    /// <summary>A balloon with eyes, a mouth, and a light behind it for the counting.</summary>
    static Node Smiling(string name, Color colour, float x, float y, int? number)
    {
        var balloon = Balloons.Full(colour, 0, 0, 150);
        // Somebody hangs on it.
        balloon["string"].Hide();
        // Yellow is yellow in the evening, too.
        balloon.Shining();
        // The light is listed before the balloon, to shine from behind it, and the face comes
        // last. With number 3 the light waits until three are counted, and with null there is
        // none.
        return Group($"{name} balloon", x, y, 150, 190,
            new Hop(),
            new Shape { Color = Color.Clear },
            number is { } count ? From(count, Group("light", 0, 0, 230, 250, new Sparkling(), Oval(0, 0, 178, 206, "#FFF6C2"))) : null,
            balloon,
            AsOne(Grimace(name)));
    }

    // Each colour pulls a face of its own.
    static IEnumerable<Node> Grimace(string colour)
    {
        // Both gleams sit 4 to the left of their eye, as if from one light. They rise with the
        // height of the eye: about 7 above its middle for 34, and nearly 10 for 44.
        static Node[] Eyes(float high = 34) => [.. new[] { -26, 26 }.SelectMany(x => new[] { Pill("eye", x, 24, 24, high, Color.Ink), Pill("gleam", x - 4, 24 + high * .22f, 8, 10, Color.White) })];
        static Node Smile() => Inked(8, (-28, -14), (-15, -30), (0, -35), (15, -30), (28, -14));
        // An eye that is shut. A positive lift bends the middle up, and a negative one lets it
        // hang.
        static Node Line(float x, float lift) => Inked(9, (x - 16, 20), (x, 20 + lift), (x + 16, 20));
        // The names are those of the flights table. Blue has no case of its own and takes the last
        // one, as would any new or renamed colour.
        return colour switch
        {
            "red" => [.. Eyes(), Smile(), Pill("tongue", 4, -44, 26, 34, "#FF9EC4")],
            "green" => [Line(-26, 12), Pill("eye", 26, 24, 24, 34, Color.Ink), Smile()],
            "orange" => [.. Eyes(), Oval(0, -24, 52, 44, "#7A1F2B"), Oval(0, -34, 32, 18, "#FF8FA0")],
            "yellow" => [Box(0, 26, 92, 10, 5, Color.Ink), Oval(-25, 20, 44, 38, Color.Ink), Oval(25, 20, 44, 38, Color.Ink), Smile()],
            "purple" => [.. Eyes(44), Oval(0, -28, 24, 30, "#4A1F5B")],
            _ => [Line(-26, -12), Line(26, -12), Oval(0, -26, 20, 18, Color.Ink)],
        };
    }

    static Node Inked(float thickness, params (float X, float Y)[] way) => new("line")
    {
        With = { new Line { Points = [.. Smooth(way)], Thickness = thickness, Color = Color.Ink, Touchable = false } },
    };

    // Through all points, without corners.
    static IEnumerable<Vector2> Smooth((float X, float Y)[] way)
    {
        // Past either end the nearest point is used again, so the first and last stretches also
        // have the four points the formula needs.
        Vector2 At(int i) => new(way[Math.Clamp(i, 0, way.Length - 1)].X, way[Math.Clamp(i, 0, way.Length - 1)].Y);
        // An eighth is exact in a float, so each stretch gives exactly eight points, from t 0 to
        // .875. The end of a stretch is left to the next, and no point comes twice. The five
        // points of a smile become 4 * 8 + 1 = 33.
        for (var i = 0; i < way.Length - 1; i++)
            for (var t = 0f; t < 1; t += .125f)
            {
                var (a, b, c, d) = (At(i - 1), At(i), At(i + 1), At(i + 2));
                // A Catmull-Rom curve: t = 0 gives b and t = 1 would give c, so the line passes
                // through the points themselves. Their neighbours a and d only set the direction,
                // which is why stretches meet without a corner.
                yield return .5f * (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * t * t + (3 * b - a - 3 * c + d) * t * t * t);
            }
        // The loop stops short of the last point, so it is added here. A single point comes out as
        // itself, but an empty way makes Clamp throw, since its upper limit would be -1.
        yield return At(way.Length - 1);
    }
}
