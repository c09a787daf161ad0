/*
 * Builds a train journey in four forms: an illustrated dialogue, a ride along a railway line,
 * letter tracing, and a search through the carriage window. V1 and V3 hand finished pictures to a
 * builder, while V2 takes the scene that Tour made and changes its IntroWay. V2 therefore depends
 * on order: first the pause, then the halts, then the new train, and last the parts that refer to
 * it. V4 joins its pages to C3_L09_V4, which decides what follows a right answer. Outdoors,
 * HeightOutside and Ticked serve the pages of V4, and Hill is drawn by both V1 and V2.
 */
namespace Kestova.Camps;

public sealed partial class C3_L09
{
    /// <summary>
    /// Six pages with two spoken lines each, and every line brings its own picture. The pictures
    /// carry the joke, so seats must agree from one to the next. Fox sits right of Pip by the
    /// window, then in the dark the two pairs of eyes change places between 420 and -420. On the
    /// next page Pip therefore sits on the right, at 560, and Fox stands without a seat. The dark
    /// picture is put together by hand instead of with Inside, because its wall and seats are
    /// tinted over a dark ground.
    /// </summary>
    public Node V1() => PictureForEachLine.Story(
        [
            ("fox", "Here are our tickets, Pip!", View(Place.Station, 1.5f, 260, 60,
                Friend("fox", 230, Pose.Hold, 1.6f, -620, "two tickets").Feels(Feeling.Proud),
                Friend("pip", -480, Pose.Clap, 1, -400))),
            ("pip", "Come on, Fox! The train is here!", View(Place.Station, 1.2f, 0, 60,
                Pic("🚂", 1500, 0, 900).Floating().Moves(430, 0, 0, 1.8f).Sounds("fx:roll", .1f),
                Friend("pip", -230, Pose.Run, .9f, -400).FacingRight(),
                Friend("fox", -960, Pose.Run, 1.1f, -400).FacingRight().Walks(-660, .3f).Feels(Feeling.Surprised))),
        ],
        [
            ("pip", "Where is my seat?", Inside(new(Place.Station), 1, 0, 0, [],
                Seat(-460), Seat(60), Seat(580),
                Pic("🎒", -460, -60, 420),
                Friend("🐑", 60, Pose.Sit, .8f, -250),
                Friend("fox", 580, Pose.Sit, 1, -330).Feels(Feeling.Happy),
                Friend("pip", -200, Pose.Think, 1, -500))),
            ("fox", "Here! And my seat is by the window!", Inside(new(Place.Hills), 1.3f, -200, 0, [],
                Seat(-420, -160, 800), Seat(380, -160, 800),
                Friend("fox", 380, Pose.PointUp, 1.3f, -430).Feels(Feeling.Proud),
                Friend("pip", -420, Pose.Sit, 1, -400),
                Pic("🎒", -420, -260, 380))),
        ],
        [
            ("fox", "I can see a mountain! I can see a village, too!", Inside(new(Place.Hills), 1.2f, 0, 30,
                [Pic(mountain, -330, 190, 760), Pic(village, 160, 110, 420)],
                Seat(660, -160, 760),
                Friend("fox", 640, Pose.Point, 1.2f, -400),
                Friend("pip", -560, Pose.Jump, .7f, -480))),
            ("pip", "I can't see it! You are too big, Fox!", Inside(new(Place.Hills), 1.6f, 0, -60,
                [Pic(mountain, 560, 200, 900).Floating()],
                Friend("fox", 180, Pose.Eyes, 2.2f, -860),
                Friend("pip", -610, Pose.Cheer, 1.1f, -480).Feels(Feeling.Angry))),
        ],
        [
            ("fox", "Oh! A tunnel! It's dark!", View(Place.Mountains, 1.3f, 0, 60,
                Box(0, -346, 1960, 26, 8, "#8A93A6"),
                Pic("🚂", -1200, -95, 600).Floating().Mirrored().Moves(-60, -95, .1f, 1.6f).Sounds("fx:roll", .1f),
                Group("hill", 430, -350, 0, 0, Hill()).Sized(1.7f),
                Pic("🦇", 490, 0, 190).Moves(400, 60, .6f, 2))),
            ("pip", "Hee, hee, hee!", new Node("page")
            {
                With =
                {
                    Box(0, 0, 1920, 1080, 0, "#10162B"),
                    Wall(inside, 1.2f, 0, 30).Lit("#3A3F78"),
                    Seat(-420, -160, 760).Lit("#3A3F78"),
                    Seat(420, -160, 760).Lit("#3A3F78"),
                    Pic("👀", 420, 60, 330).Moves(-420, 60, 1, 1.6f),
                    Pic("👀", -420, -60, 240).Moves(420, -60, 1, 1.6f).Sounds("fx:whoosh", 1),
                },
            }.Fill()),
        ],
        [
            ("pip", "Now I can see the river!", Inside(new(Place.River), 1.5f, 200, -60,
                [Pic("⛵", 500, 0, 360).Moves(-200, 0, 0, 7)],
                Seat(-330, -240, 900),
                Friend("pip", -330, Pose.Cheer, 1.5f, -520).Feels(Feeling.Laughs))),
            ("fox", "Hey! Where is my seat?", Inside(new(Place.River), 1.1f, 0, 30, [],
                Seat(-420, -150, 700), Seat(560, -150, 700),
                Friend("pip", 560, Pose.Sit, .9f, -360).Feels(Feeling.Content),
                Friend("fox", -100, Pose.Think, 1.15f, -480).Feels(Feeling.Surprised),
                Pic("🎒", -420, -90, 430))),
        ],
        [
            ("pip", "Come here, Fox! It's a big window.", Inside(new(Place.Mountains), 1.15f, 0, 0,
                [Cord("#4A5068", 9, new(-980, 392), new(980, 392)), Pic("🚡", -60, 290, 260).Moves(-230, 290, 0, 8)],
                Seat(260, -200, 860),
                Friend("pip", 160, Pose.Beckon, 1.3f, -470),
                Friend("fox", -640, Pose.Stand, 1.2f, -560).Feels(Feeling.Shy).Walks(-500, .6f))),
            ("fox", "You're right. We can look out together!", Outside(
                [Friend("fox", 260, Pose.Wave, 1.7f, -640).Feels(Feeling.Happy), Friend("pip", -260, Pose.Wave, 1.6f, -560).Feels(Feeling.Happy)],
                Friend("🐄", 700, Pose.Stand, 1.1f, -520).Feels(Feeling.Surprised),
                Pic("tufts", 0, -420, 1900),
                Pic("💛", 0, 300, 150).Comes(1))),
        ]);

