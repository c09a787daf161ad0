/*
 * Builds the closing game of V8, in which ten riddles are answered by finding eight things in a
 * park that grows dark. LooksFor gets the backdrop, the findable things and the riddles, and a
 * riddle reaches its thing by name. The scene it returns then gets a table, and goes with the same
 * part into WithCounter, whose last argument is the final picture. Rope and Lantern serve both the
 * game and that picture, so a change to them shows in both.
 */
using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// They play until it's dark, and each right answer lights a lantern.
public sealed partial class C2_L18
{
    public Node V8()
    {
        const string line = "Good morning, park! Listen, and find them all!";
        // Questions count from 0: 0 to 3 are day, 4 to 6 evening and 7 to 9 night. The pond's tint
        // below repeats the limits 4 and 7, so change them together.
        static Mood Hour(int question) => question < 4 ? Mood.Day : question < 7 ? Mood.Evening : Mood.Night;
        // These drawings are functions because the same one is needed twice, once at rest and once
        // moving, and each use makes its own call. The position is written here once, so both
        // start from the same spot.
        static Node Bird() => Pic("🐦", 90, -108, 220).Floating();
        static Node Chess() => Pic("chessboard", -110, -100, 360).Floating();
        static Node Tea() => Pic("🍵", 520, -136, 242).Floating();
        static Node Swan() => Pic("🦢", -790, -30, 390).Floating();
        static Node Grandma() => Friend("grandma", 760, Pose.Hold, .84f, -380);
        static Node Fan() => Pic("🪭", 800, -155, 260).Floating();
        static Node Sign() => Panel("sign", -100, 200, 330, 130, "#3FAE6A", Text("PARK", 92, 0, 2, 310, 120, Color.White, weight: 800));

        // The part is kept in a variable because LooksFor and WithCounter both need the same one.
        var part = new C2_L18_V8 { start_str = line, start_clip = Spoken(line) };
        // There are ten backdrops, ten lanterns and ten riddles, so a new riddle needs one more of
        // each. Swan and tea are the answer twice, which is why eight things are enough.
        var scene = part.LooksFor(Place.Park,
            [
                WithEachQuestion(Enumerable.Range(0, 10).Select(q => AsOne(
                    Landscape(new(Place.Park, Hour(q)), 1.4f, -260, 60),
                    Near("pond", -760, -170, 820).Lit(q < 4 ? Color.White : q < 7 ? "#FFC9C4" : "#98A4E8")))),
                Box(-100, 0, 26, 400, 10, "#A9704A", "#7F5033"),
                Rope(),
                .. Enumerable.Range(1, 10).Select(i => Lantern(i).With(answer: i)),
            ],
            [
                Playing("swan", -800, -40, 300, 330, Swan(), Swan().Turns(-70, .1f, .3f).Turns(0, 1.1f, .3f), Pic("💦", -880, 0, 170).Comes(.3f).Leaves(1)),
                Playing("park", -100, 200, 330, 140, Sign(), Sign().Wobbles(6, .1f), Pic("🐦", -900, 500, 120).Moves(-170, 320, .1f, .7f)),
                Playing("grandpa", -440, 60, 330, 420,
                    Friend("grandpa", -440, Pose.Think, .95f, -370).FacingRight(),
                    Friend("grandpa", -440, Pose.Wave, .95f, -370).FacingRight().Feels(Feeling.Laughs)),
                Playing("fox", 290, 60, 300, 360,
                    Friend("fox", 290, Pose.Promise, .95f, -370).Feels(Feeling.Proud),
                    Friend("fox", 290, Pose.Cheer, .95f, -370).Feels(Feeling.Proud).Does(Pose.Cry, .8f)),
                Playing("fan", 770, 10, 330, 420,
                    AsOne(Grandma(), Fan()),
                    Grandma().Feels(Feeling.Content),
                    Fan().Wobbles(22, .1f).Wobbles(22, .8f),
                    Pic("💨", 560, 80, 170).Comes(.2f)),
                // One of its men falls off.
                Playing("chess", -110, -100, 300, 300, Chess(),
                    Chess().Wobbles(6, .1f),
                    Pic("♟️", -60, 0, 150).Floating().Moves(70, 210, .1f, .3f).Moves(130, -210, .4f, .4f).Turns(200, .1f, .7f)),
                Playing("bird", 110, -95, 200, 210, Bird(), Bird().Loops(60)).Nearer(),
                Playing("tea", 520, -140, 235, 235, Tea(), Tea().Wobbles(10, .1f), Pic("💦", 520, 0, 150).Comes(.2f)).Nearer(),
            ],
            ("It has a long neck. It likes cake!", "swan"),
            ("Careful, it's hot! Wait a little.", "tea"),
            ("Mei's grandpa is here! Where is he?", "grandpa"),
            ("Do you like chess? Find it!", "chess"),
            ("Grandma opens it, and she isn't hot now.", "fan"),
            ("Where do we meet? Read the sign!", "park"),
            ("Peep! Who is so small, but wins?", "bird"),
            ("White wings on the water! It's a …", "swan"),
            ("Who says: I'm very good? Oh no!", "fox"),
            ("I have a full cup. What's in it?", "tea"));
        // The left side runs first, so the table is already in the scene, at its end, when the
        // index of chess is read. Taking that index puts it after Grandma and Fox but before the
        // board, the bird and the tea that stand on it.
        scene.Add(NearTable()).Index = scene["chess"].Index;
        return WithCounter(scene, part, TheLittleKing()).Ends("grandpa", "Good night, park! Good night, little king!");
    }

    /// <summary>
    /// The curve's control point is 90 down, so the rope hangs 45 at its middle, half of that.
    /// </summary>
    static Node Rope() => Stroke("M 0 0 Q 960 90 1920 0", 9, "#8A5A3C").At(-960, 440);

    static Node Lantern(int i)
    {
        // Lanterns are 140 apart, from -560 for the first to 700 for the tenth; the fifth is at 0.
        var x = -560 + (i - 1) * 140;
        // The height follows the rope, which rises by about x * x / 20480 from its middle. In
        // whole numbers that gives 332 at x 0 and 332 + 24 = 356 at x 700, about 63 below the rope
        // in both cases.
        return Group($"lantern {i}", x, 332 + x * x / 20000, 0, 0, Pic("soft light", 0, 0, 260).Floating(), Pic("🏮", 0, 0, 125).Floating());
    }

    /// <summary>
    /// The bird and the crown share Grandpa's x of 20, one above the other, so the three must be
    /// moved together. The lanterns carry no answer number here, as the game is over.
    /// </summary>
    static Node TheLittleKing() => InThePark(Mood.Night, 1.6f, 200,
        new Confetti(),
        Rope(),
        AsOne(Enumerable.Range(1, 10).Select(Lantern)),
        Friend("fox", -590, Pose.Clap, 1, -400).FacingRight().Feels(Feeling.Laughs).Looks(8, 3),
        Friend("grandpa", 20, Pose.Wave, 1, -480).Feels(Feeling.Happy),
        Friend("🐦", 20, Pose.Cheer, .38f, 125).Floating(),
        Pic("👑", 20, 262, 80).Floating(),
        Friend("grandma", 620, Pose.Clap, .95f, -430).Feels(Feeling.Happy),
        NearTable(),
        Pic("chessboard", -300, -130, 330).Floating(),
        Pic("🍵", 330, -150, 230).Floating());
}
