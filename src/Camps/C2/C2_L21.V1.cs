/*
 * Tells a story in eleven pictures: the band plays so loud that the birds flee, and they come back
 * when the friends play softly. V1 lists the lines in order, each with its speaker and a call of
 * the method that draws its picture. Those methods don't depend on each other; they share the
 * helpers for friends, birds and notes, and take their music from tunes. Tool and Found, at the
 * end, make the things to tap for the questions at the camp fire.
 */
namespace Kestova.Camps;

// Who plays too loud plays alone.
public sealed partial class C2_L21
{
    /// <summary>
    /// Each inner list groups lines that belong together, and each line brings its own picture, so
    /// lines can be moved without touching the drawing methods. The bird has a line of its own only
    /// at the very end, and Speaks ties it to the rabbit for that.
    /// </summary>
    public Node V1() => PictureForEachLine.Story(
        [("fox happy", "I have a guitar! Let's play!", ABirdListens()), ("zarir proud", "I have a trumpet! I can play, too!", IntoFoxsEars())],
        [("panda happy", "Here is my piano. Plonk, plonk, plonk!", ThePianoJumps()), ("mouse", "And my flute! Whee, whee!", OnPandasHead())],
        [("owl angry", "Stop, stop! It's too loud! Look at the birds!", LeavesFall())],
        [("fox sad", "The birds don't like our song.", NobodyIsThere()), ("owl", "Play softly, and listen to your friends!", OwlWhispers())],
        [("owl", "First the flute …", OneBirdComesBack()), ("owl happy", "Then the violin … and now everyone!", OwlLeads())],
        [("mouse happy", "Look! The birds are here again!", FullOfBirds()), ("🐦", "Tweet, tweet! We like your band!", BirdsOnABranch())])
        .Speaks("🐦", with: "rabbit");

    /// <summary>
    /// Paths count y downwards, pieces count it upwards: the branch ends at -110 in its path, which
    /// is 110 high, and so the bird sits on it at 105.
    /// </summary>
    static Node ABirdListens() => View(Place.Park, 1.5f, 200, 40,
        Plays("fox", -120, 1.5f, -480).Sounds(tunes["guitar"], .1f),
        Near("bough", 640, 330, 1100),
        Stroke("M 1000 -150 C 800 -120 640 -85 330 -110", 40, "#8A6A5C", "#5E4438"),
        Bird("🐦", 530, 105, .8f),
        Note(260, 300, .8f, 190));

    /// <summary>
    /// The gust comes at .4, and at .5 the bird is carried off beyond the right edge. The trumpet
    /// itself waits until 1.8.
    /// </summary>
    static Node IntoFoxsEars() => View(Place.Park, 1.5f, -200, 40,
        Friend("fox", 500, Pose.Ears, 1.4f, -560).Feels(Feeling.Surprised).Turned(-13),
        Plays("zarir", -460, 1.7f, -700).FacingRight().Sounds(tunes["trumpet"], 1.8f),
        Pic("💨", 40, 60, 330).Mirrored().Comes(.4f),
        Friend("🐦", 720, Pose.Fly, .5f, 330).Floating().Moves(1200, 500, .5f, 1.2f));

    // With every boom all of them jump.
    static Node ThePianoJumps()
    {
        // Three hops of .2 each, at .7, 1.5 and 2.2. The times are fixed in here so that all who
        // jump leave the ground together, and the first two match the bangs below.
        static Node Jumps(Node who, float high) => who.Bobs(0, high, .7f, .2f).Bobs(0, high, 1.5f, .2f).Bobs(0, high, 2.2f, .2f);
        return View(Place.Park, 1.4f, 0, 40,
            Jumps(Friend("fox", -680, Pose.Fall, .9f, -260), 190),
            Jumps(Friend("zarir", 690, Pose.Jump, .9f, -260).Feels(Feeling.Surprised), 190),
            Jumps(Plays("panda", 0, 1.6f, -480), 60),
            Pic("💥", -400, -330, 190).Comes(.7f),
            Pic("💥", 400, -330, 190).Comes(1.5f));
    }