    /// <summary>Something outside, and what it does when Fox has ticked it off. It stands right behind the window's frame.</summary>
    static Node Outdoors(string name, float x, float size, Sprite picture, params IEnumerable<IPiece?> does)
    {
        // Until it is found, it is no larger than the others.
        var waits = Math.Min(size, 540);
        // A local function and not a variable, because the waiting picture and the found one must
        // be two nodes. Each call makes a new one.
        Node There() => Pic(picture, x, HeightOutside(waits), waits).Floating();
        // The place to touch is somewhat smaller than the picture: a cow of size 720 waits at 540,
        // so it is 459 by 405. With something in does, a tick is added 280 to the right, for the
        // cow at 510. With nothing in does, the thing is a wrong choice on its page, and the same
        // picture simply stands there again.
        return Spot(name, x, HeightOutside(waits), waits * .85f, waits * .75f, There(), does.Any() ? [.. does, Ticked(x + 280)] : [There()]);
    }

    /// <summary>
    /// Raises the middle with the size, so that the foot stays near -310 whether a thing is small
    /// or large. A size of 540 gives -83.2 and 900 gives 68; taking .42 of the size away again
    /// leads back to -310 both times. So a thing may grow when it is found without leaving the
    /// ground.
    /// </summary>
    static float HeightOutside(float size) => -310 + .42f * size;

    /// <summary>
    /// Only x follows the thing. The height is fixed, so ticks appear at the same level on each
    /// page, shortly after the thing has begun to move.
    /// </summary>
    static Node Ticked(float x) => Pic("✅", x, 220, 170).Comes(.3f);

