/*
 * Holds a quiz of ten questions about the tree house, and the feast that follows it. V8 lays a
 * background for each question under the places to be found, and each question names the place
 * that answers it. SingingTree, Opening and Climbed build the places that take more than a few
 * pictures. The background, the hour and the ladder go by the question's index, counted from 0, so
 * questions cannot change their order without changing those as well.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// From morning until night somebody does something with everything at the house; then there is cake.
public sealed partial class C2_L20
{
    public Node V8()
    {
        // The middle of the house. Roof, door, window and ladder are placed from it, so they move
        // along when it changes.
        const float x = 240;
        // Question 2 is the one about rain, and its arm must stay before < 4, which covers it too.
        // So 0, 1 and 3 are day, 4 to 6 evening, and 7 to 9 night.
        static Mood Hour(int question) => question switch { 2 => Mood.Rain, < 4 => Mood.Day, < 7 => Mood.Evening, _ => Mood.Night };
        var part = new CardQuizPart();
        // The first picture of a Spot stands there until it is found, and the rest plays then.
        // Roof, door and window begin with an empty AsOne(), because the house picture already
        // shows them. That picture has no ladder, by day or by night, since Climbed brings its
        // own.
        var scene = part.LooksFor(Place.Forest,
            [
                WithEachQuestion(Enumerable.Range(0, 10).Select(i => AsOne(
                    Landscape(new(Place.Forest, Hour(i)), 1.1f, 0, 30),
                    House(Hour(i) == Mood.Night ? ByNight : WithoutLadder, x)))),
            ],
            [
                SingingTree(),
                Spot("roof", x, 300, 500, 200, AsOne(),
                    Friend("🦆", x - 60, Pose.Cheer, .55f, 380).Moves(x + 250, -10, .3f, .8f),
                    Friend("🐸", x, Pose.Jump, .4f, 440).Moves(x - 280, -10, .5f, .8f)).Nearer(1.3f),
                Spot("door", x - 133, 78, 150, 210, AsOne(),
                    Opening(x - 133, 78, 125, 200, Friend("rabbit", 0, Pose.Wave, .42f, -100)),
                    Box(x - 210, 78, 30, 200, 8, "#4FA3FF", "#2F7FDD")).Nearer(1.8f),
                Spot("window", x + 91, 102, 190, 160, AsOne(),
                    Opening(x + 91, 102, 186, 146, Friend("mouse", 0, Pose.Wave, .6f, -190))).Nearer(1.8f),
                Climbed(x + 330),
                Spot("wood", 0, -265, 250, 210, Pic("🪵", 0, -265, 275).Turned(86),
                    Pic("🪵", 0, -265, 275).Turned(86),
                    Friend("bear", 10, Pose.Sleep, .5f, -205, wears: "nightcap")).Nearer(1.4f),
                Spot("wall", -300, -250, 250, 250, Pic("🧱", -300, -250, 270),
                    Friend("panda", -320, Pose.Cheer, .65f, -390).Feels(Feeling.Effort).Trembles(.2f),
                    Pic("🧱", -320, 100, 250).Floating().Wobbles(6, .3f)).Nearer(1.3f, 120),
                Spot("hammer", -570, -290, 200, 200, AsOne(Friend("fox", -790, Pose.Toes, .9f, -400).Feels(Feeling.Cries), Pic("🔨", -570, -290, 220)),
                    Friend("fox", -790, Pose.Laugh, .9f, -400),
                    Pic("🔨", -570, -290, 220).Moves(-380, 100, .2f, .4f).Turns(300, .2f, .8f).Moves(-570, -290, .6f, .4f)).Nearer(1.35f, 90),
                Spot("elephant", 800, -180, 260, 380, Friend("🐘", 800, Pose.Stand, 1.05f, -390),
                    Friend("🐘", 800, Pose.Laugh, 1.05f, -390),
                    Friend("mouse", 850, Pose.Cheer, .45f, 10).Moves(690, -60, .2f, .4f).Moves(590, -390, .6f, .4f)).Nearer(1.35f),
            ],
            ("Ow, Fox! Your toe! What is it?", "hammer"),
            ("It's green, and birds sing in it.", "tree"),
            ("It's raining on it, but we are dry.", "roof"),
            ("We go up, up, up on it!", "ladder"),
            ("Bear sleeps on it. It isn't a bed!", "wood"),
            ("Who is there? Open it, please!", "door"),
            ("Mouse looks out of it and waves.", "window"),
            ("Heavy, heavy, heavy! Where is the wall?", "wall"),
            ("Mouse runs down his long nose.", "elephant"),
            ("Crack! Now we can't go up!", "ladder"));
        return WithCounter(scene, part, Feast()).Ends("fox", "We have a house, and we have cake!");
    }

    static Node SingingTree()
    {
        // A function, because two nodes are needed: one that stands there before the tap, and one
        // that wobbles after it.
        static Node Tree() => Pic("🌳", -560, 90, 880);
        return Spot("tree", -560, 230, 640, 420, Tree(),
            Tree().Wobbles(3, .1f).Wobbles(3, .7f),
            Friend("🐦", -760, Pose.Cheer, .6f, 130),
            Friend("🐦", -540, Pose.Cheer, .75f, 200),
            Friend("🐦", -330, Pose.Cheer, .6f, 110),
            Pic("🎶", -430, 440, 150).Floating().Comes(.3f)).Nearer(1.3f);
    }

    // Somebody looks out of it.
    static Node Opening(float x, float y, float width, float height, Node who) => Group("opening", x, y, width, height,
        new Shape { Color = "#FFE9A8", Bottom = "#FFC568", Radius = 12, Touchable = false }, new Mask { Radius = 12 }, who);

    // The last time it breaks.
    static Node Climbed(float x)
    {
        static Node Rungs(float x, float y, int count) => Group("rungs", x, y, 0, 0,
        [
            .. new[] { -50, 50 }.Select(side => Box(side, 0, 20, count * 62, 8, "#E5B07C", "#C98E5C")),
            .. SideBySide(count, 62).Select(at => Box(0, at, 92, 17, 7, "#F0C08C", "#C98E5C")),
        ]);
        Node Up() => AsOne(Rungs(x, -190, 5), Friend("mouse", x, Pose.Climb, .5f, -370).Moves(x, -60, .2f, 1.2f));
        // The pieces have 2 and 3 rungs, together the 5 of the whole ladder, and start where it
        // stood: the whole spans -345 to -35, the pieces -343 to -157 and -162 to -38. Then they
        // fall to either side.
        Node Down() => AsOne(
            Rungs(x, -100, 2).Turns(-60, .2f, .4f).Moves(x - 80, -290, .2f, .4f),
            Rungs(x, -250, 3).Turns(70, .2f, .4f).Moves(x + 80, -330, .2f, .4f).Sounds("fx:bounce", .2f),
            Friend("mouse", x, Pose.Fall, .5f, 0).Moves(x - 60, -360, .2f, .4f));
        // The ladder is the answer at index 3 and again at 9, and only then does it break. If the
        // last question moves, the 9 here must move with it.
        return Playing("ladder", x, -190, 160, 310, Rungs(x, -190, 5), WithEachQuestion(Enumerable.Range(0, 10).Select(i => i < 9 ? Up() : Down()))).Nearer(1.4f);
    }

    /// <summary>
    /// The night picture goes on from the last questions, so the hour does not change when the cake
    /// comes.
    /// </summary>
    static Node Feast() => View(new(Place.Forest, Mood.Night), 1.3f, 0, 60,
        House(ByNight, 480, 1250),
        Pic("soft light", -130, -60, 1200).Floating(),
        new Confetti(),
        Friend("🐘", 560, Pose.Cheer, 1.25f, -450),
        Friend("bear", -760, Pose.Eat, 1.2f, -480, "🍰", "nightcap").Feels(Feeling.Yummy),
        Friend("fox", -420, Pose.Cheer, 1.05f, -420).Feels(Feeling.Laughs),
        Grown(Grows.Cake, "fox", 60, -450, 1.2f),
        Friend("mouse", 330, Pose.Clap, .8f, -460));
}