    /// <summary>
    /// Panda's feet are far below the picture, so that the head ends up under the mouse's feet at
    /// -40. Whoever changes panda's size or height has to set the mouse anew.
    /// </summary>
    static Node OnPandasHead() => View(Place.Park, 1.7f, -200, 0,
        Friend("panda", 0, Pose.Ears, 1.7f, -1000).Looks(0, 9).Feels(Feeling.Surprised),
        Plays("mouse", 0, .95f, -40),
        Note(-420, 330, .3f, 210),
        Note(430, 330, .9f, 210),
        Note(-520, 60, 1.4f, 170));

    // Owl, when it is too loud.
    static Node Feathers() => Group("feathers", 0, 0, 200, 200,
        Enumerable.Range(0, 7).Select(i => Cut("M -15 0 L 0 -100 L 15 0 Z", 6, "#8A5A3B", "#6B4329").At((i - 3) * 26, -MathF.Abs(i - 3) * 9)
            .Turned((3 - i) * 13)));

    static Node FallingLeaf(int i)
    {
        // Remainders scatter the leaves without chance, so the picture is the same each time. Leaf
        // 1 starts at 331 - 900 = -569, leaf 6 at 186 - 900 = -714. The start times go from .1 to
        // 1.3 and repeat after seven leaves.
        var (x, at) = (i * 331 % 1800 - 900, .1f + i % 7 * .2f);
        // Each third leaf is a maple leaf. The fall begins between 271 and 470 and ends between
        // -399 and -250, 70 further to the right; the turning lasts .1 longer than the fall.
        return Pic(i % 3 == 0 ? "🍁" : "🍂", x, 470 - i * 53 % 200, 150).Moves(x + 70, -250 - i * 67 % 150, at, 1.7f).Turns(240, at, 1.8f);
    }

    // Out of the tree, head over heels. Birds that fly by themselves laugh.
    static Node Falls(string kind, float x, float y, float at, float turn) =>
        AsOne(Friend(kind, 0, Pose.Stand, .8f, -150).Feels(Feeling.Scared).Floating()).At(400, 330).Moves(x, y, at, 1.6f).Turns(turn, at, 1.6f);

    /// <summary>
    /// The birds start at (400, 330), inside the crown, and leave it one after the other at .1, .3
    /// and .5. The node "noise" shows nothing and only carries the drum roll.
    /// </summary>
    static Node LeavesFall() => View(Place.Park, 1.6f, 200, 0,
    [
        Near("crown", 560, 260, 1500),
        .. Enumerable.Range(0, 13).Select(FallingLeaf),
        Falls("🐦", -500, 270, .1f, 60),
        Falls("red bird", -200, 330, .3f, -35),
        Falls("🐦", 40, 70, .5f, 160),
        Friend("owl", 420, Pose.Ears, 1.7f, -760).OnFace(Feathers(), -.42f, .6f).Trembles(.2f).Trembles(1.6f),
        Plays("zarir", -760, .75f, -330),
        Plays("fox", -510, .75f, -390),
        Plays("mouse", -240, .9f, -360),
        Named("noise", AsOne()).Sounds("fx:drumroll", .1f),
    ]);

    /// <summary>
    /// From here on it is evening. The bare branch is drawn before the nest, which lies over it at
    /// the same spot.
    /// </summary>
    static Node NobodyIsThere() => View(Place.Park, Mood.Evening, 1.5f, -200, 40,
        Stroke("M 900 -330 C 600 -300 420 -230 60 -250 M 520 -270 Q 330 -400 200 -420 M 700 -300 Q 560 -180 430 -150", 44, "#8A6A5C", "#5E4438"),
        Pic("🪹", 260, 320, 260),
        Friend("fox", -260, Pose.SitOnTheGround, 1.5f, -400).Feels(Feeling.Sad).Looks(8, 9),
        Pic(Guitar, 330, -200, 430).Turned(60),
        Pic("🍂", 690, -340, 160),
        Pic("🍁", -720, -350, 170),
        Pic("🍂", -560, -260, 120));