    // The line begins at the station, goes past the village and through the tunnel, and ends at the mountain. One travels along.
    public Node V2()
    {
        // The things in this scene are looked up below by the names in the line table, so those
        // names must be among the Words.
        var scene = Tour("🚂", Words);
        // This part drives the trip. It holds the halts, the spoken lines and the rolling node,
        // and all three are read or replaced below.
        var part = scene.Get<IntroWay>()!;
        (string Name, float X, float Y, float Size, float Stop)[] line =
        [
            ("ticket", -660, 20, 230, -665),
            ("seat", 0, 0, 0, -640),
            ("village", -330, 70, 430, -330),
            ("tunnel", 130, -85, 480, 150),
            ("mountain", 680, 40, 640, 640),
        ];
        // It sets off with a line, so that all of it is told where it belongs.
        const float trip = .9f;
        // Must be set before the loop, because the stay at each halt and the later moments for Pip
        // and the eyes are all reckoned with it.
        part.pause = .4f;
        foreach (var (i, stop) in line.Index())
        {
            // Dividing by the thing's own width makes it exactly as wide as the table says,
            // whatever its picture measures. The seat has size 0 and so shrinks to nothing; it is
            // also hidden below, as the carriage brings its own.
            var thing = scene[stop.Name];
            (thing.Position, thing.Scale) = (new(stop.X, stop.Y), new(stop.Size / thing.Width));
            // An empty node that only marks a place. Its height of -213 is also the train's, so
            // the train rolls level from halt to halt.
            var halt = scene.Add(Group("halt", stop.Stop, -213, 0, 0));
            // Each stop owns two entries in a row, for arriving and for staying. Both point to the
            // same halt, so the train stands still during the second. Five stops need ten entries.
            part.rollPos[2 * i]._pos = part.rollPos[2 * i + 1]._pos = halt;
            // The first stop needs no trip, since the train is placed there from the start.
            part.rollPos[2 * i]._time = i == 0 ? 0 : trip;
            // Trip and stay together last as long as the line and its pause. A line of 3 seconds
            // gives 3.4: .9 for the trip and 2.5 for the stay, or the whole 3.4 at the first stop.
            // A line shorter than .5 seconds would make the stay negative.
            part.rollPos[2 * i + 1]._time = part.audioList[i]!.Length + part.pause - part.rollPos[2 * i]._time;
        }
        // Pip holds the ticket, the seat is in the carriage, and a hill stands where the tunnel is.
        foreach (var name in new[] { "ticket", "seat", "tunnel" }) scene[name].Hide();
        // The moment the first line and its pause are over. The ticket and the cheering Pip leave
        // then, and the sitting Pip comes at the same time, so there are never two of her.
        var shown = part.audioList[0]!.Length + part.pause;
        // The rolling node from Tour goes, and part.roll is given the new train below. Nothing may
        // use part.roll in between. The fir and the goat are added before the train so that it
        // passes in front of them.
        part.roll!.Destroy();
        foreach (var who in new[]
        {
            Near("fir", 40, 130, 240), Friend("🐐", 610, Pose.Stand, .2f, 70),
        }) scene.Add(who);
        // The order of the pieces is the order of painting: back wall, seat and Pip first, then
        // door posts, ticket, lower front, roof and wheels. Moved further down, Pip would sit in
        // front of the carriage and not in it.
        part.roll = scene.Add(Group("train", line[0].Stop, -213, 0, 0,
        [
            Box(0, -78, 80, 14, 5, "#4A5068"),
            Pic("🚂", 130, 0, 250).Floating().Mirrored(),
            Box(-150, 20, 290, 220, 20, "#FFE9C4", "#E8B98A"),
            Seat(-150, 22, 250),
            // She sits down when she has shown it.
            Friend("pip", -150, Pose.Cheer, .4f, -66).Feels(Feeling.Proud).Leaves(shown),
            Friend("pip", -150, Pose.Sit, .4f, -66).Feels(Feeling.Happy).Comes(shown),
            .. new[] { -288, -12 }.Select(x => Box(x, 20, 20, 220, 6, "#F4606A", "#C22F45")),
            Pic(Ticket, -42, 84, 120).Wobbles(8, .3f).Wobbles(8, 1.2f).Leaves(shown),
            Box(-150, -74, 310, 44, 12, "#F4606A", "#C22F45"),
            Box(-150, 138, 334, 34, 17, "#F4606A", "#C22F45"),
            .. new[] { -235, -65 }.Select(x => Oval(x, -88, 54, 54, "#4A5068", "#2E3445")),
        ]));
        // TravelsAlong counts on this scale. The carriage's middle is 150 left of the train's own,
        // which becomes 112.5 here, and that is the 112 by which it shifts its view. Its 82
        // likewise fits the depth of the wheels, 115 * .75 = 86.
        part.roll.Scale = new(.75f);
        // The hill hides the train. Through the arch one sees only her eyes.
        var dark = part.audioList.Take(3).Sum(line => line!.Length + part.pause) + trip;
        // Added after the train so that it covers it. The eyes come when the fourth line has begun
        // and the trip is over, and leave when that line and its pause end. With lines of 3
        // seconds, dark is 3 * 3.4 + .9 = 11.1, and they leave at 11.1 + 3.4 - .9 = 13.6. The trip
        // is taken off because dark already contains it.
        scene.Add(Group("hill", 130, -300, 0, 0,
        [
            .. Hill(),
            Pic("👀", 0, 150, 150).Comes(dark).Leaves(dark + part.audioList[3]!.Length + part.pause - trip),
        ]));
        // Sits on the scene itself, so the whole landscape is scaled and moved. Door is the seat's
        // halt at -640: there the zoom is 1.7 + 1.2 = 2.9, at the ticket's halt, 25 away, about
        // 2.7, and from 180 away it is 1.7 again. It needs the new train, so it comes after
        // part.roll is set.
        scene.Add(new TravelsAlong { Who = part.roll, Zoom = 1.7f, Door = line[1].Stop });
        // The rail covers -305 to -279, and the wheels reach down to -213 - 115 * .75, about -299,
        // so they stand on it. Whoever changes the halts' height must move the rail, too.
        return scene.Lying(Group("line", 0, 0, 0, 0,
        [
            Box(-690, -215, 560, 90, 14, "#D8D3E4", "#B9B3CB"),
            Box(0, -292, 1960, 26, 8, "#8A93A6"),
            .. SideBySide(18, 110).Select(x => Box(x, -312, 34, 22, 5, "#A9704A")),
        ]));
    }

