/*
 * Builds the closing quiz of the ABC train and the night picture that ends it. V8 asks ten
 * questions, each on a page with three things to choose from, and hands the finished quiz to
 * WithCounter together with the last view. Somebody and Asleep make pieces for the pages: the one
 * a person who can be chosen, the other the sleeping Z with his nightcap. Z runs through the pages
 * as a small story, asleep in the answers to five of them and awake in the last.
 */
using static Kestova.Camps.Scattered;
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Z sleeps wherever something is found, and wakes when Z has its turn.
public sealed partial class C1_L24
{
    /// <summary>
    /// The figure stands until it is found; then the spot shows does, or the same figure laughing
    /// if does is empty. The pieces in does replace the figure, so the caller has to pass a Friend
    /// again: the fox gets nothing and laughs, while mei comes with her own singing figure, the
    /// notes and an A.
    /// </summary>
    static Node Somebody(string name, string who, float x, params IEnumerable<IPiece?> does) =>
        Spot(name, x, -130, 380, 560, Friend(who, x, Pose.Stand, 1, Floor), does.Any() ? does : [Friend(who, x, Pose.Laugh, 1, Floor)]);

    /// <summary>The middle of him.</summary>
    static Node Asleep(float x, float y, float size = 300) =>
        AsOne(Sleeper(x, y, size), Pic("nightcap", x - size * .62f, y + size * .06f, size * .55f).Floating().Turned(90), Pic("💤", x + size * .6f, y + size * .7f, size * .5f).Floating());

