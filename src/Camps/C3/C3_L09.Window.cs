/*
 * Pairs the spoken lines of a train trip with pages in V1, and in V4 asks what can be seen through
 * the train window. Most pages come from Inside, which stacks landscape, passing things, wall and
 * foreground in that order. Whatever goes into the passing list is therefore cut off by the window
 * frame, and whatever follows it stands in the carriage. In V4 a question finds its answer by
 * name, so the word given with it has to be the name of a spot on its page.
 */
namespace Kestova.Camps;

public sealed partial class C3_L09
{
    /// <summary>
    /// Six groups of two lines, each line with its speaker and its page. Later pieces cover earlier
    /// ones, and the tunnel page depends on that: the train runs in over the dark tunnel box, then
    /// a translucent box (final hex pair B0, about 69 per cent opaque) dims the part that has
    /// entered. The page after it is put together by hand, since Inside would bring a landscape. It
    /// takes the wall at zoom 1.2 and height 30, as on the mountain page, so the same carriage is
    /// seen with the light gone.
    /// </summary>
    public Node V1() => PictureForEachLine.Story(
        [
            ("fox", "Here are our tickets, Pip!", View(new(Place.Station), 1.5f, 260, 60,
                Friend("fox", 230, Pose.Hold, 1.6f, -620, "🎫").Feels(Feeling.Proud),
                Friend("pip", -480, Pose.Clap, 1, -400))),
            ("pip", "Come on, Fox! The train is here!", View(new(Place.Station), 1.2f, 0, 60,
                Pic("🚂", 1500, 0, 900).Floating().Moves(430, 0, 0, 1.8f).Sounds("fx:roll", .1f),
                Friend("pip", -60, Pose.Run, .9f, -400).FacingRight(),
                Friend("fox", -900, Pose.Run, 1.1f, -400).FacingRight().Walks(-560, .3f).Feels(Feeling.Surprised))),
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
                [Pic(mountain, -330, 190, 760).Floating(), Pic(village, 160, 110, 420).Floating()],
                Seat(660, -160, 760),
                Friend("fox", 640, Pose.Point, 1.2f, -400),
                Friend("pip", -560, Pose.Jump, .7f, -480))),
            ("pip", "I can't see it! You are too big, Fox!", Inside(new(Place.Hills), 1.6f, 0, -60,
                [Pic(mountain, 560, 200, 900).Floating()],
                Friend("fox", 180, Pose.Eyes, 2.2f, -860),
                Friend("pip", -610, Pose.Cheer, 1.1f, -480).Feels(Feeling.Angry))),
        ],
        [
            ("fox", "Oh! A tunnel! It's dark!", View(new(Place.Mountains), 1.3f, 0, 60,
                Scenic.Cut("M -660 540 Q -560 40 -290 -90 Q 0 -230 290 -90 Q 560 40 660 540 Z", 20, "#9BDC6E", "#5FAE48").At(430, 0),
                Near("fir", 300, 260, 330), Near("bush", 660, 170, 300),
                Scenic.Box(430, -130, 860, 450, 120, "#262B52", "#10142E").Edged(30, "#D9C3A5"),
                Scenic.Box(0, -346, 1960, 26, 8, "#8A93A6"),
                Pic("🚂", -1200, -95, 600).Floating().Mirrored().Moves(-40, -95, .1f, 1.6f).Sounds("fx:roll", .1f),
                // What is in it already is dark.
                Scenic.Box(445, -130, 830, 420, 100, "#10162BB0"),
                Pic("🦇", 560, 0, 190).Floating().Moves(330, 30, .6f, 2))),
            ("pip", "Hee, hee, hee!", new Node("page")
            {
                With =
                {
                    Scenic.Box(0, 0, 1920, 1080, 0, "#10162B"),
                    Wall(inside, 1.2f, 0, 30).Lit("#3A3F78"),
                    Seat(-420, -160, 760).Lit("#3A3F78"),
                    Seat(420, -160, 760).Lit("#3A3F78"),
                    Pic("👀", 420, 60, 330).Floating().Moves(-420, 60, 1, 1.6f),
                    Pic("👀", -420, -60, 240).Floating().Moves(420, -60, 1, 1.6f).Sounds("fx:whoosh", 1),
                },
            }.Fill()),
        ],
        [
            ("pip", "Now I can see the river!", Inside(new(Place.River), 1.5f, 200, -60,
                [Pic("⛵", 500, 0, 360).Floating().Moves(-200, 0, 0, 7)],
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
                [Scenic.Cord("#4A5068", 9, new(-980, 392), new(980, 392)), Pic("🚡", -60, 290, 260).Floating().Moves(-230, 290, 0, 8)],
                Seat(260, -200, 860),
                Friend("pip", 160, Pose.Beckon, 1.3f, -470),
                Friend("fox", -640, Pose.Stand, 1.2f, -560).Feels(Feeling.Shy).Walks(-500, .6f))),
            ("fox", "You are right. We can look out together!", Outside(
                [Friend("fox", 260, Pose.Wave, 1.7f, -640).Feels(Feeling.Happy), Friend("pip", -260, Pose.Wave, 1.6f, -560).Feels(Feeling.Happy)],
                Friend("🐄", 700, Pose.Stand, 1.1f, -520).Feels(Feeling.Surprised),
                Pic("tufts", 0, -420, 1900),
                Pic("💛", 0, 300, 150).Floating().Comes(1))),
        ]);

    /// <summary>Something outside, and what it does when Fox has ticked it off. It stands right behind the window's frame.</summary>
    static Node Outdoors(string name, float x, float size, Sprite picture, params IEnumerable<IPiece?> does)
    {
        // A function rather than one node, because the picture is needed twice: as the thing to
        // tap and as what is left after the tap.
        Node There() => Pic(picture, x, HeightOutside(size), size).Floating();
        // The tap area grows with the picture only up to 620, so the 960 mountain gets 527 by 465
        // and does not crowd its neighbours. Without does, the found state is the same picture
        // with no tick, as the wrong things need. With does, the given pieces take the picture's
        // place, so they have to bring it along if it is to stay, as the mountain's do. The tick
        // comes last, 280 to the right of x, and so lies on top.
        return Spot(name, x, HeightOutside(size), Math.Min(size, 620) * .85f, Math.Min(size, 620) * .75f, There(), does.Any() ? [.. does, Ticked(x + 280)] : [There()]);
    }

    /// <summary>
    /// Gives the centre height, so the lower edge is -310 - .08 × size: about -344 for 420 and -387
    /// for 960. On V4's wall the window sill lies at -150 × 1.25 - 110, about -297. The feet of
    /// small and large pictures alike are thus hidden behind the wall. Moving the wall in Seen
    /// means changing -310 too.
    /// </summary>
    static float HeightOutside(float size) => -310 + .42f * size;

    /// <summary>
    /// Only x varies. At height 220 the tick stays within V4's window opening, whose top is near
    /// 400, however big the ticked thing is.
    /// </summary>
    static Node Ticked(float x) => Pic("✅", x, 220, 170).Floating().Comes(.3f);

    // Whatever one sees from the train is ticked off, and it wants something from Fox.
    public Node V4()
    {
        // Fox and his list come before the extra pieces, so these can cover him. The tunnel
        // question uses this: its spot is passed here and not among the things outside, as its
        // darkness has to fall over the wall and Fox as well.
        static Node Seen(Place place, Mood hour, IEnumerable<Node> outside, params IEnumerable<IPiece?> with) => Inside(new(place, hour), 1.25f, 0, -110, outside,
            [Friend("fox", -800, Pose.Hold, .85f, -640, "📋").FacingRight(), .. with]);
        // Kept in a variable because the bridge page needs the very same node twice: as the duck
        // waiting by the river, and as the one that Instead refers to when the spot shows a duck
        // on the bridge.
        Node duck = Pic("🦆", -330, -110, 340).Floating();

        // Eight questions, four by day and four in the evening, each with its line, the name of
        // the right spot, the page and the words for success. On these pages the right spot alone
        // is given something to do. The tunnel's spot has an empty AsOne as its look, because the
        // tunnel itself is drawn outside, behind the frame, while the spot lies in front of the
        // wall and only marks the place to tap.
        return By(new C3_L09_V4(), () => AskOnPages(Place.Hills, "fox",
            new("Look out of the window! I can see a cow. Tick it!", "cow", Seen(Place.Meadow, Mood.Day,
                [
                    Outdoors("duck", -290, 420, "🦆"), Outdoors("horse", 760, 560, "🐎"),
                    Outdoors("cow", 230, 720, "🐄", Pic("cow laughs", 230, 0, 720).Floating().Grows(1.4f, .1f, .6f)),
                ]), "Moo! Hello, cow!"),
            new("Now I can see a mountain.", "mountain", Seen(Place.Hills, Mood.Day,
                [
                    Outdoors("mountain", -30, 960, mountain, Pic(mountain, -30, HeightOutside(960), 960).Floating(), Friend("🐐", -30, Pose.Cheer, .8f, -60).Floating().Comes(.2f)),
                    Outdoors("boat", 470, 420, "⛵"), Outdoors("cow", 800, 460, "🐄"),
                ]), "The mountain is so high!"),
            new("There are lots of houses! It's a village.", "village", Seen(Place.Hills, Mood.Day,
                [
                    Outdoors("horse", -280, 480, "🐎"), Outdoors("mountain", 810, 600, mountain),
                    Outdoors("village", 280, 780, village, Friend("grandma", 150, Pose.Wave, .9f, -260).Floating().Moves(150, -165, .1f, .4f), Pic(village, 280, HeightOutside(780), 780).Floating()),
                ]), "Hello, Fox! Do you want some cake?"),
            new("Look! A horse! It can run fast.", "horse", Seen(Place.Farm, Mood.Day,
                [
                    Outdoors("village", -270, 500, village), Outdoors("cow", 780, 520, "🐄"),
                    Outdoors("horse", 280, 720, "🐎", Pic("horse jumps", 280, 60, 760).Floating().Moves(-160, 60, .1f, 1.4f)),
                ]), "Run, horse, run!"),
            new("I can see a boat.", "boat", Seen(Place.Sea, Mood.Evening,
                [
                    Outdoors("mountain", -250, 520, mountain), Outdoors("duck", 760, 420, "🦆"),
                    Outdoors("boat", 260, 780, "⛵", Pic("⛵", 260, HeightOutside(780), 780).Floating().Wobbles(5, .1f), Friend("mouse", 110, Pose.Wave, .7f, -190).Floating().Comes(.1f)),
                ]), "Bye-bye, boat!"),
            new("It's long and blue. Tick the river!", "river", Seen(Place.Meadow, Mood.Evening,
                [
                    FarAway("village", -260, village), FarAway("mountain", 700, mountain),
                    Spot("river", 200, -200, 1100, 190, AsOne(River(), Pic("⛵", 230, -70, 330).Floating()),
                        River(), Pic("⛵", 230, -70, 330).Floating().Moves(560, -70, .1f, 1.5f), Pic("duck jumps", 0, 30, 460).Floating().Comes(.2f),
                        Pic("💦", -330, 0, 330).Mirrored().Floating().Comes(.4f).Sounds("fx:splash", .3f), Ticked(330)),
                ]), "r, r, river! Splash!"),
            new("Duck wants to go over the bridge.", "bridge", Seen(Place.Meadow, Mood.Evening,
                [
                    River(), duck,
                    Spot("bridge", 190, -130, 640, 300, Near("bridge", 190, -130, 820), new Instead { of = duck },
                        Near("bridge", 190, -130, 820), AsOne(Enumerable.Range(0, 3).Select(i => Pic(i == 0 ? "🦆" : "🐥", -30 + i * 210, 70 + i % 2 * 30, i == 0 ? 340 : 230).Floating().Comes(.1f + i * .2f))), Ticked(560)),
                    Outdoors("boat", 790, 440, "⛵"),
                ]), "Up you go, Duck!"),
            new("And what comes next? It's a dark tunnel!", "tunnel", Seen(Place.Mountains, Mood.Evening,
                [
                    Outdoors("village", -270, 500, village), Outdoors("cow", 800, 440, "🐄"), Pic("tunnel", 280, 20, 780).Floating(),
                ],
                // Then the train is in it, and somebody is on Fox's seat.
                Spot("tunnel", 280, 20, 560, 560, AsOne(),
                    Scenic.Box(0, 0, 1960, 1120, 0, "#10162BF4"),
                    Pic(seat, -300, -130, 760).Lit("#5560B0"), Pic("👀", -300, 60, 330).Floating(), Pic("👀", 330, -160, 250).Floating().Moves(180, -200, .3f, .8f),
                    Pic("🦇", 710, 130, 330).Floating().Moves(420, 300, .3f, 1.5f))), "Oh! Who is sitting on my seat?")));

        // Makes a new strip for each use, since the river question needs one before the tap and
        // one after it. The strip reaches from -320 to -60, so its lower edge is behind the sill,
        // and 1960 is wider than the page.
        static Node River() => Scenic.Stretched("scenery/river", 0, -190, 1960, 260);
        // Height and size are fixed at 90 and 440, which keeps these two above the river strip and
        // clear of the sill rule in HeightOutside.
        static Node FarAway(string name, float x, Sprite picture) => Other(name, picture, x, 90, 440);
    }
}