    /// <summary>A hill with a tunnel's arch in it.</summary>
    static Node[] Hill() =>
    [
        .. new[] { -236, 236 }.Select(x => Box(x, 118, 52, 250, 10, "#D9C3A5", "#A98F73")),
        Cut("M -240 12 V -190 Q -230 -400 0 -410 Q 230 -400 240 -190 V 12 Z", 20, "#9BDC6E", "#5FAE48"),
        Cut("M -150 8 V -150 Q -150 -300 0 -300 Q 150 -300 150 -150 V 8 Z", 0, "#262B52", "#10142E"),
        .. new[] { -160, 160 }.SelectMany(x => Enumerable.Range(0, 3).Select(i => Box(x, 22 + i * 50, 54, 46, 10, "#E6D3B8", "#B79C7E"))),
        .. Enumerable.Range(0, 9).Select(i => Box(160 * MathF.Cos((i + .5f) * MathF.PI / 9), 148 + 160 * MathF.Sin((i + .5f) * MathF.PI / 9), 54, 52, 10, "#E6D3B8", "#B79C7E").Turned((i + .5f) * 20)),
    ];

    // With each letter its thing comes to somebody who needs it.
    public Node V3()
    {
        // It comes from the hills, bends like the letter, and goes on behind the paper.
        static Node River(Color water, Color foot) => Stroke("M 990 -30 C 560 0 560 90 780 150 C 1040 230 760 420 300 425 C -200 430 -600 420 -1050 440", 150, water, foot);
        // The three pairs belong to the three letters by their order. The first picture of a pair
        // shows who is in need, the second the same place with the thing there. Place, mood and
        // view must be equal in both, or the landscape would jump. The river is one path drawn
        // twice, brown as a dry bed and then blue with water.
        var tracing = Tracing(
            ("r", new("river", "river", "r, r, river!", "")),
            ("r", new("road", "🛣️", "r, r, road!", "")),
            ("R", new("robot", "🤖", "r, r, robot!", ""))).In(
            (View(Place.Hills, 1.3f, -160, 60, River("#C99A63", "#A9704A"), Friend("🦆", 660, Pose.Sit, .8f, -320).Feels(Feeling.Sad)),
                View(Place.Hills, 1.3f, -160, 60, River("#58BFFF", "#3FA6EE"), Friend("🦆", 660, Pose.Cheer, 1.1f, -330), Pic("💦", 660, -270, 330).Comes(.3f))),
            (View(Place.Hills, Mood.Evening, 1.3f, -160, 60, Pic("🚗", 680, -150, 420), Pic("tufts", 660, -330, 900)),
                View(Place.Hills, Mood.Evening, 1.3f, -160, 60, Box(0, -420, 1960, 170, 0, "#6A7088", "#4A5068"), AsOne(SideBySide(9, 230).Select(x => Box(x, -385, 110, 14, 8, Color.White))), Pic("🚗", 1100, -200, 520).Moves(660, -200, 0, 1.2f))),
            (View(Place.Hills, Mood.Night, 1.3f, -160, 60, Friend("robot", 680, Pose.Sleep, .9f, -330)),
                View(Place.Hills, Mood.Night, 1.3f, -160, 60, Friend("robot", 680, Pose.Dance, 1.05f, -400))));
        // The word comes true in the landscape.
        tracing.Get<TracePart>()!.reward!.Opacity = 0;
        return tracing;
    }