    /// <summary>
    /// The quiz has to be built first, since WithCounter takes it together with the last view, and
    /// Ends puts the mouse's line on the result. In that view A, B and C are turned by 90 or -90 so
    /// that they lie down, and Z is the one letter left upright.
    /// </summary>
    public Node V8()
    {
        const string queen = "👸🏻";
        // As blue as the sea it would hardly be seen.
        var orange = Dyed("🐟", "#FF9B3D");
        // The second text of a page must be the name of one of its spots, as "wagon" is on the
        // second page, so whoever renames a spot has to change its question too. What follows a
        // spot's size is what it does when found. Thing and sleeper share one AsOne where they
        // have to move together, as on the wagon.
        var quiz = AskOnPages(Place.Hills, "mei",
            new("It's the first letter. It's an A!", "A", View(new(Place.Station), 1.4f, 0, 40,
                One("S", "walking letter S", -640, 430),
                One("A", "walking letter A", 0, 460, Walker('A', 0, 600, -190).Bobs(0, 90, .2f).Bobs(0, 90, 1), Pic("🎉", 330, 260, 260).Comes(.2f)),
                One("M", "walking letter M", 640, 430))),
            new("The train pulls it.", "wagon", View(new(Place.Mountains), 1.3f, 0, 40,
                One("kite", "🪁", -660, 380),
                One("wagon", "wagon", 60, 500, AsOne(Pic("wagon", 200, -170, 500), Asleep(200, 125, 260), Pic("🚂", -260, -170, 460)).Moves(-160, 0, .2f, 1.4f)),
                One("apple", "🍎", 700, 330))),
            new("Look at the clock! Where are we?", "station", View(new(Place.Hills, Mood.Evening), 1.2f, 0, 40,
                One("van", "🚐", -640, 430),
                One("station", "station", 80, 660, Pic("station", 80, -96, 660), Asleep(280, 215, 260).Wobbles(6, .2f)),
                One("fish", "🐟", 740, 330))),
            new("La, la, la! Sing with me!", "song", View(new(Place.Theatre), 1.3f, 0, 40,
                Somebody("fox", "fox", -620),
                Somebody("song", "mei", 20, Friend("mei", 20, Pose.Sing, 1.1f, Floor), Pic("🎵", -230, 260, 170).Comes(.2f), Pic("🎶", 270, 300, 170).Comes(.5f), Walker('A', 380, 260).Wobbles(10, .2f).Wobbles(10, 1)),
                One("apple", "🍎", 770, 300))),
            new("A! It's red, and I eat it.", "apple", View(new(Place.Garden), 1.4f, 0, 40,
                One("van", "🚐", -640, 430),
                One("apple", "🍎", 20, 430, Asleep(20, -270, 330), Pic("🍎", 20, 60, 330).Moves(20, 200, .2f, .3f).Moves(20, 60, .5f, .3f).Moves(20, 200, .9f, .3f).Moves(20, 60, 1.2f, .3f)),
                One("kite", "🪁", 660, 380))),
            new("F! It swims in the sea.", "fish", View(new(Place.Sea), 1.5f, 0, 100,
                InTheWater(-180),
                Plank(690, -400, 600, 60), Box(520, -480, 40, 160, 8, "#A8734A", "#7A4E30"), Box(860, -480, 40, 160, 8, "#A8734A", "#7A4E30"),
                One("apple", "🍎", -640, 330),
                One("fish", orange, 20, 460, Pic(orange, 20, 60, 560).Floating().Turns(-20, .1f, .5f).Moves(-120, -190, .6f, .8f), Pic("💦", 330, 60, 260).Floating(), Pic("💦", -470, 90, 260).Floating().Mirrored()),
                One("wagon", "wagon", 660, 400))),
            new("K! It flies over the beach.", "kite", View(new(Place.Beach), 1.3f, 0, 40,
                One("fish", "🐟", -640, 380),
                One("kite", "🪁", 20, 460, AsOne(Cord(Color.White, 8, new(60, 160), new(0, -100)), Pic("🪁", 60, 250, 400), Asleep(0, -200, 290)).Moves(0, 90, .1f, 1).Wobbles(5, .2f, .5f)),
                One("van", "🚐", 660, 430))),
            new("Q! She says: Good morning!", "queen", View(new(Place.Castle), 1.3f, 0, 40,
                One("apple", "🍎", -680, 330),
                Spot("queen", -60, -130, 420, 560, Friend(queen, -60, Pose.Stand, .88f, Floor), Friend(queen, -60, Pose.Wave, 1.1f, Floor), Pic("☀️", 320, 300, 260).Floating().Comes(.2f)),
                One("wagon", "wagon", 720, 380))),
            new("V! It has wheels. Beep, beep!", "van", View(new(Place.Street), 1.3f, 0, 40,
                One("fish", "🐟", -680, 350),
                One("van", "🚐", 20, 600, AsOne(Pic("🚐", 20, -124, 600), Asleep(60, 118, 270)).Moves(-140, 0, .1f, 1.4f)),
                One("kite", "🪁", 720, 350))),
            new("Z! She's black and white.", "zebra", View(new(Place.Meadow), 1.3f, 0, 40,
                Somebody("fox", "fox", -640),
                Somebody("zebra", "🦓", 20, Friend("🦓", -60, Pose.Jump, 1.1f, Floor), Walker('Z', 400, 430, -190).Bobs(0, 110, .2f).Bobs(0, 110, 1), Pic("☀️", 330, 330, 230).Comes(.3f)),
                One("van", "🚐", 760, 360))));
        // Now he is awake, and nobody else.
        return WithCounter(quiz, View(new(Place.Station, Mood.Night), 1.4f, 0, 40,
                AsOne(Walker('B', 0, 290, 0)).At(-720, -250).Turned(90),
                AsOne(Walker('A', 0, 290, 0)).At(-330, -250).Turned(-90),
                AsOne(Walker('C', 0, 290, 0)).At(690, -250).Turned(90),
                Walker('Z', 200, 560, -60).Wobbles(8, .3f).Wobbles(8, 1.1f),
                Pic("🎶", 560, 290, 230).Comes(.4f)))
            .Ends("mouse", "Good morning! Who wants to sing?");
    }
}