    static Node OwlWhispers() => View(Place.Park, Mood.Evening, 1.8f, 260, -20,
        Friend("owl", 300, Pose.Hush, 2, -900),
        Friend("mouse", -640, Pose.Listen, 1.2f, -560).FacingRight(),
        Friend("fox", -330, Pose.Listen, 1.25f, -760).FacingRight().Looks(8, 6));

    /// <summary>
    /// The bird starts outside the left edge and arrives at 1.0; the flute begins at .8, while it
    /// is still flying.
    /// </summary>
    static Node OneBirdComesBack() => View(Place.Park, Mood.Evening, 1.9f, -320, -40,
        Plays("mouse", 120, 2.1f, -640).Sounds(tunes["flute"], .8f),
        Friend("🐦", -1100, Pose.Fly, .8f, 90).FacingRight().Floating().Moves(-430, 20, .1f, .9f),
        Note(520, 300, .5f, 170));

    /// <summary>
    /// The owl points up first and begins to dance at 2, after the violin has set in at .6.
    /// </summary>
    static Node OwlLeads() => View(Place.Park, Mood.Evening, 1.3f, 0, 50,
        Plays("panda", 250, .85f, -230),
        Plays("fox", 690, .85f, -260),
        Plays("mei", -60, 1.25f, -470).Sounds(tunes["violin"], .6f),
        Friend("owl", -600, Pose.PointUp, 1.35f, -520, "stick").FacingRight().Does(Pose.Dance, 2),
        Bird("🐦", 330, 250, .5f, Pose.Fly),
        Bird("red bird", 640, 270, .5f, Pose.Fly),
        Note(-260, 330, .6f, 150));

    static Node FullOfBirds() => View(Place.Park, Mood.Evening, 1.8f, 200, -20,
        Friend("mouse", 0, Pose.Hold, 2.1f, -720, Flute).Feels(Feeling.Laughs),
        Bird("🐦", -190, 125, .6f),
        Bird("red bird", 200, 125, .6f),
        Bird("🐦", 560, -330, .9f),
        Bird("red bird", -600, -330, .9f).FacingRight());

    /// <summary>
    /// The branch is drawn around 0 and then lifted by 290, so the birds' heights of 270 and 290
    /// have to follow that number.
    /// </summary>
    static Node BirdsOnABranch() => View(Place.Park, Mood.Night, 1.4f, 0, -60,
        Pic("🌕", 640, 300, 280),
        Plays("panda", 0, 1, -330),
        Plays("fox", -700, 1.05f, -400),
        Plays("mei", -360, 1.05f, -430),
        Plays("zarir", 720, 1.05f, -400),
        Plays("mouse", 370, 1.15f, -430),
        Stroke("M -1000 30 Q 0 -50 1000 40", 40, "#8A6A5C", "#5E4438").At(0, 290),
        Bird("🐦", -420, 290, .6f, Pose.Cheer),
        Bird("red bird", 0, 270, .6f, Pose.Wave),
        Bird("🐦", 420, 290, .6f, Pose.Cheer));

    // Each right answer is a bird on the wires; and ten birds are a song.
    static readonly (float X, float Y)[] melody = [.. new[] { 0, 2, 4, 3, 1, 2, 4, 3, 2, 0 }.Select((line, i) => (-545 + i * 106f, 210 + line * 46f))];

    /// <summary>
    /// The drum has a picture of its own here and doesn't go through PictureOf. The middle lies .45
    /// of the size above NearFeet, 171 for the usual 380, so a bigger thing still rests on the
    /// ground.
    /// </summary>
    static Node Tool(string name, float x, float size = 380) => Spot(name, name == "drum" ? "🥁" : PictureOf(name), x, NearFeet + size * .45f, size);

    /// <summary>What is played when it was found.</summary>
    static Node Found(string name, float x, float size, params IEnumerable<IPiece?> plays) =>
        Spot(name, x, NearFeet + size * .5f, size, size, Pic(name == "drum" ? "🥁" : PictureOf(name), x, NearFeet + size * .45f, size),
            [.. plays, Named("tune", AsOne()).Sounds(tunes[name], .1f), Note(x + 330, 130, .3f, 190), Note(x - 330, 90, .8f, 160)]);
}