    // Whatever one sees from the train is ticked off, and it wants something from Fox.
    public Node V4()
    {
        // Fox and his list keep the left side, so what can be found begins at about -330. The
        // pieces in with come after him and are painted over him, which the tunnel page needs for
        // its darkness.
        static Node Seen(Place place, Mood hour, IEnumerable<Node> outside, params IEnumerable<IPiece?> with) => Inside(new(place, hour), 1.25f, 0, -110, outside,
            [Friend("fox", -800, Pose.Hold, .85f, -640, "📋").FacingRight(), .. with]);
        // Kept in a variable because the bridge page needs this very node twice: it waits on the
        // bank, and Instead names it as the one whose place the three walking birds take.
        Node duck = Pic("🦆", -330, -110, 340);

        // The second value of a question must be the name of one thing on its page; the other two
        // there are wrong choices. When the right one is touched, C3_L09_V4 closes the round,
        // hides the thing, swaps what waits for what it does, and lets the praise finish. It goes
        // on to the correct answer only if the round is still the same, and a second later shows
        // the thing again.
        return By(new C3_L09_V4(), () => AskOnPages(Place.Hills, "fox",
            new("Look out of the window! I can see a cow. Tick it!", "cow", Seen(Place.Meadow, Mood.Day,
                [
                    Outdoors("duck", -290, 420, "🦆"), Outdoors("horse", 700, 500, "🐎"),
                    Outdoors("cow", 230, 720, "🐄", Pic("cow laughs", 230, 0, 720).Floating().Grows(1.4f, .1f, .6f)),
                ]), "Moo! Hello, cow!"),
            new("There is snow on top of it!", "mountain", Seen(Place.Meadow, Mood.Day,
                [
                    Outdoors("mountain", 200, 900, mountain, Pic(mountain, 200, HeightOutside(900), 900).Floating(), Friend("🐐", 200, Pose.Cheer, .8f, -90).Floating().Comes(.2f)),
                    Outdoors("boat", -290, 460, "⛵"), Outdoors("cow", 720, 460, "🐄"),
                ]), "The mountain is so high!"),
            new("There are lots of houses! It's a village.", "village", Seen(Place.Meadow, Mood.Day,
                [
                    Outdoors("horse", -280, 480, "🐎"), Outdoors("mountain", 700, 520, mountain),
                    Outdoors("village", 280, 780, village, Friend("grandma", 150, Pose.Wave, .9f, -260).Moves(150, -165, .1f, .4f), Pic(village, 280, HeightOutside(780), 780)),
                ]), "<by=grandma>Hello, Fox! Do you want some cake?"),
            new("Look! A horse! It can run fast.", "horse", Seen(Place.Farm, Mood.Day,
                [
                    Outdoors("village", -270, 500, village), Outdoors("cow", 710, 480, "🐄"),
                    Outdoors("horse", 280, 720, "🐎", Pic("horse jumps", 280, 60, 760).Floating().Moves(-160, 60, .1f, 1.4f)),
                ]), "Run, horse, run!"),
            new("It's on the water, and you can sit in it.", "boat", Seen(Place.Sea, Mood.Evening,
                [
                    Outdoors("mountain", -250, 520, mountain), Outdoors("duck", 720, 420, "🦆"),
                    Outdoors("boat", 260, 780, "⛵", Pic("⛵", 260, HeightOutside(780), 780).Wobbles(5, .1f), Friend("mouse", 110, Pose.Wave, .7f, -190).Floating().Comes(.1f)),
                ]), "Bye-bye, boat!"),
            new("It's long and blue, and fish live in it.", "river", Seen(Place.Meadow, Mood.Evening,
                [
                    FarAway("village", -260, village), FarAway("mountain", 700, mountain),
                    Spot("river", 200, -200, 1100, 190, AsOne(River(), Pic("⛵", 230, -70, 330)),
                        River(), Pic("⛵", 230, -70, 330).Moves(560, -70, .1f, 1.5f), Pic("duck jumps", 0, 30, 460).Comes(.2f),
                        Pic("💦", -330, 0, 330).Mirrored().Comes(.4f).Sounds("fx:splash", .3f), Ticked(330)),
                ]), "r, r, river! Splash!"),
            new("Duck wants to walk over the river.", "bridge", Seen(Place.Meadow, Mood.Evening,
                [
                    Other("village", village, -600, 150, 330), River(), duck,
                    Spot("bridge", 190, -130, 640, 300, Near("bridge", 190, -130, 820), new Instead { of = duck },
                        Near("bridge", 190, -130, 820), AsOne(Enumerable.Range(0, 3).Select(i => Pic(i == 0 ? "🦆" : "🐥", -30 + i * 210, 70 + i % 2 * 30, i == 0 ? 340 : 230).Comes(.1f + i * .2f))), Ticked(560)),
                    Outdoors("boat", 790, 440, "⛵"),
                ]), "Over the bridge you go, Duck!"),
            new("And what comes next? It's a dark tunnel!", "tunnel", Seen(Place.Mountains, Mood.Evening,
                [
                    Outdoors("village", -270, 500, village), Outdoors("cow", 720, 440, "🐄"),
                ],
                // Then the train is in it, and somebody is on Fox's seat.
                Spot("tunnel", 280, HeightOutside(540), 460, 405, Pic(Tunnel, 280, HeightOutside(540), 540).Floating(),
                    Box(0, 0, 1960, 1120, 0, "#10162BF4"),
                    Pic(seat, -300, -130, 760).Lit("#5560B0"), Pic("👀", -300, 60, 330), Pic("👀", 330, -160, 250).Moves(180, -200, .3f, .8f),
                    Pic("🦇", 710, 130, 330).Moves(420, 300, .3f, 1.5f))), "Oh! Who is sitting in my seat?")));

        // Covers -320 to -60, over the full width. Each use calls it anew, because the waiting
        // river and the found one are separate nodes.
        static Node River() => Stretched("scenery/river", 0, -190, 1960, 260);
        // Stands at 90, because HeightOutside would put a thing of 440 at about -125, in the
        // middle of the water. From here its foot is just behind the upper bank.
        static Node FarAway(string name, float x, Sprite picture) => Other(name, picture, x, 90, 440);
    }
}
